#pragma once

#include <memory>
#include <string>
#include <vector>

#include "base/geometry.h"
#include "rules/battle/grid/terrain.h"

namespace vastel::battle {

class Fight;
class Grid;
struct AfterEvent;
struct Effect;
struct Unit;

// A square of the battlefield by column and row, both from 1 at the top left. It may lie off the grid.
struct Pos {
  int x = 1, y = 1;
  bool operator==(const Pos&) const = default;
};
double getDistance(Pos from, Pos to);

// How a blow or a healing is shared out between hit points and armour.
struct Split {
  double hp = 0, armor = 0;
  double rest = 0;  // what neither had room for
};
// Hit points and armour of a unit or a barricade.
struct Health {
  double hp = 0, armor = 0, hpMax = 0, armorMax = 0;
};
// Damage goes to the armour first, healing to the hit points; each counts by its multiplier.
Split splitDamage(const Health& health, double damage, double hpMult = 1, double armorMult = 1);
Split splitHealing(const Health& health, double healing, double hpMult = 1, double armorMult = 1);

// One square of a running battle: a copy of its terrain that may be worn down, revealed and stood on. When it
// is destroyed another takes its place; the old one stays readable until the battle ends.
struct Cell : Terrain, Pos {
  // A cell of a grid, or with none a lone one for a palette. `addTerrainMult` is the enemy group's.
  explicit Cell(const Terrain& terrain, Pos pos = {}, Grid* parent = nullptr,
                const Value& addTerrainMult = {});
  Cell(const Cell&) = delete;

  Grid* parent = nullptr;
  Fight* fight = nullptr;
  int id = 0;              // counts the cells of its grid as they were made
  int num = 0;             // counts the squares row by row, from 1
  int unitId = 0;          // who stands here; 0: nobody
  bool isDestroy = false;  // it has been replaced, or what it replaced is still going off
  int wallPicture = 0;     // of a default wall: which of the sixteen
  double terrainHpMax = 0, terrainArmorMax = 0;

  std::shared_ptr<Effect> addEffect;         // given to whoever walks through
  std::shared_ptr<AfterEvent> afterDestroy;  // what follows its destruction
  std::shared_ptr<AfterEvent> useCell;       // what a weapon that uses it sets off

  Pos pos() const { return *this; }
  std::string name() const;  // "3x5"
  // The picture of a default wall; empty for any other cell, which is drawn as its `layerList` says.
  std::string getWallImage() const;
  // The strips that a fence fills.
  std::vector<geometry2::Rectangle> partList() const;
  Unit* getUnit() const;
  double getDistance(Pos other) const { return battle::getDistance(*this, other); }

  // How much a mind dislikes going here: traps here and on the unit's way, and things about to go off nearby.
  int getDangerValue(const Unit* unit = nullptr) const;

  // Whether a barricade still stands and shields the unit on the cell.
  bool checkProtectUnit() const { return terrainHp > 0 || terrainArmor > 0; }
  Split getPartDamage(double damage, double hpMult = 1, double armorMult = 1) const;
  Split getPartHealing(double healing, double hpMult = 1, double armorMult = 1) const;
  // Wears the barricade down; the caller destroys the cell once it no longer protects.
  void addDamage(double damageHp, double damageArmor);

  // Whether a walker can step from here to a neighbour.
  bool checkPathBetweenCell(const Cell& other) const;
  // Whether a line crosses this cell's fence.
  bool checkTrajectoryPartCell(Pos from, Pos to) const;
  // Whether no wall stands between here and there.
  bool checkDamageBetweenCell(const Cell& other) const;
  // Whether this is a trap that would harm the unit; whether this or the other is.
  bool checkHarmfulTrap(const Unit* unit) const;
  bool checkTrapBetweeenCell(const Cell& other, const Unit* unit) const;
};

// Whether the battle now has the living units that a block's `needUnits` ask for.
bool checkSpawn(const Fight& fight, const AfterEvent& block);

}  // namespace vastel::battle
