/*
 * Pans and zooms the land by changing the place and scale of one group that holds the map's
 * layers. zoom() and move() are guarded by the cache flags isMapZome and isMapMove, may wait out a
 * delay, and then jump or animate: a timed zoom is advanced frame by frame in glide(), a timed pan
 * by an engine transition. New places for the group pass through checkXY(), which needs both a
 * group and a survivor. enterFrame() resizes land and icons when the scale has changed, and a tap
 * becomes targetPos in the cache before the survivor's marker is updated.
 */
#include "screens/map/world_map.h"

#include <algorithm>
#include <cmath>

#include "base/constants.h"
#include "base/registry.h"
#include "base/start_action.h"
#include "engine/transition.h"
#include "rules/land/tile.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/tutorial/tutorial.h"
#include "screens/control/control.h"
#include "services/config/config.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"
#include "ui/layers.h"

namespace vastel {

using engine::Point;

static const StartAction made("15%", "map", [](StartPause) { main::map.make<WorldMap>(); });
// worldMap() casts main::map without a check, so the action above must have put a WorldMap there
// first.
static const StartAction created("33%", "graphic.create", [](StartPause) { worldMap().create(); });

namespace {

constexpr double kFullScreen = 2.5 * WorldMap::kTile;  // kilometres from top to bottom at a zoom of 1

const Value& steps() { return main::config->map.get("zoomList"); }
// With four decimals a zoom worked out from a scale equals its list step again, as long as the
// list is no finer. zoom() relies on this to notice the last step.
double rounded(double zoom) { return std::round(zoom * 10000) / 10000; }

// The first step that is at least as far as a zoom.
int stepOf(double zoom) {
  // Steps count from 1 and rise with distance. With steps 0.5, 1 and 2, a zoom of 0.7 gives step 2
  // and a zoom of 3 gives step 3, the last.
  int step = 1;
  while (step < steps().length() && steps()[step].number() < zoom) ++step;
  return step;
}

bool isSet(Key flag) { return static_cast<bool>(main::cache->get(flag)); }
// Off is stored as an empty value, which isSet() reads as false.
void setFlag(Key flag, bool isOn) { main::cache->edit(flag, isOn ? Value(true) : Value()); }

}  // namespace

WorldMap::WorldMap() : ground(*this), obj(*this), playerOnline(*this), player(*this), global(*this) {}

WorldMap::~WorldMap() {
  // The listener and the timers call back into this object, so they end before its members do.
  fileArrived.remove(filesId_);
  for (engine::Timer* timer : {&frames_, &timerMove_, &timerZoom_, &timerArrow_}) timer->cancel();
  if (group) group->remove();
}

void WorldMap::create() {
  if (group) return;
  // A small zoom means a large scale, so the nearest step sets the upper limit and the farthest
  // step the lower one.
  scaleMax = SH / steps()[1].number() / kFullScreen;
  scaleMin = SH / steps()[steps().length()].number() / kFullScreen;
  group = engine::make<engine::Group>();
  group->name = "map";
  group->xScale = group->yScale = scaleMax;
  group->onTap = [this](const engine::TapEvent& tap) { return tapMap(tap); };
  main::graphic->getLayer("map")->insert(group);
  bg = engine::make<engine::Rectangle>(kFullScreen, kFullScreen);
  bg->fill.colour = {0.2, 0.2, 0.2, 1};
  group->insert(bg);
  for (const char* name :
       {"tile", "ground", "place", "minilocs", "shadow", "camp", "npc", "top", "online", "player"}) {
    auto layer = engine::make<engine::Group>();
    layer->name = name;
    group->insert(layer);
  }
  player.create();
  main::screenEffect->create();
  main::graphic->addSwipeField();
  frames_ = engine::everyFrame([this] { enterFrame(); });
  // A vehicle may be driven before its pictures have been fetched.
  filesId_ = fileArrived.add([this](const Value& record) {
    if (record["isAfterLoadUpdateMapPlayer"]) player.update(Value::record({{"isUpdateAll", true}}));
    return false;
  });
}

// Searches the group's direct children only and takes a child of that name to be a group. Needs
// create() to have run.
engine::Group* WorldMap::layer(std::string_view name) const {
  for (const auto& child : group->children())
    if (child->name == name) return static_cast<engine::Group*>(child.get());
  return nullptr;
}

std::optional<geometry2::Point> WorldMap::survivor() {
  const Value& position = main::character ? main::character->get("position") : Value::nothing;
  if (!position) return {};
  return geometry2::Point{position["x"].number(), position["y"].number()};
}

// ---- Measures

double WorldMap::getZoom(double scale) const {
  // Inverse of getZoomScale() except for the rounding and the limits there; a scale of 0 stands
  // for the present one.
  return rounded(SH / (scale ? scale : this->scale()) / kFullScreen);
}
double WorldMap::getZoomScale(double zoom) const {
  return std::clamp(SH / zoom / kFullScreen, scaleMin, scaleMax);
}
int WorldMap::getZoomLevel(double scale) const {
  return main::graphic->getZoomLevel(scale ? scale : this->scale());
}
double WorldMap::getObjZoom(double scale, Key limits) const {
  const Value& range = main::graphic->getConfigValue(limits);
  const double zoom = SH / scale / kFullScreen;  // not rounded, or sizes would jump while it changes
  return range ? std::clamp(zoom, range["min"].number(), range["max"].number()) : zoom;
}
double WorldMap::getObjScale(double scale, Key limits) const {
  // With a range of 0.5 to 1 and the map at zoom 2, the zoom is held at 1, so the result is twice
  // the map's scale, unless scaleMax is lower.
  return getZoomScale(getObjZoom(scale, limits));
}

geometry2::Point WorldMap::getDisplayMapXY(Point screen) const {
  // Screen points count from a corner but the group from the middle, hence the half screen. With
  // the group at x = -512 and a scale of 1, the middle of the screen is tile position 1.
  return {(screen.x - group->x - SW / 2) / kTile / group->xScale,
          (screen.y - group->y - SH / 2) / kTile / group->yScale};
}
Point WorldMap::getMapDisplayXY(geometry2::Point point) const {
  return {group->x + SW / 2 + point.x * kTile * group->xScale,
          group->y + SH / 2 + point.y * kTile * group->yScale};
}

std::optional<Point> WorldMap::checkXY(double x, double y, double scale) const {
  if (!group || !survivor()) return {};
  if (scale == 0) scale = this->scale();
  // The bars of the interface lie over what is beyond the edge.
  const double above = 0.03 * SWK, below = 0.08 * SWK, side = kTile * scale;
  const engine::Rect land = ground.area();
  // The land's left edge may not pass the screen's left edge, nor its right edge the right one.
  // For land from tile 0 to 4, a side of 512 and a screen 1000 wide, x stays between -1548 and
  // -500. If the land is narrower than the screen, the outer max wins and the right edge is kept.
  x = std::max(std::min(x, -land.x * side - SW / 2), -(land.x + land.width) * side + SW / 2);
  y = std::max(std::min(y, -land.y * side - SH / 2 + above), -(land.y + land.height) * side + SH / 2 - below);
  return Point{x, y};
}

// ---- Redrawing

void WorldMap::update(const Value& options) {
  const auto here = survivor();
  if (!here || !group) return;
  const double scale = options["scale"].number(this->scale());
  ground.updateTiles(*here);
  if (!options["onlyTile"]) {
    obj.updateObjects(*here, scale);
    playerOnline.updateOnline(scale);
  }
  updateQuestIcon();
  updateQuestZone();
  // Centres the background on the survivor's half tile: x = 3.2 gives 3.25 tiles. Being 2.5 tiles
  // wide, it then reaches at least one tile beyond him on both sides, and need not move with each
  // step.
  bg->x = (std::ceil(2 * here->x) - 0.5) * kTile / 2;
  bg->y = (std::ceil(2 * here->y) - 0.5) * kTile / 2;
}

void WorldMap::updatePlayer(const Value& options) {
  const auto here = survivor();
  if (!here || !group) return;
  // On the way the land ahead is made before it comes into view.
  if (!ground.isAround(*here)) update(Value::record({{"onlyTile", true}}));
  player.update(options);
}

bool WorldMap::isUncovered() const { return main::control->checkMapKeyEvent().isFree; }

void WorldMap::removeAll() {
  if (group) obj.removeAll();
}

// Everything that is sized for the screen follows the scale in every frame of a zoom, and so does the land.
void WorldMap::enterFrame() {
  // Runs before the comparison of scales below, so that land and icons are sized in the same frame
  // for the scale that the glide has just set.
  glide();
  if (ground.isOutOfSeason() && !main::game->checkPause()) {  // no snow melts before a sleeper's eyes close
    update();
    player.update();
  }
  // sizedFor_ starts at 0, so the first frame with a survivor sizes everything. Without one the
  // scale is not noted, and the sizing is made up for later.
  if (sizedFor_ == scale() || !survivor()) return;
  sizedFor_ = scale();
  ground.fill();
  obj.resizeAll(sizedFor_);
  playerOnline.resizeAll(sizedFor_);
  updateQuestIcon();
  player.update();
}

// ---- Zoom

double WorldMap::wantedZoom(const MapZoom& wanted, double now) const {
  const int step = stepOf(now), last = steps().length();
  const auto zoomAt = [](int index) { return steps()[index].number(); };
  if (wanted.more) return zoomAt(std::max(step - 1, 1));
  if (wanted.less) return zoomAt(std::min(step + 1, last));
  if (wanted.zoom) return wanted.zoom;
  const double scale = wanted.scaleMult ? wanted.scaleMult * this->scale() : wanted.scale;
  // A larger scale is a smaller zoom: a scaleMult of 2 halves it. A pos outside the list is held
  // to its ends, so 0 means step 1.
  return scale ? SH / scale / kFullScreen : zoomAt(std::clamp(wanted.pos, 1, last));
}

void WorldMap::zoom(const MapZoom& wanted) {
  // A zoom that is asked for during another zoom or a running pan is dropped, not queued.
  if (!group || isSet("isMapZome") || isSet("isMapMove")) return;
  const double now = getZoom(), target = wantedZoom(wanted, now);
  main::cache->edit("mapCloudZoom", target);
  setFlag("isZoomMore", target >= 0.064);
  setFlag("isZoomLess", target <= 0.008);
  // Target and present zoom are equal only when the last step is already reached. This returns
  // before isMapZome is set, since nothing would clear the flag again.
  if (wanted.less && target == now) return global.open();
  // Set before the delay, so that a second request cannot slip in while the first still waits.
  setFlag("isMapZome", true);
  const double scale = getZoomScale(target);
  if (wanted.delay > 0)
    timerZoom_ = engine::after(wanted.delay, [=, this] { afterZoom(wanted, scale); });
  else
    afterZoom(wanted, scale);
}

void WorldMap::afterZoom(const MapZoom& wanted, double scale) {
  main::screenEffect->zoomClouds(wanted.time);
  if (wanted.time > 0) {
    // From here glide() does the work, and isMapZome stays set until endGlide(). A time above 0
    // also keeps the division in glide() valid.
    setFlag("isPlayerUpdate", true);
    glide_ = Glide{this->scale(), scale, engine::now(), wanted.time};
    return;
  }
  setScale(scale);
  if (!wanted.notUpdate) {
    update(Value::record({{"onlyTile", true}}));
    player.update();
  }
  setFlag("isMapZome", false);
}

// What lies in the middle of the screen stays there.
void WorldMap::setScale(double scale) {
  // The group's place is minus the middle point times the scale, so both must grow alike: from
  // scale 1 to 2 an x of -1000 becomes -2000, and the same tile stays in the middle.
  const double ratio = scale / this->scale();
  const Point wanted{group->x * ratio, group->y * ratio};
  const Point place = checkXY(wanted.x, wanted.y, scale).value_or(wanted);
  group->xScale = group->yScale = scale;
  group->x = place.x;
  group->y = place.y;
}

// Each moment of a zoom makes the land larger by the same share, so that it looks even from near and far.
void WorldMap::glide() {
  if (!glide_) return;
  const double share = std::min((engine::now() - glide_->started) / glide_->time, 1.0);
  const double eased = engine::ease(engine::Easing::outQuint, share);
  // From scale 1 to 4, an eased share of one half gives 2, the same factor before and after. The
  // last moment takes the target itself, free of rounding errors.
  setScale(share < 1 ? glide_->from * std::pow(glide_->to / glide_->from, eased) : glide_->to);
  if (share == 1) endGlide();
}

void WorldMap::endGlide() {
  // The glide is dropped first, then the flags, and the full redraw comes last, once for the whole
  // zoom.
  glide_.reset();
  setFlag("isMapZome", false);
  setFlag("isPlayerUpdate", false);
  update();
  player.update();
}

// ---- Pan

void WorldMap::move(const MapPan& pan) {
  // A pan still waiting for its delay is replaced by the new one; one already sliding goes on, and
  // afterMove() drops the newcomer.
  timerMove_.cancel();
  if (pan.delay > 0)
    timerMove_ = engine::after(pan.delay, [=, this] { afterMove(pan); });
  else
    afterMove(pan);
}

void WorldMap::afterMove(const MapPan& pan) {
  // The survivor's position is read only now, after the delay, so the view goes to where he is by
  // then.
  const auto to = pan.to ? pan.to : survivor();
  if (!to || !group || isSet("isMapMove")) return;
  // The group moves against the point looked at: tile position 3, 2 at a scale of 0.5 puts it at
  // -768, -512 before the limits apply.
  const double side = -kTile * scale();
  const auto place = checkXY(to->x * side, to->y * side);
  if (!place) return;
  if (pan.time <= 0) {
    group->x = place->x;
    group->y = place->y;
    return player.updateArrows();
  }
  setFlag("isMapMove", true);
  engine::transit(*group, {{engine::Property::x, place->x}, {engine::Property::y, place->y}},
                  {.time = pan.time, .onComplete = [this] {
                     setFlag("isMapMove", false);
                     player.updateArrows();
                   }});
}

void WorldMap::moveMapByKey(const MapDirection& held) {
  if (!group || (held.x() == 0 && held.y() == 0)) return;
  // Dividing by the scale keeps the speed on the screen even: 0.02 tiles times 512 is 10.24 pixels
  // at a deltaMult of 1, from near and far.
  const double step = 0.02 * deltatime::deltaMult / scale();  // tiles
  const geometry2::Point centre = getDisplayMapXY({SW / 2, SH / 2});
  move({.to = {{centre.x + held.x() * step, centre.y + held.y() * step}}});
}

// ---- Where to go

bool WorldMap::tapMap(const engine::TapEvent& tap) {
  if (!survivor()) return false;
  geometry2::Point to = getDisplayMapXY({tap.x, tap.y});
  // A beginner taps the scroll and means the place below it.
  for (const Key id : main::tutorial->getAreaIconList())
    if (const auto flag = questIcon.find(id);
        flag != questIcon.end() && flag->second->screenBounds().contains({tap.x, tap.y}))
      to = main::location->getXY(id).value_or(to);
  // Keeps the target a hair inside the grid, so that it is never exactly 0 or the number of
  // columns or rows.
  to.x = std::clamp(to.x, 0.00001, Tile::kColumns - 0.0001);
  to.y = std::clamp(to.y, 0.00001, Tile::kRows - 0.0001);
  main::cache->edit("isTargetPlayer", {});
  // A refused tap leaves the earlier targetPos as it was.
  if (!main::tutorial->checkBlockXY(to.x, to.y)) return pointOutGoal(), false;
  main::cache->edit("targetPos", Value::record({{"x", to.x}, {"y", to.y}}));
  // The target must be stored before setOut(), which sends him there. With doubleTap at 1 this tap
  // only marks it.
  if (main::setting->get("doubleTap") != Value(1)) player.setOut();
  player.update();
  return true;
}

// The answer to who would leave a lesson's ground: its scroll hops.
void WorldMap::pointOutGoal() {
  for (const Key id : main::tutorial->getAreaIconList()) {
    const auto flag = questIcon.find(id);
    if (flag == questIcon.end()) continue;
    // With several goals, the slide to the first blocks the later ones, though each scroll still
    // hops.
    move({.to = main::location->getXY(id), .time = 500});
    // An old hop would go on changing y against the new one.
    engine::cancelTransitions(*flag->second.display());
    updateQuestIcon();
    engine::transit(*flag->second.display(),
                    {{engine::Property::y, flag->second->y - 0.6 * flag->second.getHeight()}},
                    {.time = 500, .easing = engine::Easing::thereAndBack, .iterations = 2});
  }
}

void WorldMap::clearTargetPos() {
  main::cache->edit("targetPos", {});
  player.update();
}

void WorldMap::moveArrow(const Value& point) {
  constexpr double kNear = 0.1, kFar = 0.51;  // tiles
  const auto here = survivor();
  if (!point["x"] || !point["y"] || isMoveArrow_ || !group || !here) return;
  const geometry2::Point to{point["x"].number(), point["y"].number()};
  const double time = point["time"].number(1000), delay = point["delay"].number();
  const double distance = geometry2::getDistance(here->x, here->y, to.x, to.y);
  // Brings the view back to the survivor before the way to the target is shown.
  move();
  if (distance >= kFar) {
    global.open(time);
    global.moveArrow({to, time, time + 100 + delay});
    return;
  }
  isMoveArrow_ = true;
  main::cache->edit("targetPos", Value::record({{"x", to.x}, {"y", to.y}}));
  player.update();
  // The pan waits until the zoom is over, because glide() places the group in each frame. At a
  // distance of 0.3 and a time of 1000 without delay, the zoom takes 1000 milliseconds and the pan
  // starts at 1100; within 0.1 tiles there is no zoom and it starts at 100.
  const double zoomTime = distance > kNear ? time : 0;
  if (zoomTime > 0) zoom(MapZoom{.pos = 3, .time = time});
  move({.to = to, .time = time, .delay = zoomTime + 100 + delay});
  timerArrow_ = engine::after(zoomTime + time, [this] { isMoveArrow_ = false; });
}

}  // namespace vastel
