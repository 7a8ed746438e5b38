/*
 * Tests how a weapon is made from its record, what damage, cost and reach it comes to, whom and
 * what it strikes, and when it may be used. WeaponTest lays out a small field; a test places units
 * with put or putHero, changes cells with build and makes weapons with arm, in short entries that
 * override a plain "t_dummy" or "t_stick". The stick deals 10 to 20 of wood, from which most of
 * the expected numbers follow.
 */
#include "rules/battle/weapons/weapon.h"

#include "armoury.h"
#include "base/helpers.h"
#include "base/text.h"
#include "errors.h"
#include "rules/craft/craft.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "services/config/hard.h"

namespace vastel::battle {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;
using testing::UnorderedElementsAreArray;

void PrintTo(const Spread& spread, std::ostream* out) { *out << spread.min << " to " << spread.max; }

// An open field of 7 × 7 on which a test puts what it needs.
class WeaponTest : public Armoury {
 protected:
  WeaponTest() {
    for (const Value& row : listOf(R"({{id= "t_wall", isWall= true, isImpassable= true, durability= 4},
      {id= "t_crate", isImpassable= true, durability= 1}, {id= "t_hill", isRangeBonus= true},
      {id= "t_sandbags", durability= 1, terrainHp= 30},
      {id= "t_lever", useCell= {needWeapon= {"crowbar"}, destroyToTerrain= "t_hill"}}})")
                                .items())
      terrains_.init(row);
    // The plain ground; clearField fills the map with it, so it has to be known by then.
    terrains_.init(listOf("{id= 1}"));
    clearField();
  }
  ~WeaponTest() override {
    // Weapons point to their units and the grid was built on terrains_, so the weapons go first,
    // then the battle, and terrains_ last with the members.
    arms_.clear();
    main::battle->clear();
  }

  void clearField() {
    // Tests with a table of cases call this before each one and then make units and weapons anew,
    // as the earlier units belong to the battle just cleared.
    main::battle->clear();
    const Value column = Value::list({1, 1, 1, 1, 1, 1, 1});
    Value map = Value::record({{"id", "t_field"}});
    for (int x = 1; x <= 7; ++x) map.sub("cell").push(column);
    fight().grid = std::make_unique<Grid>(map, terrains_, &fight());
  }
  static Cell* at(int x, int y) { return fight().getCell(x, y); }
  static Cell* build(Key terrain, int x, int y) { return fight().grid->removeCell(at(x, y), terrain); }
  static Unit& join(std::unique_ptr<Unit> made, Spot spot) {
    // The battle takes over the unit. Its place is written down twice, in the unit and in the
    // cell, and both must agree for it to be found either way.
    Unit& unit = fight().add(std::move(made));
    unit.x = spot.x, unit.y = spot.y;
    at(spot.x, spot.y)->unitId = unit.id;
    return unit;
  }
  static Value entry(Key id, const std::string& fields) {
    // The given fields win over the default id, so id= "t_friend" makes another unit and an empty
    // text the plain one.
    return inheritance3(listOf("{" + fields + "}"), Value::record({{"id", id}}));
  }
  static Unit& put(Spot spot, const std::string& fields = "") {
    return join(main::battle->unit.make(entry("t_dummy", fields), {.fight = &fight()}), spot);
  }
  static Unit& putHero(Spot spot) { return join(main::battle->unit.newObjHero({.fight = &fight()}), spot); }
  Weapon& arm(Unit* owner, const std::string& fields = "") {
    // arms_ owns the weapon through a pointer, so the reference stays good while the vector grows.
    // The id must be known, since the result is dereferenced; a test of an unknown one calls
    // newObj itself.
    return *arms_.emplace_back(main::battle->weapon.newObj(entry("t_stick", fields), owner));
  }
  static void useGuns() {
    useItems(
        R"({{id= "t_gun", name= "Gun", tagList= {"weapon"}, ammo= {"t_shot", 3}, singleDepreciation= true,
      events= {usedInBattle= {depreciation= 5}}}, {id= "t_shot", name= "Shot"}, {id= "t_ball", ammo= {"t_ball", 1}}})");
    main::itemWorth->table.set("t_gun", 400).set("t_shot", 2);
    fill(main::battle->weapon, R"({{id= "t_gun", damage= {10, 20}, range= 3, ap= 2, tagList= {"pistol_tag"}},
      {id= "t_ball"}})");
  }

  Terrains terrains_;
  std::vector<std::unique_ptr<Weapon>> arms_;
};

