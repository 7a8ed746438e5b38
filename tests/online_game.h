#pragma once

#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "second_player.h"

// A game of the online difficulty on the server inside it, for a HeadlessGame or a ShownGame.
namespace vastel {

inline local::LocalServer& ownServer() { return *main::masterServer->line.embedded(); }

// Begins one and lets it sign in.
inline void startOnlineGame() {
  main::game->start({.isNew = true, .hardId = "online"});
  engine::advance(500);
}

inline double heroAt(Key axis) { return main::character->get("position", axis).number(); }

// Stands so many tiles east of the survivor; the game learns of him with its next report.
struct Neighbour : SecondPlayer {
  explicit Neighbour(const std::string& name, double east = 0)
      : SecondPlayer(ownServer(), name, heroAt("x") + east, heroAt("y")) {
    stand(east);
  }
  void stand(double east, const std::string& armorId = "nil", const std::string& info = "{}") {
    moveTo(static_cast<float>(heroAt("x") + east), static_cast<float>(heroAt("y")), armorId, info);
  }
  void answerCall(const std::string& snapshot, int code = 1) {
    ask(protocol::NetAnswerHelpRequest{
        .queryId = calls.empty() ? 0 : calls.back().queryId, .answerCode = code, .receiverData = snapshot});
  }
};

inline void lookAround() { engine::advance(5100); }

}  // namespace vastel
