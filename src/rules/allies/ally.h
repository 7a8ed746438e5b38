#pragma once

#include <string>
#include <vector>

#include "base/access.h"
#include "base/registry.h"
#include "base/slot.h"
#include "rules/allies/commands.h"

namespace vastel {

// Who joins, and in what shape.
struct NewAlly {
  Key id = {};
  int level = 1;
  double hp = 100, food = 100;
  // Of an entry {id, level, hp=, food=}, as action records write it.
  static NewAlly of(const Value& entry);
};

// A companion as his card shows him.
struct AllyDescription {
  struct State {
    std::string text;
    Value color;
    bool isNeed = false;  // something can be done about it now
  };
  std::string name, image;
  int level = 1;
  State hp, food, command;
  double haveExp = 1, needExp = 1, progressExp = 1;  // within his level
  bool isLevelMax = false;
  bool isCommandAccess = false;  // he can be sent off, or
  bool isComplete = false;       // is back with a result
  std::string commandText;       // what that button says
  std::vector<Value> perkList;   // reached or not
};

// One of the things that he eats, and how much of it is at hand.
struct AllyFood {
  Key id;
  double count = 0;
};

// What a perk is called and what it does.
struct AllyPerkData {
  std::string name, text;
};

// The survivor's companions. The table holds the kinds; those who have joined stand in the character's
// `allyList` as {id, hp, food, exp, level, commandTable, commandId}, called `info` here. Health and food are
// percentages. A companion never dies: he gets too weak or too hungry to work and to fight.
class Allies : public Registry {
 public:
  Allies() : Registry("ally") {}
  void initAll();
  Value init(Value record) override;
  AllyCommands command;

  // ---- Who has joined

  Value getObjInfo(Key id) const;  // nothing of one who isn't the survivor's
  std::vector<Value> getHaveInfoList() const;
  bool checkAdd(Key id) const { return table.has(id) && !getObjInfo(id); }
  void add(const NewAlly& newcomer);
  void removeObjInfo(Key id);

  // ---- Growth

  int getLevel(Key id) const { return getObjInfo(id)["level"].whole(); }  // 0 of a stranger
  double getLevelExp(Key id, int level) const;  // the total at which it begins; 1 beyond the last
  void addExp(Key id, double expValue);
  bool checkAccessPerk(const Value& info, const Value& perk) const;
  std::vector<Value> getPerkObjList(const Value& info, bool isAll = false) const;
  AllyPerkData getPerkData(const Value& info, const Value& perk) const;

  // ---- Care

  // Whether he can come into a battle, or take a command.
  Access checkAccess(Key id, bool isCommand = false) const;
  bool checkNeedHealing(Key id) const;
  bool checkNeedFeed(Key id) const;
  bool checkHunger(const Value& info) const;
  bool checkHungerAll() const;
  bool checkCommandComplete(Key id) const;
  bool checkCommandCompleteAll() const;
  // Adds {id, exp, food, hp} to one of the survivor's.
  void change(const Value& changes);
  // Those at hand first.
  std::vector<AllyFood> getFoodList(Key id) const;
  void feed(Key id, Key itemId);
  Value getHealingEvent(const Value& info) const;  // the treatment for wounds like his
  void healing(Key id, const Value& event);

  // Game seconds have passed: wounds close at the cost of food, and errands end.
  void tick(double seconds);
  void skipAll(double seconds, bool isMaxState = false);

  // ---- Looks

  AllyDescription getDescription(Key id) const;
  std::string getImage(const Value& info) const;
  // How he stands beside the survivor on the equipment screen, {id, image, x, y, width, flipX}; without
  // `info`, the first one who does.
  Value getEquipLayer(const Value& info) const;
  Value getEquipLayer() const;
  Value getIconLayer(const Value& info) const;

  // ---- In battle

  // Each as the options of a unit, with `allyId` and `unitId`.
  std::vector<Value> getUnitList() const;
  Value getUnitValue(const Value& info, Key key) const;
  double getBattleHp(const Value& info) const;
  double getBattleArmor(const Value& info) const;
  double getDamageMult(const Value& info) const;
  Value getWeaponList(const Value& info) const;
  // A weapon entry with the damage that it would do for him now.
  Value getWeaponObj(const Value& info, const Value& entry) const;
  // He has fought, and is left with so much of his health.
  void afterBattle(Key id, double hp, double hpMax);

 private:
  using Registry::tick;
};

namespace main {
inline Slot<Allies> ally;
}

}  // namespace vastel
