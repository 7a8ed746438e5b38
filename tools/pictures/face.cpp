/*
 * Paints a head onto a Body in layers, steered by the recipe's flags and materials. Coordinates
 * have x = 0 in the middle of the face and y growing upwards, with the chin near 0.866 and the top
 * of the skull near 0.996. drawHead lays ears and face first, then shading, dirt, eyes and mouth,
 * and after these whatever covers them: beard, hair, glasses and hat. The helpers share nothing
 * but the Body and these coordinates, so moving a feature means changing its numbers in each
 * helper that touches it.
 */
#include "body.h"
#include "materials.h"
#include "noise.h"

namespace pictures {
namespace {

constexpr Color kShade = rgb(0x2a1208), kShine = rgb(0xffe3b8);

// The brow's shadow, the cheeks, the nose and the mouth: the light comes from the upper left.
void model(Body& body, bool isWoman, bool isOld) {
  // Each blob is one soft patch of tone. Shadows off the middle line lie to the right, at positive
  // x, and highlights to the left, which keeps the light on one side.
  const auto blob = [&](Color color, float soft, double x, double y, double width, double height) {
    body.tone(color, soft, [&](cairo_t* pen) { Body::blob(pen, x, y, width, height); });
  };
  body.tone(kShade.fade(0.55f), 0.012f, [](cairo_t* pen) {  // the side away from the light
    Body::shape(pen, {{0.03, 1}, {0.06, 1}, {0.06, 0.86}, {0.01, 0.862}, {0.026, 0.885}, {0.034, 0.93}});
  });
  blob(kShade.fade(0.6f), 0.008f, 0, 0.862, 0.04, 0.01);
  // Age is tested first, so an old woman gets the deep hollows of 0.5 and not 0.2.
  const float hollow = isOld ? 0.5f : isWoman ? 0.2f : 0.34f;
  for (const float side : {-1.f, 1.f}) {
    // The sockets lie just above the eyes, which eyes() centres at a height of 0.9305; the two
    // must move together.
    blob(kShade.fade(0.5f), 0.004f, side * 0.018, 0.9345, 0.013, 0.008);
    body.tone(kShade.fade(hollow), 0.005f, [&](cairo_t* pen) {
      Body::shape(
          pen, {{side * 0.044, 0.915}, {side * 0.024, 0.898}, {side * 0.022, 0.885}, {side * 0.036, 0.89}});
    });
    if (isOld) blob(kShade.fade(0.4f), 0.002f, side * 0.019, 0.9225, 0.011, 0.0022);
  }
  // Down the middle of the face: the nose's dark side, the shadow below it, the lips and the
  // shadow under them. The lips share the height 0.8905 with the mouth line in drawHead.
  blob(kShade.fade(0.45f), 0.003f, 0.0075, 0.9165, 0.004, 0.013);
  blob(kShade.fade(0.6f), 0.0024f, 0.0015, 0.9045, 0.0095, 0.0032);
  blob(rgb(0x7c2418, isWoman ? 0.6f : 0.34f), 0.0014f, 0, 0.8905, 0.0125, 0.0042);
  blob(kShade.fade(0.45f), 0.0024f, 0.001, 0.8825, 0.0095, 0.0026);
  blob(kShine.fade(0.34f), 0.007f, -0.014, 0.968, 0.018, 0.01);
  blob(kShine.fade(0.4f), 0.0022f, -0.0018, 0.917, 0.0022, 0.013);
  blob(kShine.fade(0.3f), 0.004f, -0.029, 0.914, 0.007, 0.005);
  blob(kShine.fade(0.2f), 0.003f, -0.004, 0.8745, 0.007, 0.004);
}

// Nobody here has washed or shaved today.
void wornSkin(Body& body, bool isShaven) {
  // Seeded from the recipe, so a head keeps its marks when it is drawn again. All sets of dots
  // draw from these same dice, so adding or resizing one changes those after it.
  Dice dice(body.recipe.seed + 77);
  const auto dots = [&](int count, float low, float high, float size) {
    return [&dice, count, low, high, size](cairo_t* pen) {
      for (int i = 0; i < count; ++i)
        Body::blob(pen, dice.between(-0.046f, 0.046f), dice.between(low, high), size * dice.between(0.5f, 1),
                   size * dice.between(0.5f, 1));
    };
  };
  // Few, large and soft dots make smudges; many tiny ones with no softness make specks. Each size
  // varies between half and all of the given one, here 0.0045 to 0.009.
  body.tone(kShade.fade(0.3f), 0.004f, dots(5, 0.87f, 0.99f, 0.009f));
  body.tone(kShade.fade(0.35f), 0, dots(60, 0.88f, 0.99f, 0.0008f));
  // drawHead passes true for women and for anyone with a beard, so stubble is left to men without
  // one.
  if (!isShaven) {
    body.tone(kInk.fade(0.3f), 0.006f, [](cairo_t* pen) {
      Body::shape(pen, {{-0.048, 0.915},
                        {-0.03, 0.893},
                        {0, 0.904},
                        {0.03, 0.893},
                        {0.048, 0.915},
                        {0.03, 0.86},
                        {-0.03, 0.86}});
    });
    body.tone(kInk.fade(0.4f), 0, dots(420, 0.864f, 0.901f, 0.0007f));
  }
}

void eyes(Body& body) {
  for (const float side : {-1.f, 1.f}) {
    // A strong brow over it, thicker at the nose.
    body.ink(0.75f, [&](cairo_t* pen) {
      Body::shape(pen, {{side * 0.005, 0.9405},
                        {side * 0.019, 0.9465},
                        {side * 0.033, 0.942},
                        {side * 0.02, 0.9425},
                        {side * 0.006, 0.9365}});
    });
    const double x = side * 0.0185, y = 0.9305;
    // The corners stay where they are and open only scales how far the curves swing up and down,
    // so the same shape serves as rim, white and clip.
    const auto lids = [&](cairo_t* pen, double open) {
      cairo_move_to(pen, x - 0.0082, y - 0.0004);
      cairo_curve_to(pen, x - 0.004, y + 0.0052 * open, x + 0.004, y + 0.0052 * open, x + 0.0082, y);
      cairo_curve_to(pen, x + 0.004, y - 0.0042 * open, x - 0.004, y - 0.0042 * open, x - 0.0082, y - 0.0004);
    };
    body.ink(0.8f, [&](cairo_t* pen) {
      // The ink shape is laid first and larger. A curve peaks at three quarters of its control
      // height, so against the white's 0.95 about 0.0018 of ink shows above and 0.0014 below, a
      // heavier upper lid.
      lids(pen, 1.4);
      cairo_fill(pen);
    });
    body.picture.lay(body.plain([&](cairo_t* pen) {
      lids(pen, 0.95);
      cairo_fill(pen);
    }),
                     rgb(0xcdbda2));
    const auto iris = [&](double size, double up) {
      return body.plain([&](cairo_t* pen) {
        // The clip lets the lids cut off the iris. cairo_clip also uses up the path, so the blob
        // that follows is filled alone.
        lids(pen, 1);
        cairo_clip(pen);
        Body::blob(pen, x - 0.0006, y + up, size, size);
      });
    };
    // Iris, pupil and glint go on in this order. Their sideways shifts are not multiplied by side:
    // both eyes look the same way and carry the glint on the lit side.
    body.picture.lay(iris(0.0036, 0.0004), rgb(0x3d2a18));
    body.picture.lay(iris(0.0018, 0.0004), kInk);
    body.picture.lay(
        body.plain([&](cairo_t* pen) { Body::blob(pen, x - 0.0016, y + 0.0014, 0.0008, 0.0008); }),
        rgb(0xfff2d8, 0.9f));
  }
}

void beard(Body& body, std::string_view made) {
  body.part(made, [](cairo_t* pen) {
    Body::shape(pen, {{-0.046, 0.926},
                      {-0.036, 0.902},
                      {-0.014, 0.9015},
                      {0, 0.904},
                      {0.014, 0.9015},
                      {0.036, 0.902},
                      {0.046, 0.926},
                      {0.043, 0.885},
                      {0.022, 0.852},
                      {0, 0.842},
                      {-0.022, 0.852},
                      {-0.043, 0.885}});
  });
  // The strands keep to a box that matches the beard's outline; if the shape changes, these limits
  // have to follow.
  body.strands(260, 0.022f, -0.046f, 0.85f, 0.046f, 0.925f);
  body.tone(kInk.fade(0.5f), 0.006f, [](cairo_t* pen) { Body::blob(pen, 0.036, 0.875, 0.016, 0.04); });
  // The beard covers the mouth that drawHead has already drawn, from 0.842 up to 0.904 in the
  // middle, so lips and mouth line are drawn again on top.
  body.tone(rgb(0x6e2a1c, 0.8f), 0.0012f, [](cairo_t* pen) { Body::blob(pen, 0, 0.8895, 0.0105, 0.0032); });
  body.stroke({{-0.011, 0.8925}, {0, 0.8905}, {0.011, 0.893}}, 0.0026f, 0.85f);
}

void hair(Body& body, std::string_view made, bool isWoman) {
  // Both outlines run along the outside and come back along the hairline, leaving the face free.
  // The woman's hair hangs to 0.872 beside the cheeks, the man's ends at 0.935, about level with
  // the eyes.
  body.part(made, [&](cairo_t* pen) {
    if (isWoman)
      Body::shape(pen, {{0.0, 1.008},
                        {0.04, 1.0},
                        {0.058, 0.965},
                        {0.058, 0.9},
                        {0.05, 0.872},
                        {0.042, 0.925},
                        {0.034, 0.965},
                        {0.005, 0.978},
                        {-0.03, 0.962},
                        {-0.042, 0.92},
                        {-0.05, 0.872},
                        {-0.058, 0.9},
                        {-0.058, 0.965},
                        {-0.04, 1.0}});
    else
      Body::shape(pen, {{-0.02, 1.008},
                        {0.03, 1.005},
                        {0.051, 0.98},
                        {0.05, 0.935},
                        {0.043, 0.955},
                        {0.03, 0.972},
                        {-0.01, 0.966},
                        {-0.036, 0.973},
                        {-0.044, 0.95},
                        {-0.05, 0.935},
                        {-0.051, 0.975}});
  });
  // Long hair gets more and longer strands, and their box starts lower, at 0.89 instead of 0.95.
  body.strands(isWoman ? 260 : 160, isWoman ? 0.05f : 0.025f, -0.055f, isWoman ? 0.89f : 0.95f, 0.055f,
               1.01f);
  body.tone(kInk.fade(0.45f), 0.008f, [](cairo_t* pen) { Body::blob(pen, 0.05, 0.95, 0.018, 0.05); });
}

// Crown, flaps over the ears, and the front turned up.
void furHat(Body& body, std::string_view made) {
  body.part(made, [](cairo_t* pen) {
    Body::shape(pen, {{-0.052, 0.965},
                      {-0.06, 1.01},
                      {-0.04, 1.036},
                      {0, 1.042},
                      {0.04, 1.036},
                      {0.06, 1.01},
                      {0.052, 0.965}});
  });
  body.strands(160, 0.014f, -0.06f, 0.98f, 0.06f, 1.04f);
  // The flaps come after the crown and before the turned-up front, which hides their upper ends.
  // They reach from 1.0 down to 0.895 and so cover the ears at 0.928.
  for (const float side : {-1.f, 1.f}) {
    body.part(made, [&](cairo_t* pen) {
      Body::shape(pen, {{side * 0.044, 1.0},
                        {side * 0.062, 1.0},
                        {side * 0.066, 0.95},
                        {side * 0.058, 0.895},
                        {side * 0.046, 0.9},
                        {side * 0.043, 0.95}});
    });
    // The limits are written out for each side because multiplying by side would swap left and
    // right: the left flap needs -0.066 before -0.042.
    body.strands(70, 0.016f, side < 0 ? -0.066f : 0.042f, 0.91f, side < 0 ? -0.042f : 0.066f, 1.0f);
  }
  body.part(made, [](cairo_t* pen) {
    Body::shape(pen, {{-0.054, 0.962}, {-0.05, 1.006}, {0, 1.012}, {0.05, 1.006}, {0.054, 0.962}, {0, 0.97}});
  });
  body.strands(200, 0.014f, -0.054f, 0.972f, 0.054f, 1.012f);
}

void glasses(Body& body) {
  for (const float side : {-1.f, 1.f}) {
    body.picture.lay(
        body.plain([&](cairo_t* pen) { Body::blob(pen, side * 0.0195, 0.9295, 0.0135, 0.0115); }),
        rgb(0xcfe0d2, 0.2f));
    body.ink(1, [&](cairo_t* pen) {
      cairo_set_line_width(pen, 0.0026);
      // An angle of 7 is more than a full turn of about 6.28, so the ring closes without a gap.
      cairo_arc(pen, side * 0.0195, 0.9295, 0.0135, 0, 7);
      cairo_stroke(pen);
      // Each side draws its half of the bridge, from the rim to the middle. The rim's edges are
      // 0.0195 - 0.0135 = 0.006 and 0.0195 + 0.0135 = 0.033, where bridge and side piece begin, so
      // a new radius means new numbers here.
      cairo_move_to(pen, side * 0.006, 0.931);
      cairo_line_to(pen, 0, 0.932);
      cairo_move_to(pen, side * 0.033, 0.931);
      cairo_line_to(pen, side * 0.046, 0.935);
      cairo_stroke(pen);
    });
  }
}

}  // namespace

void drawHead(Body& body, std::string_view skin) {
  const Recipe& recipe = body.recipe;
  const std::string hairs = recipe.text("hair"), beards = recipe.text("beard");
  const bool isWoman = recipe.flag("isWoman"), isOld = recipe.flag("isOld");
  // Only the jaw's corners differ in the outline of the face: 0.026 from the middle for a woman,
  // 0.034 for a man.
  const double jaw = isWoman ? 0.026 : 0.034;
  // Before the face, which then covers the inner part of each ear.
  for (const float side : {-1.f, 1.f})
    body.part(skin, [&](cairo_t* pen) { Body::blob(pen, side * 0.0475, 0.928, 0.007, 0.013); });
  body.part(skin, [&](cairo_t* pen) {
    Body::shape(pen, {{-0.03, 0.996},
                      {0.03, 0.996},
                      {0.047, 0.965},
                      {0.046, 0.92},
                      {jaw, 0.88},
                      {0.013, 0.866},
                      {-0.013, 0.866},
                      {-jaw, 0.88},
                      {-0.046, 0.92},
                      {-0.047, 0.965}});
  });
  model(body, isWoman, isOld);
  wornSkin(body, isWoman || !beards.empty());
  eyes(body);
  body.stroke({{-0.0125, 0.8925}, {-0.004, 0.8912}, {0, 0.8905}, {0.004, 0.8912}, {0.0125, 0.893}}, 0.0018f,
              0.7f);
  // The lines of age: folds from nose to mouth, two short creases beside each eye, and the
  // forehead. They are mirrored by side and come before beard and hair, which may cover them.
  if (isOld)
    for (const float side : {-1.f, 1.f}) {
      body.stroke({{side * 0.011, 0.908}, {side * 0.017, 0.902}, {side * 0.02, 0.892}}, 0.0015f, 0.4f);
      body.stroke({{side * 0.03, 0.929}, {side * 0.038, 0.931}}, 0.0012f, 0.4f);
      body.stroke({{side * 0.03, 0.926}, {side * 0.038, 0.924}}, 0.0012f, 0.4f);
      body.stroke({{side * 0.002, 0.963}, {side * 0.024, 0.961}}, 0.0013f, 0.3f);
    }
  // An empty text means no beard or hair; otherwise it names the material.
  if (!beards.empty()) beard(body, beards);
  if (!hairs.empty()) hair(body, hairs, isWoman);
  // Glasses lie over the hair but under the hat, whose flaps cover the ends of their side pieces.
  if (recipe.get("glasses")) glasses(body);
  if (recipe.get("furHat")) furHat(body, recipe.text("furHat"));
}

}  // namespace pictures
