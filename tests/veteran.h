#pragma once

#include <set>

#include "fixture.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel::battle {

// A survivor of some level on "normal", with what such a one would have: the best armour of that level, the
// latest weapon for close and for far, and the perks that serve in any fight. He has no companion.
class Veteran : public HeadlessGame {
 public:
  void become(int level) {
    main::game->start({.isNew = true, .hardId = "normal"});
    main::level->editHeroValue("level", level);
    main::level->editHeroValue("levelMax", level);
    for (const Key perkId : kPerks)
      for (const Value& from : main::perk->get(perkId, "levelList").items())
        if (from.number() + kPerkDelay <= level) main::perk->addLevel(perkId);
    armor = findGear("armor", level, 1).at(0);
    weapons = findGear("melee", std::max(level, 5), 1);
    for (const Key gun : findGear("weapon", level, 1)) weapons.push_back(gun);
  }

  // The items of a kind that came last up to that level, the latest first; of armour the thickest.
  static Keys findGear(Key kind, int level, size_t count) {
    std::vector<std::pair<double, Key>> found;
    for (const auto& [itemId, item] : main::itemlist->getAll())
      if (item["level"][1] == Value(kind) && item["level"][2].number() <= level &&
          !item["events"]["usedInBattle"]["needPerk"] && !checkTag(item, "launcher_tag"))
        found.emplace_back(item["armor"].number(item["level"][2].number()), itemId);
    std::ranges::stable_sort(found, std::greater(), &std::pair<double, Key>::first);
    Keys ids;
    for (size_t at = 0; at < std::min(count, found.size()); ++at) ids.push_back(found[at].second);
    return ids;
  }

  // Rested, with his gear as new and enough to shoot. The battle stops at a round that went wrong.
  std::unique_ptr<Fight> fight(const EnemyGroup& group, const Value& mapId, uint64_t seed) {
    Value worn = Value::table();
    for (const Key weapon : weapons) {
      supply(weapon, 2);
      if (const Key ammo = main::itemlist->get(weapon, "ammo", 1); !ammo.isNone()) supply(ammo, 300);
      worn.push(weapon);
    }
    supply(armor, 1);
    main::equipment->wear(armor);
    main::character->edit("wearWeaponList", worn);
    main::character->edit("hp", main::calculate->get("hpMax"));
    main::character->edit("meetEnemyCount", static_cast<double>(seed % 1000));
    auto met = std::make_shared<EnemyGroup>(group);
    if (!group.record["itemWeaponList"]) met->record = group.record.copy().set("itemWeaponList", worn.copy());
    std::unique_ptr<Fight> fight = runBattle({.enemy = met, .mapId = mapId}, seed, 1);
    for (int round = 2; round <= kLongest && !isCrowded(*fight); ++round) fight->advance(round);
    return fight;
  }

  // What is wrong with a battle that has been played; empty when nothing is.
  static std::string findFault(const Fight& fight) {
    if (isCrowded(fight)) return "puts two units in a cell";
    if (fight.outcome != Outcome::none) return "";
    std::string fault = "never ends:";
    for (const Unit* unit : fight.getUnitList({.isLife = true}))
      fault += " " + unit->objId.text() + " at " + std::to_string(unit->x) + "," + std::to_string(unit->y);
    return fault;
  }

  Key armor;
  Keys weapons;

 private:
  static constexpr Key kPerks[] = {"healthy",     "brawler",    "gunslinger",     "rifleman",    "shotgunner",
                                   "crossbowman", "gunner",     "machine_gunner", "steady_hand", "nimble",
                                   "armourer",    "thick_hide", "first_strike",   "bandolier"};
  // Levels between a perk's being offered and his having it: he has other things to learn too.
  static constexpr int kPerkDelay = 8;

  static constexpr int kLongest = 200;  // rounds

  static bool isCrowded(const Fight& fight) {
    std::set<std::pair<int, int>> taken;
    return std::ranges::any_of(fight.getUnitList({.isLife = true}),
                               [&](const Unit* unit) { return !taken.emplace(unit->x, unit->y).second; });
  }

  static void supply(Key itemId, int count) {
    const int lacking = count - static_cast<int>(main::inventory->getItemCount(itemId));
    if (lacking > 0) main::inventory->add({.id = itemId, .quantity = static_cast<double>(lacking)});
  }
};

}  // namespace vastel::battle
