/*
 * Builds the window that edits a loot record and, when opened from a slot, that slot's entry for
 * the same item, with one set of functions for chests and sites that differ by LootKind. Opening
 * remembers the record, table, slot and entry on the screen, and showItem fills the controls from
 * them. Leaving a field or choosing from a list runs storeRecord or storeEntry, which write what
 * has changed and update the screen, so that showItem shows what is now held. The save button is a
 * separate step that covers both the loot lists and the item changes.
 */
#include <algorithm>

#include "base/text.h"
#include "rules/items/item_editor.h"
#include "rules/items/itemlist.h"
#include "screens/editor/event_parts.h"
#include "screens/editor/loot_parts.h"
#include "services/config/config.h"

// One item as loot: what it is in every table, what it is in the slot from which it was opened, and its rank.
namespace vastel::editor {

namespace {

constexpr Box kPanel{20, 6, 120, 78};
constexpr Box kPicture{24, 17, 24, 24};

// The fields that both an item's record and its entry in a slot have.
struct Fields {
  // These are widget ids. Both sets stand in the same screen, so their names must differ.
  Key least, most, rare, chance;
};
constexpr Fields kUsual{"least", "most", "rare", "chance"};
constexpr Fields kLocal{"localLeast", "localMost", "localRare", "localChance"};

using Store = std::function<void(Key name, const Value& value)>;

// Gives the quantity in its stored form, a plain number or {least, most}. An empty first field
// with 4 in the second gives {1, 4}; 3 with an empty second field gives plain 3.
Value typedQuantity(Screen& screen, const Fields& fields) {
  const Value least = typedNumber(screen[fields.least]), most = typedNumber(screen[fields.most]);
  return most ? Value::list({least.number(1), most}) : least;
}

// Stores those that no longer show what the record or the entry holds.
void storeFields(const LootKind& kind, Screen& screen, const Fields& fields, const Value& held,
                 const Store& store) {
  // Both fields make up one stored value, so a change in either writes the two together.
  if (wasTypedIn(screen[fields.least]) || wasTypedIn(screen[fields.most]))
    store("quantity", typedQuantity(screen, fields));
  // The chance field exists for sites only, so it is looked up with `find`, unlike the others.
  const Widget rare = screen[fields.rare], chance = screen.find(fields.chance);
  // A site's rarity is typed, a chest's is chosen from a list. The list has no typing to detect,
  // so its value is compared with the held one.
  if (kind.isSite ? wasTypedIn(rare) : rare.getValue() != held["rare"])
    store("rare", kind.isSite ? typedNumber(rare) : rare.getValue());
  if (wasTypedIn(chance)) store("chance", typedNumber(chance));
}

void showFields(const LootKind& kind, Screen& screen, const Fields& fields, const Value& held) {
  // Told by address, so callers must pass kLocal itself and not a copy.
  const bool isLocal = &fields == &kLocal;
  // A record without a quantity is shown as 1. A slot's entry without one stays empty, so it can
  // be seen that the slot sets none of its own.
  const Value quantity = held["quantity"] || isLocal ? held["quantity"] : Value(1);
  showField(screen[fields.least], quantity.isTable() ? quantity[1] : quantity);
  // Empty for a plain quantity, which typedQuantity turns back into a plain number.
  showField(screen[fields.most], quantity[2]);
  if (!kind.isSite)
    return offer(screen[fields.rare], isLocal ? orNone(twentieths()) : twentieths(), held["rare"]);
  showField(screen[fields.rare], held["rare"]);
  showField(screen[fields.chance], held["chance"]);
}

// The entry as its slot holds it now.
Value entryOf(Screen& screen) {
  // The remembered entry dates from the opening and may be outdated after a change, so it mainly
  // supplies the id for a fresh lookup. It is used itself if the slot has no such item.
  const Value given = screen("itemInfo");
  const auto found = SlotTables::getSlotItemInfo(screen("table"), screen("slotId").whole(), given["id"]);
  return found ? found.value : given;
}

void storeRecord(const LootKind& kind, Screen& screen) {
  const Value record = screen("record");
  if (!record) return;
  const Store store = [&](Key name, const Value& value) { kind.items().setAttribute(record, name, value); };
  // Written each time, unlike the fields after it, which are stored only when they have changed.
  store("level", screen["level"].getValue());
  storeFields(kind, screen, kUsual, record, store);
  screen.update({});
}

void storeEntry(const LootKind& kind, Screen& screen) {
  if (!screen("record") || !screen("table")) return;
  // The drop-down gives the text "true" or "false", or nothing for "-".
  const Value entry = entryOf(screen), isFixed = screen["localFixed"].getValue();
  const Store store = [&](Key name, const Value& value) {
    SlotTables::setItemToSlotAttribute(screen("table"), screen("slotId").whole(), entry["id"], name, value);
  };
  storeFields(kind, screen, kLocal, entry, store);
  // Keeps three states apart: true, false, and no flag at all in the entry. The text has to be
  // compared, because "false" as a text still counts as a value.
  const Value flag = isFixed ? Value(isFixed == Value("true")) : Value();
  if (flag != entry["notQuantityMult"]) store("notQuantityMult", flag);
  screen.update({});
}

// Gives 1, 5, 10 and so on up to 100, which makes 21 steps. A stored level between them is still
// shown, since `offer` adds it.
std::vector<Value> levelSteps() {
  std::vector<Value> levels = {1};
  for (int level = 5; level <= 100; level += 5) levels.emplace_back(level);
  return levels;
}

void showPicture(Screen& screen, const Value& item) {
  const Widget place = screen["picture"];
  // showItem runs after each change, so the old group has to go before a new one is built, or the
  // pictures would pile up.
  place.find("look").remove();
  if (!item) return;
  const Widget look = obj::create({.id = "look", .parent = place, .group = true});
  // A rank below 1 takes the first frame.
  const int rank = std::max(main::itemlist->getRank(item), 1);
  obj::create({.parent = look,
               .image = "miniloc_item_rare" + std::to_string(rank),
               .width = kPicture.width * unit()});
  obj::create({.parent = look, .image = item["image"], .width = 0.8 * kPicture.width * unit()});
}

// Shows the worth of one piece and of the whole. For a chest the whole is the worth times the
// middle of the quantity range: at 10 each and 2 to 4 pieces that is 10 * (2 + 4) / 2 = 30. A
// site's list works out its own total from the record.
void showWorth(const LootKind& kind, Screen& screen, const Value& record) {
  const Value each = main::itemWorth->getWorth(record["id"]);
  const auto [least, most] = rangeOf(record["quantity"]);
  // A chest's item without a worth leaves the numbers out, while a site's lines show them
  // regardless.
  const bool isPriced = each || kind.isSite;
  const Value all = kind.isSite ? kind.items().getWorth(record) : each.number() * (least + most) / 2;
  screen["worth"].setText(tr("worth") + " " + (isPriced ? Value(each.number()).str() : ""));
  screen["worthAll"].setText(tr("worth") + (kind.isSite ? " " : "") + "(" + tr("editor.label.total") + ") " +
                             (isPriced ? all.str() : ""));
}

void showItem(const LootKind& kind, Screen& screen) {
  const Value record = screen("record");
  // Without a slot there is no entry to edit, and the lower controls are hidden.
  const bool hasEntry = record && screen("slotId") && screen("itemInfo");
  // Done before the check for a record, so these controls are hidden when there is none too.
  for (const WidgetDescriptor& widget : screen.definition.obj)
    if (widget.data["isLocal"]) screen[widget.id]->isVisible = hasEntry;
  if (!record) return;

  const Value item = main::itemlist->get(record["id"]);
  screen["title"].setText(record["id"].str() + (item ? " - " + item["name"].str() : ""));
  showPicture(screen, item);
  offer(screen["level"], orNone(levelSteps()), record["level"]);
  showFields(kind, screen, kUsual, record);
  screen[std::string(kind.itemPrefix) + "not_quantity"].setValue(
      static_cast<bool>(record["notQuantityMult"]));
  showWorth(kind, screen, record);
  if (!hasEntry) return;

  const Value entry = entryOf(screen), isFixed = entry["notQuantityMult"];
  showFields(kind, screen, kLocal, entry);
  // Turns the flag into the text that the list offers, the reverse of what storeEntry does.
  // Anything but a flag selects "-".
  offer(screen["localFixed"], orNone({"true", "false"}), isFixed.isFlag() ? Value(isFixed.str()) : Value());
}

// --- The window ---

WidgetList rankButtons(const LootKind& kind) {
  WidgetList buttons;
  const Value& colours = main::config->game.get("rankColorList");
  // The length of the colour list decides how many ranks can be chosen.
  for (int rank = 1; rank <= colours.length(); ++rank) {
    const Handler press = onRecord(kind.itemScreen, "record", [&kind, rank](const Value& record) {
      // The rank belongs to the item, not to this record, which only supplies the id. It therefore
      // changes wherever the item is used.
      main::itemEditor->setEventRank(main::itemlist->get(record["id"]), rank);
      main::interface->update(kind.itemScreen);
    });
    const int column = (rank - 1) % 2, line = (rank - 1) / 2;
    buttons.push_back(button(kind.itemPrefix + ("color" + std::to_string(rank)), std::to_string(rank),
                             {51 + 8.0 * column, 17 + 6.5 * line, 7}, press));
    // Child 0 of the look is the face and child 1 its text, in the order in which button() builds
    // them.
    buttons.back().buttonObj[0].color = colours[rank]["cell"];
    // Judged by the second part of the colour alone. Beige could hardly be read on a pale face.
    const bool isPale = colours[rank]["cell"][2].number() > 0.5;
    if (isPale) buttons.back().buttonObj[1].color = "black";
  }
  return buttons;
}

// The choice of control must agree with storeFields and showFields, which also go by isSite.
WidgetDescriptor rareControl(const LootKind& kind, Key id, const Box& box, const Handler& apply) {
  return kind.isSite ? field(id, box, apply) : dropDown(id, box, apply);
}

WidgetList recordControls(const LootKind& kind) {
  const Key id = kind.itemScreen;
  // Shared by the controls, since storeRecord finds out by itself which of them have changed.
  const Handler apply = onScreen(id, [&kind](Screen& screen) { storeRecord(kind, screen); });
  const Handler flip = onRecord(id, "record", [&kind](const Value& record) {
    // Reverses what the record holds and doesn't ask the check box, which showItem then sets from
    // the record.
    kind.items().setAttribute(record, "notQuantityMult", !record["notQuantityMult"]);
    main::interface->update(kind.itemScreen);
  });
  WidgetList controls = {
      label(tr("level") + ":", {76, 17, 28}),
      dropDown("level", {106, 17, 30}, apply),
      label(tr("quantityAll"), {76, 23.5, 28}),
      field(kUsual.least, {106, 23.5, 14}, apply),
      field(kUsual.most, {122, 23.5, 14}, apply),
      label(tr("rare") + ":", {76, 30, 28}),
      rareControl(kind, kUsual.rare, {106, 30, 30}, apply),
      checkBox(std::string(kind.itemPrefix) + "not_quantity", "notQuantityMult", {76, 43, 40}, flip),
      label("", {24, 42, 48}, "worth"),
      label("", {24, 47, 48}, "worthAll")};
  if (kind.isSite)
    append(controls,
           {label(tr("appearChance") + ":", {76, 36.5, 28}), field(kUsual.chance, {106, 36.5, 30}, apply)});
  return controls;
}

WidgetList entryControls(const LootKind& kind) {
  const Handler apply = onScreen(kind.itemScreen, [&kind](Screen& screen) { storeEntry(kind, screen); });
  WidgetList controls = {label(tr("editor.label.inSlot"), {24, 55, 100}, "localTitle", "orange"),
                         label(tr("editor.label.count") + ":", {24, 68, 18}, "localQuantityLabel"),
                         field(kLocal.least, {42, 68, 14}, apply),
                         field(kLocal.most, {58, 68, 14}, apply),
                         label(tr("rare") + ":", {24, 61.5, 18}, "localRareLabel"),
                         rareControl(kind, kLocal.rare, {42, 61.5, 30}, apply),
                         label("notQuantityMult:", {76, 61.5, 28}, "localFixedLabel"),
                         dropDown("localFixed", {106, 61.5, 30}, apply)};
  if (kind.isSite)
    append(controls, {label(tr("chance") + ":", {76, 68, 28}, "localChanceLabel"),
                      field(kLocal.chance, {106, 68, 30}, apply)});
  // showItem shows or hides the controls by this mark and finds them by id, so even the labels
  // here need ids.
  for (WidgetDescriptor& control : controls) control.data = Value::record({{"isLocal", true}});
  return controls;
}

void defineItem(const LootKind& kind) {
  const std::string prefix = kind.itemPrefix;
  WidgetList widgets = {placed({.id = "picture", .group = true}, kPicture)};
  // The group is placed at the middle of the box but takes its size from the pictures that
  // showPicture puts into it.
  widgets.back().width = widgets.back().height = Number();
  for (const auto controls : {rankButtons, entryControls, recordControls}) append(widgets, controls(kind));
  const Handler save = [&kind] {
    // Saved into a variable first so that both savings run. Joined directly by &&, a failure of
    // the first would skip the second.
    const bool areListsSaved = kind.save();
    tellSaved(main::itemEditor->saveItemChangeList() && areListsSaved);
  };
  ScreenDefinition definition = window({.id = kind.itemScreen,
                                        .panel = kPanel,
                                        .closeId = prefix + "close",
                                        .saveId = prefix + "save",
                                        .save = save},
                                       widgets);
  definition.takes = {"lootObj", "lootId", kind.ownerParameter, "slotId", "itemInfo"};
  definition.updateBeforeOpen = [&kind](Screen& screen, const Parameters& parameters) {
    const Value &record = parameters["lootObj"], &id = parameters["lootId"];
    // A record that was handed over is used as it is; otherwise it is looked up by id, if there is
    // one.
    screen.remember("record", record || !id ? record : kind.items().get(id));
    // The two kinds name the parameter that holds the slot's table differently.
    screen.remember("table", parameters[kind.ownerParameter]);
    for (const Key name : {Key("slotId"), Key("itemInfo")}) screen.remember(name, parameters[name]);
  };
  definition.update = [&kind](Screen& screen) { showItem(kind, screen); };
  // The screens that may show this item are updated once on closing, not after each stored field.
  definition.updateAfterClose = [&kind] {
    updateInPlace(kind.isSite ? kLootItemList : kind.listScreen);
    main::interface->update(kind.slotScreen);
    main::interface->update(kind.tableScreen);
  };
  screens().init(std::move(definition));
}

const EditorModule module("loot_item", [] {
  defineItem(kChestLoot);
  defineItem(kSiteLoot);
});

}  // namespace

}  // namespace vastel::editor
