/*
 * Finds the area a pending step points to, from whatever the step gives: an item to look for, an
 * event, places to loot, a named place, a base or a tag. `getTargetAreaId` sets the order among
 * these and yields one id; `getTargetAreaList` yields several when places are to be looted, and
 * `getTargetXY` turns the id into a point on the map. They all pass their query through `resolve`
 * first and work on what it returns.
 */
#include <cmath>

#include "rules/events/random_event.h"
#include "rules/items/inventory.h"
#include "rules/places/location.h"
#include "rules/quests/class_quest.h"

// Where a pending step sends the survivor.
namespace vastel::quests {

namespace {

// What the map knows a pending step's event by: its own place, else that of its base.
Value eventPlace(const Value& info, const Value& step) {
  if (!info || !step["addEventArea"]) return {};
  const std::vector<Value> instances =
      main::randomEvent->getHaveInfoList({.questObjId = info["id"], .questStepId = step["id"]});
  if (instances.empty()) return {};
  // Further instances of the same quest and step don't count.
  const Value& first = instances.front();
  return first["areaId"] ? first["areaId"] : getBaseNpc(first["baseId"])["areaId"];
}

Value namedPlace(const Value& step) { return step["placeId"] ? step["placeId"] : step["target"]; }

Value basePlace(const Value& info, const Value& step) {
  // With both flags set the parent base wins, and `nearBaseId` isn't read.
  if (step["isNeedParentBase"]) return getBaseNpc(info["baseId"])["areaId"];
  return step["isNeedNearBase"] ? getBaseNpc(info["nearBaseId"])["areaId"] : Value();
}

Value nearestTaggedPlace(const Value& step) {
  constexpr std::pair<Key, Key> kTags[] = {{"isTargetToPortal", "portal_tag"},
                                           {"isTargetToCheckpoint", "checkpoint_tag"},
                                           {"isTargetToBaseNPC", "base_npc_tag"}};
  for (const auto& [flag, tag] : kTags) {
    if (!step[flag]) continue;
    const std::vector<Key> ids =
        main::location->getList({.tagList = Value::list({tag}), .sortId = "distance", .limit = 1});
    // The first flag that is set decides: if no place has its tag the answer is empty, and the
    // flags after it aren't tried.
    return ids.empty() ? Value() : Value(ids.front());
  }
  return {};
}

// Keeps the order of `needLooted`, so the front moves on as places are looted: of A, B and C with
// A looted, B comes first.
std::vector<Value> unlootedPlaces(const Value& step) {
  std::vector<Value> ids;
  for (const Value& entry : step["needLooted"].items())
    if (!main::location->checkLootedForId(entry[1])) ids.push_back(entry[1]);
  return ids;
}

// The item whose whereabouts are the target, if any.
Value soughtItem(const Value& quest, const StepQuery& at) {
  // Entries count from 1, so `[1][1]` is the item of the step's first need.
  const Value& step = at.stepObjNext;
  return step["isTargetItem"] && step["need"] ? getStepNeed(quest, step, at.info)[1][1]
                                              : step["targetItem"][1];
}

}  // namespace

std::vector<Value> getEventLocationList(const Value& quest, const Value& info) {
  std::vector<Value> places;
  // Two events in one area give that area twice; one whose area isn't in the location table gives
  // nothing.
  for (const Value& instance :
       main::randomEvent->getHaveInfoList({.questObjId = (info ? info : quest)["id"]}))
    if (const Value& place = main::location->getAll()[instance["areaId"]]) places.push_back(place);
  return places;
}

Value getTargetAreaId(const Value& quest, const StepQuery& query) {
  const StepQuery at = resolve(quest, query);
  const Value& next = at.stepObjNext;
  Value place = eventPlace(at.info, next);
  // Without a step to follow, or at a final one, the event's place is the whole answer, even when
  // empty.
  if (!at.stepObj["nextId"] || isFinal(at.stepObj)) return place;

  // An item overrides the event's place found above. If it drops nowhere, the named place stands
  // in, and bases aren't tried.
  if (const Value item = soughtItem(quest, at)) {
    const std::vector<Key> grounds = main::inventory->getDropAreaList(item);
    place = grounds.empty() ? namedPlace(next) : Value(grounds.front());
  } else if (!place) {
    const std::vector<Value> unlooted = unlootedPlaces(next);
    place = unlooted.empty() ? namedPlace(next) : unlooted.front();
    if (!place) place = basePlace(at.info, next);
  }
  return place ? place : nearestTaggedPlace(next);
}

std::vector<Value> getTargetAreaList(const Value& quest, const StepQuery& query) {
  const StepQuery at = resolve(quest, query);
  // An empty list means that everything has been looted; the single target isn't asked for
  // instead.
  if (at.stepObjNext["needLooted"]) return unlootedPlaces(at.stepObjNext);
  const Value place = getTargetAreaId(quest, at);
  return place ? std::vector{place} : std::vector<Value>();
}

std::optional<geometry2::Point> getTargetXY(const Value& quest, const StepQuery& query) {
  const StepQuery at = resolve(quest, query);
  if (!at.stepObj || isFinal(at.stepObj) || !at.stepObjNext) return {};
  const Value place = getTargetAreaId(quest, {.info = at.info, .stepObjNext = at.stepObjNext});
  return place ? main::location->getXY(place) : std::nullopt;
}

Value getFlagImage(const Value& flagIcon, bool isExtraQuest) {
  if (flagIcon) return flagIcon;
  return isExtraQuest ? "map_event_icon2" : "map_event_icon";
}

Value getEventAreaRange(const Value& quest, const Value& info, const Value& entry) {
  const Value& range = entry["range"];
  const Value base = getBaseNpc(info["baseId"]);
  if (!range || !base || entry["notUseRangeMult"]) return range.copy();
  const Value& stretch = base["questEventRangeMult"];
  // The closest factor wins, quest before category before `all`, and they aren't multiplied
  // together. Bounds of 3 and 5 with a factor of 1.5 become 5 and 8, as both are rounded up.
  const double mult =
      stretch[quest["id"]].number(stretch[quest["category"]].number(stretch["all"].number(1)));
  return Value::list({std::ceil(range[1].number() * mult), std::ceil(range[2].number() * mult)});
}

}  // namespace vastel::quests
