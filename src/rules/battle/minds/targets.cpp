/*
 * Answers the questions about targets that the minds share: who is worth attacking or healing,
 * with which weapon and at which cell. Enemies are ranked by aggro and allies by how hurt they
 * are; weapons are then tried in the order given, and the first that passes the action checks is
 * returned as a Choice. Explosives are different, as every possible centre is weighed by
 * weighBlast and the best one kept. An empty Choice, a null pointer or an empty optional means
 * that nothing suitable was found.
 */
#include "rules/battle/minds/targets.h"

#include "rules/battle/actions/actions.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/minds/choosers.h"
#include "rules/battle/minds/ranking.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/catalogue.h"

namespace vastel::battle::ai {

namespace {

// Somebody without an entry counts as 0, and the lookup adds none to the map.
int countFor(const std::map<int, int>& counts, const Unit& other) {
  const auto found = counts.find(other.id);
  return found == counts.end() ? 0 : found->second;
}

// Rounds up, as a started shot is a whole one: 10 health at 4 damage takes 3. Health of 0 or less
// takes none. The damage must be above 0, which getApWeaponKillEnemy makes sure of before it
// calls.
int shotsFor(double health, double damage) {
  return health > 0 ? static_cast<int>(std::ceil(health / damage)) : 0;
}

Blast weighBlast(Unit& unit, Cell& from, Weapon& weapon, Cell& centre) {
  Blast blast{.weapon1 = &weapon, .cell2 = &centre, .distance = from.getDistance(centre)};
  for (Unit* hit :
       weapon.getMassExplosionData({.unit1 = &unit, .cell1 = &from, .cell2 = &centre}).enemyList) {
    // Harm to an ally is counted but not taken off the value, while healing one adds to it. With 8
    // damage halved off the centre, an enemy on it, another beside it and an ally beside it give a
    // value of 8 + 4 = 12, two enemies and one ally.
    double damage = weapon.getDamage({.unit1 = &unit, .enemy1 = hit}).average();
    if (weapon.isHalfDamage && hit->spot() != centre.spot()) damage /= 2;
    const bool isEnemy = unit.checkEnemy(*hit);
    if (damage > 0) ++(isEnemy ? blast.countDamageEnemy : blast.countDamageAlly);
    blast.value += std::max(isEnemy ? damage : -damage, 0.0);
  }
  return blast;
}

// The order of the weapons is the preference: the first with any cell at all wins, even if a later
// one could get closer to the enemy.
Choice getCellNearEnemy(CellAccess access, const WeaponList& weapons) {
  for (Weapon* weapon : weapons) {
    access.weapon1 = weapon;
    if (const auto best = pickBest(findCells(access), {lowest<&CellData::enemyDistance>}))
      return {weapon, best->cell1};
  }
  return {};
}

}  // namespace

std::vector<CellData> findCells(const CellAccess& access) {
  return getCellDataList(*access.unit1->fight->grid, access);
}

UnitList getLivingEnemies(const Unit& unit) {
  return unit.fight->getUnitList(
      {.isLife = true, .factionId = unit.factionId, .isEnemy = true, .notUnit = &unit});
}

UnitList getLivingAllies(const Unit& unit) {
  return unit.fight->getUnitList(
      {.isLife = true, .factionId = unit.factionId, .isAlly = true, .notUnit = &unit});
}

// Starts from 1 for a stranger. Counts of 2 in attack and 3 in attackMe, with no effect at work,
// give 1 + 2 + 3 = 6.
double getEnemyAggro(const Unit& unit, const Unit& enemy) {
  return 1 + countFor(unit.statistics.attack, enemy) + countFor(unit.statistics.attackMe, enemy) +
         unit.getEffectEnemyAggro(enemy);
}

UnitList getEnemyList(const Unit& unit) {
  UnitList enemies = getLivingEnemies(unit);
  sortBy(enemies, [&](const Unit* enemy) {
    // Aggro is negated to put the highest first; distance only separates enemies with equal aggro.
    return std::pair(-getEnemyAggro(unit, *enemy), distance(unit.spot(), enemy->spot()));
  });
  return enemies;
}

Unit* getTargetEnemy(const Unit& unit) {
  const UnitList enemies = getEnemyList(unit);
  return enemies.empty() ? nullptr : enemies.front();
}

Unit* getNearestEnemy(Unit& unit) {
  const UnitList enemies = getEnemyList(unit);
  const WeaponList weapons = unit.getWeaponList({.isWeapon = true});
  // Two passes, so that an enemy who can be attacked at once is preferred to one with more aggro
  // who must first be walked to.
  for (Unit* enemy : enemies)
    if (getAttackData(unit, enemy, weapons)) return enemy;
  for (Unit* enemy : enemies)
    if (getCellPathAttack({unit, enemy})) return enemy;
  return nullptr;
}

// One weapon that can make the attack is enough. It goes through everything the unit carries, not
// a list narrowed by getWeaponList.
bool checkAttackAllEnemy(Unit& unit, Cell* from, Unit& enemy, Cell* target) {
  for (const auto& weapon : unit.weaponList)
    if (checkAttackEnemy(
            {.unit1 = &unit, .weapon1 = weapon.get(), .enemy1 = &enemy, .cell1 = from, .cell2 = target}))
      return true;
  return false;
}

Choice getAttackData(Unit& unit, Unit* enemy, const WeaponList& weapons) {
  if (!enemy) return {};
  for (Weapon* weapon : weapons) {
    // A blast is returned with a cell and no enemy. Without a worthwhile one, or for a bomber, the
    // same weapon is still tried on the enemy directly.
    if (weapon->isTargetExplosion && !unit.hasTrait("bomber"))
      if (const std::optional<Blast> blast = getGrenadeData(unit, nullptr, *weapon, *enemy))
        return {weapon, blast->cell2};
    if (checkAttackEnemy({.unit1 = &unit, .weapon1 = weapon, .enemy1 = enemy}))
      return {weapon, nullptr, enemy};
  }
  return {};
}

std::optional<Blast> getGrenadeData(Unit& unit, Cell* from, Weapon& weapon, const Unit& enemy) {
  Cell* origin = from ? from : unit.getCell();
  std::vector<Blast> blasts;
  for (Cell* centre : unit.fight->grid->getCellsAround(enemy.spot()))
    if (checkAttackCell({.unit1 = &unit, .weapon1 = &weapon, .cell1 = origin, .cell2 = centre}))
      if (const Blast blast = weighBlast(unit, *origin, weapon, *centre); blast.value > 0)
        blasts.push_back(blast);
  // Sparing allies comes before everything: a blast worth 6 that harms none beats one worth 20
  // that harms one. Between full equals the farther centre is taken.
  return pickBest(std::move(blasts), {lowest<&Blast::countDamageAlly>, highest<&Blast::value>,
                                      highest<&Blast::countDamageEnemy>, highest<&Blast::distance>});
}

// With 10 health, 12 armour, 4 damage and 3 points a shot, a plain weapon needs 22 / 4, so 6 shots
// and 18 points. A piercing one breaks the armour in 2 shots with 4 left over, which carry 2 on to
// health; the other 8 take 2 more shots, 12 points in all.
int getApWeaponKillEnemy(Unit& unit, const Weapon& weapon, Unit& enemy) {
  const double damage = weapon.getDamage({.unit1 = &unit, .enemy1 = &enemy}).average();
  if (damage <= 0) return kNoKill;
  if (!weapon.isArmorPiercing) return weapon.getAp() * shotsFor(enemy.hp + enemy.armor, damage);
  // Against armour each shot counts twice; what the last of them has over goes on at its usual worth.
  const int armorShots = shotsFor(enemy.armor, 2 * damage);
  const int carriedOver = rounded((2 * damage * armorShots - enemy.armor) / 2);
  return weapon.getAp() * (armorShots + shotsFor(enemy.hp - carriedOver, damage));
}

UnitList getAllyListHealing(Unit& unit, const WeaponList& healers) {
  UnitList allies = getLivingAllies(unit);
  std::erase_if(allies, [&](Unit* ally) {
    return std::none_of(healers.begin(), healers.end(), [&](Weapon* healer) {
      return checkHealAlly({.unit1 = &unit, .weapon1 = healer, .ally1 = ally, .notCheckCommon = true});
    });
  });
  sortBy(allies,
         [](const Unit* ally) { return std::min(ally->hp + ally->armor - ally->hpMax - ally->armorMax, 0); });
  return allies;
}

Choice getHealAllyData(Unit& unit, const WeaponList& healers) {
  // Allies are the outer loop, so the most hurt one who can be healed now is served before the
  // order of weapons matters. The list was made with a looser check, hence the full one here.
  for (Unit* ally : getAllyListHealing(unit, healers))
    for (Weapon* healer : healers)
      if (checkHealAlly({.unit1 = &unit, .weapon1 = healer, .ally1 = ally})) return {healer, nullptr, ally};
  return {};
}

Choice getSummonData(Unit& unit, Unit* enemy, const WeaponList& weapons) {
  return getCellNearEnemy({.unit1 = &unit, .enemy1 = enemy, .isSummon = true}, weapons);
}

Choice getUseTerrainData(Unit& unit, Unit* enemy, const WeaponList& weapons) {
  return getCellNearEnemy({.unit1 = &unit, .enemy1 = enemy, .isUseTerrain = true}, weapons);
}

Choice getAttackCellData(Unit& unit, const WeaponList& weapons) {
  Choice best;
  size_t mostHit = 0;
  for (const CellData& place : findCells({.unit1 = &unit, .isCellAttack = true})) {
    const auto able = std::find_if(weapons.begin(), weapons.end(), [&](Weapon* weapon) {
      return checkAttackCell({.unit1 = &unit, .weapon1 = weapon, .cell2 = place.cell1});
    });
    if (able == weapons.end()) continue;
    const UnitList hit = getCellAttackUnitList(*place.cell1);
    const auto isFriend = [&](const Unit* other) { return other == &unit || unit.checkAlly(*other); };
    // Strictly more hits are needed, which drops cells that hit nobody and keeps the first of
    // equals. A cell that would hit three with a friend among them loses to one that hits two
    // enemies.
    if (hit.size() <= mostHit || std::any_of(hit.begin(), hit.end(), isFriend)) continue;
    best = {*able, place.cell1};
    mostHit = hit.size();
  }
  return best;
}

UnitList getCellAttackUnitList(Cell& cell) {
  if (!cell.hasAttack()) return {};
  if (cell.isAttackNearest) {
    UnitList nearest = cell.fight->getUnitList({.isLife = true, .nearestTo = cell.spot()});
    // Keeps one at most; the minimum stops an empty list from growing by a null entry.
    nearest.resize(std::min<size_t>(nearest.size(), 1));
    return nearest;
  }
  // The weapon is created only to ask whom its explosion would hit, with the cell as both origin
  // and centre. One that does not explode yields nobody.
  const auto weapon = main::battle->weapon.newObj(cell.record["attack"], nullptr);
  if (!weapon || !weapon->isTargetExplosion) return {};
  return weapon->getMassExplosionData({.cell1 = &cell, .cell2 = &cell}).enemyList;
}

}  // namespace vastel::battle::ai
