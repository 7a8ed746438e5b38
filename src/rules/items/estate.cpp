/*
 * Serves the quick slots, reckons with items across all places, collects a death debt in goods and
 * swaps retired items for their successors. The debt runs through one chain: lossItems lets
 * getItemListLoss choose the pieces, records them with addLossItems, spends them and then lowers
 * the character's `deathDebt`. Counting and converting work directly on lists of stacks, without
 * the position indexes that the inventory keeps in the cache.
 */
#include <algorithm>
#include <cmath>

#include "base/geometry.h"
#include "base/helpers.h"
#include "rules/craft/craft_master.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/items/stacks.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "services/config/config.h"

// What is at hand, what lies in all places at once, and what is owed.
namespace vastel {

using stacks::kBackpack;

namespace {

constexpr int kSlots = 4;
// What a debt is taken from, in this order.
constexpr Key kLossTags[] = {"ammo", "medicine", "category_component", "drink", "food"};

double costOf(const Value& item) { return std::max(item["costAfterDeath"].number(), 0.0); }

}  // namespace

// Clears the item from every slot first, so that it never stands in two, then overwrites what the
// wanted slot held. An unknown item or a slot outside 1 to 4 changes nothing.
void HotBar::add(Key id, int slot) {
  if (!main::itemlist->get(id) || slot < 1 || slot > kSlots) return;
  for (int at = 1; at <= kSlots; ++at)
    if (Key(main::character->get("hotBarList", at, "id")) == id)
      main::character->edit({"hotBarList", at}, {});
  main::character->edit({"hotBarList", slot}, Value::record({{"id", id}}));
}

void HotBar::run(Key id) {
  const std::vector<Key> offered =
      main::itemlist->getCraftList({.id = id, .info = main::inventory->getItem(id).info});
  if (offered.empty()) return;
  Key chosen = offered.front();
  // The loop has no break, so the last match wins: `eat` beats `eat2`, then `use`, then `use2`.
  // With `use` and `eat` on offer, `eat` is chosen; with none of the four, the first offer stays.
  for (const Key usual : {Key("use2"), Key("use"), Key("eat2"), Key("eat")})
    if (std::find(offered.begin(), offered.end(), usual) != offered.end()) chosen = usual;
  main::craftMaster->start({.id = id, .eventName = chosen});
}

void HotBar::clear() { main::character->edit("hotBarList", {}); }

double Inventory::getDropCostAll(const Value& place) const {
  double cost = 0;
  for (const Value& info : stacks::listOf(place["id"]).items()) {
    const Value& item = main::itemlist->get(info[1]);
    // A negative cost counts as 0 in costOf, so no stack can lower the sum.
    if (main::itemlist->checkImportant(item)) cost += costOf(item) * getInfoQuantity(info);
  }
  return cost;
}

// Goes round what there is and takes a tenth of each stack at a time, until the cost is covered.
ItemLoss Inventory::getItemListLoss(const std::vector<Key>& tags, double cost, bool notInventory) {
  constexpr int kRounds = 5;
  constexpr double kRate = 0.1;
  std::vector<TagMatch> offered;
  for (const Key tag : tags)
    for (const TagMatch& match : getItemTagList({.id = tag, .isAll = true, .onlyDrop = notInventory}).list)
      offered.push_back(match);

  ItemLoss loss;
  for (int round = 0; round < kRounds && !offered.empty(); ++round)
    for (const TagMatch& match : offered) {
      if (loss.cost >= cost) return loss;
      const Value& item = main::itemlist->get(match.id);
      if (!main::itemlist->checkImportant(item)) continue;
      const double each = costOf(item), open = cost - loss.cost;
      // The share is reckoned from the full stack in each round, not from what is left: a match of
      // 25 gives ceil(2.5) = 3 pieces a round, at most 15 in five rounds.
      double count = std::ceil(match.quantity * kRate);
      // Near the end only what is still open is taken, rounded up to whole pieces: with 6 open at
      // 4 a piece, 3 pieces shrink to ceil(1.5) = 2, worth 8. Testing `each` first avoids a
      // division by 0.
      if (each > 0 && open < each * count) count = std::ceil(open / each);
      // An item can be offered more than once, for instance under two tags, but gets a single
      // entry in the loss.
      auto taken = std::find_if(loss.list.begin(), loss.list.end(),
                                [&](const ItemCount& entry) { return entry.id == match.id; });
      if (taken == loss.list.end()) taken = loss.list.insert(taken, {match.id, 0});
      // The outer max keeps a smaller match from lowering what a larger one of the same item has
      // reached: with 6 taken and a match of 4, min gives 4 and 6 stays.
      taken->quantity = std::max(taken->quantity, std::min(taken->quantity + count, match.quantity));
      loss.cost += each * count;
    }
  return loss;
}

std::vector<ItemCount> Inventory::lossItems(const DebtCollection& collection) {
  const double debt = main::character->get("deathDebt").number();
  const ItemLoss loss =
      getItemListLoss({std::begin(kLossTags), std::end(kLossTags)}, debt, collection.notInventory);
  addLossItems(loss.list);
  // Spends by item id instead of by tag, so that the pieces come from the items that were chosen.
  for (const ItemCount& taken : loss.list)
    spend(getItemTagList({.id = taken.id,
                          .limit = taken.quantity,
                          .isConsume = true,
                          .isSpendPart = true,
                          .priority = collection.priority,
                          .onlyDrop = collection.notInventory}));
  // Rounding up to whole pieces can overpay; a debt of 6 settled with goods worth 8 ends at 0, not
  // at -2.
  main::character->edit("deathDebt", std::max(math2::round(debt - loss.cost), 0.0));
  return loss.list;
}

void Inventory::addLossItems(const std::vector<ItemCount>& list) {
  Value lost = main::character->table.sub("itemListLoss");
  for (const ItemCount& entry : list) addItemToNeed(lost, Value::list({entry.id, entry.quantity}));
}

std::vector<Key> Inventory::getDropAreaList(Key id) const {
  struct Lying {
    Key place;
    double distance;
  };
  std::vector<Lying> all;
  const geometry2::Point survivor = geometry2::pointOf(main::character->get("position"));
  for (const auto& [place, list] : main::character->get("droplist")) {
    const std::vector<Value> infos = list.items();
    if (std::none_of(infos.begin(), infos.end(), [&](const Value& info) { return Key(info[1]) == id; }))
      continue;
    const auto point = main::location->getXY(place);
    // A place without coordinates counts as distance 0 and so comes to the front. The stable sort
    // leaves places at equal distance in the order of `droplist`.
    all.push_back({place, point ? geometry2::getDistance(survivor.x, survivor.y, point->x, point->y) : 0});
  }
  std::ranges::stable_sort(all, {}, &Lying::distance);
  std::vector<Key> places;
  for (const Lying& lying : all) places.push_back(lying.place);
  return places;
}

double Inventory::getEveryWhereItemCount(Key id, const Value& tagList) const {
  const std::vector<Value> tags = tagList.items();
  const auto countIn = [&](const Value& list) {
    double count = 0;
    for (const Value& info : list.items()) {
      const Value& item = main::itemlist->get(info[1]);
      // A stack counts once, however many of the tags fit. An item missing from the catalogue can
      // match by id only, since tags are checked on its record.
      const bool isMeant = Key(info[1]) == id || std::any_of(tags.begin(), tags.end(), [&](const Value& tag) {
                             return item && checkTag(item, tag);
                           });
      if (isMeant) count += getInfoQuantity(info);
    }
    return count;
  };
  double count = countIn(stacks::listOf(kBackpack));
  for (const auto& [place, list] : main::character->get("droplist")) count += countIn(list);
  return count;
}

void Inventory::convertToItems(Value list, const Value& table) const {
  const Value& rows = table ? table : main::config->game.get("itemConvertTable");
  Value products = Value::table();
  // The test also collects the products while it picks the stacks to remove: 3 pieces with a row
  // {{a, 2}, {b, 1}} add 6 of a and 3 of b. Stacks without a row, or with nothing in them, stay.
  stacks::removeIf(list, [&](const Value& info) {
    const double quantity = getInfoQuantity(info);
    const Value& row = rows[info[1]];
    if (!row || quantity <= 0) return false;
    for (const Value& product : row.items()) products.edit({product[1]}, product[2].number() * quantity, "+");
    return true;
  });
  // Products enter after the removal, so one that has a row of its own is not converted again in
  // this call. They join an existing stack, which keeps its wear, or start a new one.
  for (const auto& [id, quantity] : products) {
    Value target;
    for (const Value& info : list.items())
      if (!target && Key(info[1]) == id) target = info;
    if (!target) list.push(target = newInfo(id, 0));
    setInfoQuantity(target, getInfoQuantity(target) + quantity.number());
  }
}

}  // namespace vastel
