#pragma once

#include <functional>
#include <string_view>
#include <vector>

#include "base/registry.h"
#include "base/start_action.h"

namespace engine {
struct Product;
struct Purchase;
}  // namespace engine

namespace vastel {

// What is about to be paid for with real money: a store product, and the good or the running offer that it
// sells. A new name has neither.
struct Sale {
  Value inappObj = {}, obj = {}, offerInfo = {};
};

// The products that the store of this build sells, and the road of a purchase: the store takes the money, the
// master server checks the receipt, the goods are delivered and saved, and only then the store is told. What
// was cut short anywhere on that road comes back at the next start, and is delivered once.
//
// A product is {id, cents, roubles, isOffer, isChangeName, isNotConsumable, productId} and, from the store,
// {localizedPrice, description, productIdentifier, currencyPrice, currencyCode, skuDetails, priceRF}. A
// transaction is {identifier, state, productIdentifier, receipt, signature}.
class Inapp : public Registry {
 public:
  Inapp() : Registry("inapp_new") {}
  ~Inapp() override;

  void initAll();
  void initProducts();
  struct Wait {
    bool isLoading = false;  // the player waits behind the screen "loading"
    StartPause pause = {};
  };
  // Asks the store for its prices. Where there is none, the products are known at once, without prices.
  void loadProducts(const Wait& wait);
  void loadProducts() { loadProducts(Wait()); }
  void loadProductsTest();
  // Takes up the purchases that an earlier run has left unfinished.
  void restoreProducts();
  // Delivers what was found paid while no game was being played.
  void afterGameStart();

  bool hasStore() const;  // false on the desktop; test builds pretend
  bool checkLoad() const { return isLoaded_; }
  bool checkAvilability() const;
  bool checkInappRF() const;             // whether purchases are paid by card
  bool checkOnlineStoreInappRF() const;  // whether the shop points to the one on the web

  Value getProductObj(std::string_view productId) const;  // by its id in the store

  void buyPurchase(const Value& good);
  void buyPurchaseName(const Value& product);  // once paid, `nameNew` of the profile becomes his name
  // Whether a product can be paid for now. Tells the player when that is for lack of a store.
  bool verifyPurchase(const Value& product) const;
  void startPurchase(const Sale& sale);

  // Gives what a checked payment has bought, unless it was given before, and calls once that is on the disk.
  void deliver(const Value& product, const Value& transaction, std::function<void()> whenSaved = {});

 private:
  void askForDetails();
  void takeDetails(const std::vector<engine::Product>& details);
  void stopWaiting();
  void hear(const engine::Purchase& purchase);
  void validate(const engine::Purchase& purchase);

  bool isLoaded_ = false, isRF_ = false, isAvailable_ = false, isGameStarted_ = false;
  Wait wait_;
  engine::Timer waitTimer_, purchaseTimer_, startTimer_;
  std::vector<std::function<void()>> undelivered_;
};

namespace main {
inline Slot<Inapp> inapp;
}

}  // namespace vastel
