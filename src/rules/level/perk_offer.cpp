#include <algorithm>

#include "base/helpers.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

// Which perks the survivor has, and which he is offered. The offer is drawn from a stream of its own, seeded
// from the save, so that neither closing the screen nor loading again brings a better one.
namespace vastel {

namespace {

constexpr size_t kOffered = 5;
constexpr int kLeastLevel = 10;  // below it there would be too few to choose from
constexpr int kSeeds = 1000;

using Offers = std::vector<PerkOffer>;

Offers candidatesOf(Key type, double heroLevel) {
  Offers found;
  for (const auto& [position, id] : main::perk->config.get("playerPerkList")) {
    const Value& perk = main::perk->get(id);
    const int next = main::perk->getLevel(id) + 1;
    const Value& needed = perk["levelList"][next];
    if (Key(perk["type"]) == type && needed && needed.number() <= heroLevel) found.push_back({id, next});
  }
  return found;
}

int weightOf(const Value& perk) {
  const int rank = perk["rank"].whole(1);
  return rank <= 1 ? 5 : rank == 2 ? 2 : 1;
}

// Moves candidates into the offer until it has that many: the important ones first, else by weight.
void drawInto(Offers& offer, size_t count, Offers& candidates, Random& random) {
  const auto isImportant = [](const PerkOffer& one) { return !!main::perk->get(one.id, "isImportant"); };
  while (offer.size() < count && !candidates.empty()) {
    const bool onlyImportant = std::ranges::any_of(candidates, isImportant);
    Value weights = Value::table();
    for (const PerkOffer& one : candidates)
      weights.push(onlyImportant && !isImportant(one) ? 0 : weightOf(main::perk->get(one.id)));
    const int position = math2::getSelectMassList(weights, static_cast<int64_t>(sum2(weights)), random);
    offer.push_back(candidates[position - 1]);
    candidates.erase(candidates.begin() + position - 1);
  }
}

uint64_t seedOfOffer() {
  if (!main::character->get("perkSeed").isNumber()) {
    main::character->edit("perkSeed", chance::rules.draw(kSeeds));
    main::game->save();
  }
  return main::character->get("perkSeed").whole() + main::character->get("perkActionNum").whole();
}

}  // namespace

std::vector<Key> Level::getPurchasedPerkList() const {
  std::vector<Key> held;
  for (const auto& [id, perk] : main::perk->getAll())
    if (main::perk->getLevel(id) > 0) held.push_back(id);
  std::ranges::stable_sort(held, std::greater(), [](Key id) { return main::perk->get(id, "rank").number(); });
  return held;
}

std::vector<PerkOffer> Level::getPerkListForLevel() {
  const double level = std::max<double>(getHeroValue("levelMax"), kLeastLevel);
  Offers peace = candidatesOf("peace", level), battle = candidatesOf("battle", level), offer;
  Random random(seedOfOffer());
  drawInto(offer, random.draw(100) <= 50 ? 3 : 2, peace, random);
  drawInto(offer, kOffered, battle, random);
  drawInto(offer, kOffered, peace, random);
  random.shuffle(offer);
  return offer;
}

}  // namespace vastel
