/*
 * Takes an action from the player's wish to its end. start() settles open choices and the
 * confirmation and hands over to begin(), which runs short work at once or fills `running_` for
 * tick() to work off step by step. Whether work is under way is told by `isRun` in the cache and
 * not by `running_`, which keeps its old contents afterwards. end() closes the work and refresh()
 * shows, saves and redraws its outcome; stop() does both.
 */
#include "rules/craft/craft_master.h"

#include <algorithm>

#include "base/presentation.h"
#include "base/registry.h"
#include "base/start_action.h"
#include "base/text.h"
#include "rules/bases/base_npc.h"
#include "rules/items/inventory.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/sound/sound.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

constexpr double kAtOnce = 360, kLeastStep = 150;  // game seconds
constexpr double kRepeatShare = 0.8;               // the hand has learnt it after the first time
constexpr double kLeastShare = 0.25;               // of its time, however skilled the hand
constexpr int kChannel = 10;
constexpr double kFadeOut = 1000;  // milliseconds
// They show what work changes.
constexpr Key kScreens[] = {"inventory",   "droplist", "item",         "disease_list",     "cooking",
                            "recipe_list", "ally",     "npc_workshop", "npc_workshop_lab", "npc_medic"};

// A question about a ride may name where it would end.
std::string wordQuestion(const Value& textId) {
  return fillIn(strings.get(textId.path()).text(), {{"base", main::baseNpc->getTeleportTarget()["name"]}});
}

bool isAllowed(const CraftOptions& options) {
  const Access access = main::craft->check(options);
  // The check can refuse without a reason, as it does for inverted records, so a general text
  // stands in.
  if (!access) main::animation->warn(access.reason.empty() ? tr("action.notNow") : access.reason);
  return access.isAllowed;
}

// `spendTime` is in minutes. Five minutes done four times, with no effects, take 300 × (1 + 0.8 ×
// 3) = 1020 seconds instead of 1200. `ignoreSpeedMult` turns off both the saving for repeats and
// the effects.
double wantedTime(const CraftOptions& options) {
  const Value event = main::craft->getEvent(options);
  const double each = event["spendTime"].number() * 60;
  if (options.ignoreSpeedMult || event["ignoreSpeedMult"]) return each * options.iterations;
  const auto effect = [&](Key mark, Key key) {
    return event[mark] ? main::calculate->getValueAll(key, 0).number() : 0;
  };
  // Effects add up before they multiply, and negative ones shorten the work. A sum of -0.9 would
  // leave 0.1 of the time, which is raised to 0.25.
  const double share = 1 + effect("isPerkEffect", "craftDuration") + effect("isLightFire", "lightFireTime");
  return each * (1 + kRepeatShare * (options.iterations - 1)) * std::max(share, kLeastShare);
}

// A stroke of work goes round for as long as it lasts; any other sound belongs to its end and is heard once.
bool isHeardDuring(const Value& event) {
  return main::sound && checkTag(main::sound->get(event["sound"]), "work_tag");
}

void playSound(const Value& event, bool isLasting) {
  if (!event["sound"] || !main::sound) return;
  Value sound = Value::record({{"id", event["sound"]}});
  // The fixed channel is what lets end() silence the loop.
  if (isLasting) sound.set("channel", kChannel).set("loops", -1);
  main::sound->run(sound);
}

void updateScreens() {
  for (const Key id : kScreens)
    if (main::interface->isOpen(id)) main::interface->update(id);
}

}  // namespace

double CraftMaster::getTime(const CraftOptions& options) const {
  const double time = wantedTime(options);
  // The least step matters for repeated work that is already too long to happen at once. Ten
  // iterations that want 400 seconds get 1500; if they want 300 they stay at 300 and aren't shown
  // as work.
  return time <= kAtOnce || options.iterations == 1 ? time : std::max(time, kLeastStep * options.iterations);
}

