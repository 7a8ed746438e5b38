/*
 * Runs the salute on a marker and counts the pictures left on it as time passes, then draws many
 * burst positions and holds each against the box that belongs to its number.
 */
#include "screens/animation/fireworks.h"

#include <gtest/gtest.h>

#include "fixture.h"
#include "screens/animation/animation.h"

namespace vastel {
namespace {

class FireworksTest : public testing::Test, protected HeadlessGame {};

TEST_F(FireworksTest, TheGreatOneBurstsOnceAndTheSmallOnesTwice) {
  main::animation.make<AnimationList>();
  const Widget marker = effect::centred("ui_top");
  obj::create({.id = "img", .parent = marker, .width = 100});
  main::animation->run(Value::record({{"id", "command_salute"}, {"playerObj", marker.asValue()}}));
  const auto burningAfter = [&](double time) {
    engine::advance(time);
    // The picture "img" is a child of the marker too, hence the 1 taken off.
    return marker.as<engine::Group>()->children().size() - 1;
  };
  EXPECT_EQ(burningAfter(1200), 5u);
  EXPECT_EQ(burningAfter(1400), 4u);
  EXPECT_EQ(burningAfter(1100), 0u);
}

TEST_F(FireworksTest, BurstsKeepToTheirSideOfTheMarker) {
  struct Case {
    int number;
    double left, right, top, bottom;
  };
  for (const Case& one : {Case{6, 39, 41, -161, 131}, {3, -158, -44, 39, 158}, {5, -158, -44, -158, -44}})
    for (int draw = 0; draw < 100; ++draw) {
      // The place varies from draw to draw, so one that fits would prove little; number 6 must
      // stay within 1 of x = 40.
      const engine::Point at = effect::getFireworkPos(one.number, 100);
      ASSERT_TRUE(at.x > one.left && at.x < one.right && at.y > one.top && at.y < one.bottom) << one.number;
    }
}

}  // namespace
}  // namespace vastel
