#pragma once

#include <cstdint>
#include <functional>
#include <string>
#include <vector>

namespace engine {

// What the program can learn of the device it runs on; read once at the start, changed freely by tests.
struct Device {
  std::string platform;     // "Linux"
  std::string environment;  // "device", or "simulator" for a developer's run
  std::string id;           // random, made at the first start and kept in the documents folder
  std::string maker, model;
  std::string platformVersion;
  int interfaceLevel = 30;
  int displayWidth = 1920, displayHeight = 1080;
  std::string language;  // "ru", "en", …
  std::string appVersion, appId;

  // With these a test or the pilot answers openUrl and showAlert itself.
  std::function<bool(const std::string& url)> onOpenUrl;
  std::function<int(const std::string& title, const std::string& message)> onAlert;
};
Device& device();
void readDevice();

inline int64_t textureBytes = 0;  // counted by the renderer
double textureMegabytes();
double heapMegabytes();

// Opens a web or mail address in the player's browser; false when the device has none or it is another kind.
bool openUrl(const std::string& url);
// A plain box of the platform with a title, a message and buttons; calls with the number of the button,
// from 1. Without a screen the message goes to the log and the first button counts as pressed.
void showAlert(const std::string& title, const std::string& message, std::vector<std::string> buttons,
               std::function<void(int)> done = {});

}  // namespace engine
