vec4 paint(vec2 at) {
  vec4 shape = first(at);
  float rise = its.progress;
  float swell = (sin(rise * 3.14 * 2.0) + 1.0) * 0.5;
  vec2 weights = vec2(swell, 1.0 - swell) * 0.33 + 0.66;

  float y1 = fract((at.y + rise + shape.b * its.distort) * its.ratio);
  float x1 = fract(at.x + shape.g * its.distort + sin((y1 - rise) * 3.14 * 4.0) * 0.01);
  float y2 = fract((at.y + rise) * its.ratio + 0.5);
  float x2 = fract(at.x - sin((y2 - rise) * 3.14 * 4.0) * 0.01);
  vec4 near = second(vec2(x1, y1)) * weights.x, far = second(vec2(x2, y2)) * weights.y;

  float alpha = shape.r * max(near.r, far.r);
  return vec4((near.rgb + far.rgb * 0.5) * alpha, alpha);
}
