#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/ref.h"
#include "engine/time.h"

namespace vastel {

// Lets one action of the loading sequence keep the next step waiting: for a server, a store, the player. Each
// waiter has its own, so a late answer lifts nobody else's wait. Copies are the same pause.
class StartPause {
 public:
  StartPause() : state_(engine::make<State>()) {}
  // The sequence stands until lift(), at the longest for the limit in milliseconds; 0 waits for the player.
  void hold(double limit) const;
  void lift() const;
  bool isHeld() const { return state_->isHeld; }
  bool isForPlayer() const { return state_->isHeld && !state_->limit.isActive(); }

 private:
  struct State final : engine::Shared {
    bool isHeld = false;
    engine::Timer limit;
  };
  engine::Ref<State> state_;
};

// What a room does while the game starts. A room adds its own actions to the steps of the loading sequence
// and nothing central grows:
//   static const StartAction made("27%", "weather", [](StartPause) { main::weather.make(); });
//   static const StartAction filled("35%", "weather.initAll", [](StartPause) { main::weather->initAll(); });
// The sequence knows in which order the actions of a step follow one another; one that it doesn't know runs
// last, and the tests ask for its place. An action fails by throwing; the player is told its name and the
// reason.
class StartAction {
 public:
  using Run = std::function<void(StartPause)>;
  StartAction(std::string_view step, std::string_view name, Run run);

  struct Entry {
    std::string step, name;
    Run run;
  };
  static const std::vector<Entry>& all();
};

}  // namespace vastel