// ---- Making

TEST_F(WeaponTest, AnEntryOverridesItsRecordAndAnUnknownOneMakesNothing) {
  expectError("unknown weapon t_gone");
  fill(main::battle->weapon,
       R"({{id= "t_saw", isArmorPiercing= true, effectList= {{id= "bleeding", chance= 0.5}}},
    {id= "t_salve", isHeal= true}})");
  EXPECT_EQ(arm(nullptr, R"(id= "t_saw")").effectList.size(), 1u);
  // A false in the entry takes away what the record has, even a whole list.
  const Weapon& blunt = arm(nullptr, R"(id= "t_saw", isArmorPiercing= false, effectList= false, range= 4)");
  EXPECT_TRUE(blunt.isWeapon && !blunt.isArmorPiercing && blunt.effectList.empty() && blunt.range == 4);

  const Weapon& salve = arm(nullptr, R"(id= "t_salve")");
  EXPECT_FALSE(salve.isWeapon);
  EXPECT_EQ(main::battle->weapon.getDescription(salve).text, "Range: 1\nAction points: 1");
  EXPECT_FALSE(main::battle->weapon.newObj(entry("t_gone", ""), nullptr));
}

TEST_F(WeaponTest, DifficultyStrengthensOnlyEnemiesAndKeepsTheFraction) {
  main::game->choiceHard("hard");
  const double mult = main::hard->getValue("enemyDamageMult").number();
  EXPECT_EQ(arm(&put({1, 1})).damage, (Spread{10 * mult, 20 * mult}));
  EXPECT_EQ(arm(&put({2, 1}, R"(id= "t_friend")")).damage, (Spread{10, 20}));
}

TEST_F(WeaponTest, ASummonGrowsWithTheSurvivor) {
  // Each row is a unit and the level from which it is summoned. At level 12 the row for 11 is
  // reached too, but there is no "t_gone", so the one for 10 holds.
  const char* ladder = R"(spawnUnits= {{"t_dummy", 1}, {"t_friend", 10}, {"t_gone", 11}, {"t_dummy", 30}})";
  EXPECT_THAT(arm(nullptr, ladder).spawning.spawnUnits, ElementsAre(Key("t_dummy")));
  main::level->editHeroValue("levelMax", 12);
  EXPECT_THAT(arm(nullptr, ladder).spawning.spawnUnits, ElementsAre(Key("t_friend")));
}

TEST_F(WeaponTest, PerksWorkInTheSurvivorsHandsAndShowOnTheCard) {
  useGuns();
  main::perk->addLevel("brawler", 2);
  main::perk->addLevel("serrated", 3);
  Unit& hero = putHero({1, 1});
  // In the survivor's hands the chance to bleed rises from 10% to 45%, while the 7 per turn stay.
  // The same club in another's hands keeps its 10 to 20.
  const char* club = R"(tagList= {"melee_tag"}, effectList= {{id= "bleeding", chance= 0.1, damage= 7}})";
  const Weapon& mine = arm(&hero, club);
  EXPECT_EQ(mine.getDamage(), (Spread{12, 25}));
  EXPECT_THAT(main::battle->weapon.getDescription(mine).text, HasSubstr(" 45%\n Damage per turn: 7"));
  EXPECT_EQ(arm(&put({2, 2}), club).getDamage(), (Spread{10, 20}));

  EXPECT_THAT(main::itemlist->getDescription({.id = "t_gun"})["text"].str(),
              HasSubstr("Damage: 10-20\nRange: 3\nAction points: 2\nUses: Shot x3"));
  // "t_ball" is its own ammunition, which the card doesn't mention.
  EXPECT_THAT(main::itemlist->getDescription({.id = "t_ball"})["text"].str(), Not(HasSubstr("Uses:")));
}

// ---- Numbers

