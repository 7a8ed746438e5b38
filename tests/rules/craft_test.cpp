/*
 * Craft records, written as short table texts, are run against a headless game, and the tests then
 * read back the inventory, the character, the response and the messages shown. Immediate work goes
 * through main::craft, where run pays and gives while check and getData only judge or describe.
 * Work that takes time goes through main::craftMaster and moves on only when a test lets time
 * pass. The tests share the game's global objects, so each starts from a fixture that opens a new
 * game with its own small set of items. Expected numbers follow from those items, above all from
 * how much each use or hour wears them.
 */
#include "rules/craft/craft.h"
#include "rules/allies/ally.h"
#include "rules/bases/base_npc.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <map>

#include "base/helpers.h"
#include "base/json.h"
#include "base/text.h"
#include "engine/audio.h"
#include "fixture.h"
#include "rules/account/profile.h"
#include "rules/craft/craft_master.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/quests/quest.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"
#include "test_items.h"

namespace vastel {

using testing::Contains;
using testing::ElementsAre;
using testing::IsEmpty;

class CraftTest : public testing::Test, protected HeadlessGame {
 protected:
  CraftTest() {
    main::game->start({.isNew = true, .hardId = "easy"});
    // Wear counts up to 100, where a piece breaks and leaves what its broke event gives. A new saw
    // therefore lasts ten uses at 10 each, a worn lamp two hours at 50, and a snare goes in its
    // third hour at 40. The cell has no broke event: at 100 it stays, empty. Changing any of these
    // numbers shifts the expected values in many tests below.
    useItems(R"({
      {id= "log", name= "Log", tagList= {"burns"}}, {id= "peat", name= "Peat", tagList= {"burns"}},
      {id= "plank", name= "Plank"}, {id= "ash", name= "Ash"}, {id= "seal", tagList= {"category_quest"}},
      {id= "saw", name= "Saw", tagList= {"cuts"}, singleDepreciation= true, events= {
        usedInCraft= {depreciation= 10, isPerkEffect= true}, broke= {give= {{"ash", 1}}},
        repair= {need= {{"log", 1, true}}, depreciation= -25}}},
      {id= "pair", singleDepreciation= true},
      {id= "cell", name= "Cell", singleDepreciation= true, isChargeItem= true},
      {id= "pie", name= "Pie", tagList= {"fridge_related"}, events= {
        eat= {isSpent= true, spendTime= 5, character= {food= 20}},
        onehourpassed= {depreciation= 10}, broke= {give= {{"ash", 2}}}}},
      {id= "snare", singleDepreciation= true, events= {onehourpassed= {depreciation= 40}, broke= {give= {{"pie", 1}}}}},
      {id= "cellar", alwaysOnDrop= true, events= {fridgeBonusDrop= {value= 0.5}}},
      {id= "lamp", tagList= {"wear", "light"}, singleDepreciation= true, events= {
        heroLight= {isWorn= true, value= 0.4}, onehourpassed= {isWorn= true, depreciation= 50},
        broke= {give= {{"stub", 1}}}}},
      {id= "stub", tagList= {"wear", "light"}},
      {id= "nut", name= "Nut", isCurrency= true}, {id= "caps", name= "Caps", isCurrency= true}})");
  }
  // The options come by value, so setting the event here leaves the caller's copy alone. An event
  // passed in by the caller is overwritten by the record.
  static CraftResult run(std::string_view record, CraftOptions options = {}) {
    options.event = listOf(record);
    return main::craft->run(options);
  }
  static Access check(std::string_view record, CraftOptions options = {}) {
    options.event = listOf(record);
    return main::craft->check(options);
  }
  // Goes through craftMaster rather than craft, so spendTime, choices and confirmations count.
  // True means that the work was accepted, not that it is finished.
  static bool start(std::string_view record, int iterations = 1) {
    return main::craftMaster->start({.event = listOf(record), .iterations = iterations});
  }
  static double count(Key id) { return main::inventory->getItemCount(id); }
  static double stat(Key key) { return main::character->get(key).number(); }
  // Moves the game's clock in minutes, which also drives running work and the hourly wear of
  // items.
  static void pass(double minutes) { main::character->tickStats(minutes); }
};

