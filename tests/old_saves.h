/*
 * Builds two saved games as Values, each from a JSON text. of629 is fixed throughout, with items
 * as records that hold a name and a quantity. since takes the version and the number of camps, and
 * fills its template with encoded levels, heirlooms and stocked camps, for which it also reads the
 * content lists.
 */
#pragma once

#include "base/content.h"
#include "base/helpers.h"
#include "base/json.h"
#include "rules/items/inventory.h"

// Saves as older editions wrote them.
namespace vastel::old_saves {

// Skills, a pet in the backpack, things as records, one map of quests.
inline Value of629() {
  // no_such_thing lies once among other things in pl_home and once alone in pl_junk, so an unknown
  // item occurs both in a mixed place and in one that holds nothing else.
  return fromJson(R"({"version":629,"slotId":1,"hard":1.25,"seconds":900000,"position":{"x":3.3,"y":3.9},
    "inventory":[{"name":"axe","quantity":2,"depreciation":40.12345,"depList":[10]},{"name":"wolf_lvl2","quantity":1},
      {"name":"shotgun_ammo","quantity":30},{"name":"quest_letter","quantity":1},{"name":"coffin","quantity":1},
      {"name":"hunter_armor_3","quantity":1},{"name":"plague_mask","quantity":1}],
    "droplist":{"pl_home":{"wood":{"quantity":50},"wolf_lvl5":{"quantity":1},"no_such_thing":{"quantity":3}},
      "pl_junk":{"no_such_thing":{"quantity":1}},"broken_train_prirechnyi":{"nail":{"quantity":12}},
      "fedia_garage":{"gas":{"quantity":4000}},"ignats_forge":{"iron":{"quantity":7}},
      "m_1*1-moscow":{"salt":{"quantity":90}},"m_2*2-sergiev posad":{"tea":{"quantity":5}}},
    "my_places":[{"id":"pl_home","x":3.31,"y":3.9,"loot":1,"terrain":"forest"},{"id":"pl_junk","x":3.4,"y":3.9}],
    "skill":{"mechanics":{"level":13},"cookery":{"level":4},"fireArms":{"level":5}},
    "lootLimit":{"m_2*3-zapolyarnyi":1,"m_4*1-zapolyarnyi":2,"checkpoint_3":1,"m_1*1-atlantis":2},
    "perkTable":{"light_step":1},"quests":{"searchOfTruth":5,"guide":2,"cats":3},"win_enemies":4,
    "randomEventPause":{"rival":{"id":"rival","areaId":"checkpoint_1"},"blue_porch":{"id":"blue_porch","areaId":"checkpoint_2"}},
    "baseNpcTable":{"base_olonec":{"rep":700,"questList":[{"id":"gone"}]}}})");
}

// Levels and stacks, before the world was rebuilt; with 720, after. The backpack is full, and so are many
// camps.
inline Value since(int version, int camps) {
  Value record = fromJson(R"({"slotId":1,"hard":1,"seconds":5000000,"position":{"x":3.3,"y":3.9},"skill":404,
    "reformInventory":true,"inventory":[],"droplist":{},"my_places":[],
    "allyList":[{"id":"raven","level":5,"exp":0,"hp":100,"food":100,"commandTable":{}}],
    "questList":[{"id":"searchOfTruth","questId":"searchOfTruth","stepId":30,"stepList":[30]},
      {"id":"death_recovery","questId":"death_recovery","stepId":1}],
    "itemListLoss":[["rope",3]],"diseaseList":[{"id":1,"objId":"no_such_illness"}],
    "baseNpcTable":{"base_olonec":{"id":"base_olonec","rep":700,"questList":[{"id":"gone"}],"questSlotList":[]}}})");
  // The flag follows from the version: 694 gives false, 695 and 720 give true.
  record.set("version", version).set("isConvertVersionBase", version >= 695);
  // These numbers are stored in the coded form of numToCode, not as plain JSON numbers. The
  // template has no level record, so sub is relied on to make it.
  for (const auto& [key, value] : {std::pair("level", 30), {"levelMax", 32}, {"exp", 10}})
    record.sub("level").set(std::string(key), math2::numToCode(value));
  record.sub("perkTable").set("artilleryman", math2::encodeList(2));
  for (const Value& id : content("migration/heirlooms").items())
    record.sub("inventory").push(Inventory::newInfo(id, 1));
  // Camps count from 1 and lie 0.002 apart: camp 1 at x 3.302, camp 50 at 3.4. With zero camps,
  // my_places and droplist stay empty.
  for (int camp = 1; camp <= camps; ++camp) {
    // The same id ties the camp in my_places to its things in droplist, so both must use it.
    const std::string id = "pl_" + std::to_string(camp);
    record.sub("my_places").push(Value::record({{"id", id}, {"x", 3.3 + camp * 0.002}, {"y", 3.95}}));
    // The camp's number goes to newInfo where the heirlooms pass 1, so the stacks differ from camp
    // to camp.
    for (const Key item : {"wood", "nail", "salt", "tape", "iron", "coal", "gas", "string", "bint", "tea"})
      record.sub("droplist").sub(id).push(Inventory::newInfo(item, camp));
  }
  return record;
}

}  // namespace vastel::old_saves
