/*
 * Turns the country, its relief and the atlases into biome lists, ground codes, shadow pictures,
 * atlas pictures and an overview, all below a resources folder. Each writer makes a file's bytes
 * whole in memory through a pack function and hands them to write; only the biome archive goes
 * through libzip instead. Work is spread over threads with parallel, where one call owns one file
 * or one band of pixels, so nothing here takes a lock. The overview asks FarView for single cells,
 * which it can give only once its region colours are gathered.
 */
#include "outputs.h"

#include <jpeglib.h>
#include <png.h>
#include <zip.h>

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <sstream>
#include <stdexcept>

#include "parallel.h"

namespace world {
namespace {

// Compares before it writes, so a file with equal bytes keeps its time stamp. Threads may call
// this at once as long as their paths differ.
void write(const std::string& path, const std::string& bytes) {
  if (std::ifstream old(path, std::ios::binary); old) {
    std::stringstream all;
    all << old.rdbuf();
    if (all.str() == bytes) return;
  }
  std::filesystem::create_directories(std::filesystem::path(path).parent_path());
  std::ofstream file(path, std::ios::binary);
  file << bytes;
  // A failed opening only sets the stream's state, and buffered bytes may fail as late as the
  // flush, so this one check covers opening, writing and flushing.
  if (!file.flush()) throw std::runtime_error("cannot write " + path);
}

// The pixels lie row by row without gaps, which the row stride of 0 tells libpng. The vector must
// hold width * height times the bytes of a pixel in the given format.
std::string packPng(int width, int height, int format, const std::vector<uint8_t>& pixels) {
  png_image image{};
  image.version = PNG_IMAGE_VERSION;
  image.width = width, image.height = height, image.format = format;
  // An upper bound at first. libpng replaces it with the true size, to which the string is then
  // cut.
  png_alloc_size_t size = PNG_IMAGE_PNG_SIZE_MAX(image);
  std::string bytes(size, '\0');
  if (!png_image_write_to_memory(&image, bytes.data(), &size, 0, pixels.data(), 0, nullptr))
    throw std::runtime_error("a picture could not be packed");
  bytes.resize(size);
  return bytes;
}

std::string packJpeg(int width, int height, int quality, const std::vector<uint8_t>& pixels) {
  jpeg_compress_struct jpeg;
  jpeg_error_mgr errors;
  jpeg.err = jpeg_std_error(&errors);
  jpeg_create_compress(&jpeg);
  unsigned char* buffer = nullptr;
  unsigned long size = 0;
  // Given a null buffer, libjpeg allocates one with malloc and may swap it for a larger one.
  // Pointer and size are therefore read only after jpeg_finish_compress, and the buffer is freed
  // here.
  jpeg_mem_dest(&jpeg, &buffer, &size);
  jpeg.image_width = width, jpeg.image_height = height;
  jpeg.input_components = 3, jpeg.in_color_space = JCS_RGB;
  // The defaults depend on the input colour space, which must be set before. They also reset the
  // quantization tables, so the quality has to follow.
  jpeg_set_defaults(&jpeg);
  jpeg_set_quality(&jpeg, quality, TRUE);
  jpeg_start_compress(&jpeg, TRUE);
  while (jpeg.next_scanline < jpeg.image_height) {
    // libjpeg wants a pointer without const but only reads the row. Writing it moves next_scanline
    // on, which ends the loop.
    JSAMPROW row = const_cast<uint8_t*>(&pixels[size_t(jpeg.next_scanline) * width * 3]);
    jpeg_write_scanlines(&jpeg, &row, 1);
  }
  jpeg_finish_compress(&jpeg);
  jpeg_destroy_compress(&jpeg);
  std::string bytes(reinterpret_cast<char*>(buffer), size);
  std::free(buffer);
  return bytes;
}

// Clamping comes first so that bright values do not wrap around: 1.2 gives 255, and 0.5 gives 128.
uint8_t byte(float value) { return static_cast<uint8_t>(std::lround(255 * pictures::clamp01(value))); }

// The cells of a tile row by row as a JSON list: a run of equal cells is its length plus ten, then the biome.
std::string packBiomes(const Country& country, int column, int row) {
  std::string text = "[";
  int run = 0, last = -1;
  // Three equal cells are the shortest run worth packing: "13,2," is shorter than "2,2,2,", but
  // "12,2," would be longer than "2,2,". Biomes must be single digits, so a number from 13 up can
  // only be a length.
  const auto close = [&] {
    if (run >= 3)
      text += std::to_string(run + 10) + ',' + static_cast<char>('0' + last) + ',';
    else
      for (; run > 0; --run) text += {static_cast<char>('0' + last), ','};
    run = 0;
  };
  for (int y = 0; y < kTile; ++y)
    for (int x = 0; x < kTile; ++x) {
      const int biome = country.biome(column * kTile + x, row * kTile + y);
      // The first cell differs from -1 and closes an empty run, which writes nothing. Runs carry
      // on from the end of one row into the next.
      if (biome != last) close();
      last = biome;
      ++run;
    }
  close();
  // The text ends in a comma here, as a tile has cells; the bracket takes its place.
  text.back() = ']';
  return text;
}

// The mean colour of each square of the atlas: the grounds, and the masks that blend them.
std::vector<Color> meansOf(const Atlas& atlas) {
  // The atlas is 16 by 16 squares numbered row by row, so square 17 is the second one in the
  // second row.
  const int side = atlas.size / 16;
  const float share = 1.f / (255 * side * side);
  std::vector<Color> means(256, {0, 0, 0});
  for (int square = 0; square < 256; ++square)
    for (int y = 0; y < side; ++y)
      for (int x = 0; x < side; ++x) {
        const uint8_t* pixel =
            &atlas.pixels[(size_t(square / 16 * side + y) * atlas.size + square % 16 * side + x) * 4];
        Color& mean = means[square];
        mean.r += pixel[0] * share, mean.g += pixel[1] * share, mean.b += pixel[2] * share;
      }
  return means;
}

// The country as it is seen from afar, by its kilometres.
class FarView {
 public:
  // The means are ready before the body runs, and regionAround needs them there. Each call fills
  // its own row of regions_. Country and relief are held by reference and must outlive the view.
  FarView(const Country& country, const Relief& relief, const Atlas& atlas)
      : country_(country), relief_(relief), means_(meansOf(atlas)), regions_(size_t(kAcross) * kDown) {
    parallel(kDown, [&](int row) {
      for (int column = 0; column < kAcross; ++column)
        regions_[size_t(row) * kAcross + column] = regionAround(column * kRegion, row * kRegion);
    });
  }

