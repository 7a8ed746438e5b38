/*
 * Decides what can be found at a place and how likely each item is. A place takes its own fixed
 * list first, then that of its parent, then a rolled one whose generator is seeded from the place
 * itself; the open and camps fall back on the biome. A rolled list shares a budget of worth among
 * its rows, and the share of a row against its full worth becomes its chance. The result goes into
 * the cache together with the search prepared from it.
 */
#include "rules/explore/loot/loot.h"

#include <algorithm>
#include <cmath>

#include "base/content.h"
#include "base/start_action.h"
#include "rules/explore/loot/search_area.h"
#include "rules/explore/wild/search_biome.h"
#include "rules/places/location.h"
#include "rules/shop/ad.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

const StartAction lootMade("15%", "loot", [](StartPause) { main::loot.make(); });
const StartAction lootFilled("35%", "loot.initAll", [](StartPause) { main::loot->initAll(); });

// A television turns up only where the list leaves room for it, and stands behind all that is as sure.
constexpr size_t kFullList = 8;
constexpr int kTvOrder = 10;

// One part of the budget goes to the rows by their worth, the rest evenly. What a cheap row cannot take is
// offered to the others.
void spread(double budget, double worthPart, const std::vector<LootEntry*>& rows) {
  const auto lacking = [&] {
    double worth = 0;
    for (const LootEntry* row : rows) worth += row->slotWorth < row->worth ? row->worth : 0;
    return worth;
  };
  // With a budget of 100, a worth part of 0.5 and fresh rows worth 20 and 180, the shares are 5 +
  // 25 = 30 and 45 + 25 = 70. The first row takes only 20 and passes 10 on, so the second ends at
  // 80. Their chances are 1 and 80 / 180, about 0.44.
  const double total = lacking(), byWorth = budget * worthPart;
  double overflow = 0;
  for (LootEntry* row : rows) {
    const double share = (total > 0 ? row->worth / total * byWorth : 0) +
                         (budget - byWorth) / static_cast<double>(rows.size());
    overflow += std::max(share - row->worth, 0.0);
    row->slotWorth = std::min(share, row->worth);
  }
  for (LootEntry* row : rows) {
    if (row->slotWorth < row->worth)
      row->slotWorth = std::min(row->slotWorth + row->worth / lacking() * overflow, row->worth);
    // A row without worth costs the budget nothing and is sure to be found; the test also avoids a
    // division by zero.
    row->chance = row->worth > 0 ? row->slotWorth / row->worth : 1;
  }
}

uint64_t seedOf(const Value& area) {
  const double spot = std::floor(area["x"].number() * 10000 + area["y"].number() * 1000);
  // The lock number is part of the seed, so a place opened one step further rolls another list.
  // The cast goes through a signed integer because coordinates may be negative, and a negative
  // double has no defined conversion to an unsigned type.
  return static_cast<uint64_t>(static_cast<int64_t>(spot) + area["cellNum"].whole() * 100 +
                               (main::location->getLockNum(area) - 1) * 10);
}

}  // namespace

// The range counts only for the first call with a name; later calls get the stored number whatever
// range they pass. It is saved at once, so that loading again doesn't draw another.
int64_t getLifeSeed(Key name, int64_t least, int64_t most) {
  if (!main::character->get("defaultValue", name)) {
    main::character->edit({"defaultValue", name}, chance::rules.draw(least, most));
    main::game->save();
  }
  return main::character->get("defaultValue", name).whole();
}

void PlaceTables::initAll() {
  config_ = content("explore/sites/miniloc_config");
  read(true);
}

double PlaceTables::getWorth(const Value& table, const Value& area) const {
  const double own = table["worth"].number(config_["locationWorth"].number());
  return own + (area ? main::location->getCurrentLockObj(area)["worthAdd"].number() : 0);
}

std::vector<LootEntry> PlaceTables::getLootList(const Value& table, const SlotOptions& options,
                                                Random& random, std::optional<double> worth) const {
  double budget = worth ? *worth : getWorth(table, options.area);
  std::vector<SlotData> slots = getSlotDataList(table, options, random);
  std::erase_if(slots, [](const SlotData& slot) { return !slot.chance && !slot.isSuccess; });
  // These point into `slots`, so rows must be dropped before this and none added or removed until
  // the budget is spread.
  std::vector<LootEntry*> free;
  for (SlotData& slot : slots) {
    LootEntry& row = slot.itemInfo;
    if (!slot.chance) {
      free.push_back(&row);
      continue;
    }
    row.chance = *slot.chance;
    row.slotWorth = row.chance * row.worth;
    // A fixed chance takes its expected worth off first: 0.2 of an item worth 50 leaves 90 of 100.
    // The floor of 1 keeps something for the other rows.
    budget = std::max(budget - row.slotWorth, 1.0);
  }
  spread(budget, config_["locationWorthPart"].number(), free);
  std::vector<LootEntry> rows;
  for (const SlotData& slot : slots) {
    rows.push_back(slot.itemInfo);
    rows.back().order = static_cast<int>(rows.size());
  }
  return rows;
}

Loot::Loot() { item.defaults.set("notChanceAdd", false); }

void Loot::initAll() {
  item.initAll(true);
  miniloc.initAll();
  // Rows without a chance get 1 here, so that readers of these lists find a number in the third
  // field.
  location.initList(content("explore/loot/location_loot_list"));
  for (const auto& [id, list] : location.getAll())
    for (Value row : list["itemList"].items()) row.set(3, row[3].number(1));
}

Value Loot::getMinilocLoot(const Value& area, Random& random) const {
  std::vector<LootEntry> rows;
  if (const Key id = main::location->getMinilocLootId(area); !id.isNone() && miniloc.get(id))
    rows = miniloc.getLootList(miniloc.get(id), {.area = area}, random);
  // Rolled after the loot, so this draw cannot shift those that made the list.
  if (rows.size() < kFullList && main::location->checkSearchAdTv(area).isAllowed &&
      random.roll(main::ad->config.get("searchAdTvChance").number(), 1000))
    rows.push_back({.id = "ad_tv", .quantity = 1, .order = kTvOrder});
  std::ranges::stable_sort(rows, [](const LootEntry& a, const LootEntry& b) { return a.chance > b.chance; });
  Value list = Value::table();
  for (const LootEntry& row : rows)
    list.push(Value::list({row.id, row.quantity, row.chance, row.order})
                  .set("worth", row.worth)
                  .set("slotWorth", row.slotWorth));
  return list;
}

Value Loot::getAreaLootList(const Value& area, const Value& biome) const {
  const Location& places = *main::location;
  Key listId;
  if (area) {
    listId = places.getLootId(area);
    if (const Value& parent = places.getParent(area); parent && listId.isNone())
      listId = places.getLootId(parent);
    if (listId.isNone() && !places.getMinilocLootId(area).isNone()) {
      // A fresh generator at each call is what makes the list come out the same again.
      Random random(seedOf(area));
      return getMinilocLoot(area, random);
    }
  }
  if (listId.isNone() && (!area || kindOf(area) == CAMP))
    return main::searchBiome->getFinds(biome["id"], location.getAll()[biome["lootId"]]["itemList"]);
  const Value& list = location.getAll()[listId]["itemList"];
  return list ? list : Value::table();
}

void Loot::updateLootList() {
  const Value area = main::cache->get("area");
  // Called for its effect: the number must exist before the search data below is computed from it.
  getLifeSeed("search", 1, 1000);
  main::cache->edit("lootList", getAreaLootList(area, main::cache->get("biome")));
  main::cache->edit("search", main::searchArea->getSearchData(area));
}

}  // namespace vastel
