/*
 * Gives the backpack and ground screens their shared measurements, widget descriptions and item
 * actions. Sizes come from small functions built on the screen constants, so a change to a bar or
 * to the margin moves the grid region with it. A dialog is made in two steps: netDialog describes
 * the panel and its bands, and fitDialog later sets their height and place. The item actions ask
 * the inventory or equipment rules first and pick a sound or a warning from the outcome; neither
 * of them calls updateStacks.
 */
#include "screens/items/panels.h"

#include "base/text.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/season/season_event.h"
#include "services/sound/sound.h"

namespace vastel::panels {

namespace {

double topBar() { return 0.065 * SHK; }
double bottomBar() { return 0.54 * SWK / 7; }

// "bg_inventory": hides the map behind the screens of the bottom bar.
const ScreenModule module("inventory/bg_inventory", [] {
  screens().init({.id = "bg_inventory",
                  .layer = "ui_bg",
                  .width = 1.5 * SW,
                  .texture = "bg_net",
                  .color = 0.8,
                  .block = true});
});

}  // namespace

double regionHeight() {
  // Squarer screens give up some height: 0.22 of SH on 4x3, 0.1 on 16x10 and nothing on others.
  const double spare = SCREEN_4x3 ? 0.22 * SH : SCREEN_16x10 ? 0.1 * SH : 0;
  return SH - topBar() - bottomBar() - 2 * margin() - spare;
}
// The middle between the two bars, moved down by half a margin. The spare height is not counted
// here, so a shortened region keeps the same centre.
double regionY() { return (SH + topBar() - bottomBar() + margin()) / 2; }

Widget KeptWidgets::take(Key key, const std::function<Widget()>& make) {
  Widget widget(old_[key]);
  // A widget kept from the last update is used again. Take a key once per update: a second take of
  // a new key looks in old_ again and makes another widget.
  if (!widget) widget = make();
  taken_.set(key, widget.asValue());
  return widget;
}

void KeptWidgets::removeRest() {
  // Comes after the last take. What was not taken is removed, then the taken table replaces the
  // owner's field; without that the next update would not find the new widgets and would make them
  // again.
  for (const auto& [key, widget] : old_)
    if (!taken_.has(key)) Widget(widget).remove();
  owner_.remember(field_, taken_);
}

WidgetDescriptor divider(Key id, double width) {
  return {.id = id, .image = "divider_horizontal", .width = width, .height = 0.0035 * SHK, .color = "black"};
}

WidgetList metalButton(const Value& text, double width, bool isGreen) {
  return {{.id = "bg",
           .defaultFile = isGreen ? "button1_green" : "button1",
           .overFile = isGreen ? "button1_green_over" : "button1_over",
           .width = width,
           .height = 0.066 * SHK},
          {.id = "text", .text = text, .color = "black", .fontSize = 0.033 * SHK, .widthMax = 0.86 * width}};
}

WidgetList crossButton() {
  return {{.defaultFile = "shop_button2", .overFile = "shop_button2_over", .width = 0.062 * SHK}};
}

WidgetDescriptor durabilityBar(double side) {
  Value colours;  // the usual green is lost on dark leather
  colours.set(4, Value::list({0.55, 0.8, 0.2}));
  return {.id = "durability",
          .durabilityBar = true,
          .width = 0.045 * side,
          .height = 0.52 * side,
          .x = -0.37 * side,
          .y = 0.12 * side,
          .imageBg = "item_durability",
          .colorBg = {0, 0.7},
          .notImage = true,
          .customMainColor = colours};
}

ScreenDefinition netDialog(Key id, double width, WidgetList content, std::vector<Key> takes,
                           ScreenHook show) {
  // The bands stand out beyond the panel by 1.5% of its width on both sides.
  const double band = 1.03 * width;
  WidgetList all{{.id = "panel",
                  .width = width,
                  .height = 0.45 * SHK,
                  .color = "white",
                  .strokeWidth = 0.005 * SHK,
                  .strokeColor = {0.3, 0.28, 0.25},
                  .texture = "bg_net",
                  .simpleTexture = true,
                  .block = true},
                 {.id = "top", .metalBorderType = 1, .width = band, .height = 0.08 * SHK, .flipY = true},
                 {.id = "bottom", .metalBorderType = 2, .width = band, .height = 0.12 * SHK, .block = true}};
  append(all, content);
  // The hook show serves both the opening and later updates, so it has to cope with being run
  // again.
  return {.id = id,
          .layer = "ui_craft",
          .width = 1.5 * SW,
          .alpha = 0.6,
          .block = true,
          .closeBg = true,
          .obj = std::move(all),
          .takes = std::move(takes),
          .close = forgetScreen,
          .update = show,
          .updateAfterOpen = show};
}

void fitDialog(Screen& dialog, double height) {
  // Offsets count from the panel's middle: a height of 0.6 * SHK puts the upper band's top edge at
  // -0.315 * SHK and the lower band's middle at 0.275 * SHK.
  dialog["panel"].setHeight(height);
  dialog["top"].position({.top = -height / 2 - 0.015 * SHK});
  dialog["bottom"].position({.y = height / 2 - 0.025 * SHK});
}

bool isNewYear() { return main::seasonEvent->checkDate("new_year"); }

void addBranches(Screen& column) {
  // Out of season nothing is added. In season a call adds a new pair, so it belongs where the
  // column is built, not in an update.
  if (!isNewYear()) return;
  // Their tips end where the title begins.
  const double x = -columnWidth() / 2 - 0.03 * SHK, y = 0.48 * regionHeight();
  obj::create({.parent = column.group, .image = "ny_branch4", .width = 0.12 * SHK, .x = x, .y = -y});
  obj::create({.parent = column.group, .image = "ny_branch1", .width = 0.12 * SHK, .x = x, .y = y});
}

void playSound(Key id) { main::sound->run(Value::record({{"id", id}})); }

void moveItem(const Value& item, double quantity, bool isFromDrop, Key soundId) {
  const ItemMove move{.id = item["id"], .quantity = quantity};
  if (isFromDrop ? main::inventory->pickUpItem(move) : main::inventory->dropItem(move))
    return playSound(soundId);
  const std::string why = isFromDrop ? tr("itemCard.notPickup") : tr("itemCard.notDrop");
  main::animation->warn(why);
}

void toggleWear(Key id) {
  // The state is read before and after, because the change may not go through. Then there is no
  // sound, but afterAction still runs.
  const bool wasWorn = main::equipment->checkWear(id);
  if (wasWorn)
    main::equipment->takeOff(id);
  else
    main::equipment->wear(id);
  if (main::equipment->checkWear(id) != wasWorn) playSound(wasWorn ? Key("take_off") : Key("put_on"));
  main::inventory->afterAction();
}

void updateStacks() {
  for (const Key id : {Key("item"), Key("droplist"), Key("inventory")}) main::interface->update(id);
}

}  // namespace vastel::panels
