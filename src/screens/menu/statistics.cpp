/*
 * Lays out the survivor's statistics in two scrolling columns, filled once when the screen is
 * created. The character supplies finished texts: general information goes to the left, illnesses
 * and kills to the right. The kills come grouped by category, in the order that the game's
 * configuration gives.
 */
#include "base/constants.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/survivor/character.h"
#include "services/config/config.h"
#include "ui/screen.h"

// What the survivor has behind him: days, distances, illnesses, and whom he has met and not let pass.
namespace vastel {

namespace {

WidgetDescriptor column(const char* id, double x) {
  return {.id = id, .scroll = true, .width = SWK * 0.42, .height = SHK * 0.78, .x = x, .y = SHK * 0.045};
}

void addText(Screen& screen, Key column, const std::string& text) {
  // A category without kills yields an empty string, and stopping here keeps it from adding a
  // blank block.
  if (text.empty()) return;
  ScrollWidget(screen[column])
      .add(obj::create(
          {.text = text, .width = SWK * 0.4, .color = "black", .fontSize = SHK * 0.032, .align = "left"}));
}

void fill(Screen& screen) {
  obj::addLeatherBorder(screen["paper"]);
  const Value texts = main::character->getStatisticsText();
  addText(screen, "left", texts["info"].str());
  if (TEST_BUILD) addText(screen, "left", texts["info2"].str());
  addText(screen, "right", texts["disease"].str());
  // With no kills the heading itself ends in 0. Otherwise its value stays empty and the lists
  // below speak for it. The line break in front sets it apart from the illnesses.
  addText(screen, "right", "\n" + caption(tr("kills"), texts["unitKilledTable"].count() ? "" : "0"));
  // The configured order leads the loop, not the table of kills, so a category missing from that
  // order is not shown.
  for (const Value& category : main::config->game.get("statisticCategoryOrder").items()) {
    std::string lines;
    // All lines of a category form a single text block: two lines a and b become a, break, b,
    // break.
    for (const Value& line : texts.get("unitKilledTable", category).items()) lines += line.str() + "\n";
    addText(screen, "right", lines);
  }
}

void defineScreen() {
  screens().init(
      {.id = "statistics",
       .layer = "ui_menu",
       .texture = "bg_net",
       .block = true,
       .stays = true,
       .obj =
           {{.id = "paper", .width = SWK * 0.94, .height = SHK * 0.94},
            {.text = caption(tr("statistics")), .top = -SHK * 0.44, .color = "black", .fontSize = SHK * 0.05},
            column("left", -SWK * 0.225),
            column("right", SWK * 0.225),
            {.id = "buttonClose",
             .button = "statistics_cross",
             .buttonObj = {{.defaultFile = "icon_close", .width = SHK * 0.06, .defaultColor = "black"}},
             .x = SWK * 0.43,
             .y = -SHK * 0.405,
             .action = [](const Event&) { main::interface->close("statistics"); },
             .soundId = "button_menu"}},
       .create = fill,
       .close = [] { main::interface->remove("statistics"); }});
}

const ScreenModule module("main_menu/statistics", defineScreen);

}  // namespace
}  // namespace vastel