TEST_F(CraftTest, PaysThenGives) {
  give("log", 3);
  lay("log", 4);
  give("saw", 1);
  // With mult 2 each amount doubles: 2 logs become 4, 3 planks 6, 2 experience 4 and -4 energy -8.
  // The saw is asked for by its tag and isn't marked as spent, so it only wears.
  const CraftResult done =
      run(R"({need= {{"log", 2, true}, {"cuts", 1}}, give= {{"plank", 3}}, exp= 2, character= {energy= -4}})",
          {.mult = 2});
  ASSERT_TRUE(done);
  // Of the four logs due, the three carried go first and the fourth comes off the ground, which
  // leaves 4 - 1 = 3 lying there.
  EXPECT_EQ(count("log"), 0);
  EXPECT_EQ(main::inventory->getDropCount("log"), 3);
  EXPECT_EQ(count("plank"), 6);
  // One use costs 10, and the multiplier makes it 10 × 2 = 20.
  EXPECT_THAT(held("saw"), ElementsAre(20));
  EXPECT_EQ(main::craft->getDataResponse({.response = done.response}),
            "Experience: +4\n- Log x4\n" + tr("energy") + ": -8\n+ Plank x6");
}

TEST_F(CraftTest, ARefusalSaysWhyAndChangesNothing) {
  give("log", 3);
  give("saw", 1);
  give("cell", 1, 95);
  give("nut", 10);
  // Needs in one record compete for the same pieces. Of three logs the exact need takes two, so
  // burns finds one of its two and is short by 1. The only saw can't serve both as the spent piece
  // and as the cutting tool. Ten nuts against 6 + 6 leave 2 missing, though one need stands in
  // need and the other in needEventCurrency.
  const std::pair<const char*, const char*> cases[] = {
      {R"(need= {{"log", 1, true}, {"peat", 2, true}})", "Needed: Peat x2"},
      {R"(need= {{"burns", 2, true}, {"log", 2, true}})", "Needed: burns x1"},
      {R"(need= {{"saw", 1, true}, {"cuts", 1}})", "Needed: cuts x1"},
      {R"(need= {{"log", 1, true}, {"saw", 1, isInvert= true}})", "In the way: Saw"},
      {R"(need= {{"saw", 1, depreciation= -50}})", "Nothing to repair with this."},
      {R"(need= {{"nut", 6, true}}, needEventCurrency= {{"nut", 6}})", "Needed: Nut x2"},
      {R"(needEventCurrency= {{"nut", 6}, {"caps", 30}})", "Needed: Caps x30"},
      {R"(need= {{"log", 1, true}}, needLevel= {7})", "Needed: Level 7"},
      {R"(need= {{"log", 1, true}}, chestId= "nobody_fills_it")", ""},
      {R"(needState= {{"hp", 5, "<"}}, reasonId= {"action", "isNew"})", "It couldn't be in better shape."},
  };
  // Without caps the whole price of 30 is reported as missing, whatever a new game starts with.
  main::profile->setCaps(0);
  // The character's whole table is kept as text, so a partial payment or stray experience in any
  // field of it shows in the comparison at the end.
  const std::string before = toJson(main::character->table);
  for (const auto& [needs, reason] : cases) {
    const CraftResult result = run(std::string(R"({give= {{"plank", 1}}, exp= 9, )") + needs + "}");
    EXPECT_FALSE(result) << needs;
    EXPECT_EQ(result.reason, reason);
  }
  // A multiplier that is zero, negative or not a number is refused, even though the log it asks
  // for is there.
  for (const double mult : {0.0, -1.0, std::nan("")})
    EXPECT_FALSE(run(R"({need= {{"log", 1, true}}})", {.mult = mult}));
  // Skipping the craft check doesn't waive the payment itself: four logs can't be taken from
  // three.
  EXPECT_FALSE(run(R"({need= {{"log", 4, true}}, give= {{"plank", 1}}})", {.notCraftCheck = true}));
  EXPECT_FALSE(main::craft->run({}));
  EXPECT_EQ(main::craft->run({.id = "pie", .eventName = "eat"}).reason, "Needed: Pie x1");
  // Needing exactly what is held is enough. This stands before the final comparison, so it also
  // shows that check takes nothing.
  EXPECT_TRUE(check(R"({need= {{"log", 3, true}, {"saw", 1}}, needEventCurrency= {{"nut", 10}}})"));
  EXPECT_EQ(toJson(main::character->table), before);
}

