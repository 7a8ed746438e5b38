/*
 * Builds scrolling views and keeps their rows ordered and placed. makeScroll() creates the engine
 * view and gives it a ScrollPart, which the ScrollWidget methods look up again when they need it.
 * An added row, or a new gap, cell height or border, marks the layout as stale; a zero-delay
 * timer, or a question that goes through viewOf(), then lays everything out once. layOut() sets
 * the positions and the content size and ends in keepInSight(), which is also the view's onMove
 * callback. Row positions are relative to the body group, whose origin is the middle of the view.
 */
#include <algorithm>
#include <map>
#include <ranges>

#include "engine/transition.h"
#include "ui/button.h"
#include "ui/part.h"

// A scroll view that lays its rows out by itself: stacked, or in a grid whose cells may span columns and
// lines.
namespace vastel {

using engine::Display;
using engine::Ref;

namespace {

struct Margins {
  double left = 0, right = 0, top = 0, bottom = 0;
};

Margins marginsOf(const Value& value, const Margins& fallback = {}) {
  return {value["left"].number(fallback.left), value["right"].number(fallback.right),
          value["top"].number(fallback.top), value["bottom"].number(fallback.bottom)};
}

class ScrollPart final : public WidgetPart {
 public:
  ScrollPart(engine::ScrollView& view, const WidgetDescriptor& d)
      : gap(d.spaceY.value(SH * 0.005)),
        view_(&view),
        given_(marginsOf(d.border)),
        border_(given_),
        columns_(std::max(static_cast<int>(d.row.value(1)), 1)) {
    newBody();
    if (d.arrow) addArrow(d.arrow, d.width.value(), d.height.value());
    view.onMove = [this] { keepInSight(); };
    if (d.listener)
      view.onScroll = [this, listener = d.listener](const engine::TouchEvent& touch) {
        listener({.widget = Widget(view_), .phase = touch.phase, .x = touch.x, .y = touch.y});
      };
  }

  bool add(Display&, const Widget& row, int position) override {
    body_->insert(Ref<Display>(row.display()));
    // Positions count from 1, and 0 or less means the end. With three rows, position 1 gives index
    // 0, while position 99 is cut to index 3, behind the last row.
    const auto at = position > 0 ? std::min<size_t>(position - 1, rows.size()) : rows.size();
    rows.insert(rows.begin() + static_cast<ptrdiff_t>(at), row);
    needsLayout();
    return true;
  }

  // Many rows come one after another: they are laid out together, before the next frame or the next question.
  void needsLayout() {
    // One timer serves many changes: while the flag is up, further calls return at once. If
    // layOutNow() comes first, it lowers the flag and the timer then finds nothing to do.
    if (std::exchange(isDirty_, true)) return;
    view_->own(engine::after(0, [this] { layOutNow(); }));
  }
  void layOutNow() {
    if (std::exchange(isDirty_, false)) layOut();
  }

  // Works from scratch on each call, so it may run at any time, whether or not a layout is due.
  // The waiting rows are collected anew before keepInSight() uses them.
  void layOut() {
    isDirty_ = false;
    waiting_.clear();
    // Rows that were removed elsewhere are dropped here, so nobody has to report a removal to the
    // list.
    std::erase_if(rows, [](const Widget& row) { return !row || !row->parent(); });
    double cursor = -view_->height() / 2 + border_.top;
    int place = 0;
    Cells taken;
    for (const Widget& row : rows) {
      const Value contHeight = row("contHeight"), contWidth = row("contWidth");
      const double height = contHeight.number(row.getHeight()), width = contWidth.number(row.getWidth());
      const bool isShown = checkShown(row) && height > 0;
      // Places count from 1 through the grid, line by line. Cells that an earlier row already
      // reaches over are skipped; in a single column nothing is ever taken and the place is simply
      // the row's number.
      do ++place;
      while (taken.contains(place));
      if (!isShown) continue;
      row.remember("isPos", place);
      if (columns_ > 1) {
        placeInGrid(row, place, width, height, taken);
      } else {
        // The cursor is the lower edge of the previous row. In a view 400 high without a border,
        // with gap 4 and rows 50 high, the first row gets y = -200 + 4 + 25 = -171 and the cursor
        // moves to -146; the second row gets y = -117.
        row->y = cursor + gap + height / 2;
        cursor += gap + height;
        // The cursor now stands at this row's own lower edge, which keepInSight() needs later,
        // when the row itself has been moved away from there.
        if (row("staysInSight")) waiting_.push_back({row, cursor});
      }
    }
    // Takes off the starting point and the gap above the first row. In the example of two rows,
    // -92 + 200 - 4 = 104, which is 50 + 4 + 50.
    length_ = cursor + view_->height() / 2 - border_.top - gap;
    // Must come before the content size: without waiting rows it removes the paper, which would
    // otherwise count in the bounds that bodyHeight() measures.
    raiseWaiting();
    view_->setContentSize(view_->width(), std::round(bodyHeight() + 2 * gap + border_.top + border_.bottom));
    keepInSight();
  }

