#pragma once

#include "screens/animation/animation.h"

namespace vastel::effect {

// Money that bursts out around one point and flies into another. "currency_drop" plays it from a record of
// the same fields. Times are milliseconds, angles degrees.
struct CurrencyDrop {
  Widget parent;
  std::string currencyId = "caps";
  engine::Point sourcePoint = {}, destinationPoint = {};
  int objectQuantity = 10;
  double spreadMin = 0, spreadMax = 0.2 * SHK;
  double direction = 0, sectorAngle = 360;
  double startSize = 0.005 * SHK, midSize = 0.05 * SHK, endSize = 0.005 * SHK;
  Easing inSizeTransition = Easing::linear, outSizeTransition = Easing::linear;
  double inTime = 500, stayTime = 500, outTime = 500;
  double massDelay = 500;  // over which the starts are spread
  bool isBurst = false;    // all start together
  bool notRandomImage = false, notRandomObjectRotation = false;
  Number endRotation = {};
  std::function<void()> onComplete = {};
};
void dropCurrency(const CurrencyDrop& drop);

// Money that is paid out into a counter: the burst, the flight and the time between the first coin and the
// last each take `beat`.
CurrencyDrop payout(const Widget& parent, engine::Point from, engine::Point to, int coins, double beat);

// Counts from a balance up by an amount, in so many steps within about that time, unless the widget goes.
struct CountUp {
  double from = 0, amount = 0, step = 1;
  double delay = 0, time = 0;
};
void countUp(const Widget& owner, const CountUp& count, std::function<void(double balance)> show);

}  // namespace vastel::effect
