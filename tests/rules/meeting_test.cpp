/*
 * Follows a fight from the drawing of a group, through alarm and meeting, to the pay, the wounds
 * and the worn gear. MeetingTest replaces units, enemies and level bands by a small set whose sums
 * can be checked by head; ClosedInAFight uses the shipped ones. Most of the later tests close the
 * program at some moment, start it again and compare what was kept with what came back. A meeting
 * pauses the game, and a fight may wait for a weapon to be chosen, so the begin() helpers carry it
 * past that point.
 */
#include "rules/battle/meeting/meeting.h"

#include "armoury.h"
#include "base/json.h"
#include "base/text.h"
#include "errors.h"
#include "rules/allies/ally.h"
#include "rules/battle/actions/actions.h"
#include "rules/battle/meeting/ending.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/events/story.h"
#include "rules/items/equipment.h"
#include "rules/level/level.h"
#include "rules/quests/quest.h"
#include "services/storage/cache.h"

namespace vastel::battle {

using testing::ElementsAre;
using testing::IsEmpty;

class MeetingTest : public Armoury {
 protected:
  MeetingTest() {
    // t_gone is named in t_nest and among the allies of far but isn't a unit. The error has to be
    // announced before the lists are filled.
    expectError("battle_unit has no t_gone");
    fill(main::battle->unit, R"({
      {id= "t_rat", factionId= "animal", tagList= {"t_small"}, hp= 1, speed= 2, exp= 5, hpGen= 10, damageGen= 1,
        loot= {{"wood", 2}, {"nail", 0}}, weaponList= {{id= "t_stick", damage= {1, 1}}}},
      {id= "t_bear", factionId= "animal", tagList= {"t_small"}, hp= 900, hpGen= 900, damageGen= 1}})");
    enemies().templates.table.set("t_pests",
                                  listOf(R"({iconFile= "rat", tagList= {"t_vermin"}, notRespawn= true})"));
    fill(enemies(),
         R"({{id= "t_nest", list= {"t_rat", "t_gone", "t_rat"}, exp= 10, loot= {{"wood", 1}, {"nail", 0}}},
      {id= "t_boss", template= "t_pests", list= {"t_bear"}, isInstantBattle= true}})");
    // Zone 9 stands for level 15. The three bands cover levels 1 to 9, 10 to 19 and 20 to 29, and
    // far is missing in the middle one, which the search for a band depends on.
    enemies().config.table =
        listOf(R"({enemyRespawnTime= 1000, enemyAddAlarmLevelMin= 1, enemyZoneLevel= {[9]= 15},
      enemyLevelStat= {[5]= {[5]= {hp= {1139, 1392}, damage= {76, 93}}}},
      enemyLevelList= {
        {id= 1, level= {1, 9}, hp= {25, 40}, damage= {9, 9}, unitLimit= 5, groupTable= {
          rats= {unitList= {{"t_small", 9}}, quantity= 2}, far= {unitList= {{"t_small", 9}}, isHunt= true}}},
        {id= 2, level= {10, 19}, hp= {95, 99}, damage= {99, 99}, unitLimit= 7, groupTable= {
          marsh= {unitList= {{"t_small", 9}}, biomeList= {77}}, none= {unitList= {{"t_small", 0}}},
          winter= {unitList= {{"t_small", 9}}, isNeedNewYear= true}}},
        {id= 3, level= {20, 29}, hp= {15, 20}, damage= {9, 9}, unitLimit= 2, groupTable= {
          far= {template= "t_pests", unitList= {{"t_small", 1}}, levelDanger= {5, 5}, allyHp= 600, addAllies= {"t_friend", "t_gone"}}}}}})");
  }
  static Enemies& enemies() { return main::battle->enemy; }
  static std::vector<std::string> roaming(const AlarmRequest& request) {
    std::vector<std::string> ids;
    for (const EnemyGroup& group : enemies().getAlarmObjList(request)) ids.push_back(group.id.text());
    return ids;
  }
  static void begin(Key enemyId = "t_nest") {
    meetEnemy({.enemyId = enemyId});
    main::battle->start(fight());
    // With no round counted yet, the fight is still waiting for a weapon, and nothing moves until
    // that choice is closed.
    if (fight().countRound == 0) {
      main::equipment->wearAvailableWeapon();
      main::battle->closeChooseWeapon();
    }
  }
  static double wood() { return main::inventory->getItemCountAll("wood"); }
  static double exp() { return main::level->getHeroValue("exp"); }
  void comeBack() {
    launch();
    main::game->start();
  }
};

