/*
 * Models a standing or sitting figure in layers and paints it with its clothes, armour and
 * headgear. Frame works out where the joints are, and Tailor lays forms built on them into two
 * clays, one for the body and one for the headgear. Each garment is a form with fields over it
 * that say where there is cloth and how it folds. The order of laying matters, from the skin
 * outwards, and at the end the lit body, the head and the headgear are put over each other in that
 * order. Positions are parts of the figure's height: x from the middle, y up from the feet, z
 * towards the eye.
 */
#include "tailor.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "body.h"
#include "clay.h"
#include "noise.h"

namespace pictures {
namespace {

// -1 is the left of the picture and 1 the right. Multiplying an x by it mirrors a part.
constexpr float kSides[] = {-1, 1};

// 1 on a line and nothing so far from it.
float near(float distance, float reach) { return step(reach, 0, std::fabs(distance)); }
// From 0 up to 1 and back, once in each period.
float ripple(float at, float period) { return std::fabs(std::sin(at / period * 3.1416f)); }

// The inside of a rectangle with round corners.
Field box(float x, float y, float halfWidth, float halfHeight, float corner = 0.005f) {
  return [=](float px, float py) {
    const float dx = std::fabs(px - x) - halfWidth + corner, dy = std::fabs(py - y) - halfHeight + corner;
    return corner - std::hypot(std::max(dx, 0.f), std::max(dy, 0.f)) - std::min(std::max(dx, dy), 0.f);
  };
}
// Same signs as box. Multiplying by the shorter half turns the ratio into something like a length,
// though it is a true distance along the shorter axis only.
Field oval(float x, float y, float halfWidth, float halfHeight) {
  return [=](float px, float py) {
    return (1 - std::hypot((px - x) / halfWidth, (py - y) / halfHeight)) * std::min(halfWidth, halfHeight);
  };
}

// The body: its weight is on one leg, the other stands out, and the shoulders answer the hips. Who sits has
// his feet and knees that much higher, his thighs towards the eye and his hands on them.
struct Frame {
  // Scales the widths of the upper body. Tailor sets 1, or 0.87 for a woman.
  float broad;
  // How far the feet are raised when sitting. 0 means standing, and the joints below test for
  // that.
  float ground = 0;

  Ball shoulder(float side) const {
    return {side * 0.104f * broad, 0.787f + side * 0.004f, 0, 0.036f * broad};
  }
  Ball elbow(float side) const {
    return {side * 0.142f * broad, 0.64f + side * 0.005f, -0.015f, 0.026f * broad};
  }
  Ball wrist(float side) const {
    // Sitting brings the wrists forward to z 0.13, just in front of the knees at 0.1, so that the
    // hands can lie on the thighs.
    if (ground > 0) return {side * 0.098f * broad, 0.52f, 0.13f, 0.0165f * broad};
    return {side * 0.147f * broad - 0.006f, 0.497f + side * 0.008f, 0.03f, 0.0165f * broad};
  }
  Ball knee(float side) const {
    if (ground > 0) return {side * 0.072f, ground + 0.265f, 0.1f, 0.042f};
    // The legs are not mirrored. The left knee stands right above its ankle, both at -0.06, and
    // carries the weight, while the right leg slants out from 0.073 at the knee to 0.098 at the
    // ankle.
    return {side < 0 ? -0.06f : 0.073f, 0.285f, 0.014f + side * 0.008f, 0.035f};
  }
  Ball ankle(float side) const {
    return {side < 0 ? -0.06f : 0.098f - ground * 0.15f, ground + 0.055f, ground * 0.4f, 0.022f};
  }

