/*
 * Compares a game that follows another in the same run with the same game after a fresh launch.
 * Both ways play an identical first game, start the second and write down what is visible on the
 * main screen and its lists as lines of text. The sorted lines are then subtracted from each other
 * both ways, so that leftovers and losses both show. The random seed, the hour and the map's zoom
 * are fixed, because otherwise the lines would differ for other reasons.
 */
#include <gmock/gmock.h>

#include <cmath>
#include <sstream>

#include "base/constants.h"
#include "rules/craft/craft.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/map/world_map.h"
#include "screens/shown_game.h"
#include "test_items.h"

namespace vastel {
namespace {

// What is seen of a game that isn't the first of its run, beside the same game right after a start.
class SecondGameTest : public testing::Test, protected ShownGame {
 protected:
  using Look = std::vector<std::string>;

  // The save comes first, so that Continue, which is a start with isNew false and no difficulty,
  // has something to load. A relaunch loses the map, which has to be made again before the game
  // starts.
  void start(bool isAfresh, bool isNew) {
    main::game->saveNow();
    if (isAfresh) {
      quit();
      launch();
      main::map.make<WorldMap>();
      worldMap().create();
    }
    // Seeded after the relaunch, so that numbers drawn there don't shift those of the game.
    chance::setSeed(1);
    main::game->start({.isNew = isNew, .hardId = isNew ? Key("normal") : Key()});
  }

  // All that can be seen, by what it says and how it is painted.
  static void look(const engine::Group& group, const std::string& where, Look& seen) {
    for (const auto& child : group.children()) {
      // What is hidden or fully transparent also hides what is inside it, so the whole branch is
      // left out.
      if (!child->isVisible || child->alpha == 0) continue;
      if (const auto* inner = dynamic_cast<const engine::Group*>(child.get())) look(*inner, where, seen);
      const engine::Fill* paint = child->paint();
      if (!paint) continue;
      const auto* text = dynamic_cast<const engine::Text*>(child.get());
      const engine::Rect at = child->screenBounds();
      std::ostringstream line;
      // Rounding keeps tiny differences out: an alpha of 0.504 is written as 50.
      line << where << ": " << (text ? text->content() : "") << ' '
           << (paint->picture() ? paint->picture()->file() : "") << ' '
           << (paint->effect() ? paint->effect()->info().id : "") << " alpha "
           << std::round(child->alpha * 100) << " at " << std::round(at.x) << ' ' << std::round(at.y);
      seen.push_back(line.str());
    }
  }
  // The main screen and its lists, in a town at that hour.
  static Look lookAround(double hours) {
    Look seen;
    for (const char* list :
         {"", "disease_list", "inventory", "droplist", "recipe_list", "quest_list", "equipment"}) {
      // Set again for each list, since the 5000 below move the clock on. The empty name stands for
      // the main screen alone.
      main::character->edit("seconds", hours * 3600);
      if (*list) main::interface->openCategory(list, list);
      engine::advance(5000);
      look(engine::stage(), list, seen);
      main::interface->closeAll();
    }
    // The set differences below need sorted input, and the order of drawing isn't compared.
    std::ranges::sort(seen);
    return seen;
  }
  // Moving to the same town, setting the zoom and waiting 3000 bring the map to rest, so that
  // positions can be compared.
  static void live(const char* action) {
    main::craft->run({.event = listOf(action)});
    main::character->teleportToArea({.areaId = "zapolyarnyi"});
    worldMap().zoom(1);
    engine::advance(3000);
  }
  static std::vector<Value> houses() { return main::location->getObjList({.areaType = MINILOC}); }
};

TEST_F(SecondGameTest, NothingIsLeftOfTheGameBefore) {
  for (const bool isNew : {true, false}) {
    const auto playTwo = [&](bool isAfresh) {
      // The first game is always launched afresh, so nothing comes over from the round before.
      start(true, true);
      live(R"({diseaseList= {{"broken_leg", 1}}, give= {{"axe", 1}}})");
      lookAround(16);  // at ten in the morning
      for (const Value& house : houses()) main::location->setLooted(house);
      live(R"({give= {{"fireplace", 1}}})");
      // Hour 16 is ten in the morning, so 28 is ten at night, and the first game has shown itself
      // in both lights.
      lookAround(28);
      for (const Value& house : houses()) main::location->respawnLoot(house["id"]);
      start(isAfresh, isNew);
      live(R"({diseaseList= {{"food_poison", 1}}})");
      return lookAround(16);
    };
    const Look second = playTwo(false), first = playTwo(true);
    Look left, missing;
    // Lines found only in the second game are remains of the first; those found only after a
    // relaunch have been lost.
    std::ranges::set_difference(second, first, std::back_inserter(left));
    std::ranges::set_difference(first, second, std::back_inserter(missing));
    EXPECT_THAT(left, testing::IsEmpty()) << (isNew ? "in a new game" : "after Continue");
    EXPECT_THAT(missing, testing::IsEmpty());
  }
}

}  // namespace
}  // namespace vastel
