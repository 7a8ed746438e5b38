/*
 * Holds the boxes a survivor owns as counts and turns them into prizes. Both ways of opening first
 * take the boxes away, then draw groups, draw one prize from each and put it into the inventory.
 * Groups either drop independently of each other or, for `onlyOne` boxes opened at once, exactly
 * one is chosen by weight, with counters of misses behind its guarantees.
 */
#include "rules/shop/lootbox.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "rules/items/inventory.h"
#include "rules/shop/ledger.h"
#include "rules/survivor/character.h"

namespace vastel {

namespace {

constexpr Key kHeld = "lootboxTable", kMisses = "lootboxRankTable";
constexpr double kGrain = 1000;  // chances are drawn in thousandths

// A chance of 0.25 weighs 250. One below 0.0005 rounds to 0 and never drops.
double weightOf(const Value& group) { return math2::round(group["chance"].number() * kGrain); }

Value weightsOf(const Value& box) {
  Value weights = Value::table();
  for (const Value& group : box["itemList"].items()) weights.push(weightOf(group));
  return weights;
}

// The numbers of the groups that drop from one box.
std::vector<int> droppedGroups(const Value& box) {
  std::vector<int> groups;
  // Each group has its own draw from 1 to 1000, so a box can bring several prizes or none.
  for (int at = 1; at <= box["itemList"].length(); ++at)
    if (chance::rules.draw(kGrain) <= weightOf(box["itemList"][at])) groups.push_back(at);
  return groups;
}

Value prizeOf(const Value& box, int group) {
  const Value& prizes = box["itemList"][group];
  // All prizes of a group are equally likely. The copy lets the caller add `rank` without changing
  // the box.
  return prizes[chance::rules.draw(prizes.length())].copy();
}

}  // namespace

Lootboxes::Lootboxes() : Registry("shop_lootbox") {
  defaults = Value::record({{"isLootbox", true}, {"imagePath", "image/items/default_image.png"}});
}

void Lootboxes::initAll() { initList(joinedContent("shop/lootbox_list")); }

// The loading sequence asks twice.
Value Lootboxes::init(Value record) {
  return table.has(record["id"]) ? table[record["id"]] : Registry::init(record);
}

int Lootboxes::getQuantity(Key boxId) const { return main::character->get(kHeld)[boxId][2].whole(); }

void Lootboxes::add(Key boxId, int count) {
  const int held = getQuantity(boxId) + count;
  // `count` may be negative. When nothing is left the entry is removed: 2 held and -2 added leaves
  // no entry, not a zero.
  main::character->edit({kHeld, boxId}, held < 1 ? Value() : Value::list({boxId, held}));
}

// As many of them as he holds.
int Lootboxes::take(Key boxId, int count) {
  // Asked for 10 with 3 held, it takes 3. A box that is not in the table can't be taken, so it
  // stays with the survivor.
  const int taken = table.has(boxId) ? std::clamp(count, 0, getQuantity(boxId)) : 0;
  if (taken > 0) add(boxId, -taken);
  return taken;
}

double Lootboxes::getChance(const Value& box, int group) const {
  // Where one group is chosen, its share is of the sum: weights 600 and 300 give 600 / 900, about
  // 0.67. Elsewhere it is 600 / 1000. The floor of 1 keeps a box without weights from dividing by
  // zero.
  const double total = box["onlyOne"] && box["isInstantOpen"] ? sum2(weightsOf(box)) : kGrain;
  return weightOf(box["itemList"][group]) / std::max(total, 1.0);
}

Value Lootboxes::open(Key boxId) {
  if (take(boxId, 1) == 0) return {};
  const Value box = table[boxId];
  Value prizes = Value::table();
  for (const int group : droppedGroups(box)) {
    const Value prize = prizeOf(box, group);
    main::inventory->addItemInfo(prize);
    prizes.set(group, Value::record({{"id", prize[1]}, {"quantity", prize[2]}}));
  }
  // Saved once both the box is gone and the prizes are in, and before the animation, so closing
  // the game during it loses neither.
  ledger::save();
  main::animation->run(
      Value::record({{"id", "lootbox_open"}, {"lootbox_id", boxId}, {"prize_list", prizes}}));
  main::interface->update("shop_lootbox");
  return prizes;
}

// By weight, unless a group has been missed as often as its guarantee allows.
int Lootboxes::chooseGroup(const Value& box) {
  const Value weights = weightsOf(box);
  // The draw answers 0 when it finds nothing; the first group then stands in.
  int chosen = std::max(math2::getSelectMassList(weights, static_cast<int64_t>(sum2(weights))), 1);
  for (int at = 1; at <= weights.length(); ++at) {
    const Value& limit = box["itemList"][at]["guaranteedLimit"];
    if (!limit) continue;
    // Counts this box too: with a limit of 10 and 9 misses noted, the tenth box brings the group
    // and sets its count back to 0.
    const double boxes = main::character->get(kMisses, box["id"], at).number() + 1;
    if (boxes >= limit.number()) chosen = at;
    main::character->edit({kMisses, box["id"], at}, chosen == at ? 0 : boxes);
  }
  return chosen;
}

Value Lootboxes::instantOpen(Key boxId, int count) {
  const int taken = take(boxId, count);
  if (taken == 0) return {};
  const Value box = table[boxId];
  Value prizes = Value::table();
  // Opens what was really taken, which may be fewer than `count`.
  for (int opened = 0; opened < taken; ++opened)
    for (const int group : box["onlyOne"] ? std::vector{chooseGroup(box)} : droppedGroups(box))
      prizes.push(prizeOf(box, group).set("rank", group));
  for (const Value& prize : prizes.items()) main::inventory->addItemInfo(prize);
  main::animation->run(Value::record({{"id", "scroll_lootbox_open"}, {"itemList", prizes}}));
  return prizes;
}

}  // namespace vastel
