#pragma once

#include <vector>

#include "base/access.h"
#include "base/registry.h"
#include "base/slot.h"
#include "rules/shop/goods.h"
#include "rules/shop/lootbox.h"
#include "services/config/config.h"

namespace vastel {

// The shop: goods for caps, for the money of a season, or for a product of the store. Its table is the
// catalogue; ShopGoods answers for one record of it. A page has slots, each a list of goods of which the last
// available one is shown. The daily pages are filled once a day and lie in the character's
// `shopCategoryTable` as entries {id, objId, category, slotId, duration, isBlock, isNew}. Times are seconds
// on the wall.
class Shop : public Registry {
 public:
  Shop();
  ConfigPart config;  // content/shop/shop_config.lua
  Lootboxes lootbox;

  // ---- The catalogue (catalogue.cpp)

  void initAll();
  Value init(Value record) override;
  // {obj or id, notLimit}: whether it is available.
  bool checkObjList(const Value& filter) const override;
  Value getObjByInappId(Key inappId) const;
  // What conditions ask about the player: "heroLevel", "armorLevel", "weaponLevel", "transportLevel",
  // "breathLevel", "inappAverage", "inappMax", "inappLastTime", {"groupAB", test}.
  Value getValue(const Value& key) const;
  // Whether conditions {key, value, sign, isOr=} hold, of goods or of an offer. No sign means "equal".
  bool checkNeed(const Value& need) const;
  Value getGroupAB(Key test) const;
  void updateGroupAB();
  // For designers: all prices in caps, as "_shop_list.jsn" among the documents.
  void exportObjList() const;

  // ---- Pages (pages.cpp)

  // Those that are shown now: {id, text, icon, currencyList, needSeasonEvent, …}.
  std::vector<Value> getCategoryDataList() const;
  bool checkCategoryData(const Value& page) const;
  // The panels of a daily page, each a copy of its entry with the goods as `obj`; or the running offers.
  std::vector<Value> getShopCategoryList(Key category, bool isOffer = false) const;
  // Those of a season's page: {id, objId, obj}.
  std::vector<Value> getConfigCategoryList(Key category) const;
  bool checkCategorySale(Key category) const;
  bool checkCategoryNew(Key category) const;

  Value getCategorySlotObj(Key category, int slotId) const;  // what a slot would show now
  Found getShopInfo(Key goodsId) const;                      // its entry on a daily page
  Value newInfoObj(const Value& goods, Key category, int slotId, bool isBlock = false) const;
  // A daily page filled anew; of its present entries those stay that have time left.
  Value getConfigCategory(Key category, const Value& entries) const;
  void updateCategoryAll();

  // A game starts: catches up with the server's clock, as soon as that is known, and fills the pages on a new
  // day.
  void updateAll();
  void skipAll(double seconds);
  void tick10() override;

  // ---- Buying (buying.cpp). A product of the store is {id, …}, a transaction {identifier, …}.

  // A refusal has a reason only for a lack of a season's money and for a full mail.
  Access checkBuy(const Value& goods, const Value& transaction = {}) const;
  // False for goods of the store that are not paid for.
  bool checkInapp(const Value& goods) const;
  // The whole purchase, saved; false when it is refused, and nothing has changed.
  bool buy(const Value& goods, const Value& transaction = {});
  void buyReward(const Value& goods, bool isFreeBuy = false, bool notAnimation = false);

  // The store's product is paid and validated. They deliver once for each transaction, however full the mail
  // is. True when the delivery, this one or an earlier, is on the disk: only then may the store be told.
  bool afterPurchase(const Value& product, const Value& transaction);
  bool afterPurchaseChangeName(const Value& product, const Value& transaction);

  // The card payment: asks for the address for its receipt; and tells of it when a game starts.
  void openInappRF(const Value& goods, const Value& product, const Value& offerInfo = {}) const;
  bool checkShopRu() const;
  void openShopRu() const;

  // Once a game: the stashes at the checkpoints, and the parcel to begin with.
  void verifyPremiumChests() const;

 private:
  void vacateSlot(const Value& entry, bool isRefilled);
  bool deliver(const ShopGoods& goods, const Value& transaction);
  bool isCheckDue_ = false;  // the game has started without the server's time
};

namespace main {
inline Slot<Shop> shop;
}

}  // namespace vastel
