/*
 * Keeps pixels on the graphics card through OpenGL ES. A texture gets its storage on construction
 * and is filled from memory or from another texture; a canvas ties a framebuffer to its own
 * texture, so that what is drawn there can be read back. Constructor and destructor keep
 * textureBytes in step. The calls leave their texture or framebuffer bound.
 */
#include "engine/graphics.h"

#include <string>

#include "engine/device.h"

namespace engine {
namespace {

// The table is indexed by the value of Wrap, so its order must follow the order there.
GLint wrapOf(Wrap wrap) {
  constexpr GLint kWraps[] = {GL_CLAMP_TO_EDGE, GL_REPEAT, GL_MIRRORED_REPEAT};
  return kWraps[static_cast<size_t>(wrap)];
}

}  // namespace

Texture::Texture(int width, int height, const Sampling& sampling) : width_(width), height_(height) {
  const GLint filter = sampling.filter == Filter::nearest ? GL_NEAREST : GL_LINEAR;
  glGenTextures(1, &id_);
  glBindTexture(GL_TEXTURE_2D, id_);
  glTexStorage2D(GL_TEXTURE_2D, 1, GL_RGBA8, width, height);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, filter);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, filter);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, wrapOf(sampling.x));
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, wrapOf(sampling.y));
  textureBytes += int64_t(width) * height * 4;
}

Texture::~Texture() {
  // After a change of context the number may belong to another texture, so it is not deleted; the
  // bytes were counted and go off the sum either way.
  if (isAlive()) glDeleteTextures(1, &id_);
  textureBytes -= int64_t(width_) * height_ * 4;
}

void Texture::write(int x, int y, int width, int height, const uint8_t* pixels) {
  glBindTexture(GL_TEXTURE_2D, id_);
  glTexSubImage2D(GL_TEXTURE_2D, 0, x, y, width, height, GL_RGBA, GL_UNSIGNED_BYTE, pixels);
}

void Texture::copy(int x, int y, const Texture& from, int fromX, int fromY, int width, int height) {
  GLuint framebuffer = 0;
  glGenFramebuffers(1, &framebuffer);
  glBindFramebuffer(GL_FRAMEBUFFER, framebuffer);
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, from.id(), 0);
  glBindTexture(GL_TEXTURE_2D, id_);
  // Reads from the framebuffer bound above. Deleting that one below leaves framebuffer 0 bound, so
  // a canvas must be bound again before drawing.
  glCopyTexSubImage2D(GL_TEXTURE_2D, 0, x, y, fromX, fromY, width, height);
  finishInSoftware();
  glDeleteFramebuffers(1, &framebuffer);
}

void finishInSoftware() {
  static const std::string renderer = reinterpret_cast<const char*>(glGetString(GL_RENDERER));
  if (renderer.find("llvmpipe") != renderer.npos) glFinish();
}

Canvas::Canvas(int width, int height) : texture_(width, height) {
  glGenFramebuffers(1, &framebuffer_);
  glBindFramebuffer(GL_FRAMEBUFFER, framebuffer_);
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, texture_.id(), 0);
}

Canvas::~Canvas() {
  if (texture_.isAlive()) glDeleteFramebuffers(1, &framebuffer_);
}

std::vector<uint8_t> Canvas::read() const {
  std::vector<uint8_t> pixels(size_t(texture_.width()) * texture_.height() * 4);
  glBindFramebuffer(GL_FRAMEBUFFER, framebuffer_);
  glReadPixels(0, 0, texture_.width(), texture_.height(), GL_RGBA, GL_UNSIGNED_BYTE, pixels.data());
  return pixels;
}

}  // namespace engine
