#pragma once

#include <map>
#include <optional>

#include "base/geometry.h"
#include "engine/transition.h"
#include "screens/map/keyed_timers.h"
#include "ui/widget.h"

namespace vastel {

class WorldMap;
struct MapDirection;

// A place to show on the overview.
struct OverviewTarget {
  geometry2::Point to;
  double time = 500, delay = 0;
};
// Where the overview shall look: at a point, else at the survivor.
struct OverviewPan {
  std::optional<geometry2::Point> to = {};
  double time = 0, delay = 0;
};
// How near it shall come: the first that is given of more, less, zoom and scale, else pos.
struct OverviewZoom {
  int pos = 0;
  bool more = false, less = false;
  double zoom = 0, scale = 0, time = 0;
  bool notUpdate = false;
};

// The whole country on one sheet, above all else: towns and their names, bases, portals, the player's own
// markers, the survivor and where he goes. It only shows; nobody travels by it. The origin of its group is
// the middle of the country.
class Overview {
 public:
  explicit Overview(WorldMap& map) : map_(map) {}
  ~Overview();

  void open(double time = 500);
  void close();
  void makeWay();  // closes as soon as it can, when something else has come up
  bool checkOpen() const { return group && isOpen; }
  void update();
  void move(const OverviewPan& pan = {});
  void zoom(const OverviewZoom& wanted);
  // The nearest place for the group at which the country covers the screen.
  engine::Point checkXY(double x, double y, double scale = 0) const;
  void moveArrow(const OverviewTarget& target);
  void moveMapByKey(const MapDirection& held);
  void removeAll();
  static double getTileWidth();
  engine::Group* getLayer(std::string_view name) const;

  engine::Ref<engine::Group> group;
  bool isOpen = false;                           // from the start of opening to the start of closing
  bool isInTheWay = false;                       // it is to close once it has opened
  Widget icon, cursor;                           // the survivor, and the place he goes to
  engine::Listener<engine::TouchEvent> onTouch;  // what a finger does to it

  // The picture of a place with its title and badge.
  struct PlaceIcon {
    Widget group, image, badge;
    std::string badgeFile;
  };
  std::map<Key, PlaceIcon> imageObj;

 private:
  void create();
  void createSheet();
  void addQuarter(int quarter);
  void createPlayer();
  void updatePlayer(double scale = 0);
  void createIcon(const Value& place);
  void addTitle(const PlaceIcon& shown, const Value& place) const;
  void updateIcon(const Value& place, PlaceIcon& shown) const;
  double contentHeight() const;
  void createMapLayout();
  void clearMapLayout();

  WorldMap& map_;
  engine::Ref<engine::Group> sheet_, grid_;
  KeyedTimers timerTable_;
  engine::Timer timerMove_, timerArrow_;
};

}  // namespace vastel
