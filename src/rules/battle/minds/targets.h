#pragma once

#include <optional>
#include <vector>

#include "rules/battle/grid/cell_data.h"

// Whom a mind acts on and with what, from where its unit stands. None of this changes the battle.
namespace vastel::battle::ai {

using UnitList = std::vector<Unit*>;
using WeaponList = std::vector<Weapon*>;  // ready for use, the best first

// A weapon and what it is aimed at; without a weapon, nothing was found.
struct Choice {
  Weapon* weapon1 = nullptr;
  Cell* cell1 = nullptr;  // a cell, or else
  Unit* unit2 = nullptr;  // an enemy or a patient
  explicit operator bool() const { return weapon1; }
};

// Where an explosive could be thrown, and what it would do there.
struct Blast {
  Weapon* weapon1 = nullptr;
  Cell* cell2 = nullptr;
  double value = 0;  // damage to enemies and healing of all others
  int countDamageEnemy = 0, countDamageAlly = 0;
  double distance = 0;  // from the thrower
};

// The action points of a kill that the weapon cannot make.
inline constexpr int kNoKill = 999;

// The unit's way of asking for cells of its field.
std::vector<CellData> findCells(const CellAccess& access);
UnitList getLivingEnemies(const Unit& unit);
UnitList getLivingAllies(const Unit& unit);

// A grudge grows with every attack, made or suffered, and with taunts.
double getEnemyAggro(const Unit& unit, const Unit& enemy);
// The most hated first, then the nearest.
UnitList getEnemyList(const Unit& unit);
Unit* getTargetEnemy(const Unit& unit);
// The first of them that it can attack now, else the first that it can walk towards.
Unit* getNearestEnemy(Unit& unit);
// Whether any of its weapons reaches the enemy, with either of the two standing somewhere else.
bool checkAttackAllEnemy(Unit& unit, Cell* from, Unit& enemy, Cell* target = nullptr);

Choice getAttackData(Unit& unit, Unit* enemy, const WeaponList& weapons);
// The best throw at or beside an enemy: it spares friends before anything else.
std::optional<Blast> getGrenadeData(Unit& unit, Cell* from, Weapon& weapon, const Unit& enemy);
int getApWeaponKillEnemy(Unit& unit, const Weapon& weapon, Unit& enemy);

// The allies for whom the healers could do something if they were near, the most hurt first.
UnitList getAllyListHealing(Unit& unit, const WeaponList& healers);
Choice getHealAllyData(Unit& unit, const WeaponList& healers);

// The first weapon that has a cell to act on, and of its cells the one nearest to the enemy.
Choice getSummonData(Unit& unit, Unit* enemy, const WeaponList& weapons);
Choice getUseTerrainData(Unit& unit, Unit* enemy, const WeaponList& weapons);

// For a saboteur: a barrel or a mine whose blast would hit enemies and no friend.
Choice getAttackCellData(Unit& unit, const WeaponList& weapons);
UnitList getCellAttackUnitList(Cell& cell);

}  // namespace vastel::battle::ai
