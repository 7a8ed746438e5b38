/*
 * Works out a weapon's numbers from its own fields, its user, the target, the cell and the
 * weather. Blow joins the bonuses of both sides and turns a base range into damage or healing; the
 * getters of Weapon choose the base and the two units. getUseDamage goes on to roll, try for a
 * critical hit and split the amount between hit points and armour. The results are only returned:
 * no unit or barricade is changed here.
 */
#include "rules/battle/grid/cell.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/level/perk.h"
#include "rules/survivor/calculate.h"

// What a weapon costs, how far it reaches, and how much it hurts or heals.
namespace vastel::battle {

namespace {

// Chances of a critical hit are drawn in steps of 0.01%.
constexpr int kCritSteps = 10'000;

// What a unit's own fields, perks and effects say under a key; 0 of nobody.
double valueOf(const Unit* unit, Key key, const Unit* other = nullptr) {
  return unit ? unit->getEffectValue(key, other).number() : 0;
}
// What its effects say of one weapon.
double valueFor(const Unit* unit, const Weapon* weapon, Key key) {
  return unit && weapon ? unit->getWeaponEffectValue(*weapon, key).number() : 0;
}

// What the survivor has learnt about such enemies, by a list of rows {tag, value of his}.
double getHeroBonus(Key list, const Unit& enemy) {
  double sum = 0;
  for (const auto& [position, row] : main::perk->config.get(list))
    if (enemy.hasTag(row[1])) sum += main::calculate->getUnitValue(row[2]).number();
  return sum;
}

// A weapon between two units, of whom either may be missing.
struct Blow {
  const Weapon& weapon;
  const Unit* user;
  const Unit* target;

  // Two sources are added: what holds for the user in general, and what holds for him with this
  // weapon.
  double ofUser(Key key) const { return valueOf(user, key, target) + valueFor(user, &weapon, key); }

