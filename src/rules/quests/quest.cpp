/*
 * Loads the story quests and moves the survivor through them. Loading numbers the steps of each
 * quest and fills in their texts. Afterwards addQuest and the verification both enter a step
 * through setStep, which notes it, runs its action and shows it. An action can make the next step
 * ready or ask for another verification, so passes repeat until one changes nothing, and a request
 * made meanwhile waits its turn. Counting news moves no quest by itself; a verification has to
 * follow.
 */
#include "rules/quests/quest.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "engine/log.h"
#include "rules/account/trackers.h"
#include "rules/bases/job_board.h"
#include "rules/craft/craft.h"
#include "rules/level/level.h"
#include "rules/quests/bar_quest.h"
#include "rules/shop/offer.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/tutorial/tutorial.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

// More passes than the longest story has steps: only steps that lead in a circle use them up.
constexpr int kMostPasses = 200;

// initAll works on the object that make creates, so this action has to run first.
const StartAction questMade("20%", "quest", [](StartPause) { main::quest.make(); });
const StartAction questFilled("20%", "quest.initAll", [](StartPause) { main::quest->initAll(); });

double now() { return main::character->get("seconds").number(); }

// Fills only an empty field, so in a row of calls the first text found wins and their order is the
// order of preference.
void fillText(Value record, Key field, const Value& text) {
  if (!record[field] && text.isText()) record.set(field, text);
}

// A text that a step names by its path in the tree, or by a key among those of its quest.
const Value& stepText(const Value& texts, const Value& id) {
  return id.isTable() ? strings.get(id.path()) : texts[id];
}

void initStep(Value step, int number, const Value& quest, const Value& texts) {
  step.set("id", number);
  // Step 3 leads to 4 unless it says otherwise. After the last step the number names no step, and
  // getStepObjNextList drops it.
  if (!step["nextId"] && !step["isComplete"]) step.set("nextId", number + 1);
  fillText(step, "text", stepText(texts, step["textId"]));
  fillText(step, "text", texts[number]);
  fillText(step, "text", quest["id"]);
  fillText(step, "textExtra", stepText(texts, step["textExtraId"]));
  fillText(step, "hint", texts["hint"][number]);
  fillText(step, "hintExtra", texts["hintExtra"][number]);
  // Has to follow the step's own text, which a popup without one borrows.
  if (const Value popup = step["questPopup"]) {
    fillText(popup, "title", quest["name"]);
    fillText(popup, "text", texts["popup"][number]);
    fillText(popup, "text", step["text"]);
  }
}

bool isAtPlace(const Value& placeId) {
  const Value& here = main::cache->get("area");
  return here["id"] == placeId || here["parentId"] == placeId;
}

void report(const Value& quest, const Value& step) {
  for (const EventTracker* tracker : trackers()) {
    if (step["analyticsTutorial"]) tracker->eventTutorial(step["analyticsTutorial"]);
    if (quest["isTutorialAnalytics"]) tracker->eventTutorial(quest["id"].str() + "_" + step["id"].str());
    if (quest["isAnalytics"]) tracker->questStep(quest["id"], step["id"].whole());
  }
}

}  // namespace

Quest::Quest() : ClassQuest("quest") {
  defaults = Value::record({{"notCancelQuest", true},
                            {"arrowIcon", "player_global"},
                            {"arrowIconColor", Value::list({1, 0.5, 0})}});
}

void Quest::initAll() {
  for (const char* folder : {"quests/quest_list", "quests/quest_list_seasonal"})
    for (const std::string& file : contentFiles(folder)) initList(content(file));
}

Value Quest::init(Value quest) {
  const Key questId = quest["id"];
  const Value texts = strings.get("quests", questId);
  quest.set("name", texts["name"] ? texts["name"] : Value(questId));
  fillText(quest, "locationHint", texts["locationHint"]);
  int number = 0;
  for (const Value& step : quest["stepList"].items()) initStep(step, ++number, quest, texts);
  // Taking the id out first keeps a quest that is loaded again from being listed twice, and drops
  // it if `checkToStart` is gone.
  std::erase(selfStarting_, questId);
  if (quest["checkToStart"]) selfStarting_.push_back(questId);
  return Registry::init(quest);
}

// --- Holding one ---

