/*
 * Gathers what acts on the survivor in a fight from the perks he holds, his diseases and, for
 * battle perks, the things he wears. For a weapon, getWeaponSources first sifts perks and diseases
 * by the wanted field and by their conditions; the three methods after it then add up, merge or
 * choose from what is left. Perks are listed before diseases, and the merging of effects rests on
 * that order.
 */
#include <algorithm>

#include "base/helpers.h"
#include "rules/battle/conditions.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/items/equipment.h"
#include "rules/level/perk.h"
#include "rules/survivor/disease.h"

// What the survivor's perks and diseases do to him and his weapons in a fight.
namespace vastel {

namespace {

std::vector<Value> heldDiseases() {
  std::vector<Value> kinds;
  for (const Value& info : main::disease->getHaveInfoList())
    kinds.push_back(main::disease->get(info["objId"]));
  return kinds;
}

}  // namespace

Value Perks::getBattlePerkObjList() const {
  Value list = Value::table();
  const auto add = [&](const Value& id) {
    if (id) list.push(Value::record({{"id", id}}));
  };
  for (const Held& held : getHeldList()) add(atLevel(held.record["battlePerkId"], held.level));
  for (const Value& item : main::equipment->getWearItemList()) add(item["battlePerkId"]);
  for (const Value& kind : heldDiseases()) add(kind["battlePerkId"]);
  return list;
}

std::vector<Perks::Held> Perks::getWeaponSources(const battle::Weapon& weapon, Key field) const {
  std::vector<Held> sources = getHeldList();
  for (const Value& kind : heldDiseases()) sources.push_back({kind});
  // The condition is checked against this weapon and its unit, so a perk may count for one weapon
  // and not for another.
  std::erase_if(sources, [&](const Held& source) {
    return !source.record[field] ||
           !battle::checkNeed(source.record["need"], {.unit1 = weapon.unit, .weapon1 = &weapon});
  });
  return sources;
}

// Numbers add up over the sources: 0.1 from a perk and 0.2 from a disease give 0.3. A value of
// another kind replaces what was gathered before it. The fallback serves only when nothing was
// gathered.
Value Perks::getWeaponValue(const battle::Weapon& weapon, Key field, const Value& fallback) const {
  Value sum;
  for (const Held& source : getWeaponSources(weapon, "effectWeapon"))
    if (const Value& value = atLevel(source.record["effectWeapon"][field], source.level))
      sum = value.isNumber() ? Value(sum.number() + value.number()) : value;
  return sum ? sum : fallback;
}

Value Perks::getWeaponEffectList(const battle::Weapon& weapon) const {
  Value merged;
  for (const Held& source : getWeaponSources(weapon, "effectWeaponEffectList"))
    for (const auto& [position, effect] : source.record["effectWeaponEffectList"]) {
      if (!getPosFromObjList(merged, effect["id"])) merged.push(Value::record({{"id", effect["id"]}}));
      Value entry = merged[getPosFromObjList(merged, effect["id"])];
      // A key already there is kept, so the first source wins and later ones only fill gaps. The
      // copy keeps the merged entry apart from the source's own table.
      for (const auto& [key, value] : effect)
        if (!entry.has(key)) entry.set(key, atLevel(value, source.level).copy());
    }
  return merged;
}

Value Perks::getWeaponEventInfo(const battle::Weapon& weapon, Key block) const {
  const std::vector<Held> sources = getWeaponSources(weapon, block);
  if (sources.empty()) return {};
  // A source whose classId is not that of the perks is a disease; the first such goes before every
  // perk.
  const auto disease =
      std::ranges::find_if(sources, [this](const Held& source) { return source.record["classId"] != id; });
  return (disease == sources.end() ? sources.front() : *disease).record[block];
}

}  // namespace vastel
