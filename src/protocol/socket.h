#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>

#include "engine/network.h"

namespace vastel::protocol {

using Closing = engine::WebSocket::Closing;

// One connection to a game server, which begins to open when it is made. It calls between two frames, never
// from inside send or close and never after it is gone; it may be dropped from inside a call.
class Socket {
 public:
  struct Events {
    std::function<void()> onOpen;
    std::function<void(std::string_view message, bool isBinary)> onMessage;
    std::function<void(const Closing&)> onClose;
    std::function<void(std::string_view reason)> onFail;
  };
  virtual ~Socket() = default;
  virtual bool send(std::string_view message) = 0;  // a binary one; false when the socket isn't open
  virtual void close() = 0;
};

using Dial = std::function<std::unique_ptr<Socket>(const std::string& host, int port, Socket::Events)>;
// Over the network; the host is a ws:// or wss:// address.
std::unique_ptr<Socket> dialWebSocket(const std::string& host, int port, Socket::Events events);

}  // namespace vastel::protocol
