/*
 * Starts a game with an empty inventory at a chosen base and offers short ways to read and change
 * money and goods. Call arrive first, since the other helpers work on the running game; visit
 * alone changes the base.
 */
#pragma once

#include "rules/bases/base_npc.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

// A new survivor who comes empty-handed to a base to deal there.
namespace vastel::customer {

inline Base visit(Key baseId) {
  const Base base = main::baseNpc->getBase(baseId);
  main::baseNpc->updateObj(base);
  return base;
}

inline void arrive(Key baseId) {
  main::game->start({.isNew = true, .hardId = "normal"});
  main::game->timePause();
  // Emptied only after the start, which sets up the new game.
  main::character->edit("inventory", Value::table());
  main::inventory->clearMatrix();
  visit(baseId);
}

inline double money() { return main::level->getCurrency("black_ruble"); }
inline void setMoney(double amount) { main::level->setCurrency("black_ruble", amount); }
inline double held(Key id) { return main::inventory->getItemCountAll(id); }
inline void give(Key id, double quantity) { main::inventory->add({.id = id, .quantity = quantity}); }

}  // namespace vastel::customer
