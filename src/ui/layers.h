#pragma once

#include <string_view>
#include <vector>

#include "base/slot.h"
#include "engine/display.h"

namespace vastel {

// The 17 layers that everything drawn lies in, from the map up to the topmost screens.
class Layers {
 public:
  Layers();
  // A layer by its name; null for an unknown one.
  engine::Group* getLayer(std::string_view name) const;
  void visible(std::string_view name, bool isVisible);
  const std::vector<engine::Ref<engine::Group>>& all() const { return layers_; }  // bottom first

 private:
  std::vector<engine::Ref<engine::Group>> layers_;
};

namespace main {
inline Slot<Layers> graphic;
}

}  // namespace vastel
