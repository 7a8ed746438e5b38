/*
 * Keeps the wear and quantity of item stacks in order. Wear is a list in entry 4 of a stack:
 * piecesOf opens it, the methods work on the single numbers, and honestWear gives the list that is
 * written back. checkAll breaks what has reached 100 and then takes out stacks without a whole
 * piece, while verifyAll rebuilds the lists of the backpack and the ground.
 */
#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/items/stacks.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"

// What happens to stacks by themselves: they wear out, run out, and come damaged out of old saves.
namespace vastel {

using stacks::kBackpack;

namespace {

constexpr double kWornOut = 100;
constexpr double kMostPieces = 1e9;  // of one stack that can be honest

bool isWornOut(const Value& info) {
  const Value& item = main::itemlist->get(info[1]);
  return item && !item["isChargeItem"] && Inventory::getInfoDepreciation(info).number() >= kWornOut &&
         Inventory::getInfoQuantity(info) >= 1;
}

void limitWear(const Value& info) {
  if (info[4][1].number() > kWornOut) Value(info[4]).set(1, kWornOut);
}

bool isEmpty(const Value& info) { return Inventory::getInfoQuantity(info) < 1; }

// The pieces of a stack that have a wear of their own, and one of those that are as new.
std::vector<double> piecesOf(const Value& info) {
  // Five pieces with the wears {40, 10} give {40, 10, 0} for an item with singleDepreciation: the
  // one 0 stands for all three unworn pieces. Without that flag a 0 is added only when nothing is
  // worn.
  std::vector<double> pieces;
  for (const auto& [at, wear] : info[4])
    if (wear.number() > 0) pieces.push_back(wear.number());
  const bool isByPiece = static_cast<bool>(main::itemlist->get(info[1])["singleDepreciation"]);
  if (static_cast<double>(pieces.size()) < (isByPiece ? Inventory::getInfoQuantity(info) : 1))
    pieces.push_back(0);
  return pieces;
}

// The wear of a stack as the rules leave it: one number, or one for each worn piece.
Value honestWear(std::vector<double> worn, double most) {
  // The negated test also drops a wear that is not a number, which would upset the sort.
  std::erase_if(worn, [](double piece) { return !(piece > 0); });
  // The most worn come first, so a list that is too long loses its least worn: {10, 0, 130}
  // becomes {100, 10}, or {100} when `most` is 1.
  std::sort(worn.rbegin(), worn.rend());
  Value honest = Value::table();
  for (const double piece : worn)
    if (honest.length() < most) honest.push(std::min(piece, kWornOut));
  if (honest.length() == 0) honest.push(0);
  return honest;
}

// Three thirds make a whole.
double wornBy(double piece, double wear) {
  // 33.333333 three times makes 99.999999, which is above 99.999 and counts as 100. Negative wear
  // repairs, but not below 0.
  const double sum = piece + wear;
  return sum > kWornOut - 1e-3 ? kWornOut : std::max(math2::round(sum * 1e6) / 1e6, 0.0);
}

}  // namespace

WearChange Inventory::ageInfo(const Value& info, double wear) {
  const double most = main::itemlist->get(info[1])["singleDepreciation"] ? getInfoQuantity(info) : 1;
  std::vector<double> pieces = piecesOf(info);
  // Ageing touches single pieces, so the one 0 of piecesOf is spread out: three pieces with {40},
  // aged by 5, go through {40, 0, 0} to {45, 5, 5}. The lower bound of 1 keeps front() valid for
  // an empty stack.
  pieces.resize(static_cast<size_t>(std::clamp<double>(most, 1, stacks::kMostWorn)));
  const WearChange change{pieces.front(), wornBy(pieces.front(), wear)};
  for (double& piece : pieces) piece = wornBy(piece, wear);
  Value(info).set(4, honestWear(pieces, most));
  return change;
}

WearChange Inventory::addInfoDepreciation(const Value& info, double wear) {
  std::vector<double> pieces = piecesOf(info);
  if (pieces.empty()) return {};
  // New wear passes over pieces that are worn out: 10 more on {100, 40} gives {100, 50}. A repair
  // starts at the first piece, even one at 100.
  auto piece = pieces.begin();
  while (wear > 0 && *piece >= kWornOut && piece + 1 != pieces.end()) ++piece;
  const WearChange change{*piece, wornBy(*piece, wear)};
  *piece = change.after;
  Value(info).set(4, honestWear(pieces, getInfoQuantity(info)));
  return change;
}

double Inventory::getInfoUseCount(const Value& info, double wear) {
  if (wear == 0) return HUGE_VAL;
  const auto usesOf = [&](double piece) {
    // Counts the steps to 100, or to 0 when wear is negative. Without the 1e-4, 100 / 33.333333
    // would be a hair over 3 and round up to 4.
    return std::ceil((wear > 0 ? kWornOut - piece : -piece) / wear - 1e-4);
  };
  const std::vector<double> pieces = piecesOf(info);
  double uses = 0;
  for (const double piece : pieces) uses += usesOf(piece);
  if (main::itemlist->get(info[1])["singleDepreciation"])
    uses += usesOf(0) * (getInfoQuantity(info) - static_cast<double>(pieces.size()));
  return uses;
}

double Inventory::spendInfo(const Value& info, double quantity) {
  quantity = std::min(quantity, getInfoQuantity(info));
  if (!(quantity >= 1)) return 0;
  // A stack with quantity 0 takes in the spent pieces, so that their wear can be read from it
  // afterwards.
  const Value spent = newInfo(info[1], 0);
  stacks::pour(info, spent, quantity);
  return sum2(spent[4]) / (main::itemlist->get(info[1])["singleDepreciation"] ? quantity : 1);
}

void Inventory::checkAll(bool notWarning) {
  const Value backpack = stacks::listOf(kBackpack);
  if (!backpack) return;
  const auto breakWorn = [&](const Value& list, Key priority) {
    for (const Value& info : list.items()) {
      limitWear(info);
      if (isWornOut(info))
        main::craft->broke({.id = info[1], .info = info, .priority = priority, .notWarning = notWarning});
    }
  };
  breakWorn(backpack, {});
  if (stacks::removeIf(backpack, isEmpty)) clearMatrix();

  const Key place = stacks::here();
  const Value ground = place.isNone() ? Value() : stacks::listOf(place);
  if (!ground) return;
  breakWorn(ground, "droplist");
  if (stacks::removeIf(ground, isEmpty)) clearMatrixDrop();
  // The droplist entry of an empty place goes first, so that the camp check and whereIAm run
  // without it.
  if (ground.length() > 0) return;
  clearMatrixDrop();
  main::character->edit({"droplist", place}, {});
  main::location->verifyCampAll();
  main::character->whereIAm();
}

namespace {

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
    const double quantity = std::min(std::floor(Inventory::getInfoQuantity(info)), kMostPieces);
    const Value wear = honestWear(piecesOf(info), item["singleDepreciation"] ? quantity : 1);
    const Value honest = Inventory::newInfo(info[1], quantity, wear);
    // A second stack of the same item is poured into the first, so each known item keeps one
    // stack.
    if (const Value first = known[info[1]])
      stacks::pour(honest, first, quantity);
    else
      known.set(info[1], honest);
  }
  list.tableOrNull()->clear();
  for (const auto& [id, info] : known) list.push(info);
  for (const Value& info : unknown) list.push(info);
}

}  // namespace

void Inventory::verifyAll() {
  verifyList(stacks::makeListOf(kBackpack));
  Value ground = main::character->get("droplist");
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
