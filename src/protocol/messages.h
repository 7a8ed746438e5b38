#pragma once

#include <string_view>

#include "protocol/operation.h"

// All that a game and the game server say to each other. Both sides read and write by these descriptions.
namespace vastel::protocol {

// A response carries the code of its request.
enum class NetCodes : uint8_t {
  AuthRequest = 1,
  AuthEvent,
  PlayersOnlineEvent,
  TimeSyncRequest,
  TimeSyncEvent,
  SendChatRequest,
  SendChatAvaliableColorRequest,
  ChatInfoEvent,
  ChatCommandEvent,
  SendGiftCheckRequest,
  SendGiftRequest,
  TakeGiftCheckRequest,
  TakeGiftRequest,
  GiftInfoEvent,
  SendHelpRequest,
  AnswerHelpRequest,
  HelpInfoEvent,
  HelpAnswerEvent,
  SendLocationRequest,
  PlayersLocationEvent,
  PlayersInfoEvent,
  SendServiceRequest
};

// The close code with which the server shuts a banned player out.
constexpr int kShutOut = 1016;

// ---- Signing in, and the time

struct NetAuthResponse : QalNetworkResponse<NetCodes::AuthRequest> {};
// The first request of a connection. An error in the response is a refusal.
struct NetAuthRequest : QalNetworkRequest<NetAuthResponse> {
  int clientVersion = 0;
  std::string platformUid = {};  // the device
  std::string accountUid = {};   // the login
  std::string userName = {}, platform = {}, language = {};
  float positionX = 0, positionY = 0;
  static auto params(auto& m) {
    return std::tie(m.clientVersion, m.platformUid, m.accountUid, m.userName, m.platform, m.language,
                    m.positionX, m.positionY);
  }
};

// Only this completes the sign-in.
struct NetAuthEvent : QalNetworkEvent<NetCodes::AuthEvent> {
  int userId = 0, accessLevel = 0;
  std::string userName = {};
  static auto params(auto& m) { return std::tie(m.userId, m.accessLevel, m.userName); }
};

struct NetPlayersOnlineEvent : QalNetworkEvent<NetCodes::PlayersOnlineEvent> {
  int online = 0;
  static auto params(auto& m) { return std::tie(m.online); }
};

struct NetTimeSyncResponse : QalNetworkResponse<NetCodes::TimeSyncRequest> {
  Timestamp time = {};
  static auto params(auto& m) { return std::tie(m.time); }
};
// The game never asks: it is told at the sign-in.
struct NetTimeSyncRequest : QalNetworkRequest<NetTimeSyncResponse> {
  Timestamp time = {};
  static auto params(auto& m) { return std::tie(m.time); }
};

struct NetTimeSyncEvent : QalNetworkEvent<NetCodes::TimeSyncEvent> {
  Timestamp time = {};
  static auto params(auto& m) { return std::tie(m.time); }
};

// ---- Chat

constexpr int kCommonChannel = 1, kTradeChannel = 2, kPersonalChannel = 3, kPremiumChannel = 4;
constexpr int kSystemUser = -1;  // his texts are keys in square brackets
constexpr std::string_view kModeratorMark =
    "\u2063";  // ends a moderator's text; the server alone puts it there

struct NetSendChatResponse : QalNetworkResponse<NetCodes::SendChatRequest> {
  std::optional<int> messageId = {};  // when it has become a line of the chat
  static auto params(auto& m) { return std::tie(m.messageId); }
};
struct NetSendChatRequest : QalNetworkRequest<NetSendChatResponse> {
  int channel = 0;
  std::string message = {};  // a command when it begins with a slash
  static auto params(auto& m) { return std::tie(m.channel, m.message); }
};

struct NetSendChatAvaliableColorResponse : QalNetworkResponse<NetCodes::SendChatAvaliableColorRequest> {
  std::string colors = {};
  static auto params(auto& m) { return std::tie(m.colors); }
};
// The game never asks.
struct NetSendChatAvaliableColorRequest : QalNetworkRequest<NetSendChatAvaliableColorResponse> {
  int userId = 0;
  static auto params(auto& m) { return std::tie(m.userId); }
};

struct NetChatInfoParam {
  int messageId = 0, userId = 0;
  std::string name = {};
  int channel = 0;
  std::string message = {};
  std::optional<std::vector<std::string>> properties = {};  // the system's arguments, or the recipient
  static auto params(auto& m) {
    return std::tie(m.messageId, m.userId, m.name, m.channel, m.message, m.properties);
  }
};
struct NetChatInfoEvent : QalNetworkEvent<NetCodes::ChatInfoEvent> {
  std::vector<NetChatInfoParam> messages = {};
  static auto params(auto& m) { return std::tie(m.messages); }
};

constexpr int kRemoveUserMessages = 0, kRemoveMessage = 1;
struct NetChatCommandEvent : QalNetworkEvent<NetCodes::ChatCommandEvent> {
  int commandId = 0;
  int intValue = 0;  // the id of the user, or of the message
  static auto params(auto& m) { return std::tie(m.commandId, m.intValue); }
};

// ---- Gifts

constexpr int kYes = 1;  // any other result or answer code is a no

struct NetSendGiftCheckResponse : QalNetworkResponse<NetCodes::SendGiftCheckRequest> {
  int result = 0;
  static auto params(auto& m) { return std::tie(m.result); }
};
struct NetSendGiftCheckRequest : QalNetworkRequest<NetSendGiftCheckResponse> {
  int receiverUserId = 0;
  std::string giftData = {};  // see gift_data.h
  static auto params(auto& m) { return std::tie(m.receiverUserId, m.giftData); }
};

struct NetSendGiftResponse : QalNetworkResponse<NetCodes::SendGiftRequest> {
  int result = 0;
  static auto params(auto& m) { return std::tie(m.result); }
};
struct NetSendGiftRequest : QalNetworkRequest<NetSendGiftResponse> {
  int receiverUserId = 0;
  std::string giftData = {};
  static auto params(auto& m) { return std::tie(m.receiverUserId, m.giftData); }
};

struct NetTakeGiftCheckResponse : QalNetworkResponse<NetCodes::TakeGiftCheckRequest> {
  int result = 0;
  static auto params(auto& m) { return std::tie(m.result); }
};
struct NetTakeGiftCheckRequest : QalNetworkRequest<NetTakeGiftCheckResponse> {
  int giftId = 0;
  static auto params(auto& m) { return std::tie(m.giftId); }
};

struct NetTakeGiftResponse : QalNetworkResponse<NetCodes::TakeGiftRequest> {
  int result = 0;
  static auto params(auto& m) { return std::tie(m.result); }
};
// Also throws a gift away. A device whose connection broke before the answer came asks again on its next one
// and gets the same answer; the check says no by then.
struct NetTakeGiftRequest : QalNetworkRequest<NetTakeGiftResponse> {
  int giftId = 0;
  static auto params(auto& m) { return std::tie(m.giftId); }
};

struct NetGiftInfoParam {
  int giftId = 0;
  std::string senderName = {}, giftData = {};
  static auto params(auto& m) { return std::tie(m.giftId, m.senderName, m.giftData); }
};
struct NetGiftStoreParam {
  int giftId = 0;
  std::string deletingTimestamp = {}, creatingTimestamp = {};  // seconds
  static auto params(auto& m) { return std::tie(m.giftId, m.deletingTimestamp, m.creatingTimestamp); }
};
// Some of the gifts that wait: all at the sign-in, later each as it comes.
struct NetGiftInfoEvent : QalNetworkEvent<NetCodes::GiftInfoEvent> {
  std::vector<NetGiftInfoParam> gifts = {};
  std::vector<NetGiftStoreParam> store = {};
  static auto params(auto& m) { return std::tie(m.gifts, m.store); }
};

// ---- Help in a battle

struct NetSendHelpResponse : QalNetworkResponse<NetCodes::SendHelpRequest> {
  int queryId = 0, resultCode = 0;
  static auto params(auto& m) { return std::tie(m.queryId, m.resultCode); }
};
struct NetSendHelpRequest : QalNetworkRequest<NetSendHelpResponse> {
  int receiverId = 0;
  std::string senderData = {};  // JSON
  static auto params(auto& m) { return std::tie(m.receiverId, m.senderData); }
};

struct NetAnswerHelpResponse : QalNetworkResponse<NetCodes::AnswerHelpRequest> {
  int resultCode = 0;
  static auto params(auto& m) { return std::tie(m.resultCode); }
};
struct NetAnswerHelpRequest : QalNetworkRequest<NetAnswerHelpResponse> {
  int queryId = 0, answerCode = 0;
  std::string receiverData = {};  // JSON: the survivor as he fights
  static auto params(auto& m) { return std::tie(m.queryId, m.answerCode, m.receiverData); }
};

struct NetHelpInfoEvent : QalNetworkEvent<NetCodes::HelpInfoEvent> {
  int queryId = 0, senderId = 0;
  std::string senderName = {}, senderData = {};
  std::string endingTimestamp = {};  // seconds
  static auto params(auto& m) {
    return std::tie(m.queryId, m.senderId, m.senderName, m.senderData, m.endingTimestamp);
  }
};

struct NetHelpAnswerEvent : QalNetworkEvent<NetCodes::HelpAnswerEvent> {
  int queryId = 0, receiverId = 0, answerCode = 0;
  std::string receiverName = {}, receiverData = {};
  static auto params(auto& m) {
    return std::tie(m.queryId, m.receiverId, m.answerCode, m.receiverName, m.receiverData);
  }
};

// ---- Places on the map

struct NetSendLocationResponse : QalNetworkResponse<NetCodes::SendLocationRequest> {};
struct NetSendLocationRequest : QalNetworkRequest<NetSendLocationResponse> {
  float positionX = 0, positionY = 0;
  int power = 0, caps = 0;
  std::string armorId = {};  // "nil" for none
  std::string info = {};     // JSON: the levels of seasonal items
  static auto params(auto& m) {
    return std::tie(m.positionX, m.positionY, m.power, m.caps, m.armorId, m.info);
  }
};

struct NetPlayersLocationParam {
  int userId = 0;
  float positionX = 0, positionY = 0;
  int power = 0;
  std::string armorId = {}, info = {}, name = {};
  static auto params(auto& m) {
    return std::tie(m.userId, m.positionX, m.positionY, m.power, m.armorId, m.info, m.name);
  }
};
// Those within a tile; and once, at a far place, each who no longer is.
struct NetPlayersLocationEvent : QalNetworkEvent<NetCodes::PlayersLocationEvent> {
  std::vector<NetPlayersLocationParam> players = {};
  static auto params(auto& m) { return std::tie(m.players); }
};

struct NetPlayersInfoParam {
  int userId = 0;
  std::string name = {};
  int command = 0;
  static auto params(auto& m) { return std::tie(m.userId, m.name, m.command); }
};
// The game doesn't listen to it.
struct NetPlayersInfoEvent : QalNetworkEvent<NetCodes::PlayersInfoEvent> {
  std::vector<NetPlayersInfoParam> players = {};
  static auto params(auto& m) { return std::tie(m.players); }
};

// ---- What moderators ask

enum ServiceCommand {
  Online = 1,
  BanList,
  MuteList,
  GiftSended,
  GiftRecieved,
  ChatMessagesCommon,
  ChatMessagesTrade,
  ChatMessagesPremium,
  ChatMessagesPrivate,
  ModeratorInfo,
  DeleteGift,
  PlayersPunishment,
  DeleteAllGifts,
  DeviceList
};

struct NetSendServiceResponse : QalNetworkResponse<NetCodes::SendServiceRequest> {
  std::string result = {};  // JSON: {"data":[rows]} or {"error":why}
  static auto params(auto& m) { return std::tie(m.result); }
};
struct NetSendServiceRequest : QalNetworkRequest<NetSendServiceResponse> {
  int command = 0;
  int limitStart = 0, limitEnd = 0;  // the rows wanted, from 0 and without the last
  int parameterInt = 0;              // the id of a user, or of a gift
  std::string language = {};
  static auto params(auto& m) {
    return std::tie(m.command, m.limitStart, m.limitEnd, m.parameterInt, m.language);
  }
};

}  // namespace vastel::protocol
