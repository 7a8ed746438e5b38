/*
 * Checks the quest log against small quests written in the tests: what it lists, which page it
 * shows, where the arrows on the map lead and how a job is dropped. The fixture empties the quest
 * table, starts a game, creates the screens and only then adds its own quests. The tests open the
 * log, run its buttons and read back the texts of its rows. The quest rules and the screen share
 * the chosen quest, so opening a page also moves the arrows.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/text.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/survivor/game.h"
#include "screens/map/world_map.h"
#include "screens/quests/step_panel.h"
#include "screens/shown_game.h"
#include "services/storage/cache.h"
#include "test_items.h"

namespace vastel {

using testing::ElementsAre;

class QuestLogTest : public testing::Test, protected ShownGame {
 protected:
  QuestLogTest() {
    // Leaves no quest of the real content, so the lists hold just what a test has put in.
    main::quest->table = Value::table();
    main::setting->edit("tutorial", 0);
    main::game->start({.isNew = true, .hardId = "normal"});
    main::interface->createAll();
    main::quest->initList(listOf(R"({
      {id= "a", stepList= {{text= "First"}, {text= "Second", textExtra= "Aside", nextId= {3, 4}, notCheckStep= true},
        {text= "Done", placeId= "moscow", need= {{"soap", 2}}, exp= 5, isComplete= true},
        {isExtraQuest= true, notCheckStep= true}}},
      {id= "b", stepList= {{text= "Other"}, {notCheckStep= true}}}})"));
    // Quest a goes through step 1 to step 2, so its page has an earlier step to leaf back to,
    // while b stands at its first.
    for (const auto& [id, step] : {std::pair<Key, int>("a", 1), {"a", 2}, {"b", 1}})
      main::quest->addQuest({.id = id, .stepId = step});
  }
  // Without an info the log chooses the quest itself, and with one it opens on that quest.
  static void open(const Value& info = {}) {
    screens().openCategory(Value::record({{"id", "quest_list"}, {"questInfo", info}}), "quest");
  }
  static Widget part(Key id) { return screen("quest_list")[id]; }
  static std::vector<Widget> rows(Key id) { return ScrollWidget(part(id)).rows(); }
  // A row without words gives an empty string, which keeps the place of each row in the expected
  // lists.
  static std::vector<std::string> texts(Key id) {
    std::vector<std::string> all;
    for (const Widget& row : rows(id)) all.push_back(row.find("text").getText());
    return all;
  }
};

TEST_F(QuestLogTest, FollowsTheQuestsAndDrawsNothingAnewWhileTheyStand) {
  open();
  // Headings are rows too, so the first quest has index 1 in these vectors.
  EXPECT_THAT(texts("list"), ElementsAre(tr("mainQuest"), "a", "b"));
  EXPECT_THAT(texts("page"), ElementsAre("Second", "", "", "Aside"));
  EXPECT_TRUE(rows("list")[2]["new"]->isVisible);
  EXPECT_FALSE(part("cancel")->isVisible || part("next")->isVisible);
  // The widgets themselves are compared below, not their texts: a list built again with the same
  // words would fail.
  const std::vector<Widget> list = rows("list"), page = rows("page");
  screens().update("quest_list");
  EXPECT_TRUE(rows("list") == list && rows("page") == page);

  main::button->run(part("last"));
  EXPECT_EQ(texts("page")[0], "First");
  EXPECT_TRUE(rows("page")[1]["target"] && part("next")->isVisible && !part("last")->isVisible);
  // Step 3 has isComplete, so a moves below the heading of finished quests, and its page follows
  // to the new step.
  main::quest->addQuest({.id = "a", .stepId = 3});
  engine::advance(1000);
  EXPECT_THAT(texts("list"), ElementsAre(tr("mainQuest"), "b", tr("complete"), "a"));
  EXPECT_THAT(texts("page"), ElementsAre("Done"));

  main::button->run(rows("list")[1]);
  EXPECT_THAT(texts("page"), ElementsAre("Other"));
  // Choosing a row makes its quest the current one, and as both have now been looked at nothing
  // counts as new.
  EXPECT_EQ(main::quest->getCurrentQuest(), main::quest->getInfo("b"));
  EXPECT_FALSE(main::quest->checkNewQuest());
}

TEST_F(QuestLogTest, AQuestThatIsGoneGivesWayToTheFirst) {
  // The info is fetched before the removal, so the log is opened with a quest that no longer
  // stands in the list.
  const Value gone = main::quest->getInfo("b");
  main::quest->remove("b");
  open(gone);
  EXPECT_EQ(part("title").getText(), "a");
  main::quest->remove("a");
  screens().update("quest_list");
  EXPECT_TRUE(rows("list").empty() && rows("page").empty() && part("empty")->isVisible);
}

TEST_F(QuestLogTest, AJobComesFirstAndCanBeGivenUp) {
  main::barQuest->init(listOf(R"({id= "job", isArrowMap= true, stepList= {{text= "Fetch"},
    {need= {{"soap", 1}}, needLooted= {{"moscow"}, {"fedia_garage"}}, isComplete= true}}})"));
  main::barQuest->addQuest({.id = "job"});
  open(main::quest->getInfo("a"));
  EXPECT_THAT(texts("list"), ElementsAre(tr("notComplete"), "job", tr("mainQuest"), "a", "b"));
  // One arrow belongs to the story and one to the job, with the story's first, although the log
  // lists the job first.
  const std::vector<QuestMark> arrows = main::quest->getArrowDataList();
  ASSERT_EQ(arrows.size(), 2u) << "no second arrow leads to where the story goes";
  EXPECT_TRUE(arrows[0].isMainQuest && !arrows[1].isMainQuest);

  main::button->run(rows("list")[1]);
  EXPECT_THAT(texts("page"), ElementsAre("Fetch", ""));
  ASSERT_TRUE(part("cancel")->isVisible);
  // This only asks, and the job goes when the question is confirmed. The page then falls back to
  // a.
  main::button->run(part("cancel"));
  main::button->run(screen("confirm")["confirm"]);
  EXPECT_THAT(texts("list"), ElementsAre(tr("mainQuest"), "a", "b"));
  EXPECT_EQ(part("title").getText(), "a");
}

TEST_F(QuestLogTest, TheArrowsLeadToAPlaceAsLongAsAnyTaskHasOne) {
  // Read anew at each call, since the arrows change with the quest that was opened.
  const auto places = [] {
    std::vector<Key> ids;
    for (const QuestMark& mark : main::quest->getArrowDataList()) ids.push_back(mark.areaId);
    return ids;
  };
  main::quest->initList(listOf(R"({{id= "0", stepList= {{}, {notCheckStep= true}}},
    {id= "c", stepList= {{}, {target= "tula", notCheckStep= true}}}})"));
  for (const Key id : {Key("0"), Key("c")}) main::quest->addQuest({.id = id});
  // Of these quests only a names moscow, in its step 3, to which its present step 2 leads on.
  EXPECT_THAT(places(), ElementsAre("moscow")) << "that which stands first has none";
  open(main::quest->getInfo("c"));
  // Quest b has no place to show, so reading it must not take the arrow away from c.
  open(main::quest->getInfo("b"));
  EXPECT_THAT(places(), ElementsAre("tula")) << "he has only read another";
  // Saves and starts without isNew, so the chosen quest has to come back with the saved game.
  main::game->saveNow();
  main::game->start();
  EXPECT_THAT(places(), ElementsAre("tula")) << "he has come back";
}

TEST_F(QuestLogTest, TheFlagOfAJobComesAndGoesWithIt) {
  main::map.make<WorldMap>();
  worldMap().create();
  // The place stands in step 2, so the flag marks where the job's first step leads on to.
  main::barQuest->init(
      listOf(R"({id= "job", stepList= {{}, {target= "fedia_garage", notCheckStep= true}}})"));
  main::barQuest->addQuest({.id = "job"});
  EXPECT_TRUE(worldMap().questIcon.contains("fedia_garage"));
  main::barQuest->cancel(main::barQuest->getFirstInfo("job"));
  EXPECT_FALSE(worldMap().questIcon.contains("fedia_garage"));
}

TEST_F(QuestLogTest, LeadsToTheMapOrToWhatWasTakenAway) {
  // Stands in for the map and keeps the last place the arrow was sent to.
  struct Pointing : Map {
    Value point;
    void moveArrow(const Value& to) override { point = to; }
  };
  // The map is owned by main::map, and this reference is only a way to look into it after the
  // button has run.
  const Pointing& map = main::map.make<Pointing>();
  open();
  main::button->run(rows("page")[1]["quest_view_on_map"]);
  EXPECT_TRUE(map.point["x"]);
  EXPECT_FALSE(screens().isOpen("quest_list") || screens().isOpen("bg_inventory"));
  open();
  // Set while the log is open, this makes its closing bring up the droplist.
  main::cache->edit("isOpenDroplist", true);
  screens().closeCurrentInterface();
  EXPECT_TRUE(screens().isOpen("droplist"));
}

TEST(QuestLog, GroupsShareSevenColumns) {
  using step_panel::ItemGroup;
  const auto share = [](const char* lists) { return step_panel::getStepParamList(listOf(lists)); };
  // The columns add up to seven: 2 items of giveAll get 3 and 3 items of needAll get 4.
  EXPECT_THAT(share("{needAll= {1, 2, 3}, giveAll= {1, 2}}"),
              ElementsAre(ItemGroup{"giveAll", 2, 3}, ItemGroup{"needAll", 3, 4}));
  // With one item each, seven can't be halved, and the odd column goes to giveAll, which stands
  // first: 4 and 3.
  EXPECT_THAT(share("{needAll= {1}, giveAll= {1}}"),
              ElementsAre(ItemGroup{"giveAll", 1, 4}, ItemGroup{"needAll", 1, 3}));
  // An empty group is left out altogether, and the other gets all seven.
  EXPECT_THAT(share("{needAll= {1}, giveAll= {}}"), ElementsAre(ItemGroup{"needAll", 1, 7}));
}

}  // namespace vastel
