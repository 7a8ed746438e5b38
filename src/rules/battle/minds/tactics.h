#pragma once

#include "rules/battle/minds/targets.h"

// What a unit with action points weighs before each of its steps. It bears no grudges: it looks for the
// cheapest kill, and for cells that nobody can reach.
namespace vastel::battle::ai {

// A place to strike from.
struct Strike : CellData {
  Weapon* weapon1 = nullptr;
  int ap = 0;         // of the weapon
  double damage = 0;  // on average
};

// A place to wait in.
struct Retreat : CellData {
  size_t countSafeEnemy = 0;  // those who cannot attack it in their next turn
};

// Healers first, then summoners, then those who are cheapest to kill, then the nearest.
UnitList getEnemyListToKill(Unit& unit);

// The best throw at any of them from where the unit stands.
std::optional<Blast> getGrenadeDataEnemyList(Unit& unit, const WeaponList& explosives,
                                             const UnitList& enemies);
// The cell within this move that is safe from most of them; none when no cell is safe from any. The enemies
// find their ways anew, as if the unit had left its cell.
std::optional<Retreat> getHeroRetreatData(Unit& unit, const UnitList& enemies);
// A blow that kills, from here rather than after a move.
std::optional<Strike> getHeroKillData(Unit& unit, const WeaponList& weapons, const UnitList& enemies);
// The first of them that it can hit from here, with the weapon that would kill him for the fewest points.
Choice getHeroAttackData(Unit& unit, const WeaponList& weapons, const UnitList& enemies);
// The safest cell within this move from which it can still afford an attack.
std::optional<Strike> getHeroCellAttackData(Unit& unit, const WeaponList& weapons, const UnitList& enemies);
// A step towards the nearest place from which it could attack any of them.
Cell* getPathToEnemyData(Unit& unit, const UnitList& enemies);
// Whether a weapon that it cannot afford yet would kill for much less than those that it can.
bool checkSaveAp(Unit& unit, const UnitList& enemies);

// An explosive goes where it does most; anything else at the enemy himself.
Choice aim(Unit& unit, Weapon& weapon, Unit& enemy, Cell* from = nullptr);

}  // namespace vastel::battle::ai