  static Form neck() { return {{0, 0.89f, -0.012f, 0.027f}, {0, 0.83f, -0.008f, 0.032f}}; }
  // Three parts put together: slopes from the neck to the shoulders, the chest across, and the
  // column down to the hips. The hips keep their width whatever `broad` is.
  Form trunk() const {
    Form all;
    for (const float side : kSides)
      all = all + Form{{side * 0.02f, 0.828f, -0.022f, 0.026f},
                       {side * 0.09f * broad, 0.8f + side * 0.004f, -0.01f, 0.027f}};
    return all +
           Form{{-0.04f * broad, 0.755f, 0, 0.058f * broad}, {0.04f * broad, 0.757f, 0, 0.058f * broad}} +
           Form{{0, 0.73f, -0.02f, 0.092f * broad},
                {-0.005f, 0.62f, -0.022f, 0.083f * broad},
                {-0.008f, 0.55f, -0.03f, 0.092f}};
  }
  // The forearm is thickest 0.3 of the way from elbow to wrist. On the right, standing, that is
  // 0.645 - 0.3 * 0.14 = 0.603 up.
  Form arm(float side) const {
    const Ball bend = elbow(side), end = wrist(side);
    return {shoulder(side),
            {side * 0.127f * broad, 0.715f, -0.005f, 0.031f * broad},
            bend,
            {mix(bend.x, end.x, 0.3f) + side * 0.003f, mix(bend.y, end.y, 0.3f), 0, 0.026f * broad},
            end};
  }
  Form top() const { return trunk() + arm(-1) + arm(1); }
  // All of the hand is placed from the wrist and hangs down from it, with the thumb on the side of
  // the body.
  Form hand(float side) const {
    const auto [x, y, z, radius] = wrist(side);
    Form all = Form{{x, y, z, radius * 0.95f}, {x, y - 0.036f, z + 0.004f, 0.018f}} +
               Form{{x - side * 0.008f, y - 0.018f, z + 0.012f, 0.01f},
                    {x - side * 0.021f, y - 0.04f, z + 0.02f, 0.0068f},
                    {x - side * 0.022f, y - 0.058f, z + 0.02f, 0.0055f}};
    // Finger 0 is the outermost. Each further one sits 0.0095 nearer to the body and 0.006 nearer
    // to the eye, so the fingers overlap in order.
    for (const float finger : {0.f, 1.f, 2.f}) {
      const float out = x + side * (0.012f - 0.0095f * finger), front = z + 0.006f * finger;
      all = all + Form{{out, y - 0.046f, front, 0.0066f},
                       {out - side * 0.002f, y - 0.068f + 0.002f * finger, front, 0.006f},
                       {out - side * 0.012f, y - 0.082f + 0.004f * finger, front, 0.005f}};
    }
    return all;
  }
  // The thigh's middle is at least 0.4 up. Standing, the knee is at 0.285 and 0.4 holds. Once the
  // ground is raised by more than 0.135 the knee's own height takes over, and the thigh lies
  // nearly level.
  Form leg(float side) const {
    const Ball bend = knee(side), end = ankle(side);
    return {{side * 0.044f - 0.008f, 0.5f - side * 0.006f, 0, 0.053f},
            {mix(side * 0.05f - 0.008f, bend.x, 0.5f), std::max(0.4f, bend.y), bend.z / 2, 0.046f},
            bend,
            {mix(bend.x, end.x, 0.33f) + side * 0.003f, ground + 0.205f, end.z, 0.036f},
            end};
  }
  // The ball in the middle fills the gap between the two hips.
  Form legs() const { return leg(-1) + leg(1) + Form{{-0.008f, 0.555f, -0.03f, 0.09f}}; }
  Form foot(float side) const {
    const Ball heel = ankle(side);
    return {{heel.x, ground + 0.06f, heel.z, 0.023f},
            {heel.x + side * 0.008f, ground + 0.026f, heel.z + 0.025f, 0.026f},
            {heel.x + side * 0.03f, ground + 0.008f, heel.z + 0.06f, 0.024f}};
  }
  // When sitting, the lower end rises by half as much as the feet and comes forward, so the cloth
  // lies over the thighs.
  Form skirt() const {
    return Form{{-0.005f, 0.6f, -0.02f, 0.085f},
                {-0.008f, 0.5f, ground * 0.4f - 0.025f, 0.102f},
                {-0.002f, 0.36f + ground / 2, ground * 0.4f - 0.03f, 0.118f}};
  }
  // Depends on neither `broad` nor `ground`: the head has the same size and place on each figure.
  static Form skull() { return {{0, 0.953f, 0, 0.049f}, {0, 0.905f, 0, 0.043f}}; }
};

// Makes one figure and is then used up, since dress moves the finished picture out. The wear
// methods write into clay_ or headgear_, and the later one covers the earlier where they overlap.
class Tailor {
 public:
  // headgear_ is copied from clay_ while that is still empty, so both share size, scale, footing
  // and seed and line up when they are laid over each other.
  Tailor(const Recipe& recipe, int width, int height, float tall, float footX, float footY)
      : recipe_(recipe),
        frame_{recipe.flag("isWoman") ? 0.87f : 1.f, recipe.flag("sits") ? kSeat : 0},
        noise_{recipe.seed},
        clay_(width, height, tall, footX, footY, recipe.seed),
        headgear_(clay_),
        head_(recipe, width, height, tall, footX, footY) {}

