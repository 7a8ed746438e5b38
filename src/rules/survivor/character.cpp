/*
 * Begins and ends the survivor's life as an object and fills the record of a new game. The
 * constructor lends the record to the difficulty rules and to the sounds and starts the frame
 * callback; the destructor takes all of that back. createNew replaces the whole table, lets
 * equipment and level add their parts, and has newGameEvent hand out the starting kit through
 * giveRow before anything is saved.
 */
#include "rules/survivor/character.h"

#include "base/constants.h"
#include "base/geometry.h"
#include "base/start_action.h"
#include "rules/account/profile.h"
#include "rules/craft/craft.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/game.h"
#include "rules/survivor/record_limits.h"
#include "services/config/config.h"
#include "services/config/hard.h"
#include "services/sound/surroundings.h"
#include "services/storage/setting.h"

namespace vastel {

Character::Character() : Registry("character") {
  // Returns a reference to the member and not a copy, so the rules see the new record after
  // createNew has replaced the table.
  if (main::hard) main::hard->currentRecord = [this]() -> const Value& { return table; };
  if (GOOGLE_PC) deltatime::start();
  frames_ = engine::everyFrame([this] { enterFrame(); });
  surroundings.radiation = [this] { return get("radiation").number(); };
  // Looks up main::calculate only when it is called, so that slot may be filled later than this
  // one.
  surroundings.radiationPerHour = [] { return main::calculate->get("radiationPerHour").number(); };
}

Character::~Character() {
  // The callbacks hold a pointer to this object, so each is cancelled or replaced before the
  // object goes.
  frames_.cancel();
  if (main::hard) main::hard->currentRecord = {};
  surroundings.radiation = surroundings.radiationPerHour = [] { return 0; };
}

void Character::createNew(const NewRecord& options) {
  table = Value::record({
      {"version_start", CURRENT_VERSION},
      {"version", CURRENT_VERSION},
      {"slotId", main::setting->get("slot").whole(1)},
      {"isFirstGame", options.isFirst},
      {"hard", 1},
      {"hardId", "easy"},
      {"choiceDifficulty", true},
      {"isOneLife", main::game->get("isOneLife")},
      {"hp", 100},
      {"food", 100},
      {"water", 100},
      {"energy", 100},
      {"radiation", 0},
      {"seconds", 0},
      {"position", Value::record({{"x", kFirstPosition.x}, {"y", kFirstPosition.y}})},
      {"distancePassed", 0},
      {"sessionCount", 1},
      {"inventory", Value::table()},
      {"droplist", Value::table()},
      {"my_places", Value::table()},
      {"my_markers", Value::table()},
      {"quests", Value::table()},
      {"tutorial", Value::record({{"id", 1}})},
      {"isFirstShop", true},
      {"skill", 404},  // nothing of the older skills is left to convert
  });
  // The order counts: the kit goes into the inventory and may be worn at once, so the new table
  // and its "equip" have to exist before newGameEvent.
  table.set("equip", main::equipment->createNew());
  main::level->newGame();
  newGameEvent();
  main::profile->edit("countNewGame", 1, "+");
  main::game->save();
  main::profile->save();
}

void Character::newGameEvent() {
  const ConfigPart& rules = main::config->game;
  // The rows are grouped by where they go: "inventory" is the backpack, and any other key is the
  // id of a place.
  for (const auto& [place, rows] : rules.get("newGameAddItems"))
    for (const Value& row : rows.items()) giveRow(row, place);
  const bool isTutorial = main::setting->get("tutorial").number() == 1;
  main::craft->run({.event = rules.get(isTutorial ? "newGameEvent" : "newGameSkipTutorialEvent"),
                    .notInventoryCheck = true});
}

// Hands out a row {item id, quantity, wear} of a starting kit: into the backpack, and on at once when it can
// be worn; or onto the ground of a place.
void Character::giveRow(const Value& row, Key place) {
  // Rows count from 1. A row without a quantity gives one item.
  const Key id = row[1];
  const double quantity = row[2].number(1);
  const double wear = row[3].number();
  if (place != Key("inventory")) {
    main::inventory->putItemTo({.id = id, .quantity = quantity, .areaId = place, .depreciation = wear});
    return;
  }
  main::inventory->add({.id = id, .quantity = quantity, .depreciation = wear});
  // Comes after add, because wear is told only the id and not the quantity or the wear of the
  // item.
  if (checkTag(main::itemlist->get(id), "wear")) main::equipment->wear(id);
}

static const StartAction made("15%", "character", [](StartPause) { main::character.make(); });

}  // namespace vastel
