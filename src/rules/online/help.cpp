/*
 * Passes calls for help between players and lists them in main::server for the screens. Calls from
 * others go to `incomingInviteList`, and an acceptance of one's own goes to `answerInviteList`.
 * `call_` holds the one call of this player that is awaited; each send() replaces it, and
 * onAnswer() measures answers against it.
 */
#include "rules/online/help.h"

#include "base/helpers.h"
#include "base/json.h"
#include "rules/account/server.h"
#include "rules/online/names.h"

namespace vastel {

using namespace protocol;

namespace {

constexpr int kMostCalls = 10;

// Of each caller only the last call waits, and of a crowd those who came first.
bool makeRoomFor(int callerId) {
  const Value& calls = main::server->get("incomingInviteList");
  // The earlier call goes before the count, so one of ten waiting callers can call again: nine are
  // left and there is room.
  if (const int earlier = indexOfList(calls, "userId", callerId)) calls.tableOrNull()->removeAt(earlier);
  return calls.length() < kMostCalls;
}

}  // namespace

NetHelpController::NetHelpController(QalEngine& engine) : engine_(engine) {
  engine.addEventListener<NetHelpInfoEvent>([](const NetHelpInfoEvent& event) {
    if (!makeRoomFor(event.senderId)) return;
    main::server->edit("incomingInviteList",
                       Value::record({{"id", event.queryId},
                                      {"userId", event.senderId},
                                      {"name", shownName(event.senderName)},
                                      {"data", fromForeignJson(event.senderData)},
                                      {"time", event.endingTimestamp}}),
                       "insert");
  });
  engine.addEventListener<NetHelpAnswerEvent>([this](const NetHelpAnswerEvent& event) { onAnswer(event); });
}

bool NetHelpController::send(int receiverId, const std::string& senderData) {
  // The new number makes answers to former requests recognizable, and the query id is unknown
  // until the server responds.
  call_ = {.number = call_.number + 1, .receiverId = receiverId};
  return engine_.sendRequest(NetSendHelpRequest{.receiverId = receiverId, .senderData = senderData},
                             [this, number = call_.number](const NetSendHelpResponse& response) {
                               // A late response to a former call must not put its id on the
                               // present one.
                               if (number == call_.number) call_.queryId = response.queryId;
                             });
}

void NetHelpController::answer(int queryId, int answerCode, const std::string& receiverData) {
  engine_.sendRequest(
      NetAnswerHelpRequest{.queryId = queryId, .answerCode = answerCode, .receiverData = receiverData});
}

void NetHelpController::onAnswer(const NetHelpAnswerEvent& event) {
  // The answer may overtake the response that brings the query id; while that is 0, the receiver
  // alone decides.
  const bool isAwaited = call_.receiverId != 0 && event.receiverId == call_.receiverId &&
                         (call_.queryId == 0 || event.queryId == call_.queryId);
  // A refusal leaves the call open, so a later acceptance still counts.
  if (!isAwaited || event.answerCode != kAccepted) return;
  // With no receiver nothing is awaited any more, so a repeated acceptance isn't listed twice.
  call_.receiverId = 0;
  main::server->edit("answerInviteList",
                     Value::record({{"id", event.queryId},
                                    {"answerCode", event.answerCode},
                                    {"receiverId", event.receiverId},
                                    {"receiverName", shownName(event.receiverName)},
                                    {"data", fromForeignJson(event.receiverData)}}),
                     "insert");
}

}  // namespace vastel
