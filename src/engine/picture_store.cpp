#include "engine/picture_store.h"

#include <algorithm>
#include <cstring>

namespace engine {
namespace {

constexpr int kBorder = 1;  // pixels around a picture on a shared page

void premultiply(const std::vector<uint8_t>& pixels, std::vector<uint8_t>& result) {
  result.resize(pixels.size());
  for (size_t i = 0; i < pixels.size(); i += 4) {
    const uint32_t alpha = pixels[i + 3];
    for (size_t c = 0; c < 3; ++c) result[i + c] = static_cast<uint8_t>((pixels[i + c] * alpha + 127) / 255);
    result[i + 3] = static_cast<uint8_t>(alpha);
  }
}

// Each pixel the mean of four; the last ones count twice where a side is odd.
void halve(std::vector<uint8_t>& pixels, int& width, int& height) {
  const int wide = std::max(1, width / 2), high = std::max(1, height / 2);
  uint8_t* to = pixels.data();  // what is written has been read already
  for (int y = 0; y < high; ++y) {
    const uint8_t* upper = &pixels[static_cast<size_t>(2 * y) * width * 4];
    const uint8_t* lower = 2 * y + 1 < height ? upper + static_cast<size_t>(width) * 4 : upper;
    for (int x = 0; x < wide; ++x)
      for (int channel = 0; channel < 4; ++channel) {
        const int left = 8 * x + channel, right = 2 * x + 1 < width ? left + 4 : left;
        *to++ = static_cast<uint8_t>((upper[left] + upper[right] + lower[left] + lower[right] + 2) / 4);
      }
  }
  width = wide;
  height = high;
  pixels.resize(static_cast<size_t>(wide) * high * 4);
}

const uint8_t* withBorder(const std::vector<uint8_t>& pixels, int width, int height) {
  static std::vector<uint8_t> result;  // keeps its memory: most pictures are of a kind
  const size_t row = static_cast<size_t>(width) * 4, wide = row + 8 * kBorder;
  result.resize(wide * (height + 2 * kBorder));
  for (int y = 0; y < height + 2 * kBorder; ++y) {
    const uint8_t* from = &pixels[row * std::clamp(y - kBorder, 0, height - 1)];
    uint8_t* to = &result[wide * y];
    std::memcpy(to, from, 4);
    std::memcpy(to + 4, from, row);
    std::memcpy(to + 4 + row, from + row - 4, 4);
  }
  return result.data();
}

}  // namespace

void Copy::make(int width, int height, bool isIsolated, const Sampling& sampling) {
  width_ = width;
  height_ = height;
  if (isIsolated)
    own_ = std::make_unique<Texture>(width, height, sampling);
  else
    place_ = atlas_->take(width + 2 * kBorder, height + 2 * kBorder);
}

void Copy::write(const std::vector<uint8_t>& pixels) {
  if (own_) own_->write(0, 0, width_, height_, pixels.data());
  if (place_.page >= 0)
    atlas_->page(place_).write(place_.x, place_.y, place_.width, place_.height,
                               withBorder(pixels, width_, height_));
}

Spot Copy::spot(bool isIsolated) const {
  constexpr double kSide = Atlas::kSide;
  if (isIsolated) return {own_.get(), {0, 0, 1, 1}};
  return {&atlas_->page(place_),
          {(place_.x + kBorder) / kSide, (place_.y + kBorder) / kSide, width_ / kSide, height_ / kSide}};
}

void Copy::leave() {
  if (place_.page >= 0) atlas_->giveBack(place_);
}

struct PictureStore::Copies {
  explicit Copies(const std::shared_ptr<Atlas>& atlas)
      : sizes{{Copy(atlas), Copy(atlas), Copy(atlas), Copy(atlas)}} {}
  std::array<Copy, kSizes> sizes;
};

int PictureStore::sizeFor(double pixels) {
  int size = 0;
  for (; size + 1 < kSizes && pixels >= 1.98; pixels /= 2) ++size;
  return size;
}

Spot PictureStore::spot(Picture& picture, int size, bool isIsolated) {
  const int before = uploads_;
  const Spot found = bring(picture, size, isIsolated);
  if (uploads_ != before) picture.dropPixels();
  return found;
}

void PictureStore::bringAllSizes(Picture& picture) {
  for (int size = 0; size < kSizes; ++size) bring(picture, size, false);
  picture.dropPixels();
}

Spot PictureStore::bring(Picture& picture, int size, bool isIsolated) {
  auto* copies = static_cast<Copies*>(picture.uploaded.get());
  if (!copies || !copies->sizes[0].isIn(atlas_)) {
    auto fresh = std::make_shared<Copies>(atlas_);
    copies = fresh.get();
    picture.uploaded = std::move(fresh);
  }
  const bool isExact = picture.sampling().filter == Filter::nearest;
  if (isExact) size = 0;
  Copy& copy = copies->sizes[size];
  int width = std::max(1, picture.width() >> size), height = std::max(1, picture.height() >> size);
  isIsolated |= isExact || !Atlas::suits(width, height);
  const bool isMissing = !copy.has(isIsolated);
  if (!isMissing && copy.version == picture.version()) return copy.spot(isIsolated);

  const std::vector<uint8_t>& pixels = picture.pixels();
  if (pixels.empty()) return spot(*placeholderPicture(), 0, isIsolated);
  if (isMissing) copy.make(width, height, isIsolated, picture.sampling());
  width = picture.width();
  height = picture.height();
  premultiply(pixels, prepared_);
  for (int i = 0; i < size; ++i) halve(prepared_, width, height);
  copy.write(prepared_);
  copy.version = picture.version();
  ++uploads_;
  return copy.spot(isIsolated);
}

Spot PictureStore::keep(std::shared_ptr<Copy>& copy, int width, int height,
                        const std::vector<uint8_t>& pixels) {
  const bool isIsolated = !Atlas::suits(width, height);
  copy = std::make_shared<Copy>(atlas_);
  copy->make(width, height, isIsolated);
  copy->write(pixels);
  ++kept_;
  return copy->spot(isIsolated);
}

}  // namespace engine
