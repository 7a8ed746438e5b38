/*
 * Only the first mark sets a timer; now() clears the mark before writing, so finish() does not
 * write twice.
 */
#include "services/storage/late_save.h"

namespace vastel {

void LateSave::mark() {
  if (isMarked_) return;
  isMarked_ = true;
  waiting_ = engine::after(0, [this] { finish(); });
}

bool LateSave::now() {
  isMarked_ = false;
  waiting_.cancel();
  return write_();
}

void LateSave::finish() {
  if (isMarked_) now();
}

}  // namespace vastel
