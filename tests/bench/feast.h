#pragma once

#include "rules/account/multiplayer.h"
#include "rules/season/season_event.h"

namespace vastel {

// The last days of a year: the feast runs, its artefact is full-grown, and the screens wear their branches.
inline void celebrateNewYear() {
  constexpr double kLateDecember = 1'798'300'000'000;
  main::multiplayer->timeController.setGameServerTime(kLateDecember);
  const Season feast = main::seasonEvent->getSeason("new_year");
  feast.start();
  feast.setItemLevel(10);
  feast.verifyEventAll();
}

}  // namespace vastel
