/*
 * Leads a new survivor through lessons made of steps, and keeps the progress in his "tutorial"
 * record. verifyAll() starts, resumes or removes the tutorial; from then on timerTick() drives it.
 * A step is marked complete in one tick and left in a later one by advance(), which goes to the
 * next step, repeats the lesson or hands over to finishLesson(). That one rewards the lesson and
 * runs the next, or removes the tutorial when none follows.
 */
#include "rules/tutorial/tutorial.h"

#include <algorithm>
#include <cmath>

#include "base/constants.h"
#include "base/content.h"
#include "base/presentation.h"
#include "base/random.h"
#include "base/start_action.h"
#include "engine/log.h"
#include "rules/account/multiplayer.h"
#include "rules/account/trackers.h"
#include "rules/craft/craft.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/tutorial/cutscene.h"
#include "services/config/config.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"

namespace vastel {

namespace {

// What still hasn't worked after so many more tries is left.
constexpr int kMostRepeats = 3;

// Setters on the result write to the survivor's own record; run(), setStep() and completeStep()
// rely on that.
Value state() { return main::character->get("tutorial"); }
// A missing event counts as passed, so lessons and steps without a condition need no special case.
bool passes(const Value& event) { return !event || main::craft->check({.event = event}).isAllowed; }
bool isWorking() { return main::cache->get("craftData", "isRun") || main::cache->get("search", "isRun"); }
// Asleep, dead or fighting.
bool isAway() { return main::game->checkPause() || main::cache->get("isBattle"); }

// A hook is a function, or the word by which the list asks for an open view of the survivor.
void runHook(const Value& hook) {
  if (hook != Value("clearView")) return void(call(hook));
  main::interface->closeAll();
  main::map->closeGlobal();
  main::map->move();
}

// On the desktop a step names clicks and keys, where it has such words.
Value textOf(const Value& textId) {
  const Value& desktop = strings.get("lessonsDesktop", textId);
  return GOOGLE_PC && desktop ? desktop : strings.get("lessons", textId);
}

// Goes to the step of the map's zoom that is nearest to a value.
void zoomMap(const Value& zoom) {
  if (!zoom) return;
  const std::vector<Value> steps = main::config->map.get("zoomList").items();
  // With steps 10, 13 and 16 and a wish for 14 the differences are 4, 1 and 2, so the second is
  // taken. A tie goes to the earlier step.
  const auto nearest = std::ranges::min_element(
      steps, {}, [&](const Value& step) { return std::abs(step.number() - zoom.number()); });
  // The map counts its zoom steps from 1, the vector from 0.
  main::map->zoom(static_cast<int>(nearest - steps.begin()) + 1);
}

// Undoes what one lesson has opened and closed, and does what the other asks for.
void switchScreens(const Value& last, const Value& lesson) {
  for (const Value& entry : last["uiList"].items())
    if (entry["isOpen"])
      main::interface->close(entry["id"]);
    else if (entry["isClose"])
      main::interface->open(entry["id"]);
  for (const Value& entry : lesson["uiList"].items())
    if (entry["isOpen"])
      main::interface->open(entry["id"], Value::record({{"buttonId", entry["buttonId"]}}));
    else if (entry["isClose"])
      main::interface->close(entry["id"]);
}

// However the lessons end, the main story follows; also for those whom an older version left without it.
void beginStory() {
  constexpr Key kStory = "searchOfTruth";
  if (!main::quest->getInfo(kStory)) main::quest->addQuest({.id = kStory, .notOpen = true});
}

// Takes a table with coordinates or the id of an area; an empty value moves nobody.
void teleport(const Value& to) {
  if (to.isTable())
    main::character->teleportToArea({.x = to["x"], .y = to["y"]});
  else if (to)
    main::character->teleportToArea({.areaId = to});
}

}  // namespace

void Tutorial::initAll() { initList(content("tutorial/tutorial_list")); }

Value Tutorial::init(Value record) {
  int position = 0;
  for (Value step : record["stepList"].items()) {
    // Steps are numbered from 1 in list order, which lets "stepId" serve as the index into
    // "stepList".
    step.set("id", ++position);
    if (step["textId"]) step.set("text", textOf(step["textId"]));
  }
  return Registry::init(record);
}

Value Tutorial::getLesson() const { return table[state()["id"]]; }
// A missing "stepId" means the first step. Without a tutorial the lesson is empty and so is the
// step, which callers test for.
Value Tutorial::getStep() const { return getLesson()["stepList"][state()["stepId"].whole(1)]; }

// A branch is drawn from a stream of its own, so that it comes out the same however often it is asked.
Value Tutorial::getNextObj(const Value& lesson) const {
  const Value& next = lesson["nextId"];
  // Without a "nextId" lesson 7 leads to lesson 8. If that isn't in the table, the result is empty
  // and the tutorial ends.
  if (!next.isTable()) return table[next.whole(lesson["id"].whole() + 1)];
  // Seed 42 and lesson 7 give stream 742; another lesson or another survivor's seed gives another
  // stream.
  Random stream(static_cast<uint64_t>(state()["seed"].whole(1) + 100 * lesson["id"].whole()));
  return table[next[static_cast<int>(stream.draw(next.length()))]];
}

// Finds the lesson begun before this one, whose screens are to be undone. With 1, 2 and 5 begun,
// lesson 2 gives 1, and a lesson 6 not yet listed gives 5, because the search then ends behind the
// last entry.
Value Tutorial::getLastObj(const Value& lesson) const {
  const std::vector<Value> begun = state()["list"].items();
  if (begun.empty()) return table[lesson["id"].whole() - 1];
  const auto at = std::ranges::find(begun, lesson["id"]);
  return at == begun.begin() ? Value() : table[*(at - 1)];
}

// ---- Beginning and ending

void Tutorial::verifyAll() {
  cancelCutscene();
  repeats_ = 0;
  // The game before may have been left in another lesson.
  closeAll();
  if (!state()) return beginStory();
  // Also ends a tutorial whose lesson is no longer in the table.
  if (main::setting->get("tutorial").number() != 1 || !getLesson()) return remove();
  // A lesson already rewarded isn't run again; the next tick goes on from it. An unfinished one
  // starts over at its first step.
  if (state()["isComplete"]) return resume();
  run(getLesson());
}

void Tutorial::run(const Value& lesson) {
  Value info = state();
  if (!info || !lesson) return;
  // Asked before the lesson joins the list: while that is empty, the lesson with the id before
  // counts as the last.
  const Value last = getLastObj(lesson);
  info.set("id", lesson["id"]).set("isComplete", false);
  // Drawn once and kept, since getNextObj() must choose the same branch each time.
  if (!info["seed"]) info.set("seed", static_cast<int>(chance::rules.draw(1000)));
  // A repeated lesson isn't listed twice, which keeps the order of beginning that getLastObj()
  // reads.
  if (std::ranges::count(info["list"].items(), lesson["id"]) == 0) info.sub("list").push(lesson["id"]);
  zoomMap(lesson["mapZoom"]);
  runHook(lesson["onStart"]);
  switchScreens(last, lesson);
  if (passes(lesson["whileEvent"])) return setStep(1);
  // If "whileEvent" no longer holds, the lesson isn't needed: it is put at its last step, marked
  // complete, and the tick finishes it.
  info.set("stepId", lesson["stepList"].length()).set("isStepComplete", true);
}

// Restores zoom and screens without "onStart" and without setting the step back.
void Tutorial::resume() {
  const Value lesson = getLesson();
  zoomMap(lesson["mapZoom"]);
  switchScreens(getLastObj(lesson), lesson);
  updateStep();
}

void Tutorial::complete() {
  const Value lesson = getLesson();
  // Returns on a lesson already complete, so finishLesson() can come here every tick without a
  // second reward.
  if (!lesson || state()["isComplete"]) return;
  // First, so that no save can hold the reward without it.
  state().set("isComplete", true);
  if (const Value& event = lesson["eventComplete"]) {
    main::craft->run({.event = event, .notInventoryCheck = true});
    teleport(event["teleportTo"]);
  }
  if (lesson["analyticsTutorial"])
    for (const EventTracker* tracker : trackers()) tracker->eventTutorial(lesson["analyticsTutorial"]);
  runHook(lesson["onComplete"]);
  main::game->save();
}

void Tutorial::remove() {
  if (!state()) return;
  // Fetched before the record is cleared, because getLesson() finds the lesson through it.
  const Value lesson = getLesson();
  cancelCutscene();
  main::character->edit("tutorial", {});
  switchScreens(lesson, {});
  main::interface->afterChangeProfile();
  closeAll();
  beginStory();
}

void Tutorial::closeAll() {
  for (const Key screen : {Key("tutorial_block_top"), Key("tutorial_block_bottom"),
                           Key("tutorial_game_bottom"), Key("tutorial_display")})
    main::interface->close(screen);
  main::interface->open("game_navigator");
}

// ---- Steps

void Tutorial::setStep(int stepId) {
  state().set("stepId", stepId).set("isStepComplete", false);
  const Value step = getStep();
  // A step whose condition fails is marked complete unseen, and the next tick passes over it.
  if (!passes(step["onlyIf"])) return void(state().set("isStepComplete", true));
  if (step["cutscene"])
    playCutscene(step["cutscene"]);
  else if (step["enemyId"])
    main::craft->run({.event = Value::record({{"enemyId", step["enemyId"]}})});
  // Nobody is told to go where he stands.
  if (!step["placeId"] || !checkStep(step)) updateStep();
}

void Tutorial::playCutscene(const Value& cutscene) {
  // A delay still running would otherwise open its cutscene on top of this one.
  cancelCutscene();
  main::interface->open("display_block");
  // The name is held by the callback itself, since `cutscene` is a reference that may be gone when
  // the delay ends.
  cutsceneDelay_ = engine::after(cutscene["delay"].number(), [this, name = cutscene["id"]] {
    main::interface->close("display_block");
    if (main::cutscene->run(name, callback([this](const Value&) { completeStep(); }))) return;
    engine::log("ERROR the tutorial names an unknown cutscene: " + name.str());
    // An unknown cutscene counts as seen, so the tutorial doesn't wait for it forever.
    completeStep();
  });
}

void Tutorial::cancelCutscene() {
  cutsceneDelay_.cancel();
  main::interface->close("display_block");
}

void Tutorial::updateStep() const {
  const Value step = getStep();
  if (!step) return;
  if (!main::interface->isOpen("tutorial_display")) main::interface->open("tutorial_display");
  main::interface->update(Value::record({{"id", "tutorial_display"},
                                         {"tutorialObj", getLesson()},
                                         {"tutorialInfo", state()},
                                         {"stepObj", step}}));
}

// Tells whether the step waits for something to be pressed or chosen. Unless such a step has
// "opens" or "closes", checkStep() can't complete it and completeStep() must be called from
// elsewhere.
bool Tutorial::checkTargetObj(const Value& step) {
  constexpr Key kTargets[] = {"buttonId",          "interfaceObjId", "buttonRecipeId", "buttonItemId",
                              "buttonItemEventId", "battleUnitId",   "battleActionId", "battleCell"};
  return std::ranges::any_of(kTargets, [&](Key field) { return static_cast<bool>(step[field]); });
}

bool Tutorial::checkStep(const Value& step) const {
  // A key does as well as the tap.
  if (step["opens"]) return main::interface->isOpen(step["opens"]);
  if (step["closes"]) return !main::interface->isOpen(step["closes"]);
  const auto isIn = [&](Key field, Key kind) {
    // A field the step leaves out counts as met, so a step with no place, zone, cutscene or target
    // is done at the first look.
    return !step[field] || step[field] == main::cache->get(kind, "id");
  };
  return isIn("placeId", "area") && isIn("zoneId", "zone") && !step["cutscene"] && !checkTargetObj(step);
}

void Tutorial::completeStep() {
  const Value step = getStep();
  if (!step) return;
  state().set("isStepComplete", true);
  if (!step["placeId"] && !step["zoneId"]) return;
  // Reaching the goal ends the walk. The halt comes before the target is cleared, as move()
  // ignores a call without one.
  main::character->move({.stop = true});
  main::cache->edit("targetPos", {});
  main::map->updatePlayer();
}

// ---- The tick

void Tutorial::timerTick() {
  Registry::timerTick();
  const Value step = getStep();
  if (!step) return;
  // A complete step is left before anything else is checked, so it is neither completed twice nor
  // taken for lost.
  if (state()["isStepComplete"] || state()["isComplete"]) return advance();
  if (checkStep(step)) return completeStep();
  if (!isLost()) return updateStep();
  // A step with a target is given up after three repeats and its lesson finished; a lost walk or
  // cutscene is repeated without such a limit.
  if (checkTargetObj(step) && repeats_ >= kMostRepeats) return finishLesson(getLesson());
  repeat();
}

void Tutorial::advance() {
  // What the tap has begun is seen to its end.
  if (isWorking() && !state()["isComplete"]) return updateStep();
  const Value lesson = getLesson();
  const int next = state()["stepId"].whole(1) + 1;
  // A complete lesson skips its remaining steps and goes straight to finishLesson().
  if (lesson["stepList"][next] && !state()["isComplete"]) return setStep(next);
  if (lesson["whileEvent"] && !state()["isComplete"]) {
    if (isAway()) return updateStep();
    // "whileEvent" still passing after the last step means the aim wasn't reached, so the lesson
    // starts over, up to three times.
    if (repeats_ < kMostRepeats && passes(lesson["whileEvent"])) return repeat();
  }
  finishLesson(lesson);
}

void Tutorial::finishLesson(const Value& lesson) {
  const Value next = getNextObj(lesson);
  complete();
  if (!next) return remove();
  // The lesson stays complete while the next can't begin, so each tick comes back here and asks
  // again.
  if (!checkRun(next)) return updateStep();
  // The count belongs to one lesson; repeat() goes through run() without clearing it.
  repeats_ = 0;
  run(next);
}

bool Tutorial::checkRun(const Value& lesson) const {
  const Value& pause = lesson["isNeedGamePause"];
  return passes(lesson["eventForRun"]) &&
         (pause.isNothing() || static_cast<bool>(pause) == main::game->checkPause());
}

// Whether the step can't be done from here: its cutscene or the screen that the step before has opened is
// shut, or a death has carried the survivor off.
bool Tutorial::isLost() const {
  // While he is away or something is still in progress, no judgement is made and the step waits.
  if (isAway() || isWorking()) return false;
  // A cutscene is lost when neither its delay is running nor its viewer open.
  if (getStep()["cutscene"]) return !cutsceneDelay_.isActive() && !main::interface->isOpen("cutscene");
  // For the first step this looks at index 0, where the list has no step, and nothing counts as
  // opened.
  const Value opened = getLesson()["stepList"][state()["stepId"].whole(1) - 1]["opens"];
  if (opened && !main::interface->isOpen(opened)) return true;
  const Value& here = main::character->get("position");
  // A walk is lost when he stands still outside the lesson's ring; while he is going he may yet
  // come back.
  return getStep()["placeId"] && !main::cache->get("go") &&
         !checkBlockXY(here["x"].number(), here["y"].number());
}

void Tutorial::repeat() {
  const Value lesson = getLesson(), here = main::character->get("position");
  ++repeats_;
  // He is carried back to the centre of the ring only from outside it.
  if (!checkBlockXY(here["x"].number(), here["y"].number())) teleport(lesson["blockMove"]);
  run(lesson);
}

// ---- What other rooms ask

bool Tutorial::checkTutorialRun() { return static_cast<bool>(state()["id"]); }

std::vector<Key> Tutorial::getAreaIconList() const {
  std::vector<Key> ids;
  const Value step = getStep();
  for (const Key field : {Key("placeId"), Key("zoneId")})
    if (step[field]) ids.emplace_back(step[field]);
  return ids;
}

bool Tutorial::checkBlockXY(double x, double y) const {
  const Value ring = getLesson()["blockMove"];
  // Without a ring every point is allowed, and its edge belongs to it: for centre (10, 10) and
  // distance 5, the point (13, 14) is exactly 5 away and passes.
  return !ring || std::hypot(x - ring["x"].number(), y - ring["y"].number()) <= ring["distance"].number();
}

// Either the highest level reached or an access level above 0 is enough; without a configured
// level 10 is required.
bool Tutorial::checkAccessOnline() {
  return main::level->getHeroValue("levelMax") >= main::config->online.get("levelNeedOnline").number(10) ||
         main::multiplayer->hero.getAccessLevel() > 0;
}

bool Tutorial::checkDroplistLightPanel() {
  const Value place = main::cache->get("area");
  // An empty place fails first, so its kind and fields are read for a real one.
  return place && kindOf(place) != CITY && kindOf(place) != CAMP && !place["notLoot"] &&
         !place["notSearch"] && !place["isBaseNpc"] && !main::location->checkLooted(place);
}

bool Tutorial::checkRadationPanel() {
  constexpr int kLevel = 5, kStoryStep = 5;
  // Any one of these is enough: radiation in him or around him, the level, or the progress of the
  // story.
  return main::character->get("radiation").number() > 0 || main::cache->get("radiation").number() > 0 ||
         main::level->getHeroValue("level") >= kLevel ||
         main::quest->getStepId("searchOfTruth") >= kStoryStep;
}

static const StartAction made("50%", "tutorial", [](StartPause) { main::tutorial.make(); });
// Needs the object that the entry above makes, so it must run after it.
static const StartAction filled("50%", "tutorial.initAll", [](StartPause) { main::tutorial->initAll(); });

}  // namespace vastel
