/*
 * Earns his living by bar jobs and by hunting. takeJobs() fills his hands within a share of his
 * load. workOnJobs() brings one held job a step further: the job's event or its next step decides
 * whether he travels, talks, hunts a certain prey or deals with the base that gave it. Progress is
 * judged by comparing the job's step and way before and after. hunt() serves the jobs as well as
 * his wish to grow, and counts a battle as success whether he won it or not.
 */
#include "jobs.h"

#include <algorithm>

#include "base/helpers.h"
#include "combat.h"
#include "gear.h"
#include "provisions.h"
#include "rules/bases/job_board.h"
#include "rules/battle/battle.h"
#include "rules/battle/units/unit.h"
#include "rules/events/random_event.h"
#include "rules/explore/wild/search_biome.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "self.h"
#include "services/storage/cache.h"
#include "trade.h"
#include "travel.h"

namespace vastel::player {

namespace {

// What a job asks for that he hasn't got.
bool lacksGoods(const Value& job, const Value& info) {
  // Only steps marked isShowBarNeed count. A need holds what is asked for at 1 and how many at 2,
  // with 1 as the default.
  for (const Value& step : job["stepList"].items())
    for (const Value& need : quests::getStepNeed(job, step, info).items())
      if (step["isShowBarNeed"] &&
          main::inventory->getItemTagCount({.id = need[1], .isAll = true}) < need[2].number(1))
        return true;
  return false;
}

// The freight that comes with a job, in grams.
double freightOf(const Value& job) {
  // Lists count from 1, so this is the job's first step and what it hands over.
  double weight = 0;
  for (const Value& row : job["stepList"][1]["give"].items())
    weight += main::itemlist->get(row[1], "weight").number() * row[2].number(1);
  return weight;
}

Value nextStep(const Value& info) {
  const Value job = main::barQuest->table[info["questId"]];
  const std::vector<Value> next = quests::getStepObjNextList(job, quests::getCurrentStepId(info));
  // Empty when no step follows, and the callers look into it without asking first.
  return next.empty() ? Value() : next.front();
}

// Talks to whom the instance of an event waits for at its base.
bool talk(const Value& instance) {
  const Base base = main::baseNpc->getBase(instance["baseId"]);
  if (baseHere().id() != base.id() && !visit(base)) return false;
  // The conversation is found by its instance, so that another one waiting at the same base isn't
  // begun instead.
  for (const Conversation& one : base.getEventInfoList())
    if (one.info == instance) {
      main::randomEvent->run({.id = one.id,
                              .info = one.info,
                              .baseId = base.id(),
                              .questId = one.questId,
                              .notArea = true,
                              .notInterfaceClose = true});
      react();
      return true;
    }
  return false;
}

bool isAmong(const Value& prey, const Value& group) {
  // No prey means that anybody will do; otherwise one unit with that id or tag is enough for the
  // whole group.
  return !prey || std::ranges::any_of(group["list"].items(), [&](const Value& id) {
    return id == prey || checkTag(main::battle->unit.get(id), prey);
  });
}

bool workOn(const Value& info) {
  constexpr double kFurthest = 250;  // km that a job is worth
  const Value number = info["id"], before = Value::list({info["stepId"], info["keyTable"]["way"]});
  // Fetches the job by its number and holds it against what was noted before. A job that is gone
  // counts as moved.
  const auto hasMoved = [&] {
    const Value now = main::barQuest->getQuestInfo(number);
    return !now || now["stepId"] != before[1] || now["keyTable"]["way"] != before[2];
  };
  const Value next = nextStep(info);
  if (const Value instance = main::randomEvent->getEventForQuest(number)) {
    if (!instance["areaId"]) return talk(instance) && hasMoved();
    const auto point = main::location->getXY(instance["areaId"]);
    if (!point || wayTo(*point) > kFurthest || !travelTo(*point)) return false;
    // Arriving has set nothing going, so he steps aside and comes back in order to enter the place
    // again.
    if (!hasMoved() && !main::randomEvent->checkResumeCurrent()) {
      walkTo({point->x + 0.01, point->y});
      walkTo(*point);
    }
    takeSpoils();
    return hasMoved();
  }
  if (next["needKillUnit"]) {
    // Up to 12 hunts of about 3 hours each; one without a battle ends the tries. The row is
    // cleared, so that fights for a job don't count towards kTiredOfFights in life.cpp.
    for (int tries = 0; tries < 12 && !hasMoved() && hunt(3, next["needKillUnit"][1]); ++tries) self.row = 0;
    return hasMoved();
  }
  if (next["isNeedParentBase"] || next["needBuyerSell"]) {
    const Base base = main::baseNpc->getBase(info["baseId"]);
    if (!visit(base)) return false;
    deal(base);
    // Has the quests checked after the trade, so that what was just sold or handed over can count
    // before hasMoved() asks.
    main::quest->verifyQuestAll();
    return hasMoved();
  }
  return false;
}

}  // namespace

int takeJobs(const Base& base) {
  const JobBoard board(base);
  int taken = 0;
  // Half of his load is meant for freight, less what the held jobs brought: of 40000 with 5000
  // held, 15000 are left.
  double room = 0.5 * main::cache->get("workloadAll").number();
  for (const Value& info : main::barQuest->getHaveInfoList())
    room -= freightOf(main::barQuest->table[info["questId"]]);
  for (const BoardEntry& entry : board.getQuestDataList()) {
    if (!entry.isBlock)
      note("is offered %s: %s%s", entry.id.text().c_str(), board.checkTakeQuest(entry.obj).reason.c_str(),
           lacksGoods(entry.obj, entry.info) ? "lacks goods" : "");
    // The room may fall below 0; the max() still lets jobs without freight through then.
    if (entry.isBlock || !board.checkTakeQuest(entry.obj) || lacksGoods(entry.obj, entry.info) ||
        freightOf(entry.obj) > std::max(room, 0.0))
      continue;
    room -= freightOf(entry.obj);
    taken += board.takeQuest(entry.obj);
  }
  return taken;
}

bool workOnJobs() {
  for (const Value& info : main::barQuest->getHaveInfoList()) {
    if (nextStep(info)["needQuestDay"]) continue;  // it comes by itself
    note("works on %s, step %d", info["questId"].str().c_str(), info["stepId"].whole());
    const bool isDone = workOn(info);
    credit("jobs");
    // One success is enough for a call, so that his needs are looked at again before the next job.
    if (isDone) return self.row = 0, true;
    // What he can't do he gives back, so that others fit into his hands.
    if (const Value held = main::barQuest->getQuestInfo(info["id"]);
        held && quests::checkCancel(main::barQuest->table[held["questId"]])) {
      note("gives %s back at step %d", held["questId"].str().c_str(), held["stepId"].whole());
      main::barQuest->cancel(held);
    }
  }
  return false;
}

bool hunt(double forHours, const Value& prey) {
  constexpr double kThreadbare = 60;  // what is left of his armour he keeps for those who come for him
  const double until = hours() + forHours;
  const double worn = main::inventory->getItemDepreciation(main::equipment->getSlot("armor")).number();
  if (main::cache->get("biome", "notSearch") || !isArmed() || worn > kThreadbare) return false;
  // The loop stops as soon as this number changes, so one hunt brings one battle, and the answer
  // rests on it too.
  const int battles = self.battles;
  main::searchBiome->open();
  while (hours() < until && self.battles == battles && main::searchBiome->checkHunting() &&
         stat("hp") > self.nature.fightsAbove) {
    main::searchBiome->hunting();
    react();
    // He has met nobody yet, or not the prey he is after: he looks on without a fight.
    if (!main::searchBiome->checkStart() ||
        !isAmong(prey, main::cache->get("searchBiome", "obj", "enemyObj")))
      continue;
    main::searchBiome->resume();
    wait([] { return static_cast<bool>(main::cache->get("searchBiome", "isRun")); });
  }
  // Reached however the loop ended, so the search opened above is closed before he packs.
  main::searchBiome->stop();
  takeSpoils();
  care();
  return self.battles > battles;
}

}  // namespace vastel::player