TEST_F(CraftTest, Conditions) {
  // Each case below reads this state: 40 health, biome 6 with a forest tag, a quest at step 3, a
  // level 2 ally, a broken leg, one log at hand and two peat in another area.
  main::character->edit("hp", 40);
  main::cache->edit("biome", listOf(R"({id= 6, tagTable= {forest= true}})"));
  main::character->edit("questList", listOf(R"({{id= "road", stepId= 3}})"));
  main::ally->add({.id = "raven", .level = 2});
  main::disease->add({.id = "broken_leg"});
  give("log", 1);
  main::inventory->putItemTo({.id = "peat", .quantity = 2, .areaId = "far_away"});
  // Without an operator a needState entry asks for equality, and isOr ties an entry to the one
  // after it. So 1 or 40 holds in either order, but an isOr on the last entry has no partner and
  // the failed 1 refuses. A value never set equals both 0 and false. needAnywhere adds up all
  // areas, 1 log + 2 peat = 3, while need doesn't see the distant peat, and spendPart is content
  // with less than asked but not with nothing.
  const std::pair<const char*, bool> cases[] = {
      {"", true},
      {R"(needState= {{"hp", 40}, {"hp", {30, 50}, "range"}, {"hp", {1, 40}, "eq"}})", true},
      {R"(needState= {{"hp", 40, ">"}})", false},
      {R"(needState= {{"hp", 40, ">", isInvert= true}})", true},
      {R"(needState= {{"hp", 1, isOr= true}, {"hp", 40}})", true},
      {R"(needState= {{"hp", 40, isOr= true}, {"hp", 1}})", true},
      {R"(needState= {{"hp", 40}, {"hp", 1, isOr= true}})", false},
      {R"(needState= {{{"never", "set"}, 0}, {"neither", false}})", true},
      {R"(needState= {{"hp", 40}}, isInvert= true)", false},
      {R"(needCache= {{{"biome", "id"}, 6}})", true},
      {R"(needBiome= {1, 6})", true},
      {R"(needBiome= {"forest"}, notBiome= {6})", false},
      {R"(needDisease= {{"trauma"}, {"painkiller", isInvert= true}})", true},
      {R"(needQuestState= {{"road", 2, ">="}, {"other", 0}})", true},
      {R"(needAlly= {{"raven", 2}, {"wolf", isInvert= true}})", true},
      {R"(needAlly= {{"raven", 3}})", false},
      {R"(needBarQuestStep= {{"job", 1, isInvert= true}})", false},
      {R"(needLevel= {nil, 5})", true},
      {R"(needAnywhere= {{"burns", 3}})", true},
      {R"(needAnywhere= {{"peat", 3}})", false},
      {R"(need= {{"log", 5, true, spendPart= true}})", true},
      {R"(need= {{"peat", 5, true, spendPart= true}})", false},
  };
  for (const auto& [record, holds] : cases)
    EXPECT_EQ(check(std::string("{") + record + "}").isAllowed, holds) << record;
  // Neither the missing peat nor the level refuses here, as each flag switches off its own kind of
  // condition.
  EXPECT_TRUE(
      check(R"({need= {{"peat", 1}}, needLevel= {9}})", {.notCheckNeed = true, .notCheckLevel = true}));
}

TEST_F(CraftTest, MoneyIsPaidOnceInOneKind) {
  main::profile->setCaps(50);
  give("nut", 5);
  // Five nuts don't cover 9, so the alternative is paid: 50 - 20 = 30 caps. The nuts stay
  // untouched, and the gift makes them 6.
  ASSERT_TRUE(run(R"({needEventCurrency= {{"nut", 9, isOr= true}, {"caps", 20}}, give= {{"nut", 1}}})"));
  EXPECT_EQ(main::profile->getCaps(), 30);
  EXPECT_EQ(main::level->getCurrency("nut"), 6);
  // needCurrency is a price list with one row for each kind of money, and the nearest settlement's
  // currency picks the row. Three iterations at 2 nuts take all 6, and the caps row costs nothing.
  main::baseNpc->getNearest().record.set("currencyId", "nut");
  ASSERT_TRUE(run(R"({needCurrency= {{"caps", 1}, {"nut", 2}}})", {.iterations = 3}));
  EXPECT_EQ(main::profile->getCaps(), 30);
  EXPECT_EQ(main::level->getCurrency("nut"), 0);
  EXPECT_EQ(count("nut"), 0);
}

