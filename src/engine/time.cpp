#include "engine/time.h"

#include <algorithm>
#include <chrono>
#include <cmath>
#include <thread>
#include <utility>
#include <vector>

#include "engine/transition_steps.h"

namespace engine {

namespace {

// One planned call. It stays alive while it runs, whatever the call does to its handle.
class Plan final : public Activity {
 public:
  Plan(std::function<void()> call, double period, int times)
      : call(std::move(call)), period(period), times(times) {}

  std::function<void()> call;
  double period;
  int times;  // calls that are left; 0 has no end
  double due = 0;
  uint64_t order = 0;

  bool isActive() const override { return isActive_; }
  void cancel() override;
  void run() {
    isRunning_ = true;
    call();
    isRunning_ = false;
    if (times > 0 && --times == 0) isActive_ = false;
    if (!isActive_) call = nullptr;
  }

 private:
  bool isActive_ = true, isRunning_ = false;
};

using Plans = std::vector<Ref<Plan>>;

bool isLater(const Ref<Plan>& a, const Ref<Plan>& b) {
  return a->due != b->due ? a->due > b->due : a->order > b->order;
}

double systemEpoch() {
  using namespace std::chrono;
  return duration<double, std::milli>(system_clock::now().time_since_epoch()).count();
}

// Time that passes at one go beyond this was sleep.
constexpr double kLongestFrame = 1000;
// Frames and timers add up fractions; what is due within this of a moment is due at it.
constexpr double kTolerance = 1e-6;

}  // namespace

// Timers wait in a heap by the time at which they are due; those of every frame, and of the next one only,
// in a list of their own.
class Scheduler {
 public:
  double now = 0;
  double epochAtStart = std::floor(systemEpoch());
  uint64_t frames = 0;
  int framesInLastSecond = 0;
  struct Pump {
    bool (*exchange)(bool mayWait);
    void (*deliver)();
  };
  std::vector<Pump> pumps;

  // On a whole millionth, so that 15 frames are half a second exactly.
  double nextFrame() const { return std::round((frameOrigin_ + framesSince_ * kFrameTime) * 1e6) / 1e6; }
  void countFramesFrom(double origin) {
    frameOrigin_ = origin;
    framesSince_ = 1;
  }

  Timer add(double delay, std::function<void()> call, int times) {
    auto plan = make<Plan>(std::move(call), std::max(delay, 0.0), times);
    if (plan->period > 0) {
      plan->due = now + plan->period;
      push(plan);
    } else {
      framePlans_.push_back(plan);
    }
    return Timer(plan);
  }

  // A call may hold the handle of its own timer; dropping the list would free neither.
  void cancelAll() {
    for (Plans* plans : {&timers_, &framePlans_})
      for (const Ref<Plan>& plan : std::exchange(*plans, {})) plan->cancel();
  }

  void noteCancelled() {
    if (++cancelled_ < 1000 || cancelled_ * 2 < timers_.size()) return;
    std::erase_if(timers_, [](const Ref<Plan>& plan) { return !plan->isActive(); });
    std::make_heap(timers_.begin(), timers_.end(), isLater);
    cancelled_ = 0;
  }

  void runTimersUntil(double end) {
    while (!timers_.empty() && timers_.front()->due <= end + kTolerance) {
      std::pop_heap(timers_.begin(), timers_.end(), isLater);
      const Ref<Plan> plan = std::move(timers_.back());
      timers_.pop_back();
      if (!plan->isActive()) {
        if (cancelled_) --cancelled_;
        continue;
      }
      now = std::max(now, plan->due);
      plan->run();
      if (!plan->isActive()) continue;
      plan->due += plan->period;
      push(plan);
    }
    now = std::max(now, end);
  }

