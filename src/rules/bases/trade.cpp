/*
 * Does the work that dealers share: it lists the shelf in pages, keeps the cart, settles it and
 * tells when stock returns. The derived dealer supplies the products, how many lots can change
 * hands, the price and the deal itself. Quantities are lots, not pieces. A lot's price is stored
 * when its product first enters the cart, and the cart's total is reckoned from these stored
 * prices.
 */
#include "rules/bases/trade.h"

#include <algorithm>

#include "base/helpers.h"
#include "rules/account/server.h"
#include "rules/items/itemlist.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

void sortRows(std::vector<TradeRow>& rows, const TradeListing& listing) {
  const auto rank = [&](const TradeRow& row) -> double {
    if (row.isBlock) return 0;
    const double value = listing.sortId == Key("price")      ? row.price
                         : listing.sortId == Key("type")     ? row.num
                         : listing.sortId == Key("quantity") ? row.quantity
                                                             : 0;
    return listing.isDesc ? -value : value;
  };
  // The blocked flag is compared first, so blocked rows stay at the end in descending order too.
  // Equal ranks, and all rows under an unknown `sortId`, keep the dealer's order.
  std::ranges::stable_sort(rows, {}, [&](const TradeRow& row) { return std::pair(row.isBlock, rank(row)); });
}

}  // namespace

Product::Product(Value own)
    : record(std::move(own)),
      id(record["id"]),
      itemId(record["item"][1]),
      count(record["item"][2].number(1)),
      reputationLevel(record["reputationLevel"].whole(1)) {}

double Product::getWorth() const {
  const double itemWorth = main::itemlist->getWorth(main::itemlist->get(itemId)).number(1);
  // The product's own `itemWorth` goes before that of the item, and a negative one counts as 0.
  return std::max(record["itemWorth"].number(itemWorth), 0.0);
}

Dealer::Dealer(Value own, const Kind& kind) : Service(std::move(own), kind.savedIn), kind_(kind) {}

double Dealer::getLotPrice(const Product& product) const {
  // The product's own factor goes first, then the configured one, then 1. A factor of 1.2 on 5
  // pieces worth 10 each gives a lot worth 60, which is then turned into the base's money.
  const double mult = product.record[kind_.mult].number(setting(kind_.mult).number(1));
  return priceOf(std::max(mult, 0.0) * product.getWorth() * product.count);
}

std::vector<int> Dealer::getStepsUpTo(double lots) const {
  std::vector<int> steps;
  for (const Value& step : setting(kind_.steps).items())
    if (step.number() <= lots) steps.push_back(step.whole());
  return steps;
}

TradePage Dealer::getProductDataList(const TradeListing& listing) const {
  std::vector<TradeRow> rows;
  int num = 0;
  for (Product& product : getProductObjList()) {
    // The number rises for skipped products too, so a product's place doesn't shift when another
    // leaves the shelf.
    TradeRow row{.product = std::move(product), .num = ++num};
    if (!checkAccess(row.product) || !fillRow(row, getProductCart(row.product.id))) continue;
    row.price = getPrice(row.product);
    rows.push_back(std::move(row));
  }
  sortRows(rows, listing);
  // Counted before the cut, so that the pages cover the whole shelf: 25 rows at 10 a page make 3.
  const int count = static_cast<int>(rows.size()), cells = listing.cellCount;
  // The tail goes first, as cutting the front would shift the positions. With `from` 11 and `to`
  // 20, rows from 21 on are dropped, then the first 10.
  if (listing.to > 0 && listing.to < count) rows.erase(rows.begin() + listing.to, rows.end());
  rows.erase(rows.begin(), rows.begin() + std::clamp<ptrdiff_t>(listing.from - 1, 0, std::ssize(rows)));
  return {std::move(rows), cells > 0 ? std::max((count + cells - 1) / cells, 1) : 1};
}

// Its entries are {id, price, quantity}.
Value Dealer::cart() const { return record ? main::cache->table.sub(kind_.cart).sub(id()) : Value::table(); }

std::vector<TradeRow> Dealer::getProductCartList() const {
  std::vector<TradeRow> rows;
  for (const Value& entry : cart().items()) {
    const Product product(kind_.products->get(entry["id"]));
    const double lots = entry["quantity"].number();
    rows.push_back({product, entry["price"].number(), lots, lots * product.count});
  }
  return rows;
}

double Dealer::getProductCart(Key productId) const {
  const Value entries = cart();
  // Position 0 means that there is no entry, and the quantity then reads as 0.
  return entries[getPosFromObjList(entries, productId)]["quantity"].number();
}

Access Dealer::checkAddProductCart(const Product& product) const {
  const double inCart = getProductCart(product.id);
  // The limit counts different products, not lots, so one that is already in the cart needs no
  // room.
  const bool hasRoom = inCart > 0 || cart().length() < setting(kind_.cartLimit).whole();
  return {.isAllowed = checkAccess(product) && hasRoom && getQuantity(product) > inCart};
}

void Dealer::addProductCart(const Product& product, double quantity) {
  // With 3 lots in the cart and 5 to be had, adding 4 gives 5.
  const double lots = std::min(getProductCart(product.id) + quantity, getQuantity(product));
  // Leaves before an entry is made, so no empty one takes up room in the cart.
  if (quantity <= 0 || lots <= 0) return;
  Value entries = cart();
  if (!getPosFromObjList(entries, product.id))
    entries.push(Value::record({{"id", product.id}, {"price", getPrice(product)}}));
  entries.sub(getPosFromObjList(entries, product.id)).set("quantity", lots);
}

void Dealer::removeProductCart(const Product& product, double quantity) {
  Value entries = cart();
  const int at = getPosFromObjList(entries, product.id);
  if (!at || quantity <= 0) return;
  entries.edit({at, "quantity"}, quantity, "-");
  // An entry that is used up is removed, or it would still count against the limit.
  if (entries[at]["quantity"].number() <= 0) entries.tableOrNull()->removeAt(at);
}

void Dealer::removeProductCartAll() { cart().tableOrNull()->clear(); }

double Dealer::getCartPriceAll() const {
  double total = 0;
  for (const TradeRow& row : getProductCartList()) total += row.price * row.quantity;
  return total;
}

void Dealer::settle(const std::function<bool(const Product&, double)>& deal) {
  // The rows are a list of their own, so entries can leave the cart during the loop.
  for (const TradeRow& row : getProductCartList()) {
    const double lots = std::min(row.quantity, getQuantity(row.product));
    // The whole entry goes even if fewer lots were dealt: of 5 in the cart with 3 in stock, 3 are
    // dealt and none stay behind. A refused deal leaves its entry untouched.
    if (lots > 0 && deal(row.product, lots)) removeProductCart(row.product, row.quantity);
  }
}

double Dealer::getRestockTimeLeft() const {
  // The time is kept with the base, not with the dealer.
  const double since = getBaseNpc().getObjInfo()[kind_.restockedAt].number();
  return std::max(since + setting(kind_.period).number() - main::server->getOfflineTime(), 0.0);
}

double Dealer::getRestockProgress() const {
  // A quarter of the way through the period this is 0.25. An unset period counts as 1 here, which
  // avoids a division by zero.
  return math2::limit(1 - getRestockTimeLeft() / setting(kind_.period).number(1), 0, 1);
}

}  // namespace vastel
