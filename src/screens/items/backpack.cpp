/*
 * Registers the backpack as one use of the shared item grid and adds what is its own: the tabs, a
 * button that drops everything, and the equipment screen as companion. The tabs are built when the
 * grid is created and kept on the screen as "categoryTable". A press stores the tab's "categoryId"
 * on the screen and asks it to update; that update repaints the tabs and then passes on to
 * "equipment", so a change here reaches both screens.
 */
#include "base/registry.h"
#include "base/text.h"
#include "rules/items/inventory.h"
#include "screens/items/item_grid.h"
#include "screens/items/panels.h"

// "inventory" {openSlot}: what the survivor carries, under six tabs, with his equipment beside it.
namespace vastel {

namespace {

double tabWidth() { return 0.25 * SHK; }
double tabHeight() { return 0.102 * SHK; }

void addTabs(Screen& backpack) {
  const std::pair<Key, std::string> tabs[] = {{"all", tr("category.all")},
                                              {"category_main", tr("category_main")},
                                              {"category_equipment", tr("category.category_equipment")},
                                              {"category_tools", tr("tools_tag")},
                                              {"category_component", tr("category.category_component")},
                                              {"category_quest", tr("buttons.quest")}};
  const Widget grid = backpack["grid"];
  Value table = Value::table();
  for (const auto& [id, label] : tabs) {
    // Taken before the tab is added, so it runs from 0 to 5. The tops are spread over the grid's
    // height less one tab: place 0 starts at the grid's top and place 5 ends at its bottom. The
    // divisor 5 is the number of gaps and has to follow the number of tabs.
    const int place = table.count();
    const Widget tab =
        main::button->create({.templateId = "inventory_category",
                              .parent = backpack["tabs"],
                              .obj = {{.id = "bg", .defaultFile = place ? "button5_first" : "button5"},
                                      {.id = "text", .text = label}},
                              .right = grid.getLeft(),
                              .top = grid.getTop() + place * (grid.getHeight() - tabHeight()) / 5,
                              .data = Value::record({{"categoryId", id}})});
    tab->name = "tab_" + id.text();
    table.set(id, tab.asValue());
  }
  backpack.remember("categoryTable", table);
}

void updateTabs(Screen& backpack) {
  const bool hasUnread = main::inventory->getItemTagCount({.id = "need_read", .limit = 1}) > 0;
  const Value tabs = backpack("categoryTable");
  for (const auto& [id, value] : tabs) {
    const Widget tab(value);
    const bool isSelected = id == Key(backpack("categoryId"));
    tab.setPress(isSelected);
    // Raised so that no neighbour lies over the pressed tab where they overlap.
    if (isSelected) tab->toFront();
    tab["icon"]->isVisible = hasUnread && id == Key("category_quest");
  }
}

void chooseTab(const Event& event) {
  Screen& backpack = *screens().screen("inventory");
  // Stored before the update, since updateTabs reads the category back from the screen to find the
  // pressed tab.
  backpack.remember("categoryId", event.button()("categoryId"));
  backpack.update({});
}

void dropAll() {
  main::inventory->dropItemAll();
  // The item panel may still show a stack that has just left the backpack, so it goes before the
  // grid is redrawn.
  main::interface->close("item");
  main::interface->update("inventory");
}

const ScreenModule module("inventory/inventory", [] {
  main::button->initTemplate(
      {.id = "inventory_category",
       .notGlobal = true,
       .obj = {{.id = "bg", .overFile = "button5_over", .width = tabWidth(), .height = tabHeight()},
               {.id = "text", .fontSize = 0.035 * SHK, .widthMax = 0.84 * tabWidth()},
               {.id = "icon",
                .image = "ui_quest_icon",
                .width = 0.045 * SHK,
                .left = -tabWidth() / 2,
                .top = -tabHeight() / 2}},
       .action = chooseTab,
       .soundId = "button_diary"});
  defineItemGrid(
      {.id = "inventory",
       .tabWidth = tabWidth(),
       .sortSoundId = "sort_inv",
       .companion = "equipment",
       .buttons = {gridButton("inventory_drop_all", tr("buttons.dropAll"), dropAll, "drop_all")},
       .create = addTabs,
       .update =
           [](Screen& backpack) {
             updateTabs(backpack);
             main::interface->update("equipment");
           },
       .opened =
           [](Screen&, const Parameters& parameters) {
             main::interface->open("equipment", Value::record({{"openSlot", parameters["openSlot"]}}));
           }});
});

}  // namespace

}  // namespace vastel
