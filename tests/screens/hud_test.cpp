/*
 * Checks the bars at the top and bottom of the screen, the map's banners, warnings and notices,
 * and the small dialogs opened from them. A test changes the survivor or the cache, lets the
 * screen update, and reads the widgets or the list of animations that were asked for. That list
 * merely records, so a test must itself call the actions an animation would call at its end. Tests
 * about movement put the real AnimationList in and advance the clock. The game stays paused except
 * inside refresh().
 */
#include <gtest/gtest.h>

#include <cmath>

#include "engine/device.h"
#include "engine/time.h"
#include "rules/allies/ally.h"
#include "rules/bases/base_npc.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "screens/animation/animation.h"
#include "screens/common/screen_effect.h"
#include "screens/hud/flags.h"
#include "screens/hud/navigator.h"
#include "screens/hud/notices.h"
#include "screens/shown_game.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

namespace vastel {
namespace {

// A game with its real screens, of which nothing is drawn.
class HudTest : public testing::Test, protected ShownGame {
 protected:
  HudTest() {
    main::game->start({.isNew = true, .hardId = "normal"});
    main::game->timePause();
    main::cache->edit("radiation", 0);
    // Starting the game may ask for animations of its own, which would spoil the counts.
    animations().played.clear();
  }
  static void set(Key key, const Value& value) { main::character->edit(key, value); }
  static Widget button(Key id) { return main::button->getObj(id); }
  static std::vector<Value> played(Key id) {
    std::vector<Value> found;
    for (const Value& one : animations().played)
      if (Key(one["id"]) == id) found.push_back(one);
    return found;
  }
  // What the screens do once a second while the game runs.
  static void refresh(Key id) {
    // The game runs just for this one update, so the tests decide when a second has passed.
    main::game->timeResume();
    main::interface->update(id);
    main::game->timePause();
  }
};

// The top bar.

TEST_F(HudTest, FieldsGlowMoreTheLessIsLeft) {
  struct Case {
    Key stat;
    double value;
    const char* text;
    double glow;
  };
  // Food and water gain 0.0375 for each point below 20, energy twice as much, up to 1. The number
  // shown counts, rounded up: food 4.2 is shown as 5 and gives (20 - 5) * 0.0375 = 0.5625. Energy
  // 15 gives 5 * 0.075 = 0.375, and energy 6 would give 1.05 and is capped. Water below zero is
  // shown as 0 and glows fully.
  const Case cases[] = {{"food", 21, "21", 0},       {"food", 20, "20", 0},   {"food", 4.2, "5", 0.5625},
                        {"water", 1, "1", 0.7125},   {"energy", 8, "8", 0.9}, {"energy", 6, "6", 1},
                        {"energy", 15, "15", 0.375}, {"water", -3, "0", 1}};
  for (const Case& one : cases) {
    set(one.stat, one.value);
    main::interface->update("game_top");
    const Widget field = screen("game_top")[one.stat];
    EXPECT_EQ(field.getText(), one.text);
    EXPECT_NEAR(field["light"]->alpha, one.glow, 1e-9) << one.stat.text() << " " << one.value;
  }
}

TEST_F(HudTest, OnlyLargeChangesOfAStatRiseToAToast) {
  main::interface->update("game_top");
  // Forgets what the first update asked for; from here on the counts are those of the test.
  animations().played.clear();
  set("food", 96);
  main::interface->update("game_top");
  EXPECT_TRUE(played("state_change").empty());
  set("food", 91);
  main::interface->update("game_top");
  // 91 is compared with the 96 of the last update, not with the value at the start: 5 lost is
  // enough for a toast, the 4 lost before were not.
  ASSERT_EQ(played("state_change").size(), 1u);
  EXPECT_EQ(played("state_change")[0]["value"].number(), -5);
  // A jump that is no event of the game is taken in silently, once and for all.
  set("food", 10);
  main::interface->update(Value::record({{"id", "game_top"}, {"notAnimation", true}}));
  // This second update would report the fall from 91 to 10 if the silent one had not taken it in.
  main::interface->update("game_top");
  EXPECT_EQ(played("state_change").size(), 1u);
}

TEST_F(HudTest, TheHealthBarEndsWhereTheLastChangeLeftIt) {
  const auto shown = [] { return screen("game_top")["hp"]["bar"]->paint()->effect()->get("progress"); };
  for (const double health : {50, 30}) {  // the second comes while the bar still moves
    set("hp", health);
    main::interface->update("game_top");
    // Much shorter than the bar's movement, so the change to 30 has to take over from one that is
    // under way. If the older one won, the bar would end at 0.5.
    engine::advance(50);
  }
  engine::advance(300);
  EXPECT_NEAR(shown(), 0.3, 1e-3);
}

// What the night has cost is told later, when he can see it.
TEST_F(HudTest, TheBarShowsTheNewHourBeforeASleeperOpensHisEyes) {
  main::animation.make<AnimationList>();
  refresh("game_top");
  const Widget food = screen("game_top")["food"], clock = screen("game_top")["weather"]["text"];
  const std::string evening = clock.getText();
  main::character->sleep({.time = 8 * 3600});
  // He is still asleep at this moment, as the pause on the next line confirms.
  engine::advance(3000);
  ASSERT_TRUE(main::game->checkPause());
  // The first two characters are the hour; minutes alone would prove nothing.
  EXPECT_NE(clock.getText().substr(0, 2), evening.substr(0, 2));
  EXPECT_EQ(food.getText(), Value(std::ceil(main::character->get("food").number())).str());
  // The text has moved on but the old value is held back, so the night's loss can still be worked
  // out.
  EXPECT_EQ(food("valueOld").number(), 100);
}

// The bottom bar.

TEST_F(HudTest, RadiationTurnsFromBeigeToRed) {
  // From 75 on, green falls by 0.05 a point: 80 gives 0.75 and 85 gives 0.5. At 90 it drops
  // straight to 0, where the same slope would give 0.25.
  const std::pair<double, engine::Colour> cases[] = {
      {74.5, {1, 1, 0, 1}}, {80, {1, 0.75, 0, 1}}, {85, {1, 0.5, 0, 1}}, {90, {1, 0, 0, 1}}};
  for (const auto& [radiation, colour] : cases) EXPECT_EQ(hud::getRadColor(radiation), colour) << radiation;
  // The border lies between 74.4, which still has the blue of beige, and 74.5, which is already
  // pure yellow.
  EXPECT_NEAR(hud::getRadColor(74.4).blue, 0.706, 0.01);
  EXPECT_EQ(hud::getRadiationGainText(0), "-----");
  EXPECT_EQ(hud::getRadiationGainText(0.5), "+0.5");
  EXPECT_EQ(hud::getRadiationGainText(2), "+2");
}

TEST_F(HudTest, FlagsTellWhatWaits) {
  main::ally->add({.id = "wolf", .food = 5});
  // This is the ally's own record and no copy: the changes made through it below are seen by
  // getFlagTable() without being stored back.
  Value wolf = main::ally->getObjInfo("wolf");
  wolf.set("commandId", "wolf_hunt").edit({"commandTable", "wolf_hunt", "isComplete"}, true);
  main::cache->edit("countGift", 2);
  EXPECT_TRUE(hud::getFlagTable()["allyFlag"]);
  // The wolf has little food, but while it has a command the flag for the finished command stands
  // and the one for hunger does not.
  EXPECT_FALSE(hud::getFlagTable()["allyHungerFlag"]);
  EXPECT_FALSE(hud::getFlagTable()["giftFlag"]);  // parcels come only in online games
  wolf.set("commandId", {});
  set("online", true);
  EXPECT_TRUE(hud::getFlagTable()["allyHungerFlag"]);
  EXPECT_TRUE(hud::getFlagTable()["giftFlag"]);

  // At a base its sign stands in place of that of the things on the ground.
  main::cache->edit("area", Value::record({{"id", "here"}, {"baseId", "bar"}}));
  set("droplist", Value::record({{"here", Value::list({Value::list({"wood", 1})})}}));
  EXPECT_TRUE(hud::getFlagTable()["lootFlag"]);
  main::baseNpc->init(Value::record({{"id", "bar"}}));
  EXPECT_FALSE(hud::getFlagTable()["lootFlag"]);
  EXPECT_TRUE(hud::getFlagTable()["baseFlag"]);

  main::interface->open("panel_list");  // shows those of the survivor itself
  EXPECT_FALSE(hud::getFlagTable()["allyHungerFlag"]);
}

TEST_F(HudTest, TheCharacterButtonOpensAndClosesItsList) {
  const Widget character = button("panel_character");
  main::button->run(character);
  EXPECT_TRUE(main::interface->isOpen("panel_list"));
  EXPECT_TRUE(character.getPress());
  EXPECT_TRUE(main::interface->closeCurrentInterface());  // the back key closes it, too
  EXPECT_FALSE(main::interface->isOpen("panel_list"));
  // The same button opens the list and, pressed again, closes it; its pressed look must follow.
  main::button->run(character);
  main::button->run(character);
  EXPECT_FALSE(main::interface->isOpen("panel_list"));
  EXPECT_FALSE(character.getPress());
}

// The map.

TEST_F(HudTest, BannersWaitUntilTheMapIsSeen) {
  const auto queue = [] { return main::cache->get("mapNotifiationList").length(); };
  for (const char* title : {"one", "two"})
    main::cache->edit("mapNotifiationList", Value::record({{"titleText", title}}), "insert");
  main::interface->open("relax");
  // The open rest screen hides the map, so the banners must stay in the queue and not be used up
  // unseen.
  refresh("game_navigator");
  EXPECT_TRUE(played("nav_map_notification").empty());
  EXPECT_EQ(queue(), 2);

  main::interface->close("relax");
  refresh("game_navigator");
  // The second update comes while the first banner still runs and must not start the next one over
  // it.
  refresh("game_navigator");
  ASSERT_EQ(played("nav_map_notification").size(), 1u);
  // Stands for the end of the first banner, which makes the second one follow.
  call(played("nav_map_notification")[0]["nextAction"]);
  ASSERT_EQ(played("nav_map_notification").size(), 2u);
  EXPECT_EQ(played("nav_map_notification")[1]["titleText"].text(), "two");

  // The player follows the last one; nothing of the old sequence is left, and a new banner shows.
  call(played("nav_map_notification")[1]["moreInfoAction"]);
  refresh("game_navigator");
  EXPECT_EQ(queue(), 0);
  main::cache->edit("mapNotifiationList", Value::record({{"titleText", "three"}}), "insert");
  refresh("game_navigator");
  // Three in all: "one", "two" and now "three". Had the ended sequence still counted as running,
  // the last would be missing.
  EXPECT_EQ(played("nav_map_notification").size(), 3u);
}

TEST_F(HudTest, TheBarOfExperienceTakesAsLongAsItsLevels) {
  struct Case {
    int levels;
    double from, to, time;
  };
  const Case cases[] = {{0, 0.2, 0.6, 6000}, {1, 0.5, 0.25, 7250}, {3, 0.5, 0.4, 8250}};
  main::animation.make<AnimationList>();
  for (const Case& one : cases) {
    main::cache->edit("isExpAnimation", true);
    main::animation->run(Value::record({{"id", "exp_add"},
                                        {"levelOld", 4},
                                        {"levelNum", 4 + one.levels},
                                        {"progressOld", one.from},
                                        {"progressNew", one.to}}));
    // The flag must still be set 100 ms before the expected end and be gone 100 ms after it: for
    // 6000 it is looked at after 5900 and 6100.
    engine::advance(one.time - 100);
    EXPECT_TRUE(main::cache->get("isExpAnimation")) << one.levels;
    engine::advance(200);
    EXPECT_FALSE(main::cache->get("isExpAnimation")) << one.levels;
  }
}

TEST_F(HudTest, WarningsStandWhileTheirTroubleLasts) {
  set("hp", 10);
  refresh("game_navigator");
  // The warning begins below 10, so exactly 10 gives none.
  EXPECT_FALSE(button("warning_death"));
  set("hp", 9);
  main::cache->edit("isSlightlyOverload", true);
  refresh("game_navigator");
  ASSERT_TRUE(button("warning_death"));
  // The warnings stand in a row without a gap, each beginning where its neighbour ends.
  EXPECT_NEAR(button("warning_overload").getLeft(), button("warning_death").getRight(), 0.5);
  set("hp", 50);
  refresh("game_navigator");
  EXPECT_FALSE(button("warning_death"));
  // Removing one warning must leave the other, whose trouble goes on.
  EXPECT_TRUE(button("warning_overload"));
}

TEST_F(HudTest, IllnessesStandBesideTheButtons) {
  main::disease->add({.id = "luxation_arm"});
  refresh("game_navigator");
  const auto& shown = screen("game_navigator").state<hud::NavigatorState>().diseases;
  ASSERT_EQ(shown.size(), 1u);
  // The sign has to begin right of the last button, or it would cover it.
  EXPECT_GT(shown.begin()->second.getLeft(), button("nav_hint").getRight());
}

TEST_F(HudTest, NoticesTurnRedBeforeSomethingRunsOut) {
  constexpr engine::Colour kRed{1, 0, 0, 1};
  const auto isRed = [&](const hud::NoticeText& notice) { return notice.colour == kRed; };
  // The amount is in thousandths of a litre and is rounded down: 1999 gives 1L. What is left below
  // one litre is shown as "<1L", so that it differs from an empty tank.
  EXPECT_EQ(hud::fuelNotice(0, 1).text, "0L");
  EXPECT_EQ(hud::fuelNotice(999, 1).text, "<1L");
  EXPECT_EQ(hud::fuelNotice(1999, 1).text, "1L");
  EXPECT_FALSE(isRed(hud::fuelNotice(250000, 2500)));
  EXPECT_TRUE(isRed(hud::fuelNotice(250000, 7500)));
  // The argument is wear, and the text tells what remains: 100 - 90 = 10%. An empty value is told
  // apart from any number and gives "!!!".
  EXPECT_EQ(hud::maskNotice(90).text, "10%");
  EXPECT_TRUE(isRed(hud::maskNotice(90)));
  EXPECT_EQ(hud::maskNotice({}).text, "!!!");
  // Red begins at exactly 80.
  EXPECT_TRUE(isRed(hud::carNotice(80)));
  EXPECT_FALSE(isRed(hud::carNotice(79)));
}

TEST_F(HudTest, AnItemIsPutAtHandAndShownWithItsCount) {
  const auto shown = [](int slot) { return Widget(screen("game_navigator")("hotBarTable")[slot]); };
  main::inventory->add({.id = "pasta", .quantity = 150});
  main::interface->open("hotbar_item", Value::record({{"itemObj", main::itemlist->get("pasta")}}));
  main::button->run(Widget(screen("hotbar_item")("buttonTable")[3]));
  EXPECT_FALSE(main::interface->isOpen("hotbar_item"));
  // The bar is rebuilt a little after the change, not at once.
  engine::advance(200);
  ASSERT_TRUE(shown(3));
  // There are 150, but the count on the button stops at 99.
  EXPECT_EQ(shown(3).getText(), "99");

  // An item has one place in the bar, so putting it in the first slot takes it out of the third.
  main::inventory->hotBar.add("pasta", 1);
  engine::advance(200);
  EXPECT_TRUE(shown(1));
  EXPECT_FALSE(shown(3));
}

// Rest and markers.

TEST_F(HudTest, TheShortestRestIsAnHour) {
  set("energy", 50);
  main::interface->open("relax");
  const double before = main::character->get("seconds").number();
  // Even at the far left end the slider stands for 3600 seconds, not for no rest at all.
  screen("relax")["slider"].setValue(0);
  main::button->run(button("relax_ok"));
  EXPECT_FALSE(main::interface->isOpen("relax"));
  EXPECT_NEAR(main::character->get("seconds").number() - before, 3600, 1);
}

TEST_F(HudTest, TheProposedRestGivesBackAllEnergy) {
  set("energy", 50);
  main::interface->open("relax");
  // The slider is left untouched, so this tests the length that the screen itself proposes.
  main::button->run(button("relax_ok"));
  EXPECT_EQ(main::character->get("energy").number(), main::calculate->getMax("energy"));
}

TEST_F(HudTest, AMarkerStandsWhereTheSurvivorIsHeaded) {
  // The marker takes its place from this cached position, so it must be there before the dialog is
  // used.
  main::cache->edit("targetPos", Value::record({{"x", 4.25}, {"y", 1.5}}));
  main::interface->open("dialog_marker");
  main::button->run(button("dialog_marker_7"));
  main::button->run(button("dialog_marker_color_14"));
  // The number in each button's name is what gets stored, 7 for the sign and 14 for the colour.
  const Value marker = main::character->get("my_markers")[1];
  EXPECT_EQ(marker["x"].number(), 4.25);
  EXPECT_EQ(marker["ic"].whole(), 7);
  EXPECT_EQ(marker["hue"].whole(), 14);
}

TEST_F(HudTest, EveryPressGivesHalfAMinuteToRemoveAMarker) {
  const auto press = [] {
    main::interface->open("dialog_marker");
    main::button->run(button("dialog_marker_delete_one"));
  };
  press();
  engine::advance(20000);
  press();
  // The first press would end at 30 s and the second, made at 20 s, ends at 50 s. At 49 s the
  // permission still stands, so the timer of the first press has not cut it short; at 50.5 s it is
  // gone.
  engine::advance(29000);
  EXPECT_TRUE(main::cache->get("deleteMarker"));
  engine::advance(1500);
  EXPECT_FALSE(main::cache->get("deleteMarker"));
}

}  // namespace
}  // namespace vastel
