/*
 * Works out which units and cells one attack touches and where the units it hits are thrown.
 * getAttackData picks a blast, a spread or a plain shot; each of these makes a Gathering, feeds it
 * cells and hands back its AttackData. enemyList must be complete before noteFullDamage and
 * pushFrom run, since both read it. Durability, barricades and protection are judged by the check
 * methods of Weapon, which serve the gathering and the flight of a thrown unit alike. The last
 * methods search the whole grid for cells that pass a check.
 */
#include <array>
#include <numbers>
#include <span>

#include "rules/battle/actions/actions.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"

// Whom and what an attack touches: one target, a blast around it, or a spread beside it.
namespace vastel::battle {

namespace {

// A cell that a spread may strike, seen from the one aimed at and along the line of fire. Each side of the
// spread strikes the first of its cells that holds anything.
struct Stray {
  size_t side;
  // The degrees are added to the line of fire, and a negative distance steps the opposite way.
  // Firing along +x, {0, 90, -1} leads to y - 1 and {1, 90, 1} to y + 1.
  double degrees, distance;
};
constexpr size_t kSides = 3;
// The 0.9 favours the cell straight beside the target on slanting lines. For a line that goes 3
// across and 2 down, {0, 90, -0.9} gives dx 0.499, which rounds to 0, where -1 gives 0.555 and so
// the diagonal.
constexpr Stray kShotgunPattern[] = {{0, 90, -0.9}, {0, 90, -1}, {0, 100, -1}, {0, 130, -1},
                                     {1, 90, 0.9},  {1, 90, 1},  {1, 80, 1},   {1, 50, 1}};
// For a shot along +x, the 150 degrees of side 0 give dx 0.866 and dy -0.5, the cell straight
// behind the target. If side 0 takes it, side 2 finds it already struck.
constexpr Stray kFlamethrowerPattern[] = {{0, 100, -1}, {0, 130, -1}, {0, 150, -1}, {1, 80, 1},
                                          {1, 50, 1},   {1, 30, 1},   {2, 0, 1}};

// Downwards when the two are one.
double getDirection(Spot from, Spot to) {
  return from == to ? std::numbers::pi / 2 : std::atan2(to.y - from.y, to.x - from.x);
}

// Exactly half-way between two cells, the nearer column and the lower row count, on every machine.
Spot stepFrom(Spot start, double direction, double distance) {
  constexpr double kHair = 1e-9;
  const double dx = distance * std::cos(direction), dy = distance * std::sin(direction);
  // dx is pulled towards 0 and dy is pushed up: as dx, 0.5 and -0.5 both give 0, while as dy they
  // give 1 and 0.
  return {start.x + rounded(dx - std::copysign(kHair, dx)), start.y + rounded(dy + kHair)};
}

bool isNamedIn(const Cell& cell, const Keys& names) {
  return std::ranges::any_of(names, [&](Key name) { return cell.checkTag(name); });
}

bool hasBarricade(const Cell& cell) { return cell.terrainHpMax > 0 || cell.terrainArmorMax > 0; }

// The row {terrain or tag, what it becomes} of a block that speaks of a cell.
Value findChange(const AfterEvent& block, const Cell& cell) {
  for (const auto& [position, row] : block.record["destroyCells"])
    if (cell.checkTag(row[1])) return row;
  return {};
}

// The cells along which a unit is thrown, its own first.
std::vector<Cell*> getFlight(const Weapon& weapon, const Unit* target, const Cell* origin) {
  if (!target || !origin || !origin->parent) return {};
  // The larger force counts whichever way the unit goes, and at least 1. With a pushbackForce of 1
  // and a pullingForce of 3, a pull covers 3 cells.
  const int force = std::max({weapon.pushbackForce, weapon.pullingForce, 1});
  const int signedForce = weapon.isPulling && !weapon.isPushback ? -force : force;
  const Spot end = stepFrom(target->spot(), getDirection(*origin, target->spot()), signedForce);
  return origin->parent->getTrajectoryCellList(target->spot(), end);
}

// Gathers what one attack touches.
class Gathering {
 public:
  Gathering(const Weapon& weapon, const ActionOptions& options)
      : weapon_(weapon), user_(weapon.getUser(options)) {
    data.cell1 = weapon.getUserCell(options);
    data.cell2 = options.cell2;
  }
  AttackData data;

  // Must hold before shoot or stray is called, since both follow cell1 without a test.
  bool isAimed() const { return data.cell1 && data.cell2; }

