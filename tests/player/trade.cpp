/*
 * Does his business at a settlement, from the way there to the last purchase. visit brings him to
 * the place and opens it, and deal then goes through the buyers, nurses, workshops and traders of
 * that base. Wants decides throughout: what it keeps isn't sold, and what it lacks is ordered or
 * bought. Since it is a picture of the bag at one moment, it is taken anew when the bag has
 * changed.
 */
#include "trade.h"

#include <algorithm>

#include "gear.h"
#include "provisions.h"
#include "rules/bases/nurse.h"
#include "rules/bases/trade.h"
#include "rules/bases/workshop.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/places/location.h"
#include "self.h"
#include "services/storage/cache.h"
#include "travel.h"
#include "wants.h"

namespace vastel::player {

namespace {

void sellHaul(const Base& base) {
  const Wants wants = Wants::ofBackpack();
  for (const Value& record : base.getBuyerObjList()) {
    Buyer buyer(record["id"]);
    std::vector<TradeRow> rows = buyer.getProductDataList().rows;
    // Each sale goes through before the next row is looked at, so the buyer's money goes to the
    // dearest goods first.
    std::ranges::stable_sort(rows, std::greater(), &TradeRow::price);
    for (const TradeRow& row : rows) {
      // Of 25 pieces with 8 to keep and lots of 5, (25 - 8) / 5 gives 3 lots. The count is read
      // afresh, so what an earlier buyer took is no longer offered.
      const double surplus =
          std::floor((main::inventory->getItemCount(row.product.itemId) - wants.keeps(row.product.itemId)) /
                     row.product.count);
      const double affordable = std::floor((buyer.getCurrency() - buyer.getCartPriceAll()) / row.price);
      const double lots = std::min({row.quantity, surplus, affordable});
      if (lots < 1 || !buyer.checkAddProductCart(row.product)) continue;
      note("sells %.0f %s for %.0f", lots * row.product.count, row.product.itemId.text().c_str(),
           lots * row.price);
      buyer.addProductCart(row.product, lots);
      buyer.sellCartAll();
    }
  }
}

bool isMeal(const Value& thing) {
  const Value& meal = thing["events"]["eat"]["character"];
  return meal["food"].number() > 0 || meal["water"].number() > 0;
}

// The most pressing first: a meal when he is hungry, what he wears and fights with, then what shoots, heals,
// mends and gets him away.
int urgencyOf(const Value& thing) {
  // A meal scores 0 unless he is hungry, which makes buyNeeds pass over it whatever else it is
  // good for.
  if (isMeal(thing)) return isHungry() ? 4 : 0;
  if (!kindOfGear(thing).isNone()) return 3;
  const bool isPressing = checkTag(thing, "ammo") || checkTag(thing, "medicine") ||
                          thing["id"] == Value(kWayOut) || isForRepairs(thing);
  return isPressing ? 2 : 1;
}

void buyNeeds(const Base& base) {
  Wants wants = Wants::ofBackpack();
  for (const Value& record : base.getTraderObjList()) {
    Trader trader(record["id"]);
    std::vector<TradeRow> rows = trader.getProductDataList().rows;
    std::erase_if(rows, &TradeRow::isBlock);
    const auto itemOf = [](const TradeRow& row) -> const Value& {
      return main::itemlist->get(row.product.itemId);
    };
    // While something to wear is only a little too dear he saves.
    const bool isSaving = std::ranges::any_of(rows, [&](const TradeRow& row) {
      // With a balance of 600 a wanted armour at 1000 makes him save; one at 1300 is out of reach
      // and doesn't.
      return urgencyOf(itemOf(row)) == 3 && row.price > trader.getBalance() &&
             row.price < 2 * trader.getBalance() && wants.lacks(row.product.itemId) > 0;
    });
    std::ranges::stable_sort(rows, std::greater(),
                             [&](const TradeRow& row) { return urgencyOf(itemOf(row)); });
    for (const TradeRow& row : rows) {
      const int urgency = urgencyOf(itemOf(row));
      // Water is free, and so is food for who can hunt.
      if (urgency == 0 || (isSaving && urgency == 1)) continue;
      // Urgent things may take all his money, others half of it, or a fifth while he saves: with
      // 1000 and a price of 30 that is 33, 16 or 6 lots. Taking the price as at least 1 avoids a
      // division by zero.
      const double share = urgency >= 3 ? 1 : isSaving ? 0.2 : 0.5;
      const double affordable = std::floor(trader.getBalance() * share / std::max(row.price, 1.0));
      const double wanted = std::ceil(wants.lacks(row.product.itemId) / row.product.count);
      const double lots = std::min({row.quantity, wanted, affordable});
      if (lots < 1 || !trader.checkAddProductCart(row.product)) continue;
      note("buys %.0f %s for %.0f", lots * row.product.count, row.product.itemId.text().c_str(),
           lots * row.price);
      trader.addProductCart(row.product, lots);
      trader.buyCartAll();
      // What he has just bought changes what he lacks, so a similar thing further down isn't
      // bought for the same need.
      wants = Wants::ofBackpack();
    }
  }
}

void seeWorkshop(const Base& base) {
  for (const Value& record : base.getWorkshopObjList()) {
    Workshop workshop(record["id"]);
    if (workshop.checkAccessUpgrade() && workshop.checkUpgrade()) workshop.ubgrade();
    const Wants wants = Wants::ofBackpack();
    for (const WorkshopRow& row : workshop.getProductCraftList())
      if (row.access && wants.lacks(row.itemId) > 0 && order(row.eventObj))
        note("has a %s made", row.itemId.text().c_str());
    for (const WorkshopRow& row : workshop.getProductRepairList()) {
      const bool isUsed =
          main::equipment->checkWear(row.itemId) || main::equipment->checkWearWeapon(row.itemId);
      if (isUsed && row.depreciation > 40 && row.access && workshop.checkRepair(row)) {
        workshop.repair(row);
        note("has %s mended", row.itemId.text().c_str());
      }
    }
  }
}

void seeNurse(const Base& base) {
  for (const Value& record : base.getNurseObjList()) {
    Nurse nurse(record["id"], base.id());
    // The balance is read for each row, so a cure must cost less than half of what is left at that
    // moment: of 100 he pays 49, but not 50.
    for (const HealRow& row : nurse.getProductCraftList())
      if (row.access && row.price < nurse.getBalance() / 2 && nurse.checkCraftEvent(row.eventObj))
        nurse.runCraftEvent(row.eventObj);
  }
}

}  // namespace

Base baseHere() {
  const Value& id = main::cache->get("area", "baseId");
  return id ? main::baseNpc->getBase(id) : Base();
}

bool visit(const Base& base) {
  constexpr double kFurthest = 900;  // km
  const auto point = main::location->getXY(base["areaId"]);
  // wayTo gives 1e9 where no way leads, so the limit turns down unreachable places too.
  if (!point || wayTo(*point) > kFurthest || !travelTo(*point)) return false;
  // Standing at the point isn't enough: the area he is in must belong to this very base before it
  // is opened.
  if (baseHere().id() != base.id()) return false;
  main::baseNpc->open(base.id());
  react();
  return true;
}

void deal(const Base& base) {
  if (!self.nature.trades) return;
  // Selling comes first because the steps after it spend money. Buying comes after healing and
  // mending, so that it gets only what they leave.
  sellHaul(base);
  seeNurse(base);
  seeWorkshop(base);
  buyNeeds(base);
  pack();
  think(60);
}

}  // namespace vastel::player
