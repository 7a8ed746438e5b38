#include "engine/heap.h"

#include <malloc.h>

namespace engine {

// The C library would give the large buffers of every save and picture back at once and fetch them anew for
// the next, which takes longer than to write or read the file. Only the few largest go back by themselves, or
// what lies between them would be lost.
static const bool isKeepingBuffers =
    mallopt(M_MMAP_THRESHOLD, 4 << 20) && mallopt(M_TRIM_THRESHOLD, 32 << 20);

void giveFreeMemoryBack() { malloc_trim(0); }

}  // namespace engine
