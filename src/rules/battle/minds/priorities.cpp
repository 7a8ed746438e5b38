/*
 * Puts numbers on what a unit could do, so that weapons, attacks, healing, moves and uses of a
 * cell can be compared. Most scores are sums of weights looked up by name in the configuration,
 * while getUseData estimates uses, points and rounds for a kill, and getWeaponDataList sorts
 * weapons by the efficacy drawn from them. A move is scored in two stages: getMoveData fills in
 * the way and its cost, then calculateMoveDataPriority reads them and adds the weights. An attack
 * is followed through the explosions it sets off, all gathered in one AttackScore.
 */
#include "rules/battle/minds/priorities.h"

#include "rules/battle/actions/actions.h"
#include "rules/battle/battle.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/minds/ranking.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"

namespace vastel::battle::ai {

namespace {

// The first stands for a hit that can't do the job; the second puts weapons without an efficacy
// value behind the others when sorting.
constexpr double kEndlessUses = 99, kNoEfficacy = 99999;

// A name that has no number in the table gives `missing`, so by default it doesn't affect a score.
double weight(Key name, double missing = 0) {
  return main::battle->config.get("priorityActionTable", name).number(missing);
}

int roundedUp(double value) { return static_cast<int>(std::ceil(value)); }

Unit* getUser(const Weapon& weapon, const ActionOptions& options) {
  return options.unit1 ? options.unit1 : weapon.unit;
}

// The answer tells whether the entry is new, which is what ends a chain in scoreAttack.
template <class T>
bool addOnce(std::vector<T*>& list, T* entry) {
  if (std::find(list.begin(), list.end(), entry) != list.end()) return false;
  list.push_back(entry);
  return true;
}

// ---- Kills

double getUses(int health, int hit) { return hit > 0 ? double(health) / hit : health > 0 ? kEndlessUses : 0; }

int getRoundForKill(const Unit& user, const UseData& use, bool isFirstRound) {
  // Without action points the number of attacks a turn sets the pace: 5 uses at 2 a turn take 3
  // rounds.
  if (!user.isUseAp) return roundedUp(double(use.weaponUse) / std::max(user.maxCountAttack, 1));
  // With 12 points needed, 5 at the start and 4 regained a round, 7 are lacking, which makes 1 + 2
  // = 3 rounds. When it isn't the first round nothing is in hand, and 12 / 4 gives 3.
  const int lacking = std::max(use.apForKill - (isFirstRound ? user.apStart : 0), 0);
  return isFirstRound + roundedUp(double(lacking) / std::max(user.getApRegen(), 1));
}

void addItemLimits(const Weapon& weapon, const Value& item, UseData& use) {
  const Value& event = item.get("events", "usedInBattle");
  if (const double wear = main::craft->getEventDepreciation(item, event, "usedInBattle").number(); wear > 0) {
    const double worn = main::inventory->getItemDepreciation(item["id"]).number();
    // Rounded up, as the last use may begin while some condition is left: 70 worn and 8 for each
    // use give 30 / 8, so 4 uses.
    use.weaponUseDepMax = roundedUp(std::max(100 - worn, 0.0) / wear);
  }
  if (weapon.ammo && weapon.ammo->count > 0)
    use.weaponUseAmmoMax = roundedUp(main::inventory->getItemCount(weapon.ammo->id) / weapon.ammo->count);
  use.weaponUseWorth = main::itemlist->getUseWeaponWorth(item);
}

// ---- Attacks

// Who is hit, as the attacker sees him; the first word of the weights.
std::string getRelation(const Unit* actor, const Unit* other) {
  // No attacker, or nobody there, is neutral. The unit itself is tested before its allies, so that
  // it gets weights of its own.
  if (!actor || !other) return "neutral";
  if (other == actor) return "self";
  return actor->checkAlly(*other) ? "ally" : actor->checkEnemy(*other) ? "enemy" : "neutral";
}

void scoreHit(AttackScore& score, const Weapon& weapon, const Unit* actor, const Unit& hit) {
  // Above 1 the hit heals, below 1 it harms; at exactly 1 none of the flags is set by it.
  const double resist = weapon.getEnemyResist(&hit);
  const std::string relation = getRelation(actor, &hit);
  score.isSelfHeal |= resist > 1 && relation == "self" && hit.isHurt();
  score.isAllyHeal |= resist > 1 && relation == "ally" && hit.isHurt();
  score.isSelfDamage |= resist < 1 && relation == "self" && hit.isHurt();
  score.isAllyDamage |= resist < 1 && relation == "ally";
  score.isAttackEnemyAny |= resist < 1 && relation == "enemy";
  // The name is put together from both parts: a resistance of 1.5 on a friend looks up "allyHeal".
  score.priority += weight(relation + (resist > 1 ? "Heal" : "Damage"));
}

// Judged by who stands behind the cover; with nobody there the weight is "neutralCoverDamage".
void scoreCoverHit(AttackScore& score, const Unit* actor, const Cell& cover) {
  const std::string relation = getRelation(actor, cover.getUnit());
  score.isSelfCoverDamage |= relation == "self";
  score.isAllyCoverDamage |= relation == "ally";
  score.isAttackEnemyAny |= relation == "enemy";
  score.priority += weight(relation + "CoverDamage");
}

const Weapon* getWeaponOf(const Cell& cell) {
  return cell.afterDestroy ? cell.afterDestroy->weapon.get() : nullptr;
}

// Each cell goes off once, so a chain ends.
void scoreAttack(AttackScore& score, const Weapon& weapon, const Unit* actor, const AttackData& attack) {
  // A flag added as a number: 1 when set, else 0.
  score.priority += attack.isEnemyFullDamage;
  // A unit caught by two blasts is scored for both, but stands in enemyAll once.
  for (Unit* hit : attack.enemyList) {
    scoreHit(score, weapon, actor, *hit);
    addOnce(score.enemyAll, hit);
  }
  for (const Cell* cover : attack.cellDamageList) scoreCoverHit(score, actor, *cover);
  // All cells destroyed by this blast are noted before any of their charges goes off. If charge A
  // destroys B and the blast of B reaches A again, addOnce answers false for A and the recursion
  // stops. The actor is handed on unchanged, so later blasts are still judged from the side of the
  // one who began.
  std::vector<Cell*> fallen;
  for (Cell* cell : attack.cellDestroyList)
    if (addOnce(score.cellDestroyAll, cell)) fallen.push_back(cell);
  for (Cell* cell : fallen)
    if (const Weapon* charge = getWeaponOf(*cell); charge && charge->isWeapon && charge->checkExplosion())
      scoreAttack(score, *charge, actor, charge->getMassExplosionData({.cell1 = cell, .cell2 = cell}));
}

// ---- Cells

double scoreStep(const Unit& unit, const Cell& cell) {
  double score = 0;
  // A weapon in the cell counts here just when the cell is a trap. Harm is tested first, so a trap
  // gets one of the two weights at most.
  if (const Weapon* trap = cell.isTrap ? getWeaponOf(cell) : nullptr) {
    if (cell.checkHarmfulTrap(&unit))
      score += weight("cellTrap");
    else if (trap->isHeal || (trap->isWeapon && trap->getEnemyResist(&unit) > 1))
      score += weight("cellHeal");
  }
  // An effect that the unit can't take adds nothing, and one tagged both ways counts as a debuff.
  if (const Effect* effect = cell.addEffect.get(); effect && effects::checkAdd(unit, *effect))
    score += effect->hasTag("debuff") ? weight("cellAddDebuff")
             : effect->hasTag("buff") ? weight("cellAddBuff")
                                      : 0;
  return score;
}

double scoreNeighbour(const Unit& unit, const Cell& cell, const Cell& neighbour) {
  // Where damage can't pass between the two cells, neither weight applies.
  if (!neighbour.checkDamageBetweenCell(cell)) return 0;
  const Weapon* charge = getWeaponOf(neighbour);
  const bool isExplosive = charge && charge->checkExplosion() && charge->getEnemyResist(&unit) < 1;
  return (neighbour.isMushroom ? weight("cellNearMushroom") : 0) +
         (isExplosive ? weight("cellNearExplosion") : 0);
}

double scoreEnemy(Unit& unit, const MoveData& move, Unit& enemy) {
  const std::vector<Weapon*> weapons = enemy.getWeaponList({.isWeapon = true, .notCheckUseWeapon = true});
  const auto strikesLeaver = [&](Weapon* weapon) {
    return checkFreeAttack({.unit1 = &enemy, .weapon1 = weapon, .enemy1 = &unit});
  };
  // The first weapon in the list decides whether the enemy reaches the cell. An enemy without
  // weapons counts as not reaching it, and so earns the cell the first weight.
  const bool isReached = !weapons.empty() && checkActionCommon({.unit1 = &enemy,
                                                                .weapon1 = weapons.front(),
                                                                .enemy1 = &unit,
                                                                .cell2 = move.cell2,
                                                                .notCheckUseWeapon = true});
  // Leaving matters just for the cell that the unit stands on: if any weapon would strike it on
  // the way out, the second weight is added to staying.
  const bool isHeld = move.isCurrentUnitCell && std::any_of(weapons.begin(), weapons.end(), strikesLeaver);
  return (isReached ? 0 : weight("cellNotAttackEnemy")) + (isHeld ? weight("cellNotFreeAttack") : 0);
}

}  // namespace

// Empty when neither the options nor the weapon name a user.
std::optional<UseData> getUseData(const Weapon& weapon, const ActionOptions& options, bool isFirstRound) {
  const Unit* user = getUser(weapon, options);
  if (!user) return {};
  UseData use;
  use.weapon1 = &weapon;
  if (const Unit* target = options.enemy1) {
    const Dealt hit = weapon.getUseDamage(options, {.isDamageEnemyAvg = true, .random = &chance::forecasts});
    // Health and armour are added up before rounding: 30 health at 20 a hit and 10 armour at 8
    // make 1.5 + 1.25, so 3 uses. A part that the hit doesn't touch adds kEndlessUses, unless
    // there is none of it left.
    use.weaponUse = roundedUp(getUses(target->hp, hit.hp) + getUses(target->armor, hit.armor));
  }
  use.apForUse = weapon.getAp();
  use.apForKill = use.apForUse * use.weaponUse;
  // Reads weaponUse and apForKill from `use`, so both have to be set by now.
  use.roundForKill = getRoundForKill(*user, use, isFirstRound);
  if (const Value item = weapon.getItemObj(); item && user->isNeedItem) addItemLimits(weapon, item, use);
  // The lower, the better. With 3 rounds, 12 points, 2 uses and a worth of 20 this is 300 + 120 +
  // 2 * 2 = 424. The worth comes from addItemLimits, which therefore runs first.
  if (weapon.isWeapon)
    use.efficacyValue =
        use.roundForKill * 100 + use.apForKill * 10 + roundedUp(use.weaponUseWorth / 10) * use.weaponUse;
  return use;
}

std::vector<UseData> getWeaponDataList(Unit& unit, const WeaponQuery& query, Unit* enemy, bool isByEfficacy) {
  std::vector<UseData> list;
  // The unit is always given as the user, so getUseData has a value here.
  for (const Weapon* weapon : unit.getWeaponList(query))
    list.push_back(*getUseData(*weapon, {.unit1 = &unit, .enemy1 = enemy}));
  if (isByEfficacy) sortBy(list, [](const UseData& use) { return use.efficacyValue.value_or(kNoEfficacy); });
  return list;
}

AttackScore calculateAttackDataPriority(const Weapon& weapon, const ActionOptions& options,
                                        const AttackData& attack) {
  AttackScore score;
  // The bonus is for aiming at the cell of the target itself, and not beside it so that a blast
  // catches him.
  if (options.enemy1 && options.enemy1->getCell() == attack.cell2) score.priority += weight("directEnemy");
  scoreAttack(score, weapon, getUser(weapon, options), attack);
  return score;
}

double getHealAllyPriority(const Weapon& weapon, const ActionOptions& options) {
  Unit* patient = options.other();
  if (!patient || !weapon.isHeal) return 0;
  const double pool = patient->hpMax + patient->armorMax;
  const double healed =
      pool > 0 ? weapon.getHealing({.unit1 = options.unit1, .ally1 = patient}).average() / pool : 0;
  // What exceeds the patient's missing share is overhealing. With 0.3 of the pool healed and 0.2
  // missing, 0.2 is weighed as useful and 0.1 as too much.
  const double useful = std::min(healed, patient->getMissingShare());
  double score = useful * weight("healOneHp", 1) + (healed - useful) * weight("overhealOneHp", 1);
  for (const Effect& effect : weapon.effectList)
    if (effects::checkAdd(*patient, effect))
      score += effect.hasTag("buff") ? weight("healAddBuff", 1) : weight("healAddDebuff", 1);
  return score;
}

double calculateHealDataPriority(const Weapon& weapon, const ActionOptions& options) {
  const Unit* user = getUser(weapon, options);
  return user && options.other() ? user->getAllyAggro(*options.other(), &weapon) : 0;
}

MoveData getMoveData(const Unit& unit, Cell& cell, bool isTeleport, Way way) {
  const double cost = unit.getMovePathCost(cell, way).value_or(Path::kUnreachable);
  MoveData move;
  move.cell2 = &cell;
  move.isCurrentUnitCell = unit.spot() == cell.spot();
  move.unitSpeed = unit.getSpeed();
  move.isCanMove = move.unitSpeed > 0;
  move.isCanFlee = unit.checkFleeCell(&cell);
  // A teleport costs 1 wherever it leads and has no way, so moveCellList stays empty and no steps
  // are scored.
  move.moveCost = isTeleport ? 1 : cost;
  // A cost of 7 at a speed of 3 takes 3 moves. A unit without speed gets 0, which avoids dividing
  // by it.
  move.unitMoveNum = move.isCanMove ? roundedUp(cost / move.unitSpeed) : 0;
  if (!isTeleport) move.moveCellList = unit.getMovePathCellList(cell, way);
  return move;
}

// Expects a move from getMoveData, as it reads cell2 and the way. Priority and distances are set
// afresh, so a second call doesn't add to the first.
void calculateMoveDataPriority(Unit& unit, MoveData& move, const std::vector<Unit*>& enemyList) {
  const Cell& cell = *move.cell2;
  move.priority = !cell.isCover ? 0 : cell.checkProtectUnit() ? weight("cellCoverHp") : weight("cellCover");
  if (cell.chanceCrit != 0) move.priority += weight("cellChanceCrit");
  for (const Cell* step : move.moveCellList) move.priority += scoreStep(unit, *step);
  for (const Cell* neighbour : cell.parent->getCellsAround(cell))
    move.priority += scoreNeighbour(unit, cell, *neighbour);
  move.enemyDistanceList.clear();
  double distances = 0;
  for (Unit* enemy : enemyList) {
    move.priority += scoreEnemy(unit, move, *enemy);
    // emplace_back returns the stored distance, so one call both lists it and adds it to the sum.
    distances += move.enemyDistanceList.emplace_back(cell.getDistance(enemy->spot()));
  }
  // Fractions are cut off: distances of 3 and 4 average 3. With no enemies the average is 0 and
  // not a division by zero.
  move.enemyDistanceAvg = enemyList.empty() ? 0 : static_cast<int>(distances / double(enemyList.size()));
}

// The cell is scored as if the summoner himself stood there, having come by teleport.
MoveData calculateSummonDataPriority(Unit& summoner, Cell& cell, const std::vector<Unit*>& enemyList) {
  MoveData move = getMoveData(summoner, cell, true);
  calculateMoveDataPriority(summoner, move, enemyList);
  return move;
}

double calculateUseCellDataPriority(const Weapon& weapon, const Cell& cell) {
  const AfterEvent* block = weapon.getUseCell(&cell);
  if (!block) return 0;
  // The weights add up, so a block that both destroys the cell and adds an effect gets two of
  // them.
  return (block->spawnUnits.empty() ? 0 : weight("useCellSummon")) +
         (block->addEffect || !block->addEffectList.empty() ? weight("useCellAddEffect") : 0) +
         (block->weapon ? weight("useCellWeapon") : 0) + (block->isDestroy ? weight("useCellDestroy") : 0);
}

}  // namespace vastel::battle::ai
