/*
 * Keeps the sides of battles in one list and answers who is hostile, allied or quicker. Records
 * enter through init(), and each question searches the list by id. get() returns pointers into
 * that list, so they must not be kept across another init().
 */
#include "rules/battle/factions.h"

#include "base/content.h"

namespace vastel::battle {

void Factions::initAll() {
  for (const Value& record : content("battle/faction_list").items()) init(record);
}

void Factions::init(const Value& record) {
  // A record with a known id replaces the old one and moves to the end, behind others of equal
  // initiative.
  std::erase_if(all_, [&](const Faction& faction) { return faction.id == Key(record["id"]); });
  all_.push_back({.id = record["id"],
                  .initiative = record["initiative"].number(1),
                  .allies = keysOf(record["allies"]),
                  .enemies = keysOf(record["enemies"]),
                  .isControlPlayer = static_cast<bool>(record["isControlPlayer"])});
}

const Faction* Factions::get(Key id) const {
  for (const Faction& faction : all_)
    if (faction.id == id) return &faction;
  return nullptr;
}

bool Factions::checkEnemy(Key a, Key b) const {
  const Faction *first = get(a), *second = get(b);
  return first && second && (holds(first->enemies, b) || holds(second->enemies, a));
}

bool Factions::checkAlly(Key a, Key b) const {
  const Faction *first = get(a), *second = get(b);
  return first && second && (a == b || holds(first->allies, b) || holds(second->allies, a));
}

double Factions::getInitiative(Key id) const {
  const Faction* faction = get(id);
  return faction ? faction->initiative : 1;
}

Keys Factions::getListInitiative() const {
  Keys ids;
  for (const Faction& faction : all_) ids.push_back(faction.id);
  // Stable, so equals keep their order in the list: initiatives 1, 2, 1 of a, b, c give b, a, c.
  std::ranges::stable_sort(ids, [this](Key a, Key b) { return getInitiative(a) > getInitiative(b); });
  return ids;
}

}  // namespace vastel::battle
