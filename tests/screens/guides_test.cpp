/*
 * Plays the screens that explain or tell something: advice, the hint list, dreams and films. The
 * tests open a screen through the interface, then leave it with the back key, a button or its own
 * skip action, and check both what is still open and what the survivor's record has kept. The back
 * key matters most, since closing a screen is often what moves the story on.
 */
#include <gtest/gtest.h>

#include "base/text.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/quests/advice.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/animation/animation.h"
#include "services/storage/setting.h"
#include "shown_game.h"

namespace vastel {
namespace {

class GuidesTest : public testing::Test, protected ShownGame {
 protected:
  GuidesTest() {
    // The tutorial is switched off before the game starts, so that its start already finds the
    // setting.
    main::setting->edit("tutorial", 0);
    main::game->start({.isNew = true, .hardId = "normal"});
  }
  static void back() { screens().closeCurrentInterface(true); }
};

TEST_F(GuidesTest, AdviceComesOnceInASessionAndAOneShotNeverAgain) {
  main::character->edit("radiation", 60);
  main::advice->verifyAll();
  EXPECT_FALSE(main::character->get("adviceId")) << "not before he has been away";
  main::character->edit("isNewAdvice", true);
  main::advice->verifyAll();
  ASSERT_EQ(main::character->get("adviceId").whole(), 1);

  main::interface->open(Value::record({{"id", "game_advice"}, {"adviceObj", main::advice->get(1)}}));
  back();
  EXPECT_FALSE(main::character->get("adviceId"));
  EXPECT_FALSE(main::character->getObj("questList", "advice_radiation"));

  main::character->edit("isNewAdvice", true);
  // Even ten days later the advice that was read does not return.
  main::character->edit("seconds", 10 * 86400, "+");
  main::advice->verifyAll();
  EXPECT_FALSE(main::character->get("adviceId"));
  EXPECT_TRUE(main::character->get("isNewAdvice")) << "tried again every hour";
}

TEST_F(GuidesTest, TheBackKeyLeavesATopicAndItsListAndTheArrowOnlyTheTopic) {
  main::interface->open("hint_list");
  press("hint_list_water");
  press("hint_list_desc_back");
  EXPECT_TRUE(main::interface->isOpen("hint_list"));
  press("hint_list_water");
  back();
  EXPECT_FALSE(main::interface->isOpen("hint_list_desc"));
  EXPECT_FALSE(main::interface->isOpen("hint_list"));
}

TEST_F(GuidesTest, ADreamIsSkippedTurnedAndEndsOnce) {
  main::animation.make<AnimationList>();
  int woken = 0;
  // The callback holds a reference to woken, which therefore has to outlive the dream.
  main::interface->open(Value::record({{"id", "dream"},
                                       {"textList", Value::list({"one\ntwo\nthree", "four"})},
                                       {"afterAction", callback([&](const Value&) { ++woken; })}}));
  EXPECT_FALSE(main::interface->isOpen("dream"));
  engine::advance(5500);
  ASSERT_TRUE(main::interface->isOpen("dream"));
  EXPECT_TRUE(main::game->checkPause());  // nothing happens to who is dreaming
  // Fetched once and kept, because the later taps may come when the screen is already closing.
  const Value skip = screen("dream")("skipAction");
  // The first skip completes the page, so the sign for the next appears. The second turns to
  // "four", whose sign stays hidden until its time has passed or a tap hastens it.
  call(skip);
  EXPECT_TRUE(screen("dream")["next"]->isVisible);
  call(skip);
  EXPECT_EQ(screen("dream")["text"].getText(), "four");
  EXPECT_FALSE(screen("dream")["next"]->isVisible);
  engine::advance(1200);
  EXPECT_TRUE(screen("dream")["next"]->isVisible);
  // More taps than the last page needs: the surplus ones must not wake him a second time.
  for (int taps = 0; taps < 3; ++taps) call(skip);
  engine::advance(4000);
  EXPECT_EQ(woken, 1);
  EXPECT_FALSE(main::game->checkPause());
  EXPECT_FALSE(screens().screen("dream"));
}

TEST_F(GuidesTest, AFilmIsSeenThenReadAndThenCounts) {
  main::inventory->add({.id = "video1", .quantity = 1});
  main::craft->readNote(main::itemlist->get("video1"));
  EXPECT_TRUE(main::interface->isOpen("quest_image"));
  back();
  // Comparing both as a pair shows in one failure message which of the two screens was open.
  EXPECT_EQ(std::pair(main::interface->isOpen("quest_image"), main::interface->isOpen("message")),
            std::pair(false, true));
  // Closing the picture is not enough; the film counts as read when the message after it is
  // closed.
  EXPECT_EQ(main::inventory->getItemCount("video1_read"), 0);
  back();
  EXPECT_EQ(main::inventory->getItemCount("video1_read"), 1);
}

}  // namespace
}  // namespace vastel
