#pragma once

namespace vastel::player {

// Spends his caps on what the shop has for him: armour before all else, then arms, a vehicle, and what he
// shoots and heals with.
void spendCaps();

}  // namespace vastel::player
