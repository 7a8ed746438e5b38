/*
 * Follows fingers by position alone, without ids, and moves or zooms the two maps with them. For
 * the main map the swipe field's handler adds and removes fingers in touches, while the map's own
 * handler reads that list to choose between pan and pinch. The overview keeps a separate list and
 * can only be panned.
 */
#include "screens/control/multitouch.h"

#include <algorithm>
#include <cmath>

#include "base/start_action.h"
#include "screens/map/world_map.h"
#include "services/storage/cache.h"
#include "ui/layers.h"

namespace vastel {

using engine::Phase;
using engine::Point;

static const StartAction multitouchMade("27%", "multitouch", [](StartPause) { main::multitouch.make(); });
static const StartAction attached("33%", "multitouch.initAll",
                                  [](StartPause) { main::multitouch->initAll(); });

namespace {

double distance(Point a, Point b) { return std::hypot(a.x - b.x, a.y - b.y); }
Point placeOf(const engine::TouchEvent& touch) { return {touch.x, touch.y}; }

}  // namespace

Multitouch::Multitouch() = default;
Multitouch::~Multitouch() = default;

void Multitouch::initAll() {
  main::graphic->swipeField->onTouch = [](const engine::TouchEvent& touch) {
    return main::multitouch->touchHandlerRuntime(touch);
  };
  worldMap().group->onTouch = [](const engine::TouchEvent& touch) {
    return main::multitouch->touchHandlerMap(touch);
  };
  worldMap().global.onTouch = [](const engine::TouchEvent& touch) { return main::multitouch->move(touch); };
}

Point* Multitouch::findNearestTouch(Point point) {
  // A moving finger is closest to its own last place, which stands in for an id. The pointer holds
  // only until touches changes.
  const auto nearest = std::min_element(touches.begin(), touches.end(), [&](Point a, Point b) {
    return distance(a, point) < distance(b, point);
  });
  return nearest == touches.end() ? nullptr : &*nearest;
}

bool Multitouch::touchHandlerRuntime(const engine::TouchEvent& touch) {
  if (touch.phase == Phase::began) touches.push_back(placeOf(touch));
  if (touch.phase == Phase::began || touch.phase == Phase::moved) return false;
  if (const Point* finger = findNearestTouch(placeOf(touch)))
    touches.erase(touches.begin() + (finger - &touches[0]));
  // The next pinch must start afresh; measured against the old distance, its first step would make
  // the zoom jump.
  pinchDistance_ = 0;
  return false;
}

bool Multitouch::touchHandlerMap(const engine::TouchEvent& touch) {
  WorldMap& map = worldMap();
  if (touch.phase == Phase::moved) {
    main::cache->edit("isTargetPlayer", {});
    if (Point* finger = findNearestTouch(placeOf(touch))) {
      // The step is taken before the finger's place is overwritten, or it would be zero.
      const Point by{touch.x - finger->x, touch.y - finger->y};
      *finger = placeOf(touch);
      if (touches.size() == 1)
        pan(by);
      else
        pinch();
    }
    map.player.updateArrows();
  }
  if (touch.phase == Phase::ended || touch.phase == Phase::cancelled) {
    // Lifting one of two fingers ends the whole gesture; the other must come down anew to drag.
    touches.clear();
    // The zoom steps pass notUpdate, so the map is brought up to date once here, and a plain drag
    // skips that.
    if (std::exchange(isPinch_, false)) {
      map.updatePlayer();
      map.update();
    }
  }
  return true;
}

void Multitouch::pan(Point by) {
  engine::Group& group = *worldMap().group;
  // The place that comes back may differ from the one asked for, and without one the map stays
  // put.
  const auto place = worldMap().checkXY(group.x + by.x, group.y + by.y);
  if (!place) return;
  // The clouds stay where the map does.
  main::screenEffect->moveClouds(place->x != group.x ? by.x : 0, place->y != group.y ? by.y : 0);
  group.x = place->x;
  group.y = place->y;
}

void Multitouch::pinch() {
  isPinch_ = true;
  // The first two fingers count, and the first step merely notes their distance.
  const double now = distance(touches[0], touches[1]), before = std::exchange(pinchDistance_, now);
  if (before == 0) return;
  // Spreading the fingers by a tenth of SH gives 0.15, so the scale grows by 15%.
  const double change = (now - before) / SH * 1.5;
  const double scale = std::floor(worldMap().scale() * (1 + change) * 1000) / 1000;
  worldMap().zoom(MapZoom{.scale = scale, .notUpdate = true});
}

bool Multitouch::move(const engine::TouchEvent& touch) {
  if (touch.phase == Phase::began) {
    globalTouches_.push_back(placeOf(touch));
  } else if (touch.phase != Phase::moved) {
    globalTouches_.clear();
  } else if (globalTouches_.size() == 1) {
    engine::Group& group = *worldMap().global.group;
    // The finger's new place is noted even if checkXY holds the overview back.
    const Point before = std::exchange(globalTouches_[0], placeOf(touch));
    const Point place = worldMap().global.checkXY(group.x + touch.x - before.x, group.y + touch.y - before.y);
    group.x = place.x;
    group.y = place.y;
  }
  return true;
}

}  // namespace vastel
