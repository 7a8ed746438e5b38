/*
 * Describes a note with a title, a line, a text and sometimes a button, and registers it when the
 * program loads. The layout starts with empty texts; showNote later fills them from its
 * parameters, adds the button beneath the text and hands the lowest edge and the target to
 * placeNote. Texts have to be set before anything is measured, because both the button's place and
 * the height of the note come from getBottom.
 */
#include "ui/note.h"

// The note that explains a tapped icon: "icon_info" {title, text, target, button= {text, action}}.
namespace vastel {

namespace {

double noteWidth() { return 0.36 * SWK; }

WidgetDescriptor buttonFace() {
  return {.defaultFile = "caption_brown",
          .overFile = "caption_yellow",
          .width = 0.18 * SWK,
          .height = 0.068 * SHK};
}
WidgetDescriptor buttonLabel(const Value& text) {
  // The label may be 0.16 SWK wide on a face of 0.18, which leaves 0.02 SWK free beside it.
  return {.text = text, .color = "beige", .fontSize = 0.032 * SHK, .widthMax = 0.16 * SWK};
}

Widget addButton(Screen& note, const Value& button) {
  // Copied, because the tap comes after the reference `button` has gone.
  const Value action = button["action"];
  const Widget made = main::button->create({.parent = note["group"],
                                            .obj = {buttonFace(), buttonLabel(button["text"])},
                                            .y = note["text"].getBottom() + 0.05 * SHK,
                                            .action = [action] {
                                              // Closing comes first: an action that opens another
                                              // "icon_info" would otherwise have its new note
                                              // closed at once.
                                              main::interface->close("icon_info");
                                              call(action);
                                            }});
  note.remember("button", made.asValue());
  return made;
}

void showNote(Screen& note, const Parameters& parameters) {
  note["title"].setText(parameters["title"]);
  note["text"].setText(parameters["text"]);
  // Ends up as the lowest widget, the button if there is one and the text otherwise.
  Widget last = note["text"];
  if (note("button"))
    last = Widget(note("button"));
  else if (parameters["button"])
    last = addButton(note, parameters["button"]);
  placeNote(note, last.getBottom(), Widget(parameters["target"]));
}

const ScreenModule module("list/icon_info", [] {
  const double width = noteWidth();
  screens().init(noteScreen("icon_info", width,
                            {{.id = "title",
                              .text = "",
                              .top = 0,
                              .color = "black",
                              .fontSize = 0.042 * SHK,
                              .widthMax = 0.9 * width},
                             {.id = "line",
                              .image = "divider_horizontal",
                              .width = 0.9 * width,
                              .height = 0.004 * SHK,
                              .top = 0.05 * SHK,
                              .color = "black"},
                             {.id = "text",
                              .text = "",
                              .width = 0.9 * width,
                              .top = 0.065 * SHK,
                              .color = "black",
                              .fontSize = 0.03 * SHK,
                              .align = "left"}},
                            {"title", "text", "target", "button"}, showNote));
});

}  // namespace

}  // namespace vastel
