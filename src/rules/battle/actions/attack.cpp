/*
 * Carries a weapon action from request to aftermath. Attack, heal and summon test the request
 * themselves, while useCell relies on its caller. The participants are then resolved, the weapon
 * is used, and the outcome is told and worked out on units and cells. An attack goes one of three
 * ways: explosion, shotgun or single blow. At the end afterUse runs the weapon's follow-up, and
 * afterAction settles the user's choice, path, death and turn.
 */
#include "rules/battle/actions/actions.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"

// What a weapon does: attack, heal, summon, work a cell. An attack is rolled whole, told, and then applied.
namespace vastel::battle {

namespace {

// The participants of an action, fixed as they are when it begins.
ActionOptions resolve(const ActionOptions& action) {
  // Switches that serve only the tests, such as notCheckCommon, are left behind, because the tests
  // have been made by now.
  return {.unit1 = action.unit1,
          .weapon1 = action.weapon(),
          .enemy1 = action.enemy1,
          .ally1 = action.ally1,
          .cell1 = action.from(),
          .cell2 = action.to(),
          .notAp = action.notAp,
          .isCounterAttack = action.isCounterAttack,
          .isFreeAttack = action.isFreeAttack,
          .notAfterUseWeapon = action.notAfterUseWeapon};
}

Fight& fightOf(const ActionOptions& action) { return *action.cell2->fight; }

// Tells an event of the weapon's user, or of a weapon that has gone off by itself.
void tell(const ActionOptions& action, Event event) {
  event.unit1 = action.unit1;
  event.weaponId = action.weapon1->id;
  // The source cell may be missing, but cell2 must be set.
  if (action.cell1) event.cell1 = action.cell1->spot();
  event.cell2 = action.cell2->spot();
  fightOf(action).tell(std::move(event), {.weapon = action.weapon1});
}

// The action is a copy, so the target put in here doesn't reach the caller. It may be null, as
// after a summon that found no room.
void afterUse(ActionOptions action, Unit* target) {
  action.enemy1 = target;
  if (!action.notAfterUseWeapon) action.weapon1->afterUseEvent(action);
}

// A weapon that went off by itself has no user and no turn to end. Death is settled before the
// turn, as a counterattack may have killed the user.
void afterAction(Unit* unit) {
  if (!unit) return;
  resetChoose(*unit->fight);
  unit->updatePath();
  checkDeath(*unit);
  checkUnitNextRound(*unit);
  unit->fight->stage().update();
}

// Without a user there is no miss.
bool rollMiss(const ActionOptions& action) { return action.unit1 && action.unit1->checkMiss(action); }

Hit rollHit(ActionOptions action, Unit& victim, const Push& push) {
  const Weapon& weapon = *action.weapon1;
  // Compared with the cell aimed at, so this must come before cell2 is moved to the victim's. A
  // victim on any other cell takes half.
  const bool isHalved = weapon.isHalfDamage && victim.spot() != action.cell2->spot();
  action.enemy1 = &victim;
  action.cell2 = victim.getCell();
  const Dealt dealt =
      weapon.getUseDamage(action, {.damageMult = isHalved ? 0.5 : 1, .random = &victim.fight->random});
  Hit hit{.unit = victim, .isCrit = dealt.isCrit, .damageHp = dealt.hp, .damageArmor = dealt.armor};
  if (push.cellPush) hit.cellPush = push.cellPush->spot();
  hit.isPushDestroyCell = push.cellDestroy;
  return hit;
}

// The hits land, then the dead are credited.
void land(const ActionOptions& action, const std::vector<Hit>& hits) {
  Fight& fight = fightOf(action);
  for (const Hit& hit : hits) {
    // Hits hold ids and spots, which are looked up anew here, so a push sees the cell that stands
    // there now, even if an earlier hit has changed it.
    Unit& victim = *fight.getUnit(hit.unit.id);
    if (hit.isMiss)
      victim.addStatistics(action.unit1, 0, true);
    else if (victim.isStanding())  // what followed on an earlier hit may have taken it
      action.weapon1->afterDamageEnemy({.unit1 = action.unit1,
                                        .enemy1 = &victim,
                                        .damageHp = hit.damageHp,
                                        .damageArmor = hit.damageArmor,
                                        .cellPush = hit.cellPush ? fight.getCell(*hit.cellPush) : nullptr});
  }
  // A second pass, so that every hit has landed before the first death is credited.
  for (const Hit& hit : hits)
    if (Unit& victim = *fight.getUnit(hit.unit.id); victim.isDead) killing(action.unit1, victim);
}

// Without isDestroy the weapon must be able to destroy the cell. A null cell is allowed and does
// nothing.
void smash(const ActionOptions& action, Cell* cell) {
  destroyCell({.cell2 = cell, .unit1 = action.unit1, .weapon1 = action.weapon1});
}

// A barricade takes the blow, and falls when nothing is left of it.
void batter(ActionOptions action, Cell& cell) {
  // The cell may have been marked for destruction, or lost its protection, since the target list
  // was drawn up.
  if (cell.isDestroy || !cell.checkProtectUnit()) return;
  Fight& fight = fightOf(action);
  action.enemy1 = nullptr;
  action.cell2 = &cell;
  const Dealt dealt = action.weapon1->getUseDamage(action, {.isTargetCell = true, .random = &fight.random});
  cell.addDamage(dealt.hp, dealt.armor);
  fight.tell({.kind = Event::cellDamage, .cell1 = cell.spot(), .hp = dealt.hp, .armor = dealt.armor},
             {.cell = &cell});
  // isDestroy is set because the damage has worn it down, whether or not this weapon could destroy
  // it outright.
  if (!cell.checkProtectUnit()) destroyCell({.cell2 = &cell, .unit1 = action.unit1, .isDestroy = true});
}

// The block's afterDestroy replaces the cell's own; if it has none, destroyCell falls back on the
// cell's.
void useUp(const ActionOptions& action, Cell* cell, const AfterEvent* block) {
  if (!block || !block->isDestroy) return;
  destroyCell({.cell2 = cell,
               .unit1 = action.unit1,
               .weapon1 = action.weapon1,
               .isDestroy = true,
               .afterDestroy = block->afterDestroy.get(),
               .destroyToTerrain = action.weapon1->getUseCellDestroyTerrain(cell)});
}

// A counterattack is not answered, or two units could go on striking each other without end.
void answer(const ActionOptions& action, Unit& victim) {
  if (action.unit1 && !action.isCounterAttack && checkCounterAttackAll(victim, action.unit1, action.weapon1))
    counterAttack(victim, *action.unit1);
}

// Never misses, and nobody strikes back.
void attackExplosion(const ActionOptions& action) {
  // Victims and cells are gathered before anything lands, so pushes and deaths don't change who is
  // in the blast.
  const AttackData blast = action.weapon1->getMassExplosionData(action);
  std::vector<Hit> hits;
  // The two lists run in parallel: the push at an index belongs to the enemy at that index.
  for (size_t at = 0; at < blast.enemyList.size(); ++at)
    hits.push_back(rollHit(action, *blast.enemyList[at], blast.enemyDataList[at]));
  tell(action, {.kind = Event::attack, .hits = hits, .isMass = true});
  land(action, hits);
  for (Cell* cell : blast.cellUseList) useUp(action, cell, action.weapon1->getUseCell(cell));
  for (Cell* cell : blast.cellDestroyList) smash(action, cell);
  for (Cell* cell : blast.cellDamageList) batter(action, *cell);
}

// Each victim and each cell is hit or missed by itself.
void attackShotgun(ActionOptions& action) {
  const AttackData spread = action.weapon1->getMassShotgunData(action);
  std::vector<Hit> hits;
  for (size_t at = 0; at < spread.enemyList.size(); ++at) {
    // This stays in the caller's action: after the loop enemy1 is the last victim, and attack
    // passes it on to afterUse.
    Unit& victim = *(action.enemy1 = spread.enemyList[at]);
    hits.push_back(rollMiss(action) ? Hit{.unit = victim, .isMiss = true}
                                    : rollHit(action, victim, spread.enemyDataList[at]));
  }
  tell(action, {.kind = Event::attack, .hits = hits, .isMass = true});
  land(action, hits);
  for (Cell* cell : spread.cellDestroyList) {
    action.cell2 = cell;
    // Each cell gets its own roll. A destroyDurability of 3 is enough for a durability of 3, but
    // not of 4.
    if (!rollMiss(action) && action.weapon1->destroyDurability >= cell->durability) smash(action, cell);
  }
  for (Cell* cell : spread.cellDamageList) batter(action, *cell);
  // Answers wait until all hits and cells are dealt with, so a counterattack can't interrupt the
  // volley.
  for (Unit* victim : spread.enemyList) answer(action, *victim);
}

void attackEnemy(const ActionOptions& action) {
  const Weapon& weapon = *action.weapon1;
  Push push;
  // Both cells are worked out before the blow lands, while attacker and victim still stand where
  // they were.
  if (weapon.isPushback || weapon.isPulling)
    push = {weapon.getPushbackCell(action), weapon.getPushbackDestroyCell(action)};
  const Hit hit = rollHit(action, *action.enemy1, push);
  tell(action, {.kind = Event::attack, .unit2 = action.enemy1, .hits = {hit}});
  const int total = hit.damageHp + hit.damageArmor;
  // Counted from the rolled damage, armour included: 10 and 5 with a vampirism of 0.2 heal 3.
  if (action.unit1 && total > 0) regenerate(*action.unit1, rounded(weapon.vampirism * total));
  land(action, {hit});
  smash(action, push.cellDestroy);
  answer(action, *action.enemy1);
}

void attackCell(const ActionOptions& action) {
  tell(action, {.kind = Event::attack, .cellTarget = action.cell2->spot()});
  if (action.weapon1->checkDestroyCell(action.cell2))
    smash(action, action.cell2);
  else
    batter(action, *action.cell2);
}

void attackOne(ActionOptions& action) {
  // Only the blow is dropped: the weapon has already been used, and afterUse still follows.
  if (action.enemy1 && !action.enemy1->checkLife()) return;
  // Kept in the action, so that the weapon's follow-up can see it.
  action.isMiss = rollMiss(action);
  if (action.isMiss)
    miss(action);
  else if (action.enemy1)
    attackEnemy(action);
  else
    attackCell(action);
}

}  // namespace

// The kind of test depends on whether an enemy is named. An explosion goes before the shotgun
// test, so a weapon that is both explodes.
void attack(const ActionOptions& asked) {
  if (!(asked.enemy1 ? checkAttackEnemy(asked) : checkAttackCell(asked))) return;
  ActionOptions action = resolve(asked);
  Weapon& weapon = *action.weapon1;
  weapon.use(action);
  if (weapon.isTargetExplosion)
    attackExplosion(action);
  else if (weapon.checkShotgun())
    attackShotgun(action);
  else
    attackOne(action);
  afterUse(action, action.enemy1);
  afterAction(action.unit1);
}

// A missed shot strikes a random barrier on its way, else the cover the target stands in, else
// just the cell aimed at. It resolves the action again because it can also be called from outside
// with an unresolved one.
void miss(const ActionOptions& asked) {
  const ActionOptions action = resolve(asked);
  Fight& fight = fightOf(action);
  Unit* target = action.enemy1;
  const std::vector<Cell*> barriers =
      fight.grid->getTrajectoryWallList(*action.cell1, *action.cell2, Obstacle::barrier);
  Cell* struck = barriers.empty() ? nullptr : fight.random.pick(barriers);
  if (!struck && target && target->getCell()->isCover) struck = target->getCell();

  Event event{.kind = Event::attack,
              .unit2 = target,
              .cellTarget = (struck ? struck : action.cell2)->spot(),
              .isMiss = true};
  if (target) {
    target->addStatistics(action.unit1, 0, true);
    event.hits.push_back({.unit = target, .isMiss = true});
  }
  tell(action, std::move(event));
  // What was struck falls only if the weapon is strong enough for it; otherwise it takes no damage
  // from a miss.
  if (struck && action.weapon1->destroyDurability >= struck->durability) smash(action, struck);
}

void healAlly(const ActionOptions& asked) {
  if (!checkHealAlly(asked)) return;
  ActionOptions action = resolve(asked);
  Weapon& weapon = *action.weapon1;
  Unit& ally = *action.ally1;
  const Dealt healed = weapon.getUseHealing(action);
  // The amounts travel in the action to the follow-up calls below, so they must be set before
  // those.
  action.healingHp = healed.hp;
  action.healingArmor = healed.armor;
  weapon.use(action);
  tell(action, {.kind = Event::heal, .unit2 = ally, .hp = healed.hp, .armor = healed.armor});
  afterUse(action, &ally);
  weapon.afterHealAlly(action);
  addEffect(ally, action.unit1, weapon, weapon.effectList);
  afterAction(action.unit1);
}

void summon(const ActionOptions& asked) {
  if (!checkSummon(asked)) return;
  ActionOptions action = resolve(asked);
  Weapon& weapon = *action.weapon1;
  weapon.use(action);
  // Null when there is no room. The weapon counts as used all the same, and the follow-ups run
  // with a null unit.
  Unit* newcomer =
      spawn(fightOf(action),
            {.rule = &weapon.spawning, .unit1 = action.unit1, .ally1 = action.unit1, .cell2 = action.cell2});
  if (newcomer) {
    if (!weapon.notSpawnInaction) effects::addInaction(*newcomer);
    tell(action, {.kind = Event::summon, .unit2 = newcomer});
    newcomer->tell({.kind = Event::spawn});
    // Landing on a trap springs it: no other block is given, so the trap's own runs, with the
    // newcomer as enemy1.
    if (Cell* cell = newcomer->getCell(); cell->isTrap) destroyCell({.cell2 = cell, .isDestroy = true});
  }
  afterUse(action, newcomer);
  action.ally1 = newcomer;
  weapon.afterSummonUnit(action);
  afterAction(action.unit1);
}

void useCell(const ActionOptions& asked) {
  const ActionOptions action = resolve(asked);
  Weapon& weapon = *action.weapon1;
  weapon.use(action);
  AfterEvent* block = weapon.getUseCell(action.cell2);
  tell(action, {.kind = Event::attack, .cellTarget = action.cell2->spot()});
  // isUnitUse makes the user, not enemy1, the unit from whose side the block's target rules count.
  if (block)
    runAfterEvent({.unit1 = action.unit1,
                   .enemy1 = action.enemy1,
                   .cell1 = action.cell1,
                   .cell2 = action.cell2,
                   .isUnitUse = true},
                  *block);
  // Comes after the block, which still needs the cell in place. Without a block, nothing is used
  // up.
  useUp(action, action.cell2, block);
  afterUse(action, action.enemy1);
  afterAction(action.unit1);
}

// The dead are not healed, and a split that adds up to nothing changes nothing and tells no event.
void regenerate(Unit& unit, int healing) {
  const Split split = unit.getPartHealing(healing);
  if (unit.isDead || split.sum() <= 0) return;
  unit.addHealing(split.hp, split.armor);
  unit.tell({.kind = Event::regenerate, .hp = split.hp, .armor = split.armor});
}

}  // namespace vastel::battle