  // Roads, water and coast skip the region's colour, which is a mean of dry land and would drown
  // them.
  Color at(int x, int y) const {
    Color color = ground(x, y);
    const bool isPlain =
        !country_.road(x, y) && country_.biome(x, y) != kWaterBiome && country_.biome(x, y) != kCoastBiome;
    // A region has one colour; woods and meadows only play around it.
    if (isPlain) color = pictures::mix(color, region(x, y), 0.75f);
    const float grey = 0.3f * color.r + 0.59f * color.g + 0.11f * color.b;
    color = pictures::mix(color, Color{grey * 1.03f, grey, grey * 0.94f}, 0.22f);
    const Color shade = relief_.at(x, y);
    // A shade of 0.75 leaves a channel as it is, more brightens it and less darkens it. Values
    // above 1 are cut later by byte.
    return Color{color.r * (0.25f + shade.r), color.g * (0.25f + shade.g), color.b * (0.25f + shade.b)};
  }

 private:
  static constexpr int kRegion = 16, kAround = 36, kAcross = kWidth / kRegion, kDown = kHeight / kRegion;

  Color ground(int x, int y) const {
    const auto code = cellCode(country_, x, y);
    // With a first code below 2, the ground is the square named by the second code and the loop is
    // skipped, so the thing standing on it does not show from afar.
    Color color = means_[code[0] < 2 ? code[1] : code[0]];
    for (int layer = 1; code[0] > 1 && layer < 3 && code[layer] != tileset::kNothing; ++layer) {
      const bool isRoad = code[layer] / 16 == tileset::kRoad;
      // A layer's code is its texture times 16 plus its mask. From afar the mask's mean stands for
      // its shape: a mean of 0.5 covers half the cell, or 0.8 of it for a road.
      color = pictures::mix(color, means_[16 + code[layer] / 16],
                            std::min(1.f, means_[code[layer] % 16].r * (isRoad ? 1.6f : 1)));
    }
    return color;
  }

