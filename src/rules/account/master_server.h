#pragma once

#include <string>
#include <string_view>

#include "base/slot.h"
#include "rules/account/master_line.h"
#include "rules/account/master_purchases.h"
#include "rules/account/master_saves.h"

namespace vastel {

// Redeems a code that the player has typed, one in twelve hours, and tells him when it did not work.
class MasterPromocodeController {
 public:
  void use(std::string_view code);
  // Asks for the gifts of codes that a game which ended has not had; for the start of a game.
  void askAgain();
};

// A moderator's PIN, kept in the profile, and the key that it buys for this run.
class MasterPinCodeController {
 public:
  const std::string& key() const { return key_; }
  bool isValid() const;
  void validate(std::function<void(bool isValid)> done);
  void set(std::string_view pin);
  std::string get() const;

 private:
  std::string key_;
};

// The game's one client of the master server. Every operation calls back exactly once, in a later frame, and
// shows nothing itself.
class MasterServerController {
 public:
  MasterLine line;
  MasterSavesController saves;
  MasterPromocodeController promocodes;
  MasterPinCodeController pincode;
  MasterPurchaseController purchases;

  void getSettings(MasterReply done = {});  // {servers}
  void getTime(MasterReply done);           // {time}; also sets `access` of main::server

  void authSave(const Value& record, MasterReply done);  // {user_id}; sets `isSaveTooLarge` of main::server
  void authLoad(const Value& record, MasterReply done, double limit = kMasterWait);  // {id, name, save}
  void changeName(const Value& record, MasterReply done);  // {name, name_updated} or {name, available}
  // Under the same number the server gives the same present again. {present}, or an empty table when it gives
  // none.
  void promocode(std::string_view code, std::string_view number, MasterReply done);
  void validatePincode(std::string_view pin, MasterReply done);  // {key}
  void validatePurchase(const Value& record, MasterReply done);  // {order_id, succesfull}
  void validatePurchaseHuawei(const Value& record, MasterReply done);

  // A list of {id, item_id, item_quantity, states, time_added}.
  void loadMailList(MasterReply done, int status = 0);
  // Answers {info, status} or {isError}. A letter that was given is then confirmed, and the server forgets
  // it.
  void takeMail(const Value& info, MasterReply done, int status = 1);

  // For moderators. They are told the reply's text as it came; nothing when none came.
  void searchUserById(std::string_view id, MasterReply done) { search("MASTER_SEARCH_USER_ID", id, done); }
  void searchUserByAccount(std::string_view login, MasterReply done) {
    search("MASTER_SEARCH_USER_ACCOUNT", login, done);
  }
  void searchUserByName(std::string_view name, MasterReply done) {
    search("MASTER_SEARCH_USER_NAME", name, done);
  }
  void searchUserByDevice(std::string_view id, MasterReply done) {
    search("MASTER_SEARCH_USER_DEVICE", id, done);
  }

 private:
  void search(Key link, std::string_view value, MasterReply done);
};

namespace main {
inline Slot<MasterServerController> masterServer;
}

}  // namespace vastel
