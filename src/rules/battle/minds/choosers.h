#pragma once

#include "rules/battle/minds/ranking.h"
#include "rules/battle/minds/targets.h"

// Where a mind puts its unit. All its choices of a cell are made in one way, and differ only in a row of a
// table: which cells will do, how they are ranked, and whether they must be within this move.
namespace vastel::battle::ai {

// Who looks for a cell, with whom in mind, and with what it means to heal, summon or use the terrain.
struct Errand {
  Unit& unit;
  Unit* enemy = nullptr;
  WeaponList tools = {};
};

struct Chooser {
  enum Reach {
    anyCell,    // the best within this move, which may be the one that the unit stands on
    otherCell,  // the same, but none when it stands there already
    towards,    // the best step towards those of the cells that take the fewest moves
    closingIn,  // the same; and where no such step is free, the one that brings it nearest to the enemy
  };
  // The cells that will do: within this move, or with `isFar` wherever a way leads, the nearest first.
  using Candidates = std::vector<CellData> (*)(const Errand& errand, bool isFar);

  Candidates candidates;
  Reach reach;
  std::vector<Criterion<CellData>> criteria;

  // Null when there is none.
  Cell* operator()(const Errand& errand) const;
};

// Within this move.
extern const Chooser getBestCellAttack, getBestCellHeal, getBestCellSummon, getBestCellUseTerrain,
    getCellFlee;
// A step on the way. The simple path heeds neither threat nor cover.
extern const Chooser getCellPathAttack, getCellSimplePathAttack, getCellPathHeal, getCellPathSummon,
    getCellPathUseTerrain, getPathCellFlee;
// After acting: beside the enemy to strike him when he leaves, in cover, far away, in front of a friend.
extern const Chooser getFreeAttackCell, getCellCover, getFarCellEnemy, getCellProtectAlly;
// Where the fewest of all enemies can get at it in their next turn.
extern const Chooser getCellCoverNew;

// How far along its way to a goal a unit gets with one move; null when not a step.
Cell* getStepCell(const CellData& goal);

}  // namespace vastel::battle::ai
