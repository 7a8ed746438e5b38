#pragma once

#include <cstddef>
#include <new>
#include <utility>

namespace vastel {

// Memory for the many small things that values are made of. Blocks come from large slabs by size and are kept
// for the next of that size, so that taking and giving one back costs a few instructions. One thread only.
class Pool {
 public:
  static void* take(size_t bytes) {
    if (bytes > kLargest) return ::operator new(bytes);
    Block*& free = free_[(bytes + kStep - 1) / kStep];
    if (!free) return carve(bytes);
    Block* taken = std::exchange(free, free->next);
    __builtin_prefetch(free, 1);  // the next one is wanted soon
    return taken;
  }
  static void give(void* memory, size_t bytes) {
    if (bytes > kLargest) return ::operator delete(memory);
    Block*& free = free_[(bytes + kStep - 1) / kStep];
    free = new (memory) Block{free};
  }

 private:
#ifdef __SANITIZE_ADDRESS__
  static constexpr size_t kLargest = 0;  // so that every block is watched
#else
  static constexpr size_t kLargest = 1024;
#endif
  static constexpr size_t kStep = 16, kSlab = 256 * 1024;
  struct Block {
    Block* next;
  };
  static void* carve(size_t bytes);

  static inline Block* free_[kLargest / kStep + 1] = {};
};

}  // namespace vastel
