#pragma once

#include <optional>
#include <string>
#include <vector>

#include "base/value.h"
#include "protocol/qal_engine.h"

namespace vastel {

// The four channels of the chat, each with its newest lines in the order in which they came. Screens read
// them as the `channel` of main::server. A line is {userId, messageId, name, name2 (the recipient of a
// private one), nameChat, text, textChat, color, colorName, isModerator}.
class NetChatController {
 public:
  explicit NetChatController(protocol::QalEngine& engine);

  // A line or a slash command. What the server doesn't answer is simply not shown.
  void send(const std::string& text, int channel = protocol::kCommonChannel);
  void clean();

  // Adds a line; of one that is known only the text changes.
  void processMessage(const protocol::NetChatInfoParam& message, int accessLevel = 0);
  void deleteSpecificMessage(int messageId) { deleteWhere("messageId", messageId); }
  void deleteMessages(int userId) { deleteWhere("userId", userId); }

  // The player's words for a key of the system; nothing for one that isn't shown.
  static std::optional<std::string> transformSystemMessage(const std::string& text,
                                                           const std::vector<std::string>& properties);
  static std::string unixToTime(double seconds);  // 25:00:00
  static bool checkHappyNewYear(std::string_view text);

 private:
  void onMessages(const protocol::NetChatInfoEvent& event);
  void deleteWhere(Key field, int value);
  Value getLines(int channel);  // nothing for a number that names no channel
  void publish() const;

  protocol::QalEngine& engine_;
  Value channels_ = Value::table();
};

}  // namespace vastel
