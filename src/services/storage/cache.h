#pragma once

#include "base/registry.h"

namespace vastel {

// What holds for the present run only and is never written: what lies under the survivor, where he goes, what
// is being searched or made, which screens are open. Each key belongs to the room that names it. Every start
// of a game clears all of it, so nobody keeps the table itself.
class Cache : public Registry {
 public:
  Cache() : Registry("cache") {}
  void clear() { table = Value::table(); }
};

namespace main {
inline Slot<Cache> cache;
}

}  // namespace vastel
