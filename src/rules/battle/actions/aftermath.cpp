/*
 * Carries out what blocks of data attach to an event: a weapon goes off, effects are removed or
 * offered, units appear. runAfterEvent drives these steps, and target rules choose whom they
 * reach. destroyCell replaces a cell in the grid, tells of it and then runs a block of its own,
 * whose weapon may bring down further cells. The isDestroy flag and the check against the grid
 * keep such a chain from felling the same cell twice.
 */
#include "rules/battle/actions/actions.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"

// What happens by itself: the weapons and effects of blocks, and the fall of cells, which sets off more.
namespace vastel::battle {

namespace {

// The event must yield a cell through to() or from(), as the battle is reached through it.
Fight& fightOf(const ActionOptions& event) { return *(event.to() ? event.to() : event.from())->fight; }

// When the rule finds nobody, the event's enemy1 is taken, which may be null.
Unit* findTarget(const TargetRule& rule, const ActionOptions& event) {
  const std::vector<Unit*> found = getFindTargetUnits(rule, event);
  return found.empty() ? event.enemy1 : found.front();
}

// Where a block's weapon summons: where it points, else at the nearest place that will do.
Cell* findSummonCell(Fight& fight, ActionOptions action) {
  // With isSpawnTerrain the cell pointed at is not even tried; only spawn cells are searched.
  const bool isOnSpawn = action.weapon1->spawning.isSpawnTerrain;
  if (!isOnSpawn && checkSummon(action)) return action.cell2;
  CellFilter filter{.isSpawn = isOnSpawn};
  if (!isOnSpawn) filter.nearestTo = action.cell1->spot();
  for (Cell* cell : fight.getCellList(filter)) {
    action.cell2 = cell;
    if (checkSummon(action)) return cell;
  }
  return nullptr;
}

}  // namespace

std::vector<Unit*> getFindTargetUnits(const TargetRule& rule, const ActionOptions& event, bool isUnitLife) {
  // Allies and enemies are counted from this unit: the user when a unit works a cell, else enemy1.
  Unit* side = event.isUnitUse && event.unit1 ? event.unit1 : event.enemy1;
  // Returned without the filter, so neither life nor tags are tested.
  if (rule.isNearestSelf) return side ? std::vector{side} : std::vector<Unit*>();

  UnitFilter filter{.isLife = true, .isNeedHealing = rule.isHeal, .tagList = rule.needUnitTags};
  if (const Cell* cell = event.to()) filter.nearestTo = cell->spot();
  // Goes before the side flags and drops the tag condition too.
  if (rule.isNearestUnit) {
    filter.tagList.clear();
  } else if (rule.isAlly || rule.isEnemy) {
    if (side) filter.factionId = side->factionId;
    filter.isAlly = rule.isAlly;
    filter.isEnemy = rule.isEnemy;
    filter.ignoreUnitList = {side, event.enemy1};
  } else if (rule.isHeroAlly || rule.isHeroEnemy) {
    filter.factionId = kHeroFaction;
    filter.isAlly = rule.isHeroAlly;
    filter.isEnemy = !rule.isHeroAlly;
  } else if (!isUnitLife) {
    return {};
  }
  return fightOf(event).getUnitList(filter);
}

void objAttack(const ActionOptions& event, bool isUnitDeath) {
  Weapon* weapon = event.weapon1;
  if (!weapon) return;
  Fight& fight = fightOf(event);
  Unit* target = findTarget(weapon->targets, event);
  Cell* here = fight.getCell(*(event.to() ? event.to() : event.from()));
  // Without unit1 the blow can't miss and nobody strikes back, since both need an attacker.
  ActionOptions action{.unit1 = isUnitDeath ? event.unit1 : nullptr,
                       .weapon1 = weapon,
                       .cell1 = here,
                       .cell2 = target ? target->getCell() : here,
                       .notCheckUseWeapon = isUnitDeath,  // the dead are ready for nothing
                       .notAp = true,
                       .isChoiceAnyUnit = true};
  if (weapon->isSummon) {
    action.cell2 = findSummonCell(fight, action);
    summon(action);
  } else if (weapon->isHeal) {
    action.ally1 = target;
    if (target && target->isStanding()) healAlly(action);
  } else if (!weapon->isTargetExplosion && weapon->checkUseCell(action.cell2)) {
    // A cell marked as falling is neither worked nor attacked, so a block can't set off the cell
    // it is running for.
    if (!action.cell2->isDestroy) useCell(action);
  } else if (weapon->isTargetExplosion || target) {
    // An explosion goes off even without a target; other attacks get here only with one.
    action.enemy1 = target;
    action.notCheckCommon = true;
    attack(action);
  }
}

// Removal comes first, so that it can't take away an effect this same block adds.
void objEffect(const ActionOptions& event, const AfterEvent& block) {
  if (!block.removeUnitEffects.empty())
    for (Unit* unit : fightOf(event).getUnitList({.isLife = true})) {
      for (const Key idOrTag : block.removeUnitEffects) unit->removeEffect(idOrTag);
      unit->tell({.kind = Event::updateEffects});
    }
  if (const std::optional<Effect>& effect = block.addEffect)
    if (Unit* target = findTarget(effect->targets, event)) {
      effects::offer(*target, *effect, nullptr, effect->targets.isNearestSelf);
      if (effect->isTransferEffectOnEnemy && event.enemy1) transferEffectOnUnit(*target, *event.enemy1);
    }
  for (const Effect& effect : block.addEffectList)
    for (Unit* target : getFindTargetUnits(effect.targets, event, true)) effects::offer(*target, effect);
}

void runAfterEvent(const ActionOptions& event, AfterEvent& block) {
  ActionOptions strike = event;
  // A block without a weapon leaves null here, and objAttack then returns at once.
  strike.weapon1 = block.weapon.get();
  objAttack(strike);
  objEffect(event, block);
  objSpawn({.unit1 = event.unit1, .cell1 = event.cell1, .cell2 = event.to()}, block);
}

void destroyCell(const Destruction& order) {
  Cell* cell = order.cell2;
  if (!cell) return;
  Fight& fight = *cell->fight;
  if (fight.getCell(*cell) != cell) return;  // something else has got there first
  const Weapon* weapon = ActionOptions{.unit1 = order.unit1, .weapon1 = order.weapon1}.weapon();
  if (!order.isDestroy && weapon && !weapon->checkDestroyCell(cell)) return;

  // Asked before the cell leaves the grid, because the block receives this unit as enemy1.
  Unit* occupant = cell->getUnit();
  cell->isDestroy = true;
  Cell* left = fight.grid->removeCell(cell, order.destroyToTerrain);
  fight.tell({.kind = Event::cellDestroy, .terrainId = left->objId, .cell1 = cell->spot()}, {.cell = cell});
  // The old cell is still read after its removal, so removeCell must not free it.
  AfterEvent* block = order.afterDestroy ? order.afterDestroy : cell->afterDestroy.get();
  if (!block) return;
  // What it leaves is spared by its own blast.
  left->isDestroy = true;
  runAfterEvent({.unit1 = order.unit1, .enemy1 = occupant, .cell1 = order.cell1, .cell2 = left}, *block);
  // The mark is lifted only if the new cell still stands; when the block has replaced it in turn,
  // it stays marked.
  left->isDestroy = fight.getCell(*left) != left;
}

}  // namespace vastel::battle
