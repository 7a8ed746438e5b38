/*
 * Gives a test a second client that talks to the server in the same process over the real protocol
 * engine. The constructor makes the account, hooks up the listeners and signs in; from then on,
 * events from the server pile up in the public fields, where tests read them. Requests go through
 * ask, which sends, lets frames pass and returns the answer, so a test can be written as plain
 * sequential calls. The server has to outlive this object's use of it.
 */
#pragma once

#include "../server/embedded_socket.h"
#include "../server/local_server.h"
#include "base/json.h"
#include "protocol/qal_engine.h"

namespace vastel {

// Another player on a server inside the test: a bare connection that signs in when it is made and notes all
// that it is told. What waits for the server lets a few frames pass.
//   SecondPlayer bob(*main::masterServer->line.embedded(), "Bob", x, y);
//   bob.say("Hello");
class SecondPlayer {
 public:
  // The listeners hold this, so the object must stay where it was made and not be copied or moved.
  SecondPlayer(local::LocalServer& server, const std::string& name, double x = 0, double y = 0, int level = 0)
      : self{.clientVersion = 1,
             .platformUid = "device-of-" + name,
             .accountUid = "login-of-" + name,
             .userName = name,
             .platform = "android",
             .language = "en",
             .positionX = static_cast<float>(x),
             .positionY = static_cast<float>(y)} {
    using namespace protocol;
    // Signs in at the accounts directly, before there is a connection. That yields the id, which a
    // moderator's level needs, and the level is in place when the player signs in over the line.
    local::Accounts& accounts = server.accounts();
    id = accounts.signIn(self.accountUid, self.platformUid, name, server.getSeconds())["id"].whole();
    if (level > 0) accounts.setModerator(id, level, "1234");
    // Added once, before the first connection, and kept by the same Engine through later ones;
    // connect therefore adds none.
    Engine.addOnClosedListener([this](const Closing& closing) { closeCode = closing.code; });
    Engine.addOnDisconnectedListener([this] { isSignedIn = false; });
    Engine.addEventListener<NetAuthEvent>([this](const auto&) { isSignedIn = true; });
    Engine.addEventListener<NetPlayersOnlineEvent>([this](const auto& event) { online = event.online; });
    Engine.addEventListener<NetChatInfoEvent>([this](const auto& event) { append(lines, event.messages); });
    Engine.addEventListener<NetChatCommandEvent>([this](const auto& event) { removals.push_back(event); });
    Engine.addEventListener<NetGiftInfoEvent>([this](const auto& event) { append(gifts, event.gifts); });
    Engine.addEventListener<NetHelpInfoEvent>([this](const auto& event) { calls.push_back(event); });
    Engine.addEventListener<NetHelpAnswerEvent>([this](const auto& event) { answers.push_back(event); });
    Engine.addEventListener<NetPlayersLocationEvent>([this](const auto& event) {
      for (const auto& player : event.players) places[player.userId] = player;
    });
    // A refusal doesn't stop the construction. A test that expects one can look at isSignedIn and
    // closeCode afterwards.
    signIn(server);
  }

  protocol::QalEngine Engine;
  protocol::NetAuthRequest self;  // what he signs in with
  // Unlike the lists below, these keep their values through a new connection until an event
  // changes them.
  int id = 0, online = 0, closeCode = 0;
  bool isSignedIn = false;
  // Since his last sign-in.
  std::vector<protocol::NetChatInfoParam> lines;
  std::vector<protocol::NetChatCommandEvent> removals;
  std::vector<protocol::NetGiftInfoParam> gifts;
  std::vector<protocol::NetHelpInfoEvent> calls;
  std::vector<protocol::NetHelpAnswerEvent> answers;
  // Holds the newest place of each player by user id: a later event overwrites the earlier entry.
  std::map<int, protocol::NetPlayersLocationParam> places;

  // Time moves only when the test moves it, so without these frames no answer could arrive.
  static void wait(int frames = 2) { engine::advance(frames * engine::kFrameTime); }
  void leave() {
    Engine.disconnect();
    wait(6);
  }
  // A new connection, also to a server that has been started anew.
  void connect(local::LocalServer& server) {
    // The exchange answers whether there was a connection before and notes that there is one now:
    // the constructor's call finds false and skips leave, later calls find true.
    if (std::exchange(hasConnected_, true)) leave();
    // Emptied after leaving, so that late events of the old connection are gone too, and before
    // connecting, so that nothing of the new one is lost.
    lines = {}, removals = {}, gifts = {}, calls = {}, answers = {}, places = {};
    // Ignores the host and port that it is given and joins the server directly. It holds the
    // server by reference and may be called as long as the Engine can dial.
    Engine.dial = [&server](const std::string&, int, protocol::Socket::Events events) {
      return local::dialEmbedded(server, std::move(events));
    };
    Engine.connect("embedded:", 0, server.deployment.gameKey);
    wait();
  }
  // False also when no answer comes in time, because ask then reports the error 255.
  bool signIn(local::LocalServer& server) {
    connect(server);
    return !ask(self).HasError();
  }

  // Without an answer, the response has the error 255.
  template <class Request>
  typename Request::Response ask(const Request& request) {
    // Shared with the handler, so an answer that comes after the wait still has a place to be
    // written to. The caller gets a copy and doesn't see such a late answer.
    const auto response = std::make_shared<typename Request::Response>();
    response->errorCode = 255;
    Engine.sendRequest(request, [response](const auto& answer) { *response = answer; });
    wait();
    return *response;
  }
  // Answers the newest text that he has heard: his own, or the system's word on a command.
  std::string say(const std::string& text, int channel = protocol::kCommonChannel) {
    // The text returned comes from the chat events, not from the response. If nothing new is heard
    // during the wait, it is the last line from before.
    ask(protocol::NetSendChatRequest{.channel = channel, .message = text});
    return lines.empty() ? "" : lines.back().message;
  }
  void moveTo(float x, float y, const std::string& armorId = "nil", const std::string& info = "{}") {
    ask(protocol::NetSendLocationRequest{.positionX = x, .positionY = y, .armorId = armorId, .info = info});
  }
  bool give(int receiverId, const std::string& giftData) {
    return ask(protocol::NetSendGiftRequest{.receiverUserId = receiverId, .giftData = giftData}).result ==
           protocol::kYes;
  }
  bool take(int giftId) {
    // Asks for leave first; if the check isn't answered with yes, the second request is never sent
    // and the gift isn't taken.
    return ask(protocol::NetTakeGiftCheckRequest{.giftId = giftId}).result == protocol::kYes &&
           ask(protocol::NetTakeGiftRequest{.giftId = giftId}).result == protocol::kYes;
  }
  Value query(int command, int parameter = 0, int start = 0, int end = 100) {
    // The result arrives as JSON text inside the response and is parsed here, so tests can follow
    // key paths in it.
    return fromJson(
        ask(protocol::NetSendServiceRequest{
                .command = command, .limitStart = start, .limitEnd = end, .parameterInt = parameter})
            .result);
  }

 private:
  template <class T>
  static void append(std::vector<T>& all, const std::vector<T>& more) {
    all.insert(all.end(), more.begin(), more.end());
  }
  bool hasConnected_ = false;
};

}  // namespace vastel
