#pragma once

#include <string>
#include <vector>

#include "base/random.h"
#include "base/value.h"

namespace vastel::battle {

struct EnemyGroup;

// How a battle would go if nobody moved or missed: the survivor kills one enemy after the other with what is
// in the backpack, while all of them strike back. It says how dangerous a meeting is, whether it may be
// settled unplayed, and at what cost.
struct AutobattleData {
  static constexpr int kNever = 99;  // rounds

  struct Count {
    Key itemId;
    int count = 0;
    bool isSpent = false;  // used up, and not only worn
  };

  bool isSuccess = false;        // the weapons last to the last enemy
  std::vector<Count> need;       // the ammunition that it takes
  std::vector<Count> useWeapon;  // how often each weapon is used
  std::vector<Count> itemList;   // both, as the player is shown them
  int enemyWinRound = kNever;    // rounds until the survivor would fall
  int heroWinRound = kNever;     // rounds until the last enemy would
  int danderLevel = 1;           // the threat, from 1 to 5
  std::string danderText;        // the same in words
  int enemyLevel = 1;            // weapons below this level are tried only when the others fail
  std::vector<Key> unitList;     // the enemies, by their ids in the catalogue

  // Whether the battle may be settled unplayed.
  bool checkCanAutobattle() const { return isSuccess && enemyWinRound >= heroWinRound; }
};

// Changes nothing in the game. `map` is a row of the map list, or nothing. Critical hits are rolled from
// `seed`, so that with one seed for a meeting the cost shown is the cost paid.
AutobattleData getAutobattleData(const EnemyGroup& group, const Value& map, uint64_t seed);

// The two counts of rounds alone, by which groups can be compared.
struct EnemyDangerData {
  Key id;  // of the group
  int enemyLevel = 1, heroWinRound = 0, enemyWinRound = 0;
};
EnemyDangerData getEnemyDangerData(const EnemyGroup& group, const Value& map, uint64_t seed);
int getDangerLevel(int enemyWinRound, int heroWinRound);

}  // namespace vastel::battle
