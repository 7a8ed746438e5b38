#pragma once

#include <optional>
#include <string>

#include "base/slot.h"
#include "base/value.h"
#include "engine/time.h"
#include "rules/online/chat.h"
#include "rules/online/gift.h"
#include "rules/online/help.h"
#include "rules/online/location.h"
#include "rules/online/net_controller.h"
#include "rules/online/service.h"

namespace vastel {

// Who the player is to the servers. Sign-ins and replies fill it anew in every run; what isn't known is
// nothing.
class Hero {
 public:
  bool IsAuthorized() const { return userId_ > 0 && userLogin_; }
  double getUserId() const { return userId_; }  // 0 until a server has given one
  const Value& getUserLogin() const { return userLogin_; }
  const Value& getOwnName() const { return userName_; }       // as a server has told it
  Value getUserName() const;                                  // else that of the sign-in, or of the profile
  const Value& getYookassaId() const { return yookassaId_; }  // what card payments know him by
  int getAccessLevel() const { return accessLevel_; }         // 0 a player, 1 and 2 moderators
  Value getLanguage() const;                                  // of his channels

  void setUserId(const Value& id);  // a number, or digits
  void setUserLogin(const Value& login) { userLogin_ = login; }
  void setYookassaId(std::string_view login);
  void setUserName(const Value& name) { userName_ = name; }
  void setAccessLevel(int level) { accessLevel_ = std::max(level, 0); }
  void setLanguage(const Value& language) { changedLanguage_ = language; }  // nothing: that of the settings

 private:
  double userId_ = 0;
  int accessLevel_ = 0;
  Value userLogin_, userName_, changedLanguage_, yookassaId_;
};

// The clock that all players share. It goes on from what a server last said, whatever the device's is set to.
class NetTimeController {
 public:
  double globalTimeMs() const;               // the device's until a server has spoken
  std::optional<double> globalTime() const;  // whole seconds; nothing until then
  // Asks the master server, unless the game server has told the time and the master is known to answer.
  void requireMasterTime();
  void setGameServerTime(double milliseconds);  // it wins for the rest of the run

 private:
  void set(double milliseconds);
  double timeReceived_ = 0;  // what to add to the program's own clock
  bool isTimeReceived_ = false, isTimeFromGameServer_ = false;
};

// The player among the others: his identity, the common time, his connection with all that speaks over it,
// and the timers that keep his place and the time known.
class Multiplayer : public NetController {
 public:
  Multiplayer();
  ~Multiplayer();
  Hero hero;
  NetChatController chatController{Engine};
  NetGiftController giftController{Engine};
  NetLocationController locationController{Engine};
  NetHelpController helpController{Engine};
  NetTimeController timeController;
  NetServiceController serviceController{Engine};
  std::optional<double> getTime() const { return timeController.globalTime(); }

 private:
  engine::Timer timerLocationUpdate_, timerStayAlive_;
};

namespace main {
inline Slot<Multiplayer> multiplayer;
}

}  // namespace vastel
