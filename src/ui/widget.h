#pragma once

#include <cmath>
#include <functional>
#include <string>
#include <vector>

#include "base/metrics.h"
#include "base/value.h"
#include "engine/controls.h"
#include "engine/display.h"
#include "ui/paint.h"

// Everything on a screen is a widget: made from one declarative record by obj::create, kept by its group,
// found there by id.
namespace vastel {

class Widget;

// Whether a function can be called with the first few of some arguments, or with none.
template <class Function, class... Arguments>
inline constexpr bool takesSome = std::invocable<Function&> || std::invocable<Function&, Arguments...>;
template <class Function, class First, class Second>
inline constexpr bool takesSome<Function, First, Second> =
    std::invocable<Function&> || std::invocable<Function&, First> || std::invocable<Function&, First, Second>;

// A function that a screen gives to a widget; small, shared, and none by default. One that has no use for the
// later arguments, or for any, leaves them out: [] { main::interface->close("area"); }
template <class... Arguments>
class HandlerOf {
 public:
  HandlerOf() = default;
  template <class Function>
  requires takesSome<Function, Arguments...> HandlerOf(Function function)
      : held_(engine::make<Held>([function = std::move(function)](Arguments... arguments) mutable {
          callWithSome(function, arguments...);
        })) {}
  explicit operator bool() const { return static_cast<bool>(held_); }
  void operator()(Arguments... arguments) const {
    if (engine::Ref<Held> kept = held_) kept->run(arguments...);
  }

 private:
  template <class Function, class First, class... Rest>
  static void callWithSome(Function& function, First&& first, Rest&&... rest) {
    if constexpr (std::invocable<Function&, First, Rest...>)
      function(first, rest...);
    else if constexpr (std::invocable<Function&, First>)
      function(first);
    else
      function();
  }
  struct Held final : engine::Shared {
    explicit Held(std::function<void(Arguments...)> run) : run(std::move(run)) {}
    std::function<void(Arguments...)> run;
  };
  engine::Ref<Held> held_;
};
struct Event;
using Handler = HandlerOf<const Event&>;

// A number that may be missing; 0 is given.
class Number {
 public:
  constexpr Number() = default;
  template <class T>
  requires std::is_arithmetic_v<T>
  constexpr Number(T value) : value_(static_cast<double>(value)) {}
  Number(const Value& value) : value_(value.isNumber() ? value.number() : NAN) {}
  constexpr bool isGiven() const { return value_ == value_; }
  constexpr double value(double fallback = 0) const { return isGiven() ? value_ : fallback; }

 private:
  double value_ = NAN;
};

// Yes, no, or left to the default.
enum class Choice : uint8_t { open, yes, no };

// Two colours that run into each other: {"beige", {0, 0, 0, 0}, engine::Direction::up}.
struct Gradient {
  Paint from, to;
  engine::Direction direction = engine::Direction::down;
};

struct WidgetDescriptor;
using WidgetList = std::vector<WidgetDescriptor>;

// A widget as a screen writes it, fields in this order. The first field of the group "kind" that is given
// decides what is made; sizes and places are in logical units, measured from the parent's origin to the
// widget's centre. Templates, definitions and calls meet field by field: what one leaves out comes from the
// next.
struct WidgetDescriptor {
  Key id;  // finds the widget in its screen or button
  engine::Ref<engine::Group> parent;
  Key parentId;  // a child of the parent that takes the widget instead, such as a scroll view

  // Kind
  Value sprite;  // file of a sheet that plays: with frameWidth, frameHeight, frameCount, time
  bool group = false;
  bool container = false;
  WidgetList snapshotObjects;
  Value button;          // id of a registered button
  WidgetList buttonObj;  // what goes before the button's own children, by id
  Value text;
  Value nativeText, nativeBox, inputText, inputBox;
  Value comboBox;  // list of entries: {text, value} or a plain value
  Value checkBox;  // true or false, or a record of options
  bool durabilityBar = false;
  Value emText;  // embossed
  bool scroll = false;
  Number metalBorderType;
  Value defaultFile, overFile;  // pictures of an image button, normal and pressed
  Value sheetId;
  engine::Ref<engine::Sheet> sheet;
  Number frame;
  bool slider = false, restSlider = false, progressBar = false;
  Value image, imageDefault;
  Value baseDir;  // "caches" when a path given as image lies there
  Number radius;
  Number width, height, rectRadius;