// ---- Groups

TEST(ShippedGroups, EachCanBeDrawnAtEveryLevel) {
  const HeadlessGame game;
  // The check answers with a text, in which every failure is looked for by the word Can't.
  EXPECT_THAT(main::battle->enemy.checkAllEnemyGeneration(), testing::Not(testing::HasSubstr("Can't")));
}

TEST_F(MeetingTest, AGroupIsSoughtInItsBandThenAboveThenBelow) {
  const auto band = [](Key id, int level, int zone = 0) {
    return enemies().getEnemyLevelConfig({.id = id, .level = level, .zoneLevel = zone}).band["id"].whole();
  };
  // far at level 10 isn't in band 2 and is found above it, in 3; at 500 it is found below. Zone 9
  // makes level 1 count as 15, which leads to band 3 as well. rats at 25 go down to band 1, and an
  // unknown group gets no band.
  EXPECT_THAT((std::vector{band("far", 0), band("far", 10), band("far", 500), band("far", 1, 9),
                           band("rats", 25), band("nobody", 5)}),
              ElementsAre(1, 3, 3, 3, 1, 0));
}

TEST_F(MeetingTest, UnitsArePickedUntilABudgetOrALimitIsReached) {
  // Three rats of hpGen 10 make 30, within the 25 to 40 of the band; two would make only 20. For
  // marsh even seven make just 70 of the 95 that are wanted, so there the unitLimit of 7 ends the
  // picking. A weight of 0 leaves nobody to pick.
  EXPECT_EQ(enemies().generateObj({.id = "rats"}).list, Keys(3, "t_rat"));
  EXPECT_EQ(enemies().generateObj({.id = "marsh", .level = 10}).list, Keys(7, "t_rat"));
  EXPECT_FALSE(enemies().generateObj({.id = "none", .level = 10}));

  const EnemyGroup far = enemies().generateObj({.id = "far", .level = 10});
  // Rat and bear both carry t_small, so either may come first. Of the allies only t_friend is
  // left, as t_gone doesn't exist.
  EXPECT_THAT(far.list, ElementsAre(testing::_, Key("t_friend")));
  // The range for level and danger 5, 1139 to 1392, with the allyHp of 600 added to both ends. The
  // unitLimit is that of band 2, where level 10 belongs, and not that of band 3, from which the
  // group was taken.
  EXPECT_TRUE(far.record["hp"].sameAs(Value::list({1739, 1992})));
  EXPECT_EQ(far.record["unitLimit"].whole(), 7);
  EXPECT_EQ(far.record["icon"].text(), "image/battle/unit_icon/rat.png");
}

TEST_F(MeetingTest, WhoRoamsDependsOnGroundSeasonAndHunt) {
  EXPECT_THAT(roaming({}), ElementsAre("rats"));
  EXPECT_THAT(roaming({.isHunt = true, .sortId = "id"}), ElementsAre("far", "rats"));
  // Band 2 has nothing for plain ground: marsh wants biome 77, winter the season, and none has no
  // units.
  EXPECT_THAT(roaming({.level = 10}), IsEmpty());
  EXPECT_THAT(roaming({.biome = listOf("{id= 77}"), .zoneLevel = 9}), ElementsAre("marsh"));
}

