#pragma once

#include <string>
#include <vector>

#include "base/access.h"
#include "base/slot.h"
#include "base/value.h"

namespace vastel {

// Which action is meant, how often, and what is left out of its check or its run.
struct CraftOptions {
  Value event = {};      // the action record; without one, the event `eventName` of the item
  Key id = {};           // the item that acts
  Key eventName = {};    // one of its `events`; of other actions their kind: "recipe", "heal"
  Value itemInfo = {};   // its stack, when the caller holds it
  Value questInfo = {};  // the progress of the quest that the action belongs to
  Value eventInfo = {};  // the instance of a story; without one its keys and visits aren't asked
  double mult = 1;       // how many at once
  int iterations = 1;    // how many times in a row
  Key priority = {};     // "droplist": takes from the ground first, and leaves there what is made
  Value chosen = {};     // place in `need` → the item that the player picked for it
  Key useWeapon = {};    // the weapon that he picked
  Key showGive = {};     // how gains are shown unless the record says: "toast", "card"
  Value gathered = {};   // a list that keeps the gains, for showGifts() later
  bool toDrop = false;   // gains go onto the ground
  bool notDrop = false;  // only the backpack counts
  bool ignoreSpeedMult = false;

  // Conditions that are not asked: items, level, money, reputation, state, quests; all of them.
  bool notCheckNeed = false, notCheckLevel = false, notCheckCurrency = false, notCheckReputation = false;
  bool notCheckParam = false, notCheckQuestStep = false, notCraftCheck = false;
  // Effects that don't happen.
  bool notCharacter = false, notCharacterDeath = false, notBattle = false;
  bool notRandomEventAll = false, notEventArea = false;
  bool notInventoryCheck = false;  // the caller ends a batch with afterAction() of the inventory

  double runs() const { return mult * iterations; }
};

// How an action went. The response is {need, give, character, exp, reputation, pointPerk, diseaseList,
// itemDepreciationOld, itemDepreciationNew}: what was really spent, gained and changed.
struct CraftResult {
  bool isDone = false;
  Value response;
  std::string reason;  // why not
  explicit operator bool() const { return isDone; }
};

// An action as the player sees it before he decides.
struct EventCard {
  struct Condition {
    std::string text;
    bool isMet = false;
  };
  std::string name;       // its own, or that of the first thing it gives
  std::string eventName;  // what its button says
  // Used up first, then tools: {item or tag, count, isConsumed, countAll=, isView=, isInvert=}.
  Value needAll = Value::table();
  Value give = Value::table();         // {item, count or {least, most}, isGive=, chance=}
  Value stateList = Value::table();    // {stat, change}
  Value diseaseList = Value::table();  // {disease, chance, text=}
  std::vector<Condition> conditions;   // what it asks beside items: a level, a perk, a price, a ground
  std::vector<std::string> effects;    // what it does beside the above: "Cures: …", "Teaches: …"
  double exp = 0;
  std::string expText, giveText;
  bool isMult = false;  // can be done many times in a row
};

// Which parts of a response are put into words.
struct ResponseFilter {
  Value response;
  bool notExp = false, notReputation = false, notStates = false, notItems = false, notDiseases = false;
};

// The event of one name of all things at hand.
struct RunAllOptions {
  Key eventName = {};
  double mult = 1;
  bool notDrop = false, notInventory = false;
  bool notCharacter = false;
  bool notCheck = false;    // what wore out doesn't break yet
  bool notWarning = false;  // it breaks silently
};

// What things do by being there: in the backpack, and on the ground of the present place.
struct EventValue {
  Key eventName = {};
  bool max = false;  // the largest counts, or the largest of each `slot`; else the sum
  bool notDrop = false, notInventory = false;
  Value limit = {};
};

// A stack that has worn out: the given one, else that of the backpack.
struct BrokenItem {
  Key id = {};
  Value info = {};
  Key priority = {};  // "droplist": it lies on the ground, and so will its remains
  bool notWarning = false;
};

// A need that several things could meet, and the player says which.
struct NeedChoice {
  int posInNeed = 0;
  std::vector<Key> items;
  explicit operator bool() const { return posInNeed != 0; }
};

// The action engine. Eating, recipes, treatments, quest steps, purchases and rewards are all action records:
// plain lists of what is needed and what follows, in the words of docs/content.md. A check changes nothing.
// A run does all or nothing: it finds everything that has to be paid, pays, and then lets the effects happen
// in one fixed order. It takes no game time; what does goes through main::craftMaster.
class Craft {
 public:
  // The record that the options mean; nothing when there is none.
  Value getEvent(const CraftOptions& options) const;

  Access check(const CraftOptions& options) const;
  CraftResult run(const CraftOptions& options);
  // How often in a row it can be done with what is at hand: from 1 to 1000.
  int getIterationMax(const CraftOptions& options) const;
  // The first need that still waits for the player's choice.
  NeedChoice getChoice(const CraftOptions& options) const;

  // For screens.
  EventCard getData(const CraftOptions& options) const;
  // The caption of an action, also of the quick ones: "item_drop", "item_read" …
  std::string getEventName(const CraftOptions& options) const;
  std::string getDataResponse(const ResponseFilter& filter) const;  // one line a part; empty without any
  // Lets the player see what an action has given him, if it or the options say how.
  void showGifts(const CraftOptions& options, const Value& gifts) const;

  // What items do.
  void runAll(const RunAllOptions& options);
  double getValue(const CraftOptions& options) const;  // of a lasting effect; 0 while it doesn't work
  double getEventValueAll(const EventValue& which) const;
  // The wear in percent that an event adds to its item; nothing when it has none.
  Value getEventDepreciation(const Value& item, const Value& event, Key eventName, double mult = 1) const;
  // The share of the time that passes for food, in the cold of a cellar, a box or the winter.
  double getWarmth(bool isDrop) const;
  // One piece falls apart, or the whole stack when it wears as a whole.
  void broke(const BrokenItem& broken);
  void readNote(const Value& itemObj);

  // Whom an action brings into battle; none when nobody.
  Key getEventEnemyId(const Value& event) const;
};

namespace main {
inline Slot<Craft> craft;
}

}  // namespace vastel
