/*
 * Keeps the remaining boost seconds in two places, the profile and the character, and reads them
 * as one sum. Buying adds to the profile; elapsed time drains the profile first and passes only
 * the rest on to the character.
 */
#include <algorithm>

#include "rules/account/profile.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

constexpr double kWorthSaving = 300;  // seconds

double timeOf(const Registry* owner) {
  return owner ? std::max(owner->get("boostData", "time").number(), 0.0) : 0;
}

// Answers the seconds that the owner's boost didn't cover.
double useUp(Registry& owner, double seconds) {
  // With 100 seconds left and 250 gone this is -150: the entry is cleared and 150 is answered.
  const double left = timeOf(&owner) - seconds;
  if (left > 0)
    owner.edit({"boostData", "time"}, left);
  else
    owner.edit("boostData", {});
  return std::max(-left, 0.0);
}

}  // namespace

double ExpBoost::getTime() const { return timeOf(main::profile.get()) + timeOf(main::character.get()); }

void ExpBoost::buy(double seconds) {
  if (!(seconds > 0)) return;
  main::profile->edit({"boostData", "time"}, timeOf(main::profile.get()) + seconds);
  main::profile->edit("boostBought", seconds, "+");
  main::profile->saveNow();
}

void ExpBoost::skipAll(double seconds) {
  if (!(seconds > 0)) return;
  if (main::profile->get("boostData")) {
    // A short step that leaves time over isn't saved; a long one, or one that empties the boost,
    // is.
    const bool isLong = seconds >= kWorthSaving;
    seconds = useUp(*main::profile, seconds);
    if (isLong || !main::profile->get("boostData")) main::profile->save();
  }
  if (seconds > 0 && main::character && main::character->get("boostData")) {
    useUp(*main::character, seconds);
    if (!main::character->get("boostData")) main::game->save();
  }
}

}  // namespace vastel
