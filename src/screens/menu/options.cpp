/*
 * Reads and writes the device's choices in main::setting and builds the widgets for them. A press
 * changes the setting and saves it, and show() reads it back into texts and strikes, so no second
 * copy of the state is held here. The link between the two is the widget ids, so a screen that
 * calls show() has to use "graphic", "movement", "mm_sound_box" and "mm_music_box".
 */
#include "screens/menu/options.h"

#include <algorithm>
#include <array>

#include "base/presentation.h"
#include "base/text.h"
#include "rules/explore/towns/miniloc.h"
#include "services/storage/setting.h"

namespace vastel::options {

namespace {

// These names are the stored values, and their order is the order in which the arrows step.
constexpr std::array<std::string_view, 4> kLevels = {"low", "middle", "high", "ultra"};

}  // namespace

void updateGraphic(int step) {
  const auto now = std::find(kLevels.begin(), kLevels.end(), main::setting->get("graphic").text());
  // A stored name that is not in the list counts as "middle", so stepping starts from there.
  const size_t at = now == kLevels.end() ? 1 : static_cast<size_t>(now - kLevels.begin());
  // Adding the size first keeps a step back from going below zero: from "low", 0 + 4 - 1 gives 3,
  // "ultra". From "ultra", 3 + 4 + 1 gives 8 and wraps to 0, "low".
  main::setting->edit("graphic", kLevels[(at + kLevels.size() + static_cast<size_t>(step)) % kLevels.size()]);
  main::setting->save();
  // Called after the edit, so that the town view and the map are refreshed with the new level
  // already in place.
  main::miniloc->updateLevelGraphic();
  main::map->update();
}

std::string graphicText() {
  const Value& level = main::setting->get("graphic");
  // A level without a translated text is shown by its stored name.
  return strings[level].isText() ? strings[level].str() : level.str();
}

void updateMovement() { flip("doubleTap"); }
std::string movementText() { return isOn("doubleTap") ? tr("twoTaps") : tr("oneTap"); }

bool isOn(Key setting) {
  // A setting without a value counts as on, except "doubleTap", which counts as off.
  return main::setting->get(setting).number(setting == Key("doubleTap") ? 0 : 1) != 0;
}

// Goes by isOn, so the first flip respects the default: "sound" without a value becomes 0,
// "doubleTap" becomes 1.
void flip(Key setting) {
  main::setting->edit(setting, isOn(setting) ? 0 : 1);
  main::setting->save();
}

WidgetList picker(const char* id, const Value& title, double x, double y, double width, void (*change)(int)) {
  const Key name = std::string(id);
  const double side = SHK * 0.055;
  const auto arrow = [&](const char* ending, int step) {
    // Places the arrows inside the given width: with a width of 300 and a side of 50 they are
    // centred 125 from the middle and end at 150. The choice may then be 180 wide, which leaves 10
    // free beside each arrow.
    return WidgetDescriptor{.id = id + std::string(ending),
                            .defaultFile = "brown_arrow",
                            .overFile = "brown_arrow_over",
                            .width = side,
                            .x = x + step * (width - side) / 2,
                            .y = y + SHK * 0.05,
                            .flipX = step < 0,
                            .action = [change, step](const Event&) { change(step); },
                            .soundId = "button_interface"};
  };
  return {{.id = id + std::string("_title"),
           .text = title,
           .x = x,
           .y = y,
           .color = "beige_black",
           .fontSize = SHK * 0.032,
           .widthMax = width},
          {.id = name,
           .text = "",
           .x = x,
           .y = y + SHK * 0.05,
           .color = "black",
           .fontSize = SHK * 0.04,
           .widthMax = width - 2.4 * side},
          arrow("_minus", -1),
          arrow("_plus", 1)};
}

WidgetDescriptor settingSwitch(const char* id, const char* image, Key setting, double x, double y) {
  const double side = SHK * 0.085;
  // The widget's id gets "_box" while the button keeps the plain id; show() searches for the
  // longer one. It also reads the setting's name from the data stored below.
  return {.id = id + std::string("_box"),
          .button = id,
          .buttonObj = {{.defaultFile = "slot_bg", .overFile = "slot_bg_over", .width = side, .height = side},
                        {.image = image, .width = side * 0.7, .color = "beige"},
                        {.id = "strike",
                         .width = side,
                         .height = SHK * 0.007,
                         .rotation = -45,
                         .color = {0.75, 0.1, 0.05}}},
          .x = x,
          .y = y,
          .action =
              [setting](const Event& event) {
                flip(setting);
                // Refreshes through the button's parent, so the handler needs no screen id and
                // works in both menus.
                show(event.button().parent());
              },
          .soundId = "button_interface",
          .data = Value::record({{"setting", setting}})};
}

void show(const Widget& screen) {
  screen["graphic"].setText(graphicText());
  screen["movement"].setText(movementText());
  for (Key box : {Key("mm_sound_box"), Key("mm_music_box")})
    if (const Widget strike = screen[box].find("strike")) strike->isVisible = !isOn(screen[box]("setting"));
}

}  // namespace vastel::options
