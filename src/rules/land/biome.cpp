/*
 * Answers which biome lies under a cell of the world and finds random spots on wanted ground.
 * decode reads a tile's raster into its Ground; when that fails, it asks for the file to be
 * unpacked, and a later call can succeed. Before a tile is decoded, and after decodePos has let it
 * go, its cells answer the tile's usual biome. getBiomePos runs a Search, which marks the Land
 * that can be reached on foot, picks parts of tiles by the index that Ground::findParts left
 * behind, and then tests single cells.
 */
#include "rules/land/biome.h"

#include <charconv>
#include <cmath>

#include "base/constants.h"
#include "base/content.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "engine/files.h"
#include "engine/log.h"
#include "rules/land/tile.h"
#include "rules/land/weather.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "services/config/config.h"
#include "services/config/hard.h"

namespace vastel {

using geometry2::Point;

static const StartAction biomeMade("15%", "biome", [](StartPause) { main::biome.make(); });
static const StartAction biomeFilled("15%", "biome.initAll", [](StartPause) { main::biome->initAll(); });
static const StartAction unpacked("35%", "biome.loadFromZip", [](StartPause) { main::biome->loadFromZip(); });

namespace {

constexpr char kArchive[] = "lib/location/map_biome.zip";
constexpr int kSide = Biome::kSide, kCells = kSide * kSide;
constexpr int kPart = 32, kParts = kSide / kPart;  // a tile is searched in squares of 32 by 32 cells
constexpr double kTileKm = 512;
constexpr double kMargin = 0.001;  // kept from places when something is put on open ground
constexpr int kRasterBiomes = 10;  // towns are no part of the country

std::string fileOf(int tileId) { return "map_biome_v5_" + std::to_string(tileId) + ".jsn"; }

// Test builds and Windows read rasters that lie unpacked among the resources. Elsewhere they come
// from the caches folder, where loadFromZip also looks for them.
std::optional<std::string> readRaster(int tileId) {
  return TEST_BUILD || WINDOWS
             ? engine::readFile("lib/location/map_biome/" + fileOf(tileId), engine::Folder::resources)
             : engine::readFile(fileOf(tileId), engine::Folder::caches);
}

// A raster is a JSON list of whole numbers: a biome for one cell, or the length of a run + 10 and its biome.
// Cells that the list doesn't reach keep what `cells` holds. False when it is no such list.
bool decodeRaster(std::string_view text, std::vector<uint8_t>& cells) {
  const char *at = text.data(), *const end = at + text.size();
  const auto skip = [&](std::string_view passed) {
    while (at != end && passed.find(*at) != passed.npos) ++at;
  };
  skip(" \n\r\t[");
  // Holds a run length until its biome arrives. "[13, 2, 5]" sets run to 3, fills three cells with
  // biome 2, and then one cell with biome 5.
  int run = 0;
  for (size_t cell = 0; at != end && *at != ']'; skip(" \n\r\t,")) {
    int number = 0;
    const auto [next, error] = std::from_chars(at, end, number);
    if (error != std::errc() || number < 0) return false;
    at = next;
    if (!run && number > kRasterBiomes) {
      run = number - kRasterBiomes;
      continue;
    }
    if (number >= kRasterBiomes) return false;
    // Cut to the cells that are left, so a list that is too long cannot write past the end.
    const size_t length = std::min<size_t>(std::max(run, 1), cells.size() - cell);
    std::fill_n(cells.begin() + static_cast<ptrdiff_t>(cell), length, static_cast<uint8_t>(number));
    cell += length;
    run = 0;
  }
  // The list must be closed by its bracket, and a run length must have been followed by a biome.
  return at != end && !run;
}

// The cell of a tile's row or column that holds a position; a cell holds its far edge.
int cellAt(double position, int tile) {
  // Position 3.5 in tile column 4 gives (3.5 - 4 + 1) * 512 = 256. Position 3 belongs to tile
  // column 3 and gives 512. The clamp puts position 0 into cell 1.
  return std::clamp(static_cast<int>(std::ceil((position - tile + 1) * kSide)), 1, kSide);
}

// Tile ids count from 1, row by row, so kColumns + 1 is column 1 of row 2.
int columnOf(int tileId) { return (tileId - 1) % Tile::kColumns + 1; }
int rowOf(int tileId) { return (tileId - 1) / Tile::kColumns + 1; }

}  // namespace

// One tile's ground.
struct Biome::Ground {
  // The first cell of each biome in each part, or 0. It stays when the cells are let go, for searches.
  using Parts = std::array<std::array<int, kRasterBiomes>, kParts * kParts>;

