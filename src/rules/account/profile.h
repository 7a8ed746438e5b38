#pragma once

#include "base/registry.h"
#include "services/storage/late_save.h"

namespace vastel {

// What belongs to the player on this device and not to one save: caps, online identity, devices, purchases,
// counters of sessions and days, the rating prompt. Encrypted, with a twin that is written together with the
// twins of the saves.
class Profile : public Registry {
 public:
  Profile();
  ~Profile() override;

  // `continue`: reads the record and makes it the profile.
  void prepare();
  // Refreshes identity and device.
  void update();
  Value loadProfileFile();
  bool saveProfileFile(const Value& record);
  // Writes the record in the next frame, however many ask for it; saveNow at once, with the result. Neither
  // does while the survivor can't be written.
  void save();
  bool saveNow();
  bool backup();  // with the record itself, which is never the older one
  // The record as it travels with saves and uploads: without the moderator's PIN.
  Value getCopy() const;
  // Becomes the profile from the cloud, but for the PIN and the consent given on this device.
  void takeCloudCopy(const Value& cloud);
  // With another account comes that one's record; this one waits beside it until its own account is back.
  void changeOwner(const Value& login);
  // Takes in another copy, from a loaded save or the cloud: the record with more play time stays, with what
  // the other one knew and had gained.
  void toMerge(const Value& other);

  double getCaps() const;
  void setCaps(double caps);
  void addCaps(double caps) { setCaps(getCaps() + caps); }
  void spendCaps(double caps) { setCaps(getCaps() - std::max(caps, 0.0)); }
  double getDonateCapsAll() const;
  Value getDeviceList() const;

  void versionSwitch();

  // The request to rate the game: once a day at most, after something good has happened.
  bool checkAccessVote() const;
  void openVote();
  void voteRate(double rate, bool isStore);

  // Links that opened the game and are not yet rewarded.
  void addDeplink(const Value& link);
  bool checkDeeplink() const { return get("deeplinkList").length() > 0; }

  void tick10() override;  // about once a second
  void newSession(double now, double before, double gap);

 private:
  bool write();
  void notePhone();
  void noteDay();
  bool isRead_ = false;  // until then the table is not the player's record, and is never written
  LateSave late_;
};

namespace main {
inline Slot<Profile> profile;
}

}  // namespace vastel
