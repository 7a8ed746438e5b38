/*
 * Turns a string of bytes into a talk between several speakers, a game client and an embedded
 * server, and throws when a rule is broken. Turns for the client are handled as they are read;
 * those for the server are gathered and then played by tellServer against a database put back to
 * its three accounts. That lets one FramePlay take many inputs in a row. What the server sends is
 * kept by an Ear for each connection and checked after the last turn.
 */
#pragma once

#include <stdexcept>

#include "../server/game_server.h"
#include "base/json.h"
#include "own_folders.h"
#include "protocol/qal_engine.h"

namespace vastel {

// Takes any bytes for a conversation, and throws when it ends in what must never be. Each turn is a byte for
// the speaker, a byte for its length, and a frame without its own length.
class FramePlay {
 public:
  // The order matters: the first four index the ears, player to chief are also the account
  // numbers, all up to rawToServer go to the server, and speakers is the count used as divisor.
  enum Speaker { stranger, player, warden, chief, rawToServer, binaryToGame, textToGame, speakers };

  FramePlay() {
    using namespace protocol;
    listen<NetAuthEvent, NetPlayersOnlineEvent, NetTimeSyncEvent, NetChatInfoEvent, NetChatCommandEvent,
           NetGiftInfoEvent, NetHelpInfoEvent, NetHelpAnswerEvent, NetPlayersLocationEvent,
           NetPlayersInfoEvent>();
    // Signed in by rising number, as setModerator then takes the same number for the account. The
    // ranks come out as 0, 1 and 2.
    for (const int who : {player, warden, chief}) {
      server_.accounts().signIn(loginOf(who), loginOf(who), loginOf(who), 0);
      server_.accounts().setModerator(who, who - player, "1234");
    }
  }

  // The bytes 8, 3, "abc" are a turn of the player, as 8 % 7 = 1, with "abc" to say. A length
  // beyond the end takes what is left, and a single last byte is ignored. Turns only view the
  // input, which must outlive the call.
  void play(std::string_view bytes) {
    std::vector<Turn> toServer;
    while (bytes.size() >= 2) {
      const Turn turn{static_cast<uint8_t>(bytes[0]) % speakers,
                      bytes.substr(2, static_cast<uint8_t>(bytes[1]))};
      bytes.remove_prefix(2 + turn.bytes.size());
      if (turn.who == binaryToGame) client_.handleRequestBinary(turn.frame());
      if (turn.who == textToGame) client_.handleRequest(turn.bytes);
      if (turn.who <= rawToServer) toServer.push_back(turn);
    }
    if (!toServer.empty()) tellServer(toServer);
  }

 private:
  struct Turn {
    int who;
    std::string_view bytes;
    // The length goes in front, low byte first. A turn has at most 255 bytes, so the high byte is
    // zero.
    std::string frame() const { return std::string{static_cast<char>(bytes.size()), 0}.append(bytes); }
  };

  void tellServer(const std::vector<Turn>& turns) {
    // Also clears SQLite's record of used row numbers, so that new rows are numbered alike in each
    // run.
    for (const char* wipe :
         {"DELETE FROM messages", "DELETE FROM gifts", "DELETE FROM punishments", "DELETE FROM visits",
          "DELETE FROM users WHERE id > 3", "DELETE FROM sqlite_sequence"})
      server_.accounts().database.change(wipe);
    local::GameServer game(server_);
    Ear ears[chief + 1];
    for (int who = stranger; who <= chief; ++who) {
      ears[who].connection = game.join(ears[who]);
      const protocol::NetAuthRequest request{.platformUid = loginOf(who), .accountUid = loginOf(who)};
      // The stranger alone never signs in, so his frames reach the server from an unknown
      // connection.
      if (who != stranger) game.receive(ears[who].connection, ciphered(protocol::serializeBinary(request)));
    }
    for (const Turn& turn : turns) {
      // Only the player's turns are compared, since the other two accounts are moderators and may
      // do such deeds.
      const std::string before = turn.who == player ? deeds() : "";
      // Raw bytes go in without length or cipher, which tries the server's reading of the frame
      // itself.
      if (turn.who == rawToServer)
        game.receive(ears[stranger].connection, turn.bytes);
      else
        game.receive(ears[turn.who].connection, ciphered(turn.frame()));
      if (turn.who == player && deeds() != before)
        throw std::logic_error("a player has done a moderator's deed");
    }
    for (Ear& ear : ears) {
      // Everybody leaves before the count of those online, which must then be empty.
      game.leave(ear.connection);
      for (const std::string& message : ear.heard) check(message);
    }
    if (!game.online().empty()) throw std::logic_error("somebody has stayed");
  }

  struct Ear final : local::Link {
    void send(std::string bytes) override {
      if (isClosed) throw std::domain_error("a message after the close");
      heard.push_back(std::move(bytes));
    }
    void close(int) override { isClosed = true; }
    int connection = 0;
    bool isClosed = false;
    std::vector<std::string> heard;
  };

  static std::string loginOf(int who) { return "u" + std::to_string(who); }
  std::string ciphered(const std::string& frame) {
    return protocol::cipherFrame(frame, server_.deployment.gameKey);
  }
  template <class... Events>
  void listen() {
    (client_.addEventListener<Events>([](const Events&) {}), ...);
  }
  // A text that changes with each deed: a punishment given raises the first count, one lifted the
  // second, as count skips nulls, and a gift set to status 3 the third.
  std::string deeds() {
    return toJson(server_.accounts().database.row(
        "SELECT count(*) AS given, count(lifted_by) AS lifted,"
        " (SELECT count(*) FROM gifts WHERE status = 3) AS deleted FROM punishments"));
  }
  // Whatever it was asked, the server sends whole frames, answers in JSON, and has not failed.
  void check(const std::string& message) {
    using namespace protocol;
    QalFrame frame = deserializeBinary(decipherFrame(message, server_.deployment.gameKey).value()).value();
    if (frame.type != OPERATION_RESPONSE) return;
    if (frame.code == NetCodes::SendServiceRequest) {
      const NetSendServiceResponse response = frame.read<NetSendServiceResponse>().value();
      // With error code 1 the result need not be JSON; with any other it must hold a table.
      if (response.errorCode != 1 && !fromJson(response.result).isTable()) throw std::logic_error("no JSON");
    } else if (frame.read<NetAuthResponse>().value().errorCode == 4) {
      throw std::logic_error("the server has failed");
    }
  }

  // Members are built in this order and destroyed in reverse, so the folders are there before the
  // server and outlast it.
  OwnFolders folders_;
  // The clock stands still, so the time cannot make two runs of the same bytes differ.
  local::LocalServer server_{{.clock = [] { return 1700000000000.0; }}};
  protocol::QalEngine client_;
};

}  // namespace vastel
