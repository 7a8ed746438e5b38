/*
 * Turns shoreline, river and picture files into data that can be asked by place. Shores loads the
 * shoreline file into a ShoreFile, which drops small lakes and islands, and then fills one block
 * of water samples for each bin: it starts from the depth known at a western corner, and the
 * shores met on the way north and east change that depth. After that isWater is a plain lookup in
 * the samples, while rivers opens its own file at each call. EarthPicture joins JPEG parts into
 * one array of pixels and blends between them.
 */
#include "earth.h"

#include <jpeglib.h>
#include <netcdf.h>

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <stdexcept>

#include "parallel.h"

namespace world {
namespace {

// Reads whole variables of one NetCDF file.
class DataFile {
 public:
  // If the opening fails the constructor throws and the destructor does not run, so nc_close is
  // called only for an id that was opened.
  explicit DataFile(const std::string& path) : path_(path) {
    if (nc_open(path.c_str(), NC_NOWRITE, &id_) != NC_NOERR) throw std::runtime_error("cannot read " + path);
  }
  ~DataFile() { nc_close(id_); }
  // The destructor closes the id, so a copy would close the same file twice.
  DataFile(const DataFile&) = delete;
  DataFile& operator=(const DataFile&) = delete;

  std::vector<int> numbers(const char* name) const { return read<int>(name, nc_get_var_int); }
  std::vector<double> reals(const char* name) const { return read<double>(name, nc_get_var_double); }

