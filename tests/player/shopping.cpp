#include "shopping.h"

#include <algorithm>

#include "learning.h"
#include "rules/account/profile.h"
#include "rules/items/itemlist.h"
#include "rules/shop/goods.h"
#include "rules/shop/shop.h"
#include "self.h"
#include "wants.h"

namespace vastel::player {

void spendCaps() {
  constexpr Key kPages[] = {"equipment", "weapon", "consumables"};
  constexpr Key kFirst[] = {"ammo", "medicine", "transport", "weapon", "melee", "breath", "armor"};
  constexpr double kPause = 24;  // hours between two looks into the shop
  if (std::abs(hours() - self.shoppedAt) < kPause) return;
  self.shoppedAt = hours();
  const Wants wants = Wants::ofBackpack();
  const auto urgencyOf = [&](const Value& thing) -> int64_t {
    Key kind = kindOfGear(thing);
    const bool isGear = !kind.isNone();
    for (const Key supply : {Key("ammo"), Key("medicine")})
      if (!isGear && checkTag(thing, supply)) kind = supply;
    // A vehicle brings its fuel along, so that he needn't have any.
    const bool isOfUse =
        kind == Key("transport") ? gradeOf(thing) > bestGradeHeld(kind) + 2 : wants.lacks(thing["id"]) > 0;
    return isOfUse ? std::ranges::find(kFirst, kind) - std::begin(kFirst) + 1 : 0;
  };
  std::vector<std::pair<int64_t, Value>> offers;
  for (const Key page : kPages)
    for (const Value& panel : main::shop->getShopCategoryList(page)) {
      const Value& goods = panel["obj"];
      const Value& thing = main::itemlist->get(goods["item"] ? goods["item"][1] : goods["itemList"][1][1]);
      const int64_t urgency = urgencyOf(thing);
      if (urgency > 0 && urgency <= std::ssize(kFirst) && goods["needCaps"])
        offers.emplace_back(urgency, goods);
    }
  std::ranges::stable_sort(offers, std::greater(), &std::pair<int64_t, Value>::first);
  for (const auto& [urgency, goods] : offers)
    if (main::shop->buy(goods))
      note("buys %s for %.0f caps, and has %.0f left", goods["id"].str().c_str(), goods["needCaps"].number(),
           main::profile->getCaps());
  learn();  // it comes by mail
}

}  // namespace vastel::player
