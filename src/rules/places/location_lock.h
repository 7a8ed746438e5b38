#pragma once

#include <string>
#include <vector>

#include "base/access.h"
#include "base/presentation.h"
#include "base/random.h"
#include "base/registry.h"

namespace vastel {

// What bars the way into a place, and the methods {tool, isUsedUp, mult, energy, spendTime, adId, shopId} to
// get past it.
class LocationLock : public Registry {
 public:
  LocationLock();
  void initAll();
  Value init(Value lock) override;

  // Rolls the `lockDataList` of a place from its `lockList`. Each slot takes its draws from the stream
  // whether it uses them or not, so a town is locked alike on every visit.
  void addToArea(Value place, const Value& parent, Random& random = chance::rules) const;
  // The locks of a list of ids that the place may carry.
  std::vector<Value> getAreaLockObjList(const Value& ids, const Value& place) const;
  bool checkAccessArea(const Value& lock, const Value& place) const;

  // The methods of a lock: all that can be had now, by position, and the one for an advert.
  std::vector<Value> getMethodObjList(const Value& lock) const;
  const Value& getMethodObj(const Value& lock, int position) const;
  const Value& getMethodObjTv(const Value& lock) const;

  Access checkMethodObj(const Value& method) const;
  Access checkItemMethodObj(const Value& method) const;
  Access checkEnergyMethodObj(const Value& method) const;
  // Opens the present stage of the place and pays for it; the caller has checked the method.
  void runMethodObj(const Value& lock, const Value& method, const Value& place);

  // The picture of the lock, closed and open; a small one stands in until it has been fetched.
  PicturePath getImagePath(const Value& lock);
  PicturePath getImageUnlockPath(const Value& lock);

 private:
  Access checkAdvert(const Value& method) const;
  PicturePath pictureOf(const Value& lock, Key own, const std::string& id, const Value& stem);
};

}  // namespace vastel
