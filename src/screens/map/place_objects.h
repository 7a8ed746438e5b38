#pragma once

#include <map>

#include "base/geometry.h"
#include "screens/map/keyed_timers.h"
#include "ui/widget.h"

namespace vastel {

class WorldMap;

// A place as the map shows it. The object is a single picture for building sites, markers and zones, and a
// group for towns, locations and camps. What the fields remember of the last update tells the next one what
// has changed.
struct PlaceObject {
  Widget object;
  Widget bg;                  // the main picture inside a group
  double bgWidth = 0;         // kilometres
  Widget groundBg;            // the open ground of a town whose building sites are laid out
  Widget bgImage;             // behind a location or camp
  Widget titleGroup, banner;  // on the layer "top", and inside the object
  Widget questIcon;           // the flag of a quest
  Widget eventGroup;          // the hint of a quest

  std::string imagePath, bgImagePath, campImageOld, bgImageFilterOld, questIconFile;
  Key bgTextureId;
  bool isLow = false;
};

// The places that the map draws, by id.
class PlaceObjects {
 public:
  explicit PlaceObjects(WorldMap& map) : map_(map) {}

  // Draws the places around a position: makes those that are missing one after another, brings the others up
  // to date, removes what is no longer to be seen.
  void updateObjects(geometry2::Point survivor, double scale);
  void resizeAll(double scale);
  void removeAll();

  static std::string_view getLayer(const Value& place);
  PlaceObject* getObj(Key id) const;
  // The object, made when there is none; null for a place that has no look.
  PlaceObject* create(const Value& place);
  // Brings a drawn place up to date: its look first, then its size at a scale of the map.
  void update(const Value& place, double scale = 0);
  void resize(const Value& place, double scale);
  void show(const Value& place);  // fades it in
  void remove(Key id);
  engine::Ref<engine::Circle> createQuestZone(const Value& zone) const;

 private:
  void appear(Key id);
  void addTitle(PlaceObject& shown, const Value& place) const;
  void updateFlag(PlaceObject& shown, const Value& place) const;
  void updateHint(PlaceObject& shown, const Value& place) const;
  void sizeFlag(PlaceObject& shown, double scale) const;
  void sizeHint(PlaceObject& shown, const Value& place, double scale) const;
  void sizeTitle(PlaceObject& shown, const Value& place, double scale) const;

  WorldMap& map_;
  std::map<Key, std::unique_ptr<PlaceObject>> obj_;
  KeyedTimers coming_;
};

}  // namespace vastel
