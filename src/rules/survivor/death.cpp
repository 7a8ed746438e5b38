#include <cmath>

#include "base/presentation.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/allies/ally.h"
#include "rules/bases/base_npc.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/items/inventory.h"
#include "rules/land/weather.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/config/hard.h"
#include "services/storage/cache.h"

// A death costs a day and experience, and leaves a grave; then the survivor wakes at a fire not far away. A
// life that is the only one ends. Game time stands still all the while, and a program that is closed
// meanwhile goes on where it was.
namespace vastel {

namespace {

// What the survivor died of, as far as his body tells.
std::string causeOfDeath(const Value& survivor, const Value& isBattle) {
  const bool isThirst = survivor["water"].number() <= 0, isHunger = survivor["food"].number() <= 0;
  return tr(isBattle   ? "death_cause.battle"
            : isThirst ? "death_cause.thirst"
            : isHunger ? "death_cause.hunger"
                       : "death_cause.body");
}

}  // namespace

void Character::die(const Value& options) {
  main::myTracker->death(options["isBattleDeath"] ? Key("battle") : Key());
  edit("openFight", {});
  main::interface->update("game_top");
  main::interface->closeAll();
  stopAllWork();
  main::game->timePause();
  main::interface->update(Value::record({{"id", "game_top"}, {"notAnimation", true}}));
  if (get("isOneLife"))
    finalDeath(options);
  else if (get("isAfterDeath"))
    afterDeath();
  else
    death(options);
}

void Character::death(const Value& options) {
  const std::string cause = causeOfDeath(getAll(), options["isBattleDeath"]);  // before he is well again
  const Value& rules = main::config->game.get("deathTable");
  for (const Value& row : rules["state"].items()) edit(row[1], row[2]);
  edit("deathCount", 1, "+");
  edit("isAfterDeath", true);
  // He has left the place before the day goes by, in which what lies there ages, too.
  escapeFromArea();
  whereIAm();
  edit("seconds", rules["timeSkip"], "+");
  main::randomEvent->afterDeath(options);
  main::barQuest->afterDeath();
  main::level->levelLoss();
  markGrave();
  skipDeath(rules["timeSkip"].number());
  addItemsAfterDeath();
  main::game->saveNow();
  playDeath(engine::upperCase(tr("barQuest.exp_recovery.name")), cause, &Character::afterDeath);
}

void Character::playDeath(const std::string& title, const std::string& cause, void (Character::*next)()) {
  const auto go = [next](const Value&) { (*main::character.*next)(); };
  const Value animation = Value::record({{"id", "death"},
                                         {"title", title},
                                         {"text", cause + "\n" + tr("menu.main.start")},
                                         {"afterDeath", callback(go)}});
  if (!main::animation->run(animation)) go({});
}

// A grave where the survivor lay, and someone nearby who helps him back to his strength.
void Character::markGrave() {
  constexpr Key kGrave = "bloody_traces", kRecovery = "exp_recovery";
  main::inventory->removeItem(kGrave);
  main::inventory->putItemTo({.id = kGrave, .quantity = 1});
  main::barQuest->removeObjAll(kRecovery);
  main::barQuest->addQuest({.id = kRecovery, .baseId = main::baseNpc->getNearest().id()});
}

void Character::skipDeath(double time) {
  main::ally->skipAll(time, false);
  main::weather->skipAll(time);
  main::disease->skipAll({.day = 1});
  main::craft->runAll({.eventName = "onehourpassed", .mult = std::ceil(time / 3600), .notCheck = true});
  main::weather->tick(1);
  main::inventory->checkAll();
}

// Nobody wakes naked and in the dark.
void Character::addItemsAfterDeath() {
  const double level = main::level->getHeroValue("levelMax");
  for (const Value& row : main::hard->getValue("itemListAfterDeath").items()) {
    const Value& range = row["level"];
    const bool isFit =
        range.isTable() ? level >= range[1].number() && level <= range[2].number() : range.number() <= level;
    if (isFit && main::inventory->getItemTagCount({.id = row["tag"], .onlyInventory = true}) == 0)
      giveRow(row);
  }
}

void Character::afterDeath() {
  if (!get("isAfterDeath")) return;
  for (const Key key : {Key("oldX"), Key("oldY")}) main::cache->edit(key, {});
  const Value& rules = main::config->game.get("addCampAfterDeath");
  if (const Value camp =
          main::randomEvent->createEventCamp({.range = rules["range"], .needBiome = rules["needBiome"]})) {
    edit("position", Value::record({{"x", camp["x"]}, {"y", camp["y"]}}));
    for (const Value& row : rules["itemList"].items()) giveRow(row, camp["id"]);
  }
  edit("isAfterDeath", {});
  whereIAm();
  main::interface->closeAll();
  main::game->saveNow();
  main::game->backup();
  main::server->saveSlot();
  updateEffectAll();
  main::game->timeResume();
  main::game->showSurvivor();
  main::interface->open("death");
}

void Character::finalDeath(const Value& options) {
  edit("isDead", true);
  main::game->saveNow();
  main::game->backup();
  main::server->saveSlot({.isIgnore = true});
  playDeath(tr("youdied"), causeOfDeath(getAll(), options["isBattleDeath"]), &Character::afterFinalDeath);
}

void Character::afterFinalDeath() { main::interface->open("game_new"); }

}  // namespace vastel