  // A shot at a cell: its unit if that can be hurt, else the cell itself.
  void shoot(Cell& cell) {
    if (isInSight(cell) && isExposed(cell))
      data.enemyList.push_back(cell.getUnit());
    else
      strike(cell);
  }

  // A stray part of a spread; whether it has found anything.
  bool stray(Cell& cell) {
    // A unit settles this side even if it can't be hurt and the cell withstands the shot.
    if (cell.getUnit()) {
      shoot(cell);
      return true;
    }
    const std::vector<Cell*> walls = cell.parent->getTrajectoryWallList(*data.cell1, cell);
    if (!walls.empty() && walls.front() != &cell) {
      data.cellDestroyList.push_back(&cell);
      return true;
    }
    // A barricade that shields its cell takes no damage from a stray. Because of that barricade,
    // markDestroyed can succeed here only through destroyCellList; otherwise the answer is false
    // and the side tries its next cell.
    if (weapon_.checkDamageCell(&cell) && weapon_.checkProtectCell(&cell)) return markDestroyed(cell);
    return strike(cell);
  }

  // One cell of an explosion. Walls shield units, but not the things around them.
  void blast(Cell& cell) {
    const bool isCentre = &cell == data.cell2;
    const Cell* source = isCentre ? data.cell1 : data.cell2;
    if (isExposed(cell) && cell.getUnit()->checkLife() && (!source || source->checkDamageBetweenCell(cell)))
      data.enemyList.push_back(cell.getUnit());

    if (cell.isDestroy) return;
    // A cell to be set off is neither damaged nor destroyed by the blast itself. Beside the centre
    // the smaller durability counts: with destroyDurability 3 and destroyDurabilityAOE 1, a bare
    // cell of durability 2 falls at the centre only, unless isFullDestroyTerrain or
    // destroyCellList says otherwise.
    if (weapon_.checkUseCell(&cell))
      data.cellUseList.push_back(&cell);
    else if (isCentre || weapon_.isFullDestroyTerrain)
      strike(cell);
    else
      strike(cell, std::min(weapon_.destroyDurability, weapon_.destroyDurabilityAOE));
  }

  // Finds where the units that were hit are thrown. Who stands at the origin stays.
  void pushFrom(Cell* origin) {
    // Adds one Push for each hit, even an empty one, so that enemyDataList and enemyList keep the
    // same indices.
    for (Unit* hit : data.enemyList) {
      Push push;
      if ((weapon_.isPushback || weapon_.isPulling) && hit->getCell() != origin) {
        // The origin goes in as cell1, so getUserCell answers it and a blast throws from its
        // centre, not from the user.
        const ActionOptions thrown{.enemy1 = hit, .cell1 = origin};
        push = {weapon_.getPushbackCell(thrown), weapon_.getPushbackDestroyCell(thrown)};
      }
      const auto landsThere = [&](const Push& earlier) { return earlier.cellPush == push.cellPush; };
      // Of two units bound for the same cell, the earlier in enemyList gets it and the later
      // stays; what the later smashes is kept.
      if (std::ranges::any_of(data.enemyDataList, landsThere)) push.cellPush = nullptr;
      if (push.cellDestroy) data.cellDestroyList.push_back(push.cellDestroy);
      data.enemyDataList.push_back(push);
    }
  }

  void noteFullDamage() {
    const auto isAimedAt = [&](const Unit* hit) { return hit->getCell() == data.cell2; };
    data.isEnemyFullDamage = weapon_.isHalfDamage && std::ranges::any_of(data.enemyList, isAimedAt);
  }

 private:
  bool isInSight(const Cell& cell) const {
    return data.cell1->isIgnoreWall || cell.isIgnoreWall ||
           !cell.parent->checkWallBetween(*data.cell1, cell) || (user_ && user_->is("isIgnoreWall"));
  }
  // Whether somebody stands there whom the weapon can hurt.
  bool isExposed(const Cell& cell) const {
    const Unit* standing = cell.getUnit();
    return standing && !weapon_.checkEnemyIgnoreDamage(standing) && !weapon_.checkProtectCell(&cell);
  }
  bool strike(Cell& cell, std::optional<double> strength = {}) {
    // Damage is tried first: a barricade within the strength wears down here, while a cell without
    // one is destroyed outright if it is weak enough.
    if (!weapon_.checkDamageCell(&cell, strength)) return markDestroyed(cell, strength);
    data.cellDamageList.push_back(&cell);
    return true;
  }
  bool markDestroyed(Cell& cell, std::optional<double> strength = {}) {
    if (!weapon_.checkDestroyCell(&cell, strength)) return false;
    data.cellDestroyList.push_back(&cell);
    return true;
  }

