/*
 * Runs the start and end of a unit's turn and its ways out of the battle. beginRound() renews
 * action points, lets mushrooms, effects and perks work, then passes the turn on, starts the mind,
 * or returns and leaves the unit to be led from outside. Lost health is settled in checkDeath(),
 * which saves the unit or calls death(); that runs the after-death block, which may strike, spawn
 * and kill further units. checkUnitNextRound() ends the fight or the turn once an action is over.
 */
#include "rules/battle/actions/actions.h"
#include "rules/battle/fight.h"
#include "rules/battle/minds/mind.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/events/random_event.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"

// How a unit's turn begins and ends, and how it leaves the battle, dead or alive.
namespace vastel::battle {

namespace {

void takeAlong(const Unit& dead, const Keys& tags) {
  for (Unit* ally : dead.getUnits({.isAlly = true, .tagList = tags})) death(*ally);
}

void runAfterDeath(Unit& unit, AfterEvent& block) {
  // The dead unit is both actor and other party, so every default of the record resolves to it or
  // its cell.
  const ActionOptions event{.unit1 = &unit,
                            .weapon1 = block.weapon.get(),
                            .enemy1 = &unit,
                            .cell1 = unit.getCell(),
                            .cell2 = unit.getCell()};
  objAttack(event, true);
  if (const Keys tags = keysOf(block.record["deathAllies"]); !tags.empty()) takeAlong(unit, tags);
  objEffect(event, block);
  // This record leaves out enemy1, so the block's replaceUnits aren't applied to the dead unit.
  objSpawn({.unit1 = &unit, .cell1 = event.cell1, .cell2 = event.cell2}, block);
  setStoryKeys(block.record);
}

}  // namespace

void setStoryKeys(const Value& block) {
  if (const Value running = main::randomEvent->getCurrentInfo()) {
    if (const Value& keys = block["setEventKey"]) main::randomEvent->setEventKey(running, keys);
    if (const Value& keys = block["setCityEventKey"]) main::randomEvent->setCityEventKey(running, keys);
  }
  // A quest key needs both fields in the block, and is set only if the quest is found.
  if (!block["setQuestKey"] || !block["barQuestId"]) return;
  if (const Value held = main::barQuest->getFirstInfo(block["barQuestId"]))
    main::quest->setQuestKey(held, block["setQuestKey"]);
}

void beginRound(Unit& unit) {
  if (!unit.isStanding()) return;
  const bool isFirst = unit.isFirstRound;
  // Later rounds add to what is left: 2 points and a regeneration of 5 make 7, with no ceiling on
  // this line.
  unit.ap = isFirst ? unit.apStart : unit.ap + unit.getApRegen();
  unit.resetBeginStats();
  activationMushroom(unit, {unit.spot()});
  detectionTrap(unit);
  unit.updatePath();
  if (isFirst) chooseMove(unit);

  unit.tell({.kind = Event::beforeRound});
  if (unit.isStanding()) {  // no healing brings back whom the mushrooms have killed
    effects::beginRound(unit);
    perks::beginRound(unit);
  }
  unit.updateLimitState();
  checkDeath(unit);
  checkUnitNextRound(unit);
  unit.tell({.kind = Event::beginRound});

  if (!unit.isStanding() || unit.isSkipTurn || unit.is("isStun"))
    unit.fight->passTurn(unit);
  else if (unit.fight->isLedByMind(unit))
    ai::start(unit);
}

void endingRound(Unit& unit) {
  effects::endingRound(unit);
  effects::verifyAll(unit);
  for (const auto& weapon : unit.weaponList) weapon->endingRound();
  unit.updateLimitState();
  unit.tell({.kind = Event::endingRound});
  unit.resetEndingStats();
}

void checkUnitNextRound(Unit& unit) {
  Fight& fight = *unit.fight;
  if (fight.isLedByMind(unit)) return;
  // The end of the fight is tested first, so that no turn is passed on in a fight that is over.
  if (fight.checkFinish() != Outcome::none)
    fight.finish();
  else if (unit.checkEndRound())
    fight.passTurn(unit);
}

void checkDeath(Unit& unit) {
  if (unit.hp > 0 || unit.isDead) return;
  // Luck is spent once, but the immortality it leaves isn't cleared here: a later call at 0 health
  // sets it to 1 again.
  if (std::exchange(unit.isLucky, false)) unit.isImmortality = true;
  if (!unit.isImmortality) return death(unit);
  unit.hp = 1;
  unit.tell({.kind = Event::lucky});
}

void death(Unit& unit) {
  if (unit.isDead) return;
  unit.hp = unit.armor = unit.ap = 0;
  // Set before any ally is taken along: an ally's death may lead back to this unit, and the test
  // at the top then stops the circle.
  unit.isDead = true;
  unit.leaveCell();
  // The shared pointer keeps the block alive while its own consequences run.
  const std::shared_ptr<AfterEvent> block = unit.getAfterDeath();
  for (Unit* ally : unit.getUnits({.isAlly = true})) ++ally->statistics.countDeadAlly;
  if (const Unit* hero = unit.fight->hero; hero && hero->checkEnemy(unit))
    main::character->edit({"deadUnitTable", unit.objId}, 1, "+");
  unit.tell({.kind = Event::death});
  if (unit.isDeathAllies) takeAlong(unit, {});
  if (block) runAfterDeath(unit, *block);
}

void killing(Unit* killer, Unit& victim) {
  // The mark is set even when there is no killer, so a later call for the same victim credits
  // nobody.
  if (std::exchange(victim.isKilling, true) || !killer) return;
  if (killer->isExecutioner && killer->countExecutioner < killer->maxApExecutioner) {
    // At full points the bonus adds nothing, yet still counts towards maxApExecutioner.
    killer->ap = std::min(killer->ap + 1, killer->apMax);
    ++killer->countExecutioner;
  }
  ++killer->statistics.countKilling;
  if (const Weapon* weapon = killer->weaponCurrent; weapon && weapon->afterKill)
    runAfterEvent({.unit1 = killer, .enemy1 = &victim, .cell2 = victim.getCell(), .isUnitUse = true},
                  *weapon->afterKill);
}

void escape(Unit& unit) {
  unit.leaveCell();
  unit.isEscape = true;
  unit.tell({.kind = Event::escape, .cell1 = unit.spot()});
  checkUnitNextRound(unit);
}

// Unlike escape(), this needs a living unit and doesn't look for the end of the turn or fight.
void flee(Unit& unit) {
  if (!unit.checkLife()) return;
  unit.tell({.kind = Event::flee, .cell1 = unit.spot()});
  unit.leaveCell();
  unit.isEscape = true;
}

}  // namespace vastel::battle
