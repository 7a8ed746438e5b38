/*
 * Breaks worn stacks and brings loaded ones back within the rules, in the backpack and on the
 * ground. checkAll limits the wear, gives worn-out stacks to breakInfo and then sweeps out the
 * emptied ones. breakInfo takes the pieces away, adds what they leave behind and brings equipment,
 * light and travel up to date. verifyAll instead rebuilds the lists, merging stacks of one item.
 * Stacks are changed in place, so the matrices are cleared once a list has lost or merged some.
 */
#include <algorithm>
#include <cmath>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/text.h"
#include "items/equipment.h"
#include "items/inventory.h"
#include "items/itemlist.h"
#include "items/stacks.h"
#include "storage/cache.h"
#include "world/character.h"
#include "world/location.h"
#include "world/soon.h"

// What happens to stacks by themselves: they wear out, run out, and come damaged out of old saves.
namespace vastel {

using stacks::kBackpack;

namespace {

constexpr double kWornOut = 100;
constexpr double kMostPieces = 1e9;  // of one stack that can be honest

// A charge item stays in its stack even at full wear. The quantity is asked too, so that a stack
// already emptied but not yet swept out doesn't break again.
bool isWornOut(const Value& info) {
  const Value& item = main::itemlist->get(info[1]);
  return item && !item["isChargeItem"] && Inventory::getInfoDepreciation(info).number() >= kWornOut &&
         Inventory::getInfoQuantity(info) >= 1;
}

void limitWear(const Value& info) {
  if (info[4][1].number() > kWornOut) Value(info[4]).set(1, kWornOut);
}

bool isEmpty(const Value& info) { return Inventory::getInfoQuantity(info) < 1; }

// Takes what is broken out of its stack and answers how many pieces that was.
double takeBroken(Value info, const Value& item) {
  // Without singleDepreciation one wear holds for the whole stack, so 5 pieces go at once and the
  // answer is 5. With it only the first piece goes: 5 pieces with the wear {100, 40} become 4 with
  // {40}, and the answer is 1.
  const double held = Inventory::getInfoQuantity(info);
  if (!item["singleDepreciation"]) {
    Inventory::setInfoQuantity(info, 0);
    return held;
  }
  Value wear = info.sub(4);
  if (wear.length() > 0) wear.tableOrNull()->removeAt(1);
  // The wear list is never left empty; a single 0 stands for a stack without worn pieces.
  if (wear.length() == 0) wear.push(0);
  Inventory::setInfoQuantity(info, held - 1);
  return 1;
}

void tellBroken(const Value& item, const Value& action, double pieces) {
  for (const Key silent : {Key("drink"), Key("category_quest"), Key("wolf")})
    if (item["tagTable"][silent]) return;
  // The item's own word for breaking goes before the general one.
  const std::string what = action["name"] ? action["name"].str() : tr("brokenItem");
  main::animation->run(Value::record(
      {{"id", "item_warning"}, {"text", what + ": " + item["name"].str() + " x" + Value(pieces).str()}}));
}

// Light and travel end with what they came from.
void noteBroken(const Value& item) {
  if (item["tagTable"]["light"]) {
    main::cache->edit("isBrokenLight", true);
    main::cache->edit("brokenLight", item["id"]);
  }
  if (!item["tagTable"]["transport_tag"]) return;
  main::cache->edit("isStopMove", true);
  main::character->updateWorkload();
  main::character->updateSpeed();
}

}  // namespace

void Inventory::breakInfo(const Value& info, bool notWarning) {
  const Value& item = main::itemlist->get(info[1]);
  if (!item || isEmpty(info)) return;
  const Key id = item["id"];
  // Asked before the pieces are taken, because afterwards the stack may be empty.
  const bool wasWorn = main::equipment->checkWear(id);
  const double pieces = takeBroken(info, item);
  const Value& action = item["events"]["broke"];
  Key remains;
  // The first gift is remembered as what may be worn in place of the broken item. Gifts are given
  // for each broken piece: 3 pieces with a gift of 2 add 6.
  for (const Value& gift : action["give"].items()) {
    if (remains.isNone()) remains = gift[1];
    add({.id = gift[1],
         .quantity = gift[2].number(1) * pieces,
         .depreciation = gift[3].number(),
         .notCheck = true});
  }
  // As long as another piece of the item is held, the equipment stays as it is.
  if (wasWorn && getItemCount(id) < 1) {
    main::equipment->checkAll();
    if (checkTag(main::itemlist->get(remains), "wear")) main::equipment->wear(remains);
  }
  noteBroken(item);
  if (!notWarning) tellBroken(item, action, pieces);
}

// Each stack is looked at once per call, so a stack worn by the piece loses at most one piece each
// time. Without a backpack list the ground isn't checked either.
void Inventory::checkAll(bool notWarning) {
  const Value backpack = stacks::listOf(kBackpack);
  if (!backpack) return;
  const auto breakAll = [&](const Value& list) {
    for (const Value& info : list.items()) {
      limitWear(info);
      if (isWornOut(info)) breakInfo(info, notWarning);
    }
  };
  breakAll(backpack);
  // Emptied stacks stay in the list during the walk and leave it only here.
  if (stacks::removeIf(backpack, isEmpty)) clearMatrix();

  const Key place = stacks::here();
  const Value ground = place.isNone() ? Value() : stacks::listOf(place);
  if (!ground) return;
  breakAll(ground);
  if (stacks::removeIf(ground, isEmpty)) clearMatrixDrop();
  if (ground.length() > 0) return;
  clearMatrixDrop();
  // The entry of a place with nothing left on it goes first, so that the camp and location checks
  // after it find the place already cleared.
  main::character->edit({"droplist", place}, {});
  main::location->verifyCampAll();
  main::character->whereIAm();
}

namespace {

// The wear of a stack as the rules leave it: one number, or one for each worn piece.
Value honestWear(const Value& wear, double quantity, bool isByPiece) {
  // For 2 pieces, {0, 120, 30} is limited to {0, 100, 30}. By piece the zero is dropped and the
  // rest sorted, which gives {100, 30}; otherwise only the first number counts, which gives {0}.
  // Numbers that aren't finite are dropped before the clamp, which couldn't put NaN in range.
  std::vector<double> worn;
  for (const Value& piece : wear.items())
    if (std::isfinite(piece.number())) worn.push_back(std::clamp(piece.number(), 0.0, kWornOut));
  if (isByPiece) {
    std::erase(worn, 0.0);
    // The greatest wear comes first, since isWornOut, limitWear and takeBroken go by the first
    // entry.
    std::sort(worn.rbegin(), worn.rend());
  }
  const double most = isByPiece ? quantity : 1;
  Value honest = Value::table();
  for (const double piece : worn)
    if (honest.length() < most) honest.push(piece);
  if (honest.length() == 0) honest.push(0);
  return honest;
}

// Brings the stacks of a list within their limits, one for each item. What this version doesn't know stays.
void verifyList(Value list) {
  Value known = Value::table();
  std::vector<Value> unknown;
  for (const Value& info : list.items()) {
    if (!info.isTable() || Key(info[1]).isNone() || isEmpty(info)) continue;
    const Value& item = main::itemlist->get(info[1]);
    if (!item) {
      unknown.push_back(info);
      continue;
    }
    // Empty stacks were passed over above, so rounding down leaves at least one piece: 2.7 becomes
    // 2.
    const double quantity = std::min(std::floor(Inventory::getInfoQuantity(info)), kMostPieces);
    const bool isByPiece = static_cast<bool>(item["singleDepreciation"]);
    const Value honest = Inventory::newInfo(info[1], quantity, honestWear(info[4], quantity, isByPiece));
    // A later stack of the same item is poured into the first, which keeps one stack for each id.
    if (const Value first = known[info[1]])
      stacks::pour(honest, first, quantity);
    else
      known.set(info[1], honest);
  }
  // Cleared only now that every stack has been read, and refilled in place so that it remains the
  // same table.
  list.tableOrNull()->clear();
  for (const auto& [id, info] : known) list.push(info);
  for (const Value& info : unknown) list.push(info);
}

}  // namespace

void Inventory::verifyAll() {
  verifyList(stacks::makeListOf(kBackpack));
  Value ground = main::character->get("droplist");
  // The walk goes over a copy because entries that aren't tables are taken out of the original on
  // the way.
  for (const auto& [place, list] : ground.copy()) {
    if (list.isTable())
      verifyList(ground[place]);
    else
      ground.set(place, {});
  }
  clearMatrix();
  clearMatrixDrop();
}

}  // namespace vastel
