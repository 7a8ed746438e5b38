#include "listener.h"

#include <sys/resource.h>

#include <algorithm>
#include <boost/asio/ip/network_v6.hpp>
#include <boost/asio/ip/tcp.hpp>
#include <boost/asio/signal_set.hpp>
#include <boost/asio/steady_timer.hpp>
#include <boost/beast/core.hpp>
#include <boost/beast/http.hpp>
#include <boost/beast/websocket/rfc6455.hpp>
#include <filesystem>
#include <fstream>
#include <optional>

#include "game_link.h"
#include "protocol/master.h"

namespace vastel::local {

namespace {

namespace asio = boost::asio;
namespace beast = boost::beast;
namespace http = beast::http;
using Tcp = asio::ip::tcp;

constexpr std::chrono::seconds kHeaderTime{10}, kPatience{60}, kFarewell{5};
constexpr size_t kLargestHead = 8 << 10;
constexpr size_t kSmallBody = 64 << 10;  // a stranger's may have so many bytes
constexpr size_t kPiece = 16 << 10;      // of what is read at once
constexpr size_t kMostGuests = 1000, kOtherFiles = 24;
constexpr std::chrono::milliseconds kShortWork{1};
constexpr int kFarewellReads = 16;
constexpr int kAtOnce = 100;  // newcomers, before those who are in have their turn

// Of IPv6 a household has a whole network.
std::string nameOf(asio::ip::address address) {
  if (address.is_v4()) return address.to_string();
  const asio::ip::address_v6 six = address.to_v6();
  if (six.is_v4_mapped()) return asio::ip::make_address_v4(asio::ip::v4_mapped, six).to_string();
  return asio::ip::network_v6(six, 64).canonical().to_string();
}

// The proxy adds the address that it has seen behind those that it was told: as the last entry, or in a
// header line of its own. Some add the port.
std::optional<std::string> nameBehindProxy(const http::request_header<>& request) {
  std::string entry;
  const auto [first, end] = request.equal_range("X-Forwarded-For");
  for (auto line = first; line != end; ++line) entry = std::string(line->value());
  while (entry.ends_with(' ') || entry.ends_with('\t')) entry.pop_back();
  entry.erase(0, entry.find_last_of(", \t") + 1);
  if (entry.starts_with('['))
    entry = entry.substr(1, entry.find(']') - 1);
  else if (std::count(entry.begin(), entry.end(), ':') == 1)
    entry.erase(entry.find(':'));
  beast::error_code fault;
  const asio::ip::address address = asio::ip::make_address(entry, fault);
  return fault ? std::nullopt : std::optional(nameOf(address));
}

// Takes room for bytes as they come: the library's own would take all that is announced.
struct Body : http::string_body {
  struct reader : http::string_body::reader {
    using http::string_body::reader::reader;
    void init(const boost::optional<uint64_t>&, beast::error_code& fault) {
      http::string_body::reader::init({}, fault);
    }
  };
};

// What all connections share.
struct House {
  LocalServer& server;
  Guests& guests;
  Turns& turns;
  bool isBehindProxy;
};

// One connection: one request and one reply, unless it becomes a game's WebSocket.
class Visit final : public Guest, public std::enable_shared_from_this<Visit> {
 public:
  Visit(Tcp::socket socket, const House& house, const std::string& sender)
      : Guest(house.guests, sender), stream_(std::move(socket)), house_(house) {}

  void begin() {
    parser_.body_limit(kLargestBody);
    stream_.expires_after(kHeaderTime);
    readHead();
  }
  void cut() override {
    beast::error_code ignored;
    stream_.socket().close(ignored);
  }

 private:
  // The parser doesn't count the header lines that it has taken, and would take them without end.
  void readHead(size_t left = kLargestHead) {
    auto parse = [self = shared_from_this(), left](beast::error_code fault, size_t size) {
      self->buffer_.commit(size);
      if (!fault) self->buffer_.consume(self->parser_.put(self->buffer_.cdata(), fault));
      const bool isMoreDue = fault == http::error::need_more && size < left;
      isMoreDue ? self->readHead(left - size) : self->meet(fault);
    };
    const size_t most = std::min(left, beast::read_size(buffer_, kPiece));
    stream_.async_read_some(buffer_.prepare(most), std::move(parse));
  }

