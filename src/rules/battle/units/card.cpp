/*
 * Puts a unit into words and pictures: a description, a card of entries, groups of icons, the
 * layers of its token and the stain it leaves. Effects pass through getSortedEffects and
 * addToGroups, which stacks the like ones; getPerkAndEffectDataList builds the card from such
 * groups along with weapons, ground, abilities and perks, and getDescription appends the card when
 * asked. The unit is only read.
 */
#include "rules/battle/units/card.h"

#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/battle/battle.h"
#include "rules/battle/grid/cell.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/level/perk.h"
#include "services/storage/cache.h"

namespace vastel::battle {

namespace {

// Its effects as they came, then the diseases: the good ones first, each sort by name.
std::vector<const Effect*> getSortedEffects(const Unit& unit, Key tag = {}) {
  // The sort starts at the first disease and runs to the end, so it relies on getEffectList giving
  // diseases last; without a disease nothing is moved. In the pair false comes before true, hence
  // the negated tag puts buffs in front.
  std::vector<const Effect*> list = unit.getEffectList(tag);
  std::ranges::stable_sort(
      std::ranges::find_if(list, &Effect::isDisease), list.end(), {},
      [](const Effect* disease) { return std::pair(!disease->hasTag("buff"), disease->getName()); });
  return list;
}

template <class Match>
void addToGroups(std::vector<EffectGroup>& groups, const Modifier& modifier, Match isAlike) {
  // A newcomer is compared with the first member of each group only, so what isAlike tests must be
  // the same for the whole group.
  for (EffectGroup& group : groups)
    if (group.obj->objId == modifier.objId && isAlike(*group.obj)) {
      ++group.stack;
      return;
    }
  // The painkiller mark is set when the group is opened, and later members don't change it.
  groups.push_back({.obj = &modifier,
                    .isTraumaPainkiller = modifier.hasTag("trauma") && main::cache->get("isPainkiller")});
}

std::string getValueText(Key id, double value) {
  return main::perk->getEffectText({.id = id, .value = value});
}

std::string getSummonedNames(const Weapon& weapon) {
  std::vector<std::string> seen;
  std::string names;
  // Names are compared, not ids, so kinds that share a name appear once: A, B, A becomes "A, B".
  for (const Key unitId : weapon.spawning.spawnUnits) {
    const std::string name(main::battle->unit.get(unitId, "name").text());
    if (std::ranges::count(seen, name)) continue;
    names += (seen.empty() ? "" : ", ") + name;
    seen.push_back(name);
  }
  return names;
}

void addWeapons(std::vector<CardEntry>& card, const Unit& unit) {
  const auto add = [&](Key id, const std::string& name, const Weapon& weapon, const std::string& line) {
    const std::string range = caption(tr("range"), std::to_string(weapon.range));
    card.push_back({.id = id, .name = name, .text = range + "\n" + line, .isWeapon = true});
  };
  // The list is ranked, so the first healer is the best one. If its record has no healing the
  // entry is left out, even when a weaker healer has some.
  if (const auto healing = unit.getWeaponList({.isHeal = true, .notNeedAll = true});
      !healing.empty() && healing[0]->record["healing"]) {
    const Spread& amount = healing[0]->healing;
    add("weapon_heal", tr("healingAlly"), *healing[0],
        caption(tr("diseases.healValuePlus"), Value(amount.min).str()) + "-" + Value(amount.max).str());
  }
  if (const auto calling = unit.getWeaponList({.isSummon = true, .notNeedAll = true}); !calling.empty())
    add("weapon_summon", tr("summonAlly"), *calling[0], caption(tr("summon"), getSummonedNames(*calling[0])));
}

void addGround(std::vector<CardEntry>& card, const Cell& cell) {
  Description ground;
  if (cell.isRangeBonus) ground.add(getValueText("rangeFiring", 1));
  if (cell.isIgnoreWall) ground.add(tr("ignoreWallForShooting"));
  // The same missChance that getGroundChances adds to a shot at this cell is shown from the side
  // of the one who stands here, as dodging.
  if (cell.isCover && cell.missChance > 0) ground.add(getValueText("dodgeChance", cell.missChance));
  if (!ground.text.empty()) card.push_back({.id = "cell_cover", .name = tr("terrain"), .text = ground.text});
}

void addAbilities(std::vector<CardEntry>& card, const Unit& unit) {
  const auto add = [&](bool hasIt, Key id, std::string name, std::string text) {
    if (hasIt) card.push_back({.id = id, .name = std::move(name), .text = std::move(text)});
  };
  const std::string once = " " + tr("oneTimePerStep");
  add(static_cast<bool>(unit.record["isFly"]), "isFry", tr("fly"), tr("fly_text"));
  add(unit.isLucky, "isLucky", tr("lucky"), tr("perkTable.lucky.text"));
  add(unit.isExecutioner, "isExecutioner", tr("perkTable.executioner.name"),
      tr("perkTable.executioner.text"));
  add(unit.isFriendlyFire, "isFriendlyFire", tr("perkTable.friendly_fire.name"),
      tr("perkTable.friendly_fire.text"));
  // These two ask whether the unit has such a weapon, not whether it is ready, so the entries stay
  // after the attack of the step is spent.
  add(unit.haveCounterAttack(), "isCounterAttack", tr("counterAttack"), tr("counterAttackDesc") + once);
  add(unit.haveFreeAttack(), "isFreeAttack", tr("freeAttack"), tr("freeAttackDesc") + once);
  add(unit.is("isIgnoreCounterAttack"), "isIgnoreCounterAttack", tr("perk"), tr("ignoreCounterAttack"));
  add(unit.is("isIgnoreFreeAttack"), "isIgnoreFreeAttack", tr("perk"), tr("ignoreFreeAttack"));
}

}  // namespace

std::vector<EffectGroup> getEffectIconGroupList(const Unit& unit) {
  std::vector<EffectGroup> groups;
  // Every instance of one id shares an icon, whatever its strength or time left.
  const auto always = [](const Modifier&) { return true; };
  for (const Perk& perk : unit.perkList)
    if (perk.record["isUnitIcon"] && perk.check(unit)) addToGroups(groups, perk, always);
  for (const Effect* effect : getSortedEffects(unit)) addToGroups(groups, *effect, always);
  return groups;
}

std::vector<EffectGroup> getEffectGroupList(const Unit& unit, Key tag) {
  std::vector<EffectGroup> groups;
  for (const Effect* effect : getSortedEffects(unit, tag))
    addToGroups(groups, *effect, [&](const Modifier& first) {
      // The groups here are filled with effects alone, so the cast down holds. A disease never
      // joins another; of effects with one id, two of flat damage 2 for 3 rounds stack, and one of
      // 2 for 1 round opens a second group.
      const auto& other = static_cast<const Effect&>(first);
      return !effect->isDisease && !other.isDisease && other.damage.flat == effect->damage.flat &&
             other.durationInRound == effect->durationInRound;
    });
  return groups;
}

std::vector<CardEntry> getPerkAndEffectDataList(const Unit& unit) {
  std::vector<CardEntry> card;
  if (!unit.isHero) addWeapons(card, unit);
  if (const Cell* cell = unit.getCell()) addGround(card, *cell);
  addAbilities(card, unit);
  for (const Perk& perk : unit.perkList) {
    // A perk with isVisibleAccess shows only while its check passes; one without either flag shows
    // even when it fails.
    if (perk.record["notVisible"] || (perk.record["isVisibleAccess"] && !perk.check(unit))) continue;
    const Description words = getDescription(perk, &unit);
    card.push_back({.id = perk.objId, .name = words.name, .text = words.text});
  }
  for (const EffectGroup& group : getEffectGroupList(unit)) {
    const auto& effect = static_cast<const Effect&>(*group.obj);
    const Description words = getDescription(effect, &unit, group.stack);
    card.push_back({.id = effect.objId,
                    .name = words.name,
                    .text = words.text,
                    .isEffect = true,
                    .isBuff = effect.hasTag("buff"),
                    .icon = std::string(effect.record["icon"].text()),
                    .stack = group.stack,
                    .isTraumaPainkiller = group.isTraumaPainkiller});
  }
  return card;
}

Description getDescription(const Unit& unit, bool isPerkText) {
  const auto outOf = [](const std::string& name, int now, int most) {
    return caption(name, std::to_string(now) + "/" + std::to_string(most));
  };
  Description words;
  words.name = unit.name;
  words.add(outOf(tr("hp"), unit.hp, unit.hpMax));
  if (unit.armor > 0) words.add(outOf(tr("armor_stat"), unit.armor, unit.armorMax));
  // Read from the record, not through getEffectValue as getMissChance does.
  for (const Key key : {Key("missChance"), Key("dodgeChance")})
    if (const double own = unit.record[key].number(); own > 0) words.add(getValueText(key, own));
  words.add(caption(tr("move_range"), Value(unit.getSpeed()).str()));
  if (!isPerkText) return words;
  const std::vector<CardEntry> card = getPerkAndEffectDataList(unit);
  if (!card.empty()) words.add("\n" + caption(tr("perks")));
  for (const CardEntry& entry : card) words.add("- " + entry.name + "\n" + entry.text + "\n");
  return words;
}

Value getLayerList(const Unit& unit) {
  // The loop below writes into the layers, so both lists are copied; otherwise one unit's icon
  // would end up in its record or in the config shared by all units.
  const Value own = unit.record["layerList"] ? copy2(unit.record["layerList"]) : Value::table();
  const Value layers = glue2(own, copy2(main::battle->config.get("unitLayerList")));
  for (Value layer : layers.items()) {
    const Key id = layer["id"];
    if (id == "bg" || id == "icon")
      for (const auto& [key, value] : unit.record[id == "bg" ? Key("bgLayer") : Key("iconLayer")])
        layer.set(key, value);
    if (id == "radIcon" && unit.record["iconLayer"]["isRadIcon"]) layer.set("isVisible", true);
  }
  return layers;
}

DeathLayer getDeathLayer(const Unit& unit, Random& random) {
  // The field's presence decides, not its content: a deathLayer without imageFile keeps the
  // default stain away.
  const Value& layer =
      unit.record.has("deathLayer") ? unit.record["deathLayer"] : main::battle->config.get("deathLayer");
  const Keys stains = keysOf(layer["imageFile"]);
  if (stains.empty()) return {};
  const Key stain = random.pick(stains);
  return {"image/battle/terrain/" + stain.text() + ".png", std::string(layer["blendMode"].text())};
}

}  // namespace vastel::battle
