#pragma once

namespace vastel::battle {

// Prints for levels 1 to 100 how often the survivor wins and what it costs him, then the same by family.
void printBattles(int fightsPerGroup);
// The same for one group that is met by name.
void printGroup(const char* groupId, int fights);
// How he fares in the fights that the main story and other tales offer, at the levels around the recommended
// one, and what each costs there when he has it settled unplayed.
void printChallenges(int fights);
// What a weapon is worth at a level, or at its own when that is 0: alone, beside what he has by then, and how
// he fares without it.
void printWeapon(const char* itemId, int level, int fightsPerGroup);
// Plays every group on every map where it can be met, in every band. Prints the faults and answers how many.
int sweepBattles();

}  // namespace vastel::battle
