/*
 * Works out what follows from the survivor's state, asked for by name. get looks first in a table
 * of functions, many of which ask get or getMax in turn, and then in a table of values that items
 * give. Effects of perks, weather, diseases and equipment are read from the cache and added up by
 * addUp. Sums over items and over effects are remembered in the cache under "itemEffect" and
 * "effectValue", so they hold only until clearAll, which has to follow every change of a source.
 */
#include "rules/survivor/calculate.h"

#include <cmath>
#include <unordered_map>

#include "base/helpers.h"
#include "base/start_action.h"
#include "rules/craft/craft.h"
#include "rules/items/equipment.h"
#include "rules/items/itemlist.h"
#include "rules/land/weather.h"
#include "services/config/config.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

// Effects that add up to -1.5 would give a multiplier of -0.5; it becomes 0.05, so speed and load
// never turn to zero or negative through it.
constexpr double kLeastMult = 0.05;  // however bad the effects are

struct KeyHash {
  size_t operator()(Key key) const { return key.code(); }
};
template <class T>
using ByName = std::unordered_map<Key, T, KeyHash>;

enum class Items { held, near, ground };  // near: held, and on the ground of this place

// What items give by an action of the same name, and how effects and a lower limit join in.
struct ItemValue {
  Items items;
  bool isLargest;  // instead of the sum
  bool withEffects;
  double least;
};
// The columns follow ItemValue: where the items are, largest or sum, with effects or not, and the
// lower limit.
const ByName<ItemValue> itemValues = {
    {"radiationResist", {Items::held, false, true, 0}},
    {"sleepBonus", {Items::near, true, true, 0}},
    {"fridgeBonusDrop", {Items::ground, true, false, 0}},
    {"fridgeBonusInventory", {Items::held, true, false, 0}},
    {"monsterExpBonus", {Items::near, true, true, 0}},
    {"humanExpBonus", {Items::near, true, true, 0}},
    {"mutantExpBonus", {Items::near, true, true, 0}},
    {"animalExpBonus", {Items::near, true, true, 0}},
    {"iceheadExpBonus", {Items::near, true, true, 0}},
    {"searchSpeed", {Items::held, true, true, -0.9}},
    {"searchBonus", {Items::held, false, true, -0.95}},
};

double askItems(Key event, Items items, bool isLargest) {
  // For Items::near neither flag is set, so both the backpack and the ground take part.
  return main::craft->getEventValueAll({.eventName = event,
                                        .max = isLargest,
                                        .notDrop = items == Items::held,
                                        .notInventory = items == Items::ground});
}

// The same, remembered until something changes.
double rememberItems(Key event, Items items, bool isLargest) {
  // The memory knows the event's name only, not the place or isLargest. One event therefore has to
  // be asked in one way everywhere, as "heroLight" is in heroLight() and graphicLight(); otherwise
  // the first asker would decide the answer for the others.
  const Value& known = main::cache->get("itemEffect", event);
  if (known) return known.number();
  const double value = askItems(event, items, isLargest);
  main::cache->edit({"itemEffect", event}, value);
  return value;
}

double effect(Key key) { return main::calculate->getValueAll(key, 0).number(); }
double multiplier(Key key) { return std::max(1 + effect(key), kLeastMult); }
Value weatherEffect(Key key) { return main::weather->getCurrentObj().get("effect", key); }
Value transport() { return main::equipment->getObj("transport"); }

Value stateMax() {
  Value result = Value::table();
  for (const Key stat : kStats) result.set(stat, main::calculate->getMax(stat));
  return result;
}

double radiationPerHour() {
  const double around = main::cache->get("radiation").number();
  if (around <= 0) return 0;
  // Resistance is taken straight off the radiation: 40 around against a resistance of 55 gives 0
  // and not -15.
  const double taken = std::max(0.0, around - main::calculate->get("radiationResist").number());
  return math2::roundUp(taken * 100) / 100;
}

double dayLight() {
  const Value fixed = weatherEffect("timeLight"), change = weatherEffect("dayLight");
  const double light = fixed ? fixed.number() : main::calculate->get("timeLight").number();
  const double shift = change.number();
  // A darkening weather is subtracted, while a brightening one is a least light and isn't added.
  // Light 0.8 with a change of -0.3 gives 0.5; light 0.2 with a change of 0.4 gives 0.4.
  return std::max({light + std::min(shift, 0.0), shift, 0.0});
}

