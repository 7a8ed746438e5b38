float hill(float place) { return cos((fract(place) * 2.0 - 1.0) * 3.1416) * 0.5 + 0.5; }

vec4 paint(vec2 at) {
  float place = at.x * its.frequency + its.progress;
  float alpha = at.y * at.y * (hill(place) + 0.75 * hill(place + 0.5));
  return vec4(first(at).rgb * alpha, alpha);
}
