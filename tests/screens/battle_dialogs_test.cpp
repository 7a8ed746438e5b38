/*
 * Opens the dialogs around a battle, from the meeting and the choice of weapons and companions to
 * victory and escape, and checks them against the state of the fight. Buttons are pressed through
 * main::button rather than by screen position, so what covers a button plays no part here. Tests
 * either go through meet, which opens the meeting dialog first, or start the battle directly and
 * open the screen they need. Dialog and fight are compared after each press, because the fight
 * holds the choices and the screen only shows them.
 */
#include <gmock/gmock.h>

#include "base/text.h"
#include "rules/account/server.h"
#include "rules/allies/ally.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/battle/units/unit.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/shown_game.h"

namespace vastel::battle {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;

class BattleDialogsTest : public testing::Test, protected ShownGame {
 protected:
  BattleDialogsTest() {
    main::game->start({.isNew = true, .hardId = "normal"});
    // Nothing here looks at a drawn battlefield, so a default Stage is enough.
    main::battle->setStage(std::make_unique<Stage>());
  }

  static Fight& fight() { return main::battle->fight(); }
  static void press(const Widget& button) {
    ASSERT_TRUE(button);
    main::button->run(button);
  }
  static void tap(Key id) { press(main::button->getObj(id)); }
  // The widget must be a group, since its direct children are counted and not what lies deeper.
  static size_t countIn(const Widget& group) { return group.as<engine::Group>()->children().size(); }
  static void give(const Keys& itemIds) {
    for (const Key itemId : itemIds) main::inventory->add({.id = itemId, .quantity = 1});
  }

