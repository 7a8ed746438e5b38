/*
 * Finds the stacks that can serve a request for a tag, and makes sorted pages of what the survivor
 * carries or what lies where he stands. `visitTagStacks` walks the stacks in order of preference,
 * `getItemTagList` turns them into matches with quantities, and `spend` takes those quantities
 * away. The pages go another way: `viewsOf` makes rows of the stacks, and `pageOf` sorts and cuts
 * them.
 */
#include <algorithm>

#include "base/helpers.h"
#include "rules/battle/battle.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/items/stacks.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"

// Questions about more than one stack: what an action can take, and what a screen lists.
namespace vastel {

using stacks::kBackpack;

namespace {

// Tools are used where they stand, before those in the backpack.
bool isGroundFirst(const TagQuery& query) {
  if (query.priority == Key("droplist")) return true;
  const Key standing[] = {"fireplace_tag", "chem_tools_tag", "tools_tag"};
  // Does not hold for what is to be used up: such a query starts in the backpack even for these
  // tags.
  return !query.isConsume &&
         std::find(std::begin(standing), std::end(standing), query.id) != std::end(standing);
}

}  // namespace

void Inventory::visitTagStacks(const TagQuery& query,
                               const std::function<bool(Key id, const Found&, bool isDrop)>& visit) {
  // The candidates follow the tag's own order, best tool first, but the place goes before it: when
  // the ground comes first, a poor tool there is visited before a better one in the backpack.
  const Value candidates = main::itemlist->tag.getAll()[query.id];
  const bool isGround = isGroundFirst(query);
  for (const bool isDrop : {isGround, !isGround}) {
    // If both restrictions are set, `onlyDrop` wins and only the ground is searched.
    if (isDrop ? query.onlyInventory && !query.onlyDrop : query.onlyDrop) continue;
    for (const auto& [at, candidate] : candidates) {
      const Key id = candidate;
      const Found found = find(id, isDrop);
      // A stack with less than one whole piece is passed over. When the visitor answers false, the
      // walk ends for both places.
      if (getInfoQuantity(found.info) >= 1 && !visit(id, found, isDrop)) return;
    }
  }
}

TagMatches Inventory::getItemTagList(const TagQuery& query) {
  TagMatches matches{.remaining = query.limit};
  // Normally the stacks add up to the limit: for 5 out of stacks of 3 and 4, it takes 3 and then
  // 2. With `isAll` each stack is listed whole; with `isChoose` each one that could meet the limit
  // alone is listed, as alternatives.
  const bool isCounting = !query.isAll && !query.isChoose;
  visitTagStacks(query, [&](Key id, const Found& found, bool isDrop) {
    if (matches.remaining <= 0) return false;
    const double held = getInfoQuantity(found.info);
    if (query.isChoose && held < query.limit) return true;
    matches.list.push_back({.id = id,
                            .info = found.info,
                            .pos = isDrop ? 0 : found.position,
                            .quantity = query.isAll ? held : std::min(held, matches.remaining),
                            .isConsume = query.isConsume,
                            .isChoose = query.isChoose,
                            .posInNeed = query.posInNeed});
    if (isCounting) matches.remaining -= held;
    return true;
  });
  // Only a counting query can fall short, and `isSpendPart` accepts whatever was found. Otherwise
  // the list is emptied, so that `spend` takes nothing for a request that is not met. A limit of 0
  // is met at once, with an empty list.
  const bool isEnough = !isCounting || query.isSpendPart;
  matches.isMet = matches.remaining <= 0 || (isEnough && !matches.list.empty());
  if (!matches.isMet) matches.list.clear();
  return matches;
}

double Inventory::getItemTagCount(const TagQuery& query) {
  // Adds up what would be taken, not what is there: for a limit of 5 with 3 pieces held it is 0,
  // unless the query has `isSpendPart` or `isAll`.
  double sum = 0;
  for (const TagMatch& match : getItemTagList(query).list) sum += match.quantity;
  return sum;
}

void Inventory::spend(const TagMatches& matches) {
  // The quantities date from when the matches were made, so the stacks must not change in between.
  for (const TagMatch& match : matches.list) spendInfo(match.info, match.quantity);
}

std::vector<ItemCount> Inventory::getListAll(Key tag) {
  std::vector<ItemCount> list;
  for (const Key id : main::itemlist->tag.getItemList(tag))
    if (const double quantity = getItemCountAll(id); quantity > 0) list.push_back({id, quantity});
  return list;
}

namespace {

bool isShown(const Value& item, Key filter) {
  const Value& tags = item["tagTable"];
  // No filter at all shows nothing. Under `all`, quest and shop items are hidden unless they also
  // have `category_all`.
  if (filter != Key("all")) return !filter.isNone() && tags[filter];
  return tags["category_all"] || !(tags["category_quest"] || tags["shop"]);
}

ItemView viewOf(const Value& item, double quantity, const Value& wear) {
  return {.id = item["id"],
          .quantity = quantity,
          .depreciation = wear.number(),
          .posInList = item["posInList"].whole(1),
          .weight = item["weight"].number() * quantity};
}

Value fieldOf(const ItemView& view, Key field) {
  // An unknown field gives nothing for every row, which leaves the order to the ids.
  if (field == Key("type") || field == Key("posInList")) return view.posInList;
  if (field == Key("quantity")) return view.quantity;
  if (field == Key("depreciation")) return view.depreciation;
  if (field == Key("weight")) return view.weight;
  if (field == Key("id")) return view.id;
  if (field == Key("price")) return main::itemlist->getWorth(main::itemlist->get(view.id));
  return {};
}

ItemPage pageOf(std::vector<ItemView> rows, const ItemListing& listing) {
  const Key field = listing.sortId.isNone() ? Key("type") : listing.sortId;
  // By type the list runs upwards through the catalogue; any other field starts with the largest
  // unless the caller says otherwise.
  const bool isDescending = listing.isDesc.value_or(field != Key("type"));
  std::vector<std::pair<Value, ItemView>> order;
  for (const ItemView& row : rows) order.emplace_back(fieldOf(row, field), row);
  std::sort(order.begin(), order.end(), [&](const auto& a, const auto& b) {
    if (isBefore(a.first, b.first)) return !isDescending;
    if (isBefore(b.first, a.first)) return isDescending;
    // Equal values go by id, upwards in either direction; `std::sort` alone would not keep their
    // order the same from page to page.
    return a.second.id < b.second.id;
  });

  const int count = static_cast<int>(order.size());
  // Both bounds count from 1 and are included, and a `to` of 0 means the end: 21 to 40 of 30 rows
  // gives rows 21 to 30.
  const int from = std::max(listing.from, 1), to = listing.to > 0 ? std::min(listing.to, count) : count;
  ItemPage page;
  for (int at = from; at <= to; ++at) page.rows.push_back(order[static_cast<size_t>(at - 1)].second);
  // Counts the pages of the whole list, not of the part cut out: 41 rows at 20 cells make 3, and
  // an empty list still has 1.
  if (listing.cellCount > 0)
    page.pageCount = std::max((count + listing.cellCount - 1) / listing.cellCount, 1);
  return page;
}

template <class Passes>
std::vector<ItemView> viewsOf(const Value& list, const Passes& passes) {
  std::vector<ItemView> rows;
  for (const Value& info : list.items()) {
    const Value& item = main::itemlist->get(info[1]);
    const double quantity = Inventory::getInfoQuantity(info);
    if (item && quantity > 0 && passes(item))
      rows.push_back(viewOf(item, quantity, Inventory::getInfoDepreciation(info)));
  }
  return rows;
}

}  // namespace

ItemPage Inventory::getItemAll(const ItemListing& listing) const {
  const auto passes = [&](const Value& item) { return isShown(item, listing.filterId); };
  std::vector<ItemView> rows = viewsOf(stacks::listOf(kBackpack), passes);
  // Currencies do not lie in stacks; their amounts come from `level` and pass the same filter.
  for (const auto& [id, item] : main::itemlist->getAll()) {
    const double amount = item["isCurrency"] ? main::level->getCurrency(id) : 0;
    if (amount > 0 && passes(item)) rows.push_back(viewOf(item, amount, {}));
  }
  return pageOf(std::move(rows), listing);
}

ItemPage Inventory::getDropAll(const ItemListing& listing) const {
  const Key place = stacks::here();
  // In the open country there is no place and so no list, and the page is empty.
  const Value list = place.isNone() ? Value() : stacks::listOf(place);
  return pageOf(viewsOf(list, [](const Value&) { return true; }), listing);
}

std::vector<Key> Inventory::getUnitList() const {
  std::vector<Key> units;
  const auto exists = [](const Value& id) { return static_cast<bool>(main::battle->unit.table[id]); };
  const double level = std::max(main::level->getHeroValue("levelMax"), 1.0);
  for (const Value& info : stacks::listOf(kBackpack).items()) {
    if (getInfoQuantity(info) <= 0) continue;
    const Value& item = main::itemlist->get(info[1]);
    if (const Value& id = item["battleUnitId"]; id && exists(id)) {
      units.emplace_back(id);
      continue;
    }
    const Value& grades = item["battleUnitList"];
    // Tries the grades from the last to the first, so they must be listed by rising level: with
    // {a, 1}, {b, 5}, {c, 10} at level 7 the unit is b. A stack gives at most one unit, whatever
    // its quantity.
    for (int at = grades.length(); at > 0; --at) {
      if (grades[at][2].number() > level || !exists(grades[at][1])) continue;
      units.emplace_back(grades[at][1]);
      break;
    }
  }
  return units;
}

Value Inventory::getItemCurrency(Key id) const { return newInfo(id, main::level->getCurrency(id)); }

}  // namespace vastel
