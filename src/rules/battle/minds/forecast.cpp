/*
 * Plays a battle out in numbers, with units made for the purpose. getAutobattleData lets a
 * Slaughter go through the enemies, which has to be armed, run and reported in that order, and
 * then has a fresh band strike the survivor in countEnemyWinRound; the two counts of rounds give
 * the danger level. The survivor and the Random are shared by these stages, so their order affects
 * the result, and the enemies' part comes last because it wounds him. Uses and ammunition are
 * tallied in lists beside the inventory, which is read but not changed.
 */
#include "rules/battle/minds/forecast.h"

#include <map>

#include "base/text.h"
#include "rules/battle/battle.h"
#include "rules/battle/meeting/enemy.h"
#include "rules/battle/minds/ranking.h"
#include "rules/battle/minds/targets.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/catalogue.h"
#include "rules/craft/craft.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"

namespace vastel::battle {

namespace {

using Band = std::vector<std::unique_ptr<Unit>>;
using Counts = std::vector<AutobattleData::Count>;

constexpr int kNever = AutobattleData::kNever;
// However well a target dodges, one blow in 20 still lands on an enemy and one in 10 on the
// survivor.
constexpr double kMostDodgedByEnemy = 0.95, kMostDodgedByHero = 0.9;

int countOf(const Counts& counts, Key itemId) {
  for (const AutobattleData::Count& entry : counts)
    if (entry.itemId == itemId) return entry.count;
  return 0;
}

// Entries are merged by item, so each item stands in a list once, and `isSpent` stays as the first
// entry had it.
void addCount(Counts& counts, const AutobattleData::Count& more) {
  const auto isSame = [&](const AutobattleData::Count& entry) { return entry.itemId == more.itemId; };
  if (const auto entry = std::find_if(counts.begin(), counts.end(), isSame); entry != counts.end())
    entry->count += more.count;
  else
    counts.push_back(more);
}

// The share of the attacker's blows that the target doesn't dodge.
double getShareHit(const Unit& attacker, const Unit& target, double mostDodged) {
  const double dodge = target.getEffectValue("dodgeChance").number();
  if (dodge <= 0) return 1;
  // A dodge of 0.5 against an attack chance of 0.2 leaves 0.3 dodged, so the share is 0.7. An
  // attack chance above the dodge gives 1 and no bonus beyond it.
  return 1 - std::clamp(dodge - attacker.getEffectValue("attackChance").number(), 0.0, mostDodged);
}

// Dodging isn't rolled but spread evenly: with a share of 0.7, each use deals 0.7 of the damage.
Dealt getAverageHit(const Weapon& weapon, Unit& target, double share, Random& random) {
  return weapon.getUseDamage({.enemy1 = &target}, {.damageMult = share, .isAvg = true, .random = &random});
}

void suffer(Unit& unit, double damage) {
  const Split split = unit.getPartDamage(damage);
  unit.addDamage(split.hp, split.armor);
}

// The first effect of a weapon, if the target can take it.
const Effect* getEffectFor(const Weapon& weapon, const Unit& target) {
  return !weapon.effectList.empty() && effects::checkAdd(target, weapon.effectList.front())
             ? &weapon.effectList.front()
             : nullptr;
}

// A weapon of the backpack.
struct Arm {
  Value item;
  std::unique_ptr<Weapon> weapon;
  Key itemId() const { return item["id"]; }
};

// Entry 2 of `level` counts if there is one, else `level` itself as a plain number, else 1.
int getItemLevel(const Value& item) { return item.get("level", 2).whole(item["level"].whole(1)); }

// Explosives are left out for the survivor, though countEnemyWinRound lets the enemies use theirs.
bool isFitToFight(const Value& item, const Weapon& weapon) {
  const Value& use = item.get("events", "usedInBattle");
  if (use["needPerk"] && !main::craft->check({.event = use, .id = item["id"], .eventName = "usedInBattle"}))
    return false;
  return !weapon.isSummon && !weapon.isHeal && !weapon.isEffect && !weapon.isTargetExplosion;
}

// The survivor kills the enemies one after the other, each with the first weapon that will do it.
class Slaughter {
 public:
  Slaughter(Unit& hero, Band enemies, Random& random)
      : hero_(hero), enemies_(std::move(enemies)), random_(random), ap_(hero.apStart) {}

