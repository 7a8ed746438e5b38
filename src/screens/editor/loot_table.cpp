/*
 * Edits one table: its id, the table it copies from, its bonus and multipliers, and the list of
 * its slots. The screen remembers the table when it opens, and showTable draws all of it from
 * there. One handler, storeHeader, serves every field of the header and redraws only after a real
 * change, while the buttons of the slots change the table and ask for an update themselves.
 * Closing the screen renews the list of tables in place.
 */
#include <algorithm>
#include <set>

#include "base/text.h"
#include "engine/log.h"
#include "screens/editor/event_parts.h"
#include "screens/editor/loot_parts.h"

// One table of loot: what it inherits, multiplies and adds, and its own slots.
namespace vastel::editor {

namespace {

// The icons of a row start at 6.5 and stand 7.5 apart, so the eleventh starts at 81.5 and, being 7
// wide, ends at 88.5.
constexpr int kMostIcons = 11;

// Follows copyFrom upwards from heir until it meets table. A table counts as its own heir, since
// the first step compares it with itself. The ids seen end the walk if the stored tables already
// form a loop.
bool inheritsFrom(const SlotTables& tables, Value heir, const Value& table) {
  for (std::set<Key> seen; heir && seen.emplace(heir["id"]).second;) {
    if (heir == table) return true;
    heir = heir["copyFrom"] ? tables.get(heir["copyFrom"]) : Value();
  }
  return false;
}

// All tables but those with which this one would inherit from itself.
std::vector<Value> sourcesFor(const SlotTables& tables, const Value& table) {
  std::vector<Value> ids = sortedIds(tables);
  // If A copies B and B copies C, neither A nor B is offered to C, nor is C itself.
  std::erase_if(ids, [&](const Value& id) { return inheritsFrom(tables, tables.get(id), table); });
  return ids;
}

void addSlotRow(const LootKind& kind, const Widget& list, const Value& table, int slotId) {
  const std::string prefix = kind.tablePrefix;
  const SlotOptions slot = ownSlot(table, slotId);
  // The handlers hold the table and the number of the slot, not its contents. The number fits only
  // as long as the slots keep their order, so each change is followed by an update that makes the
  // rows anew.
  const Handler open = [&kind, table, slotId] {
    main::interface->open(kind.slotScreen, Value::record({{kind.tableParameter, table}, {"slotId", slotId}}));
  };
  const Handler add = [&kind, table, slotId] {
    // Unlike the slot's own screen, this button does not ask about a missing record. The slot's
    // screen offers to add one later.
    pickItem(true, [&kind, table, slotId](const Value& itemId) {
      SlotTables::addItemToSlot(table, slotId, itemId);
      main::interface->update(kind.tableScreen);
    });
  };
  const Handler remove = [&kind, table, slotId] {
    ask(tr("are_you_shure"), [&kind, table, slotId] {
      SlotTables::removeSlot(table, slotId);
      main::interface->update(kind.tableScreen);
    });
  };
  const std::string worth = decimalText(kind.tables().getSlotPotentialWorth(table, slot), 2);
  const Widget row =
      makeRow(list, {.id = prefix + "slot_item",
                     .columns = {{std::to_string(slotId) + ".", 0, "gray"},
                                 {tr("quantityAll") + " " + std::to_string(slot.itemList.length()), 22},
                                 {kind.worthCaption() + " " + worth, 30}},
                     .tap = open,
                     .buttons = {{prefix + "add_slot_item", Icon::plus, add},
                                 {prefix + "slot_remove", Icon::close, remove}},
                     .height = 8});
  // Items count from 1, and those past the limit get no icon, though the quantity in the row still
  // includes them.
  for (int at = 1; at <= std::min(slot.itemList.length(), kMostIcons); ++at)
    addItemIcon(row, slot.itemList[at]["id"], at * 7.5 - 1);
  ScrollWidget(list).add(row);
}

void showTable(const LootKind& kind, Screen& screen) {
  const Value table = screen("table");
  if (!table) return;
  const double worth = kind.tables().getPotentialWorth(table, {.notCheckLevel = true});
  screen["total"].setText(kind.worthCaption() + " " + chanceText(worth));
  // Only chests write their worth to the log, once for each redraw.
  if (!kind.isSite) engine::log("> chest_obj\t" + table["id"].str() + "\tworth_all\t" + Value(worth).str());
  // The choices are worked out at each redraw, because a new source here or in another table
  // changes which tables may be copied.
  offer(screen["copyFrom"], orNone(sourcesFor(kind.tables(), table)), table["copyFrom"]);
  showField(screen["id"], table["id"]);
  showTableFields(screen, table);

  const int count = table["itemList"].length();
  removeRows(screen["list"]);
  for (int slotId = 1; slotId <= count; ++slotId) addSlotRow(kind, screen["list"], table, slotId);
  // The list jumps to its top on the first showing and when slots were added or removed. With the
  // same count as before it stays where the user had scrolled.
  if (screen("slotCount") != Value(count)) ScrollWidget(screen["list"]).scrollTop();
  screen.remember("slotCount", count);
}

void storeHeader(const LootKind& kind, Screen& screen) {
  const Value table = screen("table"), source = screen["copyFrom"].getValue();
  if (!table) return;
  // Both comparisons come before the writes. Once copyFrom is stored, the new source would look
  // the same as the old one.
  const bool isRenamed = wasTypedIn(screen["id"]), hasNewSource = source != table["copyFrom"];
  if (isRenamed) kind.tables().setAttribute(table, "id", screen["id"].getText());
  kind.tables().setAttribute(table, "copyFrom", source);
  // storeTableFields has to stand first: behind isRenamed, a new id would cut the condition short
  // and the other fields would not be stored.
  if (storeTableFields(kind, screen, table) || isRenamed || hasNewSource) screen.update({});
}

void defineTable(const LootKind& kind) {
  const std::string prefix = kind.tablePrefix;
  const Handler apply = onScreen(kind.tableScreen, [&kind](Screen& screen) { storeHeader(kind, screen); });
  // A new slot begins empty and goes to the table the screen remembers.
  const Handler addSlot = onRecord(kind.tableScreen, "table", [&kind](const Value& table) {
    SlotTables::addSlot(table, Value::table());
    main::interface->update(kind.tableScreen);
  });
  WidgetDescriptor source = dropDown("copyFrom", {94, 9.5, 64}, apply, true);
  source.drawLimit = 100;
  WidgetList widgets = {label("ID:", {2, 9.5, 21}),
                        field("id", {24, 9.5, 50}, apply),
                        label(tr("copy"), {78, 9.5, 15}),
                        source,
                        label("", {114, 16, 44}, "total", "orange"),
                        label(tr("slotList"), {2, 23, 60}),
                        button(prefix + "add_slot", tr("moder.add"), {128, 23, 30}, addSlot),
                        list("list", {2, 29, 156, 59})};
  append(widgets, tableFields(kind, 16, apply));
  ScreenDefinition definition = window({.id = kind.tableScreen,
                                        .title = kind.isSite ? tr("lootEditor.site") : tr("lootEditor.chest"),
                                        .closeId = prefix + "close",
                                        .saveId = prefix + "save",
                                        .save = [&kind] { tellSaved(kind.save()); }},
                                       widgets);
  definition.takes = {kind.tableParameter, kind.idParameter};
  definition.updateBeforeOpen = [&kind](Screen& screen, const Parameters& parameters) {
    const Value &table = parameters[kind.tableParameter], &id = parameters[kind.idParameter];
    // A table handed over directly wins over an id. The id is looked up only when it comes alone,
    // as from the search by item. With neither, nothing is remembered and showTable leaves the
    // screen as it is.
    screen.remember("table", table || !id ? table : kind.tables().get(id));
  };
  definition.update = [&kind](Screen& screen) { showTable(kind, screen); };
  // Updating in place keeps the rows of the list where they were, even if the edit would sort this
  // table elsewhere.
  definition.updateAfterClose = [&kind] { updateInPlace(kind.listScreen); };
  screens().init(std::move(definition));
}

const EditorModule module("loot_table", [] {
  defineTable(kChestLoot);
  defineTable(kSiteLoot);
});

}  // namespace

}  // namespace vastel::editor
