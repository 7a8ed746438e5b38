#pragma once

#include <string_view>
#include <vector>

#include "base/slot.h"
#include "base/value.h"
#include "engine/display.h"

namespace vastel {

// The 17 layers that everything drawn lies in, from the map up to the topmost screens, and what the graphics
// quality that the player chose means for them.
class Layers {
 public:
  Layers();
  // A layer by its name; null for an unknown one.
  engine::Group* getLayer(std::string_view name) const;
  void visible(std::string_view name, bool isVisible);
  const std::vector<engine::Ref<engine::Group>>& all() const { return layers_; }  // bottom first

  // Lies over the map, unseen, and is asked of every finger there; what it does not keep goes on to the map.
  // Made when the map's own layers are filled.
  engine::Ref<engine::Rectangle> swipeField;
  void addSwipeField();

  // The row of the present quality, and one of its columns; that of "middle" while there is no setting.
  const Value& getConfigObj() const;
  const Value& getConfigValue(Key column) const;
  // How far away the ground is at a scale of the map, from 0.0025 to 0.24; the number of the quality's zoom
  // step that covers it, and the step itself: {zoom, texture, textureWinter}.
  static double getZoom(double scale);
  int getZoomLevel(double scale) const;
  const Value& getConfigMap(double scale) const;

  // The cell of a grid that lies under a point of the screen, both counted from 1.
  struct Cell {
    int column = 0, row = 0;
    bool operator==(const Cell&) const = default;
  };
  static Cell getCellImageXY(engine::Point touch, const engine::Display& grid, double side);

 private:
  std::vector<engine::Ref<engine::Group>> layers_;
  Value qualities_;
};

namespace main {
inline Slot<Layers> graphic;
}

}  // namespace vastel
