// Every effect in several states, with its parameters.

#include <cmath>
#include <cstdio>

#include "engine/text_layout.h"
#include "page.h"

using namespace engine;

namespace {

// Pictures of the game by file, or one of those that are made here by a name without a dot.
struct Show {
  // Views suffice here, since the rows below consist of string literals, which live as long as the
  // program.
  std::string_view effect;
  std::string_view first, second;
  // One state for each cell. The default is a single state without parameters, not an empty list,
  // so such an effect still gets one cell.
  std::vector<std::vector<std::pair<std::string_view, double>>> states = {{}};
  Blend blend = Blend::normal;
};

constexpr std::string_view kPaper = "image/texture/bg_paper.jpg", kRagged = "image/texture/ragged_edge.png";
constexpr std::string_view kLeather = "image/texture/leather_edge.png", kLand = "image/texture/land.jpg";
constexpr std::string_view kScene = "image/interface/seasonal/emba/emba_bg_main.jpg";
constexpr std::string_view kHouse = "image/items/bag1.png", kRound = "image/interface/masks/circle_mask.jpg";
constexpr std::string_view kFire = "image/texture/fire.jpg", kFlakes = "image/texture/snow_texture2.png";
constexpr std::string_view kToys = "image/interface/seasonal/new_year/tree_toys.png";
constexpr std::string_view kToyMask = "image/interface/seasonal/new_year/tree_mask.png";
constexpr std::string_view kRain = "image/texture/weather_rain.png",
                           kClouds = "image/interface/masks/cloud_mask.jpg";

// An empty name leaves that picture out. The order of rows and states gives the cells their
// places, so a new row in the middle moves the later ones along, some perhaps onto the next page.
const Show kShows[] = {
    {"filter.wipe", kScene, "", {{{"progress", 0.3}}, {{"progress", 0.6}, {"smoothness", 0.4}}}},
    {"filter.iris",
     kScene,
     "",
     {{{"aperture", 0.3}, {"smoothness", 1}}, {{"aperture", 0.7}, {"smoothness", 0.1}}}},
    {"filter.greyscale", kScene, ""},
    {"filter.blurHorizontal", kScene, "", {{{"blurSize", 20}, {"sigma", 140}}}},
    {"filter.blurVertical", kScene, "", {{{"blurSize", 20}, {"sigma", 10}}}},
    {"filter.exposure", kScene, "", {{{"exposure", 1}}}},
    {"filter.swirl", kScene, "", {{{"intensity", 0.3}}, {{"intensity", 1}}}},
    {"filter.invert", kScene, ""},

    {"filter.custom.mapTile", "raster", "tiles", {{{"zoom", 1}}, {{"zoom", 0.5}}, {{"zoom", 0}}}},
    {"filter.custom.mapTileLight", "raster", "tiles", {{{"zoom", 1}}, {{"zoom", 0}}}},
    {"filter.custom.locGraySmall", kScene, ""},
    {"filter.custom.locGrayMedium",
     kScene,
     "",
     {{{"state", 1}, {"w", 0.5}, {"h1", 0.4}, {"h2", 0.6}},
      {{"state", 2}, {"w", -0.5}, {"h1", 0.4}, {"h2", 0.6}}}},
    {"composite.custom.locGrayBig", kScene, "regions", {{{"data", 1}}}},
    {"filter.custom.winterLocation", kHouse, ""},
    {"filter.custom.city",
     kLand,
     "",
     {{{"textureSize", 2}, {"borderSize", 0.5}}, {{"textureSize", 4}, {"borderSize", 2}}}},
    {"filter.custom.city_cover", kScene, "", {{{"pixel", 32}}}},
    {"filter.custom.city_cover2",
     kScene,
     "",
     {{{"pixel", 32}, {"borderSize", 0.5}}, {{"pixel", 32}, {"progress", 0.4}}}},
    {"composite.custom.city_cover3", kScene, "rings", {{{"pixel", 16}}}},

    {"composite.custom.mask", kScene, kRound},
    {"filter.custom.mask2", kLand, kRound, {{{"duplicate", 2}}}},
    {"filter.custom.waterMask", kLand, kRound, {{{"duplicate", 2}}}},
    {"filter.custom.edgeMask", kLand, kRound, {{{"duplicate", 2}}}},
    {"composite.custom.maskwipe", kScene, "rings", {{{"progress", 0.25}}, {{"progress", 0.6}}}},
    {"composite.custom.newYearToy", kToys, kToyMask, {{{"last", 40 / 255.0}}, {{"last", 1}}}},
    {"composite.custom.paperBorder",
     kPaper,
     kRagged,
     {{{"borderX", 0.15}, {"borderY", 0.15}}, {{"duplicate", 2}}}},
    {"composite.custom.paperBorderBlack", kPaper, kRagged, {{{"borderX", 0.15}, {"borderY", 0.15}}}},
    {"composite.custom.solidBorderFilter", kPaper, kLeather, {{{"bgToBorderRatio", 2}}}},
    {"composite.custom.circleBorder", kPaper, kLeather, {{{"innerBorder", 0.8}}}},
    {"filter.custom.ceils", "", "", {{{"xNum", 7}, {"yNum", 5}}}},
    {"filter.custom.borderlessCeils", "", "", {{{"xNum", 5}, {"yNum", 3}}}},

    {"filter.custom.outline", kHouse, ""},
    {"filter.custom.add", kHouse, "", {{{"r", 0.6}, {"g", 0.05}}}},
    {"filter.custom.linewipe",
     "text",
     "",
     {{{"lineRatio", 0.25}, {"lineNum", 2}, {"progress", 0.5}},
      {{"lineRatio", 0.25}, {"lineNum", 4}, {"progress", 1}}}},
    {"filter.custom.hologram",
     "image/interface/light/fire_light2.jpg",
     "",
     {{{"stripeTime", 0.2}}, {{"stripeTime", 0.46}}, {{"stripeWidth", 0.1}, {"alpha", 0.5}}}},
    {"filter.custom.bannerWave", kScene, "", {{{"time_shift", 0}}, {{"time_shift", 0.3}}}},
    {"filter.custom.wave", kScene, "", {{{"progress", 0.2}}, {{"frequency", 2}}}},
    {"filter.custom.shopScreen", "", ""},
    {"filter.custom.offer_light",
     "",
     "",
     {{{"progress", 0.5}, {"mult", 2}}, {{"progress", -0.25}, {"mult", 1.5}}}},
    {"filter.custom.halfVerticalGrayImage", kScene, "", {{{"state", 1}}, {{"state", 2}}}},
    {"filter.custom.radialWipeCustom",
     kScene,
     "",
     {{{"progress", 0.25}},
      {{"progress", 0.25}, {"direction", -1}},
      {{"progress", 0.7}, {"smoothness", 0.3}}}},

    {"composite.custom.fire",
     kRound,
     kFire,
     {{{"progress", 0}}, {{"progress", 0.4}, {"distort", 0.05}}},
     Blend::add},
    {"composite.custom.snow",
     kRound,
     kFlakes,
     {{{"progress", 0}, {"ratio", 1}}, {{"progress", 0.5}, {"ratio", 1}}}},
    {"composite.custom.smoke",
     kRound,
     "image/texture/ghost_texture.jpg",
     {{{"progress", 0}, {"ratio", 1}}, {{"progress", 0.5}, {"ratio", 1}}}},
    {"filter.custom.cloud", kScene, "", {{{"scale", 2}}, {{"x", 0.5}, {"scale", 1}}}},
    {"composite.custom.weatherFilter", kRain, kClouds, {{{"progress1", 0.1}, {"progress2", 0.3}}}},
};

// ---- Pictures that show what the game's own ones do, in the plainest form

using Paint = Colour (*)(double x, double y);

// Calls paint at the centre of each pixel, with x and y between 0 and 1, and stores four bytes a
// pixel, row by row from the top.
Ref<Picture> painted(int side, Paint paint, Sampling sampling = {}) {
  std::vector<uint8_t> pixels;
  for (int y = 0; y < side; ++y)
    for (int x = 0; x < side; ++x) {
      const Colour colour = paint((x + 0.5) / side, (y + 0.5) / side);
      // Clamping comes before the cast, so painters may go out of range: a share of -0.6 becomes 0
      // instead of wrapping round, and 0.5 becomes 128.
      for (const double share : {colour.red, colour.green, colour.blue, colour.alpha})
        pixels.push_back(static_cast<uint8_t>(std::lround(std::fmin(std::fmax(share, 0), 1) * 255)));
    }
  return make<Picture>(side, side, std::move(pixels), sampling);
}

// Nine regions, numbered by tenths of red.
Colour regions(double x, double y) { return {(std::floor(x * 3) + 3 * std::floor(y * 3) + 1) / 10, 0, 0, 1}; }

// White in the middle, black at a distance of about 0.26, nearly white again at the middle of the
// edges: a smooth run of values for effects that compare against a threshold.
Colour rings(double x, double y) {
  const double light = 0.5 + 0.5 * std::cos(std::hypot(x - 0.5, y - 0.5) * 12);
  return {light, light, light, 1};
}

// A meadow with a lake whose shore is a transition, and trees.
Colour raster(double x, double y) {
  // The lake's middle is at (0.35, 0.4). The sine adds up to 0.03 to its radius or takes it away,
  // five times round the shore, so the border isn't a plain circle.
  const double lake = std::hypot(x - 0.35, y - 0.4),
               wobble = 0.03 * std::sin(std::atan2(y - 0.4, x - 0.35) * 5);
  // Takes bytes, as the colours here are codes to be read back exactly; painted multiplies by 255
  // again and rounds to the same number.
  const auto code = [](int red, int green, int blue) {
    return Colour{red / 255.0, green / 255.0, blue / 255.0, 1};
  };
  // The inner radius must be tested first, as the second test also holds inside the lake; it is
  // left with a shore 0.02 wide.
  if (lake < 0.18 + wobble) return code(33, 255, 255);
  if (lake < 0.20 + wobble) return code(32, 16, 255);
  // At 128 pixels a side, int(x * 128) is the pixel's column, so each tree is one pixel, three
  // apart both ways, in the right part. Its red alternates: column 78 gives 0, column 81 gives 1.
  const bool isTree = int(x * 128) % 3 == 0 && int(y * 128) % 3 == 0 && x > 0.6;
  return isTree ? code(int(x * 128) % 2, 32, 34) : code(32, 255, 255);
}

// Row 0 masks, row 1 what they let through, row 2 meadow, water and a tree.
Colour tiles(double x, double y) {
  // The sheet is 16 by 16 tiles; u and v run from 0 to 1 within one. At 1024 pixels a side a tile
  // has 64.
  const int column = static_cast<int>(x * 16), row = static_cast<int>(y * 16);
  const double u = x * 16 - column, v = y * 16 - row, grain = 0.06 * std::sin(u * 25) * std::cos(v * 19);
  // Reaches 1.5 in the tile's middle, falls to 1 at a distance of 1/6 and to 0 at 1/2, and is
  // negative in the corners, where painted clamps it.
  const double blob = 1.5 - 3 * std::hypot(u - 0.5, v - 0.5);
  if (row == 0) return {blob, blob, blob, 1};
  // Column 1 is water in the lower rows too, but not in row 0, which has already returned its
  // mask.
  if (row == 1 || column == 1) return {0.15 + grain, 0.3 + grain, 0.4 + grain, 1};
  // The tree lies in the alpha. Tripling it makes the left half's edge sharper: it is opaque out
  // to about 0.39 from the middle, the right half to 0.17.
  if (column == 2) return {0.1, 0.25 + grain, 0.08, blob * (u < 0.5 ? 3 : 1)};
  return {0.42 + grain, 0.45 + grain, 0.2, 1};
}

Ref<Picture> find(std::string_view name) {
  // No name gives a null Ref, for effects that are shown without a picture.
  if (name.empty()) return {};
  if (name == "regions") return painted(64, regions);
  if (name == "rings") return painted(128, rings);
  // Nearest keeps the codes whole; smoothing between two neighbours would give numbers that stand
  // for neither.
  if (name == "raster") return painted(128, raster, {.filter = Filter::nearest});
  if (name == "tiles") return painted(1024, tiles);
  // A file that can't be loaded leaves a placeholder in its cell, so the rest of the page is still
  // drawn.
  const Ref<Picture> picture = loadPicture(name);
  return picture ? picture : placeholderPicture();
}

// ---- The sheet

constexpr double kCell = 190, kHeight = 212, kBox = 150, kTop = 20;
// Ten cells of 190 take 1900 across; five rows of 212 with the 10 of kTop / 2 above them take 1070
// down, which fits a frame of 1920 by 1080.
constexpr int kColumns = 10;

Ref<Shape> example(const Show& show) {
  // Tested before find, which would look for a file called "text". Here the effect works on the
  // fill of the letters instead of a rectangle's.
  if (show.first == "text")
    return make<Text>("Here a text\nis typed out\nline after\nline.", Text::Style{.size = 20});
  const auto box = make<Rectangle>(kBox, kBox);
  box->fill.picture = find(show.first);
  box->fill.second = find(show.second);
  return box;
}

void label(Group& cell, std::string_view text, double y, double size) {
  const auto words =
      make<Text>(text, Text::Style{.size = size, .wrapWidth = kCell - 6, .align = Align::centre});
  words->y = y;
  // With the anchor at the top, y is where the first line starts and wrapped lines grow downwards.
  words->anchorY = 0;
  cell.insert(words);
}

Ref<Group> drawCell(const Show& show, const std::vector<std::pair<std::string_view, double>>& state) {
  const auto cell = make<Group>();
  const auto ground = make<Rectangle>(kBox, kBox);
  // The land beneath shows where an effect leaves the shape transparent, and gives Blend::add
  // something to add to.
  ground->fill.picture = find(kLand);
  ground->fill.colour = Colour{0.6, 0.6, 0.6, 1};
  cell->insert(ground);
  const Ref<Shape> shape = example(show);
  shape->blend = show.blend;
  Effect* effect = shape->fill.setEffect(show.effect);
  std::string words;
  for (const auto& [name, value] : state) {
    effect->set(name, value);
    char number[32];
    // Three significant digits keep the label short: 40 / 255.0 is written as 0.157.
    std::snprintf(number, sizeof number, " %.3g  ", value);
    words += std::string(name) + number;
  }
  cell->insert(shape);
  // Keeps what follows the last dot, "wave" for "filter.custom.wave". Without a dot rfind gives
  // npos, and adding 1 wraps to 0, so the whole name stays.
  label(*cell, show.effect.substr(show.effect.rfind('.') + 1), -kBox / 2 - 22, 14);
  label(*cell, words, kBox / 2 + 3, 13);
  return cell;
}

// As many cells as the page holds, from a number on.
void drawCells(Group& page, int first, int last) {
  int at = 0;
  for (const Show& show : kShows)
    for (const auto& state : show.states) {
      // at counts the skipped cells too, so the numbering is the same on both pages. It is already
      // one ahead in the next test, hence at > last: with last = 50, cell 49 is drawn and cell 50
      // is not.
      const int place = at++ - first;
      if (place < 0 || at > last) continue;
      const auto cell = drawCell(show, state);
      // Place 13 is column 3 of row 1: x = 190 * 3.5 = 665, y = 10 + 212 * 1.5 = 328.
      cell->x = kCell * (place % kColumns + 0.5);
      cell->y = kTop / 2 + kHeight * (place / kColumns + 0.5);
      page.insert(cell);
    }
}

constexpr int kPage = kColumns * 5;
const GalleryPage effects("effects", [](Group& page) { drawCells(page, 0, kPage); });
// The two pages cover cells 0 to 99; states beyond that need a third one.
const GalleryPage moreEffects("effects2", [](Group& page) { drawCells(page, kPage, 2 * kPage); });

}  // namespace
