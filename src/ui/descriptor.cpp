/*
 * Merges a definition with the template or call behind it: what the receiver already has stays,
 * and the other side only fills the gaps. The public fill methods hand a list of member pointers
 * to fillFields, which asks an isGiven overload about each field and copies those left out.
 * Buttons and screens then join their children by id in fillChildren, which calls fill again for
 * two children that share an id. The receiver is changed in place, so the order in which sources
 * are applied decides which of them wins.
 */
#include <algorithm>
#include <tuple>
#include <utility>

#include "base/helpers.h"
#include "ui/button.h"
#include "ui/screen.h"

// How definitions, templates and calls meet: field by field, what one leaves out comes from the next.
namespace vastel {

namespace {

bool isGiven(const Key& key) { return !key.isNone(); }
bool isGiven(const Value& value) { return !value.isNothing(); }
bool isGiven(const Number& number) { return number.isGiven(); }
bool isGiven(const Paint& paint) { return paint.isGiven(); }
// Judged by its start alone: a gradient without `from` counts as left out and is replaced whole,
// whatever else it holds.
bool isGiven(const Gradient& gradient) { return gradient.from.isGiven(); }
// A plain flag can't tell false from left out, so a false in the definition gives way to a true in
// the template. A field that must be able to say no against its template needs the type Choice,
// where just `open` means left out.
bool isGiven(bool flag) { return flag; }
bool isGiven(Choice choice) { return choice != Choice::open; }
template <class... Arguments>
bool isGiven(const HandlerOf<Arguments...>& handler) {
  return static_cast<bool>(handler);
}
template <class T>
bool isGiven(const engine::Ref<T>& object) {
  return static_cast<bool>(object);
}
// A list with entries is kept whole and not joined with the other side's, while an empty one
// counts as left out. A definition therefore can't empty a list that its template fills.
template <class T>
bool isGiven(const std::vector<T>& list) {
  return !list.empty();
}

// The tuple holds pointers to members of different types, and the fold visits them in the order of
// the list. Each field is decided alone, so a record may end up with `x` from one side and `left`
// from the other. A filled field counts as given from then on, which is why the earlier of several
// sources wins. A field of a new type needs its isGiven above this template, where the lookup can
// find it.
template <class Record, class... Members>
void fillFields(Record& to, const Record& from, const std::tuple<Members...>& members) {
  const auto fill = [&](auto member) {
    if (!isGiven(to.*member)) to.*member = from.*member;
  };
  std::apply([&](auto... member) { (fill(member), ...); }, members);
}

// Children with one id are one. Those of the template keep its order, and what is added lies over them.
void fillChildren(WidgetList& to, const WidgetList& from) {
  // Without children on the other side the list stays untouched, so children in it that share an
  // id aren't joined either.
  if (from.empty()) return;
  // Swaps the roles: `to` becomes a copy of the template's children, and the definition's own wait
  // in `own` to be laid over them. With {panel, title, text} in the template and {title, confirm}
  // in the definition the result is {panel, title, text, confirm}, where the title has its own
  // fields first and the template's for the rest.
  WidgetList own = std::exchange(to, from);
  for (WidgetDescriptor& child : own) {
    // The search runs over `to` as it grows, so two own children with the same new id become one
    // as well, the later lying over the earlier. A child without an id matches nothing and goes to
    // the end.
    const auto same = std::find_if(to.begin(), to.end(), [&](const WidgetDescriptor& one) {
      return !one.id.isNone() && one.id == child.id;
    });
    if (same == to.end()) {
      to.push_back(std::move(child));
      continue;
    }
    // The gaps of the child are filled first, then the result takes the place of the template's
    // one. The other way round, the template's fields would be overwritten before they were read.
    // Writing into the old place keeps the template's order.
    child.fill(*same);
    *same = std::move(child);
  }
}

using D = WidgetDescriptor;
// A field of the descriptor is inherited only if it stands in this list. Nothing checks the list
// against the struct, so a new field that is forgotten here still compiles, but its value in a
// template never reaches the widgets based on it.
const std::tuple widgetFields{&D::id,
                              &D::parent,
                              &D::parentId,
                              &D::sprite,
                              &D::group,
                              &D::container,
                              &D::snapshotObjects,
                              &D::button,
                              &D::buttonObj,
                              &D::text,
                              &D::nativeText,
                              &D::nativeBox,
                              &D::inputText,
                              &D::inputBox,
                              &D::comboBox,
                              &D::checkBox,
                              &D::durabilityBar,
                              &D::emText,
                              &D::scroll,
                              &D::metalBorderType,
                              &D::defaultFile,
                              &D::overFile,
                              &D::sheetId,
                              &D::sheet,
                              &D::frame,
                              &D::slider,
                              &D::restSlider,
                              &D::progressBar,
                              &D::image,
                              &D::imageDefault,
                              &D::baseDir,
                              &D::radius,
                              &D::width,
                              &D::height,
                              &D::rectRadius,
                              &D::x,
                              &D::y,
                              &D::left,
                              &D::right,
                              &D::top,
                              &D::bottom,
                              &D::anchorX,
                              &D::anchorY,
                              &D::rotation,
                              &D::flipX,
                              &D::flipY,
                              &D::anchorChildren,
                              &D::color,
                              &D::overColor,
                              &D::defaultColor,
                              &D::bgColor,
                              &D::alpha,
                              &D::isVisible,
                              &D::blendMode,
                              &D::strokeWidth,
                              &D::strokeColor,
                              &D::texture,
                              &D::simpleTexture,
                              &D::composite,
                              &D::filter,
                              &D::filterValues,
                              &D::borderX,
                              &D::borderY,
                              &D::duplicate,
                              &D::gradient,
                              &D::font,
                              &D::fontSize,
                              &D::align,
                              &D::widthMax,
                              &D::heightMax,
                              &D::emColor,
                              &D::inputType,
                              &D::placeholder,
                              &D::maxChar,
                              &D::hasBackground,
                              &D::value,
                              &D::imageBg,
                              &D::imageOver,
                              &D::colorBg,
                              &D::colorOver,
                              &D::smoothness,
                              &D::progress,
                              &D::notImage,
                              &D::useFilter,
                              &D::customMainColor,
                              &D::row,
                              &D::spaceY,
                              &D::friction,
                              &D::border,
                              &D::verticalScroll,
                              &D::horizontalScroll,
                              &D::hideBackground,
                              &D::isBounceEnabled,
                              &D::backgroundColor,
                              &D::arrow,
                              &D::maxRows,
                              &D::drawLimit,
                              &D::isSearch,
                              &D::contWidth,
                              &D::contHeight,
                              &D::numColumn,
                              &D::numRow,
                              &D::isUnderTopObj,
                              &D::frameWidth,
                              &D::frameHeight,
                              &D::frameCount,
                              &D::time,
                              &D::loopCount,
                              &D::tap,
                              &D::touch,
                              &D::holdTouch,
                              &D::action,
                              &D::actionDouble,
                              &D::holdAction,
                              &D::holdActionStart,
                              &D::holdActionRelease,
                              &D::event,
                              &D::soundId,
                              &D::block,
                              &D::blockTap,
                              &D::isHitTestable,
                              &D::editing,
                              &D::submitted,
                              &D::onLostFocus,
                              &D::onSelect,
                              &D::onCheck,
                              &D::listener,
                              &D::notDraw,
                              &D::data};

using B = ButtonDefinition;
// The children in `obj` are left out on purpose of the merge by field, which would take one side's
// list whole; fillChildren joins them by id. `data` is listed for the case that just one side has
// it.
const std::tuple buttonFields{&B::id,
                              &B::templateId,
                              &B::notGlobal,
                              &B::parent,
                              &B::x,
                              &B::y,
                              &B::left,
                              &B::right,
                              &B::top,
                              &B::bottom,
                              &B::width,
                              &B::height,
                              &B::alpha,
                              &B::isVisible,
                              &B::anchorChildren,
                              &B::action,
                              &B::actionDouble,
                              &B::holdAction,
                              &B::holdActionStart,
                              &B::holdActionRelease,
                              &B::event,
                              &B::soundId,
                              &B::create,
                              &B::update,
                              &B::open,
                              &B::close,
                              &B::data};

using S = ScreenDefinition;
// Handlers are replaced, not chained. The dialog "message" gives its own `close` and
// `updateBeforeOpen`, so it has to call the functions of "leather_dialog" itself, while `create`,
// which it leaves out, comes from the template. `obj` is joined apart, as for buttons.
const std::tuple screenFields{&S::id,
                              &S::templateId,
                              &S::layer,
                              &S::isOpen,
                              &S::x,
                              &S::y,
                              &S::left,
                              &S::right,
                              &S::top,
                              &S::bottom,
                              &S::width,
                              &S::height,
                              &S::notBg,
                              &S::image,
                              &S::texture,
                              &S::color,
                              &S::alpha,
                              &S::block,
                              &S::closeBg,
                              &S::notBackClose,
                              &S::stopsTime,
                              &S::stays,
                              &S::action,
                              &S::soundId,
                              &S::takes,
                              &S::create,
                              &S::open,
                              &S::close,
                              &S::update,
                              &S::updateBeforeOpen,
                              &S::updateAfterOpen,
                              &S::updateBeforeClose,
                              &S::updateAfterClose,
                              &S::updateBeforeRemove,
                              &S::updateTick,
                              &S::updateTick10,
                              &S::updateTick50,
                              &S::updateTick100};

}  // namespace

WidgetDescriptor::~WidgetDescriptor() = default;

// Adds at the end without a look at the ids, so children that share one stay apart here, unlike in
// fillChildren. `more` must be another list than `widgets`, since insert may not read from the
// vector that it grows.
void append(WidgetList& widgets, const WidgetList& more) {
  widgets.insert(widgets.end(), more.begin(), more.end());
}

void WidgetDescriptor::fill(const WidgetDescriptor& other) { fillFields(*this, other, widgetFields); }

void ButtonDefinition::fill(const ButtonDefinition& other) {
  // Two sets of data are joined, the button's own being applied to a new table before the other's.
  // This has to come before fillFields: afterwards a button without data would already hold the
  // other side's, and the two would be joined needlessly. The joined data counts as given, so
  // fillFields leaves it alone.
  if (data && other.data) data = inheritance3(inheritance3(Value::table(), data), other.data);
  fillFields(*this, other, buttonFields);
  fillChildren(obj, other.obj);
}

// Children that only the template has come along complete; those that both have are filled field
// by field. A further source may be applied afterwards and then fills just what is still open.
void ScreenDefinition::fill(const ScreenDefinition& other) {
  fillFields(*this, other, screenFields);
  fillChildren(obj, other.obj);
}

}  // namespace vastel
