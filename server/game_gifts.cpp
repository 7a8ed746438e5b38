#include "base/json.h"
#include "engine/codec.h"
#include "engine/foreign_text.h"
#include "game_requests.h"
#include "protocol/gift_data.h"

// Gifts. A yes goes out only when the deed is on the disk.
namespace vastel::local {

using namespace protocol;

namespace {

constexpr double kKeepingTime = 30 * 24 * 3600;
constexpr size_t kLongestGift = 32'000;  // so that its event fits a frame
// For one receiver, and of them from one sender; and bytes, so that he gets them all within seconds. A
// quarter is for those from whom he has taken something before: made-up players can't fill it.
constexpr int kMostWaiting = 200, kMostFromOne = 40, kMostBytes = 1 << 20;
constexpr double kForStrangers = 0.75;
// A clock that shows an earlier day has lost the time: it may stand in the year 2000.
constexpr double kFirstDay = 1'767'225'600;  // of 2026

// A gift of which the receiver's game would pass over a part is refused whole: the giver keeps it.
bool isGift(const std::string& data) {
  if (data.size() > kLongestGift || !engine::isCleanText(data)) return false;
  const int good = readGiftData(data).length();
  return good > 0 && good == fromForeignJson(data).length();
}

bool maySend(GameServer& game, const Player& player, int receiverId, const std::string& data) {
  const Value waiting = game.database().row(
      "SELECT count(*) AS count, total(sender_id = ?1) AS his, total(length(data)) AS bytes,"
      " EXISTS (SELECT 1 FROM gifts WHERE receiver_id = ?2 AND status = 1 AND sender_id = ?1) AS is_friend"
      " FROM gifts WHERE receiver_id = ?2 AND status = 0 AND time_end > ?3",
      {player.id, receiverId, game.master.getSeconds()});
  const double share = waiting["is_friend"].whole() ? 1 : kForStrangers;
  return isGift(data) && game.findUser(receiverId) && waiting["count"].number() < share * kMostWaiting &&
         waiting["his"].whole() < kMostFromOne &&
         waiting["bytes"].number() + static_cast<double>(data.size()) <= share * kMostBytes;
}

// From the gift of that id on.
std::vector<Value> waitingFor(GameServer& game, int receiverId, const Value& firstId) {
  return game.database().rows(
      "SELECT * FROM named_gifts WHERE receiver_id = ? AND id >= ? AND status = 0 AND time_end > ?"
      " ORDER BY id",
      {receiverId, firstId, game.master.getSeconds()});
}

// A yes may be lost with its connection, and the giver's game then sends the same again on the next one,
// without the check that goes before every new gift.
bool isKeptAlready(GameServer& game, const Player& player, const NetSendGiftRequest& request) {
  return !!game.database().row(
      "SELECT gift_id FROM last_gifts WHERE sender_id = ? AND receiver_id = ? AND digest = ?"
      " AND gift_id IS NOT NULL AND visit != ?",
      {player.id, request.receiverUserId, engine::md5(request.giftData), player.visit});
}

// Each in a frame of its own, which it may fill.
void tell(GameServer& game, const std::vector<Player*>& players, const std::vector<Value>& gifts) {
  if (gifts.empty()) game.push(players, NetGiftInfoEvent{});
  for (const Value& gift : gifts) {
    const int id = gift["id"].whole();
    game.push(players, NetGiftInfoEvent{.gifts = {{id, gift["sender_name"].str(), gift["data"].str()}},
                                        .store = {{id, gift["time_end"].str(), gift["time"].str()}}});
  }
}

}  // namespace

void tellGifts(GameServer& game, Player& player) { tell(game, {&player}, waitingFor(game, player.id, 0)); }

void serve(GameServer& game, Player& player, const NetSendGiftCheckRequest& request) {
  const bool isWelcome = maySend(game, player, request.receiverUserId, request.giftData);
  if (isWelcome)
    game.database().lightTransaction([&] {
      game.database().change("REPLACE INTO last_gifts (sender_id, receiver_id, digest) VALUES (?, ?, ?)",
                             {player.id, request.receiverUserId, engine::md5(request.giftData)});
      game.database().change(
          "DELETE FROM last_gifts WHERE rowid IN (SELECT rowid FROM last_gifts WHERE sender_id = ?"
          " ORDER BY rowid DESC LIMIT -1 OFFSET 20)",
          {player.id});
    });
  game.answer(player, request, {.result = isWelcome});
}

void serve(GameServer& game, Player& player, const NetSendGiftRequest& request) {
  const int receiverId = request.receiverUserId;
  if (isKeptAlready(game, player, request)) return game.answer(player, request, {.result = kYes});
  if (!maySend(game, player, receiverId, request.giftData) || game.getWait(player, Senders::Deed::gift) > 0)
    return game.answer(player, request);
  const double now = game.master.getSeconds();
  const double sure = now < kFirstDay ? game.master.accounts().noteTime(now) : now;
  Value gift;
  game.database().transaction([&] {
    gift = game.database().row(
        "INSERT INTO gifts (sender_id, receiver_id, data, time, time_end) VALUES (?, ?, ?, ?, ?) RETURNING "
        "id",
        {player.id, receiverId, request.giftData, now, sure + kKeepingTime});
    game.database().change(
        "UPDATE last_gifts SET gift_id = ?, visit = ?"
        " WHERE sender_id = ? AND receiver_id = ? AND digest = ?",
        {gift["id"], player.visit, player.id, receiverId, engine::md5(request.giftData)});
  });
  game.answer(player, request, {.result = kYes});
  tell(game, game.connectionsOf(receiverId), waitingFor(game, receiverId, gift["id"]));
}

// A game checks before it takes, and not before it throws away: so the history can tell the two apart.
void serve(GameServer& game, Player& player, const NetTakeGiftCheckRequest& request) {
  const int found = game.database().change(
      "UPDATE gifts SET is_wanted = TRUE WHERE id = ? AND receiver_id = ? AND status = 0 AND time_end > ?",
      {request.giftId, player.id, game.master.getSeconds()});
  game.answer(player, request, {.result = found});
}

// The yes may be lost with its connection. So he gets it again on any visit that began later, also from
// another device that goes on with his save: there a game asks only if it never heard it.
void serve(GameServer& game, Player& player, const NetTakeGiftRequest& request) {
  std::string visits;
  for (const Player* each : game.connectionsOf(player.id)) visits += each->visit;
  const int taken = game.database().change(
      "UPDATE gifts SET status = iif(is_wanted, 1, 4), taker_device = ?3, taker_visit = ?4"
      " WHERE id = ?1 AND receiver_id = ?2"
      " AND (status = 0 AND time_end > ?5 OR instr(taker_visit, ?6) = 0)",
      {request.giftId, player.id, player.device, visits, game.master.getSeconds(), player.visit});
  game.answer(player, request, {.result = taken});
}

}  // namespace vastel::local
