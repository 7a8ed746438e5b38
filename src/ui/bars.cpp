/*
 * Builds durability bars, progress bars and sliders from a descriptor, and picks the colours for
 * durability and disease values. Each make function creates an engine object, gives it a part that
 * answers later setValue and getValue calls, and clears the descriptor fields it has used up. A
 * bar shows its share either by resizing a rectangle or by moving the progress of a wipe effect.
 * Durability and slider values run on a scale of 100, while a progress bar takes its share from 0
 * to 1.
 */
#include <algorithm>

#include "ui/catalogue.h"
#include "ui/part.h"

// Bars that show a share, and sliders.
namespace vastel {

using engine::Display;

namespace {

// A scale of colours: the first step that reaches the value.
struct ColourStep {
  // The limit is inclusive: 10 still belongs to a step up to 10, and 10.5 falls into the next one.
  double upTo;
  engine::Colour colour;
};
// Steps must rise, and the last must be INFINITY, since the search in stepOf has no other end.
constexpr ColourStep durabilitySteps[] = {
    {10, {0.9, 0.2, 0.1, 1}},
    {20, {0.9, 0.5, 0.1, 1}},
    {50, {0.9, 0.9, 0.1, 1}},
    {INFINITY, {68 / 255.0, 88 / 255.0, 2 / 255.0, 1}},
};
constexpr ColourStep diseaseSteps[] = {
    {10, {1, 0.25, 0.1, 1}},
    {20, {1, 0.5, 0.1, 1}},
    {50, {1, 0.8, 0.1, 1}},
    {INFINITY, {0.25, 0.75, 0, 1}},
};
// Gives the index of the first step whose limit is not below the value. For durability, 15 passes
// the limit 10, stops at 20 and gives 1; a negative value gives 0.
int stepOf(const ColourStep* steps, double value) {
  int at = 0;
  while (value > steps[at].upTo) ++at;
  return at;
}

// Shows a fill from one edge up to a share of it.
void wipe(engine::Fill& fill, double x, double y, double smoothness, double progress) {
  // Direction and smoothness are set once here; later changes go through setWipe and touch only
  // the progress. Without the effect the fill stays whole.
  engine::Effect* effect = fill.setEffect("filter.wipe");
  if (!effect) return;
  effect->set("direction", x, 0), effect->set("direction", y, 1);
  effect->set("smoothness", smoothness), effect->set("progress", progress);
}
// Changes an effect that is already on the widget and does not create one, so wipe must have run
// before. An empty widget or a fill without effect is left alone.
void setWipe(const Widget& widget, double progress) {
  engine::Effect* effect = widget ? widget->paint()->effect() : nullptr;
  if (effect) effect->set("progress", progress);
}

// Stands upright and shrinks, or is wiped away, from above.
class DurabilityPart final : public WidgetPart {
 public:
  DurabilityPart(engine::Group& group, const WidgetDescriptor& d) : d_(d), value_(d.value.value(100)) {
    const engine::Ref<engine::Group> parent(&group);
    const double width = d.width.value(SWK * 0.01), height = d.height.value(SWK * 0.1);
    // Without a filter, update() needs the ground for the full height and the position, so an
    // invisible one is made when there is no picture. With a filter the bar keeps its size, and a
    // ground exists only for its picture.
    if (d.imageBg)
      ground_ = obj::create(
          {.parent = parent, .image = d.imageBg, .width = width, .height = height, .color = d.colorBg});
    else if (!d.useFilter)
      ground_ = obj::create({.parent = parent, .width = width, .height = height, .isVisible = Choice::no});
    bar_ = obj::create({.id = "image",
                        .parent = parent,
                        .image = d.notImage ? Value()
                                 : d.image  ? d.image
                                            : Value("item_durability"),
                        .width = width,
                        .height = height});
    // The progress of 0 is only a start; update() sets the real one at once.
    if (d.useFilter) wipe(*bar_->paint(), 0, -1, 0.001, 0);
    update();
  }
  void setValue(Display&, const Value& value) override {
    value_ = value.number();
    update();
  }
  Value getValue(Display&) override { return value_; }
  // Holds until the next setValue, because update() colours the bar again.
  void setFillColor(Display&, const Paint& paint) override { bar_.setFillColor(paint); }

 private:
  // Brings size or wipe and then the colour into line with value_. It runs at the end of the
  // constructor and after each setValue.
  void update() {
    if (d_.useFilter) {
      setWipe(bar_, value_ / 100);
    } else {
      // The bar keeps at least 5% of its height so that an empty one can still be seen: with a
      // full height of 100, a value of 2 gives 5.
      const double full = ground_.getHeight(), height = std::max(value_, 5.0) / 100 * full;
      bar_.scaling(bar_.getWidth(), height);
      // Moves the centre down by half of what was cut, which keeps the lower edge still. With a
      // full height of 100 and a value of 40, the height is 40 and the shift 30, so the edge stays
      // at 30 + 20 = 50.
      bar_->y = ground_->y + (full - height) / 2;
    }
    bar_.setFillColor(d_.color.isGiven() ? d_.color
                                         : Paint(obj::getColorDurability(value_, d_.customMainColor)));
  }

