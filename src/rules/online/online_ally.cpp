/*
 * Describes the player's own survivor as a snapshot, and builds a battle unit from a snapshot that
 * came from another player. describeSurvivor reads equipment, character, seasons and battle
 * options. makeOnlineAlly rebuilds the unit with each number passed through within and each id
 * looked up in a catalogue, so unknown ids drop out. dress adds the armour at the end.
 */
#include "rules/online/online_ally.h"

#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "base/text.h"
#include "rules/account/multiplayer.h"
#include "rules/battle/battle.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/season/season_event.h"
#include "rules/survivor/character.h"

namespace vastel {

namespace {

constexpr Key kSeasons[] = {"halloween", "new_year", "emba_event"};
// Both directions loop over these two lists, so a field added here is written to the snapshot and
// read from it alike.
constexpr Key kPace[] = {"apStart", "apRegen", "apMax", "apMove", "speed"};
constexpr double kUsualHp = 100, kMostHp = 10000, kUsualArmorLoss = 0.5;
constexpr double kMost = 100;  // of a pace, a level or wear

// Nothing for what is no number, or below 0.
Value within(const Value& number, double most) {
  // The fallback of -1 puts what is no number among the negatives. With most at 100, 250 becomes
  // 100, 40 and 0 stay, and -3 gives nothing.
  return number.number(-1) >= 0 ? Value(std::min(number.number(), most)) : Value();
}

Value recordOf(const Registry& catalogue, const Value& id) {
  // Only a text may serve as a key; a number or a table in its place finds no record.
  return id.isText() ? catalogue.table[id] : Value();
}

// Takes the ally's levels in the seasons, which decide how his armour looks and holds.
void dress(Value ally, const Value& snapshot) {
  // Set before the armour is looked up, so an ally with none, or with an unknown id, still has an
  // icon. He then gets no armour fields.
  Value icon =
      ally.sub("iconLayer").set("image", NetLocationController::kNakedIcon).set("color", "player_party");
  const Value armor = recordOf(*main::itemlist, snapshot["armorId"]);
  if (!armor) return;
  const Value shown = recordOf(*main::itemlist, snapshot["armorIconId"]);
  // An unknown armorIconId falls back to the look of the armour itself.
  if (const Value image = main::itemlist->getArmorIcon(shown ? shown : armor, ally)) icon.set("image", image);
  // The season's value for the armour, at the ally's own levels, goes before that of the
  // catalogue.
  const double most =
      main::seasonEvent->getItemObj(armor["id"], ally)["armor"].number(armor["armor"].number());
  const double wear = within(snapshot["armorDep"], kMost).number();
  // With armorLoss 0.5 and wear 40, 1 - 0.5 * 40 / 100 leaves 0.8, so armour of 50 counts 40. Even
  // at full wear half remains; a loss above 1 could go below zero, which the max below prevents.
  const double left = 1 - armor["armorLoss"].number(kUsualArmorLoss) * wear / 100;
  ally.set("armorId", armor["id"])
      .set("armorMax", most)
      .set("armor", std::max(math2::roundUp(most * left), 0.0));
}

// He brings no ammunition, so what would be used up comes seldom or only a few times.
Value getWeaponList(const Value& itemIds) {
  Value list = Value::table();
  for (const Value& itemId : itemIds.items()) {
    if (!recordOf(*main::itemlist, itemId)) continue;
    Value entry = battle::Units::getItemWeaponEntry(itemId);
    const Value weapon = recordOf(main::battle->weapon, entry["id"]);
    // Compares the ids of weapons, not of items, so two items that stand for the same weapon give
    // one entry.
    if (!weapon || getPosFromObjList(list, entry["id"])) continue;
    if (weapon["isSummon"] || weapon["isEffect"])
      entry.set("maxUse", 3).set("cooldown", 3);
    else if (weapon["isTargetExplosion"])
      entry.set("cooldown", 1);
    list.push(entry);
  }
  // Added whatever was dropped above, so the list is never empty.
  return list.push(Value::record({{"id", "fist"}}));
}

Value getEffectList(const Value& ids) {
  Value list = Value::table();
  for (const Value& id : ids.items())
    if (recordOf(main::battle->effect, id) && !getPosFromObjList(list, id))
      list.push(Value::record({{"id", id}}));
  return list;
}

}  // namespace

Value describeSurvivor() {
  // Comes first, because wearWeaponList is read below and should no longer hold weapons that were
  // put away.
  main::equipment->checkWeaponAll();
  const Value armor = main::equipment->getObj("armor"), shown = main::equipment->getIconArmorObj();
  const Value stack = armor ? main::inventory->getItem(armor["id"]).info : Value();
  Value snapshot = Value::record({{"name", main::multiplayer->hero.getUserName()},
                                  {"hp", main::character->get("hp").number(kUsualHp)},
                                  {"armorId", armor["id"]},
                                  {"armorDep", stack ? Inventory::getInfoDepreciation(stack).number() : 0},
                                  {"icon", "naked"},
                                  {"armorIconId", (shown ? shown : armor)["id"]},
                                  {"wearWeaponList", main::character->get("wearWeaponList")}});
  for (const Key season : kSeasons) snapshot.set(season, main::seasonEvent->getItemLevel(season));
  const Value fighter = main::battle->unit.getHeroOptions();
  for (const Key field : kPace) snapshot.set(field, fighter[field]);
  return snapshot;
}

Value makeOnlineAlly(const Value& snapshot, std::string_view name) {
  // A missing hp gives 100, 0 is lifted to 1, 62.3 becomes 63 and 50000 is cut to 10000. hpMax is
  // never below 100: 63 makes 63 of 100, while 150 makes 150 of 150.
  const double hp = std::max(std::ceil(within(snapshot["hp"], kMostHp).number(kUsualHp)), 1.0);
  Value ally = Value::record({{"id", "ally_online"},
                              {"name", name.empty() ? tr("survivor") : std::string(name)},
                              {"hp", hp},
                              {"hpMax", std::max(hp, kUsualHp)},
                              {"weaponList", getWeaponList(snapshot["wearWeaponList"])},
                              {"effectList", getEffectList(snapshot["battleEffectList"])},
                              {"isAllyOnline", true}});
  for (const Key field : kPace) ally.set(field, within(snapshot[field], kMost));
  for (const Key season : kSeasons) ally.set(season, within(snapshot[season], kMost));
  // Has to follow the seasons, since the armour's icon and strength are worked out from the levels
  // already set on the ally.
  dress(ally, snapshot);
  return ally;
}

}  // namespace vastel