  Picture dress() {
    const std::string skin = recipe_.text("skin", "skin");
    wearSkin(skin);
    // The order of this table is the order of dressing. Moving an entry changes what covers what:
    // trousers go before boots so that the boots hide their ends, and the gas mask before the
    // hood.
    constexpr std::pair<const char*, void (Tailor::*)(const std::string&)> garments[] = {
        {"trousers", &Tailor::wearTrousers}, {"boots", &Tailor::wearBoots},     {"shirt", &Tailor::wearShirt},
        {"coat", &Tailor::wearCoat},         {"gloves", &Tailor::wearGloves},   {"belt", &Tailor::wearBelt},
        {"pads", &Tailor::wearPads},         {"straps", &Tailor::wearStraps},   {"rags", &Tailor::wearRags},
        {"spikes", &Tailor::wearSpikes},     {"gasMask", &Tailor::wearGasMask}, {"hood", &Tailor::wearHood},
        {"scarf", &Tailor::wearScarf}};
    for (const auto& [key, wear] : garments) {
      // Armour has a cut as well as a material, so it is not in the table. It goes on after coat
      // and gloves and under the belt, and it is asked for before the belt's own text, so it needs
      // no belt.
      if (key == std::string_view("belt") && recipe_.get("armor")) wearArmor(recipe_.get("armor"));
      // An empty text means that the garment is not worn.
      if (const std::string made = recipe_.text(std::string(key)); !made.empty()) (this->*wear)(made);
    }
    if (recipe_.get("helmet")) wearHelmet(recipe_.get("helmet"));

    // This has to be drawn before the body is laid into the picture, or the hair would hang in
    // front of the chest.
    if (recipe_.flag("isWoman") && recipe_.get("hair")) {  // falls behind the shoulders
      head_.part(recipe_.text("hair"), [&](cairo_t* pen) { Body::blob(pen, 0, 0.905, 0.062, 0.092); });
      head_.strands(200, 0.04f, -0.06f, 0.84f, 0.06f, 0.95f);
    }
    // Only the body is soiled. Head and headgear are added afterwards and keep their colours.
    head_.picture.lay(soiled(clay_.lit()));
    // Without a helmet the cut is empty and the head is drawn. Under a helmet that covers the face
    // it is left out, since the helmet's shell takes its place.
    if (const std::string_view cut = recipe_.get("helmet")[1].text(); cut.empty() || isOpen(cut))
      drawHead(head_, skin);
    // The headgear has a clay of its own because the drawn head must come between it and the body.
    head_.picture.lay(headgear_.lit());
    for (const Value& worn : recipe_.get("wears").items()) head_.wear(worn);
    return std::move(head_.picture);
  }

 private:
  // --- How cloth falls ---

  float crease(float u, float v) const { return 0.35f - std::fabs(noise_.at(u, v)) * 1.3f; }
  // Across a limb, bunched where it bends and where it ends.
  float bunches(float x, float y, float bend, float end) const {
    // The folds are 0.25 deep along the limb and up to 1.25 right at the bend or the end, five
    // times as much. `slant` keeps them from lying level.
    const float bunched = 0.25f + near(y - bend, 0.07f) + near(y - end, 0.07f);
    const float slant = noise_.at(x * 26 + 9, y * 9) * 1.1f;
    return 0.0036f * bunched * crease(x * 15, y * 42 + slant) + 0.002f * crease(x * 42 + y * 9, y * 6 + 40);
  }
  // Down from the shoulders and in towards the waist; sleeves bunch.
  Field drape(float depth) const {
    return [=, this](float x, float y) {
      // 1 on a sleeve, 0 on the body and a blend between, so no seam shows at the armpit. Dividing
      // by `broad` moves the border with the shoulders.
      const float out = std::fabs(x), sleeve = step(0.095f, 0.12f, out / frame_.broad) * step(0.46f, 0.5f, y);
      // Subtracting a part that grows with the height makes the folds run together downwards: the
      // one at 0.1 out at a height of 0.8 is at 0.036 by the waist at 0.6. The 17 takes the left
      // side from another part of the noise, or both halves would mirror each other.
      const float hanging =
          crease((out - (y - 0.6f) * 0.32f * step(0.52f, 0.66f, y)) * 36 + (x < 0 ? 17 : 0), y * 6);
      const float body = 0.0034f * hanging * step(0.82f, 0.7f, y) + 0.0008f * crease(x * 22, y * 40);
      // The root makes broad swells with narrow seams, 0.024 apart. It is added after `depth` so
      // that a heavier garment does not get thicker quilting.
      const float quilt = recipe_.flag("isQuilted") ? 0.0026f * std::sqrt(ripple(x + 0.004f, 0.024f)) : 0;
      return depth * mix(body, bunches(x, y, 0.64f, 0.52f), sleeve) + quilt;
    };
  }
  // Lifts a lower edge. On torn cloth it is never negative, so tears go up from the hem and do not
  // lengthen it. Whole cloth wavers by a hair both ways.
  float fray(float x, float y) const {
    return recipe_.flag("isTorn") ? 0.03f * std::fabs(noise_.clouds(x * 45, y * 6, 3))
                                  : 0.003f * noise_.at(x * 30, y);
  }
  // Negative is a hole. At a height of 0.6, clouds of 0.7 give -0.0042 and the cloth is gone. From
  // 0.8 up the added 1 outweighs the noise, so the garment still hangs on the shoulders. Whole
  // cloth gives 1 and limits nothing.
  float holes(float x, float y) const {
    return recipe_.flag("isTorn")
               ? 0.03f * (0.56f - noise_.clouds(x * 15 + 5, y * 19, 4)) + step(0.74f, 0.8f, y)
               : 1;
  }
  // A garment with sleeves: from its neckline to its cuffs and its hem.
  Field jacketShape(float hem, float neckline, bool hasSleeves) const {
    return [=, this](float x, float y) {
      const bool isSleeve = std::fabs(x + 0.006f) > 0.112f * frame_.broad && y > 0.47f;
      // The cuffs differ by 0.016 because the wrists do. Without sleeves the arm is cut at 0.72,
      // high on the upper arm.
      const float cuff = hasSleeves ? 0.508f + (x < 0 ? -0.008f : 0.008f) : 0.72f;
      const float collar = std::hypot(x / 0.034f, (y - 0.86f) / (0.86f - neckline)) - 1;
      return std::min({y - (isSleeve ? cuff : hem) - fray(x, y), collar * 0.03f, holes(x, y)});
    };
  }

