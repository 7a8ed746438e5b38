#pragma once

#include <map>
#include <memory>

#include "base/random.h"
#include "rules/battle/events.h"
#include "rules/battle/meeting/meeting.h"

namespace vastel::battle {

struct Surroundings;

// Which units are meant: all that is given must hold.
struct UnitFilter {
  bool isLife = false;  // neither dead nor gone
  bool isDead = false, notDeath = false, notEscape = false;
  Key factionId = {};  // of this faction; with one of the next two, hostile to it or allied with it
  bool isEnemy = false, isAlly = false;
  const Unit* notUnit = nullptr;
  std::vector<const Unit*> ignoreUnitList = {};
  bool isNeedHealing = false;
  Keys tagList = {};                   // with one of these; "all" is everybody's
  std::optional<Spot> nearestTo = {};  // the order; else that of their ids
  bool isDesc = false;
};

// Which cells are meant.
struct CellFilter {
  bool isMove = false;  // free to stand on; with a unit, within its move
  const Unit* unit1 = nullptr;
  bool notSpeed = false;
  bool isSpawn = false;  // free spawn cells
  bool notUnitOnCell = false;
  std::optional<Spot> nearestTo = {};  // the order; else column by column
  bool isDesc = false;
  size_t limit = 0;  // 0: all
};

// A button of the action bar.
struct UnitAction {
  enum Kind { escape, move, weapon } kind;
  Key weaponId = {};
};

// One battle, from the meeting to the result: the field, everybody on it, whose turn it is, and what has
// happened. It needs no screen. Units and cells keep their addresses as long as it lasts.
class Fight : public Meeting {
 public:
  explicit Fight(Meeting meeting = {}, Stage* stage = nullptr);
  Fight(const Fight&) = delete;
  ~Fight();

  // ---- From the meeting on

  std::vector<std::unique_ptr<Unit>> enemyUnitList;  // to be looked at before the battle
  int duration = 0;                                  // in tens of ticks

  // ---- On the field

  std::unique_ptr<Grid> grid;
  std::vector<std::unique_ptr<Unit>> unitTable;  // by id; the dead and the gone stay
  std::vector<Unit*> unitQueue;                  // in the order of their turns
  Unit* hero = nullptr;                          // none where others fight for him
  Unit* unitCurrent = nullptr;
  Unit* unitControlOld = nullptr;  // the last of the player's to have had a turn
  Unit* unitAI = nullptr;          // the last whose turn a mind began
  int countRound = 0;              // 0 while weapons are being chosen
  Outcome outcome = Outcome::none;
  // All that decides the battle is drawn from here, and nothing that is only seen.
  Random random;
  std::vector<Event> events;

  // What the player has picked with a first tap.
  Unit* unitChoose = nullptr;
  Cell* cellChoose = nullptr;
  std::vector<Spot> pathToCell;

  // What he may take along: his companions, those of them who come, and his weapons by item and by kind.
  std::vector<Value> allyList;
  Keys allyTakeList;
  std::vector<Unit*> allyUnitList;
  std::map<Key, std::unique_ptr<Weapon>> weaponTable;
  std::map<Key, Keys> weaponCategoryList;

  // ---- What it leaves

  Keys traumaList;
  double battleWorthAdd = 0, battleWorthSpend = 0;
  bool isLowArmor = false;
  bool isAutobattleWin = false;
  bool isSettled = false;  // the outcome has been handed to the world

  // ---- Questions

  Value get(Key name) const;  // as lists ask
  Unit* getUnit(int id) const;
  // Whose commands the screen shows.
  Unit* getControlUnitObj() const;
  Cell* getCell(int x, int y) const;
  Cell* getCell(Spot spot) const { return getCell(spot.x, spot.y); }
  Cell* getCellByNum(int number) const;
  Unit* getUnitForXY(int x, int y) const;
  static bool checkUnitAccess(const Unit& unit, const UnitFilter& filter);
  std::vector<Unit*> getUnitList(const UnitFilter& filter = {}) const;
  static bool checkCellAccess(const Cell& cell, const CellFilter& filter);
  std::vector<Cell*> getCellList(const CellFilter& filter = {}) const;
  Unit* getNextUnitInQueue() const;
  std::vector<Unit*> getEnemyUnitListUI() const;
  static std::vector<UnitAction> getUnitActionList(const Unit& unit);
  bool checkCellToPath(const Cell& cell) const;
  // Whether a mind decides for the unit now.
  bool isLedByMind(const Unit& unit) const;

  // ---- Setting up

  // Lays out the map, or one that suits the group, and makes all who fight from the start.
  void load();
  Surroundings getSurroundings();
  // Gives a unit its id; it has no cell yet.
  Unit& add(std::unique_ptr<Unit> unit);
  void setOrderUnits();
  void setStartPosUnits();
  void takeAlly(Key allyId);
  void takeOffAlly(Key allyId);
  bool checkTakeAlly(Key allyId) const { return holds(allyTakeList, allyId); }
  void addAllyList();
  void updateUnitsWeaponList();
  // In place of a choice: the weapons that the group allows or the best he has, and the first companions.
  void takeWhatIsAtHand();

  // ---- When the program is closed meanwhile

  // The field, both sides and whose turn it is: what a fight that is `brokenOff` loads.
  Value keep() const;
  // In place of its first round: the turn in which it was left.
  void goOn();

  // ---- Turns

  void firstRound();
  // Asks that the unit's turn end once the present action is over; void if it has ended by then.
  void passTurn(const Unit& unit);
  // Ends the turn and opens the next one. Never from within an action.
  void nextRound();
  Outcome checkFinish() const;
  // Fixes the outcome, if there is one; the first stays.
  void finish();
  // Goes on until the stage has something to play, the player is asked, the battle is over, or that round
  // would be exceeded.
  void advance(int lastRound = 0);

  void tell(Event event, const Props& props = {});
  Stage& stage() const { return *stage_; }

 private:
  void bringAll();
  std::unique_ptr<Unit> remake(const Value& kept);
  void bringBack();
  void createHeroWeaponObjAll();
  void openTurn(Unit& unit);
  void endingRound();
  Outcome getFinishEvent() const;

  Stage* stage_;
  bool isPassing_ = false;  // the present turn is to end
  int healthSeen_ = 0;      // of everybody together, when the last round ended
  int quietRounds_ = 0;     // in a row, in which nobody lost any
};

}  // namespace vastel::battle
