
/*
 * Defines three dialogs and registers them through one editor module. The form for a new map asks
 * the battle rules for a record and, like the chooser, goes on to the map editor through showMap.
 * The effects window gets a map id when it opens and keeps only that, so its buttons look the
 * record up again, change it with the functions of battle_painting and redraw. The chooser keeps
 * its search text and kind in the cache and fills its list from them on each update.
 */
#include "base/helpers.h"
#include "base/text.h"
#include "engine/log.h"
#include "rules/battle/battle.h"
#include "screens/editor/battle_painting.h"
#include "screens/editor/canvas.h"
#include "services/storage/cache.h"

// The small windows over the editor of battle maps: a new map, a map's effects, the choice of a map.
namespace vastel::editor {

namespace {

constexpr Key kNew = "battle_map_new", kEffects = "battle_map_effect", kChooser = "battle_map_choose";
constexpr int kUsualSide = 7, kLongestSide = 99;

ScreenDefinition sideWindow(Key id, const char* title, const Box& box, const std::string& closeId,
                            const WidgetList& widgets) {
  ScreenDefinition screen =
      window({.id = id, .panel = box, .title = tr(title), .closeId = closeId, .layer = "ui_dialog"}, widgets);
  screen.closeBg = screen.obj.front().block = true;
  return screen;
}

// The id goes on as the value it is, number or text, since the table of maps is looked up with it.
void showMap(Key from, const Value& mapId) {
  main::interface->close(from);
  main::interface->open("battle_map_edit", Value::record({{"mapId", mapId}}));
}

void makeMap(Screen& form) {
  // Text that is no number counts as 7. The range is tested before the fraction is cut: 12.9 gives
  // 12, while 0.5, 99.5 and 120 give 0, the mark of a side out of range that newTable receives.
  const auto side = [&](Key id) {
    const double typed = toNumber(form[id].getText()).number(kUsualSide);
    return typed >= 1 && typed <= kLongestSide ? static_cast<int>(typed) : 0;
  };
  const auto made =
      main::battle->map.newTable(side("mapWidth"), side("mapHeight"), typedId(form["mapId"].getText()));
  // Without a record the form stays open with what was typed, and the message goes both to the log
  // and to the player's screen.
  if (made.record) return showMap(kNew, made.record["id"]);
  engine::log("WARNING: " + made.message);
  warn(made.message);
}

void defineNew() {
  ScreenDefinition form = sideWindow(
      kNew, "mapEditor.newMap", {52, 25, 56, 39}, "",
      {label("ID", {54, 35, 18}), field("mapId", {73, 35, 33}), label(tr("mapEditor.width"), {54, 42, 18}),
       field("mapWidth", {73, 42, 33}), label(tr("mapEditor.height"), {54, 49, 18}),
       field("mapHeight", {73, 49, 33}),
       button("bmn_new", tr("buttons.ok"), {54, 57, 25}, onScreen(kNew, makeMap)),
       button("bmn_cancel", tr("buttons.cancel"), {81, 57, 25}, [] { main::interface->close(kNew); })});
  form.create = [](Screen& shown) {
    shown["mapId"].setText(main::battle->map.getNextId());
    shown["mapWidth"].setText(kUsualSide);
    shown["mapHeight"].setText(kUsualSide);
  };
  screens().init(std::move(form));
}

// Finds the record anew at each call, so a map that is no longer in the table gives nothing
// instead of an old record.
Value mapOf(const Screen& screen) { return main::battle->map.table[screen("mapId")]; }

// Wraps a change as a button handler of the effects window. The change is skipped when the map is
// not found, but the redraw follows either way.
Handler changeEffects(std::function<void(Screen&, const Value& map)> change) {
  return onScreen(kEffects, [change = std::move(change)](Screen& screen) {
    if (const Value map = mapOf(screen)) change(screen, map);
    screen.update({});
  });
}

// The rows are built anew because a remove button holds its position, counted from 1. After entry
// 2 of 3 goes, the former third is at 2, and an old button with 3 would point past the end. An
// effect is a record with an id, a faction the bare id, hence the test for a table.
void listEntries(const Widget& list, const Value& entries, Key removeId, void (*remove)(Value, int)) {
  removeRows(list);
  for (int at = 1; at <= entries.length(); ++at)
    addRow(list, {.columns = {{(entries[at].isTable() ? entries[at]["id"] : entries[at]).str()}},
                  .buttons = {{removeId, Icon::remove, changeEffects([remove, at](Screen&, const Value& map) {
                                 remove(map, at);
                               })}}});
}

void defineEffects() {
  // The drop-down is read when the button is pressed, not when the handler is made. The choice may
  // be the empty one or a repeat; addEffect and addFaction leave the map as it is then.
  const auto adding = [](Key from, void (*add)(Value, const Value&)) {
    return changeEffects(
        [from, add](Screen& screen, const Value& map) { add(map, screen[from].getValue()); });
  };
  ScreenDefinition screen = sideWindow(
      kEffects, "mapEditor.chooseEffect", {25, 12, 110, 66}, "bmf_close",
      {label(tr("mapEditor.effects"), {27, 21, 52}), label(tr("mapEditor.factions"), {81, 21, 52}),
       list("effectCont", {27, 33, 52, 43}), list("factionCont", {81, 33, 52, 43}),
       iconButton("bmf_add_effect", Icon::plus, 74, 27, adding("effectComboBox", addEffect)),
       iconButton("bmf_add_faction", Icon::plus, 128, 27, adding("factionComboBox", addFaction)),
       dropDown("effectComboBox", {27, 27, 46}, {}, true), dropDown("factionComboBox", {81, 27, 46})});
  screen.takes = {"mapId"};
  // The drop-downs are filled here and not in update, so that the redraw after an addition leaves
  // the choice in them alone.
  screen.updateBeforeOpen = [](Screen& shown, const Parameters& parameters) {
    shown.remember("mapId", parameters["mapId"]);
    const battle::Keys factions = main::battle->faction.getListInitiative();
    offer(shown["effectComboBox"], orNone(idsInOrder(main::battle->effect)));
    offer(shown["factionComboBox"], orNone(std::vector<Value>(factions.begin(), factions.end())));
  };
  screen.update = [](Screen& shown) {
    // One table holds both lists: the effects at positions 1, 2 and on, the factions under the
    // name factionList. Counting positions therefore shows the effects without the factions.
    const Value effects = mapOf(shown)["addEffectList"];
    listEntries(shown["effectCont"], effects, "bmf_remove_effect", removeEffect);
    listEntries(shown["factionCont"], effects["factionList"], "bmf_remove_faction", removeFaction);
  };
  screens().init(std::move(screen));
}

void listMaps(Screen& chooser) {
  const std::string search = chooser["searchText"].getText();
  const Value kind = chooser["typeComboBox"].getValue();
  // Stored at each redraw, so that create can put back the last search and kind. A missing kind is
  // read as 1, MapKind::all.
  main::cache->edit("battleMapFiltration", Value::record({{"findText", search}, {"typeId", kind}}));
  const std::vector<Value> ids = getMapList(search, static_cast<MapKind>(kind.whole(1)));
  clearRows(chooser["maps"]);
  // The row maker holds its own copy of the ids and does not depend on this call's vector. Here
  // positions start at 0, unlike those of a Value list.
  showRows(chooser["maps"], std::vector<Key>(ids.begin(), ids.end()), [ids](const Widget& list, size_t at) {
    return makeRow(list, {.id = Value("map_item_" + ids[at].str()),
                          .columns = {{ids[at].str()}},
                          .tap = [id = ids[at]] { showMap(kChooser, id); }});
  });
}

void defineChooser() {
  ScreenDefinition chooser =
      sideWindow(kChooser, "mapEditor.chooseMap", {50, 6, 60, 78}, "bmc_close",
                 {label(caption("mapEditor.search"), {52, 16, 14}),
                  field("searchText", {67, 16, 41}, {}, refresh(kChooser)), list("maps", {52, 29, 56, 53}),
                  label(caption("mapEditor.kind"), {52, 22, 14}),
                  dropDown("typeComboBox", {67, 22, 41}, refresh(kChooser))});
  chooser.create = [](Screen& shown) {
    const Value kept = main::cache->get("battleMapFiltration");
    shown["searchText"].setText(kept["findText"].text());
    // The numbers beside the titles must stay equal to those of MapKind, since listMaps casts the
    // chosen one straight to it.
    offer(shown["typeComboBox"],
          {Value::list({tr("mapEditor.all"), 1}), Value::list({tr("mapEditor.random"), 2}),
           Value::list({tr("mapEditor.quest"), 3})},
          kept["typeId"].whole(1));
  };
  chooser.update = listMaps;
  screens().init(std::move(chooser));
}

const EditorModule module("battle_map_windows", [] { defineNew(), defineEffects(), defineChooser(); });

}  // namespace

}  // namespace vastel::editor
