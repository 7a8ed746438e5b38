#pragma once

#include "engine/batch.h"
#include "engine/program.h"

namespace engine {

// Where a batch is painted: a part of the window, whose first row is the lowest, or a canvas.
struct Target {
  GLuint framebuffer = 0;
  int x = 0, y = 0, width = 0, height = 0;
  bool isWindow = false;
};

// Sends batches to the graphics card.
class Painter {
 public:
  Painter();
  ~Painter();
  Painter(const Painter&) = delete;
  Painter& operator=(const Painter&) = delete;

  void clear(const Target& target, const Colour& colour);
  void paint(const Batch& batch, const Target& target);
  // How many pixels a texture may have across or down.
  int largestSide() const { return largestSide_; }
  // Whether the graphics card can run it.
  bool canPaint(const EffectInfo& effect, int masks) { return programs_.effect(effect, masks); }

 private:
  void reach(size_t quads);
  void use(const Look& look, const Target& target);
  Programs programs_;
  GLuint indices_ = 0;
  size_t indexedQuads_ = 0;
  GLint largestSide_ = 2048;
  std::array<GLuint, 2> layouts_{}, buffers_{};  // of corners without and with an effect
};

}  // namespace engine
