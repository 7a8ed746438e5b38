#pragma once

#include <memory>
#include <span>
#include <string_view>

#include "base/slot.h"

namespace vastel {

// A platform that shows the player which keys a game knows, and lets him change them there.
class InputPlatform {
 public:
  virtual ~InputPlatform() = default;
  virtual bool isSupported() const = 0;
  virtual void initialise() = 0;
  // The platform's own codes of a key and of a click.
  virtual int keyCode(std::string_view key) const = 0;
  virtual int mouseAction(std::string_view click) const = 0;
  virtual void addAction(std::string_view label, int number, std::span<const int> keys,
                         std::span<const int> clicks) = 0;
  virtual void addGroup(std::string_view label, std::span<const std::string_view> actions) = 0;
  virtual void bind() = 0;
};
// None on a plain desktop.
inline std::unique_ptr<InputPlatform> inputPlatform;

// Tells such a platform about the game's controls.
class InputSdk {
 public:
  void init();
  void setUpDefaultSettings();
  bool isSupported = false;
};

namespace main {
inline Slot<InputSdk> inputsdk;
}

}  // namespace vastel
