/*
 * Follows purchases from the shop through the store and the server's check to caps, letters and
 * the closed payment, on several platforms. A test begins a run, sets how the store or server
 * behaves, buys, and moves the clock on until the answers are in. Killing and restarting in
 * between shows what the files alone preserve. The purchase list, the mail and the store's file
 * then tell whether the goods came once and nothing stayed open.
 */
#include <gtest/gtest.h>

#include "../../server/local_server.h"
#include "fixture.h"
#include "platform.h"
#include "rules/account/game_network.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/shop/inapp.h"
#include "rules/shop/mail.h"
#include "rules/shop/offer.h"
#include "rules/shop/shop.h"
#include "rules/shop/test_store.h"
#include "rules/shop/yookassa.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

namespace vastel {
namespace {

using Answer = engine::FakeOptions::Answer;
// kLongEnough leaves room for the store's 500 and for what follows its answer.
constexpr double kStoreDelay = 500, kLongEnough = 3000;

class Buyer : public testing::Test, protected HeadlessGame {
 protected:
  // The program starts, signs in and hears the store's prices.
  void launchOnPhone() {
    engine::services() = engine::desktopServices();
    // Only the sign-in is taken from the fake services, with a delay of 1; the others stay those
    // of the desktop.
    engine::services().signIn = engine::fakeServices({.delay = 1}).signIn;
    launch();
    if (RUSTORE) main::gameNetwork->rustoreLogin();
    engine::advance(kLongEnough);
  }
  void restart() {
    kill();
    launchOnPhone();
    // The game has to run before purchases are restored, since goods bought earlier are delivered
    // into it.
    main::game->start();
    main::inapp->restoreProducts();
    engine::advance(kLongEnough);
  }
  void beginAs(std::string_view platform) {
    actAs(platform);
    launchOnPhone();
    main::game->start({.isNew = true, .hardId = "easy"});
    // Saved at once, so that a kill before the next save still finds this game.
    main::game->saveNow();
  }
  static void useStore(TestStore how) {
    how.isRoubles = IS_YOOKASSA_TEST;
    useTestStore(how);
    main::inapp->initProducts();
  }
  static local::LocalServer::Switches& server() { return main::masterServer->line.embedded()->switches; }

  static Value capsPack() { return main::shop->getObjByInappId("caps1"); }
  static void buyCaps() { main::inapp->buyPurchase(capsPack()), giveAddress(); }
  static void buyOffer(Key id = "loot_2") {
    main::offer->add(main::offer->get(id));
    // The offer just added is the last in the list, so this buys that one even if others are held.
    main::offer->buyPurchase(main::offer->getHaveInfoList().back(), "shop");
    giveAddress();
  }
  static void giveAddress() {
    // Where no address is asked for this does nothing, so the same purchase helpers serve both the
    // stores and card payments.
    if (!main::interface->isOpen("shop_email")) return;
    const Value asked = screens().opened.back().parameters;
    main::yookassa->purshaceRF({asked["inappObj"], asked["shopObj"], asked["offerInfo"]}, "a@b.c");
  }

  static int letters(const char* item = "antirad") {
    const std::vector<Value> all = main::mail->getHaveInfoList({.category = "offer"});
    return static_cast<int>(
        std::ranges::count_if(all, [&](const Value& one) { return one["item"][1] == Value(item); }));
  }
  static int purchases() { return main::profile->get("inappList").length(); }
  static bool isAllClosed() {
    // A store file that does not exist counts as empty, that is, as nothing left to confirm.
    return engine::readFile("test_store.txt").value_or("").empty() &&
           main::profile->get("cardPaymentList").length() == 0;
  }
};

class PurchaseTest : public Buyer, public testing::WithParamInterface<std::string_view> {
 protected:
  PurchaseTest() { beginAs(GetParam()); }

