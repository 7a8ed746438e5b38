#pragma once

#include <memory>
#include <optional>

#include "rules/battle/units/effect.h"

namespace vastel::battle {

// Who appears, where and on whose side: what a block or a summoning weapon says of it.
struct SpawnRule {
  SpawnRule() = default;
  // A list of {unit id, least level} becomes the one unit that the survivor's highest level has earned.
  explicit SpawnRule(const Value& record);

  Keys spawnUnits;
  int spawnQuantity = 1;
  Value needUnits;     // rows {tag, expected, operator} on the number of standing units
  Value replaceUnits;  // rows {unit id or tag, unit id}: what a replaced unit turns into
  Key spawnFactionId;
  bool isSpawnOrder = false;  // takes the ids in turn, not at random
  int spawnCount = 0;         // how many it has so taken

  bool isSpawnTerrain = false;       // on the first free spawn cell
  bool isSpawnRandom = false;        // on the first free cell
  bool isSpawnDefault = false;       // on a start cell of its faction
  bool isSpawnNearestEnemy = false;  // as near to the other party as can be
  bool isSpawnReplaceUnit = false;   // in place of the acting unit
  bool isSpawnReplaceEnemy = false;  // in place of the other party

  bool isSpawnInaction = false;   // loses its first turn
  bool isTransferEffect = false;  // inherits the effects of the acting unit
};

// What follows by itself on a death, a kill, a blow, or the use or destruction of a cell.
struct AfterEvent : SpawnRule {
  AfterEvent() = default;
  // The owner's multipliers and perks go into the block's weapon.
  explicit AfterEvent(const Value& block, Unit* owner = nullptr);
  // Null where there is no block.
  static std::shared_ptr<AfterEvent> make(const Value& block, Unit* owner = nullptr);

  Value record;                       // as written: story keys, `deathAllies`, `destroyToTerrain`
  std::shared_ptr<Weapon> weapon;     // strikes, heals or summons
  std::optional<Effect> addEffect;    // for the one unit that it finds
  std::vector<Effect> addEffectList;  // each for all that it finds
  Keys removeUnitEffects;             // ids or tags, taken off everybody

  bool isNeedUnit = false, isNeedCell = false;  // after a blow: only one that hit a unit, or a cell
  bool isDestroy = false;                       // a used cell is destroyed,
  std::shared_ptr<AfterEvent> afterDestroy;     // and this follows in place of its own block
};

}  // namespace vastel::battle
