/*
 * Plays the tutorial on the real screens, map and animations, from the first film until the player
 * is left to himself. play() goes beat by beat: it lets time pass, has obey() do the one thing
 * asked for, and stops when the tutorial's state disappears from the character or a given lesson
 * begins. Tests disturb it once in each new step through a callback, by reloading, killing the
 * game, pressing at random or taking things away. At the end they check that the game has been
 * handed over and, where it can be told, that each reward was paid exactly once. Some tests put
 * short lessons or films of their own in place of the real ones.
 */
#include "rules/tutorial/tutorial.h"

#include <gtest/gtest.h>

#include <set>

#include "base/json.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/units/unit.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/tutorial/cutscene.h"
#include "screens/animation/animation.h"
#include "screens/battle/scene.h"
#include "screens/map/world_map.h"
#include "services/storage/cache.h"
#include "shown_game.h"

// A new player on the real screens: he does what he is told, and whatever else a test makes him do.
namespace vastel {
namespace {

class FirstEvening : public testing::Test, protected ShownGame {
 protected:
  // The walks need the country, so it is asked for here.
  FirstEvening() : ShownGame(true) { furnish(); }

  // Kept apart from the constructor because a test that launches the game again has to repeat it.
  // It puts in the playing animations and the map, which ShownGame does without, and the tutorial
  // comes last.
  static void furnish() {
    main::animation.make<AnimationList>();
    main::map.make<WorldMap>();
    worldMap().create();
    main::tutorial->initAll();
  }
  static void begin() { main::game->start({.isNew = true, .hardId = "normal"}); }
  // Empty when no tutorial is running, which is how play() knows that it is over.
  static const Value& state() { return main::character->get("tutorial"); }
  // The lesson and the step within it, both counted from 1.
  static std::pair<int, int> standing() { return {state()["id"].whole(), state()["stepId"].whole()}; }

  // Goes through the screen, so a control that is covered doesn't get the tap.
  static void tap(const Widget& widget) { tapAt(obj::getObjXY(widget)); }
  // Hides the press() of ShownGame, which runs a button; that one has to be called by its full
  // name here.
  static void press(std::string_view key) {
    engine::pressKey({.key = key});
    engine::pressKey({.key = key, .isDown = false});
  }
  // An empty widget when the tutorial shows nothing, so it has to be checked before use.
  static Widget zone() {
    return screens().isOpen("tutorial_display") ? screen("tutorial_display")["target"] : Widget();
  }

  static Value openScreens() {
    Value ids = Value::table();
    for (const Key id : screens().getOpenIds()) ids.push(id);
    return ids;
  }

  // Closing the sheet this way goes round its own button for resuming, so time has to be set going
  // by hand. Without that play() would wait for a clock that stands.
  static void leavePause() {
    if (!screens().isOpen("settings")) return;
    screens().close("settings");
    main::game->timeResume();
  }

