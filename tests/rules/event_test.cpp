/*
 * Plays scripted random events in a headless game and checks what the traveller, the clock and the
 * map are like afterwards. A test writes an event as a table, registers it with tell, sets it
 * going with begin or through one of the game's own triggers, and then walks its pages with page
 * and choose. The helpers read and change the shared main:: objects, so order counts: an event is
 * registered before it is run, and a running one is ended or put off before the next trigger is
 * judged. The later tests cover how often events come, where they are placed on the map, and how
 * edited events are saved.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/helpers.h"
#include "base/text.h"
#include "fixture.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/meeting/ending.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/craft/craft.h"
#include "rules/events/editing.h"
#include "rules/explore/towns/miniloc.h"
#include "rules/items/inventory.h"
#include "rules/land/biome.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"
#include "services/texts/language.h"
#include "test_items.h"

namespace vastel {

using testing::ElementsAre;

class Events : public testing::Test, protected HeadlessGame {
 protected:
  // The tutorial is switched off before the game starts, and the advance lets the start play out,
  // so that a test begins with a settled game.
  Events() {
    main::setting->edit("tutorial", 0);
    main::game->start({.isNew = true, .hardId = "normal"});
    engine::advance(1000);
  }
  static RandomEvent& all() { return *main::randomEvent; }
  // Takes the inside of a table, without its outer braces, because the id is put in front of it.
  // This registers the event without running it, as the tests of triggers need.
  static Value tell(const std::string& fields, const std::string& id = "tale") {
    return all().init(listOf("{id= \"" + id + "\", " + fields + "}"));
  }
  static Value begin(const std::string& fields) {
    const Value event = tell(fields);
    all().run({.id = "tale"});
    return event;
  }
  // Looked up afresh by the current episodeId, so the result changes after a choice. A test that
  // needs the page it has just left must keep it before choosing.
  static Value page() {
    return story::getEpisode(all().getCurrentObj(), all().getCurrentInfo()["episodeId"]);
  }
  // Doesn't ask whether the page shows this choice. Id 0 is the way out of an event, and it works
  // although no choiceTable here defines it.
  static void choose(int id) {
    all().choice.run(story::getChoice(all().getCurrentObj(), id), {.episodeObj = page()});
  }
  static std::vector<int> ids(const std::vector<Value>& records) {
    std::vector<int> result;
    for (const Value& record : records) result.push_back(record["id"].whole());
    return result;
  }
  static double held(Key id) { return main::inventory->getItemCountAll(id); }
  // Takes a path of one or more keys, as in stat("position", "x").
  static double stat(auto... path) { return main::character->get(path...).number(); }
  static bool isRunning() { return all().checkResumeCurrent(); }
  // The program is killed and started again, with the same event in its list.
  void relaunch(const std::string& fields) {
    // Saving comes first, as the kill keeps nothing that isn't on the disk. The event is told
    // again before start, so that it is known when the saved game is taken up.
    main::game->saveNow();
    kill();
    launch();
    tell(fields);
    main::game->start();
    engine::advance(3000);
  }

  // Page 1 gives two wax, and its choice takes one and brings a rat. A win leads to page 2 with
  // its honey, anything else to page 3. So one wax means paid once, and one honey means won once.
  const std::string fight_ = R"(
    episodeTable= {{give= {{"wax", 2}}, choiceList= {1}}, {give= {{"honey", 1}}}, {}},
    choiceTable= {{need= {{"wax", 1, true}}, enemyGroup= {id= "rat"}, goToEpisode= 3, onAfterWin= {goToEpisode= 2}}})";
};

TEST_F(Events, AChoicePaysOnceTakesItsTimeAndTheEndLetsTheClockRun) {
  const Value event = begin(R"(
    episodeTable= {{give= {{"wax", 5}}, choiceList= {1}}, {exp= 5, character= {food= -5}}},
    choiceTable= {{need= {{"wax", 2, true}}, character= {food= -10}, skipTime= 60, goToEpisode= 2,
      animation= {"event_curtain", 500}}})");
  EXPECT_TRUE(main::game->checkPause());
  const double before = stat("seconds");
  const Value first = page();
  // Keeps the curtain of the first answer in play, so that the second choose falls into it and
  // must be ignored.
  animations().isLasting = true;
  choose(1);
  choose(1);
  engine::advance(1000);
  // An answer from the page that has already been left must count for nothing either.
  all().choice.run(story::getChoice(event, 1), {.episodeObj = first});
  engine::advance(1000);
  // Five given less two taken. A second payment would leave one.
  EXPECT_EQ(held("wax"), 3);
  EXPECT_EQ(stat("seconds"), before + 660);
  // The choice costs 10 food and the page it leads to another 5, and the player is shown the sum.
  EXPECT_TRUE(story::getResponse(page())["stateList"].sameAs(listOf(R"({{"food", -15}})")));
  choose(0);
  EXPECT_FALSE(main::game->checkPause());
  EXPECT_TRUE(all().getHaveInfoList().empty());
}

// Choice 2 beats 1 to slot 1 because the page lists it first. With no wax, 3 is hidden, while
// isAlwaysVisible keeps 4. That flag doesn't help 5, since key k is 2 and not at least 3, whereas
// 6 asks for exactly 2. Choice 7 stands for the whole group of slot 2.
TEST_F(Events, SlotsAndConditionsDecideWhichAnswersAreShown) {
  const Value event =
      begin(R"(episodeTable= {{setEventKey= {{"k", 2, "+"}}, choiceList= {2, 1, 3, 4, 5, 6, 7, 8, 9}}},
    choiceTable= {{slot= 1}, {slot= 1}, {need= {{"wax", 1}}}, {need= {{"wax", 1}}, isAlwaysVisible= true},
      {needEventKey= {{"k", 3, ">="}}, isAlwaysVisible= true}, {needEventKey= {{"k", 2}}},
      {slot= 2, isSlotGroup= true}, {slot= 2, need= {{"wax", 1}}, isAlwaysItemVisible= true}, {slot= 2}})");
  EXPECT_THAT(ids(all().episode.getChoiceList(page())), ElementsAre(2, 4, 6, 7));
  // Inside the group 9 comes before 8, although the page lists 8 first, since 8 lacks its wax and
  // is there just because of isAlwaysItemVisible.
  EXPECT_THAT(ids(all().episode.getGroupSlotChoiceList(page(), story::getChoice(event, 7))),
              ElementsAre(9, 8));
}

// Choices 1 and 2 cost the same 500 energy, and the flag alone makes the difference. Choice 3
// carries the flag too, but 50 energy can be paid.
TEST_F(Events, WhatTakesMoreThanHeHasCanBeForbidden) {
  const Value event = begin(R"(episodeTable= {{choiceList= {1, 2, 3, 4}}}, choiceTable= {
    {isCheckCharacter= true, character= {energy= -500}}, {character= {energy= -500}},
    {isCheckCharacter= true, character= {energy= -50, food= 5}}, {isCheckCharacter= true, character= {hp= -100}}})");
  EXPECT_THAT(ids(all().episode.getChoiceList(page())), ElementsAre(2, 3));
  EXPECT_EQ(all().choice.check(story::getChoice(event, 1)).reason, "Needed: Energy 500");
}

TEST_F(Events, AJobSaysWhatItsPlaceAsksForUnlessItCanBeDoneWithout) {
  main::barQuest->init(listOf(R"({id= "job", name= "The job", stepList= {{}}})"));
  const Value info = listOf(R"({questId= "job"})");
  // The hint names the need when the other answer merely puts the event off. In the last case
  // choice 2 leads on to page 3 for nothing, so the wax isn't required and the job's name is
  // shown.
  const std::pair<const char*, std::string> cases[] = {
      {"{}", "The job"},
      {R"({{need= {{"wax", 2}}, goToEpisode= 2}, {isEventPause= true}})",
       tr("events.need") + ": " + main::itemlist->getTagName("wax") + " x2"},
      {R"({{need= {{"wax", 2}}, goToEpisode= 2}, {goToEpisode= 3}})", "The job"}};
  for (const auto& [choices, hint] : cases) {
    const Value event =
        tell(std::string("episodeTable= {{choiceList= {1, 2}}, {}, {}}, choiceTable= ") + choices);
    EXPECT_EQ(story::getEventLocationHint(event, info), hint) << choices;
  }
}

TEST_F(Events, VisitsAreAskedForAllOrAny) {
  const Value info = listOf("{episodeVisited= {1, 2}}");
  // With 1 and 2 visited, isInvert asks for pages not yet visited and doesn't negate the result:
  // {2, 3} holds either way, thanks to 2 or to 3. A failed isOr entry leaves the decision to the
  // next one, and with nothing after it the whole check fails.
  const std::pair<const char*, bool> cases[] = {{"{{{2, 3}}}", true},
                                                {"{{{2, 3}, isAll= true}}", false},
                                                {"{{{2, 3}, isInvert= true}}", true},
                                                {"{{{1, 2}, isInvert= true}}", false},
                                                {"{{{2, 3}, isAll= true, isInvert= true}}", false},
                                                {"{{{3, 4}, isAll= true, isInvert= true}}", true},
                                                {"{{3, isOr= true}, {1}}", true},
                                                {"{{3, isOr= true}}", false}};
  for (const auto& [entries, holds] : cases)
    EXPECT_EQ(all().checkNeedEpisode(info, listOf(entries)), holds) << entries;
}

TEST_F(Events, ABarterTradesInFiveSizesAndLeadsBack) {
  begin(R"(episodeTable= {{give= {{"wax", 12}}, choiceList= {1, 0}}},
    choiceTable= {{isBarter= true, need= {{"wax", 2}}, give= {{"honey", 1}}}})");
  // Opening the barter costs nothing yet, so all twelve wax are still there.
  choose(1);
  EXPECT_EQ(held("wax"), 12);
  // The sizes get ids after the event's own choice 1, and 7 leads back. Twelve wax pay for the two
  // smallest sizes, and the larger ones aren't shown.
  EXPECT_THAT(ids(all().episode.getChoiceList(page())), ElementsAre(2, 3, 7));
  // Five trades at once: ten wax go for five honey and two wax are left, which is what the text of
  // the page must say. A barter takes its need even without the third value, true, that an
  // ordinary choice wants for it.
  choose(3);
  EXPECT_EQ(held("honey"), 5);
  EXPECT_THAT(story::getEpisodeText(page(), {.notItems = true}), testing::ContainsRegex(" x2\n> .* x5"));
  choose(7);
  EXPECT_EQ(page()["id"].whole(), 1);
  EXPECT_EQ(held("wax"), 2) << "the page that offers the barter gives only once";
}

TEST_F(Events, ABarterForMoneyShowsWhatIsInThePurse) {
  begin(R"(episodeTable= {{give= {{"ration_card", 100}}, choiceList= {1, 0}}},
    choiceTable= {{isBarter= true, need= {{"ration_card", 40}}, give= {{"honey", 1}}}})");
  choose(1);
  // One trade of 40 out of 100 cards, so the text must say 60, what is left and not what was paid.
  choose(2);
  EXPECT_THAT(story::getEpisodeText(page(), {.notItems = true}), testing::ContainsRegex(" x60\n> .* x1"));
}

TEST_F(Events, WhoTradesAtAHaltStaysThereWithHisGoodsAndMayComeBack) {
  // The events of the game itself are needed here, since the halt names one of them. The choices
  // 1, 11 and 9 below are its own.
  all().initAll();
  main::inventory->give({.id = "ration_card", .quantity = 1000}, false);
  main::character->teleportToArea({.areaId = "shop_wagon_chita"});
  const Value halt = main::cache->get("area");
  for (const int visit : {1, 2}) {
    ASSERT_FALSE(isRunning()) << "the train stops, the traveller needn't";
    ASSERT_TRUE(main::location->checkRunRandomEvent(halt));
    all().run({.id = halt["randomEventId"]});
    choose(1);
    choose(11);
    // The ids of the sizes are made by the game, so the smallest is read from the page. A Value
    // counts from one.
    choose(page()["choiceList"][1].whole());
    all().run({.id = halt["randomEventId"]});
    choose(9);
    EXPECT_EQ(main::cache->get("area"), halt);
    // The goods lie at the halt, and the second visit must find those of the first still there:
    // one ration, then two.
    EXPECT_EQ(main::inventory->getDropCount("army_ration"), visit);
  }
}

TEST_F(Events, APlacesOwnEventWaitsThereAndGivesNothingTwice) {
  tell(R"(episodeTable= {{give= {{"wax", 1}}, choiceList= {1, 0}}}, choiceTable= {{isEventPause= true}})");
  // A Value refers to the game's own record, so set changes the place itself, and the teleport
  // below meets the tale there.
  const Value place = Value(main::location->get("ship_1")).set("randomEventId", "tale");
  main::character->teleportToArea({.areaId = "ship_1"});
  ASSERT_TRUE(isRunning());
  choose(1);
  // Putting the event off also takes him out of the place, so he has to come in again to go on.
  EXPECT_NE(main::cache->get("area"), place);
  main::character->teleportToArea({.areaId = "ship_1"});
  ASSERT_TRUE(isRunning());
  // The page is shown a second time, but its wax isn't given again.
  EXPECT_EQ(main::inventory->getItemCount("wax"), 1);
  choose(0);
  EXPECT_FALSE(main::location->checkRunRandomEvent(place));
}

TEST_F(Events, WhoPutsOffATaleOnHisWayThroughATownWalksOn) {
  all().initAll();
  calmRoads();
  // The town is entered first and then the house in it, which becomes the current area.
  for (const char* place : {"zapolyarnyi", "m_3*2-zapolyarnyi"})
    main::character->teleportToArea({.areaId = place});
  Value house = main::cache->get("area");
  // Walks along the x axis to a point beside the house and tells whether he got there. Something
  // met on the way stops him short, so the result is false. The number of frames is limited, so
  // that a walk which never ends can't hang the test.
  const auto walkBeside = [&](double away) {
    const double x = house["x"].number() + away;
    main::cache->edit("targetPos", Value::record({{"x", x}, {"y", house["y"]}}));
    main::character->move();
    for (int frames = 0; main::cache->get("go") && frames < 5000; ++frames)
      engine::advance(engine::kFrameTime);
    return stat("position", "x") == x;
  };
  const auto putOff = [] {
    for (const Value& answer : all().episode.getChoiceList(page()))
      if (answer["isEventPause"]) return choose(answer["id"].whole());
  };
  int tales = 0;
  for (const auto& [id, site] : main::miniloc->templates.getAll()) {
    const Value& tale = site["randomEventId"];
    // Leaves out sites without a tale, those of more than one part, and those that belong to a
    // quest.
    if (!tale || siteTypeOf(site["type"].whole()).parts() > 1 || indexOf2(site["tagList"], "quest_tag"))
      continue;
    SCOPED_TRACE(tale.str());
    ++tales;
    // The house must be empty while he walks to the starting side, or he would already meet the
    // tale there. It gets the tale once he has arrived.
    house.set("randomEventId", {});
    ASSERT_TRUE(walkBeside(-0.003));
    house.set("randomEventId", tale);
    // From -0.003 he crosses the house to 0.003 and then back again. Either way the tale stops him
    // first, and once it is put off the same walk must reach its end.
    for (const double beyond : {0.003, -0.003}) {
      EXPECT_FALSE(walkBeside(beyond)) << "whoever comes back meets it again";
      ASSERT_EQ(all().getCurrentObj()["id"], tale);
      putOff();
      EXPECT_TRUE(main::location->checkRunRandomEvent(house)) << "and the house stays shut";
      ASSERT_TRUE(walkBeside(beyond));
    }
  }
  // Without this the test would also pass if the filter above left out every site.
  EXPECT_GT(tales, 0);
}

TEST_F(Events, OnlyWhatWaitedInAHouseLeavesItsDoorOpen) {
  for (const char* place : {"zapolyarnyi", "m_3*2-zapolyarnyi"})
    main::character->teleportToArea({.areaId = place});
  const Value house = main::cache->get("area");
  ASSERT_EQ(kindOf(house), MINILOC);
  // Ends the event that is running, then asks whether the house can be opened.
  const auto isOpenAfterwards = [&] {
    EXPECT_TRUE(isRunning());
    choose(0);
    return main::location->checkUnlockArea(house);
  };
  // The same short tale reaches him in three ways: run with the house as its area, run with no
  // area at all, and placed in the house by createEventArea. Just the last one belongs to the
  // house, so ending it opens the door.
  tell("chance= 0.3, episodeTable= {{}}");
  all().run({.id = "tale", .area = house});
  EXPECT_FALSE(isOpenAfterwards()) << "he met somebody at the door";
  begin("episodeTable= {{}}");
  EXPECT_FALSE(isOpenAfterwards()) << "he talked with a companion before it";
  all().createEventArea(Value::list({"tale"}).set("areaId", house["id"]));
  all().enterToArea(house);
  EXPECT_TRUE(isOpenAfterwards());
}

TEST_F(Events, AKillOnAPageOrInItsBattleResumesThereWithNothingPaidTwice) {
  begin(fight_);
  relaunch(fight_);
  EXPECT_TRUE(screens().isOpen("random_event") && main::game->checkPause());
  choose(1);
  relaunch(fight_);
  // The kill came in the middle of the fight, and the enemy must still be there. One wax shows
  // that neither the page's gift nor the choice's price was repeated.
  ASSERT_TRUE(main::battle->fight().enemy);
  EXPECT_EQ(held("wax"), 1);
  battle::autobattle();
  relaunch(fight_);
  EXPECT_EQ(page()["id"].whole(), 2);
  EXPECT_EQ(held("honey"), 1);
  EXPECT_TRUE(screens().isOpen("random_event"));
}

TEST_F(Events, WhoSlipsAwayFromItsEnemyIsBackInTheStory) {
  begin(fight_);
  const Value cost = main::config->game.get("escapeBeforeBattle");
  // He gets exactly the price of an escape from the config, item first and quantity second, so the
  // test holds whatever the price is.
  main::inventory->give({.id = cost[1], .quantity = cost[2].number()}, false);
  choose(1);
  battle::escapeBeforeBattle();
  // Getting away isn't a win, so the choice's own goToEpisode leads to page 3 and not to the honey
  // of page 2.
  EXPECT_EQ(screens().opened.back().parameters["episodeObj"]["id"].whole(), 3);
  EXPECT_TRUE(main::game->checkPause());
}

TEST_F(Events, ADeathEndsTheEventOrPausesIt) {
  for (const std::string flag : {"false", "true"}) {
    begin("isPauseAfterDeath= " + flag + ", " + fight_);
    choose(1);
    // Counted after the choice, since the fight he has just entered may count as a meeting itself.
    // The death must add nothing to it.
    const double met = stat("meetEnemyCount");
    battle::death();
    EXPECT_EQ(stat("meetEnemyCount"), met) << "the enemy does not come for the dead";
    EXPECT_FALSE(isRunning());
    EXPECT_EQ(all().getHaveInfoList().size(), flag == "true" ? 1u : 0u);
  }
  EXPECT_EQ(stat("deathCount"), 2);
}

TEST_F(Events, HoursRollEveryFourAndDoorsOnceADay) {
  tell(R"(trigger= "time", chance= 1, episodeTable= {{}})");
  tell(R"(trigger= "time", chance= 1, zoneLevel= 99, episodeTable= {{}})", "far");
  // From 8 to 11 no further multiple of four is reached, but from 7 to 8 one is. The event "far"
  // has a chance of 1 as well, and its zoneLevel of 99 keeps it out.
  all().randomEventPerHour(8, 11);
  EXPECT_FALSE(isRunning());
  all().randomEventPerHour(7, 8);
  EXPECT_EQ(all().getCurrentObj()["id"].str(), "tale");
  choose(0);

  tell(R"(trigger= "enterToArea", chance= 1, episodeTable= {{}})", "door");
  // The place loses its own event and its tags, so that nothing but the roll at the door can start
  // a story.
  const Value place = Value(main::location->get("ship_1")).set("randomEventId", {}).set("tagTable", {});
  // A day is 86,400 seconds since the last roll and not a date: 286,399 is already past the
  // midnight at 259,200, yet it is one second short of 200,000 + 86,400.
  for (const auto& [seconds, isMet] : {std::pair(200'000, true), {286'399, false}, {286'400, true}}) {
    main::character->edit("seconds", seconds);
    all().enterToArea(place);
    EXPECT_EQ(isRunning(), isMet) << seconds;
    if (isRunning()) choose(0);
  }
}

TEST_F(Events, AMorningHasItsOwnStories) {
  tell(R"(trigger= "time", chance= 1, episodeTable= {{}})", "road");
  tell(R"(trigger= "afterSleep", chance= 1, episodeTable= {{}})");
  // Both events have a chance of 1, so nothing but the trigger can keep "road" out.
  all().randomEventAfterSleep({});
  EXPECT_EQ(all().getCurrentObj()["id"].str(), "tale");
}

TEST_F(Events, WhatWasMetLatelyGivesWayToSomethingElse) {
  main::character->teleportToArea({.areaId = "zapolyarnyi"});
  // Sleeps one morning's roll and ends what came of it, so that the next call starts clear. An
  // empty string means that no story came.
  const auto meet = [] {
    all().randomEventAfterSleep({});
    if (!isRunning()) return std::string();
    const std::string id = all().getCurrentObj()["id"].str();
    choose(0);
    return id;
  };
  tell(R"(trigger= "afterSleep", chance= 0.9999, episodeTable= {{}})");
  EXPECT_EQ(meet(), "tale");
  EXPECT_EQ(meet(), "tale");  // there is nothing else
  tell(R"(trigger= "afterSleep", chance= 0.001, episodeTable= {{}})", "other");
  tell(R"(trigger= "afterSleep", chance= 0.001, zoneLevel= 99, episodeTable= {{}})", "far");
  // Even a chance of 0.001 goes ahead of a tale at 0.9999 that was met lately. The event "far"
  // isn't a way out, since its zoneLevel rules it out.
  EXPECT_EQ(meet(), "other");
  EXPECT_EQ(meet(), "tale");
  EXPECT_EQ(meet(), "") << "nobody hears it a fourth time";
  // Nine tellings are far over the limit of three, but isOfferedAgain lifts that limit.
  main::character->edit({"eventTellings", "offer"}, 9);
  tell(R"(trigger= "afterSleep", chance= 0.9999, isOfferedAgain= true, episodeTable= {{}})", "offer");
  EXPECT_EQ(meet(), "offer");
  tell(R"(trigger= "afterSleep", chance= 1, episodeTable= {{}})", "due");
  // A chance of 1 doesn't give way: it comes on three mornings running, and "offer" never gets its
  // turn.
  for (int morning = 0; morning < 3; ++morning) EXPECT_EQ(meet(), "due");
}

TEST_F(Events, ATaleIsToldThreeTimesAYearAtMostAndAgainInTheNext) {
  main::character->teleportToArea({.areaId = "zapolyarnyi"});
  tell(R"(trigger= "afterSleep", chance= 0.9999, episodeTable= {{}})");
  std::vector<int> days;
  // Told on the first three mornings and then no more until the year turns at day 365, and again
  // at 730. The loop ends before 1095, where the next three would begin.
  for (int day = 1; day < 3 * 365; ++day) {
    main::character->sleep({.time = 86'400});  // all of them pass asleep, the turn of the year, too
    if (!isRunning()) continue;
    days.push_back(day);
    choose(0);
  }
  EXPECT_THAT(days, ElementsAre(1, 2, 3, 365, 366, 367, 730, 731, 732));
}

TEST_F(Events, ADebtIsCollectedFromAStashThatWasLeftForAWeek) {
  main::character->teleportToArea({.areaId = "ship_1"});
  // Coming here may have started the ship's own event, which has to be out of the way first.
  if (isRunning()) all().complete({});
  const Value place = main::cache->get("area");
  // 500 cans are left in the place and three are carried. The collector may touch the first heap
  // only.
  main::inventory->putItemTo({.id = "fish_can", .quantity = 500});
  main::inventory->add({.id = "fish_can", .quantity = 3});
  main::character->edit("deathDebt", 1000);
  // A week is 604,800 seconds, so one second less must leave the stash whole.
  all().debtCollection(place, 604'799);
  EXPECT_EQ(main::inventory->getDropCount("fish_can"), 500);
  all().debtCollection(place, 604'800);
  EXPECT_LT(main::inventory->getDropCount("fish_can"), 500);
  EXPECT_EQ(main::inventory->getItemCount("fish_can"), 3);
  EXPECT_LT(stat("deathDebt"), 1000);
}

TEST_F(Events, KeysReachAnotherEventOfTheSameTownOnly) {
  tell("episodeTable= {{}, {}}");
  tell("episodeTable= {{}, {}}", "other");
  // Both places get the same parentId, which makes them one town. The info "outside" is tied to no
  // place, so its keys mustn't reach "other", nor may it read them.
  const Value one = Value(main::location->get("ship_1")).set("parentId", "town");
  Value two = main::location->getObjList({.areaType = CITY, .limit = 1}).front();
  two.set("parentId", "town").set("randomEventId", "other");
  const Value inTown = all().newInfoObj("tale", one["id"]), outside = all().newInfoObj("tale");
  const Value raise = listOf(R"({{"other", "alarm", 2, "+"}})"), asked = listOf(R"({{"other", "alarm", 2}})");
  all().setCityEventKey(outside, raise);
  // If the key raised from outside had arrived, the value would already be 2 and this check would
  // hold.
  EXPECT_FALSE(all().checkCityEventKey(inTown, asked));
  all().setCityEventKey(inTown, raise);
  EXPECT_TRUE(all().checkCityEventKey(inTown, asked));
  EXPECT_FALSE(all().checkCityEventKey(outside, asked));
  // Besides keys, an event can set the page on which its neighbour will open, here page 2 of
  // "other".
  all().setCityEventEpisode(inTown, listOf(R"({{"other", 2}})"));
  EXPECT_EQ(all().getInfoObj(all().getEventIdToArea(two["id"]))["episodeId"].whole(), 2);
}

TEST_F(Events, AStashWaitsOnTheMapUntilItsOwnEventIsOver) {
  tell("isMapIcon= true, episodeTable= {{}, {}}");
  tell("episodeTable= {{}}", "other");
  all().createEventArea(listOf(R"({"tale", isCreateLocation= true, range= {25, 50}, countEvent= 3,
    episodeStart= {2, 1}, isEpisodeFixedOrder= true})"));
  std::vector<int> starts;
  for (const Value& info : all().getHaveInfoList()) starts.push_back(info["episodeId"].whole());
  // Three stashes share two starting pages, so the fixed order begins again with the third.
  EXPECT_THAT(starts, ElementsAre(2, 1, 2));
  const Value nearest = all().getEventMapList().front(), stash = main::location->get(nearest["areaId"]);
  // The middle of the range from 25 to 50, with a little room at both ends.
  EXPECT_NEAR(nearest["distance"].number(), 37.5, 14);
  // A foreign event that ends at the stash mustn't clear it away. When the stash's own event ends,
  // one of the three goes and two are left.
  all().run({.id = "other", .area = stash});
  choose(0);
  main::character->teleportToArea({.areaId = stash["id"]});
  ASSERT_EQ(all().getCurrentInfo()["id"], nearest["id"]);
  choose(0);
  EXPECT_FALSE(main::location->get(stash["id"]));
  EXPECT_EQ(main::character->get("outerStashList").length(), 2);
}

TEST_F(Events, NamesOfStashesHaveRoomOnTheMap) {
  tell("isMapIcon= true, episodeTable= {{}}");
  all().createEventArea(listOf(R"({"tale", isCreateLocation= true, range= {25, 50}, countEvent= 25})"));
  const std::vector<Value> stashes = main::character->get("outerStashList").items();
  // Stops here if any stash is missing, as the loops below would find nothing wrong with fewer of
  // them.
  ASSERT_EQ(stashes.size(), 25);
  for (size_t i = 0; i < stashes.size(); ++i)
    for (size_t j = 0; j < i; ++j)
      EXPECT_GE(geometry2::getDistance(stashes[i]["x"].number(), stashes[i]["y"].number(),
                                       stashes[j]["x"].number(), stashes[j]["y"].number()) *
                    Biome::kSide,
                5);
}

TEST_F(Events, AHouseIsFoundInAFurtherTownUnlessTheNearestIsNamed) {
  // The list is sorted by distance, so its first town is the nearest. A call without a town must
  // avoid it, and a call that names it must stay in it.
  const Key nearest = main::location->getList({.areaType = CITY, .sortId = "distance", .limit = 1}).front();
  const auto cityOf = [](const Value& id) { return getPosOnNameCity(id).value().cityId; };
  EXPECT_NE(cityOf(all().getEventMinilocId()), nearest);
  EXPECT_EQ(cityOf(all().getEventMinilocId(nearest)), nearest);
  EXPECT_EQ(cityOf(all().getEventNearMinilocId()), nearest);
}

TEST_F(Events, AFireLeavesCoal) {
  main::character->teleportToArea({.areaId = "ship_1"});
  main::inventory->putItemTo({.id = "wood", .quantity = 3});
  begin("episodeTable= {{choiceList= {1}}}, choiceTable= {{isAreaBurned= true}}");
  choose(1);
  // What burns is the stock lying in the place where he stands, although the event was started
  // without an area.
  EXPECT_EQ(main::inventory->getDropCount("wood"), 0);
  EXPECT_GE(main::inventory->getDropCount("coal"), 150);
}

TEST_F(Events, EditedEventsKeepTheirTextsThroughRenamingCopyingAndARestart) {
  const Value event = all().newEventObj(), first = story::newEpisodeObj(event),
              second = story::newEpisodeObj(event);
  const Value answer = story::newChoiceObj(event), spare = story::newChoiceObj(event);
  story::addChoiceObj(first, answer);
  story::addChoiceObj(second, spare);
  // Quotes, a line break and closing brackets could each end a stored text too early, and an
  // answer made of digits could come back as a number.
  story::setAttribute(first, "text", "A \"page\"\nof [[two]]");
  story::setAttribute(answer, "text", "90210");
  story::setAttribute(answer, "goToEpisode", "2");
  story::setAttribute(second, "id", 7);
  // The answer pointed to page 2, and renaming that page to 7 has to take the answer along.
  EXPECT_EQ(answer["goToEpisode"].whole(), 7);
  story::setObjCell(answer, {.classId = "needItemTag", .obj = listOf(R"({"wood", 2, true})")});
  story::remove(second);
  // Removing a page clears the answers that lead to it and drops the choice that stood on it.
  EXPECT_FALSE(answer["goToEpisode"] || story::getChoice(event, 2));
  story::removeChoice(first, answer);
  EXPECT_THAT(ids(all().episode.getChoiceList(first)), ElementsAre(0)) << "every page has a way on";
  story::addChoiceObj(first, answer);
  // Copied before the renaming, so the original and the copy are saved under different ids and
  // both have to come back.
  const Value copy = all().copyEventObj(event)["id"];
  story::setAttribute(event, "id", "my tale");
  ASSERT_TRUE(all().saveObjList());

  quit();
  launch();
  TEST_BUILD = true;
  main::language->loadRandomEvent();
  all().initAll();
  for (const Key id : {Key("my tale"), Key(copy)}) {
    EXPECT_EQ(story::getEpisode(all().get(id), 1)["text"], first["text"]);
    EXPECT_EQ(story::getChoice(all().get(id), 1)["text"], Value("90210"));
    EXPECT_TRUE(story::hasTake(story::getChoice(all().get(id), 1)));
  }
}

}  // namespace vastel
