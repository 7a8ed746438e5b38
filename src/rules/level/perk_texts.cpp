/*
 * Turns effects into lines for the player: a label is sought through a row of fallbacks, the value
 * is written as its configured form says, and lineOf joins the two. getDescription settles on a
 * perk and its level and joins the lines of getEffectLines, which sends each kind of effect to the
 * method that words it. The level and the wish to see the previous value are passed down as
 * arguments, and no state is kept between calls.
 */
#include <cmath>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/battle/units/description.h"
#include "rules/items/itemlist.h"
#include "rules/level/perk.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/effect_totals.h"

// Effects in words, whoever has them: perks, diseases, the weather, worn things, fighters. The configuration
// says how a value reads; the wording stands in the texts under the same key.
namespace vastel {

namespace {

constexpr Key kAll = "all";

// Works on the absolute value and puts the sign in front, rounded to two decimals: -0.125 as a
// percentage becomes 12.5 with a minus. Either notPlus drops only the plus; a minus is always
// shown. Where a form has several marks, percent goes before weight and weight before speed.
std::string numberText(double value, const Value& form, bool notPlus) {
  const std::string sign = value < 0 ? "-" : value > 0 && !notPlus && !form["notPlus"] ? "+" : "";
  const auto size = [&](double mult) { return figure(math2::round(std::abs(value) * mult * 100) / 100); };
  if (form["isPercent"]) return sign + size(100) + "%";
  if (form["isWeight"]) return sign + converter::getItemWeight(std::abs(value));
  return sign + size(1) + (form["isKm"] ? " " + tr("kmh") : "");
}

std::string valueText(const Value& value, const Value& form, bool notPlus) {
  if (value.isNumber()) return numberText(value.number(), form, notPlus);
  // Two values are a range and are written as percentages whatever the form says.
  if (value.length() == 2)
    return converter::numberToPercent(value[1].number(), true) + "–" +
           converter::numberToPercent(value[2].number(), true);
  return value ? value.str() : tr("buttons.no");
}

// The label with its value. What is simply so needs none.
std::string lineOf(const std::string& label, const Value& form, const EffectText& effect) {
  if (effect.value.isNothing() || effect.value == Value(true)) return label;
  const std::string value = valueText(effect.value, form, effect.notPlus);
  std::string line =
      label.find("<num>") == std::string::npos ? caption(label, value) : fillIn(label, {{"num", value}});
  if (effect.valueAll) line += " (" + effect.valueAll.str() + ")";
  return line;
}

// Candidates that are not text, such as a table found under the same key, are passed over. The
// last resort is the key itself, so a missing wording shows up as its id.
std::string firstText(std::initializer_list<Value> candidates, Key otherwise) {
  for (const Value& candidate : candidates)
    if (candidate.isText()) return candidate.str();
  return otherwise.text();
}

Value textOf(const Value& form) { return form["textId"] ? strings.get(form["textId"].path()) : Value(); }

// What the player calls an item, or all things of a tag.
std::string nameOf(Key tag) {
  return firstText(
      {strings["perkTag"][tag], main::itemlist->table[tag]["name"], strings[tag]["name"], strings[tag]}, tag);
}

// An effect on some things only.
std::string groupLine(const std::string& label, const Value& form, Key tag, const EffectText& effect) {
  // An effect on all things needs no name of a group, so the plain line is enough.
  if (tag.isNone() || tag == kAll) return lineOf(label, form, effect);
  return lineOf(tr("perkText.ofThings", {{"text", label}, {"name", nameOf(tag)}}), form, effect);
}

}  // namespace

std::string Perks::getEffectText(const EffectText& effect) const {
  // A form handed in with the effect replaces the configured one as a whole; the two are not
  // mixed.
  const Value& form = effect.effectData ? effect.effectData : config.table["perkEffectTextTable"][effect.id];
  const std::string label = firstText(
      {effect.text, form["text"], textOf(form), strings["perkEffect"][effect.id], strings[effect.id]},
      effect.id);
  return lineOf(label, form, effect);
}

std::string Perks::getItemEffectText(const EffectText& effect) const {
  const Value& form = config.table["perkItemEffectTextTable"][effect.id];
  const std::string label = firstText({effect.text, strings["perkEffect"][effect.id]}, effect.id);
  return groupLine(label, form, effect.tag, effect);
}

std::string Perks::getWeaponEffectText(const EffectText& effect) const {
  const Value& own = config.table["perkWeaponEffectTextTable"][effect.id];
  // A weapon effect without a form of its own reads like the item effect of the same id.
  const Value& form = own ? own : config.table["perkItemEffectTextTable"][effect.id];
  const std::string label =
      firstText({effect.text, textOf(form), strings["perkEffect"][effect.id]}, effect.id);
  // The group is the third part of the first condition. Where that is not text, the effect is
  // worded as one on all weapons.
  const Value& tag = effect.need[1][3];
  return groupLine(label, form, tag.isText() ? Key(tag) : kAll, effect);
}

std::string Perks::getDamageResistText(const EffectText& effect) const {
  const Value& forms = config.get("perkResistTextTable");
  // A kind of damage with its own form is worded by it alone. Any other takes the general wording,
  // with the item's name in quotes if the id is that of an item.
  if (const Value& form = forms[effect.id]; form && effect.id != kAll)
    return lineOf(firstText({textOf(form)}, effect.id), form, effect);
  std::string label = firstText({textOf(forms[kAll])}, effect.id);
  if (const Value& item = main::itemlist->table[effect.id]) label += " \"" + item["name"].str() + "\"";
  return lineOf(label, forms[kAll], effect);
}

std::vector<std::string> Perks::getEffectLines(const Value& perk, int level, bool isValuePrevious) const {
  std::vector<std::string> lines;
  // The effect comes in by value because its value and valueAll are filled in here. The form
  // passed along serves only the previous value; the wording method looks up its own for the
  // current one.
  const auto add = [&](auto inWords, EffectText effect, const Value& values, const Value& form) {
    effect.value = atLevel(values, level);
    // An effect that does nothing at this level gets no line, even if it did something at the
    // level before.
    if (!effect.value || effect.value == Value(0)) return;
    // Going from 0.1 at level 2 to 0.2 at level 3, the line shows 0.2 and then the 0.1 in
    // brackets. An unchanged value gets no brackets.
    if (const Value& before = atLevel(values, level - 1); isValuePrevious && before != effect.value)
      effect.valueAll = tr("perkText.before", {{"num", valueText(before, form, false)}});
    lines.push_back((this->*inWords)(effect));
  };
  for (const auto& [key, values] : perk["effect"])
    add(&Perks::getEffectText, {.id = key}, values, config.get("perkEffectTextTable", key));
  for (const auto& [key, values] : perk["effectWeapon"])
    add(&Perks::getWeaponEffectText, {.id = key, .need = perk["need"]}, values,
        config.get("perkWeaponEffectTextTable", key));
  for (const auto& [position, effect] : perk["effectWeaponEffectList"])
    add(&Perks::getWeaponEffectText, {.id = effect["id"], .need = perk["need"]}, effect["chance"],
        config.get("perkWeaponEffectTextTable", effect["id"]));
  for (const Key group : kItemEffects)
    for (const auto& [tag, values] : perk[group])
      add(&Perks::getItemEffectText, {.id = group, .tag = tag}, values,
          config.get("perkItemEffectTextTable", group));
  for (const auto& [position, disease] : perk["immunityDiseaseList"])
    lines.push_back(tr("perkText.immunity", {{"name", main::disease->get(disease, "name")}}));
  // A perk that speaks in its own words leaves out its battle perk's description, but keeps the
  // lines for its other effects below its own text.
  if (const Value& battlePerk = atLevel(perk["battlePerkId"], level); battlePerk && !perk["isTextEffect"])
    lines.push_back(battle::getPerkDescription(battlePerk).text);
  // What no number tells, the perk says in its own words.
  if (perk["isTextEffect"]) lines.insert(lines.begin(), perk["text"].str());
  // Must come last, since the battle description and the perk's own text may both be empty and
  // would leave blank lines.
  std::erase(lines, "");
  return lines;
}

PerkDescription Perks::getDescription(const DescribedPerk& which) const {
  const Value& perk = which.obj ? which.obj : table[which.id];
  if (!perk) return {};
  // Without a given level the held one counts, and a perk not yet held is described at level 1.
  const int level = which.level > 0 ? which.level : std::max(getLevel(perk["id"]), 1);
  PerkDescription description;
  description.name = firstText({perk["name"]}, perk["id"]);
  // A perk with a single level shows no number after its name.
  description.nameLevel =
      description.name + (perk["levelList"].length() > 1 ? " " + std::to_string(level) : "");
  for (const std::string& line : getEffectLines(perk, level, which.isValuePrevious))
    description.text += (description.text.empty() ? "" : "\n") + line;
  return description;
}

}  // namespace vastel
