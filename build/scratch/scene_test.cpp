/*
 * Plans timers, builds objects on the shared stage or starts transitions, then moves time by hand
 * with advance or advanceFrame and compares what ran and where things stand. Nothing waits for
 * real time, so the expected numbers follow from the milliseconds passed in. The clock and the
 * stage are global, which is why the fixture resets them around its tests.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "engine/display.h"
#include "engine/time.h"
#include "engine/transition.h"

// The clock, the display tree and transitions, without a window.
namespace engine {
namespace {

using testing::ElementsAre;

class SceneTest : public testing::Test {
 protected:
  void SetUp() override { resetTime(); }
  void TearDown() override {
    resetStage();
    resetTime();
  }
};

// ---- Time

TEST_F(SceneTest, TimersOfOneFrameRunInTheOrderInWhichTheyAreDue) {
  std::vector<std::pair<std::string, double>> calls;
  const auto note = [&](const char* name) { return [&, name] { calls.emplace_back(name, now()); }; };
  after(25, note("late"));
  after(5, note("early"));
  every(10, note("tick"), 2);
  // Within this single frame now() reads the due time of the running timer, not the frame's end. A
  // third tick would be due at 30; the 2 passed to every() prevents it.
  advanceFrame(33);
  using Call = std::pair<std::string, double>;
  EXPECT_THAT(calls, ElementsAre(Call("early", 5), Call("tick", 10), Call("tick", 20), Call("late", 25)));
}

TEST_F(SceneTest, ARepeatedTimerCountsFromItsDueTime) {
  int ticks = 0;
  every(92, [&] { ++ticks; });
  // 2760 frames of a thirtieth of a second are 92000 ms, or 1000 times 92. Counted from the frame
  // in which it ran, a tick would wait three whole frames, 100 ms, and only 920 would come.
  for (int frame = 0; frame < 30 * 92; ++frame) advanceFrame(kFrameTime);
  EXPECT_EQ(ticks, 1000);
}

TEST_F(SceneTest, CallsMayCancelAndPlanOthers) {
  std::string calls;
  Timer second, self;
  // The tick at 10 cancels the other timer due at the same moment, so no b appears. The zeros wait
  // for a later frame, so the tick at 30 finds a length of 3.
  self = every(10, [&] {
    calls += 'a';
    second.cancel();
    if (calls.size() == 3) self.cancel();
    after(0, [&] { calls += '0'; });
  });
  second = after(10, [&] { calls += 'b'; });
  advance(kFrameTime - 1);
  EXPECT_EQ(calls, "aaa");
  EXPECT_FALSE(self.isActive());
  advance(1000);
  EXPECT_EQ(calls, "aaa000") << "0 milliseconds means the next frame";
}

TEST_F(SceneTest, FramesComeThirtyTimesASecond) {
  int frames = 0;
  everyFrame([&] { ++frames; });
  advance(10000);
  EXPECT_EQ(frames, 300);
  EXPECT_EQ(framesPerSecond(), 30);
}

TEST_F(SceneTest, SleepMovesTheWallClockOnly) {
  setEpochSeconds(1000);
  int ticks = 0;
  every(100, [&] { ++ticks; });
  // An hour arrives as one frame: the wall clock gains 3600 seconds, but the timer must not catch
  // up on 36000 ticks.
  advanceFrame(3600 * 1000);
  EXPECT_EQ(epochSeconds(), 4600);
  EXPECT_LE(ticks, 10);
}

// ---- The tree

TEST_F(SceneTest, GroupsAreAsLargeAsTheirChildrenAtOnce) {
  auto* outer = stage().insert(make<Group>());
  auto* group = outer->insert(make<Group>());
  auto* first = group->insert(make<Rectangle>(100, 50));
  auto* second = group->insert(make<Rectangle>(100, 50));
  // Rectangles are anchored at their centre: the first covers -50 to 50, this one 50 to 150.
  // Turned by 90 degrees it covers 75 to 125, hence the width of 175 from -50 on.
  second->x = 100;
  EXPECT_EQ(outer->width(), 200);
  second->rotation = 90;
  EXPECT_EQ(outer->contentBounds(), (Rect{-50, -50, 175, 100}));
  group->xScale = 2;
  EXPECT_EQ(outer->width(), 350);
  first->setSize(10, 10);
  // A group's own scale counts in its parent's width but not in its own: -5 to 125 is 130 here,
  // not 260.
  EXPECT_EQ(group->width(), 55 + 75 - 0.0 - 0) << group->width();
  second->remove();
  EXPECT_EQ(outer->width(), 20);
  first->remove();
  EXPECT_EQ(outer->width(), 0);
}

TEST_F(SceneTest, AnchoredChildrenStandAroundTheGroupsPosition) {
  auto* group = stage().insert(make<Group>());
  group->x = 500;
  auto* child = group->insert(make<Rectangle>(100, 100));
  child->x = 300;
  EXPECT_EQ(child->screenBounds(), (Rect{750, -50, 100, 100}));
  // The children reach from 250 to 350 in the group; now their middle falls on its x of 500. With
  // anchorX 0 their left edge does.
  group->anchorChildren = true;
  EXPECT_EQ(child->screenBounds(), (Rect{450, -50, 100, 100}));
  group->anchorX = 0;
  group->xScale = 2;
  EXPECT_EQ(child->screenBounds(), (Rect{500, -50, 200, 100}));
  EXPECT_EQ(child->toLocal({500, 0}), (Point{-50, 0}));
}

TEST_F(SceneTest, ChildrenKeepTheirOrder) {
  auto* group = stage().insert(make<Group>());
  std::vector<Display*> all;
  for (const char* name : {"a", "b", "c", "d"}) {
    all.push_back(group->insert(make<Rectangle>(1, 1)));
    all.back()->name = name;
  }
  const auto order = [&] {
    std::string names;
    for (const auto& child : group->children()) names += child->name;
    return names;
  };
  all[0]->toFront();
  EXPECT_EQ(order(), "bcda");
  all[3]->toBack();
  EXPECT_EQ(order(), "dbca");
  // The list runs from back to front, so before another child means one place later in it.
  all[3]->placeBefore(*all[2]);
  EXPECT_EQ(order(), "bcda");
  all[0]->placeBehind(*all[2]);
  EXPECT_EQ(order(), "bacd");
  group->insert(all[3], 1);
  EXPECT_EQ(order(), "dbac");
}

TEST_F(SceneTest, ARemovedObjectIsAHarmlessShell) {
  const auto group = make<Group>();
  stage().insert(group);
  const auto child = make<Rectangle>(1, 1);
  group->insert(child);
  int calls = 0;
  child->own(every(10, [&] { ++calls; }));
  child->whenRemoved([&] { calls += 100; });
  transit(*child, {{Property::x, 10}}, {.onComplete = [&] { ++calls; }});
  // The child goes with its group: its timer and transition end without a call, and whenRemoved
  // runs once, which makes exactly 100.
  group->remove();
  advance(1000);
  EXPECT_EQ(calls, 100);
  EXPECT_TRUE(child->isRemoved());
  EXPECT_EQ(child->parent(), nullptr);
  child->remove();
  stage().insert(child);
  EXPECT_TRUE(stage().children().empty());
}

// ---- Transitions

TEST_F(SceneTest, TransitionsOnOnePropertyFollowOneAnother) {
  auto* object = stage().insert(make<Rectangle>(10, 10));
  std::string ended;
  // Planned first but delayed, this one must start from the 100 that the other leaves behind, not
  // from the 0 of the moment of planning.
  transit(*object, {{Property::x, 0}}, {.time = 500, .delay = 500, .onComplete = [&] { ended += '2'; }});
  transit(*object, {{Property::x, 100}, {Property::alpha, 0}},
          {.time = 500, .onComplete = [&] { ended += '1'; }});
  advance(500);
  EXPECT_EQ(object->x, 100);
  EXPECT_EQ(object->alpha, 0);
  advance(250);
  // 250 ms are seven and a half frames, so x may be half a frame's step, about 3.3, away from 50.
  EXPECT_NEAR(object->x, 50, 5);
  advance(250);
  EXPECT_EQ(object->x, 0);
  EXPECT_EQ(ended, "12");
}

TEST_F(SceneTest, TransitionsRepeatAndReturn) {
  auto* object = stage().insert(make<Rectangle>(10, 10));
  int ended = 0;
  transit(*object, {{Property::x, 100}},
          {.time = 200, .easing = Easing::thereAndBack, .iterations = 3, .onComplete = [&] { ++ended; }});
  advance(100);
  EXPECT_EQ(object->x, 100);
  advance(200);
  EXPECT_EQ(object->x, 100);
  advance(300);
  EXPECT_EQ(object->x, 0);
  EXPECT_EQ(ended, 1);
  const Transition endless = transit(*object, {{Property::rotation, 360}}, {.time = 1000, .iterations = 0});
  // 100 full turns and a quarter give 90 degrees; one frame turns by 12, hence the tolerance of
  // 13.
  advance(100250);
  EXPECT_NEAR(object->rotation, 90, 13);
  EXPECT_TRUE(endless.isActive());
}

TEST_F(SceneTest, CancelledTransitionsLeaveTheNumbersAndSayNothing) {
  auto* object = stage().insert(make<Rectangle>(10, 10));
  int ended = 0;
  transit(*object, {{Property::x, 100}}, {.time = 1000, .tag = "shake", .onComplete = [&] { ++ended; }});
  transit(*object, {{Property::y, 100}}, {.time = 1000, .onComplete = [&] { ++ended; }});
  advance(500);
  // Only the tagged transition stops, halfway at 50; the one on y runs to its end and is the
  // single completion counted.
  cancelTransitions("shake");
  advance(1000);
  EXPECT_EQ(object->x, 50);
  EXPECT_EQ(object->y, 100);
  EXPECT_EQ(ended, 1);
}

TEST_F(SceneTest, ATransitionWithoutTimeIsCompleteAtOnce) {
  auto* object = stage().insert(make<Rectangle>(10, 10));
  bool isComplete = false;
  transit(*object, {{Property::x, 100}}, {.time = 0, .onComplete = [&] { isComplete = true; }});
  // No time has been advanced: the value and the callback must both be done before transit
  // returns.
  EXPECT_TRUE(isComplete);
  EXPECT_EQ(object->x, 100);
}

TEST(Easing, StartsAndEndsWhereItShould) {
  for (int i = 0; i <= static_cast<int>(Easing::thereAndBack); ++i) {
    const auto easing = static_cast<Easing>(i);
    EXPECT_NEAR(ease(easing, 0), 0, 0.001) << i;
    EXPECT_NEAR(ease(easing, 1), easing == Easing::thereAndBack ? 0 : 1, 0.001) << i;
    // These easings leave the range from 0 to 1 or come back, so they cannot pass the test for
    // never falling.
    if (easing == Easing::inBack || easing == Easing::outBack || easing == Easing::thereAndBack) continue;
    for (double t = 0; t < 1; t += 0.01) EXPECT_LE(ease(easing, t), ease(easing, t + 0.01)) << i;
  }
  EXPECT_LT(ease(Easing::inBack, 0.3), 0);
  EXPECT_GT(ease(Easing::outBack, 0.7), 1);
}

}  // namespace
}  // namespace engine
