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
  constexpr Key kOrder[] = {"armor", "breath", "melee", "weapon", "transport", "medicine", "ammo"};
  constexpr double kPause = 24;  // hours between two looks into the shop
  if (std::abs(hours() - self.shoppedAt) < kPause) return;
  self.shoppedAt = hours();
  const Wants wants = Wants::ofBackpack();
  // Its place in that order, or the end of it for what he has no use for.
  const auto placeOf = [&](const Value& thing) {
    Key kind = kindOfGear(thing);
    const bool isGear = !kind.isNone();
    for (const Key supply : {Key("ammo"), Key("medicine")})
      if (!isGear && checkTag(thing, supply)) kind = supply;
    // A vehicle brings its fuel along, so that he needn't have any.
    const bool isOfUse =
        kind == Key("transport") ? gradeOf(thing) > bestGradeHeld(kind) + 2 : wants.lacks(thing["id"]) > 0;
    return isOfUse ? std::ranges::find(kOrder, kind) - std::begin(kOrder) : std::ssize(kOrder);
  };
  std::vector<std::pair<ptrdiff_t, Value>> offers;
  for (const Key page : kPages)
    for (const Value& panel : main::shop->getShopCategoryList(page)) {
      const Value& goods = panel["obj"];
      const Value& thing = main::itemlist->get(goods["item"] ? goods["item"][1] : goods["itemList"][1][1]);
      if (const ptrdiff_t place = placeOf(thing); place < std::ssize(kOrder) && goods["needCaps"])
        offers.emplace_back(place, goods);
    }
  std::ranges::stable_sort(offers, {}, &std::pair<ptrdiff_t, Value>::first);
  for (const auto& [place, goods] : offers)
    if (main::shop->buy(goods))
      note("buys %s for %.0f caps, and has %.0f left", goods["id"].str().c_str(), goods["needCaps"].number(),
           main::profile->getCaps());
  learn();  // it comes by mail
}

}  // namespace vastel::player
