// The ground of the map: each pixel of the first picture is a square of land, whose channels number the
// squares of the second picture, 16 by 16 of them, that are laid over one another there.
const float kSquares = 128.0;

// A place within one of those squares; half a pixel inside, or its neighbours would show along the edges.
vec4 tile(float column, float row, vec2 within, float size) {
  vec2 edge = 0.5 * secondTexel;
  return second(vec2(column, row) / 16.0 + clamp(within, edge, size - edge));
}

vec2 chance(vec2 square) {
  vec2 mixed = vec2(dot(square, vec2(12.9898, 78.233)), dot(square, vec2(78233.0, 12989.0)));
  return step(0.5, fract(sin(mixed) * 43758.5453));
}

// Another kind of ground that reaches into this square, under one of four variants of a mask.
vec3 reachIn(vec3 ground, float code, vec2 within, vec2 variant) {
  vec3 other = tile(floor(code / 16.0), 1.0, within, 0.0625).rgb;
  vec2 quarter = variant / 32.0;
  vec2 edge = 0.5 * secondTexel;
  float weight = second(vec2(mod(code, 16.0) / 16.0, 0.0) + quarter + clamp(within / 2.0, edge, 0.03125 - edge)).r;
  return mix(ground, other, weight);
}

vec3 terrain(vec2 p, vec2 at, float zoom) {
  vec2 within = fract(p * kSquares) / 16.0;
  vec3 code = floor(first(p).rgb * 255.0 + 0.5);
  float near = zoom * zoom;
  if (code.r < 2.0) {
    // Something that stands on the ground, perhaps mirrored; it fades from afar.
    vec2 turned = vec2(abs(code.r / 16.0 - within.x), within.y);
    vec4 decor = tile(mod(code.b, 16.0), floor(code.b / 16.0), turned, 0.0625);
    vec3 ground = tile(mod(code.g, 16.0), floor(code.g / 16.0), within, 0.0625).rgb;
    return decor.rgb * near + ground * (1.0 - decor.a * near);
  }
  vec3 ground = tile(mod(code.r, 16.0), floor(code.r / 16.0), within, 0.0625).rgb;
  if (code.g == 255.0) return ground;
  vec2 variant = chance(floor(at * kSquares));
  ground = reachIn(ground, code.g, within, variant);
  return code.b == 255.0 ? ground : reachIn(ground, code.b, within, variant);
}

vec3 paled(vec3 ground, float share) { return mix(ground, vec3(luma(ground)), share); }
