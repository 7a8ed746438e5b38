#pragma once

#include "base/registry.h"

namespace vastel {

// The draw that follows an advert in the shop or on a television set that was found. Its table holds the
// prizes {id, rank, item= {item, quantity}}; the profile's `adTvInfo` counts the draws of all games.
class AdTv : public Registry {
 public:
  static constexpr int kRanks = 3;
  AdTv() : Registry("ad_tv_new") {}
  void initAll();
  Value init(Value prize) override;
  bool checkObjList(const Value& filter) const override;  // {obj, rank, itemId}

  // "count", "notRareCount", "notUncommonCount", "lastId"
  double getValue(Key key) const;
  void setValue(Key key, double value) const;

  Value getRewardObj(const Value& rank) const;  // a prize of rank 1, 2, 3 or "caps"
  Value getRewardList(int count) const;         // what runs past on the screen: {item, quantity}
  void start(const Value& adObj) const;

 private:
  Value drawRank() const;
};

namespace main {
inline Slot<AdTv> adTv;
}

}  // namespace vastel
