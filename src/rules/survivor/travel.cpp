/*
 * Splits the journey between two rhythms that talk through the cache. oneStep() leaves the step
 * length, the vehicle and the state of "go" there, and stepForward() spends them frame by frame.
 * stepForward() answers with "isLastStep" and a flag for the obstacle met, which the next
 * oneStep() turns into a warning and a halt, after bookDistance() has charged wear, fuel and time.
 * updateWorkload() has to come before updateSpeed(), which reads the overload flag it writes.
 */
#include <cmath>

#include "base/constants.h"
#include "base/geometry.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/craft/craft.h"
#include "rules/craft/craft_master.h"
#include "rules/explore/loot/search_area.h"
#include "rules/explore/wild/fishing.h"
#include "rules/explore/wild/search_biome.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/land/tile.h"
#include "rules/quests/quest.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/storage/cache.h"

// The survivor's way over the map. Every frame moves him a step towards his target; every firing of the
// master timer works out how long a step is, and books what he has covered.
namespace vastel {

namespace {

Value worn(Key slot) { return main::equipment->getObj(slot); }

// Tells whether a multiple of `every` lies between the two totals: from 24.6 to 25.2 with 25 the
// floors are 0 and 1, so yes. Several multiples passed at once still give a single true.
bool crossed(double before, double after, double every) {
  return std::floor(before / every) < std::floor(after / every);
}

// Clothes never weigh, a backpack or a vehicle not as long as it carries.
bool isWeighed(const Value& item, Key slot) {
  if (slot == Key("armor") || slot == Key("breath")) return false;
  const Value& events = item["events"];
  // An item without "workload" is judged by "workloadTransport", so one function serves backpack
  // and vehicle.
  const Key action = events["workload"] ? Key("workload") : Key("workloadTransport");
  // Without a value for the action the item keeps its weight; with one, it weighs as soon as the
  // check refuses the action.
  return !events[action]["value"] || !main::craft->check({.id = item["id"], .eventName = action});
}

// What a kilometre costs a vehicle in wear and fuel.
void wearTransport(const Value& vehicle, double kilometres) {
  const Value& action = vehicle["events"]["onekmpassed"];
  if (!action) return;
  const auto [isRun, response, reason] = main::craft->run(
      {.id = vehicle["id"], .eventName = "onekmpassed", .mult = kilometres, .notDrop = true});
  if (!isRun) return;
  // Depreciation counts in percent: a vehicle worth 200 that goes from 10 to 12 books -200 * 2 /
  // 100 = -4.
  const double wear = response["itemDepreciationNew"].number() - response["itemDepreciationOld"].number();
  main::bufferWorth->addWorldWorth(-main::itemlist->getWorth(vehicle).number(1) * wear / 100);
  // The first need holds the item at 1 and the amount for one kilometre at 2. The product is
  // rounded, so 0.2 over one kilometre books nothing.
  const Value& fuel = action.get("need", 1);
  if (const Value item = main::itemlist->get(fuel[1]))
    main::bufferWorth->addWorldWorth(-main::itemlist->getWorth(item).number(1) *
                                     math2::round(fuel[2].number() * kilometres));
}

// What the survivor's time on the road is worth, the more in radiation.
void countTime(double now) {
  // On the first call the missing stamp falls back to `now`, which gives zero hours and books
  // nothing.
  const double hours = (now - main::cache->get("lastStepTime").number(now)) / 3600;
  // Stamped before the early return, so that a clock that has gone back starts a new count from
  // here.
  main::cache->edit("lastStepTime", now);
  if (hours <= 0) return;
  const ConfigPart& worth = main::config->editor;
  const double dose = main::calculate->get("radiationPerHour").number();
  // With 2 hours, an hourWorth of 10, a dose of 3 and a radiation worth of -1 this books -2 * (10
  // + 3) = -26.
  main::bufferWorth->addWorldWorth(
      -hours * (worth.get("hourWorth").number(1) - dose * worth.get("stateWorth", "radiation").number()));
}

// Reads the speed from the cache as updateSpeed() left it, and applies city limit, terrain and
// light afresh at each call.
double stepLength(const Value& vehicle, double boost) {
  const Value& biome = main::cache->get("biome");
  double speed = main::cache->get("speed").number();
  if (biome["id"].whole(-1) == BIOME_CITY && !vehicle["isFlyingTransport"]) {
    const Value& limit = main::config->game.get("speedCityLimit");
    speed = math2::limit(speed, limit[1].number(), limit[2].number());
  }
  // The terrain's loss is a percentage: 30 leaves 0.7 of the step, 100 leaves none.
  const double lost = main::calculate->get("terrain", vehicle, biome).number() / 100;
  // Darkness costs at most 15 percent: a dayLight of 0 gives 0.85, 0.5 gives 0.925 and 1 gives the
  // full step.
  const double light = 0.85 + 0.15 * main::cache->get("dayLight").number();
  return speed * main::config->map.get("oneStep").number() * boost * light * (1 - lost);
}

}  // namespace

// Sums the inventory, takes back what is carried free of weight, and leaves two overload flags for
// updateSpeed(), oneStep() and move().
void Character::updateWorkload() {
  main::cache->edit({"itemEffect", "workload"}, {});
  double weight = 0;
  for (const Value& entry : get("inventory").items())
    weight += main::itemlist->get(entry[1], "weight").number() * main::inventory->getInfoQuantity(entry);
  // Worn things are counted in the sum above, so the weight of one piece is taken off again for
  // each slot that doesn't weigh.
  for (const auto& [slot, id] : get("equip"))
    if (const Value item = worn(slot); item && !isWeighed(item, slot)) weight -= item["weight"].number();
  // The subtraction may reach zero or less; the floor of 1 keeps the weight positive.
  weight = std::max(weight, 1.0);
  const double capacity = main::calculate->get("workload").number();
  const double limit = main::config->game.get("slightlyOverloadLimit").number();
  // With a capacity of 40 and a limit of 1.5, he is slowed from 40 on and can't set out from 60
  // on. Reaching the bound exactly already counts.
  main::cache->edit("isOverload", weight >= limit * capacity);
  main::cache->edit("isSlightlyOverload", weight >= capacity);
  main::cache->edit("weightAll", weight);
  main::cache->edit("workloadAll", capacity);
}

void Character::updateSpeed() {
  double speed = main::calculate->get("speed").number();
  // A speed of 6 with an overloadMult of 1.5 becomes 4.
  if (main::cache->get("isSlightlyOverload")) speed /= main::config->game.get("overloadMult").number();
  main::cache->edit("speed", speed);
}

void Character::oneStep(double boost) {
  if (!get("position") || !main::cache->get("targetPos")) return;
  // An overload or a requested stop takes effect here, before the new step is worked out.
  // "isStopMove" is used up by it.
  if (main::cache->get("go") && (main::cache->get("isOverload") || main::cache->get("isStopMove"))) {
    main::cache->edit("go", {});
    main::cache->edit("isStopMove", {});
  }
  const Value vehicle = worn("transport");
  // Worked out before the distance is booked, so a speed that bookDistance() refreshes takes
  // effect from the next call.
  main::cache->edit("step", stepLength(vehicle, boost));
  // groundAt() judges the ground by this entry, so between two calls the frames go by the vehicle
  // noted here.
  main::cache->edit("transportObj", vehicle);
  bookDistance(vehicle);
  tellWhyStopped();
  if (!main::cache->get("isLastStep")) return;
  // A halt leaves "go" unset, so move() doesn't call back into this method.
  move({.stop = true});
  main::map->updatePlayer();
  main::map->update();
}

// Counts what was covered since the last step, and runs what falls due with it.
void Character::bookDistance(const Value& vehicle) {
  constexpr int kSteps = 10;  // of the way back that are remembered, besides the present one
  const double x = get("position", "x").number(), y = get("position", "y").number();
  const double kilometres =
      geometry2::getDistance(main::cache->get("oldX").number(x), main::cache->get("oldY").number(y), x, y) *
      main::config->map.get("tileSizeKm").number();
  const double before = get("distancePassed").number(), after = before + kilometres;
  // Charged once for each booking that passes a whole kilometre, with its own length but at least
  // 1: from 3.6 to 4.1 charges 1, from 3.6 to 6.2 charges 2.6.
  if (crossed(before, after, 1)) passKilometre(vehicle, std::max(math2::round(kilometres * 100) / 100, 1.0));
  // A vehicle with "speedTransport" has its load and speed worked out anew every 25 kilometres,
  // without waiting for the next departure.
  if (crossed(before, after, 25) && vehicle["events"]["speedTransport"]) {
    updateWorkload();
    updateSpeed();
  }
  if (crossed(before, after, 150)) main::map->update();
  whereIAm();
  // Trimmed to ten before the new point is added, so the list holds at most eleven, the oldest
  // first.
  Value steps = table.sub("lastStepList");
  while (steps.length() > kSteps) steps.tableOrNull()->removeAt(1);
  steps.push(Value::list({x, y}));
  edit("distancePassed", after);
  main::cache->edit("oldX", x);
  main::cache->edit("oldY", y);
}

void Character::passKilometre(const Value& vehicle, double kilometres) {
  const bool isLoaded = static_cast<bool>(main::cache->get("isSlightlyOverload"));
  // Overload makes the vehicle's road longer, not the backpack's: 2 kilometres with an
  // overloadMult of 1.5 wear it like 3.
  wearTransport(vehicle, kilometres * (isLoaded ? main::config->game.get("overloadMult").number() : 1));
  const Value backpack = worn("backpack");
  // The backpack wears on foot too, where `vehicle` is empty; a vehicle that takes the load itself
  // spares it.
  if (backpack && !vehicle["events"]["workloadTransport"])
    main::craft->run({.id = backpack["id"], .eventName = "oneKmWalk", .mult = kilometres, .notDrop = true});
  countTime(get("seconds").number());
}

void Character::tellWhyStopped() {
  // Functions rather than finished texts, so that a text is looked up when its flag is set.
  const std::pair<Key, std::string (*)()> reasons[] = {
      {"isWaterNext", [] { return tr("console.stopWater"); }},
      {"isLandNext", [] { return tr("console.stopLand"); }},
      {"notCoastNext", [] { return caption(tr("events.need"), tr("city.coast")); }}};
  for (const auto& [flag, text] : reasons) {
    if (!main::cache->get(flag)) continue;
    // Cleared before the warning, so each stop is told once. The return leaves further flags for a
    // later call.
    main::cache->edit(flag, {});
    return main::animation->warn(text());
  }
}

namespace {

// Since the last step he has gone on a little, perhaps into another place. What happens to him there waits
// for the next one, or it would come between him and what he has halted for.
void lookWhereHalted() {
  const Value before = main::cache->get("area", "id"), wasDue = main::cache->get("isTaleDue");
  main::cache->edit("isTaleDue", true);
  main::character->whereIAm();
  // In the same place the old mark comes back; in a new one it stays set.
  if (main::cache->get("area", "id") == before) main::cache->edit("isTaleDue", wasDue);
}

}  // namespace

// Starts or halts the journey. Without a target it does nothing, not even a halt, so callers that
// clear "targetPos" must do so afterwards.
void Character::move(const MoveOptions& options) {
  if (!main::cache->get("targetPos")) return;
  if (!options.notUpdate) {
    main::quest->verifyQuestAll();
    updateWorkload();
    updateSpeed();
  }
  const bool isStuck = static_cast<bool>(main::cache->get("isOverload"));
  // Read before "go" is overwritten. After an arrival stepForward() has already cleared it, and
  // bookDistance() has looked at the place, so no second look is taken.
  const bool isHalting = options.stop && main::cache->get("go");
  main::cache->edit("go", !options.stop && !isStuck);
  if (isHalting) lookWhereHalted();
  if (!options.stop && isStuck) {
    const Value ride = worn("transport")["events"]["onekmpassed"];
    // If the ride needs something and the check on it fails, the warning speaks of fuel, otherwise
    // of not being able to go.
    const bool isEmpty = ride["need"] && !main::craft->check({.event = ride});
    main::animation->warn(isEmpty ? tr("notFuelTransport") : tr("iNotGo"));
  }
  if (main::cache->get("go")) {
    // He may set out again in the moment in which he arrives, or in which his vehicle has broken down.
    for (const Key old : {Key("isLastStep"), Key("isStopMove")}) main::cache->edit(old, {});
    // The first step is worked out at once; otherwise the next frames would move by the length
    // left from the last journey.
    oneStep(main::cache->get("boostTime").number(1));
  }
  main::map->updatePlayer();
}

void Character::stopAllWork() {
  // Comes before "targetPos" is cleared below, since move() returns early without a target.
  move({.stop = true});
  main::craftMaster->stop();
  main::searchArea->stop();
  main::searchBiome->stop();
  main::fishing->stop();
  main::interface->update("area");
  main::cache->edit("targetPos", {});
  main::map->closeGlobal();  // it would hide what has called him away
  main::map->updatePlayer();
  main::map->move();
}

namespace {

struct Ground {
  int biome;
  bool isPassable;
};
// Passability depends on the vehicle as well as the biome, so the same point may be open to one
// ride and closed to another.
Ground groundAt(geometry2::Point point) {
  const int biome = main::biome->getAccurateId(point.x, point.y);
  const double lost =
      main::calculate->get("terrain", main::cache->get("transportObj"), main::biome->get(biome)).number();
  return {biome, lost < kImpassable};
}

// Why the survivor cannot go from one ground to the next: the flag that says so, or none.
std::optional<Key> obstacle(const Ground& here, const Ground& ahead) {
  if (here.isPassable && !ahead.isPassable)
    return ahead.biome == WATER ? Key("isWaterNext") : Key("isLandNext");
  // From water that is closed to him he may land on a coast, not on other open ground. Between two
  // closed grounds nothing stops him, so he isn't held where he already stands.
  if (!here.isPassable && ahead.isPassable && here.biome == WATER && ahead.biome != COAST)
    return Key("notCoastNext");
  return {};
}

struct Way {
  geometry2::Point end;
  std::optional<Key> reason;  // why it ends there
};

// As far as the ground lets him go. A fast vehicle or a slow machine makes steps that are longer than a river
// is wide.
Way findWay(geometry2::Point from, geometry2::Point to) {
  constexpr double kLook = 0.25 / Biome::kSide;
  // Rounded up, so looks are never further apart than kLook: a way of 2.3 looks takes 3. At least
  // one is made, even for a way of no length.
  const int looks =
      std::max(static_cast<int>(std::ceil(geometry2::getDistance(from.x, from.y, to.x, to.y) / kLook)), 1);
  geometry2::Point reached = from;
  Ground here = groundAt(from);
  for (int look = 1; look <= looks; ++look) {
    const double share = static_cast<double>(look) / looks;
    // The last look takes `to` itself, so an arrival is exact and free of rounding.
    const geometry2::Point next =
        look == looks ? to
                      : geometry2::Point{from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share};
    const Ground ahead = groundAt(next);
    // Ends at the last point that was still allowed, which is `from` when the first look already
    // fails.
    if (const std::optional<Key> reason = obstacle(here, ahead)) return {reached, reason};
    reached = next, here = ahead;
  }
  return {reached, {}};
}

}  // namespace

void Character::enterFrame() {
  // Runs before the pause check, so the screen effects go on while the game is paused.
  main::screenEffect->enterFrame();
  if (!get("position") || main::game->checkPause()) return;
  // Noted before stepForward(), which may clear "go"; the frame of arrival is thus still drawn and
  // followed.
  const bool isGoing = static_cast<bool>(main::cache->get("go"));
  const bool isFollowed = static_cast<bool>(main::cache->get("isTargetPlayer"));
  if (isGoing) stepForward();
  // Another tile, or a town that has been laid out or cleared away.
  if (main::cache->get("isUpdateCity")) {
    main::cache->edit("isUpdateCity", {});
    main::map->update();
  }
  if (isGoing || main::cache->get("isPlayerUpdate")) main::map->updatePlayer();
  if (isGoing && isFollowed) main::map->move();
}

void Character::stepForward() {
  Value position = get("position");
  // Without a target he is already there: the distance is 0 and the journey ends in this frame.
  const Value& target = main::cache->get("targetPos") ? main::cache->get("targetPos") : position;
  const geometry2::Point from{position["x"].number(), position["y"].number()};
  const geometry2::Point to{target["x"].number(), target["y"].number()};
  const double pace = main::cache->get("step").number(500 * main::config->map.get("oneStep").number());
  // On the desktop the pace is scaled by the frame's duration, elsewhere each frame counts as one.
  const double step = pace * (GOOGLE_PC ? deltatime::deltaMult : 1);
  const double left = geometry2::getDistance(from.x, from.y, to.x, to.y);
  const bool isArriving = left <= step;
  // From (0, 0) to (3, 4) with a step of 1 the distance is 5, so he gets to (0.6, 0.8). A distance
  // of 0 counts as arriving, which avoids dividing by it.
  const geometry2::Point next = isArriving ? to
                                           : geometry2::Point{from.x + (to.x - from.x) * step / left,
                                                              from.y + (to.y - from.y) * step / left};
  const Way way = findWay(from, next);
  position.set("x", way.end.x).set("y", way.end.y);
  if (way.reason) main::cache->edit(*way.reason, true);
  // An obstacle ends the journey like an arrival; the next oneStep() tells the two apart by the
  // flag.
  if (way.reason || isArriving) {
    main::cache->edit("go", {});
    main::cache->edit("isLastStep", true);
  }
  const int tile = Tile::getIdForXY(position["x"].number(), position["y"].number());
  // enterFrame() picks this up in the same frame and redraws the map once for each change of tile.
  if (tile != lastTile_) main::cache->edit("isUpdateCity", true);
  lastTile_ = tile;
}

}  // namespace vastel
