#include "terrain.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

#include "emblem.h"
#include "model.h"
#include "noise.h"

namespace pictures {
namespace {

constexpr int kFine = 2;  // drawn so much larger, then made small

// A puddle, a stain or a hollow. `size` is its share of the cell, `ragged` how far it is from round, `drops`
// how many lie around it; `sunk` darkens its upper left bank, or below 0 makes a heap of it; a `soft` one
// fades into the ground.
void layPatch(Picture& picture, const Value& patch, uint32_t seed) {
  const auto number = [&](Key key, float fallback) { return float(patch[key].number(fallback)); };
  const Noise noise{seed};
  const float side = float(picture.width), radius = number("size", 0.8f) / 2, ragged = number("ragged", 0.3f),
              soft = number("soft", 0.01f), sunk = number("sunk", 0), flat = number("flat", 0.9f),
              middleX = number("x", 0.5f), middleY = number("y", 0.5f);
  const Mask drops = drawn(picture.width, picture.height, [&](cairo_t* pen) {
    Dice dice(seed);
    for (int i = 0; i < patch["drops"].whole(); ++i) {
      const float angle = dice.between(0, 360) * kDegree, away = dice.between(radius * 0.7f, 0.44f);
      cairo_arc(pen, side * (0.5f + std::cos(angle) * away), side * (0.5f + std::sin(angle) * away * flat),
                side * dice.between(0.02f, 0.13f) * (0.56f - away), 0, 7);
      cairo_fill(pen);
    }
  });
  const Mask shape = drops.made([&](int x, int y, float drop) {
    const float u = float(x) / side - middleX, v = (float(y) / side - middleY) / flat;
    const float edge = radius * (1 + ragged * noise.clouds(u * 4.5f, v * 4.5f, 3));
    const float toBorder = float(std::min({x, y, picture.width - x, picture.height - y})) / side;
    return std::max(drop, step(0, soft, edge - std::hypot(u, v)) * step(0, soft, toBorder));
  });
  const Mask bank = shape.blurred(side * 0.035f);
  const Material& made = material(patch[1].text());
  const float light = number("light", 0.45f), alpha = number("alpha", 1), reach = side * 0.02f;
  picture.lay(shape, [&](int x, int y) {
    const float u = float(x) / side, v = float(y) / side;
    const float slope =
        bank.soft(float(x) + reach, float(y) + reach) - bank.soft(float(x) - reach, float(y) - reach);
    const float sheen = step(0.2f, 0.45f, noise.clouds(u * 3 + 9, v * 14, 2)) * made.gloss * number("wet", 0);
    return shine(made, light - slope * sunk * 0.6f + sheen * 0.4f, u, v, seed).fade(alpha);
  });
}

// A model is seen more steeply than on the map, in the middle of its cell, with a short shadow and an outline
// that holds on any ground.
void layModel(Picture& picture, const Recipe& recipe) {
  constexpr float kEnlarged = 5;  // the grain of materials is made for houses
  Model model = modelOf(recipe.get("parts"), recipe.seed);
  model.turn(recipe.number("turn"));
  View view{.slant = recipe.number("slant", 42), .seed = recipe.seed, .shadowLength = 0.2f};
  for (Model::Face& face : model.faces)
    for (Model::Corner& corner : face.corners) corner.at = corner.at * kEnlarged;
  const Extent seen = extentOf(model, view.slant, 0);
  const float share = recipe.number("fill", 0.84f) / std::max(seen.right - seen.left, seen.high - seen.low);
  view.scale = float(picture.width) * share;
  view.x = 0.49f - (seen.left + seen.right) / 2 * share;
  view.y = 0.49f + (seen.low + seen.high) / 2 * share;
  const Picture thing = render(model, picture.width, picture.height, view);
  const Mask body = thing.cover().made([](int, int, float cover) { return step(0.6f, 0.9f, cover); });
  picture.lay(body.grown(float(picture.width) * 0.007f), kInk.fade(0.85f));
  picture.lay(thing);
}

// Where a wall stands in its picture.
Mask wallShape(const Recipe& recipe, int width, int height) {
  // Which sides a wall goes on to, by its number: above, right, below, left.
  constexpr const char* kJoined[] = {"0101", "1010", "0000", "1111", "0010", "1000", "0100", "0001", "1100",
                                     "1001", "0110", "0011", "0111", "1011", "1110", "1101", "0101"};
  if (width != height) return Mask(width, height, 1);
  const double side = width, thick = side * recipe.number("thick", 0.56f), near = (side - thick) / 2;
  return drawn(width, height, [&](cairo_t* pen) {
    if (const std::string along = recipe.text("sides"); !along.empty()) {
      if (along[0] == '1') cairo_rectangle(pen, 0, 0, side, thick);
      if (along[1] == '1') cairo_rectangle(pen, side - thick, 0, thick, side);
      if (along[2] == '1') cairo_rectangle(pen, 0, side - thick, side, thick);
      if (along[3] == '1') cairo_rectangle(pen, 0, 0, thick, side);
    } else {
      const char* joined = kJoined[std::clamp(std::atoi(recipe.name().c_str() + 4), 1, 17) - 1];
      cairo_rectangle(pen, near, near, thick, thick);
      if (joined[0] == '1') cairo_rectangle(pen, near, -9, thick, side / 2 + 9);
      if (joined[1] == '1') cairo_rectangle(pen, side / 2, near, side / 2 + 9, thick);
      if (joined[2] == '1') cairo_rectangle(pen, near, side / 2, thick, side / 2 + 9);
      if (joined[3] == '1') cairo_rectangle(pen, -9, near, side / 2 + 9, thick);
    }
    cairo_fill(pen);
  });
}

}  // namespace

Picture drawTerrain(const Recipe& recipe) {
  Picture picture(recipe.width, recipe.height);
  uint32_t seed = recipe.seed;
  for (const Value& patch : recipe.get("patches").items()) layPatch(picture, patch, seed++);
  if (recipe.get("parts")) layModel(picture, recipe);
  if (recipe.own.has(1)) picture.lay(drawObject(recipe));
  return picture;
}

Picture drawWall(const Recipe& recipe) {
  const int width = recipe.width * kFine, height = recipe.height * kFine;
  const float side = float(std::max(width, height)), across = recipe.number("across", 4),
              rows = recipe.number("rows", 8), shift = recipe.number("shift", 0.5f);
  // Bricks, plates or planks, so many across and so many rows of them to a cell, with gaps between them.
  const Noise noise{7};
  const Mask shape = wallShape(recipe, width, height);
  const Mask bricks = shape.made([&](int x, int y, float value) {
    const float v = float(y) / side * rows, row = std::floor(v),
                u = float(x) / side * across + (int(row) & 1 ? shift : 0.f);
    const float gap = std::min(std::fabs(u - std::round(u)) / across, std::fabs(v - std::round(v)) / rows);
    return value * step(0.006f, 0.012f, gap + noise.at(u * 3, v * 2) * 0.0025f);
  });
  Solid look;
  look.paints = materials(recipe.text("paint", "stone"));
  look.seed = 3, look.isStrip = true, look.relief = 0.8f;
  // On a square, so that a wall alone has the grain and the lines of one in a corner.
  Mask square{int(side), int(side)};
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x) square.at(x, y) = bricks.at(x, y);
  return solid(square, look).part(0, 0, width, height).resized(recipe.width, recipe.height);
}

}  // namespace pictures
