#pragma once

#include <vector>

#include "base/value.h"
#include "rules/battle/terms.h"

// What the editor does to the record of a battle map or of its decor. Those that answer say whether it
// changed.
namespace vastel::editor {

bool setPiece(Value layout, battle::Spot spot, const Value& pieceId);
// A cell is the start of one side at most; a new one is the last of its side.
bool addSpawn(Value map, Key side, battle::Spot spot);
bool removeSpawn(Value map, battle::Spot spot);
void toggleBiome(Value map, const Value& biomeId);

void addEffect(Value map, const Value& effectId);
void addFaction(Value map, const Value& factionId);
void removeEffect(Value map, int position);  // the factions go with the last one
void removeFaction(Value map, int position);

enum class MapKind : uint8_t { all = 1, random, quest };
// Those whose id begins with the text; without a text, those of the kind.
std::vector<Value> getMapList(const std::string& searchText, MapKind kind);

}  // namespace vastel::editor
