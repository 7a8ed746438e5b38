/*
 * Speaks the client side of the WebSocket protocol over a Wire. Opening a socket creates a link,
 * which asks an HTTP server for an upgrade, checks its proof and from then on trades frames. Links
 * enter a shared list that two functions given to addPump walk: one moves bytes and turns them
 * into noted events, the other runs these against the socket's callbacks. A link moves only
 * forward through its states, and whatever ends it goes through finish().
 */
#include <algorithm>
#include <vector>

#include "engine/codec.h"
#include "engine/network.h"
#include "engine/wire.h"

namespace engine {
namespace {

constexpr double kOpeningTime = 15000, kClosingTime = 4000;
// The first bounds a single frame and also a message joined from several; the second bounds what
// still waits in output_ after an exchange.
constexpr size_t kLargestMessage = 4 << 20, kMostUnsent = 8 << 20;
// What one frame of the program reads of a connection. The rest waits, and so does the other side.
constexpr size_t kMostRead = 64 << 10, kMostEvents = 500;

enum Opcode : unsigned char { more = 0, text = 1, binary = 2, close = 8, ping = 9, pong = 10 };

struct Frame {
  bool isLast = false;
  unsigned char opcode = 0;
  std::string content;
};

// Highest byte first, as the protocol wants: 1000 in two bytes becomes 3, 232. A size of 0 appends
// nothing.
void appendNumber(std::string& bytes, uint64_t number, int size) {
  while (size--) bytes += char(number >> (8 * size));
}
uint64_t readNumber(std::string_view bytes) {
  uint64_t number = 0;
  for (const unsigned char byte : bytes) number = number << 8 | byte;
  return number;
}

// What a client sends is masked, each frame with numbers of its own.
std::string packFrame(Opcode opcode, std::string_view content) {
  std::string frame{char(0x80 | opcode)};
  // Up to 125 bytes, the length fits into the frame's second byte. Beyond that, 126 or 127 stands
  // there and the length follows in 2 or 8 bytes: 300 gives 126, then 1, 44.
  const int size = content.size() < 126 ? 0 : content.size() < 65536 ? 2 : 8;
  frame += char(0x80 | (size == 0 ? content.size() : size == 2 ? 126 : 127));
  appendNumber(frame, content.size(), size);
  const std::string mask = secureRandom(4);
  frame += mask;
  for (size_t i = 0; i < content.size(); ++i) frame += char(content[i] ^ mask[i & 3]);
  return frame;
}

enum class Taking { whole, incomplete, wrong };

// Takes the first frame away from the bytes that have arrived.
Taking takeFrame(std::string_view& bytes, Frame& frame) {
  // Until the frame is whole, bytes stays untouched, so the same start is simply read again when
  // more has arrived.
  if (bytes.size() < 2) return Taking::incomplete;
  const unsigned char first = bytes[0], second = bytes[1];
  // No extension was asked for, so the three reserved bits must be zero, and a server must not
  // mask. This also leaves second below 128, a plain length unless it is 126 or 127.
  if ((first & 0x70) || (second & 0x80)) return Taking::wrong;
  const size_t size = second == 126 ? 2 : second == 127 ? 8 : 0;
  if (bytes.size() < 2 + size) return Taking::incomplete;
  const uint64_t length = size ? readNumber(bytes.substr(2, size)) : second;
  // Comes before the sum below, which a huge length could overflow, and before waiting for content
  // that would be refused anyway.
  if (length > kLargestMessage) return Taking::wrong;
  if (bytes.size() < 2 + size + length) return Taking::incomplete;
  frame = {(first & 0x80) != 0, static_cast<unsigned char>(first & 15),
           std::string(bytes.substr(2 + size, length))};
  bytes.remove_prefix(2 + size + length);
  return Taking::whole;
}

// The value of a header line of an HTTP answer, whatever the case of its name.
std::string_view headerOf(std::string_view answer, std::string_view name) {
  // The name is passed with its leading line break and its colon, so that it matches only at the
  // start of a line. If it is missing, the search ends at the answer's end and the result is
  // empty.
  const auto isSame = [](char a, char b) { return std::tolower(a) == std::tolower(b); };
  const auto found = std::search(answer.begin(), answer.end(), name.begin(), name.end(), isSame);
  std::string_view value = answer.substr(found - answer.begin());
  value.remove_prefix(std::min(name.size(), value.size()));
  value = value.substr(0, value.find('\r'));
  while (value.starts_with(' ')) value.remove_prefix(1);
  return value.substr(0, value.find(' '));
}

}  // namespace

// The connection under one WebSocket, from open() to the end. What happens is noted while bytes move, and
// called between two frames.
class WebSocketLink {
 public:
  enum class State { connecting, upgrading, open, closing, over };

  WebSocketLink(WebSocket* owner, const std::string& url, int port) : owner_(owner), wire_(url, port) {
    // Runs through both connecting and upgrading; readUpgrade() cancels it. It captures this, so
    // the destructor must cancel it too.
    limit_ = after(kOpeningTime, [this] { fail("no connection in time"); });
    links().push_back(this);
  }
  ~WebSocketLink() {
    limit_.cancel();
    std::erase(links(), this);
  }

