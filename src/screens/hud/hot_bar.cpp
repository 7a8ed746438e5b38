/*
 * Shows up to four quick items as buttons and lets the player assign an item to one of them. The
 * character's hotBarList feeds both views: they compare it with the item each button remembers and
 * rebuild only what differs. In the choosing screen a tap hands the item and the slot's number to
 * the inventory, and the buttons over the map follow at their next update. There a tap uses the
 * item, or warns when the survivor has none.
 */
#include <algorithm>

#include "base/text.h"
#include "base/wording.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/character.h"
#include "screens/common/icons.h"
#include "screens/hud/navigator.h"
#include "screens/hud/slots.h"

// Four items at hand: their buttons over the map, and the screen "hotbar_item" that puts an item into one of
// the four slots.
namespace vastel {

using namespace hud;

namespace {

constexpr int kSlots = 4, kMostShown = 99;

double cell() { return 0.13 * SHK; }

// An id that the item list does not know counts as an empty slot, so an entry without a definition
// gets no button.
Key itemIn(int slot) {
  const Key id = main::character->get("hotBarList", slot, "id");
  return main::itemlist->get(id) ? id : Key();
}

void addIcon(const Widget& button, Key item, double width) {
  createItemIcon({.parent = button,
                  .id = item,
                  .width = width,
                  .iconWidth = width,
                  .notBg = true,
                  .notRare = true,
                  .notAction = true});
}

// --- Over the map ---

void showCount(const Widget& button) {
  // The shown count stops at kMostShown: 250 reads as 99.
  const double count = main::inventory->getItemCount(button("itemId"));
  button["text"].setText(std::min<double>(count, kMostShown));
}

void useItem(const Event& event) {
  const Widget button = event.button();
  const Key id = button("itemId");
  // A slot can name an item that the survivor does not hold; then the tap only tells what is
  // needed.
  if (!main::inventory->getItem(id)) {
    const std::string text = caption(tr("events.need"), main::itemlist->get(id)["name"].str());
    main::animation->warn(text);
    return;
  }
  main::inventory->hotBar.run(id);
  // Brings the number up to date at once, without waiting for the next update.
  showCount(button);
}

// Places one button of a two by two block at the lower right, above the bar and the corner
// buttons. Odd slots stand one step to the left and slots 1 and 2 one step higher, so slot 1 is
// upper left and slot 4 lower right.
Widget makeSlot(Screen& navigator, int slot, Key item) {
  const double step = cell() + 0.01 * SHK, right = SW / 2 - edge() - cell() / 2;
  const double low = SH / 2 - barHeight() - cornerSize() - 0.03 * SHK - cell() / 2;
  const Widget button = main::button->create({.templateId = "game_hotkey",
                                              .notGlobal = true,
                                              .parent = navigator.group,
                                              .x = right - (slot % 2 ? step : 0),
                                              .y = low - (slot <= 2 ? step : 0)});
  addIcon(button, item, 0.08 * SHK);
  // The icon was added after the template's own parts, so the count and its backing have to be
  // raised above it.
  button["textBg"]->toFront();
  button["text"]->toFront();
  button.remember("info", main::character->get("hotBarList", slot));
  // useItem, showCount and updateHotbarAll work from this id.
  button.remember("itemId", item);
  return button;
}

void defineSlot() {
  main::button->initTemplate(
      {.id = "game_hotkey",
       .obj = {{.width = 0.18 * SHK, .height = 0.18 * SHK, .isVisible = Choice::no},
               {.image = "circle_button", .width = cell(), .height = cell(), .overColor = 0.6, .tap = true},
               {.id = "textBg",
                .width = 0.064 * SHK,
                .height = 0.036 * SHK,
                .rectRadius = 0.016 * SHK,
                .x = 0.036 * SHK,
                .y = 0.044 * SHK,
                .color = "black",
                .alpha = 0.6},
               {.id = "text", .text = "", .x = 0.036 * SHK, .y = 0.044 * SHK, .fontSize = 0.03 * SHK}},
       .action = useItem});
}

// --- Choosing a slot ---

void updateChoice(Screen& choice) {
  for (int slot = 1; slot <= kSlots; ++slot) {
    const Widget button(choice("buttonTable")[slot]);
    const Key item = itemIn(slot);
    // Only a slot whose item has changed gets past this line; one that was emptied loses its icon
    // and gets no new one.
    if (Key(button("itemId")) == item) continue;
    Widget(button("icon")).remove();
    button.remember("itemId", item);
    if (item.isNone()) continue;
    button.remember("icon", createItemIcon({.parent = button,
                                            .id = item,
                                            .width = 0.06 * SWK,
                                            .iconWidth = 0.06 * SWK,
                                            .notBg = true,
                                            .notRare = true,
                                            .notAction = true})
                                .asValue());
  }
}

void chooseSlot(const Event& event) {
  const Screen* choice = screens().screen("hotbar_item");
  if (!choice) return;
  // The item was remembered on the screen at opening and the slot's number on the button by
  // makeChoice. Both are read before the close, which leads to the screen's removal.
  main::inventory->hotBar.add((*choice)("itemObj")["id"], event.button()("pos").whole());
  main::interface->close("hotbar_item");
}

void makeChoice(Screen& choice) {
  // The step comes to 0.18 SHK, so slot 1 lies at x -0.09 and y -0.125 SHK, slot 4 at 0.09 and
  // 0.055. The order of the slots matches the one over the map.
  const double step = 0.5 * 0.9 * 0.4 * SHK;
  Value buttons = Value::table();
  for (int slot = 1; slot <= kSlots; ++slot) {
    const Widget button = main::button->create({.templateId = "hotbar_icon",
                                                .notGlobal = true,
                                                .parent = choice.group,
                                                .x = (slot % 2 ? -0.5 : 0.5) * step,
                                                .y = (slot <= 2 ? -0.5 : 0.5) * step - 0.035 * SHK});
    button.remember("pos", slot);
    buttons.set(slot, button.asValue());
  }
  choice.remember("buttonTable", buttons);
}

void defineChoice() {
  const double size = 0.095 * SWK, width = 0.4 * SHK, height = 0.464 * SHK;
  main::button->initTemplate({.id = "hotbar_icon",
                              .obj = {{.defaultFile = "circle_button",
                                       .overFile = "circle_button_over",
                                       .width = size * 0.95,
                                       .height = size * 0.95}},
                              .action = chooseSlot,
                              .soundId = "button_interface"});
  main::button->init(
      {.id = "clear_hotbar",
       .obj =
           {{.defaultFile = "button1", .overFile = "button1_over", .width = 0.36 * SHK, .height = 0.06 * SHK},
            {.text = tr("reset"), .color = "black", .fontSize = 0.034 * SHK, .widthMax = 0.3 * SHK}},
       .action =
           [] {
             main::inventory->hotBar.clear();
             // The update leads to updateChoice, which compares the slots again and takes the
             // icons of emptied ones away.
             main::interface->update("hotbar_item");
           },
       .soundId = "button_interface"});
  screens().init(
      {.id = "hotbar_item",
       .layer = "ui_top",
       .width = 2 * SW,
       .height = 2 * SH,
       .color = "black",
       .alpha = 0.6,
       .block = true,
       .closeBg = true,
       .obj = {{.id = "background",
                .width = width,
                .height = height,
                .color = 0.75,
                .texture = "bg_net",
                .block = true},
               {.button = "clear_hotbar", .y = height / 2 - 0.055 * SHK},
               {.metalBorderType = 1,
                .width = 1.06 * width,
                .height = 0.08 * SHK,
                .y = -height / 2,
                .flipY = true},
               {.metalBorderType = 1, .width = 1.06 * width, .height = 0.08 * SHK, .y = height / 2}},
       .takes = {"itemObj"},
       .create = makeChoice,
       .update = [](Screen& choice) { updateChoice(choice); },
       .updateAfterOpen =
           [](Screen& choice, const Parameters& parameters) {
             choice.remember("itemObj", parameters["itemObj"]);
             choice.closeAction = [] { main::interface->close("hotbar_item"); };
             // makeChoice creates bare buttons; the icons of slots already filled come with this
             // call.
             updateChoice(choice);
           },
       .updateAfterClose = [] { main::interface->remove("hotbar_item"); }});
}

const ScreenModule module("game/hot_bar", [] {
  defineSlot();
  defineChoice();
});

}  // namespace

void hud::updateHotbarAll(Screen& navigator) {
  Value shown = navigator("hotBarTable") ? navigator("hotBarTable") : Value::table();
  for (int slot = 1; slot <= kSlots; ++slot) {
    const Key item = itemIn(slot);
    Widget button(shown[slot]);
    // A button belongs to one item for life: when the slot's item changes or vanishes the button
    // is removed, and the next test makes a new one if the slot is filled.
    if (button && Key(button("itemId")) != item) {
      button.remove();
      button = {};
    }
    if (!button && !item.isNone()) button = makeSlot(navigator, slot, item);
    shown.set(slot, button.asValue());
    // Kept buttons are counted again too, since the stock can change while the slot's item stays
    // the same.
    if (button) showCount(button);
  }
  navigator.remember("hotBarTable", shown);
}

}  // namespace vastel
