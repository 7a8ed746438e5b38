/*
 * Turns a record of the units table and a table of options into a Unit. The makers for the
 * survivor, his double and units in weather gather options and pass them to make, which merges
 * them with the record, hangs on weapons, perks, effects and events, and then multiplies. Each
 * step works on the result of the one before: group factors, armour from effects, difficulty, and
 * at last the weather where makeInWeather is used. Moving a step changes the numbers.
 */
#include "base/helpers.h"
#include "base/text.h"
#include "engine/log.h"
#include "rules/account/multiplayer.h"
#include "rules/battle/after_event.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/items/equipment.h"
#include "rules/land/weather.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "services/config/hard.h"

// How a record becomes somebody who fights.
namespace vastel::battle {

namespace {

// ---- What the map and the group add

// Whether an addition is meant for a unit: by its side, its tags or its faction.
bool isMeantFor(const Value& addition, const Unit& unit) {
  return (addition["isEnemy"] && unit.checkFactionEnemy(kHeroFaction)) ||
         holdsAny(unit.tagList, keysOf(addition["tagList"])) ||
         holds(keysOf(addition["factionList"]), unit.factionId);
}

// A unit's own entries, then those added; an added one replaces the first of its id.
Value withAdditions(const Unit& unit, const Value& own, std::initializer_list<Value> additions) {
  Value entries = combine2(Value::table(), {own});
  for (const Value& addition : additions) {
    if (!isMeantFor(addition, unit)) continue;
    for (const Value& entry : addition.items()) {
      // Positions count from 1, so 0 means that no entry has this id. The new entry stands at the
      // end, and a later addition wins over an earlier one; in make that is the group over the
      // map.
      if (const int at = getPosFromObjList(entries, entry["id"])) entries.tableOrNull()->removeAt(at);
      entries.push(entry);
    }
  }
  return entries;
}

// The group decides what the death of its members means for the story.
Value withStoryKeys(const Unit& unit, const Value& addition) {
  if (!isMeantFor(addition, unit)) return unit.record["afterDeath"];
  Value block = copy2(unit.record["afterDeath"]);
  // These three overwrite the unit's own even when the group names none; barQuestId does so only
  // when the group has one.
  for (const Key field : {Key("setEventKey"), Key("setCityEventKey"), Key("setQuestKey")})
    block.set(field, addition[field]);
  if (addition["barQuestId"]) block.set("barQuestId", addition["barQuestId"]);
  return block;
}

// ---- Making it stronger or weaker. What has no factor stays as it is.

void scale(int& amount, const Value& factor) { amount = rounded(amount * factor.number(1)); }

void scale(double& amount, const Value& factor) {
  if (factor) amount = rounded(amount * factor.number());
}

// A number, or one for each level.
Value scaled(const Value& amount, const Value& factor) {
  if (!factor || !amount) return amount;
  if (!amount.isTable()) return rounded(amount.number() * factor.number());
  // The table is rebuilt, not changed, since it may belong to the catalogue: 4, 6, 8 with a factor
  // of 1.5 become 6, 9, 12.
  Value levels = Value::table();
  for (const Value& entry : amount.items()) levels.push(scaled(entry, factor));
  return levels;
}

// make may call this twice, for the group and for the difficulty, and each call rounds: 13 with
// 1.2 is 16, then with 1.5 is 24, not the 23 of a single step.
void scaleHealth(Health& health, const Value& hpFactor, const Value& armorFactor) {
  scale(health.hp, hpFactor);
  scale(health.hpMax, hpFactor);
  // One who came without a hit point could neither fight nor be killed.
  health.hp = std::max(health.hp, 1);
  health.hpMax = std::max(health.hpMax, 1);
  scale(health.armor, armorFactor);
  scale(health.armorMax, armorFactor);
}

void scaleEffects(std::vector<Effect>& list, const Value& factors) {
  for (Effect& effect : list) {
    // Only the flat part is scaled; a share grows by itself with the carrier's maximum. The record
    // keeps its old numbers, which is why Effect::keep saves these apart.
    if (effect.damage.flat) scale(*effect.damage.flat, factors["damageEffect"]);
    if (effect.healing.flat) scale(*effect.healing.flat, factors["healingEffect"]);
  }
}

void scaleWeapon(Weapon& weapon, const Value& factors) {
  for (double* end : {&weapon.damage.min, &weapon.damage.max}) scale(*end, factors["damage"]);
  for (double* end : {&weapon.healing.min, &weapon.healing.max}) scale(*end, factors["healing"]);
  scaleEffects(weapon.effectList, factors);
}

void scalePerk(Perk& perk, const Value& factors) {
  perk.damage = scaled(perk.damage, factors["damagePerk"]);
  perk.healing = scaled(perk.healing, factors["healingPerk"]);
  // The copy is needed: perk.effect comes from the record, and a set on that table itself would
  // change the perk for every unit that shares it.
  if (const Value damage = perk.effect["damage"])
    perk.effect = copy2(perk.effect).set("damage", scaled(damage, factors["damageEffectPerk"]));
}

// A group's fixed factors; or, where it grows with the survivor, the last ones whose level he has reached.
Value factorsOf(const Value& mult) {
  Value factors = mult["effect"];
  // Rungs must stand by rising level, as the last one reached wins: of levels 1, 5 and 10 a
  // survivor at 7 gets the one for 5. Without fixed factors the first rung applies even below its
  // level.
  for (const Value& rung : mult["levelList"].items())
    if (!factors || rung["level"].number() <= main::level->getHeroValue("level")) factors = rung;
  return factors;
}

void scaleUnit(Unit& unit, const Value& factors) {
  scaleHealth(unit, factors["hp"], factors["armor"]);
  for (const auto& weapon : unit.weaponList) scaleWeapon(*weapon, factors);
  // The weapon of this block isn't in weaponList and needs its own call, so afterDeath has to be
  // made before the scaling.
  if (unit.afterDeath && unit.afterDeath->weapon) scaleWeapon(*unit.afterDeath->weapon, factors);
  for (Perk& perk : unit.perkList) scalePerk(perk, factors);
  scaleEffects(unit.effectList, factors);
}

void applyWeather(Unit& unit) {
  Value state = Value::record({{"id", unit.objId}, {"tagTable", unit.record["tagTable"]}});
  const Key fields[] = {"hp", "hpMax", "armor", "armorMax"};
  for (const Key field : fields) state.set(field, unit.get(field));
  // The weather changes a plain record in place, not a Unit, so the four fields are lent to it and
  // written back one by one.
  main::weather->updateUnit(state);
  for (const Key field : fields) unit.setState(Value::list({Value::list({field, state[field]})}));
}

// ---- The survivor

// What his perks, diseases and equipment make of a record, as options of a unit.
Value getSurvivorOptions(const Value& record) {
  constexpr Key kFlags[] = {"isFly", "isLucky", "isExecutioner", "isFriendlyFire"};
  constexpr Key kNumbers[] = {"apStart", "apRegen",     "apMax",        "apMove",
                              "speed",   "dodgeChance", "attackChance", "missChance"};
  Value options = Value::record({{"id", record["id"]}, {"perkList", main::perk->getBattlePerkObjList()}});
  for (const Key flag : kFlags) options.set(flag, main::calculate->getUnitValue(flag, false));
  for (const Key field : kNumbers) {
    // make lets options win over the record, so a bare bonus would replace the unit's number;
    // hence the sum: 10 in the record and a bonus of 2 make 12.
    const Value bonus = main::calculate->getUnitValue(field == "speed" ? Key("unitSpeed") : field, 0);
    options.set(field, record[field].number() + bonus.number());
  }
  if (const Value armor = main::equipment->getIconArmorObj())
    options.sub("iconLayer").set("image", main::itemlist->getArmorIcon(armor));
  return options;
}

std::string getHeroName() {
  const Value name = main::multiplayer->hero.getUserName();
  return name.text().empty() ? tr("survivor") : name.str();
}

// Those that give a perk in battle are there as that perk.
std::vector<Effect> getDiseases() {
  std::vector<Effect> list;
  for (const Value& info : main::disease->getHaveInfoList({.notBattlePerk = true})) {
    const Value& record = main::disease->get(info["objId"]);
    // Built straight from the disease record, since Effect::newObj looks only in the battle's
    // catalogue of effects. The effect table is then replaced by the one worked out from info.
    Effect& disease = list.emplace_back(record);
    disease.effect = main::disease->getEffectTable(record, info);
    disease.isDisease = true;
  }
  return list;
}

}  // namespace

std::unique_ptr<Unit> Units::make(const Value& options, const Surroundings& around) const {
  const Value& known = table[options["id"]];
  if (!known) {
    engine::logOnce("ERROR: " + id + " has no " + options["id"].str());
    return nullptr;
  }
  // Only what the options speak of is copied; the rest is shared with the catalogue.
  Value fields = copy2(options);
  // Options win, and where both have a table the record only fills the gaps. A false flag counts
  // as not given, so the record's own value takes its place.
  for (const auto& [key, value] : known)
    if (!fields[key])
      fields.set(key, value);
    else if (value.isTable() && fields[key].isTable())
      glue2(fields[key], copy2(value));
  if (const Value& icon = options["iconLayer"]; icon["imageFile"] && !icon["image"])
    fields.sub("iconLayer")
        .set("image",
             replaceAll(fields["iconLayer"]["imagePath"].str(), "default_image", icon["imageFile"].str()));

  auto unit = std::make_unique<Unit>(fields);
  const Value& group = around.parentEnemy;
  unit->fight = around.fight;
  unit->setWeaponList(fields["weaponList"]);
  unit->perkList = Perk::newObjList(withAdditions(*unit, fields["perkList"], {group["addPerkList"]}));
  unit->effectList = Effect::newObjList(withAdditions(
      *unit, fields["effectList"], {around.parentMap["addEffectList"], group["addEffectList"]}));
  unit->afterDeath = AfterEvent::make(withStoryKeys(*unit, group["addAfterDeath"]), unit.get());
  unit->afterDamageMeleeEnemy = AfterEvent::make(fields["afterDamageMeleeEnemy"]);

  // Needs the lists and afterDeath from above, and runs before effects give their armour: a
  // maximum of 20 with a group factor of 1.5 and an effect's 10 is 40, which a difficulty factor
  // of 1.2 makes 48.
  if (isMeantFor(group["addUnitMult"], *unit)) scaleUnit(*unit, factorsOf(group["addUnitMult"]));
  for (Effect& effect : unit->effectList) {
    // These effects don't pass through addToUnit, so their enemy and armour are set here; the unit
    // itself counts as the one who laid them.
    effect.enemy = unit.get();
    unit->addArmor(effect.addArmor);
  }
  if (!unit->isHero && !unit->isAlly)
    scaleHealth(*unit, main::hard->getValue("enemyHpMult"), main::hard->getValue("enemyArmorMult"));

  unit->hpStart = unit->hp;
  unit->armorStart = unit->armor;
  const Faction* faction = main::battle->faction.get(unit->factionId);
  unit->isControlPlayer = unit->isControlPlayer || (faction && faction->isControlPlayer);
  unit->isAI = !unit->isControlPlayer;
  return unit;
}

std::unique_ptr<Unit> Units::newObjHero(const Surroundings& around, bool notWeaponList) const {
  Value options = getHeroOptions();
  const double hp = std::ceil(main::character->get("hp").number(100));
  const ArmorValue armor = main::equipment->getArmorValue();
  options.set("name", getHeroName());
  // Rounded up, so that a survivor with 0.4 left enters with 1, and the maximum is kept from lying
  // below the current value: 80.2 of 80 becomes 81 of 81.
  options.set("hp", hp).set("hpMax", std::max(hp, std::ceil(main::calculate->get("hpMax").number(100))));
  options.set("armor", armor.current).set("armorMax", armor.maximum);
  if (const Value worn = main::equipment->getIconArmorObj())
    options.sub("iconLayer").set("armorAnimationData", main::itemlist->getArmorAnimationData(worn));
  if (!notWeaponList) options.set("weaponList", getHeroWeaponList(around.parentEnemy));
  std::unique_ptr<Unit> hero = make(options, around);
  // Set after make, so the group's factors don't touch diseases.
  hero->diseaseList = getDiseases();
  return hero;
}

std::unique_ptr<Unit> Units::newHeroDopplerObj(Key unitId, Fight* fight) const {
  // The survivor's options hold no hit points or armour, so the double takes those from its own
  // record. As only the fight is passed on, what a group or map adds doesn't reach it.
  return make(getSurvivorOptions(table[unitId])
                  .set("weaponList", getHeroWeaponList(fight ? fight->get("enemy") : Value())),
              {.fight = fight});
}

std::unique_ptr<Unit> Units::makeInWeather(Key unitId, const Surroundings& around) const {
  std::unique_ptr<Unit> unit = table[unitId]["isHeroDoppler"] ? newHeroDopplerObj(unitId, around.fight)
                                                              : make(Value::record({{"id", unitId}}), around);
  if (unit) applyWeather(*unit);
  return unit;
}

Value Units::getHeroOptions() const { return getSurvivorOptions(get("hero")); }

Value Units::getHeroWeaponList(const Value& group) const {
  Value entries = Value::list({Value::record({{"id", "fist"}})});
  const Value &worn = main::character->get("wearWeaponList"), &allowed = group["itemWeaponList"];
  // Fists come first, whatever the group allows, then the worn weapons from last to first: knife
  // and bow give fist, bow, knife.
  for (int at = worn.length(); at > 0; --at)
    if (!allowed || indexOf2(allowed, worn[at])) entries.push(getItemWeaponEntry(worn[at]));
  return entries;
}

Value Units::getItemWeaponEntry(Key itemId) {
  // An item without a weaponId is its own weapon, under the item's id.
  const Value& weaponId = main::itemlist->get(itemId, "weaponId");
  return Value::record({{"id", weaponId ? weaponId : Value(itemId)}});
}

}  // namespace vastel::battle
