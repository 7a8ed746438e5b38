#pragma once

#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "base/access.h"
#include "base/random.h"
#include "rules/battle/actions/options.h"
#include "rules/battle/after_event.h"

namespace vastel::battle {

// The two ends of a damage or a healing. Below 0 a damage heals.
struct Spread {
  double min = 0, max = 0;
  double average() const { return (min + max) / 2; }
  // A whole number between the two, whichever is the smaller.
  double draw(Random& random) const {
    return static_cast<double>(random.draw(rounded(std::min(min, max)), rounded(std::max(min, max))));
  }
  bool operator==(const Spread&) const = default;
  // Of a pair, or of a number, which is both ends.
  static Spread of(const Value& given) {
    return given.isTable() ? Spread{given[1].number(), given[2].number()}
                           : Spread{given.number(), given.number()};
  }
};

// What one blow takes or one healing gives.
struct Dealt {
  int hp = 0, armor = 0;
  bool isCrit = false;
  bool operator==(const Dealt&) const = default;
};

// How the damage of a blow is found.
struct DamageRoll {
  double damageMult = 1;      // a half beside the centre of some blasts
  bool isTargetCell = false;  // it strikes the barricade on `cell2`
  bool notCrit = false;
  bool isAvg = false, isMin = false, isMax = false;  // in place of a draw
  bool isDamageEnemyAvg = false;  // an estimate, with critical hits and the first effect weighed in
  Random* random = nullptr;       // else the fight's
};

// What becomes of a unit that is pushed or pulled.
struct Push {
  Cell* cellPush = nullptr;     // where it lands
  Cell* cellDestroy = nullptr;  // what it smashes
};

// Everything that one attack touches. The attack, its preview and the minds read the same.
struct AttackData {
  Cell* cell1 = nullptr;               // the user's
  Cell* cell2 = nullptr;               // the one aimed at
  Unit* enemy1 = nullptr;              // who is aimed at; none in an explosion
  std::vector<Unit*> enemyList;        // who is hit
  std::vector<Push> enemyDataList;     // one for each of them
  std::vector<Cell*> cellDestroyList;  // what falls
  std::vector<Cell*> cellDamageList;   // barricades that take damage
  std::vector<Cell*> cellUseList;      // what an explosion sets off
  bool isEnemyFullDamage = false;      // somebody stands where a half-damage weapon does its whole
};

// What one use took from the backpack and what it left: lists of {item, count}.
struct WeaponSpend {
  Value need = Value::table(), give = Value::table();
};

// The ammunition of one use.
struct Ammo {
  Key id;
  double count = 1;
  // The action that spends it.
  Value asAction() const { return Value::record({{"need", Value::list({Value::list({id, count, true})})}}); }
};

// Whatever a fighter or a cell acts with: a fist, a rifle, a bite, a healing, a call for help, a mine. This
// is one in somebody's hands: difficulty, weather, season and the survivor's perks are already in its
// numbers.
//
// The operations read from their options the user `unit1` (else the owner), his cell `cell1` (else where he
// stands), the target `enemy1` or `ally1`, and the cell aimed at, `cell2`.
struct Weapon {
  Key id;                // in the catalogue
  Value record;          // all its fields: what conditions ask, and its name, pictures and animations
  Unit* unit = nullptr;  // the owner; a trap has none
  int pos = 1;           // in the owner's list
  Key itemId;            // the item that it stands for
  Key type;              // a kind of damage, resisted like a tag
  Keys tagList;

  // What it is for.
  bool isWeapon = false;      // attacks
  bool isHeal = false;        // heals
  bool isSummon = false;      // brings a unit
  bool isEffect = false;      // is there for its effects, and never misses
  bool isMelee = false;       // knows neither cover nor bonuses of range
  bool isUseTerrain = false;  // can work what a cell offers

