/*
 * Plays one life from the start of a game to its end and reports how it went. World sets up a
 * fresh game and a fresh self; Life then hooks itself to the passing hours and to the pages of
 * events. live() repeats one round: react, look how far the story is, and let act() do one thing.
 * act() sees to his needs first and then picks between work, growing stronger and the story.
 * Progress is measured by storyStep(), standstill by the game's clock, and deaths by the hourly
 * hook.
 */
#include "life.h"

#include <cstdio>
#include <filesystem>
#include <map>
#include <set>

#include "base/text.h"
#include "combat.h"
#include "companions.h"
#include "gear.h"
#include "jobs.h"
#include "learning.h"
#include "provisions.h"
#include "rules/bases/job_board.h"
#include "rules/battle/battle.h"
#include "rules/events/random_event.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"
#include "shopping.h"
#include "story.h"
#include "trade.h"
#include "travel.h"

namespace vastel::player {

namespace {

using geometry2::Point;

// Counts a worn thing like a new one, since depreciation doesn't enter the sum.
double wealth() {
  double worth = 0;
  for (const ItemView& row : main::inventory->getItemAll({.filterId = "all"}).rows)
    worth += row.quantity * main::itemlist->getWorth(main::itemlist->get(row.id)).number();
  return worth;
}

// Puts all currencies that have an entry in currencyWorth into one sum, weighted by it; others
// aren't counted.
double money() {
  double worth = 0;
  for (const auto& [id, each] : main::baseNpc->config.get("currencyWorth"))
    worth += main::level->getCurrency(id) * each.number();
  return worth;
}

// What the game tells him goes into his diary.
class Voice final : public Animation {
 public:
  bool run(const Value& parameters) override {
    if (parameters["id"] == Value("warning")) note("\"%s\"", parameters["text"].str().c_str());
    return false;
  }
};

class Life : public World {
 public:
  explicit Life(const LifeOptions& options)
      : World(options.nature, options.difficulty, options.seed, options.hasDiary), options_(options) {
    // World has already started the game by now, so what happens during the start doesn't reach
    // these hooks. They keep a pointer to this object, which therefore has to stay where it is.
    main::character->hourPassed.add([this](double) {
      watchDeaths();
      if (options_.isPrinted) readBoards();
      return false;
    });
    main::randomEvent->pageEntered.add([this](const Value& play) {
      hear(play);
      return false;
    });
  }

  Fate live() {
    constexpr int kPatience = 50;  // moments in which nothing comes of what he does
    if (options_.isPrinted)
      std::printf("%4s %6s %5s %6s %7s %7s %7s %5s %6s %6s %6s %6s %8s\n", "step", "day", "level", "deaths",
                  "things", "money", "battles", "won", "in row", "jobs", "km", "hours", "evenings");
    // step begins at 0, so the first line is printed once the story stands at another step.
    for (int step = 0, idle = 0; hours() < options_.days * 24 && idle < kPatience;) {
      react();
      // deaths_ is set by the hourly hook, so a death shows here only after that has run.
      if (options_.isMortal && deaths_ > 0) break;
      if (const int now = storyStep(); now != step) {
        print(step = now);
        keep(step);
        idle = 0;
      }
      if (isStoryOver()) break;
      if (self.hasDiary) takeStock();
      const double before = hours();
      act();
      // What the actions haven't credited themselves goes to the rest.
      credit("other");
      // Less than 0.01 hours, that is 36 seconds, counts as nothing done; one action that takes
      // longer clears the count.
      idle = hours() - before < 0.01 ? idle + 1 : 0;
      // Whoever has laid nothing in sleeps on it, and has less the next day.
      if (idle == kPatience / 2 && self.nature.isHeedless) main::character->sleep({.time = 6 * 3600});
      // Reported once, as the loop ends with this very count.
      if (idle == kPatience) reportFault("he can't go on at step %d, at %.3f %.3f", step, here().x, here().y);
    }
    // A life that ends before its story gets a last line for the step where it stopped.
    if (!isStoryOver()) print(storyStep());
    if (options_.isPrinted) printEfforts();
    return {hours() / 24, main::level->getHeroValue("level"), deaths_, storyStep(), isStoryOver(),
            self.faults};
  }

