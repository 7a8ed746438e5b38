/*
 * Tests the editors for towns, zones and battle maps, partly through their painting functions and
 * partly by touching their windows. A typical test edits something, saves it, restarts the whole
 * game and checks that the loaded lists equal the written ones. Files go either to the player's
 * documents or, with the buttons meant for it, to the shipped resources, which are redirected to a
 * folder of the test's. Lists are compared as text through plans() and battleMaps(), and as values
 * where the text might hide a difference.
 */
#include <gtest/gtest.h>

#include <fstream>

#include "base/json.h"
#include "base/text.h"
#include "errors.h"
#include "rules/battle/battle.h"
#include "rules/land/tile.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/editor/battle_painting.h"
#include "screens/editor/kit.h"
#include "screens/editor/town_plan.h"
#include "screens/map/world_map.h"
#include "services/storage/cache.h"
#include "shown_game.h"
#include "ui/choice.h"

namespace vastel {
namespace {

constexpr Key kTown = "city_editor", kZones = "editor_zone", kMaps = "battle_map_edit";

class MapEditors : public testing::Test, protected ShownGame {
 protected:
  MapEditors() { restart(); }

  // Also called in the middle of a test, to see what a new start reads from the saved files.
  // Values taken from the lists before it belong to the old game, so tests that need them
  // afterwards copy them first.
  void restart() {
    TEST_BUILD = true;
    launch();
    editor::EditorModule::defineAll();
    main::game->start({.isNew = true, .hardId = "easy"});
    screens().closeAll();
  }
  // Whatever would be written over the shipped lists lands in a folder of the test's.
  void tapShippingTo(const std::string& folder, Key screenId, Key button) {
    expectError("the texture");  // nothing else lies there
    engine::setFolder(engine::Folder::resources, folders_.root() + "/" + folder);
    main::button->run(screen(screenId)[button]);
    // Must be set back at once, because later loading would look for its files in the test's
    // folder.
    engine::setFolder(engine::Folder::resources, resourcesFolder());
  }
  // A missing file gives an empty string.
  std::string shipped(const std::string& path) const {
    std::ifstream file(folders_.root() + "/shipped/content/" + path);
    return {std::istreambuf_iterator<char>(file), {}};
  }

