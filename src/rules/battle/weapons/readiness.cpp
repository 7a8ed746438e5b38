/*
 * Decides whether a weapon may be used, and words the refusal. checkUse goes through the weapon's
 * state, the user's action points, the field, the limits on use and at last perks and ammo, and
 * the first failure gives the reason. getWarning puts its own messages before that verdict, while
 * the remaining methods count the uses left and tell which weapons may answer a blow or a move.
 */
#include "base/text.h"
#include "rules/battle/conditions.h"
#include "rules/battle/fight.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/craft/craft.h"

// Whether a weapon can be used now, and why not.
namespace vastel::battle {

namespace {

Access refuse(std::string reason = tr("impossibleAttack")) { return {false, std::move(reason)}; }

// Minds that plan for the next turn pass over a weapon whose rest ends with this one.
bool isResting(const Weapon& weapon, bool isNextRound) {
  if (weapon.unit && weapon.unit->isIgnoreCooldown) return false;
  return isNextRound ? weapon.cooldownLeft == 1 : weapon.cooldownLeft > 0;
}

bool isForbidden(const Weapon& weapon) {
  // The ban concerns attacks only; healing and summoning go on under it.
  return weapon.isWeapon && weapon.unit && weapon.unit->is("isBlockAttack");
}

bool hasRoomToSummon(const Weapon& weapon) {
  const Fight* fight = weapon.getFight();
  const bool isSpawn = weapon.spawning.isSpawnTerrain;
  // One cell is enough to know, so the search is limited to one. Outside a fight there is no room
  // at all.
  return fight && !fight->getCellList({.isMove = !isSpawn, .isSpawn = isSpawn, .limit = 1}).empty();
}

// Whether the field has what the weapon needs: somebody to heal, room for one more, not too many already.
Access checkField(const Weapon& weapon, const Unit& owner) {
  if (weapon.isHeal && owner.getCountUnits({.isAlly = true}) == 0) return refuse();
  if (weapon.isSummon && !hasRoomToSummon(weapon)) return refuse();
  if (checkNeedAllies(weapon.needAllies, owner) && checkNeedEnemies(weapon.needEnemies, owner)) return {};
  // A weapon's own wording goes before the common one.
  const Value& own = weapon.record["errorTextSummon"];
  return refuse(own ? own.str() : tr("summon_ally_limit"));
}

bool lacksPerk(const Weapon& weapon) {
  const Value event = weapon.getItemObj().get("events", "usedInBattle");
  return event["needPerk"] && !main::craft->check({.event = event});
}

bool isInBackpack(const Ammo& ammo) {
  return static_cast<bool>(main::craft->check({.event = ammo.asAction(), .notDrop = true}));
}

// An answer to a blow or to a move is the gift of the weapon, of its user, or of an effect on him.
bool hasReaction(const Weapon& weapon, const Unit* user, bool Unit::*ofUser, Key key) {
  return weapon.isWeapon && user && (user->*ofUser || user->getWeaponEffectValue(weapon, key));
}

}  // namespace

Access Weapon::checkUse(const ActionOptions& options, bool notNeedAll) const {
  if (isBroken) return refuse(tr("weaponIsBroken"));
  // The short check asks only about breakage and the ban on attacks; points, rest, ammo and the
  // field don't matter to it.
  if (notNeedAll) return isForbidden(*this) ? refuse() : Access();

  // Reactions cost no action points and may be made even with notUseInRound set.
  const bool isReaction = options.isCounterAttack || options.isFreeAttack;
  const bool notAp = options.notAp || isReaction;
  if (unit && unit->isUseAp && !notAp && unit->ap < getAp()) return refuse(tr("notEnoughAP"));
  if (isResting(*this, options.isNextRound) || isForbidden(*this)) return refuse();
  if (unit)
    if (Access field = checkField(*this, *unit); !field) return field;
  // Uses so far don't count against a plan for the next round.
  if (maxUse && countUse >= *maxUse && !options.isNextRound) return refuse();
  if (notUseInRound && !isReaction) return refuse();
  // The checks below are about the user, so a weapon in nobody's hands has passed.
  if (!unit) return {};

  // Only the waivers go on to the unit; target and cells are left out.
  const ActionOptions waived{
      .notAp = notAp, .isNextRound = options.isNextRound, .isCounterAttack = options.isCounterAttack};
  if (!unit->checkAccessWeapon(waived)) return refuse();
  if (unit->isNeedItem && lacksPerk(*this)) return refuse(tr("notNeedPerk"));
  if (ammo && !options.notAmmo && !isInBackpack(*ammo)) return refuse(tr("notEnoughAmmo"));
  return {};
}

std::string Weapon::getWarning(const ActionOptions& options) const {
  if (isBroken) return tr("weaponIsBroken");
  if (unit && unit->isUseAp && !options.notAp && unit->ap < getAp()) return tr("notEnoughAP");
  if (ammo && !isInBackpack(*ammo)) return tr("notEnoughAmmo");
  if (!notIgnoreDamage && options.enemy1 && options.enemy1->is("isIgnoreDamage"))
    return tr("targetInvulnerable");
  const Access access = checkUse(options);
  // Text comes back even when checkUse finds no obstacle, so an answer here doesn't prove that the
  // weapon is unusable.
  return access ? tr("impossibleAttack") : access.reason;
}

int Weapon::getCountUse(const Unit* user) const {
  if (!user) user = unit;
  if (!user || !user->checkAccessWeapon() || cooldownLeft > 0) return 0;
  // A weapon that must rest after use is good for one; others share the user's allowance, so 3
  // allowed and 1 spent leave 2.
  return cooldown > 0 ? 1 : user->maxUseWeapon - user->countUseWeapon;
}

bool Weapon::checkFreeAttack(const Unit* user) const {
  return isFreeAttack || hasReaction(*this, user ? user : unit, &Unit::isFreeAttack, "isFreeAttack");
}

bool Weapon::checkCounterAttack(const Unit* user) const {
  return isCounterAttack || hasReaction(*this, user ? user : unit, &Unit::isCounterAttack, "isCounterAttack");
}

}  // namespace vastel::battle