  bool isOpen() const { return state_ == State::open; }

  // What the wire doesn't take now stays in output_ for the next exchange. The flag makes a later
  // exchange ask for a pong.
  void send(Opcode opcode, std::string_view content) {
    output_ += packFrame(opcode, content);
    wire_.send(output_);
    isUnanswered_ = true;
  }

  // Before the connection is open, or when called again while closing, this ends at once without a
  // close frame. Otherwise the link waits for the other side's close frame, but no longer than the
  // timer allows.
  void close(WebSocket::Closing closing) {
    closing_ = std::move(closing);
    if (state_ != State::open) return end();
    state_ = State::closing;
    sendClose();
    limit_.cancel();
    limit_ = after(kClosingTime, [this] {
      closing_.isAnswered = false;
      end();
    });
  }

  static bool exchangeAll(bool mayWait) {
    bool isExpecting = false;
    for (WebSocketLink* link : links()) isExpecting |= link->exchange(mayWait);
    return isExpecting;
  }
  static void deliverAll() {
    // A copy, because callbacks may add or destroy links. Each pointer is looked up in the live
    // list before it is used.
    const std::vector<WebSocketLink*> all = links();
    for (WebSocketLink* link : all)
      if (std::find(links().begin(), links().end(), link) != links().end()) link->deliver();
  }

 private:
  static std::vector<WebSocketLink*>& links() {
    static auto& links = *new std::vector<WebSocketLink*>;  // outlives every socket
    return links;
  }

  bool mayRead() const { return read_ < kMostRead && events_.size() < kMostEvents; }

  // Moves bytes in both directions. True while some moved or are expected, and may be read.
  bool exchange(bool mayWait) {
    if (state_ == State::over) return false;
    if (state_ == State::connecting && wire_.isOpen()) askForUpgrade();
    if (mayWait && state_ == State::open && isUnanswered_) askForPong();
    // Must come before receiving: when events_ was full, whole frames may still lie in input_, and
    // no new bytes need arrive to bring them out.
    readFrames();  // that the last frame of the program left
    const bool isSent = wire_.send(output_);
    const size_t held = input_.size();
    const bool isMoved = (mayRead() && wire_.receive(input_, kMostRead - read_)) || isSent;
    read_ += input_.size() - held;
    if (state_ == State::upgrading) readUpgrade();
    readFrames();
    if (output_.size() > kMostUnsent) fail("the other side does not read");
    // Checked after the frames are read, so that messages which came just before the connection
    // broke are still delivered.
    if (!wire_.failure().empty()) state_ == State::closing ? end() : fail(wire_.failure());
    silence_ = isMoved ? 0 : silence_ + 1;
    // An open link expects something only while a ping is unanswered; one that is opening or
    // closing always does. Silence counts the exchanges in a row that moved nothing.
    const bool isExpecting = state_ != State::over && (state_ != State::open || pings_ != pongs_);
    return mayRead() && (isMoved || (isExpecting && silence_ < patience));
  }

  void askForUpgrade() {
    key_ = toBase64(secureRandom(16));
    // Assigning loses nothing, since messages are refused until the link is open.
    output_ = "GET " + wire_.target() + " HTTP/1.1\r\nHost: " + wire_.host() +
              "\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Key: " + key_ +
              "\r\nSec-WebSocket-Version: 13\r\n\r\n";
    state_ = State::upgrading;
  }

  void readUpgrade() {
    const size_t end = input_.find("\r\n\r\n");
    if (end == input_.npos) {
      if (input_.size() > 65536) fail("not a WebSocket server");
      return;
    }
    // Keeps the last header's line break, at which headerOf() cuts the value.
    const std::string answer = input_.substr(0, end + 2);
    // Frames may arrive together with the answer. They stay in input_, and exchange() reads them
    // right after this.
    input_.erase(0, end + 4);
    // Only a server that understood the request can derive this from the key, so a plain HTTP
    // answer doesn't pass.
    const std::string proof = toBase64(fromHex(sha1(key_ + "258EAFA5-E914-47DA-95CA-C5AB0DC85B11")));
    if (!answer.starts_with("HTTP/1.1 101"))
      return fail("refused with " + answer.substr(0, answer.find('\r')));
    if (headerOf(answer, "\r\nSec-WebSocket-Accept:") != proof) return fail("not a WebSocket server");
    limit_.cancel();
    state_ = State::open;
    note([](WebSocket& socket) {
      if (socket.onOpen) socket.onOpen();
    });
  }

  // The other side answers a ping after everything that we sent before it, so the answer to a message is here
  // when the pong is.
  void askForPong() {
    // One ping covers all messages sent since the last one.
    isUnanswered_ = false;
    output_ += packFrame(ping, std::to_string(++pings_));
  }

  void readFrames() {
    // A view into input_, so nothing may change input_ until the loop is over. The frames taken
    // are then erased in one go.
    std::string_view rest = input_;
    while ((state_ == State::open || state_ == State::closing) && events_.size() < kMostEvents &&
           readFrame(rest)) {
    }
    input_.erase(0, input_.size() - rest.size());
  }