TEST_F(WeaponTest, DamageIsRoundedOnceAtTheEnd) {
  // Resistance takes its share off: 0.5 less the 0.3 ignored leaves 0.2, so 10 to 20 become 8 to
  // 16. Above 1 it turns damage into healing: 10 × (1 - 1.5) = -5. Against fire the 0.5 counts
  // alone, without the 0.1 for wood or the 0.3 for the stick. Halves go up: 5 × 0.5 = 2.5 gives 3.
  const struct {
    const char *weapon, *user, *target;
    Spread damage;
  } cases[] = {
      {"damageMult= 1.5", "damage= 2", "resistTable= {wood= 0.2}", {14, 26}},
      {"", "", "resistTable= {wood= 1}", {0, 0}},
      {"", "", "resistTable= {wood= 1.5}", {-5, -10}},
      {"", "", "resistTable= {wood= -0.5, iron= 0.9}", {15, 30}},
      {R"(type= "fire")", "", "resistTable= {wood= 0.1, fire= 0.5, t_stick= 0.3}", {5, 10}},
      {"ignoreResistTable= {wood= 0.3}", "", "resistTable= {wood= 0.5}", {8, 16}},
      {"", "", "selfDamageMult= -1.2", {-2, -4}},
      {"damage= {5, 15}, damageMult= 0.5", "", "", {3, 8}},
  };
  for (const auto& one : cases) {
    clearField();
    const Weapon& weapon = arm(&put({1, 1}, one.user), one.weapon);
    EXPECT_EQ(weapon.getDamage(&put({2, 1}, one.target)), one.damage) << one.weapon << one.target;
  }
}

TEST_F(WeaponTest, ABlowIsSharedBetweenArmourAndHealth) {
  // Of 12 damage the armour takes 5 and health 7. A piercing weapon lets half of the armour's
  // share through as well: 7 + 2.5, rounded to 10.
  Unit &user = put({1, 1}), &target = put({2, 1}, "hp= 20, armor= 5");
  const ActionOptions blow{.enemy1 = &target};
  EXPECT_EQ(arm(&user, "damage= {12, 12}").getUseDamage(blow), (Dealt{7, 5}));
  const Weapon& piercing = arm(&user, "damage= {12, 12}, isArmorPiercing= true");
  EXPECT_EQ(piercing.getUseDamage(blow), (Dealt{10, 5}));
  // The average is not cut down to the 5 armour that the target has.
  EXPECT_EQ(piercing.getUseDamage(blow, {.isDamageEnemyAvg = true}), (Dealt{12, 24}));
  EXPECT_EQ(piercing.getDamageColor(blow), Key("green"));
  EXPECT_EQ(arm(&user).getUseDamage(blow, {.damageMult = 0.5, .isMax = true}), (Dealt{5, 5}));
  EXPECT_EQ(
      arm(&user).getUseDamage({.cell2 = build("t_sandbags", 3, 3)}, {.isTargetCell = true, .isMin = true}),
      (Dealt{10, 0}));
  // Health loses 10 + 5 and armour 10, which the automatic battle adds up to 25.
  EXPECT_EQ(arm(&user, "damage= {20, 20}, isArmorPiercing= true")
                .getDamageAutobattle(&put({3, 1}, "hp= 30, armor= 10")),
            25);

  Unit& fed = put({4, 1}, "resistTable= {wood= 1.5}");
  // Hurt beforehand, so that there is something to heal.
  fed.hp = 50;
  for (int tries = 0; tries < 30; ++tries)
    EXPECT_THAT(arm(&user).getUseDamage({.enemy1 = &fed}).hp,
                testing::AllOf(testing::Ge(-10), testing::Le(-5)));
}

TEST_F(WeaponTest, OnlyAWeaponWithCriticalDamageHitsCritically) {
  const ActionOptions blow{.enemy1 = &put({2, 1})};
  const Weapon& sure = arm(nullptr, "damageCrit= {50, 50}, chanceCrit= 1");
  EXPECT_EQ(sure.getUseDamage(blow), (Dealt{50, 0, true}));
  EXPECT_FALSE(sure.getUseDamage(blow, {.notCrit = true}).isCrit);
  EXPECT_FALSE(arm(nullptr, "damageCrit= {50, 50}").getUseDamage(blow).isCrit);
  EXPECT_FALSE(arm(nullptr, "chanceCrit= 1").getUseDamage(blow).isCrit);
  const Weapon& risky = arm(nullptr, "damageCrit= {55, 55}, chanceCrit= 0.25");
  // The average counts the critical share in spite of notCrit: 15 × 0.75 + 55 × 0.25 = 25.
  EXPECT_EQ(risky.getUseDamage(blow, {.notCrit = true, .isDamageEnemyAvg = true}).hp, 25);
}

