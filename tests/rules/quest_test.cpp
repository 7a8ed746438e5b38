/*
 * Runs the quest rules on tiny quests written inline as table literals, in a headless game that
 * begins anew for each test. A test mostly calls hold, which defines a quest and takes the
 * survivor to its first step, then changes the world through the main:: globals and calls
 * verified, which runs a verification and returns the step reached. Conditions stand on the step
 * to be entered, not on the one being left. The state lives in those globals, so the order of
 * edits, waits and verifications is part of what a test checks.
 */
#include "rules/quests/quest.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/text.h"
#include "errors.h"
#include "fixture.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"
#include "test_items.h"

namespace vastel {

using testing::ElementsAre;
using testing::IsEmpty;
using namespace quests;

namespace {

// Keeps the types in order of arrival, so that a missing, doubled or misplaced notification shows
// in one comparison.
class Banners : public NotedAnimations {
 public:
  std::vector<std::string> types;
  void addMapNotification(const Value& record) override { types.push_back(record["type"].str()); }
};

}  // namespace

class QuestTest : public testing::Test, protected HeadlessGame {
 protected:
  QuestTest() { begin({.isNew = true, .hardId = "normal"}); }
  // The table is emptied before the game starts, so the quest passed here is the one that exists
  // when a saved record is read. A test that continues a save after a relaunch must therefore pass
  // its quest again.
  static void begin(const GameStart& start, const char* quest = nullptr) {
    main::quest->table = Value::table();
    if (quest) define(quest);
    main::setting->edit("tutorial", 0);
    main::game->start(start);
  }
  static Value define(const std::string& quest) { return main::quest->init(listOf(quest)); }
  // Defines a quest and holds it at its first step.
  static Value hold(const std::string& text) {
    const Value quest = define(text);
    main::quest->addQuest({.id = quest["id"]});
    return quest;
  }
  static Value info(Key id = "q") { return main::quest->getInfo(id); }
  // Verifies first and reads the step afterwards. The result is 0 while the quest is not held, be
  // it not yet begun or already gone from the log.
  static int verified(Key id = "q") {
    main::quest->verifyQuestAll();
    return main::quest->getStepId(id);
  }
  static double count(Key id) { return main::inventory->getItemCountAll(id); }
  // Moves the survivor's clock without advancing the engine, so a test has to call verified to see
  // what the time has changed.
  static void wait(double seconds) { main::character->edit("seconds", seconds, "+"); }
  static std::vector<std::string> places(const std::vector<QuestMark>& marks) {
    std::vector<std::string> ids;
    for (const QuestMark& mark : marks) ids.push_back(mark.areaId.text());
    return ids;
  }
};

TEST_F(QuestTest, AStepWaitsForItsPlaceItsTimeAndItsThings) {
  hold(R"({id= "q", stepList= {{}, {delayTime= 3600}, {placeId= "moscow"},
    {need= {{"soap", 2, true}}, give= {{"gold", 1}}, isComplete= true}}})");
  wait(3599);
  EXPECT_EQ(verified(), 1);
  wait(1);
  EXPECT_EQ(verified(), 2);
  // The survivor stands in a house, not in moscow itself; a place also counts when it is the
  // parent of the area.
  main::cache->edit("area", listOf(R"({id= "house", parentId= "moscow"})"));
  EXPECT_EQ(verified(), 3);
  main::craft->run({.event = listOf(R"({give= {{"soap", 3}}})")});
  // Read without verified, which would hide whether the gift itself had led to the verification.
  EXPECT_EQ(main::quest->getStepId("q"), 4) << "getting a thing asks for a verification";
  EXPECT_EQ(verified(), 4);
  // The third value of the need, true, takes the things away: 3 soaps less 2 leave 1.
  EXPECT_EQ(count("soap"), 1);
  EXPECT_EQ(count("gold"), 1);
  EXPECT_THAT(main::quest->getHaveInfoList(false), IsEmpty());
}