  const Weapon& weapon_;
  const Unit* user_;
};

template <class Test>
std::vector<Cell*> findCells(const Unit* user, Test passes) {
  std::vector<Cell*> cells;
  if (user && user->fight && user->fight->grid)
    std::ranges::copy_if(user->fight->grid->cellList, std::back_inserter(cells), passes);
  return cells;
}

}  // namespace

bool Weapon::checkEnemyIgnoreDamage(const Unit* target, const Unit* user) const {
  if (!target) return false;
  // isFriendlyFire marks the user who spares his friends, not one who hits them.
  if (!user) user = unit;
  // A careful user spares his own side, unless the blow would heal it.
  if (user && user->isFriendlyFire && (target == user || user->checkAlly(*target)) &&
      getEnemyResist(target) <= 1)
    return true;
  if (!notIgnoreDamage && target->is("isIgnoreDamage")) return true;
  return !needUnitTags.empty() && !holds(needUnitTags, target->objId) &&
         !holdsAny(target->tagList, needUnitTags);
}

bool Weapon::checkDestroyCell(const Cell* cell, std::optional<double> strength, bool notTerrainHp) const {
  if (!cell || cell->isDestroy) return false;
  const bool isWeakEnough = cell->durability <= strength.value_or(destroyDurability);
  // A barricade guards even a weak cell unless notTerrainHp is set; destroyCellList overrides both
  // durability and barricade.
  return (isWeakEnough && (notTerrainHp || !hasBarricade(*cell))) || isNamedIn(*cell, destroyCellList);
}

bool Weapon::checkDamageCell(const Cell* cell, std::optional<double> strength) const {
  return cell && hasBarricade(*cell) && checkDestroyCell(cell, strength, true);
}

bool Weapon::checkProtectCell(const Cell* cell) const {
  // A weapon that pushes or pulls is not held off, so its target lands in enemyList and can be
  // thrown.
  return cell && cell->checkProtectUnit() && !isPulling && !isPushback && !isIgnoreTerrainArmor;
}

bool Weapon::checkIgnoreBarrier(const Cell* from) const {
  if (!from) from = getUserCell({});
  return isIgnoreBarrier || (from && from->isIgnoreBarrier) || (unit && unit->is("isIgnoreBarrier"));
}

AfterEvent* Weapon::getUseCell(const Cell* cell) const {
  if (!cell) return nullptr;
  if (useCell && (isNamedIn(*cell, keysOf(useCell->record["needCell"])) || findChange(*useCell, *cell)))
    return useCell.get();
  if (!isUseTerrain || !cell->useCell) return nullptr;
  const Keys admitted = keysOf(cell->useCell->record["needWeapon"]);
  return admitted.empty() || holds(admitted, id) || holdsAny(tagList, admitted) ? cell->useCell.get()
                                                                                : nullptr;
}

Key Weapon::getUseCellDestroyTerrain(const Cell* cell) const {
  const AfterEvent* block = getUseCell(cell);
  if (!block) return {};
  const Value change = findChange(*block, *cell);
  return change ? change[2] : block->record["destroyToTerrain"];
}

AttackData Weapon::getAttackData(const ActionOptions& options) const {
  if (checkExplosion()) return getMassExplosionData(options);
  return checkShotgun() ? getMassShotgunData(options) : geAttackSimpleData(options);
}

AttackData Weapon::getMassExplosionData(const ActionOptions& options) const {
  Gathering attack(*this, options);
  Cell* centre = options.cell2;
  if (!centre) return attack.data;
  // A cell that has just gone off has been replaced; the blast is centred on what lies there now.
  centre = attack.data.cell2 = centre->parent->getCell(*centre);
  // A force of 1 covers 3 by 3 cells, 2 covers 5 by 5. The order of the walk settles enemyList,
  // and so who gets a landing cell that two units would reach.
  for (int x = centre->x - explosionForce; x <= centre->x + explosionForce; ++x)
    for (int y = centre->y - explosionForce; y <= centre->y + explosionForce; ++y)
      if (Cell* cell = centre->parent->getCell(x, y)) attack.blast(*cell);
  attack.noteFullDamage();
  attack.pushFrom(centre);
  return attack.data;
}

AttackData Weapon::getMassShotgunData(const ActionOptions& options) const {
  Gathering attack(*this, options);
  attack.data.enemy1 = attack.isAimed() ? options.cell2->getUnit() : options.enemy1;
  if (!attack.isAimed()) return attack.data;
  Cell& aimed = *options.cell2;
  attack.shoot(aimed);

  const double direction = getDirection(*attack.data.cell1, aimed);
  using Pattern = std::span<const Stray>;
  std::array<const Cell*, kSides> struck{};
  for (const Stray& stray : isTargetFlamethrower ? Pattern(kFlamethrowerPattern) : Pattern(kShotgunPattern)) {
    const double angle = direction + stray.degrees * std::numbers::pi / 180;
    Cell* cell = aimed.parent->getCell(stepFrom(aimed, angle, stray.distance));
    // stray records what it finds, so it must be asked last, once the side is known to be open and
    // the cell untouched by another side.
    if (cell && !struck[stray.side] && std::ranges::count(struck, cell) == 0 && attack.stray(*cell))
      struck[stray.side] = cell;
  }
  attack.noteFullDamage();
  attack.pushFrom(attack.data.cell1);
  return attack.data;
}

AttackData Weapon::geAttackSimpleData(const ActionOptions& options) const {
  Gathering attack(*this, options);
  attack.data.enemy1 = options.enemy1;
  if (attack.isAimed()) attack.shoot(*options.cell2);
  attack.pushFrom(attack.data.cell1);
  return attack.data;
}

Cell* Weapon::getPushbackCell(const ActionOptions& options) const {
  const Unit* target = options.enemy1;
  const std::vector<Cell*> flight = getFlight(*this, target, getUserCell(options));
  // The test for an empty flight comes first because it also covers a null target.
  if (flight.empty() || target->get("notPushback") || target->get("notPulling")) return nullptr;

  const Cell& start = *flight.front();
  Cell* landing = nullptr;
  for (Cell* cell : std::span(flight).subspan(1)) {
    const bool isCaughtInFence = landing && landing->isImpassable && landing->isBarrier;
    if (isCaughtInFence || cell->getUnit() || !cell->isStandable() ||
        start.parent->checkWallBetween(start, *cell) ||
        !start.parent->getTrajectoryUnitList(start, *cell).empty())
      break;
    landing = cell;
  }
  return landing;
}

Cell* Weapon::getPushbackDestroyCell(const ActionOptions& options) const {
  // Stands in for destroyDurability, so a thrown body smashes cells of durability up to 1 however
  // strong the weapon is; destroyCellList still applies.
  constexpr double kStrengthOfABody = 1;
  const std::vector<Cell*> flight = getFlight(*this, options.enemy1, getUserCell(options));
  const Cell* landing = getPushbackCell(options);
  // The first cell past the landing, or past the unit's own if it stays. Landing at index 2 in a
  // flight of 4 gives 3; landing at 3 gives 4, which is out of range, and nothing is smashed.
  const size_t next =
      1 + (landing ? static_cast<size_t>(std::ranges::find(flight, landing) - flight.begin()) : 0);
  return next < flight.size() && checkDestroyCell(flight[next], kStrengthOfABody) ? flight[next] : nullptr;
}

std::vector<Cell*> Weapon::getAttackCellList(const ActionOptions& options) {
  if (!isWeapon) return {};
  return findCells(getUser(options), [&](Cell* cell) {
    // A unit shielded by its cell is left out, so such a cell is judged by checkAttackCell
    // instead.
    const ActionOptions action{.unit1 = getUser(options),
                               .weapon1 = this,
                               .enemy1 = checkProtectCell(cell) ? nullptr : cell->getUnit(),
                               .cell1 = options.cell1,
                               .cell2 = cell,
                               .notCheckCommon = options.notCheckCommon,
                               .notAp = options.notAp};
    return action.enemy1 ? checkAttackEnemy(action) : checkAttackCell(action);
  });
}

std::vector<Cell*> Weapon::getUseCellList() const {
  return findCells(unit, [this](const Cell* cell) { return checkUseCell(cell); });
}

std::vector<Cell*> Weapon::getSummonCellList(const ActionOptions& options) {
  return findCells(getUser(options), [&](Cell* cell) {
    return checkSummon({.unit1 = getUser(options), .weapon1 = this, .cell1 = options.cell1, .cell2 = cell});
  });
}

}  // namespace vastel::battle
