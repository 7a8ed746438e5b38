/*
 * Drives the game's rules without a window and checks what they do to the survivor, the clock, the
 * saves, the map and the texts shown. A typical test starts a game, edits the survivor's record or
 * the cache, lets time pass through a direct tick or through engine::advance, and reads the result
 * back. The tests work on the shared objects under main::, so edits have to follow the start,
 * except those that the start itself reads. Two scales of time meet here: the survivor's seconds
 * are game time, while engine::advance takes milliseconds of the device.
 */
#include <gtest/gtest.h>

#include "base/constants.h"
#include "base/text.h"
#include "engine/files.h"
#include "fixture.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/battle/battle.h"
#include "rules/land/biome.h"
#include "rules/places/location.h"
#include "rules/season/season_event.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/config/hard.h"
#include "services/storage/cache.h"
#include "services/storage/file.h"

namespace vastel {
namespace {

constexpr double kHour = 3600, kDay = 86400;
// The interval of the game's timer in device time, unlike the two constants above, which count
// game seconds.
constexpr double kFiring = 92;  // milliseconds

// GoogleTest builds a new fixture object for each test, so state passes from one table row to the
// next within a test but is not meant to pass between tests. The helpers are static because they
// reach the game through main:: and hold nothing themselves.
class WorldTest : public testing::Test, protected HeadlessGame {
 protected:
  static double stat(Key key, Key part = {}) { return main::character->get(key, part).number(); }
  // Fields are written in the order given, so a later one wins over an earlier one with the same
  // key. Some tables below rely on this.
  static void set(std::initializer_list<Field> fields) {
    for (const Field& field : fields) main::character->edit(field.key, field.value);
  }
  // Starts anew on "easy" unless told otherwise. Passing {} instead continues the present game.
  static void begin(const GameStart& options = {.isNew = true, .hardId = "easy"}) {
    main::game->start(options);
  }
  // A contribution to the body as perks make it.
  static void setEffect(Key key, const Value& value) {
    // Only the perk source is written, so effects of other sources stay and still add to the sum.
    // An empty value takes the effect away again. The calculated values are cleared afterwards, so
    // that the next reading takes in the change.
    main::cache->edit({"perk", "effect", key}, value);
    main::calculate->clearAll();
  }
  // The numbers belong to the difficulty in force, so read them after the start.
  static Value hardSet() { return main::hard->getTable(); }
};

// The clock and the calendar.

TEST_F(WorldTest, TheClockKnowsTheHourOfTheDay) {
  begin();
  // Second 0 is 18:00 on 1 September 1990, so 50400 seconds, or 14 hours, lead to 8:00 the next
  // day. The light follows a quarter of a cosine from 17:00 to 21:00: 1 at 17:00, 0.9239 at 18:00
  // (22.5 degrees), 0.7071 at 19:00 (45 degrees). It rises the same way from 4:00 to 8:00 and does
  // not drop below 0.01. In the last row 49 years hold 12 leap days and lead to 1 September 2039;
  // 181 days more end on 29 February.
  const struct {
    double seconds;
    const char *period, *season;
    double light;
    int year, month, day, hour;
  } cases[] = {
      {0, "sunset", "autumn", 0.9239, 1990, 9, 1, 18},
      {1 * kHour, "sunset", "autumn", 0.7071, 1990, 9, 1, 19},
      {3 * kHour, "night", "autumn", 0.01, 1990, 9, 1, 21},
      {10 * kHour, "sunrise", "autumn", 0.01, 1990, 9, 2, 4},
      {11 * kHour, "sunrise", "autumn", 0.3827, 1990, 9, 2, 5},
      {50400, "day", "autumn", 1, 1990, 9, 2, 8},
      {23 * kHour, "sunset", "autumn", 1, 1990, 9, 2, 17},
      {91 * kDay, "sunset", "winter", 0.9239, 1990, 12, 1, 18},
      // Every fourth year has its 29 February, also far from the start.
      {(49 * 365 + 12 + 181) * kDay, "sunset", "winter", 0.9239, 2040, 2, 29, 18},
  };
  for (const auto& [seconds, period, season, light, year, month, day, hour] : cases) {
    set({{"seconds", seconds}});
    const Value date = main::calculate->get("date");
    EXPECT_EQ(date["dayPeriod"].text(), period) << seconds;
    EXPECT_EQ(date["season"].text(), season) << seconds;
    // The table gives the light to four decimals, so half a unit of the last one is allowed.
    EXPECT_NEAR(main::calculate->get("timeLight").number(), light, 5e-5) << seconds;
    EXPECT_EQ(std::make_tuple(date["year"].whole(), date["month"].whole(), date["day"].whole(),
                              date["hour"].whole()),
              std::make_tuple(year, month, day, hour));
  }
}

TEST_F(WorldTest, TheClocksColonBlinks) {
  begin();
  set({{"seconds", 15 * kHour + 5 * 60}});
  std::set<std::string> seen;
  // The time is set again in each round because advancing the device by a second also moves the
  // game clock. What differs between the rounds is then the device's second alone, and the set
  // must end up with both forms of 9:05.
  for (int i = 0; i < 2; ++i, engine::advance(1000)) {
    set({{"seconds", 15 * kHour + 5 * 60}});
    seen.emplace(main::calculate->get("dateText")["clockText"].text());
  }
  EXPECT_EQ(seen, (std::set<std::string>{"09˸05", "09 05"}));
}

// What follows from the state.

TEST_F(WorldTest, EffectsNeverMakeABodyImpossible) {
  begin();
  // Drops the effects that the start may have brought along, so that the bare values can be
  // checked first.
  main::cache->clear();
  const auto value = [](Key name) { return main::calculate->get(name).number(); };
  EXPECT_EQ(value("hpMax"), 100);
  EXPECT_EQ(value("speedWalk"), 5);
  EXPECT_EQ(value("workload"), 30000);
  EXPECT_EQ(value("weaponLimit"), 3);
  EXPECT_TRUE(main::calculate->get("unknown").isNothing());
  // The rows pair an effect with the value it leads to. Additions go straight in (100 + 30 = 130)
  // and multipliers count from 1 (5 * 1.5 = 7.5). The negative rows meet the floors: 100 - 80
  // would be 20 but stops at 50, and a load multiplier of -2 leaves a twentieth of 30000, which is
  // 1500.
  const struct {
    Key effect;
    double change;
    Key name;
    double expected;
  } cases[] = {{"hpMax", 30, "hpMax", 130},
               {"hpMax", -80, "hpMax", 50},
               {"speedWalkMult", -2, "speedWalk", 1},
               {"speedMult", 0.5, "speed", 7.5},
               {"workloadMult", -2, "workload", 1500},
               {"searchSpeed", -3, "searchSpeed", -0.9},
               {"sleepBonus", -1, "sleepBonus", 0}};
  for (const auto& [effect, change, name, expected] : cases) {
    setEffect(effect, change);
    EXPECT_DOUBLE_EQ(value(name), expected) << effect.text();
    // Taken away again, or the next row would add to this one.
    setEffect(effect, {});
  }
}

TEST_F(WorldTest, EffectsOfAllSourcesAddUpAndFlagsHoldFromAny) {
  begin();
  // The cache is written directly here because setEffect reaches only the perk source. One
  // clearing after the last edit is enough.
  main::cache->edit({"perk", "effect", "hpMax"}, 10);
  main::cache->edit({"disease", "effect", "hpMax"}, -3);
  main::cache->edit({"weather", "effect", "hpMax"}, 5);
  main::cache->edit({"equipEffect", "effect", "isRadToStats"}, true);
  main::calculate->clearAll();
  // All sources together give 10 - 3 + 5 = 12. The unit's own value leaves the weather out and
  // gives 7, and the weather alone gives 5.
  EXPECT_EQ(main::calculate->getValueAll("hpMax", 0).number(), 12);
  EXPECT_EQ(main::calculate->getUnitValue("hpMax", 0).number(), 7);
  EXPECT_EQ(main::calculate->getWeatherValue("hpMax", 0).number(), 5);
  EXPECT_TRUE(main::calculate->getValueAll("isRadToStats"));
  EXPECT_TRUE(main::calculate->getValueAll("isEternalSmoker").isNothing());
  main::cache->edit({"disease", "immunityDisease", "flu"}, true);
  EXPECT_TRUE(main::calculate->checkImmunityDisease("flu"));
  EXPECT_FALSE(main::calculate->checkImmunityDisease("cold"));
}

TEST_F(WorldTest, RadiationGoesUpInHundredthsAndResistanceHoldsItOff) {
  begin();
  // 3.001 goes up to 3.01, less 1 of resistance gives 2.01. 1.1 must stay 1.1 although 1.1 * 100
  // comes out slightly above 110 in floating point, where a plain rounding up would give 1.11.
  // Resistance greater than the radiation gives 0, not a negative dose.
  const struct {
    double around, resistance, expected;
  } cases[] = {{3.001, 1, 2.01}, {1.1, 0, 1.1}, {0, 5, 0}, {2, 5, 0}};
  for (const auto& [around, resistance, expected] : cases) {
    // Edited before the effect, because setEffect ends with the clearing that makes both count.
    main::cache->edit("radiation", around);
    setEffect("radiationResist", resistance);
    EXPECT_DOUBLE_EQ(main::calculate->get("radiationPerHour").number(), expected) << around;
  }
}

// Time and the body.

TEST_F(WorldTest, AnHourCostsWhatTheDifficultySays) {
  begin();
  // Without radiation around, the hour leaves health alone and the last checks can be exact.
  main::cache->edit("radiation", {});
  main::character->tickStats(60);
  EXPECT_NEAR(stat("food"), 100 - 60 * hardSet()["foodDecay"].number(), 1e-9);
  EXPECT_NEAR(stat("water"), 100 - 60 * hardSet()["waterDecay"].number(), 1e-9);
  EXPECT_NEAR(stat("energy"), 100 - 60 * hardSet()["energyBaseDecay"].number(), 1e-9);
  EXPECT_EQ(stat("hp"), 100);
  EXPECT_EQ(stat("seconds"), kHour);
}

TEST_F(WorldTest, WhatTheBodyLacksCostsHealth) {
  begin();
  main::cache->edit("radiation", {});
  const Value rules = hardSet();
  // The survivor gets half of the food that the hour uses. The other half is missing and is
  // charged to health at 0.4 for each unit.
  const double minutes = 60, foodSpent = minutes * rules["foodDecay"].number();
  set({{"food", foodSpent / 2}});
  main::character->tickStats(minutes);
  EXPECT_EQ(stat("food"), 0);
  EXPECT_NEAR(stat("hp"), 100 - 0.4 * foodSpent / 2, 1e-9);
  set({{"hp", 100}, {"energy", 0}, {"food", 50}});
  // Food is back at 50 by now, so the loss of health comes from the missing energy alone.
  main::character->tickStats(minutes);
  EXPECT_NEAR(stat("hp"), 100 - rules["energyDamage"].number() * minutes * rules["energyBaseDecay"].number(),
              1e-9);
}

TEST_F(WorldTest, RadiationIsTakenOrEaten) {
  begin();
  main::cache->edit("radiation", 10);
  // 24 minutes are 0.4 of an hour, so 10 an hour gives a dose of 4.
  main::character->tickStats(24);
  EXPECT_EQ(stat("radiation"), 4);
  const double food = stat("food");
  setEffect("isRadToStats", true);
  // The same dose again, but with the flag it does not raise radiation from 4 to 8. Food pays 15
  // for it, on top of what 24 minutes use anyway.
  main::character->tickStats(24);
  EXPECT_EQ(stat("radiation"), 4);
  EXPECT_NEAR(stat("food"), food - 15 - 24 * hardSet()["foodDecay"].number(), 1e-9);
}

TEST_F(WorldTest, ChangesOfTheBodyStopWhereTheyMust) {
  begin();
  // The limit holds back a rise but does not cut what is already above: 90 + 30 stops at 100,
  // while 120 + 10 stays at 120. With notDeath a loss of health ends at 1 instead of 0; other
  // stats still go down to 0.
  const struct {
    const char* what;
    Value state;
    Key stat;
    double before, after;
    bool isStateLimit, notDeath;
  } cases[] = {
      {"a rise may pass the maximum", Value::record({{"hp", 30}}), "hp", 90, 120, false, false},
      {"unless it must not", Value::record({{"hp", 30}}), "hp", 90, 100, true, false},
      {"above it nothing rises", Value::record({{"hp", 10}}), "hp", 120, 120, true, false},
      {"nothing falls below nothing", Value::record({{"water", -500}}), "water", 50, 0, false, true},
      {"some changes never kill", Value::record({{"hp", -500}}), "hp", 50, 1, false, true},
  };
  // Health is set to 100 before the row's own stat, so a row about hp overrides it and the other
  // rows start from a healthy body.
  for (const auto& [what, state, key, before, after, isStateLimit, notDeath] : cases) {
    set({{"hp", 100}, {key, before}});
    main::character->changeStat(
        {.state = state, .isStateLimit = isStateLimit, .notDeath = notDeath, .notStateUpdate = true});
    EXPECT_EQ(stat(key), after) << what;
  }
  set({{"hp", 100}, {"food", 10}});
  // The response reports what was really taken. Of 30 food only 10 were there, hence -10, and the
  // missing 20 cost 20 * 0.4 = 8 health.
  const Value response = Value::table();
  main::character->changeStat({.state = Value::record({{"food", -30}}), .response = response});
  EXPECT_EQ(response["character"]["food"].number(), -10);
  EXPECT_EQ(response["character"]["hp"].number(), -8);
}

TEST_F(WorldTest, TheHookOfAnHourRunsOnceAndThatOfADayWithTheDay) {
  begin();
  int hours = 0;
  main::character->hourPassed.add([&](double) { return ++hours, false; });
  main::character->edit({"randomEventArea", "nowhere"}, 7);
  main::character->tickStats(30);
  EXPECT_EQ(hours, 0);
  // From 18:30 to 21:30 three full hours are passed in one step, yet the hook runs once for the
  // step.
  main::character->tickStats(180);
  EXPECT_EQ(hours, 1);
  EXPECT_TRUE(main::character->get("randomEventArea", "nowhere"));
  set({{"seconds", kDay - 60}});
  // 86340 + 300 seconds pass the end of the first day. That closes an hour as well, so both the
  // counter and the daily record change.
  main::character->tickStats(5);
  EXPECT_EQ(hours, 2);
  EXPECT_FALSE(main::character->get("randomEventArea", "nowhere"));
}

TEST_F(WorldTest, TimeSkipsToTheNextHourOrMinute) {
  begin();
  // 18:00 plus 19 hours 45 minutes is 13:45 on the next day.
  const double quarterToTwo = 19 * kHour + 45 * 60;
  // A skip to an hour keeps the minutes, so hour 8 means 8:45 on the following morning, and a skip
  // to minute 0 goes on to 14:00. The clock must not go back, even when the target has already
  // passed today or is the present hour.
  const struct {
    Key unit;
    double target, hour, minute;
  } cases[] = {{"hour", 8, 8, 45}, {"min", 0, 14, 0}, {"hour", 13, 13, 45}, {"hour", 15, 15, 45}};
  for (const auto& [unit, target, hour, minute] : cases) {
    set({{"seconds", quarterToTwo}});
    main::character->setPeriodDay(unit, target);
    const Value date = main::calculate->date();
    EXPECT_EQ(date["hour"].number(), hour);
    EXPECT_EQ(date["min"].number(), minute);
    EXPECT_GE(stat("seconds"), quarterToTwo);
  }
}

TEST_F(WorldTest, TheClockRunsAsFastAsTheSurvivorIsBusy) {
  begin();
  const Value boosts = main::config->game.get("eventBoostTime");
  const struct {
    // The cache key marks an activity as running. The first row has none and gets the default
    // pace.
    Key cacheKey, activity;
  } cases[] = {{{}, "default"}, {"craftData", "craft"}, {"search", "searchArea"}, {"fishing", "fishing"}};
  for (const auto& [cacheKey, activity] : cases) {
    if (!cacheKey.isNone()) main::cache->edit({cacheKey, "isRun"}, true);
    const double before = stat("seconds");
    main::character->tick();
    // One tick adds boost / 522 game minutes, turned into seconds by the 60.
    EXPECT_NEAR(stat("seconds") - before, boosts[activity].number() / 522 * 60, 1e-6) << activity.text();
    // Ended before the next row, so that two activities do not run at once.
    if (!cacheKey.isNone()) main::cache->edit(cacheKey, {});
  }
  main::game->timePause();
  const double before = stat("seconds");
  engine::advance(10'000);
  EXPECT_EQ(stat("seconds"), before);
}

// Settings of the device's clock give and take nothing.
TEST_F(WorldTest, ADeviceClockSetToAnotherTimeChangesNothingButTheSession) {
  begin();
  // The gaps add up, each moving the clock on from where the row before left it. An hour or more
  // forward opens a new session, 3599 seconds do not, and a step back of 100 days opens none.
  const struct {
    double gap;
    int sessions;
  } cases[] = {{0, 1}, {3599, 1}, {3600, 2}, {-100 * kDay, 2}, {400 * kDay, 3}};
  auto now = static_cast<double>(engine::epochSeconds());
  // Ticks once before the table, so that the first gap is measured from a known time.
  main::character->tick10();
  for (const auto& [gap, sessions] : cases) {
    const Value before = main::character->getAll().copy();
    engine::setEpochSeconds(static_cast<int64_t>(now += gap));
    main::character->tick10();
    EXPECT_EQ(stat("sessionCount"), sessions) << gap;
    for (const Key key : {Key("hp"), Key("food"), Key("water"), Key("seconds")})
      EXPECT_EQ(main::character->get(key), before[key]);
  }
}

// Starting, saving, continuing.

TEST_F(WorldTest, EachStartHasItsDifficulty) {
  // The rows run in one game and depend on their order: the empty start continues the "hard" game
  // of the row above, and the last one shows that a new game without a choice is easy even after
  // "online".
  const struct {
    GameStart start;
    const char* id;
    double hard;
  } cases[] = {{{.isNew = true, .isFirst = true}, "easy", 0.75},
               {{.isNew = true, .hardId = "hard"}, "hard", 1.25},
               {{}, "hard", 1.25},
               {{.isNew = true, .hardId = "online"}, "online", 1},
               {{.isNew = true}, "easy", 0.75}};
  for (const auto& [start, id, hard] : cases) {
    main::game->start(start);
    EXPECT_EQ(main::character->get("hardId").text(), id);
    EXPECT_EQ(stat("hard"), hard);
    EXPECT_FALSE(main::character->get("choiceDifficulty"));
    EXPECT_EQ(main::character->get("hardmode").text(), id == std::string("hard") ? "superhard" : "");
  }
}

TEST_F(WorldTest, WhoSkipsTheTutorialStartsInTheMorningSomewhereElse) {
  const struct {
    int tutorial;
    double x, seconds;
  } cases[] = {{1, 4.3777, 0}, {0, 4.408, 50400}};
  for (const auto& [tutorial, x, seconds] : cases) {
    // Set before the start, which reads it to choose the place and the hour. 50400 seconds are
    // 8:00 in the morning.
    main::setting->edit("tutorial", tutorial);
    begin();
    EXPECT_EQ(stat("position", "x"), x);
    EXPECT_EQ(stat("seconds"), seconds);
  }
}

TEST_F(WorldTest, AKilledProgramLosesAtMostTheTimeSinceTheLastSave) {
  main::game->openFirstScreen();
  engine::advance(60'000);
  const double then = stat("seconds");
  set({{"hp", 77}});
  kill();
  launch();
  main::game->openFirstScreen();
  // The bound allows 14 seconds of the device: about 152 firings of 92 ms, each worth 10 / 522 of
  // a minute, or some 175 game seconds.
  EXPECT_GT(stat("seconds"), then - 14'000 * 10 / 522.0 / kFiring * 60);
  EXPECT_LE(stat("seconds"), then);
  EXPECT_EQ(main::character->get("hardId").text(), "easy");
}

TEST_F(WorldTest, ClosingTheWindowSaves) {
  main::game->openFirstScreen();
  engine::advance(1000);
  set({{"hp", 42}});
  main::game->timePause();
  quit();
  launch();
  main::game->openFirstScreen();
  EXPECT_NEAR(stat("hp"), 42, 0.1);
}

TEST_F(WorldTest, TheFilesOfAPlayerGoOnOnAnotherMachine) {
  begin();
  set({{"hp", 42}});
  quit();
  launch();
  engine::device() = {.platform = "other", .id = "device2", .language = "ru"};
  main::game->openFirstScreen();
  EXPECT_NEAR(stat("hp"), 42, 0.1);
}

TEST_F(WorldTest, ARecordIsSavedOnlyInItsOwnSlot) {
  begin();
  set({{"hp", 11}});
  main::game->saveNow();
  // The running game still belongs to slot 1, so the delayed save below must not land in slot 2
  // merely because the setting has changed.
  main::setting->edit("slot", 2);  // chosen in the menu
  set({{"hp", 12}});
  main::game->save();
  engine::advance(100'000);
  EXPECT_FALSE(main::game->check(2));
  begin();
  EXPECT_EQ(main::game->loadPlayerFile(2)["slotId"].number(), 2);
  // Either 11 or 12 may stand in the first file, depending on whether the delayed save was carried
  // out. The new game in slot 2 must not have replaced it.
  EXPECT_LT(main::game->loadPlayerFile(1)["hp"].number(), 13);
  EXPECT_FALSE(main::game->checkPlayerSave(main::game->loadPlayerFile(1), 2));
}

TEST_F(WorldTest, ADamagedSaveIsSetAsideAndItsTwinGoesOn) {
  begin();
  set({{"hp", 33}});
  main::game->saveNow();
  // Makes the twin while the record is still good, since it is what the next launch has to fall
  // back on.
  main::game->backup();
  engine::writeFile("data_1.txt", "damaged");
  // kill() and not quit(), because a save on closing would write over the damaged text.
  kill();
  launch();
  main::game->openFirstScreen();
  EXPECT_NEAR(stat("hp"), 33, 0.1);
  main::game->saveNow();
  // The damaged text is kept under a numbered name instead of being lost to the new save.
  EXPECT_EQ(engine::readFile("data_1.txt.damaged1"), "damaged");

  // Without a twin the player is told; when he begins anew, still nothing is lost.
  engine::removeFile("data_1_backup.txt");
  engine::writeFile("data_1.txt", "damaged too");
  kill();
  launch();
  main::game->openFirstScreen();
  EXPECT_TRUE(screens().wasOpened("message"));
  begin();
  EXPECT_EQ(stat("hp"), 100);
  engine::advance(1000);
  // The number goes up to 2 because the first set-aside file still exists.
  EXPECT_EQ(engine::readFile("data_1.txt.damaged2"), "damaged too");
}

TEST_F(WorldTest, AnotherAccountsSaveIsNeitherTakenNorReplaced) {
  // The login has to be there before the start, which puts it into the record as its owner.
  main::server->edit("login", "one");
  begin();
  main::game->saveNow();
  EXPECT_EQ(main::character->get("loginOnline").text(), "one");
  const auto written = engine::readFile("data_1.txt");
  main::server->edit("login", "two");
  EXPECT_FALSE(main::game->check(1));
  begin();
  main::game->saveNow();
  // The first account's save is moved away unchanged, to the same kind of name as a damaged one.
  EXPECT_EQ(engine::readFile("data_1.txt.damaged1"), written);
}

TEST_F(WorldTest, ASaveOfANewerProgramIsLeftAlone) {
  begin();
  set({{"version", CURRENT_VERSION + 1}});
  main::game->saveNow();
  set({{"version", CURRENT_VERSION}, {"hp", 5}});
  EXPECT_TRUE(main::game->checkVersion());
  // A copy, because setting a field changes the value in place and would otherwise raise the
  // version of the living survivor.
  Value record = main::character->getAll().copy();
  EXPECT_FALSE(main::game->checkVersion(record.set("version", CURRENT_VERSION + 1)));
  // The record still has the raised version from the check above. Without its droplist it is
  // accepted all the same.
  EXPECT_TRUE(main::game->checkVersion(record.set("droplist", {})));
}

TEST_F(WorldTest, AFailedWriteIsToldOnce) {
  begin();
  engine::removeFile("data_1.txt");
  // A folder under the file's name makes writing fail, and the entry inside keeps it from being
  // removed as an empty one.
  engine::makeFolder("data_1.txt");
  engine::makeFolder("data_1.txt/full");
  EXPECT_FALSE(main::game->saveNow());
  // The second failure is reported to the caller again but opens no second message.
  EXPECT_FALSE(main::game->saveNow());
  const auto& opened = screens().opened;
  EXPECT_EQ(
      std::count_if(opened.begin(), opened.end(), [](const auto& one) { return one.id == Key("message"); }),
      1);
}

TEST_F(WorldTest, OneTimerDrivesEverythingInThreeStages) {
  begin();
  // Starting a second time must not leave a second timer running, which would double the stages
  // noted below.
  begin({});
  std::vector<std::pair<char, double>> stages;
  const double start = engine::now();
  struct NotedTutorial : Tutorial {
    std::function<void()> note;
    void timerTick() override { note(); }
  };
  // The note is set before any time passes, because calling an empty std::function throws.
  main::tutorial.make<NotedTutorial>().note = [&] { stages.push_back({'s', engine::now() - start}); };
  struct NotedServer : Server {
    std::function<void()> note;
    void timerTick() override { note(); }
  };
  main::server.make<NotedServer>().note = [&] { stages.push_back({'g', engine::now() - start}); };
  const double before = stat("seconds");
  engine::advance(2 * kFiring);
  // 184 + 60 = 244 ms reach the last stage of the second firing at 234 but not the third firing at
  // 276.
  engine::advance(60);
  // The stages follow each firing by 25 and 50 ms: 92 + 25 = 117 and 92 + 50 = 142, then 184 + 25
  // = 209 and 184 + 50 = 234.
  EXPECT_EQ(stages, (std::vector<std::pair<char, double>>{{'s', 117}, {'g', 142}, {'s', 209}, {'g', 234}}));
  EXPECT_NEAR(stat("seconds") - before,
              2 * 60 * main::config->game.get("eventBoostTime", "default").number() / 522, 1e-6);
  main::cache->edit("isTimerStopAll", true);
  stages.clear();
  engine::advance(1000);
  EXPECT_TRUE(stages.empty());
}

TEST_F(WorldTest, APauseStopsTheWorldButNotTheScreens) {
  begin();
  const double before = stat("seconds");
  main::character->edit({"shopCooldownTable", "goods"}, 1000);
  main::seasonEvent->getSeason("halloween").start();  // out of its days
  main::game->timePause();
  // The extra 60 ms let the later stages of the last firing finish. The cooldown loses 1 in ten
  // firings, so 500 of them take 1000 down to 950 even during the pause.
  engine::advance(500 * kFiring + 60);
  EXPECT_TRUE(main::seasonEvent->getSeasonInfo("halloween"));
  EXPECT_EQ(main::character->get("shopCooldownTable", "goods").number(), 950);
  EXPECT_EQ(stat("seconds"), before);
  main::game->timeResume();
  engine::advance(500 * kFiring);
  // The season out of its days ends only once the world runs again.
  EXPECT_FALSE(main::seasonEvent->getSeasonInfo("halloween"));
}

TEST_F(WorldTest, AMedicFillsUpAndTakesNothingAway) {
  begin();
  set({{"hp", 130}, {"food", 40}, {"radiation", 200}});
  // Health above the maximum is kept, while food is filled and radiation removed. The two days
  // pass without the usual cost to the body.
  main::game->npcMedic({.day = 2});
  EXPECT_EQ(stat("hp"), 130);
  EXPECT_EQ(stat("food"), 100);
  EXPECT_EQ(stat("radiation"), 0);
  EXPECT_EQ(stat("seconds"), 2 * kDay);
}

// The road.

TEST_F(WorldTest, ASurvivorArrivesWhereHeIsSent) {
  begin();
  // One unit of position is 512 units of distance, so the target lies 10 away.
  const double x = stat("position", "x") + 10 / 512.0, y = stat("position", "y");
  main::cache->edit("targetPos", Value::record({{"x", x}, {"y", y}}));
  main::character->move();
  int seconds = 0;
  // The cap ends the loop even if he never arrives; the check after it then fails instead of the
  // test hanging.
  for (; main::cache->get("go") && seconds < 100; ++seconds) engine::advance(1000);
  EXPECT_LT(seconds, 40);
  engine::advance(kFiring);
  EXPECT_EQ(stat("position", "x"), x);
  EXPECT_NEAR(stat("distancePassed"), 10, 1e-6);
  EXPECT_LE(main::character->get("lastStepList").length(), 11);
  // At a walking speed of 5 an hour, a distance of 10 takes about two hours, give or take one.
  EXPECT_NEAR(stat("seconds") / kHour, 10 / 5.0, 1) << "about as long as a man walks";
}

TEST_F(WorldTest, HeCanSetOutAgainInTheMomentInWhichHeArrives) {
  begin();
  const double x = stat("position", "x"), y = stat("position", "y");
  // Both targets are measured from the first position, so the second walk goes on from the end of
  // the first.
  for (const double away : {1 / 512.0, 2 / 512.0}) {
    main::cache->edit("targetPos", Value::record({{"x", x + away}, {"y", y}}));
    main::cache->edit("isStopMove", true);  // a vehicle broke down while he stood
    main::character->move();
    // Time moves frame by frame, so the loop ends in the very frame of the arrival and the next
    // move() follows with no time between. Whole seconds would hide what happens at that moment.
    for (int frames = 0; main::cache->get("go") && frames < 1000; ++frames)
      engine::advance(engine::kFrameTime);
    EXPECT_EQ(stat("position", "x"), x + away);
  }
}

TEST_F(WorldTest, AHeavyLoadSlowsDownAndTooMuchPinsDown) {
  begin();
  const double capacity = main::calculate->get("workload").number();
  main::cache->edit("targetPos", Value::record({{"x", 5}, {"y", 1.584}}));
  main::cache->edit("isSlightlyOverload", true);
  main::character->updateSpeed();
  // A slight overload leaves a third of the speed of 5.
  EXPECT_NEAR(main::cache->get("speed").number(), 5 / 3.0, 1e-9);
  // Capacity plus (0.5 - capacity) leaves 0.5, whatever the capacity was. It was read before the
  // effect for this reason.
  setEffect("workloadWalk", 0.5 - capacity);  // whatever he carries is too much
  main::character->move();
  EXPECT_FALSE(main::cache->get("go"));
  EXPECT_EQ(animations().texts("warning"), std::vector<std::string>{tr("iNotGo")});
}

TEST_F(WorldTest, PlacesAreEnteredAndLeftBehind) {
  begin();
  const Key town = main::location->getList({.areaType = CITY, .sortId = "distance"}).front();
  const Value place = main::location->get(town);
  const auto isInside = [&] { return main::cache->get("areaParent", "id") == Value(town); };
  main::character->teleportToArea({.areaId = town});
  // The survivor stands in an area inside the town, so the town is found as the parent and this id
  // names the inner one.
  const Key site = main::cache->get("area", "id");
  EXPECT_TRUE(isInside());
  EXPECT_EQ(main::cache->get("biome", "id").number(), BIOME_CITY);
  EXPECT_EQ(stat("distancePassed"), 0) << "a jump is no walk";

  // Back the way he came, and just outside.
  const double x = place["x"].number(), y = place["y"].number();
  set({{"lastStepList", Value::list({Value::list({x - 0.1, y}), Value::list({x, y})})}});
  // Ninety minutes in the place put 90 * 60 seconds into its time mark, checked further down.
  main::character->tickStats(90);
  main::character->escapeFromArea();
  EXPECT_NEAR(stat("position", "x"), x - 0.003, 1e-9) << "from a building only as far as the next one";
  // Leaving the town itself carries him half its size, plus one percent, plus 0.0005, so that he
  // stands just beyond the edge. whereIAm() then works out the surroundings anew.
  main::character->escapeFromArea(place);
  main::character->whereIAm();
  EXPECT_FALSE(isInside());
  EXPECT_NEAR(stat("position", "x"), x - place["size"].number() * 0.505 - 0.0005, 1e-9);
  EXPECT_NEAR(stat("position", "y"), y, 1e-9);
  EXPECT_EQ(main::character->get("locationTime", site).number(), 90 * 60);
  EXPECT_EQ(animations().texts("area_name").back(), main::biome->getName(main::cache->get("biome")));

  const Value before = main::character->get("position");
  // An unknown place leaves him where he is.
  main::character->teleportToArea({.areaId = "nowhere"});
  EXPECT_EQ(main::character->get("position"), before);
}

// What the survivor may read about himself.

TEST_F(WorldTest, KillsAreListedByKind) {
  // Two units share the name Wolf, and the friend belongs to the faction "ally". The table of
  // kills further down also has an id without a unit.
  const Value units = Value::record(
      {{"wolf", Value::record({{"name", "Wolf"}, {"tagList", Value::list({"animal_tag"})}})},
       {"old_wolf", Value::record({{"name", "Wolf"}, {"tagList", Value::list({"animal_tag"})}})},
       {"bear", Value::record({{"name", "Bear"}, {"tagList", Value::list({"animal_tag"})}})},
       {"friend",
        Value::record(
            {{"name", "Friend"}, {"factionId", "ally"}, {"tagList", Value::list({"human_tag"})}})}});
  for (const auto& [id, unit] : units) main::battle->unit.table.set(id, unit);
  begin();
  EXPECT_EQ(main::character->getStatisticsText()["kill"].text(), "\n" + tr("kills") + ": 0");
  set({{"deadUnitTable",
        Value::record({{"wolf", 2}, {"old_wolf", 3}, {"bear", 1}, {"friend", 9}, {"gone", 4}})}});
  const Value texts = main::character->getStatisticsText();
  // Kills are added up by name, 2 + 3 = 5 wolves, and listed by name with Bear first. The ally's 9
  // and the 4 of the unknown id are left out, so the total is 6.
  EXPECT_TRUE(texts["unitKilledTable"].sameAs(Value::record(
      {{"animal",
        Value::list({"> " + tr("statisticCategory.animal") + ": 6", "  - Bear: 1", "  - Wolf: 5"})}})));
  EXPECT_EQ(texts["kill"].text(),
            "\n" + tr("kills") + ":\n> " + tr("statisticCategory.animal") + ": 6\n  - Bear: 1\n  - Wolf: 5");
}

TEST_F(WorldTest, AStatTellsWhatChangesItsMaximum) {
  begin();
  set({{"hp", 41.2}});
  // A key that is no stat gives nothing instead of an empty description.
  EXPECT_TRUE(main::character->getStateEffectData(5).isNothing());
  const Value data = main::character->getStateEffectData("hp");
  // Health is shown rounded up: 41.2 reads as 42.
  EXPECT_EQ(data["title"].text(), tr("hp") + ": 42/100");
  EXPECT_EQ(data["text"].text(), tr("stateDescription.hp"));
}

// Nights and deaths.

TEST_F(WorldTest, SleepRestoresForFoodAndWater) {
  begin();
  main::cache->edit("radiation", {});
  set({{"energy", 40}, {"food", 90}, {"water", 90}});
  // Only foretells the change and applies nothing; sleep() does that. Five hours give 12 energy
  // each, 60 in all, and take as much food. With 90 food and water nothing runs short, so health
  // is untouched.
  const Value change = main::character->getStateForTime(5 * kHour);
  EXPECT_NEAR(change["energy"].number(), 60, 1e-9);
  EXPECT_NEAR(change["food"].number(), -60, 1e-9);
  EXPECT_EQ(change["hp"].number(), 0);
  main::character->sleep({.time = 5 * kHour});
  EXPECT_EQ(stat("energy"), 100);
  EXPECT_EQ(stat("seconds"), 5 * kHour);
  EXPECT_FALSE(main::game->checkPause());
}

TEST_F(WorldTest, AStarvingSleeperWakesBarelyAlive) {
  begin();
  set({{"hp", 50}, {"energy", 50}, {"food", 0}, {"water", 0}});
  // The forecast would take all 50 health, but the sleep itself stops at 1.
  EXPECT_EQ(main::character->getStateForTime(8 * kHour)["hp"].number(), -50);
  // Without a time given, this sleep lasts 8 hours.
  main::character->sleep({.isFall = true});
  EXPECT_EQ(stat("hp"), 1);
  EXPECT_NEAR(stat("energy"), 95, 1e-9) << "rest is paid for with health, but never with the last of it";
  EXPECT_EQ(stat("seconds"), 8 * kHour);
}

TEST_F(WorldTest, TheSleepThatFillsTheEnergyIsKnown) {
  begin();
  // Even with full energy the answer is five minutes, not zero.
  EXPECT_EQ(main::character->getTimeEnergyMax(), 300);
  set({{"energy", 70}});
  // 30 missing energy at 12 an hour takes 2.5 hours, or 150 minutes.
  EXPECT_EQ(main::character->getTimeEnergyMax(), 150 * 60);
  set({{"energy", 0}, {"food", 1000}, {"water", 1000}});
  setEffect("energyMax", 400);
  // Filling 400 or more would take over 33 hours, so the answer is held at one day.
  EXPECT_EQ(main::character->getTimeEnergyMax(), kDay);
}

TEST_F(WorldTest, ADeathCostsADayAndLeadsToACampOnce) {
  begin();
  // The animation of the death does not end by itself here, which leaves the game halfway: the day
  // is already spent, but the survivor is not yet back.
  animations().isLasting = true;
  set({{"hp", 0}});
  engine::advance(kFiring);
  EXPECT_TRUE(main::character->get("isAfterDeath"));
  EXPECT_TRUE(main::game->checkPause());
  EXPECT_NEAR(stat("seconds"), kDay, 100);
  // Killed in between, so the next launch has to finish the death from the saved state, without
  // counting it or its day a second time.
  kill();
  launch();
  main::game->openFirstScreen();
  EXPECT_FALSE(main::character->get("isAfterDeath"));
  EXPECT_EQ(stat("deathCount"), 1);
  EXPECT_NEAR(stat("seconds"), kDay, 100);
  EXPECT_EQ(stat("hp"), 100);
  EXPECT_TRUE(screens().wasOpened("death"));
  EXPECT_FALSE(main::game->checkPause());
  screens().opened.clear();
  // A second call finds nothing left to finish and must not open the screen again.
  main::character->afterDeath();
  EXPECT_TRUE(screens().opened.empty());
}

TEST_F(WorldTest, WhatLiesWhereHeDiedAgesOnThatDayToo) {
  begin();
  main::character->teleportToArea({.areaId = "base_olonec"});
  const Key place(main::cache->get("area", "id"));
  set({{"hp", 0}});
  engine::advance(kFiring);
  // The mark stays near the time of death, second 0, and does not move to the end of the lost day.
  // The place therefore counts that day as passed.
  EXPECT_NEAR(main::character->get("locationTime", place).number(-1), 0, 100);
}

TEST_F(WorldTest, ADeathTellsWhatItCameFrom) {
  begin();
  const auto dyingOf = [this](const char* need) {
    set({{"food", 50}, {"water", 50}, {"hp", 0}});
    if (*need) set({{need, 0}});
    engine::advance(kFiring);
    // The latest text is taken, since the deaths before it in this test have left theirs in the
    // list.
    return animations().texts("death").back();
  };
  EXPECT_TRUE(dyingOf("water").starts_with(tr("death_cause.thirst")));
  EXPECT_TRUE(dyingOf("food").starts_with(tr("death_cause.hunger")));
  EXPECT_TRUE(dyingOf("").starts_with(tr("death_cause.body")));
}

TEST_F(WorldTest, TheOnlyLifeEndsForGood) {
  // Chosen before the start, so that the new game is played under this rule.
  main::game->edit("isOneLife", true);
  begin();
  set({{"hp", 0}});
  engine::advance(kFiring);
  EXPECT_TRUE(screens().wasOpened("game_new"));
  kill();
  launch();
  main::game->openFirstScreen();
  // The end is in the save: a new launch does not bring him back, and the clock stands still
  // afterwards.
  EXPECT_TRUE(main::character->get("isDead"));
  EXPECT_TRUE(screens().wasOpened("game_new"));
  const double then = stat("seconds");
  engine::advance(10'000);
  EXPECT_EQ(stat("seconds"), then);
}

}  // namespace
}  // namespace vastel
