vec4 paint(vec2 at) {
  vec4 colour = first(at);
  float row = at.y / firstTexel.y;
  float stripes = abs(sin(row * its.stripeWidth + 5.0 * its.stripeTime));
  float alpha = colour.a * mix(1.0, stripes, its.alpha);
  float band = clamp(sin(row / 200.0 - 2.0 * its.stripeTime), 0.6, 1.0) - 0.6;
  float flash = band * floor(fract(2.0 * its.stripeTime) + 0.1);
  return vec4(colour.rgb * (flash + alpha), alpha);
}
