// Shows the picture from the edge where the direction starts; the places count in pictures, so that one which is
// repeated or shifted is wiped from its own start.
vec4 paint(vec2 at) {
  vec2 way = its.direction / max(abs(its.direction.x) + abs(its.direction.y), 0.0001);
  float soft = max(its.smoothness, 0.0001);
  float behind = dot(way, at - 0.5) + 0.5 - its.progress * (1.0 + soft);
  return first(at) * (1.0 - smoothstep(-soft, 0.0, behind));
}
