#pragma once

#include "rules/battle/meeting/enemy.h"

namespace vastel::battle {

// Who is met, and on what terms.
struct MeetOptions {
  EnemyGroup enemy = {};
  Key enemyId = {};                 // else this fixed group
  Key groupId = {};                 // for meetEnemyGroup: the group to draw
  Key configId = "enemyLevelList";  // and the list of bands that has it
  Value mapId = {};                 // one, or a list to draw from
  Value addSeasonExp = {};
  bool isInstantBattle = false;  // without the meeting screen
  bool isHunting = false;
  bool isHeroAI = false;                    // the survivor's side fights by itself
  Value onAfterWin = {}, onAfterLose = {};  // how a random event goes on
};

}  // namespace vastel::battle
