#pragma once

#include <deque>

#include "rules/battle/events.h"
#include "screens/battle/moves.h"

namespace vastel::battle {

// One animation with all that it shows, as things stood when it was queued.
struct Step {
  Key id;
  // Those of the entry that named it, filled from its type in the configuration: pictures, sounds, sizes.
  Value options = Value::table();
  Event event = {};
  UnitView unit1 = {}, unit2 = {};  // who acts or is concerned, and the other party
  Hit hit = {};                     // what befalls `unit2`; negative where it heals
  struct Arms {
    int push = 0;  // 1: it pushes back; -1: it pulls
    int explosionForce = 1;
    bool isTargetExplosion = false;
  } weapon = {};
  Value rocketOptions = {};
  double animationMult = 1;  // all durations are so many times as long
  int number = 0;            // among the steps that were played; 0 outside the queue

  const Value& operator[](Key option) const { return options[option]; }
  // The next step may begin, now or later. Says nothing once this one is over.
  void complete() const;
  void completeAfter(double time) const;
};

// An animation adds itself: static const BattleAnimation trap("trap", trapHit);
class BattleAnimation {
 public:
  using Action = void (*)(const Step&);
  BattleAnimation(const char* id, Action action);
  static Action find(Key id);
};

// The rules decide a whole action at once; this shows it step by step, and lets them go on when all is shown.
class Queue {
 public:
  Queue();
  ~Queue() { timer_.cancel(); }

  const Value config;

  // Queues the steps that an event has: of each of its phases, what the unit, its cell, weapon, perks and
  // effects name for it, and perhaps a word of his.
  void show(const Event& event, const Props& props);
  // An unknown animation is left out. On an idle queue the step begins at once.
  void addAnimQueue(Step step);
  // Plays at once, beside the queue.
  void run(Step step) const;
  void complete(int number);
  void clear();
  bool isPlaying() const { return timer_.isActive(); }
  int countOverdue() const { return countOverdue_; }  // steps that had to be cut off

 private:
  void addExtraOptionsToAnimation(Step& step) const;
  void playWaiting();
  void tick();

  std::deque<Step> objQueue_;
  engine::Timer timer_;
  int playing_ = 0, lastNumber_ = 0, countOverdue_ = 0;
  double timeRun_ = 0;
  bool isStarting_ = false;
};

}  // namespace vastel::battle
