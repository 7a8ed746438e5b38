/*
 * Hands out the daily gift and the daily purse as mail, once per period of the server's clock.
 * verifyDailyAll compares two stored start times, one in the character and one in the profile, and
 * sends what is due. The gift is chosen from the configured list by the hero's level, and
 * addDailyRewardObj turns it into letters.
 */
#include "rules/shop/free_reward.h"

#include <cmath>

#include "base/content.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/level/level.h"
#include "rules/shop/mail.h"
#include "rules/survivor/character.h"

namespace vastel {

static const StartAction freeRewardMade("27%", "freeReward", [](StartPause) { main::freeReward.make(); });
static const StartAction freeRewardFilled("41%", "freeReward.initAll",
                                          [](StartPause) { main::freeReward->initAll(); });

void FreeRewards::initAll() {
  config.table = content("shop/free_reward_config");
  initList(content("shop/free_reward_list"));
}

// An unknown id fails, and a reward without a level range suits everyone.
bool FreeRewards::checkObjList(const Value& filter) const {
  const Value& reward = filter["obj"] ? filter["obj"] : table[filter["id"]];
  if (!reward) return false;
  return !reward["level"] ||
         math2::operateComparison(main::level->getHeroValue("levelMax"), reward["level"], "range");
}

std::vector<Value> FreeRewards::getRewardObjList(const Value& rewardList) const {
  std::vector<Value> rewards;
  for (const Value& rewardId : rewardList.items())
    if (checkObjList(Value::record({{"id", rewardId}}))) rewards.push_back(table[rewardId]);
  return rewards;
}

Value FreeRewards::getEventInfo(const Value& reward) const {
  return Value::record({{"give", reward["give"].copy()}});
}

// Does nothing until the server time is known.
void FreeRewards::verifyDailyAll() {
  constexpr double kDay = 86400;
  const std::optional<double> now = main::server->getTime();
  if (!now) return;
  const double period = config.get("timeDailyUpdate").number(kDay);
  // Rounds now down to the start of its period within the day. With a period of 21600 and now at
  // 894000, the time of day is 30000 and the remainder 8400, so the period began at 885600.
  // Storing this start instead of now keeps later gifts on the period's boundaries, however late
  // the player came.
  const double begun = *now - std::fmod(std::fmod(*now, kDay), period);
  if (!isLasting(main::character->get("dailyRewardTime"), period, *now)) {
    // Marked before a reward is sought, so a period in which none fits is used up too.
    main::character->edit("dailyRewardTime", begun);
    const std::vector<Value> rewards = getRewardObjList(config.get("dailyList"));
    // When several fit, the last one in dailyList wins.
    if (!rewards.empty()) addDailyRewardObj(rewards.back());
  }
  // The purse belongs to all games, so only the first of a day finds something for it.
  if (!isLasting(main::profile->get("dailyPurseTime"), period, *now)) {
    main::profile->edit("dailyPurseTime", begun);
    main::mail->removeItemAll({.category = "purse"});
    main::mail->addItemInfo({.item = config.get("purse"), .category = "purse"});
    main::profile->save();
  }
}

void FreeRewards::addDailyRewardObj(const Value& reward) {
  // Cleared once before the loop, because the gifts share this category and clearing inside it
  // would remove the ones just added.
  main::mail->removeItemAll({.category = "daily"});
  for (const Value& gift : getEventInfo(reward)["give"].items()) {
    // A quantity given as a pair is drawn between its two numbers, so {5, 10} asks for a draw from
    // 5 to 10; a plain number is used as it is.
    const Value quantity =
        gift[2].isTable() ? chance::rules.draw(gift[2][1].whole(), gift[2][2].whole()) : gift[2];
    main::mail->addItemInfo(
        {.item = Value::list({gift[1], quantity}), .category = "daily", .rewardId = reward["id"]});
  }
}

}  // namespace vastel
