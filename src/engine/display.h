#pragma once

#include <any>
#include <functional>
#include <string>
#include <vector>

#include "engine/fill.h"
#include "engine/live.h"
#include "engine/picture.h"
#include "engine/ref.h"
#include "engine/time.h"

// The display tree: everything that can be seen or touched. It knows sizes, order and hits, and no renderer.
// Units are those of the logical screen; the origin is its top left corner, y grows downwards, rotation is in
// degrees clockwise.
namespace engine {

class Group;
class Display;
class TransitionRun;

struct Point {
  double x = 0, y = 0;
  bool operator==(const Point&) const = default;
};
struct Rect {
  double x = 0, y = 0, width = 0, height = 0;
  bool contains(Point point) const {
    return point.x >= x && point.y >= y && point.x <= x + width && point.y <= y + height;
  }
  bool overlaps(const Rect& other) const {
    return x <= other.x + other.width && other.x <= x + width && y <= other.y + other.height &&
           other.y <= y + height;
  }
  bool operator==(const Rect&) const = default;
};

// Turns points of one object's units into those of another: scale and rotation, then a shift.
struct Matrix {
  double a = 1, b = 0, c = 0, d = 1, x = 0, y = 0;
  Point operator()(Point point) const {
    return {a * point.x + c * point.y + x, b * point.x + d * point.y + y};
  }
  // First the other one, then this one.
  Matrix operator*(const Matrix& first) const;
  Matrix shifted(Point by) const;       // first that shift, then this one
  Matrix inverse() const;               // all zeros when there is none
  Rect around(const Rect& area) const;  // the upright rectangle that the area then covers
  double scaleX() const;                // how long a unit across becomes, and one down
  double scaleY() const;
  // Rectangles stay upright.
  bool isUpright() const { return (b == 0 && c == 0) || (a == 0 && d == 0); }
};

// A part of an object's place or size. It reads and writes like a plain value, and whoever measured the
// object or a group around it learns that the measure no longer holds.
template <class T>
class Measure {
 public:
  Measure(Display& owner, T value) : owner_(owner), value_(value) {}
  operator T() const { return value_; }
  T operator()() const { return value_; }
  Measure& operator=(T value);
  Measure& operator=(const Measure& other) { return *this = other.value_; }
  Measure& operator+=(T change) { return *this = value_ + change; }
  Measure& operator-=(T change) { return *this = value_ - change; }
  Measure& operator*=(T factor) { return *this = value_ * factor; }

 private:
  Display& owner_;
  T value_;
};

enum class Phase : uint8_t { began, moved, ended, cancelled };

// A finger or the mouse on the screen. Its later phases go to the object on which it began.
struct TouchEvent {
  Phase phase = Phase::began;
  int finger = 0;  // 0 is the mouse
  double x = 0, y = 0;
  double startX = 0, startY = 0;
  bool isInside = true;       // whether the finger is still on the object that is asked
  Display* target = nullptr;  // the object that is asked
};
// A press and release without a drag; comes after the touch's "ended".
struct TapEvent {
  double x = 0, y = 0;
  int count = 1;  // 2 for the second of a double tap
  Display* target = nullptr;
};
template <class Event>
using Listener = std::function<bool(const Event&)>;
// Gives an object another listener beside the one it has; both are asked.
template <class Event>
void addListener(Listener<Event>& listener, std::type_identity_t<Listener<Event>> other) {
  if (!listener)
    listener = std::move(other);
  else
    listener = [first = std::move(listener), second = std::move(other)](const Event& event) {
      const bool isHandled = first(event);
      return second(event) || isHandled;
    };
}

// Numbers of an object that transitions can move.
enum class Property : uint8_t {
  x,
  y,
  xScale,
  yScale,
  rotation,
  alpha,
  width,
  height,
  anchorX,
  anchorY,
  red,
  green,
  blue,
  fillX,
  fillY,
  fillScaleX,
  fillScaleY,
  strokeWidth,
};

enum class Kind : uint8_t { group, container, snapshot, rectangle, circle, polygon, image, text };

// Base of all that lies in the tree. Whoever holds a Ref to a removed object holds a harmless shell: it has
// no parent, no children, no listeners and no transitions, and isRemoved() says so.
class Display : public Shared {
 public:
  Display(const Display&) = delete;
  ~Display() override;

