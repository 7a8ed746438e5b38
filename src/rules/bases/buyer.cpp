/*
 * Lets the survivor sell things to a buyer who pays out of a limited budget. Goods are handled in
 * lots of product.count pieces, and what he can still pay is his budget for the reputation level
 * less what he has spent since the last reset. sellCartAll goes through the cart line by line with
 * checkSell and sell, then tells the quests and saves once for the whole cart.
 */
#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "rules/bases/trade.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

// The keys under which the Dealer base class finds a buyer's settings and saved data. A changed
// name points it at other data.
const Dealer::Kind kBuyer{.products = main::productSell,
                          .savedIn = "buyerTable",
                          .cart = "buyerCartList",
                          .cartLimit = "buyerCartProductLimit",
                          .mult = "buyerSellMult",
                          .steps = "buyerBuyStepList",
                          .period = "timeBuyerUpdate",
                          .restockedAt = "timeBuyer"};

}  // namespace

Buyer::Buyer(Key buyerId) : Dealer(main::buyer->table[buyerId], kBuyer) {}

double Buyer::getCurrencyMax() const {
  const Value& budgets = record["currency"];
  // The position in the list is the reputation level, and the last budget serves the levels above
  // it: with 100, 200 and 300, level 2 gets 200 and level 5 gets 300.
  return std::max(budgets[std::min(getBaseNpc().getReputationLevel(), budgets.length())].number(), 0.0);
}
double Buyer::getCurrencySpend() const { return std::max(getObjInfo()["spendCurrency"].number(), 0.0); }
// Stays at 0 if more has been spent than the present budget allows.
double Buyer::getCurrency() const { return std::max(getCurrencyMax() - getCurrencySpend(), 0.0); }

void Buyer::spendCurrency(double amount) {
  if (Value info = getObjInfo()) info.set("spendCurrency", getCurrencySpend() + amount);
}
void Buyer::reset() {
  if (Value info = getObjInfo()) info.set("spendCurrency", {});
}

std::vector<Product> Buyer::getProductObjList() const {
  std::vector<Product> products;
  for (const Value& productId : setting("buyerItemList").items())
    products.emplace_back(main::productSell->get(productId));
  // His own price for a thing takes the place of the common one.
  for (const Value& productId : record["addProducts"].items()) {
    const Product added(main::productSell->get(productId));
    // The search runs from the end. base() of a reverse iterator points one past the element
    // found, hence the step back before erasing.
    const auto common = std::ranges::find(products.rbegin(), products.rend(), added.itemId, &Product::itemId);
    if (common != products.rend()) products.erase(common.base() - 1);
    products.push_back(added);
  }
  return products;
}

double Buyer::getQuantity(const Product& product) const {
  // Only whole lots can be sold: 17 pieces in lots of 5 are 3 lots. The count of a product must
  // not be 0.
  return std::floor(main::inventory->getItemCount(product.itemId) / product.count);
}
double Buyer::getPrice(const Product& product, double quantity) const {
  // A lot brings at least 1, and rounding is done on the sum: 3 lots at 2.4 bring 7, where
  // rounding each lot would bring 6.
  return std::max(math2::round(std::max(getLotPrice(product), 1.0) * quantity), 1.0);
}
std::vector<int> Buyer::getSellStepList(const Product& product) const {
  return getStepsUpTo(getQuantity(product));
}

bool Buyer::fillRow(TradeRow& row, double inCart) const {
  // The cart counts lots and the inventory pieces: of 17 pieces, 2 lots of 5 in the cart leave 7,
  // which is 1 more lot.
  row.quantityAll = main::inventory->getItemCount(row.product.itemId) - inCart * row.product.count;
  row.quantity = std::floor(row.quantityAll / row.product.count);
  return row.quantityAll > 0;
}

Access Buyer::checkSellCartAll() const { return covers(getCurrency(), getCartPriceAll()); }

void Buyer::sellCartAll() {
  Value sales = Value::table();
  settle([&](const Product& product, double lots) {
    // Asked again for each line, because the sales before it have lowered the budget. A refused
    // line is left out of the report to the quests.
    if (!checkSell(product, lots)) return false;
    sell(product, lots);
    // The quests are told pieces, not lots.
    sales.push(Value::list({id(), product.itemId, product.count * lots}));
    return true;
  });
  if (sales.length() == 0) return;
  main::quest->updateStepList({.buyerSellList = sales});
  main::barQuest->updateStepList({.buyerSellList = sales});
  main::inventory->afterAction();
  main::game->save();
}

Access Buyer::checkSell(const Product& product, double quantity) const {
  return covers(getCurrency(), getPrice(product, quantity));
}

// Doesn't look at the budget itself, so checkSell has to come first; saving is left to the caller
// too. The price is worked out once, so the survivor's gain, the buyer's spending and the running
// total move by the same amount.
void Buyer::sell(const Product& product, double quantity) {
  const double price = getPrice(product, quantity);
  Inventory::spendInfo(main::inventory->getItem(product.itemId).info, product.count * quantity);
  main::level->addCurrency(getCurrencyId(), price);
  spendCurrency(price);
  main::character->edit({"buyerCurrencyTable", id()}, price, "+");
}

}  // namespace vastel
