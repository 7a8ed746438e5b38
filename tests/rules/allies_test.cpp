/*
 * Plays the companions of the hero through a headless game and checks their growth, wounds, meals,
 * errands, hunts and battles. The tests share the game objects under main::, so a fixture starts a
 * new game and sets the clock to a fixed second first. An errand goes from run through the clock
 * to complete, which applies the result and opens a screen, while meals, treatments and hunts go
 * through the craft master and take effect when its work ends. A second fixture plays the results
 * of the commands one by one, and the last tests check the data lists and real fights.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <set>

#include "base/text.h"
#include "rules/allies/ally.h"
#include "rules/craft/craft_master.h"
#include "rules/quests/bar_quest.h"
#include "veteran.h"

namespace vastel {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;

constexpr double kHour = 3600;

class AlliesTest : public testing::Test, protected HeadlessGame {
 protected:
  // The fixed start lets tests name absolute seconds: 1'043'200 is 43'200 seconds after it.
  AlliesTest() {
    main::game->start({.isNew = true, .hardId = "normal"});
    setClock(1'000'000);
  }
  static Allies& allies() { return *main::ally; }
  static AllyCommands& commands() { return main::ally->command; }
  // Removes an earlier record first, because add leaves one who has already joined as he is. The
  // returned Value follows the record, so tests read later changes through it.
  static Value join(const NewAlly& who) {
    allies().removeObjInfo(who.id);
    allies().add(who);
    return allies().getObjInfo(who.id);
  }
  // The tick of zero lets the allies notice the new time without any time passing for them.
  static void setClock(double seconds) {
    main::character->edit("seconds", seconds);
    allies().tick(0);
  }
  // Works in steps of 60 seconds until nothing runs. It doesn't return while a piece of work can't
  // end.
  static void finishWork() {
    while (main::craftMaster->getRunning()) main::craftMaster->tick(60);
  }
  // Needs at least one opened screen, and shows the latest, so read it before the next one opens.
  static Value lastOpened() { return screens().opened.back().parameters; }
  // From now on the command always ends that way.
  static void rig(Key commandId, int result) {
    // Results are counted from 1, so a result of 0 matches none and leaves all chances at 0. The
    // command's own table is changed, and that outlasts a new game->start, on which AllyErrands
    // relies.
    for (auto [at, one] : commands().get(commandId, "resultList"))
      Value(one).set("chance", at == Key(result) ? 1 : 0);
  }
  // Completes at once: complete itself doesn't wait for the duration, so the clock can stand
  // still.
  static void send(Key allyId, Key commandId) {
    commands().run(allyId, commandId);
    commands().complete(allyId);
  }
};

// Adding the wolf a second time and adding an unknown id both leave the list at one entry, and the
// level 50 of the second call is ignored.
TEST_F(AlliesTest, OneJoinsOnceAndOnlyGrows) {
  const Value wolf = join({.id = "wolf", .level = 5});
  allies().add({.id = "wolf", .level = 50});
  allies().add({.id = "dragon"});
  EXPECT_EQ(main::character->get("allyList").length(), 1);
  EXPECT_EQ(wolf["exp"].number(), 68);
  // Level 5 starts at 68 exp, and 68 + 332 = 400 makes level 21. Taking 300 away doesn't lower the
  // level, and a huge gain stops at 100.
  for (const auto& [exp, level] : {std::pair{332, 21}, {-300, 21}, {2'000'000, 100}}) {
    allies().addExp("wolf", exp);
    EXPECT_EQ(allies().getLevel("wolf"), level);
  }
  EXPECT_TRUE(allies().getDescription("wolf").isLevelMax);
  EXPECT_EQ(allies().getDescription("wolf").progressExp, 1);
}

TEST_F(AlliesTest, WoundsCloseAtTheCostOfFood) {
  // An hour gives one hp for one food: 24 hours turn 50 and 50 into 74 and 26. Full health costs
  // nothing, and without food nothing heals. In the fourth row 72 hours heal in full on 30 food,
  // so food that runs out within one skip doesn't cut the healing short. In the last, 0.1 hours
  // would give 0.1 hp, but hp comes out at 1.
  const struct {
    double hp, food, hours, hpAfter, foodAfter;
  } cases[] = {{100, 40, 24, 100, 40},
               {50, 0, 24, 50, 0},
               {50, 50, 24, 74, 26},
               {10, 30, 72, 82, 0},
               {0, 50, 0.1, 1, 49.9}};
  for (const auto& one : cases) {
    const Value wolf = join({.id = "wolf", .hp = one.hp, .food = one.food});
    allies().skipAll(one.hours * kHour);
    EXPECT_DOUBLE_EQ(wolf["hp"].number(), one.hpAfter);
    EXPECT_DOUBLE_EQ(wolf["food"].number(), one.foodAfter);
  }
  // With the second argument true, a single second takes the wolf of the last row from 1 hp to
  // 100.
  allies().skipAll(1, true);
  EXPECT_EQ(allies().getObjInfo("wolf")["hp"].number(), 100);
}

// Pins the order of the reasons and their edges. At 10 hp and 5 food both troubles exist and the
// wound is told. 20 hp no longer counts as wounded, while 10 food still counts as hungry.
TEST_F(AlliesTest, TheFirstReasonToRefuseIsTold) {
  join({.id = "wolf", .hp = 10, .food = 5});
  EXPECT_EQ(allies().checkAccess("wolf").reason, tr("petWounded"));
  join({.id = "wolf", .hp = 20, .food = 10});
  EXPECT_EQ(allies().checkAccess("wolf").reason, tr("petHungry"));
  join({.id = "wolf", .hp = 80, .food = 81});
  EXPECT_TRUE(allies().checkNeedHealing("wolf"));
  EXPECT_FALSE(allies().checkNeedFeed("wolf"));
  // Being away outranks the rest: at 80 hp he needed healing a moment ago, but during the errand
  // he isn't reported as needing it.
  commands().run("wolf", "wolf_hunt");
  EXPECT_EQ(allies().checkAccess("wolf").reason, tr("notAccessPet"));
  EXPECT_FALSE(allies().checkNeedHealing("wolf"));
  rig("wolf_hunt", 1);
  commands().complete("wolf");
  EXPECT_TRUE(allies().checkAccess("wolf"));
  // The second argument also asks for a command that he can be given, and wolf_hunt is resting
  // after its run.
  EXPECT_EQ(allies().checkAccess("wolf", true).reason, tr("notAccessComands"));
}

// Neither call has its goods at first, so each ends in a warning. Later the effect must show after
// finishWork and not when the work starts.
TEST_F(AlliesTest, MealsAndTreatmentsArePaidWhenTheyEnd) {
  const Value wolf = join({.id = "wolf", .hp = 30, .food = 0});
  allies().feed("wolf", "rat_meat");
  allies().healing("wolf", allies().getHealingEvent(wolf));
  EXPECT_EQ(animations().texts("warning").size(), 2u);
  main::inventory->add({.id = "rat_meat", .quantity = 1});
  main::inventory->add({.id = "bint", .quantity = 2});
  // Counted after the purchase, so the check below measures the two bandages spent, whatever the
  // new game began with.
  const double bandages = main::inventory->getItemCount("bint");
  EXPECT_EQ(allies().getFoodList("wolf").front().id, Key("rat_meat"));
  allies().feed("wolf", "rat_meat");
  EXPECT_EQ(wolf["food"].number(), 0);
  finishWork();
  EXPECT_EQ(wolf["food"].number(), 5);
  allies().healing("wolf", allies().getHealingEvent(wolf));
  finishWork();
  EXPECT_EQ(wolf["hp"].number(), 100);
  EXPECT_EQ(main::inventory->getItemCount("bint"), bandages - 2);
  EXPECT_EQ(main::inventory->getItemCount("rat_meat"), 0);
}

// The errand lasts 43'200 seconds. At exactly that age he is still away, and one second later he
// is back, even though the program was closed in between and the game was loaded from its save.
TEST_F(AlliesTest, AnErrandTakesItsTimeOutlastsTheProgramAndRests) {
  join({.id = "raven"});
  commands().run("raven", "raven_search_component");
  setClock(1'043'200);
  EXPECT_FALSE(allies().checkCommandCompleteAll() || allies().getEquipLayer()) << "he is away";
  quit();
  launch();
  main::game->start({});
  setClock(1'043'201);
  EXPECT_TRUE(allies().checkCommandCompleteAll() && allies().getEquipLayer()) << "he is back";

  // This end costs 25 hp and 20 food and brings 5 exp, which the last line of the message tells.
  rig("raven_search_component", 2);
  commands().complete("raven");
  const Value raven = allies().getObjInfo("raven");
  EXPECT_EQ(raven["hp"].number(), 75);
  EXPECT_EQ(raven["food"].number(), 80);
  EXPECT_THAT(lastOpened()["text"].str(), HasSubstr("\n" + tr("geted") + " "));
  EXPECT_THAT(lastOpened()["text"].str(), testing::EndsWith(tr("received_exp") + ": +5"));
  commands().complete("raven");  // there is only one result
  EXPECT_EQ(raven["exp"].number(), 5);
  // The command still rests 86'400 seconds after he set out and is open again one second later.
  setClock(1'086'400);
  EXPECT_TRUE(commands().getCommandList(raven).empty());
  setClock(1'086'401);
  EXPECT_THAT(commands().getCommandList(raven), ElementsAre(Key("raven_search_component")));
}

// More kinds can be found from level 30 and again from 40. The 200 trips are there so that every
// kind turns up by chance at least once.
TEST_F(AlliesTest, FindsGoByTheLevelAtWhichHeSetOut) {
  rig("raven_search_component", 1);
  for (const auto& [level, kinds] : {std::pair{29, 9u}, {30, 15u}, {40, 18u}}) {
    std::set<std::string> found;
    for (int trip = 0; trip < 200; ++trip) {
      // One exp short of the next level, so what the errand brings can raise him on his return. At
      // 29 that would open the finds of level 30 if the level were read too late.
      join({.id = "raven", .level = level}).set("exp", allies().getLevelExp("raven", level + 1) - 1);
      send("raven", "raven_search_component");
      const std::string text = lastOpened()["text"].str();
      // Cuts off the quantity, so different amounts of one item count as one kind.
      found.insert(text.substr(0, text.rfind(" x")));
    }
    EXPECT_EQ(found.size(), kinds) << level;
  }
}

// The command only opens an offer with enemies to choose from. Food and rest are charged when the
// chosen hunt ends, so stopping the work leaves him at 100 food with the command still open.
TEST_F(AlliesTest, AHuntTogetherCostsNothingUntilItIsOver) {
  const Value wolf = join({.id = "wolf", .level = 5});
  commands().run("wolf", "wolf_hunt2");
  const Value offer = lastOpened();
  EXPECT_EQ(wolf["food"].number(), 100);
  EXPECT_TRUE(commands().checkAccessCommand(wolf, "wolf_hunt2"));
  ASSERT_TRUE(offer["enemyObjList"][1]);
  commands().huntingEnemy("wolf", offer["resultObj"], offer["enemyObjList"][1]);
  main::craftMaster->tick(60);
  main::craftMaster->stop();
  EXPECT_EQ(wolf["food"].number(), 100);
  EXPECT_TRUE(commands().checkAccessCommand(wolf, "wolf_hunt2"));

  commands().huntingEnemy("wolf", offer["resultObj"], offer["enemyObjList"][1]);
  finishWork();
  EXPECT_EQ(wolf["food"].number(), 75);
  EXPECT_FALSE(commands().checkAccessCommand(wolf, "wolf_hunt2"));
  EXPECT_TRUE(screens().wasOpened("battle_meet"));
}

// Sends one who knows the command on it, and follows up all that comes of it.
class AllyErrands : public AlliesTest {
 protected:
  // Both lie between empty and full, so a gain can be seen as well as a loss.
  static constexpr double kFood = 60, kHp = 70;

  // Plays one end from a fresh game, so nothing carries over from the end before. The caller must
  // have rigged the command to end with this result.
  static void play(Key allyId, const Value& command, const Value& result) {
    main::game->start({.isNew = true, .hardId = "normal"});
    main::level->editHeroValue("level", 32);
    main::character->edit("energy", 10);
    setClock(1'000'000);
    screens().opened.clear();
    const Value info = join({.id = allyId, .level = 100, .hp = kHp, .food = kFood});
    const double exp = info["exp"].number(), owned = countAtHand(result);

    commands().run(allyId, command["id"]);
    // A command without duration is settled by run itself, so complete is called just for those
    // that take time.
    if (const double duration = command["duration"].number(); duration > 0) {
      setClock(1'000'000 + duration);
      ASSERT_FALSE(allies().checkCommandComplete(allyId));
      setClock(1'000'001 + duration);
      ASSERT_TRUE(allies().checkCommandComplete(allyId));
      commands().complete(allyId);
    }
    if (result["isChoiceEnemy"])
      commands().huntingEnemy(allyId, lastOpened()["resultObj"], lastOpened()["enemyObjList"][1]);
    EXPECT_FALSE(screens().wasOpened("battle_meet"));
    if (result["eventCraft"]) finishWork();
    EXPECT_EQ(info["hp"].number(), kHp + result["hp"].number());
    // Food is held between 0 and 100: a meal of 50 on top of 60 would give 100, not 110.
    EXPECT_EQ(info["food"].number(), std::clamp(kFood + result["food"].number(), 0.0, 100.0));
    EXPECT_EQ(info["exp"].number(), exp + result["exp"].number());
    EXPECT_EQ(countAtHand(result) > owned, result.has("itemList"));
    EXPECT_FALSE(AllyCommands::isBusy(info));
    EXPECT_FALSE(commands().checkAccessCommand(info, command["id"]));
    expectSequel(result);
  }

 private:
  // A result without an itemList counts as 0 both before and after, which is what the comparison
  // in play needs.
  static double countAtHand(const Value& result) {
    double count = 0;
    for (const Value& entry : result["itemList"].items()) count += main::inventory->getItemCountAll(entry[1]);
    return count;
  }

  // Pursuers come only when the news has been read, prey when the hunt is over.
  static void expectSequel(const Value& result) {
    const Value& work = result["eventCraft"];
    // A result either starts work or opens a message, not both. The assertion returns early,
    // because the checks below read the message.
    ASSERT_EQ(screens().wasOpened("message"), !work);
    if (!work) {
      EXPECT_NE(result["text"].text(), "");
      EXPECT_THAT(lastOpened()["text"].str(), testing::StartsWith(result["text"].str()));
      call(lastOpened()["actionConfirm"]);
    }
    EXPECT_EQ(screens().wasOpened("battle_meet"),
              result["enemyGroup"] || result["isChoiceEnemy"] || work["enemyGroup"]);
    if (const Value& job = result["addBarQuest"]) {
      EXPECT_TRUE(main::barQuest->getFirstInfo(job[1]));
    }
    EXPECT_EQ(main::character->get("energy").number(), 10 + work["character"]["energy"].number());
  }
};

TEST_F(AllyErrands, EveryCommandIsPlayedToEachOfItsEnds) {
  // Counts the commands reached through the allies. One that no ally can be given at level 100
  // would leave the count short of the full list.
  size_t played = 0;
  for (const auto& [allyId, ally] : allies().getAll())
    for (const Key commandId : commands().getCommandList(join({.id = allyId, .level = 100}))) {
      ++played;
      const Value command = commands().get(commandId);
      for (int end = 1; end <= command["resultList"].length(); ++end) {
        SCOPED_TRACE(commandId.text() + ", result " + std::to_string(end));
        rig(commandId, end);
        play(allyId, command, command["resultList"][end]);
      }
    }
  EXPECT_EQ(played, commands().getList().size());
}

// With no result drawn he is free at once, and the command doesn't rest, so he can be sent again.
TEST_F(AlliesTest, AnErrandWithoutAResultSetsHimFree) {
  join({.id = "wolf"});
  rig("wolf_hunt", 0);
  send("wolf", "wolf_hunt");
  EXPECT_TRUE(allies().checkAccess("wolf", true));
  EXPECT_FALSE(screens().wasOpened("message"));
}

// Health is kept in percent: 50 of an hpMax of 60 gives a unit with 30 hp. After a battle 17 of 60
// is 28.3 percent, stored as 28, and the 10 food he had are gone.
TEST_F(AlliesTest, LevelAndPerksMakeTheFighter) {
  const Value wolf = join({.id = "wolf", .level = 10, .hp = 50, .food = 10});
  Value unit = allies().getUnitList().at(0);
  EXPECT_EQ(unit["hpMax"].number(), 60);
  EXPECT_EQ(unit["hp"].number(), 30);
  EXPECT_TRUE(allies().getWeaponObj(wolf, unit["weaponList"][1])["damage"].sameAs(Value::list({31, 47})));
  allies().afterBattle("wolf", 17, 60);
  EXPECT_EQ(wolf["hp"].number(), 28);
  EXPECT_EQ(wolf["food"].number(), 0);

  join({.id = "wolf", .level = 100});
  unit = allies().getUnitList().at(0);
  EXPECT_EQ(unit["speed"].number(), 4);
  EXPECT_EQ(unit["weaponList"].length(), 3);
  // The template is looked up by id, so unitId has to be put there before the fighter is made.
  const auto fighter = main::battle->unit.make(unit.set("id", unit["unitId"]));
  EXPECT_EQ(fighter->hpMax, 384);
  EXPECT_TRUE(fighter->haveFreeAttack() && fighter->haveCounterAttack());
  EXPECT_NEAR(fighter->getWeapon("pet_wolf_attack")->getDamage().min, 240, 1);
}

TEST_F(AlliesTest, OneWhoComesOutOfAnItemIsShown) {
  main::inventory->add({.id = "raven_cage"});  // beside the one that every game begins with
  // The use takes effect without a tick. The second cage is refused because the raven has already
  // joined, and a refused use doesn't spend it.
  EXPECT_TRUE(main::craftMaster->start({.id = "raven_cage", .eventName = "use"}));
  EXPECT_TRUE(main::interface->isOpen("ally"));
  EXPECT_FALSE(main::craftMaster->start({.id = "raven_cage", .eventName = "use"}));
  EXPECT_EQ(main::inventory->getItemCount("raven_cage"), 1);
}

TEST_F(AlliesTest, AllThatTheListsNameIsThere) {
  const auto isPicture = [](const Value& file) {
    return std::filesystem::exists(resourcesFolder() + "/" + file.str());
  };
  // An entry may be a bare item id or a table whose first element is the id.
  const auto expectItems = [](const Value& list) {
    for (const Value& entry : list.items())
      EXPECT_TRUE(main::itemlist->getAll().has(entry.isTable() ? entry[1] : entry))
          << entry[1].str() << entry.str();
  };
  for (const auto& [id, ally] : allies().getAll()) {
    SCOPED_TRACE(id.text());
    const Value info = join({.id = id, .level = 100});
    EXPECT_FALSE(allies().getDescription(id).command.text.empty());
    expectItems(ally["foodItemList"]);
    for (const Value& treatment : ally["healingList"].items()) expectItems(treatment["need"]);
    for (const Value& perk : ally["perkList"].items())
      EXPECT_NE(allies().getPerkData(info, perk).text, "") << perk["id"].str();
    for (const Key list : battle::Keys{"imageList", "battleIconList", "equipImageList", "perkList"})
      for (const Value& entry : ally[list].items())
        EXPECT_TRUE(isPicture(entry["image"])) << entry["image"].str();
  }
  for (const auto& [id, command] : commands().getAll()) {
    EXPECT_TRUE(command["textStart"] &&
                (command["duration"].number() == 0 || (command["textProcess"] && command["textComplete"])));
    for (const Value& result : command["resultList"].items()) {
      // A result that names a poolId must hold a filled itemList too, and an empty itemList fails
      // as well.
      EXPECT_EQ(result.has("poolId") || result.has("itemList"), result["itemList"].length() > 0) << id.text();
      expectItems(result["itemList"]);
    }
  }
}

TEST(AlliesInBattle, EachFightsToTheEndWithAllThatHeKnows) {
  battle::Veteran veteran;
  for (const Key id : battle::Keys{"raven", "wolf", "pumpkin", "polar_fox", "polar_bear"}) {
    veteran.become(60);
    main::ally->add({.id = id, .level = 85});
    const auto fight = veteran.fight(main::battle->enemy.generateObj({.id = "bandit", .level = 60}), {}, 7);
    EXPECT_EQ(battle::Veteran::findFault(*fight), "") << id.text();
    // Just one ally stands in the fight, although the loop adds another each round.
    ASSERT_EQ(fight->allyUnitList.size(), 1u) << id.text();
    EXPECT_GT(fight->allyUnitList[0]->distanceMoveAll, 0) << id.text();
  }
}

}  // namespace
}  // namespace vastel
