#pragma once

#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/meeting/enemy.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "screens/battle/scene.h"

namespace vastel::battle {

// Two rats on a shown field of open ground, three cells apart, on whom any weapon can be tried. Nothing but
// the picture changes, and nobody takes a turn.
struct Duel {
  static constexpr Spot kThrownTo{6, 4};  // by a weapon that pushes or pulls

  explicit Duel(int side = 7) {
    scene().remove();
    main::battle->clear();
    Value map = Value::record({{"id", "duel"}, {"bgGrass", "battle_grass"}});
    for (int x = 1; x <= side; ++x)
      for (int y = 1; y <= side; ++y) map.sub("cell").sub(x).push(1);
    fight().enemy = std::make_shared<EnemyGroup>();
    fight().grid = std::make_unique<Grid>(map, main::battle->terrain, &fight());
    attacker = &put({2, 4});
    victim = &put({5, 4});
    scene().create();
  }
  static Fight& fight() { return main::battle->fight(); }

  static Unit& put(Spot spot, const Value& perks = {}) {
    const Value rat = Value::record({{"id", "tutorial_rat"}, {"hp", 100}, {"perkList", perks}});
    Unit& unit = fight().add(main::battle->unit.make(rat, {.fight = &fight()}));
    unit.x = spot.x, unit.y = spot.y;
    fight().getCell(spot)->unitId = unit.id;
    scene().createUnit(unit, true);
    return unit;
  }

  // Tells of a use that takes or gives ten hit points.
  void use(const Value& entry, bool isMiss = false) const {
    const auto weapon = main::battle->weapon.newObj(entry, attacker);
    Event event{.kind = weapon->isHeal     ? Event::heal
                        : weapon->isSummon ? Event::summon
                                           : Event::attack,
                .unit1 = attacker,
                .cell1 = attacker->spot(),
                .cell2 = victim->spot(),
                .hp = weapon->isHeal ? 10 : 0};
    if (event.kind == Event::attack) {
      event.isMass = weapon->checkExplosion() || weapon->checkShotgun();
      event.isMiss = isMiss && !event.isMass;
      event.hits = {{.unit = victim, .isMiss = isMiss, .damageHp = isMiss ? 0 : 10}};
      if (!isMiss && (weapon->isPushback || weapon->isPulling)) event.hits[0].cellPush = kThrownTo;
    }
    if (!event.isMass) event.unit2 = victim;
    if (event.isMiss) event.cellTarget = victim->spot();
    fight().tell(event, {.weapon = weapon.get()});
  }

  Unit *attacker, *victim;
};

}  // namespace vastel::battle
