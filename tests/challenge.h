#pragma once

#include <map>
#include <vector>

#include "rules/battle/battle.h"
#include "rules/battle/meeting/enemy.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/land/tile.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"

namespace vastel::battle {

// A fight that an answer in a tale offers, with the level that it recommends, if any.
struct Challenge {
  Key eventId, answerId;
  Value answer;
  int level = 0, zone = 0;

  // Whom he meets there at some level. Those who are drawn for him are no weaker than the land around.
  EnemyGroup meet(int heroLevel, uint64_t seed) const {
    if (const Key id = main::craft->getEventEnemyId(answer); !id.isNone())
      return main::battle->enemy.getGroup(id);
    const bool isOfEvents = static_cast<bool>(answer["enemyEventGroup"]);
    const Value& group = answer[isOfEvents ? Key("enemyEventGroup") : Key("enemyGroup")];
    Random random(seed);
    return main::battle->enemy.generateObj({.id = group["id"],
                                            .configId = kBandLists[isOfEvents],
                                            .level = heroLevel,
                                            .zoneLevel = zone,
                                            .mapId = group["mapId"]},
                                           random);
  }
};

// Those of the main story, and all that recommend a level, in a game with its country.
inline std::vector<Challenge> getChallenges() {
  std::map<std::string, int> zones;  // of the scenes of the main story
  for (const Value& step : main::quest->get("searchOfTruth")["stepList"].items())
    if (const Value& scene = step["addEventArea"]) {
      const geometry2::Point point =
          scene["x"] ? geometry2::pointOf(scene) : *main::location->getXY(scene["areaId"]);
      zones[scene[1].str()] = main::tile->getZoneLevel(point.x, point.y);
    }
  std::vector<Challenge> challenges;
  for (const auto& [eventId, event] : main::randomEvent->getAll())
    for (const auto& [answerId, answer] : event["choiceTable"])
      if (story::hasEnemy(answer) && (answer["recommendLevel"] || zones.contains(eventId.text())))
        challenges.push_back(
            {eventId, answerId, answer.copy(), answer["recommendLevel"].whole(), zones[eventId.text()]});
  return challenges;
}

}  // namespace vastel::battle
