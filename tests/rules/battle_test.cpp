/*
 * Plays small fights on a hand-laid grid and checks the exact numbers, outcomes and texts that
 * come of them. Most tests share one fixture: it lays a field, the test puts units on it and
 * changes cells directly, calls a rule such as attack, move or beginRound, and reads back the
 * units or the event list of fight(). put and putFoe place units on opposing sides. The last two
 * tests run whole battles from a Meeting with a fixed seed and compare their event lists.
 */
#include <gtest/gtest.h>

#include "../arena.h"
#include "base/text.h"
#include "errors.h"
#include "rules/battle/units/card.h"
#include "rules/battle/units/speech.h"
#include "rules/survivor/character.h"

namespace vastel::battle {
namespace {

// Ends in a comma so that more fields can be appended directly, so it has to stand first in a
// joined string. The expected numbers below rest on a club taking 10 hit points a blow.
const std::string kClub = R"(weaponList= {{id= "club"}}, )";

class Fighting : public testing::Test, protected Arena {
 protected:
  // Two effects and a perk are registered for the tests alone. mark bears the tag ink, which the
  // resistance and immunity cases name; stain is the one declared as stacking. A test may call lay
  // again for a fresh field or another shape.
  Fighting() {
    main::battle->effect.initList(read(R"({id= "mark", tagList= {"ink"}}, {id= "stain", isStack= true})"));
    main::battle->perk.init(read(R"(id= "knack")"));
    lay();
  }
  static Effect effect(const std::string& fields) {
    return *Effect::newObj(read(R"(id= "mark", )" + fields));
  }
  // Counts over the whole event list of the current battle, not just what was added since an
  // earlier call.
  static int told(Event::Kind kind) {
    return static_cast<int>(std::ranges::count(fight().events, kind, &Event::kind));
  }
  // A group of plain bandits, with these fields.
  static battle::Meeting band(const std::string& fields) {
    // The kind is registered before the group is used, because the group's list names its units by
    // id. A damage range of 1 to 4, not one fixed number, gives the seed something to decide.
    main::battle->unit.init(
        read(R"(id= "thug", hp= 12, factionId= "bandit", weaponList= {{id= "gun", damage= {1, 4}}})"));
    return {.enemy = std::make_shared<EnemyGroup>(read(R"(id= "band", )" + fields)), .mapId = "ws_1"};
  }
};

TEST(Health, DamageTakesArmourFirstAndHealingHitPoints) {
  const auto parts = [](Split split) { return std::tuple(split.hp, split.armor, split.left); };
  // plated is full at 20 hit points and 5 armour; hurt lacks 2 hit points and all 5 armour. Of 12
  // damage, armour takes 5 and hit points 7. With a third argument of 2, the figures fit 5 armour
  // using up only 2.5 of the 12, the other 9.5 rounding to 10; with 0, nothing gets through.
  // Whatever finds no room is returned as left: 30 - 20 - 5 = 5.
  const Health plated{20, 20, 5, 5}, hurt{8, 10, 0, 5};
  EXPECT_EQ(parts(plated.getPartDamage(12)), std::tuple(7, 5, 0));
  EXPECT_EQ(parts(plated.getPartDamage(12, 1, 2)), std::tuple(10, 5, 0));
  EXPECT_EQ(parts(plated.getPartDamage(12, 1, 0)), std::tuple(0, 0, 0));
  EXPECT_EQ(parts(plated.getPartDamage(30)), std::tuple(20, 5, 5));
  EXPECT_EQ(parts(hurt.getPartHealing(6)), std::tuple(2, 4, 0));
  EXPECT_EQ(parts(plated.getPartHealing(6)), std::tuple(0, 0, 6));
}

TEST_F(Fighting, OneSideIsEnoughToDeclareARelation) {
  const Factions& sides = main::battle->faction;
  EXPECT_TRUE(sides.checkEnemy("animal", "bee"));
  // Enemy and ally do not exclude each other: one pair can be both at once, so a check for one
  // must not be read as the negation of the other.
  EXPECT_TRUE(sides.checkEnemy("hater", "hater") && sides.checkAlly("hater", "hater"));
  EXPECT_TRUE(sides.checkNeutral("hero", "nobody"));
  EXPECT_EQ(sides.getListInitiative().front(), Key("hero"));
}

TEST_F(Fighting, EffectsAddUpAtTheStartOfATurn) {
  // Case 1: the 5 damage is absorbed by armour before damageArmor strips the rest, whose surplus
  // never reaches hit points; only damageHp does, 50 - 7 = 43. Case 2: while armour remains,
  // damageHp does nothing. Case 3: healing and damage are netted first, 10 - 4 = 6, of which 3
  // fill the hit points and 3 go to armour; applied one after the other, armour would end at 6,
  // not 8. Case 5: resistance to the tag ink halves the loss from 10 to 5.
  const struct {
    const char *unit, *effect;
    int hp, armor;
  } cases[] = {{"hp= 50, armor= 10", "damage= 5, damageArmor= 20, damageHp= 7", 43, 0},
               {"hp= 50, armor= 30", "damage= 5, damageHp= 7", 50, 25},
               {"hp= 47, hpMax= 50, armor= 5, armorMax= 10", "healing= 10, damage= 4", 50, 8},
               {"hp= 80, armor= 20", "damagePart= 0.1", 80, 10},
               {"hp= 80, armor= 20, resistTable= {ink= 0.5}", "damagePart= 0.1", 80, 15},
               {R"(hp= 80, immunityEffect= {"ink"})", "damage= 5", 80, 0}};
  for (const auto& one : cases) {
    // Each case starts on a new field, so that the cell is free again and no effect carries over.
    lay();
    Unit& unit = put({1, 1}, one.unit);
    effects::addToUnit(unit, effect(one.effect));
    effects::beginRound(unit);
    EXPECT_EQ(std::pair(unit.hp, unit.armor), std::pair(one.hp, one.armor)) << one.effect;
  }
}

TEST_F(Fighting, ACharmRunsOutAndLeavesWhatFollowsIt) {
  Unit &unit = put({1, 1}), &hero = put({2, 1}, R"(factionId= "hero")");
  const Effect charm =
      effect(R"(isCharmEnemy= true, addArmor= 20, durationInRound= 2, afterEndEffect= {id= "stain"})");
  EXPECT_TRUE(effects::offer(unit, charm, &hero));
  // The same charm is refused while the first still holds, so it can be neither doubled nor
  // prolonged this way.
  EXPECT_FALSE(effects::offer(unit, charm, &hero));
  endingRound(unit);
  EXPECT_EQ(std::pair(unit.factionId, unit.armor), std::pair(Key("ally"), 20));
  // The second round end uses up the duration of 2. The faction returns to what it was before, the
  // added armour goes, and the follow-up effect takes the place of the charm in the list.
  endingRound(unit);
  EXPECT_EQ(std::pair(unit.factionId, unit.armor), std::pair(Key("bandit"), 0));
  EXPECT_EQ(unit.effectList.at(0).objId, Key("stain"));
}

TEST_F(Fighting, PerksActByTheirLevelWhileTheirConditionsHold) {
  // An unknown perk id is reported as an error and passed over; the other perks of the unit still
  // work. The expectation has to be set before the unit is made.
  expectError("battle_perk has no nonsense");
  Unit& unit = put({1, 1}, kClub + R"(perkList= {{id= "charge"}, {id= "nonsense"},
      {id= "knack", isMultHpLast= true, effect= {fury= {0, 0.5}},
       need= {{"needAllies", "all", 0}, {"unit", {"hpMax"}, 100}}}})");
  // The numbers fit 5 damage a step with a ceiling of 25, so 7 steps give 25 and not 35.
  for (const auto& [steps, damage] : {std::pair(0, 0), {3, 15}, {7, 25}}) {
    unit.statistics.moveDistanceLast = steps;
    EXPECT_EQ(unit.getEffectValue("damage").number(), damage);
  }
  // The effect grows with the share of hit points lost: 0.5 * (1 - 25 / 100) = 0.375. One ally on
  // the field then breaks the needAllies condition, and the perk gives no value at all.
  unit.hp = 25;
  EXPECT_EQ(unit.getEffectValue("fury").number(), 0.375);
  put({2, 2});
  EXPECT_FALSE(unit.getEffectValue("fury"));
}

TEST_F(Fighting, ChancesToMissStrengthenTheLargest) {
  Unit& shooter = put({1, 1}, R"(weaponList= {{id= "gun"}, {id= "club"}}, missChance= 0.1)");
  Unit& target = putFoe({2, 1}, "dodgeChance= 0.2");
  at({2, 1}).isCover = true;
  at({2, 1}).missChance = 0.4;
  // The largest chance is the base and the others multiply it: 0.4 * 1.1 * 1.2 = 0.528. The
  // weapon's attackChance is then subtracted, and the result is held between 0 and 0.9, so even a
  // bonus of -1 leaves some chance to hit.
  for (const auto& [bonus, chance] : {std::pair(0.0, 0.528), {0.3, 0.228}, {0.6, 0.0}, {-1.0, 0.9}}) {
    shooter.weaponCurrent->attackChance = bonus;
    EXPECT_NEAR(shooter.getMissChance({.enemy1 = &target}), chance, 1e-9);
  }
  // Cover does not count for the club, so dodging is now the largest: 0.2 * 1.1 = 0.22. The bonus
  // left on the current weapon does not touch it either.
  EXPECT_NEAR(shooter.getMissChance({.weapon1 = shooter.getWeapon("club"), .enemy1 = &target}), 0.22, 1e-9);
}

TEST_F(Fighting, AShotMissesByWhatItDoesNotIgnore) {
  Unit& shooter = put({1, 1}, R"(weaponList= {{id= "gun"}})");
  Unit& target = putFoe({3, 1});
  at({2, 1}).isBarrier = true;
  at({2, 1}).missChance = 0.4;
  const auto chance = [&] { return shooter.getMissChance({.enemy1 = &target}); };
  EXPECT_NEAR(chance(), 0.4, 1e-9);
  // Each flag is cleared again before the next is tried, which shows that either one alone is
  // enough: the shooter's own cell or the weapon.
  for (bool* const ignores : {&at({1, 1}).isIgnoreBarrier, &shooter.weaponCurrent->isIgnoreBarrier}) {
    *ignores = true;
    EXPECT_EQ(chance(), 0);
    *ignores = false;
  }
}

TEST_F(Fighting, LuckHoldsUntilTheNextTurn) {
  Unit& unit = put({1, 1}, "hp= 5, isLucky= true, isControlPlayer= true");
  putFoe({7, 7});
  // Luck stops two deadly hits in the same turn at 1 hit point, so it is not used up by the first.
  // Once beginRound has run, the third hit kills and the cell is freed.
  for (const int left : {1, 1, 0}) {
    if (left == 0) beginRound(unit);
    unit.addDamage(20, 0);
    checkDeath(unit);
    EXPECT_EQ(unit.hp, left);
  }
  EXPECT_TRUE(unit.isDead && !at({1, 1}).unitId);
}

TEST_F(Fighting, AUnitAnswersOneBlowAndOneRetreatATurn) {
  Unit& guard = putFoe({2, 2}, kClub + "isCounterAttack= true, isFreeAttack= true");
  Unit &first = put({1, 1}, kClub), &second = put({3, 3}, kClub);
  for (Unit* unit : {&first, &second}) attack({.unit1 = unit, .enemy1 = &guard});
  // Two blows cost the guard 20, but only the first attacker is struck back.
  EXPECT_EQ(std::tuple(guard.hp, first.hp, second.hp), std::tuple(80, 90, 100));
  // Leaving is answered separately from blows: the second unit pays 10 although the counterattack
  // is already spent. The first then walks away unharmed, because that answer is used up as well.
  move({.unit1 = &second, .cell2 = &at({4, 4})});
  move({.unit1 = &first, .cell2 = &at({1, 3})});
  EXPECT_EQ(std::pair(first.hp, second.hp), std::pair(90, 90));
}

TEST_F(Fighting, ABlastCreditsEachKillUpToTheLimit) {
  Unit& thrower =
      put({1, 4}, R"(weaponList= {{id= "bomb"}}, isUseAp= true, apStart= 2, apMax= 4, isExecutioner= true)");
  for (int y = 3; y <= 5; ++y) putFoe({3, y}, "hp= 5");
  attack({.unit1 = &thrower, .cell2 = &at({3, 4})});
  EXPECT_EQ(std::tuple(thrower.statistics.countKilling, thrower.ap, told(Event::death)), std::tuple(3, 3, 3));
  // The event keeps the target as it was before the hit: it still reads 5 after the unit has died,
  // so it is no view of the live unit.
  EXPECT_EQ(fight().events.front().hits.at(0).unit.hp, 5);
}

TEST_F(Fighting, ATrapEndsAWalk) {
  lay("....");
  at({2, 1}).isTrap = true;
  at({2, 1}).afterDestroy = AfterEvent::make(read(R"(weapon= {id= "club", isNearestSelf= true})"));
  Unit& unit = put({1, 1}, "speed= 3");
  // The walk aims at the fourth cell but ends on the trap, which strikes once with the club and is
  // gone. The unit stays on that cell, and the cell knows it.
  move({.unit1 = &unit, .cell2 = &at({4, 1})});
  EXPECT_EQ(std::tuple(unit.x, unit.hp, at({2, 1}).isTrap, at({2, 1}).unitId),
            std::tuple(2, 90, false, unit.id));
}

TEST_F(Fighting, ABarricadeWearsDownAndFalls) {
  Unit& unit = put({1, 1}, kClub + "maxUseWeapon= 2");
  Cell& barricade = at({2, 1});
  barricade.terrainHp = barricade.terrainHpMax = 15;
  barricade.durability = 1;
  attack({.unit1 = &unit, .cell2 = &barricade});
  EXPECT_EQ(barricade.terrainHp, 5);
  attack({.unit1 = &unit, .cell2 = &barricade});
  // Destruction puts another Cell in this place. Only the addresses are compared; nothing is read
  // through the old reference after the second blow.
  EXPECT_NE(&at({2, 1}), &barricade);
}

TEST_F(Fighting, NobodyIsSpawnedOntoAnother) {
  lay("...");
  put({1, 1});
  Unit& egg =
      put({2, 1}, R"(afterDeath= {spawnUnits= {"dummy"}, spawnQuantity= 3, isSpawnReplaceUnit= true})");
  // Three are to be spawned but only two cells are free, the egg's own and the one beside it. The
  // third is dropped without an error, and unit 1 keeps its cell. The table still holds the egg,
  // hence 4 entries and the new ids 3 and 4.
  death(egg);
  ASSERT_EQ(fight().unitTable.size(), 4u);
  EXPECT_EQ(std::tuple(at({1, 1}).unitId, at({2, 1}).unitId, at({3, 1}).unitId), std::tuple(1, 3, 4));
}

TEST_F(Fighting, ThoseWhomTheSurvivorCallsAreAlliesAndWaitATurn) {
  Unit& hero = put({1, 1}, R"(factionId= "hero", weaponList= {{id= "horn"}})");
  summon({.unit1 = &hero, .cell2 = &at({2, 1})});
  const Unit* called = at({2, 1}).getUnit();
  ASSERT_TRUE(called);
  EXPECT_EQ(std::pair(called->factionId, called->effectList.at(0).objId),
            std::pair(Key("ally"), Key("inaction")));
}

TEST_F(Fighting, AStunnedPlayerLosesOnlyHisOwnTurn) {
  Unit& stunned = putFoe({1, 1}, "isControlPlayer= true, isStun= true");
  Unit& next = putFoe({2, 1}, "isControlPlayer= true");
  put({7, 7});
  fight().unitCurrent = &stunned;
  beginRound(stunned);
  // advance passes over the stunned unit and stops at the next one that the player controls.
  fight().advance();
  EXPECT_EQ(fight().unitCurrent, &next);
  EXPECT_EQ(told(Event::nextRound), 1);
}

TEST_F(Fighting, ARoundEndThatKillsEverybodyEndsTheBattle) {
  putFoe({1, 1}, "hp= 5");
  fight().unitCurrent = &put({3, 1}, "hp= 5");
  at({2, 1}).destroyToTimer = 1;
  at({2, 1}).afterDestroy = AfterEvent::make(read(R"(weapon= {id= "bomb"})"));
  // The timer of 1 runs out in this round end, and the bomb between the two units kills both. With
  // nobody left the outcome is a win, and finish has to be the last event told.
  fight().nextRound();
  EXPECT_EQ(fight().outcome, Outcome::win);
  EXPECT_EQ(fight().events.back().kind, Event::finish);
}

TEST_F(Fighting, AStalemateWithoutTheSurvivorEnds) {
  // The wall keeps the two clubs apart, so neither side can ever harm the other; the battle must
  // still come to an end.
  lay(".#.");
  fight().unitCurrent = &putFoe({1, 1}, kClub);
  put({3, 1}, kClub);
  fight().nextRound();
  fight().advance(500);
  EXPECT_EQ(fight().outcome, Outcome::escape);
}

TEST_F(Fighting, TheSurvivorsFateAndTheLastScriptedEndDecide) {
  Unit& hero = *(fight().hero = &put({1, 1}, R"(factionId= "hero")"));
  putFoe({2, 1});
  Unit& enemy = put({7, 7});
  EXPECT_EQ(fight().checkFinish(), Outcome::none);
  // Both scripted conditions hold here, and the later one in the list decides. The record is
  // emptied afterwards, since it would otherwise go before the ordinary checks that follow.
  fight().enemy->record = read(R"(finishEventList= {{needAllies= {{"all", 1}}, isWin= true},
      {needEnemies= {{"dummy", 0, ">"}}, isLose= true}})");
  EXPECT_EQ(fight().checkFinish(), Outcome::lose);
  fight().enemy->record = {};
  death(hero);
  EXPECT_EQ(fight().checkFinish(), Outcome::death);
  death(enemy);
  // checkFinish judges the field anew at each call: the same battle that gave death becomes a win
  // once the last enemy falls.
  EXPECT_EQ(fight().checkFinish(), Outcome::win);
  EXPECT_EQ(main::character->get("deadUnitTable", "dummy").number(), 1);
}

