#include "engine/picture.h"

#include <SDL_image.h>
#include <png.h>

#include <algorithm>
#include <array>
#include <cstdio>
#include <cstring>
#include <map>
#include <optional>
#include <tuple>

#include "engine/live.h"
#include "engine/log.h"

namespace engine {
namespace {

struct Size {
  int width = 0, height = 0;
};

struct CloseFile {
  void operator()(FILE* file) const { std::fclose(file); }
};
using File = std::unique_ptr<FILE, CloseFile>;

int bigEndian(const uint8_t* bytes, int count) {
  int value = 0;
  for (int i = 0; i < count; ++i) value = value << 8 | bytes[i];
  return value;
}

std::optional<Size> sizeOfPng(const std::array<uint8_t, 24>& head) {
  if (std::memcmp(head.data(), "\x89PNG\r\n\x1a\n", 8) != 0) return {};
  return Size{bigEndian(&head[16], 4), bigEndian(&head[20], 4)};
}

// A JPEG is a chain of marked segments; the size stands in the one that starts the frame (C0 to CF, but for
// three that mean other things).
std::optional<Size> sizeOfJpeg(FILE* file) {
  std::array<uint8_t, 9> segment;
  std::fseek(file, 2, SEEK_SET);
  while (std::fread(segment.data(), 1, segment.size(), file) == segment.size() && segment[0] == 0xFF) {
    const int mark = segment[1];
    const bool isFrame = mark >= 0xC0 && mark <= 0xCF && mark != 0xC4 && mark != 0xC8 && mark != 0xCC;
    if (isFrame) return Size{bigEndian(&segment[7], 2), bigEndian(&segment[5], 2)};
    std::fseek(file, bigEndian(&segment[2], 2) + 2 - static_cast<long>(segment.size()), SEEK_CUR);
  }
  return {};
}

struct FreeSurface {
  void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Surface = std::unique_ptr<SDL_Surface, FreeSurface>;

Surface decode(const std::string& path) {
  Surface read(IMG_Load(path.c_str()));
  if (!read || read->format->format == SDL_PIXELFORMAT_RGBA32) return read;
  return Surface(SDL_ConvertSurfaceFormat(read.get(), SDL_PIXELFORMAT_RGBA32, 0));
}

// Straight to where the pixels stay: most pictures are PNGs, and the way through a surface costs as much as
// the decoding.
bool readPng(const std::string& path, int width, int height, std::vector<uint8_t>& pixels) {
  png_image image{};
  image.version = PNG_IMAGE_VERSION;
  if (!path.ends_with(".png") || !png_image_begin_read_from_file(&image, path.c_str())) return false;
  image.format = PNG_FORMAT_RGBA;
  bool isRead = static_cast<int>(image.width) == width && static_cast<int>(image.height) == height;
  if (isRead) {
    pixels.resize(PNG_IMAGE_SIZE(image));
    isRead = png_image_finish_read(&image, nullptr, pixels.data(), 0, nullptr);
  }
  png_image_free(&image);
  if (!isRead) pixels.clear();
  return isRead;
}

// Reads only the first bytes of the usual formats; others are decoded once to learn their size.
std::optional<Size> sizeOf(const std::string& path) {
  const File file(std::fopen(path.c_str(), "rb"));
  std::array<uint8_t, 24> head{};
  if (!file || std::fread(head.data(), 1, head.size(), file.get()) < head.size()) return {};
  std::optional<Size> size = sizeOfPng(head);
  if (!size && head[0] == 0xFF && head[1] == 0xD8) size = sizeOfJpeg(file.get());
  if (!size) {
    if (const Surface surface = decode(path)) size = Size{surface->w, surface->h};
  }
  constexpr int kLargest = 1 << 14;  // beyond that the head is damaged
  const auto isSound = [](int side) { return side > 0 && side <= kLargest; };
  return size && isSound(size->width) && isSound(size->height) ? size : std::nullopt;
}

// Pictures that somebody holds, by everything that tells them apart.
using Identity = std::tuple<std::string, Folder, Wrap, Wrap, Filter>;
std::map<Identity, Picture*>& heldPictures() {
  static std::map<Identity, Picture*> held;
  return held;
}
Identity identify(std::string_view file, Folder folder, const Sampling& sampling) {
  return {std::string(file), folder, sampling.x, sampling.y, sampling.filter};
}

}  // namespace

Picture::Picture(std::string file, Folder folder, int width, int height, Sampling sampling)
    : file_(std::move(file)), folder_(folder), width_(width), height_(height), sampling_(sampling) {}

Picture::Picture(int width, int height, std::vector<uint8_t> pixels, Sampling sampling)
    : width_(width), height_(height), sampling_(sampling), pixels_(std::move(pixels)) {
  pixels_.resize(static_cast<size_t>(width) * height * 4);
}

Picture::~Picture() {
  if (file_.empty()) return;
  auto& held = heldPictures();
  const auto found = held.find(identify(file_, folder_, sampling_));
  if (found != held.end() && found->second == this) held.erase(found);
}

const std::vector<uint8_t>& Picture::pixels() {
  if (!pixels_.empty() || file_.empty() || isUnreadable_) return pixels_;
  const std::string path = this->path();
  if (readPng(path, width_, height_, pixels_)) return pixels_;
  const Surface surface = decode(path);
  if (!surface || surface->w != width_ || surface->h != height_) {
    log("Cannot read the picture " + file_);
    if (folder_ == Folder::caches) removeFile(file_, folder_);  // the next start fetches it anew
    isUnreadable_ = true;
    return pixels_;
  }
  const size_t row = static_cast<size_t>(width_) * 4;
  pixels_.reserve(row * height_);
  for (int y = 0; y < height_; ++y) {
    const auto* from = static_cast<const uint8_t*>(surface->pixels) + static_cast<size_t>(y) * surface->pitch;
    pixels_.insert(pixels_.end(), from, from + row);
  }
  return pixels_;
}

void Picture::setPixel(int x, int y, uint32_t rgba) {
  if (x < 0 || y < 0 || x >= width_ || y >= height_ || pixels().empty()) return;
  uint8_t* pixel = &pixels_[(static_cast<size_t>(y) * width_ + x) * 4];
  for (int channel = 0; channel < 4; ++channel) pixel[channel] = rgba >> (24 - 8 * channel);
  ++version_, ++revision;
}

void Picture::dropPixels() {
  // Those of a file can be read again; those that the program made, or changed, cannot.
  if (!file_.empty() && version_ == 1) std::vector<uint8_t>().swap(pixels_);
}

Ref<Picture> loadPicture(std::string_view file, Folder folder, Sampling sampling) {
  auto& held = heldPictures();
  const Identity identity = identify(file, folder, sampling);
  if (const auto found = held.find(identity); found != held.end()) return found->second;
  const std::optional<Size> size = sizeOf(pathOf(file, folder));
  if (!size && folder == Folder::caches) removeFile(file, folder);  // damaged, and is fetched anew
  if (!size) return {};
  auto picture = make<Picture>(std::string(file), folder, size->width, size->height, sampling);
  held[identity] = picture.get();
  return picture;
}

Ref<Picture> placeholderPicture() {
  static const Ref<Picture> picture = [] {
    constexpr int kSide = 64, kCell = 16;
    std::vector<uint8_t> pixels;
    for (int i = 0; i < kSide * kSide; ++i) {
      const bool isLit = (i / kSide / kCell + i % kSide / kCell) % 2;
      pixels.insert(pixels.end(), {uint8_t(isLit ? 255 : 30), 0, uint8_t(isLit ? 220 : 30), 255});
    }
    return make<Picture>(kSide, kSide, std::move(pixels));
  }();
  return picture;
}

Sheet::Sheet(Ref<Picture> picture, double frameWidth, double frameHeight, int count)
    : picture_(std::move(picture)) {
  const int columns = std::max(1, static_cast<int>(picture_->width() / frameWidth));
  for (int i = 0; i < std::max(1, count); ++i)
    frames_.push_back({i % columns * frameWidth, i / columns * frameHeight, frameWidth, frameHeight});
}

Sheet::Sheet(Ref<Picture> picture, std::vector<PixelRect> frames, double contentWidth, double contentHeight)
    : picture_(std::move(picture)), frames_(std::move(frames)) {
  const double x = contentWidth > 0 ? picture_->width() / contentWidth : 1;
  const double y = contentHeight > 0 ? picture_->height() / contentHeight : 1;
  for (PixelRect& frame : frames_) frame = {frame.x * x, frame.y * y, frame.width * x, frame.height * y};
  if (frames_.empty()) frames_.push_back({0, 0, double(picture_->width()), double(picture_->height())});
}

const PixelRect& Sheet::frame(int number) const { return frames_[std::clamp(number, 1, count()) - 1]; }

}  // namespace engine
