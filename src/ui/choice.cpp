/*
 * Builds a combo box with an optional search field, and a check box with an optional label. Each
 * is a group with a part that holds its state and answers the generic widget calls, while
 * ComboWidget and CheckWidget reach the calls special to one kind. In the combo box one list holds
 * all entries and a second those now shown; searching changes only the second, and closing
 * restores it. Choosing a row or tapping the check box calls the handler, while setting a value
 * from code changes the state silently.
 */
#include "ui/choice.h"

#include <algorithm>

#include "engine/text_layout.h"
#include "ui/part.h"

// A combo box, whose list opens below it, and a check box.
namespace vastel {

using engine::Display;

namespace {

constexpr double kRowDelay = 20;  // rows of an open list appear one after another

// Positions count from 1 and refer to shown_, not to all_. An open box is one whose list_ is not
// empty. Whoever changes shown_ while the list is open must call update(), because the rows read
// it by index as they appear.
class ComboPart final : public WidgetPart {
 public:
  struct Entry {
    std::string text;
    Value value;
  };

  // Measures hang on unit_, 0.3 of the height. With a width of 400 and a height of 100 the unit is
  // 30: the text may run from -192.5 to 117.5, and the arrow takes 128.6 to 188.6, so the two do
  // not meet.
  ComboPart(engine::Group& group, const WidgetDescriptor& d)
      : group_(&group), d_(d), unit_(d.height.value() * 0.3) {
    const engine::Ref<engine::Group> parent(&group);
    const double width = d.width.value(), height = d.height.value();
    // The letters are held to the height of the box.
    size_ = std::min(d.fontSize.value(SHK * 0.03), height);
    box_ = obj::create({.id = "main_box",
                        .parent = parent,
                        .width = width,
                        .height = height,
                        .color = ground(),
                        .action = [this](const Event&) { open(); }});
    line_ = obj::create({.parent = parent,
                         .width = width,
                         .height = SHK * 0.005,
                         .top = height / 2,
                         .isVisible = Choice::no});
    text_ = obj::create({.id = "main_text",
                         .parent = parent,
                         .text = "",
                         .x = -1.25 * unit_,
                         .color = ink(),
                         .fontSize = size_,
                         .widthMax = width - 3 * unit_});
    auto arrow = engine::make<engine::Polygon>(
        std::vector<engine::Point>{{0, unit_}, {-unit_, -unit_}, {unit_, -unit_}});
    arrow->fill.colour = engine::Colour{0, 0, 0, 1};
    arrow->x = width / 2 - 1.38 * unit_;
    arrow_ = Widget(group.insert(arrow));
    // Comes last because it chooses the first entry and writes it into text_, which must exist by
    // then.
    setList(d.comboBox);
  }

  // Replaces both lists, chooses the first entry and redraws an open list, without calling
  // onSelect. Something that is not a table changes nothing.
  void setList(const Value& entries) {
    if (!entries.isTable()) return;
    shown_ = all_ = entriesOf(entries);
    setPosition(1);
    update();
  }

  // Replaces only what is shown; the choice and the full list stay, and close() brings the full
  // list back.
  void setSearchResult(const Value& entries) {
    shown_ = entriesOf(entries);
    update();
  }

  // Any value whose text is the same chooses the entry.
  void setValue(Display&, const Value& value) override {
    // Values are compared as text, so the number 5 finds an entry with the value "5". Only shown
    // entries are searched, and no match leaves the choice as it was.
    const auto found = std::find_if(shown_.begin(), shown_.end(),
                                    [&](const Entry& entry) { return entry.value.str() == value.str(); });
    if (found != shown_.end()) setPosition(static_cast<int>(found - shown_.begin()) + 1);
  }
  Value getValue(Display&) override { return selected_ ? selected_->value : Value(); }
  std::string getText(Display&) override { return selected_ ? selected_->text : std::string(); }

