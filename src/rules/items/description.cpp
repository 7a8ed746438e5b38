/*
 * Builds the text of an item's card from its own description and a list of one-line facts.
 * getDescription settles which item and which stack are meant, then hands one list through the
 * helpers, so the order of those calls is the order on the card. Each helper appends what applies
 * to the item and stays silent otherwise. Facts about wear, quantity and weight need a stack, the
 * others can be told of the item alone.
 */
#include <algorithm>
#include <cmath>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/battle/battle.h"
#include "rules/craft/craft.h"
#include "rules/items/amount.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/level/perk.h"
#include "rules/season/season_event.h"

// The words on an item's card.
namespace vastel {

namespace {

using Lines = std::vector<std::string>;

std::string line(const std::string& name, const std::string& value) { return caption(name, value); }
std::string word(Key name) { return strings.get("itemCard", name).str(); }

// --- What it does by being there ---

std::string plain(double value) { return figure(math2::round(value * 100) / 100); }

// They read like the effects of perks of the same names.
constexpr Key kLasting[] = {"radiationResist", "speedTransport",  "workloadTransport",    "workload",
                            "heroLight",       "graphicLight",    "searchBonus",          "searchSpeed",
                            "sleepBonus",      "fridgeBonusDrop", "fridgeBonusInventory", "monsterExpBonus",
                            "humanExpBonus",   "mutantExpBonus",  "animalExpBonus",       "iceheadExpBonus"};

// Its lasting events and its effects, by name.
Value effectsOf(const Value& item) {
  Value effects = Value::table();
  // An event worth 0 leaves no entry and so no line on the card.
  for (const Key event : kLasting)
    if (const double value = main::seasonEvent->getItemEventValue(item["id"], event, item["events"][event]))
      effects.set(event, value);
  // What lights the way also lights the map around; that is said once.
  if (effects["heroLight"]) effects.set("graphicLight", {});
  // Numbers are added to what an event of the same name has given: a workload of 5 from the event
  // and 3 from the effect make one line of 8. Other values replace what was there.
  for (const auto& [key, value] : item["effect"]) effects.edit({key}, value, value.isNumber() ? "+" : "=");
  return effects;
}

// What its actions bring about that no icon of their cards shows: "Cures: …", "Teaches: …".
void addOutcomes(Lines& lines, const Value& item, const std::vector<Key>& actions) {
  // Two actions may have the same outcome. It is looked for among the lines of the earlier helpers
  // too, so it appears once on the whole card.
  for (const Key action : actions)
    for (const std::string& outcome : main::craft->getData({.event = item["events"][action]}).effects)
      if (std::find(lines.begin(), lines.end(), outcome) == lines.end()) lines.push_back(outcome);
}

// --- The stack ---

// How long it lasts, in what wears it out.
struct Wearing {
  Key event, unit;
};
// Rows with the same unit have to stand together, because addUsesLeft compares a unit with the
// last one it wrote. Within such a run the first event that wears the item supplies the number.
constexpr Wearing kWearing[] = {
    {"use", "uses"},          {"eat", "uses"},           {"usedInCraft", "uses"},
    {"onSearch", "searches"}, {"usedInBattle", "blows"}, {"depOneBattle", "battles"},
    {"oneSleep", "sleeps"},   {"onekmpassed", "km"},     {"oneKmWalk", "km"}};

double wearOf(const Value& item, Key event) {
  return main::craft->getEventDepreciation(item, item["events"][event], event).number();
}

void addTimeLeft(Lines& lines, const Value& item, const Value& info, bool isDrop) {
  const bool isPerishing = checkTag(item, "fridge_related");
  // Warmth scales the wear of perishing things alone, and differs between the ground and the
  // backpack. If the result is 0 the thing doesn't age and gets no line.
  const double hourly = wearOf(item, "onehourpassed") * (isPerishing ? main::craft->getWarmth(isDrop) : 1);
  if (hourly <= 0) return;
  // The first match names the line, so the order matters: a fruit that is still ripening is said
  // to grow, even if it is also food or perishable.
  const std::string caption = item["isRipening"]                      ? tr("remain.grow2")
                              : isPerishing || checkTag(item, "food") ? tr("remain.brokeFood")
                              : item["events"]["graphicLight"] || checkTag(item, "light")
                                  ? tr("remain.outOfFuel")
                                  : tr("remain.broke");
  const double wear = Inventory::getInfoDepreciation(info).number();
  // The rate is passed on per second: a wear of 7.2 an hour becomes 0.002.
  lines.push_back(line(caption, converter::getTimeleft(wear, hourly / 3600, 60)));
}

void addUsesLeft(Lines& lines, const Value& item, const Value& info) {
  Key last;
  for (const auto& [event, unit] : kWearing)
    if (const double wear = wearOf(item, event); wear > 0 && std::exchange(last, unit) != unit)
      lines.push_back(line(word(unit), converter::getNumber(Inventory::getInfoUseCount(info, wear))));
}

void addStack(Lines& lines, const Value& item, const Value& info, bool isDrop) {
  const double quantity = Inventory::getInfoQuantity(info), grams = item["weight"].number();
  const double wear = Inventory::getInfoDepreciation(info).number();
  // Wear counts up to 100. For a ripening thing it is the ripeness, rounded down, so 99.6 reads
  // 99% and not yet ripe. For others the rest is shown, rounded up, so the same wear reads 1% and
  // not 0% while something is left.
  if (item["isRipening"])
    lines.push_back(line(word("ripeness"), plain(std::floor(wear)) + "%"));
  else if (wear > 0 || item["isChargeItem"] || main::itemlist->checkVisibleDurability(item))
    lines.push_back(
        line(item["isChargeItem"] ? word("charge") : word("state"), plain(std::ceil(100 - wear)) + "%"));
  addTimeLeft(lines, item, info, isDrop);
  addUsesLeft(lines, item, info);
  // A single piece needs no quantity. Fuel is counted in drops, so it goes through getAmountText
  // to be read in litres.
  if (quantity > 1)
    lines.push_back(line(word("quantity"), checkTag(item, "fuel_tag") ? getAmountText(item["id"], quantity)
                                                                      : converter::getNumber(quantity)));
  // The weight is that of the whole stack, not of one piece.
  if (grams > 0 && !item["alwaysOnDrop"])
    lines.push_back(line(word("weight"), converter::getItemWeight(grams * quantity)));
}

// --- Arms, armour, vehicles ---

void addArmor(Lines& lines, const Value& item, const Value& info) {
  const auto [current, maximum] = main::itemlist->getArmorValue(item, info);
  // Whole armour shows one number; once worn down it shows both, as in 8/10.
  if (maximum > 0)
    lines.push_back(line(word("armor"), plain(current) + (current < maximum ? "/" + plain(maximum) : "")));
}

void addWeapon(Lines& lines, const Value& item) {
  const Value weapon = main::itemlist->getWeaponObj(item);
  Lines kinds;
  // Tags are read from the weapon that belongs to the item, or from the item itself if it has
  // none. Tags without a row in the table are no kind of weapon and are passed over.
  for (const Value& tag : (weapon ? weapon : item)["tagList"].items())
    if (const Value& row = main::itemlist->config.get("weaponTypeTextTable", tag))
      kinds.push_back(strings.get(row["textId"].path()).str());
  if (!kinds.empty()) lines.push_back(line(tr("type"), joined(kinds, ", ")));
  // What can be held in the hand is described by the battle rules. Otherwise the ammunition is
  // named, unless the item is its own; a number follows if more than 1 is used.
  if (const auto inHand = main::battle->weapon.newObjForHero(item))
    lines.push_back(main::battle->weapon.getDescription(*inHand).text);
  else if (const Value& ammo = item["ammo"]; ammo && ammo[1] != item["id"])
    lines.push_back(line(word("ammo"), main::itemlist->getTagName(ammo[1]) +
                                           (ammo[2].number() > 1 ? " x" + ammo[2].str() : "")));
}

// The share of its speed that a vehicle keeps, on each ground where it does better or worse than a walker.
void addTerrain(Lines& lines, const Value& item) {
  Lines passed, barred;
  for (const auto& [id, biome] : main::biome->getAll()) {
    const double terrain = main::itemlist->getBiomeTerrain(item, biome);
    // Terrain is what the ground takes off the speed: 30 reads as 70%. Grounds where the vehicle
    // fares just like a walker are left out, and so are the radiation ones.
    if (biome["isRadiation"] || terrain == biome["terrain"].number()) continue;
    if (terrain >= kImpassable)
      barred.push_back(biome["name"].str());
    else
      passed.push_back(biome["name"].str() + " " + plain(100 - terrain) + "%");
  }
  if (!passed.empty()) lines.push_back(line(word("terrain"), joined(passed, ", ")));
  if (!barred.empty()) lines.push_back(line(word("impassable"), joined(barred, ", ")));
}

void addTransport(Lines& lines, const Value& item) {
  for (const Value& need : item["events"]["onekmpassed"]["need"].items()) {
    const bool isLiquid = checkTag(main::itemlist->getTagItemObj(need[1]), "fuel_tag");
    // The need is in drops per kilometre. 80 drops are 8000 on 100 km, which is 8 litres, hence
    // the division by 10.
    const std::string rate = isLiquid ? tr("itemCard.litresPer100", {{"num", plain(need[2].number() / 10)}})
                                      : tr("itemCard.perKm", {{"num", need[2]}});
    lines.push_back(line(tr("fuel.name"), main::itemlist->getTagName(need[1]) + ", " + rate));
  }
  if (item["biomeTerrain"]) addTerrain(lines, item);
}

void addEffects(Lines& lines, const Value& item) {
  for (const auto& [key, value] : effectsOf(item))
    lines.push_back(main::perk->getEffectText({.id = key, .value = value}));
  for (const auto& [tag, value] : item["findItemQuantity"])
    lines.push_back(main::perk->getItemEffectText({.id = "findItemQuantity", .tag = tag, .value = value}));
  // A perkId that the list of perks doesn't know adds nothing. A known one is described at level
  // 1.
  if (!item["perkId"] || !main::perk->get(item["perkId"])) return;
  const PerkDescription perk = main::perk->getDescription({.id = item["perkId"], .level = 1});
  lines.push_back(line(tr("perk"), perk.name));
  lines.push_back(perk.text);
}

}  // namespace

Value Itemlist::getDescription(const DescribedItem& which) const {
  const Value& item = which.obj ? which.obj : get(which.id);
  // An unknown item still yields a record with both fields, so a caller can read name and text
  // without a test.
  if (!item["id"]) return Value::record({{"name", ""}, {"text", ""}});
  Value info = which.info;
  // A stack that is handed in wins. Otherwise it is looked up on the ground or in the backpack; if
  // there is none, info stays empty and the card has no lines about a stack.
  if (!info)
    info = (which.isDrop ? main::inventory->getDrop(item["id"]) : main::inventory->getItem(item["id"])).info;

  const std::vector<Key> offered = getCraftList({.obj = item, .info = info});
  Lines facts;
  // notInfo asks for the item in general, so the wear of this stack must not show in its armour
  // either.
  addArmor(facts, item, which.notInfo ? Value() : info);
  addWeapon(facts, item);
  addEffects(facts, item);
  addOutcomes(facts, item, offered);
  addTransport(facts, item);
  if (info && !which.notInfo) addStack(facts, item, info, which.isDrop);
  // Some helpers may yield an empty text, which would leave a blank line between the facts.
  std::erase(facts, "");
  Lines parts{std::string(item["description"].text()), joined(facts, "\n")};
  std::erase(parts, "");

  Value described = Value::record({{"name", item["name"]}, {"text", joined(parts, "\n\n")}});
  const Key uses[] = {"eat", "eat1", "eat2", "use", "use1", "use2"};
  // Finds the first of the offered actions that is a use, so the order of `offered` decides and
  // not that of `uses`.
  const auto first = std::find_first_of(offered.begin(), offered.end(), std::begin(uses), std::end(uses));
  if (first != offered.end()) described.set("infoEvent", item["events"][*first]);
  return described;
}

}  // namespace vastel