Value Quest::newInfoObj(const Value& quest) const {
  return Value::record({{"id", quest["id"]}, {"questId", quest["id"]}, {"stepId", 1}});
}

Value Quest::getInfo(Key questId) const {
  return main::character->getObjFromList("questList", questId).value;
}

// 0 means that the quest isn't held; getCurrentStepId alone would answer 1 for an empty record.
int Quest::getStepId(Key questId) const {
  const Value info = getInfo(questId);
  return info ? quests::getCurrentStepId(info) : 0;
}

// For a quest already held, the current step is entered again, action included, unless `stepId`
// names another. `isNew` throws the old record away first.
void Quest::addQuest(const QuestStart& start) {
  const Value quest = table[start.id];
  if (!quest) return;
  if (start.isNew) remove(start.id);
  Value info = getInfo(start.id);
  if (!info) {
    info = newInfoObj(quest);
    main::character->edit("questList", info, "insert");
  }
  const Value step = quests::getStepObj(quest, start.stepId ? start.stepId : quests::getCurrentStepId(info));
  setStep(quest, info, step, {.isAdd = true, .notOpen = start.notOpen});
}

void Quest::remove(Key questId) { main::character->removeObjFromList("questList", questId); }

void Quest::setStep(const Value& quest, const Value& info, const Value& step, const StepEntry& how) {
  if (!quest || !step) return;
  // The step is noted before it pays, so that no save holds the pay without it.
  quests::setStepObj(quest, info, step["id"].whole());
  quests::removeStepExtraEvent(quest, info, step["id"].whole());
  quests::prepareNextSteps(quest, info);
  main::craft->run({.event = step,
                    .questInfo = info,
                    .priority = step["givePriority"],
                    .notEventArea = true,
                    .notInventoryCheck = true});
  for (const Value& base : step["setUpdateBarBase"].items())
    JobBoard(main::baseNpc->getBase(base[1])).resetQuestAll();
  if (step["giveItemsLoss"]) main::cache->edit("isOpenDroplist", true);
  report(quest, step);
  showStep(info, step, how.notOpen);
  main::offer->afterQuestStep(info);
  main::quest->stepEntered.send(info);
  if (step["isTutorialComplete"]) main::tutorial->remove();
  main::map->update();
  main::map->updatePlayer();
  main::character->whereIAm();

  // Only the banner depends on notices. A failed end is also announced as "questcomplete", with
  // `isFailed` to tell them apart.
  if (!quests::checkStepNotice(quest, step)) return;
  if (quests::isFinal(step))
    quests::announce("questcomplete", quest, info, Value::record({{"isFailed", step["isFailed"]}}));
  else
    quests::announce(how.isAdd ? Key("questadd") : Key("questupdate"), quest, info);
}

// `notOpen` holds back only the quest log; a popup is shown regardless, and goes before the log if
// a step asks for both.
void Quest::showStep(const Value& info, const Value& step, bool notOpen) const {
  if (main::game->checkPause()) return;
  if (step["questPopup"])
    questPopup(step["questPopup"]);
  else if (step["isForcedOpen"] && !notOpen)
    main::interface->openCategory(Value::record({{"id", "quest_list"}, {"questInfo", info}, {"isNew", true}}),
                                  "quest");
}

void Quest::questPopup(const Value& popup) const {
  main::game->timePause();
  main::interface->closeAll();
  main::character->stopAllWork();
  // The clock goes on once: the action may have stopped it again by the time that the dialog closes.
  const auto resume = [state = Value::table()]() {
    if (!state["isResumed"]) main::game->timeResume();
    // Both callbacks hold copies of `resume`, but `state` is a handle to one table, so each sees
    // the mark. The captured handle is const, hence a second one to write through.
    Value(state).set("isResumed", true);
  };
  const auto confirm = [resume, action = popup["action"]] {
    // The clock goes on before the action, so that a pause set by the action lasts.
    resume();
    if (action) main::craft->run({.event = action});
  };
  main::interface->tell(
      {.title = popup["title"], .text = popup["text"], .onConfirm = confirm, .onClose = resume});
}

// --- Whether a step is reached ---

