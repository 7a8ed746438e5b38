/*
 * Walks the stage as it stands and gathers a line for each fault it finds among the visible texts.
 * Each visible group directly in a layer counts as a screen of its own: look goes down through it,
 * judges its texts one by one and lists what is drawn, in drawing order. Only when that list is
 * complete can findCover compare a text with what comes after it. The list holds bare pointers
 * into the stage, so nothing may be added or removed during the search.
 */
#include "fit.h"

#include <algorithm>
#include <cmath>

#include "engine/controls.h"
#include "engine/display.h"
#include "engine/text_layout.h"
#include "engine/window.h"

namespace vastel {

namespace {

using engine::Display;
using engine::Rect;
using engine::Text;

constexpr double kSmallest = 17;  // of 1080: eleven pixels in a window of 720
// How far an edge may stick out, in screen units. The comparisons are strict, so 5 over passes and
// 6 does not.
constexpr double kSlack = 6;

// The length on the screen of one local unit taken downwards. The hypotenuse keeps it right for a
// turned object; a stretch that is only sideways does not show in it.
double scaleOf(const Display& object) {
  const engine::Point from = object.toScreen({0, 0}), to = object.toScreen({0, 1});
  return std::hypot(to.x - from.x, to.y - from.y);
}

// Where its letters are: a wrapped text is seldom as wide as it may be.
Rect inkOf(const Text& text) {
  Text::Style plain = text.style();
  // The lines are broken already, so each is measured in one piece.
  plain.wrapWidth = 0;
  double widest = 0;
  for (const std::string& line : text.lines())
    widest = std::max(widest, engine::measureText(line, plain).width);
  Rect box = text.screenBounds();
  // Lines are measured in local units and the box in those of the screen. A box 300 wide with a
  // widest line of 100 at scale 2 has 100 to spare: centred letters start 50 further in and are
  // 200 wide. The height stays that of the box.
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
    // Children are drawn in their order, so what follows the text lies over it and cannot be its
    // plate.
    if (sibling.get() == &text) break;
    if (!sibling->isVisible || sibling->alpha < 0.5 || sibling->blend != engine::Blend::normal) continue;
    if (sibling->kind() == engine::Kind::text || sibling->kind() == engine::Kind::group) continue;
    const Rect box = sibling->screenBounds();
    // Below 150 wide it is always an icon, up to 260 only when nearly square or taller: 200 by 180
    // is one, as 200 < 216, but 200 by 100 may be a plate.
    const bool isIcon = box.width < 150 || (box.width < 260 && box.width < 1.2 * box.height);
    if (!isIcon && box.height > 20 && box.contains({ink.x + ink.width / 2, ink.y + ink.height / 2}))
      plate = sibling.get();
  }
  return plate;
}

// Gives the first fault only, or an empty string when there is none. A text inside a container may
// be scrolled out of view, so isClipped spares it the test against the screen but not the one
// against its plate. Up and down the slack grows with the letters: a size of 30 allows 10.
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

// What one screen shows, back to front.
struct Seen {
  const Display* object;
  // Cut to the window, so a width or height of zero or less means that nothing of it is in sight.
  Rect area;  // on the screen; of a text that of its letters
  std::string path;
};

std::string wordsOf(const Text& text) {
  std::string words = engine::textPart(text.content(), 1, 40);
  // Keeps each finding on one line.
  std::replace(words.begin(), words.end(), '\n', ' ');
  return "\"" + words + "\"";
}

// Rectangles that do not meet give a negative size: 0 to 10 and 20 to 30 give a width of -10.
// Callers need no separate test, as they compare with a positive least size.
Rect common(const Rect& a, const Rect& b) {
  const double x = std::max(a.x, b.x), y = std::max(a.y, b.y);
  return {x, y, std::min(a.x + a.width, b.x + b.width) - x, std::min(a.y + a.height, b.y + b.height) - y};
}

// Follows a point of the screen back to the pixel drawn there. Without a picture, or with an
// effect on the fill, the answer is no, so such an image hides nothing.
bool isOpaqueAt(const engine::Image& image, engine::Point point) {
  const engine::Ref<engine::Picture> picture =
      image.sheet() ? image.sheet()->picture() : image.fill.picture();
  if (!picture || image.fill.effect()) return false;
  const engine::PixelRect part = image.sheet()
                                     ? image.sheet()->frame(image.frame())
                                     : engine::PixelRect{0, 0, static_cast<double>(picture->width()),
                                                         static_cast<double>(picture->height())};
  const Rect own = image.localBounds();
  const engine::Point at = image.toLocal(point);
  // The share of the way across the image is carried over to its frame: halfway across a frame
  // that starts at 64 and is 32 wide is column 80.
  const auto column = static_cast<int>(part.x + (at.x - own.x) / own.width * part.width);
  const auto row = static_cast<int>(part.y + (at.y - own.y) / own.height * part.height);
  // Four bytes a pixel, the last of them alpha: row 2, column 5 of a picture 100 wide is byte 823.
  const size_t byte = (static_cast<size_t>(row) * picture->width() + column) * 4 + 3;
  const std::vector<uint8_t>& pixels = picture->pixels();
  // A negative row makes the byte index meaningless, so the ranges must be tested before the pixel
  // is read.
  return column >= 0 && row >= 0 && column < picture->width() && byte < pixels.size() && pixels[byte] > 160;
}

// The share of a text's letters that a picture hides.
double hiddenShare(const engine::Image& cover, const Rect& both, const Rect& ink) {
  // One sample in the middle of each square of 4 by 4 stands for its 16 units of area.
  constexpr double kStep = 4;
  double hidden = 0;
  for (double x = both.x + kStep / 2; x < both.x + both.width; x += kStep)
    for (double y = both.y + kStep / 2; y < both.y + both.height; y += kStep)
      hidden += isOpaqueAt(cover, {x, y}) ? kStep * kStep : 0;
  // Measured against all the letters, not just the overlap: 50 opaque samples over letters of 100
  // by 20 make 800 / 2000 = 0.4.
  return hidden / (ink.width * ink.height);
}

// What hides a part of a text. A sheet that lies over it is meant, and so is all that stands on that.
void findCover(const std::vector<Seen>& screen, size_t at, std::set<std::string>& found) {
  // The cast is unchecked; the caller passes only indices of texts.
  const auto& text = static_cast<const Text&>(*screen[at].object);
  const Rect& ink = screen[at].area;
  const double size = text.style().size * scaleOf(text);
  for (size_t over = at + 1; over < screen.size(); ++over) {
    const Rect both = common(screen[over].area, ink);
    // A mere touch is no cover. This also drops what does not meet at all.
    if (both.width < size / 4 || both.height < size / 4) continue;
    bool isHidden = false;
    std::string cover = screen[over].path;
    if (const auto* other = dynamic_cast<const Text*>(screen[over].object)) {
      const bool isItsOwn = text.content().find(other->content()) != std::string::npos;  // shadow or colour
      isHidden = !isItsOwn && both.height > size / 2;
    } else if (const auto* image = dynamic_cast<const engine::Image*>(screen[over].object)) {
      const double share = hiddenShare(*image, both, ink);
      // Hidden almost whole, the text counts as covered on purpose, and so does the rest of the
      // list above it.
      if (share > 0.9) return;
      // The hidden area must exceed a square of half the letter size: at size 24 that is 144, so
      // ten samples are needed.
      isHidden = share * ink.width * ink.height > size * size / 4;
      if (const engine::Ref<engine::Picture> picture = image->fill.picture()) cover += ", " + picture->file();
    } else {
      // Neither text nor image, so one of the rectangles that canCover let in: the search ends
      // here.
      return;
    }
    if (isHidden) found.insert(screen[at].path + ": " + wordsOf(text) + " lies under " + cover);
  }
}

// Of what scrolls, one button at least must be seen whole, if there are any.
void findCutButtons(const engine::Group& group, const Rect& window, int& whole, std::string& cut) {
  for (const auto& child : group.children()) {
    if (!child->isVisible) continue;
    const Rect box = child->screenBounds();
    // Only a push button more than twice as wide as high counts.
    const bool isButton = dynamic_cast<const engine::PushButton*>(child.get()) && box.width > 2 * box.height;
    // A button above the window is neither whole nor cut; only one that reaches below the lower
    // edge is noted, under the name of the group that holds it.
    if (isButton && holdsDown(window, box, kSlack))
      ++whole;
    else if (isButton && box.y + box.height > window.y + window.height)
      cut = group.name.empty() ? "without a name" : group.name;
    else if (const auto* inner = dynamic_cast<const engine::Group*>(child.get()))
      findCutButtons(*inner, window, whole, cut);
  }
}

void findButtons(const engine::ScrollView& page, const std::string& path, const Rect& window,
                 std::set<std::string>& found) {
  int whole = 0;
  std::string cut;
  findCutButtons(page, window, whole, cut);
  // A page without such buttons leaves cut empty and is not reported.
  if (!cut.empty() && whole == 0) found.insert(path + ": the button " + cut + " is out of sight");
}

// A picture or a sheet through which nothing shows.
bool canCover(const Display& object) {
  const auto* sheet = dynamic_cast<const engine::Rectangle*>(&object);
  // Both alphas count together: 0.9 on a sheet whose colour has 0.9 gives 0.81 and still covers.
  // The clear parts of an image are left to isOpaqueAt.
  const double alpha = object.alpha * (sheet ? sheet->fill.colour().alpha : 1);
  return alpha > 0.8 && object.blend == engine::Blend::normal && !object.mask() &&
         (sheet || object.kind() == engine::Kind::image);
}

// Goes depth first, so the list comes out back to front. The window narrows at each container on
// the way down, and once isClipped is set it holds for everything below.
void look(const engine::Group& group, const std::string& where, const Rect& window, bool isClipped,
          std::vector<Seen>& screen, std::set<std::string>& found) {
  for (const auto& child : group.children()) {
    // The map pans and zooms; what fades is on its way, and so is the banner of a round.
    if (!child->isVisible || child->alpha < 0.5 || child->name.starts_with("map") ||
        child->name == "groupGate")
      continue;
    // A child without a name is reported under the path of its parent.
    const std::string path = child->name.empty() ? where : where + "/" + child->name;
    if (const auto* inner = dynamic_cast<const engine::Group*>(child.get())) {
      const bool isWindow = child->kind() == engine::Kind::container;
      // Under a mask the window is empty, so what is inside neither covers nor is covered, though
      // faultOf still judges its texts.
      const Rect seen = child->mask() ? Rect() : isWindow ? common(window, child->screenBounds()) : window;
      look(*inner, path, seen, isClipped || isWindow, screen, found);
      if (const auto* page = dynamic_cast<const engine::ScrollView*>(inner))
        findButtons(*page, path, seen, found);
    } else if (canCover(*child)) {
      screen.push_back({child.get(), common(window, child->screenBounds()), path});
    }
    const auto* text = dynamic_cast<const Text*>(child.get());
    if (!text || text->content().find_first_not_of(" \n") == std::string::npos) continue;
    screen.push_back({text, common(window, inkOf(*text)), path});
    if (const std::string fault = faultOf(*text, isClipped); !fault.empty())
      found.insert(path + ": " + wordsOf(*text) + " " + fault);
  }
}

}  // namespace

std::set<std::string> findMisfits() {
  std::set<std::string> found;
  const Rect window{0, 0, engine::screenWidth(), engine::screenHeight()};
  for (const auto& layer : engine::stage().children()) {
    const auto* screens = dynamic_cast<const engine::Group*>(layer.get());
    if (!screens || !layer->isVisible || layer->name.starts_with("map")) continue;
    for (const auto& child : screens->children()) {
      // A fresh list for each screen, so texts are never compared with pictures of another one.
      std::vector<Seen> screen;
      const auto* group = dynamic_cast<const engine::Group*>(child.get());
      if (!group || !child->isVisible || child->alpha < 0.5) continue;
      look(*group, layer->name + "/" + child->name, window, false, screen, found);
      for (size_t at = 0; at < screen.size(); ++at)
        if (screen[at].object->kind() == engine::Kind::text) findCover(screen, at, found);
    }
  }
  return found;
}

}  // namespace vastel