TEST_F(MeetingTest, TheBeatenComeBackUnlessTheyAreGoneForGood) {
  main::character->edit("deadEnemy", listOf("{rats= 2, t_boss= 1, forgotten= 3}"));
  // Exactly 1000 seconds have passed, and that isn't enough yet. The one second added below makes
  // it enough, but while the game is paused nobody returns either.
  main::character->edit("respawnTime", stat("seconds") - 1000);
  enemies().tick100();
  EXPECT_THAT(roaming({}), IsEmpty());
  main::character->edit("seconds", 1, "+");
  main::game->timePause();
  enemies().tick100();
  EXPECT_THAT(roaming({}), IsEmpty());
  main::game->timeResume();
  enemies().tick100();
  // t_boss stays beaten because its template says notRespawn. forgotten, which no list knows, is
  // dropped along with the rats.
  EXPECT_TRUE(main::character->get("deadEnemy").sameAs(listOf("{t_boss= 1}")));
}

// ---- Meeting

TEST_F(MeetingTest, TheAlarmFollowsTheHoursWithinItsBounds) {
  const struct {
    double before, hours;
    bool isTravelling;
    double after;
  } cases[] = {{99, 1, true, 100}, {1, 1, false, 0}, {50, 8, false, 38}, {80, 0, true, 80}};
  // Paused so that the hours change only the alarm: at 80 or 100 an attack could begin otherwise.
  // The cases stop at 100 above and at 0 below, and eight hours of rest take 12 points, or 1.5 an
  // hour.
  main::game->timePause();
  for (const auto& one : cases) {
    main::character->edit("alarmLevel", one.before);
    main::cache->edit("go", one.isTravelling);
    tickHour(one.hours);
    EXPECT_EQ(stat("alarmLevel"), one.after);
  }
  EXPECT_FALSE(fight().enemy);
}

TEST_F(MeetingTest, EachPointAbove75IsFourChancesInAHundred) {
  // At 80 the 5 points above 75 make 20 in a hundred, about 60 of 300 hours; at 100 they make a
  // certainty and at 75 nothing. Only the middle case is left to luck, so only it has a tolerance.
  for (const auto& [alarm, attacks] : {std::pair(75, 0), std::pair(80, 60), std::pair(100, 300)}) {
    main::character->edit("meetEnemyCount", 0);
    for (int hour = 0; hour < 300; ++hour) {
      // Alarm and clock are put back every hour, since a meeting stops the clock. Zero hours keep
      // the alarm itself from moving.
      main::character->edit("alarmLevel", alarm);
      main::game->timeResume();
      tickHour(0);
    }
    EXPECT_NEAR(stat("meetEnemyCount"), attacks, alarm == 80 ? 20 : 0);
  }
}

TEST_F(MeetingTest, TheFirstMeetingHoldsWhileItIsAnnounced) {
  // The announcement goes on until its action is called, which leaves time for a second meeting to
  // come in between.
  animations().isLasting = true;
  main::craft->run({.event = listOf(R"({enemyId= "t_nest"})")});
  const Value announced = animations().played.back();
  // t_boss would start its battle at once, so it is the hardest test of whether the first meeting
  // keeps its place.
  meetEnemy({.enemyId = "t_boss"});
  EXPECT_TRUE(main::game->checkPause());
  EXPECT_FALSE(screens().isOpen("battle_meet"));
  call(announced["action"]);
  EXPECT_TRUE(screens().isOpen("battle_meet"));
  EXPECT_EQ(fight().enemy->id, Key("t_nest"));
  EXPECT_EQ(fight().enemyUnitList.size(), 2u);
}

TEST_F(MeetingTest, AnAmbushLeavesNoTimeToThink) {
  meetEnemy({.enemyId = "t_boss"});
  EXPECT_FALSE(screens().wasOpened("battle_meet"));
  EXPECT_TRUE(main::cache->get("isBattle"));
}

