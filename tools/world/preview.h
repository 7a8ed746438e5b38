#pragma once

#include "tiles.h"

namespace world {

// Paints a view of the map as the terrain effects of the game show it, to judge the atlas and the country by.
class Preview {
 public:
  Preview(const Country& country, const Relief& relief, const std::vector<Atlas>& atlases, bool isWinter)
      : country_(country), relief_(relief), atlases_(atlases), isWinter_(isWinter) {}

  // The view around a place at one of the map's zoom values; plain leaves the noise of the finer effect out.
  pictures::Picture view(Km middle, float zoom, int width, int height, bool isPlain = false) const;

 private:
  // A pixel of one of the pieces that the map is drawn in.
  struct Spot {
    const Atlas& atlas;
    int partX, partY;
    float u, v;    // 0 to 1 within the piece
    float detail;  // 1 from nearby, 0 from afar
  };
  Color terrain(const Spot& spot, float u, float v) const;
  Color plain(const Spot& spot) const;
  Color fine(const Spot& spot) const;
  Color shadeAt(float x, float y) const;

  const Country& country_;
  const Relief& relief_;
  const std::vector<Atlas>& atlases_;
  bool isWinter_;
};

}  // namespace world
