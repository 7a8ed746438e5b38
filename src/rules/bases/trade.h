#pragma once

#include <vector>

#include "rules/bases/services.h"

namespace vastel {

// What changes hands over a counter, in lots of `count` pieces of one item.
struct Product {
  explicit Product(Value own);
  Value record;
  Key id, itemId;
  double count = 1;
  int reputationLevel = 1;  // that a trader asks for
  double getWorth() const;  // of one piece
};

// A product on the shelf or in the cart.
struct TradeRow {
  Product product;
  double price = 0;        // of one lot
  double quantity = 0;     // lots
  double quantityAll = 0;  // pieces
  int num = 0;             // its place in the dealer's own order
  bool isBlock = false;    // the survivor's name isn't good enough for it
};
struct TradeListing {
  Key sortId = {};  // "price", "type", "quantity"
  bool isDesc = false;
  int from = 0, to = 0;  // these rows only; 0: all
  int cellCount = 0;     // rows on a page
};
struct TradePage {
  std::vector<TradeRow> rows;
  int pageCount = 1;
};

// What a trader and a buyer have in common: a shelf of products, a cart that is filled from it and settled at
// once, and a clock by which stock or money comes back. The cart lies in the cache and binds nobody.
class Dealer : public Service {
 public:
  // Under which keys one kind of dealer is saved, cached and configured.
  struct Kind {
    const Slot<ProductCatalogue>& products;
    Key savedIn, cart, cartLimit, mult, steps, period, restockedAt;
  };
  virtual ~Dealer() = default;

  virtual std::vector<Product> getProductObjList() const = 0;
  virtual double getQuantity(const Product& product) const = 0;  // the lots that could change hands
  virtual double getPrice(const Product& product, double quantity = 1) const = 0;
  // The shelf, less what lies in the cart. What is blocked comes last.
  TradePage getProductDataList(const TradeListing& listing = {}) const;

  std::vector<TradeRow> getProductCartList() const;
  double getProductCart(Key productId) const;  // how many lots of it lie there
  Access checkAddProductCart(const Product& product) const;
  void addProductCart(const Product& product, double quantity = 1);  // no more than there is
  void removeProductCart(const Product& product, double quantity = 1);
  void removeProductCartAll();
  double getCartPriceAll() const;

  double getRestockTimeLeft() const;  // seconds
  double getRestockProgress() const;

 protected:
  Dealer(Value own, const Kind& kind);

  virtual bool checkAccess(const Product&) const { return true; }  // whether it is on offer at all
  // Its row on the shelf, if it has one, but for price and place.
  virtual bool fillRow(TradeRow& row, double inCart) const = 0;
  double getLotPrice(const Product& product) const;
  std::vector<int> getStepsUpTo(double lots) const;
  // Offers each entry of the cart for a deal, with no more lots than there are. Those that are made leave it.
  void settle(const std::function<bool(const Product&, double quantity)>& deal);

 private:
  Value cart() const;
  const Kind& kind_;
};

// Sells goods out of a stock that comes back every six hours.
class Trader final : public Dealer {
 public:
  explicit Trader(Key traderId);

  std::vector<Product> getProductObjList() const override;
  double getQuantity(const Product& product) const override;
  double getQuantityBought(const Product& product) const;
  double getPrice(const Product& product, double quantity = 1) const override;
  std::vector<int> getBuyStepList(const Product& product) const;  // lots that one tap may move
  bool checkAccess(const Product& product) const override;
  Access checkAccessBuy(const Product& product) const;

  double getCartWeightAll() const;  // grams
  Access checkBuyCartAll() const;
  void buyCartAll();

  std::vector<Key> getSoldItemList() const;  // the items of which nothing is left
  void reset();                              // the whole stock is back

 private:
  bool fillRow(TradeRow& row, double inCart) const override;
  Access checkBuy(const Product& product, double quantity) const;
  void buy(const Product& product, double quantity);
  void spendProduct(const Product& product, double quantity);
};

// Buys what the survivor carries, out of a budget that grows with his name and comes back every six hours.
class Buyer final : public Dealer {
 public:
  explicit Buyer(Key buyerId);

  double getCurrencyMax() const;
  double getCurrencySpend() const;
  double getCurrency() const;  // what is left of the budget

  std::vector<Product> getProductObjList() const override;
  double getQuantity(const Product& product) const override;
  double getPrice(const Product& product, double quantity = 1) const override;
  std::vector<int> getSellStepList(const Product& product) const;

  Access checkSellCartAll() const;
  void sellCartAll();  // quests hear of it

  void reset();  // the whole budget is back

 private:
  bool fillRow(TradeRow& row, double inCart) const override;
  Access checkSell(const Product& product, double quantity) const;
  void sell(const Product& product, double quantity);
  void spendCurrency(double amount);
};

class Traders final : public ServiceCatalogue {
 public:
  Traders() : ServiceCatalogue("trader", "trader") {}
  Value newInfoObj(const Value& service, const Value& base) const override;
};

namespace main {
inline Slot<Traders> trader;
inline Slot<ServiceCatalogue> buyer;
inline Slot<ProductCatalogue> traderProduct, productSell;
}  // namespace main

}  // namespace vastel
