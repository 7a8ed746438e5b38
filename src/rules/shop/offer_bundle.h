#pragma once

#include <vector>

#include "base/registry.h"

namespace vastel {

// What offers may cost (content/shop/offer_tier_list.lua). The player stands on one tier, the character's
// `offerTierId`, and moves up by buying and down by letting offers pass.
class OfferTiers : public Registry {
 public:
  OfferTiers() : Registry("offer_tier") {}
  Value getObjByInappId(const Value& inappId) const;
  Value getCurrent() const;                                    // the cheapest, until an offer has run
  std::vector<Value> getNextObjList(const Value& tier) const;  // it and those that are tried after it
};

// What may go into an offer that is put together, and what it is worth: {id, cents, minOfferCents, level,
// itemExtra}. A bundle is a list of {item, quantity, cents}.
class OfferItems : public Registry {
 public:
  explicit OfferItems(const Value& config) : Registry("offer_item"), config_(config) {}

  // An offer of the tier; nothing when it can afford no equipment that is better than the survivor's.
  Value newGenerateObj(const Value& tier) const;
  Value getGenerateItemList(const Value& tier) const;
  bool checkItem(const Value& itemId, const Value& tier) const;

  struct Share {
    Value entries = Value::table();
    double cents = 0;  // what they take from the budget
  };
  Share getOfferEquipList(const Value& tier, const Value& category, double budget) const;
  Share getOfferItemList(const Value& tier, const Value& category, double budget, int limit = 1) const;
  Value getOfferCaps(double budget) const;  // a round number of caps that is worth at least so much

 private:
  Value fillAmount(const Value& entry, double budget) const;
  const Value& config_;
};

// Whether the survivor's highest level is at least a number, or within {from, to}; true for nothing.
bool checkOfferLevel(const Value& level);

}  // namespace vastel
