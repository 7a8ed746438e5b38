#pragma once

#include <optional>
#include <string>
#include <utility>

#include "base/value.h"

namespace vastel {

// One record of the shop's catalogue, with what this game has bought of it: ShopGoods(main::shop->get(id)).
// The fields are told at the head of content/shop/shop_list.lua. An unknown record costs and gives nothing.
class ShopGoods {
 public:
  explicit ShopGoods(Value goods) : record(std::move(goods)) {}
  Value record;
  Key id() const { return record["id"]; }

  // Whether it is on sale for this survivor; `notLimit`: even if he has bought all of it.
  bool isAvailable(bool notLimit = false) const;

  // ---- What it costs and gives

  double getDecode(Key field) const { return record[field].number(); }
  Value getNeed() const;  // a list of {money, amount, true}
  Value getGive() const;  // a list of {money or item, quantity}, money first
  // Of those two, what is money: {money, amount}.
  Value getSpendCurrencyList() const;
  Value getAddCurrencyList() const;
  Value getItemList() const;  // of a pack
  double getItemQuantity() const;
  double getPriceCaps() const { return getDecode("needCaps"); }
  bool checkNeedCaps() const;
  std::string getPriceText() const;  // empty while the store has named no price

  // ---- How often

  double getCountFreeBuy() const;
  bool checkFreeBuy() const;  // the next one costs nothing
  void addFreeBuy() const;
  double getBuyCount() const;
  void addBuyCount() const;
  std::optional<double> getLimit() const;  // how many are left; nothing when there is no end to it
  bool checkBuyLimit() const { return getLimit().value_or(1) > 0; }
  double getCooldown() const;  // seconds until it is back
  void setCooldown() const;
  bool checkCooldown() const { return getCooldown() == 0; }
  double getDuration() const;  // seconds until it leaves its page
  bool checkNewShop() const;   // no daily page shows it
};

}  // namespace vastel
