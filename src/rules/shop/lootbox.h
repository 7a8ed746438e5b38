#pragma once

#include "base/registry.h"

namespace vastel {

// The boxes that the shop sells (content/shop/lootbox_list.lua). Each has groups of prizes, and each group
// its `chance`. The survivor holds them as a count in the character's `lootboxTable`, not as items.
class Lootboxes : public Registry {
 public:
  Lootboxes();
  void initAll();
  Value init(Value record) override;

  int getQuantity(Key boxId) const;  // 0 when he holds none
  void add(Key boxId, int count);
  // The share of the boxes that bring a prize of this group, guarantees aside: what the player is shown.
  double getChance(const Value& box, int group) const;

  // Opens one, saves, and shows its prizes on the screen "shop_lootbox". Answers them by the number of their
  // group, each {id, quantity}.
  Value open(Key boxId);
  // Opens so many at once and shows all prizes, a list of {item, quantity, rank= group}; the caller saves.
  Value instantOpen(Key boxId, int count);

 private:
  int take(Key boxId, int count);
  int chooseGroup(const Value& box);
};

}  // namespace vastel
