/*
 * Runs the New Year feast, whose state lies in the character's own table: marks for begun and
 * stopped, and the tree's numbers under one key. Hanging balls fills the tree's level; a full
 * level moves on to the next and then waits to be decorated before more can be hung. Balls also
 * earn ordinary gifts, which can be bought too, and decorating earns elite ones. Gifts are first
 * counted on the tree, and opening one lowers that count and hands over its items.
 */
#include "rules/season/new_year.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/server.h"
#include "rules/allies/ally.h"
#include "rules/events/random_event.h"
#include "rules/items/amount.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/weather.h"
#include "rules/level/level.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/sound/sound.h"

namespace vastel {

namespace {

const StartAction newYearMade("27%", "newYear", [](StartPause) { main::newYear.make(); });

constexpr Key kTree = "newYearSpruce", kStory = "new_year2020", kBalls = "balls", kSigns = "snow_sign";
constexpr int kCelebrationStep = 13, kLeastLevel = 25;

bool isOldEnough() { return main::level->getHeroValue("levelMax") >= kLeastLevel; }
bool waitsForDecoration() { return static_cast<bool>(main::character->get(kTree, "isNeedDecorate")); }

// A price is a list of {money, amount}.
Access checkPrice(const Value& price) {
  // Stops at the first money that falls short and names only the missing part: a price of 50 with
  // 30 in hand asks for 20. An empty price is always allowed.
  for (const Value& entry : price.items())
    if (const double lack = entry[2].number() - main::level->getCurrency(entry[1]); lack > 0)
      return {false, caption(tr("events.need"), getCountedName(entry[1], lack))};
  return {};
}

// Does not check whether there is enough, so checkPrice() has to come first.
void pay(const Value& price) {
  for (const Value& entry : price.items()) main::level->spendCurrency(entry[1], entry[2].number());
}

void hand(Key itemId, double quantity) {
  const Value& item = main::itemlist->table[itemId];
  // An id that the item list does not know gives nothing and shows nothing.
  if (!item) return;
  // The fox joins as an ally instead of going into the inventory, but is shown like an item.
  if (item["isPolarFox"])
    main::ally->add({.id = "polar_fox"});
  else
    main::inventory->add({.id = itemId, .quantity = quantity});
  main::animation->addItem(Value::list({itemId, quantity}));
}

void finishWith(Key sound) {
  main::game->save();
  main::sound->run(sound);
}

}  // namespace

OldNewYear::OldNewYear() {
  // The places of the balls are joined to the same table, so that both can be read through config.
  config.table =
      content("season/old_new_year").set("spruceBallsPos", content("season/new_year_spruce_balls"));
}

// --- Its course ---

bool OldNewYear::checkAccess() const {
  return check() && !main::character->get("isStopNewYear2021") && isOldEnough();
}

// Differs from checkAccess() in the mark it reads: this one ends when the feast has begun, the
// other when it has been stopped.
bool OldNewYear::checkStart() const {
  return check() && !main::character->get("isNewYear2021") && isOldEnough();
}

bool OldNewYear::checkStop() const {
  // Without the server's time nothing is stopped, so a lost connection does not end a feast that
  // has begun.
  return main::character->get("isNewYear2021") && !main::character->get("isStopNewYear2021") &&
         main::server->getTime() && !check();
}

bool OldNewYear::checkWarning() const {
  return static_cast<bool>(main::character->get("isWarningNewYear2021"));
}

void OldNewYear::start() const {
  if (!checkStart()) return;
  // Shares the character's table, so each set() below changes the survivor directly.
  Value record = main::character->table;
  record.set("isNewYear2021", true).set("isEternalWinter", true).set("isWarningNewYear2021", true);
  // An empty value removes the old tree. setSpruceValue() makes a new one at the first change.
  record.set("weather", {}).set(kTree, {});
  for (const Value& job : config.get("onceOnlyQuestList").items())
    record.sub("barQuestDisposable").set(job, {});
  if (const Value& weather = main::weather->table[main::weather->config.get("newYearWeatherList", 1)])
    record.set("weather", Value::record({{"id", weather["id"]}, {"duration", weather["duration"]}}));
  main::game->save();
}

void OldNewYear::stop() const {
  Value record = main::character->table;
  // The mark makes this a one-time step, whoever calls it: a second call returns before anything
  // is removed.
  if (record["isStopNewYear2021"]) return;
  record.set("isStopNewYear2021", true);
  // The story is dropped from its first step up to and including the celebration. One that has
  // gone further stays.
  if (const int step = main::quest->getStepId(kStory); step >= 1 && step <= kCelebrationStep)
    main::character->removeObjFromList("questList", kStory);
  for (const Value& info : main::barQuest->getHaveInfoList({.categoryList = config.get("questCategoryList")}))
    main::barQuest->remove(info);
  for (const std::string_view key : {"isShadow", "isEternalWinter", "weather", "isWarningNewYear2021",
                                     "randomEventId", "randomEventObjId", "randomEventAreaId"})
    record.set(Key(key), {});
  for (const Value& itemId : config.get("questItemList").items()) main::inventory->removeItem(itemId);
  main::inventory->clearMatrix();
  // Saved once all removals are done, so that the save does not hold a feast that is half ended.
  main::game->save();
  main::map->update();
  main::interface->closeAll();
}

bool OldNewYear::checkPrologue() const { return main::quest->getStepId(kStory) == 0; }

void OldNewYear::prologue() const {
  if (!checkPrologue()) return;
  // start() makes its own checks and may do nothing. The prologue runs either way, as long as the
  // story has not begun.
  start();
  main::randomEvent->run({.id = "prologue_new_year"});
}

bool OldNewYear::checkCelebrate() const {
  // No row above the present one means that the tree has reached its highest level.
  return main::quest->getStepId(kStory) == kCelebrationStep && !levelRow(1);
}

void OldNewYear::celebrate() const {
  if (checkCelebrate()) main::randomEvent->run({.id = "celebrate_new_year"});
}

// --- Its money ---

double OldNewYear::getBalls() const { return main::level->getCurrency(kBalls); }
void OldNewYear::setBalls(double amount) const { main::level->setCurrency(kBalls, amount); }
double OldNewYear::addBalls(double amount) const { return main::level->addCurrency(kBalls, amount); }
double OldNewYear::spendBalls(double amount) const { return main::level->spendCurrency(kBalls, amount); }
double OldNewYear::getSnowSign() const { return main::level->getCurrency(kSigns); }
void OldNewYear::setSnowSign(double amount) const { main::level->setCurrency(kSigns, amount); }
double OldNewYear::addSnowSign(double amount) const { return main::level->addCurrency(kSigns, amount); }
double OldNewYear::spendSnowSign(double amount) const { return main::level->spendCurrency(kSigns, amount); }

// --- The tree ---

int OldNewYear::getSpruceValue(Key field) const {
  const int value = main::character->get(kTree, field).whole();
  // A tree that has not been touched yet still counts as level 1, so there is a row to read for
  // it.
  return field == Key("level") ? std::max(value, 1) : value;
}

void OldNewYear::setSpruceValue(Key field, const Value& value) const {
  // The tree is made at its first change, so the reading methods have to manage without one.
  if (!main::character->get(kTree)) main::character->edit(kTree, newSpruceInfo());
  main::character->edit({kTree, field}, value);
}

// 0 gives the row of the present level and 1 the next; beyond the last level the row is empty.
const Value& OldNewYear::levelRow(int above) const {
  return config.get("levelList", getSpruceValue("level") + above);
}

// Changes one of the tree's numbers and answers it.
int OldNewYear::count(Key field, int change) const {
  // The number stops at 0, so taking away more than there is leaves nothing negative behind.
  setSpruceValue(field, std::max(getSpruceValue(field) + change, 0));
  return getSpruceValue(field);
}

SpruceInfo OldNewYear::getSpruceInfo() const {
  SpruceInfo tree;
  tree.level = getSpruceValue("level");
  tree.isNeedDecorate = waitsForDecoration();
  // The level goes up before the tree is decorated, so until then it is still shown in its former
  // dress: level 4 waiting for decoration shows 3.
  tree.levelDecorate = tree.level - (tree.isNeedDecorate ? 1 : 0);
  tree.isLevelMax = !levelRow(1);
  tree.haveBalls = getSpruceValue("balls");
  tree.needBalls = levelRow()["needBalls"].whole();
  tree.useBalls = getSpruceValue("useBalls");
  // Only the marks still ahead: of 5, 10 and 15 with 7 balls hung, 10 and 15 are left.
  for (const Value& balls : levelRow()["addGiftList"].items())
    if (balls.whole() > tree.haveBalls) tree.addGiftList.push_back(balls.whole());
  tree.countGift = getSpruceValue("countGift");
  tree.countEliteGift = getSpruceValue("countEliteGift");
  tree.needDecorate = levelRow()["needDecorate"];
  tree.buySignGift = config.get("buySignGift").copy();
  tree.buyBallsGift = config.get("buyBallsGift").copy();
  return tree;
}

geometry2::Point OldNewYear::getSpruceBallsXY() const {
  // The place for the next ball. useBalls counts over all levels, so with none hung yet it is the
  // first place.
  const Value& place = config.get("spruceBallsPos", getSpruceValue("useBalls") + 1);
  return {place[1].number(), place[2].number()};
}

bool OldNewYear::checkNeedBalls() const {
  return levelRow()["needBalls"].whole() > getSpruceValue("balls") && !waitsForDecoration();
}

bool OldNewYear::checkUseBalls() const { return checkNeedBalls() && getBalls() >= 1; }

void OldNewYear::useBalls() const {
  if (!checkUseBalls()) return;
  spendBalls(1);
  count("useBalls", 1);
  // Two counts: useBalls runs on through the levels, while balls starts again at 0 with each.
  const int hung = count("balls", 1);
  // Gift marks and the limit belong to the level being filled, so they are read before the level
  // changes below.
  if (indexOf2(levelRow()["addGiftList"], hung)) count("countGift", 1);
  // If the level asks for 10, the tenth ball sets the count to 0, raises the level by one and
  // closes the tree to further balls until it is decorated.
  if (hung >= levelRow()["needBalls"].whole()) {
    setSpruceValue("isNeedDecorate", true);
    setSpruceValue("balls", 0);
    count("level", 1);
  }
  finishWith("toy");
}

Access OldNewYear::checkDecorate() const {
  const Value& price = levelRow()["needDecorate"];
  // Refused without a reason text when nothing waits or the level sets no price; otherwise the
  // price decides.
  return waitsForDecoration() && price ? checkPrice(price) : Access{.isAllowed = false};
}

void OldNewYear::decorate() const {
  if (!checkDecorate()) return;
  setSpruceValue("isNeedDecorate", {});
  // The level has already gone up, so the price and the elite gifts come from the new level's row,
  // the same one checkDecorate() read.
  pay(levelRow()["needDecorate"]);
  count("countEliteGift", levelRow()["addEliteGift"].whole());
  finishWith("toy_prize");
}

// --- Its gifts ---

std::vector<SpruceGift> OldNewYear::getGiftItemList() const {
  std::vector<SpruceGift> gifts;
  for (const Value& group : config.get("itemGiftList").items())
    for (const Value& entry : group.items()) gifts.push_back({entry[1], main::itemlist->get(entry[1])});
  return gifts;
}

std::vector<SpruceGift> OldNewYear::getGiftEliteItemList() const {
  std::vector<SpruceGift> gifts;
  // The size before adding is the entry's position from 0, so after two elite gifts the first two
  // entries are marked as opened.
  for (const Value& itemId : config.get("itemGiftEliteList").items())
    gifts.push_back({itemId, main::itemlist->get(itemId),
                     static_cast<int>(gifts.size()) < getSpruceValue("countOpenEliteGift")});
  return gifts;
}

Access OldNewYear::checkBuySignGift() const { return checkPrice(config.get("buySignGift")); }
Access OldNewYear::checkBuyBallsGift() const { return checkPrice(config.get("buyBallsGift")); }
void OldNewYear::buySignGift() const { buyGift(config.get("buySignGift")); }
void OldNewYear::buyBallsGift() const { buyGift(config.get("buyBallsGift")); }

void OldNewYear::buyGift(const Value& price) const {
  if (!checkPrice(price)) return;
  pay(price);
  // A bought gift passes through the same counter as an earned one: it is added here and taken off
  // again by openGift(), and gifts that were already waiting stay.
  count("countGift", 1);
  openGift();
}

void OldNewYear::openGift() const {
  if (getSpruceValue("countGift") < 1) return;
  // Drawn once and kept with the tree, then used for all its gifts.
  if (getSpruceValue("giftSeed") == 0) setSpruceValue("giftSeed", chance::rules.draw(1000));
  count("countGift", -1);
  const int opened = count("countOpenGift", 1);
  // The kept seed plus the gift's number fixes the draw: with seed 500 the third gift uses 503.
  // Loading an earlier save and opening the same gift again gives the same items.
  Random random(static_cast<uint64_t>(getSpruceValue("giftSeed") + opened));
  // One entry from each group, so a gift holds as many draws as there are groups. The groups share
  // one generator, so changing their order changes what comes out.
  for (const Value& group : config.get("itemGiftList").items()) {
    const Value& entry = group[static_cast<int>(random.draw(group.length()))];
    hand(entry[1], entry[2].number());
  }
  finishWith("gift");
}

void OldNewYear::openEliteGift() const {
  if (getSpruceValue("countEliteGift") < 1) return;
  count("countEliteGift", -1);
  // Elite gifts are not drawn but come in the order of the list: count() answers the new total,
  // which is the position, so the third one opened is the third entry.
  hand(config.get("itemGiftEliteList", count("countOpenEliteGift", 1)), 1);
  finishWith("gift");
}

}  // namespace vastel
