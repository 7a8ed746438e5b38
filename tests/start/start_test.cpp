#include "start/loading.h"

#include <gtest/gtest.h>

#include <fstream>
#include <set>
#include <stdexcept>
#include <thread>

#include "afresh.h"
#include "engine/time.h"
#include "engine/transition.h"
#include "errors.h"
#include "folders.h"
#include "own_folders.h"
#include "start/entry.h"

namespace vastel {
namespace {

std::vector<std::string> ran;
StartPause held;
bool isFailing = false;

const StartAction late("27%", "weather", [](StartPause) { ran.push_back("weather"); });
const StartAction early("27%", "calculate", [](StartPause) { ran.push_back("calculate"); });
const StartAction unknown("27%", "a room of its own", [](StartPause) { ran.push_back("own"); });
const StartAction waiting("60%", "gameNetwork.init", [](StartPause pause) {
  ran.push_back("network");
  held = pause;
  held.hold(5000);
});
const StartAction failing("85%", "game.load", [](StartPause) {
  if (isFailing) throw std::runtime_error("no disk");
  ran.push_back("load");
});

class LoadingTest : public testing::Test {
 protected:
  LoadingTest() {
    engine::setFolder(engine::Folder::resources, resourcesFolder());
    ran.clear();
    isFailing = false;
    main::loading.make().start();
  }
  ~LoadingTest() override {
    held = {};
    endGame();
  }
  static int stepOf(std::string_view name) {
    int number = 1;
    for (const StartStep& step : startSteps()) {
      if (step.name == name) return number;
      ++number;
    }
    return 0;
  }
  OwnFolders folders_;
};

TEST_F(LoadingTest, actionsOfAStepKeepTheirOrder) {
  engine::advance(10 * stepOf("27%"));
  EXPECT_EQ(ran, (std::vector<std::string>{"calculate", "weather", "own"}));
}

TEST_F(LoadingTest, aPauseHoldsTheNextStepUntilItIsLiftedOrTooLong) {
  engine::advance(1000);
  EXPECT_EQ(main::loading->stepNumber(), stepOf("60%"));
  held.lift();
  engine::advance(10);
  EXPECT_EQ(main::loading->stepNumber(), stepOf("60%") + 1);

  main::loading.make().start();
  engine::advance(5000 + 10 * 41 + 100);
  EXPECT_TRUE(main::loading->checkFinish());
}

TEST_F(LoadingTest, theFadeStartsOnTheFiringAfterTheLastStep) {
  engine::advance(10 * stepOf("60%"));
  held.lift();
  engine::advance(10 * (41 - stepOf("60%")));
  EXPECT_EQ(main::loading->stepNumber(), 41);
  EXPECT_FALSE(main::loading->checkFinish());
  engine::advance(10);
  EXPECT_TRUE(main::loading->checkFinish());
  engine::advance(1100);
  EXPECT_TRUE(engine::stage().children().empty());
}

TEST_F(LoadingTest, aFailedStepSaysWhyAndGoesOnAfterARetry) {
  expectError("game.load: no disk");
  isFailing = true;
  engine::advance(5000 + 1000);
  EXPECT_EQ(main::loading->failure(), "85% game.load: no disk");
  EXPECT_EQ(main::loading->stepNumber(), stepOf("85%"));
  isFailing = false;
  main::loading->retry();
  EXPECT_EQ(ran.back(), "load");
  engine::advance(1000);
  EXPECT_TRUE(main::loading->checkFinish());
}

TEST(Caches, loseWhatAnUpdateHasReplaced) {
  const OwnFolders folders;
  const std::string originals = folders.root() + "/shipped", copies = folders.root() + "/copied";
  const auto write = [](const std::string& folder, const char* name) {
    std::filesystem::create_directories(folder + "/map");
    std::ofstream(folder + "/map/" + name) << name;
  };
  write(originals, "kept");
  write(originals, "cut"), write(copies, "cut"), std::filesystem::resize_file(copies + "/map/cut", 1);
  write(copies, "kept"), write(copies, "replaced"), write(copies, "own");
  std::this_thread::sleep_for(std::chrono::milliseconds(20));  // a file system's clock is coarse
  write(originals, "replaced"), write(originals, "new");
  forgetOldCopies(originals, copies);
  for (const auto& [name, isThere] :
       {std::pair("kept", true), {"own", true}, {"replaced", false}, {"cut", false}, {"new", false}})
    EXPECT_EQ(std::filesystem::exists(copies + "/map/" + name), isThere) << name;
}

TEST(StartSteps, areAllThereAndNameEachActionOnce) {
  EXPECT_EQ(startSteps().size(), 41u);
  std::set<std::string_view> names;
  for (const StartStep& step : startSteps())
    for (std::string_view action : step.actions) EXPECT_TRUE(names.insert(action).second) << action;
}

}  // namespace
}  // namespace vastel
