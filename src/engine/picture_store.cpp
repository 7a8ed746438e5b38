#include "engine/picture_store.h"

#include <algorithm>
#include <cstring>
#include <deque>
#include <utility>

#include "engine/heap.h"
#include "engine/time.h"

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

// The part of a premultiplied picture outside which there is nothing, with the pixels into which its edge is
// blurred.
Rect filledPart(const std::vector<uint8_t>& pixels, int width, int height) {
  const auto isEmpty = [&](int x, int y) {
    return pixels[4 * (static_cast<size_t>(y) * width + x) + 3] == 0;
  };
  int left = width, right = -1, top = height, bottom = -1;
  for (int y = 0; y < height; ++y) {
    int first = 0, last = width - 1;
    while (first < width && isEmpty(first, y)) ++first;
    if (first == width) continue;
    while (isEmpty(last, y)) --last;
    left = std::min(left, first), right = std::max(right, last);
    top = std::min(top, y), bottom = y;
  }
  left = std::max(left - 1, 0), right = std::min(right + 2, width);
  top = std::max(top - 1, 0), bottom = std::min(bottom + 2, height);
  return {double(left) / width, double(top) / height, std::max(0.0, double(right - left) / width),
          std::max(0.0, double(bottom - top) / height)};
}

bool isExact(const Picture& picture) { return picture.sampling().filter == Filter::nearest; }
bool needsTexture(const Picture& picture, int size) {
  return isExact(picture) || !Atlas::suits(picture.width() >> size, picture.height() >> size);
}

}  // namespace

void Copy::make(int width, int height, bool isIsolated, const Sampling& sampling) {
  if (bytes_ == 0) at_ = stock_->copies.insert(stock_->copies.end(), this);
  const int64_t bytes = int64_t{4} * width * height;
  bytes_ += bytes;
  stock_->bytes += bytes;
  width_ = width;
  height_ = height;
  if (isIsolated)
    own_ = std::make_unique<Texture>(width, height, sampling);
  else
    place_ = stock_->atlas.take(width + 2 * kBorder, height + 2 * kBorder);
}

void Copy::write(const std::vector<uint8_t>& pixels) {
  if (own_) own_->write(0, 0, width_, height_, pixels.data());
  if (place_.page >= 0)
    stock_->atlas.page(place_).write(place_.x, place_.y, place_.width, place_.height,
                                     withBorder(pixels, width_, height_));
}

Spot Copy::spot(bool isIsolated) const {
  constexpr double kSide = Atlas::kSide;
  if (isIsolated) return {own_.get(), {0, 0, 1, 1}, filled};
  return {&stock_->atlas.page(place_),
          {(place_.x + kBorder) / kSide, (place_.y + kBorder) / kSide, width_ / kSide, height_ / kSide},
          filled};
}

void Copy::touch() {
  if (isDrawnNow()) return;
  lastDrawn_ = stock_->frame;
  seen_ = now();
  stock_->copies.splice(stock_->copies.end(), stock_->copies, at_);
}

void Copy::leave() {
  if (bytes_ == 0) return;
  const Ref<Picture> last = std::move(owner_);  // it may take this copy with it, at the end
  stock_->copies.erase(at_);
  stock_->bytes -= std::exchange(bytes_, 0);
  own_.reset();
  if (place_.page >= 0) stock_->atlas.giveBack(std::exchange(place_, {}));
}

bool Copy::leavePage(int page) { return place_.page != page || stock_->atlas.move(place_); }

struct PictureStore::Copies {
  explicit Copies(const std::shared_ptr<Stock>& stock)
      : sizes{{Copy(stock), Copy(stock), Copy(stock), Copy(stock)}} {}
  std::array<Copy, kSizes> sizes;
  std::array<std::deque<Copy>, kSizes> bands;  // of a photo
  bool isPhoto = true;
  std::unique_ptr<Photo> photo;  // while it is read, from this band on
  int next = 0;
};

int PictureStore::sizeFor(double pixels) {
  int size = 0;
  for (; size + 1 < kSizes && pixels >= 1.98; pixels /= 2) ++size;
  return size;
}

PictureStore::~PictureStore() {
  while (!stock_->copies.empty()) stock_->copies.front()->leave();
}

PictureStore::Copies& PictureStore::copiesOf(Picture& picture) {
  auto* copies = static_cast<Copies*>(picture.uploaded.get());
  if (copies && copies->sizes[0].isIn(stock_)) return *copies;
  auto fresh = std::make_shared<Copies>(stock_);
  copies = fresh.get();
  picture.uploaded = std::move(fresh);
  return *copies;
}

// Reads the picture in its whole size; false when it can't be read.
bool PictureStore::prepare(Picture& picture) {
  const std::vector<uint8_t>& pixels = picture.pixels();
  if (pixels.empty()) return false;
  width_ = picture.width();
  height_ = picture.height();
  premultiply(pixels, prepared_);
  bytesRead_ += prepared_.size();
  picture.dropPixels();
  return true;
}

