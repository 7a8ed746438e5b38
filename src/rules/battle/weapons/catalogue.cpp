/*
 * Turns content rows into records, and records into live weapons. init completes each row from its
 * item as it is registered. newObj then lays season and entry over the record, fits the result to
 * its owner, and only after that builds effects and events, so that these see what perks have
 * added. newObjForHero takes the same way with a survivor made for the purpose.
 */
#include "rules/battle/weapons/catalogue.h"

#include "base/constants.h"
#include "base/content.h"
#include "base/helpers.h"
#include "engine/log.h"
#include "rules/battle/battle.h"
#include "rules/battle/units/unit.h"
#include "rules/items/itemlist.h"
#include "rules/level/perk.h"
#include "rules/survivor/calculate.h"
#include "services/config/hard.h"

// From a row of the lists to a weapon in somebody's hands.
namespace vastel::battle {

namespace {

// Companions whom some weathers make stronger: a tag, and the weather's value.
constexpr std::pair<Key, Key> kPetWeathers[] = {{"pumpkin", "petPumpkinDamageMult"},
                                                {"wolf", "petWolfDamageMult"}};

double ofWeather(Key key) { return main::calculate->getWeatherValue(key).number(); }

// What difficulty and weather make of the damage in these hands.
double getOwnerMult(const Unit& owner) {
  if (!owner.isHero && !owner.isAlly)
    return main::hard->getValue("enemyDamageMult").number(1) + ofWeather("enemyDamageMult");
  // Bonuses add up instead of multiplying: 0.2 for allies and 0.3 for a wolf give 1.5, not 1.56.
  double mult = 1 + ofWeather("allyDamageMult");
  for (const auto& [tag, key] : kPetWeathers)
    if (owner.isAlly && owner.hasTag(tag)) mult += ofWeather(key);
  return mult;
}

// The season's word comes before the entry's, and that before the record's. An entry switches off with false.
Value mergeFields(const Value& record, const Value& entry, const Value& season) {
  const Value given = inheritance({}, {season, entry});
  Value fields = glue2(given.copy(), record);
  // The false is looked for in what season and entry gave, after the merge, so that the record's
  // own value doesn't come back in its place.
  for (const Key key : {Key("isArmorPiercing"), Key("effectList")})
    if (given[key] == Value(false)) fields.set(key, {});
  // Set last, so that neither season nor entry can change which weapon this is.
  return fields.set("id", record["id"]).set("objId", record["id"]);
}

// A Value passed this way still refers to the caller's table: what is set here shows in the fields
// of withPerks.
void addPerkValues(Value fields, const Weapon& weapon) {
  for (const auto& [position, row] : main::perk->config.get("weaponEffectList")) {
    const Key field = row[1];
    const Value granted = main::perk->getWeaponValue(weapon, field, row[2]);
    // Flags are joined by "or", so a perk can switch one on but not off. Numbers are added: a
    // field of 3 and a grant of 2 give 5. With isMultValue the sum starts from 1 whatever the
    // field held, so a grant of 0.2 gives 1.2.
    if (row[2].isFlag())
      fields.set(field, fields[field] || granted);
    else
      fields.set(field, (row["isMultValue"] ? 1 : fields[field].number(row[2].number())) + granted.number());
  }
}

// A granted effect that the weapon has already takes the granted values.
void addPerkEffects(Value fields, const Weapon& weapon) {
  for (const Value& granted : main::perk->getWeaponEffectList(weapon).items()) {
    Value effects = fields.sub("effectList");
    // Positions count from 1, and 0 means that the weapon lacks the effect, which then goes to the
    // end of the list.
    const int at = getPosFromObjList(effects, granted["id"]);
    effects.set(at ? at : effects.length() + 1, inheritance({}, {granted, effects[at]}));
  }
}

// What the survivor's perks and diseases make of a weapon. Their conditions ask about it as it was.
Value withPerks(const Weapon& weapon) {
  // A copy, because the record may be the one in the table, shared by all weapons of this id.
  Value fields = weapon.record.copy();
  if (!fields["useCell"]) {
    const Value granted = main::perk->getWeaponEventInfo(weapon, "useCell");
    // The weapon of that block doesn't get the block again.
    if (Key(granted["weapon"]["id"]) != weapon.id) fields.set("useCell", granted.copy());
  }
  addPerkValues(fields, weapon);
  addPerkEffects(fields, weapon);
  return fields;
}

std::optional<Ammo> getAmmo(const Weapon& weapon, const Value& season) {
  if (weapon.itemId.isNone()) return {};
  // The season's ammo takes the place of the item's as a whole. It is a pair of id and count; a
  // count of 2 with an ammoMult of 1.5 makes 3.
  const Value& ammo = season["ammo"] ? season["ammo"] : main::itemlist->get(weapon.itemId, "ammo");
  if (!ammo) return {};
  return Ammo{ammo[1], math2::round(ammo[2].number(1) * weapon.record["ammoMult"].number(1))};
}

void fitToOwner(Weapon& weapon, const Unit& owner, const Value& season) {
  // Perks come first: read fills the weapon anew from the changed fields, and getAmmo takes
  // ammoMult from that record. Cooldown and damage are adjusted on the weapon itself, so a later
  // read could undo them.
  if (owner.isHero || owner.isHeroDoppler) weapon.read(withPerks(weapon));
  if (owner.isNeedItem) weapon.ammo = getAmmo(weapon, season);
  // The survivor's double has no backpack to run out of, so it must wait between two summons.
  constexpr int kDoubleRests = 4;
  if (owner.isHeroDoppler && owner.isUseAp && weapon.isSummon) weapon.cooldown = kDoubleRests;
  const double mult = getOwnerMult(owner);
  weapon.damage = {weapon.damage.min * mult, weapon.damage.max * mult};
}

}  // namespace

Weapons::Weapons() : Registry("battle_weapon") {
  const Value blow = Value::record({{"id", "melee_attack"}});
  defaults = Value::record({{"ap", 1},
                            {"chanceCrit", 0},
                            {"range", 1},
                            {"destroyDurability", 1},
                            {"pullingForce", 1},
                            {"pushbackForce", 1},
                            {"isMelee", false},
                            {"tagList", Value::table()},
                            {"damage", Value::list({1, 2})},
                            {"animTable", Value::record({{"onAttack", blow}})},
                            {"iconPath", "image/battle/weapon_icon/default_image.png"},
                            {"imagePath", "image/items/default_image.png"}});
}

void Weapons::initAll() {
  for (const std::string& file : contentFiles("battle/weapons")) initList(content(file));
}

Value Weapons::init(Value record) {
  // Test values replace the row's own before anything is derived from the row, so that item, image
  // and kind follow from the final fields.
  if (TEST_BUILD)
    for (const auto& [field, value] : record["inTestBuild"].copy()) record.set(field, value);
  record.set("inTestBuild", {});
  if (record["spawnUnitNameId"]) record.set("spawnUnitName", strings.get(record["spawnUnitNameId"].path()));
  // Without an itemId the weapon's own id is tried. The id is stored only when such an item
  // exists, and a weapon with no item has no ammo.
  const Value item = main::itemlist->get(record["itemId"] ? record["itemId"] : record["id"]);
  if (item) record.set("itemId", item["id"]);
  if (!record["image"] && !record["imageFile"]) record.set("image", item["image"]);
  if (!record["iconFile"]) record.set("iconFile", Value(record["id"]));
  // Whatever neither summons nor heals counts as a weapon; damage in descriptions, attack bans and
  // reactions hang on this flag.
  if (!record["isSummon"] && !record["isHeal"]) record.set("isWeapon", true);
  return Registry::init(record);
}

// The caller owns the weapon, but the weapon holds its owner as a plain pointer, so the unit must
// outlive it. Without an owner nothing is fitted: no perks, difficulty or weather.
std::unique_ptr<Weapon> Weapons::newObj(const Value& entry, Unit* owner) const {
  const Value& record = table[entry["id"]];
  if (!record) {
    engine::log("ERROR: unknown weapon " + entry["id"].str());
    return nullptr;
  }
  const Value season = getSeasonItemObj(record);
  auto weapon = std::make_unique<Weapon>();
  weapon->unit = owner;
  // An entry of nothing but an id, out of season, has nothing to merge and uses the record as it
  // is.
  weapon->read(season || entry.count() > 1 ? mergeFields(record, entry, season) : record);
  if (owner) fitToOwner(*weapon, *owner, season);

  const Value& fields = weapon->record;
  weapon->effectList = Effect::newObjList(fields["effectList"]);
  weapon->selfEffectList = Effect::newObjList(fields["selfEffectList"]);
  weapon->afterAttack = AfterEvent::make(fields["afterAttack"], owner);
  weapon->afterKill = AfterEvent::make(fields["afterKill"], owner);
  weapon->useCell = AfterEvent::make(fields["useCell"], owner);
  return weapon;
}

std::shared_ptr<Weapon> Weapons::newObjForHero(const Value& item) const {
  const Value record = main::itemlist->getWeaponObj(item);
  if (!record) return nullptr;
  // The weapon keeps its owner alive.
  const std::shared_ptr<Unit> hero = main::battle->unit.newObjHero({}, true);
  hero->weaponList.push_back(newObj(Value::record({{"id", record["id"]}}), hero.get()));
  // The pointer shares the count of the hero while pointing at the weapon, which the hero's
  // weaponList owns.
  return {hero, hero->weaponList.back().get()};
}

}  // namespace vastel::battle