  // Nobody without an address is let in: he would have no limits.
  void meet(beast::error_code fault) {
    if (fault) return refuse(fault);
    if (house_.isBehindProxy) {
      const std::optional<std::string> name = nameBehindProxy(parser_.get());
      if (!name) return send(refused(400));
      if (!house_.guests.makeRoomFor(*name)) return cut();
      setSender(*name);
    }
    if (beast::websocket::is_upgrade(parser_.get())) {
      if (!house_.guests.mayPlay(sender())) return cut();
      return linkGame(std::move(stream_), http::request<http::string_body>(std::move(parser_.get().base())),
                      *house_.server.game, house_.guests, house_.turns, sender());
    }
    if (parser_.chunked()) return send(refused(411));  // its pieces tell no length, and no game sends any
    stream_.expires_after(kPatience);
    const uint64_t length = parser_.content_length().value_or(0);
    buffer_.reserve(std::min<uint64_t>(length, kPiece));  // or a body would come by half kilobytes
    if (parser_.is_done()) return answer();
    if (length <= kSmallBody) {
      parser_.body_limit(kSmallBody);
      return readRest();
    }
    readLargeBody(false);
  }

  // Who doesn't know the key fills no memory, and nobody is charged for bytes that he has only announced.
  void readLargeBody(bool isWelcome) {
    http::async_read_some(
        stream_, buffer_, parser_, [self = shared_from_this(), isWelcome](beast::error_code fault, size_t) {
          if (fault) return self->refuse(fault);
          const std::string& body = self->parser_.get().body();
          const bool isKnown = isWelcome || body.size() >= protocol::kBeginning;
          if (isKnown && !isWelcome && !protocol::isBeginning(body, self->house_.server.deployment.masterKey))
            return self->send(refused(400));
          self->hold(body.size());
          self->parser_.is_done() ? self->answer() : self->readLargeBody(isKnown);
        });
  }

  void readRest() {
    http::async_read(stream_, buffer_, parser_, [self = shared_from_this()](beast::error_code fault, size_t) {
      fault ? self->refuse(fault) : self->answer();
    });
  }

  void answer() {
    work([self = shared_from_this()] {
      auto request = self->parser_.release();
      return self->house_.server.begin({std::string(request.method_string()), std::string(request.target()),
                                        std::move(request.body()), self->sender()});
    });
  }

  // What is short is done in one turn: whoever asks for the time waits only once.
  void work(std::function<Reply()> step) {
    const bool isLong = parser_.content_length().value_or(0) > kSmallBody;
    auto run = [self = shared_from_this(), step = std::move(step)] {
      if (!self->stream_.socket().is_open()) return;
      const Clock::time_point start = Clock::now();
      Reply reply = step();
      while (reply.rest && Clock::now() - start < kShortWork) reply = reply.rest();
      reply.rest ? self->work(std::move(reply.rest)) : self->send(std::move(reply));
    };
    house_.turns.add(shared_from_this(), std::move(run), isLong);
  }

  void refuse(beast::error_code fault) {
    if (stream_.socket().is_open()) send(refused(fault == http::error::body_limit ? 413 : 400));
  }

  void send(Reply reply) {
    if (!reply.file.empty()) return sendFile(reply.file);
    hold(reply.body.size());
    response_.result(static_cast<unsigned>(reply.status));
    response_.body() = std::move(reply.body);
    response_.keep_alive(false);
    response_.prepare_payload();
    stream_.expires_after(kPatience);
    http::async_write(stream_, response_, [self = shared_from_this()](beast::error_code fault, size_t) {
      if (!fault) self->sayFarewell();
    });
  }

  // Anybody may ask for a file and leave it unread, so it isn't held in memory, and its place on the disk
  // isn't kept open.
  void sendFile(const std::string& path) {
    std::error_code missing;
    const uintmax_t size = std::filesystem::file_size(path, missing);
    if (missing) return send(refused(500));
    stream_.expires_after(kPatience);
    piece_ = "HTTP/1.1 200 OK\r\nConnection: close\r\nContent-Length: " + std::to_string(size) + "\r\n\r\n";
    sendPieces(path, 0, size);
  }

