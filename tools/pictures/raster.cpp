/*
 * Keeps shapes and pictures as arrays of floats, changes and combines them, and writes the result
 * as PNG or JPEG. A shape holds one number a pixel, whether Cairo drew it or another mask gave it;
 * its blurs and distances come from passes along rows, then columns. A picture stores its colours
 * multiplied by coverage, so laying, blending and resizing are plain weighted sums, and the
 * coverage is divided out again where a true colour is wanted. Sizes are not checked: a mask must
 * match the picture that it is used on.
 */
#include "raster.h"

#include <jpeglib.h>
#include <png.h>

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <filesystem>
#include <numbers>
#include <stdexcept>

namespace pictures {

// --- shapes ---

float Mask::soft(float x, float y) const {
  // Clamping comes first, so that int() rounds down and no neighbour lies outside. It needs at
  // least one cell. At x = 2.25 cells 2 and 3 are blended three to one.
  x = std::clamp(x, 0.f, float(width - 1)), y = std::clamp(y, 0.f, float(height - 1));
  const int x0 = int(x), y0 = int(y), x1 = std::min(x0 + 1, width - 1), y1 = std::min(y0 + 1, height - 1);
  return mix(mix(at(x0, y0), at(x1, y0), x - float(x0)), mix(at(x0, y1), at(x1, y1), x - float(x0)),
             y - float(y0));
}

namespace {

// One pass of a running mean along every row, and one down all columns at once: row by row, as they lie in
// memory. Beyond its ends a line goes on as its outermost cell.
void meanAcross(const Mask& from, Mask& to, int reach) {
  const float share = 1.f / float(2 * reach + 1);
  const int count = from.width;
  for (int y = 0; y < from.height; ++y) {
    const float* line = &from.cells[size_t(y) * count];
    float* means = &to.cells[size_t(y) * count];
    const auto cell = [&](int i) { return line[std::clamp(i, 0, count - 1)]; };
    float sum = 0;
    // The whole window of the first cell is summed once; after that each step adds one cell and
    // drops one, so the cost does not depend on the reach.
    for (int i = -reach; i <= reach; ++i) sum += cell(i);
    // Between inner and outer the window and its next cell lie inside the row, so the clamping can
    // be left out. With 10 cells and a reach of 2 these are cells 2 to 6; a row shorter than the
    // reach is done by the first loop alone.
    const int inner = std::min(reach, count), outer = std::max(inner, count - reach - 1);
    int i = 0;
    for (; i < inner; ++i) means[i] = sum * share, sum += cell(i + reach + 1) - cell(i - reach);
    for (; i < outer; ++i) means[i] = sum * share, sum += line[i + reach + 1] - line[i - reach];
    for (; i < count; ++i) means[i] = sum * share, sum += cell(i + reach + 1) - cell(i - reach);
  }
}
void meanDown(const Mask& from, Mask& to, int reach) {
  const float share = 1.f / float(2 * reach + 1);
  const int count = from.width;
  // One running sum for each column, so that the picture is still read row by row.
  std::vector<float> sums(count);
  const auto row = [&](int y) { return &from.cells[size_t(std::clamp(y, 0, from.height - 1)) * count]; };
  for (int y = -reach; y <= reach; ++y)
    for (int x = 0; x < count; ++x) sums[x] += row(y)[x];
  for (int y = 0; y < from.height; ++y) {
    // The row that leaves the window is read from the source again, so source and target must be
    // different masks.
    const float *next = row(y + reach + 1), *last = row(y - reach);
    float* means = &to.cells[size_t(y) * count];
    for (int x = 0; x < count; ++x) means[x] = sums[x] * share, sums[x] += next[x] - last[x];
  }
}

// Squared distances to the nearest zero of a row, as far as it has one.
constexpr float kFar = 1e10f;
// Expects cells of 0 or kFar. Walking both ways, each cell keeps the smaller square: far, 0, far,
// far becomes 1, 0, 1, 4. A row without a zero stays at kFar, which nearestDown looks for.
void nearestAcross(float* cells, int count) {
  const auto walk = [&](int from, int to, int step) {
    for (int i = from, away = -1; i != to; i += step) {
      if (cells[i] == 0) away = 0;
      if (away > 0) cells[i] = std::min(cells[i], float(away) * away);
      if (away >= 0) ++away;
    }
  };
  walk(0, count, 1);
  walk(count - 1, -1, -1);
}

// The same in the whole picture down a column, given those of the rows: the lower envelope of parabolas.
void nearestDown(float* cells, int count, int stride, std::vector<int>& at, std::vector<float>& border,
                 std::vector<float>& line) {
  // A copy, because the last loop overwrites the column while it still needs the old values.
  for (int i = 0; i < count; ++i) line[i] = cells[size_t(i) * stride];
  int k = -1;
  for (int i = 0; i < count; ++i) {
    // There was no zero in this cell's row, so it has no parabola to offer.
    if (line[i] == kFar) continue;
    float cross = -1e18f;
    for (; k >= 0; --k) {
      const int j = at[k];
      // Where the parabolas of j and i meet; beyond it the later one is lower. Two zeros at 0 and
      // 4 meet at 16 / 8 = 2. If that is not past the point where j's own stretch begins, j is
      // lowest nowhere and is dropped.
      cross = ((line[i] + float(i) * i) - (line[j] + float(j) * j)) / float(2 * i - 2 * j);
      if (cross > border[k]) break;
    }
    ++k;
    at[k] = i, border[k] = k ? cross : -1e18f;
  }
  // No zero in the whole picture: the column stays at kFar, and depth() caps it.
  if (k < 0) return;
  // An end that no cell reaches stops the search below; this is why border has one entry more than
  // the column has cells.
  border[k + 1] = 1e18f;
  k = 0;
  for (int i = 0; i < count; ++i) {
    while (border[k + 1] < float(i)) ++k;
    const int away = i - at[k];
    cells[size_t(i) * stride] = float(away) * away + line[at[k]];
  }
}

}  // namespace

Mask Mask::blurred(float radius) const {
  if (radius < 0.5f) return *this;
  Mask result = *this, other(width, height);
  // Three running means come close to a soft brush.
  for (int pass = 0; pass < 3; ++pass) {
    // The middle pass may reach one further, which brings the sum nearer to the radius asked for:
    // radius 6 gives reaches of 3, 4 and 3.
    const int reach = std::max(1, int(std::lround(radius * 0.58f + (pass == 1 ? 0.3f : 0.f))));
    meanAcross(result, other, reach);
    // Writes back into result, so each pass starts from the one before and two masks are enough.
    meanDown(other, result, reach);
  }
  return result;
}

Mask Mask::depth() const {
  Mask result(width, height);
  // A pixel counts as inside from half coverage on; the others are the zeros from which distances
  // are measured.
  for (size_t i = 0; i < cells.size(); ++i) result.cells[i] = cells[i] >= 0.5f ? kFar : 0.f;
  std::vector<int> at(height);
  std::vector<float> border(height + 1), line(height);
  // Rows must come first, as the columns build on their squared distances.
  for (int y = 0; y < height; ++y) nearestAcross(&result.cells[size_t(y) * width], width);
  for (int x = 0; x < width; ++x) nearestDown(&result.cells[x], height, width, at, border, line);
  // The edge runs through the pixels that are partly covered.
  for (size_t i = 0; i < cells.size(); ++i) {
    // The cap holds where there is no outside at all. The picture's own border does not count as
    // an edge.
    const float away = std::sqrt(std::min(result.cells[i], 1e9f));
    // Distances run between pixel centres, so a pixel next to the outside has 1. Taking 1 off and
    // adding its coverage puts the edge within it: 0.6 covered gives a depth of 0.6.
    result.cells[i] = away <= 0 ? 0 : std::max(0.f, away - 1 + std::min(1.f, cells[i]));
  }
  return result;
}

Mask Mask::distance() const { return inverted().depth(); }

Mask Mask::grown(float pixels) const {
  // Zero wherever the shape covers more than half a pixel.
  const Mask away = distance();
  return made(
      [&](int x, int y, float value) { return std::max(value, clamp01(pixels - away.at(x, y) + 0.5f)); });
}

// Growing what is outside eats into the shape, but not from the picture's border, as there is no
// outside pixel beyond it.
Mask Mask::shrunk(float pixels) const { return inverted().grown(pixels).inverted(); }
Mask Mask::closed(float radius) const {
  // With room around it, since nothing lies outside the picture.
  const int room = int(radius) + 2;
  Mask wide(width + 2 * room, height + 2 * room), result = *this;
  for (int y = 0; y < height; ++y) std::copy_n(&cells[size_t(y) * width], width, &wide.at(room, y + room));
  // A narrow gap closes while growing, and then has no outside left from which shrinking could
  // open it again.
  wide = wide.grown(radius).shrunk(radius);
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x) result.at(x, y) = std::max(result.at(x, y), wide.at(x + room, y + room));
  return result;
}

