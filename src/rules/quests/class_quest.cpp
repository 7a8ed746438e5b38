/*
 * Walks the graph of a quest's steps and keeps the progress record that moves through it. The
 * quest is only read; `info` is a handle, so what is written here shows in the record that the
 * caller holds. Entering a step wipes what belonged to the one before, clears the events of
 * branches not taken, then lays out counters for the steps that may follow. News of kills and
 * deals raises those counters, and checkCounters later tells whether a pending step has enough;
 * neither enters a step.
 */
#include "rules/quests/class_quest.h"

#include <algorithm>

#include "base/helpers.h"
#include "base/presentation.h"
#include "base/text.h"
#include "rules/bases/base_npc.h"
#include "rules/bases/npc.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/character.h"

// The steps of a quest, and the progress record that goes through them.
namespace vastel::quests {

namespace {

constexpr Key kTallies[] = {"needBuyerSell", "needEventItemSpend"};

double now() { return main::character->get("seconds").number(); }

// The step that lies so far from another on the survivor's way.
Value stepAlong(const Value& quest, const Value& info, int stepId, int offset) {
  // On a path of 1, 2, 5, offset 1 from step 2 gives step 5 and offset -1 gives step 1. A step off
  // the path, or an offset past either end, gives nothing.
  const std::vector<int> path = getHistoryStepList(quest, info);
  const int length = static_cast<int>(path.size());
  const int at = static_cast<int>(std::find(path.begin(), path.end(), stepId) - path.begin());
  if (at == length || at + offset < 0 || at + offset >= length) return {};
  return getStepObj(quest, path[at + offset]);
}

Value drawNearBase(Key baseId) {
  const std::vector<Key> ids = main::baseNpc->getBase(baseId).getNearBaseList();
  return ids.empty() ? Value() : Value(chance::rules.pick(ids));
}

void addCounter(Value info, const Value& step) {
  if (!step["needKillUnit"] && !step["needBuyerSell"] && !step["needEventItemSpend"]) return;
  // The conditions are copied because the counts are written into them; without the copy, progress
  // would end up in the quest itself.
  Value counter = Value::record({{"id", step["id"]}, {"needKillUnit", step["needKillUnit"].copy()}});
  for (const Key tally : kTallies) counter.set(tally, step[tally].copy());
  info.sub("stepInfoList").push(counter);
}

// setStepObj clears `nearBaseId`, so a base is settled once for each step entered, and its pending
// steps share it. A base promised in `saveNearBaseId` goes before the drawn one and is then used
// up, but only where a neighbour could be drawn.
void chooseNearBase(Value info) {
  if (!info["baseId"] || info["nearBaseId"]) return;
  const Value drawn = drawNearBase(info["baseId"]), promised = info["saveNearBaseId"];
  if (drawn) info.set("nearBaseId", promised ? promised : drawn).set("saveNearBaseId", {});
}

// `kills` is {tag or object id, goal, count}. The count stops at the goal: with a goal of 5 and a
// count of 4, two matching enemies make 6, stored as 5.
void countKills(Value kills, const Value& units) {
  if (!kills || !units) return;
  double count = kills[3].number();
  for (const Value& unit : units.items())
    if (checkTag(unit, kills[1]) || unit["objId"] == kills[1]) ++count;
  kills.set(3, std::min(count, kills[2].number()));
}

// Entries {taker, item or tag, count, done} against deals {taker, item, quantity}.
void countDeals(const Value& entries, const Value& deals) {
  // In an entry "all" fits whatever taker or item the deal has. The sum isn't capped: an entry
  // that asks for 10 and has 8 stands at 11 after a deal of 3. One deal counts for each entry that
  // it fits.
  const Value all = "all";
  for (Value entry : entries.items())
    for (const Value& deal : deals.items())
      if ((entry[1] == all || entry[1] == deal[1]) &&
          (entry[2] == all || entry[2] == deal[2] || checkTag(main::itemlist->get(deal[2]), entry[2])))
        entry.set(4, entry[4].number() + deal[3].number());
}

Value colourOr(const Value& colour) { return colour ? colour : Value("beige"); }

}  // namespace

std::string getName(const Value& quest) { return (quest["name"] ? quest["name"] : quest["id"]).str(); }

// --- The graph ---

Value getStepObjComplete(const Value& quest) {
  for (const auto& [id, step] : quest["stepList"])
    if (step["isComplete"]) return step;
  return {};
}

std::vector<Value> getStepObjNextList(const Value& quest, int stepId) {
  std::vector<Value> steps;
  // `nextId` may be one number or a list. Numbers without a step are dropped, and the order is
  // kept because getStepObjNext takes the first as the main way.
  for (const Value& id : story::oneOrMany(getStepObj(quest, stepId)["nextId"]))
    if (const Value& step = getStepObj(quest, id.whole())) steps.push_back(step);
  return steps;
}

Value getStepObjNext(const Value& quest, int stepId) {
  const std::vector<Value> steps = getStepObjNextList(quest, stepId);
  return steps.empty() ? Value() : steps.front();
}

std::vector<Value> getStepObjExtraList(const Value& quest, int stepId) {
  std::vector<Value> shown;
  for (const Value& step : getStepObjNextList(quest, stepId))
    if (shown.empty() || step["isExtraQuest"]) shown.push_back(step);
  return shown;
}

StepQuery resolve(const Value& quest, StepQuery at) {
  if (!at.stepObj) at.stepObj = getStepObj(quest, at.stepId ? at.stepId : getCurrentStepId(at.info));
  at.stepId = at.stepObj["id"].whole();
  if (!at.stepObjNext) at.stepObjNext = getStepObjNext(quest, at.stepId);
  return at;
}

// --- The way that the survivor has come ---

Value getStepObjLast(const Value& quest, const Value& info, int stepId) {
  const int position = indexOf2(info["stepList"], stepId ? stepId : getCurrentStepId(info));
  return position > 1 ? getStepObj(quest, info["stepList"][position - 1].whole()) : Value();
}

// Rebuilds the way from step 1 along the graph, since `stepList` may also hold side steps. It ends
// at a complete step, at a step already on the path, or where no way on qualifies.
std::vector<int> getHistoryStepList(const Value& quest, const Value& info) {
  std::vector<int> path;
  int id = 1;
  while (getStepObj(quest, id) && std::find(path.begin(), path.end(), id) == path.end()) {
    path.push_back(id);
    if (getStepObj(quest, id)["isComplete"]) break;
    const std::vector<Value> ways = getStepObjNextList(quest, id);
    // A way qualifies if its number isn't above the current step's and it was entered; the last
    // way needs no entry, as the fallback. Say step 2 leads to 3 and 5, the survivor stands at 5
    // and 3 was not entered: 3 is passed over and 5 taken. Step 6 is then too high, so `id`
    // becomes 0 and the path is 1, 2, 5.
    const auto taken = std::find_if(ways.begin(), ways.end(), [&](const Value& way) {
      return way["id"].whole() <= getCurrentStepId(info) &&
             (way == ways.back() || indexOf2(info["stepList"], way["id"]));
    });
    id = taken == ways.end() ? 0 : (*taken)["id"].whole();
  }
  return path;
}

Value getHistoryStepObjNext(const Value& quest, const Value& info, int stepId) {
  return stepAlong(quest, info, stepId, 1);
}
Value getHistoryStepObjLast(const Value& quest, const Value& info, int stepId) {
  return stepAlong(quest, info, stepId, -1);
}

// --- Items that stand in for others ---

Value getGenerateItemInfo(const Value& quest, Key itemId, const Value& info) {
  const Value& drawn = info["generateItemTable"][itemId];
  return drawn ? drawn : quest["generateItemTable"][itemId][1];
}

Value getStepNeed(const Value& quest, const Value& step, const Value& info) {
  const Value needs = step["need"].copy();
  // Only the copy changes. A need of 3 whose item is replaced with multiplier 2 becomes 6 of the
  // replacement; a missing count or multiplier is taken as 1.
  for (Value need : needs.items())
    if (const Value other = getGenerateItemInfo(quest, need[1], info))
      need.set(1, other[1]).set(2, math2::round(need[2].number(1) * other[2].number(1)));
  return needs;
}

Value getStepEvent(const Value& quest, const Value& step, const Value& info) {
  return inheritance3(Value::record({{"need", getStepNeed(quest, step, info)}}), step);
}

// --- Who gives it ---

Value getBuyEventObj(const Value& quest) {
  const Value& ways = quest["buyEventList"];
  // Runs from the end, so a later entry wins. One without `eventForAccess` is open to everybody
  // and hides those before it; `needEventCurrency` counts only when no entry is open.
  for (int at = ways.length(); at >= 1; --at)
    if (const Value& access = ways[at]["eventForAccess"]; !access || main::craft->check({.event = access}))
      return ways[at];
  const Value& price = quest["needEventCurrency"];
  return price ? Value::record({{"needEventCurrency", price}}) : Value();
}

Value getBaseNpc(Key baseId) { return main::baseNpc->table[baseId]; }

Value getNpcObj(const Value& quest, Key baseId) {
  const Base base = main::baseNpc->getBase(baseId);
  const Value id = quest["npcId"] ? quest["npcId"] : base["barNpcId"];
  return main::npc->table[base.getRedirectNpcId(id)];
}

bool checkNeedNearBase(const Value& quest, Key baseId, int stepId) {
  const bool hasBase = static_cast<bool>(getBaseNpc(baseId));
  if (hasBase && getStepObj(quest, stepId)["addEventArea"]["isNearBaseNpc"]) return true;
  const std::vector<Value> steps = getStepObjNextList(quest, stepId);
  return std::any_of(steps.begin(), steps.end(), [&](const Value& step) {
    return (hasBase && step["isNeedNearBase"]) || step["addEventArea"]["isNearBaseNpc"];
  });
}

Value getPreviewNearBaseId(const Value& quest, Key baseId, int stepId) {
  return checkNeedNearBase(quest, baseId, stepId) ? drawNearBase(baseId) : Value();
}

// --- Categories ---

Key getCategoryUI(const Value& quest, const Value& info) {
  if (getStepObj(quest, getCurrentStepId(info))["isComplete"]) return "complete";
  const Key kind = quest["classId"];
  return kind == Key("bar_quest") ? kind : kind == Key("daily_quest") ? Key("daily") : Key("uncomplete");
}

std::string getCategoryTextUI(const Value& quest, const Value& info) {
  const Key category = getCategoryUI(quest, info);
  if (category == Key("complete")) return tr("complete");
  if (category == Key("bar_quest")) return tr("notComplete");
  return category == Key("daily") ? tr("dailyQuest") : tr("mainQuest");
}

Value getCategoryColor(const Value& quest) {
  return colourOr(main::baseNpc->config.get("questCategoryColor")[quest["category"]]);
}
Value getDifficultyColor(const Value& quest) {
  return colourOr(main::baseNpc->config.get("questDifficultyColor")[quest["difficulty"].whole()]);
}

// --- Entering a step ---

void setStepObj(const Value& quest, Value info, int stepId) {
  const Value& step = getStepObj(quest, stepId);
  if (!step) return;
  info.set("stepId", stepId).set("isFailed", step["isFailed"]).set("isComplete", step["isComplete"]);
  // The base and the counters belong to the step being left; prepareNextSteps fills them again and
  // so has to come later. The delays of the next steps are measured from `timeStep`.
  info.set("timeStep", now()).set("nearBaseId", {}).set("stepInfoList", Value::table());
  // Set once for the whole quest, because checkStepFailed measures `timeFail` from it and further
  // steps must not prolong the time.
  if (!info["timeAddQuest"]) info.set("timeAddQuest", now());
  for (const Key list : {Key("stepList"), Key("newStepList")})
    mergeObjList(info.sub(list), Value::list({stepId}));
}

// setStepObj must have put `stepId` into `stepList` first: the step before is found by its
// position there, and the entered branch is spared by it. If step 2 led to 3 and 4 and 3 was
// entered, the events of 4 go and those of 3 stay.
void removeStepExtraEvent(const Value& quest, const Value& info, int stepId) {
  for (const Value& branch : getStepObjNextList(quest, getStepObjLast(quest, info, stepId)["id"].whole())) {
    if (indexOf2(info["stepList"], branch["id"])) continue;
    for (const Value& instance :
         main::randomEvent->getHaveInfoList({.questObjId = info["id"], .questStepId = branch["id"]}))
      main::randomEvent->remove(instance);
  }
}

void prepareNextSteps(const Value& quest, Value info) {
  for (const Value& step : getStepObjNextList(quest, getCurrentStepId(info))) {
    addCounter(info, step);
    // Comes before the event area, so that `info` already names the base when createEventArea
    // receives it.
    if (step["isNeedNearBase"]) chooseNearBase(info);
    if (step["addEventArea"]) main::randomEvent->createEventArea(step["addEventArea"], info, step["id"]);
  }
}

void announce(Key type, const Value& quest, const Value& info, const Value& more) {
  const Value about = inheritance3(Value::record({{"questObj", quest}, {"questInfo", info}}), more);
  main::animation->addMapNotification(Value::record({{"type", type}, {"info", about}}));
}

// --- Counted conditions ---

Value getStepInfo(const Value& info, const Value& step) {
  for (const auto& [position, counter] : info["stepInfoList"])
    if (counter["id"] == step["id"]) return counter;
  return {};
}

void updateStep(const Value& info, const QuestNews& news) {
  // Each pending step counts for itself, so one kill can serve two of them.
  for (const Value& counter : info["stepInfoList"].items()) {
    countKills(counter["needKillUnit"], news.unitObjList);
    countDeals(counter["needBuyerSell"], news.buyerSellList);
    countDeals(counter["needEventItemSpend"], news.eventSpendList);
  }
}

bool checkCounters(const Value& info, const Value& step) {
  if (info["stepInfoList"].length() == 0) return true;
  const Value counter = getStepInfo(info, step);
  // Kills are compared with the goal in the step, and a missing counter counts as unmet. Tallies
  // are compared with the goals copied into the counter: 7 done of 10 refuses, 12 of 10 passes.
  if (const Value& kills = step["needKillUnit"];
      kills && (!counter || counter["needKillUnit"][3].number() < kills[2].number()))
    return false;
  for (const Key tally : kTallies)
    for (const auto& [position, entry] : counter[tally])
      if (entry[4].number() < entry[3].number()) return false;
  return true;
}

// --- What is asked of a progress record ---

bool checkNewStep(const Value& info, int stepId) {
  return stepId ? indexOf2(info["newStepList"], stepId) != 0 : info["newStepList"].length() > 0;
}

void removeNewStep(const Value& quest, Value info, int stepId) {
  if (!checkNewStep(info)) return;
  Value unseen = Value::table();
  // A complete step leaves nothing unseen. Otherwise seeing a step covers lower numbers too: of 3,
  // 4 and 5, seeing 4 leaves 5.
  if (!getStepObj(quest, stepId)["isComplete"])
    for (const Value& id : info["newStepList"].items())
      if (id.whole() > stepId) unseen.push(id);
  info.set("newStepList", unseen);
}

bool checkStepNotice(const Value& quest, const Value& step) {
  return (quest["isNotice"] || step["isNotice"]) && !step["notNotice"];
}

bool checkStepFailed(const Value& quest, const Value& info, const Value& step) {
  // The time runs from the start of the quest, not of the step: added at 1000 with a `timeFail` of
  // 3600, it fails from 4600 on.
  return quest["timeFail"] && step && !step["isStopTimeFail"] && info["timeAddQuest"] &&
         now() >= info["timeAddQuest"].number() + quest["timeFail"].number();
}

// True for a failed step as well: it asks whether the quest is over.
bool checkComplete(const Value& quest, const Value& info) {
  return isFinal(getStepObj(quest, getCurrentStepId(info)));
}

bool checkDisposable(const Value& quest) {
  return quest["isDisposable"] && main::character->get("barQuestDisposable", quest["id"]);
}

// --- Rewards ---

int getRewardId(const Value& quest, const Value& from) {
  constexpr int kLongestWay = 100;
  if (from["rewardId"]) return from["rewardId"].whole();
  Value step = from;
  for (int walked = 0; walked < kLongestWay; ++walked) {
    const std::vector<Value> ways = getStepObjNextList(quest, step["id"].whole());
    if (ways.empty()) break;
    const auto open = std::find_if(ways.begin(), ways.end(), [](const Value& way) {
      return !way["needState"] ||
             main::craft->check({.event = Value::record({{"needState", way["needState"]}})});
    });
    // Where no way is open the first stands in, so the walk goes on; the limit ends it if steps
    // lead in a circle. Completing without a `rewardId` means reward 1, while a way that runs out
    // gives 0.
    step = open == ways.end() ? ways.front() : *open;
    if (step["rewardId"] || step["isComplete"]) return step["rewardId"].whole(1);
  }
  return 0;
}

Value getRewardEntry(const Value& quest, const Value& info, int rewardId) {
  return quest["rewardList"][rewardId ? rewardId : info["rewardId"].whole(1)];
}
Value getFailEntry(const Value& quest, const Value& info, int failId) {
  return quest["failList"][failId ? failId : info["failId"].whole(1)];
}

}  // namespace vastel::quests
