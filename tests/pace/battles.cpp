/*
 * Measures how a Veteran fares against enemy groups and prints the results as tables. The print
 * functions raise him to a level with become, let him fight through fightBand, fightLeader or
 * directly, and gather each Fight in a Tally that gives shares and averages. Seeds come from
 * levels and counters, not from the clock, so runs can be compared. The weapons in veteran.weapons
 * are shared state that several helpers overwrite, which makes the order of calls matter.
 * sweepBattles looks for faults instead and returns their number.
 */
#include "battles.h"

#include <cstdio>
#include <map>

#include "../challenge.h"
#include "../veteran.h"
#include "base/helpers.h"
#include "rules/allies/ally.h"
#include "rules/battle/minds/forecast.h"
#include "rules/land/biome.h"

// Real battles, played by the minds on both sides. The numbers in content/battle are tuned with them.
namespace vastel::battle {

namespace {

constexpr int kLevels[] = {1,  4,  7,  12, 17, 22, 27, 32, 37, 42, 47,
                           52, 57, 62, 67, 72, 77, 82, 87, 92, 97, 100};
// The highest plus kTwoZones is 97, so the second fight in printCompanions stays within level 100.
constexpr int kCompanionLevels[] = {7, 22, 42, 62, 77};
constexpr int kTwoZones = 20, kRung = 20;  // in levels

// Fights and enemies are summed over all battles, the other costs over victories alone. That is
// why won divides by fights and perWin by wins.
struct Tally {
  double fights = 0, wins = 0, rounds = 0, enemies = 0, hp = 0, armor = 0, worth = 0;

