#pragma once

#include <optional>
#include <string>

#include "base/registry.h"
#include "start/loading.h"

namespace vastel {

// The tip of each launch: its text stands on the loading screen, its picture behind it. The first launches
// show chosen tips in order, later ones any. Most pictures are fetched at one launch and shown from the next
// on.
class LoadingTip final : public Registry {
 public:
  LoadingTip();
  void initAll();
  Value init(Value record) override;
  // Fetches every picture that is missing.
  void verifyImageFiles();
  // Shows the tip of this launch.
  void verifyAll(StartPause pause);
  void run(const Value& tip, StartPause pause);
  Value getNextTipObj() const;

  struct Picture {
    std::string file;
    engine::Folder folder;
  };
  // The tip's picture, or none while it is still to be fetched.
  std::optional<Picture> getImagePath(Key id);

 private:
  Value config_;
};

namespace main {
inline Slot<LoadingTip> loadingTip;
}

}  // namespace vastel
