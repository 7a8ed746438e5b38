#pragma once

#include <string_view>

#include "base/slot.h"
#include "base/value.h"

namespace vastel {

// Reports what the player buys and how long he plays. Like all usage events these go no further than the log,
// and only after he has accepted the terms and has a number; the desktop has no such service and drops them.
// A store product is {id, currencyPrice, currencyCode}, a transaction {identifier}.
class Analytics {
 public:
  Analytics();
  Value config;  // which battles and events the tracker hears of

  bool checkGDPR() const;  // whether he lets himself be tracked
  void logEvent(std::string_view name, Value parameters) const;

  void sessionStart(double start, double end, double duration) const;
  void shopBuyCaps(const Value& entry, bool isFree) const;
  // The reward is {id, quantity}, or with `isReplaceItem` its `replaceItemInfo`.
  void shopBuyLootbox2(const Value& box, const Value& buyEvent, const Value& reward) const;
  void shopBuyReal(const Value& entry, const Value& product, const Value& transaction) const;
  void shopBuyRealSpecial(const Value& entry, const Value& product, const Value& transaction) const;
  void shopBuyOffer(const Value& offerInfo, const Value& product, const Value& transaction) const;
  void shopBuyChangeName(const Value& product, const Value& transaction) const;
  void offerComplete(const Value& offer, const Value& offerInfo, const Value& transaction) const;
  void casinoBuy(const Value& buyInfo) const;  // {base_id, currency_quantity}
  void resetBaseNpc(const Value& info) const;  // {base_id, refresh_price}
  void buyCancelPerk(Key perkId, const Value& costList) const;
  void buyRefreshPerks(const Value& costList) const;

  // For the trackers: whether anything may be reported, the fields that every event gets, the fields of a
  // session, and the way out.
  static bool mayReport();
  static Value addPayload(Value parameters);
  static Value sessionFields(double start, double end, double duration);
  static void send(const char* service, std::string_view name, const Value& parameters);

 private:
  void logCaps(const char* type, const char* purchase, const Value& product, const Value& price) const;
};

namespace main {
inline Slot<Analytics> analytics;
}

}  // namespace vastel
