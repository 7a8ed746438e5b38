#pragma once

#include <array>
#include <optional>
#include <string>
#include <vector>

#include "base/random.h"
#include "base/registry.h"
#include "engine/files.h"

namespace vastel::battle {

// A catalogue of grids. Its rows stay open records, since the editor changes them in place and writes them
// back.
class Layouts : public Registry {
 public:
  void initAll();
  // What lies at a place of a row; nothing off the grid.
  static const Value& getCell(const Value& record, int x, int y) { return record.get("cell", x, y); }

  // For the editor.
  int getNextId() const;
  struct Made {
    Value record;         // nothing when refused
    std::string message;  // why
  };
  Made newTable(int width, int height, const Value& id);
  // Writes the whole list as a working copy, or over the shipped one. False when it could not.
  bool saveObjList(engine::Folder folder = engine::Folder::documents) const;
  std::string getObjListSource(std::vector<Value> records) const;
  std::string getObjSource(const Value& record) const;

 protected:
  // `blankCell` fills a new grid, whose row begins as a copy of `blankRow`.
  Layouts(std::string classId, std::string listName, Value blankCell, Value blankRow);

 private:
  const std::string listName_;
  const Value blankCell_, blankRow_;
};

// The battlefields: grids of terrain ids. A battle lays one out as a Grid.
class Maps : public Layouts {
 public:
  Maps();
  Value init(Value record) override;
  // Also takes `biome`, a biome's record: only the maps that may be drawn there.
  bool checkObjList(const Value& filter) const override;

  // A map of the biome (a record, or nothing for any map), and "ws_1" when it has none.
  Key getRandomId(const Value& biome, Random& random = chance::rules) const;
  // The map of a battle that names one, a list to draw from, or nothing. An unknown id is logged and counts
  // as nothing.
  const Value& choose(const Value& mapId, const Value& biome, Random& random = chance::rules) const;

  // Red, green and blue of the marks on a side's start cells.
  static std::array<double, 3> getSpawnColor(Key side);
  static const Value& getMapDecorId(const Value& record) { return record["mapDecorId"]; }
};

// What the editor draws over a battlefield: grids of decor pieces, with false where there is none. Battles
// know nothing of it.
class MapDecors : public Layouts {
 public:
  explicit MapDecors(Registry& pieces);
  // Lays one out: `ox` by `oy`, with a live piece at each place that has one, in `cell` and in `cellList`.
  Value newObj(const Value& pattern) override;

 private:
  Registry& pieces_;
};

}  // namespace vastel::battle
