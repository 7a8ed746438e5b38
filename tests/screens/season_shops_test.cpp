/*
 * Plays the level, perk, shop, box and gift screens of a season through their buttons, with each
 * test run once for either feast. The fixture starts a game, puts the clock inside the feast and
 * then starts the season. The tests set the feast's money, open screens by ids made from the
 * feast's id and press buttons by names made from its prefix. Results are read back from the
 * season, the money, the box counter and the widgets. Shows and button delays go on as a test
 * advances the engine, so the waits between two presses are part of what is tested.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/list_text.h"
#include "base/text.h"
#include "rules/account/multiplayer.h"
#include "rules/level/level.h"
#include "rules/season/season_event.h"
#include "rules/shop/lootbox2.h"
#include "rules/shop/shop.h"
#include "rules/survivor/game.h"
#include "screens/shown_game.h"

namespace vastel {
namespace {

using testing::EndsWith;

// Callers write just the inside of a table, as the braces and the return are put round it here.
Value written(const std::string& text) { return readList("return {" + text + "}").value; }

struct Feast {
  std::string id, prefix;
  Key money, box;
  std::string buyButton;
  int64_t day;  // on which it runs
};

// A survivor of level 50 in the middle of a feast.
class FeastScreens : public testing::TestWithParam<Feast>, protected ShownGame {
 protected:
  // The clock has to stand inside the feast before the season is started, and the game has to run
  // before levels can be edited.
  FeastScreens() {
    main::game->start({.isNew = true, .hardId = "easy"});
    for (const Key level : {Key("level"), Key("levelMax")}) main::level->editHeroValue(level, 50);
    setTime(GetParam().day);
    season().start();
  }
  // Both clocks are set together, or the season could see two different times. The engine takes
  // seconds and the server's clock milliseconds, so 1'793'000'000 is passed on as
  // 1'793'000'000'000.
  static void setTime(int64_t seconds) {
    engine::setEpochSeconds(seconds);
    main::multiplayer->timeController.setGameServerTime(static_cast<double>(seconds) * 1000);
  }
  static Season season() { return main::seasonEvent->getSeason(Value(GetParam().id)); }
  // Screens carry the full id of the feast, so "level" becomes "halloween_level".
  static Key idOf(const char* name) { return Value(GetParam().id + "_" + name); }
  static bool isOpen(const char* name) { return screens().screen(idOf(name)) != nullptr; }
  // Buttons carry the short prefix without an underscore, so "shop_contract" becomes
  // "hshop_contract" or "nyshop_contract".
  static Widget button(const std::string& name) {
    return main::button->getObj(Value(GetParam().prefix + name));
  }
  // A missing button ends this helper but not the test that called it.
  static void tap(const std::string& name) {
    ASSERT_TRUE(button(name)) << name;
    main::button->run(button(name));
  }
  static double money() { return main::level->getCurrency(GetParam().money); }
  static void setMoney(double amount) { main::level->setCurrency(GetParam().money, amount); }
  // Lists wait in a queue and the screen gets the front one, which is the list added here only if
  // none was waiting.
  static void offer(const char* gifts) {
    season().addChoiceGiftList(written(gifts));
    main::interface->open(idOf("get_gift"),
                          Value::record({{"choiceInfo", season().getChoiceGiftList().front()}}));
  }
  // One gift is worth 1 and the other 100 of the feast's money, so the sum tells which was taken
  // and how many times.
  static void addGifts() {
    const std::string money = Value(GetParam().money).str();
    main::seasonEvent->gift.initList(written(R"({id= "few", slotList= {{{")" + money + R"(", 1}}}},
        {id= "many", slotList= {{{")" + money +
                                             R"(", 100}}}})"));
  }
};

TEST_P(FeastScreens, OneLevelIsBoughtAtATimeAndStaysWhenTheShowIsCutShort) {
  // A level costs 60, as the fall from 1000 to 940 below shows, so 59 is one short: the level
  // stays 1 and the need is shown.
  setMoney(59);
  main::interface->open(idOf("level"));
  tap("level_levelup");
  EXPECT_EQ(season().getItemLevel(), 1);
  EXPECT_TRUE(screen(idOf("level"))["levelUpGroup"]["need"]->isVisible);

  setMoney(1000);
  tap("level_levelup");
  // The show of the first purchase still runs at 4200, so the second tap has to take nothing. The
  // new level is written 200 later.
  engine::advance(4200);
  tap("level_levelup");
  EXPECT_EQ(money(), 940);
  engine::advance(200);
  EXPECT_THAT(screen(idOf("level"))["playerInfo"]["level"].getText(), EndsWith(" 2"));

  // The level counts from the press, not from the end of its show: closed after 1500, the screen
  // still leaves him at level 3.
  tap("level_levelup");
  engine::advance(1500);
  tap("level_close");
  engine::advance(10'000);
  EXPECT_EQ(season().getItemLevel(), 3);

  // At level 10 there is no further one to sell, so the whole group goes.
  season().setItemLevel(10);
  main::interface->open(idOf("level"));
  EXPECT_FALSE(screen(idOf("level"))["levelUpGroup"]->isVisible);
}

TEST_P(FeastScreens, OffersFollowOneAnotherUntilNoneIsLeft) {
  addGifts();
  season().addChoiceGiftList(written(R"({"few"}, {"many", 2})"));
  offer(R"({"few"}, {"many"}, {"few", 5})");
  // Here the two feasts differ by more than the prefix: the buttons are "hggift_take" and
  // "nygift_take".
  const std::string take = GetParam().prefix == "h" ? "ggift_take" : "gift_take";
  // An attempt to close must not lose the offer, since the button tapped next has to be there
  // still.
  screens().closeCurrentInterface(true);
  // The list added first is shown first. Its second gift is "many" twice, 2 * 100 = 200, and the
  // other list follows at once.
  tap(take + "2");
  EXPECT_EQ(money(), 200);
  EXPECT_FALSE(button(take + "1"));  // the same gift stands later too
  // Five times "few" adds 5 to the 200, and with the queue empty the screen closes.
  tap(take + "3");
  EXPECT_EQ(money(), 205);
  EXPECT_FALSE(isOpen("get_gift"));

  // An offer without gifts would leave nothing to take, so it doesn't stay open.
  main::interface->open(idOf("get_gift"), written("choiceInfo= {id= 1, giftList= {}}"));
  EXPECT_FALSE(isOpen("get_gift"));
}

TEST_P(FeastScreens, PerksAreBoughtInTheirOrder) {
  const std::vector<SeasonPerkData> track = season().getPerkDataList();
  main::interface->open(idOf("perk"));
  const auto selected = [] { return screen(idOf("perk"))("selected"); };
  // Without money the press changes nothing, and the first perk stays selected.
  tap("perk_perk_info_buy");
  EXPECT_EQ(selected(), Value(track[0].id));

  setMoney(100'000);
  // The third perk can be looked at but not bought while the ones before it are missing.
  tap("perk_perk3");
  EXPECT_EQ(selected(), Value(track[2].id));
  EXPECT_FALSE(button("perk_perk_info_buy")->isVisible);
  tap("perk_perk1");
  // Each purchase moves the selection to the next perk, so the same button buys the whole track.
  // After the last one the selection stays and the button goes.
  for (const SeasonPerkData& perk : track) {
    EXPECT_EQ(selected(), Value(perk.id));
    tap("perk_perk_info_buy");
  }
  EXPECT_EQ(selected(), Value(track.back().id));
  EXPECT_FALSE(button("perk_perk_info_buy")->isVisible);
}

TEST_P(FeastScreens, TheWayFromThePerksThroughTheShopEndsAtTheBoard) {
  // The level screen is opened first because it is the one that could come back when the shop
  // makes way for the contracts.
  main::interface->open(idOf("level"));
  main::interface->open(idOf("perk"));
  screens().close(idOf("perk"));
  main::interface->open(idOf("shop"));
  tap("shop_contract");
  EXPECT_TRUE(isOpen("contract"));
  EXPECT_FALSE(isOpen("level")) << "it would cover the board";
}

TEST_P(FeastScreens, TwoQuickPressesBuyOneBox) {
  const Value box = main::lootbox2->get(GetParam().box);
  const auto bought = [&] { return main::lootbox2->getLootboxInfo(box)["countBuy"].whole(); };
  main::interface->open(idOf("shop"));
  tap("shop_" + box["id"].str());
  // Without money nothing is counted as bought.
  tap(GetParam().buyButton);
  EXPECT_EQ(bought(), 0);

  setMoney(10'000);
  tap(GetParam().buyButton);
  tap(GetParam().buyButton);
  // This update must not free the button early: the tap 200 after the purchase still buys nothing,
  // and the one at 400 buys the second box.
  main::interface->update(idOf("lootbox"));  // as the end of the opening does
  engine::advance(200);
  tap(GetParam().buyButton);
  EXPECT_EQ(bought(), 1);
  engine::advance(200);
  tap(GetParam().buyButton);
  EXPECT_EQ(bought(), 2);
}

TEST_P(FeastScreens, OnlyTheFirstPurchaseOfAKindIsAskedAbout) {
  main::shop->init(written(R"(id= "trifle", item= {"wood", 1}, needEventCurrency= {{")" +
                           Value(GetParam().money).str() + R"(", 10}})"));
  // The season's goods are replaced by this one, so that the shop has a card for it.
  season().record.set("shopList", written(R"("trifle")"));
  setMoney(25);
  main::interface->open(idOf("shop"));
  tap("shop_trifle");
  // The first press only asks. The money goes from 25 to 15 on confirming, the next press takes 10
  // unasked, and the last finds 5, which is too little, and brings a message.
  EXPECT_EQ(money(), 25);
  main::button->run(screen("confirm")["confirm"]);
  EXPECT_EQ(money(), 15);
  tap("shop_trifle");
  tap("shop_trifle");
  EXPECT_EQ(money(), 5);
  EXPECT_TRUE(main::interface->isOpen("message"));
}

TEST_P(FeastScreens, TheyCloseWhenTheFeastEndsUnderThem) {
  addGifts();
  setMoney(10'000);
  for (const char* name : {"level", "perk", "shop"}) main::interface->open(idOf(name));
  tap("shop_" + Value(GetParam().box).str());
  offer(R"({"few"}, {"many"})");
  // Both taps start shows that are still running when the feast ends.
  tap("level_levelup");
  tap(GetParam().buyButton);

  // Sixty days on, the season's own tick has to end it first; the screens then notice this in
  // their ticks and close.
  setTime(GetParam().day + 60 * 86'400);
  main::seasonEvent->tick50();
  ASSERT_FALSE(season().getObjInfo());
  for (const char* name : {"level", "perk", "shop", "lootbox", "get_gift"}) {
    screen(idOf(name)).tick(50);
    EXPECT_FALSE(isOpen(name)) << name;
  }
  // What the shows still had to do now runs without its screens and must not fail.
  engine::advance(10'000);
}

// The days are seconds since the epoch, each inside its feast. The feast's id becomes the end of
// the test's name.
INSTANTIATE_TEST_SUITE_P(Both, FeastScreens,
                         testing::Values(Feast{"halloween", "h", "halloween_soul", "halloween_soul_box",
                                               "lootbox_soul_buy", 1'793'000'000},
                                         Feast{"new_year", "ny", "ny_cookie", "new_year_cookie_box",
                                               "lootbox_cookie_buy", 1'798'300'000}),
                         [](const auto& feast) { return feast.param.id; });

}  // namespace
}  // namespace vastel
