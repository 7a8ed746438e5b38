#include <algorithm>
#include <cstdio>
#include <set>
#include <vector>

#include "base/constants.h"
#include "battles.h"
#include "earnings.h"
#include "fixture.h"
#include "player/life.h"
#include "player/travel.h"
#include "rules/battle/battle.h"
#include "rules/events/random_event.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/survivor/game.h"
#include "wages.h"

namespace vastel {
namespace {

constexpr char kHelp[] =
    R"(Has people of different kinds play the game, without a screen and by its own rules, and prints what becomes
of them. The content is tuned with it.
  pace [GAMES] [PLAYER]    how long each kind, or only that one, lives on each difficulty, in that many
                  games; 5 when it isn't said
  pace life [SEED] [--hard ID] [--player NAME] [--mortal 1] [--days N] [--diary 1] [--saves DIR]
                  a whole life along the main story, step by step; a mortal one ends with its first death
  pace events     how many events a traveller meets, how often the same, and whether they last for years
  pace battles [FIGHTS]    how the survivor fares against each group, in that many fights a level
  pace earn [DAYS] [WAY]    what a day of each single way to earn gives, at several levels
  pace pay [LEVEL]    the way, the danger, the hours and the pay of each task of the boards and each side quest
  pace group ID   how he fares against a group that is met by name
  pace tales      how he fares in the fights that tales offer, around the levels that they recommend
  pace weapon ID [LEVEL]    what a weapon is worth to him, alone and beside others
  pace sweep      every group on every map that it can be met on, to the end
)";

constexpr int kMonth = 30, kHalfYear = 182;
constexpr player::Nature kPlayers[] = {{}, player::kOrdinary, player::kCareless};

struct Meeting {
  Key event;
  double day;
};

// The events that somebody meets who walks from town to town in a zone, walks away from each, and needs
// nothing.
std::vector<Meeting> listen(uint64_t seed, int zone, int days) {
  const HeadlessGame game(true);
  main::randomEvent->initAll();
  main::setting->edit("tutorial", 0);
  main::game->start({.isNew = true, .hardId = "normal"});
  main::battle->enemy.config.table.set("enemyLevelList", {});
  main::level->editHeroValue("levelMax", 1 + 6 * zone);
  chance::setSeed(seed);
  player::self = player::Self();
  player::self.isProvisioning = true;
  std::vector<Key> towns;
  for (const Value& town : main::location->getObjList({.areaType = CITY, .sortId = "distance"}))
    if (town["zoneLevel"].whole() == zone) towns.emplace_back(town["id"]);
  const Value start = main::location->get(towns.front());
  main::character->teleportToArea({.x = start["x"].number() + start["size"].number(), .y = start["y"]});

  std::vector<Meeting> met;
  main::randomEvent->pageEntered.add([&](const Value& info) {
    if (main::randomEvent->get(info["eventId"], "trigger").text() != "default")
      met.push_back({info["eventId"], player::hours() / 24});
    main::randomEvent->complete();
    return true;
  });
  main::character->hourPassed.add([](double) {
    for (const Key need : {Key("hp"), Key("food"), Key("water")}) main::character->edit(need, 100);
    main::character->edit("radiation", 0);
    return true;
  });
  for (size_t at = 1; player::hours() < days * 24; ++at) {
    player::travelTo(geometry2::pointOf(main::location->get(towns[at % towns.size()])));
    main::character->sleep({.time = 8 * 3600});
  }
  main::randomEvent->pageEntered.clear();
  return met;
}

void printEvents(int games) {
  std::printf("%-6s %14s %18s\n", "zone", "events a day", "repeats a month");
  for (const int zone : {0, 3, 6, 9}) {
    double met = 0, repeated = 0;
    for (int seed = 1; seed <= games; ++seed) {
      std::set<Key> known;
      for (const Meeting& one : listen(static_cast<uint64_t>(seed), zone, kMonth))
        ++met, repeated += !known.insert(one.event).second;
    }
    std::printf("%-6d %14.2f %18.1f\n", zone, met / games / kMonth, repeated / games);
    std::fflush(stdout);
  }
}

// Whether the road still has something to tell to somebody who plays on after the story.
void printLastingEvents() {
  constexpr int kZone = 9;
  int met[3] = {};
  for (const Meeting& one : listen(1, kZone, 3 * kHalfYear))
    ++met[std::min(static_cast<int>(one.day) / kHalfYear, 2)];
  std::printf(
      "\nYears in zone %d: %d events in the first half-year, %d in the third (below %d the road is silent)\n",
      kZone, met[0], met[2], (met[0] + 1) / 2);
}

void printWages(int level) {
  const HeadlessGame game(true);
  seeker::beginGame(level);
  std::printf("%-20s %5s %6s %6s %7s %6s\n", "task", "km", "hours", "fight", "worth", "exp");
  for (const auto& list : {wages::ofJobs(seeker::base("base_magnitogorsk"), level), wages::ofSideQuests()})
    for (const auto& [id, km, hours, isFight, worth, exp] : list)
      std::printf("%-20s %5.0f %6.0f %6s %7.0f %6.0f\n", id.text().c_str(), km, hours, isFight ? "yes" : "",
                  worth, exp);
}

bool isPlayer(std::string_view name) {
  if (std::ranges::find(kPlayers, name, &player::Nature::name) != std::end(kPlayers)) return true;
  return std::printf("there is no player %s\n", name.data()), false;
}

void printLives(int games, std::string_view onlyPlayer) {
  std::printf("%-10s %-8s %6s %12s %6s\n", "player", "hard", "days", "whole month", "level");
  for (const player::Nature& nature : kPlayers) {
    if (!onlyPlayer.empty() && onlyPlayer != nature.name) continue;
    for (const Key difficulty : {Key("easy"), Key("normal"), Key("hard")}) {
      std::vector<double> days;
      double level = 0, safe = 0;
      for (int seed = 1; seed <= games; ++seed) {
        const player::Fate fate = player::playLife({.nature = nature,
                                                    .difficulty = difficulty,
                                                    .seed = static_cast<uint64_t>(seed),
                                                    .days = kMonth,
                                                    .isMortal = true});
        days.push_back(fate.days);
        safe += fate.days - fate.deaths >= kMonth;  // he wakes a day after his death
        level += fate.level / games;
      }
      std::ranges::sort(days);
      std::printf("%-10s %-8s %6.1f %10.0f %% %6.0f\n", nature.name, difficulty.text().c_str(),
                  days[days.size() / 2], 100 * safe / games, level);
      std::fflush(stdout);
    }
  }
}

bool printLife(int count, char** words) {
  player::LifeOptions options{.isPrinted = true};
  if (count > 2) options.seed = static_cast<uint64_t>(std::atoi(words[2]));
  for (int at = 3; at < count; at += 2) {
    const std::string_view option = words[at];
    const char* value = at + 1 < count ? words[at + 1] : "";
    if (option == "--player") {
      if (!isPlayer(value)) return false;
      options.nature = *std::ranges::find(kPlayers, std::string_view(value), &player::Nature::name);
    } else if (option == "--hard") {
      options.difficulty = value;
    } else if (option == "--days") {
      options.days = std::atof(value);
    } else if (option == "--diary") {
      options.hasDiary = true;
    } else if (option == "--mortal") {
      options.isMortal = true;
    } else if (option == "--saves") {
      options.saves = value;
    } else {
      return std::printf("there is no option %s\n", words[at]), false;
    }
  }
  return player::playLife(options).isStoryOver;
}

}  // namespace
}  // namespace vastel

