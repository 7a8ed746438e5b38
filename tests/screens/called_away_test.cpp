/*
 * Brings a fight, an event, a journey or the hero's death upon open screens, and checks which
 * screens close and whether game time runs. Time is judged by checkPause or by the hero's seconds
 * before and after the engine advances. Two tests replace the animation object with an
 * AnimationList, so that a journey takes up engine time and can be looked at halfway. The order of
 * calls is the subject in most cases: screens are opened or events laid in wait first, and then
 * the interruption comes.
 */
#include "rules/bases/base_npc.h"
#include "rules/bases/train.h"
#include "rules/battle/battle.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/events/random_event.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/shown_game.h"
#include "services/storage/cache.h"

// What becomes of the screens, and of time, when rules meet.
namespace vastel {
namespace {

class CalledAway : public testing::Test, protected ShownGame {
 protected:
  CalledAway() { begin(); }
  // Kept apart from the constructor so that a loop can begin each case with a new game.
  static void begin() {
    main::setting->edit("tutorial", 0);
    main::game->start({.isNew = true, .hardId = "normal"});
  }
};

TEST_F(CalledAway, AQuestionClosesUnansweredAndWhatWasToldStays) {
  const std::pair<const char*, void (*)()> calls[] = {
      {"a fight", [] { battle::meetEnemy({.enemyId = Key(main::battle->enemy.getList().front())}); }},
      {"an event", [] { main::randomEvent->run({.id = "home_rocket", .notArea = true}); }},
      {"a journey", [] { main::character->teleportToArea({.areaId = "base_omsk", .time = 1000}); }},
      {"his death", [] {
         // Setting hp alone does not end his life here; the tick afterwards does, and its zero
         // length lets no time pass.
         main::character->edit("hp", 0);
         main::character->tickStats(0);
       }}};
  for (const auto& [name, call] : calls) {
    SCOPED_TRACE(name);
    begin();
    bool isAnswered = false;
    // Serves for both yes and no, so a question that closed by calling onCancel would be noticed
    // too.
    const auto answer = [&] { isAnswered = true; };
    main::interface->tell("A letter", "Come home.");
    main::interface->ask({.text = "Set off?", .onConfirm = answer, .onCancel = answer});
    main::interface->open("input_dialog");
    main::interface->open("one_item_offer");
    call();
    for (const char* left : {"confirm", "input_dialog", "one_item_offer"}) EXPECT_FALSE(isOpen(left)) << left;
    EXPECT_FALSE(isAnswered);
    // A message has nothing to answer and so outlives the call. It is closed by hand, to leave the
    // next case a clean start.
    EXPECT_TRUE(isOpen("message"));
    main::interface->close("message");
  }
}

TEST_F(CalledAway, TimeStandsAsLongAsAnythingHoldsIt) {
  const auto isStanding = [] { return main::game->checkPause(); };
  // Both orders are tried: whichever of the two screens closes first, the other goes on holding
  // the time.
  for (const char* first : {"shop", "settings"}) {
    main::interface->open("shop");
    main::interface->open("settings");
    main::interface->close(first);
    EXPECT_TRUE(isStanding()) << first;
    main::interface->close(first == std::string("shop") ? "settings" : "shop");
    EXPECT_FALSE(isStanding()) << first;
  }
  main::interface->open("message_weather");
  // A pause asked for directly is separate from the one the screen holds, so closing the screen
  // must not end it.
  main::game->timePause();
  main::interface->close("message_weather");
  EXPECT_TRUE(isStanding());
}

TEST_F(CalledAway, NothingBefallsHimWhileTheWindowIsMinimised) {
  const auto play = [] {
    const double before = main::character->get("seconds").number();
    engine::advance(1000);
    return main::character->get("seconds").number() - before;
  };
  engine::system.send({.kind = engine::SystemEvent::Kind::suspend});
  // Engine time is advanced as before, yet the hero's seconds must not change at all between
  // suspend and resume.
  EXPECT_EQ(play(), 0);
  engine::system.send({.kind = engine::SystemEvent::Kind::resume});
  EXPECT_GT(play(), 0);
}

TEST_F(CalledAway, AnOpenTaleGoesOnThoughNobodySawTheGameLoad) {
  main::randomEvent->run({.id = "home_rocket", .notArea = true});
  main::game->saveNow();
  engine::system.send({.kind = engine::SystemEvent::Kind::suspend});
  // This start loads what was just saved, and does so while the game is suspended. The tale must
  // be open after the resume, though no frame was shown in between.
  main::game->start();
  engine::system.send({.kind = engine::SystemEvent::Kind::resume});
  EXPECT_TRUE(isOpen("random_event"));
}

TEST_F(CalledAway, BehindTheCurtainOfAJourneyTimeStandsAndNothingCloses) {
  main::animation.make<AnimationList>();
  main::character->teleportToArea({.areaId = "base_omsk", .time = 2000});
  main::interface->open("quest_list");
  const Value before = main::character->get("seconds");
  // The journey lasts 2000 ms, so 1900 is just short of its end. The 1000 that follow carry past
  // it, and the hero's seconds move again.
  engine::advance(1900);
  EXPECT_TRUE(isOpen("quest_list"));
  EXPECT_EQ(main::character->get("seconds"), before);
  engine::advance(1000);
  EXPECT_NE(main::character->get("seconds"), before);
}

TEST_F(CalledAway, WhoWaitsAtTheEndOfARideIsMet) {
  main::animation.make<AnimationList>();
  const Base from = main::baseNpc->getBase("base_omsk"), to = main::baseNpc->getBase("base_novosibirsk");
  // These lambdas capture the two bases, so std::function is needed in place of a plain function
  // pointer.
  const std::pair<const char*, std::function<void()>> rides[] = {
      {"by ticket", [&] { main::character->teleportToArea({.areaId = to["areaId"], .time = 2000}); }},
      {"by train", [&] { main::train->run(from, to); }}};
  for (const auto& [name, ride] : rides) {
    SCOPED_TRACE(name);
    begin();
    // Enough money that the fare cannot be what stops the train.
    main::level->setCurrency("ration_card", 1e6);
    main::character->teleportToArea({.areaId = from["areaId"]});
    main::interface->open("npc_train");
    const Value waiting = Value::record({{"id", 1}, {"eventId", "home_rocket"}, {"areaId", to["areaId"]}});
    // The event is laid in wait at the goal after he has reached the starting base, so that only
    // the ride can set it off.
    main::character->edit("randomEventList", Value::list({waiting}));
    main::character->edit({"randomEventArea", to["areaId"]}, 1);
    ride();
    engine::advance(5000);
    EXPECT_EQ(main::cache->get("area", "id"), to["areaId"]);
    // The ride closes the train screen, and the waiting event opens on arrival whichever way he
    // travelled.
    EXPECT_FALSE(isOpen("npc_train"));
    EXPECT_TRUE(isOpen("random_event"));
  }
}

}  // namespace
}  // namespace vastel
