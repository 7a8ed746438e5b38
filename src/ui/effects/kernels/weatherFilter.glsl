// The two halves of the first picture are two layers, each falling at its own pace.
vec4 layer(vec2 place, float progress, float start) {
  return first(vec2(fract(place.x + 2.0 * progress) * 0.5 * 0.99 + start, fract(place.y - 3.0 * progress)));
}

vec4 paint(vec2 at) {
  vec2 place = at * vec2(its.scaleX, its.scaleY);
  vec4 near = layer(place, its.progress1, 0.0), far = layer(place, its.progress2, 0.5025);
  vec4 cover = second(at);
  return vec4((near.rgb + far.rgb * (1.0 - near.a)) * cover.rgb, near.a * cover.r);
}
