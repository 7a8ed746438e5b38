/*
 * Adapts the record to the rebuilt bases and then clears away what ended seasons left behind.
 * resetForNewBases does the bulk of it through the helpers above it: jobs and services are reset,
 * items converted, unknown events and diseases dropped, and experience fitted to the new
 * thresholds. The later migrations are small and mostly remove or exchange items, quests and
 * marks. upTo796 ties them to their versions, and some rely on running in that order.
 */
#include <algorithm>

#include "rules/allies/ally.h"
#include "rules/bases/workshop.h"
#include "rules/events/random_event.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/migration/old_record.h"
#include "rules/quests/bar_quest.h"
#include "rules/shop/mail.h"
#include "rules/survivor/disease.h"

// The rebuilt bases, and the leftovers of the seasons since.
namespace vastel::migration {

namespace {

// Entries that are no tables are left out, so callers can set fields on each result without
// checking it.
std::vector<Value> statesOf(Key table) {
  std::vector<Value> states;
  for (const auto& [id, state] : record()[table])
    if (state.isTable()) states.push_back(state);
  return states;
}

// The old jobs are removed first, so that the search below does not take one of them for a job
// already held.
void resetJobs() {
  if (findWith("questList", "id", "death_recovery")) dropDeathRcovery();
  removeWith("questList", "questId", {"death_recovery", "daily_quest"});
  removeFrom(everywhere(), {"bloody_traces", "supply_crate", "passenger", "delivery_crate",
                            "take_stash_crate", "place_stash_crate", "comrade_stuff"});
  main::barQuest->removeFullAll(
      Value::list({"stash_handcar", "gigahive_ufa", "stash_polar_fox", "exp_recovery"}));
  // Searches down from the highest level reached and stops at the first level that has a job,
  // whether or not it had to be added. With jobs at levels 12 and 25 and levelMax 30, only the one
  // at 25 is considered.
  for (int level = std::max(static_cast<int>(main::level->getHeroValue("levelMax")), 1); level > 0; --level) {
    const Value& job = main::level->get(level, "addBarQuest");
    if (!job) continue;
    if (!main::barQuest->getFirstInfo(job[1]))
      main::barQuest->addQuest({.id = job[1], .baseId = job[3], .stepId = job[2].whole()});
    break;
  }
}

// A workshop above its new top level is lowered to it, say from 7 to 5, while one that is no
// longer known is left as it is. Traders and buyers lose their stored goods and spendCurrency.
void resetServices() {
  for (Value base : statesOf("baseNpcTable")) base.set("questList", Value::table());
  for (Value workshop : statesOf("workshopTable"))
    if (workshop["id"] && main::workshop->get(workshop["id"]))
      workshop.set("level", std::min(workshop["level"].whole(1), Workshop(workshop["id"]).getLevelMax()));
  for (Value trader : statesOf("traderTable"))
    if (trader["productTable"]) trader.set("productTable", Value::table());
  for (Value buyer : statesOf("buyerTable")) buyer.set("spendCurrency", {});
}

// An id that is not text counts as unknown, and this is tested first, before the id is used for a
// lookup. Events starting with base_bandits go even when they are known.
void dropUnknown() {
  const auto isKnown = [](const Value& id) { return id.isText() && main::randomEvent->get(id); };
  removeIf(record()["randomEventList"], [&](const Value& event) {
    return !isKnown(event["eventId"]) || event["eventId"].text().starts_with("base_bandits");
  });
  // The three fields describe one running event and are forgotten together.
  if (record()["randomEventObjId"] && !isKnown(record()["randomEventObjId"]))
    forget({"randomEventId", "randomEventObjId", "randomEventAreaId"});
  removeIf(record()["diseaseList"],
           [](const Value& held) { return !held["objId"] || !main::disease->get(held["objId"]); });
}

// The levels have other thresholds now: everybody keeps his level.
void fitExperience() {
  for (Value info : record()["allyList"].items()) {
    if (!info["id"] || !main::ally->get(info["id"])) continue;
    const int level = info["level"].whole(1);
    // With thresholds 100 and 250, experience of 300 becomes 249 and 50 becomes 100. The inner max
    // keeps the upper bound from falling below the lower one, for which std::clamp is undefined.
    const double least = main::ally->getLevelExp(info["id"], level),
                 next = main::ally->getLevelExp(info["id"], level + 1);
    info.set("exp", std::clamp(info["exp"].number(), least, std::max(least, next - 1)));
  }
  Level& levels = *main::level;
  const int level = static_cast<int>(levels.getHeroValue("level"));
  const double exp = std::max(levels.getHeroValue("exp"), levels.get(level, "exp").number());
  // The cap applies only if a next level exists; at the top level experience may exceed the
  // threshold freely.
  levels.editHeroValue("exp", levels.get(level + 1) ? std::min(exp, levels.getLevelExp(level + 1) - 1) : exp);
}

// Items are converted before the equipment levels are updated, because itemlist is asked by the
// names that stand in the backpack then.
void resetForNewBases() {
  resetJobs();
  resetServices();
  convertEverywhere();
  for (const Value& stack : record()["inventory"].items())
    if (stack[1].isText() && main::itemlist->get(stack[1]))
      main::itemlist->updateEquipLevel(main::itemlist->get(stack[1]));
  dropUnknown();
  fitExperience();
  forget({"firstOfferTime", "offerDisposable", "isOfferFlag", "inappTierId"});
  for (const Key emptied : {"lootedMiniloc", "areaUnlockTable", "offerList"})
    record().set(emptied, Value::table());
  record().set("isFirstShop", true).set("isShopForceUpdate", true);
}

// Builds its own conversion table, in which each old item turns into one of the new:
// hunter_armor_1 to hunter_armor_5 all become hunter_armor. The charged and the discharged
// chemistry station end up as the same chem_reactor.
void mergeGrades() {
  Value table = Value::table();
  const auto add = [&](const std::string& old, Key now) {
    table.set(old, Value::list({Value::list({now, 1})}));
  };
  for (int grade = 1; grade <= 5; ++grade) {
    add("hunter_armor_" + std::to_string(grade), "hunter_armor");
    add("hunter_armor_broken_" + std::to_string(grade), "hunter_armor_broken");
  }
  add("a_chemistry_station", "chem_reactor");
  add("a_chemistry_station_discharged", "chem_reactor");
  convertEverywhere(table);
}

// The old money is taken from everybody before the reward is sent, as the reward is paid in the
// same items. Only a finished quest pays: 10000 ration_card from level 90, 20000 iron_nut from 70
// to 89, and 20000 black_ruble below.
void payForEaster() {
  removeFrom(everywhere(), {"iron_nut", "black_ruble", "ration_card"});
  if (!findWith("questList", "id", "easter_quest_2")["isComplete"]) return;
  const double level = main::level->getHeroValue("level");
  main::mail->addItemInfo({.item = level >= 90
                                       ? Value::list({"ration_card", 10000})
                                       : Value::list({level >= 70 ? "iron_nut" : "black_ruble", 20000})});
}

// Removes the quest whose completion payForEaster reads, so it has to stay at a later version than
// that one.
void closeSeasons2022() {
  removeWith("questList", "questId", {"easter_quest_2", "new_year2022"});
  for (int number = 1; number <= 55; ++number)
    Value(record()["areaUnlockTable"]).set("ny_enemy_base_" + std::to_string(number), {});
}

// Jobs are removed only if barQuest still knows them. The items go only from players whose storyId
// names the matching story.
void closeHalloween2023() {
  for (int number = 1; number <= 5; ++number)
    if (const std::string job = "halloween_minion_2023_" + std::to_string(number); main::barQuest->get(job))
      main::barQuest->removeObjAll(job);
  if (isOneOf(record()["storyId"], {"institute"})) removeFrom(everywhere(), {"hazmat", "smoke_bomb"});
  if (isOneOf(record()["storyId"], {"sasha"})) removeFrom(everywhere(), {"cigarette_fire", "cigarette"});
  refillStorySites(Value::record({{"m_15*18-moscow", 38}, {"m_2*2-city654317", 43}}));
}

}  // namespace

// A record at 723 passes through both plain conversions, and one at 724 only through the second.
VersionSwitch::Table upTo796() {
  const VersionSwitch::Migration convert = [] { convertEverywhere(); };
  return {{721, resetForNewBases},
          {724, convert},
          {725, convert},
          {729, mergeGrades},
          {735, [] { refundPerk("artilleryman"); }},
          {751, payForEaster},
          {789, closeSeasons2022},
          {796, closeHalloween2023}};
}

}  // namespace vastel::migration
