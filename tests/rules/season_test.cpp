/*
 * Plays yearly feasts through in a headless game: their dates, contracts, jobs that turn up, daily
 * helpers, gifts and artefact levels, then what is left of older feasts. The fixture defines a
 * small feast of its own; a test starts it with begin(), moves the clock and reads the outcome
 * through the Season handle and the objects in main. Moving the clock does not yet open or close a
 * feast: tick50(), openUI() or a start of the game has to act on the new time. For that reason the
 * order of at(), verifyAt() and begin() matters in each test.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <ctime>

#include "../fixture.h"
#include "base/constants.h"
#include "base/helpers.h"
#include "base/list_text.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/battle/battle.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/season/new_year.h"
#include "rules/season/old_events.h"
#include "rules/season/season_event.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel {
namespace {

// The text is the inside of a table without its outer braces, so a record is written as its bare
// fields: "halloween= 2" becomes {halloween= 2}.
Value written(const std::string& text) { return readList("return {" + text + "}").value; }

// timegm() reads the date as UTC, so the result does not depend on the time zone of the machine
// that runs the tests. The format must match in full, seconds included.
int64_t secondsAt(const char* text) {
  std::tm date{};
  strptime(text, "%Y-%m-%d %H:%M:%S", &date);
  return timegm(&date);
}

// A survivor of level 50, and a small feast of May with two contracts, a helper and a job that turns up.
class SeasonTest : public testing::Test, protected HeadlessGame {
 protected:
  // The game is started first, since the records and the survivor's levels are put into the
  // objects of the running game. Each job has an empty first step and a second one that completes
  // it unchecked, and pays one wood, which would show up in the wood counts below.
  SeasonTest() {
    main::game->start({.isNew = true, .hardId = "easy"});
    for (const Key level : {Key("level"), Key("levelMax")}) main::level->editHeroValue(level, 50);
    for (const std::string job : {R"(id= "first", isDisposable= true)", R"(id= "second", isDisposable= true)",
                                  R"(id= "helper", isDisposable= true)", R"(id= "errand", category= "may")",
                                  R"(id= "plain", category= "order")"})
      main::barQuest->init(written(job + R"(, stepList= {{}, {notCheckStep= true, isComplete= true}},
          rewardList= {{give= {{"wood", 1}}}})"));
    main::quest->init(written(R"(id= "tale", stepList= {{}, {notCheckStep= true, isComplete= true}})"));
    // The level limits are chosen around the survivor's 50: "soaps" yields soap and not nails, and
    // "too_good", which asks for 51, yields nothing at all.
    main::seasonEvent->gift.initList(written(R"({id= "logs", slotList= {{{"wood", 2}}}},
        {id= "soaps", slotList= {{{"soap", 1, 1, level= {10, 50}}, {"nail", 1, 9, level= 51}}}},
        {id= "too_good", slotList= {{{"nail", 1, 1, level= 51}}}})"));
    // Its four levels begin at 0, 10, 20 and 40 exp. Only the second has a giftList, so the others
    // fall back on usualGiftList. "gone" in the choices names no gift that exists, which tests
    // that such entries are left out.
    may = Season(
        main::seasonEvent->init(written(R"(id= "may", level= 10, uiId= "emba_main", baseId= "bar_halloween",
        dateStart= {month= 5, day= 1, hour= 0}, dateEnd= {month= 5, day= 9, hour= 23, min= 59, sec= 59},
        removeQuestOnStart= {"tale"}, setQuestStep= {{"tale", 1}},
        contractDataList= {{id= "first", isHalloweenImages= true}, {id= "second", isHalloweenImages= true}},
        dailyDataList= {{id= "helper", eventForReward= {need= {{"soap", 1, true}}, give= {{"ny_cookie", 7}}}}},
        questCategoryId= "may", questLimit= 3, questGenerateLimit= 2, questAddTime= 600, questRemoveTime= 7200,
        questRemoveDistanceKm= 50, usualGiftList= {{"logs"}},
        levelList= {{exp= 0}, {exp= 10, giftList= {{"soaps", 2}}}, {exp= 20, choiceGiftList= {{"gone"}, {"too_good"}}},
          {exp= 40, choiceGiftList= {{"gone"}, {"logs", 3}, {"soaps"}}}})")));
    // The second day of the feast, yet it is not running: begin() or openUI() must still start it.
    at("2027-05-02 10:00:00");
  }

  // Sets the device's clock and the game server's time to the same moment. The server's time is in
  // milliseconds, hence the factor of 1000. A test that needs the two to differ sets them itself.
  static void at(const char* date) {
    engine::setEpochSeconds(secondsAt(date));
    main::multiplayer->timeController.setGameServerTime(static_cast<double>(secondsAt(date)) * 1000);
  }
  void verifyAt(const char* date) {
    at(date);
    main::seasonEvent->tick50();
  }
  // openUI() is the tap that starts the feast, and the tick after it hands out the first jobs.
  // With questGenerateLimit= 2 the survivor then holds two errands.
  void begin() {
    may.openUI();
    main::seasonEvent->tick50();
  }
  static Season season(Key id) { return main::seasonEvent->getSeason(id); }
  static void take(Key job) { main::barQuest->addQuest({.id = job, .baseId = "bar_halloween"}); }
  // Takes the job only if none is held, so a job handed out by the feast is completed as it is. Of
  // several it completes just the first, which leaves the second errand in hand.
  static void finish(Key job) {
    if (!main::barQuest->getFirstInfo(job)) take(job);
    main::barQuest->complete(main::barQuest->getFirstInfo(job));
  }
  static size_t held(Key job) { return main::barQuest->getHaveInfoList({.questId = job}).size(); }
  static double count(Key item) { return main::inventory->getItemCountAll(item); }

  Season may;
};

// The cases stand on both sides of each border, to the second. The new year's feast runs across
// the change of the year, and Easter moves: on 29 April it has just opened in 2027, while in 2028
// it is over by the 27th. An unknown id is simply off.
TEST_F(SeasonTest, TheFeastsComeBackEveryYear) {
  const std::tuple<const char*, const char*, bool> cases[] = {
      {"halloween", "2031-10-19 23:59:59", false}, {"halloween", "2031-10-20 00:00:00", true},
      {"halloween", "2031-11-10 23:59:59", true},  {"halloween", "2031-11-11 00:00:00", false},
      {"new_year", "2027-12-31 23:59:59", true},   {"new_year", "2028-01-01 00:00:00", true},
      {"new_year", "2028-01-21 00:00:00", false},  {"emba_event", "2040-07-01 12:00:00", true},
      {"easter", "2027-04-28 23:59:59", false},    {"easter", "2027-04-29 00:00:00", true},
      {"easter", "2028-04-16 12:00:00", true},     {"easter", "2028-04-27 00:00:00", false},
      {"unknown", "2028-04-16 12:00:00", false}};
  for (const auto& [id, date, isOn] : cases) {
    at(date);
    EXPECT_EQ(season(Key(id)).checkDate(), isOn) << id << " " << date;
  }
}

// The new multiplayer object has no server time, so only the device says that it is 25 October.
// That must neither close the feast of May nor open Halloween. The date condition of a craft is
// looser: it does go by the device's clock, so Halloween counts as on and Easter as off.
TEST_F(SeasonTest, TheDevicesClockNeitherStartsNorStopsOne) {
  begin();
  main::multiplayer.make();  // which has heard no time
  engine::setEpochSeconds(secondsAt("2027-10-25 12:00:00"));
  ASSERT_FALSE(main::server->getTime());
  // A copy is needed because the info itself is the live record, which would agree with itself
  // after any change.
  const Value before = may.getObjInfo().copy();
  main::seasonEvent->tick50();
  season("halloween").openUI();
  EXPECT_TRUE(may.getObjInfo().sameAs(before));
  EXPECT_FALSE(season("halloween").getObjInfo());
  EXPECT_TRUE(main::craft->check(
      {.event = written(R"(needSeasonDate= {{"halloween"}, {"easter", isInvert= true}})")}));
}

// The feast asks for level 10, and levelMax is what counts: at 9 the tap does nothing, at 10 it
// starts the feast, sets the step of "tale" and gives the first usual gift. After the last day,
// before any tick, the feast is still described but has no end date to show.
TEST_F(SeasonTest, ATapStartsItForThoseWhoAreOldEnough) {
  main::level->editHeroValue("levelMax", 9);
  EXPECT_EQ(may.checkWarningUI().code, Season::Warning::cannotStart);
  may.openUI();
  EXPECT_FALSE(may.getDescription());
  main::level->editHeroValue("levelMax", 10);
  begin();
  EXPECT_EQ(screens().opened.back().id, Key("emba_main"));
  EXPECT_EQ(main::quest->getStepId("tale"), 1);
  EXPECT_EQ(may.getGiftQuantity("logs"), 1);
  at("2027-05-10 00:00:00");
  EXPECT_EQ(may.checkWarningUI().code, Season::Warning::isOver);
  EXPECT_EQ(may.getDescription()->dateEndShortText, "");
}

// The end removes the errands through questCategoryId, "second" as a contract and "tale" through
// the quest settings. A job of another category and the feast's money stay with the survivor.
TEST_F(SeasonTest, ItsEndTakesOnlyWhatBelongsToIt) {
  begin();
  finish("first");
  take("second");
  take("plain");
  main::level->setCurrency("ny_cookie", 5);
  ASSERT_EQ(held("errand"), 2u);
  verifyAt("2027-05-10 00:00:00");
  EXPECT_FALSE(may.getObjInfo());
  EXPECT_EQ(held("errand") + held("second"), 0u);
  EXPECT_FALSE(main::quest->getInfo("tale"));
  EXPECT_EQ(held("plain"), 1u);
  EXPECT_EQ(main::level->getCurrency("ny_cookie"), 5);
  // A screen that is still open asks in vain.
  may.takeGift();
  may.spendChoiceGift(1, 1);
  EXPECT_FALSE(may.takeDailyReward("helper"));
  EXPECT_FALSE(may.getObjInfo());
}

// Closing must keep enough to restore the feast when the clock comes right again. The test builds
// up exp, a finished and a running contract, a quest step beyond the first and a place on the map,
// and expects all of it back after each wrong date.
TEST_F(SeasonTest, AClockThatIsWrongForAnEveningEndsNoFeast) {
  begin();
  may.addExp(15);
  finish("first");
  take("second");
  main::quest->addQuest({.id = "tale", .stepId = 2});
  // The place is tied to the job "second", so it has to vanish and return together with it.
  main::randomEvent->createEventArea(written(R"("halloween_reaper", isCreateLocation= true, range= {5, 9})"),
                                     main::barQuest->getFirstInfo("second"), 1);
  const auto places = [] { return main::character->get("outerStashList").length(); };
  ASSERT_EQ(places(), 1);
  // The last line looks up the place by the areaId of the event's info: restoring both is not
  // enough if they no longer point to each other.
  const auto expectAll = [&](const char* when) {
    EXPECT_EQ(may.getExp(), 15) << when;
    EXPECT_EQ(may.getContractLevel(), 2) << when;
    EXPECT_EQ(held("second"), 1u) << when;
    EXPECT_EQ(main::quest->getStepId("tale"), 2) << when;
    EXPECT_EQ(main::randomEvent->getHaveInfoList().size(), 1u) << when;
    EXPECT_EQ(places(), 1) << when;
    EXPECT_TRUE(main::location->get(main::randomEvent->getHaveInfoList()[0]["areaId"])) << when;
  };
  // The third date lies within the days of the feast, but in another year. It must close this one
  // just like the others.
  for (const char* wrong : {"2000-01-01 00:00:00", "2028-01-01 10:00:00", "2028-05-03 10:00:00"}) {
    verifyAt(wrong);
    EXPECT_FALSE(may.getObjInfo() || held("second") || places()) << "closed in " << wrong;
    verifyAt("2027-05-03 10:00:00");
    expectAll(wrong);
  }
  // Here the feast of 2028 is really begun and gets a job of its own. Back in 2027 that job has to
  // go and the older progress has to return, so progress is kept by the year it belongs to.
  at("2028-05-03 10:00:00"), begin();
  EXPECT_EQ(may.getContractLevel(), 0) << "another year's feast";
  take("first");
  verifyAt("2027-05-03 11:00:00");
  expectAll("a tap in the wrong year");
  EXPECT_EQ(held("first"), 0u);
}

// The save still holds last year's running feast. Loading it a year later must drop that state,
// even one second after the new feast has opened, and the new one waits for a tap. From then on
// the passing days must not reset it again.
TEST_F(SeasonTest, WhoComesBackAfterAYearBeginsOnTheFirstDay) {
  begin();
  finish("first");
  main::game->saveNow();
  for (const char* day : {"2028-04-30 12:00:00", "2028-05-01 00:00:01"}) {
    at(day);
    main::game->start({});
    EXPECT_FALSE(may.getObjInfo()) << day;
  }
  begin();
  may.addExp(15);
  take("first");
  for (const char* day : {"2028-05-02 00:00:02", "2028-05-04 10:00:00"}) {
    verifyAt(day);
    EXPECT_EQ(std::pair(may.getExp(), held("first")), std::pair(15.0, size_t{1})) << day;
  }
}

// One event hangs on the feast's quest through questObjId, the other on the feast itself through
// seasonEventId. stop() has to end both and also clear the survivor's current randomEventId.
TEST_F(SeasonTest, AStoryDoesNotGoOnAfterItsFeast) {
  begin();
  Value place = main::randomEvent->newInfoObj("celebrate_new_year");
  main::randomEvent->addInfo(place.set("questObjId", "tale"));
  main::randomEvent->run({.id = "halloween_reaper", .seasonEventId = "may", .notArea = true});
  may.stop();
  EXPECT_TRUE(main::randomEvent->getHaveInfoList().empty());
  EXPECT_FALSE(main::character->get("randomEventId"));
}

// No tick ever sees the feast's end here: each year begins with the last one still open, its
// contracts done, 15 exp gained and "tale" at step 2. All of that must be back at the start.
// Without the reset of the marks for disposable jobs, "first" could be done in one year only.
TEST_F(SeasonTest, NextYearAllIsToDoAgainEvenIfTheGameSleptMeanwhile) {
  for (const std::string year : {"2027", "2028", "2029"}) {
    const std::string date = year + "-05-02 10:00:00";
    verifyAt((year + "-05-01 10:00:00").c_str());  // a day in which the clock proves right
    at(date.c_str());
    begin();
    EXPECT_EQ(may.getContractLevel(), 0) << date;
    EXPECT_EQ(may.getLevel(), 1);
    EXPECT_EQ(main::quest->getStepId("tale"), 1);
    // The second contract shows as closed until the first is finished. Once taken it shows
    // shield_empty2, while the finished one shows shield_boss1.
    EXPECT_EQ(may.getContractDataList()[0].image.text(), "shield_contract");
    EXPECT_EQ(may.getContractDataList()[1].image.text(), "shield_closed2");
    finish("first");
    take("second");
    may.addExp(15);
    main::quest->addQuest({.id = "tale", .stepId = 2});
    EXPECT_EQ(may.getContractLevel(), 2);
    EXPECT_EQ(may.getContractDataList()[0].image.text(), "shield_boss1");
    EXPECT_EQ(may.getContractDataList()[1].image.text(), "shield_empty2");
  }
}

// Two seconds pass, but the calendar year changes. Were the feast told apart by the year of the
// current date, this tick or the tap would take it for a new one and wipe the mark of the finished
// job.
TEST_F(SeasonTest, TheYearsEndIsInTheMiddleOfTheNewYear) {
  at("2027-12-31 23:59:59");
  season("new_year").start();
  main::character->edit({"barQuestDisposable", "toy_story"}, 1);
  verifyAt("2028-01-01 00:00:01");
  season("new_year").openUI();
  EXPECT_TRUE(season("new_year").getObjInfo());
  EXPECT_TRUE(main::character->get("barQuestDisposable", "toy_story"));
}

// A period of 36000 seconds gives slots at 00:00, 10:00 and 20:00 of each day. The slot of 20:00
// is used up at 06:00 the next morning, and the new one is then counted from that day's midnight,
// not from 06:00. The last case sets the clock back, which moves the slot back too.
TEST_F(SeasonTest, PeriodsAreCountedFromMidnight) {
  may.record.set("questRefreshTime", 36000);
  begin();
  for (const auto& [now, slot] : {std::pair{"2027-05-02 21:00:00", "2027-05-02 20:00:00"},
                                  {"2027-05-03 05:59:59", "2027-05-02 20:00:00"},
                                  {"2027-05-03 06:00:00", "2027-05-03 00:00:00"},
                                  {"2027-05-01 12:00:00", "2027-05-01 10:00:00"}}) {
    verifyAt(now);
    EXPECT_EQ(may.getObjInfo()["timeQuestUpdate"].number(), secondsAt(slot)) << now;
  }
}

// With questAddTime= 600 an errand finished at 10:00:00 is replaced at 10:10:00, one second after
// the first check. That is the third of the day, so questLimit= 3 leaves the next gap open at
// 11:00. At 12:10 the remaining errand has reached the 7200 seconds of questRemoveTime and is
// replaced in spite of the limit. Midnight starts a new count.
TEST_F(SeasonTest, JobsTurnUpByTheClockAndWithinTheQuota) {
  begin();
  finish("errand");
  verifyAt("2027-05-02 10:09:59");
  EXPECT_EQ(held("errand"), 1u);
  EXPECT_EQ(may.getGenerateQuestTime(), 1);
  verifyAt("2027-05-02 10:10:00");
  finish("errand");
  verifyAt("2027-05-02 11:00:00");
  EXPECT_EQ(held("errand"), 1u) << "three a day";
  verifyAt("2027-05-02 12:10:00");
  EXPECT_EQ(main::barQuest->getFirstInfo("errand")["timeAdd"].number(), secondsAt("2027-05-02 12:10:00"))
      << "a stale one gives its place back";
  verifyAt("2027-05-03 00:00:00");
  EXPECT_EQ(held("errand"), 2u);
}

// The times noted on the 9th lie six days ahead once the clock is back on the 3rd. The wait must
// then be counted anew from the present, 600 seconds, instead of lasting until the 9th comes
// round.
TEST_F(SeasonTest, AClockThatWasSetBackHoldsUpNoJob) {
  at("2027-05-09 10:00:00");
  begin();
  for (int count = 0; count < 2; ++count) finish("errand");
  verifyAt("2027-05-03 10:00:00");
  EXPECT_EQ(held("errand"), 0u);
  verifyAt("2027-05-03 10:10:00");
  EXPECT_EQ(held("errand"), 1u);
}

// The failed attempt without soap must not use up the day, or the next one with soap would be
// refused. A day ends at midnight and not after 24 hours. Two payments of 7 make the 14 cookies.
TEST_F(SeasonTest, AHelperPaysOnceADayAndIsMarkedOnlyWhenHeHas) {
  begin();
  EXPECT_FALSE(may.checkTakeDailyReward("helper"));
  finish("helper");
  EXPECT_FALSE(may.takeDailyReward("helper")) << "without soap";
  main::inventory->add({.id = "soap", .quantity = 5});
  EXPECT_TRUE(may.takeDailyReward("helper"));
  verifyAt("2027-05-02 23:59:59");
  EXPECT_FALSE(may.takeDailyReward("helper"));
  verifyAt("2027-05-03 00:00:00");
  EXPECT_TRUE(may.takeDailyReward("helper"));
  EXPECT_EQ(main::level->getCurrency("ny_cookie"), 14);
}

// The first 100 exp must be lost, for the feast is not running yet. The next 30 reach the third
// level, halfway from 20 to 40, hence 0.5. Its choices are a gift that does not exist and one for
// level 51, so no offer is made.
TEST_F(SeasonTest, EachLevelPassedBringsItsGiftsAndNoOfferIsEmpty) {
  const double wood = count("wood");
  main::seasonEvent->addSeasonExp("may", 100);  // before it runs
  begin();
  main::seasonEvent->addSeasonExp("may", 30);
  EXPECT_EQ(may.getLevelProgress(), 0.5);
  EXPECT_TRUE(may.getChoiceGiftList().empty());
  // One call takes the whole pile of one gift. The first level and the third gave one "logs" each,
  // which is 4 wood; the two "soaps" of the second level follow with the next call.
  may.takeGift();
  EXPECT_EQ(count("wood") - wood, 4);
  EXPECT_EQ(count("soap"), 0);
  may.takeGift();
  EXPECT_EQ(count("soap"), 2);

  // At 40 exp the last level is reached. Its offer drops "gone" and keeps two gifts. The choice 7
  // is out of range and brings the three "logs", 6 wood on top of the 4. The second tap finds the
  // offer spent.
  main::seasonEvent->addSeasonExp("may", 10);
  EXPECT_TRUE(may.getDescription()->isLevelMax);
  EXPECT_FALSE(may.getDescription()->nextLevelItemList);
  ASSERT_EQ(may.getChoiceGiftList().size(), 1u);
  const Value offer = may.getChoiceGiftList()[0];
  EXPECT_EQ(offer["giftList"].length(), 2);
  for (int tap = 0; tap < 2; ++tap) may.spendChoiceGift(offer["id"], 7);
  EXPECT_EQ(count("wood") - wood, 10);
}

// On a PC the box that needs an advert must not be among the contents of the archive. A position
// above 0 means that it is listed.
TEST_F(SeasonTest, WhatOnlyAnAdvertOpensIsAGiftOnPhonesAlone) {
  const auto holdsBox = [] {
    const Value all = main::seasonEvent->gift.getItemAll("emba_archive");
    return indexOfList(all, 1, "emba_ad_box") > 0;
  };
  EXPECT_FALSE(holdsBox());
  GOOGLE_PC = false;
  EXPECT_TRUE(holdsBox());
}

// The level and the perk cost 160 souls together, and the second attempt at the same perk takes
// nothing. Both stay with the survivor after the feast has stopped, and the perk cannot be
// cancelled for a point.
TEST_F(SeasonTest, LevelsAndPerksAreHadOnlyForTheirPrice) {
  const Season feast = season("halloween");
  feast.start();
  const Key perk = feast["perkDataList"][1]["id"];
  EXPECT_FALSE(feast.itemLevelUp());
  EXPECT_FALSE(feast.takePerk(perk));
  EXPECT_EQ(feast.getItemLevel(), 1);
  EXPECT_EQ(main::perk->getLevel(perk), 0);

  main::level->setCurrency("halloween_soul", 1000);
  EXPECT_TRUE(feast.itemLevelUp());
  EXPECT_TRUE(feast.takePerk(perk));
  EXPECT_FALSE(feast.takePerk(perk));
  EXPECT_EQ(main::level->getCurrency("halloween_soul"), 840);
  EXPECT_TRUE(feast.getPerkDataList()[1].isCurrent);
  EXPECT_FALSE(main::perk->checkActionEvent("cancel", main::perk->get(perk))) << "it gives no point back";
  feast.stop();
  EXPECT_EQ(feast.getItemLevel(), 2);
  EXPECT_EQ(main::perk->getLevel(perk), 1);
}

// The weapon is built anew at each call, so its damage follows the current level of the artefact.
// Level 99 is cut to the highest there is, yet the survivor of level 50 gets only the sixth
// variant of the armour.
TEST_F(SeasonTest, ThingsGrowWithTheArtefactAsFarAsTheSurvivorHas) {
  const auto damage = [] {
    return main::battle->weapon.newObj(written(R"(id= "helsing")"), nullptr)->getDamage().max;
  };
  const Value armor = main::itemlist->get("demon_armor");
  const double weak = damage(), thin = main::itemlist->getArmorValueMax(armor);
  season("halloween").setItemLevel(99);
  EXPECT_TRUE(season("halloween").checkItemLevelMax());
  EXPECT_GT(damage(), 3 * weak);
  EXPECT_GT(main::itemlist->getArmorValueMax(armor), 3 * thin);
  const Value variants = main::seasonEvent->item.get("demon_armor", "itemList");
  EXPECT_EQ(main::seasonEvent->getItemObj("demon_armor"), variants[6]);
  // A level given with the call picks the variant instead of the survivor's own. Zero, negative
  // numbers and fractions fit no variant and must give nothing.
  EXPECT_EQ(main::seasonEvent->getItemObj("demon_armor", written("halloween= 2")), variants[2]);
  for (const std::string sent : {"0", "-3", "2.5"})
    EXPECT_FALSE(main::seasonEvent->getItemObj("demon_armor", written("halloween= " + sent))) << sent;
  EXPECT_EQ(season("emba_event").getItemLevel(), 6);

  // This record has a single variant though the artefact stands at its highest level. The crystal
  // in the inventory must still bring that variant's bonus.
  main::seasonEvent->item.init(written(
      R"(id= "dark_crystal", needSeason= {"halloween"}, itemList= {{events= {monsterExpBonus= {value= 2}}}})"));
  main::inventory->add({.id = "dark_crystal"});
  EXPECT_EQ(main::craft->getEventValueAll({.eventName = "monsterExpBonus"}), 2);
}

// The steps come from the marks of contracts done this year: two of them bring the story to step
// 17. A year later the same marks must count for nothing, so the removed quest is not handed out
// again.
TEST_F(SeasonTest, TheHalloweenStoryCatchesUpWithThisYearsContracts) {
  if (!main::quest->get("halloween2022"))
    main::quest->init(written(R"(id= "halloween2022", stepList= {{}})"));
  at("2027-10-25 12:00:00");
  season("halloween").start();
  for (const Key job : {Key("halloween_boss_2023_1"), Key("halloween_minion_2023_2")})
    main::character->edit({"barQuestDisposable", job}, 1);
  main::seasonEvent->verifyAll();
  EXPECT_EQ(main::quest->getStepId("halloween2022"), 17);
  main::quest->remove("halloween2022");
  at("2028-10-25 12:00:00");
  main::seasonEvent->verifyAll();
  EXPECT_EQ(main::quest->getStepId("halloween2022"), 0);
}

// The survivor is put at level 1 because gifts have level limits: a slot that offers something at
// this level leaves nobody at the start with an empty gift. The gifts and the choices are joined
// in a new table so that the content itself is not changed.
TEST_F(SeasonTest, EveryLevelOfAFeastHasItsGifts) {
  const SeasonEvents& all = *main::seasonEvent;
  main::level->editHeroValue("levelMax", 1);
  for (const Key id : {Key("halloween"), Key("new_year"), Key("emba_event")}) {
    const Season one = season(id);
    EXPECT_EQ(one["itemLevelList"].length(), 10);
    EXPECT_GE(one["levelList"].length(), 15);
    for (const Value& step : one["levelList"].items()) {
      EXPECT_TRUE(step["exp"] && step["giftList"][1]) << id.text();
      for (const Value& gift : combine2(Value::table(), {step["giftList"], step["choiceGiftList"]}).items())
        for (const GiftSlot& slot : all.gift.getSlotDataList(gift[1]))
          EXPECT_TRUE(slot.itemList[1]) << gift[1].str();
    }
    for (const SeasonPerkData& perk : one.getPerkDataList()) EXPECT_TRUE(perk.obj["name"]) << perk.id.text();
    EXPECT_FALSE(one.getLootboxObjList().empty());
    for (const Value& item : one["contractItemList"].items())
      EXPECT_EQ(all.item.get(item, "needSeason", 1), Value(id)) << item.str();
  }
  for (const auto& [id, grown] : all.item.table)
    EXPECT_TRUE(grown["itemList"][10]["armor"] || grown["itemList"][10]["damage"]) << id.text();
}

// --- The events of earlier versions ---

TEST_F(SeasonTest, AnOldSaveLosesItsFeastsButNoOtherJob) {
  // The job belongs to an old feast only through its category, as "plain" belongs to another. The
  // flags are set straight in the character's table, the way an old save would bring them, and the
  // clearing happens when the save is loaded. The balls are meant to survive it.
  main::barQuest->init(
      written(R"(id= "hunt2021", category= "halloween", stepList= {{}, {notCheckStep= true}})"));
  take("hunt2021");
  take("plain");
  for (const Key item : {Key("coffin"), Key("bear_ball"), Key("soap")}) main::inventory->add({.id = item});
  main::character->table.set("isHalloween2021", true).set("isNewYear2021", true).set("isShadow", true);
  main::newYear->addBalls(3);
  main::game->saveNow();
  main::game->start({});
  EXPECT_EQ(held("hunt2021"), 0u);
  EXPECT_EQ(held("plain"), 1u);
  EXPECT_EQ(count("coffin") + count("bear_ball"), 0);
  EXPECT_EQ(count("soap"), 1);
  EXPECT_EQ(main::newYear->getBalls(), 3);
  EXPECT_FALSE(main::character->get("isShadow") || main::halloween->checkStop() ||
               main::newYear->checkStop());
}

// The 265 balls are exactly the price of the six steps from level 2 to 7, so none may be left
// over. On each level decorating is refused until one snow sign is there, and the elite gift is
// opened before the next level.
TEST_F(SeasonTest, TheOldTreeGrowsThroughSevenLevels) {
  const OldNewYear& feast = *main::newYear;
  feast.addBalls(69 + 196);
  for (int level = 2; level <= 7; ++level) {
    while (feast.checkUseBalls()) feast.useBalls();
    EXPECT_EQ(feast.getSpruceInfo().levelDecorate, level - 1);
    EXPECT_THAT(feast.checkDecorate().reason, testing::EndsWith(" x1"));
    feast.addSnowSign(1);
    feast.decorate();
    feast.openEliteGift();
  }
  EXPECT_TRUE(feast.getSpruceInfo().isLevelMax);
  EXPECT_EQ(feast.getBalls(), 0);
  EXPECT_EQ(feast.getSpruceValue("countGift"), 16);
  EXPECT_EQ(count("polar_axe"), 1);
  feast.openGift();
  EXPECT_EQ(count("mandarin"), 5);
}

// The bag feeds once in 24 hours: 23 hours leave the meat alone and one more eats it. After that
// it starves. It is still whole at the start of the fifth hungry day and breaks at its end, which
// sets off the event.
TEST_F(SeasonTest, TheMonstrousBagEatsOrTurnsOnItsBearer) {
  main::inventory->add({.id = "monstrous_bag"});
  main::inventory->add({.id = "fresh_meat"});
  main::equipment->wear("monstrous_bag");
  main::halloween->tickHour(23);
  EXPECT_EQ(count("fresh_meat"), 1);
  main::halloween->tickHour();
  EXPECT_EQ(count("fresh_meat"), 0);
  for (int day = 0; day < 5; ++day) {
    EXPECT_EQ(count("monstrous_bag"), 1);
    main::halloween->tickHour(24);
  }
  EXPECT_EQ(count("monstrous_bag_broken"), 1);
  EXPECT_EQ(main::randomEvent->getCurrentObj()["id"].text(), "monstrous_bag");
}

}  // namespace
}  // namespace vastel
