vec4 paint(vec2 at) {
  float shown = second(at).r;
  return vec4((first(fract(at * its.duplicate)).rgb + (1.0 - shown) * 0.25) * shown, shown);
}
