/*
 * Lays out towns in a headless game and checks them cell by cell: outline, buildings and their
 * mirrored twins, streets, locks, loot and fixed plans. Entering a town puts its sites in place
 * and going to another takes them away, so a test that looks at standing sites calls enter first
 * and then asks Miniloc for a cell. One of the two towns used is built from a seed kept in the
 * character, the other has a fixed plan. Plans are indexed by column, then by row, both counted
 * from 1.
 */
#include <gtest/gtest.h>

#include <set>

#include "base/helpers.h"
#include "base/list_text.h"
#include "fixture.h"
#include "rules/events/random_event.h"
#include "rules/explore/towns/generator.h"
#include "rules/explore/towns/miniloc.h"
#include "rules/land/tile.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"
#include "test_items.h"

namespace vastel {
namespace {

constexpr Key kGenerated = "omsk", kStart = "zapolyarnyi";
// Thirty days of 86400 seconds, in the unit of the character's "seconds".
constexpr double kMonth = 2592000;

class TownsTest : public testing::Test, protected HeadlessGame {
 protected:
  TownsTest() { begin(); }
  // Also called in the middle of a test to replace the running game by a fresh one. The clock is
  // paused, so a test that needs it running has to resume it.
  static void begin() {
    main::game->start({.isNew = true, .hardId = "easy"});
    main::game->timePause();
  }
  static Miniloc& sites() { return *main::miniloc; }
  static Value town(Key id) { return main::location->get(id); }
  static void enter(Key id) { main::character->teleportToArea({.areaId = id}); }
  // What stands in the town that is laid out, and how it is locked.
  static Value survey() {
    // The locks are copied, so that a survey kept from one visit can be compared after the town
    // has been taken away and laid out again.
    Value all = Value::table();
    for (const Value& place : main::game->get("cityMiniloc", "minilocList").items())
      all.push(Value::list({place["id"], place["objId"], copy2(place["lockDataList"])}));
    return all;
  }
};

TEST_F(TownsTest, TheOutlineIsRoundAndIsWalkedFromTheCentre) {
  // The outline is smaller than its square: size 5 has 25 cells, of which 15 belong to the town.
  for (const auto& [size, count] : {std::pair(5, 15u), {6, 22}, {8, 38}, {12, 84}, {20, 230}, {30, 530}})
    EXPECT_EQ(Miniloc::getSpiralList(size).size(), count);
  std::vector<int> numbers;
  // Numbers the cells row by row, so the centre {3, 3} becomes 5 * 2 + 3 = 13 and must come first.
  // The order is compared too, and the shape is not symmetric: corners 1 and 25 are in, 5 and 21
  // are not.
  for (const CityCell cell : Miniloc::getSpiralList(5)) numbers.push_back(5 * (cell.y - 1) + cell.x);
  EXPECT_EQ(numbers, (std::vector{13, 12, 17, 18, 19, 14, 9, 8, 7, 6, 24, 25, 20, 2, 1}));
}

TEST_F(TownsTest, APointFindsItsCellAndNoneBeyondTheEdge) {
  const Value city = town(kGenerated);
  enter(kGenerated);
  // There and back: a cell turned into map coordinates has to give the same cell again, for the
  // whole outline.
  for (const CityCell cell : Miniloc::getSpiralList(city["mini_count"].whole()))
    EXPECT_EQ(Miniloc::getCityCellXY(city, Miniloc::getObjXY(city, cell)), cell);
  EXPECT_FALSE(Miniloc::getObjByXY(city, Miniloc::getObjXY(city, {-3, 4})));
}

TEST_F(TownsTest, ATwinIsTheMirrorImageOfItsBuilding) {
  EXPECT_EQ(sites().get("34f", "type").whole(), 8);
  // In a twin the number in the id and the partId differ: 34f-2 has partId 3 and 34f-4 has partId
  // 2. Read partId and don't take the number from the id.
  EXPECT_EQ(sites().get("34f-2", "partId").whole(), 3);
  EXPECT_EQ(sites().get("34f-4", "partId").whole(), 2);
  EXPECT_EQ(sites().get("34f-1", "image"), sites().get("34-1", "image"));
  EXPECT_TRUE(sites().get("34f-1", "isImageFlipX"));
  EXPECT_FALSE(sites().get("34-2", "image"));
  EXPECT_EQ(sites().get("14f", "road").whole(), 3);
  EXPECT_FALSE(sites().get(1, "toFlipId"));
  EXPECT_TRUE(sites().get("28-2", "tagTable", "fireproof_tag"));
  EXPECT_EQ(sites().getObjName(sites().get("34-1")), "Hospital - Wards");
  const Value city = town(kGenerated);
  const geometry2::Point cell = Miniloc::getObjXY(city, {5, 5});
  // The image lies off the cell's own point by the same distance for both, but to opposite sides:
  // 0.00125 to the right for the building, to the left for its twin.
  EXPECT_NEAR(Miniloc::getObjImageXY(city, sites().get("34-1"), {5, 5}).x - cell.x, 0.00125, 1e-9);
  EXPECT_NEAR(Miniloc::getObjImageXY(city, sites().get("34f-1"), {5, 5}).x - cell.x, -0.00125, 1e-9);
}

TEST_F(TownsTest, EverySiteThatIsNamedExistsWithItsNameAndLocks) {
  // Copied because the next line adds three more lists to it, which would otherwise end up in the
  // shared config.
  Value lists = copy2(sites().config["groupTable"]);
  for (const char* name : {"roadList", "houseList", "ruinList"}) lists.push(sites().config[name]);
  std::set<Key> named;
  for (const auto& [name, entries] : lists)
    for (const Value& entry : entries.items()) {
      named.insert(entry[1]);
      EXPECT_TRUE(sites().get(entry[1])) << entry[1].str();
    }
  // Counts distinct ids over all the lists, so naming a new site in any of them changes this
  // number.
  EXPECT_EQ(named.size(), 60u);
  for (const auto& [id, site] : sites().table) {
    EXPECT_TRUE(strings["city"][site["nameId"]]) << id.text();
    EXPECT_TRUE(!site["partNameId"] || strings["city"][site["partNameId"]]) << id.text();
    for (const Value& stage : site["lockList"].items())
      for (const Value& lock : stage["list"].items())
        EXPECT_TRUE(main::location->lock.get(lock)) << lock.str();
  }
}

TEST_F(TownsTest, EveryTownIsLaidOutWithoutGapOrOverlap) {
  const std::vector<Value> towns = main::location->getObjList({.areaType = CITY});
  // Without this an empty list would let the loop below pass unseen.
  ASSERT_GT(towns.size(), 500u);
  for (const Value& city : towns) {
    SCOPED_TRACE(city["id"].str());
    const Value plan = sites().getOrNewCityMap(city);
    const auto& cells = Miniloc::getSpiralList(city["mini_count"].whole());
    // A site of one cell counts itself in covered, while a larger building adds all its parts at
    // once when its first part is met. A building without its first part leaves covered short, and
    // a cell written outside the outline makes written too large.
    size_t covered = 0, written = 0;
    for (const auto& [x, column] : plan) written += column.count();
    for (const auto [x, y] : cells) {
      const Value& site = sites().getCityObj(city["id"], {x, y});
      ASSERT_TRUE(site) << x << "*" << y;
      covered += !site["isPart"];
      if (site["partId"].whole() != 1) continue;
      const Value& whole = sites().get(site["fromId"]);
      const int rows = whole["sizeY"].whole();
      // Parts run down a column before going to the next: with two rows, parts 1 to 4 stand at {x,
      // y}, {x, y + 1}, {x + 1, y} and {x + 1, y + 1}. A part overwritten by a neighbour is found
      // here.
      for (int at = 0; at < whole["partTable"].length(); ++at, ++covered)
        ASSERT_EQ(plan[x + at / rows][y + at % rows], whole["partTable"][at + 1]["id"]);
    }
    ASSERT_EQ(covered, cells.size());
    ASSERT_EQ(written, cells.size());
  }
}

TEST_F(TownsTest, ASmallTownHasOnlySmallBuildingsOfItsZone) {
  for (const int size : {5, 7}) {
    // Repeated because one draw could meet the limits by luck.
    for (int i = 0; i < 30; ++i) {
      const std::vector<Value> picks = cityGenerator::getMinilocList({.size = size});
      EXPECT_EQ(picks.size(), size == 5 ? 5u : 6u);
      EXPECT_LE(picks[0]["sizeType"].whole(), size == 5 ? 2 : 3);
      for (const Value& pick : picks) EXPECT_FALSE(pick["zoneLevel"]);
    }
  }
}

TEST_F(TownsTest, StreetsJoinEachOtherAndDrives) {
  // Gives the road code of the middle cell of a plan of three by three.
  const auto code = [](std::string_view plan) {
    return sites().newCityRoadTable(listOf(plan), 3)[2][2]["roadCode"].whole();
  };
  EXPECT_EQ(code("{{4,1,4},{2,1,3},{4,61,4}}"), 2222);
  // Four buildings touch the street, yet just two digits become 2: a neighbour with a drive does
  // not join the street merely by standing next to it.
  EXPECT_EQ(code(R"({{4,"14f",4},{14,1,14},{4,14,4}})"), 2211);
  // The code is not put into the picture's name unchanged: 1111 is drawn with the picture for
  // 1112.
  EXPECT_EQ(sites().newInfoObj(town(kStart), sites().get(2), {2, 2}, 1111)["image"].text(),
            "image/miniloc/road/road_1112_2.png");
}

TEST_F(TownsTest, ATownAndItsLocksAreTheSameOnEveryVisitAndOtherInAnotherGame) {
  enter(kGenerated);
  const Value first = survey();
  EXPECT_EQ(kindOf(main::cache->get("area")), MINILOC);
  enter(kStart);
  EXPECT_FALSE(town(kGenerated)["isHaveMini"]);
  EXPECT_FALSE(Miniloc::getObj(kGenerated, {8, 8}));
  enter(kGenerated);
  EXPECT_TRUE(survey().sameAs(first));
  const int own = main::character->get("defaultValue", "city").whole();
  // The second seed is sure to differ from the first and stays within 1 to 100: 250 gives 51, 99
  // gives 100 and 100 gives 1.
  for (const int seed : {own, own % 100 + 1}) {
    begin();
    // Has to come after the new game, which brings its own seed, and before the town is entered,
    // which uses it.
    main::character->edit({"defaultValue", "city"}, seed);
    enter(kGenerated);
    EXPECT_EQ(survey().sameAs(first), seed == own);
  }
}

struct CountedMap final : Map {
  int drawn = 0;
  void update(const Value& /*options*/) override { ++drawn; }
};

TEST_F(TownsTest, ATownIsTakenAwayALittleBeyondItsEdgeAndTheMapIsDrawnAnewEachTime) {
  const Value city = town(kGenerated);
  const auto& map = static_cast<const CountedMap&>(main::map.make<CountedMap>());
  // Puts the character east of the town's edge by the given distance, inside it if negative, and
  // returns how often the map was drawn during the two frames that follow.
  const auto standAt = [&](double beyond) {
    const double x = city["x"].number() + city["size"].number() / 2 + beyond;
    main::character->edit("position", Value::record({{"x", x}, {"y", city["y"]}}));
    const int before = map.drawn;
    main::character->whereIAm();
    main::character->enterFrame();
    main::character->enterFrame();
    return map.drawn - before;
  };
  main::game->timeResume();
  // Starts well outside; what is drawn on the way there is not counted.
  standAt(0.5);
  // The rows are one walk and depend on their order. Coming from inside, the town still stands at
  // 0.007 beyond the edge and is gone at 0.009, and the map is drawn just when that changes.
  const struct {
    double beyond;
    bool isLaidOut;
    int drawn;
  } way[] = {{0.1, false, 0}, {-0.01, true, 1}, {0.007, true, 0}, {0.009, false, 1}};
  for (const auto& [beyond, isLaidOut, drawn] : way) {
    EXPECT_EQ(standAt(beyond), drawn) << beyond;
    EXPECT_EQ(static_cast<bool>(city["isHaveMini"]), isLaidOut) << beyond;
  }
}

TEST_F(TownsTest, LootComesBackAfterAMonthWithWhatDependsOnIt) {
  sites().init(listOf(
      R"({id= 100,template= "shop",respawnDependentMinilocList= {"7f"},isRemoveEventOnRespawn= true})"));
  // The shop, site 100, stands at {7, 7}, site 13 below it, and the twin of building 7, which the
  // shop names as dependent, fills the next column.
  sites().map.newMapObj(kGenerated, listOf(R"({[7]= {[7]= 100,[8]= 13},[8]= {[7]= "7f-1",[8]= "7f-2"}})"));
  enter(kGenerated);
  const auto site = [](int x, int y) { return Miniloc::getObj(kGenerated, {x, y}); };
  // The time is changed while the character is away, so that entering the town again is what finds
  // the month over.
  const auto returnAt = [](double seconds) {
    enter(kStart);
    main::character->edit("seconds", seconds);
    enter(kGenerated);
  };
  main::character->edit("seconds", 0);
  main::location->setLooted(site(7, 7));
  main::location->setLooted(site(7, 8));
  returnAt(kMonth - 1);
  // Looted one second before the shop's month ends, so at kMonth it can come back through the shop
  // alone. Site 13 was looted together with the shop and still stays looted.
  main::location->setLooted(site(8, 8));
  EXPECT_TRUE(main::location->checkLooted(site(7, 7)));
  main::randomEvent->init(listOf(R"({id= "t"})"));
  main::character->edit(
      "randomEventList",
      listOf(R"({{id= 1,eventId= "t",areaId= "m_7*7-omsk"},{id= 2,eventId= "t",areaId= "m_7*7-omsk"}})"));
  returnAt(kMonth);
  EXPECT_FALSE(main::location->checkLooted(site(7, 7)));
  EXPECT_FALSE(main::location->checkLooted(site(8, 8)));
  EXPECT_TRUE(main::location->checkLooted(site(7, 8)));
  // Both events belong to the shop's cell, but its return takes away one of them and leaves the
  // other.
  EXPECT_FALSE(main::randomEvent->getInfoObj(1));
  EXPECT_TRUE(main::randomEvent->getInfoObj(2));
}

TEST_F(TownsTest, EveryBuildingOfTheStoryStandsInAFixedPlan) {
  std::set<Key> standing;
  // Gathers names and not ids, so a twin or a single part is enough to show that a building
  // stands.
  for (const Value& fixed : sites().map.getObjList())
    for (const auto& [x, column] : fixed["map"])
      for (const auto& [y, id] : column) standing.insert(sites().get(id, "nameId"));
  for (const auto& [id, site] : sites().table)
    EXPECT_TRUE(!site["tagTable"]["quest_tag"] || standing.contains(site["nameId"])) << id.text();
}

TEST_F(TownsTest, FixedPlansAreSavedReadBackAndReset) {
  MinilocMap& plans = sites().map;
  const Value shipped = plans.get(kStart, "map"), own = listOf(R"({[2]= {[2]= "7-1"},[3]= {[2]= "7-2"}})");
  plans.newMapObj(kGenerated, own);
  plans.newMapObj(kStart, own);
  ASSERT_TRUE(plans.saveObjList());
  const Value saved = readList(*engine::readFile("miniloc_map_list.lua")).value;
  // The changed plan keeps its place at the head although it was set last; the new one goes to the
  // end.
  EXPECT_EQ(saved[1]["id"], Value(kStart));
  EXPECT_EQ(saved[saved.length()]["id"], Value(kGenerated));
  EXPECT_TRUE(saved[1]["map"].sameAs(own));
  plans.resetObjList();
  EXPECT_TRUE(plans.get(kStart, "map").sameAs(shipped));
  // A reset brings back the shipped plan of kStart but does not drop a plan added for another
  // town.
  EXPECT_TRUE(plans.get(kGenerated));
}

TEST_F(TownsTest, TheCensusCountsEachBuildingOnce) {
  sites().map.newMapObj(kStart, listOf(R"({{13,"8f"},{"7f-1","7f-2"}})"));
  // The twin 8f counts as 8, the two parts of 7f as one 7, and site 13 is left out.
  EXPECT_EQ(cityGenerator::getCityMinilocFullList({.city = town(kStart)}, true), (std::vector<Value>{8, 7}));
  const auto rows = cityGenerator::getTileMinilocStatistics(
      main::tile->get(town(kGenerated)["tileId"]),
      {.randomseed = 1, .countAttempt = 2, .sortId = "count", .isDesc = true});
  ASSERT_GT(rows.size(), 10u);
  EXPECT_GT(rows.front()[2].number(), rows.back()[2].number());
  // Column 2 is the mean of the counts in column 3, one for each attempt: counts of 3 and 5 would
  // give 4.
  EXPECT_EQ(rows[0][2].number(), sum2(rows[0][3]) / 2);
}

}  // namespace
}  // namespace vastel
