/*
 * Paints the face in layers, from ears and skin through shading, creases and marks to the features
 * and whiskers. Positions share the head-centred units of the clothes, with y growing downward.
 * Small traits in s.is shift the measures, and mouth, chin shading and beard hang from the end of
 * the nose, so that a longer nose pushes them down together. The mask of the skin made in
 * paintFace is handed to the steps that must not spill over its edge. Several steps also draw from
 * s.dice, which makes their order part of the result.
 */
#include "materials.h"
#include "sitter.h"

// The face of a portrait.
namespace pictures {
namespace {

constexpr Color kLight = rgb(0xfff0d6), kBlush = rgb(0xd4533f), kLash = rgb(0x1e100c);
constexpr Color kIrises[] = {rgb(0x5b3a1e), rgb(0x4f7286), rgb(0x5c6f3e), rgb(0x6d7a7c), rgb(0x7a5424)};

// The y of the tip of the nose, from which mouthY, model, creases, marks and whiskers measure. For
// a man, a `nose` trait of 1 gives 0.475 and moves the mouth from 0.695 to 0.73.
float noseEnd(const Sitter& s) { return (s.isWoman ? 0.39f : 0.44f) + 0.035f * s.is.nose; }
// Half the width of the nose at its wings; creases() starts its folds just outside it.
float noseWing(const Sitter& s) { return (s.isWoman ? 0.115f : 0.15f) + 0.025f * s.is.noseWidth; }

Line outline(const Sitter& s) {
  // Plumpness counts in the jaw as well as in the cheek. With `plump` 1 and `jaw` 0 the cheek
  // grows by 0.035 and the jaw by 0.035 - 0.025 = 0.01.
  const float cheek = 0.035f * s.is.plump, jaw = 0.035f * s.is.jaw + cheek - 0.025f;
  // The skull down to the eyes is common to all, which lets hair and hats use one set of spots.
  // Only the part below differs between women and men.
  Line half = {{0, -1.03f}, {0.42f, -0.92f}, {0.65f, -0.56f}, {0.67f, -0.14f}};
  const Line woman = {{0.675f, 0.16f},
                      {0.61f + cheek, 0.5f},
                      {0.44f + 0.7f * jaw, 0.81f},
                      {0.18f + 0.3f * jaw, 1.01f},
                      {0, 1.05f}};
  const Line man = {
      {0.7f, 0.16f}, {0.65f + cheek, 0.5f}, {0.56f + jaw, 0.82f}, {0.26f + 0.7f * jaw, 1.09f}, {0, 1.14f}};
  for (const Spot& spot : s.isWoman ? woman : man) half.push_back(spot);
  return whole(half);
}

void ears(Sitter& s) {
  // Painted before the face, whose edge at about 0.67 covers their inner ends at 0.6 to 0.62. The
  // two are not mirror images: the left one stands out further, and it alone gets the shadow of
  // its hollow.
  const Mask shape = s.solid(
      {{{-0.62f, 0.02f}, {-0.74f, -0.1f}, {-0.83f, -0.02f}, {-0.81f, 0.2f}, {-0.73f, 0.4f}, {-0.62f, 0.38f}},
       {{0.6f, 0}, {0.7f, -0.08f}, {0.75f, 0}, {0.73f, 0.22f}, {0.62f, 0.38f}}},
      mix(s.skin, kBlush, 0.14f), 0.06f);
  s.shadow(shape, s.strokes({{{-0.7f, 0.02f}, {-0.77f, -0.01f}, {-0.75f, 0.16f}, {-0.7f, 0.28f}}}, 0.06f),
           0.9f, 0.01f);
}

// The planes of the skull under a light from the upper left.
void model(Sitter& s, const Mask& face) {
  const float nose = noseEnd(s);
  // Depth of the hollow under the cheekbone. An old thin man has 0.36 + 0.12 = 0.48, a young woman
  // 0.14, which a `plump` of 1 brings down to nothing; a child has none.
  const float gaunt = s.isChild ? 0 : (s.isWoman ? 0.14f : 0.36f) - 0.14f * s.is.plump + 0.12f * s.isOld;
  s.glaze(face,
          s.area({oval(-0.42f, 0.36f, 0.2f, 0.14f), oval(0.44f, 0.36f, 0.16f, 0.14f),
                  oval(0, nose - 0.08f, 0.1f, 0.08f, 0.4f)}),
          kBlush.fade(s.isWoman ? 0.3f : 0.24f), 0.07f);
  // The side away from the light. The shape runs far outside the head on purpose, and the mask
  // cuts it at the contour. A woman's edge is softer, blurred by 0.05 instead of 0.025.
  s.shadow(face,
           s.area({{{0.5f, -0.9f},
                    {0.53f, -0.35f},
                    {0.5f, -0.08f},
                    {0.57f, 0.2f},
                    {0.42f, 0.5f},
                    {0.37f, 0.8f},
                    {0.16f, 1.06f},
                    {-0.3f, 1.12f},
                    {0.2f, 1.4f},
                    {1, 0.8f},
                    {0.9f, -0.8f}}}),
           s.isWoman ? 0.3f : 0.42f, s.isWoman ? 0.05f : 0.025f);
  s.shadow(face, s.area(both({{0.72f, 0.22f}, {0.52f, 0.42f}, {0.42f, 0.64f}, {0.5f, 0.76f}, {0.7f, 0.6f}})),
           gaunt, 0.04f);
  // The sockets have to be darkened before eyes() lays the eyeballs into them.
  s.shadow(
      face,
      s.area(both(
          {{0.08f, -0.16f}, {0.3f, -0.19f}, {0.52f, -0.1f}, {0.47f, 0.04f}, {0.3f, 0.09f}, {0.12f, 0.05f}})),
      s.isChild   ? 0.16f
      : s.isWoman ? 0.36f
                  : 0.52f,
      0.03f);
  // The hollow between lip and chin, about 0.16 to 0.18 below the line of the mouth. It uses the
  // nose just as mouthY does, so the distance holds for long and short noses.
  s.shadow(face, s.area({oval(0.01f, nose + 0.41f, 0.14f, 0.035f)}), 0.5f, 0.018f);
  s.glaze(face,
          s.area({oval(-0.2f, -0.5f, 0.28f, 0.14f), oval(-0.4f, 0.21f, 0.15f, 0.06f),
                  oval(0.33f, 0.21f, 0.08f, 0.04f), oval(-0.05f, nose + 0.53f, 0.11f, 0.05f)}),
          kLight.fade(0.34f), 0.05f);
}

void nose(Sitter& s, const Mask& face) {
  const float end = noseEnd(s), wing = noseWing(s), hump = s.isWoman ? 0.12f : 0.28f + 0.12f * s.is.nose;
  // Used twice: as the near edge of the shaded side and, for men, as a pen line of its own.
  const Line ridge = {
      {0.07f, -0.06f}, {0.05f, 0.14f, hump}, {0.075f, end - 0.11f, 0.5f}, {0.04f, end - 0.03f, 0.45f}};
  Line side = ridge;
  // Carries on from the tip round the underside and the right wing and back up to the bridge,
  // which closes the shaded area.
  side.insert(side.end(), {{-0.06f, end - 0.025f, 0.3f},
                           {-wing, end - 0.02f},
                           {-0.04f, end + 0.04f},
                           {0.1f, end + 0.075f},
                           {wing + 0.06f, end},
                           {wing + 0.02f, end - 0.16f},
                           {0.13f, 0.08f}});
  s.shadow(face, s.area({side}), s.isWoman ? 0.5f : 0.68f, 0.012f);
  // The light runs just left of the ridge, on the side that faces the lamp.
  s.glaze(face,
          s.strokes({{{-0.015f, -0.06f}, {-0.015f, 0.14f, hump}, {-0.01f, end - 0.06f, 0.45f}}}, 0.055f),
          kLight.fade(0.5f), 0.014f);
  if (!s.isWoman) s.ink({ridge}, 0.016f, 0.35f);
  s.ink(both({{wing - 0.025f, end - 0.13f}, {wing + 0.012f, end - 0.05f}, {wing - 0.03f, end + 0.005f}}),
        0.02f, 0.55f);
  s.ink(both({{wing - 0.03f, end - 0.005f, 0.1f},
              {0.55f * wing, end - 0.018f, 0.2f},
              {0.015f, end + 0.018f, 0.3f}}),
        0.032f, 0.75f);
}

void eyes(Sitter& s) {
  // A child's eyes are 1.2 times as wide but 1.2 * 1.2 = 1.44 times as high, and so rounder as
  // well as larger. They also stand a little further apart.
  const float young = s.isChild ? 1.2f : 1, x = 0.305f + 0.015f * s.is.eyeGap + 0.02f * s.isChild;
  const float half = (s.isWoman ? 0.145f : 0.132f) * young + 0.008f * s.is.eyeSize;
  const float up = (s.isWoman ? 0.07f : 0.054f) * young * young + 0.009f * s.is.lids - 0.008f * s.isOld,
              down = 0.042f * young * young - 0.008f * s.is.smile;
  // The outer corner sits slightly above the inner one for a woman; age brings it down level with
  // the inner corner.
  const Spot inner{x - half, 0.018f}, outer{x + half, s.isOld ? 0.018f : s.isWoman ? -0.012f : 0.002f};
  // The upper lid is kept as a line of its own, since the opening, the shadow under the lid and
  // the lashes must all follow the same curve.
  const Line top = {inner, {x - 0.45f * half, -0.88f * up}, {x + 0.35f * half, -0.92f * up}, outer};
  const Mask open = s.area(
      both({inner, inner, top[1], top[2], outer, outer, {x + 0.35f * half, down}, {x - 0.4f * half, down}}));
  s.picture.lay(open, rgb(0xe9dfd0));
  // He looks back at whoever looks at him.
  const auto discs = [&](float size, float dx = 0, float dy = 0) {
    size *= young;
    return s.area({oval(-x - 0.012f + dx, dy - 0.012f, 0.88f * size, size),
                   oval(x - 0.022f + dx, dy - 0.012f, 1.12f * size, size)});
  };
  // Takes its draw after the marks and before the brows, so a draw added or dropped earlier can
  // change the colour of the eyes. The modulus follows the size of the list, which may grow.
  const Color iris = kIrises[s.dice.next() % std::size(kIrises)];
  // Dark rim, iris and pupil go from large to small, each leaving a ring of the one before. The
  // lid's shadow falls over them, and the glint comes last so that it stays bright.
  s.glaze(open, discs(0.066f), iris * 0.4f, 0);
  s.glaze(open, discs(0.053f, 0.002f, 0.004f), iris * 1.15f, 0);
  s.glaze(open, discs(0.029f), kLash, 0);
  s.shadow(open, s.strokes(both(top), 0.075f), 1, 0.01f);
  s.glaze(open, discs(0.013f, -0.022f, -0.012f), kLight, 0);
  Line lash = top;
  lash.push_back({outer.x + (s.isWoman ? 0.045f : 0.025f), outer.y + (s.isWoman ? -0.02f : 0.012f)});
  s.picture.lay(s.strokes(both(lash), s.isWoman && !s.isChild ? 0.038f : 0.028f), kLash);
  s.ink(both({{x - 0.5f * half, down + 0.004f}, {x + 0.35f * half, down + 0.004f}, outer}), 0.012f, 0.5f);
  s.ink(both({{x - half, -0.035f},
              {x - 0.3f * half, -up - 0.035f},
              {x + 0.6f * half, -up - 0.022f},
              {x + 1.2f * half, -0.025f}}),
        0.014f, 0.42f);
}

void brows(Sitter& s) {
  // Brows match the hair, or the beard on a head without any, or else are as dark as the lashes.
  // They are darker than the hair itself, less so in old age.
  const Key grown = s.recipe.get("hair") ? Key("hair") : Key("beard");
  const Color colour = s.recipe.get(grown) ? s.colourOf(grown) * (s.isOld ? 0.8f : 0.5f) : kLash;
  const float y = s.isChild   ? -0.25f
                  : s.isWoman ? -0.195f
                              : -0.18f,
              thick = s.isWoman ? 0.042f : 0.075f + 0.018f * s.is.brows;
  Lines arcs, hairs;
  for (const float side : {-1.f, 1.f}) {
    // A smirk lifts one brow only: at 0.6 the right side gives 0.6 > 0.4 and rises, while the left
    // gives -0.6 and stays. A frown adds to y and thus lowers the inner ends.
    const float lift = side * s.is.smirk > 0.4f ? 0.04f : 0, root = y + 0.012f + 0.03f * s.is.frown;
    arcs.push_back({{side * 0.09f, root + 0.01f},
                    {side * 0.17f, root - 0.012f},
                    {side * 0.39f, y - 0.045f - lift},
                    {side * 0.54f, y + 0.04f - lift / 2}});
    // Thirteen single hairs for each of a man's brows, following the slope of the arc with a
    // little scatter. For a woman the loop does not run, so no dice are drawn.
    for (float at = 0.11f; at < 0.42f && !s.isWoman; at += 0.025f) {
      const float level = mix(root, y - 0.045f - lift, (at - 0.11f) / 0.3f) + s.dice.between(-0.012f, 0.012f);
      hairs.push_back({{side * at, level + 0.4f * thick}, {side * (at + 0.075f), level - 0.6f * thick}});
    }
  }
  s.picture.lay(s.strokes(arcs, thick), colour.fade(0.9f));
  s.picture.lay(s.strokes(hairs, 0.016f), colour * 0.8f);
}

float mouthY(const Sitter& s) { return noseEnd(s) + (s.isWoman ? 0.235f : 0.255f); }

void laugh(Sitter& s, const Mask& face) {
  // Takes neither smile nor smirk into account; the laugh has one fixed shape apart from the
  // difference between women and men.
  const float y = mouthY(s) - 0.02f, half = s.isWoman ? 0.25f : 0.27f;
  const Spot left{-half, y - 0.05f}, right{half, y - 0.05f};
  const Color lip = mix(s.skin, rgb(0xa8382f), s.isWoman ? 0.62f : 0.3f);
  // The same opening, grown by `more` on its edges, gives first the lips and then the dark inside,
  // which leaves an even rim of lip.
  const auto open = [&](float more) {
    return s.area({{{left.x - more, left.y},
                    {left.x - more, left.y},
                    {0, y - 0.005f - more, 0.12f},
                    {right.x + more, right.y},
                    {right.x + more, right.y},
                    {0.14f, y + 0.13f + more, 0.1f},
                    {-0.14f, y + 0.13f + more, 0.1f}}});
  };
  s.glaze(face, open(0.035f), lip, 0.006f);
  const Mask inside = open(0);
  s.glaze(face, inside, rgb(0x4a1512), 0);
  // The teeth are a plain block wider than it need be; the mask of the open mouth gives them their
  // curved upper edge.
  s.glaze(inside,
          s.area({{{-0.22f, y - 0.08f}, {0.22f, y - 0.08f}, {0.18f, y + 0.045f}, {-0.18f, y + 0.045f}}}),
          kLight, 0.004f);
  s.ink({{left, {0, y - 0.005f, 0.12f}, right}}, 0.02f, 0.7f);
}

void mouth(Sitter& s, const Mask& face) {
  if (s.recipe.flag("laughs")) return laugh(s, face);
  const float y = mouthY(s), half = (s.isWoman ? 0.2f : 0.225f) - 0.04f * s.isChild + 0.02f * s.is.smile;
  const float full = (s.isWoman ? 0.066f : 0.042f) + 0.01f * s.is.lips - 0.014f * s.isOld,
              rise = 0.022f + 0.032f * s.is.smile;
  // A smile of 1 raises the corners by 0.022 + 0.032 = 0.054. A smirk tilts the mouth: a positive
  // one lowers the left corner and raises the right by the same amount.
  const Spot left{-half, y - rise + 0.016f * s.is.smirk}, right{half, y - rise - 0.016f * s.is.smirk};
  const Line seam = {
      left, {-0.09f, y - 0.004f, 0.08f}, {0, y + 0.008f, 0.12f}, {0.09f, y - 0.004f, 0.08f}, right};
  const Color lip = mix(s.skin, rgb(0xa8382f), s.isWoman && !s.isOld && !s.isChild ? 0.62f : 0.3f);
  s.glaze(face,
          s.area({{left,
                   left,
                   {0, y - 0.01f},
                   right,
                   right,
                   {0.1f, y + 1.2f * full, 0.1f},
                   {-0.1f, y + 1.2f * full, 0.1f}}}),
          lip, 0.006f);
  // Laid over the lower lip and darker, as it faces away from the light. The line between the lips
  // follows and hides the join.
  s.glaze(face,
          s.area({{left,
                   left,
                   {-0.06f, y - full, 0.12f},
                   {0, y - 0.75f * full, 0.12f},
                   {0.06f, y - full, 0.12f},
                   right,
                   right,
                   {0, y + 0.008f, 0.12f}}}),
          lip * 0.74f, 0.005f);
  s.glaze(face, s.area({oval(-0.03f, y + 0.6f * full, 0.06f, 0.012f, 0.1f)}), kLight.fade(0.4f), 0.008f);
  s.ink({seam}, 0.024f, 0.85f);
  s.shadow(face, s.area({oval(left.x, left.y, 0.025f, 0.022f), oval(right.x, right.y, 0.03f, 0.025f)}), 0.8f,
           0.014f);
}

// What laughing, frowning and the years have left.
void creases(Sitter& s, const Mask& face) {
  // Scales shadow and ink together, so a child's value of 0 leaves the lines without strength
  // although they are still collected.
  const float end = noseEnd(s), wing = noseWing(s),
              deep = s.isOld     ? 0.7f
                     : s.isChild ? 0
                     : s.isWoman ? 0.14f
                                 : 0.4f;
  Lines lines = both({{wing + 0.02f, end - 0.09f}, {wing + 0.13f, end + 0.07f}, {0.33f, end + 0.3f}});
  const auto add = [&](const Lines& more) { lines.insert(lines.end(), more.begin(), more.end()); };
  add(both({{0.17f, 0.075f}, {0.3f, 0.125f}, {0.45f, 0.085f}}));
  if (!s.isWoman || s.isOld) add({{{-0.38f, -0.4f}, {-0.15f, -0.44f}, {0.05f, -0.42f}, {0.36f, -0.43f}}});
  if (s.is.frown > 0.3f) add(both({{0.045f, -0.32f}, {0.04f, -0.22f}, {0.06f, -0.12f}}));
  if (s.isOld) {
    add({{{-0.42f, -0.51f}, {-0.1f, -0.55f}, {0.3f, -0.54f}}});
    // Three wrinkles beside each eye. They start close together, as `fan` is divided by four
    // there, and spread towards the temple: 0.12 starts at y = 0.05 and ends at 0.14.
    for (const float fan : {-0.04f, 0.04f, 0.12f}) add(both({{0.47f, 0.02f + fan / 4}, {0.6f, 0.02f + fan}}));
    add(both({{0.52f, 0.4f}, {0.46f, 0.62f}, {0.42f, 0.86f}}));
  }
  s.shadow(face, s.strokes(lines, 0.05f), 0.7f * deep, 0.014f);
  s.ink(lines, 0.012f, 0.45f * deep);
}

void marks(Sitter& s, const Mask& face) {
  const auto specks = [&](int count, float top, float bottom, float size) {
    Lines dots;
    for (int n = 0; n < count; ++n) {
      // x and y are drawn in separate declarators, which fixes their order; drawn inside the call
      // to oval they could come either way round.
      const float x = s.dice.between(-0.68f, 0.68f), y = s.dice.between(top, bottom);
      dots.push_back(oval(x, y, size, size));
    }
    return s.area(dots);
  };
  if (s.recipe.flag("freckles")) s.glaze(face, specks(70, 0.13f, 0.36f, 0.009f), rgb(0x93502a, 0.45f), 0);
  if (!s.isWoman && (s.recipe.flag("stubble") || s.recipe.get("beard"))) {
    // Blurred first and then multiplied by the face, so that the upper edge fades softly while
    // nothing spills past the jaw. The specks are strewn over a larger field and trimmed by this
    // mask. A beard gets the same ground, which fills the gaps between its locks.
    const Mask jaw = s.area({whole({{0, noseEnd(s) + 0.07f},
                                    {0.24f, 0.55f},
                                    {0.48f, 0.55f},
                                    {0.72f, 0.2f},
                                    {0.8f, 0.9f},
                                    {0, 1.4f}})})
                         .blurred(s.pixels(0.035f))
                         .times(face);
    s.picture.lay(jaw, rgb(0x3a3431, 0.26f));
    s.glaze(jaw, specks(700, 0.3f, 1.15f, 0.005f), kLash.fade(0.4f), 0);
  }
  if (!s.recipe.flag("scar")) return;
  const Line cut = {{-0.5f, 0.1f}, {-0.45f, 0.3f}, {-0.36f, 0.52f}};
  // A broad reddish weal first, then a thin pale line along its middle.
  s.glaze(face, s.strokes({cut}, 0.06f), rgb(0x9c4a40, 0.6f), 0.006f);
  s.glaze(face, s.strokes({cut}, 0.018f), kLight.fade(0.6f), 0);
}

void whiskers(Sitter& s) {
  const float y = mouthY(s), end = noseEnd(s);
  if (s.recipe.get("beard")) {
    // The tip lies below a man's chin at 1.14 even for a younger beard, at 1.27; an old man's
    // reaches 1.5.
    const float tip = (s.isOld ? 1.5f : 1.27f) + 0.1f * s.is.brows, wide = 0.04f * s.is.plump;
    auto locks = pairOf({{{0.7f, 0.12f}, {0.71f + wide, 0.55f}, {0.58f + wide, 1}, {0.22f, tip - 0.05f}},
                         {{0.64f, 0.2f}, {0.5f, 0.56f}, {0.27f, y + 0.08f}, {0.08f, y + 0.3f}}});
    // The chin's lock comes last in the list, after the two side ones, and starts below the mouth
    // to leave the lips free.
    locks.push_back({{{-0.26f, y + 0.13f}, {-0.34f, y + 0.34f}, {-0.26f, tip - 0.1f}, {-0.04f, tip}},
                     {{0.26f, y + 0.13f}, {0.34f, y + 0.34f}, {0.26f, tip - 0.1f}, {0.04f, tip}}});
    s.locks(locks, s.colourOf("beard"), 0.4f);
  }
  // A beard brings a moustache in its own colour unless the recipe gives one separately; a
  // moustache can also stand alone.
  const Key made = s.recipe.get("moustache") ? Key("moustache") : Key("beard");
  if (!s.recipe.get(made)) return;
  // The ends follow the smile: from 0.05 below the line of the mouth to 0.02 above it when `smile`
  // is 1.
  const Spot tip{0.34f, y + 0.05f - 0.07f * s.is.smile};
  s.locks(
      pairOf(
          {{{0.01f, end + 0.055f, 0.2f}, {0.13f, end + 0.06f, 0.15f}, {0.26f, y - 0.11f}, tip},
           {{0, y - 0.06f, 0.2f}, {0.09f, y - 0.035f, 0.15f}, {0.22f, y - 0.01f}, {tip.x - 0.01f, tip.y}}}),
      s.colourOf(made), 0.7f);
}

}  // namespace

// Goes from the back to the front: ears under the skin, shading and creases on it, then the
// features, and whiskers last so that they hang over lips and jaw. Creases and marks come before
// nose, eyes and mouth, which therefore stay crisp on top. The returned mask covers the skin
// without the ears, for whoever paints on the head afterwards, as paintHair does.
Mask paintFace(Sitter& s) {
  ears(s);
  const Mask face = s.solid({outline(s)}, s.skin, 0.1f);
  model(s, face);
  creases(s, face);
  marks(s, face);
  nose(s, face);
  eyes(s);
  brows(s);
  mouth(s, face);
  whiskers(s);
  return face;
}

}  // namespace pictures
