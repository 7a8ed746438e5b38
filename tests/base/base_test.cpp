/*
 * Pins down how the base layer behaves: values and key paths, JSON, keys, record helpers, random
 * draws, text conversion, geometry, list source, slots, registries and content lookup. Much of the
 * input is written in list notation and read by one small helper, and results are often compared
 * as whole tables. Here sameAs compares contents, while == on tables asks whether both are the
 * very same table. Some tests change process-wide state, such as the texts, the test-build flag or
 * the resource address, and put that back themselves at their end.
 */
#include <gtest/gtest.h>

#include <cmath>
#include <limits>

#include "base/constants.h"
#include "base/content.h"
#include "base/converter.h"
#include "base/geometry.h"
#include "base/helpers.h"
#include "base/json.h"
#include "base/list_text.h"
#include "base/presentation.h"
#include "base/registry.h"
#include "base/source_work.h"
#include "base/text.h"
#include "engine/files.h"
#include "engine/time.h"
#include "folders.h"
#include "own_folders.h"

namespace vastel {
namespace {

// A value from the notation of content lists: short, and as the game's own lists are written.
Value v(std::string_view text) {
  // A parse error is reported together with its text, but the test goes on: googletest's ASSERT
  // macros cannot be used in a function that returns a value.
  ListResult result = readList(text);
  EXPECT_EQ(result.error, "") << text;
  return result.value;
}

TEST(Value, ReadsAlongKeyPathsAndNeverFails) {
  const Value t = v("{a= 5, b= false, c= {d= {7, 8}}, ['3']= 'three'}");
  // A path that leads through a number gives nothing instead of failing.
  EXPECT_TRUE(t.get("a", "b").isNothing());
  EXPECT_TRUE(t.get("b").isFlag());
  EXPECT_TRUE(t.get().isNothing());
  // An empty key ends the path: what stands before it is returned, and the "x" after it is not
  // looked up.
  EXPECT_EQ(t.get("a", Key(), "x").number(), 5);
  EXPECT_EQ(t.get("c", "d", 2).number(), 8);
  EXPECT_EQ(t[3].text(), "three") << "a number and its text form are one key";
  // No conversion takes place: a number read as text gives the fallback.
  EXPECT_EQ(t["a"].text("other"), "other");
}

TEST(Value, EditsAlongKeyPaths) {
  Value t = Value::table();
  // The missing tables on the way are made, and a missing number counts as 0: 0 + 1 - 3 leaves -2.
  t.edit({"a", "b", "c"}, 1, "+");
  t.edit({"a", "b", "c"}, 3, "-");
  t.edit({"list"}, "x", "insert");
  t.edit({"list"}, "y", "insert");
  // An unknown operation changes nothing, so the list stays at two entries.
  t.edit({"list"}, "z", "unknown");
  EXPECT_TRUE(t.sameAs(v("{a= {b= {c= -2}}, list= {'x', 'y'}}")));
  // Storing nothing removes the field, and b was the only one in a.
  t.edit({"a", "b"}, {});
  EXPECT_EQ(t["a"].count(), 0);
}

TEST(Value, KeepsListsWholeThroughGapsAndInsertions) {
  Value t = Value::table();
  // After these, 1 to 3 are in a row and 5 waits beyond the gap at 4. Inserting at 1 moves the row
  // up to 1 to 4, which closes the gap, so the length jumps from 3 to 5.
  for (const int at : {3, 1, 5, 2}) t.set(at, at);
  EXPECT_EQ(t.length(), 3);
  t.tableOrNull()->insertAt(1, 0);
  EXPECT_EQ(t.length(), 5) << "the number that waited beyond the gap follows now";
  t.set(2, {});
  // Length stops at the first gap, while count takes in all fields: 1, 3, 4 and 5 are left.
  EXPECT_EQ(t.length(), 1);
  EXPECT_EQ(t.count(), 4);
}

TEST(Value, FindsEveryFieldOfALargeChangingTable) {
  Value t = Value::table();
  for (int i = 0; i < 2000; ++i) t.set("key" + std::to_string(i), i);
  // Half of the first 2000 fields go before 3000 new ones come, so lookups must get past removed
  // places and growth: 1000 + 3000 = 4000 remain.
  for (int i = 0; i < 2000; i += 2) t.set("key" + std::to_string(i), {});
  for (int i = 2000; i < 5000; ++i) t.set("key" + std::to_string(i), i);
  EXPECT_EQ(t.count(), 4000);
  for (int i = 0; i < 5000; ++i)
    ASSERT_EQ(t["key" + std::to_string(i)].number(-1), i < 2000 && i % 2 == 0 ? -1 : i);
}

TEST(Json, KeepsRecordsAsTheyAre) {
  // Holds what is easily lost on the way: a number beyond 32 bits, a fraction, quotes and a line
  // break in text, a stored false, numbered fields with gaps, a field 0 and an empty table.
  const Value record =
      v("{slot= 1, part= 0.1, big= 12345678901234, name= 'Ы \"x\" \\n', off= false, list= {1, {2}, 'a'},"
        " gaps= {[1]= 'a', [4]= 'd'}, [0]= 'zero', empty= {}}");
  EXPECT_TRUE(fromJson(toJson(record)).sameAs(record)) << toJson(record);
  EXPECT_EQ(toJson(v("{1, 2.5, {a= true}}")), R"([1,2.5,{"a":true}])");
  // Without an entry 1 the table is no list, so it is written as an object. Its key "2" still
  // reads back as the number 2, since both are one key.
  EXPECT_EQ(toJson(v("{[2]= 'b'}")), R"({"2":"b"})");
}

TEST(Json, EscapesASignWhereverItStands) {
  // Control signs below a blank, quotes and backslashes are escaped; 0x7F and letters outside
  // ASCII pass as they are.
  const std::string cases[][2] = {{"\"", "\\\""},      {"\\", "\\\\"},   {"\n", "\\n"},
                                  {"\x1F", "\\u001F"}, {"\x7F", "\x7F"}, {"Ы", "Ы"}};
  // Prefixes of 0 to 17 letters and three different tails move the sign through the text, so
  // escaping cannot depend on where it falls or on what follows.
  for (const auto& [sign, written] : cases)
    for (size_t before = 0; before < 18; ++before)
      for (const std::string after : {"", "z", "after it"}) {
        const std::string start(before, 'a');
        EXPECT_EQ(toJson(start + sign + after), '"' + start + written + after + '"');
      }
}

TEST(Json, LeavesOutWhatNoFileCanHold) {
  Value record = Value::record({{"a", 1}, {"call", callback({})}, {"nan", std::nan("")}});
  // In a record, a field that JSON cannot express is dropped. In a list it becomes null instead,
  // because dropping it would shift the entries behind it.
  EXPECT_EQ(toJson(record), R"({"a":1})");
  EXPECT_EQ(toJson(Value::list({1, std::numeric_limits<double>::infinity(), 3})), "[1,null,3]");
  // The record now contains itself. Writing must still come to an end, and at least two levels of
  // the nesting survive.
  record.set("self", record);
  EXPECT_TRUE(fromJson(toJson(record)).get("self", "self", "a"));
  // Breaks the circle, so that the table no longer holds itself.
  record.set("self", {});
}

TEST(Json, ReadsDamagedTextAsNothing) {
  for (const std::string_view text : {"", "{", "{\"a\":}", "[1,2", "nul", "{} x", "\xFF\xFE"})
    EXPECT_TRUE(fromJson(text).isNothing()) << text;
  // Endless nesting has to be refused as well: a reader that went down without a limit would
  // exhaust the stack.
  EXPECT_TRUE(fromJson(std::string(100'000, '[')).isNothing());
}

TEST(Json, KeepsNoNameThatAStrangerSends) {
  const char* name = "a name that only a stranger knows";
  // This must run before the long name is used as a key anywhere, since the next lookup makes it
  // known. Here hp stands for a name that is known already.
  const Value sent = fromForeignJson(R"({"a name that only a stranger knows":[1],"7":2,"hp":3})");
  EXPECT_EQ(std::tuple(sent.get(name, 1).whole(), sent[7].whole(), sent["hp"].whole()), std::tuple(1, 2, 3));
  EXPECT_EQ(Key::passing(name).name(), name) << "the line above has made it known";
  // A passing key only looks a name up. One that is not yet known gets no name and is not added.
  EXPECT_TRUE(Key::passing("and one that nobody knows").name().empty());
  // Builds well-formed text of some 33 000 empty lists. It is turned down for its amount, not for
  // an error in it.
  std::string much = "[[]";
  while (much.size() < 100'000) much += ",[]";
  EXPECT_FALSE(fromForeignJson(much + "]"));
}

TEST(Keys, AreTheSameHoweverTheyAreWritten) {
  // The names have 1, 2, 7, 8, 9 and 22 letters, so that short and long ones alike must give back
  // their text.
  for (const std::string_view text :
       {"a", "id", "sevench", "eightchr", "ninechars", "outwalkBiomeAlarmLevel"})
    EXPECT_EQ(Key(text).name(), text);
  EXPECT_EQ(Key("outwalkBiomeAlarmLevel"), Key(std::string("outwalkBiome") + "AlarmLevel"));
  EXPECT_EQ(Key("12"), Key(12));
  EXPECT_EQ(Key("-3"), Key(Value(-3.0)));
  // Only the usual spelling of a whole number is that number. With its leading zero, "012" stays a
  // text key.
  EXPECT_FALSE(Key("012") == Key(12));
  EXPECT_EQ(Key(Value(2.5)), Key("2.5"));
  // The key has to keep its own characters: one that pointed into the buffer would now read
  // "Xhanging".
  char buffer[] = "changing";
  const Key kept(buffer);
  buffer[0] = 'X';
  EXPECT_EQ(kept.name(), "changing");
}

// What each way of filling leaves of a stored false, and whether it shares the source's tables.
TEST(Helpers, FillRecordsEachInItsOwnWay) {
  const Value source = v("{hp= 10, flags= {x= 1}, list= {1, 2}}");
  // Gives each helper a new target, so that no call sees what an earlier one has filled in.
  const auto target = [] { return v("{hp= false, flags= {y= 2}}"); };
  // The three differ in two points: glue2 overwrites a stored false, while the other two keep it;
  // both glue helpers merge the nested flags, while inheritance3 leaves a table that is already
  // there alone.
  EXPECT_TRUE(glue2(target(), source).sameAs(v("{hp= 10, flags= {y= 2, x= 1}, list= {1, 2}}")));
  EXPECT_TRUE(glue3(target(), source).sameAs(v("{hp= false, flags= {y= 2, x= 1}, list= {1, 2}}")));
  EXPECT_TRUE(inheritance3(target(), source).sameAs(v("{hp= false, flags= {y= 2}, list= {1, 2}}")));
  // Equal contents but a different table: glue2 copies lists, so changing the result leaves the
  // source alone. inheritance3 below hands over the source's own table.
  EXPECT_FALSE(glue2(target(), source)["list"] == source["list"]);
  EXPECT_FALSE(glue2(v("{list= false}"), source)["list"] == source["list"]);
  EXPECT_TRUE(inheritance3({}, source)["list"] == source["list"]);
  EXPECT_EQ(inheritance(v("{}"), {v("{a= false}"), v("{a= 1, b= 2}")}).count(), 2);
}

TEST(Helpers, CopyAsDeepAsTheirNamesSay) {
  const Value parent = v("{name= 'parent', deep= {a= 1, deeper= {b= 2}}}");
  const Value child = inheritance2(v("{own= 1, deep= {c= 3}}"), parent);
  EXPECT_EQ(child["name"].text(), "parent");
  EXPECT_EQ(child.get("deep", "a").number(), 1);
  EXPECT_EQ(child.get("deep", "deeper", "b").number(), 2);
  EXPECT_EQ(child.count(), 2) << "what is inherited is no field of its own";
  // copy2 takes own fields only, so the inherited name is left behind; copy3 also brings along
  // what deep inherits.
  EXPECT_TRUE(copy2(child)["name"].isNothing());
  EXPECT_EQ(copy3(child).get("deep", "a").number(), 1);
  // With a depth of 2 the merging stops above the third level: the parent's own table stands
  // there, in place of the child's {c= 1}.
  EXPECT_TRUE(inheritance2(v("{deep= {deeper= {c= 1}}}"), parent, 2).get("deep", "deeper") ==
              parent.get("deep", "deeper"));

  // One level of copying: deep is a new table, but deeper is still shared with the parent, and a
  // change to it would show in both.
  const Value shallow = clone2(parent, 1);
  EXPECT_FALSE(shallow["deep"] == parent["deep"]);
  EXPECT_TRUE(shallow.get("deep", "deeper") == parent.get("deep", "deeper"));
}

TEST(Helpers, FoldItemListsTogether) {
  Value list = v("{{'wood', 2}}");
  const Value rope = v("{'rope', 1}");
  // The name is already listed, so the amounts are added, 2 + 3 = 5, and no second entry appears.
  addItemToNeed(list, v("{'wood', 3}"));
  addItemToNeed(list, rope);
  EXPECT_TRUE(list.sameAs(v("{{'wood', 5}, {'rope', 1}}")));
  EXPECT_TRUE(list[2] == rope) << "the very entry is appended";
  EXPECT_TRUE(mergeObjList(v("{1, 2}"), v("{2, 3}")).sameAs(v("{1, 2, 3}")));
  // The largest numbered key counts, whatever gaps lie below it; named fields are ignored.
  EXPECT_EQ(maxLimit(v("{[4]= 1, [12]= 1, name= 1}")), 12);
}

TEST(Helpers, CompareAndChangeAsConditionsSay) {
  // Both sides are in list notation, so 5 and '5' differ in kind and are not equal, and ordering
  // text against a number is false, not an error. An empty operation means equality, eq accepts a
  // member of the list, and range includes its lower bound.
  const struct {
    const char *actual, *expected, *operation;
    bool holds;
  } cases[] = {
      {"5", "5", "", true},
      {"5", "'5'", "==", false},
      {"5", "4", ">=", true},
      {"5", "4", "<=", false},
      {"'b'", "'a'", ">", true},
      {"'b'", "1", ">", false},
      {"'b'", "{'a', 'b'}", "eq", true},
      {"5", "{5, 10}", "range", true},
      {"11", "{5, 10}", "range", false},
      {"5", "5", "~", false},
      {"nil", "nil", "=", true},
  };
  for (const auto& [actual, expected, operation, holds] : cases)
    EXPECT_EQ(math2::operateComparison(v(actual), v(expected), operation), holds)
        << actual << operation << expected;
  // Arithmetic on text does not treat it as 0 and add: the result reads as 0, not 3.
  EXPECT_EQ(math2::operate("+", "text", 3).number(), 0);
  EXPECT_EQ(math2::operate("*", 4, 3).number(), 12);
  EXPECT_EQ(math2::operate("=", {}, "x").text(), "x");
  EXPECT_TRUE(eq2("a", v("{'b', 'a'}")));
  EXPECT_FALSE(eq2(v("{1, 2}"), v("{3}")));
  // Two missing values do not match here, although operateComparison above finds nil equal to nil.
  EXPECT_FALSE(eq2({}, {}));
}

TEST(Helpers, WriteNumbersAsCodes) {
  // Zero, a negative number, one beyond 32 bits and the values around 26, where a second digit
  // begins, all have to survive the way there and back.
  for (const double number : {0.0, 1.0, 25.0, 26.0, 35.0, -100.0, 9876543210.0})
    for (const int base : {2, 26, 64})
      EXPECT_EQ(math2::codeToNum(math2::numToCode(number, base), base), number) << number << " in " << base;
  // The base is 26 unless given, with letters following the digits: 35 = 1 * 26 + 9 gives "19",
  // and 100 = 3 * 26 + 22 gives "3m".
  EXPECT_EQ(math2::numToCode(35), "19");
  EXPECT_EQ(math2::numToCode(100), "3m");
  // Fractions are rounded down, so -0.2 becomes -1 and not 0.
  EXPECT_EQ(math2::numToCode(-0.2), "-1");
  // This variant uses a shifted scale: "0" stands for -9 and "a" for 1, and a number beyond its
  // signs, such as 55, gives nothing.
  EXPECT_EQ(math2::numToCode2(-9).text(), "0");
  EXPECT_EQ(math2::codeToNum2("a").number(), 1);
  EXPECT_TRUE(math2::numToCode2(55).isNothing());
}

TEST(Helpers, MaskNumbersAndGiveThemBack) {
  for (const double number : {0.0, 1.0, -7.0, 0.25, 123456789012.0}) {
    // The pair passes through JSON, as in a saved file, so the masked number must come back exact
    // even for fractions and large values. Its first entry must not show the plain number.
    const Value pair = fromJson(toJson(math2::encodeList(number)));
    EXPECT_EQ(math2::decode(pair), number);
    EXPECT_NE(pair[1].number(), number);
  }
  EXPECT_EQ(math2::decode(v("{'x', 1}")), 0);
}

TEST(Helpers, PickByWeightAndLeaveTheRest) {
  Random random(7);
  int picked[3] = {};
  // Weights of 30 and 50 out of 100 leave 20 for index 0, which means no pick. Of 20000 draws
  // about 4000 are therefore 0 and 6000 are 1; the margin of 250 is roughly four standard
  // deviations, and the fixed seed makes the outcome repeatable.
  for (int i = 0; i < 20000; ++i) ++picked[math2::getSelectMassList(v("{30, 50}"), 100, random)];
  EXPECT_NEAR(picked[0], 4000, 250);
  EXPECT_NEAR(picked[1], 6000, 250);
  EXPECT_EQ(math2::getSelectMassList(v("{}"), 100), 0);
}

TEST(Helpers, WalkInSpirals) {
  // Cells of the 3 by 3 square are numbered row by row. The flag chooses whether the walk first
  // follows the row, 1 2 3, or the column, 1 4 7; both end in the middle, at 5.
  EXPECT_EQ(getSpiral2(1, 1, 3, true), (std::vector{1, 2, 3, 6, 9, 8, 7, 4, 5}));
  EXPECT_EQ(getSpiral2(1, 1, 3, false), (std::vector{1, 4, 7, 8, 9, 6, 3, 2, 5}));
  EXPECT_EQ(getSpiral2(1, 1, 1, true), std::vector{1});
}

TEST(Helpers, RoundRewardsUp) {
  // The step grows with the value: 101 goes up to the next ten, 1001 to the next fifty. A value
  // that is already round stays.
  const std::pair<int, int> cases[] = {{0, 0}, {99, 100}, {100, 100}, {101, 110}, {1001, 1050}};
  for (const auto& [value, rounded] : cases) EXPECT_EQ(math2::roundingRewardValue(value), rounded);
}

// The first draws of a seed are part of the game: places and loot of running games hang on them.
TEST(Random, DrawsTheSameEverywhere) {
  Random random(100);
  std::vector<int64_t> drawn;
  for (int i = 0; i < 5; ++i) drawn.push_back(random.draw(1000));
  EXPECT_EQ(drawn, (std::vector<int64_t>{938, 126, 54, 704, 359}));
  // Both ends of a range can be drawn, and a range of a single number gives that number.
  for (int i = 0; i < 1000; ++i) {
    const int64_t number = random.draw(-2, 3);
    ASSERT_TRUE(number >= -2 && number <= 3);
  }
  EXPECT_EQ(random.draw(5, 5), 5);
  // The result is a shuffle of 1 to 50: once sorted, each number must be there exactly once.
  std::vector<int> all = random2(50, random);
  std::sort(all.begin(), all.end());
  for (int i = 0; i < 50; ++i) EXPECT_EQ(all[i], i + 1);
}

class Converter : public testing::Test {
 protected:
  void SetUp() override {
    strings = Value::table();
    // Each text ends in the number of its plural form, so an expected "24 hour2" shows that 24
    // took the second form, and "25 hour3" that 25 took the third.
    for (const char* unit : {"year", "month", "day", "hour", "minute", "gram", "kilo", "ton"})
      for (int form = 1; form <= 3; ++form) strings.edit({unit, form}, unit + std::to_string(form));
    strings.set("hours", "h").set("time_min", "m");
    // Dates are written in local time, so a fixed zone keeps the expected texts the same on every
    // machine.
    setenv("TZ", "UTC", 1);
  }
  void TearDown() override { strings = Value::table(); }
};

TEST_F(Converter, WritesTimes) {
  using namespace converter;
  // Worked values: 86700 = 86400 + 300 seconds is one day and five minutes, and the short form
  // keeps only the day. Time left stays in hours at 90000 seconds but turns to days at 172800.
  // getItemTime counts minutes, so 1440 is 24 hours, yet with time= true it takes seconds: 90061
  // is 25:01:01. With its last flag intToTime shows a blank for the colon at 58 and the colon at
  // 59. dateToText takes seconds, dateToTextFull milliseconds.
  const std::pair<std::string, std::string> cases[] = {
      {getTime(0), "00:00"},
      {getTime(65.9), "01:05"},
      {getTime(3605), "01:00:05"},
      {getTime(86400), "01:00:00:00"},
      {getHourMinutes(330), "00:05"},
      {getHourMinutes(7500, true, true), "2h 05m"},
      {getHourMinutes(7200, true, true), "2h "},
      {getShortTimeValue(30), "1m"},
      {getShortTimeValue(7300), "2h"},
      {getTextTime(45), ""},
      {getTextTime(86700), "1 day1 5 minute3"},
      {getTextTime(86700, true), "1 day1"},
      {getTextTime(111 * 31536000.0), "111 year1"},
      {getTimeLeftText(0), "0 minute3"},
      {getTimeLeftText(90000), "25 hour3"},
      {getTimeLeftText(172800), "2 day2"},
      {getTimeLeftText(10, 3600), "1 hour1"},
      {getTimeleft(99, 0.001), "17 minute3"},
      {getItemTime(1440), "24 hour2"},
      {getItemTime(535681), "1 year1"},
      {getItemTime(90061, v("{time= true}")), "25:01:01"},
      {intToTime(5), "00˸05"},
      {intToTime(60), "01˸00"},
      {intToTime(3600), "01˸00˸00"},
      {intToTime(5400, true), "01˸30"},
      {intToTime(58, false, true), "00 58"},
      {intToTime(59, false, true), "00˸59"},
      {dateToText(1000000000), "09.09 01:46"},
      {dateToTextFull(1000000000000), "09.09.2001 01:46"},
      {timeToDateText(0), "01.01.1970"},
  };
  for (const auto& [written, expected] : cases) EXPECT_EQ(written, expected);
  // The moment is a leap day, 12:34:56 in UTC.
  EXPECT_TRUE(
      getDate(1582979696).sameAs(v("{year4= 9, year= 2020, month= 2, day= 29, hour= 12, min= 34, sec= 56}")));
}

TEST_F(Converter, WritesNumbersAndWeights) {
  using namespace converter;
  // Rounding may carry into the next unit: 995 is "1k" and 999999 is "1kk", while a negative
  // amount is not shortened. Roman numerals stop at 3999, so "4000" gives that. Weights from 9.5
  // kilos are shown whole, here as 10. spaceToText pads by letters, not bytes: two Cyrillic
  // letters take four bytes and still get two blanks.
  const std::pair<std::string, std::string> cases[] = {
      {getNumber(1234567), "1 234 567"},
      {getNumber(1000), "1 000"},
      {numToDigit(-1234, " "), "1 234"},
      {numToDigit(12), "12"},
      {getQuantityK(994), "994"},
      {getQuantityK(995), "1k"},
      {getQuantityK(12345), "12.3k"},
      {getQuantityK(999999), "1kk"},
      {getQuantityK(-5000), "-5000"},
      {valueToPercent(0.12345), "12.35%"},
      {numberToPercent(0.25), "+25%"},
      {numberToPercent(-0.1), "-10%"},
      {numberToPercent(0.25, true), "25%"},
      {numberToSign(2.4), "+2"},
      {numberToSign(0.4), "0"},
      {arabicToRoman(14), "XIV"},
      {arabicToRoman("4000"), "MMMCMXCIX"},
      {arabicToRoman("x"), ""},
      {getItemWeight(999), "999 gram3"},
      {getItemWeight(1500), "1.5 kilo2"},
      {getItemWeight(9001), "9 kilo3"},
      {getItemWeight(9500), "10 kilo3"},
      {getItemWeight(2000000), "2 ton2"},
      {getItemWeight({}), ""},
      {spaceToText("Ыя", 4), "Ыя  "},
      {getString(v("{1, 11, 64}")), "0a,"},
      {getTableToText(v("{'a', 5}")), "a, 5"},
  };
  for (const auto& [written, expected] : cases) EXPECT_EQ(written, expected);
}

TEST_F(Converter, ReadsEditorsListsAndPrices) {
  using namespace converter;
  // Empty places between commas are skipped, and what looks like a number becomes one. A single
  // entry comes back bare, not in a table.
  EXPECT_TRUE(getTextToTable("a, b,,7").sameAs(v("{'a', 'b', 7}")));
  EXPECT_EQ(getTextToTable("5").number(), 5);
  EXPECT_TRUE(getTextToTable("").isNothing());
  EXPECT_TRUE(getTextToTable(" ").isText());
  // A discount of 50 means the earlier price is twice the present one, and it keeps the currency
  // sign, separators and decimals of the original. The amount for payment drops the sign and takes
  // a dot for the decimal comma; it is empty when the price has both comma and dot.
  const struct {
    const char *price, *before, *amount;
  } cases[] = {{"$1.99", "$3.98", "1.99"},
               {"199,00 €", "398,00 €", "199.00"},
               {"0,05 €", "0,10 €", "0.05"},
               {"1 234,50", "2 469,00", "1234.5"},
               {"RUB 1,234.50", "RUB 2,469.00", ""}};
  for (const auto& [price, before, amount] : cases) {
    const Value offer = Value::record({{"price", price}, {"discount", 50}});
    EXPECT_EQ(getPriceBeforeDiscount(offer), before);
    EXPECT_EQ(getPriceToYookassa(offer), amount);
  }
}

TEST(Geometry, KnowsDirections) {
  // Degrees are the angle turned by 90 and kept within a half circle either way: pi gives 180 + 90
  // = 270, written as -90. Two equal points have no direction and get pi / 2.
  const struct {
    double x, y, angle, degrees;
  } cases[] = {
      {1, 0, 0, 90}, {0, 1, M_PI / 2, 180}, {0, -1, -M_PI / 2, 0}, {-1, 0, M_PI, -90}, {0, 0, M_PI / 2, 180}};
  for (const auto& [x, y, angle, degrees] : cases) {
    EXPECT_NEAR(geometry2::getAngle(0, 0, x, y), angle, 1e-12);
    EXPECT_NEAR(geometry2::getAngleDegrees(0, 0, x, y), degrees, 1e-9);
  }
}

TEST(Geometry, CutsSegmentsAndAreas) {
  using namespace geometry2;
  // Lines are given as a, b, c of ax + by + c = 0: x - y = 0 and x + y - 2 = 0 meet at 1, 1.
  EXPECT_EQ(getInterLine({1, -1, 0}, {1, 1, -2}), (Point{1, 1}));
  // A segment that merely touches the other with its end counts as crossing it.
  EXPECT_TRUE(checkInterTwoSegment({0, 0}, {2, 0}, {1, 0}, {1, 5}));
  EXPECT_FALSE(checkInterTwoSegment({0, 0}, {2, 0}, {1, 1}, {1, 5}));
  // Both ends lie inside the square, so its border is never crossed.
  EXPECT_FALSE(interSquare({0, 0, 1, 1}, {0, 0}, {0.2, 0.2}));
  // The square is centred on 0, 0 and has sides of 1. The area is that of the smaller part cut
  // off: the line x = 0.25 leaves 0.25 * 1, and the slanting one a corner triangle with legs of
  // 0.25, hence 0.03125. Touching a corner or running along a side gives 0, but a segment that
  // misses the square or ends inside it gives no area at all.
  const struct {
    Point from, to;
    std::optional<double> area;
  } cases[] = {{{-2, 0}, {2, 0}, 0.5},
               {{0.25, -2}, {0.25, 2}, 0.25},
               {{-1, 0.25}, {0.25, -1}, 0.03125},
               {{0.25, -1}, {-1, 0.25}, 0.03125},
               {{-1, 0}, {0, -1}, 0},
               {{-2, -0.5}, {2, -0.5}, 0},
               {{-2, 0}, {0, 0}, {}},
               {{-2, 3}, {2, 3}, {}}};
  for (const auto& [from, to, area] : cases) {
    const std::optional<double> cut = getCutoffLineToSquare(from, to, {0, 0, 1, 1});
    EXPECT_EQ(cut.has_value(), area.has_value()) << from.x << " " << from.y;
    EXPECT_NEAR(cut.value_or(0), area.value_or(0), 1e-9) << from.x << " " << from.y;
  }
  for (int i = 0; i < 200; ++i) {
    const Point offset = getCircleRandomXY(5, 9);
    const double distance = std::hypot(offset.x, offset.y);
    EXPECT_TRUE(distance > 4.999 && distance < 9.001);
  }
}

TEST(SourceWork, WritesWhatTheReaderReadsBack) {
  // Chosen to break a careless writer: quotes and a line break within text, a "]]" that would
  // close a long string too early, a backslash, a key with a blank, a nil inside a list and a
  // numbered key far beyond its end.
  const Value list = v(R"({
    {id= "wood", weight= 500, isStack= true, tagList= {"a", nil, "c"}, text= [[She said "no"
and left]]},
    {id= "back\\slash", odd= "]] \" \n ]", ["two words"]= 1, [0]= "zero", [900]= "far"},
    {5, "mixed", {[3]= 1}}, {}, "text", false, 0.1})");
  const std::string written = sourceWork::fileToSource(list);
  const ListResult again = readList(written);
  EXPECT_EQ(again.error, "") << written;
  EXPECT_TRUE(again.value.sameAs(list)) << written;
  // Writing the reread list gives the same text again, so the order of fields does not depend on
  // how the table was filled.
  EXPECT_EQ(sourceWork::fileToSource(again.value), written);
}

TEST(SourceWork, KeepsEveryShippedListAsItIs) {
  engine::setFolder(engine::Folder::resources, projectFolder());
  for (const std::string& path : contentFiles("")) {
    const Value list = content(path);
    // tableToSource gives only the table, and "return" in front makes it a whole list file.
    const std::string written = "return " + sourceWork::tableToSource(list, ",\n");
    const Value again = readList(written).value;
    EXPECT_TRUE(again.sameAs(list)) << path;
    EXPECT_EQ("return " + sourceWork::tableToSource(again, ",\n"), written) << path;
    EXPECT_TRUE(fromJson(toJson(list)).sameAs(list)) << path;
  }
}

TEST(SourceWork, OrdersFieldsAsEditorsExpect) {
  using namespace sourceWork;
  // Fields without a fixed place come first, here by alphabet, followed by id, name, isOn and need
  // in an order of their own.
  EXPECT_EQ(eventToSource(v("{need= {1}, name= 'n', isOn= true, id= 'x', zeta= 1, depreciation= 2}")),
            R"({depreciation= 2,zeta= 1,id= "x",name= "n",isOn= true,need= {1}})");
  // A small gap is filled with nil, so that the entries behind it keep their positions without
  // written keys.
  EXPECT_EQ(tableToSource(v("{b= 1, a= 2, 7, [3]= 9}")), "{7,nil,9,a= 2,b= 1}");
  EXPECT_EQ(tableToSource(v("{1, {2}}"), ",\n", "\t"), "{\t1,\n\t{2}}");
  // Keys are sorted as numbers; as text, 10 would come before 2.
  EXPECT_EQ(listToSource(v("{[10]= 'c', [2]= {a= 1}, [1]= 5}")), "\t[1]= 5,\n\t[2]= {a= 1},\n\t[10]= \"c\"");
  EXPECT_EQ(eventToSource({}), "{}");
  // The link to a parent and callbacks are left out of the copy.
  const Value record = Value::record({{"a", 1}, {"parent", v("{}")}, {"run", callback({})}});
  EXPECT_TRUE(copyObj(record).sameAs(v("{a= 1}")));
}

TEST(Slots, EmptyTheYoungestFirst) {
  // Static because a local class cannot use the ordinary local variables of the function around
  // it.
  static std::vector<int> ended;
  struct Subsystem {
    int number;
    ~Subsystem() { ended.push_back(number); }
  };
  Slot<Subsystem> one, two, three;
  one.make(1);
  two.make(2);
  three.make(3);
  // Refilling ends number 1 and makes this slot the youngest, so by age the order is now two,
  // three, one. The list is then emptied to forget that 1, and after two is cleared by hand,
  // clearAll ends 4 before 3.
  one.make(4);
  ended.clear();
  two.clear();
  EXPECT_FALSE(two);
  SlotBase::clearAll();
  EXPECT_EQ(ended, (std::vector{2, 4, 3}));
}

TEST(Registry, GivesRecordsTheirDerivedFields) {
  strings = v("{items= {wood= 'Wood'}}");
  Registry items("item");
  items.defaults = v("{hp= 10, flags= {x= 1}}");
  // Covers each derived field: a stored false gives way to the default hp, flags are merged, tags
  // become {a, b} plus c minus a, the name is looked up in the texts by its path, and iconFile
  // takes the place of the default picture's file name.
  const Value wood = items.init(
      v("{id= 'wood', hp= false, flags= {y= 2}, tagList= {'a', 'b'}, addTags= {'c'}, removeTags= {'a'},"
        " nameId= {'items', 'wood'}, iconPath= 'image/default_image.png', iconFile= 'w'}"));
  EXPECT_EQ(wood["classId"].text(), "item");
  EXPECT_EQ(wood["objNum"].number(), 1);
  EXPECT_EQ(wood["hp"].number(), 10);
  EXPECT_TRUE(wood["flags"].sameAs(v("{y= 2, x= 1}")));
  EXPECT_TRUE(wood["tagList"].sameAs(v("{'b', 'c'}")));
  EXPECT_TRUE(wood["tagTable"].sameAs(v("{b= true, c= true}")));
  EXPECT_EQ(wood["name"].text(), "Wood");
  EXPECT_EQ(wood["icon"].text(), "image/w.png");
  // The id counts as a tag too, although tagTable does not list it. An empty tag never matches.
  EXPECT_TRUE(checkTag(wood, "wood") && checkTag(wood, "b") && !checkTag(wood, "a") && !checkTag(wood, {}));

  // These two undo the filling before a record is written out: derived fields go, and so do values
  // that came from the defaults, even x inside flags. The tags stay as merged, and hp is absent,
  // not false again.
  items.clearObjAttribute(wood);
  items.clearObjDefault(wood);
  EXPECT_TRUE(
      wood.sameAs(v("{id= 'wood', flags= {y= 2}, tagList= {'b', 'c'}, nameId= {'items', 'wood'},"
                    " iconPath= 'image/default_image.png', iconFile= 'w'}")));
  strings = Value::table();
}

TEST(Registry, MakesLiveCopiesThatCanBeSaved) {
  Registry diseases("disease");
  diseases.init(v("{id= 'cold', time= 60, effect= {hp= -1}}"));
  const Value first = diseases.newObj(v("{id= 'cold', time= 30}"));
  // A live object may itself serve as the pattern: its objId leads back to the record, and the
  // copy gets the next number.
  Value second = diseases.newObj(first);
  EXPECT_EQ(first["id"].number(), 1);
  EXPECT_EQ(first["objId"].text(), "cold");
  EXPECT_EQ(first["time"].number(), 30);
  EXPECT_EQ(first.get("effect", "hp").number(), -1);
  EXPECT_EQ(second["id"].number(), 2);

  Value held = diseases.newObj(v("{id= 'cold'}"));
  // Neither a link to another live object nor a callback belongs in saved data, so both must be
  // missing below. The saved id is that of the record, not the running number.
  held.set("owner", second).set("call", callback({}));
  const Value data = diseases.copyDataFromObj(held);
  EXPECT_TRUE(data.sameAs(v("{id= 'cold', time= 60, effect= {hp= -1}, isObj= true}"))) << toJson(data);
}

TEST(Registry, ListsWhatPassesAFilterInOrder) {
  Registry places("place");
  places.initList(
      v("{{id= 'town_b', level= 3, tagList= {'x'}}, {id= 'town_a', tagList= {'y'}},"
        " {id= 'camp', level= 1, name= 'My TOWN'}}"));
  const auto ids = [&](const char* filter) {
    std::string text;
    for (const Value& id : places.getList(v(filter))) text += id.str() + " ";
    return text;
  };
  // A record without the field sorts before all others, and so comes last when the order is
  // reversed.
  EXPECT_EQ(ids("{sortId= 'level'}"), "town_a camp town_b ");
  EXPECT_EQ(ids("{sortId= 'level', isDesc= true}"), "town_b camp town_a ");
  // searchText ignores case but looks at ids only, which is why camp is missing despite its name.
  // findText below looks at names as well and finds all three.
  EXPECT_EQ(ids("{searchText= 'TOWN', sortId= 'id'}"), "town_a town_b ");
  EXPECT_EQ(ids("{tag= 'x'}"), "town_b ");
  // One of the listed tags is enough.
  EXPECT_EQ(ids("{tagList= {'x', 'y'}, sortId= 'id'}"), "town_a town_b ");
  EXPECT_EQ(places.getFindObjList(v("{findText= 'Town'}")).size(), 3);
}

TEST(Registry, FindsElementsOfItsLists) {
  Registry hero("character");
  // Entries may name their thing in three ways: by the first element, by id or by objId. Positions
  // count from 1.
  hero.table = v("{bag= {{'wood', 2}, {id= 'rope'}, {objId= 'cold'}, {id= 'rope'}}}");
  EXPECT_EQ(hero.getObj("bag", "wood").position, 1);
  EXPECT_EQ(hero.getObjFromList("bag", "cold").position, 3);
  EXPECT_FALSE(hero.getObj("bag", "stone"));
  // Both ropes go, not just the first, which leaves two of four entries.
  hero.removeObjFromList("bag", "rope");
  EXPECT_EQ(hero.get("bag").length(), 2);
}

TEST(Registry, RunsItsDivisionsOfTheTimer) {
  struct Counting : Registry {
    Counting() : Registry("x") {}
    void tick() override { ++runs[0]; }
    void tick5() override { ++runs[1]; }
    void tick10() override { ++runs[2]; }
    void tick25() override { ++runs[3]; }
    void tick50() override { ++runs[4]; }
    void tick100() override { ++runs[5]; }
    std::vector<int> runs = std::vector<int>(6);
  } counting;
  // A hundred ticks are one full round of the slowest division, so each count is 100 divided by
  // its step.
  for (int i = 0; i < 100; ++i) counting.timerTick();
  EXPECT_EQ(counting.runs, (std::vector{100, 20, 10, 4, 2, 1}));
}

TEST(Registry, SetsADamagedFileAsideAndStartsAnew) {
  OwnFolders folders;
  struct Settings : Registry {
    Settings() : Registry("setting") {}
    void create() override { table = v("{isNew= true}"); }
  };
  Settings first;
  // There is no file yet, so create fills the table.
  first.load();
  EXPECT_TRUE(first.get("isNew"));
  first.edit("music", 0);
  EXPECT_TRUE(first.save());
  Settings second;
  second.load();
  EXPECT_TRUE(second.table.sameAs(first.table));

  // Cut off in the middle, as by a broken write. Loading must start anew through create and keep
  // the damaged text under another name instead of losing it.
  engine::writeFile("setting.json", "{\"music\":");
  second.load();
  EXPECT_FALSE(second.table["music"]);
  EXPECT_FALSE(engine::fileExists("setting.json"));
  EXPECT_EQ(engine::readFile("setting.json.damaged1"), "{\"music\":");
}

TEST(GraphicRegistry, BuildsOnFirstOpeningOnly) {
  struct Screen : Graphic {
    void open(const Value& parameters) override { isOpen = true, opened.push(parameters); }
    void close(const Value&) override { isOpen = false; }
    void update(const Value&) override { ++updates; }
    void tick(int number) override { ticks += number % 10 == 0; }
    Value opened = Value::table();
    int updates = 0, ticks = 0;
  };
  struct Screens : GraphicRegistry {
    engine::Ref<Graphic> create(Key id) override {
      ++built;
      return id == Key("message") ? engine::Ref<Graphic>(new Screen) : nullptr;
    }
    int built = 0;
  } screens;
  // Neither updating nor closing builds a screen that was never opened. Opening an unknown one
  // does ask create, which gives null, so the count is 1.
  screens.update("message");
  screens.close("message");
  screens.open("unknown");
  EXPECT_EQ(screens.built, 1);
  const Value record = v("{id= 'message', title= 'T'}");
  // Opens by the record's id and passes the whole record on; the next opening, by bare id, reuses
  // the same screen with 5 as its parameter.
  screens.open(record);
  screens.open("message", 5);
  EXPECT_EQ(screens.built, 2);
  auto& screen = dynamic_cast<Screen&>(*screens.getObj("message"));
  EXPECT_TRUE(screen.opened[1] == record);
  EXPECT_EQ(screen.opened[2].number(), 5);
  // Any twenty numbers in a row hold two multiples of ten. The second twenty add nothing, because
  // a closed screen gets no ticks.
  for (int i = 0; i < 20; ++i) screens.timerTick();
  screens.close(record);
  for (int i = 0; i < 20; ++i) screens.timerTick();
  EXPECT_EQ(screen.ticks, 2);
}

TEST(Content, TakesWorkingCopiesInTestBuildsOnly) {
  OwnFolders folders;
  // Points the resources into this test's documents, where it can write its own "shipped" list.
  engine::setFolder(engine::Folder::resources, engine::pathOf("", engine::Folder::documents));
  engine::writeFile("content/items/item_list.lua", "return {'shipped'}");
  const auto taken = [] { return content("items/item_list", true)[1].str(); };
  EXPECT_EQ(taken(), "shipped");
  // A working copy lies under its bare file name, without the folders of the shipped path.
  engine::writeFile("item_list.lua", "return {'edited'}");
  EXPECT_EQ(taken(), "shipped");
  TEST_BUILD = true;
  EXPECT_EQ(taken(), "edited");
  // Even in a test build, the working copy is used only when the caller asks for it with the
  // second argument.
  EXPECT_EQ(content("items/item_list")[1].str(), "shipped");
  // A list may hold data but no calls, so this copy cannot be read and the shipped one is used
  // instead.
  engine::writeFile("item_list.lua", "return {os.exit()}");
  EXPECT_EQ(taken(), "shipped");
  TEST_BUILD = false;
  // A missing list still gives a table, so callers can go through it without a check.
  EXPECT_TRUE(content("items/missing").isTable());
}

TEST(Registry, FetchesEachFileOnceAndWaitsLongerAfterEachFailure) {
  OwnFolders folders;
  engine::resetTime();
  engine::writeFile("served/a.png", "picture");
  remoteResources = "file://" + engine::pathOf("served/", engine::Folder::documents);
  struct Pictures : Registry {
    Pictures() : Registry("images") {}
    void whenFetched(const Value& record) override { arrived += record["id"].str() + " "; }
    std::string arrived;
  } pictures;
  const auto settle = [] {
    // Moves the engine's clock by thirty frames and sleeps a little in each, so that work which
    // needs real time gets some too.
    for (int frame = 0; frame < 30; ++frame) {
      engine::advance(engine::kFrameTime);
      usleep(1000);
    }
  };

  // Two records that want the same file. Both must hear of its arrival, and the first only once,
  // although it is queued twice.
  const Value first = v("{id= 1, serverFile= 'a.png', pathFile= 'image/a.png'}"), second = copy2(first);
  second.tableOrNull()->set("id", 2);
  pictures.addLoadFile(first);
  EXPECT_FALSE(pictures.checkLoadFile(first)) << "the one that runs counts as queued";
  pictures.addLoadFile(first);
  pictures.addLoadFile(second);
  settle();
  EXPECT_EQ(pictures.arrived, "1 2 ");
  EXPECT_TRUE(Registry::isFetched(first));
  EXPECT_FALSE(pictures.checkLoadFile(first));

  const Value missing = v("{id= 3, serverFile= 'b.png', pathFile= 'image/b.png'}");
  // Lets one fetch fail, then moves the engine's clock on second by second until the record may be
  // queued again; the number of steps is the wait.
  const auto failAndCountSeconds = [&] {
    pictures.addLoadFile(missing);
    settle();
    int seconds = 0;
    for (; !pictures.checkLoadFile(missing); ++seconds) engine::advance(1000);
    return seconds;
  };
  const int wait = failAndCountSeconds();
  EXPECT_GE(wait, 5);
  // The wait at least doubles. The 1 taken off allows for counting in whole seconds and for time
  // that passes while settling.
  EXPECT_GE(failAndCountSeconds(), 2 * wait - 1);
  EXPECT_FALSE(Registry::isFetched(missing));
  EXPECT_EQ(pictures.arrived, "1 2 ");
  remoteResources.clear();
}

}  // namespace
}  // namespace vastel
