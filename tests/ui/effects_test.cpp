/*
 * Opens an offscreen window whose left half is black and whose right half is white, puts the same
 * box with the same effect on both, reads the frame back and compares single pixels with a table.
 * Two grounds are needed because one alone can't tell a dark colour from a transparent one. A row
 * of a table goes through show(), which attaches the effect and refills the shared frame, and then
 * through expect(), which reads that frame, so the order matters. A last test goes through the
 * registered effects and checks their number and how they take a tint.
 */
#include "ui/effects/effects.h"

#include <gmock/gmock.h>

#include <cmath>

#include "engine/window.h"

// Each effect is drawn on a small box, over black and over white, and compared with what its formula gives at
// single pixels. The numbers were worked out apart from the shaders.
namespace {

using namespace engine;
using Numbers = std::array<double, 4>;

// With 100 pixels a side, the middle of pixel x lies at (x + 0.5) / 100. Pixel 30, 60 of the first
// picture is therefore 0.305 red and 0.605 green, which is how the colours in the table can be
// checked by hand.
constexpr int kSide = 100;

struct Parameter {
  std::string_view name;
  double value;
  // The place within a parameter that holds several numbers, as "data" of locGrayBig does; a plain
  // parameter uses 0.
  int index = 0;
};
// Several rows look at one setting from both sides of an edge. With linewipe, lineRatio 0.25 makes
// lines a quarter of the box high, so y 10, 30 and 60 fall into the first, second and third line.
// With lineNum 2 and progress 0.5 the first line is whole, the second is seen at x 20 but not at
// 70, and the third is still empty.
struct Case {
  std::string_view effect;
  std::vector<Parameter> parameters;
  double alpha;    // of the first picture
  int x, y;        // the pixel of the box
  Numbers colour;  // premultiplied
};
// The alpha can weigh twice in a veiled row. The hologram with alpha 0 at 40, 40 finds a red of
// 0.405 in the picture, and 0.405 * 0.5 * 0.5 gives the 0.101 in the table.
constexpr double kOpaque = 1, kVeil = 0.5;

// The first picture's red grows to the right and its green downwards, its blue is a quarter; the second one's
// red falls to the right, its green is a half and its blue grows downwards.
const Case kCases[] = {
    {"filter.custom.outline", {}, kOpaque, 50, 50, {0.505, 0.505, 0.25, 1}},
    {"filter.custom.outline", {}, kVeil, 50, 50, {0.703, 0.502, 0.225, 1}},
    {"filter.custom.add", {{"r", 0.6}, {"g", 0.05}}, kOpaque, 30, 60, {0.905, 0.655, 0.25, 1}},
    {"filter.custom.add", {{"r", 0.6}, {"g", 0.05}}, kVeil, 80, 60, {0.5, 0.176, 0.062, 0.5}},
    {"filter.custom.linewipe",
     {{"lineRatio", 0.25}, {"lineNum", 0}, {"progress", 1}},
     kOpaque,
     50,
     10,
     {0, 0, 0, 0}},
    {"filter.custom.linewipe",
     {{"lineRatio", 0.25}, {"lineNum", 2}, {"progress", 0.5}},
     kOpaque,
     90,
     10,
     {0.905, 0.105, 0.25, 1}},
    {"filter.custom.linewipe",
     {{"lineRatio", 0.25}, {"lineNum", 2}, {"progress", 0.5}},
     kOpaque,
     20,
     30,
     {0.205, 0.305, 0.25, 1}},
    {"filter.custom.linewipe",
     {{"lineRatio", 0.25}, {"lineNum", 2}, {"progress", 0.5}},
     kOpaque,
     70,
     30,
     {0, 0, 0, 0}},
    {"filter.custom.linewipe",
     {{"lineRatio", 0.25}, {"lineNum", 2}, {"progress", 0.5}},
     kOpaque,
     20,
     60,
     {0, 0, 0, 0}},
    {"filter.custom.hologram", {{"alpha", 0}}, kVeil, 40, 40, {0.101, 0.101, 0.062, 0.5}},
    {"filter.custom.hologram", {{"stripeTime", 0.2}}, kOpaque, 40, 40, {0.399, 0.399, 0.246, 0.984}},
    {"filter.custom.hologram",
     {{"stripeTime", 0.46}, {"alpha", 0.5}},
     kOpaque,
     40,
     80,
     {0.246, 0.488, 0.152, 0.606}},
    {"filter.custom.bannerWave", {{"time_shift", 0.3}}, kOpaque, 40, 0, {0.405, 0.005, 0.25, 1}},
    {"filter.custom.bannerWave", {{"time_shift", 0.3}}, kOpaque, 40, 90, {0.44, 0.932, 0.279, 1}},
    {"filter.custom.bannerWave", {{"time_shift", 0}}, kOpaque, 99, 90, {1, 0.92, 0.268, 1}},
    {"filter.custom.wave", {{"progress", 0.2}}, kOpaque, 30, 50, {0.074, 0.122, 0.061, 0.242}},
    {"filter.custom.wave", {{"frequency", 2}}, kOpaque, 30, 95, {0.27, 0.846, 0.221, 0.886}},
    {"filter.custom.shopScreen", {}, kOpaque, 50, 50, {0, 0, 0, 0}},
    {"filter.custom.shopScreen", {}, kOpaque, 4, 50, {0.098, 0.098, 0.098, 0.35}},
    {"filter.custom.shopScreen", {}, kOpaque, 4, 3, {0.04, 0.04, 0.04, 0.66}},
    {"filter.custom.offer_light", {}, kOpaque, 80, 20, {0.403, 0.403, 0.403, 0.403}},
    {"filter.custom.offer_light",
     {{"progress", 0.5}, {"mult", 2}},
     kOpaque,
     45,
     50,
     {0.21, 0.21, 0.21, 0.21}},
    {"filter.custom.offer_light", {{"progress", -0.25}, {"mult", 1.5}}, kOpaque, 30, 0, {0, 0, 0, 0}},
    {"filter.custom.halfVerticalGrayImage", {{"state", 0}}, kOpaque, 10, 50, {0.105, 0.505, 0.25, 1}},
    {"filter.custom.halfVerticalGrayImage", {{"state", 1}}, kOpaque, 1, 50, {0.198, 0.198, 0.198, 1}},
    {"filter.custom.halfVerticalGrayImage", {{"state", 1}}, kOpaque, 98, 50, {0.985, 0.505, 0.25, 1}},
    {"filter.custom.halfVerticalGrayImage", {{"state", 2}}, kOpaque, 60, 50, {0.35, 0.334, 0.295, 1}},
    {"filter.custom.radialWipeCustom", {{"progress", 0.25}}, kOpaque, 60, 20, {0.605, 0.205, 0.25, 1}},
    {"filter.custom.radialWipeCustom", {{"progress", 0.25}}, kOpaque, 40, 20, {0, 0, 0, 0}},
    {"filter.custom.radialWipeCustom", {{"progress", 0.25}}, kOpaque, 60, 80, {0, 0, 0, 0}},
    {"filter.custom.radialWipeCustom",
     {{"progress", 0.25}, {"direction", -1}},
     kOpaque,
     40,
     20,
     {0.405, 0.205, 0.25, 1}},
    {"filter.custom.radialWipeCustom", {{"progress", 0}}, kOpaque, 49, 10, {0, 0, 0, 0}},
    {"filter.custom.radialWipeCustom", {{"progress", 1}}, kOpaque, 50, 10, {0.505, 0.105, 0.25, 1}},
    {"filter.custom.radialWipeCustom",
     {{"progress", 0.7}, {"smoothness", 0.3}},
     kOpaque,
     20,
     55,
     {0.122, 0.329, 0.148, 0.593}},
    {"composite.custom.mask", {}, kOpaque, 25, 50, {0.19, 0.376, 0.186, 0.745}},
    {"composite.custom.mask", {}, kVeil, 25, 50, {0.095, 0.188, 0.093, 0.745}},
    {"filter.custom.mask2", {{"duplicate", 2}}, kOpaque, 60, 40, {0.083, 0.32, 0.099, 0.395}},
    {"filter.custom.mask2", {{"duplicate", 1}}, kVeil, 70, 10, {0.104, 0.015, 0.037, 0.148}},
    {"filter.custom.mask2", {{"duplicate", 4}}, kOpaque, 70, 10, {0.242, 0.124, 0.074, 0.295}},
    {"filter.custom.waterMask", {{"duplicate", 2}}, kVeil, 70, 30, {0.112, 0.142, 0.089, 0.295}},
    {"filter.custom.edgeMask", {{"duplicate", 2}}, kOpaque, 20, 10, {0.41, 0.21, 0.25, 1}},
    {"filter.custom.edgeMask", {{"duplicate", 2}}, kVeil, 20, 40, {0.326, 0.644, 0.199, 0.795}},
    {"filter.custom.edgeMask", {{"duplicate", 2}}, kOpaque, 90, 10, {0.077, 0.02, 0.024, 0.095}},
    {"composite.custom.maskwipe", {{"progress", 0}}, kOpaque, 40, 50, {0.405, 0.505, 0.25, 1}},
    {"composite.custom.maskwipe", {{"progress", 0.5}}, kVeil, 40, 50, {0.06, 0.075, 0.037, 0.297}},
    {"composite.custom.maskwipe", {{"progress", 1}}, kOpaque, 2, 50, {0, 0, 0, 0}},
    {"composite.custom.newYearToy", {{"last", 0.5}}, kOpaque, 20, 50, {0, 0, 0, 0}},
    {"composite.custom.newYearToy", {{"last", 0.5}}, kVeil, 70, 50, {0.176, 0.126, 0.062, 0.5}},
    {"composite.custom.paperBorder", {{"duplicate", 2}}, kOpaque, 50, 5, {0.01, 0.055, 0.137, 1}},
    {"composite.custom.paperBorder", {{"duplicate", 2}}, kOpaque, 50, 95, {0, 0.455, 0.113, 1}},
    {"composite.custom.paperBorder", {{"ratio", 2}}, kOpaque, 5, 40, {0.011, 0.101, 0.137, 1}},
    {"composite.custom.paperBorder", {}, kVeil, 95, 40, {0.142, 0.051, 0.028, 0.5}},
    {"composite.custom.paperBorder", {}, kOpaque, 5, 5, {0.003, 0.014, 0.076, 1}},
    {"composite.custom.paperBorder", {}, kVeil, 50, 50, {0.126, 0.126, 0.062, 0.5}},
    {"composite.custom.paperBorderBlack", {}, kOpaque, 30, 5, {0.212, 0.028, 0.137, 1}},
    {"composite.custom.paperBorderBlack", {}, kVeil, 50, 5, {0.062, 0.007, 0.034, 0.5}},
    {"composite.custom.solidBorderFilter", {{"bgToBorderRatio", 2}}, kOpaque, 50, 50, {0.505, 0.455, 0.2, 1}},
    {"composite.custom.solidBorderFilter", {{"bgToBorderRatio", 2}}, kOpaque, 30, 4, {0.39, 0.5, 0.45, 1}},
    {"composite.custom.solidBorderFilter", {{"bgToBorderRatio", 2}}, kOpaque, 30, 97, {0.61, 0.5, 0.25, 1}},
    {"composite.custom.solidBorderFilter", {{"bgToBorderRatio", 2}}, kOpaque, 4, 7, {0.15, 0.5, 0.45, 1}},
    {"composite.custom.solidBorderFilter", {{"WHRatio", 2}}, kOpaque, 96, 30, {0.985, 0.5, 0.35, 1}},
    {"composite.custom.circleBorder", {}, kOpaque, 50, 50, {0.508, 0.508, 0.25, 1}},
    {"composite.custom.circleBorder", {}, kOpaque, 3, 3, {0, 0, 0, 0}},
    {"composite.custom.circleBorder", {{"innerBorder", 0.8}}, kOpaque, 95, 55, {0.923, 0.5, 0.417, 1}},
    {"filter.custom.ceils", {}, kOpaque, 14, 50, {0.072, 0.253, 0.125, 1}},
    {"filter.custom.ceils", {}, kOpaque, 0, 50, {0.005, 0.505, 0.25, 1}},
    {"filter.custom.ceils", {{"alpha", 0.25}}, kOpaque, 50, 49, {0.505, 0.495, 0.25, 1}},
    {"filter.custom.ceils", {{"xNum", 2}, {"yNum", 1}, {"alpha", 0}}, kOpaque, 50, 20, {0, 0, 0, 1}},
    {"filter.custom.ceils",
     {{"xNum", 2}, {"yNum", 1}, {"alpha", 0}},
     kOpaque,
     60,
     20,
     {0.605, 0.205, 0.25, 1}},
    {"filter.custom.borderlessCeils",
     {{"xNum", 2}, {"yNum", 1}, {"alpha", 0.2}},
     kOpaque,
     50,
     20,
     {0.101, 0.041, 0.05, 1}},
    {"filter.custom.borderlessCeils", {{"xNum", 2}, {"yNum", 1}}, kOpaque, 50, 0, {0.505, 0.005, 0.25, 1}},
    {"filter.custom.locGraySmall", {}, kOpaque, 30, 60, {0.626, 0.587, 0.49, 1}},
    {"filter.custom.locGraySmall", {}, kVeil, 30, 60, {0.313, 0.293, 0.245, 0.5}},
    {"filter.custom.locGrayMedium",
     {{"state", 1}, {"w", 0.5}, {"h1", 0.4}, {"h2", 0.6}},
     kOpaque,
     20,
     40,
     {0.479, 0.44, 0.343, 1}},
    {"filter.custom.locGrayMedium",
     {{"state", 1}, {"w", 0.5}, {"h1", 0.4}, {"h2", 0.6}},
     kOpaque,
     80,
     40,
     {0.805, 0.405, 0.25, 1}},
    {"filter.custom.locGrayMedium",
     {{"state", 1}, {"w", 0.5}, {"h1", 0.4}, {"h2", 0.6}},
     kOpaque,
     30,
     90,
     {0.305, 0.905, 0.25, 1}},
    {"filter.custom.locGrayMedium",
     {{"state", 2}, {"w", 0.5}, {"h1", 0.4}, {"h2", 0.6}},
     kOpaque,
     80,
     40,
     {0.658, 0.619, 0.522, 1}},
    {"filter.custom.locGrayMedium",
     {{"state", 2}, {"w", 0.5}, {"h1", 0.4}, {"h2", 0.6}},
     kOpaque,
     20,
     40,
     {0.205, 0.405, 0.25, 1}},
    {"filter.custom.locGrayMedium",
     {{"state", 1}, {"w", -0.5}, {"h1", 0.4}, {"h2", 0.6}},
     kOpaque,
     20,
     30,
     {0.205, 0.305, 0.25, 1}},
    {"filter.custom.locGrayMedium",
     {{"state", 0}, {"w", 0.5}, {"h1", 0.4}, {"h2", 0.6}},
     kOpaque,
     20,
     40,
     {0.205, 0.405, 0.25, 1}},
    {"composite.custom.locGrayBig", {{"data", 1, 0}}, kOpaque, 85, 40, {0.673, 0.634, 0.537, 1}},
    {"composite.custom.locGrayBig", {{"data", 1, 0}}, kOpaque, 75, 40, {0.755, 0.405, 0.25, 1}},
    {"composite.custom.locGrayBig", {{"data", 1, 0}}, kOpaque, 95, 40, {0.955, 0.405, 0.25, 1}},
    {"composite.custom.locGrayBig",
     {{"data", 1, 6}, {"data", 1, 8}},
     kOpaque,
     25,
     40,
     {0.493, 0.454, 0.357, 1}},
    {"filter.custom.winterLocation", {}, kOpaque, 30, 60, {0.347, 0.695, 0.386, 1}},
    {"filter.custom.winterLocation", {}, kVeil, 30, 60, {0.174, 0.348, 0.193, 1}},
    {"filter.custom.city", {{"textureSize", 2}, {"borderSize", 0.5}}, kOpaque, 50, 50, {0.01, 0.01, 0.25, 1}},
    {"filter.custom.city", {{"borderSize", 2}}, kOpaque, 50, 88, {0.859, 0.775, 0.606, 1}},
    {"filter.custom.city", {{"borderSize", 2}}, kOpaque, 50, 98, {0.008, 0.007, 0.006, 0.299}},
    {"filter.custom.city", {{"borderSize", 2}}, kOpaque, 50, 80, {0.39, 0.43, 0.251, 1}},
    {"filter.custom.city", {}, kOpaque, 2, 2, {0, 0, 0, 0}},
    {"filter.custom.city", {{"borderSize", 2}}, kOpaque, 50, 92, {0.98, 0.88, 0.686, 1}},
    {"filter.custom.city_cover", {{"pixel", 8}}, kOpaque, 30, 60, {0.132, 0.131, 0.086, 1}},
    {"filter.custom.city_cover", {{"pixel", 8}, {"borderSize", 2}}, kOpaque, 50, 88, {0.876, 0.79, 0.62, 1}},
    {"filter.custom.city_cover2", {{"pixel", 10}}, kOpaque, 30, 60, {0.3, 0.397, 0.213, 1}},
    {"filter.custom.city_cover2", {{"pixel", 10}, {"progress", 1}}, kOpaque, 80, 80, {0, 0, 0, 0}},
    {"filter.custom.city_cover2", {{"pixel", 10}, {"progress", 0.4}}, kOpaque, 30, 20, {0, 0, 0, 0}},
    {"filter.custom.city_cover2",
     {{"pixel", 10}, {"progress", 0.4}},
     kOpaque,
     60,
     80,
     {0.45, 0.475, 0.213, 1}},
    {"composite.custom.city_cover3", {{"pixel", 4}}, kOpaque, 20, 79, {0.452, 0.407, 0.319, 1}},
    {"composite.custom.fire", {}, kOpaque, 30, 40, {0.153, 0.11, 0.125, 0.177}},
    {"composite.custom.fire",
     {{"progress", 0.4}, {"ratio", 2}, {"distort", 0.05}},
     kVeil,
     60,
     30,
     {0.054, 0.069, 0.077, 0.107}},
    {"composite.custom.snow", {{"ratio", 1}}, kOpaque, 40, 60, {0.438, 0.438, 0.438, 0}},
    {"composite.custom.snow", {{"progress", 0.5}, {"ratio", 0.5}}, kOpaque, 70, 20, {0.411, 0.411, 0.411, 0}},
    {"composite.custom.smoke", {{"ratio", 1}}, kOpaque, 40, 60, {0, 0, 0, 0.119}},
    {"composite.custom.smoke", {{"progress", 0.5}, {"ratio", 0.5}}, kOpaque, 70, 20, {0, 0, 0, 0.6}},
    {"filter.custom.cloud", {}, kOpaque, 10, 10, {0.072, 0.072, 0.173, 0.69}},
    {"filter.custom.cloud", {}, kOpaque, 50, 50, {0, 0, 0, 0}},
    {"filter.custom.cloud",
     {{"x", 0.3}, {"y", 0.1}, {"scale", 1}},
     kVeil,
     50,
     50,
     {0.045, 0.045, 0.022, 0.177}},
    {"composite.custom.weatherFilter", {}, kOpaque, 30, 40, {0.105, 0.203, 0.101, 0.695}},
    {"composite.custom.weatherFilter",
     {{"scaleX", 2}, {"scaleY", 3}, {"progress1", 0.1}, {"progress2", 0.3}},
     kVeil,
     30,
     40,
     {0.245, 0.268, 0.076, 0.348}},
};

// The rows come in pairs: the same codes and zoom go through mapTileLight first and then through
// mapTile, which is also given x, y and relief.
struct LandCase {
  std::string_view effect;
  std::vector<Parameter> parameters;
  // Given as bytes from 0 to 255 and divided by 255 when the raster is painted.
  std::array<int, 3> codes;  // of all squares of land
  Numbers colour;            // of the pixel 30, 40
};

// A tile in column c and row r of the atlas has the colour c/15, r/15, 1/2, but for masks that let 0.6
// through in the first row and half-transparent decor in the last.
const LandCase kLand[] = {
    {"filter.custom.mapTileLight", {{"zoom", 1}}, {0, 33, 255}, {0.568, 0.602, 0.535, 1}},
    {"filter.custom.mapTile",
     {{"zoom", 1}, {"x", 3}, {"y", 2}, {"relief", 0.9}},
     {0, 33, 255},
     {0.476, 0.503, 0.448, 1}},
    {"filter.custom.mapTileLight", {{"zoom", 0}}, {0, 33, 255}, {0.085, 0.142, 0.453, 1}},
    {"filter.custom.mapTile",
     {{"zoom", 0}, {"x", 3}, {"y", 2}, {"relief", 0.9}},
     {0, 33, 255},
     {0.078, 0.128, 0.405, 1}},
    {"filter.custom.mapTileLight", {{"zoom", 0.5}}, {1, 33, 255}, {0.201, 0.253, 0.482, 1}},
    {"filter.custom.mapTile",
     {{"zoom", 0.5}, {"x", 3}, {"y", 2}, {"relief", 0.9}},
     {1, 33, 255},
     {0.176, 0.22, 0.416, 1}},
    {"filter.custom.mapTileLight", {{"zoom", 1}}, {40, 255, 255}, {0.568, 0.168, 0.535, 1}},
    {"filter.custom.mapTile",
     {{"zoom", 1}, {"x", 3}, {"y", 2}, {"relief", 0.9}},
     {40, 255, 255},
     {0.469, 0.14, 0.442, 1}},
    {"filter.custom.mapTileLight", {{"zoom", 1}}, {40, 255, 0}, {0.568, 0.168, 0.535, 1}},
    {"filter.custom.mapTile",
     {{"zoom", 1}, {"x", 3}, {"y", 2}, {"relief", 0.9}},
     {40, 255, 0},
     {0.469, 0.14, 0.442, 1}},
    {"filter.custom.mapTileLight", {{"zoom", 1}}, {40, 50, 255}, {0.368, 0.128, 0.535, 1}},
    {"filter.custom.mapTile",
     {{"zoom", 1}, {"x", 3}, {"y", 2}, {"relief", 0.9}},
     {40, 50, 255},
     {0.302, 0.106, 0.44, 1}},
    {"filter.custom.mapTileLight", {{"zoom", 0.5}}, {40, 50, 100}, {0.365, 0.103, 0.478, 1}},
    {"filter.custom.mapTile",
     {{"zoom", 0.5}, {"x", 3}, {"y", 2}, {"relief", 0.9}},
     {40, 50, 100},
     {0.314, 0.091, 0.411, 1}},
};

// Makes a square picture by asking colourAt for the four channels at the middle of each pixel, row
// by row from the top, with x and y as shares of the side. The shares that come back have to lie
// between 0 and 1, since they are stored as bytes.
template <class Paint>
Ref<Picture> paint(int side, Paint colourAt, Sampling sampling = {}) {
  // At a side of 256 a plain ramp is exact: column i gives (i + 0.5) / 256 * 255, which rounds to
  // i, so column 0 holds 0 and column 255 holds 255.
  std::vector<uint8_t> pixels;
  for (int y = 0; y < side; ++y)
    for (int x = 0; x < side; ++x)
      for (const double share : colourAt((x + 0.5) / side, (y + 0.5) / side))
        pixels.push_back(static_cast<uint8_t>(std::lround(share * 255)));
  return make<Picture>(side, side, std::move(pixels), sampling);
}

// Divides the atlas into 16 by 16 tiles. An x of 0.2 gives 3.2, so column 3 and a red of 3 / 15.
// The middles of pixels stay below 1, which keeps column and row at 15 or less.
Numbers tileColour(double x, double y) {
  const double column = std::floor(x * 16), row = std::floor(y * 16);
  // The first row is the same in all its columns, so a mask lets the same share through whichever
  // of its tiles is taken.
  if (row == 0) return {0.6, 0.6, 0.6, 1};
  // Green is 1 here as well, since 15 / 15 is 1; the half alpha is what sets this row apart.
  if (row == 15) return {column / 15, 1, 0.5, 0.5};
  return {column / 15, row / 15, 0.5, 1};
}

// Holds the window, the two boxes and the last frame for one test; the window is opened and closed
// around each of them.
class Effects : public testing::Test {
 protected:
  void SetUp() override {
    // Has to come before show(), which asks for effects by their names.
    vastel::defineEffects();
    // The content is as large as the window, so one unit on the stage is one pixel of the frame
    // and the numbers in the tables can be used as they are.
    ASSERT_EQ(openWindow({.width = 2 * kSide,
                          .height = kSide,
                          .isOffscreen = true,
                          .contentWidth = 2 * kSide,
                          .contentHeight = kSide}),
              "");
    // The white ground of the right half. It goes onto the stage before the boxes and so lies
    // beneath them; the left half stays without one and is black.
    const auto light = make<Rectangle>(kSide, kSide);
    light->x = 1.5 * kSide;
    light->y = 0.5 * kSide;
    stage().insert(light);
    for (int i = 0; i < 2; ++i) {
      boxes[i] = make<Rectangle>(kSide, kSide);
      // The middles are at 50 and 150, so the boxes fill the two halves exactly and pixel 0 of the
      // second box is column 100 of the frame.
      boxes[i]->x = (i + 0.5) * kSide;
      boxes[i]->y = 0.5 * kSide;
      stage().insert(boxes[i]);
    }
  }
  void TearDown() override {
    // The stage is emptied while the window is still open.
    resetStage();
    closeWindow();
  }

