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

}  // namespace
}  // namespace vastel
