/*
 * Turns the gifts in an action's record into goods, and lays out the same gifts for the event
 * card. give(), giveRandom() and giveItemsLoss() work out a count for each row and pass it to
 * hand(), which puts the pieces in the inventory or on the ground and notes them in deed.response
 * under "give". openChest() leaves both to the chest and passes it the response. The show
 * functions change nothing that the survivor owns; they only fill a card or announce a list of
 * gifts.
 */
#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "base/presentation.h"
#include "rules/craft/deed.h"
#include "rules/explore/loot/chest.h"
#include "rules/items/amount.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"

// What an action gives.
namespace vastel::action {

namespace {

// Bounds on the loops below, so that a huge number of runs stays cheap.
constexpr double kMostDraws = 1000, kMostChests = 100, kMostWorn = 50;

// How many of a row's pieces come of so many runs. The share that perks add comes whole, or by chance.
double drawCount(const Deed& deed, const Value& row, double runs) {
  // The lucky share of the draws scales the runs: 2.5 runs make 3 draws, and if 2 are lucky, 2.5 *
  // 2 / 3 = 1.67 runs remain, so a row of 3 gives 5.
  if (const Value& likely = row["chance"]) {
    const double draws = std::min(std::ceil(runs), kMostDraws);
    double lucky = 0;
    for (int draw = 0; draw < draws; ++draw) lucky += chance::rules.chance(likely.number());
    runs *= lucky / draws;
  }
  const auto whole = [&](const Value& each) {
    return static_cast<int64_t>(math2::round(each.number(1) * runs));
  };
  const Value& each = row[2];
  const auto count =
      static_cast<double>(each.isTable() ? chance::rules.draw(whole(each[1]), whole(each[2])) : whole(each));
  if (!deed.record["isPerkEffect"]) return count;
  const double more =
      count * main::calculate->getItemValueAll(main::itemlist->get(row[1]), "craftItemQuantity");
  if (more == 0) return count;
  // For 3 pieces and a bonus of 0.5, more is 1.5: one extra for certain and another at even odds.
  // With a negative bonus the max still leaves one piece of a count that had one.
  return std::max(count + std::floor(more) + chance::rules.chance(more - std::floor(more)),
                  std::min(count, 1.0));
}

void hand(Deed& deed, Key id, double count, double wear, bool isToDrop) {
  const Value& item = main::itemlist->get(id);
  // The negated comparison refuses NaN as well as counts below one.
  if (!(count >= 1) || (!item && !Inventory::isMoney(id))) return;
  Value others = Value::table();
  // One piece's wear travels in .depreciation, so 3 worn pieces need two more entries here.
  if (wear > 0 && item["singleDepreciation"])
    while (others.length() + 1 < std::min(count, kMostWorn)) others.push(wear);
  // Quest items go to the inventory even when the action drops its gifts.
  main::inventory->give(
      {.id = id, .quantity = count, .depreciation = wear, .depList = others, .notCheck = true},
      isToDrop && !checkTag(item, "category_quest"));
  deed.response.sub("give").push(Value::list({id, count, wear}));
}

}  // namespace

void give(Deed& deed, const Value& rows) {
  double kept = deed.record["isKeepWear"] ? deed.spentWear : 0;
  // The exchange empties kept at the first row, so no later row inherits the wear of what was
  // spent.
  for (const Value& row : rows.items())
    hand(deed, row[1], drawCount(deed, row, deed.runs), row[3].number(std::exchange(kept, 0)),
         deed.isToDrop());
}

void giveRandom(Deed& deed, const Value& rows) {
  double total = 0;
  for (const Value& row : rows.items()) total += row["weight"].number(1);
  for (int draw = 0; draw < std::min(deed.runs, kMostDraws); ++draw) {
    // With weights 1 and 3, a share of 0.5 starts at 2; the first row leaves 1, the second goes
    // below zero and is picked.
    double left = chance::rules.share() * total;
    for (const Value& row : rows.items()) {
      if ((left -= row["weight"].number(1)) >= 0) continue;
      hand(deed, row[1], drawCount(deed, row, 1), row[3].number(), deed.isToDrop());
      break;
    }
  }
}

void giveItemsLoss(Deed& deed, const Value& limits) {
  const Value lost = main::character->get("itemListLoss");
  // This is the fallback for a missing limitCount: 5 lost rows at 0.5 make ceil(2.5) = 3.
  const double share = std::ceil(lost.length() * limits["limitPercent"].number(1));
  for (double left = limits["limitCount"].number(share); left >= 1 && lost.length() > 0; --left) {
    const Value row = lost.tableOrNull()->removeAt(1);
    hand(deed, row[1], row[2].number(), 0, true);
  }
}

void openChest(Deed& deed, const Value& chestId) {
  for (int run = 0; run < std::min(deed.runs, kMostChests); ++run)
    main::chest->run({.id = chestId, .isSeed = true, .toDrop = deed.isToDrop(), .response = deed.response});
}

void showGifts(const Deed& deed, const Value& rows, EventCard& card) {
  for (const Value& row : rows.items()) {
    const auto all = [&](const Value& each) { return math2::round(each.number(1) * deed.runs); };
    // A range stays a range, scaled at both ends: {1, 3} over 2 runs shows as 2-6. The row is
    // copied below so that the record keeps its counts for one run.
    const Value count = row[2].isTable() ? Value::list({all(row[2][1]), all(row[2][2])}) : Value(all(row[2]));
    card.give.push(row.copy().set(2, count).set("isGive", true));
    card.giveText += (card.giveText.empty() ? " - " : "\n - ") +
                     getCountedName(row[1], (count.isTable() ? count[1] : count).number()) +
                     (count.isTable() ? "-" + getAmountText(row[1], count[2].number(), HUGE_VAL) : "");
  }
}

void showSurprise(const Deed&, const Value&, EventCard& card) {
  card.give.push(Value::list({"random_item", 1}).set("isGive", true));
}

}  // namespace vastel::action

void vastel::Craft::showGifts(const CraftOptions& options, const Value& gifts) const {
  const Value event = getEvent(options);
  // The event's own setting wins over the caller's; with neither, nothing is announced.
  const Key how = event["showGive"] ? Key(event["showGive"]) : options.showGive;
  if (how.isNone()) return;
  for (const Value& gift : gifts.items()) {
    if (how == Key("card")) {
      main::animation->addItem(gift);
      continue;
    }
    const Value& color = main::itemlist->getRankColor(main::itemlist->get(gift[1]))["text"];
    main::animation->run(Value::record({{"id", "item_warning"},
                                        {"text", "+ " + getCountedName(gift[1], gift[2].number())},
                                        {"isAdd", true},
                                        {"color", color}}));
  }
}
