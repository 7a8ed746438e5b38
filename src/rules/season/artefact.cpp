/*
 * Raises the level of a season's item and hands out the season's perks, both by way of `craft`. A
 * purchase is first checked, then run, and only when that succeeds is the survivor changed and the
 * trackers told. The item's level isn't kept in the season: it is a value of the hero or, for a
 * dynamic one, worked out from his level at each call.
 */
#include <algorithm>

#include "base/helpers.h"
#include "rules/account/trackers.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "rules/season/season.h"

// What is bought with a season's money and kept for good.
namespace vastel {

namespace {

// The survivor's value that holds the level.
Key levelKey(const Season& season) { return Key(season.id().text() + "Level"); }

// Levels count from 1, so at the last one this finds an empty entry, which callers take to mean
// that there is nothing further.
const Value& nextLevel(const Season& season) { return season["itemLevelList"][season.getItemLevel() + 1]; }

}  // namespace

int Season::getItemLevel() const {
  const Value& levels = record["itemLevelList"];
  int level = levels.length();
  if (level == 0) return 0;
  // A stored value outside the list is brought back into it, so a season with levels never reports
  // 0.
  if (!record["isDynamicItemLevel"])
    return static_cast<int>(math2::limit(main::level->getHeroValue(levelKey(*this)), 1, level));
  // Goes down from the top to the first level whose need lies below the hero's: with needs of 1,
  // 10 and 20, a hero of 20 has level 2. An entry without a need is passed over, and level 1 is
  // the floor.
  const double heroLevel = main::level->getHeroValue("levelMax");
  while (level > 1 && levels[level]["needLevel"][1].number(heroLevel) >= heroLevel) --level;
  return level;
}

void Season::setItemLevel(int level) const {
  if (!record) return;
  main::level->editHeroValue(levelKey(*this), level);
  main::inventory->afterAction();  // what he wears has changed with it
}

Access Season::checkItemLevelUp() const {
  const Value& next = nextLevel(*this);
  return next ? main::craft->check({.event = next}) : Access{.isAllowed = false};
}

Value Season::getItemLevelUpNeed() const { return nextLevel(*this)["needEventCurrency"].copy(); }

// The first test leaves out seasons without levels, which have no next one either.
bool Season::checkItemLevelMax() const { return getItemLevel() > 0 && !nextLevel(*this); }

bool Season::itemLevelUp() const {
  // Worked out before `setItemLevel`, after which `getItemLevel` would already count the new one.
  const int level = getItemLevel() + 1;
  const Value& next = nextLevel(*this);
  if (!next || !main::craft->run({.event = next})) return false;
  setItemLevel(level);
  for (const EventTracker* tracker : trackers()) tracker->logSeasonItemLevelUp(record, level);
  return true;
}

void Season::itemLevelDown() const {
  if (getItemLevel() > 1) setItemLevel(getItemLevel() - 1);
}

std::vector<SeasonPerkData> Season::getPerkDataList() const {
  std::vector<SeasonPerkData> perks;
  // Makes `isCurrent` mark the first perk not held: if the first two of four are held, just the
  // third is current. `isTake` doesn't depend on this order.
  bool hasAllBefore = true;
  for (const Value& entry : record["perkDataList"].items()) {
    const Key perkId = entry["id"];
    const bool isHeld = main::perk->getLevel(perkId) > 0;
    perks.push_back({.entry = entry,
                     .id = perkId,
                     .baseId = record["baseId"],
                     .seasonEventId = id(),
                     .num = static_cast<int>(perks.size()) + 1,
                     .obj = main::perk->table[perkId],
                     .isCurrent = hasAllBefore && !isHeld,
                     .isTake = checkTakePerk(perkId).isAllowed});
    hasAllBefore = hasAllBefore && isHeld;
  }
  return perks;
}

Value Season::getSeasonPerkData(Key perkId) const {
  const Value& entries = record["perkDataList"];
  return entries[getPosFromObjList(entries, perkId)];
}

Access Season::checkTakePerk(Key perkId) const {
  const Value entry = getSeasonPerkData(perkId), perk = main::perk->table[perkId];
  // The perk must be in the perk table and in this season's list. One without a `levelList` counts
  // as having a single level, so it can be taken once.
  if (!getObjInfo() || !perk || !entry) return {.isAllowed = false};
  // Nothing is paid for a level that there isn't.
  if (main::perk->getLevel(perkId) >= std::max(perk["levelList"].length(), 1)) return {.isAllowed = false};
  return main::craft->check({.event = entry});
}

bool Season::takePerk(Key perkId) const {
  if (!checkTakePerk(perkId) || !main::craft->run({.event = getSeasonPerkData(perkId)})) return false;
  main::perk->addLevel(perkId);
  for (const EventTracker* tracker : trackers()) tracker->logSeasonPerk(record, main::perk->get(perkId));
  return true;
}

}  // namespace vastel
