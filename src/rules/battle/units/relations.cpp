/*
 * Answers whom a unit sides with, whom it would rather attack or heal, and records the blows
 * between units. Sides come from the battle's faction table, while lists of units come from the
 * fight, filtered by a Relation. Grudges grow in aggroTable under the other unit's id; they put
 * enemies in order and lower the wish to heal an ally.
 */
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/cell.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"

// Whom a unit counts as friend and foe, and what it holds against whom.
namespace vastel::battle {

bool Unit::checkFactionEnemy(Key faction) const {
  return main::battle->faction.checkEnemy(factionId, faction);
}
bool Unit::checkFactionAlly(Key faction) const { return main::battle->faction.checkAlly(factionId, faction); }

std::vector<Unit*> Unit::getUnits(const Relation& relation) const {
  // A unit made only to be looked at has no fight, and so no other units around it.
  if (!fight) return {};
  return fight->getUnitList({.isLife = !relation.isDead && !relation.isEscape,
                             .isDead = relation.isDead,
                             .factionId = factionId,
                             .isEnemy = relation.isEnemy,
                             .isAlly = relation.isAlly,
                             .notUnit = this,
                             .tagList = relation.tagList});
}

void Unit::addAggro(const Unit& enemy, Key actionId) {
  aggroTable[enemy.id] += main::battle->config.get("aggroTable", actionId).number();
}

double Unit::getAggro(const Unit& other) const {
  // A lookup with find leaves the table as it is; a unit without an entry has a grudge of 0.
  const auto found = aggroTable.find(other.id);
  return found == aggroTable.end() ? 0 : found->second;
}

std::vector<Unit*> Unit::getAggroEnemyList(const Cell* from) const {
  const Spot here = from ? from->spot() : spot();
  std::vector<Unit*> enemies = getUnits({.isEnemy = true});
  // The negated grudge puts the largest first. Grudges 5, 5 and 9 at distances 4, 2 and 8 come out
  // as 9, then 5 at 2, then 5 at 4; full ties keep the order of getUnits.
  std::ranges::stable_sort(enemies, {}, [&](const Unit* enemy) {
    return std::pair(-getAggro(*enemy), distance(here, enemy->spot()));
  });
  return enemies;
}

double Unit::getAllyAggro(const Unit& ally, const Weapon* weapon) const {
  const Value& weights = main::battle->config.get("priorityActionTable");
  double wish = rounded(ally.getMissingShare() * 100 * weights["healOneHp"].number(1));
  if (!weapon) weapon = ally.weaponCurrent;
  if (weapon && weapon->isHeal)
    for (const Effect& effect : weapon->effectList)
      if (effects::checkAdd(ally, effect)) wish += weights["healAddEffect"].number(1);
  // An ally missing 40% at weight 1 gives 40; a grudge of 10 leaves 30, and a larger grudge than
  // wish gives 0.
  return std::max(wish - getAggro(ally), 0.0);
}

double Unit::getEffectEnemyAggro(const Unit& enemy) const {
  double sum = 0;
  for (const Effect& effect : effectList)
    if (effect.enemy == &enemy) sum += effect.effect["aggro"].number();
  return sum;
}

void Unit::addStatistics(Unit* attacker, int damage, bool isMiss) {
  if (damage > 0) {
    ++statistics.countAttackMe;
    ++statistics.countAttackMeRound;
  }
  if (!attacker) return;
  // A harmful hit ends the attacker's row of misses; a blow that does no damage and is no miss
  // leaves the row as it was.
  if (damage > 0) attacker->statistics.countMissInOrder = 0;
  if (isMiss) ++attacker->statistics.countMissInOrder;
  ++attacker->statistics.attack[id];
  ++statistics.attackMe[attacker->id];
  statistics.damageMe[attacker->id] += damage;
}

}  // namespace vastel::battle