  static void fightOn() {
    const battle::Unit* rat = main::battle->fight().getUnit(2);
    // There may be no rat any more, and while a blow is being shown no order is given.
    if (!rat || battle::scene().isPlaying()) return;
    for (int times = 0; times < 2; ++times) battle::cellTap(rat->spot());
    // If the two taps on the rat's cell started nothing, he can't reach it in this turn, so the
    // turn is passed.
    if (!battle::scene().isPlaying()) main::button->run(main::button->getObj("bt_skip"));
  }
  // The one thing that the screen asks of him now.
  static void obey() {
    // The order of the questions matters: the marked control, then films, then a screen that is in
    // the way, then the fight, and the walk last.
    const std::vector<Key> places = main::tutorial->getAreaIconList();
    // The control is tapped only if it is what a finger would hit there. If something covers it,
    // the branches below clear the way first.
    if (zone() && zone()->isVisible && engine::hitTest(obj::getObjXY(zone())) == zone().display())
      tap(zone());
    else if (screens().isOpen("cutscene") || vastel::animations().running("death"))
      tapAt({SW / 2, SH / 2});
    else if (screens().closeCurrentInterface())
      return;
    else if (screens().isOpen("battle_ui"))
      fightOn();
    else if (!places.empty() && !main::cache->get("go"))
      walkTo(places[0]);
  }
  static void walkTo(Key place) {
    // The place must be on the map, since its point is read without asking.
    const geometry2::Point to = *main::location->getXY(place);
    ASSERT_TRUE(main::tutorial->checkBlockXY(to.x, to.y));
    // The target has to be noted before he sets out, because setOut() isn't told where to go.
    main::cache->edit("targetPos", Value::record({{"x", to.x}, {"y", to.y}}));
    worldMap().player.setOut();
  }
  // Plays to the end, or to a lesson. `meanwhile` is done once in each step.
  static void play(
      const std::function<void()>& meanwhile = [] {}, int lastLesson = 100) {
    // Holds the steps already disturbed. A callback that reloads the game comes back to the same
    // step, and without this it would be called there again and again.
    std::set<std::pair<int, int>> seen;
    for (int beat = 0; state() && state()["id"].whole() < lastLesson; ++beat) {
      // Stops a tutorial that is stuck after 1500 beats of 600 each, and tells the step and the
      // open screens.
      ASSERT_LT(beat, 1500) << toJson(state()) << toJson(openScreens());
      if (seen.insert(standing()).second) meanwhile();
      engine::advance(400);
      // The callback or the passing time may have ended the tutorial, so the state is asked for
      // again. A finished step needs nothing but time, except that the film of a death still waits
      // for a tap.
      if (state() && !state()["isStepComplete"])
        obey();
      else if (vastel::animations().running("death"))
        obey();
      engine::advance(200);
    }
  }
  // The end has three signs: no state, the ordinary navigation in place of the tutorial's display,
  // and the first step of the main quest.
  static void expectHandedOver() {
    EXPECT_FALSE(state());
    EXPECT_FALSE(screens().isOpen("tutorial_display"));
    EXPECT_TRUE(screens().isOpen("game_navigator"));
    EXPECT_EQ(main::quest->getStepId("searchOfTruth"), 1);
  }
  static double atHand(Key id) {
    // What he gets may lie on the ground instead of in the bag, so both are counted.
    return main::inventory->getItemCount(id) + main::inventory->getDropCount(id);
  }
  // Exact amounts catch a reward that is paid twice as well as one that is lost.
  static void expectEverythingOnce() {
    expectHandedOver();
    EXPECT_EQ(main::character->get("winEnemy", "tutorial_rat").whole(), 1);
    EXPECT_EQ(atHand("hovel"), 1);
    EXPECT_EQ(atHand("wood"), 1);
    EXPECT_EQ(atHand("bottled_water"), 1);
    EXPECT_EQ(main::level->getHeroValue("exp"), 33);
  }
};

TEST_F(FirstEvening, WhoDoesAsHeIsToldStandsRestedBeforeTheTownInTheMorning) {
  begin();
  play();
  expectEverythingOnce();
  // Hour 14 of a clock whose hour 16 is ten in the morning, so eight o'clock, give or take ten
  // minutes.
  EXPECT_NEAR(main::character->get("seconds").number(), 50400, 600);
  for (const Key need : {Key("hp"), Key("food"), Key("water"), Key("energy")})
    EXPECT_GT(main::character->get(need).number(), 40) << need.text();
}

TEST_F(FirstEvening, LoadedAgainInEveryStepItPaysOnce) {
  begin();
  play([] {
    // Saved and loaded in the same step, the game has to go on from there without paying again for
    // what is done.
    main::game->saveNow();
    main::game->start();
  });
  expectEverythingOnce();
}

TEST_F(FirstEvening, KilledInEveryLessonItPaysOnce) {
  begin();
  play([&] {
    // Once in each lesson that has a third step, the game is ended without a save by the test, so
    // it goes on from what it has saved by itself.
    if (standing().second != 3) return;
    kill();
    launch();
    // The new launch has neither map nor tutorial, and both must be there before the saved game is
    // loaded.
    furnish();
    main::game->start();
  });
  expectEverythingOnce();
}

TEST_F(FirstEvening, WrongTapsAndKeysDoNotStopIt) {
  begin();
  // A fixed seed, so that a failure can be repeated.
  Random dice(22);
  play([&] {
    constexpr const char* kKeys[] = {"f1", "f2", "f4", "f5", "f6", "m", "r", "space", "escape", "1"};
    for (int times = 0; times < 3; ++times) {
      const double x = dice.share() * SW;
      tapAt({x, dice.share() * SH});
      // A tap as well as a key can open the settings, which stop the time, so they are put away
      // after each.
      leavePause();
      // draw() counts from 1, hence the step back to an index.
      press(kKeys[dice.draw(std::size(kKeys)) - 1]);
      engine::advance(200);
      leavePause();
    }
  });
  // Random presses may use things up, so just the handover is checked and not the amounts.
  expectHandedOver();
}

TEST_F(FirstEvening, TheKeysThatALessonNamesWorkOnTheWay) {
  begin();
  play([] {}, 2);
  main::tutorial->run(main::tutorial->get(2));
  engine::advance(1000);
  walkTo("roadside_garages");
  // The mark "go" is in the cache while he walks. Space takes it away, and a second space further
  // down sends him on.
  EXPECT_TRUE(main::cache->get("go"));
  press("space");
  EXPECT_FALSE(main::cache->get("go"));
  press("f5");  // shaded until he is there
  EXPECT_FALSE(screens().isOpen("droplist"));
  press("space");
  // Waits until the arrival has moved the tutorial to its second step, for at most 100 * 500.
  for (int beat = 0; beat < 100 && standing() != std::pair(2, 2); ++beat) engine::advance(500);
  engine::advance(1000);
  // In this step the key for the ground works, and the one for the bag stays shaded.
  press("f4");
  EXPECT_FALSE(screens().isOpen("inventory"));
  press("f5");
  EXPECT_TRUE(screens().isOpen("droplist"));
}

TEST_F(FirstEvening, WhoLosesEverythingInEveryStepGetsThrough) {
  begin();
  play([] {
    // All of each thing is taken, from the bag and from the ground, so every later step that needs
    // one has to cope without it.
    for (const Key id : {Key("wood"), Key("torch"), Key("knife"), Key("porridge_can"), Key("bottled_water")})
      if (const double count = atHand(id); count > 0)
        main::craft->run({.event = Value::record({{"need", Value::list({Value::list({id, count, true})})}})});
  });
  expectHandedOver();
}

TEST_F(FirstEvening, WhoFallsToTheRatIsBroughtBackToTheRoad) {
  begin();
  play([] {}, 6);
  // With one health point and every turn passed, the rat is sure to win sooner or later.
  main::character->edit("hp", 1);
  while (!screens().isOpen("battle_ui")) obey(), engine::advance(600);
  // The outcome stays none while the fight goes on, and the limit keeps a fight without end from
  // hanging the test.
  for (int turn = 0; turn < 100 && main::battle->fight().outcome == battle::Outcome::none; ++turn) {
    engine::advance(3000);
    main::button->run(main::button->getObj("bt_skip"));
  }
  ASSERT_EQ(main::battle->fight().outcome, battle::Outcome::death);
  // Goes on from the death itself: obey() taps its film away, and the lesson has to lead him back
  // to the fight.
  play();
  expectHandedOver();
  EXPECT_EQ(atHand("hovel"), 1);
}

TEST_F(FirstEvening, AStepThatWaitsMakesNothingNewAndTakesOneTapOfTwo) {
  begin();
  play([] {}, 3);
  engine::advance(500);
  const auto& parts = screen("tutorial_display").group.as<engine::Group>()->children();
  // A copy, while the line above is a reference to the living list. The copy also keeps the old
  // parts, so a new one can't pass for them.
  const auto before = parts;
  const engine::Text* words = screen("tutorial_display")["advice"]["text"].as<engine::Text>();
  // The version would grow if the words were set again, even to the same text.
  const uint32_t version = words->version();
  engine::advance(3000);
  EXPECT_TRUE(parts == before);
  EXPECT_EQ(words->version(), version);

  // Taken before the first tap, because the marked zone may move with it. The second tap falls in
  // the same moment and must not undo what the first has opened.
  const engine::Point at = obj::getObjXY(zone());
  tapAt(at), tapAt(at);
  EXPECT_TRUE(screens().isOpen("recipe_list"));
}

TEST_F(FirstEvening, ARecipeFarDownTheSheetIsBroughtIntoSight) {
  // One lesson takes the place of the real ones. It has no next lesson, so the tutorial ends after
  // its third step, whose button "none" doesn't exist.
  main::tutorial->initList(fromJson(R"([{"id":1,"nextId":[],"stepList":[
      {"buttonId":"panel_recipe"},{"buttonRecipeId":"pithouse"},{"buttonId":"none"}]}])"));
  begin();
  engine::advance(500);
  tap(zone());
  // After another part of the list is chosen, the recipe has to be scrolled back into the visible
  // frame, or the tap on it would miss.
  main::button->run(main::button->getObj("recipe_list_medicine"));
  engine::advance(500);
  EXPECT_TRUE(screen("recipe_list")["list"]->screenBounds().contains(obj::getObjXY(zone())));
  tap(zone());
  EXPECT_TRUE(screens().isOpen("recipe_craft"));
  // A control that isn't there leaves the middle of the screen to be tapped.
  engine::advance(500);
  tapAt({SW / 2, SH / 2});
  engine::advance(500);
  EXPECT_FALSE(state());
}

