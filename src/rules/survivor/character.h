#pragma once

#include <string>
#include <vector>

#include "base/access.h"
#include "base/registry.h"
#include "engine/time.h"

namespace vastel {

// How a new record begins.
struct NewRecord {
  bool isFirst = false;  // the first game on this device
};
// A change of the body: by a meal, a wound, a night.
struct StatChange {
  Value state;  // {hp = -5, food = 10, …}
  double mult = 1;
  Value response = {};        // a table that receives what was really changed, as `character`
  bool isStateLimit = false;  // stop at the maximum
  bool notDeath = false;
  bool notStateUpdate = false;
};
// Setting out, unless it says stop.
struct MoveOptions {
  bool stop = false;
  bool notUpdate = false;
};
// Where to: a place or a point.
struct TeleportOptions {
  Key areaId = {};
  Value x = {}, y = {};
  double time = 0;  // of the curtain, in milliseconds
};
// How the survivor sleeps.
struct SleepOptions {
  double time = 0;
  bool isFall = false;  // from exhaustion, for eight hours
  bool isMaxState = false, isMaxStateAlly = false;
  bool isNpc = false;  // without the animation
};

// The survivor: the whole state of one save slot as one record, and what time, travel, sleep and death do to
// it. Every room keeps its own keys in the record; it is plain data and is written and replaced as a whole.
// Times are game seconds unless said otherwise.
class Character : public Registry {
 public:
  Character();
  ~Character() override;

  engine::Signal<double> hourPassed;  // with the game seconds, for tools that watch a life

  // `new`: a fresh record for the current slot.
  void createNew(const NewRecord& options);
  void newGameEvent();
  Value getVersion() const { return get("version"); }

  // One firing of the master timer: lets the game's clock run as fast as the present activity allows.
  void tick() override;
  void tick10() override;
  // Lets that many game minutes pass for the body and for everything that follows the clock.
  void tickStats(double minutes);
  void changeStat(const StatChange& change);
  // Moves the clock on to the next moment whose "hour" or "min" is the target.
  void setPeriodDay(Key unit, double target);
  // Recomputes what weather, diseases, perks and equipment contribute.
  void updateEffectAll();

  void updateWorkload();
  void updateSpeed();
  // Towards the target that the map has set.
  void move(const MoveOptions& options = {});
  void oneStep(double boost);
  // One frame of travel.
  void enterFrame();
  void stopAllWork();

  // Finds out what surrounds the survivor and tells those who care when it has changed.
  void whereIAm();
  void updateRadiation();  // there, under the present weather
  void enterToArea(const Value& place);
  void exitFromArea(const Value& place);
  // Just outside the place (the present one when none is given), back the way the survivor came.
  void escapeFromArea(const Value& place = {});
  void teleportToArea(const TeleportOptions& target);

  // What a sleep of that length would change: {hp, food, water, energy, radiation}.
  Value getStateForTime(double time) const;
  // The sleep that fills the energy.
  double getTimeEnergyMax() const;
  Access checkSleep() const { return {}; }
  void sleep(const SleepOptions& options);
  void afterSleep();

  // {isBattleDeath, …}: passed on to the random events.
  void die(const Value& options = {});
  void afterDeath();
  void afterFinalDeath();

  // {info, disease, kill, info2, unitKilledTable}
  Value getStatisticsText();
  Value getStatisticsData() const;
  // What makes up the maximum of a stat: {title, text}; nothing when the key is no text.
  Value getStateEffectData(const Value& key) const;
  Value getWeatherData() const;

 private:
  void giveRow(const Value& row, Key place = "inventory");
  // Parts of a tick.
  void tickWork(double seconds);
  void passDay();
  void passHour(double before, double after);
  void takeRadiation(double minutes);
  void spendNeeds(double minutes);
  void newSession();
  // Parts of travel.
  void stepForward();
  void bookDistance(const Value& vehicle);
  void passKilometre(const Value& vehicle, double kilometres);
  void tellWhyStopped();
  void changeLocation(const Value& oldPlace, const Value& oldBiome, const Value& place, const Value& biome);
  void changeGround(const Value& oldBiome, const Value& biome);
  void skipTime(double from, double to);
  // Parts of a night and of a death.
  void letWorldPass(double time, bool isMaxStateAlly);
  void death(const Value& options);
  void playDeath(const std::string& title, const std::string& cause, void (Character::*next)());
  void markGrave();
  void skipDeath(double time);
  void addItemsAfterDeath();
  void finalDeath(const Value& options);

  int lastTile_ = 0;  // where the survivor was in the last frame of travel
  engine::Timer frames_;
};

namespace main {
inline Slot<Character> character;
}

}  // namespace vastel
