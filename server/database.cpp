/*
 * Wraps one SQLite connection, turning parameters and columns to and from Value and error codes
 * into exceptions. Statements with parameters go through rows, on which row and change are built;
 * fixed texts go through execute. Work that belongs together is passed to transaction, which
 * commits it or rolls it back when it throws.
 */
#include "database.h"

#include <sqlite3.h>

#include <memory>

namespace vastel::local {

namespace {

constexpr int kBusyTime = 5000;  // the operator's commands share the file with a running server

void check(sqlite3* file, int result) {
  // Damage has its own exception type, so that a caller can tell it from other failures, such as a
  // file that stays locked.
  if (result == SQLITE_CORRUPT || result == SQLITE_NOTADB) throw DamagedFile(sqlite3_errmsg(file));
  if (result != SQLITE_OK && result != SQLITE_ROW && result != SQLITE_DONE)
    throw std::runtime_error(sqlite3_errmsg(file));
}

int bindTo(sqlite3_stmt* statement, int place, const Value& value) {
  if (value.isNumber()) return sqlite3_bind_double(statement, place, value.number());
  // Whatever is neither number nor text, a flag for instance, becomes NULL, so flags must be
  // passed as 1 or 0.
  if (!value.isText()) return sqlite3_bind_null(statement, place);
  const std::string_view text = value.text();
  // SQLITE_STATIC means that SQLite keeps no copy: the text has to outlive the statement, which
  // rows ensures by finishing it before it returns.
  return sqlite3_bind_text64(statement, place, text.data(), text.size(), SQLITE_STATIC, SQLITE_UTF8);
}

Value columnOf(sqlite3_stmt* statement, int column) {
  const int kind = sqlite3_column_type(statement, column);
  if (kind == SQLITE_NULL) return {};
  if (kind == SQLITE_INTEGER || kind == SQLITE_FLOAT) return sqlite3_column_double(statement, column);
  const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(statement, column));
  return std::string_view(text, static_cast<size_t>(sqlite3_column_bytes(statement, column)));
}

}  // namespace

Database::Database(const std::string& path, const char* schema) {
  try {
    const int opened = sqlite3_open(path.c_str(), &file_);
    check(file_, opened);
    // Set before the first statement, which may already meet a lock.
    sqlite3_busy_timeout(file_, kBusyTime);
    // Large pages: a save is written in a quarter of the calls.
    execute("PRAGMA page_size = 16384; PRAGMA wal_autocheckpoint = 500");
    // Must follow the page size, which can no longer be changed in WAL mode.
    execute("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL");
    transaction([&] { execute(schema); });
  } catch (...) {
    // The destructor does not run when a constructor throws, and SQLite hands out a connection
    // even when opening fails.
    sqlite3_close(file_);
    throw;
  }
}

Database::~Database() { sqlite3_close(file_); }

void Database::execute(const char* statements) {
  check(file_, sqlite3_exec(file_, statements, nullptr, nullptr, nullptr));
}

std::vector<Value> Database::rows(const char* text, Parameters parameters) {
  sqlite3_stmt* statement = nullptr;
  check(file_, sqlite3_prepare_v2(file_, text, -1, &statement, nullptr));
  const std::unique_ptr<sqlite3_stmt, decltype(&sqlite3_finalize)> owner(statement, &sqlite3_finalize);
  int place = 0;
  for (const Value& parameter : parameters) check(file_, bindTo(statement, ++place, parameter));
  std::vector<Value> found;
  int result;
  while ((result = sqlite3_step(statement)) == SQLITE_ROW) {
    Value& record = found.emplace_back(Value::table());
    for (int column = 0; column < sqlite3_column_count(statement); ++column)
      record.set(std::string_view(sqlite3_column_name(statement, column)), columnOf(statement, column));
  }
  // The loop also ends on an error; checking here keeps an incomplete result from being returned.
  check(file_, result);
  return found;
}

Value Database::row(const char* statement, Parameters parameters) {
  const std::vector<Value> found = rows(statement, parameters);
  return found.empty() ? Value() : found.front();
}

int Database::change(const char* statement, Parameters parameters) {
  rows(statement, parameters);
  // Counts for INSERT, UPDATE and DELETE only; after other statements it is still the number of an
  // earlier one.
  return sqlite3_changes(file_);
}

void Database::checkWhole() {
  const Value found = row("PRAGMA quick_check(1)")["quick_check"];
  if (found.text() != "ok") throw DamagedFile(found.str());
}

void Database::transaction(const std::function<void()>& work) {
  // IMMEDIATE takes the write lock at once, so waiting happens here and not halfway through the
  // work. SQLite does not nest BEGIN, so the work must not call transaction again.
  execute("BEGIN IMMEDIATE");
  try {
    work();
    execute("COMMIT");
  } catch (...) {
    // Goes past check, so that a failing rollback does not hide the first exception.
    sqlite3_exec(file_, "ROLLBACK", nullptr, nullptr, nullptr);
    throw;
  }
}

void Database::lightTransaction(const std::function<void()>& work) {
  const auto restore = [](sqlite3* file) {
    sqlite3_exec(file, "PRAGMA synchronous = FULL", nullptr, nullptr, nullptr);
  };
  // Used as a guard, not as an owner: at the end, also after an exception, it sets full syncing
  // again and leaves the connection open. In between, a power cut may cost the latest commits but
  // does not damage a WAL file.
  const std::unique_ptr<sqlite3, decltype(restore)> restorer(file_, restore);
  execute("PRAGMA synchronous = NORMAL");
  transaction(work);
}

}  // namespace vastel::local
