#pragma once

#include <map>
#include <optional>

#include "base/geometry.h"
#include "base/presentation.h"
#include "engine/display.h"
#include "screens/map/ground.h"
#include "screens/map/online_players.h"
#include "screens/map/overview.h"
#include "screens/map/place_objects.h"
#include "screens/map/survivor_marker.h"

namespace vastel {

// Hangs the pin that marks a target into a group, its tip at the group's origin, and above it a text for how
// far it is.
void addPin(const Widget& cursor, Key distanceId, const Paint& paint);

// How near the map shall come: the first that is given of more, less, zoom, scale and scaleMult, else pos.
struct MapZoom {
  int pos = 0;                      // a step of the configured list, from 1, the nearest
  bool more = false, less = false;  // one step nearer; one farther, beyond the last one the overview
  double zoom = 0;                  // the height of the screen in units of 2.5 tiles
  double scale = 0, scaleMult = 0;  // pixels per kilometre; a factor on the present ones
  double time = 0, delay = 0;       // milliseconds
  bool notUpdate = false;           // leaves the redrawing to a later update
};
// Where the map shall look: at a point, else at the survivor.
struct MapPan {
  std::optional<geometry2::Point> to = {};
  double time = 0, delay = 0;
};
// The movement keys that are held; left wins over right and up over down.
struct MapDirection {
  bool left = false, right = false, up = false, down = false;
  double x() const { return left ? -1 : right ? 1 : 0; }
  double y() const { return up ? -1 : down ? 1 : 0; }
};

// The country around the survivor. Its group lies on the layer "map", whose origin is the middle of the
// screen: the group's place is what the player looks at, its scale how near that is. Inside the group one
// unit is a kilometre, and a position x, y of the world (in tiles) lies at x, y times 512.
//
// A tap sends the survivor there. The view never leaves the land that is drawn around him.
class WorldMap final : public Map {
 public:
  static constexpr double kTile = 512;  // kilometres along a tile

  WorldMap();
  ~WorldMap() override;
  void create();

  // Redraws around the survivor; {scale, onlyTile}.
  void update(const Value& options = {}) override;
  void updatePlayer(const Value& options = {}) override;
  void updateQuestIcon();
  void removeAll() override;
  bool isUncovered() const override;

  // Both do nothing while the other, or an earlier one of their own, is still under way.
  void zoom(const MapZoom& wanted);
  void zoom(int step) override { zoom(MapZoom{.pos = step}); }
  void move(const MapPan& pan);
  void move() override { move(MapPan{}); }
  void moveMapByKey(const MapDirection& held);
  // Shows a place to go to, on the overview when it is far away: {x, y, time, delay}.
  void moveArrow(const Value& point) override;
  void clearTargetPos();
  void closeGlobal() override { global.makeWay(); }

  // The nearest place for the group at which the view stays on the land that is drawn.
  std::optional<engine::Point> checkXY(double x, double y, double scale = 0) const;

  // Measures; a scale of 0 is the present one.
  double getZoom(double scale) const;
  double getZoom() const override { return getZoom(0); }
  double getZoomScale(double zoom) const;
  int getZoomLevel(double scale = 0) const;
  // The zoom held within a range of the graphics quality, and its scale: what is sized by it keeps its size
  // on the screen within the range, and grows and shrinks with the land beyond.
  double getObjZoom(double scale, Key limits) const;
  double getObjScale(double scale, Key limits) const;
  geometry2::Point getDisplayMapXY(engine::Point screen) const;
  engine::Point getMapDisplayXY(geometry2::Point point) const;

  PlaceObject* getObj(Key id) const { return obj.getObj(id); }
  engine::Group* getPlayerObj(Key userId) const { return playerOnline.getObj(userId); }
  engine::Group* layer(std::string_view name) const;
  double scale() const { return group ? group->xScale() : 1; }
  static std::optional<geometry2::Point> survivor();

  engine::Ref<engine::Group> group;
  engine::Ref<engine::Rectangle> bg;
  double scaleMin = 1, scaleMax = 1;
  Ground ground;
  PlaceObjects obj;
  OnlinePlayers playerOnline;
  SurvivorMarker player;
  Overview global;
  std::map<Key, Widget> questIcon;                       // by place
  std::map<Key, engine::Ref<engine::Circle>> zoneTable;  // by place

 private:
  struct Glide {
    double from, to, started, time;
  };
  double wantedZoom(const MapZoom& wanted, double now) const;
  void afterZoom(const MapZoom& wanted, double scale);
  void afterMove(const MapPan& pan);
  void setScale(double scale);
  void enterFrame();
  void glide();
  void endGlide();
  void updateQuestZone();
  bool tapMap(const engine::TapEvent& tap);
  void pointOutGoal();

  std::optional<Glide> glide_;
  double sizedFor_ = 0;  // the scale for which everything was last sized
  bool isMoveArrow_ = false;
  int filesId_ = 0;
  engine::Timer frames_, timerMove_, timerZoom_, timerArrow_;
};

// The map, for rooms that need more of it than the rules do.
inline WorldMap& worldMap() { return static_cast<WorldMap&>(*main::map); }

}  // namespace vastel
