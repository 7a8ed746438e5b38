#pragma once

#include <array>
#include <optional>
#include <string>
#include <vector>

#include "base/constants.h"
#include "base/geometry.h"
#include "rules/places/location_lock.h"

namespace vastel {

// Which places, and in which order. Each field that is given leaves out the places that lack it.
struct PlaceFilter {
  int areaType = 0;
  bool isPortal = false, isBaseMarauder = false, isCheckpoint = false, isRespawn = false;
  bool isCityMap = false;        // towns with a plan of their own
  bool isDrawGlobalMap = false;  // what the overview shows now
  Key randomEventId = {}, areaParentId = {};
  Value tile = {};     // the record of the tile that holds the centre
  Value tagList = {};  // at least one of them
  std::string searchText = {};
  Key sortId = {};  // "distance" from the survivor, "name", or a field of the records
  bool isDesc = false;
  int limit = 0;
};
// Where a camp is put up: in a place or in the open.
struct NewCamp {
  Value area = {};
  double x = 0, y = 0;
};
// Whether a television may be found; `reason` 1: not here, 2: too early, 3: nothing to watch, 4: too soon.
struct TvAccess {
  bool isAllowed = true;
  int reason = 0;
};

// CITY, MINILOC, …
inline int kindOf(const Value& place) { return place["areaType"].whole(); }

// What the id of a building site says: "m_3*7-moscow" is the third column, seventh row of Moscow. Nothing for
// any other id.
struct SitePosition {
  Key cityId;
  int column = 0, row = 0;
};
std::optional<SitePosition> getPosOnNameCity(Key id);

// All places of the world map by id: towns and the building sites of the town around the survivor, locations,
// bases, camps, markers and zones. Positions and sizes count in tiles of 512 km. The fixed ones are the same
// for every game; camps, markers and stashes come with the survivor's record, which also keeps what was
// opened and looted. Fields that decide where a place is and who may enter are read when it is registered:
// remove and register a place after changing them.
class Location : public Registry {
 public:
  Location();
  ~Location() override;

  LocationLock lock;
  Registry templates{"location_template"};

  void initAll();
  // Builds a place from a list entry and a template (the entry's own when none is named); init registers it.
  Value newObj(const Value& entry, Key templateId);
  Value newObj(const Value& entry) override { return newObj(entry, {}); }
  Value init(Value place) override;
  void removeObj(const Value& place);
  // All of a kind, all with a tag; 0 and none stand for neither.
  void removeObjAll(int areaType, Key tag = {});

  // Finding places.
  const Value& get(Key id) const { return table.get(id); }
  std::vector<Key> getList(const PlaceFilter& filter = {}) const;
  std::vector<Value> getObjList(const PlaceFilter& filter = {}) const;
  std::vector<Key> getTagList() const;
  // Those whose centre lies in a tile.
  const std::vector<Key>& getTileAreaList(int tileId) const;
  // Towns, locations and camps that reach into a tile, in the order in which they were registered.
  std::vector<Key> getLogAreaList(int tileId) const;
  const std::vector<Key>& getAreaZoneList() const { return areaZoneList_; }  // places with a `zone` outline
  // The open place at a point: the oldest there, or the youngest, in which the survivor stands.
  const Value& getLocationByXY(double x, double y) const;
  const Value& getLastLocationByXY(double x, double y) const;
  const Value& getZoneByXY(double x, double y) const;
  // The centre of a place, or of a building site that is known by its id only.
  std::optional<geometry2::Point> getXY(Key id) const;

  bool checkDistance(const Value& place, geometry2::Point pos) const;
  bool checkCityCoastDistance(const Value& place, geometry2::Point pos) const;
  // Whether the place may be entered and seen; whether the map, and the overview, shows it now.
  bool checkAccess(const Value& place) const;
  bool checkDraw(const Value& place) const;
  bool checkDrawGlobalMap(const Value& place) const;
  // Whether a random event waits there; whether the place's own one may still begin.
  bool checkEvent(const Value& place) const;
  bool checkRunRandomEvent(const Value& place) const;
  // The ground that places make of the given one at a point.
  int getBiomeId(double x, double y, int ground) const;
  // Whether an open place holds the point, with a margin around it.
  bool checkFree(double x, double y, double margin = 0) const;

