#pragma once

#include <vector>

#include "base/registry.h"
#include "base/slot.h"

namespace vastel {

// What experience is given for: an action record, and after a battle also its dead.
struct ExpSource {
  Value event = {};
  Value enemyObj = {}, unitObjList = {};
  bool notBonus = false;
};

// A perk that may be chosen now, and the level that the survivor would have in it.
struct PerkOffer {
  Key id;
  int level = 1;
  bool operator==(const PerkOffer&) const = default;
};

// Bought time in which all experience counts twice: `boostData` of the profile, and of old saves. It runs
// down by the clock on the wall.
class ExpBoost {
 public:
  bool check() const { return getTime() > 0; }
  double getTime() const;  // the seconds that are left
  void buy(double seconds);
  void skipAll(double seconds);
};

// The survivor's growth: the table holds the levels 1 to 100 by number, the character's `level` his own
// values: experience, level, unspent points, and the money of the bases. A level gives what it has to give
// once, when it is reached for the first time.
class Level : public Registry {
 public:
  Level() : Registry("level") {}
  void initAll();
  ExpBoost boost;

  void newGame();
  // "level", "levelMax", "exp", "expMax", "expRecovery", "pointPerk", "pointRecipe", a money, a season's
  // level: whole numbers, 0 when there is none.
  double getHeroValue(Key key) const;
  void editHeroValue(Key key, double value);

  // Of one level.
  double getLevelExp(int level) const;  // the total at which it begins; 1 when there is no such level
  double getPointPerk(int level) const { return get(level, "pointPerk").number(); }
  double getPointRecipe(int level) const { return get(level, "pointRecipe").number(); }
  const Value& getLevelColor(int level) const;

  // The record's `exp` and that of the units, with what the boost and perks add.
  double getExp(const ExpSource& source) const;
  double getEventRep(const Value& event) const { return event["reputation"].number(); }
  void addExp(double expValue);
  double getHeroLevelProgress() const;
  bool checkLevelMax() const;
  // What a death costs.
  void levelLoss();
  void addPointPerk(double value);
  void addPointRecipe(double value);

  // Those that he holds, the highest rank first.
  std::vector<Key> getPurchasedPerkList() const;
  // Five to choose from: the same five until he buys one, gives one back or pays for others.
  std::vector<PerkOffer> getPerkListForLevel();

  double getCurrency(Key id) const { return getHeroValue(id); }
  void setCurrency(Key id, double amount);
  double addCurrency(Key id, double amount);
  double spendCurrency(Key id, double amount);
  // Of the record's "addCurrency" or "needCurrency": the entry in the base's money, else the first.
  Value getEventCurrency(const Value& event, Key id, const Value& baseObj = {}) const;
  double getCurrencyValue(const Value& entry) const { return entry[2].number(); }

 private:
  int heroLevel() const { return static_cast<int>(getHeroValue("level")); }
  void reach(int level);
};

namespace main {
inline Slot<Level> level;
}

}  // namespace vastel
