#pragma once

#include <vector>

#include "base/access.h"
#include "base/random.h"
#include "base/registry.h"
#include "base/slot.h"

namespace vastel {

// Which of a box's rewards.
struct RewardFilter {
  Key groupId = {};
  bool isOnlyOne = false;    // the unique ones
  bool notHaveItem = false;  // but no unique one that the survivor owns
};
// Draws that cost nothing, for designers.
struct BoxTrial {
  int quantity = 1;
  bool notRemoveInfo = false;  // goes on from the present progress and belongings
  bool isPrint = false;
};

// The boxes of the seasons (content/shop/lootbox2_list.lua), bought and opened in one step for one reward,
// drawn by weight or forced by its group's guarantee. The progress on a box, called `info` here, is {id,
// objId, groupTable, countBuy, countOpen} in the character's `lootboxList`. What the n-th box of a game holds
// is fixed, so loading an older save wins nothing.
class WeightedLootboxes : public Registry {
 public:
  WeightedLootboxes() : Registry("lootbox2") {}
  void initAll();
  // Gives each reward its `chanceText`, its share of the weights: what the player is shown.
  Value init(Value record) override;

  Value getLootboxInfo(const Value& box) const;  // nothing before the first purchase
  Value newInfoObj(const Value& box) const;
  void removeObjInfo(const Value& box) const;

  // The ways to pay: action records.
  Value getBuyEventObj(const Value& box, int buyEventId = 1) const { return box["buyEventList"][buyEventId]; }
  Value getBuyEventObjList(const Value& box) const { return box["buyEventList"].copy(); }
  // Without a payment, the box's first.
  Access checkBuy(const Value& box, const Value& buyEventObj = {}) const;
  // Pays, draws, gives and saves. Answers the reward, with `isLuck` or `isGuarant`, `countTryGroup` and
  // `isReplaceItem`; nothing when the price cannot be paid.
  Value buy(const Value& box, const Value& buyEventObj = {});

  // Copies of its rewards, with `isHaveItem`.
  std::vector<Value> getItemDataList(const Value& box, const RewardFilter& filter = {}) const;
  bool checkItemData(const Value& itemData, const RewardFilter& filter) const;
  bool checkHaveItemData(const Value& itemData) const;
  bool checkReceiveFullReward(const Value& box) const;  // he owns all that is unique

  // The draw alone; it changes nothing.
  Value getRewardItemData(const Value& box, const Value& info, Random& random) const;
  uint64_t getRandomSeed(const Value& box, const Value& info) const;
  void addRandomSeed(Value info) const;

  // For designers; they take the box's rewards from the survivor and give him those drawn. The second draws
  // until he has all that is unique and answers {id, count, buyEventList with the prices of all}.
  void tryBuyObj(const Value& box, const BoxTrial& trial = {});
  Value tryBuyObjFull(const Value& box);
  void removeItemAll(const Value& box) const;

 private:
  Value progressOn(const Value& box) const;
  Key dueGroup(const Value& box, const Value& info) const;
  Value drawAndGive(const Value& box, Value info, Random& random) const;
};

namespace main {
inline Slot<WeightedLootboxes> lootbox2;
}

}  // namespace vastel
