/*
 * Puts the world map through its zoom steps, drags, taps, walks and markers without a window, with
 * time passing only when a test calls engine::advance. The tests change the survivor, the weather,
 * quests or the player list, let the map catch up, and then read the result from the map's own
 * objects, from flags in main::cache, or by converting between screen and map coordinates.
 * Anything that glides, fades or loads has to be given game time before it is checked, so the
 * lengths of the advances are part of what is tested. The last but one test needs no map, as it
 * checks a plain function from bearing to picture.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "fixture.h"
#include "rules/account/server.h"
#include "rules/events/random_event.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/land/weather.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/map/world_map.h"
#include "services/storage/cache.h"
#include "test_items.h"
#include "ui/catalogue.h"
#include "ui/layers.h"

// The map without a window, on a clock that the test moves: a new survivor stands near Zapolyarny.
namespace vastel {
namespace {

using engine::Phase;
using geometry2::Point;
using testing::DoubleNear;

class MapTest : public testing::Test, protected HeadlessGame {
 protected:
  // GoogleTest builds the fixture anew for each test, so none of them sees another's zoom or
  // position. The three seconds at the end let the opening of the map and the start of the game
  // run out before the test begins.
  MapTest() {
    main::map.make<WorldMap>();
    map().create();
    main::game->start({.isNew = true, .hardId = "easy"});
    engine::advance(3000);
  }
  static WorldMap& map() { return worldMap(); }
  // Moves the survivor without a walk: the position is written straight into the character, and
  // the three calls then bring the map, his marker and the view into line with it. Without them a
  // test would still be measuring the view of the old place.
  static void stand(double x, double y) {
    main::character->edit("position", Value::record({{"x", x}, {"y", y}}));
    map().update();
    map().updatePlayer();
    map().move();
    engine::advance(1000);
  }
  // Both halves of the touch come at the same point and the same moment, so it cannot count as a
  // drag. The clock stands still here; a caller who expects movement must advance it.
  static void tap(engine::Point at) {
    engine::touch(Phase::began, 1, at.x, at.y);
    engine::touch(Phase::ended, 1, at.x, at.y);
  }
  // The place is converted with the view as it is now, so any zoom or move has to come before the
  // tap.
  static void tap(Point place) { tap(map().getMapDisplayXY(place)); }
  static bool isSet(Key flag) { return static_cast<bool>(main::cache->get(flag)); }
  static Point target() {
    const Value& target = main::cache->get("targetPos");
    return {target["x"].number(), target["y"].number()};
  }
};

TEST_F(MapTest, ZoomsByStepsAndHoldsItsEnds) {
  // The numbers grow as the view widens: step 1 is the nearest, step 5 the farthest. Steps 1 and 2
  // set isZoomLess, 4 and 5 set isZoomMore, and step 3 sets neither.
  const double steps[] = {0.0025, 0.008, 0.032, 0.064, 0.24};
  for (int step = 1; step <= 5; ++step) {
    map().zoom(step);
    EXPECT_DOUBLE_EQ(map().getZoom(), steps[step - 1]);
    EXPECT_EQ(isSet("isZoomLess"), step <= 2);
    EXPECT_EQ(isSet("isZoomMore"), step >= 4);
  }
  map().zoom(MapZoom{.more = true});
  EXPECT_DOUBLE_EQ(map().getZoom(), 0.064);
  // A scale runs the other way from getZoom: a huge one means very near, so it is held at the
  // nearest step, 0.0025. Asking for more from there changes nothing.
  map().zoom(MapZoom{.scale = 1e6});
  EXPECT_DOUBLE_EQ(map().getZoom(), 0.0025);
  map().zoom(MapZoom{.more = true});
  EXPECT_DOUBLE_EQ(map().getZoom(), 0.0025);
}

TEST_F(MapTest, GlidesToAZoomAndIgnoresOthersMeanwhile) {
  map().zoom(2);
  // Taken before the glide, to show at the end that zooming leaves the middle of the screen over
  // the same spot.
  const Point centre = map().getDisplayMapXY({SW / 2, SH / 2});
  // The glide waits 200 ms and then lasts 600, so it ends at 800. The checks fall at 150, still
  // waiting; at 400, between the two steps; and at 1000, when it is over. The call for step 5
  // comes during the wait and must be dropped, or the end would be 0.24.
  map().zoom(MapZoom{.pos = 3, .time = 600, .delay = 200});
  map().zoom(5);
  engine::advance(150);
  EXPECT_DOUBLE_EQ(map().getZoom(), 0.008);
  engine::advance(250);
  EXPECT_GT(map().getZoom(), 0.008);
  EXPECT_LT(map().getZoom(), 0.032);
  engine::advance(600);
  EXPECT_DOUBLE_EQ(map().getZoom(), 0.032);
  EXPECT_FALSE(isSet("isMapZome"));
  const Point after = map().getDisplayMapXY({SW / 2, SH / 2});
  EXPECT_THAT(after.x, DoubleNear(centre.x, 1e-9));
  EXPECT_THAT(after.y, DoubleNear(centre.y, 1e-9));
}

TEST_F(MapTest, BeyondTheFarthestStepLiesTheOverview) {
  map().zoom(5);
  map().zoom(MapZoom{.less = true});
  EXPECT_TRUE(map().global.checkOpen());
  engine::advance(1000);
  main::character->stopAllWork();  // for a fight, an event, a death
  EXPECT_FALSE(map().global.checkOpen());
  // The overview counts as closed at once, but it gets a second to go away before the ordinary
  // zoom is tried again.
  engine::advance(1000);
  map().zoom(2);
  EXPECT_DOUBLE_EQ(map().getZoom(), 0.008);
}

// Wherever the survivor is and however far the player drags, only drawn land shows, and nothing beyond the
// world but what the bars hide.
TEST_F(MapTest, NeverShowsWhatIsNotThere) {
  // The first two places lie a hundredth inside opposite corners of a world 16 wide and 9 high.
  // The pair near the middle straddles y = 4.5, where two rows of tiles meet, since a tile is half
  // a unit wide and high.
  const Point places[] = {{0.01, 0.01}, {15.99, 8.99}, {0.3, 4.5}, {8.24, 4.51}, {8.26, 4.49}, {15.6, 0.2}};
  for (const Point place : places) {
    stand(place.x, place.y);
    for (int step = 1; step <= 5; ++step) {
      map().zoom(step);
      // Four of the aims lie far outside the world, one past each corner, so the view must stop by
      // itself. The last brings it back to the survivor.
      for (const Point to : {Point{-9, -9}, Point{30, -9}, Point{-9, 30}, Point{30, 30}, place}) {
        map().move({.to = to});
        // The corners are taken inside the strips at the top and bottom of the screen that the
        // bars cover, as the map may run past the world there. The 1e-9 in the checks only allows
        // for rounding.
        const Point upper = map().getDisplayMapXY({0, 0.03 * SWK}),
                    lower = map().getDisplayMapXY({SW, SH - 0.08 * SWK});
        const engine::Rect land = map().ground.area();
        EXPECT_GE(upper.x, land.x - 1e-9);
        EXPECT_GE(upper.y, land.y - 1e-9);
        EXPECT_LE(lower.x, land.x + land.width + 1e-9);
        EXPECT_LE(lower.y, land.y + land.height + 1e-9);
        EXPECT_GE(land.x, 0);
        EXPECT_LE(land.x + land.width, 16);
      }
    }
    const engine::Rect land = map().ground.area();
    // Tiles are half a unit on each side, so an area of 2 by 1.5 must hold 4 times 3, that is 12.
    // A gap or a leftover tile would break the equality.
    EXPECT_EQ(map().ground.count(), static_cast<size_t>(land.width * 2 * land.height * 2));
  }
}

// On the road the land ahead is made before it can be seen, and what lies behind is let go.
TEST_F(MapTest, TheLandAheadIsThereBeforeTheSurvivor) {
  stand(8.2, 4.3);
  map().zoom(5);
  // One unit of road in steps of 0.005, with two frames for each, crosses the edges of tiles at
  // 8.5 and 9.0.
  for (double x = 8.2; x < 9.2; x += 0.005) {
    main::character->edit("position", Value::record({{"x", x}, {"y", 4.3}}));
    map().updatePlayer();
    map().move();
    engine::advance(2 * engine::kFrameTime);
    EXPECT_THAT(map().getMapDisplayXY({x, 4.3}).x, DoubleNear(SW / 2, 1e-6));
    const double right = map().getDisplayMapXY({SW, 0}).x;
    // A tile is known by its far edge in half units. If the right side of the screen is at 8.6,
    // twice that is 17.2 and column 18 must exist; y = 4.3 gives 8.6 and so row 9.
    EXPECT_TRUE(map().ground.quadObj.contains({static_cast<int>(std::ceil(2 * right)), 9})) << x;
  }
  EXPECT_LE(map().ground.count(), 12u);
}

TEST_F(MapTest, SnowComesAndGoesWhileNothingMoves) {
  // Returns the address of the picture set in use on the first tile, not its contents. The tile is
  // looked up afresh on each call, and clear weather has to bring back the very same set as at the
  // start.
  const auto tileset = [] { return map().ground.quadObj.begin()->second.parts[0].land->fill.second().get(); };
  const auto* bare = tileset();
  for (const Key weather : {Key("frost"), Key("clear")}) {
    main::weather->run(weather);
    engine::advance(2 * engine::kFrameTime);
    EXPECT_EQ(tileset() == bare, weather == Key("clear"));
  }
}

TEST_F(MapTest, ATapSendsTheSurvivorAndTheMapFollows) {
  map().zoom(1);
  const Point start = WorldMap::survivor().value();
  // The way leads mostly to the right. The pictures face left, so the run is "left" with isFlip
  // set.
  tap(Point{start.x + 0.002, start.y - 0.0005});
  EXPECT_TRUE(isSet("go"));
  EXPECT_TRUE(isSet("isTargetPlayer"));
  EXPECT_TRUE(map().player.cursor->isVisible);
  engine::advance(500);
  EXPECT_EQ(map().player.direction, "left");
  EXPECT_TRUE(map().player.isFlip);
  const Point way = WorldMap::survivor().value();
  EXPECT_GT(way.x, start.x);
  EXPECT_THAT(map().getMapDisplayXY(way).x, DoubleNear(SW / 2, 1));
  // At most 600 rounds of 100 ms, a minute of game time, so that a walk which never ends fails the
  // check below instead of hanging the test.
  for (int i = 0; i < 600 && isSet("go"); ++i) engine::advance(100);
  EXPECT_THAT(WorldMap::survivor()->x, DoubleNear(start.x + 0.002, 1e-6));
  engine::advance(200);
  EXPECT_EQ(map().player.direction, "idle");
}

// Until a vehicle's pictures have been fetched the round icon stands in, however near the map is.
TEST_F(MapTest, VehiclesShowOnceTheirPicturesAreThere) {
  map().zoom(1);
  EXPECT_TRUE(map().player.character->isVisible);
  main::inventory->add({.id = "bicycle"});
  main::equipment->wear("bicycle");
  map().updatePlayer();
  EXPECT_FALSE(map().player.character->isVisible);
  EXPECT_TRUE(map().player.icon->isVisible);
  // The sheet is changed in a copy to name a local picture and no server file, and it is put into
  // the table before the signal goes out, so whoever answers the signal finds the new entry.
  Value sheet = main::imageSheet->get("bicycle").copy();
  sheet.set("serverFile", {}).set("pathFile", "image/character/character_move.png");
  main::imageSheet->table.set("bicycle", sheet);
  fileArrived.send(sheet);
  EXPECT_TRUE(map().player.character->isVisible);
  EXPECT_EQ(map().player.playerConfigId, Key("bicycle"));
}

TEST_F(MapTest, TwoTapsWhereThePlayerWantsThem) {
  main::setting->edit("doubleTap", 1);
  const Point start = WorldMap::survivor().value();
  const Point to{start.x + 0.004, start.y};
  // With this setting the first tap only marks the target, and the second at the same place sets
  // him walking. A full second lies between them, so they need not be a quick double tap.
  tap(to);
  EXPECT_FALSE(isSet("go"));
  EXPECT_THAT(target().x, DoubleNear(to.x, 1e-6));
  engine::advance(1000);
  tap(to);
  EXPECT_TRUE(isSet("go"));
}

TEST_F(MapTest, TapsAtTheEdgeAndForbiddenOnes) {
  stand(0.002, 0.002);
  map().zoom(1);
  // The tap is on the leftmost column of the screen with the survivor almost in the corner; the
  // target must still keep 0.00001 away from the edge of the world.
  tap(engine::Point{1, SH / 2});
  EXPECT_GE(target().x, 0.00001);
  const Point before = target();
  // Moves are held to within 1 of (4, 4). The survivor stands over 5 units away, so a tap 300
  // pixels to his right is refused and the earlier target stays.
  main::tutorial->init(
      Value::record({{"id", 1}, {"blockMove", Value::record({{"x", 4}, {"y", 4}, {"distance", 1}})}}));
  main::character->edit("tutorial", Value::record({{"id", 1}}));
  engine::advance(1000);
  tap(engine::Point{SW / 2 + 300, SH / 2});
  EXPECT_EQ(target(), before);
}

TEST_F(MapTest, MarkersComeAndGo) {
  // He is stopped and his target cleared first, so that an empty targetPos at the end proves that
  // the tap on the marker was not also taken as an order to walk.
  main::character->move({.stop = true});
  main::cache->edit("targetPos", {});
  main::location->newObjMarker(3, 5);
  map().update();
  engine::advance(3000);
  const std::vector<Value> markers = main::location->getObjList({.areaType = MARKER});
  ASSERT_EQ(markers.size(), 1u);
  const Key id(markers[0]["id"]);
  ASSERT_TRUE(map().getObj(id));
  EXPECT_TRUE(map().getObj(id)->object->isShown());
  const Point place{markers[0]["x"].number(), markers[0]["y"].number()};
  main::cache->edit("deleteMarker", true);
  // His icon is hidden so that it cannot catch a tap meant for the marker. One tap removes the
  // marker and also ends the deleting mode.
  map().player.icon->isVisible = false;
  tap(place);
  EXPECT_FALSE(map().getObj(id));
  EXPECT_FALSE(isSet("deleteMarker"));
  EXPECT_FALSE(main::cache->get("targetPos"));
}

TEST_F(MapTest, TownsShowTheirNamesAndLeaveWithTheirTile) {
  const std::vector<Value> towns =
      main::location->getObjList({.areaType = CITY, .sortId = "distance", .limit = 1});
  ASSERT_FALSE(towns.empty());
  const Key id(towns[0]["id"]);
  ASSERT_TRUE(map().getObj(id));
  // This reference keeps the title alive after the map has let the town go, so that it can still
  // be asked whether it was removed.
  const engine::Ref<engine::Display> title(map().getObj(id)->titleGroup.display());
  EXPECT_TRUE(title->isShown());
  // The title must keep its size on the screen while the land under it shrinks from step 3 to step
  // 4.
  map().zoom(3);
  engine::advance(100);
  const double height = title->screenBounds().height;
  map().zoom(4);
  engine::advance(100);
  EXPECT_THAT(title->screenBounds().height, DoubleNear(height, 1e-6));
  stand(10.5, 6.5);
  EXPECT_FALSE(map().getObj(id));
  EXPECT_TRUE(title->isRemoved());
}

TEST_F(MapTest, APlaceIsLabelledWhileAJobLeadsThere) {
  const Value place = main::location->get("fedia_garage");
  stand(place["x"].number(), place["y"].number());
  engine::advance(3000);
  // A bare pointer, good only while the place stays on the map; the survivor does not move again
  // in this test.
  const PlaceObject* shown = map().obj.getObj(place["id"]);
  ASSERT_TRUE(shown && shown->bg);
  const std::string name = "A job of which there is so much to be said that it has to be written small";
  main::barQuest->init(listOf("{id= 'job', name= '" + name + "', isArrowMap= true, stepList= {{}}}"));
  main::randomEvent->init(listOf(R"({id= "hidden", episodeTable= {{}}})"));
  // The event sits at the place and names the job by questId; that link is what puts the job's
  // name above the place at the next update. Removing the event takes the label away while the
  // place stays.
  Value info = main::randomEvent->newInfoObj("hidden", place["id"]);
  main::randomEvent->addInfo(info.set("questId", "job"));
  map().update();
  EXPECT_EQ(shown->eventGroup["text"].getText(), name);
  EXPECT_NEAR(shown->eventGroup.getWidth() / shown->eventGroup.getHeight(), 5.25, 0.01) << "it hangs over";
  main::randomEvent->remove(info);
  map().update();
  EXPECT_FALSE(shown->eventGroup);
}

TEST_F(MapTest, ArrowsPointBeyondTheScreen) {
  // Sorted by distance, so the first town is on the screen at step 4 and the last is well outside
  // it; only the second needs an arrow.
  const std::vector<Value> towns =
      main::location->getObjList({.areaType = CITY, .sortId = "distance", .limit = 40});
  const Key near(towns.front()["id"]), far(towns.back()["id"]);
  const Value errand = listOf(R"({id= "errand", stepList= {{}, {notCheckStep= true}}})");
  // Lists count from 1, so this is the second and last step. Both towns must be in it before the
  // quest is handed to init.
  Value(errand["stepList"][2]).set("needLooted", Value::list({Value::list({near}), Value::list({far})}));
  main::quest->init(errand);
  main::quest->addQuest({.id = "errand"});
  main::quest->follow(main::quest->getInfo("errand"));
  map().zoom(4);
  map().move();
  EXPECT_FALSE(map().player.arrowTable[near]->isVisible);
  const Widget arrow = map().player.arrowTable[far];
  ASSERT_TRUE(arrow->isVisible);
  // An arrow's position is measured from the middle of the screen, so half the width and height
  // are its limits.
  EXPECT_LE(std::abs(arrow->x), SW / 2);
  EXPECT_LE(std::abs(arrow->y), SH / 2);
  EXPECT_FALSE(map().player.arrowPlayer->isVisible);

  // A badge is laid exactly over the arrow, its place carried from the arrow to the screen and on
  // into the button group. The next updateArrows has to move the arrow clear of it.
  const Widget buttons =
      obj::create({.parent = engine::Ref(main::graphic->getLayer("ui_navigator")), .group = true});
  const engine::Point hidden = buttons->toLocal(arrow->toScreen({0, 0}));
  const Widget badge =
      obj::create({.parent = buttons, .width = 150, .height = 150, .x = hidden.x, .y = hidden.y});
  map().player.updateArrows();
  EXPECT_FALSE(arrow->screenBounds().overlaps(badge->screenBounds()));
  buttons.remove();
  map().zoom(1);
  // At the nearest zoom a shift of 0.05 to the right leaves the survivor far off to the left, so
  // his own arrow sits at that side, turned by -90. Tapping it brings the view back to him.
  map().move({.to = {{WorldMap::survivor()->x + 0.05, WorldMap::survivor()->y}}});
  ASSERT_TRUE(map().player.arrowPlayer->isVisible);
  EXPECT_LT(map().player.arrowPlayer->x, -0.4 * SW);
  EXPECT_THAT(map().player.arrowPlayer["arrow"]->rotation(), DoubleNear(-90, 2));
  tap(map().player.arrowPlayer->toScreen({0, 0}));
  EXPECT_FALSE(map().player.arrowPlayer->isVisible);
}

TEST_F(MapTest, PointsToPlacesNearAndFar) {
  const Point here = WorldMap::survivor().value();
  // Both cases start from step 2. A place 0.3 away is shown on the map itself at step 3, without
  // sending him there; one 0.7 away opens the overview.
  const auto show = [&](double away) {
    map().zoom(2);
    map().moveArrow(Value::record({{"x", here.x + away}, {"y", here.y}, {"time", 500}}));
  };
  show(0.3);
  engine::advance(1500);
  EXPECT_DOUBLE_EQ(map().getZoom(), 0.032);
  EXPECT_THAT(map().getDisplayMapXY({SW / 2, 0}).x, DoubleNear(here.x + 0.3, 1e-6));
  EXPECT_FALSE(isSet("go"));
  show(0.7);
  EXPECT_TRUE(map().global.checkOpen());
  EXPECT_DOUBLE_EQ(main::cache->get("targetPosGlobal", "x").number(), here.x + 0.7);
  engine::advance(2000);
  EXPECT_TRUE(map().global.cursor->isVisible);
  map().closeGlobal();
  engine::advance(1000);
  EXPECT_FALSE(isSet("targetPosGlobal"));
}

TEST_F(MapTest, TheOverviewShowsWhatTheLegendAllows) {
  Overview& overview = map().global;
  overview.open();
  // Neither a second open nor a close may disturb an overview that is still opening.
  overview.open();
  overview.close();  // still opening
  EXPECT_TRUE(overview.checkOpen());
  engine::advance(3000);
  // Once the overview is fully open the map's layer is switched off, and closing must switch it on
  // again.
  EXPECT_FALSE(main::graphic->getLayer("map")->isVisible);
  const size_t all = overview.imageObj.size();
  main::character->edit({"mapGlobalSetting", "city"}, 0);
  overview.update();
  EXPECT_LT(overview.imageObj.size(), all);
  EXPECT_GT(overview.imageObj.size(), 0u);
  // Far more key presses than the way needs, to show that the view stops with the top right corner
  // of the world in that corner of the screen. The overview has its origin in the middle of 16 by
  // 9 tiles, hence 8 to the right and 4.5 up.
  for (int i = 0; i < 700; ++i) overview.moveMapByKey({.right = true, .up = true});
  EXPECT_THAT(overview.group->toScreen({8 * Overview::getTileWidth(), 0}).x, DoubleNear(SW, 1e-6));
  EXPECT_THAT(overview.group->toScreen({0, -4.5 * Overview::getTileWidth()}).y, DoubleNear(0, 1e-6));
  main::character->stopAllWork();  // an attack, an event or his death would go unseen behind it
  engine::advance(1000);
  EXPECT_TRUE(main::graphic->getLayer("map")->isVisible);
  EXPECT_TRUE(overview.imageObj.empty());
}

TEST(SurvivorMarkerTest, HeadsWhereHeGoes) {
  // Positive bearings lie to the right and use the left-facing pictures mirrored. The cases sit at
  // the edges of the sectors, which are not quite symmetrical: 22 is still "up", while -22 is
  // already "left_up".
  const std::tuple<int, std::string_view, bool> cases[] = {
      {0, "up", false},           {22, "up", false},          {23, "left_up", true}, {90, "left", true},
      {158, "left_down", true},   {159, "down", false},       {180, "down", false},  {-159, "down", false},
      {-158, "left_down", false}, {-112, "left_down", false}, {-90, "left", false},  {-22, "left_up", false},
      {-21, "up", false}};
  for (const auto& [bearing, run, isFlip] : cases)
    EXPECT_EQ(SurvivorMarker::headingFor(bearing), (SurvivorMarker::Heading{run, isFlip})) << bearing;
}

// Two come nearby; one walks on, one is suddenly far away, one leaves.
TEST_F(MapTest, OtherPlayersGlideToWhereTheyAreSeen) {
  const Point here = WorldMap::survivor().value();
  const auto player = [&](int id, double away) {
    return Value::record({{"id", id},
                          {"nameShort", "Masha"},
                          {"armorIcon", "image/battle/unit_icon/player/naked.png"},
                          {"x", here.x + away},
                          {"y", here.y}});
  };
  Value list = Value::list({player(1, 0.001), player(2, 0.05)});
  main::server->edit("playerList", list);
  map().update();
  engine::advance(5000);
  // The same object is held across both lists, so the last check shows that it moved and was not
  // replaced by a new one.
  const engine::Ref<engine::Group> first(map().getPlayerObj(1));
  ASSERT_TRUE(first);
  EXPECT_THAT(first->x(), DoubleNear((here.x + 0.001) * WorldMap::kTile, 1e-6));
  // The new list is the whole truth: player 2 is missing from it and goes at once, while player 1
  // needs time to glide from 0.001 to 0.006.
  main::server->edit("playerList", Value::list({player(1, 0.006)}));
  map().update();
  EXPECT_FALSE(map().getPlayerObj(2));
  engine::advance(4100);
  EXPECT_THAT(first->x(), DoubleNear((here.x + 0.006) * WorldMap::kTile, 1e-6));
}

}  // namespace
}  // namespace vastel
