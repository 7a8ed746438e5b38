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
  PushButton(Ref<Shape> normal, Ref<Shape> pressed = {});
  Colour defaultColour, pressedColour{0.7, 0.7, 0.7, 1};
  std::function<void(const TouchEvent&)> onRelease;  // ended inside; called in the next frame
  std::function<void(const TouchEvent&)> onPhase;    // every phase
  bool isEnabled = true;

 private:
  void show(bool isPressed);
  Ref<Shape> normal_, pressed_;
};

// A track with a handle, from 0 to 100.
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
  void place();
  void follow(const TouchEvent& event);
  Look look_;
  Ref<Image> middle_, fill_, handle_;
  int value_ = 0;
};

// A window onto content larger than itself, dragged, thrown and wheeled. Children hang in content(), whose
// origin is the top left corner of the window; fixed ones are inserted into the view itself.
class ScrollView final : public Container {
 public:
  ScrollView(double width, double height);
  Group& content() { return *content_; }
  bool isHorizontal = false, isVertical = true;
  bool isLocked = false;   // neither finger nor wheel moves it
  double friction = 0.9;   // of a thrown view, per frame
  bool isBouncing = true;  // may be pulled beyond its ends

  Point position() const;  // 0, 0 at the top left end, negative beyond
  void setPosition(Point position, double time = 0);
  void setContentSize(double width, double height);
  double contentWidth() const { return contentWidth_; }
  double contentHeight() const { return contentHeight_; }
  void stop();
  std::function<void(const TouchEvent&)> onScroll;

 private:
  bool follow(const TouchEvent& event);
  void coast();
  Point clamp(Point position) const;
  Ref<Group> content_;
  double contentWidth_ = 0, contentHeight_ = 0;
  Point speed_, last_;
  Timer coasting_;
};

enum class Keyboard : uint8_t { text, number, decimal, email };

// A field of the platform in which the player types: one line, or a box of many.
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
  void setText(std::string_view text);
  bool isEditable = true;
  void setCursor(int position);  // counted in characters
  void focus();
  bool hasFocus() const;
  std::function<void(const std::string& text)> onEdit;
  std::function<void(const std::string& text)> onSubmit;
  std::function<void()> onFocusLost;

  void type(std::string_view text);
  bool press(std::string_view key, bool isShift = false, bool isControl = false);

 private:
  void show();
  Options options_;
  std::string text_;
  int cursor_ = 0, selectedFrom_ = 0;
  Ref<Text> shown_, hint_;
  Ref<Rectangle> caret_, selection_;
};

// Takes the focus away from whichever field has it.
void dropFocus();
TextField* focusedField();

}  // namespace engine
