vec4 sepia(vec4 colour) {
  return vec4(min(luma(colour.rgb) + vec3(0.151, 0.112, 0.015) * colour.a, 1.0), colour.a);
}
