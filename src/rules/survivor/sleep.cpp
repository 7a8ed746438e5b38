/*
 * Predicts what a sleep does to the survivor and then lets it happen. Forecast does its work in
 * the constructor: it starts from what illness does in the whole time, spends time_ on recovery
 * and lets hunger act on the rest, without touching the survivor. getStateForTime trims that
 * result to the limits of each stat, and getTimeEnergyMax repeats the forecast for growing times.
 * sleep pauses the game, moves the world on, applies the changes and advances the clock;
 * afterSleep resumes the game.
 */
#include <array>
#include <cmath>

#include "base/presentation.h"
#include "rules/allies/ally.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/items/inventory.h"
#include "rules/land/weather.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/config/hard.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

constexpr double kMinute = 60, kHour = 3600, kDay = 86400;

double hard(Key key) { return main::hard->getValue(key).number(); }
double effect(Key key) { return main::calculate->getValueAll(key, 0).number(); }

// Works out what a sleep does. It restores health and energy and takes food and water for it; in the time
// that is left after that the sleeper gets hungry and thirsty, and starves when nothing is left.
class Forecast {
 public:
  Forecast(const Value& record, double time);
  Value changes() const;

 private:
  // The order has to match kStats, because these values also serve as indices into it.
  enum Stat { hp, food, water, energy, radiation, kCount };
  using Amounts = std::array<double, kCount>;
  struct Recovery {
    Stat stat;
    double rate;     // a second
    double seconds;  // until it is full
    Amounts price;   // a second
  };
  static Amounts amounts(const Value& record);
  Recovery recovery(Stat stat, Key regeneration, Key price) const;
  double left(int stat) const { return std::max(now_[stat] + change_[stat], 0.0); }
  void recover(std::initializer_list<Recovery*> what);
  void feedOnHealth(double rate);
  void starve();
  double useUp(Stat stat, double rate);

  Amounts now_, change_;
  double time_;
};

Forecast::Amounts Forecast::amounts(const Value& record) {
  Amounts result;
  for (int i = 0; i < kCount; ++i) result[i] = record[kStats[i]].number();
  return result;
}

Forecast::Forecast(const Value& record, double time)
    : now_(amounts(record)),
      change_(amounts(main::disease->getStateForTime({.time = time, .isSleep = true}))),
      time_(time) {
  // Either branch overwrites what illness did to radiation. The dose is per hour and
  // radiationRegen per minute, hence the different divisors.
  const double dose = main::calculate->get("radiationPerHour").number();
  if (dose > 0)
    change_[radiation] = dose * time / kHour;
  else if (hard("radiationRegen") > 0)
    change_[radiation] = -hard("radiationRegen") * time / kMinute;
  Recovery health = recovery(hp, "hpSleepRegen", "hpRegenPrice");
  Recovery rest = recovery(energy, "energyBaseRegen", "energyRegenPrice");
  // Both run together first, since they may draw on the same stock. The lone runs use the time
  // that is left when one is full, or when just the other needs something that has run out.
  recover({&health, &rest});
  recover({&health});
  recover({&rest});
  // Each lone run is capped by its own seconds and not by the other's, so together they can take
  // more than the time left. The next steps must not work with negative time.
  time_ = std::max(time_, 0.0);
  feedOnHealth(rest.rate);
  starve();
}

Forecast::Recovery Forecast::recovery(Stat stat, Key regeneration, Key price) const {
  const double bonus = main::calculate->get("sleepBonus").number();
  // Half of the bonus goes into speed, and the price of a point falls by the whole of it. With a
  // bonus of 0.5 the rate is 1.25 times the base, and a point costs 1/1.5, about two thirds, of
  // its configured price.
  const double rate = hard(regeneration) / kMinute * (1 + bonus / 2);
  Recovery result{stat, rate, 0, amounts(main::hard->getValue(price))};
  result.seconds = std::min((main::calculate->getMax(kStats[stat]) - now_[stat]) / rate, time_);
  for (double& amount : result.price) amount *= rate / (1 + bonus);
  return result;
}

// Restores things at once for as long as all of them lack something and can be paid for.
void Forecast::recover(std::initializer_list<Recovery*> what) {
  double seconds = (*what.begin())->seconds;
  Amounts price{};
  for (const Recovery* one : what) {
    seconds = std::min(seconds, one->seconds);
    for (int i = 0; i < kCount; ++i) price[i] += one->price[i];
  }
  for (int i = 0; i < kCount; ++i)
    if (price[i] > 0) seconds = std::min(seconds, left(i) / price[i]);
  // Also the way out when a stat is full or above its maximum, as its seconds are then zero or
  // negative.
  if (seconds <= 0) return;
  for (int i = 0; i < kCount; ++i) change_[i] -= price[i] * seconds;
  for (Recovery* one : what) {
    change_[one->stat] += one->rate * seconds;
    one->seconds -= seconds;
  }
  time_ -= seconds;
}

