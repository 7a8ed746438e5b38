#pragma once

#include <memory>

#include "engine/atlas.h"
#include "engine/display.h"

namespace engine {

// Where a picture, or a part of it, lies on the graphics card: in shares of the texture.
struct Spot {
  const Texture* texture = nullptr;
  Rect area{0, 0, 1, 1};
};

// Pixels on the graphics card. A small picture shares a page with others; one that must repeat, or be read
// beyond its edges, has a texture of its own. Both are given back when nobody holds the copy any longer.
class Copy {
 public:
  explicit Copy(std::shared_ptr<Atlas> atlas) : atlas_(std::move(atlas)) {}
  ~Copy() { leave(); }
  Copy(const Copy&) = delete;
  Copy& operator=(const Copy&) = delete;

  bool isIn(const std::shared_ptr<Atlas>& atlas) const { return atlas_ == atlas; }
  bool has(bool isIsolated) const { return isIsolated ? own_ != nullptr : place_.page >= 0; }
  void make(int width, int height, bool isIsolated, const Sampling& sampling = {});
  // Premultiplied RGBA, wherever the copy lies. Beyond its edge a shared picture goes on as its outermost
  // pixels do.
  void write(const std::vector<uint8_t>& pixels);
  Spot spot(bool isIsolated) const;

  uint32_t version = 0;  // of what was copied

 private:
  void leave();
  std::shared_ptr<Atlas> atlas_;
  Atlas::Place place_;
  std::unique_ptr<Texture> own_;
  int width_ = 0, height_ = 0;
};

// Brings pictures to the graphics card when they are first drawn and again when their pixels change. One that
// is drawn much smaller than it is gets a smaller copy, or its details would flicker and fray.
class PictureStore {
 public:
  static constexpr int kSizes = 4;  // whole, half, quarter and eighth
  // The size for a picture of which so many pixels fall on one of the target.
  static int sizeFor(double pixels);
  Spot spot(Picture& picture, int size = 0, bool isIsolated = false);
  // Ahead of time, for a picture that may be drawn at any size.
  void bringAllSizes(Picture& picture);
  // For pixels that the renderer makes itself.
  Spot keep(std::shared_ptr<Copy>& copy, int width, int height, const std::vector<uint8_t>& pixels);
  bool holds(const std::shared_ptr<Copy>& copy) const { return copy && copy->isIn(atlas_); }
  // Since the beginning: the pictures brought, and the pixels kept for others.
  int uploads() const { return uploads_; }
  int kept() const { return kept_; }

 private:
  Spot bring(Picture& picture, int size, bool isIsolated);
  struct Copies;
  std::shared_ptr<Atlas> atlas_ = std::make_shared<Atlas>();
  std::vector<uint8_t> prepared_;  // the last picture, as the graphics card takes it
  int uploads_ = 0, kept_ = 0;
};

}  // namespace engine