  // Its numbers.
  int ap = 1;                   // action points of one use
  int range = 1, rangeMin = 1;  // its reach, and the least that weather and effects leave of it
  Spread damage, healing;
  std::optional<Spread> damageCrit, healingCrit;  // without them nothing is critical
  double chanceCrit = 0;
  double damageMult = 1, healingMult = 1;
  double damageCritMult = 0, damageHpMult = 0, damageArmorMult = 0;  // added to the multipliers
  bool isArmorPiercing = false;                                      // counts twice against armour
  Value ignoreResistTable;                                           // taken off the target's resistances
  double attackChance = 0;                                           // taken off the chance to miss
  double missChanceFreeAttack = 0, missChanceCounterAttack = 0;      // added to it
  double vampirism = 0;  // the share of damage that heals the user

  // When it can be used.
  int cooldown = 0;               // turns of rest after a use
  std::optional<int> maxUse;      // in one battle
  std::optional<Ammo> ammo;       // only the survivor needs any
  Value needAllies, needEnemies;  // rows {tag, count, comparison} about those who stand
  bool notUseInRound = false;     // only for the following two
  bool isFreeAttack = false;      // strikes who walks away
  bool isCounterAttack = false;   // strikes back

  // What follows a use.
  std::vector<Effect> effectList;      // one of them may befall the target
  std::vector<Effect> selfEffectList;  // and the user
  std::optional<Spread> selfDamage;
  bool isFlee = false;                   // the user leaves the battle
  bool isIgnoreCounterAttack = false;    // nobody strikes back
  bool isTransferEffectOnEnemy = false;  // the user's effects go over to the target
  Key traumaGroupId;                     // the injuries that it can do the survivor
  std::shared_ptr<AfterEvent> afterAttack, afterKill, useCell;

  // Whom and what it strikes.
  bool isTargetExplosion = false;     // a square around the cell aimed at
  int explosionForce = 1;             // how far that reaches
  bool isTargetShotgun = false;       // also a cell on either side
  bool isTargetFlamethrower = false;  // and the one behind
  bool isHalfDamage = false;          // beside the cell aimed at
  bool isPushback = false, isPulling = false;
  int pushbackForce = 1, pullingForce = 1;  // in cells
  double destroyDurability = 1;             // the sturdiest cell that it destroys
  double destroyDurabilityAOE = 1;          // the same around the centre of its blast
  bool isFullDestroyTerrain = false;        // the whole blast is as strong as its centre
  Keys destroyCellList;                     // terrains or tags that it destroys however sturdy
  bool isIgnoreWall = false, isIgnoreBarrier = false;
  bool isIgnoreTerrainArmor = false;  // a barricade doesn't shield who stands in it
  Keys needUnitTags;                  // it touches only these units or tags
  bool isChoiceAnyUnit = false;       // may be aimed at friends
  bool notIgnoreDamage = false;       // hurts the invulnerable
  TargetRule targets;                 // whom it finds when a block sets it off

  // Whom it brings.
  SpawnRule spawning;
  bool notSpawnInaction = false;                       // they act at once
  bool isReplaceEnemy = false, isReplaceAlly = false;  // in place of who is hit or healed

  // How it has been used.
  bool isUsed = false;  // in this turn
  bool isBroken = false;
  int cooldownLeft = 0;
  int countUse = 0, countUseRound = 0;  // in this battle, in this turn

  // Takes a record's fields, except those that are made for its owner: effects, blocks and ammunition.
  void read(Value given);
  // Whether that is its id or one of its tags.
  bool checkTag(Key name) const;
  // A field by its name, as conditions read it.
  Value get(Key field) const;
  Fight* getFight() const;  // null outside a battle
  Unit* getUser(const ActionOptions& options) const { return options.unit1 ? options.unit1 : unit; }
  Cell* getUserCell(const ActionOptions& options) const;
  Random& getRandom(const ActionOptions& options) const;  // that of the fight in which it acts
  Value getItemObj() const;
  // The injuries of its group that the survivor can get now.
  std::vector<Value> getTraumaObjList() const;

  // Readiness. {isFreeAttack, isCounterAttack, notAp, isNextRound, notAmmo}
  // With notNeedAll it need only be whole, and its owner not forbidden to attack.
  Access checkUse(const ActionOptions& options = {}, bool notNeedAll = false) const;
  // Why it does nothing to what the player has tapped.
  std::string getWarning(const ActionOptions& options) const;
  int getCountUse(const Unit* user = nullptr) const;
  bool checkFreeAttack(const Unit* user = nullptr) const;
  bool checkCounterAttack(const Unit* user = nullptr) const;

