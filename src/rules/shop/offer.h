#pragma once

#include <map>
#include <string_view>
#include <vector>

#include "base/registry.h"
#include "rules/shop/offer_bundle.h"

namespace vastel {

namespace battle {
struct EnemyGroup;
}

// Which of the offers that a game holds.
struct OfferSearch {
  Key category = {};  // "main" or "generate"
  Key offerId = {};
  bool isRun = false, isImportant = false, notImportant = false;
};

// Personal offers: bundles that are sold for one product of the store, for a limited time. Its table holds
// those that are written down (content/shop/offer_list.lua), which something in the game starts; others are
// put together for the player. A game holds each as an `info` in the character's `offerList`: {id, objId,
// tierId, category, inappId, itemList, discount, duration, delay, isRun, …}. Few run at once and the others
// wait their turn. Times are seconds of the device's clock.
class Offers : public Registry {
 public:
  Offers();
  Value config;  // content/shop/offer_config.lua
  OfferTiers tier;
  OfferItems item;

  // ---- Starting and ending (offer.cpp)

  void initAll();
  // Whether an offer may start now; with `notHaveObj`, only when the game doesn't hold it yet.
  bool checkAvailable(const Value& offer, bool notHaveObj = false) const;
  void add(const Value& offer);
  double getWaitingTime(const Value& offer) const;  // until a place would be free for it

  std::vector<Value> getHaveInfoList(const OfferSearch& search = {}) const;
  bool checkOfferInfo(const Value& info) const;  // whether the game still holds it

  void tick10() override;
  void skipAll(double seconds);
  void complete(Value info, bool isBuyed = false, const Value& transaction = {});
  // Drops those that the game no longer knows.
  void verifyAll();

  // ---- What starts them (offer_triggers.cpp)

  void afterLevelUp(int level);
  void afterInapp();
  void afterBattle(const battle::EnemyGroup& group);
  void afterDeathInBattle();
  void afterNewSession();
  void afterQuestStep(const Value& questInfo);
  void afterRandomEvent(const Value& instance);
  // Starts one that suits the player's price tier and what he lacks.
  void runGenerateObj(std::string_view trigger);

  // ---- Showing and selling (offer_sale.cpp)

  // Those that can be seen, each {id, objId, obj, info, isOffer}; 0 is no limit.
  Value getHaveOfferDataList(int limit = 0);
  double getDuration(const Value& offer) const;  // what is left of an entry's `obj`
  Value getProduct(const Value& info) const;
  // Over the free map, an offer that wants to may show its card, once in a run.
  void verifyOpenUI();
  void openOfferUI(const Value& offer, Value info) const;  // its card was opened

  // The source is where the player came from: "popup", "button" or "shop". Until it is delivered, a copy of
  // what he is buying stays in the profile's `offerPurchaseList`, whatever becomes of the offer or the game.
  void buyPurchase(const Value& info, std::string_view purchaseSource);
  // Ties that copy to its payment, so that the next purchase of the same product leaves it alone.
  void notePaid(const Value& product, const Value& transaction);
  void afterPurchase(const Value& product, const Value& transaction);

 private:
  Value firstAvailable(const Value& offerIds) const;
  Value newInfoObj(const Value& offer, const Value& tierObj, Key category) const;
  void run(Value info, bool isRun) const;
  void startWaiting() const;
  void reportPurchase(const Value& info, const Value& transaction) const;
  void afterTick();
  bool checkGenerateLimit() const;
  bool addFirstOf(const Value& rule);
  Value getOfferObj(const Value& info);

  std::map<Key, Value> generated_;  // the records of those that were put together, by the id of their info
};

namespace main {
inline Slot<Offers> offer;
}

}  // namespace vastel
