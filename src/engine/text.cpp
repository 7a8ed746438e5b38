/*
 * Keeps a text's lines and size in step with its content and style. Each real change measures the
 * text again through layOut(), which also raises the version; setting an equal value costs
 * nothing.
 */
#include "engine/text_layout.h"

namespace engine {

Text::Text(std::string_view content, Style style) : Shape(0, 0), content_(content), style_(std::move(style)) {
  layOut();
}

// Finds the lines in the content one after another and looks at the letters on both sides of each
// break: "window" split after "win" has n and d there, so the answer is true. Bytes 0xc3 to 0xd1
// begin accented Latin, Greek and Cyrillic letters in UTF-8.
bool breaksInWord(const Text& text) {
  const std::string& all = text.content();
  const auto isLetter = [](unsigned char first) {
    return std::isalpha(first) || (first >= 0xc3 && first <= 0xd1);
  };
  size_t end = 0;
  for (const std::string& line : text.lines()) {
    if ((end = all.find(line, end)) == std::string::npos) break;
    end += line.size();
    if (line.empty() || end == all.size()) continue;
    size_t last = end - 1;
    while (last > 0 && (all[last] & 0xc0) == 0x80) --last;
    if (isLetter(all[last]) && isLetter(all[end])) return true;
  }
  return false;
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

// Scales the measured text without wrapping it anew; a measure of zero leaves its scale alone.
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
