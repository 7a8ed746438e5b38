/*
 * Turns a gift of the season's table into items for the survivor. A gift is a list of slots, and a
 * slot is a list of entries that checkItemData() filters by the hero's level and by what can be
 * opened. run() draws one entry by weight from each slot and hands it over, while getItemAll()
 * lists the same filtered entries undrawn. The game is saved once, after the last gift.
 */
#include <limits>

#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/season/season_event.h"
#include "rules/shop/ad.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

// What only an advert opens is no gift where there are none.
bool canBeOpened(const Value& itemId) {
  return Ads::hasAdverts() || !main::itemlist->get(itemId)["events"]["craft"]["isButtonAdvert"];
}

void hand(const Value& entry) {
  main::inventory->addItemInfo(entry);
  main::animation->addItem(entry);
  if (main::itemlist->get(entry[1], "isCurrency"))
    for (const EventTracker* tracker : trackers()) tracker->logSeasonGiftCurrency(entry);
}

}  // namespace

void SeasonGifts::initAll() { initList(content("season/season_event_gift_list")); }

bool SeasonGifts::checkItemData(const Value& itemData) {
  if (!canBeOpened(itemData[1])) return false;
  const Value& wanted = itemData["level"];
  const double level = main::level->getHeroValue("levelMax");
  if (!wanted.isTable()) return itemData && level >= wanted.number();
  // A table is a range with both ends included: {10, 20} fits levels 10 to 20, and {10} fits 10
  // and above.
  return level >= wanted[1].number() && level <= wanted[2].number(std::numeric_limits<double>::max());
}

// Entries come out as {id, count, weight}, with 1 for a count or weight left out, so draw() can
// read the third place of each.
Value SeasonGifts::getSlotItemList(const Value& itemList) {
  Value fitting = Value::table();
  for (const Value& entry : itemList.items())
    if (checkItemData(entry)) fitting.push(Value::list({entry[1], entry[2].number(1), entry[3].number(1)}));
  return fitting;
}

Value SeasonGifts::draw(const Value& itemList) {
  if (itemList.length() == 0) return {};
  Value weights = Value::table();
  for (const Value& entry : itemList.items()) weights.push(entry[3]);
  return itemList[math2::getSelectMassList(weights, static_cast<int64_t>(sum2(weights)))];
}

std::vector<GiftSlot> SeasonGifts::getSlotDataList(Key giftId) const {
  std::vector<GiftSlot> slots;
  for (const Value& slot : table[giftId]["slotList"].items())
    slots.push_back({static_cast<int>(slots.size()) + 1, getSlotItemList(slot)});
  return slots;
}

Value SeasonGifts::getItemAll(Key giftId) const {
  Value items = Value::table();
  for (const GiftSlot& slot : getSlotDataList(giftId))
    for (const Value& entry : slot.itemList.items()) items.push(Value::list({entry[1], entry[2]}));
  return items;
}

// A slot in which nothing fits the survivor draws an empty value and is passed over, so a gift may
// hand over fewer items than it has slots.
void SeasonGifts::run(Key giftId, int times) const {
  for (int opened = 0; opened < times; ++opened)
    for (const GiftSlot& slot : getSlotDataList(giftId))
      if (const Value drawn = draw(slot.itemList)) hand(Value::list({drawn[1], drawn[2]}));
  main::game->save();
  main::server->saveSlot({});
}

}  // namespace vastel
