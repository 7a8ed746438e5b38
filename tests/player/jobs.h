#pragma once

#include "rules/bases/base_npc.h"

// How he earns his living: jobs from the boards of bars, and game.
namespace vastel::player {

// Takes what he can do of what the board offers; answers how many.
int takeJobs(const Base& base);
// Does one thing for the jobs that he holds; false when there is none, or he gets no further with any.
bool workOnJobs();
// Looks for somebody to fight where he stands, or only for a unit or its tag.
bool hunt(double forHours, const Value& prey = {});

}  // namespace vastel::player
