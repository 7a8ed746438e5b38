#pragma once

#include <string>

#include "base/key.h"
#include "ui/widget.h"

// The choices of this device that both menus offer. Each is stored at once and takes effect at once.
namespace vastel::options {

// One place further (or back) in the circle of graphics levels.
void updateGraphic(int step);
std::string graphicText();
// Whether a tap on the map sets out at once or only marks the target.
void updateMovement();
std::string movementText();

// A switch of the settings that is 0 or 1: "sound", "music", "tutorial".
bool isOn(Key setting);
void flip(Key setting);

// The widgets of a picker: a title, the choice beneath it, and an arrow on either side; ids begin with `id`.
WidgetList picker(const char* id, const Value& title, double x, double y, double width, void (*change)(int));
// A square button with a picture, struck through while the setting is off.
WidgetDescriptor settingSwitch(const char* id, const char* image, Key setting, double x, double y);

// Shows what the settings say now; for the update of a screen with these widgets.
void show(const Widget& screen);

}  // namespace vastel::options