  // --- From the skin outwards ---

  void wearSkin(const std::string& skin) {
    // Three things in relief: the chest with its curved lower edge, the furrow down its middle,
    // and the collarbones, which rise outwards from 0.81.
    const auto muscles = [](float x, float y) {
      const float out = std::fabs(x);
      return 0.005f * step(0.71f, 0.735f, y - out * out * 2) * step(0.8f, 0.75f, y) *
                 near(out - 0.045f, 0.055f) -
             0.002f * near(x, 0.008f) * step(0.8f, 0.77f, y) + 0.002f * near(y - 0.81f - out * 0.08f, 0.008f);
    };
    const auto underChin = [](float, float y) { return 0.5f * step(0.835f, 0.875f, y); };
    // The whole skin is modelled, even where clothes will hide it, so that holes and open collars
    // show it. The cut just below the ground makes the soles flat.
    clay_.lay(frame_.legs() + frame_.foot(-1) + frame_.foot(1),
              {.made = skin, .within = [this](float, float y) { return y - frame_.ground + 0.012f; }});
    clay_.lay(frame_.top() + Frame::neck(), {.made = skin, .folds = muscles, .stain = underChin});
    for (const float side : kSides) clay_.lay(frame_.hand(side), {.made = skin, .isOver = true});
  }

  void wearTrousers(const std::string& made) {
    const auto folds = [this](float x, float y) {
      return bunches(x, y, frame_.ground + 0.285f, frame_.ground + 0.13f) * 1.25f -
             0.002f * near(x + 0.008f, 0.003f) * step(0.47f, 0.49f, y);
    };
    // With boots the trousers end at 0.14, under the boots' edge at 0.15, so no skin shows between
    // them. Without boots they reach down to 0.06.
    const auto within = [this, end = frame_.ground + (recipe_.text("boots").empty() ? 0.06f : 0.14f)](
                            float x, float y) {
      return std::min({0.585f - y, y - end - fray(x, y), holes(x, y)});
    };
    // A second chain from the knee to a wider end above the ankle, 0.03 against 0.022, lets the
    // cloth fall straight where the leg narrows.
    Form baggy = frame_.legs();
    for (const float side : kSides)
      baggy = baggy + Form{frame_.knee(side),
                           {frame_.ankle(side).x, frame_.ground + 0.1f, frame_.ankle(side).z, 0.03f}};
    clay_.lay(baggy, {.made = made, .loose = 0.008f, .within = within, .folds = folds});
    // A patch over the left knee. Its `loose` of 0.01 is just above the 0.008 of the trousers, so
    // it lies on them, and it takes the same folds.
    if (recipe_.flag("isTorn"))
      clay_.lay(
          baggy,
          {.made = "khaki", .loose = 0.01f, .within = box(-0.06f, 0.3f, 0.024f, 0.03f), .folds = folds});
  }

  void wearBoots(const std::string& made) {
    const float ground = frame_.ground;
    for (const float side : kSides) {
      const Ball heel = frame_.ankle(side);
      // The shaft begins 0.45 of the way from ankle to knee sideways, so it leans with the leg.
      const Form boot =
          Form{{mix(heel.x, frame_.knee(side).x, 0.45f), ground + 0.16f, heel.z + 0.008f, 0.036f}, heel} +
          frame_.foot(side);
      clay_.lay(boot, {.made = made,
                       .loose = 0.006f,
                       .within =
                           [=](float x, float y) {
                             // The upper edge dips in the middle: 0.03 to either side of the ankle
                             // it is 0.0036 higher. The second value cuts the boot off under the
                             // foot.
                             return std::min(ground + 0.15f + 4 * (x - heel.x) * (x - heel.x) - y,
                                             y - ground + 0.012f);
                           },
                       .folds =
                           [=, this](float x, float y) {
                             return 0.002f * near(y - ground - 0.075f, 0.05f) * crease(x * 20, y * 80);
                           },
                       .isOver = true});
      // The sole is a black band from 0.016 to 0.003 below the ground, a little wider than the
      // boot so that it stands out.
      clay_.lay(frame_.foot(side),
                {.made = "black",
                 .loose = 0.008f,
                 .within = [=](float, float y) { return std::min(y - ground + 0.016f, ground - 0.003f - y); },
                 .isOver = true});
    }
  }

