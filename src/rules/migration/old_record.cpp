/*
 * Offers the migrations small operations on the survivor's saved record: lists are searched and
 * thinned out, stacks moved between backpack and grounds, perks refunded, story steps and events
 * changed. Values that are tables act as handles, so a change to a found entry or list reaches the
 * record itself. Most helpers check the kind of an id before using it, as old records may hold
 * anything. Items go through putInto when added, which keeps one stack for each thing where it
 * can.
 */
#include "rules/migration/old_record.h"

#include <algorithm>

#include "base/helpers.h"
#include "rules/events/random_event.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/items/stacks.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "services/config/config.h"

namespace vastel::migration {

namespace {

constexpr Key kMainStory = "searchOfTruth";

// Onto the stack of the same thing, if there is one.
void putInto(Value list, const Value& stack) {
  // Stacks are the same thing when their first fields, the ids, are equal. The quantities are
  // added and the wear values above zero are appended, so worn pieces keep their wear inside the
  // larger stack.
  for (const Value& other : list.items()) {
    if (!other.isTable() || other[1] != stack[1]) continue;
    Inventory::setInfoQuantity(other, Inventory::getInfoQuantity(other) + Inventory::getInfoQuantity(stack));
    for (const Value& wear : stack[4].items())
      if (wear.number() > 0) Value(other).sub(4).push(wear);
    return;
  }
  list.push(stack);
}

}  // namespace

Value& record() { return main::character->table; }

void forget(Ids keys) {
  for (const Key key : keys) record().set(key, {});
}

// An id that is not text matches nothing, which lets callers pass missing fields without a check.
bool isOneOf(const Value& id, Ids ids) {
  return id.isText() && std::find(ids.begin(), ids.end(), Key(id)) != ids.end();
}

void removeIf(const Value& list, const Test& isGone) { stacks::removeIf(list, isGone); }

void removeWith(Key list, Key field, Ids ids) {
  removeIf(record()[list], [&](const Value& entry) { return isOneOf(entry[field], ids); });
}

// Gives the first match, or an empty value. The entry is still the record's own: setMainStep
// writes through it.
Value findWith(Key list, Key field, Key id) {
  for (const Value& entry : record()[list].items())
    if (isOneOf(entry[field], {id})) return entry;
  return {};
}

std::vector<Value> grounds() {
  std::vector<Value> lists;
  for (const auto& [place, list] : record()["droplist"])
    if (list.isTable()) lists.push_back(list);
  return lists;
}

std::vector<Value> everywhere() {
  std::vector<Value> lists = grounds();
  lists.insert(lists.begin(), record().sub("inventory"));
  return lists;
}

void removeFrom(const std::vector<Value>& lists, Ids ids) {
  for (const Value& list : lists) removeIf(list, [&](const Value& stack) { return isOneOf(stack[1], ids); });
}

bool holds(const Value& list, Key id) {
  return std::ranges::any_of(list.items(), [&](const Value& stack) { return isOneOf(stack[1], {id}); });
}

void give(Key id, double quantity) { putInto(record().sub("inventory"), Inventory::newInfo(id, quantity)); }

// The list is held before its place in the record is cleared, so the caller gets the stacks and
// they are not left lying there too.
Value takeGround(Key place) {
  const Value list = record()["droplist"][place];
  record().sub("droplist").set(place, {});
  return list;
}

void putOnGround(Key place, const Value& stacks) {
  // Entries without a text id are left out rather than merged or carried over.
  for (const Value& stack : stacks.items())
    if (stack[1].isText()) putInto(record().sub("droplist").sub(place), stack);
}

void newCamp(geometry2::Point at, const Value& stacks) {
  // No stacks, no camp: otherwise the survivor would get an empty place.
  if (!stacks.length()) return;
  const Value camp = main::location->newInfoCamp(at.x, at.y);
  record().sub("my_places").push(camp);
  putOnGround(camp["id"], stacks);
}

void convertEverywhere(const Value& table) {
  for (const Value& list : everywhere()) main::inventory->convertToItems(list, table);
}

geometry2::Point position() {
  return {record()["position"]["x"].number(), record()["position"]["y"].number()};
}

double distanceTo(geometry2::Point point) {
  return geometry2::getDistance(position().x, position().y, point.x, point.y);
}

// A rank is stored either encoded in a table or as a bare number, and both are read. With rank 3
// and `kept` 1, two points come back and rank 1 is stored encoded; with `kept` 0 the perk is
// removed. A rank not above `kept` changes nothing and gives false.
bool refundPerk(Key id, int kept) {
  const Value held = record()["perkTable"][id];
  const double rank = held.isTable() ? math2::decode(held) : held.number();
  if (!held || (kept && rank <= kept)) return false;
  record().sub("perkTable").set(id, kept ? math2::encodeList(kept) : Value());
  main::level->editHeroValue("pointPerk",
                             std::max(main::level->getHeroValue("pointPerk") + rank - kept, 0.0));
  return true;
}

int mainStep() { return findWith("questList", "id", kMainStory)["stepId"].whole(); }

void setMainStep(int stepId) {
  if (Value info = findWith("questList", "id", kMainStory)) info.set("stepId", stepId);
}

void removeEvents(const Test& isGone) {
  removeIf(record()["randomEventList"], [&](const Value& event) {
    if (!isGone(event)) return false;
    // The mark goes together with the event, or the place would still count as taken.
    if (event["areaId"]) record().sub("randomEventArea").set(event["areaId"], {});
    return true;
  });
}

void refillStorySites(const Value& lastSteps) {
  // The named step itself still counts: with {site = 5} the loot returns at step 5 but not at 6.
  // Without the main story, step 0, nothing is refilled.
  for (const auto& [site, last] : lastSteps)
    if (mainStep() && mainStep() <= last.whole()) main::location->respawnLoot(site);
}

void dropDeathRcovery() {
  // The event is looked up while the quest still stands, because its stash and its mark are found
  // through it. The quest is removed afterwards whether or not there was an event.
  if (const Value event = main::randomEvent->getEventForQuest("death_recovery");
      event && findWith("questList", "id", "death_recovery")) {
    removeWith("outerStashList", "id", {Key(event["areaId"])});
    removeEvents([&](const Value& other) { return other == event; });
  }
  removeWith("questList", "id", {"death_recovery"});
  for (const Value& lost : record()["itemListLoss"].items())
    if (lost[1].isText() && lost[2].number() > 0 &&
        (main::itemlist->get(lost[1]) || main::config->game.get("itemConvertTable", lost[1])))
      give(lost[1], lost[2].number());
  // Cleared after the handing back, so that the same loss can't be paid out twice.
  record().set("itemListLoss", {}).set("deathDebt", 0);
}

}  // namespace vastel::migration
