// The ground of a town, tiled; along a ragged edge it fades into the land.
vec4 paint(vec2 at) {
  vec3 ground = first(fract(at * its.textureSize)).rgb;
  vec2 place = at * its.textureSize;
  float ragged = 0.05 * sin(place.x * 9.0 + 2.0 * sin(place.y * 7.0));
  float inside = (0.5 - distance(at, vec2(0.5))) * its.textureSize;
  float alpha = 0.85 * smoothstep(0.06, 0.3, inside + ragged);
  return vec4(ground * alpha, alpha);
}
