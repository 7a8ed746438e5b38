#pragma once

#include <map>

#include "base/key.h"
#include "engine/time.h"

namespace vastel {

// Calls that are spread over time, at most one for each key, so that many new things are made one by one and
// none twice.
class KeyedTimers {
 public:
  ~KeyedTimers() { clear(); }
  bool has(Key key) const { return timers_.contains(key); }
  // Forgets the key just before the call runs; an earlier call of that key is cancelled.
  void plan(Key key, double delay, std::function<void()> call) {
    cancel(key);
    timers_[key] = engine::after(delay, [this, key, call = std::move(call)] {
      timers_.erase(key);
      call();
    });
  }
  void cancel(Key key) {
    const auto found = timers_.find(key);
    if (found == timers_.end()) return;
    found->second.cancel();
    timers_.erase(found);
  }
  template <class Test>
  void cancelIf(Test test) {
    for (auto timer = timers_.begin(); timer != timers_.end();)
      if (test(timer->first)) {
        timer->second.cancel();
        timer = timers_.erase(timer);
      } else {
        ++timer;
      }
  }
  void clear() {
    cancelIf([](Key) { return true; });
  }

 private:
  std::map<Key, engine::Timer> timers_;
};

}  // namespace vastel
