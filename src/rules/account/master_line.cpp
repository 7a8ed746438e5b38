#include "rules/account/master_line.h"

#include <algorithm>

#include "../server/local_server.h"
#include "rules/account/server.h"

namespace vastel {

namespace {
// A larger request is deciphered in one frame and carried out in the next.
constexpr size_t kSmallBody = 64 << 10;
}  // namespace

MasterLine::MasterLine() {
  if (!main::server->config.isEmbedded()) return;
  embedded_ = std::make_unique<local::LocalServer>(
      local::LocalServer::Options{.folder = std::string(ServerConfig::kEmbeddedFolder),
                                  .gameHost = std::string(ServerConfig::kEmbedded)});
}

MasterLine::~MasterLine() {
  for (auto& [number, exchange] : open_)
    exchange.transfer.cancel(), exchange.limit.cancel(), exchange.timer.cancel();
}

double MasterLine::getEmbeddedTime() const { return embedded_->getMilliseconds(); }

void MasterLine::send(engine::HttpRequest request, Done done) {
  const int number = ++lastNumber_;
  Exchange& exchange = open_[number];
  exchange.done = std::move(done);
  exchange.limit = engine::after(request.timeout, [this, number] { finish(number, {}); });
  if (request.url.empty())
    plan(number, [this, number] { finish(number, {}); });
  else if (embedded_)
    plan(number, [this, number, sent = std::move(request)] { handOver(number, sent); });
  else
    exchange.transfer = engine::sendRequest(
        std::move(request), [this, number](const engine::HttpAnswer& answer) { finish(number, answer); });
}

void MasterLine::plan(int number, std::function<void()> step) {
  Exchange& exchange = open_.at(number);
  exchange.step = std::move(step);
  exchange.timer = engine::after(0, [this, number] { runStep(number); });
}

void MasterLine::runStep(int number) {
  Exchange& exchange = open_.at(number);
  exchange.timer.cancel();
  std::exchange(exchange.step, {})();
}

void MasterLine::handOver(int number, const engine::HttpRequest& request) {
  const std::string target = request.url.substr(ServerConfig::kEmbedded.size());
  const auto act = [this, number, carryOut = embedded_->read({request.method, target, request.body})] {
    local::Reply reply = carryOut();
    const engine::HttpAnswer answer{
        .isError = reply.status != 200, .status = reply.status, .body = std::move(reply.body)};
    if (reply.delay <= 0) return finish(number, answer);
    open_.at(number).timer = engine::after(reply.delay, [this, number, answer] { finish(number, answer); });
  };
  request.body.size() > kSmallBody ? plan(number, act) : act();
}

void MasterLine::finish(int number, const engine::HttpAnswer& answer) {
  auto ended = open_.extract(number);
  if (!ended) return;
  Exchange& exchange = ended.mapped();
  exchange.transfer.cancel(), exchange.limit.cancel(), exchange.timer.cancel();
  exchange.done(answer);
}

void MasterLine::settle() {
  const auto isWaiting = [](const auto& entry) { return static_cast<bool>(entry.second.step); };
  for (auto next = open_.begin();
       (next = std::find_if(open_.begin(), open_.end(), isWaiting)) != open_.end();)
    runStep(next->first);
}

}  // namespace vastel