 private:
  template <class T, class Read>
  std::vector<T> read(const char* name, Read get) const {
    // The size is the product of the dimensions: a table of 3 by 4 comes back as 12 values in a
    // row, a variable without dimensions as one. NetCDF converts the stored numbers to T, and
    // 16-bit ones keep their sign as int, which is why share masks them: -1 becomes 65535 and so
    // 1.0.
    int variable = 0, dimensions[NC_MAX_VAR_DIMS], count = 0;
    if (nc_inq_varid(id_, name, &variable) != NC_NOERR ||
        nc_inq_var(id_, variable, nullptr, nullptr, &count, dimensions, nullptr))
      throw std::runtime_error(path_ + " has no " + name);
    size_t size = 1;
    for (int i = 0; i < count; ++i) {
      size_t length = 0;
      nc_inq_dimlen(id_, dimensions[i], &length);
      size *= length;
    }
    std::vector<T> values(size);
    if (get(id_, variable, values.data()) != NC_NOERR) throw std::runtime_error("cannot read " + path_);
    return values;
  }
  std::string path_;
  int id_ = 0;
};

struct Corner {
  float x, y;
};
// A piece of a shore, in shares of its bin; beyond it begins what that level names.
struct Edge {
  Corner from, to;
  int level;
};
// Where a line meets a shore.
struct Crossing {
  float at;
  int level;
};

constexpr float kSkew = 1e-4f;  // shores that end on a bin's western side are met just inside it

// Positions in a bin come as shares of its side, stored as unsigned 16-bit numbers in a signed type.
float share(int stored) { return static_cast<float>(stored & 0xFFFF) / 65535.f; }

void sort(std::vector<Crossing>& line) {
  std::sort(line.begin(), line.end(), [](const Crossing& a, const Crossing& b) { return a.at < b.at; });
}

// The shores met on the way up the western side of a bin.
std::vector<Crossing> metAlongSide(const std::vector<Edge>& edges) {
  std::vector<Crossing> side;
  // An edge counts only if its ends lie on different sides of x = kSkew, so the divisor is not
  // zero and an edge along the side itself is not met. From (0, 0.2) to (0.0002, 0.4) the shore is
  // met at 0.3.
  for (const Edge& edge : edges)
    if ((edge.from.x <= kSkew) != (edge.to.x <= kSkew))
      side.push_back(
          {edge.from.y + (edge.to.y - edge.from.y) * (kSkew - edge.from.x) / (edge.to.x - edge.from.x),
           edge.level});
  sort(side);
  return side;
}

// Those met on the way east, for each row of the bin's cells.
std::vector<std::vector<Crossing>> metAlongRows(const std::vector<Edge>& edges, int rowCount) {
  std::vector<std::vector<Crossing>> rows(rowCount);
  const auto count = static_cast<float>(rowCount);
  for (const Edge& edge : edges) {
    // Rows are tested at their middles. With 280 rows an edge from 0.1 to 0.11 gives 27.5 and
    // 30.3, so it meets rows 28, 29 and 30. The upper end is left out, so that a point shared by
    // two rising edges counts once; a level edge meets no row, which also keeps the division below
    // from a zero.
    const float low = std::min(edge.from.y, edge.to.y) * count - 0.5f,
                high = std::max(edge.from.y, edge.to.y) * count - 0.5f;
    for (int y = std::max(0, static_cast<int>(std::ceil(low))); y < rowCount && static_cast<float>(y) < high;
         ++y) {
      const float share = ((static_cast<float>(y) + 0.5f) / count - edge.from.y) / (edge.to.y - edge.from.y);
      rows[y].push_back({edge.from.x + (edge.to.x - edge.from.x) * share, edge.level});
    }
  }
  for (std::vector<Crossing>& row : rows) sort(row);
  return rows;
}

// How deep one is in the shores after crossing one of that level.
int crossed(int now, int level) { return now == level ? level - 1 : level; }

}  // namespace

// The shoreline's own form: the earth in square bins; each holds the pieces of all shores that cross it and
// how deep its corners lie in one another's shores (0 sea, 1 land, 2 lake, 3 island in a lake, 4 pond on
// that).
struct ShoreFile {
  explicit ShoreFile(const std::string& path, double leastLake, double leastIsland) {
    const DataFile file(path);
    binFirst = file.numbers("Id_of_first_segment_in_a_bin");
    binCount = file.numbers("N_segments_in_a_bin");
    corners = file.numbers("Embedded_node_levels_in_a_bin");
    packed = file.numbers("Embedded_npts_levels_exit_entry_for_a_segment");
    first = file.numbers("Id_of_first_point_in_a_segment");
    shore = file.numbers("Id_of_GSHHS_ID");
    x = file.numbers("Relative_longitude_from_SW_corner_of_bin");
    y = file.numbers("Relative_latitude_from_SW_corner_of_bin");
    node = file.numbers("Id_of_node_polygons");
    parent = file.numbers("Id_of_parent_polygons");
    area = file.reals("The_km_squared_area_of_polygons");
    // Even levels are lakes and ponds, odd ones land and islands, each with its own least area.
    // Levels go from 1 to 4, so a shore has at most three others around it, and three passes carry
    // the mark all the way in, whatever the order of the polygons.
    isLeftOut.assign(area.size(), false);
    for (size_t i = 0; i < packed.size(); ++i)
      if (std::fabs(area[shore[i]]) < (level(i) % 2 == 0 ? leastLake : leastIsland))
        isLeftOut[shore[i]] = true;
    // What lies in a shore that is left out goes with it.
    for (int depth = 0; depth < 3; ++depth)
      for (size_t i = 0; i < isLeftOut.size(); ++i)
        if (parent[i] >= 0 && parent[i] < static_cast<int>(isLeftOut.size()) && isLeftOut[parent[i]])
          isLeftOut[i] = true;
  }
  // How deep a western corner of a bin lies in shores that are kept.
  int southWest(int bin) const {
    // Nodes stand 181 to a row, one more than the bins, with rows counted from the north. Bin 181,
    // in row 1 and column 1, has its south-western node at 2 * 181 + 1 = 363 and its north-western
    // one at 182.
    return kept(corners[bin] >> 9 & 7, node[(bin / 180 + 1) * 181 + bin % 180]);
  }
  int northWest(int bin) const { return kept(corners[bin] & 7, node[bin / 180 * 181 + bin % 180]); }
  // Takes one off the depth for each left-out shore, from the innermost outwards, up to the first
  // that is kept. That is enough because whatever lies in a left-out shore is left out too. At
  // depth 4, with pond and island both left out, the answer is 2, the lake.
  int kept(int level, int inside) const {
    for (int at = inside; at >= 0 && level > 0 && isLeftOut[at]; at = parent[at]) --level;
    return level;
  }
  // The level sits in bits 6 to 8 and the number of points above them: 2624 is 5 * 512 + 64, five
  // points at level 1.
  int level(size_t segment) const { return (packed[segment] >> 6) & 7; }
  int count(size_t segment) const { return packed[segment] >> 9; }
  // The shores of a bin that are kept.
  std::vector<Edge> edgesOf(int bin) const {
    std::vector<Edge> edges;
    for (int i = binFirst[bin], end = i + binCount[bin]; i < end; ++i) {
      if (isLeftOut[shore[i]]) continue;
      // Five points make four edges; the last point is not joined to the first, as a segment is a
      // piece of a shore and not a ring.
      for (int at = first[i], last = first[i] + count(i) - 1; at < last; ++at)
        edges.push_back({{share(x[at]), share(y[at])}, {share(x[at + 1]), share(y[at + 1])}, level(i)});
    }
    return edges;
  }

