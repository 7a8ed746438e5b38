/*
 * Lets one paint terrain, decor and starting places on battle maps and change their settings. The
 * Desk holds the chosen map, what is in hand and the widgets drawn for it. Controls change it
 * through onDesk() or onMap(), which then update the screen; showDesk() draws the map again only
 * if its field was removed, and sets the controls in any case. Strokes on the canvas go through
 * paintAt() and redraw the map at once. Changes are made in the game's own tables, and save()
 * writes these to files.
 */
#include "base/helpers.h"
#include "base/text.h"
#include "rules/battle/battle.h"
#include "rules/battle/grid/grid.h"
#include "rules/land/biome.h"
#include "screens/battle/field.h"
#include "screens/editor/battle_painting.h"
#include "screens/editor/battle_palette.h"
#include "screens/editor/canvas.h"
#include "services/storage/cache.h"
#include "ui/catalogue.h"

// The screen on which battle maps are painted.
namespace vastel::editor {

namespace {

using battle::Spot;

constexpr Key kScreen = "battle_map_edit";
constexpr Box kView{0, 8, 90, 82};
// Each name is also the end of a button's id and the value that is kept as the side in hand.
constexpr const char* kSides[] = {"hero", "ally", "quest_ally", "other"};

// The editor comes in two forms. One adds decor and writes working copies; the other sets a map's biomes and
// its own ground, and writes the shipped list.
struct Form {
  bool hasDecor;
  // Where save() puts the list of maps; decor has no folder to choose here.
  engine::Folder folder;
  size_t tilesInRow;
  const char* title;
};
constexpr Form kWithDecor{true, engine::Folder::documents, 6, "editor.menu.battleMaps"};
constexpr Form kWithBiomes{false, engine::Folder::resources, 4, "editor.menu.battleMapsFirst"};

// The numbers are the values offered in `viewType`, and chooseView() casts them back, so both must
// stay alike.
enum class View : uint8_t { general = 1, terrains, decor };

struct Desk {
  // Empty until the first opening; setUp() fills it, and much of the Desk needs it.
  const Form* form = nullptr;
  Value mapId = 1;
  Value pieceId, side;  // what is painted: one of them at most
  View view = View::terrains;
  Palette palette;
  // An empty `field` means that the map has to be drawn again. `cells` and `hover` are parts of it
  // and are replaced with it.
  Widget field, cells, hover, cursor;  // the origin of `cells` is the grid's upper left corner
  double cellWidth = 1;

