/*
 * Keeps the stacks of the backpack and of the ground, and moves pieces between them. New items,
 * drops and pick-ups all pass through replace, which finds the source and target stacks, pours
 * whole pieces across and then refreshes what depends on them. Three cached indexes give positions
 * in the lists: `keyItem` and `eventItem` for the backpack, `keyDrop` for the ground of the
 * present place. A lookup that lands on another item rebuilds its index once. Batches of moves set
 * notCheck and must end with afterAction, because emptied stacks stay in the lists until then.
 */
#include "rules/items/inventory.h"
#include "rules/bases/base_npc.h"

#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "rules/account/profile.h"
#include "rules/items/equipment.h"
#include "rules/items/itemlist.h"
#include "rules/items/stacks.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "rules/season/season_event.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"

// Stacks, where they lie, and how pieces move between them.
namespace vastel {

using stacks::kBackpack;

// Fields 2 and 3 yield the quantity only together, so neither may be read or changed alone.
double Inventory::getInfoQuantity(const Value& info) {
  return info.isTable() ? math2::decode(info[2].number(), info[3].number()) : 0;
}
Value Inventory::getInfoDepreciation(const Value& info) { return info[4][1]; }

// The parameter is a copy of the handle, not of the table, so the caller's stack changes.
void Inventory::setInfoQuantity(Value info, double quantity) {
  const math2::Masked masked = math2::encode(quantity);
  info.set(2, masked.first).set(3, masked.second);
}

Value Inventory::newInfo(Key id, double quantity, Value wear) {
  Value info = Value::list({id, 0, 0, wear.isTable() ? wear : Value::list({0})});
  setInfoQuantity(info, quantity);
  return info;
}

namespace {

// Items missing from the catalogue enter neither index, which is what keeps their stacks unseen by
// lookups.
void enter(const Value& info, int position, Value places, Value events) {
  const Value& item = main::itemlist->get(info[1]);
  if (!item) return;
  places.set(info[1], position);
  for (const Value& event : item["commonEventList"].items()) events.sub(event).push(position);
}

}  // namespace

void Inventory::updateMatrix() {
  const Value places = Value::table(), events = Value::table();
  int at = 0;
  // The position also advances over unknown items; otherwise every item behind one would be
  // indexed too low.
  for (const Value& info : stacks::listOf(kBackpack).items()) enter(info, ++at, places, events);
  main::cache->edit("keyItem", places);
  main::cache->edit("eventItem", events);
}
void Inventory::clearMatrix() {
  main::cache->edit("keyItem", {});
  main::cache->edit("eventItem", {});
}

// The ground needs no index by event, because getEventInfoList reads its list directly.
void Inventory::updateMatrixDrop() {
  Value places = Value::table();
  int at = 0;
  for (const Value& info : stacks::listOf(stacks::here()).items()) {
    ++at;
    if (main::itemlist->get(info[1])) places.set(info[1], at);
  }
  main::cache->edit("keyDrop", places);
}
void Inventory::clearMatrixDrop() { main::cache->edit("keyDrop", {}); }

std::vector<Value> Inventory::getEventInfoList(Key event, bool isDrop) {
  std::vector<Value> infos;
  if (!isDrop) {
    if (!main::cache->get("eventItem")) updateMatrix();
    const Value backpack = stacks::listOf(kBackpack);
    for (const auto& [at, position] : main::cache->get("eventItem", event))
      infos.push_back(backpack[position]);
  } else if (const Key place = stacks::here(); !place.isNone()) {
    infos = stacks::listOf(place).items();
  }
  // Both ways meet here: the ground delivers its whole list, the index only positions. What has no
  // such event, or less than one piece, falls out.
  std::erase_if(infos, [&](const Value& info) {
    return !main::itemlist->get(info[1])["events"][event] || getInfoQuantity(info) < 1;
  });
  return infos;
}

// An index that points at another item is out of date, and built anew once.
Inventory::Found Inventory::find(Key id, bool isDrop) {
  if (id.isNone() || (isDrop && stacks::here().isNone())) return {};
  const Value list = stacks::listOf(isDrop ? stacks::here() : kBackpack);
  const Key index = isDrop ? Key("keyDrop") : Key("keyItem");
  // Runs at most twice, first with the index as it is, then with a new one. If an item has slid
  // from position 3 to 2, list[3] shows another id or nothing, and the second pass finds it at 2.
  for (bool isFresh = false;; isFresh = true) {
    if (isFresh || !main::cache->get(index)) isDrop ? updateMatrixDrop() : updateMatrix();
    const int position = main::cache->get(index, id).whole();
    // An item that the index lacks counts as not held, without a rebuild. Whoever adds a stack
    // must therefore enter it, as append does, or clear the index.
    if (position == 0) return {};
    if (const Value& info = list[position]; Key(info[1]) == id) return {info, position};
    if (isFresh) return {};
  }
}
Inventory::Found Inventory::getItem(Key id) { return find(id, false); }
Inventory::Found Inventory::getDrop(Key id) { return find(id, true); }

// Only the backpack and the present place have indexes; for other places the list is searched from
// the front.
Value Inventory::findIn(Key place, Key id) {
  if (place == kBackpack) return getItem(id).info;
  if (place == stacks::here()) return getDrop(id).info;
  for (const Value& info : stacks::listOf(place).items())
    if (Key(info[1]) == id) return info;
  return {};
}

// An empty stack at the end of a list. The indexes learn of it at once, so that a batch of moves stays quick.
Value Inventory::append(Key place, Key id) {
  const Value info = newInfo(id, 0), list = stacks::makeListOf(place);
  Value(list).push(info);
  // An index that isn't built yet is left alone, since the next lookup builds it with the new
  // stack included.
  const Value &places = main::cache->get("keyItem"), &ground = main::cache->get("keyDrop");
  if (place == kBackpack && places) enter(info, list.length(), places, main::cache->get("eventItem"));
  if (place == stacks::here() && ground) Value(ground).set(id, list.length());
  return info;
}

namespace {

// Whose ground something can be put on: that of the present place, else that of a new camp.
Key groundFor(Key areaId) {
  if (!areaId.isNone()) return areaId;
  const Value& area = main::cache->get("area");
  // In a city, or where the area forbids dropping, the search goes on to a new camp at the
  // survivor's position. Without a position there is no ground, and replace refuses the move.
  if (area && area["areaType"].whole() != CITY && !area["notDropItem"]) return area["id"];
  const Value& position = main::character->get("position");
  if (!position) return {};
  const double x = position["x"].number(), y = position["y"].number();
  return main::location->newObjCamp({.area = area, .x = x, .y = y})["id"];
}

}  // namespace

bool Inventory::replace(const ItemMove& move) {
  const Value& item = main::itemlist->get(move.id);
  const Key lying = move.areaId.isNone() ? stacks::here() : move.areaId;
  const Value source = move.info1 ? move.info1 : findIn(move.fromDrop ? lying : kBackpack, move.id);
  // Only whole pieces move, and no more than are held: asking for 5 of 3.5 moves 3 and leaves 0.5.
  const double held = getInfoQuantity(source), quantity = std::floor(std::min(move.quantity, held));
  // Written as a negated comparison so that a quantity that is not a number is refused too.
  if (!item || Key(source[1]) != move.id || !(quantity >= 1)) return false;
  // Each direction has its own bar: `alwaysOnDrop` keeps an item out of the backpack, `notDrop`
  // keeps it off the ground.
  if (item[move.fromDrop ? Key("alwaysOnDrop") : Key("notDrop")]) return false;

  // Stands after the checks because groundFor may found a camp, which a refused move should not
  // leave behind.
  const Key place = move.fromDrop ? kBackpack : groundFor(move.areaId);
  if (place.isNone()) return false;
  Value target = findIn(place, move.id);
  // The caller's stack may already lie at the destination; pouring it into itself is refused.
  if (target == source) return false;
  // Must be read before the pour fills the target. An existing but empty stack counts as new as
  // well.
  const bool isNew = getInfoQuantity(target) <= 0;
  if (!target) target = append(place, move.id);
  stacks::pour(source, target, quantity);
  // The list counts as changed when an item appears at the target or runs out at the source.
  // Moving 2 of 5 onto a filled stack needs only the smaller refresh.
  if (!move.notCheck) refresh(isNew || quantity >= held);
  main::itemlist->updateEquipLevel(item);
  return true;
}

// The stacks are cleaned up before the equipment is checked, so that worn items are judged by what
// is really left. Workload and speed follow every change of quantity; the calculated values,
// radiation and quests only a change in which items are there.
void Inventory::refresh(bool isListChanged, bool notWarning) {
  checkAll(notWarning);
  main::equipment->checkAll();
  if (isListChanged) main::calculate->clearAll();
  if (isListChanged) main::character->updateRadiation();  // a shelter keeps it out
  main::character->updateWorkload();
  main::character->updateSpeed();
  if (isListChanged) main::quest->verifyQuestAll();
}
void Inventory::afterAction(bool notWarning) { refresh(true, notWarning); }

// Direction and place are overwritten, so a caller's own settings for them have no effect;
// quantity, stack and notCheck pass through.
bool Inventory::dropItem(ItemMove move) {
  move.fromDrop = false, move.areaId = {};
  return replace(move);
}
bool Inventory::pickUpItem(ItemMove move) {
  move.fromDrop = true, move.areaId = {};
  return replace(move);
}

// Stacks of an item already at the destination are poured together, others move over whole with
// their wear. The two places must differ, because the entry of `from` is emptied at the end.
void Inventory::moveGround(Key from, Key to) {
  for (const Value& info : stacks::listOf(from).items()) {
    const Value target = findIn(to, info[1]);
    if (target)
      stacks::pour(info, target, getInfoQuantity(info));
    else
      stacks::makeListOf(to).push(info);
  }
  main::character->edit({"droplist", from}, {});
  clearMatrixDrop();
}

namespace {

Value newStack(const NewItems& items) {
  Value wear = Value::table();
  // A wear of 0 is left out when single pieces are listed: 0 with {40, 10} gives {40, 10}, and 0
  // without a list gives {0}.
  if (items.depreciation || items.depList.length() == 0) wear.push(items.depreciation);
  for (const Value& piece : items.depList.items()) wear.push(piece);
  return Inventory::newInfo(items.id, std::floor(items.quantity), wear);
}

}  // namespace

// Makes a loose stack and has replace pick it up as if it lay on the ground. As the stack is
// handed over, no place is searched for it, and a quantity below 1 adds nothing.
void Inventory::add(const NewItems& items) {
  const Value& item = main::itemlist->get(items.id);
  if (item["alwaysOnDrop"] && !item["notDrop"]) return putItemTo(items);
  replace({.id = items.id,
           .quantity = items.quantity,
           .fromDrop = true,
           .info1 = newStack(items),
           .notCheck = items.notCheck});
}

void Inventory::putItemTo(const NewItems& items) {
  replace({.id = items.id,
           .quantity = items.quantity,
           .areaId = items.areaId,
           .info1 = newStack(items),
           .notCheck = items.notCheck});
}

// Tries money first, then symbols, then ordinary items. A symbol never becomes a stack: its
// quantity turns into experience for each season that names it. An item that can't be dropped goes
// to the backpack even if the ground was asked for.
void Inventory::give(const NewItems& items, bool isToDroplist) {
  const Value& item = main::itemlist->get(items.id);
  if (isMoney(items.id)) return addMoney(items.id, std::max(items.quantity, 0.0));
  if (item["isSymbol"]) {
    for (const auto& [seasonId, season] : main::seasonEvent->table)
      if (season["expItemId"] == item["id"]) main::seasonEvent->addSeasonExp(seasonId, items.quantity);
    return;
  }
  isToDroplist && !item["notDrop"] ? putItemTo(items) : add(items);
}

// The row looks like a stack but isn't one: its second field is the plain quantity and its third
// the wear, with nothing masked.
void Inventory::addItemInfo(const Value& info, bool isToDroplist) {
  give({.id = info[1], .quantity = info[2].number(), .depreciation = info[3].number()}, isToDroplist);
}

// Old saves may still hold money that no base takes any more.
bool Inventory::isMoney(Key id) {
  return id == Key("caps") || main::baseNpc->checkCurrency(id) || main::itemlist->get(id)["isCurrency"];
}

double Inventory::getMoney(Key id) {
  return id == Key("caps") ? main::profile->getCaps() : main::level->getCurrency(id);
}

void Inventory::addMoney(Key id, double amount) {
  if (id == Key("caps"))
    return amount < 0 ? main::profile->spendCaps(-amount) : main::profile->addCaps(amount);
  amount < 0 ? main::level->spendCurrency(id, -amount) : main::level->addCurrency(id, amount);
}

namespace {

// How many pieces of each item stay when everything is dropped: a number, or true for all.
Value keptItems() {
  Value kept = Value::table();
  for (const auto& [slot, worn] : main::character->get("equip")) {
    const Value& item = main::itemlist->get(worn["id"]);
    if (!item) continue;
    // Leaves an existing entry alone, since another worn item may already have marked this one to
    // be kept whole.
    if (!kept[worn["id"]]) kept.set(worn["id"], 1);
    for (const Key event : {Key("ammo"), Key("onekmpassed")})
      if (const Value& need = item["events"][event]["need"][1][1]) kept.set(need, true);
  }
  // Favourites come last, so their count replaces the 1 or the true set above.
  for (const auto& [id, count] : main::character->get("favoriteItem")) kept.set(id, count);
  return kept;
}

}  // namespace

void Inventory::dropItemAll() {
  main::character->whereIAm();
  const Value kept = keptItems();
  for (const Value& info : stacks::listOf(kBackpack).items()) {
    const Value& count = kept[info[1]];
    if ((count.isFlag() && count) || !main::itemlist->checkDropAll(main::itemlist->get(info[1]))) continue;
    // With 10 held and 3 kept, 7 go. With 2 held and 3 kept the result is -1, which replace
    // refuses.
    const double quantity = getInfoQuantity(info) - std::max(count.number(), 0.0);
    dropItem({.id = info[1], .quantity = quantity, .info1 = info, .notCheck = true});
  }
  afterAction();
}

void Inventory::pickUpAll() {
  main::character->whereIAm();
  const Value list = stacks::listOf(stacks::here());
  if (!list) return;
  for (const Value& info : list.items())
    if (main::itemlist->checkPickupAll(main::itemlist->get(info[1])))
      pickUpItem({.id = info[1], .quantity = getInfoQuantity(info), .info1 = info, .notCheck = true});
  afterAction();
}

// Works on an empty stack if none is held. Fractions are cut off and negative values become 0,
// which leaves the stack in the list until the next refresh.
void Inventory::setItemQuantity(Key id, double quantity) {
  const Value info = getItem(id).info;
  setInfoQuantity(info ? info : append(kBackpack, id), std::max(std::floor(quantity), 0.0));
}

void Inventory::removeItem(Key id) {
  const auto isIt = [&](const Value& info) { return Key(info[1]) == id; };
  stacks::removeIf(stacks::listOf(kBackpack), isIt);
  // The present place is cleared up with the next move of its things.
  Value ground = main::character->get("droplist");
  // Loops over a copy of the table of places, because entries are deleted from the original
  // meanwhile. A place goes only if this removal emptied it.
  for (const auto& [place, list] : clone2(ground, 0))
    if (stacks::removeIf(list, isIt) && list.length() == 0 && place != stacks::here()) ground.set(place, {});
  // Removing a stack shifts those behind it, so both indexes are dropped.
  clearMatrix();
  clearMatrixDrop();
  main::location->verifyCampAll();
}

}  // namespace vastel