TEST_F(QuestTest, EveryOpenWayIsEnteredAndTheEventsOfTheOthersGo) {
  main::randomEvent->init(listOf(R"({id= "e", episodeTable= {{}}})"));
  const Value quest = hold(R"({id= "q", stepList= {{nextId= {2, 3, 4, 99}},
    {give= {{"soap", 1}}, isComplete= true}, {notCheckStep= true, addEventArea= {"e", isMiniloc= true}},
    {give= {{"gold", 1}}, isFailed= true, nextId= {}}}})");
  // The event belongs to step 3, yet it is there while the quest is still at step 1, because step
  // 3 is one of the ways ahead.
  ASSERT_EQ(main::randomEvent->getHaveInfoList({.questObjId = "q"}).size(), 1u);
  EXPECT_TRUE(getTargetXY(quest, {.info = info(), .stepObjNext = getStepObj(quest, 3)}));
  // One verification enters 2 and 4, whose gifts add up to 2. Step 3 is passed over for its
  // notCheckStep, and 99 names no step.
  EXPECT_EQ(verified(), 4);
  EXPECT_EQ(count("soap") + count("gold"), 2);
  EXPECT_THAT(main::randomEvent->getHaveInfoList({.questObjId = "q"}), IsEmpty());
  // A failed end counts as an end too; what sets it apart is the category.
  EXPECT_TRUE(checkComplete(quest, info()));
  EXPECT_EQ(getCategoryUI(quest, info()), Key("uncomplete"));
}

TEST_F(QuestTest, ItBeginsByItselfMovesBackBeginsAnewAndLeavesTheLog) {
  const Banners& banners = main::animation.make<Banners>();
  define(R"({id= "q", checkToStart= true, isNotice= true, stepList= {{needState= {{"ready", 1}}},
    {notNotice= true}, {setQuestKey= {{"k", 2}}}, {notCheckStep= true, isComplete= true, isRemove= true, delayRemove= 0}}})");
  EXPECT_EQ(verified(), 0);
  main::character->edit("ready", 1);
  // One verification begins the quest and walks on from step 1 to 3. It halts there because step 4
  // has notCheckStep and must be set from elsewhere.
  EXPECT_EQ(verified(), 3);
  // With the condition of step 1 gone, checkToStart can't bring the quest back after its removal,
  // so the 0 at the end is clear.
  main::character->edit("ready", {});
  main::quest->addQuest({.id = "q", .stepId = 2});
  // Going back to step 2 keeps the key that step 3 had set; isNew below drops it.
  EXPECT_EQ(info()["keyTable"]["k"], Value(2));
  main::quest->addQuest({.id = "q", .stepId = 4, .isNew = true});
  EXPECT_FALSE(info()["keyTable"]);
  // Step 1 adds, step 3 updates and step 4 completes. Step 2 is silent both on the way and on the
  // return, because of notNotice.
  EXPECT_THAT(banners.types, ElementsAre("questadd", "questupdate", "questcomplete"));
  // A delayRemove of 0 still needs the clock to move: within the same second the quest stays.
  EXPECT_EQ(verified(), 4);
  wait(1);
  EXPECT_EQ(verified(), 0);
}

TEST_F(QuestTest, StepsInACircleDoNotHangTheGame) {
  expectError("lead in a circle");
  const Value quest = hold(R"({id= "q", stepList= {{}, {}, {nextId= 1}}})");
  // On which step the walk stops is left open; what counts is that it returns and the quest is
  // still held.
  EXPECT_GT(verified(), 0);
  EXPECT_THAT(getHistoryStepList(quest, info().set("stepId", 3)), ElementsAre(1, 2, 3));
  // No step here completes the quest, so the search ahead finds no reward, and it too has to end
  // although step 3 leads back to 1.
  EXPECT_EQ(getRewardId(quest, getStepObj(quest, 1)), 0);
}

TEST_F(QuestTest, AVerificationThatAStepAsksForWaitsForTheRunningOne) {
  hold(
      R"({id= "q", stepList= {{nextId= {2, 3}}, {isComplete= true}, {give= {{"gold", 1}}, isComplete= true}}})");
  int depth = 0, deepest = 0;
  main::quest->stepEntered.add([&](const Value&) {
    deepest = std::max(deepest, ++depth);
    // If this call ran at once, step 3 would be entered inside the listener of step 2 and the
    // depth would reach 2. The depth may be lowered only after it.
    main::quest->verifyQuestAll();
    return --depth, false;
  });
  EXPECT_EQ(verified(), 3);
  EXPECT_EQ(deepest, 1);
}

