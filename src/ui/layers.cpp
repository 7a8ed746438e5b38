/*
 * Builds the stack of groups that everything is drawn into and turns a scale of the map into a
 * zoom step of the chosen graphics quality. The constructor inserts the groups into the stage in
 * the order of the table, so a row further down is drawn over those before it. Lookups go by name
 * through the same list. The quality table is read once, at construction, while the player's
 * choice is read anew at every question.
 */
#include "ui/layers.h"

#include <cmath>

#include "base/content.h"
#include "base/metrics.h"
#include "base/start_action.h"
#include "services/storage/setting.h"

namespace vastel {

namespace {

struct LayerRow {
  std::string_view name;
  bool isCentred = false;  // its origin is the middle of the screen
};
constexpr LayerRow rows[] = {
    {"map", true},
    {"map_effect", true},
    {"ui_navigator"},
    {"ui_bg"},
    {"ui_inventory"},
    {"ui_item"},
    {"ui_effect"},
    {"ui_panel"},
    {"ui_craft"},
    {"ui_main"},
    {"battle"},
    {"ui_top"},
    {"map_global", true},
    {"ui_battle_tutorial"},
    {"ui_menu"},
    {"ui_dialog"},
    {"top"},
};

}  // namespace

Layers::Layers() : qualities_(content("ui/graphic_list")) {
  for (const LayerRow& row : rows) {
    auto layer = engine::make<engine::Group>();
    layer->name = row.name;
    if (row.isCentred) layer->x = SW / 2, layer->y = SH / 2;
    layers_.emplace_back(engine::stage().insert(layer));
  }
}

engine::Group* Layers::getLayer(std::string_view name) const {
  for (const auto& layer : layers_)
    if (layer->name == name) return layer.get();
  return nullptr;
}

void Layers::visible(std::string_view name, bool isVisible) {
  if (engine::Group* layer = getLayer(name)) layer->isVisible = isVisible;
}

void Layers::addSwipeField() {
  if (swipeField) return;
  swipeField = engine::make<engine::Rectangle>(SW * 1.5, SH);
  swipeField->isVisible = false;
  swipeField->isHitTestable = true;
  getLayer("map_effect")->insert(swipeField);
}

const Value& Layers::getConfigObj() const {
  // A setting that holds no choice of graphics falls back to "middle" just as a missing setting
  // does.
  const Value& chosen = main::setting ? main::setting->get("graphic") : Value::nothing;
  return qualities_[chosen ? Key(chosen) : Key("middle")];
}
const Value& Layers::getConfigValue(Key column) const { return getConfigObj()[column]; }

double Layers::getZoom(double scale) { return std::round(SH / (512 * 2.5) / scale * 10000) / 10000; }

int Layers::getZoomLevel(double scale) const {
  const Value& steps = getConfigObj();
  // Steps count from 1 and their zooms must rise. With zooms 1, 2 and 4, a ground at 3 gives step
  // 3; one at 9 gives 3 too, as the last step is taken untested.
  int step = 1;
  while (step < steps.length() && steps[step]["zoom"].number() < getZoom(scale)) ++step;
  return step;
}
const Value& Layers::getConfigMap(double scale) const { return getConfigObj()[getZoomLevel(scale)]; }

Layers::Cell Layers::getCellImageXY(engine::Point touch, const engine::Display& grid, double side) {
  // Local coordinates start at the middle of the grid, so half its size is added first. With 300
  // wide and side 100, x = -120 gives 30 / 100, rounded up to column 1. Points outside the grid
  // are not clamped.
  const engine::Point at = grid.toLocal(touch);
  return {static_cast<int>(std::ceil((at.x + grid.width() / 2) / side)),
          static_cast<int>(std::ceil((at.y + grid.height() / 2) / side))};
}

// Screens may be opened by any later step, so the layers stand before the first screen is defined.
static const StartAction made("27%", "graphic", [](StartPause) { main::graphic.make(); });

}  // namespace vastel
