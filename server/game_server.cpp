/*
 * Carries each game's connection from join to leave. receive deciphers and parses a frame,
 * dispatch picks the request's type by its code, and take reads it and hands it to signIn or to
 * the serve overload for that type. Whatever goes back passes through sendFrame, which numbers and
 * ciphers it for each connection. players_ owns the connections and online_ points to those signed
 * in, so signOut must take a player out of online_ before leave erases him.
 */
#include "game_server.h"

#include <algorithm>
#include <cmath>

#include "engine/foreign_text.h"
#include "engine/log.h"
#include "game_requests.h"

namespace vastel::local {

using namespace protocol;

namespace {

constexpr int kProtocolError = 1002;

Timestamp timeOf(const GameServer& game) { return {static_cast<int64_t>(game.master.getMilliseconds())}; }

// One more overload beside those of game_requests.h; take finds it by the request's type.
void serve(GameServer& game, Player& player, const NetTimeSyncRequest& request) {
  game.answer(player, request, {.time = timeOf(game)});
}

// Nobody has colours to choose from.
void serve(GameServer& game, Player& player, const NetSendChatAvaliableColorRequest& request) {
  game.answer(player, request);
}

// A failure of the accounts' file ends the work at hand, not the server.
bool attempt(const std::function<void()>& work) {
  try {
    work();
    return true;
  } catch (const std::exception& fault) {
    engine::log(std::string("The game server failed: ") + fault.what());
    return false;
  }
}

}  // namespace

// Numbers begin at 1 and only grow. A map doesn't move its elements, so the pointers in online_
// hold while others join and leave.
int GameServer::join(Link& link, const std::string& sender) {
  players_.emplace(++lastConnection_, Player{link, sender});
  return lastConnection_;
}

void GameServer::leave(int connection) {
  Player& player = players_.at(connection);
  // Set before signing out, so that nothing more is sent to a link that has ended. After an
  // earlier drop, signOut finds id 0 and does nothing.
  player.isDropped = true;
  signOut(player);
  players_.erase(connection);
}

// Closes the link but keeps the Player, since callers still hold references to him; only leave
// erases him. A second drop does nothing.
void GameServer::drop(Player& player, int code) {
  if (std::exchange(player.isDropped, true)) return;
  player.link.close(code);
  signOut(player);
}

template <class Request>
void GameServer::refuse(Player& player, const Request& request, Refusal why) {
  // The response is otherwise empty; answer adds the request's identifier, by which the game can
  // match the refusal.
  typename Request::Response response;
  response.errorCode = static_cast<uint8_t>(why);
  answer(player, request, response);
}

template <class Request>
void GameServer::take(Player& player, QalFrame& frame) {
  const std::optional<Request> request = frame.read<Request>();
  if (!request) return drop(player, kProtocolError);
  const bool isDone = attempt([&] {
    // Signing in is the one request that needs no id; the others are refused until there is one.
    if constexpr (std::same_as<Request, NetAuthRequest>)
      signIn(player, *request);
    else
      player.id ? serve(*this, player, *request) : refuse(player, *request, Refusal::notSignedIn);
  });
  // An exception costs the game this one request, and the connection stays open.
  if (!isDone) refuse(player, *request, Refusal::failure);
}

template <class... Requests>
void GameServer::dispatch(Player& player, QalFrame& frame) {
  ((frame.code == Requests::kCode ? take<Requests>(player, frame) : void()), ...);
}

// An unknown code is passed over: it may be a later game's.
void GameServer::receive(int connection, std::string_view bytes) {
  // Throws for a number that join didn't give or that has left.
  Player& player = players_.at(connection);
  if (player.isDropped) return;
  const std::optional<std::string> plain = decipherFrame(bytes, master.deployment.gameKey);
  std::optional<QalFrame> frame = plain ? deserializeBinary(*plain) : std::nullopt;
  // The length leaves out the frame's first two bytes: 50 plain bytes must say 48. A frame with
  // bytes missing or left over ends the connection.
  if (!frame || frame->length + 2 != std::ssize(*plain)) return drop(player, kProtocolError);
  if (frame->type != OPERATION_REQUEST) return;
  // A new kind of request needs its type in this list and a serve overload; without the first its
  // frames are ignored.
  dispatch<NetAuthRequest, NetTimeSyncRequest, NetSendChatRequest, NetSendChatAvaliableColorRequest,
           NetSendGiftCheckRequest, NetSendGiftRequest, NetTakeGiftCheckRequest, NetTakeGiftRequest,
           NetSendHelpRequest, NetAnswerHelpRequest, NetSendLocationRequest, NetSendServiceRequest>(player,
                                                                                                    *frame);
}

void GameServer::signIn(Player& player, const NetAuthRequest& request) {
  // The & belongs to login alone: it refers into the request, while device is a cleaned string of
  // its own.
  const std::string &login = request.accountUid, device = engine::cleanText(request.platformUid);
  // A connection that is already signed in is refused too, and keeps the account it has.
  if (player.id || login.empty() || std::max(login.size(), device.size()) > Accounts::kLongestId ||
      !std::isfinite(request.positionX) || !std::isfinite(request.positionY))
    return refuse(player, request, Refusal::badRequest);
  if (isBanned(*this, login, device)) {
    // The refusal goes first, as sendFrame skips whoever is dropped.
    refuse(player, request, Refusal::banned);
    return drop(player, kShutOut);
  }
  Value user;
  // Set before the transaction because noteVisit reads it from the player.
  player.device = device;
  // The account and its visit are written together or not at all. If this throws, id is still 0
  // and take refuses the request.
  database().transaction([&] {
    user = master.signIn(player.sender, login, device, request.userName);
    if (user) noteVisit(user["id"].whole(), player, {});
  });
  if (!user) return refuse(player, request, Refusal::badRequest);
  player.id = user["id"].whole();
  player.name = user["name"].text();
  player.visit = freshKey(16);
  player.place = {
      .positionX = request.positionX, .positionY = request.positionY, .armorId = "nil", .info = "{}"};
  // From here on he is found by online() and connectionsOf, so tellCount below counts him.
  online_.push_back(&player);

  answer(player, request);
  push({&player},
       NetAuthEvent{.userId = player.id, .accessLevel = user["level"].whole(), .userName = player.name});
  push({&player}, NetTimeSyncEvent{.time = timeOf(*this)});
  tellCount();
  tellHistory(*this, player, user["level"].whole());
  tellGifts(*this, player);
  // Tells only his own game. The others learn of him when they next send their own location.
  tellNeighbours(*this, player);
}

void GameServer::signOut(Player& player) {
  // Cleared first, so a second call ends here; the old id is kept for the steps below.
  const int id = std::exchange(player.id, 0);
  if (!id) return;
  std::erase(online_, &player);
  // A write that fails is logged, and the others are still told that he left.
  attempt([&] { database().lightTransaction([&] { noteVisit(id, player, player.place.caps); }); });
  // With another device still signed in he stays in his neighbours' sight. This works only because
  // online_ has already lost this connection.
  if (connectionsOf(id).empty()) tellLeaving(*this, id);
  tellCount();
}

// Signing in passes no caps, and coalesce then keeps those from an earlier visit; signing out
// brings the latest. The second statement keeps a user's 20 newest visits: OFFSET skips them,
// LIMIT -1 takes all the rest, and rowid decides between visits of the same second.
void GameServer::noteVisit(int userId, const Player& player, const Value& caps) {
  database().change(
      "INSERT INTO visits VALUES (?1, ?2, ?3, ?4)"
      " ON CONFLICT DO UPDATE SET time = ?3, caps = coalesce(?4, caps)",
      {userId, player.device, master.getSeconds(), caps});
  // A game may call its device something else each time.
  database().change(
      "DELETE FROM visits WHERE rowid IN (SELECT rowid FROM visits WHERE user_id = ?"
      " ORDER BY time DESC, rowid DESC LIMIT -1 OFFSET 20)",
      {userId});
  master.accounts().noteTime(master.getSeconds());
}

void GameServer::tellCount() {
  // A set, since accounts are counted: three connections of two users make 2.
  std::set<int> users;
  for (const Player* player : online_) users.insert(player->id);
  push(online_, NetPlayersOnlineEvent{.online = static_cast<int>(users.size())});
}

std::vector<Player*> GameServer::connectionsOf(int userId) const {
  std::vector<Player*> found;
  for (Player* player : online_)
    if (player->id == userId) found.push_back(player);
  return found;
}

// Friends behind one address don't use up each other's lines, but a crowd of made-up ones has its limit.
double GameServer::getWait(const Player& player, Senders::Deed deed) {
  constexpr int kFriends = 5;
  if (player.sender.empty()) return 0;
  const double own = master.senders.getWait("player " + std::to_string(player.id), deed);
  return own > 0 ? own : master.senders.getWait(player.sender, deed, kFriends);
}

// Indexes pass over 0, which a game takes for a repeat.
void GameServer::sendFrame(const std::vector<Player*>& players, std::string frame) {
  for (Player* player : players) {
    if (player->isDropped) continue;
    // Counts from 1 to kIndexes - 1: 0 gives 1, and at kIndexes - 1 the remainder is 0, which
    // gives 1 again.
    player->lastIndex = player->lastIndex % (kIndexes - 1) + 1;
    // Written into the sender's own copy of the frame, then ciphered anew, because each connection
    // counts for itself.
    setIndex(frame, player->lastIndex);
    player->link.send(cipherFrame(frame, master.deployment.gameKey));
  }
}

}  // namespace vastel::local
