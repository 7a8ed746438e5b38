#pragma once

#include <map>

#include "base/slot.h"
#include "base/value.h"

namespace vastel {

// Brings the record of an older edition up to this one, and tells the player what is new. A migration is a
// small function that edits the record in main::character; it opens no screen.
class VersionSwitch {
 public:
  using Migration = void (*)();
  using Table = std::map<int, Migration>;
  Table table;   // by the version that needed it
  Value config;  // {versionInfoList}
  void initAll();

  // All that a record needs which has just been read. Throws when a migration does: the record is then
  // half-done, and the caller drops it.
  void bringUpToDate() const;
  // Runs the migrations above the record's version, and stamps it.
  void start() const;
  // Lists of things in their old forms become stacks; answers whether a ground had such a list.
  static bool dataReforming();
  static void checkDataReform();
  // Forgets the recipes that were bought, and gives back all points.
  static void convertPointRecipes();

  // The newest edition after that version; with showAll, the newest there is.
  void whatNews(int version, bool showAll = false) const;
  static void whatNewsOld(int version, bool showAll = false);
  // For test builds: writes out the parts of the record that grow, and logs what fills the ground.
  static void checkSize();
};

namespace main {
inline Slot<VersionSwitch> versionSwitch;
}

}  // namespace vastel
