#include "ui/catalogue.h"
#include "ui/part.h"

// Texts shrink to the size they may have and keep the edge they were placed by.
namespace vastel {

namespace {

constexpr double kFontShare = 0.03;  // of the screen's height, when a text names no size

engine::Align alignOf(const Value& name) {
  return name == Value("left")    ? engine::Align::left
         : name == Value("right") ? engine::Align::right
                                  : engine::Align::centre;
}

class TextPart final : public WidgetPart {
 public:
  explicit TextPart(const WidgetDescriptor& d)
      : widthMax(d.widthMax), heightMax(d.heightMax), place{{}, {}, d.left, d.right, d.top, d.bottom} {}

  void setText(engine::Display& display, const Value& value) override {
    auto& text = static_cast<engine::Text&>(display);
    text.setContent(value.isNothing() ? "" : value.str());
    const Number byWidth = factor(widthMax, text.width()), byHeight = factor(heightMax, text.height());
    const Number scale = byHeight.isGiven() ? byHeight : byWidth;
    if (scale.isGiven()) text.xScale = scale.value(), text.yScale = scale.value();
    Widget(&display).position(place);
  }
  std::string getText(engine::Display& display) override {
    return static_cast<engine::Text&>(display).content();
  }

  Number widthMax, heightMax;
  Widget::Place place;

 private:
  static Number factor(const Number& limit, double size) {
    if (!limit.isGiven() || size <= 0) return {};
    return size > limit.value() ? limit.value() / size : 1;
  }
};

engine::Colour reliefColour(const Value& value) {
  if (!value) return {0, 0, 0, 1};
  if (value.has("r")) return {value["r"].number(), value["g"].number(), value["b"].number(), 1};
  return Paint(value).colour();
}

engine::Ref<engine::Text> makeAnyText(WidgetDescriptor& d, const Value& content) {
  auto text = engine::make<engine::Text>(
      content.str(), engine::Text::Style{.font = d.font.str() == "nil" ? "" : d.font.str(),
                                         .size = d.fontSize.value(SHK * kFontShare),
                                         .wrapWidth = d.width.value(),
                                         .align = alignOf(d.align)});
  givePart<TextPart>(*text, d);
  return text;
}

}  // namespace

void WidgetPart::setText(engine::Display&, const Value& text) {
  for (const Widget& child : places)
    if (partAs<TextPart>(child)) child.setText(text);
}
std::string WidgetPart::getText(engine::Display&) {
  for (const Widget& child : places)
    if (partAs<TextPart>(child)) return child.getText();
  return {};
}

Built makeText(WidgetDescriptor& d) {
  if (!d.color.isGiven()) d.color = "beige";
  return makeAnyText(d, d.text);
}

Built makeEmbossedText(WidgetDescriptor& d) {
  auto text = makeAnyText(d, d.emText);
  text->setEmboss(reliefColour(d.emColor["highlight"]), reliefColour(d.emColor["shadow"]));
  d.text = d.emText;
  return text;
}

void Widget::setTextLimits(Number widthMax, Number heightMax) const {
  if (auto* part = partAs<TextPart>(*this)) part->widthMax = widthMax, part->heightMax = heightMax;
}
void Widget::setFontSize(double size) const {
  auto* text = as<engine::Text>();
  if (!text) return;
  engine::Text::Style style = text->style();
  style.size = size;
  text->setStyle(style);
}
void Widget::setTextPlace(const Place& place) const {
  if (auto* part = partAs<TextPart>(*this)) part->place = place;
  position(place);
}

}  // namespace vastel
