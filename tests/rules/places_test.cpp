/*
 * Checks the map and what stands on it: tiles and their zones, the ground read from rasters,
 * places with their locks, loot and radiation, and the camps, markers and stashes of one game. The
 * fixture starts an easy game with its clock halted; tests then put places and items in with
 * addPlace() and addItem(), move the survivor with stand(), and read the answers from the rules or
 * from the cache. Positions are measured in tiles, 16 across and 9 down, and a tile is 512 cells
 * wide. Tests that need walking let the clock run again.
 */
#include <gtest/gtest.h>

#include <set>

#include "base/constants.h"
#include "base/content.h"
#include "base/helpers.h"
#include "base/list_text.h"
#include "base/text.h"
#include "engine/files.h"
#include "fixture.h"
#include "rules/account/profile.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/land/tile.h"
#include "rules/places/location.h"
#include "rules/season/season_event.h"
#include "rules/shop/ad.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/storage/cache.h"

namespace vastel {
namespace {

using geometry2::Point;

// Game time is kept in seconds, so limits given in days are multiplied by this.
constexpr double kDay = 86400;
// Open country without any place, and a town.
constexpr Point kNowhere = {5.875, 4.5};
constexpr Key kTown = "murmansk";

class PlacesTest : public testing::Test, protected HeadlessGame {
 protected:
  PlacesTest() {
    main::game->start({.isNew = true, .hardId = "easy"});
    main::game->timePause();
    engine::advance(10'000);  // the ground is unpacked
  }
  static void set(Key key, Value value) { main::character->edit(key, std::move(value)); }
  // Changing the position alone isn't enough: whereIAm() works out the area, the tile and the
  // biome from it and leaves them in the cache, where the tests look.
  static void stand(Point point) {
    set("position", Value::record({{"x", point.x}, {"y", point.y}}));
    main::character->whereIAm();
  }
  // Makes an item known to the item list, so that stacks in the droplist can refer to it by id.
  static void addItem(const Value& item) { main::itemlist->init(item); }
  // A stack as it lies in lists.
  static Value stack(Key id, int quantity, const Value& wear = Value::list({0})) {
    // The quantity is stored as two numbers, which makes the wear list the fourth entry. Values
    // count from one, so tests reach it with index 4.
    const auto [first, second] = math2::encode(quantity);
    return Value::list({id, first, second, wear});
  }
  // Starts from a place called "here" at kNowhere, and the given fields override that. A second
  // call with the same id replaces the earlier place, so a test can change the rules of one spot
  // step by step; two places at once need different ids.
  static Value addPlace(std::initializer_list<Field> fields) {
    Value entry = Value::record({{"id", "here"}, {"x", kNowhere.x}, {"y", kNowhere.y}});
    for (const Field& field : fields) entry.set(field.key, field.value);
    return main::location->init(main::location->newObj(entry, "location_default"));
  }
};

// Tiles and zones.

TEST_F(PlacesTest, EveryPositionLiesInATile) {
  // Tiles are numbered from 1, row by row, and a border belongs to the tile before it. So {0.5,
  // 1.2} is column 1 of row 2, 16 + 1 = 17, while {1, 1} is still tile 1 and {1.0001, 1} is tile
  // 2. Zero counts to the first tile, and positions off the map give 0.
  const struct {
    double x, y;
    int tile;
  } cases[] = {{0, 0, 1}, {16, 9, 144}, {0.5, 1.2, 17}, {1, 1, 1}, {1.0001, 1, 2}, {16.1, 4, 0}, {3, 9.1, 0}};
  for (const auto& [x, y, tile] : cases) EXPECT_EQ(Tile::getIdForXY(x, y), tile) << x << ", " << y;
  // Column 9 of row 5 is 4 * 16 + 9 = 73.
  EXPECT_EQ(main::tile->get(9, 5)["id"].whole(), 73);
  EXPECT_FALSE(main::tile->get(17, 5) || main::tile->get(0, 5) || main::tile->get(145));
}

TEST_F(PlacesTest, ATileSplitsIntoPartsAndGrowsTogetherAgain) {
  Tile& tiles = *main::tile;
  const int whole = tiles.getPartZoneLevel(100, 1);
  // Tile 100 is column 4 of row 7, and its 16 parts form a square of four by four. The point {3.3,
  // 6.4} lies 0.3 and 0.4 into the tile, in the second column and second row of parts, which is
  // part 6; {3.2, 6.4} falls into part 5.
  tiles.setPartZoneLevel(100, 6, whole + 1);
  EXPECT_EQ(tiles.getZoneLevel(3.3, 6.4), whole + 1);
  EXPECT_EQ(tiles.getZoneLevel(3.2, 6.4), whole);
  EXPECT_EQ(tiles.getZoneLevel(4, 7), whole);  // a whole coordinate counts to the first part
  // Reads the zone list back from its text form, to see how a tile is written: one number while
  // its parts agree, a list of 16 once they differ.
  const auto entry = [&] { return readList(tiles.getZoneListSource()).value[100]; };
  EXPECT_EQ(entry().length(), 16);
  tiles.setPartZoneLevel(100, 6, whole);
  EXPECT_EQ(entry().whole(), whole);
}

TEST_F(PlacesTest, TheMapIsPaintedInQuartersAroundAPoint) {
  // The list holds the quarter with the point and the quarters that touch it. In the corner of the
  // map only 2 * 2 exist, elsewhere 3 * 3. The point's own quarter comes first.
  const auto corner = main::tile->getQuadTileList(0.3, 0.3);
  EXPECT_EQ(corner.size(), 4u);
  EXPECT_EQ(corner[0].quadId, 1);
  // The point lies in the left and lower half of tile 73, and quarters count row by row, so it is
  // quarter 3.
  const auto middle = main::tile->getQuadTileList(8.3, 4.6);
  EXPECT_EQ(middle.size(), 9u);
  EXPECT_EQ(middle[0].tileId, 73);
  EXPECT_EQ(middle[0].quadId, 3);
}

// The ground.

TEST_F(PlacesTest, EveryPlaceAndBothStartsLieOnSolidGround) {
  const auto slowdown = [](Point point) {
    // The ground of the tile has to be unpacked before its cells can be asked for.
    main::biome->verifyBiomeXY(point.x, point.y);
    return main::biome->get(main::biome->getIdForXY(point.x, point.y))["terrain"].number();
  };
  // A terrain of 80 or more would mean that the place can't count as solid ground.
  for (const Value& place : main::location->getObjList())
    EXPECT_LT(slowdown(geometry2::pointOf(place)), 80) << place["id"].str();
  for (const Point start : {Point{4.3777, 1.584}, Point{4.408, 1.6077}}) EXPECT_LT(slowdown(start), 80);
}

TEST_F(PlacesTest, GroundIsReadFromRunsOfCells) {
  const auto read = [](std::string_view raster) {
    // decode() refuses a tile that is already held, so the survivor's surroundings are first moved
    // to the far corner of the map. Only then is the new raster read from the file.
    main::biome->decodePos(Value::record({{"x", 0.5}, {"y", 0.5}}));  // lets the tile go
    engine::writeFile("map_biome_v5_144.jsn", raster, engine::Folder::caches);
    return main::biome->decode(144);
  };
  const auto cells = [](int from, int count) {
    std::string digits;
    for (int cell = from; cell < from + count; ++cell)
      digits += std::to_string(main::biome->getIdForNum(144, cell));
    return digits;
  };
  const std::string usual = main::tile->get(144)["defaultBiome"].str();
  // A number from 10 up is a run: ten more than its length, followed by the biome. A smaller
  // number is a single cell. So 15,3 gives five cells of 3, then comes one 2, and 11,6 gives one
  // 6.
  ASSERT_TRUE(read("[15,3,2,11,6]"));
  EXPECT_EQ(cells(1, 8), "3333326" + usual);  // what the list doesn't reach
  EXPECT_FALSE(main::biome->decode(144));     // it is there already
  // The run has 262152 - 10 = 262142 cells, and the two single ones fill the tile up to 512 * 512
  // = 262144. Spaces in the list do no harm.
  ASSERT_TRUE(read("[ 262152, 6, 5, 1 ]"));   // up to the last cell
  EXPECT_EQ(cells(262141, 4), "6651");
  // A damaged raster leaves the tile with its default biome. After a second the file has been
  // replaced, and the same tile can be decoded.
  for (const char* damaged : {"", "[15", "{}", "[12,11]", "[-1]", "no list"}) {
    EXPECT_FALSE(read(damaged)) << damaged;
    EXPECT_EQ(cells(1, 1), usual);
    engine::advance(1000);  // a fresh copy comes out of the archive
    EXPECT_TRUE(main::biome->decode(144)) << damaged;
  }
}

TEST_F(PlacesTest, WholeCoordinatesBelongToTheTileBefore) {
  // The first row is 521 - 10 = 511 cells of 1 and a last cell of 7. Tile 144 begins at x = 15, so
  // x = 16 is its cell 512, and one cell to the left is still 1.
  engine::writeFile("map_biome_v5_144.jsn", "[521,1,7]", engine::Folder::caches);
  main::biome->decodePos(Value::record({{"x", 0.5}, {"y", 0.5}}));
  main::biome->decode(144);
  constexpr double kCell = 1.0 / 512;
  EXPECT_EQ(main::biome->getIdForXY(15 + kCell, 8 + kCell), 1);
  EXPECT_EQ(main::biome->getIdForXY(16 - kCell, 8 + kCell), 1);
  EXPECT_EQ(main::biome->getIdForXY(16, 8 + kCell), 7);
  // Beyond the edge of the map there is no ground, which is told by -1.
  EXPECT_EQ(main::biome->getIdForXY(16.01, 8.5), -1);
}

TEST_F(PlacesTest, OnlyTheGroundAroundTheSurvivorIsHeld) {
  // Collects only the columns of the decoded tiles, which is enough to see a move along x.
  const auto held = [] {
    std::set<int> columns;
    for (int id = 1; id <= Tile::kCount; ++id)
      if (main::biome->isDecoded(id)) columns.insert(main::tile->get(id)["x"].whole());
    return columns;
  };
  // 4.5 is in column 5, so the columns 4 to 6 are held. decodePos() drops what is farther away,
  // while verifyBiomeXY() only adds what is lacking.
  main::biome->decodePos(Value::record({{"x", 4.5}, {"y", 4.5}}));
  EXPECT_EQ(held(), (std::set{4, 5, 6}));
  main::biome->verifyBiomeXY(5.95, 4.5);
  EXPECT_EQ(held(), (std::set{4, 5, 6, 7}));  // on the way nothing is forgotten
  main::biome->decodePos(Value::record({{"x", 6.5}, {"y", 4.5}}));
  EXPECT_EQ(held(), (std::set{6, 7, 8}));
}

TEST_F(PlacesTest, PlacesDecideTheGroundUnderThem) {
  const auto ground = [](double away = 0) {
    return main::biome->getAccurateId(kNowhere.x + away, kNowhere.y);
  };
  const int bare = ground();
  // The size is the full width, so the border is half of it from the centre. These numbers are
  // exact in binary, and kSize / 2 therefore meets the border without a rounding error.
  constexpr double kSize = 1.0 / 64;
  addPlace({{"size", kSize}});
  // A place that names no biome leaves the ground as the raster has it.
  EXPECT_EQ(ground(), bare);
  addPlace({{"size", kSize}, {"biomeId", RAD_WASTELAND}});
  EXPECT_EQ(ground(), RAD_WASTELAND);
  EXPECT_EQ(ground(kSize / 2), bare);  // the edge is outside
  addPlace({{"size", kSize}, {"biomeId", RAD_WASTELAND}, {"isNeedRandomEvent", true}});
  EXPECT_EQ(ground(), bare);  // nobody can enter
  set("randomEventArea", Value::record({{"here", 1}}));
  EXPECT_EQ(ground(), RAD_WASTELAND);
  addPlace({{"size", kSize}, {"areaType", CITY}});
  EXPECT_EQ(ground(), BIOME_CITY);
}

TEST_F(PlacesTest, WaterBesideATownIsItsCoast) {
  // One run covers the whole tile with water: 262154 - 10 = 262144 cells.
  engine::writeFile("map_biome_v5_144.jsn", "[262154,4]", engine::Folder::caches);
  main::biome->decodePos(Value::record({{"x", 0.5}, {"y", 0.5}}));
  main::biome->decode(144);
  addPlace({{"x", 15.5}, {"y", 8.5}, {"size", 0.02}, {"areaType", CITY}});
  const auto ground = [](double away) { return main::biome->getAccurateId(15.5 + away, 8.5); };
  // With a size of 0.02 the town ends 0.01 from its centre. Just beyond that the water turns into
  // coast, and a little farther out it is water again.
  EXPECT_EQ(ground(0.0099), BIOME_CITY);
  EXPECT_EQ(ground(0.0105), COAST);
  EXPECT_EQ(ground(0.013), WATER);
}

TEST_F(PlacesTest, WantedGroundIsFoundInTheRingAndOutsidePlaces) {
  const Point pos{4.3777, 1.584};
  main::biome->decodePos(Value::record({{"x", pos.x}, {"y", pos.y}}));
  // The choice is random, so it is repeated to catch a rare point that breaks a rule.
  for (int i = 0; i < 50; ++i) {
    const auto found = main::biome->getBiomePos({.pos = pos, .needBiome = {FOREST, WASTELAND}});
    ASSERT_TRUE(found);
    EXPECT_TRUE(found->biomeId == FOREST || found->biomeId == WASTELAND);
    EXPECT_EQ(main::biome->getIdForXY(found->x, found->y), found->biomeId);
    // Distances are in tiles; times 512 they become cells, and the ring runs from 25 to 50 of
    // them.
    EXPECT_TRUE(found->distance * 512 >= 25 && found->distance * 512 <= 50) << found->distance * 512;
    EXPECT_TRUE(main::location->checkFree(found->x, found->y));
  }
  // When no wanted ground lies in the ring, nothing is returned instead of some other biome.
  EXPECT_FALSE(main::biome->getBiomePos({.pos = pos, .needBiome = {RAD_SWAMP}}));
  for (int i = 0; i < 50; ++i) {
    // From a point near the corner the random choice must stay at least 0.01 inside the map.
    const BiomePoint point = main::biome->getRandomBiomePos({.pos = {0.02, 8.98}});
    EXPECT_TRUE(point.x >= 0.01 && point.y <= 8.99) << point.x << ", " << point.y;
  }
}

TEST_F(PlacesTest, NobodyIsSentAcrossTheWaterWhileThereIsGroundOnHisSide) {
  std::string rows;  // 60 km of land, a strait of 20 km, and land again
  // Each row has 70 - 10 = 60 cells of land, 30 - 10 = 20 of water and 442 - 10 = 432 of land, 512
  // in all. A cell is a kilometre here.
  for (int row = 0; row < 512; ++row) rows += std::string(row ? "," : "[") + "70,0,30,4,442,0";
  engine::writeFile("map_biome_v5_144.jsn", rows + "]", engine::Folder::caches);
  main::biome->decodePos(Value::record({{"x", 15.5}, {"y", 8.5}}));
  for (int i = 0; i < 50; ++i) {
    const auto near = main::biome->getBiomePos({.pos = {15 + 30 / 512.0, 8.5}, .needBiome = {WASTELAND}});
    ASSERT_TRUE(near);
    EXPECT_LE(near->x, 15 + 60 / 512.0);
    // From kilometre 90 the ring reaches back to 40, so land beyond the strait, between 40 and 60,
    // is within its distance and still mustn't be chosen.
    const auto far = main::biome->getBiomePos({.pos = {15 + 90 / 512.0, 8.5}, .needBiome = {WASTELAND}});
    ASSERT_TRUE(far);
    EXPECT_GT(far->x, 15 + 80 / 512.0);
  }
}

TEST_F(PlacesTest, ANarrowRiverStopsWhoeverCannotSwimOnTheSlowestMachineToo) {
  std::string rows;  // 60 km of land, a river of one, and land again
  // The rows are 60 cells of land, a single 4 for the river, and 461 - 10 = 451 of land.
  for (int row = 0; row < 512; ++row) rows += std::string(row ? "," : "[") + "70,0,4,461,0";
  engine::writeFile("map_biome_v5_144.jsn", rows + "]", engine::Folder::caches);
  // The fixture halted the clock, and walking needs it to run.
  main::game->timeResume();
  const auto at = [](double kilometre) { return Value::record({{"x", 15 + kilometre / 512}, {"y", 8.5}}); };
  // Speed, length of a frame and starting point together decide where the steps end. If only those
  // ends were looked at, a step longer than a kilometre could leap over the river, so many
  // combinations are tried.
  for (const double speedMult : {0, 15, 40})
    for (const double late : {1, 2, 6})  // times as long as a frame should last
      for (const double start : {40.0, 40.3, 40.7}) {
        main::cache->edit({"perk", "effect", "speedMult"}, speedMult);
        // The perk was written straight into the cache, so speeds worked out before it have to be
        // forgotten.
        main::calculate->clearAll();
        set("position", at(start));
        main::character->whereIAm();
        main::cache->edit("targetPos", at(90));
        main::character->move();
        // The walk ends when "go" is cleared; the limit on frames keeps a survivor who doesn't
        // stop from holding up the test.
        for (int frame = 0; frame < 2000 && main::cache->get("go"); ++frame)
          engine::advanceFrame(late * engine::kFrameTime);
        const double halt = (main::character->get("position", "x").number() - 15) * 512;
        // The water begins at kilometre 60, and he has to halt on the last cell before it, neither
        // in the river nor far from the bank.
        EXPECT_TRUE(halt > 59 && halt <= 60) << halt << " at " << speedMult << ", " << late;
      }
}

// Places and what surrounds the survivor.

TEST_F(PlacesTest, WhoeverStopsIsWhereHeStands) {
  addPlace({{"size", 0.04}});
  main::game->timeResume();
  void (*const stops[])() = {[] { main::character->move({.stop = true}); },
                             [] { main::character->stopAllWork(); }};
  // The border is 0.02 from the centre. He starts 0.0005 outside it and is stopped as soon as he
  // is 0.0001 or more inside, perhaps before the regular look at his whereabouts. Both ways of
  // stopping have to bring the area up to date themselves.
  for (const auto stop : stops)
    for (int late = 0; late < 3; ++late) {  // frames between a firing of the master timer and the border
      stand({kNowhere.x - 0.0205, kNowhere.y});
      engine::advance(late * engine::kFrameTime);
      main::cache->edit("targetPos", Value::record({{"x", kNowhere.x}, {"y", kNowhere.y}}));
      main::character->move();
      while (main::character->get("position", "x").number() < kNowhere.x - 0.0199)
        engine::advance(engine::kFrameTime);
      stop();
      EXPECT_EQ(main::cache->get("area", "id"), Value("here")) << late;
    }
}

TEST_F(PlacesTest, AllListsNameWhatThereIs) {
  EXPECT_GT(main::location->getList({.areaType = CITY}).size(), 400u);
  // These are the names a place gets when it has none of its own; only bases of others and zones
  // may keep them.
  const std::set<std::string> unnamed = {tr("city.city"), tr("city.wasteland"), ""};
  for (const Value& place : main::location->getObjList()) {
    const std::string id = place["id"].str();
    EXPECT_TRUE(main::location->templates.get(place["template"])) << id;
    EXPECT_GT(place["size"].number(), 0) << id;
    EXPECT_TRUE(!unnamed.contains(main::location->getName(place)) || place["isBaseNpc"] ||
                kindOf(place) == ZONE)
        << id;
    // A stage without an id is one without a lock, so only named stages must be known to the lock
    // list.
    for (const Value& stage : place["lockDataList"].items())
      EXPECT_TRUE(!stage["id"] || main::location->lock.get(stage["id"])) << id;
  }
}

TEST_F(PlacesTest, ATownTakesItsSizeAndRadiationFromItsList) {
  const auto make = [](std::initializer_list<Field> fields) {
    Value entry = Value::record({{"id", "new_town"}, {"x", 2.5}, {"y", 3.5}, {"zoneLevel", 4}});
    for (const Field& field : fields) entry.set(field.key, field.value);
    return main::location->newObj(entry, "city");
  };
  EXPECT_EQ(make({{"mini_count", 5}})["radiation"].number(), 6);
  // The fallback of -1 tells a stored density of 0 from a missing one.
  EXPECT_EQ(make({{"radiation", 9}})["density"].number(-1), 0);
  // Two towns made from the same entry have to agree, so the density can't be rolled afresh each
  // time.
  EXPECT_EQ(make({})["density"].number(), make({})["density"].number());
  // The class of a town follows from mini_count, with the step from middle to big between 13 and
  // 14.
  EXPECT_TRUE(make({{"mini_count", 14}})["isBig"] && make({{"mini_count", 13}})["isMiddle"]);
  EXPECT_EQ(make({{"mini_count", 7}})["image"].text(), "image/location/city_small.png");
  const Value town = main::location->get(kTown);
  EXPECT_DOUBLE_EQ(town["size"].number(), town["mini_count"].number() * 0.00275 + 0.001);
}

TEST_F(PlacesTest, TheSurvivorKnowsWhereHeIs) {
  // An empty place means open country, and an empty ground means that the ground isn't checked for
  // that point.
  const struct {
    Point point;
    const char *place, *ground;
  } cases[] = {{{4.4103, 1.7836}, "m_7*7-murmansk", "city_tag"},
               {{2.509, 3.9815}, "m_13*13-moscow", "city_tag"},
               {{4.2504, 1.9121}, "checkpoint_2", ""},
               {{4.5, 0.5}, "", "water_tag"}};
  for (const auto& [point, place, ground] : cases) {
    stand(point);
    EXPECT_EQ(main::cache->get("area", "id").text(), place);
    EXPECT_EQ(main::cache->get("tile", "id").whole(), Tile::getIdForXY(point.x, point.y));
    EXPECT_TRUE(!*ground || main::cache->get("biome", "tagTable", ground)) << place;
  }
}

TEST_F(PlacesTest, APlaceAcrossABorderIsFoundFromBothSides) {
  // Four tiles meet at this point, and the place reaches 0.01 into each of them. It must be found
  // from all four, and removing it has to clear all four too.
  addPlace({{"x", 6.0}, {"y", 4.0}, {"size", 0.02}});
  for (const double x : {5.995, 6.005})
    for (const double y : {3.995, 4.005})
      EXPECT_EQ(main::location->getLocationByXY(x, y)["id"].text(), "here") << x << ", " << y;
  EXPECT_FALSE(main::location->getLocationByXY(6.011, 4.0));
  main::location->removeObj(main::location->get("here"));
  EXPECT_FALSE(main::location->getLocationByXY(6.005, 4.005));
}

TEST_F(PlacesTest, WhereTwoPlacesMeetTheYoungerHoldsTheSurvivor) {
  addPlace({{"size", 0.02}});
  addPlace({{"id", "inner"}, {"size", 0.01}});
  // The two ways of looking differ: getLocationByXY() gives the place that was there first, while
  // whereIAm() puts the survivor into the one added last.
  EXPECT_EQ(main::location->getLocationByXY(kNowhere.x, kNowhere.y)["id"].text(), "here");
  stand(kNowhere);
  EXPECT_EQ(main::cache->get("area", "id").text(), "inner");
}

TEST_F(PlacesTest, SomePlacesOpenOnlyAtTheirTime) {
  const struct {
    Field condition;
    Field record;
  } cases[] = {{{"isNeedRandomEvent", true}, {"randomEventArea", Value::record({{"here", 7}})}},
               {{"needTutorialStep", Value::list({Value::list({2, 3})})},
                {"tutorial", Value::record({{"id", 2}, {"stepId", 3}})}}};
  // Each condition is tried with its record emptied and then filled, so access must follow the
  // survivor's record and not the place alone. The tutorial condition is a list of pairs of id and
  // step.
  for (const auto& [condition, record] : cases) {
    const Value place = addPlace({condition});
    set(record.key, {});
    EXPECT_FALSE(main::location->checkAccess(place)) << condition.key.text();
    set(record.key, record.value);
    EXPECT_TRUE(main::location->checkAccess(place)) << condition.key.text();
  }
  // Only the portal of the season that has begun opens; the one of another season stays shut.
  main::seasonEvent->getSeason("halloween").start();
  EXPECT_TRUE(main::location->checkAccess(main::location->get("portal_halloween1")));
  EXPECT_FALSE(main::location->checkAccess(main::location->get("portal_new_year1")));
}

TEST_F(PlacesTest, ListsAreFilteredAndSorted) {
  stand({4.4103, 1.7826});
  const auto near = main::location->getList({.areaType = CITY, .sortId = "distance", .limit = 10});
  EXPECT_EQ(near.size(), 10u);
  EXPECT_EQ(near.front(), kTown);
  const auto points =
      main::location->getObjList({.tagList = Value::list({"checkpoint_tag"}), .sortId = "id"});
  EXPECT_EQ(points.size(), 20u);
  EXPECT_TRUE(std::ranges::is_sorted(points, {}, [](const Value& place) { return place["id"].str(); }));
  const std::string name = main::location->getName(main::location->get(kTown));
  // The search covers the name and the id joined together, so both in one text lead to a single
  // town.
  EXPECT_EQ(main::location->getList({.searchText = name + std::string(kTown.name())}), std::vector{kTown});
  // A bracket is taken as plain text, not as an unfinished pattern.
  EXPECT_TRUE(main::location->getList({.searchText = "("}).empty());
  for (const Value& place : main::location->getObjList({.areaType = CITY, .tile = main::tile->get(53)}))
    EXPECT_EQ(Tile::getIdForXY(place["x"].number(), place["y"].number()), 53);
}

TEST_F(PlacesTest, RadiationComesFromThePlaceElseFromTheCountry) {
  const struct {
    // An empty value is not the same as 0. A place's own 0 beats the parent's 4, a missing one
    // takes 4 and adds 3 to make 7, and 5 - 8 stops at 0. An addition with nothing to add to gives
    // no radiation at all.
    Value own, parents, addition, result;
  } cases[] = {{5, {}, -8, 0}, {{}, 4, 3, 7},    {{}, 4, {}, 4},
               {0, 4, {}, 0},  {{}, {}, {}, {}}, {{}, {}, 3, {}}};
  for (const auto& [own, parents, addition, result] : cases) {
    addPlace({{"id", "parent"}, {"radiation", parents}});
    const Value place = addPlace({{"parentId", "parent"}, {"radiation", own}, {"radiationAdd", addition}});
    EXPECT_EQ(main::location->getRadiation(place), result) << own.str() << " " << parents.str();
  }
  const Value swamp = main::biome->get(RAD_SWAMP);
  // Without a place the country decides. A place with a value of its own, even 0, overrules it.
  EXPECT_EQ(main::location->getRadiationAll({}, swamp, 4), 5);
  const Value clean = addPlace({{"radiation", 0}});
  EXPECT_EQ(main::location->getRadiationAll(clean, swamp, 4), 0);
  const Value place = addPlace({{"radiation", 9}});
  EXPECT_EQ(main::location->getRadiationAll(place, swamp, 4), 9);
  // An item that clears radiation works from the ground of the place, and it beats even the
  // place's own 9.
  addItem(Value::record({{"id", "filter"}, {"isRadiationClear", true}}));
  set("droplist", Value::record({{"here", Value::list({stack("filter", 1)})}}));
  EXPECT_EQ(main::location->getRadiationAll(place, swamp, 4), 0);
}

TEST_F(PlacesTest, FlagsStandOnTheirPlaces) {
  // Given flag values count in cells of a town, 0.00275 wide. Without flagIconY a LOCATION has its
  // flag half the image size above the centre, 0.01 / 2 = 0.005. A MINILOC is shifted by another
  // 0.12 of a cell, so 0.5 becomes 0.38.
  constexpr double kCell = 0.00275;
  const struct {
    int kind;
    Value flagX, flagY;
    double x, y;  // beside the centre
  } cases[] = {{MINILOC, {}, {}, 0, -0.52 * kCell},
               {MINILOC, {}, 0.5, 0, 0.38 * kCell},
               {LOCATION, 2, {}, 2 * kCell, -0.005},
               {LOCATION, {}, -1, 0, -kCell}};
  for (const auto& [kind, flagX, flagY, x, y] : cases) {
    const Value place =
        addPlace({{"areaType", kind}, {"imageSize", 0.01}, {"flagIconX", flagX}, {"flagIconY", flagY}});
    const Point flag = main::location->getFlagIconXY(place);
    EXPECT_NEAR(flag.x, kNowhere.x + x, 1e-9);
    EXPECT_NEAR(flag.y, kNowhere.y + y, 1e-9);
  }
}

TEST_F(PlacesTest, ATelevisionIsFoundUnderARoofWhenThereIsSomethingToWatch) {
  GOOGLE_PC = false;
  // Sets up the conditions under which a search is allowed, so that the checks below fail for one
  // reason after another.
  main::ad->isLoaded = true;
  main::ad->config.table.set("searchAdTvLevel", 1);
  const Value house = addPlace({}), meadow = addPlace({{"id", "meadow"}, {"isOpenAir", true}});
  EXPECT_TRUE(main::location->checkSearchAdTv(house).isAllowed);
  EXPECT_EQ(main::location->checkSearchAdTv(meadow).reason, 1);
  main::ad->isLoaded = false;
  // Where several reasons hold, their order counts: a missing ad is named before the open air, and
  // a television found just now before the missing ad.
  EXPECT_EQ(main::location->checkSearchAdTv(meadow).reason, 3);
  main::profile->edit("findTvLastTime", engine::epochSeconds());
  EXPECT_EQ(main::location->checkSearchAdTv(house).reason, 4);
  // A time that lies in the future is ignored, or the survivor would have to wait until the clock
  // catches up with it.
  main::profile->edit("findTvLastTime", engine::epochSeconds() + 1e7);
  EXPECT_EQ(main::location->checkSearchAdTv(house).reason, 3) << "the clock was once ahead";
}

// Locks and loot.

TEST_F(PlacesTest, LocksAreRolledAlikeOnEveryVisit) {
  Value place = addPlace({{"zoneLevel", 4}});
  const auto slot = [](double chance) {
    return Value::record(
        {{"list", Value::list({"plank_door", "chain", "barrier"})}, {"chance", chance}, {"lootId", "x"}});
  };
  const auto roll = [&](const Value& slots, const Value& parent = {}) {
    // A new generator with the same seed for each roll makes equal lists give equal locks.
    Random random(7);
    place.set("lockList", slots);
    main::location->lock.addToArea(place, parent, random);
    std::string locks;
    // A stage without an id has no lock and is shown as "-".
    for (const Value& stage : place["lockDataList"].items())
      locks += std::string(stage["id"].text("-")) + " ";
    return locks;
  };
  const Value fixed = Value::record({{"id", "safe"}});
  EXPECT_EQ(roll(Value::list({slot(0)})), "- ");
  // The open first slot stays as a stage of its own and "safe" follows. The second open slot
  // closes the list, so the last "safe" is never reached.
  EXPECT_EQ(roll(Value::list({slot(0), fixed, slot(0), fixed})), "- safe ");  // an open slot ends the list
  const std::string first = roll(Value::list({slot(1), slot(1), slot(1)}));
  EXPECT_EQ(first, roll(Value::list({slot(1), slot(1), slot(1)})));
  EXPECT_EQ(first.find('-'), first.npos);
  // In a parent with the quest tag, slots that would be rolled stay open even at a chance of 1,
  // while fixed locks remain.
  const Value quest = Value::record({{"tagTable", Value::record({{"quest_tag", true}})}});
  EXPECT_EQ(roll(Value::list({slot(1), fixed, slot(1)}), quest), "- safe ");
  Value many = Value::table();
  for (int i = 0; i < 20; ++i) many.push("chain");
  // However many locks are asked for, a place gets at most 16 of them.
  EXPECT_EQ(main::location->lock.getAreaLockObjList(many, place).size(), 16u);
  // A lock of zone level 5 isn't admitted to a place of level 4.
  const Value heavy = Value::record({{"zoneLevel", 5}});
  EXPECT_FALSE(main::location->lock.checkAccessArea(heavy, place));
}

TEST_F(PlacesTest, EachSearchLeadsToTheNextStageUntilThePlaceIsEmpty) {
  Location& places = *main::location;
  // The first stage is open and names no loot, so the place's own "all" applies. The second is
  // behind a chain and has loot of its own.
  const Value place =
      addPlace({{"lootId", "all"},
                {"isRespawn", true},
                {"lockDataList",
                 Value::list({Value::table(), Value::record({{"id", "chain"}, {"lootId", "second"}})})}});
  EXPECT_FALSE(places.getLockObj(place));  // the first stage has no lock
  EXPECT_TRUE(places.checkRunRandomEvent(place));
  EXPECT_EQ(places.getLootId(place), Key("all"));
  // Searching a stage that isn't the last moves the place on to the next one, whose lock is shut
  // again.
  places.setSearchLooted(place);
  EXPECT_EQ(places.getUnlockValue(place), 2);
  EXPECT_EQ(places.getLockObj(place)["id"].text(), "chain");
  EXPECT_EQ(places.getLootId(place), Key("second"));
  EXPECT_FALSE(places.checkUnlockArea(place) || places.checkRunRandomEvent(place));

  // The time is in minutes: 30 * 60 = 1800 seconds. The method runs twice but is paid for once,
  // because the second call finds the lock open.
  const Value method = Value::record({{"energy", 20}, {"spendTime", 30}});
  const double energy = main::character->get("energy").number(),
               time = main::character->get("seconds").number();
  for (int i = 0; i < 2; ++i) places.lock.runMethodObj(places.getCurrentLockObj(place), method, place);
  EXPECT_NEAR(main::character->get("energy").number(), energy - 20, 5);  // the second time it was open
  EXPECT_EQ(main::character->get("seconds").number(), time + 1800);
  // getLockObj() gives only a lock that still bars the way; getCurrentLockObj() gives the lock of
  // the stage even when it is open.
  EXPECT_TRUE(places.checkUnlockArea(place) && !places.getLockObj(place) && places.getCurrentLockObj(place));

  places.setSearchLooted(place);
  // Marking a place as looted again must not list it a second time.
  places.setLooted(place);
  EXPECT_EQ(main::character->get("lootedArea").length(), 1);
  EXPECT_TRUE(places.checkLootedForId("here") && places.checkUnlockArea(place));
}

TEST_F(PlacesTest, ATiredSurvivorBreaksNoLock) {
  set("energy", 9.2);
  // A shortfall of 0.8 is let pass, one of 1.8 isn't.
  EXPECT_TRUE(main::location->lock.checkMethodObj(Value::record({{"energy", 10}})).isAllowed);
  const Access access = main::location->lock.checkMethodObj(Value::record({{"energy", 11}}));
  EXPECT_FALSE(access.isAllowed);
  EXPECT_EQ(access.reason, tr("notEnoughEnergy"));
  EXPECT_FALSE(main::location->lock.checkMethodObj(Value::record({{"adId", "lock"}})).isAllowed);
}

TEST_F(PlacesTest, LootedPlacesFillAgainWithTime) {
  Location& places = *main::location;
  set("seconds", 5 * kDay);
  const Value looted = addPlace({{"id", "looted"}, {"isRespawn", true}});
  const Value once = addPlace({{"id", "once"}, {"isRespawn", false}});
  const Value begun = addPlace({{"id", "begun"}, {"isRespawn", true}});
  places.setLooted(looted);
  places.setLooted(once);
  places.unlockArea(begun);
  // "begun" was only opened and not looted, so the time from which it counts is set here by hand.
  main::character->edit({"locationTime", "begun"}, 5 * kDay);
  set("seconds", 35 * kDay - 1);
  places.verifyRespawnAll();
  EXPECT_TRUE(places.checkLooted(looted) && places.checkUnlockArea(begun));
  set("seconds", 35 * kDay);
  places.verifyRespawnAll();
  EXPECT_FALSE(places.checkLooted(looted) || places.checkUnlockArea(begun));
  EXPECT_TRUE(places.checkLooted(once));
}

TEST_F(PlacesTest, ALootedHouseIsKnownWhileItsTownIsFarAway) {
  Location& places = *main::location;
  // A town is a square of cells with mini_count on a side, numbered row by row. The house "m_2*3"
  // is in column 2 of row 3, which is cell 2 * side + 2.
  const int side = places.get(kTown)["mini_count"].whole();
  const Value house = places.init(places.newObj(Value::record({{"id", "m_2*3-murmansk"},
                                                               {"x", 4.41},
                                                               {"y", 1.78},
                                                               {"parentId", kTown},
                                                               {"cellNum", 2 * side + 2}}),
                                                "miniloc"));
  places.setLooted(house);
  // Only the cell number is kept, under the town's id. The answer can therefore be worked out from
  // the id of the house after its object is gone.
  EXPECT_EQ(main::character->get("lootedMiniloc", kTown, 1).whole(), 2 * side + 2);
  places.removeObj(house);
  EXPECT_TRUE(places.checkLootedForId("m_2*3-murmansk"));
  // Swapped numbers mean another cell, and a town that doesn't exist has no looted houses.
  EXPECT_FALSE(places.checkLootedForId("m_3*2-murmansk") || places.checkLootedForId("m_2*3-atlantis"));
  places.respawnLoot("m_2*3-murmansk");
  EXPECT_FALSE(places.checkLootedForId("m_2*3-murmansk"));
}

// What belongs to one game.

TEST_F(PlacesTest, CampsAndMarkersComeBackWithTheGame) {
  stand(kNowhere);
  const Value camp = main::location->newObjCamp({.x = kNowhere.x, .y = kNowhere.y});
  EXPECT_EQ(main::cache->get("area", "id"), camp["id"]);
  set("droplist", Value::record({{Key(camp["id"]), Value::list({stack("wood", 1)})}}));
  // A marker goes to the target of the walk if there is one, otherwise to where the survivor
  // stands.
  main::cache->edit("targetPos", Value::record({{"x", 3.5}, {"y", 3.5}}));
  main::location->newObjMarker(4, 2);
  main::cache->edit("targetPos", {});
  main::location->newObjMarker(5, 2);
  const auto markers = main::location->getObjList({.areaType = MARKER});
  ASSERT_EQ(markers.size(), 2u);
  EXPECT_EQ(markers[0]["x"].number(), 3.5);
  EXPECT_EQ(markers[0]["image"].text(), "image/icon_marker/4.png");
  EXPECT_EQ(markers[1]["x"].number(), kNowhere.x);
  set("outerStashList",
      Value::list({Value::record({{"id", "os_1"}, {"x", 1.5}, {"y", 5.5}, {"template", "unheard_of"}})}));

  // Loading twice must give the same places as loading once, without doubles. A stash whose
  // template is unknown still becomes an ordinary LOCATION.
  for (int i = 0; i < 2; ++i) main::location->loadAll();
  EXPECT_EQ(main::location->getList({.areaType = CAMP}), std::vector{Key(camp["id"])});
  EXPECT_EQ(main::location->getList({.areaType = MARKER}).size(), 2u);
  EXPECT_EQ(main::location->get("os_1")["areaType"].whole(), LOCATION);

  main::location->verifyCampAll();
  EXPECT_TRUE(main::location->get(camp["id"]));
  set("droplist", Value::table());
  main::location->verifyCampAll();
  EXPECT_FALSE(main::location->get(camp["id"]));
  main::location->removeObjMarker(markers[0]);
  EXPECT_EQ(main::character->get("my_markers").length(), 1);
}

TEST_F(PlacesTest, AStashThatGoesLeavesTheSurvivorInTheOpen) {
  set("outerStashList", Value::list({Value::record({{"id", "os_1"}, {"x", kNowhere.x}, {"y", kNowhere.y}})}));
  main::location->loadAll();
  stand(kNowhere);
  ASSERT_EQ(main::cache->get("area", "id"), Value("os_1"));
  main::game->timeResume();
  // He stands in the stash while it is removed, so the area in the cache has to be emptied with
  // it.
  main::location->removeObjOuterStash(main::location->get("os_1"));
  EXPECT_FALSE(main::cache->get("area"));
}

TEST_F(PlacesTest, ACampLooksLikeWhatLiesInIt) {
  const Value camp = main::location->newObjCamp({.x = kNowhere.x, .y = kNowhere.y});
  const auto picture = [&] { return main::location->getCampImageInfo(camp)["image"].str(); };
  const std::string bare = picture();
  EXPECT_TRUE(bare.starts_with("image/location_camp/camp")) << bare;
  const auto item = [](Key id, int priority) {
    addItem(Value::record(
        {{"id", id},
         {"campImageInfo", Value::record({{"imageFile", id}, {"priority", priority}, {"name", id}})}}));
  };
  // The palace has the highest priority, but its quantity is 0 and it doesn't count. The stove and
  // the boat share priority 2; the stove comes first and there are more of them.
  item("tent", 1), item("stove", 2), item("boat", 2), item("palace", 3);
  main::character->edit({"droplist", camp["id"]}, Value::list({stack("tent", 1), stack("stove", 2),
                                                               stack("boat", 1), stack("palace", 0)}));
  EXPECT_EQ(picture(), "image/location_camp/stove.png");
  EXPECT_EQ(main::location->getName(camp), "stove");
}

TEST_F(PlacesTest, WhatLiesAroundForLongDecays) {
  addItem(Value::record({{"id", "bread"}, {"tagList", Value::list({"decay_6m"})}}));
  addItem(Value::record({{"id", "rope"}, {"tagList", Value::list({"decay_1y"})}}));
  addItem(Value::record({{"id", "gold"}}));
  const Value perishable = main::config->game.get("campDecayItemList")[1];
  ASSERT_TRUE(perishable);
  const auto all = [] { return Value::list({stack("bread", 1), stack("rope", 1), stack("gold", 1)}); };
  Value wear = Value::table();
  // The stack on pl_2 gets 65 wear values for its 70 pieces, enough to see that a long list is
  // shortened in steps.
  for (int i = 0; i < 65; ++i) wear.push(50);
  set("droplist", Value::record({{"m_1*1-moscow", all()},
                                 {"m_2*1-moscow", all()},
                                 {"pl_1", Value::list({stack(perishable, 1)})},
                                 {"pl_2", Value::list({stack("bread", 70, wear)})}}));
  set("my_places", Value::list({Value::record({{"id", "pl_1"}}), Value::record({{"id", "pl_2"}})}));
  set("inventory", Value::list({stack("rope", 2, Value::list({60, 40, 20}))}));
  set("locationTime",
      Value::record({{"m_1*1-moscow", 300 * kDay}, {"pl_1", 480 * kDay}, {"gone", 100 * kDay}}));
  set("seconds", 500 * kDay);
  main::location->verifyDroplistAll();
  const Value& ground = main::character->get("droplist");
  EXPECT_EQ(ground["m_1*1-moscow"].length(), 2);
  EXPECT_EQ(ground["m_2*1-moscow"].length(), 3);  // nobody knows since when
  // Twenty days are enough for the perishable item, and the emptied place also leaves my_places.
  EXPECT_FALSE(ground["pl_1"]);
  EXPECT_EQ(ground["pl_2"][1][4].length(), 55);
  EXPECT_EQ(main::character->get("my_places").length(), 1);
  // Two ropes with three wear values: the list is cut to the quantity.
  EXPECT_EQ(main::character->get("inventory", 1, 4).length(), 2);
  // A time whose place has nothing on the ground is thrown away.
  EXPECT_FALSE(main::character->get("locationTime", "gone"));
  main::location->verifyDroplistAll();
  // The first pass cut the list from 65 to 55, and the second brings it to 50.
  EXPECT_EQ(ground["pl_2"][1][4].length(), 50);
}

TEST_F(PlacesTest, TheNearestStashOfOtherSurvivorsIsFound) {
  stand(kNowhere);
  // The new game already has such a stash; without a droplist there is none to find.
  EXPECT_TRUE(main::location->getNearPremiumStashXY());
  set("droplist", Value::table());
  EXPECT_FALSE(main::location->getNearPremiumStashXY());
  addItem(Value::record({{"id", "chest"}, {"tagTable", Value::record({{"premium_chest", true}})}}));
  const Value chests = Value::list({stack("chest", 1)});
  set("droplist", Value::record({{"moscow", chests},
                                 {"checkpoint_2", chests},
                                 {kTown, Value::list({stack("rope", 1)})},
                                 {"nowhere", chests}}));
  EXPECT_EQ(main::location->getPremiumChestList(true), (std::vector<Key>{"checkpoint_2", "moscow"}));
}

// Lists for the editors.

TEST_F(PlacesTest, TownsAreWrittenBackAsTheirListGaveThem) {
  const Value shipped = content("world/city_list");
  TEST_BUILD = true;
  ASSERT_TRUE(main::location->saveCityObjList());
  // Read anew after the save, to compare what was written with what was loaded before.
  const Value written = content("world/city_list", true);
  TEST_BUILD = false;
  ASSERT_EQ(written.length(), shipped.length());
  // The towns are matched by id, so their order in the written list doesn't matter.
  std::map<Key, Value> before;
  for (const Value& town : shipped.items()) before[town["id"]] = town;
  for (const Value& town : written.items()) EXPECT_TRUE(town.sameAs(before[town["id"]])) << town["id"].str();
}

TEST_F(PlacesTest, NamesOfTownsSurviveTheirExport) {
  // Quotes and a line break would end a Lua string early, so the export has to escape them.
  // Running the written script shows whether the name comes back unchanged.
  const std::string name = "Old \"Port\"\nof the North";
  strings.sub("city").set(kTown, name);
  ASSERT_TRUE(main::location->saveLanguageCityList({kTown, "moscow"}));
  const Value names = runScript("city.lua");
  // Only the two towns asked for are written.
  EXPECT_EQ(names.count(), 2);
  EXPECT_EQ(names[kTown].text(), name);
}

}  // namespace
}  // namespace vastel
