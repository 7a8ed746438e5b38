/*
 * Runs the events of items that are carried or lie on the ground, adds up the values such events
 * yield, and breaks items that are worn out. eachStack() finds the stacks and builds the options
 * with which runAll() and getEventValueAll() treat each of them. runAll() puts off the inventory
 * check until its loop is over, so that a batch pays for it once. broke() spends the pieces first,
 * then runs the item's "broke" event for what remains of it, and only then settles equipment,
 * light and travel. readNote() chains picture, text and effects through callbacks.
 */
#include <algorithm>
#include <cmath>
#include <map>

#include "base/helpers.h"
#include "base/presentation.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/craft/craft.h"
#include "rules/craft/deed.h"
#include "rules/items/amount.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/quests/quest.h"
#include "rules/season/season_event.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"

// What items do without being asked: they work by being there, age, and fall apart.
namespace vastel {

namespace {

constexpr double kMostSpared = 0.95;  // of its wear, however skilled the hand

// Calls for each stack at hand that has the event, with the options that mean it.
template <class Visit>
void eachStack(Key eventName, bool notInventory, bool notDrop, const Visit& visit) {
  // Carried stacks come first, then those on the ground. The priority set here is how runAll()
  // later knows which kind it has.
  for (const bool isDrop : {false, true}) {
    if (isDrop ? notDrop : notInventory) continue;
    for (const Value& info : main::inventory->getEventInfoList(eventName, isDrop))
      visit(CraftOptions{.id = info[1],
                         .eventName = eventName,
                         .itemInfo = info,
                         .priority = isDrop ? Key("droplist") : Key(),
                         .notDrop = notDrop});
  }
}

void tellBroken(const Value& item, double pieces) {
  // Items with one of these tags break without a message.
  for (const Key silent : {Key("drink"), Key("category_quest"), Key("wolf")})
    if (item["tagTable"][silent]) return;
  const Value& name = item["events"]["broke"]["name"];
  const std::string text =
      caption((name ? name.str() : tr("brokenItem")), getCountedName(item["id"], pieces));
  main::animation->run(Value::record({{"id", "item_warning"}, {"text", text}}));
}

// Light and travel end with what they came from.
void noteBroken(const Value& item) {
  if (item["tagTable"]["light"]) {
    main::cache->edit("isBrokenLight", true);
    main::cache->edit("brokenLight", item["id"]);
  }
  if (!item["tagTable"]["transport_tag"]) return;
  main::cache->edit("isStopMove", true);
  main::character->updateWorkload();
  main::character->updateSpeed();
}

}  // namespace

double Craft::getWarmth(bool isDrop) const {
  const double stored =
      main::calculate->get(isDrop ? Key("fridgeBonusDrop") : Key("fridgeBonusInventory")).number();
  const double weather = main::calculate->get("fridgeBonus").number();
  // Each factor stops at 0 by itself, since two bonuses above 1 would otherwise multiply to a
  // positive warmth. Bonuses of 0.5 and 0.2 leave 0.5 * 0.8 = 0.4 of the ageing.
  return std::max(1 - stored, 0.0) * std::max(1 - weather, 0.0);
}

void Craft::runAll(const RunAllOptions& all) {
  eachStack(all.eventName, all.notInventory, all.notDrop, [&](CraftOptions options) {
    if (Inventory::getInfoQuantity(options.itemInfo) < 1) return;  // an earlier one has used it up
    // Cooling slows only the hourly event, and only for items with this tag; other events run at
    // the full multiplier.
    const bool isPerishing =
        all.eventName == Key("onehourpassed") && checkTag(main::itemlist->get(options.id), "fridge_related");
    options.mult = all.mult * (isPerishing ? getWarmth(!options.priority.isNone()) : 1);
    options.notCharacter = all.notCharacter;
    options.notInventoryCheck = true;
    run(options);
  });
  // The cached calculations are cleared before the inventory is checked, as the runs may have
  // changed what they rest on.
  main::calculate->clearAll();
  if (!all.notCheck) main::inventory->afterAction(all.notWarning);
}

double Craft::getValue(const CraftOptions& options) const {
  return check(options)
             ? main::seasonEvent->getItemEventValue(options.id, options.eventName, getEvent(options))
             : 0;
}

double Craft::getEventValueAll(const EventValue& which) const {
  double sum = 0, largest = 0;
  std::map<Key, double> slots;
  eachStack(which.eventName, which.notInventory, which.notDrop, [&](const CraftOptions& options) {
    if (!check(options)) return;
    const Value event = getEvent(options);
    const double value = main::seasonEvent->getItemEventValue(options.id, options.eventName, event);
    sum += value;
    // Within a slot only the best value counts. Values 3 and 5 in one slot and 2 in another give 7
    // when the best is asked for, and 10 as a plain sum.
    double& most = event["slot"] ? slots[event["slot"]] : largest;
    most = std::max(most, value);
  });
  // As soon as one event names a slot, events without a slot no longer count towards the best.
  double best = slots.empty() ? largest : 0;
  for (const auto& [slot, value] : slots) best += value;
  return std::min(which.max ? best : sum, which.limit.number(HUGE_VAL));
}

Value Craft::getEventDepreciation(const Value& item, const Value& event, Key, double mult) const {
  if (!event["depreciation"]) return {};
  const double wear = event["depreciation"].number() * mult;
  // Wear of zero or below passes unchanged, so perks touch only real wear.
  if (wear <= 0 || !event["isPerkEffect"]) return wear;
  // The clamp keeps the factor between 0.05 and 2: a wear of 10 becomes 7 at a bonus of 0.3, 0.5
  // at a bonus of 2, and 20 at -3.
  return wear *
         (1 - std::clamp(main::calculate->getItemValueAll(item, "craftItemDurability"), -1.0, kMostSpared));
}

void Craft::broke(const BrokenItem& broken) {
  const Value item = main::itemlist->get(broken.id);
  const Value held = main::inventory->getItem(broken.id).info, info = broken.info ? broken.info : held;
  const double quantity = Inventory::getInfoQuantity(info);
  if (!item || quantity < 1) return;
  // This must be asked before the pieces are spent, while the item can still be found as worn.
  const bool wasWorn = info == held && main::equipment->checkWear(broken.id);
  // Items that wear piece by piece lose one piece; others break as a whole stack.
  const double pieces = item["singleDepreciation"] ? 1 : quantity;
  Inventory::spendInfo(info, pieces);
  if (pieces == quantity) Value(info).set(4, Value::list({0}));

  const CraftResult remains = run({.event = item["events"]["broke"],
                                   .mult = pieces,
                                   .priority = broken.priority,
                                   .notCraftCheck = true,
                                   .notInventoryCheck = true});
  // When nothing is left of the worn stack, the first thing that the "broke" event gave is put on
  // in its place, provided it can be worn.
  if (wasWorn && pieces == quantity) {
    main::equipment->checkAll();
    const Key first = remains.response["give"][1][1];
    if (!first.isNone() && checkTag(main::itemlist->get(first), "wear")) main::equipment->wear(first);
  }
  main::calculate->clearAll();
  // A stack other than the one held in the inventory doesn't put out the light or stop the
  // journey.
  if (info == held) noteBroken(item);
  if (!broken.notWarning) tellBroken(item, pieces);
}

void Craft::readNote(const Value& itemObj) {
  const Value& event = itemObj["events"]["readNote"];
  // The callbacks run after readNote() has returned, so they capture by value and not by
  // reference.
  const auto after = [id = Key(itemObj["id"])] {
    main::craft->run({.id = id, .eventName = "readNote"});
    main::quest->verifyQuestAll();
    for (const char* screen : {"inventory", "droplist", "item"}) main::interface->update(screen);
  };
  // What there is to see comes before what there is to read.
  const Value read = callback([itemObj, after](const Value&) {
    // Without a text the effects follow at once; otherwise they wait until the text is closed.
    if (!itemObj["readText"]) return after();
    main::interface->tell({.title = itemObj["name"], .text = itemObj["readText"], .onClose = after});
  });
  if (event["showImage"])
    main::interface->open(Value::record({{"id", "quest_image"}, {"event", event}, {"actionClose", read}}));
  else
    call(read);
}

}  // namespace vastel
