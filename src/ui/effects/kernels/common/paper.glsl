// Where on an edge strip a place lies: so far along its edge, so deep within its band. The strip turns around the
// paper: rightwards above, down on the right, leftwards below, up on the left.
vec4 above(vec2 at, vec2 along, float band) { return second(vec2(fract(along.x), at.y / band)); }
vec4 below(vec2 at, vec2 along, float band) { return second(vec2(fract(1.0 - along.x), (1.0 - at.y) / band)); }
vec4 leftSide(vec2 at, vec2 along, float band) { return second(vec2(fract(1.0 - along.y), at.x / band)); }
vec4 rightSide(vec2 at, vec2 along, float band) { return second(vec2(fract(along.y), (1.0 - at.x) / band)); }
