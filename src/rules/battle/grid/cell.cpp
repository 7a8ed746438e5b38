/*
 * Gives each square its own copy of a terrain, with health that wears down and blocks that go off,
 * and answers what walking, shooting or standing there would mean. The constructor takes the full
 * health from the terrain and has makeBlock fit the weapons to the enemy group. A cell without a
 * grid has neither parent nor fight: getUnit and getDangerValue allow for that, while
 * checkDamageBetweenCell needs the grid.
 */
#include "rules/battle/grid/cell.h"

#include <algorithm>

#include "base/helpers.h"
#include "rules/battle/after_event.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/grid/lines.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"

namespace vastel::battle {

namespace {

constexpr int kTrapDanger = 10, kFuseDanger = 1;

// The weapon of a cell's block is as strong as the enemy group makes it.
std::shared_ptr<AfterEvent> makeBlock(const Cell& cell, Key name, const Value& addTerrainMult) {
  std::shared_ptr<AfterEvent> block = AfterEvent::make(cell.record[name]);
  if (!block || !block->weapon) return block;
  Weapon& weapon = *block->weapon;
  // Without an objList the group's effect holds for any cell, otherwise for those named in it. A
  // missing factor counts as 1 and changes nothing.
  if (const Value& meant = addTerrainMult["objList"]; !meant || indexOf2(meant, cell.objId)) {
    weapon.damageMult *= addTerrainMult.get("effect", "damage").number(1);
    if (weapon.record["healing"]) weapon.healingMult *= addTerrainMult.get("effect", "healing").number(1);
  }
  return block;
}

}  // namespace

// The terrain is copied first, so the maxima are its health before any damage, and makeBlock can
// already read record and objId.
Cell::Cell(const Terrain& terrain, Spot spot, Grid* grid, const Value& addTerrainMult)
    : Terrain(terrain),
      Spot(spot),
      parent(grid),
      fight(grid ? grid->fight : nullptr),
      terrainHpMax(terrainHp),
      terrainArmorMax(terrainArmor) {
  if (const Value& entry = record["addEffect"])
    if (std::optional<Effect> effect = Effect::newObj(entry)) addEffect = std::make_shared<Effect>(*effect);
  afterDestroy = makeBlock(*this, "afterDestroy", addTerrainMult);
  useCell = makeBlock(*this, "useCell", addTerrainMult);
}

std::string Cell::name() const { return std::to_string(x) + "x" + std::to_string(y); }

std::string Cell::getWallImage() const {
  return wallPicture ? "image/battle/terrain/wall" + std::to_string(wallPicture) + ".png" : "";
}

std::vector<geometry2::Rectangle> Cell::partList() const {
  std::vector<geometry2::Rectangle> strips;
  for (const Side side : partId) strips.push_back(getStrip(*this, side));
  return strips;
}

Unit* Cell::getUnit() const { return unitId && fight ? fight->getUnit(unitId) : nullptr; }

// Two traps on the way and a fuse nearby make 2 * 10 + 1 = 21. Several fuses still add 1, so a
// single trap outweighs them.
int Cell::getDangerValue(const Unit* unit) const {
  int danger = isTrap ? kTrapDanger : 0;
  if (!parent) return danger;
  const std::vector<Cell*> around = parent->getCellsAround(*this);
  if (std::any_of(around.begin(), around.end(),
                  [](const Cell* cell) { return cell->hasAttack() && cell->hasTimer(); }))
    danger += kFuseDanger;
  if (unit)
    for (const Spot step : unit->getMovePath(*this))
      if (parent->getCell(step)->isTrap) danger += kTrapDanger;
  return danger;
}

void Cell::addDamage(int damageHp, int damageArmor) {
  // getBarricade returns a copy, so what is left has to be written back.
  Health barricade = getBarricade();
  barricade.addDamage(damageHp, damageArmor);
  terrainHp = barricade.hp;
  terrainArmor = barricade.armor;
}

// A fence blocks only a step that crosses it, whether it stands on this cell or on the other. An
// impassable cell that isn't a fence can't be entered, but this check lets a unit leave it.
bool Cell::checkPathBetweenCell(const Cell& other) const {
  if (isImpassable && isPart && checkTrajectoryPartCell(*this, other)) return false;
  return !other.isImpassable || (other.isPart && !other.checkTrajectoryPartCell(*this, other));
}

bool Cell::checkTrajectoryPartCell(Spot from, Spot to) const {
  // Offsets count from the start of the line: seen from 3x5, the cell 4x5 is at {1, 0}. A line
  // that doesn't touch this cell can't cross its fence.
  for (const Touch& touch : getTouches(from, to))
    if (touch.offset == Spot{x - from.x, y - from.y}) return touch.crossesFence(*this);
  return false;
}

bool Cell::checkDamageBetweenCell(const Cell& other) const { return !parent->checkWallBetween(*this, other); }

bool Cell::checkHarmfulTrap(const Unit* unit) const {
  const Weapon* weapon = isTrap && afterDestroy ? afterDestroy->weapon.get() : nullptr;
  // A unit whose resistance is 1 or more takes no harm, so the trap doesn't count for it.
  return weapon && weapon->isWeapon && weapon->getEnemyResist(unit) < 1;
}

bool checkSpawn(const Fight& fight, const AfterEvent& block) {
  // A row holds a tag, a number and a comparison, "==" if none is given: a tag with 2 fails when
  // three such units live. No rows means nothing to wait for.
  for (const Value& row : block.needUnits.items()) {
    const size_t count = fight.getUnitList({.isLife = true, .tagList = {row[1]}}).size();
    if (!math2::operateComparison(count, row[2], row[3].text("=="))) return false;
  }
  return true;
}

}  // namespace vastel::battle
