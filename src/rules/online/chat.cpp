/*
 * Turns what the server says in the chat into lines for the screens and keeps the newest of each
 * channel. Messages from an event, and the player's own once the server has given them an id, meet
 * in processMessage, which translates system keys, passes on commands and then changes a known
 * line or appends a new one. Lines live in `channels_`, and publish() hands that whole table to
 * main::server after an addition or a removal. Positions in these lists count from 1, so 0 means
 * that nothing was found.
 */
#include "rules/online/chat.h"

#include <cmath>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "engine/controls.h"
#include "engine/text_layout.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/online/moderator.h"
#include "rules/online/names.h"
#include "services/config/config.h"

namespace vastel {

using namespace protocol;

namespace {

constexpr int kKept = 100, kKeptForModerator = 200;  // lines of a channel
constexpr int kLongestLine = 500;                    // letters, as many as the game lets one type

Hero& hero() { return main::multiplayer->hero; }
const Value& channelList() { return main::config->online.get("channelList"); }

// What the system says: the words of `systemMessage`, by default those of its own key, then a pattern in
// which {0} to {4} stand for its arguments.
struct SystemText {
  std::string_view key;
  std::string_view pattern = {};
  bool isDuration = false;  // the first argument is seconds
  // Left out, it falls back to the key; present but empty, it means no words at all, so that the
  // pattern stands alone.
  std::optional<std::string_view> words = {};
};
constexpr SystemText kSystemTexts[] = {
    {"system_help"},
    {"system_command_error"},
    {"system_no_such_command"},
    {"system_player_not_exist"},
    {"not_implemented"},
    {"system_chat_player_offline", " {0}", true},
    {"system_messages_deleted"},
    {"system_player_messages_deleted"},
    {.key = "system_specific_messages_deleted", .words = "system_player_messages_deleted"},
    {"system_player_name_not_found_live"},
    {"system_player_name_not_found"},
    {"system_player_info_loaded", "userId = {0}", false, ""},
    {"system_player_muted"},
    {"system_player_unmuted"},
    {"system_mute_info", "userId = {0}, name = '{1}', reason = '{3}', left = {4}s, author = {2}", false, ""},
    {"system_player_baned"},
    {"system_player_unbaned"},
    {"system_language_changed"},
    {"system_ban_info", "userId = {0}, name = '{1}', reason = '{3}', author = {2}", false, ""},
    {"system_you_muted", " {0}", true}};

// In one pass: braces inside an argument are no placeholder.
std::string fillPattern(std::string_view pattern, const std::vector<std::string>& arguments) {
  std::string text;
  for (size_t at = 0; at < pattern.size(); ++at) {
    // A placeholder is one digit in braces, so a pattern must not end in a bare brace. " {0}" with
    // the argument "5" gives " 5"; a number without an argument is copied as it stands, braces and
    // all.
    const size_t number = pattern[at] == '{' ? static_cast<size_t>(pattern[at + 1] - '0') : arguments.size();
    if (number < arguments.size())
      text += arguments[number], at += 2;
    else
      text += pattern[at];
  }
  return text;
}

Value makeLine(const NetChatInfoParam& message, const std::string& text, int accessLevel) {
  std::string name = shownName(message.name);
  Value line = Value::record(
      {{"userId", message.userId}, {"messageId", message.messageId}, {"name", name}, {"text", text}});
  const bool isSystem = message.userId == kSystemUser;
  if (isSystem)
    line.set("color", Value::list({0.5, 0.5, 1}));
  else if (message.userId == hero().getUserId())
    line.set("color", Value::list({1, 1, 1})).set("colorName", Value::list({1, 0.9, 0.2}));

  // Lines from an event arrive with access level 0, so there the mark at the end of the message
  // decides; the level counts for the player's own line from send(). This color replaces the one
  // set above for one's own name.
  if (accessLevel > 0 || message.message.ends_with(kModeratorMark)) {
    line.set("isModerator", true).set("colorName", Value::list({50 / 255.0, 170 / 255.0, 1}));
    // The `name` field was filled before this, so it stays free of the tag and the recipient. A
    // private line of a moderator A to B gets the `nameChat` "[M]A -> B".
    name = "[M]" + name;
  }
  if (!isSystem && message.channel == kPersonalChannel && message.properties &&
      !message.properties->empty()) {
    const std::string receiver = shownName(message.properties->front());
    line.set("name2", receiver);
    name += " -> " + receiver;
  }
  return line.set("nameChat", name).set("textChat", name + " " + text);
}

void notePrivate(const Value& newest) {
  if (!newest || newest["userId"].number() == hero().getUserId()) return;
  // The last id is kept in the profile, so a message that the server sends again at a later
  // sign-in isn't announced as new.
  if (newest["messageId"] == main::profile->get("lastPrivateId")) return;
  main::profile->edit("lastPrivateId", newest["messageId"]);
  main::server->edit("isPrivateNew", true);
}

}  // namespace

NetChatController::NetChatController(QalEngine& engine) : engine_(engine) {
  engine.addEventListener<NetChatInfoEvent>([this](const NetChatInfoEvent& event) { onMessages(event); });
  engine.addEventListener<NetChatCommandEvent>([this](const NetChatCommandEvent& event) {
    // `intValue` is a user id for the one command and a message id for the other.
    if (event.commandId == kRemoveUserMessages) deleteMessages(event.intValue);
    if (event.commandId == kRemoveMessage) deleteSpecificMessage(event.intValue);
  });
}

void NetChatController::send(const std::string& text, int channel) {
  engine::dropFocus();
  if (text.empty() || !main::multiplayer->getTime()) return;
  engine_.sendRequest(NetSendChatRequest{.channel = channel, .message = text},
                      [this, text, channel](const NetSendChatResponse& response) {
                        // Without an id the line could be neither recognized nor deleted later,
                        // and commands aren't echoed.
                        if (!response.messageId || text.starts_with('/')) return;
                        // Should an event bring this message too, its id is already known and no
                        // second line appears.
                        processMessage({.messageId = *response.messageId,
                                        .userId = static_cast<int>(hero().getUserId()),
                                        .name = hero().getUserName().text(),
                                        .channel = channel,
                                        .message = text},
                                       hero().getAccessLevel());
                      });
}

void NetChatController::clean() {
  channels_ = Value::table();
  main::server->edit("channel", Value::table());
  main::server->edit("isPrivateNew", {});
}

void NetChatController::onMessages(const NetChatInfoEvent& event) {
  for (const NetChatInfoParam& message : event.messages) processMessage(message);
  // Looked at once after the whole batch: if the last private line is one's own, nothing is
  // announced.
  const Value personal = getLines(kPersonalChannel);
  notePrivate(personal[personal.length()]);
}

void NetChatController::processMessage(const NetChatInfoParam& message, int accessLevel) {
  std::optional<std::string> text = message.message;
  if (message.userId == kSystemUser) {
    text = transformSystemMessage(message.message, message.properties.value_or(std::vector<std::string>()));
    // Told before the checks below, so it also hears texts that end up in no channel, and an empty
    // one for a hidden message.
    main::moderator->hearSystem(text);
  }
  Value lines = getLines(message.channel);
  if (!lines || !text) return;
  // One line, whatever was said: behind a line break somebody else would seem to speak.
  text = replaceAll(engine::textPart(*text, 1, kLongestLine), "\n", " ");
  const int known = indexOfList(lines, "messageId", message.messageId);
  if (known) Value(lines[known]).set("text", *text);
  // Tested before known lines return, so a command under a known id is passed on as well. A new
  // one never becomes a line.
  if (message.channel == kCommonChannel && text->find(Server::kCommandSign) != text->npos)
    return main::server->commandOnline(message.userId, *text);
  if (known) return;
  lines.push(makeLine(message, *text, accessLevel));
  // One line comes in and at most one goes out: the 101st pushes out the oldest, at position 1,
  // and for a moderator the 201st.
  if (lines.length() > (hero().getAccessLevel() > 0 ? kKeptForModerator : kKept))
    lines.tableOrNull()->removeAt(1);
  publish();
  // A greeting is also read over the head of whoever stands nearby.
  if (message.channel == kCommonChannel && checkHappyNewYear(*text))
    main::server->playerSpeakMessage(message.userId, *text);
}

void NetChatController::deleteWhere(Key field, int value) {
  // Removing a line shifts those behind it, so the search starts over until it finds nothing more.
  for (const auto& [channel, lines] : channels_)
    while (const int at = indexOfList(lines, field, value)) lines.tableOrNull()->removeAt(at);
  publish();
}

Value NetChatController::getLines(int channel) {
  // `channels_` starts empty, also after clean(), and gets its lists here, before one is looked
  // up.
  for (const Value& id : channelList().items()) channels_.sub(id);
  const Value& id = channelList()[channel];
  return id ? channels_[id] : Value();
}

void NetChatController::publish() const { main::server->edit("channel", channels_); }

std::optional<std::string> NetChatController::transformSystemMessage(
    const std::string& text, const std::vector<std::string>& properties) {
  // No text at all makes processMessage leave the line out.
  if (text == "[system_you_baned]") return {};
  // Without its argument the pattern would show a bare {0}, so the key itself is returned.
  if (text == "[system_chat_player_offline]" && properties.empty()) return text;
  for (const SystemText& known : kSystemTexts) {
    // The whole message must be the key in brackets; other words of the system pass through
    // unchanged at the end. "[system_player_info_loaded]" with "42" becomes "userId = 42", as its
    // own words are empty.
    if (text != "[" + std::string(known.key) + "]") continue;
    std::vector<std::string> arguments = properties;
    if (known.isDuration && !arguments.empty()) arguments[0] = unixToTime(toNumber(arguments[0]).number());
    const std::string_view words = known.words.value_or(known.key);
    return std::string(words.empty() ? "" : strings.get("systemMessage", words).text()) +
           fillPattern(known.pattern, arguments);
  }
  return text;
}

std::string NetChatController::unixToTime(double seconds) {
  // Limited first, then rounded down: -5 becomes 0 and 90.7 becomes 90.
  return converter::getItemTime(std::floor(math2::limit(seconds, 0, INT32_MAX)),
                                Value::record({{"time", true}}));
}

bool NetChatController::checkHappyNewYear(std::string_view text) {
  // Languages shout in their own ways: "¡Feliz Año Nuevo!", "Bonne année !".
  const auto plain = [](std::string words) {
    // Applied to the message and the translations alike, so "Happy New Year!" and "happy newyear"
    // both compare as "happynewyear".
    for (const char* sign : {"!", "¡", "！", " ", "\u00a0"}) words = replaceAll(std::move(words), sign, "");
    return engine::lowerCase(words);
  };
  const std::string said = plain(std::string(text));
  // The whole message has to be the greeting; one inside a longer sentence doesn't count.
  return said == plain(tr("newYearLower")) || said == plain(tr("happyNewYearLower"));
}

}  // namespace vastel
