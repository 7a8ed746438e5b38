#pragma once

#include "engine/window.h"

// Sizes of the visible screen in logical units, taken once at the start; every layout is made of them.
namespace vastel {

inline double SW = 1920, SH = 1080;    // the whole visible screen
inline double KW = 1, KH = 1;          // the shares of it that a box of 16:9 takes
inline double SWK = 1920, SHK = 1080;  // that box
inline double NOTCH_WIDTH = 0;         // what a notch takes from either side
inline bool SCREEN_4x3 = false, SCREEN_16x10 = false;

void measureScreen(double width, double height, const engine::Insets& safeArea = {});

}  // namespace vastel
