/*
 * Checks loot from the odds in its tables to the things that end up on the ground, and the Lua
 * text in which the lists are kept. The tests work on the shared main:: objects, so whatever one
 * step writes to the character, the cache or a file is what the next step reads. A search is
 * played by standing on a place, starting the search area and ticking it by hand. Its promised
 * result can be read from the cache beforehand and is then compared with what was dropped. Some
 * tests bring small tables of their own, others walk the shipped content.
 */
#include "rules/explore/loot/loot.h"

#include <gmock/gmock.h>

#include <set>

#include "base/constants.h"
#include "base/content.h"
#include "base/text.h"
#include "novice.h"
#include "rules/craft/craft.h"
#include "rules/explore/loot/chest.h"
#include "rules/explore/loot/search_area.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/land/weather.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"
#include "services/storage/file.h"
#include "test_items.h"

namespace vastel {

namespace {}  // namespace

class LootTest : public Novice<HeadlessGame> {
 protected:
  // Looks main::loot up at each call. After main::loot.make() ask again instead of keeping an
  // older reference.
  static PlaceTables& tables() { return main::loot->miniloc; }
  static Value table(const std::string& text) { return tables().init(listOf(text)); }
  static Value search() { return main::cache->get("search"); }
  static void pass(double seconds) { main::searchArea->tick(seconds); }

