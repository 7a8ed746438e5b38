/*
 * Builds the map of a country: a ground for each corner of its one-kilometre cells, and the roads
 * and streams through the cells. A coarse grid of climate is read from pictures of the Earth,
 * corners take their ground from it and from the shores, and later steps rework those corners in
 * place. Lines are then traced into bits for the sides of cells, and at last corners give way
 * until no cell has to show too much. Noise with fixed seeds drives the irregularities. Work is
 * shared out by rows, so a parallel step must write only what belongs to its own rows.
 */
#include "country.h"

#include <algorithm>
#include <bit>
#include <cmath>

#include "../pictures/noise.h"
#include "../pictures/raster.h"
#include "parallel.h"
#include "roads.h"

namespace world {
namespace {

using pictures::clamp01;
using pictures::mix;
using pictures::Noise;
using pictures::step;

// Noise in layers, each turned against the one before, so that no layer shows its grid.
float turned(const Noise& noise, float x, float y, int layers) {
  // Each layer turns the place by about 37 degrees, doubles the frequency and halves the weight.
  // Three layers weigh 1, 0.5 and 0.25, and dividing by 1.75 keeps the sum within the range of a
  // single layer. At least one layer is needed, or this divides 0 by 0.
  float sum = 0, weight = 1, all = 0;
  for (int i = 0; i < layers; ++i) {
    const float east = x * 0.7986f - y * 0.6018f, south = x * 0.6018f + y * 0.7986f;
    sum += noise.at(east + 31 * i, south) * weight;
    all += weight;
    weight *= 0.5f;
    x = east * 2, y = south * 2;
  }
  return sum / all;
}

// Layers whose slopes never follow the grid of the map: what is read by it gets no straight edges.
float ragged(const Noise& noise, float x, float y, int layers) {
  return turned(noise, x * 0.9681f + y * 0.2504f, y * 0.9681f - x * 0.2504f, layers);
}

bool isWood(Ground ground) {
  return ground == Ground::conifer || ground == Ground::mixed || ground == Ground::redForest;
}

// How many strokes it takes to draw a line through these sides of a cell.
int strokes(uint8_t sides) { return (std::popcount(sides) + 1) / 2; }

}  // namespace

Country::Country(const Shores& shores, const EarthPicture& heights, const EarthPicture& colours,
                 std::vector<Site> towns, const std::vector<double>& zones)
    : towns_(std::move(towns)),
      climate_(size_t(kAcross) * kDown),
      corners_(size_t(kWidth + 1) * (kHeight + 1)),
      lines_(size_t(kWidth) * kHeight) {
  // The order matters. Growing needs the climate; towns are cleared before borders are frayed, so
  // field edges fray too; streams and roads read the finished corners, to stop in water and to
  // weigh the way. Tidying comes last because it counts the lines in a cell.
  readClimate(heights, colours, zones);
  growAll(shores);
  clearTowns();
  fray();
  shoreUp();
  layStreams(shores.rivers(projection_));
  layRoads();
  tidyCells();
}

void Country::readClimate(const EarthPicture& heights, const EarthPicture& colours,
                          const std::vector<double>& zones) {
  const Noise drift{41}, woods{11}, marsh{13}, cliffs{14}, glow{15}, kinds{16}, aslant{12};
  // A row writes only its own part of climate_, so rows need no lock.
  parallel(kDown, [&](int row) {
    for (int column = 0; column < kAcross; ++column) {
      const float x = static_cast<float>(column * kStep), y = static_cast<float>(row * kStep);
      const Place place = projection_.toEarth({x, y});
      // The colours of the satellite are coarser than the map: read them a little aside, so that no blur
      // shows.
      const float east = x + 14 * turned(drift, x / 40, y / 40, 3),
                  south = y + 14 * turned(drift, x / 40 + 70, y / 40, 3);
      // The packed picture has square blocks of one hue: the mean of what lies around hides their edges.
      float red = 0, green = 0, blue = 0;
      for (const auto& [dx, dy] :
           {std::pair{0, 0}, {18, 5}, {-18, -5}, {-5, 18}, {5, -18}, {10, 12}, {-10, -12}}) {
        const Place aside = projection_.toEarth({east + dx, south + dy});
        red += colours.at(aside, 0) / 7, green += colours.at(aside, 1) / 7, blue += colours.at(aside, 2) / 7;
      }
      const float light = (red + green + blue) / 3, verdure = green - red;
      Climate& here = climate_[size_t(row) * kAcross + column];
      here.height = heights.at(place) * 20;
      float steep = 0;
      // Height is read at the true place, while colours come from the place moved aside; the east
      // and south of this loop hide the outer ones. rugged is the mean difference to six points 8
      // to 9 km away.
      for (const auto& [east, south] : {std::pair{9, 0}, {0, 9}, {-9, 0}, {0, -9}, {6, 6}, {-6, -6}})
        steep += std::fabs(heights.at(projection_.toEarth({x + east, y + south})) * 20 - here.height);
      here.rugged = steep / 6;
      // Both factors must hold: dark land without green, such as bare rock, is no forest.
      here.forest = step(0.45f, 0.2f, light) * step(-0.05f, 0.05f, verdure);
      here.dry = step(0.4f, 0.6f, light);
      here.snow = step(0.5f, 0.68f, blue);
      const float north = static_cast<float>(place.latitude);
      // Either the far north alone makes it cold, or a milder latitude where little is green and
      // the land is not dry.
      here.cold = clamp01(step(66.2f, 69.5f, north) +
                          step(56, 64, north) * step(0.02f, -0.05f, verdure) * (1 - here.dry));
      here.wet = step(0.6f, 0.15f, here.rugged) *
                 (0.25f + 0.75f * step(0.32f, 0.22f, light) * step(0.05f, 0, verdure));
      // Zones belong to whole tiles; the land changes between their middles.
      const float zoneX = std::clamp(x / kTile - 0.5f, 0.f, kColumns - 1.001f),
                  zoneY = std::clamp(y / kTile - 0.5f, 0.f, kRows - 1.001f);
      // The clamp above keeps left + 1 and top + 1 inside the table. Zones sit in the middles of
      // tiles: x at 1.75 tiles gives 1.25, so tile 1 counts three quarters and tile 2 one quarter.
      const int left = static_cast<int>(zoneX), top = static_cast<int>(zoneY);
      const auto zoneAt = [&](int c, int r) { return static_cast<float>(zones[r * kColumns + c]); };
      const float upper = mix(zoneAt(left, top), zoneAt(left + 1, top), zoneX - left);
      const float lower = mix(zoneAt(left, top + 1), zoneAt(left + 1, top + 1), zoneX - left);
      const float zone = mix(upper, lower, zoneY - top);
      // Above 0 means hot. At zone 10 the noise has to pass 0.52 - 0.31 = 0.21; at zone 0.5 the
      // extra 1 raises that to about 1.5, which keeps quiet zones out.
      here.hot = turned(glow, x / 95, y / 95, 4) - 0.52f + zone * 0.031f - (zone < 0.8f ? 1 : 0);
      here.woods = turned(woods, x / 42, y / 42, 3) * 0.85f + turned(woods, x / 210 + 7, y / 210, 2) * 0.45f;
      here.marsh = turned(marsh, x / 26, y / 26, 3);
      here.leaves = turned(kinds, x / 55, y / 55, 3) + 0.28f * step(60, 53, north) - 0.08f;
      here.ridge = cliffs.ridges(x / 20, y / 20, 2);
      // How far, in kilometres, grow moves aside before it reads the climate.
      here.east = 15 * ragged(aslant, x / 17, y / 17, 2);
      here.south = 15 * ragged(aslant, x / 17 + 60, y / 17, 2);
    }
  });
}

Country::Climate Country::climate(float x, float y) const {
  x /= kStep, y /= kStep;
  // Stops one short of the last column and row, because the neighbours to the right and below are
  // read as well.
  const int left = std::clamp(static_cast<int>(x), 0, kAcross - 2),
            top = std::clamp(static_cast<int>(y), 0, kDown - 2);
  const float across = x - left, down = y - top;
  const float* a = &climate_[size_t(top) * kAcross + left].height;
  // Climate is walked as a plain row of floats: b is the same cell one row down, and i + kFields
  // is the same field one cell to the right. That needs height to be the first field and all
  // others to be floats too.
  const float* b = a + size_t(kAcross) * sizeof(Climate) / sizeof(float);
  constexpr int kFields = sizeof(Climate) / sizeof(float);
  Climate result;
  float* to = &result.height;
  // With across 0.25 and down 0.5 the upper two cells weigh 0.375 and 0.125, and so do the lower
  // two.
  for (int i = 0; i < kFields; ++i)
    to[i] = mix(mix(a[i], a[i + kFields], across), mix(b[i], b[i + kFields], across), down);
  return result;
}

float Country::height(int x, int y) const {
  static const Noise hills{77}, ranges{78};
  const float fx = static_cast<float>(x), fy = static_cast<float>(y);
  const Climate here = climate(fx, fy);
  // Water lies a little lower and gets no hills, so its surface stays smooth.
  if (corner(x, y) == Ground::water) return here.height - 0.2f;
  // The cap on rugged limits steep to 4. With rugged 1 a ridge value of 0.8 adds 0.25 * 1.6 = 0.4,
  // and values below 0.55 cut valleys. Nearly flat land gets only the small hills.
  const float small = hills.clouds(fx / 9, fy / 9, 3) * 0.25f, steep = std::min(here.rugged, 2.5f) * 1.6f;
  return here.height + small + (steep > 0.2f ? (ranges.ridges(fx / 16, fy / 16, 4) - 0.55f) * steep : 0);
}

// Picks the ground of one corner by climate; noise spreads it in patches of five to forty kilometres.
Ground Country::grow(int x, int y) const {
  static const Noise fine{19};
  const float fx = static_cast<float>(x), fy = static_cast<float>(y);
  const float grain = ragged(fine, fx / 5, fy / 5, 2);
  // The climate is looked up twice: near tells how far to move aside, here is what lies there. As
  // all fields come from the same moved place, they still fit each other.
  const Climate near = climate(fx, fy),
                here = climate(fx + near.east + 7 * ragged(fine, fx / 3.3f + 40, fy / 3.3f, 2),
                               fy + near.south + 7 * ragged(fine, fx / 3.3f + 80, fy / 3.3f, 2));

  // The first test that holds decides, so peaks and rock come before marsh, marsh before wood, and
  // wood before open land.
  if (here.snow + grain * 0.2f + (here.ridge - 0.5f) * 0.8f > 0.72f) return Ground::peak;
  if (here.rugged * 0.52f + here.ridge * 0.7f + grain * 0.2f > 1.02f) return Ground::rock;

  const bool isHot = here.hot + grain * 0.06f > 0;
  // Wet land needs little noise to become marsh: the threshold falls from 0.44 at wet 0 to 0.06 at
  // wet 1.
  if (here.marsh + grain * 0.15f > 0.44f - here.wet * 0.38f && here.dry < 0.4f)
    return isHot ? Ground::deadMarsh : Ground::swamp;
  const float share = clamp01(here.forest - here.cold * 0.75f) - here.dry * 0.35f;
  // Low values of woods mean trees. With a share of 1 anything below 0.17 is wooded; with 0 the
  // limit is -0.25, which still leaves a few groves. Dryness is taken off after the clamp and can
  // push it lower yet.
  if (here.woods + grain * 0.16f < share * 0.42f - 0.25f) {
    if (isHot) return Ground::redForest;
    return here.leaves + grain * 0.3f - here.cold * 0.4f > 0.08f ? Ground::mixed : Ground::conifer;
  }
  if (isHot) return Ground::scorched;
  if (here.cold + grain * 0.3f > 0.55f) return Ground::tundra;
  if (here.dry + grain * 0.3f > 0.45f) return Ground::steppe;
  return Ground::grass;
}

void Country::growAll(const Shores& shores) {
  parallel(kHeight + 1, [&](int y) {
    for (int x = 0; x <= kWidth; ++x) {
      const Place place = projection_.toEarth({static_cast<double>(x), static_cast<double>(y)});
      // Only the shores decide on water; grow never answers it.
      land(x, y) = shores.isWater(place) ? Ground::water : grow(x, y);
    }
  });
}

// Where a border still runs straight, some corners go over to their neighbour's ground.
void Country::fray() {
  // Decisions are made on a copy, so they do not depend on which row is done first, and a changed
  // corner does not set off the next one.
  const std::vector<Ground> before = corners_;
  const auto was = [&](int x, int y) {
    return before[size_t(std::clamp(y, 0, kHeight)) * (kWidth + 1) + std::clamp(x, 0, kWidth)];
  };
  parallel(kHeight + 1, [&](int y) {
    for (int x = 0; x <= kWidth; ++x) {
      const Ground own = was(x, y);
      if (own == Ground::water) continue;
      for (const auto& [east, south] : {std::pair{1, 0}, {-1, 0}, {0, 1}, {0, -1}}) {
        const Ground beside = was(x + east, y + south);
        // Looks along the border, across the direction of the neighbour: for a neighbour to the
        // east it steps north and south and asks whether the same two grounds still face each
        // other.
        const auto goesOn = [&](int away) {
          return was(x + away * south, y + away * east) == own &&
                 was(x + away * south + east, y + away * east + south) == beside;
        };
        // The border must run straight for four corners at least, and shores are left alone.
        if (beside == own || beside == Ground::water || !goesOn(1) || !goesOn(-1) ||
            !(goesOn(2) || goesOn(-2)))
          continue;
        if (pictures::grain(x, y, 54) > 0.4f) land(x, y) = beside;
        break;
      }
    }
  });
}

// In places the land beside water is sand or shingle.
void Country::shoreUp() {
  static const Noise beaches{31};
  // Bytes rather than vector<bool>, whose packed bits would let two rows write to the same word.
  // The corners stay untouched until the rows are done, as neighbours are still reading them.
  std::vector<uint8_t> isBeach(corners_.size());
  parallel(kHeight + 1, [&](int y) {
    for (int x = 0; x <= kWidth; ++x) {
      if (corner(x, y) == Ground::water ||
          turned(beaches, static_cast<float>(x) / 16, static_cast<float>(y) / 16, 3) < 0.06f)
        continue;
      for (const auto& [east, south] : {std::pair{1, 0}, {-1, 0}, {0, 1}, {0, -1}})
        isBeach[size_t(y) * (kWidth + 1) + x] |=
            corner(std::clamp(x + east, 0, kWidth), std::clamp(y + south, 0, kHeight)) == Ground::water;
    }
  });
  for (size_t i = 0; i < corners_.size(); ++i)
    if (isBeach[i]) corners_[i] = Ground::sand;
}

// Around a town the wood is cut, fields are ploughed, and nobody stands in water.
void Country::clearTowns() {
  static const Noise edge{21}, farms{22};
  for (const Site& town : towns_) {
    const double reach = town.radius * 2 + 9;
    for (int y = std::max(0, static_cast<int>(town.at.y - reach));
         y <= std::min<int>(kHeight, town.at.y + reach); ++y)
      for (int x = std::max(0, static_cast<int>(town.at.x - reach));
           x <= std::min<int>(kWidth, town.at.x + reach); ++x) {
        const float fx = static_cast<float>(x), fy = static_cast<float>(y);
        const double away = std::hypot(x - town.at.x, y - town.at.y);
        Ground& ground = land(x, y);
        // In the town itself only what cannot be built on turns to grass; rock or sand stay as
        // they are.
        if (away < town.radius + 1.2) {
          if (ground == Ground::water || isWood(ground) || ground == Ground::swamp || ground == Ground::peak)
            ground = Ground::grass;
          continue;
        }
        const double rim = town.radius + 3 + 6 * turned(edge, fx / 7, fy / 7, 2);
        const bool isFarmed = turned(farms, fx / 5, fy / 5, 2) > 0.1f && climate(fx, fy).cold < 0.5f;
        // Felling comes before ploughing, so cleared wood can become a field at once. For a radius
        // of 2 and noise at 0, wood is cut up to 5 km away and fields reach to 8.
        if (away < rim && isWood(ground)) ground = Ground::grass;
        if (away < rim + 3 && isFarmed && (ground == Ground::grass || ground == Ground::steppe))
          ground = Ground::field;
      }
  }
}

int Country::biome(int x, int y) const {
  if (road(x, y)) return kRoadBiome;
  const Ground around[] = {corner(x, y), corner(x + 1, y), corner(x, y + 1), corner(x + 1, y + 1)};
  const auto wet = std::count(std::begin(around), std::end(around), Ground::water);
  // One or two water corners make a coast, three or four make water.
  if (wet) return wet > 2 ? kWaterBiome : kCoastBiome;
  // What most corners say; the first of them when they disagree.
  int best = 0, most = 0;
  for (const Ground ground : around) {
    const int biome = kBiomeOf[static_cast<int>(ground)];
    // Counts biomes, not grounds: two different grounds of the same biome stand together against a
    // third.
    const int count = static_cast<int>(std::count_if(std::begin(around), std::end(around), [&](Ground other) {
      return kBiomeOf[static_cast<int>(other)] == biome;
    }));
    if (count > most) most = count, best = biome;
  }
  return best;
}

void Country::mark(const std::vector<Km>& points, int shift, bool stopsAtWater) {
  std::vector<std::pair<int, int>> cells;
  const auto visit = [&](int x, int y) {
    if (!cells.empty() && cells.back() == std::pair{x, y}) return;
    // A path that comes back to itself is cut short there.
    const size_t last = cells.size() > 14 ? cells.size() - 14 : 0;
    for (size_t i = cells.size(); i-- > last;)
      if (cells[i] == std::pair{x, y}) return cells.resize(i + 1);
    cells.emplace_back(x, y);
  };
  for (size_t i = 0; i + 1 < points.size(); ++i) {
    const Km from = points[i], to = points[i + 1];
    // About six samples a kilometre, so two in a row never lie more than one cell apart in either
    // direction.
    const int steps = std::max(1, static_cast<int>(std::hypot(to.x - from.x, to.y - from.y) * 6));
    for (int s = 0; s <= steps; ++s) {
      const int x = static_cast<int>(std::floor(from.x + (to.x - from.x) * s / steps));
      const int y = static_cast<int>(std::floor(from.y + (to.y - from.y) * s / steps));
      // A diagonal step gets a cell in between, as lines leave a cell only through its sides: from
      // 3, 3 to 4, 4 the path goes by 4, 3.
      if (!cells.empty() && cells.back().first != x && cells.back().second != y)
        visit(x, cells.back().second);
      visit(x, y);
    }
  }
  const auto isInside = [](std::pair<int, int> cell) {
    return cell.first >= 0 && cell.second >= 0 && cell.first < kWidth && cell.second < kHeight;
  };
  const auto isWater = [&](std::pair<int, int> cell) {
    const auto [x, y] = cell;
    return corner(x, y) == Ground::water && corner(x + 1, y) == Ground::water &&
           corner(x, y + 1) == Ground::water && corner(x + 1, y + 1) == Ground::water;
  };
  for (size_t i = 0; i + 1 < cells.size(); ++i) {
    const auto [x, y] = cells[i];
    const auto [nx, ny] = cells[i + 1];
    if (!isInside(cells[i]) || !isInside(cells[i + 1])) continue;
    // Both cells must be all water, so a river still runs into the first cell of a lake or sea.
    // Cells outside the map have been skipped before, since isWater reads their corners.
    if (stopsAtWater && isWater(cells[i]) && isWater(cells[i + 1])) continue;
    const uint8_t out = nx > x ? kEast : nx < x ? kWest : ny > y ? kSouth : kNorth;
    const uint8_t in = nx > x ? kWest : nx < x ? kEast : ny > y ? kNorth : kSouth;
    // A border is marked from both sides: a step east sets kEast here and kWest in the next cell.
    // Setting bits with or lets lines join, and the shift keeps streams four bits above roads.
    lines_[size_t(y) * kWidth + x] |= out << shift;
    lines_[size_t(ny) * kWidth + nx] |= in << shift;
  }
}

// The shores know rivers by a point every ten kilometres or so: between them they wind. The bends depend on
// the place alone, so rivers still meet.
void Country::layStreams(const std::vector<Line>& rivers) {
  static const Noise bends{53};
  for (const Line& river : rivers) {
    if (river.rank > 5) continue;
    std::vector<Km> winding;
    for (size_t i = 0; i + 1 < river.points.size(); ++i) {
      const Km from = river.points[i], to = river.points[i + 1];
      // One point a kilometre, which is fine enough for bends some 6 km wide. Points shared by two
      // stretches come twice, and mark drops the repeated cell.
      const int steps = std::max(1, static_cast<int>(std::hypot(to.x - from.x, to.y - from.y)));
      for (int step = 0; step <= steps; ++step) {
        const double share = static_cast<double>(step) / steps;
        const Km at{from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share};
        const float x = static_cast<float>(at.x) / 6, y = static_cast<float>(at.y) / 6;
        winding.push_back({at.x + 5 * ragged(bends, x, y, 2), at.y + 5 * ragged(bends, x + 50, y, 2)});
      }
    }
    mark(winding, 4, true);
  }
}

void Country::layRoads() {
  const auto cost = [&](int x, int y) {
    const Ground ground = corner(std::clamp(x, 0, kWidth), std::clamp(y, 0, kHeight));
    // In the order of Ground. A ground added there without a cost here would count as 0 and draw
    // roads to it.
    constexpr float kCosts[kGrounds] = {1, 1, 1.1f, 1, 1.4f, 1.3f, 2.6f, 3, 6, 1.2f, 45, 1.2f, 3, 1.5f};
    return kCosts[static_cast<int>(ground)];
  };
  for (const std::vector<Km>& road : findRoads(towns_, cost)) mark(road, 0, false);
}

namespace {

// Lets the rarest grounds of a cell's corners give way until so many kinds are left, two that cross counting
// thrice. Where neighbours keep undoing each other's work, all the land of a cell becomes one.
void simplify(const std::array<Ground*, 4>& corners, int allowed, bool isFirm) {
  if (*corners[0] == *corners[1] && *corners[0] == *corners[2] && *corners[0] == *corners[3]) return;
  const auto count = [&](Ground ground) {
    return std::count_if(corners.begin(), corners.end(),
                         [&](const Ground* other) { return *other == ground; });
  };
  // Three rounds suffice to bring four kinds down to one.
  for (int tries = 0; tries < 3; ++tries) {
    Ground most = *corners[0];
    for (const Ground* ground : corners)
      if (count(*ground) > count(most)) most = *ground;
    // Water gives way last, or the shore would move.
    const auto rank = [&](Ground ground) { return count(ground) + 4 * (ground == Ground::water); };
    // least equal to most means that none has been found yet. A single water corner ranks 5, above
    // any land that could stand beside it.
    Ground least = most;
    int kinds = 0;
    for (int i = 0; i < 4; ++i) {
      const Ground here = *corners[i];
      kinds += std::none_of(corners.begin(), corners.begin() + i,
                            [&](const Ground* before) { return *before == here; });
      if (here != most && (least == most || rank(here) < rank(least))) least = here;
    }
    // Corners come as upper left, upper right, lower left, lower right, so this finds two kinds
    // lying on the diagonals. Grass, wood, wood, grass counts as 3.
    const bool isCrossed = kinds == 2 && *corners[0] == *corners[3] && *corners[1] == *corners[2];
    if (kinds + isCrossed <= allowed) return;
    if (isFirm) {
      // Water keeps its corners here as well. If it is the most common, the rarest land takes over
      // the rest of the land instead.
      if (most == Ground::water) most = least;
      for (Ground* ground : corners)
        if (*ground != Ground::water) *ground = most;
      return;
    }
    // When crossed, only one corner gives way: grass, wood, wood, grass becomes three of grass and
    // one of wood, so the second kind survives if two are allowed.
    for (Ground* ground : corners)
      if (*ground == least) {
        *ground = most;
        if (isCrossed) break;
      }
  }
}

}  // namespace

// A cell can show two borders, lines counted. Where more meet, corners give way to their neighbours. Cells
// that share a corner are never looked at together.
void Country::tidyCells() {
  // A changed corner belongs to up to four cells and can upset those already tidied, hence several
  // passes. From the fourth on simplify is firm, which ends the back and forth.
  for (int pass = 0; pass < 9; ++pass)
    for (int parity = 0; parity < 4; ++parity)
      parallel(kHeight / 2, [&](int half) {
        // The four parities take every second cell in both directions. Such cells have no corner
        // in common, so rows can run side by side.
        const int y = half * 2 + parity / 2;
        // A cell without lines may keep three kinds. A road straight through takes one away, a
        // road and a stream leave one, and it never falls below that.
        for (int x = parity % 2; x < kWidth; x += 2)
          simplify({&land(x, y), &land(x + 1, y), &land(x, y + 1), &land(x + 1, y + 1)},
                   std::max(1, 3 - strokes(road(x, y)) - strokes(stream(x, y))), pass > 2);
      });
}

}  // namespace world
