#pragma once

#include <optional>
#include <string>
#include <vector>

#include "base/access.h"
#include "base/value.h"

namespace vastel {

class Base;

// A contract as its board draws it.
struct SeasonContractData {
  Key id, baseId, seasonEventId;
  Value obj;  // the job
  Value imageArmorId, dialogPos, portalTemplateId, portalPos;
  bool isComplete = false;
  bool isCurrent = false;  // the first that isn't done
  bool isTake = false;     // the current one, and not in hand
  Value give;              // {item, count}
  Value image, imageBoss, imageAnimData;
  Value runRandomEvent;  // for EventRun::of, while it is in hand and at its first step
};

// A helper who is won by a job and then pays once a day.
struct SeasonDailyData {
  Value entry;  // its row of `dailyDataList`: {image, shadowImage, imageWidth, pos, portalPos, fearPos, …}
  Key id, baseId, seasonEventId;
  int num = 0;
  Value obj;  // the job
  bool isComplete = false, isCurrent = false, isTake = false;
  bool isTakeReward = false;
  Value runRandomEvent;
  Value give;  // {item, count}: what he pays
};

struct SeasonPerkData {
  Value entry;  // its row of `perkDataList`: {id, pos, needEventCurrency, …}
  Key id, baseId, seasonEventId;
  int num = 0;
  Value obj;               // the perk
  bool isCurrent = false;  // the first that he hasn't
  bool isTake = false;     // he can pay for it
};

// What to do next; `num` is 0 in a season without hints.
struct SeasonHint {
  int num = 0;
  std::string text;
  Value need, npcObj, progress;
  Value target, targetLocation;  // ids of places: of the workshop that it names, and its own
};

// How far the survivor is in a season, for screens.
struct SeasonDescription {
  std::optional<std::string> dateEndText, dateEndShortText;
  double expValue = 0, expNext = 0;  // since the present level; from there to the next
  bool isLevelMax = false;
  int contractLevel = 0;
  std::vector<Value> giftDataList;        // {gift, count}
  std::vector<Value> choiceGiftDataList;  // {id, seasonId, giftList= {{gift, count}, …}}
  Value productCraftList;
  Value nextLevelItemList;  // {item, count, weight}; nothing at the last level
  Key imageEventBoss;
  SeasonHint hint;
};

// The days of one year's feast, in seconds since 1970; both ends belong to it.
struct SeasonWindow {
  int year = 0;  // in which it begins; 0 for a season that doesn't come back
  std::optional<double> start, end;
  bool holds(double time) const { return time >= start.value_or(time) && time <= end.value_or(time); }
};

// One season: its record in content/season, and the survivor's progress in it, {id, objId, isRun, exp,
// levelNum, timeQuestUpdate, questAddCount, questGenerateTime, dailyRewardTable, weatherNum,
// giftList, choiceGiftId, choiceGiftList} in the character's `seasonEventList`. It runs for him exactly while
// that exists. A handle that is cheap to copy; that of an unknown id is false, reads as empty and changes
// nothing, and so it is with the progress of a season that has stopped.
class Season {
 public:
  explicit Season(Value record = {}) : record(std::move(record)) {}
  Value record;
  explicit operator bool() const { return static_cast<bool>(record); }
  const Value& operator[](Key field) const { return record[field]; }
  Key id() const { return record["id"]; }

  // ---- Its days (calendar.cpp)

  // The last that had begun by then.
  SeasonWindow getWindow(double time) const;
  // By the server's clock; with `isLocalTime` by the device's while that is unknown.
  bool checkDate(bool isLocalTime = false) const;
  bool checkStart() const;
  bool checkStop() const;                             // also when what runs is left over from an earlier year
  std::optional<std::string> getTimeFromObj() const;  // what is left of it, in words

  // ---- Its course (lifecycle.cpp)

  Value getObjInfo() const;
  void start() const;
  void stop() const;
  // Ends it when its days are over. When the clock goes back into them, all of it is there again.
  void followClock() const;
  void openUI() const;  // what a tap on its button does
  Value getOpenUiData() const;
  void verifyEventAll() const;
  void dailyRewardReset() const;
  Value nextWeatherObj() const;

