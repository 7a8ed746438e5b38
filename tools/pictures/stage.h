#pragma once

#include <cmath>
#include <string_view>
#include <vector>

#include "raster.h"
#include "recipe.h"

// Where a landscape plays: its light, its sky, and the ground or the room.
namespace pictures {

// The weather and the hour that a landscape lies under.
struct Sky {
  std::string_view name;
  Color top, middle, low;      // of the sky, from above down to the horizon
  Color sun, cloud, cloudLit;  // the light itself, clouds in shadow and in light
  Color near, grass;           // silhouettes close by, and the ground
  float clouds, glow;          // how much of the sky is covered, how far the light reaches
  float disc = 1;              // how much of the sun itself comes through
};

// By its name: dusk, dawn, overcast, storm, night, winter, toxic, indoor, cold, fire; and for
// the feasts witching, frost, spring.
const Sky& skyNamed(std::string_view name);

// All that stands in a picture, from the back to the front. What says in which `state` of a lock it is there,
// shut or open, is missing in the other.
std::vector<Value> layersOf(const Recipe& recipe);

// What the layers need to know of the picture.
struct Stage {
  explicit Stage(const Recipe& recipe);
  // What lamps and fires throw on a place.
  float firelight(float x, float y) const {
    float sum = 0;
    for (const Fire& fire : fires) sum += std::exp(-std::hypot(x - fire.x, y - fire.y) / fire.size * 2.2f);
    return sum;
  }
  // How much of the sun's glow falls on a place, 0 to 1.
  float glow(float x, float y) const {
    const float dx = (x - sunX) / float(height), dy = (y - sunY) / float(height);
    return std::exp(-std::sqrt(dx * dx + dy * dy * 1.7f) / sky->glow * 1.35f);
  }
  Color haze(float x, float y) const {
    return mix(mix(sky->middle, sky->low, 0.62f), sky->sun, glow(x, y) * 0.62f);
  }

  int width, height;
  uint32_t seed;
  const Sky* sky;
  float horizon, sunX, sunY;
  struct Fire {
    float x, y, size;
  };
  std::vector<Fire> fires;
  bool isBacklit;
  float bright;  // how well people and things are seen; 0: as dark as they are against the light
};

void paintSky(Picture& picture, const Stage& stage);
// A room: the far wall and the floor, with the light that falls through one window or from a lamp.
void paintWalls(Picture& picture, const Stage& stage, const Recipe& recipe);
void paintGround(Picture& picture, const Stage& stage, const Value& layer);

}  // namespace pictures