  enum Step { paid, heard, gameSaved, allSaved, storeTold, kSteps };
  // Lets a purchase that has just begun come so far, and leaves the files as they were at that instant.
  static void runUntil(int step) {
    // A card payment exists from the moment at which the provider reports it.
    if (step == paid && !IS_YOOKASSA_TEST) return;
    // The check is held back by 200, so at 600 the store has answered but the server has not; 300
    // more finish everything. Putting files back then undoes the later steps: for gameSaved both,
    // for allSaved only the store's, for storeTold none.
    server().delays[""] = 200;
    engine::advance(kStoreDelay + 100);
    if (step <= heard) return;
    const std::string store = engine::readFile("test_store.txt").value_or("");
    const std::string profile = engine::readFile("profile.txt").value_or("");
    engine::advance(300);
    if (step <= allSaved) engine::writeFile("test_store.txt", store);
    if (step == gameSaved) engine::writeFile("profile.txt", profile);
  }
};

TEST_P(PurchaseTest, WhereverTheGameIsKilledWhatWasPaidComesOnceEvenIntoAFullMail) {
  // Fills the mail beforehand, so that a paid letter must find its place even there.
  for (int count = 0; count < 200; ++count) main::mail->addItemInfo({.item = Value::list({"wood", 1})});
  double caps = main::profile->getCaps();
  for (int step = 0; step < kSteps; ++step) {
    SCOPED_TRACE(step);
    buyCaps();
    runUntil(step);
    restart();
    EXPECT_EQ(main::profile->getCaps(), caps + capsPack()["addCaps"].number());

    buyOffer();
    runUntil(step);
    restart();
    EXPECT_EQ(letters(), step + 1);
    EXPECT_TRUE(main::offer->getHaveInfoList().empty());
    // Each round adds one pack and one offer and nothing may come twice: after step 2 there are
    // three letters and six purchases.
    EXPECT_EQ(purchases(), 2 * (step + 1));
    EXPECT_TRUE(isAllClosed());
    caps = main::profile->getCaps();
  }
}

TEST_P(PurchaseTest, AnEventThatComesTwiceDeliversOnce) {
  useStore({.answer = Answer::twice});
  // The plus turns the lambda into a plain function pointer, so that both entries of the list have
  // one type.
  for (const auto buy : {buyCaps, +[] { buyOffer(); }}) buy(), engine::advance(kLongEnough);
  EXPECT_EQ(purchases(), 2);
  EXPECT_EQ(letters(), 1);
  EXPECT_TRUE(isAllClosed());
  EXPECT_FALSE(main::interface->isOpen("loading"));
}

TEST_P(PurchaseTest, WhatIsCancelledFailedOrForgedDeliversNothing) {
  const double caps = main::profile->getCaps();
  for (const TestStore& how :
       {TestStore{.answer = Answer::cancel}, {.answer = Answer::fail}, {.receiptKey = "forged"}}) {
    useStore(how);
    for (const auto buy : {buyCaps, +[] { buyOffer(); }}) buy(), engine::advance(kLongEnough);
    EXPECT_EQ(main::profile->getCaps(), caps);
    EXPECT_EQ(purchases() + letters(), 0);
    EXPECT_FALSE(main::interface->isOpen("loading"));
  }
}

TEST_P(PurchaseTest, OffersOfOnePriceThatCouldNotBeCheckedComeLaterThoughTheyHaveEnded) {
  server().faults[""] = local::LocalServer::Fault::status500;
  for (const Key id : {"loot_2", "hammer_2"}) buyOffer(id), engine::advance(kLongEnough);
  EXPECT_EQ(purchases(), 0);
  // Both offers run out before the goods arrive, and the save makes that last through the kill.
  main::offer->skipAll(1e6);
  main::game->saveNow();

  // The store answers while the player is still in the menu.
  kill();
  launchOnPhone();
  main::inapp->restoreProducts();
  engine::advance(kLongEnough);
  // In the menu there is no game to deliver into, so the payments must stay open until start. Then
  // each of the two offers brings its own letter.
  EXPECT_FALSE(isAllClosed());
  main::game->start();
  engine::advance(kLongEnough);
  EXPECT_EQ(letters(), 1);
  EXPECT_EQ(letters("tools_kit"), 1);
  EXPECT_TRUE(isAllClosed());
}

INSTANTIATE_TEST_SUITE_P(Stores, PurchaseTest, testing::ValuesIn(kPlatforms),
                         [](const auto& platform) { return std::string(platform.param); });

using StoreTest = Buyer;

TEST_F(StoreTest, TheDesktopOpensItsShopAndSaysThatItHasNoStore) {
  main::game->start({.isNew = true});
  EXPECT_TRUE(main::server->checkAccessAction("shop_access"));
  for (const auto buy : {buyCaps, +[] { buyOffer("start_free"); }}) {
    // Emptied before each purchase, so that a size of 1 means the notice about the missing store
    // and no other screen.
    screens().opened.clear();
    buy();
    engine::advance(kLongEnough);
    ASSERT_EQ(screens().opened.size(), 1u);
    EXPECT_EQ(screens().opened[0].parameters["text"], strings["noStore"]);
  }
  EXPECT_EQ(purchases(), 0);
}

TEST_F(StoreTest, AStoreThatKeepsSilentHoldsNobodyUpAndMayAnswerLater) {
  actAs("rustore");
  engine::services() = engine::fakeServices({.answer = Answer::never});
  // Not launchOnPhone, which would put the desktop services in place of the silent store.
  launch();
  const StartPause pause;
  main::inapp->loadProducts({true, pause});
  engine::advance(3100);
  EXPECT_FALSE(pause.isHeld() || main::interface->isOpen("loading"));
  EXPECT_EQ(main::server->checkAccessAction("shop_access").reason, strings["noRustoreAuth"].text());
  useStore({});
  main::inapp->loadProducts();
  engine::advance(kLongEnough);
  EXPECT_TRUE(main::server->checkAccessAction("shop_access"));
}

TEST_F(StoreTest, WhatAppleRestoresUnderANewIdIsNotDeliveredAgain) {
  beginAs("ios");
  Value(main::inapp->get("caps1")).set("isNotConsumable", true);
  useStore({});
  buyCaps();
  // Time passes before the first restore, so the purchase is already recorded when the store names
  // it again. Restoring three times must still leave one.
  for (int start = 0; start < 3; ++start) engine::advance(kLongEnough), main::inapp->restoreProducts();
  EXPECT_EQ(purchases(), 1);
}

TEST_F(StoreTest, APaidNameIsTaken) {
  beginAs("google");
  main::profile->edit("nameNew", "Wanderer");
  main::inapp->buyPurchaseName(main::inapp->get("nick_change"));
  engine::advance(kLongEnough);
  EXPECT_EQ(main::multiplayer->hero.getOwnName().text(), "Wanderer");
  EXPECT_TRUE(isAllClosed());
}

TEST_F(StoreTest, ATestBuildPretends) {
  TEST_BUILD = true;
  launch();
  main::game->start({.isNew = true});
  buyCaps();
  engine::advance(5100);
  buyOffer();
  engine::advance(1100);
  EXPECT_EQ(purchases(), 2);
  EXPECT_EQ(letters(), 1);
}

TEST_F(StoreTest, WhoComesBackIsToldOfCardPaymentsOnceInEverySecondSession) {
  beginAs("cards");
  const auto isTold = [](int level, int session) {
    // Closed first, so that isOpen tells of this attempt alone. Level 5 is too low and session 3
    // is odd; level 6 in session 2 is told, but only once.
    main::interface->close("payment_ru");
    main::level->editHeroValue("level", level);
    main::profile->edit("sessionCount", session);
    if (main::shop->checkShopRu()) main::shop->openShopRu();
    return main::interface->isOpen("payment_ru");
  };
  main::profile->edit("isStoreRFAdvert", true);
  EXPECT_FALSE(isTold(5, 2));
  EXPECT_FALSE(isTold(6, 3));
  EXPECT_TRUE(isTold(6, 2));
  EXPECT_FALSE(isTold(6, 2));
}

TEST_F(StoreTest, APurchaseIsReportedOnceAndGoodsOnlyInTheRunThatBoughtThem) {
  beginAs("google");
  const auto reports = [] {
    return std::ranges::count(engine::serviceRecord().events, "shop_buy_real",
                              &engine::ServiceRecord::Event::name);
  };
  main::profile->edit("isPrivacyAccepted", true);
  engine::services().tracker = engine::fakeServices().tracker;
  useStore({.answer = Answer::twice});
  for (const auto buy : {buyCaps, +[] { buyOffer(); }}) buy(), engine::advance(kLongEnough);
  EXPECT_EQ(reports(), 2);

  // With buyPurchaseId emptied the delivery looks like one from an earlier run: the goods are
  // still recorded as the third purchase, but the reports stay at two.
  main::cache->edit("buyPurchaseId", {});
  main::inapp->deliver(main::inapp->get("caps1"), Value::record({{"identifier", "earlier"}}));
  EXPECT_EQ(purchases(), 3);
  EXPECT_EQ(reports(), 2);
}

TEST_F(StoreTest, ACardPaymentNamesWhatItIsFor) {
  beginAs("cards");
  const auto name = [](Key item) { return main::itemlist->get(item, "name").str(); };
  const std::string buyer = "u" + Value(main::multiplayer->hero.getUserId()).str() + " ";
  buyOffer("hammer_2");
  const engine::CardPayment payment = engine::serviceRecord().cardPayments.back();
  EXPECT_EQ(payment.amount + payment.currency, "179.00RUB");
  EXPECT_EQ(payment.title, main::offer->get("hammer_2", "name").text());
  EXPECT_TRUE(payment.description.starts_with(buyer + name("tools_kit") + ", " + name("hammer") + ", " +
                                              name("gunpowder_grenade") + " 10"));

  // The letter takes two bytes and the limit counts characters, 127 with the buyer in front. If
  // that part is "u1 ", 124 letters fit, which are 248 bytes.
  std::string letters;
  for (int count = 0; count < 200; ++count) letters += "ж";
  EXPECT_EQ(Yookassa::getDesc({Value::record({{"id", letters}})}),
            buyer + letters.substr(0, 2 * (127 - buyer.size())));
}

TEST(CardPayment, AnAddressHasANameAHostAndADot) {
  for (const char* good : {"a@b.c", "a.b-c_d@e.f-g_h.i", "a@.b.c"})
    EXPECT_TRUE(Yookassa::checkEmail(good)) << good;
  // In turn: nothing at all, no dot, nothing behind the dot, nothing between the sign and the only
  // dot, no name, a space, a plus, a second sign, and a letter outside the Latin ones.
  for (const char* bad : {"", "a@b", "a@b.", "a@.b", "@b.c", "a b@c.d", "a+b@c.d", "a@b@c.d", "я@b.c"})
    EXPECT_FALSE(Yookassa::checkEmail(bad)) << bad;
}

}  // namespace
}  // namespace vastel