TEST_F(MeetingTest, AGroupIsDrawnByItsKind) {
  meetEnemyGroup({.groupId = "rats"});
  EXPECT_TRUE(screens().isOpen("battle_meet"));
  EXPECT_EQ(fight().enemy->id, Key("rats"));
}

TEST_F(MeetingTest, GettingAwayUnfoughtHasItsPrice) {
  const Value cost = main::config->game.get("escapeBeforeBattle");
  // Without the price the way out stays shut, and the game is still paused. With exactly the price
  // in the bag it opens and takes all of it.
  main::inventory->removeItem(cost[1]);
  meetEnemy({.enemyId = "t_nest"});
  escapeBeforeBattle();
  EXPECT_TRUE(main::game->checkPause());
  give(cost[1], cost[2].number());
  escapeBeforeBattle();
  EXPECT_FALSE(main::game->checkPause() || screens().isOpen("battle_meet"));
  EXPECT_EQ(main::inventory->getItemCount(cost[1]), 0);
  EXPECT_EQ(stat("escapeEnemy", "t_nest"), 2);
}

// ---- The end

TEST_F(MeetingTest, AWinIsPaidOnceAndOutlastsAKillOnTheResultScreen) {
  const double woodBefore = wood(), expBefore = exp();
  main::quest->init(listOf(R"({id= "hunt", stepList= {{}, {needKillUnit= {"t_rat", 9}}}})"));
  main::quest->addQuest({.id = "hunt"});
  begin();
  autoWin();
  // The win is called a second time on purpose: the sums below must still be those of one.
  win();
  ASSERT_TRUE(screens().isOpen("battle_win"));
  // The nest gives 10 exp and each of the two rats 5, which makes 20; wood is 1 + 2 * 2 = 5. The
  // nail with its 0 isn't listed.
  EXPECT_TRUE(screens().opened.back().parameters["battleData"]["itemListUI"].sameAs(
      listOf(R"({{"exp", 20}, {"wood", 5}})")));
  EXPECT_EQ(main::quest->getInfo("hunt").get("stepInfoList", 1, "needKillUnit", 3).number(), 2);

  kill();
  comeBack();
  // The differences are taken after the restart, so they show both a pay that was lost and one
  // that was given twice.
  EXPECT_EQ(std::tuple(wood() - woodBefore, exp() - expBefore, stat("winEnemy", "t_nest")),
            std::tuple(5, 20, 1));
  EXPECT_FALSE(main::game->checkPause() || fight().enemy);
}

TEST_F(MeetingTest, WhomHeFelledBeforeHeRanCountsForAHunt) {
  main::quest->init(listOf(R"({id= "hunt", stepList= {{}, {needKillUnit= {"t_rat", 9}}}})"));
  main::quest->addQuest({.id = "hunt"});
  begin();
  fight().getEnemyUnitListUI().front()->isDead = true;
  // The argument true makes it a flight and not a defeat. The one rat that fell before it still
  // counts.
  lose(true);
  EXPECT_EQ(main::quest->getInfo("hunt").get("stepInfoList", 1, "needKillUnit", 3).number(), 1);
}

TEST_F(MeetingTest, QuittingWhileTheLastBlowIsShownKeepsTheWin) {
  begin();
  for (Unit* enemy : fight().getEnemyUnitListUI()) enemy->isDead = true;
  // The fight is decided here but win() hasn't been called, so the return has to settle it.
  fight().finish();
  quit();
  comeBack();
  EXPECT_EQ(stat("winEnemy", "t_nest"), 1);
}

