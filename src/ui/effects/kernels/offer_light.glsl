vec4 paint(vec2 at) {
  float band = at.x * its.mult + at.y * 0.1 * its.mult - its.progress * 1.1 * its.mult;
  float light = max(cos(clamp(abs(band), 0.0, 1.0) * 3.14), 0.0);
  return vec4(first(at).r * light * light * 0.5);
}
