/*
 * Keeps the survivor's perk levels and turns them into effect totals. Level changes go through
 * setLevel, which stores the masked level, counts the action, has updateAll rebuild the totals and
 * then fits the body to the new maxima. buy takes points before raising a level, while
 * runActionEvent lets the craft rules carry out an action's entry, gives points back on a cancel
 * and saves. init and initAll prepare the records that all this relies on.
 */
#include "rules/level/perk.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "rules/account/analytics.h"
#include "rules/account/profile.h"
#include "rules/account/trackers.h"
#include "rules/craft/craft.h"
#include "rules/items/equipment.h"
#include "rules/level/level.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/effect_totals.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

constexpr Key kCancel = "cancel", kRefresh = "refresh";

double costOf(const Value& perk) { return perk["cost"].number(1); }
// Goes up with each change of a level and each refresh.
void countAction() { main::character->edit("perkActionNum", 1, "+"); }

// At level 2 a group with the list {5, 10, 15} under a key gets 10 there; a value that is no list
// is taken over as it is.
Value groupAtLevel(const Value& group, int level) {
  Value values = Value::table();
  for (const auto& [key, value] : group) values.set(key, Perks::atLevel(value, level));
  return values;
}

void addToTotals(const Value& totals, const Value& perk, int level) {
  // Immunities are the same at all levels, so they are passed on unresolved.
  Value groups = Value::record({{"immunityDiseaseList", perk["immunityDiseaseList"]}});
  for (const Key group : kItemEffects) groups.set(group, groupAtLevel(perk[group], level));
  addToEffectTotals(totals, groups, groupAtLevel(perk["effect"], level));
}

// A maximum may have fallen, and with it what he can carry.
void fitBody() {
  for (const Key stat : kNeeds)
    if (const double most = main::calculate->getMax(stat); main::character->get(stat).number() > most)
      main::character->edit(stat, most);
  main::character->updateWorkload();
  main::character->updateSpeed();
}

}  // namespace

Perks::Perks() : Registry("perk") {}

// The order matters: the defaults come out of the configuration, and init reads its templates
// there while the list is loaded.
void Perks::initAll() {
  config.table = content("level/perk_config");
  defaults = config.get("defaultPerk");
  initList(joinedContent("level/perk_list"));
  for (const auto& [id, perk] : table)
    if (perk["type"]) config.table.sub("playerPerkList").push(id);
}

Value Perks::init(Value record) {
  const Key id = record["id"];
  // The template comes before the fallbacks below, so that they fill only what it leaves open too.
  inheritance3(record, config.get("templateTable", record["template"]));
  if (!record["nameId"]) record.set("nameId", Value::list({"perkTable", id, "name"}));
  if (!record["textId"]) record.set("textId", Value::list({"perkTable", id, "text"}));
  if (!record["iconFile"]) record.set("iconFile", id);
  // Gives a perk without a list exactly one level.
  if (!record["levelList"]) record.set("levelList", Value::list({1}));
  return Registry::init(record);
}

const Value& Perks::atLevel(const Value& value, int level) {
  // Levels outside the list take its nearest end: of three entries, level 0 gets the first and
  // level 5 the third.
  return value.length() ? value[std::clamp(level, 1, value.length())] : value;
}

int Perks::getLevel(Key id) const {
  const Value& masked = main::character->get("perkTable")[id];
  // Limited to the levels the perk has now, so a stored level beyond a shortened list reads as the
  // last one.
  return masked ? static_cast<int>(math2::limit(math2::decode(masked), 0, get(id, "levelList").length())) : 0;
}

std::vector<Perks::Held> Perks::getHeldList() const {
  std::vector<Held> held;
  for (const auto& [id, masked] : main::character->get("perkTable"))
    if (const int level = getLevel(id)) held.push_back({get(id), level});
  return held;
}