bool CraftMaster::start(const CraftOptions& options) {
  // Asked before any question, so the player doesn't choose or confirm something that is refused
  // anyway.
  if (!isAllowed(options)) return false;
  // A need with nothing to choose from opens no screen and goes on to the branches below.
  if (const NeedChoice choice = main::craft->getChoice(options); !choice.items.empty()) {
    Value ids = Value::table();
    for (const Key id : choice.items) ids.push(id);
    // The screen answers after start() has returned, so the options are captured by value. The
    // pick goes into a copy of `chosen`, and start() runs anew to find the next open choice or the
    // confirmation.
    const Value picked = callback([options, at = choice.posInNeed](const Value& id) {
      CraftOptions chosen = options;
      chosen.chosen = options.chosen.copy().set(at, id);
      main::craftMaster->start(chosen);
    });
    main::interface->open(Value::record({{"id", "choose_item_craft"},
                                         {"itemList", ids},
                                         {"title", main::craft->getEventName(options)},
                                         {"action", picked}}));
  } else if (const Value question = main::craft->getEvent(options)["confirmTextId"]) {
    const auto confirmed = [options] {
      // Things may have changed while the question was open, so the check is repeated.
      if (isAllowed(options)) main::craftMaster->begin(options);
    };
    main::interface->ask({.title = main::craft->getEventName(options),
                          .text = wordQuestion(question),
                          .onConfirm = confirmed});
  } else {
    return begin(options);
  }
  // True here means that the player is being asked, not that the action is done.
  return true;
}

bool CraftMaster::begin(CraftOptions options) {
  // Earlier work must be closed first, while `running_` still holds its gains; below it is
  // overwritten.
  stop();
  if (options.showGive.isNone()) options.showGive = "toast";
  const Value event = main::craft->getEvent(options);
  const double time = getTime(options);
  if (time > kAtOnce) {
    main::character->stopAllWork();
    // Work of 1020 seconds in four iterations becomes four steps of 255, each run with an
    // iteration count of 1.
    running_ = {.options = options, .stepCount = options.iterations, .stepTime = time / options.iterations};
    running_.options.iterations = 1;
    running_.options.gathered = Value::table();
    main::cache->edit("craftData", Value::record({{"isRun", true}}));
    if (isHeardDuring(event)) playSound(event, true);
    main::interface->open("craft_master");
    return true;
  }

  // The minutes may be the survivor's last, or the last of what he needs.
  const Value deaths = main::character->get("deathCount");
  if (time > 0) main::character->tickStats(time / 60);
  // A higher death count also stops the action, even if `isDead` isn't set any more when the time
  // has passed.
  const bool isAlive = main::character->get("deathCount") == deaths && !main::character->get("isDead");
  // The condition is asked again because the time just spent may have used up what the action
  // needs.
  const bool isDone = isAlive && isAllowed(options) && main::craft->run(options);
  if (isDone) {
    playSound(event, false);
    call(event["action"]);
    main::game->save();
  }
  updateScreens();
  return isDone;
}

const RunningCraft* CraftMaster::getRunning() const {
  return main::cache->get("craftData", "isRun") ? &running_ : nullptr;
}

void CraftMaster::tick(double seconds) {
  // A step that changes the body lets the clock look at everything again, and so comes back here.
  if (!getRunning() || isStepping_) return;
  running_.spentTime += seconds;
  // One long tick may finish several steps: with steps of 255 seconds, 600 spent seconds complete
  // two. The 1e-6 absorbs rounding errors. getRunning() is asked each time round because a step
  // may itself end the work.
  while (getRunning() && running_.spentTime >= running_.stepTime * (running_.stepsDone + 1) - 1e-6) {
    // A copy, since what the step sets off may replace `running_`.
    const CraftOptions step = running_.options;
    // When materials run out midway, stop() still shows and saves what the earlier steps brought.
    if (!isAllowed(step)) return stop();
    const bool isLast = ++running_.stepsDone == running_.stepCount;
    // What the last step opens or begins finds the work over.
    if (isLast) end();
    const Value event = main::craft->getEvent(step);
    isStepping_ = true;
    const CraftResult result = main::craft->run(step);
    isStepping_ = false;
    if (result && !isHeardDuring(event)) playSound(event, false);
    if (!isLast) continue;
    call(event["action"]);
    // Uses `step` because the action just called may have started new work in `running_`.
    refresh(step);
  }
}

void CraftMaster::stop() {
  if (!getRunning()) return;
  // The flag is cleared before refresh(), so a call back into stop() from there finds nothing to
  // end.
  end();
  refresh(running_.options);
}

// Leaves `running_` alone: stop() still needs its options and the gathered gains.
void CraftMaster::end() {
  main::cache->edit("craftData", {});
  if (main::sound) main::sound->stopChannel(Value::record({{"channel", kChannel}, {"time", kFadeOut}}));
  main::interface->close("craft_master");
}

void CraftMaster::refresh(const CraftOptions& step) {
  // run() doesn't show gains that go into `gathered`, so the whole work is shown here in one go.
  main::craft->showGifts(step, step.gathered);
  main::inventory->afterAction();
  main::game->save();
  updateScreens();
}

static const StartAction made("27%", "craftMaster", [](StartPause) { main::craftMaster.make(); });

}  // namespace vastel
