#pragma once

#include <optional>
#include <vector>

#include "rules/bases/base_npc.h"

namespace vastel {

// A trip at what it costs now.
struct TrainPath {
  std::vector<Key> baseList;  // from the departure to the target
  Key currencyId;
  double price = 0;
  double distance = 0;  // km
  double weight = 0;    // kg that the survivor carries
  double time = 0;      // game seconds
};
// A base on the train's map. Places are shares of the map from its middle, the picture's from the station.
struct TrainStation {
  Key id;
  double x = 0, y = 0, imageX = 0, imageY = 0;
  double imageWidth = 0;  // in SHK
  bool isTitleBottom = false;
  bool isBlock = false;  // the survivor has never been there
};

// The one railway that still works. It takes the survivor to bases that he knows, fed and rested, for a fare
// by distance and luggage in the money of the base where he boards.
class Train : public Registry {
 public:
  Train();

  // The network: for each base on it, those at the other end of its rails.
  Value getBaseTable() const;
  std::vector<TrainStation> getMapBaseList() const;

  // The way with the fewest stops; empty where no rails lead.
  std::vector<Key> getPathBaseList(const Base& from, const Base& to) const;
  double getPathDistance(const Base& from, const Base& to) const;
  double getPath100KgPrice(const Base& from, const Base& to) const;
  std::optional<TrainPath> getPathData(const Base& from, const Base& to) const;

  Access checkRun(const Base& from, const Base& to) const;
  void run(const Base& from, const Base& to) const;  // behind a curtain
};

namespace main {
inline Slot<Train> train;
}

}  // namespace vastel
