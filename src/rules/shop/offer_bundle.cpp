/*
 * Finds the player's price tier and puts together a bundle whose worth suits it. newGenerateObj
 * asks getGenerateItemList for the goods, which walks the categories in their configured order
 * with one shrinking budget, in cents of worth rather than of price. Each category gives a Share
 * of entries {item, quantity, cents}, and caps fill up what is left. The discount shown is then
 * worked out from the worth actually reached.
 */
#include "rules/shop/offer_bundle.h"

#include <algorithm>
#include <cmath>
#include <map>

#include "base/helpers.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"

namespace vastel {

namespace {

constexpr double kLeastDiscount = 25, kMostDiscount = 90;

// To the next multiple of the step: 1234 with a step of 500 gives 1500.
double upTo(double step, double value) { return math2::roundUp(value / step) * step; }

// A category names an item alone, or with its quantity.
Value itemOf(const Value& entry) { return entry.isTable() ? entry[1] : entry; }

std::vector<Value> fromLast(const Value& category) {
  // Entries at the end of a category are tried first, so the order in the content is a ranking
  // from last to first. The category itself stays as it is.
  std::vector<Value> entries = category["itemList"].items();
  std::reverse(entries.begin(), entries.end());
  return entries;
}

}  // namespace

bool checkOfferLevel(const Value& level) {
  const double reached = std::max(main::level->getHeroValue("levelMax"), 1.0);
  // A table is a range and a number the least level. No condition passes, and a hero without a
  // level counts as level 1.
  return !level || math2::operateComparison(reached, level, level.isTable() ? "range" : ">=");
}

Value OfferTiers::getObjByInappId(const Value& inappId) const {
  for (const auto& [key, tier] : table)
    if (tier["inappId"] == inappId) return tier;
  return {};
}

Value OfferTiers::getCurrent() const {
  if (const Value& tier = table[main::character->get("offerTierId")]) return tier;
  const std::vector<Value> byPrice = getObjList(Value::record({{"sortId", "cents"}}));
  return byPrice.empty() ? Value() : byPrice.front();
}

std::vector<Value> OfferTiers::getNextObjList(const Value& tier) const {
  std::vector<Value> chain;
  // The chain begins with the tier itself and stops at one it already holds, so tiers that point
  // at each other cannot loop: A, B, A gives A and B.
  for (Value next = tier; next && std::find(chain.begin(), chain.end(), next) == chain.end();
       next = Value(table[next["tierNext"]]))
    chain.push_back(next);
  return chain;
}

bool OfferItems::checkItem(const Value& itemId, const Value& tier) const {
  const Value &record = table[itemId], &grade = main::itemlist->get(itemId, "level");
  if (!record || !checkOfferLevel(record["level"])) return false;
  // Equipment is left out once the character has reached its grade: at 3, an item of grade 3 is
  // refused and one of grade 4 passes.
  if (grade[1] && main::character->get("equipLevelTable", grade[1]).number() >= grade[2].number(1))
    return false;
  return !tier["cents"] || tier["cents"].number() >= record["minOfferCents"].number();
}

OfferItems::Share OfferItems::getOfferEquipList(const Value& tier, const Value& category,
                                                double budget) const {
  for (const Value& entry : fromLast(category)) {
    const Value id = itemOf(entry), record = table[id];
    const double quantity = entry[2].number(1), cents = record["cents"].number() * quantity;
    // The whole remaining budget may go into this one piece; the first that is allowed and fits is
    // taken. Its extra item is added without lowering the budget.
    if (!checkItem(id, tier) || cents > budget) continue;
    Share share{Value::list({Value::list({id, quantity, cents})}), cents};
    if (record["itemExtra"]) share.entries.push(record["itemExtra"].copy());
    return share;
  }
  return {};
}

// Of {item, {least, most}, step}: as many steps as the budget pays for.
Value OfferItems::fillAmount(const Value& entry, double budget) const {
  const double unit = get(itemOf(entry), "cents").number();
  double quantity = entry[2].number(1);
  if (entry[2].isTable()) {
    const double least = entry.get(2, 1).number(), most = entry.get(2, 2).number(), step = entry[3].number(1);
    // With {5, 50}, a step of 5, a unit of 2 cents and a budget of 45, three steps fit, which
    // makes 20. From a least of 1 the steps stand alone, giving 20 rather than 21 for steps of 10.
    // The least is given even when the budget is too small for it.
    const double steps = std::max(std::floor((budget - least * unit) / (step * unit)), 0.0);
    quantity = std::min(least == 1 && steps > 0 ? steps * step : least + steps * step, most);
  }
  return Value::list({itemOf(entry), quantity, upTo(1, quantity * unit)});
}

OfferItems::Share OfferItems::getOfferItemList(const Value& tier, const Value& category, double budget,
                                               int limit) const {
  std::vector<Value> entries = fromLast(category);
  std::erase_if(entries, [&](const Value& entry) { return !checkItem(itemOf(entry), tier); });
  if (category["isRandom"]) chance::rules.shuffle(entries);
  Share share;
  for (const Value& entry : entries) {
    if (share.entries.length() >= limit) break;
    // Each entry gets an equal part, 100 of 300 cents for a limit of 3. What a short list doesn't
    // use stays in the budget.
    const Value amount = fillAmount(entry, budget / limit);
    share.entries.push(amount);
    share.cents += amount[3].number();
  }
  return share;
}

Value OfferItems::getOfferCaps(double budget) const {
  const Value& rule = config_["generateCapsInfo"];
  const double unit = get(rule[1], "cents").number(1), least = rule[2].number();
  // Whatever is left buys caps, never fewer than the least. With a unit of 1, a least of 100, a
  // step of 50 and 870 cents, this gives 900, which the lines below lift to 1000.
  double quantity = least + upTo(rule[3].number(), std::max(budget / unit - least, 0.0));
  quantity = upTo(quantity > 1000 ? 500 : quantity > 100 ? 10 : 1, quantity);
  if (quantity >= 900) quantity = std::max(quantity, 1000.0);
  return Value::list({rule[1], quantity, upTo(1, quantity * unit)});
}

Value OfferItems::getGenerateItemList(const Value& tier) const {
  // The worth that makes the price look right: 500 cents at a discount of 50 need goods for 1000.
  // The tier's discount must stay below 100.
  double budget = tier["cents"].number() / (1 - tier["discount"].number() / 100);
  Value bundle = Value::table();
  std::map<Key, int> inGroup;
  bool hasEquipment = false;
  for (const Value& name : config_["generateOrderList"].items()) {
    const Value& category = config_.get("generateItemTable", name);
    const Key group = category["limitId"];
    const Value& groupLimit = tier["limit"][group];
    // A category whose group has a limit in the tier counts against that alone; the others share
    // `itemLimit` with all that is in the bundle so far.
    const int room =
        groupLimit ? groupLimit.whole() - inGroup[group] : tier["itemLimit"].whole() - bundle.length();
    if (room <= 0) continue;
    const bool isOther = static_cast<bool>(category["isOther"]);
    const Share share =
        isOther ? getOfferItemList(tier, category, budget, room) : getOfferEquipList(tier, category, budget);
    if (share.entries.length() == 0) continue;
    budget -= share.cents;
    combine2(bundle, {share.entries});
    inGroup[group] += isOther ? share.entries.length() : 1;
    hasEquipment |= !isOther;
  }
  // Without a piece of equipment there is no offer at all. Caps come last, outside the limits, and
  // a budget that has fallen below zero still gives their least.
  return hasEquipment ? bundle.push(getOfferCaps(budget)) : Value::table();
}

Value OfferItems::newGenerateObj(const Value& tier) const {
  const Value bundle = getGenerateItemList(tier);
  if (bundle.length() == 0) return {};
  double worth = 0;
  for (const Value& entry : bundle.items()) worth += entry[3].number();
  // A price of 500 for a worth of 1200 is 58.3 percent off, shown as 55 after rounding down to a
  // multiple of 5 and kept within 25 to 90.
  const double discount = 100 - 100 * tier["cents"].number() / worth;
  return Value::record(
      {{"id", tier["id"]},
       {"tierId", tier["id"]},
       {"isGenerate", true},
       {"itemList", bundle},
       {"discount", math2::limit(std::floor(discount / 5) * 5, kLeastDiscount, kMostDiscount)},
       {"duration", tier["duration"]},
       {"cents", tier["cents"]},
       {"centsAll", worth}});
}

}  // namespace vastel