  // The order matters: the position first, then whereIAm(), which finds the area for it, then the
  // loot list of that area. What comes back is the area as the cache holds it.
  static Value standAt(Key id) {
    main::character->edit("position", Value::record({{"x", main::location->get(id)["x"]},
                                                     {"y", main::location->get(id)["y"]}}));
    main::character->whereIAm();
    main::loot->updateLootList();
    return main::cache->get("area");
  }
  static double lying() {
    double count = 0;
    for (const ItemView& row : main::inventory->getDropAll().rows) count += row.quantity;
    return count;
  }
};

TEST_F(LootTest, TheBudgetMakesDearThingsUnlikely) {
  const Value three = table(R"({id= "three", itemList= {{"a"}, {"b"}, {"c"}}})");
  // The worths are 2, 20 and 30. The cheapest thing stays certain, and the chance falls as the
  // worth rises.
  for (const auto& [id, worth] : {std::pair{Key("a"), 2}, {"b", 20}, {"c", 30}}) {
    main::itemlist->init(Value::record({{"id", id}}));
    main::itemWorth->edit(id, worth);
  }
  const std::vector<LootEntry> rows = tables().getLootList(three, {}, chance::rules);
  ASSERT_EQ(rows.size(), 3u);
  EXPECT_EQ(rows[0].chance, 1);
  EXPECT_NEAR(rows[1].chance, 0.8133, 1e-4);
  EXPECT_NEAR(rows[2].chance, 0.7244, 1e-4);

  // A chance given in the table is kept as it stands and uses up its part of the budget first.
  // Here 0.5 * 30 takes 15 of the 18, and the 3 left over give the second c a chance of 3 / 30 =
  // 0.1.
  const Value fixed =
      table(R"({id= "fixed", itemList= {{{id= "c", rare= 0, chance= 0.5}}, {"c"}}, worth= 18})");
  const std::vector<LootEntry> both = tables().getLootList(fixed, {}, chance::rules);
  ASSERT_EQ(both.size(), 2u);
  EXPECT_EQ(both[0].chance, 0.5);
  EXPECT_NEAR(both[1].chance, 0.1, 1e-9);
}

TEST_F(LootTest, TablesInheritUpToTenSlotsAndNeverInCircles) {
  // The two tables name each other in copyFrom, so reading the slots must end although the chain
  // has no end. The heir keeps all four slots of its own at the back, which leaves room for six of
  // the eight inherited ones: abcdef, then wxyz.
  table(
      R"({id= "old", copyFrom= "new", itemList= {{"a"}, {"b"}, {"c"}, {"d"}, {"e"}, {"f"}, {"g"}, {"h"}}})");
  const Value heir = table(R"({id= "new", copyFrom= "old", itemList= {{"w"}, {"x"}, {"y"}, {"z"}}})");
  std::string ids;
  for (const Value& slot : tables().getSlotList(heir).items()) ids += slot[1].str();
  EXPECT_EQ(ids, "abcdefwxyz");
}

TEST_F(LootTest, EntriesFollowTheirItemsTheTableAndTheLevel) {
  main::loot->item.initList(
      listOf(R"({{id= "a", quantity= {1, 3}, rare= 0.5}, {id= "b", rare= 0.5, notRareAdd= true},
                                       {id= "c", level= 5}})"));
  // With quantityMult 1.5 the range {1, 3} becomes 1.5 to 4.5 and is expected as {2, 5}, while b,
  // which names no quantity, stays at 1. With rareAdd 0.25 a rises to 0.75 and b keeps 0.5 because
  // of notRareAdd. The slot then gives something with 1 - 0.25 * 0.5 = 0.875, and a's share in it
  // is 0.75 / 1.25 = 0.6.
  const Value one = table(R"({id= "one", quantityMult= 1.5, rareAdd= 0.25, itemList= {{"a", "b", "c"}}})");
  EXPECT_TRUE(tables().getItemQuantity(one, {.itemId = "a"}).sameAs(Value::list({2, 5})));
  EXPECT_EQ(tables().getItemQuantity(one, {.itemId = "b"}).number(), 1);
  EXPECT_DOUBLE_EQ(tables().getSlotRare(one, {.slotId = 1}), 0.875);
  EXPECT_DOUBLE_EQ(tables().getSlotItemRare(one, {.itemId = "a"}), 0.6);
  // c asks for level 5 and has no part in the numbers above; from here on it is the third item of
  // the slot.
  riseTo(5);
  EXPECT_EQ(tables().getSlotItemList(one, {.slotId = 1}).length(), 3);
}

TEST_F(LootTest, AChestHoldsTheSameWhenItIsOpenedAgainAfterALoad) {
  const auto open = [](double mult = 1) {
    return main::craft->run({.event = listOf(R"({chestId= "weapon_crate"})"), .mult = mult}).response["give"];
  };
  const Value first = open();
  EXPECT_GT(first.length(), 0);
  EXPECT_FALSE(open().sameAs(first));
  // What a chest gives hangs on how often it has been opened. Clearing the counter brings back the
  // first opening, with the same contents.
  main::character->edit("chestRunTable", {});
  EXPECT_TRUE(open().sameAs(first));
  // One opening since the counter was cleared and 100 from this run make 101: a run with a mult of
  // 150 counts for no more than 100.
  open(150);
  EXPECT_EQ(main::character->get("chestRunTable", "weapon_crate").number(), 101);
}

TEST_F(LootTest, ASearchThatIsBrokenOffFindsTheSameAndPaysOnce) {
  const Value place = standAt("dump_1");
  // The result is settled as soon as one stands on the place, before any search has begun. Each
  // interruption below must leave it unchanged.
  const Value promised = search()["lootResult"];
  ASSERT_GT(promised.length(), 1);
  const std::function<void()> interruptions[] = {[] { main::character->stopAllWork(); },
                                                 [] { main::cache->edit("area", {}), pass(1e6); },
                                                 [this] {
                                                   engine::advance(100);
                                                   kill();
                                                   launch();
                                                   main::game->start();
                                                 }};
  // Every round gets through one step, is broken off, and is then given far more time than a
  // search needs. Nothing may drop in that time, or a search that was given up would still be
  // running.
  for (const auto& interrupt : interruptions) {
    main::searchArea->start();
    pass(1);
    EXPECT_EQ(search()["stepId"].whole(), 1);
    interrupt();
    pass(1e6);
    standAt("dump_1");
    EXPECT_EQ(lying(), 0);
    EXPECT_TRUE(search()["lootResult"].sameAs(promised));
  }
  double found = 0;
  // Adds up the quantities of the successful rows only, since the others leave nothing on the
  // ground.
  for (const Value& result : promised.items()) found += result["isSuccess"] ? result[2].number() : 0;
  // The second search finds the place empty: the sum on the ground stays the same, and the one
  // warning comes from here.
  for (int again = 0; again < 2; ++again) {
    main::searchArea->start();
    pass(1e6);
    EXPECT_EQ(lying(), found);
  }
  // Two points of alarm for each promised row, once. Neither the steps that were broken off nor
  // the second search may add to it.
  EXPECT_EQ(main::character->get("alarmLevel").number(), 2 * promised.length());
  EXPECT_THAT(animations().texts("warning"), testing::ElementsAre(tr("nothingToFind")));
}

TEST_F(LootTest, WhatASearchHasShownItGivesThoughTheTorchBurnsOut) {
  standAt("dump_1");
  // The bonus is written straight into the cache, and clearAll() makes the calculations start
  // afresh with it.
  const auto light = [](double bonus) {
    main::cache->edit({"perk", "effect", "searchBonus"}, bonus);
    main::calculate->clearAll();
  };
  light(1);
  main::searchArea->start();
  // Sums every row without asking for isSuccess, so with the bonus at 1 all of them have to be
  // found. The later fall to -0.95 comes after the first step and must not change the rest.
  double shown = 0;
  for (const Value& result : search()["lootResult"].items()) shown += result[2].number();
  pass(1);
  light(-0.95);
  pass(1e6);
  EXPECT_EQ(lying(), shown);
}

TEST_F(LootTest, EachLockHidesItsOwnLoot) {
  const Value place = standAt("army_post_1");
  // Searching what lies behind the first lock brings up the second, so each round begins with a
  // refusal and has loot of its own. The place counts as looted only after both.
  for (const Key id : {Key("place_army_post"), Key("stage_arsenal")}) {
    EXPECT_EQ(main::searchArea->checkStart(place).reason, tr("lockedGate"));
    main::location->lock.runMethodObj(main::location->getLockObj(place), Value::table(), place);
    EXPECT_EQ(main::location->getMinilocLootId(place), id);
    main::searchArea->start();
    pass(1e6);
  }
  EXPECT_TRUE(main::location->checkLooted(place));
}

TEST_F(LootTest, WhatPoorSearchesCostIsMadeUpForLater) {
  // Both rows carry a 0 as their third value, so it is the stock that pays for the first knife.
  // That takes 12 of the 13, and the 1 left over can't buy the second.
  main::bufferWorth->setValue("lootStock", 13);
  const LootResult result =
      main::searchArea->getLootResult(listOf(R"({{"knife", 1, 0}, {"knife", 1, 0}})"), {});
  EXPECT_TRUE(result.lootList[1]["isSuccessWorth"]);
  EXPECT_FALSE(result.lootList[2]["isSuccess"]);
  EXPECT_EQ(result.worthStockSpend, 12);
}

TEST_F(LootTest, EditedTablesAreWrittenInTheirOwnForm) {
  const Value made = tables().newLootObj();
  // trapie is added twice but may stand in the slot only once, and it comes after crumbs.
  for (const Key id : {Key("trapie"), Key("crumbs"), Key("trapie")}) SlotTables::addItemToSlot(made, 1, id);
  SlotTables::setItemToSlotAttribute(made, 1, "trapie", "quantity", Value::list({1, 10}));
  tables().setAttribute(made, "id", "house");
  // An entry with nothing but an id is written as a bare string, one with attributes as a table.
  // The copy's id is built on miniloc_loot_1, although the original has just been given the id
  // house.
  EXPECT_EQ(tables().getObjSource(tables().copyLootObj(made)),
            "{id= \"miniloc_loot_1_copy_1\", itemList= {\n\t[1]= {\"crumbs\",   {id= \"trapie\",quantity= "
            "{1,10}}}}}");

  const Value chest = main::chest->newLootObj();
  // A chest's slot is written with bare names: the quantity given to salt doesn't appear in the
  // text.
  SlotTables::addSlot(chest, listOf(R"({{id= "salt", quantity= {2, 4}}, "wood"})"));
  EXPECT_THAT(main::chest->getObjSource(chest), testing::HasSubstr(R"([1]= {"salt","wood"})"));
}

TEST_F(LootTest, AListIsWrittenAsItIsShipped) {
  const std::pair<const char*, const EditedList*> lists[] = {{"miniloc_loot_list", &tables()},
                                                             {"item_loot_list", &main::loot->item},
                                                             {"chest_list", main::chest.get()},
                                                             {"item_chest_list", &main::chest->item}};
  for (const auto& [name, list] : lists) {
    // Two things have to survive the writing: the comment at the head of the list, and every value
    // when the text is read back.
    const std::string source = list->getObjListSource();
    EXPECT_THAT(source, testing::StartsWith("-- ")) << name << " has lost its comment";
    EXPECT_TRUE(readList(source).value.sameAs(content(std::string("explore/loot/") + name))) << name;
  }
}

TEST_F(LootTest, TestBuildsReadBackWhatWasSavedAndPassOverABrokenList) {
  TEST_BUILD = true;
  main::loot->item.newLootObj("torch").set("rare", 0.5);
  const std::string items = main::loot->item.getObjListSource(), places = tables().getObjListSource();
  ASSERT_TRUE(main::loot->item.saveObjList() && tables().saveObjList());
  // Builds the loot anew, so whatever it knows of the torch now can only have come from the saved
  // file.
  main::loot.make().initAll();
  EXPECT_EQ(main::loot->item.getObjListSource(), items);
  EXPECT_EQ(tables().getObjListSource(), places);

  // This text can't be parsed. The list must then come out like places, in which this test has
  // changed nothing.
  main::file->save("miniloc_loot_list.lua", "return {\n{id= }");
  main::loot.make().initAll();
  EXPECT_EQ(tables().getObjListSource(), places);
}

TEST_F(LootTest, AllThatIsNamedHasATableOfKnownItems) {
  // Goes down through nested tables of any depth. It is a std::function because a lambda can't
  // call itself by its own name.
  const std::function<void(const Value&)> collect = [&](const Value& list) {
    for (const auto& [key, part] : list) {
      if (part.isTable()) collect(part);
      if (key == Key("chestId")) {
        EXPECT_TRUE(main::chest->get(part)) << part.str();
      }
      if (key == Key("minilocLootId")) {
        EXPECT_TRUE(tables().get(part)) << part.str();
      }
      if (key == Key("lootId")) {
        EXPECT_TRUE(main::loot->location.get(part)) << part.str();
      }
    }
  };
  for (const char* folder : {"world", "items", "explore", "battle"})
    for (const std::string& file : contentFiles(folder)) collect(content(file));
  for (const Value& kind : content("explore/sites/miniloc_template_list").items())
    EXPECT_TRUE(tables().get(kind["id"]) || main::loot->location.get(kind["id"])) << kind["id"].str();
  // The two lists are of different types, and the braces need one common type, hence the casts to
  // their base.
  for (const SlotTables* all :
       {static_cast<SlotTables*>(&tables()), static_cast<SlotTables*>(main::chest.get())})
    for (const auto& [id, each] : all->getAll())
      for (const Value& slot : SlotTables::getObjSlotList(each).items())
        for (const Value& entry : slot.items()) EXPECT_TRUE(main::itemlist->get(entry["id"])) << id.text();
}

TEST_F(LootTest, OpenGroundPromisesWhatItsScenesGiveInThisSeason) {
  main::cache->edit("zoneLevel", 10);
  for (const auto& [id, biome] : main::biome->getAll()) {
    std::set<Key> given;
    // An item may be missing in one kind of weather as long as the other gives it, so the finds of
    // both are put together before the comparison.
    for (const Key weather : {Key("clear"), Key("frost")}) {
      main::weather->run(weather);
      for (const Value& row : main::loot->getAreaLootList({}, biome).items()) given.insert(row[1]);
    }
    for (const Value& row : main::loot->location.get(biome["lootId"])["itemList"].items())
      EXPECT_TRUE(given.contains(row[1])) << id.text() << " " << row[1].str();
  }
  // Relies on the loop above, which leaves the weather at frost.
  for (const Value& row : main::loot->getAreaLootList({}, main::biome->get(FOREST)).items())
    EXPECT_NE(row[1].text(), "strawberry") << "in the snow";
}

}  // namespace vastel
