#include "game_link.h"

#include <boost/beast/core.hpp>
#include <boost/beast/websocket.hpp>

#include "game_server.h"

namespace vastel::local {

namespace {

namespace asio = boost::asio;
namespace beast = boost::beast;
namespace websocket = beast::websocket;

// Who leaves a message unread for so long, or so many bytes, is dropped, and who doesn't say in time who he
// is. The system would hold megabytes for him before anything waited here.
constexpr std::chrono::seconds kReadingTime{10}, kSignInTime{30};
constexpr size_t kMostUnread = 8 << 20;
constexpr size_t kMessage = 100;  // what a message costs beside its bytes
constexpr int kSystemBuffer = 32 << 10;
constexpr size_t kLargestMessage = protocol::kLargestFrame + 16;  // ciphered

class GameLink final : public Link, public Guest, public std::enable_shared_from_this<GameLink> {
 public:
  GameLink(beast::tcp_stream stream, GameServer& game, Guests& guests, Turns& turns,
           const std::string& sender)
      : Guest(guests, sender), stream_(stream.release_socket()), game_(game), turns_(turns) {}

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
      self->connection_ = self->game_.join(*self, self->sender());
      self->read();
    });
  }

  void send(std::string bytes) override {
    if (!stream_.next_layer().is_open()) return;
    if (unread_ > kMostUnread) return cut();
    unread_ += bytes.size() + kMessage;
    outbox_.push_back(std::move(bytes));
    if (outbox_.size() == 1) write();
    hold(unread_);
  }

  void close(int code) override {
    closeCode_ = code, isLeaving_ = true;
    if (outbox_.empty()) sayFarewell();
  }

  bool isPlayer() const override { return connection_ && game_.isSignedIn(connection_); }
  void lookAfter() override {
    if (!isPlayer() && !isLeaving_ && age() > kSignInTime) cut();
    if (!outbox_.empty() && Clock::now() - readAt_ > kReadingTime) cut();
  }
  // What is under way fails, and so the link ends.
  void cut() override {
    beast::error_code ignored;
    stream_.next_layer().close(ignored);
  }

 private:
  // The next request waits until all is sent: no game can pile up answers, and the answer to its ping comes
  // after those to its earlier requests.
  void read() {
    isReadDue_ = !outbox_.empty();
    if (isReadDue_) return;
    stream_.async_read(input_, [self = shared_from_this()](beast::error_code fault, size_t) {
      if (fault) return self->end();
      self->turns_.add(self, [self] { self->hear(); });
    });
  }

  void hear() {
    const auto bytes = input_.cdata();
    if (connection_ && stream_.next_layer().is_open())
      game_.receive(connection_, {static_cast<const char*>(bytes.data()), bytes.size()});
    input_ = {};
    read();
  }

  void write() {
    readAt_ = Clock::now();
    stream_.async_write(
        asio::buffer(outbox_.front()),
        [self = shared_from_this()](beast::error_code fault, size_t) { fault ? self->end() : self->goOn(); });
  }

  void goOn() {
    unread_ -= outbox_.front().size() + kMessage;
    outbox_.pop_front();
    hold(unread_);
    if (!outbox_.empty()) return write();
    if (closeCode_) sayFarewell();
    if (isReadDue_) read();
  }

  void sayFarewell() {
    stream_.async_close(static_cast<uint16_t>(std::exchange(closeCode_, 0)),
                        [self = shared_from_this()](beast::error_code) { self->end(); });
  }

  void end() {
    cut();
    if (connection_) game_.leave(std::exchange(connection_, 0));
  }

  websocket::stream<asio::ip::tcp::socket, false> stream_;
  GameServer& game_;
  Turns& turns_;
  int connection_ = 0, closeCode_ = 0;
  beast::flat_buffer input_;
  std::deque<std::string> outbox_;  // the first is being written
  Clock::time_point readAt_;        // when the one before it had been read
  size_t unread_ = 0;
  bool isReadDue_ = false, isLeaving_ = false;
};

}  // namespace

void linkGame(beast::tcp_stream stream, const beast::http::request<beast::http::string_body>& upgrade,
              GameServer& game, Guests& guests, Turns& turns, const std::string& sender) {
  std::make_shared<GameLink>(std::move(stream), game, guests, turns, sender)->begin(upgrade);
}

}  // namespace vastel::local
