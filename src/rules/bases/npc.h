#pragma once

#include <string>

#include "base/registry.h"

namespace vastel {

// The people of bases, events and quests: {id, name, image or imageId, text or textList}.
class Npc : public Registry {
 public:
  Npc();
  void initAll();
  Value init(Value person) override;
  // How he greets the survivor: with the same line all day.
  std::string getText(const Value& person) const;
};

namespace main {
inline Slot<Npc> npc;
}

}  // namespace vastel
