vec4 paint(vec2 at) {
  vec4 cover = second(at), colour = first(fract(at * its.duplicate));
  bool isAutumn = cover.g > (cover.r + cover.b) * 0.75 && colour.g * 0.96 > colour.r;
  vec3 leaves = isAutumn ? colour.grb * vec3(1.2, 0.9, 0.7) : colour.rgb;
  return vec4(leaves, colour.a) * cover.r;
}
