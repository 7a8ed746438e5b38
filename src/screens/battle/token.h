#pragma once

#include "rules/battle/events.h"
#include "screens/battle/moves.h"

namespace vastel::battle {

// A unit's round picture with the rings of its health and armour, not placed anywhere. Its layers are found
// by id: "bg", "hp", "armor", "icon", "select", "chooseEnemy", "cover" …
Widget newToken(const Unit& unit, double size);

// How the icons of a unit's effects are laid out: one pile for each kind, at most four.
struct EffectPiles {
  double iconWidth = 0;
  Point step;                                        // from one icon of a pile to the next
  std::function<Point(int index, int count)> place;  // of a pile, from 0
  bool showsPainkiller = true;                       // greys an injury that isn't felt
};
// The owner keeps them in its `effectTable`.
void showEffectPiles(const Widget& owner, const Unit& unit, const EffectPiles& layout);

// A unit on the field. Its rings show what the animations have told so far, not what the rules already know.
class Token {
 public:
  Token(const Unit& unit, double size);

  Widget group;
  int hpOld, armorOld;
  engine::Timer push;  // the knock that it is taking
  int walk = 0;        // the step in which it last walked

  double width() const { return group["bg"].getWidth(); }
  // Moves the rings by a loss; a negative one heals.
  void setHp(const Health& unit, int damageHp, int damageArmor, double time = 800);
  void updateEffects(const Unit& unit, double cellWidth) const;
  // The small marks of what a cell gives it, and of flight.
  void updateMarks(const Unit& unit, const Cell* cell, double time = 200) const;

 private:
  engine::Timer animHp_, animArmor_;
};

}  // namespace vastel::battle
