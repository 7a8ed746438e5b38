/*
 * Calls another player for help and answers such calls, working off the lists that main::server
 * keeps. A call that went out notes its time and shows the screen "loading"; that wait ends with
 * the next answer, or in tick10() when it has lasted too long. The same tick answers one incoming
 * call and deals with one answer.
 */
#include "rules/online/invite.h"

#include "base/helpers.h"
#include "base/json.h"
#include "base/presentation.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/online/online_ally.h"

namespace vastel {

namespace {

constexpr double kWait = 10;  // seconds

// The lists count from 1. An empty one gives an empty Value, which the callers read as nothing to
// do.
Value takeFirst(Key list) {
  const Value& waiting = main::server->get(list);
  return waiting.length() > 0 ? waiting.tableOrNull()->removeAt(1) : Value();
}

void endWait() {
  main::server->edit("sendInviteTime", {});
  main::interface->close("loading");
}

}  // namespace

void Invites::send(int userId) {
  const Value now = engine::epochSeconds();
  const Value caller = Value::record(
      {{"userId", main::multiplayer->hero.getUserId()}, {"name", main::server->get("name")}, {"time", now}});
  if (!main::multiplayer->helpController.send(userId, toJson(caller))) return;
  main::server->edit("sendInviteTime", now);
  main::interface->open("loading");
}

void Invites::take(int answerId) {
  if (const Value invite = takeFirst("incomingInviteList"))
    main::multiplayer->helpController.answer(invite["id"].whole(), answerId, toJson(describeSurvivor()));
}

void Invites::response() {
  const Value answer = takeFirst("answerInviteList");
  if (!answer) return;
  // The wait ends before the data is looked at, so an answer without a survivor also closes the
  // screen.
  endWait();
  if (!answer["data"].isTable()) return;
  main::server->edit("myAllyOnline", makeOnlineAlly(answer["data"], answer["receiverName"].text()));
  main::interface->update("battle_meet");
}

void Invites::tick10() {
  const Value sent = main::server->get("sendInviteTime");
  if (sent && !isLasting(sent, kWait, static_cast<double>(engine::epochSeconds()))) endWait();
  take();
  response();
}

}  // namespace vastel
