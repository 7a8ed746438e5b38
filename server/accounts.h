#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "database.h"

namespace vastel::local {

// All that the server remembers: players, their cloud saves and letters, promo codes and orders. A user is
// the record {id, account_uid, device_uid, name, level, created_timestamp, updated_timestamp}, or nothing;
// times are seconds. The same file holds the game server's chat, gifts and punishments.
class Accounts {
 public:
  explicit Accounts(const std::string& path);
  Database database;

  static constexpr size_t kLongestId = 256;  // the bytes of a login, or of a device's id
  enum class By { id, account, device, name };
  std::vector<Value> findAll(By field, const Value& value);
  Value find(By field, const Value& value);
  // The user of a login. A new one gets the name that he asks for, with his number when it is taken.
  Value signIn(std::string_view login, std::string_view device, std::string_view name, double time);

  // Up to 24 letters, digits and a few signs, each of them seen, but not what the system calls itself. Who
  // has another from earlier keeps it.
  static bool isName(std::string_view name);
  static constexpr int kLongestName = 24;
  // What a reader takes a name for, whatever alphabet its letters are from. Nobody gets one that looks like
  // another's.
  static std::string lookOf(std::string_view name);
  bool isNameFree(std::string_view name, const Value& userId);
  bool rename(const Value& userId, std::string_view name);

  // Keeps a record as the JSON text {data}; slot 0 holds the profile. Without force a copy stays that was
  // played longer, or is of another game: between two games only the player chooses. False for the latter.
  bool keepSave(const Value& userId, int slot, const Value& data, const Value& text, bool isForced);
  Value getSave(const Value& userId, int slot);            // the `data`
  std::string getSaveText(const Value& userId, int slot);  // the same as JSON; empty when there is none

  // Level 0 takes the rights away. False when there is no such user.
  bool setModerator(const Value& userId, int level, std::string_view pin);
  // The key that a moderator's PIN opens; empty for a wrong one. With another PIN he has another key.
  std::string getKey(const Value& userId, std::string_view pin);
  bool isKey(std::string_view key);
  // What a moderator is told in the place of a player's login: it serves to rename that player, and for
  // nothing else.
  static std::string standInFor(const Value& userId, std::string_view key);
  bool isStandIn(const Value& userId, std::string_view text);

  // `present` is the JSON list of grants; a code of 0 uses never runs out. Capitals make no difference.
  void addCode(std::string_view code, std::string_view present, int uses = 0);
  // Its present. A game that gives a number of its own gets it again under that number.
  Value useCode(std::string_view code, std::string_view number = {});

  bool addLetter(const Value& userId, std::string_view itemId, double quantity, double time);
  std::vector<Value> getLetters(const Value& userId);  // {id, item_id, item_quantity, states, time_added}
  bool hasLetter(const Value& userId, const Value& id);
  void removeLetter(const Value& userId, const Value& id);

  // The number of a payment: the same one whenever it is shown again.
  double getOrder(std::string_view store, std::string_view transaction);

  // The latest time that a clock has ever shown here, this one among them: a machine may start in the year
  // 2000.
  double noteTime(double time);

 private:
  void mendTexts();
  void noteLook(const Value& userId, std::string_view name);
  void noteLooks();
  void mendLine(const Value& id, std::string_view text);
  std::vector<std::string> getKeys(const Value& level = 1);  // of all moderators from that level on
};

}  // namespace vastel::local
