#include "pixel_city.glsl"

vec4 paint(vec2 at) {
  vec2 within = fract(at * its.pixel);
  return pixelCity(at, second(vec2(within.x + sin(fract(gl_FragCoord.x * 3.1416)), within.y)).r);
}
