/*
 * Keeps one connection to the game server, from dialling to the delayed report of its end, and
 * sorts what arrives. A message is deciphered, parsed and checked for repetition, then handed to
 * the listener of its event or to the request that waits for it. The socket's close and failure
 * both lead into end, whose timer clears the connection's state and allows the next connect.
 */
#include "protocol/qal_engine.h"

#include <algorithm>

#include "engine/codec.h"
#include "engine/log.h"

namespace vastel::protocol {

namespace {

constexpr double kEndingTime = 100;

// A listener may add and remove others.
template <class Listeners, class... Arguments>
void callAll(const Listeners& listeners, const Arguments&... arguments) {
  // The loop runs over a copy, so changes to the map can't upset it. The check in the live map
  // skips a listener that an earlier one removed; one added now waits for the next round.
  for (const auto& [number, listener] : Listeners(listeners))
    if (listeners.contains(number)) listener(arguments...);
}

}  // namespace

bool QalCyclicContainer::exist(int value) const {
  return std::find(values_.begin(), values_.end(), value) != values_.end();
}

void QalCyclicContainer::debug() const {
  for (const int value : values_) engine::log("value " + std::to_string(value));
}

bool QalEngine::connect(const std::string& host, int port, const std::string& key) {
  engine::log("[QAL_ENGINE] connect " + host + ":" + std::to_string(port));
  if (!canConnect_) {
    engine::log("! [QAL_ENGINE] will not connect case current connection is valid, disconnect and wait");
    return false;
  }
  canConnect_ = false;
  // Indexes remembered from the last connection would make frames of this one look repeated.
  lastOperationsIndexes_.clean();
  encryptionKey_ = key;
  Socket::Events events;
  events.onOpen = [this] {
    engine::log("[QAL_ENGINE] qal.engine:connected");
    callAll(connectedListeners_);
  };
  events.onMessage = [this](std::string_view message, bool isBinary) {
    isBinary ? handleRequestBinary(message) : handleRequest(message);
  };
  events.onClose = [this](const Closing& closing) { end(&closing); };
  events.onFail = [this](std::string_view) { end(nullptr); };
  socket_ = dial(host, port, std::move(events));
  return true;
}

void QalEngine::disconnect() {
  if (socket_ && !ending_.isActive()) socket_->close();
}

void QalEngine::end(const Closing* closing) {
  // Only the first close or failure counts until the timer has run.
  if (ending_.isActive()) return;
  engine::log(closing ? "[QAL_ENGINE] qal.engine:disconnected"
                      : "[QAL_ENGINE] qal.engine:disconnected error");
  // The state is reset before the listeners are called, so that one of them may connect at once.
  // Requests still waiting are dropped without a call to their callbacks.
  ending_ = engine::after(kEndingTime, [this] {
    ending_ = {};
    socket_ = nullptr;
    exchanges_.clear();
    canConnect_ = true;
    callAll(disconnectedListeners_);
  });
  // The timer already runs here, so a connect from one of these listeners is still refused.
  if (closing) callAll(closedListeners_, *closing);
}

int QalEngine::addOnConnectedListener(std::function<void()> listener) {
  connectedListeners_[++lastListener_] = std::move(listener);
  return lastListener_;
}

int QalEngine::addOnClosedListener(std::function<void(const Closing&)> listener) {
  closedListeners_[++lastListener_] = std::move(listener);
  return lastListener_;
}

int QalEngine::addOnDisconnectedListener(std::function<void()> listener) {
  disconnectedListeners_[++lastListener_] = std::move(listener);
  return lastListener_;
}

// The three kinds share one counter, so a number stands in one map at most.
void QalEngine::removeListener(int number) {
  connectedListeners_.erase(number);
  closedListeners_.erase(number);
  disconnectedListeners_.erase(number);
}

bool QalEngine::sendBinary(std::string_view frame) {
  return socket_ && frame.size() <= kLargestFrame && socket_->send(cipherFrame(frame, encryptionKey_));
}

void QalEngine::handleRequestBinary(std::string_view bytes) {
  receive(decipherFrame(bytes, encryptionKey_),
          [](std::string_view plain) { return deserializeBinary(std::string(plain)); });
}

void QalEngine::handleRequest(std::string_view text) {
  // With a key the text form arrives as base64; without one its characters are the frame itself.
  const std::optional<std::string> bytes =
      encryptionKey_.empty() ? std::string(text) : engine::fromBase64(text);
  if (bytes) receive(decipherFrame(*bytes, encryptionKey_), deserializeText);
}

void QalEngine::receive(const std::optional<std::string>& plain, Parse parse) {
  std::optional<QalFrame> frame = plain ? parse(*plain) : std::nullopt;
  if (!frame) return;
  if (lastOperationsIndexes_.exist(frame->index))
    return engine::log("!  received the previous received operation index = " + std::to_string(frame->index));
  lastOperationsIndexes_.setNext(frame->index);
  if (frame->type == OPERATION_REQUEST) engine::log("request");
  // Parsed again because answer uses up one reader to find the identifier, and the handler needs
  // the other from its start.
  if (frame->type == OPERATION_RESPONSE) answer(*frame, *parse(*plain));
  if (frame->type != OPERATION_EVENT || !eventListeners_.contains(frame->code)) return;
  const auto listener = eventListeners_[frame->code];  // it may remove itself
  listener(*frame);
}

// A second reader looks ahead for the identifier, which stands behind the mask.
void QalEngine::answer(QalFrame& frame, QalFrame ahead) {
  ahead.reader->readByte();
  const auto found = exchanges_.find(ahead.reader->readByte().value_or(0));
  if (found == exchanges_.end() || found->second.code != frame.code) return;
  // Taken out before the call, so a callback can't run twice whatever it does to the engine. A
  // damaged response puts the request back to wait on.
  auto exchange = exchanges_.extract(found);
  if (!exchange.mapped().responseHandler(frame)) exchanges_.insert(std::move(exchange));
}

}  // namespace vastel::protocol
