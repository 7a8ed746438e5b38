/*
 * Keeps the running record in self while the game goes on: diary, faults, battles, and the
 * experience and hours that each activity brought. passMoment moves the game on and then lets
 * react deal with whatever came up, while think moves the clock and may end the evening.
 */
#include "self.h"

#include <cstdarg>
#include <cstdio>

#include "base/constants.h"
#include "combat.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/events/random_event.h"
#include "rules/level/level.h"
#include "rules/shop/free_reward.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"
#include "tales.h"

namespace vastel::player {

void note(const char* format, ...) {
  if (!self.hasDiary) return;
  std::printf("  %7.2f  ", hours() / 24);
  va_list values;
  va_start(values, format);
  std::vprintf(format, values);
  va_end(values);
  std::printf("\n");
}

void reportFault(const char* format, ...) {
  char text[200];
  va_list values;
  va_start(values, format);
  std::vsnprintf(text, sizeof text, format, values);
  va_end(values);
  note("FAULT %s", text);
  self.faults.emplace_back(text);
}

// Books what has changed since the last call, whoever made it. An activity is therefore credited
// right after it ends, with a call before it to settle earlier time.
void credit(const std::string& source) {
  const double exp = main::level->getHeroValue("exp");
  Self::Effort& effort = self.efforts[source];
  effort.exp += std::max(exp - self.expSeen, 0.0);
  effort.hours += std::max(hours() - self.hourSeen, 0.0);
  self.expSeen = exp;
  self.hourSeen = hours();
}

void countBattle(bool isWon) {
  ++self.battles;
  self.wins += isWon;
  self.longestRow = std::max(self.longestRow, ++self.row);
}

void react() {
  const Value& place = main::cache->get("area");
  // A place seen for the first time, unless it is a camp, ends the row of battles that countBattle
  // keeps.
  if (place["id"] && place["areaType"] != Value(CAMP) && self.places.insert(Key(place["id"]).code()).second)
    self.row = 0;
  constexpr int kLongest = 500;
  for (int turn = 0; turn < kLongest; ++turn) {
    if (main::battle->fight().enemy)
      faceEnemy(), credit("battles");
    else if (main::randomEvent->checkResumeCurrent())
      answerPage(), credit("tales");
    else
      break;
    if (turn + 1 == kLongest)
      reportFault("a story never ends: %s", main::character->get("randomEventObjId").str().c_str());
  }
  if (main::game->checkPause()) main::game->timeResume();  // a message has been read
}

void passMoment() {
  constexpr double kFiring = 92;
  engine::advance(kFiring);
  ++self.firings;
  self.played += kFiring / 1000;
  react();
}

void think(double seconds) {
  constexpr double kEvening = 5400;
  engine::setEpochSeconds(engine::epochSeconds() + static_cast<int64_t>(seconds));
  self.played += seconds;
  // With evenings at 2 the day ends once more than 10800 seconds have been played. One call ends
  // one evening at most, however long the thought.
  if (self.played > self.evenings * kEvening) callItADay();
}

void callItADay() {
  constexpr int64_t kUntilTomorrow = 22 * 3600;
  ++self.evenings;
  engine::setEpochSeconds(engine::epochSeconds() + kUntilTomorrow);
  main::freeReward->verifyDailyAll();
}

}  // namespace vastel::player