TEST_F(FirstEvening, ATapOnTheTipOfTheScrollLeadsToItsPlace) {
  begin();
  // play() stops as the lesson begins, before its walk is done.
  for (const auto& [lesson, place] : {std::pair<int, Key>{2, "roadside_garages"}, {5, "roadside_house"}}) {
    play([] {}, lesson);
    main::character->move({.stop = true});  // he has set out by himself
    engine::advance(2000);
    const engine::Rect scroll = worldMap().questIcon.at(place)->screenBounds();
    // Just 2 below the upper edge of the picture, which has to count as a tap on the place under
    // it.
    tapAt({scroll.x + scroll.width / 2, scroll.y + 2});
    engine::advance(10000);
    // The second step shows that he has arrived, not only set out.
    EXPECT_EQ(standing(), std::pair(lesson, 2));
  }
}

TEST_F(FirstEvening, TheScrollHopsWhenATapLeadsElsewhere) {
  begin();
  play([] {}, 7);
  main::interface->close("hint_leveling");
  engine::advance(5000);
  const auto height = []() -> double {
    return worldMap().questIcon.at(main::tutorial->getAreaIconList().at(0))->y;
  };
  const double before = height();
  tapAt({0.85 * SW, 0.5 * SH});
  EXPECT_FALSE(main::cache->get("go"));
  // The height is measured downwards, so a smaller value means that the scroll has jumped up.
  engine::advance(250);
  EXPECT_LT(height(), before);
  engine::advance(2000);
  // It has to land where it stood, or repeated taps would let it wander.
  EXPECT_NEAR(height(), before, 1e-6);
}

