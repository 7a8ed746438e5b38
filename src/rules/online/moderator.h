#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "base/slot.h"
#include "base/value.h"
#include "engine/time.h"
#include "rules/online/service.h"

namespace vastel {

// What a moderator looks up and what he orders. Level 1 watches the public channels, bans and mutes, and is
// shown only his own deeds; level 2 also has devices, gifts, private words and the deeds of the others. What
// his level doesn't allow does nothing, and the server would refuse it.
//
// He waits for one thing at a time, behind the screen "loading" and never for long; an answer that comes
// after its wait has ended is dropped. What was loaded lies in main::server: `response`, `modPlayerChat`,
// `modGiftListSender`, `modGiftListTaker`, and the players' records in `modUserTable`. A screen that is
// opened with a result gets it as `response`.
class Moderator {
 public:
  ~Moderator() { timerLoad_.cancel(); }
  static constexpr double kWait = 10000;  // for any one answer
  static constexpr int kGiftPages = 35;
  static bool hasWiderRights();
  static std::vector<Key> getHistoryChannels();  // those whose history he may read

  // Who is online, banned or muted, or the banned devices: into a screen, or into files among the documents.
  struct ListLoad {
    protocol::ServiceCommand category;
    Key intId = {};
    int loadCount = 100, loadLimit = 10;  // rows of a page, and pages
    double maxLoadTime = kWait;
    bool loadToFile = false;
    std::string language = {};  // his own when left out
  };
  void loadPlayerCategory(const ListLoad& load);

  // A player's record: {id, account_uid, device_uid, name, created_timestamp, updated_timestamp, isBan,
  // banInfo, isMute, muteInfo, banCount, muteCount, last…ModeratorId, isMult, userList, deviceList,
  // deviceBanList, isDeviceBan}.
  void loadUserInfo(int userId, Key intId = "moder_player_info");
  // The text is tried as a name, an account and an id; or as a device.
  void loadUserInfoByText(const std::string& text, bool byDeviceId = false);
  void loadModerInfo(std::string_view userId);  // the bans and mutes that a moderator has given
  void loadPlayerMessageList(int userId);       // adds `chat` to the record

  // Adds `giftListSender` and `giftListTaker` to the record.
  struct GiftLoad {
    int userId = 0;
    int loadLimit = kGiftPages;
    Key intId = {};
    std::function<void(const Value& record)> callback = {};  // when there is no screen to open
  };
  void loadGiftListAll(const GiftLoad& load);
  void listGiftToFile();
  void deleteGift(int giftId);
  void deleteGiftAll(int userId);
  void sendGiftFromAdmin(const Value& gift, int userId);

  // Orders, which go out as slash commands. A mute lasts so many minutes.
  void playerBan(int userId, const std::string& reason = {});
  void playerUnban(int userId);
  void playerMute(int userId, double duration = 60, const std::string& reason = {});
  void playerUnmute(int userId);
  void playerBanDeviceAll(int userId, const std::string& reason = {});
  void playerUnbanDeviceAll(int userId);
  void deviceBan(const std::string& deviceId, const std::string& reason = {});
  void deviceUnban(const std::string& deviceId);
  void deleteMessageAll(int userId);
  void deleteMessage(int messageId);
  void deletePrivateMessage(int messageId);
  static bool isDeviceId(std::string_view text);  // one word, as a command needs it
  // The chat tells of every line of the system. The first after an order is its outcome.
  void hearSystem(const std::optional<std::string>& text);

 private:
  using Query = NetServiceController::Query;
  using Then = std::function<void()>;
  void beginWait();
  void endWait();
  // Sets the limit of the next answer. The test that it returns holds once, if that answer is still awaited.
  std::function<bool()> expect(Then onSilence, double limit = kWait);
  void ask(const Query& query, std::function<void(const Value& reply)> take, const Then& onSilence,
           double limit = kWait);
  void giveUp();

  void loadListPage(const ListLoad& load, int page);
  void finishList(const ListLoad& load, bool isWhole);
  // A history of one player. It ends with an empty page, and each begins when the one before has ended.
  struct History {
    protocol::ServiceCommand command;
    int loadCount, loadLimit;
    std::function<void(Value row)> take;
  };
  void loadHistories(int userId, std::vector<History> histories, const Then& done, int page = 1);
  void search(const std::string& text, size_t step, size_t end);
  void remove(protocol::ServiceCommand command, int id, const Then& done);
  void order(int level, const std::string& command);

  engine::Timer timerLoad_;
  int loadNumber_ = 0;  // of the one answer that still counts
};

namespace main {
inline Slot<Moderator> moderator;
}

}  // namespace vastel
