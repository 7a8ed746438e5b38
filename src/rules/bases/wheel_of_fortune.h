#pragma once

#include <optional>
#include <string>
#include <vector>

#include "rules/bases/base_npc.h"

namespace vastel {

// What a stake costs in caps, and the least that it pays in the money of the base.
struct SpinInfo {
  double price = 0, baseWin = 0;
};

// A spin that has been paid for, drawn and paid out.
struct Spin {
  Key currencyId;
  int mult = 1;  // where the wheel stops
  double reward = 0;
};

// The wheel of fortune of the bases. A stake of 1, 5 or 10 is paid in caps and wins the base's money, times a
// multiplier that is drawn by weight. Nobody is unlucky for ever: the character's `wheelMultHistory` counts,
// for each stake and multiplier, the spins since it was last granted. `wheelSpinHistory` has all his spins.
class WheelOfFortune : public Registry {
 public:
  WheelOfFortune() : Registry("wheel_of_fortune") {}
  void initAll();

  // Begins the counters that he lacks.
  void verifyAll() const;
  void resetWheelData() const;

  // The stakes that he may play by now.
  std::vector<int> getButtonMultList() const;
  double getBaseReward(const Base& base) const;
  double getSpinPrice(int stake) const;  // 0 of what is no stake
  SpinInfo getSpinInfo(const Base& base, int stake) const;

  Access checkSpinWheel(int stake, bool notCheck = false) const;
  // All of it is settled and on disk when this returns; the turning of the wheel is only show.
  std::optional<Spin> spinWheel(const Base& base, int stake = 1) const;
  int getRewardMult() const;
  // The largest multiplier that is due, 0 when none is; the counters of all that are due begin anew.
  int getGuaranteedRewardMult(int stake) const;

  // The latest spins as {stake, multiplier}, the newest first.
  std::vector<Value> getSpinHistory(int recordLimit = 20) const;
  bool checkSpinHistory() const;  // old saves kept it in another form
  void resetWheelHistory() const;

  // "idle", "spin", or "win" and the multiplier.
  std::string getWheelGirlPhrase(Key state) const;

  // The summary of one visit, the character's `casinoAnalytics`: begun, and reported and forgotten.
  void beginAnalytics(const Base& base) const;
  void sendAnalytics() const;
};

namespace main {
inline Slot<WheelOfFortune> wheelOfFortune;
}

}  // namespace vastel