TEST_F(Fighting, AGroupStrengthensOnlyThoseItMeans) {
  const Value group = read(R"(addUnitMult= {factionList= {"bandit"}, effect= {hp= 0.61, damage= 1.5}},
      addEffectList= {isEnemy= true, {id= "stain", addArmor= 20}})");
  const auto make = [&](const std::string& fields) {
    return main::battle->unit.make(read(R"(id= "dummy", )" + kClub + fields), {.parentEnemy = group});
  };
  const auto bandit = make(R"(effectList= {{id= "stain"}, {id= "mark"}})"),
             ally = make(R"(factionId= "ally")");
  // The group's factors scale the unit's own values: 100 * 0.61 = 61 hit points and 10 * 1.5 = 15
  // damage.
  EXPECT_EQ(std::tuple(bandit->hpMax, bandit->armor, bandit->weaponCurrent->damage.max),
            std::tuple(61, 20, 15.0));
  // The group's stain replaces the one that the unit had and goes to the end of the list, so there
  // are still two effects and not three.
  EXPECT_EQ(std::pair(bandit->effectList.size(), bandit->effectList.back().objId),
            std::pair(size_t{2}, Key("stain")));
  EXPECT_EQ(std::pair(ally->hp, ally->armor), std::pair(100, 0));
}