  double getDamageMult() const {
    // All bonuses are summed into one multiplier: 1 of the weapon, 0.25 of the user and -0.5 of
    // the target give 0.75.
    double mult = weapon.damageMult + ofUser("damageMult");
    if (user && user->isHero && target && !target->isHero && !target->isAlly)
      mult += getHeroBonus("damageToEnemyList", *target);
    return mult + valueOf(target, "selfDamageMult");
  }
  double getProtectionDamageMult() const {
    // Works only for a hero who is struck: a bonus of 0.3 leaves 0.7 of the damage. The floor of 0
    // keeps a bonus above 1 from turning the blow into healing.
    return user && target && target->isHero ? std::max(1 - getHeroBonus("protectionForEnemyList", *user), 0.0)
                                            : 1;
  }
  Spread getDamage(Spread base, double moreMult = 0) const {
    const double added = ofUser("damage"), mult = getDamageMult() + moreMult;
    const double protection = getProtectionDamageMult(), resist = weapon.getEnemyResist(target);
    const auto end = [&](double plain) -> double {
      // Each end is rounded by itself. With a base of 4 to 6, 2 added, a multiplier of 1.5,
      // protection 0.8 and resistance 0.25, the ends are 5.4 and 7.2, so 5 to 7.
      return rounded((plain + added) * mult * protection * (1 - resist));
    };
    return {end(base.min), end(base.max)};
  }
  Spread getHealing(Spread base, double mult) const {
    const double added = ofUser("healing");
    // Neither resistance nor protection lessens healing.
    const auto end = [&](double plain) -> double { return rounded((plain + added) * mult); };
    return {end(base.min), end(base.max)};
  }
};

// A healing blow is drawn by its size, as a hurting one is.
double drawDamage(Spread range, bool isHealing, Random& random) {
  if (!isHealing) return range.draw(random);
  // A range of -4 to -6 is drawn as 4 to 6, and the sign is put back afterwards.
  return -Spread{std::abs(range.min), std::abs(range.max)}.draw(random);
}

// The first effect, if it hurts each turn and the target can take it.
const Effect* getLastingHarm(const Weapon& weapon, const Unit* target) {
  if (weapon.effectList.empty() || !target) return nullptr;
  const Effect& effect = weapon.effectList.front();
  return effect.damage.flat && effects::checkAdd(*target, effect) ? &effect : nullptr;
}

// What a blow of that damage is worth on the whole, with its chances of a critical hit and of an effect.
double getExpected(const Weapon& weapon, double damage, const ActionOptions& options) {
  // A critical hit counts only for what it adds: with damage 10, a critical average of 16 and a
  // chance of 0.25, that is 10 + 0.25 * 6 = 11.5. The chance is capped here, as getChanceCrit has
  // no upper limit.
  if (const std::optional<Spread> crit = weapon.getDamageCrit(options))
    damage += std::min(weapon.getChanceCrit(options), 1.0) * std::max(crit->average() - damage, 0.0);
  if (const Effect* harm = getLastingHarm(weapon, options.enemy1))
    damage += harm->getDamage(options.enemy1) * harm->chance;
  return damage;
}

// Whose hit points and armour take a blow.
std::optional<Health> getStruck(const Unit* target, const Cell* cell, bool isTargetCell) {
  // Nothing comes back when the aimed cell has no barricade, even if a target is given; callers
  // then count no damage.
  if (isTargetCell && cell) return cell->getBarricade();
  return target ? std::optional<Health>(*target) : std::nullopt;
}

}  // namespace

int Weapon::getAp() const {
  // Penalties can't make a weapon free: 2 points with -3 still cost 1.
  return std::max(rounded(ap + valueOf(unit, "apWeapon") + valueFor(unit, this, "ap")), 1);
}

int Weapon::getRange(const Cell* from) const {
  double reach = range + valueOf(unit, "rangeWeapon") + valueFor(unit, this, "range");
  if (!isMelee) {
    // Without a given cell, the one where the user stands counts. Cell and weather matter only to
    // weapons that aren't melee.
    if (!from && unit) from = unit->getCell();
    reach += (from && from->isRangeBonus ? 1 : 0) + main::calculate->getWeatherValue("rangeFiring").number();
  }
  // The fraction is cut off, so 4.7 reaches 4 cells, and the result doesn't fall below rangeMin.
  return std::max(static_cast<int>(reach), rangeMin);
}

double Weapon::getEnemyResist(const Unit* target) const {
  if (!target) return 0;
  // Starts empty rather than at 0, so that a lone negative share stays negative and raises the
  // damage.
  std::optional<double> largest;
  const Value resistances = target->getResistTable();
  for (const auto& [key, share] : resistances) {
    if (key != type && !checkTag(key)) continue;
    // What the weapon ignores is taken off before comparing: 0.5 with 0.3 ignored leaves 0.2 and
    // loses to an untouched 0.25. Only the largest share counts; they don't add up.
    const double left = share.number() - ignoreResistTable[key].number();
    largest = std::max(largest.value_or(left), left);
  }
  return largest.value_or(0);
}

Spread Weapon::getDamage(const ActionOptions& options) const {
  return Blow{*this, getUser(options), options.enemy1}.getDamage(damage);
}

Spread Weapon::getDamage(const Unit* target) const { return Blow{*this, unit, target}.getDamage(damage); }

double Weapon::getChanceCrit(const ActionOptions& options) const {
  const Unit *user = getUser(options), *target = options.enemy1;
  const Cell* from = getUserCell(options);
  double chance = chanceCrit + (from ? from->chanceCrit : 0) + valueOf(user, "chanceCrit", target);
  // What the target and the weapon in its hands say about being hit counts only when both sides
  // are known.
  if (user && target)
    chance +=
        valueOf(target, "selfChanceCrit", user) + valueFor(target, target->getWeapon(), "selfChanceCrit");
  return std::max(chance, 0.0);
}

std::optional<Spread> Weapon::getDamageCrit(const ActionOptions& options) const {
  if (!damageCrit) return {};
  const Cell* from = getUserCell(options);
  const Spread ofCell = from ? Spread::of(from->record["damageCrit"]) : Spread();
  // The cell's bonus joins the base, so the multipliers work on it too. damageCritMult is added to
  // the common multiplier: 1.2 and 0.5 make 1.7.
  const Spread base{damageCrit->min + ofCell.min, damageCrit->max + ofCell.max};
  return Blow{*this, getUser(options), options.enemy1}.getDamage(base, damageCritMult);
}

double Weapon::getDamageHpMult(const Unit* target) const {
  return 1 + damageHpMult + valueOf(target, "selfDamageHpMult");
}

double Weapon::getDamageArmorMult(const Unit* target) const {
  // Piercing adds a whole 1, so with no other bonus armour suffers double.
  return 1 + damageArmorMult + (isArmorPiercing ? 1 : 0) + valueOf(target, "selfDamageArmorMult");
}

Dealt Weapon::getUseDamage(const ActionOptions& options, const DamageRoll& roll) const {
  const Unit* target = options.enemy1;
  Random& random = roll.random ? *roll.random : getRandom(options);

  Spread spread = getDamage(target);
  const bool isHealing = spread.min < 0;
  // The draw comes after the cheaper tests, so a blow that can't be critical takes no number from
  // the random sequence. A chance of 0.25 is met by draws up to 2500.
  const bool isCrit = !roll.notCrit && damageCrit &&
                      static_cast<double>(random.draw(kCritSteps)) / kCritSteps <= getChanceCrit(options);
  if (isCrit) spread = *getDamageCrit(options);

  // Of several modes the first named here wins; with none set the damage is drawn.
  const double plain = roll.isAvg || roll.isDamageEnemyAvg ? spread.average()
                       : roll.isMin                        ? spread.min
                       : roll.isMax                        ? spread.max
                                                           : drawDamage(spread, isHealing, random);
  const int amount = rounded(plain * roll.damageMult);
  const double hpMult = getDamageHpMult(target), armorMult = getDamageArmorMult(target);
  // An estimate returns before health is looked at, so it may exceed what the target has left.
  if (roll.isDamageEnemyAvg) {
    const double expected = getExpected(*this, amount, options);
    return {rounded(expected * hpMult), rounded(expected * armorMult), isCrit};
  }

  const std::optional<Health> struck = getStruck(target, options.to(), roll.isTargetCell);
  if (!struck || amount == 0) return {0, 0, isCrit};
  // A negative amount mends. It is turned positive for the split, and the parts go back negative,
  // which tells the caller that they are healing.
  if (amount < 0) {
    const Split mended = struck->getPartHealing(-amount);
    return {-mended.hp, -mended.armor, isCrit};
  }
  const Split taken = struck->getPartDamage(amount, hpMult, armorMult);
  return {taken.hp, taken.armor, isCrit};
}

double Weapon::getDamageAutobattle(const Unit* target) const {
  double average = getDamage(target).average();
  // Piercing is worth more the larger the share of armour: with 6 hit points and 4 armour, an
  // average of 5 becomes 5 * 1.4 = 7.
  if (isArmorPiercing && target && target->armor > 0)
    average = rounded(average * (1 + static_cast<double>(target->armor) / (target->hp + target->armor)));
  if (const Effect* harm = getLastingHarm(*this, target)) average += *harm->damage.flat;
  return std::max(average, 0.0);
}

Spread Weapon::getDamageFinal(const ActionOptions& options, bool isTargetCell) const {
  const Unit* target = options.enemy1;
  const std::optional<Health> struck = getStruck(target, options.cell2, isTargetCell);
  if (!struck) return {};
  const Spread spread = getDamage(target);
  // Healing is returned as it is, without a split over the target's health.
  if (spread.min < 0) return spread;
  const auto total = [&](double end) -> double {
    const Split taken = struck->getPartDamage(end, getDamageHpMult(target), getDamageArmorMult(target));
    // What the split leaves over is counted too, so the figure isn't only what came off hit points
    // and armour.
    return taken.sum() + taken.left;
  };
  return {total(spread.min), total(spread.max)};
}

Key Weapon::getDamageColor(const ActionOptions& options, bool isTargetCell) const {
  // Compares the lower ends, against this target and against nobody: 6 over a usual 4 is green, 3
  // is red.
  const double real = getDamageFinal(options, isTargetCell).min, usual = getDamage().min;
  return real > usual ? Key("green") : real < usual ? Key("red") : Key("beige");
}

double Weapon::getHealingMult(const ActionOptions& options) const {
  return healingMult + Blow{*this, getUser(options), options.enemy1}.ofUser("healingMult") +
         valueOf(options.other(), "selfHealingMult");
}

Spread Weapon::getHealing(const ActionOptions& options) const {
  return Blow{*this, getUser(options), options.ally1}.getHealing(healing, getHealingMult(options));
}

std::optional<Spread> Weapon::getHealingCrit(const ActionOptions& options) const {
  if (!healingCrit) return {};
  return Blow{*this, getUser(options), options.ally1}.getHealing(*healingCrit, getHealingMult(options));
}

Dealt Weapon::getUseHealing(const ActionOptions& options, std::optional<double> amount) const {
  if (!options.ally1) return {};
  // An amount given by the caller is used as it is and costs no draw. The parts come back positive
  // here, unlike the healing in getUseDamage.
  if (!amount) amount = getHealing({.ally1 = options.ally1}).draw(getRandom(options));
  const Split mended = options.ally1->getPartHealing(*amount);
  return {mended.hp, mended.armor};
}

double Weapon::getValueAvg(const Unit* target) const {
  // What neither heals nor hurts, such as a summon, gets a flat 1.
  if (isHeal) return getHealing({}).average();
  return isWeapon ? getDamage(target).average() : 1;
}

}  // namespace vastel::battle
