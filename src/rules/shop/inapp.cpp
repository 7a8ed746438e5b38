/*
 * Sells products for real money through the store, by card, or by pretence in test and Windows
 * builds. The start actions make the object, fill its table, listen to the store, ask for prices
 * and then restore open purchases, each step leaning on the one before. A purchase reported by the
 * store goes through hear, validate and deliver, and is closed at the store only once the ledger
 * holds it and the game is saved. Deliveries that arrive before the game has started wait in a
 * queue that afterGameStart empties.
 */
#include "rules/shop/inapp.h"

#include "base/constants.h"
#include "base/content.h"
#include "base/converter.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/log.h"
#include "engine/services.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/shop/ledger.h"
#include "rules/shop/offer.h"
#include "rules/shop/shop.h"
#include "rules/shop/yookassa.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

using State = engine::Purchase::State;

constexpr double kDetailsWait = 3000, kHuaweiWait = 4000, kPretendedGood = 5000, kPretendedOther = 1000;
constexpr const char* kNoPrice = "—";

engine::Store& store() { return *engine::services().store; }
bool isPretended() { return TEST_BUILD || WINDOWS; }
bool isHuawei() { return HUAWEI && !RUSTORE && !IOS; }
void closeLoading() { main::interface->close("loading"); }

// Apple gives a restored purchase a new id each time; it is known by that of its payment.
Value transactionOf(const engine::Purchase& purchase) {
  const bool isRestored = purchase.state == State::restored, isRenamed = IOS && isRestored;
  return Value::record({{"identifier", isRenamed ? purchase.originalId : purchase.id},
                        {"state", isRestored ? "restored" : "purchased"},
                        {"productIdentifier", purchase.productId},
                        {"receipt", isRenamed ? purchase.originalReceipt : purchase.receipt},
                        {"signature", purchase.signature}});
}

// Apple finishes a purchase and Huawei consumes it. The others finish it, report that, and then consume it.
void closeAtStore(const engine::Purchase& purchase, const Value& product, bool isRepeated) {
  if (isHuawei()) {
    if (!product["isNotConsumable"]) store().consume(purchase);
  } else if (isRepeated && !IOS) {
    // This one was delivered on an earlier pass, so it is consumed directly. A first one is
    // finished instead, and the store's `finished` report then makes hear() consume it.
    store().consume(purchase);
  } else {
    store().finish(purchase);
  }
}

}  // namespace

Inapp::~Inapp() {
  // The callbacks of these timers can hold `this`, so none may fire once the object is gone.
  for (engine::Timer* timer : {&waitTimer_, &purchaseTimer_, &startTimer_}) timer->cancel();
}

// ---- Products and their prices

void Inapp::initAll() {
  for (Value product : content("shop/inapp_list").copy().items()) {
    // The id under which the store knows the product may differ from our own. The table stays
    // keyed by `id`, and `productId` falls back to it where the content names no other.
    const Value storeId = product[HUAWEI ? Key("huaweiId") : IOS ? Key("iosFreeId") : Key("id")];
    init(product.set("productId", storeId ? storeId : product["id"]));
  }
}

void Inapp::initProducts() {
  store().start([](const engine::Purchase& purchase) {
    // The store keeps this callback for the whole run, so it looks up the slot anew instead of
    // holding `this`.
    if (main::inapp) main::inapp->hear(purchase);
  });
}

bool Inapp::hasStore() const { return isPretended() || store().isAvailable(); }
bool Inapp::checkAvilability() const { return !RUSTORE || isPretended() || isAvailable_; }
bool Inapp::checkInappRF() const { return ANDROID && !HUAWEI && !GOOGLE_PC && (isRF_ || IS_YOOKASSA_TEST); }
bool Inapp::checkOnlineStoreInappRF() const { return IOS && isRF_; }

Value Inapp::getProductObj(std::string_view productId) const {
  for (const auto& [key, product] : table)
    if (product["productId"].text() == productId) return product;
  return {};
}

void Inapp::loadProducts(const Wait& wait) {
  if (isLoaded_) return;
  if (!store().isAvailable()) {
    // Without a store the products still count as loaded, each priced with a dash, so nobody waits
    // for an answer that can't come.
    std::vector<engine::Product> unpriced;
    for (const auto& [key, product] : table)
      unpriced.push_back({.id = product["productId"].str(), .price = kNoPrice});
    return takeDetails(unpriced);
  }
  askForDetails();
  if (!wait.isLoading) return;
  // Ends an earlier wait first; otherwise its pause would be overwritten below without being
  // lifted.
  stopWaiting();
  wait_ = wait;
  main::interface->open("loading");
  // The timer ends the wait after 3000, well within the 6000 given to the pause. Prices that
  // arrive later are still taken.
  wait_.pause.hold(2 * kDetailsWait);
  waitTimer_ = engine::after(kDetailsWait, [this] { stopWaiting(); });
}

