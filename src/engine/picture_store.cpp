#include "engine/picture_store.h"

#include <algorithm>
#include <cstring>

namespace engine {
namespace {

constexpr int kBorder = 1;  // pixels around a picture on a shared page

// A picture that cannot be read shows as the placeholder does.
std::vector<uint8_t> placeholderPixels(int width, int height) {
  const Ref<Picture> tile = placeholderPicture();
  const std::vector<uint8_t>& from = tile->pixels();
  std::vector<uint8_t> pixels(static_cast<size_t>(width) * height * 4);
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x)
      std::memcpy(&pixels[(static_cast<size_t>(y) * width + x) * 4],
                  &from[(y % tile->height() * tile->width() + x % tile->width()) * 4], 4);
  return pixels;
}

std::vector<uint8_t> premultiplied(const std::vector<uint8_t>& pixels) {
  std::vector<uint8_t> result(pixels.size());
  for (size_t i = 0; i < pixels.size(); i += 4) {
    const uint32_t alpha = pixels[i + 3];
    for (size_t c = 0; c < 3; ++c) result[i + c] = static_cast<uint8_t>((pixels[i + c] * alpha + 127) / 255);
    result[i + 3] = static_cast<uint8_t>(alpha);
  }
  return result;
}

std::vector<uint8_t> withBorder(const std::vector<uint8_t>& pixels, int width, int height) {
  const size_t row = static_cast<size_t>(width) * 4, wide = row + 8 * kBorder;
  std::vector<uint8_t> result(wide * (height + 2 * kBorder));
  for (int y = 0; y < height + 2 * kBorder; ++y) {
    const uint8_t* from = &pixels[row * std::clamp(y - kBorder, 0, height - 1)];
    uint8_t* to = &result[wide * y];
    std::memcpy(to, from, 4);
    std::memcpy(to + 4, from, row);
    std::memcpy(to + 4 + row, from + row - 4, 4);
  }
  return result;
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
                               withBorder(pixels, width_, height_).data());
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

Spot PictureStore::spot(Picture& picture, bool isIsolated) {
  auto* copy = static_cast<Copy*>(picture.uploaded.get());
  if (!copy || !copy->isIn(atlas_)) {
    auto fresh = std::make_shared<Copy>(atlas_);
    copy = fresh.get();
    picture.uploaded = std::move(fresh);
  }
  const int width = picture.width(), height = picture.height();
  isIsolated |= picture.sampling().filter == Filter::nearest || !Atlas::suits(width, height);
  const bool isMissing = !copy->has(isIsolated);
  if (isMissing) copy->make(width, height, isIsolated, picture.sampling());
  if (isMissing || copy->version != picture.version()) {
    const std::vector<uint8_t>& pixels = picture.pixels();
    copy->write(premultiplied(pixels.empty() ? placeholderPixels(width, height) : pixels));
    copy->version = picture.version();
    picture.dropPixels();
    ++uploads_;
  }
  return copy->spot(isIsolated);
}

Spot PictureStore::keep(std::shared_ptr<Copy>& copy, int width, int height,
                        const std::vector<uint8_t>& pixels) {
  const bool isIsolated = !Atlas::suits(width, height);
  copy = std::make_shared<Copy>(atlas_);
  copy->make(width, height, isIsolated);
  copy->write(pixels);
  ++uploads_;
  return copy->spot(isIsolated);
}

}  // namespace engine