  void wearShirt(const std::string& made) {
    // The extra ball at the waist is wider than the trunk, so the shirt hangs over the trousers.
    // Its hem at 0.5 is well below their upper edge at 0.585.
    clay_.lay(frame_.top() + Form{{-0.008f, 0.53f, -0.022f, 0.098f}},
              {.made = made,
               .loose = 0.007f,
               .within = jacketShape(0.5f, 0.822f, !recipe_.flag("sleeveless")),
               .folds = drape(1)});
    // The collar is a thin roll that follows the neckline and is lowest in front, at 0.82.
    clay_.lay({{-0.033f, 0.846f, 0, 0.005f},
               {-0.02f, 0.826f, 0.03f, 0.005f},
               {0, 0.82f, 0.04f, 0.005f},
               {0.02f, 0.826f, 0.03f, 0.005f},
               {0.033f, 0.846f, 0, 0.005f}},
              {.made = made, .isOver = true});
  }

  void wearCoat(const std::string& made) {
    const Field falls = drape(1.2f), shape = jacketShape(0.385f + frame_.ground * 0.4f, 0.8f, true);
    const auto folds = [=](float x, float y) { return falls(x, y) - 0.003f * near(x + 0.006f, 0.003f); };
    // Below 0.46 the front opens in a wedge: at the hem of a standing figure, 0.385, it is 0.075 *
    // 0.12 = 0.009 to each side. Above 0.47 the step adds 1 and the coat stays shut.
    const auto within = [=](float x, float y) {
      return std::min(shape(x, y), std::fabs(x + 0.006f) - (0.46f - y) * 0.12f + step(0.45f, 0.47f, y));
    };
    const Form body = frame_.trunk() + frame_.skirt();
    clay_.lay(body, {.made = made, .loose = 0.016f, .within = within, .folds = folds});
    // Pocket and flap use the coat's own form with more `loose`, 0.022 and 0.026 against 0.016, so
    // each lies on the one before and follows the body.
    for (const float side : kSides) {
      const Field pocket = box(side * 0.066f - 0.006f, 0.478f, 0.027f, 0.03f),
                  flap = box(side * 0.066f - 0.006f, 0.505f, 0.03f, 0.009f);
      clay_.lay(body, {.made = made, .loose = 0.022f, .within = pocket});
      clay_.lay(body, {.made = made, .loose = 0.026f, .within = flap});
    }
    // Sleeves are laid apart from the body and limited by the cuff alone, without the slit in
    // front, which would otherwise cut into an arm that crosses the middle.
    const auto cuffs = [=](float x, float y) {
      return std::min(shape(x, y), y - 0.508f - (x < 0 ? -0.008f : 0.008f));
    };
    for (const float side : kSides) {
      clay_.lay(frame_.arm(side), {.made = made, .loose = 0.013f, .within = cuffs, .folds = folds});
      // The coat's body may have covered the hands, so they are laid again. The field is the exact
      // reverse of the cuffs: skin begins where the sleeve ends, without gap or overlap.
      clay_.lay(frame_.hand(side), {.made = recipe_.text("skin", "skin"),
                                    .within = [=](float x, float y) { return -cuffs(x, y); },
                                    .isOver = true});
      clay_.lay({{side * 0.036f, 0.853f, 0.03f, 0.011f},
                 {side * 0.045f, 0.822f, 0.06f, 0.017f},
                 {side * 0.006f, 0.785f, 0.08f, 0.005f}},
                {.made = made, .round = 0.5f, .isOver = true});
    }
    // The gap between 0.63 and 0.52 is where the belt runs, at 0.572.
    for (const float up : {0.75f, 0.69f, 0.63f, 0.52f})
      clay_.lay({{0.005f, up, 0.08f, 0.0048f}}, {.made = "darkwood", .isOver = true});
  }

  void wearGloves(const std::string& made) {
    for (const float side : kSides) {
      const Ball end = frame_.wrist(side);
      // The added piece above the wrist is wider than the wrist, 0.023 against 0.0165, and makes
      // the glove's cuff.
      clay_.lay(frame_.hand(side) + Form{end, {end.x, end.y + 0.016f, end.z, 0.023f}},
                {.made = made, .loose = 0.002f, .isOver = true});
    }
  }