  // Takes the weapons of at least that level, the humblest or the best first.
  void arm(int leastLevel, bool isBestFirst) {
    for (const Key itemId : main::equipment->getItemWeaponList({.isAll = true, .sortId = "damage"})) {
      const Value item = main::itemlist->get(itemId);
      if (getItemLevel(item) < leastLevel) continue;
      // An item may name its weapon in `weaponId`; otherwise its own id serves to look the weapon
      // up.
      const Value entry = Value::record({{"id", item["weaponId"] ? item["weaponId"] : item["id"]}});
      if (auto weapon = main::battle->weapon.newObj(entry, &hero_); weapon && isFitToFight(item, *weapon))
        arms_.push_back({item, std::move(weapon)});
    }
    // The pointers are taken once arms_ is full, since a growing vector moves its elements. For
    // the same reason arm is to be called once for each Slaughter.
    for (const Arm& arm : arms_) order_.push_back(&arm);
    // Level decides first, then the points needed to kill the whole band, then the damage, the
    // greatest first. When he spares his best, a weapon of level 2 goes before one of level 3 that
    // would need fewer points.
    ai::sortBy(order_, [&](const Arm* arm) {
      double apKillEnemies = 0, damage = 0;
      for (const auto& enemy : enemies_) {
        apKillEnemies += ai::getApWeaponKillEnemy(hero_, *arm->weapon, *enemy);
        damage += arm->weapon->getDamageAutobattle(enemy.get());
      }
      return std::tuple(isBestFirst ? -getItemLevel(arm->item) : getItemLevel(arm->item), apKillEnemies,
                        -damage);
    });
  }

  // Whether nobody is left.
  bool run() {
    // A weapon is used until the enemy falls or attack answers false; then the next in order takes
    // over. An enemy whom no weapon can finish doesn't stop the loop, so the later ones are still
    // fought and their cost counted.
    for (size_t at = 0; at < enemies_.size(); ++at)
      for (const Arm* arm : order_)
        while (enemies_[at]->hp > 0 && attack(*arm, at)) continue;
    // all_of is true of an empty band, so that case is ruled out apart: no enemies means no
    // victory.
    return !enemies_.empty() &&
           std::all_of(enemies_.begin(), enemies_.end(), [](const auto& enemy) { return enemy->hp <= 0; });
  }

  void report(AutobattleData& data) const {
    data.heroWinRound = data.isSuccess ? round_ : kNever;
    data.need = spent_;
    data.useWeapon = uses_;
    for (const Arm* arm : order_) {
      if (countOf(uses_, arm->itemId()) == 0) continue;
      // A weapon that is its own ammunition is used up. Three thrown knives are listed as 3,
      // spent; a gun fired five times is listed as 1, not spent, with its ammunition as an entry
      // of its own.
      const int thrown = countOf(spent_, arm->itemId());
      data.itemList.push_back({arm->itemId(), std::max(thrown, 1), thrown > 0});
      if (const auto& ammo = arm->weapon->ammo;
          ammo && ammo->id != arm->itemId() && countOf(spent_, ammo->id) > 0)
        data.itemList.push_back({ammo->id, countOf(spent_, ammo->id), true});
    }
  }

 private:
  bool hasUseLeft(const Arm& arm) const {
    const double wear = arm.item.get("events", "usedInBattle", "depreciation").number();
    const double worn = main::inventory->getItemDepreciation(arm.itemId()).number();
    // With 90 worn and 4 more for each use, the weapon serves three times: 90, 94 and 98 are below
    // 100, and 102 is not.
    if (wear > 0 && worn + countOf(uses_, arm.itemId()) * wear >= 100) return false;
    const std::optional<Ammo>& ammo = arm.weapon->ammo;
    // `spent_` is common to all weapons, so two that take the same ammunition draw on one stock.
    return !ammo || main::inventory->getItemCount(ammo->id) - countOf(spent_, ammo->id) >= ammo->count;
  }

  // One use of a weapon. False when there is no sense in another.
  bool attack(const Arm& arm, size_t at) {
    const Weapon& weapon = *arm.weapon;
    Unit& enemy = *enemies_[at];
    if (!hasUseLeft(arm)) return false;
    // Tried with no dodging and before anything is paid, so a weapon that can't hurt this enemy
    // costs neither points nor ammunition.
    if (const Dealt hit = getAverageHit(weapon, enemy, 1, random_); hit.hp + hit.armor <= 0) return false;
    const int cost = weapon.getAp(), regen = std::max(hero_.getApRegen(), 1);
    // The division rounds up: at a cost of 5 with 1 point left and 2 regained a round, (5 - 1 + 2
    // - 1) / 2 gives 2 rounds. `regen` is at least 1, which keeps the divisor from being zero.
    if (ap_ < cost) wait((cost - ap_ + regen - 1) / regen, regen);

    ap_ -= cost;
    addCount(uses_, {arm.itemId(), 1});
    if (weapon.ammo && weapon.ammo->count > 0)
      addCount(spent_, {weapon.ammo->id, rounded(weapon.ammo->count), true});
    const bool hasHurt = strike(weapon, enemy, 1);
    // The next enemy in the list stands in for a neighbour, and is hit at no further cost. The
    // answer of attack rests on the first target alone.
    if (weapon.checkShotgun() && at + 1 < enemies_.size() && enemies_[at + 1]->hp > 0)
      strike(weapon, *enemies_[at + 1], weapon.isHalfDamage ? 0.5 : 1);
    return hasHurt;
  }

