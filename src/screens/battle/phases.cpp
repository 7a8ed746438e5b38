/*
 * Turns what has happened in the rules into steps for the animation queue. Queue::show finds the
 * event's row in kEvents and either queues one step with a fixed animation or runs a Script over
 * the configured phases. For each phase the script asks the unit, its cell, weapon, perks and
 * effects in turn whether they have an animation for it. Both ways start from makeStep, and the
 * order in which steps are collected is the order in which they are queued.
 */
#include "base/helpers.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/cell.h"
#include "rules/battle/units/speech.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "screens/battle/queue.h"

// Which animations an event of the rules becomes.
namespace vastel::battle {

namespace {

// An event has either the phases that the configuration lists under its name, or one animation.
const struct {
  Event::Kind kind;
  Key eventId, animId;
} kEvents[] = {
    {Event::beforeBattle, "beforeBattle", {}},
    {Event::beforeRound, "beforeRound", {}},
    {Event::beginRound, "beginRound", {}},
    {Event::endingRound, "endingRound", {}},
    {Event::move, "move", {}},
    {Event::attack, "attack", {}},
    {Event::heal, "heal", {}},
    {Event::summon, "summon", {}},
    {Event::spawn, "spawn", {}},
    {Event::replace, "replace", {}},
    {Event::death, "death", {}},
    {Event::escape, "escape", {}},
    {Event::flee, "flee", {}},
    {Event::lucky, {}, "show_effect_text"},
    {Event::updateEffects, {}, "unit_update_effects"},
    {Event::regenerate, {}, "unit_update_hp"},
    {Event::turnDamage, {}, "unit_show_damage"},
    {Event::turnHealing, {}, "unit_show_damage"},
    {Event::selfDamage, {}, "unit_show_damage"},
    {Event::replaceWeapon, {}, "unit_replace_weapon"},
    {Event::cellDamage, {}, "cell_damage"},
    {Event::cellDestroy, {}, "cell_destroy"},
    {Event::cellDetect, {}, "cell_detect"},
    {Event::nextRound, {}, "next_round"},
    {Event::finish, {}, "battle_finish"},
};

Step makeStep(const Event& event, const Props& props) {
  Step step{.event = event, .unit1 = event.unit1, .unit2 = event.unit2};
  const bool isHealing =
      event.kind == Event::heal || event.kind == Event::regenerate || event.kind == Event::turnHealing;
  // Healing is told as negative damage: 5 points healed give a damageHp of -5.
  const int sign = isHealing ? -1 : 1;
  // An event with no second unit falls on the first one, as when a unit regenerates.
  step.hit = {.unit = event.unit2 ? event.unit2 : event.unit1,
              .isMiss = event.isMiss,
              .damageHp = sign * event.hp,
              .damageArmor = sign * event.armor};
  // Unless the event is a mass one, its first recorded hit replaces the whole summary made above,
  // sign included.
  if (!event.isMass && !event.hits.empty()) step.hit = event.hits.front();
  if (const Weapon* weapon = props.weapon)
    step.weapon = {.push = weapon->isPushback  ? 1
                           : weapon->isPulling ? -1
                                               : 0,
                   .explosionForce = weapon->explosionForce,
                   .isTargetExplosion = weapon->isTargetExplosion};
  return step;
}

// Collects the steps of an event, phase by phase.
class Script {
 public:
  // The base step is made once and copied for each phase, so all steps carry the same event, hit
  // and weapon data.
  Script(const Event& event, const Props& props) : base_(makeStep(event, props)) {}
  std::vector<Step> steps;

