#pragma once

#include <algorithm>

#include "protocol/qal_engine.h"

namespace vastel {

// Stands between an engine and its server, from the next connection on, and misbehaves as a test tells it.
// It may end before the engine does.
//   BadLine line(Engine);  …connect…  line.hold();  …a request…  line.release();
class BadLine {
 public:
  explicit BadLine(protocol::QalEngine& client) {
    client.dial = [state = state_, dial = client.dial](const std::string& host, int port,
                                                       protocol::Socket::Events events) {
      return std::make_unique<Socket>(state, dial, host, port, std::move(events));
    };
  }

  // All that the server sends waits, until it is let through or lost with the connection.
  void hold() { state_->isHolding = true; }
  void release(bool isReversed = false) {
    state_->isHolding = false;
    if (isReversed) std::reverse(state_->held.begin(), state_->held.end());
    for (const std::string& message : std::exchange(state_->held, {})) inject(message);
  }
  void swallowRequests(bool isOn = true) { state_->isSwallowing = isOn; }
  void refuseHandshakes(bool isOn = true) { state_->isRefusing = isOn; }
  void leaveClosesUnanswered() { state_->isDeaf = true; }

  // As if the server had sent it.
  void inject(std::string_view message, bool isBinary = true) {
    if (state_->socket) state_->socket->events.onMessage(message, isBinary);
  }
  // The connection ends now: it fails, or the server closes it with a code. The next one is sound again.
  void cut(int closeCode = 0) {
    state_->isHolding = state_->isSwallowing = false;
    state_->held.clear();
    if (state_->socket) state_->socket->end({.code = closeCode, .reason = {}});
  }

 private:
  struct Socket;
  struct State {
    Socket* socket = nullptr;
    bool isHolding = false, isSwallowing = false, isRefusing = false, isDeaf = false;
    std::vector<std::string> held;
  };
  struct Socket final : protocol::Socket {
    Socket(std::shared_ptr<State> shared, const protocol::Dial& dial, const std::string& host, int port,
           Events given)
        : state(std::move(shared)), events(std::move(given)) {
      state->socket = this;
      Events watched = events;
      watched.onMessage = [this](std::string_view message, bool isBinary) {
        state->isHolding ? state->held.push_back(std::string(message)) : events.onMessage(message, isBinary);
      };
      if (state->isRefusing)
        timer = engine::after(0, [this] { end({.code = 0, .reason = {}}); });
      else
        real = dial(host, port, watched);
    }
    ~Socket() override {
      timer.cancel();
      if (state->socket == this) state->socket = nullptr;
    }
    bool send(std::string_view message) override {
      return real && (state->isSwallowing || real->send(message));
    }
    void close() override {
      if (!real || timer.isActive()) return;
      if (!state->isDeaf) return real->close();
      timer = engine::after(4000, [this] { end({.code = 1000, .reason = {}, .isAnswered = false}); });
    }
    void end(const protocol::Closing& closing) {
      real = nullptr;
      closing.code ? events.onClose(closing) : events.onFail("cut");
    }

    std::shared_ptr<State> state;
    Events events;
    std::unique_ptr<protocol::Socket> real;
    engine::Timer timer;
  };
  std::shared_ptr<State> state_ = std::make_shared<State>();
};

}  // namespace vastel
