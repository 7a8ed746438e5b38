#pragma once

#include <optional>
#include <vector>

#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"

// Scores by which actions of different kinds can be compared, weighted by the `priorityActionTable`. The
// minds go by their own rules and ask for none of them. The user is `unit1`, else the weapon's owner.
namespace vastel::battle::ai {

// What it takes to kill somebody with a weapon.
struct UseData {
  const Weapon* weapon1 = nullptr;
  int weaponUse = 0;  // uses
  int apForUse = 0, apForKill = 0;
  int roundForKill = 0;
  std::optional<int> weaponUseDepMax, weaponUseAmmoMax;  // the uses that wear and ammunition still allow
  double weaponUseWorth = 0;                             // of one use
  std::optional<double> efficacyValue;  // all that as one cost; only of a weapon that attacks
};
std::optional<UseData> getUseData(const Weapon& weapon, const ActionOptions& options,
                                  bool isFirstRound = false);
// Of the weapons that a unit has for a query; on request the most efficient first.
std::vector<UseData> getWeaponDataList(Unit& unit, const WeaponQuery& query, Unit* enemy,
                                       bool isByEfficacy = false);

// An attack, with all the explosions that it sets off.
struct AttackScore {
  double priority = 0;
  std::vector<Unit*> enemyAll;        // everybody hit
  std::vector<Cell*> cellDestroyAll;  // everything destroyed
  bool isAttackEnemyAny = false;
  bool isSelfHeal = false, isAllyHeal = false;
  bool isSelfDamage = false, isAllyDamage = false;
  bool isSelfCoverDamage = false, isAllyCoverDamage = false;
};
AttackScore calculateAttackDataPriority(const Weapon& weapon, const ActionOptions& options,
                                        const AttackData& attack);

// By how much of the healing the patient has room for; and by how hurt he is, less any grudge against him.
double getHealAllyPriority(const Weapon& weapon, const ActionOptions& options);
double calculateHealDataPriority(const Weapon& weapon, const ActionOptions& options);

// Going to a cell, or being put there.
struct MoveData {
  Cell* cell2 = nullptr;
  bool isCurrentUnitCell = false, isCanMove = false, isCanFlee = false;
  double unitSpeed = 0, moveCost = 0;
  int unitMoveNum = 0;              // the moves that it takes
  std::vector<Cell*> moveCellList;  // the way there

  double priority = 0;
  std::vector<double> enemyDistanceList;
  int enemyDistanceAvg = 0;
};
MoveData getMoveData(const Unit& unit, Cell& cell, bool isTeleport = false, Way way = Way::usual);
void calculateMoveDataPriority(Unit& unit, MoveData& move, const std::vector<Unit*>& enemyList);
// A cell to summon onto is as good as it would be for the summoner to stand there.
MoveData calculateSummonDataPriority(Unit& summoner, Cell& cell, const std::vector<Unit*>& enemyList);

// By what the block does that the weapon would set off on the cell.
double calculateUseCellDataPriority(const Weapon& weapon, const Cell& cell);

}  // namespace vastel::battle::ai
