/*
 * Sells a trader's goods out of a stock that is never itself lowered: what is left is the
 * product's quantity less what the saved productTable says was bought. A purchase adds to that
 * table, and reset empties it. The way through is buyCartAll, which puts each row of the cart
 * through the access and price checks, hands it to buy and saves the game once at the end. Other
 * code learns through getSoldItemList what has run out.
 */
#include <algorithm>

#include "base/helpers.h"
#include "rules/bases/trade.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/season/new_year.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

// A product whose record names no quantity counts as a stock of one lot.
double stockOf(const Product& product) { return product.record["quantity"].number(1); }

// Under which heading the money that is spent on an item is counted.
Key getCategoryAnalytics(const Value& item, const Value& order, const Value& categories) {
  // The first category that fits wins, so the order list decides where an item that fits two of
  // them is counted.
  for (const Value& id : order.items()) {
    const Value &tags = categories[id]["tagList"], &items = categories[id]["itemList"];
    // Tags are compared only where the category has some; a category without them can still match
    // by the item's id.
    if ((tags && eq2(tags, item["tagList"])) || indexOf2(items, item["id"])) return id;
  }
  return "other";
}

const Dealer::Kind kTrader{.products = main::traderProduct,
                           .savedIn = "traderTable",
                           .cart = "traderCartList",
                           .cartLimit = "traderCartProductLimit",
                           .mult = "traderBuyMult",
                           .steps = "traderBuyStepList",
                           .period = "timeTraderUpdate",
                           .restockedAt = "timeTrader"};

}  // namespace

// The empty productTable gives spendProduct a place to count in from the first purchase on.
Value Traders::newInfoObj(const Value& service, const Value& base) const {
  return ServiceCatalogue::newInfoObj(service, base).set("productTable", Value::table());
}

Trader::Trader(Key traderId) : Dealer(main::trader->table[traderId], kTrader) {}

std::vector<Product> Trader::getProductObjList() const {
  std::vector<Product> products;
  // Entries whose product or item is no longer known are passed over, so the later steps can look
  // up the item.
  for (const Value& productId : record["productList"].items())
    if (const Value& product = main::traderProduct->get(productId);
        product && main::itemlist->get(product["item"][1]))
      products.emplace_back(product);
  return products;
}

double Trader::getQuantityBought(const Product& product) const {
  return getObjInfo()["productTable"][product.id].number();
}
// The floor matters when the stock in the settings shrinks after purchases: 5 in stock and 7
// bought gives 0, not -2.
double Trader::getQuantity(const Product& product) const {
  return std::max(stockOf(product) - getQuantityBought(product), 0.0);
}
// Rounds the total and not the single lot: 3 lots at 2.4 make 7.2, so 7, where rounding first
// would give 6.
double Trader::getPrice(const Product& product, double quantity) const {
  return std::max(math2::round(getLotPrice(product) * quantity), 0.0);
}
std::vector<int> Trader::getBuyStepList(const Product& product) const {
  return getStepsUpTo(stockOf(product));
}

bool Trader::checkAccess(const Product& product) const {
  return !product.record["isNeedNewYear"] || main::newYear->checkAccess();
}
Access Trader::checkAccessBuy(const Product& product) const {
  return checkReputation(product.reputationLevel);
}

// Quantity is in lots and quantityAll in pieces: 10 in stock, 3 bought and 2 in the cart leave 5
// lots, which at 4 pieces a lot are 20.
bool Trader::fillRow(TradeRow& row, double inCart) const {
  row.isBlock = !checkAccessBuy(row.product);
  row.quantity = std::max(getQuantity(row.product) - inCart, 0.0);
  row.quantityAll = row.quantity * row.product.count;
  return true;
}

double Trader::getCartWeightAll() const {
  double grams = 0;
  for (const TradeRow& row : getProductCartList())
    grams += main::itemlist->get(row.product.itemId, "weight").number() * row.quantityAll;
  return grams;
}

Access Trader::checkBuyCartAll() const { return covers(getBalance(), getCartPriceAll()); }

void Trader::buyCartAll() {
  bool hasBought = false;
  settle([&](const Product& product, double lots) {
    // The balance is read anew for each row, because the rows before it have already been paid
    // for.
    if (!checkAccess(product) || !checkAccessBuy(product) || !checkBuy(product, lots)) return false;
    buy(product, lots);
    return hasBought = true;
  });
  // When every row was refused nothing has changed, so there is nothing to save.
  if (!hasBought) return;
  main::inventory->afterAction();
  main::game->save();
}

// A price of 0, from an unpriced product or an amount that rounds down to nothing, is refused
// rather than given away.
Access Trader::checkBuy(const Product& product, double quantity) const {
  const double price = getPrice(product, quantity);
  return price > 0 ? covers(getBalance(), price) : Access{.isAllowed = false};
}

// Checks nothing itself, so checkBuy and the access checks must come first. The quantity is in
// lots: 2 lots of 5 pieces put 10 in the inventory.
void Trader::buy(const Product& product, double quantity) {
  const double price = getPrice(product, quantity);
  main::level->spendCurrency(getCurrencyId(), price);
  spendProduct(product, quantity);
  main::inventory->add({.id = product.itemId, .quantity = product.count * quantity, .notCheck = true});
  const Key category =
      getCategoryAnalytics(main::itemlist->get(product.itemId), setting("traderCategoryAnalyticsList"),
                           setting("traderCategoryAnalyticsTable"));
  main::character->edit({"traderAnalyticsTable", id(), category}, price, "+");
}

void Trader::spendProduct(const Product& product, double quantity) {
  if (Value info = getObjInfo()) info.edit({"productTable", product.id}, quantity, "+");
}

// Each id goes in at the front, so the list runs against the order of the rows: A and then C sold
// out gives C, A.
std::vector<Key> Trader::getSoldItemList() const {
  std::vector<Key> ids;
  for (const TradeRow& row : getProductDataList().rows)
    if (row.quantityAll <= 0) ids.insert(ids.begin(), row.product.itemId);
  return ids;
}

void Trader::reset() {
  if (Value info = getObjInfo()) info.set("productTable", Value::table());
}

}  // namespace vastel
