#include "screens/editor/entry_panels.h"

#include "rules/events/editing.h"
#include "screens/common/icons.h"
#include "screens/editor/entry_cells.h"
#include "screens/editor/kit.h"

namespace vastel::editor {

namespace {

using OnChange = std::function<void()>;

bool isBattle(Key kind) { return kind.text().starts_with("enemy"); }

void store(const Value& record, const Value& result) {
  story::setObjCell(record, {result["classId"], result["cellPos"], result["obj"], result["onAfterWin"],
                             result["onAfterLose"]});
}

// The `onAction` of an editor.
Value thenTell(const OnChange& onChange, std::function<void(const Value&)> take) {
  return callback([onChange, take](const Value& result) {
    take(result);
    if (onChange) onChange();
  });
}

// The form of an enemy also asks where the story goes on; several pages don't fit into its fields.
Value withPagesAfterBattle(Value entry, const Value& record) {
  const auto page = [&](Key block) {
    return record[block]["goToEpisode"].isTable() ? Value() : record[block]["goToEpisode"];
  };
  return entry.set("afterWin", page("onAfterWin")).set("afterLose", page("onAfterLose"));
}

void openForm(const Value& record, const EntryCell& cell, const OnChange& onChange) {
  const bool isPoint = cell.kind == Key("teleportTo") && !cell.value[1];
  const Key kind = isPoint ? Key("teleportToXY") : cell.kind;
  const auto take = [record, cell](Value result) {
    // An entry that comes back as it went keeps the very shape in which it was written.
    if (result["obj"].sameAs(cell.value)) result.set("classId", {});
    store(record, result);
  };
  const Value given =
      Value::record({{"obj", isBattle(kind) ? withPagesAfterBattle(cell.value.copy(), record) : cell.value},
                     {"classId", kind},
                     {"cellPos", cell.position},
                     {"usabledList", Value::list({kind})},
                     {"onAction", thenTell(onChange, take)}});
  if (kind.text().starts_with("need") || kind == Key("useWeapon"))
    main::interface->open("editor_obj_need", given);
  else
    main::interface->open("editor_obj_give", given);
}

Value parametersOf(const NewEntry& entry) {
  const auto take = [record = entry.record](const Value& result) { store(record, result); };
  return Value::record({{"disabledList", entry.disabledList},
                        {"usabledList", entry.usabledList},
                        {"onAction", thenTell(entry.onChange, take)}});
}

Handler popupOf(const EntryPanels& panels, const EntryCell& cell) {
  return [record = panels.record, cell, onChange = panels.onChange](const Event& event) {
    const auto remove = [=] {
      story::removeObjCell(record, {cell.kind, cell.position});
      if (onChange) onChange();
    };
    showEntry(cell.kind.text(), cell.value, event.widget, remove,
              [=] { changeEntry(record, cell, onChange); });
  };
}

void addIcons(const EntryPanels& panels, Key id, const std::vector<EntryCell>& cells) {
  const double width = panels.list.getWidth() - unit(), side = width / panels.iconsInRow;
  Widget row;
  int column = 0;
  for (const EntryCell& cell : cells) {
    if (column == 0) {
      row = makeRow(panels.list, {.id = id, .height = side / unit()});
      ScrollWidget(panels.list).add(row);
    }
    createItemIcon({.parent = row,
                    .id = cell.value[1],
                    .width = side * 0.92,
                    .notBg = true,
                    .action = popupOf(panels, cell),
                    .text = cell.text,
                    .colorText = "white",
                    .x = side * (column + 0.5) - width / 2});
    column = (column + 1) % panels.iconsInRow;
  }
}

void addTexts(const EntryPanels& panels, Key id, const std::vector<EntryCell>& cells) {
  constexpr double kMark = 5;
  for (const EntryCell& cell : cells) {
    RowLook look{.id = id, .columns = {{.text = cell.text, .wraps = true}}, .tap = popupOf(panels, cell)};
    if (isBattle(cell.kind)) look.columns.push_back({.text = "", .width = kMark});
    const Widget row = makeRow(panels.list, look);
    if (isBattle(cell.kind))
      obj::create({.parent = row,
                   .image = "icon_fight",
                   .width = (kMark - 1) * unit(),
                   .right = row["ground"].getRight() - unit() / 2,
                   .color = Paint(1, 0.25, 0.2)});
    ScrollWidget(panels.list).add(row);
  }
}

}  // namespace

void changeEntry(const Value& record, const EntryCell& cell, const OnChange& onChange) {
  const Key kind = cell.kind;
  const Value replace =
      thenTell(onChange, [=](const Value& value) { story::setAttribute(record, kind, value); });
  if (kind == Key("addEventArea")) {
    main::interface->open("editor_event_area",
                          Value::record({{"addAreaObj", cell.value}, {"onAction", replace}}));
  } else if (kind == Key("enemyGroup") || kind == Key("enemyEventGroup")) {
    main::interface->open("editor_event_enemy",
                          Value::record({{"obj", cell.value}, {"classId", kind}, {"onAction", replace}}));
  } else if (kind == Key("onAfterWin") || kind == Key("onAfterLose")) {
    main::interface->open(
        "editor_event_onafter",
        Value::record({{"afterObj", cell.value}, {"classId", kind}, {"onAction", replace}}));
  } else {
    openForm(record, cell, onChange);
  }
}

void showEntryPanels(const EntryPanels& panels) {
  removeRows(panels.list);
  for (const Key kind : panels.kinds) {
    const std::vector<EntryCell> cells = cellsOf(panels.record, kind);
    const Key id(panels.prefix + kind.text());
    if (!cells.empty() && (kind == Key("setQuestStep") || kind == Key("setBarQuestStep")))
      addRow(panels.list, {.columns = {{.text = "Quest step:", .color = "orange"}}, .height = 4});
    if (kind == Key("need") || kind == Key("give"))
      addIcons(panels, id, cells);
    else
      addTexts(panels, id, cells);
  }
}

void addNeedEntry(const NewEntry& entry) { main::interface->open("editor_obj_need", parametersOf(entry)); }
void addGiveEntry(const NewEntry& entry) { main::interface->open("editor_obj_give", parametersOf(entry)); }

}  // namespace vastel::editor
