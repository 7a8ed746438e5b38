/*
 * Plays the wheel of fortune through its rules and its screen, and checks what a spin pays, costs
 * and records. The fixture starts a new game with 10,000 caps and no black rubles, so winnings and
 * prices can be read straight from the two balances. A unit of stake costs 100 caps and pays 500
 * black rubles times the multiplier. Tests that need a known result fix the odds first; the screen
 * tests then press the button and move the engine's time by hand.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <map>

#include "rules/account/profile.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/animation/currency_drops.h"
#include "screens/bases/wheel_show.h"
#include "screens/shown_game.h"

namespace vastel {
namespace {

using testing::ElementsAre;

constexpr Key kScreen = "npc_wheel_of_fortune";

class WheelTest : public testing::Test, protected ShownGame {
 protected:
  WheelTest() {
    main::game->start({.isNew = true, .hardId = "normal"});
    main::profile->setCaps(10'000);
    main::level->setCurrency("black_ruble", 0);
    wheel().verifyAll();
  }
  static WheelOfFortune& wheel() { return *main::wheelOfFortune; }
  static Base base() { return main::baseNpc->getBase("base_olonec"); }
  static double money() { return main::level->getCurrency("black_ruble"); }
  // With a single entry in the list, the draw has no other multiplier to give. Call it before the
  // spin that it is meant for.
  static void alwaysDraw(int mult) {
    main::baseNpc->config.table.set("wheelMultProbability", Value::list({Value::list({mult, 1})}));
  }
  static std::vector<int> spin(int stake, int times) {
    std::vector<int> won;
    while (std::ssize(won) < times) won.push_back(wheel().spinWheel(base(), stake).value().mult);
    return won;
  }
  static void open() {
    main::interface->open(
        kScreen, Value::record({{"wheelObj", wheel().get("wheel_default")}, {"baseId", base().id()}}));
  }
  static size_t historyRows() { return ScrollWidget(screen(kScreen)["history"]).rows().size(); }
};

TEST_F(WheelTest, NobodyIsUnluckyForEver) {
  alwaysDraw(1);
  EXPECT_THAT(wheel().getButtonMultList(), ElementsAre(1));
  // The list holds 1 alone, yet 3, 2 and 10 come out: the draw doesn't have the last word.
  EXPECT_THAT(spin(1, 3), ElementsAre(3, 2, 10));
  EXPECT_THAT(wheel().getButtonMultList(), ElementsAre(1, 5));
  EXPECT_THAT(spin(5, 3), ElementsAre(1, 1, 1));
  EXPECT_THAT(wheel().getButtonMultList(), ElementsAre(1, 5, 10));
  EXPECT_THAT(spin(10, 3), ElementsAre(3, 2, 5));
  // Stake 1 won 3 + 2 + 10 = 15 units, stake 5 won 5 * 3 = 15 and stake 10 won 10 * 10 = 100.
  // These 130 units of 500 make 65,000.
  EXPECT_EQ(money(), 500 * (15 + 5 * 3 + 10 * 10));
  EXPECT_EQ(main::profile->getCaps(), 10'000 - 300 - 1500 - 3000);

  // The path names the stake, then the multiplier. With these two entries 3 comes at once and 2 on
  // the sixth spin, with the drawn 1 in between.
  main::character->edit({"wheelMultHistory", 1, 2}, 4);
  main::character->edit({"wheelMultHistory", 1, 3}, 14);
  EXPECT_THAT(spin(1, 6), ElementsAre(3, 1, 1, 1, 1, 2));
}

TEST_F(WheelTest, TheOddsAreThoseOfTheList) {
  std::map<int, int> drawn;
  for (int count = 0; count < 20'000; ++count) ++drawn[wheel().getRewardMult()];
  EXPECT_EQ(drawn.size(), 8u);
  // For a chance of one half, 20,000 draws have a standard deviation of about 71, so a margin of
  // 300 is over four of them and chance alone seldom breaks the test.
  EXPECT_NEAR(drawn[1], 10'000, 300);
  EXPECT_NEAR(drawn[3], 3000, 200);
}

TEST_F(WheelTest, WithTooFewCapsNothingTurns) {
  // One cap short of the price of the smallest stake.
  main::profile->setCaps(99);
  open();
  press("nwof_spin");
  EXPECT_THAT(animations().texts("warning"), testing::Contains(testing::EndsWith(" x1")));
  EXPECT_FALSE(screen(kScreen).find("blockScreen"));
  EXPECT_FALSE(wheel().spinWheel(base(), 0)) << "a stake without a price";
  EXPECT_EQ(money(), 0);
}

TEST_F(WheelTest, AKillInMidSpinNeitherRepeatsNorLosesIt) {
  alwaysDraw(5);
  open();
  press("nwof_spin");
  kill();
  launch();
  // Without isNew the saved game goes on. The win of 5 * 500 and the price of 100 must each be
  // there exactly once, though the show was cut off.
  main::game->start({});
  EXPECT_EQ(money(), 2500);
  EXPECT_EQ(main::profile->getCaps(), 9900);
  EXPECT_EQ(main::character->get("wheelMultHistory", 1, 10).number(), 98);
  open();
  EXPECT_EQ(historyRows(), 1u);
}

TEST_F(WheelTest, ClosingAtAnyMomentEndsTheShowAndKeepsTheWin) {
  alwaysDraw(50);
  int spins = 0;
  for (const double time : {0, 2000, 7000, 9500}) {
    open();
    press("nwof_spin");
    // The second press must not buy another spin: each round adds a single win of 50 * 500 =
    // 25,000, at whatever time the screen closes.
    press("nwof_spin");
    engine::advance(time);
    main::interface->close(kScreen);
    engine::advance(3000);
    EXPECT_EQ(money(), 25'000 * ++spins);
    EXPECT_FALSE(main::character->get("casinoAnalytics"));
  }
}

TEST_F(WheelTest, TheResultShowsOnlyWhenThePointerRestsOnIt) {
  alwaysDraw(10);
  main::character->edit("wheelSpinHistory", Value::list({1, 2, 3, 4, 5}));  // as old saves have it
  open();
  EXPECT_FALSE(main::button->getObj("nwof_mult5"));
  press("nwof_spin");
  const Screen& shown = screen(kScreen);
  // Refreshing the screen in mid-spin must not give the result away, so the purse and the history
  // stay as they were.
  main::interface->update(kScreen);
  engine::advance(3000);
  EXPECT_EQ(shown["purse"].getText(), "0");
  EXPECT_EQ(historyRows(), 0u);
  engine::advance(11'000);
  EXPECT_NEAR(shown["wheelBg"]->rotation, 360 - 135, 18);
  EXPECT_EQ(shown["purse"].getText(), "5000");
  EXPECT_EQ(historyRows(), 1u);
  EXPECT_TRUE(shown["spin"]->isVisible && !shown.find("blockScreen"));
  for (int curve = 1; curve <= 4; ++curve) {
    // Each curve stands still for the first fifth of its time, and ends on exactly one whole share
    // of the turn, or the pointer would miss the result.
    EXPECT_NEAR(wheel_show::getTurned(curve, 0.2001), 0, 0.001);
    EXPECT_NEAR(wheel_show::getTurned(curve, 1), 1, 1e-9);
  }
}

TEST_F(WheelTest, ADropLeavesNothingBehind) {
  const Widget parent = effect::centred();
  int done = 0;
  effect::dropCurrency({.parent = parent, .onComplete = [&] { ++done; }});
  engine::advance(1000);
  EXPECT_EQ(parent.as<engine::Group>()->children().size(), 1u);
  // At 2600 ms in all, the callback has run once and the parent is empty again.
  engine::advance(1600);
  EXPECT_EQ(done, 1);
  EXPECT_TRUE(parent.as<engine::Group>()->children().empty());
}

}  // namespace
}  // namespace vastel
