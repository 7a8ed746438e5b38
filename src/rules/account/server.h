#pragma once

#include <deque>
#include <optional>
#include <string>
#include <vector>

#include "base/access.h"
#include "base/registry.h"
#include "base/start_action.h"
#include "engine/network.h"
#include "rules/account/master_saves.h"
#include "rules/online/invite.h"

namespace vastel {

// Which server this game talks to. Without a file server.json among the documents it is the one inside the
// game; with one, that which the file names: {address, masterKey, mailToken, paymentKey}.
class ServerConfig {
 public:
  void init();
  // Of content/config/server.lua, and the `serverLinks`.
  const Value& get(Key a, Key b = {}, Key c = {}) const { return table_.get(a, b, c); }
  // A whole address, or the master key; empty when there is none.
  std::string getLink(Key key) const { return std::string(get("serverLinks", key).text()); }
  // A key, token or hidden code of this deployment; empty when there is none, which turns its feature off.
  std::string getSecret(Key key) const { return std::string(deployment_[key].text()); }
  bool isEmbedded() const { return isEmbedded_; }

  // What the addresses of the embedded server begin with, and where among the documents its files lie.
  static constexpr std::string_view kEmbedded = "embedded:", kEmbeddedFolder = "server/";

 private:
  void readDeployment();
  std::string baseOf(Key kind) const;
  Value table_, deployment_;
  bool isEmbedded_ = false;
};

// Files of the resource server that the map waits for, fetched one at a time into the caches.
class DownloadQueue {
 public:
  ~DownloadQueue() { running_.cancel(); }
  struct Entry {
    std::string addressBar, pathFile;
  };
  const Entry* get(std::string_view addressOrFile) const;
  void add(Entry entry);
  bool load();  // false when it starts nothing

 private:
  std::deque<Entry> entries_;
  engine::Request running_;
};

// What comparing a slot with its cloud copy has found; all empty when the cloud kept silent.
struct SyncResult {
  Value data;                 // the record to play
  Value dataClient;           // on the device
  Value dataServer;           // in the cloud
  bool isDissonance = false;  // two different games, or an unreadable one: the player has to choose
};

// The one door from the game to all that is online. Its table is the online state of this run and is never
// saved: `access` (the master server answers), `login` and `name` of the sign-in, `isVersionOld`, `channel`,
// `curChannel`, `giftList`, `playerList`, the invitations, and the last whole download from the cloud.
class Server : public Registry {
 public:
  Server() : Registry("server") {}
  ServerConfig config;
  DownloadQueue queue;
  Invites invite;

  // The server's time in whole seconds; nothing until it has told it.
  std::optional<double> getTime() const;
  // Of that time in UTC: {year, month, day, hour, min, sec, wday from Sunday, yday}, and the last of them.
  Value getDate() const;
  std::optional<int> getYearDay() const;
  // The server's time, else the device's: for stamps and waits that must also work without it.
  double getOfflineTime() const;
  // The player's number, else the one that the profile remembers, else nothing.
  Value getOfflineUserId() const;

  // Whether an action of `accessServerTable` may start: "online_new", "shop_access" …
  Access checkAccessAction(Key action) const;

  // A game starts or goes on.
  void updateOnlineAll();
  void tick10() override;

  std::optional<std::string> getTextChat() const;  // the last lines of the chosen channel
  Value getMessageList(Key channel) const;
  std::vector<Value> getGiftList(Key sortId = {}, bool isDesc = false) const;
  std::vector<Value> getPartyPlayerList() const;  // who is near enough to help
  Value getAdvertisingData() const;

  // A line that the player has typed: whether it may go out, for some reasons without a word, and sending it
  // on the chosen channel.
  Access checkSendMessage(const std::string& text) const;
  void sendMessage(const std::string& typed);
  // Uses up a firework (1) or a cracker (2) over the survivor and announces it in the common channel, where
  // a text with this sign is no line; and what such a text of another player does.
  static constexpr std::string_view kCommandSign = "<command_";
  void sendCommand(Key itemId, Key kind, int typeId = 1);
  void commandOnline(int userId, const std::string& heard);

  // The player's name: whether it may be asked for, whether it is free, which "online_set_name" then shows,
  // and taking it. The first change costs nothing.
  Access checkChangeName(const std::string& name) const;
  void verifyOnlineName(const std::string& name);
  void setOnlineName(const std::string& name);
  bool checkFreeChangeName() const;
  // A moderator renames a player, or without one himself.
  void changeName(const std::string& name, const Value& userId = {}, const Value& accountId = {});

  // Over the marker of a nearby player: a salute (1) or confetti, not oftener than once a second; a few
  // words.
  void commandSalute(int userId, int typeId);
  void playerSpeakMessage(int userId, std::string_view text);

  // Pages outside the game. Of one without an address the game shows its own document, or says that it has
  // none.
  bool hasPage(Key id) const { return !addressOf(id).empty(); }
  void goMyStore();
  void goSocial() const { openPage("social"); }
  void goDiscord() const { openPage("discord"); }
  void goPrivacyPolicy() const { openPage("privacy"); }
  void goLicense() const { openPage("license"); }
  void goShop(const Value& userId = {}) const { openPage("shop", userId ? "?id=" + userId.str() : ""); }

  // Cloud saves; nothing is sent before the player is signed in. saveSlot uploads the current slot, and
  // replaces only what the survivor here follows from, whatever its options say; save uploads all.
  void saveSlot(const Upload& how = {});
  void save(const Upload& how = {});
  using Registry::load;
  void load(WholeDownload how);
  // Compares the current slot with its cloud copy, which takes its place when it is the same game played
  // further. Always calls back.
  void syncData(std::function<void(const SyncResult&)> done);
  // Fills empty slots from the cloud.
  struct Filling {
    bool isLoading = false;  // the player waits behind the screen "loading"
    StartPause pause = {};
    std::vector<int> dataList = {1, 2, 3};
  };
  void synsDataAll(const Filling& how);
  // Signs in with the account of this device, made at the first start: where there is no store to sign in to.
  void loginTest();

 private:
  void askWhatIsDue();
  bool isAskDue_ = false;  // the game has started without the server
  std::string addressOf(Key id) const;
  void openPage(Key id, const std::string& query = {}) const;
};

namespace main {
inline Slot<Server> server;
}

}  // namespace vastel
