/*
 * Builds the frame that several outdoor screens share and changes its parts while they are open.
 * define returns a definition whose create step fills the round view, and the show functions then
 * find the widgets by the ids given there. What must outlast a call, such as the picture, the
 * ring's share and the icons of the finds, is remembered on the screen itself, so the functions
 * keep no state of their own. Text has to be set before finds, because the finds are placed under
 * its bottom edge.
 */
#include "screens/explore/wild/outdoors.h"

#include <algorithm>

#include "base/converter.h"
#include "base/random.h"
#include "screens/animation/animation.h"
#include "screens/common/icons.h"
#include "screens/items/panels.h"

namespace vastel::outdoors {

namespace {

constexpr int kFindsInRow = 5;
// The mask is scaled by the view's side over this number, so it must match the side of the
// circle_mask picture or the circle will not fit the view.
constexpr double kMaskSide = 128;

double viewX() { return -0.44 * SHK; }
double viewWidth() { return 0.58 * SHK; }

// Moves a single filter parameter to its new value over time. An empty widget is passed over.
void moveFilter(const Widget& widget, const char* parameter, double to, engine::TransitionOptions options) {
  if (widget) engine::transit(*widget.display(), {{std::string(parameter), to}}, std::move(options));
}

// Noise and glow are children of the view, so its round mask cuts them as well. The id "noise" is
// what showTime looks for.
void buildView(Screen& screen) {
  obj::addLeatherBorder(screen["paper"]);
  const Widget view = screen["view"];
  const double side = viewWidth();
  view->mask = main::images->getPicture("circle_mask");
  view->maskScaleX = side / kMaskSide;
  view->maskScaleY = side / kMaskSide;
  obj::create({.id = "noise",
               .parent = view,
               .width = side,
               .height = side,
               .alpha = 0.07,
               .texture = "white_noice"});
  const Widget glow = obj::create({.parent = view,
                                   .image = "fire_light2",
                                   .width = side,
                                   .height = side,
                                   .color = "beige",
                                   .alpha = 0.15,
                                   .blendMode = "add",
                                   .filter = "filter.custom.hologram",
                                   .filterValues = Value::record({{"stripeWidth", 0.1}})});
  moveFilter(glow, "stripeTime", 10, {.time = 20000, .iterations = 0});
}

}  // namespace

ScreenDefinition define(Key id, Key closeButton, WidgetList own, Handler leave) {
  // Half the view is 0.29 SHK, so the clock's middle lies at 0.295, on the lower rim of the
  // circle.
  const double top = -paperHeight() / 2, clockY = viewWidth() / 2 + 0.005 * SHK;
  WidgetDescriptor line = panels::divider("line", textWidth());
  line.left = textLeft(), line.y = top + 0.105 * SHK;
  WidgetList all{
      {.id = "backdrop",
       .width = 1.5 * SW,
       .height = 1.5 * SH,
       .color = "black",
       .alpha = 0.5,
       .action = leave,
       .block = true},
      {.id = "paper", .width = paperWidth(), .height = paperHeight(), .x = paperX(), .block = true},
      {.id = "title",
       .text = "",
       .y = top + 0.063 * SHK,
       .left = textLeft(),
       .color = "black",
       .fontSize = 0.052 * SHK,
       .widthMax = 0.9 * textWidth()},
      line,
      {.id = "text",
       .text = "",
       .width = textWidth(),
       .left = textLeft(),
       .top = textTop(),
       .color = "black",
       .fontSize = 0.04 * SHK,
       .align = "left"},
      {.radius = 0.52 * viewWidth(), .x = viewX(), .color = 0.08, .block = true},
      {.id = "view", .group = true, .x = viewX()},
      {.image = "image/interface/search.png", .width = 1.1 * viewWidth(), .x = viewX()},
      {.id = "ring",
       .image = "image/interface/search_circle.png",
       .width = 0.98 * viewWidth(),
       .x = viewX(),
       .color = {0.95, 0.68, 0.25},
       .filter = "filter.custom.radialWipeCustom"},
      {.image = "button_gray",
       .width = 0.2 * SHK,
       .height = 0.07 * SHK,
       .x = viewX(),
       .y = clockY,
       .block = true},
      {.image = "icon_clock", .width = 0.04 * SHK, .x = viewX() - 0.058 * SHK, .y = clockY, .color = "beige"},
      {.id = "time",
       .text = "",
       .x = viewX() + 0.025 * SHK,
       .y = clockY,
       .color = "beige",
       .fontSize = 0.038 * SHK},
      {.id = "buttonClose",
       .button = closeButton,
       .x = paperX() + paperWidth() / 2 - 0.075 * SHK,
       .y = top + 0.06 * SHK}};
  // The screen's own widgets come after the shared ones. Their ids must differ from those above,
  // by which the show functions and buildView find their widgets.
  append(all, own);
  return {.id = id, .notBg = true, .obj = std::move(all), .create = buildView, .close = forgetScreen};
}

// The ids "bg" and "text" let a button built on a template replace just its word and keep the
// strip.
WidgetList caption(const Value& text, double width, bool isGreen) {
  return {{.id = "bg",
           .defaultFile = isGreen ? "caption_green" : "caption_brown",
           .width = width,
           .height = 0.075 * SHK,
           .overColor = 0.6},
          {.id = "text",
           .text = text,
           .color = isGreen ? Paint("black") : Paint("beige"),
           .fontSize = 0.036 * SHK,
           .widthMax = 0.86 * width}};
}

void showPicture(Screen& screen, const Value& file) {
  // The first picture stays until the screen is closed, even if a later call names another file.
  if (Widget(screen("image"))) return;
  const Widget picture = obj::create({.parent = screen["view"], .image = file, .width = viewWidth()});
  // Noise and glow were made earlier, so the picture has to be sent behind them or it would cover
  // them.
  picture->toBack();
  screen.remember("image", picture.asValue());
}

void showTime(Screen& screen, double left, double all) {
  if (engine::Fill* noise = screen["view"]["noise"]->paint()) {
    // A new random offset on each call shifts the noise, which makes the view flicker.
    noise->x = static_cast<double>(chance::looks.draw(1000)) / 1000;
    noise->y = static_cast<double>(chance::looks.draw(1000)) / 1000;
  }
  // With 30 left of 120 the share is 0.25. A total of 0 gives 0 instead of a division by zero, and
  // more time left than the total gives 1.
  const double share = all > 0 ? std::clamp(left / all, 0.0, 1.0) : 0;
  screen["time"].setText(converter::intToTime(std::max(left, 0.0), true));
  // Clock and noise are already updated here. Leaving early on an equal share keeps the ring's
  // running movement from being started again on each call.
  if (screen("progress") == Value(share)) return;
  screen.remember("progress", share);
  engine::cancelTransitions(*screen["ring"].display());
  moveFilter(screen["ring"], "progress", share, {.time = 100});
}

void showText(Screen& screen, const Value& text) {
  const Widget widget = screen["text"];
  // Undoes what an animation may have left on the text: a running fade, a filter or a lowered
  // alpha. The transitions are cancelled first, since a live one would change the values set
  // below.
  engine::cancelTransitions(*widget.display());
  widget.setFilter({});
  widget->alpha = 1;
  widget.setText(text);
  widget.position({.left = textLeft(), .top = textTop()});
}

void showFinds(Screen& screen, const Value& finds, double width, double delay) {
  for (const auto& [id, icon] : Value(screen("itemTable"))) Widget(icon).remove();
  Value icons = Value::table();
  // Spreads five icons over the whole text width. At a width of 0.13 SHK the step is (0.8 - 0.13)
  // / 4 = 0.1675, and the fifth icon ends exactly at the right edge. A row has room for five.
  const double apart = (textWidth() - width) / (kFindsInRow - 1);
  for (int at = 0; at < finds.length(); ++at) {
    // Value counts from 1, the loop from 0. In a find, 1 is the item's id and 2 its quantity.
    const Value& find = finds[at + 1];
    const Widget icon = createItemIcon({.parent = screen.group,
                                        .id = find[1],
                                        .width = width,
                                        .text = converter::getQuantityK(find[2].number()),
                                        .x = textLeft() + width / 2 + apart * at,
                                        .top = screen["text"].getBottom() + 0.005 * SHK});
    // Each icon starts 200 ms after the one before and fades 200 ms longer: the third waits delay
    // + 400 and takes 1000.
    fadeIn(icon, 600 + 200 * at, delay + 200 * at);
    // Icons are kept by item id so the next call can remove them, which needs each id to occur
    // once in finds. Empty finds just clear the row.
    icons.set(find[1], icon.asValue());
  }
  screen.remember("itemTable", icons);
}

void fadeIn(const Widget& widget, double time, double delay) {
  // Hidden at once, so the widget does not show during the delay.
  widget->alpha = 0;
  effect::fade(widget, 1, {.time = time, .delay = delay});
}

void blur(const Widget& picture) {
  picture.setFilter("filter.blurHorizontal", Value::record({{"blurSize", 0}, {"sigma", 140}}));
  moveFilter(picture, "blurSize", 20, {.time = 500});
  // The return starts as the first half ends, at 500 ms. The filter is taken off only when the
  // blur is back at 0, so the picture does not jump.
  moveFilter(picture, "blurSize", 0,
             {.time = 500, .delay = 500, .onComplete = [picture] { picture.setFilter({}); }});
}

}  // namespace vastel::outdoors
