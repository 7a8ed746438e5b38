/*
 * Runs the jobs in a survivor's hands, whose progress records live in the character's list.
 * addQuest files a new record and gives it its first step; after that the regular check looks for
 * a next step that may be entered and passes it to setStep, which runs the step's event and hands
 * a final step to complete. Completion works out the result, removes the record and only then
 * pays. Removal also drops the random events that carry the record's id, so a job should leave the
 * list through remove and not by a direct edit.
 */
#include "rules/quests/bar_quest.h"

#include <algorithm>

#include "base/helpers.h"
#include "base/presentation.h"
#include "rules/bases/job_board.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/quests/quest.h"
#include "rules/season/season_event.h"
#include "rules/shop/offer.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

// The jobs in hand: how they begin, go on and end.
namespace vastel {

namespace {

constexpr Key kHeld = "barQuestList";

// Works on a copy of the list, so callers can remove records from the character while they loop
// over it.
std::vector<Value> lastFirst(std::vector<Value> list) {
  std::ranges::reverse(list);
  return list;
}

// Whether the survivor stands in a base, or in his camp there; true when none is named.
bool isAt(const Value& baseId) {
  if (!baseId) return true;
  const Value areaId = main::baseNpc->getBase(baseId)["areaId"];
  const Value& here = main::cache->get("area");
  // A base without an area never matches, so two empty ids can't pass for the same place.
  return areaId && (here["id"] == areaId || here["parentId"] == areaId);
}

// The second mark is filed under the base's id, where suitsBase looks for it: the job is then
// closed at that base and stays open at others.
void noteDone(const Value& quest, const Base& base) {
  if (quest["isDisposable"]) main::character->edit({"barQuestDisposable", quest["id"]}, 1);
  if (base && quest["isBaseDisposable"])
    main::character->edit({"barQuestBaseDisposable", base.id(), quest["id"]}, 1);
  main::cache->edit("isQuestVote", true);
}

// A season's contract that has failed doesn't count among those taken.
void giveBackContract(const Value& seasonId) {
  if (!seasonId) return;
  Value season = main::seasonEvent->getSeasonInfo(seasonId);
  // The test keeps the count from dropping below zero.
  if (season["questAddCount"].number() > 0) season.edit({"questAddCount"}, 1, "-");
}

// A job's flags and arrows follow it at once, not only when the survivor next walks.
void redrawMarks() {
  main::map->update();
  main::map->updatePlayer();
}

}  // namespace

// An empty answer means that the job isn't held any more; verifyAll and complete rely on this to
// skip jobs that have ended meanwhile.
Value BarQuest::getQuestInfo(const Value& infoId) const {
  return infoId ? main::character->getObjFromList(kHeld, infoId).value : Value();
}

// Since checkHaveObj refuses a record whose job is gone from the table, such records don't show up
// here; code that has to reach them reads the raw list, as verifyAll and removeFullAll do.
std::vector<Value> BarQuest::getHaveInfoList(const HeldFilter& filter) const {
  std::vector<Value> held = main::character->get(kHeld).items();
  std::erase_if(held, [&](const Value& info) { return !checkHaveObj(info, filter); });
  return held;
}

Value BarQuest::getFirstInfo(Key questId) const {
  const Value& held = main::character->get(kHeld);
  return questId.isNone() ? Value() : held[indexOfList(held, "questId", questId)];
}

void BarQuest::addQuest(const JobStart& start) {
  // A start step of 0, the default, becomes 1. Without a step the method leaves before a record is
  // made or a running number used up.
  const Value quest = table[start.id], step = quests::getStepObj(quest, std::max(start.stepId, 1));
  if (!step) return;
  const Base base = main::baseNpc->getBase(start.baseId);
  Value info = newInfoObj(quest, {.baseId = base.id(),
                                  .level = JobBoard(base).getBarQuestLevel(),
                                  .timeAdd = start.timeAdd,
                                  .generateItemTable = start.generateItemTable});
  info.set("seasonId", start.seasonId);
  // The first of these is the base to which getGeneratedWorth measures the paid distance; it takes
  // nearBaseId only when this one is empty.
  info.set("rewardBaseId", start.nearBaseId).set("saveNearBaseId", start.nearBaseId);
  // The record must be in the list before its step is set: a first step that is already final
  // leads to complete, which ignores a record it can't find there.
  main::character->edit(kHeld, info, "insert");
  setStep(info, step, true);
}

// The craft conditions come first, and a refusal goes back just as they gave it. Without a
// progress record they are the whole answer; with one, the quest key, the counters and the place
// must fit as well.
Access BarQuest::checkStep(const Value& quest, const Value& step, const Value& info) const {
  if (!step) return {.isAllowed = false};
  const Value event = quests::getStepEvent(quest, step, info);
  if (Access access = main::craft->check({.event = event, .questInfo = info}); !access || !info)
    return access;
  return {.isAllowed = main::quest->checkQuestKey(info, step["needQuestKey"]) &&
                       quests::checkCounters(info, step) &&
                       (!step["isNeedNearBase"] || isAt(info["nearBaseId"])) &&
                       (!step["isNeedParentBase"] || isAt(info["baseId"]))};
}

// Tests no conditions itself: verify has asked checkStep beforehand, while addQuest and raiseStep
// put the job on a step regardless. The new step is stored before its event runs, so whatever the
// event sets off finds the job already there.
void BarQuest::setStep(const Value& info, const Value& step, bool isAdd) {
  const Value quest = table[info["questId"]];
  if (!quest || !step) return;
  quests::setStepObj(quest, info, step["id"].whole());
  quests::removeStepExtraEvent(quest, info, step["id"].whole());
  quests::prepareNextSteps(quest, info);
  main::craft->run({.event = quests::getStepEvent(quest, step, info),
                    .questInfo = info,
                    .notCraftCheck = true,
                    .notEventArea = true,
                    .notInventoryCheck = true});
  // A job that ends here is announced by complete, if at all; the else branch keeps it from being
  // reported as updated too.
  if (quests::isFinal(step))
    complete(info, {.isFailed = static_cast<bool>(step["isFailed"]),
                    .isNotice = static_cast<bool>(step["isNotice"]),
                    .rewardId = step["rewardId"],
                    .failId = step["failId"]});
  else if (quests::checkStepNotice(quest, step))
    quests::announce(isAdd ? Key("questadd") : Key("questupdate"), quest, info);
  redrawMarks();
  main::offer->afterQuestStep(info);
}

// Moves forward only: for a job at step 3, a call with 2 or 3 does nothing, and a call with 5 goes
// straight to 5 without passing 4.
void BarQuest::raiseStep(Key questId, int stepId) {
  if (const Value info = getFirstInfo(questId); info && quests::getCurrentStepId(info) < stepId)
    setStep(info, quests::getStepObj(table[questId], stepId));
}

void BarQuest::updateStepList(const QuestNews& news) {
  for (const Value& info : getHaveInfoList()) quests::updateStep(info, news);
  takePendingRewards();
}

// Goes through the raw list, so that records whose job has left the table still reach verify and
// are dropped there.
void BarQuest::verifyAll() {
  for (const Value& info : lastFirst(main::character->get(kHeld).items())) {
    // A job waits until its own event is over, or it would take the page from under the reader.
    const bool isBeingTold = main::randomEvent->getCurrentInfo()["questObjId"] == info["id"];
    // The loop runs over a copy, in which a job may linger that an earlier turn has ended, hence
    // the fresh look by id.
    if (getQuestInfo(info["id"]) && !isBeingTold) verify(info);
  }
}

void BarQuest::verify(const Value& info) {
  const Value quest = table[info["questId"]];
  if (!quest) return removeFull(info["questId"], info);
  const int stepId = quests::getCurrentStepId(info);
  const Value step = quests::getStepObj(quest, stepId);
  // initStep gives a nextId to each step that isn't final, so one without it has nowhere to go and
  // isn't tested for failure either.
  if (!step["nextId"]) return;
  // Candidates are tried in their order and the first that passes wins, so one check moves a job
  // by one step at most.
  for (const Value& next : quests::getStepObjNextList(quest, stepId)) {
    if (next["notCheckStep"] || !checkStep(quest, next, info)) continue;
    setStep(info, next);
    break;
  }
  // This looks at the step held before any move. If the move has just completed the job, cancel no
  // longer finds the record and changes nothing.
  if (quests::checkStepFailed(quest, info, step)) cancel(info);
}

void BarQuest::complete(Value info, const JobEnding& ending) {
  const Value quest = table[info["questId"]];
  if (!quest || !getQuestInfo(info["id"])) return;  // what has ended isn't paid again
  const Base base = main::baseNpc->getBase(info["baseId"]);
  // The id goes into the record because getRewardInfo and getFailInfo are called below without
  // one.
  info.set(ending.isFailed ? Key("failId") : Key("rewardId"),
           ending.isFailed ? ending.failId : ending.rewardId);
  const Value result = ending.isFailed ? getFailInfo(quest, info) : getRewardInfo(quest, info);
  if (ending.isFailed)
    giveBackContract(info["seasonId"]);
  else
    noteDone(quest, base);
  if (result["need"])
    main::craft->run({.event = Value::record({{"need", result["need"]}}), .notInventoryCheck = true});
  // The record goes before the pay: takeReward saves the game, and a save with the job still in it
  // would let it be paid a second time.
  remove(info);
  if (indexOf2(main::baseNpc->config.get("settlementAnalyticsQuestCategory"), quest["category"]))
    main::character->edit({"statistics", "barQuestComplete", base ? base.id() : Key("default")}, 1, "+");
  takeReward(result);
  if (ending.isNotice || quest["isNotice"])
    quests::announce("questcomplete", quest, info,
                     Value::record({{"isFailed", result["isFailed"]},
                                    {"itemList", getRewardInfoDesc(result).giveAll},
                                    {"completeInfo", result}}));
}

void BarQuest::afterDeath() {
  for (const Value& info : lastFirst(getHaveInfoList({.isFailAfterDeath = true}))) cancel(info);
}

void BarQuest::remove(const Value& info) {
  // Holds the record by itself, as the argument may refer into the list that is about to lose it.
  const Value gone = info;
  if (!gone["id"]) return;
  main::character->removeObjFromList(kHeld, gone["id"]);
  removeComponentAll(gone);
  redrawMarks();
}

void BarQuest::removeFull(Key questId, const Value& info) { remove(info ? info : getFirstInfo(questId)); }

// The exceptions are job ids and not record ids, so each held run of a named job stays.
void BarQuest::removeFullAll(const Value& notRemoveList) {
  for (const Value& info : lastFirst(main::character->get(kHeld).items()))
    if (!indexOf2(notRemoveList, info["questId"])) remove(info);
}

void BarQuest::removeObjAll(Key questId) {
  while (const Value info = getFirstInfo(questId)) remove(info);
}

// Without the test for an id, a record that has none would match events that belong to no job.
void BarQuest::removeComponentAll(const Value& info) const {
  for (const Value& instance : lastFirst(main::character->get("randomEventList").items()))
    if (info["id"] && instance["questObjId"] == info["id"]) main::randomEvent->remove(instance);
}

}  // namespace vastel