Mask Mask::inverted() const {
  return made([](int, int, float value) { return 1 - value; });
}

Mask Mask::moved(float x, float y) const {
  Mask result(width, height);
  for (int j = 0; j < height; ++j)
    for (int i = 0; i < width; ++i) {
      // Looks back from each new pixel to where its value came from. What would come from outside
      // the picture stays 0, whereas soft() alone would smear the edge.
      const float fx = float(i) - x, fy = float(j) - y;
      if (fx >= 0 && fy >= 0 && fx <= float(width - 1) && fy <= float(height - 1))
        result.at(i, j) = soft(fx, fy);
    }
  return result;
}

Mask Mask::times(const Mask& other) const {
  return made([&](int x, int y, float value) { return value * other.at(x, y); });
}

Mask Mask::made(const std::function<float(int, int, float)>& change) const {
  // The result is a mask of its own, so the callback may read neighbours in the old one while it
  // runs.
  Mask result(width, height);
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x) result.at(x, y) = change(x, y, at(x, y));
  return result;
}

// --- pictures ---

Picture::Picture(int width, int height, Color color)
    : width(width),
      height(height),
      pixels(size_t(width) * height,
             Color{color.r * color.a, color.g * color.a, color.b * color.a, color.a}) {}

Color Picture::at(int x, int y) const {
  // Without coverage there is no colour to recover, and dividing would be by zero.
  const Color& c = raw(x, y);
  return c.a <= 0 ? Color{0, 0, 0, 0} : Color{c.r / c.a, c.g / c.a, c.b / c.a, c.a};
}

