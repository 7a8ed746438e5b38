/*
 * Answers the calls for crafting, actions, levels and perks with the simplest results that let
 * callers run. State changes and currency do reach the character, while many other calls return
 * constants or do nothing. Each room is one shared object with a table of its own, empty at the
 * start, and is reached through a pointer. The inventory, item list and character must exist
 * before a call that uses them.
 */
#pragma once

#include <string>
#include <vector>

#include "base/helpers.h"
#include "base/value.h"
#include "items/inventory.h"
#include "items/itemlist.h"
#include "world/character.h"

// Rooms that are still being built, as the rules of the world call them. Each name moves from soon:: to
// main:: when its room stands.
namespace vastel::soon {

struct CraftOptions {
  Value event = {};
  Key id = {}, eventName = {};
  bool max = false;
  double mult = 1;
  bool notDrop = false, notInventory = false, notInventoryCheck = false, notCheck = false;
  bool notCharacter = false, notWarning = false;
  Value info = {};  // the stack of the item
};
struct CraftResult {
  bool isDone = false;
  Value response;
};
struct Rooms {
  Value table = Value::table();
  const Value& getAll() const { return table; }
  const Value& get(const Value& id, Key field = {}) const { return table.get(id, field); }
};
struct : Rooms {
  double getEventValueAll(const CraftOptions& options) {
    return main::inventory->getEventValueAll({.eventName = options.eventName,
                                              .max = options.max,
                                              .notDrop = options.notDrop,
                                              .notInventory = options.notInventory});
  }
  double getValue(const CraftOptions& options) {
    return main::itemlist->get(options.id, "events", options.eventName, "value").number();
  }
  bool check(const CraftOptions&) { return true; }
  CraftResult run(const CraftOptions& options) {
    // A row is {path, value, operation}, counted from 1; without an operation the value replaces
    // the old one. The value is copied so that the character doesn't share it with the event.
    for (const Value& row : options.event["setState"].items())
      main::character->table.edit(row[1].path(), row[2].copy(), row[3].text("="));
    return {};
  }
  void runAll(const CraftOptions&) {}
  Value getData(const CraftOptions& options) {
    const Value& event = options.event;
    Value states = Value::table(), needs = Value::table();
    // Turns {hp = 5} into the pair {"hp", 5}, the form that createStateIcons reads.
    for (const auto& [stat, change] : event["character"]) states.push(Value::list({stat, change}));
    for (const Value& need : event["need"].items()) {
      // The count is written into a copy, which leaves the event's own record as it was.
      Value cell = need.copy();
      cell.set("countAll", 0);
      needs.push(cell);
    }
    return Value::record({{"name", event["name"]}, {"stateList", states}, {"needAll", needs}});
  }
} inline craftRoom;
struct : Rooms {
  void tick(double) {}
  void stop() {}
  // Calls the action at once and passes it none of the options.
  void start(const CraftOptions& options) { call(options.event["action"]); }
} inline craftMasterRoom;
struct : Rooms {
  void newGame() {}
  void levelLoss() {}
  // Any name but these two gives 1, an unknown one too.
  double getHeroValue(Key name) { return name == Key("pointPerk") || name == Key("exp") ? 0 : 1; }
  double getLevelExp(int level) { return level * 100.0; }
  void addExp(const Value&) {}
  double getCurrency(Key id) { return main::character->get("level", id).number(); }
  void addCurrency(Key id, double amount) {
    // Adds to the same entry that getCurrency reads; an amount of 0 or less changes nothing.
    if (amount > 0) main::character->edit({"level", id}, amount, "+");
  }
} inline levelRoom;
struct EffectText {
  Key id = {}, tag = {};
  Value need = {}, value = {};
  bool notPlus = false;
};
struct : Rooms {
  void updateAll() {}
  // An id "speed" with the value "5" gives "speed: 5"; tag, need and notPlus have no influence.
  std::string getEffectText(const EffectText& text) { return text.id.text() + ": " + text.value.str(); }
  std::string getWeaponEffectText(const EffectText& text) { return getEffectText(text); }
  std::string getItemEffectText(const EffectText& text) { return getEffectText(text); }
  std::string getDamageResistText(const EffectText& text) { return getEffectText(text); }
} inline perkRoom;
inline auto* const craft = &craftRoom;
inline auto* const craftMaster = &craftMasterRoom;
inline auto* const level = &levelRoom;
inline auto* const perk = &perkRoom;

}  // namespace vastel::soon
