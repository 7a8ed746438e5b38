/*
 * Turns a group's record into units, and a finished battle into its loot, experience and texts. A
 * group keeps its whole record beside a few fields that are read from it once, and the methods
 * look up the rest there. getBattleResultData joins the parts: it gathers the fallen foes, has
 * experience, loot and season gains worked out, and last builds the rows for the screen, which
 * draw on all of those. The result is only described here; nothing is paid out.
 */
#include "rules/battle/meeting/enemy.h"

#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/allies/ally.h"
#include "rules/battle/battle.h"
#include "rules/battle/units/unit.h"
#include "rules/land/weather.h"
#include "rules/level/level.h"
#include "rules/season/season_event.h"
#include "rules/survivor/character.h"

// One group of enemies, and what beating it is worth.
namespace vastel::battle {

namespace {

bool leavesSpoils(const Unit* unit) { return unit->isDead && !unit->isHero; }

// One entry for each item: the counts add up, and the first wear that is given stays.
void addLoot(Value list, const Value& entry, Random& random) {
  // The quantity can come out as zero, and then the item gets no row at all.
  const int count = getLootQuantity(entry, random);
  if (count <= 0) return;
  if (!indexOfList(list, 1, entry[1])) list.push(Value::list({entry[1], 0}));
  // The copy shares its row with the list, so the edits below reach the caller's table. Two drops
  // of one item with counts 2 and 3 end as one row of 5.
  Value merged = list[indexOfList(list, 1, entry[1])];
  merged.edit({2}, count, "+");
  // A wear given as a table is a range to draw from; anything else is taken as it is. Once the row
  // has a wear, later drops of the item don't draw another.
  if (!merged[3]) merged.set(3, entry[3].isTable() ? Value(Spread::of(entry[3]).draw(random)) : entry[3]);
}

// The row of a result screen for somebody's experience.
Value expRow(const Value& whose, const Value& amount) {
  return Value::list({whose["expItemId"] ? whose["expItemId"] : Value("exp"), amount});
}

// Rows come in the order own experience, allies, seasons, loot. Allies and seasons that their
// registries don't know get no row, nor does a season for which getSeasonInfo answers nothing.
Value listForScreen(const BattleResult& result) {
  Value rows = Value::table();
  if (result.exp > 0) rows.push(expRow({}, result.exp));
  for (const auto& [position, gain] : result.addAllyExp)
    if (const Value ally = main::ally->get(gain[1])) rows.push(expRow(ally, gain[2]));
  for (const auto& [position, gain] : result.addSeasonExp)
    if (const Value season = main::seasonEvent->get(gain[1]);
        season && main::seasonEvent->getSeasonInfo(gain[1]))
      rows.push(expRow(season, gain[2]));
  return combine2(rows, {result.lootList});
}

std::string budgetLine(const char* label, const Value& total, const Value& bounds) {
  if (!total) return "";
  const char* mark = math2::operateComparison(total, bounds, "range") ? "\n✔ " : "\n❌ ";
  return mark + (label + total.str()) + " -> hp_gen: [" + bounds[1].str() + "," + bounds[2].str() + "]";
}

}  // namespace

Value BattleResult::asRecord() const {
  Value traumas = Value::table();
  for (const Key trauma : traumaList) traumas.push(trauma);
  return Value::record({{"title", title},
                        {"text", text},
                        {"exp", exp},
                        {"lootList", lootList},
                        {"unitEnemyList", unitEnemyList},
                        {"addSeasonExp", addSeasonExp},
                        {"addAllyExp", addAllyExp},
                        {"itemListUI", itemListUI},
                        {"traumaList", traumas}});
}

// Members are set in the order of their declaration: id is read before fields is moved away, and
// the others read from record. A member that needs record must stay declared after it.
EnemyGroup::EnemyGroup(Value fields)
    : id(fields["id"]),
      record(std::move(fields)),
      list(keysOf(record["list"])),
      isInstantBattle(record["isInstantBattle"]),
      isFixedPosition(record["isFixedPosition"]),
      notHeroInBattle(record["notHeroInBattle"]),
      mass(record["mass"].number(1)) {}

int EnemyGroup::getQuantity() const {
  // The first weather row whose tag fits the group wins over the group's own quantity; with
  // neither it is 1.
  for (const auto& [position, row] : main::weather->getCurrentObj()["setEnemyQuantity"])
    if (checkTag(record, row[1])) return row[2].whole();
  return record["quantity"].whole(1);
}

std::vector<std::unique_ptr<Unit>> EnemyGroup::getUnitObjList(const Unit* unit1, bool isEnemy,
                                                              bool isAlly) const {
  // Without unit1, or with neither flag, everybody is wanted. With both flags it is whoever is an
  // enemy or an ally of unit1.
  const auto isWanted = [&](const Unit& unit) {
    if (!unit1 || (!isEnemy && !isAlly)) return true;
    return (isEnemy && unit.checkEnemy(*unit1)) || (isAlly && unit.checkAlly(*unit1));
  };
  std::vector<std::unique_ptr<Unit>> units;
  for (const Key unitId : list)
    if (auto unit = main::battle->unit.makeInWeather(unitId, {.parentEnemy = record});
        unit && isWanted(*unit))
      units.push_back(std::move(unit));
  return units;
}

int EnemyGroup::getCountLoseInRow() const { return main::character->get("escapeInRowEnemy")[id].whole(); }

int EnemyGroup::getCountWinInRow() const { return main::character->get("winInRowEnemy")[id].whole(); }

std::string EnemyGroup::getGenerateText() const {
  std::string text = id.text();
  if (const Value& danger = record["levelDanger"])
    text += "\n" + caption(tr("level"), danger[1].str()) + " " +
            caption(tr("hardness_level_stats"), danger[2].str());
  text += budgetLine("hp_all: ", record["hpAll"], record["hp"]);
  text += budgetLine("damage_all: ", record["damageAll"], record["damage"]);
  if (const Value& limit = record["unitLimit"])
    text += "\nunit_limit: " + std::to_string(record["unitCount"].whole()) + "/" + limit.str();
  return text;
}

Value EnemyGroup::getLootAll(const std::vector<Unit*>& unitDeadList, Random& random) const {
  Value loot = Value::table();
  // The flag empties the loot as a whole, the group's own entries included.
  if (record["notEnemyLoot"]) return loot;
  for (const auto& [position, entry] : record["loot"]) addLoot(loot, entry, random);
  for (const Unit* unit : unitDeadList)
    if (leavesSpoils(unit))
      for (const auto& [position, entry] : unit->record["loot"]) addLoot(loot, entry, random);
  return loot;
}

double EnemyGroup::getExpAll(const Value& unitEnemyList) const {
  return main::level->getExp({.event = record, .enemyObj = record, .unitObjList = unitEnemyList});
}

Value EnemyGroup::getSeasonEventExpAll(const std::vector<Unit*>& unitDeadList) const {
  Value totals, gains = Value::table();
  // The group's gains are set first and those of the dead are added on top: 5 from the group and 2
  // from each of two dead make 9 for that season.
  for (const auto& [position, gain] : record["addSeasonExp"]) totals.set(gain[1], gain[2]);
  for (const Unit* unit : unitDeadList)
    if (leavesSpoils(unit))
      for (const auto& [position, gain] : unit->record["addSeasonExp"])
        totals.edit({Key(gain[1])}, gain[2], "+");
  for (const auto& [season, total] : totals) gains.push(Value::list({season, total}));
  return gains;
}

// Win or escape changes just the title and the text. The gains are worked out for a lost battle
// too, so whoever pays them out has to look at the outcome.
BattleResult EnemyGroup::getBattleResultData(const ResultOptions& options, Random& random) const {
  BattleResult result;
  result.title = options.isWin ? tr("fight.win") : options.isEscape ? tr("escape") : tr("fight.lose");
  if (!options.isWin) result.text = options.isEscape ? tr("escapeFromBattle") : tr("fight.enemy.lose.2");
  for (const Unit* unit : options.unitDeadList)
    if (unit->checkFactionEnemy(kHeroFaction)) result.unitEnemyList.push(unit->record);

  // The order matters: the experience needs unitEnemyList filled, the allies' rows need
  // result.exp, and listForScreen reads the experience, both lists of gains and the loot.
  result.exp = getExpAll(result.unitEnemyList);
  result.lootList = getLootAll(options.unitDeadList, random);
  result.addSeasonExp = getSeasonEventExpAll(options.unitDeadList);
  result.traumaList = options.traumaList;
  // An ally with an allyId is credited with the full experience, not with a share of it.
  for (const Unit* ally : options.allyList)
    if (const Value& allyId = ally->record["allyId"])
      result.addAllyExp.push(Value::list({allyId, result.exp}));
  result.itemListUI = listForScreen(result);
  return result;
}

}  // namespace vastel::battle
