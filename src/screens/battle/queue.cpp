/*
 * Plays battle animations one at a time. A queued step gets its options filled from the
 * configuration and goes to the action registered under its id; the next one starts once that
 * step's number is reported complete. A timer runs for as long as the queue counts as playing,
 * cuts off a step that lasts too long, and when nothing is left lifts the screen block and hands
 * control back to the rules.
 */
#include "screens/battle/queue.h"

#include "base/content.h"
#include "base/helpers.h"
#include "engine/log.h"
#include "rules/battle/battle.h"
#include "screens/battle/scene.h"

namespace vastel::battle {

namespace {

constexpr double kTickTime = 30, kLongestStep = 10000;

// Built on first use, so a static BattleAnimation in another source file can register whatever the
// order in which statics are set up.
std::map<Key, BattleAnimation::Action>& actions() {
  static std::map<Key, BattleAnimation::Action> all;
  return all;
}

}  // namespace

BattleAnimation::BattleAnimation(const char* id, Action action) { actions()[id] = action; }

BattleAnimation::Action BattleAnimation::find(Key id) {
  const auto found = actions().find(id);
  return found == actions().end() ? nullptr : found->second;
}

void Step::complete() const { scene().animation.complete(number); }

void Step::completeAfter(double time) const {
  after(scene().group, time, [step = number] { scene().animation.complete(step); });
}

Queue::Queue() : config(content("battle/anim_config")) {}

void Queue::addAnimQueue(Step step) {
  if (!BattleAnimation::find(step.id)) return;
  objQueue_.push_back(std::move(step));
  if (!isPlaying()) timer_ = engine::every(kTickTime, [this] { tick(); });
  scene().setScreenBlock(true);
  playWaiting();
}

void Queue::addExtraOptionsToAnimation(Step& step) const {
  const Value& types = config[step["configId"] ? Key(step["configId"]) : step.id];
  const Value type = step["type"] ? step["type"] : step["typeId"] ? step["typeId"] : types["defaultTypeId"];
  if (types[type]) glue2(step.options, copy2(types[type]));
  if (const Value& id = step["rocketId"]) {
    const Value& rockets = config["rocket"];
    step.rocketOptions = rockets[id] ? rockets[id] : rockets[rockets["defaultTypeId"]];
  }
  // The step's own speed goes before that of its type, then the general one, then 1. Speed 2 gives
  // 0.5, so durations are halved.
  step.animationMult =
      1 / step["animationSpeed"].number(types["animationSpeed"].number(config["animationSpeed"].number(1)));
}

void Queue::run(Step step) const {
  addExtraOptionsToAnimation(step);
  if (const BattleAnimation::Action action = BattleAnimation::find(step.id)) action(step);
}

// Steps that end at once follow one another in this loop, however many there are.
void Queue::playWaiting() {
  // An action may complete its step before it returns, which leads back here; the inner call stops
  // and the outer loop goes on.
  if (std::exchange(isStarting_, true)) return;
  while (!playing_ && !objQueue_.empty()) {
    Step step = std::move(objQueue_.front());
    objQueue_.pop_front();
    step.number = playing_ = ++lastNumber_;
    timeRun_ = engine::now();
    run(std::move(step));
  }
  isStarting_ = false;
}

void Queue::complete(int number) {
  // A late report, say for step 4 while 5 plays, changes nothing, and 0 belongs to steps run
  // beside the queue.
  if (!number || number != playing_) return;
  playing_ = 0;
  playWaiting();
}

// Only from here are the rules called, so never from within one of their own actions.
void Queue::tick() {
  if (playing_ && engine::now() - timeRun_ > kLongestStep) {
    engine::log("ERROR: an animation of the battle did not end");
    ++countOverdue_;
    complete(playing_);
  }
  if (playing_) return;
  // Comes before the rules are called, since steps that they queue at once must start a timer and
  // a screen block of their own.
  clear();
  scene().setScreenBlock(false);
  main::battle->advance();
  if (!isPlaying()) scene().update();
}

void Queue::clear() {
  timer_.cancel();
  objQueue_.clear();
  playing_ = 0;
}

}  // namespace vastel::battle
