#include "earnings.h"

#include <algorithm>
#include <cstdio>
#include <functional>

#include "base/constants.h"
#include "base/helpers.h"
#include "job_seeker.h"
#include "player/gear.h"
#include "player/jobs.h"
#include "player/learning.h"
#include "player/life.h"
#include "player/provisions.h"
#include "player/trade.h"
#include "player/travel.h"
#include "player/wants.h"
#include "rules/account/profile.h"
#include "rules/bases/trade.h"
#include "rules/bases/wheel_of_fortune.h"
#include "rules/craft/craft_master.h"
#include "rules/craft/recipe.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/shop/free_reward.h"
#include "services/storage/cache.h"

// Each way to earn by itself, at the best settlement for a level. He sets out with a kit every morning. In
// the evening what he has more is counted and put into a storehouse, and what he lacks he gets again.
namespace vastel::player {

namespace {

constexpr int kInARow = 10;   // pieces of handiwork
constexpr double kWage = 20;  // worth that an hour of searching or hunting brings

// What everybody carries; gear comes on top of it.
constexpr std::pair<Key, double> kKit[] = {
    {"knife", 1},      {"axe", 1},          {"fire_matches", 2}, {"pan", 1},
    {"needle", 1},     {"tools_kit", 1},    {"hacksaw", 1},      {"fishing_rod2", 1},
    {"bait_worm", 20}, {"wood", 4},         {"stewed_meat", 5},  {"bottled_water", 4},
    {"bint", 8},       {"medicine_kit", 1}, {"antirad", 2},      {"gasmask_filter", 2}};

const Value& item(Key id) { return main::itemlist->get(id); }
double worthOf(Key id) { return main::itemlist->getWorth(item(id)).number(); }
double rubles(double worth) {
  return worth / main::baseNpc->config.get("currencyWorth", "black_ruble").number();
}

// What buyers pay for a piece, in rubles.
using Prices = std::map<Key, double>;
Prices pricesAt(const Base& base) {
  Prices paid;
  for (const Value& id : base["buyerList"].items())
    for (const Buyer buyer(id); const Product& product : buyer.getProductObjList())
      paid[product.itemId] = rubles(buyer.getPrice(product) * base.getCurrencyWorth() / product.count);
  return paid;
}

Key cheapest(Key tag) {
  Key best;
  for (const auto& [id, thing] : main::itemlist->getAll())
    if (checkTag(thing, tag) && worthOf(id) > 0 && (best.isNone() || worthOf(id) < worthOf(best))) best = id;
  return best;
}

// What it costs to make a worn-out piece as good as new, or to replace it.
double wearOf(Key id) {
  const Value& repair = item(id)["events"]["repair"];
  double materials = 0;
  for (const Value& need : repair["need"].items())
    if (need[3]) materials += worthOf(cheapest(need[1])) * need[2].number(1);
  const double mended = -repair["depreciation"].number() / 100;
  return mended > 0 ? std::min(materials / mended, worthOf(id)) : worthOf(id);
}

// Handiwork, and what an hour of it and of earning its materials brings: experience, and rubles.
struct Work {
  CraftOptions options;
  std::string name;
  double exp = 0, gain = 0;
};

Work judge(CraftOptions options, std::string name, const Prices& prices) {
  options.iterations = kInARow;
  const Value event = main::craft->getEvent(options);
  double cost = options.id.isNone() ? 0 : worthOf(options.id), gain = 0;
  for (const Value& need : event["need"].items()) {
    const Key id = cheapest(need[1]);
    if (id.isNone() || event["needEventCurrency"]) return {};
    if (need[3]) cost += worthOf(id) * need[2].number(1);
  }
  for (const Value& gift : event["give"].items())
    if (const auto price = prices.find(gift[1]); price != prices.end())
      gain += price->second * gift["chance"].number(1) *
              (gift[2].isTable() ? sum2(gift[2]) / 2 : gift[2].number(1));
  const double hours = main::craftMaster->getTime(options) / 3600 + kInARow * cost / kWage;
  return {options, std::move(name), main::craft->getData(options).exp / hours, kInARow * gain / hours};
}

class Earner : public World {
 public:
  Earner(int level, bool isDriver, bool hasDiary)
      : World({.trades = false}, "normal", static_cast<uint64_t>(level), hasDiary) {
    seeker::become(level);
    for (const Key points : {Key("pointPerk"), Key("pointRecipe")}) main::level->editHeroValue(points, level);
    learn();
    for (const Base& base : main::baseNpc->getBaseList()) {
      const double from = base["nearLevel"].number(1);
      const bool isFarther = !home || from > home["nearLevel"].number(1);
      if (base["areaId"] && base["traderList"] && from <= level && isFarther) home = base;
    }
    main::baseNpc->updateObj(home);
    prices_ = pricesAt(home);
    chooseKit(level, isDriver);
    seeker::goTo(home["areaId"]);
    comeHome();
  }

