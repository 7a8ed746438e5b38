#pragma once

#include <map>
#include <memory>
#include <optional>
#include <string>

#include "base/random.h"
#include "rules/battle/actions/options.h"
#include "rules/battle/events.h"
#include "rules/battle/grid/path.h"
#include "rules/battle/units/perk.h"

namespace vastel::battle {

// Which of a unit's three ways to a cell is meant.
enum class Way {
  usual,
  safe,     // around traps
  walking,  // on foot, though it can fly
};

// Which other units are meant. Neither side given: those of the unit's own faction.
struct Relation {
  bool isEnemy = false, isAlly = false;
  bool isDead = false;    // the dead in place of those who stand
  bool isEscape = false;  // whatever has become of them
  Keys tagList = {};      // with one of these; "all" is everybody's
};

// Which of a unit's weapons are meant.
struct WeaponQuery {
  const Unit* enemy1 = nullptr;  // against whom the best is to come first
  bool isAll = false;            // of any kind
  bool isWeapon = false, isHeal = false, isSummon = false, isUseTerrain = false;
  std::optional<bool> isTargetExplosion = {};
  bool notCheckUseWeapon = false;  // ready or not
  bool notAp = false, isNextRound = false, notNeedAll = false;
  bool isFreeAttack = false, isCounterAttack = false;
};

// What a unit has done in its present turn.
struct TurnCounts {
  int countMove = 0;
  int countUseWeapon = 0, countAttack = 0, countUseGrenade = 0;
  int countFreeAttack = 0, countCounterAttack = 0;  // since its turn began, in the turns of others
  int countExecutioner = 0;                         // action points won back by kills
  bool isRoundStop = false;                         // its mind has nothing more to do
  bool isNotCellSafe = false;                       // its mind has found no safe cell
  bool isImmortality = false;                       // its luck holds until its next turn
};

// What has happened to a unit in this battle. Perks and speech ask for it by name.
struct UnitStatistics {
  int moveDistanceLast = 0;    // steps of its last move in this turn
  int countMissInOrder = 0;    // its misses in a row
  int countAttackMe = 0;       // hits taken,
  int countAttackMeRound = 0;  // and those since its last turn
  int countDeadAlly = 0, countKilling = 0;
  std::optional<Spot> detectionTrap;  // the trap that it has just seen
  // By the id of the other unit: attacks made on it, attacks suffered from it, and their damage.
  std::map<int, int> attack, attackMe, damageMe;
};

// Anybody who fights: the survivor, his companions, and all that comes against them. A unit either spends
// action points (`isUseAp`) or has so many moves and uses of a weapon in each turn.
struct Unit : Health, TurnCounts {
  Unit();
  explicit Unit(Value fields);  // still without weapons, perks and effects: Units::make gives all
  Unit(const Unit&) = delete;
  ~Unit();

  Fight* fight = nullptr;  // none for one that is made only to be looked at
  int id = 0;              // from 1, in the order in which they joined the battle
  Key objId;
  // Its options filled from the catalogue: looks, `loot`, `exp`, and the own share of each value key.
  Value record;
  std::string name;
  Key factionId;
  Keys tagList;    // its id among them
  Keys traitList;  // how its mind works: "coward", "sniper" …

  bool isHero = false, isAlly = false, isAllyOnline = false, isHeroDoppler = false;
  bool isControlPlayer = false, isAI = true;
  bool isNeedItem = false;        // its weapons are items, which wear out and need ammunition
  bool isIgnoreCooldown = false;  // they never rest
  bool isLucky = false;           // survives one deadly blow
  bool isExecutioner = false;     // a kill gives an action point back
  bool isFriendlyFire = false;    // its blasts spare its own side
  bool isCounterAttack = false, isFreeAttack = false;  // with any weapon
  bool isDeathAllies = false;                          // takes its whole side with it

