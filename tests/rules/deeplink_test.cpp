/*
 * Links are followed from the system's open event through verifyDeeplinkAll to a waiting reward or
 * a started offer. Rewards queue in the character's deeplinkRewardList until takeReward pays them.
 * Several tests kill and relaunch the game between these steps, so the order of saving and paying
 * is tested as well.
 */
#include "rules/shop/deeplink.h"

#include <gtest/gtest.h>

#include "base/json.h"
#include "customer.h"
#include "fixture.h"
#include "rules/account/profile.h"
#include "rules/shop/offer.h"
#include "start/entry.h"

namespace vastel {
namespace {

using customer::held;

class DeepLinks : public testing::Test, protected HeadlessGame {
 protected:
  static void begin(bool isNew = true) {
    main::game->start({.isNew = isNew, .hardId = "easy"});
    main::game->timePause();
  }
  static void follow(const std::string& link) {
    // The link enters as a system event and not by a direct call, so the listening side is covered
    // too.
    engine::system.send({engine::SystemEvent::Kind::open, link});
    main::deeplink->verifyDeeplinkAll();
  }
  static int waiting() { return main::character->get("deeplinkRewardList").length(); }
  static void take() { main::deeplink->takeReward(main::deeplink->checkTakeReward()); }
  void restart() {
    kill();
    launch();
    // Passing false continues the saved game; a new one would hide what the restart has to
    // preserve.
    begin(false);
  }
};

TEST_F(DeepLinks, OnlyThePathCounts) {
  const Value& gift = main::deeplink->get(1);
  // The scheme before :// and everything from the question mark on are ignored. The path must
  // match exactly: a trailing slash or capital letters fail below.
  for (const char* link : {"vastelsurvival://gift/gift1?from=a://b", "other://gift/gift1", "gift/gift1"})
    EXPECT_TRUE(Deeplinks::checkDeeplinkWeb(gift, link)) << link;
  begin();
  for (const char* link : {"", "://", "?", "vastelsurvival:", "vastelsurvival://gift/gift1/",
                           "a?b://gift/gift1", "vastelsurvival://GIFT/gift1", "vastelsurvival://\xff\"\n"})
    follow(link);
  EXPECT_EQ(waiting(), 0);
  EXPECT_FALSE(main::profile->checkDeeplink());
}

TEST_F(DeepLinks, OneWaitsForAGameAndPaysOnceWhereverTheGameIsKilled) {
  // No game is running yet, so the link has to survive the kill and wait for begin.
  follow("vastelsurvival://gift/gift_test2?\xff");
  kill();
  launch();
  begin();
  const double before = held("f_1");
  main::deeplink->verifyDeeplinkAll();
  restart();
  follow("vastelsurvival://gift/gift_test2");
  ASSERT_EQ(waiting(), 1);
  const Value reward = main::deeplink->checkTakeReward();
  take();
  // Paying the same reward object twice, or following its link again with another query, adds
  // nothing to the 3 pieces.
  main::deeplink->takeReward(reward);
  restart();
  follow("vastelsurvival://gift/gift_test2?again");
  EXPECT_EQ(waiting(), 0);
  EXPECT_EQ(held("f_1") - before, 3);
}

TEST_F(DeepLinks, LikeGiftsAreTakenOneAtATimeAndAnAlteredOneGivesNothing) {
  begin();
  const double before = held("f_1");
  for (const char* number : {"1", "2", "3"}) follow(std::string("vastelsurvival://gift/gift_start") + number);
  take();
  EXPECT_EQ(waiting(), 2);
  // The change reaches the stored reward. Taking it then removes it unpaid, so the 6 pieces come
  // from the other two gifts.
  main::deeplink->checkTakeReward().set("exp", 1000);
  take();
  take();
  EXPECT_EQ(waiting(), 0);
  EXPECT_EQ(held("f_1") - before, 6);
}

TEST_F(DeepLinks, ExperienceAndMoneyOutliveASave) {
  begin();
  const double before = customer::money();
  main::deeplink->run(fromJson(
      R"({"id":1,"eventForReward":{"exp":5,"addCurrency":["black_ruble",7],"addSeasonExp":[["none",2.5]]}})"));
  main::game->saveNow();
  restart();
  EXPECT_EQ(toJson(main::deeplink->getRewardInfoDesc(main::deeplink->checkTakeReward())["giveAll"]),
            R"([["exp",5]])");
  take();
  EXPECT_EQ(customer::money() - before, 7);
}

TEST_F(DeepLinks, AnOfferIsStartedOnce) {
  begin();
  follow("vastelsurvival://offer/offer_crossbow1");
  follow("vastelsurvival://offer/offer_crossbow2");
  EXPECT_EQ(main::offer->getHaveInfoList({.offerId = "deeplink_crossbow"}).size(), 1u);
  // Every shipped link must either carry a reward or name an offer that exists.
  for (const Value& record : main::deeplink->getObjList())
    EXPECT_TRUE(record["eventForReward"] || main::offer->table[record.get("addOffer", "id")]);
}

TEST_F(DeepLinks, TheExportListsWhatIsNotUsedUp) {
  begin();
  // A bare path uses the gift up just as a full link does, so it drops out of the export.
  follow("gift/gift_test1");
  main::deeplink->exportFile();
  const std::string text = engine::readFile("_deeplink_list.txt", engine::Folder::documents).value_or("");
  EXPECT_NE(text.find(">- 2\ndeeplink= vastelsurvival://offer/offer1\noffer= deeplink_1 tier_id= t"),
            text.npos);
  EXPECT_EQ(text.find("gift_test1"), text.npos);
}

TEST(CommandLineLink, IsNoUnknownOption) {
  EXPECT_EQ(readCommandLine({"--fullscreen", "vastelsurvival://a"}).options.link, "vastelsurvival://a");
}

}  // namespace
}  // namespace vastel
