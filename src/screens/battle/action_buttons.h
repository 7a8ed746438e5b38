#pragma once

#include "rules/battle/terms.h"
#include "ui/screen.h"

// The left column of "battle_ui" has a button for all that the shown unit can do: to escape, to move, and
// each of its weapons. The screen keeps them in its `actionTable`, under keys like "1_axe".
namespace vastel::battle {

inline double columnWidth() { return 0.43 * SHK; }
// The colour of what is chosen.
inline constexpr Paint kChosen{1, 0.6, 0.17};

void updateActionList(Screen& columns, const Unit& unit);
Widget getWeaponButton(const Unit& unit, Key weaponId);
void updateWeaponButton(const Widget& button, const Unit& unit);

// "12-18"; of what heals, "+4-8".
std::string getDamageText(const Weapon& weapon, const Unit* target = nullptr);
// A text that grows to the right from a point.
WidgetDescriptor leftText(Key id, double left, double y, double size, double widthMax,
                          const Paint& colour = "beige");

}  // namespace vastel::battle
