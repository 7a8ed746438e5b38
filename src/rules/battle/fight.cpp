/*
 * Answers what can be asked of one fight: which units and cells match a filter, whose turn
 * follows, and what a unit may be offered. Units are found by id in unitTable, and a cell names
 * its unit by that id, so the way from a spot to a unit leads through the grid. The list functions
 * apply the static check of a single unit or cell to all of them and then sort. Only tell()
 * changes a fight that is under way here.
 */
#include "rules/battle/fight.h"

#include "rules/battle/actions/actions.h"
#include "rules/battle/battle.h"
#include "rules/battle/field_table.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/meeting/enemy.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/survivor/calculate.h"

// What can be asked of a battle.
namespace vastel::battle {

namespace {

// Stands in when no stage is given, so stage_ is never null. Fights can share it because it holds
// no state.
Stage unseen;

const FieldTable<Fight> kFields = {
    {"countRound", &Fight::countRound},
    {"duration", &Fight::duration},
    {"isHeroAI", &Fight::isHeroAI},
    {"isHunting", &Fight::isHunting},
};

bool checkSide(const Unit& unit, const UnitFilter& filter) {
  if (filter.factionId.isNone()) return true;
  // With neither flag the faction itself is meant. With both, a unit has to be hostile to it and
  // allied with it at once.
  if (!filter.isEnemy && !filter.isAlly) return unit.factionId == filter.factionId;
  return (!filter.isEnemy || unit.checkFactionEnemy(filter.factionId)) &&
         (!filter.isAlly || unit.checkFactionAlly(filter.factionId));
}

// Units or cells; the older first where they are equally far.
template <class Thing>
void sortByDistance(std::vector<Thing*>& things, Spot from, bool isDesc) {
  std::ranges::sort(things, {}, [&](const Thing* thing) {
    // Only the distance is negated: 3, 1, 2 become -3, -1, -2, so the farthest comes first while
    // ids still rise among equals.
    return std::pair(distance(from, thing->spot()) * (isDesc ? -1 : 1), thing->id);
  });
}

}  // namespace

Fight::Fight(Meeting meeting, Stage* stage) : Meeting(std::move(meeting)), stage_(stage ? stage : &unseen) {}
// Defined here because the unique_ptr members need complete types to destroy what they own.
Fight::~Fight() = default;

void Fight::tell(Event event, const Props& props) {
  events.push_back(std::move(event));
  // The stage gets a reference into `events`, which the next event may invalidate, so one that
  // plays later needs a copy.
  stage_->show(events.back(), props);
}

Value Fight::get(Key name) const {
  if (name == "enemy") return enemy ? enemy->record : Value();
  if (name == "map") return grid ? grid->record : Value();
  return kFields.get(*this, name, {});
}

Unit* Fight::getUnit(int id) const {
  // Ids begin at 1 and match the position: unit 1 is at index 0. An id of 0, as on an empty cell,
  // gives null.
  return id >= 1 && id <= std::ssize(unitTable) ? unitTable[static_cast<size_t>(id - 1)].get() : nullptr;
}

Unit* Fight::getControlUnitObj() const {
  if (unitCurrent && unitCurrent->isControlPlayer) return unitCurrent;
  return hero ? hero : unitControlOld;
}

Cell* Fight::getCell(int x, int y) const { return grid ? grid->getCell(x, y) : nullptr; }
Cell* Fight::getCellByNum(int number) const { return grid ? grid->getCellByNum(number) : nullptr; }

Unit* Fight::getUnitForXY(int x, int y) const {
  const Cell* cell = getCell(x, y);
  return cell ? getUnit(cell->unitId) : nullptr;
}

bool Fight::checkUnitAccess(const Unit& unit, const UnitFilter& filter) {
  // The dead fail isLife and notDeath, the living fail isDead. An empty filter lets both pass, and
  // those who have escaped too.
  if (unit.isDead ? filter.isLife || filter.notDeath : filter.isDead) return false;
  if (unit.isEscape && (filter.isLife || filter.notEscape)) return false;
  if (&unit == filter.notUnit || std::ranges::count(filter.ignoreUnitList, &unit)) return false;
  if (filter.isNeedHealing && !unit.isHurt()) return false;
  const Keys& tags = filter.tagList;
  return (tags.empty() || holds(tags, "all") || holdsAny(unit.tagList, tags)) && checkSide(unit, filter);
}

std::vector<Unit*> Fight::getUnitList(const UnitFilter& filter) const {
  std::vector<Unit*> units;
  for (const auto& unit : unitTable)
    if (checkUnitAccess(*unit, filter)) units.push_back(unit.get());
  // Without nearestTo the units stay in the order of their ids, and isDesc has no effect.
  if (filter.nearestTo) sortByDistance(units, *filter.nearestTo, filter.isDesc);
  return units;
}

bool Fight::checkCellAccess(const Cell& cell, const CellFilter& filter) {
  if (cell.unitId && (filter.isMove || filter.isSpawn || filter.notUnitOnCell)) return false;
  if (filter.isSpawn && !cell.isSpawn) return false;
  if (!filter.isMove) return true;
  // With a unit, checkMove() decides whether it gets there; without one, it is enough that the
  // cell can be stood on.
  return filter.unit1 ? checkMove(*filter.unit1, cell, {.notSpeed = filter.notSpeed}) : cell.isStandable();
}

std::vector<Cell*> Fight::getCellList(const CellFilter& filter) const {
  std::vector<Cell*> cells;
  if (!grid) return cells;
  for (Cell* cell : grid->cellList)
    if (checkCellAccess(*cell, filter)) cells.push_back(cell);
  if (filter.nearestTo) sortByDistance(cells, *filter.nearestTo, filter.isDesc);
  // Cut only after sorting, so that a limit of 3 keeps the three nearest and not the first three
  // of the grid.
  if (filter.limit && cells.size() > filter.limit) cells.resize(filter.limit);
  return cells;
}

Unit* Fight::getNextUnitInQueue() const {
  const auto current = static_cast<size_t>(std::ranges::find(unitQueue, unitCurrent) - unitQueue.begin());
  // The last step comes back to the current unit: from index 1 of three it tries 2, 0 and 1, so a
  // sole survivor follows himself. An empty queue never reaches the modulo.
  for (size_t step = 1; step <= unitQueue.size(); ++step)
    if (Unit* unit = unitQueue[(current + step) % unitQueue.size()]; unit->checkLife()) return unit;
  return nullptr;
}

std::vector<Unit*> Fight::getEnemyUnitListUI() const {
  return getUnitList({.isLife = true, .factionId = kHeroFaction, .isEnemy = true});
}

std::vector<UnitAction> Fight::getUnitActionList(const Unit& unit) {
  std::vector<UnitAction> rows;
  if (unit.checkEscapeCell(unit.getCell())) rows.push_back({UnitAction::escape});
  rows.push_back({UnitAction::move});
  // With his hands full he is offered his fist only when the rest has failed him.
  const int limit = main::calculate->get("weaponLimit").whole(1);
  const auto failed = std::ranges::count_if(
      unit.weaponList, [](const auto& weapon) { return !weapon->checkUse({.notAp = true}); });
  // With a limit of 2 and three entries, the fist stays hidden until two of them fail checkUse().
  // With no more entries than the limit it is always offered.
  const bool isFistHidden = std::ssize(unit.weaponList) > limit && failed < limit;
  for (const auto& weapon : unit.weaponList)
    if (!isFistHidden || weapon->id != "fist") rows.push_back({UnitAction::weapon, weapon->id});
  return rows;
}

bool Fight::checkCellToPath(const Cell& cell) const {
  return std::ranges::count(pathToCell, cell.spot()) > 0;
}
// isHeroAI holds for the whole fight, so it hands over the companions as well as the hero.
bool Fight::isLedByMind(const Unit& unit) const { return unit.isAI || isHeroAI; }

}  // namespace vastel::battle
