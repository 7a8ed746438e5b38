/*
 * Supplies building blocks in two kinds: functions that return descriptions or register buttons
 * before a screen exists, and functions that act on widgets already built. The two meet through
 * ids and filter values: `showProgress` looks up the parts named by `progressBar`, and `flow`
 * drives the "progress" value that `fire` and `snow` set to 0. `fullScreen` is `window` with a
 * picture put behind, and `defineWay` extends the plate from `labelled`. Handlers copy the keys
 * they need, because they run long after the defining call has returned.
 */
#include "screens/season/frame.h"

#include <cmath>

#include "base/text.h"
#include "engine/transition.h"
#include "rules/level/level.h"
#include "screens/bases/frame.h"

namespace vastel::season_frame {

namespace {

double purseWidth() { return 0.25 * SHK; }
double wayWidth() { return 0.42 * SHK; }
double margin() { return 0.025 * SHK; }

Value pressed(Key picture) { return Value(picture).str() + "_over"; }

}  // namespace

// --- Screens ---

ScreenDefinition window(Key id, Key seasonId, Key layer, WidgetList widgets) {
  const auto isRunning = [seasonId] { return static_cast<bool>(seasonOf(seasonId).getObjInfo()); };
  return {.id = id,
          .layer = layer,
          .alpha = 0.5,
          .block = true,
          .obj = std::move(widgets),
          .close = forgetScreen,
          .updateBeforeOpen = [isRunning](Screen& screen) { screen.remember("wasRunning", isRunning()); },
          .updateTick50 =
              [isRunning](Screen& screen) {
                // Closing depends on the change from running to stopped. A screen opened while its
                // season was not running has false remembered and is left open.
                if (screen("wasRunning") && !isRunning()) main::interface->close(screen.definition.id);
              }};
}

ScreenDefinition fullScreen(Key id, Key seasonId, Key layer, Key picture, WidgetList widgets) {
  // The 16:9 picture covers the display, and what is over hangs out at the edges. With SW 2000 and
  // SH 900 the height asks for 1600, so the width wins and the picture is 2000 by 1125.
  const double width = std::max(SW, SH * 16 / 9);
  // It goes in first so that the other widgets lie above it.
  widgets.insert(
      widgets.begin(),
      WidgetDescriptor{.id = "background", .image = picture, .width = width, .height = width * 9 / 16});
  ScreenDefinition screen = window(id, seasonId, layer, std::move(widgets));
  screen.alpha = 1;
  return screen;
}

void goTo(Key to, Key from) {
  main::interface->open(to);
  main::interface->close(from);
}

// --- Buttons ---

void defineClose(Key id, Key screenId) {
  main::button->init(
      {.id = id,
       .obj = {{.defaultFile = "shop_button2", .overFile = "shop_button2_over", .width = 0.095 * SHK}},
       .action = [screenId] { main::interface->close(screenId); },
       .soundId = "button_menu"});
}

WidgetDescriptor closeCorner(Key id) {
  return {.id = "buttonClose", .button = id, .x = SWK / 2 - 0.07 * SHK, .y = headY()};
}

void definePurse(Key id, Key currencyId, Handler action) {
  // The icon takes the left end and the text gets the rest: 0.25 less 1.3 times 0.07 leaves 0.159
  // SHK, and a longer amount is fitted into that. Without an action the plate does not respond to
  // taps.
  const double width = purseWidth(), height = 0.07 * SHK;
  main::button->init(
      {.id = id,
       .obj = {{.image = "currency_bg", .width = width, .height = height, .tap = static_cast<bool>(action)},
               {.id = "icon",
                .image = currencyId,
                .imageDefault = "image/items/" + Value(currencyId).str() + ".png",
                .width = 1.1 * height,
                .x = 0.5 * height - width / 2},
               {.id = "text",
                .text = "",
                .x = 0.45 * height,
                .color = "beige",
                .fontSize = 0.042 * SHK,
                .widthMax = width - 1.3 * height}},
       .action = action,

       .update = [currencyId](Widget purse) {
         // The text is empty until this handler runs, so a screen has to update its purses after
         // it is built.
         purse["text"].setText(base_frame::getAmountText(main::level->getCurrency(currencyId)));
       }});
}

WidgetDescriptor purseCorner(Key id, int place) {
  // Place 0 has its middle 0.15 SHK from the left edge, a margin and half a purse; place 1 is at
  // 0.425.
  return {.id = id,
          .button = id,
          .x = (purseWidth() + margin()) * (place + 1) - purseWidth() / 2 - SWK / 2,
          .y = headY()};
}

void visitShop(bool isAllowed, Key shopId, Key from) {
  isAllowed ? goTo(shopId, from) : main::animation->warn(tr("dialog.closed_buy.title"));
}

WidgetList labelled(Key picture, const std::string& text, double width, double height) {
  // Callers rely on this order: they recolour the plate through `front()` and adjust the words
  // through `back()`.
  return {{.defaultFile = picture, .overFile = pressed(picture), .width = width, .height = height},
          {.id = "text",
           .text = text,
           .color = "beige",
           .fontSize = 0.5 * height,
           .widthMax = width - 0.5 * height}};
}

void defineWay(const Way& way) {
  // `tip` is where the arrow goes, 0.1695 SHK right of the middle, with the icon at the opposite
  // end. A way to the left flips the sign, so the two change sides.
  const double height = 0.09 * SHK, tip = (wayWidth() / 2 - 0.45 * height) * (way.isLeft ? -1 : 1);
  WidgetList parts = labelled(way.picture, way.text, wayWidth(), height);
  // The text has to be adjusted before the icons are appended, while it is still the last part.
  parts.back().fontSize = 0.04 * SHK;
  parts.back().widthMax = wayWidth() - 1.8 * height;
  parts.push_back({.image = way.icon, .width = 0.62 * height, .x = -tip});
  parts.push_back({.image = "icon_arrow", .width = 0.36 * height, .x = tip, .flipX = way.isLeft});
  main::button->init({.id = way.id,
                      .obj = parts,
                      .action = [to = way.to, from = way.from] { goTo(to, from); },
                      .soundId = "button_interface"});
}

WidgetDescriptor wayCorner(Key id, bool isLeft) {
  return {
      .id = id, .button = id, .x = (SWK / 2 - margin() - wayWidth() / 2) * (isLeft ? -1 : 1), .y = footY()};
}

// --- Looks ---

WidgetDescriptor fire(const Value& mask, WidgetDescriptor look, const Value& texture) {
  // The picture stands still at progress 0 until `flow` is called on the built widget.
  look.fill({.color = "white",
             .composite = Value::list({mask, texture}),
             .filter = "composite.custom.fire",
             .filterValues = Value::record({{"progress", 0}, {"ratio", 1}, {"distort", 0.05}})});
  return look;
}

WidgetDescriptor snow(const Value& mask, WidgetDescriptor look, double ratio) {
  look.fill({.color = "white",
             .composite = Value::list({mask, "image/texture/snow_texture3.png"}),
             .filter = "composite.custom.snow",
             .filterValues = Value::record({{"progress", 0}, {"ratio", ratio}})});
  return look;
}

void flow(const Widget& widget, double time, std::string tag) {
  if (!widget) return;
  // Without this a second call would leave two transitions driving the same value. It also ends a
  // `hover` on the widget, so where both are wanted `flow` comes first.
  engine::cancelTransitions(*widget.display());
  widget.setFilterValue("progress", 0);
  engine::transit(*widget.display(), {{std::string("progress"), 1}},
                  {.time = time, .iterations = 0, .tag = std::move(tag)});
}

void hover(const Widget& widget, double rise, double time, std::string tag) {
  if (widget)
    engine::transit(
        *widget.display(), {{engine::Property::y, widget->y - rise}},
        {.time = time, .easing = engine::Easing::thereAndBack, .iterations = 0, .tag = std::move(tag)});
}

WidgetList progressBar(Key fill, Key trough, double width, double y, double smoothness) {
  const double height = 0.055 * SHK;
  return {{.id = "progressBg", .image = trough, .width = width, .height = height, .y = y, .color = 0.45},
          {.id = "progress",
           .image = fill,
           .width = width,
           .height = height,
           .y = y,
           .color = 0.75,
           .filter = "filter.wipe",
           .filterValues = Value::record({{"smoothness", smoothness}, {"progress", 0}})},
          {.id = "progressText", .emText = "", .y = y, .color = "white", .fontSize = 0.036 * SHK}};
}

void showProgress(const Widget& holder, double share) {
  holder["progress"].setFilterValue("progress", share);
  // The share is rounded down, so 99.9 percent does not read as 100%. The small addend makes up
  // for binary fractions: 0.29 * 100 comes out just under 29 and would otherwise show 28%. The
  // share is not clamped here.
  holder["progressText"].setText(Value(std::floor(share * 100 + 1e-9)).str() + "%");
}

void showAura(const Widget& holder, const Widget& picture, const Value& data, bool isBehind) {
  // Missing data is the way to put an aura out: the one remembered by the holder is removed.
  if (!picture || !data) return Widget(holder("armorAnimObj")).remove();
  main::animation->run(Value::record({{"id", data["id"]},
                                      {"iconGroup", holder.asValue()},
                                      {"parent", picture.parent().asValue()},
                                      {"armorImage", picture.asValue()},
                                      {"animationInfo", data}}));
  const Widget aura(holder("armorAnimObj"));
  // Aligned by the bottom edge, an aura taller than the picture rises above it and not below its
  // feet.
  aura.position({.x = picture->x(), .bottom = picture.getBottom()});
  isBehind ? aura->toBack() : aura->toFront();
}

}  // namespace vastel::season_frame