  // Place
  Number x, y, left, right, top, bottom;
  Number anchorX, anchorY, rotation;
  bool flipX = false, flipY = false;
  Choice anchorChildren = Choice::open;

  // Look
  Paint color, overColor, defaultColor, bgColor;
  Number alpha;
  Choice isVisible = Choice::open;
  Value blendMode;  // "add", "multiply", "screen"
  Number strokeWidth;
  Paint strokeColor;
  Value texture;
  bool simpleTexture = false;
  Value composite;     // two picture or texture ids
  Value filter;        // effect id
  Value filterValues;  // {parameter = number}
  Number borderX, borderY, duplicate;
  Gradient gradient;

  // Text
  Value font;
  Number fontSize;
  Value align;  // "left", "center", "right"
  Number widthMax, heightMax;
  Value emColor;    // {highlight, shadow}
  Value inputType;  // "number", "decimal", "email"
  Value placeholder;
  Number maxChar;
  bool hasBackground = false;

  // Bars, lists and scroll views
  Number value;
  Value imageBg, imageOver;
  Paint colorBg, colorOver;
  Number smoothness, progress;
  bool notImage = false, useFilter = false;
  Value customMainColor;
  Number row, spaceY, friction;
  Value border;  // {left, right, top, bottom}
  bool verticalScroll = false, horizontalScroll = false;
  Choice hideBackground = Choice::open, isBounceEnabled = Choice::open;
  Paint backgroundColor;
  Value arrow;
  Number maxRows, drawLimit;
  bool isSearch = false;
  Number contWidth, contHeight, numColumn, numRow;
  bool isUnderTopObj = false;
  Number frameWidth, frameHeight, frameCount, time, loopCount;

  // Touch
  bool tap = false;    // takes over the handlers of its button or screen
  bool touch = false;  // acts at the end of a touch instead of on a tap
  bool holdTouch = false;
  Handler action, actionDouble, holdAction, holdActionStart, holdActionRelease, event;
  Value soundId;
  bool block = false, blockTap = false;
  bool isHitTestable = false;
  Handler editing, submitted, onLostFocus, onSelect, onCheck, listener;

  bool notDraw = false;  // left out when the screen or button is built
  Value data;            // whatever the screen keeps with the widget

  // Takes every field that is left out here from the other.
  void fill(const WidgetDescriptor& other);
  ~WidgetDescriptor();
};
void append(WidgetList& widgets, const WidgetList& more);

// A built widget: a handle to its display object with the operations that screens use. Copies are the same
// widget; once the object is removed the handle is false and all operations do nothing.
class Widget {
 public:
  Widget() = default;
  Widget(engine::Display* display) : display_(display) {}
  template <class T>
  Widget(const engine::Ref<T>& display) : display_(display) {}

  explicit operator bool() const { return display_ && !display_->isRemoved(); }
  // Never null: what is done to a widget that isn't there changes nothing that anybody sees.
  engine::Display* operator->() const { return display_ ? display_.get() : nowhere(); }
  engine::Display* display() const { return display_.get(); }
  template <class T>
  T* as() const {
    return dynamic_cast<T*>(display_.get());
  }
  bool operator==(const Widget& other) const { return display_ == other.display_; }

  operator engine::Ref<engine::Group>() const;  // none when it is no group
  // For parameters of screens, such as the `target` of a pop-up, and back again.
  explicit Widget(const Value& value);
  Value asValue() const;

  // The child that was made with that id, or that its screen or button built at that position. One that was
  // never made is an error in the log; who asks for what may be missing calls `find`.
  Widget operator[](Key idOrPosition) const;
  Widget find(Key idOrPosition) const;
  Widget parent() const;
  Key id() const;

