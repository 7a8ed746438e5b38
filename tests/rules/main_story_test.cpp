/*
 * Plays the main quest to its end without a player and checks what depends on it: its name, the
 * levels that are asked for, dreams, deaths and battles. One step is taken either by using the
 * papers in the bag or by going to the flagged place and answering until no event is open. Answers
 * and the results of fights are drawn from chance::rules, so a seed decides the way through. The
 * helpers at the top act on the shared game; the fixture joins them into steps and fails when a
 * step doesn't move the story on.
 */
#include <gtest/gtest.h>

#include <set>

#include "base/content.h"
#include "base/helpers.h"
#include "challenge.h"
#include "fixture.h"
#include "rules/bases/base_npc.h"
#include "rules/battle/meeting/ending.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"
#include "services/texts/language.h"
#include "veteran.h"

// The main story, read from its first page to its last by somebody who goes where the flag stands.
namespace vastel {

namespace {

constexpr Key kStory = "searchOfTruth", kDreams = "familyMatters";

RandomEvent& events() { return *main::randomEvent; }
// Reads one place past the step id, as the list counts from 1: with id 4 it is entry 5.
Value nextStep() { return main::quest->get(kStory)["stepList"][main::quest->getStepId(kStory) + 1]; }
bool isOver() { return static_cast<bool>(main::quest->getInfo(kStory)["isComplete"]); }

void standAt(geometry2::Point point) {
  main::character->edit("position", Value::record({{"x", point.x}, {"y", point.y}}));
  main::character->whereIAm();
}

// Takes the first mark that belongs to the story. Without one the key is empty, and visit() then
// stops with "no target".
Key flaggedPlace() {
  for (const QuestMark& mark : main::quest->getTargetDataList())
    if (Key(mark.questObj["id"]) == kStory) return mark.areaId;
  return {};
}

// Reads every letter and takes a film through all its baths.
void usePapers() {
  // Each thing is looked for only when its turn comes, so what an earlier one yields can be used
  // by a later one in the same pass. Those with a craft event are crafted, the others read.
  for (const char* id : {"shashkovs_letter", "listOfPatiences", "doctor_diary", "bachok", "bachok2",
                         "bachok3", "bachok4", "video1"}) {
    const bool isTank = static_cast<bool>(main::itemlist->get(id)["events"]["craft"]);
    if (main::inventory->getItem(id))
      main::craft->run({.id = id, .eventName = isTank ? "craft" : "readNote"});
  }
  main::quest->verifyQuestAll();
}

// Gives any answer that is open. A fight is won or lost by the toss of a coin.
void answerAnyhow() {
  // Taken before the answer is given, because the current event may be gone by the time
  // updateAfterComplete() needs it.
  const Value info = events().getCurrentInfo();
  const Value page = story::getEpisode(events().getCurrentObj(), info["episodeId"]);
  std::vector<Value> open = events().episode.getChoiceList(page);
  std::erase_if(open, [](const Value& answer) { return !events().choice.check(answer); });
  // A page with no open answer would be a dead end for the player, so it fails here with its event
  // and page.
  ASSERT_FALSE(open.empty()) << info["eventId"].str() << " page " << page["id"].str();
  chance::rules.shuffle(open);
  // Filled up before every answer, so that the losses of one page don't add up over a whole story.
  for (const Key stat : {Key("hp"), Key("energy")}) main::character->edit(stat, 100);
  if (!story::hasEnemy(open.front())) return events().choice.complete(open.front());
  // The battle itself is skipped. Only the events that follow a win or a loss are run, and if they
  // leave nothing open, the event is closed by hand.
  const auto [win, loss] = story::getAfterBattleEvents(open.front());
  events().afterBattle(chance::rules.draw(2) == 1 ? win : loss);
  if (!events().checkResumeCurrent()) events().updateAfterComplete(info);
}

// The limit of 200 keeps a tale that leads back to itself from hanging the test. When it is
// reached, the event simply stays open.
void finishEvent() {
  for (int answers = 0; answers < 200 && events().checkResumeCurrent(); ++answers) answerAnyhow();
}

}  // namespace

class MainStory : public testing::Test, protected HeadlessGame {
 protected:
  MainStory() : HeadlessGame(true) { main::setting->edit("tutorial", 0); }

