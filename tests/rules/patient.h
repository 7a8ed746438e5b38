/*
 * Gives the tests of diseases a fresh survivor and short ways to infect him, let seconds pass and
 * read the outcome. The constructor halts the game's clock, so a test moves diseases on with
 * pass() and then looks at held(), effect() or stat().
 */
#pragma once

#include <gtest/gtest.h>

#include "fixture.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/config/hard.h"
#include "services/storage/cache.h"

namespace vastel {

using Ids = std::vector<std::string>;

// Hands the survivor what a treatment needs.
inline void provide(const Value& treatment) {
  // Entries count from one: first the tag, then the quantity, which is 1 where it is missing.
  for (const Value& need : treatment["need"].items())
    main::inventory->add({.id = main::itemlist->getTagItemObj(need[1])["id"], .quantity = need[2].number(1)});
}

// A new survivor, in a game with or without screens.
template <class Game>
class Patient : public testing::Test, protected Game {
 protected:
  Patient() {
    main::game->start({.isNew = true, .hardId = "normal"});
    main::game->timePause();  // the tests say how time passes
    engine::advance(1000);
    Game::animations().played.clear();
  }
  // Returns the last disease held, which is the new one only if add() took it and put it at the
  // end.
  static Value catchIt(Key id) {
    main::disease->add({.id = id});
    return held().back();
  }
  static std::vector<Value> held(const DiseaseFilter& filter = {}) {
    return main::disease->getHaveInfoList(filter);
  }
  static double effect(Key key, Key group = "effect") {
    return main::calculate->getValueAll(key, 0, group).number();
  }
  static double left(const Value& info) { return info["duration"].number(); }
  static double stat(Key key) { return main::character->get(key).number(); }
  static void set(Key key, const Value& value) { main::character->edit(key, value); }
  // The write goes through a temporary Value, so it counts only because that shares the table
  // instead of copying it.
  static void setHard(Key key, const Value& value) { Value(main::hard->getTable()).set(key, value); }
  // A contribution as perks make it.
  static void setPerk(std::initializer_list<Key> path, const Value& value) {
    Value perk = main::cache->get("perk").isTable() ? main::cache->get("perk") : Value::table();
    perk.edit(path, value);
    main::cache->edit("perk", perk);
    // Without this, effect() could still give a value reckoned before the change.
    main::calculate->clearAll();
  }
  static void pass(double seconds) { main::disease->tick(seconds); }
  static Value description(Key id) { return main::disease->getDescription({.id = id}); }
};

}  // namespace vastel