// Unlike at(), this returns the colour still multiplied by coverage, so that clear neighbours add
// no colour of their own.
Color Picture::soft(float x, float y) const {
  x = std::clamp(x, 0.f, float(width - 1)), y = std::clamp(y, 0.f, float(height - 1));
  const int x0 = int(x), y0 = int(y), x1 = std::min(x0 + 1, width - 1), y1 = std::min(y0 + 1, height - 1);
  return mix(mix(raw(x0, y0), raw(x1, y0), x - float(x0)), mix(raw(x0, y1), raw(x1, y1), x - float(x0)),
             y - float(y0));
}

void Picture::fill(const Paint& paint) {
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x) {
      const Color c = paint(x, y);
      raw(x, y) = {c.r * c.a, c.g * c.a, c.b * c.a, c.a};
    }
}

namespace {
// Takes a colour that is not multiplied and ignores its alpha: callers fold that into the share.
// Half laid over half covers 0.75.
void over(Color& below, const Color& color, float share) {
  if (share <= 0) return;
  below.r = color.r * share + below.r * (1 - share);
  below.g = color.g * share + below.g * (1 - share);
  below.b = color.b * share + below.b * (1 - share);
  below.a = share + below.a * (1 - share);
}
}  // namespace

void Picture::lay(const Mask& mask, Color color) {
  for (size_t i = 0; i < pixels.size(); ++i) over(pixels[i], color, mask.cells[i] * color.a);
}

void Picture::lay(const Mask& mask, const Paint& paint) {
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x)
      if (const float share = mask.at(x, y); share > 0) {
        const Color color = paint(x, y);
        over(raw(x, y), color, share * color.a);
      }
}

