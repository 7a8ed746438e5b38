/*
 * Presses the buttons of the bar's offer screen and its reward screen as a player would, then
 * reads the outcome from widgets and from the job board. The fixture begins a game, and
 * openBarWith has to fill the base's barQuestList before it opens the screen, because the cards
 * are drawn from that list. A card is looked up anew at each use, so a test sees when it has gone.
 */
#include <gtest/gtest.h>

#include "base/text.h"
#include "job_seeker.h"
#include "shown_game.h"

namespace vastel {

using namespace seeker;

class BarScreens : public testing::Test, protected ShownGame {
 protected:
  BarScreens() { beginGame(20); }
  static Screen& openBarWith(const Value& job) {
    Value(base().record).set("barQuestList", Value::list({job["id"]}));
    main::baseNpc->updateObj(base());
    main::interface->open("bar_npc", Value::record({{"baseObj", base().record}}));
    return screen("bar_npc");
  }
  static Widget card(Key id) { return Widget(screen("bar_npc")("cardTable")[id]); }
};

TEST_F(BarScreens, AnOfferIsPickedAndTakenOnceAndLeavesASlot) {
  Screen& bar = openBarWith(jobs().table["hunt"]);
  EXPECT_EQ(bar["timerLabel"].getText(), tr("allQuestAvailable"));
  // The second tap lets go of the card the first one picked, which brings the barman's own text
  // back. The third tap below picks it again, so the rewards are filled.
  for (int taps = 0; taps < 2; ++taps) main::button->run(card("hunt"));
  EXPECT_EQ(bar["text"].getText(), tr("barman_text"));
  main::button->run(card("hunt"));
  EXPECT_EQ(bar("rewardTable").count(), 3);
  // The second press must not take the job twice: one entry is expected in the list.
  for (int taps = 0; taps < 2; ++taps) main::button->run(bar["accept"]);
  EXPECT_EQ(jobs().getHaveInfoList().size(), 1u);
  EXPECT_FALSE(card("hunt"));
  EXPECT_EQ(card("quest_slot_1")["time"].getText(), "01:00:00");
  EXPECT_TRUE(bar["timer"]->isVisible);
}

TEST_F(BarScreens, ALockedOfferSaysWhyAndOneThatLeavesIsPickedNoLonger) {
  Screen& bar = openBarWith(invent("reputationLevel= 2, stepList= {{}}"));
  main::button->run(card("odd_job"));
  main::button->run(bar["accept"]);
  EXPECT_TRUE(jobs().getHaveInfoList().empty());
  EXPECT_EQ(bar["accept"]["lockText"].getText(), "0/50");
  EXPECT_EQ(bar["warning"].getText(), tr("not_enough_reputation"));
  // The offer is withdrawn and aged while the screen stays open, so the screen has to drop the
  // card and hide its button by itself as time passes.
  Value(base().record).set("barQuestList", {});
  Value(JobBoard(base()).getQuestList()[1]).set("timeAdd", 0);
  engine::advance(11'000);
  EXPECT_FALSE(card("odd_job") || bar["accept"]->isVisible);
  EXPECT_EQ(bar("cardTable").count(), 5);
}

TEST_F(BarScreens, TheResultShowsTenThingsAtMost) {
  Value result = Value::record({{"questId", "gone"}, {"isFailed", true}});
  // Twelve entries of one item, with quantities 1 to 12, are two more than fit. Ten cards also
  // show that entries with the same id are not merged here.
  for (int count = 1; count <= 12; ++count) result.sub("give").push(Value::list({"tea", count}));
  main::interface->open("bar_quest_reward", Value::record({{"rewardInfo", result}}));
  EXPECT_EQ(screen("bar_quest_reward")["title"].getText(), tr("missionFailed"));
  EXPECT_EQ(screen("bar_quest_reward")("itemTable").count(), 10);
}

}  // namespace vastel