  // Shown size and edges, scale included; edges assume the centre anchor.
  double getWidth() const;
  double getHeight() const;
  double getLeft() const;
  double getRight() const;
  double getTop() const;
  double getBottom() const;
  void setWidth(double width) const;
  void setHeight(double height) const;
  // Where to put a widget: its centre, or an edge that goes before it. What is left out stays as it is.
  struct Place {
    Number x, y, left, right, top, bottom;
  };
  void position(const Place& place) const;
  void scaling(Number width, Number height = {}) const;

  // Text widgets, fields, inputs and all texts of a button; a text is shrunk to widthMax and heightMax.
  void setText(const Value& text) const;
  std::string getText() const;
  void setTextLimits(Number widthMax, Number heightMax = {}) const;
  void setFontSize(double size) const;
  int getLineCount() const;
  void setTextPlace(const Place& place) const;  // the edges that a text keeps when it changes
  // Bars, sliders, boxes: a number from 0 to 100 (0 to 1 for a progress bar), a state, an entry's value.
  void setValue(const Value& value) const;
  Value getValue() const;
  void startEditing() const;  // of a drawn input
  void setFillColor(const Paint& paint) const;
  void setImage(const Value& idOrFile) const;
  // The effect that its picture or text is drawn through, and one of its parameters; nothing clears it.
  void setFilter(const Value& effectId, const Value& values = {}) const;
  void setFilterValue(std::string_view name, double value, int index = 0) const;
  void setPress(bool isPressed) const;
  bool getPress() const;

  // What a screen remembers on the widget under a name.
  Value operator()(Key field) const;
  void remember(Key field, const Value& value) const;
  void remove() const;

 private:
  static engine::Display* nowhere();
  engine::Ref<engine::Display> display_;
};

// What a handler of a widget is told.
struct Event {
  Widget widget;  // the one that was tapped
  Widget button() const { return widget.parent(); }
  engine::Phase phase = engine::Phase::ended;
  double x = 0, y = 0;  // on the screen
  Value text;           // of a field that was edited
  double value = 0;     // of a slider
};

namespace obj {
// Makes a widget of any kind and puts it into its parent. Always answers one: at worst a small square.
Widget create(const WidgetDescriptor& descriptor);
// Where a widget lies on the screen.
engine::Point getObjXY(const Widget& widget);
// Where to put a pop-up beside the widget that was tapped, from the screen's centre.
engine::Point getObjTargetXY(const Widget& popup, const Widget& target);

void addLeatherBorder(const Widget& rectangle);
void addLeatherBorderNoFilter(const Widget& rectangle, engine::Group* parent = nullptr);
engine::Colour getColorDurability(double value, const Value& colours = {});
engine::Colour getColorDisease(double value);
}  // namespace obj

// What only a scroll view can do. Its rows lie below one another in the order in which they were added, or in
// a grid.
class ScrollWidget : public Widget {
 public:
  explicit ScrollWidget(const Widget& widget) : Widget(widget) {}
  void add(const Widget& row, int position = 0) const;  // from 1; at the end when left out
  void setPos(int from, int to) const;
  int getPos(const Widget& row) const;
  void update() const;  // lays out at once what else waits for the next frame
  void clear() const;
  std::vector<Widget> rows() const;

  // Shows a list: makes the rows that are missing, updates all, removes the surplus and brings them into the
  // order of the entries. An entry is known by its `id`, one without by its text or position.
  using MakeRow = std::function<Widget(const Value& entry)>;
  using UpdateRow = std::function<void(const Widget& row, const Value& entry)>;
  void show(const std::vector<Value>& entries, const MakeRow& make, const UpdateRow& update = {}) const;
  void show(const Value& entries, const MakeRow& make, const UpdateRow& update = {}) const;

  void scrollTop() const;
  void scrollBottom() const;
  void setScrollPosY(double y) const;  // 0 at the top, negative further down
  double getScrollPosY() const;
  void setScrollObj(const Widget& row) const;  // until its bottom edge shows
  void setIsLocked(bool isLocked) const;
  double getContentHeight() const;
  void setBorder(const Value& margins) const;
  void setSpaceY(double gap) const;
  void setCellHeight(double height) const;  // of a line, for rows that span several
  // The group of the rows, for what shall scroll with them but not be laid out. Its origin is the middle of
  // the window while that is scrolled to the top.
  Widget body() const;
};

}  // namespace vastel
