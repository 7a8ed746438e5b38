/*
 * Small helpers that the map editors share: an unseen touch surface with its pointer and drag
 * handling, short messages and questions, and the reading and sorting of ids.
 */
#include "screens/editor/canvas.h"

#include <algorithm>

#include "base/helpers.h"
#include "base/text.h"
#include "ui/layers.h"

namespace vastel::editor {

WidgetDescriptor canvas(Key id, const Box& box) {
  return placed({.id = id, .isVisible = Choice::no, .isHitTestable = true}, box);
}

bool isUnderPointer(const Widget& canvas, engine::Point pointer) {
  return canvas && engine::hitTest(pointer) == canvas.display();
}

// The listener is tied to the owner's life: without the removal it would go on being called after
// its widget is gone.
void watchMouse(const Widget& owner, std::function<void(const engine::MouseEvent&)> listen) {
  const int id = engine::mouse.add(
      [listen = std::move(listen)](const engine::MouseEvent& event) { return listen(event), false; });
  owner->whenRemoved([id] { engine::mouse.remove(id); });
}

engine::Point Drag::step(const engine::TouchEvent& touch) {
  // The last point is kept even for events that give no movement. A drag thus starts from where
  // the finger went down and does not jump once a second finger lifts. From (10, 10) to (14, 9)
  // the step is (4, -1).
  const engine::Point from = std::exchange(last_, {touch.x, touch.y});
  if (touch.phase != engine::Phase::moved || engine::fingers().size() != 1) return {};
  return {touch.x - from.x, touch.y - from.y};
}

void showChosen(const Widget& button, bool isChosen) {
  button["text"].setFillColor(isChosen ? Paint("orange") : Paint("beige"));
}

void warn(const std::string& text) {
  main::animation->run(Value::record(
      {{"id", "warning"}, {"text", text}, {"parent", Widget(main::graphic->getLayer("top")).asValue()}}));
}

void confirmChange(std::string_view textKey, std::function<void()> action) {
  main::interface->ask({.title = tr("are_you_shure"), .text = tr(textKey), .onConfirm = std::move(action)});
}

std::string caption(std::string_view textKey) { return tr(textKey) + ":"; }

// "12" becomes the number 12, "a12" stays text; the two kinds are different keys in a table.
Value typedId(const std::string& text) {
  const Value number = toNumber(text);
  return number ? number : Value(text);
}

std::vector<Value> idsInOrder(const Registry& registry) {
  std::vector<Value> ids = registry.getList();
  // Numbers come before texts, and isBefore only compares ids of the same kind.
  std::ranges::sort(ids, [](const Value& a, const Value& b) {
    return a.isText() != b.isText() ? b.isText() : isBefore(a, b);
  });
  return ids;
}

}  // namespace vastel::editor