TEST_F(CraftTest, WorkOnTheGroundStaysThere) {
  give("log", 1);
  lay("log", 1);
  // The droplist priority takes the log from the ground before the carried one and leaves the
  // plank there too. The seal is tagged category_quest and goes into the inventory all the same.
  ASSERT_TRUE(
      run(R"({need= {{"log", 1, true}}, give= {{"plank", 1}, {"seal", 1}}})", {.priority = "droplist"}));
  EXPECT_EQ(count("log"), 1);
  EXPECT_EQ(main::inventory->getDropCount("plank"), 1);
  EXPECT_EQ(count("seal"), 1);
  // A plank does lie on the ground, but notDrop leaves the ground out of the count.
  EXPECT_FALSE(check(R"({need= {{"plank", 1}}})", {.notDrop = true}));
}

TEST_F(CraftTest, ToolsWearBreakAndAreMended) {
  main::inventory->add({.id = "saw", .quantity = 2, .depList = Value::list({85, 30})});
  give("log", 100);
  const char* sawing = R"({need= {{"log", 1, true}, {"cuts", 1}}})";
  // The saw at 85 reaches 95 and then breaks, two uses; the one at 30 reaches 100 in seven. A
  // hundred logs are no limit, so the tools decide.
  EXPECT_EQ(main::craft->getIterationMax({.event = listOf(sawing)}), 2 + 7);
  // Each repair takes off 25 and stops at zero: 85, 60, 35, 10, 0 is four repairs, and 30, 5, 0 is
  // two.
  EXPECT_EQ(main::craft->getIterationMax({.id = "saw", .eventName = "repair"}), 4 + 2);
  // The more worn saw is used first. Two cuts finish it, so the one at 30 is left unused and one
  // ash appears.
  run(sawing);
  run(sawing);
  EXPECT_THAT(held("saw"), ElementsAre(30));
  EXPECT_EQ(count("ash"), 1);
  EXPECT_THAT(animations().texts("item_warning"), Contains(tr("brokenItem") + ": Saw x1"));

  // The perk halves wear on things tagged cuts, so the next use costs 5 instead of 10 and takes
  // the saw from 30 to 35.
  main::cache->edit({"perk", "craftItemDurability", "cuts"}, 0.5);
  main::calculate->clearAll();
  run(sawing);
  EXPECT_THAT(held("saw"), ElementsAre(35));
  EXPECT_EQ(main::craft->getEventName({.id = "saw", .eventName = "repair", .mult = 2}), "Repair +50%");
  // Two repairs of 25 would take off 50, but only 35 is there, so wear ends at 0 and not at -15.
  // The response keeps the wear from before the repair. A saw without wear is then refused.
  const CraftResult mended = main::craft->run({.id = "saw", .eventName = "repair", .mult = 2});
  EXPECT_EQ(mended.response["itemDepreciationOld"].number(), 35);
  EXPECT_THAT(held("saw"), ElementsAre(0));
  EXPECT_EQ(main::craft->run({.id = "saw", .eventName = "repair"}).reason, tr("action.isNew"));
}

TEST_F(CraftTest, AnEmptyCellPowersNothingAndHidesNoFullOne) {
  // The empty cell is added first, so the need must look past it to the full one that comes later.
  give("cell", 1, 100);
  const char* drawing = R"({need= {{"cell", 1, depreciation= 50}}})";
  EXPECT_FALSE(run(drawing));
  give("cell", 1);
  EXPECT_TRUE(run(drawing));
  // Two draws of 50 empty the full cell. The third is refused although two cells are still held,
  // since both are at 100.
  EXPECT_TRUE(run(drawing));
  EXPECT_FALSE(run(drawing));
  EXPECT_THAT(held("cell"), ElementsAre(100, 100));
}

TEST_F(CraftTest, JoiningAndPartingRenewNothing) {
  main::inventory->add({.id = "saw", .quantity = 2, .depreciation = 80});
  // isKeepWear carries wear over from what is spent to what is made. The pair comes out at 40 and
  // hands that 40 to each saw, so joining and parting again can't be used to get unworn tools.
  run(R"({need= {{"saw", 2, true}}, give= {{"pair", 1}}, isKeepWear= true})");
  EXPECT_THAT(held("pair"), ElementsAre(40));
  run(R"({need= {{"pair", 1, true}}, give= {{"saw", 2}}, isKeepWear= true})");
  EXPECT_THAT(held("saw"), ElementsAre(40, 40));
}

