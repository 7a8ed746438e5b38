#pragma once

#include <list>
#include <memory>
#include <optional>

#include "engine/atlas.h"
#include "engine/display.h"
#include "engine/photo.h"

namespace engine {

// Where a picture, or a part of it, lies on the graphics card: in shares of the texture.
struct Spot {
  const Texture* texture = nullptr;
  Rect area{0, 0, 1, 1};
  Rect filled{0, 0, 1, 1};  // the part of the picture outside which there is nothing
};

class Copy;

// All copies that lie on the graphics card, the one that was drawn longest ago first.
struct Stock {
  Atlas atlas;
  std::list<Copy*> copies;
  int64_t bytes = 0;
  uint32_t frame = 1;
};

// Pixels on the graphics card. A small picture shares a page with others; one that must repeat, or be read
// beyond its edges, has a texture of its own. Both are given back when nobody holds the copy any longer, or
// when others need the room.
class Copy {
 public:
  explicit Copy(std::shared_ptr<Stock> stock) : stock_(std::move(stock)) {}
  ~Copy() { leave(); }
  Copy(const Copy&) = delete;
  Copy& operator=(const Copy&) = delete;

  bool isIn(const std::shared_ptr<Stock>& stock) const { return stock_ == stock; }
  bool isThere() const { return bytes_ > 0; }
  bool has(bool isIsolated) const { return isIsolated ? own_ != nullptr : place_.page >= 0; }
  void make(int width, int height, bool isIsolated, const Sampling& sampling = {});
  // Premultiplied RGBA, wherever the copy lies. Beyond its edge a shared picture goes on as its outermost
  // pixels do.
  void write(const std::vector<uint8_t>& pixels);
  Spot spot(bool isIsolated) const;
  // A picture of a file lives as long as its copy, so that a screen that is opened again finds it there.
  void hold(Picture& picture) { owner_ = &picture; }
  void touch();  // it is drawn in this frame
  bool isDrawnNow() const { return lastDrawn_ == stock_->frame; }
  double seen() const { return seen_; }
  void leave();
  // From a page of the atlas to another one; false when none has room.
  bool leavePage(int page);

  uint32_t version = 0;  // of what was copied
  Rect filled{0, 0, 1, 1};

 private:
  std::shared_ptr<Stock> stock_;
  std::list<Copy*>::iterator at_;  // in the stock, while it lies there
  int64_t bytes_ = 0;
  Ref<Picture> owner_;
  uint32_t lastDrawn_ = 0;
  double seen_ = 0;  // when that was, by the program's clock
  Atlas::Place place_;
  std::unique_ptr<Texture> own_;
  int width_ = 0, height_ = 0;
};

// Brings pictures to the graphics card when they are first drawn and again when their pixels change. One that
// is drawn much smaller than it is gets a smaller copy, or its details would flicker and fray. What has not
// been seen for longest makes room for others, and is brought again when it is wanted.
class PictureStore {
 public:
  PictureStore() = default;
  ~PictureStore();
  PictureStore(const PictureStore&) = delete;
  PictureStore& operator=(const PictureStore&) = delete;

  static constexpr int kSizes = 4;  // whole, half, quarter and eighth
  // What has long been out of sight goes above the first, what isn't on the screen above the second: a battle
  // or a town holds all its pictures, and play returns to the first.
  static constexpr int64_t kMostBytes = 64 << 20, kMostAtOnce = 128 << 20;
  static constexpr double kLong = 5 * 60'000;  // ms
  // The size for a picture of which so many pixels fall on one of the target.
  static int sizeFor(double pixels);
  Spot spot(Picture& picture, int size = 0, bool isIsolated = false);
  // A large photo comes in bands, from the top. Brings one of them unless the frame has read its share, those
  // above it included; answers whether it is there. More than one, as a slow machine has few frames for them.
  static constexpr int kBandRows = 128, kBandsAFrame = 4;
  bool bringBand(Picture& picture, int size, int band, bool isNow);
  std::optional<Spot> band(Picture& picture, int size, int band);  // else, if there, that of another size
  bool isPhoto(Picture& picture);                                  // unless it proved to be none
  // Ahead of time, for a picture that may be drawn at any size.
  void bringAllSizes(Picture& picture);
  // For pixels that the renderer makes itself.
  Spot keep(std::shared_ptr<Copy>& copy, int width, int height, const std::vector<uint8_t>& pixels);
  // Where they lie now, to be drawn again; nothing when they had to make room.
  std::optional<Spot> find(const std::shared_ptr<Copy>& copy) const;
  // When all that was asked for since the last time has been painted.
  void endFrame();
  // Since the beginning: the pictures brought, and the pixels kept for others.
  int uploads() const { return uploads_; }
  int kept() const { return kept_; }

 private:
  struct Copies;
  Copies& copiesOf(Picture& picture);
  bool prepare(Picture& picture);
  void closeSparsePage();
  void put(Copy& copy, Picture& picture, bool isIsolated);
  std::shared_ptr<Stock> stock_ = std::make_shared<Stock>();
  std::vector<uint8_t> prepared_;  // the last picture, as the graphics card takes it
  int width_ = 0, height_ = 0;     // of that
  size_t bytesRead_ = 0;           // since free memory was last given back
  int uploads_ = 0, kept_ = 0;
  double lastRead_ = -1;  // when a band of a photo was, by the program's clock
  int bandsRead_ = 0;     // in that frame
};

}  // namespace engine
