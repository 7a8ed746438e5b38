/*
 * Follows how far each place has been opened and emptied, in the survivor's record. unlockArea
 * opens the present stage, setSearchLooted moves on to the next, and after the last one setLooted
 * swaps the number for an entry in a looted list. Respawning takes away both, so the place begins
 * again at its first lock. The record of the place is only read.
 */
#include <charconv>

#include "base/helpers.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"

// What the survivor has opened and looted. His record holds one number for each place that he has begun: the
// stages that are searched, doubled, and 1 more when the present one is open.
namespace vastel {

namespace {

constexpr Key kUnlocked = "areaUnlockTable", kLooted = "lootedArea", kLootedSites = "lootedMiniloc",
              kLootedTime = "lootedLocationTime";

// The list of the record in which a place is noted once it is looted, and as what.
struct Mark {
  std::vector<Key> list;
  Value id;
};
// A site is noted by its cell number in a list of its town, other places by id in one common list.
Mark markOf(const Value& place) {
  if (kindOf(place) == MINILOC) return {{kLootedSites, place["parentId"]}, place["cellNum"]};
  return {{kLooted}, place["id"]};
}
// The same from an id, also of a site that isn't laid out now; nothing when its town is unknown.
std::optional<Mark> markOf(Key id) {
  const auto site = getPosOnNameCity(id);
  if (!site) return Mark{{kLooted}, id};
  const Value& city = main::location->get(site->cityId);
  if (!city) return {};
  // Cells count row by row from 1: with 5 to a row, column 2 of row 3 is 5 * 2 + 2 = 12. This has
  // to agree with the `cellNum` of a site that is laid out, or its mark wouldn't be found.
  return Mark{{kLootedSites, site->cityId}, city["mini_count"].whole() * (site->row - 1) + site->column};
}

const Value& record() { return main::character->getAll(); }
bool isMarked(const Mark& mark) { return indexOf2(record().get(mark.list), mark.id) != 0; }

}  // namespace

// "m_3*2-town" gives column 3, row 2 and "town". The first dash ends the row, so the id of the
// town may hold dashes itself.
std::optional<SitePosition> getPosOnNameCity(Key id) {
  const std::string_view text = id.name();
  const size_t star = text.find('*'), line = text.find('-');
  if (!text.starts_with("m_") || star == text.npos || line == text.npos || star > line) return {};
  SitePosition site{.cityId = text.substr(line + 1)};
  std::from_chars(text.data() + 2, text.data() + star, site.column);
  std::from_chars(text.data() + star + 1, text.data() + line, site.row);
  return site;
}

int Location::getUnlockValue(const Value& place) const { return record()[kUnlocked][place["id"]].whole(); }

// Whole division: 0 and 1 are stage 1, 2 and 3 are stage 2.
int Location::getLockNum(const Value& place) const { return getUnlockValue(place) / 2 + 1; }

const Value& Location::getCurrentLockObj(const Value& place) const {
  return lock.get(place["lockDataList"][getLockNum(place)]["id"]);
}

const Value& Location::getLockObj(const Value& place) const {
  return checkUnlockArea(place) ? Value::nothing : getCurrentLockObj(place);
}

bool Location::getNextLoot(const Value& place) const {
  return place["lockDataList"].has(getLockNum(place) + 1);
}

Key Location::getStageLoot(const Value& place, Key field) const {
  const Value& stages = place["lockDataList"];
  // Held at the last stage. A stage without loot of its own, like a place without stages, takes
  // the field of the place.
  const Value& loot = stages[std::min(getLockNum(place), stages.length())][field];
  return loot ? loot : place[field];
}
Key Location::getLootId(const Value& place) const { return getStageLoot(place, "lootId"); }
Key Location::getMinilocLootId(const Value& place) const { return getStageLoot(place, "minilocLootId"); }

// The looted list has to be asked too, since setLooted clears the number.
bool Location::checkUnlockArea(const Value& place) const {
  return getUnlockValue(place) % 2 == 1 || checkLooted(place);
}

// True only until the first stage is opened; from then on the number or the looted mark is there.
bool Location::checkRunRandomEvent(const Value& place) const {
  return getUnlockValue(place) == 0 && !checkLooted(place);
}

void Location::unlockArea(const Value& place, int stage) {
  main::character->edit({kUnlocked, place["id"]}, 2 * stage - 1);
}

bool Location::checkLooted(const Value& place) const { return isMarked(markOf(place)); }

bool Location::checkLootedForId(Key id) const {
  // An id that is neither registered nor a site's counts as not looted, without a look at the
  // list.
  if (const Value& place = get(id)) return checkLooted(place);
  const auto mark = getPosOnNameCity(id) ? markOf(id) : std::nullopt;
  return mark && isMarked(*mark);
}

void Location::setLooted(const Value& place) {
  const Mark mark = markOf(place);
  // Noted once at most, because respawnLoot takes out a single entry and a second would keep the
  // place looted.
  if (!isMarked(mark)) Value(record()).edit(mark.list, mark.id, "insert");
  main::character->edit({kUnlocked, place["id"]}, {});
  if (place["isRespawn"]) main::character->edit({kLootedTime, place["id"]}, record()["seconds"].number());
}

// With two stages the number goes 1, 2 (the second still locked), 3 once that is opened, and then
// the place is looted.
void Location::setSearchLooted(const Value& place) {
  if (getNextLoot(place))
    main::character->edit({kUnlocked, place["id"]}, 2 * getLockNum(place));
  else
    setLooted(place);
}

void Location::respawnLoot(Key id) {
  if (record()[kUnlocked]) main::character->edit({kUnlocked, id}, {});
  const auto mark = markOf(id);
  // A site whose town is unknown loses its number but keeps its mark.
  if (!mark) return;
  const Value& looted = record().get(mark->list);
  if (const int at = indexOf2(looted, mark->id)) looted.tableOrNull()->removeAt(at);
}

void Location::setRespawnLoot(const Value& place) {
  respawnLoot(place["id"]);
  if (record()[kLootedTime]) main::character->edit({kLootedTime, place["id"]}, {});
}

void Location::verifyRespawnAll() {
  const double now = record()["seconds"].number();
  for (const Key id : typeTable_[LOCATION]) {
    const Value& place = get(id);
    if (!place["isRespawn"]) continue;
    const Value &looted = record()[kLootedTime][id], &visited = record()["locationTime"][id];
    // Without a time of looting the last visit counts, so a place that was opened but not emptied
    // is reset too. One never visited counts from now, which makes the time passed 0.
    const double since = looted ? looted.number() : visited.number(now);
    if (now - since >= place["respawnTime"].number()) setRespawnLoot(place);
  }
}

}  // namespace vastel
