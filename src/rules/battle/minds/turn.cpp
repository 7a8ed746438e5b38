/*
 * Plays one unit's turn: settles its target and sorts its ready weapons by use, then lets it
 * fight, hide or flee. A step of the fight first asks for something to do from where the unit
 * stands; if nothing is found, the unit may move by a pair of cell choosers and the step asks
 * again. The target and the lists stay as they were at the start, so the steps ask the unit itself
 * whether it may still move or use a weapon.
 */
#include "rules/battle/actions/actions.h"
#include "rules/battle/minds/choosers.h"
#include "rules/battle/minds/steps.h"
#include "rules/battle/units/unit.h"

namespace vastel::battle::ai {

namespace {

// The turn of a unit without action points: whom it is after and what it has ready, both as the turn began.
class Turn {
 public:
  // Members are set in the order of their declaration, not of this list: target_ must stay
  // declared above weapons_, which are ranked against it.
  explicit Turn(Unit& unit)
      : unit_(unit),
        target_(getTargetEnemy(unit)),
        weapons_(unit.getWeaponList({.enemy1 = target_, .isWeapon = true})),
        healers_(unit.getWeaponList({.isHeal = true})),
        summoners_(unit.getWeaponList({.isSummon = true})),
        terrainTools_(unit.getWeaponList({.isUseTerrain = true})) {}

  // A fleeing unit that no longer stands on an exit falls to the second case and looks for a way
  // out again.
  void play() {
    if (unit_.isFlee && unit_.checkFleeCell(unit_.getCell()))
      stepFlee();
    else if (unit_.isFlee || unit_.is("isFlee"))
      stepMoveCellFlee();
    else if (unit_.hasTrait("chicken"))
      stepChiken();
    else
      stepFight();
  }

 private:
  bool mayUse(const WeaponList& tools) const { return !tools.empty() && unit_.checkAccessWeapon(); }
  bool attackNow(Unit* enemy) { return unitAttack(unit_, getAttackData(unit_, enemy, weapons_)); }

  // To the best place within this move, else a step towards one.
  bool approach(const Chooser& within, const Chooser& towards, const Errand& errand) {
    if (!unit_.checkAccessMove()) return false;
    Cell* cell = within(errand);
    return unitMove(unit_, cell ? cell : towards(errand));
  }

  // The order is a priority: mayUse is asked anew before each of these uses, so a weapon used
  // early can shut out the later ones.
  void stepFight() {
    if (mayUse(terrainTools_)) stepUseTerrain();
    if (mayUse(summoners_)) stepSummon();
    if (mayUse(summoners_) && unit_.maxUseWeapon > 1) stepSummon();
    if (mayUse(healers_)) stepHeal();
    if (mayUse(weapons_) && target_) stepAttack(*target_);
    if (unit_.checkNothingAction() && !weapons_.empty())
      if (Unit* other = getNearestEnemy(unit_)) stepAttack(*other);
    // An armed unit that has used no weapon gets no closing move; one without ready weapons does
    // if it has healers or has done nothing.
    const bool isUnarmed = weapons_.empty() && (!healers_.empty() || unit_.checkNothingAction());
    if (unit_.checkAccessMove() && (unit_.checkUsedWeapon() || isUnarmed)) afterAction();
  }

  void stepUseTerrain() {
    Choice choice = getUseTerrainData(unit_, target_, terrainTools_);
    if (!choice && approach(getBestCellUseTerrain, getCellPathUseTerrain, {unit_, target_, terrainTools_}))
      choice = getUseTerrainData(unit_, target_, terrainTools_);
    if (!choice) return;
    chooseWeapon(unit_, choice.weapon1);
    useCell({.unit1 = &unit_, .weapon1 = choice.weapon1, .cell2 = choice.cell1});
  }

  void stepSummon() {
    if (summonNow()) return;
    if (approach(getBestCellSummon, getCellPathSummon, {unit_, target_, summoners_})) summonNow();
  }
  bool summonNow() {
    return mayUse(summoners_) && unitSummon(unit_, getSummonData(unit_, target_, summoners_));
  }

  void stepHeal() {
    if (healNow()) return;
    if (approach(getBestCellHeal, getCellPathHeal, {unit_, target_, healers_})) healNow();
  }
  bool healNow() {
    // The result tells that a patient was found and healAlly called, not how much was healed.
    const Choice choice = mayUse(healers_) ? getHealAllyData(unit_, healers_) : Choice();
    if (choice) healAlly({.unit1 = &unit_, .weapon1 = choice.weapon1, .ally1 = choice.unit2});
    return static_cast<bool>(choice);
  }

  void stepAttack(Unit& enemy) {
    const Errand errand{unit_, &enemy};
    Choice choice = getAttackData(unit_, &enemy, weapons_);
    bool hasMoved = false;
    if (!choice)
      hasMoved =
          approach(getBestCellAttack,
                   unit_.hasTrait("simple_path") ? getCellSimplePathAttack : getCellPathAttack, errand);
    else if (unit_.hasTrait("sniper") && unit_.checkAccessMove() && !checkFreeAttackAll(enemy, &unit_))
      hasMoved = unitMove(unit_, getBestCellAttack(errand));
    // A choice made before the move was measured from the old cell.
    if (hasMoved) choice = getAttackData(unit_, &enemy, weapons_);
    if (!choice && unit_.hasTrait("saboteur")) choice = getAttackCellData(unit_, weapons_);
    unitAttack(unit_, choice);
  }

  // It is marked as fleeing only where it can run off the field, and does so a turn later.
  void stepMoveCellFlee() {
    attackNow(target_);
    const Errand errand{unit_, target_};
    Cell* exit = getCellFlee(errand);
    if (Cell* cell = exit ? exit : getPathCellFlee(errand))
      move({.unit1 = &unit_, .cell2 = cell, .isSelf = true, .isFlee = exit != nullptr});
    attackNow(target_);
  }

  void stepFlee() {
    if (!attackNow(target_)) attackNow(getNearestEnemy(unit_));
    // Only a unit still alive after its parting attack leaves the field.
    if (unit_.checkLife()) flee(unit_);
  }

  // It hides first, and does what it can from there.
  void stepChiken() {
    // Picked before the unit hides, because the answer depends on where it stands.
    Unit* nearest = getNearestEnemy(unit_);
    if (unit_.checkAccessMove()) unitMove(unit_, getCellCoverNew({unit_}));
    summonNow();
    healNow();
    if (mayUse(weapons_) && !attackNow(target_)) attackNow(nearest);
  }

  // With the move that it has left.
  void afterAction() {
    // A tank without living allies falls through to the other traits, and the stupid stay where
    // they are.
    const Errand errand{unit_, target_};
    if (unit_.hasTrait("tank") && !getLivingAllies(unit_).empty())
      unitMove(unit_, getCellProtectAlly(errand));
    else if (unit_.hasTrait("coward"))
      unitMove(unit_, getFarCellEnemy(errand));
    else if (!unit_.hasTrait("stupid"))
      unitMove(unit_, (unit_.getWeaponFreeAttack() ? getFreeAttackCell : getCellCover)(errand));
  }

  Unit& unit_;
  Unit* const target_;  // none when no enemy is left
  const WeaponList weapons_, healers_, summoners_, terrainTools_;
};

}  // namespace

void unitStep(Unit& unit) { Turn(unit).play(); }

}  // namespace vastel::battle::ai
