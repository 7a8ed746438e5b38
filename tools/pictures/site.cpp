/*
 * Draws sites, roads, cell borders and whole towns on a grid of square cells, seen from a corner
 * and from above, so that each cell appears as a diamond. Frame fixes the size and the view. Its
 * ground method asks a paint function for the colour at each pixel's place on the ground, and
 * finished lays the rendered model over that and softens the sides. The pixel's way to the ground
 * and the turn of the model must mirror each other, or buildings would not stand on their plots.
 */
#include "site.h"

#include "model.h"
#include "noise.h"

namespace pictures {
namespace {

// A cell is 20 metres square; turned by 45 degrees, it is as wide as its diagonal, about 28.3.
constexpr float kCell = 20, kCellWidth = kCell * std::numbers::sqrt2_v<float>;
constexpr float kSlant = 0.55f;  // a cell's height by its width
constexpr float kStreet = 4.4f;  // from the middle of a street to its kerb

// A picture of so many cells' widths and heights, whose middle lies `raise` heights above that of its ground.
struct Frame {
  int width, height;
  View view;

  Frame(const Recipe& recipe, float cellWidth, float wide, float high, float raise)
      : width(int(std::lround(cellWidth * wide))), height(int(std::lround(cellWidth * kSlant * high))) {
    // Pixels for each metre: a cell 256 pixels wide gives about 9.05.
    view.scale = float(width) / wide / kCellWidth;
    view.y = 0.5f + raise / high;
    view.seed = recipe.seed;
    view.lines = 0.6f;
    view.isDerelict = true;
    view.isSnowy = recipe.flag("isSnowy");
  }
  // The ground that a pixel shows.
  Vec groundAt(int x, int y) const {
    // Undoes the view: from the middle of the pixel to metres, with y turned upwards and the slant
    // taken out, then back by the 45 degrees that rendered turns the model. At a scale of 10, 55
    // pixels above the origin are 10 metres.
    return turned({(float(x) + 0.5f - view.x * float(width)) / view.scale,
                   (view.y * float(height) - float(y) - 0.5f) / view.scale / kSlant, 0},
                  45);
  }
  template <class Paint>
  Picture ground(Paint paint) const {
    Picture picture(width, height);
    // The mask covers everything, so the alpha of the paint alone decides where ground is seen.
    picture.lay(Mask(width, height, 1), [&](int x, int y) { return paint(groundAt(x, y)); });
    return picture;
  }
  Picture rendered(Model model) const {
    // Trees are bare in snow. The model came by value, so the caller's own keeps its leaves.
    if (view.isSnowy)
      std::erase_if(model.faces, [](const Model::Face& face) { return face.made->name == "leaves"; });
    model.turn(-45);
    return render(model, width, height, view);
  }
  // Shadows end softly where the picture does.
  Picture finished(Picture picture, Model model) const {
    picture.lay(rendered(std::move(model)));
    // The alpha rises from 0 in the outermost columns over 0.6 metres; the upper and lower edges
    // are left alone.
    picture.cut(Mask(width, height).made([&](int x, int, float) {
      return step(0, view.scale * 0.6f, float(std::min(x, width - 1 - x)));
    }));
    return picture;
  }
};

// Grass that nobody mows, green and rusty by patches; in winter its tops stand out of the snow.
Color weeds(const Vec& at, const View& view) {
  const Noise noise{view.seed + 21};
  // The noise runs along the diagonals of the cell, which are upright and level in the picture,
  // and 3.5 times as fast along one as along the other. That draws it out into blades.
  const float blades = noise.at((at.x + at.y) * 3.2f, (at.x - at.y) * 0.9f),
              patch = noise.clouds(at.x * 0.2f, at.y * 0.2f, 3);
  if (view.isSnowy) return rgb(0x7d6c48).fade(step(0.45f, 0.9f, blades + patch) * 0.7f);
  return mix(rgb(0x55642c), rgb(0x9a7a32), step(-0.3f, 0.4f, patch)) * (0.95f + 0.3f * blades);
}

// A street at so many metres from its middle, and so many along it.
Color street(const Vec& at, float aside, float along, const View& view) {
  // Colours are laid in order: asphalt, dashes, kerb and pavement, cracks, then snow or weeds over
  // all of it.
  const Noise noise{view.seed + 5};
  const float wear = noise.clouds(at.x * 0.3f, at.y * 0.3f, 4, 0.6f);
  if (aside > kStreet + 1.5f + wear * 0.9f) return {0, 0, 0, 0};
  Color color = mix(rgb(0x403e3b), rgb(0x625d54), clamp01(0.45f + wear));
  // Dashes and gaps are 2.5 metres each, with half a gap at 0. A cell's edge at 10 metres falls in
  // the middle of a gap, from 8.75 to 11.25, so the dashes of neighbouring cells match. `along`
  // must not be negative.
  if (aside < 0.18f && std::fmod(along + 1.25f, 5.f) > 2.5f)
    color = mix(color, rgb(0xcfc6a8), clamp01(0.6f - wear));
  if (aside > kStreet) color = rgb(aside < kStreet + 0.35f ? 0x9b9482 : 0x7a7362) * (1 + 0.3f * wear);
  const float crack = step(0.05f, 0.01f, noise.cells(at.x * 0.28f + wear * 0.4f, at.y * 0.28f).border);
  color = mix(color, rgb(0x22221a), crack * step(-0.15f, 0.2f, wear) * 0.8f);
  if (view.isSnowy) return mix(color, kSnow * 0.9f, clamp01(0.3f + 0.1f * aside + wear * 0.9f));
  // Weeds need less wear towards the side: above 0.62 in the middle, but only about 0.22 at the
  // kerb.
  return mix(color, weeds(at, view), step(0.62f, 0.75f, wear + aside * 0.09f));
}

// Adds one of several lists of parts.
void addOneOf(Model& model, const Value& choice, Dice& dice, Vec at, float turn) {
  // Entries count from 1, so the list must hold at least one.
  const Value& parts = choice[dice.whole(1, choice.length())];
  Model one = modelOf(parts, dice.next());
  // Turned while still at the origin; after the move, a turn would swing it away from its lot.
  one.turn(turn);
  one.move(at);
  model.add(one);
}

}  // namespace

Picture drawSite(const Recipe& recipe) {
  // The templates of the sites give the same measures as imageSize and imageY.
  constexpr float kHeadroom = 0.7f, kRaise = 0.32f;
  const int columns = recipe.get("cells")[1].whole(1), rows = recipe.get("cells")[2].whole(1);
  // A plot of 3 by 1 cells is a diamond as wide and as high as 2 cells.
  const float span = float(columns + rows) / 2;
  Frame frame(recipe, float(recipe.width), span, span + kHeadroom, kRaise);
  Model model = modelOf(recipe.get("parts"), recipe.seed);
  // The mask uses the same frame and model as the picture, so both match pixel by pixel; the
  // ground is left out.
  if (recipe.flag("isMask")) {
    frame.view.cellsX = columns, frame.view.cellsY = rows, frame.view.cellSide = kCell;
    return frame.rendered(std::move(model));
  }
  const Noise noise{recipe.seed};
  const bool isBurnt = recipe.flag("isBurnt");
  const Picture plot = frame.ground([&](const Vec& at) {
    // Metres to the nearest edge of the plot, negative outside. The noise makes the border ragged,
    // yet the first fade below still ends it at the true edge.
    const float inside =
        std::min(float(columns) * kCell / 2 - std::fabs(at.x), float(rows) * kCell / 2 - std::fabs(at.y));
    const float ragged = noise.clouds(at.x * 0.4f, at.y * 0.4f, 4, 0.65f);
    const Color grown = weeds(at, frame.view);
    const Color color = isBurnt ? mix(grown, rgb(0x201c18), step(1.5f, 4, inside + 3 * ragged)) : grown;
    return color.fade(0.85f * step(0, 0.6f, inside) * step(0.3f, 1.6f, inside + 3 * ragged));
  });
  return frame.finished(plot, std::move(model));
}

Picture drawRoad(const Recipe& recipe) {
  // "road_2121_4": a 2 joins the neighbour on that side; the last digit says what was left behind.
  constexpr Vec kSides[] = {{-1, 0, 0}, {0, 1, 0}, {1, 0, 0}, {0, -1, 0}};
  const std::string name = recipe.name(), code = name.substr(name.find('_') + 1, 4);
  const Frame frame(recipe, float(recipe.width), 1, 1.13f, 0.12f);
  const Picture paving = frame.ground([&](const Vec& at) {
    const float out = std::max(std::fabs(at.x), std::fabs(at.y));
    // Without a joined side this stays the distance from the middle, which leaves a small paved
    // square. With 2121, the point (-8, 1) lies towards a joined side and gets 1, while (1, 8)
    // keeps 8 and stays unpaved.
    float aside = out;
    for (int side = 0; side < 4; ++side)
      if (code[side] == '2' && dot(at, kSides[side]) > 0)
        aside = std::min(aside, std::fabs(cross(at, kSides[side]).z));
    // Reaches slightly beyond the cell, so that no seam shows between neighbours.
    return street(at, aside, out, frame.view).fade(step(kCell / 2 + 0.4f, kCell / 2 + 0.15f, out));
  });
  Model left = modelOf(recipe.get("left")[name.back() - '0'], recipe.seed);
  // What was left behind is laid out for a street along x, so it turns when neither of those sides
  // is joined.
  if (code[0] != '2' && code[2] != '2') left.turn(90);
  return frame.finished(paving, std::move(left));
}

Picture drawCellBorder(const Recipe& recipe) {
  const Frame frame(recipe, float(recipe.width), 1, 1, 0);
  return frame.ground([](const Vec& at) {
    const float inside = kCell / 2 - std::max(std::fabs(at.x), std::fabs(at.y));
    // A white line about half a metre wide, just within the edge of the cell.
    return Color{1, 1, 1, step(0, 0.12f, inside) * step(0.55f, 0.43f, inside)};
  });
}

Picture drawTown(const Recipe& recipe) {
  constexpr int kBlock = 4;  // cells from street to street
  const float count = recipe.number("count"), reach = count * kCellWidth * kSlant / 2;
  // The slant cancels out, so the picture is square: for a count of 10 it is 5.5 cells wide and 10
  // high.
  const Frame frame(recipe, float(recipe.width) / (count * kSlant), count * kSlant, count, 0);
  // 0 in the middle of the picture and 1 on the circle that touches its sides.
  const auto away = [&](const Vec& at) {
    const Vec seen = turned(at, -45);
    return std::hypot(seen.x, seen.y * kSlant) / reach;
  };
  Dice dice(recipe.seed);
  Model model;
  for (int x = -int(count); x <= int(count); ++x)
    for (int y = -int(count); y <= int(count); ++y) {
      const Vec at = Vec{float(x), float(y), 0} * kCell;
      // The 12 metres allow for the size of a lot, so that buildings stay within the circle and
      // not just their middles.
      const float out = away(at) + 12 / reach;
      if (out > 1 || x % kBlock == 0 || y % kBlock == 0) continue;
      // Below 0.5 it is always a lot of the inner town, above 0.95 always an outer one; between
      // them chance blends the two.
      const Value& lots = recipe.get(out < dice.between(0.5f, 0.95f) ? Key("lots") : Key("outerLots"));
      addOneOf(model, lots, dice, at, dice.chance(0.5f) ? 90 : 0);
    }
  const Noise noise{recipe.seed};
  const auto within = [&](const Vec& at) {
    return step(0.97f, 0.82f, away(at) + 0.12f * noise.clouds(at.x * 0.07f, at.y * 0.07f, 4, 0.6f));
  };
  Picture land = frame.ground([&](const Vec& at) {
    const float bare = step(-0.2f, 0.3f, noise.clouds(at.x * 0.11f + 9, at.y * 0.11f, 3));
    const Color soil = frame.view.isSnowy ? rgb(0xa9adb0) : rgb(0x5d5440);
    return mix(weeds(at, frame.view), soil, bare).fade(0.8f * within(at));
  });
  land.lay(frame.ground([&](const Vec& at) {
    // The distance to the nearest street line, with one every 80 metres: 70 gives 10. The smaller
    // of the two is the way across the nearest street, the larger the way along it from the
    // crossing.
    const float x = std::fabs(std::remainder(at.x, kBlock * kCell)),
                y = std::fabs(std::remainder(at.y, kBlock * kCell));
    return street(at, std::min(x, y), std::max(x, y), frame.view).fade(within(at));
  }));
  return frame.finished(std::move(land), std::move(model));
}

}  // namespace pictures