  // Gives both boxes the same pictures, effect and parameters and then reads the whole window into
  // frame. Both pictures are set for every effect, also for those that use the first alone.
  void show(std::string_view effect, const std::vector<Parameter>& parameters, Ref<Picture> first,
            Ref<Picture> second) {
    for (const auto& box : boxes) {
      box->fill.picture = first;
      box->fill.second = second;
      // Gives null for a name that isn't defined, so a misspelt row of a table is reported here.
      Effect* attached = box->fill.setEffect(effect);
      ASSERT_TRUE(attached);
      // Only what the row lists is set. The expected colours count on the rest having the effect's
      // own defaults and not what an earlier row has left.
      for (const Parameter& one : parameters) attached->set(one.name, one.value, one.index);
    }
    // Replaces the frame of the row before; a test that needs the old one has to copy it.
    frame = readFrame(2 * kSide, kSide);
  }
  // What the colour looks like over black, or over white.
  void expect(const Numbers& colour, int x, int y) const {
    // Ground 0 is black and ground 1 is white. Only red, green and blue are compared: the alpha
    // shows in how much of the white comes through.
    for (int ground = 0; ground < 2; ++ground)
      for (size_t channel = 0; channel < 3; ++channel) {
        // The colour is premultiplied, so the ground is added with what alpha leaves of it. 0.098
        // at alpha 0.35 stays 0.098 over black and becomes 0.748 over white. The limit is needed
        // for effects that only add light: snow has 0.438 at alpha 0, which would be 1.438 over
        // white.
        const double wanted = std::min(colour[channel] + ground * (1 - colour[3]), 1.0);
        // The frame has four bytes a pixel and rows of 200 pixels. For x 30, y 40 over white the
        // red is at (40 * 200 + 100 + 30) * 4, which is 32520.
        const size_t at = (static_cast<size_t>(y) * 2 * kSide + ground * kSide + x) * 4 + channel;
        // The tolerance is a little under three steps of a byte. It takes up the rounding of the
        // pictures, of the frame and of the three decimals in the tables.
        EXPECT_NEAR(frame[at] / 255.0, wanted, 0.011) << "channel " << channel << " over " << ground;
      }
  }

