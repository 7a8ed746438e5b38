/*
 * Defines four list screens: the tables of chests, the tables of building sites, the items of
 * building sites, and the tables that hold one chosen item. The first three pass the text and sort
 * order of the screen to a registry, and showRecords turns the records that come back into rows. A
 * tap opens the editor of that row's record. New, copied and removed records change the registry
 * at once, while the save button writes the lists out. The fourth only reads: choosing an item
 * searches the site tables and builds the rows anew.
 */
#include <algorithm>

#include "base/text.h"
#include "screens/editor/loot_parts.h"

// The lists on which the editors of loot begin: of tables, of items, and of the tables that hold one item.
namespace vastel::editor {

namespace {

// The column of numbers has no heading, so defineList starts the headings to the right of it, at
// 2.5 + 10 = 12.5.
constexpr double kNumberWidth = 10, kCell = 20, kListLeft = 2.5, kRowWidth = 155;

Column numberCell(size_t index) { return {std::to_string(index + 1) + ".", kNumberWidth, "gray"}; }

// An unset field reads "nil" in red, so it can be told from a value that was stored.
Column fieldCell(const Value& value, double width) {
  return value ? Column{value.str(), width} : Column{"nil", width, Paint(1, 0.4, 0.35)};
}

// Shows a row for each record but "default". When a list is only updated, its rows keep their places and
// numbers, and new ones come last.
void showRecords(Screen& screen, const Parameters& parameters, const std::vector<Value>& records,
                 const std::function<RowLook(const Value& record)>& lookOf) {
  const Widget rows = screen["list"];
  // After a full update no old rows are left, so the order of the records alone decides the order
  // of the list.
  if (!parameters["updateOnly"]) clearRows(rows);
  std::map<Key, size_t> positions;
  for (size_t at = 0; at < records.size(); ++at) positions[Key(records[at]["id"])] = at;
  std::vector<Key> ids;
  // Ids that already have a row go in first. That is what keeps the rows in place during an update
  // in place, whatever order the registry now returns.
  for (const Widget& row : ScrollWidget(rows).rows()) ids.emplace_back(row("rowKey"));
  for (const Value& record : records) ids.emplace_back(record["id"]);
  // This drops rows whose record is gone or no longer matches the search. A table that got another
  // id loses its old row here and comes in as a new one at the end.
  std::erase_if(ids, [&](Key id) { return id == Key("default") || !positions.contains(id); });

  // The lambda takes copies of ids, positions, records and lookOf, so it does not depend on this
  // call's variables. It must be made after the erasure above: positions.at throws for an id that
  // has no record.
  const auto numberedLook = [=](size_t index) {
    const size_t position = positions.at(ids[index]);
    RowLook look = lookOf(records[position]);
    look.columns.insert(look.columns.begin(), numberCell(position));
    return look;
  };
  showRows(
      rows, ids,
      [numberedLook](const Widget& list, size_t index) { return makeRow(list, numberedLook(index)); },
      [numberedLook](const Widget& row, size_t index) {
        const std::vector<Column> columns = numberedLook(index).columns;
        // Counting starts at 1 to leave the number in columns[0] as it was. The cells of a row
        // count from 1, so columns[1], the id, is row[2].
        for (size_t at = 1; at < columns.size(); ++at) {
          row[at + 1].setText(columns[at].text);
          row[at + 1].setFillColor(columns[at].color);
        }
      });
  screen["count"].setText(records.size());
  showSortArrows(screen);
}

// A row outlives a change of ids, so its buttons look for their record when they are pressed.
Handler onListed(const Registry& registry, const Value& id, std::function<void(const Value&)> act) {
  // The handler keeps the id by value but the registry by reference, so the registry has to
  // outlive the row. If no record has that id any more, a press does nothing.
  return [&registry, id, act = std::move(act)] {
    if (const Value record = registry.get(id)) act(record);
  };
}

// The record is looked up on the press and then held until the question is answered. The update
// afterwards does not ask for updateOnly, so the remaining rows are numbered afresh.
RowButton removeButton(Key buttonId, Key screenId, EditedList& registry, const Value& id) {
  return {buttonId, Icon::close, onListed(registry, id, [screenId, &registry](const Value& record) {
            ask(tr("are_you_shure"), [screenId, &registry, record] {
              registry.remove(record);
              main::interface->update(screenId);
            });
          })};
}

// All three have their headings and rows in the same place, and begin sorted by id.
void defineList(Frame frame, const std::string& prefix, WidgetList widgets,
                const std::vector<Heading>& columns, ScreenHook update, ScreenTick prepare = {}) {
  // The frame is a copy, so each screen gets its own close button, named after its prefix, and a
  // way back to the menu.
  frame.closeId = prefix + "close";
  frame.close = backToMenu(frame.id);
  append(widgets, headings(frame.id, prefix, columns, kListLeft + kNumberWidth, 16));
  append(widgets, {label("", {3.5, 16, 8}, "count"), list("list", {2, 21.5, 156, 66.5})});
  ScreenDefinition definition = window(frame, widgets);
  definition.create = [prepare](Screen& screen) {
    // searchAndOrder reads the sort column back from the screen's memory, so it has to be there
    // before the first rows are asked for.
    screen.remember("sortId", "id");
    prepare(screen);
  };
  // showRecords reads this parameter, which updateInPlace sends when a table's editor closes.
  definition.takes = {"updateOnly"};
  definition.update = std::move(update);
  screens().init(std::move(definition));
}

// --- Tables ---

constexpr double kSourceWidth = 26;

RowLook tableRow(const LootKind& kind, const Value& table) {
  // Prefix and noun make the ids of the buttons: "emll_loot_copy" for a site, "ecll_chest_copy"
  // for a chest.
  const std::string prefix = kind.listPrefix, noun = kind.isSite ? "loot" : "chest";
  SlotTables& tables = kind.tables();
  // The list is updated before the copy opens, so the new table already has its row when the user
  // comes back.
  const auto copy = [&kind](const Value& original) {
    ask(tr("are_you_shure"), [&kind, original] {
      const Value made = kind.tables().copyLootObj(original);
      main::interface->update(kind.listScreen);
      kind.openTable(made);
    });
  };
  // The cells must stand in the order of the headings in defineTableList, because nothing but
  // their position ties them together.
  RowLook look = {
      .id = prefix + "item",
      .columns = {{table["id"].str()},
                  fieldCell(table["copyFrom"], kSourceWidth),
                  fieldCell(table["quantityMult"], kCell),
                  fieldCell(table["rareAdd"], kCell)},
      .tap = onListed(tables, table["id"], [&kind](const Value& tapped) { kind.openTable(tapped); }),
      .buttons = {{prefix + noun + "_copy", Icon::copy, onListed(tables, table["id"], copy)},
                  removeButton(prefix + noun + "_remove", kind.listScreen, tables, table["id"])}};
  if (kind.isSite) look.columns.push_back(fieldCell(table["worth"], kCell));
  // This worth is worked out for each row and counts items of every level. It is no field of the
  // table, which is why its heading has no sort id.
  look.columns.push_back({decimalText(tables.getPotentialWorth(table, {.notCheckLevel = true}), 3), 14});
  return look;
}

// The handlers keep kind by reference. That works because kChestLoot and kSiteLoot live as long as
// the program; a temporary LootKind would be gone before the first press.
void defineTableList(const LootKind& kind) {
  const std::string prefix = kind.listPrefix;
  // Sites have one column more, so their id column gives up its width: 35 + 20 for the budget
  // equals the 55 of chests, and both lists come to 141.
  std::vector<Heading> columns = {{"id", "ID", "id", kind.isSite ? 35.0 : 55.0},
                                  {"copy", tr("copy"), "copyFrom", kSourceWidth},
                                  {"quantity", tr("multiplicator"), "quantityMult", kCell},
                                  {"rare", tr("rare") + "+", "rareAdd", kCell}};
  if (kind.isSite) columns.push_back({"worth", tr("worth"), "worth", kCell});
  columns.push_back({kind.isSite ? "potential" : "worth", kind.worthCaption(), {}, kCell});
  WidgetList widgets = searchLine(kind.listScreen, "ID/" + tr("copy") + ":", prefix + "search_clear", 9.5);
  // The new table opens at once. The list learns of it when that editor closes and updates it in
  // place.
  widgets.push_back(button(prefix + "new", tr("createLoot"), {114, 1.5, 30},
                           [&kind] { kind.openTable(kind.tables().newLootObj()); }));
  defineList({.id = kind.listScreen,
              .title = kind.isSite ? tr("minilocLootList") : tr("editor.label.chestLoot"),
              .saveId = prefix + "save",
              .save = [&kind] { tellSaved(kind.save(), true); }},
             prefix, widgets, columns, [&kind](Screen& screen, const Parameters& parameters) {
               showRecords(screen, parameters, kind.tables().getObjList(searchAndOrder(screen)),
                           [&kind](const Value& table) { return tableRow(kind, table); });
             });
}

// --- The items of building sites ---

void openItem(const Value& record) {
  // Here "lootObj" is the record of an item, while the table editor of sites takes a table by the
  // same name.
  main::interface->open(kSiteLoot.itemScreen, Value::record({{"lootObj", record}}));
}

RowLook itemRow(const Value& record) {
  // Unset fields show as a dash here, not as the red "nil" of the tables.
  const auto cell = [&](Key name) { return Column{record[name] ? record[name].str() : "-", kCell}; };
  return {.id = "elil_item",
          .columns =
              {{record["id"].str(), 36}, {record["name"].str()}, cell("level"), cell("chance"), cell("rare")},
          .tap = onListed(kSiteLoot.items(), record["id"], openItem),
          .buttons = {removeButton("elil_loot_remove", kLootItemList, kSiteLoot.items(), record["id"])}};
}

void defineItemList() {
  WidgetList widgets = searchLine(kLootItemList, "ID/" + tr("title") + ":", {}, 9.5);
  widgets.push_back(button("elil_new", tr("createItem"), {114, 1.5, 30}, [] {
    // The record is made only after an item has been picked, so leaving the picker adds nothing.
    pickItem(false, [](const Value& itemId) { openItem(kSiteLoot.items().newLootObj(itemId)); });
  }));
  defineList({.id = kLootItemList,
              .title = tr("itemList"),
              .saveId = "elil_save",
              .save = [] { tellSaved(kSiteLoot.save(), true); }},
             "elil_", widgets,
             {{"id", "ID", "id", 36},
              {"name", tr("title"), "name", 44},
              {"level", tr("level"), "level", kCell},
              {"chance", tr("appearChance"), "chance", kCell},
              {"rare", tr("rare"), "rare", kCell}},
             [](Screen& screen, const Parameters& parameters) {
               showRecords(screen, parameters, kSiteLoot.items().getObjList(searchAndOrder(screen)), itemRow);
             });
}

// --- Where an item is found ---

constexpr double kResult = 25;

RowLook findRow(const Value& find, size_t index) {
  // Shares are stored as fractions: 0.25 becomes "25%", and an unset one leaves the cell empty.
  const auto percent = [&](Key name, double width) {
    return Column{find[name] ? Value(find[name].number() * 100).str() + "%" : "", width};
  };
  const auto [least, most] = rangeOf(find["quantity"]);
  return {.id = "emsi_item",
          .columns = {numberCell(index),
                      {find["id"].str()},
                      {Value(least).str() + " - " + Value(most).str(), kCell},
                      percent("rare", kCell),
                      percent("chance", kCell),
                      percent("rareResult", 2 * kResult)},
          .tap = [id = find["id"]] {
            // A find carries only the id of its table, so it is handed over by idParameter and the
            // editor looks the table up.
            main::interface->open(kSiteLoot.tableScreen, Value::record({{kSiteLoot.idParameter, id}}));
          }};
}

void showFinds(Screen& screen) {
  const Value itemId = screen["item"].getValue();
  screen["title"].setText(tr("listWithItem") + " " + itemId.str());
  const std::vector<Value> finds = kSiteLoot.tables().getSearchItemList(itemId, searchAndOrder(screen));
  // Another item has other finds, so the rows are always made anew and numbered from 1.
  clearRows(screen["list"]);
  for (size_t index = 0; index < finds.size(); ++index) addRow(screen["list"], findRow(finds[index], index));
  showSortArrows(screen);
}

// Fills the choice of items when the screen is created, not on each update, so that an update does
// not reset what the user chose.
void offerItems(Screen& screen) {
  std::vector<Value> entries;
  for (const Value& record : kSiteLoot.items().getObjList(Value::record({{"sortId", "id"}})))
    entries.push_back(Value::list({record["name"].str() + " " + record["id"].str(), record["id"]}));
  // Each entry is a pair of shown text and id, counted from 1, so [2] is the id. The first item is
  // chosen to begin with, or nothing if there are none.
  offer(screen["item"], entries, entries.empty() ? Value() : entries.front()[2]);
}

void defineItemSearch() {
  const Key id = "editor_miniloc_search_item";
  WidgetDescriptor choice = dropDown("item", {94, 9.5, 64}, refresh(id), true);
  choice.maxRows = 10;
  choice.drawLimit = 100;
  // The frame has no title and no save button: showFinds writes the title with the item's id, and
  // nothing is edited here.
  defineList({.id = id}, "emsi_",
             {label(tr("minilocLootList"), {3.5, 9.5, 60}), label(tr("title"), {78, 9.5, 15}), choice},
             {{"id", "ID", "id", kRowWidth - kNumberWidth - 3 * kCell - 2 * kResult},
              {"quantity", tr("quantityAll"), "quantity", kCell},
              {"rare", tr("rare"), "rare", kCell},
              {"chance", tr("appearChance"), "chance", kCell},
              {"total_rare", tr("rareResult"), "rareResult", kResult},
              {"total_chance", tr("chanceResult"), "chanceResult", kResult}},
             showFinds, offerItems);
}

const EditorModule module("loot_lists", [] {
  defineTableList(kChestLoot);
  defineTableList(kSiteLoot);
  defineItemList();
  defineItemSearch();
});

}  // namespace

}  // namespace vastel::editor
