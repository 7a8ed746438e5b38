/*
 * Chooses the next advice for the survivor and remembers when it was given. verifyAll puts one id
 * at most into `adviceId`, and only while `isNewAdvice` is set. run then stamps the time, hands
 * out the quests if they are accepted and frees `adviceId`; checkAccess reads that stamp to keep
 * the advice back.
 */
#include "rules/quests/advice.h"

#include <algorithm>

#include "base/constants.h"
#include "base/content.h"
#include "base/start_action.h"
#include "rules/craft/craft.h"
#include "rules/level/level.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "services/config/hard.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

// Radiation sickness is near when half the dose that brings it has been taken.
void noticeRadiation() {
  const Value& lightest = main::hard->getValue("arsList")[1];
  // Written as false too, so the sign goes once the dose falls: with sickness at 100 it is on from
  // 50.
  const bool isNear = main::character->get("radiation").number() >= lightest[2].number() / 2;
  main::cache->edit({"nearDisease", Key(lightest[1])}, isNear);
}

// How large buildings are searched is told once, in a town, to one who has found his feet.
void noticeTown() {
  if (main::cache->get("area", "areaType").whole() != CITY) return;
  // Below level 3 nothing is noted, so the chance comes again on a later call.
  if (main::character->get("memory", "large_buildings") || main::level->getHeroValue("level") < 3) return;
  main::character->edit({"memory", "large_buildings"}, 1);
  main::character->edit("isAdviceSchool", true);
}

}  // namespace

// The cooldown is in the survivor's seconds, one day by default.
Advice::Advice() : Registry("advice") { defaults = Value::record({{"priority", 1}, {"cooldown", 86400}}); }

void Advice::initAll() { initList(content("quests/advice_list")); }

Value Advice::init(Value record) {
  if (!record["text"]) record.set("text", strings.get("adviceList", Key(record["id"])));
  return Registry::init(record);
}

bool Advice::checkAccess(const Value& obj) const {
  if (const Value& shown = main::character->get("adviceTable", Key(obj["id"]))) {
    const double since = main::character->get("seconds").number() - shown["time"].number();
    // Shown at 1000 with a cooldown of 86400, it is free again at 87400 exactly. A disposable one
    // never returns.
    if (obj["isDisposable"] || since < obj["cooldown"].number()) return false;
  }
  // A single offered quest that is already in the survivor's list holds back the whole advice.
  for (const Value& offered : obj["setQuestStep"].items())
    if (main::character->getObj("questList", offered[1])) return false;
  return static_cast<bool>(main::craft->check({.event = obj}));
}

std::vector<Value> Advice::getList() const {
  std::vector<Value> ids = Registry::getList(Value::record({{"sortId", "priority"}, {"isDesc", true}}));
  std::erase_if(ids, [this](const Value& one) { return !checkAccess(get(Key(one))); });
  return ids;
}

void Advice::verifyAll() {
  noticeRadiation();
  noticeTown();
  if (main::character->get("adviceId") || !main::character->get("isNewAdvice")) return;
  const std::vector<Value> ids = getList();
  // `isNewAdvice` stays set, so the next call tries again.
  if (ids.empty()) return;
  main::character->edit("adviceId", ids.front());
  main::character->edit("isNewAdvice", {});
}

void Advice::run(const Value& obj, bool isAcceptQuest) {
  // Stamped also when the quests are declined, so the cooldown runs either way.
  main::character->edit({"adviceTable", Key(obj["id"])},
                        Value::record({{"id", obj["id"]}, {"time", main::character->get("seconds")}}));
  if (isAcceptQuest)
    for (const Value& offered : obj["setQuestStep"].items())
      main::quest->addQuest({.id = offered[1], .stepId = offered[2].whole()});
  main::character->edit("adviceId", {});
}

// The object has to be made before its list can be loaded through it.
static const StartAction steps[] = {
    {"27%", "advice", [](StartPause) { main::advice.make(); }},
    {"35%", "advice.initAll", [](StartPause) { main::advice->initAll(); }},
};

}  // namespace vastel
