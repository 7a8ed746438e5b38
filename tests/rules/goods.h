#pragma once

#include <algorithm>
#include <cmath>
#include <set>

#include "base/content.h"
#include "base/helpers.h"
#include "rules/craft/recipe.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"

// What can be had in the game as it ships, and how.
namespace vastel::goods {

using Keys = std::set<Key>;

// Something that can be done, or that happens: a recipe, a dish, an event of an item.
struct Doing {
  std::string name;
  Value record;
  Value item = {};
  Key eventName = {};

  bool isOffered() const {
    const std::string_view event = eventName.name();
    return !item || event.starts_with("eat") || event.starts_with("craft") || event == "repair" ||
           event == "readNote" || (event.starts_with("use") && event.size() <= 4);
  }
};

inline std::vector<Doing> doings() {
  std::vector<Doing> all;
  for (const auto& [id, recipe] : main::recipe->getAll()) all.push_back({"recipe " + id.text(), recipe});
  for (const auto& [id, dish] : main::cooking->getAll()) all.push_back({"dish " + id.text(), dish});
  for (const auto& [id, item] : main::itemlist->getAll())
    for (const auto& [name, event] : item["events"])
      if (event) all.push_back({id.text() + "." + name.text(), event, item, name});
  return all;
}

inline std::vector<Value> giftsOf(const Value& record) {
  return combine2(Value::table(), {record["give"], record["giveRandom"]}).items();
}
inline std::vector<Key> bearers(Key idOrTag) { return main::itemlist->tag.getItemList(idOrTag); }

// Where rooms hand items out: every list below a folder of content/. A room whose lists also name items that
// it doesn't give says which fields do.
struct Source {
  const char* folder;
  Keys onlyFields = {};
};
inline const Source kSources[] = {
    {"explore"},  // loot, prey, catches and what is gathered

    {"battle", {"loot"}},  // what the fallen leave

    {"events"},  // finds and gifts on the road

    {"quests"},  // rewards

    {"bases"},  // what traders and workshops offer

    {"shop"},  // goods, boxes and gifts

    {"season"},  // prizes

    {"migration"},  // what only old saves hold
};

// A row of prices, the pages of the shop, money paid back, and what is only looked at.
inline const Keys kNoGifts = {
    "idList", "categoryTable", "shopCategoryList", "replaceItemInfo", "ignoreItemList", "iconList", "nameId"};

// The ids that a list names as {"wood", 3} or as `itemId`, apart from what it needs.
inline void noteHandedOut(const Value& list, const Keys& onlyFields, Keys& ids) {
  for (const auto& [key, part] : list) {
    if (key.isName() && (key.name().starts_with("need") || key == Key("addAlly"))) continue;
    if (kNoGifts.contains(key)) continue;
    if (part.isTable())
      noteHandedOut(part, onlyFields.contains(key) ? Keys() : onlyFields, ids);
    else if (part.isText() &&
             (onlyFields.empty() ? !key.isName() || key == Key("itemId") : onlyFields.contains(key)))
      ids.insert(part);
  }
}

// The first kit and what the rooms hand out.
inline Keys handedOut() {
  Keys ids = {"bloody_traces", "ad_tv"};  // which a death leaves, and a search finds
  for (const auto& [id, item] : main::itemlist->getAll())
    if (item["isSymbol"] || main::inventory->getItem(id)) ids.insert(id);
  for (const Value& box : joinedContent("shop/lootbox2_list").items())
    for (const Value& reward : box["itemList"].items()) ids.insert(reward["id"]);
  for (const Source& source : kSources)
    for (const std::string& file : contentFiles(source.folder))
      // These only say what bases take or what is taken from old saves, or are for real money, which nothing
      // may depend on.
      if (!file.ends_with("base_npc_config") && !file.starts_with("season/old_") &&
          !file.starts_with("shop/offer_"))
        noteHandedOut(content(file), source.onlyFields, ids);
  return ids;
}

// Adds all that can be made of what is had, up to a level, and answers what can never be done.
inline std::vector<Doing> makeAll(Keys& had, double level = HUGE_VAL) {
  Keys taught;
  const auto isPossible = [&](const Doing& doing) {
    const bool isKnown = doing.item ? had.contains(doing.item["id"])
                                    : doing.record["level"] || doing.name.starts_with("dish") ||
                                          taught.contains(doing.record["id"]);
    return isKnown && doing.record["level"].number() <= level &&
           std::ranges::all_of(doing.record["need"].items(), [&](const Value& need) {
             return need["isInvert"] ||
                    std::ranges::any_of(bearers(need[1]), [&](Key id) { return had.contains(id); });
           });
  };
  std::vector<Doing> open = doings();
  while (std::erase_if(open, [&](const Doing& doing) {
    if (!isPossible(doing)) return false;
    for (const Value& gift : giftsOf(doing.record)) had.insert(gift[1]);
    for (const Value& id : doing.record["addRecipe"].items()) taught.insert(id);
    return true;
  })) {
  }
  return open;
}

}  // namespace vastel::goods
