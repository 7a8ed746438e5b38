#include "ui/dialogs/dialogs.h"

// The overlays that keep the player waiting: "loading" for servers and stores, "loading_game" for the cloud
// save, "game_block" over the map alone, with a {text}. One close ends the wait, however often it was opened.
namespace vastel {

WidgetDescriptor dialogs::spinner(double width, double y) {
  return {.sprite = "image/interface/animation/loading.png",
          .width = width,
          .y = y,
          .frameWidth = 128,
          .frameHeight = 128,
          .frameCount = 8,
          .time = 1200};
}

namespace {

using dialogs::spinner;

const ScreenModule module("list/busy", [] {
  for (Key id : {Key("loading"), Key("loading_game")})
    screens().init({.id = id,
                    .layer = "top",
                    .alpha = 0.5,
                    .block = true,
                    .stays = true,
                    .obj = {spinner(0.06 * SW, 0)},
                    .close = forgetScreen});
  screens().init(
      {.id = "game_block",
       .layer = "map_effect",
       .x = 0,
       .y = 0,
       .alpha = 0.5,
       .block = true,
       .stays = true,
       .obj = {spinner(0.06 * SW, -0.12 * SW),
               {.id = "text", .text = "", .width = 0.6 * SW, .fontSize = 0.03 * SW, .align = "left"}},
       .takes = {"text"},
       .close = forgetScreen,
       .updateAfterOpen = [](Screen& screen, const Parameters& parameters) {
         if (parameters.has("text")) screen["text"].setText(parameters["text"]);
       }});
});

}  // namespace

}  // namespace vastel
