#pragma once

#include "rules/bases/base_npc.h"

// What he does at a settlement: he sells his haul, buys what he will need, and has himself healed.
namespace vastel::player {

// The settlement in whose place he stands; false when there is none.
Base baseHere();
// Goes to a settlement and inside.
bool visit(const Base& base);
// Everything that he comes there for.
void deal(const Base& base);

}  // namespace vastel::player