  bool isUseAp = false;
  int ap = 0, apStart = 0, apMax = 0, apMove = 0;
  int maxUseWeapon = 1, maxCountAttack = 1, maxFreeAttack = 1, maxCounterAttack = 1, maxApExecutioner = 0;

  std::vector<std::unique_ptr<Weapon>> weaponList;
  Weapon* weaponCurrent = nullptr;
  std::vector<Perk> perkList;
  std::vector<Effect> effectList;
  std::vector<Effect> diseaseList;  // the survivor's
  Value resistTable;
  Keys immunityEffect;
  std::shared_ptr<AfterEvent> afterDeath, afterDamageMeleeEnemy;

  int x = 1, y = 1;
  int hpStart = 0, armorStart = 0;  // as it came
  bool isFirstRound = true;
  bool isMove = false, isAttack = false;  // what the player's next tap means
  bool isSkipTurn = false;
  bool isFlee = false;  // stands where it will run off the field
  bool isDead = false;
  bool isEscape = false;   // has left the field, or has become somebody else
  bool isKilling = false;  // its death has been credited
  int countHeal = 0, countSummon = 0, countUseTerrain = 0, distanceMoveAll = 0;  // in the whole battle
  int countRoundLazy = 0;  // turns in a row without using a weapon
  Path pathData, pathSafeData, pathWalkingData;
  UnitStatistics statistics;
  std::map<int, double> aggroTable;  // its grudge, by the id of the other unit

  // ---- Values

  bool hasTag(Key tag) const { return holds(tagList, tag); }
  bool hasTrait(Key trait) const { return holds(traitList, trait); }
  // A field by the name that lists use.
  Value get(Key field) const;
  Value getStatistic(Key which, Key otherId = {}) const;
  // Tells an event of which it is `unit1`.
  void tell(Event event, const Props& props = {}) const;
  // All that may change of it in a battle, for the save; and back, on a new one of its kind.
  Value keep() const;
  void restore(const Value& kept);
  // Raises or lowers its armour together with the maximum.
  void addArmor(int amount);
  // Rows {field, value, operator}.
  void setState(const Value& changes);
  // Action points, hit points and armour go down to their maximum.
  void updateLimitState();
  // Its own field, its perks and its effects together: "speed", "isStun", "dodgeChance" …
  Value getEffectValue(Key key, const Unit* enemy = nullptr) const;
  bool is(Key key) const { return static_cast<bool>(getEffectValue(key)); }
  // What its effects add to one of its weapons.
  Value getWeaponEffectValue(const Weapon& weapon, Key key) const;
  double getSpeed() const;
  int getApMax() const;
  int getApRegen() const;
  int getApMove() const { return isUseAp ? apMove : 0; }
  int getApEscape() const { return isUseAp ? 1 : 0; }
  int getMoveMax() const;
  int getCountMove() const { return std::max(getMoveMax() - countMove, 0); }
  bool checkFly() const { return is("isFly"); }
  // Why a tapped cell can't be reached, where there is more to say than that it is too far.
  std::string getMoveWarning() const;

  // ---- What it may still do

  bool isStanding() const { return !isDead && !isEscape; }
  bool checkLife() const { return isStanding() && hp > 0; }
  bool checkAccessWeapon(const ActionOptions& switches = {}) const;
  bool checkAccessMove() const;
  bool checkEscape() const;
  bool checkEscapeCell(const Cell* cell) const;
  bool checkFleeCell(const Cell* cell) const;
  bool checkEndRound() const;
  bool checkNothingAction() const { return !checkMoved() && !checkUsedWeapon(); }
  bool checkUsedWeapon() const { return countUseWeapon > 0; }
  bool checkMoved() const { return countMove > 0; }
  void resetBeginStats();
  void resetEndingStats();

  // ---- Friend and foe. It is neither to itself.

