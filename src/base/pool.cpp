#include "base/pool.h"

#include <malloc.h>

namespace vastel {

// The C library would give the large buffers of every save back to the system and fetch them anew for the
// next, which takes longer than writing the file.
static const bool isKeepingBuffers =
    mallopt(M_MMAP_THRESHOLD, 8 << 20) && mallopt(M_TRIM_THRESHOLD, 64 << 20);

void* Pool::carve(size_t bytes) {
  static char* at = nullptr;
  static size_t left = 0;
  const size_t size = (bytes + kStep - 1) / kStep * kStep;
  if (left < size) {
    at = static_cast<char*>(::operator new(kSlab));
    left = kSlab;
  }
  left -= size;
  return std::exchange(at, at + size);
}

}  // namespace vastel
