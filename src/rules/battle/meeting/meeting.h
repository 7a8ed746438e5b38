#pragma once

#include "base/access.h"
#include "rules/battle/meeting/enemy.h"

// How battles come about: the attention that the survivor draws, and the moment in which he faces somebody.
// From then on game time stands still, until the battle is closed or he has bought his way out.
namespace vastel::battle {

// Who is met, and on what terms. The fight that comes of it knows them to its end.
struct Meeting {
  std::shared_ptr<EnemyGroup> enemy = {};
  Key enemyId = {};                 // else this fixed group
  Key groupId = {};                 // for meetEnemyGroup: the group to draw
  Key configId = "enemyLevelList";  // and the list of bands that has it
  Value mapId = {};                 // one, or a list to draw from
  Value addSeasonExp = {};
  bool isInstantBattle = false;  // without the meeting screen
  bool isHunting = false;
  bool isHeroAI = false;                    // the survivor's side fights by itself
  Value onAfterWin = {}, onAfterLose = {};  // how a random event goes on
  Value brokenOff = {};                     // the fight, as it stood when the program was closed in it

  // Of a record with these fields, as actions and events write it; its `id` is the group to draw.
  static Meeting of(const Value& record);
  // Finds the fixed group, where only its id is given.
  void findEnemy();
};

// The `alarmLevel` rises while the survivor travels and falls while he doesn't; above 75 he may be attacked.
void tickHour(double hours = 1);
bool checkEnemyAttack();
// Who can be met here and now, in the order of the hunting lists. Without a biome, in the present one.
std::vector<EnemyGroup> getEnemyObjList(bool isHunt = false, const Value& biome = {});

void meetRandomEnemy();
void meetEnemyGroup(Meeting meeting);
void meetEnemy(Meeting meeting);
// Opens the battle on the terms of the meeting.
void attackThoseMet();

// Leaving those who were met without a fight, at the cost of `escapeBeforeBattle`.
Access checkEscapeBeforeBattle();
void escapeBeforeBattle();

}  // namespace vastel::battle
