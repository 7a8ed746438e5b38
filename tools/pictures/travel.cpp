/*
 * Turns posed models into the frames of a sprite sheet. survivor builds a figure from a Gait, and
 * drawWalk builds, turns and renders it anew for every frame. drawVehicle renders its model only
 * once per direction and makes the frames by shifting that picture up and down. Both hand sheet a
 * function of direction, place in the cycle and standing still, and sheet lays what it returns row
 * by row.
 */
#include "travel.h"

#include <cmath>
#include <map>
#include <numbers>

namespace pictures {
namespace {

constexpr float kCircle = 2 * std::numbers::pi_v<float>;

// A limb of two bones that bends at its joint, both angles seen from the side (degrees forward).
void limb(Model& model, Vec from, float upper, float first, float lower, float second, float thick,
          Vec& end) {
  // Angle 0 hangs straight down and a positive one leans towards y. Both bones are measured from
  // the vertical, so the second does not add to the first.
  const auto along = [](float length, float angle) {
    return Vec{0, std::sin(angle * kDegree) * length, -std::cos(angle * kDegree) * length};
  };
  const Vec joint = from + along(upper, first);
  end = joint + along(lower, second);
  model.rod(from, joint, thick, thick * 0.85f, 8);
  // A little wider than the rods' ends, 0.87 against 0.85, so that it fills the gap where they
  // bend.
  model.ball(joint, {thick * 0.87f, thick * 0.87f, thick * 0.87f});
  model.rod(joint, end, thick * 0.85f, thick * 0.7f, 8);
}

}  // namespace

Model survivor(const Gait& gait) {
  Model model;
  const auto paint = [&](std::string_view name) { model.made = &material(name); };
  // The hip rises twice in a cycle: highest at step 0 and 0.5, where the legs pass each other, and
  // 0.05 lower at 0.25 and 0.75, where they are furthest apart.
  const float hip = gait.isSitting ? 0.52f : 0.90f + 0.025f * std::cos(gait.step * 2 * kCircle) * gait.reach;
  for (const float side : {-1.f, 1.f}) {
    // The sides are half a cycle apart, so one leg is forward while the other is back.
    const float swing = std::sin((gait.step + (side > 0 ? 0.5f : 0)) * kCircle);
    // Above 0 only while this leg swings forward. At its middle swing is 0 and lift 1, which tilts
    // the lower leg back by 42 degrees and takes the foot off the ground.
    const float lift = std::max(0.f, std::cos((gait.step + (side > 0 ? 0.5f : 0)) * kCircle));
    Vec foot, hand;
    paint("grey");
    if (gait.isSitting)
      limb(model, {side * 0.12f, 0, hip}, 0.4f, 80, 0.42f, 5, 0.095f, foot);
    else
      limb(model, {side * 0.1f, 0, hip}, 0.43f, swing * 27 * gait.reach, 0.43f,
           (swing * 20 - lift * 42) * gait.reach, 0.095f, foot);
    paint("leather");
    model.rod(foot + Vec{0, 0, 0.1f}, foot, 0.085f, 0.085f, 8);
    model.box(foot + Vec{0, 0.07f, -0.015f}, {0.13f, 0.29f, 0.1f});
    paint("khaki");
    if (gait.isSitting)
      limb(model, {side * 0.25f, 0, hip + 0.5f}, 0.28f, 35, 0.28f, 85, 0.065f, hand);
    else
      limb(model, {side * 0.26f, 0, hip + 0.5f}, 0.3f, -swing * 24 * gait.reach, 0.28f,
           (-swing * 24 + 18) * gait.reach + 6, 0.068f, hand);
    paint("skin");
    model.ball(hand, {0.05f, 0.05f, 0.06f});
  }
  paint("khaki");
  // Hangs down over the thighs, so only a standing figure has it; one who sits stretches them
  // forward at 80 degrees.
  if (!gait.isSitting) model.rod({0, 0, hip - 0.32f}, {0, 0, hip + 0.08f}, 0.25f, 0.19f, 12);
  model.rod({0, 0, hip}, {0, 0.02f, hip + 0.5f}, 0.19f, 0.225f, 12);
  model.ball({0, 0.02f, hip + 0.5f}, {0.27f, 0.17f, 0.1f});
  paint("leather");
  model.rod({0, 0, hip + 0.04f}, {0, 0, hip + 0.1f}, 0.2f, 0.2f, 12);
  // Hood and face.
  const float turn = gait.look * kDegree;
  const Vec head = {0, 0.03f, hip + 0.71f}, ahead = {-std::sin(turn), std::cos(turn), 0};
  paint("khaki");
  model.ball(head, {0.135f, 0.145f, 0.155f});
  paint("skin");
  // Pushed 0.08 out of the hood along the look, it reaches 0.175 from the middle against the
  // hood's 0.145, so the face shows on that side only.
  model.ball(head + ahead * 0.08f + Vec{0, 0, -0.015f}, {0.095f, 0.095f, 0.11f});
  paint("red");
  model.rod(head + Vec{0, 0, -0.18f}, head + Vec{0, 0, -0.1f}, 0.15f, 0.12f, 10);
  // Pack and blanket.
  paint("leather");
  model.box({0, -0.29f, hip + 0.28f}, {0.4f, 0.23f, 0.46f});
  paint("fur");
  model.box({0, -0.3f, hip + 0.46f}, {0.42f, 0.27f, 0.13f});
  paint("cloth");
  model.rod({-0.25f, -0.28f, hip + 0.6f}, {0.25f, -0.28f, hip + 0.6f}, 0.085f);
  return model;
}

namespace {

// A pale line around it keeps it apart from any ground.
Picture outlined(const Picture& thing) {
  Picture result(thing.width, thing.height);
  result.lay(thing.cover().grown(float(thing.width) * 0.014f), kBone.fade(0.85f));
  result.lay(thing);
  return result;
}

// The sheet's frames row by row, for as many in each direction and as many of standing still.
template <class Frame>
Picture sheet(int width, int height, int size, int across, int moving, int still, Frame frame) {
  Picture result(width, height);
  // With 32 moving frames, frame 33 has direction 45 and place 1/32. The place never reaches 1,
  // since that would repeat the first frame when the cycle starts again.
  for (int i = 0; i < 5 * moving + still; ++i) {
    const bool isStill = i >= 5 * moving;
    const float turn = isStill ? 180 : 45 * float(i / moving),
                at = isStill ? float(i - 5 * moving) / float(still) : float(i % moving) / float(moving);
    result.lay(frame(turn, at, isStill), i % across * size, i / across * size);
  }
  return result;
}

}  // namespace

Picture drawWalk(const Recipe& recipe) {
  const int size = recipe.row["width"].whole(128);
  const View view = {float(size) * 0.56f, 0.5f, 0.9f, 33, false, recipe.seed};
  return sheet(recipe.width, recipe.height, size, recipe.width / size, 32, 64,
               [&](float turn, float at, bool isStill) {
                 Gait gait;
                 gait.step = at;
                 if (isStill) {  // breathing, and a look to both sides
                   // At step 0.25 no foot is lifted, and so small a reach leaves the legs about
                   // two degrees from upright.
                   gait.step = 0.25f, gait.reach = 0.06f + 0.02f * std::sin(at * kCircle * 2);
                   // The sine times its own size keeps its sign: the head lingers near the middle,
                   // turns up to 32 degrees to either side and is back at 0 when the loop closes.
                   gait.look = 32 * std::sin(at * kCircle) * std::fabs(std::sin(at * kCircle));
                 }
                 Model model = survivor(gait);
                 if (isStill) model.move({0, 0, 0.012f * std::sin(at * kCircle * 2)});
                 model.turn(turn);
                 return render(model, size, size, view);
               });
}

Picture drawVehicle(const Recipe& recipe) {
  const int size = recipe.row["width"].whole(204);
  const Model parts = modelOf(recipe.get("parts"), recipe.seed);
  // Starts above 0, so that a model without faces does not divide by zero in the scale.
  float reach = 0.1f;
  for (const Model::Face& face : parts.faces)
    for (const Model::Corner& corner : face.corners)
      reach = std::max({reach, std::hypot(corner.at.x, corner.at.y), corner.at.z * 0.85f});
  const View view = {float(size) * 0.46f / reach, 0.5f, 0.62f, 36, false, recipe.seed};
  const float sway = recipe.number("sway", 0.02f), lift = recipe.number("lift");
  // Kept by angle: five renders serve all 96 frames, and standing still shares the one at 180.
  std::map<int, Picture> sides;
  return sheet(recipe.width, recipe.height, size, recipe.width / size, 16, 16,
               [&](float turn, float at, bool isStill) {
                 Picture& side = sides[int(turn)];
                 if (!side.width) {
                   Model model = parts;
                   model.turn(90 + turn);  // its front lies along x
                   model.move({0, 0, lift});
                   side = outlined(render(model, size, size, view));
                 }
                 // It rocks on its springs, or trembles while the engine runs.
                 const float up =
                     sway * (isStill ? 0.25f : 1.f) * std::sin(at * kCircle * (isStill ? 4 : 2)) * view.scale;
                 Picture frame(size, size);
                 // Reading `up` pixels further down moves the picture up. The first and last rows
                 // are left as they are in a new picture.
                 for (int y = 1; y + 1 < size; ++y)
                   for (int x = 0; x < size; ++x) frame.raw(x, y) = side.soft(float(x), float(y) + up);
                 return frame;
               });
}

}  // namespace pictures
