#pragma once

#include <deque>
#include <map>
#include <set>

#include "local_server.h"
#include "protocol/frame.h"
#include "protocol/messages.h"

namespace vastel::local {

// The way to one game. Neither call may come back into the server before it has returned.
class Link {
 public:
  virtual ~Link() = default;
  virtual void send(std::string bytes) = 0;  // one binary message
  virtual void close(int code) = 0;          // after all that was sent
};

// One connection. An account may have several, from several devices.
struct Player {
  Link& link;
  std::string sender = {};  // see Senders
  int lastIndex = 0;
  bool isDropped = false;
  int id = 0;  // of the user; 0 unless he is signed in
  std::string name = {}, device = {};
  std::string visit = {};  // tells this connection from every other, also over a restart
  protocol::NetSendLocationRequest place = {};
  std::set<int> seen = {};  // those whom his game believes to be near
  struct Invitation {
    int queryId, receiverId;
    double ending;
  };
  std::deque<Invitation> invitations = {};  // his calls for help that wait for an answer
};

// Where players meet: chat, gifts, help, places on the map, and the moderators' work, over the accounts of
// the master server. It knows no socket. Whatever a game asks, the server looks up the right to it itself.
// Who sends what is no frame is dropped.
class GameServer {
 public:
  explicit GameServer(LocalServer& master) : master(master) {}

  // A connection opens, speaks and ends. The link lives until it has left.
  int join(Link& link, const std::string& sender = {});
  void receive(int connection, std::string_view bytes);
  void leave(int connection);
  bool isSignedIn(int connection) const { return players_.at(connection).id != 0; }

  // The rest is for those who answer requests.
  LocalServer& master;
  Database& database() { return master.accounts().database; }
  Value findUser(int id) { return master.accounts().find(Accounts::By::id, id); }
  const std::vector<Player*>& online() const { return online_; }  // in the order of their sign-ins
  std::vector<Player*> connectionsOf(int userId) const;
  int makeQueryId() { return ++lastQueryId_; }
  double getWait(const Player& player, Senders::Deed deed);

  template <class Request>
  void answer(Player& player, const Request& request, typename Request::Response response = {}) {
    response.identifier = request.identifier;
    push({&player}, response);
  }
  template <class Message>
  void push(const std::vector<Player*>& players, const Message& message) {
    sendFrame(players, protocol::serializeBinary(message));
  }
  void drop(Player& player, int code);

 private:
  enum class Refusal : uint8_t { notSignedIn = 1, badRequest, banned, failure };
  template <class Request>
  void refuse(Player& player, const Request& request, Refusal why);
  template <class Request>
  void take(Player& player, protocol::QalFrame& frame);
  template <class... Requests>
  void dispatch(Player& player, protocol::QalFrame& frame);
  void signIn(Player& player, const protocol::NetAuthRequest& request);
  void signOut(Player& player);
  void noteVisit(int userId, const Player& player, const Value& caps);
  void tellCount();
  void sendFrame(const std::vector<Player*>& players, std::string frame);

  std::map<int, Player> players_;  // by connection
  std::vector<Player*> online_;
  int lastConnection_ = 0, lastQueryId_ = 0;
};

}  // namespace vastel::local
