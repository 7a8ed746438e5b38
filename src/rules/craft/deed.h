#pragma once

#include <span>
#include <string>
#include <vector>

#include "rules/craft/craft.h"

namespace vastel::story {
struct Outcome;
}

// The inside of the action engine: one action on its way, and the table of what its keys mean.
namespace vastel::action {

// Something that an action has found for its needs: pieces of a stack, or money, which has none.
struct Take {
  Key id;
  Value info;
  double quantity = 0;
  bool isConsume = false;
  int posInNeed = 0;
};

// One action while it is checked, shown or run. Checking gathers in `takes` what would be paid, so that two
// needs never count the same piece; nothing else changes before pay().
struct Deed {
  Deed(const CraftOptions& options, Value record);

  const CraftOptions& options;
  const Value record;
  const Value item;  // that acts, if one does
  const double runs;
  std::vector<Take> takes;
  std::string lack;      // the refusal in words, where only the failed check knows them
  Value response;        // while it runs
  double spentWear = 0;  // of what its first need used up

  Value stack() const;  // of the item that acts; nothing when it isn't at hand
  bool isToDrop() const { return options.toDrop || options.priority == Key("droplist"); }
  double taken(Key id, const Value& info) const;
  // Sets money aside; false when there is too little.
  bool takeMoney(Key id, double amount);
  void pay();
};

// What one key of an action record means. Each part gets the value of the key.
struct Rule {
  Key key;
  Key of = {};  // "item", "quest" or "story": means nothing where the action belongs to none
  bool (*holds)(Deed&, const Value&) = nullptr;
  // What it asks for, as the card and the refusal name it; or what it does.
  std::string (*words)(const Deed&, const Value&) = nullptr;
  void (*apply)(Deed&, const Value&) = nullptr;
  // What it does only as a key of a story's answer, once the action has run.
  void (*follow)(const story::Outcome&, const Value&) = nullptr;
  // Its place on the card, when that is more than a line of words.
  void (*show)(const Deed&, const Value&, EventCard&) = nullptr;
  // How many runs what is at hand allows.
  double (*most)(const Deed&, const Value&) = nullptr;
  bool CraftOptions::*unless = nullptr;  // the switch that leaves it out
  bool isPayment = false;                // asked even of a run without a check
};
std::span<const Rule> rules();  // in the order of the effects
const Rule* ruleOf(Key key);

// Entries hold one after the other; one with `isOr` suffices alone, and may fail unless it is the last.
template <class Test>
bool eachHolds(const Value& entries, const Test& test) {
  const int count = entries.length();
  for (int at = 1; at <= count; ++at) {
    const Value& entry = entries[at];
    const bool holds = static_cast<bool>(test(entry)) != static_cast<bool>(entry["isInvert"]);
    if (entry["isOr"] && holds) return true;
    if (!holds && (!entry["isOr"] || at == count)) return false;
  }
  return true;
}

// "Needed: " and what.
std::string needed(const std::string& what);

// Items that are needed and worn (needs.cpp).
bool findNeeds(Deed& deed, const Value& need);
void showNeeds(const Deed& deed, const Value& need, EventCard& card);
double mostOfNeeds(const Deed& deed, const Value& need);
std::vector<Key> choicesFor(const Deed& deed, const Value& entry);
bool canWear(Deed& deed, const Value& depreciation);
void wear(Deed& deed, const Value& depreciation);
double mostOfWear(const Deed& deed, const Value& depreciation);

// Items that are given (gifts.cpp).
void give(Deed& deed, const Value& rows);
void giveRandom(Deed& deed, const Value& rows);
void giveItemsLoss(Deed& deed, const Value& limits);
void openChest(Deed& deed, const Value& chestId);
void showGifts(const Deed& deed, const Value& rows, EventCard& card);
void showSurprise(const Deed& deed, const Value&, EventCard& card);

}  // namespace vastel::action