  int usual = WATER;
  std::vector<uint8_t> cells;  // empty while it isn't held
  std::unique_ptr<Parts> parts;
  bool isUnpacking = false;

  // Cells are numbered from 1, the vector from 0. The caller must keep the number within 1 to
  // kCells.
  int at(int cell) const { return cells.empty() ? usual : cells[static_cast<size_t>(cell) - 1]; }

  void findParts() {
    if (parts) return;
    parts = std::make_unique<Parts>();
    // Goes from the last cell to the first, so that the lowest number of each biome is written
    // last and stays.
    for (int cell = kCells; cell > 0; --cell) {
      // Cell 16417 has column 32 and row 32, counted from 0, and so falls into part 1 * 16 + 1 =
      // 17.
      const int column = (cell - 1) % kSide, row = (cell - 1) / kSide;
      (*parts)[row / kPart * kParts + column / kPart][at(cell)] = cell;
    }
  }
};

Biome::Biome() : Registry("map_biome"), grounds_(Tile::kCount) {
  defaults = Value::record({{"terrain", 0}, {"radiation", 0}});
}
// Defined here because the vector of Ground can only be destroyed where Ground is a complete type.
Biome::~Biome() = default;

// The tiles must be filled before this runs, since each tile's defaultBiome becomes the usual
// biome of its ground.
void Biome::initAll() {
  const Value list = content("world/biome_list");
  for (int id = WASTELAND; id <= BIOME_CITY; ++id) {
    Value biome = list[id];
    if (!biome) continue;
    biome.set("id", id);
    if (biome["nameWinterId"]) biome.set("nameWinter", strings.get(biome["nameWinterId"].path()));
    init(biome);
  }
  for (int id = 1; id <= Tile::kCount; ++id)
    grounds_[id - 1].usual = main::tile->get(id)["defaultBiome"].whole(WATER);
}

// The range check for tile ids. It takes 0, which Tile::getIdForXY gives outside the world, and
// returns null for it.
const Biome::Ground* Biome::groundOf(int tileId) const {
  return tileId >= 1 && tileId <= Tile::kCount ? &grounds_[tileId - 1] : nullptr;
}

int Biome::getAccurateId(double x, double y) const {
  return main::location->getBiomeId(x, y, getIdForXY(x, y));
}

int Biome::getIdForXY(double x, double y) const {
  const int tile = Tile::getIdForXY(x, y);
  return tile ? getIdForTileXY(tile, cellAt(x, columnOf(tile)), cellAt(y, rowOf(tile))) : -1;
}

int Biome::getIdForTileXY(int tileId, int column, int row) const {
  // Column and row are not checked on their own: column 513 of row 1 would answer for column 1 of
  // row 2.
  return getIdForNum(tileId, column + (row - 1) * kSide);
}

int Biome::getIdForNum(int tileId, int cell) const {
  const Ground* ground = groundOf(tileId);
  return ground && cell >= 1 && cell <= kCells ? ground->at(cell) : -1;
}

bool Biome::isDecoded(int tileId) const {
  const Ground* ground = groundOf(tileId);
  return ground && !ground->cells.empty();
}

bool Biome::decode(int tileId) {
  if (!groundOf(tileId) || isDecoded(tileId)) return false;
  Ground& ground = grounds_[tileId - 1];
  const std::optional<std::string> raster = readRaster(tileId);
  // Starts out filled with the usual biome, which is what cells keep when the raster ends early.
  std::vector<uint8_t> cells(raster ? kCells : 0, static_cast<uint8_t>(ground.usual));
  if (!raster || !decodeRaster(*raster, cells)) {
    // A raster that is there but cannot be read is unpacked again too. `cells` is dropped, so the
    // ground never holds half a raster.
    fileFromZip(tileId);
    return false;
  }
  ground.cells = std::move(cells);
  // Must follow the move, because the index is built from the cells now held. It is built once and
  // outlives them.
  ground.findParts();
  return true;
}

void Biome::decodePos(const Value& position) {
  const Value& pos = position ? position : main::character->get("position");
  const int middle = Tile::getIdForXY(pos["x"].number(), pos["y"].number());
  for (int id = 1; id <= Tile::kCount; ++id) {
    // Rows and columns are compared apart, because the last tile of a row and the first of the
    // next have neighbouring ids. Outside the world `middle` is 0, no tile is near, and all are
    // let go.
    const bool isNear =
        middle && std::abs(columnOf(id) - columnOf(middle)) <= 1 && std::abs(rowOf(id) - rowOf(middle)) <= 1;
    if (isNear)
      decode(id);
    else
      grounds_[id - 1].cells = std::vector<uint8_t>();  // {} would keep its memory
  }
}

void Biome::verifyBiomeXY(double x, double y) {
  // An eighth of a tile, or 64 cells. The nine points around a position touch up to four tiles
  // when it is near a corner.
  constexpr double kSight = 0.125;
  for (const double right : {-kSight, 0.0, kSight})
    for (const double down : {-kSight, 0.0, kSight})
      if (x + right > 0 && y + down > 0) decode(Tile::getIdForXY(x + right, y + down));
}

bool Biome::fileFromZip(int tileId) {
  if (!groundOf(tileId) || grounds_[tileId - 1].isUnpacking) return false;
  grounds_[tileId - 1].isUnpacking = true;
  // What cannot be unpacked now cannot a moment later: it keeps the mark.
  engine::extractZip(kArchive, {fileOf(tileId)}, [tileId](bool isDone) {
    // Goes through main::biome again, since the object may be gone by the time the unpacking ends.
    if (main::biome) main::biome->grounds_[tileId - 1].isUnpacking = !isDone;
  });
  return true;
}

void Biome::loadFromZip() {
  std::vector<std::string> missing;
  for (int id = 1; id <= Tile::kCount; ++id)
    if (!engine::fileExists(fileOf(id), engine::Folder::caches)) missing.push_back(fileOf(id));
  // One call for all missing files, and its outcome is ignored: decode finds out for itself
  // whether a raster can be read.
  if (!missing.empty()) engine::extractZip(kArchive, missing, [](bool) {});
}

// The land on which a point lies, as far as one walks on it without going much further away than a distance.
class Biome::Land {
 public:
  // The window is a square of cells around the middle, wider than the reach so that detours fit
  // in. A reach of 50 km gives 50 * 1.5 + 32 = 107 cells to each side, thus 215 by 215.
  Land(const Biome& biome, Point middle, double reach)
      : reach_(static_cast<int>(reach * kSide * kDetour) + kPart) {
    const int column = cellOf(middle.x), row = cellOf(middle.y), side = 2 * reach_ + 1;
    left_ = column - reach_, top_ = row - reach_;
    isLand_.resize(static_cast<size_t>(side) * static_cast<size_t>(side));
    // Cells are counted here across the whole world from 1: x = 513 is cell 1 of tile column 2.
    // Outside the world there is no ground.
    const auto isGround = [&](int x, int y) {
      return x > 0 && y > 0 && x <= Tile::kColumns * kSide && y <= Tile::kRows * kSide &&
             biome.getIdForTileXY((y - 1) / kSide * Tile::kColumns + (x - 1) / kSide + 1, (x - 1) % kSide + 1,
                                  (y - 1) % kSide + 1) != WATER;
    };
    // A flood fill with its own stack, since recursion could go as deep as there are cells in the
    // window. Land that touches only at a corner is not joined.
    std::vector<std::pair<int, int>> open{{column, row}};
    while (!open.empty()) {
      const auto [x, y] = open.back();
      open.pop_back();
      // isInside must come first, because at() is valid only within the window. A cell can be on
      // the stack several times; the mark stops the repeats.
      if (!isInside(x, y) || isLand_[at(x, y)] || !isGround(x, y)) continue;
      isLand_[at(x, y)] = true;
      for (const auto& [right, down] : {std::pair(1, 0), {-1, 0}, {0, 1}, {0, -1}})
        open.emplace_back(x + right, y + down);
    }
  }
  // Everything belongs to the land of somebody who is at sea.
  bool holds(double x, double y) const {
    // The middle cell is left unmarked only when it is no ground, so this is the test for being at
    // sea.
    return !isLand_[at(left_ + reach_, top_ + reach_)] ||
           (isInside(cellOf(x), cellOf(y)) && isLand_[at(cellOf(x), cellOf(y))]);
  }

