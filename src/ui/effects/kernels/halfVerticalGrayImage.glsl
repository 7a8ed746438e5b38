vec4 paint(vec2 at) {
  vec4 colour = first(at);
  if (its.state == 0.0) return colour;
  float right = at.x < 0.5 ? 16.0 * pow(at.x, 5.0) : 1.0 - pow(2.0 - 2.0 * at.x, 5.0) / 2.0;
  float share = its.state == 1.0 ? 1.0 - right : right;
  return vec4(mix(colour.rgb, vec3(luma(colour.rgb) * 0.6), share), colour.a);
}
