#pragma once

#include <functional>
#include <map>
#include <memory>

#include "base/value.h"
#include "protocol/socket.h"

namespace vastel {

namespace local {
class LocalServer;
struct Reply;
}  // namespace local

// Carries requests to the master server: over HTTP, or by hand to the server inside the game, whose answer
// comes a frame later. Each is answered exactly once, at the latest when its time is up, and never after the
// line has ended.
class MasterLine {
 public:
  MasterLine();
  ~MasterLine();
  using Done = std::function<void(const engine::HttpAnswer&)>;
  void send(engine::HttpRequest request, Done done);
  // A body of more bytes is worked on in several frames: written, ciphered, deciphered, read and stored.
  static constexpr size_t kSmallBody = 64 << 10;
  // For such a one: the body is made of the record, which must not change meanwhile.
  void sendLarge(engine::HttpRequest request, const Value& record, const std::string& key, Done done);

  // The socket of a connection to a game server, wherever that runs: what a QalEngine dials with.
  std::unique_ptr<protocol::Socket> dial(const std::string& host, int port, protocol::Socket::Events events);

  local::LocalServer* embedded() const { return embedded_.get(); }  // null when the game has joined another
  double getEmbeddedTime() const;                                   // in milliseconds
  // Lets the embedded server answer all that waits for it, without any time passing.
  void settle();

 private:
  struct Exchange {
    Done done;
    engine::Request transfer;
    engine::Timer limit, timer;
    std::function<void()> step;  // what the next frame does for it
  };
  int begin(double timeout, Done done);
  void dispatch(int number, engine::HttpRequest request);
  void plan(int number, std::function<void()> step);
  void runStep(int number);
  void handOver(int number, engine::HttpRequest request);
  void follow(int number, local::Reply reply, bool isLarge);
  int firstWaiting() const;  // the oldest exchange with a step to take; 0 when there is none
  void finish(int number, const engine::HttpAnswer& answer);

  std::unique_ptr<local::LocalServer> embedded_;
  std::map<int, Exchange> open_;
  int lastNumber_ = 0;
};

}  // namespace vastel