int main(int count, char** words) {
  const std::string_view what = count > 1 ? words[1] : "5";
  if (what == "battles") return vastel::battle::printBattles(count > 2 ? std::atoi(words[2]) : 10), 0;
  if (what == "earn")
    return vastel::player::printEarnings(count > 2 ? std::atoi(words[2]) : 3, count > 3 ? words[3] : ""), 0;
  if (what == "pay") return vastel::printWages(count > 2 ? std::atoi(words[2]) : 30), 0;
  if (what == "group" && count > 2) return vastel::battle::printGroup(words[2], 20), 0;
  if (what == "tales") return vastel::battle::printChallenges(20), 0;
  if (what == "weapon" && count > 2)
    return vastel::battle::printWeapon(words[2], count > 3 ? std::atoi(words[3]) : 0, 20), 0;
  if (what == "life") return vastel::printLife(count, words) ? 0 : 1;
  if (what == "sweep") return vastel::battle::sweepBattles() == 0 ? 0 : 1;
  if (what == "events") return vastel::printEvents(3), vastel::printLastingEvents(), 0;
  const int games = std::atoi(what.data());
  if (games < 1) return std::fputs(vastel::kHelp, stdout), what == "--help" ? 0 : 2;
  if (count > 2 && !vastel::isPlayer(words[2])) return 2;
  vastel::printLives(games, count > 2 ? words[2] : "");
}
