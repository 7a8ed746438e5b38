/*
 * Reads one catalogue record as a deal: whether it can be bought, what it takes and gives, and how
 * often it may be repeated. Prices and gifts are put together as new lists on each call. The
 * counts and the cooldown live in the character's tables under the record's id, so another
 * ShopGoods made from the same record finds them again. Nothing here charges, gives or saves; that
 * is left to the caller, as are the calls that move the counters.
 */
#include "rules/shop/goods.h"

#include <algorithm>

#include "base/converter.h"
#include "base/helpers.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/season/season_event.h"
#include "rules/shop/shop.h"
#include "rules/survivor/character.h"

namespace vastel {

namespace {

// The money that has fields of its own in a record.
struct Money {
  Key id, price, gain;
};
constexpr Money kMoney[] = {{"caps", "needCaps", "addCaps"},    {"sweets", "needSweets", "addSweets"},
                            {"coins", "needCoins", "addCoins"}, {"hunter_sign", "needSign", "addSign"},
                            {"balls", "needBalls", "addBalls"}, {"snow_sign", "needSnowSign", "addSnowSign"}};

// Entries count from 1: [1] is the id and [2] the amount. The third element of a price is dropped,
// so prices and gifts come out in one form.
Value onlyMoney(const Value& entries) {
  Value money = Value::table();
  for (const Value& entry : entries.items())
    if (Inventory::isMoney(entry[1])) money.push(Value::list({entry[1], entry[2]}));
  return money;
}

double counted(Key table, Key id) { return std::max(main::character->get(table, id).number(), 0.0); }

}  // namespace

bool ShopGoods::isAvailable(bool notLimit) const {
  // `notLimit` passes over the cooldown as well as the limit; the season and the needs are checked
  // all the same.
  if (!record || (!notLimit && !(checkBuyLimit() && checkCooldown()))) return false;
  if (record["needSeason"] && !main::seasonEvent->getSeasonInfo(record["needSeason"][1])) return false;
  return main::shop->checkNeed(record["need"]);
}

// --- What it costs and gives ---

Value ShopGoods::getNeed() const {
  Value prices = Value::table();
  for (const Money& money : kMoney)
    if (record[money.price]) prices.push(Value::list({money.id, record[money.price], true}));
  for (const Value& price : record["needEventCurrency"].items())
    prices.push(Value::list({price[1], price[2], true}));
  return prices;
}

Value ShopGoods::getGive() const {
  Value gifts = Value::table(), gained = Value::table();
  for (const Money& money : kMoney)
    if (record[money.gain]) {
      gifts.push(Value::list({money.id, record[money.gain]}));
      gained.set(money.id, true);
    }
  // A money field wins over an entry with the same id: addCaps = 500 beside a list of 100 caps and
  // one other item gives 500 caps and that item, not 600. Entries are copied, so changing a gift
  // leaves the record alone.
  for (const Value& entry : (record["item"] ? Value::list({record["item"]}) : record["itemList"]).items())
    if (!gained[entry[1]]) gifts.push(entry.copy());
  return gifts;
}

Value ShopGoods::getSpendCurrencyList() const { return onlyMoney(getNeed()); }
Value ShopGoods::getAddCurrencyList() const { return onlyMoney(getGive()); }
Value ShopGoods::getItemList() const {
  return record["itemList"] ? record["itemList"].copy() : Value::table();
}

double ShopGoods::getItemQuantity() const {
  return main::itemlist->table.has(record["item"][1]) ? record["item"][2].number() : 0;
}

// Caps come first in kMoney, so a price in caps heads the list whatever else is asked.
bool ShopGoods::checkNeedCaps() const { return getNeed().get(1, 1) == Value("caps"); }

std::string ShopGoods::getPriceText() const {
  if (record["priceText"]) return record["priceText"].str();
  // Only the first price is shown. 9999 is written as it stands; 10000 goes through the converter.
  const Value amount = getNeed().get(1, 2);
  if (!amount) return "";
  return amount.number() > 9999 ? converter::numToDigit(amount.number(), " ") : amount.str();
}

// --- How often ---

double ShopGoods::getCountFreeBuy() const { return counted("shopFreeBuyTable", id()); }
bool ShopGoods::checkFreeBuy() const { return getCountFreeBuy() < getDecode("freeBuyLimit"); }
void ShopGoods::addFreeBuy() const {
  if (checkFreeBuy()) main::character->edit({"shopFreeBuyTable", id()}, getCountFreeBuy() + 1);
}

double ShopGoods::getBuyCount() const { return counted("shopCountTable", id()); }
void ShopGoods::addBuyCount() const { main::character->edit({"shopCountTable", id()}, getBuyCount() + 1); }

std::optional<double> ShopGoods::getLimit() const {
  if (!record["onlyOne"] && !record["limit"]) return {};
  // `onlyOne` goes before `limit`. A limit of 5 leaves 2 after 3 purchases, and 0, not -2, after
  // 7.
  return std::max((record["onlyOne"] ? 1 : getDecode("limit")) - getBuyCount(), 0.0);
}

double ShopGoods::getCooldown() const { return counted("shopCooldownTable", id()); }
void ShopGoods::setCooldown() const {
  main::character->edit({"shopCooldownTable", id()}, getDecode("cooldown"));
}

double ShopGoods::getDuration() const {
  return std::max(main::shop->getShopInfo(id()).value["duration"].number(getDecode("duration")), 0.0);
}

bool ShopGoods::checkNewShop() const { return !main::shop->getShopInfo(id()); }

}  // namespace vastel
