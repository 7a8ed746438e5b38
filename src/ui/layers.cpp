#include "ui/layers.h"

#include "base/metrics.h"
#include "base/start_action.h"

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

Layers::Layers() {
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

// Screens may be opened by any later step, so the layers stand before the first screen is defined.
static const StartAction made("27%", "graphic", [](StartPause) { main::graphic.make(); });

}  // namespace vastel
