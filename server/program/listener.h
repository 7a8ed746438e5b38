#pragma once

#include <memory>
#include <string>

#include "local_server.h"

namespace vastel::local {

// The server's door: takes HTTP requests and WebSockets at a port, on one thread.
class Listener {
 public:
  // Port 0 takes any that is free. Throws when it cannot listen there.
  Listener(const std::string& address, int port);
  ~Listener();
  int port() const;
  bool isLoopback() const;
  // Answers until the program is told to end. Behind a proxy it takes that one's word for who has sent a
  // request (X-Forwarded-For).
  void serve(LocalServer& server, bool isBehindProxy);

 private:
  struct Door;
  std::unique_ptr<Door> door_;
};

}  // namespace vastel::local
