/*
 * Holds the state of one unit and answers what it is worth and may do now. Tables that pair names
 * with members let records, conditions and saves reach the same fields. Current values are put
 * together from the unit's own field, its acting perks and its effects, and the checks for moving,
 * attacking and ending a turn build on them. Counters limit what is done in a turn:
 * resetBeginStats clears the turn's counts at its start, resetEndingStats some of them again at
 * its end.
 */
#include "rules/battle/units/unit.h"

#include "base/helpers.h"
#include "base/text.h"
#include "rules/battle/after_event.h"
#include "rules/battle/battle.h"
#include "rules/battle/conditions.h"
#include "rules/battle/field_table.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/survivor/calculate.h"

// A unit's values, what it may still do in its turn, and what lies on it.
namespace vastel::battle {

namespace {

// These names serve for filling a unit from its record, for get and setState, and for keep and
// restore. A member left out is reached by none of these through the table, so a new field that
// must survive a save needs a row here or its own handling in keep and restore.
const FieldTable<Unit> kFields = {
    {"hp", &Unit::hp},
    {"hpMax", &Unit::hpMax},
    {"armor", &Unit::armor},
    {"armorMax", &Unit::armorMax},
    {"factionId", &Unit::factionId},
    {"isHero", &Unit::isHero},
    {"isAlly", &Unit::isAlly},
    {"isAllyOnline", &Unit::isAllyOnline},
    {"isHeroDoppler", &Unit::isHeroDoppler},
    {"isControlPlayer", &Unit::isControlPlayer},
    {"isAI", &Unit::isAI},
    {"isNeedItem", &Unit::isNeedItem},
    {"isIgnoreCooldown", &Unit::isIgnoreCooldown},
    {"isLucky", &Unit::isLucky},
    {"isExecutioner", &Unit::isExecutioner},
    {"isFriendlyFire", &Unit::isFriendlyFire},
    {"isCounterAttack", &Unit::isCounterAttack},
    {"isFreeAttack", &Unit::isFreeAttack},
    {"isDeathAllies", &Unit::isDeathAllies},
    {"isUseAp", &Unit::isUseAp},
    {"ap", &Unit::ap},
    {"apStart", &Unit::apStart},
    {"apMax", &Unit::apMax},
    {"apMove", &Unit::apMove},
    {"maxUseWeapon", &Unit::maxUseWeapon},
    {"maxCountAttack", &Unit::maxCountAttack},
    {"maxFreeAttack", &Unit::maxFreeAttack},
    {"maxCounterAttack", &Unit::maxCounterAttack},
    {"maxApExecutioner", &Unit::maxApExecutioner},
    {"x", &Unit::x},
    {"y", &Unit::y},
    {"isFirstRound", &Unit::isFirstRound},
    {"isSkipTurn", &Unit::isSkipTurn},
    {"isImmortality", &Unit::isImmortality},
    {"isFlee", &Unit::isFlee},
    {"isDead", &Unit::isDead},
    {"isEscape", &Unit::isEscape},
    {"countMove", &Unit::countMove},
    {"countUseWeapon", &Unit::countUseWeapon},
    {"countAttack", &Unit::countAttack},
    {"countUseGrenade", &Unit::countUseGrenade},
    {"countFreeAttack", &Unit::countFreeAttack},
    {"countCounterAttack", &Unit::countCounterAttack},
    {"countExecutioner", &Unit::countExecutioner},
    {"countHeal", &Unit::countHeal},
    {"countSummon", &Unit::countSummon},
    {"countUseTerrain", &Unit::countUseTerrain},
    {"countRoundLazy", &Unit::countRoundLazy},
    {"distanceMoveAll", &Unit::distanceMoveAll},
    {"hpStart", &Unit::hpStart},
    {"armorStart", &Unit::armorStart},
    {"isRoundStop", &Unit::isRoundStop},
    {"isNotCellSafe", &Unit::isNotCellSafe},
    {"isKilling", &Unit::isKilling},
};

// The counts by unit id are not plain members of one value, so getStatistic, keep and restore
// treat them apart.
const FieldTable<UnitStatistics> kStatistics = {
    {"moveDistanceLast", &UnitStatistics::moveDistanceLast},
    {"countMissInOrder", &UnitStatistics::countMissInOrder},
    {"countAttackMe", &UnitStatistics::countAttackMe},
    {"countAttackMeRound", &UnitStatistics::countAttackMeRound},
    {"countDeadAlly", &UnitStatistics::countDeadAlly},
    {"countKilling", &UnitStatistics::countKilling},
};

// What use has changed on a weapon. The weapon itself is not saved here: restore puts these values
// back on a weapon of the same id.
const FieldTable<Weapon> kWeaponUse = {
    {"isUsed", &Weapon::isUsed},
    {"isBroken", &Weapon::isBroken},
    {"cooldownLeft", &Weapon::cooldownLeft},
    {"countUse", &Weapon::countUse},
    {"countUseRound", &Weapon::countUseRound},
};

// By the id of the other unit.
template <class Number>
Value keepCounts(const std::map<int, Number>& counts) {
  Value kept = Value::table();
  for (const auto& [unitId, count] : counts) kept.set(unitId, count);
  return kept;
}
template <class Number>
void restoreCounts(std::map<int, Number>& counts, const Value& kept) {
  // Entries are written over those already there and nothing is cleared, so the map should be
  // empty beforehand, as on a new unit.
  for (const auto& [unitId, count] : kept)
    counts[static_cast<int>(unitId.number())] = static_cast<Number>(count.number());
}

// Its effects, the survivor's diseases, and those of its perks that have the field and act now.
template <class Has, class Visit>
void forModifiers(const Unit& unit, Has has, Visit visit) {
  for (const std::vector<Effect>* list : {&unit.effectList, &unit.diseaseList})
    for (const Effect& effect : *list)
      if (has(effect)) visit(effect);
  // The field is tested before the conditions, which spares checking perks that have nothing to
  // give. Effects and diseases have no such conditions to pass here.
  for (const Perk& perk : unit.perkList)
    if (has(perk) && perk.check(unit)) visit(perk);
}

}  // namespace

Unit::Unit() = default;
// Defined where weapon.h is included, because destroying weaponList needs the complete type
// Weapon.
Unit::~Unit() = default;

// Members are initialised in the order of their declaration, not of this list. objId must stay
// declared before record, since it reads fields before they are moved away, and the members that
// read record must stay after it.
Unit::Unit(Value fields)
    : objId(fields["id"]),
      record(std::move(fields)),
      name(record["name"].text()),
      tagList(keysOf(record["tagList"])),
      traitList(keysOf(record["traitList"])),
      resistTable(record["resistTable"]),
      immunityEffect(keysOf(record["immunityEffect"])) {
  kFields.fill(*this, record);
  // Must follow fill: it replaces whatever ap the record gave with the starting points.
  ap = apStart;
  // A record with hp 30 and no hpMax gets a maximum of 30; armour works alike.
  if (!record["hpMax"]) hpMax = hp;
  if (!record["armorMax"]) armorMax = armor;
}

UnitView::UnitView(const Unit* unit) {
  // For a null unit the view keeps its default values.
  if (!unit) return;
  static_cast<Health&>(*this) = *unit;
  id = unit->id;
  spot = unit->spot();
  ap = unit->ap;
  isStanding = unit->isStanding();
}

void Unit::tell(Event event, const Props& props) const {
  event.unit1 = this;
  // Without a fight there is nobody to tell, and the event is dropped.
  if (fight) fight->tell(std::move(event), props);
}

Value Unit::get(Key field) const {
  return field == "objId" ? Value(objId) : kFields.get(*this, field, record);
}

Value Unit::getStatistic(Key which, Key otherId) const {
  // Tells whether a trap has been seen, not where it lies.
  if (which == "detectionTrap") return statistics.detectionTrap.has_value();
  const std::map<int, int>* byUnit = which == "attack"     ? &statistics.attack
                                     : which == "attackMe" ? &statistics.attackMe
                                     : which == "damageMe" ? &statistics.damageMe
                                                           : nullptr;
  if (!byUnit) return kStatistics.get(statistics, which, {});
  const auto found = byUnit->find(static_cast<int>(otherId.number()));
  // A unit with which there has been no such dealing counts as 0.
  return found == byUnit->end() ? 0 : found->second;
}

Value Unit::keep() const {
  Value effects = Value::table(), weapons = Value::table();
  for (const Effect& effect : effectList) effects.push(effect.keep());
  for (const auto& weapon : weaponList) weapons.set(weapon->id, kWeaponUse.keep(*weapon));
  return kFields.keep(*this)
      .set("effectList", effects)
      .set("weaponTable", weapons)
      .set("weaponCurrent", weaponCurrent ? weaponCurrent->id : Key())
      .set("statistics", kStatistics.keep(statistics))
      .set("attack", keepCounts(statistics.attack))
      .set("attackMe", keepCounts(statistics.attackMe))
      .set("damageMe", keepCounts(statistics.damageMe))
      .set("aggroTable", keepCounts(aggroTable));
}

// Needs a unit that already has its fight and its weapons: effects are restored against *fight,
// and weapon values go to those in weaponList by id.
void Unit::restore(const Value& kept) {
  kFields.restore(*this, kept);
  kStatistics.restore(statistics, kept["statistics"]);
  restoreCounts(statistics.attack, kept["attack"]);
  restoreCounts(statistics.attackMe, kept["attackMe"]);
  restoreCounts(statistics.damageMe, kept["damageMe"]);
  restoreCounts(aggroTable, kept["aggroTable"]);
  for (const auto& weapon : weaponList) kWeaponUse.restore(*weapon, kept["weaponTable"][weapon->id]);
  // A weapon that is no longer found leaves the hand as it was.
  if (Weapon* held = getWeapon(kept["weaponCurrent"])) weaponCurrent = held;
  // Effects the unit was made with go first, or they would stand beside the saved ones. A saved
  // effect that can't be restored is left out.
  effectList.clear();
  for (const Value& effect : kept["effectList"].items())
    if (std::optional<Effect> found = Effect::restore(effect, *fight))
      effectList.push_back(std::move(*found));
}

void Unit::setState(const Value& changes) {
  for (const auto& [position, change] : changes) {
    // Read afresh for each row, so a later row builds on what an earlier one has set. A field
    // without a value counts as 0.
    const Value now = get(change[1]);
    kFields.set(*this, change[1], math2::operate(change[3].text(), now ? now : Value(0), change[2]), record);
  }
}

void Unit::addArmor(int amount) {
  // The maximum changes first because the clamp below depends on it, and it can't fall under 0.
  // With 5 of 10 armour, adding 5 gives 10 of 15, while -7 gives 0 of 3.
  armorMax = std::max(armorMax + amount, 0);
  armor = std::clamp(armor + amount, 0, armorMax);
}

void Unit::updateLimitState() {
  // The limit for action points includes perks and effects, so it can drop when one of them
  // changes; hit points and armour are held to the plain fields.
  ap = std::min(ap, getApMax());
  hp = std::min(hp, hpMax);
  armor = std::min(armor, armorMax);
}

Value Unit::getEffectValue(Key key, const Unit* enemy) const {
  const Value shares[] = {kFields.get(*this, key, record), perks::getEffectValue(*this, key, enemy),
                          effects::getEffectValue(*this, key, enemy)};
  // One number among the three is enough to add them up: an own 4 and an effect of -1 give 3.
  // Without any number the first share that is set wins, in the order own field, perks, effects.
  if (std::ranges::any_of(shares, &Value::isNumber))
    return shares[0].number() + shares[1].number() + shares[2].number();
  for (const Value& share : shares)
    if (share) return share;
  return {};
}

Value Unit::getWeaponEffectValue(const Weapon& weapon, Key key) const {
  Value total;
  for (const Effect& effect : effectList) {
    const Value& value = effect.record["effectWeapon"][key];
    // The conditions are checked with this weapon, so an effect may strengthen one weapon of the
    // unit and not another.
    if (value && checkNeed(effect.record["need"], {.unit1 = this, .weapon1 = &weapon, .effect1 = &effect}))
      addUp(total, value);
  }
  return total;
}

double Unit::getSpeed() const {
  // The lower bound below depends on this speed before the weather: an own 3 under weather of -5
  // becomes 1, but an own 0 may stay at 0.
  const double own = getEffectValue("speed").number();
  // The weather slows who can move, but never stops him.
  return std::max(own + main::calculate->getWeatherValue("unitSpeed").number(), own >= 1 ? 1.0 : 0.0);
}

// The lower bound is 3 for the hero and 1 for others, whatever effects take away.
int Unit::getApMax() const { return std::max(getEffectValue("apMax").whole(), isHero ? 3 : 1); }
int Unit::getApRegen() const { return std::max(getEffectValue("apRegen").whole(), 1); }
// One move where nothing gives a number. Effects may bring it down to 0, which makes
// checkAccessMove fail.
int Unit::getMoveMax() const { return std::max(getEffectValue("maxMove").whole(1), 0); }

std::string Unit::getMoveWarning() const {
  if (getApMove() > 0 && getApMove() >= ap) return tr("notEnoughAP");
  return countMove >= getMoveMax() ? tr("warningMove") : std::string();
}

bool Unit::checkAccessWeapon(const ActionOptions& switches) const {
  // Units with action points need at least one, unless notAp is set. The others are bound by their
  // uses per turn, from which counter attacks and free attacks are exempt.
  const bool isSpent =
      isUseAp ? ap < 1 && !switches.notAp
              : countUseWeapon >= maxUseWeapon && !switches.isCounterAttack && !switches.isFreeAttack;
  // Asking about the next round forgives what is spent, but not death or a stun.
  return checkLife() && (!isSpent || switches.isNextRound) && !is("isStun");
}

bool Unit::checkAccessMove() const {
  return checkLife() && countMove < getMoveMax() && getSpeed() > 0 && !is("isStun");
}

// The cost is 0 for a unit without action points, so for it only the cell matters.
bool Unit::checkEscape() const { return ap >= getApEscape() && checkEscapeCell(getCell()); }
bool Unit::checkEscapeCell(const Cell* cell) const { return cell && isHero && cell->isEscape; }

bool Unit::checkFleeCell(const Cell* cell) const {
  if (!cell || !cell->isStandable() || (record["isEscapeCell"] && !cell->isEscape)) return false;
  const Grid* grid = cell->parent;
  if (!grid) return true;
  const bool isBottom = isAlly || is("isEscapeBottom"), isLeft = is("isEscapeLeft"),
             isRight = is("isEscapeRight");
  // With no side named, the unit flees over the top row.
  if (!isBottom && !isLeft && !isRight) return cell->y == 1;
  // Any one of its edges will do. On a grid with oy 8 an ally flees from row 8, and with
  // isEscapeLeft from column 1 too.
  return (isBottom && cell->y == grid->oy) || (isLeft && cell->x == 1) || (isRight && cell->x == grid->ox);
}

bool Unit::checkEndRound() const {
  if (!isStanding()) return true;
  // Without points left the turn still goes on while moves cost nothing and one can be made.
  if (isUseAp) return ap <= 0 && (getApMove() > 0 || !checkAccessMove());
  return !checkAccessMove() && !checkAccessWeapon();
}

void Unit::resetBeginStats() {
  // Assigns the whole base, so a counter added to TurnCounts is cleared here as well. Counts for
  // the whole battle lie in Unit and stay.
  static_cast<TurnCounts&>(*this) = {};
  isFirstRound = false;
  for (const auto& weapon : weaponList) weapon->countUseRound = 0;
}

void Unit::resetEndingStats() {
  // Has to come before countUseWeapon is cleared below, or every turn would count as lazy.
  if (!checkUsedWeapon()) ++countRoundLazy;
  isSkipTurn = false;
  countAttack = countUseWeapon = 0;
  // Cleared at the end of the turn, so that hits taken in the turns of others are still counted
  // when its own turn comes.
  statistics.moveDistanceLast = statistics.countAttackMeRound = 0;
}

Value Unit::getResistTable() const {
  Value total = resistTable;  // shared, until something adds to it
  forModifiers(
      *this, [](const Modifier& modifier) { return modifier.resistTable.isTable(); },
      [&](const Modifier& modifier) {
        // The copy keeps the sum from being written into the unit's own table, which total shares
        // at first. Without a table of its own the sum starts from an empty one.
        total = fieldSum2(total ? copy2(total) : Value::table(), modifier.resistTable);
      });
  return total;
}

Keys Unit::getImmunityEffectList() const {
  Keys all = immunityEffect;
  forModifiers(
      *this, [](const Modifier& modifier) { return !modifier.immunityEffect.empty(); },
      [&](const Modifier& modifier) {
        // Duplicates may stay, as checkImmunityEffect just looks for one match.
        all.insert(all.end(), modifier.immunityEffect.begin(), modifier.immunityEffect.end());
      });
  return all;
}

bool Unit::checkImmunityEffect(const Effect& effect) const {
  return std::ranges::any_of(getImmunityEffectList(), [&](Key immunity) { return effect.isNamed(immunity); });
}

double Unit::getAddEffectChance(const Effect& effect) const {
  if (!effects::checkAdd(*this, effect)) return 0;
  // For such an effect a chance of 0.3 on a unit missing 60% of its health becomes 0.3 + 0.6 / 2 =
  // 0.6.
  return effect.chance + (effect.isAddChanceForWeak ? getMissingShare() / 2 : 0);
}

// The pointers lead into effectList and diseaseList, so they must not be kept across a change to
// either list.
std::vector<const Effect*> Unit::getEffectList(Key tag, bool notDisease) const {
  std::vector<const Effect*> list;
  for (const Effect& effect : effectList)
    if (tag.isNone() || effect.hasTag(tag)) list.push_back(&effect);
  if (notDisease) return list;
  // Diseases are matched by isNamed, effects above by hasTag.
  for (const Effect& disease : diseaseList)
    if (tag.isNone() || disease.isNamed(tag)) list.push_back(&disease);
  return list;
}

void Unit::removeEffect(Key idOrTag) {
  // Goes from the back, so that a removal doesn't shift the entries still to be looked at.
  // Comparing before the decrement takes effect also ends the loop properly at 0 and for an empty
  // list.
  for (size_t index = effectList.size(); index-- > 0;)
    if (effectList[index].isNamed(idOrTag)) effects::remove(*this, index);
}

std::shared_ptr<AfterEvent> Unit::getAfterDeath() const {
  std::vector<std::shared_ptr<AfterEvent>> blocks;
  for (const Perk& perk : perkList)
    if (perk.addAfterDeath && perk.check(*this)) blocks.push_back(perk.addAfterDeath);
  for (const Effect& effect : effectList)
    if (effect.addAfterDeath) blocks.push_back(effect.addAfterDeath);
  if (afterDeath) blocks.push_back(afterDeath);
  // A lone block is handed out itself, not as a copy, so a change to it would reach its owner.
  if (blocks.size() <= 1) return blocks.empty() ? nullptr : blocks.front();

  // Of each field the first counts. The weapon is taken as it is, with all that has made it stronger.
  Value fields;
  std::shared_ptr<Weapon> weapon;
  for (const auto& block : blocks) {
    // The blocks come in the order perks, effects, own, so a perk's field stands before the unit's
    // own.
    fields = inheritance3(fields, block->record);
    // Taken from the first block that has one, which need not be the block that gave the other
    // fields.
    if (!weapon) weapon = block->weapon;
  }
  // The weapon field is emptied, since the ready weapon is put in on the next line.
  const auto merged = AfterEvent::make(fields.set("weapon", {}));
  merged->weapon = weapon;
  return merged;
}

std::vector<std::shared_ptr<AfterEvent>> Unit::getAfterDamageMeleeEnemy() const {
  std::vector<std::shared_ptr<AfterEvent>> blocks{afterDamageMeleeEnemy};
  for (const Perk& perk : perkList) blocks.push_back(perk.afterDamageMeleeEnemy);
  for (const Effect& effect : effectList) blocks.push_back(effect.afterDamageMeleeEnemy);
  // Blocks were added without a look at whether they exist; the empty ones go here in one step.
  // The rest stay separate, unlike those after death.
  std::erase(blocks, nullptr);
  return blocks;
}

int getLootQuantity(const Value& entry, Random& random) {
  const Value& count = entry[2];
  // An entry with {2, 5} draws between the two; a plain number is taken without a draw, and a
  // missing count means 1.
  return count.isTable() ? static_cast<int>(random.draw(count[1].whole(), count[2].whole())) : count.whole(1);
}

}  // namespace vastel::battle
