#pragma once

#include "rules/battle/actions/options.h"

// All that a unit can do on the field, whether the player or a mind decides it. An action tests itself and
// does nothing when it isn't allowed; otherwise it changes the battle at once and tells of it in events.
namespace vastel::battle {

struct SpawnRule;

// ---- Whether it is allowed

// Range, readiness of the weapon and the line of fire.
bool checkActionCommon(const ActionOptions& action);
bool checkAttackEnemy(const ActionOptions& action);
bool checkAttackCell(const ActionOptions& action);
bool checkHealAlly(const ActionOptions& action);
bool checkSummon(const ActionOptions& action);
bool checkUseCell(const ActionOptions& action);
// Whether the weapon can do anything to that target.
bool checkUseWeaponUnit(Unit* unit, Weapon* weapon, Unit* target);
bool checkUseWeaponCell(Unit* unit, Weapon* weapon, Cell* cell);

// ---- The player's choice: the first tap picks, the second acts

// Without a weapon, the first that is ready.
void chooseWeapon(Unit& unit, Weapon* weapon = nullptr);
void chooseMove(Unit& unit);
void chooseUnit(Unit& unit, Unit& target, bool isAttack);
void chooseCell(Unit& unit, Cell& cell, bool isMove);
void resetChoose(Fight& fight);

// ---- Moving

bool checkMove(const ActionOptions& action);
bool checkMove(const Unit& unit, const Cell& cell, const ActionOptions& switches = {});
// The trap on which a walk to the cell would end.
Cell* checkPathOnTrap(const Unit& unit, const Cell& cell);
void move(const ActionOptions& action);
// Throws a unit onto a cell.
void teleport(Unit& unit, Cell& cell);
// The survivor sees the hidden traps around him.
void detectionTrap(Unit& unit);
// Mushrooms burst around each of these places.
void activationMushroom(Unit& unit, const std::vector<Spot>& spots);
bool checkCellMushroom(const Cell& cell, const Cell& neighbour);

// ---- Using a weapon

// On `enemy1`, else on `cell2`.
void attack(const ActionOptions& action);
void healAlly(const ActionOptions& action);
void summon(const ActionOptions& action);
// Tests nothing: ask checkUseCell first.
void useCell(const ActionOptions& action);
void regenerate(Unit& unit, int healing);

// ---- Around a blow

void miss(const ActionOptions& action);
bool checkCounterAttackAll(Unit& defender, Unit* attacker, const Weapon* weapon);
void counterAttack(Unit& defender, Unit& attacker);
// Everybody who may strikes at one who is about to walk away.
void verifyFreeAttack(Unit& mover);
bool checkFreeAttackAll(Unit& unit, Unit* mover);
void freeAttack(Unit& unit, Unit& mover);
// For planning: `unit1` on `enemy1` with `weapon1`, wherever they stand.
bool checkFreeAttack(const ActionOptions& action);
// Perhaps one effect of the list takes hold.
void addEffect(Unit& target, Unit* source, const Weapon& weapon, const std::vector<Effect>& list,
               bool isSelfAdd = false);
void transferEffectOnUnit(Unit& receiver, Unit& giver);
void heroAddTrauma(Unit& unit, const Weapon& weapon);

// ---- Turns, death and leaving

void beginRound(Unit& unit);
void endingRound(Unit& unit);
// After the player's action: ends the battle or the turn when it is due.
void checkUnitNextRound(Unit& unit);
// After any loss of hit points.
void checkDeath(Unit& unit);
void death(Unit& unit);
// A death may decide how the running event or a task from the bar goes on, also one that nobody has played.
void setStoryKeys(const Value& afterDeath);
void killing(Unit* killer, Unit& victim);
void escape(Unit& unit);
void flee(Unit& unit);

// ---- What happens by itself. `cell2` is where it happens, `enemy1` the other party.

// The weapon of a block, `weapon1`, acts. Only the last blow of the dying has somebody behind it.
void objAttack(const ActionOptions& event, bool isUnitDeath = false);
void objEffect(const ActionOptions& event, const AfterEvent& block);
void objSpawn(const ActionOptions& event, AfterEvent& block);
// All three, in this order.
void runAfterEvent(const ActionOptions& event, AfterEvent& block);

// A unit that is to enter the field.
struct Spawning {
  SpawnRule* rule = nullptr;
  Key id = {};            // else one of the rule's
  Value unitInfo = {};    // in place of an id: the options of the unit
  Unit* unit1 = nullptr;  // who brings it
  Unit* enemy1 = nullptr;
  Unit* ally1 = nullptr;  // whose side it joins
  Cell* cell1 = nullptr;
  Cell* cell2 = nullptr;
  const Unit* unitParent = nullptr;  // whose effects it may inherit
  bool isVisible = false;            // at once; else the event that tells of it shows it
};
// Null when there is no such unit or no room for it.
Unit* spawn(Fight& fight, const Spawning& order);

struct Destruction {
  Cell* cell2 = nullptr;
  Unit* unit1 = nullptr;
  Weapon* weapon1 = nullptr;  // must be able to destroy it,
  Cell* cell1 = nullptr;
  bool isDestroy = false;              // unless this is set
  AfterEvent* afterDestroy = nullptr;  // in place of the cell's own block
  Key destroyToTerrain = {};           // and of what it would leave
};
void destroyCell(const Destruction& order);

struct TargetRule;
// Whom a rule finds, the nearest to `cell2` first. With isUnitLife a rule without flags finds everybody.
std::vector<Unit*> getFindTargetUnits(const TargetRule& rule, const ActionOptions& event,
                                      bool isUnitLife = false);

}  // namespace vastel::battle