// With the shipped enemies, who are there after a start, too.
class ClosedInAFight : public Armoury {
 protected:
  // Reports that something is playing as soon as the outcome is known. The end is then never shown
  // to its last moment, and the fight stays unsettled until the program closes.
  struct LastBlow : Stage {
    bool isPlaying() const override { return fight().outcome != Outcome::none; }
  };
  static void meet(bool isFixed) {
    const Enemies& enemies = main::battle->enemy;
    if (isFixed)
      meetEnemy({.enemyId = Key(enemies.getList().front())});
    else
      meetEnemyGroup({.groupId = enemies.getGroupAll().front()});
  }
  static void begin() {
    attackThoseMet();
    if (fight().countRound == 0) main::battle->closeChooseWeapon();
  }
  // isKilled chooses between a program that is cut off and one that is closed properly. What comes
  // back must be the same.
  void comeBack(bool isKilled) {
    engine::advance(100);
    isKilled ? kill() : quit();
    launch();
    main::game->start();
  }
  static Keys met() { return fight().enemy ? fight().enemy->list : Keys(); }
};

TEST_F(ClosedInAFight, NobodyGetsAwayNorIsAnybodyHealedOrRaised) {
  // Both kinds of group with both kinds of closing, each in a new game.
  for (const auto& [isFixed, isKilled] :
       {std::pair{true, true}, {true, false}, {false, true}, {false, false}}) {
    main::game->start({.isNew = true, .hardId = "normal"});
    main::ally->add({.id = "wolf", .level = 5});
    meet(isFixed);
    const Keys whom = met();
    ASSERT_FALSE(whom.empty());
    comeBack(isKilled);
    EXPECT_EQ(met(), whom) << "closed before the first blow";

    begin();
    engine::advance(100);  // what has been saved by then is not enough
    // Both references lead into this fight and are of no use once comeBack() has replaced it.
    // fallenId is a copy and serves until the end.
    Unit &fallen = *fight().getEnemyUnitListUI().front(), &wolf = *fight().allyUnitList.front();
    const Key fallenId = fallen.objId;
    // Somebody has to go on.
    spawn(fight(), {.id = fallenId, .cell2 = fight().getCellList({.isMove = true}).front()})->hp = 7;
    fight().hero->hp = 40;
    wolf.hp = 0;
    // With the first enemy and the wolf dead and the hero at 40, each of them would show if the
    // return healed or raised anybody.
    for (Unit* down : {&fallen, &wolf}) death(*down);
    main::battle->advance();
    const std::string before = toJson(fight().keep());
    const double hp = stat("hp"), kills = stat("deadUnitTable", fallenId);
    comeBack(isKilled);
    EXPECT_EQ(met(), whom);
    // The whole kept state is compared as text. Health and kills are checked apart from it, as
    // they belong to the character, and no win may have been counted yet.
    EXPECT_EQ(toJson(fight().keep()), before);
    EXPECT_EQ(std::pair(stat("hp"), stat("deadUnitTable", fallenId)), std::pair(hp, kills));
    EXPECT_EQ(stat("winEnemy", fight().enemy->id), 0);

    for (Unit* enemy : fight().getEnemyUnitListUI()) death(*enemy);
    win();
    // The one who was brought in by spawn() is counted along with those who were met, and so is
    // the one who fell before the restart.
    EXPECT_EQ(screens().opened.back().parameters["battleData"]["unitEnemyList"].length(),
              std::ssize(whom) + 1);
    comeBack(isKilled);
    EXPECT_TRUE(met().empty());
    EXPECT_FALSE(main::game->checkPause());
  }
}

TEST_F(ClosedInAFight, EveryFightGoesOnAsItStood) {
  const Enemies& enemies = main::battle->enemy;
  int fights = 0;
  for (const auto& [groupId, record] : enemies.getAll()) {
    ++fights;
    // The running number serves as the seed, and the last argument goes round through 2, 3, 4 and
    // 1, so the groups are left in different states that can be repeated.
    const auto left = runBattle({.enemyId = groupId}, static_cast<uint64_t>(fights), 1 + fights % 4);
    const std::string kept = toJson(left->keep());
    // The state goes through JSON text and back, as it does when it is saved, and must come out as
    // the same text once the fight goes on.
    Fight back({.enemyId = groupId, .brokenOff = fromJson(kept)});
    back.isHeroAI = true;
    back.findEnemy();
    back.load();
    back.goOn();
    EXPECT_EQ(toJson(back.keep()), kept) << groupId.text();
    for (const Unit* unit : back.getUnitList({.isLife = true}))
      EXPECT_TRUE(unit->isMove) << "whoever has his turn next can be led by taps";
    // Going on must work too, and not only look the same.
    back.advance(50);
  }
}

