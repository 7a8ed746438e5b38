/*
 * Puts together an enemy group for a level by drawing units at random until a budget is met.
 * generateObj finds the group's settings, starts a record, and hands pickUnits the roles with
 * their candidates and the budget to fill. Before each pick, narrow strikes out what no longer
 * fits, so the drawn units stay within the upper bounds. Then the record takes in what the
 * template and the table of fixed groups give, and the allies. A draw that finds nobody answers an
 * empty group, which tests false. The two reports at the end try out the configuration.
 */
#include <algorithm>

#include "base/helpers.h"
#include "base/json.h"
#include "engine/log.h"
#include "rules/battle/battle.h"
#include "rules/battle/meeting/enemy.h"
#include "rules/battle/weapons/weapon.h"

// Drawing a group: units are picked one by one until they fill a budget of health or one of damage.
namespace vastel::battle {

namespace {

constexpr int kHighestLevel = 100;

// One of several, the heavier the likelier; null of none.
template <class T, class Weigh>
const T* pickByWeight(const std::vector<T>& choices, Weigh weigh, Random& random) {
  // The draw falls on a line as long as all weights together. With weights 1 and 3 and a share of
  // 0.5, left starts at 2, is 1 after the first and -2 after the second, which is taken. If there
  // are no choices, or all weigh 0, left never drops below 0 and the answer is null. The pointer
  // leads into the caller's vector.
  double total = 0;
  for (const T& choice : choices) total += weigh(choice);
  double left = random.share() * total;
  for (const T& choice : choices)
    if ((left -= weigh(choice)) < 0) return &choice;
  return nullptr;
}

// What a group may cost, and what it does so far.
struct Budget {
  Spread hp, damage;
  double hpAll = 0, damageAll = 0;