TEST_F(QuestTest, KillsSalesAndGiftsAreCounted) {
  const Value quest = hold(R"({id= "q", stepList= {{}, {needKillUnit= {"pest", 3}, isComplete= true,
    needBuyerSell= {{"all", "category_component", 2}}, needEventItemSpend= {{"e", "all", 1}}}}})");
  // Two of these three count as pest: the first by its id and the last by its tag. Reporting them
  // twice makes 4, which the hint below shows as 3/3.
  const Value two = listOf(R"({{id= "pest"}, {id= "cat"}, {id= 7, tagTable= {pest= true}}})");
  main::quest->updateStepList({.unitObjList = two, .eventSpendList = listOf(R"({{"other", "wood", 1}})")});
  EXPECT_THAT(getStepHint(quest, {.info = info()}), testing::EndsWith(" 2/3"));
  EXPECT_THAT(getStepHint(quest, {}), testing::EndsWith(" x3"));
  main::quest->updateStepList({.unitObjList = two, .buyerSellList = listOf(R"({{"b", "wood", 5}})")});
  const QuestDescription told = getDescription(quest, {.info = info()});
  EXPECT_THAT(told.hint, testing::EndsWith(" 3/3"));
  // The sale of 5 is kept whole, though 2 are asked. The step still stays shut, since the earlier
  // spending was at another event than e.
  EXPECT_EQ(told.needBuyerSell[1]["countAll"], Value(5));
  EXPECT_EQ(verified(), 1);
  EXPECT_TRUE(main::quest->checkStep(getStepObj(quest, 2))) << "without a record nothing is counted";
  main::quest->updateStepList({.eventSpendList = listOf(R"({{"e", "wood", 1}})")});
  EXPECT_EQ(verified(), 2);
  // Progress goes into the survivor's record. Were it written into the definition, a quest begun
  // anew would start with old kills.
  EXPECT_FALSE(getStepObj(quest, 2)["needKillUnit"][3]);
}

TEST_F(QuestTest, Keys) {
  const Value record = Value::table();
  // Changes apply in order: a becomes 2, then 6, then 5. The missing b counts as 0, so four times
  // b is 0.
  main::quest->setQuestKey(record, listOf(R"({{"a", 2}, {"a", 3, "*"}, {"a", 1, "-"}, {"b", 4, "*"}})"));
  EXPECT_TRUE(record["keyTable"].sameAs(listOf("{a= 5, b= 0}")));
  // With a at 5 and b at 0: the range includes its upper end, and the missing c passes as 0. isOr
  // lets either its own condition or the following one suffice, so alone it still has to hold
  // itself.
  const std::pair<const char*, bool> cases[] = {{"{}", true},
                                                {R"({{"a", {1, 5}, "range"}, {"c", 0}})", true},
                                                {R"({{"a", {5, 6}, "eq", isInvert= true}})", false},
                                                {R"({{"a", 1, isOr= true}})", false},
                                                {R"({{"a", 1, isOr= true}, {"b", 0}})", true},
                                                {R"({{"a", 5, isOr= true}, {"b", 1}})", true}};
  for (const auto& [conditions, holds] : cases)
    EXPECT_EQ(main::quest->checkQuestKey(record, listOf(conditions)), holds) << conditions;
}

TEST_F(QuestTest, APopupStopsTheClockUntilItIsClosed) {
  const char* quest = R"({id= "q", stepList= {{text= "Look", questPopup= {action= {give= {{"gold", 1}}}}},
    {notCheckStep= true, isForcedOpen= true}}})";
  hold(quest);
  const Value dialog = screens().opened.back().parameters;
  EXPECT_EQ(dialog["text"], Value("Look"));
  EXPECT_TRUE(main::game->checkPause());
  main::quest->addQuest({.id = "q"});
  EXPECT_EQ(screens().opened.back().parameters, dialog) << "none comes while the game stands";
  call(dialog["actionConfirm"]);
  EXPECT_FALSE(main::game->checkPause());
  EXPECT_EQ(count("gold"), 1);
  main::quest->addQuest({.id = "q"});
  // Closing must end the pause just as confirming does, but it pays nothing, so the gold stays at
  // 1.
  call(screens().opened.back().parameters["actionClose"]);
  EXPECT_FALSE(main::game->checkPause());
  EXPECT_EQ(count("gold"), 1);
}

