#pragma once

#include <string>
#include <vector>

#include "base/registry.h"

namespace vastel {

// Catching a disease, named by its id or its record.
struct DiseaseCatch {
  Key id = {};
  Value obj = {};
  double progressHealing = 0;  // 1 begins treated, or satisfied
  bool isBeginUI = false;      // stops all work and tells the player
  Value response = {};         // the result of an action, which notes the disease in its `diseaseList`
};
// Which of the held diseases are meant, and in which order: by "type", "tagList" or a field of the records;
// without one in the order in which they came.
struct DiseaseFilter {
  Key tag = {};  // or a disease's id
  Key diseaseId = {};
  bool notBattlePerk = false;  // none that give a perk in battle
  bool isRemove = false;       // none that last for ever
  Key sortId = {};
  bool isDesc = false;
};
// A treatment of a held disease: one of its `healTable`, by key or as a whole.
struct DiseaseHealing {
  Value info;
  Key eventId = {};
  Value event = {};
};
// Time that passes at once; the first given length counts.
struct SkippedTime {
  double day = 0, hour = 0, time = 0;
  Key tag = {};  // only for diseases that bear it
  bool isHealing = false;
  double seconds() const { return day ? day * 86400 : hour ? hour * 3600 : time; }
};
struct StateForecast {
  double time = 0;
  bool isSleep = false;  // sleepers lose no energy
};
// Whose description: of the held `info`, else of the first one held, or with isGetInfo of a fresh one.
struct DescribedDisease {
  Key id = {};
  Value obj = {};
  Value info = {};
  bool isGetInfo = false;
};

// Everything that lasts on the survivor for a while and changes the rules: injuries, illnesses, addictions
// and the good effects of food and medicine. The table holds the kinds by id. What the survivor has lies in
// the character's `diseaseList` as {id, objId, duration, progressHealing, isEternal}: a running number, the
// kind, the game seconds left before the difficulty stretches them, and how well it is treated (0 to 1).
class Disease : public Registry {
 public:
  Disease();

  // The families whose fields the kinds inherit.
  Registry templates{"disease_template"};

  Value init(Value record) override;
  void initAll();

  // A disease of that kind that nobody has yet.
  Value newInfoObj(const Value& record) const;
  bool checkHaveObj(const Value& info, const DiseaseFilter& filter) const;
  std::vector<Value> getHaveInfoList(const DiseaseFilter& filter = {}) const;

  // Whether it exists and nothing makes the survivor immune. add() doesn't ask.
  bool checkAdd(Key id) const;
  void add(const DiseaseCatch& caught);
  // Removes one entry of the list without adding up the effects anew.
  void remove(int position);
  void removeDiseaseAll(Key id);

  void heal(const DiseaseHealing& healing);
  void healDiseaseAll();
  void skipAll(const SkippedTime& skipped);
  // What the diseases would do in that time: {hp, food, water, energy, radiation}.
  Value getStateForTime(const StateForecast& forecast) const;
  void tick(double seconds);
  // Adds up the effects of all held diseases.
  void updateAll();

  // Habits: each use raises a counter that falls by the hour; from a limit on it may turn into an addiction.
  const Value& getAddictionObj(Key id) const;
  Value getAddictionValue(Key id) const;
  void addictionIncrease(Key id, double amount);
  void oneHourAddiction(double hours = 1);
  // The band of `radiationList` in which the survivor's radiation lies, and the sickness that goes with it.
  const Value& getRadiationInfo() const;
  void tickRadiation();

  // What screens show.
  // {name, text, depreciation, isEternal, periodHeal, timeLeft, stateList, healList, effectText, equipText}
  Value getDescription(const DescribedDisease& which) const;
  bool checkDiseaseInfo(const Value& info) const;
  // One {id, stack, obj, info} for each kind that the survivor has.
  std::vector<Value> getHaveIconGroupList() const;
  bool checkNeedHealing(const Value& info) const;

  // Of one kind, and of a held disease where one is given.
  std::vector<Value> getHealList(const Value& record, const Value& info) const;  // what can be done now
  Value getHealingEventList(const Value& record) const;
  Value getObjStateForTime(const Value& record, const Value& info, double time) const;
  double getDurationMult(const Value& record) const;
  // The seconds that are left, or the whole course.
  double getDuration(const Value& record, const Value& info = {}) const;
  Key getCategory(const Value& record) const;  // "debuff" or "buff"
  Value getEffectTable(const Value& record, const Value& info) const;
  std::vector<Key> getEquipBlockItemList(const Value& record) const;
  std::string getPeriodHealingText(const Value& record, const Value& info) const;
  bool checkTraumaPainkiller(const Value& record) const;  // an injury that isn't felt
  bool checkEternal(const Value& record, const Value& info = {}) const;

 private:
  using Registry::tick;
  static bool isTreated(const Value& info) { return info["progressHealing"].number() != 0; }
  const Value& kindOf(const Value& info) const;
  bool drop(Key id);
  bool notePainkillers();
  bool age(Value info, double seconds, Value changes);
  void runDown(Value info, const Value& record, double seconds) const;
};

namespace main {
inline Slot<Disease> disease;
}

}  // namespace vastel
