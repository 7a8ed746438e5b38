#pragma once

#include <string>

#include "base/value.h"
#include "engine/time.h"
#include "protocol/qal_engine.h"

namespace vastel {

// The line to the game server, for a game of the online difficulty: it fetches the list of servers, chooses
// one, connects and signs in. It tells of a failure only by its status, and takes up a lost connection again
// while the game runs. The rest of the game meets it as main::multiplayer.
class NetController {
 public:
  NetController();
  ~NetController();

  enum Status { STATUS_DISCONECTED, STATUS_CONNECTING, STATUS_AUTHENTICATING, STATUS_CONNECTED };
  protocol::QalEngine Engine;
  Status status = STATUS_DISCONECTED;
  int userId = 0;        // 0 until the first sign-in
  std::string userName;  // as it was sent with the last one

  bool isConnected() const { return status == STATUS_CONNECTED; }
  void startConnection();
  void stopConnection();  // no reconnect follows
  // Also forgets the server and everybody on it; the game then connects anew to the one that is chosen.
  void stopConnectionServer();

  // The servers of the player's language, the best first: {host, port_tcp, visible_name, encryption_key, …}.
  // Nothing before the master server has named any.
  const Value& getServerOnlineList() const { return serverDataList_; }
  void setServerOnlineList(Value list) { serverDataList_ = std::move(list); }
  // Chooses among the {servers} of the master server's reply, and connects.
  void onConfigListener(const Value& reply);
  // Where the next connection goes.
  void setOnlineSetting(const Value& server);

  // Whether a reconnect waits, and the poll that acts on it about once a second.
  bool checkTryConnect() const;
  void setTryConnect(bool isPending);
  void tryConnect();

 private:
  void loadConfig();
  void connect();
  void auth();
  void onAuth(const protocol::NetAuthEvent& event);
  void onClosed(const protocol::Closing& closing);
  void onDisconnected();
  void onError();
  void disconnect();
  void forgetOthers();
  void showWork(const std::string& text) const;

  Value target_, serverDataList_;
  bool informOnError_ = true;  // whether the next failure counts towards a reconnect
  bool connecting_ = false;    // the engine has a socket whose end it has not reported
  bool configured_ = false;    // a server has been chosen from the list
  int tryCountConnect_ = 0;    // failures since the last attempt that the engine took
  int listNumber_ = 0;         // of the one request for the list whose answer still counts
  engine::Timer authLimit_;
};

}  // namespace vastel
