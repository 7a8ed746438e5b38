/*
 * Shows the map of the whole country in a window where the pointer either drags the map or paints
 * zone levels on its squares. The screen's Zones state joins the pieces: a level button sets or
 * clears the level, and the canvas's touch handler reads it to choose between moveMap and paintAt.
 * Painting writes straight into main::tile and redraws the squares, while the save button writes
 * the levels to the resources folder. Everything on the map is placed in unscaled tile widths
 * under one group, so moving and zooming only change that group.
 */
#include <algorithm>

#include "base/text.h"
#include "rules/land/tile.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "screens/editor/canvas.h"
#include "services/config/config.h"
#include "ui/colour.h"
#include "ui/layers.h"

// The screen on which the zone levels of the country are painted.
namespace vastel::editor {

namespace {

constexpr Key kScreen = "editor_zone";
constexpr int kParts = 4, kAcross = kParts * Tile::kColumns, kDown = kParts * Tile::kRows;
constexpr int kLevelsInColumn = 11, kFarthest = 3;

struct Zones {
  std::optional<int> level;  // with none a drag moves the map
  // Counts from 1, the nearest, and picks the entry of zoomGlobalList.
  int zoomStep = kFarthest;
  Widget map, squares;  // the map's origin is its upper left corner
  // Keyed by zone level, so chooseLevel can mark the one in use.
  std::map<int, Widget> buttons;
  Drag drag;
};

// A square of the 64 by 36, counted from 0.
struct Square {
  int column, row;
  // Tiles count from 1, row by row, and so do the parts within a tile. Column 18, row 5 lies in
  // tile 5 / 4 * 16 + 18 / 4 + 1 = 21 and is its part 5 % 4 * 4 + 18 % 4 + 1 = 7. The divisions
  // must drop their remainder before the multiplication.
  int tileId() const { return row / kParts * Tile::kColumns + column / kParts + 1; }
  int part() const { return row % kParts * kParts + column % kParts + 1; }
  int level() const { return main::tile->getPartZoneLevel(tileId(), part()); }
};

// The width before the map's own scale, so whatever works in screen lengths has to multiply it by
// xScale.
double tileWidth() { return SH / 8; }
engine::Colour colourOfLevel(int level) { return main::color->colour(level + 1); }

// The state is fetched from the screen when the handler runs, not when it is made, so handlers can
// be built before the screen exists.
Handler onZones(std::function<void(Zones&)> act) {
  return onScreen(kScreen, [act = std::move(act)](Screen& screen) { act(screen.state<Zones>()); });
}

// All squares are one picture with a pixel for each, which costs a frame no more than one square would.
void drawSquares(const Zones& zones) {
  std::vector<uint8_t> pixels;
  for (int row = 0; row < kDown; ++row)
    for (int column = 0; column < kAcross; ++column) {
      const engine::Colour colour = colourOfLevel(Square{column, row}.level());
      // Four bytes a pixel, row after row from the top. The half transparent share becomes 255 *
      // 0.5 = 127.5, rounded to 128, and lets the map show through.
      for (const double share : {colour.red, colour.green, colour.blue, 0.5})
        pixels.push_back(static_cast<uint8_t>(std::lround(255 * share)));
    }
  // Each pixel is stretched over a quarter of a tile; a smoothing filter would blend neighbouring
  // levels into each other.
  zones.squares->paint()->picture = engine::make<engine::Picture>(
      kAcross, kDown, std::move(pixels), engine::Sampling{.filter = engine::Filter::nearest});
}

void paintAt(const Zones& zones, engine::Point pointer) {
  // toLocal takes out the map's shift and scale, which is why side is the unscaled width.
  const engine::Point at = zones.map->toLocal(pointer);
  const double side = tileWidth() / kParts;
  if (!zones.level || !engine::Rect{0, 0, kAcross * side, kDown * side}.contains(at)) return;
  // A way of 2.5 sides gives ceil 3 and index 2. A point right on a border belongs to the square
  // before it, so the far edge of the map gives 63 and not 64, and max keeps the near edge, 0, at
  // index 0.
  const auto index = [&](double way) { return std::max(static_cast<int>(std::ceil(way / side)), 1) - 1; };
  const Square square{index(at.x), index(at.y)};
  // A drag sends many touches within one square; only the first that changes it rebuilds the
  // picture.
  if (square.level() == *zones.level) return;
  main::tile->setPartZoneLevel(square.tileId(), square.part(), *zones.level);
  drawSquares(zones);
}

// The map leaves no edge of the screen bare.
void moveMap(const Zones& zones, double x, double y) {
  // The screen's middle is 0, 0, so its left edge is -SW / 2. The map's left side may not come
  // right of that, nor its right side left of SW / 2. Were the map narrower than the screen, the
  // right limit would win. The scale must be set before this is called.
  const double tile = tileWidth() * zones.map->xScale;
  zones.map->x = std::max(std::min(x, -SW / 2), SW / 2 - Tile::kColumns * tile);
  zones.map->y = std::max(std::min(y, -SH / 2), SH / 2 - Tile::kRows * tile);
}

void zoom(Zones& zones, int step) {
  zones.zoomStep = std::clamp(step, 1, kFarthest);
  const double share = main::config->map.get("zoomGlobalList", zones.zoomStep).number(1);
  // share is the part of the country's height that fills the screen. With 9 rows a share of 1
  // gives 8 / 9, about 0.89, and a share of 0.5 gives 16 / 9.
  const double scale = SH / (share * Tile::kRows * tileWidth()), change = scale / zones.map->xScale;
  zones.map->xScale = zones.map->yScale = scale;
  // Stretching the shift by the same factor keeps the point in the middle of the screen in place,
  // as far as moveMap's limits allow.
  moveMap(zones, zones.map->x * change, zones.map->y * change);
}

void addMarker(const Widget& map, const Value& place) {
  const bool isTown = kindOf(place) == CITY;
  if (!isTown && kindOf(place) != LOCATION) return;
  // globalX and globalY go before x and y, so a place can be shown on this map elsewhere than it
  // lies.
  const double tile = tileWidth(), x = tile * place["globalX"].number(place["x"].number()),
               y = tile * place["globalY"].number(place["y"].number());
  const Value& base = place["globalMapBaseIcon"];
  const std::string image = isTown && base ? "image/map_marker/base_npc/" + base.str() + ".png"
                                           : std::string(place["imageGlobal"].text("map_global_city"));
  obj::create({.parent = map,
               .image = image,
               .width = (isTown && !base ? 0.07 : 0.12) * tile,
               .x = x,
               .y = y,
               .color = place["isBaseMarauder"] ? Paint(1, 0, 0) : Paint()});
  const std::string name = isTown ? main::location->getGlobalName(place) : "";
  if (name.empty()) return;
  const Widget title = obj::create(
      {.parent = map, .text = name, .x = x, .y = y + 0.1 * tile, .color = "beige", .fontSize = 0.07 * tile});
  // The dark bar takes its size from the finished title, so it has to be made after it and would
  // cover it without the toFront below.
  obj::create({.parent = map,
               .width = title.getWidth() + 0.04 * tile,
               .height = title.getHeight(),
               .x = x,
               .y = y + 0.1 * tile,
               .color = {0, 0.7}});
  title->toFront();
}

// The land would be drawn for nothing beneath the map of zones.
void showLand(bool isShown) {
  for (const char* layer : {"map", "map_effect"}) main::graphic->visible(layer, isShown);
}

void drawMap(Zones& zones) {
  const double tile = tileWidth(), width = Tile::kColumns * tile, height = Tile::kRows * tile;
  // Quarters 0 and 1 are the upper left and right, 2 and 3 the lower ones.
  for (int quarter = 0; quarter < 4; ++quarter)
    obj::create({.parent = zones.map,
                 .image = "global_map" + std::to_string(quarter + 1),
                 .x = (quarter % 2 ? 0.75 : 0.25) * width,
                 .y = (quarter / 2 ? 0.75 : 0.25) * height})
        ->setSize(width / 2, height / 2);
  // What is made later lies on top: markers over the land, then the tinted squares, then the lines
  // between tiles.
  for (const Value& place : main::location->getObjList({.isDrawGlobalMap = true}))
    addMarker(zones.map, place);
  const auto addBar = [&](double x, double y, double wide, double high, const Paint& paint) {
    return obj::create({.parent = zones.map, .width = wide, .height = high, .x = x, .y = y, .color = paint});
  };
  zones.squares = addBar(width / 2, height / 2, width, height, {1, 1, 1});
  drawSquares(zones);
  for (int column = 1; column <= Tile::kColumns; ++column)
    addBar(column * tile, height / 2, 1.5, height, {0, 0.5});
  for (int row = 1; row <= Tile::kRows; ++row) addBar(width / 2, row * tile, width, 1.5, {0, 0.5});
}

void chooseLevel(Zones& zones, int level) {
  // Tapping the chosen level again releases it, and a drag moves the map once more.
  zones.level = zones.level == level ? std::nullopt : std::optional(level);
  for (const auto& [own, button] : zones.buttons) button["frame"]->isVisible = zones.level == own;
}

void addLevelButtons(Screen& screen, Zones& zones) {
  const double side = 6 * unit();
  for (const int level : main::tile->getZoneList()) {
    // Taken before the new entry is added, so it counts from 0. The twelfth button, at 11, starts
    // the second column: x is (7 - 75) units and y is -32 units.
    const int at = static_cast<int>(zones.buttons.size());
    const engine::Colour colour = colourOfLevel(level);
    // The three shares add up to at most 3; above 1.4 the number is written in black, otherwise in
    // white.
    const bool isLight = colour.red + colour.green + colour.blue > 1.4;
    zones.buttons[level] =
        main::button->create({.id = Value("editor_zone_zone_" + std::to_string(level)),
                              .notGlobal = true,
                              .parent = screen["levels"],
                              .obj = {{.width = side,
                                       .height = side,
                                       .color = colour,
                                       .alpha = 0.9,
                                       .strokeWidth = 2,
                                       .strokeColor = "beige",
                                       .tap = true,
                                       .block = true},
                                      {.id = "frame",
                                       .width = side,
                                       .height = side,
                                       .color = {0, 0},
                                       .isVisible = Choice::no,
                                       .strokeWidth = 0.8 * unit(),
                                       .strokeColor = "black"},
                                      {.text = level, .color = Paint(isLight ? 0 : 1), .fontSize = side / 2}},
                              .x = (at / kLevelsInColumn * 7 - 75) * unit(),
                              .y = (at % kLevelsInColumn * 7 - 32) * unit(),
                              .action = onZones([level](Zones& shown) { chooseLevel(shown, level); })});
  }
}

void build(Screen& screen) {
  Zones& zones = screen.state<Zones>();
  zones.map = screen["map"];
  drawMap(zones);
  // The scale comes first, because the survivor's place on the screen is reckoned with it.
  zoom(zones, kFarthest);
  const geometry2::Point survivor = geometry2::pointOf(main::character->get("position"));
  const double tile = tileWidth() * zones.map->xScale;
  // Brings the survivor to the middle of the screen, or as near as the map's edges allow.
  moveMap(zones, -survivor.x * tile, -survivor.y * tile);
  addLevelButtons(screen, zones);

  const Widget surface = screen["canvas"];
  surface->setSize(SW, SH);
  surface->onTap = [](const engine::TapEvent&) { return true; };
  // The handler keeps a reference to the screen's state, so the state must live as long as the
  // canvas.
  surface->onTouch = [&zones](const engine::TouchEvent& touch) {
    // Every touch goes through the drag, also while painting, so its phases are followed whichever
    // mode is on.
    const engine::Point step = zones.drag.step(touch);
    if (!zones.level)
      moveMap(zones, zones.map->x + step.x, zones.map->y + step.y);
    else if (touch.phase == engine::Phase::began || touch.phase == engine::Phase::moved)
      paintAt(zones, {touch.x, touch.y});
    return true;
  };
}

// Only hides the buttons: a level chosen before stays chosen and goes on painting.
void foldLevels(Screen& screen) {
  const bool isShown = !screen["levels"]->isVisible;
  screen["levels"]->isVisible = isShown;
  screen["editor_zone_show_hide"][2]->rotation = isShown ? 270 : 90;
}

const EditorModule module("zones", [] {
  const auto zoomBy = [](int steps) {
    // A lower step is nearer, hence -1 for "+". Going past either end is caught by the clamp in
    // zoom.
    return onZones([steps](Zones& zones) { zoom(zones, zones.zoomStep + steps); });
  };
  ScreenDefinition screen =
      window({.id = kScreen,
              .panel = {0, 0, 160, 8},
              .title = tr("editor.menu.zones"),
              .closeId = "editor_zone_close",
              .close = backToMenu(kScreen),
              .saveId = "editor_zone_save",
              .save = [] { tellSaved(main::tile->saveZoneListSource(engine::Folder::resources)); }},
             {{.id = "levels", .group = true},
              iconButton("editor_zone_show_hide", Icon::up, 120, 1.5, onScreen(kScreen, foldLevels)),
              button("editor_zone_zoom_in", "+", {129, 1.5, 5}, zoomBy(-1)),
              button("editor_zone_zoom_out", "-", {135, 1.5, 5}, zoomBy(1))});
  // front is still the first object that window made, so this must run before the insertion below
  // puts the map there.
  screen.notBg = screen.obj.front().block = true;  // the map covers the game
  // Put at the front of the list to lie beneath the panel and its buttons, with the canvas above
  // the map to catch the touches.
  screen.obj.insert(screen.obj.begin(), {{.id = "map", .group = true}, canvas("canvas", {0, 0, 160, 90})});
  screen.create = [](Screen& built) {
    showLand(false);
    build(built);
  };
  // The counterpart of showLand in create; without it the land would stay hidden after the screen
  // is closed.
  screen.updateBeforeRemove = [] { showLand(true); };
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel::editor
