/*
 * Drives a fight from its first turn to its outcome. firstRound places the units and opens a turn;
 * advance, called again and again, lets the unit act until isPassing_ is set, and then nextRound
 * closes that turn and opens another. checkFinish works out the outcome without storing it; finish
 * stores it, which stops advance. Whoever asks for the next unit calls checkFinish first, because
 * Outcome::none also means that there is one.
 */
#include "rules/battle/actions/actions.h"
#include "rules/battle/after_event.h"
#include "rules/battle/conditions.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/meeting/enemy.h"
#include "rules/battle/minds/mind.h"
#include "rules/battle/units/unit.h"

// How the turn goes round, and when it is all over.
namespace vastel::battle {

namespace {

// Without the survivor nobody can give up a battle in which neither side reaches the other.
constexpr int kQuietRoundsUntilEscape = 100;

// The order counts: an entry with both isWin and isDeath is a win, as getFinishEvent stops at the
// first flag set.
constexpr std::pair<Key, Outcome> kFinishFlags[] = {{"isWin", Outcome::win},
                                                    {"isLose", Outcome::lose},
                                                    {"isEscape", Outcome::escape},
                                                    {"isDeath", Outcome::death}};

// A cell whose time is up goes, as soon as the units that its block waits for are there.
void countDown(const Fight& fight, Cell& cell) {
  if (!cell.hasTimer()) return;
  // A timer of 2 is 1 after one round and 0 after the next. It is held at 0, since the cell may
  // have to wait there for checkSpawn.
  cell.destroyToTimer = std::max(cell.destroyToTimer - 1, 0);
  if (cell.destroyToTimer == 0 && (!cell.afterDestroy || checkSpawn(fight, *cell.afterDestroy)))
    destroyCell({.cell2 = &cell, .isDestroy = true, .destroyToTerrain = cell.selfDestroyToTerrain});
}

}  // namespace

void Fight::firstRound() {
  // Ordered again, as units may have joined since load; setStartPosUnits then hands out places in
  // this order.
  setOrderUnits();
  setStartPosUnits();
  countRound = 1;
  for (Unit* unit : getUnitList({.isLife = true})) unit->updatePath();
  stage_->firstRound();
  for (const Unit* unit : unitQueue)
    if (unit->isStanding()) unit->tell({.kind = Event::beforeBattle});
  if (checkFinish() != Outcome::none) return finish();
  openTurn(unitCurrent->isStanding() ? *unitCurrent : *getNextUnitInQueue());
}

void Fight::openTurn(Unit& unit) {
  unitCurrent = &unit;
  // Stays on the last unit that the player led while others have their turn.
  if (unit.isControlPlayer) unitControlOld = &unit;
  beginRound(unit);
}

// Ignored from a unit that isn't on turn. It just sets the flag; the turn changes when advance
// next looks.
void Fight::passTurn(const Unit& unit) {
  if (&unit == unitCurrent) isPassing_ = true;
}

void Fight::nextRound() {
  isPassing_ = false;
  if (checkFinish() != Outcome::none) return finish();
  Unit& ending = *unitCurrent;
  const Unit* next = getNextUnitInQueue();
  // The round is over when the queue wraps. Of three units, after the third comes the first: 0 <=
  // 2. A unit that follows itself ends the round too.
  const bool isRoundOver = std::ranges::find(unitQueue, next) <= std::ranges::find(unitQueue, &ending);
  // The qualifier is needed: the member of the same name would hide the function that ends one
  // unit's turn.
  battle::endingRound(ending);
  if (isRoundOver) endingRound();
  // The end of a round may kill and bring units.
  if (checkFinish() != Outcome::none) return finish();
  // Asked for anew, because the unit found above may have fallen meanwhile, or another may have
  // come before it.
  Unit& beginning = *getNextUnitInQueue();
  ending.tell({.kind = Event::nextRound, .unit2 = beginning});
  // Cleared again: while the old turn was ending, passTurn may have set it, and the new unit would
  // lose its turn.
  isPassing_ = false;
  openTurn(beginning);
}

void Fight::endingRound() {
  ++countRound;
  for (Cell* cell : getCellList()) countDown(*this, *cell);
  int health = 0;
  for (const auto& unit : unitTable) health += unit->hp + unit->armor;
  // A sum that falls from 120 to 115 sets the count to 0; 115 again makes it 1. Healing and
  // newcomers raise the sum, and such a round counts as quiet.
  quietRounds_ = health < healthSeen_ ? 0 : quietRounds_ + 1;
  healthSeen_ = health;
}

// Needs a hero. The search goes on after a hit, so the last entry that holds and bears a flag
// decides.
Outcome Fight::getFinishEvent() const {
  Outcome found = Outcome::none;
  for (const auto& [position, entry] : enemy->record["finishEventList"]) {
    if (!checkNeedAllies(entry["needAllies"], *hero) || !checkNeedEnemies(entry["needEnemies"], *hero))
      continue;
    for (const auto& [flag, meaning] : kFinishFlags)
      if (entry[flag]) {
        found = meaning;
        break;
      }
  }
  return found;
}

Outcome Fight::checkFinish() const {
  if (outcome != Outcome::none) return outcome;
  if (const Outcome scripted = hero ? getFinishEvent() : Outcome::none; scripted != Outcome::none)
    return scripted;
  const auto anybody = [this](const UnitFilter& filter) {
    return std::ranges::any_of(unitTable, [&](const auto& unit) { return checkUnitAccess(*unit, filter); });
  };
  const Key side = hero ? hero->factionId : kHeroFaction;
  // Asked before the hero's own fate: if both sides fall at once, it is a win.
  if (!anybody({.isLife = true, .factionId = side, .isEnemy = true})) return Outcome::win;
  if (!hero) {
    const bool isFoughtOn = getNextUnitInQueue() && quietRounds_ < kQuietRoundsUntilEscape &&
                            anybody({.isLife = true, .factionId = side, .isAlly = true});
    return isFoughtOn ? Outcome::none : Outcome::escape;
  }
  // His companions are of another faction: when he falls it is over, however they stand.
  if (!getNextUnitInQueue() || !anybody({.notDeath = true, .factionId = side})) return Outcome::death;
  // Somebody of his side isn't dead at this point, so if none is alive on the field, they have got
  // away.
  return anybody({.isLife = true, .factionId = side}) ? Outcome::none : Outcome::escape;
}

// The outcome is stored before it is told, so a listener that calls this again changes nothing and
// the event goes out once.
void Fight::finish() {
  if (outcome != Outcome::none) return;
  outcome = checkFinish();
  if (outcome != Outcome::none) tell({.kind = Event::finish, .outcome = outcome});
}

// A lastRound of 0 sets no limit; with 3 it stops once countRound is 4. It returns while the stage
// is playing, so the caller has to come back.
void Fight::advance(int lastRound) {
  while (countRound > 0 && outcome == Outcome::none && !stage_->isPlaying()) {
    if (lastRound && countRound > lastRound) return;
    if (isPassing_)
      nextRound();
    else if (!ai::animComplete(*this))
      return;
  }
}

}  // namespace vastel::battle
