/*
 * Drives a headless game through its shipped job table, so that a change in the content or in the
 * job code shows up as a job that stalls, pays wrongly or leaves something behind. A job goes
 * through take, which puts it in hand, and then through repeated calls of move, which looks at the
 * game's state and does the next thing needed until the job is gone from the held list. The
 * helpers share the game's global objects, so the order of calls matters: level, place and clock
 * are set before an event or job is started. Later tests leave the playing aside and check offers,
 * pay, distances and texts as data.
 */
#include <gtest/gtest.h>

#include <map>
#include <set>

#include "base/helpers.h"
#include "job_seeker.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/meeting/ending.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/season/season_event.h"
#include "services/storage/cache.h"
#include "services/texts/lists.h"
#include "wages.h"

// Plays the jobs as they ship.
namespace vastel {

using namespace seeker;

// The helpers are static and keep nothing themselves; what one of them changes in the game is what
// the next one finds.
class JobContent : public testing::Test, protected HeadlessGame {
 protected:
  // Bounds the loops that play a job or read an event, so that content which never ends does not
  // hang the test run.
  static constexpr int kMostMoves = 40;
  static constexpr Key kHome = "base_magnitogorsk";

  JobContent() : HeadlessGame(true) { beginGame(70); }
  static RandomEvent& events() { return *main::randomEvent; }
  static double money() { return main::level->getCurrency(base(kHome).getCurrencyId()); }
  // The prefix of the category picks the bar, so "halloween_boss" and "halloween_minion" both lead
  // to bar_halloween. A job with another category, or with none, is taken at kHome.
  static Base barOf(const Value& job) {
    for (const auto& [kind, bar] :
         {std::pair("halloween", "bar_halloween"), {"new_year", "bar_new_year"}, {"emba", "bar_emba"}})
      if (job["category"].text().starts_with(kind)) return base(std::string_view(bar));
    return base(kHome);
  }

  // Level and place are set anew each time, because the job played before may have changed both.
  // The check is an EXPECT, since a gtest ASSERT cannot be used in a function that returns a
  // value.
  static Value take(const Value& job) {
    become(70);
    goTo(base(kHome)["areaId"]);
    // In each price, index 1 is the currency and index 2 the amount. The exact price is handed
    // over, so a job that costs event currency can be taken without earning it first.
    for (const Value& price : job["needEventCurrency"].items())
      main::level->addCurrency(price[1], price[2].number());
    EXPECT_TRUE(JobBoard(barOf(job)).takeQuest(job));
    return jobs().getFirstInfo(job["id"]);
  }

  static void winFight() {
    // Health is restored first, so that wounds from earlier fights do not add up over a long job.
    main::character->edit("hp", 100);
    main::battle->fight().grid ? battle::win() : battle::autobattle();
    battle::close();
  }

  // The first or the last answer that gets on with it, with all that it needs but the job's own freight.
  static void answer(bool isLast) {
    const Value instance = events().getCurrentInfo();
    const Value page = story::getEpisode(events().getCurrentObj(), instance["episodeId"]);
    std::vector<Value> answers = events().episode.getChoiceList(page);
    // Answers that pause the event are dropped before the first or last is picked; choosing one
    // would put the event off instead of carrying the job on.
    std::erase_if(answers, [](const Value& one) { return one["isEventPause"]; });
    ASSERT_FALSE(answers.empty());
    const Value chosen = isLast ? answers.back() : answers.front();
    // Needs come both from the quest step and from the answer itself. The first item under the
    // needed tag is given, but only if it has a worth: worthless items are left out, so freight
    // that the job failed to hand over makes the check below fail.
    for (const Value& need :
         combine2(story::getStepNeeds(chosen, story::getQuestInfo(instance)), {chosen["need"]}).items()) {
      const Key item = main::itemlist->tag.getItemList(need[1]).at(0);
      if (main::itemlist->getWorth(main::itemlist->get(item)).number() > 0)
        main::inventory->give({.id = item, .quantity = need[2].number()}, false);
    }
    ASSERT_TRUE(events().choice.check(chosen)) << "answer " << chosen["id"].str();
    events().choice.run(chosen, {.episodeObj = page});
  }

