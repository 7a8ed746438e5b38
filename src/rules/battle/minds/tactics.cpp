/*
 * Weighs what a unit can do with its action points: whom to go for, where to strike from, where to
 * wait, which way to walk and whether to hold points back. Candidates are gathered from cells,
 * weapons and enemies, then narrowed by pickBest or keepLowest or ordered by sortBy. The price of
 * a kill comes from getApWeaponKillEnemy and the blasts from getGrenadeData. Enemy lists are
 * walked in the order given, so among equal candidates the earlier enemy wins. The results are
 * only proposals, but getHeroRetreatData does update the enemies' paths on its way.
 */
#include "rules/battle/minds/tactics.h"

#include "rules/battle/actions/actions.h"
#include "rules/battle/minds/choosers.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"

namespace vastel::battle::ai {

namespace {

// At 1.5, a kill for 10 points now gives way to one for 6 later, as 10 > 9, but not to one for 7,
// as 10 < 10.5.
constexpr double kWorthSaving = 1.5;  // times as many action points for a kill

std::vector<CellData> getCellsInReach(Unit& unit) { return findCells({.unit1 = &unit, .isMove = true}); }

// An empty list and a list of harmless weapons both come out as kNoKill, so callers can compare
// costs without first asking whether there is a weapon at all.
int getCheapestKill(Unit& unit, const WeaponList& weapons, Unit& enemy) {
  std::optional<int> cheapest;
  for (const Weapon* weapon : weapons)
    if (const int cost = getApWeaponKillEnemy(unit, *weapon, enemy); !cheapest || cost < *cheapest)
      cheapest = cost;
  return cheapest.value_or(kNoKill);
}

// Every attack that the unit can pay for together with a move; `isWanted` says which weapons on whom.
template <class Wanted>
std::vector<Strike> findStrikes(Unit& unit, const WeaponList& weapons, const UnitList& enemies,
                                const Wanted& isWanted) {
  std::vector<CellData> places;
  std::vector<Strike> strikes;
  for (Unit* enemy : enemies)
    for (Weapon* weapon : weapons) {
      const int ap = weapon->getAp();
      // Move and shot must both be affordable, even for a strike from the unit's own cell: with a
      // move at 2 and a shot at 5, 7 points pass and 6 do not.
      if (unit.ap < unit.getApMove() + ap || !isWanted(*weapon, *enemy)) continue;
      // The cells in reach depend on neither weapon nor enemy, so a list once found serves the
      // later pairs too, and none is looked for if no pair gets this far.
      if (places.empty()) places = getCellsInReach(unit);
      const double damage = weapon->getDamage({.unit1 = &unit, .enemy1 = enemy}).average();
      // Taken by copy, since each pair writes its own enemy into the place.
      for (CellData place : places) {
        place.enemy1 = enemy;
        if (checkAttackEnemy({.unit1 = &unit, .weapon1 = weapon, .enemy1 = enemy, .cell1 = place.cell1}))
          strikes.push_back({place, weapon, ap, damage});
      }
    }
  return strikes;
}

// Credits the retreats that the enemy's weapon reaches from none of the cells where his next move can end.
void countSafeFrom(Unit& enemy, Unit& unit, std::vector<Retreat>& retreats) {
  enemy.updatePath(&unit);
  // Every retreat starts as safe and each firing position strikes out those it can hit, so an
  // enemy with no weapon usable next round leaves them all credited.
  std::vector<Retreat*> safe;
  for (Retreat& retreat : retreats) safe.push_back(&retreat);
  if (const Weapon* weapon = enemy.weaponCurrent; weapon && weapon->checkUse({.isNextRound = true})) {
    // Readiness and range are the same for many shots, so only the line of fire is asked for each.
    ActionOptions shot{.unit1 = &enemy, .enemy1 = &unit, .notRange = true, .notCheckUseWeapon = true};
    for (const CellData& position : findCells({.unit1 = &enemy, .isMove = true, .isNextRound = true})) {
      shot.cell1 = position.cell1;
      const int range = weapon->getRange(shot.cell1);
      std::erase_if(safe, [&](const Retreat* retreat) {
        shot.cell2 = retreat->cell1;
        // Distance is tested first, which spares the check of the shot for cells out of range.
        // With range 3, whatever is nearer than 4 goes on to that check.
        return shot.cell1->getDistance(*shot.cell2) < range + 1 && checkActionCommon(shot);
      });
    }
  }
  for (Retreat* retreat : safe) ++retreat->countSafeEnemy;
}

}  // namespace

UnitList getEnemyListToKill(Unit& unit) {
  const WeaponList weapons = unit.getWeaponList({.isWeapon = true});
  UnitList enemies = getLivingEnemies(unit);
  // The tuple is compared from left to right, so urgency outranks cost: a healer who takes 12
  // points to kill still comes before a summoner who takes 4.
  sortBy(enemies, [&](Unit* enemy) {
    const int urgency = enemy->hasTag("healer") ? 2 : enemy->hasTag("summoner") ? 1 : 0;
    return std::tuple(-urgency, getCheapestKill(unit, weapons, *enemy), distance(unit.spot(), enemy->spot()));
  });
  return enemies;
}

std::optional<Blast> getGrenadeDataEnemyList(Unit& unit, const WeaponList& explosives,
                                             const UnitList& enemies) {
  std::vector<Blast> blasts;
  // Each pair yields at most one blast, at its best centre; the winners are then compared with
  // harm to allies first again.
  for (const Unit* enemy : enemies)
    for (Weapon* explosive : explosives)
      if (const std::optional<Blast> blast = getGrenadeData(unit, nullptr, *explosive, *enemy))
        blasts.push_back(*blast);
  return pickBest(std::move(blasts), {lowest<&Blast::countDamageAlly>, highest<&Blast::value>,
                                      highest<&Blast::countDamageEnemy>});
}

std::optional<Retreat> getHeroRetreatData(Unit& unit, const UnitList& enemies) {
  // The search for cells below needs a first enemy, so an empty list has to leave here.
  if (enemies.empty()) return {};
  std::vector<Retreat> retreats;
  for (const CellData& place : findCells({.unit1 = &unit, .enemy1 = enemies.front(), .isMove = true}))
    retreats.push_back({place});
  // The counters add up over all enemies, so retreats can be dropped for a count of 0 only after
  // the last of them.
  for (Unit* enemy : enemies) countSafeFrom(*enemy, unit, retreats);
  std::erase_if(retreats, [](const Retreat& retreat) { return retreat.countSafeEnemy == 0; });
  return pickBest(std::move(retreats), {highest<&Retreat::countSafeEnemy>, lowest<&Retreat::dangerValue>,
                                        highest<&Retreat::dodgeChance>});
}

std::optional<Strike> getHeroKillData(Unit& unit, const WeaponList& weapons, const UnitList& enemies) {
  // Average damage without a critical hit has to cover the health, so no kill is counted on that
  // takes luck.
  const auto kills = [&](const Weapon& weapon, Unit& enemy) {
    return weapon.getUseDamage({.unit1 = &unit, .enemy1 = &enemy}, {.notCrit = true, .isAvg = true}).hp >=
           enemy.hp;
  };
  return pickBest(findStrikes(unit, weapons, enemies, kills),
                  {highest<&Strike::isOwn>, lowest<&Strike::ap>, lowest<&Strike::dangerValue>});
}

Choice getHeroAttackData(Unit& unit, const WeaponList& weapons, const UnitList& enemies) {
  for (Unit* enemy : enemies) {
    WeaponList able = weapons;
    std::erase_if(able, [&](Weapon* weapon) {
      return !checkAttackEnemy({.unit1 = &unit, .weapon1 = weapon, .enemy1 = enemy});
    });
    // Cost decides only between weapons for this one enemy. A later enemy who would be cheaper to
    // kill is not looked at once this one can be hit.
    keepLowest(able, [&](const Weapon* weapon) { return getApWeaponKillEnemy(unit, *weapon, *enemy); });
    if (!able.empty()) return aim(unit, *able.front(), *enemy);
  }
  return {};
}

std::optional<Strike> getHeroCellAttackData(Unit& unit, const WeaponList& weapons, const UnitList& enemies) {
  return pickBest(findStrikes(unit, weapons, enemies, [](const Weapon&, const Unit&) { return true; }),
                  {lowest<&Strike::dangerValue>, highest<&Strike::dodgeChance>, highest<&Strike::damage>});
}

Cell* getPathToEnemyData(Unit& unit, const UnitList& enemies) {
  std::vector<CellData> goals;
  for (Unit* enemy : enemies)
    for (const CellData& goal : findCells({.unit1 = &unit,
                                .enemy1 = enemy,
                                .isMove = true,
                                .notSpeed = true,
                                .isAttack = true,
                                .isWeaponAll = true}))
      goals.push_back(goal);
  sortBy(goals, [](const CellData& goal) {
    return std::tuple(goal.moveCount(), goal.dangerValue(), -goal.dodgeChance());
  });
  // The best goal may offer no step, so the next ones are tried in turn before giving up.
  for (const CellData& goal : goals)
    if (Cell* step = getStepCell(goal)) return step;
  return nullptr;
}

bool checkSaveAp(Unit& unit, const UnitList& enemies) {
  WeaponList affordable, heldBack;
  for (Weapon* weapon : unit.getWeaponList({.isWeapon = true, .notAp = true}))
    (weapon->checkUse() ? affordable : heldBack).push_back(weapon);
  // With nothing usable now there is no kill to compare with, and with nothing held back there is
  // nothing to save for.
  if (affordable.empty() || heldBack.empty()) return false;
  return std::any_of(enemies.begin(), enemies.end(), [&](Unit* enemy) {
    return getCheapestKill(unit, affordable, *enemy) > kWorthSaving * getCheapestKill(unit, heldBack, *enemy);
  });
}

Choice aim(Unit& unit, Weapon& weapon, Unit& enemy, Cell* from) {
  // An explosive that finds no worthwhile blast gets no cell and is aimed at the enemy like any
  // other weapon.
  const auto blast = weapon.isTargetExplosion ? getGrenadeData(unit, from, weapon, enemy) : std::nullopt;
  return {&weapon, blast ? blast->cell2 : nullptr, &enemy};
}

}  // namespace vastel::battle::ai
