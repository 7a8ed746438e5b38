/*
 * Turns the game clock into a calendar date, a part of the day and a strength of daylight. The
 * clock is the configured start time plus the character's rounded `seconds`. date() builds the
 * record and puts it in the cache, and dateText() calls it and adds padded strings for display.
 * timeLight() reads the clock itself and shares the period table with date().
 */
#include <cmath>
#include <numbers>

#include "base/converter.h"
#include "base/helpers.h"
#include "engine/time.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "services/config/config.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

constexpr double kHour = 3600, kDay = 24 * kHour;

// The parts of a day, from their first hour. Light goes with them: none at night, all of it by day.
struct Period {
  double from;
  std::string_view dayPeriod, nameKey;
};
// Rows must ascend from hour 0, since periodAt() takes the last one that has begun. Night stands
// twice because it runs across midnight.
constexpr Period periods[] = {{0, "night", "night"},
                              {4, "sunrise", "morning"},
                              {8, "day", "dayTime"},
                              {17, "sunset", "evening"},
                              {21, "night", "night"}};
// Indexed by month minus one, so month 12 gives the last "winter".
constexpr std::string_view seasons[] = {"winter", "winter", "spring", "spring", "spring", "summer",
                                        "summer", "summer", "autumn", "autumn", "autumn", "winter"};

double gameTime() {
  return main::config->game.get("startGameTime").number() +
         math2::round(main::character ? main::character->get("seconds").number() : 0);
}

// At 30000 seconds (8:20) the rows for 0, 4 and 8 have begun and 17 hasn't, so the answer is
// "day".
const Period& periodAt(double secondOfDay) {
  const Period* found = periods;
  for (const Period& period : periods)
    if (period.from * kHour <= secondOfDay) found = &period;
  return *found;
}

std::string twoDigits(double value) {
  const std::string text = std::to_string(static_cast<int>(value));
  return text.size() < 2 ? "0" + text : text;
}

}  // namespace

Value Calculate::date() const {
  const double time = gameTime();
  Value date = converter::getDate(time);
  const Period& period = periodAt(std::fmod(time, kDay));
  date.set("dayPeriod", period.dayPeriod);
  date.set("namePeriod", strings.get(Key(period.nameKey)));
  date.set("season", seasons[date["month"].whole(1) - 1]);
  main::cache->edit("date", date);
  return date;
}

Value Calculate::dateText() const {
  Value date = this->date();
  for (const char* field : {"month", "day", "hour", "min", "sec"})
    date.set(std::string(field) + "2", twoDigits(date[field].number()));
  // The colon blinks with the seconds of the device.
  const bool isEven = std::fmod(math2::round(engine::now() / 1000), 2) == 0;
  date.set("clockText", date["hour2"].str() + (isEven ? "˸" : " ") + date["min2"].str());
  return date;
}

double Calculate::timeLight() const {
  // Sunrise (4 to 8) and sunset (17 to 21) both last four hours, so `share` runs from 0 to 1. At
  // 6:00 it is 0.5 and the sine gives about 0.71. kNone keeps the result above zero.
  constexpr double kNone = 0.01, kTurn = 4 * kHour;
  const double second = std::fmod(gameTime(), kDay);
  const Period& period = periodAt(second);
  const double share = (second - period.from * kHour) / kTurn;
  if (period.dayPeriod == "day") return 1;
  if (period.dayPeriod == "sunrise") return std::max(std::sin(std::numbers::pi / 2 * share), kNone);
  if (period.dayPeriod == "sunset") return std::max(std::cos(std::numbers::pi / 2 * share), kNone);
  return kNone;
}

}  // namespace vastel