  void add(const Fight& fight) {
    ++fights;
    enemies += static_cast<double>(fight.enemy->list.size());
    // A battle that isn't won has already been counted with its enemies, but adds nothing to
    // rounds, worth, health or armour.
    if (fight.outcome != Outcome::win) return;
    ++wins;
    rounds += fight.countRound;
    worth += fight.battleWorthSpend;
    const Unit* hero = fight.hero;
    // Such a victory still counts in wins, so it draws the averages of health and armour towards
    // zero.
    if (!hero) return;  // some battles are had without him
    hp += hero->hpStart - hero->hp;
    // The share of the starting armour that was lost, in percent: from 200 down to 150 gives 25.
    // The lower bound of 1 prevents a division by zero for a hero without armour.
    armor += 100.0 * (hero->armorStart - hero->armor) / std::max(hero->armorStart, 1);
  }
  // Three wins in four fights give 75. Without any fights the divisor becomes 1 and the result 0.
  double won() const { return 100 * wins / std::max(fights, 1.0); }
  double perWin(double sum) const { return sum / std::max(wins, 1.0); }
};

const Enemies& enemies() { return main::battle->enemy; }

// The maps of the biomes that a group roams, or those that it names.
Keys getMaps(const EnemyGroup& group) {
  // mapId may hold a single id or a table of them, and either takes precedence over the biomes.
  const Value& named = group.record["mapId"];
  if (named && !named.isTable()) return {named};
  Keys maps;
  for (const Value& mapId : named.items()) maps.push_back(mapId);
  if (named) return maps;
  // A group without a biomeList may roam every biome. A map that belongs to several biomes is
  // listed once, so it isn't drawn more often than others.
  const Value& biomes = group.record["biomeList"];
  for (const auto& [biomeId, biome] : main::biome->getAll())
    if (!biomes || indexOf2(biomes, biomeId))
      for (const Value& map : main::battle->map.getObjList(Value::record({{"biome", biome}})))
        if (!holds(maps, map["id"])) maps.push_back(map["id"]);
  return maps;
}

// Fights all who attack of their own accord at a level, and tells of each battle.
template <class Note>
void fightBand(Veteran& veteran, int level, int times, Note note) {
  // Seeded by the level alone, so weapons compared at one level start from the same sequence of
  // luck.
  Random luck(static_cast<uint64_t>(level));
  const Value band = enemies().getLevelConfig(level);
  for (const auto& [groupId, config] : band["groupTable"]) {
    // This sample only serves to read the group's flags and maps. It is handed the same luck as
    // the real groups, so leaving it out could change the battles that follow.
    const EnemyGroup sample = enemies().generateObj({.id = groupId, .level = level}, luck);
    // Hunted groups are left to fightLeader; those bound to New Year or Emba are passed over
    // entirely.
    if (config["isHunt"] || sample.record["isNeedNewYear"] || sample.record["isNeedEmba"]) continue;
    const Keys maps = getMaps(sample);
    for (int time = 0; time < times; ++time) {
      const EnemyGroup group = enemies().generateObj({.id = groupId, .level = level}, luck);
      // draw counts from 1 and the list from 0: of three maps, a draw of 3 takes index 2. The
      // group must have at least one map.
      const Key mapId = maps[static_cast<size_t>(luck.draw(std::ssize(maps)) - 1)];
      note(groupId, *veteran.fight(group, mapId, luck.next()));
    }
  }
}

Tally fightBand(Veteran& veteran, int level, int times) {
  Tally all;
  fightBand(veteran, level, times, [&](Key, const Fight& fight) { all.add(fight); });
  return all;
}

// Of the latest weapons of the level, the one that wins most on its own.
Key findBestWeapon(Veteran& veteran, int level, int times) {
  // The weapon he holds now joins the choice, so veteran.weapons must not be empty on entry.
  // Afterwards it holds the last weapon tried, not the best, and a caller who fights on must set
  // it again.
  Keys choice = Veteran::findGear("weapon", level, 4);
  choice.push_back(veteran.weapons.front());
  std::pair<double, Key> best(-1, {});
  for (const Key weapon : choice) {
    veteran.weapons = {weapon};
    const Tally tally = fightBand(veteran, level, times);
    // One percent more victories outweighs up to 99 points of health: 80 % with 50 lost scores
    // 7950, 79 % with none lost 7900. On equal scores the earlier weapon stays.
    const double score = tally.won() * 100 - tally.perWin(tally.hp);
    if (score > best.first) best = {score, weapon};
  }
  return best.second;
}

// As far as his feasts have brought them by then.
void growArtefacts(int level) {
  // Whole division, so the feast level rises every ten levels: level 37 gives 4.
  for (const Key grown : {Key("halloweenLevel"), Key("new_yearLevel")})
    main::level->editHeroValue(grown, level / 10 + 1);
}

// The arms of the feasts, grown with their owner, each alone beside the best ordinary one of its level.
void printArtefacts(Veteran& veteran, int times) {
  std::printf("\nlevel artefact            won  health   ordinary            won  health\n");
  for (const auto& [itemId, item] : main::itemlist->getAll()) {
    const int level = item["level"][2].whole();
    if (item["level"][1] != Value("artefact") || level >= 100) continue;
    veteran.become(level);
    growArtefacts(level);
    // Comes after become and growArtefacts, since it fights with the survivor as he then is. It
    // leaves another weapon in his hands, which fightWith replaces.
    const Key ordinary = findBestWeapon(veteran, level, times);
    const auto fightWith = [&](Key weapon) {
      veteran.weapons = {weapon};
      const Tally tally = fightBand(veteran, level, times);
      std::printf("%-16s %5.0f %% %6.0f   ", weapon.text().c_str(), tally.won(), tally.perWin(tally.hp));
    };
    std::printf("%5d ", level);
    fightWith(itemId);
    fightWith(ordinary);
    std::printf("\n");
  }
}

Tally fightLeader(Veteran& veteran, Key groupId, int level, int times) {
  // The map comes from the band that holds this level, so the group must stand in that band's
  // table.
  const Value mapId = enemies().getLevelConfig(level)["groupTable"][groupId]["mapId"];
  Tally tally;
  for (int seed = 1; seed <= times; ++seed)
    tally.add(*veteran.fight(enemies().generateObj({.id = groupId, .level = level, .mapId = mapId}), {},
                             static_cast<uint64_t>(seed)));
  return tally;
}

// What it takes to have enemies beaten unplayed: whether it can be done at all, and the worth of ammunition
// and wear.
struct Unplayed {
  // Sums over forecasts, not battles: nothing is fought here. print divides by fights, so add must
  // have been called at least once.
  double fights = 0, allowed = 0, threat = 0, price = 0;