  // Works on a copy of a known group, so the shared table keeps its own enemies. The instant
  // battle is switched off because it would pass over the dialog these tests need.
  static void meet(Key unitId, size_t count = 1) {
    EnemyGroup group = main::battle->enemy.getGroup("tutorial_rat");
    group.list = Keys(count, unitId);
    group.isInstantBattle = false;
    meetEnemy({.enemy = std::make_shared<EnemyGroup>(group)});
    ASSERT_TRUE(isOpen("battle_meet"));
  }
  static std::vector<Widget> rows(Key screenId, Key list) {
    return ScrollWidget(screen(screenId)[list]).rows();
  }
  // Lets half a second pass first, since the cards are dealt over time and an earlier look could
  // find too few. The prefix is cut from each id, so weapon_icon_crossbow is returned as crossbow,
  // in the order shown.
  static std::vector<std::string> cards(Key list) {
    engine::advance(500);
    std::vector<std::string> ids;
    for (const Widget& card : rows("battle_weapon", list))
      ids.push_back(replaceAll(card.id().text(), "weapon_icon_", ""));
    return ids;
  }
};

TEST_F(BattleDialogsTest, TooManyShowFiveFacesAndRefuseAnUnplayedBattle) {
  // Seven bears are more than the dialog has room for, so five faces stand for them.
  meet("boss_bear", 7);
  EXPECT_TRUE(screen("battle_meet")["battle_meet_autobattle"].getPress());
  tap("battle_meet_autobattle");
  EXPECT_EQ(countIn(screen("battle_meet")["faces"]), 5u);
  EXPECT_EQ(screen("message")["text"].getText(), tr("enemyIsTooStrong"));
  EXPECT_TRUE(isOpen("battle_meet"));

  // The buttons count from one and the list from zero, so unit 5 is entry 4.
  tap("bm_unit_5");
  EXPECT_EQ(screen("enemy_unit_info")["title"].getText(), fight().enemyUnitList[4]->name);
  EXPECT_TRUE(screen("enemy_unit_info")["group"]["weaponIcon"]);
}

TEST_F(BattleDialogsTest, AnUnplayedBattleCanBeDeclinedOrWon) {
  meet("tutorial_rat");
  tap("battle_meet_autobattle");
  // Declining must leave the meeting open, or the second press would find no button.
  tap("battle_autobattle_no");
  tap("battle_meet_autobattle");
  // For a depreciation of 10 the bar would read 91.
  EXPECT_EQ(screen("battle_autobattle")["costs"]["knife"]["durability"].getValue().number(),
            101 - main::inventory->getItemDepreciation("knife").number());
  tap("battle_autobattle_yes");
  EXPECT_GT(countIn(screen("battle_win")["gains"]), 0u);
  tap("battle_win_close");
  // The fight lets go of its enemy once the victory screen is closed, and the things on the ground
  // come up next.
  EXPECT_FALSE(isOpen("battle_win") || fight().enemy);
  EXPECT_TRUE(isOpen("droplist"));
}

TEST_F(BattleDialogsTest, TwelveGainsAreShownAndThoseOfOneKindOnce) {
  // Both exp entries, 20 and 1500, are of one kind. Twelve entries with those two joined leave the
  // eleven widgets expected below.
  Value gains = Value::list({Value::list({"exp", 20}), Value::list({"exp", 1500})});
  for (const auto& [itemId, item] : main::itemlist->getAll()) gains.push(Value::list({itemId, 1}));
  main::interface->open("battle_win",
                        Value::record({{"battleData", Value::record({{"itemListUI", gains}})}}));
  EXPECT_EQ(countIn(screen("battle_win")["gains"]), 11u);
}

TEST_F(BattleDialogsTest, OnlineAHelperTakesThePlaceOfThePlus) {
  main::character->edit("online", true);
  meet("rat");
  // The slot is fetched once and used through both updates, so it must stay the same widget while
  // its content changes from plus to face.
  const Widget slot = screen("battle_meet")["battle_meet_invite"];
  EXPECT_TRUE(slot->isVisible && !screen("battle_meet")["name"]->isVisible);
  press(slot);
  EXPECT_EQ(screen("message")["title"].getText(), tr("players"));

  main::server->edit(
      "myAllyOnline",
      Value::record({{"name", "Vera"}, {"iconLayer", Value::record({{"image", "icon_fight"}})}}));
  main::interface->update("battle_meet");
  const Widget face = slot["ally"];
  // A second update, with the helper already in place, must not bring the plus back.
  main::interface->update("battle_meet");
  EXPECT_TRUE(face && !slot["plus"]->isVisible);
}

TEST_F(BattleDialogsTest, WeaponsAreTakenAndPutBackUnlessTheyCannotBeUsed) {
  // Five of the six are listed together at first; the crossbow comes up only under the light
  // weapons.
  give({"knife", "flint_axe", "nail_club", "stake", "flint_knife", "crossbow"});
  meet("rat");
  tap("battle_meet_attack");
  const std::vector<std::string> all = cards("available");
  ASSERT_EQ(all.size(), 5u);
  // With nothing chosen the dialog refuses to close.
  tap("battle_weapon_close");
  ASSERT_TRUE(isOpen("battle_weapon"));

  press(rows("battle_weapon", "available")[1]);
  EXPECT_THAT(cards("worn"), ElementsAre(all[1]));
  EXPECT_EQ(cards("available").size(), 4u);
  // The tab counts what is owned of its kind: one worn and four available still make 5.
  EXPECT_EQ(screen("battle_weapon")["battle_weapon_steel_arms"]["count"].getText(), "5");
  press(rows("battle_weapon", "worn")[0]);
  // The weapon returns to its old place in the row, not to the end, so the whole order is
  // compared.
  EXPECT_EQ(cards("available"), all);
  press(rows("battle_weapon", "available")[0]);

  tap("battle_weapon_light");
  ASSERT_THAT(cards("available"), ElementsAre("crossbow"));
  // Without ammunition the crossbow is refused with a warning, and the weapon taken before stays
  // worn.
  press(rows("battle_weapon", "available")[0]);
  EXPECT_THAT(animations().texts("warning"), testing::Contains(tr("notEnoughAmmo")));
  EXPECT_THAT(cards("worn"), ElementsAre(all[0]));

  tap("battle_weapon_steel_arms");  // and away before its cards are dealt
  tap("battle_weapon_close");
  engine::advance(500);
  EXPECT_FALSE(isOpen("battle_weapon"));
  // The weapon picked by its card must have reached the hero himself, not just the dialog.
  EXPECT_TRUE(fight().hero->getWeapon(Key(std::string_view(all[0]))));
}

TEST_F(BattleDialogsTest, OneCompanionComesAlongIfHeCan) {
  main::ally->add({.id = "raven", .food = 5});
  for (const Key id : Keys{"wolf", "pumpkin"}) main::ally->add({.id = id});
  main::battle->start({.enemyId = "tutorial_rat"});
  main::interface->open("battle_weapon");
  // One companion can be chosen at a time: the pumpkin takes the wolf's place. The raven is tapped
  // last and turned down, so the pumpkin stays.
  for (const Key id : Keys{"battle_ally_wolf", "battle_ally_pumpkin", "battle_ally_raven"}) tap(id);
  EXPECT_EQ(fight().allyTakeList, Keys{"pumpkin"});
  EXPECT_THAT(animations().texts("warning"), testing::Contains(tr("petHungry")));
  // A tap on the chosen companion sends him away again.
  tap("battle_ally_pumpkin");
  EXPECT_TRUE(fight().allyTakeList.empty());
}

TEST_F(BattleDialogsTest, TheCardOfAUnitCountsLikeEffects) {
  main::battle->start({.enemyId = "tutorial_rat"});
  Effect poison;
  poison.objId = "poison";
  poison.record = main::battle->effect.get("poison");
  // Three equal effects have to share one row, whose title ends in (3), instead of filling three.
  fight().hero->effectList.assign(3, poison);
  main::interface->open("battle_effect", Value::record({{"unit1", fight().hero->id}}));
  EXPECT_THAT(rows("battle_effect", "cont").front()["text"].getText(), HasSubstr(tr("move_range")));
  EXPECT_THAT(rows("battle_effect", "cont").back()["title"].getText(), testing::EndsWith(" (3)"));
}

TEST_F(BattleDialogsTest, AnEscapeEndsOnItsOwnScreen) {
  main::battle->start({.enemyId = "tutorial_rat"});
  // Each injury takes a line of its own, so two of them make the line count 2.
  fight().traumaList = {"broken_arm", "broken_leg"};
  main::interface->open("battle_develop");
  tap("bdv_escape");
  ASSERT_TRUE(isOpen("battle_escape"));
  EXPECT_EQ(screen("battle_escape")["text"].getText(), tr("escapeFromBattle"));
  EXPECT_EQ(screen("battle_escape")["traumas"].getLineCount(), 2);
  tap("battle_escape_close");
  EXPECT_FALSE(isOpen("battle_escape") || fight().enemy);
}

}  // namespace
}  // namespace vastel::battle