TEST_F(Fighting, TheCardGroupsWhatIsAlike) {
  Unit& unit =
      put({1, 1},
          R"(effectList= {{id= "stain", damage= 5}, {id= "stain", damage= 5}, {id= "stain", damage= 1}})");
  const std::vector<CardEntry> card = getPerkAndEffectDataList(unit);
  // The card adds up effects that are equal in their values, 5 + 5 = 10, and keeps the weaker one
  // as a second entry. The icons go by id alone, so all three share one stack.
  ASSERT_EQ(card.size(), 2u);
  EXPECT_TRUE(card[0].text.ends_with(": 10")) << card[0].text;
  EXPECT_EQ(getEffectIconGroupList(unit).at(0).stack, 3);
  EXPECT_EQ(getDeathLayer(unit).blendMode, "multiply");
  EXPECT_EQ(getDeathLayer(put({2, 2}, R"(id= "dummy", deathLayer= false)")).image, "");
  EXPECT_EQ(getLayerList(unit)[4]["image"].str(), "image/battle/unit_icon/bandit1.png");
}

TEST_F(Fighting, EveryEffectAndPerkHasWords) {
  const Unit& unit = put({1, 1});
  for (const auto& [id, record] : main::battle->effect.getAll()) {
    // The fixture's own effects carry no texts, so they are left out, as knack is below.
    if (id == "mark" || id == "stain") continue;
    EXPECT_NE(getDescription(Effect(record), &unit).text, "") << id.text();
  }
  for (const auto& [id, record] : main::battle->perk.getAll()) {
    if (id == "knack" || record["notVisible"]) continue;
    EXPECT_NE(getPerkDescription(id).text, "") << id.text();
  }
  EXPECT_EQ(getPerkDescription("shell").text, tr("perkText.resistRange") + ": 25%");
}

