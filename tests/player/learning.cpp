#include "learning.h"

#include <algorithm>

#include "rules/craft/recipe.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "rules/shop/mail.h"
#include "self.h"

namespace vastel::player {

namespace {

// What he likes best comes first.
constexpr Key kFavourites[] = {
    "healthy",      "armourer",     "thick_hide",     "first_strike", "steady_hand", "nimble",   "rifleman",
    "gunslinger",   "brawler",      "machine_gunner", "shotgunner",   "bandolier",   "training", "pathfinder",
    "quick_healer", "rad_hardened", "small_appetite", "camel",        "tireless",    "nomad",    "sharp_eye"};

double likingOf(Key perkId) {
  const auto found = std::ranges::find(kFavourites, perkId);
  return static_cast<double>(std::end(kFavourites) - found);
}

}  // namespace

void learn() {
  while (main::level->getHeroValue("pointPerk") >= 1) {
    const std::vector<PerkOffer> offer = main::level->getPerkListForLevel();
    if (offer.empty()) break;
    const auto best =
        std::ranges::max_element(offer, {}, [](const PerkOffer& one) { return likingOf(one.id); });
    if (!main::perk->buy(main::perk->get(best->id))) break;
    think(10);
  }
  for (const auto& [id, recipe] : main::recipe->getAll())
    if (recipe["cost"].number() > 0 && main::recipe->checkBuy(id)) main::recipe->buy(id);
  for (const Value& letter : main::mail->getHaveInfoList()) main::mail->takeItemInfo(letter);
}

}  // namespace vastel::player
