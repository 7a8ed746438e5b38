/*
 * Builds a model from a recipe's list of parts and renders it as a picture. drawModel calls
 * modelOf, which finds each part's kind in kParts, sets the paint and the windows on the model and
 * lets the function of that kind add its faces. Paint is state on the model, so made has to be set
 * before the shape that is to wear it. Random numbers come from dice seeded by the recipe, so the
 * same recipe gives the same shapes. Kinds that must be turned, moved or smoothed as a whole are
 * built in a model of their own around the origin and added at the end.
 */
#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "model.h"
#include "noise.h"
#include "part.h"
#include "travel.h"

namespace pictures {
namespace {

Vec mixed(const Vec& from, const Vec& to, float share) { return from * (1 - share) + to * share; }

void addTrees(Model& model, const Part& part) {
  // The place goes into the seed, in tenths along x, so that two groups in one recipe do not look
  // alike. The cast goes through int because a negative float has no defined value as an unsigned
  // number: x = -1.25 gives -12, which then wraps round.
  Dice dice(part.seed + uint32_t(int(part.at.x * 10)));
  for (int i = 0, count = int(part.number("count", 5)); i < count; ++i) {
    const Vec foot = part.scattered(dice);
    const float tall = part.size.z * dice.between(0.7f, 1.1f);
    // Boughs that hang a little to one side or the other, five rings of them.
    for (int ring = 0; ring < 5; ++ring) {
      // Ring 0 starts at 0.1 of the height with a radius of 0.19, ring 4 at 0.76 with 0.062, and
      // its tip ends at 1.03. A cone is 0.27 long but the next starts 0.165 higher, so they
      // overlap and no trunk is needed between them.
      const float low = 0.1f + 0.165f * float(ring), wide = 0.19f - 0.032f * float(ring);
      const Vec lean = {dice.between(-0.02f, 0.02f) * tall, dice.between(-0.02f, 0.02f) * tall, 0};
      model.rod(foot + lean + Vec{0, 0, tall * low}, foot + Vec{0, 0, tall * (low + 0.27f)},
                tall * wide * dice.between(0.88f, 1.12f), 0.01f, 9);
    }
  }
}

// Tongues of flame over crossed logs, in a ring of stones.
void addFire(Model& model, const Part& part) {
  // The height of the part is ignored: a fire burns on the ground. size.x sets the ring and the
  // logs, size.z the flames.
  const Vec foot = {part.at.x, part.at.y, 0};
  const float wide = part.size.x, high = part.size.z;
  Dice dice(part.seed);
  for (int i = 0; i < 9; ++i) {
    // Nine steps of 40 degrees close the circle. Odd steps also get a log that leans to the
    // middle, four in all, and steps 0, 3 and 6 get a yellow flame.
    const Vec out = turned({wide, 0, 0}, 40.f * float(i));
    model.made = &material("stone");
    model.rock(foot + out * 1.6f, {wide * 0.42f, wide * 0.42f, wide * 0.36f}, 0.2f, part.seed + uint32_t(i));
    model.made = &material("darkwood");
    if (i % 2) model.rod(foot + out * 1.2f, foot + Vec{0, 0, high * 0.7f}, wide * 0.16f);
    model.made = &material(i % 3 ? "fire" : "yellow");
    model.rod(foot + out * 0.45f + Vec{0, 0, high * 0.3f},
              foot + out * 0.4f + Vec{0, 0, high * dice.between(1.3f, 2.8f)}, wide * 0.36f, 0.005f, 6);
  }
}

// A broad-leaved tree whose crown autumn has thinned, or with bush= only the crown.
void addLeafy(Model& model, const Part& part) {
  Dice dice(part.seed + uint32_t(int(part.at.x * 10)) + 3);
  const Vec size = part.size;
  // low is the middle of the crown and high half its height. A tree's crown goes from 0.66 - 0.9 *
  // 0.34 = 0.354 of size.z up to 1, a bush from about the ground up to 0.75.
  const float low = part.value["bush"] ? size.z * 0.35f : size.z * 0.66f,
              high = part.value["bush"] ? size.z * 0.4f : size.z * 0.34f;
  Model crown, wood;
  crown.made = model.made, wood.made = &material("darkwood");
  if (!part.value["bush"]) wood.rod({}, {0, 0, low}, size.z * 0.045f, size.z * 0.025f, 8);
  for (int i = 0, count = int(part.number("count", 110)); i < count; ++i) {
    // The root gives the radius of a unit sphere at the height up, so the leaves keep to a round
    // crown; the factor from 0.55 to 1 puts some of them further in.
    const float turn = dice.between(0, 6.28f), up = dice.between(-0.9f, 1),
                out = std::sqrt(1 - up * up) * dice.between(0.55f, 1);
    const Vec at = {std::cos(turn) * out * size.x / 2, std::sin(turn) * out * size.y / 2, low + up * high};
    const float leaf = size.x * dice.between(0.045f, 0.1f);
    crown.ball(at, {leaf, leaf, leaf * 0.75f});
    if (i % 4 == 0) wood.rod({0, 0, low - high * 0.8f}, at, size.z * 0.014f, size.z * 0.006f, 5);
  }
  // One part number for all leaves keeps lines from being drawn between them. This has to come
  // before the wood is added, or trunk and twigs would melt into the leaves too.
  for (Model::Face& face : crown.faces) face.part = 0;
  crown.add(wood);
  crown.move(part.at);
  model.add(crown);
}

void addRubble(Model& model, const Part& part) {
  Dice dice(part.seed + 5);
  for (int i = 0, count = int(part.number("count", 14)); i < count; ++i) {
    const float size = dice.between(0.2f, 0.75f) * part.size.z;
    // The middle lies at 0.3 of the size but the block is 0.8 high, so before it is tilted its
    // underside is 0.1 of the size below the place and it looks half sunk.
    model.box(part.scattered(dice) + Vec{0, 0, size * 0.3f},
              {size * dice.between(0.6f, 1.6f), size, size * 0.8f}, dice.between(0, 90),
              dice.between(-20, 20));
  }
}

// A pair on each of the named axles, or a single one.
void addWheels(Model& model, const Part& part) {
  const float wide = part.number("wide", 0.2f), thick = part.number("thick", 0.35f);
  // Read before the loop, which changes model.made to rubber. The hubs take the part's own paint
  // if it names one, otherwise steel.
  const Material* hubs = part.value.has("paint") ? model.made : &material("steel");
  for (const Value& axle : part.value["axles"].items())
    for (const float side : {-1.f, 1.f}) {
      // thick is the radius, so the tyre just touches part.at.z. Along x the axles alone say where
      // a wheel is, and y is counted from the model's middle line; part.at.x and part.at.y play no
      // role.
      const Vec hub = {float(axle.number()), side * part.number("apart", 0.75f), part.at.z + thick};
      model.made = &material("rubber");
      model.rod(hub + Vec{0, -wide / 2, 0}, hub + Vec{0, wide / 2, 0}, thick, thick, 16);
      model.made = hubs;
      model.rod(hub + Vec{0, side * wide * 0.5f, 0}, hub + Vec{0, side * wide * 0.58f, 0}, thick * 0.55f,
                thick * 0.5f, 12);
      // Leaves the wheel at y = -apart as the one on this axle; the loop over the axles goes on.
      if (part.value["single"]) break;
    }
}

// Something on four legs that looks along x: a wolf, or with stout=, legs=, snout= and horns= another beast.
void addBeast(Model& model, const Part& part) {
  const float stout = part.number("stout", 1), legs = part.number("legs", 0.6f),
              snout = part.number("snout", 0.26f);
  Model beast;
  beast.made = model.made;
  // The height of the trunk's axis; everything but the feet hangs on it, so longer legs lift the
  // whole beast.
  const float back = legs + 0.12f;
  // The trunk from the rump to the shoulders: where, how high, how thick.
  const struct {
    float x, up, thick;
  } trunk[] = {{-0.64f, 0.02f, 0.07f}, {-0.56f, 0.02f, 0.16f}, {-0.4f, 0.02f, 0.205f}, {-0.12f, 0, 0.18f},
               {0.12f, -0.01f, 0.2f},  {0.34f, 0.02f, 0.235f}, {0.5f, 0.07f, 0.2f},    {0.62f, 0.12f, 0.13f}};
  // Starts at 1 because a rod joins an entry to the one before it. The ball at the joint has the
  // radius of the rod's end and closes the gap where two rods meet at an angle.
  for (size_t i = 1; i < std::size(trunk); ++i) {
    const auto &from = trunk[i - 1], &to = trunk[i];
    const Vec joint = {to.x, 0, back + to.up};
    beast.rod({from.x, 0, back + from.up}, joint, from.thick * stout, to.thick * stout, 16);
    beast.ball(joint, Vec{1, 1, 1} * (to.thick * stout));
  }
  const Vec neck = {0.55f, 0, back + 0.12f}, head = {0.9f, 0, back + part.number("head", 0.3f)},
            ahead = {0.96f, 0, -0.2f};
  const float skull = part.number("skull", 1);
  beast.rod(neck, head, 0.17f * stout, 0.13f * skull);
  beast.ball(head, {0.16f * skull, 0.13f * skull, 0.14f * skull});
  beast.rod(head + ahead * 0.08f, head + ahead * (0.1f * skull + snout), 0.085f * skull, 0.05f * skull);
  for (const float side : {-1.f, 1.f}) {
    const Vec ear = head + Vec{-0.06f, side * 0.08f, 0.1f} * skull;
    beast.rod(ear, ear + Vec{-0.04f, side * 0.03f, 0.15f}, 0.05f, 0.01f, 6);
    const float y = side * 0.13f * stout;
    // A foreleg has two rods and a hind leg three. Each begins where the last one ended, so a
    // joint that is moved must be changed in both lines.
    beast.rod({0.42f, y, back}, {0.46f, y, legs * 0.48f}, 0.085f * stout, 0.05f);
    beast.rod({0.46f, y, legs * 0.48f}, {0.43f + side * 0.06f, y, 0}, 0.05f, 0.045f);
    beast.rod({-0.46f, y, back}, {-0.38f, y, legs * 0.55f}, 0.11f * stout, 0.06f);
    beast.rod({-0.38f, y, legs * 0.55f}, {-0.55f, y, legs * 0.3f}, 0.06f, 0.045f);
    beast.rod({-0.55f, y, legs * 0.3f}, {-0.5f + side * 0.05f, y, 0}, 0.045f, 0.045f);
    if (part.value["horns"]) {
      const Vec top = ear + Vec{-0.1f, side * 0.22f, 0.5f};
      beast.rod(ear, top, 0.025f, 0.02f, 6);
      for (const float up : {0.35f, 0.65f})
        beast.rod(mixed(ear, top, up), mixed(ear, top, up) + Vec{0.16f, side * 0.04f, 0.14f}, 0.018f, 0.01f,
                  6);
    }
  }
  // tail=0 leaves the tail out.
  if (const float tail = part.number("tail", 0.45f); tail > 0)
    beast.rod({-0.62f, 0, back + 0.05f}, {-0.62f - tail * 0.8f, 0, back - tail * 0.6f}, 0.08f, 0.03f);
  for (Model::Face& face : beast.faces) face.part = 0;  // one skin, without lines where the limbs begin
  // Scaled round the origin before it is turned and moved, so the feet stay at z = 0 and part.at
  // is not scaled with it.
  for (Model::Face& face : beast.faces)
    for (Model::Corner& corner : face.corners) corner.at = corner.at * part.number("scale", 1);
  beast.turn(part.turn);
  beast.move(part.at);
  model.add(beast);
}

void addSurvivor(Model& model, const Part& part) {
  Model figure = survivor({0, 1, static_cast<bool>(part.value["sits"])});
  figure.turn(-90 + part.turn);
  figure.move(part.at);
  model.add(figure);
}

// The kinds that a recipe can name. The lambdas capture nothing and so turn into plain function
// pointers; a new kind needs a row here and nothing in modelOf.
const struct {
  std::string_view name;
  void (*add)(Model& model, const Part& part);
} kParts[] = {
    {"box",
     [](Model& model, const Part& part) {
       // part.at is the middle of the underside while box wants the centre, hence the half height.
       model.box(part.at + Vec{0, 0, part.size.z / 2}, part.size, part.turn, part.number("tilt"));
     }},
    {"roof",
     [](Model& model, const Part& part) {
       model.roof(part.at, part.size, part.number("ridge", part.size.x), part.turn);
     }},
    {"ball",
     [](Model& model, const Part& part) {
       // Remembers where this ball's faces begin, so that flattening it leaves what was built
       // earlier alone.
       const size_t before = model.faces.size();
       model.ball(part.at, part.size);
       if (part.at.z > 0) return;
       for (size_t i = before; i < model.faces.size(); ++i)  // a mound: nothing of it lies below the ground
         for (Model::Corner& corner : model.faces[i].corners) corner.at.z = std::max(0.f, corner.at.z);
     }},
    {"rod",
     [](Model& model, const Part& part) {
       model.rod(part.at, part.vec("to"), part.number("thick", 0.1f), part.number("thin", -1));
     }},
    {"rock",
     [](Model& model, const Part& part) {
       // The number of faces so far tells several rocks in one model apart. With times= each copy
       // starts empty, and there the seed raised by i does it.
       model.rock(part.at, part.size, part.number("rough", 0.18f), part.seed + uint32_t(model.faces.size()));
     }},
    {"house", addHouse},
    {"sign", addSign},
    {"fence", addFence},
    {"mast", addMast},
    {"chimney", addChimney},
    {"car", addCar},
    {"crater", addCrater},
    {"trees", addTrees},
    {"leafy", addLeafy},
    {"fire", addFire},
    {"rubble", addRubble},
    {"wheels", addWheels},
    {"beast", addBeast},
    {"survivor", addSurvivor},
};

}  // namespace

Model modelOf(const Value& parts, uint32_t seed) {
  Model model;
  for (const Value& value : parts.items()) {
    const auto kind = std::find_if(std::begin(kParts), std::end(kParts),
                                   [&](const auto& one) { return one.name == value[1].text(); });
    if (kind == std::end(kParts))
      throw std::runtime_error("a model has no part of the kind " + value[1].str());
    const Value& rows = value["windows"];
    // Paint and windows are set anew for each part, so neither carries over from the part before.
    model.made = &material(value["paint"].text("grey"));
    model.windows = {rows[1].whole(), rows[2].whole(), float(rows[3].number(0.25))};
    // With times= it stands there so often, each a step= further or a swing= of degrees round the middle.
    const Part part{value, seed};
    if (!value["times"]) kind->add(model, part);
    for (int i = 0; i < value["times"].whole(); ++i) {
      Model copy;
      copy.made = model.made;
      // The raised seed makes the copies differ where their kind rolls dice. The turn comes before
      // the move, so a copy swings round the origin and is then pushed along: with times=4 and
      // swing=90 they stand at 0, 90, 180 and 270 degrees.
      kind->add(copy, {value, seed + uint32_t(i)});
      copy.turn(part.number("swing") * float(i));
      copy.move(part.vec("step") * float(i));
      model.add(copy);
    }
  }
  return model;
}

// The palisade and the watchtower by which a settlement is known, whatever stands in it.
static void fence(Model& model) {
  // Needs at least one face, which drawModel checks first. Heights are dropped, as only the ground
  // plan counts.
  Vec low = model.faces[0].corners[0].at, high = low;
  for (const Model::Face& face : model.faces)
    for (const Model::Corner& corner : face.corners) {
      low = {std::min(low.x, corner.at.x), std::min(low.y, corner.at.y), 0};
      high = {std::max(high.x, corner.at.x), std::max(high.y, corner.at.y), 0};
    }
  const Vec middle = (low + high) * 0.5f, size = high - low;
  // Measured by the longer side, so that the fence suits a hut as well as a town. For a plan of 10
  // by 6 the walls stand 1 away and 1.2 high, and the tower is 1.4 wide and 3.64 high.
  const float span = std::max(size.x, size.y), room = 0.1f * span, tall = 0.12f * span, thick = 0.03f * span,
              tower = 0.14f * span;
  // Otherwise the walls would get the windows of the last part.
  model.windows = {};
  model.made = &material("darkwood");
  model.box({middle.x, low.y - room, tall / 2}, {size.x + 2 * room, thick, tall});
  model.box({low.x - room, middle.y, tall / 2}, {thick, size.y + 2 * room, tall});
  // The end of the first wall, which reaches from low.x - room to high.x + room.
  const Vec post{high.x + room, low.y - room, 0};
  model.box(post + Vec{0, 0, 1.3f * tower}, {tower, tower, 2.6f * tower});
  model.made = &material("rust");
  model.roof(post + Vec{0, 0, 2.6f * tower}, {1.5f * tower, 1.5f * tower, 0.6f * tower}, 0.1f);
}

Picture drawModel(const Recipe& recipe) {
  Model model = modelOf(recipe.get("parts"), recipe.seed);
  // Has to come before the fence, which reads the first face, and before the extent is measured.
  if (model.faces.empty()) throw std::runtime_error("the model has no parts");
  if (recipe.flag("isFenced")) fence(model);
  // After the fence, so that it turns with the rest, and before the extent, which depends on the
  // turn.
  model.turn(recipe.number("turn", 45));
  // As large as fits, its foot on the lower edge.
  View view;
  const auto [left, right, low, high] = extentOf(model, view.slant, 0.66f);
  view.seed = recipe.seed;
  // The tighter direction decides. A model 4 wide and 2 high in a picture of 100 by 100 gets
  // min(23, 46) = 23. The two places below use the scale, so it must be set first.
  view.scale =
      std::min(float(recipe.width) * 0.92f / (right - left), float(recipe.height) * 0.92f / (high - low));
  view.x = 0.5f - (left + right) / 2 * view.scale / float(recipe.width);
  view.y = 0.95f + low * view.scale / float(recipe.height);
  return render(model, recipe.width, recipe.height, view);
}

}  // namespace pictures
