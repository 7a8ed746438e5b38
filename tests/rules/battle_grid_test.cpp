/*
 * Checks the rules of the battle grid on small maps drawn as strings, in which each
 * space-separated group is a row and each character a cell. A test lays a map, puts units on it,
 * then asks the grid or a single cell about paths, lines of fire, cover, danger or damage. All of
 * them work on the one battle behind main::battle, so a map has to be laid before cells are looked
 * up. The last tests leave the drawings and check the game's own lists of maps, decor and terrains
 * for consistency.
 */
#include <gtest/gtest.h>

#include <set>

#include "../arena.h"
#include "base/content.h"
#include "base/text.h"
#include "errors.h"
#include "rules/battle/grid/cell_data.h"
#include "rules/battle/grid/lines.h"
#include "rules/battle/grid/maps.h"

namespace vastel::battle {
namespace {

// The helpers are static because they hold no state of their own and read the shared battle afresh
// on each call, so they stay right after another lay().
class Battlefield : public testing::Test, protected Arena {
 protected:
  // The way includes the cell the unit stands on, so a walk of two steps yields three names.
  static std::string way(const Unit& unit, Spot goal) { return names(unit.getMovePathCellList(at(goal))); }
  // The search fills a table of costs for the whole map, indexed by cell number; the goal merely
  // picks an entry and does not steer the search.
  static int cost(Spot from, Spot to, const PathOptions& options = {}) {
    return grid().getUnitPathData(from, options).vertexCost[at(to).num];
  }
  static Maps& maps() { return main::battle->map; }
  static Terrains& terrains() { return main::battle->terrain; }
};

// Two orders must not be mixed up. On the default 7 by 7 map numbers run along rows from 1, so 3x5
// is (5 - 1) * 7 + 3 = 31, while cellList runs down columns from 0, so index 7 is the top of the
// second column. Number 50 and column 0 lie outside and give no cell.
TEST_F(Battlefield, CellsAreNumberedByRowsAndListedByColumns) {
  lay();
  EXPECT_EQ(at({3, 5}).num, 31);
  EXPECT_EQ(
      names({grid().cellList[7], grid().getCellByNum(31), grid().getCellByNum(50), grid().getCell(0, 1)}),
      "2x1 3x5 none none");
  EXPECT_EQ(Cell(terrains().find(1)).name(), "1x1");
}

// A wall at the map's edge is drawn as if it went on beyond it: 1x2 with a wall to its right gets
// picture 1, like the middle of three, while 2x2 with a wall on its left gets the end piece 8.
TEST_F(Battlefield, WallsTakeTheirPicturesFromTheirNeighbours) {
  const struct {
    const char* picture;
    Spot wall;
    int number;
  } cases[] = {{"... ### ...", {2, 2}, 1},  {"... .#. ...", {2, 2}, 3},  {"#.. ... ...", {1, 1}, 6},
               {".#. .#. ...", {2, 1}, 2},  {"... ##. ...", {1, 2}, 1},  {".#. ### .#.", {2, 2}, 4},
               {"... .## .#.", {2, 2}, 11}, {".#. ##. ...", {2, 2}, 10}, {"... ##. ...", {2, 2}, 8}};
  for (const auto& [picture, wall, number] : cases) {
    lay(picture);
    EXPECT_EQ(at(wall).wallPicture, number) << picture;
  }
}

TEST_F(Battlefield, WallsFormRunsUntilOneIsDestroyed) {
  lay("..... .###. .#-.. ....#");
  // The fence at 3x3 and the lone wall at 5x4 belong to no run, and the corner 2x2 belongs to both
  // the row and the column.
  ASSERT_EQ(grid().wallList.size(), 2u);
  const WallRun& row = grid().wallList[0];
  // x and y are the middle of the run, not its corner: cells 2 to 4 of row 2 are centred on 3.
  EXPECT_EQ(std::tuple(row.x, row.y, row.width, row.height), std::tuple(3.0, 2.0, 3.0, 1.0));
  EXPECT_EQ(names(grid().wallList[1].cellList), "2x2 2x3");
  EXPECT_FALSE(at({4, 1}).checkDamageBetweenCell(at({4, 3})));
  // The way leads round the end of the row through 5x2; once the wall at 4x2 has gone, two
  // straight steps do.
  EXPECT_EQ(cost({4, 1}, {4, 3}), 3);

  Cell& wall = at({4, 2});
  // Set by hand to show that the occupant is handed on to the cell that replaces the wall.
  wall.unitId = 7;
  // The grid puts a new cell in the old one's place under the same number, (2 - 1) * 5 + 4 = 9.
  // References to the old cell do not follow, so callers must go on with the returned one.
  const Cell& rubble = *grid().removeCell(&wall);
  EXPECT_TRUE(wall.isDestroy);
  EXPECT_EQ(std::tuple(&rubble, rubble.objId, rubble.num, rubble.unitId),
            std::tuple(&at({4, 2}), Key(15), 9, 7));
  EXPECT_EQ(names(grid().wallList[0].cellList), "2x2 3x2");
  EXPECT_TRUE(at({4, 1}).checkDamageBetweenCell(at({4, 3})));
  EXPECT_EQ(cost({4, 1}, {4, 3}), 2);
  EXPECT_EQ(grid().removeCell(nullptr), nullptr);
}

TEST_F(Battlefield, StartCellsAreTheFreeOnesOnTheMap) {
  // The error is announced before the layout that raises it; the cell with the unknown terrain
  // then becomes open ground.
  expectError("no terrain unheard_of");
  layOut(read(R"(id= "x", cell= {{1, 1}, {1, "unheard_of"}},
                 listPosForUnit= {ally= {{9, 9}, {1, 1}, {2, 1}}, other= {{2, 1}, {2, 2}}})"));
  EXPECT_EQ(at({2, 2}).objId, kOpenGround);
  at({1, 1}).unitId = 1;
  // Of the three places of the ally side, 9x9 is off the map and 1x1 is taken, which leaves 2x1
  // whatever the dice say. A side without a list gets no cell.
  EXPECT_EQ(grid().getStartCellUnit("ally", true, chance::rules), &at({2, 1}));
  EXPECT_EQ(grid().getStartCellUnit("hero", false, chance::rules), nullptr);
  // Spawning draws on the places of both sides and keeps duplicates, so 2x1, which both name,
  // appears twice.
  EXPECT_EQ(names(grid().getSpawnCellList("ally")), "2x1 2x1 2x2");
}

// A diagonal step costs 1.44. Two of them make 2.88 and so 3, and three make 4.32 and so 4;
// rounding at each step would give 2 and 3 instead.
TEST_F(Battlefield, WaysAreSummedExactlyAndRoundedOnce) {
  lay();
  for (const auto& [goal, steps] :
       {std::pair(Spot{4, 4}, 0), {{5, 5}, 1}, {{6, 5}, 2}, {{6, 6}, 3}, {{7, 7}, 4}, {{4, 1}, 3}})
    EXPECT_EQ(cost({4, 4}, goal), steps);
  lay(".~. .~. .~.");
  EXPECT_EQ(cost({1, 1}, {3, 1}), Path::kUnreachable);
  EXPECT_EQ(cost({1, 1}, {3, 1}, {.isFly = true}), 2);
}

// Equal ways differ in the order of their straight and diagonal steps. An ally picks the order
// that misses the trap, but for 3x1 it walks straight over it, since the detour costs 2.88 instead
// of 2.
TEST_F(Battlefield, TheSurvivorsSideAvoidsTrapsOnlyForFree) {
  const struct {
    const char *picture, *fields;
    Spot goal;
    const char* way;
  } cases[] = {{".^. ...", "isAlly= true", {3, 2}, "1x1 2x2 3x2"},
               {"... .^.", "isAlly= true", {3, 2}, "1x1 2x1 3x2"},
               {".^. ...", "isAlly= true", {3, 1}, "1x1 2x1 3x1"},
               {".^. ...", "", {3, 2}, "1x1 2x1 3x2"}};
  for (const auto& one : cases) {
    lay(one.picture);
    EXPECT_EQ(way(put({1, 1}, one.fields), one.goal), one.way) << one.picture;
  }
  // The walker of the last case still stands on its map. With isSafePath the detour is taken at
  // its price, and from the trapped cell 2x1 even the neighbouring cell counts as unreachable.
  const Unit& walker = *fight().getUnit(1);
  EXPECT_EQ(cost({1, 1}, {3, 1}, {.unit1 = &walker, .isSafePath = true}), 3);
  EXPECT_EQ(cost({2, 1}, {3, 1}, {.unit1 = &walker, .isSafePath = true}), Path::kUnreachable);
}

// The second row cannot be walked, so whoever stands in the first is passed through or blocks it.
// Naming the foe as notUnit takes it out of the search.
TEST_F(Battlefield, OnlyOnesOwnFactionIsWalkedThrough) {
  lay("..... ~~~~~");
  const Unit& walker = put({1, 1});
  put({2, 1});
  const Unit& foe = putFoe({4, 1});
  EXPECT_EQ(cost({1, 1}, {3, 1}, {.unit1 = &walker}), 2);
  EXPECT_EQ(cost({1, 1}, {5, 1}, {.unit1 = &walker}), Path::kUnreachable);
  EXPECT_EQ(cost({1, 1}, {5, 1}, {.unit1 = &walker, .notUnit = &foe}), 4);
}

// The search as it would be written if time were no object.
Path searchSlowly(const Grid& grid, const Cell& start) {
  // Cell numbers start at 1, so entry 0 is a filler that keeps the tables indexable by number.
  const size_t size = grid.cellList.size() + 1;
  // Costs are kept in thousandths, and the starting value rounds to 9999 for cells that are not
  // reached. Their predecessor stays the start cell, which the comparison of vertexPath relies on.
  Path path{std::vector(size, start.num), std::vector(size, 9'999'000)};
  path.vertexCost[start.num] = 0;
  // Pairs sort by cost and then by cell number, so of equally cheap cells the lower number is
  // expanded first. This settles which of several equal ways wins.
  std::set<std::pair<int, int>> waiting{{0, start.num}};
  while (!waiting.empty()) {
    const auto [cost, num] = waiting.extract(waiting.begin()).value();
    const Cell& cell = *grid.getCellByNum(num);
    for (const Cell* next : grid.getCellsAround(cell)) {
      const int sum = cost + (next->x == cell.x || next->y == cell.y ? 1000 : 1440);
      // A sum that merely equals the known cost is dropped, so the first way found stays. The same
      // test disposes of outdated entries, as a cheaper visit has already lowered the neighbours.
      if (sum >= path.vertexCost[next->num] || !cell.checkPathBetweenCell(*next)) continue;
      path.vertexCost[next->num] = sum;
      path.vertexPath[next->num] = num;
      waiting.emplace(sum, next->num);
    }
  }
  for (int& cost : path.vertexCost) cost = (cost + 500) / 1000;
  return path;
}

// Costs alone would not reveal a different choice among equal ways, so the predecessors are
// compared as well, from every cell of three maps.
TEST_F(Battlefield, OfEqualWaysTheOneFoundFirstIsKept) {
  for (const Key id : {Key("ct_1"), Key("sw_7"), Key("biomutant_boss_1_8")}) {
    layOut(maps().get(id));
    for (const Cell* start : grid().cellList) {
      const Path quick = grid().getUnitPathData(*start), slow = searchSlowly(grid(), *start);
      ASSERT_EQ(quick.vertexCost, slow.vertexCost) << id.text() << start->name();
      ASSERT_EQ(quick.vertexPath, slow.vertexPath) << id.text() << start->name();
    }
  }
}

// The fence runs along the upper side of 2x2. It cuts that cell off from the whole first row,
// diagonals included, in both directions and for shots as well as steps.
TEST_F(Battlefield, AFenceBarsOnlyItsOwnSide) {
  lay("... .-. ...");
  const Cell& fence = at({2, 2});
  for (const Cell* other : grid().cellList) {
    EXPECT_EQ(fence.checkPathBetweenCell(*other), other->y > 1) << other->name();
    EXPECT_EQ(other->checkPathBetweenCell(fence), other->y > 1) << other->name();
    EXPECT_EQ(fence.checkDamageBetweenCell(*other), other->y > 1) << other->name();
  }
  const geometry2::Rectangle left = Cell(terrains().find("em5"), {4, 2}).partList().at(0);
  // Rectangles are given by their middle: the strip spans 3.5 to 3.75, the left quarter of cell
  // 4x2, over its full height.
  EXPECT_EQ(std::tuple(left.x, left.y, left.width, left.height), std::tuple(3.625, 2.0, 0.25, 1.0));
}

// A line through the exact corner of cells goes straight to the diagonal one. Otherwise each cell
// crossed is listed in the order of travel, the line ends at the map's edge, and a line without
// length touches nothing.
TEST_F(Battlefield, ALineTouchesCellsFromItsStartToItsEnd) {
  lay();
  EXPECT_EQ(names(grid().getTrajectoryCellList({1, 1}, {3, 3})), "1x1 2x2 3x3");
  EXPECT_EQ(names(grid().getTrajectoryCellList({3, 1}, {1, 3})), "3x1 2x2 1x3");
  EXPECT_EQ(names(grid().getTrajectoryCellList({3, 2}, {1, 1})), "3x2 2x2 2x1 1x1");
  EXPECT_EQ(names(grid().getTrajectoryCellList({6, 1}, {9, 1})), "6x1 7x1");
  EXPECT_EQ(names(grid().getTrajectoryCellList({2, 2}, {2, 2})), "");
}

// The cutoff is the area of the smaller piece that the line cuts off a cell. The first line enters
// 3x3 halfway up its side and leaves 0.375 along the next, so 0.5 * 0.375 / 2 = 0.09375. A wall
// cut that deep stops the shot, while one cut by 0.0104 or touched at its corner does not.
TEST_F(Battlefield, AShotMayGrazeAWall) {
  lay("..... ..#.. ..... ..... .....");
  EXPECT_NEAR(getCutoff({1, 1}, {4, 5}, {3, 3, 1, 1}), 0.09375, 1e-4);
  EXPECT_NEAR(getCutoff({1, 1}, {5, 4}, {4, 4, 1, 1}), 0.0104, 1e-4);
  EXPECT_TRUE(at({1, 1}).checkDamageBetweenCell(at({5, 5})));
  EXPECT_FALSE(at({1, 1}).checkDamageBetweenCell(at({5, 4})));
  lay("..... ..... ..... ...#.");
  EXPECT_TRUE(at({1, 1}).checkDamageBetweenCell(at({5, 4})));
}

// Along each direction stand the shooter, a friend, a foe and the target. Those at the ends are
// left out; without a shooter to tell the sides apart, the friend counts too.
TEST_F(Battlefield, OnlyEnemiesBetweenTheEndsAreInTheWay) {
  for (const Spot step : {Spot{1, 0}, {0, -1}, {1, 1}, {-1, 1}, {1, -1}, {-1, -1}}) {
    lay();
    const auto along = [&](int steps) { return Spot{4 + step.x * steps, 4 + step.y * steps}; };
    const Unit& shooter = put(along(-2));
    put(along(-1));
    Unit& between = putFoe(along(0));
    putFoe(along(1));
    EXPECT_EQ(grid().getTrajectoryUnitList(along(-2), along(1), &shooter), std::vector{&between});
    EXPECT_EQ(grid().getTrajectoryUnitList(along(-2), along(1)).size(), 2u);
    const std::vector<const Unit*> ignored{&between};
    EXPECT_TRUE(grid().getTrajectoryUnitList(along(-2), along(1), &shooter, ignored).empty());
  }
}

TEST_F(Battlefield, FurtherCoverStrengthensTheBest) {
  // The best chance is multiplied by one plus each of the others: 0.5 * 1.25 = 0.625. The result
  // is not capped, so three halves give 1.125.
  EXPECT_DOUBLE_EQ(compoundChances({0.25, 0.5}), 0.625);
  EXPECT_DOUBLE_EQ(compoundChances({0.5, 0.5, 0.5}), 1.125);
  lay(".o.s .#.. .#..");
  EXPECT_DOUBLE_EQ(grid().getCoverChance(at({1, 1}), at({4, 1})), 0.4 * 1.25);
  // The line crosses the wall at 2x3, but the run of two is reported once, by its first cell.
  EXPECT_EQ(names(grid().getTrajectoryWallList({1, 3}, {4, 3}, Obstacle::barrier)), "2x2");
  // This switches off the cover of the target's own cell, 0.4, and leaves the 0.25 of the obstacle
  // between.
  at({1, 1}).isIgnoreCover = true;
  EXPECT_DOUBLE_EQ(grid().getCoverChance(at({1, 1}), at({4, 1})), 0.25);
}

// The second row forces the way over the traps, each worth 10. With a unit, 2x1 counts twice, as
// the cell itself and as a step of the way; 4x1 counts the two traps before it. 5x1 gets 1 from
// the lit neighbour.
TEST_F(Battlefield, DangerCountsTrapsOnTheWayAndFusesNearby) {
  lay(".^^..! ~~~~~~");
  const Unit& unit = put({1, 1});
  at({6, 1}).destroyToTimer = 1;
  EXPECT_EQ(at({2, 1}).getDangerValue(&unit), 20);
  EXPECT_EQ(at({4, 1}).getDangerValue(&unit), 20);
  EXPECT_EQ(at({2, 1}).getDangerValue(), 10);
  EXPECT_EQ(at({5, 1}).getDangerValue(), 1);
}

// Armour takes damage first and hit points the rest: 8 becomes 5 and 3, and of 20 the last 5 are
// left over. Healing goes the other way round, so after a loss of 3 and 5, seven points restore 3
// hit points and then 4 armour.
TEST_F(Battlefield, ABarricadeIsWornDown) {
  Cell cell(Terrain(read("id= 0, terrainHp= 10, terrainArmor= 5")));
  const auto parts = [](Split split) { return std::tuple(split.hp, split.armor, split.left); };
  EXPECT_EQ(parts(cell.getBarricade().getPartDamage(8)), std::tuple(3, 5, 0));
  EXPECT_EQ(parts(cell.getBarricade().getPartDamage(20)), std::tuple(10, 5, 5));
  EXPECT_EQ(parts(cell.getBarricade().getPartDamage(4, 1, 2)), std::tuple(2, 5, 0));
  EXPECT_EQ(parts(cell.getBarricade().getPartDamage(4, 1, 0)), std::tuple(0, 0, 0));
  EXPECT_EQ(parts(cell.getBarricade().getPartHealing(7)), std::tuple(0, 0, 7));
  cell.addDamage(3, 5);
  EXPECT_EQ(parts(cell.getBarricade().getPartHealing(7)), std::tuple(3, 4, 0));
  cell.addDamage(30, 0);
  EXPECT_FALSE(cell.checkProtectUnit());
}

// The group names terrain 17, the first cell, so the second keeps its multiplier of 1.
TEST_F(Battlefield, AGroupStrengthensTheTerrainsThatItNames) {
  lay("!^", read("effect= {damage= 1.5}, objList= {17}"));
  EXPECT_EQ(at({1, 1}).afterDestroy->weapon->damageMult, 1.5);
  EXPECT_EQ(at({2, 1}).afterDestroy->weapon->damageMult, 1);
}

TEST_F(Battlefield, ASpawnWaitsForItsUnits) {
  lay();
  const AfterEvent block(read(R"(needUnits= {{"all", 2, ">="}})"));
  put({1, 1});
  EXPECT_FALSE(checkSpawn(fight(), block));
  put({2, 1});
  EXPECT_TRUE(checkSpawn(fight(), block));
}

TEST_F(Battlefield, ACellIsJudgedAgainstAnEnemy) {
  lay("....s.. ....... ~~~~~~~ .......");
  Unit& unit = put({4, 1}, R"(weaponList= {{id= "gun"}, {id= "club"}})");
  Unit& foe = putFoe({2, 1}, R"(weaponList= {{id= "gun"}, {id= "club"}})");
  const CellData behind = getCellData(at({5, 1}), &unit, &foe);
  // At three cells from the foe just one of its two weapons counts.
  EXPECT_EQ(std::tuple(behind.moveCount(), behind.enemyDistance(), behind.countEnemyWeapon(),
                       behind.countEnemyDamage()),
            std::tuple(1, 3, 1, 1));
  EXPECT_EQ(behind.dodgeChance(), 0.4);
  // Row 3 cuts this cell off, which reads as 9999; without a unit to walk there the distance is
  // 999.
  EXPECT_EQ(getCellData(at({1, 4}), &unit).moveDistance(), 9999);
  EXPECT_EQ(getCellData(at({1, 4}), nullptr).moveDistance(), 999);
}

TEST_F(Battlefield, AMapIsNamedOrDrawnForTheBiome) {
  expectError("no battle map no_such_map");
  const auto biome = [](int id) { return Value::record({{"id", id}}); };
  for (const Value& unknown : {biome(77), Value()}) EXPECT_EQ(maps().getRandomId(unknown), Key("ws_1"));
  EXPECT_EQ(maps().choose("no_such_map", biome(10))["bgGrass"].text(), "battle_city");
  // If both maps are equally likely, thirty draws miss one of them about once in five hundred
  // million runs.
  std::set<Key> drawn;
  for (int draw = 0; draw < 30; ++draw)
    drawn.insert(maps().choose(Value::list({1, "fr_2"}), biome(10))["id"]);
  EXPECT_EQ(drawn, (std::set<Key>{1, "fr_2"}));
}

TEST_F(Battlefield, TheEditorMakesMapsAndWritesThemBack) {
  EXPECT_EQ(maps().newTable(0, 7, 9).message, tr("editor.label.wrongWidth"));
  EXPECT_EQ(maps().newTable(7, 7, {}).message, tr("editor.label.needId"));
  EXPECT_FALSE(maps().newTable(7, 7, 2).record);
  EXPECT_EQ(maps().getNextId(), 3);
  EXPECT_EQ(Maps::getCell(maps().newTable(3, 2, 3).record, 3, 2), Value(1));
  EXPECT_EQ(terrains().getCategoryGroupList("battle_snow").at(0).terrainObjList.back()["id"], Value(33));

  // Saving must come first, since the second list is built from the file. Writing that list out
  // again must reproduce the file's text exactly.
  ASSERT_TRUE(maps().saveObjList());
  Maps again;
  again.initList(runScript("battle_map_list.lua"));
  EXPECT_TRUE(again.get("ct_1").sameAs(maps().get("ct_1")));
  EXPECT_EQ(again.getObjListSource(again.getObjList()), engine::readFile("battle_map_list.lua"));
}

TEST_F(Battlefield, DecorKeepsItsEmptyPlacesWhenWrittenBack) {
  MapDecors& decors = main::battle->mapDecor;
  Value grove = decors.newTable(3, 2, "grove").record;
  // The record shares its table with the list, so this edit is saved without being handed back.
  // One place out of six is filled, and it must not slide to another position when read again.
  grove.sub("cell").sub(2).set(2, 1);
  ASSERT_TRUE(decors.saveObjList());

  MapDecors again(main::battle->terrainDecor);
  again.initList(runScript("map_decor_list.lua"));
  const Value live = again.newObj(Value::record({{"id", "grove"}}));
  EXPECT_EQ(std::tuple(live["ox"].whole(), live["oy"].whole(), live["cellList"].length()),
            std::tuple(3, 2, 1));
  EXPECT_TRUE(checkTag(live.get("cell", 2, 2), "tree_tag"));
  EXPECT_EQ(main::battle->terrainDecor.getCategoryGroupList("nature").at(0).terrainObjList.size(), 3u);
}

TEST_F(Battlefield, EveryBiomeHasItsMaps) {
  for (int id = 0; id <= 10; ++id)
    EXPECT_GE(maps().getList(Value::record({{"biome", Value::record({{"id", id}})}})).size(), 3u) << id;
}

TEST_F(Battlefield, OnEveryMapAllStartsReachOneAnotherAndEveryCell) {
  for (const Value& map : maps().getObjList()) {
    SCOPED_TRACE(map["id"].str());
    // Checked before the map is laid, because laying replaces an unknown terrain with open ground.
    for (const Value& column : map["cell"].items()) {
      ASSERT_EQ(column.length(), map.get("cell", 1).length());
      for (const Value& terrain : column.items()) ASSERT_TRUE(terrains().get(terrain)) << terrain.str();
    }
    layOut(map);
    ASSERT_EQ(map.get("listPosForUnit", "hero").length(), 1);
    std::set<const Cell*> starts;
    for (const auto& [side, places] : map["listPosForUnit"])
      for (const Value& place : places.items()) {
        const Cell* start = grid().getCell(place[1].whole(), place[2].whole());
        // The insertion fails when two units would share a start, even across sides.
        ASSERT_TRUE(start && start->isStandable() && !start->isTrap && starts.insert(start).second);
        // A cell must be reachable exactly when it is standable. As this holds from each start,
        // the starts reach one another too.
        const Path path = grid().getUnitPathData(*start);
        for (const Cell* cell : grid().cellList)
          ASSERT_EQ(path.vertexCost[cell->num] < Path::kUnreachable, cell->isStandable()) << cell->name();
      }
  }
}

TEST_F(Battlefield, AllThatTerrainsNameExists) {
  // An absent field passes, so just the ids that are given need to exist.
  const auto expectKnown = [](const Registry& catalogue, const Value& id) {
    EXPECT_TRUE(!id || catalogue.get(id)) << catalogue.id << " " << id.str();
  };
  for (const Value& terrain : terrains().getObjList()) {
    SCOPED_TRACE(terrain["id"].str());
    expectKnown(terrains(), terrain["selfDestroyToTerrain"]);
    expectKnown(main::battle->weapon, terrain.get("attack", "id"));
    // The same fields may sit on the terrain itself or in either of its event blocks.
    for (const Value& block : {terrain, terrain["afterDestroy"], terrain["useCell"]}) {
      expectKnown(terrains(), block["destroyToTerrain"]);
      expectKnown(main::battle->weapon, block.get("weapon", "id"));
      expectKnown(main::battle->effect, block.get("addEffect", "id"));
      for (const Value& effect : block["addEffectList"].items())
        expectKnown(main::battle->effect, effect["id"]);
      for (const Value& weapon : block["needWeapon"].items()) expectKnown(main::battle->weapon, weapon);
      for (const Value& unit : block["spawnUnits"].items())
        expectKnown(main::battle->unit, unit.isTable() ? unit[1] : unit);
    }
  }
}

}  // namespace
}  // namespace vastel::battle
