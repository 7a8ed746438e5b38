#pragma once

#include "base/access.h"
#include "base/registry.h"

namespace vastel {

// The search of open ground, and the catalogue of what one can come upon there. A visit shows one scene at a
// time: an outing draws the next one, a hunt draws game instead, and a scene that is started runs for its
// time and then gives what it holds.
//
// The visit lies in the cache as "searchBiome" and is never saved: {isRun, isNothing, isLoted, timeSpend,
// timeAll, biome, obj (the scene), level, zoneLevel, loot, diseaseId}. Beside it "searchBiomeWorth" counts
// what the visit cost and gave.
class SearchBiome : public Registry {
 public:
  SearchBiome();
  void initAll();
  Value init(Value scene) override;
  // {biomeId, rank, notNothing} and the scene
  bool checkObjList(const Value& filter) const override;

  // Those rows of a list that some scene of the ground can bring now: no berries in the snow.
  Value getFinds(const Value& biomeId, const Value& list) const;

  // Begins a visit to the ground that the survivor stands on.
  void open();
  // A refusal without a reason needs no word to the player.
  Access checkStart() const;
  Access checkOutwalk() const;
  Access checkHunting() const;
  void resume();  // starts the scene that is shown
  void outwalk();
  void hunting();
  void tick(double seconds);
  // Ends the visit, if there is one, and books its balance.
  void stop();

  // The next scene of a visit; where nothing qualifies, one with nothing in it.
  Value getRandomSceneObj(const Value& visit) const;
  Value getRandomEnemyObj(const Value& visit) const;
  // What the visit has given so far, less what it has cost.
  double getSearchBiomeWorth() const;

 private:
  using Registry::tick;
  Value getObjNothing(const Value& biomeId) const;
  void goOut(Value (SearchBiome::*draw)(const Value&) const);
  void step(Value visit);
};

namespace main {
inline Slot<SearchBiome> searchBiome;
}

}  // namespace vastel
