#pragma once

#include <chrono>
#include <list>
#include <map>
#include <string>
#include <vector>

namespace vastel::local {

using Clock = std::chrono::steady_clock;
class Guests;

// One connection, for as long as the object lives.
class Guest {
 public:
  Guest(Guests& guests, std::string sender);
  virtual ~Guest();
  Guest(const Guest&) = delete;

  const std::string& sender() const { return sender_; }
  bool isHere() const { return isListed_; }  // false once he was sent away
  Clock::duration age() const { return Clock::now() - since_; }
  virtual bool isPlayer() const { return false; }  // signed in: the last to be sent away
  virtual void cut() = 0;                          // ends the connection, and calls nobody
  virtual void lookAfter() {}                      // each second

 protected:
  void setSender(std::string sender);
  void hold(size_t bytes);  // so many are now kept for him

 private:
  friend class Guests;
  Guests& guests_;
  std::string sender_;
  const Clock::time_point since_ = Clock::now();
  size_t held_ = 0;
  std::list<Guest*>::iterator place_;  // while he is listed
  bool isListed_ = false;
};

// All who are connected. Neither places nor memory run out for a newcomer: whoever takes most of them makes
// room.
class Guests {
 public:
  static constexpr size_t kMostGames = 32;               // of one sender
  static constexpr size_t kMostOfOne = kMostGames + 16;  // connections: games also save, load and look up
  explicit Guests(size_t most) : most_(most) {}
  // False when there is no place for one more from there.
  bool makeRoomFor(const std::string& sender);
  bool mayPlay(const std::string& sender) const;  // one more from there
  void lookAfterAll();

 private:
  friend class Guest;
  void add(Guest& guest);
  void remove(Guest& guest);
  void sendAway(Guest& guest);
  void spareMemory();
  std::vector<Guest*> list() const;

  const size_t most_;
  std::map<std::string, std::list<Guest*>> all_;  // by sender, the oldest first
  size_t count_ = 0, held_ = 0;
};

}  // namespace vastel::local
