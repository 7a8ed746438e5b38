#pragma once

namespace vastel::battle {

// An amount of damage or healing, shared out.
struct Split {
  int hp = 0, armor = 0;
  int left = 0;  // what found nothing to take or to mend
  int sum() const { return hp + armor; }
};

// Hit points under armour: of a unit, and of a barricade.
struct Health {
  int hp = 0, hpMax = 0;
  int armor = 0, armorMax = 0;

  // Damage takes the armour first, healing the hit points. Neither changes anything.
  Split getPartDamage(double damage, double hpMult = 1, double armorMult = 1) const;
  Split getPartHealing(double healing, double hpMult = 1, double armorMult = 1) const;
  // Both stay between 0 and their maximum; a negative amount works the other way.
  void addDamage(int damageHp, int damageArmor);
  void addHealing(int healingHp, int healingArmor) { addDamage(-healingHp, -healingArmor); }

  bool isHurt() const { return hp < hpMax || armor < armorMax; }
  // How much of both together is gone, 0 to 1.
  double getMissingShare() const;

  bool operator==(const Health&) const = default;
};

}  // namespace vastel::battle
