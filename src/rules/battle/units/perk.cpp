/*
 * Works out when a unit's perks act and what they add. Entries become perks with the catalogue's
 * fields filled in, and a perk acts while its conditions on unit, allies and state all hold. At a
 * turn's start the acting perks are netted into one sum of harm or healing; for a value key their
 * shares are added up. Both paths check a perk first, then find its level, and use that level to
 * pick the value.
 */
#include "rules/battle/units/perk.h"

#include "base/helpers.h"
#include "rules/battle/battle.h"
#include "rules/battle/conditions.h"
#include "rules/battle/units/unit.h"

namespace vastel::battle {

namespace {

// A maximum of 0 gives 0 instead of a division by zero, so a unit without armour counts as having
// none left.
double share(int now, int most) { return most > 0 ? static_cast<double>(now) / most : 0; }

// Rows {"hp" or "armor", share, operator}.
bool checkState(const Value& rows, const Unit& unit) {
  for (const auto& [position, row] : rows) {
    const Key what = row[1];
    // A row with another name is passed over, so it can't make the perk fail.
    if (what != "hp" && what != "armor") continue;
    const double found = what == "hp" ? share(unit.hp, unit.hpMax) : share(unit.armor, unit.armorMax);
    if (!math2::operateComparison(found, row[2], row[3].text())) return false;
  }
  return true;
}

}  // namespace

Perk::Perk(const Value& fields)
    : Modifier(fields),
      need(fields["need"]),
      needAllies(fields["needAllies"]),
      needStatePercent(fields["needStatePercent"]),
      damage(fields["damage"]),
      healing(fields["healing"]),
      healingPart(fields["healingPart"]),
      isMultHpLast(fields["isMultHpLast"]) {}

std::vector<Perk> Perk::newObjList(const Value& entries) {
  std::vector<Perk> list;
  for (const Value& entry : entries.items())
    if (const Value fields = complete(main::battle->perk, entry)) list.emplace_back(fields);
  return list;
}

Value Perk::get(Key name) const {
  if (name == "damage") return damage;
  return name == "healing" ? healing : Modifier::get(name);
}

bool Perk::check(const Unit& unit, const Unit* enemy, const Weapon* weapon) const {
  return checkNeed(need, {.unit1 = &unit, .weapon1 = weapon, .enemy1 = enemy, .perk1 = this}) &&
         checkNeedAllies(needAllies, unit) && checkState(needStatePercent, unit);
}

std::optional<int> Perk::getLevel(const Unit* unit, const Unit* enemy, const Weapon* weapon) const {
  const Value found = getObjValue(level, {.unit1 = unit, .weapon1 = weapon, .enemy1 = enemy, .perk1 = this});
  // A level that is not a number gives no result; both functions in perks then use 0.
  if (!found.isNumber()) return {};
  return found.whole();
}

Value Perk::getValue(Key key, const Unit* unit, int perkLevel) const {
  const Value& value = effect[key];
  if (!isMultHpLast || !unit || !value.isTable()) return atLevel(value, perkLevel);
  // For the pair {10, 50} at 25 of 100 hit points, 0.75 is lost and the value is 10 + 40 * 0.75 =
  // 40.
  const double lost = std::clamp(1 - share(unit->hp, unit->hpMax), 0.0, 1.0);
  return value[1].number() + (value[2].number() - value[1].number()) * lost;
}

int Perk::getHealing(const Unit* unit, int perkLevel) const {
  const Amount amount{atLevel(healing, perkLevel).number(), atLevel(healingPart, perkLevel).number()};
  return amount.of(unit ? unit->hpMax + unit->armorMax : 0);
}

namespace perks {

void beginRound(Unit& unit) {
  int net = 0;
  for (const Perk& perk : unit.perkList) {
    if (!(perk.damage || perk.healing || perk.healingPart) || !perk.check(unit)) continue;
    const int level = perk.getLevel(&unit).value_or(0);
    const int damage = rounded(atLevel(perk.damage, level).number());
    // Within one perk damage takes precedence over healing. Across perks they offset: 5 damage and
    // 8 healing make -3.
    net += damage > 0 ? damage : -std::max(perk.getHealing(&unit, level), 0);
  }
  // Applied once after the loop, so that one perk's harm or healing can't change whether the next
  // one acts.
  sufferTurn(unit, net);
}

Value getEffectValue(const Unit& unit, Key key, const Unit* enemy, const Weapon* weapon) {
  Value total;
  for (const Perk& perk : unit.perkList)
    if (perk.effect[key] && perk.check(unit, enemy, weapon))
      addUp(total, perk.getValue(key, &unit, perk.getLevel(&unit, enemy, weapon).value_or(0)));
  return total;
}

}  // namespace perks

}  // namespace vastel::battle