  // The shared record itself, not a copy: what is set on it is at once part of the game's table.
  Value map() const { return main::battle->map.table[mapId]; }
  // Empty in the form without decor and also for a map that has none.
  Value decor() const { return form->hasDecor ? main::battle->mapDecor.table[map()["mapDecorId"]] : Value(); }
  // The record whose `bgGrass` this form edits.
  Value groundOwner() const { return form->hasDecor ? decor() : map(); }
};

// Changes something, then shows how things stand.
Handler onDesk(std::function<void(Screen&, Desk&)> change) {
  return onScreen(kScreen, [change = std::move(change)](Screen& screen) {
    change(screen, screen.state<Desk>());
    screen.update({});
  });
}

// The same for a change of the map, which is drawn anew.
Handler onMap(std::function<void(Screen&, Desk&)> change) {
  // The field is removed inside the change, before onDesk() updates the screen, so that the update
  // finds it missing and draws it.
  return onDesk([change = std::move(change)](Screen& screen, Desk& desk) {
    change(screen, desk);
    desk.field.remove();
  });
}

Paint colourOfSide(const Value& side) {
  const auto [red, green, blue] = battle::Maps::getSpawnColor(side);
  return {red, green, blue};
}

// Takes a piece or a side in hand, or lays it down if it is already there. Whatever is passed
// empty ends up empty, so two empty values clear the hand. The cursor is dropped because it
// pictures the old choice, and followMouse() makes a new one.
void take(Desk& desk, const Value& pieceId, const Value& side) {
  desk.pieceId = desk.pieceId == pieceId ? Value() : pieceId;
  desk.side = desk.side == side ? Value() : side;
  desk.cursor.remove();
}

// --- Drawing ---

void drawField(Screen& screen, Desk& desk) {
  // A copy, because the ground of the decor is laid over that of the map for the drawing and must
  // not get into the map's record.
  Value shown = desk.map().copy();
  if (const Value ground = desk.decor()["bgGrass"]) shown.set("bgGrass", ground);
  const battle::Grid grid(shown, main::battle->terrain);
  const battle::Field field(grid,
                            {.parent = screen["map"], .height = 0.8 * SHK, .notBg = true, .isSpawn = true});
  for (const battle::Cell* cell : grid.cellList) {
    field.getCell(*cell).find("img")->isVisible = true;  // also of a hidden trap
    // Cells without decor find no piece here, and nor does any cell when the map has no decor.
    if (const Value piece =
            main::battle->terrainDecor.table[battle::Layouts::getCell(desk.decor(), cell->x, cell->y)])
      battle::put(drawPiece(field.getLayer("obj"), piece, field.cellWidth), field.getPosOnXY(*cell));
  }
  desk.field = field.group;
  desk.cells = field.getLayer("top");
  desk.cellWidth = field.cellWidth;
  // Lies in the same layer from whose corner the spots are counted, hidden until the mouse is over
  // a cell.
  desk.hover = obj::create({.parent = desk.cells,
                            .width = field.cellWidth,
                            .height = field.cellWidth,
                            .color = {0, 1, 0, 0.3},
                            .isVisible = Choice::no});
}

void showSettings(Screen& screen, const Desk& desk) {
  const Value map = desk.map();
  screen["bme_choose"].setText(desk.mapId.str());
  screen["fixedPositionCB"].setValue(static_cast<bool>(map["isFixedPosition"]));
  offer(screen["mapObjId"], idsInOrder(main::battle->map), desk.mapId);
  offer(screen["mapDecorObjId"], orNone(idsInOrder(main::battle->mapDecor)), map["mapDecorId"]);
  offer(screen["bgGrass"], orNone(idsInOrder(*main::texture)), desk.groundOwner()["bgGrass"]);
  for (const std::string side : kSides)
    showChosen(screen[Value("obj_spawn_" + side)], desk.side == Value(side));
  // Biomes that the map already needs are orange, the others grey. The id was stored on the row by
  // listBiomes().
  for (const Widget& row : ScrollWidget(screen["biomes"]).rows())
    row[1].setFillColor(indexOf2(map["needBiome"], row("biomeId")) ? Paint("orange") : Paint(0.6));
}

void showDesk(Screen& screen) {
  Desk& desk = screen.state<Desk>();
  // Changes that leave the map as it is, such as picking another piece, keep the drawn field.
  if (!desk.field) drawField(screen, desk);
  showSettings(screen, desk);
  const bool hasDecor = desk.form->hasDecor, isGeneral = desk.view == View::general;
  // In the form without decor there is no choice of view, so the general controls are shown all
  // the time.
  for (const WidgetDescriptor& control : screen.definition.obj)
    if (control.data["isGeneral"]) screen[control.id]->isVisible = isGeneral || !hasDecor;
  screen["terrainCategory"]->isVisible = hasDecor && !isGeneral;
  const Widget list = screen[hasDecor ? Key("palette") : Key("smallPalette")];
  list->isVisible = !isGeneral;
  // The callbacks build a handler with onDesk() and call it at once, which gives them the current
  // Desk and an update afterwards.
  showPalette(
      list, desk.palette, desk.pieceId,
      [](const Value& id) { onDesk([id](Screen&, Desk& shown) { take(shown, id, {}); })({}); },
      [](const std::string& group) {
        onDesk([group](Screen&, Desk& shown) {
          // Switches between folded and open: erasing tells whether the group was folded, and only
          // if it was not is it added.
          if (!shown.palette.folded.erase(group)) shown.palette.folded.insert(group);
        })({});
      });
}

// Folded groups and rows belong to the category before, so both are cleared and the update lists
// the palette afresh.
void chooseCategory(Screen& screen, Desk& desk) {
  desk.palette.category = screen["terrainCategory"].getValue();
  desk.palette.folded.clear();
  clearRows(screen["palette"]);
}

void chooseView(Screen& screen, Desk& desk) {
  desk.view = static_cast<View>(screen["viewType"].getValue().whole());
  // The general view keeps the terrain pieces too; only the decor view has a table of its own.
  desk.palette.pieces = &main::battle->terrain;
  if (desk.view == View::decor) desk.palette.pieces = &main::battle->terrainDecor;
  std::vector<Value> categories = {Value::list({tr("mapEditor.all"), "all"})};
  for (const Key category : desk.palette.pieces->getCategoryList()) categories.emplace_back(category);
  // Must come before chooseCategory(), which reads the category back from this control. A category
  // of the former table would mean nothing in the new one.
  offer(screen["terrainCategory"], categories, "all");
  chooseCategory(screen, desk);
  desk.cursor.remove();
}

// --- Painting ---

// A map without decor gets one when the first piece is painted.
void askForDecor(Spot spot, const Value& pieceId) {
  const auto make = [spot, pieceId](const std::string& typed) {
    // The name comes some time after the stroke, so the Desk is fetched anew, while the spot and
    // the piece were kept from the stroke.
    onMap([&](Screen&, Desk& desk) {
      const Value id = typedId(typed), cells = desk.map()["cell"];
      if (id == "") return warn(tr("mapEditor.needId"));
      if (main::battle->mapDecor.table.has(id)) return warn(tr("mapEditor.decorExists"));
      // As many rows and columns as the map has, the width being taken from its first row.
      const auto made = main::battle->mapDecor.newTable(cells.length(), cells[1].length(), id);
      if (!made.record) return warn(made.message);
      // Linked to the map first, then the piece that was waiting for a name is painted.
      desk.map().set("mapDecorId", id);
      setPiece(made.record, spot, pieceId);
    })({});
  };
  main::interface->askText(
      {.title = tr("mapEditor.noDecor"), .text = tr("mapEditor.nameDecor"), .onConfirm = make});
}

std::optional<Spot> spotAt(const Screen& screen, const Desk& desk, engine::Point pointer) {
  const engine::Point at = desk.cells->toLocal(pointer);
  // Cells are counted from 1, so the position is rounded up: with cells 10 wide, 25 lies in the
  // third, which reaches from 20 to 30.
  const Spot spot{static_cast<int>(std::ceil(at.x / desk.cellWidth)),
                  static_cast<int>(std::ceil(at.y / desk.cellWidth))};
  // The grid may go on beneath the controls, so the pointer must be over the canvas as well as on
  // a cell that the map has.
  const bool isOnGrid =
      isUnderPointer(screen["canvas"], pointer) && battle::Layouts::getCell(desk.map(), spot.x, spot.y);
  return isOnGrid ? std::optional(spot) : std::nullopt;
}

// Whether the map has changed.
bool paint(const Desk& desk, Spot spot, bool isErasing) {
  // A side in hand goes before any piece. Erasing then takes away a starting place and leaves the
  // ground alone.
  if (desk.side) return isErasing ? removeSpawn(desk.map(), spot) : addSpawn(desk.map(), desk.side, spot);
  // Nothing in hand ends here too, also when erasing, so the right button needs a piece or a side
  // to be chosen.
  if (!desk.palette.pieces->table.has(desk.pieceId)) return false;
  // Every cell must have some terrain, so erasing puts open ground; in the decor below a cell may
  // be false.
  if (desk.view != View::decor)
    return setPiece(desk.map(), spot, isErasing ? Value(battle::kOpenGround) : desk.pieceId);
  if (desk.decor()) return setPiece(desk.decor(), spot, isErasing ? Value(false) : desk.pieceId);
  // Answers that nothing has changed, because the decor is made only once a name is given, and
  // that change draws the map by itself.
  if (!isErasing) askForDecor(spot, desk.pieceId);
  return false;
}

void paintAt(Screen& screen, engine::Point pointer, bool isErasing) {
  Desk& desk = screen.state<Desk>();
  const std::optional<Spot> spot = spotAt(screen, desk, pointer);
  // A drag comes here for each small move, and most of them stay in a cell that is painted
  // already; those do not draw the map again.
  if (!spot || !paint(desk, *spot, isErasing)) return;
  desk.field.remove();
  drawField(screen, desk);
}

void followMouse(Screen& screen, const engine::MouseEvent& event) {
  Desk& desk = screen.state<Desk>();
  const engine::Point pointer{event.x, event.y};
  // The secondary button erases both when pressed and when dragged. It comes first because
  // painting replaces `cells` and `hover`, which are used further down.
  if (event.isSecondary && event.kind != engine::MouseEvent::Kind::up) paintAt(screen, pointer, true);
  const Value piece = desk.palette.pieces->table[desk.pieceId];
  // Made at the first move after something was taken in hand, and kept until take() or
  // chooseView() drops it.
  if (!desk.cursor && piece) desk.cursor = drawPiece(screen["cursor"], piece, 0.1 * SHK);
  if (!desk.cursor && desk.side)
    desk.cursor =
        obj::create({.parent = screen["cursor"], .radius = 0.04 * SHK, .color = colourOfSide(desk.side)});
  const std::optional<Spot> spot = desk.cursor ? spotAt(screen, desk, pointer) : std::nullopt;
  desk.cursor->isVisible = isUnderPointer(screen["canvas"], pointer);
  desk.hover->isVisible = spot.has_value();
  const engine::Point at = screen["cursor"]->toLocal(pointer);
  battle::put(desk.cursor, {at.x, at.y});
  // Back from a spot to the middle of its cell: the third cell of width 10 has it at 2.5 * 10 =
  // 25.
  if (spot) battle::put(desk.hover, {(spot->x - 0.5) * desk.cellWidth, (spot->y - 0.5) * desk.cellWidth});
}

// --- The screen ---

void save(Screen& screen) {
  const Form& form = *screen.state<Desk>().form;
  // The decor is written only if the maps were, and only in the form that can change it.
  const bool isSaved =
      main::battle->map.saveObjList(form.folder) && (!form.hasDecor || main::battle->mapDecor.saveObjList());
  // Writing succeeded, but the list just written is not the one in this file, so another message
  // takes the place of the usual one.
  if (isSaved && !form.hasDecor && engine::fileExists("battle_map_list.lua"))
    return main::interface->tell(tr("dialog.saveGame.title"), tr("mapEditor.hiddenByCopy"));
  tellSaved(isSaved);
}

void listBiomes(const Widget& list) {
  for (const Value& id : idsInOrder(*main::biome)) {
    const Widget row =
        makeRow(list, {.id = Value("obj_biome_" + id.str()),
                       .columns = {{main::biome->table[id]["name"].str()}},
                       .tap = onMap([id](Screen&, Desk& desk) { toggleBiome(desk.map(), id); })});
    row.remember("biomeId", id);
    ScrollWidget(list).add(row);
  }
}

// Runs once for a Desk and fixes its form, since the lists, the visible controls and the handlers
// of the canvas are set here.
void setUp(Screen& screen, Desk& desk, const Form& form) {
  desk.form = &form;
  desk.palette.tilesInRow = form.tilesInRow;
  screen["title"].setText(tr(form.title));
  // Controls marked for one form are hidden in the other; those without the mark are left as they
  // are.
  for (const WidgetDescriptor& control : screen.definition.obj)
    if (control.data.has("hasDecor"))
      screen[control.id]->isVisible = control.data["hasDecor"] == Value(form.hasDecor);
  // Starts with the terrains. This must come before chooseView(), which reads the number from the
  // control even where the control is hidden.
  offer(screen["viewType"],
        {Value::list({tr("mapEditor.general"), 1}), Value::list({tr("mapEditor.terrains"), 2}),
         Value::list({tr("mapEditor.decor"), 3})},
        2);
  chooseView(screen, desk);
  if (!form.hasDecor) listBiomes(screen["biomes"]);
  screen["canvas"]->onTouch = [&screen](const engine::TouchEvent& touch) {
    // Both the first touch and each move paint, so one can draw a line in one stroke.
    if (touch.phase == engine::Phase::began || touch.phase == engine::Phase::moved)
      paintAt(screen, {touch.x, touch.y}, false);
    return true;
  };
  watchMouse(screen["canvas"], [&screen](const engine::MouseEvent& event) { followMouse(screen, event); });
}

void chooseMap(Desk& desk, const Value& mapId) {
  // With no id, or one that is not in the table, the map chosen before stays, which at first is 1.
  if (main::battle->map.table.has(mapId)) desk.mapId = mapId;
  take(desk, {}, {});
  desk.field.remove();
}

// The hand is emptied before another window opens, so that nothing is painted by chance on coming
// back. Windows about the map itself are told which one it is.
Handler openWindow(Key id, bool isOfMap = false) {
  return onDesk([id, isOfMap](Screen&, Desk& desk) {
    take(desk, {}, {});
    main::interface->open(id, isOfMap ? Value::record({{"mapId", desk.mapId}}) : Value());
  });
}

// The mark is read later: `hasDecor` by setUp(), once, and `isGeneral` by showDesk(), at each
// update.
WidgetList marked(Key mark, bool value, WidgetList controls) {
  for (WidgetDescriptor& control : controls) control.data.set(mark, value);
  return controls;
}

WidgetList generalControls() {
  WidgetList all = {
      checkBox("fixedPositionCB", "isFixedPosition", {92, 32, 32, 4}, onMap([](Screen& screen, Desk& desk) {
                 // Stores true or nothing, so a map that is not fixed has no such field instead of
                 // a false one.
                 desk.map().set("isFixedPosition",
                                screen["fixedPositionCB"].getValue() ? Value(true) : Value());
               })),
      button("bme_effect", "addEffectList", {126, 31.5, 32}, openWindow("battle_map_effect", true))};
  double left = 92;
  for (const std::string side : kSides) {
    all.push_back(button("obj_spawn_" + side, side, {left, 22, 15.6, 8.5},
                         onDesk([side](Screen&, Desk& desk) { take(desk, {}, side); })));
    // The caption moves up to make room for a dot below it in the colour of the side, the same
    // that the cursor gets.
    all.back().buttonObj[1].y = -2 * unit();
    all.back().buttonObj.push_back({.radius = 1.7 * unit(), .y = 2 * unit(), .color = colourOfSide(side)});
    // Buttons 15.6 wide with 1.2 between them; four fill the strip from 92 to 158.
    left += 16.8;
  }
  return marked("isGeneral", true, all);
}

WidgetList controls() {
  const Handler setGround = onMap([](Screen& screen, Desk& desk) {
    const Value ground = screen["bgGrass"].getValue();
    // A map's own ground can be changed here but not taken away, whereas the ground of the decor
    // may be emptied, and the map's own then shows.
    if (ground || desk.form->hasDecor) desk.groundOwner().set("bgGrass", ground);
  });
  const Handler setDecor = onMap(
      [](Screen& screen, Desk& desk) { desk.map().set("mapDecorId", screen["mapDecorObjId"].getValue()); });
  // onDesk() is enough, since chooseMap() removes the field itself.
  const Handler setMap =
      onDesk([](Screen& screen, Desk& desk) { chooseMap(desk, screen["mapObjId"].getValue()); });
  WidgetList all = {{.id = "map", .group = true, .x = -35 * unit(), .y = 4 * unit()},
                    {.id = "cursor", .group = true},
                    canvas("canvas", kView),
                    iconButton("bme_new", Icon::plus, 139, 1.5, openWindow("battle_map_new")),
                    label("ID:", {92, 9.5, 6}),
                    label("BG:", {124, 9.5, 7})};
  append(all, generalControls());
  // These two groups take up the same part of the window, and setUp() leaves one of them visible.
  append(all, marked("hasDecor", false,
                     {button("bme_choose", "", {98, 9.5, 24}, openWindow("battle_map_choose")),
                      label(caption("mapEditor.biomes"), {134, 37.5, 24}, "biomesTitle"),
                      list("biomes", {134, 43, 24, 46}), list("smallPalette", {92, 38, 41, 51})}));
  append(all, marked("hasDecor", true,
                     {list("palette", {92, 28, 66, 61}),
                      dropDown("terrainCategory", {92, 22, 66}, onDesk(chooseCategory)),
                      dropDown("viewType", {92, 15.7, 30}, onDesk(chooseView)),
                      label("Decor:", {124, 15.7, 9}, "decorTitle"),
                      dropDown("mapDecorObjId", {133, 15.7, 25}, setDecor, true),
                      dropDown("mapObjId", {98, 9.5, 24}, setMap, true)}));
  all.push_back(dropDown("bgGrass", {133, 9.5, 25}, setGround, true));
  return all;
}

const EditorModule module("battle_maps", [] {
  ScreenDefinition screen = window({.id = kScreen,
                                    .closeId = "bme_exit",
                                    .close = backToMenu(kScreen),
                                    .saveId = "bme_save",
                                    .save = onScreen(kScreen, save)},
                                   controls());
  screen.takes = {"mapId", "isFirstEditor"};
  screen.updateBeforeOpen = [](Screen& shown, const Parameters& parameters) {
    Desk& desk = shown.state<Desk>();
    // Later openings keep the form of the first for as long as the state of the screen lives; only
    // the map is chosen again.
    if (!desk.form) setUp(shown, desk, parameters["isFirstEditor"] ? kWithBiomes : kWithDecor);
    chooseMap(desk, parameters["mapId"]);
  };
  screen.update = showDesk;
  screen.updateBeforeClose = [] { main::cache->edit("battleMapFiltration", {}); };
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel::editor
