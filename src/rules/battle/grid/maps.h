#pragma once

#include <array>
#include <optional>
#include <string>
#include <vector>

#include "base/random.h"
#include "base/registry.h"
#include "engine/files.h"

namespace vastel::battle {

// The catalogue of battlefields. Its rows stay open records, since the editor changes them in place and
// writes them back; a battle lays one out as a Grid.
class Maps : public Registry {
 public:
  Maps();
  void initAll();
  Value init(Value record) override;
  // Also takes `biome`, a biome's record: only the maps that may be drawn there.
  bool checkObjList(const Value& filter) const override;

  // A map of the biome (a record, or nothing for any map), and "ws_1" when it has none.
  Key getRandomId(const Value& biome, Random& random = chance::rules) const;
  // The map of a battle that names one, a list to draw from, or nothing. An unknown id is logged and counts
  // as nothing.
  const Value& choose(const Value& mapId, const Value& biome, Random& random = chance::rules) const;

  // The terrain id at a place of a row; nothing off the map.
  static const Value& getCell(const Value& record, int x, int y) { return record.get("cell", x, y); }
  // Red, green and blue of the marks on a side's start cells.
  static std::array<double, 3> getSpawnColor(Key side);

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
};

}  // namespace vastel::battle
