/*
 * Settles a battle: turns its outcome into loot, experience, wounds, wear and counters, and leads
 * back to the world. settle() picks win(), lose() or death(), and beginSettling() lets only the
 * first of them go on for a given fight. win() and lose() draw up a result and share
 * afterBattle(), which books the losses and saves, while death() takes a shorter way of its own.
 * autobattle() pays a forecast, marks the enemies dead and joins the same path through win().
 * `battleWorthAdd` and `battleWorthSpend` gather along the way, and updateBattleWorth() books
 * their difference.
 */
#include "rules/battle/meeting/ending.h"

#include "base/presentation.h"
#include "base/random.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/allies/ally.h"
#include "rules/battle/actions/actions.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/meeting/worth.h"
#include "rules/battle/units/unit.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/season/season_event.h"
#include "rules/shop/offer.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

namespace vastel::battle {

namespace {

constexpr double kUnplayedWear = 0.5;  // of a whole battle's
constexpr double kThreadbare = 80;     // the wear of armour above which the survivor is warned

Fight& present() { return main::battle->fight(); }

// True once for each battle.
bool beginSettling(Fight& fight) { return fight.enemy && !std::exchange(fight.isSettled, true); }

void countKills(const Value& unitObjList) {
  main::quest->updateStepList({.unitObjList = unitObjList});
  main::barQuest->updateStepList({.unitObjList = unitObjList});
}

void payOut(const BattleResult& result) {
  if (result.lootList.length() > 0)
    main::craft->run({.event = Value::record({{"give", result.lootList}}), .priority = "droplist"});
  main::level->addExp(result.exp);
  // Entries count from 1: the first says who gains, the second how much.
  for (const auto& [position, gain] : result.addAllyExp) main::ally->addExp(gain[1], gain[2].number());
  for (const auto& [position, gain] : result.addSeasonExp)
    main::seasonEvent->addSeasonExp(gain[1], gain[2].number());
  countKills(result.unitEnemyList);
}

// He is paid nothing for a battle that he leaves, but whom he felled stays dead.
void countKillsBeforeEscape(Fight& fight) {
  // lose() asks for its result without a list of the dead, so they are gathered here. Those who
  // were no enemies of the hero's faction are left out.
  Value fallen = Value::table();
  for (const Unit* unit : fight.getUnitList({.isDead = true}))
    if (unit->checkFactionEnemy(kHeroFaction)) fallen.push(unit->record);
  countKills(fallen);
}

// After a win the survivor keeps at least 1 hit point, even if the hero ended with none; otherwise
// 0 is written as it is.
void addDamageHp(const Fight& fight, bool isWin) {
  for (const Key trauma : fight.traumaList) main::disease->add({.id = trauma});
  if (const Unit* hero = fight.hero)
    main::character->edit("hp", std::max(std::min(hero->hp, hero->hpMax), isWin ? 1 : 0));
}

// The first dents count the most: a tenth of the armour lost wears a quarter as much as all of it.
double getWearWeight(double lost, double start, bool isAutobattle) {
  // Starting without armour gives no weight, which also keeps the division below from meeting a
  // zero. With half of the armour lost the weight is 1 - 0.5^3 = 0.875.
  if (start <= 0) return 0;
  return isAutobattle ? kUnplayedWear : 1 - std::pow(1 - lost / start, 3);
}

void addDepArmor(Fight& fight, bool isAutobattle) {
  const double start = fight.hero ? fight.hero->armorStart : 0;
  double lost = fight.hero ? std::max(start - fight.hero->armor, 0.0) : 0;
  // Worked out before the loop, which uses `lost` up item by item.
  const double usual = getWearWeight(lost, start, isAutobattle);

  for (const Value& item : main::equipment->getWearItemList()) {
    const Value& event = item["events"]["depOneBattle"];
    if (!event) continue;
    double weight = event["isOneDepBattle"] ? 1 : usual;
    // What is used up by the blows that it takes is charged with them, one item after the other.
    if (event["isArmorSpendBattle"]) {
      // With 30 armour lost, an item that held 20 gets weight 1 and leaves 10 for the next; if
      // that one held 40, it gets 10 / 40 = 0.25. The order of the worn items therefore matters.
      const double held =
          main::itemlist->getArmorValue(item, main::inventory->getItem(item["id"]).info).current;
      weight = isAutobattle ? kUnplayedWear : held > 0 ? std::min(lost / held, 1.0) : 0;
      lost = std::max(lost - held, 0.0);
    }
    if (weight <= 0) continue;
    const CraftResult worn = main::craft->run(
        {.id = item["id"], .eventName = "depOneBattle", .mult = weight, .notInventoryCheck = true});
    fight.battleWorthSpend += getWearWorth(item["id"], worn.response);
  }
  // Read after the loop, so that the wear of this battle is included. Both limits are exclusive: a
  // wear of 81 sets the warning, 80 or 100 does not.
  if (const Key armor = main::equipment->getSlot("armor"); !armor.isNone()) {
    const double wear = main::inventory->getItemDepreciation(armor).number();
    fight.isLowArmor = wear > kThreadbare && wear < 100;
  }
}

void addDamageAlly(const Fight& fight) {
  for (const Unit* ally : fight.allyUnitList)
    main::ally->afterBattle(ally->record["allyId"], ally->hp, ally->hpMax);
}

// Only a loss of hit points counts; ending with more than at the start is not credited. Wear and
// loot must have been added to the two sums before this runs.
void updateBattleWorth(Fight& fight) {
  if (const Unit* hero = fight.hero)
    fight.battleWorthSpend +=
        std::max(hero->hpStart - hero->hp, 0) * main::config->editor.get("stateWorth", "hp").number();
  main::bufferWorth->addWorldWorth(fight.battleWorthAdd - fight.battleWorthSpend);
}

// `deadEnemy` is the count that Enemies::checkAlarmObjList() holds against a group's `quantity`. A
// win ends the row of escapes; any other ending, death included, counts as an escape and ends the
// row of wins.
void addEnemyStatistics(Key groupId, bool isWin) {
  Character& survivor = *main::character;
  for (const Key counter :
       isWin ? Keys{"deadEnemy", "winEnemy", "winInRowEnemy"} : Keys{"escapeEnemy", "escapeInRowEnemy"})
    survivor.edit({counter, groupId}, 1, "+");
  survivor.edit({isWin ? Key("escapeInRowEnemy") : Key("winInRowEnemy"), groupId}, {});
}

// The ammunition and the wear that the forecast has counted.
void payForecast(Fight& fight, const AutobattleData& forecast) {
  Value need = Value::table();
  for (const AutobattleData::Count& spent : forecast.need)
    need.push(Value::list({spent.itemId, spent.count, spent.isSpent}));
  main::craft->run({.event = Value::record({{"need", need}}), .notInventoryCheck = true});
  fight.battleWorthSpend += getItemsWorth(need);

  // The event runs once for each entry, with the number of uses as its multiplier. Its wear goes
  // to the cost of the battle, and what it gives back goes to the gain.
  for (const AutobattleData::Count& used : forecast.useWeapon) {
    const CraftResult worn = main::craft->run({.id = used.itemId,
                                               .eventName = "usedInBattle",
                                               .mult = static_cast<double>(used.count),
                                               .toDrop = true,
                                               .notInventoryCheck = true});
    fight.battleWorthSpend += getWearWorth(used.itemId, worn.response);
    fight.battleWorthAdd += getItemsWorth(worn.response["give"]);
  }
}

// Without its screen, a result is told in a word.
void closeUnless(bool isShown, const BattleResult& result) {
  if (isShown) return;
  close();
  main::animation->warn(result.title);
}

void fell(const std::vector<Unit*>& units) {
  for (Unit* unit : units) unit->isDead = true;
  present().nextRound();
  main::battle->advance();
}

// Without a hero in the fight kHeroFaction stands in, so autoWin() and autoLose() can still tell
// the sides apart.
Key getOwnFaction() { return present().hero ? present().hero->factionId : kHeroFaction; }

}  // namespace

void settle() {
  switch (present().outcome) {
    case Outcome::win:
      return win();
    case Outcome::escape:
      return lose(true);
    case Outcome::lose:
      return lose(false);
    case Outcome::death:
      return death();
    case Outcome::none:
      return;
  }
}

void win(bool isAutobattle) {
  Fight& fight = present();
  if (!beginSettling(fight)) return;
  const BattleResult result =
      fight.enemy->getBattleResultData({.isWin = true,
                                        .allyList = fight.allyUnitList,
                                        .unitDeadList = fight.getUnitList({.isDead = true}),
                                        .traumaList = fight.traumaList},
                                       fight.random);
  // Paid before afterBattle(), so that the save made there holds the loot. The worth of the loot
  // must be added before it too, because the sums are booked there.
  payOut(result);
  fight.battleWorthAdd += getItemsWorth(result.lootList);
  afterBattle(true, isAutobattle);
  main::interface->open("battle_win", Value::record({{"battleData", result.asRecord()}}));
  closeUnless(main::interface->isOpen("battle_win"), result);
}

void lose(bool isEscape) {
  Fight& fight = present();
  if (!beginSettling(fight)) return;
  const BattleResult result =
      fight.enemy->getBattleResultData({.isEscape = isEscape, .traumaList = fight.traumaList}, fight.random);
  // Has to come before afterBattle(), so that these kills are part of its save.
  if (isEscape) countKillsBeforeEscape(fight);
  afterBattle(false);
  main::interface->open("battle_escape", Value::record({{"battleData", result.asRecord()}}));
  closeUnless(main::interface->isOpen("battle_escape"), result);
}

void death() {
  Fight& fight = present();
  if (!beginSettling(fight)) return;
  // The group and the event are copied because returnToWorld() clears the battle before they are
  // used. Copying the event block also keeps `isBattleDeath` out of the fight's own block.
  const EnemyGroup group = *fight.enemy;
  const Value onDeath = fight.onAfterLose.copy().set("isBattleDeath", true);
  addEnemyStatistics(fight.enemy->id, false);
  main::character->edit({"statistics", "battleDeath"}, 1, "+");
  main::character->edit("hp", 0);
  returnToWorld();  // the event waits or ends with him
  main::character->die(onDeath);
  main::offer->afterDeathInBattle();
  main::offer->afterBattle(group);
}

void afterBattle(bool isWin, bool isAutobattle) {
  Fight& fight = present();
  addDamageHp(fight, isWin);
  addDepArmor(fight, isAutobattle);
  addDamageAlly(fight);
  main::inventory->checkAll();
  updateBattleWorth(fight);
  addEnemyStatistics(fight.enemy->id, isWin);
  if (const Value block = isWin ? fight.onAfterWin : fight.onAfterLose) main::randomEvent->afterBattle(block);
  // Offers look at the losses in a row, so they come after the counting.
  main::offer->afterBattle(*fight.enemy);
  main::myTracker->afterBattle(fight.enemy->record, isWin);
  // Cleared before the save, so that the saved game no longer holds an open fight.
  main::character->edit("openFight", {});
  main::game->saveNow();
  main::server->saveSlot();
}

AutobattleData getForecast() {
  if (!present().enemy) return {};
  return getAutobattleData(*present().enemy, {},
                           static_cast<uint64_t>(main::character->get("meetEnemyCount").whole()));
}

void autobattle() {
  Fight& fight = present();
  // win() would turn a settled fight away too, but only after the forecast had been paid, so it is
  // tested here first. A fight that already has its grid cannot be won unplayed.
  if (!fight.enemy || fight.isSettled || fight.grid) return;
  payForecast(fight, getForecast());
  fight.isAutobattleWin = true;
  fight.random.setSeed(chance::rules.next());
  main::character->edit("alarmLevel", 0);

  // The hero must be in the fight before win() is called, because afterBattle() takes hit points
  // and armour from it.
  fight.hero = &fight.add(main::battle->unit.newObjHero());
  for (std::unique_ptr<Unit>& made : fight.enemy->getUnitObjList()) {
    Unit& unit = fight.add(std::move(made));
    // win() collects the units with this flag for its result, so nobody has to fight. Units that
    // are not the hero's enemies are marked as well, but they do not enter `deadUnitTable`.
    unit.isDead = true;
    if (!unit.checkEnemy(*fight.hero)) continue;
    main::character->edit({"deadUnitTable", unit.objId}, 1, "+");
    if (const auto afterDeath = unit.getAfterDeath()) setStoryKeys(afterDeath->record);
  }
  main::server->edit("myAllyOnline", {});
  win(true);
}

void leaveField() {
  for (const Key screen : {Key("battle_meet"), Key("battle_autobattle"), Key("battle_weapon"),
                           Key("battle_ui"), Key("battle_win"), Key("battle_escape")})
    main::interface->close(screen);
  main::battle->stage().remove();
  main::battle->clear();
}

void returnToWorld() {
  leaveField();
  main::cache->edit("isBattle", {});
  main::cache->edit("countRound", {});
  main::game->timeResume();
  main::map->update();
}

void close() {
  returnToWorld();
  // A battle that belongs to a random event hands control back to it. Otherwise the survivor's
  // place is worked out and the droplist opened, the same one that payOut() names as the priority
  // for loot.
  if (main::character->get("randomEventId")) {
    main::randomEvent->afterBattleClose();
  } else {
    main::character->whereIAm();
    main::interface->openCategory("droplist", "droplist");
  }
  main::quest->verifyQuestAll();
}

void autoWin() {
  fell(present().getUnitList({.isLife = true, .factionId = getOwnFaction(), .isEnemy = true}));
}

void autoLose() {
  fell(present().getUnitList({.isLife = true, .factionId = getOwnFaction(), .isAlly = true}));
}

}  // namespace vastel::battle