TEST_F(CraftTest, TwoNeedsShareWhatThereIs) {
  give("log", 10);
  give("peat", 2);
  // One round uses three burning things, one of which must be a log. Twelve pieces give 12 / 3 = 4
  // rounds; counting each need alone would promise more.
  EXPECT_EQ(
      main::craft->getIterationMax({.event = listOf(R"({need= {{"burns", 2, true}, {"log", 1, true}}})")}),
      4);
  // The maximum never falls to 0 here: a missing need still gives 1, and a record without needs
  // gives the ceiling of 1000.
  EXPECT_EQ(main::craft->getIterationMax({.event = listOf(R"({need= {{"ash", 1, true}}})")}), 1);
  EXPECT_EQ(main::craft->getIterationMax({.event = listOf("{}")}), 1000);
}

TEST_F(CraftTest, FoodRotsWhereItLiesAndKeepsInTheCold) {
  give("pie", 3);
  lay("pie", 2);
  lay("cellar", 1);
  // Ten hours at 10 make 100, so the three carried pies rot into 3 × 2 = 6 ash. The cellar on the
  // ground halves wear for what lies there only, hence 50. Pies have no singleDepreciation, so the
  // two lying ones share one number.
  main::craft->runAll({.eventName = "onehourpassed", .mult = 10});
  EXPECT_EQ(count("ash"), 6);
  EXPECT_THAT(lying("pie"), ElementsAre(50));
  main::craft->runAll({.eventName = "onehourpassed", .mult = 10});
  // Another ten hours bring the lying pies to 100. Their 2 × 2 = 4 ash stays on the ground, and
  // the carried ash remains 6.
  EXPECT_EQ(main::inventory->getDropCount("ash"), 4);
  EXPECT_EQ(count("ash"), 6);
}

TEST_F(CraftTest, EachPieceRipensByItsOwnAge) {
  lay("snare", 2);
  // After this hour the first two snares stand at 40, while the third is laid afterwards and
  // starts at 0. Two more hours add 80, giving 120, 120 and 80.
  pass(60);
  lay("snare", 1);
  main::craft->runAll({.eventName = "onehourpassed", .mult = 2});
  EXPECT_EQ(main::inventory->getDropCount("pie"), 1) << "one piece a pass";
  // One pass turns only one finished snare into a pie. The next check takes the second, and the
  // snare at 80 stays.
  main::inventory->checkAll();
  EXPECT_EQ(main::inventory->getDropCount("pie"), 2);
  EXPECT_THAT(lying("snare"), ElementsAre(80));
}

TEST_F(CraftTest, ALightShinesAndBurnsOnlyWhileWorn) {
  give("lamp", 1);
  lay("lamp", 1);
  // An hour passes with neither lamp worn, so neither burns. Had the carried one started to wear
  // here, it would go out an hour too soon below.
  pass(60);
  EXPECT_EQ(main::calculate->get("heroLight").number(), 0);
  main::equipment->wear("lamp");
  EXPECT_EQ(main::calculate->get("heroLight").number(), 0.4);
  // Two worn hours at 50 end the lamp. Its stub moves into the freed light slot but has no
  // heroLight event, so the light falls to 0. The lamp on the ground is still unworn.
  pass(60);
  pass(60);
  EXPECT_EQ(main::calculate->get("heroLight").number(), 0);
  EXPECT_EQ(main::equipment->getSlot("light"), Key("stub"));
  EXPECT_THAT(lying("lamp"), ElementsAre(0));
}

TEST_F(CraftTest, DiseasesComeAndGo) {
  // Chances of 1 and 0 take luck out of the test: the first and third always strike, and dysentery
  // never does.
  const CraftResult ill = run(R"({diseaseList= {{"food_poison", 1}, {"dysentery", 0}, {"broken_leg", 1}}})",
                              {.showGive = "toast"});
  EXPECT_EQ(toJson(ill.response["diseaseList"]), R"(["food_poison","broken_leg"])");
  EXPECT_THAT(animations().texts("item_warning"),
              testing::Contains(main::disease->get("food_poison", "name").str()));
  EXPECT_FALSE(screens().wasOpened("disease_begin")) << "that would stop his work";
  // Removal goes by tag: the broken leg counts as trauma and is healed, which leaves the food
  // poisoning.
  run(R"({removeDisease= {{"trauma"}}})");
  EXPECT_EQ(main::disease->getHaveInfoList().size(), 1u);

  main::cache->edit({"perk", "immunityDisease", "dysentery"}, true);
  const Value risky = listOf(R"({diseaseList= {{"dysentery", 1}}})");
  // Immunity turns a certain infection into 0%, both on the card and in the run. A true in third
  // place, as in the last record, infects in spite of it.
  EXPECT_THAT(main::craft->getData({.event = risky}).diseaseList[1]["text"].str(), testing::EndsWith(" 0%"));
  EXPECT_FALSE(main::craft->run({.event = risky}).response["diseaseList"]);
  EXPECT_TRUE(run(R"({diseaseList= {{"dysentery", 1, true}}})").response["diseaseList"]);
}

