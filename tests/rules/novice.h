/*
 * A base for tests that begin with a new survivor in a normal game, raise his level through
 * experience and read which level banners were shown.
 */
#pragma once

#include <gtest/gtest.h>

#include "fixture.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/game.h"

namespace vastel {

struct NotedBanners : NotedAnimations {
  std::vector<int> levels;
  void addMapNotification(const Value& record) override {
    if (record["type"] == Value("levelup")) levels.push_back(record["info"]["levelNum"].whole());
  }
};

// A survivor of the first level, in a game with or without screens.
template <class Game>
class Novice : public testing::Test, protected Game {
 protected:
  // The noting animations must be in place before start(), or banners shown during the start would
  // be missed.
  Novice() {
    main::animation.make<NotedBanners>();
    main::game->start({.isNew = true, .hardId = "normal"});
    main::game->timePause();
  }
  static double hero(Key key) { return main::level->getHeroValue(key); }
  // getLevelExp gives a total, so the experience he already has is taken off; a level below his
  // own can give a negative amount.
  static void riseTo(int level) { main::level->addExp(main::level->getLevelExp(level) - hero("exp")); }
  static Value perk(Key id) { return main::perk->get(id); }
  static double effect(Key key) { return main::calculate->getValueAll(key, 0).number(); }
  static std::vector<PerkOffer> offer() { return main::level->getPerkListForLevel(); }
};

}  // namespace vastel
