/*
 * Defines a dialog whose title, text and picture stay blank or default until showDisease fills
 * them from the record passed on opening. That happens before the dialog is shown, so the player
 * does not see the placeholders change. The OK button closes it by its id, and forgetScreen is
 * given as the step for closing.
 */
#include "base/registry.h"
#include "ui/screen.h"

// "disease_begin" {diseaseObj}: the survivor falls ill, and the player learns what it is.
namespace vastel {

namespace {

double panelWidth() { return 0.62 * SWK; }
double panelHeight() { return 0.56 * SHK; }

void showDisease(Screen& dialog, const Parameters& parameters) {
  const Value& record = parameters["diseaseObj"];
  // Without a record the widgets keep what they were built with: empty texts and the default
  // picture.
  if (!record) return;
  dialog["title"].setText(record["name"]);
  dialog["text"].setText(record["text"]);
  // Placed after the text is set, because its height depends on the content and the upper edge has
  // to stay fixed. The line is centred 0.1 SHK below the panel's edge and is 0.0035 thick, so the
  // text starts 0.12175 SHK below that edge.
  dialog["text"].position({.top = dialog["line"].getBottom() + 0.02 * SHK});
  // A disease without a picture hides it, but the text keeps its narrow column.
  dialog["image"]->isVisible = static_cast<bool>(record["image"]);
  dialog["image"].setImage(record["image"]);
}

const ScreenModule module("disease/disease_begin", [] {
  // In parts of SWK the panel is 0.62 and the picture 0.2604. Three margins of 0.025, two outer
  // and one between, leave 0.2846 for the text, so a wider picture narrows the text by itself.
  const double width = panelWidth(), height = panelHeight(), margin = 0.025 * SWK, picture = 0.42 * width;
  main::button->init({.id = "disease_begin_ok",
                      .templateId = "dialog_button",
                      .obj = {{.id = "text", .text = strings.get("buttons", "ok")}},
                      .action = [] { main::interface->close("disease_begin"); },
                      .soundId = "button_menu"});
  screens().init({.id = "disease_begin",
                  .layer = "ui_dialog",
                  .alpha = 0.75,
                  .block = true,
                  .obj = {{.id = "bgLeather", .width = width, .height = height},
                          {.id = "title",
                           .text = "",
                           .top = 0.025 * SHK - height / 2,
                           .color = "black",
                           .fontSize = 0.055 * SHK,
                           .widthMax = width - 2 * margin},
                          {.id = "line",
                           .image = "divider_horizontal",
                           .width = 0.95 * width,
                           .height = 0.0035 * SHK,
                           .y = 0.1 * SHK - height / 2,
                           .color = "black"},
                          {.id = "image",
                           .image = "image/diseases/default_image.jpg",
                           .width = picture,
                           .right = width / 2 - margin,
                           .bottom = height / 2 - 0.03 * SHK,
                           .blendMode = "multiply"},
                          {.id = "text",
                           .text = "",
                           .width = width - picture - 3 * margin,
                           .left = margin - width / 2,
                           .color = "black",
                           .fontSize = 0.038 * SHK,
                           .align = "left"},
                          {.id = "buttonClose",
                           .button = "disease_begin_ok",
                           .left = margin - width / 2,
                           .bottom = height / 2 - 0.035 * SHK}},
                  .takes = {"diseaseObj"},
                  .create = [](Screen& dialog) { obj::addLeatherBorder(dialog["bgLeather"]); },
                  .close = forgetScreen,
                  .updateBeforeOpen = showDisease});
});

}  // namespace

}  // namespace vastel