TEST_F(CraftTest, OtherRoomsAreReachedInOrderAfterThePayment) {
  std::vector<std::string> calls;
  // Each listener notes its name with the number of logs at that moment. Starting from two logs, a
  // 1 shows that the payment was already made. The label is captured by value, since the parameter
  // is gone by the time the listener is called.
  const auto note = [&](const char* what) {
    return [&, what](const auto&...) { return calls.push_back(what + Value(count("log")).str()), false; };
  };
  main::randomEvent->init(listOf(R"({id= "x", episodeTable= {{}}})"));
  main::randomEvent->pageEntered.add(note("story"));
  main::quest->init(listOf(R"({id= "road", stepList= {{}, {isComplete= true}}})"));
  main::quest->stepEntered.add(note("quest"));
  const char* all =
      R"({enemyGroup= {id= "nobody"}, addAlly= {{"raven"}}, runRandomEvent= {id= "x"},
    setQuestStep= {{"road", 2}}, setQuestKey= {{"seen", 2, "+"}}, need= {{"log", 1, true}}})";
  give("log", 2);
  // The run writes the quest key into this same table, so the handle kept here sees it: nothing +
  // 2 = 2.
  const Value quest = Value::table();
  run(all, {.questInfo = quest});
  EXPECT_THAT(calls, ElementsAre("quest1", "story1"));
  EXPECT_EQ(main::ally->getLevel("raven"), 1);
  EXPECT_EQ(quest.get("keyTable", "seen").number(), 2);
  calls.clear();
  run(all, {.notBattle = true, .notRandomEventAll = true});
  EXPECT_THAT(calls, ElementsAre());
  // Only the first run looks for the unknown enemy group. With notBattle the second adds no
  // further warning.
  EXPECT_THAT(animations().texts("warning"), ElementsAre(tr("notFindEnemy")));
}

TEST_F(CraftTest, TheCardShowsWhatIsHeldAndWhatIsMissing) {
  give("log", 1);
  lay("peat", 2);
  // Asking for a card pays nothing, so it can show needs that aren't met. What is spent is
  // multiplied, 2 × 3 = 6, and listed before the tool, which stays at 1. countAll adds the ground
  // to the bag, 1 log + 2 peat = 3. A gift of 1 to 2 becomes 3-6.
  const EventCard card = main::craft->getData(
      {.event = listOf(R"({need= {{"cuts", 1}, {"burns", 2, true}}, give= {{"plank", {1, 2}}}, needLevel= {5},
         character= {energy= -1, hp= 2}, exp= 4})"),
       .mult = 3});
  EXPECT_EQ(card.name, "Plank");
  EXPECT_TRUE(card.needAll.sameAs(listOf(R"({{"burns", 6, true, countAll= 3}, {"cuts", 1, countAll= 0}})")));
  EXPECT_EQ(card.giveText, " - Plank x3-6");
  EXPECT_EQ(toJson(card.stateList), R"([["hp",6],["energy",-3]])");
  EXPECT_EQ(card.expText, "Experience: +12");
  ASSERT_EQ(card.conditions.size(), 1u);
  EXPECT_FALSE(card.conditions[0].isMet);
}

