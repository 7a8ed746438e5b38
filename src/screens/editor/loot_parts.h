#pragma once

#include "rules/explore/loot/slot_tables.h"
#include "screens/editor/kit.h"

// What the editors of loot share. Each of them exists twice, for chests and for building sites.
namespace vastel::editor {

// All in which the twins differ.
struct LootKind {
  bool isSite = false;  // its tables have a budget, and its items may have a fixed chance
  Key listScreen, tableScreen, slotScreen, itemScreen;
  const char *listPrefix, *tablePrefix, *slotPrefix, *itemPrefix;  // of the ids of their buttons
  Key tableParameter, idParameter;                                 // a table is handed over as either
  Key ownerParameter;                                              // and to the editor of an item as this

  SlotTables& tables() const;
  LootItems& items() const;
  bool save() const;                 // both lists
  std::string worthCaption() const;  // what is written beside the worth that a table or a slot may give
  void openTable(const Value& table) const;
};

inline constexpr LootKind kChestLoot = {.isSite = false,
                                        .listScreen = "editor_chest_loot_list",
                                        .tableScreen = "editor_chest_loot",
                                        .slotScreen = "editor_chest_loot_slot",
                                        .itemScreen = "editor_chest_item",
                                        .listPrefix = "ecll_",
                                        .tablePrefix = "ecl_",
                                        .slotPrefix = "ecls_",
                                        .itemPrefix = "eci_",
                                        .tableParameter = "chestObj",
                                        .idParameter = "chestId",
                                        .ownerParameter = "chestObj"};
inline constexpr LootKind kSiteLoot = {.isSite = true,
                                       .listScreen = "editor_miniloc_loot_list",
                                       .tableScreen = "editor_miniloc_loot",
                                       .slotScreen = "editor_miniloc_loot_slot",
                                       .itemScreen = "editor_loot_item",
                                       .listPrefix = "emll_",
                                       .tablePrefix = "eml_",
                                       .slotPrefix = "emls_",
                                       .itemPrefix = "eli_",
                                       .tableParameter = "lootObj",
                                       .idParameter = "lootId",
                                       .ownerParameter = "minilocLootObj"};
inline constexpr Key kLootItemList = "editor_loot_item_list";

// Renews the rows of a list without moving them.
void updateInPlace(Key listScreen);
// The editors count only a table's own slots, with the items of every level.
SlotOptions ownSlot(const Value& table, int slotId);

// --- Lists ---

struct Heading {
  const char* id;
  std::string text;
  Key sortId;  // none for a column that cannot be sorted
  double width = 0;
};
// Side by side, from a left edge on.
WidgetList headings(Key screenId, const std::string& prefix, const std::vector<Heading>& columns, double left,
                    double top);
Value searchAndOrder(Screen& screen);  // as the registries take them
// The field "search" behind its caption, and a button that empties it.
WidgetList searchLine(Key screenId, const std::string& caption, const std::string& clearId, double top);

std::string decimalText(double value, int decimals);  // without zeros at the end
std::string quantityText(const Value& quantity);      // "2" or "1-3"
// Asks for one of all the items of the game.
void pickItem(bool showsIds, std::function<void(const Value& itemId)> take);
void addItemIcon(const Widget& row, const Value& itemId, double left);  // in units from the row's left edge

// --- Fields ---

// Whether a field holds something else than it was last shown with. Only such fields are stored.
bool wasTypedIn(const Widget& field);
Value typedNumber(const Widget& field);  // nothing for any other text
std::vector<Value> twentieths();         // 0, 0.05 … 1

// The rarity bonus, the multiplier and the budget of a table, in one line.
WidgetList tableFields(const LootKind& kind, double top, const Handler& apply);
void showTableFields(Screen& screen, const Value& table);
bool storeTableFields(const LootKind& kind, Screen& screen, const Value& table);  // whether any has changed

}  // namespace vastel::editor