 private:
  static constexpr double kDetour = 1.5;
  static int cellOf(double position) { return static_cast<int>(std::ceil(position * kSide)); }
  bool isInside(int x, int y) const {
    return x >= left_ && y >= top_ && x - left_ <= 2 * reach_ && y - top_ <= 2 * reach_;
  }
  size_t at(int x, int y) const {
    return static_cast<size_t>(y - top_) * static_cast<size_t>(2 * reach_ + 1) +
           static_cast<size_t>(x - left_);
  }

  int reach_, left_ = 0, top_ = 0;
  std::vector<bool> isLand_;
};

// Looks through parts of tiles for cells of some biomes. Those across the water serve only when there are no
// others.
class Biome::Search {
 public:
  Search(const Biome& biome, const BiomeSearch& wanted)
      : biome_(biome),
        from_(wanted.pos),
        least_(wanted.range[0] / kTileKm),
        most_(wanted.range[1] / kTileKm),
        land_(biome, wanted.pos, most_) {
    for (int id = 0; id < kRasterBiomes; ++id)
      isNeeded_[id] = wanted.needBiome.empty() || std::ranges::count(wanted.needBiome, id) > 0;
  }

  std::optional<BiomePoint> run() {
    findParts();
    // Parts come in random order because the walk stops once enough is found; a fixed order would
    // favour the first tiles.
    for (const int number : random2(static_cast<int>(parts_.size())))
      if (!visit(parts_[number - 1])) break;
    const std::vector<BiomePoint>& found = !inRing_.empty() ? inRing_ : !spare_.empty() ? spare_ : overseas_;
    if (found.empty()) return {};
    return chance::rules.pick(found);
  }

