#pragma once

#include <vector>

#include "base/registry.h"

namespace vastel {

// What experience is given for: an action record, and after a battle also its dead.
struct ExpSource {
  Value event = {};
  Value enemyObj = {}, unitObjList = {};
  bool notBonus = false;
};

// Bought time in which all experience counts twice.
class ExpBoost {
 public:
  bool check() const;
  void buy(double seconds);
  void skipAll(double seconds);
};

// The survivor's growth: the table holds the levels 1 to 100 by number, the character's `level` his own
// values: experience, level, unspent points, and the money of the bases.
class Level : public Registry {
 public:
  Level();
  void initAll();
  ExpBoost boost;

  void newGame();
  double getHeroValue(Key key) const;
  void editHeroValue(Key key, double value);

  // The record's `exp` and that of the units, with what the boost and perks add.
  double getExp(const ExpSource& source) const;
  void addExp(double expValue);
  double getLevelExp(int level) const;
  double getHeroLevelProgress() const;
  bool checkLevelMax() const;
  void levelLoss();
  void addPointPerk(double value);
  void addPointRecipe(double value);

  double getCurrency(Key id) const;
  void setCurrency(Key id, double amount);
  double addCurrency(Key id, double amount);
  double spendCurrency(Key id, double amount);
  // Of the record's "addCurrency" or "needCurrency": the entry in the base's money, else the first.
  Value getEventCurrency(const Value& event, Key id, const Value& baseObj = {}) const;
};

namespace main {
inline Slot<Level> level;
}

}  // namespace vastel
