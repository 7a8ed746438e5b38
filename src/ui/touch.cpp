/*
 * Turns the handlers of a descriptor into listeners on the engine's objects, and builds the image
 * button. addTouchHandling() chooses between a whole touch and a tap, with or without a hold; the
 * listeners of one object share one Touches record, through which a finished hold can silence the
 * tap that follows. Handlers run through runAction() or Touches::act(), which play the sound after
 * the action. The image button does not use those listeners but the callbacks of the engine's own
 * button.
 */
#include "engine/time.h"
#include "services/sound/sound.h"
#include "ui/catalogue.h"
#include "ui/part.h"

// Taps, double taps, holds and whole touches, as descriptors ask for them; and the image button.
namespace vastel {

using engine::Display;
using engine::Phase;
using engine::Ref;

namespace {

constexpr double kDoubleTap = 300, kHold = 200, kFlash = 160;

// What an object does when it is touched, and what it remembers of its taps and holds.
struct Touches final : engine::Shared {
  explicit Touches(const WidgetDescriptor& d)
      : action(d.action),
        actionDouble(d.actionDouble),
        holdAction(d.holdAction),
        holdActionStart(d.holdActionStart),
        holdActionRelease(d.holdActionRelease),
        soundId(d.soundId),
        flash(d.overColor),
        plain(d.color.isGiven() ? d.color : Paint("white")) {}

  // The first tap acts, one that follows it soon may mean something else.
  void act(const Event& event) {
    const double now = engine::now();
    // Taps at 1000, 1200 and 1400 count as single, double and double, because each tap restarts
    // the time. The single action has already run when the second tap comes; it is not held back.
    const bool isDouble = actionDouble && now - last < kDoubleTap;
    last = now;
    if (isDouble)
      actionDouble(event);
    else
      runAction(action, event, soundId);
  }