  void add(const EnemyGroup& group, uint64_t seed) {
    const AutobattleData forecast = getAutobattleData(group, {}, seed);
    const auto worthOf = [](Key itemId) {
      return main::itemlist->getWorth(main::itemlist->get(itemId)).number(1);
    };
    ++fights;
    allowed += forecast.checkCanAutobattle();
    threat += forecast.danderLevel;
    for (const AutobattleData::Count& spent : forecast.need) price += spent.count * worthOf(spent.itemId);
    // Each use costs a percentage of the weapon's worth: 10 uses of one worth 200 with a
    // depreciation of 0.5 add 10.
    for (const AutobattleData::Count& used : forecast.useWeapon)
      price += used.count * worthOf(used.itemId) *
               main::itemlist->get(used.itemId, "events", "usedInBattle", "depreciation").number() / 100;
    constexpr double kHalf = 0.5;  // what an unplayed battle wears off, of the most that one can
    // Reads what the survivor wears at this moment, so he must have been brought to the right
    // level before. A piece worth 400 with a depreciation of 3 adds 0.5 * 400 * 3 / 100 = 6.
    for (const Value& item : main::equipment->getWearItemList())
      price += kHalf * worthOf(item["id"]) * item["events"]["depOneBattle"]["depreciation"].number() / 100;
  }
  void print() const {
    std::printf("   %6.0f %% %7.1f %6.0f\n", 100 * allowed / fights, threat / fights, price / fights);
  }
};

// The leaders whom only a hunter finds, each at the levels of its band.
void printLeaders(Veteran& veteran, int times) {
  std::printf("\nleader           level   won   unplayed  threat  price\n");
  for (const auto& [position, band] : enemies().config.get("enemyLevelList"))
    for (const auto& [groupId, config] : band["groupTable"]) {
      if (!config["isHunt"]) continue;
      // Two levels above the start of the band: one that begins at 10 is tried at 12. fightLeader
      // looks the band up again by this level, so the band must reach that far.
      const int level = band["level"][1].whole() + 2;
      veteran.become(level);
      std::printf("%-16s %5d %3.0f %%", groupId.text().c_str(), level,
                  fightLeader(veteran, groupId, level, times).won());
      Unplayed unplayed;
      for (int seed = 1; seed <= times; ++seed)
        unplayed.add(enemies().generateObj({.id = groupId, .level = level}), static_cast<uint64_t>(seed));
      unplayed.print();
    }
}

// What a companion of the survivor's own level is worth where he would hardly win alone.
void printCompanions(Veteran& veteran, int times) {
  // The empty key comes first and gives the row "nobody", against which the companions are
  // measured.
  Keys companions{Key()};
  for (const auto& [allyId, ally] : main::ally->getAll()) companions.push_back(allyId);
  std::printf("\nwon at his level / two zones on\n%-12s", "with");
  for (const int level : kCompanionLevels) std::printf(" %11d", level);
  for (const Key allyId : companions) {
    std::printf("\n%-12s", allyId.isNone() ? "nobody" : allyId.text().c_str());
    for (const int level : kCompanionLevels) {
      veteran.become(level);
      main::ally->add({.id = allyId, .level = level});
      // Fought and stored before the harder battles below. The survivor and his companion keep
      // their level in both; only the enemies are taken from 20 levels on.
      const double here = fightBand(veteran, level, times).won();
      std::printf(" %3.0f / %3.0f %%", here, fightBand(veteran, level + kTwoZones, times).won());
    }
  }
  std::printf("\n");
}

}  // namespace

void printBattles(int fightsPerGroup) {
  Veteran veteran;
  // Five tallies for each group, one per rung of 20 levels. The map sorts the rows by the group's
  // id.
  std::map<std::string, std::array<Tally, 5>> families;
  // A fifth of the fights for the costlier comparisons, but at least one: 12 becomes 2, and 3
  // becomes 1.
  const int fewer = std::max(fightsPerGroup / 5, 1);
  std::printf("level   won  enemies  rounds  health  armour   worth   won two zones on   best weapon\n");
  for (const int level : kLevels) {
    veteran.become(level);
    Tally all;
    fightBand(veteran, level, fightsPerGroup, [&](Key groupId, const Fight& fight) {
      all.add(fight);
      // Level 47 falls into rung 2. Level 100 would give 5, so the bound puts it into rung 4, the
      // column headed 80-100.
      families[groupId.text()][static_cast<size_t>(std::min(level / kRung, 4))].add(fight);
    });
    std::printf("%5d %3.0f %% %8.1f %7.1f %7.0f %5.0f %% %7.1f", level, all.won(), all.enemies / all.fights,
                all.perWin(all.rounds), all.perWin(all.hp), all.perWin(all.armor), all.perWin(all.worth));
    // Above level 80 there are no enemies two zones on. The blank is as wide as the figure, 19
    // characters, so the last column stays in line.
    if (level + kTwoZones <= 100)
      std::printf(" %16.0f %%", fightBand(veteran, level + kTwoZones, fewer).won());
    else
      std::printf(" %18s", "");
    // Must come last for the level, because the search changes his weapons and the battles above
    // are meant for his usual ones.
    std::printf("   %s\n", findBestWeapon(veteran, level, fewer).text().c_str());
  }
  std::printf("\nwon, at levels     1-19   20-39   40-59   60-79  80-100\n");
  // A group that was never met on a rung shows 0 % there, the same as one that was never beaten.
  for (const auto& [groupId, rungs] : families) {
    std::printf("%-15s", groupId.c_str());
    for (const Tally& rung : rungs) std::printf(" %5.0f %%", rung.won());
    std::printf("\n");
  }
  printArtefacts(veteran, fewer);
  printLeaders(veteran, 4 * fightsPerGroup);
  printCompanions(veteran, fewer);
}

void printWeapon(const char* itemId, int level, int fightsPerGroup) {
  Veteran veteran;
  // A level of 0 or less means the weapon's own level from the item list; if that gives none, the
  // function ends with a message.
  const int from = level > 0 ? level : main::itemlist->get(itemId, "level", 2).whole();
  if (from < 1) return void(std::printf("there is no weapon %s\n", itemId));
  veteran.become(from);
  growArtefacts(from);
  // Copied after become and before compare, which overwrites veteran.weapons.
  const Keys others = veteran.weapons;
  Keys all = others;
  all.emplace_back(itemId);
  const auto compare = [&](const char* enemies, auto fight) {
    std::printf("%-14s", enemies);
    // The order matches the three parts of the heading: the weapon alone, beside his others, and
    // the others without it. fight is called anew for each set and starts from the same seeds, so
    // the sets can be compared.
    for (const Keys& weapons : {Keys{itemId}, all, others}) {
      veteran.weapons = weapons;
      const Tally tally = fight();
      std::printf("   %4.0f %% %6.1f %6.0f %5.0f %%", tally.won(), tally.perWin(tally.rounds),
                  tally.perWin(tally.hp), tally.perWin(tally.armor));
    }
    std::printf("\n");
  };
  std::printf("level %-8d   alone: won, rounds, health, armour   beside his others          only those\n",
              from);
  // Enemies beyond level 100 are left out: a weapon of level 95 gets only the rows +0 and +5.
  for (const int ahead : {0, 5, 10, 20})
    if (from + ahead <= 100)
      compare(("+" + std::to_string(ahead)).c_str(),
              [&] { return fightBand(veteran, from + ahead, fightsPerGroup); });
  const Value band = enemies().getLevelConfig(from);
  for (const auto& [groupId, config] : band["groupTable"])
    if (config["isHunt"])
      compare(groupId.text().c_str(),
              [&] { return fightLeader(veteran, groupId, from, 4 * fightsPerGroup); });
}

void printGroup(const char* groupId, int fights) {
  Veteran veteran;
  // One that is met by name, or one that the events draw for his level.
  const auto meet = [&](int level) {
    return enemies().get(groupId)
               ? enemies().getGroup(groupId)
               : enemies().generateObj({.id = groupId, .configId = "enemyEventList", .level = level});
  };
  // A trial meeting at level 1 tells whether the group is known at all, before the heading is
  // printed.
  if (!meet(1)) return void(std::printf("there is no group %s\n", groupId));
  std::printf("level   won  rounds  health  armour\n");
  for (const int level : kLevels) {
    veteran.become(level);
    Tally all;
    // A group met by name doesn't depend on the level, so there only the survivor and the seed
    // change from battle to battle.
    for (int seed = 1; seed <= fights; ++seed)
      all.add(*veteran.fight(meet(level), {}, static_cast<uint64_t>(seed)));
    std::printf("%5d %3.0f %% %7.1f %7.0f %5.0f %%\n", level, all.won(), all.perWin(all.rounds),
                all.perWin(all.hp), all.perWin(all.armor));
  }
}

void printChallenges(int fights) {
  std::vector<Challenge> challenges;
  {
    // This game lives only within the block. The challenges are carried out of it, and it is gone
    // before the Veteran below is made.
    const HeadlessGame country(true);
    challenges = getChallenges();
  }
  constexpr int kSteps[] = {-20, -15, -10, -5, 0, 5, 10};
  Veteran veteran;
  std::printf("%-30s zone level", "won, so many levels on");
  for (const int step : kSteps) std::printf(" %+5d", step);
  std::printf("   unplayed  threat  price\n");
  for (const Challenge& challenge : challenges) {
    const std::string name = challenge.eventId.text() + " " + challenge.answerId.text();
    // A challenge without a level of its own is measured from the level of its zone. The row still
    // prints challenge.level as it is, so the columns may count from another number than the one
    // shown.
    const int from = challenge.level > 0 ? challenge.level
                                         : enemies().config.get("enemyZoneLevel", challenge.zone).whole(1);
    std::printf("%-30s %4d %5d", name.c_str(), challenge.zone, challenge.level);
    Unplayed unplayed;
    for (const int step : kSteps) {
      // Near the ends several columns show the same level: from 8, the steps -20, -15 and -10 all
      // give 1.
      const int level = std::clamp(from + step, 1, 100);
      veteran.become(level);
      Tally all;
      for (int seed = 1; seed <= fights; ++seed) {
        // The seed decides both whom he meets and how the battle runs, so each number stands for
        // one whole encounter.
        const EnemyGroup group = challenge.meet(level, static_cast<uint64_t>(seed));
        all.add(*veteran.fight(group, group.record["mapId"], static_cast<uint64_t>(seed)));
        // Taken at the challenge's own level only, while the survivor still has that level's gear,
        // which the price of wear depends on.
        if (step == 0) unplayed.add(group, static_cast<uint64_t>(seed));
      }
      std::printf(" %3.0f %%", all.won());
    }
    unplayed.print();
    // Each finished row appears at once, even when the output goes to a file or a pipe and would
    // otherwise wait in the buffer.
    std::fflush(stdout);
  }
  printLeaders(veteran, fights);
}

int sweepBattles() {
  Veteran veteran;
  // The count of battles is also the seed, so every battle has its own, and it stays the same as
  // long as the order of the loops and the lists does.
  int battles = 0, faults = 0;
  const auto play = [&](const EnemyGroup& group, int level) {
    // Tries every map the group can have, where fightBand draws one. A group without maps is not
    // fought at all.
    for (const Key mapId : getMaps(group)) {
      const std::string fault =
          Veteran::findFault(*veteran.fight(group, mapId, static_cast<uint64_t>(++battles)));
      if (fault.empty()) continue;
      ++faults;
      std::printf("%s at level %d on %s %s\n", group.id.text().c_str(), level, mapId.text().c_str(),
                  fault.c_str());
    }
  };
  for (const Key list : kBandLists)
    for (const auto& [position, band] : enemies().config.get(list)) {
      // Each band is played at its lowest level, by the survivor and the enemies alike.
      const int level = band["level"][1].whole();
      veteran.become(level);
      for (const auto& [groupId, config] : band["groupTable"])
        play(enemies().generateObj(
                 {.id = groupId, .configId = list, .level = level, .mapId = config["mapId"]}),
             level);
    }
  // These groups come by id without a level, so the survivor alone changes over the four rounds.
  for (const int level : {10, 40, 70, 100}) {
    veteran.become(level);
    for (const auto& [groupId, record] : enemies().getAll()) play(enemies().getGroup(groupId), level);
  }
  std::printf("%d battles, %d faults\n", battles, faults);
  // Zero means that no battle showed a fault, so a caller can use the result as a verdict.
  return faults;
}

}  // namespace vastel::battle
