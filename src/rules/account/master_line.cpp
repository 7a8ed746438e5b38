/*
 * Gives every request a number and an open exchange, and sees it through to one answer. A request
 * goes out by HTTP or, when the game runs its own server, is handed to that server in steps that
 * are planned a frame ahead. Large bodies are also prepared in such steps. The reply, the time
 * limit and a missing address all end in finish, which closes the exchange before it tells the
 * caller.
 */
#include "rules/account/master_line.h"

#include <utility>

#include "../server/embedded_socket.h"
#include "../server/local_server.h"
#include "base/json.h"
#include "protocol/master.h"
#include "rules/account/server.h"

namespace vastel {

MasterLine::MasterLine() {
  if (!main::server->config.isEmbedded()) return;
  embedded_ = std::make_unique<local::LocalServer>(
      local::LocalServer::Options{.folder = std::string(ServerConfig::kEmbeddedFolder),
                                  .gameHost = std::string(ServerConfig::kEmbedded),
                                  .startsAnew = true});
}

// What is on its way still gets there, above all the last upload.
MasterLine::~MasterLine() {
  // Callers may be gone by now, so their callbacks are replaced before settling runs the remaining
  // steps. The timers hold a pointer to this line and must not outlive it.
  for (auto& [number, exchange] : open_) exchange.done = [](const engine::HttpAnswer&) {};
  settle();
  for (auto& [number, exchange] : open_)
    exchange.transfer.letGo(), exchange.limit.cancel(), exchange.timer.cancel();
}

// Only for a line with an embedded server; the pointer isn't checked.
double MasterLine::getEmbeddedTime() const { return embedded_->getMilliseconds(); }

std::unique_ptr<protocol::Socket> MasterLine::dial(const std::string& host, int port,
                                                   protocol::Socket::Events events) {
  if (embedded_) return local::dialEmbedded(*embedded_, std::move(events));
  return protocol::dialWebSocket(host, port, std::move(events));
}

int MasterLine::begin(double timeout, Done done) {
  // Numbers start at 1 and only grow, so the map's order is the order of sending and 0 is free to
  // mean none. The limit also covers the frames spent on preparing the body.
  const int number = ++lastNumber_;
  Exchange& exchange = open_[number];
  exchange.done = std::move(done);
  exchange.limit = engine::after(timeout, [this, number] { finish(number, {}); });
  return number;
}

void MasterLine::send(engine::HttpRequest request, Done done) {
  const int number = begin(request.timeout, std::move(done));
  dispatch(number, std::move(request));
}

void MasterLine::sendLarge(engine::HttpRequest request, const Value& record, const std::string& key,
                           Done done) {
  const int number = begin(request.timeout, std::move(done));
  // The first step writes the record as JSON, the second ciphers it and dispatches the request.
  // The record is read only when the first step runs.
  plan(number, [=, this] {
    plan(number, [this, number, key, sent = request, json = toJson(record)]() mutable {
      sent.body = protocol::cipherRequest(json, key);
      dispatch(number, std::move(sent));
    });
  });
}

void MasterLine::dispatch(int number, engine::HttpRequest request) {
  // Even a request without an address fails a frame later, so that the caller's callback doesn't
  // run inside its own call to send.
  if (request.url.empty())
    plan(number, [this, number] { finish(number, {}); });
  else if (embedded_)
    plan(number, [this, number, sent = std::move(request)]() mutable { handOver(number, std::move(sent)); });
  else
    open_.at(number).transfer = engine::sendRequest(
        std::move(request), [this, number](const engine::HttpAnswer& answer) { finish(number, answer); });
}

void MasterLine::plan(int number, std::function<void()> step) {
  Exchange& exchange = open_.at(number);
  exchange.step = std::move(step);
  exchange.timer = engine::after(0, [this, number] { runStep(number); });
}

int MasterLine::firstWaiting() const {
  for (const auto& [number, exchange] : open_)
    if (exchange.step) return number;
  return 0;
}

// No request overtakes an earlier one: a download finds what was uploaded before it.
void MasterLine::runStep(int number) {
  Exchange& exchange = open_.at(number);
  // Settling can get here before the timer is due, which would otherwise run the exchange once
  // more. The step is taken out before it runs because it may plan another or finish the exchange,
  // after which the reference is no longer valid.
  exchange.timer.cancel();
  const bool isItsTurn = firstWaiting() == number;
  std::function<void()> step = std::exchange(exchange.step, {});
  isItsTurn ? step() : plan(number, std::move(step));
}

void MasterLine::handOver(int number, engine::HttpRequest request) {
  const std::string target = request.url.substr(ServerConfig::kEmbedded.size());
  // Measured before the body is moved away. A body of exactly 65536 bytes still counts as small.
  const bool isLarge = request.body.size() > kSmallBody;
  follow(number, embedded_->begin({request.method, target, std::move(request.body)}), isLarge);
}

void MasterLine::follow(int number, local::Reply reply, bool isLarge) {
  // The server hands back its work in parts as long as there is a rest: large requests take one
  // part a frame, small ones run through at once.
  if (reply.rest && isLarge)
    return plan(number, [this, number, rest = std::move(reply.rest)] { follow(number, rest(), true); });
  if (reply.rest) return follow(number, reply.rest(), false);
  const engine::HttpAnswer answer{
      .isError = reply.status != 200, .status = reply.status, .body = std::move(reply.body)};
  if (reply.delay <= 0) return finish(number, answer);
  open_.at(number).timer = engine::after(reply.delay, [this, number, answer] { finish(number, answer); });
}

void MasterLine::finish(int number, const engine::HttpAnswer& answer) {
  // The first to come, answer or time limit, takes the exchange out and a later one finds nothing.
  // As it has left the map, the callback may send new requests.
  auto ended = open_.extract(number);
  if (!ended) return;
  Exchange& exchange = ended.mapped();
  exchange.transfer.cancel(), exchange.limit.cancel(), exchange.timer.cancel();
  exchange.done(answer);
}

void MasterLine::settle() {
  while (const int number = firstWaiting()) runStep(number);
}

}  // namespace vastel
