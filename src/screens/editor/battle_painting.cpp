/*
 * Edits the records behind the map editor: pieces in cells, starting places, biomes, effects and
 * factions; it also picks the map ids that the chooser lists. The functions change the record they
 * are given in place and draw nothing, so the caller redraws. Additions create the inner tables
 * they need, while removals by position share removeFrom.
 */
#include "screens/editor/battle_painting.h"

#include "base/helpers.h"
#include "rules/battle/battle.h"
#include "screens/editor/canvas.h"

namespace vastel::editor {

namespace {

// A start is either a record with x and y or a pair by position: for {4, 2} the names are missing,
// so x is taken from 1 and y from 2.
bool isAt(const Value& start, battle::Spot spot) {
  return start["x"].whole(start[1].whole()) == spot.x && start["y"].whole(start[2].whole()) == spot.y;
}

// A list that becomes empty leaves its record.
void removeFrom(Value record, Key name, int position) {
  const Value list = record[name];
  if (position < 1 || position > list.length()) return;
  list.tableOrNull()->removeAt(position);
  if (list.length() == 0) record.set(name, {});
}

}  // namespace

// Only a cell that already holds something is repainted; where getCell finds nothing, no cell is
// added.
bool setPiece(Value layout, battle::Spot spot, const Value& pieceId) {
  const Value old = battle::Layouts::getCell(layout, spot.x, spot.y);
  if (old.isNothing() || old == pieceId) return false;
  layout.sub("cell").sub(spot.x).set(spot.y, pieceId);
  return true;
}

bool addSpawn(Value map, Key side, battle::Spot spot) {
  Value starts = map.sub("listPosForUnit").sub(side);
  if (starts.length() > 0 && isAt(starts[starts.length()], spot)) return false;
  // Clears the spot on both this side and the others before the push. With starts A, B, C, adding
  // A again gives B, C, A; adding C changes nothing.
  removeSpawn(map, spot);
  starts.push(Value::list({spot.x, spot.y}));
  return true;
}

bool removeSpawn(Value map, battle::Spot spot) {
  bool isChanged = false;
  // Goes from the end, because removing an entry moves the later ones down and a forward loop
  // would skip one.
  for (const auto& [side, starts] : map["listPosForUnit"])
    for (int at = starts.length(); at >= 1; --at)
      if (isAt(starts[at], spot)) starts.tableOrNull()->removeAt(at), isChanged = true;
  return isChanged;
}

// Taking away the last biome drops needBiome itself, and getMapList then counts the map as quest
// instead of random.
void toggleBiome(Value map, const Value& biomeId) {
  if (const int at = indexOf2(map["needBiome"], biomeId)) return removeFrom(map, "needBiome", at);
  map.sub("needBiome").push(biomeId);
}

void addEffect(Value map, const Value& effectId) {
  if (effectId && !indexOfList(map["addEffectList"], "id", effectId))
    map.sub("addEffectList").push(Value::record({{"id", effectId}}));
}

void addFaction(Value map, const Value& factionId) {
  if (factionId && !indexOf2(map["addEffectList"]["factionList"], factionId))
    map.sub("addEffectList").sub("factionList").push(factionId);
}

void removeEffect(Value map, int position) { removeFrom(map, "addEffectList", position); }

void removeFaction(Value map, int position) { removeFrom(map["addEffectList"], "factionList", position); }

std::vector<Value> getMapList(const std::string& searchText, MapKind kind) {
  std::vector<Value> ids = idsInOrder(main::battle->map);
  std::erase_if(ids, [&](const Value& id) {
    // A search text overrides the kind, so it also finds maps of the other kinds.
    if (!searchText.empty()) return !id.str().starts_with(searchText);
    return kind != MapKind::all && main::battle->map.table[id].has("needBiome") != (kind == MapKind::random);
  });
  return ids;
}

}  // namespace vastel::editor