  bool readFrame(std::string_view& bytes) {
    Frame frame;
    switch (takeFrame(bytes, frame)) {
      case Taking::incomplete:
        return false;
      case Taking::wrong:
        return fail("bytes that are no frame"), false;
      case Taking::whole:
        break;
    }
    switch (frame.opcode) {
      case more:
      case text:
      case binary:
        takeMessage(std::move(frame));
        break;
      case ping:
        output_ += packFrame(pong, frame.content);
        break;
      case pong:
        // Pings carry rising numbers, so a pong for 3 settles 1 and 2 as well. The maximum keeps a
        // late or foreign pong from turning the count back.
        pongs_ = std::max(pongs_, std::atoi(frame.content.c_str()));
        break;
      case Opcode::close:
        takeClose(frame.content);
        break;
      default:
        fail("a frame of an unknown kind");
    }
    return true;
  }

  void takeMessage(Frame frame) {
    const bool isWhole = frame.isLast;
    // The first frame sets the kind and later ones only add content: text "ab", then more "cd",
    // gives the text "abcd". Pings in between don't disturb message_.
    if (frame.opcode == more)
      message_.content += frame.content;
    else
      message_ = std::move(frame);
    // Each part may be within the limit while their sum is not.
    if (message_.content.size() > kLargestMessage) return fail("a message that is too long");
    if (!isWhole) return;
    note([message = std::exchange(message_, {})](WebSocket& socket) {
      if (socket.onMessage) socket.onMessage(message.content, message.opcode == binary);
    });
  }

  void takeClose(const std::string& content) {
    // If the other side began, its code and reason are sent back and reported. If we did, this is
    // the answer, and closing_ keeps what close() was given.
    if (state_ == State::open) {
      closing_ = {};
      if (content.size() >= 2)
        closing_ = {int(readNumber(std::string_view(content).substr(0, 2))), content.substr(2)};
      sendClose();
    }
    end();
  }

  void sendClose() {
    std::string content;
    // 1005 means that no code was given. The protocol forbids sending it, so the code is left out.
    if (closing_.code != 1005) appendNumber(content, closing_.code, 2);
    // A control frame holds at most 125 bytes: 2 for the code and 123 for the reason.
    output_ += packFrame(Opcode::close, content + closing_.reason.substr(0, 123));
    // Sent at once, because takeClose() ends the link right after, and exchange() moves nothing
    // for a link that is over.
    wire_.send(output_);
  }

  void end() {
    finish([closing = closing_](WebSocket& socket) {
      if (socket.onClose) socket.onClose(closing);
    });
  }
  void fail(const std::string& reason) {
    finish([reason](WebSocket& socket) {
      if (socket.onFail) socket.onFail(reason);
    });
  }
  void finish(std::function<void(WebSocket&)> event) {
    // The first ending wins, so a link notes either onClose or onFail, once, and no event after
    // it.
    if (state_ == State::over) return;
    state_ = State::over;
    limit_.cancel();
    note(std::move(event));
  }

  void note(std::function<void(WebSocket&)> event) { events_.push_back(std::move(event)); }

  // A call may close or open the socket anew, or drop it.
  void deliver() {
    // These two keep the socket and the link alive until this returns, even if a callback drops
    // the one or replaces the other.
    const Ref<WebSocket> owner = owner_;
    const std::shared_ptr<WebSocketLink> self = owner->link_;
    read_ = 0;
    // The list is emptied first, so an event noted by a callback, such as the end after close(),
    // waits for the next delivery instead of changing the vector under the loop.
    for (const auto& event : std::exchange(events_, {})) event(*owner);
    // Not if a callback has opened the socket anew: then link_ is already another link.
    if (state_ == State::over && events_.empty() && owner->link_ == self) owner->link_ = nullptr;
  }

  // Doesn't keep the socket alive; the socket holds the link.
  WebSocket* owner_;
  Wire wire_;
  State state_ = State::connecting;
  Timer limit_;
  std::string key_, input_, output_;
  Frame message_;
  WebSocket::Closing closing_;
  std::vector<std::function<void(WebSocket&)>> events_;
  bool isUnanswered_ = false;
  int pings_ = 0, pongs_ = 0, silence_ = 0;
  size_t read_ = 0;  // bytes since the last frame of the program
};

WebSocket::WebSocket() = default;
WebSocket::~WebSocket() = default;

void WebSocket::open(const std::string& url, int port) {
  addPump(WebSocketLink::exchangeAll, WebSocketLink::deliverAll);
  const std::string address = url.starts_with("ws") ? "http" + url.substr(2) : url;
  // Replaces an earlier link, whose undelivered events are lost with it.
  link_ = std::make_shared<WebSocketLink>(this, address, port);
}

bool WebSocket::send(std::string_view message, bool isBinary) {
  if (!isOpen()) return false;
  link_->send(isBinary ? binary : text, message);
  return true;
}

void WebSocket::close(int code, std::string_view reason) {
  if (link_) link_->close({code, std::string(reason)});
}

bool WebSocket::isOpen() const { return link_ && link_->isOpen(); }

}  // namespace engine
