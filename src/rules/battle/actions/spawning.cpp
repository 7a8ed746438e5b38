/*
 * Brings a new unit into a running fight. spawn() settles who it is, whose side it takes and where
 * it stands, then builds it and enters it; objSpawn() does this for a block, as many times as its
 * quantity asks, and has each newcomer announced. The order carries the parties and the rule
 * carries the wishes. The rule's spawnCount is kept between calls, so ids taken in turn go on
 * where they stopped.
 */
#include "rules/battle/actions/actions.h"
#include "rules/battle/after_event.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"

// How somebody new enters the field: summoned, hatched, risen, or come along with the survivor.
namespace vastel::battle {

namespace {

Cell* firstOf(const std::vector<Cell*>& cells) { return cells.empty() ? nullptr : cells.front(); }

Key getSpawnUnitId(Fight& fight, const Spawning& order, const SpawnRule& rule) {
  // The first source that answers wins: a replacement for the enemy's tag, the given unitInfo, the
  // given id, then the rule's list. With an empty list the id comes back even if it is none.
  if (order.enemy1)
    for (const auto& [position, row] : rule.replaceUnits)
      if (order.enemy1->hasTag(row[1])) return row[2];
  if (order.unitInfo) return order.unitInfo["id"];
  if (!order.id.isNone() || rule.spawnUnits.empty()) return order.id;
  // With 3 ids and a spawnCount of 4 the index is 1, the second id. The count is raised in
  // spawn(), not here.
  return rule.isSpawnOrder ? rule.spawnUnits[static_cast<size_t>(rule.spawnCount) % rule.spawnUnits.size()]
                           : fight.random.pick(rule.spawnUnits);
}

// The rule's, else that of whoever calls it. Those whom the survivor calls are his allies, not his kin.
Key getSpawnFaction(const Spawning& order, const SpawnRule& rule, Key own) {
  if (!rule.spawnFactionId.isNone()) return rule.spawnFactionId;
  if (!order.ally1 || order.ally1->factionId == own) return own;
  return order.ally1->factionId == kHeroFaction ? kAllyFaction : order.ally1->factionId;
}

// Where the rule wants it; somebody may stand there.
Cell* getWantedCell(const Fight& fight, const Spawning& order, const SpawnRule& rule, Key factionId) {
  // Borrowed for its defaults: from() and to() fall back on the units' own cells when the order
  // names none.
  const ActionOptions parties{.unit1 = order.unit1,
                              .enemy1 = order.enemy1,
                              .ally1 = order.ally1,
                              .cell1 = order.cell1,
                              .cell2 = order.cell2};
  Cell* cell = nullptr;
  // The first flag that applies wins. A flag that needs the other party is passed over when there
  // is none, and the next is tried.
  if (rule.isSpawnReplaceUnit)
    cell = parties.from();
  else if (rule.isSpawnReplaceEnemy && parties.other())
    cell = parties.other()->getCell();
  else if (rule.isSpawnNearestEnemy && parties.other())
    cell = parties.to();
  else if (rule.isSpawnDefault)
    cell = firstOf(fight.grid->getSpawnCellList(factionId));
  else if (rule.isSpawnTerrain || rule.isSpawnRandom)
    cell = firstOf(
        fight.getCellList({.isMove = !rule.isSpawnTerrain, .isSpawn = rule.isSpawnTerrain, .limit = 1}));
  // If the flags gave no cell, the target's is used, and failing that the first free one on the
  // field.
  if (!cell) cell = parties.to();
  return cell ? fight.getCell(*cell) : firstOf(fight.getCellList({.isMove = true, .limit = 1}));
}

// That cell, unless somebody is on it who stays; then the nearest on which one can stand.
Cell* getSpawnCell(const Fight& fight, const Spawning& order, const SpawnRule& rule, Key factionId) {
  Cell* wanted = getWantedCell(fight, order, rule, factionId);
  const Unit* occupant = wanted ? wanted->getUnit() : nullptr;
  // The occupant who is about to be replaced doesn't block the cell. A null wanted cell has no
  // occupant and returns here too, so the line below can dereference it.
  if (!occupant || !occupant->isStanding() || (rule.isSpawnReplaceUnit && occupant == order.unitParent) ||
      (rule.isSpawnReplaceEnemy && occupant == order.enemy1))
    return wanted;
  return firstOf(fight.getCellList({.isMove = true, .nearestTo = wanted->spot(), .limit = 1}));
}

// Tells of a unit that a block has brought.
void introduce(Unit& newcomer, const Spawning& order) {
  const SpawnRule& rule = *order.rule;
  // The replaced unit leaves as one who escaped, without passing through death(), so no
  // after-death block is run from here.
  if (Unit* replaced = rule.isSpawnReplaceUnit ? order.unit1 : nullptr) {
    replaced->leaveCell();
    replaced->isEscape = true;
    replaced->tell({.kind = Event::replace, .unit2 = newcomer});
  } else {
    newcomer.tell({.kind = Event::spawn});
  }
  if (rule.isSpawnInaction)
    effects::addInaction(newcomer);
  else if (rule.isTransferEffect)
    newcomer.tell({.kind = Event::updateEffects});
}

}  // namespace

Unit* spawn(Fight& fight, const Spawning& order) {
  SpawnRule plain;
  // A reference, so that the count lands in the caller's rule; without a rule it goes into the
  // local one and is lost.
  SpawnRule& rule = order.rule ? *order.rule : plain;
  const Units& units = main::battle->unit;
  const Key unitId = getSpawnUnitId(fight, order, rule);
  const Value& record = units.table[unitId];
  // Copied because the faction is written into it below, and the caller's record has to stay as it
  // was.
  Value options = order.unitInfo ? order.unitInfo.copy() : Value::record({{"id", unitId}});
  const Key own = options["factionId"] ? options["factionId"] : record["factionId"];
  options.set("factionId", getSpawnFaction(order, rule, own));

  Cell* cell = getSpawnCell(fight, order, rule, own);
  if (!cell) return nullptr;
  std::unique_ptr<Unit> made = record["isHeroDoppler"] || options["isHeroDoppler"]
                                   ? units.newHeroDopplerObj(unitId, &fight)
                                   : units.make(options, fight.getSurroundings());
  if (!made) return nullptr;
  // Reached only when there is both a cell and a unit, so a failed spawn doesn't use up an id.
  if (rule.isSpawnOrder) ++rule.spawnCount;

  Unit& unit = fight.add(std::move(made));
  // The parent keeps its effects, unlike the giver in transferEffectOnUnit(), and each copy names
  // the same enemy as before.
  if (rule.isTransferEffect && order.unitParent && !unit.isHeroDoppler)
    for (const Effect& effect : order.unitParent->effectList) effects::addToUnit(unit, effect, effect.enemy);
  unit.setPosOnCell(*cell);
  unit.updatePath();
  fight.setOrderUnits();
  fight.stage().createUnit(unit, order.isVisible);
  return &unit;
}

void objSpawn(const ActionOptions& event, AfterEvent& block) {
  Cell* here = event.cell2 ? event.cell2 : event.from();
  if (block.spawnUnits.empty() || !here || !checkSpawn(*here->fight, block)) return;
  Spawning order{
      .rule = &block, .unit1 = event.unit1, .cell1 = event.from(), .cell2 = here, .unitParent = event.unit1};
  // A quantity of 0 or less still brings one unit.
  for (size_t count = 0; count < static_cast<size_t>(std::max(block.spawnQuantity, 1)); ++count) {
    if (block.spawnQuantity > 1) {
      // Past the end of the list the first id is repeated: ids A and B with a quantity of 4 give
      // A, B, A, A. A single unit gets no id here, and spawn() chooses by turn or at random.
      order.id = block.spawnUnits[count < block.spawnUnits.size() ? count : 0];
      order.enemy1 = event.other();
    }
    if (Unit* newcomer = spawn(*here->fight, order)) introduce(*newcomer, order);
  }
}

}  // namespace vastel::battle
