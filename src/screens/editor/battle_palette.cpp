/*
 * Turns the pieces of a palette into a scrolling list of group titles and rows of tiles. The
 * pieces are first cut into lines, from which come both the row keys and the rows themselves. Taps
 * are only passed on through the two callbacks; the caller owns the chosen id and the set of
 * folded groups and shows the palette again after changing them.
 */
#include "screens/editor/battle_palette.h"

#include <algorithm>

#include "rules/battle/grid/cell.h"
#include "screens/battle/field.h"
#include "screens/editor/canvas.h"

namespace vastel::editor {

namespace {

// A row of tiles, or without any the title of a group.
struct Line {
  std::string groupId, title;
  std::vector<Value> pieces;
};

// The category "all" becomes a single group without a name, so linesOf gives it no title to tap.
std::vector<battle::Pieces::PaletteGroup> groupsOf(const Palette& palette) {
  if (palette.category != "all") return palette.pieces->getCategoryGroupList(palette.category);
  battle::Pieces::PaletteGroup all;
  for (const Value& id : idsInOrder(*palette.pieces)) all.terrainObjList.push_back(palette.pieces->table[id]);
  return {all};
}

// A folded group keeps its title, which is what unfolds it. With 6 tiles in a row, 14 pieces give
// lines of 6, 6 and 2. The number of tiles in a row must not be 0, as it divides the position.
std::vector<Line> linesOf(const Palette& palette) {
  std::vector<Line> lines;
  for (const auto& group : groupsOf(palette)) {
    if (!group.groupName.empty()) lines.push_back({group.groupId, group.groupName, {}});
    if (palette.folded.contains(group.groupId)) continue;
    for (size_t at = 0; at < group.terrainObjList.size(); ++at) {
      if (at % palette.tilesInRow == 0) lines.push_back({group.groupId, "", {}});
      lines.back().pieces.push_back(group.terrainObjList[at]);
    }
  }
  return lines;
}

Widget makeTile(const Widget& row, const Value& piece, double side, const Handler& choose) {
  const Paint ground = piece["editorBgColor"] ? Paint(piece["editorBgColor"]) : Paint(0.78, 0.74, 0.64);
  const Widget tile =
      main::button->create({.id = Value("obj_terrain_" + piece["id"].str()),
                            .notGlobal = true,
                            .parent = row,
                            .obj = {{.width = side, .height = side, .color = ground, .tap = true}},
                            .anchorChildren = Choice::no,
                            .action = choose});
  drawPiece(tile, piece, 0.85 * side);
  // A dark strip behind the id: with its centre at 0.39 and half its height 0.11, it ends at 0.5,
  // the lower edge of the tile.
  obj::create({.parent = tile, .width = side, .height = 0.22 * side, .y = 0.39 * side, .color = {0, 0.6}});
  obj::create({.parent = tile,
               .text = piece["id"].str(),
               .y = 0.39 * side,
               .color = "white",
               .fontSize = 0.19 * side,
               .widthMax = side});
  // Drawn last to lie above the picture. Its width of 0.94 and a stroke of 0.06 centred on the
  // edge add up to the full side. showPalette finds it by this id.
  obj::create({.id = "frame",
               .parent = tile,
               .width = 0.94 * side,
               .height = 0.94 * side,
               .color = {0, 0},
               .strokeWidth = 0.06 * side,
               .strokeColor = "orange"});
  tile.remember("pieceId", piece["id"]);
  return tile;
}

}  // namespace

// The largest layer sets the scale: one of 3 by 2 cells makes each cell a third of the side. Sizes
// that are missing or below 1 count as 1.
Widget drawPiece(const Widget& parent, const Value& piece, double side) {
  double cells = 1;
  for (const auto& [at, layer] : piece["layerList"])
    cells = std::max({cells, layer["width"].number(), layer["height"].number()});
  const Widget drawn = battle::newCellObj(parent, battle::Cell(battle::Terrain(piece)), side / cells);
  drawn.find("img")->isVisible = true;  // also of a hidden trap
  // A larger piece has its layers moved to the middle, so that their own offsets do not push it
  // out of the square.
  if (cells > 1)
    for (const auto& layer : drawn.as<engine::Group>()->children()) layer->x = layer->y = 0;
  return drawn;
}

void showPalette(const Widget& list, const Palette& palette, const Value& chosenId,
                 std::function<void(const Value&)> choose, std::function<void(const std::string&)> fold) {
  const std::vector<Line> lines = linesOf(palette);
  std::vector<Key> keys;
  // A key names the group and only the first piece of the line; a title has nothing after the
  // dash. Two lines that differ only in later pieces thus share a key, which is why the list has
  // to be cleared when the pieces change.
  for (const Line& line : lines)
    keys.emplace_back(
        Value(line.groupId + "-" + (line.pieces.empty() ? "" : line.pieces.front()["id"].str())));
  const double width = list.getWidth() - unit(), step = width / static_cast<double>(palette.tilesInRow);
  const auto make = [=](const Widget& shown, size_t at) {
    const Line& line = lines[at];
    if (line.pieces.empty())
      return makeRow(shown, {.id = Value("bme_group_" + line.groupId),
                             .columns = {{line.title}},
                             .tap = [fold, group = line.groupId] { fold(group); }});
    const Widget row = obj::create({.group = true});
    // An unseen backing gives a short row the same width as a full one, so its tiles still begin
    // at the left.
    obj::create({.parent = row, .width = width, .height = 0.95 * step, .color = {0, 0}});
    // Positions count from the middle of the row: a width of 60 with 6 tiles gives a step of 10
    // and centres from -25 to 25.
    double x = (step - width) / 2;
    for (const Value& piece : line.pieces)
      makeTile(row, piece, 0.95 * step, [choose, id = piece["id"]] { choose(id); })->x =
          std::exchange(x, x + step);
    return row;
  };
  // The last function only switches frames, so a new choice needs no new tiles. The backing has no
  // pieceId and is passed over.
  showRows(list, keys, make, [chosenId](const Widget& row, size_t) {
    for (const Widget tile : row.as<engine::Group>()->children())
      if (tile("pieceId")) tile["frame"]->isVisible = tile("pieceId") == chosenId;
  });
}

}  // namespace vastel::editor
