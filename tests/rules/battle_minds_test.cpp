/*
 * Checks how computer-led units choose and act, and how a fight is forecast without being fought.
 * Some tests ask a single chooser or scoring function for its answer; others let a unit play its
 * whole turn and look at where it ends and whom it has hurt. The units made by put and putFoe
 * oppose each other, and positions are kept to a few cells so that one rule decides the result.
 * The forecasts at the end use the inventory and item lists instead of a map.
 */
#include <gtest/gtest.h>

#include "../arena.h"
#include "rules/battle/minds/choosers.h"
#include "rules/battle/minds/forecast.h"
#include "rules/battle/minds/mind.h"
#include "rules/battle/minds/priorities.h"
#include "rules/battle/minds/tactics.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/character.h"

namespace vastel::battle::ai {
namespace {

// Pieces of a unit's record, each ending in a comma so that further fields can be appended
// directly.
const std::string kClub = R"(weaponList= {{id= "club"}}, )", kGun = R"(weaponList= {{id= "gun"}}, )",
                  kBomb = R"(weaponList= {{id= "bomb"}}, )";
const std::string kPoints = "isUseAp= true, apMax= 4, apRegen= 1, apMove= 1, maxMove= 9, ";

class Minds : public testing::Test, protected Arena {
 protected:
  // Lays the default map; tests that need another shape lay it over this one before placing units.
  Minds() { lay(); }
  // Stats and reachable cells are refreshed before the unit starts, as its decisions read both.
  // Each animComplete stands for the end of an animation and triggers the next action, until the
  // unit stops its round.
  static void playTurn(Unit& unit) {
    unit.resetBeginStats();
    unit.updatePath();
    fight().unitCurrent = &unit;
    fight().isHeroAI = true;
    start(unit);
    for (int step = 0; !unit.isRoundStop; ++step) {
      // The limit turns a unit that never finishes into a failure instead of a hang. It ends this
      // helper, not the test that called it.
      ASSERT_LT(step, 20);
      animComplete(fight());
    }
  }
  static Weapon& weaponOf(const Unit& unit) { return *unit.weaponList.at(0); }
  static std::string place(const Unit& unit) { return unit.getCell()->name(); }
};

// The nearer foe comes first until the far one has an entry in the unit's statistics; an amount of
// 0 is enough for that.
TEST_F(Minds, AGrudgeOutranksNearness) {
  Unit& unit = put({1, 1}, kClub);
  Unit &far = putFoe({7, 7}), &near = putFoe({4, 1});
  EXPECT_EQ(getTargetEnemy(unit), &near);
  unit.addStatistics(&far, 0, true);
  EXPECT_EQ(getEnemyList(unit), (UnitList{&far, &near}));
}

// The club deals 10, so 30 hit points and 14 armour take five blows at 2 points each, 10 in all.
// The piercing club needs four, and the gun, fully resisted, gets the marker for no kill.
TEST_F(Minds, AKillCostsSoManyActionPoints) {
  Unit& foe = putFoe({2, 1}, "hp= 30, armor= 14, resistTable= {gun= 1}");
  Unit& unit =
      put({1, 1},
          R"(weaponList= {{id= "club", ap= 2}, {id= "club", ap= 2, isArmorPiercing= true}, {id= "gun"}})");
  std::vector<int> costs;
  for (const auto& weapon : unit.weaponList) costs.push_back(getApWeaponKillEnemy(unit, *weapon, foe));
  EXPECT_EQ(costs, (std::vector{10, 8, kNoKill}));
}

// One throw could hit both foes until a friend steps between them. The centre then moves to 3x3,
// where it still reaches the first foe and spares the friend, although one victim is lost.
TEST_F(Minds, ABlastSparesFriendsBeforeAnythingElse) {
  Unit& thrower = put({4, 7}, kBomb);
  Unit& foe = putFoe({4, 4});
  putFoe({6, 4});
  EXPECT_EQ(getGrenadeData(thrower, nullptr, weaponOf(thrower), foe)->countDamageEnemy, 2);
  put({5, 4});
  const Blast blast = *getGrenadeData(thrower, nullptr, weaponOf(thrower), foe);
  EXPECT_EQ(std::tuple(blast.cell2->name(), blast.countDamageEnemy, blast.countDamageAlly),
            std::tuple("3x3", 1, 0));
}

// All start at 4x1 against a foe at 1x1. A foe left at 90 was hit once: the stupid one shoots
// without moving, the chicken retreats without shooting, and the club needs to get next to its
// target, which a speed of 1 does not allow.
TEST_F(Minds, ATraitDecidesWhereATurnEnds) {
  const struct {
    std::string fields;
    const char* end;
    int foeHp;
  } cases[] = {{kGun + R"(traitList= {"stupid"})", "4x1", 90},
               {kGun + R"(traitList= {"coward"})", "6x1", 90},
               {kGun + R"(traitList= {"chicken"})", "6x1", 100},
               {kGun, "6x1", 90},
               {kClub, "2x1", 90},
               {kClub + "speed= 1", "3x1", 100}};
  for (const auto& [fields, end, foeHp] : cases) {
    lay(".......");
    const Unit& foe = putFoe({1, 1}, kGun + "speed= 1");
    Unit& unit = put({4, 1}, fields);
    playTurn(unit);
    EXPECT_EQ(std::pair(place(unit), foe.hp), std::pair(std::string(end), foeHp)) << fields;
  }
}

TEST_F(Minds, ItTakesCoverAndStaysInIt) {
  lay("...s ....");
  Unit& foe = putFoe({1, 1}, kGun);
  Unit& unit = put({3, 2}, kGun);
  playTurn(unit);
  EXPECT_EQ(place(unit), "4x1");
  unit.resetBeginStats();
  // Already standing in cover, the unit is offered no other cell, so it does not wander between
  // equal places.
  EXPECT_EQ(getCellCover({unit, &foe}), nullptr);
}

// The obstacle at 2x1 lies on the straight line to the foe. The test asks for a miss chance of 0
// from the final cell, not for a particular cell.
TEST_F(Minds, ASniperStepsAsideForAClearShot) {
  lay(".o.. ....");
  putFoe({1, 1});
  Unit& sniper = put({4, 1}, kGun + R"(speed= 3, traitList= {"sniper"})");
  playTurn(sniper);
  EXPECT_EQ(getCellData(*sniper.getCell(), &sniper, fight().getUnit(1)).missChance(), 0);
}

// 2x1 lies on the line from the foe to the friend. Without a friend there is nobody to shield and
// no cell is proposed.
TEST_F(Minds, ATankStepsBeforeItsFriend) {
  Unit& foe = putFoe({1, 1}, kGun);
  Unit& tank = put({3, 2}, kClub);
  EXPECT_EQ(getCellProtectAlly({tank, &foe}), nullptr);
  put({4, 1});
  EXPECT_EQ(getCellProtectAlly({tank, &foe}), &at({2, 1}));
}

// The target is chosen by distance, though the cell between cannot be walked. During the turn the
// unit gives it up and strikes the foe it can reach.
TEST_F(Minds, WhoCannotReachItsTargetTurnsOnAnother) {
  lay(".~....");
  Unit &beyond = putFoe({1, 1}), &behind = putFoe({6, 1});
  Unit& unit = put({3, 1}, kClub);
  EXPECT_EQ(getTargetEnemy(unit), &beyond);
  playTurn(unit);
  EXPECT_EQ(behind.hp, 90);
}

// The foe stands beside the barrel, so the cell is the target and not the foe. A friend at 4x2
// would be caught as well, and the attack is dropped.
TEST_F(Minds, ASaboteurShootsTheBarrelUnlessAFriendIsNear) {
  lay("...!. .....");
  Unit& saboteur = put({1, 1}, kGun);
  putFoe({5, 1});
  EXPECT_EQ(getAttackCellData(saboteur, {&weaponOf(saboteur)}).cell1, &at({4, 1}));
  put({4, 2});
  EXPECT_FALSE(getAttackCellData(saboteur, {&weaponOf(saboteur)}));
}

TEST_F(Minds, AHealerWalksToTheMostHurt) {
  lay(".......");
  Unit &scratched = put({1, 1}), &wounded = put({7, 1});
  scratched.hp = 95, wounded.hp = 20;
  Unit& healer = put({4, 1}, R"(weaponList= {{id= "salve"}})");
  EXPECT_EQ(getAllyListHealing(healer, {&weaponOf(healer)}), (UnitList{&wounded, &scratched}));
  // Healed by hand, so that the wounded one is the sole patient left. The healer stops at the cell
  // beside it and restores 10.
  scratched.hp = 100;
  playTurn(healer);
  EXPECT_EQ(std::pair(place(healer), wounded.hp), std::pair(std::string("6x1"), 30));
}

// The salve's 10 becomes 5 under the wound, from 50 to 55.
TEST_F(Minds, ADeepWoundHalvesWhatAHealerGives) {
  lay();
  Unit& healer = put({1, 1}, R"(weaponList= {{id= "salve"}})");
  Unit& patient = put({2, 1});
  patient.hp = 50;
  effects::addToUnit(patient, *Effect::newObj(read(R"(id= "deep_wound")")));
  healAlly({.unit1 = &healer, .weapon1 = healer.weaponList.front().get(), .ally1 = &patient});
  EXPECT_EQ(patient.hp, 55);
}

// Foe and summoner are units 1 and 2, so two summons make four. The first appears in column 3, on
// the side that faces the foe.
TEST_F(Minds, ASummonerWithTwoUsesSummonsTwiceTowardsTheEnemy) {
  putFoe({7, 4});
  playTurn(put({2, 4}, R"(maxUseWeapon= 2, weaponList= {{id= "horn"}})"));
  ASSERT_EQ(fight().unitTable.size(), 4u);
  EXPECT_EQ(fight().getUnit(3)->x, 3);
}

// From the middle of the map the edge is exactly three steps away, the unit's speed. It still
// strikes its neighbour in the first turn and is gone after the second.
TEST_F(Minds, FleeingTakesATurnToReachTheEdgeAndOneToLeave) {
  putFoe({4, 5});
  Unit& unit = put({4, 4}, kClub + "speed= 3");
  effects::addToUnit(unit, Effect(read(R"(id= "panic", effect= {isFlee= true})")));
  playTurn(unit);
  EXPECT_TRUE(unit.isFlee && !unit.isEscape);
  EXPECT_EQ(fight().getUnit(1)->hp, 90);
  playTurn(unit);
  EXPECT_TRUE(unit.isEscape);
}

// The healer ranks first even though the other foe would fall to a single shot. One turn's points
// cover a hit on the healer, down to 90, and the kill.
TEST_F(Minds, WithPointsItKillsHealersFirstAndLeavesWithTheLast) {
  lay(".......");
  Unit& healer = putFoe({1, 1}, kClub + R"(speed= 1, tagList= {"healer"})");
  Unit& weakling = putFoe({7, 1}, "hp= 10");
  Unit& unit = put({4, 1}, kGun + kPoints + "apStart= 3");
  EXPECT_EQ(getEnemyListToKill(unit), (UnitList{&healer, &weakling}));
  playTurn(unit);
  EXPECT_TRUE(weakling.isDead);
  EXPECT_EQ(healer.hp, 90);
}

// At 5x1 the unit would seem covered by itself, as its body still stands at 3x1 in the line of
// fire. That must not count, so no retreat is found; one column more allows 6x1, out of the foe's
// reach.
TEST_F(Minds, ARetreatIsNotShieldedByTheBodyThatLeaves) {
  lay(".....");
  Unit& foe = putFoe({1, 1}, kGun + "speed= 1");
  Unit& unit = put({3, 1}, kPoints + "apStart= 1");
  EXPECT_FALSE(getHeroRetreatData(unit, {&foe}));
  lay("......");
  Unit& same = putFoe({1, 1}, kGun + "speed= 1");
  EXPECT_EQ(getHeroRetreatData(put({4, 1}, kPoints + "apStart= 1"), {&same})->cell1, &at({6, 1}));
}

// Against 80 hit points a gun of 40 kills for 4 points and the club for 8, twice as good, so the
// point is saved. At 30 it is 6 against 8. With 120 it is 8 against 12, exactly half again as
// good, which is not enough.
TEST_F(Minds, PointsAreSavedForAWeaponMoreThanHalfAgainAsGood) {
  for (const auto& [hp, damage, isSaved] : {std::tuple(80, 40, true), {80, 30, false}, {120, 30, false}}) {
    lay();
    Unit& foe = putFoe({2, 1}, "hp= " + std::to_string(hp));
    Unit& unit = put({1, 1}, kPoints + R"(apStart= 1, weaponList= {{id= "gun", ap= 2}, {id= "club"}})");
    weaponOf(unit).damage = Spread::of(damage);
    EXPECT_EQ(checkSaveAp(unit, {&foe}), isSaved) << hp << " " << damage;
  }
}

TEST_F(Minds, TheSurvivorThrowsOnceAndOnlyAtTwo) {
  for (const bool areTwo : {false, true}) {
    lay();
    put({4, 4});
    if (areTwo) put({5, 4});
    Unit& hero =
        putFoe({4, 7}, kPoints + R"(isHero= true, apStart= 3, weaponList= {{id= "bomb"}, {id= "gun"}})");
    playTurn(hero);
    // The flag is compared as 0 or 1. Three points are spent either way: three shots at a single
    // foe, or one throw and two shots at a pair.
    EXPECT_EQ(weaponOf(hero).countUse, areTwo);
    EXPECT_EQ(hero.weaponList[1]->countUse, 3 - areTwo);
  }
}

// Without isHeroAI the battle waits and animComplete reports that nothing was done. One action
// requested by runAI costs one of three points, and once the flag is cleared the rest stay with
// the player.
TEST_F(Minds, ThePlayersTurnIsLeftToHimUntilHeAsks) {
  const Unit& foe = put({4, 4});
  Unit& hero = put({4, 5}, kClub + kPoints + R"(factionId= "hero", isHero= true, apStart= 3)");
  fight().unitCurrent = &hero;
  EXPECT_FALSE(animComplete(fight()));
  fight().isHeroAI = true;
  runAI(fight());
  EXPECT_EQ(foe.hp, 90);
  fight().isHeroAI = false;
  EXPECT_FALSE(animComplete(fight()));
  EXPECT_EQ(hero.ap, 2);
}

// A smoke test over whole fights: units of five kinds fill the start places in turn, with few hit
// points so that sixty steps suffice for a result.
TEST_F(Minds, FightToTheEndOnEveryMap) {
  const std::string kinds[] = {kClub, kGun + R"(traitList= {"sniper"}, )", kBomb,
                               kGun + kPoints + "apStart= 2, ", kClub + R"(traitList= {"tank"}, )"};
  for (const Value& map : main::battle->map.getObjList()) {
    layOut(map);
    size_t made = 0;
    for (const auto& [side, places] : map["listPosForUnit"])
      for (const Value& place : places.items()) {
        const Spot spot{place[1].whole(), place[2].whole()};
        const std::string fields = kinds[made++ % std::size(kinds)] + "hp= 25";
        // Places of the other side get one party; all remaining places, the hero's included, get
        // its opponents.
        side == "other" ? put(spot, fields) : putFoe(spot, fields);
      }
    fight().unitCurrent = fight().unitQueue.front();
    fight().firstRound();
    fight().advance(60);
    EXPECT_NE(fight().outcome, Outcome::none) << map["id"].str();
    // Unit and cell refer to each other, and every survivor must still be found on the cell it
    // claims.
    for (const Unit* unit : fight().getUnitList({.isLife = true}))
      EXPECT_EQ(unit->getCell()->getUnit(), unit);
  }
}

// Blows of 20 take three uses for 50 hit points, at 2 points each 6 in all. Two points are there
// at the start and one comes per round, so the last blow falls in round 5. Full resistance yields
// 99 uses instead of a division by zero damage.
TEST_F(Minds, AKillIsPricedInTurnsAndPoints) {
  Unit& foe = putFoe({2, 1}, "hp= 50");
  Unit& unit = put({1, 1}, kPoints + R"(apStart= 2, weaponList= {{id= "club", ap= 2, damage= {20, 20}}})");
  const UseData use = *getUseData(weaponOf(unit), {.enemy1 = &foe}, true);
  EXPECT_EQ(std::tuple(use.weaponUse, use.apForKill, use.roundForKill, *use.efficacyValue),
            std::tuple(3, 6, 5, 560.0));
  foe.resistTable = read("club= 1");
  EXPECT_EQ(getUseData(weaponOf(unit), {.enemy1 = &foe})->weaponUse, 99);
}

TEST_F(Minds, AnAttackScoresAllThatItsChainHits) {
  lay("....... ....... .!!.... .......");
  Unit& thrower = put({7, 1}, kBomb);
  const auto score = [&](Unit* aimed, Spot centre) {
    const ActionOptions shot{.unit1 = &thrower, .enemy1 = aimed, .cell2 = &at(centre)};
    return calculateAttackDataPriority(weaponOf(thrower), shot, weaponOf(thrower).getMassExplosionData(shot));
  };
  Unit& foe = putFoe({6, 3});
  putFoe({6, 4}), put({7, 3});
  EXPECT_EQ(score(&foe, {6, 3}).priority, 17);
  // The blast at 4x2 sets off 3x3, which in turn sets off 2x3. The foe at 3x2 stands beside all
  // three centres and is still listed once.
  putFoe({3, 2});
  const AttackScore chain = score(nullptr, {4, 2});
  EXPECT_EQ(std::tuple(chain.priority, chain.enemyAll.size(), names(chain.cellDestroyAll)),
            std::tuple(30.0, 1u, "3x3 2x3"));
}

// The patient lacks 60 hit points and the salve offers 80, so part of the healing finds no use.
TEST_F(Minds, HealingAndCellsAreScored) {
  lay("..s! ....");
  Unit& healer = put({1, 1}, R"(weaponList= {{id= "salve", healing= {80, 80}}})");
  Unit& patient = put({2, 1});
  patient.hp = 40;
  EXPECT_NEAR(getHealAllyPriority(weaponOf(healer), {.ally1 = &patient}), 1, 1e-9);
  EXPECT_EQ(calculateHealDataPriority(weaponOf(healer), {.ally1 = &patient}), 120);
  const MoveData place = calculateSummonDataPriority(healer, at({3, 1}), {&putFoe({1, 2}, kClub)});
  EXPECT_EQ(std::pair(place.priority, place.enemyDistanceAvg), std::pair(10.0 - 5 + 3, 2));
}

// The inventory is emptied first, since the forecast counts what the survivor carries and
// leftovers would change the number of shots.
class Forecast : public testing::Test, protected Arena {
 protected:
  Forecast() {
    main::character->edit("inventory", Value::table());
    main::inventory->clearMatrix();
  }
  // A gun of 10 damage and one action point, which takes a piece of wood for each shot.
  void carryGun(int shots, const std::string& fields = R"(ammo= {"wood", 1})") {
    main::itemlist->init(read(R"(id= "gun", weight= 1, tagList= {"weapon"}, level= {1, 100}, )" + fields));
    main::itemlist->tag.initAll();
    main::battle->weapon.init(read(R"(id= "gun", damage= {10, 10})"));
    main::inventory->give({.id = "gun", .quantity = 1, .notCheck = true}, false);
    if (shots) main::inventory->give({.id = "wood", .quantity = double(shots), .notCheck = true}, false);
  }
  static AutobattleData against(const std::vector<std::string>& units) {
    // Ids count from victim0, while the list itself is read from 1. The given fields come after
    // the default faction, so a test can replace it.
    Value ids = Value::table();
    for (const std::string& fields : units) {
      ids.push("victim" + std::to_string(ids.length()));
      main::battle->unit.init(read(R"(factionId= "bandit", )" + fields).set("id", ids[ids.length()]));
    }
    return getAutobattleData(EnemyGroup(Value::record({{"id", "victims"}, {"list", ids}})), {}, 1);
  }
};

// Level 3 means that both sides would win in the same round. Each round by which the survivor is
// faster adds one, up to 5, and each by which the enemy is faster takes one away.
TEST_F(Forecast, TheThreatIsTheDifferenceInRounds) {
  for (const auto& [enemy, hero, level] :
       {std::tuple(3, 1, 1), {3, 2, 2}, {3, 3, 3}, {3, 4, 4}, {3, 99, 5}, {99, 99, 3}})
    EXPECT_EQ(getDangerLevel(enemy, hero), level);
}

TEST_F(Forecast, CountsRoundsAndShotsAndSpendsNothing) {
  carryGun(9);
  // Two and three shots fell the bandits, five in all; the ally is left out of the count. The
  // enemy would need one round more than the survivor, hence level 2.
  const AutobattleData data = against({kClub + "hp= 20", kClub + "hp= 25", R"(hp= 5, factionId= "ally")"});
  EXPECT_TRUE(data.checkCanAutobattle());
  EXPECT_EQ(std::tuple(data.heroWinRound, data.enemyWinRound, data.danderLevel, data.unitList.size()),
            std::tuple(4, 5, 2, 2u));
  ASSERT_EQ(data.itemList.size(), 2u);
  EXPECT_EQ(std::tuple(data.useWeapon.at(0).count, data.need.at(0).count, data.itemList[0].count),
            std::tuple(5, 5, 1));
  EXPECT_EQ(main::inventory->getItemCount("wood"), 9);
}

// Three pieces of wood allow 30 damage against 50 hit points. The shortage shows as round 99 and
// not as reused ammunition.
TEST_F(Forecast, TheSameShotsAreNotFiredTwice) {
  carryGun(3);
  const AutobattleData data = against({"hp= 50"});
  EXPECT_FALSE(data.isSuccess);
  EXPECT_EQ(data.heroWinRound, 99);
}

// At a wear of 30 per shot the fourth is still fired after 90, but there is no fifth. Four shots
// deal 40, so a single hit point more decides.
TEST_F(Forecast, AWornWeaponLastsAsLongAsItLasts) {
  carryGun(0, "events= {usedInBattle= {depreciation= 30}}");
  EXPECT_TRUE(against({"hp= 40"}).isSuccess);
  EXPECT_FALSE(against({"hp= 41"}).isSuccess);
}

// The weapon does not wear out here, so endurance is not what fails. One foe that cannot be hurt
// spoils the forecast for the whole group, and an empty group is no victory either.
TEST_F(Forecast, WhoCannotBeHurtIsNotBeaten) {
  carryGun(0, "events= {usedInBattle= {depreciation= 0}}");
  EXPECT_FALSE(against({"hp= 10, resistTable= {gun= 1}", "hp= 10"}).isSuccess);
  EXPECT_FALSE(against({"hp= 10, dodgeChance= 0.95, resistTable= {gun= 0.5}"}).isSuccess);
  const AutobattleData nobody = against({});
  EXPECT_EQ(std::pair(nobody.isSuccess, nobody.enemyWinRound), std::pair(false, 1));
}

}  // namespace
}  // namespace vastel::battle::ai
