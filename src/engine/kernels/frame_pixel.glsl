// What every kernel may use; its parameters, its own text and finish() follow.
in vec2 place;
in vec4 tint;
uniform sampler2D firstPicture;
uniform sampler2D secondPicture;
out vec4 finished;

#if MASKS > 0
in vec2 maskAt[MASKS];
uniform sampler2D maskPictures[MASKS];
float maskOf(sampler2D picture, vec2 at) {
  return at == clamp(at, 0.0, 1.0) ? texture(picture, at).r : 0.0;
}
#endif

void finish(vec4 colour) {
#if MASKS > 0
  colour *= maskOf(maskPictures[0], maskAt[0]);
#endif
#if MASKS > 1
  colour *= maskOf(maskPictures[1], maskAt[1]);
#endif
  finished = colour;
}

#ifdef EFFECT
flat in vec4 firstArea, secondArea, texels, values0, values1, values2;
#define firstTexel abs(texels.xy)
#define secondTexel abs(texels.zw)

// Beyond its edge a picture goes on with the nearest pixel, or repeats when its texels are marked so.
vec4 pick(sampler2D picture, vec4 area, vec2 texel, vec2 at) {
  vec2 held = clamp(at, 0.5 * texel, 1.0 - 0.5 * texel);
  return texture(picture, area.xy + area.zw * mix(held, at, lessThan(texel, vec2(0.0))));
}
vec4 first(vec2 at) { return pick(firstPicture, firstArea, texels.xy, at); }
vec4 second(vec2 at) { return pick(secondPicture, secondArea, texels.zw, at); }

float luma(vec3 colour) { return dot(colour, vec3(0.299, 0.587, 0.114)); }
#endif
