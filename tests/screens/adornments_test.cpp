/*
 * Runs short effects and lasting icon auras on one marker widget and counts its children as engine
 * time advances, to see when each effect is removed.
 */
#include <gtest/gtest.h>

#include "fixture.h"
#include "screens/animation/animation.h"

namespace vastel {
namespace {

class AdornmentsTest : public testing::Test, protected HeadlessGame {
 protected:
  AdornmentsTest() {
    main::animation.make<AnimationList>();
    marker = effect::centred("ui_top");
    obj::create({.id = "img", .parent = marker, .width = 100});
  }
  size_t addedAfter(double time) const {
    engine::advance(time);
    // The image made in the constructor is always a child, so it is subtracted and only added
    // effects count.
    return marker.as<engine::Group>()->children().size() - 1;
  }
  Widget marker;
};

TEST_F(AdornmentsTest, EachIsGoneInItsTime) {
  const Value over = marker.asValue();
  const std::tuple<const char*, double, Value> cases[] = {
      {"command_confetti", 780, Value::record({{"playerObj", over}})},
      {"player_speak", 1800, Value::record({{"playerObj", over}, {"text", "Hi"}})},
      {"nurse_hp", 800, Value::record({{"parent", over}})}};
  for (auto [id, time, parameters] : cases) {
    main::animation->run(parameters.set("id", id));
    // Checks 80 before and 80 after the stated time: for 780, one child at 700 and none at 860.
    EXPECT_EQ(addedAfter(time - 80), 1u) << id;
    EXPECT_EQ(addedAfter(160), 0u) << id;
  }
}

TEST_F(AdornmentsTest, AnAuraFlowsOnUntilItsPicturesChange) {
  const auto show = [this](const char* id, const char* mask) {
    const Value data = Value::record({{"iconMask", mask}, {"texture", "demon_fire_texture"}});
    main::animation->run(Value::record(
        {{"id", id}, {"iconGroup", marker.asValue()}, {"isIcon", true}, {"animationInfo", data}}));
    return marker["armorAnimObj"];
  };
  for (const char* id : {"unit_icon_fire", "unit_icon_frost"}) {
    const Widget first = show(id, "demon_icon_mask");
    EXPECT_DOUBLE_EQ(first.getWidth(), 125);
    // The same mask keeps the running aura, while a different one replaces it and the old handle
    // turns false.
    EXPECT_TRUE(show(id, "demon_icon_mask") == first);
    EXPECT_TRUE(show(id, "demon_armor_mask") && !first);
    // Auras do not expire, and exactly one may remain after the swap.
    EXPECT_EQ(addedAfter(20000), 1u);
  }
}

}  // namespace
}  // namespace vastel
