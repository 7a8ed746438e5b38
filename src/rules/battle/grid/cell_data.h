#pragma once

#include <span>
#include <vector>

#include "rules/battle/grid/cell.h"

namespace vastel::battle {

// How a cell looks to a unit that thinks of standing there, perhaps with one enemy in mind. Each measure is
// taken only when it is asked for; those about the enemy are 0 without one.
struct CellData {
  Cell* cell1 = nullptr;
  Unit* unit1 = nullptr;
  Unit* enemy1 = nullptr;
  double unitSpeed = 0;

  int num() const { return cell1->num; }
  bool isOwn() const;           // the unit stands on it
  double distance() const;      // from the unit, as the crow flies
  double moveDistance() const;  // on foot; 9999 where no way leads
  int moveCount() const;        // the moves that this takes
  int dangerValue() const { return cell1->getDangerValue(unit1); }

  int enemyDistance() const;     // in whole cells
  int countEnemyWeapon() const;  // the enemy's weapons that reach it from where he stands
  int countEnemyDamage() const;  // the hits that the unit can bring on him from where it stands now
  double missChance() const;     // of the unit's shot from it
  double dodgeChance() const;    // that barriers and cover spoil the enemy's shot at it
};

// Which cells a unit is looking for: all that is switched on must hold. Action points are no object.
struct CellAccess {
  Unit* unit1 = nullptr;
  Unit* enemy1 = nullptr;
  Weapon* weapon1 = nullptr;

  bool isMove = false;        // it stands there or can go there,
  bool notSpeed = false;      // however far it is,
  bool isNextRound = false;   // or in its next turn
  bool isCellAttack = false;  // the cell has an attack of its own
  bool isFlee = false;        // it can run off the field from there

  bool isAttack = false;     // from there the weapon reaches the enemy,
  bool isWeaponAll = false;  // or any of its weapons does
  bool isHeal = false;       // from there one of the healers reaches one of the allies
  std::span<Unit* const> allyList = {};
  std::span<Weapon* const> healerList = {};

  bool isSummon = false;      // the weapon can summon onto it,
  bool isUseTerrain = false;  // or use it,
  Cell* unitCell = nullptr;   // from here; else from where the unit stands,
  bool notRange = false;      // or at any distance
};

bool checkAccessCell(const CellAccess& access, Cell& cell);
CellData getCellData(Cell& cell, Unit* unit, Unit* enemy = nullptr);
// All cells that pass, column by column.
std::vector<CellData> getCellDataList(const Grid& grid, const CellAccess& access);

}  // namespace vastel::battle
