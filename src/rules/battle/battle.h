#pragma once

#include <memory>

#include "base/registry.h"
#include "base/slot.h"
#include "rules/battle/events.h"
#include "rules/battle/factions.h"
#include "rules/battle/grid/maps.h"
#include "rules/battle/grid/terrain.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/battle/units/catalogue.h"
#include "rules/battle/weapons/catalogue.h"
#include "services/config/config.h"

namespace vastel {

namespace battle {

// For tests and tools: the minds play a battle unseen, for the survivor as he is, until it ends or has lasted
// `maxRounds`. He wears and spends what he has, but the outcome is only answered and not handed to the world.
// The same seed gives the same events.
std::unique_ptr<Fight> runBattle(Meeting meeting, uint64_t seed, int maxRounds = 200);

}  // namespace battle

// Battles, as the rest of the game knows them: all that can fight, and the one fight that there is at a time.
class Battle {
 public:
  Battle();
  ~Battle();
  void initAll();

  ConfigPart config;  // `aggroTable`, `priorityActionTable`, `unitPhaseChance`
  battle::Terrains terrain;
  battle::Maps map;
  battle::TerrainDecors terrainDecor;
  battle::MapDecors mapDecor{terrainDecor};
  battle::Factions faction;
  battle::Weapons weapon;
  battle::Units unit;
  battle::Enemies enemy;
  Registry effect{"battle_effect"}, perk{"battle_perk"}, phrase{"battle_phrase"};

  // The present one; between battles, an empty one.
  battle::Fight& fight() const { return *fight_; }
  void clear(battle::Meeting next = {});  // forgets it, for those who are met next
  // Where battles are shown from now on.
  void setStage(std::unique_ptr<battle::Stage> stage);
  battle::Stage& stage() const { return *stage_; }

  // Opens the battle, or first the choice of weapons and companions.
  void start(battle::Meeting meeting);
  // Stays open while the survivor has weapons but takes neither one of them nor a companion.
  void closeChooseWeapon();
  // Lets the battle go on: after each action of the player, and whenever the stage has played all. Hands the
  // outcome to the world when that has been shown.
  void advance();
  void tick10();

 private:
  void openFirstRound();
  void openTutorial() const;

  std::unique_ptr<battle::Stage> stage_;
  std::unique_ptr<battle::Fight> fight_;
};

namespace main {
inline Slot<Battle> battle;
}

}  // namespace vastel