  // Numbers. None of these changes anything; only the two getUse… draw.
  int getAp() const;
  int getRange(const Cell* from = nullptr) const;
  double getEnemyResist(const Unit* target) const;
  Spread getDamage(const ActionOptions& options) const;
  Spread getDamage(const Unit* target = nullptr) const;  // in its owner's hands
  double getChanceCrit(const ActionOptions& options) const;
  std::optional<Spread> getDamageCrit(const ActionOptions& options) const;
  double getDamageHpMult(const Unit* target = nullptr) const;
  double getDamageArmorMult(const Unit* target = nullptr) const;
  Dealt getUseDamage(const ActionOptions& options, const DamageRoll& roll = {}) const;  // one blow
  double getDamageAutobattle(const Unit* target) const;
  // What the target would really lose, and whether that is more ("green") or less ("red") than usual.
  Spread getDamageFinal(const ActionOptions& options, bool isTargetCell = false) const;
  Key getDamageColor(const ActionOptions& options, bool isTargetCell = false) const;
  double getHealingMult(const ActionOptions& options) const;
  Spread getHealing(const ActionOptions& options) const;
  std::optional<Spread> getHealingCrit(const ActionOptions& options) const;
  // One healing of `ally1`: of that amount, else of a drawn one.
  Dealt getUseHealing(const ActionOptions& options, std::optional<double> amount = {}) const;
  double getValueAvg(const Unit* target = nullptr) const;  // by which a unit ranks its weapons

  // Targets. None of these changes anything. A `strength` stands in for `destroyDurability`.
  bool checkExplosion() const { return isTargetExplosion; }
  bool checkShotgun() const { return isTargetShotgun || isTargetFlamethrower; }
  bool checkEnemyIgnoreDamage(const Unit* target, const Unit* user = nullptr) const;
  bool checkDestroyCell(const Cell* cell, std::optional<double> strength = {},
                        bool notTerrainHp = false) const;
  bool checkDamageCell(const Cell* cell, std::optional<double> strength = {}) const;
  bool checkProtectCell(const Cell* cell) const;
  bool checkIgnoreBarrier(const Cell* from = nullptr) const;  // fired from there, else from its owner's cell
  AfterEvent* getUseCell(const Cell* cell) const;             // its own block or the cell's
  bool checkUseCell(const Cell* cell) const { return getUseCell(cell) != nullptr; }
  Key getUseCellDestroyTerrain(const Cell* cell) const;
  AttackData getAttackData(const ActionOptions& options) const;  // that of its shape:
  AttackData getMassExplosionData(const ActionOptions& options) const;
  AttackData getMassShotgunData(const ActionOptions& options) const;
  AttackData geAttackSimpleData(const ActionOptions& options) const;
  // Away from `cell1`, or towards it.
  Cell* getPushbackCell(const ActionOptions& options) const;
  Cell* getPushbackDestroyCell(const ActionOptions& options) const;
  std::vector<Cell*> getAttackCellList(const ActionOptions& options);
  std::vector<Cell*> getUseCellList() const;
  std::vector<Cell*> getSummonCellList(const ActionOptions& options);

  // Use. Pays and counts one. {notAp, isCounterAttack, isFreeAttack}
  WeaponSpend use(const ActionOptions& options, bool isOnTerrain = false);
  // One hit on one unit, with all that follows. {isMiss, damageHp, damageArmor, cellPush}
  void afterDamageEnemy(const ActionOptions& options);
  void afterHealAlly(const ActionOptions& options);  // {healingHp, healingArmor}
  void afterSummonUnit(const ActionOptions& options);
  // Once for each action, whatever it struck.
  void afterUseEvent(const ActionOptions& options);
  // A broken one can be swapped for another from the backpack, at no cost.
  bool checkReplaceBroken() const;
  void replaceBroken();
  // At the end of its owner's turn: it has rested one more, unless it was used in this one.
  void endingRound();
};

// What the running season makes of the weapon of that record; nothing of most.
Value getSeasonItemObj(const Value& weaponRecord);

}  // namespace vastel::battle
