/*
 * Fills in what a shop card shows, drawing on the item or ally that the goods contain.
 * describeGoods is the entry point: it finds the item and the ally, then chooses name, picture,
 * text and figures, each by its own order of preference. The helpers take a Value by copy yet
 * write to the same table, so additions reach the caller's record. The item, ally and lootbox
 * tables must be filled beforehand, as they are read directly.
 */
#include "rules/shop/description.h"

#include <cmath>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/metrics.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/allies/ally.h"
#include "rules/battle/battle.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/craft/craft.h"
#include "rules/items/itemlist.h"
#include "rules/level/perk.h"
#include "rules/shop/shop.h"

namespace vastel {

namespace {

// The words under one key or a path of keys; nothing without them.
Value wordsAt(const Value& keyOrPath) { return keyOrPath ? strings.get(keyOrPath.path()) : Value(); }

// All choices are evaluated before the call, so this picks among finished values and does not
// spare the later lookups.
Value firstOf(std::initializer_list<Value> choices) {
  for (const Value& choice : choices)
    if (choice) return choice;
  return {};
}

const Value& effectOf(const Value& item, Key event) { return item["events"][event]["value"]; }
std::string speedOf(const Value& vehicle) {
  return Value(effectOf(vehicle, "speedTransport").number()).str();
}
// The transport's own workload effect goes ahead of the general one when an item has both.
std::string loadOf(const Value& vehicle) {
  return converter::getItemWeight(
      firstOf({effectOf(vehicle, "workloadTransport"), effectOf(vehicle, "workload")}));
}

// --- The text ---

std::string weaponText(const battle::Weapon& weapon) {
  const battle::Spread damage = weapon.getDamage();
  return caption(tr("damage"), Value(damage.min).str()) + "-" + Value(damage.max).str() + "\n" +
         caption(tr("range"), Value(weapon.range).str()) + "\n" +
         caption(tr("action_points"), Value(weapon.ap).str()) +
         (weapon.isArmorPiercing ? "\n" + tr("perkEffect.isArmorPiercing") : "");
}

// The tag decides which text is built. A weapon that cannot be created, or a breath or backpack
// item without its effect, falls through to the item's own description.
Value itemText(const Value& item) {
  if (const Value record = main::itemlist->getWeaponObj(item); record && checkTag(item, "weapon"))
    if (const auto weapon = main::battle->weapon.newObj(Value::record({{"id", record["id"]}}), nullptr))
      return weaponText(*weapon);
  if (checkTag(item, "transport_tag"))
    return caption(tr("speed"), speedOf(item)) + " " + tr("kmh") + "\n" +
           caption(tr("perkEffect.workloadTransport"), loadOf(item));
  for (const auto& [tag, effect] :
       {std::pair<Key, Key>{"breath", "radiationResist"}, {"backpack", "workload"}})
    if (checkTag(item, tag) && effectOf(item, effect))
      return main::perk->getEffectText({.id = effect, .value = effectOf(item, effect)});
  return item["description"];
}

// The order is the rule: textId wins over the item, the item over exp, and exp over the ally. The
// record's own text is used only when it has none of these. An ally without a stated level is
// shown at level 1.
Value textOf(const Value& goods, const Value& item, const Value& ally) {
  if (goods["textId"]) return wordsAt(goods["textId"]);
  if (item) return itemText(item);
  if (goods["exp"]) return caption(tr("events.exp"), "+" + goods["exp"].str());
  if (ally)
    return caption(tr("level"), Value(goods["ally"][2].number(1)).str()) + "\n" +
           std::string(ally["text"].text());
  return goods["text"];
}

// --- The figures beside it ---

Value smallState(const char* kind, const char* icon, const std::string& text) {
  return Value::list({kind, icon, text}).set("iconWidth", 0.07 * SHK);
}

// Wear is in hundredths of the whole, and a last partial use counts as one: wear of 30 gives 100 /
// 30 = 3.33, shown as 4. Wear of 0 adds no figure, which also avoids dividing by zero.
void addUses(Value states, const Value& item, Key event) {
  const double wear = main::craft->getEventDepreciation(item, item["events"][event], event).number();
  if (wear > 0) states.push(smallState("use_count", "icon_battery2", Value(std::ceil(100 / wear)).str()));
}

void addItemStates(Value states, const Value& item) {
  const Key uses[] = {"eat", "eat1", "eat2", "use", "use1", "use2"};
  // Takes the first of these events that the item has, so an item with both "eat" and "use" shows
  // the changes made by "eat". With none of them, every change below is 0 and no stat is added.
  const Key* use =
      std::ranges::find_if(uses, [&](Key name) { return static_cast<bool>(item["events"][name]); });
  for (const Key stat : {Key("hp"), Key("food"), Key("water"), Key("energy"), Key("radiation")})
    if (const double change = use == std::end(uses) ? 0 : item["events"][*use]["character"][stat].number())
      states.push(Value::list({stat, stat.text() + "_icon3", converter::numberToSign(math2::round(change))}));

  const Value &bonus = effectOf(item, "searchBonus"), &resist = effectOf(item, "radiationResist");
  if (bonus)
    states.push(smallState("search_bonus", "icon_search_bonus", converter::numberToPercent(bonus.number())));
  if (resist) states.push(Value::list({"radiation_resist", "icon_radiation", resist.str()}));
  // Uses are counted by search for items that react to onSearch, and then only beside a bonus or a
  // resistance. Other items show their uses in crafting if their record asks for it.
  if (!item["events"]["onSearch"]) {
    if (item["isShowUsedInCraftCountInShop"]) addUses(states, item, "usedInCraft");
  } else if (bonus || resist) {
    addUses(states, item, "onSearch");
  }
}

Value statesOf(const Value& goods, const Value& item) {
  Value states = Value::table();
  if (item) addItemStates(states, item);
  // Goods without a single item are judged by the first item in their pack, so a pack led by a
  // vehicle also shows speed and load.
  if (const Value& first = item ? item : main::itemlist->table[goods.get("itemList", 1, 1)];
      checkTag(first, "transport_tag")) {
    states.push(Value::list({"speedTransport", "icon_speed", speedOf(first) + " " + tr("kmh")}));
    states.push(Value::list({"workloadTransport", "icon_weight2", loadOf(first)}));
  }
  if (goods["exp"]) states.push(smallState("exp", "image/interface/icon/xp1.png", "+" + goods["exp"].str()));
  return states;
}

}  // namespace

void describeGoods(Value goods) {
  const Value item = main::itemlist->table[goods["item"][1]], ally = main::ally->table[goods["ally"][1]];
  // The id comes last so that the card has a name even when no words are found.
  goods.set("name", firstOf({goods["name"], wordsAt(goods["nameId"]), item["name"], ally["name"],
                             goods["id"].str()}));
  // A picture set in the record is kept. Otherwise the item's is tried, then the lootbox's, then
  // the ally's first one.
  if (!goods["image"] && !goods["imageFile"])
    goods.set("image", firstOf({item["image"], main::shop->lootbox.table[goods["lootbox"][1]]["image"],
                                ally.get("imageList", 1, "image")}));
  goods.set("text", textOf(goods, item, ally));
  if (Value tape = goods["tape"]; tape["textId"]) tape.set("text", wordsAt(tape["textId"]));
  goods.set("stateList", statesOf(goods, item));
}

}  // namespace vastel