TEST_F(ClosedInAFight, AnAnswersEnemiesComeBackAsTheyWere) {
  // A drawn group, and a fixed one of several.
  const std::pair<Key, int> answers[] = {{"reindeer_herder", 5}, {"truth_guests", 2}};
  for (int times = 0; times < 6; ++times) {
    const auto& [tale, answer] = answers[times % 2];
    main::game->start({.isNew = true, .hardId = "normal"});
    main::randomEvent->run({.id = tale, .notArea = true});
    main::randomEvent->choice.run(story::getChoice(main::randomEvent->getCurrentObj(), answer));
    const Keys whom = met();
    // Counted before the closing: coming back to a meeting isn't a new one.
    const double meetings = stat("meetEnemyCount");
    ASSERT_FALSE(whom.empty());
    comeBack(true);
    EXPECT_EQ(met(), whom);
    EXPECT_EQ(stat("meetEnemyCount"), meetings);

    begin();
    // One enemy is wounded down to 1, so a group that was drawn afresh or healed would give a
    // different text.
    fight().getEnemyUnitListUI().front()->hp = 1;
    main::battle->advance();
    const std::string before = toJson(fight().keep());
    comeBack(true);
    EXPECT_EQ(toJson(fight().keep()), before);
    // The tale goes on through these two, so both have to be set again after the start, whichever
    // way the fight ends.
    EXPECT_TRUE(fight().onAfterWin && fight().onAfterLose);
  }
}

TEST_F(ClosedInAFight, AWinOrARetreatIsSettledOnceThoughItsEndIsStillBeingShown) {
  for (const auto& [isWin, isKilled] :
       {std::pair{true, true}, {true, false}, {false, true}, {false, false}}) {
    main::game->start({.isNew = true, .hardId = "normal"});
    // Set again in every round, after the new game has started.
    main::battle->setStage(std::make_unique<LastBlow>());
    meet(true);
    begin();
    const Key groupId = fight().enemy->id;
    if (isWin)
      for (Unit* enemy : fight().getEnemyUnitListUI()) death(*enemy);
    else
      escape(*fight().hero);
    fight().finish();
    main::battle->advance();
    // Makes sure that the end is still pending; otherwise the restart would have nothing to
    // settle.
    ASSERT_FALSE(fight().isSettled);
    comeBack(isKilled);
    EXPECT_EQ(std::pair(stat("winEnemy", groupId), stat("escapeEnemy", groupId)),
              isWin ? std::pair(1.0, 0.0) : std::pair(0.0, 1.0));
    // The kept fight must be gone after it is settled, or the next start would settle it once
    // more.
    EXPECT_FALSE(main::character->get("openFight"));
  }
}

TEST_F(ClosedInAFight, WhoHasFallenIsDeadThoughTheLastBlowIsStillBeingShown) {
  for (const auto& [isOneLife, isKilled] :
       {std::pair{true, true}, {true, false}, {false, true}, {false, false}}) {
    main::game->start({.isNew = true, .hardId = "normal"});
    main::character->edit("isOneLife", isOneLife);
    main::battle->setStage(std::make_unique<LastBlow>());
    meet(true);
    begin();
    fight().hero->isDead = true;
    fight().finish();
    main::battle->advance();
    ASSERT_FALSE(fight().isSettled);
    comeBack(isKilled);
    // With one life the character stays dead and no death is counted. Otherwise he lives on with a
    // deathCount of 1.
    EXPECT_EQ(static_cast<bool>(main::character->get("isDead")), isOneLife);
    EXPECT_EQ(stat("deathCount"), isOneLife ? 0 : 1);
    EXPECT_TRUE(met().empty());
  }
}