  bool checkEnemy(const Unit& other) const { return &other != this && checkFactionEnemy(other.factionId); }
  bool checkAlly(const Unit& other) const { return &other != this && checkFactionAlly(other.factionId); }
  bool checkNeutral(const Unit& other) const {
    return &other != this && !checkEnemy(other) && !checkAlly(other);
  }
  bool checkFactionEnemy(Key faction) const;
  bool checkFactionAlly(Key faction) const;
  std::vector<Unit*> getUnits(const Relation& relation) const;
  int getCountUnits(const Relation& relation) const { return static_cast<int>(getUnits(relation).size()); }

  // "attackEnemy", "attackMe", "summon", "healAlly", "healEnemy" or "deathAlly".
  void addAggro(const Unit& enemy, Key actionId);
  double getAggro(const Unit& other) const;
  // The most hated first, then the nearest.
  std::vector<Unit*> getAggroEnemyList(const Cell* from = nullptr) const;
  // How much it wants to heal an ally.
  double getAllyAggro(const Unit& ally, const Weapon* weapon = nullptr) const;
  // What the enemy's taunts on it come to.
  double getEffectEnemyAggro(const Unit& enemy) const;

  // ---- Weapons

  // Without an id, the one in its hand.
  Weapon* getWeapon(Key weaponId = {}) const;
  bool checkWeaponObjList(const Weapon& weapon, const WeaponQuery& query) const;
  std::vector<Weapon*> getWeaponList(const WeaponQuery& query) const;
  bool haveCounterAttack() const;
  bool haveFreeAttack() const;
  Weapon* getWeaponCounterAttack(const Unit* enemy) const;
  Weapon* getWeaponFreeAttack() const;
  Weapon* getWeaponUI() const;
  void setWeaponList(const Value& entries);
  // Takes up what the survivor wears.
  void updateHeroWeaponList();

  // 0 to 0.9, with `weapon1` or the one in its hand.
  double getMissChance(const ActionOptions& action) const;
  double getAttackChance(const ActionOptions& action) const;
  bool checkMiss(const ActionOptions& action) const;  // rolls it
  // Books an attack on this unit.
  void addStatistics(Unit* attacker, int damage, bool isMiss = false);

  // ---- Where it is and where it can go

  Spot spot() const { return {x, y}; }
  Cell* getCell() const;
  void setPosOnCell(Spot target);
  void leaveCell();
  // Its ways stay as they are found here, whoever moves afterwards.
  void updatePath(const Unit* ignored = nullptr);
  const Path& getPath(Way way) const;
  // None where no way leads.
  std::optional<double> getMovePathCost(const Cell& cell, Way way = Way::usual) const;
  // Its own cell first and the target last; empty where no way leads.
  std::vector<Spot> getMovePath(const Cell& cell, Way way = Way::usual) const;
  std::vector<Cell*> getMovePathCellList(const Cell& cell, Way way = Way::usual) const;
  Cell* getMovePathTrap(const Cell& cell, Way way = Way::usual) const;
  std::vector<Cell*> getMoveCellList(bool isAddUnitCell = false, bool notSpeed = false) const;
  std::vector<Cell*> getFleeCellList(bool notSpeed = false) const;

  // ---- What lies on it

  // Its own, with those of its effects, diseases and acting perks.
  Value getResistTable() const;
  Keys getImmunityEffectList() const;
  bool checkImmunityEffect(const Effect& effect) const;
  double getAddEffectChance(const Effect& effect) const;
  // Its effects, then the survivor's diseases.
  std::vector<const Effect*> getEffectList(Key tag = {}, bool notDisease = false) const;
  void removeEffect(Key idOrTag);
  // All that follows its death in one block; null when nothing does.
  std::shared_ptr<AfterEvent> getAfterDeath() const;
  // All that follows a blow which it takes in close combat.
  std::vector<std::shared_ptr<AfterEvent>> getAfterDamageMeleeEnemy() const;
};

// How many of an entry {item, count or {least, most}} are dropped.
int getLootQuantity(const Value& entry, Random& random);

}  // namespace vastel::battle
