#pragma once

#include "rules/bases/wheel_of_fortune.h"
#include "ui/screen.h"

// The show on the screen of the wheel of fortune. It decides nothing, and all of it ends with the screen.
namespace vastel::wheel_show {

// The angle at which the wheel rests on a multiplier; `offset`, 1 to 36, says where in its sector.
double getRestingAngle(int mult, int offset);
// How much of its turn the wheel has made at a share of the time, along one of the curves 1 to 4.
double getTurned(int curve, double share);

// The hostess's picture, voice and words: "idle", "spin", or "win" with the multiplier.
void setGirlState(const Screen& screen, Key state, int mult = 1, bool notAnimation = false);
// Turns the wheel to a spin that is settled and pays it out before the player's eyes. Nothing can be touched
// until the screen has been refreshed at the end.
void startAnimation(const Screen& screen, const Spin& spin, int stake);

}  // namespace vastel::wheel_show
