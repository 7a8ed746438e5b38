#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "afresh.h"
#include "base/presentation.h"
#include "base/random.h"
#include "base/start_action.h"
#include "calm.h"
#include "engine/device.h"
#include "engine/input.h"
#include "engine/time.h"
#include "folders.h"
#include "own_folders.h"
#include "rules/account/master_server.h"
#include "rules/tutorial/tutorial.h"
#include "services/storage/setting.h"
#include "start/loading.h"

// The whole game without a screen, on a clock that a test moves as far as it likes. Every room that is linked
// makes and fills its slots by its own steps of the start, in their order, so there is nothing to add here
// when a room comes.
//   class BattleTest : public testing::Test, protected HeadlessGame {};
namespace vastel {

// Notes which screens are open and with what they were opened last.
class NotedScreens : public Interface {
 public:
  struct Opening {
    Key id;
    Value parameters;
  };
  std::vector<Opening> opened;
  bool wasOpened(Key id) const {
    return std::any_of(opened.begin(), opened.end(),
                       [&](const Opening& opening) { return opening.id == id; });
  }

 protected:
  engine::Ref<Graphic> create(Key id) override {
    struct Screen final : Graphic {
      Screen(NotedScreens& all, Key id) : all(all), id(id) {}
      void open(const Value& parameters) override { isOpen = true, all.opened.push_back({id, parameters}); }
      void close(const Value&) override { isOpen = false; }
      void update(const Value&) override {}
      NotedScreens& all;
      Key id;
    };
    return engine::make<Screen>(*this, id);
  }
};

// Notes what is played. Nothing takes time, unless a test says that animations last.
class NotedAnimations : public Animation {
 public:
  std::vector<Value> played;
  bool isLasting = false;
  bool run(const Value& parameters) override {
    played.push_back(parameters);
    return isLasting;
  }
  // The texts of all that was played under an id.
  std::vector<std::string> texts(std::string_view id) const {
    std::vector<std::string> result;
    for (const Value& one : played)
      if (one["id"].text() == id) result.emplace_back(one["text"].text());
    return result;
  }
};

class HeadlessGame {
 public:
  // With its country the game has every kind of ground where the map has it, else the same one everywhere.
  explicit HeadlessGame(bool hasCountry = false) : HeadlessGame(hasCountry, false) {}
  ~HeadlessGame() { endGame(); }

  // The program starts and stands before its first screen. The player's files are those of the last run.
  void launch() {
    endGame();
    setenv("TZ", "UTC", 1);
    engine::setFolder(engine::Folder::resources, resourcesFolder());
    engine::setEpochSeconds(1'700'000'000);
    engine::device() = {.id = "device1", .language = "en"};
    chance::setSeed(1);
    for (const StartStep& step : startSteps()) {
      if (step.name == "9%" || step.name == "61%") continue;  // the tip and the terms, which need a player
      if (step.name == "91%") break;
      for (const StartAction::Entry* action : startActions(step.name)) action->run(StartPause());
      hearServer();
    }
    calmRoads();
    main::tutorial->table = Value::table();  // its own tests read the lessons again
    main::animation.make<NotedAnimations>();
    main::map.make<Map>();
    if (hasScreens_) return;
    main::interface.make<NotedScreens>();
    main::screenEffect.make<ScreenEffect>();
  }
  // The embedded server answers at once what else takes a frame. So the game starts signed in and with the
  // server's time, which follows engine::setEpochSeconds.
  static void hearServer() {
    if (main::masterServer) main::masterServer->line.settle();
  }
  // The player closes the window.
  void quit() {
    engine::system.send({engine::SystemEvent::Kind::quit, ""});
    endGame();
  }
  // The program is gone between two instants: what was not written by now never will be.
  void kill() {
    const std::string home = folders_.root(), kept = home + "-kept";
    std::filesystem::copy(home, kept, std::filesystem::copy_options::recursive);
    endGame();
    std::filesystem::remove_all(home);
    std::filesystem::rename(kept, home);
  }

  static NotedScreens& screens() { return static_cast<NotedScreens&>(*main::interface); }
  static bool isOpen(Key id) { return main::interface->isOpen(id); }
  static NotedAnimations& animations() { return static_cast<NotedAnimations&>(*main::animation); }

  OwnFolders folders_;

 protected:
  HeadlessGame(bool hasCountry, bool hasScreens) : hasScreens_(hasScreens) {
    if (hasCountry)
      for (const auto& ground :
           std::filesystem::directory_iterator(resourcesFolder() + "/lib/location/map_biome"))
        std::filesystem::create_symlink(ground,
                                        folders_.root() + "/caches/" + ground.path().filename().string());
    launch();
  }

 private:
  bool hasScreens_;
};

}  // namespace vastel
