#pragma once

#include <string_view>

#include "base/registry.h"

namespace vastel {

// Links that open the game with a gift or an offer: "vastelsurvival://gift/gift1?anything". One that was
// received waits in the profile's `deeplinkList` until a game is loaded; its gift waits in the character's
// `deeplinkRewardList` until it is taken. The records are told in content/shop/deeplink_list.lua.
class Deeplinks : public Registry {
 public:
  Deeplinks();
  void initAll();

  // {obj, deeplinkWeb}: whether a record can run, for that link when one is given.
  bool checkObjList(const Value& filter) const override;
  static bool checkDeeplinkWeb(const Value& record, std::string_view link);
  static bool checkLimit(const Value& record);

  // Puts the links of this run into the profile; and runs those of the profile when a game is ready for them.
  void keepReceived() const;
  void verifyDeeplinkAll() const;
  void run(const Value& record) const;

  // A gift that waits: {id, objId, exp, give, addCurrency, addSeasonExp, timeAdd, hash}.
  static Value newInfoReward(const Value& record, double time);
  Value checkTakeReward() const;  // the first of them, if any
  Value getRewardInfoDesc(
      const Value& rewardInfo) const;  // {deeplinkObj, name, text, bgImage, bgMask, giveAll}
  void takeReward(const Value& rewardInfo) const;
  // Over the free map each gift shows its card by itself, once in a run.
  void verifyOpenUI() const;

  // For those who hand links out: what each grants, as "_deeplink_list.txt" among the documents.
  void exportFile() const;
};

namespace main {
inline Slot<Deeplinks> deeplink;
}

}  // namespace vastel
