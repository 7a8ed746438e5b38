#pragma once

#include <array>
#include <string>
#include <string_view>

#include "base/slot.h"
#include "base/value.h"

// The attribution service and the tracker of the phones. What holds for main::analytics holds for them: log
// only, after consent, and nothing on the desktop. Their operations can always be called. A build that has
// the real services gives them `attributionKey`, `appStoreId` and `trackerKey` in server.json.
namespace vastel {

// The events that both hear of:
//   for (const EventTracker* tracker : trackers()) tracker->questStep(id, 3);
class EventTracker {
 public:
  virtual ~EventTracker() = default;
  virtual void logEvent(std::string_view name, Value parameters) const = 0;

  void sessionStart(double start, double end, double duration) const;
  void enterToArea(const Value& areaId) const;
  void logGamePurchase(const Value& purchaseId, bool isFree = false) const;
  void levelUp(int level) const;
  void rewardAd(Key source) const;
  void eventTutorial(const Value& stepId) const;
  void questStep(Key questId, int step) const;
  void logSeasonGiftCurrency(const Value& money) const;  // {id, value}
  void logSeasonItemLevelUp(const Value& season, int level) const;
  void logSeasonPerk(const Value& season, const Value& perk) const;
};

class Appsflyer final : public EventTracker {
 public:
  void init() const;
  Value getAppsFlyerUID() const;
  void logEvent(std::string_view name, Value parameters) const override;
  void logPurchase(const Value& product, const Value& transaction) const;
};

class MyTracker final : public EventTracker {
 public:
  void init() const;
  Value getInstanceId() const;
  void forceSendAllEvents() const;  // those that the service holds back
  void logEvent(std::string_view name, Value parameters) const override;
  void logPurchase(const Value& purchaseId, const Value& product, const Value& transaction,
                   const Value& type = {}) const;
  void levelUp10Stats() const;
  void death(Key source = {}) const;
  void offerStart(const Value& offerId) const;
  // Those battles and events that the `config` of main::analytics names by tag. The responses are what the
  // event has given and taken, {give, need}, which the caller then forgets.
  void afterBattle(const Value& enemyObj, bool isWin) const;
  void afterEventComplete(const Value& eventObj, const Value& responses) const;

  // The links by which the game was installed, started, or opened while it runs go to main::game.
  void setAttributionListener() const;
  std::string getIntent() const;  // what has started it; empty when that was no link
  void startAppDeeplink() const;
  void handleDeeplink(std::string_view link) const;
};

// Whether iOS lets the game track the player.
class Att {
 public:
  void init();  // asks him, if he has never answered
  bool checkStatus() const { return status_ == "authorized"; }
  Value getStatusId() const;  // 0 to 3; nothing before init

 private:
  std::string status_;
};

// What advertisers know the device by. Huawei's phones and the desktop have no such thing.
class AdvertisingId {
 public:
  Value getId() const;  // nothing unless the player lets himself be tracked
};

namespace main {
inline Slot<AdvertisingId> advertisingId;
inline Slot<Appsflyer> appsflyer;
inline Slot<MyTracker> myTracker;
inline Slot<Att> att;
}  // namespace main

inline std::array<const EventTracker*, 2> trackers() {
  return {main::appsflyer.get(), main::myTracker.get()};
}

}  // namespace vastel
