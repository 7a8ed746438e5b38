#pragma once

#include <string>
#include <vector>

#include "base/registry.h"
#include "base/slot.h"
#include "services/config/config.h"

namespace vastel {

namespace battle {
struct Weapon;
}

// One effect that is to be put into words.
struct EffectText {
  Key id = {}, tag = {};
  Value need = {}, value = {};
  bool notPlus = false;
  Value effectData = {};  // {textId, isPercent, …} in place of what the configuration says of the id
  Value text = {};        // a label of the caller's own
  Value valueAll = {};    // what it comes to, shown in brackets
};

// A perk at one of its levels: the given one, else the held one, else the first.
struct DescribedPerk {
  Key id = {};
  Value obj = {};
  int level = 0;
  bool isValuePrevious = false;  // each line also tells what the level before gave
};
struct PerkDescription {
  std::string name, nameLevel;
  std::string text;  // one effect a line
};

// What the survivor has become good at. A perk is of peace or of battle, has a rank (bronze, silver, gold)
// and one level for each entry of its `levelList`. Wherever it names a value, a list gives one for each
// level. The character's `perkTable` holds his level in each, masked.
class Perks : public Registry {
 public:
  Perks();
  void initAll();
  Value init(Value record) override;

  ConfigPart config;

  // The survivor's level in a perk; 0 when he hasn't it.
  int getLevel(Key id) const;
  // Raises it for nothing, not beyond its last.
  void addLevel(Key id, int levels = 1);
  bool checkBuy(const Value& obj) const;
  // One level for its points. False, and nothing is spent, when he lacks them or has the last level.
  bool buy(const Value& obj);

  // What is done for caps: "cancel" gives a level of a perk back, "refresh" draws a new offer.
  Value getActionEvent(Key actionId, const Value& obj = {}) const;
  double getActionCost(Key actionId, const Value& obj = {}) const;
  double getCancelCost(const Value& obj) const { return getActionCost("cancel", obj); }
  bool checkActionEvent(Key actionId, const Value& obj = {}) const;
  bool runActionEvent(Key actionId, const Value& obj = {});

  // Adds up the effects of the held perks and of those of worn items.
  void updateAll();

  // For battles. Diseases count beside the perks.
  Value getBattlePerkObjList() const;  // {{id=}, …}
  Value getWeaponValue(const battle::Weapon& weapon, Key field, const Value& fallback = {}) const;
  Value getWeaponEffectList(const battle::Weapon& weapon) const;  // nothing when there is none
  Value getWeaponEventInfo(const battle::Weapon& weapon, Key block) const;

  // In words.
  PerkDescription getDescription(const DescribedPerk& which) const;
  std::string getEffectText(const EffectText& text) const;
  std::string getItemEffectText(const EffectText& text) const;
  std::string getWeaponEffectText(const EffectText& text) const;
  std::string getDamageResistText(const EffectText& text) const;

  // One of a perk's values at a level; a list that is too short gives its last.
  static const Value& atLevel(const Value& value, int level);

 private:
  struct Held {
    Value record;
    int level = 1;
  };
  std::vector<Held> getHeldList() const;
  // Perks, then diseases, whose conditions hold for that weapon.
  std::vector<Held> getWeaponSources(const battle::Weapon& weapon, Key field) const;
  std::vector<std::string> getEffectLines(const Value& record, int level, bool isValuePrevious) const;
  void setLevel(const Value& record, int level);
};

namespace main {
inline Slot<Perks> perk;
}

}  // namespace vastel
