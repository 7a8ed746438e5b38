/*
 * Sets up small fights on the arena and checks what follows from one blow, step or death. A test
 * lays a field, puts units on it with put() and putFoe(), lets one of them act, and compares the
 * whole outcome as a tuple, so that a side effect can't slip by. Units are described by fragments
 * of Lua tables, and what these leave out comes from the arena. The numbers rest on its defaults:
 * a unit has 100 points and a plain hit takes 10.
 */
#include <gtest/gtest.h>

#include "../arena.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"

// What a blow or a step sets off: throws, spores, worked cells and lasting wounds.
namespace vastel::battle {
namespace {

class Consequences : public testing::Test, protected Arena {
 protected:
  Consequences() { lay(); }
  // The text ends with a comma, so further fields of the unit can be added right behind it.
  static std::string armed(const std::string& weapon) { return "weaponList= {{" + weapon + "}}, "; }
  // Makes the cell strike with this weapon when it goes.
  static Cell& charge(Spot spot, const std::string& weapon) {
    at(spot).afterDestroy = AfterEvent::make(read("weapon= {" + weapon + "}"));
    return at(spot);
  }
};

// The blow takes the bird from 100 to 90 and throws it to column 3, where the trap takes it to 80.
// The throw doesn't count as a move of its own. Afterwards the trap is spent, and the cell it was
// thrown from is free.
TEST_F(Consequences, APushOntoATrapSpringsItEvenUnderWings) {
  charge({3, 1}, R"(id= "club", isNearestSelf= true)").isTrap = true;
  Unit& pusher = put({1, 1}, armed(R"(id= "club", isPushback= true)"));
  Unit& bird = putFoe({2, 1}, "isFly= true");
  attack({.unit1 = &pusher, .enemy1 = &bird});
  EXPECT_EQ(std::tuple(bird.x, bird.hp, bird.countMove), std::tuple(3, 80, 0));
  EXPECT_FALSE(at({3, 1}).isTrap || at({2, 1}).unitId);
}

TEST_F(Consequences, NobodyIsPushedOntoAnotherOrOffTheField) {
  // Three cells in a row, so column 3 is the edge. First the front unit can't be thrown because
  // another stands behind it; then it dies, the pusher takes its cell, and the last one has no
  // cell behind it. Its 90 points show that only the second blow ever hurt it.
  lay("...");
  Unit& pusher = put({1, 1}, armed(R"(id= "club", isPushback= true)") + "maxUseWeapon= 3");
  Unit &front = putFoe({2, 1}), &back = putFoe({3, 1});
  attack({.unit1 = &pusher, .enemy1 = &front});
  EXPECT_EQ(std::pair(front.x, back.x), std::pair(2, 3));
  death(front);
  pusher.setPosOnCell(at({2, 1}));
  attack({.unit1 = &pusher, .enemy1 = &back});
  EXPECT_EQ(std::pair(back.x, back.hp), std::pair(3, 90));
}

// All three foes stand next to the shooter, but the one on the far side from the aim is spared.
// Both that were hit strike back for 10 each, which leaves the shooter 80.
TEST_F(Consequences, ASpreadHitsSeveralAndEachSurvivorAnswers) {
  Unit& shooter = put({4, 4}, armed(R"(id= "gun", range= 1, isTargetShotgun= true)"));
  const std::string guard = armed(R"(id= "club")") + "isCounterAttack= true";
  Unit &aimed = putFoe({5, 4}, guard), &beside = putFoe({5, 3}, guard), &behind = putFoe({3, 4}, guard);
  attack({.unit1 = &shooter, .enemy1 = &aimed});
  EXPECT_EQ(std::tuple(aimed.hp, beside.hp, behind.hp, shooter.hp), std::tuple(90, 90, 100, 80));
}

// Every step along row 1 passes next to the mushroom at 2, 2, yet it takes 10 points only once.
// The one at 2, 3 is two rows away and must outlast both the walk and the burst beside it.
TEST_F(Consequences, AMushroomBurstsOnceBesideAWalk) {
  charge({2, 2}, R"(id= "bomb")").isMushroom = true;
  charge({2, 3}, R"(id= "bomb")").isMushroom = true;
  at({2, 2}).isImpassable = true;
  at({2, 3}).durability = 7;
  Unit& walker = put({1, 1});
  move({.unit1 = &walker, .cell2 = &at({3, 1})});
  EXPECT_EQ(std::tuple(walker.hp, at({2, 2}).isMushroom, at({2, 3}).isMushroom), std::tuple(90, false, true));
}

TEST_F(Consequences, AWorkedCellChangesAndRunsItsBlock) {
  // The one use has to do three things: turn the cell into terrain 4, count as a use of the
  // weapon, and run afterDestroy, whose dummy is the second unit of the fight.
  Unit& user = put({1, 1}, armed(R"(id= "gun", useCell= {needCell= {1}, isDestroy= true, destroyToTerrain= 4,
      afterDestroy= {spawnUnits= {"dummy"}}})"));
  const ActionOptions action{.unit1 = &user, .cell2 = &at({3, 1})};
  ASSERT_TRUE(checkUseCell(action));
  useCell(action);
  EXPECT_EQ(std::pair(at({3, 1}).objId, user.countUseWeapon), std::pair(Key(4), 1));
  EXPECT_EQ(fight().unitTable.size(), 2u);
}

TEST_F(Consequences, AKillRaisesTheSlainOnTheKillersSide) {
  Unit& reaper = put({1, 1}, armed(R"(id= "club", damage= {200, 200}, afterKill= {spawnUnits= {"dummy"}})"));
  Unit& slain = putFoe({2, 1});
  attack({.unit1 = &reaper, .enemy1 = &slain});
  // The slain stays in the table as a dead unit, so the risen one is the third and the last. It
  // stands where the other fell, in column 2.
  ASSERT_EQ(fight().unitTable.size(), 3u);
  const Unit& risen = *fight().unitTable.back();
  EXPECT_EQ(std::tuple(slain.isDead, risen.x, risen.checkAlly(reaper)), std::tuple(true, 2, true));
}

TEST_F(Consequences, ABlowThatLandsRousesThePackAndAMissDoesNot) {
  for (const bool isMiss : {true, false}) {
    // The field is laid anew for each case, so an effect from one can't be counted in the other.
    lay();
    Unit& master = put({1, 1}, armed(R"(id= "club", afterAttack= {isNeedUnit= true,
        addEffectList= {{id= "inspired", isAlly= true, needUnitTags= {"hound"}}}})"));
    const Unit &hound = put({4, 4}, R"(tagList= {"hound"})"), &other = put({5, 5});
    // The event is called directly, so that the miss is given and not left to chance.
    master.weaponCurrent->afterUseEvent({.unit1 = &master, .enemy1 = &putFoe({2, 1}), .isMiss = isMiss});
    EXPECT_EQ(std::pair(hound.effectList.size(), other.effectList.size()),
              std::pair(isMiss ? size_t{0} : size_t{1}, size_t{0}));
  }
}

TEST_F(Consequences, AQueenRaisesWhomSheFeedsByOneRank) {
  main::battle->unit.init(read(R"(id= "guard", template= "dummy", hp= 50, factionId= "bandit")"));
  main::battle->unit.init(read(R"(id= "officer", hp= 70, factionId= "bandit")"));
  // The pairs in replaceUnits are steps: larva to guard, guard to officer. An officer is in no
  // first place and not among the needed tags, so the queen has nothing more to give. Five uses
  // are allowed and two are spent, which means the last refusal isn't for want of uses.
  Unit& queen = put({1, 1}, "maxUseWeapon= 5, " + armed(R"(id= "salve", range= 6, isReplaceAlly= true,
      needUnitTags= {"larva", "guard"}, spawnUnits= {"guard"},
      replaceUnits= {{"larva", "guard"}, {"guard", "officer"}})"));
  put({3, 1}, R"(tagList= {"larva"})");
  for (const Key rank : {Key("guard"), Key("officer")}) {
    // The unit is looked up again each time, because feeding puts a new one on the cell. The old
    // one leaves as escaped.
    Unit& fed = *at({3, 1}).getUnit();
    healAlly({.unit1 = &queen, .weapon1 = queen.weaponCurrent, .ally1 = &fed});
    ASSERT_TRUE(at({3, 1}).getUnit());
    EXPECT_EQ(std::pair(at({3, 1}).getUnit()->objId, fed.isEscape), std::pair(rank, true));
  }
  EXPECT_FALSE(
      checkHealAlly({.unit1 = &queen, .weapon1 = queen.weaponCurrent, .ally1 = at({3, 1}).getUnit()}));
}

// Only the effect and the tag that are named go with her: the mark on the foe stays, and so does
// the servant without the tag.
TEST_F(Consequences, AWitchsCursesAndBatsGoWithHer) {
  Unit& witch = put({1, 1}, R"(afterDeath= {removeUnitEffects= {"weakness"}, deathAllies= {"bat"}})");
  const Unit &bat = put({4, 4}, R"(tagList= {"bat"})"), &servant = put({5, 5});
  const Unit& cursed = putFoe({2, 1}, R"(effectList= {{id= "weakness"}, {id= "marked"}})");
  death(witch);
  EXPECT_EQ(std::pair(bat.isDead, servant.isDead), std::pair(true, false));
  ASSERT_EQ(cursed.effectList.size(), 1u);
  EXPECT_EQ(cursed.effectList[0].objId, Key("marked"));
}

TEST_F(Consequences, AGroupMayForbidTheSurvivorHisWeapons) {
  main::character->edit("wearWeaponList", Value::list({"knife", "tt"}));
  // Two weapons are worn, and the list holds one more that no group can forbid. A group without
  // itemWeaponList leaves all 3, while an empty list is a ban and leaves 1.
  const struct {
    const char* group;
    int weapons;
  } cases[] = {{"", 3}, {R"(itemWeaponList= {"tt"})", 2}, {"itemWeaponList= {}", 1}};
  for (const auto& one : cases)
    EXPECT_EQ(main::battle->unit.getHeroWeaponList(read(one.group)).length(), one.weapons) << one.group;
}

TEST_F(Consequences, OnlyASeasonedSurvivorWithoutArmourIsMaimedAndOnlyOnce) {
  // The rows stand on both sides of each bound: level 15 against 16, and 21 points of armour,
  // which hold for both blows, against 20, which don't. The last row is a victim who isn't the
  // survivor. Two blows fall in each case, so a count of 1 also proves that the second adds no
  // wound.
  const struct {
    int level;
    const char* victim;
    size_t traumas;
  } cases[] = {{15, "isHero= true", 0},
               {16, "isHero= true", 1},
               {16, "isHero= true, armor= 21", 0},
               {16, "isHero= true, armor= 20", 1},
               {16, "", 0}};
  for (const auto& one : cases) {
    lay();
    main::level->editHeroValue("level", one.level);
    Unit& brute = put({1, 1}, armed(R"(id= "club", traumaGroupId= "melee")") + "maxUseWeapon= 2");
    Unit& victim = putFoe({2, 1}, one.victim);
    for (int blow = 0; blow < 2; ++blow) attack({.unit1 = &brute, .enemy1 = &victim});
    EXPECT_EQ(fight().traumaList.size(), one.traumas) << one.level << one.victim;
  }
}

}  // namespace
}  // namespace vastel::battle
