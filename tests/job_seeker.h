#pragma once

#include "base/list_text.h"
#include "fixture.h"
#include "rules/bases/job_board.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

// A survivor who goes from bar to bar.
namespace vastel::seeker {

inline BarQuest& jobs() { return *main::barQuest; }
inline Base base(Key id = "base_olonec") { return main::baseNpc->getBase(id); }

inline void become(int level) {
  for (const Key key : {Key("level"), Key("levelMax")}) main::level->editHeroValue(key, level);
  main::level->editHeroValue("exp", main::level->getLevelExp(level));
  main::character->edit({"npcKeyTable", "gigahive"}, 1);  // the job that came with a level on the way
}

inline void beginGame(int level) {
  main::setting->edit("tutorial", 0);
  main::game->start({.isNew = true, .hardId = "normal"});
  engine::advance(1000);
  become(level);
}

inline void goTo(Key areaId) {
  const geometry2::Point there = main::location->getXY(areaId).value_or(geometry2::Point());
  main::character->edit("position", Value::record({{"x", there.x}, {"y", there.y}}));
  main::character->whereIAm();
  main::quest->verifyQuestAll();
}

// A job of these fields, which the lists don't hold.
inline Value invent(const std::string& fields, const std::string& id = "odd_job") {
  return jobs().init(readList("return {id= \"" + id + "\", " + fields + "}").value);
}

}  // namespace vastel::seeker
