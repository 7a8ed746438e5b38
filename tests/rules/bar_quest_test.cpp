/*
 * Checks jobs taken in bars, from the offer through steps and time limits to the pay. Jobs invents
 * a job under the id odd_job, adds it straight to the hero's list and lets verifyAll move it on.
 * Board sets up the offers and waiting slots of one base and checks how they are refilled, taken
 * and limited. JobImport writes text documents and reads them back into the game's strings. They
 * share the global game, so each fixture starts from a new one with a hero of level 20.
 */
#include <gmock/gmock.h>

#include <sstream>

#include "base/helpers.h"
#include "job_seeker.h"
#include "rules/account/server.h"
#include "rules/craft/craft.h"
#include "services/storage/cache.h"
#include "test_items.h"

namespace vastel {

using namespace seeker;
using testing::HasSubstr;

class Jobs : public testing::Test, protected HeadlessGame {
 protected:
  Jobs() { beginGame(20); }
  // Adds the job without asking whether it may be offered. The returned record follows later
  // steps.
  static Value take(const std::string& fields) {
    invent(fields);
    jobs().addQuest({.id = "odd_job", .baseId = "base_olonec"});
    return jobs().getFirstInfo("odd_job");
  }
  // Works out one reward entry for a job of the given minutes. Note that entry comes first here
  // but last in getDecodeReward.
  static Value reward(const std::string& entry, const std::string& info, double minutes = 1) {
    return jobs().getDecodeReward(Value::record({{"minuteGen", minutes}}), listOf(info), listOf(entry));
  }
  static double held(Key id) { return main::inventory->getItemCountAll(id); }
};

// The hero is level 20 and stands at base_olonec. A single level is a minimum, a pair includes its
// upper end, and isInvert turns a condition round. A needBases that names just the offering base
// isn't met.
TEST_F(Jobs, WhatMayBeOffered) {
  base().addNpcRep("barman", 5);
  const std::pair<const char*, bool> cases[] = {
      {"level= {10, 20}", true},
      {"level= {10, 19}", false},
      {"level= 20", true},
      {"level= 21", false},
      {R"(needLanguage= {"xx"})", false},
      {R"(needBases= {"base_olonec"})", false},
      {R"(needBases= {"base_tver"})", true},
      {R"(needNpcRep= {{"barman", 5, ">="}})", true},
      {R"(needNpcRep= {{"barman", 5, isInvert= true}})", false},
      {R"(needNpcRepLevel= {{"barman", 1, ">="}})", false},
      {R"(needQuestState= {{"nothing", 1}})", false},
      {"stepList= {{}, {isNeedNearBase= true}}", true},
  };
  for (const auto& [fields, isOffered] : cases)
    EXPECT_EQ(jobs().checkOffer(invent(fields), {.baseId = "base_olonec"}), isOffered) << fields;
  // The last job of the table was open at level 20 and is closed at 19.
  become(19);
  EXPECT_FALSE(jobs().checkOffer(jobs().table["odd_job"], {.baseId = "base_olonec"}));
  // notCheck waives the level but not needBases.
  EXPECT_TRUE(jobs().checkOffer(invent("level= 50"), {.notCheck = true}));
  EXPECT_FALSE(jobs().checkOffer(invent(R"(needBases= {"base_tver"})"), {.notCheck = true}));
}

// Step 9 doesn't exist, so 3 is the first open one in the order of nextId. The pass stops there,
// though step 4 could follow.
TEST_F(Jobs, OneStepAPassAndOfTwoOpenOnesTheFirst) {
  const Value info = take(
      R"(stepList= {{nextId= {9, 3, 2}}, {give= {{"tea", 1}}}, {give= {{"wax", 1}}}, {isComplete= true}})");
  EXPECT_EQ(info["id"].whole(), 1);
  jobs().verifyAll();
  EXPECT_EQ(info["stepId"].whole(), 3);
  // Tea counts one and wax two, so with single gifts a sum of 2 means one wax and no tea.
  EXPECT_EQ(held("tea") + 2 * held("wax"), 2);
  // raiseStep doesn't lead back to a smaller step, while the event below moves the job to its last
  // step and so ends it.
  jobs().raiseStep("odd_job", 2);
  EXPECT_EQ(info["stepId"].whole(), 3);
  main::craft->run({.event = listOf(R"({setBarQuestStep= {{"odd_job", 4}}})"), .notInventoryCheck = true});
  EXPECT_FALSE(jobs().getQuestInfo(1));
  // The number of a finished job isn't used again: the next one gets 2.
  EXPECT_EQ(take("stepList= {{}}")["id"].whole(), 2);
}

// The clock reaches the limit of 100 in both rounds. Without the piano the job fails and gives
// wax. With it the last step is reached in the same pass, so tea is paid and the wax stays at 1.
// The cancel afterwards must change nothing, since the job is already over.
TEST_F(Jobs, TimeRunsOutUnlessTheLastStepIsReachedInTheSamePass) {
  for (const bool hasIt : {false, true}) {
    const std::string fields = R"(timeFail= 100, isDisposable= true, category= "order",
        stepList= {{}, {need= {{"piano", 1, true}}, isComplete= true}},
        rewardList= {{give= {{"tea", 1}}}}, failList= {{give= {{"wax", 1}}}})";
    const Value info = take(fields);
    main::character->edit("seconds", 100, "+");
    if (hasIt) main::inventory->give({.id = "piano", .quantity = 1}, false);
    jobs().verifyAll();
    jobs().cancel(info);
    EXPECT_EQ(held("wax"), 1);
    EXPECT_EQ(held("tea"), hasIt);
    // A disposable job is used up by success but can be offered again after a failure.
    EXPECT_EQ(jobs().checkOffer(jobs().table["odd_job"], {}), !hasIt);
  }
  // One failure and one success together make 2, so the failed job counts too.
  EXPECT_EQ(main::character->get("statistics", "barQuestComplete", "base_olonec").whole(), 2);
}

