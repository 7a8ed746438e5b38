/*
 * Builds a button and a slider from child objects and turns touches into their look or value. Each
 * hooks its own follow into onTouch, the button on itself and the slider on its handle. The button
 * tells its listeners later, through a timer, the slider at once.
 */
#include "engine/controls.h"

#include <algorithm>
#include <cmath>

#include "engine/input.h"

namespace engine {

// ---- Push button

PushButton::PushButton(Ref<Shape> normal, Ref<Shape> pressed)
    : normal_(std::move(normal)), pressed_(std::move(pressed)) {
  insert(normal_);
  insert(pressed_);
  show();
  onTap = [](const TapEvent&) { return true; };
  onTouch = [this](const TouchEvent& event) { return follow(event); };
}

void PushButton::setColours(Colour normal, Colour pressed) {
  colour_ = normal;
  pressedColour_ = pressed;
  show();
}

void PushButton::setPressed(bool isPressed) {
  isLatched_ = isPressed;
  show();
}

void PushButton::show() {
  // Finger and latch count separately, so lifting the finger does not release a latched button.
  const bool isDown = isTouched_ || isLatched_;
  if (pressed_) pressed_->isVisible = isDown;
  if (!normal_) return;
  normal_->isVisible = !isDown || !pressed_;
  normal_->fill.colour = isDown && !pressed_ ? pressedColour_ : colour_;
}

bool PushButton::follow(const TouchEvent& event) {
  if (!isEnabled) return true;
  const bool isOver = event.phase == Phase::ended || event.phase == Phase::cancelled;
  // Sliding off the button shows it released, sliding back on pressed again.
  isTouched_ = !isOver && event.isInside;
  show();
  const bool isReleased = event.phase == Phase::ended && event.isInside && onRelease;
  if (isReleased || onPhase)
    own(after(0, [this, event, isReleased] {
      // A listener may drop the button or replace itself, so the button and each function are held
      // during the call. A button removed by onPhase gets no onRelease.
      const Ref<PushButton> self(this);
      if (const auto call = onPhase) call(event);
      if (const auto call = onRelease; call && isReleased && !isRemoved()) call(event);
    }));
  return true;
}

// ---- Slider

Slider::Slider(Look look) : look_(std::move(look)) {
  // With the default sizes the ends lie at -182 and 182, and the track between them is 328 wide.
  const double half = look_.width / 2, end = look_.frameWidth;
  const auto add = [this](int frame, double x, double width, double height) {
    auto part = make<Image>(look_.sheet, frame);
    part->setSize(std::max(width, 0.0), height);
    part->x = x;
    return insert(part);
  };
  add(look_.left, -half + end / 2, end, look_.frameHeight);
  add(look_.right, half - end / 2, end, look_.frameHeight);
  add(look_.middle, 0, trackWidth(), look_.frameHeight);
  fill_ = add(look_.fill, -trackWidth() / 2, 0, look_.frameHeight);
  fill_->anchorX = 0;
  handle_ = add(look_.handle, -trackWidth() / 2, look_.handleWidth, look_.handleHeight);
  handle_->onTouch = [this](const TouchEvent& event) { return follow(event); };
}

void Slider::setValue(double value) {
  value_ = static_cast<int>(std::lround(std::clamp(value, 0.0, 100.0)));
  // A value of 25 gives a way of 82 and puts the handle at -82.
  const double way = trackWidth() * value_ / 100;
  fill_->setSize(way, look_.frameHeight);
  handle_->x = way - trackWidth() / 2;
}

bool Slider::follow(const TouchEvent& event) {
  const double x = toLocal({event.x, event.y}).x;
  if (event.phase == Phase::began) {
    keepFinger(event.finger);
    // Kept so that the handle does not jump to the finger. Gripped 10 right of its middle, it
    // stands at 0, value 50, when the finger is at 10.
    grip_ = handle_->x - x;
  }
  if (trackWidth() > 0) setValue(((x + grip_) / trackWidth() + 0.5) * 100);
  if (const auto call = onChange) call(value_, event.phase);
  return true;
}

}  // namespace engine