  void runFrame(bool mayWait) {
    ++frames;
    ++framesSince_;
    countFrame();
    while (exchangeAll(mayWait)) std::this_thread::sleep_for(std::chrono::microseconds(50));
    for (size_t i = 0; i < pumps.size(); ++i) pumps[i].deliver();
    for (size_t i = 0, count = framePlans_.size(); i < count && i < framePlans_.size(); ++i) {
      const Ref<Plan> plan = framePlans_[i];
      if (plan->isActive()) plan->run();
    }
    std::erase_if(framePlans_, [](const Ref<Plan>& plan) { return !plan->isActive(); });
    stepTransitions();
  }

 private:
  // True when time should stand still for what is under way.
  bool exchangeAll(bool mayWait) const {
    bool isMore = false;
    for (const Pump& pump : pumps) isMore |= pump.exchange(mayWait);
    return isMore && mayWait;
  }
  void push(Ref<Plan> plan) {
    plan->order = ++lastOrder_;
    timers_.push_back(std::move(plan));
    std::push_heap(timers_.begin(), timers_.end(), isLater);
  }
  void countFrame() {
    const double second = std::floor(now / 1000);
    if (second != second_) {
      framesInLastSecond = second == second_ + 1 ? framesInSecond_ : 0;
      second_ = second;
      framesInSecond_ = 0;
    }
    ++framesInSecond_;
  }

  Plans timers_, framePlans_;
  size_t cancelled_ = 0;
  uint64_t lastOrder_ = 0;
  double frameOrigin_ = 0;  // multiplied, not added up, so that frames never drift
  int64_t framesSince_ = 1;
  double second_ = 0;
  int framesInSecond_ = 0;
};

namespace {
Scheduler& scheduler() {
  static Scheduler& scheduler = *new Scheduler;  // outlives every static object that still cancels timers
  return scheduler;
}

void Plan::cancel() {
  if (!std::exchange(isActive_, false)) return;
  if (!isRunning_) call = nullptr;
  scheduler().noteCancelled();
}
}  // namespace

double now() { return scheduler().now; }
double epochMilliseconds() { return scheduler().epochAtStart + scheduler().now; }
std::tm localTime() {
  const auto now = static_cast<time_t>(epochSeconds());
  std::tm date{};
  localtime_r(&now, &date);
  return date;
}
int64_t epochSeconds() { return static_cast<int64_t>(std::floor(epochMilliseconds() / 1000)); }
void setEpochSeconds(int64_t seconds) {
  scheduler().epochAtStart = static_cast<double>(seconds) * 1000 - scheduler().now;
}

Timer after(double milliseconds, std::function<void()> call) {
  return scheduler().add(milliseconds, std::move(call), 1);
}
Timer every(double milliseconds, std::function<void()> call, int times) {
  return scheduler().add(milliseconds, std::move(call), times);
}
Timer everyFrame(std::function<void()> call) { return scheduler().add(0, std::move(call), 0); }

void advance(double milliseconds) {
  Scheduler& all = scheduler();
  const double end = all.now + milliseconds;
  while (all.nextFrame() <= end + kTolerance) {
    all.runTimersUntil(all.nextFrame());
    all.runFrame(true);
  }
  all.runTimersUntil(end);
}

void advanceFrame(double elapsed) {
  Scheduler& all = scheduler();
  const double slept = std::max(elapsed - kLongestFrame, 0.0);
  all.epochAtStart += slept;
  all.runTimersUntil(all.now + elapsed - slept);
  all.countFramesFrom(all.now - kFrameTime);
  all.runFrame(false);
}

uint64_t frameCount() { return scheduler().frames; }
int framesPerSecond() { return scheduler().framesInLastSecond; }

void addPump(bool (*exchange)(bool), void (*deliver)()) {
  auto& pumps = scheduler().pumps;
  const auto isSame = [exchange](const Scheduler::Pump& pump) { return pump.exchange == exchange; };
  if (std::none_of(pumps.begin(), pumps.end(), isSame)) pumps.push_back({exchange, deliver});
}

void resetTime() {
  forgetTransitions();
  scheduler().cancelAll();
  const Scheduler old = std::exchange(scheduler(), Scheduler());
  scheduler().pumps = old.pumps;
}

}  // namespace engine
