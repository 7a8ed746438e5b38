/*
 * Gives battle tests a new game with the tutorial setting at 0 and then puts rows of its own into
 * the weapon and unit catalogues. Tests reach the fight and the hero's values through its helpers.
 */
#pragma once

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "fixture.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"
#include "rules/survivor/game.h"
#include "test_items.h"

namespace vastel::battle {

// A new game with a few arms and fighters of its own, which don't change when the shipped ones do.
class Armoury : public testing::Test, protected HeadlessGame {
 protected:
  Armoury() {
    main::setting->edit("tutorial", 0);
    main::game->start({.isNew = true, .hardId = "normal"});
    stock();
  }

  static void stock() {
    fill(main::battle->weapon, R"({{id= "t_stick", damage= {10, 20}, tagList= {"wood"}},
      {id= "fist", damage= {2, 4}, isMelee= true}})");
    fill(main::battle->unit, R"({
      {id= "t_dummy", factionId= "bandit", hp= 100, speed= 0, weaponList= {{id= "t_stick"}}},
      {id= "t_friend", factionId= "ally", isAlly= true, hp= 100, weaponList= {{id= "t_stick"}}}})");
  }
  // Takes rows as the text of a table of records, which listOf turns into a Value that the
  // catalogue reads.
  static void fill(Registry& catalogue, std::string_view rows) { catalogue.initList(listOf(rows)); }
  static Fight& fight() { return main::battle->fight(); }
  static double stat(Key key, Key inner = {}) { return main::character->get(key, inner).number(); }
};

}  // namespace vastel::battle
