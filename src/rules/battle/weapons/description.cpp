/*
 * Builds the card of a weapon: its name, icon, damage and a text with one property after another.
 * The text grows line by line, with effects described by a helper of their own. Asked by id, it
 * first makes a weapon without an owner, so the figures are free of perks, difficulty and unit
 * bonuses.
 */
#include "base/text.h"
#include "base/wording.h"
#include "rules/battle/battle.h"
#include "rules/battle/weapons/catalogue.h"
#include "rules/items/itemlist.h"
#include "rules/level/perk.h"

// A weapon in words.
namespace vastel::battle {

namespace {

std::string describe(const Effect& effect) {
  std::string text = "- " + effect.getName();
  // Shown only when the record names a chance; 0.25 becomes 25%.
  if (effect.record["chance"]) text += " " + figure(rounded(effect.chance * 100)) + "%";
  if (effect.damage.flat) text += "\n " + caption(tr("damagePerTurn"), figure(*effect.damage.flat));
  if (effect.durationInRound && main::battle->effect.get(effect.objId, "durationInRound"))
    text += "\n " + tr("durationTurn", {{"num", *effect.durationInRound}});
  return text;
}

}  // namespace

WeaponDescription Weapons::getDescription(const Weapon& weapon, bool notAp) const {
  const Spread damage = weapon.getDamage();
  std::string text;
  const auto add = [&](const std::string& line) { text += (text.empty() ? "" : "\n") + line; };

  if (weapon.isWeapon) add(caption(tr("damage"), figure(damage.min)) + "-" + figure(damage.max));
  add(caption(tr("range"), figure(weapon.range)));
  if (!notAp) add(caption(tr("action_points"), figure(weapon.ap)));
  // The perk text takes the bonus, not the multiplier: 1.5 is passed on as 0.5, and a plain 1 gets
  // no line.
  if (const double mult = weapon.getDamageArmorMult(); mult != 1)
    add(main::perk->getEffectText({.id = "damageArmorMult", .value = mult - 1}));
  if (!weapon.effectList.empty()) add(caption(tr("events.buff")));
  for (const Effect& effect : weapon.effectList) add(describe(effect));
  // Ammo that is the weapon's own item isn't mentioned.
  if (weapon.ammo && weapon.ammo->id != weapon.itemId)
    if (const Value& item = main::itemlist->get(weapon.ammo->id))
      add(caption(tr("using"), item["name"].str()) + " x" + figure(weapon.ammo->count));

  return {.name = weapon.record["name"] ? weapon.record["name"].str() : weapon.id.text(),
          .icon = std::string(weapon.record["icon"].text()),
          .isArmorPiercing = weapon.isArmorPiercing,
          .damage = damage,
          .text = text};
}

WeaponDescription Weapons::getDescription(Key weaponId, bool notAp) const {
  const std::unique_ptr<Weapon> weapon = newObj(Value::record({{"id", weaponId}}), nullptr);
  // An unknown id gives an empty description, not an error.
  return weapon ? getDescription(*weapon, notAp) : WeaponDescription();
}

}  // namespace vastel::battle
