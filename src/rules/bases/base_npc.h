#pragma once

#include <string>
#include <vector>

#include "base/access.h"
#include "base/presentation.h"
#include "base/registry.h"
#include "services/config/config.h"

namespace vastel {

// What a base shows of itself.
struct BaseDescription {
  std::string name, repText, repProgress;  // "120/300"
  int questCount = 0, questLimit = 0;
};

// A door on the square of a base: "bar_quest", "people", "nurse", "trader", "buyer", "train",
// "wheel_of_fortune" or "workshop", with the record of its service. A workshop has its own picture and label.
struct BaseService {
  Key buttonId;
  Value obj = {};
  Key image = {};
  std::string text = {};
};
// Somebody who can be talked to there.
struct BasePerson {
  Key id;
  Value obj;
  bool isQuest = false;
};
// Something to talk about with him: a random event, and its instance if one waits here.
struct Conversation {
  Key id;
  Value questId, info;
  std::string questName;
};
struct BaseOrder {
  Key sortId = {};  // "id"; of people also "name"
  bool isDesc = false;
};
// Whether fresh supplies can be paid for.
struct RenewalAccess : Access {
  enum Code { none, noCaps, noServer } code = none;
};

// One settlement: its record in content/bases, and what the survivor's record keeps of it in `baseNpcTable`.
// A handle that is cheap to copy; that of an unknown id is false, reads as empty and changes nothing.
class Base {
 public:
  explicit Base(Value record = {}) : record(std::move(record)) {}
  Value record;
  explicit operator bool() const { return static_cast<bool>(record); }
  const Value& operator[](Key field) const { return record[field]; }
  Key id() const { return record["id"]; }

  // What is saved: {id, questList, questSlotList, rep, npcRepTable, resetCount, timeTrader, timeBuyer}.
  Value getObjInfo() const;  // nothing before the first visit
  Value makeObjInfo() const;
  BaseDescription getDescription() const;

  // A name that has been earned here never falls below the level that it has reached.
  double getReputation() const;
  void setReputation(double value) const;
  void addReputation(double change) const;
  const Value& getReputationList() const;
  int getReputationLevel() const;  // from 1
  double getLevelRep(int level) const;
  std::string getReputationText(int level = 0) const;  // of the present level, unless one is given
  // The same with one of its people.
  double getNpcRep(Key npcId) const;
  void setNpcRep(Key npcId, double value) const;
  void addNpcRep(Key npcId, double change) const;
  int getNpcRepLevel(Key npcId) const;  // 0 below the first threshold

  // Its money, and what one piece of that is worth.
  Key getCurrencyId() const;
  double getCurrencyWorth() const;

  const Value& getAreaObj() const;
  double getDistanceBetweenBase(const Base& other) const;  // in km; 0 unless both have a place
  std::vector<Key> getNearBaseList() const;                // those that the survivor's level allows
  std::optional<PicturePath> getImagePath() const;

  // Who runs a service: `field` is "barNpcId", "traderNpcId", "buyerNpcId", "workshopNpcId", "nurseNpcId" or
  // "trainmanNpcId".
  Value getServiceNpcObj(Key field) const;
  // Who plays an NPC here (he himself, if nobody else does), and whom he plays.
  Key getRedirectNpcId(Key npcId) const;
  Key getUnredirectNpcId(Key npcId) const;

  // The records of its services.
  std::vector<Value> getTraderObjList() const;
  std::vector<Value> getBuyerObjList() const;
  std::vector<Value> getWorkshopObjList() const;  // those that are open
  std::vector<Value> getNurseObjList() const;
  std::vector<Value> getTrainObjList() const;
  std::vector<Value> getWheelOfFortuneList() const;
  std::vector<BaseService> getServiceList() const;

  // Its people.
  std::vector<BasePerson> getNpcInfoList(const BaseOrder& order = {}) const;
  std::vector<Key> getNpcQuestList() const;  // who has something for the survivor
  std::vector<Conversation> getEventInfoList(Key npcId = {}, const BaseOrder& order = {}) const;

  // Goods and money come in four times a day by the server's clock, or at once for caps.
  void updateTraderList() const;
  void updateBuyerList() const;
  void updateWorkshopList() const;
  double getRestockTimeLeft() const;
  double getRestockProgress() const;
  double getResetPrice() const;
  RenewalAccess checkReset() const;
  void reset() const;
  Value getResetAnalyticsData() const;
};

// Which bases, and in which order.
struct BaseFilter {
  Value tagList = {};              // at least one of them
  bool notTeleportTarget = false;  // leaves out those to which nobody is sent
  Key sortId = {};                 // "distance" from the survivor, or a field of the records
  bool isDesc = false;
};

// The settlements of the country, where the survivor takes jobs, trades, is mended and takes the train.
class BaseNpc : public Registry {
 public:
  BaseNpc();
  ConfigPart config;  // prices, times and limits of all bases

  void initAll();
  Value init(Value record) override;

  Base getBase(Key id) const { return Base(table[id]); }
  std::vector<Base> getBaseList(const BaseFilter& filter = {}) const;
  Base getNearest() const;
  Base getTeleportTarget() const;  // the nearest one to which the survivor can be sent
  std::vector<Key> getTagList() const;
  bool checkAccessArea(const Value& place) const;  // whether a base stands there
  bool checkCurrency(Key itemId) const;            // whether bases or seasons pay in that

  // Sends the survivor there, with all that lies around him.
  void teleportCampToBase(Key areaId) const;

  // Whether boards and stocks may move on: the server has told its time and still answers.
  static bool checkUpdateBase();
  // What a visit brings up to date; and the visit, with its screen.
  void updateObj(const Base& base) const;
  void open(Key id) const;
};

namespace main {
inline Slot<BaseNpc> baseNpc;
}

}  // namespace vastel
