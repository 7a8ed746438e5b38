/*
 * Decides and runs what follows on a blow or a step: counterattacks, free attacks, effects put on
 * a target, and the survivor's traumas. The checks look at the two units first; counterAttack()
 * and freeAttack() then go through the unit's weapons and hand the first that fits to attack().
 * Neither of them calls its unit check itself, so the caller asks beforehand, as
 * verifyFreeAttack() does.
 */
#include "rules/battle/actions/actions.h"
#include "rules/battle/fight.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/level/level.h"
#include "services/config/config.h"

// What a blow or a step draws after it: answers, effects and lasting wounds.
namespace vastel::battle {

namespace {

bool isAlert(const Unit& unit) { return !unit.isSkipTurn && !unit.is("isStun"); }

// All that a free attack asks of the two, whatever the weapon.
bool mayFreeAttack(const Unit& unit, const Unit* mover) {
  // A null mover passes, which leaves just the unit's own limit and its notFreeAttack flag to
  // decide.
  return unit.countFreeAttack < unit.maxFreeAttack && !unit.is("notFreeAttack") &&
         (!mover || (unit.checkEnemy(*mover) && !mover->is("isIgnoreFreeAttack")));
}

}  // namespace

// Attacker and weapon may both be null; the tests that need them are then skipped. With a maximum
// of 1, a unit that has answered once is refused.
bool checkCounterAttackAll(Unit& defender, Unit* attacker, const Weapon* weapon) {
  if (defender.countCounterAttack >= defender.maxCounterAttack || !defender.getWeaponCounterAttack(attacker))
    return false;
  if (defender.is("notCounterAttack") || (weapon && weapon->isIgnoreCounterAttack)) return false;
  return isAlert(defender) &&
         (!attacker || (defender.checkEnemy(*attacker) && !attacker->is("isIgnoreCounterAttack")));
}

void counterAttack(Unit& defender, Unit& attacker) {
  for (Weapon* weapon :
       defender.getWeaponList({.enemy1 = &attacker, .notAp = true, .isCounterAttack = true})) {
    const ActionOptions action{
        .unit1 = &defender, .weapon1 = weapon, .enemy1 = &attacker, .notAp = true, .isCounterAttack = true};
    // The return ends the loop, so one call gives at most one answer, and it costs no action
    // points.
    if (checkAttackEnemy(action)) return attack(action);
  }
}

void verifyFreeAttack(Unit& mover) {
  // Life is tested anew for each enemy, since an earlier blow in this loop may have killed the
  // mover.
  for (Unit* enemy : mover.getUnits({.isEnemy = true}))
    if (mover.checkLife() && checkFreeAttackAll(*enemy, &mover)) freeAttack(*enemy, mover);
}

bool checkFreeAttackAll(Unit& unit, Unit* mover) {
  return unit.getWeaponFreeAttack() && mayFreeAttack(unit, mover) && isAlert(unit);
}

void freeAttack(Unit& unit, Unit& mover) {
  for (Weapon* weapon : unit.getWeaponList({.enemy1 = &mover, .isFreeAttack = true})) {
    const ActionOptions action{.unit1 = &unit, .weapon1 = weapon, .enemy1 = &mover, .isFreeAttack = true};
    // Range, readiness and line of fire are enough here, as hostility was settled by
    // mayFreeAttack(). Unlike a counterattack, this one isn't marked notAp.
    if (checkActionCommon(action)) return attack(action);
  }
}

bool checkFreeAttack(const ActionOptions& action) {
  const Unit* unit = action.unit1;
  return action.weapon1 && action.weapon1->checkFreeAttack(unit) &&
         (!unit || (unit->checkLife() && mayFreeAttack(*unit, action.enemy1)));
}

void addEffect(Unit& target, Unit* source, const Weapon& weapon, const std::vector<Effect>& list,
               bool isSelfAdd) {
  // A transferring weapon ignores the list: the source's own effects go over instead.
  if (weapon.isTransferEffectOnEnemy && source) return transferEffectOnUnit(target, *source);
  std::vector<const Effect*> fitting;
  for (const Effect& effect : list)
    if (effects::checkAdd(target, effect)) fitting.push_back(&effect);
  if (fitting.empty()) return;
  Fight& fight = *target.fight;
  // One fitting effect is picked, then rolled for. If the roll fails, the others aren't tried, so
  // a call offers one effect at most.
  const Effect& effect = *fight.random.pick(fitting);
  if (fight.random.roll(target.getAddEffectChance(effect))) effects::offer(target, effect, source, isSelfAdd);
}

void transferEffectOnUnit(Unit& receiver, Unit& giver) {
  // Without the second test a unit would be stripped of all its effects by the loop below.
  if (giver.effectList.empty() || &receiver == &giver) return;
  for (const Effect& effect : giver.effectList)
    if (effects::checkAdd(receiver, effect)) effects::addToUnit(receiver, effect, &giver);
  while (!giver.effectList.empty()) effects::remove(giver, giver.effectList.size() - 1);
  giver.tell({.kind = Event::updateEffects});
  receiver.tell({.kind = Event::updateEffects});
}

void heroAddTrauma(Unit& unit, const Weapon& weapon) {
  const ConfigPart& rules = main::config->game;
  const Value& group = rules.get("battleTraumaTable")[weapon.traumaGroupId];
  Fight& fight = *unit.fight;
  // A non-empty traumaList stops here, so a fight gives one trauma at most by this way.
  if (!unit.isHero || !group || !fight.traumaList.empty()) return;
  if (std::max(main::level->getHeroValue("level"), 1.0) < rules.get("battleTraumaLevel").number(10)) return;
  // With armorMax 40 and armorPart 0.5, armor of 21 keeps the wound off and 20 doesn't.
  if (unit.armor > unit.armorMax * group["armorPart"].number(1)) return;
  const std::vector<Value> traumas = weapon.getTraumaObjList();
  if (!traumas.empty()) fight.traumaList.emplace_back(fight.random.pick(traumas)["id"]);
}

}  // namespace vastel::battle
