/*
 * Turns a resource, a tool or bare hands, and a count into work that is ready to be started, but
 * doesn't start it. Each resource is a row of constants, so byHand and byTool can work out time,
 * cost and limit for any of them. The method lists show these results, while the event functions
 * hand the chosen tool to plan, which works the method out afresh and groups the units into steps.
 * Water paid for by percentage takes a separate path with a fixed time.
 */
#include "rules/explore/wild/gather_resource.h"

#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "base/start_action.h"
#include "base/text.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/weather.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "services/config/config.h"

namespace vastel {

namespace {

constexpr double kWorkingDay = 480;  // minutes
constexpr double kShortUnit = 2.9;   // minutes: quicker units are done several to a step

// How one of the three is got. Of the two fields of a tool the first that it has counts.
struct Resource {
  Key byTool, byHand;  // the items that it brings
  Key toolTag;
  // For ice a tool's own minutesForIce counts first and its minutesForWood stands in when that is
  // absent. Wood and water have no second choice and name the same field twice.
  Key minutes[2], gas[2];
  Key handMinutes, handEnergy;  // in the game's rules
  bool isQuickened;             // by whatever makes more of it to be found
};
constexpr Resource kWood{"wood",
                         "wood",
                         "gather_wood",
                         {"minutesForWood", "minutesForWood"},
                         {"gasForWood", "gasForWood"},
                         "gatherWoodMinutes",
                         "gatherWoodEnergy",
                         true};
constexpr Resource kIce{"ice",
                        "ice",
                        "gather_wood",
                        {"minutesForIce", "minutesForWood"},
                        {"gasForIce", "gasForWood"},
                        "gatherIceMinutes",
                        "gatherIceEnergy",
                        true};
constexpr Resource kWater{"bottled_water",
                          "polluted_water",
                          "gather_water",
                          {"minutesForWater", "minutesForWater"},
                          {"gasForWater", "gasForWater"},
                          "gatherWaterMinutes",
                          "gatherWaterEnergy",
                          false};

double rule(Key key) { return main::config->game.get(key).number(); }
double energyLeft() { return main::character->get("energy").number(); }
// The tiny addition saves a unit when a division that should give 3 comes out as 2.9999999999.
// Negative amounts, such as those from energy below 1, become 0.
int wholeUnits(double units) { return static_cast<int>(std::max(units, 0.0) + 1e-9); }

// The last point of energy always stays.
GatherMethod byHand(const Resource& resource) {
  // With 4 minutes and 2 energy a unit, and 51 energy left, the day allows 120 units but the
  // energy only (51 - 1) / 2 = 25, so 25 is the limit.
  const double minutes = rule(resource.handMinutes), energy = rule(resource.handEnergy);
  return {.itemGive = main::itemlist->get(resource.byHand),
          .name = "-",
          .image = "weapon",
          .spendTime = minutes,
          .iterationMax = wholeUnits(std::min(kWorkingDay / minutes, (energyLeft() - 1) / energy)),
          .energy = energy};
}

GatherMethod byTool(const Resource& resource, const Value& tool) {
  const auto field = [&](const Key(&keys)[2], double none) {
    // Tries the first field, then the second, then the given default: the time by hand for
    // minutes, 0 for gas.
    return tool[keys[0]].number(tool[keys[1]].number(none));
  };
  const Value& item = main::itemlist->get(resource.byTool);
  const double bonus = resource.isQuickened ? main::calculate->getItemValueAll(item, "findItemQuantity") : 0;
  // More to be found means less time for each unit: a bonus of 0.25 turns 10 minutes into 8. The
  // floor of 0.1 keeps the divisor above zero under a heavy malus, so a unit takes at most ten
  // times as long.
  const double minutes = field(resource.minutes, rule(resource.handMinutes)) / std::max(1 + bonus, 0.1);
  const double gas = field(resource.gas, 0),
               wear = tool.get("events", "usedInCraft", "depreciation").number();
  const double durability = 100 - main::inventory->getItemDepreciation(tool["id"]).number();
  double most = kWorkingDay / minutes;
  // Rounded up because the last unit may use up what is left of the tool: 25 durability at a wear
  // of 10 gives 3 units. Tools without wear or fuel skip these limits, which would otherwise
  // divide by zero.
  if (wear > 0) most = std::min(most, std::ceil(durability / wear));
  if (gas > 0) most = std::min(most, main::inventory->getItemCount("gas") / gas);
  return {.itemObj = tool,
          .itemGive = item,
          .name = tool["name"].str(),
          .image = tool["image"],
          .spendTime = minutes,
          .iterationMax = wholeUnits(most),
          .gas = gas,
          .durability = static_cast<int>(math2::round(durability))};
}

std::vector<GatherMethod> byHeldTools(const Resource& resource) {
  std::vector<GatherMethod> methods;
  for (const Key id : main::itemlist->tag.getItemList(resource.toolTag))
    if (main::inventory->getItemCount(id) > 0) methods.push_back(byTool(resource, main::itemlist->get(id)));
  return methods;
}

std::vector<GatherMethod> fastestFirst(const Resource& resource) {
  std::vector<GatherMethod> methods = byHeldTools(resource);
  methods.push_back(byHand(resource));
  // The hands were added last and the sort is stable, so a tool that is just as fast still comes
  // before them.
  std::stable_sort(methods.begin(), methods.end(),
                   [](const GatherMethod& a, const GatherMethod& b) { return a.spendTime < b.spendTime; });
  return methods;
}

Value newWork(const std::string& name, const Value& itemId, double quantity, double minutes) {
  return Value::record(
      {{"name", name}, {"give", Value::list({Value::list({itemId, quantity})})}, {"spendTime", minutes}});
}

GatherEventData plan(const Resource& resource, const std::string& name, const Value& giveId,
                     const Value& tool, int count) {
  // Worked out again from the present energy, wear and fuel, so a count chosen earlier is cut to
  // what is possible now.
  const GatherMethod method = tool ? byTool(resource, tool) : byHand(resource);
  auto [iterations, mult] =
      GatherResource::getIterationsMult(std::min(count, method.iterationMax), method.spendTime);
  // For 58 units with a limit of 58, the heaps of 5 round up to 12 steps, or 60 units; dropping
  // one step leaves 55.
  if (iterations * mult > method.iterationMax) --iterations;  // a last whole heap would be more than he can
  // The item, energy and gas are entered for one unit and scaled by the work's mult, whereas the
  // time is already that of a whole step.
  Value event = newWork(name, giveId, 1, method.spendTime * mult);
  if (tool)
    event.sub("need").push(Value::list({tool["id"], 1}));
  else
    event.sub("character").set("energy", -method.energy);
  if (method.gas > 0) event.sub("need").push(Value::list({"gas", method.gas, true}));
  // At 4 minutes a unit the text reads 15 per hour. Minutes become seconds in timeAll. By hand, a
  // count of 0 still shows the energy of one unit.
  return {
      .method = method,
      .work = {.event = event,
               .mult = static_cast<double>(mult),
               .iterations = iterations,
               .toDrop = true,
               .ignoreSpeedMult = true},
      .text = Value(math2::round(60 / method.spendTime)).str() + " " + tr("events.pcs") + "/" + tr("hour.1"),
      .timeAll = math2::round(method.spendTime * mult * iterations * 60),
      .energy = -std::ceil(method.energy * std::max(count, 1)),
      .needFuel = math2::round(method.gas * mult * iterations)};
}

}  // namespace

bool GatherResource::checkAccessWood(const Value& area, const Value& biome) const {
  return biome["isGatherWood"] || area["isGatherWood"];
}
bool GatherResource::checkAccessWater(const Value& area, const Value& biome) const {
  return biome["isGatherWater"] || area["isGatherWater"];
}
bool GatherResource::checkAccessIce(const Value& area, const Value& biome) const {
  // Wherever this holds, checkAccessWater holds too, so ice has to be asked about before water or
  // it would never be offered.
  return main::weather->checkWinter() && checkAccessWater(area, biome);
}

std::vector<GatherMethod> GatherResource::getWoodMethodList() const { return fastestFirst(kWood); }
std::vector<GatherMethod> GatherResource::getIceMethodList() const { return fastestFirst(kIce); }
std::vector<GatherMethod> GatherResource::getWaterMethodList() const {
  std::vector<GatherMethod> methods = byHeldTools(kWater);
  methods.push_back(byHand(kWater));
  return methods;
}

GatherEventData GatherResource::getWoodEventData(const Value& tool, int count) const {
  return plan(kWood, tr("events.chop"), kWood.byTool, tool, count);
}
GatherEventData GatherResource::getIceEventData(const Value& tool, int count) const {
  return plan(kIce, tr("gatherIce"), kIce.byTool, tool, count);
}
GatherEventData GatherResource::getWaterEventData3(const Value& giveItem, const Value& tool,
                                                   int count) const {
  // A giveItem changes only what the work brings; time, cost and limit still follow from the tool
  // or the hands.
  return plan(kWater, tr("events.getWater"), giveItem ? giveItem["id"] : Value(kWater.byTool), tool, count);
}

PaidWater GatherResource::getWaterEventData2(const Value& water, double percent) const {
  const double most = rule("gatherWaterMax"), each = rule("gatherWaterEnergy");
  // With a gatherWaterMax of 20, 30 percent is 6 units; at 0.4 energy each they cost 2.4, rounded
  // up to 3. The event holds the totals, since the work sets neither mult nor iterations.
  // energyWaterMax is only reported and doesn't limit the quantity here.
  const int quantity = wholeUnits(math2::round(percent * most / 100));
  const double energy = -std::ceil(each * quantity);
  Value event = newWork(tr("events.getWater"), water["id"], quantity, rule("gatherWaterTime"));
  event.sub("character").set("energy", energy);
  return {.name = water["name"].str(),
          .itemQuantity = quantity,
          .waterMax = wholeUnits(most),
          .energyWaterMax = wholeUnits(energyLeft() / each),
          .energy = energy,
          .work = {.event = event, .toDrop = true, .ignoreSpeedMult = true}};
}

GatherResource::Steps GatherResource::getIterationsMult(int count, double minutesEach) {
  // The largest bound has to come first because the first match wins. 120 becomes 12 steps of 10,
  // and 51 becomes 11 steps of 5, which is 55 units. Exactly 50 matches no heap and keeps its
  // count.
  constexpr struct { int above, mult; } kHeaps[] = {{500, 100}, {100, 10}, {50, 5}};
  for (const auto [above, mult] : kHeaps)
    if (count > above) return {(count + mult - 1) / mult, mult};
  // From here on the count stays exact. Fewer than 10 units are a single step, and slow units get
  // a step each, so that no step grows long.
  if (count < 10) return {1, count};
  if (minutesEach >= kShortUnit) return {count, 1};
  // The smallest divisor wins, which gives the most steps: 24 becomes 12 steps of 2, and 25
  // becomes 5 of 5. A count such as 23, with no divisor up to 10, is done in one step.
  for (int mult = 2; mult <= 10; ++mult)
    if (count % mult == 0) return {count / mult, mult};
  return {1, count};
}

static const StartAction gatherResourceMade("27%", "gatherResource",
                                            [](StartPause) { main::gatherResource.make(); });

}  // namespace vastel
