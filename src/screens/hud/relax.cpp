/*
 * Lets the player choose a sleeping time on a slider laid over a strip of the day, and shows what
 * that time does to four stats. Opening turns the strip to the present hour, sets the slider to
 * the time needed for full energy and stops the survivor; each move of the slider works out the
 * changes again. The slider holds the sole copy of the chosen time, which both the preview and the
 * sleep read through restTime.
 */
#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "base/text.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "services/config/config.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

// "relax": how long the survivor shall sleep, and what that will do to him.
namespace vastel {

namespace {

constexpr double kDay = 86400;

double stripWidth() { return 0.62 * SWK; }
double stripHeight() { return 0.1 * SHK; }

// In seconds. The slider gives percent of a day: 25 is 21600 seconds, or six hours. Positions
// below the configured minimum, 0 among them, count as that minimum.
double restTime(Screen& rest) {
  return std::max(rest["slider"].getValue().number() / 100 * kDay,
                  main::config->game.get("minRestTime").number());
}

void updateRest(Screen& rest) {
  rest["title"].setText(tr("resting"));
  // The stat names serve as the ids of the number widgets that addChanges makes.
  const Value changes = main::character->getStateForTime(restTime(rest));
  for (const auto& [stat, change] : changes) {
    // Rounded before the sign is chosen, so a gain of 0.3 shows as "0" and not "+0". A loss brings
    // its own minus.
    const double whole = math2::round(change.number());
    rest.find(stat).setText((whole > 0 ? "+" : "") + Value(whole).str());
  }
}

// The strip begins with the present hour and goes round.
void turnStrip(Screen& rest) {
  const Value date = main::calculate->get("date");
  const double passed = (date["hour"].number() * 3600 + date["min"].number() * 60) / kDay;
  // The share of the strip that is already past, with one hour added. At 6:00 it is 1/24 + 0.25,
  // about 0.29. At 23:30 the sum is about 1.02 and wraps to 0.02; without that the two pictures
  // would end short of the right edge.
  const double offset = std::fmod(1.0 / 24 + passed, 1);
  // The strip reaches from -0.5 to 0.5 of its width. At 6:00 the first picture begins at about
  // -0.79 and ends at 0.21, where the second takes over.
  const double left = -(0.5 + offset) * stripWidth();
  rest["image_1"].position({.left = left});
  rest["image_2"].position({.left = left + stripWidth()});
}

void openRest(Screen& rest) {
  turnStrip(rest);
  // The slider knows whole steps only, and nobody wants to wake not quite rested.
  rest["slider"].setValue(std::ceil(main::character->getTimeEnergyMax() / kDay * 100));
  main::map->updatePlayer();
  // The survivor must not walk on while the window is open.
  main::character->move({.stop = true});
  const bool isRadioactive = main::cache->get("radiation").number() > 0;
  rest["rad_icon"]->isVisible = rest["warn_rad_icon"]->isVisible = isRadioactive;
  // Comes after the slider is set, since the preview reads its value.
  updateRest(rest);
}

// Does nothing if the window is already gone. If sleep isn't allowed, the window stays open and
// the reason, if there is one, is shown.
void fallAsleep() {
  Screen* rest = screens().screen("relax");
  if (!rest) return;
  // Read before the window closes, because closing removes it together with the slider.
  const double time = restTime(*rest);
  const Access access = main::character->checkSleep();
  if (time > 0 && access.isAllowed) {
    main::interface->close("relax");
    main::character->sleep({.time = time});
  } else if (!access.reason.empty()) {
    main::animation->warn(access.reason);
  }
}

void defineButtons() {
  const double width = 0.2 * SWK;
  // Holds what both buttons share; each adds its pictures and its text by the ids "bg" and "text".
  main::button->initTemplate(
      {.id = "relax_button",
       .obj = {{.id = "bg", .width = width, .height = 0.085 * SHK},
               {.id = "text", .color = "beige", .fontSize = 0.042 * SHK, .widthMax = 0.85 * width}},
       .soundId = "button_interface"});
  main::button->init({.id = "relax_ok",
                      .templateId = "relax_button",
                      .obj = {{.id = "bg", .defaultFile = "button1_green", .overFile = "button1_green_over"},
                              {.id = "text", .text = tr("buttons.ok")}},
                      .action = fallAsleep});
  main::button->init({.id = "relax_cancel",
                      .templateId = "relax_button",
                      .obj = {{.id = "bg", .defaultFile = "button1", .overFile = "button1_over"},
                              {.id = "text", .text = tr("buttons.cancel")}},
                      .action = [] { main::interface->close("relax"); }});
}

void addChanges(WidgetList& widgets, double y) {
  constexpr Key kShown[] = {"food", "water", "hp", "energy"};
  const double step = 0.15 * SWK, icon = 0.065 * SHK;
  // Centres four columns: they stand at -1.5, -0.5, 0.5 and 1.5 steps, that is at -0.225, -0.075,
  // 0.075 and 0.225 SWK. Each icon ends just left of its column's line and the number begins just
  // right of it.
  double x = -1.5 * step;
  for (const Key stat : kShown) {
    widgets.push_back({.image = stat.text() + "_icon2", .width = icon, .y = y, .right = x - 0.005 * SWK});
    widgets.push_back({.id = stat, .text = "0", .y = y, .left = x + 0.005 * SWK, .fontSize = 0.045 * SHK});
    x += step;
  }
}

const ScreenModule module("game/relax", [] {
  defineButtons();
  // The slider is longer than the strip by one track height at either end, and a little higher
  // than the strip.
  const double width = 0.7 * SWK, height = 0.56 * SHK, stripY = -0.06 * SHK, track = 1.35 * stripHeight();
  const WidgetDescriptor day{.parentId = "strip",
                             .image = "image/interface/rest_time.jpg",
                             .width = stripWidth(),
                             .height = stripHeight()};
  // The same picture twice, so that one can follow the other when turnStrip shifts them.
  WidgetDescriptor first = day, second = day;
  first.id = "image_1", second.id = "image_2";
  WidgetList widgets = {
      {.id = "backgroud",
       .width = width,
       .height = height,
       .color = 0.75,
       .texture = "bg_net",
       .block = true},
      {.width = width,
       .height = height,
       .gradient = {{0, 0, 0, 0.65}, {0, 0, 0, 0}, engine::Direction::down}},
      {.metalBorderType = 1, .width = 1.03 * width, .height = 0.06 * SHK, .y = -height / 2, .flipY = true},
      {.metalBorderType = 1, .width = 1.03 * width, .height = 0.06 * SHK, .y = height / 2},
      {.id = "title",
       .text = "",
       .y = 0.075 * SHK - height / 2,
       .color = "beige",
       .fontSize = 0.052 * SHK,
       .widthMax = 0.6 * width},
      {.id = "strip", .container = true, .width = stripWidth(), .height = stripHeight(), .y = stripY},
      first,
      second,
      {.image = "rest_frame", .width = 1.01 * stripWidth(), .height = 1.12 * stripHeight(), .y = stripY},
      {.id = "slider",
       .restSlider = true,
       .width = stripWidth() + 2 * track,
       .height = track,
       .y = stripY,
       .action =
           [] {
             // Runs at a change of the slider and refreshes the title and the numbers.
             if (Screen* rest = screens().screen("relax")) updateRest(*rest);
           }},
      {.id = "rad_icon",
       .image = "radiation_icon2",
       .width = 0.06 * SHK,
       .y = 0.075 * SHK - height / 2,
       .right = 0.46 * width},
      {.id = "warn_rad_icon",
       .image = "ui_quest_icon",
       .width = 0.05 * SHK,
       .y = 0.075 * SHK - height / 2,
       .right = 0.46 * width - 0.065 * SHK},
      {.button = "relax_ok", .x = 0.13 * SWK, .y = height / 2 - 0.085 * SHK},
      {.id = "buttonClose", .button = "relax_cancel", .x = -0.13 * SWK, .y = height / 2 - 0.085 * SHK}};
  addChanges(widgets, 0.07 * SHK);
  // The strip and slider are set after opening, not at each update, so an update doesn't undo the
  // player's choice. Closing removes the window.
  screens().init({.id = "relax",
                  .layer = "ui_craft",
                  .color = "black",
                  .alpha = 0.75,
                  .block = true,
                  .obj = std::move(widgets),
                  .update = [](Screen& rest) { updateRest(rest); },
                  .updateAfterOpen = [](Screen& rest) { openRest(rest); },
                  .updateAfterClose = [](Screen&) { main::interface->remove("relax"); }});
});

}  // namespace

}  // namespace vastel
