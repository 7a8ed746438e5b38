/*
 * Feeds keys, wheel steps and touches to the engine and checks what they do to the map, the open
 * screens and the walking state in main::cache. The fixture builds the animation, effects,
 * interface and map before it starts a game, then lets time pass so that each test begins from a
 * settled map. Movement is judged by the position and scale of the map's group, before and after
 * simulated frames. The last test needs no game and checks what InputSdk registers with a
 * platform.
 */
#include "screens/control/control.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "errors.h"
#include "fixture.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/animation/animation.h"
#include "screens/common/game_screens.h"
#include "screens/common/screen_effect.h"
#include "screens/control/inputsdk.h"
#include "screens/control/multitouch.h"
#include "services/storage/cache.h"
#include "ui/layers.h"
#include "ui/screen.h"

// Keys, the wheel and fingers on the map of a running game.
namespace vastel {
namespace {

using engine::Phase;
using testing::DoubleNear;
using testing::ElementsAre;

class ControlTest : public testing::Test, protected HeadlessGame {
 protected:
  ControlTest() {
    expectError("among the screens");  // the bars are left out
    main::animation.make<AnimationList>();
    main::screenEffect.make<ScreenEffects>();
    main::interface.make<GameScreens>();
    // Bare screens stand under these ids, and opening one stores its id in opened_. It stays an
    // empty Key until one of them opens, which lets a test show that a key opened nothing.
    for (const char* id : {"settings", "inventory", "battle_ui"})
      vastel::screens().init(
          {.id = id, .updateBeforeOpen = [this](Screen& screen) { opened_ = screen.definition.id; }});
    main::map.make<WorldMap>();
    map().create();
    main::multitouch->initAll();
    main::game->start({.isNew = true, .hardId = "easy"});
    engine::advance(2000);
  }
  static WorldMap& map() { return worldMap(); }
  static void press(std::string_view key) {
    engine::pressKey({.key = key});
    engine::pressKey({.key = key, .isDown = false});
  }
  static engine::Point centre() { return {map().group->x, map().group->y}; }
  Key opened_;
};

TEST_F(ControlTest, HeldKeysSlideTheMapUntilTheyAreLetGo) {
  const engine::Point before = centre();
  engine::pressKey({.key = "d"});
  engine::pressKey({.key = "w"});
  engine::advance(10 * engine::kFrameTime);
  // The map slides against the key: "d" lowers x and "w" raises y. Ten frames move it 102.4 on
  // each axis, 10.24 a frame, and holding both keys slows neither direction.
  EXPECT_THAT(centre().x, DoubleNear(before.x - 102.4, 0.01));
  EXPECT_THAT(centre().y, DoubleNear(before.y + 102.4, 0.01));
  // If the release were ignored along with other keys, the map would go on sliding once the battle
  // screen is open.
  main::interface->open("battle_ui");  // no key acts now, but letting go does
  engine::pressKey({.key = "d", .isDown = false});
  engine::pressKey({.key = "w", .isDown = false});
  const engine::Point after = centre();
  engine::advance(300);
  EXPECT_EQ(centre(), after);
  press("escape");
  EXPECT_NE(opened_, Key("settings"));
}

TEST_F(ControlTest, ASlowMachineMovesTheMapAsFarInTheSameTime) {
  // Plays the same 200 of held key and 100 of wheel glide, cut into the given number of frames: 24
  // frames of about 8.3 for the key, or 4 of 50. The zoom is set anew so every round starts alike,
  // and it is measured in mid-glide, where a step per frame instead of per time would show. The
  // last advance ends the glide before the next round.
  const auto play = [](int frames) {
    map().zoom(3);
    engine::advanceFrame(0);
    const engine::Point before = centre();
    const double scale = map().scale();
    engine::pressKey({.key = "d"});
    for (int i = 0; i < frames; ++i) engine::advanceFrame(200.0 / frames);
    engine::pressKey({.key = "d", .isDown = false});
    const double moved = before.x - centre().x;
    engine::moveMouse({.kind = engine::MouseEvent::Kind::wheel, .wheel = 1});
    for (int i = 0; i < frames; ++i) engine::advanceFrame(100.0 / frames);
    const double zoomed = map().scale() / scale;
    engine::advance(1000);
    return std::pair(moved, zoomed);
  };
  const auto [moved, zoomed] = play(24);
  for (const int frames : {12, 4}) {
    const auto [slowlyMoved, slowlyZoomed] = play(frames);
    EXPECT_THAT(slowlyMoved, DoubleNear(moved, 0.01)) << frames;
    EXPECT_THAT(slowlyZoomed, DoubleNear(zoomed, 0.001)) << frames;
  }
}

TEST_F(ControlTest, TheWheelGlidesTowardsItsStep) {
  const double scale = map().scale();
  // So small a turn of the wheel must leave the scale alone, while a full step ends at 0.8 of it
  // after passing through values in between.
  engine::moveMouse({.kind = engine::MouseEvent::Kind::wheel, .wheel = 0.05});
  engine::advance(500);
  EXPECT_DOUBLE_EQ(map().scale(), scale);
  engine::moveMouse({.kind = engine::MouseEvent::Kind::wheel, .wheel = 1});
  engine::advance(engine::kFrameTime);
  EXPECT_LT(map().scale(), scale);
  EXPECT_GT(map().scale(), 0.8 * scale);
  engine::advance(1000);
  EXPECT_THAT(map().scale(), DoubleNear(0.8 * scale, 1e-9));
}

TEST_F(ControlTest, BackClosesWhatIsUppermostOrPauses) {
  main::character->edit("tutorial", {});
  main::interface->open("inventory");
  // Back closes a screen through its closeAction, which the bare definition lacks, so the test
  // sets one on the opened screen.
  vastel::screens().screen("inventory")->closeAction = [] { main::interface->close("inventory"); };
  press("escape");
  EXPECT_FALSE(main::interface->isOpen("inventory"));
  EXPECT_FALSE(main::interface->isOpen("settings"));
  press("escape");
  EXPECT_TRUE(main::interface->isOpen("settings"));
}

TEST_F(ControlTest, KeysWaitForTheEndOfACurtain) {
  // The finger is down before the curtain starts, and the curtain must make the engine forget it
  // as well as block the keys.
  engine::touch(Phase::began, 1, 900, 500);
  main::animation->run(Value::record({{"id", "meet_enemy"}, {"time", 2100}}));
  EXPECT_TRUE(engine::fingers().empty());
  press("escape"), press("f4");
  EXPECT_EQ(opened_, Key());  // the pause menu would let time run on in the battle
  engine::advance(2200);
  press("escape");
  EXPECT_EQ(opened_, Key("settings"));
}

TEST_F(ControlTest, ALessonIsNeverClosedByBack) {
  const auto open = [] {
    main::interface->open("inventory");
    vastel::screens().screen("inventory")->closeAction = [] { main::interface->close("inventory"); };
  };
  main::character->edit("tutorial", Value::record({{"id", "tutorial1"}}));
  open();
  // With a lesson running, back leaves the inventory open and opens the pause instead. Opened
  // again on top of the pause, the same screen does close, even though the lesson is still set.
  press("escape");
  EXPECT_TRUE(main::interface->isOpen("inventory"));
  EXPECT_TRUE(main::interface->isOpen("settings"));
  vastel::screens().remove("inventory");
  open();  // over the pause
  press("escape");
  EXPECT_FALSE(main::interface->isOpen("inventory"));
}

TEST_F(ControlTest, SpaceStopsAndGoesOn) {
  // Space needs a target to walk to; without this line the test would not show that it starts the
  // walk.
  main::cache->edit("targetPos", Value::record({{"x", 4.39}, {"y", 1.584}}));
  press("space");
  EXPECT_TRUE(main::cache->get("go"));
  EXPECT_TRUE(main::cache->get("isTargetPlayer"));
  press("space");
  EXPECT_FALSE(main::cache->get("go"));
}

TEST_F(ControlTest, OneFingerDragsAndTheMapNoLongerFollows) {
  main::cache->edit("isTargetPlayer", true);
  const engine::Point before = centre();
  engine::touch(Phase::began, 1, 900, 500);
  engine::touch(Phase::moved, 1, 940, 470);
  EXPECT_THAT(centre().x, DoubleNear(before.x + 40, 1e-6));
  EXPECT_THAT(centre().y, DoubleNear(before.y - 30, 1e-6));
  EXPECT_FALSE(main::cache->get("isTargetPlayer"));
  engine::touch(Phase::ended, 1, 940, 470);
  EXPECT_TRUE(main::multitouch->touches.empty());
  EXPECT_FALSE(main::cache->get("targetPos"));  // a drag is no tap
}

TEST_F(ControlTest, TwoFingersPinch) {
  map().zoom(3);
  const double scale = map().scale();
  engine::touch(Phase::began, 1, 900, 500);
  engine::touch(Phase::began, 2, 1000, 500);
  engine::touch(Phase::moved, 2, 1010, 500);  // only tells how far apart they are
  EXPECT_DOUBLE_EQ(map().scale(), scale);
  // The first move only fixed the distance at 110. Spreading the fingers by a quarter of SH then
  // multiplies the scale by 1.375, cut down to three decimals: a scale of 0.5 would give 0.6875
  // and so 0.687.
  engine::touch(Phase::moved, 2, 1010 + SH / 4, 500);
  EXPECT_DOUBLE_EQ(map().scale(), std::floor(scale * 1.375 * 1000) / 1000);
  engine::touch(Phase::ended, 1, 900, 500);
  const engine::Point before = centre();
  engine::touch(Phase::moved, 2, 600, 500);  // the finger that stays does nothing more
  EXPECT_EQ(centre(), before);
}

// Stands in for the platform and keeps what it is told. A key's code is its first character, so
// "m" becomes 109, and an action is stored with its first key only, or with 0 if it has none.
class Recorder final : public InputPlatform {
 public:
  bool isSupported() const override { return true; }
  void initialise() override {}
  int keyCode(std::string_view key) const override { return static_cast<int>(key[0]); }
  int mouseAction(std::string_view) const override { return 1; }
  void addAction(std::string_view label, int, std::span<const int> keys, std::span<const int>) override {
    actions.emplace_back(label, keys.empty() ? 0 : keys[0]);
  }
  void addGroup(std::string_view label, std::span<const std::string_view> labels) override {
    groups.emplace_back(label, labels.size());
  }
  void bind() override { isBound = true; }
  std::vector<std::pair<std::string, int>> actions;
  std::vector<std::pair<std::string, size_t>> groups;
  bool isBound = false;
};

TEST(InputSdkTest, ThePlatformLearnsAllControls) {
  auto made = std::make_unique<Recorder>();
  const Recorder& recorder = *made;
  // The move hands over ownership but not the object's address, so recorder stays valid until
  // inputPlatform is reset at the end; nothing may read it after that.
  inputPlatform = std::move(made);
  InputSdk().init();
  ASSERT_EQ(recorder.actions.size(), 19u);
  EXPECT_EQ(recorder.actions[0], std::pair(std::string("Movement/Action"), 0));
  EXPECT_EQ(recorder.actions[7], std::pair(std::string("Global map"), int('m')));
  // The group sizes add up to the 19 actions counted above: 3 + 4 + 2 + 4 + 6.
  EXPECT_THAT(recorder.groups, ElementsAre(std::pair("Main actions", 3u), std::pair("Map movement", 4u),
                                           std::pair("Shortcuts", 2u), std::pair("Hotkeys", 4u),
                                           std::pair("Bottom Menu Hotkeys", 6u)));
  EXPECT_TRUE(recorder.isBound);
  inputPlatform = nullptr;
}

}  // namespace
}  // namespace vastel
