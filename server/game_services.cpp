/*
 * Answers the moderators' service requests with JSON text. resultOf looks up the asker's level,
 * finds the command in kServices, turns the request's limits into a window and hands all of it as
 * a Question to the function in the table. That function returns rows, perhaps none, or nothing at
 * all for "not found". Lists from the database get their window in SQL, and those put together in
 * memory are cut by the other page.
 */
#include <algorithm>

#include "base/json.h"
#include "game_requests.h"

// The lists and histories that moderators ask for, and the gifts that they delete.
namespace vastel::local {

using namespace protocol;

namespace {

constexpr int kMostRows = 200;  // of one answer
using Rows = std::vector<Value>;

// Filled by position in resultOf, so the order of the fields matters there.
struct Question {
  GameServer& game;
  // The subject is the number from the request: a player's id, or a gift's for deleteGift. The
  // lists of players online and of punishments don't use it.
  int command, subject;
  // resultOf sees to it that first is not negative and that count lies between 0 and kMostRows;
  // both page functions rely on it.
  int first, count;
  Value author;  // a moderator of level 1 sees only his own deeds; nothing for who sees all

  // The statement ends in a window, and has these parameters before it.
  template <class... Parameters>
  Rows page(const char* statement, const Parameters&... parameters) const {
    // Count comes before first because the statements end in LIMIT ? OFFSET ?.
    return game.database().rows(statement, {Value(parameters)..., count, first});
  }
  Rows page(const Rows& all) const {
    // Both ends are held inside the list. Of 250 rows, first 200 and count 100 give the last 50,
    // and a first of 300 gives none.
    const auto begin = all.begin() + std::min<ptrdiff_t>(first, std::ssize(all));
    return {begin, begin + std::min<ptrdiff_t>(count, all.end() - begin)};
  }
};
using Answer = std::optional<Rows>;  // nothing when there is no such thing

// An account with several devices is listed once, with the place of the connection that signed in
// earliest.
Answer listOnline(const Question& asked) {
  Rows rows;
  std::set<int> listed;
  for (const Player* player : asked.game.online())
    if (listed.insert(player->id).second)
      rows.push_back(Value::record({{"id", player->id},
                                    {"name", player->name},
                                    {"x", player->place.positionX},
                                    {"y", player->place.positionY},
                                    {"caps", player->place.caps}}));
  return asked.page(rows);
}

// Serves three commands that differ only in the action. A comparison with NULL is NULL, which
// coalesce turns into TRUE: a punishment without an end stays in force, and an empty author lets
// the deeds of all moderators through. With an end at 500 and the clock at 600, the row is left
// out. The inner SELECT yields its first row, the caps of the latest visit.
Answer listPunished(const Question& asked) {
  const char* action = asked.command == BanList ? "baned" : asked.command == MuteList ? "muted" : "device";
  return asked.page(
      "SELECT nullif(user_id, 0) AS id, name, device, time, time_end, author_id, author_name, reason,"
      " (SELECT caps FROM visits WHERE visits.user_id = deed.user_id ORDER BY visits.time DESC) AS caps"
      " FROM named_punishments AS deed WHERE action = ? AND lifted_by IS NULL"
      " AND coalesce(time_end > ?, TRUE) AND coalesce(author_id = ?, TRUE)"
      " ORDER BY deed.id DESC LIMIT ? OFFSET ?",
      action, asked.game.master.getSeconds(), asked.author);
}

// One statement for both directions: iif compares the subject with the sender for GiftSended,
// otherwise with the receiver.
Answer listGifts(const Question& asked) {
  return asked.page(
      "SELECT id, time, sender_id, sender_name, receiver_id, receiver_name, status, data FROM named_gifts"
      " WHERE iif(?, sender_id, receiver_id) = ? ORDER BY id DESC LIMIT ? OFFSET ?",
      asked.command == GiftSended ? 1 : 0, asked.subject);
}

// The channel is a template argument, so that each channel gives a plain function that fits into
// kServices.
template <int Channel>
Answer listMessages(const Question& asked) {
  return asked.page(
      "SELECT id, time, sender_name, receiver_name, message FROM chat"
      " WHERE channel = ? AND ? IN (sender_id, receiver_id) ORDER BY id DESC LIMIT ? OFFSET ?",
      Channel, asked.subject);
}

// The subject is the moderator here, not the punished. Deeds that were lifted or have run out are
// listed too.
Answer listDeeds(const Question& asked) {
  return asked.page(
      "SELECT action, author_id, author_name, user_id AS id, name, time, time_end, reason"
      " FROM named_punishments AS deed WHERE author_id = ? AND action != 'device'"
      " ORDER BY deed.id DESC LIMIT ? OFFSET ?",
      asked.subject);
}

// The accounts that share a device with his, himself among them.
Value describeDevices(const Question& asked) {
  // Gives nothing in place of an empty list, because an empty table would become an object in
  // JSON.
  const auto column = [&](const char* statement) {
    Value list = Value::table();
    for (const Value& row : asked.game.database().rows(statement, {asked.subject})) list.push(row["entry"]);
    return list.length() > 0 ? list : Value();
  };
  const Value users = column(
      "SELECT name || ' (' || id || ')' AS entry FROM users WHERE id IN (SELECT user_id FROM devices"
      " WHERE device IN (SELECT device FROM devices WHERE user_id = ?)) ORDER BY id");
  // The value is true from two accounts on, as the player himself is in the list. A device counts
  // as banned while a punishment that names it is not lifted.
  return Value::record(
      {{"action", "multiaccount"},
       {"value", users.length() > 1},
       {"users", users},
       {"devices", column("SELECT device AS entry FROM devices WHERE user_id = ?")},
       {"devicesBan", column("SELECT device AS entry FROM devices WHERE user_id = ? AND device IN"
                             " (SELECT device FROM punishments WHERE lifted_by IS NULL)")}});
}

// Puts rows of different shapes into one list: punishments in force, then pairs of action and
// value, then the record of devices. The window is cut from the whole, so a short one can leave
// out the later kinds.
Answer describePlayer(const Question& asked) {
  Database& database = asked.game.database();
  Rows rows = database.rows(
      "SELECT action, author_name, reason, time, time_end FROM named_punishments"
      " WHERE user_id = ? AND action != 'device' AND lifted_by IS NULL AND coalesce(time_end > ?, TRUE)",
      {asked.subject, asked.game.master.getSeconds()});
  // A value that tests as false adds no row.
  const auto add = [&](const std::string& action, const Value& value) {
    if (value) rows.push_back(Value::record({{"action", action}, {"value", value}}));
  };
  // The database's word and the one that the answer's keys are made of: "muted" goes with "mute",
  // which gives mute_count, last_mute_moderator_id and last_unmute_moderator_id.
  for (const auto& [action, word] :
       {std::pair<const char*, std::string>{"baned", "ban"}, {"muted", "mute"}}) {
    // Counts lifted and ended punishments as well. The other two selects yield their first row,
    // the newest, and the lifter is sought only among rows where lifted_by is above 0.
    const Value past = database.row(
        "WITH his AS (SELECT * FROM punishments WHERE user_id = ? AND action = ?)"
        " SELECT (SELECT count(*) FROM his) AS count, (SELECT author_id FROM his ORDER BY id DESC) AS giver,"
        " (SELECT lifted_by FROM his WHERE lifted_by > 0 ORDER BY id DESC) AS lifter",
        {asked.subject, action});
    add(word + "_count", past["count"]);
    add("last_" + word + "_moderator_id", past["giver"]);
    add("last_un" + word + "_moderator_id", past["lifter"]);
  }
  rows.push_back(describeDevices(asked));
  return asked.page(rows);
}

// A gift that has been taken cannot be called back.
Answer deleteGift(const Question& asked) {
  // Status 3 is matched as well, so deleting the same gift twice succeeds twice; with 0 alone the
  // second try would say "not found".
  const int found = asked.game.database().change(
      "UPDATE gifts SET status = 3 WHERE id = ? AND status IN (0, 3)", {asked.subject});
  return found ? Answer(Rows()) : std::nullopt;
}

// Having no gifts to delete is no error: the answer is an empty list either way.
Answer deleteGifts(const Question& asked) {
  asked.game.database().change(
      "UPDATE gifts SET status = 3 WHERE ? IN (sender_id, receiver_id) AND status = 0", {asked.subject});
  return Rows();
}

// A plain function pointer, so a lambda with captures doesn't fit; what a function must know comes
// in the Question.
struct Service {
  int level;  // the least that may ask
  Answer (*answer)(const Question&);
};
const std::map<int, Service> kServices = {{Online, {1, listOnline}},
                                          {BanList, {1, listPunished}},
                                          {MuteList, {1, listPunished}},
                                          {GiftSended, {2, listGifts}},
                                          {GiftRecieved, {2, listGifts}},
                                          {ChatMessagesCommon, {1, listMessages<kCommonChannel>}},
                                          {ChatMessagesTrade, {1, listMessages<kTradeChannel>}},
                                          {ChatMessagesPremium, {1, listMessages<kPremiumChannel>}},
                                          {ChatMessagesPrivate, {2, listMessages<kPersonalChannel>}},
                                          {ModeratorInfo, {2, listDeeds}},
                                          {DeleteGift, {2, deleteGift}},
                                          {PlayersPunishment, {1, describePlayer}},
                                          {DeleteAllGifts, {2, deleteGifts}},
                                          {DeviceList, {2, listPunished}}};

std::string resultOf(GameServer& game, const Player& player, const NetSendServiceRequest& request) {
  // Read anew for each request, so a changed level counts without a new sign-in.
  const int level = game.findUser(player.id)["level"].whole();
  const auto service = kServices.find(request.command);
  // An unknown command and a level too low get the same words.
  if (service == kServices.end() || level < service->second.level) return R"({"error":"no access"})";
  const int first = std::max(request.limitStart, 0);
  // limitEnd is a position, not a number of rows: 100 to 150 gives 50 rows, 0 to 1000 is cut to
  // 200, and an end before the start gives 0. It must not go below 0, since SQLite takes a
  // negative LIMIT for none.
  const int count = std::min(std::max(request.limitEnd, first) - first, kMostRows);
  // Level 1 passes its own id as the author; from level 2 on the author is empty and filters
  // nothing.
  const Answer rows = service->second.answer(
      {game, request.command, request.parameterInt, first, count, level < 2 ? Value(player.id) : Value()});
  if (!rows) return R"({"error":"not found"})";
  std::string list;
  for (const Value& row : *rows) list += (list.empty() ? "" : ",") + toJson(row);
  return R"({"data":[)" + list + "]}";
}

}  // namespace

// All languages meet in one chat, so the request's selects nothing.
void serve(GameServer& game, Player& player, const NetSendServiceRequest& request) {
  // Errors too travel as text in result, not as a refusal.
  game.answer(player, request, {.result = resultOf(game, player, request)});
}

}  // namespace vastel::local
