#pragma once

#include <memory>
#include <string>
#include <vector>

#include "base/geometry.h"
#include "rules/battle/grid/terrain.h"
#include "rules/battle/health.h"
#include "rules/battle/terms.h"

namespace vastel::battle {

// One square of a running battle: a copy of its terrain that may be worn down, revealed and stood on. When it
// is destroyed another takes its place; the old one stays readable until the battle ends.
struct Cell : Terrain, Spot {
  // A cell of a grid, or with none a lone one for a palette. `addTerrainMult` is the enemy group's.
  explicit Cell(const Terrain& terrain, Spot spot = {1, 1}, Grid* parent = nullptr,
                const Value& addTerrainMult = {});
  Cell(const Cell&) = delete;

  Grid* parent = nullptr;
  Fight* fight = nullptr;
  int id = 0;              // counts the cells of its grid as they were made
  int num = 0;             // counts the squares row by row, from 1
  int unitId = 0;          // who stands here; 0: nobody
  bool isDestroy = false;  // it has been replaced, or what it replaced is still going off
  int wallPicture = 0;     // of a default wall: which of the sixteen
  int terrainHpMax = 0, terrainArmorMax = 0;

  std::shared_ptr<Effect> addEffect;         // given to whoever walks through
  std::shared_ptr<AfterEvent> afterDestroy;  // what follows its destruction
  std::shared_ptr<AfterEvent> useCell;       // what a weapon that uses it sets off

  Spot spot() const { return *this; }
  std::string name() const;  // "3x5"
  // The picture of a default wall; empty for any other cell, which is drawn as its `layerList` says.
  std::string getWallImage() const;
  // The strips that a fence fills.
  std::vector<geometry2::Rectangle> partList() const;
  Unit* getUnit() const;
  double getDistance(Spot other) const { return distance(*this, other); }

  // How much a mind dislikes going here: traps here and on the unit's way, and things about to go off nearby.
  int getDangerValue(const Unit* unit = nullptr) const;

  // Whether a barricade still stands and shields the unit on the cell.
  bool checkProtectUnit() const { return terrainHp > 0 || terrainArmor > 0; }
  Health getBarricade() const { return {terrainHp, terrainHpMax, terrainArmor, terrainArmorMax}; }
  // Wears the barricade down; the caller destroys the cell once it no longer protects.
  void addDamage(int damageHp, int damageArmor);

  // Whether a walker can step from here to a neighbour.
  bool checkPathBetweenCell(const Cell& other) const;
  // Whether a line crosses this cell's fence.
  bool checkTrajectoryPartCell(Spot from, Spot to) const;
  // Whether no wall stands between here and there.
  bool checkDamageBetweenCell(const Cell& other) const;
  // Whether this is a trap that would harm the unit.
  bool checkHarmfulTrap(const Unit* unit) const;
};

// Whether the battle now has the living units that a block's `needUnits` ask for.
bool checkSpawn(const Fight& fight, const AfterEvent& block);

}  // namespace vastel::battle
