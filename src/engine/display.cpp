/*
 * Works out where the objects of the display tree lie, how they are ordered and how they end, and
 * runs sprites through their frames. Measuring is lazy: a changed Measure calls changeSize(),
 * which drops the object's cached placement and passes the news up through changeContent();
 * bounds() and contentBounds() compute again when somebody asks. Removal takes the object from its
 * parent's list and then goes through end(), which ends the content first, then transitions and
 * timers, and calls the endings last.
 */
#include "engine/display.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

#include "engine/input.h"
#include "engine/transition_steps.h"

namespace engine {

Matrix Matrix::operator*(const Matrix& first) const {
  return {a * first.a + c * first.b, b * first.a + d * first.b,     a * first.c + c * first.d,
          b * first.c + d * first.d, a * first.x + c * first.y + x, b * first.x + d * first.y + y};
}

Matrix Matrix::shifted(Point by) const {
  const Point origin = (*this)(by);
  return {a, b, c, d, origin.x, origin.y};
}

Matrix Matrix::inverse() const {
  const double area = a * d - b * c;
  // An object with xScale 0 flattens everything to a line, which cannot be undone; with all zeros
  // toLocal() answers 0, 0 for every point instead of dividing by zero.
  if (area == 0) return {0, 0, 0, 0, 0, 0};
  const Matrix turned{d / area, -b / area, -c / area, a / area, 0, 0};
  return turned.shifted({-x, -y});
}

double Matrix::scaleX() const { return std::sqrt(a * a + b * b); }
double Matrix::scaleY() const { return std::sqrt(c * c + d * d); }

// Two edges from the corner span the turned rectangle, and their negative parts move the corner
// left and up. A quarter turn (a 0, b 1, c -1, d 0) of an area 10 by 4 at 0, 0 gives across -4 and
// down 10, so the result is x -4, y 0, width 4, height 10.
Rect Matrix::around(const Rect& area) const {
  const Point corner = (*this)({area.x, area.y});
  const double right = a * area.width, down = b * area.width;  // along the upper edge
  const double across = c * area.height, below = d * area.height;
  return {corner.x + std::min(right, 0.0) + std::min(across, 0.0),
          corner.y + std::min(down, 0.0) + std::min(below, 0.0), std::abs(right) + std::abs(across),
          std::abs(down) + std::abs(below)};
}

// ---- Any object

Display::~Display() {
  if (transitions_) endTransitions(*this);
  for (Timer& timer : timers_) timer.cancel();
}

void Display::changeSize() {
  ++revision;
  isPlaced_ = false;
  if (parent_) parent_->changeContent();
}

void Display::place() const {
  Matrix& m = placement_;
  if (rotation == 0) {
    m = {xScale, 0, 0, yScale, x, y};
  } else {
    const double angle = rotation * std::numbers::pi / 180, sine = std::sin(angle), cosine = std::cos(angle);
    m = {cosine * xScale, sine * xScale, -sine * yScale, cosine * yScale, x, y};
  }
  // For a plain group localBounds() measures the children, so a placed group is a measured one
  // too; changeContent() relies on that when it returns early.
  bounds_ = m.around(localBounds());
  isPlaced_ = true;
}

const Matrix& Display::placement() const {
  if (!isPlaced_) place();
  return placement_;
}

const Rect& Display::bounds() const {
  if (!isPlaced_) place();
  return bounds_;
}

Rect Display::localBounds() const {
  const double w = width(), h = height();
  return {-anchorX * w, -anchorY * h, w, h};
}

bool Display::covers(Point local) const { return localBounds().contains(local); }

namespace {
// From the object's units to those of the screen.
Matrix toStage(const Display& object) {
  // The walk goes from the object outwards, since each parent must act after those below it: the
  // units first move by the group's childOrigin(), then go through its placement.
  Matrix all = object.placement();
  for (const Group* group = object.parent(); group; group = group->parent())
    all = group->placement().shifted(group->childOrigin()) * all;
  return all;
}
}  // namespace

Rect Display::screenBounds() const { return toStage(*this).around(localBounds()); }
Point Display::toScreen(Point local) const { return toStage(*this)(local); }
Point Display::toLocal(Point screen) const { return toStage(*this).inverse()(screen); }

bool Display::isShown() const {
  const Display* object = this;
  for (; object->isVisible && object->parent_; object = object->parent_) {
  }
  return object == &stage() && object->isVisible;
}

void Display::remove() {
  if (isRemoved_) return;
  // The parent's Ref may be the last one, and detach() drops it; this one keeps the object alive
  // until end() is through.
  const Ref<Display> self(this);
  if (parent_) parent_->detach(*this);
  end();
}

void Display::end() {
  // Set before anything else, so that calls made below can no longer insert children into the
  // object or give it a running timer.
  isRemoved_ = true;
  clearContent();
  if (transitions_) endTransitions(*this);
  for (Timer& timer : std::exchange(timers_, {})) timer.cancel();
  onTouch = nullptr;
  onTap = nullptr;
  for (const auto& call : std::exchange(endings_, {})) call();
}

void Display::toFront() {
  if (parent_) parent_->moveChild(*this, parent_->children_.size() - 1);
}
void Display::toBack() {
  if (parent_) parent_->moveChild(*this, 0);
}
void Display::placeBefore(Display& other) {
  if (!parent_ || other.parent_ != parent_ || &other == this) return;
  const size_t at = parent_->indexOf(other), from = parent_->indexOf(*this);
  // moveChild() takes the index after the move. In A B C D, A put before C goes to 2, as C slips
  // down to 1; D put before A goes to 1, as A stays at 0.
  parent_->moveChild(*this, from < at ? at : at + 1);
}

Timer Display::own(Timer timer) {
  if (isRemoved_) {
    timer.cancel();
    return timer;
  }
  if (timers_.size() == timers_.capacity())
    std::erase_if(timers_, [](const Timer& old) { return !old.isActive(); });
  timers_.push_back(timer);
  return timer;
}

void Display::whenRemoved(std::function<void()> call) { endings_.push_back(std::move(call)); }

double Display::get(Property property) const {
  Display& self = const_cast<Display&>(*this);
  const Fill* fill = self.paint();
  const auto* shape = dynamic_cast<const Shape*>(this);
  switch (property) {
    case Property::x:
      return x;
    case Property::y:
      return y;
    case Property::xScale:
      return xScale;
    case Property::yScale:
      return yScale;
    case Property::rotation:
      return rotation;
    case Property::alpha:
      return alpha;
    case Property::width:
      return width();
    case Property::height:
      return height();
    case Property::anchorX:
      return anchorX;
    case Property::anchorY:
      return anchorY;
    case Property::red:
      return fill ? fill->colour().red : 1;
    case Property::green:
      return fill ? fill->colour().green : 1;
    case Property::blue:
      return fill ? fill->colour().blue : 1;
    case Property::fillX:
      return fill ? fill->x() : 0;
    case Property::fillY:
      return fill ? fill->y() : 0;
    case Property::fillScaleX:
      return fill ? fill->scaleX() : 1;
    case Property::fillScaleY:
      return fill ? fill->scaleY() : 1;
    case Property::strokeWidth:
      return shape ? shape->strokeWidth() : 0;
  }
  return 0;
}

void Display::set(Property property, double value) {
  switch (property) {
    case Property::x:
      x = value;
      return;
    case Property::y:
      y = value;
      return;
    case Property::xScale:
      xScale = value;
      return;
    case Property::yScale:
      yScale = value;
      return;
    case Property::rotation:
      rotation = value;
      return;
    case Property::alpha:
      alpha = value;
      return;
    case Property::width:
      setSize(value, height());
      return;
    case Property::height:
      setSize(width(), value);
      return;
    case Property::anchorX:
      anchorX = value;
      return;
    case Property::anchorY:
      anchorY = value;
      return;
    case Property::strokeWidth:
      if (auto* shape = dynamic_cast<Shape*>(this)) shape->strokeWidth = value;
      return;
    default:
      break;
  }
  Fill* fill = paint();
  if (!fill) return;
  // The colour is taken as a copy, changed in one part and assigned whole; for the fill's shifts
  // and scales it goes back as it was.
  Colour colour = fill->colour;
  switch (property) {
    case Property::red:
      colour.red = value;
      break;
    case Property::green:
      colour.green = value;
      break;
    case Property::blue:
      colour.blue = value;
      break;
    case Property::fillX:
      fill->x = value;
      break;
    case Property::fillY:
      fill->y = value;
      break;
    case Property::fillScaleX:
      fill->scaleX = value;
      break;
    case Property::fillScaleY:
      fill->scaleY = value;
      break;
    default:
      break;
  }
  fill->colour = colour;
}

// ---- Groups

Group::~Group() {
  // Children may live on through other Refs, and parent_ is a plain pointer that would then
  // dangle.
  for (const Ref<Display>& child : children_) child->parent_ = nullptr;
}

void Group::changeContent() {
  if (!isMeasured_) return;  // whoever stands around it knows already
  isMeasured_ = false;
  if (isAsLargeAsContent()) changeSize();
}

namespace {
// A rectangle around all that is added to it.
class Cover {
 public:
  void add(const Rect& area) {
    // The first area sets all four edges; starting from the zeros would stretch the cover to 0, 0.
    if (isEmpty_) left_ = area.x, top_ = area.y, right_ = area.x, bottom_ = area.y, isEmpty_ = false;
    left_ = std::min(left_, area.x);
    top_ = std::min(top_, area.y);
    right_ = std::max(right_, area.x + area.width);
    bottom_ = std::max(bottom_, area.y + area.height);
  }
  bool isEmpty() const { return isEmpty_; }
  Rect area() const { return {left_, top_, right_ - left_, bottom_ - top_}; }

