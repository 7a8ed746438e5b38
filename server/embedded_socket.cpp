/*
 * Joins a game in the same program to its server without a network. Requests go straight into the
 * server, while its messages and close code gather in an inbox that a timer empties once a frame,
 * so events never fire from within send or close. The inbox is shared with the timer and outlives
 * the socket if an event destroys it.
 */
#include "embedded_socket.h"

#include "game_server.h"

namespace vastel::local {

namespace {

class EmbeddedSocket final : public protocol::Socket {
 public:
  EmbeddedSocket(const std::shared_ptr<GameServer>& server, Events events)
      : server_(server), connection_(server->join(*inbox_)) {
    // The server may already have sent something while joining; it waits in the inbox, as no event
    // fires before the first frame.
    inbox_->events = std::move(events);
    timer_ = engine::everyFrame([inbox = inbox_, server = server_] { deliver(inbox, server.expired()); });
  }
  ~EmbeddedSocket() override {
    inbox_->isOver = true;
    timer_.cancel();
    leave();
  }

  bool send(std::string_view message) override {
    const std::shared_ptr<GameServer> server = server_.lock();
    if (!server || !inbox_->isOpen || inbox_->closeCode) return false;
    server->receive(connection_, message);
    return true;
  }
  void close() override {
    inbox_->close(1000);
    leave();
  }

 private:
  struct Inbox final : Link {
    void send(std::string bytes) override { messages.push_back(std::move(bytes)); }
    // The first code stays: after a 4000 from the server, an own 1000 changes nothing.
    void close(int code) override { closeCode = closeCode.value_or(code); }
    Events events;
    std::vector<std::string> messages;
    std::optional<int> closeCode;
    bool isOpen = false, isOver = false;
  };

  // Any call may drop the socket, so this holds the inbox by itself.
  static void deliver(std::shared_ptr<Inbox> inbox, bool isServerGone) {
    if (inbox->isOver) return;
    if (isServerGone) {
      inbox->isOver = true;
      return inbox->events.onFail("the server has ended");
    }
    const std::optional<int> closeCode = inbox->closeCode;
    // Opening takes a frame of its own; messages follow from the next one on.
    if (!closeCode && !std::exchange(inbox->isOpen, true)) return inbox->events.onOpen();
    // The batch is taken out first, so that answers arriving meanwhile wait for the next frame.
    for (const std::string& message : std::exchange(inbox->messages, {}))
      if (!inbox->isOver) inbox->events.onMessage(message, true);
    if (closeCode && !std::exchange(inbox->isOver, true))
      inbox->events.onClose({.code = *closeCode, .reason = {}});
  }

  void leave() {
    // Emptying server_ makes a second call harmless, when the destructor follows close.
    if (const std::shared_ptr<GameServer> server = std::exchange(server_, {}).lock())
      server->leave(connection_);
  }

  std::shared_ptr<Inbox> inbox_ = std::make_shared<Inbox>();
  std::weak_ptr<GameServer> server_;
  int connection_;
  engine::Timer timer_;
};

}  // namespace

std::unique_ptr<protocol::Socket> dialEmbedded(LocalServer& server, protocol::Socket::Events events) {
  return std::make_unique<EmbeddedSocket>(server.game, std::move(events));
}

}  // namespace vastel::local
