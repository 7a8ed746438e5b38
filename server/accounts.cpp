/*
 * Keeps players, saves, moderators' PINs, promo codes, letters and orders in one SQLite file,
 * mostly with a single statement per task. Opening it creates the missing tables, mends old texts
 * once and fills in missing looks, in that order. Names are given out through rename, which asks
 * isNameFree and then notes the look, so that later names are compared with it. Moderators' keys
 * are not stored but worked out from the kept digests whenever they are needed. Methods such as
 * signIn, rename and keepSave open no transaction, so a caller can group them in his own.
 */
#include "accounts.h"

#include <algorithm>

#include "base/json.h"
#include "base/text.h"
#include "deployment.h"
#include "engine/codec.h"
#include "engine/foreign_text.h"
#include "engine/text_layout.h"
#include "protocol/master.h"
#include "protocol/messages.h"
#include "save_text.h"

namespace vastel::local {

namespace {

// Runs at every start, so each statement has to do nothing when its object exists. For the same
// reason a column changed here does not reach files that already have the table. The name may be
// NULL for many users despite UNIQUE, which signIn needs for a moment, and NOCASE makes names that
// differ only in the case of ASCII letters collide.
constexpr const char* kSchema = R"(
  CREATE TABLE IF NOT EXISTS users (
    id INTEGER PRIMARY KEY AUTOINCREMENT, account_uid TEXT NOT NULL UNIQUE, device_uid TEXT,
    name TEXT UNIQUE COLLATE NOCASE, level INTEGER NOT NULL DEFAULT 0,
    created_timestamp INTEGER, updated_timestamp INTEGER);
  -- What a name is taken for; each goes with the name that it was made of.
  CREATE TABLE IF NOT EXISTS looks (user_id INTEGER PRIMARY KEY, name TEXT, look TEXT);
  CREATE INDEX IF NOT EXISTS looks_by_look ON looks (look);
  CREATE TABLE IF NOT EXISTS pins (user_id INTEGER PRIMARY KEY, salt TEXT, digest TEXT);
  CREATE TABLE IF NOT EXISTS saves (
    user_id INTEGER, slot INTEGER, time_in_game REAL, game_id TEXT, text TEXT, PRIMARY KEY (user_id, slot));
  CREATE TABLE IF NOT EXISTS codes (code TEXT PRIMARY KEY, present TEXT, uses_left INTEGER);
  CREATE TABLE IF NOT EXISTS used_codes (number TEXT PRIMARY KEY, code TEXT, present TEXT);
  CREATE TABLE IF NOT EXISTS letters (
    id INTEGER PRIMARY KEY AUTOINCREMENT, user_id INTEGER, item_id TEXT, item_quantity INTEGER,
    states INTEGER NOT NULL DEFAULT 0, time_added INTEGER);
  CREATE TABLE IF NOT EXISTS orders (
    id INTEGER PRIMARY KEY, store TEXT, transaction_id TEXT, UNIQUE (store, transaction_id));

