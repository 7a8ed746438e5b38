#include "ui/dialogs/dialogs.h"

// A message about the sky that stops the clock while it is read; seasons and actions open it by its id.
namespace vastel {
namespace {

void defineMessage() {
  main::button->init({.id = "mw_ok",
                      .templateId = "dialog_button",
                      .action = [] { main::interface->close("message_weather"); },
                      .soundId = "button_interface"});

  screens().init({.id = "message_weather",
                  .templateId = "leather_dialog",
                  .stopsTime = true,
                  .obj = {{.id = "buttonClose", .button = "mw_ok"}},
                  .takes = dialogs::parameterNames,
                  .updateAfterOpen = [](Screen& message) {
                    const Widget button = message["buttonClose"];
                    button->y = message["bgLeather"].getHeight() / 2 - 0.075 * SHK;
                    button.setText(strings.get("buttons", "ok"));
                  }});
}

const ScreenModule module("map/message_weather", defineMessage);

}  // namespace
}  // namespace vastel
