#pragma once

#include <algorithm>
#include <array>

#include "country.h"
#include "tileset.h"

namespace world {

// The three bytes that tell the terrain effects how to paint a cell from the atlas.
std::array<uint8_t, 3> cellCode(const Country& country, int x, int y);

// Light, shadow and tint of the land, laid over the painted ground: 1 leaves it as bright as it is.
class Relief {
 public:
  explicit Relief(const Country& country);
  Color at(int x, int y) const {
    const auto& shade = shades_[size_t(std::min(y, kHeight - 1)) * kWidth + std::min(x, kWidth - 1)];
    return {shade[0] / 255.f, shade[1] / 255.f, shade[2] / 255.f};
  }
  // The same as stored, for a picture file.
  const std::array<uint8_t, 3>& bytes(int x, int y) const { return shades_[size_t(y) * kWidth + x]; }

 private:
  static constexpr int kStep = 4, kAcross = kWidth / kStep, kDown = kHeight / kStep;

  void measureLand();
  Color shade(int x, int y, float rise) const;

  const Country& country_;
  std::vector<float> land_, warmth_, clouds_,
      far_;  // the share of land close by and farther around, every few kilometres
  std::vector<std::array<uint8_t, 3>> shades_;
};

}  // namespace world
