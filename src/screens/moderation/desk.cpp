/*
 * Supplies the common parts of the moderation screens: full pages with a bar on top, framed
 * panels, buttons, rows and small wording helpers. Most functions return descriptions that a
 * screen combines and registers, while makeRow and spread work on live widgets. Positions are
 * measured from the middle of the screen or panel, so the top is negative. Pages and panels both
 * end with forgetForm when closed.
 */
#include "screens/moderation/desk.h"

#include <algorithm>

#include "base/registry.h"

namespace vastel::desk {

namespace {

// Bar, list and pager all take their measures from these three functions, so a change in one moves
// everything that depends on it.
double barHeight() { return SHK * 0.12; }
double iconSize() { return SHK * 0.07; }
double pageLabelWidth() { return SWK * 0.15; }

// All six position fields are overwritten, including those that place leaves unset. A position
// given in the widget itself is therefore lost.
WidgetDescriptor placed(WidgetDescriptor widget, const Widget::Place& place) {
  widget.x = place.x, widget.left = place.left, widget.right = place.right;
  widget.y = place.y, widget.top = place.top, widget.bottom = place.bottom;
  return widget;
}

// Gives the middle of one of several equal slots. With three slots the results are -1/3, 0 and 1/3
// of the inner width. The casts keep the division from dropping its fraction, and slots must not
// be 0; the callers ask only from inside a loop over the slots.
double slotX(const Panel& panel, size_t slot, size_t slots) {
  return panel.inside() * ((static_cast<double>(slot) + 0.5) / static_cast<double>(slots) - 0.5);
}

}  // namespace

// --- Pages ---

double edge() { return SW / 2 - NOTCH_WIDTH - SHK * 0.025; }
// The bar touches the upper edge of the screen, so its middle lies half its height below that.
double barY() { return -SH / 2 + barHeight() / 2; }

// A page covers the game with its own background and stops time; a panel sets no such flag.
ScreenDefinition page(Key id, WidgetList widgets) {
  return {.id = id,
          .layer = "ui_top",
          .texture = "bg_net",
          .color = 0.7,
          .block = true,
          .stopsTime = true,
          .obj = std::move(widgets),
          .close = forgetForm};
}

WidgetList listUnderBar(const std::string& whenEmpty) {
  // The list loses the height of the bar and moves down by half of it, so its upper edge meets the
  // lower edge of the bar and its lower edge that of the screen.
  return {
      {.width = SW, .height = barHeight(), .y = barY(), .color = "black", .alpha = 0.5},
      {.id = "list", .scroll = true, .width = 2 * edge(), .height = SH - barHeight(), .y = barHeight() / 2},
      {.id = "notData", .text = whenEmpty, .color = "beige", .fontSize = SHK * 0.05}};
}

// The room is four icons and the label: previous, label, next, a gap as wide as one icon, and the
// closing cross.
double pagerLeft() { return edge() - 4 * iconSize() - pageLabelWidth(); }

WidgetList pager(const Pager& pager) {
  const double left = pagerLeft(), y = barY();
  // The callback is copied into each handler, since the buttons outlive the Pager passed in. It
  // receives a step of -1 or 1, not a page number.
  const auto turn = [&](int step) -> Handler { return [step, turn = pager.turn] { turn(step); }; };
  return {iconButton({.id = pager.previousId, .image = "icon_arrow", .press = turn(-1), .rotation = 180},
                     {.y = y, .left = left}),
          {.id = "page",
           .text = "",
           .x = left + iconSize() + pageLabelWidth() / 2,
           .y = y,
           .color = "beige",
           .fontSize = SHK * 0.038,
           .widthMax = pageLabelWidth() * 0.95},
          iconButton({pager.nextId, "icon_arrow", turn(1)},
                     {.y = y, .left = left + iconSize() + pageLabelWidth()}),
          closeButton(pager.closeId, pager.leave, {.y = y, .right = edge()})};
}

void backToHub(Key from) {
  main::interface->close(from);
  main::interface->open("moder_chat");
}

// --- Panels ---

ScreenDefinition panel(const Panel& panel, WidgetList widgets) {
  const double head = -panel.height / 2 + SHK * 0.06;
  // The id is copied, since the handler is used long after the Panel passed in. The cross and the
  // screen's own closeAction share it.
  const Handler close = [id = panel.id] { main::interface->close(id); };
  // The title of a panel wider than 0.8 of SWK may take only 0.58 of the width, against 0.78 in a
  // narrower one, leaving more of the head free for controls.
  WidgetList all = {{.id = "panel", .width = panel.width, .height = panel.height, .block = true},
                    {.id = "title",
                     .text = panel.title,
                     .y = head,
                     .color = "black",
                     .fontSize = SHK * 0.048,
                     .widthMax = panel.width * (panel.width > SWK * 0.8 ? 0.58 : 0.78)},
                    {.image = "divider_horizontal",
                     .width = panel.inside(),
                     .height = SHK * 0.0035,
                     .y = panel.top() - SHK * 0.005,
                     .color = "black"}};
  // Without an id for it there is no cross, yet closeAction is still set when the panel is
  // created.
  if (panel.closeId)
    all.push_back(closeButton(panel.closeId, close, {.y = head, .right = panel.inside() / 2}, "black"));
  // The caller's widgets come after the frame, which keeps the large panel from covering them.
  append(all, widgets);
  return {.id = panel.id,
          .layer = "ui_top",
          .alpha = 0.75,
          .block = true,
          .closeBg = panel.closeBg,
          .obj = std::move(all),
          .create =
              [close](Screen& screen) {
                // The border needs the finished widget, so it waits for creation.
                obj::addLeatherBorder(screen["panel"]);
                screen.closeAction = close;
              },
          .close = forgetForm};
}

WidgetList actionRow(const Panel& panel, const std::vector<Action>& actions) {
  // Buttons shrink when there are many: each takes at most 95 percent of its slot, which leaves a
  // gap between neighbours. Few buttons stop at 0.2 of SWK.
  const double width = std::min(SWK * 0.2, 0.95 * panel.inside() / static_cast<double>(actions.size()));
  WidgetList row;
  // The row's size before each push is the index of the next free slot, so no separate counter is
  // needed.
  for (const Action& action : actions)
    row.push_back(button(action, width,
                         {.x = slotX(panel, row.size(), actions.size()), .y = panel.height / 2 - SHK * 0.075},
                         true));
  return row;
}

// Places live buttons in slots counted from those passed in. Two buttons land at -1/4 and 1/4 of
// the inner width; their size and height on the panel stay as they were.
void spread(const Panel& panel, const std::vector<Widget>& buttons) {
  for (size_t slot = 0; slot < buttons.size(); ++slot) buttons[slot]->x = slotX(panel, slot, buttons.size());
}

WidgetDescriptor textBox(const Panel& panel) {
  // The offset of 0.015 of SHK is added to the top and taken from the height, so the box still
  // ends exactly at the panel's lower limit.
  return {.id = "text",
          .nativeBox = "",
          .width = panel.inside(),
          .height = panel.bottom() - panel.top() - SHK * 0.015,
          .top = panel.top() + SHK * 0.015,
          .color = "black",
          .fontSize = SHK * 0.03,
          .hasBackground = true};
}

// --- Controls and rows ---

WidgetDescriptor button(const Action& action, double width, const Widget::Place& place, bool isPale) {
  // The caption is limited to 88 percent of the width and 80 percent of this height, so long
  // translations stay within the button's image.
  const double height = SHK * 0.082;
  return placed({.id = action.id,
                 .button = action.id,
                 .buttonObj = {{.defaultFile = isPale ? Value("caption_white") : Value("caption_brown"),
                                .overFile = "caption_yellow",
                                .width = width,
                                .height = height},
                               {.id = "text",
                                .text = action.label,
                                .color = isPale ? Paint("black") : Paint("beige"),
                                .fontSize = SHK * 0.032,
                                .align = "center",
                                .widthMax = width * 0.88,
                                .heightMax = height * 0.8}},
                 .action = action.press,
                 .soundId = "button_interface"},
                place);
}

WidgetDescriptor iconButton(const Icon& icon, const Widget::Place& place) {
  return placed({.id = icon.id,
                 .button = icon.id,
                 .buttonObj = {{.defaultFile = icon.image,
                                .width = iconSize(),
                                .rotation = icon.rotation,
                                .defaultColor = icon.color}},
                 .action = icon.press,
                 .soundId = "button_interface"},
                place);
}

WidgetDescriptor closeButton(const std::string& id, Handler press, const Widget::Place& place,
                             const Paint& color) {
  WidgetDescriptor cross = iconButton({id, "icon_close", std::move(press), color}, place);
  // The given id remains as the button's name, while the widget itself is found as buttonClose on
  // each screen that uses it.
  cross.id = "buttonClose";
  cross.soundId = "button_menu";
  return cross;
}

WidgetDescriptor field(Key id, double width, const Widget::Place& place) {
  return placed({.id = id, .nativeText = "", .width = width, .height = SHK * 0.068, .hasBackground = true},
                place);
}

Widget makeRow(const Widget& list, const std::vector<Column>& columns, const Handler& tap) {
  const double width = list.getWidth(), margin = SHK * 0.012;
  const Widget row = obj::create({.group = true});
  // Made before the texts so that it lies beneath them. The height is a placeholder until the
  // texts have been measured, and the whole surface takes the tap.
  const Widget ground = obj::create(
      {.parent = row, .width = width, .height = margin, .color = "black", .alpha = 0.2, .action = tap});
  // Columns run from the left edge by their share of the width. Shares of 0.29, 0.26 and 0.45
  // start at -0.5, -0.21 and 0.05 of it, and should add up to 1 to fill the row. The height begins
  // at the least a row may have.
  double left = -width / 2, height = SHK * 0.04;
  for (const Column& column : columns) {
    const double room = width * column.share - 2 * margin;
    // A line column gets a limit instead of a width, so it stays on one line; the others wrap
    // within their room and may grow taller.
    const Widget text = obj::create({.parent = row,
                                     .text = column.text,
                                     .width = column.isLine ? Number() : Number(room),
                                     .left = left + margin,
                                     .color = column.color,
                                     .fontSize = SHK * 0.031,
                                     .align = "left",
                                     .widthMax = column.isLine ? Number(room) : Number()});
    height = std::max(height, text.getHeight());
    left += width * column.share;
  }
  // The tallest text decides, plus 0.02 of SHK, so even a row of short texts is at least 0.06 of
  // SHK high.
  ground.scaling(width, height + SHK * 0.02);
  return row;
}

// --- Words ---

std::string textOr(const Value& value, const Value& otherwise) { return (value ? value : otherwise).str(); }

// The name Kim with id 12 gives "Kim (12)"; without an id the brackets are left out.
std::string withId(const Value& name, const Value& id) {
  return textOr(name) + (id ? " (" + id.str() + ")" : "");
}

// A channel with no text under its name is shown by that name.
Value getChannelLabel(const Value& channel) { return strings[channel].isText() ? strings[channel] : channel; }

// The action is passed on as onConfirm alone, so no handler is set for a refusal.
void confirm(const Value& title, const std::string& text, std::function<void()> action) {
  main::interface->ask({.title = textOr(title), .text = text, .onConfirm = std::move(action)});
}

// What is given appears as already typed, ready to be edited.
void askText(const std::string& title, std::function<void(const std::string&)> action, const Value& given) {
  main::interface->askText({.title = title, .typed = textOr(given), .onConfirm = std::move(action)});
}

}  // namespace vastel::desk
