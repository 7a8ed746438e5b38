#pragma once

#include "ui/widget.h"

namespace vastel::battle {

struct Weapon;

double weaponCardWidth();
// One of the survivor's weapons with all that he chooses it by; grey when he can't use it.
Widget createWeaponCard(const Weapon& weapon, Handler action);

}  // namespace vastel::battle
