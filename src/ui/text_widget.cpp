/*
 * Creates plain and embossed texts and fits them to their limits. Every change of content, limits
 * or font size ends in TextPart::fit(), which first rewraps a paragraph in a smaller font, then
 * scales down what is still too large, and finally puts the text back at its remembered edges. The
 * width given in the descriptor is the width at which lines wrap, not a size to stretch to. Other
 * parts pass a text on to their text children.
 */
#include <algorithm>

#include "engine/text_layout.h"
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
  // No x or y goes into the place, so a text without given edges stays centred where it is when it
  // is fitted again.
  explicit TextPart(const WidgetDescriptor& d)
      : place{{}, {}, d.left, d.right, d.top, d.bottom}, widthMax_(d.widthMax), heightMax_(d.heightMax) {}

  bool isText() const override { return true; }
  void setText(engine::Display& display, const Value& value) override {
    auto& text = static_cast<engine::Text&>(display);
    const std::string content = value.isNothing() ? std::string() : value.str();
    // The first call goes on even if the content is the same: the text was made with it, but has
    // not been fitted yet.
    if (isFitted_ && content == text.content()) return;
    text.setContent(content);
    fit(text);
  }
  std::string getText(engine::Display& display) override {
    return static_cast<engine::Text&>(display).content();
  }

  void setLimits(engine::Text& text, Number widthMax, Number heightMax) {
    widthMax_ = widthMax, heightMax_ = heightMax;
    fit(text);
  }
  // Shrinks what is larger than it may be; one without limits keeps whatever scale it has.
  void fit(engine::Text& text) {
    // Both directions get the smaller of the two scales, so letters keep their shape. A text 250
    // wide with a limit of 200 is scaled by 0.8; once it is short enough again, the scale returns
    // to 1. The edges are set last, because they depend on the scaled size.
    isFitted_ = true;
    if (text.style().wrapWidth > 0) rewrap(text);
    if (widthMax_.isGiven() || heightMax_.isGiven())
      text.xScale = text.yScale = std::min(share(widthMax_, text.width()), share(heightMax_, text.height()));
    Widget(&text).position(place);
  }

  Widget::Place place;
  Number fullSize;  // of its font, while it is written smaller

 private:
  // A paragraph that is too high, or has a word too long, is written a little smaller in the same width.
  void rewrap(engine::Text& text) {
    engine::Text::Style style = text.style();
    // Starts from the full size again, so that a shorter text set later grows back.
    const double full = fullSize.value(style.size);
    fullSize = {};
    // Each step takes off 7 percent. From size 20 that gives 18.6, 17.3, 16.1, 15.0 and 13.9,
    // where the loop ends because 13.9 is below 70 percent; fit() then scales away what is still
    // too high.
    for (style.size = full;; style.size *= 0.93) {
      if (style != text.style()) text.setStyle(style);
      if (style.size < 0.7 * full || (share(heightMax_, text.height()) == 1 && !engine::breaksInWord(text)))
        break;
      fullSize = full;
    }
  }
  static double share(const Number& limit, double size) {
    // A size within its limit gives 1, so that nothing is ever enlarged.
    return limit.isGiven() && size > limit.value() ? std::max(limit.value(), 0.0) / size : 1;
  }

  Number widthMax_, heightMax_;
  bool isFitted_ = false;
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

// Sets every direct child that is a text, while getText() below answers with the first of them.
void WidgetPart::setText(engine::Display&, const Value& text) {
  for (const Widget& child : places)
    if (child && partOf(*child.display()).isText()) child.setText(text);
}
std::string WidgetPart::getText(engine::Display&) {
  for (const Widget& child : places)
    if (child && partOf(*child.display()).isText()) return child.getText();
  return {};
}

Built makeText(WidgetDescriptor& d) {
  if (!d.color.isGiven()) d.color = "beige";
  // obj::create() recognises a text by this being text, so a number is turned into one here.
  if (!d.text.isText()) d.text = d.text.str();
  return makeAnyText(d, d.text);
}

Built makeEmbossedText(WidgetDescriptor& d) {
  auto text = makeAnyText(d, d.emText);
  text->setEmboss(reliefColour(d.emColor["highlight"]), reliefColour(d.emColor["shadow"]));
  // Makes obj::create() treat it as a text: it is then not scaled to its width, and gets fitted.
  d.text = d.emText;
  return text;
}

void Widget::setTextLimits(Number widthMax, Number heightMax) const {
  if (auto* part = partAs<TextPart>(*this)) part->setLimits(*as<engine::Text>(), widthMax, heightMax);
}
void Widget::setFontSize(double size) const {
  auto* text = as<engine::Text>();
  if (!text) return;
  engine::Text::Style style = text->style();
  style.size = size;
  text->setStyle(style);
  // The remembered full size must be forgotten before fitting, or rewrap() would start from the
  // old font size and undo the new one.
  if (auto* part = partAs<TextPart>(*this)) part->fullSize = {}, part->fit(*text);
}
int Widget::getLineCount() const {
  auto* text = as<engine::Text>();
  return text ? text->lineCount() : 0;
}
void Widget::setTextPlace(const Place& place) const {
  // Remembered as well as applied, so that later changes of the text keep to the new edges.
  if (auto* part = partAs<TextPart>(*this)) part->place = place;
  position(place);
}

}  // namespace vastel