  void setPosition(int position) {
    // A position outside the shown entries is ignored, as is position 1 of an empty list.
    if (position < 1 || position > std::ssize(shown_)) return;
    // Kept as a copy, so the choice outlives a change of the lists.
    selected_ = shown_[position - 1];
    text_.setText(selected_->text);
  }

  // The position must be used before close(), which puts the full list back. If a search shows
  // only entries 4 and 9, row 2 means entry 9, but after closing it would mean entry 2.
  void select(int position) {
    setPosition(position);
    // Copied to a local and called last, when the list is already closed, so the handler may open
    // the box again or change it.
    const Handler chosen = d_.onSelect;
    close();
    chosen({.widget = Widget(group_)});
  }

  void open() {
    if (list_) return;
    const engine::Ref<engine::Group> parent(group_);
    const double width = d_.width.value(), height = d_.height.value(), gap = SHK * 0.005;
    // Twice the screen in both directions, so that it covers the screen from a box away from the
    // middle too. It is nearly invisible and lies over the box but under the list made next, so a
    // tap beside the list closes it.
    catcher_ = obj::create({.parent = parent,
                            .width = 2 * SW,
                            .height = 2 * SH,
                            .alpha = 0.01,
                            .action = [this](const Event&) { close(); },
                            .block = true});
    // With a height of 50, a gap of 5 and three entries the list is 165 high; beyond maxRows, 5
    // unless given, it scrolls. For an empty list the height is held at 1.
    const double rows = std::min<double>(static_cast<double>(shown_.size()), d_.maxRows.value(5));
    list_ = obj::create({.id = "list",
                         .parent = parent,
                         .scroll = true,
                         .width = width,
                         .height = std::max((height + gap) * rows, 1.0),
                         .top = height / 2 + gap,
                         .spaceY = gap,
                         .border = Value::record({{"top", -gap}}),
                         .hideBackground = Choice::no,
                         .backgroundColor = "black"});
    // The search field is laid over the main text, leaving the arrow free. Each change of its text
    // filters the entries through onEdit.
    if (d_.isSearch)
      search_ = obj::create({.id = "search",
                             .parent = parent,
                             .nativeText = "",
                             .width = width - 3 * unit_,
                             .height = height,
                             .x = -1.3 * unit_,
                             .editing = [this](const Event& event) { onEdit(event.text.str()); }});
    // Brings the whole group forward, since the list hangs out of the box and neighbours drawn
    // later would cover it.
    group_->toFront();
    arrow_->rotation = 180;
    line_->isVisible = true;
    // Fills in the rows, which needs list_ to be set.
    update();
  }

  void close() {
    // Emptying the handles matters as much as removing the objects: open() and update() tell by
    // list_ whether the box is open.
    for (Widget* part : {&catcher_, &list_, &search_}) part->remove(), *part = Widget();
    // Drops the search result, so positions count through the full list again.
    shown_ = all_;
    arrow_->rotation = 0;
    line_->isVisible = false;
  }

  // Draws the rows of an open list afresh; on a closed one it does nothing.
  void update() {
    if (!list_) return;
    ScrollWidget(list_).clear();
    // A timer still running from the last call would go on adding its own rows among the new ones.
    rowTimer_.cancel();
    // With 500 entries and no drawLimit, 100 rows are drawn; the rest can be reached by searching.
    const int count = std::min(static_cast<int>(d_.drawLimit.value(100)), static_cast<int>(shown_.size()));
    if (count == 0) return;
    // The counter lives in the lambda and starts at 0. The timer fires count times, so the index
    // stays below the number of entries. It is handed to the list, whose rows it adds.
    rowTimer_ = list_->own(engine::every(
        kRowDelay, [this, at = size_t{0}]() mutable { addRow(at++); }, count));
  }

