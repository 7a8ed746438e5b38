#include <algorithm>
#include <cmath>
#include <cstdio>
#include <set>
#include <string>
#include <vector>

#include "../fixture.h"
#include "base/constants.h"
#include "base/helpers.h"
#include "battles.h"
#include "forager.h"
#include "rules/battle/battle.h"
#include "rules/land/biome.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/config/hard.h"
#include "services/storage/cache.h"

// Plays the game by its own rules, without a screen, as different people would, and prints how long each of
// them lives on each difficulty and how long he walks to the next town in his first week. The numbers in
// content/config are tuned with it.
//   pace [GAMES]    that many games of each kind, 20 when it isn't said
//   pace events     only how many events a traveller meets, which the above ends with
//   pace battles [FIGHTS]    how the survivor fares against each group, in that many fights a level
//   pace sweep      every group on every map that it can be met on, to the end
// What cannot be played yet stands here as a few numbers: what an attack costs.
namespace vastel {
namespace {

using geometry2::Point;

constexpr double kHour = 3600, kWeek = 7 * 24;
constexpr int kLongest = 30;  // days after which a life counts as safe

struct Player {
  const char* name;
  double walks, searches;  // hours a day
  double eatsBelow;        // fills up below that much food and water
  double sleepsBelow;      // energy
  double wounds;           // health that a fight costs, by armour and luck
  double bandages;         // share of that which he gets back by tending to it
};
constexpr Player players[] = {{"careful", 8, 3, 60, 60, 20, 0.8},
                              {"ordinary", 11, 2, 40, 35, 30, 0.5},
                              {"careless", 16, 1, 15, 5, 45, 0}};

class Life {
 public:
  Life(const Player& player, Key difficulty, uint64_t seed);
  // How many days it lasts.
  double live();
  // The events that he meets in so many days on the road, kept alive and walking away from each.
  std::vector<Key> listen(int days, int zone);
  const std::vector<double>& crossings() const { return crossings_; }

 private:
  static double stat(Key key) { return main::character->get(key).number(); }
  static double hours() { return stat("seconds") / kHour; }
  static bool isAlive() { return stat("deathCount") == 0; }
  void walk(double hours);
  void search(double hours);
  void eat();
  bool wantsHalt() const;
  void watch();
  void fight();
  bool chooseTown();

