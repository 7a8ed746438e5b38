vec4 paint(vec2 at) {
  float shown = second(at).r;
  return vec4(first(at).rgb * shown, shown);
}