  void clear() {
    // The buttons are taken out while the old body still holds them; after that the body goes as a
    // whole and an empty one replaces it.
    main::button->removeIn(*body_);
    body_->remove();
    rows.clear();
    waiting_.clear();
    newBody();
    view_->stop();
    view_->setPosition({});
    view_->setContentSize(view_->width(), view_->height());
    keepInSight();
  }

  void setBorder(const Value& margins) {
    // Sides that the new margins leave out fall back to those of the descriptor, not to the ones
    // set last.
    border_ = marginsOf(margins, given_);
    needsLayout();
  }
  // Takes a row over as the last one.
  void keep(const Widget& row) {
    // A row that is reused is already in the body and is not inserted again. No layout is asked
    // for here, so the caller has to call needsLayout() when it is done.
    if (row->parent() != body_.get()) body_->insert(Ref<Display>(row.display()));
    rows.push_back(row);
  }
  Widget body() const { return Widget(body_); }
  // Waiting rows are moved up to the window's edge, and the paper reaches beyond the rows, so the
  // measured bounds would be wrong while there are any. The length summed up by layOut() is used
  // then.
  double bodyHeight() const { return waiting_.empty() ? body_->contentBounds().height : length_; }
  double bottomMargin() const { return border_.bottom; }

  std::vector<Widget> rows;
  double gap;
  Number cellHeight;

 private:
  void newBody() {
    body_ = engine::make<engine::Group>();
    body_->x = view_->width() / 2, body_->y = view_->height() / 2;
    view_->content().insert(body_);
  }

  // A row without a text takes no room, nor one that is hidden or left out.
  static bool checkShown(const Widget& row) {
    const bool isLeftOut = static_cast<bool>(row("notDraw"));
    // Visibility is touched just when notDraw changes. A row that other code has hidden while
    // notDraw stayed off therefore remains hidden after a layout.
    if (isLeftOut != static_cast<bool>(row("wasLeftOut"))) {
      row.remember("wasLeftOut", isLeftOut);
      row->isVisible = !isLeftOut;
    }
    return row->isVisible && !(row.as<engine::Text>() && row.getText().empty());
  }

  // Which row stands on a cell, also on those over which it reaches.
  using Cells = std::map<int, Widget>;

  void placeInGrid(const Widget& row, int place, double width, double height, Cells& taken) {
    const double viewWidth = view_->width(), viewHeight = view_->height();
    const int column = (place - 1) % columns_ + 1;
    double line = (place - 1) / columns_ + 1;
    // Whatever width the columns leave over is shared out between them. A view 300 wide with 3
    // columns of 80 has 60 left, so 30 lies between two neighbours and their centres are at -110,
    // 0 and 110.
    const double between = (viewWidth - width * columns_ - border_.left - border_.right) / (columns_ - 1);
    const auto heightOf = [&](double onLine, double cell) {
      return -viewHeight / 2 + (onLine - 0.5) * cell + gap * (onLine - 1) + border_.top;
    };
    double x = -viewWidth / 2 + (column - 0.5) * width + between * (column - 1) + border_.left;
    double y = heightOf(line, height);
    // On the first line this place is 0 or less, which is never taken, so such a row keeps its
    // regular height.
    const auto above = taken.find(place - columns_);
    if (row("isUnderTopObj") && above != taken.end())
      y = above->second.getBottom() + gap + row.getHeight() / 2;
    taken[place] = row;
    if (row("numColumn").number() > 1) {
      // The body's origin is the middle of the view, so a row as wide as the whole grid is centred
      // by 0.
      if (row("numColumn").whole() == columns_) x = 0;
      taken[place + 1] = row;
    }
    if (const int lines = row("numRow").whole(); lines > 1) {
      // Reserves the cells below in the same column. From place 2 in a grid of 3, a row over 3
      // lines also takes places 5 and 8.
      for (int further = 1; further < lines; ++further)
        taken[static_cast<int>((line - 1 + further) * columns_) + column] = row;
      line += (lines - 1) / 2.0;
      y = heightOf(line, cellHeight.value(height));
    }
    row->x = x, row->y = y;
  }

