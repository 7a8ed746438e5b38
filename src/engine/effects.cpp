/*
 * Lists the engine's own effects, each tying an id to its kernel and to the slots of its
 * parameters.
 */
#include "engine/effects.h"

#include "kernels.h"

namespace engine {

std::vector<EffectInfo> builtInEffects() {
  // The last numbers of a parameter are its size and the value of the rest: direction starts as 1,
  // 0 and center as 0.5, 0.5.
  return {
      {"filter.wipe", kernels::wipe, {{0, "direction", 1, 2, 0}, {2, "smoothness", 0}, {3, "progress", 0}}},
      {"filter.iris",
       kernels::iris,
       {{0, "center", 0.5, 2}, {2, "aperture", 0}, {3, "aspectRatio", 1}, {4, "smoothness", 0}}},
      {"filter.greyscale", kernels::greyscale, {}},
      {"filter.blurHorizontal", kernels::blurHorizontal, {{0, "blurSize", 8}, {1, "sigma", 128}}},
      {"filter.blurVertical", kernels::blurVertical, {{0, "blurSize", 8}, {1, "sigma", 128}}},
      {"filter.exposure", kernels::exposure, {{0, "exposure", 0}}},
      {"filter.swirl", kernels::swirl, {{0, "intensity", 0}}},
      {"filter.invert", kernels::invert, {}},
  };
}

}  // namespace engine