  // Both upper bounds must hold, whereas isMet is content with one of the lower bounds.
  bool affords(const Value& unit) const {
    return hpAll + unit["hpGen"].number() <= hp.max && damageAll + unit["damageGen"].number() <= damage.max;
  }
  void spend(const Value& unit) {
    hpAll += unit["hpGen"].number();
    damageAll += unit["damageGen"].number();
  }
  // A few hard hitters can complete a group through damage alone, however little health they have.
  bool isMet() const { return hpAll >= hp.min || damageAll >= damage.min; }
};

// One row {tag, most, weight} of a group's `unitList`, with the units that may still fill it.
struct Role {
  Key tag;
  int most = 0;
  double weight = 1;
  std::vector<Value> candidates;
};

std::vector<Role> rolesOf(const Value& group, int level) {
  std::vector<Role> roles;
  for (const auto& [position, row] : group["unitList"])
    roles.push_back({row[1], row[2].whole(), row[3].number(1), {}});
  for (const auto& [unitId, unit] : main::battle->unit.getAll()) {
    // A unit that lacks one of the two costs can't be charged to the budget, so it is never a
    // candidate.
    if (!unit["hpGen"] || !unit["damageGen"]) continue;
    if (unit["levelGen"] && !math2::operateComparison(level, unit["levelGen"], "range")) continue;
    // A unit that bears the tags of several roles stands in each of them.
    for (Role& role : roles)
      if (checkTag(unit, role.tag)) role.candidates.push_back(unit);
  }
  return roles;
}

// Strikes out whom the budget no longer affords, and the roles that are filled or have nobody left.
void narrow(std::vector<Role>& roles, const Budget& budget, const Value& picked) {
  // Spending only adds up as long as costs aren't negative, so whoever is too dear now stays so
  // and can be erased for good. The roles come second, because this pass may leave some without
  // candidates.
  for (Role& role : roles)
    std::erase_if(role.candidates, [&](const Value& unit) { return !budget.affords(unit); });
  // The count is kept by tag, so two rows with the same tag share it.
  std::erase_if(roles, [&](const Role& role) {
    return role.candidates.empty() || picked[role.tag].whole() >= role.most;
  });
}

// The group's own word on something, else its band's.
const Value& settingOf(const GroupConfig& found, Key key) {
  return found.group[key] ? found.group[key] : found.band[key];
}

// A degree of danger overrules plain budgets. The enemies grow by what the allies bring.
Budget budgetOf(const GroupConfig& found, const Value& levelStats) {
  const Value& danger = settingOf(found, "levelDanger");
  // Without a levelDanger, or with one that the table lacks, stats is empty and the plain hp and
  // damage apply.
  const Value& stats = levelStats[danger[1]][danger[2]];
  const auto bounds = [&](Key key, Key ofAllies) {
    const Spread own = Spread::of(stats ? stats[key] : settingOf(found, key));
    const double more = found.group[ofAllies].number();
    // Both ends move: {100, 150} with an allyHp of 30 becomes {130, 180}.
    return Spread{own.min + more, own.max + more};
  };
  return {bounds("hp", "allyHp"), bounds("damage", "allyDamage")};
}

// Fills the `list` of a record, and notes what that has cost.
void pickUnits(Value record, std::vector<Role> roles, Budget budget, Random& random) {
  Value list = record.sub("list"), picked = record.sub("unitTagTable");
  // Ends when the limit is reached, no role is left, or the budget is met. With health {100, 120},
  // damage {40, 50} and units that cost 60 and 15, the first pick makes 60 and 15, the second 120
  // and 30. Health has then passed 100, so two units are enough.
  while (list.length() < record["unitLimit"].whole()) {
    narrow(roles, budget, picked);
    const Role* role = pickByWeight(
        roles, [](const Role& one) { return one.weight; }, random);
    if (!role) break;
    const Value& unit =
        role->candidates[static_cast<size_t>(random.draw(0, std::ssize(role->candidates) - 1))];
    // role and unit lead into roles, so they must be used up before narrow erases from it in the
    // next round.
    budget.spend(unit);
    picked.edit({role->tag}, 1, "+");
    list.push(unit["id"]);
    if (budget.isMet()) break;
  }
  // The bounds are written back with the allies' share in them, beside the sums, so that
  // getGenerateText can compare the two.
  record.set("hp", Value::list({budget.hp.min, budget.hp.max}));
  record.set("damage", Value::list({budget.damage.min, budget.damage.max}));
  record.set("hpAll", budget.hpAll).set("damageAll", budget.damageAll).set("unitCount", list.length());
}

size_t countCandidates(const Value& group, const Value& band, int level) {
  const Budget budget{Spread::of(band["hp"]), Spread::of(band["damage"])};
  size_t count = 0;
  // Each unit is weighed alone against a budget of which nothing is spent, and one that fits two
  // roles counts twice.
  for (const Role& role : rolesOf(group, level))
    count += std::ranges::count_if(role.candidates, [&](const Value& unit) { return budget.affords(unit); });
  return count;
}

std::string logged(std::string report) {
  engine::log(report);
  return report;
}

}  // namespace

EnemyGroup Enemies::generateObj(const GroupRequest& request, Random& random) const {
  const GroupConfig found = getEnemyLevelConfig(request);
  if (!found) return {};
  const Value& group = found.group;
  // The lowest level of the band stands for the whole band: in one of 10 to 19, a unit with a
  // levelGen of {12, 20} is no candidate, even for a survivor of level 15.
  const int configLevel = found.band["level"][1].whole(1);

  // A group from another band is not smaller than those of the survivor's own.
  int unitLimit = settingOf(found, "unitLimit").whole(1);
  const Value ownBand = getLevelConfig(getEnemyLevel(request.level, request.zoneLevel), request.configId);
  // With a limit of 4 found and 6 in the survivor's own band, the group may have 6.
  if (ownBand != found.band) unitLimit = std::max(unitLimit, ownBand["unitLimit"].whole());

  Value record = Value::record({{"id", request.id},
                                {"objId", request.id},
                                {"template", group["template"]},
                                {"configLevel", configLevel},
                                {"autobattleLevel", group["autobattleLevel"].whole(configLevel)},
                                {"unitLimit", unitLimit},
                                {"mass", request.mass},
                                {"mapId", request.mapId}});
  for (const Key key : {Key("levelDanger"), Key("isInstantBattle"), Key("notHeroInBattle")})
    if (settingOf(found, key)) record.set(key, settingOf(found, key));
  for (const Key key : {Key("nameId"), Key("iconFile")})  // a leader's own, else his family's
    if (group[key]) record.set(key, group[key]);
  if (group["loot"].length() > 0) record.set("loot", group["loot"]);
  record.set("addSeasonExp", group["addSeasonExp"] ? group["addSeasonExp"] : request.addSeasonExp);

  pickUnits(record, rolesOf(group, configLevel), budgetOf(found, config.get("enemyLevelStat")), random);
  // This check must come before the allies join, or a group of allies alone would pass as drawn.
  if (record["list"].length() == 0) return {};

  inheritance(record, {templates.table[group["template"]], table[request.id]});
  // The record's addAllies can only have come with the inheritance above, as nothing before it
  // sets them. Allies join after the budget is closed: unitCount, hpAll and damageAll leave them
  // out, and unitLimit doesn't hold them back.
  for (const Value& ally : (group["addAllies"] ? group["addAllies"] : record["addAllies"]).items())
    if (main::battle->unit.table[ally]) record.sub("list").push(ally);
  addAttributes(record.set("icon", {}).set("tagTable", {}));
  return EnemyGroup(record);
}

EnemyGroup Enemies::getRandomEnemyObj(const std::vector<EnemyGroup>& groups, Random& random) {
  const EnemyGroup* picked = pickByWeight(
      groups, [](const EnemyGroup& group) { return group.mass; }, random);
  return picked ? *picked : EnemyGroup();
}

std::string Enemies::checkAllEnemyGeneration() const {
  std::string report;
  for (const Key list : {Key("enemyEventList"), Key("enemyLevelList")}) {
    std::string failures;
    for (const Key groupId : getGroupAll(list)) {
      Value levels;
      // One try for each level. It draws from chance::forecasts and not from the default
      // chance::rules.
      for (int level = 1; level <= kHighestLevel; ++level)
        if (!generateObj({.id = groupId, .configId = list, .level = level}, chance::forecasts))
          levels.push(level);
      if (levels) failures += "\n\tEnemy: " + groupId.text() + "\n\t\tHero Levels: " + toJson(levels);
    }
    report += "Checking config: " + list.text() +
              (failures.empty() ? "\nOK" : "\nCan't generate:" + failures) + "\n";
  }
  return logged(report);
}

std::string Enemies::getGenerateConfigInfo(Key configId) const {
  std::string report;
  for (const auto& [position, band] : config.get(configId)) {
    // Candidates are counted at both ends of the band, while generateObj picks by the lowest
    // level.
    const Value &lowest = band["level"][1], &highest = band["level"][2];
    report += "> level " + lowest.str() + "- " + highest.str() + "\n";
    for (const auto& [groupId, group] : band["groupTable"])
      report += "> -- " + groupId.text() + " count_unit_level_min " +
                std::to_string(countCandidates(group, band, lowest.whole())) + " count_unit_evel_max " +
                std::to_string(countCandidates(group, band, highest.whole())) + "\n";
  }
  return logged(report);
}

}  // namespace vastel::battle