  // The mean colour of the dry land in and around the region that begins there.
  Color regionAround(int left, int top) const {
    Color sum{0, 0, 0, 0};
    // Offsets run from -36 to 44, 11 each way, so neighbouring regions share many samples and
    // differ gently. At the map's edge clamping counts the same corners repeatedly.
    for (int y = -kAround; y < kRegion + kAround; y += 8)
      for (int x = -kAround; x < kRegion + kAround; x += 8) {
        const Ground ground =
            country_.corner(std::clamp(left + x, 0, kWidth - 1), std::clamp(top + y, 0, kHeight - 1));
        if (ground == Ground::water) continue;
        const Color& color = means_[16 + static_cast<int>(ground)];
        sum.r += color.r, sum.g += color.g, sum.b += color.b, sum.a += 1;
      }
    // The alpha has counted the dry samples; a region of water alone gets the default colour
    // instead of a division by zero.
    return sum.a > 0 ? Color{sum.r / sum.a, sum.g / sum.a, sum.b / sum.a, 1} : Color{};
  }

  // The regions' colours run into each other.
  Color region(int x, int y) const {
    // Measured between the middles of regions: x = 100 gives 5.78, so region 5 blends 0.78 of the
    // way into region 6. The upper limit keeps the neighbours to the right and below inside the
    // array.
    const float cx = std::clamp((x + 0.5f) / kRegion - 0.5f, 0.f, kAcross - 1.01f),
                cy = std::clamp((y + 0.5f) / kRegion - 0.5f, 0.f, kDown - 1.01f);
    const int left = static_cast<int>(cx), top = static_cast<int>(cy);
    const Color* at = &regions_[size_t(top) * kAcross + left];
    return pictures::mix(pictures::mix(at[0], at[1], cx - left),
                         pictures::mix(at[kAcross], at[kAcross + 1], cx - left), cy - top);
  }

