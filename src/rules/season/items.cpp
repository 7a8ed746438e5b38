#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "rules/items/itemlist.h"
#include "rules/season/season_event.h"

namespace vastel {

namespace {

// The item's armour and its weapon's damage, at so many times their own strength.
Value figuresAt(const Value& item, double factor) {
  const auto scaled = [&](const Value& figure) {
    return std::max(math2::round(figure.number() * factor), 1.0);
  };
  Value figures = Value::table();
  if (item["armor"]) figures.set("armor", scaled(item["armor"]));
  for (const Value& bound : main::itemlist->getWeaponObj(item)["damage"].items())
    figures.sub("damage").push(scaled(bound));
  return figures;
}

}  // namespace

void SeasonItems::initAll() {
  const Value list = content("season/season_event_item_list"), strengths = list["strengthList"];
  for (const auto& [seasonId, rows] : list["seasonTable"])
    for (const Value& row : rows.items()) {
      const double own = strengths[row["ownLevel"]].number();
      Value variants = Value::table();
      for (const auto& [level, strength] : strengths)
        variants.push(inheritance3(figuresAt(main::itemlist->get(row["id"]), strength.number() / own),
                                   row["itemList"][level]));
      init(Value::record(
          {{"id", row["id"]}, {"needSeason", Value::list({seasonId})}, {"itemList", variants}}));
    }
}

}  // namespace vastel
