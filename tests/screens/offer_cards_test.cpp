/*
 * Drives offer and purchase cards through a launched game by tapping where a player would and then
 * moving the engine's clock, for cards open and close with time. The card tests on a shop platform
 * pass through one helper that sets the platform and the sign-in before the launch, and the others
 * start a game as the fixture leaves it. What is checked is both the screen and the record behind
 * it: the offer's info, the list of purchases, the caps.
 */
#include <gtest/gtest.h>

#include "engine/services.h"
#include "platform.h"
#include "rules/account/profile.h"
#include "rules/shop/inapp.h"
#include "rules/shop/offer.h"
#include "rules/shop/shop.h"
#include "rules/survivor/game.h"
#include "shown_game.h"

namespace vastel {
namespace {

class OfferCards : public testing::Test, protected ShownGame {
 protected:
  void beginAs(std::string_view platform) {
    actAs(platform);
    // Only the sign-in is exchanged, for a fake that answers after a delay of 1, and this has to
    // stand before the launch.
    engine::services().signIn = engine::fakeServices({.delay = 1}).signIn;
    launch();
    engine::advance(2000);
    main::game->start({.isNew = true, .hardId = "easy"});
  }
  // Relies on a new offer being put at the end of the list, so call it right after nothing else
  // was added.
  static Value start(Key id) {
    main::offer->add(main::offer->get(id));
    return main::offer->getHaveInfoList().back();
  }
  // Taps the middle of the button, as a finger would, and lets 300 ms pass for what follows.
  static void tap(Key card, Key button) {
    const engine::Rect bounds = screen(card)[button]->screenBounds();
    tapAt({bounds.x + bounds.width / 2, bounds.y + bounds.height / 2});
    engine::advance(300);
  }
};

TEST_F(OfferCards, AnOfferOpensItsCardOnceAndTakesItAlongWhenItEnds) {
  beginAs("google");
  const Value info = start("start_free");
  engine::advance(4000);
  ASSERT_TRUE(isOpen("outshop_offer"));
  EXPECT_GT(info["timeOpenUI"].number(), 0);
  tap("outshop_offer", "buttonClose");
  engine::advance(3000);
  EXPECT_FALSE(isOpen("outshop_offer"));

  // The second opening raises openUI to 2 but must leave the time of the first as it was.
  const Value first = info["firstOpen"];
  main::interface->open("outshop_offer",
                        Value::record({{"shopData", main::offer->getHaveOfferDataList()[1]}}));
  EXPECT_EQ(info["openUI"].number(), 2);
  EXPECT_EQ(info["firstOpen"], first);
  main::offer->skipAll(1e6);
  engine::advance(1000);
  EXPECT_FALSE(isOpen("outshop_offer"));
}

TEST_F(OfferCards, TheDesktopIsNotStoppedForWhatItCannotBuy) {
  main::game->start({.isNew = true, .hardId = "easy"});
  start("start_free");
  engine::advance(3000);
  EXPECT_FALSE(isOpen("outshop_offer"));
}

TEST_F(OfferCards, ACardPaymentWaitsForAGoodAddress) {
  beginAs("cards");
  main::inapp->buyPurchase(main::shop->getObjByInappId("caps1"));
  // The first address is refused: the card is still open when the second round begins, and one
  // warning has been shown. The second is accepted, so the card closes and one purchase is on the
  // list.
  for (const char* address : {"nobody", "some@body.ru"}) {
    ASSERT_TRUE(isOpen("shop_email"));
    screen("shop_email")["nativeText"].setText(address);
    tap("shop_email", "shop_email_buy");
  }
  engine::advance(2000);
  EXPECT_EQ(animations().texts("warning").size(), 1u);
  EXPECT_FALSE(isOpen("shop_email"));
  EXPECT_EQ(main::profile->get("inappList").length(), 1);
}

TEST_F(OfferCards, OneThingIsSoldForCapsOrAsksForMore) {
  main::game->start({.isNew = true, .hardId = "easy"});
  const Value fuel = main::shop->get("gas_50k_popup");
  main::profile->setCaps(0);
  main::interface->open("one_item_offer", Value::record({{"shopObj", fuel}}));
  while (ShopGoods(fuel).checkFreeBuy()) ShopGoods(fuel).addFreeBuy();
  // The loop has used up the free buys, so with 0 caps this tap has to end in a question.
  tap("one_item_offer", "one_item_offer_buy");
  EXPECT_TRUE(isOpen("confirm"));
  main::interface->close("confirm");
  // Seven more than the price: a remainder of exactly 7 shows that it was taken once.
  main::profile->setCaps(fuel["needCaps"].number() + 7);
  tap("one_item_offer", "one_item_offer_buy");
  EXPECT_EQ(main::profile->getCaps(), 7);
  EXPECT_FALSE(isOpen("one_item_offer"));
}

}  // namespace
}  // namespace vastel
