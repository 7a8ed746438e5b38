#include "listener.h"

#include <boost/asio/ip/tcp.hpp>
#include <boost/asio/signal_set.hpp>
#include <boost/beast/core.hpp>
#include <boost/beast/http.hpp>
#include <boost/beast/websocket/rfc6455.hpp>

#include "game_link.h"

namespace vastel::local {

namespace {

namespace asio = boost::asio;
namespace beast = boost::beast;
namespace http = beast::http;
using Tcp = asio::ip::tcp;

constexpr std::chrono::seconds kPatience{60};

// One connection: one request and one reply, unless it becomes a game's WebSocket.
class Visit : public std::enable_shared_from_this<Visit> {
 public:
  Visit(Tcp::socket socket, LocalServer& server) : stream_(std::move(socket)), server_(server) {}

  void begin() {
    parser_.body_limit(kLargestBody);
    stream_.expires_after(kPatience);
    http::async_read(stream_, buffer_, parser_,
                     [self = shared_from_this()](beast::error_code fault, size_t) { self->answer(fault); });
  }

 private:
  void answer(beast::error_code fault) {
    if (fault) return send(refused(fault == http::error::body_limit ? 413 : 400));
    auto request = parser_.release();
    if (beast::websocket::is_upgrade(request)) return linkGame(std::move(stream_), request, *server_.game);
    send(server_.answer(
        {std::string(request.method_string()), std::string(request.target()), std::move(request.body())}));
  }

  void send(Reply reply) {
    response_.result(static_cast<unsigned>(reply.status));
    response_.body() = std::move(reply.body);
    response_.keep_alive(false);
    response_.prepare_payload();
    stream_.expires_after(kPatience);
    http::async_write(stream_, response_, [self = shared_from_this()](beast::error_code fault, size_t) {
      self->stream_.socket().shutdown(Tcp::socket::shutdown_send, fault);
      self->drain();
    });
  }

  // Closing over unread bytes would reset the connection, and a refusal would never be read.
  void drain() {
    buffer_.clear();
    stream_.async_read_some(buffer_.prepare(1 << 16),
                            [self = shared_from_this()](beast::error_code fault, size_t) {
                              if (!fault) self->drain();
                            });
  }

  beast::tcp_stream stream_;
  LocalServer& server_;
  beast::flat_buffer buffer_;
  http::request_parser<http::string_body> parser_;
  http::response<http::string_body> response_;
};

}  // namespace

struct Listener::Door {
  asio::io_context loop;
  Tcp::acceptor acceptor;

  explicit Door(const Tcp::endpoint& place) : acceptor(loop, place) {}
  void accept(LocalServer& server) {
    acceptor.async_accept([this, &server](beast::error_code fault, Tcp::socket socket) {
      if (!fault) std::make_shared<Visit>(std::move(socket), server)->begin();
      accept(server);
    });
  }
};

Listener::Listener(const std::string& address, int port)
    : door_(std::make_unique<Door>(
          Tcp::endpoint(asio::ip::make_address(address), static_cast<uint16_t>(port)))) {}

Listener::~Listener() = default;

int Listener::port() const { return door_->acceptor.local_endpoint().port(); }

bool Listener::isLoopback() const { return door_->acceptor.local_endpoint().address().is_loopback(); }

void Listener::serve(LocalServer& server) {
  asio::signal_set ends(door_->loop, SIGINT, SIGTERM);
  ends.async_wait([this](beast::error_code, int) { door_->loop.stop(); });
  door_->accept(server);
  door_->loop.run();
}

}  // namespace vastel::local
