/*
 * Writes a running fight into one record and rebuilds it from there. keep takes down the round,
 * the turn, the cells and the units; load later calls bringBack, which restores the cells, makes
 * the units and then gives them their state and places. goOn comes after that, as it needs the
 * units on their cells and unitCurrent set. Cells and units are matched by position, so the order
 * in which they are written counts.
 */
#include "rules/allies/ally.h"
#include "rules/battle/actions/actions.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"

// Whoever closes the program in a fight finds it as he left it, so that nobody wins or loses by that.
namespace vastel::battle {

namespace {

// restoreCell reads these by place, counting from 1: objId is kept[1], isHidden is kept[5]. A new
// value belongs at the end of both.
Value keepCell(const Cell& cell) {
  return Value::list(
      {cell.objId, cell.destroyToTimer, cell.terrainHp, cell.terrainArmor, Value(cell.isHidden)});
}

void restoreCell(Grid& grid, Cell* cell, const Value& kept) {
  // Where the terrain has changed since the map was new, the values below must land on the cell
  // that removeCell hands back, not on the replaced one.
  if (cell->objId != Key(kept[1])) cell = grid.removeCell(cell, kept[1]);
  cell->destroyToTimer = kept[2].whole();
  cell->terrainHp = kept[3].whole();
  cell->terrainArmor = kept[4].whole();
  cell->isHidden = static_cast<bool>(kept[5]);
}

}  // namespace

Value Fight::keep() const {
  Value units = Value::table(), cells = Value::table(), traumas = Value::table();
  // In table order, as add numbers the units by it. A helper's whole record is kept, because
  // remake has no list in which to look him up.
  for (const auto& unit : unitTable)
    units.push(Value::record({{"id", unit->objId},
                              {"factionId", unit->record["factionId"]},  // to which it belonged as it came
                              {"allyId", unit->record["allyId"]},
                              {"helper", unit->isAllyOnline ? unit->record : Value()},
                              {"state", unit->keep()}}));
  for (const Cell* cell : grid->cellList) cells.push(keepCell(*cell));
  for (const Key trauma : traumaList) traumas.push(trauma);
  return Value::record({{"mapId", grid->objId},
                        {"countRound", countRound},
                        {"unitCurrent", unitCurrent ? unitCurrent->id : 0},
                        {"isPassing", isPassing_},
                        {"worthAdd", battleWorthAdd},
                        {"worthSpend", battleWorthSpend},
                        {"traumaList", traumas},
                        {"cells", cells},
                        {"units", units}});
}

// The first kind that fits decides. Null means that the ally is no longer in the list; bringBack
// then leaves out his state too.
std::unique_ptr<Unit> Fight::remake(const Value& kept) {
  const Units& units = main::battle->unit;
  if (kept["state"]["isHero"]) return units.newObjHero(getSurroundings());
  if (kept["helper"]) return units.make(kept["helper"], {.fight = this});
  if (kept["allyId"]) {
    for (const Value& ally : main::ally->getUnitList())
      if (ally["allyId"] == kept["allyId"])
        return units.make(ally.copy().set("id", ally["unitId"]).set("factionId", kept["factionId"]),
                          getSurroundings());
    return nullptr;
  }
  if (units.get(kept["id"], "isHeroDoppler")) return units.newHeroDopplerObj(kept["id"], this);
  return units.make(Value::record({{"id", kept["id"]}, {"factionId", kept["factionId"]}}), getSurroundings());
}

void Fight::bringBack() {
  const Value& cells = brokenOff["cells"];
  // With another number of cells the pairs would shift, so the grid then stays as built. cells[1]
  // goes with cellList[0].
  if (cells.length() == std::ssize(grid->cellList))
    for (int at = 1; at <= cells.length(); ++at)
      restoreCell(*grid, grid->cellList[static_cast<size_t>(at - 1)], cells[at]);

  // Grows together with unitTable, so that states[at] belongs to unitTable[at]. If the second of
  // three units can't be remade, the third is at 1 in both.
  std::vector<Value> states;
  for (const Value& kept : brokenOff["units"].items())
    if (std::unique_ptr<Unit> unit = remake(kept)) {
      add(std::move(unit));
      states.push_back(kept["state"]);
    }
  updateUnitsWeaponList();
  // Only now, as they may bear each other grudges and effects.
  for (size_t at = 0; at < states.size(); ++at) {
    Unit& unit = *unitTable[at];
    unit.restore(states[at]);
    if (unit.isHero) hero = &unit;
    if (unit.record["allyId"]) allyUnitList.push_back(&unit);
    if (!unit.isStanding()) continue;
    const Cell* place = getCell(unit.spot());
    // Somebody restored earlier may have been moved onto this cell, or the grid may differ; the
    // nearest free one will do then.
    if (!place || place->unitId) {
      const std::vector<Cell*> free = getCellList({.isMove = true, .nearestTo = unit.spot(), .limit = 1});
      place = free.empty() ? nullptr : free.front();
    }
    if (place)
      unit.setPosOnCell(*place);
    else
      unit.isEscape = true;
  }
  unitCurrent = getUnit(brokenOff["unitCurrent"].whole());
  traumaList = keysOf(brokenOff["traumaList"]);
  battleWorthAdd = brokenOff["worthAdd"].number();
  battleWorthSpend = brokenOff["worthSpend"].number();
}

void Fight::goOn() {
  countRound = brokenOff["countRound"].whole(1);
  for (Unit* unit : getUnitList({.isLife = true})) {
    unit->updatePath();
    chooseMove(*unit);  // as in a first round: until a weapon is chosen, a tap means a step
  }
  // Must come before unitCurrent is used: with nobody left to act, checkFinish gives an outcome
  // and we leave here.
  if (checkFinish() != Outcome::none) return finish();
  // If the unit whose turn it was found no room or has fallen, its turn counts as passed, and
  // advance goes on to the next.
  isPassing_ = brokenOff["isPassing"] || !unitCurrent->isStanding();
  if (isLedByMind(*unitCurrent)) unitAI = unitCurrent;
  unitCurrent->tell({.kind = Event::beginRound});  // which shows whose turn it is
  stage_->update();
}

}  // namespace vastel::battle
