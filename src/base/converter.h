#pragma once

#include <string>
#include <string_view>

#include "base/value.h"

// Numbers, durations, dates and prices as the texts that the player reads. Durations are in seconds unless
// said otherwise.
namespace vastel::converter {

// Clocks: 65 is 01:05, 3605 is 01:00:05, a day is 01:00:00:00.
std::string getTime(double seconds);
// HH:MM; or, with units and short, "2h 05m" without the minutes when there are none.
std::string getHourMinutes(double seconds, bool withUnits = false, bool isShort = false);
// The hours, or below one hour the minutes, at least 1, with the short unit.
std::string getShortTimeValue(double seconds);
// A running timer in its shortest form; one that blinks loses its colons every other second.
std::string intToTime(double value, bool inMinutes = false, bool isBlinking = false);

// In words: one or two units, largest first; empty below a minute.
std::string getTextTime(double seconds, bool onlyFirst = false);
// The same for what is still to come: at least a minute.
std::string getTextTimeAhead(double seconds, bool onlyFirst = false);
// In words: one rounded unit.
std::string getTimeLeftText(double seconds, double minimum = 0);
// The time until an item's wear reaches 100.
std::string getTimeleft(double wear, double wearPerSecond, double minimum = 0);
// Minutes as one rounded unit in words; with the option `time`, seconds as HH:MM:SS.
std::string getItemTime(double value, const Value& options = {});

// The calendar date of a moment of the game's clock, which knows no zones: {year4, year, month, day, hour,
// min, sec}.
Value getDate(double timestamp);
// Moments of the device's clock in its own zone: "DD.MM HH:MM", "DD.MM.YYYY HH:MM", "DD.MM.YYYY".
std::string dateToText(double timestamp);
std::string dateToTextFull(double timestamp);
std::string timeToDateText(double timestamp);

std::string getNumber(double value);  // 1 234 567
std::string numToDigit(double value, std::string_view separator = ".");
std::string getQuantityK(double value);                             // 1.5k
std::string valueToPercent(double fraction);                        // 12.35%
std::string numberToPercent(double fraction, bool noPlus = false);  // +25%
std::string numberToSign(double value);                             // +3
std::string arabicToRoman(const Value& number);
std::string getItemWeight(const Value& grams);  // empty when there is no weight

// The text with spaces up to a width in characters.
std::string spaceToText(std::string_view text, int width);
// The text of code digits at the given positions.
std::string getString(const Value& positions);
// Lists as editors show and read them: "a, b, 5".
std::string getTableToText(const Value& list);
Value getTextToTable(std::string_view text);

// A store's price text before a discount, in the same layout. {price, discount}
std::string getPriceBeforeDiscount(const Value& offer);
// The amount of a store's price text as the card-payment provider takes it; empty when it reads as no number.
std::string getPriceToYookassa(const Value& offer);

}  // namespace vastel::converter