void Picture::lay(const Picture& upper, int x, int y, float alpha) {
  // Only the overlap is visited: with x = -3 the upper picture starts at its column 3.
  for (int j = std::max(0, -y); j < upper.height && j + y < height; ++j)
    for (int i = std::max(0, -x); i < upper.width && i + x < width; ++i) {
      const Color& c = upper.raw(i, j);
      Color& below = raw(i + x, j + y);
      // The upper colours are already multiplied by their coverage, so only alpha is still to be
      // applied to them.
      const float rest = 1 - c.a * alpha;
      below = {c.r * alpha + below.r * rest, c.g * alpha + below.g * rest, c.b * alpha + below.b * rest,
               c.a * alpha + below.a * rest};
    }
}

void Picture::glow(const Mask& mask, Color color, bool spread) {
  for (size_t i = 0; i < pixels.size(); ++i) {
    const float share = mask.cells[i] * color.a;
    Color& c = pixels[i];
    // Has to come before the light, which is limited by coverage: a clear pixel takes none unless
    // spread is set.
    if (spread) c.a = c.a + share * (1 - c.a);
    // Light fades into white instead of cutting off.
    const auto add = [&](float below, float light) {
      // On an opaque pixel full light adds 1 to a dark channel, but 0.4 to one that is already at
      // 1. Sums may pass 1; byte() clamps them when the picture is saved.
      return below + light * share * std::max(0.f, c.a - below * 0.6f);
    };
    c.r = add(c.r, color.r), c.g = add(c.g, color.g), c.b = add(c.b, color.b);
  }
}

void Picture::shade(const std::function<Color(int, int, Color)>& change) {
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x) {
      // Clear pixels have no colour to change, so the callback is not asked about them.
      if (raw(x, y).a <= 0) continue;
      const Color c = change(x, y, at(x, y));
      raw(x, y) = {c.r * c.a, c.g * c.a, c.b * c.a, c.a};
    }
}

void Picture::cut(const Mask& mask) {
  for (size_t i = 0; i < pixels.size(); ++i) {
    const float share = mask.cells[i];
    // Colour and coverage shrink together, so the colour as seen stays the same.
    pixels[i] = {pixels[i].r * share, pixels[i].g * share, pixels[i].b * share, pixels[i].a * share};
  }
}

Picture Picture::resized(int newWidth, int newHeight) const {
  if (newWidth == width && newHeight == height) return *this;
  // Each axis by itself: the mean of what a new pixel covers, or a blend when it grows.
  const auto shares = [](int from, int to) {
    std::vector<std::vector<std::pair<int, float>>> result(to);
    // When shrinking, the reach grows with the ratio so that no old pixel is skipped; when
    // growing, it stays 1, a plain blend of neighbours.
    const float ratio = float(from) / float(to), reach = std::max(1.f, ratio);
    for (int i = 0; i < to; ++i) {
      // Matches pixel centres, not corners. From 4 pixels to 2, the first new one is centred at
      // 0.5 and takes 0.5, 0.375 and 0.125 of the first three.
      const float centre = (float(i) + 0.5f) * ratio - 0.5f;
      float all = 0;
      for (int j = int(std::floor(centre - reach)); j <= int(std::ceil(centre + reach)); ++j) {
        const float weight = 1 - std::fabs(float(j) - centre) / reach;
        if (weight <= 0) continue;
        // Places beyond the border count for the outermost pixel, which may thus be listed more
        // than once.
        result[i].push_back({std::clamp(j, 0, from - 1), weight});
        all += weight;
      }
      // Shares add up to 1, so that an even area keeps its colour.
      for (auto& [at, weight] : result[i]) weight /= all;
    }
    return result;
  };
  // Both start fully clear, which the sums below rely on.
  Picture wide(newWidth, height), result(newWidth, newHeight);
  const auto across = shares(width, newWidth), down = shares(height, newHeight);
  const auto sum = [](Color& to, const Color& from, float weight) {
    to.r += from.r * weight, to.g += from.g * weight, to.b += from.b * weight, to.a += from.a * weight;
  };
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < newWidth; ++x)
      for (const auto& [at, weight] : across[x]) sum(wide.raw(x, y), raw(at, y), weight);
  for (int y = 0; y < newHeight; ++y)
    for (const auto& [at, weight] : down[y])
      for (int x = 0; x < newWidth; ++x) sum(result.raw(x, y), wide.raw(x, at), weight);
  return result;
}

