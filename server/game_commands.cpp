/*
 * Carries out a moderator's slash command and answers with a notice for him. obey reads the name,
 * checks his level and the player named, and hands the rest of the line to a function from
 * kCommands. Punishments are rows that are never deleted: one is in force until lifted_by is set
 * or its end has passed. isBanned and getMuteLeft read the same rows to decide who may play and
 * who may speak.
 */
#include <algorithm>
#include <charconv>
#include <cmath>

#include "game_requests.h"

// The moderators' slash commands, and the bans and mutes that they leave behind.
namespace vastel::local {

using namespace protocol;

namespace {

const Notice kWrong{kCommandError}, kNobody{"[system_player_not_exist]"};
const Notice kBanned{"[system_player_baned]"}, kUnbanned{"[system_player_unbaned]"};

// A command, read word by word.
struct Order {
  GameServer& game;
  Player& moderator;
  int level;
  std::string_view rest;
  int userId = 0;  // of a command that names a player

  std::string_view word() {
    const std::string_view first = rest.substr(0, rest.find(' '));
    // The space goes with the word, and the last word leaves rest empty. Two spaces in a row make
    // an empty word, which the commands take for a missing one.
    rest.remove_prefix(std::min(first.size() + 1, rest.size()));
    return first;
  }
  // The next word as a number above 0 and below 2^31; else 0.
  double number() {
    const std::string_view digits = word();
    double number = 0;
    const char* end = digits.data() + digits.size();
    // The whole word has to be a number: "12x" gives 0, and so do an empty word, "inf" and "nan".
    return std::from_chars(digits.data(), end, number).ptr == end && number > 0 && number <= INT32_MAX
               ? number
               : 0;
  }
  int id() {
    const double given = number();
    // The range checked in number keeps the cast from overflowing. "12.5" is no id and gives 0,
    // which no command accepts as a player.
    return given == static_cast<int>(given) ? static_cast<int>(given) : 0;
  }
};

// A punishment falls on a user, or on a device. `by` is 0 when a new one takes its place. Each is found by an
// index of its own: all punishments ever given are kept.
void lift(Order& order, const char* action, const Value& device, int by) {
  // Only punishments still in force are touched; one without an end counts as running, and one
  // that ran out stays as it was. The target is the device when one is given, else the user of the
  // order. Either 0 or a moderator's id in lifted_by ends it, as only null means in force.
  const std::string statement =
      "UPDATE punishments SET lifted_by = ?1 WHERE action = ?3 AND lifted_by IS NULL"
      " AND coalesce(time_end > ?2, TRUE) AND " +
      std::string(device ? "device = ?4" : "user_id = ?4");
  order.game.database().change(
      statement.c_str(), {by, order.game.master.getSeconds(), action, device ? device : Value(order.userId)});
}

// What is left of the command is the reason.
void punish(Order& order, const char* action, const Value& device = {}, const Value& ending = {}) {
  // The old one of the same kind ends first, so a target has at most one running. Both steps
  // belong together, so the callers wrap this in a transaction: otherwise a failed insert would
  // leave the target free.
  lift(order, action, device, 0);
  order.game.database().change(
      "INSERT INTO punishments (action, user_id, device, author_id, reason, time, time_end)"
      " VALUES (?, ?, ?, ?, ?, ?, ?)",
      {action, order.userId, device, order.moderator.id, order.rest, order.game.master.getSeconds(), ending});
}

std::vector<Value> devicesOf(Order& order) {
  return order.game.database().rows("SELECT device FROM devices WHERE user_id = ?", {order.userId});
}

void shutOutTheBanned(GameServer& game) {
  // Works on a copy of the list, since dropping a player may change the list itself. The notice
  // goes before the drop, while there is still a connection to carry it.
  for (Player* player : std::vector(game.online())) {
    if (!isBanned(game, game.findUser(player->id)["account_uid"].text(), player->device)) continue;
    notify(game, *player, kCommonChannel, {"[system_you_baned]"});
    game.drop(*player, kShutOut);
  }
}

Notice banBy(Order& order, const std::function<void()>& work) {
  // The ban must be stored first, because shutOutTheBanned finds its players by asking the
  // database. If the work throws, nobody is dropped.
  order.game.database().transaction(work);
  shutOutTheBanned(order.game);
  return kBanned;
}

Notice ban(Order& order) {
  // This bans the account alone: its devices stay free for other accounts.
  return banBy(order, [&] { punish(order, "baned"); });
}

// Whoever has played on the moderator's own device doesn't shut him out with himself.
Notice banHard(Order& order) {
  return banBy(order, [&] {
    punish(order, "baned");
    for (const Value& row : order.game.database().rows("SELECT device FROM devices WHERE user_id = ?"
                                                       " EXCEPT SELECT device FROM devices WHERE user_id = ?",
                                                       {order.userId, order.moderator.id}))
      punish(order, "device", row["device"]);
  });
}

// All games without a device's id call theirs "unknown".
Notice banDevice(Order& order) {
  const std::string_view device = order.word();
  if (device.empty() || device == "unknown") return kWrong;
  return banBy(order, [&] { punish(order, "device", device); });
}

Notice unban(Order& order) {
  lift(order, "baned", {}, order.moderator.id);
  return kUnbanned;
}

Notice unbanHard(Order& order) {
  order.game.database().transaction([&] {
    unban(order);
    // Lifts the ban of each device he has ever played on, also one given because of another
    // player.
    for (const Value& row : devicesOf(order)) lift(order, "device", row["device"], order.moderator.id);
  });
  return kUnbanned;
}

Notice unbanDevice(Order& order) {
  const std::string_view device = order.word();
  if (device.empty()) return kWrong;
  lift(order, "device", device, order.moderator.id);
  return kUnbanned;
}

Notice mute(Order& order) {
  // Minutes become whole seconds, rounded up: 0.5 gives 30, and 0.01 gives 0.6 and so 1. A word
  // that is no number gives 0 and is refused.
  const double seconds = std::ceil(order.number() * 60);
  if (seconds == 0) return kWrong;
  // The number is read already, so what remains in rest is the reason. Unlike a ban, a mute has an
  // end.
  order.game.database().transaction(
      [&] { punish(order, "muted", {}, order.game.master.getSeconds() + seconds); });
  for (Player* player : order.game.connectionsOf(order.userId))
    if (player != &order.moderator)
      notify(order.game, *player, kCommonChannel, {"[system_you_muted]", {Value(seconds).str()}});
  return {"[system_player_muted]"};
}

Notice unmute(Order& order) {
  lift(order, "muted", {}, order.moderator.id);
  return {"[system_player_unmuted]"};
}

Notice removeAll(Order& order) {
  order.game.database().change("DELETE FROM messages WHERE sender_id = ?", {order.userId});
  // Games that are online still show the lines, so they are told to remove them too.
  order.game.push(order.game.online(),
                  NetChatCommandEvent{.commandId = kRemoveUserMessages, .intValue = order.userId});
  return {"[system_player_messages_deleted]"};
}

Notice removeMessage(Order& order, int id) {
  // When no row was deleted, nobody is told. A malformed id is 0 and ends here as well, since
  // numbers begin at 1.
  if (!order.game.database().change("DELETE FROM messages WHERE id = ?", {id})) return kWrong;
  order.game.push(order.game.online(), NetChatCommandEvent{.commandId = kRemoveMessage, .intValue = id});
  return {"[system_specific_messages_deleted]"};
}

Notice removeOne(Order& order) { return removeMessage(order, order.id()); }

Notice removePrivate(Order& order) {
  // Reads two numbers, the message first and then a user, who must be the moderator himself:
  // "/removeprivatemsg 57 8" works only for user 8. The order of these two reads matters, as each
  // takes a word away.
  const int id = order.id();
  return order.id() == order.moderator.id ? removeMessage(order, id) : kWrong;
}

struct Command {
  std::string_view name;
  int level;         // the least that may give it
  bool namesPlayer;  // in its first word
  Notice (*run)(Order&);
};
constexpr Command kCommands[] = {{"/ban", 1, true, ban},
                                 {"/unban", 1, true, unban},
                                 {"/mute", 1, true, mute},  // for so many minutes
                                 {"/unmute", 1, true, unmute},
                                 {"/remove", 1, true, removeAll},
                                 {"/removemsg", 1, false, removeOne},
                                 {"/removeprivatemsg", 1, false, removePrivate},
                                 {"/banhard", 2, true, banHard},
                                 {"/unbanhard", 2, true, unbanHard},
                                 {"/device_ban", 2, false, banDevice},
                                 {"/device_unban", 2, false, unbanDevice}};

}  // namespace

// The level is looked up each time: the operator may have dismissed him since he signed in.
Notice obey(GameServer& game, Player& moderator, std::string_view line) {
  Order order{game, moderator, game.findUser(moderator.id)["level"].whole(), line};
  const std::string_view name = order.word();
  const auto command = std::find_if(std::begin(kCommands), std::end(kCommands),
                                    [&](const Command& each) { return each.name == name; });
  // Too low a level gets the same answer as an unknown name, so a player can't find out which
  // commands exist.
  if (command == std::end(kCommands) || order.level < command->level) return {"[system_no_such_command]"};
  if (command->namesPlayer) {
    // Takes the player's id out of the line, so that the command starts at the word behind it.
    order.userId = order.id();
    if (!order.userId) return kWrong;
    const Value user = game.findUser(order.userId);
    if (!user) return kNobody;
    // Nobody can act on a player above his own level, but equals can, and he can on himself.
    if (user["level"].whole() > order.level) return kWrong;
  }
  return command->run(order);
}

bool isBanned(GameServer& game, std::string_view login, std::string_view device) {
  // AND binds tighter than OR: a punished device shuts out every account on it, while a user is
  // shut out only by "baned", so a mute doesn't count. Ends aren't looked at, because bans are
  // given without one. An unknown login matches no user, and then only the device decides.
  return game.database()
      .row(
          "SELECT id FROM punishments WHERE lifted_by IS NULL AND (device = ?"
          " OR action = 'baned' AND user_id = (SELECT id FROM users WHERE account_uid = ?))",
          {device, login})
      .isTable();
}

// A mute that a clock running ahead has given begins now.
double getMuteLeft(GameServer& game, int userId) {
  const double now = game.master.getSeconds();
  // The length is kept while the start moves to now. A mute from 1000 to 1600, met at 400, becomes
  // one from 400 to 1000: 600 seconds are left, not 1200. SQLite computes both new values from the
  // old row.
  game.database().change(
      "UPDATE punishments SET time_end = time_end - time + ?1, time = ?1"
      " WHERE user_id = ?2 AND action = 'muted' AND time > ?1",
      {now, userId});
  // One row is enough, since a new mute ends the one before it.
  return game.database()
      .row(
          "SELECT time_end - ?1 AS seconds FROM punishments"
          " WHERE user_id = ?2 AND action = 'muted' AND lifted_by IS NULL AND time_end > ?1",
          {now, userId})["seconds"]
      .number();
}

}  // namespace vastel::local