// RuStore first has to say that it serves this player.
void Inapp::askForDetails() {
  if (!checkAvilability())
    return store().askAvailability([](bool isServed) {
      // A refusal leaves the products unloaded; a waiting screen is then closed by the timer of
      // loadProducts.
      if (!main::inapp || !isServed) return;
      main::inapp->isAvailable_ = true;
      main::inapp->askForDetails();
    });
  std::vector<std::string> ids;
  for (const auto& [key, product] : table) ids.push_back(product["productId"].str());
  store().loadProducts(std::move(ids), [](const std::vector<engine::Product>& details) {
    // An empty answer is passed over, so isLoaded_ stays false and a later loadProducts asks
    // again.
    if (main::inapp && !details.empty()) main::inapp->takeDetails(details);
  });
}

void Inapp::loadProductsTest() {
  if (HUAWEI)
    return takeDetails(
        {{.id = get("caps1", "productId").str(), .title = "desc", .price = "10 руб.", .amount = 100}});
  std::vector<engine::Product> details;
  for (const auto& [key, product] : table)
    details.push_back({.id = product["productId"].str(),
                       .title = "50 % test",
                       .price = "$ " + product["objNum"].str() + ".00",
                       .amount = product["objNum"].number()});
  takeDetails(details);
}

void Inapp::takeDetails(const std::vector<engine::Product>& details) {
  isLoaded_ = true;
  for (const engine::Product& detail : details) {
    Value product = getProductObj(detail.id);
    if (!product) continue;
    product.set("description", detail.title)
        .set("localizedPrice", detail.price)
        .set("productIdentifier", detail.id)
        .set("currencyPrice", detail.amount)
        .set("currencyCode", detail.currency);
    // ShopGoods::getPriceText shows this text before any price of the record itself.
    if (Value good = main::shop->getObjByInappId(product["id"])) good.set("priceText", detail.price);
    // On these two stores the currency is not looked at, so isRF_ stays false and no `priceRF` is
    // set.
    if (HUAWEI || RUSTORE) continue;
    if (!detail.details.empty()) product.set("skuDetails", detail.details);
    const bool isRoubles = detail.currency == "RUB";
    // One product in roubles is enough, and a later one in another currency doesn't take it back.
    isRF_ |= isRoubles || IS_YOOKASSA_TEST;
    if (isRoubles)
      product.set("priceRF", converter::getPriceToYookassa(Value::record({{"price", detail.price}})));
  }
  stopWaiting();
}

void Inapp::stopWaiting() {
  waitTimer_.cancel();
  if (wait_.isLoading) closeLoading();
  // wait_ is emptied before the pause is lifted, so a second call, from the timer or from a late
  // answer, closes no screen.
  std::exchange(wait_, Wait()).pause.lift();
}

// ---- Paying

bool Inapp::verifyPurchase(const Value& product) const {
  // With a store the refusal is silent: the product is unknown, the prices have not come, or the
  // player is not signed in.
  if (hasStore()) return product && isLoaded_ && main::multiplayer->hero.IsAuthorized();
  main::interface->tell(tr("shop"), tr("noStore"));
  return false;
}

void Inapp::buyPurchase(const Value& good) {
  const Value product = table[good["inappId"]];
  if (good["inappId"] && verifyPurchase(product)) startPurchase({.inappObj = product, .obj = good});
}

void Inapp::buyPurchaseName(const Value& product) {
  if (verifyPurchase(product)) startPurchase({.inappObj = product});
}

void Inapp::startPurchase(const Sale& sale) {
  const Value product = sale.inappObj;
  main::cache->edit("buyPurchaseId", product["id"]);
  main::interface->open("loading");
  // A new purchase drops the timer of the last one, so a pretended purchase that is still waiting
  // is not delivered.
  purchaseTimer_.cancel();
  if (isPretended()) {
    // The pretended payment has an empty transaction. The ledger never counts that as delivered,
    // so the same product can be bought this way again and again.
    purchaseTimer_ = engine::after(sale.obj ? kPretendedGood : kPretendedOther, [this, product] {
      closeLoading();
      deliver(product, {});
    });
  } else if (checkInappRF()) {
    main::shop->openInappRF(sale.obj, product, sale.offerInfo);
  } else {
    // Huawei's loading screen goes after 4 seconds even if the store has said nothing by then.
    if (isHuawei()) purchaseTimer_ = engine::after(kHuaweiWait, closeLoading);
    store().buy(product["productId"].str());
  }
}

