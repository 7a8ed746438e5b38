const float kHalfTurn = 3.14159265358979;

// A hand sweeps around the centre from straight up; what it has passed is shown.
vec4 paint(vec2 at) {
  float hidden = 1.0 - its.progress, feather = kHalfTurn * its.smoothness;
  float upper = hidden * (2.0 * kHalfTurn + feather), lower = upper - feather;
  vec2 way = at - its.center;
  float angle = atan(its.direction * way.x, way.y) + kHalfTurn;
  float shown = feather > 0.0 ? smoothstep(lower, upper, angle) : float(angle > upper || hidden <= 0.0);
  return first(at) * shown;
}
