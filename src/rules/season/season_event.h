#pragma once

#include <vector>

#include "base/registry.h"
#include "base/slot.h"
#include "rules/season/season.h"
#include "services/config/config.h"

namespace vastel {

// What can be drawn from one slot of a gift.
struct GiftSlot {
  int slotId = 0;
  Value itemList;  // {item, count, weight}
};

// The gifts of the seasons' levels. One has slots, each a list of {item, count, weight, level=}, and gives
// one entry of each; `level` is the survivor's least highest level, or {least, most}.
class SeasonGifts : public Registry {
 public:
  SeasonGifts() : Registry("season_event_gift") {}
  void initAll();

  static bool checkItemData(const Value& itemData);
  static Value getSlotItemList(const Value& itemList);
  static Value draw(const Value& itemList);  // one of such a list by its weight; nothing of an empty one
  std::vector<GiftSlot> getSlotDataList(Key giftId) const;
  Value getItemAll(Key giftId) const;  // {item, count}: all that it may hold for him
  void run(Key giftId, int times = 1) const;
};

// The things that grow with a season's artefact: {id, needSeason, itemList}, where each entry of `itemList`
// holds the fields that replace the item's or the weapon's own at that level.
class SeasonItems : public Registry {
 public:
  SeasonItems() : Registry("season_event_item") {}
  void initAll();
};

// The feasts of the year and the Emba expedition. The table is their catalogue; Season answers for one. They
// start, refresh and stop by the server's clock alone.
class SeasonEvents : public Registry {
 public:
  SeasonEvents();
  ConfigPart config;  // `seasonList`: those that are verified as soon as a game starts
  SeasonItems item;
  SeasonGifts gift;

  void initAll();
  Value init(Value record) override;
  Season getSeason(Key seasonId) const { return Season(table[seasonId]); }

  // Those that run for the survivor.
  Value getSeasonInfo(Key seasonId) const { return getSeason(seasonId).getObjInfo(); }
  std::vector<Value> getHaveInfoList() const;
  Season getCurrentSeasonObj() const;  // the first that has its own weather
  void removeObjInfo(Key seasonId) const;

  bool checkDate(Key seasonId, bool isLocalTime = false) const {
    return getSeason(seasonId).checkDate(isLocalTime);
  }
  int getItemLevel(Key seasonId) const { return getSeason(seasonId).getItemLevel(); }
  // What an item is at the artefact's level: the survivor's, or that in another player's table by season.
  Value getItemObj(Key itemId, const Value& levelTable = {}) const;
  // The `value` of one of an item's lasting events: that of its level, else its own.
  double getItemEventValue(Key itemId, Key eventName, const Value& event) const {
    return getItemObj(itemId)["events"][eventName]["value"].number(event["value"].number());
  }
  // Lets it fly to the season's button. It is lost unless the season runs.
  void addSeasonExp(Key seasonId, double expValue) const;

  void verifyAll() const;  // a game starts
  void tick50() override;

 private:
  void catchUpHalloweenStory() const;
};

namespace main {
inline Slot<SeasonEvents> seasonEvent;
}

}  // namespace vastel
