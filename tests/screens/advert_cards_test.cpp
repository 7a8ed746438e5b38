/*
 * Plays the advert and gift cards by running their buttons directly, covering a desktop without
 * adverts, a loading advert with its countdown, and gifts that queue up on one card. Engine time
 * drives the screens, while the countdown also depends on the epoch clock.
 */
#include <gtest/gtest.h>

#include "base/constants.h"
#include "base/text.h"
#include "engine/services.h"
#include "rules/shop/ad.h"
#include "rules/shop/deeplink.h"
#include "rules/survivor/game.h"
#include "shown_game.h"

namespace vastel {
namespace {

class AdvertCards : public testing::Test, protected ShownGame {
 protected:
  AdvertCards() { main::game->start({.isNew = true, .hardId = "easy"}); }
  static void tap(Key card, Key button) { main::button->run(screen(card)[button]); }
};

TEST_F(AdvertCards, TheDesktopSaysThatItHasNone) {
  main::interface->open("ad_info", Value::record({{"adId", "ad_tv"}}));
  tap("ad_info", "ad_info_watch");
  ASSERT_TRUE(isOpen("message"));
  EXPECT_EQ(screen("message")["text"].getText(), tr("noAdverts"));
}

TEST_F(AdvertCards, TheFirstTapLoadsTheButtonCountsDownAndTheRewardClosesTheCard) {
  GOOGLE_PC = false;
  // The fake adverts have to be in place before initModule runs.
  engine::services().adverts = engine::fakeAdverts();
  main::ad->initModule();
  engine::advance(1000);
  main::interface->open("ad_pack", Value::record({{"adId", "ad_emba1"}}));
  const Widget label = screen("ad_pack")["ad_pack_watch"]["label"];
  tap("ad_pack", "ad_pack_watch");
  engine::advance(2000);
  EXPECT_FALSE(isOpen("message"));
  // Two seconds in, the label shows a time such as 00:58, so only its start is compared.
  EXPECT_TRUE(label.getText().starts_with("00:5")) << label.getText();
  // Moves the epoch clock past the minute; the advance after it lets the label refresh.
  engine::setEpochSeconds(engine::epochSeconds() + 60);
  engine::advance(1000);
  EXPECT_EQ(label.getText(), tr("events.look"));
  tap("ad_pack", "ad_pack_watch");
  engine::advance(2000);
  EXPECT_FALSE(isOpen("ad_pack"));
}

TEST_F(AdvertCards, GiftsFollowOneAnotherOnOneCard) {
  for (const int id : {100, 11}) main::deeplink->run(main::deeplink->get(id));
  main::interface->open("deeplink_reward",
                        Value::record({{"rewardInfo", main::deeplink->checkTakeReward()}}));
  // A handle to the first gift's icons: it must outlive the wait, then turn false when the next
  // gift redraws the card.
  const Widget first(screen("deeplink_reward")("icons"));
  engine::advance(2000);
  EXPECT_TRUE(first);
  tap("deeplink_reward", "deeplink_reward_get");
  EXPECT_FALSE(first);
  ASSERT_TRUE(isOpen("deeplink_reward"));
  tap("deeplink_reward", "deeplink_reward_get");
  EXPECT_FALSE(isOpen("deeplink_reward"));
  EXPECT_FALSE(main::deeplink->checkTakeReward());
}

}  // namespace
}  // namespace vastel
