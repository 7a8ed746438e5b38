/*
 * Turns experience into levels, and levels into points, recipes, mail and quests. addExp raises
 * the total and calls reach for each threshold passed; reach gives gifts only above levelMax, so a
 * level lost in levelLoss and regained gives nothing again. Hero values, currencies included, pass
 * through getHeroValue and editHeroValue, which keep them encoded and within bounds in the
 * character's record. newGame has to create that record before anything can be stored.
 */
#include "rules/level/level.h"

#include <algorithm>
#include <cmath>

#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "rules/account/trackers.h"
#include "rules/craft/recipe.h"
#include "rules/level/perk.h"
#include "rules/quests/bar_quest.h"
#include "rules/shop/mail.h"
#include "rules/shop/offer.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "services/config/hard.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

constexpr double kMostValue = 1e15;  // up to here whole numbers are exact
constexpr int kMostLevelsLost = 5;   // who has fallen that far below his best loses no more

const Value& heroRecord() { return main::character ? main::character->get("level") : Value::nothing; }

}  // namespace

// Recipes come first, since each level asks them for its list. A level's number is its position in
// the content, counted from 1.
void Level::initAll() {
  main::recipe.make().initAll();
  main::perk.make().initAll();
  int number = 0;
  for (Value record : content("level/level_list").items()) {
    record.set("id", ++number);
    for (const Key recipe : main::recipe->getLevelList(number)) record.sub("recipeList").push(recipe);
    init(record);
  }
}

// With an empty record levelMax reads as 0, so reach(1) also gives what level 1 has to give.
void Level::newGame() {
  main::character->edit("level", Value::table());
  reach(1);
}

double Level::getHeroValue(Key key) const {
  const Value& stored = heroRecord()[key];
  // Values are stored as coded text; anything else, a plain number included, reads as 0.
  return stored.isText() ? math2::limit(math2::codeToNum(stored), -kMostValue, kMostValue) : 0;
}

void Level::editHeroValue(Key key, double value) {
  // Without a record, or with a value that is not a number, nothing is changed.
  if (!heroRecord().isTable() || std::isnan(value)) return;
  Value(heroRecord()).set(key, math2::numToCode(math2::limit(math2::round(value), -kMostValue, kMostValue)));
}

double Level::getLevelExp(int level) const { return get(level, "exp").number(1); }

const Value& Level::getLevelColor(int level) const {
  // The last row that fits wins, so the rows have to ascend by level. With rows for 1, 10 and 20,
  // level 15 gets the colour of 10.
  const Value* found = &Value::nothing;
  for (const auto& [position, row] : main::config->game.get("levelColor"))
    if (row["level"].number() <= level) found = &row["color"];
  return *found;
}

double Level::getExp(const ExpSource& source) const {
  double exp = source.event["exp"].number();
  for (const auto& [position, unit] : source.unitObjList) exp += unit["exp"].number();
  if (source.notBonus) return std::max(math2::round(exp), 0.0);

  // Only the highest matching enemy bonus counts, and it is added to the boost, not multiplied by
  // it: 100 with the boost and bonuses of 0.2 and 0.5 gives 100 * (1 + 1 + 0.5) = 250.
  double ofEnemy = 0;
  if (source.enemyObj)
    for (const auto& [position, row] : main::perk->config.get("enemyExpMultList"))
      if (checkTag(source.enemyObj, row[1]))
        ofEnemy = std::max(ofEnemy, main::calculate->get(row[2]).number());
  return std::max(math2::round(exp * (1 + (boost.check() ? 1 : 0) + ofEnemy)), 0.0);
}

void Level::addExp(double expValue) {
  if (!heroRecord().isTable() || !(expValue > 0)) return;
  const int before = heroLevel();
  // Experience stops at the threshold of the last level.
  const double exp = std::min(getHeroValue("exp") + math2::round(expValue), getLevelExp(table.length()));
  editHeroValue("exp", exp);
  editHeroValue("expMax", std::max(getHeroValue("expMax"), exp));
  // One gain may pass several thresholds, and each level is reached in turn so that none of their
  // gifts is skipped.
  for (int next = std::max(before, 0) + 1; get(next) && exp >= getLevelExp(next); ++next) {
    reach(next);
    main::offer->afterLevelUp(next);
  }

  const bool isLevelup = heroLevel() > before;
  main::cache->edit("isLevelup", isLevelup);
  main::cache->edit("isLevelUpVote", isLevelup);
  if (isLevelup)
    main::animation->addMapNotification(
        Value::record({{"type", "levelup"}, {"info", Value::record({{"levelNum", heroLevel()}})}}));
}