  CREATE TABLE IF NOT EXISTS counters (name TEXT PRIMARY KEY, last INTEGER);
  CREATE TABLE IF NOT EXISTS visits (
    user_id INTEGER, device TEXT, time INTEGER, caps INTEGER, PRIMARY KEY (user_id, device));
  CREATE VIEW IF NOT EXISTS devices AS
    SELECT * FROM (SELECT user_id, device FROM visits UNION SELECT id, device_uid FROM users)
    WHERE device NOT IN ('', 'unknown');
  CREATE TABLE IF NOT EXISTS messages (
    id INTEGER PRIMARY KEY, time INTEGER, channel INTEGER, sender_id INTEGER, receiver_id INTEGER, message TEXT);
  CREATE INDEX IF NOT EXISTS messages_by_channel ON messages (channel);
  CREATE INDEX IF NOT EXISTS whispers_by_sender ON messages (sender_id) WHERE channel = 3;
  CREATE INDEX IF NOT EXISTS whispers_by_receiver ON messages (receiver_id) WHERE channel = 3;
  CREATE VIEW IF NOT EXISTS chat AS SELECT *,
    (SELECT name FROM users WHERE users.id = sender_id) AS sender_name,
    (SELECT name FROM users WHERE users.id = receiver_id) AS receiver_name FROM messages;
  -- status: 0 waits, 1 taken, 3 deleted by a moderator, 4 thrown away
  CREATE TABLE IF NOT EXISTS gifts (
    id INTEGER PRIMARY KEY AUTOINCREMENT, sender_id INTEGER, receiver_id INTEGER, data TEXT, time INTEGER,
    time_end INTEGER, status INTEGER NOT NULL DEFAULT 0, is_wanted INTEGER, taker_device TEXT, taker_visit TEXT);
  CREATE INDEX IF NOT EXISTS gifts_by_receiver ON gifts (receiver_id, status);
  CREATE VIEW IF NOT EXISTS named_gifts AS SELECT *,
    (SELECT name FROM users WHERE users.id = sender_id) AS sender_name,
    (SELECT name FROM users WHERE users.id = receiver_id) AS receiver_name FROM gifts;
  -- Each player's last gifts, from their check on, so that each is kept once if he asks again on a later
  -- visit: another of his survivors may have given something meanwhile.
  CREATE TABLE IF NOT EXISTS last_gifts (
    sender_id INTEGER, receiver_id INTEGER, digest TEXT, gift_id INTEGER, visit TEXT,
    PRIMARY KEY (sender_id, receiver_id, digest));
  -- action: 'baned' or 'muted' for a user, 'device' for the ban of a device
  CREATE TABLE IF NOT EXISTS punishments (
    id INTEGER PRIMARY KEY, action TEXT, user_id INTEGER, device TEXT, author_id INTEGER, reason TEXT,
    time INTEGER, time_end INTEGER, lifted_by INTEGER);
  CREATE INDEX IF NOT EXISTS punishments_by_user ON punishments (user_id);
  CREATE INDEX IF NOT EXISTS punishments_by_device ON punishments (device);
  CREATE VIEW IF NOT EXISTS named_punishments AS SELECT *,
    (SELECT name FROM users WHERE users.id = user_id) AS name,
    (SELECT name FROM users WHERE users.id = author_id) AS author_name FROM punishments;
)";

// A moderator's key follows from what is kept of his PIN, so that both end together.
std::string keyOf(const Value& pin) {
  // The digest depends on a fresh salt, so setting even the same PIN again gives another key.
  return engine::hmacSha512("key", pin["digest"].text()).substr(0, protocol::kAccessKeyLength);
}

}  // namespace

Accounts::Accounts(const std::string& path) : database(path, kSchema) {
  mendTexts();
  noteLooks();
}

// Once: earlier versions took names and lines that froze the games which drew them, or held signs that nobody
// sees, and took fewer letters for one another.
void Accounts::mendTexts() {
  // SQLite keeps this number in the file and starts it at 0, so a new file passes through here
  // once as well, with empty tables.
  if (database.row("PRAGMA user_version")["user_version"].number() >= 2) return;
  // Looks made by the older rules would not match those made now. A stop after this line does no
  // harm: the version is still below 2, so the next start begins again.
  database.change("DELETE FROM looks");
  noteLooks();  // or a mended name could read as one whose turn comes later
  database.transaction([&] {
    // The rows are complete before the loop begins, so renaming inside it does not disturb the
    // query.
    for (const Value& user : database.rows("SELECT id, name FROM users WHERE name IS NOT NULL")) {
      const std::string sound = engine::textPart(engine::cleanText(user["name"].text()), 1, 2 * kLongestName);
      // If the mended name belongs to somebody else or looks like his, the user's id is added: for
      // user 17, Survivor becomes Survivor#17.
      if (sound != user["name"].text() && !rename(user["id"], sound))
        rename(user["id"], sound + "#" + user["id"].str());
    }
    Value last = 0;
    while (true) {
      // Reads in portions to hold few lines in memory, each starting after the last id seen. 2500
      // messages take portions of 1000, 1000 and 500, and a fourth, empty one ends the loop.
      const std::vector<Value> lines =
          database.rows("SELECT id, message FROM messages WHERE id > ? ORDER BY id LIMIT 1000", {last});
      if (lines.empty()) break;
      for (const Value& line : lines) mendLine(line["id"], line["message"].text());
      last = lines.back()["id"];
    }
    // Inside the transaction, so that the file counts as mended only if all the changes above were
    // committed.
    database.change("PRAGMA user_version = 2");
  });
}