  static void visit(const Value& instance) {
    // There are three cases: an outer stash is travelled to and must start its event by itself, an
    // instance without an area is a talk at a settlement, and an instance in any other area is run
    // directly.
    const Value place = main::location->getAll()[instance["areaId"]];
    if (checkTag(place, "outer_stash")) {
      EXPECT_NE(main::biome->getIdForXY(place["x"].number(), place["y"].number()), WATER);
      const geometry2::Point here = geometry2::pointOf(main::character->get("position"));
      const Value step =
          quests::getStepObj(jobs().table[instance["questId"]], instance["questStepId"].whole());
      // The limit of 70 holds only for steps that do not name their own coordinates in
      // addEventArea. With HUGE_VAL the comparison still runs but passes for whatever finite
      // distance comes out.
      const double most = step["addEventArea"]["x"] ? HUGE_VAL : 70;  // who goes to Ufa knows that it is far
      EXPECT_LT(
          geometry2::getDistance(here.x, here.y, place["x"].number(), place["y"].number()) * Biome::kSide,
          most);
      goTo(place["id"]);
      ASSERT_TRUE(events().checkResumeCurrent()) << "nothing happens at its place";
      return;
    }
    if (!instance["areaId"]) {
      const Base there = base(instance["baseId"]);
      goTo(there["areaId"]);
      // The talk has to be among those the settlement offers for this npc; running the event
      // straight away would hide a talk that the player could not reach.
      const auto talks = there.getEventInfoList(events().get(instance["eventId"], "npcId"));
      ASSERT_TRUE(
          std::ranges::any_of(talks, [&](const Conversation& talk) { return talk.info == instance; }));
    }
    events().run({.id = instance["eventId"], .info = instance, .notArea = true});
  }

  // Meets a group that roams the country and has such a unit in it.
  static void hunt(Key tag) {
    // The group is found by looking for its name inside the unit's tag, and the first match in
    // this order wins.
    for (const Key group : {Key("rat"), Key("dog"), Key("wolf"), Key("boar"), Key("bandit")})
      if (tag.text().find(group.text()) != std::string::npos)
        return battle::meetEnemyGroup({.groupId = group});
    FAIL() << "nobody is known as " << tag.text();
  }

