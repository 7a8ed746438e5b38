/*
 * Shows one piece of advice in a leather dialog and passes on the player's answer. Before the
 * dialog opens, showAdvice keeps the advice on the screen and fits the text and buttons to it.
 * Either button then calls answer, which reads the advice back, closes the dialog and hands advice
 * and choice to main::advice. The screen is what links the two steps.
 */
#include "base/text.h"
#include "rules/quests/advice.h"
#include "ui/screen.h"

// "game_advice" {adviceObj}: a piece of advice, and the quest that goes with it.
namespace vastel {

namespace {

void answer(bool isAcceptQuest) {
  // Taken out before the close, because the advice is kept on the screen and closing goes through
  // forgetScreen.
  const Value advice = (*screens().screen("game_advice"))("adviceObj");
  main::interface->close("game_advice");
  // OK gets here too, with false: the advice is run either way and only the choice differs.
  if (advice) main::advice->run(advice, isAcceptQuest);
}

void showAdvice(Screen& dialog, const Parameters& parameters) {
  const Value& advice = parameters["adviceObj"];
  dialog.remember("adviceObj", advice);
  dialog["text"].setText(advice["text"]);
  // Only advice with a quest step has something to accept.
  dialog["accept"]->isVisible = static_cast<bool>(advice["setQuestStep"]);
  // Left alone, OK moves from -0.22 * width to the middle.
  if (!advice["setQuestStep"]) dialog["buttonClose"]->x = 0;
}

const ScreenModule adviceDialogModule("guides/game_advice", [] {
  // Positions count from the centre, with y growing downwards. The text gets what the picture and
  // three margins leave: 0.62 - 0.186 - 0.075 = 0.359 of SWK.
  const double width = 0.62 * SWK, height = 0.52 * SHK, margin = 0.025 * SWK, picture = 0.3 * width;
  main::button->init({.id = "game_advice_ok",
                      .templateId = "dialog_button",
                      .obj = {{.id = "text", .text = tr("buttons.ok")}},
                      .action = [] { answer(false); },
                      .soundId = "button_menu"});
  main::button->init({.id = "game_advice_accept",
                      .templateId = "dialog_button",
                      .obj = {{.id = "bg", .defaultFile = "caption_green"},
                              {.id = "text", .text = tr("acceptQuest"), .color = "black"}},
                      .action = [] { answer(true); },
                      .soundId = "button_menu"});
  // Lower edge of both buttons: 0.26 - 0.035 = 0.225 of SHK below the centre.
  const double buttons = height / 2 - 0.035 * SHK;
  screens().init(
      {.id = "game_advice",
       .layer = "ui_top",
       .alpha = 0.5,
       .block = true,
       .obj =
           {{.id = "bgLeather", .width = width, .height = height},
            {.text = tr("advice"), .top = 0.03 * SHK - height / 2, .color = "black", .fontSize = 0.055 * SHK},
            {.image = "divider_horizontal",
             .width = 0.95 * width,
             .height = 0.0035 * SHK,
             .y = 0.105 * SHK - height / 2,
             .color = "black"},
            {.image = "advice", .width = picture, .left = margin - width / 2},
            {.id = "text",
             .text = "",
             .width = width - picture - 3 * margin,
             .right = width / 2 - margin,
             .color = "black",
             .fontSize = 0.038 * SHK,
             .align = "left",
             .heightMax = 0.26 * SHK},
            {.id = "buttonClose", .button = "game_advice_ok", .x = -0.22 * width, .bottom = buttons},
            {.id = "accept", .button = "game_advice_accept", .x = 0.22 * width, .bottom = buttons}},
       .takes = {"adviceObj"},
       .create = [](Screen& dialog) { obj::addLeatherBorder(dialog["bgLeather"]); },
       .close = forgetScreen,
       .updateBeforeOpen = showAdvice});
});

}  // namespace

}  // namespace vastel
