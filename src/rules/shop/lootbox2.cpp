/*
 * Sells boxes that give one reward each, drawn by mass, with guarantees for groups that stay away
 * too long. A purchase pays, finds or makes the box's progress in the character, seeds a generator
 * from it, draws and gives the reward, then saves and reports. The progress holds the number of
 * openings and, for each guaranteed group, the boxes since it was last met. The trials share the
 * draw but skip payment, seed and saving, and they change the real inventory and progress.
 */
#include "rules/shop/lootbox2.h"

#include <algorithm>

#include "base/content.h"
#include "base/converter.h"
#include "base/helpers.h"
#include "base/json.h"
#include "base/start_action.h"
#include "engine/log.h"
#include "rules/account/analytics.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/allies/ally.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/shop/ledger.h"
#include "rules/survivor/character.h"

namespace vastel {

namespace {

constexpr Key kProgress = "lootboxList";

// The slot has to be made before the next action can fill it.
const StartAction lootbox2Made("40%", "lootbox2", [](StartPause) { main::lootbox2.make(); });
const StartAction lootbox2Filled("44%", "lootbox2.initAll", [](StartPause) { main::lootbox2->initAll(); });

double massOf(const Value& itemData) { return itemData["mass"].number(1); }
// A group without a priority of its own counts as 1, and so does a reward without a group.
double priorityOf(const Value& box, Key groupId) { return box["groupPriorityTable"][groupId].number(1); }

Value drawByMass(const std::vector<Value>& rewards, Random& random) {
  Value weights = Value::table();
  for (const Value& reward : rewards) weights.push(massOf(reward));
  // The position counts from 1, and 0 means that nothing could be drawn. Masses 1 and 3 are drawn
  // one time and three times in four.
  const int at = math2::getSelectMassList(weights, static_cast<int64_t>(sum2(weights)), random);
  return at == 0 ? Value() : rewards[at - 1];
}

std::string trialLine(int number, const Value& reward) {
  return std::to_string(number) + " group_id " + converter::spaceToText(reward["groupId"].str(), 8) +
         " try_count " + reward["countTryGroup"].str() + " item_id " + reward["id"].str() + " _x" +
         reward["quantity"].str() + (reward["isReplaceItem"] ? " " + toJson(reward["replaceItemInfo"]) : "");
}

}  // namespace

void WeightedLootboxes::initAll() { initList(joinedContent("shop/lootbox2_list")); }

Value WeightedLootboxes::init(Value record) {
  double total = 0;
  // The whole sum is needed before the first share can be set: mass 3 of a total of 12 gives 0.25.
  // `chanceText` is that plain number, not a formatted text.
  for (const Value& itemData : record["itemList"].items()) total += massOf(itemData);
  for (Value itemData : record["itemList"].items()) itemData.set("chanceText", massOf(itemData) / total);
  return Registry::init(record);
}

// --- Progress ---

Value WeightedLootboxes::getLootboxInfo(const Value& box) const {
  return main::character->getObjFromList(kProgress, box["id"]).value;
}

Value WeightedLootboxes::newInfoObj(const Value& box) const {
  return Value::record({{"id", box["id"]}, {"objId", box["id"]}, {"groupTable", Value::table()}});
}

void WeightedLootboxes::removeObjInfo(const Value& box) const {
  main::character->removeObjFromList(kProgress, box["id"]);
}

Value WeightedLootboxes::progressOn(const Value& box) const {
  // Inserted and then read back, so that callers edit the record kept in the character and not a
  // loose one.
  if (!getLootboxInfo(box)) main::character->edit(kProgress, newInfoObj(box), "insert");
  return getLootboxInfo(box);
}

void WeightedLootboxes::addRandomSeed(Value info) const {
  // Drawn once for a character and then kept; it is the part of the seed that tells one survivor
  // from another.
  if (!main::character->get("defaultValue", "lootbox2"))
    main::character->edit({"defaultValue", "lootbox2"}, chance::rules.draw(10, 10000));
  info.edit({"countOpen"}, 1, "+");
}

uint64_t WeightedLootboxes::getRandomSeed(const Value& box, const Value& info) const {
  // With 500 drawn for the character, objNum 3 and the second opening, the seed is 500 + 9 + 8 =
  // 517. The same progress gives the same seed, so going back to an earlier save doesn't change
  // the draw by itself.
  const uint64_t number = box["objNum"].whole(), opened = info["countOpen"].whole();
  return main::character->get("defaultValue", "lootbox2").whole() + number * number +
         opened * opened * opened;
}

// --- Rewards ---

bool WeightedLootboxes::checkHaveItemData(const Value& itemData) const {
  const auto isHeld = [](const Value& itemId) { return main::inventory->getEveryWhereItemCount(itemId) > 0; };
  const auto hasJoined = [](const Value& allyId) {
    return static_cast<bool>(main::ally->getObjInfo(allyId));
  };
  // Only an `isOnlyOne` reward can count as held, through any item or ally of its ignore lists.
  // Other rewards stay new however many the survivor has.
  return itemData["isOnlyOne"] && (std::ranges::any_of(itemData["ignoreItemList"].items(), isHeld) ||
                                   std::ranges::any_of(itemData["ignoreAllyList"].items(), hasJoined));
}

bool WeightedLootboxes::checkItemData(const Value& itemData, const RewardFilter& filter) const {
  // Each part of the filter that is left unset lets everything through, so an empty filter accepts
  // the whole list.
  return (filter.groupId.isNone() || Key(itemData["groupId"]) == filter.groupId) &&
         (!filter.isOnlyOne || itemData["isOnlyOne"]) && !(filter.notHaveItem && checkHaveItemData(itemData));
}

std::vector<Value> WeightedLootboxes::getItemDataList(const Value& box, const RewardFilter& filter) const {
  std::vector<Value> rewards;
  // The copies take the marks of one draw, such as isLuck or isGuarant, while the box keeps its
  // own entries clean.
  for (const Value& itemData : box["itemList"].items())
    if (checkItemData(itemData, filter))
      rewards.push_back(itemData.copy().set("isHaveItem", checkHaveItemData(itemData)));
  return rewards;
}

bool WeightedLootboxes::checkReceiveFullReward(const Value& box) const {
  // Only `isOnlyOne` rewards are asked for, so a box without them is full from the start.
  return getItemDataList(box, {.isOnlyOne = true, .notHaveItem = true}).empty();
}

// --- The draw ---

// Of the groups whose guarantee is due and that have something new to give, that of the highest priority.
Key WeightedLootboxes::dueGroup(const Value& box, const Value& info) const {
  Key due;
  // The box about to be opened is counted: a threshold of 10 is due after 9 boxes without the
  // group. The comparison is strict, so of two equal priorities the one met first stays. While
  // nothing is due yet the rival counts as 1, so a group needs more than 1 to be taken at all.
  for (const auto& [groupId, threshold] : box["groupGuarantTable"])
    if (threshold.number() <= info["groupTable"][groupId].number() + 1 &&
        priorityOf(box, groupId) > priorityOf(box, due) &&
        !getItemDataList(box, {.groupId = groupId, .notHaveItem = true}).empty())
      due = groupId;
  return due;
}

Value WeightedLootboxes::getRewardItemData(const Value& box, const Value& info, Random& random) const {
  // Luck draws from the full list, rewards already held included. The guarantee steps in
  // afterwards, and only if its group ranks above that of the lucky reward.
  Value reward = drawByMass(getItemDataList(box), random);
  if (!reward) return {};
  reward.set("isLuck", true);
  if (const Key due = dueGroup(box, info);
      !due.isNone() && priorityOf(box, due) > priorityOf(box, reward["groupId"])) {
    // Within the due group the one-time rewards that are still missing go first; the rest of what
    // is new comes only when none of them is left.
    std::vector<Value> forced =
        getItemDataList(box, {.groupId = due, .isOnlyOne = true, .notHaveItem = true});
    if (forced.empty()) forced = getItemDataList(box, {.groupId = due, .notHaveItem = true});
    if (Value guaranteed = drawByMass(forced, random)) reward = guaranteed.set("isGuarant", true);
  }
  // Taken before drawAndGive moves the counters, so it tells how many boxes had gone by without
  // the group before this one.
  if (reward["groupId"]) reward.set("countTryGroup", info["groupTable"][reward["groupId"]].number());
  return reward;
}

// Luck doesn't use up a guarantee.
Value WeightedLootboxes::drawAndGive(const Value& box, Value info, Random& random) const {
  Value reward = getRewardItemData(box, info, random), counters = info.sub("groupTable");
  if (!reward) return {};
  info.edit({"countBuy"}, 1, "+");
  for (const auto& [groupId, threshold] : box["groupGuarantTable"]) {
    // Only a reward marked isGuarant clears its group's counter. With counters at 9 and 4, a
    // guaranteed reward from the first group leaves none and 5; a lucky one leaves 10 and 5.
    const bool isMet = reward["isGuarant"] && Key(reward["groupId"]) == groupId;
    counters.set(groupId, isMet ? Value() : Value(counters[groupId].number() + 1));
  }
  // isHaveItem was set when the list was built, before this gift, so a first copy is not taken for
  // a second. A held reward without a replacement is given again as it is.
  if (reward["isHaveItem"] && reward["replaceItemInfo"]) reward.set("isReplaceItem", true);
  const Value gift = reward["isReplaceItem"] ? reward["replaceItemInfo"]
                                             : Value::list({reward["id"], reward["quantity"].number(1)});
  main::inventory->addItemInfo(gift);
  return reward;
}

// --- Buying ---

Access WeightedLootboxes::checkBuy(const Value& box, const Value& buyEventObj) const {
  const Value payment = buyEventObj ? buyEventObj : getBuyEventObj(box);
  return box && payment ? main::craft->check({.event = payment}) : Access{false, ""};
}

Value WeightedLootboxes::buy(const Value& box, const Value& buyEventObj) {
  const Value payment = buyEventObj ? buyEventObj : getBuyEventObj(box);
  // Paying comes first: when it fails, neither the progress nor the seed has changed.
  if (!box || (payment && !main::craft->run({.event = payment}))) return {};
  const Value info = progressOn(box);
  // Raises countOpen before the seed is read; the other way round, the first opening would be
  // seeded with 0 instead of 1.
  addRandomSeed(info);
  Random random(getRandomSeed(box, info));
  const Value reward = drawAndGive(box, info, random);
  // Payment, progress and reward go to the disk together, ahead of the server and the trackers.
  ledger::saveDeal();
  main::server->saveSlot();
  main::analytics->shopBuyLootbox2(box, payment, reward);
  main::myTracker->logGamePurchase(box["id"]);
  main::appsflyer->logGamePurchase(box["id"]);
  return reward;
}

// --- Trials ---

void WeightedLootboxes::removeItemAll(const Value& box) const {
  // Takes away the reward and also everything on its ignore lists, since one of those left behind
  // would still make it count as held.
  for (const Value& itemData : box["itemList"].items()) {
    main::inventory->removeItem(itemData["id"]);
    for (const Value& itemId : itemData["ignoreItemList"].items()) main::inventory->removeItem(itemId);
    for (const Value& allyId : itemData["ignoreAllyList"].items()) main::ally->removeObjInfo(allyId);
  }
}

void WeightedLootboxes::tryBuyObj(const Value& box, const BoxTrial& trial) {
  if (!box) return;
  if (!trial.notRemoveInfo) {
    removeObjInfo(box);
    removeItemAll(box);
  }
  Value drawn = Value::table(), replaced = Value::table();
  for (int number = 1; number <= trial.quantity; ++number) {
    // Draws from the common generator and not from the box's seed, so countOpen stays as it was.
    // The progress is made again here if it was removed above.
    const Value reward = drawAndGive(box, progressOn(box), chance::rules);
    const Key group = reward["groupId"] ? Key(reward["groupId"]) : Key("notGroup");
    drawn.edit({group}, 1, "+");
    if (reward["isReplaceItem"]) replaced.edit({group}, 1, "+");
    if (trial.isPrint) engine::log(trialLine(number, reward));
  }
  if (!trial.isPrint) return;
  engine::log("> item_group_table " + toJson(drawn));
  engine::log("> item_replace_table " + toJson(replaced));
}

Value WeightedLootboxes::tryBuyObjFull(const Value& box) {
  constexpr int kMostDraws = 100000;
  if (!box) return {};
  removeObjInfo(box);
  removeItemAll(box);
  int count = 0;
  // notRemoveInfo keeps counters and items from one draw to the next; without it the box would
  // start over each time and might never fill up. The cap ends the loop when some reward can't be
  // reached.
  for (; count < kMostDraws && !checkReceiveFullReward(box); ++count) tryBuyObj(box, {.notRemoveInfo = true});
  const Value payments = getBuyEventObjList(box);
  // Turns the price of one box into that of the whole run: 5 of a currency over 40 draws becomes
  // 200.
  for (const Value& payment : payments.items())
    for (Value price : payment["needEventCurrency"].items()) price.set(2, price[2].number() * count);
  return Value::record({{"id", box["id"]}, {"count", count}, {"buyEventList", payments}});
}

}  // namespace vastel
