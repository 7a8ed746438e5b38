// Snow lies on what faces the sky, which is where the light falls.
vec4 paint(vec2 at) {
  vec4 colour = first(at);
  float lit = smoothstep(0.25 * colour.a, 0.55 * colour.a + 0.001, luma(colour.rgb));
  return vec4(mix(colour.rgb, vec3(0.87, 0.92, 0.98) * colour.a, 0.85 * lit), colour.a);
}
