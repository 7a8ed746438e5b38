/*
 * Adds sprite animations to a player's marker, sized and placed as multiples of the marker's
 * width, and lets them remove themselves. markerOf chooses the marker, addFirework hangs a sprite
 * with fireworkListener on it, and the listener fades it out after a run. numPlay on the sprite
 * decides whether it stays for a second run, so it has to be set before play.
 */
#include "screens/animation/fireworks.h"

#include "base/random.h"
#include "screens/animation/animation.h"
#include "screens/map/world_map.h"
#include "ui/catalogue.h"

// Fireworks over a player's marker on the map.
namespace vastel::effect {

void fireworkListener(const Widget& sprite, const engine::SpriteEvent& event) {
  if (event.kind != engine::SpriteEvent::Kind::ended) return;
  fade(sprite, 0, {.time = 240, .onComplete = [sprite] {
                     if (sprite("numPlay")) sprite.remember("numPlay", sprite("numPlay").whole() + 1);
                     // Without numPlay the fallback 2 removes the sprite after its first run;
                     // counting from 0, it is merely hidden after one run and removed after the
                     // second.
                     if (sprite("numPlay").whole(2) >= 2) sprite.remove();
                   }});
}

engine::Point getFireworkPos(int number, double width) {
  const auto within = [width](double from, int steps, double step) {
    return (from + chance::looks.draw(steps) * step) * width;
  };
  if (number % 2 == 0) return {0.4 * width, within(-1.7, 30, 0.1)};
  // Of the bursts 1 to 8, number 3 alone starts from the positive side of y. A draw of 4 gives x =
  // -1.7 + 0.5 = -1.2 widths.
  return {within(-1.7, 10, 0.125), number % 3 == 0 ? within(1.7, 10, -0.13) : within(-1.7, 10, 0.125)};
}

Widget markerOf(const Parameters& p) {
  if (p["playerObj"]) return Widget(p["playerObj"]);
  const auto* map = dynamic_cast<WorldMap*>(&*main::map);
  if (!map) return {};
  if (p["userId"]) return map->getPlayerObj(p["userId"]);
  return map->player.icon->isVisible ? map->player.icon : map->player.character;
}

namespace {

// Must be twice the number of small sprites, which are removed after two runs.
constexpr int kBursts = 8;

Widget addFirework(const Widget& marker, Key sheet, double width) {
  const engine::Ref<engine::Sprite> sprite = main::imageSheet->newSprite(sheet);
  if (!sprite) return {};
  marker.as<engine::Group>()->insert(sprite);
  // The handler belongs to the sprite, so it holds a plain pointer and not a reference that would
  // keep the sprite alive.
  sprite->onEvent = [own = sprite.get()](const engine::SpriteEvent& event) { fireworkListener(own, event); };
  Widget(sprite).scaling(width);
  return sprite;
}

void play(const Widget& firework) {
  if (firework) firework.as<engine::Sprite>()->play();
}

// Of its picture; 0 without one.
double widthOf(const Widget& marker) {
  for (const Key id : {Key("img"), Key("default"), Key("circle")})
    if (const Widget part = marker.find(id)) return part.getWidth();
  return 0;
}

void confetti(const Parameters& p) {
  const Widget marker = markerOf(p);
  const double width = widthOf(marker);
  if (width <= 0) return;
  const Widget shower = addFirework(marker, "confetti", 3 * width);
  shower->y = -2 * width;
  play(shower);
}

// One great burst, then four small ones twice each.
void salute(const Parameters& p) {
  const Widget marker = markerOf(p);
  const double width = widthOf(marker);
  if (width <= 0) return;
  play(addFirework(marker, "firework1", 5 * width));

  std::vector<Widget> small;
  for (const char* sheet : {"firework2", "firework2", "firework3", "firework3"}) {
    small.push_back(addFirework(marker, std::string_view(sheet), 2 * width));
    small.back()->alpha = 0;
    small.back().remember("numPlay", 0);
  }
  for (int burst = 1; burst <= kBursts; ++burst) {
    const Widget firework = small[(burst - 1) % small.size()];
    // Bursts 1 and 5 share the first sprite, at 930 and 1850 ms: fading in, the run and fading out
    // must fit into those 920 ms.
    after(firework, 700 + 230 * burst, [=] {
      const engine::Point at = getFireworkPos(burst, width);
      firework.position({.x = at.x, .y = at.y});
      firework.as<engine::Sprite>()->setSequence("single");
      fade(firework, 1, {.time = 100, .onComplete = [firework] { play(firework); }});
    });
  }
}

const NamedAnimation signs[] = {{"command_salute", {"playerObj", "userId"}, salute},
                                {"command_confetti", {"playerObj", "userId"}, confetti}};

}  // namespace
}  // namespace vastel::effect
