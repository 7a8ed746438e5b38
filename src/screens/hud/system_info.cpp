/*
 * Puts two text fields on a screen that is registered as open and staying, and refreshes both
 * through one function, at creation and again on updateTick10. Two settings decide which field is
 * shown. A hidden field keeps its old text, and the zoom and system figures are gathered only
 * while the second field is visible.
 */
#include "base/constants.h"
#include "screens/map/world_map.h"
#include "services/storage/setting.h"
#include "ui/screen.h"

// "system_info": the version in the corner and, for those who want it, how the program is doing.
namespace vastel {

namespace {

std::string versionText() {
  // The first flag that is set wins, and "o" is left when none is. With CURRENT_VERSION 120 on
  // ANDROID the text is "v.120 - a ", the space at the end included.
  const char* store = RUSTORE ? "r " : HUAWEI ? "h " : ANDROID ? "a " : IOS ? "i " : "o ";
  return "v." + std::to_string(CURRENT_VERSION) + " - " + store + (IS_YOOKASSA_TEST ? " y.102" : "");
}

void updateInfo(Screen& screen) {
  const Widget info = screen["info"], version = screen["version"];
  info->isVisible = main::setting->get("systemInfo") == Value(1);
  version->isVisible = main::setting->get("version") == Value(1);
  if (version->isVisible) version.setText(versionText());
  if (!info->isVisible) return;
  main::setting->running.set("zoom", worldMap().getZoom());
  main::setting->running.set("zoomLevel", worldMap().getZoomLevel());
  info.setText(main::setting->getSystemInfo()["text"]);
  const engine::Rect marker = main::button->getObj("nav_marker")->screenBounds();
  // Bounds count from the upper edge but positions from the middle, hence the SH / 2: a marker at
  // 60, 80 high, on a screen of 1000 gives a top of -360.
  info.position({.right = SW / 2, .top = marker.y + marker.height - SH / 2});
}

const ScreenModule module("game/system_info", [] {
  screens().init({.id = "system_info",
                  .layer = "top",
                  .isOpen = true,
                  .alpha = 0,
                  .stays = true,
                  .obj = {{.id = "version",
                           .text = "",
                           .right = SW / 2,
                           .bottom = SH / 2,
                           .color = "beige",
                           .fontSize = 0.018 * SHK},
                          {.id = "info",
                           .text = "",
                           .width = 0.2 * SWK,
                           .color = "white",
                           .fontSize = 0.022 * SHK,
                           .align = "left"}},
                  .create = updateInfo,
                  .updateTick10 = updateInfo});
});

}  // namespace

}  // namespace vastel
