/*
 * Registers the screen map_global_navigator with its button templates and keeps it in step with
 * the switch settings in the character and the list of event places. A tap on a switch runs turn,
 * which writes the setting first and then refreshes this screen and the overview, so that both
 * read the new value. updateSwitches builds the switch buttons when it first runs and later only
 * sets what is visible.
 */
#include "base/text.h"
#include "rules/events/random_event.h"
#include "rules/survivor/character.h"
#include "screens/items/panels.h"
#include "screens/map/world_map.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

// The controls that lie over the overview: a button that closes it, and a legend whose switches show or hide
// markers and towns. The save slot keeps them.
namespace vastel {
namespace {

// The id does three jobs: it names the setting under mapGlobalSetting, the button remembered on
// the screen, and the key that turn reads back from a tapped button.
struct Switch {
  Key id;
  const char *text, *icon;
};
// Rows follow this order from top to bottom. The background is 2.2 rows high, so a further entry
// needs that height and the first y in updateSwitches changed too.
constexpr Switch kSwitches[] = {{"marker", "markers", "marker_6"}, {"city", "towns", "map_global_city"}};

// The fallback of 1 makes a switch that was never touched count as on.
bool isShown(Key id) { return main::character->get("mapGlobalSetting", id).whole(1) == 1; }

double boxWidth() { return 0.3 * SHK; }
double rowHeight() { return 0.065 * SHK; }

void updateSwitches(Screen& legend) {
  legend["buttonPlaces"]->isVisible = !main::randomEvent->getEventMapList().empty();
  // Centre of the upper of two rows: with rows 40 high and the background's middle at 100, they
  // lie at 80 and 120.
  double y = legend["legendBg"]->y - rowHeight() / 2;
  for (const Switch& one : kSwitches) {
    Widget button = legend(one.id) ? Widget(legend(one.id)) : Widget();
    if (!button) {
      button = main::button->create({.id = "map_global_checkbox",
                                     .notGlobal = true,
                                     .parent = legend.group,
                                     .x = legend["legendBg"]->x(),
                                     .y = y,
                                     .data = Value::record({{"key", Value(one.id)}})});
      button.remember("key", Value(one.id));
      button["icon"].setImage(one.icon);
      button["text"].setText(tr(one.text));
      // Without this the next update would not find the button and would lay another one over it.
      legend.remember(one.id, button.asValue());
    }
    y += rowHeight();
    button["checkmark"]->isVisible = isShown(one.id);
  }
}

void turn(const Event& event) {
  const Key id(event.button()("key"));
  main::character->edit({"mapGlobalSetting", id}, isShown(id) ? 0 : 1);
  main::interface->update("map_global_navigator");
  worldMap().global.update();
}

void defineLegend() {
  const double width = boxWidth(), height = rowHeight();
  // Places count from the middle of the button, hence the - width / 2. In row heights from its
  // left edge, the frame fills 0.2 to 1, the icon 1.15 to 1.85, and the text starts at 2.1.
  main::button->init(
      {.id = "map_global_checkbox",
       .obj =
           {{.id = "frame",
             .image = "slot_bg_over",
             .width = 0.8 * height,
             .x = 0.6 * height - width / 2,
             .tap = true},
            {.id = "checkmark", .image = "icon_done", .width = 0.6 * height, .x = 0.6 * height - width / 2},
            {.id = "icon", .image = "marker_6", .width = 0.7 * height, .x = 1.5 * height - width / 2},
            {.id = "text",
             .text = "",
             .left = 2.1 * height - width / 2,
             .color = "beige",
             .fontSize = 0.032 * SHK,
             .widthMax = width - 2.3 * height}},
       .anchorChildren = Choice::no,
       .action = turn,
       .soundId = "button_interface"});
  main::button->init({.id = "map_global_places",
                      .obj = panels::metalButton(tr("interestingPlaces"), 0.4 * SHK),
                      .action =
                          [] {
                            if (main::cache->get("isActionMap")) return;  // it is still opening
                            worldMap().global.close();
                            main::interface->open("random_event_map_list");
                          },
                      .soundId = "button_interface"});
  // The origin is the middle of the screen, so SW / 2 and SH / 2 reach its edges.
  screens().init({.id = "map_global_navigator",
                  .layer = "map_global",
                  .x = 0,
                  .y = 0,
                  .alpha = 0,
                  .stays = true,
                  .obj = {{.id = "buttonClose",
                           .button = "map_global_close",
                           .right = SW / 2 - 0.01 * SWK - NOTCH_WIDTH,
                           .top = 0.09 * SHK - SH / 2},
                          {.id = "buttonPlaces",
                           .button = "map_global_places",
                           .right = SW / 2 - 0.01 * SWK - NOTCH_WIDTH,
                           .bottom = SH / 2 - 0.04 * SHK},
                          {.id = "legendBg",
                           .width = width,
                           .height = 2.2 * height,
                           .x = NOTCH_WIDTH + 0.02 * SHK + (width - SW) / 2,
                           .y = (SH - 2.2 * height) / 2 - 0.04 * SHK,
                           .color = "black",
                           .alpha = 0.5}},
                  .update = updateSwitches,
                  .updateAfterOpen = updateSwitches});
  // The button that opened the overview from the same place closes it.
  main::button->init({.id = "map_global_close",
                      .templateId = "game_circle",
                      .obj = {{.id = "icon", .image = "icon_map", .color = "beige"}},
                      .action = [] { worldMap().global.close(); }});
}

const ScreenModule module("map/overview_legend", defineLegend);

}  // namespace
}  // namespace vastel
