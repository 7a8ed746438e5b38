/*
 * Tests the shop's pages, its sheets for packs and boxes, its mail and the animations that go with
 * them. The fixture starts a new game with 1000 caps, no letters and a test store, so that sums
 * and counts can be checked exactly. Cards come onto a page with time, which is why open() waits
 * before anything is looked up. Some presses run a button directly and others go through the
 * screen as a finger does, where a cover or a block matters. The fixture's animations are just
 * noted, so tests that need them to play put the real list in first.
 */
#include <gtest/gtest.h>

#include "base/text.h"
#include "fit.h"
#include "online_game.h"
#include "protocol/master.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/shop/deeplink.h"
#include "rules/shop/mail.h"
#include "rules/shop/offer.h"
#include "rules/shop/shop.h"
#include "rules/shop/test_store.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/animation/animation.h"
#include "screens/shown_game.h"
#include "services/storage/cache.h"
#include "test_items.h"

namespace vastel {
namespace {

class ShopScreenTest : public testing::Test, protected ShownGame {
 protected:
  // The game is started first, and the caps and the mailbox are then set over whatever it began
  // with.
  ShopScreenTest() {
    main::game->start({.isNew = true, .hardId = "normal"});
    main::profile->setCaps(1000);
    main::mail->removeItemAll({});
    useTestStore({});
  }
  static void open(const char* category) {
    main::interface->open("shop", Value::record({{"categoryId", category}}));
    engine::advance(500);
  }
  static Widget card(Key id) { return Widget(screen("shop")("panelTable")[id]); }
  // This is the price button. A tap on the card's image is the other way to buy, and it asks by
  // different rules.
  static void buy(Key id) { main::button->run(card(id)["button"]); }
  static void confirm() {
    ASSERT_TRUE(main::interface->isOpen("confirm"));
    main::button->run(screen("confirm")["confirm"]);
  }
  // Goes by the place on the screen, so whatever lies on top gets the tap. One frame then lets its
  // effects happen.
  static void tap(const Widget& widget) {
    tapAt(obj::getObjXY(widget));
    engine::advance(engine::kFrameTime);
  }
  // Keeps them alive, so that no new object can have the address of an old one.
  static void collect(const Widget& widget, std::vector<Widget>& all) {
    // A parent comes before its children, so two equal lists mean the same objects in the same
    // order.
    all.push_back(widget);
    if (const auto* group = widget.as<engine::Group>())
      for (const auto& child : group->children()) collect(child, all);
  }
};

TEST_F(ShopScreenTest, TimeStandsStillAndNoCardComesAfterItsPage) {
  // A category that doesn't exist falls back to "popular" instead of leaving the page empty.
  main::interface->open("shop", Value::record({{"categoryId", "nowhere"}}));
  EXPECT_EQ(screen("shop")("categoryId"), Value("popular"));
  EXPECT_TRUE(main::game->checkPause());
  open("mail");
  EXPECT_EQ(screen("shop")("panelTable").count(), 0);
  main::interface->open("shop");
  // After 40 the cards are still coming. Those that are due after the closing must neither bring
  // the shop back nor keep the game paused.
  engine::advance(40);
  main::interface->close("shop");
  engine::advance(1000);
  EXPECT_FALSE(screens().screen("shop"));
  EXPECT_FALSE(main::game->checkPause());
}

TEST_F(ShopScreenTest, WordsAndQuantitiesFitOnEveryPackOfferAndGift) {
  // Each sheet is closed again, so that the misfits found next belong to the next sheet.
  const auto expectFit = [](Key id, Key sheet, const Value& parameters) {
    main::interface->open(sheet, parameters);
    for (const std::string& misfit : findMisfits()) ADD_FAILURE() << id.text() << ": " << misfit;
    main::interface->close(sheet);
  };
  for (const auto& [id, goods] : main::shop->getAll()) {
    // The two questions are asked separately, since goods that are both a pack and a box have two
    // sheets to check.
    if (goods["isPack"]) expectFit(id, "shop_pack", Value::record({{"obj", goods}}));
    if (goods["lootbox"]) expectFit(id, "shop_lootbox", Value::record({{"obj", goods}}));
  }
  for (const auto& [id, offer] : main::offer->getAll()) {
    // The sheet needs the record of an offer that the player holds, so it is added first, and the
    // last record is the one just made.
    main::offer->add(offer);
    const Value info = main::offer->getHaveInfoList().back();
    expectFit(id, "outshop_offer",
              Value::record({{"shopData", Value::record({{"obj", offer}, {"info", info}})}}));
  }
  // A link without a reward gives an empty value and has no sheet to check.
  for (const auto& [id, link] : main::deeplink->getAll())
    if (const Value gift = Deeplinks::newInfoReward(link, 0))
      expectFit(id, "deeplink_reward", Value::record({{"rewardInfo", gift}}));
}

TEST_F(ShopScreenTest, ARefreshMakesNothingNew) {
  // Without a letter the mail page would have no card, and the count below would fail.
  main::mail->addItemInfo({.item = Value::list({"soap", 1500})});
  for (const char* category : {"popular", "consumables", "equipment", "weapon", "caps", "mail"}) {
    open(category);
    EXPECT_GT(screen("shop")("panelTable").count(), 0) << category;
    std::vector<Widget> before, after;
    collect(screen("shop").group, before);
    // Long enough for the page to refresh itself. The same widgets must still stand there, not
    // equal ones made anew.
    engine::advance(3000);
    collect(screen("shop").group, after);
    EXPECT_TRUE(before == after) << category;
  }
}

TEST_F(ShopScreenTest, ThePriceAsksOnceAndTheCardAlways) {
  open("consumables");
  const double price = ShopGoods(main::shop->get("antirad")).getPriceCaps();
  // The first press leaves the 1000 caps alone until it is confirmed. The second one pays at once,
  // so the counter shows 1000 less two prices.
  buy("antirad");
  EXPECT_EQ(main::profile->getCaps(), 1000);
  confirm();
  buy("antirad");
  EXPECT_EQ(screen("shop")["caps_info"].getText(), Value(1000 - 2 * price).str());
  // Even after the price has stopped asking, the image still asks, so a stray tap on the card buys
  // nothing.
  tap(card("antirad")["image"]);
  EXPECT_TRUE(main::interface->isOpen("confirm"));
  // What was bought arrives as letters, one for each purchase, and the unconfirmed third adds
  // none.
  EXPECT_EQ(main::mail->getHaveInfoList().size(), 2u);
}

TEST_F(ShopScreenTest, WhoLacksCapsIsShownTheWayToThem) {
  // With no caps the confirmed purchase fails: the sheet closes and the shop turns to the page
  // where caps are sold.
  main::profile->setCaps(0);
  open("popular");
  buy("help_kit");
  press("shop_pack_buy");
  confirm();
  EXPECT_FALSE(main::interface->isOpen("shop_pack"));
  EXPECT_EQ(screen("shop")("categoryId"), Value("caps"));
}

TEST_F(ShopScreenTest, WithoutAStoreNothingStandsThereThatOnlyItSells) {
  // The desktop's services take the place of the test store and bring no store with them.
  engine::services() = engine::desktopServices();
  main::offer->add(main::offer->get("start_free"));
  main::level->editHeroValue("levelMax", 20);
  // The store, the offers and the level have changed, so what each category can sell has to be
  // worked out again.
  main::shop->updateCategoryAll();
  EXPECT_FALSE(main::shop->checkCategorySale("caps"));
  // Even with an offer at hand the promo page gives way to "popular", whereas the caps page opens
  // empty with a notice.
  open("promo");
  EXPECT_EQ(screen("shop")("categoryId"), Value("popular"));
  open("caps");
  EXPECT_EQ(screen("shop")("panelTable").count(), 0);
  EXPECT_EQ(screen("shop")["notice"].getText(), tr("noStore"));
  // The notice belongs to the caps page and has to be gone on the next one.
  open("weapon");
  EXPECT_EQ(screen("shop")["notice"].getText(), "");
}

TEST_F(ShopScreenTest, AShopThatNeverHeardTheServerSaysSo) {
  // The character's table is emptied and the multiplayer object made anew, so that no earlier
  // answer of the server is left in either.
  main::character->edit("shopCategoryTable", {});
  main::multiplayer.make();
  open("weapon");
  EXPECT_EQ(screen("shop")["notice"].getText(), tr("loadShopConfigError"));
}

TEST_F(ShopScreenTest, ALetterIsTakenOnceAndLeavesThePage) {
  main::mail->addItemInfo({.item = Value::list({"soap", 3})});
  open("mail");
  // The row is kept, because a widget turns false once its object has been removed, and that shows
  // the letter leaving the page.
  const Widget letter = ScrollWidget(screen("shop")["mailCont"]).rows().at(0);
  main::button->run(letter["button"]);
  EXPECT_FALSE(letter);
  EXPECT_EQ(main::inventory->getItemCount("soap"), 3);
  EXPECT_EQ(screen("shop")["notice"].getText(), tr("shopMailEmpty"));
}

TEST_F(ShopScreenTest, ALetterThatDidNotComeIsTakenAtTheNextTry) {
  // The letter lies on the server and not in the local mail, so taking it needs an answer.
  ownServer().accounts().addLetter(1, "soap", 3, 77);
  open("mail");
  const auto take = [] {
    // The wait before the press lets the letter arrive on the page, and the one after it lets the
    // answer come.
    engine::advance(2000);
    main::button->run(ScrollWidget(screen("shop")["mailCont"]).rows().at(0)["button"]);
    engine::advance(100);
  };
  // The failed try shows a message and must leave the letter in its row, since the second take()
  // reads that row again. Exactly 3 soaps at the end means that nothing was given twice.
  ownServer().switches.faults[protocol::kMailTake] = local::LocalServer::Fault::status500;
  take();
  EXPECT_TRUE(isOpen("message"));
  ownServer().switches.faults.clear();
  take();
  EXPECT_EQ(main::inventory->getItemCount("soap"), 3);
}

TEST_F(ShopScreenTest, GoodsThatAreSoldOutTakeNoTaps) {
  // Blocked before the page opens, so that the card is built as sold out.
  main::shop->getShopInfo("antirad").value.set("isBlock", true);
  open("consumables");
  EXPECT_EQ(card("antirad")["blockText"].getText(), tr("beAvailableTomorrow"));
  tap(card("antirad")["image"]);
  EXPECT_FALSE(main::interface->isOpen("confirm"));
}

TEST_F(ShopScreenTest, BoughtCapsFlyToTheCounter) {
  main::animation.make<AnimationList>();
  open("caps");
  // The purchase brings 550 caps. The counter still shows 1000 at 600, the mark in the cache is
  // gone at 1550, and the full 1550 caps are shown by 2550.
  main::shop->buyReward(main::shop->get(130));
  EXPECT_TRUE(main::cache->get("shopCapsAnimation"));
  engine::advance(600);
  EXPECT_EQ(screen("shop")["caps_info"].getText(), "1000");
  engine::advance(950);
  EXPECT_FALSE(main::cache->get("shopCapsAnimation"));
  engine::advance(1000);
  EXPECT_EQ(screen("shop")["caps_info"].getText(), "1550");
}

TEST_F(ShopScreenTest, ABoxIsBoughtOpenedAndPutAwayByTaps) {
  main::interface->open("shop_lootbox", Value::record({{"obj", main::shop->get("lootbox_component1")}}));
  const Widget button = screen("shop_lootbox")["shop_lootbox_open"];
  // He has no box yet, so the button for opening leads to the sheet that sells them. Once five are
  // bought, its text changes.
  press("shop_lootbox_open");
  ASSERT_TRUE(main::interface->isOpen("shop_lootbox_buy"));
  main::shop->buy(main::shop->get("lootbox_component5"));
  press("lootbox_buy_close");
  EXPECT_EQ(button.getText(), tr("events.open"));

  main::animation.make<AnimationList>();
  // The scene gets to its last hint either by a tap that skips it or by itself within 2700. A
  // second tap then puts it away and the button returns.
  for (const bool isSkipped : {true, false}) {
    press("shop_lootbox_open");
    const Widget scene = vastel::animations().running("lootbox_anim");
    EXPECT_FALSE(button->isVisible);
    EXPECT_EQ(scene["hint"].getText(), tr("skip"));
    isSkipped ? tap(scene) : engine::advance(2700);
    EXPECT_EQ(scene["hint"].getText(), tr("tap_to_continue"));
    tap(scene);
    EXPECT_FALSE(scene);
    EXPECT_TRUE(button->isVisible);
  }
  // Closing the sheet ends the scene too, but the box is spent: 5 bought less 3 opened leaves 2.
  press("shop_lootbox_open");
  press("shop_lootbox_close");
  EXPECT_FALSE(vastel::animations().running("lootbox_anim"));
  EXPECT_EQ(main::shop->lootbox.getQuantity("component"), 2);
}

TEST_F(ShopScreenTest, TheBoxOfASeasonWaitsUntilItsPrizeIsTakenOrExchanged) {
  main::animation.make<AnimationList>();
  open("popular");
  for (const char* id : {"lootbox2_open", "emba_lootbox_open"}) {
    main::animation->run(Value::record({{"id", id}, {"rewardData", listOf(R"({id= "soap"})")}}));
    // The button for taking comes late, so it is missing at 1700 and there at 6700. The scene
    // stays until it is pressed.
    engine::advance(1700);
    EXPECT_FALSE(main::button->getObj("lootbox_take"));
    engine::advance(5000);
    press("lootbox_take");
    EXPECT_FALSE(vastel::animations().running(id));
  }
  // A prize that he already owns is offered for exchange, here for 30 caps.
  const Value owned = listOf(R"({id= "soap", isReplaceItem= true, replaceItemInfo= {"caps", 30}})");
  main::animation->run(Value::record({{"id", "lootbox2_open"}, {"viewId", "shop"}, {"rewardData", owned}}));
  press("lootbox_skip");
  press("lootbox_exchange");
  // The exchange has its own farewell, which ends between 1300 and 1400 after the press.
  engine::advance(1300);
  EXPECT_TRUE(vastel::animations().running("lootbox2_open"));
  engine::advance(100);
  EXPECT_FALSE(vastel::animations().running("lootbox2_open"));
}

TEST_F(ShopScreenTest, ScrollsArePutAwayAsSoonAsAllAreRead) {
  main::animation.make<AnimationList>();
  const engine::Ref<engine::Group> layer = effect::layer("ui_top");
  // The layer may hold other things already, so just the one child added by the animation is
  // counted.
  const size_t others = layer->children().size();
  for (const auto& [count, time] : {std::pair{1, 1250.0}, {10, 2112.5}}) {
    Value items = Value::table();
    for (int i = 0; i < count; ++i) items.push(Value::list({"knife", 1}));
    main::animation->run(Value::record({{"id", "scroll_lootbox_open"}, {"itemList", items}}));
    // Taps fall 80 before and 80 after the moment when the last scroll can be read. For one scroll
    // that is at 1170, which does nothing, and at 1330, which puts them away.
    engine::advance(time - 80);
    tapAt({SW / 2, SH / 2});
    EXPECT_EQ(layer->children().size(), others + 1) << count;
    engine::advance(160);
    tapAt({SW / 2, SH / 2});
    EXPECT_EQ(layer->children().size(), others) << count;
  }
}

}  // namespace
}  // namespace vastel
