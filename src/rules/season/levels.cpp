/*
 * Keeps a season's experience and level, and the gifts earned by them, in the running entry from
 * getObjInfo(). addExp() calls levelUp() for each step reached; a level draws one gift into
 * giftList and may add an offer to choiceGiftList. They wait there until takeGift() or
 * spendChoiceGift() takes them out and has SeasonGifts open them. Without a running entry the
 * changes do nothing.
 */
#include <algorithm>

#include "base/helpers.h"
#include "rules/season/season_event.h"

// A season's own experience, and the gifts that wait for the survivor at its levels.
namespace vastel {

namespace {

const SeasonGifts& gifts() { return main::seasonEvent->gift; }

// {gift, count} of those in which there is something for the survivor.
Value worthChoosing(const Value& giftInfoList) {
  Value kept = Value::table();
  for (const Value& entry : giftInfoList.items())
    if (gifts().getItemAll(entry[1]).length() > 0) kept.push(Value::list({entry[1], entry[2].number(1)}));
  return kept;
}

}  // namespace

int Season::getLevel() const {
  const int level = getObjInfo()["levelNum"].whole(1);
  // The level never counts beyond the list: a stored 12 with ten steps is read as 10.
  return record["levelList"] ? std::min(level, record["levelList"].length()) : level;
}

double Season::getExp() const { return getObjInfo()["exp"].number(); }

// With steps at 100 and 300, experience of 150 gives 0.25. There is no next step at the last
// level, and the result is 0.
double Season::getLevelProgress() const {
  const Value &from = getLevelStepObj(getLevel())["exp"], &to = getLevelStepObj(getLevel() + 1)["exp"];
  if (!getObjInfo() || !from || !to || to.number() <= from.number()) return 0;
  return math2::limit((getExp() - from.number()) / (to.number() - from.number()), 0, 1);
}

void Season::setExp(double expValue) const {
  if (Value info = getObjInfo()) info.set("exp", expValue);
}

void Season::addExp(double expValue) const {
  if (!getObjInfo()) return;
  setExp(getExp() + expValue);
  // One call can pass several steps. With steps at 0, 100 and 300, level 1 and experience 50,
  // adding 300 makes 350 and raises the level twice, to 3. levelUp() must move one level at a time
  // to keep pace with next.
  for (int next = getLevel() + 1; getLevelStepObj(next) && getLevelStepObj(next)["exp"].number() <= getExp();
       ++next)
    levelUp();
}

void Season::levelUp() const {
  Value info = getObjInfo();
  if (!info) return;
  const int level = getLevel() + 1;
  info.set("levelNum", level);
  if (const Value drawn = SeasonGifts::draw(getAddGiftList(level))) addGiftInfo(drawn[1], drawn[2].number());
  addChoiceGiftList(getLevelStepObj(level)["choiceGiftList"]);
}

// Starts from 0 rather than 1, so that addExp(0) climbs through the steps that ask for no
// experience and gives their gifts as for any level.
void Season::levelReset() const {
  Value info = getObjInfo();
  if (!info) return;
  info.set("levelNum", 0).set("exp", 0);
  addExp(0);
}

// The slot filter goes by the hero's own level, not by the season's.
Value Season::getAddGiftList(int level) const {
  return SeasonGifts::getSlotItemList(getLevelStepObj(level)["giftList"]);
}

Value Season::getLevelGiftItemList(int levelNum) const {
  Value items = Value::table();
  for (const Value& candidate : getLevelStepObj(levelNum)["giftList"].items())
    for (const GiftSlot& slot : gifts().getSlotDataList(candidate[1])) combine2(items, {slot.itemList});
  return items;
}

// --- Gifts that wait ---

double Season::getGiftQuantity(Key giftId) const {
  const Value waiting = getObjInfo()["giftList"];
  return waiting[indexOfList(waiting, 1, giftId)][2].number();
}

void Season::addGiftInfo(Key giftId, double count) const {
  if (Value info = getObjInfo()) addItemToNeed(info.sub("giftList"), Value::list({giftId, count}));
}

void Season::spendGiftInfo(Key giftId, double count) const {
  const Value waiting = getObjInfo()["giftList"];
  const int at = indexOfList(waiting, 1, giftId);
  if (at == 0) return;
  // The temporary shares the stored entry's table, so the change is seen in waiting on the next
  // line. Spending 3 of 2 leaves -1, and the entry is removed.
  Value(waiting[at]).edit({2}, count, "-");
  if (waiting[at][2].number() <= 0) waiting.tableOrNull()->removeAt(at);
}

std::vector<Value> Season::getGiftDataList() const {
  // Works on a copy: gifts that are gone from the table are hidden here but stay in the survivor's
  // list.
  std::vector<Value> waiting = getObjInfo()["giftList"].copy().items();
  std::erase_if(waiting,
                [](const Value& entry) { return !gifts().table[entry[1]] || entry[2].number() <= 0; });
  return waiting;
}

void Season::takeGift() const {
  const std::vector<Value> waiting = getGiftDataList();
  if (waiting.empty()) return;
  // Spent before it is opened, because run() saves the game, and a save with the gift still
  // waiting could give it twice. All of the first kind go at once.
  spendGiftInfo(waiting[0][1], waiting[0][2].number());
  gifts().run(waiting[0][1], waiting[0][2].whole());
}

// --- Offers ---

// An offer of an older version may name gifts that are gone.
std::vector<Value> Season::getChoiceGiftList() const {
  std::vector<Value> offers;
  for (Value offer : getObjInfo()["choiceGiftList"].copy().items())
    if (offer.set("giftList", worthChoosing(offer["giftList"]))["giftList"].length() > 0)
      offers.push_back(offer);
  return offers;
}

void Season::addChoiceGiftList(const Value& giftInfoList) const {
  Value info = getObjInfo();
  const Value offered = worthChoosing(giftInfoList);
  if (!info || offered.length() == 0) return;
  // The counter goes up before it is read, so a last id of 4 makes this offer 5. An offer with
  // nothing to choose uses up no id.
  info.edit({"choiceGiftId"}, 1, "+");
  const Value offer =
      Value::record({{"id", info["choiceGiftId"]}, {"seasonId", id()}, {"giftList", offered}});
  info.sub("choiceGiftList").push(offer);
}

void Season::spendChoiceGift(const Value& choiceId, int giftPos) const {
  const Value offers = getObjInfo()["choiceGiftList"];
  const int at = choiceId ? getPosFromObjList(offers, choiceId) : 0;
  if (at == 0) return;
  // Filtered as in getChoiceGiftList(), so giftPos counts in the list that was shown. A position
  // that is not there falls back to the first gift.
  const Value offered = worthChoosing(offers.tableOrNull()->removeAt(at)["giftList"]);
  if (const Value& chosen = offered[giftPos] ? offered[giftPos] : offered[1])
    gifts().run(chosen[1], chosen[2].whole());
}

}  // namespace vastel