  // A copy, because makeDurabilityBar clears size and colour in the caller's descriptor while
  // update() goes on reading the colour from here.
  WidgetDescriptor d_;
  double value_;
  Widget ground_, bar_;
};

// Two layers of equal size, of which the upper one is wiped from the side to show the share.
class ProgressPart final : public WidgetPart {
 public:
  ProgressPart(engine::Group& group, const WidgetDescriptor& d) {
    // Both layers share one size, and the call order is the drawing order: the ground first, the
    // wiped layer over it.
    const auto layer = [&](const Value& image, const Paint& paint) {
      return obj::create({.parent = engine::Ref<engine::Group>(&group),
                          .image = image,
                          .width = d.width.value(SWK * 0.01),
                          .height = d.height.value(SWK * 0.1),
                          .color = paint});
    };
    layer(d.imageBg, d.colorBg);
    over_ = layer(d.imageOver, d.colorOver);
    wipe(*over_->paint(), 1, 0, d.smoothness.value(0.01), d.progress.value());
  }
  // The number goes to the effect as it is, without division by 100: half a bar is 0.5 here and 50
  // in DurabilityPart.
  void setValue(Display&, const Value& value) override { setWipe(over_, value_ = value.number()); }
  Value getValue(Display&) override { return value_; }
  void setFillColor(Display&, const Paint& paint) override { over_.setFillColor(paint); }

 private:
  Widget over_;
  double value_ = 0;
};

class SliderPart final : public WidgetPart {
 public:
  explicit SliderPart(engine::Slider& slider) : slider_(&slider) {}
  void setValue(Display&, const Value& value) override { slider_->setValue(value.number()); }
  Value getValue(Display&) override { return slider_->value(); }

 private:
  engine::Slider* slider_;
};

}  // namespace

// The caller's colours are counted from 1 and go by step: a value of 15 is step 1 and reads
// colours[2]. A step that the list leaves out keeps its built-in colour.
engine::Colour obj::getColorDurability(double value, const Value& colours) {
  const int step = stepOf(durabilitySteps, value);
  return colours[step + 1] ? Paint(colours[step + 1]).colour() : durabilitySteps[step].colour;
}
engine::Colour obj::getColorDisease(double value) { return diseaseSteps[stepOf(diseaseSteps, value)].colour; }

Built makeDurabilityBar(WidgetDescriptor& d) {
  auto group = engine::make<engine::Group>();
  givePart<DurabilityPart>(*group, *group, d);
  // The part has already used these fields. Cleared, they are not there for whatever reads the
  // descriptor next.
  d.width = d.height = Number();
  d.color = Paint();
  return group;
}

Built makeProgressBar(WidgetDescriptor& d) {
  auto group = engine::make<engine::Group>();
  givePart<ProgressPart>(*group, *group, d);
  d.width = d.height = Number();
  return group;
}

Built makeSlider(WidgetDescriptor& d) {
  const double width = d.width.value(SWK * 0.3), height = d.height.value(SHK * 0.06);
  const engine::Ref<engine::Sheet> sheet =
      main::imageSheet->getPreloadResource(d.slider ? Key("slider") : Key("rest_slider"));
  // The catalogue gives no sheet while its file is still to be fetched or cannot be read; the
  // result is then empty and the descriptor stays as it was.
  if (!sheet) return {};
  engine::Slider::Look look{.sheet = sheet,
                            .frameWidth = height,
                            .frameHeight = height,
                            .handleWidth = height,
                            .handleHeight = height,
                            .width = width};
  if (d.restSlider) {
    look.left = look.middle = look.right = look.fill = 1;
    look.handle = 2;
    look.handleWidth = height * 0.25;
  }
  auto slider = engine::make<engine::Slider>(look);
  engine::Slider* raw = slider.get();
  // Set before onChange is assigned, so the starting value is not reported to the action.
  raw->setValue(d.value.value());
  // The strip of hours on which it lies is its track; only the handle is seen.
  if (d.restSlider)
    for (size_t at = 0; at + 1 < raw->children().size(); ++at) raw->children()[at]->alpha = 0;
  if (d.action)
    raw->onChange = [raw, action = d.action](int value, engine::Phase phase) {
      action({.widget = Widget(raw), .phase = phase, .value = static_cast<double>(value)});
    };
  givePart<SliderPart>(*slider, *slider);

  // A tap on the track moves the handle there; who needs the value reads it.
  const double track = width - height * (d.slider ? 1.5 : 2);
  // Inserted after the loop above, which would otherwise count it among the children and leave the
  // handle hidden. It is invisible but still receives taps.
  auto* field = raw->insert(engine::make<engine::Rectangle>(track, height));
  field->isVisible = false, field->isHitTestable = true;
  field->onTap = [raw, field, track](const engine::TapEvent& tap) {
    // Local x runs from the middle of the field, so half the track is added first. On a track of
    // 200, a tap at x = 50 gives (50 + 100) / 200 * 100 = 75; fractions are rounded up.
    raw->setValue(std::ceil((field->toLocal({tap.x, tap.y}).x + track / 2) / track * 100));
    // A tap reports itself with the phase "ended", like a finished drag, so an action that waits
    // for the end of a drag hears taps too.
    if (raw->onChange) raw->onChange(raw->value(), engine::Phase::ended);
    return true;
  };
  d.width = d.height = Number();
  d.action = Handler();
  return slider;
}

}  // namespace vastel