void Perks::setLevel(const Value& record, int level) {
  // Level 0 removes the entry instead of storing a zero.
  main::character->table.sub("perkTable").set(record["id"], level > 0 ? math2::encodeList(level) : Value());
  countAction();
  updateAll();
  // Comes after updateAll, so that the maxima are asked for once the new totals are stored.
  fitBody();
}

void Perks::addLevel(Key id, int levels) {
  const Value perk = table[id];
  if (!perk) return;
  // A perk may bring a disease record with it, added on every raise.
  if (perk["diseaseId"]) main::disease->add({.id = perk["diseaseId"], .progressHealing = 1});
  setLevel(perk, std::min(getLevel(id) + levels, perk["levelList"].length()));
}

bool Perks::checkBuy(const Value& obj) const { return main::level->getHeroValue("pointPerk") >= costOf(obj); }

bool Perks::buy(const Value& obj) {
  // Has to be settled before paying, because addPointPerk stops at 0 and doesn't refuse.
  if (!checkBuy(obj) || getLevel(obj["id"]) >= obj["levelList"].length()) return false;
  main::level->addPointPerk(-costOf(obj));
  addLevel(obj["id"]);
  main::cache->edit("isNewPerkVote", true);
  main::game->save();
  return true;
}

// The first entry whose conditions hold is taken. If none does, the last one is answered, so there
// is still a price to show; checkActionEvent therefore tests the entry once more.
Value Perks::getActionEvent(Key actionId, const Value& obj) const {
  const Value& entries = (obj ? obj : defaults)["actionTable"][actionId];
  for (const auto& [position, entry] : entries)
    if (main::craft->check({.event = entry})) return entry;
  return entries[entries.length()];
}

double Perks::getActionCost(Key actionId, const Value& obj) const {
  const Value prices = getActionEvent(actionId, obj)["needEventCurrency"];
  return prices[indexOfList(prices, 1, "caps")][2].number();
}

bool Perks::checkActionEvent(Key actionId, const Value& obj) const {
  if (actionId == kCancel && (obj["notActionCancel"] || getLevel(obj["id"]) < 1)) return false;
  const Value event = getActionEvent(actionId, obj);
  return event && main::craft->check({.event = event});
}

bool Perks::runActionEvent(Key actionId, const Value& obj) {
  // Chosen before run, which may change what the survivor has and with it the entry that would
  // fit. The costs reported below are thus those of the entry that was carried out.
  const Value event = getActionEvent(actionId, obj);
  if (!checkActionEvent(actionId, obj) || !main::craft->run({.event = event})) return false;
  if (actionId == kCancel) {
    // Gives back the points of one level, to match the single level taken below.
    main::level->addPointPerk(costOf(obj));
    setLevel(obj, getLevel(obj["id"]) - 1);
  } else if (actionId == kRefresh) {
    countAction();
  }
  main::game->saveNow();
  main::profile->saveNow();
  const Value costs = event["needEventCurrency"];
  actionId == kCancel ? main::analytics->buyCancelPerk(obj["id"], costs)
                      : main::analytics->buyRefreshPerks(costs);
  for (const EventTracker* tracker : trackers()) tracker->logGamePurchase("perk_" + actionId.text());
  return true;
}

// Rebuilds the sum from nothing, so a lowered perk or an item taken off leaves no trace. The perk
// of a worn item counts at level 1, whatever level the survivor holds in it himself, and adds to
// that. Its access condition is tested only here, so a change in it shows at the next call.
void Perks::updateAll() {
  const Value totals = newEffectTotals();
  for (const Held& held : getHeldList()) addToTotals(totals, held.record, held.level);
  for (const Value& item : main::equipment->getWearItemList()) {
    const Value& perk = table[item["perkId"]];
    if (perk && (!perk["access"] || main::craft->check({.event = perk["access"]})))
      addToTotals(totals, perk, 1);
  }
  storeEffectTotals("perk", totals);
}

}  // namespace vastel
