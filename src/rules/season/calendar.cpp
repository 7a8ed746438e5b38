/*
 * Turns the dates in a season's record into a window of seconds around a given time, and answers
 * from it whether the season is on and how long it still lasts. Yearly dates are first given a
 * year by `getWindow`, which also handles seasons that run over New Year.
 */
#include <algorithm>
#include <ctime>

#include "base/converter.h"
#include "rules/account/server.h"
#include "rules/level/level.h"
#include "rules/season/season.h"
#include "rules/survivor/character.h"

// When a season takes place. Dates without a year come back every year.
namespace vastel {

namespace {

// The Sunday of the Orthodox Easter as a day of March, counted on into April and May.
int easterInMarch(int year) {
  // For 2024 `moon` is 25, `toSunday` 6 and `calendarGap` 13, the days between the Julian and
  // Gregorian calendars; 22 + 25 + 6 + 13 is March 66, which is May 5.
  const int moon = (19 * (year % 19) + 15) % 30;
  // Adding 34 keeps the sum from going negative, as `moon` is at most 29.
  const int toSunday = (2 * (year % 4) + 4 * (year % 7) - moon + 34) % 7;
  const int calendarGap = year / 100 - year / 400 - 2;
  return 22 + moon + toSunday + calendarGap;
}

// {year, month, day, hour, min, sec} in the device's zone; `afterEaster` days stand for the month and day.
std::optional<double> secondsOf(const Value& date, int year) {
  if (!date) return {};
  const Value& afterEaster = date["afterEaster"];
  std::tm moment{};
  moment.tm_year = date["year"].whole(year) - 1900;
  moment.tm_mon = (afterEaster ? 3 : date["month"].whole()) - 1;
  // The day may run past the end of March; `mktime` carries it over into the right month.
  moment.tm_mday = afterEaster ? easterInMarch(year) + afterEaster.whole() : date["day"].whole();
  moment.tm_hour = date["hour"].whole(12);
  moment.tm_min = date["min"].whole();
  moment.tm_sec = date["sec"].whole();
  // Leaves it to `mktime` to find out whether summer time applies.
  moment.tm_isdst = -1;
  return static_cast<double>(std::mktime(&moment));
}

int yearOf(double time) {
  const auto seconds = static_cast<time_t>(time);
  std::tm date{};
  localtime_r(&seconds, &date);
  return date.tm_year + 1900;
}

}  // namespace

SeasonWindow Season::getWindow(double time) const {
  const Value &first = record["dateStart"], &last = record["dateEnd"];
  if (!first || first["year"]) return {0, secondsOf(first, 0), secondsOf(last, 0)};
  int year = yearOf(time);
  // Before this year's start, the season that began last year may still be running.
  if (time < secondsOf(first, year)) --year;
  SeasonWindow window{year, secondsOf(first, year), secondsOf(last, year)};
  // An end before its start belongs to the next year. For December 20 to January 10, asked on
  // January 5, 2025, the year becomes 2024 and the end moves to January 10, 2025. A missing end
  // stays missing.
  if (window.end < window.start) window.end = secondsOf(last, year + 1);
  return window;
}

bool Season::checkDate(bool isLocalTime) const {
  if (!record || (!isLocalTime && !main::server->getTime())) return false;
  const double time = main::server->getOfflineTime();
  return getWindow(time).holds(time);
}

bool Season::checkStart() const {
  return main::level->getHeroValue("levelMax") >= record["level"].number() && checkDate() &&
         passes("eventForRun");
}

bool Season::isOfThisYear(double time) const {
  const Value& year = main::character->get("seasonYearTable")[id()];
  // A season with no year noted for it counts as this year's.
  return !year || year.whole() == getWindow(time).year;
}

bool Season::checkStop() const { return !checkDate() || !isOfThisYear(*main::server->getTime()); }

std::optional<std::string> Season::getTimeFromObj() const {
  const double now = main::server->getOfflineTime();
  const std::optional<double> end = getWindow(now).end;
  if (!end) return {};
  const double left = std::max(*end - now, 0.0);
  // The time stays hidden until less than this is left: with 3600, it appears in the last hour.
  if (const Value& shown = record["timeHideDateEnd"]; shown && left >= shown.number()) return {};
  return converter::getTextTime(left);
}

}  // namespace vastel
