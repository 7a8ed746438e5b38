/*
 * Does the geometry for battle animations and starts their tweens. Lists of property changes are
 * joined with +, then handed to tween or lastTween, which pass them on to the engine.
 */
#include "screens/battle/moves.h"

#include <numbers>

#include "base/geometry.h"
#include "base/random.h"
#include "services/sound/sound.h"

namespace vastel::battle {

double bearing(Point from, Point to) { return geometry2::getAngleDegrees(from.x, from.y, to.x, to.y); }

// Bearings count from up but cosine and sine from the right, hence the 90 degrees. With y growing
// downwards, bearing 0 and distance 10 lead to (0, -10), and bearing 90 to (10, 0).
Point along(Point from, double bearing, double distance) {
  const double angle = (bearing - 90) * std::numbers::pi / 180;
  return from + distance * Point{std::cos(angle), std::sin(angle)};
}

// A fraction is cut off before the draw: 2.9 draws as 2.
double draw(double n) { return static_cast<double>(chance::looks.draw(static_cast<int64_t>(n))); }

Moves operator+(Moves a, const Moves& b) {
  a.list.insert(a.list.end(), b.list.begin(), b.list.end());
  return a;
}

// The present scale is read at the call, not when the tween starts: 0.5 grown by 2 aims at 1.
Moves grown(const Widget& widget, double factor) {
  return {{{Property::xScale, factor * widget->xScale}, {Property::yScale, factor * widget->yScale}}};
}

engine::Timer tween(const Widget& widget, const Moves& moves, engine::TransitionOptions options) {
  return widget ? engine::transit(*widget.display(), moves.list, std::move(options)) : engine::Timer();
}

void lastTween(const Widget& widget, const Moves& moves, engine::TransitionOptions options) {
  // The caller's callback runs after the removal. It is copied to a local first, so that it
  // survives even if removing the widget frees this closure. For an empty widget no tween starts,
  // and the callback isn't called.
  options.onComplete = [widget, then = std::move(options.onComplete)] {
    const std::function<void()> kept = then;
    widget.remove();
    if (kept) kept();
  };
  tween(widget, moves, std::move(options));
}

void put(const Widget& widget, Point place) { widget->x = place.x, widget->y = place.y; }
void setScale(const Widget& widget, double scale) { widget->xScale = scale, widget->yScale = scale; }

void playSound(const Value& id) {
  if (id) main::sound->run(Value::record({{"id", id}}));
}

Widget makeLayer(const Widget& parent, const Value& layer, double size) {
  // A missing field stays unset and doesn't become 0, which would be a real position or size. A
  // value of 0.5 with cells of 80 gives 40.
  const auto measure = [&](Key field) {
    return layer[field] ? Number(layer[field].number() * size) : Number();
  };
  // Only a layer with neither width nor height defaults to one cell; with a height alone the width
  // is left unset.
  const Widget made =
      obj::create({.id = layer["id"],
                   .parent = parent,
                   .image = layer["image"],
                   .radius = measure("radius"),
                   .width = layer["width"] || layer["height"] ? measure("width") : Number(size),
                   .height = measure("height"),
                   .x = measure("x"),
                   .y = measure("y"),
                   .left = measure("left"),
                   .right = measure("right"),
                   .top = measure("top"),
                   .bottom = measure("bottom"),
                   .rotation = layer["rotation"],
                   .flipX = static_cast<bool>(layer["flipX"]),
                   .flipY = static_cast<bool>(layer["flipY"]),
                   .color = layer["color"],
                   .alpha = layer["alpha"],
                   .isVisible = layer["isVisible"] == Value(false) ? Choice::no : Choice::open,
                   .blendMode = layer["blendMode"],
                   .filter = layer["filter"],
                   .isHitTestable = static_cast<bool>(layer["isHitTestable"])});
  made.remember("defaultColor", layer["color"]);
  return made;
}

}  // namespace vastel::battle
