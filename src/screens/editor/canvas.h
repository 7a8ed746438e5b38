#pragma once

#include "engine/input.h"
#include "screens/editor/kit.h"

// What the editors of towns, zones and battle maps share.
namespace vastel::editor {

// An unseen surface over a drawing that takes its touches and taps.
WidgetDescriptor canvas(Key id, const Box& box);
// False where a dialog or an open list lies between the pointer and the canvas.
bool isUnderPointer(const Widget& canvas, engine::Point pointer);
// Tells of all that the mouse does, for as long as the widget is there.
void watchMouse(const Widget& owner, std::function<void(const engine::MouseEvent&)> listen);

// How far a drag has come since its last event; nowhere while a second finger is down.
class Drag {
 public:
  engine::Point step(const engine::TouchEvent& touch);

 private:
  engine::Point last_;
};

void showChosen(const Widget& button, bool isChosen);
void warn(const std::string& text);
// Asks "Are you sure?" with the text of that key.
void confirmChange(std::string_view textKey, std::function<void()> action);
std::string caption(std::string_view textKey);  // the text with a colon
// A typed id is a number when it reads as one.
Value typedId(const std::string& text);
std::vector<Value> idsInOrder(const Registry& registry);

}  // namespace vastel::editor