  void wearBelt(const std::string& made) {
    // Over a coat or armour the belt has to be wider, or it would sink into what is beneath it.
    const float half = recipe_.get("coat") || recipe_.get("armor") ? 0.097f : 0.09f;
    // A band 0.022 high around a curved, tilted line. At x 0.08 its middle is at about 0.572 and
    // at -0.08 at 0.582, so it hangs lower on the right.
    const auto strap = [](float x, float y) {
      return 0.011f - std::fabs(y - 0.572f - 0.8f * x * x + 0.06f * x);
    };
    clay_.lay({{-0.007f, 0.62f, -0.015f, half}, {-0.007f, 0.54f, -0.015f, half + 0.006f}},
              {.made = made, .within = strap, .isOver = true});
    // The buckle is a frame: the field is positive only within 0.005 of the box's edge, so the
    // strap shows through the middle.
    const Field rim = box(-0.006f, 0.572f, 0.015f, 0.014f, 0.003f);
    clay_.lay({{-0.006f, 0.572f, 0.06f, 0.04f}},
              {.made = "brass",
               .within = [=](float x, float y) { return 0.0025f - std::fabs(rim(x, y) - 0.0025f); },
               .isOver = true});
  }

  // A vest, and what is pressed into it or sewn onto it.
  void wearArmor(const Value& armor) {
    const std::string cut = armor[1].str(), made = armor[2].str();
    const std::pair<std::string_view, Field> cuts[] = {
        {"vest", [](float, float y) { return 0.0016f * std::sqrt(ripple(y, 0.03f)); }},
        {"plate",
         [](float x, float y) {
           return 0.012f * near(x + 0.003f, 0.07f) * (1 - std::fabs(x) * 9) -
                  0.004f * near(y - 0.655f + std::fabs(x) * -0.4f, 0.004f);
         }},
        {"bands",
         [](float x, float y) { return 0.007f * (1 - std::fmod(y - 1.6f * x * x + 1, 0.04f) / 0.04f); }},
        {"scales", [](float x, float y) {
           // Rows are 0.028 high and scales 0.032 wide. Each row moves by 0.016, half a scale, so
           // the scales are staggered.
           const float row = std::floor(y / 0.028f), rise = y + 0.014f * ripple(x + row * 0.016f, 0.032f);
           return 0.006f * (1 - std::fmod(rise, 0.028f) / 0.028f);
         }}};
    const auto* pattern =
        std::find_if(std::begin(cuts), std::end(cuts), [&](const auto& one) { return one.first == cut; });
    if (pattern == std::end(cuts)) throw std::runtime_error("no armour is cut as " + cut);
    // Cuts away the neck, the two armholes and what is under the lower edge, which rises towards
    // the sides.
    const auto within = [](float x, float y) {
      const float out = std::fabs(x);
      return std::min({y - 0.555f - out * 0.15f, std::hypot(x, y - 0.86f) - 0.054f,
                       std::hypot(out - 0.14f, (y - 0.79f) * 0.6f) - 0.056f});
    };
    clay_.lay(frame_.trunk(),
              {.made = made, .loose = 0.019f, .within = within, .folds = pattern->second, .isOver = true});
    for (const float x : {-0.056f, -0.005f, 0.046f})
      if (cut == "vest") {
        // A vest gets three pouches, each with a flap that is a little wider and looser so that it
        // overlaps. The other cuts get three brass studs across the chest instead.
        const Form pouch = {{x, 0.66f, 0.08f, 0.026f}, {x, 0.61f, 0.08f, 0.026f}};
        clay_.lay(pouch,
                  {.made = made, .round = 0.6f, .within = box(x, 0.635f, 0.021f, 0.036f), .isOver = true});
        clay_.lay(pouch, {.made = made,
                          .loose = 0.004f,
                          .round = 0.7f,
                          .within = box(x, 0.662f, 0.023f, 0.013f),
                          .isOver = true});
      } else {
        clay_.lay({{x * 1.2f + 0.004f, 0.785f, 0.09f, 0.004f}}, {.made = "brass", .isOver = true});
      }
  }

  // On shoulders, forearms and knees.
  void wearPads(const std::string& made) {
    for (const float side : kSides) {
      const Ball top = frame_.shoulder(side), bend = frame_.knee(side);
      // Counts down so that the lowest plate is laid first and each higher one, also slightly
      // larger, covers the upper edge of the one below.
      for (const float lame : {2.f, 1.f, 0.f})
        clay_.lay({{top.x + side * 0.008f * (lame + 0.5f), top.y + 0.002f - 0.02f * lame, 0.03f,
                    0.048f - 0.002f * lame}},
                  {.made = made,
                   .within =
                       [=](float x, float y) {
                         return y - top.y + 0.012f + 0.024f * lame - side * (x - top.x) * 0.3f;
                       },
                   .isOver = true});
      // The box is far wider than the figure, so only its height counts: it leaves a band of the
      // arm from 0.532 to 0.612.
      clay_.lay(frame_.arm(side),
                {.made = made, .loose = 0.014f, .within = box(0, 0.572f, 1, 0.04f), .isOver = true});
      clay_.lay({{bend.x, 0.3f, 0.04f, 0.03f}, {bend.x, 0.275f, 0.04f, 0.028f}},
                {.made = made, .round = 0.7f, .isOver = true});
    }
  }

