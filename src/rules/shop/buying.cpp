
/*
 * Carries a purchase from the check to the report. Goods for caps or event currency come in
 * through buy, which asks checkBuy first; goods paid in the store come through afterPurchase,
 * which does not. Both end in deliver, which counts the purchase, hands over the goods, charges
 * the price, notes the transaction and saves, and only then refreshes the screens and reports. The
 * ledger's record of delivered transactions keeps one payment from being served twice.
 */
#include "base/presentation.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/analytics.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/allies/ally.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/shop/inapp.h"
#include "rules/shop/ledger.h"
#include "rules/shop/mail.h"
#include "rules/shop/offer.h"
#include "rules/shop/shop.h"
#include "rules/survivor/character.h"
#include "services/sound/sound.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

constexpr double kLeastPrice = 5;  // in caps: anything cheaper is a mistake in the catalogue
constexpr Key kShopScreens[] = {"shop",           "shop_lootbox", "new_year_shop",
                                "halloween_shop", "emba_goods",   "emba_shop"};

// --- Goods and price ---

void show(const Value& goods, const std::string& text) {
  main::animation->addItem(Value::record({{"image", goods["image"]}, {"text", text}}));
}

// Currency is added directly; other gifts go by mail unless the goods say `notAddMail`.
void handOver(const Value& goods, const Value& gift) {
  const bool isCaps = gift[1] == Value("caps"), isMoney = Inventory::isMoney(gift[1]);
  if (!isMoney && !goods["notAddMail"])
    return main::mail->addItemInfo({.item = gift, .category = "shop", .shopId = goods["id"]});
  // Read before the gift is added, since the animation is told the old sum.
  const double oldCaps = main::profile->getCaps();
  main::inventory->addItemInfo(gift);
  if (isCaps && main::interface->isOpen("shop"))
    main::animation->run(Value::record(
        {{"id", "caps_drop"}, {"itemInfo", gift}, {"oldCapsValue", oldCaps}, {"shopObj", goods}}));
  else if (isCaps || !isMoney)
    main::animation->addItem(gift);
}

// Currency is subtracted directly; any other price is taken as the `need` of a crafting event.
void charge(const Value& price) {
  if (Inventory::isMoney(price[1])) return Inventory::addMoney(price[1], -price[2].number());
  main::craft->run({.event = Value::record({{"need", Value::list({price})}}), .notInventoryCheck = true});
}

void handOverBoxes(const Value& goods, bool notAnimation) {
  Lootboxes& boxes = main::shop->lootbox;
  const Key boxId = goods["lootbox"][1];
  const int count = goods["lootbox"][2].whole(1);
  boxes.add(boxId, count);
  if (!notAnimation) show(goods, goods["name"].str() + " x" + std::to_string(count));
  // Only after the boxes have been added, as it opens the same number of them.
  if (boxes.table[boxId]["isInstantOpen"]) boxes.instantOpen(boxId, count);
}

// --- Reports ---

// One that the store brings up again in a later run is not reported.
void reportStorePurchase(const Value& goods, const Value& transaction) {
  // The id in the cache must match the goods being bought, otherwise nothing is sent.
  if (!goods["inappId"] || goods["inappId"] != main::cache->get("buyPurchaseId")) return;
  const Value product = main::inapp->get(goods["inappId"]);
  if (product && goods["isAnalyticSpecial"]) main::analytics->shopBuyRealSpecial(goods, product, transaction);
  main::analytics->shopBuyReal(goods, product, transaction);
  main::appsflyer->logPurchase(product, transaction);
  main::myTracker->logPurchase(goods["id"], product, transaction,
                               goods["addCaps"] ? "shop_caps" : "shop_other");
  main::cache->edit("isBuyRealVote", true);
}

void report(const ShopGoods& goods, const Value& transaction, bool isFree) {
  // Goods without a price in a game currency were paid in the store, and have trackers and values
  // of their own.
  if (goods.getSpendCurrencyList().length() == 0) return reportStorePurchase(goods.record, transaction);
  const Value purchaseId = goods.record["id"] ? goods.record["id"] : Value("shop_unknown");
  main::analytics->shopBuyCaps(goods.record, isFree);
  main::myTracker->logGamePurchase(purchaseId, isFree);
  main::appsflyer->logGamePurchase(purchaseId, isFree);
}

}  // namespace

