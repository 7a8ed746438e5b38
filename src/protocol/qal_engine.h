#pragma once

#include <map>

#include "protocol/frame.h"
#include "protocol/messages.h"
#include "protocol/socket.h"

namespace vastel::protocol {

// The last so many indexes that were seen. It begins full of zeros.
class QalCyclicContainer {
 public:
  explicit QalCyclicContainer(size_t size) : values_(size) {}
  void clean() { values_.assign(values_.size(), 0); }
  void setNext(int value) { values_[++place_ % values_.size()] = value; }
  bool exist(int value) const;
  void debug() const;

 private:
  std::vector<int> values_;
  size_t place_ = 0;
};

// A game's one connection to the game server. It ciphers what goes out, and hands each event to its listener
// and each response to the request that it answers. What is damaged, repeated or not listened to is dropped.
//   Engine.addEventListener<NetAuthEvent>([this](const NetAuthEvent& event) { … });
//   Engine.sendRequest(NetTakeGiftRequest{.giftId = 42}, [this](const NetTakeGiftResponse& response) { … });
class QalEngine {
 public:
  explicit QalEngine(Dial dial = dialWebSocket) : dial(std::move(dial)) {}
  ~QalEngine() { ending_.cancel(); }
  QalEngine(const QalEngine&) = delete;
  Dial dial;  // makes the socket of each connection

  // False while the end of the last connection has not been reported.
  bool connect(const std::string& host, int port, const std::string& key);
  // Begins to close. What the server has sent by then still arrives.
  void disconnect();

  // Listeners outlive connections. Each of these answers a number for removeListener.
  int addOnConnectedListener(std::function<void()> listener);
  // At once, when a connection has ended by a close and not by a failure.
  int addOnClosedListener(std::function<void(const Closing&)> listener);
  // Once for each connection, 100 ms after it has closed or failed. From then on it may connect again.
  int addOnDisconnectedListener(std::function<void()> listener);
  void removeListener(int number);

  // An event has one listener: a second takes the place of the first.
  template <class Event>
  void addEventListener(std::function<void(const Event&)> listener) {
    eventListeners_[Event::kCode] = [listener](QalFrame& frame) {
      if (const std::optional<Event> event = frame.read<Event>()) listener(*event);
    };
  }
  void removeEventListener(NetCodes code) { eventListeners_.erase(code); }

  // False when nothing went out: the connection isn't open, or the request is too long (see fitsFrame). The
  // callback comes at most once and has no time limit; it is forgotten when the connection ends.
  template <class Request>
  bool sendRequest(Request request, std::function<void(const typename Request::Response&)> callback = {}) {
    request.identifier = ++lastIdentifier_;
    exchanges_.erase(request.identifier);
    if (!sendBinary(serializeBinary(request, getOperationIndex()))) return false;
    if (!callback) return true;
    exchanges_[request.identifier] = {Request::kCode, [callback](QalFrame& frame) {
                                        const auto response = frame.read<typename Request::Response>();
                                        if (response) callback(*response);
                                        return response.has_value();
                                      }};
    return true;
  }
  bool sendBinary(std::string_view frame);

  // One message as it came from the socket.
  void handleRequestBinary(std::string_view bytes);
  void handleRequest(std::string_view text);

 private:
  // A request that waits for its response.
  struct QalSendRequest {
    NetCodes code{};
    std::function<bool(QalFrame&)> responseHandler;  // false for a damaged one
  };
  using Parse = std::optional<QalFrame> (*)(std::string_view);

  int getOperationIndex() { return lastIndex_ = (lastIndex_ + 1) % kIndexes; }
  void receive(const std::optional<std::string>& plain, Parse parse);
  void answer(QalFrame& frame, QalFrame ahead);
  void end(const Closing* closing);

  std::unique_ptr<Socket> socket_;  // none once it has ended
  std::string encryptionKey_;
  bool canConnect_ = true;
  engine::Timer ending_;
  uint8_t lastIdentifier_ = 0;
  int lastIndex_ = 0, lastListener_ = 0;
  QalCyclicContainer lastOperationsIndexes_{20};
  std::map<int, std::function<void()>> connectedListeners_, disconnectedListeners_;
  std::map<int, std::function<void(const Closing&)>> closedListeners_;
  std::map<NetCodes, std::function<void(QalFrame&)>> eventListeners_;
  std::map<uint8_t, QalSendRequest> exchanges_;  // by identifier
};

}  // namespace vastel::protocol
