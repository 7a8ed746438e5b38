#pragma once

#include "rules/battle/terms.h"

namespace vastel::battle {

// A side in battles.
struct Faction {
  Key id;
  double initiative = 1;  // the higher acts earlier
  Keys allies, enemies;
  bool isControlPlayer = false;
};

// Who fights whom. A relation holds when either side declares it; a faction is always allied with itself, and
// may be hostile to itself as well. An unknown faction has neither friend nor foe.
class Factions {
 public:
  void initAll();
  void init(const Value& record);

  const Faction* get(Key id) const;
  bool checkEnemy(Key a, Key b) const;
  bool checkAlly(Key a, Key b) const;
  bool checkNeutral(Key a, Key b) const { return !checkEnemy(a, b) && !checkAlly(a, b); }
  double getInitiative(Key id) const;
  Keys getListInitiative() const;  // the quickest first

 private:
  std::vector<Faction> all_;
};

}  // namespace vastel::battle
