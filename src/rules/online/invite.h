#pragma once

#include "base/value.h"

namespace vastel {

// Help before a battle. The game of the player who is called answers by itself with his survivor as he
// stands; that becomes `myAllyOnline` of main::server, a unit that fights in the caller's next battle.
class Invites {
 public:
  void send(int userId);  // the caller waits behind the screen "loading"
  // These two work off the first entry of the `incomingInviteList` and of the `answerInviteList`.
  void take(int answerId = 1);
  void response();
  // Ends a wait that has lasted too long, and deals with one call and one answer.
  void tick10();
};

}  // namespace vastel
