// Puts the corners of a quad on the screen and hands on what its pixels need.
layout(location = 0) in vec2 corner;  // in pixels of the target
layout(location = 1) in vec2 cornerAt;
layout(location = 2) in vec4 cornerTint;
uniform vec4 view;
out vec2 place;
out vec4 tint;

#ifdef EFFECT
layout(location = 3) in vec4 cornerFirst;
layout(location = 4) in vec4 cornerSecond;
layout(location = 5) in vec4 cornerTexels;
layout(location = 6) in vec4 cornerValues0;
layout(location = 7) in vec4 cornerValues1;
layout(location = 8) in vec4 cornerValues2;
flat out vec4 firstArea, secondArea, texels, values0, values1, values2;
#endif

#if MASKS > 0
uniform mat3x2 maskPlace[MASKS];
out vec2 maskAt[MASKS];
#endif

void main() {
  gl_Position = vec4(corner * view.xy + view.zw, 0.0, 1.0);
  place = cornerAt;
  tint = cornerTint;
#ifdef EFFECT
  firstArea = cornerFirst;
  secondArea = cornerSecond;
  texels = cornerTexels;
  values0 = cornerValues0;
  values1 = cornerValues1;
  values2 = cornerValues2;
#endif
#if MASKS > 0
  for (int i = 0; i < MASKS; ++i) maskAt[i] = maskPlace[i] * vec3(corner, 1.0);
#endif
}
