#include <algorithm>

#include "base/helpers.h"
#include "rules/craft/deed.h"
#include "rules/events/random_event.h"
#include "rules/places/location.h"

// What an instance remembers: its keys and the pages it has shown.
namespace vastel {

namespace {

Value cityOf(const Value& info) { return main::location->getAll()[info["areaId"]]["parentId"]; }
Value keyOf(const Value& info, Key key) {
  return info["keyTable"].has(key) ? info["keyTable"][key] : Value(0);
}

// The entries {key, value, sign} of keys in a town begin with the event, and so one position later.
void setKey(Value info, const Value& entry, int from) {
  const Value next = math2::operate(entry[from + 2].text("="), keyOf(info, entry[from]), entry[from + 1]);
  info.sub("keyTable").set(entry[from], next);
}
bool keyHolds(const Value& info, const Value& entry, int from) {
  return math2::operateComparison(keyOf(info, entry[from]), entry[from + 1], entry[from + 2].text("=="));
}

Value findPartner(const Value& info, const Value& eventId) {
  const auto held = main::randomEvent->getHaveInfoList({.areaParentId = cityOf(info), .eventId = eventId});
  return held.empty() ? Value() : held.front();
}
// The instance of an event in the same town; made at the place whose own event it is, when there is none.
Value findOrMakePartner(const Value& info, const Value& eventId) {
  if (const Value held = findPartner(info, eventId)) return held;
  const std::vector<Key> places =
      main::location->getList({.randomEventId = eventId, .areaParentId = cityOf(info)});
  if (places.empty()) return {};
  const Value made = main::randomEvent->newInfoObj(eventId, places.front(), info["baseId"]);
  main::randomEvent->addInfo(made);
  return made;
}

}  // namespace

void RandomEvent::setEventKey(Value info, const Value& entries) const {
  if (!info) return;
  for (const Value& entry : entries.items()) setKey(info, entry, 1);
}

void RandomEvent::setCityEventKey(const Value& info, const Value& entries) const {
  if (!cityOf(info)) return;
  for (const Value& entry : entries.items())
    if (const Value partner = findOrMakePartner(info, entry[1])) setKey(partner, entry, 2);
}

bool RandomEvent::setCityEventEpisode(const Value& info, const Value& entries) const {
  if (!cityOf(info) || !entries) return false;
  for (const Value& entry : entries.items()) {
    const Value partner = findOrMakePartner(info, entry[1]),
                page = story::getEpisode(table[entry[1]], entry[2]);
    if (partner && page) episode.run(page, {.info = partner, .notOpen = true});
  }
  return true;
}

bool RandomEvent::checkEventKey(const Value& info, const Value& entries) const {
  return action::eachHolds(entries, [&](const Value& entry) { return keyHolds(info, entry, 1); });
}

bool RandomEvent::checkCityEventKey(const Value& info, const Value& entries) const {
  return cityOf(info) && entries && action::eachHolds(entries, [&](const Value& entry) {
           return keyHolds(findPartner(info, entry[1]), entry, 2);
         });
}

bool RandomEvent::checkNeedEpisode(const Value& info, const Value& entries) const {
  const auto isVisited = [&](const Value& page) { return indexOf2(info["episodeVisited"], page) != 0; };
  return action::eachHolds(entries, [&](const Value& entry) {
    // Turned round, "all were seen" becomes "none was", and "one was seen" becomes "one wasn't".
    const std::vector<Value> pages = story::oneOrMany(entry[1]);
    const bool asksAll = static_cast<bool>(entry["isAll"]) != static_cast<bool>(entry["isInvert"]);
    return asksAll ? std::ranges::all_of(pages, isVisited) : std::ranges::any_of(pages, isVisited);
  });
}

}  // namespace vastel
