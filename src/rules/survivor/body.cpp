/*
 * Turns firings of the master timer into game time and lets that time act on the body and the
 * world. tick picks the speed of the clock, takes a step of travel if there is one and hands the
 * minutes to tickStats, which moves "seconds" on, runs the work in progress, the day and hour
 * events, diseases and weather, and then radiation and needs. changeStat applies sudden changes
 * and ends in tickStats too, with no time passing. tick10 follows the device's clock instead, for
 * sessions and days of play.
 */
#include <cmath>

#include "engine/time.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/allies/ally.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/craft/craft.h"
#include "rules/craft/craft_master.h"
#include "rules/events/random_event.h"
#include "rules/explore/loot/search_area.h"
#include "rules/explore/wild/fishing.h"
#include "rules/explore/wild/search_biome.h"
#include "rules/items/equipment.h"
#include "rules/land/weather.h"
#include "rules/level/perk.h"
#include "rules/places/location.h"
#include "rules/quests/advice.h"
#include "rules/season/old_events.h"
#include "rules/shop/offer.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/config/hard.h"
#include "services/storage/cache.h"

// What time does to the body, and to everything else that follows the game's clock.
namespace vastel {

namespace {

constexpr double kMinute = 60, kHour = 3600, kDay = 86400;
// So many firings of the master timer make a game minute while the clock isn't hurried.
constexpr double kFiringsPerMinute = 522;

struct Activity {
  Key name;
  Key cacheKey;
};
// What can hurry the clock, most urgent first.
constexpr Activity activities[] = {
    {"craft", "craftData"}, {"searchArea", "search"}, {"searchBiome", "searchBiome"}, {"fishing", "fishing"}};

bool isTravelling() { return main::cache->get("go") || main::cache->get("isLastStep"); }

// How much faster than usual the game's clock runs now.
double clockBoost() {
  const ConfigPart& rules = main::config->game;
  // The first running activity in the table decides, so crafting sets the pace even while a search
  // runs as well. Travel counts only when none of them is running.
  for (const auto& [name, cacheKey] : activities)
    if (main::cache->get(cacheKey, "isRun")) return rules.get("eventBoostTime", name).number(1);
  if (!isTravelling()) return rules.get("eventBoostTime", "default").number(1);
  // A boost set for the biome replaces the general one for moving; the two are not multiplied.
  const Value& ofBiome = rules.get("moveBiomeBoostTime")[main::cache->get("biome", "id")];
  return ofBiome.number(rules.get("eventBoostTime", "move").number(1));
}

// Where a stat ends up: what stands above its maximum rises no further, and nothing falls below 0.
double limited(double before, double by, double most, bool isStateLimit) {
  // With a maximum of 100, a stat at 120 that gains 10 stays at 120, and one that loses 10 goes to
  // 110. A stat at 90 that gains 20 stops at 100 under isStateLimit and reaches 110 without it.
  const double after = before + by;
  if (after > most && by > 0 && before > most) return before;
  if (after > most && isStateLimit && before <= most) return most;
  return std::max(after, 0.0);
}

double effect(Key key) { return main::calculate->getValueAll(key, 0).number(); }
double hard(Key key) { return main::hard->getValue(key).number(); }

}  // namespace

void Character::tick() {
  if (main::game->checkPause() || !get("inventory")) return;
  const double boost = clockBoost();
  main::cache->edit("dayLight", main::calculate->get("dayLight"));
  main::cache->edit("boostTime", boost);
  if (isTravelling()) {
    oneStep(boost);
    // Cleared only after the step: the flag is what lets this last step happen once "go" is no
    // longer set.
    main::cache->edit("isLastStep", {});
  }
  if (main::cache->get("isTaleDue")) {
    main::cache->edit("isTaleDue", {});
    main::randomEvent->enterToArea(main::cache->get("area"));
  }
  // A boost of 522 makes one firing a whole game minute; a boost of 5.22 makes it a hundredth,
  // which is 0.6 game seconds.
  tickStats(boost / kFiringsPerMinute);
}

void Character::tickStats(double minutes) {
  if (get("hp").number() <= 0 || get("isDead") || get("isAfterDeath")) return die();
  const double before = get("seconds").number(), after = before + minutes * kMinute;
  edit("seconds", after);
  tickWork(minutes * kMinute);
  // Comparing whole days finds a midnight that lies between the two times: from 86390 to 86410 the
  // day goes from 0 to 1 and the hour from 23 to 24. However many days a long stretch covers,
  // passDay runs once for it.
  if (std::floor(before / kDay) < std::floor(after / kDay)) passDay();
  if (std::floor(before / kHour) < std::floor(after / kHour)) passHour(before, after);
  main::disease->tick(minutes * kMinute);
  main::weather->tick(minutes * kMinute);
  main::weather->verifyAll();
  takeRadiation(minutes);
  spendNeeds(minutes);
  // Has to come after spendNeeds, which reads food and water below 0 as a debt to be paid in
  // health. Health that reaches 0 here leads to die() at the start of the next call.
  for (const Key stat : kStats) edit(stat, std::max(get(stat).number(), 0.0));
}

void Character::tickWork(double seconds) {
  main::craftMaster->tick(seconds);
  main::searchArea->tick(seconds);
  main::searchBiome->tick(seconds);
  main::fishing->tick(seconds);
  main::ally->tick(seconds);
}

void Character::passDay() {
  main::randomEvent->verifyAll();
  main::location->verifyRespawnAll();
}

void Character::passHour(double before, double after) {
  if (const Value& place = main::cache->get("area")) edit({"locationTime", place["id"]}, after);
  main::craft->runAll({.eventName = "onehourpassed"});
  main::halloween->tickHour();
  main::disease->oneHourAddiction();
  battle::tickHour();
  main::randomEvent->randomEventPerHour(static_cast<int>(before / kHour), static_cast<int>(after / kHour));
  main::advice->verifyAll();
  hourPassed.send(after);
}

void Character::takeRadiation(double minutes) {
  constexpr double kEatenShare = 3.75;  // where a body turns radiation into hunger and thirst
  const double around = main::cache->get("radiation").number();
  if (around <= 0) {
    edit("radiation", hard("radiationRegen") * minutes, "-");
    return;
  }
  // The rate is per hour and the time in minutes: 6 an hour over 10 minutes is a dose of 1. A fed
  // body with isRadToStats then pays 3.75 food and 3.75 water, and its radiation stays as it is.
  const double dose = main::calculate->get("radiationPerHour").number() * minutes / 60;
  const bool isFed = get("food").number() > 0 && get("water").number() > 0;
  if (isFed && main::calculate->getValueAll("isRadToStats")) {
    for (const Key need : {Key("food"), Key("water")}) edit(need, kEatenShare * dose, "-");
  } else {
    edit("radiation", dose, "+");
  }
}

// Spends what a waking body burns in that time; sleep.cpp foresees what a sleeping one does. What it no
// longer has it takes from its health.
void Character::spendNeeds(double minutes) {
  struct Need {
    Key stat, decay, decayMult, damage, damageMult, debt;
  };
  constexpr Need needs[] = {
      {"energy", "energyBaseDecay", "energyDecayMult", "energyDamage", {}, {}},
      {"food", "foodDecay", "foodDecayMult", "foodDamage", "foodDamageMult", "damageForMinusFood"},
      {"water", "waterDecay", "waterDecayMult", "waterDamage", "waterDamageMult", "damageForMinusWater"}};
  double damage = 0;
  for (const Need& need : needs) {
    const double spent = hard(need.decay) * minutes * (1 + effect(need.decayMult));
    // A need that is still above 0 pays in full, even if that takes it below 0; the missing part
    // is charged to health further down. One that is already used up costs health right here.
    if (get(need.stat).number() > 0)
      edit(need.stat, spent, "-");
    else
      damage += hard(need.damage) * spent * (need.damageMult.isNone() ? 1 : 1 + effect(need.damageMult));
  }
  if (get("food").number() > 0 && get("water").number() > 0)
    edit("hp", hard("hpBaseRegen") * minutes * (1 + effect("hpRegenMult")), "+");
  // Both factors count: food of 1 that pays 3 ends at -2, and with a debt factor of 0.5 that adds
  // 1 to the damage. Energy has no debt key and is passed over.
  for (const Need& need : needs)
    if (!need.debt.isNone() && get(need.stat).number() < 0)
      damage -= main::config->game.get(need.debt).number() * get(need.stat).number();
  edit("hp", damage, "-");
}

void Character::changeStat(const StatChange& change) {
  const std::pair<Key, Key> debts[] = {{"food", "damageForMinusFood"}, {"water", "damageForMinusWater"}};
  Value wanted = Value::table(), applied = Value::table();
  // Changes are gathered before they are applied, because health can be changed both directly and
  // by a debt. With food at 5, a change of -15 and a factor of 0.5, the 10 that are missing take 5
  // more from health, while limited() stops food at 0.
  for (const auto& [stat, value] : change.state) {
    const double by = value.number() * change.mult, left = get(stat).number() + by;
    wanted.edit({stat}, by, "+");
    for (const auto& [need, debt] : debts)
      if (stat == need && left < 0) wanted.edit({"hp"}, main::config->game.get(debt).number() * left, "+");
  }
  for (const auto& [stat, by] : wanted) {
    const double before = get(stat).number();
    const double after = limited(before, by.number(), main::calculate->getMax(stat), change.isStateLimit);
    applied.set(stat, after - before);
    edit(stat, after);
  }
  if (change.response.isTable()) Value(change.response).set("character", applied);
  if (change.notDeath) edit("hp", std::max(get("hp").number(), 1.0));
  // No time passes, but the check at the start of tickStats makes a deadly change lead to die() at
  // once instead of at the next tick.
  if (!change.notStateUpdate && !get("isAfterDeath")) tickStats(0);
}

void Character::setPeriodDay(Key unit, double target) {
  const bool isHour = unit == Key("hour");
  const double cycle = isHour ? 24 : 60, now = main::calculate->date()[unit].number();
  // From hour 22 to hour 6 it is (6 - 22 + 24) mod 24 = 8 hours forward, never back. When the
  // target is already there the clock stays put. Only "seconds" moves: the jump spends no needs
  // and runs no passHour or passDay.
  if (now != target)
    edit("seconds", std::fmod(target - now + cycle, cycle) * (isHour ? kHour : kMinute), "+");
}

void Character::updateEffectAll() {
  // Goes first, since getValueAll would otherwise answer the updates below from sums remembered
  // before them.
  main::calculate->clearAll();
  main::weather->update();
  main::disease->updateAll();
  main::perk->updateAll();
  main::equipment->updateAll();
}

void Character::tick10() {
  if (main::game->checkPause() || !get("inventory")) return;
  constexpr double kSessionGap = 3600;
  const auto now = static_cast<double>(engine::epochSeconds());
  // The gap is measured between two calls of this method, in real seconds. Without an earlier time
  // the fallback makes it 0, so a new record doesn't begin a second session.
  if (now - get("sessionTime").number(now) >= kSessionGap) newSession();
  edit("sessionTime", now);
  // Any other day of the year than the stored one counts as a new day of play, by the device's
  // local time.
  if (const int day = engine::localTime().tm_yday + 1; get("dayOld").whole() != day) {
    edit("dayOld", day);
    edit("dayInGame", 1, "+");
    main::server->saveSlot();
  }
  edit("timeInGame", 1, "+");
  main::equipment->checkAll();
  if (get("online")) main::multiplayer->tryConnect();
}

void Character::newSession() {
  edit("sessionCount", 1, "+");
  edit("isNewAdvice", true);
  edit("adviceId", {});
  main::offer->afterNewSession();
}

}  // namespace vastel
