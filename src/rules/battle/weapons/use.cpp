/*
 * Settles what a weapon's use does to its owner, its targets and the backpack. use counts the use,
 * takes action points, ammunition and wear, and answers what was spent and gained.
 * afterDamageEnemy, afterHealAlly and afterSummonUnit each deal with the outcome for one unit,
 * while afterUseEvent runs the weapon's block and what falls on the user. isBroken ties wearOut to
 * replaceBroken, and isUsed ties use to endingRound.
 */
#include "rules/battle/actions/actions.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/cell.h"
#include "rules/battle/meeting/worth.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"

// What the use of a weapon costs, and what follows on it.
namespace vastel::battle {

namespace {

constexpr double kWornOut = 100;

void countForOwner(const Weapon& weapon, Unit& owner, const ActionOptions& options, bool isOnTerrain) {
  owner.countRoundLazy = 0;
  owner.countCounterAttack += options.isCounterAttack;
  owner.countFreeAttack += options.isFreeAttack;
  // Counter and free attacks are counted above, but cost no action points and don't add to
  // countUseWeapon and the rest.
  if (options.isCounterAttack || options.isFreeAttack) return;

  // Stops at 0: a cost of 2 with 1 point left leaves 0.
  if (owner.isUseAp && !options.notAp) owner.ap = std::max(owner.ap - weapon.getAp(), 0);
  owner.countUseWeapon += 1;
  owner.countUseGrenade += weapon.isTargetExplosion;
  owner.countAttack += weapon.isWeapon && !isOnTerrain;
  owner.countUseTerrain += weapon.isUseTerrain && isOnTerrain;
  owner.countHeal += weapon.isHeal;
  owner.countSummon += weapon.isSummon;
}

// Wears the weapon's item, which may break of it. Answers the action engine's response.
Value wearOut(Weapon& weapon, const Value& stack) {
  const CraftResult worn = main::craft->run({.id = weapon.itemId,
                                             .eventName = "usedInBattle",
                                             .itemInfo = stack,
                                             .toDrop = true,
                                             .notInventoryCheck = true});
  if (Inventory::getInfoDepreciation(stack).number() >= kWornOut) {
    weapon.isBroken = true;
    main::craft->broke({.id = weapon.itemId, .info = stack, .notWarning = true});
  }
  return worn.response;
}

// Somebody of the weapon's own takes a unit's place; where nobody can, the unit stays.
void replace(Weapon& weapon, Unit& old, const Unit* user, Cell* cell) {
  if (weapon.spawning.spawnUnits.empty()) return;
  Fight& fight = *old.fight;
  weapon.spawning.isSpawnReplaceEnemy = true;
  // Set before the spawn, so it has to be taken back if nobody comes.
  old.isEscape = true;
  Unit* fresh = spawn(fight, {.rule = &weapon.spawning, .enemy1 = &old, .cell2 = cell});
  if (!fresh) {
    old.isEscape = false;
    return;
  }
  Event event{.kind = Event::replace, .unit1 = old, .unit2 = fresh};
  if (weapon.isFlee && user) event.unitHideList = {user->id};
  fight.tell(std::move(event), {.weapon = &weapon});
  if (!weapon.notSpawnInaction) effects::addInaction(*fresh);
}

// Thorns, acid blood and the like fall on who strikes from close by.
void answerTouch(Unit& target, Unit* attacker) {
  for (const std::shared_ptr<AfterEvent>& block : target.getAfterDamageMeleeEnemy()) {
    if (!block->addEffect) continue;
    // Carries the effect alone, so the other fields of the block don't act here. The roles then
    // turn round: the unit that was struck is the one acting, and its attacker is the enemy.
    AfterEvent effectAlone;
    effectAlone.addEffect = block->addEffect;
    objEffect({.unit1 = &target, .enemy1 = attacker, .isUnitUse = true}, effectAlone);
  }
}

void addGrudges(Unit& attacker, Unit& target, bool hasHealed) {
  // Needs checkDeath to have run first, as afterDamageEnemy sees to, or the allies wouldn't mourn.
  if (target.isDead)
    for (Unit* mourner : target.getUnits({.isAlly = true})) mourner->addAggro(attacker, "deathAlly");
  attacker.addAggro(target, "attackEnemy");
  target.addAggro(attacker, hasHealed ? Key("healEnemy") : Key("attackMe"));
}

void angerEnemies(const Unit* user, Key actionId) {
  if (!user) return;
  for (Unit* enemy : user->getUnits({.isEnemy = true})) enemy->addAggro(*user, actionId);
}

bool isSetOff(const AfterEvent& block, const ActionOptions& options) {
  if (!block.isNeedUnit && !block.isNeedCell) return true;
  // A hit on a unit sets off only blocks with isNeedUnit, a hit on a bare cell only those with
  // isNeedCell. A block with neither mark has passed above, even on a miss.
  return !options.isMiss && (options.enemy1 ? block.isNeedUnit : block.isNeedCell);
}

void hurtSelf(Unit& user, Spread damage) {
  const Split taken = user.getPartDamage(damage.draw(user.fight->random));
  user.addDamage(taken.hp, taken.armor);
  user.fight->tell({.kind = Event::selfDamage, .unit1 = user, .hp = taken.hp, .armor = taken.armor});
}

}  // namespace

WeaponSpend Weapon::use(const ActionOptions& options, bool isOnTerrain) {
  // These are kept even for a weapon without an owner, which pays nothing and answers an empty
  // spend.
  isUsed = true;
  ++countUse;
  ++countUseRound;
  cooldownLeft = cooldown;
  if (!unit) return {};
  countForOwner(*this, *unit, options, isOnTerrain);

  WeaponSpend spend;
  const Value stack = unit->isNeedItem && !itemId.isNone() ? main::inventory->getItem(itemId).info : Value();
  if (ammo) {
    main::craft->run({.event = ammo->asAction(), .notDrop = true, .notInventoryCheck = true});
    spend.need.push(Value::list({ammo->id, ammo->count}));
  }
  const Value worn = stack ? wearOut(*this, stack) : Value();
  if (worn["give"]) spend.give = worn["give"];

  if (Fight* fight = getFight()) {
    fight->battleWorthSpend += getItemsWorth(spend.need) + getWearWorth(itemId, worn);
    fight->battleWorthAdd += getItemsWorth(spend.give);
    if (isBroken) chooseMove(*unit);
  }
  return spend;
}

void Weapon::afterDamageEnemy(const ActionOptions& options) {
  if (!options.enemy1) return;
  Unit &target = *options.enemy1, *attacker = options.unit1;
  Cell* cell = options.to();
  // Below 0 when the blow heals: damageHp -5 and damageArmor 0 give -5, which addGrudges records
  // as healEnemy. A miss is 0 and counts as attackMe.
  const int dealt = options.isMiss ? 0 : options.damageHp + options.damageArmor;

  if (!options.isMiss) target.addDamage(options.damageHp, options.damageArmor);
  target.addStatistics(attacker, dealt, options.isMiss);
  addEffect(target, attacker, *this, effectList);
  heroAddTrauma(target, *this);
  // Comes after damage, effects and trauma, so that death is judged on all of them, and before the
  // push and the grudges, which ask whether the target still stands or is dead.
  checkDeath(target);
  if (isReplaceEnemy) replace(*this, target, attacker, cell);
  if (options.cellPush && target.isStanding()) teleport(target, *options.cellPush);
  if (isMelee && !options.isMiss) answerTouch(target, attacker);
  if (attacker) addGrudges(*attacker, target, dealt < 0);
}

void Weapon::afterHealAlly(const ActionOptions& options) {
  if (!options.ally1) return;
  options.ally1->addHealing(options.healingHp, options.healingArmor);
  if (isReplaceAlly || isReplaceEnemy) replace(*this, *options.ally1, getUser(options), options.to());
  angerEnemies(getUser(options), "healAlly");
}

void Weapon::afterSummonUnit(const ActionOptions& options) {
  if (options.ally1) angerEnemies(getUser(options), "summon");
}

void Weapon::afterUseEvent(const ActionOptions& options) {
  Unit* user = getUser(options);
  if (afterAttack && isSetOff(*afterAttack, options))
    runAfterEvent({.unit1 = user,
                   .enemy1 = options.enemy1,
                   .cell1 = getUserCell(options),
                   .cell2 = options.to(),
                   .isUnitUse = true},
                  *afterAttack);
  // The block above can run for a trap without a user; what follows can't.
  if (!user) return;
  if (selfDamage) hurtSelf(*user, *selfDamage);
  if (!selfEffectList.empty()) addEffect(*user, options.enemy1, *this, selfEffectList, true);
  // Who has spent his last hit point on it falls, and doesn't stand about with none.
  if (selfDamage && !isFlee) checkDeath(*user);
  // Comes last, after damage and effects have been dealt; a fleeing user isn't checked for death
  // here.
  if (isFlee) flee(*user);
}

bool Weapon::checkReplaceBroken() const {
  return isBroken && unit && unit->isNeedItem && main::inventory->getItemCount(itemId) >= 1;
}

void Weapon::replaceBroken() {
  if (!checkReplaceBroken()) return;
  // The cooldown and the counts of use stay as they were.
  isBroken = false;
  if (Fight* fight = getFight())
    fight->tell({.kind = Event::replaceWeapon, .unit1 = unit, .weaponId = id}, {.weapon = this});
}

void Weapon::endingRound() {
  // Reads and clears the mark in one step. With a cooldown of 2, the turn of use ends at 2, the
  // next at 1 and the one after at 0.
  if (!std::exchange(isUsed, false)) cooldownLeft = std::max(cooldownLeft - 1, 0);
}

}  // namespace vastel::battle