  void sendPieces(const std::string& path, uintmax_t sent, uintmax_t size) {
    asio::async_write(stream_, asio::buffer(piece_),
                      [self = shared_from_this(), path, sent, size](beast::error_code fault, size_t) {
                        if (fault) return;
                        if (sent == size) return self->sayFarewell();
                        self->piece_.resize(std::min<uintmax_t>(kPiece, size - sent));
                        std::ifstream file(path, std::ios::binary);
                        if (file.seekg(static_cast<std::streamoff>(sent)) &&
                            file.read(self->piece_.data(), std::ssize(self->piece_)))
                          self->sendPieces(path, sent + self->piece_.size(), size);
                      });
  }

  void sayFarewell() {
    beast::error_code ignored;
    stream_.socket().shutdown(Tcp::socket::shutdown_send, ignored);
    stream_.expires_after(kFarewell);
    drain();
  }

  // Closing over unread bytes would reset the connection, and a refusal would never be read. But nobody is
  // listened to for ever.
  void drain(int left = kFarewellReads) {
    buffer_.clear();
    stream_.async_read_some(buffer_.prepare(kPiece),
                            [self = shared_from_this(), left](beast::error_code fault, size_t) {
                              if (!fault && left > 0) self->drain(left - 1);
                            });
  }

  beast::tcp_stream stream_;
  const House house_;
  beast::flat_buffer buffer_{kPiece};  // and no more, whatever he sends
  http::request_parser<Body> parser_;
  http::response<http::string_body> response_;
  std::string piece_;  // of a file, on its way
};

// Files that may be open at once are places: each connection is one.
size_t countPlaces() {
  rlimit files{};
  getrlimit(RLIMIT_NOFILE, &files);
  return std::clamp<size_t>(files.rlim_cur, kOtherFiles + 8, kMostGuests + kOtherFiles) - kOtherFiles;
}

}  // namespace

struct Listener::Door {
  Guests guests{countPlaces()};  // outlives the loop, which has the last of them in its hands
  asio::io_context loop;
  Tcp::acceptor acceptor;
  asio::steady_timer second{loop}, rest{loop};
  Turns turns{loop};

  explicit Door(const Tcp::endpoint& place) : acceptor(loop, place) { acceptor.non_blocking(true); }

  void accept(const House& house) {
    acceptor.async_wait(Tcp::acceptor::wait_read, [this, house](beast::error_code fault) {
      for (int count = 0; !fault && count < kAtOnce; ++count) {
        Tcp::socket socket(loop);
        acceptor.accept(socket, fault);
        if (!fault) welcome(std::move(socket), house);
      }
      if (!fault || fault == asio::error::would_block) return accept(house);
      // Nobody can come in just now, and asking again at once would only load the processor.
      rest.expires_after(std::chrono::milliseconds(100));
      rest.async_wait([this, house](beast::error_code) { accept(house); });
    });
  }

  void welcome(Tcp::socket socket, const House& house) {
    beast::error_code fault;
    const Tcp::endpoint other = socket.remote_endpoint(fault);
    if (fault) return;
    const std::string sender = house.isBehindProxy ? "" : nameOf(other.address());
    if (guests.makeRoomFor(sender)) std::make_shared<Visit>(std::move(socket), house, sender)->begin();
  }

  void lookAfterGuests() {
    second.expires_after(std::chrono::seconds(1));
    second.async_wait([this](beast::error_code) {
      guests.lookAfterAll();
      lookAfterGuests();
    });
  }
};

Listener::Listener(const std::string& address, int port)
    : door_(std::make_unique<Door>(
          Tcp::endpoint(asio::ip::make_address(address), static_cast<uint16_t>(port)))) {}

Listener::~Listener() = default;

int Listener::port() const { return door_->acceptor.local_endpoint().port(); }

bool Listener::isLoopback() const { return door_->acceptor.local_endpoint().address().is_loopback(); }

void Listener::serve(LocalServer& server, bool isBehindProxy) {
  asio::signal_set ends(door_->loop, SIGINT, SIGTERM);
  ends.async_wait([this](beast::error_code, int) { door_->loop.stop(); });
  door_->lookAfterGuests();
  door_->accept({server, door_->guests, door_->turns, isBehindProxy});
  door_->loop.run();
}

}  // namespace vastel::local
