#pragma once

#include "game_server.h"

// How the game server answers a player who is signed in, a file for each kind.
namespace vastel::local {

// game_chat.cpp
void serve(GameServer& game, Player& player, const protocol::NetSendChatRequest& request);
void tellHistory(GameServer& game, Player& player, int level);
// A line of the system: a key that the game has words for.
struct Notice {
  std::string_view key;
  std::vector<std::string> arguments = {};
};
void notify(GameServer& game, Player& player, int channel, const Notice& notice);
constexpr std::string_view kCommandError = "[system_command_error]";

// game_commands.cpp
Notice obey(GameServer& game, Player& moderator, std::string_view line);
bool isBanned(GameServer& game, std::string_view login, std::string_view device);
double getMuteLeft(GameServer& game, int userId);  // seconds; 0 when he may speak

// game_gifts.cpp
void serve(GameServer& game, Player& player, const protocol::NetSendGiftCheckRequest& request);
void serve(GameServer& game, Player& player, const protocol::NetSendGiftRequest& request);
void serve(GameServer& game, Player& player, const protocol::NetTakeGiftCheckRequest& request);
void serve(GameServer& game, Player& player, const protocol::NetTakeGiftRequest& request);
void tellGifts(GameServer& game, Player& player);

// game_meetings.cpp
void serve(GameServer& game, Player& player, const protocol::NetSendLocationRequest& request);
void serve(GameServer& game, Player& player, const protocol::NetSendHelpRequest& request);
void serve(GameServer& game, Player& player, const protocol::NetAnswerHelpRequest& request);
void tellNeighbours(GameServer& game, Player& player);
void tellLeaving(GameServer& game, int userId);

// game_services.cpp
void serve(GameServer& game, Player& player, const protocol::NetSendServiceRequest& request);

}  // namespace vastel::local
