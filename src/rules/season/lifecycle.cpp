/*
 * Carries a season from start() through daily renewal to stop(), with its standing in the
 * survivor's seasonEventList. When the server's clock leaves the season's window, putAside()
 * stores what stop() removes, and bringBack() restores it if the clock returns to the same year's
 * window. openUI() and verifyEventAll() call followClock() first, so that all they do next fits
 * the present time. beginYear() clears the marks of what can be done once, so that a returning
 * season can be played again.
 */
#include <cmath>

#include "base/helpers.h"
#include "base/presentation.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/land/weather.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/season/season_event.h"
#include "rules/survivor/character.h"

// How a season begins for the survivor, renews itself day by day, and ends.
namespace vastel {

namespace {

constexpr double kDay = 86'400;

// The contracts, then the jobs of the helpers.
std::vector<Key> onceOnlyJobs(const Season& season) {
  std::vector<Key> jobs;
  for (const Key list : {Key("contractDataList"), Key("dailyDataList")})
    for (const Value& entry : season[list].items()) jobs.emplace_back(entry["id"]);
  return jobs;
}

// Those of all its levels.
Value allCategories(const Season& season) {
  Value categories = Value::table();
  if (season["questCategoryId"]) categories.push(season["questCategoryId"]);
  for (const Value& tier : season["questCategoryList"].items())
    for (const Value& entry : tier.items()) categories.push(entry[1]);
  return categories;
}

// With its places, where it would go on by itself.
void removeStory(Key questId) {
  for (const Value& instance : main::randomEvent->getHaveInfoList({.questObjId = questId}))
    main::randomEvent->remove(instance);
  main::quest->remove(questId);
}
void removeStories(const Value& questIds) {
  for (const Value& questId : questIds.items()) removeStory(questId);
}

// A prologue that is still being read would begin the story after the feast.
void removeEvents(const Season& season) {
  for (const Value& instance : main::randomEvent->getHaveInfoList())
    if (Key(instance["seasonEventId"]) == season.id()) main::randomEvent->remove(instance);
  main::randomEvent->verifyCurrentEvent();
}

// What the clock has ended lies here, by season: a feast's standing, jobs, stories, events and places, and
// its marks. They are those of a record's lists, and of its tables by id.
constexpr Key kAside = "seasonAsideTable";
constexpr Key kLists[] = {"seasonEventList", "barQuestList", "questList", "outerStashList",
                          "randomEventList"};
constexpr Key kShown[] = {"openPreviewTable", "openCompleteTable"};

}  // namespace

// A condition that the record does not set counts as met.
bool Season::passes(Key field) const {
  return !record[field] || main::craft->check({.event = record[field]});
}

// Empty unless the season is running, which is how the other methods test for it. The entry shares
// the survivor's table, so a set() or edit() on it changes the stored state.
Value Season::getObjInfo() const {
  const Value& running = main::character->get("seasonEventList");
  return record ? running[indexOfList(running, "objId", record["id"])] : Value();
}

// A feast that comes back is played from its beginning: what could be done only once can be done once more.
void Season::beginYear() const {
  const int year = getWindow(main::server->getOfflineTime()).year;
  if (year == 0 || main::character->get("seasonYearTable", id()).whole() == year) return;
  // Remembers which year has been begun, so that further calls in the same year leave the marks
  // alone.
  main::character->edit({"seasonYearTable", id()}, year);
  for (const Key job : onceOnlyJobs(*this))
    if (main::character->get("barQuestDisposable", job))
      main::character->edit({"barQuestDisposable", job}, {});
  for (const Key shown : kShown)
    if (main::character->get(shown, id())) main::character->edit({shown, id()}, {});
  removeStories(record["removeQuestOnStart"]);
}

void Season::start() const {
  if (!record || getObjInfo()) return;
  beginYear();
  // beginYear() returns early in a year already begun, while this removal is meant for every
  // start.
  removeStories(record["removeQuestOnStart"]);
  main::character->edit("seasonEventList", Value::record({{"id", id()}, {"objId", id()}, {"isRun", true}}),
                        "insert");
  addExp(0);
  if (record["weatherList"]) main::weather->stopAll();
  if (record["setQuestStep"])
    main::craft->run({.event = Value::record({{"setQuestStep", record["setQuestStep"]}})});
  if (record["runRandomEvent"]) {
    EventRun event = EventRun::of(record["runRandomEvent"]);
    event.notArea = true;
    event.seasonEventId = id();
    main::randomEvent->run(event);
  }
  if (getItemLevel() == 1)
    for (const EventTracker* tracker : trackers()) tracker->logSeasonItemLevelUp(record, 1);
}

void Season::stop() const {
  if (!record) return;
  main::seasonEvent->removeObjInfo(id());
  if (record["weatherList"]) main::weather->stopAll();
  // The categories of every tier, not just the present one, since a job taken at an earlier level
  // may still be held.
  for (const Value& info : main::barQuest->getHaveInfoList({.categoryList = allCategories(*this)}))
    main::barQuest->remove(info);
  for (const Key job : onceOnlyJobs(*this)) main::barQuest->removeObjAll(job);
  for (const Value& step : record["setQuestStep"].items()) {
    const Value quest = main::quest->get(step[1]), info = main::quest->getInfo(step[1]);
    // Only an unfinished story goes. A finished one stays with the survivor, and
    // notRemoveMainQuest keeps both.
    if (!record["notRemoveMainQuest"] && quest && info && !quests::checkComplete(quest, info))
      removeStory(step[1]);
  }
  removeEvents(*this);
}

void Season::putAside() const {
  Character& survivor = *main::character;
  // The lists as they are before stop(). What is missing from them afterwards is what has to be
  // kept, so this must be filled first.
  std::vector<std::vector<Value>> before;
  for (const Key list : kLists) before.push_back(survivor.get(list).items());
  // These stay until the next feast begins.
  Value left = Value::record({{"year", survivor.get("seasonYearTable", id())}});
  // stop() does not touch these stories, so the comparison below would miss them. They are copied
  // here because the next start will remove them.
  for (const Value& questId : record["removeQuestOnStart"].items())
    if (const Value told = main::quest->getInfo(questId)) left.sub("questList").push(told.copy());
  for (const Key job : onceOnlyJobs(*this))
    left.sub("barQuestDisposable").set(job, survivor.get("barQuestDisposable", job));
  // The marks are read here for the same reason as the year: they are single values, not entries
  // of a list that could be compared.
  for (const Key shown : kShown) left.set(shown, survivor.get(shown, id()));
  stop();
  for (size_t at = 0; at < std::size(kLists); ++at)
    for (const Value& entry : before[at])
      if (!indexOf2(survivor.get(kLists[at]), entry)) left.sub(kLists[at]).push(entry);
  survivor.edit({kAside, id()}, left);
}

void Season::bringBack(const Value& left) const {
  Character& survivor = *main::character;
  for (const Key list : kLists)
    for (const Value& entry : left[list].items()) {
      // An entry with the same id may have come in since, so it is taken out first and the list
      // does not hold it twice.
      survivor.removeObjFromList(list, entry["id"]);
      list == Key("randomEventList") ? main::randomEvent->addInfo(entry)
                                     : survivor.edit(list, entry, "insert");
    }
  // Marks are written back even when empty, which also clears those set in the meantime.
  for (const Key job : onceOnlyJobs(*this))
    survivor.edit({"barQuestDisposable", job}, left["barQuestDisposable"][job]);
  for (const Key shown : kShown) survivor.edit({shown, id()}, left[shown]);
  // With the old year back in place beginYear() sees it as begun and does not wipe the marks just
  // restored.
  survivor.edit({"seasonYearTable", id()}, left["year"]);
  if (record["weatherList"]) main::weather->stopAll();
  // Places are loaded before the survivor's position is worked out among them, and the map is
  // drawn last.
  main::location->loadAll();
  survivor.whereIAm();
  main::map->update();
}

// Nobody knows whether a clock that has leapt is right, or only wrong for an evening.
void Season::followClock() const {
  const std::optional<double> time = main::server->getTime();
  if (!record || !time) return;
  // Read before putAside(), which may write a new standing under the same key.
  const Value left = main::character->get(kAside, id());
  const SeasonWindow now = getWindow(*time);
  // The year must match as well as the window: what was put aside last year does not return in
  // this year's feast.
  const bool isBack = left && left["year"].whole() == now.year && now.holds(*time);
  if (getObjInfo() && checkStop()) putAside();
  if (!isBack || getObjInfo()) return;
  // Cleared only if it is still the standing read above. If putAside() has just stored a newer
  // one, that one stays.
  if (main::character->get(kAside, id()) == left) main::character->edit({kAside, id()}, {});
  bringBack(left);
}

Value Season::getOpenUiData() const {
  const Value& ways = record["openUiDataList"];
  // From the last to the first, so later ways take precedence. A way without eventForRun is never
  // chosen.
  for (int at = ways.length(); at > 0; --at)
    if (const Value& when = ways[at]["eventForRun"]; when && main::craft->check({.event = when}))
      return ways[at];
  return {};
}

void Season::openUI() const {
  if (!record) return;
  followClock();
  const bool isStarting = !getObjInfo() && checkStart();
  // Old marks must be gone before the ways are checked, as their conditions may depend on them.
  // The way is then chosen before start() changes anything, so it is judged by the state in which
  // the survivor opened the season.
  if (isStarting) beginYear();
  const Value way = getOpenUiData();
  if (isStarting) start();
  if (way["openUi"]) main::interface->open(way["openUi"]);
  if (way["runRandomEvent"]) main::randomEvent->run(EventRun::of(way["runRandomEvent"]));
  // The season's own screen is the default; a chosen way replaces it unless it sets isOpenMainUI.
  if ((!way || way["isOpenMainUI"]) && record["uiId"] && checkDate()) main::interface->open(record["uiId"]);
}

// The periods are counted from midnight UTC.
void Season::refresh(double time) const {
  Value info = getObjInfo();
  const double period = record["questRefreshTime"].number(kDay);
  if (isLasting(info["timeQuestUpdate"], period, time)) return;
  // The stamp is the start of the present period, not the moment of the call. With a period of
  // 21600, a time 50000 into the day is 6800 into its period, so the stamp is 43200. A period
  // longer than a day starts at the last midnight.
  info.set("timeQuestUpdate", time - std::fmod(std::fmod(time, kDay), period)).set("questAddCount", 0);
  if (record["isLevelReset"]) levelReset();
  if (record["dailyDataList"].length() > 0) dailyRewardReset();
}

void Season::verifyEventAll() const {
  const std::optional<double> time = main::server->getTime();
  followClock();
  if (!time || !getObjInfo()) return;
  refresh(*time);
  // start() writes no levelNum of its own. A season without one goes through levelReset(), whose
  // climb from 0 also gives the gifts of the first level.
  if (!getObjInfo()["levelNum"]) levelReset();
  // Removal comes first, since the places it gives back can be filled by generateQuests() in the
  // same pass.
  verifyRemoveQuests();
  generateQuests();
}

void Season::dailyRewardReset() const {
  if (Value info = getObjInfo()) info.set("dailyRewardTable", Value::table());
}

Value Season::nextWeatherObj() const {
  Value info = getObjInfo();
  const Value& cycle = record["weatherList"];
  if (!info || cycle.length() == 0) return {};
  const int passed = info["weatherNum"].whole();
  // The list repeats: with three entries and 4 already passed, 4 % 3 + 1 = 2 takes the second.
  const Value weather = main::weather->table[cycle[passed % cycle.length() + 1][1]];
  if (weather) info.set("weatherNum", passed + 1);
  return weather;
}

}  // namespace vastel