 private:
  static constexpr double kNearPart = 0.0625;  // a ring may lie wholly inside the part around the point
  static constexpr size_t kEnough = 20;
  struct Part {
    int tileId, column, row;  // of its first cell
    int firstRow;             // with a needed biome
  };

  void findParts() {
    // The tiles that the outer ring can touch: position 2.05 with a reach of 0.098 runs from
    // ceil(1.952) = 2 to ceil(2.148) = 3.
    const auto first = [&](double position) { return static_cast<int>(std::ceil(position - most_)); };
    const auto last = [&](double position) { return static_cast<int>(std::ceil(position + most_)); };
    for (int row = std::max(first(from_.y), 1); row <= std::min(last(from_.y), Tile::kRows); ++row)
      for (int column = std::max(first(from_.x), 1); column <= std::min(last(from_.x), Tile::kColumns);
           ++column)
        findPartsOf((row - 1) * Tile::kColumns + column);
  }

  void findPartsOf(int tileId) {
    const Ground& ground = biome_.grounds_[tileId - 1];
    // A tile that was never decoded has no index and is left out of the search.
    if (!ground.parts) return;
    for (int part = 0; part < kParts * kParts; ++part) {
      const int column = part % kParts, row = part / kParts;
      const double away =
          distance(columnOf(tileId) - 1 + (column + 0.5) / kParts, rowOf(tileId) - 1 + (row + 0.5) / kParts);
      // Measured to the middle of the part, so single cells of a chosen part can still lie outside
      // the ring. check() measures each one again.
      if (away > kNearPart && !isInRing(away)) continue;
      int firstCell = 0;
      for (int id = 0; id < kRasterBiomes; ++id) {
        const int cell = (*ground.parts)[part][id];
        if (isNeeded_[id] && cell && (!firstCell || cell < firstCell)) firstCell = cell;
      }
      if (firstCell)
        parts_.push_back({tileId, column * kPart + 1, row * kPart + 1, (firstCell - 1) / kSide + 1});
    }
  }

