#include "engine/text_layout.h"

namespace engine {

Text::Text(std::string_view content, Style style) : Shape(0, 0), content_(content), style_(std::move(style)) {
  layOut();
}

void Text::layOut() {
  TextMeasure measure = measureText(content_, style_);
  lines_ = std::move(measure.lines);
  width_ = measure.width;
  height_ = measure.height;
  ++version_;
  changeSize();
}

void Text::setContent(std::string_view content) {
  if (content == content_) return;
  content_ = content;
  layOut();
}

void Text::setStyle(Style style) {
  if (style == style_) return;
  style_ = std::move(style);
  layOut();
}

void Text::setSize(double width, double height) {
  if (width_ > 0) xScale = width / width_;
  if (height_ > 0) yScale = height / height_;
}

void Text::setEmboss(Colour highlight, Colour shadow) {
  emboss_ = {highlight, shadow};
  isEmbossed_ = true;
  ++version_;
  ++revision;
}

}  // namespace engine
