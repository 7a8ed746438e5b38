/*
 * Drives the ally card, its command button and the feeding list through the screens, after setting
 * allies and their jobs up through main::ally. A finished job's result comes before healing or new
 * orders, so the same button first collects and then commands.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/text.h"
#include "rules/allies/ally.h"
#include "rules/items/inventory.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/shown_game.h"

namespace vastel {
namespace {

class AllyScreensTest : public testing::Test, protected ShownGame {
 protected:
  AllyScreensTest() { main::game->start({.isNew = true, .hardId = "normal"}); }
  static std::vector<Widget> rows(const Widget& list) { return ScrollWidget(list).rows(); }
};

TEST_F(AllyScreensTest, AResultIsTakenEvenFromOneWhoIsHurtAndHungry) {
  main::ally->add({.id = "raven"});
  // Low health and food would normally show hunger and block orders, which makes the waiting
  // result's priority visible.
  main::ally->add({.id = "wolf", .level = 4, .hp = 10, .food = 5});
  main::ally->command.run("wolf", "wolf_hunt");
  // Jumps the clock far enough for the hunt to end; tick(0) then lets the allies notice without
  // adding time.
  main::character->edit("seconds", 100'000, "+");
  main::ally->tick(0);
  screens().openCategory("ally", "character");
  const Screen& card = screen("ally");
  EXPECT_EQ(card["ally_info"]["name"].getText(), main::ally->get("raven", "name").text());
  // Rows count from 0 in the order the allies were added, so the raven is 0 and the wolf 1.
  const Widget wolf = rows(card["column"]).at(1);
  EXPECT_TRUE(wolf["checkmark"]->isVisible && !wolf["hunger"]->isVisible);

  main::button->run(wolf);
  EXPECT_FALSE(rows(card["ally_perks"]["grid"]).at(0)["lock"]->isVisible);
  EXPECT_TRUE(rows(card["ally_perks"]["grid"]).at(1)["lock"]->isVisible);
  EXPECT_EQ(card["ally_command"]["text"].getText(), tr("result"));
  press("ally_healing");
  EXPECT_FALSE(main::interface->isOpen("disease_craft"));
  press("ally_command");
  EXPECT_TRUE(main::interface->isOpen("message"));
  EXPECT_EQ(card["ally_command"]["text"].getText(), tr("commands"));
  // With the result taken, the second press is a real order and is refused for the wound.
  press("ally_command");
  EXPECT_THAT(animations().texts("warning"), testing::Contains(tr("petWounded")));
}

TEST_F(AllyScreensTest, NewsOfAPlaceLeadsToItsJobInTheLog) {
  main::ally->add({.id = "polar_bear", .level = 60});
  main::ally->command.run("polar_bear", "polar_bear_fortress");
  main::ally->command.complete("polar_bear");
  main::button->run(screen("message")["confirm"]);
  EXPECT_TRUE(main::interface->isOpen("quest_list"));
}

TEST_F(AllyScreensTest, AllFoodsAtHandAreOfferedAndSomeThatAreNot) {
  main::ally->add({.id = "wolf", .food = 50});
  screens().openCategory("ally", "character");
  for (const auto& [held, shown] : {std::pair{3, 10u}, {12, 13u}}) {
    // The food list counts from 1. Three kinds held still show 10 rows, and twelve show 13, so
    // there is at least one food not held.
    for (int at = 1; at <= held; ++at)
      main::inventory->add({.id = main::ally->get("wolf", "foodItemList", at), .quantity = 1});
    press("ally_feed");
    EXPECT_EQ(rows(screen("ally_feed")["list"]).size(), shown);
    press("ally_feed_close");
  }
}

}  // namespace
}  // namespace vastel