 private:
  // One thing that he sets himself to do.
  void act() {
    // Needs come before aims: his body and companions, then points, money and materials, then
    // food. After that the first thing that comes to something ends the call, so that live() can
    // look at him again.
    care();
    careForCompanions();
    if (self.nature.works) {
      learn();
      spendCaps();
      makeThings();
    }
    if (isHungry()) provision();
    // The bold skip jobs, searches and growth, and go straight for the story.
    if (!self.nature.isBold) {
      if (rearm() || workOnJobs()) return;
      if (self.nature.searches && !isEquipped() && ransack()) return;
      if (!isStoryWithinReach()) return grow();
      if (self.nature.searches && ransack()) return;
      if (self.nature.works && callAtBase()) return;
      // After a try that failed at hour 100 he grows until hour 124, unless the story has come to
      // another step meanwhile.
      if (hours() < triedAt_ + 24 && triedStep_ == storyStep()) return grow();
    }
    triedStep_ = storyStep();
    if (!followStory()) triedAt_ = hours();
  }

  // Whoever has nothing to fight with looks for something before he goes on.
  bool rearm() {
    constexpr double kBetween = 12;
    if (isArmed() || !self.nature.works || hours() < rearmedAt_ + kBetween) return false;
    // Set before the search, so that one in vain isn't repeated for 12 hours either.
    rearmedAt_ = hours();
    note("has nothing to fight with");
    if (self.nature.searches && ransack()) return true;
    const Base base = nearBase(250);
    if (!base || !visit(base)) return false;
    deal(base);
    return true;
  }

  // Calls at a settlement on his way every few days.
  bool callAtBase() {
    constexpr double kBetween = 5 * 24;
    const Base base = nearBase(120);
    if (!base) return false;
    // 0 for a settlement that he hasn't called at yet, which the check below lets through.
    double& last = visited_[base.id().code()];
    if (last > 0 && hours() < last + kBetween) return false;
    // Noted before the visit, so that a settlement he can't get to is left alone for five days as
    // well.
    last = hours();
    if (!visit(base)) return false;
    deal(base);
    // Without new jobs the answer is false, and act() goes on towards the story.
    return takeJobs(base) > 0;
  }

  static double countJobs() {
    double count = 0;
    for (const auto& [base, jobs] : main::character->get("statistics", "barQuestComplete"))
      count += jobs.number();
    return count;
  }

  // Gets stronger first: by jobs, and where there are none, by what the land and the towns hold.
  void grow() {
    // Badly equipped, he looks for a settlement as far as 600 km away instead of 250.
    if (const Base base = nearBase(isEquipped() ? 250 : 600); self.nature.works && base && visit(base)) {
      deal(base);
      if (takeJobs(base) > 0) return;
      // The board may offer more the next day: he lets this one end, has the base renewed and asks
      // once more.
      callItADay();
      main::baseNpc->updateObj(base);
      if (takeJobs(base) > 0) return;
    }
    if (self.nature.searches && ransack()) return;
    if (self.row >= kTiredOfFights && (seeSomethingNew() || followStory())) return;
    if (hunt(6)) return cook();
    followStory();  // nothing here would make him stronger
  }

  // Nobody hunts all day long: after a few fights on end he goes to a town that he doesn't know, or tries his
  // luck again.
  static constexpr int kTiredOfFights = 3;
  static bool seeSomethingNew() {
    constexpr double kOuting = 90;  // km
    for (const Value& town :
         main::location->getObjList({.areaType = CITY, .sortId = "distance", .limit = 12})) {
      const Point there = geometry2::pointOf(town);
      // The first town that passes decides: if the journey there fails, no other is tried in this
      // call.
      if (!self.places.contains(Key(town["id"]).code()) && isNoWorseThanHere(there) && wayTo(there) < kOuting)
        return travelTo(there);
    }
    return false;
  }

