/*
 * Registers a blocking frame with a title and a close button; the questList it is opened with is
 * remembered but not drawn.
 */
#include "base/text.h"
#include "ui/screen.h"

// "daily_quest" {questList}: the frame for tasks of the day. The game has none, so it shows only its title.
namespace vastel {

namespace {

constexpr Key kDailyQuest = "daily_quest";

const ScreenModule dailyQuestModule("quests/daily_quest", [] {
  // Registered ahead of the screen, whose buttonClose names it.
  main::button->init({.id = "daily_quest_close",
                      .obj = {{.defaultFile = "icon_close2", .width = 0.08 * SHK}},
                      .action = [] { main::interface->close(kDailyQuest); }});
  // Places count from the middle of the screen. The close button's right edge is half the width
  // less the notch and 0.03 SHK, and its top lies 0.03 SHK beneath the upper edge.
  screens().init({.id = kDailyQuest,
                  .layer = "top",
                  .alpha = 0.5,
                  .block = true,
                  .obj = {{.image = "advice", .width = 0.9 * SHK},
                          {.image = "shop_tape4", .width = 0.8 * SHK, .y = -0.26 * SHK, .color = "red"},
                          {.id = "title",
                           .text = tr("dailyQuestTitle"),
                           .y = -0.26 * SHK,
                           .color = "beige",
                           .fontSize = 0.05 * SHK},
                          {.id = "buttonClose",
                           .button = "daily_quest_close",
                           .right = SW / 2 - NOTCH_WIDTH - 0.03 * SHK,
                           .top = 0.03 * SHK - SH / 2}},
                  .takes = {"questList"},
                  .create = [](Screen& dialog) { dialog.remember("questTable", Value::table()); },
                  .close = forgetScreen,
                  .updateAfterOpen =
                      [](Screen& dialog, const Parameters& parameters) {
                        // Written on each opening, so one without a questList replaces the former
                        // list with an empty value. questTable is set only on creation.
                        dialog.remember("questList", parameters["questList"]);
                      }});
});

}  // namespace

}  // namespace vastel
