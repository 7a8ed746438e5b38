#pragma once

#include <deque>
#include <string>
#include <vector>

#include "base/registry.h"

namespace vastel::battle {

// A side of a square, along which a fence may run.
enum class Side : uint8_t { top, right, down, left };

// A kind of ground, or of thing that stands on a square of the battlefield.
struct Terrain {
  Terrain() = default;
  explicit Terrain(const Value& record);

  Key objId;     // the terrain's id
  Value record;  // the row of the list, for what only the drawing reads (`layerList`, `soundDestroy`)

  double durability = 99;        // the strength that a weapon needs to destroy it
  double missChance = 0.25;      // how often it spoils a shot, as a barrier or as cover
  double chanceCrit = 0;         // added to the critical chance of attacks made from it
  double width = 1, height = 1;  // how much of the square it fills for a line of fire
  std::vector<Side> partId;      // the sides that a fence runs along

  bool isImpassable = false;     // nobody walks into it; a fence is only not crossed
  bool isWall = false;           // stops shots
  bool isBarrier = false;        // spoils shots that cross it
  bool isCover = false;          // spoils shots at whoever stands on it
  bool isPart = false;           // a fence: the rest of the square is open
  bool isSpawn = false;          // summoned units come out of it
  bool isEscape = false;         // the survivor may leave the battle here
  bool isTrap = false;           // stops a walker and goes off
  bool isHidden = false;         // the survivor has not seen it yet
  bool isMushroom = false;       // goes off when somebody comes near
  bool isRangeBonus = false;     // shots from it reach one cell further
  bool isIgnoreWall = false;     // shots from and at it pass over walls
  bool isIgnoreBarrier = false;  // shots from it pass over barriers
  bool isIgnoreCover = false;    // shots from it find those in cover
  bool notSummon = false;        // nothing may be summoned onto it
  bool isDefaultWall = false;    // takes its picture from its neighbours
  bool isMergeWall = false;      // a default wall beside it is drawn joined to it

  Key destroyToTerrain;      // what it leaves when destroyed; none: open ground
  Key selfDestroyToTerrain;  // what it leaves when its time is up; none: the same
  int destroyToTimer = -1;   // rounds until it destroys itself; below 0: never

  Key attackId;                  // the weapon that it unleashes, as the minds reckon with it
  bool isAttackNearest = false;  // that weapon strikes the nearest unit and not all around

  int terrainHp = 0, terrainArmor = 0;  // what is left of a barricade that shields the unit on it

  bool hasTimer() const { return destroyToTimer >= 0; }
  bool hasAttack() const { return !attackId.isNone(); }
  // Whether a unit can be on it at all.
  bool isStandable() const { return !isImpassable || isPart; }
  // Whether a weapon's list names it: by its id or by one of its tags.
  bool checkTag(Key tag) const;
  // A field by its name, as conditions read it.
  Value get(Key field) const;
};

inline constexpr Key kOpenGround = 1;

// A catalogue of what the editor of battle maps paints with, and its palette.
class Pieces : public Registry {
 public:
  using Registry::Registry;

  struct PaletteGroup {
    std::string category, groupId, groupName;
    std::vector<Value> terrainObjList;
  };
  Value config;  // {editorCategoryTable}
  std::vector<Key> getCategoryList() const;
  std::vector<PaletteGroup> getCategoryGroupList(Key category) const;
};

// Trees, bushes and stones that are only drawn.
class TerrainDecors : public Pieces {
 public:
  TerrainDecors();
  void initAll();
};

// The catalogue of terrains.
class Terrains : public Pieces {
 public:
  Terrains();
  void initAll();
  Value init(Value record) override;
  // The terrain of that id; for one that no list holds, a complaint in the log and open ground.
  const Terrain& find(Key id) const;

 private:
  std::deque<Terrain> kinds_;  // by `objNum`
};

}  // namespace vastel::battle