  const Player& player_;
  HeadlessGame game_{true};
  Random luck_;
  double crossing_ = 0;    // seconds of the player's time since the last town
  double searchedAt_ = 0;  // hour
  std::vector<Key> visited_;
  std::vector<Point> way_;  // to the next town, the next point last
  std::vector<double> crossings_;
};

Life::Life(const Player& player, Key difficulty, uint64_t seed) : player_(player), luck_(seed) {
  main::setting->edit("tutorial", 0);
  main::game->start({.isNew = true, .hardId = difficulty});
  chance::setSeed(seed);
  main::battle->enemy.config.table.set("enemyLevelList", {});  // an attack is only its cost here
  main::character->hourPassed.clear();
  main::character->hourPassed.add([this](double) { return watch(), false; });
  main::randomEvent->pageEntered.clear();
  main::randomEvent->pageEntered.add(
      [](const Value&) { return main::randomEvent->complete(), true; });  // he walks on
}

double Life::live() {
  while (isAlive() && hours() < kLongest * 24) {
    walk(player_.walks);
    search(player_.searches);
    if (!isAlive()) break;
    if (stat("energy") < player_.sleepsBelow)
      main::character->sleep({.time = main::character->getTimeEnergyMax()});
  }
  return hours() / 24;
}

std::vector<Key> Life::listen(int days, int zone) {
  std::vector<Key> met;
  main::randomEvent->initAll();
  main::level->editHeroValue("levelMax", 1 + 6 * zone);
  for (const Value& town : main::location->getObjList({.areaType = CITY, .sortId = "distance"})) {
    if (town["zoneLevel"].whole() != zone) continue;
    main::character->teleportToArea({.x = town["x"].number() + town["size"].number(), .y = town["y"]});
    break;
  }
  main::randomEvent->pageEntered.add([&](const Value& info) {
    if (main::randomEvent->get(info["eventId"], "trigger").text() != "default")
      met.emplace_back(info["eventId"]);
    main::randomEvent->complete();
    return true;
  });
  main::character->hourPassed.add([](double) {
    for (const Key need : {Key("hp"), Key("food"), Key("water")}) main::character->edit(need, 100);
    main::character->edit("radiation", 0);
    return true;
  });
  while (isAlive() && hours() < days * 24) {
    walk(16);
    main::character->sleep({.time = 8 * kHour});
  }
  main::randomEvent->pageEntered.clear();
  return met;
}

// Whether nothing bars the straight way.
bool isOpen(Point from, Point to) {
  constexpr double kStep = 0.5 / 512;
  const double length = geometry2::getDistance(from.x, from.y, to.x, to.y);
  for (double way = 0; way < length; way += kStep) {
    const int biome = main::biome->getAccurateId(from.x + (to.x - from.x) * way / length,
                                                 from.y + (to.y - from.y) * way / length);
    if (main::calculate->get("terrain", {}, main::biome->get(biome)).number() >= 80) return false;
  }
  return true;
}

// The way to a place as a player finds it on the map: straight, or with one bend around the water.
std::vector<Point> findWay(Point from, Point to) {
  if (isOpen(from, to)) return {to};
  const double length = geometry2::getDistance(from.x, from.y, to.x, to.y);
  const double angle = std::atan2(to.y - from.y, to.x - from.x);
  for (const double turn : {0.3, -0.3, 0.6, -0.6, 0.9, -0.9, 1.2, -1.2})
    for (const double share : {0.3, 0.5, 0.7, 0.9}) {
      const Point bend{from.x + share * length * std::cos(angle + turn),
                       from.y + share * length * std::sin(angle + turn)};
      if (isOpen(from, bend) && isOpen(bend, to)) return {to, bend};
    }
  return {};
}

// The nearest town that he has not seen and can reach on foot.
bool Life::chooseTown() {
  constexpr int kTries = 8;
  const Point here = geometry2::pointOf(main::character->get("position"));
  int tries = 0;
  for (const Key id : main::location->getList({.areaType = CITY, .sortId = "distance"})) {
    if (std::find(visited_.begin(), visited_.end(), id) != visited_.end()) continue;
    if (++tries > kTries) break;
    way_ = findWay(here, geometry2::pointOf(main::location->get(id)));
    if (way_.empty()) continue;
    visited_.push_back(id);
    crossing_ = 0;
    return true;
  }
  visited_.clear();
  return false;
}

// From town to town, by the same clock as a player's.
void Life::walk(double duration) {
  constexpr double kFiring = 92;
  for (const double end = hours() + duration; isAlive() && hours() < end;) {
    if (!main::cache->get("go")) {
      if (way_.empty() && crossing_ > 0 && hours() < kWeek) crossings_.push_back(crossing_);
      if (way_.empty() && !chooseTown()) return main::character->tickStats((end - hours()) * 60);
      const Point next = way_.back();
      way_.pop_back();
      main::cache->edit("targetPos", Value::record({{"x", next.x}, {"y", next.y}}));
      main::character->move();
    }
    engine::advance(kFiring);
    crossing_ += kFiring / 1000;
    eat();
    if (wantsHalt()) break;
  }
  if (!main::cache->get("go")) return;
  way_.push_back(geometry2::pointOf(main::cache->get("targetPos")));
  main::character->move({.stop = true});
}

void Life::search(double duration) {
  const double until = hours() + duration;
  forager::searchTown(until, player_.eatsBelow);
  forager::forage(until, player_.eatsBelow);
  forager::cook();
  searchedAt_ = hours();
  eat();
}

void Life::eat() { forager::eat(player_.eatsBelow); }

// Who has run out stops where the land has something to give, though not twice within a short walk.
bool Life::wantsHalt() const {
  const Value& ground = main::cache->get("biome");
  const bool isInTown = kindOf(main::cache->get("area")) == MINILOC;
  return (isInTown || ground["isGatherWood"] || ground["isGatherWater"]) && !ground["isRadiation"] &&
         std::min(stat("food"), stat("water")) < player_.eatsBelow && hours() > searchedAt_ + 2;
}

// Whoever is seen often enough is attacked.
void Life::watch() {
  if (luck_.chance((stat("alarmLevel") - 75) * 4 / 100)) fight();
}

void Life::fight() {
  const double wound =
      player_.wounds * (0.5 + luck_.share()) * main::hard->getValue("enemyDamageMult").number();
  main::character->edit("alarmLevel", 0);
  main::character->edit("hp", wound, "-");
  if (stat("hp") > 0) main::character->edit("hp", wound * player_.bandages, "+");
}

double middle(std::vector<double> values) {
  if (values.empty()) return 0;
  std::sort(values.begin(), values.end());
  return values[values.size() / 2];
}

void printEvents(int games) {
  std::printf("%-6s %14s %18s\n", "zone", "events a day", "repeats a month");
  for (const int zone : {0, 3, 6, 9}) {
    double met = 0, repeated = 0;
    for (int seed = 1; seed <= games; ++seed) {
      const std::vector<Key> events = Life(players[1], "normal", seed).listen(kLongest, zone);
      met += static_cast<double>(events.size());
      repeated += static_cast<double>(events.size() - std::set<Key>(events.begin(), events.end()).size());
    }
    std::printf("%-6d %14.2f %18.1f\n", zone, met / games / kLongest, repeated / games);
  }
}

void play(int games) {
  std::printf("%-10s %-8s %10s %12s %12s\n", "player", "hard", "days", "first week", "crossing");
  for (const Player& player : players)
    for (const Key difficulty : {Key("easy"), Key("normal"), Key("hard")}) {
      std::vector<double> days, crossings;
      for (int seed = 1; seed <= games; ++seed) {
        Life life(player, difficulty, seed);
        days.push_back(life.live());
        crossings.insert(crossings.end(), life.crossings().begin(), life.crossings().end());
      }
      const auto weeks =
          std::count_if(days.begin(), days.end(), [](double lived) { return lived * 24 >= kWeek; });
      std::printf("%-10s %-8s %10.1f %10.0f %% %10.0f s\n", player.name, difficulty.text().c_str(),
                  middle(days), 100.0 * static_cast<double>(weeks) / games, middle(crossings));
    }
}

}  // namespace
}  // namespace vastel

int main(int count, char** words) {
  const std::string_view what = count > 1 ? words[1] : "20";
  if (what == "battles") return vastel::battle::printBattles(count > 2 ? std::atoi(words[2]) : 10), 0;
  if (what == "sweep") return vastel::battle::sweepBattles() == 0 ? 0 : 1;
  if (what != "events") vastel::play(std::atoi(what.data()));
  vastel::printEvents(3);
}
