/*
 * Turns numbers into display text and a few texts back into numbers. Durations are broken down by
 * division and remainder, then joined as two-digit fields or put into words by inUnits, whose word
 * form comes from wordForm or the caller. Price texts are cut into whole characters first, because
 * a currency sign may take several bytes. Nothing is kept between calls, but wording follows
 * `strings` and the device dates follow the local time zone.
 */
#include "base/converter.h"

#include <chrono>
#include <cmath>
#include <ctime>
#include <optional>

#include "base/constants.h"
#include "base/helpers.h"
#include "base/registry.h"
#include "base/text.h"
#include "base/wording.h"

namespace vastel::converter {

namespace {

using math2::round;

constexpr double kMinute = 60, kHour = 3600, kDay = 86400, kMonth = 30 * kDay, kYear = 365 * kDay;

std::string plain(double number) { return Value(number).str(); }

std::string twoDigits(double number) { return (number < 10 ? "0" : "") + plain(number); }

std::string joinFields(std::initializer_list<double> fields, std::string_view separator) {
  std::string text;
  for (const double field : fields) {
    if (!text.empty()) text += separator;
    text += twoDigits(field);
  }
  return text;
}

// "5 days", and in some languages nothing between the two.
std::string inUnits(double count, std::string_view unit, int form) {
  return plain(count) + std::string(strings.get("timeGap").text(" ")) +
         std::string(strings.get(unit, form).text());
}
std::string inUnits(double count, std::string_view unit) { return inUnits(count, unit, wordForm(count)); }

std::string unitText(Key unit) { return std::string(strings.get(unit).text()); }

// Groups of three digits from the right.
std::string inGroups(std::string digits, std::string_view separator) {
  // Going from the right keeps the places still to come valid: 1234567 becomes "1234 567", then "1
  // 234 567".
  for (size_t at = digits.size(); at > 3; at -= 3) digits.insert(at - 3, separator);
  return digits;
}

// Whole characters of a text, for layouts that count them.
std::vector<std::string> characters(std::string_view text) {
  std::vector<std::string> all;
  for (const char c : text) {
    // In UTF-8 a byte of the form 10xxxxxx continues a character, so it joins the last entry.
    if (all.empty() || (c & 0xC0) != 0x80) all.emplace_back();
    all.back() += c;
  }
  return all;
}

bool isDigit(std::string_view character) {
  return character.size() == 1 && character[0] >= '0' && character[0] <= '9';
}

std::optional<double> asNumber(const std::string& text) {
  const Value value = toNumber(text);
  return value.isNumber() ? std::optional(value.number()) : std::nullopt;
}

std::string localDate(double timestamp, const char* form) {
  // What lies beyond the year 9999 as seconds is meant as milliseconds.
  constexpr double kLast = 253'402'300'799;
  const auto moment = static_cast<time_t>(timestamp > kLast ? round(timestamp / 1000) : timestamp);
  std::tm date{};
  char text[40];
  return localtime_r(&moment, &date) ? std::string(text, std::strftime(text, sizeof text, form, &date)) : "";
}

}  // namespace

// The largest field above zero decides the length of the clock: 90061 gives 01:01:01:01, one of
// each unit.
std::string getTime(double seconds) {
  const double whole = std::floor(seconds);
  const double hours = std::floor(whole / kHour), days = std::floor(whole / kDay);
  const double minute = std::fmod(std::floor(whole / 60), 60), second = std::fmod(whole, 60);
  if (days > 0) return joinFields({days, std::fmod(hours, 24), minute, second}, ":");
  return hours > 0 ? joinFields({hours, minute, second}, ":") : joinFields({minute, second}, ":");
}

std::string getHourMinutes(double seconds, bool withUnits, bool isShort) {
  const double hours = std::floor(seconds / kHour);
  const double minutes = std::max(0.0, std::floor((seconds - hours * kHour) / 60));
  const double shown = std::max(0.0, hours);
  // The worded form needs both flags; either one alone still gives the clock.
  if (!withUnits || !isShort) return joinFields({shown, minutes}, ":");
  std::string text = plain(shown) + unitText("hours") + " ";
  if (minutes > 0) text += twoDigits(minutes) + unitText("time_min");
  return text;
}

std::string getShortTimeValue(double seconds) {
  const double hours = std::floor(seconds / kHour);
  if (hours >= 1) return plain(hours) + unitText("hours");
  return plain(std::max(1.0, std::floor(seconds / 60))) + unitText("time_min");
}

// Divides off seconds, minutes, hours, days and 30-day months until nothing is left, then writes
// the fields backwards: 3725 collects 5, 2, 1 and shows 01, 02, 05. A negative value reads like
// its positive one, and a started second counts as whole.
std::string intToTime(double value, bool inMinutes, bool isBlinking) {
  constexpr double kUnits[] = {60, 60, 24, 30, 365};
  double rest = std::ceil(std::abs(value));
  // Decided on the seconds, before they may be turned into minutes, so that a timer in minutes
  // blinks at the same pace.
  const bool isDark = isBlinking && std::fmod(rest, 2) == 0;
  if (inMinutes) rest = round(rest / 60);
  std::vector<double> fields;  // the least significant first
  // inMinutes starts the table at its second entry, because rest then counts minutes. The check
  // for an empty list lets zero through once, and the padding below makes it 00 and 00.
  for (size_t unit = inMinutes; unit < std::size(kUnits) && (rest > 0 || fields.empty()); ++unit) {
    fields.push_back(std::fmod(rest, kUnits[unit]));
    rest = std::floor(rest / kUnits[unit]);
  }
  if (fields.size() == 1) fields.push_back(0);
  std::string text;
  for (size_t at = fields.size(); at-- > 0;) {
    text += twoDigits(fields[at]);
    if (at > 0) text += isDark ? " " : "˸";
  }
  return text;
}

std::string getTextTime(double seconds, bool onlyFirst) {
  constexpr std::pair<std::string_view, double> kUnits[] = {
      {"year", kYear}, {"month", kMonth}, {"day", kDay}, {"hour", kHour}, {"minute", kMinute}};
  std::string text;
  for (const auto& [unit, size] : kUnits) {
    // Units that do not fit are skipped, so the second one need not be the next smaller: 86520 is
    // a day and two minutes.
    if (seconds < size) continue;
    const double count = std::floor(seconds / size);
    seconds -= count * size;
    // The last digit picks the word form, except from 11 to 19: 21 takes the form of 1, while 12
    // takes form 3.
    const int form = count >= 11 && count <= 19 ? 3 : wordForm(static_cast<int64_t>(count) % 10);
    const bool isSecond = !text.empty();
    text += (isSecond ? " " : "") + inUnits(count, unit, form);
    if (isSecond || onlyFirst) break;
  }
  return text;
}

std::string getTextTimeAhead(double seconds, bool onlyFirst) {
  return getTextTime(std::max<double>(seconds, kMinute), onlyFirst);
}

std::string getTimeLeftText(double seconds, double minimum) {
  const double time = std::max(seconds, minimum);
  if (time >= kYear) return inUnits(round(time / kYear), "year");
  if (time >= kMonth) return inUnits(round(time / kMonth), "month");
  // Below two days the text stays in hours, so 100000 seconds read as 28 hours and not as 1 day.
  if (time >= 2 * kDay) return inUnits(round(time / kDay), "day");
  if (time >= kHour) return inUnits(round(time / kHour), "hour");
  return inUnits(std::ceil(time / kMinute), "minute");
}

std::string getTimeleft(double wear, double wearPerSecond, double minimum) {
  return getTimeLeftText(std::ceil((100 - wear) / wearPerSecond), minimum);
}

std::string getItemTime(double value, const Value& options) {
  if (options["time"]) {
    const double whole = std::floor(value);
    return joinFields(
        {std::floor(whole / kHour), std::fmod(std::floor(whole / 60), 60), std::fmod(whole, 60)}, ":");
  }
  // In minutes, with months of 31 days and a year of 372. A limit itself still belongs to the
  // smaller unit: 60 is 60 minutes and 1440 is 24 hours, but 100 is 2 hours.
  constexpr double kLongMonth = 31 * 1440, kLongYear = 12 * kLongMonth;
  if (value > kLongYear) return inUnits(round(value / kLongYear), "year");
  if (value > kLongMonth) return inUnits(round(value / kLongMonth), "month");
  if (value > 1440) return inUnits(round(value / 1440), "day");
  if (value > 60) return inUnits(round(value / 60), "hour");
  return inUnits(value, "minute");
}

Value getDate(double timestamp) {
  const auto seconds = static_cast<int64_t>(round(timestamp));
  const std::chrono::sys_seconds moment{std::chrono::seconds(seconds)};
  // floor goes down before 1970 too, so the time of day stays within 0 to 86399: -1 is 23:59:59 on
  // 31 December 1969.
  const auto midnight = std::chrono::floor<std::chrono::days>(moment);
  const std::chrono::year_month_day date(midnight);
  const auto inDay = static_cast<int>((moment - midnight).count());
  const int year = static_cast<int>(date.year());
  // year4 numbers blocks of four years from 1984: 2024 to 2027 all give 10.
  return Value::record({{"year4", (year - 1984) / 4},
                        {"year", year},
                        {"month", static_cast<unsigned>(date.month())},
                        {"day", static_cast<unsigned>(date.day())},
                        {"hour", inDay / 3600},
                        {"min", inDay / 60 % 60},
                        {"sec", inDay % 60}});
}

std::string dateToText(double timestamp) { return localDate(timestamp, "%d.%m %H:%M"); }
std::string dateToTextFull(double timestamp) { return localDate(timestamp, "%d.%m.%Y %H:%M"); }
std::string timeToDateText(double timestamp) { return localDate(timestamp, "%d.%m.%Y"); }

std::string getNumber(double value) { return inGroups(plain(round(value)), " "); }
std::string numToDigit(double value, std::string_view separator) {
  return inGroups(plain(std::abs(value)), separator);
}

// A pass divides by 1000, keeps one decimal and adds a k: 1540 becomes 1.5k and 2500000 becomes
// 2.5kk. The test looks at a rounded value, so 999 already reads 1k while 990 stays.
std::string getQuantityK(double value) {
  std::string thousands;
  for (; round(value / 10) >= 100; thousands += 'k') value = round(value / 100) / 10;
  return figure(value) + thousands;
}

std::string valueToPercent(double fraction) { return figure(round(fraction * 10000) / 100) + "%"; }

std::string numberToPercent(double fraction, bool noPlus) {
  const double percent = round(fraction * 100);
  return (percent > 0 && !noPlus ? "+" : "") + plain(percent) + "%";
}

std::string numberToSign(double value) { return (round(value) > 0 ? "+" : "") + plain(round(value)); }

// Takes off the largest numeral that fits, again and again. Pairs such as CM and IV stand in the
// table, so 1994 falls apart into M, CM, XC, IV. Values are held within 0 to 3999; 0 and what is
// no number give an empty text.
std::string arabicToRoman(const Value& number) {
  constexpr std::pair<int, std::string_view> kNumerals[] = {
      {1000, "M"}, {900, "CM"}, {500, "D"}, {400, "CD"}, {100, "C"}, {90, "XC"}, {50, "L"},
      {40, "XL"},  {10, "X"},   {9, "IX"},  {5, "V"},    {4, "IV"},  {1, "I"}};
  const std::optional<double> value = asNumber(number.str());
  if (!value) return {};
  int rest = static_cast<int>(math2::limit(*value, 0, 3999));
  std::string text;
  for (const auto& [size, numeral] : kNumerals)
    for (; rest >= size; rest -= size) text += numeral;
  return text;
}

std::string getItemWeight(const Value& grams) {
  if (!grams.isNumber()) return {};
  double value = grams.number();
  std::string_view unit = "gram";
  for (const auto& [size, name] : {std::pair{1e6, "ton"}, std::pair{1e3, "kilo"}}) {
    if (value < size) continue;
    // Up to nine units one decimal is kept: 1500 grams are 1.5 kilos, but 12400 are 12.
    value = value <= 9 * size ? round(value / (size / 10)) / 10 : round(value / size);
    unit = name;
    break;
  }
  const int form = value <= 9 && value != std::floor(value) ? 2 : wordForm(value);
  return figure(value) + " " + std::string(strings.get(unit, form).text());
}

std::string spaceToText(std::string_view text, int width) {
  const auto length = static_cast<int>(characters(text).size());
  return std::string(text) + std::string(std::max(0, width - length), ' ');
}

// Positions count from 1, as charPosition gives them: 1 is "0" and 11 is "a". Those outside 1 to
// 64 are left out, among them the 0 of an unknown character.
std::string getString(const Value& positions) {
  std::string text;
  for (const Value& position : positions.items())
    if (const int at = position.whole(); at >= 1 && at <= static_cast<int>(CHAR_LIST.size()))
      text += CHAR_LIST[at - 1];
  return text;
}

std::string getTableToText(const Value& list) {
  std::string text;
  for (const Value& value : list.items()) text += (text.empty() ? "" : ", ") + value.str();
  return text;
}

// Splits at commas and removes spaces, also those inside a piece. A single piece is answered as a
// bare value and not as a list: "5" gives 5.
Value getTextToTable(std::string_view text) {
  Value list = Value::table();
  for (size_t from = 0; from <= text.size();) {
    const size_t comma = std::min(text.find(',', from), text.size());
    std::string piece(text.substr(from, comma - from));
    from = comma + 1;
    if (piece.empty()) continue;
    std::erase(piece, ' ');
    list.push(toNumber(piece));
  }
  return list.length() > 1 ? list : Value(list[1]);
}

// Splits the text into prefix, digits, separators with their places, and suffix, then reckons with
// the digits as one whole number. For "$9.99" with a discount of 50, 999 becomes 1998, the point
// moves from place 1 to 2, and the answer is "$19.98".
std::string getPriceBeforeDiscount(const Value& offer) {
  struct Separator {
    std::string text;
    size_t digitsBefore;
  };
  const std::vector<std::string> all = characters(offer["price"].text());
  std::vector<Separator> separators;
  std::string prefix, suffix, digits;
  for (size_t at = 0; at < all.size(); ++at) {
    if (isDigit(all[at])) {
      digits += all[at];
      suffix.clear();
    } else if (digits.empty()) {
      prefix += all[at];
    } else if (suffix.empty() && at + 1 < all.size() && isDigit(all[at + 1])) {
      separators.push_back({all[at], digits.size()});
    } else {
      suffix += all[at];
    }
  }
  // The limit keeps the divisor below at 5 or more.
  const double discount = math2::limit(offer["discount"].number(), 0, 95);
  const double now = toNumber(digits).number();
  std::string before = plain(round(now / (100 - discount) * 100));
  // The number has lost its leading zeros: "0.40" with a discount of 20 goes from 040 to 50 and
  // needs 050 to read "0.50".
  if (before.size() < digits.size()) before.insert(0, digits.size() - before.size(), '0');
  // Separators keep their places counted from the right; the last goes in first, so that it moves no other.
  const size_t grown = before.size() - digits.size();
  for (size_t at = separators.size(); at-- > 0;)
    before.insert(separators[at].digitsBefore + grown, separators[at].text);
  return prefix + before + suffix;
}

std::string getPriceToYookassa(const Value& offer) {
  const std::vector<std::string> all = characters(offer["price"].text());
  std::string amount;
  for (size_t at = 0; at < all.size(); ++at) {
    // A point or comma is kept only between two digits, so the dot in "99 rub." drops out and the
    // amount is 99.00.
    const bool isPoint = (all[at] == "." || all[at] == ",") && at > 0 && at + 1 < all.size() &&
                         isDigit(all[at - 1]) && isDigit(all[at + 1]);
    if (isDigit(all[at]) || isPoint) amount += isPoint ? "." : all[at];
  }
  const std::optional<double> value = asNumber(amount);
  if (!value) return {};
  return plain(*value) + (*value == std::floor(*value) ? ".00" : "");
}

}  // namespace vastel::converter
