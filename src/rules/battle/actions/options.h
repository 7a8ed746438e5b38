#pragma once

#include "rules/battle/terms.h"

namespace vastel::battle {

// Who does what to whom: the one record that every action and every check of one takes. A caller fills in
// what it needs.
struct ActionOptions {
  Unit* unit1 = nullptr;      // who acts; nobody, when a trap goes off
  Weapon* weapon1 = nullptr;  // else the one in his hand
  Unit* enemy1 = nullptr;     // whom he acts against
  Unit* ally1 = nullptr;      // whom he heals
  Cell* cell1 = nullptr;      // from where; else from where he stands
  Cell* cell2 = nullptr;      // at where; else at the other unit

  bool notRange = false;                         // at any distance
  bool notCheckUseWeapon = false;                // whether or not the weapon is ready
  bool notCheckCommon = false;                   // neither range, readiness nor the line of fire count
  bool notAp = false;                            // costs no action points
  bool notAmmo = false;                          // as if there were ammunition
  bool isNextRound = false;                      // as it will be in his next turn
  bool isCounterAttack = false;                  // the answer to a blow
  bool isFreeAttack = false;                     // a blow at one who walks away
  bool isChoiceAnyUnit = false;                  // the target need not be hostile
  bool notSpeed = false;                         // a move of any length
  bool isSelf = false;                           // a move may end where it began
  bool isFlee = false;                           // the move leads to where he will run off the field
  bool notAfterUseWeapon = false;                // nothing follows on the weapon's use
  bool isUnitUse = false;                        // a block acts from his side, not from the other party's
  std::vector<const Unit*> ignoreUnitList = {};  // who isn't in the line of fire

  // What came of it, for the steps that follow.
  bool isMiss = false;
  int damageHp = 0, damageArmor = 0;
  int healingHp = 0, healingArmor = 0;
  Cell* cellPush = nullptr;  // where the hit throws its target

  // The participants, with their defaults.
  Unit* other() const { return enemy1 ? enemy1 : ally1; }
  Weapon* weapon() const;
  Cell* from() const;
  Cell* to() const;
};

}  // namespace vastel::battle