  Measure<double> x{*this, 0}, y{*this, 0};
  // The point of the object, in shares of its size, that lies at x, y.
  Measure<double> anchorX{*this, 0.5}, anchorY{*this, 0.5};
  Measure<double> xScale{*this, 1}, yScale{*this, 1};  // negative mirrors
  Measure<double> rotation{*this, 0};
  Live<double> alpha = 1;  // multiplies that of the parents
  Live<bool> isVisible = true;
  bool isHitTestable = false;  // takes touches even while invisible or at alpha 0
  Live<Blend> blend = Blend::normal;
  // A picture whose brightness lets the object through; outside it nothing shows. Its centre lies at maskX,
  // maskY.
  Live<Ref<Picture>> mask;
  Live<double> maskX = 0, maskY = 0, maskScaleX = 1, maskScaleY = 1;

  virtual Kind kind() const = 0;
  // Own size without scale. A group's is that of its children's bounds.
  virtual double width() const = 0;
  virtual double height() const = 0;
  virtual void setSize(double width, double height) = 0;
  // What it is painted with; none for a group.
  virtual Fill* paint() { return nullptr; }
  double get(Property property) const;
  void set(Property property, double value);

  // Asked when a touch or tap falls on the object or, for a group, on something inside; true means handled.
  Listener<TouchEvent> onTouch;
  Listener<TapEvent> onTap;

  Group* parent() const { return parent_; }
  bool isRemoved() const { return isRemoved_; }
  // Takes the object with all that it contains out of the tree for good; its timers and transitions end.
  void remove();
  void toFront();
  void toBack();
  // Directly in front of another child of the same parent.
  void placeBefore(Display& other);

  // From the object's units to its parent's.
  const Matrix& placement() const;
  // The rectangle that the object covers, in its parent's units and on the screen.
  const Rect& bounds() const;
  Rect screenBounds() const;
  Point toScreen(Point local) const;
  Point toLocal(Point screen) const;
  // Whether it and all its parents are visible and it hangs below the stage.
  bool isShown() const;

  // Ends with the object: the timer is cancelled when the object is removed.
  Timer own(Timer timer);
  // Calls once, when the object is removed.
  void whenRemoved(std::function<void()> call);

  // Whatever the user of the engine keeps on the object.
  std::any data;
  std::string name;

  // Whether a point of its units lies on the object itself, its children aside.
  virtual bool covers(Point local) const;
  // The object's own area in its local units, where its anchor lies at 0, 0.
  virtual Rect localBounds() const;

 protected:
  Display() = default;
  virtual void clearContent() {}
  // Whatever was measured of the object holds no longer.
  void changeSize();

 private:
  friend class Group;
  template <class T>
  friend class Measure;
  friend class TransitionRun;
  void end();
  void place() const;

  Group* parent_ = nullptr;
  bool isRemoved_ = false;
  mutable bool isPlaced_ = false;
  mutable Matrix placement_;
  mutable Rect bounds_;
  TransitionRun* transitions_ = nullptr;  // the first of those that run on it
  std::vector<Timer> timers_;
  std::vector<std::function<void()>> endings_;
};

// Objects that move and fade together; later children lie on top.
class Group : public Display {
 public:
  ~Group() override;
  Kind kind() const override { return Kind::group; }

  // False: the group's position is the origin of its children. True: it is the group's anchor within their
  // bounds.
  Measure<bool> anchorChildren{*this, false};

  // Puts an object on top, or at a position from 1; it leaves its earlier parent. Answers the same object.
  template <class T>
  T* insert(Ref<T> child, int position = 0) {
    insertChild(child, position);
    return child.get();
  }
  template <class T>
  T* insert(T* child, int position = 0) {
    return insert(Ref<T>(child), position);
  }
  const std::vector<Ref<Display>>& children() const { return children_; }
  void removeChildren();
  // Calls, back to front, with every child that may reach into an area of their units. The cost is that of
  // the children found, however long the list.
  template <class Call>
  void eachIn(const Rect& area, Call call) const;