  void wearSpikes(const std::string& made) {
    for (const float side : kSides)
      for (const float turn : {0.1f, 0.65f, 1.2f}) {
        const Ball top = frame_.shoulder(side);
        // `turn` is in radians from straight up and leans outwards on both sides: about 6, 37 and
        // 69 degrees. That is why the sine goes to x and the cosine to y.
        const float dx = side * std::sin(turn), dy = std::cos(turn);
        clay_.lay({{top.x + dx * 0.034f, top.y + dy * 0.034f, 0.07f, 0.01f},
                   {top.x + dx * 0.085f, top.y + dy * 0.085f, 0.07f, 0.001f}},
                  {.made = made, .isOver = true});
      }
  }

  void wearStraps(const std::string& made) {
    for (const float side : kSides)
      clay_.lay({{side * 0.066f, 0.832f, 0.02f, 0.009f},
                 {side * 0.066f, 0.77f, 0.065f, 0.01f},
                 {side * 0.074f, 0.71f, 0.06f, 0.008f},
                 {side * 0.09f, 0.66f, 0.03f, 0.006f}},
                {.made = made, .round = 0.4f, .isOver = true});
  }

  // Strips of sacking all over, the upper ones over the lower.
  void wearRags(const std::string& made) {
    Dice dice(recipe_.seed);
    // About 230 strips, laid from the knees' height downwards and up to the shoulders. Going up is
    // what puts the upper ones on top.
    for (float y = 0.2f; y < 0.84f; y += 0.0028f) {
      // Above 0.52 the strips reach out over the arms, and from 0.76 they draw in with the
      // shoulders: at 0.83 the reach is 0.088.
      const float reach = y > 0.52f ? 0.165f - std::max(0.f, y - 0.76f) * 1.1f : 0.115f;
      // The dice are thrown in a fixed order for each strip. One more or one fewer throw in the
      // loop changes all strips after it.
      const float x = dice.between(-reach, reach), sway = dice.between(-0.012f, 0.012f) + 0.06f * x;
      clay_.lay({{x, y, 0.03f, 0.007f},
                 {x + sway, y - 0.03f, 0.04f, 0.006f},
                 {x + sway * 1.2f, y - 0.06f, 0.04f, 0.002f}},
                {.made = dice.chance(0.3f) ? "khaki" : made, .round = 0.5f, .isOver = true});
    }
  }

  // --- What hides the head ---

  void wearScarf(const std::string& made) {
    const auto wound = [this](float x, float y) { return 0.003f * crease(x * 12, (y - 5 * x * x) * 110); };
    // The hanging end goes first so that the part around the neck covers its upper end.
    clay_.lay({{0.022f, 0.82f, 0.07f, 0.014f}, {0.03f, 0.73f, 0.085f, 0.017f}},
              {.made = made, .round = 0.5f, .isOver = true});
    clay_.lay({{-0.036f, 0.846f, 0.03f, 0.016f},
               {-0.005f, 0.828f, 0.075f, 0.021f},
               {0.036f, 0.846f, 0.03f, 0.016f}},
              {.made = made, .folds = wound, .isOver = true});
  }

  void wearHood(const std::string& made) {
    const Form hood = Form{{0, 0.957f, 0, 0.058f}, {0, 0.89f, 0, 0.06f}} +
                      Form{{-0.05f, 0.838f, 0, 0.024f}, {0.05f, 0.838f, 0, 0.024f}};
    const Field face = oval(0, 0.922f, 0.039f, 0.054f);
    // The black goes into clay_, behind the drawn head, and the hood into headgear_, in front of
    // it. So the face looks out of a dark opening.
    clay_.lay(Frame::skull(), {.made = "black", .loose = 0.008f, .isOver = true});
    headgear_.lay(hood, {.made = made,
                         .within = [=](float x, float y) { return -face(x, y); },
                         .folds =
                             [=, this](float x, float y) {
                               // The first value follows the edge of the opening, so the folds run
                               // around the face in rings.
                               return 0.003f * crease(face(x, y) * 70, std::atan2(x, y - 0.92f) * 0.8f);
                             },
                         .isOver = true});
  }

  void wearGasMask(const std::string& made) {
    headgear_.lay({{0, 0.942f, 0, 0.044f}, {0, 0.893f, 0.01f, 0.033f}}, {.made = made});
    // Each eyepiece is an iron ring with a smaller, darker glass set further forward, so that a
    // rim of 0.004 stays visible.
    for (const float side : kSides) {
      headgear_.lay({{side * 0.02f, 0.938f, 0.04f, 0.017f}}, {.made = "iron", .round = 0.5f, .isOver = true});
      headgear_.lay({{side * 0.02f, 0.938f, 0.05f, 0.013f}},
                    {.made = "gunmetal", .stain = [](float, float) { return 0.35f; }, .isOver = true});
    }
    headgear_.lay(
        {{0, 0.895f, 0.05f, 0.013f}, {0, 0.878f, 0.07f, 0.021f}},
        {.made = "iron",
         .round = 0.5f,
         .folds = [](float x, float y) { return 0.001f * ripple(std::hypot(x, y - 0.878f), 0.006f); },
         .isOver = true});
  }

