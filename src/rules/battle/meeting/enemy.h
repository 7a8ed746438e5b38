#pragma once

#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "base/random.h"
#include "base/registry.h"
#include "services/config/config.h"

namespace vastel::battle {

struct Unit;

// How a battle went, as far as its result depends on it.
struct ResultOptions {
  bool isWin = false, isEscape = false;
  std::vector<Unit*> allyList = {}, unitDeadList = {};
  std::vector<Key> traumaList = {};
};

// What a battle leaves. Loot and experience are paid only after a win.
struct BattleResult {
  std::string title, text;
  double exp = 0;
  Value lootList = Value::table();       // {item, count, wear}, one for each item
  Value unitEnemyList = Value::table();  // the records of the fallen enemies, one for each
  Value addSeasonExp = Value::table();   // {season, experience}
  Value addAllyExp = Value::table();     // {ally, experience}
  Value itemListUI = Value::table();     // {item, count}: what the result screen shows
  std::vector<Key> traumaList;

  Value asRecord() const;  // the `battleData` of the result screens
};

// Whom the survivor meets: a band, a pack, a boss with his guard. It is a fixed group of the catalogue, or
// one that was drawn for his level.
struct EnemyGroup {
  Key id;
  // All its fields: name, icon, tags, loot, and what it does to its battle (`mapId`, `itemWeaponList`,
  // `finishEventList`, `addUnitMult`, `addPerkList`, `addEffectList`, `addAfterDeath`, `addTerrainMult`).
  Value record;
  std::vector<Key> list;         // its units
  bool isInstantBattle = false;  // leaves no time to think
  bool isFixedPosition = false;  // its units take the start cells in order
  bool notHeroInBattle = false;  // the survivor only watches
  double mass = 1;               // how often it is met beside others

  EnemyGroup() = default;
  explicit EnemyGroup(Value fields);
  explicit operator bool() const { return !id.isNone(); }

  int getQuantity() const;
  // Fresh units outside any battle: all, or the enemies or the allies of one.
  std::vector<std::unique_ptr<Unit>> getUnitObjList(const Unit* unit1 = nullptr, bool isEnemy = false,
                                                    bool isAlly = false) const;
  int getCountLoseInRow() const;
  int getCountWinInRow() const;
  std::string getGenerateText() const;  // for developers: how it fits its budgets

  Value getLootAll(const std::vector<Unit*>& unitDeadList, Random& random = chance::rules) const;
  double getExpAll(const Value& unitEnemyList) const;
  Value getSeasonEventExpAll(const std::vector<Unit*>& unitDeadList) const;
  BattleResult getBattleResultData(const ResultOptions& options, Random& random = chance::rules) const;
};

// The bands of the groups that roam, and of those that events call for.
inline constexpr Key kBandLists[] = {"enemyLevelList", "enemyEventList"};

// Which group is to be drawn, and for whom.
struct GroupRequest {
  Key id = {};
  Key configId = "enemyLevelList";  // or "enemyEventList"
  int level = 1, zoneLevel = 0;
  double mass = 1;
  Value mapId = {}, addSeasonExp = {};
  // For the survivor as he is, where he stands.
  static GroupRequest here(Key id, Key configId = "enemyLevelList");
};

// Where somebody might be met.
struct AlarmRequest {
  Value biome = {};
  int level = 1, zoneLevel = 0;
  bool isHunt = false;  // also those that are only found by who looks for them
  Key sortId = {};
  bool isDesc = false;
  static AlarmRequest here();
};

// How a group is put together, and the band of levels that says so.
struct GroupConfig {
  Value group, band;
  explicit operator bool() const { return static_cast<bool>(group); }
};

// All who can be met. The table holds the fixed groups. The others are drawn anew for each meeting: the
// configuration has bands of the survivor's levels, each with budgets of health and damage and with the
// groups that roam at those levels.
class Enemies : public Registry {
 public:
  Enemies();
  void initAll();
  Value init(Value record) override;

  Registry templates{"enemy_template"};  // what a family has in common
  ConfigPart config;

  EnemyGroup getGroup(Key groupId) const;  // a fixed one; none of an unknown id
  // The band of a level; its `id` is its position.
  Value getLevelConfig(int level, Key configId = "enemyLevelList") const;
  // From the band of the level, else the nearest above it that has the group, else the nearest below.
  GroupConfig getEnemyLevelConfig(const GroupRequest& request) const;
  EnemyGroup generateObj(const GroupRequest& request, Random& random = chance::rules) const;

  // Who roams there now, and one of them by weight.
  bool checkAlarmObjList(Key groupId, const Value& group, const AlarmRequest& request) const;
  std::vector<EnemyGroup> getAlarmObjList(const AlarmRequest& request, Random& random = chance::rules) const;
  static EnemyGroup getRandomEnemyObj(const std::vector<EnemyGroup>& groups, Random& random = chance::rules);
  std::vector<Key> getGroupAll(Key configId = "enemyLevelList", bool isDesc = false) const;  // sorted
  Value getDescription(const EnemyGroup& group) const;                                       // {name, text}

  // Beaten groups come back after a while.
  void tick100() override;
  void respawn();

  // For developers; both log their report and answer it.
  std::string checkAllEnemyGeneration() const;
  std::string getGenerateConfigInfo(Key configId) const;

 private:
  int getEnemyLevel(int level, int zoneLevel) const;
  void loadConfig();
};

}  // namespace vastel::battle
