/*
 * Describes the radiation dial in proportions of the given width and height, so the same panel can
 * be used at different sizes. The two texts are placeholders that the user of the panel fills in
 * through their ids.
 */
#include "screens/hud/radiation_panel.h"

#include "engine/transition.h"
#include "screens/hud/slots.h"

namespace vastel {

ButtonDefinition radiationPanel(double width, double height) {
  // Only the font sizes use this: a panel twice as high as the bar doubles the value's font from
  // 0.05 to 0.1 SHK. The offsets follow the width.
  const double scale = height / hud::barHeight();
  return {.obj = {{.image = "screen", .width = width, .height = height, .tap = true},
                  {.id = "light",
                   .image = "fire_light2",
                   .width = 0.95 * width,
                   .height = 0.475 * width,
                   .alpha = 0.35,
                   .blendMode = "add",
                   .filter = "filter.custom.hologram"},
                  {.id = "radIcon",
                   .image = "radiation_icon",
                   .width = 0.24 * width,
                   .x = -0.21 * width,
                   .alpha = 0.6,
                   .blendMode = "add"},
                  {.id = "radValue",
                   .text = "0",
                   .x = 0.13 * width,
                   .y = -0.05 * width,
                   .alpha = 0.6,
                   .fontSize = 0.05 * SHK * scale},
                  {.id = "radPlus",
                   .text = "",
                   .x = 0.13 * width,
                   .y = 0.09 * width,
                   .alpha = 0.6,
                   .fontSize = 0.03 * SHK * scale}},
          .create = [](const Widget& panel) {
            // Moves the hologram's time on by one a second and, with 0 iterations, repeats without
            // end.
            engine::transit(*panel["light"].display(), {{std::string("stripeTime"), 10}},
                            {.time = 10000, .iterations = 0});
          }};
}

}  // namespace vastel