Picture Picture::part(int x, int y, int partWidth, int partHeight) const {
  Picture result(partWidth, partHeight);
  // A part may reach beyond the picture; there the outermost pixels are repeated.
  for (int j = 0; j < partHeight; ++j)
    for (int i = 0; i < partWidth; ++i)
      result.raw(i, j) = raw(std::clamp(i + x, 0, width - 1), std::clamp(j + y, 0, height - 1));
  return result;
}

Picture Picture::mirrored() const {
  Picture result(width, height);
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x) result.raw(x, y) = raw(width - 1 - x, y);
  return result;
}

Picture Picture::rolled(int dx, int dy) const {
  Picture result(width, height);
  // A remainder in C++ can be negative, hence the second step: with width 8, x = 0 and dx = 3, -3
  // becomes 5.
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x)
      result.raw(x, y) = raw(((x - dx) % width + width) % width, ((y - dy) % height + height) % height);
  return result;
}

Picture Picture::blurred(float radius) const {
  Picture result(width, height);
  // Each channel is blurred as a mask. As colours are multiplied by coverage, clear pixels do not
  // darken the edges.
  for (float Color::*part : {&Color::r, &Color::g, &Color::b, &Color::a}) {
    Mask one(width, height);
    for (size_t i = 0; i < pixels.size(); ++i) one.cells[i] = pixels[i].*part;
    one = one.blurred(radius);
    for (size_t i = 0; i < pixels.size(); ++i) result.pixels[i].*part = one.cells[i];
  }
  return result;
}

Mask Picture::cover() const {
  Mask result(width, height);
  for (size_t i = 0; i < pixels.size(); ++i) result.cells[i] = pixels[i].a;
  return result;
}

Mask drawn(int width, int height, const std::function<void(cairo_t*)>& draw) {
  // One byte of coverage for each pixel; the pen's colour does not matter, only its alpha.
  cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_A8, width, height);
  cairo_t* pen = cairo_create(surface);
  cairo_set_line_cap(pen, CAIRO_LINE_CAP_ROUND);
  cairo_set_line_join(pen, CAIRO_LINE_JOIN_ROUND);
  cairo_set_line_width(pen, 1);
  cairo_set_source_rgba(pen, 0, 0, 0, 1);
  draw(pen);
  cairo_destroy(pen);
  // Cairo may still hold back drawing, so it is flushed before the bytes are read.
  cairo_surface_flush(surface);
  const unsigned char* data = cairo_image_surface_get_data(surface);
  // Cairo may pad its rows, so they lie a stride apart, not a width.
  const int stride = cairo_image_surface_get_stride(surface);
  Mask result(width, height);
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x) result.at(x, y) = float(data[y * stride + x]) / 255;
  cairo_surface_destroy(surface);
  return result;
}

void box(cairo_t* pen, double x, double y, double width, double height) {
  cairo_rectangle(pen, x, y, width, height);
  cairo_fill(pen);
}

void roundBox(cairo_t* pen, double x, double y, double width, double height, double radius) {
  constexpr double kQuarter = std::numbers::pi / 2;
  // Larger corners would overlap: a box of 10 by 4 gets at most a radius of 2.
  radius = std::min(radius, std::min(width, height) / 2);
  // Otherwise a line would run from the pen's last point to the first corner.
  cairo_new_sub_path(pen);
  cairo_arc(pen, x + width - radius, y + radius, radius, -kQuarter, 0);
  cairo_arc(pen, x + width - radius, y + height - radius, radius, 0, kQuarter);
  cairo_arc(pen, x + radius, y + height - radius, radius, kQuarter, 2 * kQuarter);
  cairo_arc(pen, x + radius, y + radius, radius, 2 * kQuarter, 3 * kQuarter);
  cairo_close_path(pen);
}

