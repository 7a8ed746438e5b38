#pragma once

#include <vector>

#include "base/slot.h"
#include "base/start_action.h"
#include "base/value.h"

namespace engine {
struct Account;
}

namespace vastel {

// Signs the player in through the game service of the build's store, whose account id becomes his login. It
// shows no message, and a result that comes after its attempt has timed out still counts. The desktop has no
// such service: see Server::loginTest.
class GameNetwork {
 public:
  ~GameNetwork();
  // Starts the service and tries once when it is ready; the pause is held for that long.
  void init(StartPause pause = {});
  struct Attempt {
    bool isLoading = false;      // behind the screen "loading"
    bool isManualLogin = false;  // the player has asked for it
  };
  void login(const Attempt& attempt);

  // The RuStore service signs in only by its two buttons. Answers where they stand: none while an attempt
  // runs, or without the service.
  struct Button {
    const char* authId;
    double x, y, width, height;
  };
  std::vector<Button> showRustoreLogin(double x, double y, double buttonWidth, double buttonHeight);
  void closeRustoreLogin() { isTryLogin_ = false; }
  void rustoreLogin();

 private:
  void poll();
  void ask(bool isSilent);
  void take(const engine::Account& account);
  void stop();

  bool isInited_ = false, isTryLogin_ = false, isLoading_ = false;
  double timeAll_ = 0;
  engine::Timer timer_;  // of the polling, or of an attempt
  StartPause pause_;
};

namespace main {
inline Slot<GameNetwork> gameNetwork;
}

}  // namespace vastel
