float towardsEdge(float place, float band) {
  bool isNear = place < band || place > 1.0 - band;
  return isNear ? abs(cos((band - place) / band * 3.14 * 0.5)) : 1.0;
}

vec4 paint(vec2 at) {
  float frame = 1.0 - towardsEdge(at.x, 0.10) * towardsEdge(at.y, 0.10);
  float light = towardsEdge(at.x, 0.25) * towardsEdge(at.y, 0.25);
  return vec4(vec3(frame * light), frame);
}
