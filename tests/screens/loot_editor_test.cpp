/*
 * Runs one set of tests over the two loot editors, for chests and for sites, by touching their
 * list, table, slot and item windows. A LootKind passed as the parameter supplies the lists, the
 * window ids and the button prefixes, so a test names neither editor except where the two differ.
 * Tests build tables with makeTable(), edit them through the windows and then look at the records,
 * the shown columns or the written files. Item records are shared by the tables, while an entry in
 * a slot may override them.
 */
#include <gmock/gmock.h>

#include <filesystem>

#include "base/constants.h"
#include "base/text.h"
#include "rules/explore/loot/chest.h"
#include "rules/explore/loot/loot.h"
#include "rules/items/itemlist.h"
#include "screens/editor/loot_parts.h"
#include "shown_game.h"
#include "ui/choice.h"

namespace vastel::editor {
namespace {

using testing::ElementsAre;

class LootEditorTest : public testing::TestWithParam<const LootKind*>, protected ShownGame {
 protected:
  LootEditorTest() { EditorModule::defineAll(); }

  // The share says how far across the widget the finger lands, so a row can be touched at its
  // middle or at a button near its end. Time is advanced first so that freshly built rows have
  // their final place.
  static void tap(const Widget& widget, double share = 0.5) {
    ASSERT_TRUE(widget);
    engine::advance(100);
    const engine::Rect bounds = widget->screenBounds();
    tapAt({bounds.x + bounds.width * share, bounds.y + bounds.height / 2});
    engine::advance(600);
  }
  // Setting the text alone is not enough: the field is focused before and loses its focus after,
  // which is when the window takes the text over.
  static void type(Key id, Key field, const std::string& text) {
    screen(id)[field].as<engine::TextField>()->focus();
    screen(id)[field].setText(text);
    engine::dropFocus();
  }
  static void choose(Key id, Key dropDown, int position) {
    ComboWidget(screen(id)[dropDown]).select(position);
  }
  static std::vector<Widget> rows(Key id) { return ScrollWidget(screen(id)["list"]).rows(); }
  // Reads the child at one position of every row from top to bottom, after giving the list time to
  // fill.
  static std::vector<std::string> column(Key id, int at) {
    engine::advance(300);
    std::vector<std::string> texts;
    for (const Widget& row : rows(id)) texts.push_back(row[at].getText());
    return texts;
  }
  static void close(Key id) { main::interface->close(id); }
  // Searches for the one item, takes the first row and confirms. The selection window must already
  // be open, and at() throws if the search finds nothing.
  static void pickFilter() {
    screen("editor_select")["search"].setText("gasmask_filter -");
    main::interface->update("editor_select");
    engine::advance(100);
    tap(rows("editor_select").at(0));
    tap(screen("editor_select")["editor_select_confirm"]);
  }

  // A table with one slot of salt and wood, of the rarities 0.5 and 0.25.
  Value makeTable(const std::string& id) const {
    const Value table = kind.tables().newLootObj();
    kind.tables().setAttribute(table, "id", id);
    for (const auto& [itemId, rare] : {std::pair{Key("salt"), 0.5}, {Key("wood"), 0.25}}) {
      kind.items().newLootObj(itemId).set("rare", rare).set("quantity", Value::list({1, 3}));
      SlotTables::addItemToSlot(table, 1, itemId);
    }
    return table;
  }
  // The text of both lists in one string, so that one comparison shows whether an edit touched
  // either.
  std::string sources() const { return kind.tables().getObjListSource() + kind.items().getObjListSource(); }

