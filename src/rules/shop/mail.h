#pragma once

#include <vector>

#include "base/slot.h"
#include "base/value.h"

namespace vastel {

// What is sent, and by whom: "shop", "offer", "daily", "promocode", "levelUp".
struct Parcel {
  Value item;  // {item, quantity}
  Key category = {};
  Value rewardId = {}, shopId = {};
};
// Which letters; without anything, all.
struct MailFilter {
  Key category = {};
  Value rewardId = {};
  bool isServer = false;
};

// Goods that wait to be taken. A letter is {id, item, category, rewardId, shopId, timeAdd} in the character's
// `mailItemList`; those that the master server holds for the player have `isServer` and are never saved. The
// two kinds count their ids apart. The last hundred that were taken stay in `mailTakeList`.
class Mail {
 public:
  static bool checkHaveObj(const Value& info, const MailFilter& filter);
  std::vector<Value> getHaveInfoList(const MailFilter& filter = {}) const;  // the server's last

  Value newInfoObj(const Parcel& parcel);
  // However many wait already: only the shop minds a full mail.
  void addItemInfo(const Parcel& parcel);
  // The day's caps belong to all games: if the last survivor has left them, they wait for the new one.
  void inherit(const Value& lastSurvivor);
  void removeItemInfo(const Value& info);
  void removeItemAll(const MailFilter& filter);  // never those of the server

  bool checkTakeItemInfo(const Value& /*info*/) const { return true; }
  // Hands the goods over and saves; nothing happens for a letter that was taken.
  void takeItemInfo(Value info);
  // Asks the server for its letter first.
  void takeItemServer(Value info);
  void verifyLoadServer();

 private:
  void hearList(const Value& records);
  std::vector<Value> fromServer_;
};

namespace main {
inline Slot<Mail> mail;
}

}  // namespace vastel
