#pragma once

// How he fights: he looks at whom he has met, takes his best weapons, and the minds of the game lead his
// hand.
namespace vastel::player {

// Chooses for the battle that has come, fights it to its end and leaves it.
void faceEnemy();
// Whether he could beat most of those whom he may meet here.
bool isArmed();
// From now on he counts his battles.
void watchBattles();

}  // namespace vastel::player
