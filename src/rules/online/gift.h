#pragma once

#include <functional>
#include <string>

#include "base/access.h"
#include "base/value.h"
#include "engine/time.h"
#include "protocol/qal_engine.h"

namespace vastel {

// Parcels between players. One gives all that lies on his ground, the server keeps it, and the other has it
// put down where he stands. Those that wait are the `giftList` of main::server: {id, giftId, name, content,
// timeLeft}, the content a list of {item id, quantity, wear list}.
//
// Goods leave the giver's save before they are sent, and come back only if the server says no. A gift
// that is being taken stands in the `giftTakeTable` of the taker's save until the server has answered,
// however late and on whichever connection; its goods replace it there in one write.
class NetGiftController {
 public:
  explicit NetGiftController(protocol::QalEngine& engine);
  ~NetGiftController();

  // The server's word on whether it would do it. Silence is an error with the code 1. A check that another of
  // its kind has replaced never calls back.
  struct Verdict {
    bool isError = false;
    int errorCode = 0;
  };
  using Checked = std::function<void(const Verdict&)>;
  void checkSend(int userId, Checked done);
  void checkTake(int giftId, Checked done);

  // These tell the player themselves how it went.
  void send(int userId);
  void take(int giftId);
  void discard(int giftId);
  // For moderators: sends entries that come from nowhere, and waits for nothing.
  void sendChooseUser(const Value& entries, int userId);
  void clean();

  // The game's own checks.
  static Access checkClientAction();
  static Access checkClientSend(int userId);  // 0: nobody
  Access checkClientTake(int giftId) const;

  Value getGift(int giftId) const;
  std::string getGiftText(int giftId) const;
  // Lists of {item id, quantity}: what the player would get, and what was sent, also of a history's `data`.
  static Value getItemList(const Value& gift);
  static Value getOriginalItemList(const Value& gift);

 private:
  // One exchange of a kind at a time, which ends once: by its answer, its time limit or its connection.
  struct Wait {
    engine::Timer limit;
    Checked done;
    int number = 0;
    void end(const Verdict& verdict);
  };
  template <class Request>
  void ask(Wait& wait, const Request& request, Checked done);

  void onGifts(const protocol::NetGiftInfoEvent& event);
  void onDisconnected();
  bool askToTake(int giftId);
  void onTaken(int giftId, bool isGiven);
  void forget(int giftId);
  void publish() const;

  protocol::QalEngine& engine_;
  Value gifts_ = Value::table();
  Wait sendCheck_, sending_, takeCheck_;
  engine::Timer takeLimit_;
  int takingId_ = 0;             // the gift behind "loading"
  bool isNewConnection_ = true;  // what the last one left unanswered has not been asked again yet
};

}  // namespace vastel
