// A soft round hole: at an aperture of 0 the whole picture shows, at 1 nothing of it.
vec4 paint(vec2 at) {
  vec2 stretch = vec2(1.0, its.aspectRatio);
  float reach = length(max(its.center, 1.0 - its.center) * stretch);
  float outer = its.aperture * (1.0 + its.smoothness) * reach;
  float inner = outer - max(its.smoothness, 0.0001) * reach;
  return first(at) * smoothstep(inner, outer, length((at - its.center) * stretch));
}
