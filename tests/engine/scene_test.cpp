/*
 * Exercises the clock, the display tree, transitions, sprites, input, controls and text measuring
 * without drawing anything. Nothing moves by itself: a test lets time pass with advance or
 * advanceFrame, sends touches, keys and text by hand, and then reads the strings and counters that
 * its callbacks have filled. The clock and the stage are shared by all tests, so the fixture
 * resets them around each one. InputTest adds rectangles that note what they hear, and ScrollTest
 * builds a list of such rows on top of that.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <cmath>
#include <random>

#include "engine/controls.h"
#include "engine/display.h"
#include "engine/input.h"
#include "engine/text_layout.h"
#include "engine/time.h"
#include "engine/transition.h"

// The clock, the display tree and transitions, without a window.
namespace engine {
namespace {

using testing::ElementsAre;

class SceneTest : public testing::Test {
 protected:
  // The clock starts at zero, so that tests can expect absolute times.
  void SetUp() override { resetTime(); }
  void TearDown() override {
    resetStage();
    resetTime();
  }
};

// ---- Time

TEST_F(SceneTest, TimersOfOneFrameRunInTheOrderInWhichTheyAreDue) {
  std::vector<std::pair<std::string, double>> calls;
  // The name is copied into the returned call, because the parameter is gone by the time the timer
  // runs.
  const auto note = [&](const char* name) { return [&, name] { calls.emplace_back(name, now()); }; };
  after(25, note("late"));
  after(5, note("early"));
  every(10, note("tick"), 2);
  advanceFrame(33);
  using Call = std::pair<std::string, double>;
  // Within one long frame now() is the time at which each call was due, not the 33 of the frame's
  // end. The tick stops after its second run, so none comes at 30.
  EXPECT_THAT(calls, ElementsAre(Call("early", 5), Call("tick", 10), Call("tick", 20), Call("late", 25)));
}

TEST_F(SceneTest, ARepeatedTimerCountsFromItsDueTime) {
  int ticks = 0;
  every(92, [&] { ++ticks; });
  // As many frames as fill 92 seconds. Counted from the frame in which it ran, the timer would
  // lose a little each time and fall short of 1000.
  for (int frame = 0; frame < 30 * 92; ++frame) advanceFrame(kFrameTime);
  EXPECT_EQ(ticks, 1000);
}

TEST_F(SceneTest, CallsMayCancelAndPlanOthers) {
  std::string calls;
  Timer second, self;
  self = every(10, [&] {
    calls += 'a';
    second.cancel();
    if (calls.size() == 3) self.cancel();
    after(0, [&] { calls += '0'; });
  });
  second = after(10, [&] { calls += 'b'; });
  // Just under one frame of 33 milliseconds, so self is due at 10, 20 and 30. At 10 it runs before
  // second, which was planned later, and cancels it; at the third call it cancels itself. What it
  // plans with 0 waits for the next frame.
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
  // One frame of an hour, as after a sleep. The wall clock goes from 1000 to 4600, but the timer
  // must not make up for the 36000 ticks that it missed.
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
  second->x = 100;
  // The first rectangle reaches from -50 to 50 and the second from 50 to 150.
  EXPECT_EQ(outer->width(), 200);
  second->rotation = 90;
  // Turned, the second is 50 wide and 100 high and reaches from 75 to 125, so the whole goes from
  // -50 to 125.
  EXPECT_EQ(outer->contentBounds(), (Rect{-50, -50, 175, 100}));
  group->xScale = 2;
  // The inner group's scale counts for the outer one: 2 * 175.
  EXPECT_EQ(outer->width(), 350);
  first->setSize(10, 10);
  // The first now starts at -5 and the second still ends at 125, which makes 130.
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
  // 500 for the group, 300 for the child, less half of its width.
  EXPECT_EQ(child->screenBounds(), (Rect{750, -50, 100, 100}));
  group->anchorChildren = true;
  // The children are now centred on the group's position as a whole, so the child's own 300 no
  // longer counts.
  EXPECT_EQ(child->screenBounds(), (Rect{450, -50, 100, 100}));
  group->anchorX = 0;
  group->xScale = 2;
  // With an anchor of 0 the left edge stands at 500, and the scale doubles the width to the right.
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
  // The last child is the one in front, so the order is read from back to front.
  EXPECT_EQ(order(), "bcda");
  all[3]->toBack();
  EXPECT_EQ(order(), "dbca");
  // Before means nearer to the viewer: d comes right behind c in the list.
  all[3]->placeBefore(*all[2]);
  EXPECT_EQ(order(), "bcda");
  // Places count from 1, so this makes d the hindmost child.
  group->insert(all[3], 1);
  EXPECT_EQ(order(), "dbca");
}

TEST_F(SceneTest, ARemovedObjectIsAHarmlessShell) {
  // Group and child are held here as well, so that they outlive their removal and can be looked
  // at.
  const auto group = make<Group>();
  stage().insert(group);
  const auto child = make<Rectangle>(1, 1);
  group->insert(child);
  int calls = 0;
  child->own(every(10, [&] { ++calls; }));
  child->whenRemoved([&] { calls += 100; });
  transit(*child, {{Property::x, 10}}, {.onComplete = [&] { ++calls; }});
  group->remove();
  advance(1000);
  // Removing the group removes the child too: whenRemoved adds its 100 once, while the child's
  // timer and transition end without a call.
  EXPECT_EQ(calls, 100);
  EXPECT_TRUE(child->isRemoved());
  EXPECT_EQ(child->parent(), nullptr);
  // A second removal does nothing, and a removed object cannot be put back on the stage.
  child->remove();
  stage().insert(child);
  EXPECT_TRUE(stage().children().empty());
}

TEST_F(SceneTest, LongListsFindTheChildrenThatAreSeen) {
  auto* list = stage().insert(make<Group>());
  for (int i = 0; i < 500; ++i) list->insert(make<Rectangle>(100, 10))->y = 10 * i;
  const auto seen = [&] {
    std::vector<double> places;
    list->eachIn({0, 1001, 50, 8}, [&](Display& child) { places.push_back(child.y); });
    return places;
  };
  // Rows are ten high around their y, so the one at 1000 ends at 1005 and the one at 1010 starts
  // there. The area from 1001 to 1009 touches just these two.
  EXPECT_THAT(seen(), ElementsAre(1000, 1010));
  // A row from far away moves into the area and has to be found at its new place. It comes last
  // because the order is that of the children, not that of their places.
  list->children()[0]->y = 1005;
  list->children()[0]->toFront();
  EXPECT_THAT(seen(), ElementsAre(1000, 1010, 1005));
}

// What the children of a group cover, worked out anew.
Rect coverOf(const Group& group) {
  // Starting from infinities lets the first child set all four sides. If none does, left stays
  // greater than right and the answer is an empty area.
  double left = HUGE_VAL, top = HUGE_VAL, right = -HUGE_VAL, bottom = -HUGE_VAL;
  for (const auto& child : group.children()) {
    Rect area = child->localBounds();
    if (const auto* inner = dynamic_cast<const Group*>(child.get())) {
      area = coverOf(*inner);
      // An empty group covers nothing; counted as a point, it would stretch the area towards its
      // place.
      if (area.width == 0 && area.height == 0) continue;
      const Point origin = inner->childOrigin();
      area = {area.x + origin.x, area.y + origin.y, area.width, area.height};
    }
    // From the child's own coordinates into those of the group, as the upright box around the
    // turned and scaled area.
    area = child->placement().around(area);
    left = std::min(left, area.x), right = std::max(right, area.x + area.width);
    top = std::min(top, area.y), bottom = std::max(bottom, area.y + area.height);
  }
  return left > right ? Rect{} : Rect{left, top, right - left, bottom - top};
}

TEST_F(SceneTest, AnyCallMayChangeAnything) {
  // The seed is fixed, so the same calls come in each run.
  std::mt19937 random(7);
  const auto draw = [&](size_t count) { return static_cast<int>(random() % count); };
  // The references keep removed objects alive, so that meddle may also pick those.
  std::vector<Ref<Display>> all{&stage()};
  std::vector<Timer> running;
  // Hands itself to timers, transitions and removals, so that changes also happen in the middle of
  // the engine's own work.
  std::function<void()> meddle = [&] {
    // Copies, since a nested call may add to the list and move its storage.
    const Ref<Display> one = all[draw(all.size())], other = all[draw(all.size())];
    auto* group = dynamic_cast<Group*>(one.get());
    const auto property = static_cast<Property>(draw(10));
    switch (draw(10)) {
      case 0:
        // The stage itself stays, and nothing is removed until there are enough objects to go on
        // with.
        if (one != &stage() && all.size() > 50) one->remove();
        break;
      case 1:
        // The two are drawn independently, so a group may be asked to take in itself or a group
        // that holds it.
        if (group && other != &stage()) group->insert(other, draw(4));
        break;
      case 2:
        running.push_back(one->own(every(draw(50), meddle, 5)));
        break;
      case 3:
        running.push_back(transit(*one, {{property, draw(300) / 100.0}},
                                  {.time = draw(4) * 50.0, .delay = draw(3) * 20.0, .onComplete = meddle}));
        break;
      case 4:
        if (!running.empty()) running[draw(running.size())].cancel();
        break;
      case 5:
        one->toFront();
        break;
      case 6:
        one->whenRemoved(meddle);
        break;
      case 7:
        (void)one->bounds();
        break;
      default:
        // Bounds the growth, as calls may plan further calls.
        if (!group || all.size() > 2000) break;
        all.push_back(draw(3) ? Ref<Display>(make<Rectangle>(draw(50), 10)) : Ref<Display>(make<Group>()));
        group->insert(all.back());
    }
  };
  for (int i = 0; i < 3000; ++i) {
    meddle();
    if (i % 10 == 0) advanceFrame(10);
  }
  int groups = 0;
  for (const auto& object : all) {
    const auto* group = dynamic_cast<const Group*>(object.get());
    // The last condition is never true; it counts the groups that are checked.
    if (!group || group->isRemoved() || ++groups == 0) continue;
    // The area that the group answers against one worked out from nothing. Nested scales can make
    // the numbers large, so the tolerance grows with them.
    const Rect kept = group->contentBounds(), anew = coverOf(*group);
    EXPECT_NEAR(kept.x, anew.x, 1e-6 + std::abs(anew.x) * 1e-9);
    EXPECT_NEAR(kept.width, anew.width, 1e-6 + std::abs(anew.width) * 1e-9);
    EXPECT_NEAR(kept.height, anew.height, 1e-6 + std::abs(anew.height) * 1e-9);
  }
  // Makes sure that enough groups were left for the comparison to mean something.
  EXPECT_GT(groups, 20);
  resetStage();  // while what the calls use still lives
  resetTime();
}

// ---- Transitions

TEST_F(SceneTest, TransitionsOnOnePropertyFollowOneAnother) {
  auto* object = stage().insert(make<Rectangle>(10, 10));
  std::string ended;
  // Planned first but starting second, because of its delay.
  transit(*object, {{Property::x, 0}}, {.time = 500, .delay = 500, .onComplete = [&] { ended += '2'; }});
  transit(*object, {{Property::x, 100}, {Property::alpha, 0}},
          {.time = 500, .onComplete = [&] { ended += '1'; }});
  advance(500);
  EXPECT_EQ(object->x, 100);
  EXPECT_EQ(object->alpha, 0);
  advance(250);
  // Halfway from 100 to 0: the delayed transition starts from the value that it finds after its
  // delay, not from the one at the time of planning.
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
  // Each round lasts 200 and turns round in its middle, so x is at 100 after 100, 300 and 500 and
  // back at 0 after 600. The end is told once, not once per round.
  advance(100);
  EXPECT_EQ(object->x, 100);
  advance(200);
  EXPECT_EQ(object->x, 100);
  advance(300);
  EXPECT_EQ(object->x, 0);
  EXPECT_EQ(ended, 1);
  const Transition endless = transit(*object, {{Property::rotation, 360}}, {.time = 1000, .iterations = 0});
  // Zero iterations mean no end. A hundred rounds and a quarter make 90 degrees, and one frame
  // more or less is 12.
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
  cancelTransitions("shake");
  advance(1000);
  // The cancelled transition stops halfway and does not call onComplete, so the one call counted
  // is that of y.
  EXPECT_EQ(object->x, 50);
  EXPECT_EQ(object->y, 100);
  EXPECT_EQ(ended, 1);
}

TEST_F(SceneTest, ATransitionWithoutTimeIsCompleteAtOnce) {
  auto* object = stage().insert(make<Rectangle>(10, 10));
  bool isComplete = false;
  transit(*object, {{Property::x, 100}}, {.time = 0, .onComplete = [&] { isComplete = true; }});
  // No time has been advanced: transit itself sets the number and makes the call.
  EXPECT_TRUE(isComplete);
  EXPECT_EQ(object->x, 100);
}

TEST(Easing, StartsAndEndsWhereItShould) {
  // Relies on thereAndBack being the last of the easings.
  for (int i = 0; i <= static_cast<int>(Easing::thereAndBack); ++i) {
    const auto easing = static_cast<Easing>(i);
    EXPECT_NEAR(ease(easing, 0), 0, 0.001) << i;
    EXPECT_NEAR(ease(easing, 1), easing == Easing::thereAndBack ? 0 : 1, 0.001) << i;
    // These go beyond their ends or come back, so they do not rise all the way.
    if (easing == Easing::inBack || easing == Easing::outBack || easing == Easing::thereAndBack) continue;
    for (double t = 0; t < 1; t += 0.01) EXPECT_LE(ease(easing, t), ease(easing, t + 0.01)) << i;
  }
  EXPECT_LT(ease(Easing::inBack, 0.3), 0);
  EXPECT_GT(ease(Easing::outBack, 0.7), 1);
}

}  // namespace
}  // namespace engine

// ---- Sprites

namespace engine {
namespace {

// Blank frames of ten by ten side by side; 400 is the number of bytes in one, at four to a pixel.
Ref<Sheet> sheetOf(int frames) {
  return make<Sheet>(make<Picture>(10 * frames, 10, std::vector<uint8_t>(size_t(400) * frames)), 10, 10,
                     frames);
}

TEST_F(SceneTest, SpritesRunThroughTheirFramesAndTell) {
  auto* sprite = stage().insert(make<Sprite>(
      sheetOf(6), std::vector<Sequence>{{.name = "burst", .count = 6, .time = 600, .loopCount = 2},
                                        {.name = "glow", .start = 3, .count = 3, .isBouncing = true}}));
  std::string told;
  // One letter for each kind of event: b when it begins, f for a new frame, l for a new loop and e
  // at the end.
  sprite->onEvent = [&](const SpriteEvent& event) { told += "bfle"[static_cast<int>(event.kind)]; };
  sprite->play();
  advance(250);
  // Six frames in 600 milliseconds are 100 each, so 250 falls into the third.
  EXPECT_EQ(sprite->frame(), 3);
  advance(1000);
  EXPECT_EQ(sprite->frame(), 6);
  // The first frame of a round is not told as a change, so each round has five. After the second
  // loop the sprite rests on its last frame.
  EXPECT_EQ(told, "bffffflfffffe");

  sprite->play("glow");
  std::vector<int> frames;
  for (int i = 0; i < 6; ++i) frames.push_back(sprite->frame()), advance(kFrameTime);
  EXPECT_THAT(frames, ElementsAre(3, 4, 5, 4, 3, 4)) << "one frame of the sheet for each that is drawn";
}

// ---- Input

class InputTest : public SceneTest {
 protected:
  // An object that notes the phases it hears of.
  Rectangle* listen(Group& group, const char* name, double width, double height, bool isHandled = false) {
    // The notes are a name with a letter for the phase (began, moved, ended, cancelled) or with
    // the number of taps: "Bb" is B hearing a touch begin, "B1" is B hearing a single tap.
    auto* object = group.insert(make<Rectangle>(width, height));
    object->onTouch = [this, name, isHandled](const TouchEvent& event) {
      heard += name;
      heard += "bmec"[static_cast<int>(event.phase)];
      return isHandled;
    };
    object->onTap = [this, name, isHandled](const TapEvent& event) {
      heard += name + std::to_string(event.count);
      return isHandled;
    };
    return object;
  }
  void tap(double x, double y) {
    touch(Phase::began, 0, x, y);
    touch(Phase::ended, 0, x, y);
  }
  // Empties the notes, so that the next check sees only what is new.
  std::string take() { return std::exchange(heard, ""); }
  std::string heard;
};

TEST_F(InputTest, ObjectsAreAskedFrontToBackUntilOneHandlesTheTouch) {
  listen(stage(), "A", 100, 100);
  auto* group = stage().insert(make<Group>());
  group->onTap = [this](const TapEvent& event) {
    heard += "G" + event.target->name;
    return false;
  };
  group->name = "g";
  listen(*group, "B", 100, 100);
  auto* top = listen(*group, "C", 50, 50);
  // C reaches only 25 units from the middle and is missed. B lies in front of A, because its group
  // was inserted later. The tap goes on from B to its group, which is then the target itself, and
  // from there to A.
  tap(40, 40);
  EXPECT_EQ(take(), "BbAbBeAeB1GgA1");
  tap(0, 0);
  EXPECT_EQ(take(), "CbBbAbCeBeAeC1B1GgA1");
  top->onTouch = [](const TouchEvent&) { return true; };
  // Long enough for the next tap not to count as the second of a double tap.
  advance(1000);
  tap(0, 0);
  EXPECT_EQ(take(), "C1B1GgA1") << "touches and taps are consumed apart";
}

TEST_F(InputTest, LaterPhasesGoWhereTheFingerBegan) {
  auto* field = listen(stage(), "F", 1000, 1000);
  auto* button = listen(stage(), "B", 100, 100, true);
  button->x = 300;
  touch(Phase::began, 1, 0, 0);
  touch(Phase::began, 2, 10, 10);
  // The finger is now over the button, but the field goes on hearing it because it began there.
  touch(Phase::moved, 1, 300, 0);
  touch(Phase::ended, 1, 300, 0);
  EXPECT_EQ(take(), "FbFbFmFe");
  EXPECT_EQ(fingers().size(), 1u);
  // With its target gone, the end of the second finger is told to nobody.
  field->remove();
  touch(Phase::ended, 2, 10, 10);
  EXPECT_EQ(take(), "");
}

TEST_F(InputTest, ATapReachesNothingThatWasUncoveredMeanwhile) {
  listen(stage(), "A", 100, 100, true);
  auto* lid = listen(stage(), "B", 100, 100);
  lid->onTouch = [lid](const TouchEvent& event) {
    if (event.phase == Phase::ended) lid->remove();
    return true;
  };
  tap(0, 0);
  EXPECT_EQ(take(), "A1");
}

TEST_F(InputTest, ATapDoesNotGoThroughWhatHasComeUpUnderTheFinger) {
  listen(stage(), "A", 100, 100, true);
  touch(Phase::began, 1, 0, 0);
  listen(stage(), "B", 100, 100, true);
  touch(Phase::ended, 1, 0, 0);
  // What else is heard does not matter here, only that A, where the finger went down, gets no tap
  // through B.
  EXPECT_EQ(take().find("A1"), std::string::npos);
}

TEST_F(InputTest, WhatTakesNoTouches) {
  auto* object = listen(stage(), "A", 100, 100);
  const auto isHit = [&] { return hitTest({0, 0}) == object; };
  EXPECT_TRUE(isHit());
  object->alpha = 0.01;
  EXPECT_TRUE(isHit());
  object->alpha = 0;
  EXPECT_FALSE(isHit());
  // Makes an object answer touches even with no alpha, and below even when it is hidden.
  object->isHitTestable = true;
  EXPECT_TRUE(isHit());
  object->isVisible = false;
  EXPECT_TRUE(isHit());
  auto* window = stage().insert(make<Container>(20, 20));
  window->x = 100;
  window->insert(object);
  // Makes up for the window's place, so the object still lies under the point and only the cut can
  // be why it is missed.
  object->x = -100;
  EXPECT_FALSE(isHit()) << "a window cuts off what lies outside it";
}

TEST_F(InputTest, TwoTapsInAShortTimeAreADoubleTap) {
  // Without it only the taps are noted.
  listen(stage(), "A", 100, 100)->onTouch = nullptr;
  tap(0, 0);
  advance(250);
  tap(0, 0);
  advance(350);
  tap(0, 0);
  // A pause of 250 makes the second tap a double one; after 350 the count starts again from 1.
  EXPECT_EQ(take(), "A1A2A1");
  touch(Phase::began, 0, 0, 0);
  // The finger comes back before it lifts, but having strayed this far is enough.
  touch(Phase::moved, 0, 40, 0);
  touch(Phase::ended, 0, 0, 0);
  EXPECT_EQ(take(), "") << "a drag is no tap";
}

TEST_F(InputTest, KeysGoToTheFocusedFieldFirst) {
  std::string pressed;
  const int listener = keys.add([&](const KeyEvent& event) {
    pressed += std::string(event.key) + (event.isDown ? "+" : "-");
    return true;
  });
  auto* field = stage().insert(make<TextField>(TextField::Options{}));
  pressKey({.key = "w"});
  // A held key repeats; the listener hears of it once.
  pressKey({.key = "w"});
  field->focus();
  pressKey({.key = "a"});
  typeText("a");
  pressKey({.key = "a", .isDown = false});
  pressKey({.key = "w", .isDown = false});
  pressKey({.key = "f1"});
  releaseAll();
  keys.remove(listener);
  // The field keeps the a to itself, press and release. The w went down before the focus, so its
  // release is told too. A field has no use for f1, which passes through, and releaseAll lets go
  // of it.
  EXPECT_EQ(pressed, "w+w-f1+f1-");
  EXPECT_EQ(field->text(), "a");
}

// ---- Controls

TEST_F(InputTest, APushButtonActsWhenReleasedInside) {
  listen(stage(), "A", 500, 500);
  auto* button = stage().insert(make<PushButton>(make<Rectangle>(100, 100)));
  int released = 0;
  button->onRelease = [&](const TouchEvent&) { ++released; };
  tap(0, 0);
  // The release is only noted here; the action follows with the next frame.
  EXPECT_EQ(released, 0);
  advance(kFrameTime);
  EXPECT_EQ(released, 1);
  touch(Phase::began, 0, 0, 0);
  touch(Phase::ended, 0, 200, 0);
  tap(0, 0);
  // Removed between the release and the next frame, the button drops the action that was waiting.
  button->remove();
  advance(100);
  EXPECT_EQ(released, 1) << "neither outside nor once it is removed";
  EXPECT_EQ(take(), "");
}

TEST_F(InputTest, ASliderFollowsItsHandle) {
  auto* slider =
      stage().insert(make<Slider>(Slider::Look{.sheet = sheetOf(5), .frameWidth = 50, .width = 300}));
  std::string told;
  slider->onChange = [&](int value, Phase) { told += std::to_string(value) + " "; };
  // Only the player's hand calls onChange, not the program.
  slider->setValue(25);
  EXPECT_EQ(told, "");
  // The handle for 25 stands at -50, so it is gripped five units beside its middle, and that
  // distance is kept: moving on by 50 units adds 25. The height of the finger does not matter, and
  // beyond the end the value stays at 100.
  touch(Phase::began, 0, -45, 5);
  touch(Phase::moved, 0, 5, 50);
  touch(Phase::moved, 0, 500, 0);
  EXPECT_EQ(told, "25 50 100 ");
  EXPECT_EQ(slider->value(), 100);
}

class ScrollTest : public InputTest {
 protected:
  void SetUp() override {
    InputTest::SetUp();
    view = stage().insert(make<ScrollView>(200, 300));
    // Ten rows of 100 in a view of 300 let the content move between 0 and -700.
    for (int i = 0; i < 10; ++i) {
      auto* row = listen(view->content(), "R", 200, 100, true);
      row->x = 100;
      row->y = 50 + 100 * i;
    }
  }
  void drag(double y, int steps) {
    touch(Phase::began, 0, 0, 0);
    // A frame after each move gives the drag a speed, on which the throw at the end depends.
    for (int i = 1; i <= steps; ++i) touch(Phase::moved, 0, 0, y * i / steps), advance(kFrameTime);
    touch(Phase::ended, 0, 0, y);
  }
  ScrollView* view = nullptr;
};

TEST_F(ScrollTest, ADragTakesTheFingerFromTheRow) {
  drag(-100, 10);
  // The row hears the first small moves. Once the finger has gone far enough the view takes it
  // over, and the row's touch is cancelled instead of ended, so no tap follows.
  EXPECT_EQ(take(), "RbRmRmRc");
  // The way spent before the view took over is not made up for: about 30 of the 100 units.
  EXPECT_NEAR(view->position().y, -70, 11);
  const double left = view->position().y;
  advance(100);
  tap(0, 0);
  EXPECT_EQ(take(), "") << "it only stops the view";
  drag(-100, 10);
  take();
  advance(3000);
  EXPECT_LT(view->position().y, left - 100) << "it glides on";
  EXPECT_GT(view->position().y, left - 300);
  tap(0, 0);
  EXPECT_EQ(take(), "RbReR1");
  touch(Phase::began, 0, 0, 0);
  for (int i = 1; i <= 5; ++i) touch(Phase::moved, 0, 0, 20 * i);
  // The finger lies still for half a second before it lifts, so no speed is left.
  advance(500);
  const double held = view->position().y;
  touch(Phase::ended, 0, 0, 100);
  advance(500);
  EXPECT_EQ(view->position().y, held) << "a finger that rests throws nothing";
}

TEST_F(ScrollTest, ItGlidesAsLongOnASlowMachine) {
  const auto glide = [this](double frame) {
    view->setPosition({0, 0});
    drag(-100, 10);
    const double from = view->position().y;
    // The drag before is the same each time, and only the glide of 200 milliseconds is cut into
    // frames of another length.
    for (double passed = 0; passed < 200; passed += frame) advanceFrame(frame);
    return view->position().y - from;
  };
  const double usual = glide(20);
  EXPECT_LT(usual, -20);
  EXPECT_NEAR(glide(5), usual, 8);
  EXPECT_NEAR(glide(50), usual, 12);
}

TEST_F(ScrollTest, ItReturnsFromBeyondItsEnds) {
  // Pulled down from the very top, the content leaves its range while the finger holds it and
  // glides back afterwards.
  drag(100, 5);
  EXPECT_GT(view->position().y, 10);
  advance(2000);
  EXPECT_EQ(view->position().y, 0);
  // The lower end, 300 - 1000. The same has to hold there.
  view->setPosition({0, -700});
  drag(-100, 5);
  advance(2000);
  EXPECT_EQ(view->position().y, -700);
  view->setPosition({0, -300}, 500);
  advance(1000);
  EXPECT_EQ(view->position().y, -300);
}

TEST_F(ScrollTest, TheWheelMovesTheViewUnderThePointer) {
  int steps = 0;
  // Stands behind the view and counts the wheel events that come through to it.
  const int listener = mouse.add([&](const MouseEvent&) { return ++steps, true; });
  moveMouse({.kind = MouseEvent::Kind::wheel, .x = 0, .y = 0, .wheel = 1});
  EXPECT_LT(view->position().y, 0);
  moveMouse({.kind = MouseEvent::Kind::wheel, .x = 500, .y = 0, .wheel = 1});
  view->isLocked = true;
  moveMouse({.kind = MouseEvent::Kind::wheel, .x = 0, .y = 0, .wheel = 1});
  mouse.remove(listener);
  // The view under the pointer takes the first event. The second is beside it and the third meets
  // a locked view, so both go on to the listener.
  EXPECT_EQ(steps, 2);
}

TEST_F(InputTest, ATextFieldIsEditedLikeAnyOther) {
  auto* field = stage().insert(make<TextField>(TextField::Options{.width = 600}));
  std::string submitted;
  field->onSubmit = [&](const std::string& text) { submitted = text; };
  touch(Phase::began, 0, 0, 0);
  touch(Phase::ended, 0, 0, 0);
  ASSERT_TRUE(field->hasFocus());
  const auto press = [&](std::string_view key, bool isShift = false, bool isControl = false) {
    pressKey({.key = key, .isShift = isShift, .isControl = isControl});
    pressKey({.key = key, .isDown = false});
  };
  // Backspace takes the last letter, left goes before the one now last, and left with shift
  // selects the one before that, which the typed letter replaces.
  typeText("Привет мир");
  press("backspace");
  press("left");
  press("left", true);
  EXPECT_EQ(field->selectedText(), "м");
  typeText("д");
  EXPECT_EQ(field->text(), "Привет ди");
  press("home");
  // Selects the first word to its end, without the space. It is cut out and put in again at the
  // end, so the text then starts with the space.
  press("right", true, true);
  press("x", false, true);
  press("end");
  press("v", false, true);
  EXPECT_EQ(field->text(), " диПривет");
  // Composed text is only a proposal: each call replaces the one before, and typeText puts the
  // final letters in its place.
  composeText("ㅎ");
  composeText("하");
  EXPECT_EQ(field->text(), " диПривет") << "not written yet";
  typeText("한");
  EXPECT_EQ(field->text(), " диПривет한");
  press("enter");
  EXPECT_EQ(submitted, field->text());
  int lost = 0;
  field->onFocusLost = [&] { ++lost; };
  touch(Phase::began, 1, 900, 900);
  EXPECT_FALSE(field->hasFocus());
  EXPECT_EQ(lost, 1);
}

// An input method still composes the last letters when the player does something else.
TEST_F(InputTest, WhatIsComposedIsTakenOverByClicksAndKeys) {
  auto* field = stage().insert(make<TextField>(TextField::Options{.width = 600}));
  const auto click = [](double x, double y) {
    touch(Phase::began, 0, x, y);
    touch(Phase::ended, 0, x, y);
  };
  const struct {
    std::function<void()> act;
    const char* text;  // after an x
  } cases[] = {
      {[&] { click(290, 0); }, "안녕x"},
      {[&] { click(-290, 0); }, "x안녕"},
      {[] { pressKey({.key = "left"}); }, "안x녕"},
      {[] { pressKey({.key = "up"}); }, "x안녕"},
      {[] { pressKey({.key = "end"}); }, "안녕x"},
      {[] { pressKey({.key = "backspace"}); }, "안x"},
      {[] { pressKey({.key = "a", .isControl = true}); }, "x"},
      {[&] { field->setCursor(0); }, "x안녕"},
      {[&] { click(900, 900); }, "안녕"},
  };
  // Each case starts with one letter written and one still composed. The action has to deal with
  // the composed one first, and the x typed at the end shows where the cursor has come to stand.
  // After the click elsewhere the field has no focus, so no x arrives.
  for (const auto& [act, text] : cases) {
    field->setText("");
    field->focus();
    typeText("안");
    composeText("녕");
    act();
    // A composition that is begun and given up must leave nothing behind.
    composeText("ㅎ");
    composeText("");
    typeText("x");
    EXPECT_EQ(field->text(), text);
    dropFocus();
  }
}

TEST_F(InputTest, AFieldTakesOnlyWhatCanBeReadAndNoMoreThanItBears) {
  auto* field = stage().insert(make<TextField>(TextField::Options{.width = 600}));
  field->focus();
  typeText(
      "a\xff\u202E\x1b"
      "b\n");
  // The broken byte is replaced, while the mark for the direction, the escape and the line break
  // are left out.
  EXPECT_EQ(field->text(), "a�b");
  composeText("\xff");
  typeText(std::string(1 << 20, 'x'));
  typeText("y");
  // The limit is 1000 characters, not bytes: the replacement character takes three bytes, which
  // makes 1002. The y finds no room.
  EXPECT_EQ(field->text().size(), 1002u);
  field->setText("\xff\x80 as a program gave it \xe2\x82");
  // A program may set broken bytes, and each then counts as one character: delete removes the
  // second byte, and backspace the last but one.
  for (const char* key : {"home", "right", "delete", "end", "left", "backspace"}) pressKey({.key = key});
  EXPECT_EQ(field->text(), "\xff as a program gave it \x82");
}

TEST_F(InputTest, ABoxOfManyLinesMovesTheCaretBetweenThem) {
  auto* box =
      stage().insert(make<TextField>(TextField::Options{.width = 300, .height = 200, .isMultiline = true}));
  box->focus();
  typeText("one two three four five six");
  box->setCursor(5);
  pressKey({.key = "down"});
  typeText("X");
  EXPECT_NE(box->text().find('X'), std::string::npos);
  // Place 5 is in the first line, so one line further down must be well behind it.
  EXPECT_GT(box->text().find('X'), 12u);
  pressKey({.key = "enter"});
  typeText("Y");
  // In a box of many lines enter writes a line break.
  EXPECT_NE(box->text().find("X\nY"), std::string::npos);
  box->isEditable = false;
  typeText("Z");
  EXPECT_EQ(box->text().find('Z'), std::string::npos);
}

// ---- Text

TEST(Utf8, CountsAndCutsCharacters) {
  const std::string_view text = "Ёж и 한글";
  EXPECT_EQ(textLength(text), 7);
  EXPECT_EQ(textPart(text, 1, 2), "Ёж");
  // Places are counted in characters from 1 with both ends included, and negative ones from the
  // end. What lies beyond the text is left out, and an end before the start gives nothing.
  EXPECT_EQ(textPart(text, -2), "한글");
  EXPECT_EQ(textPart(text, 3, 99), " и 한글");
  EXPECT_EQ(textPart(text, 5, 4), "");
  EXPECT_EQ(upperCase("ёлка ñ"), "ЁЛКА Ñ");
  EXPECT_EQ(lowerCase("ЁЛКА Ñ"), "ёлка ñ");
}

struct Wrapping {
  // Each line is followed by a bar, so even an empty text has one line, "|".
  const char *text, *lines;
  double width;  // in characters
};
class WrapTest : public testing::TestWithParam<Wrapping> {};

TEST_P(WrapTest, BreaksWhereAReaderExpects) {
  // At size 10 a character is 6 units wide here, so a width in characters becomes units. Zero
  // means no wrapping.
  const TextMeasure measure = measureText(GetParam().text, {.size = 10, .wrapWidth = GetParam().width * 6});
  std::string lines;
  for (const std::string& line : measure.lines) lines += line + "|";
  EXPECT_EQ(lines, GetParam().lines);
}
// Spaces at a break vanish, a word too long for a line is cut, and a hyphen ends a line but a
// minus stays with its number. Japanese breaks between letters, but not before a comma: with four
// to a line, the letter before the comma goes down with it.
INSTANTIATE_TEST_SUITE_P(Texts, WrapTest,
                         testing::Values(Wrapping{"one two three", "one two|three|", 8},
                                         Wrapping{"one two  three", "one two|three|", 7},
                                         Wrapping{"a\n\nb", "a||b|", 5}, Wrapping{"", "|", 5},
                                         Wrapping{"unbreakable", "unbre|akabl|e|", 5},
                                         Wrapping{"well-known fact", "well-|known|fact|", 7},
                                         Wrapping{"from -5 to 10", "from|-5 to|10|", 6},
                                         Wrapping{"もう一度、試す", "もう一|度、試|す|", 3},
                                         Wrapping{"もう一度、試す", "もう一|度、試す|", 4},
                                         Wrapping{"no wrap at all", "no wrap at all|", 0}));

TEST_F(SceneTest, ATextKnowsItsSizeAtOnce) {
  auto* text = stage().insert(make<Text>("four", Text::Style{.size = 10}));
  // Being hidden does not keep a text from being measured.
  text->isVisible = false;
  EXPECT_DOUBLE_EQ(text->width(), 24);
  const double height = text->height();
  text->setContent("two\nlines");
  // The longer line counts: five characters of 6.
  EXPECT_DOUBLE_EQ(text->width(), 30);
  EXPECT_DOUBLE_EQ(text->height(), 2 * height);
  // A size is reached by scaling, not by setting the text anew: 15 of 30 is one half.
  text->setSize(15, height);
  EXPECT_DOUBLE_EQ(text->xScale, 0.5);
  EXPECT_DOUBLE_EQ(text->bounds().width, 15);
}

}  // namespace
}  // namespace engine
