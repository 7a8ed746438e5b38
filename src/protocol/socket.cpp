/*
 * Wraps the engine's WebSocket as a Socket. The constructor hands it the four events, each behind
 * a check of a shared flag, and then opens it. The destructor clears the flag, so events that
 * still come are swallowed.
 */
#include "protocol/socket.h"

namespace vastel::protocol {

namespace {

class NetworkSocket final : public Socket {
 public:
  NetworkSocket(const std::string& host, int port, Events events) {
    socket_->onOpen = guarded(std::move(events.onOpen));
    socket_->onMessage = guarded(std::move(events.onMessage));
    socket_->onClose = guarded(std::move(events.onClose));
    socket_->onFail = guarded(std::move(events.onFail));
    socket_->open(host, port);
  }
  ~NetworkSocket() override { *isAlive_ = false; }
  bool send(std::string_view message) override { return socket_->send(message); }
  void close() override { socket_->close(); }

 private:
  // A WebSocket that is dropped inside a call still makes the other calls of that frame.
  template <class... Arguments>
  std::function<void(Arguments...)> guarded(std::function<void(Arguments...)> event) {
    // The lambda holds its own share of the flag and not this object, so the flag can still be
    // read after the object is gone.
    return [isAlive = isAlive_, event = std::move(event)](Arguments... arguments) {
      if (*isAlive) event(arguments...);
    };
  }
  std::shared_ptr<bool> isAlive_ = std::make_shared<bool>(true);
  engine::Ref<engine::WebSocket> socket_ = engine::make<engine::WebSocket>();
};

}  // namespace

std::unique_ptr<Socket> dialWebSocket(const std::string& host, int port, Socket::Events events) {
  return std::make_unique<NetworkSocket>(host, port, std::move(events));
}

}  // namespace vastel::protocol
