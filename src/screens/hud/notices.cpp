/*
 * Works out what the notices say and in which colour, and whether the mask notice is due, from the
 * cache, the equipment and the shop tables. It touches no widget: the caller puts the returned
 * text and colour on the button.
 */
#include "screens/hud/notices.h"

#include <cmath>

#include "base/text.h"
#include "rules/items/equipment.h"
#include "rules/shop/shop.h"
#include "rules/survivor/calculate.h"
#include "services/config/config.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {
constexpr engine::Colour kRed{1, 0, 0, 1}, kBlue{0.573, 0.675, 0.867, 1}, kYellow{0.945, 0.8, 0.239, 1},
    kGreen{0.749, 0.859, 0.282, 1};

// Rounds up, so a nearly worn out thing still shows 1% and 0% means wear of 100 or more. The
// colour follows the rounded number: car wear of 80.5 leaves 20% and is red, 79.5 leaves 21% and
// is blue.
hud::NoticeText durability(double wear, double danger, engine::Colour plain) {
  const double left = std::ceil(100 - wear);
  return {Value(left).str() + "%", left <= danger ? kRed : plain};
}
}  // namespace

hud::NoticeText hud::carNotice(double wear) { return durability(wear, 20, kBlue); }
hud::NoticeText hud::maskNotice(const Value& wear) {
  return wear ? durability(wear.number(), 10, kYellow) : NoticeText{"!!!", kRed};
}

hud::NoticeText hud::fuelNotice(double amount, double perKilometre) {
  constexpr double kLitre = 1000, kFar = 100;  // kilometres
  // An amount of 2500 shows "2" and 400 shows "<1". The colour goes by range instead: 2500 at 30 a
  // kilometre lasts about 83 kilometres, which is red.
  const std::string litres = amount <= 0       ? "0"
                             : amount < kLitre ? "<1"
                                               : Value(std::floor(amount / kLitre)).str();
  return {litres + tr("ltr"), amount / perKilometre < kFar ? kRed : kGreen};
}

double hud::fuelPerKilometre() {
  const Value vehicle = main::equipment->getObj("transport");
  const Value need = vehicle["events"]["onekmpassed"]["need"][1];
  const double mult =
      main::cache->get("isSlightlyOverload") ? main::config->game.get("overloadMult").number(1) : 1;
  return need[2].number(1) * mult;
}

// Two lookups: the config names the shop item for the fuel, and the table holds that item.
Value hud::fuelOffer(Key fuel) {
  return main::shop->table[main::shop->config.get("fuelNavigatorOffer")[fuel]];
}

// Without a mask, radiation equal to the resistance doesn't count yet; it has to exceed it.
bool hud::checkPanelGasmask() {
  return main::equipment->getObj("breath") ||
         main::cache->get("radiation").number() > main::calculate->get("radiationResist").number();
}

}  // namespace vastel
