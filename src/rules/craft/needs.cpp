/*
 * Checks whether what an action asks for is at hand, sets it aside and later pays for it.
 * findNeeds writes what it finds into the deed's takes, and taken reads them back, so that two
 * entries do not claim the same pieces. pay then walks the takes and changes the inventory. It has
 * to follow a search that succeeded, since a failed one leaves its earlier takes in the deed and
 * its reason in lack. The estimates, such as mostOfNeeds, set nothing aside.
 */
#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/profile.h"
#include "rules/craft/deed.h"
#include "rules/items/amount.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"

// What an action takes: pieces that are used up, tools that wear, money.
namespace vastel::action {

namespace {

bool isConsumed(const Value& entry) { return entry[3] && !entry["isInvert"]; }
// Runs multiply what is used up but not a tool: 2 planks for 3 runs are 6, while one hammer stays
// one. An entry without a count asks for 1.
double countOf(const Deed& deed, const Value& entry) {
  return isConsumed(entry) ? math2::round(entry[2].number(1) * deed.runs) : entry[2].number(1);
}

// What one run does to a tool.
double toolWear(Key id, const Value& entry) {
  const Value& item = main::itemlist->get(id);
  const Value& event = entry["depreciation"] ? entry : item["events"]["usedInCraft"];
  return main::craft->getEventDepreciation(item, event, "usedInCraft").number();
}

// An empty battery powers nothing, and what is as new cannot be mended.
bool isFit(const Deed& deed, const Value& info, const Value& entry) {
  if (entry[3] || entry["isInvert"]) return true;
  const bool isCharged = static_cast<bool>(main::itemlist->get(info[1])["isChargeItem"]);
  // State matters just for items that hold a charge and for entries with negative depreciation,
  // which mend; another tool fits however worn it is.
  if (!isCharged && entry["depreciation"].number() >= 0) return true;
  const double wear = toolWear(info[1], entry);
  // A wear of 0 is asked about as 1, so that a charge is looked for even where the work costs
  // none. Positive wear must be borne for the whole deed, so 5 runs want 5 uses; otherwise one use
  // is enough.
  return Inventory::getInfoUseCount(info, wear ? wear : 1) >= (wear > 0 ? deed.runs : 1);
}

// Shows the stacks that could meet a need, in the order in which they are used, until the answer is false.
template <class Visit>
void visitStacks(const Deed& deed, const Value& entry, int position, const Visit& visit) {
  const Key chosen = deed.options.chosen[position];
  const TagQuery query{.id = entry[1],
                       .isConsume = isConsumed(entry),
                       .priority = deed.options.priority,
                       .onlyInventory = deed.options.notDrop || deed.record["notDrop"]};
  main::inventory->visitTagStacks(query, [&](Key id, const Inventory::Found& found, bool) {
    // True means go on, so a stack other than the chosen one is passed over without ending the
    // visit.
    return (!chosen.isNone() && id != chosen) || visit(id, found.info);
  });
}
std::vector<Value> stacksFor(const Deed& deed, const Value& entry, int position) {
  std::vector<Value> infos;
  visitStacks(deed, entry, position, [&](Key, const Value& info) { return infos.push_back(info), true; });
  return infos;
}

// Sets aside what an entry needs and answers how much of it is missing.
double find(Deed& deed, const Value& entry, int position) {
  double missing = countOf(deed, entry);
  if (const Key id = entry[1]; Inventory::isMoney(id)) {
    const double found = std::min(missing, Inventory::getMoney(id) - deed.taken(id, {}));
    if (isConsumed(entry)) deed.takeMoney(id, found);
    return missing - found;
  }
  visitStacks(deed, entry, position, [&](Key id, const Value& info) {
    // A stack of 5 with 3 set aside can still give 2. taken leaves tools out, so one tool may
    // serve several entries.
    const double found = std::min(missing, Inventory::getInfoQuantity(info) - deed.taken(id, info));
    if (found <= 0 || !isFit(deed, info, entry)) return true;
    // An inverted entry is just looked for; as a take it would be worn by pay.
    if (!entry["isInvert"]) deed.takes.push_back({id, info, found, isConsumed(entry), position});
    return (missing -= found) > 0;
  });
  return missing;
}

bool meets(Deed& deed, const Value& entry, int position) {
  const double missing = find(deed, entry, position);
  if (entry["isInvert"]) {
    // Here finding too little is the good outcome: the entry names what must not be there in that
    // number.
    if (missing > 0) return true;
    deed.lack = tr("action.inTheWay", {{"name", main::itemlist->getTagName(entry[1])}});
    return false;
  }
  // With spendPart a part is enough, but not nothing: of 10 wanted, 4 found leave 6 missing, which
  // is less than 10 and passes.
  if (missing <= 0 || (entry["spendPart"] && missing < countOf(deed, entry))) return true;
  const bool isMending = entry["depreciation"].number() < 0;
  deed.lack = isMending ? tr("action.nothingToMend") : needed(getCountedName(entry[1], missing));
  return false;
}

// Those who ask for one item are served before those who would take any of a tag, and tools last.
int turnOf(const Value& entry) { return !isConsumed(entry) ? 2 : main::itemlist->get(entry[1]) ? 0 : 1; }

double ownWear(const Deed& deed, double runs) {
  return main::craft->getEventDepreciation(deed.item, deed.record, deed.options.eventName, runs).number();
}

}  // namespace

std::string needed(const std::string& what) { return caption(tr("events.need"), what); }

Deed::Deed(const CraftOptions& options, Value record)
    : options(options),
      record(std::move(record)),
      item(options.id.isNone() ? Value() : main::itemlist->get(options.id)),
      runs(options.runs()) {}

Value Deed::stack() const {
  // The stack named in the options counts while it holds at least one piece; otherwise the first
  // one found for the item stands in. The result is empty when there is neither.
  if (Inventory::getInfoQuantity(options.itemInfo) >= 1) return options.itemInfo;
  if (!item) return {};
  const TagMatches found = main::inventory->getItemTagList(
      {.id = options.id, .priority = options.priority, .onlyInventory = options.notDrop});
  return found ? found.list.front().info : Value();
}

double Deed::taken(Key id, const Value& info) const {
  double sum = 0;
  // Money is set aside with an empty info, so asking with an empty info finds it again.
  for (const Take& take : takes)
    if (take.isConsume && take.id == id && take.info == info) sum += take.quantity;
  return sum;
}

bool Deed::takeMoney(Key id, double amount) {
  if (Inventory::getMoney(id) - taken(id, {}) < amount) return false;
  if (amount > 0) takes.push_back({.id = id, .quantity = amount, .isConsume = true});
  return true;
}

void Deed::pay() {
  double firstPieces = 0, firstWear = 0;
  for (const Take& take : takes) {
    if (!take.isConsume) {
      // posInNeed points into the record's own need list, so findNeeds must have searched that
      // same list for the wear to come from the right entry.
      const double wear = toolWear(take.id, record["need"][take.posInNeed]);
      if (wear) Inventory::addInfoDepreciation(take.info, wear * runs);
      continue;
    }
    addItemToNeed(response["need"], Value::list({take.id, take.quantity}));
    if (!take.info) Inventory::addMoney(take.id, -take.quantity);
    if (take.id == Key("caps")) main::profile->save();
    const double wear = Inventory::spendInfo(take.info, take.quantity);
    // The wear of the first entry is averaged by pieces: 2 with a wear of 10 and 1 with 40 make 60
    // / 3 = 20.
    if (take.posInNeed == 1) firstPieces += take.quantity, firstWear += wear * take.quantity;
  }
  if (firstPieces > 0) spentWear = firstWear / firstPieces;
}

bool findNeeds(Deed& deed, const Value& need) {
  // Turn 2 holds what is not used up, inverted entries included, so notCraftCheck leaves those
  // unchecked.
  const int turns = deed.options.notCraftCheck ? 2 : 3;
  // The list is walked once per turn instead of being sorted, so that an entry keeps the position
  // by which the chosen item and pay find it.
  for (int turn = 0; turn < turns; ++turn)
    for (int at = 1; at <= need.length(); ++at)
      if (turnOf(need[at]) == turn && !meets(deed, need[at], at)) return false;
  return true;
}

void showNeeds(const Deed& deed, const Value& need, EventCard& card) {
  for (const bool isUsedUp : {true, false})
    for (int at = 1; at <= need.length(); ++at) {
      const Value& entry = need[at];
      if (isConsumed(entry) != isUsedUp) continue;
      double held = Inventory::isMoney(entry[1]) ? Inventory::getMoney(entry[1]) : 0;
      for (const Value& info : stacksFor(deed, entry, at))
        if (isFit(deed, info, entry)) held += Inventory::getInfoQuantity(info);
      Value cell = entry.copy();
      card.needAll.push(cell.set(2, countOf(deed, entry)).set("countAll", held));
    }
}

double mostOfNeeds(const Deed& deed, const Value& need) {
  // The scarcest entry sets the limit, and HUGE_VAL remains where none does. Runs stay fractional:
  // 7 pieces at 2 each give 3.5.
  double most = HUGE_VAL;
  for (int at = 1; at <= need.length(); ++at) {
    const Value& entry = need[at];
    if (entry["isInvert"] || (!entry[3] && Inventory::isMoney(entry[1]))) continue;
    const double each = entry[2].number(1) * deed.options.mult;
    double runs = Inventory::isMoney(entry[1]) ? Inventory::getMoney(entry[1]) / each : 0;
    for (const Value& info : stacksFor(deed, entry, at))
      runs += entry[3] ? Inventory::getInfoQuantity(info) / each
                       : Inventory::getInfoUseCount(info, toolWear(info[1], entry) * deed.options.mult);
    most = std::min(most, runs);
  }
  return most;
}

std::vector<Key> choicesFor(const Deed& deed, const Value& entry) {
  std::vector<Key> ids;
  // Needs count from 1, so position 0 does not look up the choice made for an entry. One stack
  // must hold the whole count: two stacks of 3 do not offer a need of 4.
  for (const Value& info : stacksFor(deed, entry, 0))
    if (isFit(deed, info, entry) && Inventory::getInfoQuantity(info) >= countOf(deed, entry) &&
        std::ranges::find(ids, Key(info[1])) == ids.end())
      ids.emplace_back(info[1]);
  return ids;
}

bool canWear(Deed& deed, const Value& depreciation) {
  const Value info = deed.stack();
  // Without a stack there is nothing to wear, so the deed may go on.
  if (!info || Inventory::getInfoUseCount(info, depreciation.number()) >= 1) return true;
  deed.lack = depreciation.number() < 0 ? tr("action.isNew") : tr("action.isEmpty");
  return false;
}

void wear(Deed& deed, const Value&) {
  const Value info = deed.stack();
  if (!info) return;
  // The hours pass for every snare that is set, but of ten torches only the one in the hand burns.
  const bool isAging = deed.options.eventName == Key("onehourpassed") && !deed.record["isWorn"];
  const auto add = isAging ? Inventory::ageInfo : Inventory::addInfoDepreciation;
  const WearChange change = add(info, ownWear(deed, deed.runs));
  deed.response.set("itemDepreciationOld", change.before).set("itemDepreciationNew", change.after);
}

double mostOfWear(const Deed& deed, const Value&) {
  const Value info = deed.stack();
  return info ? Inventory::getInfoUseCount(info, ownWear(deed, deed.options.mult)) : HUGE_VAL;
}

}  // namespace vastel::action
