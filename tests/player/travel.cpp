/*
 * Takes him across the map in short legs. travelTo plans a way with the atlas and walks it point
 * by point, stopping every few firings to eat, refill and check his load, and plans again whenever
 * something has interrupted him. walkTo goes straight at its target without a plan. Both start the
 * walk through setOut and then let the game's clock run, with the cache entry "go" telling whether
 * he is still moving.
 */
#include "travel.h"

#include "base/constants.h"
#include "combat.h"
#include "gear.h"
#include "provisions.h"
#include "self.h"
#include "services/storage/cache.h"

namespace vastel::player {

using geometry2::Point;

namespace {

constexpr double kNear = 0.02 / 512;  // some steps
constexpr int kLookEvery = 8;         // firings between two looks at himself

double distance(Point a, Point b) { return geometry2::getDistance(a.x, a.y, b.x, b.y); }
bool isThere(Point target) { return distance(here(), target) < kNear; }

// Who runs out stops to look for more, though not again within a few hours.
bool wantsHalt() {
  constexpr double kBetween = 8;
  // haltedAt is set only when the answer is yes, so a refusal doesn't start the 8 hours again.
  // isProvisioning keeps a journey made during a halt from halting in its turn.
  if (!isHungry() || self.isProvisioning || std::abs(hours() - self.haltedAt) < kBetween) return false;
  self.haltedAt = hours();
  return true;
}

// What he can't do without may still be too much: a job's freight, for one.
bool isLightEnough() {
  if (main::cache->get("isSlightlyOverload") || main::cache->get("isOverload")) pack();
  return !main::cache->get("isOverload");
}

void setOut(Point target) {
  main::cache->edit("targetPos", Value::record({{"x", target.x}, {"y", target.y}}));
  main::character->move();
}

}  // namespace

double wayTo(Point target) {
  const std::vector<Point> way = self.atlas.findWay(here(), target);
  return way.empty() ? 1e9 : Atlas::lengthOf(here(), way);
}

bool walkTo(Point target) {
  for (int tries = 0; tries < 5 && !isThere(target); ++tries) {
    if (!isLightEnough()) return false;
    setOut(target);
    wait([] { return static_cast<bool>(main::cache->get("go")); });
  }
  return isThere(target);
}

bool travelTo(Point target) {
  constexpr int kMostWays = 60;
  constexpr double kClose = 3.0 / 512;
  // Both are remembered from the start, since only an event put off or arms lost after setting out
  // end the journey.
  const int postponed = self.postponed;
  const bool wasArmed = isArmed();
  for (int ways = 0; ways < kMostWays && !isThere(target); ++ways) {
    std::vector<Point> way = self.atlas.findWay(here(), target);
    note("goes to %.3f %.3f, %.0f km at %.1f km/h", target.x, target.y, Atlas::lengthOf(here(), way),
         main::cache->get("speed").number());
    if (way.empty()) return false;
    // What waits there he has just left for another day.
    if (self.postponed != postponed && distance(here(), target) < kClose) return false;
    const double deaths = stat("deathCount");
    for (const Point next : way) {
      int stops = 0;
      // A break out of this loop leaves next unreached, which also ends the walk along the old way
      // and has a new one planned from where he then stands.
      while (!isThere(next) && ++stops < 200) {
        care();
        refill();
        if (!isLightEnough()) return false;
        if (wantsHalt()) {
          self.isProvisioning = true;
          provision();
          self.isProvisioning = false;
          break;
        }
        const Point before = here();
        const int battles = self.battles;
        setOut(next);
        // credit books all since the last entry, so the time before the walk goes to "other" and
        // the walk itself to "travel".
        credit("other");
        for (int firing = 0; firing < kLookEvery && main::cache->get("go"); ++firing) passMoment();
        credit("travel");
        if (self.battles != battles) {
          takeSpoils();
          cook();
          if (!self.nature.works) break;
          makeThings();
          if (wasArmed && !isArmed() && !self.isProvisioning) return false;
          break;
        }
        if (main::cache->get("go")) continue;
        // He has stopped without moving at all, so this leg is barred; otherwise findWay could
        // offer it again.
        if (distance(before, here()) < 1e-9) {
          note("can't get on from %.4f %.4f", here().x, here().y);
          self.atlas.bar(here(), next);
          break;
        }
      }
      if (!isThere(next) || stat("deathCount") != deaths) break;
    }
    if (stat("deathCount") != deaths) return false;  // he thinks again
  }
  return isThere(target);
}

}  // namespace vastel::player