  bool strike(const Weapon& weapon, Unit& enemy, double share) {
    const Dealt hit =
        getAverageHit(weapon, enemy, share * getShareHit(hero_, enemy, kMostDodgedByEnemy), random_);
    enemy.addDamage(hit.hp, hit.armor);
    if (const Effect* effect = getEffectFor(weapon, enemy)) effects::addToUnit(enemy, *effect);
    // A kill gives a point back, up to the maximum between two waits, as wait sets the count to
    // zero.
    if (hero_.isExecutioner && enemy.hp <= 0 && countExecutioner_ < hero_.maxApExecutioner)
      ++countExecutioner_, ++ap_;
    return hit.hp + hit.armor > 0;
  }

  // However long he waits for action points, what lies on the enemies hurts them once.
  void wait(int rounds, int regen) {
    round_ += rounds;
    ap_ += rounds * regen;
    countExecutioner_ = 0;
    for (const auto& enemy : enemies_)
      for (size_t left = enemy->effectList.size(); left > 0; --left) {
        Effect& effect = enemy->effectList[left - 1];
        suffer(*enemy, effect.damage.flat.value_or(0));
        if (effect.durationInRound && (*effect.durationInRound -= rounds) <= 0)
          effects::remove(*enemy, left - 1);
      }
  }

  Unit& hero_;
  Band enemies_;
  Random& random_;
  std::vector<Arm> arms_;
  std::vector<const Arm*> order_;
  // The round under way at the start is the first, so a band killed without waiting takes 1 round.
  int ap_, round_ = 1, countExecutioner_ = 0;
  Counts uses_, spent_;
};

// All of them strike the survivor once a round, and nobody falls but he.
int countEnemyWinRound(Unit& hero, const Band& enemies, Random& random) {
  std::map<Key, int> roundsLeft;  // of the effects on him
  int round = hero.isLucky ? 1 : 0;
  do {
    ++round;
    for (const auto& enemy : enemies) {
      const Weapon* weapon = enemy->weaponCurrent;
      if (!weapon) continue;
      const double share = weapon->isTargetExplosion ? 1 : getShareHit(*enemy, hero, kMostDodgedByHero);
      const Dealt hit = getAverageHit(*weapon, hero, share, random);
      hero.addDamage(hit.hp, hit.armor);
      // try_emplace leaves an effect that is already on him as it is: a second blow neither renews
      // nor doubles it. Once it has run out, the next blow can bring it back.
      if (const Effect* effect = getEffectFor(*weapon, hero))
        roundsLeft.try_emplace(effect->objId, effect->durationInRound.value_or(1));
    }
    for (auto& [effectId, left] : roundsLeft) {
      suffer(hero, main::battle->effect.get(effectId, "damage").number());
      --left;
    }
    // Erased after the loop, as erasing inside it would invalidate its iterator. An effect of 2
    // rounds hurts in the round that brings it and in the next.
    std::erase_if(roundsLeft, [](const auto& effect) { return effect.second <= 0; });
  } while (hero.hp > 0 && !enemies.empty() && round < kNever);
  return round;
}

}  // namespace

AutobattleData getAutobattleData(const EnemyGroup& group, const Value& map, uint64_t seed) {
  Random random(seed);
  const std::unique_ptr<Unit> hero =
      main::battle->unit.newObjHero({.parentEnemy = group.record, .parentMap = map});
  const auto makeEnemies = [&] { return group.getUnitObjList(hero.get(), true); };

  AutobattleData data;
  data.enemyLevel = group.record["autobattleLevel"].whole(1);
  // He spares his best weapons if he can. When he can't, he begins again with them, against enemies as whole
  // as they came: what the first try would have spent is not paid for.
  for (const bool isInEarnest : {false, true}) {
    // Each try gets its own band, but the Random runs on, so the second doesn't repeat the rolls
    // of the first.
    Slaughter slaughter(*hero, makeEnemies(), random);
    slaughter.arm(isInEarnest ? 1 : data.enemyLevel, isInEarnest);
    data.isSuccess = slaughter.run();
    if (!data.isSuccess && !isInEarnest) continue;
    slaughter.report(data);
    break;
  }

  const Band enemies = makeEnemies();
  for (const auto& enemy : enemies) data.unitList.push_back(enemy->objId);
  data.enemyWinRound = countEnemyWinRound(*hero, enemies, random);
  // After a failed slaughter heroWinRound is kNever: if he falls in round 4, 3 - (4 - 99) is 98,
  // cut to 5.
  data.danderLevel = getDangerLevel(data.enemyWinRound, data.heroWinRound);
  const std::string threatKey = "threatLevel_" + std::to_string(data.danderLevel);
  data.danderText = tr(threatKey);
  return data;
}

// Runs the whole forecast and keeps just the counts, so it costs as much as getAutobattleData.
EnemyDangerData getEnemyDangerData(const EnemyGroup& group, const Value& map, uint64_t seed) {
  const AutobattleData data = getAutobattleData(group, map, seed);
  return {group.id, data.enemyLevel, data.heroWinRound, data.enemyWinRound};
}

// Equal counts give 3. If he falls in round 6 and wins in round 4 the level is 1; if he falls in 3
// and wins in 5 it is 5.
int getDangerLevel(int enemyWinRound, int heroWinRound) {
  return std::clamp(3 - (enemyWinRound - heroWinRound), 1, 5);
}

}  // namespace vastel::battle
