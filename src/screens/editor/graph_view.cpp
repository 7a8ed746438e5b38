/*
 * Builds the screen that shows an event as a graph and handles taps, dragging and zooming on it.
 * graphScreen makes the definition, whose create step fills the Drawing kept as the screen's
 * state; draw then lays out an event and makes its boxes anew. A tap only repaints fills, outlines
 * and arrows from that state, without a new layout. showFirstView reads the layout, so it has to
 * come after draw, which itself leaves the position and scale of the paper alone.
 */
#include "screens/editor/graph_view.h"

#include <algorithm>

#include "engine/input.h"
#include "rules/events/story.h"
#include "screens/editor/canvas.h"
#include "screens/editor/graph_layout.h"

namespace vastel::editor::graph {

using engine::Point;

namespace {

constexpr Paint kRed{1, 0, 0}, kGreen{0, 1, 0}, kCyan{0, 1, 1};
constexpr Paint kEpisodeFill{0, 0.5}, kChoiceFill{0, 0.6};
// Arrow colours count from 1, so colour 1 is the first row. The number of rows is tied to
// kArrowColours, which graph_layout.cpp uses as its highest colour.
constexpr int kPalette[kArrowColours][3] = {{100, 118, 135}, {164, 196, 0}, {0, 138, 0},     {0, 171, 169},
                                            {0, 80, 239},    {106, 0, 255}, {244, 114, 208}, {162, 0, 37},
                                            {250, 104, 0},   {227, 200, 0}, {130, 90, 44},   {118, 96, 138}};

// In the order of the marks. On an answer a mark lies at x, y and has a size, all in shares of the box.
struct MarkLook {
  // Null stands for a plain square turned on its corner, which markOf makes.
  const char* image;
  Paint colour;
  double x, y, size;
};
constexpr MarkLook kMarks[] = {{"marker_3", kRed, -0.25, 0.4, 0.9},   {"marker_3", kGreen, 0.25, 0.4, 0.9},
                               {"marker_11", kCyan, 0.25, -0.4, 0.9}, {"icon_fight", kRed, 0.5, 0, 1},
                               {"icon_lock", kRed, -0.5, 0, 1},       {nullptr, kCyan, 0, 0, 1},
                               {"icon_story", kGreen, 0.5, 0, 1.2},   {"icon_quest", {0.9, 0, 0}, 0, 0, 2}};

// The state of one graph screen. Handlers fetch it from the screen when they run instead of
// keeping a reference to it.
struct Drawing {
  Style style;
  Value event;
  Layout layout;
  std::map<Key, Widget> episodes;
  // Runs parallel to layout.seats: the same index means the same answer. Arrows and taps rely on
  // that.
  std::vector<Widget> seats;
  Widget arrows;
  std::vector<Widget> overlay;  // all that lies over the paper
  // Where the fingers that went down on the pan area were last seen, by finger.
  std::map<int, Point> fingers;
};

void outline(const Widget& box, const Paint& colour, double width) {
  auto* shape = box["ground"].as<engine::Shape>();
  shape->strokeColour = colour.colour();
  shape->strokeWidth = width;
}

void clearHighlights(Drawing& drawing) {
  // Before the first draw there is no arrows group yet, but a secondary click can already lead
  // here.
  if (!drawing.arrows) return;
  drawing.arrows.as<engine::Group>()->removeChildren();
  for (const auto& [id, box] : drawing.episodes) box["ground"].setFillColor(kEpisodeFill);
  for (const Widget& box : drawing.seats) {
    // Answers go back to the look that addBox gave them, with the remove button hidden. On pages
    // only the fill is reset, so their remove buttons stay in view.
    box["ground"].setFillColor(kChoiceFill);
    outline(box, 1, 1);
    box.find("remove")->isVisible = false;
  }
}

// A line or a filled shape through points of its parent.
engine::Polygon& addPolygon(const Widget& parent, const std::vector<Point>& points, bool isClosed) {
  auto* polygon = parent.as<engine::Group>()->insert(engine::make<engine::Polygon>(points, isClosed));
  // A polygon keeps its points relative to its own origin. Moving it by the difference puts the
  // first point, and with it the others, where the caller asked for it. The list must not be
  // empty.
  polygon->x = points[0].x - polygon->points()[0].x;
  polygon->y = points[0].y - polygon->points()[0].y;
  return *polygon;
}

void showArrows(Drawing& drawing, const std::vector<Arrow>& arrows) {
  // Clearing first means that one selection is shown at a time.
  clearHighlights(drawing);
  for (const Arrow& arrow : arrows) {
    const int* bytes = kPalette[arrow.colour - 1];
    const engine::Colour colour = Paint(bytes[0] / 255.0, bytes[1] / 255.0, bytes[2] / 255.0).colour();
    const std::vector<Point> course = courseOf(drawing.layout, arrow, drawing.style.choiceSpacing);
    engine::Polygon& line = addPolygon(drawing.arrows, course, false);
    line.strokeWidth = 3;
    line.strokeColour = colour;
    const Point tip = course.back();
    const double a = 0.01 * SHK;
    // The head points down into the target: its corner lies 0.01 SHK below the end of the line,
    // its base as far above.
    addPolygon(drawing.arrows, {{tip.x, tip.y + a}, {tip.x - a, tip.y - a}, {tip.x + a, tip.y - a}}, true)
        .fill.colour = colour;
    // Fills are set arrow by arrow, so the last one to touch a box decides its colour. A page that
    // leads to itself ends up in "fire", because its role as source is painted after that as
    // target.
    drawing.seats[arrow.seat]["ground"].setFillColor(colour);
    drawing.episodes[arrow.to]["ground"].setFillColor(colour);
    const Key source = drawing.layout.seats[arrow.seat].episodeId;
    if (arrow.lightsSource && !source.isNone()) drawing.episodes[source]["ground"].setFillColor("fire");
  }
}

void selectSeat(Drawing& drawing, size_t seat) {
  // Has to come before the next two lines, since it clears the highlights and would undo the
  // outline and hide the button again.
  showArrows(drawing, arrowsOfSeat(drawing.event, drawing.layout, seat));
  outline(drawing.seats[seat], kRed, 0.1 * choiceSize().y);
  drawing.seats[seat].find("remove")->isVisible = true;
}

// The first tap selects a box, the second of a double tap opens it as well.
Widget addBox(const Drawing& drawing, const Widget& parent, const std::string& id, Point middle, Point size,
              const std::function<void(Drawing&)>& select, const std::function<void()>& open) {
  // The tap looks up the Drawing through the screen, so select works on the state at the time of
  // the tap and the box holds no reference to the one passed in here.
  const Handler tap =
      onScreen(drawing.style.screenId, [select](Screen& screen) { select(screen.state<Drawing>()); });
  // The child has to keep the id "ground", by which the highlighting finds it.
  return main::button->create({.id = id,
                               .notGlobal = true,
                               .parent = parent,
                               .obj = {{.id = "ground",
                                        .width = size.x,
                                        .height = size.y,
                                        .strokeWidth = 1,
                                        .strokeColor = 1,
                                        .tap = true}},
                               .x = middle.x,
                               .y = middle.y,
                               .anchorChildren = Choice::no,
                               .action = tap,
                               .actionDouble = [tap, open](const Event& event) { tap(event), open(); }});
}

void addMark(const Widget& parent, Mark mark, double size, Point middle) {
  WidgetDescriptor made = markOf(mark, size);
  made.parent = parent;
  made.x = middle.x;
  made.y = middle.y;
  obj::create(made);
}

void addRemoveButton(const Widget& box, const std::string& id, double side, Point middle,
                     const Handler& remove) {
  // The group lets the button and its icon be shown or hidden as one, under the name "remove" that
  // clearHighlights and selectSeat look for.
  const Widget holder = obj::create({.id = "remove", .parent = box, .group = true});
  main::button->create({.id = id,
                        .notGlobal = true,
                        .parent = holder,
                        .obj = {{.width = side, .height = side, .color = Paint(0.6, 0.1, 0.1), .tap = true},
                                {.image = "icon_close", .width = side * 0.7, .color = "white"}},
                        .x = middle.x,
                        .y = middle.y,
                        .action = remove});
}

void drawEpisode(Drawing& drawing, const Widget& parent, Key id, Cell cell) {
  const Style& style = drawing.style;
  const Value episode = story::getEpisode(drawing.event, id);
  const Point size = episodeSize();
  // For a box 100 high the header takes 15 and its middle lies at -42.5, so the strip runs from
  // the upper edge at -50 down to -35.
  const double header = 0.15 * size.y, top = (header - size.y) / 2;
  const Widget box = addBox(
      drawing, parent, style.episodeBoxId, middleOf(cell), size,
      [id](Drawing& shown) { showArrows(shown, arrowsOfEpisode(shown.event, shown.layout, id)); },
      [episode, open = style.openEpisode] { open(episode); });
  drawing.episodes[id] = box;
  obj::create({.parent = box, .width = size.x, .height = header, .y = top, .color = Paint(0, 0.5)});
  const Widget number = obj::create({.parent = box,
                                     .text = style.heading + id.text(),
                                     .y = top,
                                     .left = -0.48 * size.x,
                                     .color = kGreen,
                                     .fontSize = header * 0.8,
                                     .widthMax = size.x * 0.45});
  // Sits in the part below the header: moving it down by half a header centres it there.
  obj::create({.id = "text",
               .parent = box,
               .text = excerptOf(std::string(episode["text"].text())),
               .width = size.x * 0.94,
               .y = header / 2,
               .color = "white",
               .fontSize = size.y * 0.115,
               .align = "left",
               .heightMax = (size.y - header) * 0.96});
  // Marks follow the number to the right, one header height apart. As x grows before a mark is
  // placed, the first one does not cover the number.
  double x = number.getRight();
  if (style.marksOfEpisode)
    for (const Mark mark : style.marksOfEpisode(episode))
      addMark(box, mark, header * 0.9, {x += header, top});
  if (style.removeEpisode)
    addRemoveButton(box, "event_graph_remove_episode", header, {(size.x - header) / 2, top},
                    [episode, remove = style.removeEpisode] { remove(episode); });
}

void drawSeat(Drawing& drawing, const Widget& parent, const Seat& seat) {
  const Style& style = drawing.style;
  const Value choice = story::getChoice(drawing.event, seat.choiceId);
  const Value episode = story::getEpisode(drawing.event, seat.episodeId);
  const Point size = choiceSize();
  const Widget box = addBox(
      drawing, parent, style.choiceBoxId, middleOf(drawing.layout, seat, style.choiceSpacing), size,
      [at = drawing.seats.size()](Drawing& shown) { selectSeat(shown, at); },
      [choice, open = style.openChoice] { open(choice); });
  // Has to follow addBox: the tap above took the size of the list as its index, which is the place
  // this box gets now. Seats must therefore be drawn in the order of the layout.
  drawing.seats.push_back(box);
  obj::create({.parent = box,
               .text = seat.choiceId.text(),
               .color = "white",
               .fontSize = size.y * 0.8,
               .widthMax = size.x});
  for (const Mark mark : style.marksOfChoice(choice)) {
    // Unlike on a page, place and size come from the table here, scaled by the answer's box.
    const MarkLook& look = kMarks[static_cast<size_t>(mark)];
    addMark(box, mark, look.size * size.y, {look.x * size.x, look.y * size.y});
  }
  // The button is as wide as the box is high, so a shift of 0.6 heights leaves a gap of 0.1 beside
  // the right edge. The callback takes the answer first and the page second, the reverse of
  // dropChoice.
  if (style.removeChoice)
    addRemoveButton(box, "event_graph_remove_choice", size.y, {size.x / 2 + size.y * 0.6, 0},
                    [choice, episode, remove = style.removeChoice] { remove(choice, episode); });
}

// Moves the paper only while exactly one finger is down. A move by a finger whose start was not
// seen here is ignored.
void drag(Screen& screen, const engine::TouchEvent& touch) {
  std::map<int, Point>& fingers = screen.state<Drawing>().fingers;
  if (touch.phase == engine::Phase::began) {
    fingers[touch.finger] = {touch.x, touch.y};
  } else if (touch.phase != engine::Phase::moved) {
    // When one finger ends, the others are forgotten too. A finger that stays down then drags
    // nothing until it is put down anew, so the paper does not jump from a stale place.
    fingers.clear();
  } else if (fingers.size() == 1 && fingers.contains(touch.finger)) {
    // Stores the new place and hands back the old one; the paper moves by the difference, so from
    // 100 to 130 it goes 30 to the right.
    const Point last = std::exchange(fingers[touch.finger], {touch.x, touch.y});
    screen["drawing"]->x += touch.x - last.x;
    screen["drawing"]->y += touch.y - last.y;
  }
}

// About the middle of the screen.
void zoom(const Widget& drawing, double factor) {
  // The position below is scaled by the ratio really reached, not by the factor. From 2.9 a factor
  // of 1.1 would give 3.19, which is held at 3, and at the limit the ratio is 1, so the paper does
  // not drift.
  const double old = drawing->xScale, scale = std::clamp(old * factor, 0.1, 3.0);
  drawing->xScale = drawing->yScale = scale;
  drawing->x *= scale / old;
  drawing->y *= scale / old;
}

void useMouse(Screen& screen, const engine::MouseEvent& mouse) {
  Drawing& drawing = screen.state<Drawing>();
  if (mouse.kind == engine::MouseEvent::Kind::wheel) zoom(screen["drawing"], mouse.wheel > 0 ? 0.9 : 1.1);
  if (mouse.kind != engine::MouseEvent::Kind::down) return;
  if (mouse.isSecondary) clearHighlights(drawing);
  // Flips the controls and the legend one by one, to clear the view or bring them back.
  if (mouse.isMiddle)
    for (const Widget& widget : drawing.overlay) widget->isVisible = !widget->isVisible;
}

Widget addLegend(Screen& screen, const Style& style) {
  constexpr double kLine = 3.6, kWidth = 38;
  const Widget legend = obj::create({.id = "legend", .parent = screen.group, .group = true});
  // The panel grows upwards from a fixed lower edge at 89. Five entries make it 20 high, from 69
  // to 89, with the rows from 70 to 88 and a margin of 1 at both ends.
  const double height = kLine * static_cast<double>(style.legend.size()) + 2;
  obj::create(placed({.parent = legend, .color = 0.28, .block = true}, {1, 89 - height, kWidth, height}));
  double top = 90 - height;
  for (const auto& [mark, text] : style.legend) {
    WidgetDescriptor words = label(text, {7, top, kWidth - 7, kLine});
    words.parent = legend;
    words.fontSize = 2.3 * unit();
    // The words are created inside this call because their y gives the mark its height on the
    // line.
    addMark(legend, mark, 2.8 * unit(), {-76 * unit(), obj::create(words)->y});
    top += kLine;
  }
  return legend;
}

void listen(Screen& screen) {
  // The handlers hold the screen by reference, so it has to live as long as they can be called.
  screen["pan"]->onTouch = [&screen](const engine::TouchEvent& touch) {
    drag(screen, touch);
    return true;
  };
  watchMouse(screen.group, [&screen](const engine::MouseEvent& mouse) { useMouse(screen, mouse); });
}

}  // namespace

WidgetDescriptor markOf(Mark mark, double size) {
  const MarkLook& look = kMarks[static_cast<size_t>(mark)];
  // Turned by 45 degrees, a side of 0.6 gives a diagonal of about 0.85, so the mark stays within
  // its size.
  if (!look.image) return {.width = size * 0.6, .height = size * 0.6, .rotation = 45, .color = look.colour};
  return {.image = look.image, .height = size, .color = look.colour};
}

ScreenDefinition graphScreen(const Style& style, const WidgetList& controls) {
  // These two must stay first and second, because the create step counts whatever comes from
  // position 3 on as lying over the paper.
  WidgetList widgets = {
      {.id = "drawing", .group = true},
      {.id = "pan", .width = SW, .height = SH, .isVisible = Choice::no, .isHitTestable = true}};
  append(widgets, controls);
  // Holds its own copy of the style, as it runs later, when the caller's may be gone. The count
  // covers the two fixed widgets and the controls.
  const auto create = [style, count = static_cast<int>(widgets.size())](Screen& screen) {
    Drawing& drawing = screen.state<Drawing>();
    drawing.style = style;
    for (int position = 3; position <= count; ++position) drawing.overlay.push_back(screen[position]);
    // The legend is not among the counted widgets, so it joins the overlay separately.
    drawing.overlay.push_back(addLegend(screen, style));
    listen(screen);
  };
  return {.id = style.screenId,
          .layer = "ui_menu",
          .texture = "bg_paper",
          .block = true,
          .stays = true,
          .obj = widgets,
          .create = create,
          .close = forgetForm};
}

void draw(Screen& screen, const Value& event) {
  Drawing& drawing = screen.state<Drawing>();
  const Widget paper = screen["drawing"];
  // Takes away the old boxes and the arrows group; the lists below are emptied with them so that
  // they do not go on naming removed widgets.
  paper.as<engine::Group>()->removeChildren();
  drawing.episodes.clear();
  drawing.seats.clear();
  drawing.event = event;
  drawing.layout = layOut(event);
  for (const auto& [id, cell] : drawing.layout.episodes) drawEpisode(drawing, paper, id, cell);
  for (const Seat& seat : drawing.layout.seats) drawSeat(drawing, paper, seat);
  // Made after the boxes so that the arrows lie over them. The call below needs this group, and it
  // gives the new boxes their plain fill and hides the remove buttons of the answers, so a redraw
  // ends any selection.
  drawing.arrows = obj::create({.id = "arrows", .parent = paper, .group = true});
  clearHighlights(drawing);
}

void showFirstView(Screen& screen) {
  const Point origin = firstView(screen.state<Drawing>().layout);
  const Widget paper = screen["drawing"];
  // The origin is worked out for a scale of 1, so an earlier zoom has to be undone along with the
  // move.
  paper->xScale = paper->yScale = 1;
  paper->x = origin.x;
  paper->y = origin.y;
}

}  // namespace vastel::editor::graph
