#pragma once

#include <vector>

#include "base/access.h"
#include "base/geometry.h"
#include "base/slot.h"
#include "services/config/config.h"

namespace vastel {

// The tree as a screen would show it.
struct SpruceInfo {
  int level = 1;
  int levelDecorate = 1;  // the last whose decoration is paid
  bool isLevelMax = false, isNeedDecorate = false;
  int haveBalls = 0, needBalls = 0, useBalls = 0;
  std::vector<int> addGiftList;  // the balls of this level that will still earn a gift
  int countGift = 0, countEliteGift = 0;
  Value needDecorate, buySignGift, buyBallsGift;
};
struct SpruceGift {
  Key id;
  Value obj;
  bool isBlock = false;  // an elite gift that has been opened
};

// The New Year of earlier versions, with a tree that grows through seven levels as balls are hung on it. It
// can't begin any more; old saves hold its money and its tree, {level, balls, useBalls, countGift,
// countOpenGift, countEliteGift, countOpenEliteGift, giftSeed, isNeedDecorate} as `newYearSpruce`.
class OldNewYear {
 public:
  OldNewYear();
  ConfigPart config;  // content/season/old_new_year.lua, and `spruceBallsPos`

  bool check() const { return false; }  // its days are over
  bool checkAccess() const;             // whether its goods are sold and its monsters roam
  bool checkStart() const;
  bool checkStop() const;  // a save still holds it, and the server has told the time
  bool checkWarning() const;
  void start() const;
  void stop() const;  // takes away, once, all that belonged to it but the tree and the money

  bool checkPrologue() const;
  void prologue() const;
  bool checkCelebrate() const;
  void celebrate() const;

  // Its money. Adding and spending answer what he has then.
  double getBalls() const;
  void setBalls(double amount) const;
  double addBalls(double amount) const;
  double spendBalls(double amount) const;
  double getSnowSign() const;
  void setSnowSign(double amount) const;
  double addSnowSign(double amount) const;
  double spendSnowSign(double amount) const;

  // The tree.
  static Value newSpruceInfo() { return Value::record({{"level", 1}}); }
  int getSpruceValue(Key field) const;
  void setSpruceValue(Key field, const Value& value) const;
  SpruceInfo getSpruceInfo() const;
  geometry2::Point getSpruceBallsXY() const;  // where the next ball goes
  bool checkNeedBalls() const;
  bool checkUseBalls() const;
  void useBalls() const;
  Access checkDecorate() const;
  void decorate() const;

  // Its gifts. What the n-th of a tree holds is fixed.
  std::vector<SpruceGift> getGiftItemList() const;
  std::vector<SpruceGift> getGiftEliteItemList() const;
  Access checkBuySignGift() const;
  Access checkBuyBallsGift() const;
  void buySignGift() const;
  void buyBallsGift() const;
  void openGift() const;
  void openEliteGift() const;

 private:
  const Value& levelRow(int above = 0) const;
  int count(Key field, int change) const;
  void buyGift(const Value& price) const;
};

namespace main {
inline Slot<OldNewYear> newYear;
}

}  // namespace vastel
