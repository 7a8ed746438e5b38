/*
 * Builds single things of a street from boxes, rods and balls. Each function fills a Model of its
 * own around the origin, standing on height 0 except for the sign, and part.put then brings it
 * into the shared model. The incoming model's material serves for the main body, while details
 * take named ones; since `made` applies to the shapes that follow, it has to be set before each of
 * them.
 */
#include "icons.h"
#include "part.h"

// What stands between the houses of a town.
namespace pictures {

void addSign(Model& model, const Part& part) {
  constexpr int kDots = 56;
  const float side = part.number("wide", 4.6f), dot = side * 0.86f / kDots;
  Model sign, paint;
  sign.made = model.made;
  sign.box({0, 0, side / 2}, {side, 0.25f, side});
  sign.made = &material("iron");
  // The posts start at minus the sign's own height, so that they reach the ground once the sign is
  // in its place.
  for (const float x : {-0.3f * side, 0.3f * side})
    sign.rod({x, 0.25f, -part.at.z}, {x, 0.25f, side / 2}, 0.12f);
  const Mask shape = icon(part.value["icon"].str(), kDots, kDots, {.size = 1});
  paint.made = &material(part.value["ink"].text("pale"));
  // Each dark enough dot of the icon becomes a thin box just in front of the board, whose face is
  // at -0.125. Rows count downwards but z upwards, hence the minus.
  for (int y = 0; y < kDots; ++y)
    for (int x = 0; x < kDots; ++x)
      if (shape.at(x, y) > 0.4f)
        paint.box({float(x - kDots / 2) * dot, -0.14f, side / 2 - float(y - kDots / 2) * dot},
                  {dot, 0.002f, dot});
  for (Model::Face& face : paint.faces) face.part = 0;
  sign.add(paint);
  // After the paint has been added, so that the mark covers board, posts and icon alike.
  for (Model::Face& face : sign.faces) face.isClean = true;
  sign.turn(45);  // towards the eye, so that it can be read
  part.put(model, sign);
}

void addFence(Model& model, const Part& part) {
  Dice dice = part.dice();
  Model fence;
  fence.made = model.made;
  const float piece = part.number("piece", 2.4f), gate = part.number("gate", 5);
  for (const float turn : {0.f, 90.f, 180.f, 270.f}) {
    const bool isAlongX = turn == 0 || turn == 180;
    const float length = isAlongX ? part.size.x : part.size.y, out = isAlongX ? part.size.y : part.size.x;
    // Rounding makes whole pieces fill the side: 20 long with pieces of 2.4 gives 8, spaced 2.5
    // apart. A side shorter than half a piece gets none.
    const float count = std::round(length / piece);
    for (float at = 0.5f; at < count; ++at) {
      const float x = (at / count - 0.5f) * length, high = part.size.z * dice.between(0.85f, 1.05f);
      // The gate is on the first side only and drops pieces by their middle: with spacing 2.5 and
      // a gate of 5, those at 1.25 to either side go and those at 3.75 stay.
      if (dice.chance(part.number("holes", 0.14f)) || (turn == 0 && std::fabs(x) < gate / 2)) continue;
      fence.box(turned({x, -out / 2, high / 2}, turn), {length / count * 0.88f, 0.18f, high}, turn,
                dice.between(-4, 4));
    }
  }
  part.put(model, fence);
}

void addMast(Model& model, const Part& part) {
  Model mast;
  // size.z 13 gives 5 levels; a low mast still has 2. size.x is the width at the foot, size.y at
  // the top.
  const int levels = std::max(2, int(part.size.z / 2.6f));
  const auto corner = [&](int side, int level) {
    const float share = float(level) / float(levels), out = mix(part.size.x, part.size.y, share) / 2;
    return turned({out, out, part.size.z * share}, float(side) * 90);
  };
  for (int level = 0; level < levels; ++level)
    for (int side = 0; side < 4; ++side) {
      mast.made = part.value["striped"] && level % 2 ? &material("pale") : model.made;
      mast.rod(corner(side, level), corner(side, level + 1), 0.19f, -1, 6);
      // The brace climbs to the next corner. For the last side that is corner 4, a full turn,
      // which closes the ring.
      mast.rod(corner(side, level), corner(side + 1, level + 1), 0.1f, -1, 6);
    }
  part.put(model, mast);
}

void addChimney(Model& model, const Part& part) {
  constexpr int kRings = 7;
  Model chimney;
  // Each ring loses 0.05 of the foot's radius, so the top keeps 0.65 of it.
  const auto thick = [&](int ring) { return part.size.x / 2 * (1 - 0.05f * float(ring)); };
  const Vec ring{0, 0, part.size.z / kRings};
  for (int at = 0; at < kRings; ++at) {
    chimney.made = at == 3 || at == 5 ? &material("pale") : model.made;
    chimney.rod(ring * float(at), ring * float(at + 1), thick(at), thick(at + 1));
  }
  chimney.made = &material("soot");
  // Slightly higher and narrower than the top ring, so it shows as a dark mouth within a rim.
  chimney.rod(ring * kRings, ring * (kRings + 0.05f), thick(kRings) * 0.85f);
  part.put(model, chimney);
}

void addCar(Model& model, const Part& part) {
  Model car;
  const auto box = [&](const Material* made, Vec centre, Vec size) {
    car.made = made, car.box(centre, size);
  };
  const Material *body = model.made, *glass = &material("soot");
  // A load makes it a lorry and also names the material of what it carries.
  const bool isLorry = static_cast<bool>(part.value["load"]);
  const float axle = isLorry ? 2.2f : 1.4f, side = isLorry ? 1.1f : 0.9f, wheel = isLorry ? 0.6f : 0.42f;
  if (isLorry) {
    box(body, {2.3f, 0, 1.1f}, {2.6f, 2.1f, 1});
    box(glass, {1.8f, 0, 1.95f}, {1.4f, 2, 0.7f});
    box(body, {1.8f, 0, 2.35f}, {1.5f, 2.1f, 0.15f});
    box(&material(part.value["load"].text()), {-1.3f, 0, 1.8f}, {4.4f, 2.4f, 2});
  } else {
    box(body, {0, 0, 0.7f}, {4.6f, 1.9f, 0.7f});
    box(glass, {-0.2f, 0, 1.3f}, {2.3f, 1.7f, 0.55f});
    box(body, {-0.2f, 0, 1.62f}, {2.2f, 1.75f, 0.12f});
  }
  car.made = &material("rubber");
  // One rod across the car makes both wheels of an axle. Its middle is as high as its radius, so
  // the wheels touch the ground.
  for (const float x : {-axle, axle}) car.rod({x, -side - 0.1f, wheel}, {x, side + 0.1f, wheel}, wheel);
  part.put(model, car);
}

void addCrater(Model& model, const Part& part) {
  Dice dice = part.dice();
  Model crater;
  const float reach = part.size.x / 2;
  crater.made = &material("earth");
  // Forty clods, about 0.16 of the reach apart, close into a rim.
  for (float angle = 0; angle < 360; angle += 9) {
    const float clod = reach * dice.between(0.16f, 0.27f);
    crater.ball(turned({reach * dice.between(0.92f, 1.05f), 0, 0}, angle), {clod, clod, clod * 0.7f});
  }
  crater.made = &material("soot");
  crater.rod({}, {0, 0, 0.05f}, reach, -1, 24);
  crater.made = model.made;
  // Higher than the soot by 0.05, so that it isn't hidden beneath it.
  crater.rod({0.3f, -0.3f, 0}, {0.3f, -0.3f, 0.1f}, reach * 0.58f, -1, 24);
  for (Model::Face& face : crater.faces) face.part = 0;
  part.put(model, crater);
}

}  // namespace pictures