double heroLight() {
  // Lamp and effect don't add up; the stronger one holds.
  return std::max({rememberItems("heroLight", Items::held, true), effect("heroLight"), 0.0});
}

// What lights up the land around: a fire here, or a lamp that he wears; eyes that see in the dark don't.
double graphicLight() {
  return std::max(rememberItems("graphicLight", Items::near, true),
                  rememberItems("heroLight", Items::held, true));
}

double speedWalk() {
  // The effect "speedWalk" adds to the base before the multiplier: a base of 5, an effect of 1 and
  // a multiplier effect of -0.25 give 6 * 0.75 = 4.5. The result is never below 1.
  const double speed = main::config->game.get("speedWalk").number() + effect("speedWalk");
  return std::max(speed * multiplier("speedWalkMult"), 1.0);
}

double speedTransport() {
  const Value vehicle = transport();
  // 0 stands for "not riding", and speed() then falls back to walking.
  if (!vehicle) return 0;
  const bool isWinter = main::weather->checkWinter();
  // The winter effect joins the sum and isn't a second factor: -0.2 and -0.3 leave 0.5 of the
  // speed, not 0.56.
  const double effects = effect("speedTransportMult") + (isWinter ? effect("speedTransportWinterMult") : 0);
  return main::craft->getValue({.id = vehicle["id"], .eventName = "speedTransport"}) *
         std::max(1 + effects, kLeastMult);
}

double speed() {
  const double ridden = speedTransport();
  return (ridden > 0 ? ridden : speedWalk()) * multiplier("speedMult");
}

// How much of the speed a ground takes, in percent.
double terrain(const Value& vehicle, const Value& biome) {
  double value = biome["terrain"].number();
  if (vehicle && biome) value = main::itemlist->getBiomeTerrain(vehicle, biome);
  // These entries are upper limits: a limit of 30 lowers 60 to 30 and leaves 20 alone. The first
  // entry that fits by id or by tag ends the search, so their order matters.
  for (const Value& cap : main::weather->getCurrentObj()["setBiomeTerrain"].items())
    if (cap[1] == biome["id"] || checkTag(biome, cap[1])) return std::min(value, cap[2].number());
  return value;
}

double workloadWalk() {
  return (main::config->game.get("workloadWalk").number() + effect("workloadWalk")) *
         multiplier("workloadWalkMult");
}

double workload() {
  // A vehicle that carries something replaces the load on foot, including what worn or carried
  // items add to it; the two are not summed. workloadMult applies in both cases.
  const double ridden = askItems("workloadTransport", Items::held, false);
  const double carried = ridden > 0 ? math2::round(ridden * multiplier("workloadTransportMult"))
                                    : workloadWalk() + askItems("workload", Items::held, false);
  return carried * multiplier("workloadMult");
}

double workloadPercent() {
  // Reads the weight and the load limit from the cache and doesn't compute them anew. 37 of 40 is
  // 92.5 and shows as 92; a heavy overload stops at 999.
  return std::floor(std::min(
      main::cache->get("weightAll").number() / main::cache->get("workloadAll").number(1) * 100, 999.0));
}

using Compute = Value (*)();
// The functions capture nothing, so that they fit a plain function pointer. A new entry must not
// ask for itself, directly or through another entry, as the calls would never end.
const ByName<Compute> values = {
    {"date", [] { return main::calculate->date(); }},
    {"dateText", [] { return main::calculate->dateText(); }},
    {"timeLight", [] { return Value(main::calculate->timeLight()); }},
    {"allyLimit", [] { return Value(1); }},
    {"weaponLimit", [] { return Value(3 + effect("weaponLimit")); }},
    {"hpMax", [] { return Value(main::calculate->getMax("hp")); }},
    {"foodMax", [] { return Value(main::calculate->getMax("food")); }},
    {"waterMax", [] { return Value(main::calculate->getMax("water")); }},
    {"energyMax", [] { return Value(main::calculate->getMax("energy")); }},
    {"radiationMax", [] { return Value(main::calculate->getMax("radiation")); }},
    {"stateMax", stateMax},
    {"radiationPerHour", [] { return Value(radiationPerHour()); }},
    {"fridgeBonus", [] { return main::calculate->getWeatherValue("fridgeBonus", 0); }},
    {"heroLight", [] { return Value(heroLight()); }},
    {"graphicLight", [] { return Value(graphicLight()); }},
    {"dayLight", [] { return Value(dayLight()); }},
    {"light", [] { return Value(std::max(dayLight(), heroLight())); }},
    {"speedWalk", [] { return Value(speedWalk()); }},
    {"speedTransport", [] { return Value(speedTransport()); }},
    {"speed", [] { return Value(speed()); }},
    {"workloadWalk", [] { return Value(workloadWalk()); }},
    {"workload", [] { return Value(workload()); }},
    {"workloadPercent", [] { return Value(workloadPercent()); }},
};

}  // namespace

