/*
 * Opens the screens for fishing, searching, gathering and code locks as a player would, and checks
 * what each leaves in the cache, the inventory or the character. The fixture starts a new game and
 * pauses its time, then each test sets up the state that its screen needs before opening it.
 * Buttons are pressed by id, either through the shared press or, for a child of a particular
 * screen, through tapIn.
 */
#include <gtest/gtest.h>

#include "base/constants.h"
#include "base/text.h"
#include "rules/explore/wild/fishing.h"
#include "rules/explore/wild/minigame_code.h"
#include "rules/explore/wild/search_biome.h"
#include "rules/items/inventory.h"
#include "rules/land/biome.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/shown_game.h"
#include "services/storage/cache.h"

namespace vastel {
namespace {

class WildScreens : public testing::Test, protected ShownGame {
 protected:
  WildScreens() {
    main::game->start({.isNew = true, .hardId = "normal"});
    main::game->timePause();
  }
  // Looks only among the direct children of the screen's group. It returns nothing because FAIL
  // can only be used in a void function.
  static void tapIn(Key screenId, Key id) {
    // Walks a copy of the list, so the child stays valid while its button runs, even if that
    // changes the group.
    for (const auto& child : std::vector(screen(screenId).group.as<engine::Group>()->children()))
      if (Widget(child).id() == id) return main::button->run(Widget(child));
    FAIL() << id.text();
  }
};

TEST_F(WildScreens, ClosingEverythingEndsAVisit) {
  main::searchBiome->open();
  screens().closeAll();
  EXPECT_FALSE(main::cache->get("searchBiome"));
  EXPECT_FALSE(main::cache->get("searchBiomeWorth"));
}

TEST_F(WildScreens, ARunningAttemptKeepsItsScreenAlsoWithAnotherBait) {
  for (const Key id : {Key("fishing_rod1"), Key("bait_worm"), Key("bait_meat")})
    main::inventory->add({.id = id});
  // Fishing is opened with the coast as the current biome, and with a rod and both baits already
  // in the inventory.
  main::cache->edit("biome", main::biome->get(COAST));
  main::fishing->open();
  press("fishing_start"), press("fishing_close");
  // The rest of the test means nothing without a running attempt, so it stops here if closing the
  // screen has ended it.
  ASSERT_TRUE(main::cache->get("fishing", "isRun"));
  press("fishing_bait"), tapIn("fishing_bait", "bait_meat");
  EXPECT_EQ(main::cache->get("fishing", "baitObj", "id").text(), "bait_meat");
  press("fishing_close");
  EXPECT_TRUE(main::cache->get("fishing", "isRun"));
}

TEST_F(WildScreens, HandsDrawFiveOfDirtyWaterAtOnce) {
  main::character->edit("energy", 50);
  // Counts from what the new game already holds, so the starting inventory doesn't matter.
  const double before = main::inventory->getDropCount("polluted_water");
  screens().open("gather_water2");
  EXPECT_EQ(screen("gather_water2")["energy"].getText(), "-15");
  press("gather_water2_confirm");
  EXPECT_EQ(main::inventory->getDropCount("polluted_water"), before + 5);
}

TEST_F(WildScreens, WhoIsTooTiredToGatherIsToldSo) {
  const struct {
    const char *screen, *ok;
    int energy;
  } cases[] = {{"gather_water", "water_gather_confirm", 29}, {"gather_wood", "gather_wood_confirm", 1}};
  for (const auto& [id, ok, energy] : cases) {
    main::character->edit("energy", energy);
    screens().open(id);
    press(ok);
    // Takes the newest warning, since the texts of the case before may still be in the list. The
    // refusal must also leave the screen open.
    EXPECT_EQ(animations().texts("warning").back(), tr("warningList.exhaustion")) << id;
    EXPECT_TRUE(screens().isOpen(id)) << id;
  }
}

TEST_F(WildScreens, OnlyTheWholeRightCodeCallsBack) {
  int calls = 0;
  const Value code = main::minigameCode->get("locker");
  // The callback holds calls by reference, so the counter has to outlive the screen.
  screens().open("minigame_code",
                 Value::record({{"codeObj", code}, {"action", callback([&](const Value&) { ++calls; })}}));
  const auto guess = [](std::string_view keys) {
    for (const char key : keys) tapIn("minigame_code", std::string("key_") + key);
    press("minigame_code_try");
  };
  // Two digits are too few to count as an attempt, but they stay entered. The next 11 would be
  // just as short by itself; it makes an attempt only because it follows 42.
  guess("42");
  EXPECT_EQ(main::minigameCode->getAttemptList(code).length(), 0);
  guess("11");
  EXPECT_EQ(ScrollWidget(screen("minigame_code")["list"]).rows().size(), 1u);
  // The wrong attempt has cleared the entry, so these three digits stand alone, call back once and
  // close the screen.
  guess("425");
  EXPECT_EQ(calls, 1);
  EXPECT_FALSE(screens().isOpen("minigame_code"));
}

}  // namespace
}  // namespace vastel