  std::string getName(const Value& place) const;
  std::string getGlobalName(const Value& place) const;
  std::string getNameForId(Key id) const;

  // One place.
  const Value& getParent(const Value& place) const;
  Value getRadiation(const Value& place) const;  // nothing where the biome decides
  bool checkRadiationClear(const Value& place) const;
  // What the survivor gets at a place (or none), on a biome, under the current weather.
  double getRadiationAll(const Value& place, const Value& biome, int zoneLevel) const;
  double getDistance(const Value& place, geometry2::Point pos) const;
  double getDistanceKm(const Value& place, geometry2::Point pos) const;
  TvAccess checkSearchAdTv(const Value& place) const;

  // How it looks.
  geometry2::Point getFlagIconXY(const Value& place) const;
  geometry2::Point getTitleXY(const Value& place) const;
  std::string_view getLayerGraphic(const Value& place) const;
  std::optional<PicturePath> getImagePath(const Value& place, bool isLow = false) const;
  std::optional<PicturePath> getBgImagePath(const Value& place, int biomeId = 0) const;
  std::string_view getImageFilter() const;  // the effect of the season, or none
  // {image, baseDir, name, bgImage, bgBaseDir, bgImageFilter, isWater, isWinter}: a camp by what lies there.
  Value getCampImageInfo(const Value& place) const;

  // Stages: each but the last leads to a further one, behind its own lock, once it has been searched.
  int getUnlockValue(const Value& place) const;
  int getLockNum(const Value& place) const;
  const Value& getLockObj(const Value& place) const;         // what bars the place now
  const Value& getCurrentLockObj(const Value& place) const;  // the same, even when it is open
  bool getNextLoot(const Value& place) const;
  Key getLootId(const Value& place) const;
  Key getMinilocLootId(const Value& place) const;
  bool checkUnlockArea(const Value& place) const;
  // Opens a stage.
  void unlockArea(const Value& place, int stage = 1);

  // What was looted, and when there is something again.
  bool checkLooted(const Value& place) const;
  bool checkLootedForId(Key id) const;
  void setLooted(const Value& place);
  void setSearchLooted(const Value& place);  // a search has ended
  void setRespawnLoot(const Value& place);
  void respawnLoot(Key id);
  void verifyRespawnAll();

  // What belongs to one game.
  Value newInfoCamp(double x, double y, Key parentId = {}) const;
  Value newInfoMarker(double x, double y, int icon, int hue) const;
  Value newObjCamp(const NewCamp& camp);
  void newObjMarker(int icon, int hue);  // at the travel target, else where the survivor stands
  void removeObjCamp(const Value& place);
  void removeObjMarker(const Value& place);
  void removeObjOuterStash(const Value& place);
  void loadAll();
  void verifyCampAll();      // drops camps on whose ground nothing lies
  void verifyDroplistAll();  // upkeep of all that lies around, after a save was read
  // Places where a chest of other survivors lies, and the nearest one.
  std::vector<Key> getPremiumChestList(bool isNearestFirst = false) const;
  std::optional<geometry2::Point> getNearPremiumStashXY() const;

  // Towns and their names as content lists, for their editors.
  bool saveCityObjList(engine::Folder folder = engine::Folder::documents) const;
  std::string getObjListSource(const std::vector<Value>& places) const;
  std::string getObjSource(const Value& place) const;
  bool saveLanguageCityList(const std::vector<Key>& ids = {}) const;
  std::string getLanguageCityListSource(const std::vector<Key>& ids = {}) const;

 private:
  struct Spot;
  class Filter;
  const Spot* findSpot(double x, double y, bool isLast) const;
  void indexPlace(const Value& place);
  Key getStageLoot(const Value& place, Key field) const;
  Value addSaved(const Value& info, Key list, Key templateId);
  void removeSaved(Key list, const Value& place);

  std::array<std::vector<Key>, ZONE + 1> typeTable_;  // by kind
  std::vector<std::vector<Key>> tileTable_;           // by the tile of their centre
  std::vector<std::vector<Spot>> tileLogicTable_;     // by every tile into which they reach
  std::vector<Key> areaZoneList_;
};

namespace main {
inline Slot<Location> location;
}

}  // namespace vastel
