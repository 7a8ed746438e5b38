#pragma once

#include "rules/battle/battle.h"
#include "rules/items/itemlist.h"

// Which fields of the lists name what of a battle.
namespace vastel::battle {

// The ids of a field that holds one id, one entry, or a list of either.
inline Keys getIds(const Value& field) {
  if (!field.isTable()) return field ? Keys{field} : Keys{};
  if (field["id"]) return {field["id"]};
  Keys ids;
  for (const Value& entry : field.items())
    ids.push_back(!entry.isTable() ? entry : entry["id"] ? entry["id"] : entry[1]);
  return ids;
}

inline std::vector<std::pair<const Registry*, Keys>> getLinks() {
  const Battle& room = *main::battle;
  return {{&room.unit, {"list", "spawnUnits", "addAllies", "battleUnitId", "battleUnitList"}},
          {&room.weapon, {"weaponList", "weapon", "weaponId"}},
          {&room.effect,
           {"effectList", "selfEffectList", "addEffect", "addEffectList", "afterEndEffect",
            "effectWeaponEffectList"}},
          {&room.perk, {"perkList", "addPerkList", "battlePerkId"}},
          {&room.terrain, {"destroyToTerrain", "selfDestroyToTerrain"}},
          {&room.map, {"mapId"}},
          {&*main::itemlist, {"loot", "itemId", "itemWeaponList"}}};
}

}  // namespace vastel::battle
