/*
 * Keeps one item id per slot in the character's "equip", while the stacks themselves stay in the
 * inventory. Putting on and taking off change the slot first, then bring perks, summed effects and
 * load up to date. Since a stack can vanish or an illness begin without either call, checkAll goes
 * over the slots, empties those that no longer hold and sets the warnings anew.
 */
#include "rules/items/equipment.h"

#include <algorithm>

#include "base/presentation.h"
#include "base/text.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/perk.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

// Wear counts up to 100, so the warning comes when 20 or less is left.
constexpr double kWarningWear = 80;

// In the order in which an item that fits several takes one. The tag of vehicles isn't that of their slot.
struct Place {
  Key slot, tag;
};
constexpr Place kPlaces[] = {{"breath", "breath"},
                             {"backpack", "backpack"},
                             {"transport", "transport_tag"},
                             {"armor", "armor"},
                             {"light", "light"}};

const Value& worn(Key slot) { return main::character->get("equip", slot, "id"); }
bool isHeld(Key id) { return main::inventory->getItemCount(id) > 0; }

void refreshLoad() {
  main::character->updateWorkload();
  main::character->updateSpeed();
}

// What the top bar shows of things that are used up while they are worn.
void noteWear(Key slot, const Value& item, const Value& info) {
  const Value wear = Inventory::getInfoDepreciation(info);
  const Value &ride = item["events"]["onekmpassed"], &search = item["events"]["onSearch"];
  if (slot == Key("transport")) {
    if (ride["need"]) main::cache->edit("current_fuel", ride["need"][1][1]);
    if (ride["depreciation"]) main::cache->edit("current_car_dep", wear);
  }
  if (slot == Key("breath") && search["depreciation"]) main::cache->edit("current_mask_dep", wear);
  // Masks, backpacks and lights raise no warning. isWarningArmor is set for vehicles as well as
  // armour; the "warning_" key tells which slot is meant.
  if (wear.number() < kWarningWear || !(slot == Key("armor") || slot == Key("transport"))) return;
  main::cache->edit("warning_" + slot.text(), item["id"]);
  main::cache->edit("isWarningArmor", true);
}

}  // namespace

Value Equipment::createNew() const {
  Value slots = Value::table();
  // Each slot starts as an empty table. wear takes a slot that isn't a table for one the character
  // lacks, and refuses.
  for (const Place& place : kPlaces) slots.sub(place.slot);
  return slots;
}

Key Equipment::getItemSlot(const Value& item) {
  // The first match wins: an item tagged both "armor" and "light" is worn as armour.
  for (const Place& place : kPlaces)
    if (item["tagTable"][place.tag]) return place.slot;
  return {};
}

// Asks whether an illness bars the item from the slot; whether the survivor has the item is up to
// the caller.
bool Equipment::tryWear(Key id, Key slot) const {
  const Value& item = main::itemlist->get(id);
  if (!item) return false;
  for (const Value& info : main::disease->getHaveInfoList()) {
    const Value& disease = main::disease->get(info["objId"]);
    // A trauma dulled by a painkiller blocks nothing for the time being.
    if (main::disease->checkTraumaPainkiller(disease)) continue;
    for (const Value& block : disease["equipBlock"].items()) {
      // Diseases name vehicles by their tag, while the slot is called "transport", so the name is
      // translated before the comparison.
      const Key barred = block["id"] == Value("transport_tag") ? Key("transport") : Key(block["id"]);
      // A block without a tag closes the whole slot; one with a tag bars just the items that carry
      // it.
      if (barred == slot && (!block["tag"] || checkTag(item, block["tag"]))) return false;
    }
  }
  return true;
}

bool Equipment::checkWear(Key id) const {
  // A free slot yields no id, so without the first test an absent id would count as worn.
  return !id.isNone() && std::any_of(std::begin(kPlaces), std::end(kPlaces),
                                     [&](const Place& place) { return getSlot(place.slot) == id; });
}
Key Equipment::getSlot(Key slot) const { return worn(slot); }
Value Equipment::getObj(Key slot) const {
  const Key id = getSlot(slot);
  return id.isNone() ? Value() : main::itemlist->get(id);
}

