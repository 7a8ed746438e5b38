#include "game_link.h"

#include <boost/beast/core.hpp>
#include <boost/beast/websocket.hpp>

#include "game_server.h"

namespace vastel::local {

namespace {

namespace asio = boost::asio;
namespace beast = boost::beast;
namespace websocket = beast::websocket;
using Clock = std::chrono::steady_clock;

// A game that leaves a message unread for so long, or so many bytes, is dropped. The system would hold
// megabytes for it before anything waited here.
constexpr std::chrono::seconds kReadingTime{10};
constexpr size_t kMostUnread = 8 << 20;
constexpr int kSystemBuffer = 32 << 10;
constexpr size_t kLargestMessage = protocol::kLargestFrame + 16;  // ciphered

class GameLink final : public Link, public std::enable_shared_from_this<GameLink> {
 public:
  GameLink(beast::tcp_stream stream, GameServer& game) : stream_(stream.release_socket()), game_(game) {}

  void begin(const beast::http::request<beast::http::string_body>& upgrade) {
    beast::error_code ignored;
    stream_.next_layer().set_option(asio::ip::tcp::no_delay(true), ignored);
    stream_.next_layer().set_option(asio::socket_base::send_buffer_size(kSystemBuffer), ignored);
    stream_.set_option(websocket::stream_base::timeout::suggested(beast::role_type::server));
    stream_.read_message_max(kLargestMessage);
    stream_.auto_fragment(false);
    stream_.binary(true);
    stream_.async_accept(upgrade, [self = shared_from_this()](beast::error_code fault) {
      if (fault) return;
      self->connection_ = self->game_.join(*self);
      self->read();
    });
  }

  void send(std::string bytes) override {
    if (!stream_.next_layer().is_open()) return;
    const Clock::time_point now = Clock::now();
    if (!outbox_.empty() && (now - outbox_.front().since > kReadingTime || unread_ > kMostUnread))
      return cut();
    unread_ += bytes.size();
    outbox_.push_back({std::move(bytes), now});
    if (outbox_.size() == 1) write();
  }

  void close(int code) override {
    closeCode_ = code;
    if (outbox_.empty()) sayFarewell();
  }

 private:
  // The next request waits until all is sent: no game can pile up answers, and the answer to its ping comes
  // after those to its earlier requests.
  void read() {
    isReadDue_ = !outbox_.empty();
    if (isReadDue_) return;
    stream_.async_read(input_, [self = shared_from_this()](beast::error_code fault, size_t) {
      if (fault) return self->end();
      const auto bytes = self->input_.cdata();
      if (self->connection_)
        self->game_.receive(self->connection_, {static_cast<const char*>(bytes.data()), bytes.size()});
      self->input_.clear();
      self->read();
    });
  }

  void write() {
    stream_.async_write(
        asio::buffer(outbox_.front().bytes),
        [self = shared_from_this()](beast::error_code fault, size_t) { fault ? self->end() : self->goOn(); });
  }

  void goOn() {
    unread_ -= outbox_.front().bytes.size();
    outbox_.pop_front();
    if (!outbox_.empty()) return write();
    if (closeCode_) sayFarewell();
    if (isReadDue_) read();
  }

  void sayFarewell() {
    stream_.async_close(static_cast<uint16_t>(std::exchange(closeCode_, 0)),
                        [self = shared_from_this()](beast::error_code) { self->end(); });
  }

  // What is under way fails, and so the link ends.
  void cut() {
    beast::error_code ignored;
    stream_.next_layer().close(ignored);
  }

  void end() {
    cut();
    if (connection_) game_.leave(std::exchange(connection_, 0));
  }

  struct Message {
    std::string bytes;
    Clock::time_point since;
  };
  websocket::stream<asio::ip::tcp::socket, false> stream_;
  GameServer& game_;
  int connection_ = 0, closeCode_ = 0;
  beast::flat_buffer input_;
  std::deque<Message> outbox_;  // the first is being written
  size_t unread_ = 0;
  bool isReadDue_ = false;
};

}  // namespace

void linkGame(beast::tcp_stream stream, const beast::http::request<beast::http::string_body>& upgrade,
              GameServer& game) {
  std::make_shared<GameLink>(std::move(stream), game)->begin(upgrade);
}

}  // namespace vastel::local
