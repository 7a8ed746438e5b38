/*
 * Draws the battlefield and recolours its cells as the fight goes on. The constructor lays the
 * ground, then the named layers, then one widget for each cell, which createCellMap keeps in
 * cells_ under its coordinates. updateAll and clearTint find the widgets there, so a cell has to
 * be created before they can reach it. What a highlight means is asked of the rules anew at each
 * update; the field itself keeps no state of the fight.
 */
#include "screens/battle/field.h"

#include "base/constants.h"
#include "rules/battle/actions/actions.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/grid/maps.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"

namespace vastel::battle {

namespace {

// The ground is a thin wash over the paper, so that dark tokens and terrain stand out from it.
constexpr double kWashStrength = 0.6;

// An explicit "image" wins. Otherwise a file name "x" becomes "image/battle/terrain/x.png", and
// from a table of names one is drawn by chance, so the same layer may look different each time it
// is made. With neither field the result is empty.
Value getTerrainImage(const Value& layer) {
  const Value& file = layer["imageFile"];
  if (layer["image"] || !file) return layer["image"];
  const Value& name = file.isTable() ? file[static_cast<int>(draw(file.length()))] : file;
  return "image/battle/terrain/" + name.str() + ".png";
}

// The two tests are independent: a weapon with both flags must pass both, and one with neither
// passes. The action names a cell but no enemy, so it is the cell itself that is judged.
bool checkSelectCell(Unit& unit, Weapon& weapon, Cell& cell) {
  const ActionOptions action{.unit1 = &unit, .weapon1 = &weapon, .cell2 = &cell};
  return !(weapon.isSummon && !checkSummon(action)) && !(weapon.isWeapon && !checkActionCommon(action));
}

// The colour of a cell's highlight; none where it has none.
Key getHighlight(Unit& unit, Cell& cell) {
  // A unit that is moving gets step highlights only; its weapon isn't looked at.
  if (unit.isMove) return checkMove(unit, cell) ? Key("battle_cell_walk") : Key();
  Weapon* weapon = unit.getWeapon();
  if (!unit.isAttack || !weapon || !checkSelectCell(unit, *weapon, cell)) return {};
  // The terrain colour marks a visible cell that the weapon can destroy or be used on. A hidden
  // cell gets the plain colour, so that the highlight doesn't give away what is there.
  const bool isWorked = !cell.isHidden && (weapon->checkDestroyCell(&cell) ||
                                           (!weapon->isTargetExplosion && weapon->checkUseCell(&cell)));
  return isWorked ? Key("battle_select_terrain") : Key("battle_cell");
}

// Winter turns only grass into snow; other ground keeps its own wash. Ground that is snow already
// counts in each season.
bool checkSnow(const Value& wash, bool isWinter) {
  return wash.text() == "battle_snow" || (isWinter && wash.text() == "battle_grass");
}

}  // namespace

Widget newCellObj(const Widget& parent, const Cell& cell, double cellWidth, bool isBg) {
  const Widget display = obj::create({.parent = parent, .group = true});
  display.remember("objId", cell.objId);
  if (isBg)
    obj::create({.id = "bg",
                 .parent = display,
                 .width = cellWidth,
                 .height = cellWidth,
                 .color = "white",
                 .texture = "bg_paper"});
  // The map sorts the layers by their numeric key, so they are created from the lowest to the
  // highest whatever order the record has. They are copies, because the image is set on them below
  // and the cell's record must stay as it is.
  std::map<int, Value> layers;
  for (const auto& [key, layer] : cell.record["layerList"]) layers[Value(key).whole()] = layer.copy();
  // A wall takes the place of the whole of layer 2, and its size or offset goes with it. As the
  // new record gives no width or height, makeLayer draws the wall one cell wide.
  if (const std::string wall = cell.getWallImage(); !wall.empty())
    layers[2] = Value::record({{"id", "img"}, {"image", wall}});
  for (auto& [key, layer] : layers) makeLayer(display, layer.set("image", getTerrainImage(layer)), cellWidth);
  if (cell.isHidden) display.find("img")->isVisible = false;
  return display;
}

// The longer side of the grid fills the height: 10 by 8 cells in a height of 800 gives cells of 80
// and a map of 800 by 640. Members are initialised in the order of their declaration, so cellWidth
// must stay declared before the sizes derived from it.
Field::Field(const Grid& grid, const Options& options)
    : cellWidth(options.height / std::max(grid.ox, grid.oy)),
      mapWidth(cellWidth * grid.ox),
      mapHeight(cellWidth * grid.oy),
      group(obj::create({.parent = options.parent, .group = true})),
      onTap_(options.onTap),
      isSnowy_(checkSnow(grid.record["bgGrass"], options.isWinter)) {
  const double wide = options.notBg ? 1.1 * mapWidth : SW, high = options.notBg ? 1.1 * mapHeight : SH;
  // A layer without a blend mode is the opaque base; one with a blend mode is a wash at reduced
  // strength.
  const auto layer = [&](const Value& texture, const Value& blendMode) {
    return WidgetDescriptor{.width = wide,
                            .height = high,
                            .color = "white",
                            .alpha = blendMode ? kWashStrength : 1.0,
                            .blendMode = blendMode,
                            .texture = texture,
                            .simpleTexture = true};
  };
  const WidgetDescriptor lines{.width = mapWidth,
                               .height = mapHeight,
                               .color = "white",
                               .alpha = 0.6,
                               .blendMode = "multiply",
                               .strokeWidth = 0.05 * cellWidth,
                               .strokeColor = {0, 0.5},
                               .filter = "filter.custom.ceils",
                               .filterValues = Value::record({{"xNum", grid.ox}, {"yNum", grid.oy}})};
  // The ground never changes, so it is drawn once. A wash can only darken: snow lies on snow instead of
  // paper.
  Value wash = grid.record["bgGrass"];
  if (isSnowy_) wash = "battle_snow";
  // The base has to come first in the list, for the two layers after it multiply with what already
  // lies beneath them.
  obj::create(
      {.id = "groupBg",
       .parent = group,
       .snapshotObjects = {layer(isSnowy_ ? "battle_snow" : "bg_paper", {}), lines, layer(wash, "multiply")},
       .width = wide,
       .height = high,
       .block = true});
  const Widget window = obj::create({.id = "cont",
                                     .parent = group,
                                     .container = true,
                                     .width = 1.15 * mapWidth,
                                     .height = 1.15 * mapHeight});
  // Moved back by half the map so that the origin falls on the grid's corner, from which
  // getPosOnXY measures. Cell (1, 1) then has its centre half a cell in from both edges.
  groupLayer_ = obj::create({.parent = window, .group = true, .x = -mapWidth / 2, .y = -mapHeight / 2});
  obj::create({.id = "light",
               .parent = group,
               .image = "fire_light",
               .width = mapHeight,
               .alpha = 0.25,
               .blendMode = "add"});
  // Later layers lie over earlier ones, so this order decides what covers what. They must exist
  // before the cells and start marks are made, which look them up by name.
  for (const char* name : {"map", "cell", "obj", "unit", "corner", "effect", "top"})
    obj::create({.id = name, .parent = groupLayer_, .group = true});
  for (const Cell* cell : grid.cellList) createCellMap(*cell);
  if (options.isSpawn) markStarts(grid);
}

void Field::markStarts(const Grid& grid) const {
  for (const auto& [side, starts] : grid.record["listPosForUnit"]) {
    const auto [red, green, blue] = Maps::getSpawnColor(side);
    for (int number = 1; number <= starts.length(); ++number) {
      const Value& start = starts[number];
      // A start may name its "x" and "y" or give them as its first and second entries; the named
      // ones win.
      const Point place =
          getPosOnXY({start["x"].whole(start[1].whole()), start["y"].whole(start[2].whole())});
      // The disc goes in before its number, which would otherwise be covered.
      put(obj::create({.parent = getLayer("top"), .radius = 0.35 * cellWidth, .color = {red, green, blue}}),
          place);
      put(obj::create({.parent = getLayer("top"), .text = number, .color = "black", .fontSize = 0.04 * SHK}),
          place);
    }
  }
}

Widget Field::getCell(Spot spot) const {
  // Looked up with find, so that a spot off the grid gives an empty widget and adds no entry to
  // the map.
  const auto found = cells_.find({spot.x, spot.y});
  return found == cells_.end() ? Widget() : found->second;
}

Widget Field::createCellMap(const Cell& cell) {
  const Widget display = newCellObj(getLayer("cell"), cell, cellWidth);
  put(display, getPosOnXY(cell));
  display->name = "cell_" + cell.name();
  // The handler keeps copies of the callback and the spot, not a reference to the cell, so it
  // doesn't depend on how long the cell lives. It returns true to report the tap as handled.
  if (onTap_)
    display->onTap = [tap = onTap_, spot = cell.spot()](const engine::TapEvent&) { return tap(spot), true; };
  // Stored before clearTint is called, because that finds the widget through cells_ and would
  // otherwise reach the old one or none.
  cells_[{cell.x, cell.y}] = display;
  clearTint(cell);
  return display;
}

void Field::clearTint(const Cell& cell) const {
  const bool isStanding = cell.isBarrier || cell.isCover || cell.isRangeBonus;
  // Sets the resting filter and doesn't merely remove one: on snowy ground barriers, cover and
  // range bonuses get their snow back. This also undoes a tint that the preview has put on the
  // picture.
  getCell(cell).find("img").setFilter(isSnowy_ && isStanding ? Value("filter.custom.snowCover") : Value());
}

void Field::updateAll(const Fight& fight) const {
  Unit* unit = fight.unitCurrent;
  for (Cell* cell : fight.grid->cellList) {
    const Widget display = getCell(*cell);
    // With no current unit, or one the player doesn't control, each cell gets an empty key and its
    // highlight is hidden.
    const Key colour = unit && unit->isControlPlayer ? getHighlight(*unit, *cell) : Key();
    display["select"]->isVisible = !colour.isNone();
    if (!colour.isNone()) display["select"].setFillColor(colour);
    // A dot needs a cell that can be walked to and lies on the chosen path. It is made the first
    // time it is needed and afterwards only shown or hidden.
    const bool isOnPath = colour == Key("battle_cell_walk") && fight.checkCellToPath(*cell);
    if (isOnPath && !display.find("dot"))
      obj::create({.id = "dot",
                   .parent = display,
                   .image = "image/battle/cell_step.png",
                   .width = 0.5 * cellWidth,
                   .color = "battle_cell_walk"});
    display.find("dot")->isVisible = isOnPath;
  }
}

}  // namespace vastel::battle