// Refusals with an empty text give the player no reason. The limit is tested before the price, so
// goods that are sold out say so even to a player who could not pay.
Access Shop::checkBuy(const Value& goods, const Value& transaction) const {
  const Access refused{false, ""};
  const ShopGoods offered(goods);
  // Goods that name no way of paying are not given away.
  if (!goods["inappId"] && !goods["needCaps"] && !goods["needEventCurrency"]) return refused;
  // A screen may still show what has just been sold out, or whose time has run out.
  if (!offered.checkBuyLimit()) return {false, tr("justSoldOut")};
  if (ledger::isDelivered(transaction)) return refused;
  // A free purchase skips the price but not the limit or the mailbox.
  if (!offered.checkFreeBuy()) {
    const double price = offered.getPriceCaps();
    if (goods["needCaps"] && (price < kLeastPrice || main::profile->getCaps() < price)) return refused;
    if (const Value& money = goods["needEventCurrency"])
      if (Access paid = main::craft->check({.event = Value::record({{"needEventCurrency", money}})}); !paid)
        return paid;
  }
  // With a limit of 10, which also holds if none is configured, the tenth waiting letter stops the
  // purchase. Goods that bypass the mail are exempt.
  if (!goods["notAddMail"] &&
      std::ssize(main::mail->getHaveInfoList()) >= config.get("shopMailLimit").whole(10))
    return {false, tr("warning_mail_limit")};
  return {};
}

bool Shop::checkInapp(const Value& goods) const {
  // Store goods need the mark that afterPurchase sets and deliver clears.
  return !goods["inappId"] || main::cache->get("afterPurchase")[goods["id"]];
}

// Tells whether the purchase took place; what deliver answers about the disk is not passed on.
bool Shop::buy(const Value& goods, const Value& transaction) {
  if (!checkBuy(goods, transaction) || !checkInapp(goods)) return false;
  deliver(ShopGoods(goods), transaction);
  return true;
}

// All of a purchase happens in memory and is then saved at once. Answers whether it is on the disk.
bool Shop::deliver(const ShopGoods& goods, const Value& transaction) {
  const Value& record = goods.record;
  // Asked before addFreeBuy changes the answer; the price, the shopping list and the report all
  // depend on it.
  const bool isFree = goods.checkFreeBuy(), isFromStore = static_cast<bool>(record["inappId"]);
  if (goods.getLimit()) goods.addBuyCount();
  goods.addFreeBuy();
  // The slot is vacated only if this purchase used up the limit, so the count above has to come
  // first.
  if (const Found entry = getShopInfo(goods.id()); entry && !goods.checkBuyLimit())
    vacateSlot(entry.value, static_cast<bool>(record["notSlotBlock"]));
  buyReward(record, isFree);

  if (!isFromStore)
    main::profile->edit("shoppingList", Value::list({record["id"], isFree ? 0 : goods.getPriceCaps()}),
                        "insert");
  // Noted before saving, so that the goods and the mark of their delivery reach the disk together.
  // Otherwise the same transaction could be served again after a restart.
  ledger::noteDelivered(transaction);
  main::cache->edit({"afterPurchase", goods.id()}, {});
  if (isFromStore) main::offer->afterInapp();
  const bool isSaved = ledger::saveDeal();
  if (isFromStore) main::server->saveSlot();

  for (const Key screen : kShopScreens) main::interface->update(screen);
  if (record["needCaps"]) main::sound->run(Value::record({{"id", "button_coin"}}));
  report(goods, transaction, isFree);
  return isSaved;
}

