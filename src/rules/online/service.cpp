/*
 * Sends a moderator's question to the game server, and for a player's details joins its answer
 * with that of the master server.
 */
#include "rules/online/service.h"

#include "rules/account/master_server.h"

namespace vastel {

using namespace protocol;

bool NetServiceController::send(const Query& query, std::function<void(const std::string&)> done) {
  return engine_.sendRequest(NetSendServiceRequest{.command = query.command,
                                                   .limitStart = query.limitStart,
                                                   .limitEnd = query.limitEnd,
                                                   .parameterInt = query.parameterInt,
                                                   .language = query.language},
                             [done](const NetSendServiceResponse& response) {
                               // The callback may be left out, and calling an empty std::function
                               // would throw.
                               if (done) done(response.result);
                             });
}

bool NetServiceController::getUserInfo(int userId,
                                       std::function<void(const Value&, const std::string&)> done) {
  // An empty optional means that no answer has come yet, which keeps it apart from an answer that
  // is itself empty.
  struct Answers {
    std::optional<Value> master;
    std::optional<std::string> punishments;
  };
  // Shared by both callbacks, which outlive this call. The answers may come in either order: the
  // second finds both set and calls done.
  const auto answers = std::make_shared<Answers>();
  const auto finish = [answers, done] {
    if (answers->master && answers->punishments) done(*answers->master, *answers->punishments);
  };
  const auto takePunishments = [answers, finish](const std::string& result) {
    answers->punishments = result;
    finish();
  };
  // If this question cannot be sent, the master server is not asked either and done is never
  // called.
  if (!send({.command = PlayersPunishment, .parameterInt = userId}, takePunishments)) return false;
  main::masterServer->searchUserById(std::to_string(userId), [answers, finish](const Value& reply) {
    answers->master.emplace(reply);
    finish();
  });
  return true;
}

}  // namespace vastel
