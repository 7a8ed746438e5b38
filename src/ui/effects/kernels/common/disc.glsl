// A disc of ground or of houses within a beige rim that darkens outwards, with a thin ring on it.
float rimWidth() { return 0.05 * its.borderSize; }
float fromCentre(vec2 at) { return 2.0 * distance(at, vec2(0.5)); }

float discAlpha(float distance) { return clamp(1.0 - (distance - (1.0 - rimWidth())) / rimWidth(), 0.0, 1.0); }

// How much of the picture shows: all of it inside, nothing on the rim.
float innerShare(float distance) {
  float rim = rimWidth();
  float share = distance + 2.0 * rim < 1.0 ? 1.0 : 0.0;
  float faded = (min(distance, 1.0 - 2.0 * rim) - (1.0 - 6.0 * rim)) / (4.0 * rim);
  return max(share - max(faded, 0.0), 0.0);
}

// The picture's colour comes multiplied by its share.
vec3 framed(vec3 picture, float distance) {
  float share = innerShare(distance), rim = rimWidth();
  vec3 beige = vec3(1.0, 0.9, 0.706) * pow(discAlpha(distance), 4.0);
  bool isRing = floor(distance + 1.75 * rim) != floor(distance + 1.25 * rim);
  return mix(beige * (1.0 - share), picture, share) - (isRing ? 0.02 : 0.0);
}

vec3 warmed(vec3 colour) { return min(colour * vec3(1.0, 0.9, 0.706) + 0.25, 1.0); }

// A picture of houses may leave the ground between them free; this is what lies there.
vec3 onEarth(vec4 houses) { return houses.rgb + (1.0 - houses.a) * vec3(0.95, 0.92, 0.8); }