TEST_F(FirstEvening, BackFromAnotherScreenHeSeesAgainWhereToGo) {
  begin();
  play([] {}, 7);
  main::interface->close("hint_leveling");
  const auto scroll = [] { return worldMap().questIcon.at(main::tutorial->getAreaIconList().at(0)); };
  engine::advance(3000);
  // The point on the screen depends on the map's position too, so the same point later means that
  // the view has come back to the scroll.
  const engine::Point before = obj::getObjXY(scroll());
  main::interface->openCategory("recipe_list", "recipe");
  engine::advance(2000);
  ASSERT_TRUE(screens().isOpen("recipe_list"));
  main::interface->close("recipe_list");
  engine::advance(3000);
  EXPECT_NEAR(obj::getObjXY(scroll()).x, before.x, 5);
  EXPECT_NEAR(obj::getObjXY(scroll()).y, before.y, 5);
}

TEST_F(FirstEvening, AControlIsFoundByItsPathAndWhatARecipeNamesIsPutOn) {
  // The five steps name their control in different ways: by a path of screen, table and entry, by
  // a button, and by a recipe. The last one finds nothing and ends the lesson.
  main::tutorial->initList(fromJson(R"([{"id":1,"shadow":true,"stepList":[
      {"interfaceObjId":["game_bottom","droplist"]},{"buttonId":"panel_inventory"},
      {"interfaceObjId":["inventory","itemTable","torch"]},
      {"buttonRecipeId":"torch","isWearItem":true,"isInterfaceCloseAll":true},{"buttonId":"none"}]}])"));
  begin();
  // Given after the start, since a new game begins with things of its own.
  main::inventory->give({.id = "torch", .quantity = 1}, false);
  const auto tapFound = [](const Widget& wanted) {
    // The next step needs time to find its control before the target is compared.
    engine::advance(500);
    EXPECT_TRUE(Widget(screen("tutorial_display")("targetObj")) == wanted);
    tap(zone());
  };
  tapFound(main::button->getObj("panel_droplist"));
  EXPECT_TRUE(screen("tutorial_display")["bgShadow"]->isVisible);
  EXPECT_TRUE(screens().isOpen("droplist"));
  tapFound(main::button->getObj("panel_inventory"));
  tapFound(Widget(screen("inventory")("itemTable")["torch"]));
  // No control is found for the recipe's step, so the target is empty and the tap goes to the zone
  // that is left. Afterwards the torch is in his hand and the screens are closed.
  tapFound({});
  EXPECT_EQ(main::character->get("equip", "light", "id").text(), "torch");
  EXPECT_FALSE(screens().isOpen("inventory"));
}