  // ---- Rows that stay in sight, such as the button below a long text

  // They lie over the others, on paper that hides what is beneath.
  void raiseWaiting() {
    if (waiting_.empty()) return ground_.remove();
    if (!ground_) {
      ground_ = obj::create({.parent = body_, .group = true});
      // As large as the view, so that it reaches past the lower edge wherever its top is set. It
      // also blocks touches, which keeps the covered rows from being tapped through it.
      obj::create({.id = "paper",
                   .parent = ground_,
                   .width = view_->width(),
                   .height = view_->height(),
                   .color = {1, 0.9, 0.78},
                   .texture = "bg_paper",
                   .block = true});
      obj::create({.id = "edge",
                   .parent = ground_,
                   .image = "divider_horizontal",
                   .width = view_->width(),
                   .height = 0.0035 * SHK,
                   .color = "black"});
    }
    // The paper goes to the front first and the waiting rows after it; the other way round it
    // would cover them.
    ground_->toFront();
    for (const Waiting& waiting : waiting_) waiting.row->toFront();
  }

  // Such a row waits at the lower edge of the window while its own place is further down.
  void keepInSight() {
    // The window's lower edge in the body's coordinates. A view 400 high that is scrolled to -150
    // ends at 200 + 150 = 350.
    const double end = view_->height() / 2 - view_->position().y;
    double edge = end;
    // Goes from the last row upwards, so that held rows pile up from the edge in their own order.
    // With the end at 350, gap 4 and two rows 50 high whose places end at 500 and 560, the last
    // one gets its bottom at 350 and moves the edge to 296, and the other gets 296 and moves it to
    // 242.
    for (const auto& [row, bottom] : std::views::reverse(waiting_)) {
      if (!row) continue;
      row.position({.bottom = std::min(bottom, edge)});
      // A row that has reached its own place leaves the edge alone. If that holds for all of them,
      // edge equals end and the paper is hidden.
      if (bottom > edge) edge = row.getTop() - gap;
    }
    if (ground_) {
      ground_->isVisible = edge < end;
      ground_["paper"].position({.top = edge});
      ground_["edge"]->y = edge;
    }
    updateArrow(end - edge);
  }

  void addArrow(const Value& look, double width, double height) {
    const Ref<engine::Group> view(view_);
    if (look["isGradient"])
      strip_ = obj::create({.parent = view,
                            .width = width,
                            .height = SHK * 0.04,
                            .bottom = height / 2,
                            .gradient = {{1, 0.902, 0.706, 0}, {1, 0.902, 0.706, 1}}});
    const double side = look["width"].number(SHK * 0.11), alpha = look["alpha"].number(0.4);
    arrow_ = obj::create({.parent = view,
                          .group = true,
                          .x = look["x"].number(width / 2 - side / 2 - SHK * 0.01),
                          .y = look["y"].number(height / 2 - side / 2 - SHK * 0.03),
                          .isVisible = Choice::no});
    const auto draw = [&](double size, const Paint& color) {
      const Widget drawn = obj::create({.parent = arrow_,
                                        .image = look["image"] ? look["image"] : Value("icon_back"),
                                        .width = size,
                                        .rotation = look["rotation"].number(90),
                                        .color = color,
                                        .alpha = alpha});
      engine::transit(*drawn.display(), {{engine::Property::alpha, 0.75}},
                      {.time = 1200, .delay = 200, .easing = engine::Easing::thereAndBack, .iterations = 0});
    };
    // Its rim has the colour of paper: before a dark picture nobody would see the arrow without it.
    if (!look["color"]) draw(1.3 * side, {0.84, 0.67, 0.44});
    draw(side, look["color"] ? Paint(look["color"]) : Paint("black"));
    // The resting height is kept apart, because updateArrow() sets y from it each time; shifting
    // the current y would add up.
    arrowY_ = arrow_->y;
  }

