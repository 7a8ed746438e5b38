/*
 * Opens the game on folders of its own and checks the text openGame returns, which is empty on
 * success and otherwise tells why the game ends. Both tests then look at the files left in the
 * home folder.
 */
#include "start/entry.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/registry.h"
#include "engine/device.h"
#include "engine/window.h"
#include "folders.h"
#include "own_folders.h"
#include "services/storage/setting.h"

namespace vastel {
namespace {

TEST(Entry, AHomeThatIsInUseOrCannotBeWrittenToIsNamedAndTheGameEnds) {
  const OwnFolders folders;
  // Copies of process-wide state, put back at the end for the tests that follow.
  const auto device = engine::device();
  const auto remote = remoteResources;
  // The test holds the folder itself, so openGame finds it in use.
  ASSERT_TRUE(engine::claimFolder(engine::Folder::documents));
  EXPECT_THAT(
      openGame(
          {.home = folders.root(), .resources = resourcesFolder(), .language = "en", .isOffscreen = true}),
      testing::HasSubstr("already running with the saves in " + folders.root()));
  EXPECT_FALSE(engine::fileExists("setting.json"));
  // With a link the refused start leaves it in link.txt.
  EXPECT_THAT(openGame({.home = folders.root(), .link = "vastelsurvival://gift/gift1", .isOffscreen = true}),
              testing::HasSubstr("opens the link"));
  EXPECT_EQ(engine::readFile("link.txt"), "vastelsurvival://gift/gift1");
  engine::releaseFolder();
  // Claiming works again after one release, so the refused starts kept no claim.
  EXPECT_TRUE(engine::claimFolder(engine::Folder::documents));
  engine::releaseFolder();
  EXPECT_THAT(
      openGame(
          {.home = "/proc/nowhere", .resources = resourcesFolder(), .language = "en", .isOffscreen = true}),
      testing::HasSubstr("can't write to this folder:\n\n/proc/nowhere/documents"));
  engine::device() = device;
  remoteResources = remote;
}

TEST(Entry, AGameThatIsClosedBeforeItHasReadTheSettingsLeavesThemAsTheyAre) {
  const OwnFolders folders;
  const std::string kept = R"({"slot": 2})";
  engine::writeFile("setting.json", kept);
  setenv("SDL_VIDEODRIVER", "offscreen", 1);
  ASSERT_EQ(openGame({.home = folders.root(), .resources = resourcesFolder()}), "");
  main::setting.make();
  // A change that would normally be stored; since the settings were made but not read, closing
  // must not write them over the file.
  engine::setFullscreen(true);
  ASSERT_TRUE(engine::isFullscreen());
  closeGame();
  EXPECT_EQ(engine::readFile("setting.json"), kept);
}

}  // namespace
}  // namespace vastel