  static void begin() {
    main::game->start({.isNew = true, .hardId = "normal"});
    engine::advance(1000);
  }
  // Comes to the flag from outside and sits through what happens there.
  static void visit() {
    // The target is read once, before any event can move the flag. Events that start on the way,
    // 0.2 beside the point, are finished first, so that those of the place itself come after them.
    const Key place = flaggedPlace();
    const std::optional<geometry2::Point> point = main::location->getXY(place);
    ASSERT_TRUE(point) << "no target";
    standAt({point->x + 0.2, point->y});
    finishEvent();
    standAt(*point);
    ASSERT_EQ(main::cache->get("area", "id").str(), place.text());
    ASSERT_NE(main::biome->getIdForXY(point->x, point->y), WATER) << place.text();
    finishEvent();
  }
  static void takeStep() {
    const int step = main::quest->getStepId(kStory);
    SCOPED_TRACE("step " + std::to_string(step));
    // A failed ASSERT in visit() or usePapers() only leaves that function, so the loop has to ask
    // for fatal failures itself. A step may need several visits, but not 50.
    for (int tries = 0; tries < 50 && main::quest->getStepId(kStory) == step && !HasFatalFailure(); ++tries)
      nextStep()["need"] ? usePapers() : visit();
    // A step may be jumped over, so more than one is fine. That the id has to grow is also what
    // lets the callers loop without a limit.
    ASSERT_GT(main::quest->getStepId(kStory), step);
  }
};

TEST_F(MainStory, WhateverIsAnsweredOrLostItComesToOneEndAndLeavesNothingOnTheMap) {
  std::set<int> endings;
  for (int seed = 1; seed <= 20 && endings.size() < 3; ++seed) {
    begin();
    // Set after the start, so that the draws of the journey depend on the seed alone. New seeds
    // are tried until three endings have been seen, at most 20.
    chance::setSeed(seed);
    while (!isOver()) ASSERT_NO_FATAL_FAILURE(takeStep());
    // The endings are told apart by the step on which the quest stops.
    endings.insert(main::quest->getStepId(kStory));
    EXPECT_EQ(main::quest->getInfo(kStory)["stepList"].length(), 53);
    EXPECT_FALSE(events().getEventForQuest(kStory));
    EXPECT_FALSE(main::inventory->getItem("npc_varya"));
    EXPECT_EQ(main::character->get("memory", "dreams_due").whole(), 7);
  }
  EXPECT_EQ(endings.size(), 3u);
}

// The first open task by name is the one to which the arrow leads after every start.
TEST_F(MainStory, ItsNameStandsBeforeAllOthersInEveryLanguage) {
  for (const Value& language : content("texts/languages").items()) {
    const Value names = main::language->loadFile(language["id"].text())["quests"];
    for (const auto& [id, quest] : main::quest->table) {
      if (id == kStory || !names[id]["name"]) continue;
      // Compares the strings byte by byte and not by the alphabet of the language.
      EXPECT_LT(names[kStory]["name"].str(), names[id]["name"].str()) << language["id"].str();
    }
  }
}

// Enemies, the log's advice and the boards on the way go by one ruler: the level at which one gets there.
TEST_F(MainStory, TheLogAndTheBoardsAskForTheLevelOfTheLand) {
  constexpr int kMostAbove = 3;
  // Turns the zone level of a point into the level of its enemies, by the same table that the
  // enemies use.
  const auto levelAt = [](geometry2::Point point) {
    return main::battle->enemy.config.get("enemyZoneLevel", main::tile->getZoneLevel(point.x, point.y))
        .whole();
  };
  const Value steps = main::quest->get(kStory)["stepList"];
  for (const Value& language : content("texts/languages").items()) {
    const Value texts = main::language->loadFile(language["id"].text());
    for (const auto& [step, advice] : texts["quests"][kStory]["hint"]) {
      // The hints are counted by step id, so the scene of step 4 is entry 5. It lies at its own x
      // and y or, without them, at its area.
      const Value& scene = steps[Value(step).whole() + 1]["addEventArea"];
      const geometry2::Point place =
          scene["x"] ? geometry2::pointOf(scene) : *main::location->getXY(scene["areaId"]);
      const std::string text = advice.str();
      // Reads the first number in the text: "level 12-14" gives 12. A hint without any digit from
      // 1 to 9 throws and so fails the test.
      const int asked = std::stoi(text.substr(text.find_first_of("123456789")));
      EXPECT_LE(asked, levelAt(place) + kMostAbove) << language["id"].str() << ": " << text;
    }
  }
  for (const Base& base : main::baseNpc->getBaseList({}))
    if (const auto place = main::location->getXY(base["areaId"]); place && !base["notBarQuest"]) {
      // The upper bound of the base's limit is what counts: where the enemies are of level 10, it
      // may be 13 but not 14.
      EXPECT_LE(base["questLevelLimit"][1].whole(), levelAt(*place) + kMostAbove) << base.id().text();
    }
}

TEST_F(MainStory, ASceneOutlastsADeathInIt) {
  begin();
  while (!nextStep()["addEventArea"]) ASSERT_NO_FATAL_FAILURE(takeStep());
  standAt(*main::location->getXY(flaggedPlace()));
  ASSERT_TRUE(events().checkResumeCurrent());
  // Dying ends the scene but must not use it up. The step that follows has to find it again at the
  // flag.
  events().afterDeath({});
  takeStep();
}

TEST_F(MainStory, DreamsComeOneANightAndOnlyWhenTheyAreDue) {
  begin();
  const Value dream = events().get("dream_of_home");
  EXPECT_FALSE(events().checkRun(dream));
  main::character->edit({"memory", "dreams_due"}, 7);
  // Each run must open the next page and raise the quest by one step. After seven the number that
  // is due has been reached, and the dream is refused again.
  for (int night = 1; night <= 7; ++night) {
    ASSERT_TRUE(events().checkRun(dream));
    events().run({.id = dream["id"]});
    EXPECT_EQ(events().getCurrentInfo()["episodeId"].whole(), night);
    finishEvent();
    EXPECT_EQ(main::quest->getStepId(kDreams), night);
  }
  EXPECT_FALSE(events().checkRun(dream));
}

TEST_F(MainStory, TheDeadOfAnUnplayedBattleAreMissedInItsTale) {
  begin();
  events().run({.id = "truth_smokers", .notArea = true});
  const Value& answers = events().getCurrentObj()["choiceTable"];
  // Answer 1 leads into the fight, which is then settled without being played. Answer 7 opens only
  // if those who fell in it have been remembered.
  events().choice.run(answers[1], {.episodeObj = story::getEpisode(events().getCurrentObj(), 1)});
  battle::autobattle();
  battle::close();
  EXPECT_TRUE(events().choice.check(answers[7])) << "nobody searches whom he has killed";
}

// "Recommended level" on an answer: there one wins about eight fights of ten.
TEST_F(MainStory, WhoHasTheLevelThatAnAnswerRecommendsMostlyWins) {
  // Of 20 fights 13 to 19 must be won. Winning all 20 fails too, because then the level is set too
  // high.
  constexpr int kFights = 20, kLeast = 13, kMost = 19;
  const std::vector<battle::Challenge> challenges = battle::getChallenges();
  battle::Veteran veteran;
  for (const battle::Challenge& challenge : challenges) {
    if (challenge.level == 0) continue;
    veteran.become(challenge.level);
    int wins = 0;
    for (uint64_t seed = 1; seed <= kFights; ++seed) {
      // The same seed draws the group and runs the fight, so each count of wins can be repeated.
      const battle::EnemyGroup group = challenge.meet(challenge.level, seed);
      wins += veteran.fight(group, group.record["mapId"], seed)->outcome == battle::Outcome::win;
    }
    EXPECT_TRUE(wins >= kLeast && wins <= kMost)
        << challenge.eventId.text() << " answer " << challenge.answerId.text() << ": " << wins << " of "
        << kFights;
  }
}

}  // namespace vastel
