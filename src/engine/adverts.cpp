/*
 * Acts out an advert service by a script: its calls plan timers, and these hand the listener the
 * events that a mediation or a store's kit would send. `start` has to come first, as it stores the
 * listener. `load` marks a format as loaded after a while, and `show` uses that mark up.
 */
#include "engine/adverts.h"

#include <set>
#include <vector>

#include "engine/time.h"

namespace engine {

namespace {

class FakeAdverts : public Adverts {
 public:
  explicit FakeAdverts(const AdvertScript& script) : script_(script) {}
  ~FakeAdverts() override {
    // The planned calls hold `this`, so none may fire once the object is gone.
    for (Timer& timer : planned_) timer.cancel();
  }

  void start(const Settings&, Listener listener) override {
    listener_ = std::move(listener);
    // For the kit nothing is answered here; `createSlot` does that.
    if (!script_.isKit) plan(script_.startTime, [this] { listener_({.phase = "init"}); });
  }
  void createSlot(const std::string&, const std::string&) override {
    if (script_.isKit) plan(script_.startTime, [this] { listener_({.type = "create"}); });
  }

  void load(const std::string& format, const Settings&) override {
    if (script_.outcome == Outcome::neverLoads) return;
    if (script_.outcome == Outcome::loadFails) return fail(format);
    // The mark comes by a timer too, so a `show` before `stepTime` has passed fails.
    plan(script_.stepTime, [this, format] { loaded_.insert(format); });
    report(1, format, "loaded", advertKit::kLoaded);
  }

  void show(const std::string& format) override {
    // `erase` takes the mark even when the script then lets the show fail, so each show needs a
    // load of its own.
    if (!loaded_.erase(format) || script_.outcome == Outcome::showFails) return fail(format);
    report(1, format, "displayed", advertKit::kOpened);
    if (format != "interstitial" && script_.outcome != Outcome::closedEarly)
      report(2, format, "userReceivedReward", advertKit::kRewarded);
    // With a `stepTime` of 500 the events come at 500, 1000 and 1500; without a reward the last
    // still comes at 1500.
    report(3, format, "hidden", "closed");
  }

  void showConsent(std::function<void(bool)> done) override {
    plan(script_.stepTime, [done] { done(true); });
  }

 private:
  using Outcome = AdvertScript::Outcome;

  void plan(double delay, std::function<void()> call) {
    // Timers that have fired are dropped here, else the list would grow with each event.
    std::erase_if(planned_, [](const Timer& timer) { return !timer.isActive(); });
    planned_.push_back(after(delay, std::move(call)));
  }
  void report(int step, const std::string& format, const char* phase, const char* message,
              bool isError = false) {
    const AdvertEvent event = script_.isKit
                                  ? AdvertEvent{.type = format, .message = message, .isError = isError}
                                  : AdvertEvent{.phase = phase, .type = format, .isError = isError};
    if (listener_) plan(step * script_.stepTime, [this, event] { listener_(event); });
  }
  void fail(const std::string& format) { report(1, format, "failed", "failed", true); }

  AdvertScript script_;
  Listener listener_;
  std::set<std::string> loaded_;
  std::vector<Timer> planned_;
};

}  // namespace

std::unique_ptr<Adverts> fakeAdverts(const AdvertScript& script) {
  return std::make_unique<FakeAdverts>(script);
}

}  // namespace engine