 private:
  bool isEmpty_ = true;
  double left_ = 0, top_ = 0, right_ = 0, bottom_ = 0;
};
}  // namespace

const Rect& Group::contentBounds() const {
  if (isMeasured_) return content_;
  // More than 64 children also get one rectangle for each 32, with which eachIn() skips whole
  // stretches: 70 children make three, the last for 6.
  const bool isLong = children_.size() > 2 * kSpan;
  spans_.clear();
  Cover all;
  for (size_t begin = 0; begin < children_.size(); begin += kSpan) {
    Cover span;
    for (size_t i = begin; i < std::min(begin + kSpan, children_.size()); ++i) {
      const Rect& area = children_[i]->bounds();
      // An empty group has a place but nothing to show, and would stretch the bounds to its
      // position.
      const bool isEmptyGroup = area.width == 0 && area.height == 0 && children_[i]->kind() == Kind::group;
      if (!isEmptyGroup) span.add(area);
    }
    if (!span.isEmpty()) all.add(span.area());
    // Pushed even when empty, as eachIn() finds the rectangle by i / kSpan.
    if (isLong) spans_.push_back(span.area());
  }
  content_ = all.area();
  isMeasured_ = true;
  return content_;
}

double Group::width() const { return contentBounds().width; }
double Group::height() const { return contentBounds().height; }

// A group has no size to store, so the scale changes and keeps its sign: content 200 wide with
// xScale -1, set to 100, gets -0.5. A side on which the content has no extent keeps its scale.
void Group::setSize(double width, double height) {
  const Rect& area = contentBounds();
  if (area.width > 0) xScale = std::copysign(width / area.width, xScale());
  if (area.height > 0) yScale = std::copysign(height / area.height, yScale());
}

Point Group::childOrigin() const {
  if (!anchorChildren) return {};
  const Rect& area = contentBounds();
  return {-area.x - anchorX * area.width, -area.y - anchorY * area.height};
}

Rect Group::localBounds() const {
  const Rect& area = contentBounds();
  const Point origin = childOrigin();
  return {area.x + origin.x, area.y + origin.y, area.width, area.height};
}

size_t Group::indexOf(const Display& child) const {
  return std::find_if(children_.begin(), children_.end(),
                      [&](const Ref<Display>& one) { return one.get() == &child; }) -
         children_.begin();
}

void Group::moveChild(Display& child, size_t to) {
  const size_t from = indexOf(child);
  if (from == to) return;
  const auto begin = children_.begin();
  if (from < to)
    std::rotate(begin + from, begin + from + 1, begin + to + 1);
  else
    std::rotate(begin + to, begin + from, begin + from + 1);
  ++revision;
  // The bounds stay the same, but the rectangles in spans_ belong to indexes and must be made
  // again.
  changeContent();
}

// The caller must hold a Ref of its own: the erase drops the group's, and the child is still
// written to afterwards.
void Group::detach(Display& child) {
  children_.erase(children_.begin() + static_cast<ptrdiff_t>(indexOf(child)));
  child.parent_ = nullptr;
  ++revision;
  changeContent();
}

void Group::insertChild(Ref<Display> child, int position) {
  if (!child || child->isRemoved_ || isRemoved()) return;
  // An object put into itself or into something below it would close the tree to a ring, on which
  // walks up the parents would not end.
  for (const Display* above = this; above; above = above->parent_)
    if (above == child.get()) return;
  if (child->parent_) child->parent_->detach(*child);
  // Counted after the child has left its old place: in A B C, A inserted at position 3 finds B C
  // and ends up last.
  const size_t at = position > 0 ? std::min<size_t>(position - 1, children_.size()) : children_.size();
  child->parent_ = this;
  children_.insert(children_.begin() + static_cast<ptrdiff_t>(at), std::move(child));
  ++revision;
  changeContent();
}

// All are out of the group before the first hears of it, so that its calls find no half-removed neighbours.
void Group::removeChildren() {
  // The local list keeps the children alive, and without a parent remove() goes straight to end();
  // one already removed by a neighbour's call returns at once.
  const auto children = std::exchange(children_, {});
  if (children.empty()) return;
  ++revision;
  for (const Ref<Display>& child : children) child->parent_ = nullptr;
  changeContent();
  for (const Ref<Display>& child : children) child->remove();
}

void Group::clearContent() { removeChildren(); }

void Container::setSize(double width, double height) {
  width_ = width;
  height_ = height;
  changeSize();
}
Point Container::childOrigin() const { return {(0.5 - anchorX) * width_, (0.5 - anchorY) * height_}; }
bool Container::covers(Point local) const { return Display::covers(local); }

// ---- Shapes

void Shape::setSize(double width, double height) {
  if (width == width_ && height == height_) return;
  width_ = width;
  height_ = height;
  changeSize();
}

bool Circle::covers(Point local) const {
  if (width_ <= 0 || height_ <= 0) return false;
  const double x = (local.x + (anchorX - 0.5) * width_) / (width_ / 2);
  const double y = (local.y + (anchorY - 0.5) * height_) / (height_ / 2);
  return x * x + y * y <= 1;
}

Polygon::Polygon(std::vector<Point> points, bool isClosed)
    : Shape(0, 0), points_(std::move(points)), isClosed_(isClosed) {
  if (points_.empty()) return;
  const auto [left, right] =
      std::minmax_element(points_.begin(), points_.end(), [](Point a, Point b) { return a.x < b.x; });
  const auto [top, bottom] =
      std::minmax_element(points_.begin(), points_.end(), [](Point a, Point b) { return a.y < b.y; });
  // Taken as values before the loop, since the four iterators point into the list that it
  // rewrites. Points from x 10 to 30 end up from -10 to 10 with a width of 20.
  const Point middle{(left->x + right->x) / 2, (top->y + bottom->y) / 2};
  width_ = right->x - left->x;
  height_ = bottom->y - top->y;
  for (Point& point : points_) point = {point.x - middle.x, point.y - middle.y};
}

bool Polygon::covers(Point local) const {
  if (!isClosed_) return false;
  const Point p{local.x + (anchorX - 0.5) * width_, local.y + (anchorY - 0.5) * height_};
  // Counts the edges that a line from the point to the right crosses; an odd number means inside.
  // Level edges fail the first test below, so the division by b.y - a.y is never one by zero.
  bool isInside = false;
  for (size_t i = 0, j = points_.size() - 1; i < points_.size(); j = i++) {
    const Point &a = points_[i], &b = points_[j];
    if ((a.y > p.y) != (b.y > p.y) && p.x < (b.x - a.x) * (p.y - a.y) / (b.y - a.y) + a.x)
      isInside = !isInside;
  }
  return isInside;
}

Image::Image(Ref<Picture> picture) : Shape(picture ? picture->width() : 0, picture ? picture->height() : 0) {
  fill.picture = picture;
}
Image::Image(Ref<Sheet> sheet, int frame) : Shape(0, 0), sheet_(std::move(sheet)), frame_(frame) {
  if (!sheet_) return;
  fill.picture = sheet_->picture();
  width_ = sheet_->frame(frame).width;
  height_ = sheet_->frame(frame).height;
}
void Image::setFrame(int frame) { frame_ = frame; }

// ---- Sprites

Sprite::Sprite(Ref<Sheet> sheet, std::vector<Sequence> sequences)
    : Image(std::move(sheet), 1), sequences_(std::move(sequences)) {
  if (sequences_.empty()) sequences_.push_back({.count = sheet_ ? sheet_->count() : 1});
  setFrame(frameAt(0));
}

int Sprite::length() const {
  const Sequence& run = sequence();
  return std::max(1, run.frames.empty() ? run.count : static_cast<int>(run.frames.size()));
}
int Sprite::frameAt(int step) const {
  const Sequence& run = sequence();
  // Steps past the last frame count back: with 4 frames last is 3, so step 4 shows index 2 and
  // step 5 index 1.
  const int last = length() - 1;
  if (step > last) step = 2 * last - step;  // on the way back
  return run.frames.empty() ? run.start + step : run.frames[step];
}

void Sprite::setSequence(std::string_view name) {
  const auto found = std::find_if(sequences_.begin(), sequences_.end(),
                                  [name](const Sequence& run) { return run.name == name; });
  if (found != sequences_.end()) current_ = found - sequences_.begin();
  pause();
  step_ = 0;
  setFrame(frameAt(0));
}

void Sprite::play(std::string_view name) {
  setSequence(name.empty() ? std::string_view(sequence().name) : name);
  if (isRemoved()) return;
  started_ = now();
  startedFrame_ = frameCount();
  // own() cancels the timer with the sprite, so the captured this stays valid; setSequence() has
  // stopped the timer of an earlier play().
  timer_ = own(everyFrame([this] { step(); }));
  tell(SpriteEvent::Kind::began);
}

void Sprite::pause() { timer_.cancel(); }

void Sprite::tell(SpriteEvent::Kind kind) {
  if (!onEvent) return;
  // A copy, because the listener may remove the sprite or replace onEvent, which would destroy the
  // function while it runs.
  const auto listener = onEvent;
  listener({kind, frame()});
}

void Sprite::step() {
  const Ref<Sprite> self(this);
  const Sequence& run = sequence();
  // A bounce leaves out the doubled ends: 4 frames run 0 1 2 3 2 1, six steps.
  const int steps = run.isBouncing && length() > 1 ? 2 * length() - 2 : length();
  // The time is that of one pass: 4 frames in 400 ms make step 2 at 250 ms, and a bounce of six
  // steps takes 600 ms.
  const double gone = run.time > 0 ? (now() - started_) / run.time * length()
                                   : static_cast<double>(frameCount() - startedFrame_);
  // The small addition keeps a quotient like 2.9999999 from being cut to 2.
  const int next = static_cast<int>(gone + 1e-6);
  if (next == step_) return;
  const bool isNewLoop = next / steps != step_ / steps;
  const bool isOver = run.loopCount > 0 && next >= run.loopCount * steps;
  step_ = next;
  setFrame(frameAt(isOver ? (run.isBouncing ? 0 : steps - 1) : next % steps));
  if (isOver) {
    // Comes before the listener is told, so that a play() from inside it keeps its new timer.
    pause();
    return tell(SpriteEvent::Kind::ended);
  }
  tell(isNewLoop ? SpriteEvent::Kind::loop : SpriteEvent::Kind::frame);
}

// ---- The stage

namespace {
Ref<Group>& root() {
  // Allocated and never deleted, so the tree is not torn down among the other statics when the
  // program exits.
  static Ref<Group>& root = *new Ref<Group>(new Group);
  return root;
}
}  // namespace

Group& stage() { return *root(); }
void resetStage() {
  root()->remove();
  root() = make<Group>();
  resetInput();
}

}  // namespace engine