  // dress asks this too, to decide whether a face is drawn. A new helmet that leaves the face free
  // must be added here, or the head will be missing.
  static bool isOpen(std::string_view helmet) { return helmet == "bowl" || helmet == "brim"; }
  // "bowl" ends at the brow, "brim" is a hat, "visor" has a window, "closed" a slit and "horned" horns too.
  void wearHelmet(const Value& helmet) {
    const std::string cut = helmet[1].str(), made = helmet[2].str();
    if (isOpen(cut)) {
      const float wide = cut == "brim" ? 0.082f : 0.056f;
      // The lower edge is curved: 0.96 in the middle and 0.9525 at 0.05 to either side. The thin
      // piece after it is the rim, and its width alone tells a hat from a bowl.
      headgear_.lay({{0, 0.962f, 0, 0.054f}},
                    {.made = made, .within = [](float x, float y) { return y - 0.96f + 3 * x * x; }});
      headgear_.lay({{-wide, 0.951f, 0.02f, 0.003f},
                     {-0.02f, 0.961f, 0.06f, 0.005f},
                     {0.02f, 0.961f, 0.06f, 0.005f},
                     {wide, 0.951f, 0.02f, 0.003f}},
                    {.made = made, .isOver = true});
      return;
    }
    const bool isVisor = cut == "visor";
    // The horns are laid before the shell, so that it can cover their roots.
    for (const float side : kSides)
      if (cut == "horned")
        headgear_.lay({{side * 0.04f, 0.975f, 0, 0.014f},
                       {side * 0.072f, 0.992f, 0, 0.01f},
                       {side * 0.076f, 1.04f, 0, 0.001f}},
                      {.made = "bone"});
    // A ridge down the middle and a row of short upright grooves around 0.893, 0.011 apart. A
    // visor stays smooth.
    const auto keel = [=](float x, float y) {
      return isVisor ? 0
                     : 0.006f * near(x, 0.02f) -
                           0.003f * near(y - 0.893f, 0.014f) * step(0.5f, 0.2f, ripple(x, 0.011f));
    };
    headgear_.lay(
        Frame::skull(),
        {.made = made, .loose = 0.008f, .within = [](float, float y) { return y - 0.86f; }, .folds = keel});
    // The opening is a black piece laid just over the shell, 0.009 against 0.008. A visor's is
    // 0.038 high and the slit 0.01.
    headgear_.lay(Frame::skull(),
                  {.made = "black",
                   .loose = 0.009f,
                   .within = box(0, 0.935f, 0.041f, isVisor ? 0.019f : 0.005f, isVisor ? 0.012f : 0.003f),
                   .isOver = true});
  }

  // The road has left its dust and mud, most of it low down.
  Picture soiled(Picture picture) const {
    picture.shade([&](int x, int y, Color c) {
      // `up` is 0 at the feet and 1 at the figure's full height. Dividing by `tall` keeps the
      // patches in proportion when the same figure is made larger.
      const float tall = head_.tall, up = (head_.footY - float(y)) / tall,
                  patch = noise_.clouds(float(x) / tall * 14, float(y) / tall * 14, 4);
      // With a patch value of 0 the feet get 0.5 * 0.75 = 0.375 and a height of 0.6 about 0.13.
      // Nothing is soiled above 0.87.
      const float dirt = clamp01(0.5f - up * 0.55f + patch * 0.55f) * step(0.87f, 0.8f, up) * 0.75f;
      // Blue is cut the most and red the least, which turns colours brown. Alpha is kept, so the
      // outline does not change.
      return mix(c, Color{c.r * 0.5f + 0.03f, c.g * 0.42f + 0.02f, c.b * 0.34f + 0.01f, c.a}, dirt);
    });
    return picture;
  }

  // A reference, so the recipe must outlive the Tailor.
  const Recipe& recipe_;
  const Frame frame_;
  const Noise noise_;
  // clay_ must stay declared before headgear_, because members are built in this order and
  // headgear_ copies it.
  Clay clay_, headgear_;
  Body head_;
};

}  // namespace

// `footX` and `footY` are where the figure stands in the picture, in pixels, and `tall` is its
// height in pixels. The Tailor lives for this one call.
Picture dressed(const Recipe& recipe, int width, int height, float tall, float footX, float footY) {
  return Tailor(recipe, width, height, tall, footX, footY).dress();
}

}  // namespace pictures