TEST_F(WeaponTest, CostAndReachHaveTheirFloors) {
  // 2 - 5 points still cost 1, and a range of 3 - 5 still reaches 1; a weapon with rangeMin 0 may
  // have 0. The hill adds 1 to the range, but not for a melee weapon.
  Unit& user = put({1, 1}, "apWeapon= -5");
  build("t_hill", 1, 1);
  EXPECT_EQ(arm(&user, "ap= 2").getAp(), 1);
  EXPECT_EQ(arm(&user, "range= 3").getRange(), 4);
  EXPECT_EQ(arm(&user, "range= 3, isMelee= true").getRange(), 3);
  EXPECT_EQ(arm(nullptr, "range= 0, rangeMin= 0").getRange(), 0);
  EXPECT_EQ(arm(&put({2, 2}, "rangeWeapon= -5"), "range= 3").getRange(), 1);
}

// ---- Targets

TEST_F(WeaponTest, ASpreadStrikesOneCellOnEachSide) {
  // The shot is aimed at (4, 4) from the given cell; "standing" are those struck besides the
  // target, "spared" those who are not. On each side the nearer cell comes first: with somebody at
  // (4, 3), the one at (5, 3) behind him is spared. The flamethrower also strikes straight behind
  // the target, as at (5, 4).
  const struct {
    const char* weapon;
    Spot from;
    std::vector<Spot> standing, spared;
  } cases[] = {
      {"isTargetShotgun= true", {1, 4}, {{4, 3}, {4, 5}}, {{5, 3}, {5, 5}, {5, 4}}},
      {"isTargetShotgun= true", {1, 4}, {{5, 3}, {5, 5}}, {{5, 4}, {3, 3}}},
      {"isTargetShotgun= true", {4, 1}, {{5, 5}, {3, 4}}, {{3, 5}}},
      {"isTargetShotgun= true", {1, 1}, {{5, 3}, {4, 5}}, {{5, 4}, {5, 5}}},
      {"isTargetFlamethrower= true", {1, 4}, {{4, 3}, {5, 5}, {5, 4}}, {{5, 3}}},
      {"isTargetFlamethrower= true", {1, 4}, {{5, 4}}, {}},
      {"isTargetFlamethrower= true", {4, 1}, {{4, 5}}, {}},
      {"isTargetFlamethrower= true", {1, 1}, {{5, 4}, {4, 5}, {5, 5}}, {}},
  };
  for (const auto& one : cases) {
    clearField();
    const Weapon& weapon = arm(&put(one.from), one.weapon);
    std::vector<Unit*> hit = {&put({4, 4})};
    for (const Spot spot : one.standing) hit.push_back(&put(spot));
    for (const Spot spot : one.spared) put(spot);
    EXPECT_THAT(weapon.getAttackData({.cell2 = at(4, 4)}).enemyList, UnorderedElementsAreArray(hit))
        << &one - cases;
  }
}

TEST_F(WeaponTest, ABlastIsStrongestAtItsCentreAndStoppedByWalls) {
  const Weapon& rocket =
      arm(&put({1, 4}), "isTargetExplosion= true, destroyDurability= 4, destroyDurabilityAOE= 3");
  Cell *wall = build("t_wall", 3, 4), *crate = build("t_crate", 4, 3), *sandbags = build("t_sandbags", 4, 5);
  Unit &hidden = put({4, 4}), &beside = put({5, 4});
  put({4, 5});

  // Around the centre 3 counts: enough for the crate of 1, too little for the wall of 4. Sandbags
  // have terrainHp and are damaged instead of destroyed. Neither the unit behind the wall nor the
  // one on the sandbags is struck.
  const AttackData behind = rocket.getAttackData({.cell2 = hidden.getCell()});
  EXPECT_THAT(behind.enemyList, ElementsAre(&beside));
  EXPECT_THAT(behind.cellDestroyList, ElementsAre(crate));
  EXPECT_THAT(behind.cellDamageList, ElementsAre(sandbags));
  // Aimed at the wall itself, the full 4 breaks it.
  EXPECT_THAT(rocket.getAttackData({.cell2 = wall}).cellDestroyList, ElementsAre(wall, crate));
}

