/*
 * Keeps old saves in order for two bygone events, working from flags in the character's record.
 * Each start sets its flags before it adds a quest, so a second call finds them and does nothing.
 * Stopping Halloween clears its story, stashes, jobs, events and items out of the save. Apart from
 * that, the two worlds trade their weather through the same record, and a worn backpack with a
 * hunger rule is fed, or wears out, as hours are reported.
 */
#include "rules/season/old_events.h"

#include "base/constants.h"
#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/server.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

const StartAction embaMade("27%", "emba", [](StartPause) { main::emba.make(); });
const StartAction halloweenMade("27%", "halloween", [](StartPause) { main::halloween.make(); });

constexpr Key kHalloweenStory = "halloween2020";
constexpr int kStoryEnd = 12;

bool isSet(Key flag) { return static_cast<bool>(main::character->get(flag)); }
bool hasReached(int level) { return main::level->getHeroValue("levelMax") >= level; }

// Goes from the last to the first, counted from 1, because removeAt() moves the later ones down; a
// forward walk would skip the neighbour of each one removed.
void removeStashes(const Value& templates) {
  const Value stashes = main::character->get("outerStashList");
  for (int at = stashes.length(); at > 0; --at)
    if (indexOf2(templates, stashes[at]["template"])) stashes.tableOrNull()->removeAt(at);
}

// With their events, also those whose job is gone already.
void removeJobs(const Value& categories) {
  for (const Value& info : main::barQuest->getHaveInfoList({.categoryList = categories}))
    main::barQuest->remove(info);
  // The category is looked up in the table of all jobs, not among those in hand, so an event is
  // still found after the loop above has taken its job.
  for (const Value& instance : main::character->get("randomEventList").items())
    if (indexOf2(categories, main::barQuest->table[instance["questId"]]["category"]))
      main::randomEvent->remove(instance);
}

// The weather being left must be stored before the other is loaded over it. Going into the shadow,
// `weather` is copied to weatherReal, then weatherShadow to `weather`.
void changeWorld(Key weatherLeft, Key weatherMet, const Value& isShadow) {
  Value record = main::character->table;
  record.set(weatherLeft, record["weather"].copy());
  record.set("weather", record[weatherMet].copy()).set("isShadow", isShadow);
}

void tellOfBag(const Value& rule, std::string_view what, const Value& item) {
  main::animation->run(Value::record(
      {{"id", "item_warning"}, {"text", caption(tr(what), item["name"].str())}, {"icon", rule["icon"]}}));
}

// Whether there was something to eat.
bool feedBag(const Value& rule) {
  const Value& need = rule["need"][1];
  const double amount = need[2].number(1);
  // The first need of the rule gives what to look for and how much, 1 if no amount is given. With
  // no match nothing is taken, and the caller lets the bag starve.
  const std::vector<TagMatch> meals =
      main::inventory->getItemTagList({.id = need[1], .limit = amount, .isChoose = true}).list;
  if (meals.empty()) return false;
  const Key meal = chance::rules.pick(meals).id;
  // The meal is paid as the need of a recipe put together on the spot, which holds nothing else.
  main::craft->run({.event = Value::record({{"need", Value::list({Value::list({meal, amount, true})})}})});
  tellOfBag(rule, "eaten", main::itemlist->get(meal));
  return true;
}

}  // namespace

bool OldEmba::check() const { return TEST_BUILD && !isSet("isStopEmba") && hasReached(25); }
bool OldEmba::checkStart() const { return check() && !isSet("isEmba2022"); }
bool OldEmba::checkWarning() const { return check() && !isSet("isEmbaWarning2022"); }

void OldEmba::start() const {
  if (!checkStart()) return;
  main::character->table.set("isEmba2022", true).set("isEmbaWarning2022", true);
  main::quest->addQuest({.id = "emba_intro", .stepId = 1});
  main::randomEvent->run({.id = "emba_intro"});
  main::game->save();
}

bool OldHalloween::checkShadow() const { return check() && isSet("isShadow"); }
bool OldHalloween::checkStart() const { return check() && !isSet("isHalloween2021") && hasReached(10); }

bool OldHalloween::checkStop() const {
  // check() is false for this event, so the two flags and a server time other than 0 decide.
  return isSet("isHalloween2021") && !isSet("isStopHalloween2021") && main::server->getTime() && !check();
}

void OldHalloween::start() const {
  if (!checkStart()) return;
  main::character->edit("isHalloween2021", true);
  main::quest->addQuest({.id = kHalloweenStory, .stepId = 2});
  main::game->save();
}

void OldHalloween::stop() const {
  // Only the stop flag is tested here, so ask checkStop() first: a save that never had the event
  // would lose its weather too.
  if (isSet("isStopHalloween2021")) return;
  const Value leftovers = content("season/old_halloween");
  Value record = main::character->table;
  record.set("isStopHalloween2021", true).set("weather", {}).set("isShadow", {});
  // A story that has reached its last step stays in the list; one broken off earlier goes.
  if (main::quest->getStepId(kHalloweenStory) != kStoryEnd)
    main::character->removeObjFromList("questList", kHalloweenStory);
  removeStashes(leftovers["stashTemplateList"]);
  removeJobs(leftovers["questCategoryList"]);
  if (const Value event = main::randomEvent->getCurrentObj(); event["isNeedShadow"] || event["isNeedReality"])
    record.set("randomEventId", {}).set("randomEventAreaId", {});
  for (const Value& itemId : leftovers["itemList"].items()) main::inventory->removeItem(itemId);
  main::inventory->clearMatrix();
}

void OldHalloween::goInShadow() const {
  // Without this test a second call would store the shadow's weather as the real one.
  if (!isSet("isShadow")) changeWorld("weatherReal", "weatherShadow", true);
}

void OldHalloween::goInReality() const {
  if (isSet("isShadow")) changeWorld("weatherShadow", "weatherReal", {});
}

void OldHalloween::tickHour(double hours) const {
  const Value bag = main::equipment->getObj("backpack"), rule = bag["events"]["monsterEat"];
  const Value stack = rule ? main::inventory->getItem(bag["id"]).info : Value();
  if (!stack) return;
  Value waited = main::character->table.sub("monsterEatHours");
  // Hours are counted for each bag by its id, so changing bags doesn't mix their hunger.
  waited.edit({bag["id"]}, hours, "+");
  if (waited[bag["id"]].number() < rule["hours"].number()) return;
  // The count starts again from 0 and drops any surplus: with a rule of 10 hours, a call with 24
  // brings one meal, not two.
  waited.set(bag["id"], 0);
  const bool hasEaten = feedBag(rule);
  if (!hasEaten) tellOfBag(rule, "starving", bag);
  // A meal takes wear off the bag and hunger adds the same amount. At 30 a time, an unworn bag
  // that finds no food reaches 90 after three misses and breaks at the fourth, which starts the
  // fight.
  if (Inventory::addInfoDepreciation(stack, rule["depreciation"].number() * (hasEaten ? -1 : 1)).after < 100)
    return;
  main::craft->broke({.id = bag["id"], .info = stack, .notWarning = true});
  main::inventory->afterAction();
  main::randomEvent->run(EventRun::of(rule["runRandomEvent"]));
  tellOfBag(rule, "start_fight", bag);
}

}  // namespace vastel