  // The first lies over black and the second over white.
  std::array<Ref<Rectangle>, 2> boxes;
  std::vector<uint8_t> frame;
};

TEST_F(Effects, FollowTheirFormulas) {
  // The second picture is the same for all rows and is painted once; the first one depends on the
  // alpha of its row.
  const auto cover = paint(256, [](double x, double y) { return Numbers{1 - x, 0.5, y, 1}; });
  for (const Case& one : kCases) {
    // Many rows share an effect, so the pixel is needed to find the one that failed.
    SCOPED_TRACE(testing::Message() << one.effect << " at " << one.x << ", " << one.y);
    const auto first = paint(256, [&](double x, double y) { return Numbers{x, y, 0.25, one.alpha}; });
    show(one.effect, one.parameters, first, cover);
    expect(one.colour, one.x, one.y);
  }
}

TEST_F(Effects, PaintTheLandFromItsTiles) {
  // At 256 pixels a side each tile of the atlas is 16 pixels wide.
  const auto tiles = paint(256, tileColour);
  for (const LandCase& one : kLand) {
    SCOPED_TRACE(testing::Message() << one.effect << " of " << testing::PrintToString(one.codes));
    // The whole raster holds one code, so the result doesn't depend on which square lies under the
    // pixel. Codes are numbers and not shades, so they are read with the nearest filter, which
    // never mixes two of them.
    const auto raster =
        paint(128,
              [&](double, double) {
                // paint() multiplies by 255 again and rounds, so the byte that is stored is the
                // code itself: 33 / 255 comes back as 33.
                return Numbers{one.codes[0] / 255.0, one.codes[1] / 255.0, one.codes[2] / 255.0, 1};
              },
              {.filter = Filter::nearest});
    // Here the first picture is the raster of codes and the second one the atlas that they choose
    // from.
    show(one.effect, one.parameters, raster, tiles);
    expect(one.colour, 30, 40);
  }
}

TEST_F(Effects, AllAreThereAndTakeTheTintUnlessTheyKeepTheirColours) {
  // On plain white a tint can't be mistaken for a colour of the picture.
  const auto white = paint(4, [](double, double) { return Numbers{1, 1, 1, 1}; });
  int count = 0;
  for (const EffectInfo* info : allEffects()) {
    // Passes over effects that the engine brings along; the count at the end is of the custom ones
    // alone.
    if (info->id.find(".custom.") == std::string_view::npos) continue;
    ++count;
    SCOPED_TRACE(info->id);
    for (const auto& box : boxes) box->alpha = 1;
    // The same progress is used for both frames, so the tint is the one thing that changes between
    // them.
    show(info->id, {{"progress", 0.6}}, white, white);
    // A copy, since the next show() overwrites frame.
    const std::vector<uint8_t> before = frame;
    // Set on the box and not on the effect, so it is still there when show() attaches the effect
    // anew.
    for (const auto& box : boxes) box->fill.colour = Colour{0.5, 0, 0, 0.5};
    show(info->id, {{"progress", 0.6}}, white, white);
    // An effect with isTinted unset has to give the very same bytes with the tint and without. For
    // the others the frames aren't compared.
    EXPECT_TRUE(info->isTinted || frame == before);
    // Back to the plain fill, or the first frame of the next effect would be tinted already.
    for (const auto& box : boxes) box->fill.colour = Colour{};
  }
  // Has to be changed along with the list whenever a custom effect is added or taken away.
  EXPECT_EQ(count, 39);
}

}  // namespace