// A hungry sleeper still rests, at the cost of health, but never of the last of it.
void Forecast::feedOnHealth(double rate) {
  constexpr double kKept = 5;
  const double missing = main::calculate->getMax("energy") - left(energy);
  if (missing <= 0) return;
  const double price = main::hard->getValue("energyRegenPriceHp").number(1);
  // Limited by the health above kKept, by what is missing and by the time. With 20 health, a price
  // of 2, 30 missing and time for 10, the gain is 7.5; it costs 15 health and leaves 5.
  const double gain =
      std::min(std::max(now_[hp] + change_[hp] - kKept, 0.0) / price, std::min(missing, rate * time_));
  change_[hp] -= gain * price;
  change_[energy] += gain;
}

void Forecast::starve() {
  const double foodRate = hard("foodDecay") * (1 + effect("foodDecayMult")) / kMinute;
  const double waterRate = hard("waterDecay") * (1 + effect("waterDecayMult")) / kMinute;
  // Damage starts when the second of the two runs out. With food for 3600 seconds, water for 7200
  // and 10800 left to sleep, it counts for 3600.
  const double fed = std::max(useUp(food, foodRate), useUp(water, waterRate));
  // Spending a stock down to nothing can leave a rounding remainder instead of an exact zero.
  constexpr double kNone = 1e-9;
  if (left(food) < kNone && left(water) < kNone && fed < time_)
    change_[hp] -= (hard("foodDamage") * foodRate + hard("waterDamage") * waterRate) * (time_ - fed);
}

// Spends a resource over the time that is left, and answers how long it lasts.
double Forecast::useUp(Stat stat, double rate) {
  const double seconds = std::min(time_, left(stat) / rate);
  change_[stat] -= rate * seconds;
  return seconds;
}

Value Forecast::changes() const {
  Value result = Value::table();
  for (int i = 0; i < kCount; ++i) result.set(kStats[i], change_[i]);
  return result;
}

}  // namespace

Value Character::getStateForTime(double time) const {
  Value changes = Forecast(table, time).changes();
  // A stat above its maximum may fall but not rise, one below it stops at the maximum, and none
  // goes under zero. At 90 of 100 a change of 25 becomes 10; at 120 of 100 a change of 5 becomes
  // 0.
  for (const Key stat : kStats) {
    const double now = get(stat).number(), then = now + changes[stat].number();
    const double most = main::calculate->getMax(stat);
    if (most < now && now < then)
      changes.set(stat, 0);
    else if (now < most && most < then)
      changes.set(stat, most - now);
    else if (then < 0)
      changes.set(stat, -now);
  }
  return changes;
}

double Character::getTimeEnergyMax() const {
  constexpr double kStep = 300;
  // Each try forecasts from the start, so the answer is rounded up to five minutes: energy that is
  // full after 3700 seconds gives 3900. Running out of food or water ends the search too.
  for (double time = kStep; time < kDay; time += kStep) {
    const Value changes = Forecast(table, time).changes();
    const auto then = [&](Key stat) { return get(stat).number() + changes[stat].number(); };
    if (then("energy") >= main::calculate->getMax("energy") || then("food") <= 0 || then("water") <= 0)
      return time;
  }
  return kDay;
}

void Character::sleep(const SleepOptions& options) {
  constexpr double kFall = 8 * kHour;
  const double time = options.isFall && options.time <= 0 ? kFall : options.time;
  main::interface->closeAll();
  stopAllWork();
  main::game->timePause();
  // Worked out before letWorldPass, which moves on the illnesses that the forecast reads.
  Value changes = getStateForTime(time);
  letWorldPass(time, options.isMaxStateAlly);
  if (options.isMaxState) {
    for (const Key stat : kNeeds) changes.set(stat, main::calculate->getMax(stat));
    changes.set("radiation", -main::calculate->getMax("radiation"));
  }
  changeStat({.state = changes, .notDeath = true, .notStateUpdate = true});
  edit("seconds", time, "+");
  // This way out skips afterSleep, so the pause set above is not ended here.
  if (options.isNpc) return;
  if (!main::animation->run(Value::record({{"id", "sleep"}, {"isFall", options.isFall}}))) afterSleep();
}

// Everything but the sleeper goes through the night at once.
void Character::letWorldPass(double time, bool isMaxStateAlly) {
  // Hourly events and illnesses get whole hours, 7 for a sleep of 7.9, while allies and weather
  // get the exact time.
  const double hours = std::floor(time / kHour);
  if (hours > 0) {
    main::craft->runAll(
        {.eventName = "onehourpassed", .mult = hours, .notCharacter = true, .notCheck = true});
    battle::tickHour(static_cast<int>(hours));
    main::disease->skipAll({.day = hours / 24});
  }
  main::craft->runAll({.eventName = "oneSleep", .notCheck = true});
  main::ally->skipAll(time, isMaxStateAlly);
  main::weather->skipAll(time);
  main::randomEvent->verifyAll();
  updateEffectAll();
}

void Character::afterSleep() {
  // Comes first, because checkPause below decides whether an event may follow.
  main::game->timeResume();
  main::inventory->afterAction();  // what spoilt in the night weighs no more
  if (!main::game->checkPause()) main::randomEvent->randomEventAfterSleep(main::cache->get("area"));
}

}  // namespace vastel
