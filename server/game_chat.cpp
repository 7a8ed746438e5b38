/*
 * Takes a line from a player, cleans it, and sends it down one of three ways: a moderator's
 * command, a whisper to one user, or a public line to everyone online. Mutes and waiting times are
 * checked before the last two. Lines are numbered and stored in one light transaction, then
 * pushed, and tellHistory reads them back for a player. Refusals and system notices go to a single
 * connection and are numbered but not stored.
 */
#include <algorithm>

#include "base/text.h"
#include "engine/foreign_text.h"
#include "game_requests.h"

// Lines of the chat: public, private, and the system's.
namespace vastel::local {

using namespace protocol;

namespace {

constexpr size_t kLongestText = 2000;  // bytes
constexpr int kHistory = 100;          // lines of each channel; twice as many for a moderator
constexpr std::string_view kTo = "/to ", kText = " /m ", kSalute = "<command_";

// One row of numbers serves all channels, and the lines that aren't kept too.
int makeMessageId(GameServer& game) {
  // The first call inserts 1, each later one adds 1, and the new number comes back from the same
  // statement, so no two lines can share one.
  return game.database()
      .row(
          "INSERT INTO counters VALUES ('message', 1)"
          " ON CONFLICT DO UPDATE SET last = last + 1 RETURNING last")["last"]
      .whole();
}

// One line, whatever was typed: behind a line break somebody else would seem to speak.
std::string asLine(std::string_view text) { return replaceAll(engine::cleanText(text), "\n", " "); }

// A salute is only passed on, as it is; a line is kept, and marked when a moderator says it.
NetChatInfoParam makeLine(GameServer& game, const Value& sender, int channel, const std::string& text,
                          const Value& receiver = {}) {
  NetChatInfoParam line{0, sender["id"].whole(), sender["name"].str(), channel, text};
  const bool isSalute = channel == kCommonChannel && line.message.find(kSalute) != line.message.npos;
  // The mark is added before the line is stored, so the history shows it too.
  if (!isSalute && sender["level"].number() > 0) line.message += kModeratorMark;
  if (receiver) line.properties = std::vector{receiver["name"].str()};
  // The number and the row are saved together or not at all. A salute uses up a number but leaves
  // no row.
  game.database().lightTransaction([&] {
    line.messageId = makeMessageId(game);
    if (isSalute) return;
    game.database().change(
        "INSERT INTO messages VALUES (?, ?, ?, ?, ?, ?)",
        {line.messageId, game.master.getSeconds(), channel, line.userId, receiver["id"], line.message});
  });
  return line;
}

// "/to NAME /m TEXT". Who isn't here reads it when he comes.
void whisper(GameServer& game, Player& player, const NetSendChatRequest& request, const std::string& text) {
  // The request is answered even when it fails, without a message id; the notice then tells the
  // reason.
  const auto fail = [&](std::string_view key) {
    game.answer(player, request);
    notify(game, player, kPersonalChannel, {key});
  };
  const std::string rest = text.substr(kTo.size());
  // The first " /m " ends the name, and any later one belongs to the text. From "/to Ann /m hi"
  // rest is "Ann /m hi", middle is 3, and the text starts at 3 + 4 = 7. With nothing behind it the
  // line is refused.
  const size_t middle = rest.find(kText);
  if (middle == rest.npos || middle + kText.size() == rest.size()) return fail(kCommandError);
  const Value receiver = game.master.accounts().find(Accounts::By::name, rest.substr(0, middle));
  if (!receiver) return fail("[system_player_name_not_found]");

  const NetChatInfoParam line = makeLine(game, game.findUser(player.id), kPersonalChannel,
                                         rest.substr(middle + kText.size()), receiver);
  game.answer(player, request, {.messageId = line.messageId});
  const std::vector<Player*> readers = game.connectionsOf(receiver["id"].whole());
  game.push(readers, NetChatInfoEvent{.messages = {line}});
  // Who writes to himself is among the readers already and would see the line twice.
  if (receiver["id"].whole() != player.id)
    game.push(game.connectionsOf(player.id), NetChatInfoEvent{.messages = {line}});
  if (!readers.empty()) return;
  const Value visit =
      game.database().row("SELECT max(time) AS time FROM visits WHERE user_id = ?", {receiver["id"]});
  // Without any visit max() gives a null, and the account's updated_timestamp is offered in its
  // place. The result is kept from going below 0, should the clock have been set back since: at
  // 100 with a visit at 130 it would be -30.
  const double away = game.master.getSeconds() - visit["time"].number(receiver["updated_timestamp"].number());
  notify(game, player, kPersonalChannel,
         {"[system_chat_player_offline]", {Value(std::max(away, 0.0)).str()}});
}

}  // namespace

void notify(GameServer& game, Player& player, int channel, const Notice& notice) {
  NetChatInfoParam line{0, kSystemUser, "Vastel", channel, std::string(notice.key)};
  if (!notice.arguments.empty()) line.properties = notice.arguments;
  // Even a notice takes a number from the common row, so its id can't collide with that of a kept
  // line.
  game.database().lightTransaction([&] { line.messageId = makeMessageId(game); });
  game.push({&player}, NetChatInfoEvent{.messages = {line}});
}

void serve(GameServer& game, Player& player, const NetSendChatRequest& request) {
  // Cleaning comes first, so the limits below apply to what would really be shown.
  const std::string text = asLine(request.message);
  const bool isChannel = request.channel >= kCommonChannel && request.channel <= kPremiumChannel;
  const auto reply = [&](const Notice& notice) {
    game.answer(player, request);
    // A channel outside the range can't carry the notice, so it goes to the common one.
    notify(game, player, isChannel ? request.channel : kCommonChannel, notice);
  };
  if (!isChannel || text.empty() || text.size() > kLongestText) return reply({kCommandError});
  // Commands come before the mute check, so a muted moderator can still give them, and they are
  // neither stored nor shown to others. "/to" is let through, to be stopped by a mute like any
  // other line.
  if (text.starts_with('/') && !text.starts_with(kTo)) return reply(obey(game, player, text));
  if (const double left = getMuteLeft(game, player.id); left > 0)
    return reply({"[system_you_muted]", {Value(left).str()}});
  if (const double wait = game.getWait(player, Senders::Deed::line); wait > 0)
    return reply({"[system_you_muted]", {Value(wait).str()}});
  // The prefix decides, not the channel: "/to" is a whisper wherever it was typed.
  if (text.starts_with(kTo)) return whisper(game, player, request, text);
  if (request.channel == kPersonalChannel) return reply({"[system_help]"});  // it names nobody

  const NetChatInfoParam line = makeLine(game, game.findUser(player.id), request.channel, text);
  game.answer(player, request, {.messageId = line.messageId});
  game.push(game.online(), NetChatInfoEvent{.messages = {line}});
}

// In as many frames as it takes, and in one when there is nothing to tell.
void tellHistory(GameServer& game, Player& player, int level) {
  // Each public channel gives its newest lines. The private ones are picked from the newest sent
  // and the newest received, where UNION drops the double of a line he sent to himself, and of
  // these again only the newest remain. The outer ORDER BY then puts all of them in the order of
  // their numbers, up to 400 lines, or 800 for a moderator.
  const std::vector<Value> rows = game.database().rows(
      "SELECT * FROM (SELECT * FROM chat WHERE channel = 1 ORDER BY id DESC LIMIT ?1) UNION ALL"
      " SELECT * FROM (SELECT * FROM chat WHERE channel = 2 ORDER BY id DESC LIMIT ?1) UNION ALL"
      " SELECT * FROM (SELECT * FROM chat WHERE channel = 4 ORDER BY id DESC LIMIT ?1) UNION ALL"
      " SELECT * FROM (SELECT * FROM chat WHERE id IN"
      " (SELECT * FROM (SELECT id FROM messages WHERE channel = 3 AND sender_id = ?2"
      " ORDER BY id DESC LIMIT ?1) UNION"
      " SELECT * FROM (SELECT id FROM messages WHERE channel = 3 AND receiver_id = ?2"
      " ORDER BY id DESC LIMIT ?1)) ORDER BY id DESC LIMIT ?1) ORDER BY id",
      {level > 0 ? 2 * kHistory : kHistory, player.id});
  NetChatInfoEvent event;
  size_t size = 0;
  for (const Value& row : rows) {
    NetChatInfoParam line{row["id"].whole(), row["sender_id"].whole(), row["sender_name"].str(),
                          row["channel"].whole(), row["message"].str()};
    if (row["receiver_id"]) line.properties = std::vector{row["receiver_name"].str()};
    QalBinaryWriter measure;
    param::write(measure, line);
    size += measure.getData().size();
    event.messages.push_back(std::move(line));
    // The line that crosses half the limit still goes into this frame, so the other half is room
    // for it and for the event around it.
    if (size < kLargestFrame / 2) continue;
    game.push({&player}, std::exchange(event, {}));
    size = 0;
  }
  game.push({&player}, event);
}

}  // namespace vastel::local