std::vector<Value> Accounts::findAll(By field, const Value& value) {
  // The order must be that of the enum By, whose value is the index.
  constexpr const char* kQueries[] = {
      "SELECT * FROM users WHERE id = ?", "SELECT * FROM users WHERE account_uid = ?",
      "SELECT * FROM users WHERE device_uid = ?", "SELECT * FROM users WHERE name = ?"};
  return database.rows(kQueries[static_cast<int>(field)], {value});
}

Value Accounts::find(By field, const Value& value) {
  const std::vector<Value> users = findAll(field, value);
  // Only a device can have several users, as the other three columns are unique; which of them
  // comes first is then left to SQLite.
  return users.empty() ? Value() : users.front();
}

Value Accounts::signIn(std::string_view login, std::string_view device, std::string_view name, double time) {
  // For a known login the name asked for is ignored. The record returned was read before the
  // update and so still has the previous device and time.
  if (const Value user = find(By::account, login)) {
    database.change("UPDATE users SET device_uid = ?, updated_timestamp = ? WHERE id = ?",
                    {device, time, user["id"]});
    return user;
  }
  // The user is inserted without a name, because his id may be needed to make one.
  const Value id = database.row(
      "INSERT INTO users (account_uid, device_uid, created_timestamp, updated_timestamp)"
      " VALUES (?1, ?2, ?3, ?3) RETURNING id",
      {login, device, time})["id"];
  // A name that is not allowed is replaced by Survivor. Once that is taken, user 17 becomes
  // Survivor#17.
  const std::string wanted(isName(name) ? name : "Survivor");
  if (!rename(id, wanted)) rename(id, wanted + "#" + id.str());
  return find(By::id, id);
}

void Accounts::mendLine(const Value& id, std::string_view text) {
  std::string sound = engine::cleanText(text);
  // The mark is put back after the cleaning, so that a moderator's line remains one.
  if (text.ends_with(protocol::kModeratorMark)) sound += protocol::kModeratorMark;
  if (sound != text) database.change("UPDATE messages SET message = ? WHERE id = ?", {sound, id});
}

bool Accounts::isNameFree(std::string_view name, const Value& userId) {
  // Two tests: the name itself, whatever its capitals, and its look. The user's own entries do not
  // count, so he may change only the capitals. The join leaves out looks noted for a name that
  // their owner no longer has.
  const Value owner = find(By::name, name);
  return (!owner || owner["id"] == userId) &&
         !database.row(
             "SELECT id FROM looks JOIN users ON id = user_id AND users.name = looks.name"
             " WHERE look = ? AND id != ?",
             {lookOf(name), userId});
}

bool Accounts::rename(const Value& userId, std::string_view name) {
  // OR IGNORE turns a collision with the UNIQUE name into 0 changes, so it ends as false like an
  // unknown user and not as an exception. If the server stops before the look is noted, noteLooks
  // makes up for it at the next start.
  if (!isNameFree(name, userId) ||
      database.change("UPDATE OR IGNORE users SET name = ? WHERE id = ?", {name, userId}) == 0)
    return false;
  noteLook(userId, name);
  return true;
}

void Accounts::noteLook(const Value& userId, std::string_view name) {
  // REPLACE leaves one look per user; the name stored beside it shows whether it is still the
  // current one.
  database.change("REPLACE INTO looks VALUES (?, ?, ?)", {userId, name, lookOf(name)});
}