// What was prepared last becomes a copy of the picture.
void PictureStore::put(Copy& copy, Picture& picture, bool isIsolated) {
  if (!copy.has(isIsolated)) copy.make(width_, height_, isIsolated, picture.sampling());
  copy.write(prepared_);
  copy.filled = filledPart(prepared_, width_, height_);
  copy.version = picture.version();
  if (!picture.file().empty()) copy.hold(picture);
  ++uploads_;
}

// Whether the copy still lies there and shows the picture as it is.
static bool isCurrent(const Copy& copy, const Picture& picture, bool isIsolated) {
  return copy.has(isIsolated) && copy.version == picture.version();
}

Spot PictureStore::spot(Picture& picture, int size, bool isIsolated) {
  if (isExact(picture)) size = 0;
  isIsolated |= needsTexture(picture, size);
  Copy& copy = copiesOf(picture).sizes[size];
  if (!isCurrent(copy, picture, isIsolated)) {
    if (!prepare(picture)) return spot(*placeholderPicture(), 0, isIsolated);
    for (int i = 0; i < size; ++i) halve(prepared_, width_, height_);
    put(copy, picture, isIsolated);
  }
  copy.touch();
  return copy.spot(isIsolated);
}

bool PictureStore::isPhoto(Picture& picture) {
  return !picture.file().empty() && picture.version() == 1 && copiesOf(picture).isPhoto;
}

bool PictureStore::bringBand(Picture& picture, int size, int band, bool isNow) {
  Copies& copies = copiesOf(picture);
  std::deque<Copy>& bands = copies.bands[size];
  while (static_cast<int>(bands.size()) <= band) bands.emplace_back(stock_);
  if (isCurrent(bands[band], picture, true)) return true;
  if (now() != std::exchange(lastRead_, now())) bandsRead_ = 0;
  if (!copies.photo || copies.next > band) {
    copies.photo = std::make_unique<Photo>(picture.path(), picture.width(), picture.height());
    copies.next = 0;
  }
  for (height_ = 0; copies.next <= band; ++copies.next, ++bandsRead_) {
    if (!isNow && bandsRead_ >= kBandsAFrame) return false;
    height_ = copies.photo->read(kBandRows, prepared_);
  }
  if (copies.next * kBandRows >= picture.height()) copies.photo.reset();
  copies.isPhoto = height_ > 0;
  if (!copies.isPhoto) return false;
  width_ = picture.width();
  for (int i = 0; i < size; ++i) halve(prepared_, width_, height_);
  put(bands[band], picture, true);
  return true;
}

std::optional<Spot> PictureStore::band(Picture& picture, int size, int band) {
  for (int tried = 0; tried < kSizes; ++tried) {
    std::deque<Copy>& bands = copiesOf(picture).bands[(size + tried) % kSizes];
    if (band >= static_cast<int>(bands.size()) || !isCurrent(bands[band], picture, true)) continue;
    bands[band].touch();
    return bands[band].spot(true);
  }
  return {};
}

void PictureStore::bringAllSizes(Picture& picture) {
  Copies& copies = copiesOf(picture);
  const int sizes = isExact(picture) ? 1 : kSizes;
  const auto isMissing = [&](int size) {
    return !isCurrent(copies.sizes[size], picture, needsTexture(picture, size));
  };
  bool isAnyMissing = false;
  for (int size = 0; size < sizes; ++size) isAnyMissing |= isMissing(size);
  if (isAnyMissing && !prepare(picture)) return;
  for (int size = 0; size < sizes; ++size) {
    if (isAnyMissing && size > 0) halve(prepared_, width_, height_);
    if (isMissing(size)) put(copies.sizes[size], picture, needsTexture(picture, size));
    copies.sizes[size].touch();
  }
}

Spot PictureStore::keep(std::shared_ptr<Copy>& copy, int width, int height,
                        const std::vector<uint8_t>& pixels) {
  const bool isIsolated = !Atlas::suits(width, height);
  copy = std::make_shared<Copy>(stock_);
  copy->make(width, height, isIsolated);
  copy->write(pixels);
  copy->touch();
  ++kept_;
  return copy->spot(isIsolated);
}

std::optional<Spot> PictureStore::find(const std::shared_ptr<Copy>& copy) const {
  if (!copy || !copy->isIn(stock_) || !copy->isThere()) return {};
  copy->touch();
  return copy->spot(copy->has(true));
}

void PictureStore::closeSparsePage() {
  const int page = stock_->atlas.sparsePage();
  if (page < 0) return;
  for (Copy* copy : stock_->copies)
    if (!copy->leavePage(page)) return;
}

void PictureStore::endFrame() {
  constexpr size_t kMostPrepared = 4 << 20;
  if (prepared_.capacity() > kMostPrepared) std::vector<uint8_t>().swap(prepared_);
  const auto isTooMuch = [&](const Copy& oldest) {
    return stock_->bytes > (now() - oldest.seen() > kLong ? kMostBytes : kMostAtOnce);
  };
  while (!stock_->copies.empty() && !stock_->copies.front()->isDrawnNow() &&
         isTooMuch(*stock_->copies.front()))
    stock_->copies.front()->leave();
  closeSparsePage();
  ++stock_->frame;
  constexpr size_t kMostRead = 8 << 20;
  if (bytesRead_ < kMostRead) return;
  bytesRead_ = 0;
  giveFreeMemoryBack();
}

}  // namespace engine