  const Country& country_;
  const Relief& relief_;
  std::vector<Color> means_, regions_;
};

constexpr int kQuarterWidth = 3072, kQuarterHeight = 1728;

// Four kilometres make three pixels: a band of cells is painted once, then weighed into its pixels.
std::vector<uint8_t> quarterOf(const FarView& view, int west, int north) {
  static_assert(kWidth / 2 * 3 == kQuarterWidth * 4);
  std::vector<uint8_t> pixels(size_t(kQuarterWidth) * kQuarterHeight * 3);
  parallel(kQuarterHeight / 3, [&](int band) {
    std::vector<Color> cells(size_t(kWidth) / 2 * 4);
    for (int y = 0; y < 4; ++y)
      for (int x = 0; x < kWidth / 2; ++x)
        cells[size_t(y) * kWidth / 2 + x] = view.at(west + x, north + band * 4 + y);
    for (int row = 0; row < 3; ++row)
      for (int column = 0; column < kQuarterWidth; ++column) {
        const int left = column / 3 * 4 + column % 3;
        // A pixel is 4/3 cells wide, so three pixels share four cells as 3/4 and 1/4, 1/2 and 1/2,
        // 1/4 and 3/4. Column 5 starts at cell 6 and takes 1/4 of it and 3/4 of cell 7.
        const float across = (3 - column % 3) / 4.f, down = (3 - row) / 4.f;  // the share of the first cell
        const Color* at = &cells[size_t(row) * kWidth / 2 + left];
        const Color color =
            pictures::mix(pictures::mix(at[1], at[0], across),
                          pictures::mix(at[kWidth / 2 + 1], at[kWidth / 2], across), 1 - down);
        uint8_t* pixel = &pixels[(size_t(band * 3 + row) * kQuarterWidth + column) * 3];
        pixel[0] = byte(color.r), pixel[1] = byte(color.g), pixel[2] = byte(color.b);
      }
  });
  return pixels;
}

}  // namespace

void writeBiomes(const Country& country, const std::string& resources) {
  std::vector<std::string> files(kColumns * kRows);
  const auto nameOf = [](int tile) { return "map_biome_v5_" + std::to_string(tile + 1) + ".jsn"; };
  parallel(kColumns * kRows, [&](int tile) {
    files[tile] = packBiomes(country, tile % kColumns, tile / kColumns);
    write(resources + "/lib/location/map_biome/" + nameOf(tile), files[tile]);
  });
  const std::string path = resources + "/lib/location/map_biome.zip";
  // The archive is built anew on each run. Its folder exists by now, since the single files lie
  // below it.
  std::filesystem::remove(path);
  int error = 0;
  zip_t* archive = zip_open(path.c_str(), ZIP_CREATE | ZIP_TRUNCATE, &error);
  if (!archive) throw std::runtime_error("cannot write " + path);
  for (int tile = 0; tile < kColumns * kRows; ++tile) {
    // The 0 leaves the buffer with its owner. libzip reads it only in zip_close, so files must
    // stay alive and unchanged until then.
    zip_source_t* source = zip_source_buffer(archive, files[tile].data(), files[tile].size(), 0);
    const zip_int64_t entry = zip_file_add(archive, nameOf(tile).c_str(), source, ZIP_FL_OVERWRITE);
    if (entry < 0) throw std::runtime_error("cannot pack " + nameOf(tile));
    zip_set_file_compression(archive, entry, ZIP_CM_DEFLATE, 3);
  }
  if (zip_close(archive) != 0) throw std::runtime_error("cannot write " + path);
}

void writeGround(const Country& country, const std::string& resources) {
  constexpr int kPart = kTile / 4;
  parallel(kColumns * kRows * 16, [&](int part) {
    // Part 22 is tile 1, column 2, row 1: its cells start at 768, 128, and it is named 2_2x3.png,
    // as names count from 1.
    const int tile = part / 16, column = part % 4, row = part / 4 % 4;
    const int left = tile % kColumns * kTile + column * kPart, top = tile / kColumns * kTile + row * kPart;
    std::vector<uint8_t> pixels;
    for (int y = 0; y < kPart; ++y)
      for (int x = 0; x < kPart; ++x)
        for (const uint8_t value : cellCode(country, left + x, top + y)) pixels.push_back(value);
    write(resources + "/image/tile_biome/" + std::to_string(tile + 1) + "_" + std::to_string(row + 1) + "x" +
              std::to_string(column + 1) + ".png",
          packPng(kPart, kPart, PNG_FORMAT_RGB, pixels));
  });
}

void writeRelief(const Relief& relief, const std::string& resources) {
  // Two tiles show the same along the edge where they meet, or it would be seen.
  const auto beyond = [](int at, int count) {
    const int inTile = at % kTile;
    return std::clamp(at - (inTile == 0) + (inTile == kTile - 1), 0, count - 1);
  };
  parallel(kColumns * kRows, [&](int tile) {
    std::vector<uint8_t> pixels;
    for (int row = 0; row < kTile; ++row)
      for (int column = 0; column < kTile; ++column) {
        const int x = tile % kColumns * kTile + column, y = tile / kColumns * kTile + row;
        const int besideX = beyond(x, kWidth), besideY = beyond(y, kHeight);
        for (int channel = 0; channel < 3; ++channel)
          pixels.push_back(static_cast<uint8_t>(
              (relief.bytes(x, y)[channel] + relief.bytes(besideX, y)[channel] +
               relief.bytes(x, besideY)[channel] + relief.bytes(besideX, besideY)[channel] + 2) /
              4));
      }
    write(resources + "/image/tile_mask/" + std::to_string(tile + 1) + ".jpg",
          packJpeg(kTile, kTile, 93, pixels));
  });
}

// The size is the only thing that tells the names apart, so no two atlases of one call may share
// it.
void writeAtlases(const std::vector<Atlas>& atlases, bool isWinter, const std::string& resources) {
  parallel(static_cast<int>(atlases.size()), [&](int i) {
    const int size = atlases[i].size;
    write(resources + "/image/tileset/tileset_" + (isWinter ? "winter_" : "") + std::to_string(size) + ".png",
          packPng(size, size, PNG_FORMAT_RGBA, atlases[i].pixels));
  });
}

void writeOverview(const Country& country, const Relief& relief, const Atlas& atlas,
                   const std::string& resources) {
  const FarView view(country, relief, atlas);
  constexpr const char* kNames[] = {"north_west", "north_east", "south_west", "south_east"};
  // The quarters go one after another, as quarterOf already uses the cores. Quarter 2 starts at 0,
  // 2304, the south-west.
  for (int quarter = 0; quarter < 4; ++quarter)
    write(resources + "/image/global_map/" + kNames[quarter] + ".jpg",
          packJpeg(kQuarterWidth, kQuarterHeight, 90,
                   quarterOf(view, quarter % 2 * kWidth / 2, quarter / 2 * kHeight / 2)));
}

}  // namespace world
