/*
 * Puts effects and perks into words: a name, a text of joined lines and a list that pairs an id
 * and an amount with its line. Both getDescription functions first let the record word itself
 * through addOwnLines, go to addNumbers only when that returns false, and then append what applies
 * in either case. Some lines are added only while the text is still empty, so the order of the
 * calls decides what is shown.
 */
#include "rules/battle/units/description.h"

#include "base/text.h"
#include "base/wording.h"
#include "rules/battle/battle.h"
#include "rules/battle/conditions.h"
#include "rules/battle/units/unit.h"
#include "rules/level/perk.h"

namespace vastel::battle {

namespace {

std::string percent(double share) { return std::to_string(rounded(share * 100)) + "%"; }

const Value& labelOf(const Modifier& modifier, Key lineId) {
  return modifier.record["effectTextTable"][lineId];
}

// The lines that a record words for itself; false when it leaves that to its numbers.
template <class Kind>
bool addOwnLines(Description& words, const Kind& modifier, int level) {
  if (modifier.record["isOnlyText"]) {
    words.add(std::string(modifier.record["text"].text()));
    return true;
  }
  for (const auto& [position, entry] : modifier.record["textEffectList"]) {
    Value value = entry["value"];
    // An entry without a value says where to find one: a table is a path whose first key goes to
    // get and the next three into what that returns, anything else is a single field. Kind stays a
    // template parameter because get isn't virtual; through a Modifier reference an effect would
    // show its record's damage instead of the current one.
    if (const Value& path = entry["valueId"]; !value && path)
      value = path.isTable() ? modifier.get(path[1]).get(path[2], path[3], path[4]) : modifier.get(path);
    words.add(main::perk->getEffectText({.value = atLevel(value, level), .effectData = entry}));
  }
  return static_cast<bool>(modifier.record["textEffectList"]);
}

void addArmor(Description& words, const Modifier& modifier) {
  if (const Value& armor = modifier.record["addArmor"])
    words.add(caption(tr("armor_stat"), "+" + std::to_string(rounded(armor.number()))));
}

// For one that has nothing else to show.
void addResist(Description& words, const Modifier& modifier, bool notPlus) {
  // The test is repeated for each tag, so the loop goes on past tags without a text and adds
  // nothing after the first that has one.
  for (const auto& [tag, resist] : modifier.resistTable)
    if (words.text.empty())
      words.add(main::perk->getDamageResistText({.id = tag, .value = resist, .notPlus = notPlus}));
}

// "Damage a turn: 12", or "Damage a turn: 10% (12)".
void addAmount(Description& words, Key id, const std::string& label, const Amount& amount, int total) {
  if (!amount) return;
  std::string figure = std::to_string(total);
  // With a carrier whose pool is 120, a share of 0.1 gives "10% (12)". Without a carrier the share
  // comes to 0 and only "10%" is left, unless a flat part fills the brackets.
  if (amount.part) figure = percent(*amount.part) + (total ? " (" + figure + ")" : "");
  words.add(id, total, caption(label, figure));
}

void addNumbers(Description& words, const Effect& effect, const Unit* carrier, int stack) {
  const int level = std::max(getObjValue(effect.level, {.unit1 = carrier, .effect1 = &effect}).whole(), 1);
  for (const auto& [key, given] : effect.effect) {
    Value value = atLevel(given, level);
    // Only numbers multiply: three of an effect worth 2 say 6, but a flag stays as it is.
    if (value.isNumber()) value = value.number() * stack;
    words.add(key, value, main::perk->getEffectText({.id = key, .value = value}));
  }
  addAmount(words, "healing", tr("diseases.healValuePlus"), effect.healing,
            effect.getHealing(carrier) * stack);
  addAmount(words, "damage", tr("damagePerTurn"), effect.damage, effect.getDamage(carrier) * stack);
  addAmount(words, "damageHp", tr("damageHpPerTurn"), effect.damageHp, effect.getDamageHp(carrier) * stack);
  addAmount(words, "damageArmor", tr("damageArmorPerTurn"), effect.damageArmor,
            effect.getDamageArmor(carrier) * stack);
  constexpr Key kWear = "craftItemDurability";
  for (const auto& [tag, value] : effect.record[kWear])
    words.add(kWear, value,
              main::perk->getItemEffectText(
                  {.id = kWear, .tag = tag, .value = value, .text = labelOf(effect, kWear)}));
  for (const auto& [key, value] : effect.record["effectWeapon"])
    words.add(key, value,
              main::perk->getWeaponEffectText(
                  {.id = key, .need = effect.record["need"], .value = value, .text = labelOf(effect, key)}));
  addArmor(words, effect);
}

void addNumbers(Description& words, const Perk& perk, const Unit* carrier, int level) {
  for (const auto& [key, given] : perk.effect) {
    // Only the key is taken from the table; the value is asked of the perk for this carrier and
    // level.
    const Value value = perk.getValue(key, carrier, level);
    words.add(key, value, main::perk->getEffectText({.id = key, .value = value, .text = labelOf(perk, key)}));
  }
  if (perk.healing || perk.healingPart) {
    const int healing = perk.getHealing(carrier, level);
    const EffectText share{
        .id = "healingPart", .value = atLevel(perk.healingPart, level), .valueAll = healing};
    const EffectText flat{.id = "healing", .value = healing, .text = labelOf(perk, "healing")};
    // Either text goes under the id "healing" with the whole sum as its amount, so a reader of
    // effectList needn't tell a share from flat healing.
    words.add("healing", healing, main::perk->getEffectText(perk.healingPart ? share : flat));
  }
  addArmor(words, perk);
  addResist(words, perk, true);
}

}  // namespace

Description getDescription(const Effect& effect, const Unit* carrier, int stack) {
  Description words;
  words.name = effect.getName();
  if (!addOwnLines(words, effect, 1)) addNumbers(words, effect, carrier, stack);
  // Must come before the turns: their line would fill the text and hide both the resistance and
  // the fallback to the record's own text.
  addResist(words, effect, false);
  if (words.text.empty()) words.add(std::string(effect.record["text"].text()));
  if (const int turns = effect.durationInRound.value_or(0); turns > 0)
    words.add("durationInRound", turns, tr("durationTurn", {{"num", turns}}));
  return words;
}

Description getDescription(const Perk& perk, const Unit* carrier) {
  Description words;
  words.name = perk.getName();
  const int level = std::max(perk.getLevel(carrier).value_or(1), 1);
  if (!addOwnLines(words, perk, level)) addNumbers(words, perk, carrier, level);
  if (const auto& block = perk.afterDamageMeleeEnemy; block && block->addEffect) {
    // A block that names no chance counts as certain and says 100%.
    const double chance = block->record["addEffect"]["chance"].number(1);
    words.add("afterDamageMeleeEnemy", chance,
              tr("damage_melee_add_effect") + " " + block->addEffect->getName() + " " + percent(chance));
  }
  return words;
}

Description getPerkDescription(Key perkId) {
  const Value& record = main::battle->perk.table[perkId];
  return record ? getDescription(Perk(record)) : Description();
}

}  // namespace vastel::battle
