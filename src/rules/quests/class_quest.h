#pragma once

#include <optional>
#include <string>
#include <vector>

#include "base/geometry.h"
#include "base/registry.h"

// What story quests and the jobs of bars have in common. A quest is a graph of numbered steps, each an action
// record; it never changes. How far the survivor is in one stands in a progress record (`info`) {id, questId,
// stepId, stepList, newStepList, timeStep, timeAddQuest, isComplete, isFailed, stepInfoList, keyTable,
// baseId, nearBaseId, saveNearBaseId, generateItemTable}. The steps that may follow the current one are
// pending. Steps are numbered from 1, so 0 names none; what isn't found is nothing, or an empty text.
namespace vastel {

// A step of somebody's quest, and the way on from it that is meant.
struct StepQuery {
  Value info = {};
  Value stepObj = {};  // else the step `stepId`, else the current one
  int stepId = 0;
  Value stepObjNext = {};  // else the main next step
  int stepTextId = 0;      // an earlier step whose text is told instead
  bool isExtraQuest = false;
  int rewardId = 0;
};

// One panel of the quest log. Lists that have nothing to show are nothing.
struct QuestDescription {
  std::string name, title, text, hint;
  Value areaId;
  std::string target;
  Value needAll;                            // {item or tag, count, countAll=}
  Value needBuyerSell, needEventItemSpend;  // {buyer or event, item or tag, count, done, countAll=}
  Value giveAll;                            // {item, count}
  double exp = 0, rep = 0;
  std::string expText, repText;
};

// What has happened that pending steps may count.
struct QuestNews {
  Value unitObjList = {};     // the enemies who fell
  Value buyerSellList = {};   // {buyer, item, quantity}
  Value eventSpendList = {};  // {event, item, quantity}
};

// A catalogue of quests of one kind.
class ClassQuest : public Registry {
 public:
  using Registry::Registry;
  virtual QuestDescription getDescription(const Value& quest, const StepQuery& at) const = 0;

 protected:
  // The part of a description that all kinds share: names, texts, the target and what is counted.
  static QuestDescription describeStep(const Value& quest, const StepQuery& at);
  // Adds {item or tag, count} entries to `needAll`, each with how much of it is at hand.
  static void describeNeeds(QuestDescription& description, const Value& needs);
  static void describeExp(QuestDescription& description, double exp);  // `exp` and `expText`
};

namespace quests {

std::string getName(const Value& quest);
QuestDescription getDescription(const Value& quest, const StepQuery& at);  // asks the quest's own catalogue

// The graph.
inline const Value& getStepObj(const Value& quest, int stepId) { return quest["stepList"][stepId]; }
inline bool isFinal(const Value& step) { return step["isComplete"] || step["isFailed"]; }
Value getStepObjComplete(const Value& quest);
std::vector<Value> getStepObjNextList(const Value& quest, int stepId);
Value getStepObjNext(const Value& quest, int stepId);
std::vector<Value> getStepObjExtraList(const Value& quest, int stepId);  // the main next step and side tasks
// The query with its step and its next step looked up.
StepQuery resolve(const Value& quest, StepQuery at);

// The way that the survivor has come.
inline int getCurrentStepId(const Value& info) { return info["stepId"].whole(1); }
Value getStepObjLast(const Value& quest, const Value& info, int stepId = 0);
std::vector<int> getHistoryStepList(const Value& quest, const Value& info);
Value getHistoryStepObjNext(const Value& quest, const Value& info, int stepId);
Value getHistoryStepObjLast(const Value& quest, const Value& info, int stepId);

// Items that stand in for others in one run: {replacement, multiplier}.
Value getGenerateItemInfo(const Value& quest, Key itemId, const Value& info);
Value getStepNeed(const Value& quest, const Value& step, const Value& info);
Value getStepEvent(const Value& quest, const Value& step, const Value& info);  // the step with that `need`

// Who gives it, and for what.
Value getBuyEventObj(const Value& quest);
Value getBaseNpc(Key baseId);
Value getNpcObj(const Value& quest, Key baseId);
bool checkNeedNearBase(const Value& quest, Key baseId, int stepId);
Value getPreviewNearBaseId(const Value& quest, Key baseId, int stepId);

// Where the log lists it: "complete", "bar_quest", "daily" or "uncomplete".
Key getCategoryUI(const Value& quest, const Value& info);
std::string getCategoryTextUI(const Value& quest, const Value& info);
Value getCategoryColor(const Value& quest);  // a colour or the name of one
Value getDifficultyColor(const Value& quest);

// Entering a step: these three, in this order.
void setStepObj(const Value& quest, Value info, int stepId);
void removeStepExtraEvent(const Value& quest, const Value& info, int stepId);
// Gives the pending steps their counters, their neighbouring base and their events on the map.
void prepareNextSteps(const Value& quest, Value info);
// The banner "questadd", "questupdate" or "questcomplete"; `more` goes into its `info`.
void announce(Key type, const Value& quest, const Value& info, const Value& more = {});

// Counted conditions: kills, sales, things handed over.
Value getStepInfo(const Value& info, const Value& step);
void updateStep(const Value& info, const QuestNews& news);
bool checkCounters(const Value& info, const Value& step);

// Steps that the player hasn't seen in the log.
bool checkNewStep(const Value& info, int stepId = 0);
void removeNewStep(const Value& quest, Value info, int stepId);

bool checkStepNotice(const Value& quest, const Value& step);
bool checkStepFailed(const Value& quest, const Value& info, const Value& step);  // its time has run out
bool checkComplete(const Value& quest, const Value& info);
inline bool checkCancel(const Value& quest) { return !quest["notCancelQuest"]; }
bool checkDisposable(const Value& quest);

// The reward that the way from a step leads to; and the entries of `rewardList` and `failList` that a number
// names, else the progress record, else the first.
int getRewardId(const Value& quest, const Value& step);
Value getRewardEntry(const Value& quest, const Value& info, int rewardId = 0);
Value getFailEntry(const Value& quest, const Value& info, int failId = 0);

// What the player reads.
std::string getText(const Value& quest, const Value& info);  // as a bar offers it
std::string getHint(const Value& quest);
std::string getStepLocationHint(const Value& quest, const Value& step, const Value& info);
std::string getStepText(const Value& quest, const StepQuery& at);
std::string getStepHint(const Value& quest, const StepQuery& at);

// Where he is sent.
std::vector<Value> getEventLocationList(const Value& quest, const Value& info);
Value getTargetAreaId(const Value& quest, const StepQuery& at);
std::vector<Value> getTargetAreaList(const Value& quest, const StepQuery& at);
std::optional<geometry2::Point> getTargetXY(const Value& quest, const StepQuery& at);
Value getFlagImage(const Value& flagIcon, bool isExtraQuest);  // the usual flag, unless there is an own one
// The ring {least, most} of an `addEventArea`, as the base of the job stretches it.
Value getEventAreaRange(const Value& quest, const Value& info, const Value& entry);

}  // namespace quests

}  // namespace vastel
