/*
 * Builds two screens: a page with a player's messages, one channel at a time, and a panel for one
 * line of the chat. The page takes its messages from the player's loaded record and adds the rows
 * one by one from a timer kept in the screen's state. Changing the channel stops that timer before
 * the next filling starts. The panel stores its line in the cache when it opens, and the buttons
 * read it back when pressed.
 */
#include "base/converter.h"
#include "base/text.h"
#include "rules/account/server.h"
#include "rules/online/moderator.h"
#include "screens/moderation/history.h"
#include "services/storage/cache.h"

// What a player has written, channel by channel, and what a moderator can do about one line of the chat.
namespace vastel::desk {

namespace {

// --- His history ---

constexpr double kRowPause = 20;  // a thousand rows at once would hold the screen

// Belongs to one opened screen. The channel is a running count that may leave the range in either
// direction; showHistory brings it back.
struct Reading {
  int channel = 0;  // among those that the moderator may read
  engine::Timer filling;
};

// The arrow and the receiver appear only where there is a receiver, as in private messages.
std::string describe(const Value& message) {
  const std::string receiver = textOr(message["receiver_name"]);
  return converter::dateToText(message["time"].number()) + "   " + textOr(message["sender_name"]) +
         (receiver.empty() ? "" : " -> " + receiver) + ":  " + textOr(message["message"]);
}

// The server lists the newest first, so from its last to its first they read as they were written.
void showHistory(Screen& screen) {
  const Value player = getShownPlayer(screen);
  const std::vector<Key> channels = Moderator::getHistoryChannels();
  // An empty list of channels has to stop here, because the remainder below divides by its size.
  if (!player || channels.empty()) return;
  Reading& reading = screen.state<Reading>();
  const int count = static_cast<int>(channels.size());
  // A remainder in C++ keeps the sign, so the count is added once more: with four channels, -1
  // becomes (-1 + 4) % 4 = 3, and 5 becomes 1.
  const Key channel = channels[static_cast<size_t>((reading.channel % count + count) % count)];
  const Value messages = player.get("chat", channel);
  screen["page"].setText(getChannelLabel(channel));
  screen["notData"]->isVisible = messages.length() == 0;
  // Stopped before the list is cleared; otherwise rows of the former channel would go on arriving
  // among the new ones.
  reading.filling.cancel();
  ScrollWidget(screen["list"]).clear();
  if (messages.length() == 0) return;
  // The handler keeps its own counter, which starts at the length because messages count from 1.
  // Three messages are added as 3, 2, 1, and the timer is given exactly that many runs, so the
  // counter never reads 0.
  const auto addRow = [&screen, messages, next = messages.length()]() mutable {
    const ScrollWidget list(screen["list"]);
    list.add(makeRow(list, {{describe(messages[next--])}}));
  };
  // Handed to the screen's group because addRow holds a reference to the screen and must not
  // outlive it.
  reading.filling = screen.group->own(engine::every(kRowPause, addRow, messages.length()));
}

void turn(int step) {
  Screen& screen = *screens().screen("moder_player_chat");
  screen.state<Reading>().channel += step;
  showHistory(screen);
}

void defineHistory() {
  ScreenDefinition screen =
      historyPage("moder_player_chat", tr("not_message"),
                  {"mpc_close", "mpc_next", "mpc_prev", [] { leaveHistory("moder_player_chat"); }, turn});
  screen.update = showHistory;
  screens().init(screen);
}

// --- One line ---

Handler withLine(void (*act)(const Value& line)) {
  // The line is read at the press and the panel closed before the action, which may open a
  // question of its own. Without a line nothing happens.
  return [act] {
    const Value line = main::cache->get("chooseMessage");
    if (!line) return;
    main::interface->close("moder_message_info");
    act(line);
  };
}

void deleteOne(const Value& line) {
  // Private messages are deleted by a different call. The channel is the one selected at the
  // moment of the press, not something that the line carries.
  if (main::server->get("curChannel").text() == "personal")
    main::moderator->deletePrivateMessage(line["messageId"].whole());
  else
    main::moderator->deleteMessage(line["messageId"].whole());
}

void deleteAll(const Value& line) {
  // Only the user's id is kept for the answer; the line itself isn't needed after the question is
  // put.
  confirm(line["name"], tr("sureDeleteMessageAll"),
          [userId = line["userId"].whole()] { main::moderator->deleteMessageAll(userId); });
}

void lookUp(const Value& line) { main::moderator->loadUserInfo(line["userId"].whole()); }

void defineLine() {
  const Panel frame{"moder_message_info", SWK * 0.7, SHK * 0.56, "mmi_close"};
  WidgetList widgets = actionRow(frame, {{"mmi_delete", tr("delete"), withLine(deleteOne)},
                                         {"mmi_delete_all", tr("moder.deleteAll"), withLine(deleteAll)},
                                         {"mmi_info", tr("buttons.info"), withLine(lookUp)}});
  widgets.push_back(textBox(frame));
  ScreenDefinition screen = panel(frame, widgets);
  screen.takes = {"response"};
  screen.updateAfterOpen = [](Screen& opened, const Parameters& parameters) {
    const Value& line = parameters["response"];
    // Stored under both names: withLine takes it from "chooseMessage", and the screens that work
    // on a player look under "chooseUser".
    main::cache->table.set("chooseUser", line).set("chooseMessage", line);
    opened["title"].setText(line["name"].str() + " " + textOr(line["userId"], "userId"));
    opened["text"].setText(textOr(line["name"]) + " " + textOr(line["text"]));
  };
  screens().init(screen);
}

const ScreenModule module("moderator/messages", [] {
  defineHistory();
  defineLine();
});

}  // namespace
}  // namespace vastel::desk
