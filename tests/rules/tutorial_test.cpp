/*
 * Runs short made-up lessons through the tutorial and checks how steps end, what is paid or shown,
 * and what a kill or a switched-off tutorial leaves behind. Lessons are loaded as JSON before the
 * game starts, and timerTick then moves them on. Progress is kept in the character's "tutorial"
 * record, which is empty once the tutorial is over. The last test looks at the shipped lessons and
 * cutscenes instead.
 */
#include "rules/tutorial/tutorial.h"

#include <gtest/gtest.h>

#include "base/json.h"
#include "errors.h"
#include "fixture.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/items/inventory.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/tutorial/cutscene.h"

namespace vastel {
namespace {

class TutorialTest : public testing::Test, protected HeadlessGame {
 protected:
  // The lessons have to be in place before the start, which already begins the first one.
  static void begin(const char* lessons) {
    main::tutorial->initList(fromJson(lessons));
    main::game->start({.isNew = true, .hardId = "easy"});
  }
  static void tick(int times = 1) {
    while (times-- > 0) main::tutorial->timerTick();
  }
  static const Value& state() { return main::character->get("tutorial"); }
};

TEST_F(TutorialTest, SwitchedOffItLeavesAnOpenMap) {
  begin(R"([{"id":1,"stepList":[{"buttonId":"x"}],"uiList":[{"id":"game_navigator","isClose":true}]}])");
  EXPECT_EQ(toJson(state()["list"]), "[1]");
  EXPECT_FALSE(screens().isOpen("game_navigator"));
  main::setting->edit("tutorial", 0);
  // Changing the setting does not end a running lesson by itself; this call acts on it and opens
  // what the lesson had closed.
  main::tutorial->verifyAll();
  EXPECT_FALSE(state());
  EXPECT_TRUE(screens().isOpen("game_navigator"));
  EXPECT_FALSE(screens().isOpen("tutorial_display"));
}

TEST_F(TutorialTest, HoweverTheLessonsEndTheMainStoryFollows) {
  constexpr Key kStory = "searchOfTruth";
  begin(R"([{"id":1,"stepList":[{"buttonId":"x"}]}])");
  // The story waits as long as a lesson is running.
  EXPECT_EQ(main::quest->getStepId(kStory), 0);
  main::setting->edit("tutorial", 0);
  main::tutorial->verifyAll();
  EXPECT_EQ(main::quest->getStepId(kStory), 1);

  main::quest->remove(kStory);
  main::game->start();
  EXPECT_EQ(main::quest->getStepId(kStory), 1) << "a save that has lost it";
  // A step beyond the first shows that a start adds the story when it is missing and does not set
  // it back.
  main::quest->addQuest({.id = kStory, .stepId = 4});
  main::game->saveNow();
  main::game->start();
  EXPECT_EQ(main::quest->getStepId(kStory), 4);
}

TEST_F(TutorialTest, APlaceEndsItsStepUnlessThatWantsATap) {
  begin(
      R"([{"id":1,"stepList":[{"placeId":"roadside_house"},{"placeId":"roadside_house","buttonId":"x"}]}])");
  tick(3);
  EXPECT_EQ(main::tutorial->getAreaIconList(), std::vector<Key>{"roadside_house"});
  EXPECT_EQ(state()["stepId"].whole(), 1);
  main::character->teleportToArea({.areaId = "roadside_house"});
  // Many ticks at the place end the first step but not the second, which names a button as well
  // and waits for completeStep.
  tick(9);
  EXPECT_EQ(state()["stepId"].whole(), 2);
  main::tutorial->completeStep();
  tick();
  EXPECT_FALSE(state());
}

TEST_F(TutorialTest, ALessonThatWaitsForTheNextIsPaidOnceAcrossAKill) {
  // The first lesson has an empty step and ends at once. The second needs a nail, so the game is
  // killed between the reward and the next lesson.
  constexpr auto kLessons = R"([
      {"id":1,"stepList":[{}],"uiList":[{"id":"tutorial_block_top","isOpen":true}],
       "eventComplete":{"give":[["wood",1]],"teleportTo":"roadside_house"}},
      {"id":2,"stepList":[{"buttonId":"x"}],"eventForRun":{"need":[["nail",1]]}}])";
  begin(kLessons);
  engine::advance(1000);
  kill();
  launch();
  // The made-up list is not part of the save and must be loaded again after a launch.
  main::tutorial->initList(fromJson(kLessons));
  main::game->start();
  tick(9);
  EXPECT_EQ(main::inventory->getItemCount("wood"), 1);
  EXPECT_EQ(main::character->get("position", "x"), main::location->get("roadside_house")["x"]);
  // What the finished lesson opened stays open until the next one really begins, which the nail
  // brings about.
  EXPECT_TRUE(screens().isOpen("tutorial_block_top"));
  main::inventory->add({.id = "nail"});
  tick();
  EXPECT_EQ(state()["id"].whole(), 2);
  EXPECT_FALSE(screens().isOpen("tutorial_block_top"));
}

