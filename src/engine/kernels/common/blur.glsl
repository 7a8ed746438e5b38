// The mean of the pixels on both sides, up to blurSize away, the nearer ones weighing more. Up to 12 places are
// read on each side.
vec4 blurred(vec2 at, vec2 way) {
  float stride = max(its.blurSize / 12.0, 1.0), width = 2.0 * max(its.sigma * its.sigma, 0.01);
  vec4 sum = first(at);
  float weights = 1.0;
  for (float far = stride; far <= its.blurSize + 0.001; far += stride) {
    float weight = exp(-far * far / width);
    sum += (first(at + way * far) + first(at - way * far)) * weight;
    weights += 2.0 * weight;
  }
  return sum / weights;
}
