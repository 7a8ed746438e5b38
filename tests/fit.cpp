#include "fit.h"

#include <algorithm>
#include <cmath>

#include "engine/display.h"
#include "engine/text_layout.h"
#include "engine/window.h"

namespace vastel {

namespace {

using engine::Display;
using engine::Rect;
using engine::Text;

constexpr double kSmallest = 17;  // of 1080: eleven pixels in a window of 720
constexpr double kSlack = 6;

double scaleOf(const Display& object) {
  const engine::Point from = object.toScreen({0, 0}), to = object.toScreen({0, 1});
  return std::hypot(to.x - from.x, to.y - from.y);
}

// Where its letters are: a wrapped text is seldom as wide as it may be.
Rect inkOf(const Text& text) {
  Text::Style plain = text.style();
  plain.wrapWidth = 0;
  double widest = 0;
  for (const std::string& line : text.lines())
    widest = std::max(widest, engine::measureText(line, plain).width);
  Rect box = text.screenBounds();
  const double spare = std::max(0.0, box.width - widest * scaleOf(text));
  box.x += text.style().align == engine::Align::left    ? 0
           : text.style().align == engine::Align::right ? spare
                                                        : spare / 2;
  box.width -= spare;
  return box;
}

bool holdsAcross(const Rect& outer, const Rect& inner) {
  return inner.x > outer.x - kSlack && inner.x + inner.width < outer.x + outer.width + kSlack;
}
bool holdsDown(const Rect& outer, const Rect& inner, double slack) {
  return inner.y > outer.y - slack && inner.y + inner.height < outer.y + outer.height + slack;
}

// The last picture that was drawn beneath the middle of a text in its group, and is no icon.
const Display* plateOf(const Text& text, const Rect& ink) {
  const Display* plate = nullptr;
  for (const auto& sibling : text.parent()->children()) {
    if (sibling.get() == &text) break;
    if (!sibling->isVisible || sibling->alpha < 0.5 || sibling->blend != engine::Blend::normal) continue;
    if (sibling->kind() == engine::Kind::text || sibling->kind() == engine::Kind::group) continue;
    const Rect box = sibling->screenBounds();
    const bool isIcon = box.width < 150 || (box.width < 260 && box.width < 1.2 * box.height);
    if (!isIcon && box.height > 20 && box.contains({ink.x + ink.width / 2, ink.y + ink.height / 2}))
      plate = sibling.get();
  }
  return plate;
}

std::string faultOf(const Text& text, bool isClipped) {
  const Rect ink = inkOf(text), screen{0, 0, engine::screenWidth(), engine::screenHeight()};
  const double size = text.style().size * scaleOf(text);
  if (size < kSmallest) return "is too small";
  if (breaksInWord(text)) return "breaks inside a word";
  if (!isClipped && !(holdsAcross(screen, ink) && holdsDown(screen, ink, size / 3)))
    return "leaves the screen";
  const Display* plate = plateOf(text, ink);
  if (plate && !(holdsAcross(plate->screenBounds(), ink) && holdsDown(plate->screenBounds(), ink, size / 3)))
    return "leaves its plate";
  return {};
}

void look(const engine::Group& group, const std::string& where, bool isClipped,
          std::set<std::string>& found) {
  for (const auto& child : group.children()) {
    // The map pans and zooms; what fades is on its way, and so is the banner of a round.
    if (!child->isVisible || child->alpha < 0.5 || child->name.starts_with("map") ||
        child->name == "groupGate")
      continue;
    const std::string path = child->name.empty() ? where : where + "/" + child->name;
    if (const auto* inner = dynamic_cast<const engine::Group*>(child.get()))
      look(*inner, path, isClipped || child->kind() == engine::Kind::container, found);
    const auto* text = dynamic_cast<const Text*>(child.get());
    if (!text || text->content().find_first_not_of(" \n") == std::string::npos) continue;
    if (const std::string fault = faultOf(*text, isClipped); !fault.empty()) {
      std::string words = engine::textPart(text->content(), 1, 40);
      std::replace(words.begin(), words.end(), '\n', ' ');
      found.insert(path + ": \"" + words + "\" " + fault);
    }
  }
}

}  // namespace

std::set<std::string> findMisfits() {
  std::set<std::string> found;
  look(engine::stage(), {}, false, found);
  return found;
}

}  // namespace vastel