// Of names from before looks were noted, also by an earlier server that has run here since.
void Accounts::noteLooks() {
  const std::vector<Value> users = database.rows(
      "SELECT id, name FROM users WHERE name IS NOT NULL"
      " AND NOT EXISTS (SELECT 1 FROM looks WHERE user_id = id AND looks.name = users.name)");
  // Spares the usual start a write transaction with nothing in it.
  if (users.empty()) return;
  database.transaction([&] {
    for (const Value& user : users) noteLook(user["id"], user["name"].text());
  });
}

bool Accounts::keepSave(const Value& userId, int slot, const Value& data, const Value& text, bool isForced) {
  // A first copy is simply inserted. Suppose 500 is then kept for game A: 600 of A replaces it,
  // 400 of A or 600 of B changes nothing, and force replaces it in any case. When either game_id
  // is NULL the comparison is NULL, and coalesce counts that as the same game.
  const int kept = database.change(
      "INSERT INTO saves VALUES (?1, ?2, ?3, ?4, ?5)"
      " ON CONFLICT DO UPDATE SET time_in_game = ?3, game_id = ?4, text = ?5"
      " WHERE ?6 OR (time_in_game <= ?3 AND coalesce(game_id = ?4, TRUE))",
      {userId, slot, data["timeInGame"].number(), data["gameId"], text, isForced ? 1 : 0});
  // Nothing changed can mean two things. If the kept copy is of the same game it was merely played
  // longer, which is true; otherwise the player has to choose, which is false.
  return kept > 0 ||
         database.row("SELECT slot FROM saves WHERE user_id = ? AND slot = ? AND coalesce(game_id = ?, TRUE)",
                      {userId, slot, data["gameId"]});
}

Value Accounts::getSave(const Value& userId, int slot) { return fromJson(getSaveText(userId, slot)); }

std::string Accounts::getSaveText(const Value& userId, int slot) {
  const SaveText save(
      database.row("SELECT text FROM saves WHERE user_id = ? AND slot = ?", {userId, slot})["text"]);
  return std::string(save.textOf(save["data"]));
}

bool Accounts::setModerator(const Value& userId, int level, std::string_view pin) {
  if (!find(By::id, userId)) return false;
  const std::string salt = freshKey(32);
  // Level and PIN change together. For level 0 a PIN is stored too, but getKey and getKeys ask for
  // a level above 0, so it opens nothing.
  database.transaction([&] {
    database.change("UPDATE users SET level = ? WHERE id = ?", {level, userId});
    database.change("REPLACE INTO pins VALUES (?, ?, ?)", {userId, salt, engine::hmacSha512(pin, salt)});
  });
  return true;
}

std::string Accounts::getKey(const Value& userId, std::string_view pin) {
  // An unknown user and one without rights give no row and end with the same empty key as a wrong
  // PIN.
  const Value kept = database.row(
      "SELECT salt, digest FROM pins JOIN users ON id = user_id WHERE id = ? AND level > 0", {userId});
  const bool isRight =
      kept && engine::isEqualSecret(engine::hmacSha512(pin, kept["salt"].text()), kept["digest"].text());
  return isRight ? keyOf(kept) : "";
}

std::vector<std::string> Accounts::getKeys(const Value& level) {
  std::vector<std::string> keys;
  for (const Value& pin :
       database.rows("SELECT digest FROM pins JOIN users ON id = user_id WHERE level >= max(?, 1)", {level}))
    keys.push_back(keyOf(pin));
  return keys;
}

bool Accounts::isKey(std::string_view key) {
  // Worked out anew on each call, so a changed PIN or a level taken away counts from the next
  // request on.
  const std::vector<std::string> keys = getKeys();
  return std::any_of(keys.begin(), keys.end(),
                     [key](const std::string& each) { return engine::isEqualSecret(each, key); });
}

std::string Accounts::standInFor(const Value& userId, std::string_view key) {
  // Made from the player's id and the moderator's key, so it differs from player to player and
  // ends when that key does.
  return engine::hmacSha512(userId.str(), key).substr(0, protocol::kAccessKeyLength);
}

