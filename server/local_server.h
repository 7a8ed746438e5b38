#pragma once

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "accounts.h"
#include "deployment.h"
#include "engine/time.h"
#include "senders.h"

namespace vastel::local {

// Of a request. A survivor's save has some 3.6 MB after three hundred hours of play, and half as much again
// on its way.
constexpr size_t kLargestBody = 6 << 20;

struct Request {
  std::string method, target, body;
  std::string sender = {};  // see Senders
};
struct Reply {
  int status = 200;
  std::string body;
  std::string file = {};    // the path of one that is sent as the body, piece by piece
  bool isEnvelope = false;  // {result, data}, which may travel ciphered
  bool isSecret = false;    // and must, for who has the master key only
  double delay = 0;         // milliseconds; see Switches
  // Long work stops halfway, for who has a frame to draw. The reply is then what this answers.
  std::function<Reply()> rest = {};
};
Reply accepted(const Value& data);
Reply acceptedSecretly(const Value& data);
Reply refused(int status = 200);

class GameServer;
class LocalServer;
// What a route is asked.
struct Call {
  LocalServer& server;
  std::vector<std::string> segments;  // of the path behind the route's own, decoded
  Value record;                       // of a POST, deciphered
  std::string sender;
};
struct Route {
  std::string_view method, path;  // a path that ends in a slash takes further segments
  std::function<Reply(const Call&)> answer;
};

// The master server: time, accounts, cloud saves, names, codes, mail and orders. It knows no socket: the game
// hands it requests itself, and the program vastel_server those that come over HTTP. No request stops it; one
// that it cannot use is refused.
class LocalServer {
 public:
  struct Options {
    std::string folder = {};        // of its files, within the documents: "" or ending in a slash
    std::string publicFolder = {};  // the path of what games may download
    std::string gameHost = {};      // where games are sent to meet one another
    int gamePort = 0;
    std::function<double()> clock = engine::epochMilliseconds;
    // With empty accounts, when their file is damaged: for the server inside a game, which has no operator.
    bool startsAnew = false;
  };
  explicit LocalServer(Options options);

  const Options options;
  const Deployment deployment;
  const std::shared_ptr<GameServer> game;  // its other half; shared only so that a socket can see it end
  // Opened when first needed: the time is told even when the file is damaged.
  Accounts& accounts();
  double getMilliseconds() const { return options.clock() + switches.timeShift; }
  double getSeconds() const;

  void add(Route route) { routes_.push_back(std::move(route)); }
  Reply answer(const Request& request);
  // The same step by step: this one deciphers, and leaves all else to the `rest`.
  Reply begin(const Request& request);

  // The user whom a request names by `account_uid` and `user_id`; nothing unless the two belong together.
  Value getSender(const Value& record);
  // The user of a login, made when it is new; nothing for who has made too many.
  Value signIn(const std::string& sender, std::string_view login, std::string_view device,
               std::string_view name);
  Senders senders;

  // How tests make it misbehave.
  enum class Fault { none, status500, emptyBody, brokenJson, resultAsText };
  struct Switches {
    double timeShift = 0;  // milliseconds
    bool isCiphered = false;
    std::map<std::string_view, Fault> faults;   // by a route's path; "" stands for all
    std::map<std::string_view, double> delays;  // likewise; only the game's own line waits
  } switches;

 private:
  Reply run(const Route& route, const Call& call);
  Reply takeStep(std::string_view path, const std::function<Reply()>& step);
  std::vector<Route> routes_;
  std::unique_ptr<Accounts> accounts_;
};

// The routes, a file for each kind.
void addAccountRoutes(LocalServer& server);
void addShopRoutes(LocalServer& server);
void addModeratorRoutes(LocalServer& server);

}  // namespace vastel::local