TEST_F(FirstEvening, TimeStandsInAFilmAndBehindAPauseAsItStoodBeforeIt) {
  begin();
  engine::advance(1000);
  ASSERT_TRUE(screens().isOpen("cutscene"));
  const double before = main::character->get("seconds").number();
  // However long the film stands there, the clock must not move at all, hence the exact
  // comparison.
  engine::advance(1'800'000);
  EXPECT_EQ(main::character->get("seconds").number(), before);
  screens().close("cutscene");
  // The settings have to leave the game as they found it: running if it ran, and still paused if
  // something else had stopped it before.
  for (const bool isStopped : {false, true}) {  // by the shop, say
    if (isStopped) main::game->timePause();
    screens().open("settings");
    EXPECT_TRUE(main::game->checkPause());
    ShownGame::press("pause_resume");
    EXPECT_EQ(main::game->checkPause(), isStopped);
  }
}

TEST_F(FirstEvening, AStoryEndsItInTheMiddleOfACutsceneUnpaid) {
  // A quest with a single step whose effect is to complete the tutorial. It has to be known before
  // it can be added during the film.
  main::quest->init(fromJson(R"({"id":"short_cut","stepList":[{"isTutorialComplete":true}]})"));
  begin();
  engine::advance(1000);
  ASSERT_TRUE(screens().isOpen("cutscene"));
  // Noted because the regular end leaves him fed. Here the food may change by no more than 1.
  const double food = main::character->get("food").number();
  main::quest->addQuest({.id = "short_cut"});
  engine::advance(1000);
  EXPECT_FALSE(state());
  // The film and both parts of the tutorial's display have to go together, or one of them would go
  // on blocking the screen.
  for (const Key id : {Key("cutscene"), Key("tutorial_display"), Key("tutorial_block_top")})
    EXPECT_FALSE(screens().isOpen(id)) << id.text();
  EXPECT_TRUE(screens().isOpen("game_navigator"));
  EXPECT_NEAR(main::character->get("food").number(), food, 1);
}