TEST_F(Fighting, ALineIsSaidByThoseItSuits) {
  main::battle->phrase.init(read(R"(id= "boast", eventId= "onBoast", text= "Ha!", isNecessarily= true,
      need= {{"enemyWeapon", "tagList", "club"}})"));
  Unit &bandit = put({1, 1}, R"(tagList= {"human_tag"})"), &beast = put({2, 1}),
       &other = putFoe({3, 1}, kClub);
  // The line needs an enemy with a club and a speaker who can talk. Without an enemy the condition
  // fails instead of being ignored, and the beast, which lacks the human tag, stays silent.
  EXPECT_EQ(choosePhrase("onBoast", bandit, &other)["text"].str(), "Ha!");
  EXPECT_FALSE(choosePhrase("onBoast", bandit));
  EXPECT_FALSE(choosePhrase("onBoast", beast, &other));

  const Value& gloating = main::battle->phrase.table["gang_after_attack1"];
  EXPECT_TRUE(checkPhrase(gloating, "onAfterAttack", bandit, &other));
  EXPECT_FALSE(checkPhrase(gloating, "onAfterAttack", bandit, nullptr)) << "at a crate";
  bandit.statistics.countMissInOrder = 1;
  EXPECT_FALSE(checkPhrase(gloating, "onAfterAttack", bandit, &other)) << "after a miss";
}

TEST_F(Fighting, TheSameSeedGivesTheSameBattle) {
  expectError("battle_unit has no nonsense");
  const battle::Meeting meeting = band(R"(list= {"thug", "thug", "nonsense", "thug"})");
  const auto first = runBattle(meeting, 7), again = runBattle(meeting, 7), other = runBattle(meeting, 8);
  EXPECT_NE(first->outcome, Outcome::none);
  // The unknown kind is reported and left out, which leaves three thugs and one unit that the list
  // does not name.
  EXPECT_EQ(first->unitTable.size(), 4u);
  EXPECT_TRUE(first->events == again->events);
  EXPECT_FALSE(first->events == other->events);
}

TEST_F(Fighting, AShownBattleWaitsForItsStageAndGoesTheSameWay) {
  // A stage that stays busy after each event until the test releases it, so the battle can only go
  // on step by step.
  struct Slow : Stage {
    void show(const Event&, const Props&) override { isBusy = true; }
    bool isPlaying() const override { return isBusy; }
    bool isBusy = false;
  };
  battle::Meeting meeting = band(R"(list= {"thug"})");
  meeting.isHeroAI = true;
  // The silent run comes first, before the slow stage is set, and serves as the model. The shown
  // one gets the same seed by hand, as start takes none.
  const auto unseen = runBattle(meeting, 7);
  main::battle->setStage(std::make_unique<Slow>());
  chance::rules.setSeed(7);
  main::battle->start(meeting);
  int waits = 0;
  // The bound of 5000 keeps a battle that never ends from hanging the test. More than two waits
  // prove that it really paused for the stage, and equal events prove that pausing draws nothing
  // from chance.
  for (; fight().outcome == Outcome::none && waits < 5000; ++waits) {
    static_cast<Slow&>(main::battle->stage()).isBusy = false;
    main::battle->advance();
  }
  EXPECT_GT(waits, 2);
  EXPECT_FALSE(fight().isSettled);
  EXPECT_TRUE(fight().events == unseen->events);
}

}  // namespace
}  // namespace vastel::battle
