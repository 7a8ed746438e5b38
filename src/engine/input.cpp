/*
 * Turns raw touches, keys, text and mouse events into calls on display objects and signals. A
 * finger is bound to the objects under it when it comes down; its later phases go to those, until
 * a scroll view takes it over, and a short touch ends as a tap. Keys and text go to the focused
 * field first, the wheel to a scroll view. The state lies in input(). Listeners may remove objects
 * or cause further input, so the code holds references and copies and looks fingers up again after
 * calling them.
 */
#include "engine/input.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/controls.h"

namespace engine {

Signal<KeyEvent> keys;
Signal<MouseEvent> mouse;
Signal<SystemEvent> system;

namespace {

// ---- What lies under a point

bool hasListener(const Display& object) { return object.onTouch || object.onTap; }

// Notes all objects with listeners at a point, front to back, each before the groups around it. Answers
// whether there is anything of the object at all.
bool findHits(Display& object, Point point, std::vector<Ref<Display>>& hits) {
  if ((!object.isVisible || object.alpha <= 0) && !object.isHitTestable) return false;
  if (!object.bounds().contains(point)) return false;
  const Point local = object.placement().inverse()(point);
  bool isHit = false;
  if (auto* group = dynamic_cast<Group*>(&object)) {
    // Any kind but a plain group cuts off its children: outside its area they are not found. It
    // also catches touches on its empty places if it has a listener, while a plain group is hit
    // only through a child.
    const bool isWindow = group->kind() != Kind::group;
    if (isWindow && !group->covers(local)) return false;
    const Point origin = group->childOrigin(), inside{local.x - origin.x, local.y - origin.y};
    const auto& children = group->children();
    // Goes on after a hit, so that objects further back are noted as well.
    for (size_t i = children.size(); i-- > 0;) isHit |= findHits(*children[i], inside, hits);
    isHit |= isWindow && hasListener(object);
  } else {
    isHit = object.covers(local);
  }
  if (isHit && hasListener(object)) hits.emplace_back(&object);
  return isHit;
}

std::vector<Ref<Display>> hitsAt(Point point) {
  std::vector<Ref<Display>> hits;
  findHits(stage(), point, hits);
  return hits;
}

template <class T>
T* enclosing(Display* object) {
  // Begins with the object itself; to get further out, pass its parent.
  for (; object; object = object->parent())
    if (auto* found = dynamic_cast<T*>(object)) return found;
  return nullptr;
}

bool isOver(const Display& object, Point screen) {
  return object.localBounds().contains(object.toLocal(screen));
}

// ---- Fingers

struct Finger {
  TouchEvent event;
  std::vector<Ref<Display>> hits;  // under it when it came down, front to back
  size_t asked = 0;                // how many of them were told
  // isDrag rules out a tap, isKept a takeover by a scroll view.
  bool isDrag = false, isKept = false;
};

struct Input {
  std::vector<Finger> fingers;
  std::vector<std::string> keys;  // down, and known to the listeners
  // Even at time 0 the first tap is then a full kDoubleTapTime after this and counts as 1.
  double lastTapTime = -kDoubleTapTime;
  Point lastTap;
  int tapCount = 0;
};
Input& input() {
  static Input& input = *new Input;
  return input;
}

// The pointer holds only until the list of fingers changes.
Finger* findFinger(int number) {
  for (Finger& finger : input().fingers)
    if (finger.event.finger == number) return &finger;
  return nullptr;
}

template <class Event>
bool tell(Display& object, Listener<Event> Display::*listener, Event event) {
  if (object.isRemoved() || !(object.*listener)) return false;
  const Listener<Event> call = object.*listener;  // the call may remove the object
  event.target = &object;
  return call(event);
}

// Tells the first objects of a list until one handles the touch; answers how many were told.
size_t sendTouch(const std::vector<Ref<Display>>& objects, size_t count, TouchEvent event) {
  // If the second of three objects handles the touch, this answers 2, and with that count later
  // phases never reach the third.
  for (size_t i = 0; i < count; ++i) {
    event.isInside = !objects[i]->isRemoved() && isOver(*objects[i], {event.x, event.y});
    if (tell(*objects[i], &Display::onTouch, event)) return i + 1;
  }
  return count;
}

void sendTap(const Finger& finger) {
  Input& all = input();
  const Point point{finger.event.x, finger.event.y};
  const bool isNear = std::hypot(point.x - all.lastTap.x, point.y - all.lastTap.y) <= 2 * kDragDistance;
  // Each tap is measured against the one before, so a third quick one nearby counts as 3.
  all.tapCount = isNear && now() - all.lastTapTime < kDoubleTapTime ? all.tapCount + 1 : 1;
  all.lastTapTime = now();
  all.lastTap = point;
  const TapEvent event{point.x, point.y, all.tapCount};
  for (const Ref<Display>& object : hitsAt(point)) {
    // An object that was not there when the finger came down gets no tap, but if it listens for
    // taps it keeps those behind it from getting one.
    const bool isTouched = std::find(finger.hits.begin(), finger.hits.end(), object) != finger.hits.end();
    if (isTouched ? tell(*object, &Display::onTap, event) : static_cast<bool>(object->onTap))
      return;  // to it, or to what has come up over the rest under the finger
  }
}

// A scroll view takes a finger that began inside it and now drags along it; whoever had the finger hears that
// it is gone.
void offerToScrollView(Finger& finger) {
  if (finger.isKept || finger.hits.empty()) return;
  const TouchEvent& event = finger.event;
  const Point way{event.x - event.startX, event.y - event.startY};
  ScrollView* view = enclosing<ScrollView>(finger.hits.front().get());
  while (view && !view->takesDrag(way)) view = enclosing<ScrollView>(view->parent());
  if (!view) return;
  finger.isKept = true;
  // The finger belongs to the view before the others hear of it, so a listener that asks or
  // cancels meets the new state. The finger may be gone after these calls and is not used again.
  const auto earlier = std::exchange(finger.hits, {Ref<Display>(view)});
  const size_t asked = std::exchange(finger.asked, 1);
  TouchEvent end = event;
  end.phase = Phase::cancelled;
  const Ref<ScrollView> kept(view);
  for (size_t i = 0; i < asked; ++i)
    if (earlier[i] != view) tell(*earlier[i], &Display::onTouch, end);
  kept->grab(end);
}

// A finger that comes down on a gliding view only stops it.
void stopGliding(Finger& finger) {
  ScrollView* view = finger.hits.empty() ? nullptr : enclosing<ScrollView>(finger.hits.front().get());
  if (!view || !view->isGliding()) return;
  finger.hits = {Ref<Display>(view)};
  // Marked as a drag, so that lifting the finger is no tap.
  finger.isDrag = finger.isKept = true;
  view->grab(finger.event);
}

void begin(int number, Point point) {
  // A number that is still down means its end was missed; the old touch is cancelled first.
  if (findFinger(number)) touch(Phase::cancelled, number, point.x, point.y);
  Finger finger;
  finger.event = {Phase::began, number, point.x, point.y, point.x, point.y};
  finger.hits = hitsAt(point);
  stopGliding(finger);
  // Until the listeners have answered, all hits count as told, so that a touch cancelled from
  // within a listener can reach them.
  finger.asked = finger.hits.size();
  input().fingers.push_back(finger);
  if (TextField* field = focusedField())
    if (std::find(finger.hits.begin(), finger.hits.end(), field) == finger.hits.end()) dropFocus();
  const size_t asked = sendTouch(finger.hits, finger.hits.size(), finger.event);
  // A listener may have ended the finger or given it to a scroll view; the count fits only the old
  // hits.
  if (Finger* live = findFinger(number); live && live->hits == finger.hits) live->asked = asked;
}

}  // namespace

Display* hitTest(Point screen) {
  const auto hits = hitsAt(screen);
  return hits.empty() ? nullptr : hits.front().get();
}

void touch(Phase phase, int number, double x, double y) {
  if (phase == Phase::began) return begin(number, {x, y});
  Finger* finger = findFinger(number);
  if (!finger) return;
  TouchEvent& event = finger->event;
  event.phase = phase;
  event.x = x;
  event.y = y;
  // Stays set when the finger comes back to its start.
  finger->isDrag |= std::hypot(x - event.startX, y - event.startY) > kDragDistance;
  if (phase == Phase::moved) {
    if (finger->isDrag) offerToScrollView(*finger);
    // The listeners called on a takeover may have removed the finger or moved the list.
    if (finger = findFinger(number); !finger) return;
    const auto hits = finger->hits;
    sendTouch(hits, finger->asked, finger->event);
    return;
  }
  const Finger last = std::move(*finger);
  // Removed before anyone is told, so a listener can start a new touch with the same number, and
  // releaseAll comes to an end.
  std::erase_if(input().fingers, [number](const Finger& one) { return one.event.finger == number; });
  sendTouch(last.hits, last.asked, last.event);
  if (phase == Phase::ended && !last.isDrag) sendTap(last);
}

void keepFinger(int number) {
  if (Finger* finger = findFinger(number)) finger->isKept = true;
}

std::vector<TouchEvent> fingers() {
  std::vector<TouchEvent> all;
  for (const Finger& finger : input().fingers) all.push_back(finger.event);
  return all;
}

// ---- Keys and mouse

void pressKey(const KeyEvent& event) {
  std::vector<std::string>& down = input().keys;
  // Listeners hear a release only if they heard the press: a key that the field took is not in the
  // list, so its release is dropped. Repeats of a held key reach the field, but not the listeners.
  const auto held = std::find(down.begin(), down.end(), event.key);
  if (!event.isDown) {
    if (held == down.end()) return;
    down.erase(held);
  } else {
    const Ref<TextField> field(focusedField());
    if (field && field->press(event.key, event.isShift, event.isControl)) return;
    if (held != down.end()) return;
    down.emplace_back(event.key);
  }
  keys.send(event);
}

void typeText(std::string_view text) {
  if (const Ref<TextField> field{focusedField()}) field->type(text);
}

void composeText(std::string_view text) {
  if (const Ref<TextField> field{focusedField()}) field->compose(text);
}

void moveMouse(const MouseEvent& event) {
  if (event.kind == MouseEvent::Kind::wheel) {
    // The innermost view around the front object that takes the wheel gets it; without one, the
    // event goes to the listeners.
    ScrollView* view = enclosing<ScrollView>(hitTest({event.x, event.y}));
    while (view && !view->takesWheel()) view = enclosing<ScrollView>(view->parent());
    if (view) return view->turnWheel(event.wheel);
  }
  mouse.send(event);
}

void releaseAll() {
  while (!input().fingers.empty()) {
    const TouchEvent event = input().fingers.front().event;
    touch(Phase::cancelled, event.finger, event.x, event.y);
  }
  // The list is emptied before the listeners are told, so they may press keys meanwhile.
  for (const std::string& key : std::exchange(input().keys, {})) keys.send({.key = key, .isDown = false});
}

// Forgets fingers, held keys and the last tap without telling anyone; releaseAll is the one that
// tells.
void resetInput() { input() = {}; }

}  // namespace engine