  double width() const override;
  double height() const override;
  void setSize(double width, double height) override;  // scales the group to that size
  // What the children cover, in their units.
  const Rect& contentBounds() const;
  // Where the children's origin lies in the group's local units.
  virtual Point childOrigin() const;
  bool covers(Point) const override { return false; }
  Rect localBounds() const override;

 protected:
  void clearContent() override;

 private:
  friend class Display;
  void insertChild(Ref<Display> child, int position);
  void detach(Display& child);
  void moveChild(Display& child, size_t to);
  size_t indexOf(const Display& child) const;
  void changeContent();
  virtual bool isAsLargeAsContent() const { return true; }
  static constexpr size_t kSpan = 32;
  std::vector<Ref<Display>> children_;
  mutable std::vector<Rect> spans_;  // what each kSpan children cover, in a long list
  mutable bool isMeasured_ = false;  // then all that it contains is measured too
  mutable Rect content_;
};

// A window of fixed size onto its children: what lies outside is neither drawn nor touched. The children's
// origin is the window's centre.
class Container : public Group {
 public:
  Container(double width, double height) : width_(width), height_(height) {}
  Kind kind() const override { return Kind::container; }
  double width() const override { return width_; }
  double height() const override { return height_; }
  void setSize(double width, double height) override;
  Point childOrigin() const override;
  bool covers(Point local) const override;
  Rect localBounds() const override { return Display::localBounds(); }

 private:
  bool isAsLargeAsContent() const override { return false; }
  double width_, height_;
};

// Children drawn once into a picture that then shows, tinted and under effects like any other. invalidate()
// draws them anew. Without a size it is as large as they are and lies where they would lie in a group.
class Snapshot : public Container {
 public:
  Snapshot(double width, double height) : Container(width, height) {}
  double width() const override { return isAsLargeAsContent() ? Group::width() : Container::width(); }
  double height() const override { return isAsLargeAsContent() ? Group::height() : Container::height(); }
  Point childOrigin() const override {
    return isAsLargeAsContent() ? Group::childOrigin() : Container::childOrigin();
  }
  Rect localBounds() const override {
    return isAsLargeAsContent() ? Group::localBounds() : Container::localBounds();
  }
  Kind kind() const override { return Kind::snapshot; }
  Fill fill;
  Fill* paint() override { return &fill; }
  void invalidate() { ++drawing_, ++revision; }
  uint32_t drawing() const { return drawing_; }
  std::shared_ptr<void> uploaded;  // the renderer's

 private:
  bool isAsLargeAsContent() const override { return Container::width() == 0 && Container::height() == 0; }
  uint32_t drawing_ = 1;
};

// Anything with a size and a fill.
class Shape : public Display {
 public:
  Fill fill;
  Live<double> strokeWidth = 0;
  Live<Colour> strokeColour;

  double width() const override { return width_; }
  double height() const override { return height_; }
  void setSize(double width, double height) override;
  Fill* paint() override { return &fill; }

 protected:
  Shape(double width, double height) : width_(width), height_(height) {}
  double width_, height_;
};

class Rectangle final : public Shape {
 public:
  Rectangle(double width, double height, double radius = 0) : Shape(width, height), radius(radius) {}
  Kind kind() const override { return Kind::rectangle; }
  Live<double> radius;  // of the corners
};

class Circle final : public Shape {
 public:
  explicit Circle(double radius) : Shape(2 * radius, 2 * radius) {}
  Kind kind() const override { return Kind::circle; }
  bool covers(Point local) const override;
};

// A filled outline, or an open line when it is not closed. Its size is that of its points, its position their
// centre.
class Polygon final : public Shape {
 public:
  Polygon(std::vector<Point> points, bool isClosed = true);
  Kind kind() const override { return Kind::polygon; }
  const std::vector<Point>& points() const { return points_; }
  bool isClosed() const { return isClosed_; }
  bool covers(Point local) const override;

 private:
  std::vector<Point> points_;  // relative to the centre
  bool isClosed_;
};

// A whole picture, or one frame of a sheet, at its own size until told otherwise.
class Image : public Shape {
 public:
  explicit Image(Ref<Picture> picture);
  Image(Ref<Sheet> sheet, int frame);
  Kind kind() const override { return Kind::image; }
  const Ref<Sheet>& sheet() const { return sheet_; }
  int frame() const { return frame_; }
  void setFrame(int frame);
  bool isPatient = false;  // a photo so large that it comes band by band, and keeps no frame waiting