  // The arrays have different indices: binFirst, binCount and corners go by bin, packed, first and
  // shore by segment, x and y by point, node by grid corner, and parent, area and isLeftOut by
  // polygon. The numbers in shore, node and parent are polygons.
  std::vector<int> binFirst, binCount, corners, packed, first, shore, x, y, node, parent;
  std::vector<double> area;
  std::vector<bool> isLeftOut;
};

Shores::Shores(const std::string& folder, double leastLake, double leastIsland)
    : folder_(folder), water_(size_t(kColumns) * kRows * kAcross * kDown) {
  const ShoreFile file(folder + "/binned_GSHHS_h.nc", leastLake, leastIsland);
  // Each bin writes only its own block of water_, which already has its full size, and the file's
  // data are only read, so the bins can be filled in any order.
  parallel(kColumns * kRows, [&](int bin) { fillBin(bin % kColumns, bin / kColumns, file); });
}

void Shores::fillBin(int column, int row, const ShoreFile& file) {
  // Column 0 begins at 2 degrees west, the file's column 179, and the remainder brings column 1
  // round to 0. Rows here go north from 30 degrees but the file's go south, so row 0 is the file's
  // row 29.
  const int east = (kWest / kBin + column + 180) % 180, south = (90 - kSouth) / kBin - 1 - row;
  const int bin = south * 180 + east;  // counted from the north pole
  const std::vector<Edge> edges = file.edgesOf(bin);
  const std::vector<Crossing> side = metAlongSide(edges);
  int start = file.southWest(bin), end = start;
  // From the sea, shores of levels 1, 2 and 2 lead to depths 1, 2 and back to 1: meeting the shore
  // one is in means leaving it.
  for (const Crossing& shore : side) end = crossed(end, shore.level);
  // With depth 2 in the south, no shore met and depth 1 in the north, the side starts at 1, and
  // the lake does not flood the bin.
  if (const int north = file.northWest(bin); start > 1 && end != north) {
    // A lake that only touches the southern corner: come down from the northern one.
    start = north;
    for (auto shore = side.rbegin(); shore != side.rend(); ++shore) start = crossed(start, shore->level);
  }
  uint8_t* cells = &water_[size_t(row * kColumns + column) * kAcross * kDown];
  const std::vector<std::vector<Crossing>> rows = metAlongRows(edges, kDown);
  // The side is walked once for all rows, and start keeps the depth reached at the current row;
  // this works only because the crossings are sorted.
  auto nextSide = side.begin();
  for (int y = 0; y < kDown; ++y) {
    const float up = (static_cast<float>(y) + 0.5f) / kDown;
    for (; nextSide != side.end() && nextSide->at < up; ++nextSide) start = crossed(start, nextSide->level);
    int now = start;
    auto next = rows[y].begin();
    for (int x = 0; x < kAcross; ++x) {
      // Crossings up to kSkew are skipped because start, carried up the side at kSkew, already
      // counts them; a second count would swap land and water along the row. Even depths are sea,
      // lake and pond, so they are stored as 1.
      for (; next != rows[y].end() && next->at < (static_cast<float>(x) + 0.5f) / kAcross; ++next)
        if (next->at > kSkew) now = crossed(now, next->level);
      *cells++ = now % 2 == 0;
    }
  }
}

bool Shores::isWater(Place place) const {
  double east = place.longitude - kWest;
  if (east < 0) east += 360;
  const double north = place.latitude - kSouth;
  const int column = static_cast<int>(east / kBin), row = static_cast<int>(north / kBin);
  // The samples end 196 degrees east of kWest, so longitudes from -166 up to -2 count as water,
  // and so does the pole itself.
  if (column >= kColumns || row < 0 || row >= kRows) return true;
  // Longitude 30.5 is 32.5 degrees from kWest: column 16 and sample 0.5 * 160 / 2 = 40. Latitude
  // 51.25 is 21.25 from kSouth: row 10 and sample 1.25 * 280 / 2 = 175.
  const int x = static_cast<int>((east - column * kBin) * kAcross / kBin);
  const int y = static_cast<int>((north - row * kBin) * kDown / kBin);
  return water_[(size_t(row * kColumns + column) * kDown + y) * kAcross + x];
}

// Gives the file's segments one by one, unjoined, so a long river comes as several lines of its
// rank.
std::vector<Line> Shores::rivers(const Projection& projection) const {
  const DataFile file(folder_ + "/binned_river_h.nc");
  const std::vector<int> binFirst = file.numbers("Id_of_first_segment_in_a_bin"),
                         binCount = file.numbers("N_segments_in_a_bin");
  const std::vector<int> count = file.numbers("N_points_for_a_segment"),
                         rank = file.numbers("Hierarchial_level_of_a_segment");
  const std::vector<int> first = file.numbers("Id_of_first_point_in_a_segment");
  const std::vector<int> x = file.numbers("Relative_longitude_from_SW_corner_of_bin");
  const std::vector<int> y = file.numbers("Relative_latitude_from_SW_corner_of_bin");
  std::vector<Line> rivers;
  for (int bin = 0; bin < static_cast<int>(binFirst.size()); ++bin) {
    const int west = bin % 180 * kBin, south = 90 - (bin / 180 + 1) * kBin;
    if (south < kSouth) continue;
    for (int i = binFirst[bin]; i < binFirst[bin] + binCount[bin]; ++i) {
      Line river{rank[i], {}};
      for (int at = first[i]; at < first[i] + count[i]; ++at)
        river.points.push_back(projection.toMap({west + share(x[at]) * kBin, south + share(y[at]) * kBin}));
      // The first point alone decides whether a piece is kept, with a margin of one tile around
      // the map. Points of a kept piece can therefore lie off the map.
      const Km start = river.points.front();
      if (start.x > -kTile && start.y > -kTile && start.x < kWidth + kTile && start.y < kHeight + kTile)
        rivers.push_back(std::move(river));
    }
  }
  return rivers;
}

namespace {

// Rows follow each other from the top without padding, which the copying in EarthPicture relies
// on.
struct Jpeg {
  int width = 0, height = 0, channels = 0;
  std::vector<uint8_t> pixels;
};

Jpeg readJpeg(const std::string& path) {
  std::FILE* file = std::fopen(path.c_str(), "rb");
  if (!file) throw std::runtime_error("cannot read " + path);
  jpeg_decompress_struct reader;
  jpeg_error_mgr errors;
  // The standard handler of libjpeg ends the program on a fatal error, so a broken picture does
  // not arrive as an exception.
  reader.err = jpeg_std_error(&errors);
  jpeg_create_decompress(&reader);
  jpeg_stdio_src(&reader, file);
  jpeg_read_header(&reader, TRUE);
  jpeg_start_decompress(&reader);
  Jpeg picture{static_cast<int>(reader.output_width),
               static_cast<int>(reader.output_height),
               reader.output_components,
               {}};
  const size_t row = size_t(picture.width) * picture.channels;
  picture.pixels.resize(row * picture.height);
  // jpeg_read_scanlines moves output_scanline on, which both ends the loop and places the next
  // row.
  while (reader.output_scanline < reader.output_height) {
    JSAMPROW line = &picture.pixels[row * reader.output_scanline];
    jpeg_read_scanlines(&reader, &line, 1);
  }
  jpeg_finish_decompress(&reader);
  jpeg_destroy_decompress(&reader);
  std::fclose(file);
  return picture;
}

}  // namespace

EarthPicture::EarthPicture(const std::string& path, int columns, int rows) {
  for (int row = 0; row < rows; ++row)
    for (int column = 0; column < columns; ++column) {
      char name[64] = "";
      if (columns > 1) std::snprintf(name, sizeof name, "/%06d/%06d_%06d.jpg", row, row, column);
      const Jpeg part = readJpeg(path + name);
      // The first part sets the size of the whole, so all parts must share its width, height and
      // channels.
      if (pixels_.empty()) {
        width_ = part.width * columns, height_ = part.height * rows, channels_ = part.channels;
        pixels_.resize(size_t(width_) * height_ * channels_);
      }
      const size_t line = size_t(part.width) * channels_;
      for (int y = 0; y < part.height; ++y)
        std::copy_n(&part.pixels[line * y], line,
                    &pixels_[(size_t(row * part.height + y) * columns + column) * line]);
    }
}

float EarthPicture::at(Place place, int channel) const {
  // The half moves from edges to middles of pixels. The added width keeps x positive, so that the
  // cast rounds down and the remainder in pixel wraps: longitude -180 falls halfway between the
  // last column and the first.
  const double x = (place.longitude + 180) / 360 * width_ - 0.5 + width_,
               y = (90 - place.latitude) / 180 * height_ - 0.5;
  // Held at height_ - 2 so that the row below, read for the blend, still exists.
  const int x0 = static_cast<int>(x), y0 = std::clamp(static_cast<int>(y), 0, height_ - 2);
  const auto pixel = [&](int column, int row) {
    return static_cast<float>(pixels_[(size_t(row) * width_ + column % width_) * channels_ + channel]) / 255;
  };
  const float right = static_cast<float>(x - x0), down = static_cast<float>(y - y0);
  const float top = pixel(x0, y0) + (pixel(x0 + 1, y0) - pixel(x0, y0)) * right;
  const float low = pixel(x0, y0 + 1) + (pixel(x0 + 1, y0 + 1) - pixel(x0, y0 + 1)) * right;
  return top + (low - top) * down;
}

}  // namespace world
