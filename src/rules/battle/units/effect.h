#pragma once

#include <memory>
#include <optional>
#include <string>

#include "rules/battle/terms.h"

namespace vastel {
class Registry;
}

namespace vastel::battle {

// Whom an effect or a weapon finds when a block sets it off. The first flag that is set decides.
struct TargetRule {
  TargetRule() = default;
  explicit TargetRule(const Value& record);

  bool isNearestSelf = false;
  bool isNearestUnit = false;            // anybody
  bool isAlly = false, isEnemy = false;  // of the side from which it acts
  bool isHeroAlly = false, isHeroEnemy = false;
  bool isHeal = false;  // only the hurt
  Keys needUnitTags;    // only those with one of these; none: anybody
};

// What effects and perks have in common: both change the values, the resistances and the death of a unit.
struct Modifier {
  Modifier() = default;
  explicit Modifier(const Value& record);
  // An entry {id, overrides} filled from its catalogue. An unknown id is logged and gives nothing.
  static Value complete(const Registry& catalogue, const Value& entry);

  Value record;  // the entry filled from the catalogue: name, icon, `animTable`, texts. Shared, never changed
  Key objId;
  Keys tagList;
  Value effect;       // value key → a number, a flag, or a number for each level
  Value level;        // a value spec that picks among those
  Value resistTable;  // tag → share of the damage that is turned away
  Keys immunityEffect;
  std::shared_ptr<AfterEvent> addAfterDeath, afterDamageMeleeEnemy;

  // A field by the name that lists use.
  Value get(Key name) const {
    return name == "effect" ? effect : name == "objId" ? Value(objId) : record[name];
  }
  bool hasTag(Key tag) const { return holds(tagList, tag); }
  bool isNamed(Key idOrTag) const { return objId == idOrTag || hasTag(idOrTag); }
  std::string getName() const { return std::string(record["name"].text()); }
};

// So much a turn, and a share of what the carrier can have at most.
struct Amount {
  std::optional<double> flat, part;
  explicit operator bool() const { return flat || part; }
  int of(int pool) const { return rounded(flat.value_or(0)) + rounded(pool * part.value_or(0)); }
};

// Something that lies on a unit for a while, good or bad: bleeding, a stun, a charm, armour plates. Weapons,
// cells and blocks hold the pattern; a unit gets a copy of it.
struct Effect : Modifier {
  Effect() = default;
  explicit Effect(const Value& record);
  // From an entry {id, overrides}. An unknown id is logged and gives none.
  static std::optional<Effect> newObj(const Value& entry);
  static std::vector<Effect> newObjList(const Value& entries);
  // As it lies on a unit, for the save; and back.
  Value keep() const;
  static std::optional<Effect> restore(const Value& kept, const Fight& fight);

  double chance = 0;                   // that a hit lays it
  bool isAddChanceForWeak = false;     // up to a half more on the wounded
  bool isStack = false;                // a unit may carry several,
  std::optional<int> stackLimit;       // but no more than these
  std::optional<int> durationInRound;  // turns of the carrier that are left; none: until it is removed
  TargetRule targets;

  // At each turn start of the carrier. Damage for hit points waits until the armour is gone.
  Amount damage, damageHp, damageArmor, healing;
  int addArmor = 0;
  bool isCharmEnemy = false;             // the carrier changes sides
  bool isTransferEffectOnEnemy = false;  // laid by a block, it brings all effects of the other party along
  bool isDisease = false;                // one of the survivor's own, which follows him into battle

  const Unit* enemy = nullptr;  // who laid it
  bool isSelfAdd = false;       // the carrier did, so the turn in which he did doesn't count
  Key factionIdOld;             // of a charmed carrier

  Value get(Key name) const;
  double getUnitResist(const Unit& unit) const;
  // What it comes to on a unit; without one, the plain numbers.
  int getDamage(const Unit* unit) const;
  int getDamageHp(const Unit* unit) const;
  int getDamageArmor(const Unit* unit) const;
  int getHealing(const Unit* unit) const;
};

// Numbers add up; anything else takes the place of what there was.
inline void addUp(Value& total, const Value& share) {
  if (share) total = share.isNumber() ? Value(total.number() + share.number()) : share;
}
// What effects or perks come to at the start of a turn: damage above 0, healing below.
void sufferTurn(Unit& unit, int net);

namespace effects {

// Whether the unit can take it: it isn't immune, is of the right kind, and hasn't enough of it yet.
bool checkAdd(const Unit& unit, const Effect& effect);
// Lays it without asking or telling.
void addToUnit(Unit& unit, Effect effect, const Unit* enemy = nullptr, bool isSelfAdd = false);
// Lays it if the unit can take it, and tells.
bool offer(Unit& unit, const Effect& effect, const Unit* enemy = nullptr, bool isSelfAdd = false);
// The newcomer loses its first turn.
void addInaction(Unit& unit);
void remove(Unit& unit, size_t index);

void beginRound(Unit& unit);   // they hurt, heal and change the state
void endingRound(Unit& unit);  // they count down
void verifyAll(Unit& unit);    // those that ran out go, and leave what follows them
Value getEffectValue(const Unit& unit, Key key, const Unit* enemy = nullptr, const Weapon* weapon = nullptr);

}  // namespace effects

}  // namespace vastel::battle
