#include "rules/battle/fight.h"
#include "rules/battle/minds/steps.h"
#include "rules/battle/minds/tactics.h"
#include "rules/battle/units/unit.h"

// The steps of units with action points. The functions that make them answer whether the turn goes on.
namespace vastel::battle::ai {

namespace {

constexpr double kSummonChance = 0.5;

bool isSafeFromAll(const std::optional<Retreat>& retreat, const UnitList& enemies) {
  return retreat && retreat->countSafeEnemy == enemies.size();
}

// To where it can attack from, else towards the enemies.
bool advance(Unit& unit, const WeaponList& weapons, const UnitList& enemies) {
  if (weapons.empty() || !unit.checkAccessMove()) return false;
  const std::optional<Strike> strike = getHeroCellAttackData(unit, weapons, enemies);
  return unitMove(unit, strike ? strike->cell1 : getPathToEnemyData(unit, enemies));
}

// A kill from here, else at the toss of a coin a summons, else an attack unless a kill waits a move away.
bool act(Unit& unit, const std::optional<Strike>& kill, const WeaponList& weapons, const UnitList& enemies) {
  const WeaponList summoners = unit.getWeaponList({.isSummon = true});
  const bool isSummoning =
      !summoners.empty() && !unit.checkUsedWeapon() && unit.fight->random.roll(kSummonChance);
  if (kill && kill->isOwn()) return unitAttack(unit, aim(unit, *kill->weapon1, *kill->enemy1));
  if (isSummoning &&
      unitSummon(unit, getSummonData(unit, enemies.empty() ? nullptr : enemies.front(), summoners)))
    return true;
  return !kill && unitAttack(unit, getHeroAttackData(unit, weapons, enemies));
}

bool stepUnit(Unit& unit) {
  const WeaponList weapons = unit.getWeaponList({.isWeapon = true});
  UnitList enemies = getEnemyListToKill(unit);
  const std::optional<Strike> kill = getHeroKillData(unit, weapons, enemies);
  const bool isKillAway = kill && !kill->isOwn();
  const bool hasActed = act(unit, kill, weapons, enemies);
  if (!unit.checkLife()) return false;
  if (hasActed) enemies = getEnemyListToKill(unit);

  const std::optional<Retreat> retreat = getHeroRetreatData(unit, enemies);
  if (isKillAway && !isSafeFromAll(retreat, enemies)) return unitMove(unit, kill->cell1);
  const bool isSpent = unit.ap == unit.getApMove(), isGathering = !hasActed && unit.ap < unit.getApMax();
  if (retreat && unit.checkAccessMove() && (isSpent || isGathering)) {
    unitMove(unit, retreat->cell1);
    return false;
  }
  return hasActed || advance(unit, weapons, enemies);
}

// He steps back to keep his points for a better weapon; where there is nowhere to go, he gives that up.
void saveAp(Unit& hero, const UnitList& enemies) {
  const std::optional<Retreat> retreat = getHeroRetreatData(hero, enemies);
  if (!retreat || !unitMove(hero, retreat->cell1)) hero.isNotCellSafe = true;
}

// The survivor throws one explosive in a turn at most, and only to kill or to hit two.
bool stepHero(Unit& hero) {
  const UnitList enemies = getEnemyListToKill(hero);
  const bool mayThrow = hero.countUseGrenade < 1;
  const WeaponList explosives = hero.getWeaponList({.isWeapon = true, .isTargetExplosion = true});
  const WeaponList others = hero.getWeaponList({.isWeapon = true, .isTargetExplosion = false});

  if (const std::optional<Strike> kill = getHeroKillData(hero, mayThrow ? explosives : others, enemies)) {
    const Choice blow = aim(hero, *kill->weapon1, *kill->enemy1, kill->cell1);
    unitMove(hero, kill->cell1);
    return unitAttack(hero, blow);
  }
  if (!hero.isNotCellSafe && hero.checkAccessMove() && checkSaveAp(hero, enemies)) {
    saveAp(hero, enemies);
    return true;
  }
  if (mayThrow)
    if (const auto blast = getGrenadeDataEnemyList(hero, explosives, enemies);
        blast && blast->countDamageEnemy > 1)
      return unitAttack(hero, {blast->weapon1, blast->cell2});
  if (unitAttack(hero, getHeroAttackData(hero, others, enemies))) return true;
  if (hero.ap < hero.getApMax() && hero.checkAccessMove())
    if (const auto retreat = getHeroRetreatData(hero, enemies); isSafeFromAll(retreat, enemies))
      return unitMove(hero, retreat->cell1);
  return advance(hero, others, enemies);
}

}  // namespace

void unitAPStep(Unit& unit) { unit.isRoundStop = !stepUnit(unit); }

void heroStep(Unit& hero) { hero.isRoundStop = !stepHero(hero); }

}  // namespace vastel::battle::ai
