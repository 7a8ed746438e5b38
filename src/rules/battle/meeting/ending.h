#pragma once

#include "rules/battle/events.h"
#include "rules/battle/meeting/enemy.h"
#include "rules/battle/minds/forecast.h"

// What the world gets out of the present battle. It is settled once, and saved whole in that same moment: the
// result screen only shows what the survivor already has.
namespace vastel::battle {

// Hands the fight's outcome to the world, by one of the next three.
void settle();
void win(bool isAutobattle = false);
void lose(bool isEscape);
void death();
// Wounds, wear, counters and the event that led to the battle; then the save.
void afterBattle(bool isWin, bool isAutobattle = false);

// How a battle with those who were met would go; the same each time that it is asked.
AutobattleData getForecast();
// Wins it unplayed, at the cost of that forecast.
void autobattle();

// Take the battle off the screen; the second lets time run again, too.
void leaveField();
void returnToWorld();
// Leaves the battle for the event that led to it, or for the ground, where the loot lies.
void close();

// After a start: faces those again with whom the program was closed.
bool meetAgain();

// For developers: the enemies fall, or the survivor's side does.
void autoWin();
void autoLose();

}  // namespace vastel::battle
