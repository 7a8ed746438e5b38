#pragma once

#include <algorithm>
#include <vector>

#include "base/content.h"
#include "base/helpers.h"
#include "job_seeker.h"
#include "rules/events/random_event.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"

// What the tasks of the boards and the side quests ask of a survivor, and what he has for it.
namespace vastel::wages {

struct Wage {
  Key id;
  double km = 0;     // there and back
  double hours = 0;  // on foot, and at work
  bool isFight = false;
  double worth = 0;  // of money and goods
  double exp = 0;
};

inline double hoursFor(double km, const Value& deed) {
  constexpr double kWalk = 3.3;  // km an hour
  return km / kWalk + deed["skipTime"].number() / 3600;
}

// Those that lead to a place of their own.
inline std::vector<Wage> ofJobs(const Base& bar, int level) {
  std::vector<Wage> list;
  for (const auto& [id, job] : seeker::jobs().table) {
    const Value& range = quests::getStepObj(job, 2)["addEventArea"]["range"];
    if (!range || !indexOf2(main::baseNpc->config.get("questCategoryList"), job["category"])) continue;
    const Value deed = story::getChoice(main::randomEvent->get("job_" + id.text()), 1);
    const double km = (range[1].number() + range[2].number()) * bar["questEventRangeMult"][id].number(1);
    const Value offer = seeker::jobs().newInfoObj(job, {.level = level, .notUniqueId = true});
    const Value pay = seeker::jobs().getRewardInfo(job, offer);
    list.push_back({.id = id,
                    .km = km,
                    .hours = hoursFor(km, deed),
                    .isFight = story::hasEnemy(deed),
                    .worth = pay["addCurrency"][2].number() * Base().getCurrencyWorth(),
                    .exp = pay["exp"].number()});
  }
  return list;
}

inline double worthOf(const Value& gifts) {
  double worth = 0;
  for (const Value& gift : gifts.items())
    worth += main::itemlist->getWorth(main::itemlist->get(gift[1])).number() * gift[2].number();
  return worth;
}

// Where somebody asks for it, if that is a settlement.
inline Base homeOf(const Value& quest) {
  for (const Base& base : main::baseNpc->getBaseList())
    if (indexOf2(base["npcEventList"], quest["id"].str() + "_start")) return base;
  return Base();
}

inline double wayTo(const Value& area, const Base& home) {
  if (const Value& range = area["range"]) return range[1].number() + range[2].number();
  const auto there = area["x"] ? geometry2::pointOf(area)
                               : main::location->getXY(area["areaId"]).value_or(geometry2::Point());
  const auto from = main::location->getXY(home["areaId"]);
  return area && from ? 2 * Biome::kSide * geometry2::getDistance(from->x, from->y, there.x, there.y) : 0;
}

// One row for each way to end it.
inline std::vector<Wage> ofSideQuests() {
  std::vector<Wage> list;
  for (const char* file : {"side_north", "side_middle", "side_east"})
    for (const Value& quest : content(std::string("quests/quest_list/") + file).items()) {
      Wage wage{.id = quest["id"]};
      Value known = Value::table();  // the places that he needn't leave for home in between
      for (const Value& step : quest["stepList"].items()) {
        const Value& area = step["addEventArea"];
        const Value deed = story::getChoice(main::randomEvent->get(area[1]), 1);
        const double km = indexOf2(known, area["areaId"]) ? 0 : wayTo(area, homeOf(quest));
        if (area["areaId"]) known.push(area["areaId"]);
        wage.km += km;
        wage.hours += hoursFor(km, deed) + step["delayTime"].number() / 3600;
        wage.isFight |= story::hasEnemy(deed);
        wage.exp += step["exp"].number();
      }
      for (const Value& event : story::inOrder(main::randomEvent->getAll()))
        for (const Value& page : story::getEpisodeObjList(event)) {
          const Value& entered = page["setQuestStep"][1];
          if (entered[1] != quest["id"] || entered[2].whole() != quest["stepList"].length()) continue;
          wage.worth = worthOf(page["addCurrency"]) + worthOf(page["give"]);
          list.push_back(wage);
        }
    }
  return list;
}

}  // namespace vastel::wages
