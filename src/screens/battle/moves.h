#pragma once

#include "screens/animation/animation.h"

// The few moves of which all that is seen in a battle is made.
namespace vastel::battle {

using effect::after;
using effect::fade;
using effect::fadeAndRemove;
using engine::Easing;
using engine::Point;
using engine::Property;

inline Point operator+(Point a, Point b) { return {a.x + b.x, a.y + b.y}; }
inline Point operator-(Point a, Point b) { return {a.x - b.x, a.y - b.y}; }
inline Point operator*(double factor, Point a) { return {factor * a.x, factor * a.y}; }
inline Point placeOf(const Widget& widget) { return {widget->x, widget->y}; }
inline double lengthOf(Point way) { return std::hypot(way.x, way.y); }
// In degrees, clockwise from up: a picture that points up and is turned by it points along the way.
double bearing(Point from, Point to);
Point along(Point from, double bearing, double distance);
// A whole number from 1 to n, from the stream of looks.
double draw(double n);

// What a tween changes: at(target) + turned(90) + opacity(0).
struct Moves {
  std::vector<engine::Move> list;
};
Moves operator+(Moves a, const Moves& b);
inline Moves at(Point place) { return {{{Property::x, place.x}, {Property::y, place.y}}}; }
inline Moves opacity(double alpha) { return {{{Property::alpha, alpha}}}; }
inline Moves turned(double degrees) { return {{{Property::rotation, degrees}}}; }
inline Moves scaled(double scale) { return {{{Property::xScale, scale}, {Property::yScale, scale}}}; }
inline Moves changed(std::variant<Property, std::string> what, double to) {
  return {{{std::move(what), to}}};
}
// So many times its present size.
Moves grown(const Widget& widget, double factor);

engine::Timer tween(const Widget& widget, const Moves& moves, engine::TransitionOptions options);
// The same, and then it is removed.
void lastTween(const Widget& widget, const Moves& moves, engine::TransitionOptions options);
void put(const Widget& widget, Point place);
void setScale(const Widget& widget, double scale);
void playSound(const Value& id);

// Makes a layer of a cell or a token, whose record measures in cells of that size.
Widget makeLayer(const Widget& parent, const Value& layer, double size);

}  // namespace vastel::battle
