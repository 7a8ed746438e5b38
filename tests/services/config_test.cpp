/*
 * Loads the project's own configuration and checks lookups in it, the completed looks of the
 * traveller on the map, and the choice of difficulty. The expected numbers are those of the
 * shipped data, so a change of balance there has to be followed here. Both services are made anew
 * for each test and removed after it.
 */
#include <gtest/gtest.h>

#include "base/registry.h"
#include "engine/files.h"
#include "folders.h"
#include "services/config/config.h"
#include "services/config/hard.h"

namespace vastel {
namespace {

class ConfigTest : public testing::Test {
 protected:
  void SetUp() override {
    engine::setFolder(engine::Folder::resources, projectFolder());
    main::config.make().initAll();
    main::hard.make().initAll();
  }
  // The services and the strings are global, so they are cleared here; otherwise the name that one
  // test sets would reach the next.
  void TearDown() override {
    SlotBase::clearAll();
    strings = Value::table();
  }
};

TEST_F(ConfigTest, AnswersAlongKeyPaths) {
  const Config& config = *main::config;
  EXPECT_EQ(config.game.get("deathTable", "timeSkip").number(), 86400);
  // A missing key gives a value that is nothing, at the end of a path as well as in an empty
  // table, rather than an error.
  EXPECT_TRUE(config.game.get("deathTable", "nothing").isNothing());
  EXPECT_TRUE(config.seasonEvent.get("anything").isNothing());
  EXPECT_EQ(config.map.get("radiationLevel", 4, 1).number(), 6);
  // The value is only about 1.8e-8, so the margin has to be this tiny to check some twelve digits;
  // a usual one such as 1e-9 would hardly test it.
  EXPECT_NEAR(config.map.get("oneStep").number(), 1.0 / 512 / 109090.9090909091, 1e-20);
  EXPECT_EQ(config.online.get("giftBanItems").length(), 158);
  EXPECT_EQ(config.editor.get("stateWorth", "radiation").number(), -3);
}

TEST_F(ConfigTest, CompletesEveryLookOfTheTraveller) {
  const MapPlayerConfig& looks = main::config->mapPlayer;
  for (const auto& [id, look] : looks.get("charTable")) {
    EXPECT_EQ(look["moveSequence"].length(), 6) << id.text();
    // Five grounds with three pieces each make 15 widths that every look must have, whether its
    // own or filled in.
    for (const Key ground : {"default", "water", "waterWinter", "forest", "miniloc"})
      for (const Key piece : {"character", "shadow", "circle"})
        EXPECT_TRUE(look.get("biomeTable", ground, piece, "width")) << id.text() << ground.text();
  }
  EXPECT_EQ(looks.getValue("raft", "biomeTable", "waterWinter", "character").get("width").number(), 0.7);
  EXPECT_TRUE(looks.getValue("raft", "biomeTable", "water", "shadow")["isVisible"].isFlag());
  EXPECT_EQ(looks.getValue("raft", "biomeTable", "forest", "character").get("alpha").number(), 0.6);
  // The raft fades to 0.6 in the forest, but the moto sets no alpha there, and completing the
  // looks must not invent one.
  EXPECT_FALSE(looks.getValue("moto", "biomeTable", "forest", "character").get("alpha"));
}

TEST_F(ConfigTest, KnowsTheDifficultyOfEveryRecord) {
  const Hard& hard = *main::hard;
  const struct {
    Value record;
    const char* id;
  } cases[] = {{Value::record({{"hardId", "hard"}, {"online", true}}), "hard"},
               {Value::record({{"online", true}}), "online"},
               {Value::record({{"hard", 1.25}}), "hard"},
               {Value::record({{"hard", 1.2}}), "normal"},
               {Value::record({{"hard", 0.5}}), "easy"},
               {{}, "easy"}};
  for (const auto& [record, id] : cases) EXPECT_EQ(hard.getHardId(record), Key(id));
}

TEST_F(ConfigTest, AnswersForTheCurrentDifficulty) {
  Hard& hard = *main::hard;
  // Asked before any record is set, so this is the answer without a current game.
  EXPECT_EQ(hard.getValue("deathExpLost").number(), 0.75);
  Value record = Value::record({{"hardId", "hard"}});
  // Returns a reference to the local record, so it may be called only while this test's body runs.
  hard.currentRecord = [&]() -> const Value& { return record; };
  EXPECT_EQ(hard.getValue("enemyHpMult").number(), 1.05);
  EXPECT_NEAR(hard.getValue("foodDecay").number(), 1.0 / 60, 1e-14);
  EXPECT_EQ(hard.getValue("biomeZoneRadiation")[10].number(), 13);
  EXPECT_TRUE(hard.getValue("hpBaseRegen").isNothing());
  // The name is looked up in the strings under the id of the current difficulty.
  strings = Value::record({{"hard", "Merciless"}});
  EXPECT_EQ(hard.getName(), "Merciless");
  std::string order;
  for (const Value& set : hard.getObjList()) order += set["id"].str() + " ";
  // The order is fixed, from the easiest up with online last; the loop leaves a space after each
  // id, also the last.
  EXPECT_EQ(order, "easy normal hard online ");
}

}  // namespace
}  // namespace vastel
