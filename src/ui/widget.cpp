/*
 * Holds the widget handle, which is safe to use when empty in the methods defined here, and the
 * factory that turns a descriptor into a finished widget. Each display carries a WidgetPart with
 * its id, fields and named children, and the handle passes texts, values, colours and presses on
 * to it. obj::create() lets the first matching kind make the display, then scales, places, dresses
 * and fills it, adds its listeners, and inserts it into the parent last. Makers may change their
 * copy of the descriptor to steer those later steps.
 */
#include "ui/widget.h"

#include <algorithm>

#include "base/constants.h"
#include "engine/log.h"
#include "ui/blend.h"
#include "ui/button.h"
#include "ui/catalogue.h"
#include "ui/colour.h"
#include "ui/part.h"

namespace vastel {

using engine::Display;
using engine::Ref;

// --- Parts ---

WidgetPart& partOf(Display& display) {
  // A display without a part gets a plain one on first use, so callers always receive a part.
  if (auto* part = std::any_cast<Ref<WidgetPart>>(&display.data)) return **part;
  return givePart<WidgetPart>(display);
}

const Widget* WidgetPart::child(Key key) const {
  if (key.isNumber()) {
    // Numbers count from 1, so key 1 is places[0], and a number past the end finds nothing. The
    // pointer leads into the vector and should be copied before children are added.
    const auto at = static_cast<size_t>(key.number() - 1);
    return at < places.size() ? &places[at] : nullptr;
  }
  for (const auto& [childId, widget] : children)
    if (childId == key) return &widget;
  return nullptr;
}

void WidgetPart::name(Key childId, const Widget& widget) {
  if (childId.isNone()) return;
  for (auto& [taken, child] : children) {
    if (taken != childId) continue;
    // The first widget of a name keeps it; another takes over once the first is gone.
    if (!child) child = widget;
    return;
  }
  children.emplace_back(childId, widget);
}

void WidgetPart::setFillColor(Display& display, const Paint& paint) {
  if (engine::Fill* fill = display.paint(); fill && paint.isGiven()) fill->colour = paint.colour();
}

void putInto(engine::Group& group, const Widget& widget) {
  // A part that arranges its own children, such as the one of a scroll view, takes the widget and
  // returns true. Otherwise it is inserted as an ordinary child. Position 0 means the end.
  if (!partOf(group).add(group, widget, 0)) group.insert(Ref<Display>(widget.display()));
}

// --- Widget ---

Widget::Widget(const Value& value) : display_(value.object<Display>()) {}
Value Widget::asValue() const { return *this ? Value::object(Ref<engine::Shared>(display_.get())) : Value(); }

// One shared object of no size, which is never freed. It is taken out of its group on each call,
// in case an earlier user has inserted it somewhere.
Display* Widget::nowhere() {
  static const auto* shell = new Ref<engine::Rectangle>(engine::make<engine::Rectangle>(0, 0));
  (*shell)->remove();
  return shell->get();
}

// A missing child is logged and gives an empty widget; find() below does the same lookup without
// the message, for children that may be absent.
Widget Widget::operator[](Key key) const {
  if (!*this) return {};
  if (const Widget* child = partOf(*display_).child(key)) return *child;
  Widget named = *this;  // or the first of its parents that has an id
  while (named && named.id().isNone()) named = named.parent();
  engine::logOnce("ERROR: there is no \"" + key.text() + "\" in \"" + named.id().text() + "\"");
  return {};
}
Widget Widget::find(Key key) const {
  const Widget* child = *this ? partOf(*display_).child(key) : nullptr;
  return child ? *child : Widget();
}
Widget Widget::parent() const { return *this ? Widget(display_->parent()) : Widget(); }
Key Widget::id() const { return *this ? partOf(*display_).id : Key(); }
Widget::operator Ref<engine::Group>() const { return as<engine::Group>(); }

// The size as shown, with the scale included. The absolute value keeps the size of a mirrored
// widget positive, and the edges below count x and y as its middle.
double Widget::getWidth() const { return *this ? display_->width() * std::abs(display_->xScale) : 0; }
double Widget::getHeight() const { return *this ? display_->height() * std::abs(display_->yScale) : 0; }
double Widget::getLeft() const { return *this ? display_->x - getWidth() / 2 : 0; }
double Widget::getRight() const { return *this ? display_->x + getWidth() / 2 : 0; }
double Widget::getTop() const { return *this ? display_->y - getHeight() / 2 : 0; }
double Widget::getBottom() const { return *this ? display_->y + getHeight() / 2 : 0; }
// Changes the size before scaling. With xScale 0.5, setWidth(100) leaves getWidth() at 50.
void Widget::setWidth(double width) const {
  if (*this) display_->setSize(width, display_->height());
}
void Widget::setHeight(double height) const {
  if (*this) display_->setSize(display_->width(), height);
}

// In each direction the first given value wins: left, then right, then x; top, then bottom, then
// y. A widget 40 wide with left 10 gets x = 30. A direction without any value stays as it is.
void Widget::position(const Place& place) const {
  if (!*this) return;
  const double halfWidth = getWidth() / 2, halfHeight = getHeight() / 2;
  if (place.left.isGiven())
    display_->x = place.left.value() + halfWidth;
  else if (place.right.isGiven())
    display_->x = place.right.value() - halfWidth;
  else if (place.x.isGiven())
    display_->x = place.x.value();
  if (place.top.isGiven())
    display_->y = place.top.value() + halfHeight;
  else if (place.bottom.isGiven())
    display_->y = place.bottom.value() - halfHeight;
  else if (place.y.isGiven())
    display_->y = place.y.value();
}

void Widget::scaling(Number width, Number height) const {
  if (!*this || !(width.isGiven() || height.isGiven())) return;
  const double ownWidth = display_->width(), ownHeight = display_->height();
  // An object without extent cannot be scaled to a size; the divisions below would have no result.
  if (ownWidth == 0 || ownHeight == 0) return;
  // A side that is not given follows the other one in proportion. A negative size mirrors its own
  // direction alone: 100 by 50 with width -200 gets the scales -2 and 2.
  const double x = width.isGiven() ? width.value() / ownWidth : std::abs(height.value() / ownHeight);
  const double y = height.isGiven() ? height.value() / ownHeight : std::abs(width.value() / ownWidth);
  display_->xScale = x, display_->yScale = y;
}

void Widget::setText(const Value& text) const {
  if (*this) partOf(*display_).setText(*display_, text);
}
std::string Widget::getText() const { return *this ? partOf(*display_).getText(*display_) : std::string(); }
void Widget::setValue(const Value& value) const {
  if (*this) partOf(*display_).setValue(*display_, value);
}
Value Widget::getValue() const { return *this ? partOf(*display_).getValue(*display_) : Value(); }
void Widget::setFillColor(const Paint& paint) const {
  if (*this) partOf(*display_).setFillColor(*display_, paint);
}
void Widget::setPress(bool isPressed) const {
  if (*this) partOf(*display_).setPress(*display_, isPressed);
}
bool Widget::getPress() const { return *this && partOf(*display_).getPress(*display_); }

void Widget::setImage(const Value& idOrFile) const {
  engine::Fill* fill = *this ? display_->paint() : nullptr;
  if (!fill) return;
  Ref<engine::Picture> picture = main::images->getPicture(idOrFile);
  // Just names that begin with this folder are tried as files. If nothing is found, the old
  // picture stays.
  if (!picture && idOrFile.text().starts_with("image/")) picture = engine::loadPicture(idOrFile.text());
  if (picture) fill->picture = picture;
}

void Widget::setFilter(const Value& effectId, const Value& values) const {
  engine::Fill* fill = *this ? display_->paint() : nullptr;
  engine::Effect* effect = fill ? fill->setEffect(effectId.text()) : nullptr;
  if (!effect) return;
  for (const auto& [name, value] : values) effect->set(name.name(), value.number());
}
void Widget::setFilterValue(std::string_view name, double value, int index) const {
  const engine::Fill* fill = *this ? display_->paint() : nullptr;
  if (engine::Effect* effect = fill ? fill->effect() : nullptr) effect->set(name, value, index);
}

Value Widget::operator()(Key field) const { return *this ? partOf(*display_).fields[field] : Value(); }
void Widget::remember(Key field, const Value& value) const {
  if (*this) partOf(*display_).fields.set(field, value);
}
void Widget::remove() const {
  if (*this) display_->remove();
}

// --- The factory ---

namespace {

Built makeSprite(WidgetDescriptor& d) {
  const Ref<engine::Picture> picture = engine::loadPicture(d.sprite.text());
  // An empty result makes makeKind() put a plain rectangle in its place.
  if (!picture) return {};
  const int count = static_cast<int>(d.frameCount.value(1));
  const auto sheet = engine::make<engine::Sheet>(picture, d.frameWidth.value(), d.frameHeight.value(), count);
  const engine::Sequence run{.name = "run",
                             .start = 1,
                             .count = count,
                             .frames = {},
                             .time = d.time.value(1000),
                             .loopCount = static_cast<int>(d.loopCount.value())};
  auto sprite = engine::make<engine::Sprite>(sheet, std::vector{run});
  sprite->play();
  return sprite;
}

Built makeGroup(WidgetDescriptor& d) {
  auto group = engine::make<engine::Group>();
  group->anchorChildren = d.anchorChildren == Choice::yes;
  return group;
}

Built makeContainer(WidgetDescriptor& d) {
  return engine::make<engine::Container>(d.width.value(), d.height.value(d.width.value()));
}

Built makeSnapshot(WidgetDescriptor& d) {
  const double width = d.width.value(d.height.value()), height = d.height.value(d.width.value());
  auto snapshot = engine::make<engine::Snapshot>(width, height);
  // Each child is a copy, so the parent set here does not stay behind in the descriptor's own
  // list.
  for (WidgetDescriptor child : d.snapshotObjects) {
    child.parent = snapshot;
    obj::create(child);
  }
  // Comes after the children are in, so that the snapshot is drawn anew with them.
  snapshot->invalidate();
  return snapshot;
}

// Room for a finger around the small cross that closes a screen. A mouse needs none.
void giveRoom(const Widget& cross, const ButtonDefinition& own) {
  const double finger = 0.11 * SHK;
  // One side that is large enough will do; the extra area is added just when both are smaller than
  // a finger.
  if (GOOGLE_PC || cross.getWidth() >= finger || cross.getHeight() >= finger) return;
  // Nearly invisible and behind the cross, but it carries the same action and sound, so a tap
  // beside the cross works like one on it.
  obj::create({.parent = cross,
               .width = finger,
               .height = finger,
               .color = "black",
               .alpha = 0.01,
               .action = own.action,
               .soundId = own.soundId})
      ->toBack();
}

// The button's definition completes the descriptor, which then scales and places it like any other widget.
Built makeButton(WidgetDescriptor& d) {
  ButtonDefinition call;
  call.id = d.button;
  call.obj = d.buttonObj;
  call.action = d.action, call.actionDouble = d.actionDouble, call.event = d.event;
  call.holdAction = d.holdAction;
  call.holdActionStart = d.holdActionStart, call.holdActionRelease = d.holdActionRelease;
  call.soundId = d.soundId, call.data = d.data;
  call.x = d.x, call.y = d.y, call.left = d.left, call.right = d.right, call.top = d.top,
  call.bottom = d.bottom;
  call.alpha = d.alpha, call.isVisible = d.isVisible, call.anchorChildren = d.anchorChildren;
  ButtonDefinition merged;
  // merged receives the definition as completed by the button's own. It is copied back below
  // because obj::create() places the widget and adds its action from d, not from the button. A
  // width or height in the descriptor goes before that of the definition.
  const Widget button = main::button->create(std::move(call), &merged);
  d.x = merged.x, d.y = merged.y, d.left = merged.left, d.right = merged.right;
  d.top = merged.top, d.bottom = merged.bottom, d.alpha = merged.alpha, d.isVisible = merged.isVisible;
  if (!d.width.isGiven()) d.width = merged.width;
  if (!d.height.isGiven()) d.height = merged.height;
  d.action = merged.action, d.actionDouble = merged.actionDouble, d.soundId = merged.soundId;
  if (d.id == Key("buttonClose")) giveRoom(button, merged);
  return Built(button.display());
}

Built makeSheetFrame(WidgetDescriptor& d) {
  const Ref<engine::Sheet> sheet = d.sheet ? d.sheet : main::imageSheet->getPreloadResource(d.sheetId);
  if (!sheet) return {};
  return engine::make<engine::Image>(sheet, static_cast<int>(d.frame.value(1)));
}

Ref<engine::Rectangle> makeBlack(double width, double height, double radius) {
  auto rectangle = engine::make<engine::Rectangle>(width, height, radius);
  rectangle->fill.colour = engine::Colour{0, 0, 0, 1};
  return rectangle;
}

Built makeCircle(WidgetDescriptor& d) { return engine::make<engine::Circle>(d.radius.value()); }

Built makeRectangle(WidgetDescriptor& d) {
  // One given side makes a square.
  if (!d.width.isGiven()) d.width = d.height;
  if (!d.height.isGiven()) d.height = d.width;
  // Made with positive sides; a negative one in the descriptor mirrors the shape when
  // obj::create() scales it.
  return makeBlack(std::abs(d.width.value()), std::abs(d.height.value()), d.rectRadius.value());
}

struct WidgetKind {
  bool (*isMeant)(const WidgetDescriptor&);
  Built (*make)(WidgetDescriptor&);
};

// The first kind that is given decides what is made.
constexpr WidgetKind kinds[] = {
    {[](const WidgetDescriptor& d) { return !!d.sprite; }, makeSprite},
    {[](const WidgetDescriptor& d) { return d.group; }, makeGroup},
    {[](const WidgetDescriptor& d) { return d.container; }, makeContainer},
    {[](const WidgetDescriptor& d) { return !d.snapshotObjects.empty(); }, makeSnapshot},
    {[](const WidgetDescriptor& d) { return !!d.button; }, makeButton},
    {[](const WidgetDescriptor& d) { return d.text && !d.emText; }, makeText},
    {[](const WidgetDescriptor& d) { return d.nativeText || d.nativeBox; }, makeNativeField},
    {[](const WidgetDescriptor& d) { return d.inputText || d.inputBox; }, makeInput},
    {[](const WidgetDescriptor& d) { return !!d.comboBox; }, makeComboBox},
    {[](const WidgetDescriptor& d) { return !d.checkBox.isNothing(); }, makeCheckBox},
    {[](const WidgetDescriptor& d) { return d.durabilityBar; }, makeDurabilityBar},
    {[](const WidgetDescriptor& d) { return !!d.emText; }, makeEmbossedText},
    {[](const WidgetDescriptor& d) { return d.scroll; }, makeScroll},
    {[](const WidgetDescriptor& d) { return d.metalBorderType.isGiven(); }, makeMetalBorder},
    {[](const WidgetDescriptor& d) { return !!d.defaultFile; }, makeImageButton},
    {[](const WidgetDescriptor& d) { return d.sheetId || d.sheet; }, makeSheetFrame},
    {[](const WidgetDescriptor& d) { return d.slider || d.restSlider; }, makeSlider},
    {[](const WidgetDescriptor& d) { return d.progressBar; }, makeProgressBar},
    {[](const WidgetDescriptor& d) { return !!d.image; }, makeImage},
    {[](const WidgetDescriptor& d) { return d.radius.isGiven(); }, makeCircle},
    {[](const WidgetDescriptor& d) { return d.width.isGiven() || d.height.isGiven(); }, makeRectangle},
};

// Never returns an empty result, which obj::create() relies on when it dereferences it. If the
// chosen maker fails, no further kind is tried: a square takes its place, sized by the width, else
// the height, else 5 percent of SHK.
Built makeKind(WidgetDescriptor& d) {
  const auto meant = std::find_if(std::begin(kinds), std::end(kinds),
                                  [&](const WidgetKind& kind) { return kind.isMeant(d); });
  if (meant != std::end(kinds))
    if (Built built = meant->make(d)) return built;
  const double side = std::abs(d.width.value(d.height.value(SHK * 0.05)));
  return engine::make<engine::Rectangle>(side, side);
}

// Runs after scaling, because a flip multiplies the scale that is already set. What the descriptor
// leaves open for alpha, anchors and visibility keeps the value from the maker.
void dress(Display& display, const WidgetDescriptor& d) {
  if (d.anchorX.isGiven()) display.anchorX = d.anchorX.value();
  if (d.anchorY.isGiven()) display.anchorY = d.anchorY.value();
  display.rotation = d.rotation.value();
  display.isHitTestable = d.isHitTestable;
  if (auto* shape = dynamic_cast<engine::Shape*>(&display); shape && d.strokeWidth.isGiven()) {
    shape->strokeWidth = d.strokeWidth.value();
    if (d.strokeColor.isGiven()) shape->strokeColour = d.strokeColor.colour();
  }
  if (d.alpha.isGiven()) display.alpha = d.alpha.value();
  if (d.flipX) display.xScale *= -1;
  if (d.flipY) display.yScale *= -1;
  if (d.isVisible != Choice::open) display.isVisible = d.isVisible == Choice::yes;
  if (d.blendMode) display.blend = blendOf(d.blendMode.text());
}

// A named child of the parent takes the widget, else the parent itself, on top of its children. Either way
// the parent knows it by its id.
void insert(const Widget& widget, const Ref<engine::Group>& parent, const WidgetDescriptor& d) {
  // Without a living parent the widget stays on its own, and the caller may insert it later.
  if (!parent || parent->isRemoved()) return;
  partOf(*parent).name(d.id, widget);
  // A parentId that is not found is logged by the lookup, and the widget then goes into the parent
  // itself.
  const Widget named = d.parentId.isNone() ? Widget() : Widget(parent)[d.parentId];
  if (auto* group = named.as<engine::Group>())
    putInto(*group, widget);
  else
    parent->insert(Ref<Display>(widget.display()));
}

}  // namespace

// What a row tells the list that holds it, and what the screen keeps with the widget. The record's own table
// stays as it is, whatever is remembered later.
static Value fieldsOf(const WidgetDescriptor& d) {
  Value fields;
  const auto add = [&](Key name, const Number& number) {
    if (number.isGiven()) fields.set(name, number.value());
  };
  add("contWidth", d.contWidth), add("contHeight", d.contHeight);
  add("numColumn", d.numColumn), add("numRow", d.numRow);
  if (d.isUnderTopObj) fields.set("isUnderTopObj", true);
  // Comes last, so an entry of the data replaces a field of the same name set above.
  for (const auto& [name, value] : d.data) fields.set(name, value);
  return fields;
}

Widget obj::create(const WidgetDescriptor& descriptor) {
  WidgetDescriptor d = descriptor;
  const Ref<engine::Group> parent =
      std::exchange(d.parent, {});  // what keeps the descriptor must not keep that
  // A colour that is not known is treated as not given, so the widget keeps the one it was made
  // with or filled with.
  if (d.color.isGiven() && !d.color.isKnown()) d.color = Paint();
  const Built display = makeKind(d);
  const Widget widget(display);
  WidgetPart& part = partOf(*display);
  if (!d.id.isNone()) part.id = d.id, display->name = d.id.text();
  // Id and fields are set before insert() hands the widget on, so the parent's part can already
  // read them.
  for (const auto& [name, value] : fieldsOf(d)) part.fields.set(name, value);

  const bool isText = d.text.isText() && !d.button;
  // Texts use the width for wrapping, and image buttons already have their size. The scaling must
  // come before the placing, since edges are turned into a centre by means of the scaled size.
  if (!isText && !d.defaultFile && !d.group) widget.scaling(d.width, d.height);
  widget.position({d.x.value(), d.y.value(), d.left, d.right, d.top, d.bottom});
  dress(*display, d);
  // An image button runs its action from its own callbacks; listeners here would run it a second
  // time.
  if (!d.defaultFile) addTouchHandling(*display, d);
  fillWith(*display, d);
  if (d.color.isGiven() && !d.defaultFile) widget.setFillColor(d.color);
  // The first setText() also fits the text, which changes its size and places it by its edges
  // again.
  if (isText) widget.setText(d.text);
  addBlocking(*display, d);
  insert(widget, parent, d);
  return widget;
}

engine::Point obj::getObjXY(const Widget& widget) { return widget ? widget->toScreen({}) : engine::Point(); }

// Finds a place for a popup beside a target: above it if there is room, else below, else at its
// side. The result is relative to the middle of the screen.
engine::Point obj::getObjTargetXY(const Widget& popup, const Widget& target) {
  const engine::Point aim = getObjXY(target);
  const engine::Rect covered = target->screenBounds();
  const double targetWidth = covered.width, targetHeight = covered.height;
  const double width = popup.getWidth(), height = popup.getHeight() - SHK * 0.02;
  const auto within = [](double value, double low, double high) {
    // The lower limit wins if the limits cross, as they do for a popup wider than the screen;
    // std::clamp would be undefined there.
    return std::max(std::min(value, high), low);
  };
  engine::Point at{within(aim.x, width / 2, SW - width / 2), aim.y - height / 2 - targetHeight / 2};
  // On a screen of 1000 by 600, a popup with width 200 and height 100 over a target of 40 by 40 at
  // (500, 60) would have its centre at 60 - 50 - 20 = -10. That is above the limit of 50, so it
  // goes below, to 130, and the result is (0, -170).
  if (at.y <= height / 2) at.y = aim.y + height / 2 + targetHeight / 2;
  // Goes aside when it fits neither below nor above, towards the half of the screen the target is
  // not in.
  if (at.y >= SH - height / 2 && aim.y - height / 2 - targetHeight / 2 <= height / 2) {
    const double aside = width / 2 + targetWidth / 2;
    at = {aim.x > SW / 2 ? aim.x - aside : aim.x + aside, within(aim.y, height / 2, SH - height / 2)};
  }
  return {at.x - SW / 2, at.y - SH / 2};
}

}  // namespace vastel
