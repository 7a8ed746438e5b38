/*
 * Edits a text on screen: keys arrive in press(), written characters in type(), touches in
 * follow(). The text is UTF-8, and caret_ and anchor_ are byte offsets into it, with the selection
 * between them. What an input method composes stays apart in composed_ and is merely shown at the
 * caret, so whatever uses offsets or edits the text turns it into real text first, through
 * finish(). Edits end in replaceSelection(), then layOut() measures the lines and showCaret()
 * places marks, scroll and caret. At most one field has the focus.
 */
#include <SDL_clipboard.h>

#include <algorithm>
#include <cmath>

#include "engine/controls.h"
#include "engine/font.h"
#include "engine/foreign_text.h"
#include "engine/input.h"
#include "engine/input_method.h"
#include "engine/text_layout.h"

namespace engine {

namespace {

// A plain pointer that does not keep its field alive; the field's whenRemoved() handler clears it.
TextField* focused = nullptr;

constexpr double kBlinkTime = 500;
// An even number, so that after the last change, 20 times 500 ms or 10 seconds on, the caret is
// left visible.
constexpr int kBlinks = 20;  // then the caret stands, and no frame needs to be drawn until somebody types
constexpr int kLongestLine = 1000, kLongestBox = 10000;  // characters that one can type
constexpr Colour kSelectionColour{0.35, 0.6, 1, 0.5}, kHintColour{0.5, 0.5, 0.5, 1};

// Without a desktop the clipboard is the program's own.
std::string ownClipboard;

void copy(const std::string& text) {
  ownClipboard = text;
  SDL_SetClipboardText(text.c_str());
}
std::string paste() {
  std::string text;
  if (char* held = SDL_GetClipboardText()) {
    text = held;
    SDL_free(held);
  }
  return text.empty() ? ownClipboard : text;
}

// The caret never stands inside a letter.
size_t next(std::string_view text, size_t at) { return letterEnd(text, at); }
// Letters can only be measured forwards, so this walks from the start of the line up to `at` and
// returns where the last letter began. The search for that start skips the byte just before `at`,
// which may itself be the line end to step over: in "ab\ncd", 5 gives 4 and 3 gives 2.
size_t previous(std::string_view text, size_t at) {
  size_t begin = at > 1 ? text.rfind('\n', at - 2) + 1 : 0;
  for (size_t end = begin; end < at; end = letterEnd(text, end)) begin = end;
  return begin;
}
// Turns a count of characters into a byte offset: 2 characters of "né!" are 3 bytes. A count
// beyond the end gives the end, a negative one the beginning.
size_t offsetOf(std::string_view text, int characters) {
  size_t at = 0;
  for (; characters > 0 && at < text.size(); --characters) at += characterAt(text, at).length;
  return at;
}

// What a keyboard of that kind has keys for.
std::string typable(std::string_view text, Keyboard keyboard, bool isMultiline) {
  std::string result;
  for (const char c : text) {
    // Without the cast, bytes of non-ASCII letters would be negative where char is signed, and
    // would be dropped as control characters.
    if (static_cast<unsigned char>(c) < ' ' && !(isMultiline && c == '\n')) continue;
    // The minus passes as a digit wherever it stands; nothing here checks that the result is a
    // number.
    const bool isDigit = (c >= '0' && c <= '9') || c == '-';
    if (keyboard == Keyboard::number && !isDigit) continue;
    if (keyboard == Keyboard::decimal && !isDigit && c != '.' && c != ',') continue;
    if (keyboard == Keyboard::email && c == ' ') continue;
    result += c;
  }
  return result;
}

// What an input method still composes becomes text before anything else happens to the field.
void finish(TextField& field, const std::string& composed) {
  if (composed.empty()) return;
  // `composed` refers to the field's own composed_, which type() empties before it writes, so the
  // text has to be copied first.
  const std::string text = composed;
  endComposing(text);
  field.type(text);
}

// ---- Places in a line, in shares of the font size

double rightOf(const Letter& letter) { return letter.left + letter.advance; }
// The caret stands before its letter: to the right of one that is read from right to left.
double caretBefore(const Letter& letter) { return letter.isBackward ? rightOf(letter) : letter.left; }
double caretBehind(const std::vector<Letter>& letters) {
  if (letters.empty()) return 0;
  return letters.back().isBackward ? letters.back().left : rightOf(letters.back());
}
// What the letters from one byte to another cover.
std::pair<double, double> extentOf(const std::vector<Letter>& letters, size_t from, size_t to) {
  // Starts inside out, so that a range without letters is recognised and becomes an empty extent
  // at 0.
  std::pair<double, double> extent{HUGE_VAL, 0};
  for (const Letter& letter : letters)
    if (letter.begin >= from && letter.begin < to)
      extent = {std::min(extent.first, letter.left), std::max(extent.second, rightOf(letter))};
  return extent.first < extent.second ? extent : std::pair(0.0, 0.0);
}

}  // namespace

TextField::TextField(Options options)
    : Container(options.width, options.height),
      options_(std::move(options)),
      background_(make<Rectangle>(width(), height(), 6)),
      bar_(make<Rectangle>(2, options_.size)),
      inside_(make<Group>()),
      marks_(make<Group>()) {
  // The wrap width leaves out the margins that showCaret() keeps, a quarter of the font size on
  // either side: a field 200 wide with size 20 wraps at 190.
  const Text::Style style{.font = options_.font,
                          .size = options_.size,
                          .wrapWidth = options_.isMultiline ? width() - options_.size / 2 : 0};
  shown_ = make<Text>("", style);
  hint_ = make<Text>(options_.placeholder, style);
  background_->isVisible = options_.hasBackground;
  background_->strokeWidth = 1;
  background_->strokeColour = Colour{0.5, 0.5, 0.5, 1};
  hint_->fill.colour = kHintColour;
  insert(background_);
  insert(inside_);
  for (const Ref<Shape>& part : {Ref<Shape>(hint_), Ref<Shape>(shown_), Ref<Shape>(bar_)}) {
    if (part == shown_.get()) inside_->insert(marks_);
    inside_->insert(part);
    part->anchorX = 0;
    part->anchorY = 0;
  }
  setColour(options_.colour);
  layOut();
  onTouch = [this](const TouchEvent& event) { return follow(event); };
  onTap = [](const TapEvent&) { return true; };
  // Removal just forgets the focus: onFocusLost is not called and composed text is not written.
  whenRemoved([this] {
    if (focused == this) focused = nullptr;
  });
}

void TextField::setColour(Colour colour) {
  shown_->fill.colour = colour;
  bar_->fill.colour = colour;
}

void TextField::setSize(double width, double height) {
  Container::setSize(width, height);
  background_->setSize(width, height);
  if (options_.isMultiline) {
    Text::Style style = shown_->style();
    style.wrapWidth = width - options_.size / 2;
    shown_->setStyle(style);
  }
  layOut();
}

// Sets the text as it is, without the length limit, the keyboard's filter or a call of onEdit. An
// unfinished composition is discarded.
void TextField::setText(std::string_view text) {
  text_ = text;
  composed_.clear();
  caret_ = anchor_ = text_.size();
  layOut();
}

// ---- Where things stand

void TextField::layOut() {
  // Lines and starts are measured with the composed text in place, so they fit offsets into text_
  // only while nothing is composed.
  std::string shown = text_;
  shown.insert(caret_, composed_);
  shown_->setContent(shown);
  hint_->isVisible = shown.empty();
  TextMeasure measure = measureText(shown, shown_->style());
  lines_ = std::move(measure.lines);
  starts_ = std::move(measure.starts);
  lineHeight_ = measure.lineHeight;
  showCaret();
}

size_t TextField::lineOf(size_t at) const {
  return std::upper_bound(starts_.begin(), starts_.end(), at) - starts_.begin() - 1;
}

Point TextField::placeOf(size_t at) const {
  const size_t line = lineOf(at);
  const std::vector<Letter> letters = lettersOf(lines_[line], options_.font, false);
  // The search relies on letters sorted by their first byte, even where they are drawn from right
  // to left. An offset behind the last letter gets the place at the line's end.
  const auto letter = std::ranges::lower_bound(letters, at - starts_[line], {}, &Letter::begin);
  const double x = letter == letters.end() ? caretBehind(letters) : caretBefore(*letter);
  return {x * options_.size, static_cast<double>(line) * lineHeight_};
}

// Takes a point of the field, removes the scroll and picks the nearest caret place of the line
// there. Points above or below the text count for the first or last line.
size_t TextField::atPoint(Point local) const {
  const double x = (local.x - inside_->x) / options_.size, y = local.y - inside_->y;
  const double last = static_cast<double>(lines_.size()) - 1;
  const size_t line = static_cast<size_t>(std::clamp(std::floor(y / lineHeight_), 0.0, last));
  const std::vector<Letter> letters = lettersOf(lines_[line], options_.font, false);
  size_t nearest = lines_[line].size();
  double distance = std::abs(x - caretBehind(letters));
  for (const Letter& letter : letters)
    if (const double other = std::abs(x - caretBefore(letter)); other < distance)
      nearest = letter.begin, distance = other;
  return starts_[line] + nearest;
}

// Marks what is selected and scrolls until the caret is in sight.
void TextField::showCaret() {
  marks_->removeChildren();
  const size_t end = caret_ + composed_.size();
  // While something is composed, the mark covers it instead of the selection.
  const auto [from, to] = std::minmax({end, composed_.empty() ? anchor_ : caret_});
  for (size_t line = lineOf(from); from != to && line <= lineOf(to); ++line) {
    const size_t start = starts_[line];
    // The bounds are raised to the line's start before subtracting, as the offsets are unsigned. A
    // selection from 2 to 9 covers 0 to 3 of a line that starts at 6.
    const auto [left, right] = extentOf(lettersOf(lines_[line], options_.font, false),
                                        std::max(from, start) - start, std::max(to, start) - start);
    // At least 4 wide, so that a selected empty line can be seen.
    auto* mark = marks_->insert(make<Rectangle>(std::max((right - left) * options_.size, 4.0), lineHeight_));
    mark->anchorX = mark->anchorY = 0;
    mark->x = left * options_.size;
    mark->y = static_cast<double>(line) * lineHeight_;
    mark->fill.colour = kSelectionColour;
  }

  const Point caret = placeOf(end);
  const double margin = options_.size / 4, left = -width() / 2 + margin, top = -height() / 2 + margin;
  bar_->setSize(std::max(2.0, options_.size / 16), lineHeight_);
  bar_->x = caret.x;
  bar_->y = caret.y;
  // Moves the content no further than the caret needs. With edges -95 and 95, a caret 2 wide at
  // 300 and the content at -95, it goes to -207, which puts the caret at 93. The inner max keeps
  // clamp's limits in order when the caret is larger than the room, and the outer min keeps the
  // text's beginning from moving past the near edge.
  const auto scrolled = [](double now, double start, double end, double place, double size) {
    return std::min(start, std::clamp(now, start - place, std::max(end - place - size, start - place)));
  };
  inside_->x = scrolled(inside_->x, left, -left, caret.x, bar_->width());
  inside_->y =
      options_.isMultiline ? scrolled(inside_->y, top, -top, caret.y, lineHeight_) : -lineHeight_ / 2;

  bar_->isVisible = hasFocus() && isEditable;
  // Blinking starts over with each call, so the caret is visible right after typing or moving.
  blinking_.cancel();
  if (hasFocus())
    blinking_ = own(every(
        kBlinkTime, [this] { bar_->isVisible = !bar_->isVisible && isEditable; }, kBlinks));
}

// ---- Focus

void TextField::focus() {
  if (hasFocus() || isRemoved()) return;
  // dropFocus() calls the other field's handlers, which may let go of this field; the reference
  // keeps it in memory meanwhile.
  const Ref<TextField> self(this);
  dropFocus();
  focused = this;
  showCaret();
}
bool TextField::hasFocus() const { return focused == this; }

TextField* focusedField() { return focused; }

void dropFocus() {
  if (!focused) return;
  const Ref<TextField> field(focused);
  // Cleared first, so that a handler that calls dropFocus() again returns at once and showCaret()
  // below hides the caret. onFocusLost comes last, when the composed text is written and the
  // selection gone.
  focused = nullptr;
  finish(*field, field->composed_);
  field->anchor_ = field->caret_;
  field->showCaret();
  if (const auto call = field->onFocusLost) call();
}

// ---- Editing

void TextField::setCursor(int position) { select(position, position); }
// Counts in characters, while the members hold bytes. `from` may lie behind `to`: it becomes the
// fixed end, and the caret goes to `to`.
void TextField::select(int from, int to) {
  finish(*this, composed_);
  anchor_ = offsetOf(text_, from);
  caret_ = offsetOf(text_, to);
  showCaret();
}
int TextField::cursor() const { return textLength(std::string_view(text_).substr(0, caret_)); }
std::string TextField::selectedText() const {
  const auto [from, to] = std::minmax({caret_, anchor_});
  return text_.substr(from, to - from);
}

// `to` must be the beginning of a letter or the text's end, and composed text must be finished
// before. When selecting, the anchor stays and the selection grows or shrinks.
void TextField::moveCaret(size_t to, bool isSelecting) {
  caret_ = to;
  if (!isSelecting) anchor_ = to;
  showCaret();
}

// By word, it skips blanks first and then the word: in "one two", forwards from 3 leads to 7,
// backwards from 4 to 0. Backwards, the character judged is the one before the offset.
size_t TextField::step(size_t from, bool isForward, bool isWord) const {
  const auto one = [&](size_t at) { return isForward ? next(text_, at) : previous(text_, at); };
  const auto isBlank = [&](size_t at) {
    const size_t character = isForward ? at : previous(text_, at);
    return character < text_.size() && (text_[character] == ' ' || text_[character] == '\n');
  };
  if (!isWord) return one(from);
  const size_t end = isForward ? text_.size() : 0;
  while (from != end && isBlank(from)) from = one(from);
  while (from != end && !isBlank(from)) from = one(from);
  return from;
}

size_t TextField::stepLine(int lines) const {
  const Point place = placeOf(caret_);
  const double y = place.y + (lines + 0.5) * lineHeight_;
  if (y < 0) return 0;
  if (y > static_cast<double>(lines_.size()) * lineHeight_) return text_.size();
  return atPoint({place.x + inside_->x, y + inside_->y});
}

void TextField::replaceSelection(std::string_view text) {
  if (!isEditable) return;
  // onEdit may remove the field or replace its own handler, so the field is held and the handler
  // and text are passed as copies.
  const Ref<TextField> self(this);
  const auto [from, to] = std::minmax({caret_, anchor_});
  // Nothing changes here, as with backspace at the very beginning, so onEdit is not called.
  if (from == to && text.empty()) return;
  text_.replace(from, to - from, text);
  caret_ = anchor_ = from + text.size();
  layOut();
  if (const auto call = onEdit) call(std::string(text_));
}

void TextField::compose(std::string_view text) {
  // A field that can't be edited still accepts an empty text, so that a composition can be ended.
  if (text == composed_ || (!isEditable && !text.empty())) return;
  composed_ = cleanText(text);
  layOut();
}

Rect TextField::caretBounds() const { return bar_->screenBounds(); }

// Removes the composed text, then cuts what comes to what fits. If the filter leaves nothing, as
// with a letter in a number field, the selection is kept.
void TextField::type(std::string_view text) {
  compose({});
  const int longest = options_.isMultiline ? kLongestBox : kLongestLine;
  // The selection counts as free, since it will be replaced: 998 characters with 3 selected leave
  // room for 5 in a single line.
  const int room = std::max(longest - textLength(text_) + textLength(selectedText()), 0);
  const std::string typed =
      typable(cleanText(textPart(text, 1, longest)), options_.keyboard, options_.isMultiline);
  if (!typed.empty() && room > 0) replaceSelection(textPart(typed, 1, room));
}

// Returns whether the field claims the key. Plain characters are claimed but not written here, as
// they arrive through type().
bool TextField::press(std::string_view key, bool isShift, bool isControl) {
  // A key that acts on the text finds it written to the end.
  if (isControl || (textLength(key) > 1 && key != "space")) finish(*this, composed_);
  const auto move = [&](size_t to) {
    moveCaret(to, isShift);
    return true;
  };
  const auto erase = [&](bool isForward) {
    // With nothing selected, the letter or, with control, the word beside the caret is selected
    // first and then removed like a selection.
    if (caret_ == anchor_) anchor_ = step(caret_, isForward, isControl);
    replaceSelection({});
    return true;
  };
  // A plain left or right goes to the edge of the selection without a further step: from 2 to 5
  // selected, left gives 2 and right gives 5.
  const bool hasSelection = caret_ != anchor_ && !isShift && !isControl;
  if (key == "left") return move(hasSelection ? std::min(caret_, anchor_) : step(caret_, false, isControl));
  if (key == "right") return move(hasSelection ? std::max(caret_, anchor_) : step(caret_, true, isControl));
  if (key == "up") return move(stepLine(-1));
  if (key == "down") return move(stepLine(1));
  if (key == "home") return move(isControl ? 0 : starts_[lineOf(caret_)]);
  if (key == "end") {
    const size_t line = lineOf(caret_);
    return move(isControl ? text_.size() : starts_[line] + lines_[line].size());
  }
  if (key == "backspace") return erase(false);
  if (key == "delete") return erase(true);
  if (key == "escape") {
    dropFocus();
    return isLeftAlone;
  }
  if (key == "enter") {
    if (options_.isMultiline)
      type("\n");
    else if (const auto call = onSubmit)
      call(std::string(text_));
    return true;
  }
  if (isControl) {
    if (key == "a") select(0, textLength(text_));
    // Copies before x removes the selection; in a field that can't be edited, x therefore just
    // copies.
    if ((key == "c" || key == "x") && caret_ != anchor_) copy(selectedText());
    if (key == "x") replaceSelection({});
    if (key == "v") type(paste());
    // Claims one-byte keys held with control even if they did nothing here.
    return key.size() == 1;
  }
  // What the key writes comes as text.
  return textLength(key) == 1 || key == "space" || key == "tab";
}

bool TextField::follow(const TouchEvent& event) {
  // The composed text has to be written first, because atPoint() answers in offsets of what is
  // shown.
  finish(*this, composed_);
  const size_t at = atPoint(toLocal({event.x, event.y}));
  if (event.phase == Phase::began) {
    keepFinger(event.finger);
    // Focus comes before the caret is moved, as showCaret() shows and blinks it only in the
    // focused field. The first touch sets the anchor, and moving the finger extends the selection
    // from there.
    focus();
    moveCaret(at, false);
  } else if (event.phase == Phase::moved) {
    moveCaret(at, true);
  }
  return true;
}

}  // namespace engine