TEST_F(WeaponTest, ACarefulThrowerSparesHisSideUnlessItHealsThem) {
  // With a wood resistance of 2 the stick's damage becomes healing, -10 to -20, so this neighbour
  // is included; the thrower and the other one on his side are not.
  const Weapon& grenade = arm(&put({1, 1}, "isFriendlyFire= true"), "isTargetExplosion= true");
  put({1, 2});
  Unit &fed = put({2, 1}, "resistTable= {wood= 2}"), &foe = put({2, 2}, R"(id= "t_friend")");
  EXPECT_THAT(grenade.getAttackData({.cell2 = at(1, 1)}).enemyList, ElementsAre(&fed, &foe));
}

TEST_F(WeaponTest, WhoIsThrownStopsAtWhatIsInTheWay) {
  Unit &user = put({1, 4}), &target = put({3, 4});
  // A pull of 2 from (3, 4) would end on the user's own cell and stops before it; a push of 6 ends
  // at the edge. The crate stops the target one cell short and is itself destroyed, whereas a wall
  // right behind him allows neither. notPulling holds against a push too.
  const ActionOptions blow{.enemy1 = &target};
  EXPECT_EQ(arm(&user, "isPulling= true, pullingForce= 2").getPushbackCell(blow), at(2, 4));
  const Weapon& ram = arm(&user, "isPushback= true, pushbackForce= 6");
  EXPECT_EQ(ram.getPushbackCell(blow), at(7, 4));
  Cell* crate = build("t_crate", 5, 4);
  EXPECT_EQ(ram.getPushbackCell(blow), at(4, 4));
  EXPECT_EQ(ram.getPushbackDestroyCell(blow), crate);
  build("t_wall", 4, 4);
  EXPECT_FALSE(ram.getPushbackCell(blow) || ram.getPushbackDestroyCell(blow));
  EXPECT_FALSE(ram.getPushbackCell({.enemy1 = &put({1, 5}, "notPulling= true")}));
}

TEST_F(WeaponTest, ACellIsUsedOnlyByTheToolItNames) {
  const Cell* lever = build("t_lever", 2, 2);
  // The lever asks for a crowbar, so isUseTerrain alone isn't enough. A weapon's own destroyCells
  // work without either and decide what the cell turns into.
  EXPECT_FALSE(arm(nullptr, "isUseTerrain= true").checkUseCell(lever));
  EXPECT_EQ(arm(nullptr, R"(isUseTerrain= true, tagList= {"crowbar"})").getUseCellDestroyTerrain(lever),
            Key("t_hill"));
  EXPECT_EQ(
      arm(nullptr, R"(useCell= {destroyCells= {{"t_lever", "t_crate"}}})").getUseCellDestroyTerrain(lever),
      Key("t_crate"));
}

// ---- Readiness and use

TEST_F(WeaponTest, ARefusalSaysWhy) {
  const struct {
    const char *weapon, *user;
    std::string reason;
  } cases[] = {
      {"", "", ""},
      {"isBroken= true", "", tr("weaponIsBroken")},
      {"ap= 9", "isUseAp= true, apMax= 3", tr("notEnoughAP")},
      {"", "isBlockAttack= true", tr("impossibleAttack")},
      {"isHeal= true", "", tr("impossibleAttack")},
      {R"(needAllies= {{"all", 1, ">="}})", "", tr("summon_ally_limit")},
      {R"(needEnemies= {{"all", 1}}, errorTextSummon= "Alone")", "", "Alone"},
      {"maxUse= 1, countUse= 1", "", tr("impossibleAttack")},
      {"notUseInRound= true", "", tr("impossibleAttack")},
  };
  for (const auto& one : cases) {
    // Units left from an earlier case would be counted by needAllies and needEnemies.
    clearField();
    EXPECT_EQ(arm(&put({1, 1}, one.user), one.weapon).checkUse().reason, one.reason)
        << one.weapon << one.user;
  }
  EXPECT_TRUE(arm(&put({2, 2}), "notUseInRound= true").checkUse({.isCounterAttack = true}));
}

TEST_F(WeaponTest, AWeaponRestsForWholeTurnsAfterThatOfItsUse) {
  // The turn of use is not counted: its end leaves the full 2, and the weapon is ready after the
  // third. A counterattack has a count of its own.
  Weapon& weapon = arm(&put({1, 1}), "cooldown= 2");
  weapon.use({.isCounterAttack = true});
  EXPECT_EQ(std::pair(weapon.unit->countUseWeapon, weapon.unit->countCounterAttack), std::pair(0, 1));
  for (const int left : {2, 1, 0}) {
    EXPECT_FALSE(weapon.checkUse());
    weapon.endingRound();
    EXPECT_EQ(weapon.cooldownLeft, left);
  }
  EXPECT_TRUE(weapon.checkUse());
}

