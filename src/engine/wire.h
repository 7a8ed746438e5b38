#pragma once

#include <memory>
#include <string>

namespace engine {

// So often a frame of advance() asks for an answer that is under way, with a short rest in between, before it
// lets time pass without it.
inline int patience = 5000;

// A connection to a server, plain or with TLS, that never waits. The WebSocket client speaks over it.
class Wire {
 public:
  explicit Wire(const std::string& url, int port = 0);  // http or https; a port of 0 takes the address's
  ~Wire();

  const std::string& host() const { return host_; }      // with its port when it isn't the usual one
  const std::string& target() const { return target_; }  // path and query
  bool isOpen() const;
  const std::string& failure() const;  // empty as long as all is well

  // Both answer whether bytes moved.
  bool receive(std::string& bytes, size_t most);  // appends what has arrived, about so many bytes of it
  bool send(std::string& bytes);                  // takes away what went out

 private:
  struct Connection;
  std::unique_ptr<Connection> connection_;
  std::string host_, target_;
};

}  // namespace engine
