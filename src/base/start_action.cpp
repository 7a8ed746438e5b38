/*
 * Keeps the loading sequence waiting through a shared pause, and collects the actions that
 * StartAction objects register as they are constructed.
 */
#include "base/start_action.h"

namespace vastel {

void StartPause::hold(double limit) const {
  state_->isHeld = true;
  if (limit > 0) state_->limit = engine::after(limit, [pause = *this] { pause.lift(); });
}

void StartPause::lift() const {
  state_->isHeld = false;
  state_->limit.cancel();
}

// Made on first use, so static StartAction objects in any file can register before main().
static std::vector<StartAction::Entry>& entries() {
  static std::vector<StartAction::Entry> all;
  return all;
}

StartAction::StartAction(std::string_view step, std::string_view name, Run run) {
  entries().push_back({std::string(step), std::string(name), std::move(run)});
}

const std::vector<StartAction::Entry>& StartAction::all() { return entries(); }

}  // namespace vastel
