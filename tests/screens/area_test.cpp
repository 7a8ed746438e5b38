/*
 * Walks a character to places and watches the area panel choose between story, base, lock and
 * search, while checking that a running search blocks taps and always releases them. Parentheses
 * on a screen read a value it keeps, and brackets reach a child widget.
 */
#include <gtest/gtest.h>

#include "base/list_text.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/animation/animation.h"
#include "services/storage/cache.h"
#include "shown_game.h"

namespace vastel {

class AreaPanel : public testing::Test, protected ShownGame {
 protected:
  AreaPanel() {
    main::game->start({.isNew = true, .hardId = "easy"});
    engine::advance(3000);
    main::animation.make<AnimationList>();
  }
  // Sets the position and calls whereIAm so the game works out the new place before the panel
  // opens.
  static Value visit(Key id) {
    const Value place = main::location->get(id);
    main::character->edit("position", Value::record({{"x", place["x"]}, {"y", place["y"]}}));
    main::character->whereIAm();
    screens().open("droplist");
    return place;
  }
  static bool shows(Key view) { return screen("area")[view]->isVisible; }
  static bool isBlocked() { return Widget(screen("area")("bgBlock"))->isVisible; }
  static Widget slot(int at) { return Widget(screen("area")("minilocItemTable")[at]); }
};

TEST_F(AreaPanel, ALockGivesWayToASearchAndTheSearchToTheNextLock) {
  visit("ship_1");
  ASSERT_TRUE(shows("groupLock"));
  main::button->run(Widget(screen("area")("methodTable")["ship_1_ship_hatch_3"]));
  // The lock needs time to open before the search group replaces it.
  engine::advance(3500);
  ASSERT_TRUE(shows("groupLocation"));
  press("area_search_location");
  EXPECT_TRUE(isBlocked());
  while (main::cache->get("search", "isRun")) engine::advance(100);
  EXPECT_FALSE(isBlocked());
  EXPECT_TRUE(shows("groupLocation"));
  // The finished search stays on view for a moment, and only after this wait does the next lock,
  // "container", take its place.
  engine::advance(1400);
  EXPECT_EQ(screen("area")("lockId").str(), "container");
  EXPECT_FALSE(screen("area")("lockCover"));
}

TEST_F(AreaPanel, ASearchThatIsStoppedHidesItsFindsAgain) {
  visit("dump_1");
  press("area_search_location");
  engine::advance(200);
  // The first slot is revealed early in the search; stopping must turn it back into a chance
  // ending in "%".
  ASSERT_TRUE(slot(1)("isComplete"));
  main::character->stopAllWork();
  EXPECT_FALSE(isBlocked());
  EXPECT_TRUE(slot(1)["text"].getText().ends_with("%"));
  press("area_search_location");
  // Moving away mid-search has to lift the block too, not just an explicit stop.
  visit("dump_2");
  EXPECT_FALSE(isBlocked()) << "whoever is carried off can tap again";
}

TEST_F(AreaPanel, TheChosenLightIsWorn) {
  main::inventory->add({.id = "flashlight2"});
  visit("dump_1");
  // Row 1 is picked first to put the flashlight on for +10%, then row 0 to take it off again, back
  // to +0%.
  for (const int row : {1, 0}) {
    press("area_flashlight");
    main::button->run(ScrollWidget(screen("flashlight_selection")["list"]).rows().at(row));
    EXPECT_EQ(main::equipment->checkWear("flashlight2"), row == 1);
    EXPECT_EQ(Widget(screen("area")("searchBonus")).getText(), row == 1 ? "+10%" : "+0%");
  }
}

TEST_F(AreaPanel, AStoryComesBeforeABaseAndABaseBeforeALock) {
  std::string entered;
  Value tale = main::randomEvent->init(readList(R"(return {id= "tale", name= "Tale", episodeTable= {{}},
    eventForAccess= {}, notOpenEnterLocation= true, notOpenBaseNpc= true, eventForRun= {need= {{"rope", 2, true}}}})")
                                           .value);
  // Adds each entered id to one string, so a story entered twice would read "taletale"; returning
  // false is the handler's result.
  main::randomEvent->pageEntered.add(
      [&](const Value& info) { return entered += info["eventId"].str(), false; });
  // Edits the shared location record, giving ship_1 a story and a base besides its lock.
  Value(main::location->get("ship_1")).set("randomEventId", "tale").set("baseId", "base_olonec");

  visit("ship_1");
  ASSERT_TRUE(shows("groupStory"));
  EXPECT_EQ(Widget(screen("area")("needTable")["rope"])["text"].getText(), "0/2");
  main::inventory->add({.id = "rope", .quantity = 2});
  press("area_story_start");
  main::randomEvent->currentEventRemove(main::randomEvent->getCurrentInfo());
  // Level 99 is out of a new character's reach, so the story drops out and the base is next in
  // line.
  tale.set("eventForAccess", Value::record({{"needLevel", 99}}));
  visit("ship_1");
  ASSERT_TRUE(shows("groupBase"));
  press("area_base_open");
  EXPECT_EQ(entered, "tale");
  EXPECT_TRUE(main::character->get("baseNpcTable", "base_olonec"));
}

}  // namespace vastel
