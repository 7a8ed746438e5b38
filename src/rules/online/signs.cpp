/*
 * Starts the animations for another player's salute or speech, and holds back salutes that follow
 * too closely.
 */
#include "base/helpers.h"
#include "base/presentation.h"
#include "rules/account/server.h"

// What another player shows over his marker on the map.
namespace vastel {

void Server::commandSalute(int userId, int typeId) {
  const Key kind = typeId == 1 ? Key("command_salute") : Key("command_confetti");
  const std::optional<double> now = getTime();
  // Counted for each player and kind apart: a salute at 100 blocks his next until after 101, but
  // not his confetti.
  if (!now || *now - get("timeCommandTable", userId, kind).number() <= 1) return;
  if (!getPosFromObjList(get("playerList"), userId)) return;
  // Noted only once the player is found in the list, so a dropped salute starts no wait.
  edit({"timeCommandTable", userId, kind}, *now);
  main::animation->run(Value::record({{"id", kind}, {"userId", userId}}));
}

void Server::playerSpeakMessage(int userId, std::string_view text) {
  main::animation->run(Value::record({{"id", "player_speak"}, {"userId", userId}, {"text", text}}));
}

}  // namespace vastel