  // Every second cell, from a corner drawn at random; false when enough was found.
  bool visit(const Part& part) {
    // Gives start, step and end. Columns 1 to 32 are walked as 1, 3 to 31 or as 32, 30 to 2, so
    // both odd and even cells can come up.
    const auto walk = [](int first, int last) {
      return chance::rules.chance(0.5) ? std::array{first, 2, last} : std::array{last, -2, first};
    };
    const auto [fromColumn, right, toColumn] = walk(part.column, part.column + kPart - 1);
    const auto [fromRow, down, toRow] = walk(part.firstRow, part.row + kPart - 1);
    for (int column = fromColumn; right > 0 ? column <= toColumn : column >= toColumn; column += right)
      for (int row = fromRow; down > 0 ? row <= toRow : row >= toRow; row += down)
        if (!check(part.tileId, column, row)) return false;
    return true;
  }

  bool check(int tileId, int column, int row) {
    const int cell = column + (row - 1) * kSide, id = biome_.getIdForNum(tileId, cell);
    if (!isNeeded_[id]) return true;
    // The far edge of the cell, which cellAt turns back into the same cell: column 256 of tile
    // column 4 lies at 3.5.
    const double x = columnOf(tileId) - 1 + column / double{kSide},
                 y = rowOf(tileId) - 1 + row / double{kSide};
    if (!main::location->checkFree(x, y, kMargin)) return true;
    const double away = distance(x, y);
    (!land_.holds(x, y) ? overseas_
     : isInRing(away)   ? inRing_
                        : spare_)
        .push_back({tileId, id, cell, x, y, away});
    // Only cells in the ring count towards stopping; spare and overseas ones never end the search.
    return inRing_.size() < kEnough;
  }

  bool isInRing(double away) const { return away >= least_ && away <= most_; }
  double distance(double x, double y) const { return geometry2::getDistance(from_.x, from_.y, x, y); }

  const Biome& biome_;
  const Point from_;
  // Members are initialized in the order of declaration, and land_ is built with most_, so it must
  // stay below it.
  const double least_, most_;
  const Land land_;
  std::array<bool, kRasterBiomes> isNeeded_{};
  std::vector<Part> parts_;
  std::vector<BiomePoint> inRing_, spare_, overseas_;
};

std::optional<BiomePoint> Biome::getBiomePos(const BiomeSearch& search) const {
  return Search(*this, search).run();
}

BiomePoint Biome::getRandomBiomePos(const BiomeSearch& search) const {
  constexpr int kTries = 100;
  constexpr double kEdge = 0.01;
  Point point;
  for (int i = 0; i < kTries; ++i) {
    const Point offset = geometry2::getCircleRandomXY(search.range[0], search.range[1]);
    point.x = math2::limit(search.pos.x + offset.x / kTileKm, kEdge, Tile::kColumns - kEdge);
    point.y = math2::limit(search.pos.y + offset.y / kTileKm, kEdge, Tile::kRows - kEdge);
    if (main::location->checkFree(point.x, point.y, kMargin)) break;
  }
  // After 100 tries the last point is returned even if it isn't free. The distance is measured
  // anew, because the limit at the world's edge may have moved the point.
  return {.tileId = Tile::getIdForXY(point.x, point.y),
          .x = point.x,
          .y = point.y,
          .distance = geometry2::getDistance(search.pos.x, search.pos.y, point.x, point.y)};
}

double Biome::getRadiation(const Value& biome, int zoneLevel) const {
  return biome["isRadiation"] ? main::hard->getValue("biomeZoneRadiation")[zoneLevel].number() : 0;
}

std::string Biome::getName(const Value& biome) const {
  // The weather may not exist yet; until then the plain name is used.
  const bool isWinter = biome["nameWinter"] && main::weather && main::weather->checkWinter();
  return biome[isWinter ? Key("nameWinter") : Key("name")].str();
}

std::string Biome::getTagName(Key tag) const {
  for (int id = WASTELAND; id <= BIOME_CITY; ++id)
    if (table[id]["tagTable"][tag]) return table[id]["name"].str();
  return tag.text();
}

void Biome::setBiome(double x, double y) const {
  const int tile = Tile::getIdForXY(x, y);
  engine::log("Tile " + std::to_string(tile) + ", column " + std::to_string(cellAt(x, columnOf(tile))) +
              ", row " + std::to_string(cellAt(y, rowOf(tile))));
}

}  // namespace vastel
