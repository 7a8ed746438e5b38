/*
 * Presents the news of one version: a title, a strip of picture if there is one, and a scrolling
 * list of notes. The screen is defined with empty places for these, and fill puts the content in
 * after opening, from the list passed as a parameter. The leather border depends on the panel
 * alone and is added at creation.
 */
#include "base/registry.h"
#include "base/text.h"
#include "screens/menu/caption_button.h"
#include "ui/screen.h"

// What is new in this edition.
namespace vastel {

namespace {

// Notes are a little narrower than the list that holds them, 0.58 against 0.6 of SWK, and wrap
// within that width.
void addNote(const ScrollWidget& list, const std::string& text) {
  list.add(obj::create(
      {.text = text, .width = SWK * 0.58, .color = "black", .fontSize = SHK * 0.034, .align = "left"}));
}

// Opened with {versionList}, the entries to show, of which the first does.
void fill(Screen& screen, const Parameters& parameters) {
  // The list counts from 1, so this is its first entry; later ones are not read.
  const Value& entry = parameters["versionList"][1]["versionInfo"];
  const Widget panel = screen["panel"];
  screen["title"].setText(entry["title"]);
  // Without a picture the title and its dark band keep their place and order.
  if (entry["bgImage"]) {
    // A strip of the picture, not the whole of it.
    const double width = panel.getWidth() * 0.965, height = SHK * 0.2;
    // The container has the strip's height and cuts off what reaches beyond it.
    const Widget strip =
        obj::create({.parent = screen["top"], .container = true, .width = width, .height = height});
    // Only the width is set, to fill the strip. The picture sits a tenth of the strip's height,
    // 0.02 of SHK, below its middle.
    obj::create({.parent = strip, .image = entry["bgImage"], .width = width, .y = height * 0.1});
    // The order matters: the band rises above the picture, then the title above the band. The
    // other way round, the half-dark band would cover the title.
    screen["band"]->toFront();
    screen["title"]->toFront();
  }
  const ScrollWidget notes(screen["notes"]);
  addNote(notes, tr("changes_version") + "?");
  for (const Value& line : entry["textList"].items()) addNote(notes, "‣ " + line.str());
  // An entry may carry a list, a single text or both; the single text comes last.
  if (entry["text"]) addNote(notes, "‣ " + entry["text"].str());
}

void defineScreen() {
  // The shared middle of picture strip, band and title: -0.43 + 0.115 puts it at -0.315 of SHK.
  const double width = SWK * 0.66, height = SHK * 0.86, top = -height / 2 + SHK * 0.115;
  screens().init(
      {.id = "version_info",
       .layer = "top",
       .alpha = 0.5,
       .block = true,
       .stays = true,
       .obj = {{.id = "panel", .width = width, .height = height},
               {.id = "top", .group = true, .y = top},
               {.id = "band",
                .width = width * 0.965,
                .height = SHK * 0.085,
                .y = top,
                .color = "black",
                .alpha = 0.4},
               {.id = "title", .text = "", .y = top, .font = "russo_one", .fontSize = SHK * 0.055},
               {.id = "notes",
                .scroll = true,
                .width = SWK * 0.6,
                .height = SHK * 0.49,
                .y = SHK * 0.05,
                .spaceY = SHK * 0.012,
                .arrow = Value::record({{"image", "event_arrow_down"}, {"rotation", 0}})},
               captionButton({.id = "version_info_close",
                              .text = tr("buttons.ok"),
                              .press = [](const Event&) { main::interface->close("version_info"); },
                              .isClosing = true},
                             {.bottom = height / 2 - SHK * 0.025})},
       .takes = {"versionList"},
       .create = [](Screen& screen) { obj::addLeatherBorder(screen["panel"]); },
       .close = [] { main::interface->remove("version_info"); },
       .updateAfterOpen = fill});
}

const ScreenModule module("main_menu/version_info", defineScreen);

}  // namespace
}  // namespace vastel