// The row is taken out of the table while the job is in hand. The two lengths are added, so both
// the job and its stash must be gone.
TEST_F(Jobs, AJobThatIsNoLongerKnownIsDroppedUnpaid) {
  jobs().addQuest({.id = "ambush", .baseId = "base_olonec"});
  jobs().table.set("ambush", {});
  jobs().verifyAll();
  EXPECT_EQ(main::character->get("barQuestList").length() + main::character->get("outerStashList").length(),
            0);
}

TEST_F(Jobs, ADeathFailsACarriageAndWhatItCostIsWonBackOnce) {
  jobs().addQuest({.id = "order_delivery", .baseId = "base_olonec"});
  for (int deaths = 0; deaths < 2; ++deaths) {
    main::character->die();
    engine::advance(5000);
  }
  ASSERT_EQ(jobs().getHaveInfoList().size(), 1u);
  EXPECT_EQ(held("delivery_crate"), 0);
  // What he has now plus what waits to be won back. The first pass must not yet pay it in full.
  const double due = main::level->getHeroValue("exp") + main::level->getHeroValue("expRecovery");
  jobs().verifyAll();
  EXPECT_LT(main::level->getHeroValue("exp"), due);
  main::character->edit("seconds", 2 * 86'400, "+");
  // The second pass would show a loss that is given back twice.
  for (int passes = 0; passes < 2; ++passes) jobs().verifyAll();
  EXPECT_EQ(main::level->getHeroValue("exp"), due);
}

// The generated pay grows with the minutes: reputationGen 2 over 2 minutes gives 20, and 1.5 over
// 1 minute gives 7.5, rounded to 8.
TEST_F(Jobs, WhatIsGenerated) {
  const std::string level25 = R"({rewardLevel= 25, baseId= "base_olonec"})";
  const Value both = reward("{expGen= 1, reputationGen= 2}", level25, 2);
  EXPECT_EQ(both["exp"].whole(), 130);
  EXPECT_EQ(both["rep"].whole(), 20);
  EXPECT_EQ(reward("{reputationGen= 1.5}", level25)["rep"].whole(), 8);
  const auto pay = [](const std::string& entry, const std::string& info) {
    return reward(entry, info)["addCurrency"][2].whole();
  };
  // The generated sum replaces the 999 written in the entry.
  EXPECT_EQ(pay(R"({currencyWorthGen= 1, addCurrency= {{"black_ruble", 999}}})", "{rewardLevel= 1}"), 45);
  EXPECT_EQ(pay("{currencyWorthGen= 1}", R"({rewardLevel= 1, baseId= "base_chelyabinsk"})"), 85);
  EXPECT_EQ(pay("{currencyWorthGen= 1}", "{rewardLevel= 50}"), 70);
  EXPECT_EQ(pay("{currencyWorthGen= 0, currencyWorthAdd= {{5, 1}, {10, 20}, {25, 40}}}", "{}"), 20);
  EXPECT_EQ(pay("{currencyWorthGen= 0, currencyWorthAdd= {{5, 30}, {10, 40}}}", "{}"), 10);
  // The distance runs to rewardBaseId, although nearBaseId names another base. The product is
  // rounded like other rewards.
  EXPECT_EQ(pay("{currencyWorthGen= 0, currencyWorthKmMult= 1}",
                R"({baseId= "base_olonec", rewardBaseId= "base_tver", nearBaseId= "base_omsk"})"),
            math2::roundingRewardValue(base().getDistanceBetweenBase(base("base_tver")) * 0.8));
  main::level->boost.buy(3600);
  EXPECT_EQ(reward("{exp= 100, expGen= 1}", level25, 2)["exp"].whole(), 330);
  // A hero of 40 gets 27 for the same level 25 job that brought 130 at level 20.
  become(40);
  EXPECT_EQ(reward("{expGen= 1}", level25, 2)["exp"].whole(), 27);
}

// Wax starts at level 21, so a hero of 20 is asked for tea. Three goods at 1.5 apiece make 4.5,
// rounded up to 5.
TEST_F(Jobs, TheBarAndTheLogListThePayEachInItsOrder) {
  const Value info = take(R"(generateItemTable= {goods= {{"tea", 1.5}, {"wax", 1, level= 21}}},
      stepList= {{}, {need= {{"goods", 3}}, needLevel= {30}, isComplete= true}},
      rewardList= {{exp= 7, reputation= 3, give= {{"rope", 2}}, addCurrency= {{"black_ruble", 9}}}})");
  const Value job = jobs().table["odd_job"];
  EXPECT_TRUE(
      jobs()
          .getRewardInfoDesc(jobs().getRewardInfo(job, info))
          .giveAll.sameAs(listOf(R"({{"rep_olonec", 3}, {"exp", 7}, {"black_ruble", 9}, {"rope", 2}})")));
  // The same four rewards, but here money and goods come before exp and reputation.
  const QuestDescription told = jobs().getDescription(job, {.info = info});
  EXPECT_TRUE(
      told.giveAll.sameAs(listOf(R"({{"black_ruble", 9}, {"rope", 2}, {"exp", 7}, {"rep_olonec", 3}})")));
  EXPECT_TRUE(told.needAll.sameAs(listOf(R"({{"tea", 5, countAll= 0}, {"lvl", 30, countAll= 20}})")));
}

TEST_F(Jobs, WhatAnOldSaveStillOwesIsPaidOnce) {
  // Saves hold the two kinds in different shapes: items as a list of pairs, currency as one flat
  // pair. The second update must find nothing left to pay.
  main::character->edit("questRewardList",
                        listOf(R"({{itemList= {{"tea", 2}}}, {addCurrency= {"black_ruble", 5}}})"));
  for (int times = 0; times < 2; ++times) jobs().updateStepList({});
  EXPECT_EQ(held("tea"), 2);
  EXPECT_EQ(main::level->getCurrency("black_ruble"), 5);
  EXPECT_FALSE(jobs().checkTakeReward());
}

class Board : public Jobs {
 protected:
  const JobBoard board{base()};
  // Slots run on the server's time and not on the character's clock, so tests shift the stored
  // times instead of moving the clock.
  static double now() { return main::server->getOfflineTime(); }
  // The first so many offers stay, and slots are ready after these many seconds.
  void arrange(int offers, const std::vector<double>& slots) {
    // The base's record must exist before its offers can be filled. The loop below just removes,
    // so offers can't exceed what the reset put up.
    base().makeObjInfo();
    board.resetQuestAll();
    while (board.getQuestList().length() > offers) board.getQuestList().tableOrNull()->removeAt(offers + 1);
    for (const double wait : slots)
      base().getObjInfo().sub("questSlotList").push(Value::record({{"timeComplete", now() + wait}}));
  }
  // Offers on the board first, waiting slots second.
  std::pair<int, int> counts() const {
    return {board.getQuestList().length(), base().getObjInfo()["questSlotList"].length()};
  }
};

// The step names an unknown base, one not yet visited and the current one. Just the last gets new
// offers and loses its slot, and no record is made for base_tver.
TEST_F(Board, AStoryStepFillsItAnewButMakesNoneWhereHeHasNotBeen) {
  arrange(0, {3600});
  main::quest->init(listOf(
      R"({id= "news", stepList= {{setUpdateBarBase= {{"nowhere"}, {"base_tver"}, {"base_olonec"}}}}})"));
  main::quest->addQuest({.id = "news"});
  EXPECT_GT(counts().first, 0);
  EXPECT_EQ(counts().second, 0);
  EXPECT_FALSE(base("base_tver").getObjInfo());
}

TEST_F(Board, ReadySlotsAndOldOffersAreRefilledButOnlyWhileTheServerAnswers) {
  // One of three slots is ready. Without the server nothing moves, and with it two offers and
  // three slots become three and two.
  arrange(2, {0, 3600, 7200});
  main::server->edit("access", false);
  board.updateQuestList();
  EXPECT_EQ(counts(), std::pair(2, 3));
  main::server->edit("access", true);
  board.updateQuestList();
  EXPECT_EQ(counts(), std::pair(3, 2));
  // Lowering timeAdd makes the offers older than an hour. They are replaced in place, so the
  // counts stay and a full 3600 seconds start again.
  for (Value offer : board.getQuestList().items()) offer.edit({"timeAdd"}, 3601, "-");
  board.updateQuestList();
  EXPECT_EQ(counts(), std::pair(3, 2));
  EXPECT_EQ(board.getQuestDataList().front().timeToUpdate, 3600);
  arrange(0, {-5, -4, -3, -2, -1});
  board.updateQuestList();
  EXPECT_EQ(counts(), std::pair(5, 0));
  arrange(3, {1800, 5400});
  // Five places at 3600 seconds make 18'000. With 5400 still to wait, 1 - 5400 / 18'000 = 0.7.
  EXPECT_DOUBLE_EQ(board.getQuestRestockProgress(), 0.7);
  arrange(3, {1e7, 2e7});  // the clock was ahead and is set right
  board.updateQuestList();
  // Two slots of an hour each.
  EXPECT_EQ(board.getQuestRestockTimeLeft(), 7200);
}

TEST_F(Board, TakingQueuesASlotAndKeepsTheTermsOfTheOffer) {
  become(30);
  // Narrows the base to two jobs, so the test knows what the board can offer.
  Value(base().record).set("barQuestList", listOf(R"({"order", "order_delivery"})"));
  arrange(5, {});
  const Value order = board.getQuestList()[1];
  EXPECT_EQ(order["rewardLevel"].whole(), 25);
  // This job isn't on the board, so taking it leaves the offers and slots as they were.
  board.takeQuest(jobs().table["find_dog"]);
  EXPECT_EQ(counts(), std::pair(5, 0));
  for (const Key id : {"order", "order_delivery"}) board.takeQuest(jobs().table[id]);
  EXPECT_EQ(counts(), std::pair(3, 2));
  EXPECT_EQ(board.getQuestRestockTimeLeft(), 7200);
  // What was drawn for the offer goes along with the job and isn't drawn again on taking.
  EXPECT_TRUE(jobs().getFirstInfo("order")["generateItemTable"].sameAs(order["generateItemTable"]));
  EXPECT_EQ(jobs().getFirstInfo("order_delivery")["rewardBaseId"].text(), "base_leningrad");
  EXPECT_GT(main::cache->get("weightAll").number(), 15'000) << "the crate is felt at once";
}

// Jobs in hand count when the board is filled: with these three taken no delivery is offered, and
// a reset brings up just fights and base quests.
TEST_F(Board, WhatIsInHandCountsAgainstTheLimits) {
  Value(base().record).set("barQuestList", listOf(R"({"order_delivery"})"));
  arrange(5, {});
  for (const Key id : {"camp_supply", "line_break", "order"}) jobs().addQuest({.id = id});
  board.updateQuestList();
  EXPECT_TRUE(board.getQuestObjList(listOf(R"({"delivery_item"})")).empty());
  board.resetQuestAll();
  for (const Value& job : board.getQuestObjList())
    EXPECT_THAT(job["category"].str(), testing::AnyOf("fight", "base_quest"));
  // Four hunts still fit beside the three jobs in hand, and the next is refused. The bar_halloween
  // board takes it all the same.
  for (int more = 0; more < 4; ++more) {
    EXPECT_TRUE(board.checkTakeQuest(jobs().table["hunt"]));
    jobs().addQuest({.id = "hunt"});
  }
  EXPECT_EQ(board.checkTakeQuest(jobs().table["hunt"]).reason, strings["haveToMuchQuests"].text());
  EXPECT_TRUE(JobBoard(base("bar_halloween")).checkTakeQuest(jobs().table["hunt"]));
}

TEST_F(Board, AJobThatIsNotPaidForIsNotTaken) {
  const Value job = invent(R"(needEventCurrency= {{"halloween_soul", 5}}, stepList= {{}})");
  arrange(4, {});
  EXPECT_FALSE(board.checkTakeQuest(job) || board.takeQuest(job));
  EXPECT_EQ(counts(), std::pair(4, 0));
  // Six souls less the price of five leave one, so asking costs nothing and taking charges once.
  main::level->addCurrency("halloween_soul", 6);
  EXPECT_TRUE(board.checkTakeQuest(job) && board.takeQuest(job));
  EXPECT_EQ(main::level->getCurrency("halloween_soul"), 1);
  const Base far = base("base_omsk");
  EXPECT_THAT(JobBoard(far).checkTakeQuest(job).reason, HasSubstr(": " + far["questLevelLimit"][1].str()));
}

class JobImport : public Jobs {
 protected:
  // Mixes both kinds of line ending, so the importer has to cope with either.
  static std::string document(const std::string& id) {
    return ">---- Задание " + id + "\r\n>- Текст в баре:\r\nO " + id +
           "\r\n\r\nШаги заданий:\n>- Шаг задания 1 | x\nTo " + id + "\n";
  }
  // Writes the documents except sold_stash, which importWith adds. Without that call the import is
  // refused.
  JobImport() {
    std::istringstream names(
        "order_delivery passenger ambush bandit_camp camp_supply catch_thief destroy_lair hunt loot_details "
        "order "
        "order_delivery2 place_stash reinforcement supply take_stash camp_defence");
    for (std::string id; names >> id;)
      engine::writeFile("base_quest_list/quest_" + id + ".txt", document(id));
    for (const std::string id : {"find_dog", "found_map", "repair_car"})
      engine::writeFile("random_quest_list/quest_" + id + ".txt", document(id));
  }
  static Access importWith(const std::string& events) {
    engine::writeFile("random_quest_list/quest_sold_stash.txt", document("sold_stash") + events);
    return jobs().importObjList();
  }
};

TEST_F(JobImport, ABadDocumentChangesNothing) {
  // A copy, because the Value itself would follow any change and the comparison would prove
  // nothing.
  const Value before = strings["barQuest"].copy();
  EXPECT_FALSE(jobs().importObjList());
  // The broken event line must be reported with the name of its document, and neither the strings
  // nor the output file may be touched.
  EXPECT_THAT(importWith("\n>-- Событие x= 1, y\n").reason, HasSubstr("sold_stash"));
  EXPECT_TRUE(strings["barQuest"].sameAs(before));
  EXPECT_FALSE(engine::readFile("import_bar_quest_language.lua"));
}

TEST_F(JobImport, TextsGoIntoTheGameAndIntoListsThatCanBeRead) {
  // The episode holds quotes, closing brackets and a line break, which must survive being written
  // and read again. The second event is unknown to the game and has no texts.
  ASSERT_TRUE(importWith(
      "\n>-- Событие job_ambush\n>- Эпизод 1\nA \"ford]]\"\nat dusk\n- Действие 1\nWade, boots in hand\n- "
      "Действие 2\nTo hunt\n"
      "\n>-- Событие unknown\n"));
  EXPECT_EQ(story::getChoice(main::randomEvent->table["job_ambush"], 1)["text"].text(),
            "Wade, boots in hand");
  EXPECT_EQ(strings.get("barQuest", "order", "step", 1).text(), "To order");
  // The file holds bare entries, so braces are put round it to read it as one table.
  const Value events = listOf("{" + *engine::readFile("import_random_event_language.lua") + "}");
  EXPECT_EQ(events.get("job_ambush", "episode", 1).text(), "A \"ford]]\"\nat dusk");
  EXPECT_TRUE(events["unknown"]["choice"].isTable());
  const std::string quests = *engine::readFile("import_bar_quest_language.lua");
  EXPECT_THAT(quests, HasSubstr("}\n\nst.passenger= {\n\tname= \"The passenger\",\n\ttext= \"O "
                                "passenger\",\n\tstep= {\n\t\t[1]= \"To passenger\",\n\t}\n}\n\n"));
  // The second choice and the step of hunt share the text "To hunt", so the list names the place
  // of the choice instead of repeating the words.
  EXPECT_THAT(quests, HasSubstr(R"([1]= ["randomEvent","job_ambush","choice",2],)"));
}

}  // namespace vastel
