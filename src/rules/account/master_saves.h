#pragma once

#include <functional>

#include "base/value.h"

namespace vastel {

// Told the `data` of the master server's reply: nothing after any failure.
using MasterReply = std::function<void(const Value& data)>;
constexpr double kMasterWait = 20000;  // milliseconds until a request counts as failed

struct Upload {
  bool isIgnore = false;   // replaces the cloud copy even when that was played longer, or is of another game
  bool isMessage = false;  // the player hears how it went
};
// Whose saves: the player's own when left out.
struct SlotDownload {
  int slot = 0;
  Value user = {}, login = {};
  double limit = kMasterWait;
};
struct WholeDownload {
  Value user = {}, login = {};
  bool loading = false;   // the player waits behind the screen "loading"
  Key interface = {};     // opens when the saves have come
  bool saveData = false;  // they replace those of the device
  double limit = kMasterWait;
  MasterReply callback = {};  // {profile, data1, data2, data3}
};

// Carries saves to the cloud and back. It decides nothing: which copy stays is the matter of main::server.
class MasterSavesController {
 public:
  // Makes account and device known, which brings the player's number. Calls back whatever the outcome.
  void silenceAuth(std::function<void()> done = {});
  void saveSlot(const Upload& how, int slot, const Value& payload);  // {data, profile}
  void save(const Upload& how);
  void loadSlot(const SlotDownload& which, MasterReply done);  // {data, profile}
  // Keeps what is sound of the whole cloud save in main::server, from where saveToDrive writes it.
  void load(WholeDownload how);
  void saveToDrive(bool isMessage = false);
};

}  // namespace vastel
