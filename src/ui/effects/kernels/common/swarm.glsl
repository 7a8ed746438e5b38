// One layer of flakes or puffs that comes closer while its phase runs from 0 to 1 and turns by an angle. The
// texture holds a layer in each of its channels.
vec3 swarm(vec2 at, float phase, float turn, float repeats, float density) {
  vec2 size = vec2(1.0, its.ratio) * repeats, centre = 0.5 * size;
  vec2 place = (at * size * (2.0 - phase) + phase * 0.5 * size) * density - centre;
  mat2 turned = mat2(cos(turn), sin(turn), -sin(turn), cos(turn));
  return second(fract(turned * place + centre)).rgb;
}

// A layer is there only in the middle of its phase, so it comes and goes unseen.
float presence(float phase) {
  float way = (phase - 0.5) * 2.0;
  return 1.0 - way * way;
}

const float kTurn = 3.1416 * 2.0 * 0.05;

float swarms(vec2 at, vec3 phases, float repeats, float density) {
  return swarm(at, phases.x, phases.x * kTurn, repeats, density).r * presence(phases.x) +
         swarm(at, phases.y, (1.0 - phases.y) * kTurn, repeats, density).g * presence(phases.y) +
         swarm(at, phases.z, 0.0, repeats, density).b * presence(phases.z);
}
