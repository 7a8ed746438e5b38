#pragma once

#include <array>
#include <memory>
#include <string>
#include <unordered_map>

#include "engine/fill.h"
#include "engine/graphics.h"

namespace engine {

// Up to two pictures at once cut what is drawn: that of a group, and that of a group around it.
constexpr int kMasks = 2;

// A linked pair of shaders that paints quads in one way.
class Program {
 public:
  Program(const std::string& vertex, const std::string& fragment);  // may fail: see isGood
  ~Program();
  Program(const Program&) = delete;
  Program& operator=(const Program&) = delete;

  bool isGood() const { return id_ != 0; }
  GLuint id() const { return id_; }
  GLint view = -1, maskPlace = -1;

 private:
  GLuint id_ = 0;
  uint32_t context_ = graphicsContext;
};

// All programs of a graphics context, each built when it is first needed.
class Programs {
 public:
  // Paints a picture in a colour, under that many masks.
  const Program& plain(int masks);
  // Runs the kernel of an effect; null, with a line in the log, when the graphics card refuses it.
  const Program* effect(const EffectInfo& info, int masks);
  void clear() { built_.clear(); }

 private:
  const Program& build(const EffectInfo* info, int masks);
  std::unordered_map<const EffectInfo*, std::array<std::unique_ptr<Program>, kMasks + 1>> built_;
};

}  // namespace engine
