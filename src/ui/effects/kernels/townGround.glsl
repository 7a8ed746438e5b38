float wave(float at) { return abs(fract(at) - 0.5) * 4.0 - 1.0; }

// The ground of a town, tiled; along a ragged edge it fades into the land.
vec4 paint(vec2 at) {
  vec3 ground = first(fract(at * its.textureSize)).rgb;
  float ragged = 0.025 * wave(at.x * 3.7 + 0.4 * wave(at.y * 2.7));
  float alpha = 0.85 * (1.0 - smoothstep(0.37, 0.475, distance(at, vec2(0.5)) + ragged));
  return vec4(ground * alpha, alpha);
}