  static void open(Key id, std::initializer_list<Field> parameters = {}) {
    screens().open(id, Value::record(parameters));
    engine::advance(1000);
  }
  static void touch(engine::Point at) {
    tapAt(at);
    engine::advance(600);
  }
  // Searches the widget itself and then its children, depth first. The result is empty if nothing
  // carries the id.
  static Widget find(const Widget& within, Key id) {
    if (within.id() == id) return within;
    if (const auto* group = within.as<engine::Group>())
      for (const auto& child : group->children())
        if (const Widget found = find(child, id)) return found;
    return {};
  }
  // The failed assertions end only this helper, not the test that calls it.
  static void tap(Key screenId, Key id) {
    ASSERT_TRUE(screens().isOpen(screenId)) << screenId.text();
    const Widget widget = find(screen(screenId).group, id);
    ASSERT_TRUE(widget) << id.text();
    const engine::Rect bounds = widget->screenBounds();
    touch({bounds.x + bounds.width / 2, bounds.y + bounds.height / 2});
  }
  static void select(Key screenId, Key id, int position) {
    ComboWidget(screen(screenId)[id]).select(position);
    engine::advance(600);
  }
  static void rightClick(engine::Point at) {
    engine::moveMouse({.kind = engine::MouseEvent::Kind::down, .x = at.x, .y = at.y, .isSecondary = true});
  }
  // Of a battle map of 7 by 7.
  static engine::Point square(int x, int y) {
    // The origin lies in the middle of the map, at square 4,4, and the map is 0.8 * SHK wide.
    // Square 1 is therefore centred 3 squares of a seventh of that width left of the middle.
    // Squares outside 1 to 7 give points beside the map.
    return screen(kMaps)["map"]->toScreen({(x - 4) * 0.8 * SHK / 7, (y - 4) * 0.8 * SHK / 7});
  }
  static std::string lastWarning() { return animations().texts("warning").back(); }
  // The first brush of this size, or an empty value if there is none.
  static Value site(int columns, int rows) {
    for (const Value& one : editor::getBrushList("all", "", 0))
      if (one["sizeX"] == Value(columns) && one["sizeY"] == Value(rows)) return one;
    return {};
  }
  static std::string plans() { return main::miniloc->map.getObjListSource(main::miniloc->map.getObjList()); }
  static std::string battleMaps() {
    return main::battle->map.getObjListSource(main::battle->map.getObjList());
  }
};

TEST_F(MapEditors, ABrushPullsDownWholeBuildingsAndStaysOnThePlan) {
  const Value plan = Value::table(), large = site(3, 2), small = site(1, 1);
  const std::string id = large["id"].str();
  // Three columns from column 4 would reach 6 in a town of 5, so nothing at all is painted.
  EXPECT_FALSE(editor::paintSite(plan, 5, {4, 1}, large));
  EXPECT_EQ(plan.count(), 0);
  ASSERT_TRUE(editor::paintSite(plan, 5, {3, 1}, large));
  // The parts are numbered down a column first: 3,1 and 3,2 are 1 and 2, and 5,2 is the sixth.
  EXPECT_EQ(plan[3][2].str(), id + "-2");
  EXPECT_EQ(plan[5][2].str(), id + "-6");
  editor::paintSite(plan, 5, {2, 3}, small);
  // Covers columns 1 to 3 and rows 2 to 3. It hits one part of the first large building, which
  // goes completely, including 5,2, and it replaces the small one at 2,3 with its own fourth part.
  editor::paintSite(plan, 5, {1, 2}, large);
  EXPECT_FALSE(plan[5][2]);
  EXPECT_EQ(plan[2][3].str(), id + "-4");
  // An empty brush on the last part clears the whole building.
  editor::paintSite(plan, 5, {3, 3}, {});
  for (const auto& [x, column] : plan) EXPECT_EQ(column.count(), 0);
}

TEST_F(MapEditors, EveryBrushIsDrawnAndItsPartsLeadBackToTheFirst) {
  const Value city = main::location->get("moscow");
  for (const Value& brush : editor::getBrushList("all", "", 0)) {
    SCOPED_TRACE(brush["id"].str());
    const Value plan = Value::table();
    // From 2,3 a plan of 5 leaves room for four columns and three rows, so a larger brush would
    // fail here.
    ASSERT_TRUE(editor::paintSite(plan, 5, {2, 3}, brush));
    for (const CityCell cell : editor::getLocList({2, 3}, brush))
      EXPECT_EQ(editor::getLocCore(plan, cell), (CityCell{2, 3}));
    EXPECT_EQ(editor::getDrawMap(city, plan).size(), 1u);
    EXPECT_TRUE(editor::getBrushPicture(city, brush));
  }
}

TEST_F(MapEditors, StoringEveryTownAndMapUnchangedChangesNothing) {
  const std::string oldPlans = plans(), oldMaps = battleMaps();
  for (const Value& id : main::miniloc->map.getList()) {
    screens().open(kTown, Value::record({{"cityId", id}}));
    main::button->run(screen(kTown)["city_editor_save"]);
    screens().close(kTown);
  }
  // Opening each map is the test here: one save writes the whole list, so a map changed merely by
  // being shown would appear in the file.
  for (const Value& id : main::battle->map.getList()) screens().open(kMaps, Value::record({{"mapId", id}}));
  tap(kMaps, "bme_save");
  // No town itself was changed, only its plan was stored, so the list of towns must not be
  // written.
  EXPECT_FALSE(engine::fileExists("city_list.lua"));
  EXPECT_EQ(engine::readFile("miniloc_map_list.lua"), oldPlans);
  EXPECT_EQ(engine::readFile("battle_map_list.lua"), oldMaps);

  const Value before = main::battle->map.getAll().copy();
  restart();
  EXPECT_EQ(plans(), oldPlans);
  EXPECT_EQ(battleMaps(), oldMaps);
  for (const auto& [id, map] : before) EXPECT_TRUE(map.sameAs(main::battle->map.get(id))) << id.text();
}

TEST_F(MapEditors, ATownIsFoundedLaidOutAndMetAfterARestart) {
  open("city_new");
  // An id that is taken, one with an underscore, and an empty name. Each is refused with its own
  // warning and leaves the window open for the next try.
  const struct {
    const char *id, *name, *refusal;
  } mistakes[] = {{"moscow", "A", "mapEditor.needUniqueId"},
                  {"a_b", "A", "mapEditor.badId"},
                  {"ab", "", "mapEditor.needName"}};
  const auto add = [](const char* id, const char* name) {
    screen("city_new")["id"].setText(id);
    screen("city_new")["name"].setText(name);
    tap("city_new", "cnew_add");
  };
  for (const auto& [id, name, refusal] : mistakes) {
    add(id, name);
    EXPECT_EQ(lastWarning(), tr(refusal));
  }
  // Quotes and double brackets would end a string early in the written list if they were not
  // handled.
  constexpr char kName[] = "The \"Far\" [[End]]";
  add("farend", kName);
  EXPECT_FALSE(screens().isOpen("city_new"));
  EXPECT_TRUE(main::location->get("farend")["minilocList"]);

  open("city_select");
  tap("city_select", "search");
  engine::typeText("farend");
  engine::advance(200);
  tap("city_select", "city_select_farend");
  tap(kTown, "city_editor_brush_61");
  // The plan is drawn aslant: a move to the right raises the column and lowers the row, from 3,3
  // in the middle to 4,2.
  const engine::Point middle = screen(kTown)["canvas"]->toScreen({}), corner{middle.x + 150, middle.y};
  touch(corner);
  engine::moveMouse({.kind = engine::MouseEvent::Kind::move, .x = corner.x, .y = corner.y});
  EXPECT_TRUE(screen(kTown)["info"].getText().ends_with(" [4,2]"));
  touch(middle);
  // The right click puts the brush away, so the touch after it must not paint again. After the
  // restart 3,3 is expected to be empty.
  rightClick(middle);
  touch(middle);
  // Painting changes only the window's own plan until it is saved.
  EXPECT_FALSE(main::miniloc->map.get("farend"));
  screen(kTown)["ground"].setValue("battle_grass");
  tap(kTown, "city_editor_save");
  const std::string written = plans(), towns = *engine::readFile("city_list.lua");

  restart();
  EXPECT_EQ(plans(), written);
  // Writing the loaded towns again must give the same text, so nothing is lost between reading and
  // writing.
  ASSERT_TRUE(main::location->saveCityObjList());
  EXPECT_EQ(engine::readFile("city_list.lua"), towns);
  EXPECT_EQ(main::location->getNameForId("farend"), kName);
  EXPECT_EQ(main::location->get("farend")["bgTexture"], Value("battle_grass"));
  main::character->teleportToArea({.areaId = "farend"});
  EXPECT_EQ(Miniloc::getObj("farend", {4, 2})["objId"], Value(61));
  EXPECT_FALSE(Miniloc::getObj("farend", {3, 3}));
  open("city_select");
  EXPECT_EQ(screen("city_select")["search"].getText(), "farend");
}

TEST_F(MapEditors, GeneratedPlansAreResetOrTransferred) {
  constexpr Key kList = "city_select";
  const auto confirm = [](Key screenId, Key button) {
    tap(screenId, button);
    main::button->run(screen("confirm")["confirm"]);
    engine::advance(600);
  };
  open(kTown, {{"cityId", "city_aksu"}});
  tap(kTown, "city_editor_save");
  const std::string first = plans();
  // A new random plan followed by a reset must give the first plan again, while a new random plan
  // that is saved must differ from it.
  confirm(kTown, "city_editor_newrandom");
  confirm(kTown, "city_editor_reset");
  tap(kTown, "city_editor_save");
  EXPECT_EQ(plans(), first);
  confirm(kTown, "city_editor_newrandom");
  tap(kTown, "city_editor_save");
  EXPECT_NE(plans(), first);

  tap(kTown, "buttonClose");
  // The second button reverses the order, so the town with the most sites stands in the first row.
  tap(kList, "city_search_sort");
  tap(kList, "city_search_rsort");
  const Value largest = main::location->getObjList({.areaType = CITY, .sortId = "mini_count"}).back();
  EXPECT_TRUE(ScrollWidget(screen(kList)["towns"])
                  .rows()
                  .at(0)[2]
                  .getText()
                  .ends_with(" " + largest["mini_count"].str()));
  tap(kList, "city_search_rewrite");
  // The writing happens when the question is confirmed, so only that press needs the redirected
  // folder.
  tapShippingTo("shipped", "confirm", "confirm");
  EXPECT_EQ(shipped("explore/sites/miniloc_map_list.lua"), plans());
  confirm(kList, "city_search_reset");
  EXPECT_FALSE(engine::fileExists("miniloc_map_list.lua"));
}

TEST_F(MapEditors, ATownIsResizedWithinLimitsAndFoundWhereItWasMoved) {
  constexpr Key kPanel = "city_position";
  open(kPanel);
  // Without a town in the panel there is nothing to update, and a warning says so.
  tap(kPanel, "cpos_update");
  EXPECT_EQ(lastWarning(), tr("mapEditor.noTownHere"));
  screen(kPanel)["id"].setText("city_aksu");
  tap(kPanel, "cpos_go_to_city");
  const Value city = main::location->get("city_aksu");
  tap(kPanel, "cpos_minus_size");
  EXPECT_EQ(city["mini_count"].whole(), 5);
  tap(kPanel, "cpos_plus_size");
  // Neither a word nor an empty field is a size, so the town keeps its 6.
  for (const char* typed : {"many", ""}) {
    screen(kPanel)["size"].as<engine::TextField>()->focus();
    screen(kPanel)["size"].setText(typed);
    engine::dropFocus();
    EXPECT_EQ(city["mini_count"].whole(), 6) << typed;
  }
  EXPECT_TRUE(city["minilocList"]);
  // After 20 steps the town must be found at its new coordinates, and no stored area may be left
  // from its old place.
  for (int step = 0; step < 20; ++step) main::button->run(screen(kPanel)["cpos_right"]);
  EXPECT_EQ(main::location->getLocationByXY(city["x"].number(), city["y"].number())["id"], city["id"]);
  EXPECT_FALSE(main::cache->get("area"));
}

TEST_F(MapEditors, TheBuildingsOfATownAreDrawnWhereItWasMoved) {
  main::map.make<WorldMap>();
  worldMap().create();
  main::character->teleportToArea({.areaId = "city_aksu"});
  engine::advance(3000);
  const Value city = main::location->get("city_aksu");
  const Key site = city["minilocList"].items().front()["id"];
  // Looks the object up anew for each reading, since the map may build another one after the move.
  const auto left = [&] { return worldMap().obj.getObj(site)->object->x(); };
  const double before = left();
  editor::moveTown(city, 0.001, 0);
  engine::advance(3000);
  EXPECT_NEAR(left() - before, 0.001 * WorldMap::kTile, 1e-6);
}

TEST_F(MapEditors, ZonesArePaintedWithALevelAndMovedWithout) {
  open(kZones);
  const std::string before = main::tile->getZoneListSource();
  const Widget map = screen(kZones)["map"];
  // The 7 pixels keep the point off the middle of the screen, where a border between zones could
  // lie.
  const engine::Point at{SW / 2 + 7, SH / 2 + 7};
  const auto level = [&] {
    return main::tile->getZoneLevel(map->toLocal(at).x / (SH / 8), map->toLocal(at).y / (SH / 8));
  };
  // Without a chosen level a drag moves the map instead of painting. It stops with its origin in
  // the corner of the screen, and the zones stay as they were.
  engine::touch(engine::Phase::began, 1, 400, 300);
  engine::touch(engine::Phase::moved, 1, 1800, 1000);
  engine::touch(engine::Phase::ended, 1, 1800, 1000);
  EXPECT_EQ(map->toScreen({}), engine::Point{});
  EXPECT_EQ(main::tile->getZoneListSource(), before);

  const int old = level();
  tap(kZones, "editor_zone_zone_10");
  touch(at);
  EXPECT_EQ(level(), 10);
  tapShippingTo("shipped", kZones, "editor_zone_save");
  EXPECT_EQ(shipped("world/zone_tile_list.lua"), main::tile->getZoneListSource());
  // Painting the old level back must restore the text of the list exactly.
  tap(kZones, Value("editor_zone_zone_" + std::to_string(old)));
  touch(at);
  EXPECT_EQ(main::tile->getZoneListSource(), before);

  EXPECT_FALSE(screens().isOpen("message"));
  // Here the resource folder is the file written before, and nothing can be created below a file,
  // so the save fails and has to say so.
  tapShippingTo("shipped/content/world/zone_tile_list.lua", kZones, "editor_zone_save");
  EXPECT_TRUE(screens().isOpen("message"));
}

TEST_F(MapEditors, ABattleMapIsMadePaintedAndReadBack) {
  open(kMaps);
  tap(kMaps, "bme_new");
  // The id 1 is refused and the window stays open, so a second id can be entered.
  screen("battle_map_new")["mapId"].setText("1");
  tap("battle_map_new", "bmn_new");
  screen("battle_map_new")["mapId"].setText("yard");
  tap("battle_map_new", "bmn_new");
  tap(kMaps, "obj_terrain_3");
  // Two squares get terrain 3, the touch at 0 lies outside the map and does nothing, and the right
  // click sets 2,3 back. Only the third entry of column 1 is left changed.
  for (const int x : {1, 2}) touch(square(x, 3));
  touch(square(0, 3));
  rightClick(square(2, 3));

  select(kMaps, "viewType", 3);
  // The first touch on the decor view asks which decor map to use. The number 12 is stored in the
  // map, and terrain 3 goes into that decor map at 7,6.
  touch(square(7, 6));
  screen("input_dialog")["nativeText"].setText("12");
  tap("input_dialog", "confirm");

  select(kMaps, "viewType", 1);
  tap(kMaps, "obj_spawn_hero");
  // The hero gets three places, loses 1,1 to the right click and 3,1 to the other side, since a
  // square belongs to one side only. That leaves 2,1.
  for (const int x : {1, 2, 3}) touch(square(x, 1));
  rightClick(square(1, 1));
  tap(kMaps, "obj_spawn_other");
  touch(square(3, 1));
  tap(kMaps, "bme_effect");
  select("battle_map_effect", "effectComboBox", 2);
  select("battle_map_effect", "factionComboBox", 2);
  // Pressing the buttons twice must not add a second entry: a single removal of each is enough to
  // make the list disappear.
  for (int twice = 0; twice < 2; ++twice)
    for (const Key button : {Key("bmf_add_effect"), Key("bmf_add_faction")}) tap("battle_map_effect", button);
  for (const Key button : {Key("bmf_remove_faction"), Key("bmf_remove_effect")})
    tap("battle_map_effect", button);
  EXPECT_FALSE(main::battle->map.get("yard")["addEffectList"]);
  for (const Key button : {Key("bmf_add_effect"), Key("bmf_add_faction")}) tap("battle_map_effect", button);
  tap("battle_map_effect", "buttonClose");
  tap(kMaps, "bme_save");

  restart();
  const Value map = main::battle->map.get("yard");
  EXPECT_EQ(battleMaps(), engine::readFile("battle_map_list.lua"));
  EXPECT_EQ(toJson(map["cell"][1]), "[1,1,3,1,1,1,1]");
  EXPECT_EQ(toJson(map["cell"][2]), "[1,1,1,1,1,1,1]");
  EXPECT_EQ(toJson(map["listPosForUnit"]["hero"]), "[[2,1]]");
  EXPECT_EQ(toJson(map["listPosForUnit"]["other"]), "[[3,1]]");
  EXPECT_EQ(map["addEffectList"].length(), 1);
  EXPECT_EQ(map["addEffectList"]["factionList"].length(), 1);
  EXPECT_EQ(map["mapDecorId"], Value(12));
  EXPECT_EQ(main::battle->mapDecor.get(12, "cell", 7, 6), Value(3));
}

TEST_F(MapEditors, TheOtherFormSetsBiomesAndWritesTheShippedList) {
  open(kMaps, {{"isFirstEditor", true}});
  tap(kMaps, "bme_choose");
  tap("battle_map_choose", "map_item_2");
  // Counts map 2 among the random maps. It has to be listed exactly once, so a map entered twice
  // would fail as well.
  const auto isRandom = [] {
    return std::ranges::count(editor::getMapList("", editor::MapKind::random), Value(2)) == 1;
  };
  tap(kMaps, "obj_biome_1");
  EXPECT_TRUE(isRandom());
  // This form writes to the shipped list and leaves no file in the player's documents.
  tapShippingTo("shipped", kMaps, "bme_save");
  EXPECT_EQ(shipped("battle/battle_map_list.lua"), battleMaps());
  EXPECT_FALSE(engine::fileExists("battle_map_list.lua"));
  // The biome button works as a switch, so a second press takes the map out of the random ones
  // again.
  tap(kMaps, "obj_biome_1");
  EXPECT_FALSE(isRandom());
  tap(kMaps, "buttonClose");
  EXPECT_FALSE(main::cache->get("battleMapFiltration"));
}

}  // namespace
}  // namespace vastel