  void live(const std::string& name, int days, const std::function<void()>& way) {
    const double start = hours(), deaths = stat("deathCount"), caps = main::profile->getCaps();
    won_ = sold_ = spent_ = money_ = self.played = 0;
    double exp = 0;
    while (hours() < start + 24 * days) {
      care();
      const double before = hours(), had = main::level->getHeroValue("exp");
      way();
      exp += std::max(main::level->getHeroValue("exp") - had, 0.0);
      emptyPurse();
      if (hours() > homeAt_ + 24) comeHome();
      if (hours() - before < 0.1) main::character->sleep({.time = 4 * 3600});  // nothing to do
    }
    comeHome();
    const double lived = (hours() - start) / 24;
    const int level = static_cast<int>(main::level->getHeroValue("level"));
    const double step = main::level->getLevelExp(level) - main::level->getLevelExp(level - 1);
    std::printf("%-26s %7.0f %7.2f %7.0f %7.0f %7.0f %7.0f %6.0f %7.1f %6.0f\n", name.c_str(), exp / lived,
                exp / step / lived, won_ / lived, sold_ / lived, spent_ / lived, money_ / lived,
                (main::profile->getCaps() - caps) / lived, self.played / 60 / lived,
                stat("deathCount") - deaths);
    std::fflush(stdout);
  }

  // The handiwork that brings most, among all that he knows.
  Work findWork(double Work::*measure) const {
    Work best;
    const auto weigh = [&](const CraftOptions& options, Key name) {
      if (Work work = judge(options, std::string(name.text()), prices_); work.*measure > best.*measure)
        best = work;
    };
    for (const auto& [id, recipe] : main::recipe->getAll())
      if (main::recipe->checkKnown(id)) weigh({.event = recipe, .eventName = "recipe"}, id);
    for (const auto& [id, dish] : main::cooking->getAll())
      if (CraftBook::checkLevel(dish)) weigh({.event = dish}, id);
    for (const auto& [id, thing] : main::itemlist->getAll())
      if (thing["events"]["craft"] && !thing["alwaysOnDrop"]) weigh({.id = id, .eventName = "craft"}, id);
    return best;
  }

  // The materials he has earned before.
  void work(const Work& work) {
    double cost = 0;
    const auto supply = [&](Key id, double count, bool isSpent = true) {
      main::inventory->add({.id = id, .quantity = count});
      materials_[id] += count;
      if (isSpent) cost += count * worthOf(id);
    };
    if (!work.options.id.isNone()) supply(work.options.id, kInARow);
    for (const Value& need : main::craft->getEvent(work.options)["need"].items())
      supply(cheapest(need[1]), need[2].number(1) * (need[3] ? kInARow : 1), static_cast<bool>(need[3]));
    main::character->sleep({.time = 3600 * cost / kWage});
    if (main::craftMaster->start(work.options))
      wait([] { return static_cast<bool>(main::cache->get("craftData", "isRun")); });
  }

  Base home;

 private:
  // The best of each kind that one makes or finds by that level, and something to shoot.
  void chooseKit(int level, bool isDriver) {
    for (const auto& [id, count] : kKit) kit_[id] += count;
    std::map<Key, Value> best;
    for (const auto& [id, thing] : main::itemlist->getAll()) {
      const Key kind = kindOfGear(thing), recipe = main::recipe->getMaker(id)["id"];
      const bool isWeapon = checkTag(thing, "weapon"), isRide = kind == Key("transport");
      const double from = thing["level"][2].number();
      if (kind.isNone() || kind == Key("artefact") || from < 1 || from > level ||
          (isWeapon ? kind == Key("weapon") && !thing["ammo"] : !main::recipe->checkKnown(recipe)) ||
          (isRide && (!isDriver || checkTag(thing, "raft_tag"))))
        continue;
      if (Value& gear = best[kind]; !gear || gradeOf(thing) > gradeOf(gear)) gear = thing;
    }
    for (const auto& [kind, gear] : best) {
      ++kit_[gear["id"]];
      if (const Value& ammo = gear["ammo"]) kit_[ammo[1]] += 60 * ammo[2].number(1);
      if (const Value& fuel = gear["events"]["speedTransport"]["need"][1]) kit_[fuel[1]] += 60000;
    }
  }

  // Money that he has he would spend.
  void emptyPurse() {
    for (const auto& [id, worth] : main::baseNpc->config.get("currencyWorth")) {
      money_ += rubles(main::level->getCurrency(id) * worth.number());
      main::level->setCurrency(id, 0);
    }
  }