  void watchDeaths() {
    constexpr double kDying = 30;
    if (stat("hp") < kDying) note("is weak: %s", condition().c_str());
    // The hook comes round with the hours, but only a change is written down. live() reads deaths_
    // for mortals and for the final report.
    if (stat("deathCount") == deaths_) return;
    deaths_ = stat("deathCount");
    note("died for the %.0f. time", deaths_);
  }

  // Counts the tales that come by chance.
  void hear(const Value& play) {
    // This is called for the pages of a play, so the insert lets a play count only once. Those
    // with the trigger "default" didn't come by chance and are left out.
    if (main::randomEvent->get(play["eventId"], "trigger").text() == "default" ||
        !heard_.insert(play["id"].whole()).second)
      return;
    ++tales_[play["eventId"].str()];
    note("hears %s on ground %s, at %s %s", play["eventId"].str().c_str(),
         main::cache->get("biome", "id").str().c_str(), main::cache->get("area", "id").str().c_str(),
         main::cache->get("area", "template").str().c_str());
  }

  // How much work a settlement has for him when he first comes near it.
  void readBoards() {
    constexpr double kNear = 60;
    for (const Base& base : main::baseNpc->getBaseList({.sortId = "distance"})) {
      const auto point = main::location->getXY(base["areaId"]);
      // The list is sorted by distance, so the first that is too far ends the search. kSide turns
      // the distance on the map into km.
      if (!point || geometry2::getDistance(here().x, here().y, point->x, point->y) * Biome::kSide > kNear)
        break;
      // The insert comes last in the condition, so that a settlement without jobs isn't marked as
      // read; the others are read once.
      if (base["notBarQuest"] || !read_.insert(base.id().code()).second) continue;
      base.makeObjInfo();
      main::baseNpc->updateObj(base);
      const JobBoard board(base);
      int open = 0, all = 0;
      for (const BoardEntry& entry : board.getQuestDataList()) {
        if (entry.isBlock) continue;
        const Access access = board.checkTakeQuest(entry.obj);
        // A job that is refused only because he already holds too many counts as open all the
        // same. The reason is compared as translated text, so both sides have to come from the
        // same key.
        open += access || access.reason == tr("haveToMuchQuests");
        ++all;
      }
      std::printf("     %s, level %.0f: %d of %d jobs are open\n", base.id().text().c_str(),
                  main::level->getHeroValue("level"), open, all);
    }
  }

  // The nearest settlement that has work for his level, if it isn't too far.
  static Base nearBase(double kilometres) {
    const double level = main::level->getHeroValue("levelMax");
    for (const Base& base : main::baseNpc->getBaseList({.sortId = "distance"})) {
      if (base["notBarQuest"] || !base["areaId"]) continue;
      const Value& limit = base["questLevelLimit"];
      // A missing upper limit stands for 100, and 5 levels above it are allowed: limits of 3 and 8
      // let in levels 3 to 13.
      if (level < limit[1].number() || level > limit[2].number(100) + 5) continue;
      const auto point = main::location->getXY(base["areaId"]);
      // The straight distance comes first, because the sorted list can end on it before any way is
      // worked out.
      if (point && geometry2::getDistance(here().x, here().y, point->x, point->y) * Biome::kSide > kilometres)
        break;
      if (!point) continue;
      // The way itself may be half as long again as the straight limit: below 375 km for 250.
      if (isNoWorseThanHere(*point) && wayTo(*point) < 1.5 * kilometres) return base;
    }
    // An empty Base means that none was found; callers test it like a bool.
    return Base();
  }

  void print(int step) const {
    if (!options_.isPrinted) return;
    // The exchange starts a new count: a line shows the longest row since the one before, and the
    // next count begins with the row that is still running.
    std::printf("%4d %6.1f %5.0f %6.0f %7.0f %7.0f %7d %5d %6d %6.0f %6.0f %6.1f %8d\n", step, hours() / 24,
                main::level->getHeroValue("level"), stat("deathCount"), wealth(), money(), self.battles,
                self.wins, std::exchange(self.longestRow, self.row), countJobs(), stat("distancePassed"),
                self.played / 3600, self.evenings);
    // Lets a long run be followed line by line, even when the output goes to a file.
    std::fflush(stdout);
  }

