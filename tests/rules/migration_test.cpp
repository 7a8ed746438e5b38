/*
 * Checks how saves of earlier versions are brought up to the current one, from whole files down to
 * single steps. A test either writes an old save to disk and starts the game on it, or puts a
 * record straight into main::character and runs main::versionSwitch. The outcome is read back
 * through record(), owned() and the game's own objects, all of which share the main:: globals, so
 * the record must be in place before a step is called.
 */
#include <gtest/gtest.h>

#include "base/constants.h"
#include "engine/codec.h"
#include "errors.h"
#include "fixture.h"
#include "old_saves.h"
#include "rules/account/profile.h"
#include "rules/allies/ally.h"
#include "rules/events/random_event.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/migration/old_record.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/storage/file.h"
#include "services/storage/installation.h"

namespace vastel {
namespace {

using migration::record;
using Goods = std::map<std::string, double>;

class MigrationTest : public testing::Test, protected HeadlessGame {
 protected:
  MigrationTest() : HeadlessGame(true) {}

  void load(const Value& save) {
    main::file->saveRecord("data_1.txt", save);
    launch();
    main::game->start();
  }
  // All that lies anywhere, but for what the shop gives to every game.
  static Goods owned() {
    // Amounts are summed per id over all the stacks, so two stacks of one axe each count as axe 2,
    // and a move between places changes nothing.
    Goods goods;
    for (const Value& list : migration::everywhere())
      for (const Value& stack : list.items())
        if (const std::string id = stack[1].str(); !id.starts_with("premium_") && id != "raven_cage")
          goods[id] += Inventory::getInfoQuantity(stack);
    return goods;
  }
  // One migration on a record with these fields.
  static void run(int version, const std::string& fields) {
    // The step is called alone, by its version and without bringUpToDate, so no other step can
    // blur the result. at() throws if there is no such step.
    main::character->table = fromJson(fields);
    main::versionSwitch->table.at(version)();
  }
};

TEST_F(MigrationTest, TheOldestSaveInTheOldestFileComesAlongWithAllItOwns) {
  // Serialised once, because the signature must be taken over exactly the bytes that follow it in
  // the file.
  const std::string text = toJson(old_saves::of629());
  main::file->saveRecord("other", Value::table());  // which makes the keys
  engine::writeFile(
      "data1",
      engine::hmacSha512(text, *installation("saveSignature", [] { return std::string(); })) + "\n" + text);
  launch();
  main::game->start();

  EXPECT_EQ(record()["version"].whole(), CURRENT_VERSION);
  // Whole maps are compared, so a thing that appears from nowhere fails the test just as a lost
  // one does.
  EXPECT_EQ(owned(), (Goods{{"axe", 2},
                            {"shotgun_ammo", 30},
                            {"hunter_armor", 1},
                            {"plague_mask", 1},
                            {"wood", 50},
                            {"nail", 12},
                            {"gas", 104000},
                            {"iron", 7},
                            {"salt", 90},
                            {"tea", 5},
                            {"base_ticket", 1}}));
  EXPECT_EQ(main::inventory->getItemDepreciation("axe").number(), 40.123);
  EXPECT_EQ(main::level->getHeroValue("level"), 25) << "one and a half of six crafts";
  EXPECT_EQ(main::ally->getLevel("wolf"), 50);
  EXPECT_EQ(toJson(record()["petsOld"]), R"(["wolf_lvl5","wolf_lvl2"])");
  EXPECT_EQ(record()["hardId"].text(), "hard");
  EXPECT_EQ(record().get("baseNpcTable", "base_olonec", "rep").whole(), 700);
  EXPECT_EQ(migration::mainStep(), 8);
  EXPECT_FALSE(migration::findWith("questList", "id", "guide"));
  EXPECT_TRUE(migration::findWith("randomEventList", "eventId", "blue_porch"));
  EXPECT_FALSE(migration::findWith("randomEventList", "eventId", "rival"));
  EXPECT_TRUE(main::file->check("data1"));
}

TEST_F(MigrationTest, LaterSavesLoseOnlyWhatIsMeantAndPlayOn) {
  for (const int version : {694, 720}) {
    SCOPED_TRACE(version);
    main::character->table = old_saves::since(version, 20);
    Goods expected = owned();
    for (const char* merged : {"hunter_armor_1", "hunter_armor_2", "hunter_armor_3", "hunter_armor_4",
                               "hunter_armor_5", "a_chemistry_station"})
      expected.erase(merged);
    // Five numbered armours become five of hunter_armor, and the station one chem_reactor.
    // insert() leaves an existing key alone, so these amounts apply only while the old save holds
    // none of the three ids itself.
    expected.insert({{"hunter_armor", 5}, {"chem_reactor", 1}, {"rope", 3}});
    // Coins and the sign go, and one base_ticket comes, just on the way from 694; a save of 720
    // keeps what it has of them.
    if (version == 694) expected.erase("coins"), expected.erase("hunter_sign"), expected["base_ticket"] = 1;

    const Value save = old_saves::since(version, 20);
    // Emptied before loading, so that what is compared below cannot be left over from the counting
    // above.
    main::character->table = Value::table();
    load(save);
    EXPECT_EQ(owned(), expected);
    EXPECT_EQ(main::level->getHeroValue("exp"), main::level->getLevelExp(30));
    EXPECT_EQ(main::level->getHeroValue("pointPerk"), 2);
    EXPECT_EQ(main::ally->getObjInfo("raven")["exp"].number(), main::ally->getLevelExp("raven", 5));
    EXPECT_EQ(migration::mainStep(), version == 694 ? 31 : 30);
    EXPECT_TRUE(main::randomEvent->getEventForQuest("searchOfTruth")) << "the story has somewhere to go";
    // The record must also be found under a name with its old version, such as data_1_v694.txt,
    // with this perk still in it.
    EXPECT_TRUE(
        main::file->loadRecord("data_1_v" + std::to_string(version) + ".txt")["perkTable"]["artilleryman"]);

    // A second run over a record that is up to date must change nothing in its JSON.
    const std::string once = toJson(record());
    main::versionSwitch->bringUpToDate();
    EXPECT_EQ(toJson(record()), once);
    engine::advance(20000);
  }
}

TEST_F(MigrationTest, AnUpdateForgetsNobodyWhomAStoryHasCounted) {
  main::quest->addQuest({.id = "project_emba", .stepId = 7});
  const Value story = main::quest->getInfo("project_emba");
  // Puts a 1 in the second place of the kill goal, as if the story had begun to count. The text is
  // taken after this, so a count lost in the update would show.
  Value(story["stepInfoList"][1]["needKillUnit"]).set(2, 1);
  const std::string before = toJson(story);
  record().set("version", CURRENT_VERSION - 1);
  main::versionSwitch->bringUpToDate();
  EXPECT_EQ(toJson(story), before);
}

TEST_F(MigrationTest, ASaveThatCannotBeMigratedIsRefusedAndLeftAlone) {
  expectError("cannot be migrated");
  main::file->saveRecord("data_1.txt", old_saves::since(720, 1));
  const auto before = main::file->load("data_1.txt");
  // Step 750 lies ahead of a save of 720. It asks for both kinds of saving before it throws, as a
  // half-migrated record must not reach the file by either way.
  main::versionSwitch->table[750] = [] {
    main::game->saveNow();
    main::game->save();
    throw std::runtime_error("on purpose");
  };
  main::game->start();
  // Gives a postponed save the time to happen if one is pending; quit() then gives the way out of
  // the game the same chance.
  engine::advance(20000);
  EXPECT_TRUE(main::interface->isOpen("message"));
  quit();
  launch();
  EXPECT_EQ(main::file->load("data_1.txt"), before);
}

TEST_F(MigrationTest, NoFieldOfTheWrongKindStopsAStep) {
  // One record with many fields at once: a generated save, the fields of the oldest one over it,
  // and empty tables for further keys.
  Value all = old_saves::since(629, 1);
  for (const auto& [key, value] : old_saves::of629()) all.set(key, value);
  for (const Key key : {"tutorial", "randomEvent", "randomEventList", "randomEventArea", "barQuestList",
                        "npcState", "workshopTable", "traderTable", "shopPurchase", "outerStashList",
                        "lootedArea", "storyId", "barQuestDisposable"})
    all.set(key, Value::table());
  all.set("reformInventory", false);
  for (const auto& [key, value] : all)
    for (const char* wrong :
         {"null", "7", R"("text")", R"([1,"two",[3],{"id":[4]},true])", R"({"a":1,"b":{"id":false}})"}) {
      // The version decides which steps run, so a wrong one would test something else.
      if (key == Key("version")) continue;
      // Copied for each try, so that one field is wrong at a time and no run sees the changes of
      // another.
      main::character->table = all.copy().set(key, fromJson(wrong));
      main::versionSwitch->bringUpToDate();
      EXPECT_EQ(record()["version"].whole(), CURRENT_VERSION) << key.text() << " = " << wrong;
    }
}

TEST_F(MigrationTest, SingleStepsKeepTheirRules) {
  const struct {
    int version;
    // Only the field named by key is compared, not the rest of the record. Two cases by numbers:
    // in step 695 eventNum is 4 and x stands second in the list, so its new id is 4 + 2 = 6. In
    // step 700 two events "e" share area a, and the later one, 2, takes over the area and the
    // current event; with "e" and "f" nothing changes.
    const char *before, *key, *after;
  } cases[] = {
      {630, R"({"lootLimit":{"checkpoint_3":1,"m_1*1-atlantis":2}})", "lootArea", R"({"checkpoint_3":1})"},
      {662, R"({"quests":{"searchOfTruth":1},"position":{"x":9,"y":5}})", "quests", R"({"searchOfTruth":4})"},
      {662, R"({"storyId":"darkness","episodeId":9})", "episodeId", "7"},
      {671, R"({"tutorial":{"id":8,"stepId":2,"list":[1,2]}})", "tutorial", R"({"id":7,"list":[1]})"},
      {672,
       R"({"randomEventArea":{"a":1},"randomEventList":[{"id":1,"areaId":"a"},{"id":2,"areaId":"a"},{"id":3,"areaId":"b"}]})",
       "randomEventList", R"([{"id":2,"areaId":"a"}])"},
      {674, R"({"hard":1})", "hardId", R"("normal")"},
      {694, R"({"inventory":[["plague_mask"],["plague_mask"],["demon_mask"]],"shopPurchase":[{"id":1020}]})",
       "shopPurchase", R"([{"id":1020},{"id":1024,"count":1}])"},
      {695, R"({"randomEventId":"x","randomEventList":[{"id":"y"},{"id":"x"}],"eventNum":4})",
       "randomEventId", "6"},
      {695, R"({"npcState":{"svetlana_new":4,"boris":2,"nobody":1}})", "npcKeyTable",
       R"({"boris":2,"svetlana":2})"},
      {695, R"({"questList":[{"id":"searchOfTruth","stepId":50}]})", "questList",
       R"([{"id":"searchOfTruth","stepId":46}])"},
      {695, R"({"position":{"x":3.85,"y":2.2},"questList":[{"id":"searchOfTruth","stepId":13}]})",
       "questList", R"([{"id":"searchOfTruth","stepId":20}])"},
      {700,
       R"({"randomEventArea":{"a":1},"randomEventList":[{"id":1,"eventId":"e","areaId":"a"},{"id":2,"eventId":"e","areaId":"a"}]})",
       "randomEventArea", R"({"a":2})"},
      {700,
       R"({"randomEventArea":{"a":2},"randomEventList":[{"id":1,"eventId":"e","areaId":"a"},{"id":2,"eventId":"f","areaId":"a"}]})",
       "randomEventArea", R"({"a":2})"},
      {700,
       R"({"randomEventId":1,"randomEventList":[{"id":1,"eventId":"e","areaId":"a"},{"id":2,"eventId":"e","areaId":"a"}]})",
       "randomEventId", "2"},
      {695, R"({"randomEventAreaId":"Kr.Holm","randomEventArea":{"Kr.Holm":1}})", "randomEventAreaId",
       R"("kr_holm")"},
      {706, R"({"questList":[{"id":"searchOfTruth","stepId":40}]})", "questList",
       R"([{"id":"searchOfTruth","stepId":44}])"},
      {707,
       R"({"barQuestDisposable":{"toy_story":1,"cold_footprints":1},"questList":[{"id":"new_year2020","stepId":3}]})",
       "barQuestDisposable", R"({"toy_story":1})"},
      {789, R"({"areaUnlockTable":{"ny_enemy_base_55":1,"door":1}})", "areaUnlockTable", R"({"door":1})"},
  };
  // Counts the steps in the whole table, not the cases above: whoever adds or removes a step must
  // change this number.
  EXPECT_EQ(main::versionSwitch->table.size(), 34u);
  for (const auto& [version, before, key, after] : cases) {
    run(version, before);
    EXPECT_TRUE(record()[std::string(key)].sameAs(fromJson(after)))
        << version << ": " << toJson(record()[std::string(key)]);
  }
}

TEST_F(MigrationTest, RetiredThingsAreConvertedUpToALimit) {
  main::config->game.table.set("itemConvertTable", fromJson(R"({"old_nail":[["nail",2]]})"));
  // At two nails each, 25000 would make 50000, yet 20000 come out. No old nails may remain either,
  // since owned() would list them.
  main::character->table =
      Value::record({{"inventory", Value::list({Inventory::newInfo("old_nail", 25000)})}});
  main::versionSwitch->table.at(698)();
  EXPECT_EQ(owned(), (Goods{{"nail", 20000}}));
}

TEST_F(MigrationTest, WhatIsNewIsTheNewestEditionAfterTheLastOneSeen) {
  main::versionSwitch->whatNews(791);
  EXPECT_FALSE(main::interface->isOpen("version_info"));
  main::profile->edit("version", 700);
  main::profile->versionSwitch();
  // Although 700 was seen last, the list has a single entry, edition 791, at place 1 because lists
  // count from one.
  const Value list = screens().opened.back().parameters["versionList"];
  ASSERT_EQ(list.length(), 1);
  EXPECT_EQ(list[1]["versionNum"].whole(), 791);
  EXPECT_EQ(list[1]["versionInfo"]["textList"].length(), 11);
}

}  // namespace
}  // namespace vastel