TEST_F(QuestTest, ARewardIsPaidOnceWheneverTheProgramIsKilled) {
  const char* quest = R"({id= "q", stepList= {{},
    {need= {{"soap", 1, true}}, give= {{"gold", 1}}, exp= 500, setState= {{"thanks", 1, "+"}}, isComplete= true}}})";
  for (const bool isSaved : {false, true}) {
    begin({.isNew = true, .hardId = "normal"});
    hold(quest);
    main::inventory->add({.id = "soap", .notCheck = true});
    const double exp = main::level->getHeroValue("exp");
    // This save from before the verification is what a relaunch can fall back on when the round
    // makes no later one.
    ASSERT_TRUE(main::game->saveNow());
    ASSERT_EQ(verified(), 2);
    const double gained = main::level->getHeroValue("exp") - exp;
    if (isSaved) main::game->saveNow();
    kill();
    launch();
    begin({}, quest);
    // Gives the game time to reach step 2 by itself; calling verified here would do its work for
    // it.
    engine::advance(3000);
    EXPECT_EQ(main::quest->getStepId("q"), 2);
    // The counts tell both faults apart from a single payment: a reward paid twice would leave 2
    // gold and 2 thanks, a lost one none.
    EXPECT_THAT((std::vector{count("soap"), count("gold"), main::character->get("thanks").number(),
                             main::level->getHeroValue("exp") - exp}),
                ElementsAre(0, 1, 1, gained));
  }
}

TEST_F(QuestTest, TheWayThatWasTakenAndTheRewardAhead) {
  const Value quest =
      define(R"({id= "q", generateItemTable= {wood= {{"coal", 1.5}}}, timeFail= 100, stepList= {
    {nextId= {2, 3}}, {nextId= 4, needState= {{"rich", 1}}}, {nextId= 5, need= {{"wood", 3, true}, {"soap", 1}}},
    {isComplete= true, rewardId= 2}, {isComplete= true, isStopTimeFail= true}}})");
  const Value record = Value::table();
  for (const int step : {1, 3, 5}) setStepObj(quest, record, step);
  EXPECT_THAT(getHistoryStepList(quest, record), ElementsAre(1, 3, 5));
  EXPECT_EQ(getHistoryStepObjLast(quest, record, 5)["id"], Value(3));
  // Nothing follows the last step, and step 2 was not on the way taken, so it has no next one
  // either.
  EXPECT_FALSE(getHistoryStepObjNext(quest, record, 5) || getHistoryStepObjNext(quest, record, 2));
  removeNewStep(quest, record, 3);
  EXPECT_TRUE(checkNewStep(record, 5) && !checkNewStep(record, 1));

  // Without rich, step 2 is closed and the look ahead goes by 3 to 5, which names no rewardId,
  // giving 1. With rich it goes by 2 to 4 and finds 2.
  EXPECT_EQ(getRewardId(quest, getStepObj(quest, 1)), 1);
  main::character->edit("rich", 1);
  EXPECT_EQ(getRewardId(quest, getStepObj(quest, 1)), 2);
  // Each wood stands for 1.5 coal, so 3 wood become 4.5 and are asked as 5. The mark that they are
  // taken stays, and soap is not replaced.
  EXPECT_TRUE(getStepEvent(quest, getStepObj(quest, 3), record)["need"].sameAs(
      listOf(R"({{"coal", 5, true}, {"soap", 1}})")));
  wait(100);
  // The limit is reached at exactly 100 seconds, not after it; isStopTimeFail exempts step 5.
  EXPECT_TRUE(checkStepFailed(quest, record, getStepObj(quest, 3)));
  EXPECT_FALSE(checkStepFailed(quest, record, getStepObj(quest, 5)));
}

TEST_F(QuestTest, Texts) {
  strings.sub("quests").set("q", listOf(R"({name= "Name", "One", aside= "Aside", hint= {[2]= "Hint"}})"));
  const Value quest = define(R"({id= "q", text= "Offer", timeFail= 7200, stepList= {
    {textExtraId= "aside", beforeText= "Before"}, {textId= "aside", needKillUnit= {"rat", 2}},
    {isShowBarNeed= true, need= {{"soap", 2}}}}})");
  const std::string soap = main::itemlist->getTagName("soap");
  EXPECT_EQ(getName(quest), "Name");
  EXPECT_EQ(getStepText(quest, {}), "Before\n\nOne");
  EXPECT_EQ(getStepText(quest, {.isExtraQuest = true}), "Before\n\nAside");
  // Step 3 has no text of its own and falls back to the id of the quest; stepTextId borrows the
  // text of another step.
  EXPECT_EQ(getStepText(quest, {.stepId = 3}), "q");
  EXPECT_EQ(getStepText(quest, {.stepId = 3, .stepTextId = 2}), "Aside");
  EXPECT_EQ(getStepHint(quest, {.stepId = 2}), "Hint");
  EXPECT_THAT(getText(quest, {}), testing::MatchesRegex("Offer\nKill: .* x2\n.*: " + soap + " x2"));
  EXPECT_EQ(getStepLocationHint(quest, getStepObj(quest, 3), Value::table()),
            tr("events.need") + ": " + soap + " x2");
  const Value record = Value::table();
  setStepObj(quest, record, 2);
  wait(3600);
  EXPECT_EQ(getStepText(quest, {.info = record}), "Aside\nTime left: 1 h");
  // 7200 seconds less 7170 leave 30, which are shown as a whole minute rather than 0.
  wait(3570);
  EXPECT_EQ(getStepText(quest, {.info = record}), "Aside\nTime left: 1 min");
}

