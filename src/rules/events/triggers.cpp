#include <algorithm>

#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/items/inventory.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/tutorial/tutorial.h"
#include "services/storage/cache.h"

// What sets events off: hours, doors, mornings; and what a debt and a death bring about.
namespace vastel {

namespace {

constexpr int kHoursBetweenRolls = 4, kRollSteps = 1000;
constexpr int kEventsRemembered = 30, kMostTellings = 3;
constexpr double kDay = 86'400, kYear = 365 * kDay, kAbsenceForDebt = 7 * kDay, kLeastWorthForDebt = 50;

// What is due on this very morning waits for nothing that might as well come on another.
bool isSure(const Value& event) { return event["chance"].number() >= 1; }

// How often he has heard each tale in this year of his life, which may have begun while he slept.
Value tellingsOfThisYear() {
  Character& survivor = *main::character;
  const int year = static_cast<int>(survivor.get("seconds").number() / kYear);
  if (survivor.get("eventTellingsYear").whole() != year) {
    survivor.edit("eventTellingsYear", year);
    survivor.edit("eventTellings", {});
  }
  return survivor.table.sub("eventTellings");
}

bool roll(double likelihood) { return likelihood > 0 && chance::rules.roll(likelihood, kRollSteps); }

}  // namespace

// Every event rolls, and one of the lucky ones is taken. Only those are asked for their conditions. Nothing
// happens by chance during the tutorial.
Value RandomEvent::rollEvent(std::string_view trigger, const Value& place) const {
  if (Tutorial::checkTutorialRun()) return {};
  std::vector<Value> lucky;
  for (const auto& [key, event] : table)
    if (event["trigger"].text() == trigger && roll(event["chance"].number())) lucky.push_back(event);
  chance::rules.shuffle(lucky);
  std::ranges::stable_partition(lucky, isSure);
  const auto found =
      std::ranges::find_if(lucky, [&](const Value& event) { return checkEligible(event, place); });
  return found == lucky.end() ? Value() : *found;
}

// Nobody likes to hear a tale twice in a month, or a fourth time in a year: such a one gives way to another
// that might have happened here. Only an offer comes until it is taken, though it doesn't press.
Value RandomEvent::chooseFresh(const Value& event, const Value& place) const {
  if (!event || isSure(event)) return event;
  Value met = main::character->table.sub("lastEventList"), told = tellingsOfThisYear();
  const auto isWorn = [&](const Value& one) {
    return !one["isOfferedAgain"] && told[one["id"]].whole() >= kMostTellings;
  };
  Value chosen = event;
  if (isWorn(event) || indexOf2(met, event["id"])) {
    std::vector<Value> fresh = getObjList(Value::record({{"trigger", event["trigger"]}, {"area", place}}));
    std::erase_if(fresh, [&](const Value& other) {
      return other["chance"].number() <= 0 || isWorn(other) || indexOf2(met, other["id"]);
    });
    Value weights = Value::table();
    for (const Value& other : fresh) weights.push(math2::round(other["chance"].number() * kRollSteps));
    if (const int at = math2::getSelectMassList(weights, static_cast<int64_t>(sum2(weights))))
      chosen = fresh[at - 1];
    else if (event["isOfferedAgain"] || isWorn(event))
      return {};
  }
  if (const int before = indexOf2(met, chosen["id"])) met.tableOrNull()->removeAt(before);
  met.push(chosen["id"]);
  if (met.length() > kEventsRemembered) met.tableOrNull()->removeAt(1);
  told.edit({chosen["id"]}, 1, "+");
  return chosen;
}

void RandomEvent::randomEventPerHour(int oldHour, int newHour) {
  if (main::game->checkPause() || oldHour / kHoursBetweenRolls == newHour / kHoursBetweenRolls) return;
  const Value place = main::cache->get("area");
  run({.id = chooseFresh(rollEvent("time", place), place)["id"]});
}

void RandomEvent::randomEventAfterSleep(const Value& place) {
  run({.id = chooseFresh(rollEvent("afterSleep", place), place)["id"]});
}

void RandomEvent::enterToArea(const Value& place) {
  // No story breaks into another, or into a death.
  if (!place || checkResumeCurrent() || main::character->get("isAfterDeath")) return;
  const Value info = getInfoObj(getEventIdToArea(place["id"]));
  if (const Value event = table[info ? info["eventId"] : place["randomEventId"]]) {
    if (!event["notOpenEnterLocation"] && (info || checkAreaEvent(event, place)))
      run({.id = event["id"], .area = place, .info = info});
  } else if (!checkTag(place, "quest_tag") && main::location->checkRunRandomEvent(place)) {
    randomEventToArea(place);
  }
}

void RandomEvent::randomEventToArea(const Value& place) {
  const double now = main::character->get("seconds").number();
  if (Tutorial::checkTutorialRun()) return;
  if (main::game->checkPause() || now - main::character->get("randomEventTime").number() < kDay) return;
  main::character->edit("randomEventTime", now);
  const std::vector<Value> events = getObjList(Value::record({{"trigger", "enterToArea"}, {"area", place}}));
  Value weights = Value::table();
  double highest = 0;
  for (const Value& event : events) {
    weights.push(math2::round(event["chance"].number() * kRollSteps));
    highest = std::max(highest, event["chance"].number());
  }
  if (!roll(highest)) return;
  if (const int at = math2::getSelectMassList(weights, static_cast<int64_t>(sum2(weights))))
    run({.id = chooseFresh(events[at - 1], place)["id"], .area = place});
}

void RandomEvent::debtCollection(const Value& place, double secondsAway) {
  if (main::character->get("deathDebt").number() <= 0 || secondsAway < kAbsenceForDebt ||
      main::inventory->getDropCostAll(place) <= kLeastWorthForDebt)
    return;
  Value taken = Value::table();
  for (const ItemCount& stack : main::inventory->lossItems({.notInventory = true, .priority = "droplist"}))
    taken.push(Value::list({stack.id, stack.quantity}));
  if (taken.length() == 0) return;
  main::character->edit({"memory", "fund_partings"}, {});  // whoever lends them comes by once more
  const std::string lines = main::craft->getData({.event = Value::record({{"give", taken}})}).giveText;
  main::interface->tell(tr("lossItemsTitle"), caption(tr("lossItemsText")) + "\n" + lines);
}

void RandomEvent::afterDeath(const Value& options) {
  if (const Value event = table[getCurrentInfo()["eventId"]]) {
    EventEnding ending{.effects = Value::table(), .isDeath = true, .notUpdate = true};
    for (const Key key : {Key("setQuestKey"), Key("give"), Key("need")})
      ending.effects.set(key, options[key]);
    if (event["isPauseAfterDeath"] || options["isEventPause"])
      setPause(ending);
    else
      complete(ending);
  }
  verifyAll(true);
}

}  // namespace vastel
