/*
 * Moves the main story on and judges whether he is up to it. followStory looks at what the next
 * step asks for: if it needs things, he uses the quest things in his bag, otherwise he travels to
 * the story's mark on the map. Progress is read from the step number before and after. The other
 * checks weigh zone levels, his level and his gear, and change nothing.
 */
#include "story.h"

#include <optional>

#include "combat.h"
#include "rules/battle/battle.h"
#include "rules/craft/craft_master.h"
#include "rules/events/random_event.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/tile.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "self.h"
#include "services/storage/cache.h"
#include "travel.h"
#include "wants.h"

namespace vastel::player {

using geometry2::Point;

namespace {

constexpr Key kStory = "searchOfTruth";

Value nextStep() { return main::quest->get(kStory)["stepList"][storyStep() + 1]; }

std::optional<Point> flag() {
  for (const QuestMark& mark : main::quest->getTargetDataList())
    if (Key(mark.questObj["id"]) == kStory) return main::location->getXY(mark.areaId);
  return {};
}

// Reads the letter, or takes the film through its next bath: whatever can be done with the thing and its
// like.
void use(Key id) {
  // Tried in this order, each after the one before has run its course, and the check is asked anew
  // every time.
  for (const Key event : {Key("readNote"), Key("craft"), Key("use")})
    if (main::craft->check({.id = id, .eventName = event}) && main::itemlist->get(id)["events"][event]) {
      main::craftMaster->start({.id = id, .eventName = event});
      wait([] { return static_cast<bool>(main::cache->get("craftData", "isRun")); });
    }
}

void usePapers() {
  for (const ItemView& row : main::inventory->getItemAll({.filterId = "category_quest"}).rows) use(row.id);
  main::quest->verifyQuestAll();
  react();
}

}  // namespace

int storyStep() { return main::quest->getStepId(kStory); }
bool isStoryOver() { return static_cast<bool>(main::quest->getInfo(kStory)["isComplete"]); }

bool isSafeFor(Point place) {
  constexpr double kAhead = 4, kOldClothes = 15;  // levels by which he and his clothes may be behind
  const int zone = main::tile->getZoneLevel(place.x, place.y);
  // For a zone whose enemies are of level 20 he needs level 16 and armour of grade 5; both must
  // hold.
  const double level = main::battle->enemy.config.get("enemyZoneLevel", zone).number(1);
  return main::level->getHeroValue("level") + kAhead >= level &&
         bestGradeHeld("armor") + kOldClothes >= level;
}

bool isNoWorseThanHere(Point place) {
  return isSafeFor(place) ||
         main::tile->getZoneLevel(place.x, place.y) <= main::tile->getZoneLevel(here().x, here().y);
}

bool isEquipped() {
  constexpr double kBehind = 5;  // levels
  const double level = main::level->getHeroValue("level");
  return level < 5 || (isArmed() && bestGradeHeld("armor") + kBehind >= level);
}

bool isStoryWithinReach() {
  const std::optional<Point> place = flag();
  return !place || isSafeFor(*place);
}

bool followStory() {
  const int step = storyStep();
  if (nextStep()["need"]) {
    usePapers();
  } else if (const std::optional<Point> place = flag()) {
    travelTo(*place);
    // When getting there changed nothing and no event waits to be resumed, he walks 0.02 aside and
    // back. That is far beyond the distance which walkTo counts as being there, so he arrives once
    // more.
    if (storyStep() == step && !main::randomEvent->checkResumeCurrent()) {
      walkTo({place->x + 0.02, place->y});
      walkTo(*place);
    }
  }
  return storyStep() != step;
}

}  // namespace vastel::player