  void onEdit(const std::string& query) {
    const std::string wanted = engine::lowerCase(query);
    // Filtering starts from all_ each time, so deleting letters brings entries back.
    shown_.clear();
    std::copy_if(all_.begin(), all_.end(), std::back_inserter(shown_), [&](const Entry& entry) {
      // A query of fewer than two characters lets all entries through. Otherwise it is found
      // anywhere in the text regardless of case, or at the start of the value with exact case:
      // "iron" finds the value "iron_ore", while "Iron" needs a match in the text.
      return engine::textLength(query) < 2 ||
             engine::lowerCase(entry.text).find(wanted) != std::string::npos ||
             entry.value.str().starts_with(query);
    });
    update();
  }

 private:
  Paint ink() const { return d_.color.isGiven() ? d_.color : Paint("black"); }
  Paint ground() const { return d_.bgColor.isGiven() ? d_.bgColor : Paint("white"); }

  // A table entry is a pair of text and value, counted from 1; a plain entry serves as both.
  // {"Low", 1} shows "Low" and yields 1, while "Low" alone shows and yields "Low".
  static std::vector<Entry> entriesOf(const Value& list) {
    std::vector<Entry> entries;
    for (const Value& entry : list.items())
      entries.push_back(entry.isTable() ? Entry{entry[1].str(), entry[2]} : Entry{entry.str(), entry});
    return entries;
  }

  void addRow(size_t at) {
    // Rows count from 0 and positions from 1, hence the added one. The row holds its index into
    // shown_, which stays right because each change of an open list redraws the rows.
    const Widget row =
        obj::create({.group = true, .action = [this, at] { select(static_cast<int>(at) + 1); }});
    const engine::Ref<engine::Group> parent = row;
    obj::create({.parent = parent, .width = d_.width, .height = d_.height, .color = ground()});
    obj::create({.parent = parent,
                 .text = shown_[at].text,
                 .color = ink(),
                 .fontSize = size_,
                 .widthMax = d_.width.value() * 0.95});
    ScrollWidget(list_).add(row);
  }

  // A plain pointer, because the group carries this part and a counted reference would make it
  // hold itself.
  engine::Group* group_;
  WidgetDescriptor d_;
  double unit_, size_;
  std::vector<Entry> all_, shown_;
  std::optional<Entry> selected_;
  Widget box_, text_, arrow_, line_, catcher_, list_, search_;
  engine::Timer rowTimer_;
};

// The checkBox field is either the starting state itself or a table with the state, a label and
// the look. The mark lies over the box and is shown or hidden with the state.
class CheckPart final : public WidgetPart {
 public:
  CheckPart(engine::Group& group, const WidgetDescriptor& d) : onCheck_(d.onCheck) {
    const engine::Ref<engine::Group> parent(&group);
    const Value& options = d.checkBox;
    const bool isPlain = !options.isTable();
    // A plain box given only a width of 40 becomes 40 by 40. With an options table the width may
    // include a label, so the height does not follow it and falls back to 3% of SWK.
    const double height = d.height.value(isPlain && d.width.isGiven() ? d.width.value() : SWK * 0.03);
    const double width = d.width.value(height);
    const bool hasLabel = static_cast<bool>(options["text"]);
    // With a label the box is a square as high as the widget, and the rest of the width is left to
    // the text.
    const double side = hasLabel ? height : width;

    box_ = obj::create({.parent = parent,
                        .image = options["image"],
                        .width = side,
                        .height = height,
                        .color = options["bgColor"] ? Paint(options["bgColor"]) : Paint("white"),
                        .action = [this](const Event& event) { check(event); }});
    // Must come before the mark, because it moves the box to one end and the mark takes its x from
    // there.
    if (hasLabel) addLabel(parent, options, width, height);
    mark_ = obj::create({.id = "checkImage",
                         .parent = parent,
                         .image = options["checkImage"] ? options["checkImage"] : Value("icon_done"),
                         .width = side * 0.95,
                         .height = hasLabel ? Number() : Number(height * 0.95),
                         .x = box_->x(),
                         .color = options["color"] ? Paint(options["color"]) : Paint("black")});
    set(static_cast<bool>(isPlain ? options : options["value"]));
  }

