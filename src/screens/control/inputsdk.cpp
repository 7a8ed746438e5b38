/*
 * Describes the game's controls to a platform that can show them to the player. init finds out
 * whether there is such a platform, and setUpDefaultSettings then hands over the table: first the
 * actions, then the groups that name them, and last the binding. No key is handled here; the keys
 * in the table have to be kept in step by hand with those in ControlKeys::kDown.
 */
#include "screens/control/inputsdk.h"

#include <vector>

#include "base/constants.h"
#include "base/start_action.h"
#include "engine/log.h"

namespace vastel {

static const StartAction inputsdkMade("27%", "inputsdk", [](StartPause) { main::inputsdk.make(); });
static const StartAction inputsdkBegun("27%", "inputsdk.init", [](StartPause) { main::inputsdk->init(); });

namespace {

struct Action {
  std::string_view label, key, group;  // without a key it is a click
};
constexpr std::string_view kMain = "Main actions", kMap = "Map movement", kShort = "Shortcuts",
                           kHot = "Hotkeys", kMenu = "Bottom Menu Hotkeys";
// The label ties an action to its group, so it must be the same text in both calls; taking it from
// this one table ensures that.
constexpr Action kActions[] = {{"Movement/Action", "", kMain},
                               {"Exit", "escape", kMain},
                               {"Skip cutscene; Move/Stop", "space", kMain},
                               {"Map move Up", "w", kMap},
                               {"Map move Down", "s", kMap},
                               {"Map move Left", "a", kMap},
                               {"Map move Right", "d", kMap},
                               {"Global map", "m", kShort},
                               {"Rest", "r", kShort},
                               {"Hotkey 1", "1", kHot},
                               {"Hotkey 2", "2", kHot},
                               {"Hotkey 3", "3", kHot},
                               {"Hotkey 4", "4", kHot},
                               {"Character Menu", "f1", kMenu},
                               {"Quest Menu", "f2", kMenu},
                               {"Shop", "f3", kMenu},
                               {"Inventory", "f4", kMenu},
                               {"Search", "f5", kMenu},
                               {"Recipes and Schemes", "f6", kMenu}};

}  // namespace

void InputSdk::init() {
  // The order matters: the pointer is tested before it is used, because a plain desktop has no
  // platform.
  isSupported = GOOGLE_PC && !TEST_BUILD && inputPlatform && inputPlatform->isSupported();
  if (!isSupported) return engine::log("WARNING: InputSDK is not supported");
  inputPlatform->initialise();
  setUpDefaultSettings();
}

void InputSdk::setUpDefaultSettings() {
  if (!isSupported) return;
  for (const Action& action : kActions) {
    std::vector<int> keys, clicks;
    // An empty key stands for the left click, as with "Movement/Action".
    if (action.key.empty())
      clicks.push_back(inputPlatform->mouseAction("left"));
    else
      keys.push_back(inputPlatform->keyCode(action.key));
    // One of the two lists is always empty: a click passes 2 and no keys, a key passes 1 and no
    // clicks.
    inputPlatform->addAction(action.label, action.key.empty() ? 2 : 1, keys, clicks);
  }
  // A group missing from this list would never be added, though its actions would be. Labels keep
  // the order of the table.
  for (const std::string_view group : {kMain, kMap, kShort, kHot, kMenu}) {
    std::vector<std::string_view> labels;
    for (const Action& action : kActions)
      if (action.group == group) labels.push_back(action.label);
    inputPlatform->addGroup(group, labels);
  }
  inputPlatform->bind();
}

}  // namespace vastel
