/*
 * Moves a content group inside a clipping container by finger, wheel or timed glide. Every move
 * ends in moveTo, which places the content and calls onMove. grab takes hold of a finger, follow
 * moves the view along and samples its place, and on release coast carries the speed on or brings
 * the view back from beyond an end. coasting_ holds both the timed glide and the coasting, so
 * starting one must first stop the other.
 */
#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/controls.h"
#include "engine/input.h"
#include "engine/transition.h"

namespace engine {

namespace {
constexpr double kWheelStep = 90;     // units that one step of the wheel moves
constexpr double kSampleTime = 50;    // between two looks at how fast the finger is
constexpr double kSlowest = 0.5;      // units a frame at which a thrown view rests
constexpr double kGlide = 4;          // and from which on a finger stops it and taps nothing
constexpr double kPull = 0.5;         // of the finger's way beyond an end
constexpr double kReturnShare = 0.3;  // of the way back from beyond an end, in each frame
}  // namespace

ScrollView::ScrollView(double width, double height) : Container(width, height), content_(make<Group>()) {
  insert(content_);
  moveTo({});
  onTouch = [this](const TouchEvent& event) { return follow(event); };
}

Point ScrollView::position() const { return {content_->x + width() / 2, content_->y + height() / 2}; }

void ScrollView::moveTo(Point position) {
  // Children are placed from the container's middle, positions from its upper left corner. In a
  // view 320 wide, position 0 puts the content at -160. Scrolling on makes positions negative.
  content_->x = position.x - width() / 2;
  content_->y = position.y - height() / 2;
  if (const auto call = onMove) call();
}

void ScrollView::setPosition(Point position, double time) {
  stop();
  if (time <= 0) return moveTo(position);
  const Point from = this->position();
  const double start = now();
  coasting_ = own(everyFrame([this, from, position, time, start] {
    const double share = ease(Easing::outQuad, (now() - start) / time);
    if (share >= 1) coasting_.cancel();
    moveTo({from.x + (position.x - from.x) * share, from.y + (position.y - from.y) * share});
  }));
}

// A view that rests beyond its new end returns to it.
void ScrollView::setContentSize(double width, double height) {
  contentWidth_ = width;
  contentHeight_ = height;
  const Point at = position(), rest = limit(at);
  // A finger or a running move is left alone. Otherwise a view 100 high at -400, whose content
  // shrinks from 500 to 300, goes to -200.
  const bool isMoved = finger_ >= 0 || coasting_.isActive();
  if (!isMoved && (at.x < rest.x || at.y < rest.y)) moveTo({std::max(at.x, rest.x), std::max(at.y, rest.y)});
}
double ScrollView::contentWidth() const {
  if (contentWidth_ > 0) return contentWidth_;
  const Rect& area = content_->contentBounds();
  return std::max(area.x + area.width, 0.0);
}
double ScrollView::contentHeight() const {
  if (contentHeight_ > 0) return contentHeight_;
  const Rect& area = content_->contentBounds();
  return std::max(area.y + area.height, 0.0);
}

void ScrollView::setSize(double width, double height) {
  // The position is reckoned from half the size, so it is read before the size changes and set
  // again after.
  const Point before = position();
  Container::setSize(width, height);
  moveTo(before);
}

void ScrollView::stop() {
  // With the speed at zero, a timed glide that follows does not count as gliding.
  coasting_.cancel();
  speed_ = {};
}

Point ScrollView::limit(Point position) const {
  // Content 1000 wide in a view of 320 may lie from -680 to 0. Content smaller than the view has 0
  // as its only place.
  return {std::clamp(position.x, std::min(width() - contentWidth(), 0.0), 0.0),
          std::clamp(position.y, std::min(height() - contentHeight(), 0.0), 0.0)};
}

// ---- Fingers and wheel

bool ScrollView::isGliding() const { return coasting_.isActive() && std::hypot(speed_.x, speed_.y) > kGlide; }

bool ScrollView::takesDrag(Point way) const {
  if (isLocked) return false;
  return (isVertical && contentHeight() > height() && std::abs(way.y) > kDragDistance) ||
         (isHorizontal && contentWidth() > width() && std::abs(way.x) > kDragDistance);
}

void ScrollView::grab(const TouchEvent& event) {
  stop();
  finger_ = event.finger;
  last_ = {event.x, event.y};
  // Both samples start at the same place, so a finger lifted at once throws nothing.
  older_ = newer_ = {now(), position()};
}

bool ScrollView::follow(const TouchEvent& event) {
  const bool isOver = event.phase == Phase::ended || event.phase == Phase::cancelled;
  if (event.phase == Phase::began) stop();
  if (event.finger == finger_) {
    const Point from = toLocal(last_), to = toLocal({event.x, event.y});
    const Point at = position(), rest = limit(at);
    Point way{isHorizontal ? to.x - from.x : 0, isVertical ? to.y - from.y : 0};
    last_ = {event.x, event.y};
    if (at.x != rest.x) way.x *= kPull;
    if (at.y != rest.y) way.y *= kPull;
    const Point next{at.x + way.x, at.y + way.y};
    moveTo(isBouncing ? next : limit(next));
    // Keeps two samples at least 50 apart, so that the speed comes from a stretch of the way and
    // not from the last event. The lifting itself takes no sample.
    if (!isOver && now() - newer_.time >= kSampleTime) older_ = std::exchange(newer_, {now(), position()});
  }
  if (const auto call = onScroll) call(event);
  if (isOver && event.finger == finger_) {
    finger_ = -1;
    const bool isThrown = now() - newer_.time < 2 * kSampleTime;
    // At least one frame, so the division holds for quick taps. A way of 60 units in six frames
    // gives a speed of 10.
    const double frames = std::max(now() - older_.time, kFrameTime) / kFrameTime;
    const Point at = position();
    speed_ = {(at.x - older_.position.x) / frames, (at.y - older_.position.y) / frames};
    if (!isThrown) speed_ = {};
    // Needed without speed too, as the view may have been let go beyond an end.
    coast();
  }
  return true;
}

// A view that was let go slows down, and returns when it is beyond an end, at any number of frames a second.
void ScrollView::coast() {
  coasting_ = own(everyFrame([this, last = now()]() mutable {
    const double frames = (now() - std::exchange(last, now())) / kFrameTime;
    // Without time passed nothing would move, and the test for rest below would stop the view too
    // early.
    if (frames <= 0) return;
    const auto step = [&](double position, double rest, double& speed) {
      if (position != rest) {
        speed = 0;
        const double left = rest - position;
        // Each frame leaves 0.7 of the way: 100 becomes 70, then 49, and one call that spans two
        // frames gives 49 as well. Under half a unit it lands exactly on the end, which lets the
        // next call find no movement and stop.
        return std::abs(left) < kSlowest ? rest : rest - left * std::pow(1 - kReturnShare, frames);
      }
      speed *= std::pow(friction, frames);
      if (std::abs(speed) < kSlowest) speed = 0;
      return position + speed * frames;
    };
    const Point before = position(), rest = limit(before);
    Point next{step(before.x, rest.x, speed_.x), step(before.y, rest.y, speed_.y)};
    if (!isBouncing) next = limit(next);
    if (next == before) return stop();
    moveTo(next);
  }));
}

bool ScrollView::takesWheel() const {
  return !isLocked && (isVertical ? contentHeight() > height() : contentWidth() > width());
}

void ScrollView::turnWheel(double steps) {
  const Point now = position();
  const double way = -steps * kWheelStep;
  // setPosition does not limit its goal, so it is done here: a view 300 high with content of 500
  // goes from -150 to -200, not -240.
  setPosition(limit(isVertical ? Point{now.x, now.y + way} : Point{now.x + way, now.y}));
}

}  // namespace engine
