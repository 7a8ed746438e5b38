/*
 * Plays through the screen of a base and those reached from it: the early delivery, the doors to
 * services, the talk with a boatman and the train. The fixture begins a game without the tutorial,
 * enter brings the hero to a base and opens its screen, and tap sends a finger to the place where
 * a widget is drawn. Many buttons are found by name over the whole stage, so a test needs no
 * knowledge of which group holds them. The taps depend on each other, since one opens the screen
 * that holds the next button.
 */
#include <gtest/gtest.h>

#include "base/text.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/bases/base_npc.h"
#include "rules/events/random_event.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "shown_game.h"

namespace vastel {

class BaseScreens : public testing::Test, protected ShownGame {
 protected:
  BaseScreens() {
    main::setting->edit("tutorial", 0);
    main::game->start({.isNew = true, .hardId = "normal"});
    engine::advance(1000);
  }
  // The hero is moved before the screen opens, so that he stands in the base shown. Each call is a
  // visit, and the train test relies on this to make stations known.
  static Base enter(Key id) {
    const Base base = main::baseNpc->getBase(id);
    main::character->teleportToArea({.areaId = base["areaId"]});
    main::baseNpc->open(id);
    return base;
  }
  // Searches depth first and returns the first match, so of two widgets with one name the earlier
  // in drawing order is found. No match gives an empty Widget, which tests as false.
  static Widget find(std::string_view name, engine::Display& within = engine::stage()) {
    if (within.name == name) return &within;
    if (auto* group = dynamic_cast<engine::Group*>(&within))
      for (const auto& child : group->children())
        if (const Widget found = find(name, *child)) return found;
    return {};
  }
  // With a finger, once all has appeared: what lies over it takes the tap.
  static void tap(const Widget& widget) {
    // A failed ASSERT leaves only this helper, so a caller that must stop as well wraps the call
    // in ASSERT_NO_FATAL_FAILURE.
    ASSERT_TRUE(widget);
    engine::advance(1000);
    tapAt(obj::getObjXY(widget));
    engine::advance(100);
  }
  static void tap(std::string_view name) { tap(find(name)); }
  static void confirm() { tap(screen("confirm")["confirm"]); }
};

TEST_F(BaseScreens, ADeliveryOutOfTurnIsPaidOnlyWhenItCanCome) {
  enter("base_olonec");
  main::profile->setCaps(120);
  main::server->edit("access", false);
  screens().update("base_npc");
  EXPECT_TRUE(screen("base_npc")["hint"]->isVisible);
  // Offline, even a confirmed delivery costs nothing: the 120 caps are still there after the
  // message.
  tap(screen("base_npc")["refresh"]), confirm();
  EXPECT_EQ(screen("message")["text"].getText(), tr("baseUpdateNeedInternet"));
  EXPECT_EQ(main::profile->getCaps(), 120);
  screens().close("message");

  main::server->edit("access", true);
  // Online the delivery takes 100 caps, 120 to 20. What is left cannot pay for another, so the
  // next attempt ends with a refusal and still 20.
  tap(screen("base_npc")["refresh"]), confirm();
  EXPECT_EQ(main::profile->getCaps(), 20);
  EXPECT_FALSE(screen("base_npc")["hint"]->isVisible);
  tap(screen("base_npc")["refresh"]), confirm();
  EXPECT_EQ(screen("confirm")["text"].getText(), tr("iNotHaveCaps"));
  EXPECT_EQ(main::profile->getCaps(), 20);
}

TEST_F(BaseScreens, DoorsFollowTheServicesAndAThirdRowFits) {
  Base omsk = main::baseNpc->getBase("base_omsk");
  // Two workshops give enough doors for a third row, which has to end above the panel's lower
  // edge.
  omsk.record.set("workshopList", Value::list({"workshop_omsk", "workshop_tula"}));
  enter("base_omsk");
  EXPECT_LT(find("bn_wheel_of_fortune").getBottom(), screen("base_npc")["panel"].getBottom());
  EXPECT_GT(find("bn_wheel_of_fortune").getTop(), find("bn_train").getBottom());
  tap("bn_train");
  // The record is changed while the train screen lies on top. Closing that screen must redraw the
  // doors beneath: the second workshop goes, and the wheel moves up into the row of the train.
  omsk.record.set("workshopList", Value::list({"workshop_omsk"}));
  ASSERT_TRUE(screens().closeCurrentInterface());
  EXPECT_FALSE(screens().isOpen("npc_train") || find("bn_workshop_tula"));
  EXPECT_EQ(find("bn_wheel_of_fortune")->y, find("bn_train")->y);

  tap("bn_train");
  screens().closeAll();
  EXPECT_FALSE(screens().isOpen("base_npc"));
}

TEST_F(BaseScreens, AFavourIsDoneOnceAndTheTalkEndsOnTheSquare) {
  const Base olonec = enter("base_olonec");
  main::inventory->add({.id = "rope", .quantity = 4});
  // The order matters, because each button appears only after the one before it. The loop stops at
  // the first that is missing and names it.
  for (const char* step : {"bn_people", "select_npc_boatman", "start_npc_exit_npc_event",
                           "select_npc_boatman", "start_npc_boatman_camp_chat", "random_event_choice_2",
                           "random_event_choice_3", "random_event_choice_9"})
    ASSERT_NO_FATAL_FAILURE(tap(step)) << step;
  EXPECT_EQ(olonec.getReputation(), 10);
  EXPECT_EQ(screen("base_npc")["reputation"].getText(), "10/50");
  // The same talk again: the first choice is still offered, but the second, already used, is not.
  for (const char* step : {"bn_people", "select_npc_boatman", "start_npc_boatman_camp_chat"}) tap(step);
  EXPECT_TRUE(find("random_event_choice_1"));
  EXPECT_FALSE(find("random_event_choice_2"));
}

TEST_F(BaseScreens, OnlyKnownStationsOnTheRailsCanBeChosen) {
  // The last visit decides where the ride begins, so he stands in Chelyabinsk. Surgut is known but
  // refused as a goal, and Kurgan lies on the line but has not been visited, so neither is
  // accepted.
  enter("base_omsk"), enter("base_surgut"), enter("base_chelyabinsk");
  tap("bn_train");
  const Screen& train = screen("npc_train");
  const auto isPassed = [](const char* name) -> bool { return find(name).parent()["routeMark"]->isVisible; };
  tap("nt_base_surgut"), tap("nt_base_kurgan");
  EXPECT_EQ(train["to"].getText(), "...");
  EXPECT_FALSE(train["start"]->isVisible);

  tap("nt_base_omsk");
  // A station he may not choose is still marked when the route runs through it, as Kurgan is on
  // the way to Omsk.
  EXPECT_TRUE(isPassed("nt_base_kurgan") && !isPassed("nt_base_tymen"));
  tap(train["start"]);
  EXPECT_TRUE(train["start"].getPress());
  EXPECT_EQ(animations().texts("warning").size(), 1u);
  // Choosing the station where he already is clears the route and hides the start button.
  tap("nt_base_chelyabinsk");
  EXPECT_FALSE(isPassed("nt_base_kurgan") || train["start"]->isVisible);
}

}  // namespace vastel
