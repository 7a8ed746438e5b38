/*
 * Shows a titled text on a leather-bordered panel with a scrolling sheet. The caller hands the
 * whole document over on opening, and fill() writes its sections into the sheet one below the
 * other, so the same screen serves for different texts.
 */
#include "base/text.h"
#include "screens/menu/caption_button.h"
#include "ui/screen.h"

// The game's own terms and privacy policy, for as long as no page on the web takes their place.
namespace vastel {

namespace {

// A function and not a constant, so that the screen's width is read when it is needed and not
// while the program's globals are being set up.
double lineWidth() { return SWK * 0.78; }

// Opened with {document}: its `title`, and its `sections`, each a heading and a paragraph.
void fill(Screen& screen, const Parameters& parameters) {
  const Value& document = parameters["document"];
  screen["title"].setText(document["title"]);
  const ScrollWidget sheet(screen["sheet"]);
  // Without this a second filling would be added below the first.
  sheet.clear();
  const auto write = [&](const Value& text, const Value& font) {
    sheet.add(obj::create({.text = text,
                           .width = lineWidth(),
                           .color = "black",
                           .font = font,
                           .fontSize = SHK * 0.031,
                           .align = "left"}));
  };
  for (const Value& section : document["sections"].items()) {
    // Sections count from 1, heading first. The paragraph passes an empty font, so only headings
    // name one.
    write(section[1], "russo_one");
    write(section[2], {});
  }
  sheet.update();
}

void defineScreen() {
  // Places are measured from the panel's middle, so its edges lie at -0.46 and 0.46 of SHK. The
  // sheet is 0.67 high and spans -0.335 to 0.335, between the divider at -0.355 and the button,
  // whose top is at 0.35. Whoever changes one of these heights must check the others.
  const double width = SWK * 0.86, height = SHK * 0.92;
  screens().init({.id = "document",
                  .layer = "top",
                  .alpha = 0.5,
                  .block = true,
                  .stays = true,
                  .obj = {{.id = "panel", .width = width, .height = height},
                          {.id = "title",
                           .text = "",
                           .y = -height / 2 + SHK * 0.065,
                           .color = "black",
                           .fontSize = SHK * 0.055,
                           .widthMax = lineWidth()},
                          {.image = "divider_horizontal",
                           .width = width * 0.95,
                           .height = SHK * 0.0035,
                           .top = -height / 2 + SHK * 0.105,
                           .color = "black"},
                          {.id = "sheet",
                           .scroll = true,
                           .width = lineWidth() + SWK * 0.02,
                           .height = height - SHK * 0.25,
                           .spaceY = SHK * 0.012,
                           .arrow = Value::record({{"image", "event_arrow_down"}, {"rotation", 0}})},
                          captionButton({.id = "document_close",
                                         .text = tr("buttons.close"),
                                         .press = [] { main::interface->close("document"); },
                                         .isClosing = true},
                                        {.bottom = height / 2 - SHK * 0.025})},
                  .takes = {"document"},
                  .create = [](Screen& screen) { obj::addLeatherBorder(screen["panel"]); },
                  .close = [] { main::interface->remove("document"); },
                  .updateAfterOpen = fill});
}

// Hands defineScreen over without calling it; it reads texts and screen sizes, which must be ready
// by the time it runs.
const ScreenModule module("main_menu/document", defineScreen);

}  // namespace

}  // namespace vastel