void Inapp::restoreProducts() {
  if (!main::multiplayer->hero.IsAuthorized()) return;
  store().restore();
  main::yookassa->restorePayments();
}

void Inapp::hear(const engine::Purchase& purchase) {
  switch (purchase.state) {
    case State::purchased:
    case State::restored:
      return validate(purchase);
    case State::finished:
      // Second half of closeAtStore: the store confirms the finish, and consuming lets the product
      // be bought again. Unknown products are left alone.
      if (!IOS && getProductObj(purchase.productId)) store().consume(purchase);
      return;
    case State::cancelled:
    case State::failed:
      if (!isHuawei()) store().finish(purchase);
      return closeLoading();
  }
}

// What is refused, or cannot be checked now, stays open at the store and comes back at the next start.
void Inapp::validate(const engine::Purchase& purchase) {
  const Value product = getProductObj(purchase.productId), transaction = transactionOf(purchase);
  if (!product) {
    engine::log("The store reports a purchase of the unknown product " + purchase.productId + ".");
    return closeLoading();
  }
  // The offer learns of the payment before the server has answered, but not for a purchase that is
  // already delivered.
  if (product["isOffer"] && !ledger::isDelivered(transaction)) main::offer->notePaid(product, transaction);
  const auto done = [purchase, product, transaction](const Value& reply) {
    closeLoading();
    // Without an order in the reply nothing is delivered and nothing is closed at the store.
    if (!MasterPurchaseController::isOrder(reply)) return;
    // Has to be read before deliver(), which can put this very transaction into the ledger; read
    // later, a first purchase would look repeated and skip the finish.
    const bool isRepeated = ledger::isDelivered(transaction);
    main::inapp->deliver(product, transaction,
                         [purchase, product, isRepeated] { closeAtStore(purchase, product, isRepeated); });
  };
  const MasterPurchaseController& server = main::masterServer->purchases;
  if (isHuawei())
    server.validateHuawei(purchase.receipt, done);
  else
    server.validate(purchase.productId, transaction["identifier"].text(), transaction["receipt"].text(),
                    done);
}

// ---- Delivering

void Inapp::deliver(const Value& product, const Value& transaction, std::function<void()> whenSaved) {
  // The queued call runs deliver() from the top, so whether the transaction was delivered is asked
  // again at that time, not now.
  if (!isGameStarted_)
    return undelivered_.push_back(
        [this, product, transaction, whenSaved] { deliver(product, transaction, whenSaved); });
  if (!ledger::isDelivered(transaction)) {
    if (product["isOffer"])
      main::offer->afterPurchase(product, transaction);
    else if (product["isChangeName"])
      main::shop->afterPurchaseChangeName(product, transaction);
    else
      main::shop->afterPurchase(product, transaction);
  }
  // Reached for repeated purchases too: if the save failed last time, the goods are not given
  // again, but the save is tried once more. Until it succeeds the store is not told.
  if (whenSaved && ledger::isDelivered(transaction) && ledger::save()) whenSaved();
}

void Inapp::afterGameStart() {
  // Set before the queue runs, or each delivery would only queue itself again.
  isGameStarted_ = true;
  if (undelivered_.empty()) return;
  startTimer_.cancel();
  // The deliveries run from a timer, after the caller has returned. The list is swapped out first,
  // so none of them can run twice.
  startTimer_ = engine::after(0, [this] {
    for (const auto& delivery : std::exchange(undelivered_, {})) delivery();
  });
}

static const StartAction inappMade("40%", "inapp", [](StartPause) { main::inapp.make(); });
static const StartAction inappFilled("45%", "inapp.initAll", [](StartPause) { main::inapp->initAll(); });
static const StartAction inappStarted("56%", "inapp.initProducts",
                                      [](StartPause) { main::inapp->initProducts(); });
static const StartAction priced("86%", "inapp.loadProducts", [](StartPause pause) {
  isPretended() ? main::inapp->loadProductsTest() : main::inapp->loadProducts({true, pause});
});
// Comes after initProducts, since restored purchases are reported to the listener set there.
static const StartAction restored("93%", "inapp.restoreProducts",
                                  [](StartPause) { main::inapp->restoreProducts(); });

}  // namespace vastel
