/*
 * Builds the fighters that go into a battle from the saved companions. getUnitList copies the unit
 * record behind each companion and lays his perks, level and present health over it. The level
 * enters through two factors, one for health and armour and one for damage, while perks enter
 * through getUnitValue and the weapon methods. afterBattle brings the outcome back as a
 * percentage, the form in which health is saved.
 */
#include "base/helpers.h"
#include "rules/allies/ally.h"
#include "rules/battle/battle.h"

// Companions as fighters: the only place where a level turns into strength.
namespace vastel {

namespace {

constexpr double kToughnessPerLevel = 0.15, kDamagePerLevel = 0.29;
constexpr Key kPerkValues[] = {"speed", "dodgeChance",     "maxMove",     "maxUseWeapon",
                               "isFly", "isCounterAttack", "isFreeAttack"};

const Value& unitOf(const Value& info) {
  return main::battle->unit.get(main::ally->get(info["id"], "unitId"));
}

// At level 4 the factor is 1 + 0.15 * 4 = 1.6, so a base of 100 becomes 160.
double toughened(const Value& info, Key field) {
  return math2::round(unitOf(info)[field].number() * (1 + kToughnessPerLevel * info["level"].number()));
}

// The entry shares its table with the caller's, so the writes land there although it is passed by
// value. Fields that the changes don't name stay.
void overwrite(Value entry, const Value& changes) {
  for (const auto& [field, value] : changes) entry.set(field, value);
}

}  // namespace

std::vector<Value> Allies::getUnitList() const {
  std::vector<Value> units;
  for (const Value& info : getHaveInfoList()) {
    const Value& ally = get(info["id"]);
    // A copy, because the writes below would otherwise change the common unit record.
    Value unit = copy2(unitOf(info));
    unit.set("id", ally["id"])
        .set("allyId", ally["id"])
        .set("unitId", ally["unitId"])
        .set("name", ally["name"]);
    for (const Key key : kPerkValues) unit.set(key, getUnitValue(info, key));
    const double hpMax = getBattleHp(info);
    // Saved hp is a percentage: 50 with an hpMax of 160 gives 80 points.
    unit.set("hpMax", hpMax).set("hp", math2::round(info["hp"].number() / 100 * hpMax));
    unit.set("armor", getBattleArmor(info)).set("weaponList", getWeaponList(info));
    units.push_back(unit.set("iconLayer", getIconLayer(info).copy()));
  }
  return units;
}

// Numbers from perks add up on the base, so a speed of 5 with perks of 1 and 2 gives 8. Other
// values, such as a flag, replace what was there, and the later perk wins.
Value Allies::getUnitValue(const Value& info, Key key) const {
  Value value = unitOf(info)[key];
  for (const Value& perk : getPerkObjList(info))
    if (perk.has(key)) value = perk[key].isNumber() ? Value(value.number() + perk[key].number()) : perk[key];
  return value;
}

double Allies::getBattleHp(const Value& info) const { return toughened(info, "hp"); }

double Allies::getBattleArmor(const Value& info) const { return toughened(info, "armor"); }

double Allies::getDamageMult(const Value& info) const { return 1 + kDamagePerLevel * info["level"].number(); }

Value Allies::getWeaponList(const Value& info) const {
  Value weapons = Value::table();
  combine2(weapons, {unitOf(info)["weaponList"].copy()});
  for (const Value& perk : getPerkObjList(info)) {
    const Value& weapon = perk["weapon"];
    if (!weapon) continue;
    // Positions count from 1 and 0 means not found: the perk either changes a weapon he has or
    // brings a new one.
    if (const int known = getPosFromObjList(weapons, weapon["id"]))
      overwrite(weapons[known], weapon);
    else
      weapons.push(weapon);
  }
  for (Value weapon : weapons.items()) weapon.set("damageMult", getDamageMult(info));
  return weapons;
}

// Here the damage itself is scaled, while getWeaponList leaves it and hands over damageMult. At
// level 2 the factor is 1.58, so 10 to 20 becomes 16 to 32.
Value Allies::getWeaponObj(const Value& info, const Value& entry) const {
  Value weapon = entry.copy();
  for (const Value& perk : getPerkObjList(info))
    if (perk["weapon"]["id"] == entry["id"]) overwrite(weapon, perk["weapon"]);
  const Value damage = weapon["damage"] ? weapon["damage"] : main::battle->weapon.get(entry["id"], "damage");
  if (!damage) return weapon;
  const auto scaled = [&](int end) { return math2::round(damage[end].number() * getDamageMult(info)); };
  return weapon.set("damage", Value::list({scaled(1), scaled(2)}));
}

void Allies::afterBattle(Key allyId, double hp, double hpMax) {
  Value info = getObjInfo(allyId);
  if (!info) return;
  change(Value::record({{"id", allyId}, {"food", -main::config->game.get("allyFoodPerBattle").number()}}));
  // 37 points of 160 are saved as 23. Without an hpMax there is nothing to divide by, and hp isn't
  // written.
  if (hpMax > 0) info.set("hp", math2::limit(math2::round(hp / hpMax * 100), 0, 100));
}

}  // namespace vastel
