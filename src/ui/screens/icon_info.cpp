/*
 * Defines the note for a tapped icon and fits it to its texts. The module registers the definition
 * at start-up; an opening builds the widgets, `create` ties touches and the back key to closing,
 * and showNote then fills, sizes and places the note. Its order matters: texts first, then the
 * button below them, then the paper around both. Closing removes the screen, so texts and button
 * don't carry over to the next opening.
 */
#include <algorithm>

#include "ui/screen.h"

// The paper note that explains a tapped icon: "icon_info" {title, text, target, button= {text, action}}. Any
// touch closes it and goes on to what lies beneath.
namespace vastel {

namespace {

// Shared by the definition and showNote: the texts take 0.9 of this width, so the paper must be
// scaled to the same one.
double noteWidth() { return 0.36 * SWK; }

WidgetDescriptor buttonFace() {
  return {.defaultFile = "caption_brown",
          .overFile = "caption_yellow",
          .width = 0.18 * SWK,
          .height = 0.068 * SHK};
}
WidgetDescriptor buttonLabel(const Value& text) {
  return {.text = text, .color = "beige", .fontSize = 0.032 * SHK, .widthMax = 0.16 * SWK};
}

// Hangs the button below the text, so the text must already be set when its bottom is measured.
// The action is copied out of the parameters because the handler runs long after they are gone.
void addButton(Screen& note, const Value& button) {
  const Value action = button["action"];
  const Widget made = main::button->create({.parent = note["group"],
                                            .obj = {buttonFace(), buttonLabel(button["text"])},
                                            .y = note["text"].getBottom() + 0.05 * SHK,
                                            .action = [action] {
                                              // Closing comes first: an action that opens this
                                              // note again would otherwise have its new note
                                              // closed at once.
                                              main::interface->close("icon_info");
                                              call(action);
                                            }});
  // showNote reads this field to avoid a second button and to choose the height of the paper.
  note.remember("button", made.asValue());
}

void showNote(Screen& note, const Value& parameters) {
  const Widget title = note["title"], text = note["text"], paper = note["background"],
               shadow = note["shadow"];
  title.setText(parameters["title"]);
  text.setText(parameters["text"]);
  if (parameters["button"] && !note("button")) addButton(note, parameters["button"]);
  // The extra covers title, line and margins, and 0.08 SHK more for a button. A text 0.1 SHK high
  // gives a paper of 0.22 SHK, or 0.3 SHK with a button.
  const double width = noteWidth(), height = text.getHeight() + (note("button") ? 0.2 : 0.12) * SHK;
  // The paper's upper edge lies 0.02 SHK above the title. With the title at -0.2 SHK and a height
  // of 0.22 SHK, the middle is at -0.11 SHK and the lower edge at 0, which leaves 0.035 SHK under
  // a text that ends at -0.035 SHK.
  const double y = title.getTop() + height / 2 - 0.02 * SHK, ratio = width / height;
  paper.scaling(width, height);
  shadow.scaling(width + 0.04 * SHK, height + 0.04 * SHK);
  paper->y = shadow->y = y;
  paper.setFilterValue("ratio", ratio);
  paper.setFilterValue("borderX", 0.05 * ratio);
  paper.setFilterValue("borderY", 0.05);
  // Comes to 512 / width, and as the width is fixed, it is the same for every note whatever its
  // height.
  paper.setFilterValue("duplicate", 512 / height / ratio);

  const engine::Point place = obj::getObjTargetXY(note["group"], Widget(parameters["target"]));
  note["group"].position({.x = place.x, .y = place.y});
}

// The function is passed as a plain pointer, so it can capture nothing and works out the width
// itself. It runs when the start-up defines the screens, not when this object is made.
const ScreenModule module("list/icon_info", [] {
  const double width = noteWidth();
  main::button->initTemplate({.id = "icon_info_button", .obj = {buttonFace(), buttonLabel("")}});
  // Centred and twice as large as the screen both ways, the background lies under a touch
  // anywhere, while its alpha of 0.01 leaves it practically unseen.
  screens().init({.id = "icon_info",
                  .layer = "top",
                  .width = 2 * SW,
                  .height = 2 * SH,
                  .alpha = 0.01,
                  .obj = {{.id = "group", .group = true, .anchorChildren = Choice::yes},
                          {.id = "shadow",
                           .parentId = "group",
                           .image = "image/interface/masks/mask_item_shadow.jpg",
                           .width = width,
                           .blendMode = "multiply"},
                          {.id = "background",
                           .parentId = "group",
                           .width = width,
                           .composite = Value::list({"bg_paper", "ragged_edge"}),
                           .filter = "paperBorder"},
                          {.id = "title",
                           .parentId = "group",
                           .text = "",
                           .top = -0.2 * SHK,
                           .color = "black",
                           .fontSize = 0.042 * SHK,
                           .widthMax = 0.9 * width},
                          {.id = "line",
                           .parentId = "group",
                           .image = "divider_horizontal",
                           .width = 0.9 * width,
                           .height = 0.004 * SHK,
                           .top = -0.15 * SHK,
                           .color = "black"},
                          {.id = "text",
                           .parentId = "group",
                           .text = "",
                           .width = 0.9 * width,
                           .top = -0.135 * SHK,
                           .color = "black",
                           .fontSize = 0.03 * SHK,
                           .align = "left"}},
                  .create =
                      [](Screen& note) {
                        // No widget here is called "buttonClose", so the back key depends on this
                        // action; without it the key would pass on to the screen below.
                        note.closeAction = [] { main::interface->close("icon_info"); };
                        note.bg->onTouch = [](const engine::TouchEvent&) {
                          main::interface->close("icon_info");
                          return false;
                        };
                      },
                  .close = [](Screen& note) { screens().remove(note.definition.id); },
                  .updateAfterOpen = showNote});
});

}  // namespace

}  // namespace vastel
