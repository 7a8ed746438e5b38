/*
 * Shows and edits the items in one slot of a table, for chests and for sites. Opening the screen
 * remembers the table and the slot's number, and showSlot draws everything from these two. The
 * handlers change the table itself through SlotTables or the registry and then ask for an update,
 * so the results are worked out again after each change. Closing the screen renews the table's
 * screen beneath it.
 */
#include "base/converter.h"
#include "base/text.h"
#include "screens/editor/event_parts.h"
#include "screens/editor/loot_parts.h"

// One slot of a table of loot: its items, how likely each of them comes and what that is worth.
namespace vastel::editor {

namespace {

// The lead column holds both the position and the icon. The icon starts at 7.5 and is 7 wide, so
// it ends at 14.5, short of the ids at 16.
constexpr double kLead = 16, kCell = 20, kResult = 23, kRowHeight = 8.5;

// Chests have no column for the chance, so their ids take over its width: 26 + 20 = 46.
double idWidth(const LootKind& kind) { return kind.isSite ? 26 : 26 + kCell; }

// Asks whether an item that has no record shall get one.
void offerRecord(const LootKind& kind, const Value& itemId, const std::function<void()>& then = {}) {
  // What follows in then runs only if the user agrees, and after the record exists, so an editor
  // opened by it finds the record.
  const auto make = [&kind, itemId, then] {
    kind.items().newLootObj(itemId);
    main::interface->update(kind.slotScreen);
    if (then) then();
  };
  main::interface->ask({.title = tr("moder.add") + "?", .text = tr("notInListItem"), .onConfirm = make});
}

void openEntry(const LootKind& kind, const Value& table, int slotId, const Value& itemId) {
  const auto open = [&kind, table, slotId, itemId] {
    // Here "lootId" is the id of an item, though the table editor of sites takes a table's id by
    // that name. The entry's own values are fetched at this moment, so they include changes made
    // since the row was drawn.
    main::interface->open(
        kind.itemScreen,
        Value::record({{"lootId", itemId},
                       {kind.ownerParameter, table},
                       {"slotId", slotId},
                       {"itemInfo", SlotTables::getSlotItemInfo(table, slotId, itemId).value}}));
  };
  // With a record the editor opens at once. Without one it opens only after the user agrees to add
  // it.
  if (kind.items().get(itemId)) return open();
  offerRecord(kind, itemId, open);
}

void addEntry(const LootKind& kind, Screen& screen) {
  if (!screen("table")) return;
  // The table and the slot are taken when the button is pressed, since the pick comes later and
  // must go into the slot it was begun for.
  pickItem(true, [&kind, table = screen("table"), slotId = screen("slotId").whole()](const Value& itemId) {
    // The answer does not matter to the next step: the item goes into the slot either way. Without
    // a record its row gets a plus button that asks again.
    if (!kind.items().get(itemId)) offerRecord(kind, itemId);
    SlotTables::addItemToSlot(table, slotId, itemId);
    main::interface->update(kind.slotScreen);
  });
}

std::string cellText(Key name, const Value& value) {
  // An unset value leaves the cell empty, not at 0%.
  if (!value) return "";
  return name == Key("quantity") ? quantityText(value) : converter::valueToPercent(value.number());
}

// What the item's own record says, where the entry says something else.
std::string usualText(Key name, const Value& entry, const Value& record) {
  // The note appears only where the entry departs from the record, so a row without notes follows
  // it in full.
  if (!record || entry[name].sameAs(record[name])) return "";
  // A record without a fixed chance gives dashes, because an empty text would draw no note and
  // hide the difference. For the other fields an unset value draws nothing.
  return !record[name] && name == Key("chance") ? "-- " : cellText(name, record[name]);
}

// Small grey words above or below a cell.
void addNote(const Widget& row, Key id, const Widget& cell, const std::string& text, double y) {
  if (text.empty()) return;
  obj::create({.id = id,
               .parent = row,
               .text = text,
               .y = y * unit(),
               .left = cell.getLeft(),
               .color = Paint(0.65),
               .fontSize = 1.9 * unit()});
}

void addEntryRow(const LootKind& kind, Screen& screen, const Value& entry) {
  const std::string prefix = kind.slotPrefix;
  const Value table = screen("table"), itemId = entry["id"], record = kind.items().get(itemId);
  const int slotId = screen("slotId").whole();
  // These cells follow the position and the id, in the order of columnsOf. A name added here needs
  // its heading there at the same place.
  std::vector<Key> noted = {"quantity", "rare"};
  if (kind.isSite) noted.emplace_back("chance");

  RowLook look = {.id = prefix + "item",
                  .columns = {{entry["pos"].str() + ".", kLead, "gray"}, {itemId.str(), idWidth(kind)}},
                  .tap = [&kind, table, slotId, itemId] { openEntry(kind, table, slotId, itemId); },
                  .height = kRowHeight};
  for (const Key name : noted) look.columns.push_back({cellText(name, entry[name]), kCell});
  look.columns.push_back({cellText("rareResult", entry["rareResult"]), kResult});
  look.columns.push_back({decimalText(entry["worthResult"].number(), 2)});
  if (!record)
    look.buttons.push_back(
        {prefix + "add_loot_item", Icon::plus, [&kind, itemId] { offerRecord(kind, itemId); }});
  // A single entry is removed without a question, unlike a whole slot in the table's editor.
  look.buttons.push_back({prefix + "remove_item", Icon::close, [&kind, table, slotId, itemId] {
                            SlotTables::removeItemToSlot(table, slotId, itemId);
                            main::interface->update(kind.slotScreen);
                          }});

  const Widget row = makeRow(screen["list"], look);
  addItemIcon(row, itemId, 7.5);
  addNote(row, "worth", row[2], tr("worth") + " " + chanceText(entry["worth"].number()), 2.7);
  // Cells count from 1 and the first two are position and id, so noted[0], the quantity, is row[3]
  // and the chance of a site is row[5].
  for (size_t at = 0; at < noted.size(); ++at)
    addNote(row, noted[at], row[at + 3], usualText(noted[at], entry, record), -2.7);
  ScrollWidget(screen["list"]).add(row);
}

void showSlot(const LootKind& kind, Screen& screen) {
  const Value table = screen("table");
  if (!table) return;
  // The same options serve the entries and the total, so both count the same items whatever their
  // level.
  const SlotOptions slot = ownSlot(table, screen("slotId").whole());
  screen["title"].setText(tr("slotItemList") + " " + screen("slotId").str() + "(" + table["id"].str() + ")");
  clearRows(screen["list"]);
  for (const Value& entry : kind.tables().getSlotItemDataList(table, slot, searchAndOrder(screen)))
    addEntryRow(kind, screen, entry);
  showTableFields(screen, table);
  screen.find("total").setText(tr("worth") + " " +
                               decimalText(kind.tables().getSlotPotentialWorth(table, slot), 2));
  showSortArrows(screen);
}

std::vector<Heading> columnsOf(const LootKind& kind) {
  // Both kinds fill the same width: 16 + 26 + 3 × 20 + 23 + 30 = 155 for sites, and 16 + 46 + 2 ×
  // 20 + 23 + 30 = 155 for chests.
  std::vector<Heading> columns = {{"pos", "№", "pos", kLead},
                                  {"id", "ID", "id", idWidth(kind)},
                                  {"quantity", tr("quantityAll"), "quantity", kCell},
                                  {"rare", tr("rare"), "rare", kCell}};
  if (kind.isSite) columns.push_back({"chance", tr("chance"), "chance", kCell});
  columns.push_back({"total_rare", tr("rareResult"), "rareResult", kResult});
  columns.push_back({"total_worth", kind.worthCaption(), "worthResult", 30});
  return columns;
}

void defineSlot(const LootKind& kind) {
  const Key id = kind.slotScreen;
  const std::string prefix = kind.slotPrefix;
  WidgetList widgets = searchLine(id, "ID:", prefix + "search_clear", 16);
  append(widgets, headings(id, prefix, columnsOf(kind), 2.5, 23));
  append(widgets, {button(prefix + "add_item", tr("moder.add"), {128, 16, 30},
                          onScreen(id, [&kind](Screen& screen) { addEntry(kind, screen); })),
                   list("list", {2, 28.5, 156, 59.5})});
  if (!kind.isSite) widgets.push_back(label("", {128, 9.5, 30}, "total", "orange"));
  // These fields belong to the whole table, so a change here reaches its other slots too. The
  // screen is redrawn only if something was changed.
  append(widgets, tableFields(kind, 9.5, onScreen(id, [&kind](Screen& screen) {
                                if (screen("table") && storeTableFields(kind, screen, screen("table")))
                                  screen.update({});
                              })));
  ScreenDefinition definition = window({.id = id,
                                        .closeId = prefix + "close",
                                        .saveId = prefix + "save",
                                        .save = [&kind] { tellSaved(kind.save()); }},
                                       widgets);
  definition.takes = {kind.tableParameter, "slotId"};
  definition.updateBeforeOpen = [&kind](Screen& screen, const Parameters& parameters) {
    const Value& table = parameters[kind.tableParameter];
    screen.remember("table", table);
    // Without a slotId the screen stands on the number after the last slot: on 4 if the table has
    // three.
    screen.remember("slotId", parameters["slotId"].whole(table["itemList"].length() + 1));
    // The order goes back to the position each time the screen opens, while the lists of tables
    // set theirs when they are created.
    screen.remember("sortId", "pos");
  };
  definition.update = [&kind](Screen& screen) { showSlot(kind, screen); };
  // The table's screen shows icons, counts and worths of its slots, which may all have changed
  // here.
  definition.updateAfterClose = [&kind] { main::interface->update(kind.tableScreen); };
  screens().init(std::move(definition));
}

const EditorModule module("loot_slot", [] {
  defineSlot(kChestLoot);
  defineSlot(kSiteLoot);
});

}  // namespace

}  // namespace vastel::editor
