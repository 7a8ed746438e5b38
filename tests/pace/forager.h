#pragma once

#include <algorithm>

#include "base/constants.h"
#include "rules/craft/craft_master.h"
#include "rules/craft/recipe.h"
#include "rules/explore/loot/loot.h"
#include "rules/explore/loot/search_area.h"
#include "rules/explore/wild/fishing.h"
#include "rules/explore/wild/gather_resource.h"
#include "rules/explore/wild/search_biome.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"

// How a survivor of the pace games keeps himself fed: with what he finds, and by the game's own rules.
namespace vastel::forager {

constexpr double kDesperate = 15;  // below that much he takes what may make him ill
constexpr double kStock = 150;     // food or water that he is content to carry
constexpr double kTired = 8;       // energy at which he stops working

inline double stat(Key key) { return main::character->get(key).number(); }
inline double hours() { return stat("seconds") / 3600; }
inline bool isAlive() { return stat("deathCount") == 0 && stat("hp") > 0; }
inline bool canWork(double until) { return isAlive() && hours() < until && stat("energy") > kTired; }

// Lets the clock run until the activity under a key of the cache is over.
inline void finish(Key activity) {
  while (isAlive() && main::cache->get(activity, "isRun")) main::character->tickStats(2);
}
inline bool work(const CraftOptions& options) {
  if (!isAlive() || !main::craft->check(options) || !main::craftMaster->start(options)) return false;
  finish("craftData");
  return true;
}

inline const Value& mealOf(Key id) { return main::itemlist->get(id, "events", "eat"); }
inline double gainOf(Key id, Key need) { return mealOf(id)["character"][need].number(); }
inline bool isSafe(Key id) {
  return !mealOf(id)["diseaseList"] && !mealOf(id)["addiction"] && gainOf(id, "hp") >= 0;
}

inline double stockOf(Key need) {
  double stock = 0;
  for (const ItemView& row : main::inventory->getItemAll({.filterId = "all"}).rows)
    if (isSafe(row.id)) stock += std::max(gainOf(row.id, need), 0.0) * row.quantity;
  return stock;
}
inline bool isShort() { return stockOf("food") < kStock || stockOf("water") < kStock; }

// Of what lies here he takes provisions, and a little of what it takes to get and cook them.
inline void pack() {
  constexpr struct {
    Key tag;
    double most;
  } kGear[] = {{"wood", 3},  {"fire_source", 3}, {"x_can", 1},           {"pan_tag", 1},
               {"bait", 10}, {"axe_tag", 1},     {"fishing_rod_tag", 1}, {"breakage", 1}};
  for (const ItemView& row : main::inventory->getDropAll().rows) {
    double most = 0;
    for (const Key need : {Key("food"), Key("water")})
      if (gainOf(row.id, need) > 0 && gainOf(row.id, "hp") >= 0 && stockOf(need) < 2 * kStock) most = 10;
    for (const auto& [tag, limit] : kGear)
      if (checkTag(main::itemlist->get(row.id), tag)) most = limit;
    if (const double wanted = most - main::inventory->getItemCount(row.id); wanted > 0)
      main::inventory->pickUpItem({.id = row.id, .quantity = wanted});
  }
}

inline void eat(double below) {
  for (const Key need : {Key("food"), Key("water")})
    for (const bool isPicky : {true, false}) {
      const double enough = isPicky ? below : kDesperate;
      if (stat(need) >= enough) continue;
      for (const ItemView& row : main::inventory->getItemAll({.filterId = "all"}).rows)
        if (gainOf(row.id, need) > 0 && isSafe(row.id) == isPicky)
          while (stat(need) < enough && main::inventory->getItemCount(row.id) >= 1 &&
                 main::craft->run({.id = row.id, .eventName = "eat"})) {
          }
    }
}

// A town: the nearest houses and shops that stand open, for as long as there is light.
inline void searchTown(double until, double eatsBelow) {
  const Value provisioned = Value::list({"site_house_tag", "site_food_tag"});
  for (const Key id :
       main::location->getList({.areaType = MINILOC, .tagList = provisioned, .sortId = "distance"})) {
    const Value site = main::location->get(id);
    if (!site || !canWork(until) || !isShort()) return;
    if (main::location->checkLooted(site) || main::location->getLockObj(site)) continue;
    main::character->edit("position", Value::record({{"x", site["x"]}, {"y", site["y"]}}));
    main::character->whereIAm();
    main::character->tickStats(10);  // the way there
    main::loot->updateLootList();
    main::searchArea->start();
    finish("search");
    pack();
    eat(eatsBelow);
  }
}

// Open ground: water and wood where there are any, fish if he has the tackle, and else what the land gives.
inline void forage(double until, double eatsBelow) {
  const Value area = main::cache->get("area"), biome = main::cache->get("biome");
  const GatherResource& gather = *main::gatherResource;
  if (gather.checkAccessWood(area, biome) && main::inventory->getItemCount("wood") < 3)
    work(gather.getWoodEventData(gather.getWoodMethodList().front().itemObj, 3).work);
  if (gather.checkAccessWater(area, biome) && stockOf("water") < kStock) {
    const GatherMethod method = gather.getWaterMethodList().front();
    work(gather.getWaterEventData3(method.itemGive, method.itemObj, 4).work);
  }
  while (canWork(until) && stockOf("food") < kStock) {
    main::fishing->open();
    main::fishing->start({main::cache->get("fishing", "obj"), main::cache->get("fishing", "baitObj")});
    if (!main::cache->get("fishing", "isRun")) break;
    finish("fishing");
  }
  main::fishing->stop();
  if (!biome["notSearch"]) main::searchBiome->open();
  while (canWork(until) && isShort() && main::searchBiome->checkOutwalk()) {
    main::searchBiome->outwalk();
    const Value find = main::cache->get("searchBiome", "obj", "loot", 1, 1);
    if (!main::searchBiome->checkStart() || gainOf(find, "food") + gainOf(find, "water") <= 0) continue;
    main::searchBiome->resume();
    finish("searchBiome");
    pack();
    eat(eatsBelow);
  }
  main::searchBiome->stop();
  pack();
}

// Over a fire, if he can light one, he makes safe whatever isn't.
inline void cook() {
  const auto isRaw = [](const Value& need) {
    return need[3] && std::ranges::any_of(main::inventory->getListAll(need[1]), [](const ItemCount& held) {
             return mealOf(held.id) && !isSafe(held.id);
           });
  };
  for (const Value& dish : main::cooking->getObjList()) {
    if (!CraftBook::checkLevel(dish) || !isSafe(dish["give"][1][1]) || !isRaw(dish["need"][1])) continue;
    if (main::inventory->getListAll("fireplace_tag").empty()) work({.event = main::recipe->get("fireplace")});
    while (work({.event = dish})) {
    }
  }
}

}  // namespace vastel::forager