  // Shows while a line or a part of one lies below the window, and above what waits at its edge.
  void updateArrow(double taken) {
    if (!arrow_) return;
    const double body = bodyHeight(), window = view_->height();
    // With a window of 400 and a body of 1000, the last line is reached at -600. The arrow goes
    // out slightly before that, within one hundredth of SHK.
    const bool hasMore = body > window && view_->position().y >= window - body + SHK * 0.01;
    arrow_->isVisible = hasMore;
    arrow_->y = arrowY_ - taken;
    if (strip_) strip_->isVisible = hasMore;
  }

  // A plain pointer, because the part is itself held by this view's data; a counted reference
  // would tie the two together for good.
  engine::ScrollView* view_;
  Ref<engine::Group> body_;
  // The order matters: the constructor initialises border_ from given_, and members are
  // initialised in the order of their declaration.
  Margins given_, border_;
  int columns_;
  bool isDirty_ = false;
  Widget arrow_, strip_;
  double arrowY_ = 0;
  struct Waiting {
    Widget row;
    double bottom;  // of its own place
  };
  std::vector<Waiting> waiting_;
  double length_ = 0;  // of all rows, each at its own place
  Widget ground_;
};

ScrollPart* partOf(const ScrollWidget& widget) { return partAs<ScrollPart>(widget); }
// Lays out whatever is pending before it hands out the view, so that sizes and positions read from
// it already include rows added just before.
engine::ScrollView* viewOf(const ScrollWidget& widget) {
  auto* part = partOf(widget);
  if (part) part->layOutNow();
  return part ? widget.as<engine::ScrollView>() : nullptr;
}

}  // namespace

Built makeScroll(WidgetDescriptor& d) {
  auto view = engine::make<engine::ScrollView>(d.width.value(), d.height.value());
  view->isVertical = d.verticalScroll || !d.horizontalScroll;
  view->isHorizontal = d.horizontalScroll;
  view->friction = d.friction.value(0.9);
  view->isBouncing = d.isBounceEnabled != Choice::no;
  if (d.hideBackground == Choice::no) {
    auto* ground = view->insert(engine::make<engine::Rectangle>(d.width.value(), d.height.value()), 1);
    ground->fill.colour = (d.backgroundColor.isGiven() ? d.backgroundColor : Paint("white")).colour();
  }
  givePart<ScrollPart>(*view, *view, d);
  // The view has its size by now, and the part has read it for the arrow. Cleared here, the two no
  // longer make obj::create() scale the finished view.
  d.width = d.height = Number();
  return view;
}

void ScrollWidget::add(const Widget& row, int position) const {
  if (auto* part = partOf(*this)) part->add(*display(), row, position);
}
// Moves a row within the list, both positions counting from 1; others are ignored. From A B C D,
// setPos(1, 3) makes B C A D. The rows on the screen move with the next layout, which this does
// not ask for.
void ScrollWidget::setPos(int from, int to) const {
  auto* part = partOf(*this);
  const int size = part ? static_cast<int>(part->rows.size()) : 0;
  if (from < 1 || from > size || to < 1 || to > size) return;
  // A copy, since erase() would leave a reference pointing at another row.
  const Widget row = part->rows[from - 1];
  part->rows.erase(part->rows.begin() + from - 1);
  part->rows.insert(part->rows.begin() + to - 1, row);
}
int ScrollWidget::getPos(const Widget& row) const {
  // rows() returns a new vector each time, so both iterators have to come from this one copy.
  const std::vector<Widget> all = rows();
  const auto found = std::find(all.begin(), all.end(), row);
  return found == all.end() ? 0 : static_cast<int>(found - all.begin()) + 1;
}
void ScrollWidget::update() const {
  if (auto* part = partOf(*this)) part->layOut();
}
void ScrollWidget::clear() const {
  if (auto* part = partOf(*this)) part->clear();
}
void ScrollWidget::scrollTop() const { setScrollPosY(0); }
void ScrollWidget::scrollBottom() const {
  if (auto* view = viewOf(*this)) {
    auto* part = partOf(*this);
    setScrollPosY(view->height() - part->bodyHeight() - part->bottomMargin());
  }
}
void ScrollWidget::setScrollPosY(double y) const {
  if (auto* view = viewOf(*this)) {
    // The lowest position shows the end of the content: 400 - 1000 = -600 for a view of 400.
    // Content shorter than the view gives 0 instead of a positive limit.
    const double end = std::min(view->height() - view->contentHeight(), 0.0);
    view->setPosition({view->position().x, std::max(y, end)});
  }
}
double ScrollWidget::getScrollPosY() const {
  auto* view = viewOf(*this);
  return view ? view->position().y : 0;
}
void ScrollWidget::setScrollObj(const Widget& row) const {
  auto* view = viewOf(*this);
  if (!view || !row) return;
  const bool fits = view->contentHeight() <= view->height();
  // Brings the row's lower edge to that of the window. In a view 400 high, a row at y 300 that is
  // 50 high gives 200 - 300 - 25 = -125. Rows within the first window would give a positive value
  // and are shown from the top.
  setScrollPosY(fits ? 0 : std::min(view->height() / 2 - row->y - row.getHeight() / 2, 0.0));
}
void ScrollWidget::setIsLocked(bool isLocked) const {
  if (auto* view = as<engine::ScrollView>()) view->isLocked = isLocked;
}
double ScrollWidget::getContentHeight() const {
  auto* view = viewOf(*this);
  return view ? view->contentHeight() : 0;
}
void ScrollWidget::setSpaceY(double gap) const {
  if (auto* part = partOf(*this)) part->gap = gap, part->needsLayout();
}
void ScrollWidget::setCellHeight(double height) const {
  if (auto* part = partOf(*this)) part->cellHeight = height, part->needsLayout();
}
Widget ScrollWidget::body() const {
  auto* part = partOf(*this);
  return part ? part->body() : Widget();
}

// --- Rows that follow a list ---

static Value nameOfEntry(const Value& entry, int position) {
  // An entry is known by itself if it is plain, else by its id, by a text in first place, or by
  // its position.
  if (!entry.isTable()) return entry;
  return entry.has("id") ? entry["id"] : entry[1].isText() ? entry[1] : Value(position);
}

// Matches entries with the existing rows by name: a known row is reused, a new one is made, and
// what is left over at the end is removed. Rows follow the order of the entries.
void ScrollWidget::show(const std::vector<Value>& entries, const MakeRow& make,
                        const UpdateRow& update) const {
  auto* part = partOf(*this);
  if (!part) return;
  std::vector<Widget> old = std::move(part->rows);
  // A multimap, so that entries of the same name each find a row of their own; each match is
  // erased once it is used.
  std::multimap<Key, Widget> known;
  for (const Widget& row : old)
    if (row) known.emplace(Key(row("entryId")), row);
  part->rows.clear();
  for (const Value& entry : entries) {
    const Value name = nameOfEntry(entry, static_cast<int>(part->rows.size()) + 1);
    const auto found = known.find(Key(name));
    Widget row = found == known.end() ? make(entry) : found->second;
    if (found != known.end())
      known.erase(found);
    else if (row)
      row.remember("entryId", name);
    // An entry for which no row was made is passed over and does not advance the position used as
    // a name.
    if (!row) continue;
    part->keep(row);
    if (update) update(row, entry);
  }
  for (const auto& [name, row] : known) {
    main::button->removeIn(*row.display());
    row.remove();
  }
  part->needsLayout();
}
void ScrollWidget::show(const Value& entries, const MakeRow& make, const UpdateRow& update) const {
  show(entries.items(), make, update);
}

void ScrollWidget::setBorder(const Value& margins) const {
  auto* part = partOf(*this);
  if (part && margins.isTable()) part->setBorder(margins);
}
std::vector<Widget> ScrollWidget::rows() const {
  auto* part = partOf(*this);
  return part ? part->rows : std::vector<Widget>();
}

}  // namespace vastel
