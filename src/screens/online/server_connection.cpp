#include "ui/dialogs/dialogs.h"

// Says in a corner what the connection is at: {text}. The game goes on beneath it.
namespace vastel {

namespace {

double height() { return 0.07 * SHK; }

// The strip is as long as its words.
void show(Screen& screen, const Parameters& parameters) {
  const Widget strip = screen["strip"], text = screen["text"];
  text.setText(parameters["text"]);
  const double width = text.getWidth() + 1.5 * height();
  strip->setSize(width, height());
  screen["spinner"]->x = -width / 2 + 0.6 * height();
  text.position({.left = -width / 2 + 1.2 * height()});
}

const ScreenModule module("online/server_connection", [] {
  WidgetDescriptor spinner = dialogs::spinner(0.7 * height(), 0);
  spinner.id = "spinner";
  screens().init(
      {.id = "server_connection",
       .y = 0.2 * SH,
       .notBg = true,
       .notBackClose = true,
       .stays = true,
       .obj = {{.id = "strip", .width = height(), .height = height(), .color = "black", .alpha = 0.7},
               spinner,
               {.id = "text", .text = "", .color = "beige", .fontSize = 0.034 * SHK, .widthMax = 0.4 * SWK}},
       .takes = {"text"},
       .close = dialogs::closeDialog,
       .updateAfterOpen = show});
});

}  // namespace

}  // namespace vastel