// As with all that moderators do, nobody is renamed by one of a lower level.
bool Accounts::isStandIn(const Value& userId, std::string_view text) {
  // Only keys of moderators at or above the player's own level are tried: for a player of level 2,
  // what was made with the key of a level 1 moderator does not match.
  const std::vector<std::string> keys = getKeys(find(By::id, userId)["level"].number());
  return std::any_of(keys.begin(), keys.end(), [&](const std::string& key) {
    return engine::isEqualSecret(standInFor(userId, key), text);
  });
}

void Accounts::addCode(std::string_view code, std::string_view present, int uses) {
  database.transaction([&] {
    // The primary key tells capitals apart, so without this a code could stand twice in different
    // spelling, and useCode would change both rows.
    database.change("DELETE FROM codes WHERE code = ? COLLATE NOCASE", {code});
    database.change("INSERT INTO codes VALUES (?, ?, ?)", {code, present, uses > 0 ? Value(uses) : Value()});
  });
}

Value Accounts::useCode(std::string_view code, std::string_view number) {
  Value present;
  database.transaction([&] {
    // A number that has already used this code gets the same present without taking another use.
    present = database.row("SELECT present FROM used_codes WHERE number = ? AND code = ? COLLATE NOCASE",
                           {number, code})["present"];
    if (present) return;
    // Test and count are one statement, so the last use cannot be given twice. With uses_left at 1
    // the first call makes it 0 and returns the present; the next finds no row and returns
    // nothing. NULL minus 1 stays NULL, which is how a code without limit never runs out.
    const Value used = database.row(
        "UPDATE codes SET uses_left = uses_left - 1"
        " WHERE code = ? COLLATE NOCASE AND (uses_left IS NULL OR uses_left > 0) RETURNING present, "
        "uses_left",
        {code});
    present = used["present"];
    // A code without limit needs no note, as it can be used again anyway. The number alone is the
    // key, so using it for another code replaces the earlier note.
    if (!number.empty() && used["uses_left"].isNumber())
      database.change("REPLACE INTO used_codes VALUES (?, ?, ?)", {number, code, present});
  });
  return present;
}

bool Accounts::addLetter(const Value& userId, std::string_view itemId, double quantity, double time) {
  // Selecting from users makes sure that the receiver exists: for an unknown id no row is inserted
  // and the result is false.
  return database.change(
             "INSERT INTO letters (user_id, item_id, item_quantity, time_added)"
             " SELECT id, ?, ?, ? FROM users WHERE id = ?",
             {itemId, quantity, time, userId}) > 0;
}

std::vector<Value> Accounts::getLetters(const Value& userId) {
  return database.rows(
      "SELECT id, item_id, item_quantity, states, time_added FROM letters WHERE user_id = ? ORDER BY id",
      {userId});
}

bool Accounts::hasLetter(const Value& userId, const Value& id) {
  return database.row("SELECT id FROM letters WHERE user_id = ? AND id = ?", {userId, id}).isTable();
}

void Accounts::removeLetter(const Value& userId, const Value& id) {
  // Ids are counted across all players, so the owner belongs in the condition; another player's
  // letter stays.
  database.change("DELETE FROM letters WHERE user_id = ? AND id = ?", {userId, id});
}

double Accounts::noteTime(double time) {
  // After 1000 was noted, a clock that shows 400 still gets 1000, and one that shows 1200 moves
  // the mark to 1200.
  return database
      .row(
          "INSERT INTO counters VALUES ('time', ?)"
          " ON CONFLICT DO UPDATE SET last = max(last, excluded.last) RETURNING last",
          {time})["last"]
      .number();
}

double Accounts::getOrder(std::string_view store, std::string_view transaction) {
  // The pair is unique, so a repeated payment inserts nothing, and the query below finds the
  // number given the first time.
  database.change("INSERT OR IGNORE INTO orders (store, transaction_id) VALUES (?, ?)", {store, transaction});
  return database
      .row("SELECT id FROM orders WHERE store = ? AND transaction_id = ?", {store, transaction})["id"]
      .number();
}

}  // namespace vastel::local
