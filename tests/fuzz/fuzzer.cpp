#include "frame_play.h"

// What libFuzzer calls; scripts/fuzz builds and runs it.
extern "C" int LLVMFuzzerTestOneInput(const uint8_t* bytes, size_t size) {
  static vastel::FramePlay frames;
  frames.play({reinterpret_cast<const char*>(bytes), size});
  return 0;
}
