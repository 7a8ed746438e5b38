/*
 * Holds what the loot editors have in common. LootKind leads to the registries of chests or of
 * sites, so a screen is written once and defined for both. The search line and the headings feed
 * searchAndOrder, whose record the registries use to filter and sort. The fields of a table make a
 * round trip: tableFields creates them, showTableFields fills them, and storeTableFields writes
 * back what was changed and tells the caller whether to redraw.
 */
#include "screens/editor/loot_parts.h"

#include <cmath>

#include "base/helpers.h"
#include "base/text.h"
#include "rules/explore/loot/chest.h"
#include "rules/explore/loot/loot.h"
#include "rules/items/itemlist.h"
#include "screens/common/icons.h"
#include "screens/editor/event_parts.h"

namespace vastel::editor {

// The registry is looked up on each call, so handlers keep the kind and not a registry. The tables
// of chests are main::chest itself, which also owns the chest items.
SlotTables& LootKind::tables() const {
  if (isSite) return main::loot->miniloc;
  return *main::chest;
}

LootItems& LootKind::items() const { return isSite ? main::loot->item : main::chest->item; }

bool LootKind::save() const {
  // The tables are saved first and their result is kept, so the items are saved even if that
  // failed. With the two sides of && swapped, a failure would skip the items.
  const bool areTablesSaved = tables().saveObjList();
  return items().saveObjList() && areTablesSaved;
}

std::string LootKind::worthCaption() const { return isSite ? tr("potential") : tr("worth"); }

void LootKind::openTable(const Value& table) const {
  main::interface->open(tableScreen, Value::record({{tableParameter, table}}));
}

void updateInPlace(Key listScreen) {
  main::interface->update(Value::record({{"id", listScreen}, {"updateOnly", true}}));
}

SlotOptions ownSlot(const Value& table, int slotId) {
  return {.slotId = slotId, .notCheckLevel = true, .itemList = SlotTables::getObjSlotList(table).sub(slotId)};
}

// --- Lists ---

WidgetList headings(Key screenId, const std::string& prefix, const std::vector<Heading>& columns, double left,
                    double top) {
  WidgetList made;
  for (const Heading& column : columns) {
    const std::string id = prefix + column.id;
    // A plain label is set in by 1, while a sortable heading leaves a gap of 0.5 to the next. From
    // 12.5 a sortable column of 35 is 34.5 wide, and the next one starts at 47.5.
    made.push_back(column.sortId.isNone() ? label(column.text, {left + 1, top, column.width - 1}, id)
                                          : sortHeader(screenId, id, column.text, column.sortId,
                                                       {left, top, column.width - 0.5}));
    left += column.width;
  }
  return made;
}

Value searchAndOrder(Screen& screen) {
  // The field is asked for with find because the search by item has no "search" field.
  return Value::record({{"searchText", textOrNothing(screen.find("search"))},
                        {"sortId", screen("sortId")},
                        {"isDesc", screen("isDesc")}});
}

WidgetList searchLine(Key screenId, const std::string& caption, const std::string& clearId, double top) {
  WidgetList line = {label(caption, {2, top, 21}), field("search", {24, top, 50}, {}, refresh(screenId))};
  // Without a clearId there is no clearing button, as in the list of items.
  if (!clearId.empty())
    line.push_back(iconButton(clearId, Icon::remove, 75, top, onScreen(screenId, [](Screen& screen) {
                                screen["search"].setText("");
                                // The empty field alone does not renew the rows here, so the
                                // handler asks for the update itself.
                                screen.update({});
                              })));
  return line;
}

std::string decimalText(double value, int decimals) {
  // With 3 decimals 2.34567 becomes 2345.67, is rounded to 2346 and shown as 2.346.
  const double steps = std::pow(10, decimals);
  return Value(math2::round(value * steps) / steps).str();
}

std::string quantityText(const Value& quantity) {
  return quantity.isTable() ? quantity[1].str() + "-" + quantity[2].str() : quantity.str();
}

void pickItem(bool showsIds, std::function<void(const Value&)> take) {
  std::vector<Value> entries;
  for (const Value& item : main::itemlist->getObjList(Value::record({{"sortId", "id"}}))) {
    // An item without a name is listed by its id.
    const std::string id = item["id"].str(), name(item["name"].text(id));
    entries.push_back(Value::record({{"id", item["id"]}, {"name", showsIds ? id + " - " + name : name}}));
  }
  pick({.title = tr("itemList"), .itemList = std::move(entries)}, std::move(take));
}

void addItemIcon(const Widget& row, const Value& itemId, double left) {
  // An id may have no item behind it. The rank colour is asked for only if there is one; otherwise
  // the icon gets a default Paint.
  const Value& item = main::itemlist->get(itemId);
  createItemIcon({.parent = row,
                  .id = itemId,
                  .width = 7 * unit(),
                  .imageBg = "npc_mask",
                  .colorBg = item ? Paint(main::itemlist->getRankColor(item)["cell"]) : Paint(),
                  .notRare = true,
                  .left = row["ground"].getLeft() + left * unit()});
}

// --- Fields ---

bool wasTypedIn(const Widget& field) { return field && field("shown") != Value(field.getText()); }

Value typedNumber(const Widget& field) {
  const Value typed = toNumber(field.getText());
  return typed.isNumber() ? typed : Value();
}

std::vector<Value> twentieths() {
  std::vector<Value> steps;
  // Each step is divided from a whole number, so no rounding error adds up and the last one is
  // exactly 1. With 20 in place of 20.0 the division would drop the fraction.
  for (int step = 0; step <= 20; ++step) steps.emplace_back(step / 20.0);
  return steps;
}

WidgetList tableFields(const LootKind& kind, double top, const Handler& apply) {
  WidgetList line = {label(tr("rare") + "+", {2, top, 21}), dropDown("rareAdd", {24, top, 18}, apply),
                     label(tr("multiplicator"), {45, top, 17}), field("quantityMult", {62, top, 12}, apply)};
  if (kind.isSite) append(line, {label(tr("worth"), {78, top, 15}), field("worth", {94, top, 14}, apply)});
  return line;
}

void showTableFields(Screen& screen, const Value& table) {
  offer(screen["rareAdd"], orNone(twentieths()), table["rareAdd"]);
  // Chests have no "worth" field, so find may come back empty, and that field is passed over.
  for (const Key id : {Key("quantityMult"), Key("worth")})
    if (const Widget typed = screen.find(id)) showField(typed, table[id]);
}

bool storeTableFields(const LootKind& kind, Screen& screen, const Value& table) {
  // The old bonus is kept before it is overwritten, since the result compares it with the new one.
  const Value bonus = table["rareAdd"];
  kind.tables().setAttribute(table, "rareAdd", screen["rareAdd"].getValue());
  // Both fields are checked before either is stored. For chests the missing "worth" counts as not
  // typed in.
  const bool hasBudget = wasTypedIn(screen.find("worth")), hasMultiplier = wasTypedIn(screen["quantityMult"]);
  if (hasBudget) {
    const double budget = typedNumber(screen["worth"]).number();
    // A budget stays above zero: 0 or -5 is stored as 1, while 0.5 stays 0.5.
    kind.tables().setAttribute(table, "worth", budget > 0 ? budget : 1);
  }
  // Text that is not a number is stored as nothing, which unsets the multiplier.
  if (hasMultiplier) kind.tables().setAttribute(table, "quantityMult", typedNumber(screen["quantityMult"]));
  return hasBudget || hasMultiplier || table["rareAdd"] != bonus;
}

}  // namespace vastel::editor
