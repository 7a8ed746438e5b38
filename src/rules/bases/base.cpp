// What a base is and what the survivor is to it.
#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "rules/bases/base_npc.h"
#include "rules/bases/npc.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"

namespace vastel {

namespace {

const ConfigPart& config() { return main::baseNpc->config; }

// How many of the rising thresholds a value has reached.
int levelAt(const Value& thresholds, double value) {
  // Lists count from 1, so the position is the level: with thresholds 0, 100 and 300 a value of
  // 150 stops at 2, and exactly 300 gives 3. An empty list gives 0.
  int level = thresholds.length();
  while (level > 0 && thresholds[level].number() > value) --level;
  return level;
}

}  // namespace

Value Base::getObjInfo() const { return record ? main::character->get("baseNpcTable", id()) : Value(); }

// The setters come through here, so the saved record is made at the first write and the getters
// leave no trace. For an unknown base nothing is made and the result is empty.
Value Base::makeObjInfo() const {
  if (record && !getObjInfo())
    main::character->edit(
        {"baseNpcTable", id()},
        Value::record({{"id", id()}, {"questList", Value::table()}, {"questSlotList", Value::table()}}));
  return getObjInfo();
}

BaseDescription Base::getDescription() const {
  // The goal is the threshold of the next level, or the last one at the top: with 0, 100 and 300,
  // a reputation of 150 shows as 150/300.
  const double goal = getLevelRep(std::min(getReputationLevel() + 1, getReputationList().length()));
  return {.name = std::string(record["name"].text()),
          .repText = getReputationText(),
          .repProgress = Value(std::min(getReputation(), goal)).str() + "/" + Value(goal).str(),
          .questCount = getObjInfo()["questList"].length(),
          .questLimit = config().get("baseQuestLimit").whole()};
}

double Base::getReputation() const { return getObjInfo()["rep"].number(); }

void Base::setReputation(double value) const {
  // The last threshold is the ceiling, and what goes beyond it is lost.
  makeObjInfo().set("rep", std::min(value, getLevelRep(getReputationList().length())));
}

void Base::addReputation(double change) const {
  // The level is read before the change and its threshold is the floor: if the level began at 100,
  // a reputation of 120 less 50 gives 100 and not 70.
  setReputation(std::max({getReputation() + change, getLevelRep(getReputationLevel()), 0.0}));
}

const Value& Base::getReputationList() const {
  return record["repList"] ? record["repList"] : config().get("reputationList");
}

// At least 1, so that it is a position in the list even below the first threshold.
int Base::getReputationLevel() const { return std::max(levelAt(getReputationList(), getReputation()), 1); }

double Base::getLevelRep(int level) const { return getReputationList()[level].number(); }

std::string Base::getReputationText(int level) const {
  const Value& names = config().get("reputationText");
  // Level 0 stands for the present one. Levels beyond the end of the names share the last name.
  return strings.get(names[std::min(level ? level : getReputationLevel(), names.length())].path()).str();
}

double Base::getNpcRep(Key npcId) const { return getObjInfo()["npcRepTable"][npcId].number(); }

void Base::setNpcRep(Key npcId, double value) const {
  // Kept as a whole number from 0 up. Without an NPC nothing is written.
  if (!npcId.isNone()) makeObjInfo().edit({"npcRepTable", npcId}, std::max(math2::round(value), 0.0));
}

void Base::addNpcRep(Key npcId, double change) const { setNpcRep(npcId, getNpcRep(npcId) + change); }

// Two tables share this name: the one in the record holds the thresholds, the saved one what has
// been reached.
int Base::getNpcRepLevel(Key npcId) const { return levelAt(record["npcRepTable"][npcId], getNpcRep(npcId)); }

Key Base::getCurrencyId() const {
  return record["currencyId"] ? record["currencyId"] : config().get("currencyList", 1);
}

// A currency that has no worth in the settings counts as 1.
double Base::getCurrencyWorth() const { return config().get("currencyWorth", getCurrencyId()).number(1); }

const Value& Base::getAreaObj() const {
  return record["areaId"] ? main::location->get(record["areaId"]) : Value::nothing;
}

double Base::getDistanceBetweenBase(const Base& other) const {
  const Value &here = getAreaObj(), &there = other.getAreaObj();
  if (!here || !there) return 0;
  // A straight line in tiles, then turned into km: 3 across and 4 down make 5 tiles, times
  // tileSizeKm.
  return std::hypot(here["x"].number() - there["x"].number(), here["y"].number() - there["y"].number()) *
         main::config->map.get("tileSizeKm").number();
}

std::vector<Key> Base::getNearBaseList() const {
  std::vector<Key> ids;
  for (const Value& id : record["nearBaseList"].items()) {
    const Base near = main::baseNpc->getBase(id);
    // An id without a record is passed over as well.
    if (near && near["nearLevel"].number() <= main::level->getHeroValue("levelMax")) ids.push_back(id);
  }
  return ids;
}

std::optional<PicturePath> Base::getImagePath() const {
  if (record["image"]) return PicturePath{record["image"].str()};
  return record["imageId"] ? main::images->getImagePath(record["imageId"]) : std::nullopt;
}

// The record names a role, and the redirect turns it into whoever plays that role here before the
// lookup.
Value Base::getServiceNpcObj(Key field) const { return main::npc->table[getRedirectNpcId(record[field])]; }

Key Base::getRedirectNpcId(Key npcId) const {
  const Value& other = record["npcRedirectTable"][npcId];
  return other ? Key(other) : npcId;
}

Key Base::getUnredirectNpcId(Key npcId) const {
  // The table leads from role to player, so the way back is a search by value. If somebody plays
  // several roles, the first one found is returned.
  for (const auto& [role, player] : record["npcRedirectTable"])
    if (Key(player) == npcId) return role;
  return npcId;
}

}  // namespace vastel
