/*
 * Plays the boards of the Halloween and New Year seasons, and the sale of a vehicle for event
 * currency. A test sets the date, starts the season, marks some contracts as done and opens the
 * board, since the next contract on offer follows from those done. Then it taps or presses buttons
 * and compares the currency, the quests held and the widgets. Contract lists count from 1, and
 * their entries are shared, so a change made through one handle is seen by the season too.
 */
#include <gtest/gtest.h>

#include <ctime>

#include "base/list_text.h"
#include "engine/input.h"
#include "engine/time.h"
#include "rules/account/multiplayer.h"
#include "rules/events/random_event.h"
#include "rules/level/level.h"
#include "rules/quests/bar_quest.h"
#include "rules/shop/shop.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/season/frame.h"
#include "screens/shown_game.h"

namespace vastel {
namespace {

using season_frame::seasonOf;

constexpr Key kHalloween = "halloween_contract", kNewYear = "new_year_contract";

class SeasonBoardsTest : public testing::Test, protected ShownGame {
 protected:
  SeasonBoardsTest() : ShownGame(true) {
    main::game->start({.isNew = true, .hardId = "easy"});
    // Raises the hero to level 50 for all the tests here, along with the highest level reached.
    for (const Key level : {Key("level"), Key("levelMax")}) main::level->editHeroValue(level, 50);
  }

