/*
 * Lists a season's contracts and daily jobs with their state, pays the daily rewards, and keeps up
 * the supply of jobs that turn up by themselves. What there is to do comes from the season's
 * record, and how far it is done from the bar's jobs. Counters, times and claimed rewards lie in
 * the running entry that getObjInfo() gives. generateQuests() adds jobs by elapsed time within two
 * limits, and verifyRemoveQuests() takes away those that are too old and too far off.
 */
#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "base/presentation.h"
#include "rules/account/server.h"
#include "rules/bases/job_board.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/season/season_event.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"

// What a season asks of the survivor. All of it is jobs of its bar.
namespace vastel {

namespace {

const Value& jobOf(const Value& entry) { return main::barQuest->table[entry["id"]]; }
bool isDone(const Value& entry) { return quests::checkDisposable(jobOf(entry)); }
Value heldOf(const Value& entry) { return main::barQuest->getFirstInfo(entry["id"]); }

// One past the end when all are done: three finished entries give 4, which equals no position, so
// none is shown as current.
int firstUndone(const Value& entries) {
  int at = 1;
  while (entries[at] && isDone(entries[at])) ++at;
  return at;
}

Value eventOf(const Season& season, const Value& entry) {
  if (!entry["randomEventId"]) return {};
  return Value::record(
      {{"id", entry["randomEventId"]}, {"seasonEventId", season.id()}, {"notInterfaceClose", true}});
}

// What the board promises for a contract.
Value shownReward(const Value& entry) {
  const Value &job = jobOf(entry), &ways = entry["rewardDataList"];
  Value reward;
  // Goes from the last way to the first, so of several whose conditions hold the later one wins.
  // The first way is the fallback when none holds.
  for (int at = ways.length(); at > 0 && !reward; --at)
    if (ways[at]["id"] && main::craft->check({.event = ways[at]}))
      reward = main::barQuest->getRewardInfo(job, {}, ways[at]["id"].whole());
  if (!reward) reward = main::barQuest->getRewardInfo(job, {}, 1);
  return reward["give"] ? reward["give"] : reward["addEventCurrency"];
}

// The contract's isComplete and isTake must be set before this call, since the choice of picture
// reads them.
void choosePictures(SeasonContractData& contract, const Value& entry, int position, bool isHeld) {
  if (entry["isHalloweenImages"]) {
    const std::string number = std::to_string(position);
    const std::string shield = contract.isTake ? "shield_contract"
                               : isHeld        ? "shield_empty"
                                               : "shield_closed";
    // Even positions use the second shield: a held contract at position 2 gets shield_empty2, one
    // at position 3 shield_empty. A finished one at position 3 gets shield_boss3.
    contract.image = contract.isComplete ? "shield_boss" + number : shield + (position % 2 == 0 ? "2" : "");
    contract.imageBoss = "image/events/halloween_boss" + number + ".jpg";
  } else if (contract.isComplete || isHeld) {
    contract.image = entry["image"];
  }
  // The isTake read here is the entry's own setting, not the state in contract.isTake. When the
  // quest state fits, the armour's picture replaces the one chosen above.
  if (entry["isTake"] || !entry["imageArmorId"] || !entry["needQuestState"] ||
      !main::craft->check({.event = Value::record({{"needQuestState", entry["needQuestState"]}})}))
    return;
  const Value& armor = main::itemlist->get(entry["imageArmorId"]);
  contract.image = main::itemlist->getArmorImage(armor);
  contract.imageAnimData = main::itemlist->getArmorAnimationData(armor);
}

// The categories that the season's level has opened: {category, weight}.
const Value& tierOf(const Season& season) {
  const Value& tiers = season["questCategoryList"];
  // The last tier that the level reaches, with the first as fallback. For tiers from levels 1, 5
  // and 10, level 7 gives the second.
  int at = tiers.length();
  while (at > 1 && tiers[at]["seasonLevel"].number() > season.getLevel()) --at;
  return tiers[at];
}

// One that the bar has to offer, of the first category that has any.
Value drawJob(const Season& season) {
  // A shuffled order by weight lets a heavier category come first more often, while one with
  // nothing to offer still gives way to the next.
  Value categories = season.getGenerateCategoryList(true);
  // Here the single category counts only for a season without tiers, unlike in
  // getQuestCategoryAll(), which adds it to the tier's.
  if (!season["questCategoryList"] && season["questCategoryId"])
    categories.push(Value::list({season["questCategoryId"]}));
  for (const Value& entry : categories.items()) {
    const std::vector<Value> jobs =
        main::barQuest->getOfferList({.baseId = season["baseId"], .category = entry[1]});
    if (!jobs.empty()) return chance::rules.pick(jobs);
  }
  return {};
}

}  // namespace

Base Season::getBaseNpc() const { return main::baseNpc->getBase(record["baseId"]); }

// --- Contracts ---

std::vector<Value> Season::getContractObjList() const {
  std::vector<Value> jobs;
  for (const Value& entry : record["contractDataList"].items()) jobs.push_back(jobOf(entry));
  return jobs;
}

std::vector<SeasonContractData> Season::getContractDataList() const {
  const Value& entries = record["contractDataList"];
  std::vector<SeasonContractData> contracts;
  for (int at = 1; at <= entries.length(); ++at) {
    const Value &entry = entries[at], held = heldOf(entry);
    SeasonContractData& contract = contracts.emplace_back();
    contract.id = entry["id"];
    contract.baseId = record["baseId"];
    contract.seasonEventId = id();
    contract.obj = jobOf(entry);
    contract.imageArmorId = entry["imageArmorId"];
    contract.dialogPos = entry["dialogPos"];
    contract.portalTemplateId = entry["portalTemplateId"];
    contract.portalPos = entry["portalPos"];
    contract.isComplete = isDone(entry);
    // Contracts go strictly in order, so only the first unfinished one is current, and it can be
    // taken only while it is not yet held.
    contract.isCurrent = at == firstUndone(entries);
    contract.isTake = contract.isCurrent && !held;
    contract.give = shownReward(entry);
    choosePictures(contract, entry, at, static_cast<bool>(held));
    // Offered only while the held job is still at its first step, so the event does not come up
    // again later in the job.
    if (held && quests::getCurrentStepId(held) == 1) contract.runRandomEvent = eventOf(*this, entry);
  }
  return contracts;
}

// The furthest contract that is finished or held, or 0 when there is none. With two finished and
// the third held it is 3.
int Season::getContractLevel() const {
  const Value& entries = record["contractDataList"];
  int at = entries.length();
  while (at > 0 && !isDone(entries[at]) && !heldOf(entries[at])) --at;
  return at;
}

// A season without an itemLevelList has no new contract to report, whatever the board would allow.
bool Season::checkNewContract() const {
  const JobBoard board(getBaseNpc());
  return record["itemLevelList"] &&
         std::ranges::any_of(record["contractDataList"].items(), [&](const Value& entry) {
           return !isDone(entry) && board.checkTakeQuest(jobOf(entry));
         });
}

std::vector<Key> Season::getContractItemList() const {
  std::vector<Key> owned;
  for (const Value& itemId : record["contractItemList"].items())
    if (main::itemlist->get(itemId) && main::inventory->getItemCountAll(itemId) > 0)
      owned.emplace_back(itemId);
  return owned;
}

// --- Helpers ---

std::vector<SeasonDailyData> Season::getDailyDataList() const {
  const Value& entries = record["dailyDataList"];
  std::vector<SeasonDailyData> dailies;
  for (int at = 1; at <= entries.length(); ++at) {
    const Value& entry = entries[at];
    SeasonDailyData& daily = dailies.emplace_back();
    daily.entry = entry;
    daily.id = entry["id"];
    daily.baseId = record["baseId"];
    daily.seasonEventId = id();
    daily.num = at;
    daily.obj = jobOf(entry);
    daily.isComplete = isDone(entry);
    daily.isCurrent = at == firstUndone(entries);
    daily.isTake = daily.isCurrent && !heldOf(entry);
    daily.isTakeReward = checkTakeDailyReward(daily.id);
    daily.runRandomEvent = eventOf(*this, entry);
    daily.give = Value::table();
    // Items and event currency are merged into one list for display. The merge gets copies of the
    // record's lists.
    for (const Key list : {Key("give"), Key("addEventCurrency")})
      mergeItemGive(daily.give, entry["eventForReward"][list].copy());
  }
  return dailies;
}

// An id that is not among the daily jobs gives an empty value, which takeDailyReward() takes as a
// refusal.
Value Season::getSeasonDailyData(Key questId) const {
  const Value& entries = record["dailyDataList"];
  return entries[getPosFromObjList(entries, questId)];
}

// True only while the season runs, the job is finished and no mark for it stands in
// dailyRewardTable.
bool Season::checkTakeDailyReward(Key questId) const {
  const Value info = getObjInfo();
  return info && quests::checkDisposable(main::barQuest->table[questId]) &&
         !info["dailyRewardTable"][questId];
}

bool Season::takeDailyReward(Key questId) const {
  const Value entry = getSeasonDailyData(questId);
  if (!entry || !checkTakeDailyReward(questId)) return false;
  if (const Value& reward = entry["eventForReward"]) {
    // Payment comes before the mark: if it fails, the reward stays unclaimed and can be asked for
    // again. An entry without a reward is simply marked.
    const CraftResult paid = main::craft->run({.event = reward});
    if (!paid) return false;
    for (const Value& gain : paid.response["give"].items()) main::animation->addItem(gain);
  }
  getObjInfo().edit({"dailyRewardTable", questId}, 1);
  return true;
}

// --- Jobs that turn up by themselves ---

Value Season::getQuestCategoryAll() const {
  Value categories = Value::table();
  for (const Value& entry : tierOf(*this).items()) categories.push(entry[1]);
  return record["questCategoryId"] ? mergeObjList(categories, Value::list({record["questCategoryId"]}))
                                   : categories;
}

// Without the random order this is the tier's list as it stands. With it, entries are drawn by
// weight one after another, each taken out once drawn, until all are placed.
Value Season::getGenerateCategoryList(bool isRandomCategory) const {
  Value left = Value::table(), weights = Value::table(), order = Value::table();
  for (const Value& entry : tierOf(*this).items()) {
    left.push(entry.copy());
    weights.push(entry[2].number(1));
  }
  if (!isRandomCategory) return left;
  while (left.length() > 0) {
    // At least 1, so a draw that finds no position takes the first entry. The loop ends only
    // because each round removes one entry, and both lists must lose the same position to stay
    // matched.
    const int at = std::max(math2::getSelectMassList(weights, static_cast<int64_t>(sum2(weights))), 1);
    order.push(left.tableOrNull()->removeAt(at));
    weights.tableOrNull()->removeAt(at);
  }
  return order;
}

bool Season::checkGenerateQuest() const {
  const Value &grounds = record["needQuestBiome"], &ground = main::cache->get("biome", "id");
  // Needs the server's time. The biome holds jobs back only if the season names its grounds and
  // the present one is known.
  return main::server->getTime() && (!grounds || !ground || indexOf2(grounds, ground)) &&
         passes("generateQuestEvent");
}

double Season::getQuestAddTime() const {
  const Value& steps = record["questAddTimeList"];
  if (steps.length() == 0) return record["questAddTime"].number(60);
  const double added = getObjInfo()["questAddCount"].number(1);
  // Takes the last step whose count has been reached. With steps {1, 60} and {3, 600}, two added
  // jobs mean a wait of 60 and three mean 600.
  int at = steps.length();
  while (at > 1 && steps[at][1].number() > added) --at;
  return steps[at][2].number();
}

std::vector<Value> Season::getGeneratedInfoList() const {
  return main::barQuest->getHaveInfoList({.baseId = record["baseId"], .categoryList = getQuestCategoryAll()});
}

// How many more there may be, in this period and at one time.
int Season::getPlacesLeft() const {
  // With limits of 10 per period and 3 at once, 9 added and 1 still held leave min(1, 2) = 1. The
  // result can be zero or less, which callers take as no place.
  return std::min(record["questLimit"].whole(1) - getObjInfo()["questAddCount"].whole(),
                  record["questGenerateLimit"].whole(1) - static_cast<int>(getGeneratedInfoList().size()));
}

// Empty both when no job is to be expected and when one is already due, so a value is always a
// wait above zero.
std::optional<double> Season::getGenerateQuestTime() const {
  const std::optional<double> time = main::server->getTime();
  const Value info = getObjInfo();
  if (!info || !time || getPlacesLeft() <= 0) return {};
  const double left = info["questGenerateTime"].number() + getQuestAddTime() - *time;
  return left > 0 ? std::optional(left) : std::nullopt;
}

void Season::generateQuests() const {
  Value info = getObjInfo();
  if (!info || !checkGenerateQuest()) return;
  const double time = *main::server->getTime();
  // A clock that was set back makes no wait longer than it is.
  if (info["questGenerateTime"].number() > time) info.set("questGenerateTime", time);
  // One job for each full wait that has passed: 150 since the last with a wait of 60 makes 2. The
  // time is then set to now, so the remaining 30 does not count towards the next.
  const double due = std::floor((time - info["questGenerateTime"].number()) / getQuestAddTime());
  for (double left = std::min<double>(getPlacesLeft(), due); left > 0; --left) {
    const Value job = drawJob(*this);
    // If the first draw finds nothing, the stored time stays as it was and the wait still counts
    // as over at the next call.
    if (!job) return;
    info.set("questGenerateTime", time).edit({"questAddCount"}, 1, "+");
    main::barQuest->addQuest(
        {.id = job["id"], .baseId = record["baseId"], .seasonId = id(), .timeAdd = time});
  }
}

void Season::verifyRemoveQuests() const {
  const double now = main::server->getOfflineTime();
  const Value position = main::character->get("position");
  Value info = getObjInfo();
  if (!info || !position) return;
  for (const Value& held : getGeneratedInfoList()) {
    // A job without a timeAdd has no age to judge by and is left alone.
    if (!held["timeAdd"] || isLasting(held["timeAdd"], record["questRemoveTime"].number(), now)) continue;
    const std::vector<Value> places =
        quests::getEventLocationList(main::barQuest->get(held["questId"]), held);
    // Even an expired job stays while the survivor is near its first place, so it does not vanish
    // just before arrival. One without any place has no such protection.
    if (!places.empty() && main::location->getDistanceKm(places[0], geometry2::pointOf(position)) <=
                               record["questRemoveDistanceKm"].number())
      continue;
    // Gives the place back to the period's limit. The count may have been reset since the job was
    // added, so it is lowered only when above zero.
    if (info["questAddCount"].number() > 0) info.edit({"questAddCount"}, 1, "-");
    main::barQuest->remove(held);
  }
}

}  // namespace vastel