// Does not ask whether the price can be paid: the caller has to have checked. `isFreeBuy` leaves
// out the charge, and `notAnimation` silences only the lootboxes' picture.
void Shop::buyReward(const Value& goods, bool isFreeBuy, bool notAnimation) {
  const ShopGoods bought(goods);
  for (const Value& gift : bought.getGive().items()) handOver(goods, gift);
  if (!isFreeBuy)
    for (const Value& price : bought.getNeed().items()) charge(price);
  if (main::ally->checkAdd(goods["ally"][1])) main::ally->add(NewAlly::of(goods["ally"]));
  if (goods["lootbox"]) handOverBoxes(goods, notAnimation);
  if (goods["exp"]) {
    main::level->addExp(goods["exp"].number());
    show(goods, caption(tr("events.exp"), "+" + goods["exp"].str()));
  }
  if (goods["expBoostTime"]) {
    main::level->boost.buy(goods["expBoostTime"].number());
    show(goods, goods["name"].str());
  }
}

// --- The store ---

bool Shop::afterPurchase(const Value& product, const Value& transaction) {
  const ShopGoods goods(getObjByInappId(product["id"]));
  // The store named a product that no goods belong to, so nothing is delivered or noted.
  if (!goods.record) return false;
  // The store may bring up the same transaction again. Nothing is given then, and the answer is
  // only whether the game could be saved.
  if (ledger::isDelivered(transaction)) return ledger::save();
  main::cache->edit({"afterPurchase", goods.id()}, true);
  ledger::addHistory(product, goods.getDecode("addCaps"));
  // The money is already paid, so neither a full mailbox nor a used up limit may hold the goods
  // back.
  return deliver(goods, transaction);
}

bool Shop::afterPurchaseChangeName(const Value& product, const Value& transaction) {
  if (!product) return false;
  if (ledger::isDelivered(transaction)) return ledger::save();
  // Copied out first, because the next line empties the field.
  const std::string name(main::profile->get("nameNew").text());
  main::profile->edit("nameNew", {});
  // Until the server has taken a name, the player has one change to his credit.
  main::profile->edit("countFreeChangeName", 0);
  ledger::addHistory(product);
  ledger::noteDelivered(transaction);
  const bool isSaved = ledger::saveDeal();
  main::server->saveSlot();
  // Sent after saving, so the payment is kept whatever becomes of the name. If no name was
  // waiting, only the credit remains.
  if (!name.empty()) main::server->setOnlineName(name);

  main::analytics->shopBuyChangeName(product, transaction);
  main::appsflyer->logPurchase(product, transaction);
  main::myTracker->logPurchase("change_name", product, transaction, "change_name");
  main::cache->edit("isBuyRealVote", true);
  return isSaved;
}

void Shop::openInappRF(const Value& goods, const Value& product, const Value& offerInfo) const {
  main::interface->close("loading");
  main::interface->open("shop_email",
                        Value::record({{"inappObj", product}, {"shopObj", goods}, {"offerInfo", offerInfo}}));
}

// The novice level itself is excluded, so it begins at level 6. Only even sessions count: the
// fourth may show it, the fifth not, and a missing count is taken as 1.
bool Shop::checkShopRu() const {
  constexpr double kNoviceLevel = 5;
  return main::inapp->checkInappRF() && !main::character->get("tutorial") &&
         main::profile->get("isStoreRFAdvert") && main::level->getHeroValue("level") > kNoviceLevel &&
         main::profile->get("sessionCount").whole(1) % 2 == 0;
}

void Shop::openShopRu() const {
  // The flag is cleared and saved before the screen opens, so it does not come up again until
  // something sets the flag anew.
  main::profile->edit("isStoreRFAdvert", {});
  main::profile->save();
  main::interface->open("payment_ru");
}

// --- Presents ---

void Shop::verifyPremiumChests() const {
  // Asking also sets the mark, so each may be asked just once per call and its presents must
  // follow at once. The marks belong to the character, so a new one gets the presents again.
  const auto isFirstTime = [](Key mark) {
    const bool isFirst = !main::character->get(mark);
    main::character->edit(mark, true);
    return isFirst;
  };
  if (isFirstTime("isPremiumChestsDroped"))
    for (const Value& stash : config.get("premiumChestList").items())
      main::inventory->putItemTo({.id = stash["itemId"], .areaId = stash["areaId"]});
  if (isFirstTime("isPremiumStarterSet")) {
    main::inventory->removeItem("raven_cage");
    for (const Value& itemId : config.get("premiumStarterList").items()) main::inventory->add({.id = itemId});
  }
}

}  // namespace vastel
