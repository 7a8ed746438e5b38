/*
 * Paints a sitter's hair, headgear, neck, clothes and small belongings as outlines in head-centred
 * units, where y grows downward and the face spans roughly -1 to 1.1. The helpers in the unnamed
 * namespace build outlines or lay them on the picture, and the paint functions choose among them
 * by asking the recipe. What is laid later covers what is already there, so order matters within a
 * function and between them: back hair and clothes belong under the face, front hair, hat and
 * belongings over it. paintHair also needs the face's mask.
 */
#include <map>
#include <stdexcept>

#include "materials.h"
#include "sitter.h"

// What the sitter of a portrait wears, his hair included.
namespace pictures {
namespace {

constexpr Color kLight = rgb(0xfff0d6), kBrass = rgb(0xd3a04a), kLacquer = rgb(0x2a2624);

// --- Hair ---

std::string cutOf(const Sitter& s) {
  // The row is chosen by isWoman as 0 or 1, the column by the seed in runs of seven: seed 15 gives
  // 15 / 7 = 2, so "tousled" for a man and "braid" for a woman. "parted" stands twice to fill the
  // men's row, and "bald" is not among the defaults, so it has to be named in the recipe.
  static const char* const kCuts[2][4] = {{"parted", "swept", "tousled", "parted"},
                                          {"bob", "bun", "braid", "long"}};
  return s.recipe.text("cut", kCuts[s.isWoman][s.recipe.seed / 7 % 4]);
}
std::string hatOf(const Sitter& s) {
  // A fur hat wins over any `hat` entry. Entry 1 of `hat` is its kind, while paintHat reads the
  // material from entry 2. Callers take an empty string to mean a bare head.
  return s.recipe.get("furHat") ? "fur" : std::string(s.recipe.get("hat")[1].text());
}

// One lock for each side of the head, given as an outer and an inner edge whose spots run in step
// from top to bottom. It serves alone for bald heads and men in hats, and as the base of swept().
Locks temples() {
  return pairOf({{{0.66f, -0.66f}, {0.76f, -0.4f}, {0.74f, -0.12f}, {0.68f, 0.16f}},
                 {{0.54f, -0.62f}, {0.59f, -0.38f}, {0.62f, -0.14f}, {0.65f, 0.14f}}});
}

// From a parting on the left over the brow to both sides, down to so low.
Locks parted(float low, float wide) {
  // `wide` is the outermost x and `low` the y where the hair ends. The bulge follows from `low`:
  // with 1.35 it sits at 1.35 / 2 - 0.15 = 0.525, so short and long hair keep the same shape. The
  // crown spots are fixed and do not move with either.
  return {
      {{{-0.26f, -1.14f}, {-0.6f, -0.98f}, {-0.78f, -0.55f}, {-wide, low / 2 - 0.15f}, {-wide + 0.08f, low}},
       {{-0.27f, -0.7f}, {-0.44f, -0.6f}, {-0.57f, -0.36f}, {-0.65f, low / 2 - 0.08f}, {-0.62f, low}}},
      {{{-0.3f, -1.13f}, {0.22f, -1.18f}, {0.72f, -0.8f}, {wide, low / 2 - 0.15f}, {wide - 0.08f, low}},
       {{-0.29f, -0.72f}, {0.06f, -0.6f}, {0.46f, -0.4f}, {0.64f, low / 2 - 0.08f}, {0.62f, low}}}};
}

Locks swept() {
  // The two halves meeting over the crown are appended after the temples, so they come later in
  // the list.
  Locks locks = temples();
  for (const Lock& half : pairOf({{{0.56f, -0.48f}, {0.72f, -0.66f}, {0.64f, -0.96f}, {0.36f, -1.14f}},
                                  {{-0.02f, -0.66f}, {0, -0.86f}, {-0.01f, -1.06f}, {-0.03f, -1.22f}}}))
    locks.push_back(half);
  return locks;
}

Locks tousled(Sitter& s) {
  Locks locks = parted(-0.1f, 0.78f);
  // Five tufts, at x = -0.42, -0.21, 0, 0.21 and 0.42, fall over the brow on top of a short parted
  // cut.
  for (float x = -0.42f; x < 0.5f; x += 0.21f) {
    // The braces matter: they fix the two draws from left to right, which the arguments of an
    // ordinary call would not, so the same dice give the same tuft.
    const Spot tip{1.15f * x + s.dice.between(0, 0.16f), s.dice.between(-0.5f, -0.34f)};
    locks.push_back({{{0.5f * x - 0.2f, -1.16f}, {x - 0.2f, -0.82f}, tip},
                     {{0.5f * x + 0.1f, -1.2f}, {x + 0.12f, -0.8f}, {tip.x + 0.02f, tip.y}}});
  }
  return locks;
}

void braid(Sitter& s, Color colour) {
  // Runs from the lowest strand (y = 1.96) up to the highest (y = 0.42), so that each upper strand
  // overlaps the one below. A strand is about 0.42 long and the step only 0.22. Odd and even
  // strands lean to opposite sides, which makes the plait.
  for (float at = 7; at >= 0; --at) {
    const float x = -0.66f - 0.03f * at, y = 0.42f + 0.22f * at, side = int(at) % 2 ? 1.f : -1.f;
    s.locks({{{{x + 0.12f * side, y - 0.06f}, {x + 0.17f * side, y + 0.16f}, {x - 0.04f * side, y + 0.36f}},
              {{x + 0.06f * side, y - 0.08f}, {x - 0.08f * side, y + 0.1f}, {x - 0.08f * side, y + 0.33f}}}},
            colour, 0.9f);
  }
}

// --- Hats ---

Line dome(float wide, float top, float brim) {
  // `brim` is the height of the rim towards the middle; at the sides it hangs 0.1 lower, so that
  // the rim curves round the head.
  return whole({{0, top},
                {0.62f * wide, top + 0.13f},
                {0.96f * wide, brim - 0.34f},
                {wide, brim + 0.1f},
                {wide, brim + 0.1f},
                {0.45f, brim},
                {0, brim - 0.03f}});
}
Line band(float wide, float top, float bottom) {
  // `top` and `bottom` hold at x = 0.5. The middle lies 0.04 higher and the sides 0.12 lower:
  // band(0.73, -0.8, -0.56) runs from -0.84 to -0.6 in the middle and from -0.68 to -0.44 at the
  // sides.
  return whole({{0, top - 0.04f},
                {0.5f, top},
                {wide, top + 0.12f},
                {wide, bottom + 0.12f},
                {0.5f, bottom},
                {0, bottom - 0.04f}});
}
Line peak() {
  // Takes no measures, so both caps that use it must bring their lower edge to about y = -0.6 or
  // below, or a gap opens above it.
  return whole({{0, -0.62f}, {0.5f, -0.56f}, {0.72f, -0.42f}, {0.5f, -0.36f, 0.5f}, {0, -0.33f, 0.7f}});
}

void flatCap(Sitter& s, Color colour) {
  // The peak goes first because the crown reaches down to -0.53 and has to hide the peak's upper
  // edge at -0.62.
  s.solid({peak()}, colour * 0.8f, 0.06f);
  s.solid({whole({{0, -1.2f},
                  {0.55f, -1.1f},
                  {0.88f, -0.76f},
                  {0.76f, -0.46f},
                  {0.45f, -0.53f, 0.3f},
                  {0, -0.53f, 0.5f}})},
          colour);
  s.ink({{{0, -1.16f}, {-0.4f, -0.95f}, {-0.55f, -0.58f}}, {{0, -1.16f}, {0.3f, -0.92f}, {0.38f, -0.58f}}},
        0.02f, 0.4f);
}

void peakedCap(Sitter& s, Color colour) {
  // Here the peak comes after crown and band, unlike in flatCap, since it is fixed in front of the
  // band. The gleam, the cord and the badge follow, each on top of what it decorates.
  s.solid({whole({{0, -1.36f}, {0.6f, -1.25f}, {0.95f, -0.98f}, {0.72f, -0.66f}, {0, -0.7f}})}, colour);
  s.solid({band(0.73f, -0.8f, -0.56f)}, colour * 0.6f, 0.08f);
  const Mask visor = s.solid({peak()}, kLacquer, 0.06f);
  s.glaze(visor, s.strokes({{{-0.5f, -0.46f}, {-0.25f, -0.46f}, {0.1f, -0.45f}}}, 0.05f), kLight.fade(0.35f),
          0.01f);
  s.picture.lay(s.strokes({{{-0.72f, -0.48f}, {-0.4f, -0.59f}, {0.4f, -0.59f}, {0.72f, -0.48f}}}, 0.04f),
                kBrass);
  // Spans y from -0.95 to -0.73 and so straddles the upper edge of the band, joining it to the
  // crown.
  s.solid({oval(0, -0.84f, 0.09f, 0.11f, 0.2f)}, kBrass, 0.04f);
}

void helmet(Sitter& s, Color colour) {
  // The strap is laid before the shell, which covers its upper ends at y = -0.3. It passes under
  // the chin at 1.18, just below the lowest point of either face outline.
  s.picture.lay(s.strokes(both({{0.7f, -0.3f}, {0.67f, 0.45f}, {0.48f, 0.98f}, {0, 1.18f}}), 0.07f),
                rgb(0x4a2f1c));
  const Mask shell = s.solid({whole({{0, -1.3f},
                                     {0.55f, -1.15f},
                                     {0.84f, -0.65f},
                                     {0.95f, -0.08f},
                                     {0.95f, -0.08f},
                                     {0.7f, -0.2f},
                                     {0.48f, -0.38f},
                                     {0, -0.42f, 0.3f}})},
                             colour, 0.3f);
  s.glaze(shell, s.area({oval(-0.35f, -0.92f, 0.2f, 0.12f)}), kLight.fade(0.3f), 0.06f);
}

void knittedCap(Sitter& s, Color colour) {
  s.solid({dome(0.74f, -1.32f, -0.6f)}, colour, 0.24f);
  const Mask cuff = s.solid({band(0.77f, -0.76f, -0.44f)}, colour, 0.1f);
  Lines ribs;
  // The ribs run from -0.9 to -0.2, longer than the cuff is high, and the cuff's mask trims them
  // to its curved edges.
  for (float x = -0.72f; x < 0.75f; x += 0.08f) ribs.push_back({{x, -0.9f}, {x, -0.2f}});
  s.shadow(cuff, s.strokes(ribs, 0.03f), 0.7f, 0.005f);
}

void kerchief(Sitter& s, Color colour) {
  // The knotted end at the side is laid first, so that the cloth covers the place where it begins.
  s.solid({{{-0.7f, 0.2f}, {-1.05f, 0.45f}, {-1.1f, 0.9f}, {-1.1f, 0.9f}, {-0.8f, 0.6f}}}, colour * 0.85f,
          0.08f);
  const Mask cloth = s.solid({whole({{0, -1.24f},
                                     {0.55f, -1.1f},
                                     {0.84f, -0.55f},
                                     {0.8f, 0.05f},
                                     {0.7f, 0.3f},
                                     {0.7f, 0.3f},
                                     {0.65f, -0.25f},
                                     {0.42f, -0.62f},
                                     {0, -0.76f}})},
                             colour);
  Lines dots;
  // Rows of 14 dots, every other row shifted by half a gap: n = 17 is column 3 of row 1, at x =
  // 0.48 - 1 + 0.08 = -0.44 and y = 0.12 - 1.3 = -1.18. The grid is wider than the cloth, whose
  // mask cuts off the rest.
  for (int n = 0; n < 200; ++n)
    dots.push_back(oval(float(n % 14) * 0.16f - 1 + float(n / 14 % 2) * 0.08f, float(n / 14) * 0.12f - 1.3f,
                        0.018f, 0.018f));
  s.glaze(cloth, s.area(dots), kLight.fade(0.55f), 0);
  s.shadow(cloth, s.strokes(both({{0.1f, -0.98f}, {0.55f, -0.74f}, {0.74f, -0.1f}}), 0.06f), 0.6f, 0.012f);
}

void nurseCap(Sitter& s, Color colour) {
  const Mask cap = s.solid({whole({{0, -1.36f},
                                   {0.58f, -1.26f},
                                   {0.58f, -1.26f},
                                   {0.72f, -0.62f},
                                   {0.72f, -0.62f},
                                   {0.4f, -0.74f},
                                   {0, -0.78f}})},
                           colour);
  // Half measures around y = -1.05. The two calls below swap them, and the upright and level bars
  // cross in the middle.
  const auto bar = [](float wide, float high) {
    const Spot upper{wide, -1.05f - high}, lower{wide, -1.05f + high};
    return whole({upper, upper, lower, lower});
  };
  s.glaze(cap, s.area({bar(0.04f, 0.13f), bar(0.13f, 0.04f)}), rgb(0x4d8a5c), 0);
}

void balaclava(Sitter& s, Color colour) {
  const Mask hood = s.area({whole(
      {{0, -1.14f}, {0.52f, -1}, {0.8f, -0.4f}, {0.85f, 0.2f}, {0.68f, 0.9f}, {0.5f, 1.3f}, {0, 1.42f}})});
  // The hood is painted with the opening for the eyes taken out of its mask, so the eyes painted
  // earlier stay visible. The opening runs from about -0.26 to 0.18, and a change to the eyes'
  // height in eyes() must keep within it.
  s.solid(
      hood.times(
          s.area({whole({{0, -0.22f}, {0.5f, -0.26f}, {0.6f, 0}, {0.42f, 0.18f}, {0, 0.13f}})}).inverted()),
      colour, 0.12f);
  // The creases lie where mouth and nose are hidden under the wool; a man's mouth is at 0.695 with
  // an average nose.
  s.ink({{{-0.3f, 0.66f}, {0, 0.74f}, {0.3f, 0.66f}}, {{0.06f, 0.18f}, {0.12f, 0.42f}, {-0.08f, 0.5f}}},
        0.03f, 0.5f);
}

void furHat(Sitter& s, Color colour) {
  // The dark crown lies lowest, then the flaps over the ears, then the lighter front, which hides
  // where the others meet.
  s.solid({dome(0.8f, -1.38f, -0.7f)}, colour * 0.6f);
  s.fur(both({{0.66f, -0.95f}, {0.9f, -0.9f}, {0.98f, -0.3f}, {0.93f, 0.4f}, {0.76f, 0.48f}, {0.66f, -0.2f}}),
        colour * 0.85f);
  s.fur({whole({{0, -1.16f}, {0.6f, -1.08f}, {0.72f, -0.75f}, {0.62f, -0.44f}, {0, -0.5f}})}, colour);
}

// --- Clothes ---

Line shoulders(float neck, float neckline, float bulk) {
  // `neckline` is the y of the opening in the middle. The next spot is drawn three tenths of the
  // way towards 1.1, so 1.56 gives 1.422. `bulk` both widens and raises the shoulders.
  return whole({{0, neckline},
                {0.6f * neck, mix(neckline, 1.1f, 0.3f)},
                {neck, 1.08f},
                {neck, 1.08f},
                {0.85f, 1.3f - bulk},
                {1.5f + bulk, 1.56f - bulk},
                {1.82f + bulk, 2.05f},
                {1.95f + bulk, 3},
                {0, 3.2f}});
}

void folds(Sitter& s, const Mask& cloth) {
  const Lines lines = {{{-1.32f, 1.7f}, {-1.25f, 2}, {-1.3f, 2.5f}},
                       {{1.34f, 1.7f}, {1.25f, 2}, {1.3f, 2.5f}},
                       {{-1.6f, 1.9f}, {-1.45f, 2.1f}, {-1.4f, 2.4f}},
                       {{0.8f, 1.9f}, {1, 2.1f}, {1.1f, 2.4f}}};
  // The same lines serve twice, as a broad soft shadow held inside the cloth and as a thin pen
  // line. The ink gets no mask, so the lines themselves must stay within the shirt as well as the
  // coat.
  s.shadow(cloth, s.strokes(lines, 0.13f), 0.7f, 0.015f);
  s.ink(lines, 0.022f, 0.5f);
}

Lines rows(float from, float gap) {
  Lines lines;
  // Sagging lines from `from` down to y = 2.5, for stripes and quilting alike. They reach x = 2.6
  // on both sides, past the widest garment at 2.05, and need a cloth mask to trim them. rows(1.35,
  // 0.2) gives six.
  for (float y = from; y < 2.5f; y += gap)
    lines.push_back({{-2.6f, y}, {-0.9f, y - 0.04f}, {0, y + 0.07f}, {0.9f, y - 0.04f}, {2.6f, y}});
  return lines;
}

void shirt(Sitter& s) {
  const Color colour = s.colourOf("shirt");
  const Mask cloth = s.solid({shoulders(0.45f, 1.56f, 0)}, colour, 0.3f);
  folds(s, cloth);
  // A striped shirt ends here, with neither front opening nor collar nor buttons.
  if (s.recipe.flag("isStriped"))
    return s.glaze(cloth, s.strokes(rows(1.2f, 0.16f), 0.075f), rgb(0x1d2f4a, 0.85f), 0);
  s.ink({{{0.04f, 1.5f}, {0.06f, 2}, {0.05f, 2.8f}}}, 0.02f, 0.6f);
  s.solid(both({{0.43f, 1.02f},
                {0.56f, 1.2f},
                {0.46f, 1.72f},
                {0.46f, 1.72f},
                {0.02f, 1.55f},
                {0.02f, 1.55f},
                {0.3f, 1.36f}}),
          colour * 1.08f, 0.06f);
  s.solid({oval(0.12f, 1.82f, 0.035f, 0.035f), oval(0.13f, 2.14f, 0.035f, 0.035f)}, kBone * 0.8f, 0.02f);
}

void coat(Sitter& s) {
  const Color colour = s.colourOf("coat");
  // The front edges stay apart, from x = 0.48 at the chest to 0.1 at the bottom, so that the shirt
  // or apron painted before shows between them.
  const Mask cloth = s.solid(both({{0.54f, 1.05f},
                                   {0.54f, 1.05f},
                                   {0.95f, 1.26f},
                                   {1.58f, 1.5f},
                                   {1.92f, 2.05f},
                                   {2.05f, 3},
                                   {0.1f, 3},
                                   {0.22f, 2.3f},
                                   {0.48f, 1.6f}}),
                             colour, 0.3f);
  // Quilting comes before the folds, whose pen lines then run across the seams.
  if (s.recipe.flag("isQuilted")) s.shadow(cloth, s.strokes(rows(1.35f, 0.2f), 0.05f), 0.8f, 0.014f);
  folds(s, cloth);
  // Collar and lapel reach out to x = 0.98 and 0.92 while the notch between them steps back to
  // 0.7; moving one corner alone changes the cut of the V.
  const Spot notch{0.7f, 1.66f}, collar{0.98f, 1.52f}, lapel{0.92f, 1.8f};
  s.solid(both({{0.5f, 0.96f},
                {0.72f, 1.08f},
                collar,
                collar,
                notch,
                notch,
                lapel,
                lapel,
                {0.2f, 2.6f},
                {0.22f, 2.3f},
                {0.46f, 1.6f}}),
          colour * 1.12f, 0.07f);
}

void scarf(Sitter& s) {
  const Color colour = s.colourOf("scarf");
  // The hanging end starts at about y = 1.4, behind the loop, which is laid next and hides its
  // top.
  s.solid({{{-0.5f, 1.4f}, {-0.05f, 1.5f}, {-0.1f, 2}, {-0.05f, 2.7f}, {-0.62f, 2.7f}, {-0.56f, 2}}},
          colour * 0.9f, 0.12f);
  const Mask loop = s.solid(
      {whole({{0, 1.22f}, {0.36f, 1.1f}, {0.52f, 0.88f}, {0.7f, 1.12f}, {0.62f, 1.5f}, {0, 1.74f}})}, colour);
  s.shadow(loop,
           s.strokes({{{-0.64f, 1.1f}, {-0.2f, 1.42f}, {0.55f, 1.36f}},
                      {{-0.55f, 1.42f}, {0, 1.58f}, {0.4f, 1.54f}}},
                     0.07f),
           0.9f, 0.01f);
}

}  // namespace

void paintBackHair(Sitter& s) {
  // Must be painted before the head: the inner edges of the loose locks run down the middle, at x
  // = 0 to 0.1, and would otherwise lie across the face. A kerchief hides all of it.
  if (!s.recipe.get("hair") || !s.isWoman || hatOf(s) == "kerchief") return;
  const std::string cut = cutOf(s);
  const Color colour = s.colourOf("hair") * 0.7f;
  // The knot shows only on a bare head. Its colour is 0.7 * 1.3 = 0.91 of the hair, lighter than
  // the locks in the shade behind the neck.
  if (cut == "bun" && hatOf(s).empty())
    s.locks({{{{-0.7f, -0.85f}, {-0.68f, -1.25f}, {-0.3f, -1.42f}, {0.05f, -1.15f}},
              {{-0.5f, -0.8f}, {-0.4f, -0.9f}, {-0.3f, -0.95f}, {-0.1f, -0.9f}}}},
            colour * 1.3f, 0.8f);
  if (cut != "bob" && cut != "long") return;
  // Hangs a little lower than the front hair of the same cut, which paintHair ends at 0.8 for a
  // bob and 1.35 for long hair, so the back shows beneath it.
  const float low = cut == "bob" ? 0.92f : 1.6f;
  s.locks(pairOf({{{0.6f, -0.8f}, {0.88f, 0}, {0.95f, 0.7f * low}, {0.8f, low}},
                  {{0, -0.8f}, {0, 0}, {0, 0.7f * low}, {0.1f, low}}}),
          colour);
}

void paintHair(Sitter& s, const Mask& face) {
  const std::string cut = cutOf(s), hat = hatOf(s);
  // The gleam on a bare scalp does not depend on a hat, which simply covers it when painted later.
  if (cut == "bald" || !s.recipe.get("hair"))
    s.glaze(face, s.area({oval(-0.22f, -0.76f, 0.2f, 0.09f)}), kLight.fade(0.45f), 0.04f);
  if (!s.recipe.get("hair") || hat == "balaclava") return;
  const Color colour = s.colourOf("hair");
  // Bald heads keep their temples, and so do men in hats, whatever their cut. The cast to void
  // lets one statement paint and leave.
  if (cut == "bald" || (!s.isWoman && !hat.empty())) return void(s.locks(temples(), colour));
  // Laid before the front hair, which ends at 0.42 and so covers the start of the plait.
  if (cut == "braid") braid(s, colour);
  // Under a kerchief a bob or long hair shrinks to the short parting at 0.06, so that nothing
  // hangs out below the cloth.
  const bool isLoose = hat != "kerchief" && (cut == "bob" || cut == "long");
  s.locks(cut == "swept"     ? swept()
          : cut == "tousled" ? tousled(s)
          : isLoose          ? parted(cut == "bob" ? 0.8f : 1.35f, 0.88f)
                             : parted(cut == "braid" ? 0.42f : 0.06f, 0.78f),
          colour);
}

void paintHat(Sitter& s) {
  // A new kind of hat needs a painter with this signature and an entry here. "fur" is absent
  // because its colour comes from `furHat` instead of the `hat` entry.
  static const std::map<std::string, void (*)(Sitter&, Color)> kHats = {
      {"cap", flatCap},       {"peaked", peakedCap}, {"helmet", helmet},      {"knitted", knittedCap},
      {"kerchief", kerchief}, {"nurse", nurseCap},   {"balaclava", balaclava}};
  const std::string hat = hatOf(s);
  if (hat.empty()) return;
  if (hat == "fur") return furHat(s, s.colourOf("furHat"));
  // An unknown kind stops the drawing with an error that names it, instead of leaving the sitter
  // bareheaded.
  if (!kHats.contains(hat)) throw std::runtime_error("nobody wears a " + hat);
  kHats.at(hat)(s, material(s.recipe.get("hat")[2].text()).middle * 1.1f);
}

void paintClothes(Sitter& s) {
  const float neck = s.isWoman ? 0.37f : 0.44f;
  // Works from the skin outwards: neck, shirt, apron, coat, fur collar, scarf. The neck begins at
  // y = 0.3, well above the chin, so the face has to be painted afterwards to cover its upper
  // part.
  const Mask throat =
      s.solid({whole({{0, 0.3f}, {neck, 0.4f}, {neck, 1.05f}, {0.7f, 1.4f}, {0, 1.9f}})}, s.skin * 0.94f);
  s.shadow(throat, s.area({{{-0.6f, 0.6f}, {-0.15f, 1.2f}, {0.3f, 1.42f}, {0.7f, 1.2f}, {0.6f, 0.5f}}}), 0.6f,
           0.025f);
  if (s.recipe.get("shirt")) shirt(s);
  // The bib's top edge is at about 1.95, and a strap on each side climbs from it to 1.17. A coat
  // comes later and leaves only the middle in sight.
  if (s.recipe.get("apron"))
    s.solid({whole({{0, 1.98f},
                    {0.62f, 1.95f},
                    {0.62f, 1.95f},
                    {0.62f, 1.17f},
                    {0.62f, 1.17f},
                    {0.8f, 1.25f},
                    {0.8f, 1.25f},
                    {0.84f, 2},
                    {1, 3},
                    {0, 3}})},
            s.colourOf("apron"), 0.08f);
  if (s.recipe.get("coat")) coat(s);
  if (s.recipe.get("furCollar"))
    s.fur(both({{0.5f, 0.92f}, {0.9f, 1.05f}, {1.2f, 1.45f}, {0.85f, 1.95f}, {0.3f, 2.2f}, {0.42f, 1.55f}}),
          s.colourOf("furCollar"));
  if (s.recipe.get("scarf")) scarf(s);
}

void paintBelongings(Sitter& s) {
  // A single ring, hanging from the lobe of the ear at the left of the picture, which ends at y =
  // 0.4.
  if (s.recipe.get("earrings"))
    s.picture.lay(s.wire({oval(-0.73f, 0.49f, 0.07f, 0.1f)}, 0.028f), s.colourOf("earrings") * 1.2f);
  if (s.recipe.flag("eyepatch")) {
    // The band slants across the brow and the patch sits at x = 0.31, over the eye that eyes()
    // puts at about 0.305. Both rely on the face being there already.
    s.ink({{{-0.75f, -0.6f}, {0, -0.24f}, {0.4f, -0.04f}, {0.76f, 0.06f}}}, 0.05f, 1);
    s.solid({oval(0.31f, 0.01f, 0.2f, 0.15f)}, kLacquer, 0.05f);
  }
  if (s.recipe.flag("glasses")) {
    const Lines lenses = {oval(-0.31f, 0.02f, 0.2f, 0.18f, 0.15f), oval(0.31f, 0.02f, 0.23f, 0.18f, 0.15f)};
    const Mask rims = s.wire(lenses, 0.026f);
    // The rims throw a shadow to the lower right, away from the light. It must come before the
    // rims, or it would darken them too. moved() wants pixels, hence the conversion.
    s.shadow(s.picture.cover(), rims.moved(s.pixels(0.02f), s.pixels(0.04f)), 0.5f, 0.01f);
    s.glaze(s.area(lenses),
            s.strokes({{{-0.52f, 0.16f}, {-0.36f, -0.2f}}, {{0.36f, 0.24f}, {0.54f, -0.12f}}}, 0.08f),
            kLight.fade(0.3f), 0.008f);
    s.picture.lay(rims, rgb(0x3b2817));
    // The bridge and one side-piece only, the one at the left of the picture.
    s.ink({{{-0.13f, 0}, {0, -0.045f, 0.2f}, {0.12f, 0}}, {{-0.48f, -0.02f}, {-0.76f, -0.06f}}}, 0.034f);
  }
  if (s.recipe.flag("cigarette")) {
    s.solid({{{0.13f, 0.68f},
              {0.13f, 0.68f},
              {0.56f, 0.8f},
              {0.56f, 0.8f},
              {0.54f, 0.86f},
              {0.54f, 0.86f},
              {0.12f, 0.72f}}},
            kBone, 0.02f);
    // The ember sits on the outer end of the cigarette just painted, so the two have to move
    // together.
    s.picture.lay(s.area({oval(0.56f, 0.83f, 0.03f, 0.033f)}), rgb(0xf07a24));
  }
  if (s.recipe.flag("pipe")) {
    s.ink({{{0.1f, 0.69f}, {0.32f, 0.8f}, {0.5f, 1.04f}, {0.76f, 1.08f}}}, 0.07f, 1);
    s.solid(
        {{{0.62f, 0.82f}, {0.62f, 0.82f}, {0.88f, 0.82f}, {0.88f, 0.82f}, {0.86f, 1.08f}, {0.66f, 1.12f}}},
        rgb(0x74401f), 0.07f);
  }
  // One wisp serves both. It rises from (0.7, 0.8), directly above the pipe's bowl and a little
  // beyond the cigarette's tip.
  if (s.recipe.flag("pipe") || s.recipe.flag("cigarette"))
    s.picture.lay(
        s.strokes({{{0.7f, 0.8f}, {0.98f, 0.45f}, {0.94f, 0.05f}, {1.2f, -0.4f}, {1.15f, -0.9f}}}, 0.08f)
            .blurred(s.pixels(0.025f)),
        kBone.fade(0.35f));
}

}  // namespace pictures
