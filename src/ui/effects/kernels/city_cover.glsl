#include "pixel_city.glsl"

vec4 paint(vec2 at) {
  vec2 waves = abs(sin(at / firstTexel * 3.1416));
  return pixelCity(at, min(waves.x, waves.y));
}