  void addPhase(Key phase, const Unit* unit, const Unit* other, const Weapon* weapon = nullptr) {
    Step pattern = base_;
    // A phase about someone other than the event's first unit, such as a target's answer, gets its
    // own pair of units. For the first unit the event's own data are kept.
    if (unit && unit->id != base_.unit1.id) pattern.unit1 = unit, pattern.unit2 = other;
    const auto add = [&](const Value& record, const Value& level = {}) {
      // A record without an entry for this phase adds no step, so callers can offer their records
      // without checking.
      const Value& entry = record.get("animTable", phase);
      if (!entry) return;
      Step& step = steps.emplace_back(pattern);
      step.id = idOf(entry);
      // An entry is either a bare id or a table with options. The table is copied, because the
      // level is written into the options and mustn't end up in the shared record.
      step.options = entry.isTable() ? copy2(entry) : Value::table();
      step.options.set("level", level);
    };
    if (unit) add(unit->record);
    // For the event's first unit the cell is the one where the event began, since the unit may
    // already stand elsewhere by the rules. Others are taken where they stand now.
    const std::optional<Spot>& from = base_.event.cell1;
    if (const Cell* cell = from && pattern.unit1 == base_.unit1 ? main::battle->fight().getCell(*from)
                           : unit                               ? unit->getCell()
                                                                : nullptr)
      add(cell->record);
    // The weapon of the event goes before the one the unit holds, which may have changed since.
    if (const Weapon* held = weapon ? weapon : unit ? unit->getWeapon() : nullptr) add(held->record);
    // A unit that is no longer found can still have its cell and the given weapon animated, but it
    // has no perks, effects or words.
    if (!unit) return;
    // Perks have to pass their check against the opponent and weapon; the effects below are asked
    // without a condition.
    for (const Perk& perk : unit->perkList)
      if (perk.check(*unit, other, weapon)) add(perk.record, getLevel(perk, *unit));
    for (const Effect& effect : unit->effectList) add(effect.record);
    // Speech comes last in the phase. The pattern is moved away here, so nothing after this may
    // use it.
    if (const Value line = choosePhrase(phase, *unit, other)) {
      pattern.id = line["animId"];
      pattern.options = Value::record({{"text", line["text"]}});
      steps.push_back(std::move(pattern));
    }
  }

  // Those who were aimed at flinch or jeer, and the friends of the slain cry out.
  void addAnswers(const Unit* attacker) {
    const Fight& fight = main::battle->fight();
    // Kept without duplicates: an ally who loses two friends to one blast cries out once. The
    // cries are added only after all targets have answered.
    std::vector<const Unit*> mourners;
    for (const Hit& hit : base_.event.hits) {
      // A hit names its unit by id, and one that the fight no longer knows is passed over.
      const Unit* target = fight.getUnit(hit.unit.id);
      if (!target) continue;
      addPhase(hit.isMiss ? Key("onUnitMiss") : Key("onUnitDamage"), target, attacker);
      if (!hit.isDeadly()) continue;
      for (const Unit* ally : fight.getUnitList(
               {.isLife = true, .factionId = target->factionId, .isAlly = true, .notUnit = target}))
        if (std::find(mourners.begin(), mourners.end(), ally) == mourners.end()) mourners.push_back(ally);
    }
    for (const Unit* ally : mourners) addPhase("onAllyDeath", ally, attacker);
  }

 private:
  // For its caption; nothing where it has no levels.
  static Value getLevel(const Perk& source, const Unit& unit) {
    // A perk that has levels but yields none for this unit counts as level 1.
    return source.level ? Value(source.getLevel(&unit).value_or(1)) : Value();
  }

  Step base_;
};

}  // namespace

void Queue::show(const Event& event, const Props& props) {
  const auto row = std::find_if(std::begin(kEvents), std::end(kEvents),
                                [&](const auto& known) { return known.kind == event.kind; });
  // An event with no row in the table is silently left without animation.
  if (row == std::end(kEvents)) return;
  if (!row->animId.isNone()) {
    Step step = makeStep(event, props);
    step.id = row->animId;
    // These events share animations with others or need a variant of them, which the options tell
    // apart.
    if (event.kind == Event::lucky) step.options.set("type", "unit_lucky");
    if (event.kind == Event::selfDamage) step.options.set("isUpdateHp", true);
    if (event.kind == Event::updateEffects) step.options.set("isUpdateEffect", true);
    if (props.cell) step.options.set("terrain", props.cell->record);
    return addAnimQueue(std::move(step));
  }

  const Fight& fight = main::battle->fight();
  // Looked up afresh by id; either may be null, which addPhase allows for.
  const Unit *unit = fight.getUnit(event.unit1.id), *other = fight.getUnit(event.unit2.id);
  Script script(event, props);
  for (const Value& phase : config.get("unitEventTable", row->eventId).items())
    script.addPhase(phase, unit, other, props.weapon);
  // The miss phase follows the configured ones, and the answers of those aimed at come after it.
  if (event.isMiss) script.addPhase("onAfterAttackMiss", unit, other, props.weapon);
  if (event.kind == Event::attack) script.addAnswers(unit);
  for (Step& step : script.steps) addAnimQueue(std::move(step));
}

}  // namespace vastel::battle
