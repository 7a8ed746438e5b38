/*
 * Advertisements are played by a scripted service, from loading through showing to the reward, in
 * both of its variants. tuneIn() puts the service in place, load() gets an advertisement ready and
 * lets the common wait run out, and watch() shows it to its end. Rewards are counted by the daily
 * counter in the profile. Waiting times follow the clock of the device while the service answers
 * in engine time, so the tests move both. The last test draws television prizes and holds them to
 * their rules of rarity.
 */
#include <gtest/gtest.h>

#include "base/constants.h"
#include "base/json.h"
#include "base/text.h"
#include "customer.h"
#include "engine/services.h"
#include "fixture.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/places/location.h"
#include "rules/shop/ad.h"
#include "rules/shop/ad_tv.h"
#include "services/storage/cache.h"

namespace vastel {
namespace {

using customer::held;
using Outcome = engine::AdvertScript::Outcome;

class Adverts : public testing::Test, protected HeadlessGame {
 protected:
  Adverts() { begin(); }
  static void begin() {
    main::game->start({.isNew = true, .hardId = "easy"});
    main::game->timePause();
  }
  // From here on the game is a phone's, whose service has started.
  static void tuneIn(bool isKit, Outcome outcome = Outcome::watched) {
    GOOGLE_PC = false, HUAWEI = isKit;
    // The service has to be in place before the advertising object is rebuilt and started.
    engine::services().adverts = engine::fakeAdverts({.isKit = isKit, .outcome = outcome});
    main::ad.make().initAll();
    // Each call begins a fresh day; otherwise a second round in a loop would get the other type of
    // advertisement and longer waits.
    for (const Key key : {"adRewardDailyCount", "adLoadDailyCount", "adRewardTable"})
      main::profile->edit(key, {});
    main::ad->verifyLoad();
    engine::advance(1000);
  }
  static void pass(int seconds) {
    // Both times move: the clock ends the waits, and the engine delivers the answers of the
    // service.
    engine::setEpochSeconds(engine::epochSeconds() + seconds);
    engine::advance(2000);
  }
  static void load() {
    main::ad->verifyLoad();
    pass(60);
  }
  static void watch(Key adId) {
    load();
    main::ad->show(adId);
    engine::advance(6000);
  }
  static double rewards() { return main::profile->get("adRewardDailyCount").number(); }
  static std::string lastMessage() { return screens().opened.back().parameters["text"].str(); }
};

TEST_F(Adverts, OnlyOneThatIsWatchedToItsEndPaysAndNoneLeavesTheCurtainDown) {
  for (const bool isKit : {false, true})
    for (const Outcome outcome : {Outcome::watched, Outcome::closedEarly, Outcome::loadFails,
                                  Outcome::neverLoads, Outcome::showFails}) {
      SCOPED_TRACE(testing::Message() << isKit << " " << static_cast<int>(outcome));
      tuneIn(isKit, outcome);
      const double before = held("emba_fuel");
      watch("ad_emba2");
      EXPECT_EQ(held("emba_fuel") - before, outcome == Outcome::watched ? 3 : 0);
      // The count is 1 after a watched one and 0 after the rest, as the comparison turns into a
      // number.
      EXPECT_EQ(rewards(), outcome == Outcome::watched);
      EXPECT_FALSE(main::interface->isOpen("loading"));
      EXPECT_FALSE(main::ad->isLoaded);
    }
}

TEST_F(Adverts, TheSecondOfADayIsAnInterstitialWhichPaysOnceWhenItIsClosed) {
  tuneIn(false);
  watch("lock");
  EXPECT_EQ(Advert::getLoadAdType(), "interstitial");
  watch("shop");
  // A reward reported after the interstitial was closed and paid must not count again: 2, not 3.
  main::ad->hear({.phase = "userReceivedReward"});
  EXPECT_EQ(rewards(), 2);
  EXPECT_EQ(Advert::getLoadAdType(), "rewardedVideo");
}

TEST_F(Adverts, WhatWasLoadedIsShownThoughTheDayHasTurned) {
  tuneIn(false);
  // One load already counted makes this an interstitial. Clearing the count afterwards changes the
  // type due next, but not the one in hand.
  main::profile->edit("adLoadDailyCount", 1);
  load();
  main::profile->edit("adLoadDailyCount", {});
  watch("shop");
  EXPECT_EQ(rewards(), 1);
}

TEST_F(Adverts, ALoadThatNeverAnswersIsGivenUpAfterTheCommonWait) {
  for (const bool isKit : {false, true}) {
    tuneIn(isKit, Outcome::neverLoads);
    main::ad->verifyLoad();
    pass(30);
    // Halfway through, another call must not start the wait anew, so less than 31 seconds remain.
    main::ad->verifyLoad();
    EXPECT_LT(Advert::getCooldownCommon(), 31);
    pass(30);
    main::ad->verifyLoad();
    // After 60 seconds the silent load is given up and a new one begins with a full wait.
    EXPECT_EQ(Advert::getCooldownCommon(), 60);
    EXPECT_EQ(main::profile->get("adLoadDailyCount").number(), isKit ? 0 : 1);
  }
}

TEST_F(Adverts, ASlowServiceHoldsTheStartForFiveSeconds) {
  GOOGLE_PC = false;
  engine::services().adverts = engine::fakeAdverts({.startTime = 8000});
  const StartPause pause;
  startActions("89%").front()->run(pause);
  // The start is held at 4900 and let go by 5150. The service is ready only at 8000 and must still
  // be of use then.
  engine::advance(4900);
  EXPECT_TRUE(pause.isHeld());
  engine::advance(250);
  EXPECT_FALSE(pause.isHeld());
  engine::advance(3000);
  watch("shop");
  EXPECT_EQ(rewards(), 1);
}

TEST_F(Adverts, WaitsGrowWithTheDayAreSharedByTheBoxesAndOutlastNoClock) {
  // The wait grows in steps: 60 seconds at 3 rewards, 180 from 4 to 8, 600 at 9 and 1200 at 14.
  for (const auto& [count, seconds] : {std::pair(3, 60), {4, 180}, {8, 180}, {9, 600}, {14, 1200}}) {
    main::profile->edit("adRewardDailyCount", count);
    EXPECT_EQ(Advert::getCooldownCommonMax(), seconds);
  }
  customer::give("emba_ad_box", 2);
  Advert(main::ad->get("ad_emba1")).reward();
  EXPECT_EQ(held("emba_ad_box"), 1);
  // Only ad_emba1 was rewarded, yet ad_emba3 has to wait as well.
  EXPECT_EQ(Advert(main::ad->get("ad_emba3")).getCooldown(), 30);
  // A clock set back would add 5000 seconds to the wait; it is capped at the common maximum of
  // 1200.
  engine::setEpochSeconds(engine::epochSeconds() - 5000);
  EXPECT_EQ(Advert(main::ad->get("ad_emba3")).getCooldownAll(), 1200);
}

TEST_F(Adverts, ARefusalSaysWhy) {
  main::ad->show("shop");
  EXPECT_EQ(lastMessage(), tr("noAdverts"));
  EXPECT_FALSE(main::ad->isProcessInited || main::ad->isProcessLoaded);
  tuneIn(false);
  main::ad->show("shop");
  // The load begun by tuneIn() isn't finished yet. A second later it is, and the common wait
  // becomes the reason.
  EXPECT_TRUE(lastMessage().starts_with(tr("wait_for_load_ad") + ": "));
  engine::advance(1000);
  EXPECT_TRUE(main::ad->checkShow("shop").reason.starts_with(tr("wait_for_ad") + ": "));
  main::server->edit("access", {});
  EXPECT_EQ(main::ad->checkShow("shop").reason, tr("inet_for_ad"));
  EXPECT_FALSE(main::ad->checkShow("nothing"));
}

TEST_F(Adverts, ConsentThatWasAnsweredIsRemembered) {
  tuneIn(false);
  load();
  EXPECT_TRUE(main::setting->get("userCmpTable", main::server->getOfflineUserId().str()));
}

TEST_F(Adverts, ATestBuildPlaysItsOwn) {
  for (const bool isKit : {false, true}) {
    TEST_BUILD = true;
    tuneIn(isKit, Outcome::neverLoads);
    engine::advance(4000);
    watch("lock");
    const Value played = animations().played.back();
    ASSERT_EQ(played["id"].text(), "ad_test");
    EXPECT_EQ(rewards(), 0);
    // The reward hangs on the animation's callback, which is called by hand here; until then the
    // count stays 0.
    call(played["callback"], played);
    EXPECT_EQ(rewards(), 1);
  }
}

TEST_F(Adverts, ASetThatWasFoundIsUsedUpAndItsPrizeOutlivesAKill) {
  tuneIn(false);
  customer::give("ad_tv", 1);
  const double before = main::profile->getCaps();
  watch("ad_tv");
  EXPECT_EQ(held("ad_tv"), 0);
  EXPECT_TRUE(main::profile->get("findTvLastTime"));
  // The game is killed without a save of its own after the prize, so the 15 caps must already be
  // on disk.
  kill();
  launch();
  EXPECT_EQ(main::profile->getCaps() - before, 15);
}

TEST_F(Adverts, OneOpensTheLockBeforeWhichTheSurvivorStands) {
  const Value safe = main::location->lock.get("safe");
  EXPECT_EQ(main::location->lock.getMethodObjList(safe).size(), 2u);
  tuneIn(true);
  load();
  // A loaded advertisement adds a third way to open the safe.
  EXPECT_EQ(main::location->lock.getMethodObjList(safe).size(), 3u);
  const Value place = fromJson(R"({"id":"bank","lockDataList":[{"id":"safe"}]})");
  // The cached area is the place where he stands, and show("lock") finds the lock through it.
  main::cache->edit("area", place);
  ASSERT_TRUE(main::location->getLockObj(place));
  main::ad->show("lock");
  engine::advance(2000);
  EXPECT_FALSE(main::location->getLockObj(place));
}

TEST_F(Adverts, TheTelevisionKeepsItsPromises) {
  int lastRank = 0, withoutUncommon = 0, withoutRare = 0;
  for (int draw = 1; draw <= 100; ++draw) {
    SCOPED_TRACE(draw);
    // Read before start(), which puts the new prize in its place.
    const double lastId = main::adTv->getValue("lastId");
    main::adTv->start(main::ad->get("shop"));
    const Value prize = main::adTv->get(static_cast<int>(main::adTv->getValue("lastId")));
    int rank = static_cast<int>(prize["rank"].number());
    // Draws 1, 20, 40 and so on give the fixed prize 6. Its rank counts as 0, so it limits no draw
    // after it.
    if (draw == 1 || draw % 20 == 0) {
      EXPECT_EQ(prize["id"].number(), 6);
      rank = 0;
    } else {
      EXPECT_NE(prize["id"].number(), lastId);
      // Only rank 1 may come twice running.
      EXPECT_TRUE(rank == 1 || rank != lastRank);
      // After five draws without rank 2 it is due, and it goes before rank 3, due after twenty. If
      // both are due, rank 3 follows on the next draw that isn't fixed.
      EXPECT_TRUE(withoutUncommon >= 5 ? rank == 2 : withoutRare < 20 || rank == 3);
    }
    withoutUncommon = rank == 2 ? 0 : withoutUncommon + 1;
    withoutRare = rank == 3 ? 0 : withoutRare + 1;
    lastRank = rank;

    const auto isReel = [](const Value& one) { return one["id"].text() == "ad_tv"; };
    const Value reel =
        (*std::find_if(animations().played.rbegin(), animations().played.rend(), isReel))["itemList"];
    EXPECT_LE(reel.length(), 16);
    // The reel must stop on the prize that was drawn, and no two neighbours before it are alike.
    EXPECT_EQ(reel.get(reel.length(), 1), prize[1]);
    for (int at = 2; at < reel.length(); ++at) EXPECT_NE(reel.get(at, 1), reel.get(at - 1, 1));
  }
}

}  // namespace
}  // namespace vastel
