/*
 * Drives the backpack, ground, item, equipment and note screens with simulated touches and
 * compares what they show with what the game holds afterwards. The fixture starts a fresh game and
 * swaps in a small item list whose numbers the tests calculate with. A test puts things into the
 * backpack or on the ground, opens a screen by id, finds a widget in one of that screen's tables
 * and touches it. After a touch the helpers advance the engine clock, and the length of that pause
 * decides whether two touches make a double tap.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/text.h"
#include "rules/craft/craft_master.h"
#include "rules/craft/recipe.h"
#include "rules/items/equipment.h"
#include "rules/level/level.h"
#include "rules/survivor/game.h"
#include "screens/common/event_cells.h"
#include "screens/common/screen_effect.h"
#include "screens/shown_game.h"
#include "test_items.h"
#include "ui/screen.h"

namespace vastel {
namespace {

using engine::Phase;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::Not;

// A game with its real screens, which are touched where a finger would.
class InventoryScreens : public testing::Test, protected ShownGame {
 protected:
  // The game must be running before its character and items are touched. The equipment is made
  // anew so that its slots start from a known state.
  InventoryScreens() {
    main::game->start({.isNew = true, .hardId = "normal"});
    main::game->timePause();
    main::interface->closeAll();
    main::character->edit("equip", main::equipment->createNew());
    std::string pebbles;
    for (int i = 1; i <= 50; ++i) pebbles += "{id= \"pebble" + std::to_string(i) + "\"},";
    // The entries are small so that results can be worked out by hand. Depreciation is wear that
    // counts up towards 100: bread at 90 that gains 1 an hour has 10 hours left, and a repair of
    // -20 takes wear away.
    useItems(R"({
      {id= "bread", weight= 500, tagList= {"category_main", "fridge_related"},
        events= {eat= {isSpent= true, character= {food= 25}, isHotBar= true}, onehourpassed= {depreciation= 1}}},
      {id= "log", weight= 2000, events= {craft= {isSpent= true, isCraftMult= true, need= {{"axe", 1}}, give= {{"wood", 2}}}}},
      {id= "wood", weight= 100}, {id= "gas", name= "Petrol", tagList= {"fuel_tag"}},
      {id= "axe", singleDepreciation= true, events= {usedInCraft= {depreciation= 2}}},
      {id= "shirt", tagList= {"wear", "armor"}, armor= 4, events= {radiationResist= {value= 3},
        repair= {name= "Darn", need= {{"wood", 1, true}}, depreciation= -20}}},
      {id= "plate", tagList= {"wear", "armor"}, armor= 14},
      {id= "moto", tagList= {"wear", "transport_tag"}, biomeTerrain= {forest_tag= 60, swamp_tag= 100},
        events= {onekmpassed= {need= {{"gas", 50, true}}, depreciation= 0.5}}},
      {id= "toadstool", events= {eat= {isSpent= true, need= {{"axe", 1}}, character= {food= 5, hp= -3},
        diseaseList= {{"hangover", 0.5}}}}},
      {id= "brine", events= {use= {isSpent= true, removeDisease= {{"hangover"}}}}},
      {id= "yeast", events= {craft= {isSpent= true, give= {{"yeast", 3}}}}},
      {id= "locket", notDrop= true}, {id= "stove", alwaysOnDrop= true},)" +
             pebbles + "}");
    // Comes last, because some tests compare the whole list of warnings played and must not find
    // one left over from the setup.
    animations().played.clear();
  }

  static void open(Key id) { main::interface->closeAllCategories(), main::interface->open(id); }
  // Opens a window on top of what is already open, unlike open(), which closes the categories
  // first. Without isDrop the field is left empty instead of being set to false, and the window
  // then works on the backpack's stack, not on the one on the ground.
  static void openFor(Key id, Key item, bool isDrop = false) {
    main::interface->open(id, Value::record({{"itemObj", main::itemlist->get(item)},
                                             {"isDrop", isDrop ? Value(true) : Value()}}));
  }
  // Gives the widget a screen stores under a key in one of its tables. A missing key gives an
  // empty widget, which tests use to show that a button is absent.
  static Widget kept(Key id, Key table, Key key) { return Widget(screen(id)(table)[key]); }
  static double count(Key id) { return main::inventory->getItemCount(id); }
  // Pebble i comes in i pieces, so no two stacks are equally large and an order by quantity has
  // exactly one right answer.
  static void givePebbles(int kinds) {
    for (int i = 1; i <= kinds; ++i) give(Key("pebble" + std::to_string(i)), i);
  }
  static std::string text(Key id, bool notInfo = false) {
    return main::itemlist->getDescription({.id = id, .notInfo = notInfo})["text"].str();
  }

  static engine::Point middle(const Widget& widget) {
    const engine::Rect bounds = widget->screenBounds();
    return {bounds.x + bounds.width / 2, bounds.y + bounds.height / 2};
  }
  // The default pause of 600 is long enough that the next tap counts as a new one, while
  // doubleTap() leaves only 100 between its two. A failed ASSERT_TRUE leaves this helper only, so
  // the calling test goes on.
  static void tap(const Widget& widget, double pause = 600) {
    ASSERT_TRUE(widget);
    const auto [x, y] = middle(widget);
    engine::touch(Phase::began, 1, x, y);
    engine::touch(Phase::ended, 1, x, y);
    engine::advance(pause);
  }
  static void doubleTap(const Widget& widget) { tap(widget, 100), tap(widget); }
  // Sets the value and then calls the listener by hand with the moved phase, so the screen reacts
  // as it would to a dragged knob.
  static void slide(const Widget& widget, int value) {
    widget.setValue(value);
    widget.as<engine::Slider>()->onChange(value, Phase::moved);
  }
};

// The grids.

TEST_F(InventoryScreens, PagesWrapAndFollowWhatIsHeld) {
  open("inventory");
  Screen& backpack = screen("inventory");
  EXPECT_FALSE(backpack["page"]->isVisible);
  // 45 kinds at 20 to a page give 20 + 20 + 5. Going left from the first page therefore wraps to
  // 3/3, which holds 5 cells.
  givePebbles(45);
  main::interface->update("inventory");
  EXPECT_EQ(backpack("itemList").length(), 20);
  tap(backpack["arrowLeft"]);
  EXPECT_EQ(backpack["page"].getText(), "3/3");
  EXPECT_EQ(backpack("itemTable").count(), 5);

  // 35 kinds are left, which fill only two pages, so the page number 3 has to fall back to 2.
  // Sorting then returns to the first page and puts the largest stack, pebble45, in front.
  for (int i = 1; i <= 10; ++i) main::inventory->removeItem(Key("pebble" + std::to_string(i)));
  main::interface->update("inventory");
  EXPECT_EQ(backpack["page"].getText(), "2/2");
  tap(backpack["sorting"]);
  EXPECT_EQ(backpack["page"].getText(), "1/2");
  EXPECT_EQ(backpack("itemList")[1].str(), "pebble45");

  give("bread", 1);
  tap(kept("inventory", "categoryTable", "category_main"));
  // The category and the sort order must both survive a change to another screen and back: bread
  // is the one item of category_main here.
  open("droplist"), open("inventory");
  EXPECT_EQ(backpack("itemList").length(), 1);
  EXPECT_EQ(backpack("sortId").str(), "quantity");
}

TEST_F(InventoryScreens, AStrokeOrAStepOfTheWheelTurnsOnePage) {
  givePebbles(50);
  open("inventory");
  Screen& backpack = screen("inventory");
  const auto [x, y] = middle(backpack["grid"]);
  // A quarter of the grid's width is the threshold of a stroke. One pixel less does nothing, 1.1
  // quarters turn the page, and going on to 1.9 must not turn a second one.
  const double quarter = backpack["grid"].getWidth() / 4;
  engine::touch(Phase::began, 1, x, y);
  engine::touch(Phase::moved, 1, x - quarter + 1, y);
  EXPECT_EQ(backpack("pageNum").whole(), 1);
  for (const double way : {1.1, 1.9}) engine::touch(Phase::moved, 1, x - way * quarter, y);
  engine::touch(Phase::ended, 1, x - 1.9 * quarter, y);
  EXPECT_EQ(backpack("pageNum").whole(), 2);
  EXPECT_FALSE(isOpen("item"));
  // Parts of a wheel step add up: three times 0.4 makes 1.2, which is one whole step and so one
  // page, from 2 to 3.
  for (int i = 0; i < 3; ++i)
    engine::moveMouse({.kind = engine::MouseEvent::Kind::wheel, .x = x, .y = y, .wheel = 0.4});
  EXPECT_EQ(backpack("pageNum").whole(), 3);
}

TEST_F(InventoryScreens, ASecondTapMovesTheStackOrSaysWhyNot) {
  give("wood", 7), give("bread", 2), give("locket", 1);
  open("inventory");
  // Two quick taps on different stacks are no double tap. The second one just opens the panel for
  // the wood, and the 7 + 2 pieces stay in the backpack.
  tap(kept("inventory", "itemTable", "bread"), 100);
  tap(kept("inventory", "itemTable", "wood"));
  EXPECT_EQ(screen("item")("itemObj")["id"].str(), "wood");
  EXPECT_EQ(count("wood") + count("bread"), 9);
  // Moves the whole stack of 7 to the ground and leaves no item panel open, although the tap
  // before had opened one.
  doubleTap(kept("inventory", "itemTable", "wood"));
  EXPECT_EQ(main::inventory->getDropCount("wood"), 7);
  EXPECT_FALSE(isOpen("item"));
  // A locket is marked notDrop and a stove alwaysOnDrop, so each refuses its move with a warning
  // of its own. Both warnings are compared at the end, in this order.
  doubleTap(kept("inventory", "itemTable", "locket"));

  lay("stove", 1);
  open("droplist");
  EXPECT_FALSE(isOpen("equipment"));
  doubleTap(kept("droplist", "itemTable", "stove"));
  doubleTap(kept("droplist", "itemTable", "wood"));
  EXPECT_EQ(count("wood"), 7);
  EXPECT_THAT(animations().texts("warning"), ElementsAre(tr("itemCard.notDrop"), tr("itemCard.notPickup")));
}

TEST_F(InventoryScreens, TheBackKeyClosesOneThingAfterTheOther) {
  give("wood", 7);
  open("inventory");
  tap(kept("inventory", "itemTable", "wood"));
  tap(kept("item", "buttonTable", "item_drop"));
  // The order is the reverse of opening. The background is no step of its own: it has to be gone
  // once the last window is closed.
  for (const Key id : {Key("item_drop"), Key("item"), Key("inventory")}) {
    EXPECT_TRUE(isOpen(id)) << id.text();
    main::interface->closeCurrentInterface();
    EXPECT_FALSE(isOpen(id)) << id.text();
  }
  EXPECT_FALSE(isOpen("bg_inventory"));
}

// The dialogs.

TEST_F(InventoryScreens, AStackIsSplitExactly) {
  // Fuel is counted in thousandths of a litre, so the step of 1000 is labelled as 1 and 1100
  // pieces read as 1.1.
  give("gas", 12'345);
  openFor("item", "gas"), openFor("item_drop", "gas");
  Screen& dialog = screen("item_drop");
  EXPECT_EQ(dialog("stepTable").count(), 6);
  // The lowest position still means one piece. The steps of 1000 and 100 must then end at 1100,
  // not 1101, so the starting 1 is not added to a round step.
  slide(dialog["slider"], 0);
  EXPECT_EQ(dialog("dropCount").whole(), 1);
  EXPECT_EQ(kept("item_drop", "stepTable", "step-1000").getText(), "-1" + tr("ltr"));
  for (const char* step : {"step+1000", "step+100"}) tap(kept("item_drop", "stepTable", Key(step)));
  EXPECT_EQ(dialog["title"].getText(), tr("buttons.drop") + " 1.1" + tr("ltr"));
  tap(dialog["ok"]);
  EXPECT_EQ(main::inventory->getDropCount("gas"), 1100);
  EXPECT_TRUE(isOpen("item"));

  // The way back from the ground: the pile of 1100 offers four step buttons instead of six, and a
  // step cannot take more than lies there. With the pile gone, the item panel closes too.
  openFor("item", "gas", true), openFor("item_drop", "gas", true);
  EXPECT_EQ(screen("item_drop")("stepTable").count(), 4);
  tap(kept("item_drop", "stepTable", "step+1000"));
  tap(screen("item_drop")["ok"]);
  EXPECT_EQ(count("gas"), 12'345);
  EXPECT_FALSE(isOpen("item"));
}

TEST_F(InventoryScreens, WhatIsPinnedStaysWhenAllIsDropped) {
  give("wood", 30), give("bread", 3);
  open("inventory");
  // Slider positions and what is stored for a stack of 30: the low end stores nothing, the far end
  // stores true instead of a number, and 42 stores 10. That case must stay last, because the
  // checks after the loop rely on 10 being pinned.
  const std::pair<int, Value> cases[] = {{12, {}}, {13, 1}, {100, true}, {0, {}}, {42, 10}};
  for (const auto& [position, stored] : cases) {
    openFor("item_favorite", "wood");
    slide(screen("item_favorite")["slider"], position);
    tap(screen("item_favorite")["item_favorite_ok"]);
    EXPECT_EQ(main::character->get("favoriteItem", "wood"), stored) << position;
    EXPECT_EQ(bool(kept("inventory", "itemTable", "wood")["mark"]->isVisible), bool(stored));
  }
  openFor("item_favorite", "wood");
  EXPECT_EQ(screen("item_favorite")["value"].getText(), " x10");
  main::interface->close("item_favorite");
  // Dropping all leaves the 10 pinned pieces of wood and takes the other 20, while the bread,
  // which has no pin, goes completely.
  tap(screen("inventory")["inventory_drop_all"]);
  EXPECT_EQ(count("wood"), 10);
  EXPECT_EQ(count("bread"), 0);
}

// The panel and its cards.

TEST_F(InventoryScreens, ThePanelClosesWithItsLastPiece) {
  give("bread", 2);
  main::character->edit("food", 10);
  openFor("item", "bread");
  // The first bite leaves one bread and an open panel, the second uses up the stack and closes it.
  // Food rises from 10 by 25 twice, to about 60.
  for (const bool staysOpen : {true, false}) {
    tap(kept("item", "panelTable", "eat")["buttonGroup"]);
    EXPECT_EQ(isOpen("item"), staysOpen);
  }
  EXPECT_NEAR(main::character->get("food").number(), 60, 1);

  // One of the two plates goes onto the body. The other still lies there, so the panel stays open,
  // but without the button to wear it, since a plate is already worn.
  lay("plate", 2);
  openFor("item", "plate", true);
  tap(kept("item", "panelTable", "item_wear"));
  EXPECT_TRUE(main::equipment->checkWear("plate"));
  EXPECT_TRUE(isOpen("item"));
  EXPECT_FALSE(kept("item", "panelTable", "item_wear"));
}

TEST_F(InventoryScreens, ACardRepeatsAsOftenAsItShows) {
  lay("log", 40);
  openFor("item", "log", true);
  const Widget card = kept("item", "panelTable", "craft");
  const auto cell = [&](Key key) { return Widget(card("objTable")[key]); };
  // Without an axe the card shows 0 of 1, and running it gives a warning instead of wood.
  EXPECT_EQ(cell("axe").getText(), "0/1");
  tap(card["buttonGroup"]);
  EXPECT_EQ(animations().texts("warning").size(), 1u);

  give("axe", 1);
  // Half of 40 logs means 20 rounds: 20 logs are needed and 20 times 2 wood come out. What is
  // needed stands left of the pointer and what is given stands right of it.
  slide(card["slider"], 50);
  EXPECT_EQ(card["buttonGroup"].getText(), main::craft->getEventName({.id = "log", .eventName = "craft"}));
  EXPECT_EQ(cell("log").getText(), "40/20");
  EXPECT_EQ(cell("wood").getText(), "40");
  EXPECT_LT(cell("axe").getRight(), card["pointer"].getLeft());
  EXPECT_GT(cell("wood").getLeft(), card["pointer"].getRight());
  tap(card["buttonGroup"]);
  // The logs lay on the ground, so the wood is put there too.
  EXPECT_EQ(main::inventory->getDropCount("log"), 20);
  EXPECT_EQ(main::inventory->getDropCount("wood"), 40);
}

TEST_F(InventoryScreens, AUseCardKeepsItsStatsAndRisksAndShowsNoNeeds) {
  give("toadstool", 2);
  openFor("item", "toadstool");
  const Widget card = kept("item", "panelTable", "eat");
  // The widgets are fetched before the update and read after it, so the test fails if the update
  // builds new ones in their place.
  const Widget hp(card("statTable")["hp"]), food(card("statTable")["food"]);
  const Widget risk(card("diseaseTable")["hangover"]);
  main::interface->update("item");
  EXPECT_EQ(hp.getText(), "-3");
  EXPECT_EQ(food.getText(), "+5");
  EXPECT_NEAR(food.getLeft() - hp.getLeft(), 0.155 * SHK, 1e-6);
  EXPECT_THAT(risk["text"].getText(), testing::StartsWith("[ "));
  EXPECT_NEAR(risk["underline"].getWidth(), risk["text"].getWidth(), 1e-6);
  EXPECT_GE(risk.getTop(), hp.getBottom());
  // The eat event does need an axe, yet a card of this kind has no table of needed things.
  EXPECT_FALSE(card("objTable"));
}

TEST_F(InventoryScreens, WhatIsBothNeededAndGivenHasTwoCells) {
  give("yeast", 2);
  openFor("item", "yeast");
  // Yeast is both spent and given. The given side is stored under the id with a plus sign, as one
  // key could not hold both cells.
  const Value cells = kept("item", "panelTable", "craft")("objTable");
  EXPECT_EQ(Widget(cells["yeast"]).getText(), "2/1");
  EXPECT_EQ(Widget(cells["yeast+"]).getText(), "3");
}

TEST_F(InventoryScreens, CellsCountWhatIsNeededAndGiven) {
  // Entry, text and whether it is met. An axe that is there and not used up shows a dash for the
  // amount, unless isView asks for the number. An inverted entry is met only while the thing is
  // absent, so one stove shows 1/0 and fails. A range or a chance replaces the count.
  const std::tuple<const char*, const char*, bool> cases[] = {
      {R"({"wood", 5, true, countAll= 3})", "3/5", false},
      {R"({"axe", 1, countAll= 1500})", "1.5k/-", true},
      {R"({"axe", 2, countAll= 2, isView= true})", "2/2", true},
      {R"({"stove", 1, countAll= 1, isInvert= true})", "1/0", false},
      {R"({"wood", {2, 5}})", "2-5", true},
      {R"({"wood", 1, chance= 0.25})", "25%", true}};
  for (const auto& [entry, shown, isMet] : cases) {
    EXPECT_EQ(getEventCellText(listOf(entry)), shown);
    EXPECT_EQ(checkEventCellMet(listOf(entry)), isMet) << entry;
  }
}

// The equipment and the note.

TEST_F(InventoryScreens, ADoubleTapOnASlotTakesOffAndPutsOnAgain) {
  give("shirt", 1), give("plate", 1, 37.2);
  main::equipment->wear("plate");
  open("inventory");
  const Widget slot = kept("equipment", "slotTable", "armor");
  // Wear of 37.2 leaves 62.8, shown as 63.
  EXPECT_EQ(slot["durability"].getValue().number(), 63);
  // The slot remembers what was taken off: the second double tap puts the plate back on, although
  // a shirt is held too. Once the plate is dropped, the shirt takes its place.
  for (const char* worn : {"", "plate", ""}) {
    doubleTap(slot);
    EXPECT_EQ(main::equipment->getObj("armor")["id"].text(), worn);
    EXPECT_FALSE(isOpen("item_obj_info"));
  }
  main::inventory->dropItem({.id = "plate"});
  doubleTap(slot);
  EXPECT_TRUE(main::equipment->checkWear("shirt"));
  EXPECT_EQ(screen("equipment")["armor"].getText(), "4");
}

TEST_F(InventoryScreens, TheNoteOfASlotLeadsToItsRepair) {
  give("shirt", 1, 50), give("wood", 1);
  main::equipment->wear("shirt");
  // openSlot opens the note of that slot together with the backpack.
  main::interface->open("inventory", Value::record({{"openSlot", "armor"}}));
  EXPECT_THAT(screen("item_obj_info")["text"].getText(), HasSubstr("50%"));
  tap(Widget(screen("item_obj_info")("buttonCraft")));
  // The repair uses the one wood and lowers the wear from 50 to 30, so the slot shows 70.
  EXPECT_THAT(held("shirt"), ElementsAre(30));
  EXPECT_FALSE(isOpen("item_obj_info"));
  EXPECT_EQ(kept("equipment", "slotTable", "armor")["durability"].getValue().number(), 70);

  // Opening the note for another item must replace it completely: bread has no repair, so the
  // button of the shirt may not remain.
  openFor("item_obj_info", "shirt"), openFor("item_obj_info", "bread");
  EXPECT_FALSE(screen("item_obj_info")("buttonCraft"));
  EXPECT_EQ(screen("item_obj_info")["title"].getText(), main::itemlist->get("bread", "name").str());
  tap(screen("item_obj_info")["title"]);
  EXPECT_FALSE(isOpen("item_obj_info"));
}

// Descriptions.

TEST_F(InventoryScreens, ADescriptionTellsHowLongAThingLasts) {
  // The expected numbers follow from wear. The axes have 50 and 100 left at 2 a use, so 25 + 50 =
  // 75. The moto loses 0.5 a kilometre, so it lasts 200. It burns 50 a kilometre, which is 5000 or
  // 5 litres per 100. A terrain value of 60 leaves 40%, and 100 cannot be crossed.
  give("bread", 3, 90), give("axe", 1, 50), give("axe", 1), give("moto", 1);
  EXPECT_THAT(text("bread"), HasSubstr("Spoils in: 10 h"));
  EXPECT_THAT(text("bread"), HasSubstr("1.5 kg"));
  EXPECT_THAT(text("bread", true), Not(HasSubstr("Spoils")));
  EXPECT_THAT(text("axe"), HasSubstr("Uses left: 75"));
  EXPECT_THAT(text("brine"), HasSubstr("Cures"));
  for (const char* part : {"Petrol, 5 L per 100 km", "Kilometres left: 200", " 40%", "Can't cross"})
    EXPECT_THAT(text("moto"), HasSubstr(part));
}

}  // namespace
}  // namespace vastel
