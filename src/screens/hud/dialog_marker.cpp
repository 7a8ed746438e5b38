/*
 * Two dialogs built from one template let the player place a marker in two steps. The first shows
 * a grid of pictures; a tap closes it and opens the second with the picked number as a parameter.
 * That one shows the same picture in each colour and places the marker on a tap. The first dialog
 * can also start a timed mode for removing single markers or, after a question, clear them all.
 * Both screens are removed after closing, so each opening fills a fresh one.
 */
#include "base/constants.h"
#include "base/text.h"
#include "engine/time.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

// "dialog_marker" and "dialog_marker_color": the player's own markers on the map, first their picture, then
// their colour.
namespace vastel {

namespace {

constexpr int kCount = 15, kColumns = 5;
constexpr double kDeleteTime = 30000;

double panelWidth() { return 0.62 * SWK; }
double panelHeight() { return 0.76 * SHK; }
// Measured from the middle of the panel: 0.38 - 0.075 puts the buttons 0.305 SHK below it.
double buttonY() { return panelHeight() / 2 - 0.075 * SHK; }

// Lays out kCount buttons in rows of kColumns around the middle of the panel. With n = 7 the row
// is 1 and the column 1, so x is -1.2 steps and y just -0.01 SHK. The number n is at once the end
// of the button's id, the argument for the picture and, when coloured, the paint.
void addGrid(Screen& dialog, const std::string& name, Value (*image)(Screen&, int), bool isColoured,
             void (*choose)(Screen&, int)) {
  const double step = 0.165 * SHK, size = 0.15 * SHK;
  for (int n = 1; n <= kCount; ++n) {
    const int row = (n - 1) / kColumns, column = (n - 1) % kColumns;
    main::button->create({.id = name + std::to_string(n),
                          .parent = dialog.group,
                          .obj = {{.image = "slot_bg", .width = size},
                                  {.id = "image",
                                   .image = image(dialog, n),
                                   .width = 0.78 * size,
                                   .color = isColoured ? Paint(Value(n)) : Paint("white"),
                                   .tap = true}},
                          .x = (column - 2) * 1.2 * step,
                          .y = (row - 1) * step - 0.01 * SHK,
                          .action =
                              [id = dialog.definition.id, choose, n] {
                                // The action keeps the screen's id instead of a reference, because
                                // the screen is removed after it closes; a tap that arrives later
                                // finds no screen and does nothing.
                                if (const engine::Ref<Screen> open{screens().screen(id)}) choose(*open, n);
                              },
                          .soundId = "button_interface"});
  }
}

Value markerImage(const Value& number) { return "marker_" + number.str(); }

// The picture's number travels as marker_name, and the colour dialog builds the image name from
// it, so 7 becomes "marker_7".
void chooseIcon(Screen&, int icon) {
  main::interface->close("dialog_marker");
  main::interface->open(Value::record({{"id", "dialog_marker_color"}, {"marker_name", icon}}));
}

void chooseColour(Screen& dialog, int hue) {
  // The number is read while the dialog still exists, since closing leads to its removal.
  main::location->newObjMarker(dialog("marker_name").whole(1), hue);
  main::interface->close("dialog_marker_color");
}

// The next tap on a marker removes it; after half a minute taps are harmless again.
void startDeleting() {
  // One timer serves all calls, and cancelling it keeps an earlier countdown from ending a later
  // one. Started at 0 and again at 20 seconds, the mode ends at 50 and not at 30.
  static engine::Timer timer;
  main::interface->close("dialog_marker");
  main::cache->edit("deleteMarker", true);
  main::animation->warn(tr("marker_del_30sec"));
  timer.cancel();
  timer = engine::after(kDeleteTime, [] {
    // The timer may fire when the cache is gone, hence the test.
    if (main::cache) main::cache->edit("deleteMarker", {});
  });
}

void deleteAll() {
  const auto confirmed = [] {
    // Nothing is touched before the player agrees. The map is updated only after the placed
    // objects are removed and the character's list is emptied.
    main::location->removeObjAll(MARKER);
    main::character->edit("my_markers", Value::table());
    main::map->update();
    main::interface->close("dialog_marker");
  };
  main::interface->ask(
      {.title = tr("remove_all_markers"), .text = tr("remove_all_markers_sure"), .onConfirm = confirmed});
}

void defineButtons() {
  const double width = 0.185 * SWK;
  main::button->initTemplate(
      {.id = "marker_button",
       .obj = {{.defaultFile = "caption_brown",
                .overFile = "caption_yellow",
                .width = width,
                .height = 0.075 * SHK},
               {.id = "text", .color = "beige", .fontSize = 0.034 * SHK, .widthMax = 0.88 * width}},
       .soundId = "button_interface"});
  const auto define = [](Key id, const std::string& text, Handler action) {
    main::button->init({.id = id,
                        .templateId = "marker_button",
                        .obj = {{.id = "text", .text = text}},
                        .action = std::move(action)});
  };
  define("dialog_marker_delete_one", tr("remove_marker"), [] { startDeleting(); });
  define("dialog_marker_delete_all", tr("remove_all_markers"), [] { deleteAll(); });
  // This button stands in both dialogs, so it closes both, whichever is open.
  define("dialog_marker_close", tr("buttons.close"), [] {
    main::interface->close("dialog_marker");
    main::interface->close("dialog_marker_color");
  });
  define("dialog_marker_color_back", tr("buttons.back"), [] {
    main::interface->close("dialog_marker_color");
    main::interface->open("dialog_marker");
  });
}

const ScreenModule module("game/dialog_marker", [] {
  defineButtons();
  const double aside = 0.195 * SWK;
  screens().initTemplate(
      {.id = "marker_dialog",
       .layer = "ui_craft",
       .color = "black",
       .alpha = 0.75,
       .block = true,
       .obj = {{.id = "panel", .width = panelWidth(), .height = panelHeight(), .block = true},
               {.text = tr("marker_selection"),
                .y = 0.06 * SHK - panelHeight() / 2,
                .color = "black",
                .fontSize = 0.05 * SHK,
                .widthMax = 0.85 * panelWidth()},
               {.image = "divider_horizontal",
                .width = 0.94 * panelWidth(),
                .height = 0.0035 * SHK,
                .y = 0.105 * SHK - panelHeight() / 2,
                .color = "black"}},
       .create = [](Screen& dialog) { obj::addLeatherBorder(dialog["panel"]); },
       .updateAfterClose = [](Screen& dialog) { main::interface->remove(dialog.definition.id); }});
  screens().init({.id = "dialog_marker",
                  .templateId = "marker_dialog",
                  .obj = {{.button = "dialog_marker_delete_one", .x = -aside, .y = buttonY()},
                          {.id = "buttonClose", .button = "dialog_marker_close", .y = buttonY()},
                          {.button = "dialog_marker_delete_all", .x = aside, .y = buttonY()}},
                  .updateBeforeOpen = [](Screen& dialog) {
                    addGrid(
                        dialog, "dialog_marker_", [](Screen&, int n) { return markerImage(n); }, false,
                        chooseIcon);
                  }});
  screens().init(
      {.id = "dialog_marker_color",
       .templateId = "marker_dialog",
       .obj = {{.button = "dialog_marker_close", .x = -aside, .y = buttonY()},
               {.id = "buttonClose", .button = "dialog_marker_color_back", .x = aside, .y = buttonY()}},
       .takes = {"marker_name"},
       .updateBeforeOpen = [](Screen& dialog, const Parameters& parameters) {
         // Has to come before the grid, whose picture function reads marker_name back from the
         // screen.
         dialog.remember("marker_name", parameters["marker_name"].whole(1));
         addGrid(
             dialog, "dialog_marker_color_",
             [](Screen& self, int) { return markerImage(self("marker_name")); }, true, chooseColour);
       }});
});

}  // namespace

}  // namespace vastel
