/*
 * Turns names and lists of numbers into engine colours. A named Paint keeps its key and asks the
 * palette whenever its colour is wanted, so main::color has to be made before; a Paint from a list
 * holds the finished colour.
 */
#include "ui/colour.h"

#include "base/content.h"
#include "base/start_action.h"
#include "engine/log.h"
#include "ui/paint.h"

namespace vastel {

ColourList::ColourList() : Registry("color") { initList(joinedContent("ui/color_list")); }

static void logMissing(Key id) { engine::logOnce("ERROR: color missing:\t" + id.text()); }

const Value& ColourList::getValue(Key id) const {
  if (const Value& value = get(id, "value")) return value;
  logMissing(id);
  // Static, because a reference to it is returned. It serves when the palette has no beige of its
  // own.
  static const Value beige = Value::list({1, 0.902, 0.7059});
  const Value& named = get("beige", "value");
  return named ? named : beige;
}

engine::Colour ColourList::colour(Key id) const { return colourOf(getValue(id)); }

engine::Colour colourOf(const Value& list) {
  const auto part = [&](int at) { return list[at].number(); };
  // A list {0.5, 0.2} gives grey 0.5 with alpha 0.2. Lengths outside one to three, zero among
  // them, go to the default.
  switch (list.length()) {
    case 1:
      return {part(1), part(1), part(1), 1};
    case 2:
      return {part(1), part(1), part(1), part(2)};
    case 3:
      return {part(1), part(2), part(3), 1};
    default:
      return {part(1), part(2), part(3), list[4].number(1)};
  }
}

Paint::Paint(const Value& value) {
  if (value.isTable())
    *this = Paint(colourOf(value));
  else if (value)
    *this = Paint(Key(value));
}

bool Paint::isKnown() const {
  if (kind_ != Kind::named || main::color->get(name_)) return true;
  logMissing(name_);
  return false;
}
engine::Colour Paint::colour() const { return kind_ == Kind::named ? main::color->colour(name_) : colour_; }

static const StartAction made("15%", "color", [](StartPause) { main::color.make(); });

}  // namespace vastel
