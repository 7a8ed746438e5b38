/*
 * Runs battles with the scene attached and checks that the drawing ends where the rules say it
 * should. Some tests use a Duel, telling the scene of single events; others start a whole battle
 * and tap on cells. Events are queued and drawn as engine time advances, so a unit's state can be
 * ahead of its token until the queue has played out. Several tests count display objects before
 * and after, to find what an animation or a battle left behind.
 */
#include <gtest/gtest.h>

#include "base/json.h"
#include "duel.h"
#include "rules/battle/actions/actions.h"
#include "rules/battle/meeting/ending.h"
#include "rules/items/inventory.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/battle/action_buttons.h"
#include "shown_game.h"

namespace vastel::battle {
namespace {

// Counts the object itself and all beneath it, so a lone object gives 1 and a group with two plain
// children gives 3.
int countObjects(const engine::Display& object) {
  int count = 1;
  if (const auto* group = dynamic_cast<const engine::Group*>(&object))
    for (const auto& child : group->children()) count += countObjects(*child);
  return count;
}

class BattleScene : public testing::Test, protected ShownGame {
 protected:
  BattleScene() {
    main::setting->edit("tutorial", 0);
    main::game->start({.isNew = true, .hardId = "normal"});
    // The world's clock is held, so that advancing the engine moves the battle alone.
    main::game->timePause();
  }
  static Fight& fight() { return main::battle->fight(); }
  // Less than one unit of distance counts as in place, which leaves room for rounding at the end
  // of a movement.
  static bool isDrawnAt(const Unit& unit, Spot spot) {
    return lengthOf(placeOf(scene().getTokenGroup(unit.id)) - scene().map->getPosOnXY(spot)) < 1;
  }
  // Ends as soon as the queue is empty. The limit of 3600 steps keeps a step that never finishes
  // from hanging the test.
  static void playOut() {
    for (int second = 0; scene().isPlaying() && second < 3600; ++second) engine::advance(1000);
  }
};

TEST_F(BattleScene, EveryWeaponEndsItsStepShowsItsDamageAndLeavesNothingBehind) {
  std::set<std::string> seen;
  for (const auto& [id, record] : main::battle->weapon.table) {
    for (const auto& [phase, entry] : record["animTable"])
      EXPECT_TRUE(BattleAnimation::find(idOf(entry))) << id.text();
    // Weapons that agree in all these fields are drawn alike, so one of each look is played. A new
    // field that alters the drawing belongs in this list, or some weapons would be passed over
    // unnoticed.
    const std::string look = toJson(Value::list(
        {record["animTable"], record["isTargetExplosion"], record["isHeal"], record["isTargetShotgun"],
         record["explosionForce"], record["isSummon"], record["isPushback"], record["isPulling"]}));
    if (!seen.insert(look).second) continue;
    SCOPED_TRACE(id.text());
    const Duel duel;
    // Counted after the duel is set up, so its two units belong to the baseline.
    const int before = countObjects(*scene().group.display());
    // The miss comes first and the hit last, so the places checked below are those after a hit.
    for (const bool isMiss : {true, false}) duel.use(Value::record({{"id", id}}), isMiss);
    engine::advance(20000);
    EXPECT_FALSE(scene().isPlaying());
    ASSERT_EQ(scene().animation.countOverdue(), 0);
    EXPECT_EQ(countObjects(*scene().group.display()), before);
    const bool isThrown = record["isPushback"] || record["isPulling"];
    // A push or pull leaves the victim's token on kThrownTo; otherwise it must be back on the
    // victim's own spot.
    EXPECT_TRUE(isDrawnAt(*duel.victim, isThrown ? Duel::kThrownTo : duel.victim->spot()));
    if (!record["isHeal"] && !record["isSummon"]) {
      // A victim with 50 hp must end with 40 on its token: of the miss and the hit together, ten
      // points are shown as lost.
      EXPECT_EQ(scene().getToken(duel.victim->id)->hpOld, duel.victim->hp - 10);
    }
  }
}

TEST_F(BattleScene, ALateEndDoesNotCutTheNextStepShort) {
  const Duel duel;
  scene().animation.addAnimQueue({.id = "unit_escape", .unit1 = duel.attacker});
  scene().animation.addAnimQueue({.id = "unit_talk", .unit1 = duel.victim});
  engine::advance(500);
  // An end reported from outside while steps are queued. It must not finish the step then running,
  // so the scene still plays half a second later.
  scene().animation.complete(1);
  engine::advance(500);
  EXPECT_TRUE(scene().isPlaying());
}

TEST_F(BattleScene, AShownBattleGoesLikeAnUnshownOne) {
  for (const Key group : {"bandit_kennel", "tutorial_rat", "bandit_grenadier"}) {
    const auto play = [&](bool isShown) {
      // Both runs begin from the same seed and a new game, so the hero is the same. The rules are
      // seeded again with 7 just before the battle, as in the unshown run, because starting a game
      // may use up numbers.
      chance::setSeed(3);
      main::game->start({.isNew = true, .hardId = "normal"});
      main::game->timePause();
      if (!isShown) return runBattle({.enemyId = group, .mapId = "ws_1"}, 7)->events;
      chance::rules.setSeed(7);
      main::battle->start({.enemyId = group, .mapId = "ws_1", .isHeroAI = true});
      while (fight().outcome == Outcome::none && scene().isPlaying()) engine::advance(100);
      return fight().events;
    };
    // The shown battle is played first and copied, since the second run begins a new game.
    const std::vector<Event> shown = play(true), unshown = play(false);
    // Finds the first event that differs, so a failure tells where the two battles parted. Both
    // ends are given because the lists can differ in length.
    const auto fork = std::mismatch(shown.begin(), shown.end(), unshown.begin(), unshown.end()).first;
    EXPECT_TRUE(shown == unshown) << group.text() << " at " << fork - shown.begin() << " of " << shown.size()
                                  << " and " << unshown.size();
    EXPECT_EQ(scene().animation.countOverdue(), 0);
  }
}

TEST_F(BattleScene, AnotherGameLeavesNothingOfABattleThatHadNotBegun) {
  main::battle->start({.enemyId = "tutorial_rat"});
  // The choice of weapons is still open, so the new game has to clear away a battle in which
  // nobody has acted.
  main::interface->open("battle_weapon");
  main::game->start({.isNew = true, .hardId = "normal"});
  EXPECT_FALSE(isOpen("battle_weapon") || isOpen("battle_ui"));
}

TEST_F(BattleScene, AUnitIsWhollySeenAndInItsPlaceWhenItActs) {
  const Duel duel;
  Unit& unit = *duel.victim;
  // Arrival and walk are told directly before the round begins. If either were still unfinished
  // when the unit acts, its token would be partly transparent or off its spot.
  unit.tell({.kind = Event::spawn});
  unit.tell({.kind = Event::move, .pathCell = {unit.spot(), Duel::kThrownTo}});
  unit.tell({.kind = Event::beginRound});
  playOut();
  EXPECT_EQ(scene().getTokenGroup(unit.id)->alpha(), 1);
  EXPECT_TRUE(isDrawnAt(unit, unit.spot()));
}

TEST_F(BattleScene, WhoWalksOnIsNotThrownBackByTheBlowBeforeIt) {
  const Duel duel;
  const Spot target{7, 6};
  duel.use(Value::record({{"id", "iron_spear"}}));
  // The walk sets out from kThrownTo, where the blow puts the victim. A throw that ended late
  // would pull the token back from the target.
  duel.victim->tell({.kind = Event::move, .pathCell = {Duel::kThrownTo, {7, 5}, target}});
  engine::advance(20000);
  EXPECT_TRUE(isDrawnAt(*duel.victim, target));
}

TEST_F(BattleScene, APerkShowsItsIconAndItsLevelWhileItActs) {
  const Duel duel;
  Unit& leader = Duel::put({1, 1}, Value::list({"chieftain_mult"}));
  leader.tell({.kind = Event::beginRound});
  leader.tell({.kind = Event::updateEffects});
  const Widget token = scene().getTokenGroup(leader.id);
  bool isCaptioned = false;
  // The caption is there for a part of the time only, so it is looked for every 100 ms and one
  // sighting is enough.
  for (; scene().isPlaying(); engine::advance(100))
    isCaptioned |= token.find("caption")["text"].getText() == "Leader x2";
  EXPECT_TRUE(isCaptioned);
  EXPECT_TRUE(token("effectTable")["chieftain_mult"]);
  // Loads the picture of each perk in the table, not just the one shown above, so a missing file
  // is reported by the perk's id.
  for (const auto& [id, perk] : main::battle->perk.table)
    EXPECT_TRUE(engine::loadPicture(perk["icon"].text())) << id.text();
}

TEST_F(BattleScene, AWeaponsButtonShowsItsWear) {
  const double wear = main::inventory->getItemDepreciation("knife").number();
  // Without some wear the bar would stand at 100 whether or not wear was counted.
  ASSERT_GT(wear, 0);
  main::battle->start({.enemyId = "tutorial_rat"});
  playOut();
  EXPECT_EQ(getWeaponButton(*fight().hero, "knife")["durability"].getValue().number(), 100 - wear);
}

TEST_F(BattleScene, TheFirstTapChoosesAndTheSecondWalks) {
  main::battle->start({.enemyId = "tutorial_rat"});
  playOut();
  Unit& hero = *fight().hero;
  ASSERT_EQ(fight().unitCurrent, &hero);
  chooseMove(hero);
  const Spot from = hero.spot(), to = hero.getMoveCellList().front()->spot();
  cellTap(to);
  // The first tap only marks the cell with a dot.
  EXPECT_EQ(hero.spot(), from);
  EXPECT_TRUE(scene().map->getCell(to)["dot"]->isVisible);
  cellTap(to);
  // The hero stands on the new cell as soon as the second tap is handled; his token gets there
  // after playOut.
  EXPECT_EQ(hero.spot(), to);
  playOut();
  EXPECT_EQ(placeOf(scene().getTokenGroup(hero.id)), scene().map->getPosOnXY(to));
}

TEST_F(BattleScene, ATapOnAnEnemyTakesUpWhatServesBest) {
  main::inventory->add({.id = "f_1"});
  main::battle->start({.enemyId = "tutorial_rat"});
  playOut();
  Unit &hero = *fight().hero, &rat = *fight().getEnemyUnitListUI().front();
  // The rat is put on the free cell nearest to the hero, to be within reach of a knife or a fist.
  rat.setPosOnCell(*fight().getCellList({.isMove = true, .nearestTo = hero.spot()}).front());
  ASSERT_TRUE(hero.getWeapon("f_1")->checkUse());
  // A broken torch cannot be taken up, which leaves fist, knife and f_1 to choose from.
  hero.getWeapon("torch")->isBroken = true;
  // With f_1 moved to the front, a choice that just took the first usable weapon would return it,
  // and none of the cases below expects that.
  std::ranges::partition(hero.weaponList, [](const auto& weapon) { return weapon->id == "f_1"; });
  // What he holds, whether the knife is broken, and what the tap should put in his hand. Holding a
  // broken knife gives the fist, for example, while f_1 is given up for a whole knife.
  const struct {
    Key held;
    bool isKnifeBroken;
    Key taken;
  } cases[] = {
      {"fist", false, "knife"}, {"knife", true, "fist"}, {"f_1", false, "knife"}, {"f_1", true, "fist"}};
  for (const auto& [held, isKnifeBroken, taken] : cases) {
    hero.getWeapon("knife")->isBroken = isKnifeBroken;
    hero.weaponCurrent = hero.getWeapon(held);
    // Back to moving before each tap, so that the attack mode comes from the tap itself and not
    // from the case before.
    chooseMove(hero);
    cellTap(rat.spot());
    EXPECT_TRUE(hero.isAttack && fight().unitChoose == &rat);
    EXPECT_EQ(hero.weaponCurrent->id.text(), taken.text());
  }
  hero.weaponCurrent = hero.getWeapon("knife");
  hero.weaponCurrent->isBroken = false;
  // The knife now costs 2 points and he has 1, so the tap may not start an attack.
  hero.weaponCurrent->ap = 2;
  hero.ap = 1;
  chooseMove(hero);
  cellTap(rat.spot());
  EXPECT_TRUE(hero.isMove) << "what is left of a turn is kept for a shot, not spent on a punch";
}

TEST_F(BattleScene, ATrapThatHeHasNotSeenIsOpenGroundToHim) {
  main::battle->start({.enemyId = "tutorial_rat"});
  playOut();
  Unit& hero = *fight().hero;
  Cell& trap = *fight().getCellList({.isMove = true, .nearestTo = hero.spot()}).front();
  // The cell is both a trap and hidden, and has durability to be struck at. The tap must still be
  // taken as a step, since an attack would give the trap away.
  trap.isTrap = trap.isHidden = true, trap.durability = 1;
  chooseWeapon(hero, hero.getWeapon("knife"));
  cellTap(trap.spot());
  EXPECT_TRUE(hero.isMove && fight().cellChoose == &trap);
}

TEST_F(BattleScene, BattlesLeaveNothingBehindWheneverTheyAreCutOff) {
  int afterFirst = 0;
  for (int battle = 0; battle < 10; ++battle) {
    main::battle->start({.enemyId = "bandit_kennel", .isHeroAI = true});
    // Cuts the battles off at different moments, from 0 to 4230 ms in steps of 470, so that
    // different steps are interrupted.
    engine::advance(470 * battle);
    returnToWorld();
    main::game->timePause();
    // Gives whatever was still fading or moving three seconds to end before the count.
    engine::advance(3000);
    // The baseline is taken after the first battle, so that what it builds once and keeps is not
    // held against the later ones.
    if (battle == 0) afterFirst = countObjects(engine::stage());
    EXPECT_EQ(countObjects(engine::stage()), afterFirst);
    EXPECT_FALSE(scene().isPlaying());
  }
}

}  // namespace
}  // namespace vastel::battle