  // ---- What its screens offer (view.cpp)

  std::optional<SeasonDescription> getDescription() const;  // nothing unless it runs
  // "ui_shop", "ui_minion", "ui_levelup", "ui_item_level", "ui_perks"
  bool checkNeedUI(Key uiId) const;
  bool checkVisibleShop() const;
  bool checkVisibleLevelUp() const;
  // Whether its button is shown.
  struct Warning {
    enum Code { none, cannotStart, isOver } code = none;
    bool isShown = false;
    explicit operator bool() const { return isShown; }
  };
  Warning checkWarningUI() const;
  Value getWarningColorUI() const;
  // The windows that announce it and that tell of its completion.
  bool checkPreviewUI(bool isOnlyOne = false) const;
  bool checkCompleteUI(bool isOnlyOne = false) const;
  void openPreviewUI() const;
  void openCompleteUI() const;
  SeasonHint getHintData() const;
  std::vector<Value> getShopObjList(Key configId = "shopList") const;
  std::vector<Value> getLootboxObjList() const;

  // ---- Levels and their gifts (levels.cpp)

  int getLevel() const;
  double getExp() const;
  const Value& getLevelStepObj(int level) const { return record["levelList"][level]; }
  double getLevelProgress() const;
  void setExp(double expValue) const;
  void addExp(double expValue) const;
  void levelUp() const;
  void levelReset() const;
  Value getAddGiftList(int level) const;           // {gift, count, weight}: those for the survivor's level
  Value getLevelGiftItemList(int levelNum) const;  // {item, count, weight}

  double getGiftQuantity(Key giftId) const;
  void addGiftInfo(Key giftId, double count) const;
  void spendGiftInfo(Key giftId, double count) const;
  std::vector<Value> getGiftDataList() const;
  void takeGift() const;  // opens all that wait of the first kind

  // Offers of which he takes one gift. None of them is empty.
  std::vector<Value> getChoiceGiftList() const;
  void addChoiceGiftList(const Value& giftInfoList) const;
  void spendChoiceGift(const Value& choiceId, int giftPos) const;

  // ---- Contracts, helpers, and the jobs that turn up by themselves (jobs.cpp)

  Base getBaseNpc() const;
  std::vector<Value> getContractObjList() const;
  std::vector<SeasonContractData> getContractDataList() const;
  int getContractLevel() const;  // the furthest that is done or in hand
  bool checkNewContract() const;
  std::vector<Key> getContractItemList() const;  // those of its things that he has

  std::vector<SeasonDailyData> getDailyDataList() const;
  Value getSeasonDailyData(Key questId) const;
  bool checkTakeDailyReward(Key questId) const;
  bool takeDailyReward(Key questId) const;  // whether it was paid

  Value getQuestCategoryAll() const;
  Value getGenerateCategoryList(bool isRandomCategory = false) const;
  bool checkGenerateQuest() const;
  double getQuestAddTime() const;
  std::optional<double> getGenerateQuestTime() const;
  void verifyRemoveQuests() const;
  void generateQuests() const;

  // ---- The artefact and the perks, which outlast it (artefact.cpp)

  int getItemLevel() const;  // 0 without an artefact
  void setItemLevel(int level) const;
  Access checkItemLevelUp() const;
  Value getItemLevelUpNeed() const;  // {{money, amount}}
  bool checkItemLevelMax() const;
  bool itemLevelUp() const;  // whether it was paid for
  void itemLevelDown() const;

  std::vector<SeasonPerkData> getPerkDataList() const;
  Value getSeasonPerkData(Key perkId) const;
  Access checkTakePerk(Key perkId) const;
  bool takePerk(Key perkId) const;  // whether it was paid for

  // Whether the once-only jobs that are marked as done were done in this year's feast.
  bool isOfThisYear(double time) const;

 private:
  // Whether the action record in that field passes; one that isn't there does.
  bool passes(Key field) const;
  void beginYear() const;
  void refresh(double time) const;
  void putAside() const;
  void bringBack(const Value& left) const;
  std::vector<Value> getGeneratedInfoList() const;
  int getPlacesLeft() const;
};

}  // namespace vastel
