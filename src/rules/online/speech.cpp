/*
 * Sends the lines that the player types, and carries fireworks as lines with a type and a time.
 * checkSendMessage and sendMessage both pass the text through asSent, so what is checked is what
 * goes out. sendCommand announces a salute in the chat and plays it at once for the player
 * himself; commandOnline reads such a line from another player and hands it to commandSalute.
 */
#include <algorithm>

#include "base/constants.h"
#include "base/converter.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/foreign_text.h"
#include "engine/text_layout.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/craft/craft.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/tutorial/tutorial.h"
#include "services/config/config.h"
#include "services/sound/sound.h"

// What the player says to the others: lines that he types, and fireworks, which travel as lines too.
namespace vastel {

namespace {

constexpr std::string_view kSalute = "<command_salute>";

Hero& hero() { return main::multiplayer->hero; }
double limit(Key name) { return main::config->online.get(name).number(); }
bool contains(std::string_view text, std::string_view part) { return text.find(part) != text.npos; }

// Repeated until no mark is left, since taking one out can join its neighbours into a new one: for
// a mark "ab", "aabb" first gives "ab" and only then nothing.
std::string withoutMark(std::string text) {
  while (contains(text, protocol::kModeratorMark)) text = replaceAll(text, protocol::kModeratorMark, "");
  return text;
}

// Only a moderator may shout, bear the mark or use the commands that help and delete.
std::string asSent(const std::string& typed) {
  std::string text = engine::cleanText(typed);  // of signs that have lost their letters
  if (hero().getAccessLevel() > 0) return text;
  text = withoutMark(text);
  // The whole line is replaced, not just the command, so nothing typed after it is sent.
  if (text.starts_with("/help")) return "/test";
  // Keeps the first sign and lowers the rest: "HELLO All" becomes "Hello all". Commands keep their
  // case.
  if (!text.starts_with('/'))
    text = engine::textPart(text, 1, 1) + engine::lowerCase(engine::textPart(text, 2));
  return replaceAll(text, "/delete", "/test");
}

// The number after a word of an announcement, up to the next word.
double numberAfter(std::string_view text, std::string_view word, double fallback, std::string_view end = {}) {
  const size_t at = text.find(word);
  if (at == text.npos) return fallback;
  text.remove_prefix(at + word.size());
  // For "<command_salute> type2 time500", the word "type" with the end " time" leaves "2 time500",
  // which is cut to "2". Without an end, all that follows the word is read.
  return toNumber(end.empty() ? text : text.substr(0, text.find(end))).number(fallback);
}

}  // namespace

Access Server::checkSendMessage(const std::string& text) const {
  // Without a connection the line would be gone from the field and never come.
  if (!getTime() || !hero().IsAuthorized() || !main::multiplayer->isConnected())
    return {false, tr("notAccessToServer")};
  // Refused with an empty reason, so there is no text to show the player.
  if (engine::textLength(text) <= 1 || contains(asSent(text), kCommandSign)) return {false, ""};
  // A test build skips the wait and the level, but not the checks above.
  if (TEST_BUILD) return {};
  const double now = *getTime(), wait = limit("cooldownMessage");
  // With a wait of 10, a last message at 100 and now at 104, the player is told 10 - 4 = 6.
  if (const Value& last = main::profile->get("timeMessage"); isLasting(last, wait, now))
    return {false, tr("cooldownMessage", {{"time", converter::getTime(wait - (now - last.number()))}})};
  if (!Tutorial::checkAccessOnline())
    return {false, tr("onlineBlockedByLevel", {{"num", limit("levelNeedOnline")}})};
  return {};
}

void Server::sendMessage(const std::string& typed) {
  const std::string text = asSent(typed);
  // A line with "/to " counts as personal whichever channel is open.
  const Value channel = contains(text, "/to ") ? Value("personal") : get("curChannel");
  main::profile->edit("timeMessage", getOfflineTime());
  main::profile->save();
  // The max keeps a channel that the list does not place from going below the common one.
  main::multiplayer->chatController.send(
      text, std::max(indexOf2(main::config->online.get("channelList"), channel), protocol::kCommonChannel));
  main::interface->update(Value::record({{"id", "chat"}, {"isSent", true}}));
}

void Server::sendCommand(Key itemId, Key kind, int typeId) {
  const std::optional<double> now = getTime();
  const Value& last = main::character->get("onlineCommandTable", itemId);
  // Comes before the item is asked for, so a try made too early does not reach the craft step.
  // Without a known time the wait is not checked.
  if (const double wait = limit("cooldownCommandSalute"); now && isLasting(last, wait, *now))
    return main::animation->warn(
        tr("mustWait", {{"time", converter::getTime(wait - (*now - last.number()))}}));
  if (!main::craft->run({.event = Value::record({{"need", Value::list({Value::list({itemId, 1, true})})}})}))
    return;
  // Without a known time the entry is emptied, so no wait follows from this use.
  main::character->edit({"onlineCommandTable", itemId}, now ? Value(*now) : Value());
  main::game->save();
  if (kind != Key("salute")) return;

  // Offline or without a time nothing is announced, but the player still gets the picture and the
  // sound below.
  if (now && main::character->get("online"))
    main::multiplayer->chatController.send(std::string(kSalute) + " type" + std::to_string(typeId) + " time" +
                                           Value(*now).str());
  main::interface->closeAll();
  main::animation->run(Value::record({{"id", typeId == 1 ? "command_salute" : "command_confetti"}}));
  main::sound->run(Value::record({{"id", typeId == 1 ? "firework" : "confetti"}}));
}

void Server::commandOnline(int userId, const std::string& heard) {
  const std::string text = withoutMark(heard);
  const std::optional<double> now = getTime();
  // His own line is passed over, because sendCommand has already played the animation.
  if (!now || !contains(text, kSalute) || userId == hero().getUserId()) return;
  // Keeps old lines of the chat from being played again. A line without a time is read as 0, so
  // its age is the whole of the present time.
  if (*now - numberAfter(text, "time", 0) > limit("timeCommandSalute")) return;
  // A line without a type counts as 1, and whatever is not 1 becomes 2.
  commandSalute(userId, numberAfter(text, "type", 1, " time") == 1 ? 1 : 2);
}

}  // namespace vastel
