#pragma once

#include <cstdint>
#include <ctime>
#include <functional>

#include "engine/ref.h"

// The program's one clock. Timers, frames, transitions, sound endings and network answers all run on it, in
// the order in which they fall due; nothing else sleeps or reads the wall clock. A window lets real time
// pass; a test lets as much pass as it likes, in no time.
namespace engine {

// Milliseconds since the program started. Inside a timer's call this is the time at which the call was due.
double now();
// The device's wall clock in seconds since 1970, and its milliseconds; both move with the program's clock.
int64_t epochSeconds();
double epochMilliseconds();
// The wall clock's date in the device's own zone.
std::tm localTime();
// Sets the wall clock, as a player may do on the device. Timers are not touched.
void setEpochSeconds(int64_t seconds);

// Something under way on the clock: a planned call, or a transition.
class Activity : public Shared {
 public:
  virtual void cancel() = 0;
  virtual bool isActive() const = 0;
};
// The handle of one. Cancelling is allowed at any time, also from inside the call; a handle that is dropped
// leaves it running.
class Timer {
 public:
  Timer() = default;
  explicit Timer(Ref<Activity> activity) : activity_(std::move(activity)) {}
  void cancel() {
    if (activity_) Ref(activity_)->cancel();
  }
  bool isActive() const { return activity_ && activity_->isActive(); }

 private:
  Ref<Activity> activity_;
};

// Calls once, that many milliseconds from now; 0 means in the next frame, never at once.
Timer after(double milliseconds, std::function<void()> call);
// Calls again and again, counted from the time at which each call was due; 0 times means without end, 0
// milliseconds in every frame.
Timer every(double milliseconds, std::function<void()> call, int times = 0);
// Calls once in every drawn frame, before transitions move and the frame is drawn.
Timer everyFrame(std::function<void()> call);

constexpr double kFrameTime = 1000.0 / 30;

// Lets time pass: all that falls due runs in order, a frame every kFrameTime.
void advance(double milliseconds);
// Lets that much time pass and then runs one frame: what the window's loop calls. When the device slept in
// between, timers go on as if it had not, and only the wall clock has moved.
void advanceFrame(double elapsed);
// How many frames there have been, and how many in the last full second.
uint64_t frameCount();
int framesPerSecond();

// Looks for what comes from outside, such as answers from the network, at the start of every frame: first
// exchange moves bytes, then deliver calls those who wait. Exchange answers whether more is sure to come
// soon; advance() then asks it again, and no time passes for the program meanwhile, so that a test gets its
// answers in the same frame however fast the machine is. A server inside the program belongs here, too.
// Survives resetTime().
void addPump(bool (*exchange)(bool mayWait), void (*deliver)());

// Forgets all timers, frames and transitions and starts the clock anew; for tests.
void resetTime();

}  // namespace engine
