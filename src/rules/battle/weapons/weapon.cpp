/*
 * Turns a catalogue record into a Weapon and finds what surrounds it: its fight, the source of its
 * random draws, the user's cell, its item and its injuries. read fills the fields, plain ones
 * through a table of names that get uses too, and others by hand. getFight, getRandom and
 * getUserCell allow for a weapon without an owner.
 */
#include "rules/battle/weapons/weapon.h"

#include "rules/battle/field_table.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/cell.h"
#include "rules/battle/units/unit.h"
#include "rules/items/itemlist.h"
#include "rules/season/season_event.h"
#include "rules/survivor/disease.h"
#include "services/config/config.h"

// A weapon's fields, and what it stands for in the rest of the game.
namespace vastel::battle {

namespace {

// clang-format off
#define FIELD(name) {#name, &Weapon::name}
// A name listed here is both filled from the record and answered by get. The counters at the end
// are among them, so a record may bring them along. Types that need a conversion, such as Spread,
// are read separately.
const FieldTable<Weapon> fields = {
    FIELD(id), {"objId", &Weapon::id}, FIELD(itemId), FIELD(type), FIELD(pos),
    FIELD(isWeapon), FIELD(isHeal), FIELD(isSummon), FIELD(isEffect), FIELD(isMelee), FIELD(isUseTerrain),
    FIELD(ap), FIELD(range), FIELD(rangeMin), FIELD(chanceCrit), FIELD(damageMult), FIELD(healingMult),
    FIELD(damageCritMult), FIELD(damageHpMult), FIELD(damageArmorMult), FIELD(isArmorPiercing),
    FIELD(attackChance), FIELD(missChanceFreeAttack), FIELD(missChanceCounterAttack), FIELD(vampirism),
    FIELD(cooldown), FIELD(notUseInRound), FIELD(isFreeAttack), FIELD(isCounterAttack),
    FIELD(isFlee), FIELD(isIgnoreCounterAttack), FIELD(isTransferEffectOnEnemy), FIELD(traumaGroupId),
    FIELD(isTargetExplosion), FIELD(explosionForce), FIELD(isTargetShotgun), FIELD(isTargetFlamethrower),
    FIELD(isHalfDamage), FIELD(isPushback), FIELD(isPulling), FIELD(pushbackForce), FIELD(pullingForce),
    FIELD(destroyDurability), FIELD(destroyDurabilityAOE), FIELD(isFullDestroyTerrain), FIELD(isIgnoreWall),
    FIELD(isIgnoreBarrier), FIELD(isIgnoreTerrainArmor), FIELD(isChoiceAnyUnit), FIELD(notIgnoreDamage),
    FIELD(notSpawnInaction), FIELD(isReplaceEnemy), FIELD(isReplaceAlly),
    FIELD(isUsed), FIELD(isBroken), FIELD(cooldownLeft), FIELD(countUse), FIELD(countUseRound)};
#undef FIELD
// clang-format on

std::optional<Spread> spreadIfGiven(const Value& given) {
  // Empty is not the same as a Spread of 0 to 0: it means that there is no such roll at all.
  return given ? std::optional(Spread::of(given)) : std::nullopt;
}

}  // namespace

void Weapon::read(Value given) {
  // Comes first, because all that follows reads record, and given must not be used after the move.
  record = std::move(given);
  fields.fill(*this, record);
  tagList = keysOf(record["tagList"]);
  // A pair {3, 5} gives 3 to 5, a single 4 gives 4 to 4.
  damage = Spread::of(record["damage"]);
  healing = Spread::of(record["healing"]);
  damageCrit = spreadIfGiven(record["damageCrit"]);
  healingCrit = spreadIfGiven(record["healingCrit"]);
  selfDamage = spreadIfGiven(record["selfDamage"]);
  ignoreResistTable = record["ignoreResistTable"];
  if (record["maxUse"]) maxUse = record["maxUse"].whole();
  needAllies = record["needAllies"];
  needEnemies = record["needEnemies"];
  destroyCellList = keysOf(record["destroyCellList"]);
  needUnitTags = keysOf(record["needUnitTags"]);
  targets = TargetRule(record);
  spawning = SpawnRule(record);
}

bool Weapon::checkTag(Key name) const { return name == id || holds(tagList, name); }

Value Weapon::get(Key field) const { return fields.get(*this, field, record); }

Fight* Weapon::getFight() const { return unit ? unit->fight : nullptr; }

Random& Weapon::getRandom(const ActionOptions& options) const {
  const Unit* other = options.other();
  // The fight of the other unit goes before that of the aimed cell, and both before the owner's;
  // chance::rules serves when none is found.
  Fight* fight = other ? other->fight : options.cell2 ? options.cell2->fight : nullptr;
  if (!fight) fight = getFight();
  return fight ? fight->random : chance::rules;
}

Cell* Weapon::getUserCell(const ActionOptions& options) const {
  if (options.cell1) return options.cell1;
  const Unit* user = getUser(options);
  return user ? user->getCell() : nullptr;
}

Value Weapon::getItemObj() const { return main::itemlist->get(itemId.isNone() ? id : itemId); }

Value getSeasonItemObj(const Value& weaponRecord) {
  return main::seasonEvent->getItemObj(weaponRecord[weaponRecord["itemId"] ? Key("itemId") : Key("id")], {});
}

std::vector<Value> Weapon::getTraumaObjList() const {
  std::vector<Value> traumas;
  // Injuries that fail checkAdd are left out, so the list may be empty even for a known group.
  for (const auto& [position, trauma] : main::config->game.get("battleTraumaTable")[traumaGroupId]["list"])
    if (main::disease->checkAdd(trauma)) traumas.push_back(main::disease->get(trauma));
  return traumas;
}

}  // namespace vastel::battle