TEST_F(QuestTest, Targets) {
  const Value record = listOf(R"({id= "q", baseId= "base_olonec", nearBaseId= "base_tver"})");
  const Value camp = main::location->newObjCamp({.x = 4.4, .y = 1.6})["id"];
  main::inventory->putItemTo({.id = "gold", .areaId = camp});
  main::location->setLooted(main::location->get("ignats_forge"));
  // The cases fix which target wins when a step has several: a place before target, the camp
  // holding the gold before target, the garage not yet looted before a place, the parent base
  // before the near one. Soap that lies nowhere gives no target at all.
  const std::pair<const char*, Value> cases[] = {
      {R"(placeId= "moscow", target= "tula")", "moscow"},
      {R"(targetItem= {"gold"}, target= "moscow")", camp},
      {R"(isTargetItem= true, need= {{"soap", 1}}, isNeedParentBase= true)", {}},
      {R"(needLooted= {{"ignats_forge"}, {"fedia_garage"}}, placeId= "moscow")", "fedia_garage"},
      {"isNeedParentBase= true, isNeedNearBase= true", getBaseNpc("base_olonec")["areaId"]},
      {"isNeedNearBase= true", getBaseNpc("base_tver")["areaId"]}};
  for (const auto& [step, place] : cases)
    EXPECT_EQ(getTargetAreaId(define(std::string(R"({id= "q", stepList= {{}, {)") + step + "}}}"),
                              {.info = record}),
              place)
        << step;
  const Value quest = define(R"({id= "q", category= "far", stepList= {{}, {isTargetToBaseNPC= true}}})");
  EXPECT_TRUE(checkTag(main::location->get(getTargetAreaId(quest, {})), "base_npc_tag"));
  // The multiplier for the quest's own category wins over all: 3 and 5 times 1.5 are 4.5 and 7.5,
  // rounded to 5 and 8.
  getBaseNpc("base_olonec").set("questEventRangeMult", listOf("{far= 1.5, all= 9}"));
  EXPECT_TRUE(getEventAreaRange(quest, record, listOf("{range= {3, 5}}")).sameAs(listOf("{5, 8}")));
}

TEST_F(QuestTest, TheMapMarksAllOpenQuestsAndPointsToTheFollowedOne) {
  EXPECT_FALSE(main::quest->getCurrentQuest() || main::quest->checkNewQuest());
  hold(R"({id= "hidden", isHideUI= true, stepList= {{}, {target= "kiev"}}})");
  EXPECT_FALSE(main::quest->checkNewQuest());
  hold(R"({id= "a", stepList= {{isComplete= true, nextId= 2}, {target= "omsk"}}})");
  hold(R"({id= "c", arrowIcon= "own", stepList= {{nextId= {2, 3, 4}}, {target= "tula"}, {target= "omsk"},
    {target= "tver", isExtraQuest= true}}})");
  hold(R"({id= "b", stepList= {{}, {target= "moscow"}}})");
  EXPECT_TRUE(main::quest->checkNewQuest());
  // The hidden quest is left out, and a comes last because its first step has already completed
  // it.
  EXPECT_THAT(main::quest->getCategoryAllList(), ElementsAre(info("b"), info("c"), info("a")));
  // The hidden quest still marks its place, while the completed a marks none. Of the three ways of
  // c, the first ordinary one and the extra one are marked, so omsk is missing.
  EXPECT_THAT(places(main::quest->getTargetDataList()), ElementsAre("kiev", "tula", "tver", "moscow"));
  main::quest->follow(info("c"));
  const std::vector<QuestMark> arrows = main::quest->getArrowDataList();
  ASSERT_THAT(places(arrows), ElementsAre("tula", "tver"));
  EXPECT_TRUE(arrows[1].arrowIconColor.sameAs(Value::list({0.12, 0.56, 1})));
  main::quest->remove("c");
  // Once the followed quest is gone, the arrow passes to b without a new call of follow.
  EXPECT_THAT(places(main::quest->getArrowDataList()), ElementsAre("moscow"));
}

}  // namespace vastel
