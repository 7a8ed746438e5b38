/*
 * Keeps a block of quarter tiles painted around the survivor. updateTiles() sets the block, drops
 * quarters outside it, repaints the rest and makes the survivor's own quarter at once; a timer
 * then adds the missing ones through makeNext(). Each quarter holds four parts, and each part has
 * a biome picture that an effect paints with the tileset for the present scale and season, with a
 * relief laid over it. block_ and middle_ are shared with the timer, so a new position takes
 * effect on its next call.
 */
#include "screens/map/ground.h"

#include <algorithm>
#include <cmath>

#include "base/constants.h"
#include "engine/log.h"
#include "engine/window.h"
#include "rules/land/biome.h"
#include "rules/land/tile.h"
#include "rules/land/weather.h"
#include "screens/map/world_map.h"
#include "services/storage/setting.h"
#include "ui/catalogue.h"
#include "ui/layers.h"

namespace vastel {

namespace {

constexpr int kQuarters = 2, kParts = 4;  // along the side of a tile
constexpr double kPart = WorldMap::kTile / kParts;

// Rounds up, so quarters count from 1 and a border belongs to the quarter before it: 3.2 gives
// ceil(6.4) = 7, while 3.0 gives 6.
int quarterOf(double position) { return static_cast<int>(std::ceil(position * kQuarters)); }
// Columns and rows count from 1 in a grid with perTile cells along a tile's side. With 4 cells,
// column 6 and row 5 lie in the second tile of the second row, so the result is Tile::kColumns +
// 2.
int tileOf(int column, int row, int perTile) {
  return (row - 1) / perTile * Tile::kColumns + (column - 1) / perTile + 1;
}

// How far ahead of the survivor the next quarters are made: enough for the farthest view to stay centred on
// him.
double lead(double screen, double scaleMin) {
  // Half the screen in tiles at the smallest scale. blockAround() adds one whole quarter, 0.5
  // tiles, on either side, so that much is taken off here and 0.02 is left as a margin. A half of
  // 0.8 gives a lead of 0.32.
  const double half = screen / 2 / scaleMin / WorldMap::kTile;
  return std::clamp(half - 0.5 + 0.02, 0.02, 0.5);
}

}  // namespace

Ground::Block Ground::blockAround(geometry2::Point survivor) const {
  const double x = lead(SW, map_.scaleMin), y = lead(SH, map_.scaleMin);
  constexpr int kColumns = Tile::kColumns * kQuarters, kRows = Tile::kRows * kQuarters;
  // Three quarters are wider than the farthest view, so at the edge of the world the third one lies inland.
  const auto from = [](int first, int last, int count) {
    return std::clamp(std::min(first, last - 2), 1, count - 2);
  };
  const auto to = [](int first, int last, int count) {
    return std::clamp(std::max(last, first + 2), 3, count);
  };
  // With a lead of 0.32, a survivor at 3.2 reaches from 2.88 to 3.52, that is quarters 6 to 8, and
  // one more on either side makes 5 to 9. They cover 2.0 to 4.5. At 0.3 with a lead of 0.02 the
  // range 0 to 2 is pushed inland to 1 to 3.
  const int left = quarterOf(survivor.x - x) - 1, right = quarterOf(survivor.x + x) + 1;
  const int top = quarterOf(survivor.y - y) - 1, bottom = quarterOf(survivor.y + y) + 1;
  return {from(left, right, kColumns), from(top, bottom, kRows), to(left, right, kColumns),
          to(top, bottom, kRows)};
}

// Quarters 5 to 9 start at 2.0 and are 2.5 tiles wide. The initial block, from 0 to -1, has no
// width or height, so the area is empty until updateTiles() has run.
engine::Rect Ground::area() const {
  constexpr double kSide = 1.0 / kQuarters;
  return {(block_.left - 1) * kSide, (block_.top - 1) * kSide, (block_.right - block_.left + 1) * kSide,
          (block_.bottom - block_.top + 1) * kSide};
}

void Ground::updateTiles(geometry2::Point survivor) {
  block_ = blockAround(survivor);
  middle_ = {quarterOf(survivor.x), quarterOf(survivor.y)};
  std::erase_if(quadObj, [this](const auto& entry) {
    const auto& [column, row] = entry.first;
    if (column >= block_.left && column <= block_.right && row >= block_.top && row <= block_.bottom)
      return false;
    entry.second.group->remove();
    return true;
  });
  // Repaints the quarters that stay. New ones are painted as they are made, so they needn't exist
  // yet.
  fill();
  if (!quadObj.contains(middle_)) make(middle_);  // nobody stands on nothing
  // A timer that is still running is kept: makeNext() reads the block and the middle afresh on
  // each call and so turns to the new surroundings by itself.
  if (!making_.isActive()) making_ = engine::every(0, [this] { makeNext(); });
}

// The nearest one first.
void Ground::makeNext() {
  // Searches the whole block each time, as the middle may have moved since the last call. Of
  // quarters equally far away the first in reading order wins. When none is missing the timer
  // stops until updateTiles() starts it again.
  std::optional<std::pair<int, int>> next;
  const auto way = [this](std::pair<int, int> place) {
    return std::hypot(place.first - middle_.first, place.second - middle_.second);
  };
  for (int row = block_.top; row <= block_.bottom; ++row)
    for (int column = block_.left; column <= block_.right; ++column)
      if (const std::pair place(column, row); !quadObj.contains(place) && (!next || way(place) < way(*next)))
        next = place;
  if (next)
    make(*next);
  else
    making_.cancel();
}

// What all parts have in common.
struct Ground::Look {
  engine::Ref<engine::Picture> tileset;
  std::string_view effect;
  double zoom, relief;
};

// All tilesets of a season at once, or a zoom would stand still while the next one is read.
void Ground::prepare(Key season) {
  const Value& steps = main::graphic->getConfigObj();
  // look() runs for each new part, so this test spares it the whole list. The first step's tileset
  // stands for the whole season.
  if (prepared_ == Key(steps[1][season])) return;
  prepared_ = steps[1][season];
  for (const Value& step : steps.items())
    if (const auto tileset = main::texture->getPreloadResource(step[season]))
      engine::uploadPicture(*tileset.picture);
}

Ground::Look Ground::look() {
  const bool isWinter = main::weather->checkWinter(),
             isLight = static_cast<bool>(main::graphic->getConfigValue("isLowFilter"));
  const Key season = isWinter ? Key("textureWinter") : Key("texture");
  prepare(season);
  // The zoom for the effect runs from 1 at a map zoom of 0.005 or less down to 0 at 0.24; a map
  // zoom of 0.1225 gives 0.5.
  return {main::texture->getPreloadResource(main::graphic->getConfigMap(map_.scale())[season]).picture,
          isLight ? "filter.custom.mapTileLight" : "filter.custom.mapTile",
          (0.24 - std::max(map_.getZoom(), 0.005)) / 0.235, isWinter ? 0.98 : 0.95};
}

void Ground::paint(const Part& part, const Look& look) {
  engine::Fill& fill = part.land->fill;
  fill.second = look.tileset;
  engine::Effect* effect = fill.effect();
  // An effect is replaced when the quality setting asks for another one; otherwise it is kept and
  // just gets new values.
  if (!effect || effect->info().id != look.effect) effect = fill.setEffect(look.effect);
  if (!effect) return;
  effect->set("x", part.column);
  effect->set("y", part.row);
  effect->set("zoom", look.zoom);
  effect->set("relief", look.relief);
}

bool Ground::isOutOfSeason() const { return !quadObj.empty() && isSnowy_ != main::weather->checkWinter(); }

void Ground::fill() {
  // Noted even when there is nothing to paint, because isOutOfSeason() compares the weather with
  // it once quarters exist.
  isSnowy_ = main::weather->checkWinter();
  if (quadObj.empty()) return;  // and no tileset is read that nobody may need
  const Look now = look();
  // Parts in plain biome colours have no effect and are left as they are.
  for (const auto& [place, quad] : quadObj)
    for (const Part& part : quad.parts)
      if (part.land->fill.effect()) paint(part, now);
}

// The group sits at the middle of its quarter, and its parts go left to right, then down. Quarter
// column 3 holds part columns 5 and 6. The group joins the map last, with its parts already in it.
void Ground::make(std::pair<int, int> place) {
  Quad& quad = quadObj[place];
  quad.group = engine::make<engine::Group>();
  quad.group->x = (place.first - 0.5) * 2 * kPart;
  quad.group->y = (place.second - 0.5) * 2 * kPart;
  for (int part = 0; part < 4; ++part)
    quad.parts[part] = makePart(*quad.group, 2 * place.first - 1 + part % 2, 2 * place.second - 1 + part / 2);
  map_.layer("tile")->insert(quad.group);
}

namespace {

// The bare biomes in plain colours, for those who draw the country.
engine::Ref<engine::Picture> biomePicture(int tileId, int column, int row) {
  constexpr int kSide = static_cast<int>(kPart);
  std::vector<uint8_t> pixels;
  pixels.reserve(4 * kSide * kSide);
  for (int y = 1; y <= kSide; ++y)
    for (int x = 1; x <= kSide; ++x) {
      // Positions count from 1 across the whole tile, so the second column of parts starts at
      // kSide + 1. Pixels are stored row by row, four bytes each.
      const int biome = main::biome->getIdForTileXY(tileId, (column - 1) * kSide + x, (row - 1) * kSide + y);
      const Value& colour = main::config->editor.get("mapBiomeColor", biome);
      for (int channel = 1; channel <= 4; ++channel)
        pixels.push_back(static_cast<uint8_t>(255 * colour[channel].number(1)));
    }
  engine::Sampling sampling;
  sampling.filter = engine::Filter::nearest;
  return engine::make<engine::Picture>(kSide, kSide, std::move(pixels), sampling);
}

// Light and shade of the land's relief.
void addRelief(engine::Group& quad, const engine::Display& land, int tileId, int column, int row) {
  const Key id("tile_mask_" + std::to_string(tileId));
  // The catalogue would keep it for good; this one goes with the last part that shows it.
  const auto picture = engine::loadPicture(main::imageSheet->get(id)["pathFile"].text());
  if (!picture) return engine::logOnce("ERROR: the relief " + id.text() + " cannot be read");
  engine::uploadPicture(*picture);
  const auto sheet = engine::make<engine::Sheet>(picture, kPart, kPart, kParts * kParts);
  // The frames of the sheet count row by row from 1: column 3 in row 2 is frame 3 + 4 * 1 = 7.
  auto relief = engine::make<engine::Image>(sheet, column + kParts * (row - 1));
  relief->setSize(kPart, kPart);
  relief->x = land.x;
  relief->y = land.y;
  relief->blend = engine::Blend::multiply;
  relief->alpha = 0.5;
  quad.insert(relief);
}

}  // namespace

Ground::Part Ground::makePart(engine::Group& quad, int column, int row) {
  const int tileId = tileOf(column, row, kParts);
  const int inColumn = (column - 1) % kParts + 1, inRow = (row - 1) % kParts + 1;
  Part part{engine::make<engine::Rectangle>(kPart, kPart), column, row};
  // Turns the place in the world into one within the quarter. In quarter column 3 the group stands
  // at 5 kPart, so part columns 5 and 6 come to lie at -0.5 and +0.5 kPart.
  part.land->x = (column - 0.5) * kPart - quad.x;
  part.land->y = (row - 0.5) * kPart - quad.y;
  quad.insert(part.land);
  if (TEST_BUILD && main::setting->get("mapPixel") == Value(1)) {
    part.land->fill.picture = biomePicture(tileId, inColumn, inRow);
    return part;
  }
  // The row comes before the column in the file name: tile 12, row 2, column 3 is "12_2x3.png".
  const std::string file = "image/tile_biome/" + std::to_string(tileId) + "_" + std::to_string(inRow) + "x" +
                           std::to_string(inColumn) + ".png";
  part.land->fill.picture = TextureCatalogue::newResourceObj({file}, true);
  if (part.land->fill.picture()) engine::uploadPicture(*part.land->fill.picture());
  paint(part, look());
  // Goes in after the land so that it darkens what lies beneath it. If its picture can't be read
  // the land is shown without relief.
  addRelief(quad, *part.land, tileId, inColumn, inRow);
  return part;
}

}  // namespace vastel
