#pragma once

#include <optional>
#include <string>

#include "rules/battle/health.h"
#include "rules/battle/terms.h"

namespace vastel::battle {

enum class Outcome { none, win, escape, lose, death };

// A unit as it was at one moment; by the time that this is shown, the battle has gone on.
struct UnitView : Health {
  UnitView() = default;
  UnitView(const Unit* unit);
  UnitView(const Unit& unit) : UnitView(&unit) {}

  int id = 0;  // 0: nobody
  Spot spot;
  int ap = 0;
  bool isStanding = false;

  explicit operator bool() const { return id != 0; }
  bool operator==(const UnitView&) const = default;
};

// What an attack does to one unit, which is seen as it was before.
struct Hit {
  UnitView unit = {};
  bool isMiss = false, isCrit = false;
  int damageHp = 0, damageArmor = 0;  // negative where it heals
  std::optional<Spot> cellPush = {};  // where it is thrown
  bool isPushDestroyCell = false;     // through something that breaks

  bool isDeadly() const { return !isMiss && damageHp >= unit.hp; }
  bool operator==(const Hit&) const = default;
};

// One thing that has happened. The screen plays these one after the other, and tests compare them.
struct Event {
  enum Kind {
    // What `unit1` does or undergoes, in phases for which it, its cell, weapon, perks and effects may each
    // name an animation.
    beforeBattle,
    beforeRound,  // its turn begins,
    beginRound,   // and its effects have acted
    endingRound,
    move,     // along `pathCell`
    attack,   // with `weaponId` from `cell1` at `cell2`: `hits`, or `cellTarget`
    heal,     // `unit2`, by `hp` and `armor`
    summon,   // `unit2`
    spawn,    // it appears
    replace,  // it turns into `unit2`, and `unitHideList` vanish
    death,
    escape,  // from `cell1`
    flee,    // from `cell1`
    // What is shown in one step.
    lucky,          // `unit1` is left with one hit point
    updateEffects,  // those of `unit1` have changed; `effectId` is new
    regenerate,     // `unit1` regains `hp` and `armor`
    turnDamage,     // its effects or perks take `hp` and `armor`,
    turnHealing,    // or give them
    selfDamage,     // its own weapon takes them
    replaceWeapon,  // it takes a whole `weaponId` out of the backpack
    cellDamage,     // the barricade at `cell1` loses `hp` and `armor`
    cellDestroy,    // `cell1` has become `terrainId`
    cellDetect,     // the trap at `cell1` is seen
    nextRound,      // the turn goes from `unit1` to `unit2`
    finish,         // with `outcome`
  };

  Kind kind;
  UnitView unit1 = {}, unit2 = {};
  Key weaponId = {}, effectId = {}, terrainId = {};
  std::optional<Spot> cell1 = {}, cell2 = {};
  std::optional<Spot> cellTarget = {};  // what an attack strikes in place of a unit
  std::vector<Spot> pathCell = {};
  std::vector<Hit> hits = {};
  bool isMass = false;  // a blast or a spread, however many it hits
  bool isMiss = false;
  int hp = 0, armor = 0;
  std::vector<int> unitHideList = {};
  Outcome outcome = Outcome::none;

  bool operator==(const Event&) const = default;
};

// The live objects of an event, for the moment in which it is told: their records say how it looks.
struct Props {
  const Weapon* weapon = nullptr;
  const Effect* effect = nullptr;
  const Cell* cell = nullptr;  // the destroyed one
};

// Where a battle is shown. This one shows nothing and is done with each event at once; the screens put their
// own in its place. No operation may call back into the rules.
class Stage {
 public:
  virtual ~Stage() = default;

  virtual void create() {}
  virtual void firstRound() {}  // everybody has found his place
  virtual void remove() {}      // also when nothing was created
  virtual void createUnit(const Unit& /*unit*/, bool /*isVisible*/) {}
  virtual void update() {}  // cells, tokens and panels
  // What the weapon in the unit's hand would do to a unit or a cell.
  virtual void attackSelect(const Unit& /*unit*/, const Unit* /*target*/, const Cell* /*cell*/,
                            bool /*isAttack*/) {}
  virtual void attackDeselect() {}

  // Queues an event. The battle is still as the event leaves it, so this is when to ask which perks act and
  // who has something to say.
  virtual void show(const Event& /*event*/, const Props& /*props*/) {}
  // While it is, the battle waits. When the last event has been played, call Battle::advance.
  virtual bool isPlaying() const { return false; }
};

}  // namespace vastel::battle
