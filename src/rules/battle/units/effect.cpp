/*
 * Builds effects from catalogue entries, lays them on units and carries them through their turns.
 * offer asks checkAdd and then calls addToUnit; from there beginRound turns what a unit carries
 * into damage or healing, endingRound counts down, and verifyAll takes off what has run out and
 * lays what follows. They share the unit's effectList. Laying an effect can also change the unit's
 * side and armour, which remove takes back, so an effect mustn't be erased from the list directly.
 */
#include "rules/battle/units/effect.h"

#include "base/helpers.h"
#include "engine/log.h"
#include "rules/battle/after_event.h"
#include "rules/battle/battle.h"
#include "rules/battle/conditions.h"
#include "rules/battle/field_table.h"
#include "rules/battle/fight.h"
#include "rules/battle/units/unit.h"

namespace vastel::battle {

namespace {

const FieldTable<Effect> kFields = {
    {"chance", &Effect::chance},
    {"isAddChanceForWeak", &Effect::isAddChanceForWeak},
    {"isStack", &Effect::isStack},
    {"addArmor", &Effect::addArmor},
    {"isCharmEnemy", &Effect::isCharmEnemy},
    {"isTransferEffectOnEnemy", &Effect::isTransferEffectOnEnemy},
};

template <class Number>
std::optional<Number> given(const Value& value) {
  // Nothing and 0 differ here: a durationInRound of 0 has run out, while a missing one lasts until
  // the effect is removed. For an int the fraction is cut, not rounded, so 2.7 turns become 2.
  if (!value.isNumber()) return {};
  return static_cast<Number>(value.number());
}

Amount amountOf(const Value& record, Key flat, Key part) {
  return {given<double>(record[flat]), given<double>(record[part])};
}

int resisted(const Effect& effect, const Unit* unit, int amount) {
  return unit ? rounded(amount * (1 - effect.getUnitResist(*unit))) : amount;
}

int poolOf(const Unit* unit) { return unit ? unit->hpMax + unit->armorMax : 0; }

// The side that a charmed unit takes. Nobody joins the survivor's own faction, whose fall ends the battle.
Key getCharmFaction(const Effect& charm) {
  Key faction = charm.record["factionId"];
  if (faction.isNone()) faction = charm.enemy ? charm.enemy->factionId : Key("hater");
  return faction == kHeroFaction ? kAllyFaction : faction;
}

}  // namespace

TargetRule::TargetRule(const Value& record)
    : isNearestSelf(record["isNearestSelf"]),
      isNearestUnit(record["isNearestUnit"]),
      isAlly(record["isNearestAlly"] || record["isAlly"]),
      isEnemy(record["isNearestEnemy"] || record["isEnemy"]),
      isHeroAlly(record["isHeroAlly"]),
      isHeroEnemy(record["isHeroEnemy"]),
      isHeal(record["isHeal"]),
      needUnitTags(keysOf(record["needUnitTags"])) {}

Modifier::Modifier(const Value& fields)
    : record(fields),
      objId(fields["id"]),
      tagList(keysOf(fields["tagList"])),
      effect(fields["effect"]),
      level(fields["level"]),
      resistTable(fields["resistTable"]),
      immunityEffect(keysOf(fields["immunityEffect"])),
      addAfterDeath(AfterEvent::make(fields["addAfterDeath"])),
      afterDamageMeleeEnemy(AfterEvent::make(fields["afterDamageMeleeEnemy"])) {}

Value Modifier::complete(const Registry& catalogue, const Value& entry) {
  const Key id = entry.isTable() ? Key(entry["id"]) : Key(entry);
  const Value& known = catalogue.get(id);
  if (id.isNone() || !known) {
    engine::logOnce("ERROR: " + catalogue.id + " has no " + id.text());
    return {};
  }
  // An entry with overrides is copied before glue2 fills its gaps, so the caller's table stays as
  // it was. One with only an id gets the catalogue's own record, which mustn't be changed in
  // place.
  return entry.count() > 1 ? glue2(copy2(entry), known) : known;
}

Effect::Effect(const Value& fields)
    : Modifier(fields),
      stackLimit(given<int>(fields["stackLimit"])),
      durationInRound(given<int>(fields["durationInRound"])),
      targets(fields),
      damage(amountOf(fields, "damage", "damagePart")),
      damageHp(amountOf(fields, "damageHp", "damageHpPart")),
      damageArmor(amountOf(fields, "damageArmor", "damageArmorPart")),
      healing(amountOf(fields, "healing", "healingPart")) {
  kFields.fill(*this, fields);
}

std::optional<Effect> Effect::newObj(const Value& entry) {
  const Value fields = complete(main::battle->effect, entry);
  if (!fields) return {};
  return Effect(fields);
}

std::vector<Effect> Effect::newObjList(const Value& entries) {
  std::vector<Effect> list;
  for (const Value& entry : entries.items())
    if (std::optional<Effect> made = newObj(entry)) list.push_back(std::move(*made));
  return list;
}

// Saves only those fields of the record that differ from the catalogue. Turns, flat damage and
// flat healing go beside them because they change on the effect while the record stays the same;
// restore puts them over what newObj reads from it. The enemy is kept as an id, 0 for nobody.
Value Effect::keep() const {
  const Value& known = main::battle->effect.get(objId);
  Value entry = Value::record({{"id", objId}});
  for (const auto& [key, value] : record)
    if (!(value == known[key])) entry.set(key, value);
  return Value::record({{"entry", entry},
                        {"left", durationInRound ? Value(*durationInRound) : Value()},
                        {"damage", damage.flat ? Value(*damage.flat) : Value()},
                        {"healing", healing.flat ? Value(*healing.flat) : Value()},
                        {"isSelfAdd", isSelfAdd},
                        {"factionIdOld", factionIdOld},
                        {"enemy", enemy ? enemy->id : 0}});
}

std::optional<Effect> Effect::restore(const Value& kept, const Fight& fight) {
  std::optional<Effect> effect = newObj(kept["entry"]);
  if (!effect) return {};
  effect->durationInRound = given<int>(kept["left"]);
  effect->damage.flat = given<double>(kept["damage"]);
  effect->healing.flat = given<double>(kept["healing"]);
  effect->isSelfAdd = static_cast<bool>(kept["isSelfAdd"]);
  effect->factionIdOld = kept["factionIdOld"];
  // The enemy is looked up among the fight's units, so they must be there before their effects are
  // restored.
  effect->enemy = fight.getUnit(kept["enemy"].whole());
  return effect;
}

Value Effect::get(Key name) const {
  if (name == "durationInRound" && durationInRound) return *durationInRound;
  if (name == "damage" && damage.flat) return *damage.flat;
  if (name == "healing" && healing.flat) return *healing.flat;
  return Modifier::get(name);
}

double Effect::getUnitResist(const Unit& unit) const {
  // Looks at each resistance against the effect's id, tags or type, less what the effect ignores
  // of it, and takes the largest: 0.5 with 0.3 ignored leaves 0.2 and loses to a 0.4. It starts
  // empty rather than at 0, so that a lone -0.2 remains a weakness.
  std::optional<double> largest;
  const Value resists = unit.getResistTable();
  for (const auto& [tag, amount] : resists) {
    if (!isNamed(tag) && tag != Key(record["type"])) continue;
    const double resist = amount.number() - record["ignoreResistTable"][tag].number();
    largest = std::max(largest.value_or(resist), resist);
  }
  return largest.value_or(0);
}

int Effect::getDamage(const Unit* unit) const { return resisted(*this, unit, damage.of(poolOf(unit))); }

int Effect::getDamageHp(const Unit* unit) const {
  return resisted(*this, unit, damageHp.of(unit ? unit->hpMax : 0));
}

int Effect::getDamageArmor(const Unit* unit) const {
  return resisted(*this, unit, damageArmor.of(unit ? unit->armorMax : 0));
}

int Effect::getHealing(const Unit* unit) const { return healing.of(poolOf(unit)); }

void sufferTurn(Unit& unit, int net) {
  const Split split = net > 0 ? unit.getPartDamage(net) : unit.getPartHealing(-net);
  if (split.sum() <= 0) return;
  if (net > 0)
    unit.addDamage(split.hp, split.armor);
  else
    unit.addHealing(split.hp, split.armor);
  unit.tell({.kind = net > 0 ? Event::turnDamage : Event::turnHealing, .hp = split.hp, .armor = split.armor});
}

namespace effects {

bool checkAdd(const Unit& unit, const Effect& effect) {
  if (unit.checkImmunityEffect(effect)) return false;
  const Keys& kinds = effect.targets.needUnitTags;
  if (!kinds.empty() && !holdsAny(unit.tagList, kinds)) return false;
  const auto carried = std::ranges::count(unit.effectList, effect.objId, &Effect::objId);
  // With a stackLimit of 3 the third is taken and the fourth refused; without isStack one is the
  // most, whatever the limit says.
  if (effect.isStack ? effect.stackLimit && carried >= *effect.stackLimit : carried > 0) return false;
  // One charm at a time, whatever its id: each remembers the side it replaced, and two that ended
  // in the order they came would leave the unit on the first charmer's side.
  return !effect.isCharmEnemy || std::ranges::none_of(unit.effectList, &Effect::isCharmEnemy);
}

void addToUnit(Unit& unit, Effect effect, const Unit* enemy, bool isSelfAdd) {
  effect.enemy = enemy;
  effect.isSelfAdd = isSelfAdd;
  // effect.enemy has to be set by now, since getCharmFaction falls back on the enemy's side when
  // the record names none.
  if (effect.isCharmEnemy) effect.factionIdOld = std::exchange(unit.factionId, getCharmFaction(effect));
  unit.addArmor(effect.addArmor);
  unit.effectList.push_back(std::move(effect));
}

bool offer(Unit& unit, const Effect& effect, const Unit* enemy, bool isSelfAdd) {
  if (!checkAdd(unit, effect)) return false;
  addToUnit(unit, effect, enemy, isSelfAdd);
  // Taken only now, as push_back may have moved the whole list to another place.
  const Effect& added = unit.effectList.back();
  unit.tell({.kind = Event::updateEffects, .effectId = added.objId}, {.effect = &added});
  return true;
}

void addInaction(Unit& unit) {
  const std::optional<Effect> inaction = Effect::newObj("inaction");
  if (!inaction) return;
  addToUnit(unit, *inaction);
  unit.tell({.kind = Event::updateEffects, .effectId = inaction->objId}, {.effect = &*inaction});
}

void remove(Unit& unit, size_t index) {
  const Effect& effect = unit.effectList[index];
  if (!effect.factionIdOld.isNone()) unit.factionId = effect.factionIdOld;
  // With 25 of 30 armour, losing 10 leaves 20 of 20; with 12 of 30 it leaves 12 of 20. The erasing
  // comes last because effect refers into the list.
  unit.armorMax = std::max(unit.armorMax - effect.addArmor, 0);
  unit.armor = std::min(unit.armor, unit.armorMax);
  unit.effectList.erase(unit.effectList.begin() + static_cast<ptrdiff_t>(index));
}

void beginRound(Unit& unit) {
  int net = 0, damageHp = 0, damageArmor = 0;
  for (const Effect& effect : unit.effectList) {
    if (unit.checkImmunityEffect(effect)) continue;
    unit.setState(effect.record["setState"]);
    if (effect.healing) net -= effect.getHealing(&unit);
    if (effect.damage) net += effect.getDamage(&unit);
    if (effect.damageHp) damageHp += effect.getDamageHp(&unit);
    if (effect.damageArmor) damageArmor += effect.getDamageArmor(&unit);
  }
  // Armour damage takes no more than the armour that the net damage leaves, and hit point damage
  // joins only once the sum reaches the armour. With 10 armour, net 4, damageArmor 9 and damageHp
  // 5, net rises by 6 to 10 and then to 15; with damageArmor 3 it stops at 7.
  if (damageArmor > 0 && unit.armor > 0 && unit.armor > net) net += std::min(unit.armor - net, damageArmor);
  if (damageHp > 0 && unit.armor <= net) net += damageHp;
  sufferTurn(unit, net);
}

void endingRound(Unit& unit) {
  // The exchange clears the flag, so an effect that the carrier laid on himself is spared one
  // countdown only. A missing duration compares as not above 0 and isn't counted down.
  for (Effect& effect : unit.effectList)
    if (!std::exchange(effect.isSelfAdd, false) && effect.durationInRound > 0) --*effect.durationInRound;
}

void verifyAll(Unit& unit) {
  Value following;
  // Goes from the back, so that erasing one doesn't shift those still to be looked at.
  for (size_t index = unit.effectList.size(); index-- > 0;) {
    const Effect& effect = unit.effectList[index];
    if (!effect.durationInRound || *effect.durationInRound > 0) continue;
    if (const Value& entry = effect.record["afterEndEffect"]) following.push(entry);
    remove(unit, index);
  }
  // Laid after the loop and without checkAdd, so neither immunity nor a copy already carried stops
  // them.
  for (Effect& effect : Effect::newObjList(following)) addToUnit(unit, std::move(effect));
  if (following) unit.tell({.kind = Event::updateEffects});
}

Value getEffectValue(const Unit& unit, Key key, const Unit* enemy, const Weapon* weapon) {
  Value total;
  for (const Effect& effect : unit.effectList) {
    const Value& value = effect.effect[key];
    if (!value) continue;
    const Asked asked{.unit1 = &unit, .weapon1 = weapon, .enemy1 = enemy, .effect1 = &effect};
    addUp(total, atLevel(value, getObjValue(effect.level, asked).whole()));
    // Numbers are summed over the effects, but a flag replaces the total and settles the answer,
    // so the rest isn't asked.
    if (total.isFlag()) break;
  }
  return total;
}

}  // namespace effects

}  // namespace vastel::battle
