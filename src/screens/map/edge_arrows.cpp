/*
 * Places arrows where the line from near the middle of the screen to a target leaves an
 * eight-sided frame. getCrossing() yields that spot and the bearing, and an arrow is hidden when
 * there is no crossing. Quest arrows are kept in arrowTable by the place they point to; they are
 * made and removed as the list of quest targets changes. The survivor's arrow is a single widget
 * that also carries his face, which is swapped when it changes.
 */
#include <algorithm>

#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "screens/map/survivor_marker.h"
#include "screens/map/world_map.h"
#include "ui/layers.h"

// The arrows at the edge of the screen. They point to what lies beyond it.
namespace vastel {

using geometry2::Point;

// Two systems meet here: the crossing is sought on the screen, the bearing between map positions.
// The frame's centre lies slightly above the screen's middle, at 0.465 of the height, and is
// turned back into a map position for the bearing. The spot returned counts from the screen's
// middle: a crossing at 0.9 SW becomes 0.4 SW.
std::optional<SurvivorMarker::Crossing> SurvivorMarker::getCrossing(const Octagon& frame,
                                                                    Point target) const {
  const double x = 0.5 * SW, y = 0.465 * SH;
  const double w = frame.w * SW, w2 = frame.w2 * SW, h = frame.h * SH, h2 = frame.h2 * SH;
  // The corners go round the frame in order, so neighbours in the list share a side. w and h are
  // half the frame's extent; w2 and h2 are half the length of its level and upright sides.
  const std::array<Point, 8> corners = {{{x - w2, y - h},
                                         {x + w2, y - h},
                                         {x + w, y - h2},
                                         {x + w, y + h2},
                                         {x + w2, y + h},
                                         {x - w2, y + h},
                                         {x - w, y + h2},
                                         {x - w, y - h2}}};
  const engine::Point shown = map_.getMapDisplayXY(target);
  const auto crossing = geometry2::getSegmentInterOctagon({x, y}, {shown.x, shown.y}, corners).first;
  if (!crossing) return {};
  const Point centre = map_.getDisplayMapXY({x, y});
  return Crossing{bringIntoSight({crossing->x - SW / 2, crossing->y - SH / 2}),
                  geometry2::getAngleDegrees(centre.x, centre.y, target.x, target.y)};
}

// An arrow that a button, a warning or an offer would hide moves towards the middle until it can be seen.
engine::Point SurvivorMarker::bringIntoSight(engine::Point at) {
  constexpr double kStep = 0.03, kFarthest = 0.6;
  const double size = 0.085 * SHK;  // however it is turned
  engine::Point seen = at;
  // Each try goes another 3 % of the way to the middle: a start at x = 400 is tried at 400, 388,
  // 376 and so on. If no spot before 60 % is free, the first one is used after all.
  for (double way = 0; way < kFarthest; way += kStep) {
    seen = {at.x * (1 - way), at.y * (1 - way)};
    const engine::Rect arrow{seen.x + (SW - size) / 2, seen.y + (SH - size) / 2, size, size};
    const auto hides = [&](const auto& part) {
      return part->isVisible && part->alpha > 0.1 && part->screenBounds().overlaps(arrow);
    };
    const auto hasHiding = [&](const auto& screen) {
      const auto* parts = dynamic_cast<const engine::Group*>(screen.get());
      return parts && parts->isVisible && std::ranges::any_of(parts->children(), hides);
    };
    if (std::ranges::none_of(main::graphic->getLayer("ui_navigator")->children(), hasHiding)) return seen;
  }
  return at;
}

static Widget makeQuestArrow(const QuestMark& entry) {
  const Widget arrow =
      obj::create({.parent = engine::Ref(main::graphic->getLayer("map_effect")), .group = true});
  obj::create({.parent = arrow,
               .image = entry.arrowIcon ? entry.arrowIcon : Value("player_global"),
               .width = 0.06 * SHK,
               .color = Paint(entry.arrowIconColor)});
  obj::create({.parent = arrow, .width = 0.06 * SHK, .height = 0.06 * SHK, .alpha = 0.01});
  return arrow;
}

void SurvivorMarker::updateArrowQuest() {
  std::map<Key, Point> targets;
  for (const QuestMark& entry : main::quest->getArrowDataList()) {
    const Key id = entry.areaId;
    const auto point = main::location->getXY(id);
    // A place without a position gets no target, so the pass below also removes an arrow it had
    // before.
    if (!point) continue;
    targets[id] = *point;
    // Entries for the same place share one arrow, with the icon and colour of the entry that made
    // it.
    if (arrowTable[id]) continue;
    arrowTable[id] = makeQuestArrow(entry);
    arrowTable[id]->onTap = [this, id](const engine::TapEvent&) {
      tapQuestArrow(id);
      return true;
    };
  }
  std::erase_if(arrowTable, [&](const auto& entry) {
    const auto& [id, arrow] = entry;
    const auto target = targets.find(id);
    if (target == targets.end()) {
      arrow.remove();
      return true;
    }
    const auto crossing = getCrossing(kQuestFrame, target->second);
    // Without a crossing the arrow is hidden but kept, tap handler included, until the map moves
    // on.
    arrow->isVisible = crossing.has_value();
    if (!crossing) return false;
    arrow->x = crossing->at.x;
    arrow->y = crossing->at.y;
    arrow->rotation = crossing->bearing;
    return false;
  });
}

// A target within 0.51 tiles is shown by moving the map itself. For one farther off the survivor
// stops and the overview opens; its own move to the target is delayed by at least the opening
// time, because the opening zoom changes the same x and y.
void SurvivorMarker::tapQuestArrow(Key placeId) {
  constexpr double kNear = 0.51, kTime = 1000;
  const auto target = main::location->getXY(placeId), here = WorldMap::survivor();
  if (!target || !here) return;
  if (geometry2::getDistance(here->x, here->y, target->x, target->y) <= kNear) {
    map_.move({.to = target});
    return update();
  }
  main::character->move({.stop = true});
  map_.clearTargetPos();
  map_.global.open(kTime);
  map_.global.moveArrow({*target, kTime, kTime + 100});
}

void SurvivorMarker::updateArrowPlayer() {
  const auto here = WorldMap::survivor();
  if (!here || !arrowPlayer) return;
  const auto crossing = getCrossing(kSurvivorFrame, *here);
  arrowPlayer->isVisible = crossing.has_value();
  if (!crossing) return;
  // While the arrow is hidden this is not reached, so a face that changed meanwhile is caught up
  // on here. The new icon must exist before it is placed below.
  if (const Face face = wornFace(); face.id != edgeIconId_) {
    edgeIconId_ = face.id;
    arrowPlayer.find("icon").remove();
    obj::create({.id = "icon",
                 .parent = arrowPlayer,
                 .image = face.image,
                 .width = 0.045 * SHK,
                 .color = "battle_beige"});
  }
  arrowPlayer->x = crossing->at.x;
  arrowPlayer->y = crossing->at.y;
  arrowPlayer["arrow"]->rotation = crossing->bearing;
  // The face and its background sit on a circle around the arrow's origin and shift with the
  // bearing, but just the arrow itself is turned, so the face stays upright.
  const Point inner = geometry2::getPointOnCircle(0, 0, 0.055 * SHK, crossing->bearing + 90).first;
  for (const Key part : {Key("bg"), Key("icon")}) {
    arrowPlayer[part]->x = inner.x;
    arrowPlayer[part]->y = inner.y;
  }
}

}  // namespace vastel