// Whatever is made, worn out or refused, the responses account for every piece.
TEST_F(CraftTest, NoPieceComesOrGoesUnaccounted) {
  const std::vector<Key> ids = {"log", "peat", "plank", "pair", "cell"};
  // Needs may also name the burns tag, which logs and peat both meet, so one need can be paid in
  // two kinds.
  const std::vector<Key> asked = {"log", "peat", "plank", "pair", "cell", "burns"};
  // The seed is fixed, so a failing round number leads to the same events on the next run.
  Random random(3);
  const auto some = [&](const auto& list) {
    return list[static_cast<size_t>(random.draw(std::ssize(list)) - 1)];
  };
  // This ledger is built from the responses alone and never from the inventory. A piece that moves
  // without being reported makes the two disagree.
  std::map<Key, double> owned;
  for (int round = 0; round < 10'000; ++round) {
    Value event = Value::record({{"isKeepWear", random.chance(0.5)}});
    for (int64_t needs = random.draw(0, 3); needs > 0; --needs)
      event.sub("need").push(Value::list({some(asked), random.draw(6), random.chance(0.7)}));
    event.sub("give").push(Value::list({some(ids), random.draw(4)}));
    if (random.chance(0.3)) event.sub("give").push(Value::list({some(ids), 1, random.draw(99)}));
    const int runs = static_cast<int>(random.draw(3));
    const CraftResult result = main::craft->run(
        {.event = event, .iterations = runs, .priority = random.chance(0.5) ? Key("droplist") : Key()});
    double due = 0, paid = 0;
    // Only needs with a true third value are spent, once per run, and a refused craft owes
    // nothing. A need of 4 over 3 runs owes 12.
    for (const Value& need : event["need"].items()) due += result && need[3] ? need[2].number() * runs : 0;
    for (const Value& row : result.response["need"].items())
      owned[row[1]] -= row[2].number(), paid += row[2].number();
    for (const Value& row : result.response["give"].items()) owned[row[1]] += row[2].number();
    ASSERT_EQ(paid, due) << toJson(event);
    // Moving pieces between bag and ground must leave the totals as they are, so the ledger isn't
    // touched here.
    if (random.chance(0.2))
      main::inventory->replace({.id = some(ids), .quantity = 3, .fromDrop = random.chance(0.5)});
    for (const Key id : ids) ASSERT_EQ(main::inventory->getEveryWhereItemCount(id), owned[id]) << round;
  }
}

TEST_F(CraftTest, WhatIsShortHappensAtOnce) {
  give("pie", 1);
  main::character->edit("food", 50);
  const double before = stat("seconds");
  EXPECT_TRUE(main::craftMaster->start({.id = "pie", .eventName = "eat"}));
  // Five minutes are 300 seconds, and they pass within the call without opening the work screen.
  // Food is compared with a margin because hunger goes on during them. The refused second meal
  // costs no time.
  EXPECT_EQ(stat("seconds"), before + 300);
  EXPECT_NEAR(stat("food"), 70, 0.2);
  EXPECT_FALSE(screens().wasOpened("craft_master"));
  EXPECT_FALSE(main::craftMaster->start({.id = "pie", .eventName = "eat"}));
  EXPECT_THAT(animations().texts("warning"), ElementsAre("Needed: Pie x1"));
  EXPECT_EQ(stat("seconds"), before + 300);
}

TEST_F(CraftTest, LongWorkGoesStepByStepAndCanBeStopped) {
  give("log", 20);
  const char* work =
      R"({need= {{"log", 1, true}}, give= {{"plank", 1}}, character= {energy= -1}, spendTime= 10,
    ignoreSpeedMult= true})";
  // All repeats must be payable before the first one starts: 21 logs are refused, 20 accepted.
  EXPECT_FALSE(start(work, 21));
  ASSERT_TRUE(start(work, 20));
  EXPECT_TRUE(screens().wasOpened("craft_master"));
  // Thirty-five minutes hold three full steps of ten. The fourth is cut off halfway and takes no
  // log, so 20 - 3 = 17 remain.
  pass(35);
  EXPECT_EQ(count("plank"), 3);
  main::craftMaster->stop();
  pass(60);
  EXPECT_EQ(count("log"), 17);
  EXPECT_THAT(animations().texts("item_warning"), Contains("+ Plank x3"));
  EXPECT_FALSE(main::interface->getObj("craft_master")->isOpen);

  int ends = 0;
  main::craftMaster->start(
      {.event = listOf(work).set("action", callback([&](const Value&) { ++ends; })), .iterations = 17});
  // Here the engine's own clock drives the work instead of pass. The 17 steps bring the planks
  // from 3 to 20, and the action is called once at the end, not once per step.
  engine::advance(60'000);
  EXPECT_EQ(count("plank"), 20);
  EXPECT_EQ(ends, 1);
  EXPECT_FALSE(main::craftMaster->getRunning());
}

