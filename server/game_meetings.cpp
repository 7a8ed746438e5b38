/*
 * Shows games which players are near and carries calls for help between players. A location
 * request updates the player's place, then tellNeighbours works out his neighbours afresh and
 * compares them with Player::seen, so that his game hears of those who left as well as those who
 * are there. A help request becomes an Invitation in the caller's own queue and is pushed to the
 * connections of whom he called. The answer finds that Invitation by its queryId, removes it and
 * goes back to the caller.
 */
#include <algorithm>
#include <cmath>

#include "engine/foreign_text.h"
#include "game_requests.h"

// Players who are near one another, and their calls for help. None of it outlasts a connection.
namespace vastel::local {

using namespace protocol;

namespace {

constexpr double kSight = 1;  // in tiles
constexpr float kFarAway = -1e6;
constexpr size_t kMostSeen = 100,
                 kLongestLook = 150;  // the nearest; the bytes of an armour's id and its info
constexpr size_t kLongestHelp = 8000, kMostInvitations = 16;  // bytes, and calls that wait at once
constexpr double kInvitationTime = 600;                       // a game that is paused answers late

NetPlayersLocationParam farAway(int userId) { return {userId, kFarAway, kFarAway, 0, "nil", "{}", ""}; }

// Strictly nearer than kSight, nearest first. The player's other connections share his id and are
// left out, but another account with two devices can stand here twice.
std::vector<const Player*> neighboursOf(const GameServer& game, const Player& player) {
  const auto distanceSquared = [&](const Player* other) {
    // Widened before the subtraction, so the difference is not rounded to a narrower type.
    const double x = double{other->place.positionX} - player.place.positionX;
    const double y = double{other->place.positionY} - player.place.positionY;
    return x * x + y * y;
  };
  std::vector<const Player*> near;
  for (const Player* other : game.online())
    if (other->id != player.id && distanceSquared(other) < kSight * kSight) near.push_back(other);
  // Equal distances keep the order of sign-ins, so the cut below falls on the same players from
  // call to call.
  std::stable_sort(near.begin(), near.end(),
                   [&](const Player* a, const Player* b) { return distanceSquared(a) < distanceSquared(b); });
  near.resize(std::min(near.size(), kMostSeen));
  return near;
}

}  // namespace

// A game forgets a player only when it is told that he is far.
void tellNeighbours(GameServer& game, Player& player) {
  NetPlayersLocationEvent event;
  // Takes the old set and leaves an empty one to fill. With 3 and 5 seen before and 5 and 8 near
  // now, 5 and 8 go out with their places and 3 as far away.
  const std::set<int> before = std::exchange(player.seen, {});
  for (const Player* other : neighboursOf(game, player)) {
    const NetSendLocationRequest& at = other->place;
    // A second connection of the same account is passed over; the list is sorted, so the nearer
    // one counts.
    if (player.seen.insert(other->id).second)
      event.players.push_back(
          {other->id, at.positionX, at.positionY, at.power, at.armorId, at.info, other->name});
  }
  for (const int id : before)
    if (!player.seen.contains(id)) event.players.push_back(farAway(id));
  if (!event.players.empty()) game.push({&player}, event);
}

// Called once the account's last connection is out of online(). The erase tells which games had
// him in sight, and only those get the event.
void tellLeaving(GameServer& game, int userId) {
  std::vector<Player*> witnesses;
  for (Player* player : game.online())
    if (player->seen.erase(userId)) witnesses.push_back(player);
  game.push(witnesses, NetPlayersLocationEvent{.players = {farAway(userId)}});
}

void serve(GameServer& game, Player& player, const NetSendLocationRequest& request) {
  // Coordinates that are not finite give distances that never pass the test for nearness. Such a
  // place, or one with too long texts, leaves the last one standing, and the request is answered
  // all the same.
  if (std::isfinite(request.positionX) && std::isfinite(request.positionY) &&
      request.armorId.size() + request.info.size() <= kLongestLook) {
    player.place = request;
    for (std::string* text : {&player.place.armorId, &player.place.info}) *text = engine::cleanText(*text);
  }
  player.name = game.findUser(player.id)["name"].text();  // he may have changed it
  game.answer(player, request);
  tellNeighbours(game, player);
}

void serve(GameServer& game, Player& player, const NetSendHelpRequest& request) {
  const std::vector<Player*> called = game.connectionsOf(request.receiverId);
  // The limit is asked last, so a call that fails the other checks never gets to it.
  if (called.empty() || request.receiverId == player.id || request.senderData.size() > kLongestHelp ||
      game.getWait(player, Senders::Deed::call) > 0)
    return game.answer(player, request);
  // A call made at second 1000 can be answered until second 1600.
  const Player::Invitation call{game.makeQueryId(), request.receiverId,
                                game.master.getSeconds() + kInvitationTime};
  player.invitations.push_back(call);
  // The seventeenth call pushes out the oldest, and an answer to that one then finds nothing.
  if (player.invitations.size() > kMostInvitations) player.invitations.pop_front();
  game.answer(player, request, {.queryId = call.queryId, .resultCode = kYes});
  game.push(called, NetHelpInfoEvent{.queryId = call.queryId,
                                     .senderId = player.id,
                                     .senderName = player.name,
                                     .senderData = engine::cleanText(request.senderData),
                                     .endingTimestamp = Value(call.ending).str()});
}

// Only who was called answers, and once.
void serve(GameServer& game, Player& player, const NetAnswerHelpRequest& request) {
  // Too long an answer matches no call, so the call goes on waiting and a shorter answer can still
  // follow.
  const auto isAnswered = [&, now = game.master.getSeconds()](const Player::Invitation& call) {
    return call.queryId == request.queryId && call.receiverId == player.id && call.ending > now &&
           request.receiverData.size() <= kLongestHelp;
  };
  for (Player* caller : game.online()) {
    // Removing the call is what makes the answer count once: a second one, perhaps from another
    // device, falls through to the plain answer at the end.
    if (!std::erase_if(caller->invitations, isAnswered)) continue;
    game.answer(player, request, {.resultCode = kYes});
    return game.push({caller}, NetHelpAnswerEvent{.queryId = request.queryId,
                                                  .receiverId = player.id,
                                                  .answerCode = request.answerCode,
                                                  .receiverName = player.name,
                                                  .receiverData = engine::cleanText(request.receiverData)});
  }
  game.answer(player, request);
}

}  // namespace vastel::local