  const Handler action, actionDouble, holdAction, holdActionStart, holdActionRelease;
  const Value soundId;
  const Paint flash, plain;
  // Lets a first tap at time 0 count as single: 0 + 300 is not less than 300.
  double last = -kDoubleTap;
  engine::Timer holding;
  bool wasHeld = false;
};

template <class EngineEvent>
Event eventOf(Display& display, const EngineEvent& from, Phase phase = Phase::ended) {
  // The part decides which widget is reported as pressed, which need not be the object that was
  // touched.
  return {.widget = partOf(display).pressed(display), .phase = phase, .x = from.x, .y = from.y};
}

void flash(Display& display, const Ref<Touches>& touches) {
  const Widget widget(&display);
  widget.setFillColor(touches->flash);
  // The display owns the timer, whose callback refers to it by reference.
  display.own(engine::after(kFlash, [&display, touches] { Widget(&display).setFillColor(touches->plain); }));
}

// A hold has done its work when the finger leaves: the tap that follows does nothing more, here or beneath.
void addTap(Display& display, const Ref<Touches>& touches) {
  engine::addListener(display.onTap, [&display, touches](const engine::TapEvent& tap) {
    // Taken before the action runs, which may remove the widget; the flash is then left out.
    const Widget kept(&display);
    // Reading the mark also clears it, so a hold swallows one tap and no more.
    if (std::exchange(touches->wasHeld, false)) return true;
    touches->holding.cancel();
    touches->act(eventOf(display, tap));
    if (touches->flash.isGiven() && kept) flash(display, touches);
    return true;
  });
}

void addTouch(Display& display, const Ref<Touches>& touches) {
  engine::addListener(display.onTouch, [&display, touches](const engine::TouchEvent& touch) {
    // Acts when the finger leaves inside the object. Other phases return false and stay open to
    // other listeners.
    if (touch.phase != Phase::ended || !touch.isInside) return false;
    runAction(touches->action, eventOf(display, touch), touches->soundId);
    return true;
  });
}

// A finger that leaves after 150 ms causes start and release, and the tap acts as usual. After 250
// ms it causes start, hold and release, and the tap is swallowed. A touch that ends in another way
// than Phase::ended stops the timer but sends no release.
void addHold(Display& display, const Ref<Touches>& touches) {
  engine::addListener(display.onTouch, [&display, touches](const engine::TouchEvent& touch) {
    const Event event = eventOf(display, touch, touch.phase);
    if (touch.phase == Phase::began) {
      touches->wasHeld = false;
      touches->holdActionStart(event);
      touches->holding = display.own(engine::after(kHold, [touches, event] {
        touches->wasHeld = true;
        touches->holdAction(event);
      }));
    } else if (touch.phase != Phase::moved) {
      touches->holding.cancel();
      if (touch.phase == Phase::ended) touches->holdActionRelease(event);
    }
    // The touch is not claimed, since a tap may still come of it.
    return false;
  });
}

class ImageButtonPart final : public WidgetPart {
 public:
  void setPress(Display& display, bool isPressed) override {
    static_cast<engine::PushButton&>(display).setPressed(isPressed);
  }
  bool getPress(Display& display) override { return static_cast<engine::PushButton&>(display).isPressed(); }
  void setFillColor(Display& display, const Paint& paint) override {
    plain = paint.colour();
    // A button with a picture for its pressed state shows that in the plain colour; one without is
    // tinted with the over colour instead.
    static_cast<engine::PushButton&>(display).setColours(plain, hasPicture ? plain : over);
  }
  engine::Colour plain, over{0.7, 0.7, 0.7, 1};
  bool hasPicture = false;  // of its own while it is pressed
};

// Looks in the catalogue first, then for a file, and falls back to a placeholder, so the result is
// never empty.
Ref<engine::Image> makeLook(const Value& file, double width, double height) {
  Ref<engine::Picture> picture = main::images->getPicture(file);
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
  // Without an action there is no sound either.
  if (!action) return;
  action(event);
  playSoundOf(soundId);
}

void addTouchHandling(Display& display, const WidgetDescriptor& d) {
  // A hold needs both holdAction and holdTouch, and gives way to touch. The handlers for a double
  // tap, and for the start and release of a hold, do nothing on their own: they need action or
  // holdAction beside them.
  const bool isHeld = d.holdAction && d.holdTouch && !d.touch;
  if (!d.action && !isHeld) return;
  const auto touches = engine::make<Touches>(d);
  if (d.action && d.touch)
    addTouch(display, touches);
  else if (d.action)
    addTap(display, touches);
  if (isHeld) addHold(display, touches);
}

void addBlocking(Display& display, const WidgetDescriptor& d) {
  // A listener that returns true claims the event. With blockTap this is done for taps alone, even
  // if block is set too.
  if (d.blockTap || d.block) engine::addListener(display.onTap, [](const engine::TapEvent&) { return true; });
  if (d.block && !d.blockTap)
    engine::addListener(display.onTouch, [](const engine::TouchEvent&) { return true; });
}

Built makeImageButton(WidgetDescriptor& d) {
  const Value& record = main::images->get(d.defaultFile);
  // The missing side follows from the picture's proportions. A picture of 200 by 100 has ratio 2:
  // height 50 gives width 100, and width 80 gives height 40. If neither side is given, the height
  // is 5 percent of SHK.
  const double ratio = record["width"].number(1) / record["height"].number(1);
  if (!d.width.isGiven()) d.width = d.height.value(SHK * 0.05) * ratio;
  if (!d.height.isGiven()) d.height = d.width.value() / ratio;

  const auto look = [&](const Value& file) { return makeLook(file, d.width.value(), d.height.value()); };
  auto button =
      engine::make<engine::PushButton>(look(d.defaultFile), d.overFile ? look(d.overFile) : nullptr);
  auto& part = givePart<ImageButtonPart>(*button);
  part.hasPicture = static_cast<bool>(d.overFile);
  if (d.overColor.isGiven()) part.over = d.overColor.colour();
  // Comes after hasPicture and over are set, because setFillColor() reads both.
  part.setFillColor(*button, d.defaultColor.isGiven() ? d.defaultColor : Paint("white"));

  // A plain pointer, since the button holds these callbacks and a counted reference in them would
  // keep it alive for good.
  engine::PushButton* raw = button.get();
  if (d.action)
    button->onRelease = [raw, touches = engine::make<Touches>(d)](const engine::TouchEvent& touch) {
      touches->act(eventOf(*raw, touch));
    };
  else if (d.event)
    button->onPhase = [raw, event = d.event](const engine::TouchEvent& touch) {
      event(eventOf(*raw, touch, touch.phase));
    };
  return button;
}

}  // namespace vastel
