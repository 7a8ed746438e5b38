#pragma once

#include "base/registry.h"

namespace vastel {

// The illustrated sequences between the lessons of the tutorial. The screen "cutscene" shows the episodes of
// a record's `episodeTable` from 1 up to the first gap.
class Cutscenes : public Registry {
 public:
  Cutscenes() : Registry("cutscene") {}
  void initAll();
  Value init(Value record) override;

  // Opens the viewer, which calls `onComplete` when it has shown all. False when there is no such cutscene.
  bool run(Key cutsceneId, const Value& onComplete) const;
  static void complete(const Value& onComplete) { call(onComplete); }
  static Value getEpisode(const Value& cutscene, int number) { return cutscene["episodeTable"][number]; }
};

namespace main {
inline Slot<Cutscenes> cutscene;
}

}  // namespace vastel
