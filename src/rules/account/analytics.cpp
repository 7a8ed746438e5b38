/*
 * Turns purchases, offers and play sessions into flat records of named fields and passes them to
 * the tracker service. The public methods build their fields with the helpers at the top and hand
 * them to logEvent, which decides whether the event may leave, adds the player's fields and calls
 * send. A helper that lacks its input returns an empty Value, and logEvent drops an event without
 * parameters, so callers need no check of their own. Lists are counted from 1, so in a pair [1] is
 * the id and [2] the quantity.
 */
#include "rules/account/analytics.h"

#include <algorithm>

#include "base/constants.h"
#include "base/content.h"
#include "engine/services.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/shop/goods.h"
#include "services/config/hard.h"
#include "services/storage/setting.h"

namespace vastel {

namespace {

// Products and money are pairs {id, quantity}.
Value purchase(const char* type, const Value& id, const Value& product, const Value& discount) {
  return Value::record({{"product_type", type},
                        {"purchase_id", id},
                        {"product_id", product[1]},
                        {"product_quantity", product[2]},
                        {"discount", discount.number()}});
}

Value paidWith(Value fields, const Value& money) {
  return fields.set("currency", money[1]).set("currency_quantity", money[2]);
}

// Without a product or a transaction the result is empty, which makes logEvent drop the whole
// event. Money that came with the goods goes into the currency_add fields.
Value paidInStore(Value fields, const Value& product, const Value& transaction,
                  const Value& moneyAdded = {}) {
  if (!product || !transaction) return {};
  return fields.set("transaction_id", transaction["identifier"])
      .set("inapp_id", product["id"])
      .set("key_price", product["currencyPrice"])
      .set("key_currency", product["currencyCode"])
      .set("currency_add", moneyAdded[1])
      .set("currency_add_quantity", moneyAdded[2]);
}

Value goodsPaidInStore(const Value& entry, const Value& product, const Value& transaction) {
  if (!entry) return {};
  // Only the first entry of what the goods give and the first of the currency they add are
  // reported; further entries don't show up in the event.
  const ShopGoods goods(entry);
  return paidInStore(purchase("shop", entry["id"], goods.getGive()[1], entry["discount"]), product,
                     transaction, goods.getAddCurrencyList()[1]);
}

// A generated offer is known by the gear in it.
Value gearOf(const Value& items) {
  // Ids are joined by semicolons in list order: two weapons a and b with a pack of ammo between
  // them give "a;b". The ammo tag rules an item out even when it has one of the others. With no
  // gear at all the result is an empty Value, not an empty string.
  std::string ids;
  for (const Value& entry : items.items()) {
    const auto has = [&](Key tag) { return checkTag(main::itemlist->get(entry[1]), tag); };
    if ((has("transport_tag") || has("weapon") || has("category_equipment") || has("category_tools")) &&
        !has("ammo"))
      ids += (ids.empty() ? "" : ";") + entry[1].str();
  }
  return ids.empty() ? Value() : Value(ids);
}

}  // namespace

Analytics::Analytics() : config(content("config/analytics")) {}

bool Analytics::checkGDPR() const {
  // Accepting the terms comes first on every platform. After that iOS also needs the att object to
  // exist and to agree, Android needs nothing more, and elsewhere the answer is no.
  if (!main::profile->get("isPrivacyAccepted")) return false;
  return IOS ? main::att && main::att->checkStatus() : ANDROID;
}

bool Analytics::mayReport() {
  return main::profile->get("isPrivacyAccepted") && main::server && main::server->getOfflineUserId();
}

// Call it only after mayReport has said yes: main::server is used here without a check. The slot
// falls back to 1, and the level is never reported below 1.
Value Analytics::addPayload(Value parameters) {
  return parameters.set("player_id", main::server->getOfflineUserId())
      .set("profile_num", main::setting->get("slot").number(1))
      .set("player_level", std::max(main::level->getHeroValue("level"), 1.0))
      .set("difficulty", main::hard->getValue("id"));
}

Value Analytics::sessionFields(double start, double end, double duration) {
  // A clock that was set back can leave the end before the start. The start then serves as the
  // end, and the duration is counted back from it: start 1000, end 400 and duration 60 give a
  // session from 940 to 1000.
  return Value::record({{"session_start", end < start ? start - duration : start},
                        {"session_end", std::max(start, end)},
                        {"session_duration", duration}});
}

void Analytics::send(const char* service, std::string_view name, const Value& parameters) {
  if (TEST_BUILD) return;
  engine::Fields fields;
  // Every value goes out as text, numbers and flags included.
  for (const auto& [key, value] : parameters) fields.emplace_back(key.text(), value.str());
  engine::services().tracker->event(service, std::string(name), fields);
}

void Analytics::logEvent(std::string_view name, Value parameters) const {
  // mayReport has to pass before addPayload runs, since the payload reads the server object that
  // mayReport checks for.
  if (HUAWEI || WINDOWS || GOOGLE_PC || name.empty() || !parameters || !mayReport()) return;
  send("analytics", name, addPayload(parameters));
}

void Analytics::sessionStart(double start, double end, double duration) const {
  logEvent("session", sessionFields(start, end, duration).set("caps_count", main::profile->getCaps()));
}

void Analytics::shopBuyCaps(const Value& entry, bool isFree) const {
  if (!entry) return;
  const ShopGoods goods(entry);
  // What was bought is the lootbox if there is one, else the first thing the goods give.
  // Experience overrides both.
  Value product = entry["lootbox"] ? entry["lootbox"] : goods.getGive()[1];
  if (entry["exp"]) product = Value::list({"exp", entry["exp"]});
  // A free purchase keeps its currency but costs 0, and its id is marked: "box" becomes
  // "box_free".
  const Value id = entry["id"].str() + (isFree ? "_free" : "");
  Value fields = paidWith(purchase(entry["lootbox"] ? "lootbox" : "shop", id, product, entry["discount"]),
                          goods.getSpendCurrencyList()[1]);
  if (isFree) fields.set("currency_quantity", 0);
  logEvent("shop_buy_caps", fields);
}

void Analytics::shopBuyLootbox2(const Value& box, const Value& buyEvent, const Value& reward) const {
  if (!box || !buyEvent || !reward) return;
  // An item given in place of the drawn one is reported instead of it. The price is the first
  // entry of needEventCurrency.
  const Value product =
      reward["isReplaceItem"] ? reward["replaceItemInfo"] : Value::list({reward["id"], reward["quantity"]});
  logEvent("shop_buy_caps", paidWith(purchase("lootbox2", box["id"], product, box["discount"]),
                                     buyEvent.get("needEventCurrency", 1)));
}

void Analytics::shopBuyReal(const Value& entry, const Value& product, const Value& transaction) const {
  logEvent("shop_buy_real", goodsPaidInStore(entry, product, transaction));
}

void Analytics::shopBuyRealSpecial(const Value& entry, const Value& product, const Value& transaction) const {
  // A missing product would leave the bare prefix as a name, but the fields are then empty as well
  // and nothing is sent.
  logEvent("inapp_" + product["id"].str(), goodsPaidInStore(entry, product, transaction));
}

void Analytics::shopBuyOffer(const Value& info, const Value& product, const Value& transaction) const {
  if (!info) return;
  const std::vector<Value> items = info["itemList"].items();
  // The first money entry in the offer becomes the added currency; an offer without money passes
  // an empty Value.
  const auto money =
      std::find_if(items.begin(), items.end(), [](const Value& e) { return Inventory::isMoney(e[1]); });
  const bool isGenerated = static_cast<bool>(info["isGenerate"]);
  // The product is the first entry of the item list, whatever it is, while the purchase id names
  // the gear or the predefined offer.
  const Value fields = purchase(isGenerated ? "offer_generated" : "offer_predefined",
                                isGenerated ? gearOf(info["itemList"]) : info["objId"],
                                info.get("itemList", 1), info["discount"]);
  logEvent("shop_buy_real",
           paidInStore(fields, product, transaction, money == items.end() ? Value() : *money));
}

void Analytics::shopBuyChangeName(const Value& product, const Value& transaction) const {
  logEvent("shop_buy_real",
           paidInStore(purchase("nick_change", "nick_change", Value::list({"nick_change", 1}), 0), product,
                       transaction));
}

void Analytics::offerComplete(const Value& offer, const Value& info, const Value& transaction) const {
  // Offers without a tier are not reported.
  if (!info["tierId"]) return;
  double caps = 0;
  for (const Value& entry : info["itemList"].items())
    if (entry[1] == Value("caps")) caps = entry[2].number();
  Value fields = Value::record({{"tier_id", info["tierId"]},
                                {"offer_caps", caps},
                                {"offer_id", info["isGenerate"] ? Value("gen") : offer["id"]},
                                {"is_buyed", info["isBuyed"] ? 1 : 0},
                                {"front_item_id", info.get("itemList", 1, 1)},
                                {"discount", info["discount"]},
                                {"trigger", info["trigger"]},
                                {"open_num", info["openUI"].number()},
                                {"seconds_inside", info["timeOpenUI"].number()},
                                {"first_open", info["firstOpen"]}});
  // The transaction is read only for an offer that was bought, so for one that ran out it may be
  // empty.
  if (info["isBuyed"])
    fields.set("purchase_time", info["timeBought"])
        .set("purchase_window", info["purchaseSource"])
        .set("transaction_id", transaction["identifier"]);
  logEvent("offer_complete", fields);
}

void Analytics::logCaps(const char* type, const char* id, const Value& product, const Value& price) const {
  // The price is always in caps, for a single product without discount: base b at price 200 gives
  // product_id b, product_quantity 1, currency caps and currency_quantity 200.
  if (!product || !price) return;
  logEvent("shop_buy_caps",
           paidWith(purchase(type, id, Value::list({product, 1}), 0), Value::list({"caps", price})));
}

void Analytics::casinoBuy(const Value& info) const {
  logCaps("base", "casino", info["base_id"], info["currency_quantity"]);
}

void Analytics::resetBaseNpc(const Value& info) const {
  logCaps("base", "base_refresh", info["base_id"], info["refresh_price"]);
}

void Analytics::buyCancelPerk(Key perkId, const Value& costs) const {
  // Takes the quantity of the first cost pair: a list holding {caps, 50} gives 50.
  logCaps("perk", "perk_cancel", perkId, costs.get(1, 2));
}

void Analytics::buyRefreshPerks(const Value& costs) const {
  logCaps("perk", "perk_refresh", "perk_refresh", costs.get(1, 2));
}

// Until this step has run the slot holds no object; the static methods can do without one.
static const StartAction made("1%", "analytics", [](StartPause) { main::analytics.make(); });

}  // namespace vastel