  // The state changes before the handler runs, so a handler that reads the value gets the new one.
  void check(const Event& event) {
    set(!isChecked_);
    onCheck_(event);
  }

  // Changes the state without calling onCheck, unlike check().
  void setValue(Display&, const Value& value) override { set(static_cast<bool>(value)); }
  Value getValue(Display&) override { return isChecked_; }
  void setText(Display&, const Value& text) override { label_.setText(text); }
  std::string getText(Display&) override { return label_.getText(); }

 private:
  void addLabel(const engine::Ref<engine::Group>& parent, const Value& options, double width, double height) {
    // With a width of 200, a height of 40 and a gap of 10, edge is 105. The box reaches from -105
    // to -65, the text starts at -55, and its greatest width of 160 ends exactly at 105.
    const double edge = (width + SHK * 0.01) / 2, gap = SHK * 0.01;
    // An almost invisible strip that stretches the group over its full width, however short the
    // label is.
    obj::create({.parent = parent, .width = 2 * edge, .height = height, .alpha = 0.01});
    label_ = obj::create({.id = "checkText",
                          .parent = parent,
                          .text = options["text"],
                          .color = options["textColor"] ? Paint(options["textColor"]) : Paint("black"),
                          .fontSize = std::min(options["fontSize"].number(height), height),
                          .widthMax = width - height});
    if (options["isTextOnLeft"]) {
      // The box is placed first, since the label is measured from its inner side. With the text on
      // the left the whole arrangement is mirrored.
      box_.position({.right = edge});
      label_.setTextPlace({.right = box_.getLeft() - gap});
    } else {
      box_.position({.left = -edge});
      label_.setTextPlace({.left = box_.getRight() + gap});
    }
  }

  // Keeps the flag and the mark in step; changes of the state go through here. The constructor may
  // call it only after mark_ is made.
  void set(bool isChecked) {
    isChecked_ = isChecked;
    mark_->isVisible = isChecked;
  }

  Handler onCheck_;
  Widget box_, mark_, label_;
  bool isChecked_ = false;
};

}  // namespace

Built makeComboBox(WidgetDescriptor& d) {
  auto group = engine::make<engine::Group>();
  // The group appears twice: it carries the part, and the part's constructor gets it to build the
  // children in.
  givePart<ComboPart>(*group, *group, d);
  return group;
}

Built makeCheckBox(WidgetDescriptor& d) {
  auto group = engine::make<engine::Group>();
  givePart<CheckPart>(*group, *group, d);
  return group;
}

void ComboWidget::setList(const Value& entries) const {
  // These methods act only when the widget carries a combo part; on another widget they do
  // nothing.
  if (auto* part = partAs<ComboPart>(*this)) part->setList(entries);
}
void ComboWidget::setSearchResult(const Value& entries) const {
  if (auto* part = partAs<ComboPart>(*this)) part->setSearchResult(entries);
}
void ComboWidget::setPosition(int position) const {
  if (auto* part = partAs<ComboPart>(*this)) part->setPosition(position);
}
void ComboWidget::open() const {
  if (auto* part = partAs<ComboPart>(*this)) part->open();
}
void ComboWidget::close() const {
  if (auto* part = partAs<ComboPart>(*this)) part->close();
}
void ComboWidget::update() const {
  if (auto* part = partAs<ComboPart>(*this)) part->update();
}
void ComboWidget::select(int position) const {
  // Works like a tap on a row: it closes the list and calls onSelect, which setPosition does not.
  // A position out of range keeps the old choice but still closes and calls.
  if (auto* part = partAs<ComboPart>(*this)) part->select(position);
}
void ComboWidget::onEdit(const Value& query) const {
  if (auto* part = partAs<ComboPart>(*this)) part->onEdit(query.str());
}

void CheckWidget::check() const {
  // Flips the state and calls onCheck as a tap would, but the event carries only the widget.
  if (auto* part = partAs<CheckPart>(*this)) part->check({.widget = *this});
}

}  // namespace vastel
