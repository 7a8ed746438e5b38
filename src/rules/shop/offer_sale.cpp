/*
 * Turns the offers a player holds into panels for the screens, and carries a purchase from the
 * request to the goods. buyPurchase puts a copy of the offer into the profile's
 * `offerPurchaseList` and saves before the store is started; notePaid ties a transaction to that
 * entry; afterPurchase takes the entry out, hands over the goods, saves and opens the mail page.
 * The steps meet in findPurchase, which matches by product and transaction, not by offer.
 */
#include <algorithm>

#include "base/helpers.h"
#include "base/presentation.h"
#include "rules/account/analytics.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/items/inventory.h"
#include "rules/shop/inapp.h"
#include "rules/shop/ledger.h"
#include "rules/shop/mail.h"
#include "rules/shop/offer.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"

// Offers on the screens, and their purchase.
namespace vastel {

namespace {

// Each {info, purchaseSource, identifier}; the last once it is paid.
Value purchases() { return main::profile->table.sub("offerPurchaseList"); }

// The position of what a payment is for: what is tied to it, else what is not paid yet, else any of its
// product.
int findPurchase(const Value& product, const Value& transaction) {
  // Positions count from 1, so 0 means that no entry is for this product. Rank 3 is the same
  // identifier, 2 an entry that has none yet, 1 an entry tied to another transaction.
  int best = 0, bestRank = 0, position = 0;
  for (const Value& purchase : purchases().items()) {
    ++position;
    if (purchase.get("info", "inappId") != product["id"]) continue;
    const int rank = purchase["identifier"] == transaction["identifier"] ? 3
                     : !purchase["identifier"]                           ? 2
                                                                         : 1;
    // Strictly greater, so among entries of equal rank the earliest in the list wins.
    if (rank > bestRank) best = position, bestRank = rank;
  }
  return best;
}

// The offer itself while this game holds it. Games count their offers apart, so the id alone says nothing.
Value heldLike(const Value& copy) {
  for (const Value& info : main::offer->getHaveInfoList({.offerId = copy["objId"]}))
    if (info["id"] == copy["id"] && info["timeAdd"] == copy["timeAdd"]) return info;
  return {};
}

// Caps are credited to the profile directly, whatever `notAddMail` says; that flag only decides
// between inventory and mail for the other goods. In an entry, 1 is the item and 2 the quantity.
void reward(const Value& info) {
  for (const Value& entry : info["itemList"].items()) {
    const Value goods = Value::list({entry[1], entry[2]});
    if (entry[1] == Value("caps"))
      main::profile->addCaps(entry[2].number());
    else if (info["notAddMail"])
      main::inventory->addItemInfo(goods);
    else
      main::mail->addItemInfo({.item = goods, .category = "offer"});
  }
}

double capsOf(const Value& info) {
  const Value& goods = info["itemList"];
  return goods[indexOfList(goods, 1, "caps")][2].number();
}

}  // namespace

// ---- Showing

// One that was put together has the pictures of its tier.
Value Offers::getOfferObj(const Value& info) {
  if (const Value& written = table[info["objId"]]) return written;
  // Built once for an info id and kept in `generated_`; later calls return the same record and do
  // not pick up fields set on the info afterwards.
  Value& made = generated_[info["id"]];
  if (made) return made;
  made = info.copy();
  for (const Key field : {"imageFile", "maskFile", "iconFile"})
    made.set(field, tier.table[info["tierId"]][field]);
  addAttributes(made.set("bgImageFile", made["imageFile"]));
  return made;
}

Value Offers::getHaveOfferDataList(int limit) {
  Value visible = Value::table();
  if (!main::inapp->checkLoad()) return visible;
  for (const Value& info : getHaveInfoList({.isRun = true})) {
    // An offer that still has a delay is left out. A limit of 0 means no limit; with 2, a third
    // offer is passed over.
    if (info["delay"].number() > 0 || (limit > 0 && visible.length() == limit)) continue;
    const Value offer = getOfferObj(info);
    // Both ids come from the offer record, not from the info: verifyOpenUI looks for `id` in
    // `openOfferUITable`, where openOfferUI writes its mark under the offer's id.
    visible.push(Value::record(
        {{"id", offer["id"]}, {"objId", offer["id"]}, {"obj", offer}, {"info", info}, {"isOffer", true}}));
  }
  return visible;
}

// The offer's own duration is only the fallback. A held info that matches by `id` or by `objId`
// replaces it with its own, and the last match counts.
double Offers::getDuration(const Value& offer) const {
  double left = offer["duration"].number();
  for (const Value& info : getHaveInfoList())
    if (info["id"] == offer["id"] || info["objId"] == offer["id"]) left = info["duration"].number(left);
  return std::max(left, 0.0);
}

Value Offers::getProduct(const Value& info) const {
  return main::inapp->table[info["inappId"] ? info["inappId"] : tier.table[info["tierId"]]["inappId"]];
}

// Nobody is stopped for what cannot be bought here, or in the middle of a lesson.
void Offers::verifyOpenUI() {
  if (!main::inapp->hasStore() || main::character->get("tutorial")) return;
  for (const Value& data : getHaveOfferDataList().items()) {
    if (!data.get("obj", "isOpenUI") || main::cache->get("openOfferUITable", data["id"])) continue;
    // Looked at only when an offer wants to open. The function returns either way, so one call
    // opens at most one popup, and an offer held back here stays unmarked for a later call.
    if (main::interface->isOpen("outshop_offer") || !main::map->isUncovered()) return;
    return main::interface->open("outshop_offer",
                                 Value::record({{"shopData", data}, {"purchaseSource", "popup"}}));
  }
}

void Offers::openOfferUI(const Value& offer, Value info) const {
  info.edit({"openUI"}, 1, "+");
  // Set once, so it keeps the time of the first opening while `openUI` goes on counting.
  if (!info["firstOpen"]) info.set("firstOpen", main::server->getOfflineTime());
  main::cache->edit({"openOfferUITable", offer["id"]}, true);
}

// ---- Selling

void Offers::buyPurchase(const Value& info, std::string_view purchaseSource) {
  const Value product = main::inapp->table[info["inappId"]];
  if (!main::inapp->verifyPurchase(product)) return;
  // An earlier attempt at the same product that was not paid makes way for the new one, so the
  // coming payment is not matched to the old offer. An entry with an identifier is paid and stays
  // for its delivery.
  if (const int unpaid = findPurchase(product, {}); unpaid && !purchases()[unpaid]["identifier"])
    purchases().tableOrNull()->removeAt(unpaid);
  purchases().push(Value::record({{"info", info.copy()}, {"purchaseSource", purchaseSource}}));
  // No money is taken for what a restart would forget.
  if (ledger::save()) main::inapp->startPurchase({.inappObj = product, .offerInfo = info});
}

void Offers::notePaid(const Value& product, const Value& transaction) {
  Value purchase = purchases()[findPurchase(product, transaction)];
  // A repeated notice finds the identifier already there and changes nothing.
  if (!purchase || purchase["identifier"]) return;
  purchase.set("identifier", transaction["identifier"]);
  main::profile->saveNow();
}

void Offers::afterPurchase(const Value& product, const Value& transaction) {
  const int position = findPurchase(product, transaction);
  if (!position) return;
  // The entry leaves the list before the goods are handed out. If the offer is still held, the
  // held info supplies the goods and receives the time of purchase; otherwise the copy made by
  // buyPurchase does.
  const Value purchase = purchases().tableOrNull()->removeAt(position), held = heldLike(purchase["info"]);
  Value info = held ? held : purchase["info"];
  info.set("timeBought", main::server->getOfflineTime()).set("purchaseSource", purchase["purchaseSource"]);
  reward(info);
  complete(held, true, transaction);
  reportPurchase(info, transaction);
  ledger::addHistory(product, capsOf(info));
  ledger::noteDelivered(transaction);
  // Runs before the two saves below, so an offer that this purchase brings about is already in
  // place when they are made.
  afterInapp();
  ledger::saveDeal();
  main::server->saveSlot();
  main::interface->open("shop", Value::record({{"categoryId", "mail"}}));
}

void Offers::reportPurchase(const Value& info, const Value& transaction) const {
  const Value product = main::inapp->table[tier.table[info["tierId"]]["inappId"]];
  if (!product || !transaction) return;
  main::analytics->shopBuyOffer(info, product, transaction);
  main::appsflyer->logPurchase(product, transaction);
  main::myTracker->logPurchase((info["isGenerate"] ? "gen_" : "offer_") + info["objId"].str(), product,
                               transaction, "offer");
  main::cache->edit("isBuyRealVote", true);
}

}  // namespace vastel
