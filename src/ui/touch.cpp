#include "engine/time.h"
#include "sound/sound.h"
#include "ui/catalogue.h"
#include "ui/part.h"

// Taps, double taps, holds and whole touches, as descriptors ask for them; and the image button.
namespace vastel {

using engine::Display;
using engine::Phase;

namespace {

constexpr double kDoubleTap = 300, kHold = 200, kFlash = 160;

// What one object remembers of its taps and holds.
struct Taps {
  double last = -kDoubleTap;
  engine::Timer hold;
  bool wasHeld = false;
};

template <class EngineEvent>
Event eventOf(const Widget& widget, const EngineEvent& from, Phase phase = Phase::ended) {
  return {.widget = widget, .phase = phase, .x = from.x, .y = from.y};
}

void flash(Display& display, const WidgetDescriptor& d) {
  const Widget widget(&display);
  widget.setFillColor(d.overColor);
  const Paint back = d.color.isGiven() ? d.color : Paint("white");
  display.own(engine::after(kFlash, [widget, back] { widget.setFillColor(back); }));
}

// The first tap acts, one that follows it soon may mean something else.
void act(const WidgetDescriptor& d, const Event& event, double& last) {
  const double now = engine::now();
  const bool isDouble = d.actionDouble && now - last < kDoubleTap;
  last = now;
  if (isDouble)
    d.actionDouble(event);
  else
    runAction(d.action, event, d.soundId);
}

void addTap(Display& display, const WidgetDescriptor& d, const std::shared_ptr<Taps>& taps) {
  engine::addListener(display.onTap, [&display, d, taps](const engine::TapEvent& tap) {
    if (std::exchange(taps->wasHeld, false)) return false;
    taps->hold.cancel();
    const Widget widget(&display);
    act(d, eventOf(widget, tap), taps->last);
    if (d.overColor.isGiven() && widget) flash(display, d);
    return true;
  });
}

void addTouch(Display& display, const WidgetDescriptor& d) {
  engine::addListener(display.onTouch, [&display, d](const engine::TouchEvent& touch) {
    if (touch.phase != Phase::ended) return false;
    runAction(d.action, eventOf(Widget(&display), touch), d.soundId);
    return true;
  });
}

void addHold(Display& display, const WidgetDescriptor& d, const std::shared_ptr<Taps>& taps) {
  engine::addListener(display.onTouch, [&display, d, taps](const engine::TouchEvent& touch) {
    const Event event = eventOf(Widget(&display), touch, touch.phase);
    if (touch.phase == Phase::began) {
      d.holdActionStart(event);
      taps->hold = display.own(engine::after(kHold, [d, taps, event] {
        taps->wasHeld = true;
        d.holdAction(event);
      }));
    } else if (touch.phase != Phase::moved) {
      if (taps->hold.isActive()) taps->wasHeld = false;
      taps->hold.cancel();
      if (touch.phase == Phase::ended) d.holdActionRelease(event);
    }
    return false;
  });
}

class ImageButtonPart final : public WidgetPart {
 public:
  void setPress(Display& display, bool isPressed) override {
    static_cast<engine::PushButton&>(display).setPressed(isPressed);
  }
  bool getPress(Display& display) override { return static_cast<engine::PushButton&>(display).isPressed(); }
};

engine::Ref<engine::Image> makeLook(const Value& file, double width, double height) {
  engine::Ref<engine::Picture> picture = main::images->getPicture(file);
  if (!picture) picture = engine::loadPicture(file.text());
  auto image = engine::make<engine::Image>(picture ? picture : engine::placeholderPicture());
  image->setSize(width, height);
  return image;
}

}  // namespace

void playSoundOf(const Value& soundId) {
  if (main::sound && soundId) main::sound->run(Value::record({{"id", soundId}}));
}

void runAction(const Handler& action, const Event& event, const Value& soundId) {
  if (!action) return;
  action(event);
  playSoundOf(soundId);
}

void addTouchHandling(Display& display, const WidgetDescriptor& d) {
  const auto taps = std::make_shared<Taps>();
  if (d.action && d.touch)
    addTouch(display, d);
  else if (d.action)
    addTap(display, d, taps);
  if (d.holdAction && d.holdTouch && !d.touch) addHold(display, d, taps);
}

void addBlocking(Display& display, const WidgetDescriptor& d) {
  if (d.blockTap || d.block) engine::addListener(display.onTap, [](const engine::TapEvent&) { return true; });
  if (d.block && !d.blockTap)
    engine::addListener(display.onTouch, [](const engine::TouchEvent&) { return true; });
}

Built makeImageButton(WidgetDescriptor& d) {
  const Value& record = main::images->get(d.defaultFile);
  const double ratio = record["width"].number(1) / record["height"].number(1);
  if (!d.width.isGiven()) d.width = d.height.value(SHK * 0.05) * ratio;
  if (!d.height.isGiven()) d.height = d.width.value() / ratio;

  const auto look = [&](const Value& file) { return makeLook(file, d.width.value(), d.height.value()); };
  auto button =
      engine::make<engine::PushButton>(look(d.defaultFile), d.overFile ? look(d.overFile) : nullptr);
  givePart<ImageButtonPart>(*button);
  const engine::Colour plain = d.defaultColor.isGiven() ? d.defaultColor.colour() : engine::Colour{};
  button->setColours(plain, d.overColor.isGiven() ? d.overColor.colour()
                            : d.overFile          ? plain
                                                  : engine::Colour{0.7, 0.7, 0.7, 1});
  engine::PushButton* raw = button.get();
  if (d.action)
    button->onRelease = [raw, d, last = -kDoubleTap](const engine::TouchEvent& touch) mutable {
      act(d, eventOf(Widget(raw), touch), last);
    };
  else if (d.event)
    button->onPhase = [raw, d](const engine::TouchEvent& touch) {
      d.event(eventOf(Widget(raw), touch, touch.phase));
    };
  return button;
}

}  // namespace vastel