  void printEfforts() const {
    // heard_ holds single plays and tales_ different tales, so the gap between the two numbers
    // shows how much was repeated.
    std::printf("%zu tales, %zu of them new to him\n", heard_.size(), tales_.size());
    for (const auto& [tale, times] : tales_)
      if (constexpr int kOften = 3; times > kOften) std::printf("%-20s %d times\n", tale.c_str(), times);
    std::printf("%-12s %8s %8s\n", "", "exp", "days");
    for (const auto& [source, effort] : self.efforts)
      std::printf("%-12s %8.0f %8.1f\n", source.c_str(), effort.exp, effort.hours / 24);
    for (const std::string& fault : self.faults) std::printf("FAULT %s\n", fault.c_str());
  }

  static std::string condition() {
    std::string text;
    for (const Key need : kStats)
      text += std::string(need.text()) + " " + Value(std::floor(stat(need))).str() + " ";
    for (const Value& info : main::disease->getHaveInfoList({.tag = "debuff"}))
      text += info["objId"].str() + " ";
    return text;
  }

  static void takeStock() {
    std::string things;
    for (const ItemView& row : main::inventory->getItemAll({.filterId = "all"}).rows)
      things += " " + row.id.text() + " " + Value(row.quantity).str() +
                (row.depreciation > 0 ? "(" + Value(std::floor(row.depreciation)).str() + ")" : "");
    note("at %.3f %.3f %s, %swith %zu jobs", here().x, here().y, main::cache->get("area", "id").str().c_str(),
         condition().c_str(), main::barQuest->getHaveInfoList().size());
    note("has%s", things.c_str());
  }

  // The player's whole home, as the game leaves it.
  void keep(int step) const {
    if (options_.saves.empty()) return;
    constexpr std::pair<int, const char*> kMoments[] = {{6, "early"}, {24, "midway"}, {45, "late"}};
    // The step has to be met exactly: a story that goes from 23 straight to 25 leaves no "midway"
    // copy.
    for (const auto& [at, name] : kMoments) {
      if (step != at) continue;
      // Has the game write its state out first, or the copy below would hold an older one.
      main::game->saveNow();
      const std::filesystem::path home = std::filesystem::path(options_.saves) / name;
      // Files of an earlier run would otherwise stay among the new ones.
      std::filesystem::remove_all(home);
      std::filesystem::create_directories(home);
      std::filesystem::copy(folders_.root() + "/documents", home / "documents",
                            std::filesystem::copy_options::recursive);
    }
  }

  const LifeOptions options_;
  double triedAt_ = -1e9;  // when the story was too much for him
  int triedStep_ = 0;
  // So far back that the first search isn't put off, as with triedAt_.
  double rearmedAt_ = -1e9;
  // The deathCount that watchDeaths() saw last.
  double deaths_ = 0;
  std::unordered_map<uint64_t, double> visited_;  // when, by settlement
  std::unordered_set<uint64_t> read_;             // settlements whose boards he has read
  std::set<int> heard_;                           // plays of tales that came by chance
  std::map<std::string, int> tales_;              // how often each did
};

}  // namespace

World::World(const Nature& nature, Key difficulty, uint64_t seed, bool hasDiary) : HeadlessGame(true) {
  main::interface.make<Interface>();
  main::animation.make<Voice>();
  main::randomEvent->initAll();
  // A new Self comes first, so that nothing of an earlier life in the same process remains. Nature
  // and luck have to follow it, or they would be wiped out again.
  self = Self();
  self.nature = nature;
  self.luck = Random(seed);
  main::setting->edit("tutorial", 0);
  main::game->start({.isNew = true, .hardId = difficulty});
  // Set after the start, so that chance begins at the same point for a given seed, whatever
  // start() has drawn.
  chance::setSeed(seed);
  self.hasDiary = hasDiary;
  watchBattles();
}

Fate playLife(const LifeOptions& options) { return Life(options).live(); }

}  // namespace vastel::player
