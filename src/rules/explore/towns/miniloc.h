#pragma once

#include <optional>
#include <string>
#include <vector>

#include "base/geometry.h"
#include "base/random.h"
#include "base/registry.h"
#include "engine/files.h"

namespace vastel {

// A cell of a town, counted from 1 at its top corner: x runs down to the right, y down to the left.
struct CityCell {
  int x = 0, y = 0;
  bool operator==(const CityCell&) const = default;
};

// What the `type` of a building site says about the cells that it covers.
struct SiteType {
  int type, sizeX, sizeY;
  int sizeType;      // the same for a footprint and its mirror image
  int mirrored;      // the type of its twin
  double imageSize;  // in heights of a cell
  int parts() const { return sizeX * sizeY; }
};
const SiteType& siteTypeOf(int type);

// The plans that were drawn by hand, {id, map} by town. A plan holds the id of a building site at [x][y].
class MinilocMap : public Registry {
 public:
  MinilocMap() : Registry("miniloc_map") {}
  void initAll();
  Value init(Value record) override;  // a known town only gets the new plan
  void newMapObj(Key city, const Value& map);

  // The plans as a content list, for their editor.
  std::string getObjSource(const Value& record) const;
  std::string getObjListSource(std::vector<Value> records) const;
  bool saveObjList(engine::Folder folder = engine::Folder::documents) const;
  void resetObjList();
};

// The catalogue of building sites with their parts ("34-2") and mirrored twins ("34f", "34f-2"), and the town
// around the survivor, each cell of which is a place while he is there.
class Miniloc : public Registry {
 public:
  Miniloc();

  Value config;  // what towns are made of
  MinilocMap map;
  Registry templates{"miniloc_template"};

  // The catalogue.
  void initAll();
  Value initTemplate(Value pattern);
  Value init(Value record) override;
  std::vector<Key> getTagList() const;
  std::string getObjName(const Value& recordOrPlace) const;
  void updateLevelGraphic();  // after the graphics quality has changed

  // Cells.
  static geometry2::Point getObjXY(const Value& city, CityCell cell);
  static geometry2::Point getObjImageXY(const Value& city, const Value& record, CityCell cell);
  static CityCell getCityCellXY(const Value& city, geometry2::Point point);
  static CityCell getObjCellXY(const Value& city, int cellNumber);
  static bool checkCellCity(int size, CityCell cell);           // whether it lies within the round outline
  static Value getCityCellTable(int size);                      // an empty plan
  static const std::vector<CityCell>& getSpiralList(int size);  // from the centre outwards
  static std::string getPlaceId(Key city, CityCell cell);
  // The place of a cell, and the one at a point; nothing unless the town is laid out.
  static const Value& getObj(Key city, CityCell cell);
  static const Value& getObjByXY(const Value& city, geometry2::Point point);

  // Plans: a fixed one, else the one that was generated for this game, else nothing.
  const Value& getCityMap(Key city) const;
  void addCityMap(Key city, const Value& plan);
  void removeCityMap(Key city);
  // The plan that the town has in this game, generated if need be.
  Value getOrNewCityMap(const Value& city);
  // The building site in a cell of a town's plan, also while the town isn't laid out.
  const Value& getCityObj(Key city, CityCell cell) const;

  // The town around the survivor.
  void createMinilocCity(Value city);
  void removeMinilocCity(Value city);
  void respawnMinilocCity(const Value& city);
  std::vector<int> getRespawnCellList(const Value& city) const;
  // {id, obj, minilocList}: the places of a plan, not yet registered. Their locks are drawn from the stream.
  Value newCityMiniloc(const Value& city, Value plan = {}, Random& random = chance::rules) const;
  // {id, roadCode, obj} at [x][y]. The digits of a code are 2 where a street goes on: to -x, -y, +x, +y.
  Value newCityRoadTable(const Value& plan, int size) const;
  Value newInfoObj(const Value& city, const Value& record, CityCell cell, int roadCode = 1112,
                   Random& random = chance::rules) const;

 private:
  void initParts(Value record, const Value& own);
  void initFlip(Value record);
  Value initWhole(Value record);
};

namespace main {
inline Slot<Miniloc> miniloc;
}

}  // namespace vastel
