/*
 * Spends the points of his levels on perks and recipes, and takes what came with letters. Perks go
 * by a fixed order of liking, recipes by how far the thing they make beats what he holds.
 */
#include "learning.h"

#include <algorithm>

#include "rules/craft/recipe.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "rules/shop/mail.h"
#include "self.h"
#include "wants.h"

namespace vastel::player {

namespace {

// What he likes best comes first.
constexpr Key kFavourites[] = {
    "healthy",      "armourer",     "thick_hide",     "first_strike", "steady_hand", "nimble",   "rifleman",
    "gunslinger",   "brawler",      "machine_gunner", "shotgunner",   "bandolier",   "training", "pathfinder",
    "quick_healer", "rad_hardened", "small_appetite", "camel",        "tireless",    "nomad",    "sharp_eye"};

double likingOf(Key perkId) {
  // The earlier in the list, the higher: 21 for the first, 1 for the last, and 0 for a perk that
  // isn't there, as find() then gives the end.
  const auto found = std::ranges::find(kFavourites, perkId);
  return static_cast<double>(std::end(kFavourites) - found);
}

// First what he can wear and fight with, the best of it before the rest.
double useOf(const Value& recipe) {
  const Value& made = main::itemlist->get(recipe["give"][1][1]);
  const Key kind = kindOfGear(made);
  if (kind.isNone() || !canWear(made)) return 0;
  const bool isForFights = kind == Key("armor") || kind == Key("melee") || kind == Key("weapon");
  // Armour of grade 30 against 22 held gains 8, doubled to 16. What is no better than his own
  // gives 0.
  return std::max(gradeOf(made) - bestGradeHeld(kind), 0.0) * (isForFights ? 2 : 1);
}

void learnRecipes() {
  constexpr double kSpared = 3;  // points for what the next levels bring
  std::vector<std::pair<double, Key>> offer;
  for (const auto& [id, recipe] : main::recipe->getAll())
    if (recipe["cost"].number() > 0 && main::recipe->checkBuy(id)) offer.emplace_back(useOf(recipe), id);
  std::ranges::stable_sort(offer, std::greater(), &std::pair<double, Key>::first);
  // A recipe of no use to him is bought only while more than kSpared points are left. checkBuy()
  // is asked again, because the purchases before have used up points.
  for (const auto& [use, id] : offer)
    if ((use > 0 || main::level->getHeroValue("pointRecipe") > kSpared) && main::recipe->checkBuy(id))
      main::recipe->buy(id);
}

}  // namespace

void learn() {
  while (main::level->getHeroValue("pointPerk") >= 1) {
    const std::vector<PerkOffer> offer = main::level->getPerkListForLevel();
    if (offer.empty()) break;
    const auto best =
        std::ranges::max_element(offer, {}, [](const PerkOffer& one) { return likingOf(one.id); });
    // Without this a failed purchase would leave the points as they are and the loop without an
    // end.
    if (!main::perk->buy(main::perk->get(best->id))) break;
    think(10);
  }
  learnRecipes();
  for (const Value& letter : main::mail->getHaveInfoList()) main::mail->takeItemInfo(letter);
}

}  // namespace vastel::player