TEST_F(CraftTest, StrokesLastAsLongAsTheWorkAndABlastEndsIt) {
  const auto heard = [](const std::string& sound) -> std::string {
    // The slash and the dot around the name make it match a whole file name, not part of a longer
    // one.
    for (const engine::Sounding& one : engine::soundingNow())
      if (one.file.find("/" + sound + ".") != std::string::npos) return one.isLoop ? "on and on" : "once";
    return "not";
  };
  const struct {
    // A working sound loops from the start and needs a moment to fade after the last step. A blast
    // is silent during the work and plays once when it ends.
    std::string sound, during, after, later;
  } cases[] = {{"hacksaws", "on and on", "on and on", "not"},  // it fades out
               {"explosion", "not", "once", "once"}};
  for (const auto& [sound, during, after, later] : cases) {
    start(R"({give= {{"plank", 1}}, spendTime= 10, sound= ")" + sound + "\"}");
    EXPECT_EQ(heard(sound), during) << sound;
    pass(10);
    EXPECT_EQ(heard(sound), after) << sound;
    engine::advance(1100);
    EXPECT_EQ(heard(sound), later) << sound;
  }
}

TEST_F(CraftTest, WorkEndsWithItsToolItsWorkerOrHisGame) {
  const char* work = R"({need= {{"log", 1, true}, {"saw", 1}}, give= {{"plank", 1}}, spendTime= 10})";
  give("log", 20);
  give("saw", 1, 80);
  start(work, 5);
  // The saw goes from 80 to 90 to 100 and breaks after two planks. The third step finds no tool,
  // so the work stops with a warning and takes no further log.
  pass(50);
  EXPECT_EQ(count("plank"), 2);
  EXPECT_THAT(animations().texts("warning"), ElementsAre("Needed: Saw x1"));
  EXPECT_FALSE(main::craftMaster->getRunning());

  start(R"({need= {{"log", 1, true}}, character= {hp= -500}, spendTime= 10})", 5);
  // The first step kills the worker. Only one log goes, 18 - 1 = 17, and the four steps left are
  // dropped.
  pass(50);
  EXPECT_EQ(stat("deathCount"), 1);
  EXPECT_EQ(count("log"), 17);
  EXPECT_FALSE(main::craftMaster->getRunning());

  start(R"({give= {{"plank", 1}}, spendTime= 10})");
  // Starting a new game must drop the old game's work, or its plank would turn up in the new
  // inventory.
  main::game->start({.isNew = true, .hardId = "easy"});
  pass(50);
  EXPECT_EQ(count("plank"), 0);
}

TEST_F(CraftTest, TimeOfRepeats) {
  // Minutes go in and seconds come out, and repeats are cheaper than their sum: six times ten
  // minutes is 3000 seconds, not 3600. Work without a duration stays at 0 however often it is
  // repeated.
  const struct {
    double minutes;
    int times;
    double seconds;
  } cases[] = {{10, 1, 600}, {10, 6, 3000}, {1, 6, 300}, {1, 20, 3000}, {0, 500, 0}};
  for (const auto& [minutes, times, seconds] : cases)
    EXPECT_DOUBLE_EQ(
        main::craftMaster->getTime({.event = Value::record({{"spendTime", minutes}}), .iterations = times}),
        seconds);
}

TEST_F(CraftTest, ThePlayerChoosesAndConfirms) {
  give("log", 1);
  give("peat", 1);
  ASSERT_TRUE(start(R"({need= {{"burns", 1, true, isChoose= true}}, confirmTextId= {"are_you_shure"}})"));
  // Kept in a variable because the confirmation becomes the last opened screen as soon as the
  // choice is made.
  const Value choice = screens().opened.back().parameters;
  EXPECT_EQ(toJson(choice["itemList"]), R"(["log","peat"])");
  call(choice["action"], "peat");
  ASSERT_EQ(screens().opened.back().id, Key("confirm"));
  // Choosing pays nothing yet. Only the confirmation takes the peat, and the log, which would have
  // met the same need, stays.
  EXPECT_EQ(count("peat"), 1);
  call(screens().opened.back().parameters["actionConfirm"]);
  EXPECT_EQ(count("peat"), 0);
  EXPECT_EQ(count("log"), 1);
  EXPECT_THAT(animations().texts("warning"), IsEmpty());
}

}  // namespace vastel
