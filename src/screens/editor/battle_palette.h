#pragma once

#include <set>

#include "rules/battle/grid/terrain.h"
#include "screens/editor/kit.h"

namespace vastel::editor {

// A terrain or a piece of decor, shrunk until all of it fits a square.
Widget drawPiece(const Widget& parent, const Value& piece, double side);

// The pieces that a battle map is painted with, as tiles in a list.
struct Palette {
  const battle::Pieces* pieces = nullptr;
  Key category = "all";
  size_t tilesInRow = 6;
  std::set<std::string> folded = {};  // groups
};
// Keeps the rows that are there: clear the list when the pieces or the category have changed.
void showPalette(const Widget& list, const Palette& palette, const Value& chosenId,
                 std::function<void(const Value& pieceId)> choose,
                 std::function<void(const std::string& group)> fold);

}  // namespace vastel::editor
