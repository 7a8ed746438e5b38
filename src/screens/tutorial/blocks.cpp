#include "screens/hud/slots.h"
#include "ui/screen.h"

// What keeps the player's hands off a part of the screen during a lesson: black bars, a shade over the bottom
// bar with a hole for the button `buttonId`, and a pane over everything.
namespace vastel {

namespace {

constexpr double kMaskHole = 56;  // pixels

void define(Key id, Key layer, WidgetList widgets, ScreenHook afterOpen = {}) {
  screens().init({.id = id,
                  .layer = layer,
                  .notBg = true,
                  .stays = true,
                  .obj = std::move(widgets),
                  .takes = {"buttonId"},
                  .updateAfterOpen = std::move(afterOpen),
                  .updateAfterClose = [id](Screen&) { main::interface->remove(id); }});
}

WidgetDescriptor band(double height, WidgetDescriptor rest) {
  rest.width = 1.5 * SW, rest.height = height, rest.color = "black";
  return rest;
}

void setMask(Screen& screen, const Parameters& request) {
  const Widget button = main::button->getObj(request["buttonId"]), shade = screen["bgShadow"];
  if (!button) return;
  const engine::Point at = shade->toLocal(obj::getObjXY(button));
  shade->mask = engine::loadPicture("image/interface/black_mask.png", engine::Folder::resources,
                                    {.filter = engine::Filter::nearest});  // the hole keeps its sharp edge
  shade->maskScaleX = button.getWidth() / kMaskHole, shade->maskScaleY = button.getHeight() / kMaskHole;
  shade->maskX = at.x, shade->maskY = at.y;
}

const ScreenModule blocksModule("tutorial/blocks", [] {
  define("tutorial_block_top", "ui_main", {band(0.07 * SHK, {.top = -SH / 2, .block = true})});
  define("tutorial_block_bottom", "ui_main", {band(0.14 * SHK, {.bottom = SH / 2, .block = true})});
  define("tutorial_game_bottom", "ui_main",
         {band(hud::barHeight(), {.id = "bgBlock", .bottom = SH / 2, .alpha = 0.01, .block = true}),
          band(hud::barHeight(), {.id = "bgShadow", .bottom = SH / 2, .alpha = 0.5})},
         setMask);
  define("display_block", "top", {band(SH, {.alpha = 0.01, .block = true})});
});

}  // namespace

}  // namespace vastel
