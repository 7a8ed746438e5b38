/*
 * Hands the story quests to playQuest and turns each fault text that it returns into a test
 * failure. A second test goes through names and step texts, without playing. The last one tries
 * the player itself on small quests with a known defect, and on a sound one that must yield no
 * fault. All three share a fixture that starts a new game with the whole set of events loaded but
 * their chance at 0.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "fixture.h"
#include "quest_player.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/texts/lists.h"
#include "test_items.h"

// Plays the story quests as they ship. What fails here is the work list for writers.
namespace vastel {

class QuestTool : public testing::Test, protected HeadlessGame {
 protected:
  QuestTool() : HeadlessGame(true) {
    main::setting->edit("tutorial", 0);
    main::game->start({.isNew = true, .hardId = "normal"});
    // The places on the Emba are there only for a member of its expedition.
    main::character->edit("seasonEventList", listOf(R"({{id= "emba_event", objId= "emba_event"}})"));
    // The plays begin events themselves, but must know which ones come by chance.
    main::randomEvent->initAll();
    // The loop hands out const values, so a second handle to the same event is made to change it
    // in place.
    for (const auto& [id, event] : main::randomEvent->getAll()) Value(event).set("chance", 0);
  }
};

// QUEST=<id> plays only that one.
TEST_F(QuestTool, EveryQuestCanBePlayedToEachOfItsEnds) {
  const char* only = std::getenv("QUEST");
  for (const Value& quest : story::inOrder(main::quest->getAll())) {
    // With QUEST unset the pointer is null and the id is not compared. Quests from migration are
    // left out even when named.
    if ((only && quest["id"].text() != only) || quest["source"].text() == "migration") continue;
    EXPECT_FALSE(main::barQuest->get(quest["id"])) << "a job hides the quest " << quest["id"].str();
    // ADD_FAILURE does not end the test, so one run lists the faults of all the quests played.
    for (const std::string& fault : playQuest(quest["id"])) ADD_FAILURE() << fault;
  }
}

TEST_F(QuestTool, EveryQuestHasItsTextsInBothLanguages) {
  for (const std::string language : {"ru", "en"}) {
    // Names are looked up in the tree of each language and not through the running game, which
    // would answer in its current one.
    const Value tree = shippedTexts(language);
    for (const auto& [id, quest] : main::quest->getAll())
      EXPECT_TRUE(tree["quests"][id]["name"].isText()) << id.text() << " has no name in " << language;
  }
  // A step without a text shows the id of its quest, so equality with the id is the sign of a
  // missing one. Quests hidden from the player need none.
  for (const auto& [id, quest] : main::quest->getAll())
    for (const Value& step : quest["stepList"].items())
      EXPECT_TRUE(quest["isHideUI"] || step["text"] != quest["id"])
          << id.text() << " step " << step["id"].str() << " has no text";
}

TEST_F(QuestTool, FindsWhatStopsAQuest) {
  // A lost fight or a refusal merely pauses t_door, so its key stays within reach. Choice 2 of
  // t_fickle ends without setting a step, and t_deadly sets one for a victory alone.
  main::randomEvent->initList(listOf(R"({
    {id= "t_door", isPauseAfterDeath= true, episodeTable= {{choiceList= {1, 2}}, {give= {{"t_key", 1}}}},
      choiceTable= {{enemyGroup= {id= "rat"}, onAfterWin= {goToEpisode= 2}, onAfterLose= {isEventPause= true}},
        {isEventPause= true}}},
    {id= "t_fickle", episodeTable= {{choiceList= {1, 2}}}, choiceTable= {{setQuestStep= {{"t_refused", 2}}}, {}}},
    {id= "t_deadly", episodeTable= {{choiceList= {1}}}, choiceTable= {{enemyGroup= {id= "rat"},
      onAfterWin= {setQuestStep= {{"t_killed", 2}}}, onAfterLose= {goToEpisode= 1}}}}})"));
  // The tag separates two faults: without the tagged t_key the quest is stuck at step 1, while the
  // untagged t_myth is reported as a thing that nothing gives.
  for (const Value& item : listOf(R"({{id= "t_key", tagList= {"category_quest"}}, {id= "t_myth"}})").items())
    main::itemlist->init(item);
  main::itemlist->tag.initAll();

  const std::tuple<const char*, const char*, const char*> cases[] = {
      {"t_sound",
       R"({addEventArea= {"t_door", isMiniloc= true}, need= {{"t_key", 1, true}}},
          {needKillUnit= {"rat", 2}, delayTime= 60, need= {{"wood", 5, true}}, placeId= "moscow", isComplete= true})",
       nullptr},
      {"t_refused", R"({addEventArea= {"t_fickle", isMiniloc= true}, notCheckStep= true, isComplete= true})",
       "t_refused step 1 can't be left after t_fickle choice 2"},
      {"t_killed", R"({addEventArea= {"t_deadly", isMiniloc= true}, notCheckStep= true, isComplete= true})",
       "t_killed step 1 can't be left after t_deadly choice 1 and a death"},
      {"t_unset", "{notCheckStep= true, isComplete= true}", "t_unset step 2 is never reached"},
      {"t_keyless", R"({need= {{"t_key", 1}}, isComplete= true})", "t_keyless step 1 can't be left"},
      {"t_lost", R"({target= "atlantis", delayTime= 9, isComplete= true})",
       "t_lost step 2 points to atlantis, which is nowhere on the map"},
      {"t_wet", R"({target= "t_reef", delayTime= 9, isComplete= true})",
       "t_wet step 2 points into the water"},
      {"t_greedy", R"({need= {{"t_myth", 1}}, isComplete= true})",
       "t_greedy step 2 needs t_myth, which nothing gives by level 1"},
  };
  // The reef has to be a known place, or t_wet would be reported as pointing nowhere, like t_lost.
  main::location->init(
      main::location->newObj(listOf(R"({id= "t_reef", x= 3.5, y= 0.6})"), "location_default"));
  for (const auto& [id, steps, fault] : cases) {
    const Key questId = std::string_view(id);
    main::quest->init(
        listOf(std::string("{checkToStart= true, stepList= {{}, ") + steps + "}}").set("id", questId));
    // A defect may bring further faults along, so the expected one need only be among them; the
    // sound quest allows none.
    if (fault)
      EXPECT_THAT(playQuest(questId), testing::Contains(fault));
    else
      EXPECT_THAT(playQuest(questId), testing::IsEmpty());
    // Taken out again, so that no quest is played with the previous one still in the table.
    main::quest->table.set(questId, {});
  }
}

}  // namespace vastel
