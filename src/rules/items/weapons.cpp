/*
 * Chooses the weapons that can be fought with and keeps the worn list in step with the inventory.
 * getItemWeaponList filters what is carried by tag and ammunition, and wearAvailableWeapon puts
 * its result at the front of wearWeaponList. The methods that change that list work on the
 * character's own table through carried().
 */
#include <algorithm>

#include "base/helpers.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"

// Which weapons go into battle.
namespace vastel {

namespace {

bool isLoaded(const Value& item) {
  const Value& ammo = item["ammo"];
  // ammo[1] is the item that is used up and ammo[2] how many it takes, 1 when no number is given.
  return !ammo || main::inventory->getItemCount(ammo[1]) >= ammo[2].number(1);
}

Value carried() { return main::character->table.sub("wearWeaponList"); }
int limit() { return std::max(main::calculate->get("weaponLimit").whole(1), 1); }

std::vector<Key> candidates(const Value& itemList) {
  std::vector<Key> ids;
  if (itemList) {
    for (const Value& id : itemList.items())
      if (main::inventory->getItemCount(id) > 0) ids.emplace_back(id);
    return ids;
  }
  for (const TagMatch& match :
       main::inventory->getItemTagList({.id = "weapon", .isAll = true, .onlyInventory = true}).list)
    ids.push_back(match.id);
  return ids;
}

}  // namespace

std::vector<Key> Equipment::getItemWeaponList(const WeaponFilter& filter) const {
  struct Weapon {
    Key id;
    double damage;
  };
  std::vector<Weapon> weapons;
  for (const Key id : candidates(filter.itemList)) {
    const Value& item = main::itemlist->get(id);
    if (!item || (!filter.tag.isNone() && !checkTag(item, filter.tag))) continue;
    const Value weapon = main::itemlist->getWeaponObj(item);
    if (weapon && (filter.isAll || isLoaded(item))) weapons.push_back({id, weapon["damage"][2].number()});
  }
  if (filter.sortId == Key("damage"))
    std::stable_sort(weapons.begin(), weapons.end(), [&](const Weapon& a, const Weapon& b) {
      return filter.isDesc ? a.damage > b.damage : a.damage < b.damage;
    });
  std::vector<Key> ids;
  for (const Weapon& weapon : weapons) ids.push_back(weapon.id);
  return ids;
}

bool Equipment::checkWearWeapon(Key id) const {
  return indexOf2(main::character->get("wearWeaponList"), id) != 0;
}

void Equipment::wearWeapon(Key id) {
  Value list = carried();
  // A full list has its last weapon replaced: with two worn and a limit of 2, the new one goes to
  // place 2.
  list.set(std::min(list.length() + 1, limit()), id);
}

void Equipment::takeOffWeapon(Key id) {
  Value list = carried();
  if (const int at = indexOf2(list, id)) list.tableOrNull()->removeAt(at);
}

void Equipment::wearAvailableWeapon(const Value& itemList) {
  Value list = carried();
  int at = 0;
  for (const Key id : getItemWeaponList({.itemList = itemList})) {
    if (at == limit()) break;
    // Taking the weapon off first keeps it from being listed twice. With {A, B} worn and a limit
    // of 2, inserting C gives {C, A, B}, and the loop below cuts B.
    takeOffWeapon(id);
    list.tableOrNull()->insertAt(++at, id);
  }
  while (list.length() > limit()) list.tableOrNull()->removeAt(list.length());
}

void Equipment::checkWeaponAll() {
  Value list = carried();
  // Runs from the end, because removing an entry moves up those behind it, which have been checked
  // by then.
  for (int at = list.length(); at > 0; --at) {
    const Value& item = main::itemlist->get(list[at]);
    if (!item || main::inventory->getItemCount(list[at]) < 1 || !isLoaded(item))
      list.tableOrNull()->removeAt(at);
  }
}

}  // namespace vastel
