/*
 * Checks how the profile is saved and restored, how caps, sessions, days and votes are counted,
 * and how two records merge. Each test begins at the same noon, edits fields or sets the clock,
 * lets tick10, update or toMerge work on the record, and reads the result back through get.
 */
#include "rules/account/profile.h"

#include <gtest/gtest.h>

#include "fixture.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"

namespace vastel {
namespace {

// Rounds down to midnight UTC and adds twelve hours: 19675 whole days are 1699920000, and 43200
// more make 1699963200.
constexpr int64_t kNoon = 1'700'000'000 / 86400 * 86400 + 43200;

class ProfileTest : public testing::Test, protected HeadlessGame {
 protected:
  ProfileTest() { engine::setEpochSeconds(kNoon); }
  // As after the end of the program: nothing is remembered but the files.
  static void restart() { main::profile.make().prepare(); }
};

TEST_F(ProfileTest, TheProfileIsWrittenOncePerRoundAndAtTheEnd) {
  restart();
  Profile& profile = *main::profile;
  profile.setCaps(30);
  profile.save();
  EXPECT_FALSE(engine::fileExists("profile.txt"));
  engine::advance(engine::kFrameTime);
  EXPECT_TRUE(engine::fileExists("profile.txt"));
  profile.addCaps(5);
  profile.save();
  // No frame passes after the second save, so 35 comes back only if the waiting save is written on
  // the way; otherwise it would be 30.
  restart();
  EXPECT_EQ(main::profile->getCaps(), 35);

  EXPECT_TRUE(main::profile->backup());
  engine::writeFile("profile.txt", "damaged");
  restart();
  EXPECT_EQ(main::profile->getCaps(), 35);
  EXPECT_EQ(main::profile->get("installDate", "timeFloat").number(), 12);
}

TEST_F(ProfileTest, CapsNeverFallBelowNothing) {
  Profile& profile = *main::profile;
  EXPECT_EQ(profile.getCaps(), 0);
  profile.setCaps(30);
  // A negative price must not become income: 30 stays 30, not 40.
  profile.spendCaps(-10);
  EXPECT_EQ(profile.getCaps(), 30);
  profile.spendCaps(50);
  EXPECT_EQ(profile.getCaps(), 0);
}

TEST_F(ProfileTest, SessionsEndAfterAQuarterOfAnHour) {
  Profile& profile = *main::profile;
  main::level->boost.buy(10000);
  profile.tick10();
  EXPECT_EQ(profile.get("sessionCount").number(), 1) << "a new record begins in its first session";
  const struct {
    int gap, sessions;
    bool isStore;
  } cases[] = {{899, 1, false}, {900, 2, false}, {3599, 3, false}, {3600, 4, true}};
  // Gaps run from one tick to the next, so now adds them up: 899 stays in session 1, 900 begins
  // the second, 3599 the third, and 3600 the fourth, now with isStoreRFAdvert.
  int64_t now = engine::epochSeconds();
  for (const auto& [gap, sessions, isStore] : cases) {
    engine::setEpochSeconds(now += gap);
    profile.tick10();
    EXPECT_EQ(profile.get("sessionCount").number(), sessions) << gap;
    EXPECT_EQ(static_cast<bool>(profile.get("isStoreRFAdvert")), isStore) << gap;
  }
  EXPECT_EQ(main::level->boost.getTime(), 10000 - 899 - 900 - 3599 - 3600);
}

TEST_F(ProfileTest, TheRatingIsAskedForOnceADayAfterSomethingGood) {
  Profile& profile = *main::profile;
  main::character->createNew({});
  main::level->editHeroValue("levelMax", 19);
  profile.edit("adRewardDailyCount", 3);
  profile.tick10();
  EXPECT_EQ(profile.get("dayInGame").number(), 1);
  EXPECT_FALSE(profile.get("adRewardDailyCount"));
  EXPECT_FALSE(profile.get("isWarningVote"));
  // Both flags are set, yet levelMax 19 still holds the vote back; 20 lets the next tick raise
  // isWarningVote.
  main::cache->edit("isQuestVote", true);
  main::cache->edit("isLevelUpVote", true);
  EXPECT_FALSE(profile.checkAccessVote()) << "too early for a new level";
  main::level->editHeroValue("levelMax", 20);
  profile.tick10();
  EXPECT_TRUE(profile.get("isWarningVote"));
  profile.openVote();
  EXPECT_FALSE(profile.checkAccessVote());
  // openVote ends the asking for this day; a full 86400 seconds later the tick counts day 2 and
  // asks again.
  engine::setEpochSeconds(kNoon + 86400);
  profile.tick10();
  EXPECT_TRUE(profile.get("isWarningVote"));
  EXPECT_EQ(profile.get("dayInGame").number(), 2);
  profile.voteRate(5, true);
  EXPECT_FALSE(profile.checkAccessVote());
}

TEST_F(ProfileTest, MergingKeepsTheLongerRecordAndAllDevices) {
  Profile& profile = *main::profile;
  profile.edit("timeInGame", 10);
  profile.edit("pincode", "1234");
  // The copy leaves the pincode out, so the 1234 found after the merge can only be the one this
  // record already had.
  Value other = profile.getCopy();
  EXPECT_FALSE(other["pincode"]);
  other.set("timeInGame", 20).set("deviceList", Value::list({"old"})).set("timeGift", 7);
  profile.toMerge(other);
  EXPECT_EQ(profile.get("timeInGame").number(), 20);
  EXPECT_TRUE(profile.get("deviceList").sameAs(Value::list({"old", "device1"})));
  EXPECT_EQ(profile.get("pincode").text(), "1234");
  EXPECT_EQ(profile.get("timeGift").number(), 7);
  EXPECT_EQ(profile.get("timeChangeName").number(), kNoon);
}

TEST_F(ProfileTest, TwoAccountsCapsNeverAddUp) {
  Profile& profile = *main::profile;
  profile.edit("loginOnline", "one");
  // Copied before the caps are added, so it holds 0. Despite its far longer timeInGame, the record
  // of another loginOnline replaces neither the 50 nor the name.
  Value other = profile.getCopy();
  profile.addCaps(50);
  other.set("loginOnline", "two").set("timeInGame", 1e6).set("lineage", {});
  profile.toMerge(other);
  EXPECT_EQ(profile.getCaps(), 50);
  EXPECT_EQ(profile.get("loginOnline").text(), "one");
}

TEST_F(ProfileTest, ListsOfDevicesAndPurchasesStayShort) {
  Profile& profile = *main::profile;
  profile.edit("phoneList", {});
  for (int i = 1; i <= 25; ++i) profile.edit("phoneList", Value::record({{"deviceID", i}}), "insert");
  for (int i = 1; i <= 130; ++i) profile.edit("shoppingList", i, "insert");
  // Of 130 purchases the last 100 stay, so the first is 31. The 25 phones become 21 and only then
  // 20, with device1 last, as when this device is added after the cut.
  profile.update();
  EXPECT_EQ(profile.get("phoneList").length(), 21);
  EXPECT_EQ(profile.get("shoppingList", 1).number(), 31);
  profile.update();
  EXPECT_EQ(profile.get("phoneList").length(), 20);
  EXPECT_EQ(profile.get("phoneList", 20, "deviceID").text(), "device1");
}

}  // namespace
}  // namespace vastel
