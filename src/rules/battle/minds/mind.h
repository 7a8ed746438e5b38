#pragma once

// The minds play every unit that the player does not steer, and on request the player's own. They keep
// nothing themselves: each decision is made from the battle as it stands, and is carried out at once.
namespace vastel::battle {

class Fight;
struct Unit;

namespace ai {

// Begins a unit's turn: the whole of it, or for a unit with action points its first step.
void start(Unit& unit);
// Goes on once all that happened has been shown: the unit's next step, or the next unit's turn. False when
// there is nothing for the minds to do, as it is the player's turn.
bool animComplete(Fight& fight);
// The player has switched the automatic battle on or off.
void runAI(Fight& fight);

}  // namespace ai
}  // namespace vastel::battle