  void comeHome() {
    homeAt_ = hours();
    std::map<Key, double> more;
    for (const ItemView& row : main::inventory->getItemAll({.filterId = "all"}).rows)
      more[row.id] += row.quantity, spent_ += row.depreciation / 100 * wearOf(row.id);
    for (const auto& had : {kit_, materials_})
      for (const auto& [id, count] : had) more[id] -= count;
    for (const auto& [id, count] : more) {
      if (Inventory::isMoney(id)) continue;
      (count > 0 ? won_ : spent_) += std::abs(count) * worthOf(id);
      const auto price = prices_.find(id);
      const double paid = count > 0 && price != prices_.end() ? count * price->second : 0;
      sold_ += paid;
      if (std::abs(count) * worthOf(id) > 10)
        note("%s %s %.0f, worth %.0f, sold for %.0f", count > 0 ? "brings home" : "lacks", id.text().c_str(),
             std::abs(count), std::abs(count) * worthOf(id), paid);
    }
    materials_.clear();
    for (const Key list : {Key("inventory"), Key("droplist")}) main::character->edit(list, Value::table());
    main::inventory->clearMatrix();
    main::inventory->clearMatrixDrop();
    for (const auto& [id, count] : kit_)
      main::inventory->give({.id = id, .quantity = count, .notCheck = true}, false);
    dress();
    main::character->updateWorkload();
  }

  Prices prices_;
  std::map<Key, double> kit_, materials_;
  double won_ = 0, sold_ = 0, spent_ = 0, money_ = 0, homeAt_ = 0;
};

// Somebody takes him to the largest town nearby that he hasn't emptied.
void searchNextTown(const Earner& earner) {
  seeker::goTo(earner.home["areaId"]);
  Value largest;
  for (const Value& town : main::location->getObjList({.areaType = CITY, .sortId = "distance", .limit = 15}))
    if (!self.emptied.contains(Key(town["id"]).code()) && town["size"].number() > largest["size"].number())
      largest = town;
  if (!largest) return self.emptied.clear();
  const geometry2::Point middle = geometry2::pointOf(largest);
  main::character->teleportToArea({.x = middle.x + largest["size"].number(), .y = middle.y});
  travelTo(middle);
  searchTown(16);
  self.emptied[Key(largest["id"]).code()] = hours();
}

void walkTheRoad(const Earner&) {
  const std::vector<Value> towns =
      main::location->getObjList({.areaType = CITY, .sortId = "distance", .limit = 8});
  travelTo(geometry2::pointOf(self.luck.pick(towns)));
}

void takeJobsAtHome(const Earner& earner) {
  if (workOnJobs()) return;
  callItADay();
  main::baseNpc->updateObj(earner.home);
  if (visit(earner.home)) takeJobs(earner.home);
}

void turnWheel(const Earner& earner) {
  main::profile->addCaps(main::wheelOfFortune->getSpinPrice(1));
  main::wheelOfFortune->verifyAll();
  main::wheelOfFortune->spinWheel(earner.home);
  main::character->sleep({.time = 24 * 3600});
}

void openGiftOfTheDay(const Earner&) {
  callItADay();
  main::freeReward->verifyDailyAll();
  learn();  // reads his letters
  takeSpoils();
  main::character->sleep({.time = 24 * 3600});
}

const struct {
  const char* name;
  void (*live)(const Earner&);
  bool isDriver = false;
} kWays[] = {{"searching", searchNextTown},
             {"hunting", [](const Earner&) { hunt(6); }},
             {"fishing", [](const Earner&) { fish(10); }},
             {"gathering", [](const Earner&) { roam(10); }},
             {"wood", [](const Earner&) { fetchWood(30); }},
             {"water", [](const Earner&) { fetchWater(); }},
             {"road", walkTheRoad},
             {"jobs", takeJobsAtHome, true},
             {"wheel, for 100 caps", turnWheel},
             {"gift of the day", openGiftOfTheDay}};

}  // namespace

void printEarnings(int days, std::string_view onlyWay) {
  const auto isAsked = [&](std::string_view way) { return onlyWay.empty() || onlyWay == way; };
  for (const int level : {10, 30, 60, 90}) {
    std::printf("level %-20d %7s %7s %7s %7s %7s %7s %6s %7s %6s\n", level, "exp", "levels", "goods", "sold",
                "spent", "paid", "caps", "minutes", "deaths");
    for (const auto& way : kWays) {
      if (!isAsked(way.name)) continue;
      Earner earner(level, way.isDriver, !onlyWay.empty());
      earner.live(way.name, days, [&] { way.live(earner); });
    }
    for (const auto& [why, measure] : {std::pair("learning", &Work::exp), {"making", &Work::gain}}) {
      if (!isAsked(why)) continue;
      Earner earner(level, false, !onlyWay.empty());
      const Work work = earner.findWork(measure);
      earner.live(why + (" by " + work.name), days, [&] { earner.work(work); });
    }
  }
}

}  // namespace vastel::player