bool Quest::checkStep(const Value& step, const Value& info) const {
  if (!step || (step["placeId"] && !isAtPlace(step["placeId"]))) return false;
  // Entered at 500 with a `delayTime` of 60, the step opens at 560. Without a record, as for a
  // quest that starts itself, there is no wait.
  if (step["delayTime"] && info["timeStep"] && now() < info["timeStep"].number() + step["delayTime"].number())
    return false;
  return quests::checkCounters(info, step) && main::craft->check({.event = step});
}

bool Quest::checkQuestKey(const Value& info, const Value& conditions) const {
  return static_cast<bool>(
      main::craft->check({.event = Value::record({{"needQuestKey", conditions}}), .questInfo = info}));
}

void Quest::setQuestKey(Value info, const Value& changes) const {
  if (!info || !changes) return;
  Value keys = info.sub("keyTable");
  // A change is {key, operand, operation}. A key not yet set counts as 0.
  for (const Value& change : changes.items())
    keys.set(change[1],
             math2::operate(change[3].text(), keys.has(change[1]) ? keys[change[1]] : 0, change[2]));
}

void Quest::updateStepList(const QuestNews& news) const {
  for (const Value& info : getHaveInfoList()) quests::updateStep(info, news);
}

// --- Verification ---

void Quest::verifyAll() {
  // Entering one step may open another, in this quest or a different one, so a single pass isn't
  // enough.
  for (int passes = 1; verifyPass(); ++passes)
    if (passes == kMostPasses) return engine::logOnce("ERROR: the steps of a quest lead in a circle");
}

void Quest::verifyQuestAll() {
  // What a step does may ask for a verification; that one waits for the one that runs.
  isAskedAgain_ = true;
  if (isVerifying_) return;
  isVerifying_ = true;
  // The flag is cleared before the round, so a request that comes during it sets the flag again
  // and brings one more round. Bar jobs are verified after the stories in each.
  for (int rounds = 0; rounds < kMostPasses && std::exchange(isAskedAgain_, false); ++rounds) {
    verifyAll();
    main::barQuest->verifyAll();
  }
  isVerifying_ = false;
}

bool Quest::verifyPass() {
  bool isChanged = false;
  // `|=` still calls verifyHeld when something has already changed; `||` would skip the remaining
  // quests.
  for (const Value& info : main::character->get("questList").items()) isChanged |= verifyHeld(info);
  for (const Key questId : selfStarting_) {
    if (getInfo(questId) || !checkStep(quests::getStepObj(table[questId], 1))) continue;
    addQuest({.id = questId});
    isChanged = true;
  }
  return isChanged;
}

bool Quest::verifyHeld(const Value& info) {
  const Value quest = table[info["id"]];
  const int stepId = quests::getCurrentStepId(info);
  bool isMoved = false;
  for (const Value& next : quests::getStepObjNextList(quest, stepId)) {
    // The ways were listed from the step held at the start, so several of them can be entered in
    // one go. An action may remove or restart the quest, and the last test then stops work on a
    // record that is no longer the one held.
    if (next["notCheckStep"] || !checkStep(next, info) || getInfo(info["id"]) != info) continue;
    setStep(quest, info, next);
    isMoved = true;
  }
  const Value& step = quests::getStepObj(quest, stepId);
  // Entered at 100 with a `delayRemove` of 30, the record goes once the clock is past 130. One
  // without `timeStep` goes at once.
  if (step["isRemove"] &&
      (!info["timeStep"] || info["timeStep"].number() + step["delayRemove"].number() < now()))
    remove(info["id"]);
  return isMoved;
}

QuestDescription Quest::getDescription(const Value& quest, const StepQuery& at) const {
  QuestDescription description = describeStep(quest, at);
  const Value next = quests::resolve(quest, at).stepObjNext;
  if (!next["notVisibleNeed"]) describeNeeds(description, next["need"]);
  // Shown even where `notVisibleNeed` hides the real needs.
  describeNeeds(description, next["needVisible"]);
  if (!next["notVisibleGive"])
    for (const Value& gift : next["give"].items())
      description.giveAll.push(Value::list({gift[1], gift[2] ? gift[2] : Value(1)}));
  if (next["exp"] && !main::level->checkLevelMax()) {
    describeExp(description, main::level->getExp({.event = next}));
    // Reads `description.exp`, so describeExp has to fill it first.
    description.giveAll.push(Value::list({"exp", description.exp}));
  }
  return description;
}

}  // namespace vastel
