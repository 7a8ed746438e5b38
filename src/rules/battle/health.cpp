/*
 * Works out how damage and healing are shared between armour and hit points, and applies such
 * shares within their limits.
 */
#include "rules/battle/health.h"

#include "rules/battle/terms.h"

namespace vastel::battle {

namespace {

// Takes as much of an amount as there is room for; the rest stays in it.
int take(double& amount, int room) {
  const int taken = std::min(rounded(amount), room);
  amount -= taken;
  return taken;
}

}  // namespace

// Each multiplier scales the damage for its own pool only, so what the armour leaves is divided
// back. Damage 10 with `armorMult` 2 against 4 armour becomes 20, loses 4, and goes on to the hit
// points as 16 / 2 = 8.
Split Health::getPartDamage(double damage, double hpMult, double armorMult) const {
  Split split;
  if (armor > 0) {
    damage = rounded(damage * armorMult);
    split.armor = take(damage, armor);
    if (damage > 0) damage = rounded(damage / armorMult);
  }
  if (hp > 0 && split.armor >= armor && damage > 0) {
    damage = rounded(damage * hpMult);
    split.hp = take(damage, hp);
  }
  split.left = rounded(damage);
  return split;
}

Split Health::getPartHealing(double healing, double hpMult, double armorMult) const {
  Split split;
  if (hp < hpMax) {
    healing = rounded(healing * hpMult);
    split.hp = take(healing, hpMax - hp);
    if (healing > 0) healing = rounded(healing / hpMult);
  }
  // Armour is mended only once this healing has filled the hit points.
  if (hp + split.hp >= hpMax && armor < armorMax && healing > 0) {
    healing = rounded(healing * armorMult);
    split.armor = take(healing, armorMax - armor);
  }
  split.left = rounded(healing);
  return split;
}

void Health::addDamage(int damageHp, int damageArmor) {
  hp = std::max(std::min(hp - damageHp, hpMax), 0);
  armor = std::max(std::min(armor - damageArmor, armorMax), 0);
}

// With 30 of 40 hit points and 0 of 10 armour this is 1 - 30 / 50 = 0.4. Without any maximum
// nothing counts as missing.
double Health::getMissingShare() const {
  const double pool = hpMax + armorMax;
  return pool > 0 ? 1 - std::clamp((hp + armor) / pool, 0.0, 1.0) : 0;
}

}  // namespace vastel::battle