  const LootKind& kind = *GetParam();
};

INSTANTIATE_TEST_SUITE_P(Twins, LootEditorTest, testing::Values(&kChestLoot, &kSiteLoot),
                         [](const auto& twin) { return twin.param->isSite ? "Sites" : "Chests"; });

TEST_P(LootEditorTest, ARenamedTableComesLastUntilTheListIsSortedAgain) {
  // The names begin with a bracket so that the search for it leaves out the shipped tables.
  for (const char* id : {"[b", "[c", "[d"}) makeTable(id);
  main::interface->open(kind.listScreen);
  screen(kind.listScreen)["search"].setText("[");
  main::interface->update(kind.listScreen);
  ASSERT_THAT(column(kind.listScreen, 2), ElementsAre("[b", "[c", "[d"));

  tap(rows(kind.listScreen)[1]);
  // An id that is taken is refused and the field shows the old one again, while a free one is
  // accepted.
  type(kind.tableScreen, "id", "[d");
  EXPECT_EQ(screen(kind.tableScreen)["id"].getText(), "[c");
  type(kind.tableScreen, "id", "[a");
  close(kind.tableScreen);
  // The renamed table goes to the end instead of to its place in the alphabet. The other two rows
  // keep their numbers 1 and 3, and the new row has its own 1.
  EXPECT_THAT(column(kind.listScreen, 2), ElementsAre("[b", "[d", "[a"));
  EXPECT_THAT(column(kind.listScreen, 1), ElementsAre("1.", "3.", "1."));
  // Sorting by the column once more turns the order round and puts the renamed table back in line.
  tap(screen(kind.listScreen)[std::string(kind.listPrefix) + "id"]);
  EXPECT_THAT(column(kind.listScreen, 2), ElementsAre("[d", "[b", "[a"));
}

TEST_P(LootEditorTest, AnHeirEditsItsOwnSlotsAndNeverBecomesItsOwnSource) {
  // The heir has a slot of its own besides its source, and the source loses its wood so that the
  // two slots can be told apart.
  const Value source = makeTable("!source"), heir = makeTable("!heir").set("copyFrom", "!source");
  SlotTables::removeItemToSlot(source, 1, "wood");
  kind.openTable(source);
  // A table may choose neither itself nor its own heir as a source, as either would close a
  // circle.
  choose(kind.tableScreen, "copyFrom", 2);  // these two would be the first
  EXPECT_FALSE(source["copyFrom"].text().starts_with("!"));
  close(kind.tableScreen);

  kind.openTable(heir);
  tap(rows(kind.tableScreen).at(0));
  // The two shares add up to 62.5%, which is 1 - 0.5 * 0.75, split two to one like the rarities
  // 0.5 and 0.25.
  EXPECT_THAT(column(kind.slotScreen, kind.isSite ? 6 : 5), ElementsAre("41.67%", "20.83%"));
  // The touch near the end of the row removes the salt, from the heir's slot only.
  tap(rows(kind.slotScreen)[0], 0.985);
  EXPECT_THAT(column(kind.slotScreen, 2), ElementsAre("wood"));
  EXPECT_TRUE(SlotTables::getSlotItemInfo(source, 1, "salt"));
}

TEST_P(LootEditorTest, AnEntryOverridesItsItemInOneSlot) {
  const Value table = makeTable("box"), salt = kind.items().get("salt");
  kind.openTable(table);
  tap(rows(kind.tableScreen).at(0));
  tap(rows(kind.slotScreen).at(0));
  // The entry takes its least amount from the item, so 1 to 3 becomes 1 to 5. Emptying the item's
  // own upper limit afterwards leaves a plain 1 there and must not change the entry.
  type(kind.itemScreen, "localMost", "5");
  choose(kind.itemScreen, "localFixed", 3);
  type(kind.itemScreen, "most", "");
  tap(screen(kind.itemScreen)[std::string(kind.itemPrefix) + "color4"]);
  close(kind.itemScreen);
  EXPECT_EQ(salt["quantity"], Value(1));
  EXPECT_EQ(main::itemlist->getRank(main::itemlist->get("salt")), 4);
  EXPECT_TRUE(table["itemList"][1][1].sameAs(
      Value::record({{"id", "salt"}, {"quantity", Value::list({1, 5})}, {"notQuantityMult", false}})));
  EXPECT_EQ(rows(kind.slotScreen)[0][3].getText(), "1-5");
  EXPECT_EQ(rows(kind.slotScreen)[0]["quantity"].getText(), "1");
}

TEST_P(LootEditorTest, AnItemWithoutARecordIsAddedAndOfferedOne) {
  const Value table = kind.tables().newLootObj();
  // Made and removed again, so that no record exists whatever the shipped list holds.
  kind.items().remove(kind.items().newLootObj("gasmask_filter"));
  kind.openTable(table);
  tap(screen(kind.tableScreen)[std::string(kind.tablePrefix) + "add_slot"]);
  tap(rows(kind.tableScreen).at(0));
  tap(screen(kind.slotScreen)[std::string(kind.slotPrefix) + "add_item"]);
  pickFilter();
  EXPECT_THAT(column(kind.slotScreen, 2), ElementsAre("gasmask_filter"));
  // The entry stands in the slot at once, but the record is made only after the question is
  // confirmed.
  EXPECT_FALSE(kind.items().get("gasmask_filter"));
  ASSERT_TRUE(main::interface->isOpen("confirm"));
  tap(screen("confirm")["confirm"]);
  EXPECT_TRUE(kind.items().get("gasmask_filter"));
}

TEST_P(LootEditorTest, TablesAreCopiedDeletedAndMadeFromTheList) {
  const Value table = makeTable("[b");
  main::interface->open(kind.listScreen);
  screen(kind.listScreen)["search"].setText("[");
  main::interface->update(kind.listScreen);
  ASSERT_THAT(column(kind.listScreen, 2), ElementsAre("[b"));
  const std::string button = std::string(kind.listPrefix) + (kind.isSite ? "loot" : "chest");
  tap(rows(kind.listScreen)[0][button + "_copy"]);
  tap(screen("confirm")["confirm"]);
  ASSERT_TRUE(main::interface->isOpen(kind.tableScreen));

  const Value copy = kind.tables().get("[b_copy_1");
  // The copy is changed in both directions, to three entries and then to no slot at all. The
  // original must keep its two, which shows that nothing is shared between them.
  tap(rows(kind.tableScreen).at(0)[std::string(kind.tablePrefix) + "add_slot_item"]);
  pickFilter();
  EXPECT_EQ(copy["itemList"][1].length(), 3);
  tap(rows(kind.tableScreen).at(0)[std::string(kind.tablePrefix) + "slot_remove"]);
  tap(screen("confirm")["confirm"]);
  EXPECT_FALSE(copy["itemList"]);
  EXPECT_EQ(table["itemList"][1].length(), 2);
  close(kind.tableScreen);

  ASSERT_THAT(column(kind.listScreen, 2), ElementsAre("[b", "[b_copy_1"));
  tap(rows(kind.listScreen)[0][button + "_remove"]);
  tap(screen("confirm")["confirm"]);
  EXPECT_THAT(column(kind.listScreen, 2), ElementsAre("[b_copy_1"));
  tap(screen(kind.listScreen)[std::string(kind.listPrefix) + "new"]);
  EXPECT_EQ(screen(kind.tableScreen)["id"].getText(), kind.isSite ? "miniloc_loot_1" : "chest_loot_1");
}

TEST_P(LootEditorTest, TheItemWindowSavesTheListsAndTheRank) {
  makeTable("box");
  main::interface->open(kind.itemScreen, Value::record({{"lootId", "salt"}}));
  tap(screen(kind.itemScreen)[std::string(kind.itemPrefix) + "color4"]);
  tap(screen(kind.itemScreen)[std::string(kind.itemPrefix) + "save"]);
  // Amounts and rarities go into the list of this editor. The rank belongs to the item itself, so
  // it goes into a file of changes.
  EXPECT_EQ(engine::readFile(kind.isSite ? "item_loot_list.lua" : "item_chest_list.lua"),
            kind.items().getObjListSource());
  EXPECT_THAT(engine::readFile("item_editor_change_list.lua").value_or(""), testing::HasSubstr("salt"));
}

TEST_P(LootEditorTest, StoringWhatIsShownChangesNothing) {
  // Values that a window could easily round, clamp or fill in: a negative addition, a source that
  // does not exist, and an item without a quantity.
  makeTable("odd").set("rareAdd", -0.07).set("copyFrom", "gone");
  kind.items().newLootObj("salt").set("level", 7).set("rare", 0.33).set("quantity", {});
  const std::string before = sources();
  // Enters the text a field already shows, so that the window stores it without a real change.
  const auto store = [](Key id, Key field) { type(id, field, screen(id)[field].getText()); };
  for (const Value& table : kind.tables().getObjList()) {
    kind.openTable(table);
    store(kind.tableScreen, "id");
    close(kind.tableScreen);
  }
  for (const Value& record : kind.items().getObjList()) {
    main::interface->open(kind.itemScreen, Value::record({{"lootObj", record}}));
    store(kind.itemScreen, "least");
    close(kind.itemScreen);
  }
  EXPECT_EQ(sources(), before);
}

TEST_P(LootEditorTest, WhatIsSavedIsThereAtTheNextStart) {
  // Ids that are hard to write: one made of digits only, which could come back as a number, and
  // one with quotes and closing brackets. Each table also gets an empty slot.
  for (const char* id : {"12", "a \"b\" [c]]"}) SlotTables::addSlot(makeTable(id), {});
  const std::string before = sources();
  // Deep copies, because the lists are built anew below. They are compared by value as well as by
  // text, since different values could be written alike.
  const Value tables = kind.tables().getAll().copy(), items = kind.items().getAll().copy();
  ASSERT_TRUE(kind.save());
  TEST_BUILD = true;
  kind.isSite ? main::loot.make().initAll() : main::chest.make().initAll();
  EXPECT_EQ(sources(), before);
  for (const auto& [id, table] : tables) EXPECT_TRUE(kind.tables().get(id).sameAs(table)) << id.text();
  for (const auto& [id, item] : items) EXPECT_TRUE(kind.items().get(id).sameAs(item)) << id.text();
}

TEST_P(LootEditorTest, AListThatCannotBeWrittenSaysSo) {
  const std::string name = kind.isSite ? "miniloc_loot_list.lua" : "chest_list.lua";
  // A folder with something in it takes the name of the file, so the file can be neither opened
  // nor put in its place.
  std::filesystem::create_directories(engine::pathOf(name, engine::Folder::documents) + "/in_the_way");
  main::interface->open(kind.listScreen);
  tap(screen(kind.listScreen)[std::string(kind.listPrefix) + "save"]);
  ASSERT_TRUE(main::interface->isOpen("message"));
  EXPECT_EQ(screen("message")["text"].getText(), tr("editor.notSaved"));
}

}  // namespace
}  // namespace vastel::editor
