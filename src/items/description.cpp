/*
 * Builds the name and text of an item's card, and sometimes an event to go with them.
 * getDescription settles which item and which stack are meant, then hands one list of lines to the
 * add functions in turn; their order is the order on the card. They add a line only where the item
 * has the data for it, so the same path serves weapons, transport and food alike.
 */
#include <cmath>

#include "base/converter.h"
#include "base/text.h"
#include "items/inventory.h"
#include "items/itemlist.h"
#include "level/perk.h"
#include "world/links.h"

// The words on an item's card.
namespace vastel {

namespace {

std::string line(const std::string& name, const std::string& value) { return name + ": " + value; }
std::string pair(double least, double most) { return Value(least).str() + "–" + Value(most).str(); }

using Lines = std::vector<std::string>;

// Wear counts up to 100 and the card shows what is left, rounded up: a wear of 99.5 gives 1%, so
// 0% appears only at full wear. The weight is that of the whole stack, and a quantity of one is
// left unsaid.
void addStack(Lines& lines, const Value& item, const Value& info) {
  const double quantity = Inventory::getInfoQuantity(info);
  const double wear = Inventory::getInfoDepreciation(info).number();
  if (wear > 0 || main::itemlist->checkVisibleDurability(item))
    lines.push_back(line(tr("itemCard.state"), Value(std::ceil(100 - wear)).str() + "%"));
  if (quantity > 1) lines.push_back(line(tr("itemCard.quantity"), converter::getNumber(quantity)));
  if (const std::string weight = converter::getItemWeight(item["weight"].number() * quantity);
      !weight.empty())
    lines.push_back(line(tr("itemCard.weight"), weight));
}

void addArmor(Lines& lines, const Value& item, const Value& info) {
  const ArmorValue armor = main::itemlist->getArmorValue(item, info);
  if (armor.maximum > 0)
    lines.push_back(
        line(tr("itemCard.armor"), Value(armor.current).str() + "/" + Value(armor.maximum).str()));
}

void addWeapon(Lines& lines, const Value& item) {
  const Value weapon = main::itemlist->getWeaponObj(item);
  std::string kinds;
  // Tags without a row in the table are passed over, so the line is missing when none of them has
  // a text.
  for (const Value& tag : weapon["tagList"].items())
    if (const Value& row = main::itemlist->config.get("weaponTypeTextTable", tag))
      kinds += (kinds.empty() ? "" : ", ") + strings.get(row["textId"].path()).str();
  if (!kinds.empty()) lines.push_back(line(tr("type"), kinds));
  if (const Value& damage = weapon["damage"])
    lines.push_back(line(tr("itemCard.damage"), pair(damage[1].number(), damage[2].number())));
  if (const Value& ammo = item["ammo"])
    lines.push_back(line(tr("itemCard.ammo"), main::itemlist->getTagName(ammo[1])));
}

void addTransport(Lines& lines, const Value& item) {
  const Value& events = item["events"];
  if (const Value& speed = events["speedTransport"])
    lines.push_back(line(tr("itemCard.speed"), speed["value"].str() + " " + tr("kmh")));
  // An item may carry both events and then gets two lines.
  for (const Key load : {Key("workload"), Key("workloadTransport")})
    if (const Value& carried = events[load]["value"])
      lines.push_back(line(tr("itemCard.workload"), converter::getItemWeight(carried)));
  if (const Value& need = events["onekmpassed"]["need"][1])
    lines.push_back(line(tr("fuel.name"), main::itemlist->getTagName(need[1])));
}

void addEffects(Lines& lines, const Value& item) {
  // The effect's key is itself the effect's id, while the keys of findItemQuantity are item tags
  // that share one id.
  for (const auto& [key, value] : item["effect"])
    lines.push_back(main::perk->getEffectText({.id = key, .value = value}));
  for (const auto& [tag, value] : item["findItemQuantity"])
    lines.push_back(main::perk->getItemEffectText({.id = "findItemQuantity", .tag = tag, .value = value}));
  if (const Value& perk = main::perk->get(item["perkId"], "name"))
    lines.push_back(line(tr("perk"), perk.str()));
}

}  // namespace

// An unknown item still yields both fields, so a caller can read name and text without asking
// first.
Value Itemlist::getDescription(const DescribedItem& which) const {
  const Value& item = which.obj ? which.obj : get(which.id);
  if (!item) return Value::record({{"name", ""}, {"text", ""}});
  Value info = which.info;
  // The caller's stack goes first; without one it is looked up by the item's id, among the drops
  // or in the inventory.
  if (!info)
    info = (which.isDrop ? main::inventory->getDrop(item["id"]) : main::inventory->getItem(item["id"])).info;

  Lines lines;
  if (!item["description"].text().empty()) lines.emplace_back(item["description"].text());
  // With notInfo the card describes the item as such: no stack lines, and the armor is worked out
  // without a stack. The info still counts for the actions below.
  if (info && !which.notInfo) addStack(lines, item, info);
  addArmor(lines, item, which.notInfo ? Value() : info);
  addWeapon(lines, item);
  addTransport(lines, item);
  addEffects(lines, item);
  std::string text;
  for (const std::string& each : lines) text += (text.empty() ? "" : "\n") + each;

  Value described = Value::record({{"name", item["name"]}, {"text", text}});
  // Only the first action whose name begins with "eat" or "use" is taken, hence the break.
  for (const Key action : getCraftList({.obj = item, .info = info})) {
    if (!action.name().starts_with("eat") && !action.name().starts_with("use")) continue;
    described.set("infoEvent", item["events"][action]);
    break;
  }
  return described;
}

}  // namespace vastel
