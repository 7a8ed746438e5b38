#pragma once

#include <functional>
#include <string>

#include "engine/display.h"

// Controls that a platform brings: a push button, a slider, a scroll view and text fields.
namespace engine {

// Two looks, one shown while the finger is on it. Takes taps and touches; what lies beneath gets none.
class PushButton final : public Group {
 public:
  // Either look may be any object; without a pressed one the normal one is tinted.
  explicit PushButton(Ref<Shape> normal, Ref<Shape> pressed = {});
  void setColours(Colour normal, Colour pressed);
  // Keeps the pressed look whatever the finger does; the button still works.
  void setPressed(bool isPressed);
  bool isPressed() const { return isLatched_; }
  bool isEnabled = true;                             // takes touches in any case, but reacts to none when not
  std::function<void(const TouchEvent&)> onRelease;  // ended inside; called in the next frame
  std::function<void(const TouchEvent&)> onPhase;    // every phase, in the next frame

 private:
  bool follow(const TouchEvent& event);
  void show();
  Ref<Shape> normal_, pressed_;
  Colour colour_, pressedColour_{0.7, 0.7, 0.7, 1};
  bool isTouched_ = false, isLatched_ = false;
};

// A track with a handle that is dragged from 0 to 100.
class Slider final : public Group {
 public:
  struct Look {
    Ref<Sheet> sheet;  // frames: left end, middle, right end, fill, handle
    int left = 1, middle = 2, right = 3, fill = 4, handle = 5;
    double frameWidth = 36, frameHeight = 64, handleWidth = 64, handleHeight = 64;
    double width = 400;
  };
  explicit Slider(Look look);
  int value() const { return value_; }
  void setValue(double value);  // moves the handle without telling the listener
  std::function<void(int value, Phase phase)> onChange;

 private:
  bool follow(const TouchEvent& event);
  double trackWidth() const { return look_.width - 2 * look_.frameWidth; }
  Look look_;
  Ref<Image> fill_, handle_;
  int value_ = 0;
  double grip_ = 0;  // from the finger to the middle of the handle
};

// A window onto content larger than itself, dragged, thrown and wheeled. Children hang in content(), whose
// origin is the top left corner of the window; fixed ones are inserted into the view itself. A finger that
// drags along the view is taken from the buttons in it; touches go no further down, taps do.
class ScrollView final : public Container {
 public:
  ScrollView(double width, double height);
  Group& content() { return *content_; }
  bool isHorizontal = false, isVertical = true;
  bool isLocked = false;   // neither finger nor wheel moves it
  double friction = 0.9;   // what is left of its speed after each frame, once thrown
  bool isBouncing = true;  // may be pulled beyond its ends

  Point position() const;  // 0, 0 at the top left end, negative beyond
  void setPosition(Point position, double time = 0);
  // As large as its children until told otherwise.
  void setContentSize(double width, double height);
  double contentWidth() const;
  double contentHeight() const;
  void setSize(double width, double height) override;
  void stop();
  std::function<void(const TouchEvent&)> onScroll;  // every phase of a touch on the view
  std::function<void()> onMove;                     // after every change of the position

  // For the input: whether the view glides so fast that a finger can only mean to stop it, whether it would
  // follow a finger that went that way, and that it now does.
  bool isGliding() const;
  bool takesDrag(Point way) const;
  void grab(const TouchEvent& event);
  bool takesWheel() const;
  void turnWheel(double steps);

 private:
  bool follow(const TouchEvent& event);
  void coast();
  void moveTo(Point position);
  Point limit(Point position) const;  // the nearest place within the ends
  Ref<Group> content_;
  double contentWidth_ = 0, contentHeight_ = 0;
  int finger_ = -1;
  Point last_;  // place of the finger on the screen
  struct Sample {
    double time;
    Point position;
  };
  Sample older_{}, newer_{};  // where the view was a moment ago: tells how fast it is thrown
  Point speed_;               // in a frame
  Timer coasting_;
};

enum class Keyboard : uint8_t { text, number, decimal, email };

// A field in which the player types: one line, or a box of many. It knows the mouse, selections and the
// clipboard. A touch on it gives it the focus, one elsewhere takes the focus away.
class TextField final : public Container {
 public:
  struct Options {
    double width = 300, height = 60, size = 32;
    bool isMultiline = false;
    Keyboard keyboard = Keyboard::text;
    std::string placeholder;
    Colour colour{0, 0, 0, 1};
    bool hasBackground = true;
    std::string font;
  };
  explicit TextField(Options options);

  const std::string& text() const { return text_; }
  void setText(std::string_view text);  // tells no listener
  void setColour(Colour colour);
  bool isEditable = true;  // else the text can only be selected and copied
  // Counted in characters, 0 before the first; beyond the end means the end.
  void setCursor(int position);
  void select(int from, int to);
  int cursor() const;
  std::string selectedText() const;
  void focus();
  bool hasFocus() const;
  bool isLeftAlone = true;  // by escape; else that goes on to whoever closes what the field stands on
  std::function<void(const std::string& text)> onEdit;    // after every edit by the player
  std::function<void(const std::string& text)> onSubmit;  // enter, in a field of one line
  std::function<void()> onFocusLost;

  void setSize(double width, double height) override;
  // For the input: what the player types, and keys; false for those that a field has no use for.
  void type(std::string_view text);
  void compose(std::string_view text);  // letters that are not finished yet, shown at the caret
  bool press(std::string_view key, bool isShift = false, bool isControl = false);
  Rect caretBounds() const;  // on the screen

 private:
  friend void dropFocus();
  bool follow(const TouchEvent& event);
  void replaceSelection(std::string_view text);
  void moveCaret(size_t to, bool isSelecting);
  size_t step(size_t from, bool isForward, bool isWord) const;
  size_t stepLine(int lines) const;
  size_t lineOf(size_t at) const;
  Point placeOf(size_t at) const;
  size_t atPoint(Point local) const;
  void layOut();
  void showCaret();

  Options options_;
  std::string text_, composed_;
  size_t caret_ = 0, anchor_ = 0;  // bytes; what lies between them is selected
  std::vector<std::string> lines_;
  std::vector<size_t> starts_;
  double lineHeight_ = 0;
  Ref<Rectangle> background_, bar_;
  Ref<Group> inside_, marks_;
  Ref<Text> shown_, hint_;
  Timer blinking_;
};

// Takes the focus away from whichever field has it.
void dropFocus();
TextField* focusedField();

}  // namespace engine
