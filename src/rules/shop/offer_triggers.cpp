/*
 * Decides when the player gets an offer. Most events look up a rule in their own part of
 * `sourceTable`, and addFirstOf adds the first available offer of that rule; a level gained, time
 * played and a store purchase can also lead to runGenerateObj. The callers here ask
 * checkGenerateLimit first, because runGenerateObj does not look at the limit itself.
 */
#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "rules/account/profile.h"
#include "rules/account/trackers.h"
#include "rules/battle/meeting/enemy.h"
#include "rules/season/season_event.h"
#include "rules/shop/offer.h"
#include "rules/survivor/character.h"

// What starts an offer: the rules of `sourceTable`, each with its `offerList`, and the generator.
namespace vastel {

namespace {

constexpr double kSecondsOfDay = 86400;

Value& survivorRecord() { return main::character->table; }

template <class Test>
Value firstRule(const Value& rules, Test applies) {
  for (const Value& rule : rules.items())
    if (applies(rule)) return rule;
  return {};
}

// Those that the survivor's level and the season allow, the last first.
std::vector<Value> reachedRules(const Value& rules) {
  // The reversal puts the furthest rule first only if the config lists them from low level to
  // high. With rules for levels 1, 5 and 10 and a highest level of 7, the result is 5, 1. A rule
  // without a numeric level is dropped.
  std::vector<Value> reached = rules.items();
  std::erase_if(reached, [](const Value& rule) {
    return !rule["level"].isNumber() || !checkOfferLevel(rule["level"]) ||
           (rule["needSeason"] && !main::seasonEvent->getSeasonInfo(rule.get("needSeason", 1)));
  });
  std::reverse(reached.begin(), reached.end());
  return reached;
}

}  // namespace

bool Offers::addFirstOf(const Value& rule) {
  const Value offer = firstAvailable(rule["offerList"]);
  if (offer) add(offer);
  return static_cast<bool>(offer);
}

// Strictly below: with a limit of 2, two held offers of the category block a third.
bool Offers::checkGenerateLimit() const {
  return static_cast<int>(getHaveInfoList({.category = "generate"}).size()) <
         config["offerGenerateLimit"].whole();
}

void Offers::afterLevelUp(int level) {
  if (indexOf2(config["generateLevelUp"], level) && checkGenerateLimit()) runGenerateObj("level_up");
  addFirstOf(firstRule(config.get("sourceTable", "levelUp"), [&](const Value& rule) {
    // A plain number must be hit exactly, so such a rule applies at that one level; a table is
    // taken as a range.
    return math2::operateComparison(level, rule["level"], rule["level"].isTable() ? "range" : "==");
  }));
}

void Offers::afterTick() {
  const Value last = survivorRecord()["timeGameOfferComplete"];
  const double played = survivorRecord()["timeInGame"].number();
  // Measured in time played. With a `generateTime` of 3600 and the last mark at 1000, nothing
  // happens at 4600, only beyond it. While the limit is reached the mark stays, so an offer can
  // come as soon as there is room.
  if (!last || played - last.number() <= config["generateTime"].number() || !checkGenerateLimit()) return;
  // Moved before the attempt, so that one which finds no offer also waits the full time instead of
  // being repeated on the next tick.
  survivorRecord().set("timeGameOfferComplete", played);
  runGenerateObj("time");
}

void Offers::afterInapp() {
  if (config["isGenerateAfterInapp"] && checkGenerateLimit()) runGenerateObj("inapp");
}

void Offers::afterBattle(const battle::EnemyGroup& group) {
  if (!group) return;
  const int losses = group.getCountLoseInRow();
  addFirstOf(firstRule(config.get("sourceTable", "battle"), [&](const Value& rule) {
    const std::vector<Value> tags = rule["enemyList"].items();
    const int needLose = rule["needLose"].whole();
    // A `needLose` of 3 holds from the third loss in a row onwards; without it the rule wants no
    // losses in a row at all. One matching tag is enough.
    return (needLose > 0 ? losses >= needLose : losses == 0) &&
           std::any_of(tags.begin(), tags.end(),
                       [&](const Value& tag) { return checkTag(group.record, tag); });
  }));
}

void Offers::afterDeathInBattle() {
  const std::vector<Value> rules = reachedRules(config.get("sourceTable", "deathInBattle"));
  // Only the furthest rule is tried, with no fallback to lower ones when its offers are
  // unavailable; afterNewSession does go on to the next.
  if (!rules.empty()) addFirstOf(rules.front());
}

void Offers::afterNewSession() {
  // Whole days only: 200000 seconds away make 2 days, so a rule that needs 3 is passed over.
  const double days = std::floor(main::profile->get("sessionTimeAway").number() / kSecondsOfDay);
  for (const Value& rule : reachedRules(config.get("sourceTable", "newSession")))
    if (rule["needDayAway"] && rule["needDayAway"].number() <= days && addFirstOf(rule)) return;
}

void Offers::afterQuestStep(const Value& questInfo) {
  addFirstOf(firstRule(config.get("sourceTable", "quest"), [&](const Value& rule) {
    return rule["id"] == questInfo["questId"] && rule["stepId"] == questInfo["stepId"];
  }));
}

void Offers::afterRandomEvent(const Value& instance) {
  addFirstOf(firstRule(config.get("sourceTable", "randomEvent"), [&](const Value& rule) {
    return rule["id"] == instance["eventId"] && rule["episodeId"] == instance["episodeId"];
  }));
}

// The first time, one of the offers for beginners. Then a bundle of the player's tier, or else that tier's
// standing offer, or else the same of the next tier.
void Offers::runGenerateObj(std::string_view trigger) {
  if (!checkOfferLevel(config["generateLevelMin"])) return;
  Value offer;
  if (!survivorRecord()["isOfferStart"]) offer = firstAvailable(config["genetateOfferStart"]);
  // Set even when no beginner offer was available, so they are tried once. The level check comes
  // earlier, so a survivor below the minimum keeps this chance.
  survivorRecord().set("isOfferStart", true);
  // There is no early exit, but once an offer is found the remaining candidates change nothing.
  for (const Value& candidate : tier.getNextObjList(tier.getCurrent())) {
    if (!offer) offer = item.newGenerateObj(candidate);
    if (!offer)
      offer = firstAvailable(firstRule(config["generateTierList"], [&](const Value& rule) {
        return rule["tierId"] == candidate["id"];
      })["offerList"]);
  }
  if (!offer) return;
  const Value info = newInfoObj(offer, tier.table[offer["tierId"]], "generate").set("trigger", trigger);
  run(info, true);
  main::myTracker->offerStart("gen_" + info["tierId"].str());
}

}  // namespace vastel
