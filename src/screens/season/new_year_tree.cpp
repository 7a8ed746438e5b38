/*
 * Builds the tree as a stack of pictures, sets it to a level at once, or plays the passage to the
 * next one. `parts` and `glow` lay out the widgets that `show`, `light` and `decorate` later look
 * up by id. `decorate` starts a chain for each new toy: `launch` throws a ball out from the
 * source, `fall` brings it to its place, and `flash` reveals the painted toy there. The toys
 * aren't widgets of their own: the count remembered on "toys" tells the filter how many to show.
 * What flies lives in the group "air", which `show` removes before it sets the final state.
 */
#include "screens/season/new_year_tree.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "base/content.h"
#include "base/random.h"
#include "screens/animation/animation.h"

namespace vastel::new_year_tree {

namespace {

using engine::Easing;
using engine::Property;

// The order is that of the levels: level n brings entry n - 1, so level 1 brings the tinsel and
// level 6 the glow behind the tree. The names are also widget ids and must match those in `parts`
// and `glow`.
constexpr Key kDecorations[] = {"tinsel", "rain", "garland", "figures", "star", "garlandBg"};
constexpr int kLevels = std::size(kDecorations);
const char* const kFlight = "toy_delivery";

double side() { return 0.84 * SHK; }
double middleY() { return -0.035 * SHK; }

// Level 1 hangs a single toy and each further level ten more: 1, 11, 21 and so on up to 51 at
// level 6, where it stops growing.
int toysAt(int level) { return level < 1 ? 0 : 1 + 10 * (std::min(level, kLevels) - 1); }

// The mask numbers the toys by its red, four steps apart.
void showToys(const Widget& toys, int count) {
  // With all 51 toys the threshold is 204 / 255 = 0.8.
  toys.setFilterValue("last", 4.0 * count / 255);
  toys.remember("count", count);
}

std::vector<engine::Move> scaled(double scale) {
  return {{Property::xScale, scale}, {Property::yScale, scale}};
}

// A group is moved in place of its picture, so that its own size is a scale of 1.
Widget sprite(const Widget& air, const Value& image, double width, engine::Point at) {
  const Widget group = obj::create({.parent = air, .group = true, .x = at.x, .y = at.y});
  obj::create({.parent = group, .image = image, .width = width});
  return group;
}

struct Toy {
  Widget air, toys;
  int number = 0;
  engine::Point from, to;
};

void flash(const Toy& toy) {
  const Widget star = sprite(toy.air, "star1", 0.07 * SHK, toy.to);
  const auto fade = [toy, star] {
    // Revealing a number reveals the lower ones too. The larger count is kept, so a ball that
    // lands after a higher-numbered one doesn't hide toys again.
    showToys(toy.toys, std::max(toy.number, toy.toys("count").whole()));
    engine::transit(*star.display(), scaled(0.5), {.time = 250, .tag = kFlight});
    effect::fadeAndRemove(star, 250);
  };
  engine::transit(*star.display(), scaled(2.5), {.time = 250, .tag = kFlight, .onComplete = fade});
}

void fall(const Toy& toy, const Widget& ball) {
  engine::transit(*ball.display(), scaled(0.1), {.tag = kFlight});
  // The two axes run apart with different easings, so the ball drifts sideways first and then
  // drops in a curve. Only the vertical move carries the ending, so `flash` runs once.
  engine::transit(*ball.display(), {{Property::x, toy.to.x}}, {.easing = Easing::outQuad, .tag = kFlight});
  engine::transit(*ball.display(), {{Property::y, toy.to.y}},
                  {.easing = Easing::inQuad, .tag = kFlight, .onComplete = [toy, ball] {
                     flash(toy);
                     ball.remove();
                   }});
}

void launch(const Toy& toy) {
  // The throw goes in a random direction, over 2 to 8 hundredths of the screen's height in whole
  // units.
  const auto distance =
      static_cast<double>(chance::looks.draw(std::lround(0.02 * SHK), std::lround(0.08 * SHK)));
  const double angle = static_cast<double>(chance::looks.draw(-180, 180)) * std::numbers::pi / 180;
  const Widget ball = sprite(toy.air, "image/shop/animation/ny_balls.png", 0.07 * SHK, toy.from);
  ball->xScale = 0.1, ball->yScale = 0.1, ball->alpha = 0;
  effect::fade(ball, 1, {.time = 250, .tag = kFlight});
  std::vector<engine::Move> burst = scaled(1);
  burst.push_back({Property::x, toy.from.x + distance * std::cos(angle)});
  burst.push_back({Property::y, toy.from.y + distance * std::sin(angle)});
  engine::transit(*ball.display(), burst, {.tag = kFlight, .onComplete = [toy, ball] { fall(toy, ball); }});
}

}  // namespace

WidgetDescriptor glow() {
  return {.id = "garlandBg", .image = "garland_bg", .width = SWK, .height = SHK, .alpha = 0};
}

WidgetList parts() {
  const auto onTree = [](Key id, Key image, Key parentId = "tree") {
    return WidgetDescriptor{.id = id, .parentId = parentId, .image = image, .width = side()};
  };
  return {{.id = "tree", .group = true, .y = middleY()},
          onTree({}, "new_year_tree"),
          onTree("tinsel", "ny_tree_decor2"),
          onTree("rain", "ny_tree_decor1"),
          {.id = "garland", .parentId = "tree", .group = true},
          onTree("garlandOn", "ny_tree_garland_on", "garland"),
          onTree({}, "ny_tree_garland_off", "garland"),
          onTree("figures", "ny_tree_decor3"),
          {.id = "toys",
           .parentId = "tree",
           .width = side(),
           .height = side(),
           .color = "white",
           .composite = Value::list({"image/interface/seasonal/new_year/tree_toys.png",
                                     "image/interface/seasonal/new_year/tree_mask.png"}),
           .filter = "composite.custom.newYearToy"},
          {.id = "star", .parentId = "tree", .group = true, .y = -0.47 * side()},
          {.id = "starLight", .parentId = "star", .image = "ny_star_light", .width = 0.4 * SHK},
          {.parentId = "star", .image = "ny_star", .width = 0.11 * SHK}};
}

// Only the lit pictures inside the groups "garland" and "star" are faded. `show` and `decorate`
// work on the alpha of the groups themselves, so blinking and appearing don't disturb each other.
void light(const Screen& board) {
  for (const Key lamp : {Key("garlandOn"), Key("starLight")})
    effect::fade(board[lamp], 0,
                 {.time = 2500, .easing = Easing::thereAndBack, .iterations = 0, .tag = "ny_interface"});
}

void show(const Screen& board, int level) {
  board.find("air").remove();
  for (int at = 0; at < kLevels; ++at) {
    // A fade begun by `decorate` would otherwise go on changing the alpha that is set next.
    engine::cancelTransitions(*board[kDecorations[at]].display());
    board[kDecorations[at]]->alpha = at < level ? 1 : 0;
  }
  showToys(board["toys"], toysAt(level));
}

void decorate(const Screen& board, int level, const Widget& source) {
  // Also keeps `kDecorations[level - 1]` within the array.
  if (level < 1 || level > kLevels) return;
  const Widget air =
      board.find("air") ? board["air"] : obj::create({.id = "air", .parent = board.group, .group = true});
  const Value places = content("season/new_year_spruce_balls");
  const int hanging = toysAt(level - 1);
  // For level 3, 11 toys hang already, so numbers 12 to 21 start 100 to 1000 ms from now. The
  // decoration follows at 2000.
  for (int number = hanging + 1; number <= toysAt(level); ++number) {
    const Value& place = places[number];
    // Places are shares of half the tree's side, measured from its middle: 0.5 across is 0.21 of
    // SHK. `middleY` is added because the balls fly in "air", not inside the shifted group "tree".
    const Toy toy{air,
                  board["toys"],
                  number,
                  air->toLocal(obj::getObjXY(source)),
                  {place[1].number() * side() / 2, middleY() + place[2].number() * side() / 2}};
    effect::after(air, 100 * (number - hanging), [toy] { launch(toy); });
  }
  effect::after(air, 2000, [decoration = board[kDecorations[level - 1]]] {
    effect::fade(decoration, 1, {.tag = "ny_decorate_tree"});
  });
}

}  // namespace vastel::new_year_tree
