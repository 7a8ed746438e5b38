/*
 * Runs the job board of a base. The board has a fixed number of places, and a place holds an
 * offer, a slot that waits for its time, or nothing. takeQuest removes an offer and queues a slot
 * for it. updateQuestList drops offers that no longer hold and tells fill how many jobs are due;
 * fill chooses them and post puts them up, using up slots that have waited long enough. Offers and
 * slots live in the saved record of the base, which has to exist before fill or post is called.
 */
#include "rules/bases/job_board.h"

#include <algorithm>

#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/server.h"
#include "rules/craft/craft.h"
#include "rules/level/level.h"
#include "rules/quests/bar_quest.h"
#include "rules/season/new_year.h"
#include "rules/survivor/game.h"
#include "services/sound/sound.h"
#include "services/storage/setting.h"

namespace vastel {

namespace {

constexpr int kUsualCategoryLimit = 10;

const Value& setting(Key key) { return main::baseNpc->config.get(key); }
int placeCount() { return setting("baseQuestLimit").whole(5); }
double now() { return main::server->getOfflineTime(); }
const Value& jobOf(const Value& offer) { return main::barQuest->getAll()[offer["questId"]]; }
// A category is written either as a bare id or as a table that adds conditions to its id.
Value categoryId(const Value& category) { return category.isTable() ? category["id"] : category; }
double expiryOf(const Value& offer) {
  return offer["timeAdd"].number() + setting("timeQuestUpdate").number();
}
int countHeld(const HeldFilter& filter) {
  return static_cast<int>(main::barQuest->getHaveInfoList(filter).size());
}

// The action that pays for a job; nothing when it is free.
Value priceOf(const Value& quest) {
  // Wrapped as an event of its own, so that checking and paying deal with the price and none of
  // the quest's other demands.
  const Value price = quests::getBuyEventObj(quest)["needEventCurrency"];
  return price ? Value::record({{"needEventCurrency", price}}) : Value();
}

}  // namespace

Value JobBoard::getQuestList() const {
  const Value offers = base_.getObjInfo()["questList"];
  // The substitute table isn't attached to the saved record, and an offer pushed into it would be
  // lost. post therefore writes through sub.
  return offers ? offers : Value::table();
}

Value JobBoard::slots() const { return base_.getObjInfo()["questSlotList"]; }

const Value& JobBoard::categories() const {
  return base_["questCategoryList"] ? base_["questCategoryList"] : setting("questCategoryList");
}

// Drops below 0 for a moment inside post, which adds its offer before it removes a slot.
int JobBoard::getPlacesLeft() const { return placeCount() - getQuestList().length() - slots().length(); }

std::vector<Value> JobBoard::getQuestObjList(const Value& tagList) const {
  std::vector<Value> jobs;
  for (const Value& offer : getQuestList().items())
    if (const Value& job = jobOf(offer); job && (!tagList || eq2(tagList, job["tagList"])))
      jobs.push_back(job);
  return jobs;
}

std::vector<BoardEntry> JobBoard::getQuestDataList() const {
  std::vector<BoardEntry> entries;
  for (const Value& offer : getQuestList().items())
    if (const Value& job = jobOf(offer))
      entries.push_back({.id = job["id"],
                         .obj = job,
                         .info = offer,
                         .timeToUpdate = std::max(expiryOf(offer) - now(), 0.0)});
  // Hardest first, with a missing difficulty counted as 1, and equals stay in board order. The
  // slots are added after the sort so that they remain at the end.
  std::stable_sort(entries.begin(), entries.end(), [](const BoardEntry& a, const BoardEntry& b) {
    return a.obj["difficulty"].number(1) > b.obj["difficulty"].number(1);
  });
  int number = 0;
  for (const Value& slot : slots().items())
    entries.push_back({.id = "quest_slot_" + std::to_string(++number),
                       .isBlock = true,
                       .timeComplete = slot["timeComplete"].number()});
  return entries;
}

double JobBoard::getQuestSlotUpdateTime() const {
  return base_["timeSlotUpdate"].number(setting("timeSlotUpdate").number());
}

double JobBoard::getQuestRestockTimeLeft() const {
  double left = 0;
  // The slot that ends last decides, as the board is restocked when all have ended. Without a wait
  // the result is 0.
  for (const Value& slot : slots().items()) left = std::max(left, slot["timeComplete"].number() - now());
  return left;
}

double JobBoard::getQuestRestockProgress() const {
  // Time already waited counts as parts of places: with 5 places, 3 offers, 2 slots, a step of 100
  // and 150 left, the slots give 2 - 1.5 = 0.5, and the progress is 3.5 / 5 = 0.7.
  const double restocked =
      std::max(slots().length() - getQuestRestockTimeLeft() / getQuestSlotUpdateTime(), 0.0);
  return math2::limit((getQuestList().length() + restocked) / placeCount(), 0, 1);
}

int JobBoard::getBarQuestLevel() const {
  const int level = std::max(static_cast<int>(main::level->getHeroValue("levelMax")), 1);
  // The second entry is the upper limit: at a base limited to 10, a survivor of level 12 gets jobs
  // for level 10. Without a limit his own level stands.
  return std::min(level, base_["questLevelLimit"][2].whole(level));
}

std::vector<Value> JobBoard::getQuestCategoryList(bool isRandom) const {
  std::vector<Value> ids;
  for (const Value& category : categories().items())
    if (!category.isTable() || main::craft->check({.event = category})) ids.push_back(categoryId(category));
  // Shuffled before the base's extra categories are added, so these stay in front and have first
  // claim on the places. Each goes to the very front, which leaves the last one listed first.
  if (isRandom) chance::rules.shuffle(ids);
  for (const Value& extra : base_["addQuestCategory"].items())
    if (extra["id"] && (!extra["eventForAccess"] || main::craft->check({.event = extra["eventForAccess"]})))
      ids.insert(ids.begin(), extra["id"]);
  return ids;
}

int JobBoard::getQuestCategoryLimit(Key category) {
  return setting("questCategoryLimit")[category].whole(kUsualCategoryLimit);
}

bool JobBoard::checkCategoryLimit(const Value& category) const {
  // Jobs on this board and jobs in hand count together: with a limit of 10, 4 posted and 5 held
  // leave room for one more.
  const auto posted =
      std::ranges::count_if(getQuestObjList(), [&](const Value& job) { return job["category"] == category; });
  return posted + countHeld({.category = category}) < getQuestCategoryLimit(category);
}

bool JobBoard::checkQuestTagLimit(const Value& quest, bool isBaseQuest) const {
  return std::ranges::all_of(quest["tagList"].items(), [&](const Value& tag) {
    const Value &limit = setting("questTagLimit")[tag], tags = Value::list({tag});
    // A job that already hangs here has been counted itself, so isBaseQuest takes one off: with a
    // limit of 2 it may stay beside one other job with that tag.
    const int others =
        static_cast<int>(getQuestObjList(tags).size()) + countHeld({.tagList = tags}) - isBaseQuest;
    return !limit || others < limit.whole();
  });
}

// Decides whether an offer stays on the board. One that runs out exactly now still stays, while
// one without a timeAdd goes.
bool JobBoard::checkSaveQuestFromReserve(const Value& quest, const Value& offer) const {
  return quest &&
         (!quest["needLanguage"] || indexOf2(quest["needLanguage"], main::setting->get("language"))) &&
         offer["timeAdd"] && expiryOf(offer) >= now() && checkQuestTagLimit(quest, true);
}

int JobBoard::getCategoryQuestTakeCount() const {
  Value ids = Value::table();
  // Conditions aren't asked here, unlike in getQuestCategoryList, so a job in hand still counts
  // when its category is closed at present.
  for (const Value& category : categories().items()) ids.push(categoryId(category));
  return countHeld({.categoryList = ids});
}

Value JobBoard::pick(const Value& category) const {
  if (!checkCategoryLimit(category)) return {};
  const std::vector<Value> jobs = main::barQuest->getOfferList({.baseId = base_.id(), .category = category});
  if (jobs.empty()) return {};
  // A category marked in questCategoryOrder gives the first job on offer, the others a random one.
  // The draw counts from 1, hence the 1 taken off.
  return jobs[setting("questCategoryOrder")[category] ? 0 : chance::rules.draw(std::ssize(jobs)) - 1];
}

// An offer that finds no unused place takes that of the earliest slot.
void JobBoard::post(const Value& quest) const {
  Value offer = main::barQuest->newInfoObj(
      quest, {.baseId = base_.id(), .level = getBarQuestLevel(), .notUniqueId = true, .timeAdd = now()});
  offer.set("nearBaseId", quests::getPreviewNearBaseId(quest, base_.id(), 1));
  base_.getObjInfo().sub("questList").push(offer);
  // With 5 places, 3 offers and 2 slots, the new offer brings the places left to -1, and removing
  // the first slot brings them back to 0. takeQuest queues each slot behind the last, so the first
  // is the one due earliest.
  if (getPlacesLeft() < 0 && slots().length() > 0) slots().tableOrNull()->removeAt(1);
}

void JobBoard::fill(int free) const {
  if (base_["notBarQuest"]) return;
  // Jobs that the base names itself come first, in their own order. The categories share what is
  // left.
  for (const Value& id : base_["barQuestList"].items()) {
    const Value& job = main::barQuest->getAll()[id];
    if (free < 1 || !main::barQuest->checkOffer(job, {.baseId = base_.id()})) continue;
    post(job);
    --free;
  }
  if (free < 1) return;
  // A category is drawn from until it gives nothing more or the places run out, so an early one
  // can take them all if its limit allows. pick looks at the board again each time and so counts
  // the job just posted.
  for (const Value& category : getQuestCategoryList(true))
    for (Value job; free > 0 && (job = pick(category)); --free) post(job);
}

// A clock that was set back makes no wait longer than it is.
void JobBoard::limitWaits() const {
  for (Value offer : getQuestList().items()) offer.set("timeAdd", std::min(offer["timeAdd"].number(), now()));
  double longest = now();
  for (Value slot : slots().items()) {
    // The first slot may end one step from now and the second two: at time 1000 with a step of 100
    // they are held to 1100 and 1200.
    longest += getQuestSlotUpdateTime();
    slot.set("timeComplete", std::min(slot["timeComplete"].number(), longest));
  }
}

void JobBoard::updateQuestList() const {
  if (!base_.getObjInfo() || !BaseNpc::checkUpdateBase()) return;
  // Has to come first, since the expiry of offers and the slots that are due are both judged by
  // these times.
  limitWaits();
  const Value offers = getQuestList();
  // Goes from the end, because removing an entry shifts those behind it.
  for (int at = offers.length(); at > 0; --at)
    if (!checkSaveQuestFromReserve(jobOf(offers[at]), offers[at])) offers.tableOrNull()->removeAt(at);
  // Counted after the removal: with 5 places, 2 offers left and 2 slots, one of them due, it is 1
  // + 1 = 2 jobs. A slot that is due but finds no job stays and is counted again at the next
  // update.
  int free = std::max(getPlacesLeft(), 0);
  for (const Value& slot : slots().items()) free += slot["timeComplete"].number() <= now();
  fill(free);
}

void JobBoard::resetQuestAll() const {
  Value saved = base_.getObjInfo();
  if (!saved) return;
  // With both lists emptied first, the whole board counts as unused and the new jobs push out no
  // slot.
  saved.set("questList", Value::table()).set("questSlotList", Value::table());
  fill(placeCount());
}

// The tests run in a fixed order and the first that fails gives the reason shown. A missing base
// or quest is refused without a text.
Access JobBoard::checkTakeQuest(const Value& quest) const {
  if (!base_ || !quest) return {.isAllowed = false};
  if (quest["reputationLevel"].number() > base_.getReputationLevel() ||
      quest["reputation"].number() > base_.getReputation())
    return {false, tr("not_enough_reputation")};
  if (quest["spruceLevel"].number() > main::newYear->getSpruceValue("level"))
    return {false, tr("needDecorateSpruce")};
  if (const Value& least = base_["questLevelLimit"][1];
      main::level->getHeroValue("levelMax") < least.number())
    return {false, caption(tr("needLevel"), least.str())};
  if (quests::checkDisposable(quest)) return {false, tr("dialog.closed_buy.title")};
  if (const Value price = priceOf(quest))
    if (Access access = main::craft->check({.event = price}); !access) return access;
  // Reaching the limit is enough to refuse: with a limit of 3 and three jobs in hand, a fourth is
  // turned down. A base with notQuestLimit skips this test.
  if (!base_["notQuestLimit"] && setting("playerQuestLimit").whole() <= getCategoryQuestTakeCount())
    return {false, tr("haveToMuchQuests")};
  return {};
}

bool JobBoard::takeQuest(const Value& quest, int stepId) const {
  // Asked before payment, so a job without that step costs nothing. Step 0 is looked up as step 1
  // but passed on as it is. Reputation, level and limits aren't tested here; checkTakeQuest does
  // that.
  if (!base_ || !quests::getStepObj(quest, std::max(stepId, 1))) return false;
  // If payment fails, the board hasn't been touched yet.
  if (const Value price = priceOf(quest); price && !main::craft->run({.event = price})) return false;

  Value saved = base_.makeObjInfo(), offer;
  const Value offers = getQuestList();
  // A job that isn't on the board can be taken too. The offer then stays empty and brings no base
  // or items along.
  for (int at = offers.length(); at > 0 && !offer; --at)
    if (offers[at]["questId"] == quest["id"]) offer = offers.tableOrNull()->removeAt(at);
  // The place that the offer has left becomes a waiting slot, unless the board is still full.
  if (getPlacesLeft() > 0) {
    Value queue = saved.sub("questSlotList");
    // Slots wait one behind the other: if the last ends at 1200 and the step is 100, the new one
    // ends at 1300. With an empty queue the wait starts now.
    const double after = queue[queue.length()]["timeComplete"].number(now());
    queue.push(Value::record({{"timeComplete", after + getQuestSlotUpdateTime()}}));
  }
  main::barQuest->addQuest({.id = quest["id"],
                            .baseId = base_.id(),
                            .stepId = stepId,
                            .nearBaseId = offer["nearBaseId"],
                            .generateItemTable = offer["generateItemTable"]});
  main::sound->run(Value::record({{"id", "quest_accept"}}));
  main::game->save();
  return true;
}

}  // namespace vastel