 protected:
  Ref<Sheet> sheet_;
  Live<int> frame_ = 1;
};

// One run of frames of a sprite.
struct Sequence {
  std::string name;
  int start = 1, count = 1;
  std::vector<int> frames;  // instead of start and count
  double time = 0;          // of the whole run in milliseconds; 0: one frame of the sheet per drawn frame
  int loopCount = 0;        // 0 runs without end
  bool isBouncing = false;  // forward and back again
};

struct SpriteEvent {
  enum class Kind : uint8_t { began, frame, loop, ended } kind;
  int frame;
};

// An image that runs through the frames of a sheet.
class Sprite final : public Image {
 public:
  Sprite(Ref<Sheet> sheet, std::vector<Sequence> sequences);
  // Chooses a sequence by name (none: the present one) and starts it from its first frame.
  void play(std::string_view sequence = {});
  void setSequence(std::string_view name);  // shows its first frame
  void pause();
  const Sequence& sequence() const { return sequences_[current_]; }
  std::vector<Sequence>& sequences() { return sequences_; }
  std::function<void(const SpriteEvent&)> onEvent;

 private:
  void clearContent() override { onEvent = nullptr; }  // the listener may hold its own sprite
  void step();
  void tell(SpriteEvent::Kind kind);
  int length() const;
  int frameAt(int step) const;
  std::vector<Sequence> sequences_;
  size_t current_ = 0;
  int step_ = 0;  // frames shown since the start, over all loops
  double started_ = 0;
  uint64_t startedFrame_ = 0;
  Timer timer_;
};

enum class Align : uint8_t { left, centre, right };

// Text in one of the game's fonts; a missing glyph comes from the fallback fonts. It measures itself at once.
class Text : public Shape {
 public:
  struct Style {
    std::string font;  // empty: the default font
    double size = 32;
    double wrapWidth = 0;  // 0: lines break only where the text says
    Align align = Align::left;
    bool isBold = false;
    bool operator==(const Style&) const = default;
  };
  Text(std::string_view content, Style style);
  Kind kind() const override { return Kind::text; }

  const std::string& content() const { return content_; }
  void setContent(std::string_view content);
  const Style& style() const { return style_; }
  void setStyle(Style style);
  // Its size comes from its style; this scales it.
  void setSize(double width, double height) override;
  int lineCount() const { return static_cast<int>(lines_.size()); }
  const std::vector<std::string>& lines() const { return lines_; }

  // A lighter and a darker edge, as if pressed into the ground.
  struct Emboss {
    Colour highlight, shadow;
  };
  void setEmboss(Colour highlight, Colour shadow);
  const Emboss* emboss() const { return isEmbossed_ ? &emboss_ : nullptr; }

  // Raised by every change of what it looks like.
  uint32_t version() const { return version_; }
  std::shared_ptr<void> uploaded;  // the renderer's

 private:
  void layOut();
  std::string content_;
  Style style_;
  std::vector<std::string> lines_;
  Emboss emboss_;
  bool isEmbossed_ = false;
  uint32_t version_ = 0;
};

template <class Call>
void Group::eachIn(const Rect& area, Call call) const {
  contentBounds();
  for (size_t i = 0; i < children_.size(); ++i) {
    if (i % kSpan == 0 && !spans_.empty() && !spans_[i / kSpan].overlaps(area))
      i += kSpan - 1;
    else if (children_[i]->bounds().overlaps(area))
      call(*children_[i]);
  }
}

template <class T>
Measure<T>& Measure<T>::operator=(T value) {
  if (value_ != value) value_ = value, owner_.changeSize();
  return *this;
}

// The root of all that is shown. Its origin is the top left corner of the visible screen.
Group& stage();
// Removes the stage with all that it holds and begins a new one; for tests and at the end.
void resetStage();

// The uppermost object that would take a touch at a point of the screen; null when there is none.
Display* hitTest(Point screen);

}  // namespace engine
