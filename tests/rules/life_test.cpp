#include <gtest/gtest.h>

#include "player/life.h"

namespace vastel {
namespace {

// By nothing but what the game gives: he eats, fights, makes things and follows the story.
TEST(LifeTest, ACarefulPlayerGetsThroughHisFirstDays) {
  const player::Fate fate = player::playLife({.days = 4, .isMortal = true});
  EXPECT_GE(fate.days, 4);
  EXPECT_GE(fate.level, 4);
  EXPECT_GE(fate.step, 3);
  EXPECT_TRUE(fate.faults.empty()) << fate.faults.front();
}

// From the shore and off the ground, unboiled and raw, with every wound left to itself.
TEST(LifeTest, WhoTakesNoCareDoesNotSeeTheMonthOnHard) {
  const player::Fate fate = player::playLife(
      {.nature = player::kCareless, .difficulty = "hard", .seed = 2, .days = 30, .isMortal = true});
  EXPECT_GE(fate.deaths, 1);
  EXPECT_GT(fate.days, 5) << "but he has had time to learn better";
}

}  // namespace
}  // namespace vastel
