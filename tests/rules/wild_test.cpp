/*
 * Drives biome searches, hunts, fishing, wood cutting and the symbol-code minigame through the
 * shared objects in main::, with no taps on a screen. The fixture starts a new normal game and
 * pauses its time, and each test then moves work along itself by calling tick. Outcomes are read
 * back from the inventory, the character's stats, the played animations and the "searchBiome" and
 * "fishing" cache entries. Where a test needs a known outcome, it swaps the rule table for a small
 * one before opening the activity.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/constants.h"
#include "base/helpers.h"
#include "base/text.h"
#include "fixture.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/craft/craft_master.h"
#include "rules/explore/wild/fishing.h"
#include "rules/explore/wild/gather_resource.h"
#include "rules/explore/wild/minigame_code.h"
#include "rules/explore/wild/search_biome.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/land/weather.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"
#include "test_items.h"

namespace vastel {
namespace {

class Wild : public testing::Test, protected HeadlessGame {
 protected:
  Wild() {
    main::game->start({.isNew = true, .hardId = "normal"});
    main::game->timePause();
  }
  static const Value& item(Key id) { return main::itemlist->get(id); }
  static void give(Key id, double count, double wear = 0) {
    main::inventory->add({.id = id, .quantity = count, .depreciation = wear});
  }
  static double stat(Key key) { return main::character->get(key).number(); }
  // Writes the biome's record straight into the cache, with no travel; it must run before a search
  // or a fishing trip opens, since that is when the ground is read.
  static void standIn(int biome) { main::cache->edit("biome", main::biome->get(biome)); }
  // The cached visit reads as false once the visit has ended, which several tests rely on.
  static Value visit() { return main::cache->get("searchBiome"); }
  // The only scene that there is.
  static void visitScene(const std::string& scene) {
    // The old table is dropped first, because scenes left in it could be drawn instead; open comes
    // last so that it draws from the new list.
    main::searchBiome->table = Value::table();
    main::searchBiome->init(listOf(scene).set("id", 1));
    main::searchBiome->open();
  }
  // Rod, bait and coast are all in place before the screen opens; start takes the rod first and
  // the bait second.
  static void startFishing() {
    give("fishing_rod1", 1), give("bait_worm", 1), standIn(COAST);
    main::fishing->open();
    main::fishing->start({item("fishing_rod1"), item("bait_worm")});
  }
};

TEST_F(Wild, EveryGroundOpensWithNothingAndHasFindsInEverySeason) {
  for (const Key weather : {Key("clear"), Key("frost")})
    for (int biome = 0; biome <= BIOME_CITY; ++biome) {
      main::weather->run(weather);
      standIn(biome);
      main::searchBiome->open();
      const Value ground = visit()["biome"]["id"];
      // Roads, water and the city are searched as wasteland, so standing on ROAD gives WASTELAND
      // while any other biome keeps its own id.
      EXPECT_EQ(ground.whole(), biome == ROAD || biome == WATER || biome == BIOME_CITY ? WASTELAND : biome);
      EXPECT_EQ(main::searchBiome->checkStart().reason, tr("nothingToFind"));
      // The list is asked for by the ground id after that fallback, so a table change that leaves
      // fewer than four scenes for some weather and ground fails here.
      EXPECT_GE(main::searchBiome->getList(Value::record({{"biomeId", ground}, {"notNothing", true}})).size(),
                4u);
    }
}

TEST_F(Wild, TheListsNameWhatExists) {
  for (const auto& [id, scene] : main::searchBiome->getAll()) {
    EXPECT_TRUE(scene["text"].isText()) << scene["textId"].str();
    // A search text is optional, but a scene that names one by id must have it.
    EXPECT_TRUE(!scene["searchTextId"] || scene["searchText"].isText());
    // These lists count from 1, so in {"resin", 3} the item id is find[1] and the amount is the
    // second entry.
    for (const Value& find : scene["loot"].items()) EXPECT_TRUE(item(find[1])) << find[1].str();
    for (const Value& risk : scene["diseaseList"].items()) EXPECT_TRUE(main::disease->get(risk[1]));
  }
  for (const auto& [id, scene] : main::fishing->getAll())
    for (const Key field : {Key("loot"), Key("need")})
      for (const Value& entry : scene[field].items()) EXPECT_TRUE(item(entry[1])) << entry[1].str();
  for (const auto& [id, code] : main::minigameCode->getAll())
    for (const Value& symbol : code["codeList"].items()) EXPECT_GT(indexOf2(code["charList"], symbol), 0);
}

TEST_F(Wild, ASceneGivesOnceAndTakesFromHealthWhatEnergyCannotPay) {
  visitScene(R"({spendTime= 30, energy= 10, loot= {{"resin", 3}}, diseaseList= {{"dysentery", 1}}})");
  // The scene costs 10 energy and 4 are left, so 6 must come from health. With 11 hp that would
  // leave 5, and the start is still refused as exhaustion.
  main::character->edit("energy", 4), main::character->edit("hp", 11);
  EXPECT_EQ(main::searchBiome->checkStart().reason, tr("warningList.exhaustion"));
  main::character->edit("hp", 50);
  main::searchBiome->resume();
  // A spendTime of 30 is minutes and tick counts seconds: 1799 pays nothing and the next one
  // completes the 1800.
  main::searchBiome->tick(1799);
  EXPECT_EQ(main::inventory->getDropCount("resin"), 0);
  // The further 1800 must not pay the scene's loot a second time.
  main::searchBiome->tick(1), main::searchBiome->tick(1800);
  EXPECT_EQ(main::inventory->getDropCount("resin"), 3);
  EXPECT_EQ(stat("energy"), 0);
  // 50 hp less the missing 6 energy is 44, one point of health for one of energy.
  EXPECT_NEAR(stat("hp"), 44, 0.01);
  EXPECT_EQ(visit()["diseaseId"].text(), "dysentery");
  EXPECT_FALSE(main::searchBiome->checkOutwalk());
}

TEST_F(Wild, AFruitlessVisitIsBookedAsOwed) {
  visitScene("{isNothing= true}");
  // Both figures are taken before the walk, as the checks below compare against them.
  const double seconds = stat("seconds"), owed = main::bufferWorth->get("positiveStock");
  main::searchBiome->outwalk();
  EXPECT_EQ(stat("seconds"), seconds + 900);
  // Read before stopAllWork books it. A balance of -3.5 would raise positiveStock by 3.5, hence
  // owed minus balance.
  const double balance = main::searchBiome->getSearchBiomeWorth();
  EXPECT_LE(balance, -3.5);
  // The second stop must change nothing, or the visit would be booked twice.
  main::character->stopAllWork(), main::character->stopAllWork();
  EXPECT_NEAR(main::bufferWorth->get("positiveStock"), owed - balance, 1e-4);
  EXPECT_FALSE(screens().isOpen("search_biome"));
}

TEST_F(Wild, ADeathOnTheWayLeavesNoVisitBehind) {
  main::searchBiome->open();
  // Health is already at zero when the walk begins, so the cached visit has to be cleared by the
  // death rather than by a finished search.
  main::character->edit("hp", 0);
  main::searchBiome->outwalk();
  EXPECT_FALSE(visit());
}

TEST_F(Wild, AHuntLeadsIntoBattleAfterAMinute) {
  // A reference to the live table, not a copy: assigning to bands changes the enemies that the
  // hunt chooses from.
  Value& bands = main::battle->enemy.config.table;
  bands = Value::table();
  main::searchBiome->open();
  EXPECT_EQ(main::searchBiome->checkHunting().reason, tr("menu.profile.notFind"));
  main::battle->unit.init(listOf(R"({id= "tusker", factionId= "animal", hpGen= 1, damageGen= 1})"));
  // The one level band runs from 1 to 100 and holds a single hunt group, so the new character's
  // hunt has only the tusker to meet.
  bands = listOf(R"({enemyLevelList= {{id= 1, level= {1, 100}, hp= {1, 1}, damage= {1, 1},
    groupTable= {boars= {isHunt= true, unitList= {{"tusker", 1}}}}}}})");
  main::searchBiome->hunting();
  main::searchBiome->resume();
  main::searchBiome->tick(60);
  EXPECT_TRUE(main::battle->fight().isHunting);
  EXPECT_FALSE(visit());
  // The visit ends in a fight, so no search loot may be announced as well.
  EXPECT_TRUE(animations().texts("search_biome_loot").empty());
}

TEST_F(Wild, AnAttemptTakesItsBaitAndWearsTheRod) {
  startFishing();
  main::fishing->tick(1800);
  EXPECT_EQ(main::inventory->getItemCountAll("bait_worm"), 0);
  EXPECT_EQ(main::inventory->getItemDepreciation("fishing_rod1").number(), 8);
  // The only worm is used up, so the chosen bait is reset to false instead of pointing at an item
  // no longer held.
  EXPECT_EQ(main::cache->get("fishing", "baitObj"), Value(false));
}

TEST_F(Wild, TheBaitSaysHowOftenAndHowManyBite) {
  main::fishing->table = Value::table();
  // The shoal offers 2 to 10 fish, yet the check below allows 2 or 3 at most: this rod and bait
  // cap the catch.
  main::fishing->initList(
      listOf(R"({{id= "none", isNothing= true}, {id= "shoal", rank= 1, loot= {{"fresh_fish", {2, 10}}}}})"));
  int bites = 0;
  for (int cast = 0; cast < 200; ++cast) {
    // Fresh bait and a rod are handed out for each cast, so neither can run out within the 200.
    give("bait_meat", 1), give("fishing_rod2", 1);
    // Completing directly from the built data skips the waiting time and the screen.
    main::fishing->complete(main::fishing->getData({item("fishing_rod2"), item("bait_meat")}));
    const double fish = main::inventory->getDropCount("fresh_fish");
    ASSERT_THAT(fish, testing::AnyOf(0, 2, 3));
    bites += fish > 0;
    // The fish are cleared so that the next count covers one cast alone.
    main::inventory->removeItem("fresh_fish");
  }
  // Three casts in four should bite, 150 of 200. The spread of such a count is about 6, so a
  // margin of 20 rarely fails by chance.
  EXPECT_NEAR(bites, 150, 20);
}

TEST_F(Wild, WhoeverChangesHisBaitCastsAgain) {
  startFishing();
  main::fishing->tick(600);
  give("bait_meat", 1);
  main::character->edit("energy", 10);
  // Opening with another bait tries to cast anew, which costs energy: at 10 it only warns, at 50
  // it runs.
  main::fishing->open({item("fishing_rod1"), item("bait_meat")});
  EXPECT_THAT(animations().texts("warning"), testing::ElementsAre(tr("warningList.exhaustion")));
  main::character->edit("energy", 50);
  main::fishing->open({item("fishing_rod1"), item("bait_meat")});
  EXPECT_TRUE(main::cache->get("fishing", "isRun"));
  // A whole 1800 is ticked for the new cast. The worm survives because bait is taken on
  // completion, not when a cast is abandoned.
  main::fishing->tick(1800);
  EXPECT_EQ(main::inventory->getItemCountAll("bait_worm"), 1);
  EXPECT_EQ(main::inventory->getItemCountAll("bait_meat"), 0);
}

TEST_F(Wild, NothingIsCaughtWithoutTheRodOrAfterADeath) {
  startFishing();
  main::inventory->removeItem("fishing_rod1");
  main::fishing->tick(1800);
  // The attempt still ends on time, but the last animation played reports a failure since the rod
  // has gone.
  EXPECT_TRUE(animations().played.back()["fishingInfo"]["isFail"]);
  startFishing();
  main::character->die();
  EXPECT_FALSE(main::cache->get("fishing"));
  EXPECT_FALSE(screens().isOpen("fishing"));
}

TEST(Gathering, UnitsAreGroupedIntoSteps) {
  // The product of the two step numbers covers the count and may exceed it: 53 gives 11 x 5 = 55,
  // and 501 gives 6 x 100 = 600. A count of 0 gives a product of 0.
  const struct {
    int count;
    double minutes;
    GatherResource::Steps steps;
  } cases[] = {{0, 5, {1, 0}},   {9, 5, {1, 9}},   {25, 5, {25, 1}},   {30, 1.2, {15, 2}},
               {11, 2, {1, 11}}, {53, 5, {11, 5}}, {101, 1, {11, 10}}, {501, 0.5, {6, 100}}};
  for (const auto& [count, minutes, steps] : cases)
    EXPECT_EQ(GatherResource::getIterationsMult(count, minutes), steps) << count;
}

TEST_F(Wild, StrengthWearAndFuelLimitTheWood) {
  main::character->edit("energy", 50);
  for (const GatherMethod& method : main::gatherResource->getWoodMethodList())
    main::inventory->removeItem(method.itemObj["id"]);
  // The listed tools were removed first, so these two alone decide which tool entries appear and
  // the list has exactly three limits.
  give("flint_axe", 1, 70), give("chainsaw", 1), give("gas", 140);
  std::vector<int> limits;
  for (const GatherMethod& method : main::gatherResource->getWoodMethodList())
    limits.push_back(method.iterationMax);
  EXPECT_THAT(limits, testing::ElementsAre(3, 8, 49));

  const double wood = main::inventory->getDropCount("wood");
  main::craftMaster->start(main::gatherResource->getWoodEventData(item("chainsaw"), 9).work);
  main::craftMaster->start(main::gatherResource->getWoodEventData(item("flint_axe"), 2).work);
  main::craftMaster->tick(480);
  EXPECT_EQ(main::inventory->getDropCount("wood"), wood + 5);
  EXPECT_EQ(main::inventory->getItemCount("gas"), 20);
  EXPECT_EQ(main::inventory->getItemDepreciation("flint_axe").number(), 78);

  main::character->edit("energy", 1);
  // No tick follows, so this checks that start by itself hands over no wood at energy 1.
  main::craftMaster->start(main::gatherResource->getWoodEventData({}, 3).work);
  EXPECT_EQ(main::inventory->getDropCount("wood"), wood + 5);
}

TEST_F(Wild, AllThatIsOfferedCanBeCut) {
  give("chainsaw", 1);
  for (int petrol = 0; petrol < 8000; petrol += 90) {
    main::inventory->setItemQuantity("gas", petrol);
    // The limit is asked for with a count of 1, then the work is built for that limit; its fuel
    // must fit what is held.
    const int most = main::gatherResource->getWoodEventData(item("chainsaw"), 1).method.iterationMax;
    const GatherEventData all = main::gatherResource->getWoodEventData(item("chainsaw"), most);
    EXPECT_LE(all.needFuel, petrol);
    // Grouping may cost some runs: a limit of 50 needs more than 39. A limit of 0 makes the bound
    // -1, so no runs at all still pass.
    EXPECT_GT(all.work.runs(), 0.8 * most - 1);
  }
}

TEST_F(Wild, AGuessCountsEachSymbolOnceAndIsKeptUntilTheCodeIsSolved) {
  const Value code = listOf(R"({id= "test", codeList= {"A", "B", "C", "A"}})");
  for (const char* guess : {R"({"A", "A", "B", "C"})", R"({"B", "B", "B", "B"})", R"({"C", "A", "A", "B"})"})
    main::minigameCode->addAttempt(code, listOf(guess));
  std::vector<std::pair<int, int>> hints;
  for (const CodeAttempt& attempt : main::minigameCode->getAttemptDataList(code))
    hints.emplace_back(attempt.countCorrectChar, attempt.countChar);
  // Pairs are symbols in the right place, then right symbols elsewhere. Against A B C A, the guess
  // A A B C has its first A in place and three others elsewhere; B B B B scores one, as the code's
  // single B is already used.
  EXPECT_EQ(hints, (std::vector<std::pair<int, int>>{{1, 3}, {1, 0}, {0, 4}}));
  main::minigameCode->complete(code);
  EXPECT_EQ(main::minigameCode->getAttemptList(code).length(), 0);
  EXPECT_EQ(stat("countCompleteCode"), 1);
}

}  // namespace
}  // namespace vastel
