/*
 * Keeps the weapons of a unit and works out how likely an action is to miss. setWeaponList makes
 * the weapons and the unit owns them; searches by WeaponQuery go through checkWeaponObjList, and
 * the bare pointers handed out die when the list is set again. getMissChance gathers ground,
 * weather, the unit, its weapon and the target's dodging into one chance, which checkMiss rolls
 * against and getAttackChance turns round.
 */
#include "base/helpers.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/items/inventory.h"
#include "rules/survivor/calculate.h"

// The weapons of a unit, and how often it misses with them.
namespace vastel::battle {

namespace {

constexpr double kMostMissChance = 0.9;  // no attack is hopeless
constexpr double kMercy = 0.8;           // what each of the survivor's misses in a row leaves of the chance

bool isOfKind(const Weapon& weapon, const WeaponQuery& query) {
  // A flag left false asks nothing, so an empty query fits every kind, and two flags want one
  // weapon that has both.
  return (!query.isWeapon || weapon.isWeapon) && (!query.isHeal || weapon.isHeal) &&
         (!query.isSummon || weapon.isSummon) && (!query.isUseTerrain || weapon.isUseTerrain);
}

Weapon* findWeapon(const Unit& unit, const WeaponQuery& query) {
  // The first in the unit's own order, not the best: getWeaponList is the one that ranks.
  for (const auto& weapon : unit.weaponList)
    if (unit.checkWeaponObjList(*weapon, query)) return weapon.get();
  return nullptr;
}

// What the ground puts in the way of a shot: each barrier on its line, and the cover of its target.
std::vector<double> getGroundChances(const Weapon& weapon, const Cell& from, const Cell& to, bool isAtUnit) {
  std::vector<double> chances;
  if (from.parent && !weapon.checkIgnoreBarrier(&from))
    for (const Cell* barrier : from.parent->getTrajectoryWallList(from, to, Obstacle::barrier))
      chances.push_back(barrier->missChance);
  // Cover shields a unit only, not a cell that is itself the target, and the shooter's own cell
  // can cancel it.
  if (isAtUnit && to.isCover && !from.isIgnoreCover) chances.push_back(to.missChance);
  return chances;
}

}  // namespace

Weapon* Unit::getWeapon(Key weaponId) const {
  if (weaponId.isNone()) return weaponCurrent;
  for (const auto& weapon : weaponList)
    if (weapon->id == weaponId) return weapon.get();
  return nullptr;
}

bool Unit::checkWeaponObjList(const Weapon& weapon, const WeaponQuery& query) const {
  // isAll lifts the test of the kind alone; the tests below still hold.
  if (!query.isAll && !isOfKind(weapon, query)) return false;
  if (query.isTargetExplosion && *query.isTargetExplosion != weapon.isTargetExplosion) return false;
  if (query.isFreeAttack && !weapon.checkFreeAttack(this)) return false;
  if (query.isCounterAttack && !weapon.checkCounterAttack(this)) return false;
  // This comes before notCheckUseWeapon is read, so a weapon whose item has run out fails even a
  // query that skips checkUse.
  if (isNeedItem && !weapon.itemId.isNone() && main::inventory->getItemCount(weapon.itemId) < 1) return false;
  return query.notCheckUseWeapon || weapon.checkUse({.notAp = query.notAp,
                                                     .isNextRound = query.isNextRound,
                                                     .isCounterAttack = query.isCounterAttack,
                                                     .isFreeAttack = query.isFreeAttack},
                                                    query.notNeedAll);
}

std::vector<Weapon*> Unit::getWeaponList(const WeaponQuery& query) const {
  std::vector<Weapon*> list;
  for (const auto& weapon : weaponList)
    if (checkWeaponObjList(*weapon, query)) list.push_back(weapon.get());
  if (list.size() < 2) return list;
  std::map<const Weapon*, double> worth;
  // Each worth is worked out once rather than in every comparison, and equals keep the unit's
  // order.
  for (const Weapon* weapon : list) worth[weapon] = weapon->getValueAvg(query.enemy1);
  std::ranges::stable_sort(list, std::greater(), [&](const Weapon* weapon) { return worth[weapon]; });
  return list;
}

// Whether it has such a weapon at all, even if it couldn't use it now.
bool Unit::haveCounterAttack() const {
  return findWeapon(*this, {.notCheckUseWeapon = true, .isCounterAttack = true});
}

bool Unit::haveFreeAttack() const {
  return findWeapon(*this, {.notCheckUseWeapon = true, .isFreeAttack = true});
}

Weapon* Unit::getWeaponCounterAttack(const Unit* enemy) const {
  const std::vector<Weapon*> ready = getWeaponList({.enemy1 = enemy, .notAp = true, .isCounterAttack = true});
  return ready.empty() ? nullptr : ready.front();
}

Weapon* Unit::getWeaponFreeAttack() const { return findWeapon(*this, {.isFreeAttack = true}); }

Weapon* Unit::getWeaponUI() const {
  for (const auto& weapon : weaponList)
    if (weapon->isWeapon) return weapon.get();
  return nullptr;
}

void Unit::setWeaponList(const Value& entries) {
  weaponList.clear();
  weaponCurrent = nullptr;
  for (const Value& entry : entries.items()) {
    std::unique_ptr<Weapon> weapon = main::battle->weapon.newObj(entry, this);
    if (!weapon) continue;
    // Positions count only the weapons that were made: if the second of three entries fails, the
    // third gets 2.
    weapon->pos = static_cast<int>(weaponList.size()) + 1;
    weaponList.push_back(std::move(weapon));
  }
  if (!weaponList.empty()) weaponCurrent = weaponList.front().get();
}

void Unit::updateHeroWeaponList() {
  const Units& units = main::battle->unit;
  setWeaponList(combine2(Value::table(), {units.get(objId, "weaponList"),
                                          units.getHeroWeaponList(fight ? fight->get("enemy") : Value())}));
}

double Unit::getMissChance(const ActionOptions& action) const {
  const Weapon* weapon = action.weapon1 ? action.weapon1 : weaponCurrent;
  if (weapon && weapon->isEffect) return 0;
  const Cell *from = action.cell1 ? action.cell1 : getCell(), *to = action.to();
  std::vector<double> chances;
  if (weapon && !weapon->isMelee && from && to)
    chances = getGroundChances(*weapon, *from, *to, action.enemy1);

  // Summed, not compounded: the unit's own parts go in below as a single chance.
  double own = getEffectValue("missChance").number();
  if (action.isFreeAttack)
    own += (weapon ? weapon->missChanceFreeAttack : 0) + getEffectValue("missChanceFreeAttack").number();
  if (action.isCounterAttack)
    own +=
        (weapon ? weapon->missChanceCounterAttack : 0) + getEffectValue("missChanceCounterAttack").number();
  // Dodging has a sign: above zero it joins the chances, below zero it helps the attacker through
  // the bonus.
  const double dodge = action.enemy1 ? action.enemy1->getEffectValue("dodgeChance").number() : 0;
  chances.insert(chances.end(),
                 {main::calculate->getWeatherValue("missChance").number(), own, std::max(dodge, 0.0)});

  const double bonus =
      getEffectValue("attackChance").number() + (weapon ? weapon->attackChance : 0) + std::max(-dodge, 0.0);
  // The bonus comes off after compounding: with 0.5 compounded, an attackChance of 0.1 and a dodge
  // of -0.2, it is 0.3 and leaves 0.2.
  return std::clamp(compoundChances(std::move(chances)) - bonus, 0.0, kMostMissChance);
}

double Unit::getAttackChance(const ActionOptions& action) const {
  return action.enemy1 || action.cell2 ? 1 - getMissChance(action) : 1;
}

bool Unit::checkMiss(const ActionOptions& action) const {
  // Two misses in a row leave 0.64 of the chance, so 0.5 is rolled as 0.32. getAttackChance does
  // not include this.
  const double mercy = isHero ? std::pow(kMercy, statistics.countMissInOrder) : 1;
  return fight->random.roll(getMissChance(action) * mercy, 10000);
}

}  // namespace vastel::battle
