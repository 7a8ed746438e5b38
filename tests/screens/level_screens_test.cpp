/*
 * Checks the windows around a new level: the level window leads to the choice of perks, and the
 * perk list shows what was chosen and lets it be given up. Buttons are run directly instead of
 * being touched, so only the card list, which fills over time, needs the engine clock.
 */
#include <gmock/gmock.h>

#include "base/text.h"
#include "rules/account/profile.h"
#include "rules/novice.h"
#include "rules/survivor/character.h"
#include "screens/shown_game.h"

namespace vastel {
namespace {

using testing::HasSubstr;

class LevelScreenTest : public Novice<ShownGame> {
 protected:
  static void tap(const Widget& button) { main::button->run(button); }
  static void tap(Key id) { tap(main::button->getObj(id)); }
  // Needs the selection to be open with at least one banner, since the first child is taken
  // unchecked.
  static Widget firstBanner() {
    return screen("perk_selection")["banners"].as<engine::Group>()->children()[0];
  }
  static std::vector<Widget> cards() { return ScrollWidget(screen("perk_list")["list"]).rows(); }
};

TEST_F(LevelScreenTest, ALevelLeadsToOneChoiceForEachPoint) {
  riseTo(3);
  main::interface->open("levelup", Value::record({{"levelNum", 3}}));
  EXPECT_TRUE(screen("levelup")["perk"]->isVisible);
  // Level 3 brings two points, shown as [2]. Confirming without a chosen banner must spend
  // neither.
  tap("levelup_confirm");
  EXPECT_THAT(screen("perk_selection")["title"].getText(), testing::EndsWith("[2]"));
  tap("perk_selection_confirm");
  EXPECT_EQ(hero("pointPerk"), 2);

  // Read before the choice, because the check afterwards needs the perk that stood on the first
  // banner.
  const Key first = offer()[0].id;
  tap(firstBanner());
  tap("perk_selection_confirm");
  EXPECT_EQ(main::perk->getLevel(first), 1);
  EXPECT_EQ(screen("perk_selection")["title"].getText(), tr("newPerkAvailable"));
  tap("perk_selection_confirm");  // the choice is forgotten with the banners
  EXPECT_EQ(hero("pointPerk"), 1);
  // With the last point spent, the window closes by itself.
  tap(firstBanner());
  tap("perk_selection_confirm");
  EXPECT_FALSE(isOpen("perk_selection"));

  // Without points the level window neither points to perks nor leads to them.
  main::interface->open("levelup", Value::record({{"levelNum", 3}}));
  EXPECT_FALSE(screen("levelup")["perk"]->isVisible);
  tap("levelup_confirm");
  EXPECT_FALSE(isOpen("levelup") || isOpen("perk_selection"));
}

TEST_F(LevelScreenTest, CardsComeOneByOneAndGoWithTheirPerk) {
  main::profile->setCaps(30);
  for (const Key id : {Key("healthy"), Key("lucky"), Key("driver")}) main::perk->addLevel(id);
  main::interface->open("perk_list");
  // After 90 the first card is there and the others are still to come. Closing must also stop
  // those, or they would appear in a closed list during the next 500.
  engine::advance(90);
  EXPECT_EQ(cards().size(), 1u);
  main::interface->close("perk_list");
  engine::advance(500);
  EXPECT_EQ(cards().size(), 0u);

  main::interface->open("perk_list");
  engine::advance(500);
  ASSERT_EQ(cards().size(), 3u);
  EXPECT_EQ(cards()[0]["title"].getText(), "Lucky");
  tap(cards()[0]["cancel"]);
  tap(screen("confirm")["confirm"]);
  // The count stays at three although Lucky is gone, because the first place now shows a card with
  // a count of 1.
  ASSERT_EQ(cards().size(), 3u);
  EXPECT_THAT(cards()[0]["text"].getText(), HasSubstr("(1)"));
  EXPECT_EQ(main::perk->getLevel("lucky"), 0);

  // Giving up a perk costs caps, so with none left the question is replaced by a refusal.
  main::profile->setCaps(0);
  tap(cards()[1]["cancel"]);
  EXPECT_EQ(screen("confirm")["text"].getText(), tr("iNotHaveCaps"));
}

}  // namespace
}  // namespace vastel
