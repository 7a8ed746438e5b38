#pragma once

namespace engine {

// Freed memory is kept for the next buffers. Over hours much of it lies between what is in use, and goes back
// to the system only here; takes some milliseconds.
void giveFreeMemoryBack();

}  // namespace engine
