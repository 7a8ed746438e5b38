#pragma once

#include <string>
#include <vector>

#include "base/access.h"
#include "rules/quests/class_quest.h"

namespace vastel {

// Which jobs may be offered. Each field that is given leaves out those that differ in it.
struct OfferFilter {
  Key baseId = {};
  Value category = {}, categoryList = {};
  bool notCheck = false;  // only the language and the barred bases count
};
// Which of those that the survivor holds.
struct HeldFilter {
  Value questId = {}, baseId = {}, category = {}, categoryList = {};
  Value tagList = {};  // at least one of them
  bool isFailAfterDeath = false, isArrowMap = false;
};
// A job to be taken, and on what terms.
struct JobStart {
  Key id = {};
  Key baseId = {}, seasonId = {};
  int stepId = 0;  // else the first
  Value nearBaseId = {}, generateItemTable = {}, timeAdd = {};
};
// What a new progress record is made for.
struct JobTerms {
  Key baseId = {};
  int level = 1;
  bool notUniqueId = false;  // an offer on a board, which bears the id of its job
  Value timeAdd = {}, generateItemTable = {};
};
struct JobEnding {
  bool isFailed = false, isNotice = false;
  Value rewardId = {}, failId = {};
};
// A result as screens show it.
struct RewardDescription {
  std::string questName;
  Value giveAll;  // {item, count}: reputation, experience, that of seasons, money, things
};

// The jobs that bars hand out, and a few that come by other ways. Their progress records stand in the
// character's `barQuestList`, each under a running number, and leave it when the job ends and is paid.
//
// A result is {id, questId, baseId, exp, rep, addNpcRep, itemList, need, addCurrency, needCurrency,
// addSeasonExp, give, isFailed}: an entry of a job's `rewardList` or `failList`, worked out for one run.
class BarQuest : public ClassQuest {
 public:
  BarQuest();
  Value config;  // what jobs pay

  void initAll();
  Value init(Value quest) override;

  // Offers.
  bool checkOffer(const Value& quest, const OfferFilter& filter) const;
  std::vector<Value> getOfferList(const OfferFilter& filter) const;  // in the order of the lists
  bool checkObjList(
      const Value& filter) const override;  // {obj or id, baseObj, category, categoryList, notCheck}
  Value newInfoObj(const Value& quest, const JobTerms& terms) const;  // not yet held

  // Those in hand.
  Value getQuestInfo(const Value& id) const;
  bool checkHaveObj(const Value& info, const HeldFilter& filter) const;
  std::vector<Value> getHaveInfoList(const HeldFilter& filter = {}) const;
  Value getFirstInfo(Key questId) const;
  QuestDescription getDescription(const Value& quest, const StepQuery& at) const override;

  // The course of one.
  void addQuest(const JobStart& start);
  Access checkStep(const Value& quest, const Value& step, const Value& info = {}) const;
  void setStep(const Value& info, const Value& step, bool isAdd = false);
  void raiseStep(Key questId, int stepId);  // of the first one held, if it isn't further yet
  void updateStepList(const QuestNews& news);
  void verifyAll();
  void complete(Value info, const JobEnding& ending = {});
  void cancel(const Value& info) { complete(info, {.isFailed = true}); }
  void afterDeath();

  // Dropping them unpaid, with the events and places that were made for them.
  void remove(const Value& info);
  void removeFull(Key questId, const Value& info = {});  // else the first one held
  void removeFullAll(const Value& notRemoveList = {});
  void removeObjAll(Key questId);
  void removeComponentAll(const Value& info) const;  // only the events and places

  // Results. Without a progress record they are what the job would pay now, and at no base.
  Value getDecodeReward(const Value& quest, const Value& info, const Value& entry) const;
  Value getRewardInfo(const Value& quest, const Value& info, int rewardId = 0) const;
  Value getFailInfo(const Value& quest, const Value& info, int failId = 0) const;
  RewardDescription getRewardInfoDesc(const Value& result) const;
  void takeReward(const Value& result) const;
  bool checkTakeReward() const;  // whether an old save still holds unpaid ones

  // For writers: takes the texts of jobs and their events from the documents folder, and writes them out as
  // lists. Says why not when a document is missing or malformed; then nothing has changed.
  Access importObjList();

 private:
  void verify(const Value& info);
  void takePendingRewards() const;
  double getGeneratedWorth(const Value& entry, const Value& info, double minutes, int level) const;
};

namespace main {
inline Slot<BarQuest> barQuest;
}

}  // namespace vastel
