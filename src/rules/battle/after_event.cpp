/*
 * Turns script records into spawn rules and blocks of consequences. An AfterEvent first fills its
 * SpawnRule part from the same record, then adds effects, a weapon and a nested afterDestroy
 * block.
 */
#include "rules/battle/after_event.h"

#include "rules/battle/battle.h"
#include "rules/battle/field_table.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/level/level.h"

namespace vastel::battle {

namespace {

// Members are filled by these names, so a new plain field needs a row here to be read. spawnCount
// has none, as it is a running count.
const FieldTable<SpawnRule> kSpawnFields = {
    {"spawnQuantity", &SpawnRule::spawnQuantity},
    {"spawnFactionId", &SpawnRule::spawnFactionId},
    {"isSpawnOrder", &SpawnRule::isSpawnOrder},
    {"isSpawnTerrain", &SpawnRule::isSpawnTerrain},
    {"isSpawnRandom", &SpawnRule::isSpawnRandom},
    {"isSpawnDefault", &SpawnRule::isSpawnDefault},
    {"isSpawnNearestEnemy", &SpawnRule::isSpawnNearestEnemy},
    {"isSpawnReplaceUnit", &SpawnRule::isSpawnReplaceUnit},
    {"isSpawnReplaceEnemy", &SpawnRule::isSpawnReplaceEnemy},
    {"isSpawnInaction", &SpawnRule::isSpawnInaction},
    {"isTransferEffect", &SpawnRule::isTransferEffect},
};

// Of a ladder {{unit id, level}, …}, the highest rung that the survivor has ever reached; else the first.
Key getRung(const Value& ladder) {
  const double levelMax = main::level->getHeroValue("levelMax");
  // Searches from the top down, so the levels must rise along the ladder. With levels 1, 5 and 10
  // and a levelMax of 7, the second rung is taken. Rungs whose unit isn't known are skipped; the
  // first is returned untested.
  for (int at = ladder.length(); at > 1; --at)
    if (main::battle->unit.get(ladder[at][1]) && ladder[at][2].number() <= levelMax) return ladder[at][1];
  return ladder[1][1];
}

}  // namespace

SpawnRule::SpawnRule(const Value& record)
    : needUnits(record["needUnits"]), replaceUnits(record["replaceUnits"]) {
  const Value& units = record["spawnUnits"];
  // A table as first entry marks a ladder, which shrinks to one id; otherwise the ids are taken as
  // listed.
  spawnUnits = units[1].isTable() ? Keys{getRung(units)} : keysOf(units);
  kSpawnFields.fill(*this, record);
}

AfterEvent::AfterEvent(const Value& block, Unit* owner)
    : SpawnRule(block),
      record(block),
      addEffectList(Effect::newObjList(block["addEffectList"])),
      removeUnitEffects(keysOf(block["removeUnitEffects"])),
      isNeedUnit(block["isNeedUnit"]),
      isNeedCell(block["isNeedCell"]),
      isDestroy(block["isDestroy"]),
      afterDestroy(make(block["afterDestroy"], owner)) {
  if (block["weapon"]) weapon = main::battle->weapon.newObj(block["weapon"], owner);
  if (block["addEffect"]) addEffect = Effect::newObj(block["addEffect"]);
}

std::shared_ptr<AfterEvent> AfterEvent::make(const Value& block, Unit* owner) {
  // A record without a nested block gives null, which ends the recursion through the constructor.
  return block.isTable() ? std::make_shared<AfterEvent>(block, owner) : nullptr;
}

}  // namespace vastel::battle
