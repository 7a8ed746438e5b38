/*
 * Fills a popup grid with the held lights and turns a tap into wearing or taking one off. When the
 * window has opened, show gathers the inventory rows that pass the "light" filter behind an entry
 * without an item, and the scroll list builds a button for each through makeChoice. The button
 * remembers its item id, which choose reads back; choose then closes the window and has the area
 * panel redrawn.
 */
#include "base/helpers.h"
#include "base/text.h"
#include "rules/explore/loot/loot.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "screens/explore/area/area.h"

// "flashlight_selection": which of the held lights the survivor searches with, if any.
namespace vastel::area {

namespace {

constexpr int kInRow = 5, kRowsShown = 2;

double side() { return 0.17 * SHK; }

// The entry without an item gives no id, so tapping it takes off whatever is worn in the "light"
// slot. With nothing worn neither call is made, but the sound, the refresh and the closing still
// follow.
void choose(const Event& event) {
  const Value id = event.button()("itemId");
  if (id)
    main::equipment->wear(id);
  else if (const Key worn = main::equipment->getSlot("light"); !worn.isNone())
    main::equipment->takeOff(worn);
  panels::playSound(id ? Key("put_on") : Key("take_off"));
  main::loot->updateLootList();
  main::interface->close("flashlight_selection");
  main::interface->update("area");
}

Widget makeChoice(const Value& entry) {
  const Value& item = entry["obj"];
  // The first entry has no "obj" and gets the background of rank 1. A rank of 0 is raised to 1
  // too, since the number becomes part of the picture's name.
  const int rank = item ? std::max(main::itemlist->getRank(item), 1) : 1;
  const Widget choice =
      main::button->create({.templateId = "flashlight_button",
                            .obj = {{.id = "bg", .image = "miniloc_item_rare" + std::to_string(rank)}}});
  choice.remember("itemId", item["id"]);
  showLight(choice, item, 0.9 * side());
  Widget(choice("light"))->y = -0.09 * side();
  const bool isWorn = main::equipment->getSlot("light") == Key(item["id"]);
  // The worn light trades its rarity background for the "selected" picture, and its text and icon
  // turn black to match.
  choice["selected"]->isVisible = isWorn;
  choice["bg"]->isVisible = !isWorn;
  choice["none"]->isVisible = !item;
  for (const Key id : {Key("text"), Key("searchIcon")}) {
    choice[id]->isVisible = static_cast<bool>(item);
    choice[id].setFillColor(isWorn ? Paint("black") : Paint("beige"));
  }
  choice["text"].setText(
      "+" + Value(math2::round(item["events"]["searchBonus"]["value"].number() * 100)).str() + "%");
  // The icon stands against the left edge of the text, so it is placed after the text is set:
  // "+5%" and "+25%" differ in width.
  choice["searchIcon"].position({.right = choice["text"].getLeft()});
  return choice;
}

void show(Screen& screen) {
  // This entry is the choice of going without a light, so the grid has one more cell than there
  // are lights.
  std::vector<Value> choices{Value::record({{"id", "empty"}})};
  for (const ItemView& row : main::inventory->getItemAll({.filterId = "light"}).rows)
    choices.push_back(Value::record({{"id", row.id}, {"obj", main::itemlist->get(row.id)}}));
  const ScrollWidget list(screen["list"]);
  list.show(choices, makeChoice);
  // Nine lights and the empty entry make 10, which fit in two rows of five, so scrolling is
  // locked; a tenth light makes 11 and unlocks it.
  list.setIsLocked(choices.size() <= kInRow * kRowsShown);
  list.update();
}

const ScreenModule flashlightSelectionModule("explore/flashlight_selection", [] {
  const double wide = 1.1 * kInRow * side(), low = 0.35 * side();
  // "bg" is the part that takes the tap, yet makeChoice hides it on the worn light, hence the
  // hit-testable mark.
  main::button->initTemplate(
      {.id = "flashlight_button",
       .notGlobal = true,
       .obj = {{.id = "bg", .width = side(), .tap = true, .isHitTestable = true},
               {.id = "selected", .image = "miniloc_item_bg", .width = side()},
               {.id = "none", .image = "icon_close", .width = 0.45 * side(), .color = "dark_red"},
               panels::durabilityBar(side()),
               {.id = "searchIcon", .image = "icon_search_bonus", .width = 0.18 * side(), .y = low},
               {.id = "text", .text = "", .x = 0.1 * side(), .y = low, .fontSize = 0.03 * SHK}},
       .action = choose});
  main::button->init({.id = "flashlight_selection_close",
                      .obj = {{.defaultFile = "caption_brown",
                               .overFile = "caption_yellow",
                               .width = 0.3 * SHK,
                               .height = 0.072 * SHK},
                              {.text = tr("buttons.close"), .color = "beige", .fontSize = 0.034 * SHK}},
                      .action = [] { main::interface->close("flashlight_selection"); },
                      .soundId = "button_menu"});
  WidgetDescriptor divider = panels::divider("divider", wide);
  divider.y = -0.21 * SHK;
  // No update handler is given: the grid is filled at opening and does not follow later changes of
  // the inventory.
  screens().init({.id = "flashlight_selection",
                  .layer = "ui_main",
                  .width = 1.5 * SW,
                  .alpha = 0.75,
                  .block = true,
                  .obj = {{.id = "panel",
                           .width = wide + 0.1 * SHK,
                           .height = 0.66 * SHK,
                           .color = "white",
                           .texture = "bg_paper",
                           .simpleTexture = true},
                          {.id = "title",
                           .text = tr("flashlight_selection"),
                           .y = -0.26 * SHK,
                           .color = "black",
                           .fontSize = 0.046 * SHK},
                          divider,
                          {.id = "list",
                           .scroll = true,
                           .width = wide,
                           .height = 1.15 * kRowsShown * side(),
                           .row = kInRow,
                           .spaceY = 0.1 * side()},
                          {.id = "buttonClose", .button = "flashlight_selection_close", .y = 0.255 * SHK}},
                  .create = [](Screen& screen) { obj::addLeatherBorderNoFilter(screen["panel"]); },
                  .close = forgetScreen,
                  .updateAfterOpen = show});
});

}  // namespace

}  // namespace vastel::area