std::vector<Value> Equipment::getWearItemList() const {
  std::vector<Value> items;
  for (const Place& place : kPlaces)
    if (const Value item = getObj(place.slot)) items.push_back(item);
  return items;
}
Value Equipment::getImageArmorObj() const {
  // The order of the slots decides which picture is shown when several worn items have one.
  for (const Value& item : getWearItemList())
    if (item["armorImageFile"]) return item;
  return {};
}
Value Equipment::getIconArmorObj() const {
  for (const Value& item : getWearItemList())
    if (item["armorIconFile"] || item["armorIcon"]) return item;
  return {};
}

ArmorValue Equipment::getArmorValue() const {
  ArmorValue sum;
  for (const Value& item : getWearItemList()) {
    // Items without armour, and those whose stack is gone, leave info empty and add nothing to the
    // sum.
    const Value info = item["armor"] ? main::inventory->getItem(item["id"]).info : Value();
    if (!info) continue;
    const ArmorValue armor = main::itemlist->getArmorValue(item, info);
    sum.current += armor.current;
    sum.maximum += armor.maximum;
  }
  return sum;
}

void Equipment::wear(Key id) {
  const Value& item = main::itemlist->get(id);
  if (!item || !isHeld(id)) return;
  const Key slot = getItemSlot(item);
  const bool hasSlot = !slot.isNone() && main::character->get("equip", slot).isTable();
  if (hasSlot && getSlot(slot) != id && tryWear(id, slot)) {
    // What was worn there comes off first, with its perk and effects. For a free slot takeOff just
    // returns false.
    takeOff(getSlot(slot));
    main::character->edit({"equip", slot, "id"}, id);
  }
  // Judges by the result, so it speaks up both for an item without a slot and for one an illness
  // bars, and stays silent if the item was worn already.
  if (!hasSlot || getSlot(slot) != id) main::animation->warn(tr("diseases.iCantWear"));
  if (item["perkId"]) main::perk->updateAll();
  updateAll();
  refreshLoad();
}

bool Equipment::takeOff(Key id) {
  const Value& item = main::itemlist->get(id);
  if (id.isNone() || !item || !main::character->get("equip")) return false;
  // The slot isn't given, so the ones holding this id are cleared. `Value(record)` refers to the
  // same record, so the change reaches the character; oldId remembers what was taken off.
  for (const auto& [slot, record] : main::character->get("equip"))
    if (Key(record["id"]) == id) Value(record).set("id", {}).set("oldId", id);
  if (item["perkId"]) main::perk->updateAll();
  updateAll();
  refreshLoad();
  return true;
}

void Equipment::checkAll() {
  if (!main::character->get("equip")) return;
  // noteWear sets these marks but doesn't clear them, so old ones must go before the slots are
  // gone over.
  for (const Key key : {Key("current_fuel"), Key("current_car_dep"), Key("current_mask_dep"),
                        Key("isWarningArmor"), Key("warning_armor"), Key("warning_transport")})
    main::cache->edit(key, {});
  for (const Place& place : kPlaces) {
    const Key id = getSlot(place.slot);
    if (id.isNone()) continue;
    const Value& item = main::itemlist->get(id);
    const Value info = main::inventory->getItem(id).info;
    // The slot is emptied directly, because takeOff returns early for an item that the list
    // doesn't know and would leave it in place.
    if (!item || Inventory::getInfoQuantity(info) < 1 || !checkTag(item, "wear")) {
      main::character->edit({"equip", place.slot, "id"}, {});
      updateAll();
    } else if (!tryWear(id, place.slot)) {
      takeOff(id);
    } else {
      noteWear(place.slot, item, info);
    }
  }
}

void Equipment::updateAll() {
  Value sums = Value::record({{"effect", Value::table()}, {"findItemQuantity", Value::table()}});
  for (const Value& item : getWearItemList()) {
    // A worn item whose stack has just been used up may still stand in its slot until checkAll; it
    // gives no effect meanwhile.
    if (!isHeld(item["id"])) continue;
    // Numbers of the same name add up over the slots, so 2 and 3 make 5. For other values the item
    // in the later slot wins.
    for (const auto& [group, sum] : sums)
      for (const auto& [key, value] : item[group])
        Value(sum).set(key, value.isNumber() ? Value(sum[key].number() + value.number()) : value);
  }
  main::calculate->clearAll();
  main::cache->edit("equipEffect", sums);
}

}  // namespace vastel
