/*
 * Prepares a season's items at each level of a shared armour and damage table. The item's own
 * figures are scaled by the ratio between a level's figure and the one at the item's ownLevel,
 * then merged with what its row sets for that level.
 */
#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "rules/items/itemlist.h"
#include "rules/season/season_event.h"

namespace vastel {

namespace {

// The item's armour and its weapon's damage, at so many times their own.
Value figuresAt(const Value& item, double armorFactor, double damageFactor) {
  const auto scaled = [](const Value& figure, double factor) {
    // Never below 1: armour 3 at a factor of 0.1 gives 0.3, which rounds to 0 and is raised to 1.
    return std::max(math2::round(figure.number() * factor), 1.0);
  };
  Value figures = Value::table();
  if (item["armor"]) figures.set("armor", scaled(item["armor"], armorFactor));
  for (const Value& bound : main::itemlist->getWeaponObj(item)["damage"].items())
    figures.sub("damage").push(scaled(bound, damageFactor));
  return figures;
}

}  // namespace

void SeasonItems::initAll() {
  const Value list = content("season/season_event_item_list");
  const Value &armors = list["armorList"], &damages = list["damageList"];
  for (const auto& [seasonId, rows] : list["seasonTable"])
    for (const Value& row : rows.items()) {
      const Value &item = main::itemlist->get(row["id"]), &own = row["ownLevel"];
      Value variants = Value::table();
      // With 100 in the table at ownLevel and 150 at this level the factor is 1.5, so armour 50
      // becomes 75. The levels are those of the armour list, and the damage list is read by the
      // same keys.
      for (const auto& [level, armor] : armors)
        variants.push(inheritance3(figuresAt(item, armor.number() / armors[own].number(),
                                             damages[level].number() / damages[own].number()),
                                   row["itemList"][level]));
      init(Value::record(
          {{"id", row["id"]}, {"needSeason", Value::list({seasonId})}, {"itemList", variants}}));
    }
}

}  // namespace vastel
