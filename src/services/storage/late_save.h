#pragma once

#include <functional>

#include "engine/time.h"

namespace vastel {

// Gathers the many calls to save one record into one write in the next frame. What is still unwritten
// when it ends is written then.
class LateSave {
 public:
  explicit LateSave(std::function<bool()> write) : write_(std::move(write)) {}
  ~LateSave() { finish(); }
  LateSave(const LateSave&) = delete;

  void mark();
  // Writes at once, as on a death, a purchase or at the end; whether it worked.
  bool now();
  // Writes what is marked.
  void finish();

 private:
  std::function<bool()> write_;
  engine::Timer waiting_;
  bool isMarked_ = false;
};

}  // namespace vastel
