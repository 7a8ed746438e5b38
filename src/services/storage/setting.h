#pragma once

#include "base/registry.h"

namespace vastel {

// What the player chose on this device: save slot, sound, language, graphics. Plain JSON in the documents
// folder; whoever changes a field saves at once.
class Setting : public Registry {
 public:
  Setting();

  // Notes the version of this program.
  void initAll();
  int getApkVersion() const { return version_; }  // 0 before initAll

  // `continue`: reads the file, or starts with the defaults, and makes the record fit this device.
  void prepare();
  // The language that the command line names. The next `prepare` takes it as the player's choice.
  static inline std::string askedLanguage;
  bool check() const;
  void load() override;

  // The chosen game server. Its key is never stored: each connection takes it anew.
  const Value& getOnlineSetting() const { return get("onlineSetting"); }
  void setOnlineSetting(const Value& server);

  // What the map and the music tell of themselves for the overlay: {zoom, zoomLevel, musicId}.
  Value running = Value::table();
  // The overlay of developers: {fps, text}.
  Value getSystemInfo() const;

 protected:
  void create() override;

 private:
  void chooseGraphic();
  int version_ = 0;
};

namespace main {
inline Slot<Setting> setting;
}

}  // namespace vastel