TEST_F(MeetingTest, StreaksAndWoundsFollowTheOutcome) {
  for (int wins = 0; wins < 2; ++wins) {
    begin();
    fight().hero->hp = 0;
    win();
    close();
  }
  // A winner with no health left is put at 1, and two wins make a row of two.
  EXPECT_EQ(std::tuple(stat("hp"), stat("winInRowEnemy", "t_nest")), std::tuple(1, 2));
  begin();
  fight().hero->hp = 5;
  lose(true);
  close();
  // Running away keeps the 5 health as they are, ends the row of wins and begins one of escapes.
  EXPECT_EQ(std::tuple(stat("hp"), stat("winInRowEnemy", "t_nest"), stat("escapeInRowEnemy", "t_nest")),
            std::tuple(5, 0, 1));
  begin();
  autoLose();
  // A defeat counts among the escapes as well: one from the flight before and one from here make
  // 2.
  EXPECT_EQ(std::tuple(stat("deathCount"), stat("statistics", "battleDeath"), stat("escapeEnemy", "t_nest")),
            std::tuple(1, 1, 2));
}

TEST_F(MeetingTest, ArmourWearsByTheShareThatWasLost) {
  const struct {
    const char* item;
    int armorLeft;
    double wear;
  } cases[] = {{"armor= 40, events= {depOneBattle= {depreciation= 10}}", 20, 8.75},
               {"armor= 40, events= {depOneBattle= {depreciation= 10}}", 40, 0},
               {"armor= 40, events= {depOneBattle= {depreciation= 10, isOneDepBattle= true}}", 40, 10},
               {"armor= 40, events= {depOneBattle= {depreciation= 10, isArmorSpendBattle= true}}", 30, 2.5},
               {"events= {depOneBattle= {depreciation= 10, isArmorSpendBattle= true}}", 0, 0}};
  for (const auto& one : cases) {
    useItems(R"({{id= "t_coat", tagList= {"wear", "armor"}, singleDepreciation= true, )" +
             std::string(one.item) + "}}");
    give("t_coat", 1);
    main::equipment->wear("t_coat");
    begin();
    fight().hero->armor = one.armorLeft;
    lose(true);
    close();
    EXPECT_EQ(main::inventory->getItemDepreciation("t_coat").number(), one.wear) << one.item;
  }
}

TEST_F(MeetingTest, AnUnplayedBattleCostsWhatWasForecastOnce) {
  useItems(
      R"({{id= "t_gun", tagList= {"weapon"}, level= {"weapon", 5}, ammo= {"t_shot", 3}, singleDepreciation= true,
    events= {usedInBattle= {depreciation= 5}}}, {id= "t_shot"}, {id= "wood"}})");
  fill(main::battle->weapon, R"({{id= "t_gun", damage= {10, 20}}})");
  give("t_gun", 1);
  give("t_shot", 20);
  meetEnemy({.enemyId = "t_nest"});
  // Taken before the battle, as it is the measure for the ammunition that is gone afterwards.
  const AutobattleData forecast = getForecast();
  ASSERT_EQ(forecast.need.size(), 1u);
  autobattle();
  // The second call must find the battle over: shots, wood and kills below are those of a single
  // one.
  autobattle();
  EXPECT_EQ(main::inventory->getItemCount("t_shot"), 20 - forecast.need.front().count);
  EXPECT_THAT(held("t_gun"), ElementsAre(10));
  EXPECT_EQ(std::tuple(wood(), stat("deadUnitTable", "t_rat")), std::tuple(5, 2));
}

}  // namespace vastel::battle
