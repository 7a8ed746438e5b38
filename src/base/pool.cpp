/*
 * Cuts new blocks off the current slab and starts another when too little is left.
 */
#include "base/pool.h"

namespace vastel {

void* Pool::carve(size_t bytes) {
  static char* at = nullptr;
  static size_t left = 0;
  // 40 bytes take 48.
  const size_t size = (bytes + kStep - 1) / kStep * kStep;
  if (left < size) {
    at = static_cast<char*>(::operator new(kSlab));
    left = kSlab;
  }
  left -= size;
  return std::exchange(at, at + size);
}

}  // namespace vastel
