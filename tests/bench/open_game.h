#pragma once

#include <filesystem>
#include <string>

#include "engine/time.h"
#include "engine/window.h"
#include "rules/survivor/game.h"
#include "rules/tutorial/tutorial.h"
#include "services/storage/setting.h"
#include "start/entry.h"
#include "start/loading.h"

namespace vastel {

// A new game, or the one in a home folder, that is really drawn, in a window of 1280 × 720 that nobody sees.
class OpenGame {
 public:
  explicit OpenGame(const char* quality, const std::string& life = {}) {
    const auto home = std::filesystem::temp_directory_path() / "vastel-bench-map";
    std::filesystem::remove_all(home);
    if (!life.empty()) std::filesystem::copy(life, home, std::filesystem::copy_options::recursive);
    trouble = openGame({.home = home, .language = "en", .width = 1280, .height = 720, .isOffscreen = true});
    if (!trouble.empty()) return;
    main::loading.make();
    for (const StartStep& step : startSteps()) {
      if (step.name == "9%" || step.name == "61%")
        continue;  // the tip and the terms, which wait for the player
      if (step.name == "91%") break;
      for (const StartAction::Entry* action : startActions(step.name)) action->run(StartPause());
    }
    main::setting->edit("graphic", quality);
    main::tutorial->table = Value::table();
    main::game->start({.isNew = life.empty(), .hardId = "easy"});
    engine::advance(3000);
  }
  ~OpenGame() { closeGame(); }
  std::string trouble;
};

}  // namespace vastel