TEST_F(FirstEvening, APictureGlowsUntilItGoesAndAScriptEndsTheViewerItself) {
  // Switches the tutorial off, so that its first film doesn't get in the way of the test's own.
  main::setting->edit("tutorial", 0);
  begin();
  screens().closeAll();
  main::cutscene->init(fromJson(R"({"id":"glow","episodeTable":[{"imageList":[{"imageFile":"rat"},
      {"imageFile":"war","isInstantCreate":true,"isRemovable":true,"transitionLoop":{"time":1000,"alpha":0.2}}]},
      {"text":"…"}]})"));
  main::cutscene->run("glow", {});
  const auto& pictures = screen("cutscene")["cont"].as<engine::Group>()->children();
  // The last picture is the glowing one. The widget turns false once it is removed.
  const Widget glowing(pictures.back());
  // A round of the glow takes 1000, so two and a half rounds end at its dimmest, 0.2.
  engine::advance(2500);
  EXPECT_NEAR(glowing->alpha, 0.2, 0.1);
  // The next episode has no pictures. The removable one fades away, and the other stays as the
  // only child.
  press("enter");
  engine::advance(1100);
  EXPECT_FALSE(glowing);
  EXPECT_EQ(pictures.size(), 1u);
  screens().close("cutscene");

  int ended = 0;
  Value finish;
  // A raw script gets the film's group and keeps its "complete" callback, which is the means of
  // ending it.
  const Value script = callback([&](const Value& group) { finish = Widget(group)("complete"); });
  main::cutscene->init(Value::record({{"id", "raw"}, {"isRawScript", true}, {"action", script}}));
  main::cutscene->run("raw", callback([&](const Value&) { ++ended; }));
  // Neither time nor the key ends a raw script.
  engine::advance(3000), press("enter"), engine::advance(3000);
  EXPECT_EQ(ended, 0);
  // Called twice, it must still report the end once.
  call(finish), call(finish);
  engine::advance(3000);
  EXPECT_EQ(ended, 1);
  EXPECT_FALSE(screens().isOpen("cutscene"));
}

TEST_F(FirstEvening, AnEpisodeStaysItsTimeAndTheFirstGapEndsTheCutscene) {
  main::setting->edit("tutorial", 0);
  begin();
  screens().closeAll();
  int shown = 0, ended = 0;
  // The second showing asks for 1000 more, so the first episode can be skipped after 2000 and the
  // second after 3000.
  const Value episode = Value::record({{"text", "…"}, {"action", callback([&](const Value& group) {
                                                         if (++shown == 2)
                                                           Widget(group).remember("extraEpisodeDelay", 1000);
                                                       })}});
  // Number 3 is missing on purpose: the film ends at the gap, and episode 4 is never shown.
  main::cutscene->init(Value::record(
      {{"id", "gap"}, {"episodeTable", Value::table().set(1, episode).set(2, episode).set(4, episode)}}));
  main::cutscene->run("gap", callback([&](const Value&) { ++ended; }));
  // Time passes before the key is pressed, so each number is the wait since the last press.
  const auto skipAfter = [](double time) { engine::advance(time), press("enter"); };
  // Pressed at 1950 the key is too early; at 2050 in all it brings the second episode.
  skipAfter(1950);
  EXPECT_EQ(shown, 1);
  skipAfter(100);
  EXPECT_EQ(shown, 2);
  // With the longer stay 2950 is too early and 3050 ends the episode. The film then needs more
  // than 700 and at most 850 to close and report its end.
  skipAfter(2950);
  skipAfter(100);
  skipAfter(700);
  EXPECT_EQ(ended, 0);
  skipAfter(150);
  EXPECT_EQ(ended, 1);
  EXPECT_EQ(shown, 2);
  EXPECT_FALSE(screens().isOpen("cutscene"));
}

}  // namespace
}  // namespace vastel
