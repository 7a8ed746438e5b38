/*
 * Leads from a rising alarm, an event or a saved fight to the moment in which the survivor faces a
 * group. meetRandomEnemy and meetEnemyGroup both end in meetEnemy, which stops the world, hands
 * the meeting to the current fight, notes it in the save and plays an animation. Then face attacks
 * at once or opens the choice, which attackThoseMet or escapeBeforeBattle carries out. The state
 * that isEngaged reads keeps a second meeting or attack from starting in between. meetAgain takes
 * the same road from the save's openFight entry.
 */
#include "rules/battle/meeting/meeting.h"

#include "base/constants.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/text.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/meeting/ending.h"
#include "rules/battle/units/unit.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/events/story.h"
#include "rules/items/equipment.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/tutorial/tutorial.h"
#include "services/config/hard.h"
#include "services/sound/sound.h"
#include "services/storage/cache.h"

namespace vastel::battle {

namespace {

constexpr double kCalm = 75, kCertain = 100;  // alarm levels: no attack up to the one, always at the other
constexpr int kAttackSteps = 1000;
constexpr double kMeetingTime = 2100;  // milliseconds

double getHourlyAlarm() {
  const double level = std::max(main::level->getHeroValue("level"), 1.0);
  // Below the configured level the alarm neither rises nor falls.
  if (level < main::battle->enemy.config.get("enemyAddAlarmLevelMin").number(1)) return 0;
  return main::hard->getValue(main::cache->get("go") ? Key("moveAlarmLevel") : Key("nothingAlarmLevel"))
      .number();
}

bool isEngaged() {
  // Covers the meeting animation, the battle itself, and a settled fight that is still the current
  // one.
  return main::cache->get("isAnimBattle") || main::cache->get("isBattle") || main::battle->fight().isSettled;
}

// The survivor drops whatever he was doing.
void standStill() {
  main::interface->closeAll();
  main::character->stopAllWork();
  main::game->timePause();
  main::character->updateEffectAll();
  main::map->move();
  main::equipment->checkWeaponAll();
}

// When the alarm has sounded: the choice of what to do, or at once the battle.
void face() {
  // This must be cleared first: attackThoseMet refuses as long as isEngaged sees the flag.
  main::cache->edit("isAnimBattle", {});
  if (main::battle->fight().isInstantBattle)
    attackThoseMet();
  else
    main::interface->open("battle_meet");
}

// Those with whom the program was closed come back as they were.
EnemyGroup drawGroup(const Meeting& meeting) {
  GroupRequest request = GroupRequest::here(meeting.groupId, meeting.configId);
  request.mapId = meeting.mapId;
  request.addSeasonExp = meeting.addSeasonExp;
  EnemyGroup drawn = main::battle->enemy.generateObj(request);
  const Value& left = main::character->get("openFight");
  // If openFight is empty or names another group, the fresh draw stands.
  if (!drawn || Key(left["groupId"]) != drawn.id) return drawn;
  // The saved units replace the drawn ones. The group is built anew because its list member is
  // read from the record in the constructor.
  return EnemyGroup(Value(drawn.record).set("list", left["list"]));
}

// Nobody gets away by closing the game: who is faced stands in the save until the fight is settled. Whom a
// lesson calls comes back with it.
void remember(const Meeting& met) {
  if (main::tutorial->getStep()["enemyId"]) return;
  Value units = Value::table();
  for (const Key unit : met.enemy->list) units.push(unit);
  // brokenOff is written along, since this replaces the entry from which meetEnemy has just read
  // it.
  main::character->edit("openFight", Value::record({{"enemyId", met.enemyId},
                                                    {"groupId", met.enemy->id},
                                                    {"configId", met.configId},
                                                    {"mapId", met.mapId},
                                                    {"addSeasonExp", met.addSeasonExp},
                                                    {"isHunting", met.isHunting},
                                                    {"list", units},
                                                    {"brokenOff", met.brokenOff}}));
  main::game->save();
}

CraftOptions getEscapeCost() {
  // The check and the payment both take their price from here, so they can't differ.
  const Value& cost = main::config->game.get("escapeBeforeBattle");
  const Value need = Value::list({cost[1], cost[2], true});
  return {.event = Value::record({{"need", Value::list({need})}}), .notDrop = true};
}

}  // namespace

Meeting Meeting::of(const Value& record) {
  return {.enemyId = record["enemyId"],
          .groupId = record["groupId"] ? record["groupId"] : record["id"],
          .configId = record["configId"] ? Key(record["configId"]) : kBandLists[0],
          .mapId = record["mapId"],
          .addSeasonExp = record["addSeasonExp"],
          .isInstantBattle = static_cast<bool>(record["isInstantBattle"]),
          .isHunting = static_cast<bool>(record["isHunting"]),
          .isHeroAI = static_cast<bool>(record["isHeroAI"]),
          .onAfterWin = record["onAfterWin"],
          .onAfterLose = record["onAfterLose"]};
}

void Meeting::findEnemy() {
  // A group that is already given stays. An unknown id gives an empty group and not a null
  // pointer, so meetEnemy can dereference the result and test it.
  if (!enemy) enemy = std::make_shared<EnemyGroup>(main::battle->enemy.getGroup(enemyId));
}

void tickHour(double hours) {
  const double alarm =
      math2::limit(main::character->get("alarmLevel").number() + getHourlyAlarm() * hours, 0, kCertain);
  // The alarm is stored before the checks below, so it moves even while no attack is possible.
  main::character->edit("alarmLevel", alarm);
  if (alarm <= kCalm || !checkEnemyAttack()) return;
  // There is one draw for each call, however many hours have passed. At an alarm of 90 the bound
  // is (90 - 75) / 25 = 0.6, and at 100 it is 1.
  const double drawn = static_cast<double>(chance::rules.draw(kAttackSteps)) / kAttackSteps;
  if (drawn <= (alarm - kCalm) / (kCertain - kCalm)) meetRandomEnemy();
}

bool checkEnemyAttack() { return !main::game->checkPause() && !main::cache->get("search", "isRun"); }

std::vector<EnemyGroup> getEnemyObjList(bool isHunt, const Value& biome) {
  AlarmRequest request = AlarmRequest::here();
  if (biome) request.biome = biome;
  request.isHunt = isHunt;
  request.sortId = "sortPos";
  return main::battle->enemy.getAlarmObjList(request);
}

void meetRandomEnemy() {
  const EnemyGroup group = Enemies::getRandomEnemyObj(getEnemyObjList());
  if (!group) return;
  main::game->save();
  meetEnemy({.enemy = std::make_shared<EnemyGroup>(group)});
}

void meetEnemyGroup(Meeting meeting) {
  meeting.enemy = std::make_shared<EnemyGroup>(drawGroup(meeting));
  if (*meeting.enemy)
    meetEnemy(std::move(meeting));
  else
    main::animation->warn(tr("notFindEnemy"));
}

void meetEnemy(Meeting meeting) {
  meeting.findEnemy();
  if (!*meeting.enemy || isEngaged()) return;
  // A fight in which the program was closed goes on at once.
  if (const Value& left = main::character->get("openFight"); Key(left["groupId"]) == meeting.enemy->id)
    meeting.brokenOff = left["brokenOff"];
  // A fight that was broken off skips the meeting screen, so the way out before the battle isn't
  // offered again.
  meeting.isInstantBattle |= meeting.enemy->isInstantBattle || meeting.brokenOff;
  standStill();
  main::character->edit("meetEnemyCount", 1, "+");

  // The meeting is moved away here. From now on its terms must be read from the fight.
  main::battle->clear(std::move(meeting));
  Fight& fight = main::battle->fight();
  fight.enemyUnitList = fight.enemy->getUnitObjList();
  remember(fight);
  if (const Value& voice = fight.enemy->record["meetSound"]) main::sound->run(Value::record({{"id", voice}}));

  // The callback shares ownership of the group, so its address can't pass to another one
  // meanwhile, and comparing the pointers tells whether this meeting is still the current one.
  const Value goOn = callback([met = fight.enemy](const Value&) {
    if (main::battle->fight().enemy == met) face();  // unless another game has begun
  });
  // Raised before the animation starts, because goOn lowers it again through face. If the
  // animation doesn't run, goOn is called at once, and a flag raised after that would stay up and
  // block the attack.
  main::cache->edit("isAnimBattle", true);
  if (!main::animation->run(
          Value::record({{"id", "meet_enemy"}, {"time", kMeetingTime}, {"quantity", 2}, {"action", goOn}})))
    call(goOn);
}

bool meetAgain() {
  // Held by value, since remember writes openFight anew on the way.
  const Value left = main::character->get("openFight");
  if (!left || isEngaged()) return false;
  // meetEnemy adds the 1 again: a count of 7 goes to 6 and back to 7.
  main::character->edit("meetEnemyCount", -1, "+");  // the same meeting, with the same forecast
  const Value answer = main::randomEvent->getCurrentInfo()["battleChoiceId"];
  if (story::getChoice(main::randomEvent->getCurrentObj(), answer)) return false;  // which calls them
  // Meeting::of doesn't read brokenOff; meetEnemy takes it from openFight itself.
  Meeting meeting = Meeting::of(left);
  meeting.enemyId.isNone() ? meetEnemyGroup(std::move(meeting)) : meetEnemy(std::move(meeting));
  // Neither call answers whether it succeeded, so that is read from the fight. An entry that leads
  // to nobody is emptied, or the next call would try it again.
  const bool isMet = static_cast<bool>(main::battle->fight().enemy);
  if (!isMet) main::character->edit("openFight", {});
  return isMet;
}

void attackThoseMet() {
  const Fight& fight = main::battle->fight();
  if (fight.enemy && !isEngaged()) main::battle->start(fight);
}

Access checkEscapeBeforeBattle() { return main::craft->check(getEscapeCost()); }

void escapeBeforeBattle() {
  Fight& fight = main::battle->fight();
  // The payment stands last in the condition, so nothing is spent when nobody is faced or a fight
  // is already under way.
  if (!fight.enemy || isEngaged() || !main::craft->run(getEscapeCost())) return;
  // From here on isEngaged refuses attacks and new meetings.
  fight.isSettled = true;
  main::character->edit({"escapeEnemy", fight.enemy->id}, 1, "+");
  main::character->edit("alarmLevel", 0);
  // The meeting has made units just for the enemy's side, so the survivor's own is added before
  // afterBattle runs.
  fight.hero = &fight.add(main::battle->unit.newObjHero());
  afterBattle(false);
  if (TEST_BUILD) {
    const Value& cost = main::config->game.get("escapeBeforeBattle");
    main::animation->warn(tr("spend") + " " + main::itemlist->getTagName(cost[1]) + " " + cost[2].str());
  }
  returnToWorld();
  main::randomEvent->afterBattleClose();
}

}  // namespace vastel::battle