TEST_F(TutorialTest, ALessonBeginsAnewBeforeItsEnemyComesBack) {
  constexpr auto kLessons = R"([{"id":1,"stepList":[{"buttonId":"x"},{"enemyId":"tutorial_rat"}]}])";
  begin(kLessons);
  main::tutorial->completeStep();
  tick();
  ASSERT_TRUE(main::battle->fight().enemy);
  main::game->saveNow();
  kill();
  launch();
  main::tutorial->initList(fromJson(kLessons));
  main::game->start();
  // The save was made in the second step, with the rat present. Loading goes back to the first, so
  // the fight waits until that step is done again.
  EXPECT_EQ(state()["stepId"].whole(), 1);
  EXPECT_FALSE(main::battle->fight().enemy);
}

TEST_F(TutorialTest, ABranchFollowsFromTheSeedAndDrawsNothingFromTheRules) {
  begin(R"([{"id":1,"nextId":[5,7],"stepList":[{}]},{"id":5,"stepList":[{}]},{"id":7,"stepList":[{}]}])");
  // A copy of the generator for the rules. If both give the same next number at the end, choosing
  // branches has drawn nothing from it.
  Random before = chance::rules;
  int fives = 0;
  for (int seed = 1; seed <= 1000; ++seed) {
    // state() is const, but a Value made from it refers to the same record, so the seed reaches
    // the tutorial.
    Value(state()).set("seed", seed);
    const Value next = main::tutorial->getNextObj(main::tutorial->get(1));
    EXPECT_EQ(main::tutorial->getNextObj(main::tutorial->get(1)), next);
    fives += next["id"].whole() == 5;
  }
  // Both branches should come up about equally often. Chance alone strays by about 16 in a
  // thousand, so 60 is a wide margin, and fixed seeds make the result repeatable.
  EXPECT_NEAR(fives, 500, 60);
  EXPECT_EQ(before.next(), chance::rules.next());
}

TEST_F(TutorialTest, WhatNeverWorksIsGivenUp) {
  begin(R"([{"id":1,"whileEvent":{"need":[["knife",1]]},"stepList":[{"cutscene":{"id":"rat"}}]}])");
  int shown = 0;
  // The knife is never there, so the lesson keeps starting over. The limit of 10 stops the loop if
  // it is not given up, which should happen after the fourth showing.
  for (; state() && shown < 10; ++shown) {
    engine::advance(100);
    screens().close("cutscene");
    // Plays the part of the cutscene's own ending, which the headless screens don't run.
    call(screens().opened.back().parameters["onComplete"]);
    tick();
  }
  EXPECT_EQ(shown, 4);
}

TEST_F(TutorialTest, ACutsceneThatIsDueDoesNotOutliveTheTutorial) {
  begin(R"([{"id":1,"stepList":[{"cutscene":{"id":"rat","delay":500}}]}])");
  // The block is up during the delay of 500, before the cutscene itself opens. Removing the
  // tutorial in that time must lift the block and cancel the opening.
  EXPECT_TRUE(screens().isOpen("display_block"));
  main::tutorial->remove();
  engine::advance(1000);
  EXPECT_FALSE(screens().isOpen("display_block"));
  EXPECT_FALSE(screens().wasOpened("cutscene"));
}

TEST_F(TutorialTest, ACutsceneThatIsMissingCountsAsSeen) {
  // Announced beforehand, because the error comes up while the lesson is run.
  expectError("unknown cutscene: none");
  begin(R"([{"id":1,"stepList":[{"cutscene":{"id":"none"}}]}])");
  engine::advance(1000);
  EXPECT_FALSE(state());
}

TEST_F(TutorialTest, RadiationIsShownOnceThereIsAReason) {
  begin("[]");
  EXPECT_FALSE(Tutorial::checkRadationPanel());
  main::character->edit("radiation", 1);
  EXPECT_TRUE(Tutorial::checkRadationPanel());
}

TEST_F(TutorialTest, TheShippedLessonsHaveTheirWordsAndPictures) {
  main::tutorial->initAll();
  for (const auto& [id, lesson] : main::tutorial->getAll())
    for (const Value& step : lesson["stepList"].items()) {
      SCOPED_TRACE(toJson(step));
      // A step without any of these would leave the player with nothing to see or do.
      EXPECT_TRUE(step["text"] || step["cutscene"] || step["enemyId"]);
    }
  for (const auto& [id, cutscene] : main::cutscene->getAll())
    for (const Value& episode : cutscene["episodeTable"].items()) {
      SCOPED_TRACE(toJson(episode));
      EXPECT_TRUE(episode["text"] && episode["actionText"]);
      for (const Value& picture : episode["imageList"].items())
        EXPECT_TRUE(std::filesystem::exists(resourcesFolder() + "/" + picture["image"].str()));
    }
}

}  // namespace
}  // namespace vastel
