/*
 * Works out what a job pays or costs, hands it over and lists it for screens. getRewardInfo and
 * getFailInfo choose an entry, and getDecodeReward turns its fixed amounts and weights into a
 * plain result, using the job's length, the level and the base. takeReward works from that result
 * alone, so it can pay after the progress record is gone. The screens draw on the same results,
 * with entries for reputation and experience added.
 */
#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/bases/base_npc.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/quests/bar_quest.h"
#include "rules/season/season_event.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

// What a job pays, and how that is shown.
namespace vastel {

namespace {

constexpr double kPenaltyALevel = 0.25;
constexpr Key kPending = "questRewardList";

// Upwards to a round number; small amounts only to a whole one.
double roundingRewardValue(double value) {
  // The prefix is needed: without math2 this function would call itself.
  return value < 20 ? math2::roundUp(value) : math2::roundingRewardValue(value);
}

// With 1 as the least value, a level can serve as a position in lists that start at 1.
double heroValue(Key key) { return std::max(main::level->getHeroValue(key), 1.0); }
Base baseOf(const Value& record) { return main::baseNpc->getBase(record["baseId"]); }

// A base has little to teach a survivor who has outgrown it.
double withPenalty(double exp, const Base& base) {
  // Counts the levels above the base's upper limit. At level 14 with a limit of 10, 300 experience
  // is divided by 1 + 4 * 0.25 = 2 and leaves 150. Without a base nothing is taken off.
  const double above = heroValue("level") - base["questLevelLimit"][2].number(1);
  return base && above > 0 ? math2::round(exp / (1 + above * kPenaltyALevel)) : exp;
}

// A worth; or {worth, level} entries, of which the last that he has reached counts, else the first.
double addedWorth(const Value& add) {
  // Searched from the end, so entries must stand in rising order of level. With {50, 1}, {80, 10},
  // {120, 20} a survivor of level 12 gets 80. A plain number has no entries and falls through to
  // the last line.
  for (int at = add.length(); at > 0; --at)
    if (add[at][1] && add[at][2] && (at == 1 || add[at][2].number() <= heroValue("levelMax")))
      return add[at][1].number();
  return add.number();
}

// The entries for the experience of those seasons in which the survivor takes part.
template <class Fallback>
Value seasonEntries(const Value& result, const Fallback& fallbackId) {
  // Seasons that are unknown or that he has no record of are passed over. The caller supplies the
  // id for a season without an item of its own, as the two screens name it differently.
  Value entries = Value::table();
  const auto& seasons = *main::seasonEvent;
  for (const Value& gain : result["addSeasonExp"].items())
    if (const Value season = seasons.get(gain[1]); season && seasons.getSeasonInfo(gain[1]))
      entries.push(
          Value::list({season["expItemId"] ? season["expItemId"] : Value(fallbackId(gain[1])), gain[2]}));
  return entries;
}

void addExpEntry(Value list, const Value& result) {
  // At the highest level experience isn't listed.
  if (!main::level->checkLevelMax()) list.push(Value::list({"exp", result["exp"].number()}));
}

void addRepEntry(Value list, const Value& result) {
  if (const Value item = baseOf(result)["repItemId"]; item && result["rep"].number() > 0)
    list.push(Value::list({item, result["rep"]}));
}

}  // namespace

double BarQuest::getGeneratedWorth(const Value& entry, const Value& info, double minutes, int level) const {
  // The exponent is at least 1: with a start level of 5, levels up to 6 get one step of growth and
  // level 8 gets three. Without worthLevelGrow the factor is 1.
  const double growth = std::pow(config["worthLevelGrow"].number(1),
                                 std::max(level - config["worthGrowStartLevel"].number(), 1.0));
  const Base other = main::baseNpc->getBase(info["rewardBaseId"] ? info["rewardBaseId"] : info["nearBaseId"]);
  // Whole division puts ten levels in a group: 1 to 10 read the first entry, 11 to 20 the second.
  const double kmWorth = config["currencyWorthKm"][(level + 9) / 10].number(1);
  // Growth and baseWorthMult act on the part for time alone; the fixed sum and the part for
  // distance are added as they are.
  return config["baseWorthMult"].number(1) * minutes * entry["currencyWorthGen"].number() * growth +
         addedWorth(entry["currencyWorthAdd"]) +
         baseOf(info).getDistanceBetweenBase(other) * kmWorth * entry["currencyWorthKmMult"].number();
}

Value BarQuest::getDecodeReward(const Value& quest, const Value& info, const Value& entry) const {
  const Base base = baseOf(info);
  // A job without minuteGen is paid as one minute's work.
  const double minutes = quest["minuteGen"].number(1);
  // The level stored when the job was made counts, so the pay doesn't shift while he holds it.
  // Without a record his present level stands in.
  const int level = info["rewardLevel"].whole(static_cast<int>(heroValue("level")));
  const auto generated = [&](Key weight, double unit) {
    // A missing weight gives nothing. A unit of 3 over 10 minutes with a weight of 0.5 gives 15.
    return entry[weight] ? roundingRewardValue(unit * minutes * entry[weight].number()) : 0;
  };

  double exp = entry["exp"] ? main::level->getExp({.event = entry}) : 0;
  exp += generated("expGen", config["expMultList"][level].number(1) * config["baseExpMult"].number(1));
  if (entry["isAddExpRecovery"]) exp += main::level->getHeroValue("expRecovery");
  const double rep =
      entry["reputation"].number() + generated("reputationGen", config["baseReputationMult"].number(1));

  // A fixed sum, which gives way to a generated one when the entry has currencyWorthGen. The worth
  // is then changed into the base's currency: 30 at a currency worth of 3 pays 10.
  Value money = main::level->getEventCurrency(entry, "addCurrency", base.record);
  if (entry["currencyWorthGen"]) {
    const double worth = getGeneratedWorth(entry, info, minutes, level);
    money = Value::list({base.getCurrencyId(), roundingRewardValue(worth / base.getCurrencyWorth())});
  }
  // Copies, so that nothing done to a result can reach the job's own tables.
  const Value things = combine2(Value::table(), {entry["give"].copy(), entry["addEventCurrency"].copy()});
  // `give` repeats the money and the things for display. takeReward pays from addCurrency and
  // itemList, so paying `give` too would double them. The penalty falls on the whole sum of
  // experience.
  return Value::record({{"id", info["id"]},
                        {"questId", info["questId"]},
                        {"baseId", info["baseId"]},
                        {"exp", withPenalty(exp, base)},
                        {"rep", rep},
                        {"addNpcRep", entry["addNpcRep"].copy()},
                        {"itemList", things},
                        {"need", quests::getStepNeed(quest, entry, info)},
                        {"addCurrency", money},
                        {"needCurrency", main::level->getEventCurrency(entry, "needCurrency", base.record)},
                        {"addSeasonExp", entry["addSeasonExp"].copy()},
                        {"give", combine2(money ? Value::list({money}) : Value::table(), {things})}});
}

Value BarQuest::getRewardInfo(const Value& quest, const Value& info, int rewardId) const {
  return getDecodeReward(quest, info, quests::getRewardEntry(quest, info, rewardId));
}

Value BarQuest::getFailInfo(const Value& quest, const Value& info, int failId) const {
  // The mark is set on the result alone; complete passes it on to the notice.
  return getDecodeReward(quest, info, quests::getFailEntry(quest, info, failId)).set("isFailed", true);
}

void BarQuest::takeReward(const Value& result) const {
  if (!result) return;
  Level& level = *main::level;
  if (result["exp"]) level.addExp(result["exp"].number());
  // Standing with people and reputation need a base to belong to; without one they are skipped and
  // the rest is still paid.
  if (const Base base = baseOf(result)) {
    for (const Value& gain : result["addNpcRep"].items()) base.addNpcRep(gain[1], gain[2].number());
    base.addReputation(result["rep"].number());
  }
  if (const Value& fine = result["needCurrency"]) level.spendCurrency(fine[1], fine[2].number());
  if (const Value& pay = result["addCurrency"]) level.addCurrency(pay[1], pay[2].number());
  for (const Value& gain : result["addSeasonExp"].items())
    main::seasonEvent->addSeasonExp(gain[1], gain[2].number());
  for (const Value& thing : result["itemList"].items()) main::inventory->addItemInfo(thing);
  // Saved once, after all parts are handed over, so a save made here holds the whole pay.
  main::game->save();
}

bool BarQuest::checkTakeReward() const { return main::character->get(kPending).length() > 0; }

void BarQuest::takePendingRewards() const {
  const Value pending = main::character->get(kPending);
  // Each leaves the list before it is paid, so that no save holds both.
  while (pending.length() > 0) takeReward(pending.tableOrNull()->removeAt(1));
  // A character without such a list isn't written to.
  if (pending) main::character->edit(kPending, {});
}

RewardDescription BarQuest::getRewardInfoDesc(const Value& result) const {
  if (!result) return {};
  const Value all = Value::table();
  addRepEntry(all, result);
  addExpEntry(all, result);
  // This screen gives each season an id of its own, while getDescription shows them all as plain
  // "exp".
  const auto expItem = [](const Value& season) { return "exp_" + season.str(); };
  return {std::string(table[result["questId"]]["name"].text()),
          combine2(all, {seasonEntries(result, expItem), result["give"].copy()})};
}

QuestDescription BarQuest::getDescription(const Value& quest, const StepQuery& query) const {
  const StepQuery at = quests::resolve(quest, query);
  const Value& next = at.stepObjNext;
  QuestDescription description = describeStep(quest, at);
  // getStepNeed is given an entry whose field is called need, so needVisible is wrapped under that
  // name as well.
  for (const Key field : {Key("need"), Key("needVisible")})
    describeNeeds(description, quests::getStepNeed(quest, Value::record({{"need", next[field]}}), at.info));
  // Shows the lower bound, or the upper one if there is no lower: {5, 10} shows 5, next to the
  // survivor's present level.
  if (const Value& range = next["needLevel"])
    description.needAll.push(
        Value::list({"lvl", range[1] ? range[1] : range[2]}).set("countAll", heroValue("level")));

  // A reward asked for by id comes before the one to which the next step leads.
  const Value reward =
      getRewardInfo(quest, at.info, at.rewardId ? at.rewardId : quests::getRewardId(quest, next));
  describeExp(description, reward["exp"].number());
  // Copied because the entries below are added to it, and the result should keep its own list.
  description.giveAll = reward["give"].copy();
  addExpEntry(description.giveAll, reward);
  addRepEntry(description.giveAll, reward);
  if (reward["rep"].number() > 0) {
    description.rep = reward["rep"].number();
    description.repText = caption(tr("reputation"), "+ " + reward["rep"].str());
  }
  // Seasons that would bring nothing are left out.
  for (const Value& entry : seasonEntries(reward, [](const Value&) { return "exp"; }).items())
    if (entry[2].number() > 0) description.giveAll.push(entry);
  return description;
}

}  // namespace vastel
