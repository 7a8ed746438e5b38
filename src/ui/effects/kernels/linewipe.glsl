// Whole lines above the present one, which shows from the left up to the progress.
vec4 paint(vec2 at) {
  float line = ceil(its.lineNum);
  bool isAbove = at.y <= its.lineRatio * (line - 1.0);
  bool isShown = isAbove || (at.y <= its.lineRatio * line && at.x <= its.progress);
  return isShown ? first(at) : vec4(0.0);
}
