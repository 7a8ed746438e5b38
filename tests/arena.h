#pragma once

#include <map>
#include <sstream>

#include "base/list_text.h"
#include "fixture.h"
#include "rules/battle/actions/actions.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/meeting/enemy.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/survivor/game.h"

namespace vastel::battle {

// A battlefield drawn in a few letters, on which a test puts plain fighters where it wants them.
class Arena : public HeadlessGame {
 public:
  Arena() {
    main::game->start({.isNew = true, .hardId = "normal"});
    for (const Value& weapon : read(R"({id= "club", isMelee= true, damage= {10, 10}},
        {id= "gun", range= 3, damage= {10, 10}},
        {id= "bomb", range= 4, damage= {10, 10}, isTargetExplosion= true},
        {id= "barrel", damage= {50, 50}, isTargetExplosion= true},
        {id= "trap", damage= {25, 25}},
        {id= "salve", isHeal= true, healing= {10, 10}},
        {id= "horn", isSummon= true, spawnUnits= {"dummy"}})")
                                   .items())
      main::battle->weapon.init(weapon);
    main::battle->unit.init(read(R"(id= "dummy", hp= 100, speed= 2, factionId= "bandit", weaponList= {})"));
  }

  // The fields of a record, as lists write them.
  static Value read(const std::string& fields) { return readList("return {" + fields + "}").value; }

  // Rows with blanks between them; without any, seven by seven of open ground.
  void lay(const std::string& picture = "....... ....... ....... ....... ....... ....... .......",
           const Value& addTerrainMult = {}) {
    static const std::map<char, Key> kLegend = {{'.', 1},  {'T', 2},  {'o', 4},  {'~', 5},  {'#', 10},
                                                {'!', 17}, {'s', 20}, {'^', 26}, {'B', 53}, {'-', 61}};
    Value map = Value::record({{"id", "arena"}});
    std::istringstream rows(picture);
    for (std::string row; rows >> row;)
      for (size_t x = 0; x < row.size(); ++x) map.sub("cell").sub(x + 1).push(kLegend.at(row[x]));
    layOut(map, addTerrainMult);
  }
  void layOut(const Value& map, const Value& addTerrainMult = {}) {
    main::battle->clear();
    fight().enemy = std::make_shared<EnemyGroup>();
    fight().grid = std::make_unique<Grid>(map, main::battle->terrain, &fight(), addTerrainMult);
    fight().countRound = 1;
  }

  // A bandit of 100 hit points who goes two cells, with these fields instead of his own.
  Unit& put(Spot spot, const std::string& fields = "") {
    Value options = read(fields);
    if (!options["id"]) options.set("id", "dummy");
    Unit& unit = fight().add(main::battle->unit.make(options, {.fight = &fight()}));
    unit.x = spot.x, unit.y = spot.y;
    at(spot).unitId = unit.id;
    unit.ap = unit.apStart;
    fight().setOrderUnits();
    for (Unit* anybody : fight().unitQueue) anybody->updatePath();
    return unit;
  }
  // One whom the bandits fight.
  Unit& putFoe(Spot spot, const std::string& fields = "") {
    return put(spot, R"(factionId= "ally", )" + fields);
  }

  static Fight& fight() { return main::battle->fight(); }
  static Grid& grid() { return *fight().grid; }
  static Cell& at(Spot spot) { return *grid().getCell(spot); }
  static std::string names(const std::vector<Cell*>& cells) {
    std::string text;
    for (const Cell* cell : cells) text += (text.empty() ? "" : " ") + (cell ? cell->name() : "none");
    return text;
  }
};

}  // namespace vastel::battle
