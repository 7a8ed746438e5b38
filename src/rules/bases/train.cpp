/*
 * Finds a way between two bases over a network of rails, works out fare and time, and takes the
 * survivor along it. Both checkRun and run build the trip through getPathData, so the fare that is
 * checked and the fare that is paid follow the same sums. The trip itself is one craft event that
 * takes the money and moves the clock; only when it succeeds do weather and disease catch up and
 * the survivor arrive. The refusals for radiation and unknown bases are in checkRun alone, so
 * callers must ask it before run.
 */
#include "rules/bases/train.h"

#include <cmath>
#include <map>

#include "base/text.h"
#include "rules/craft/craft.h"
#include "rules/craft/deed.h"
#include "rules/items/amount.h"
#include "rules/land/weather.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

constexpr double kMostRadiation = 50, kCurtainTime = 2000, kUsualPicture = 0.106;

const Value& trainSetting(Key key) { return main::baseNpc->config.get(key); }

void travel(const TrainPath& path, const Base& to) {
  // One event restores food, water and energy, takes the fare and adds the travel time to the
  // game's seconds.
  const Value trip =
      Value::record({{"character", Value::record({{"food", 100}, {"water", 100}, {"energy", 50}})},
                     {"isStateLimit", true},
                     {"needCurrency", Value::list({Value::list({path.currencyId, path.price})})},
                     {"setState", Value::list({Value::list({"seconds", path.time, "+"})})}});
  // The area is tested first, so that no fare is taken for a base without a place to arrive at.
  if (!to.getAreaObj() || !main::craft->run({.event = trip})) return;
  main::interface->closeAll();  // before he arrives, where somebody may be waiting
  // Weather and disease are given the same time that the event added to the clock, or they would
  // lag behind it.
  main::weather->skipAll(path.time);
  main::disease->skipAll({.time = path.time});
  main::character->teleportToArea({.areaId = to["areaId"]});
  main::game->save();
}

}  // namespace

Train::Train() : Registry("train") {
  defaults = Value::record({{"imagePath", "image/npc/default_image.jpg"}, {"imageFile", "trainman"}});
}

Value Train::getBaseTable() const {
  Value links = Value::table();
  // The settings may name a rail from one end only; writing it both ways makes it usable in either
  // direction. A row A with B and C also gives B and C a link to A. A rail named twice does no
  // harm.
  for (const auto& [from, ends] : trainSetting("baseTrainTable"))
    for (const Value& to : ends.items()) {
      links.edit({from, to}, 1);
      links.edit({to, from}, 1);
    }
  return links;
}

std::vector<TrainStation> Train::getMapBaseList() const {
  std::vector<TrainStation> stations;
  for (const auto& [baseId, row] : trainSetting("trainMapBaseTable"))
    stations.push_back({.id = baseId,
                        .x = row["x"].number(),
                        .y = row["y"].number(),
                        .imageX = row["imageX"].number(),
                        .imageY = row["imageY"].number(),
                        .imageWidth = row["imageWidth"].number(kUsualPicture),
                        .isTitleBottom = static_cast<bool>(row["isTitleBottom"]),
                        .isBlock = !main::baseNpc->getBase(baseId).getObjInfo()});
  return stations;
}

// Spreads out from the target, so that every base that is reached knows its next stop.
std::vector<Key> Train::getPathBaseList(const Base& from, const Base& to) const {
  const Value links = getBaseTable();
  if (!from || !to || !links[to.id()]) return {};
  // Maps each base to its next stop towards the target. The target points to itself, which marks
  // it as reached.
  std::map<Key, Key> next{{to.id(), to.id()}};
  std::vector<Key> reached{to.id()};
  // Goes by index because the list grows during the loop. Bases are taken in the order they were
  // reached and emplace keeps the first entry, which is why the way has the fewest stops.
  for (size_t at = 0; at < reached.size(); ++at)
    for (const auto& [neighbour, one] : links[reached[at]])
      if (next.emplace(neighbour, reached[at]).second) reached.push_back(neighbour);
  if (!next.contains(from.id())) return {};
  std::vector<Key> stops{from.id()};
  // With rails A-B and B-C and the target C, A leads to B and B to C, so the stops are A, B, C.
  do stops.push_back(next[stops.back()]);
  while (stops.back() != to.id());
  return stops;
}

// Adds up the legs and rounds up once at the end: 10.2 and 5.3 km make 16. Without a path the loop
// doesn't run and the result is 0.
double Train::getPathDistance(const Base& from, const Base& to) const {
  const std::vector<Key> stops = getPathBaseList(from, to);
  double kilometres = 0;
  for (size_t at = 1; at < stops.size(); ++at)
    kilometres +=
        main::baseNpc->getBase(stops[at - 1]).getDistanceBetweenBase(main::baseNpc->getBase(stops[at]));
  return std::ceil(kilometres);
}

double Train::getPath100KgPrice(const Base& from, const Base& to) const {
  return std::ceil(getPathDistance(from, to) * trainSetting("trainMoveKgPrice").number() /
                   from.getCurrencyWorth() * 100);
}

std::optional<TrainPath> Train::getPathData(const Base& from, const Base& to) const {
  TrainPath path{.baseList = getPathBaseList(from, to), .currencyId = from.getCurrencyId()};
  if (path.baseList.empty()) return {};
  path.distance = getPathDistance(from, to);
  // Grams become started kilograms: 12300 g count as 13.
  path.weight = std::ceil(main::cache->get("weightAll").number() / 1000);
  const double perKm =
      trainSetting("trainMoveKmPrice").number() + trainSetting("trainMoveKgPrice").number() * path.weight;
  // At 2 a km and 0.5 a kg and km, 13 kg cost 8.5 a km; 100 km make 850, which is 425 in a
  // currency worth 2.
  path.price = std::ceil(path.distance * perKm / from.getCurrencyWorth());
  // Hours become seconds: 100 km at 50 km/h take 7200.
  path.time = std::ceil(path.distance / trainSetting("trainKmPerHour").number(1) * 3600);
  return path;
}

Access Train::checkRun(const Base& from, const Base& to) const {
  const std::optional<TrainPath> path = getPathData(from, to);
  if (!path || !to.getObjInfo()) return {false, ""};
  if (const double missing = path->price - main::level->getCurrency(path->currencyId); missing > 0)
    return {false, action::needed(getCountedName(path->currencyId, missing))};
  // Fares are whole numbers, so the cheapest trip that can be made costs 2.
  if (path->price <= 1) return {false, ""};
  if (main::character->get("radiation").number() >= kMostRadiation) return {false, tr("hightRadiationLevel")};
  return {};
}

void Train::run(const Base& from, const Base& to) const {
  const std::optional<TrainPath> path = getPathData(from, to);
  if (!path) return;
  // Path and target are captured by value, since the curtain may call this after run has returned.
  const Value trip = callback([path, to](const Value&) { travel(*path, to); });
  // If the animation doesn't start, the trip is made at once instead of being lost.
  if (!main::animation->run(
          Value::record({{"id", "event_curtain"}, {"time", kCurtainTime}, {"action", trip}})))
    call(trip);
}

}  // namespace vastel
