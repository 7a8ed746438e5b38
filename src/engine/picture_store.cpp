#include "engine/picture_store.h"

#include <algorithm>
#include <cstring>

namespace engine {
namespace {

constexpr int kBorder = 1;  // pixels around a picture on a shared page that repeat its edge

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
  const int wide = width + 2 * kBorder, high = height + 2 * kBorder;
  std::vector<uint8_t> result(static_cast<size_t>(wide) * high * 4);
  for (int y = 0; y < high; ++y)
    for (int x = 0; x < wide; ++x) {
      const int fromX = std::clamp(x - kBorder, 0, width - 1), fromY = std::clamp(y - kBorder, 0, height - 1);
      std::memcpy(&result[(static_cast<size_t>(y) * wide + x) * 4],
                  &pixels[(static_cast<size_t>(fromY) * width + fromX) * 4], 4);
    }
  return result;
}

}  // namespace

struct PictureStore::Copy {
  std::shared_ptr<Atlas> atlas;
  Atlas::Place place;            // on a shared page, once it had one
  std::unique_ptr<Texture> own;  // once it needed one
  uint32_t version = 0;

  ~Copy() {
    if (place.page >= 0) atlas->giveBack(place);
  }
};

void PictureStore::write(Picture& picture, Copy& copy) {
  const int width = picture.width(), height = picture.height();
  // A picture that cannot be read shows as the placeholder does.
  std::vector<uint8_t> pixels = premultiplied(picture.pixels());
  if (pixels.empty()) {
    const std::vector<uint8_t>& standIn = placeholderPicture()->pixels();
    for (int i = 0; i < width * height; ++i) {
      const size_t from = (i / width % 64 * 64 + i % width % 64) * size_t(4);
      pixels.insert(pixels.end(), standIn.begin() + from, standIn.begin() + from + 4);
    }
  }
  if (copy.own) copy.own->write(0, 0, width, height, pixels.data());
  if (copy.place.page >= 0)
    copy.atlas->page(copy.place)
        .write(copy.place.x, copy.place.y, copy.place.width, copy.place.height,
               withBorder(pixels, width, height).data());
  copy.version = picture.version();
  picture.dropPixels();
  ++uploads_;
}

Spot PictureStore::spot(Picture& picture, bool isIsolated) {
  auto* copy = static_cast<Copy*>(picture.uploaded.get());
  if (!copy || copy->atlas != atlas_) {
    auto fresh = std::make_shared<Copy>();
    copy = fresh.get();
    copy->atlas = atlas_;
    picture.uploaded = std::move(fresh);
  }
  const int width = picture.width(), height = picture.height();
  isIsolated =
      isIsolated || picture.sampling().filter == Filter::nearest || std::max(width, height) > Atlas::kLargest;
  const bool isMissing = isIsolated ? !copy->own : copy->place.page < 0;
  if (isMissing && isIsolated) copy->own = std::make_unique<Texture>(width, height, picture.sampling());
  if (isMissing && !isIsolated) copy->place = atlas_->take(width + 2 * kBorder, height + 2 * kBorder);
  if (isMissing || copy->version != picture.version()) write(picture, *copy);
  if (isIsolated) return {copy->own.get(), {0, 0, 1, 1}};
  constexpr double kSide = Atlas::kSide;
  return {
      &atlas_->page(copy->place),
      {(copy->place.x + kBorder) / kSide, (copy->place.y + kBorder) / kSide, width / kSide, height / kSide}};
}

}  // namespace engine