void Level::reach(int level) {
  editHeroValue("level", level);
  // The level itself is set in any case; from here on everything is for a first arrival.
  if (level <= getHeroValue("levelMax")) return;
  editHeroValue("levelMax", level);
  addPointPerk(getPointPerk(level));
  addPointRecipe(getPointRecipe(level));
  main::recipe->learnFree(level);
  for (const EventTracker* tracker : trackers()) tracker->levelUp(level);
  if (level % 10 == 0) main::myTracker->levelUp10Stats();
  for (const Value& gift : get(level, "itemMailList").items())
    main::mail->addItemInfo({.item = gift, .category = "levelUp"});
  if (const Value& quest = get(level, "addBarQuest"))
    main::barQuest->addQuest({.id = quest[1], .baseId = quest[3], .stepId = quest[2].whole()});
}

double Level::getHeroLevelProgress() const {
  if (checkLevelMax()) return 1;
  const double from = getLevelExp(heroLevel()), span = getLevelExp(heroLevel() + 1) - from;
  // Rounded down to thousandths: 100 of a span of 300 gives 0.333. Experience below the level's
  // start gives 0.
  return span > 0 ? math2::limit(std::floor((getHeroValue("exp") - from) * 1000 / span) / 1000, 0, 1) : 0;
}

bool Level::checkLevelMax() const { return heroLevel() >= table.length(); }

void Level::levelLoss() {
  // What an earlier death cost is no longer news, nor to be won back a second time.
  main::cache->edit("isLevelDown", {});
  main::cache->edit("levelLossData", {});
  editHeroValue("expRecovery", 0);
  const int level = heroLevel();
  const double levelMax = getHeroValue("levelMax");
  if (level <= 1 || !get(level) || levelMax - level >= kMostLevelsLost) return;

  // The loss is measured by the span of the level below. If level 4 begins at 800 and level 5 at
  // 1000, a share of 0.1 costs 20; a survivor of level 5 with 1010 falls to 990 and so to level 4.
  // One death takes one level at most.
  const double span = getLevelExp(level) - getLevelExp(level - 1);
  const double loss = math2::roundUp(span * main::hard->getValue("deathExpLost").number());
  const double exp = std::max(getHeroValue("exp") - loss, 0.0);
  const bool isLevelLoss = exp < getLevelExp(level);
  editHeroValue("exp", exp);
  if (isLevelLoss) editHeroValue("level", level - 1);
  editHeroValue("expRecovery", math2::roundUp(loss * main::hard->getValue("deathExpRecovery").number()));
  main::cache->edit("isLevelDown", true);
  main::cache->edit(
      "levelLossData",
      Value::record(
          {{"exp", loss}, {"level", heroLevel()}, {"levelMax", levelMax}, {"isLevelLoss", isLevelLoss}}));
}

// The value may be negative, as when a perk is paid for; the balance stops at 0.
void Level::addPointPerk(double value) { setCurrency("pointPerk", getHeroValue("pointPerk") + value); }
void Level::addPointRecipe(double value) { setCurrency("pointRecipe", getHeroValue("pointRecipe") + value); }

void Level::setCurrency(Key id, double amount) { editHeroValue(id, std::max(amount, 0.0)); }

double Level::addCurrency(Key id, double amount) {
  setCurrency(id, getCurrency(id) + std::max(amount, 0.0));
  return getCurrency(id);
}

// Doesn't refuse when the money is short: 50 spent out of 30 leaves 0, so the caller has to check
// first. A negative amount counts as 0.
double Level::spendCurrency(Key id, double amount) {
  setCurrency(id, getCurrency(id) - std::max(amount, 0.0));
  return getCurrency(id);
}

Value Level::getEventCurrency(const Value& event, Key id, const Value& baseObj) const {
  const Value& entries = event[id];
  const int position = baseObj["currencyId"] ? indexOfList(entries, 1, baseObj["currencyId"]) : 0;
  // A currency that isn't found leads to the first entry.
  return entries[std::max(position, 1)];
}

static const StartAction steps[] = {
    {"15%", "level", [](StartPause) { main::level.make(); }},
    {"35%", "level.initAll", [](StartPause) { main::level->initAll(); }},
};

}  // namespace vastel
