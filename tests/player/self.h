#pragma once

#include <map>
#include <string>
#include <unordered_map>
#include <unordered_set>
#include <vector>

#include "atlas.h"
#include "base/random.h"
#include "engine/time.h"
#include "rules/survivor/character.h"

// Somebody who plays whole lives: he has only what the game gives. He sees what its screens show,
// does what they let him do, and waits while the game's clock runs. Each of his habits has a file of its own.
namespace vastel::player {

// What lets him leave those whom he meets without a fight.
constexpr Key kWayOut = "gunpowder_grenade";

// How somebody plays; a careful one, when nothing else is said.
struct Nature {
  const char* name = "careful";
  double eatsBelow = 60;    // fills up below that much food and water
  double stocksBelow = 90;  // what is in him and in his bag
  double sleepsBelow = 40;  // energy
  double healsBelow = 75;   // health
  double restsBelow = 50;
  double fightsAbove = 55;  // health without which he seeks no fight
  bool searches = true;     // empties the houses on his way
  bool works = true;        // learns, makes things, trades and takes jobs
  bool isBold = false;      // follows the story wherever it leads
  // Lives from hand to mouth: he mostly eats and drinks things as they are, walks straight ahead through
  // towns and hot ground, leaves his wounds alone until they nearly kill him, and finds every adventure
  // tempting.
  bool isHeedless = false;
  bool trades = true;
};
constexpr Nature kOrdinary{"ordinary", 40, 70, 25, 50, 30, 40};
constexpr Nature kCareless{"careless", 20, 20, 10, 30, 0, 0, false, false, true, true};

// The one who plays now. He begins anew with each life.
struct Self {
  Nature nature;
  Random luck;
  Atlas atlas;
  bool hasDiary = false;
  int firings = 0;  // of the master timer that he has waited
  int battles = 0, wins = 0;
  int row = 0, longestRow = 0;                  // battles without a tale, a job or a new place between them
  std::unordered_set<uint64_t> places;          // where he has been
  int postponed = 0;                            // how often he has left an event for later
  std::unordered_map<uint64_t, int> hesitated;  // the same by event, since he last faced it
  double shoppedAt = -1e9;
  double haltedAt = -1e9;  // hour at which he last looked for provisions
  bool isProvisioning = false, isLeaving = false;
  std::unordered_map<uint64_t, double> beatenBy;  // events in which he lost a battle, and when
  struct Judgement {
    double askedAt = -1e9;
    size_t weapons = 0;
    bool isFit = true;
  };
  Judgement judgement;  // of those who roam around him
  double expSeen = 0, hourSeen = 0;
  struct Effort {
    double exp = 0, hours = 0;
  };
  std::map<std::string, Effort> efforts;         // what has taken his time, and what it brought
  double played = 0;                             // seconds, by the clock on his wall
  int evenings = 1;                              // on which he has played
  std::unordered_map<uint64_t, double> emptied;  // towns in which nothing was left, and when
  std::vector<std::string> faults;               // where the game left him no way on
};
inline Self self;

// Books the time and the experience since the last entry to what has taken and brought them.
void credit(const std::string& source);

inline double stat(Key key) { return main::character->get(key).number(); }
inline double hours() { return stat("seconds") / 3600; }
inline geometry2::Point here() { return geometry2::pointOf(main::character->get("position")); }

// What he writes into his diary, if he keeps one (`pace life --diary 1`).
[[gnu::format(printf, 1, 2)]] void note(const char* format, ...);
[[gnu::format(printf, 1, 2)]] void reportFault(const char* format, ...);
void countBattle(bool isWon);
// Does whatever the game waits for: answers a story, faces an enemy, closes a message.
void react();
// Lets the game run for one firing of its timer, and reacts.
void passMoment();
// The same for as long as something goes on.
template <class Busy>
void wait(const Busy& isBusy) {
  while (isBusy()) passMoment();
}
// The time that he spends on reading and thinking, in which nothing happens in the game.
void think(double seconds);
// He closes the game and comes back on the next evening, when boards and shelves are full again.
void callItADay();

}  // namespace vastel::player
