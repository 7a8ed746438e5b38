/*
 * Reads the survivor's progress records and joins them with the quest definitions, since steps
 * stand in the one and names, icons and flags in the other. Story quests and jobs are paired in
 * `Held`; `listed` puts both together for the log and the check for news, while `marksOf` turns a
 * pair into map marks for the arrow and target lists. The player's choice is kept in the character
 * as two progress ids: `follow` writes them, `getCurrentQuest` and `getArrowDataList` look them up
 * again.
 */
#include <algorithm>
#include <tuple>

#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/tutorial/tutorial.h"

// Questions about all that the survivor holds, story quests and jobs together: what the log lists, and what
// the map marks.
namespace vastel {

namespace {

// In the order of the log.
constexpr Key kCategories[] = {"bar_quest", "daily", "uncomplete", "complete"};

// In the survivor's record: which one the player has chosen, and which of those led somewhere.
constexpr Key kFollowed = "followedQuest", kLeading = "leadingQuest";

// An empty result tells `getQuestObj` and `getQuestObjByEvent` that the record is no job, and they
// turn to the story table.
Value jobOf(const Value& record) { return main::barQuest->table[record["questId"]]; }

struct Held {
  Value quest, info;
};

std::vector<Held> heldJobs() {
  std::vector<Held> held;
  // A job whose definition isn't in the table is passed over, so the pairs given back all have a
  // quest.
  for (const auto& [position, info] : main::character->get("barQuestList"))
    if (const Value quest = jobOf(info)) held.push_back({quest, info});
  return held;
}

// Those that the log shows, story quests first.
std::vector<Held> listed(const Quest& stories) {
  std::vector<Held> held;
  for (const Value& info : stories.getHaveInfoList()) held.push_back({stories.get(info["id"]), info});
  for (const Held& job : heldJobs()) held.push_back(job);
  // Done after both kinds are joined, so that the flag hides jobs as well as story quests.
  std::erase_if(held, [](const Held& one) { return one.quest["isHideUI"]; });
  return held;
}

Value findHeld(const Value& progressId) {
  // `follow` may have stored an empty id, which must not match a record.
  if (!progressId) return {};
  for (const Key list : {Key("questList"), Key("barQuestList"), Key("dailyQuestList")})
    if (const auto found = main::character->getObjFromList(list, progressId)) return found.value;
  return {};
}

// A mark for every place to which the main way and the side tasks of a quest lead.
std::vector<QuestMark> marksOf(const Held& held) {
  const auto& [quest, info] = held;
  // A side task gets the fixed colour below only if the quest's icon differs from that of its
  // `defaultTable`; otherwise it shares the quest's colour.
  const bool hasOwnArrow = quest["arrowIcon"] != quest["defaultTable"]["arrowIcon"];
  std::vector<QuestMark> marks;
  for (const Value& step : quests::getStepObjExtraList(quest, quests::getCurrentStepId(info))) {
    const bool isExtra = static_cast<bool>(step["isExtraQuest"]);
    for (const Value& areaId : quests::getTargetAreaList(quest, {.info = info, .stepObjNext = step}))
      marks.push_back(
          {.areaId = areaId,
           .questObj = quest,
           .questInfo = info,
           .isExtraQuest = isExtra,
           .arrowIcon = quest["arrowIcon"],
           .arrowIconColor = isExtra && hasOwnArrow ? Value::list({0.12, 0.56, 1}) : quest["arrowIconColor"],
           .flagIcon = step["flagIcon"] ? step["flagIcon"] : quest["flagIcon"]});
  }
  return marks;
}

// `kind` points to the flag to raise, so one function serves story quests and jobs.
void addMarks(std::vector<QuestMark>& marks, const Held& held, bool QuestMark::*kind) {
  for (QuestMark& mark : marksOf(held)) {
    mark.*kind = true;
    marks.push_back(std::move(mark));
  }
}

void addTutorialMarks(std::vector<QuestMark>& marks) {
  for (const Key areaId : main::tutorial->getAreaIconList())
    marks.push_back({.areaId = areaId, .isTutorial = true});
}

}  // namespace

Value Quest::getQuestObj(const Value& info) const {
  const Value job = jobOf(info);
  return job ? job : table[info["id"]];
}

// An event names its quest by `questId` in both cases, where a story's progress record uses `id`.
// If both tables had the key, the job would win.
Value Quest::getQuestObjByEvent(const Value& instance) const {
  const Value job = jobOf(instance);
  return job ? job : table[instance["questId"]];
}

// Looks the id up in the current lists, as a record still in a caller's hands may have left them.
bool Quest::checkQuestInfo(const Value& info) const { return static_cast<bool>(findHeld(info["id"])); }

bool Quest::checkNewQuest() const {
  const std::vector<Held> held = listed(*this);
  return std::any_of(held.begin(), held.end(),
                     [](const Held& one) { return quests::checkNewStep(one.info); });
}

std::vector<Value> Quest::getHaveInfoList(std::optional<bool> isComplete) const {
  // This vector is the method's own: erasing from it leaves the character's `questList` as it was.
  std::vector<Value> held = main::character->get("questList").items();
  std::erase_if(held, [&](const Value& info) {
    const Value& quest = table[info["id"]];
    return !quest || (isComplete && quests::checkComplete(quest, info) != *isComplete);
  });
  return held;
}

std::vector<Value> Quest::getCategoryAllList() const {
  // Sorts by category, then name, then position in `held`, which also leads back to the record. A
  // "daily" named B comes before an "uncomplete" named A; a category not in `kCategories` goes
  // last.
  std::vector<std::tuple<const Key*, std::string, size_t>> order;
  const std::vector<Held> held = listed(*this);
  for (const auto& [quest, info] : held)
    order.emplace_back(
        std::find(std::begin(kCategories), std::end(kCategories), quests::getCategoryUI(quest, info)),
        quests::getName(quest), order.size());
  std::sort(order.begin(), order.end());
  std::vector<Value> infos;
  for (const auto& [category, name, position] : order) infos.push_back(held[position].info);
  return infos;
}

Value Quest::getCurrentQuest() const {
  // Tests the quest and not just the record, so a followed id that is gone, or whose quest is in
  // neither table, gives way to the first of the log.
  if (const Value followed = findHeld(main::character->get(kFollowed)); getQuestObj(followed))
    return followed;
  const std::vector<Value> all = getCategoryAllList();
  return all.empty() ? Value() : all.front();
}

void Quest::follow(const Value& info) {
  main::character->edit(kFollowed, info["id"]);
  // An empty `info` is caught before `marksOf` and empties both values.
  if (!info || !marksOf({getQuestObj(info), info}).empty()) main::character->edit(kLeading, info["id"]);
}

std::vector<QuestMark> Quest::getArrowDataList() const {
  std::vector<QuestMark> marks;
  // Does nothing once there are marks, so the first candidate with a place ends the search: the
  // followed one, the leading one, then the log in its order.
  const auto lead = [&](const Value& info) {
    const Value quest = marks.empty() ? getQuestObj(info) : Value();
    if (quest) addMarks(marks, {quest, info}, &QuestMark::isMainQuest);
  };
  for (const Key chosen : {kFollowed, kLeading}) lead(findHeld(main::character->get(chosen)));
  if (marks.empty()) std::ranges::for_each(getCategoryAllList(), lead);
  addTutorialMarks(marks);
  for (const Held& job : heldJobs()) {
    if (!job.quest["isArrowMap"]) continue;
    // A job adds an arrow only where no mark stands yet, be it the main quest's, the tutorial's or
    // its own earlier one.
    for (const QuestMark& mark : marksOf(job))
      if (std::none_of(marks.begin(), marks.end(),
                       [&](const QuestMark& old) { return old.areaId == mark.areaId; }))
        marks.push_back(mark);
  }
  return marks;
}

std::vector<QuestMark> Quest::getTargetDataList() const {
  // Unlike the arrows, marks of the same area aren't merged here, and quests hidden from the log
  // are included.
  std::vector<QuestMark> marks;
  for (const Value& info : getHaveInfoList(false))
    addMarks(marks, {table[info["id"]], info}, &QuestMark::isMainQuest);
  for (const Held& job : heldJobs()) addMarks(marks, job, &QuestMark::isBarQuest);
  addTutorialMarks(marks);
  return marks;
}

}  // namespace vastel