// --- files ---

namespace {

unsigned char byte(float x) { return static_cast<unsigned char>(double(clamp01(x) * 255) + 0.5); }

// Writes beside the target under another name and moves it there in finish(). If saving throws
// before that, the destructor only closes the handle, and the old picture stays as it was.
struct File {
  explicit File(const std::string& path) : path(path), handle(std::fopen((path + ".new").c_str(), "wb")) {
    if (!handle) throw std::runtime_error("cannot write " + path);
  }
  // The finished file takes the old one's place, so that no half picture is ever seen.
  void finish() {
    // Closing writes out what is still buffered, so a full disk may show only here.
    const bool fine = std::fclose(handle) == 0;
    // Cleared before the throw, or the destructor would close it a second time.
    handle = nullptr;
    if (!fine) throw std::runtime_error("cannot write " + path);
    std::filesystem::rename(path + ".new", path);
  }
  ~File() {
    if (handle) std::fclose(handle);
  }
  std::string path;
  std::FILE* handle;
};

void savePng(const Picture& picture, std::FILE* file) {
  // Coverage is left out of the file if every pixel is as good as opaque, which saves a quarter of
  // the bytes handed to the encoder.
  const bool isOpaque =
      std::all_of(picture.pixels.begin(), picture.pixels.end(), [](const Color& c) { return c.a > 0.999f; });
  const int parts = isOpaque ? 3 : 4;
  std::vector<unsigned char> bytes;
  bytes.reserve(picture.pixels.size() * parts);
  for (int y = 0; y < picture.height; ++y)
    for (int x = 0; x < picture.width; ++x) {
      // PNG wants colours that are not multiplied by their alpha.
      const Color c = picture.at(x, y);
      bytes.insert(bytes.end(), {byte(c.r), byte(c.g), byte(c.b)});
      if (!isOpaque) bytes.push_back(byte(c.a));
    }
  png_image image = {};
  image.version = PNG_IMAGE_VERSION;
  image.width = picture.width, image.height = picture.height;
  image.format = isOpaque ? PNG_FORMAT_RGB : PNG_FORMAT_RGBA;
  if (!png_image_write_to_stdio(&image, file, 0, bytes.data(), 0, nullptr))
    throw std::runtime_error(image.message);
}

void saveJpeg(const Picture& picture, std::FILE* file) {
  jpeg_compress_struct jpeg;
  jpeg_error_mgr errors;
  jpeg.err = jpeg_std_error(&errors);
  jpeg_create_compress(&jpeg);
  jpeg_stdio_dest(&jpeg, file);
  jpeg.image_width = picture.width, jpeg.image_height = picture.height;
  jpeg.input_components = 3, jpeg.in_color_space = JCS_RGB;
  // Needs the colour space set above, and resets quality and sampling, so those must follow it.
  jpeg_set_defaults(&jpeg);
  jpeg_set_quality(&jpeg, 91, TRUE);
  jpeg.comp_info[0].h_samp_factor = jpeg.comp_info[0].v_samp_factor = 1;  // colours as sharp as light
  jpeg_start_compress(&jpeg, TRUE);
  std::vector<unsigned char> row(size_t(picture.width) * 3);
  for (int y = 0; y < picture.height; ++y) {
    for (int x = 0; x < picture.width; ++x) {
      // The multiplied colours are written as they are, so clear parts come out as if laid on
      // black.
      const Color& c = picture.raw(x, y);
      row[x * 3] = byte(c.r), row[x * 3 + 1] = byte(c.g), row[x * 3 + 2] = byte(c.b);
    }
    JSAMPROW line = row.data();
    jpeg_write_scanlines(&jpeg, &line, 1);
  }
  jpeg_finish_compress(&jpeg);
  jpeg_destroy_compress(&jpeg);
}

}  // namespace

void save(const Picture& picture, const std::string& path) {
  // Any ending other than .jpg, even .jpeg, is written as PNG.
  File file(path);
  (path.ends_with(".jpg") ? saveJpeg : savePng)(picture, file.handle);
  file.finish();
}

}  // namespace pictures