  // Does the one next thing that a job asks.
  static void move(const Value& info, bool isLast) {
    // The order below is the priority: an open fight comes before a running event, that before a
    // waiting one, and those before the needs of the step. Each of the earlier cases returns, so
    // one call makes one move and the caller can count or interrupt them.
    const Value next = quests::getStepObjNext(jobs().table[info["questId"]], info["stepId"].whole());
    if (main::battle->fight().enemy) return winFight();
    if (events().checkResumeCurrent()) return answer(isLast);
    if (const Value instance = events().getEventForQuest(info["id"])) return visit(instance);
    for (const Value& talk : base(kHome)["npcEventList"].items())
      if (events().get(talk, "questId") == info["questId"])
        return events().run({.id = talk, .baseId = kHome, .questId = info["questId"], .notArea = true});
    // Once the counters are met no more is hunted, and control falls through to verifyQuestAll,
    // which moves the job on.
    if (next["needKillUnit"] && !quests::checkCounters(info, next)) return hunt(next["needKillUnit"][1]);
    if (next["needBuyerSell"])
      jobs().updateStepList({.buyerSellList = Value::list({Value::list({"buyer", "tea", 20})})});
    // Moves the character's clock on by one day, 24 * 3600 seconds. This and the needs around it
    // do not return, so a step may have several of them met in the same move.
    if (next["needQuestDay"]) main::character->edit("seconds", 86'400, "+");
    if (next["isNeedParentBase"]) goTo(base(info["baseId"])["areaId"]);
    main::quest->verifyQuestAll();
  }

  static void finish(const Value& info) {
    // The job is over when its id is no longer found. The ASSERT leaves only this function, so a
    // caller goes on unless it checks for fatal failures itself.
    for (int moves = 0; jobs().getQuestInfo(info["id"]); ++moves) {
      ASSERT_LT(moves, kMostMoves) << info["questId"].str();
      move(info, false);
    }
  }

  // Reads the running event to its end.
  static void readOn() {
    // Reaching the cap here ends the reading without a failure; it is for the caller's next
    // expectations to notice an event that is still open.
    for (int pages = 0; events().checkResumeCurrent() && pages < kMostMoves; ++pages) answer(false);
  }

  // The clock must be set before the season is fetched and started, as a season depends on the
  // time.
  static Season begin(Key seasonId, int64_t serverTime) {
    engine::setEpochSeconds(serverTime);
    const Season season = main::seasonEvent->getSeason(seasonId);
    season.start();
    return season;
  }

  // Looks for traces in each place a job can leave them: held jobs, a running event, stashes on
  // the map, events bound to a job by a numeric questObjId, and freight in the inventory.
  static void expectNothingLeft() {
    EXPECT_TRUE(jobs().getHaveInfoList().empty());
    EXPECT_FALSE(events().checkResumeCurrent());
    EXPECT_EQ(main::character->get("outerStashList").length(), 0);
    for (const Value& instance : events().getHaveInfoList()) EXPECT_FALSE(instance["questObjId"].isNumber());
    for (const Key freight : {"passenger", "supply_crate", "delivery_crate", "take_stash_crate",
                              "place_stash_crate", "comrade_stuff"})
      EXPECT_EQ(main::inventory->getItemCountAll(freight), 0) << freight.text();
  }
};

TEST_F(JobContent, EveryJobIsPlayedToEachOfItsEndsAndCanBeGivenUp) {
  for (const Value& job : story::inOrder(jobs().table)) {
    SCOPED_TRACE(job["id"].str());
    std::set<int> ends;
    // Two passes, one with the first answer throughout and one with the last, reach both branches
    // of a job that forks.
    for (const bool isLast : {false, true}) {
      const Value info = take(job);
      // Read after the job is taken, so that the difference at the end is the reward alone and not
      // what taking it brought in.
      const double before = money();
      for (int moves = 0; jobs().getQuestInfo(info["id"]); ++moves) {
        ASSERT_LT(moves, kMostMoves) << "stuck at step " << info["stepId"].str();
        const QuestDescription told = jobs().getDescription(job, {.info = info});
        EXPECT_EQ(told.text.find("_text"), std::string::npos);
        // A fatal failure inside move would only leave move; the wrapper makes it end the test
        // too, instead of repeating it until the cap.
        ASSERT_NO_FATAL_FAILURE(move(info, isLast));
      }
      // The handle is still read after the job has left the held list: it keeps the last step and
      // whether the job failed.
      ends.insert(info["stepId"].whole());
      const Value result = info["isFailed"] ? jobs().getFailInfo(job, info) : jobs().getRewardInfo(job, info);
      EXPECT_EQ(money() - before, result["addCurrency"][2].number());
      // A job that has a category and did not fail must bring something, either money or season
      // experience.
      EXPECT_TRUE(info["isFailed"] || !job["category"] || money() > before || result["addSeasonExp"]);
      expectNothingLeft();
    }
    // A trip has two of its three ends; everything else has but as many as there are ways.
    const bool hasTwo = quests::getStepObjNextList(job, 1).size() > 1;
    // Without a fork both passes stop at the same step, and the set keeps one entry.
    EXPECT_EQ(ends.size(), hasTwo ? 2u : 1u);
    jobs().cancel(take(job));
    expectNothingLeft();
  }
}

TEST_F(JobContent, TheReapersLedgerIsPlayedFromHisTableToHisHoliday) {
  const auto step = [] { return main::quest->getStepId("halloween2022"); };
  goTo(base(kHome)["areaId"]);
  events().run({.id = "halloween_reaper", .notArea = true});
  while (events().checkResumeCurrent()) ASSERT_NO_FATAL_FAILURE(answer(false));
  ASSERT_EQ(step(), 1);

  // His advance pays for the first contract, and his errands for all the others.
  const JobBoard bar(base("bar_halloween"));
  // The story moves by one step when a contract is taken and by another when it is finished. From
  // step 1 to the 23 expected below that makes 22 steps, or 11 contracts.
  int errands = 0, expected = 1;
  for (const Key category : {"halloween_boss", "halloween_minion"})
    for (const Value& job : jobs().getOfferList({.category = category})) {
      SCOPED_TRACE(job["id"].str());
      // Errands are played only until the contract can be afforded; the cap of 100 keeps an errand
      // that pays nothing from looping for ever.
      for (; !bar.checkTakeQuest(job) && errands < 100; ++errands) finish(take(jobs().table["undertaker"]));
      ASSERT_TRUE(bar.takeQuest(job));
      EXPECT_EQ(step(), ++expected);
      // At the first contract expected is 2, so this demands that no errand was needed for it.
      EXPECT_TRUE(expected > 2 || errands == 0);
      finish(jobs().getFirstInfo(job["id"]));
      EXPECT_EQ(step(), ++expected);
      EXPECT_GE(main::inventory->getItemCountAll(job["rewardList"][1]["give"][1][1]), 1);
      EXPECT_FALSE(bar.checkTakeQuest(job));
    }
  EXPECT_EQ(step(), 23);
  EXPECT_LT(errands, 60);  // ten days of the three weeks
}

TEST_F(JobContent, AKillAtAnyMomentNeitherLosesThePayNorDoublesIt) {
  // The upper bound starts at the cap and shrinks once the length of the job is known. If a job
  // takes 6 moves, the round with killedAt 6 sees it end, sets moves to 6 and is the last, and so
  // the kill right after the payment is tried as well.
  for (const Key id : {"bandit_camp", "order"})
    for (int killedAt = 1, moves = kMostMoves; killedAt <= moves; ++killedAt) {
      SCOPED_TRACE(id.text() + " " + std::to_string(killedAt));
      const double before = money();
      // The id is kept apart because the job has to be looked up again after the relaunch.
      const Value taken = take(jobs().table[id]), number = taken["id"];
      const double pay = jobs().getRewardInfo(jobs().table[id], taken)["addCurrency"][2].number();
      // Puts the taken job into the save, so that even a kill after the first move finds it there.
      main::game->saveNow();
      int made = 0;
      for (; made < killedAt && jobs().getQuestInfo(number); ++made) {
        engine::advance(1);
        move(jobs().getQuestInfo(number), false);
      }
      if (!jobs().getQuestInfo(number)) moves = made;
      kill();
      launch();
      main::game->start();
      engine::advance(3000);
      // Plays whatever the relaunched game still holds. If the job was already finished this does
      // nothing, and the pay must have been counted exactly once.
      for (made = 0; jobs().getQuestInfo(number) && made < kMostMoves; ++made)
        move(jobs().getQuestInfo(number), false);
      EXPECT_EQ(money() - before, pay);
      expectNothingLeft();
    }
}

TEST_F(JobContent, ADeathAtItsPlaceLeavesAJobWaitingAndSpoilsStayWhenThePlaceGoes) {
  const Value info = take(jobs().table["ambush"]);
  for (int moves = 0; moves < 2; ++moves) move(info, false);
  battle::death();
  engine::advance(5000);
  ASSERT_TRUE(jobs().getFirstInfo("exp_recovery"));
  const Value instance = events().getEventForQuest(info["id"]);
  ASSERT_TRUE(instance);
  goTo(instance["areaId"]);
  // The piano is laid down at the place itself, to see that it outlives the change of the area
  // into a camp.
  main::inventory->putItemTo({.id = "piano", .quantity = 1});
  // Goes on until a way has been recorded and the event's pages are closed, since the area is
  // examined only after both.
  while (!jobs().getQuestInfo(info["id"])["keyTable"]["way"] || events().checkResumeCurrent())
    move(info, false);
  EXPECT_EQ(main::inventory->getDropCount("piano"), 1);
  EXPECT_EQ(main::cache->get("area", "areaType").whole(), CAMP);
}

TEST_F(JobContent, TheNewYearIsPlayedFromItsPrologueToItsLastHelper) {
  // Unix seconds, six and a half days before the turn of the year in UTC.
  constexpr int64_t kLateDecember = 1'798'200'000;
  const Season season = begin("new_year", kLateDecember);
  events().run({.id = "new_year_prologue", .notArea = true});
  readOn();
  EXPECT_EQ(main::inventory->getItemCount("frost_armor"), 1);
  const JobBoard board(season.getBaseNpc());
  EXPECT_TRUE(board.checkTakeQuest(season.getContractObjList().front())) << "the first is on the house";
  EXPECT_EQ(main::quest->getStepId("new_year2022"), 1);
  season.verifyEventAll();
  // The list is taken before the first errand is finished, because finishing one removes it from
  // the held jobs.
  const std::vector<Value> errands = jobs().getHaveInfoList({.category = "new_year"});
  ASSERT_FALSE(errands.empty());
  for (const Value& errand : errands) finish(errand);
  // Checked before the contracts are taken, since take hands out event currency itself and would
  // hide errands that bring too little.
  EXPECT_GE(main::level->getCurrency("ny_balls"), 20);
  EXPECT_GT(season.getExp(), 0);

  for (const Value& contract : season.getContractObjList()) finish(take(contract));
  // The helpers' screen must stay shut after the contracts and open only through the closing event
  // visited next.
  EXPECT_FALSE(season.checkNeedUI("ui_minion"));
  visit(events().getEventForQuest("new_year2022"));
  readOn();
  EXPECT_TRUE(season.checkNeedUI("ui_minion"));
  for (const SeasonDailyData& helper : season.getDailyDataList()) {
    finish(take(helper.obj));
    EXPECT_TRUE(season.takeDailyReward(helper.id)) << helper.id.text();
  }
  EXPECT_EQ(main::quest->getStepId("new_year2022"), 24);
}

TEST_F(JobContent, TheBiologistBringsHisLaboratoryWhereAskedAndHasAWordForEveryStep) {
  const auto hasLaboratory = [](Key baseId) {
    return std::ranges::any_of(base(baseId).getWorkshopObjList(),
                               [](const Value& workshop) { return workshop.has("isLaboratory"); });
  };
  const auto talkAt = [](Key baseId) {
    goTo(base(baseId)["areaId"]);
    events().run({.id = "emba_introman", .baseId = baseId, .notArea = true});
    readOn();
    // The settlement is refreshed after the talk, so that its workshops are looked at in their new
    // state.
    main::baseNpc->updateObj(base(baseId));
  };
  const Season season = begin("emba_event", 1'780'000'000);
  readOn();
  EXPECT_FALSE(hasLaboratory("base_tver"));
  talkAt("base_tver");
  // Both settlements are checked after each talk: the laboratory has to move, not to be doubled.
  EXPECT_TRUE(hasLaboratory("base_tver") && !hasLaboratory("base_omsk"));
  talkAt("base_omsk");
  EXPECT_TRUE(hasLaboratory("base_omsk") && !hasLaboratory("base_tver"));
  EXPECT_EQ(season.getHintData().target.str(), "base_omsk");

  std::set<std::string> hints;
  // The steps are set directly instead of being played, so this covers the hints alone. The 53
  // steps share 36 different texts, and a hint that is added or merged changes that count.
  for (int step = 1; step <= 53; ++step) {
    main::quest->getInfo("project_emba").set("stepId", step);
    const SeasonHint hint = season.getHintData();
    EXPECT_TRUE(hint.npcObj && !hint.text.empty()) << step;
    hints.insert(hint.text);
  }
  EXPECT_EQ(hints.size(), 36u);
}

TEST_F(JobContent, EveryBoardIsFullAtEveryLevelAndHasAChoice) {
  for (const Base& bar : main::baseNpc->getBaseList()) {
    if (!bar["areaId"] || bar["notBarQuest"]) continue;
    bar.makeObjInfo();
    for (int level = bar["questLevelLimit"][1].whole(1); level <= 100; ++level) {
      SCOPED_TRACE(bar["id"].str() + " at level " + std::to_string(level));
      become(level);
      // Empties the stored board, so that jobs listed for the level before have no part in this
      // one.
      bar.getObjInfo().set("questList", {});
      // The least numbers add up to 17 offers for the five places on a board, which leaves room
      // for a choice in each category.
      for (const auto& [category, least] :
           {std::pair("order", 3u), {"travel", 4u}, {"fight", 6u}, {"base_quest", 4u}})
        ASSERT_GE(jobs().getOfferList({.baseId = bar.id(), .category = category}).size(), least) << category;
      for (const Value& job : jobs().getOfferList({.baseId = bar.id()}))
        ASSERT_LE(job["reputationLevel"].whole(), bar.getReputationList().length()) << job["id"].str();
      JobBoard(bar).resetQuestAll();
      ASSERT_EQ(JobBoard(bar).getQuestList().length(), 5);
    }
  }
}

TEST_F(JobContent, OrdersPayMoreThanTheirGoodsAreWorthButNotFourTimesAsMuch) {
  // The loop condition also skips jobs that generate no goods. For the others the goods are drawn
  // anew at each level, as both goods and pay may change with it.
  for (const auto& [id, job] : jobs().table)
    for (int level = job["level"].whole(1); job["generateItemTable"] && level <= 100; ++level) {
      const Value offer = jobs().newInfoObj(job, {.level = level, .notUniqueId = true});
      const Value& goods = offer["generateItemTable"]["goods"];
      ASSERT_TRUE(main::itemlist->get(goods[1])) << id.text() << " at level " << level;
      const double worth =
          main::itemlist->getWorth(main::itemlist->get(goods[1])).number() * goods[2].number();
      // The pay is turned from currency into worth, so that it can be compared with the goods in
      // the same unit.
      const double pay =
          jobs().getRewardInfo(job, offer)["addCurrency"][2].number() * Base().getCurrencyWorth();
      ASSERT_TRUE(worth < pay && pay < 4 * worth)
          << id.text() << " at level " << level << ": " << pay << " for " << worth;
    }
}

TEST_F(JobContent, PayFollowsTheWayAndTheDanger) {
  // Worth is divided by hours, and fights have a higher band than the rest. A worth of 45 over 3
  // hours gives 15, which is right for a fight but too much for another job.
  for (const wages::Wage& job : wages::ofJobs(base(kHome), 30)) {
    const double pay = job.worth / job.hours;
    const auto [least, most] = job.isFight ? std::pair(10, 18) : std::pair(6, 12);
    EXPECT_TRUE(least <= pay && pay <= most) << job.id.text() << " pays " << pay << " an hour";
  }
}

// Their experience follows the level at which one comes there, so what they pay has to keep up with it.
TEST_F(JobContent, ASideQuestPaysAsWellInTheEastAsOnTheCoast) {
  const std::vector<wages::Wage> ends = wages::ofSideQuests();
  // Keeps the loop below from passing on a list that is empty or has lost some of its quests.
  EXPECT_GE(ends.size(), 28u);
  // Worth is held against experience: for 1000 experience it must lie between 300 and 900, both
  // ends excluded.
  for (const auto& [id, km, hours, isFight, worth, exp] : ends)
    EXPECT_TRUE(0.3 * exp < worth && worth < 0.9 * exp) << id.text() << ": " << worth << " for " << exp;
}

TEST_F(JobContent, AJobThatComesWithALevelIsNotFarFromWhereOneIsThen) {
  constexpr double kFar = 600;  // km
  // Where the main story has led by then.
  const std::map<int, Key> onTheWay = {
      {15, "base_leningrad"},   {26, "base_tula"}, {32, "base_arzamas"},     {48, "base_izhevsk"},
      {49, "base_chelyabinsk"}, {62, "base_omsk"}, {68, "base_krasnoyarsk"}, {75, "base_irkutsk"}};
  for (int level = 1; level <= main::level->getAll().count(); ++level) {
    const Value& job = main::level->get(level, "addBarQuest");
    if (!job) continue;
    // Finds the first stop at this level or later: level 20 gives base_tula, listed at 26, and
    // level 48 gives base_izhevsk. Past 75 there is none, and the assertion stops the test before
    // the end iterator is read.
    const auto next = onTheWay.lower_bound(level);
    ASSERT_NE(next, onTheWay.end()) << "at level " << level << " there is no settlement any more";
    EXPECT_LT(base(next->second).getDistanceBetweenBase(base(job[3])), kFar) << "at level " << level;
  }
}

TEST_F(JobContent, EveryJobHasItsWords) {
  for (const std::string language : {"ru", "en"}) {
    // Both languages are checked against the job table, so a new job needs a name and a text in
    // each of them.
    const Value texts = shippedTexts(language)["barQuest"];
    for (const auto& [id, job] : jobs().table)
      EXPECT_TRUE(texts[id]["name"] && texts[id]["text"]) << id.text();
  }
}

}  // namespace vastel
