/*
 * Turns the contents of the bag, the ground nearby and the towns into food, water, health and
 * rest. Needs in the body are met from the bag first, and when the bag runs low a journey to a
 * shore, town or forest fills it again. Crafting and searching start a job, wait until its isRun
 * mark in the cache clears, and call credit before and after so that the time is booked to the
 * right activity. The flags isProvisioning and isLeaving in the shared self stop refill and
 * leaveRadiation from starting again inside themselves, and self.emptied remembers towns that have
 * no houses left.
 */
#include "provisions.h"

#include <algorithm>
#include <optional>
#include <unordered_set>

#include "base/constants.h"
#include "gear.h"
#include "jobs.h"
#include "rules/craft/craft_master.h"
#include "rules/craft/recipe.h"
#include "rules/explore/loot/loot.h"
#include "rules/explore/loot/search_area.h"
#include "rules/explore/wild/fishing.h"
#include "rules/explore/wild/gather_resource.h"
#include "rules/explore/wild/search_biome.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/places/location.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/disease.h"
#include "self.h"
#include "services/storage/cache.h"
#include "story.h"
#include "travel.h"
#include "wants.h"

namespace vastel::player {

namespace {

constexpr double kDesperate = 15;  // below that much he takes what may make him ill
constexpr double kStock = 200;     // food or water that he is content to carry
constexpr double kTired = 8;       // energy at which he stops working
constexpr int kFurthest = 25;      // kilometres that he goes for wood or water

const Value& mealOf(Key id) { return main::itemlist->get(id, "events", "eat"); }
double gainOf(Key id, Key need) { return mealOf(id)["character"][need].number(); }
// For a heedless nature everything passes, so stockOf counts spoiled food as well and the
// desperate round of eat() finds nothing left to take.
bool isSafe(Key id) {
  return self.nature.isHeedless ||
         (!mealOf(id)["diseaseList"] && !mealOf(id)["addiction"] && gainOf(id, "hp") >= 0);
}
// What a thing is worth as a meal that does no harm.
double nourishment(Key id) {
  // Losses are clipped to zero: a meal with food 20 and water -5 is worth 20. A harmful one is
  // worth 0, which is what makes cooking it pay in cook().
  return isSafe(id) ? std::max(gainOf(id, "food"), 0.0) + std::max(gainOf(id, "water"), 0.0) : 0;
}
std::vector<ItemView> backpack() { return main::inventory->getItemAll({.filterId = "all"}).rows; }

// Sums one need over the harmless things in the bag: three tins of food 30 count as 90. What a
// meal takes from the other need is not subtracted.
double stockOf(Key need) {
  double stock = 0;
  for (const ItemView& row : backpack())
    if (isSafe(row.id)) stock += std::max(gainOf(row.id, need), 0.0) * row.quantity;
  return stock;
}
bool canWork(double until) { return hours() < until && stat("energy") > kTired; }

// Runs a timed job to its end. The first credit books what went before as "other", so that
// "cooking" gets just the wait; wood cutting and treatments that pass through here are booked as
// "cooking" too. False means that the job never began, while true says nothing of what it yielded.
bool work(const CraftOptions& options) {
  if (!main::craft->check(options) || !main::craftMaster->start(options)) return false;
  credit("other");
  wait([] { return static_cast<bool>(main::cache->get("craftData", "isRun")); });
  credit("cooking");
  return true;
}

void eat() {
  for (const Key need : {Key("food"), Key("water")})
    for (const bool isPicky : {true, false}) {
      // The picky round takes harmless things once the need is below eatsBelow; the second takes
      // harmful ones, and only below 15. Both go on to 20 above their limit, so at water 14 he
      // drinks doubtful water until he reaches 35 or it runs out. The item count is asked again
      // before each bite because the list of rows was made earlier.
      const double enough = isPicky ? self.nature.eatsBelow : kDesperate;
      if (stat(need) >= enough) continue;
      for (const ItemView& row : backpack())
        if (gainOf(row.id, need) > 0 && isSafe(row.id) == isPicky)
          while (stat(need) < enough + 20 && main::inventory->getItemCount(row.id) >= 1 &&
                 main::craft->run({.id = row.id, .eventName = "eat"})) {
          }
    }
}

// The medicine that does most for a stat without harm beside it.
void treat(Key need, double until, bool isRising) {
  // The same search serves stats that should rise, such as hp, and those that should fall, such as
  // radiation. For the latter the sign is turned, so a change of -20 counts as a gain of 20.
  const auto isGood = [&] { return isRising ? stat(need) >= until : stat(need) <= until; };
  while (!isGood()) {
    Key best, how;
    double most = 0;
    for (const ItemView& row : backpack())
      for (const Key eventName : {Key("use"), Key("eat")}) {
        const Value& event = main::itemlist->get(row.id, "events", eventName);
        const double gain = event["character"][need].number() * (isRising ? 1 : -1);
        // A loss of up to 5 hp is accepted as the price of a treatment; anything worse, or an
        // addiction or illness, rules it out.
        const bool isHarmful =
            event["addiction"] || event["diseaseList"] || event["character"]["hp"].number() < -5;
        if (gain > most && !isHarmful && main::craft->check({.id = row.id, .eventName = eventName}))
          most = gain, best = row.id, how = eventName;
      }
    // Nothing in the bag helps any more. Without this return the loop would go on for ever, as the
    // stat would never reach its limit.
    if (best.isNone()) return;
    // A meal is eaten at once, while a treatment takes its time.
    if (how == Key("eat") ? !main::craft->run({.id = best, .eventName = how})
                          : !work({.id = best, .eventName = how}))
      return;
  }
}

// The medicine in his bag that ends an illness.
Key remedyFor(const Value& disease) {
  // The second field of a cure may name one illness by its id or a whole group by a tag, so both
  // are compared.
  for (const ItemView& row : backpack())
    for (const Value& cured : main::itemlist->get(row.id)["events"]["use"]["removeDisease"].items())
      if (cured[1] == disease["id"] || checkTag(disease, cured[1])) return row.id;
  return {};
}

// Illnesses that have a treatment which he can give himself; a red-hot knife does more harm than good.
void cure() {
  for (const Value& info : main::disease->getHaveInfoList({.tag = "debuff"}))
    if (const Key remedy = remedyFor(main::disease->get(info["objId"]));
        !remedy.isNone() && work({.id = remedy, .eventName = "use"}))
      note("takes %s for %s", remedy.text().c_str(), info["objId"].str().c_str());
  // The list is fetched anew because the remedies above may have ended some of these illnesses.
  // Here he takes the first treatment that costs no hp and can be done now, one for each illness
  // in a call.
  for (const Value& info : main::disease->getHaveInfoList({.tag = "debuff"})) {
    if (!main::disease->checkNeedHealing(info)) continue;
    const Value& disease = main::disease->get(info["objId"]);
    for (const Value& event : main::disease->getHealList(disease, info))
      if (event["character"]["hp"].number() >= 0 && main::craft->check({.event = event})) {
        main::disease->heal({.info = info, .event = event});
        wait([] { return static_cast<bool>(main::cache->get("craftData", "isRun")); });
        break;
      }
  }
}

void sleep() {
  credit("other");
  main::character->sleep({.time = main::character->getTimeEnergyMax()});
  credit("sleep");
  react();
}

// The radiation that he takes there in an hour, as he is dressed.
double doseIn(const Value& town) {
  // Zero or less means that his clothes keep all of it out: radiation 3 against resistance 2
  // leaves 1 an hour.
  return main::location->getRadiation(town).number() - main::calculate->get("radiationResist").number();
}

// The nearest ground of a kind, by the map.
std::optional<geometry2::Point> findGround(Key quality, int kilometres) {
  // One step of the search is one cell, which is 1/kSide in map units. That lets the ring number
  // serve as the distance in kilometres.
  constexpr double kCell = 1.0 / Biome::kSide;
  const geometry2::Point from = here();
  main::biome->verifyBiomeXY(from.x, from.y);
  // Nobody camps in a town that glows.
  const std::vector<Value> towns =
      main::location->getObjList({.areaType = CITY, .sortId = "distance", .limit = 1});
  // Only the nearest town is looked at, and it matters only if its radiation gets through his
  // clothes. Its size is taken as a diameter, hence the half below.
  const bool isHot = !towns.empty() && doseIn(towns.front()) > 0;
  const auto isInTown = [&](geometry2::Point point) {
    return isHot && geometry2::getDistance(point.x, point.y, towns.front()["x"].number(),
                                           towns.front()["y"].number()) < towns.front()["size"].number() / 2;
  };
  for (int ring = 0; ring <= kilometres; ++ring)
    for (int x = -ring; x <= ring; ++x)
      for (int y = -ring; y <= ring; ++y) {
        // Skips the inside of the square, which smaller rings have covered: at ring 2, 16 of the
        // 25 cells are left. Rings are square, so a corner at ring 5, some 7 cells away, comes
        // before a cell straight ahead at ring 6.
        if (std::max(std::abs(x), std::abs(y)) != ring) continue;
        const geometry2::Point point{from.x + x * kCell, from.y + y * kCell};
        const Value& ground = main::biome->get(main::biome->getAccurateId(point.x, point.y));
        if (ground[quality] && !ground["isRadiation"] && !isInTown(point)) return point;
      }
  return {};
}

void gatherWood(int count) {
  const GatherResource& gather = *main::gatherResource;
  if (!gather.checkAccessWood(main::cache->get("area"), main::cache->get("biome"))) return;
  if (!work(gather.getWoodEventData(gather.getWoodMethodList().front().itemObj, count).work)) return;
  note("cuts %.0f wood", main::inventory->getDropCount("wood"));
  pack();
}

// Water from a shore, boiled on a fire there.
void drawWater() {
  constexpr double kBottle = 30;  // so much thirst does one quench
  const GatherResource& gather = *main::gatherResource;
  if (!gather.checkAccessWater(main::cache->get("area"), main::cache->get("biome"))) return;
  const GatherMethod method = gather.getWaterMethodList().front();
  // Enough to fill him up and bring the bag to kStock. With water at 40 and 50 in the bag that is
  // (100 - 40 + 200 - 50) / 30 = 7 bottles. Zero or less draws nothing, but what he already
  // carries is still boiled.
  const int bottles =
      static_cast<int>(std::ceil((100 - stat("water") + kStock - stockOf("water")) / kBottle));
  if (bottles > 0) work(gather.getWaterEventData3(method.itemGive, method.itemObj, bottles).work);
  cook();
  pack();
  eat();
  note("has drawn water, and now has %.0f bottles", main::inventory->getItemCount("bottled_water"));
}

// Nobody lies down where the ground glows.
void leaveRadiation() {
  // Does nothing below 0.3 an hour, nor when called again during the journey that it has begun
  // itself.
  if (self.isLeaving || main::calculate->get("radiationPerHour").number() < 0.3) return;
  self.isLeaving = true;
  if (const auto forest = findGround("isGatherWood", 20)) travelTo(*forest);
  self.isLeaving = false;
}

// The nearest town that he hasn't emptied.
std::optional<geometry2::Point> findTown(double kilometres) {
  // The dose per hour that he puts up with in a town. Once his own radiation is above 70, he goes
  // only where his clothes keep it all out.
  const double kBearable = stat("radiation") > 70 ? 0 : 1.2;
  constexpr double kRefilled = 30 * 24;  // hours after which he looks again
  for (const Value& town :
       main::location->getObjList({.areaType = CITY, .sortId = "distance", .limit = 12})) {
    const geometry2::Point there = geometry2::pointOf(town);
    // The towns come sorted by distance, so the first one too far away ends the search.
    // Multiplying by kSide turns map units into kilometres.
    if (geometry2::getDistance(here().x, here().y, there.x, there.y) * Biome::kSide > kilometres) break;
    const auto known = self.emptied.find(Key(town["id"]).code());
    if (doseIn(town) > kBearable) continue;
    if (known != self.emptied.end() && hours() < known->second + kRefilled) continue;
    // The straight line may be short while the way is long. For a limit of 60 he accepts a way of
    // less than 90.
    if (wayTo(there) < 1.5 * kilometres) return there;
  }
  return {};
}

}  // namespace

// Looks at the bag alone, whereas isHungry adds what is in his body and compares the scarcer of
// the two needs with his nature's own limit.
bool isShort() { return stockOf("food") < kStock || stockOf("water") < kStock; }
bool isHungry() {
  return std::min(stat("food") + stockOf("food"), stat("water") + stockOf("water")) < self.nature.stocksBelow;
}

void care() {
  // Eating comes first because the choices below, whether to sleep early or to rest, depend on
  // food and water.
  eat();
  if (stat("hp") < self.nature.healsBelow) treat("hp", self.nature.healsBelow, true);
  if (!self.nature.isHeedless && stat("radiation") > 60) treat("radiation", 40, false);
  if (!self.nature.isHeedless || stat("hp") < self.nature.healsBelow) cure();
  // When food or water is at 10 or less he doesn't lie down at sleepsBelow but holds out until
  // energy is under kTired, as sleep would use up more of what he lacks.
  const bool isFed = std::min(stat("food"), stat("water")) > 10;
  const bool isTired = stat("energy") < (isFed ? self.nature.sleepsBelow : kTired);
  const bool isWeak = stat("hp") < self.nature.restsBelow && stat("food") > 25 && stat("water") > 25;
  if ((isTired || isWeak) && !self.nature.isHeedless) leaveRadiation();
  if (isTired) sleep();
  // A wounded man with something to eat rests until he is fit again.
  for (int nights = 0;
       nights < 6 && stat("hp") < self.nature.restsBelow && stat("food") > 25 && stat("water") > 25;
       ++nights) {
    // Rests eight hours at a time, six times at most. Eating after each rest keeps food and water
    // above the 25 that the loop demands; when the bag can't do that, the resting ends.
    credit("other");
    main::character->sleep({.time = 8 * 3600});
    credit("resting");
    react();
    eat();
  }
}

void refill() {
  const Value& ground = main::cache->get("biome");
  // The flag is set for as long as he gathers, so that a call arising from that work returns at
  // once.
  if (ground["isRadiation"] || self.isProvisioning || self.nature.isHeedless) return;
  self.isProvisioning = true;
  if (ground["isGatherWood"] && main::inventory->getItemCount("wood") < 3) gatherWood(6);
  // The wood is counted after the cutting above, since water is worth drawing only with wood for
  // the fire that boils it.
  if (ground["isGatherWater"] && stockOf("water") < kStock / 2 && main::inventory->getItemCount("wood") >= 3)
    drawWater();
  self.isProvisioning = false;
}

void provision() {
  note("is short: food %.0f and %.0f in the bag, water %.0f and %.0f", stat("food"), stockOf("food"),
       stat("water"), stockOf("water"));
  // Body and bag are counted together. Each later step looks at the stock again, so a good haul in
  // town makes foraging needless: that is done only below half of kStock, which is 100.
  if (stat("water") + stockOf("water") < kStock) fetchWater();
  if (stat("food") + stockOf("food") >= kStock) return;
  if (const auto town = findTown(60); town && travelTo(*town)) searchTown(10);
  if (stat("food") + stockOf("food") < kStock / 2) forage(6);
  cook();
  note("now has food %.0f and %.0f, water %.0f and %.0f", stat("food"), stockOf("food"), stat("water"),
       stockOf("water"));
}

bool ransack() {
  // Without equipment he accepts a longer journey, up to 90 kilometres, to find a town worth
  // searching.
  const auto town = findTown(isEquipped() ? 40 : 90);
  if (!town || !isNoWorseThanHere(*town) || stat("radiation") > 80) return false;
  if (!travelTo(*town)) return false;
  searchTown(16);
  return true;
}

// The nearest house that he hasn't tried. Where there is little to be had he looks only for scrap.
static Key findHouse(const std::unordered_set<uint64_t>& tried) {
  // The tagged houses are tried first, in order of distance. The empty entry, added when he lacks
  // scrap, is reached only when no tagged house is left.
  std::vector<Value> kinds{
      Value::list({"site_house_tag", "site_food_tag", "site_medicine_tag", "site_weapon_tag",
                   "site_industry_tag", "site_civic_tag", "site_fuel_tag"})};
  if (Wants::ofBackpack().lacks("scrap_metal") > 0) kinds.emplace_back();
  for (const Value& tags : kinds)
    for (const Key id : main::location->getList({.areaType = MINILOC, .tagList = tags, .sortId = "distance"}))
      if (!tried.contains(id.code()) && !main::location->checkLooted(main::location->get(id))) return id;
  return {};
}

void searchTown(double forHours) {
  const double until = hours() + forHours;
  std::unordered_set<uint64_t> tried;
  // Taken before he walks anywhere, because the current area changes with each house that he
  // enters. If he already stands in a house, its parent is the town.
  const Value town =
      main::cache->get("areaParent") ? main::cache->get("areaParent") : main::cache->get("area");
  while (canWork(until)) {
    const Key id = findHouse(tried);
    if (id.isNone()) break;
    // Marked before the lock and the walk are tried, so that a house he can't enter isn't chosen
    // again and the loop comes to an end.
    tried.insert(id.code());
    const Value site = main::location->get(id);
    if (main::location->getLockObj(site) || !walkTo(geometry2::pointOf(site))) continue;
    main::loot->updateLootList();
    if (!main::searchArea->checkStart(main::cache->get("area"))) continue;
    main::searchArea->start();
    credit("other");
    wait([] { return static_cast<bool>(main::cache->get("search", "isRun")); });
    credit("searching");
    if (self.hasDiary) {
      std::string finds;
      for (const ItemView& row : main::inventory->getDropAll().rows)
        finds += " " + row.id.text() + " " + Value(row.quantity).str();
      note("finds in %s%s", site["name"].str().c_str(), finds.c_str());
    }
    // Packing comes before care so that the finds are sorted when he eats and treats himself. Care
    // may include sleep, which counts against the hours given.
    pack();
    care();
  }
  // The town counts as emptied only if he ran out of houses. If time or energy stopped him,
  // findTown may send him back here.
  if (hours() >= until || stat("energy") <= kTired) return;
  self.emptied[Key(town["id"]).code()] = hours();
  note("has emptied %s", town["id"].str().c_str());
}

void fetchWood(int count) {
  if (const auto forest = findGround("isGatherWood", kFurthest); forest && travelTo(*forest))
    gatherWood(count);
}

void fetchWater() {
  constexpr int kWood = 6;
  // Wood comes first because the water has to be boiled. The heedless do without.
  if (main::inventory->getItemCount("wood") < 4 && !self.nature.isHeedless) fetchWood(kWood);
  const auto shore = findGround("isGatherWater", kFurthest);
  if (!shore) note("knows of no water");
  if (shore && travelTo(*shore)) drawWater();
}

void forage(double forHours) {
  // The end is fixed at the start, so roaming gets what fishing has left over. If that is nothing,
  // the loop in roam() doesn't run. He hunts only if he is still hungry after both.
  const double until = hours() + forHours;
  fish(forHours, kStock);
  roam(until - hours(), kStock);
  if (isHungry() && hunt(5)) cook();
}

void fish(double forHours, double enough) {
  const double until = hours() + forHours;
  if (main::fishing->getRodList().empty() || main::fishing->getBaitList().empty()) return;
  if (const auto shore = findGround("isGatherWater", kFurthest)) travelTo(*shore);
  while (canWork(until) && stockOf("food") < enough) {
    main::fishing->open();
    main::fishing->start({main::cache->get("fishing", "obj"), main::cache->get("fishing", "baitObj")});
    // The start may have been refused, for instance for want of bait; trying again would change
    // nothing.
    if (!main::cache->get("fishing", "isRun")) break;
    wait([] { return static_cast<bool>(main::cache->get("fishing", "isRun")); });
  }
  main::fishing->stop();
  pack();
}

void roam(double forHours, double enough) {
  const double until = hours() + forHours;
  if (main::cache->get("biome", "notSearch"))
    if (const auto forest = findGround("isGatherWood", kFurthest)) travelTo(*forest);
  if (!main::cache->get("biome", "notSearch")) main::searchBiome->open();
  // The scarcer of food and water decides, so a bag full of food doesn't end the walk while water
  // is short.
  while (canWork(until) && std::min(stockOf("food"), stockOf("water")) < enough &&
         main::searchBiome->checkOutwalk()) {
    main::searchBiome->outwalk();
    // A walk may bring an enemy or a tale, which has to be dealt with before a search can start.
    react();
    if (!main::searchBiome->checkStart()) continue;
    main::searchBiome->resume();
    wait([] { return static_cast<bool>(main::cache->get("searchBiome", "isRun")); });
    pack();
    eat();
  }
  main::searchBiome->stop();
  pack();
}

void cook() {
  constexpr double kLaziness = 0.7;  // how often the heedless leave it raw
  if (self.nature.isHeedless && self.luck.share() < kLaziness) return;
  constexpr Key kFire = "fireplace_tag";
  const auto hasFire = [] { return !main::inventory->getListAll(kFire).empty(); };
  const auto isWorthIt = [](const Value& dish) {
    // What the dish gives less what its ingredients were worth as they are. A dish giving 2
    // portions of 15 and using up 25 gains 5 and is worth it; one using up 28 gains 2 and isn't.
    double gain = nourishment(dish["give"][1][1]) * dish["give"][1][2].number(1);
    for (const Value& need : dish["need"].items()) {
      // A missing fire doesn't rule out a dish, since one is lit below once there is something to
      // cook.
      if (need[1] == Value(kFire)) continue;
      const TagMatches found = main::inventory->getItemTagList({.id = need[1], .limit = need[2].number(1)});
      if (!found) return false;
      // Only needs with this mark lower the gain.
      if (need[3])
        for (const TagMatch& match : found.list) gain -= nourishment(match.id) * match.quantity;
    }
    return gain > 3;
  };
  const auto dishes = [&] {
    std::vector<Value> possible;
    for (const Value& dish : main::cooking->getObjList())
      if (CraftBook::checkLevel(dish) && isWorthIt(dish)) possible.push_back(dish);
    return possible;
  };
  if (!hasFire()) replaceTools();  // something to light one with
  for (int round = 0; round < 20; ++round) {
    // Worked out again each round, because the last one used up ingredients and may have let the
    // fire go out. The first dish that is worth it is taken, not the best, in batches of at most
    // 10.
    const std::vector<Value> possible = dishes();
    if (possible.empty() || (!hasFire() && !work({.event = main::recipe->get("fireplace")}))) return;
    const Value& dish = possible.front();
    const CraftOptions options{.event = dish};
    if (!work({.event = dish, .iterations = std::min(main::craft->getIterationMax(options), 10)})) return;
    pack();
  }
}

}  // namespace vastel::player