Value Calculate::get(Key name, const Value& a, const Value& b) {
  if (const auto found = values.find(name); found != values.end()) return found->second();
  // The only name that uses the two arguments, which is why it stands outside the table.
  if (name == Key("terrain")) return terrain(a, b);
  const auto found = itemValues.find(name);
  if (found == itemValues.end()) return {};
  const auto& [items, isLargest, withEffects, least] = found->second;
  // The limit applies to the whole sum: for "searchSpeed", -0.7 from items and -0.5 from effects
  // make -1.2, which is raised to -0.9.
  const double value = rememberItems(name, items, isLargest) + (withEffects ? effect(name) : 0);
  return std::max(value, least);
}

double Calculate::getMax(Key stat) {
  constexpr double kUsual = 100, kLeast = 50, kRadiation = 1000;
  static const ByName<Key> effects = {
      {"hp", "hpMax"}, {"food", "foodMax"}, {"water", "waterMax"}, {"energy", "energyMax"}};
  if (stat == Key("radiation")) return kRadiation;
  const auto found = effects.find(stat);
  // An effect of 25 gives 125, one of -70 is held at 50. A stat without an entry has 100, and
  // radiation has its fixed 1000 whatever the effects are.
  return found == effects.end() ? kUsual : std::max(kUsual + effect(found->second), kLeast);
}

namespace {

// Numbers add up, a source without one counting as the fallback; of flags the first one that is set holds.
Value addUp(std::initializer_list<Key> sources, Key key, const Value& fallback, Key group) {
  double sum = 0;
  for (const Key source : sources) {
    const Value& own = main::cache->get(source, group, key);
    const Value& value = own ? own : fallback;
    // The type of the fallback chooses the way. With 0, sources of 0.1, none and -0.3 give -0.2.
    // With an empty fallback the order of the sources decides which flag is returned, and without
    // a flag the result is empty.
    if (fallback.isNumber())
      sum += value.number();
    else if (value)
      return value;
  }
  return fallback.isNumber() ? Value(sum) : Value();
}

}  // namespace

Value Calculate::getValueAll(Key key, const Value& fallback, Key group) {
  // Remembered by group and key but not by fallback, so a key has to be asked with the same kind
  // of fallback each time.
  if (const Value& known = main::cache->get("effectValue", group, key)) return known;
  const Value value = addUp({"perk", "weather", "disease", "equipEffect"}, key, fallback, group);
  if (value) main::cache->edit({"effectValue", group, key}, value);
  return value;
}

Value Calculate::getUnitValue(Key key, const Value& fallback, Key group) const {
  // Goes to the sources each time: sharing the memory of getValueAll would bring the weather into
  // the sum.
  return addUp({"perk", "disease", "equipEffect"}, key, fallback, group);
}

Value Calculate::getWeatherValue(Key key, const Value& fallback, Key group) const {
  return addUp({"weather"}, key, fallback, group);
}

bool Calculate::checkImmunityDisease(Key id) const {
  return static_cast<bool>(addUp({"perk", "disease", "weather"}, id, {}, "immunityDisease"));
}

double Calculate::getItemValueAll(const Value& item, Key group) {
  if (!item) return 0;
  // Id and tags all count: 0.1 for the id and 0.2 and 0.05 for two tags make 0.35. The fallback of
  // 0 keeps addUp to numbers.
  double sum = getValueAll(item["id"], 0, group).number();
  for (const Value& tag : item["tagList"].items()) sum += getValueAll(tag, 0, group).number();
  return sum;
}

void Calculate::clearAll() {
  // Both memories go together, since a value such as "searchSpeed" draws on each of them.
  main::cache->edit("itemEffect", {});
  main::cache->edit("effectValue", {});
}

static const StartAction made("27%", "calculate", [](StartPause) { main::calculate.make(); });

}  // namespace vastel