TEST_F(WeaponTest, AShotCostsPointsAmmunitionAndWearUntilTheGunBreaks) {
  useGuns();
  // The gun wears by 5 a shot, from 92 to 97 and then past 100, where it breaks. The first shot
  // spends three rounds worth 2 each and 5% of the gun's 400. The second costs 2 points with 1
  // left, and the points stop at 0.
  give("t_gun", 1, 92);
  give("t_shot", 7);
  Unit& hero = putHero({1, 1});
  Weapon& gun = arm(&hero, R"(id= "t_gun")");
  hero.ap = 3;
  gun.use({});
  EXPECT_EQ(hero.ap, 1);
  EXPECT_DOUBLE_EQ(fight().battleWorthSpend, 3 * 2 + 20);
  gun.use({});
  EXPECT_EQ(hero.ap, 0);
  EXPECT_TRUE(gun.isBroken && hero.isMove);
  EXPECT_FALSE(gun.checkReplaceBroken());

  give("t_gun", 1);
  gun.replaceBroken();
  // Two uses took 6 of the 7 rounds, and the new gun needs 3 as well.
  EXPECT_EQ(gun.checkUse({.notAp = true}).reason, tr("notEnoughAmmo"));
  EXPECT_TRUE(gun.checkUse({.notAp = true, .notAmmo = true}));
}

TEST_F(WeaponTest, AnActionFiresAGunOutsideAnyBattle) {
  useGuns();
  give("t_gun", 1);
  give("t_shot", 3);
  // The three rounds are enough for one run, so the second is refused.
  const CraftOptions shoot{.event = listOf(R"({useWeapon= {"weapon"}})"), .useWeapon = "t_gun"};
  EXPECT_TRUE(main::craft->run(shoot).response["need"].sameAs(listOf(R"({{"t_shot", 3}})")));
  EXPECT_THAT(held("t_gun"), ElementsAre(5));
  EXPECT_FALSE(main::craft->run(shoot));
}

TEST_F(WeaponTest, AHitIsRememberedAndTheDeadAreNotThrown) {
  Unit &user = put({1, 1}, R"(id= "t_friend")"), &target = put({2, 1}), &mate = put({5, 5});
  Weapon& weapon = arm(&user);
  // 100 health falls to 70 and the target moves to x = 3. Healing by 5 wipes out his grudge. The
  // last 75 kill him, so the second push is not carried out, and his untouched mate turns on the
  // user.
  weapon.afterDamageEnemy({.unit1 = &user, .enemy1 = &target, .damageHp = 30, .cellPush = at(3, 1)});
  EXPECT_EQ(std::tuple(target.hp, target.x, target.getAggro(user)), std::tuple(70, 3, 10));
  weapon.afterDamageEnemy({.unit1 = &user, .enemy1 = &target, .damageHp = -5});
  EXPECT_EQ(std::tuple(target.hp, target.getAggro(user)), std::tuple(75, 0));
  weapon.afterDamageEnemy({.unit1 = &user, .enemy1 = &target, .damageHp = 75, .cellPush = at(4, 1)});
  EXPECT_EQ(std::tuple(target.isDead, target.x, mate.getAggro(user)), std::tuple(true, 3, 20));
}

TEST_F(WeaponTest, WhoIsTransformedLeavesHisCellToTheNewcomer) {
  expectError("battle_unit has no t_gone");
  Unit& target = put({2, 1});
  // With no such unit to take his place, the target has to stay.
  arm(nullptr, R"(isReplaceEnemy= true, spawnUnits= {"t_gone"})").afterDamageEnemy({.enemy1 = &target});
  EXPECT_TRUE(target.isStanding());
  arm(nullptr, R"(isReplaceEnemy= true, spawnUnits= {"t_friend"})").afterDamageEnemy({.enemy1 = &target});
  EXPECT_FALSE(target.isStanding());
  EXPECT_EQ(at(2, 1)->getUnit()->objId, Key("t_friend"));
  EXPECT_THAT(at(2, 1)->getUnit()->effectList, Not(IsEmpty()));
}

}  // namespace vastel::battle
