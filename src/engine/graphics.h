#pragma once

#include <GLES3/gl3.h>

#include "engine/picture.h"

// The objects that live on the graphics card.
namespace engine {

// Numbers the graphics contexts of a run; 0 while there is none. What was made in an earlier one went with
// it.
inline uint32_t graphicsContext = 0;

// Pixels on the graphics card: rows of premultiplied RGBA, the upper one first.
class Texture {
 public:
  Texture(int width, int height, const Sampling& sampling = {});
  ~Texture();
  Texture(const Texture&) = delete;
  Texture& operator=(const Texture&) = delete;

  void write(int x, int y, int width, int height, const uint8_t* pixels);
  // A part of another texture, as it is.
  void copy(int x, int y, const Texture& from, int fromX, int fromY, int width, int height);
  GLuint id() const { return id_; }
  int width() const { return width_; }
  int height() const { return height_; }
  bool isAlive() const { return context_ == graphicsContext; }

 private:
  GLuint id_ = 0;
  int width_, height_;
  uint32_t context_ = graphicsContext;
};

// To be called after drawing. A driver that draws in software holds on to deleted textures for hours when
// several jobs have piled up there.
void finishInSoftware();

// A texture to draw into.
class Canvas {
 public:
  Canvas(int width, int height);
  ~Canvas();
  Canvas(const Canvas&) = delete;
  Canvas& operator=(const Canvas&) = delete;

  const Texture& texture() const { return texture_; }
  GLuint framebuffer() const { return framebuffer_; }
  std::vector<uint8_t> read() const;

 private:
  Texture texture_;
  GLuint framebuffer_ = 0;
};

}  // namespace engine
