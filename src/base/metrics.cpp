/*
 * Fits the largest 16:9 box into the visible screen and sets the shared sizes from it.
 */
#include "base/metrics.h"

#include <algorithm>

namespace vastel {

void measureScreen(double width, double height, const engine::Insets& safeArea) {
  SW = width, SH = height;
  // At 2400 x 1080 this is 0.8, so the box is 1920 x 1080.
  const double ratio = 16 * SH / (9 * SW);
  KW = ratio > 1 / ratio ? 1 : ratio;
  KH = KW <= 1 / ratio ? 1 : 1 / ratio;
  SWK = SW * KW, SHK = SH * KH;
  const double inset = std::max(safeArea.left, safeArea.right);
  NOTCH_WIDTH = inset > 0 && SWK < SW ? std::min(inset * 0.8, (SW - SWK) * 0.5 * 0.85) : 0;
  SCREEN_4x3 = SW / SH < 1.5;
  SCREEN_16x10 = SW / SH >= 1.5 && SW / SH < 1.62;
}

}  // namespace vastel