  static Value written(const std::string& text) { return readList("return {" + text + "}").value; }
  // Sets both clocks to noon UTC of that day: the device's in seconds, the game server's in
  // milliseconds. Moving only one would leave the two on different days.
  static void at(const char* day) {
    std::tm date{.tm_hour = 12};
    strptime(day, "%Y-%m-%d", &date);
    engine::setEpochSeconds(timegm(&date));
    main::multiplayer->timeController.setGameServerTime(static_cast<double>(timegm(&date)) * 1000);
  }
  // The date goes first, as the season starts and is verified against it. Closing all screens at
  // the end gives each test an empty stage to open its board on.
  static Season begin(Key seasonId, const char* day) {
    at(day);
    const Season season = seasonOf(seasonId);
    season.start();
    season.verifyEventAll();
    main::interface->closeAll();
    return season;
  }
  // The New Year with six plain contracts, so that no story comes between.
  static Value beginNewYear(const char* day) {
    const Value contracts = begin("new_year", day)["contractDataList"];
    for (int number = 1; number <= contracts.length(); ++number) {
      const std::string id = "toy" + std::to_string(number);
      main::barQuest->init(
          written("id= \"" + id + R"(", isDisposable= true, needEventCurrency= {{"ny_balls", 10}},
          stepList= {{notCheckStep= true}, {notCheckStep= true, isComplete= true}}, rewardList= {{give= {{"wood", 1}}}})"));
      // The entry now points to the plain quest made above, which costs 10 balls and gives one
      // piece of wood.
      Value(contracts[number]).set("id", id);
    }
    return contracts;
  }
  // Marks the first entries up to the count, so with 2 the third becomes the one on offer.
  static void markDone(const Value& entries, int count) {
    for (int number = 1; number <= count; ++number)
      main::character->edit({"barQuestDisposable", entries[number]["id"]}, 1);
  }
  // An empty table asks for nothing, so the minions are there without the progress they normally
  // need.
  static void unlockHelpers(const Season& season) {
    Value(season["uiNeedEventTable"]).set("ui_minion", Value::table());
  }

  static Widget button(Key id) { return main::button->getObj(id); }
  static Widget buttonOf(const char* prefix, const Value& entry) {
    return button(Value(prefix + entry["id"].str()));
  }
  // Runs the button even if something covers it, unlike tap.
  static void press(Key id) { main::button->run(button(id)); }
  // As a finger does it: whatever lies over the widget gets the tap.
  static void tap(const Widget& widget) {
    // Ends only this helper when the widget is missing, and the test itself goes on after the
    // failure.
    ASSERT_TRUE(widget);
    tapAt(obj::getObjXY(widget));
    engine::advance(engine::kFrameTime);
  }
  static bool isShown(Key screenId) { return screens().screen(screenId) != nullptr; }
  static bool holds(const Value& entry) {
    return static_cast<bool>(main::barQuest->getFirstInfo(entry["id"]));
  }
};

TEST_F(SeasonBoardsTest, OnlyTheOfferedContractCanBeTakenAndOnlyForItsPrice) {
  const Value contracts = begin("halloween", "2026-10-25")["contractDataList"];
  markDone(contracts, 1);
  main::interface->open(kHalloween);
  // The first is done and the third not yet on offer, so neither opens its card.
  for (const int other : {1, 3}) tap(buttonOf("hcontr_", contracts[other])["shield"]);
  EXPECT_FALSE(isShown("halloween_contract_info"));

  const Widget offered = buttonOf("hcontr_", contracts[2]);
  EXPECT_TRUE(offered["fire"]);
  tap(offered["shield"]);
  // There are no coins yet: the press changes nothing and the card stays open for the second try.
  press("hcontract_info_buy");
  EXPECT_FALSE(holds(contracts[2]));

  main::level->setCurrency("halloween_coin", 1000);
  press("hcontract_info_buy");
  EXPECT_TRUE(holds(contracts[2]));
  EXPECT_FALSE(isShown("halloween_contract_info"));
  EXPECT_FALSE(offered["fire"]);
}

TEST_F(SeasonBoardsTest, ADiscountShowsThePriceBeforeIt) {
  const Value quest = main::barQuest->init(written(
      R"(id= "bargain", stepList= {{}}, buyEventList= {{needEventCurrency= {{"halloween_coin", 80}}, discount= 20}})"));
  main::interface->open("halloween_contract_info",
                        Value::record({{"contractInfo", Value::record({{"obj", quest}})}}));
  // The price in the list is the one after the discount: 80 is asked, and the 100 before it is
  // worked out.
  EXPECT_EQ(button("hcontract_info_buy")["text"].getText(), "80");
  EXPECT_EQ(button("hcontract_info_buy")["oldPrice"].getText(), "100");
}

TEST_F(SeasonBoardsTest, AMinionPaysOnceADay) {
  const Season season = begin("halloween", "2026-10-25");
  unlockHelpers(season);
  markDone(season["dailyDataList"], 2);
  main::interface->open(kHalloween);
  // Looks the button up at each call, so it also finds one that was made anew by an update.
  const auto minion = [&](int number) { return buttonOf("hcontr_", season["dailyDataList"][number]); };
  EXPECT_TRUE(minion(3)["scroll"]);
  // Two minions are done and can pay. Taking from the first must leave the second's pay in place.
  tap(minion(1)["fear"]);
  EXPECT_FALSE(minion(1)["fear"]);
  EXPECT_TRUE(minion(2)["fear"]);

  // A new day alone isn't enough here: the season is verified and the board updated before the
  // first minion can pay again.
  at("2026-10-26");
  season.verifyEventAll();
  main::interface->update(kHalloween);
  EXPECT_TRUE(minion(1)["fear"]);
}

TEST_F(SeasonBoardsTest, AnOrderThatOutlivesItsSeasonTakesNothingAndCloses) {
  const Season season = begin("halloween", "2026-11-10");
  const Value first = season["contractDataList"][1];
  main::level->setCurrency("halloween_coin", 1000);
  main::interface->open(kHalloween);
  tap(buttonOf("hcontr_", first)["shield"]);
  // The season ends while the card of the order is still open, with enough coins to pay for it.
  at("2026-11-12");
  season.verifyEventAll();
  press("hcontract_info_buy");
  EXPECT_FALSE(holds(first));
  EXPECT_EQ(main::level->getCurrency("halloween_coin"), 1000);
  for (const Key id : {Key("halloween_contract_info"), kHalloween}) {
    // The screens close in their own tick, so each is given one by hand, the card before the board
    // below it.
    screen(id).tick(50);
    EXPECT_FALSE(isShown(id));
  }
}

TEST_F(SeasonBoardsTest, TheThirdContractHangsTenToysAndTheGarland) {
  const Value contracts = beginNewYear("2026-12-25");
  markDone(contracts, 2);
  main::level->setCurrency("ny_balls", 1000);
  main::interface->open(kNewYear);
  const Widget portal = buttonOf("nycontr_", contracts[3]), toys = screen(kNewYear)["toys"];
  // Two finished contracts have left 11 toys, and the third adds ten, which makes the 21 below.
  EXPECT_EQ(toys("count").whole(), 11);
  // Each tap on the ball turns the portal's buttons on or off and takes up to 900 ms. The odd
  // number of taps leaves them raised for the next step.
  for (const bool isRaised : {true, false, true}) {
    tap(portal["ball"]);
    engine::advance(900);
    EXPECT_EQ(static_cast<bool>(portal["buttons"]->isVisible), isRaised);
  }
  tap(portal["decorate"]);
  ASSERT_TRUE(holds(contracts[3]));
  // A tap on the closing button during the decorating has no effect, so the board is still there
  // to finish it.
  tap(button("nycontr_close"));
  ASSERT_TRUE(isShown(kNewYear));
  engine::advance(2700);
  EXPECT_EQ(toys("count").whole(), 21);
  EXPECT_EQ(screen(kNewYear)["garland"]->alpha(), 1);
  EXPECT_TRUE(portal["figureGroup"]["figure"]);
}

TEST_F(SeasonBoardsTest, LeavingInTheMiddleOfTheDecoratingLosesNoToy) {
  const Value contracts = beginNewYear("2026-12-31");
  markDone(contracts, 1);
  main::level->setCurrency("ny_balls", 1000);
  main::interface->open(kNewYear);
  // Run directly, as the buttons of this portal haven't been raised and a tap couldn't reach them.
  main::button->run(buttonOf("nycontr_", contracts[2])["decorate"]);
  engine::advance(1400);
  // Comes in the middle of the decorating. The count must at once be the final 11, and the board
  // now shows later contracts: the first is gone, the sixth is there.
  press("nycontr_swith_mode");
  EXPECT_EQ(screen(kNewYear)["toys"]("count").whole(), 11);
  EXPECT_TRUE(screen(kNewYear)["lock"]->isVisible);
  EXPECT_FALSE(buttonOf("nycontr_", contracts[1]));
  EXPECT_TRUE(buttonOf("nycontr_", contracts[6]));
  press("nycontr_close");
  // No check follows: time goes on so that anything left over from the decorating would run now,
  // with the board closed.
  engine::advance(3000);
}

TEST_F(SeasonBoardsTest, ThePagesBeginTheStoryUnlessTheyAreOnlyReadAgain) {
  begin("halloween", "2026-10-25");
  main::interface->open(kHalloween);
  // Opened from the board, the pages are only read again, so closing the last one starts no event.
  for (const Key id : {Key("hcontr_info"), Key("halloween_info_next")}) press(id);
  screens().closeCurrentInterface(true);
  ASSERT_TRUE(isShown("halloween_info_2"));
  press("halloween_info_close");
  EXPECT_FALSE(isShown("random_event"));

  // From the old pages the way leads on through the same new ones, but this time their end brings
  // the event.
  main::interface->open("halloween_old_info");
  for (const Key id : {Key("halloween_old_info_next"), Key("halloween_old_info_close"),
                       Key("halloween_info_next"), Key("halloween_info_close")})
    press(id);
  EXPECT_TRUE(isShown("random_event"));
}

TEST_F(SeasonBoardsTest, TheVehicleIsSoldOnceAndBlockedGoodsNever) {
  const Value goods = main::shop->init(written(
      R"(id= "cart", name= "Cart", item= {"wood", 1}, limit= 1, needEventCurrency= {{"emba_disk", 30}})"));
  main::level->setCurrency("emba_disk", 100);
  main::interface->open("emba_transport", Value::record({{"shopObj", goods}}));
  // Blocked after the card was opened, so the purchase itself has to look at it and leave the 100
  // disks alone.
  Value(goods).set("isBlock", true);
  press("emba_transport_buy");
  EXPECT_EQ(main::level->getCurrency("emba_disk"), 100);
  Value(goods).set("isBlock", {});
  // Takes 30 of the 100 disks. With a limit of 1 the goods are then sold out, and the button
  // disappears.
  press("emba_transport_buy");
  EXPECT_EQ(main::level->getCurrency("emba_disk"), 70);
  EXPECT_FALSE(button("emba_transport_buy")->isVisible);
}

}  // namespace
}  // namespace vastel
