#pragma once

#include <initializer_list>
#include <stdexcept>
#include <string>
#include <vector>

#include "base/value.h"

struct sqlite3;

namespace vastel::local {

struct DamagedFile : std::runtime_error {
  using std::runtime_error::runtime_error;
};

// One SQLite file. What a statement has changed outside a transaction is on the disk when it returns. Every
// failure is a std::runtime_error, that of a file which is no database or holds nonsense a DamagedFile.
class Database {
 public:
  // The schema runs at every opening, so it says "IF NOT EXISTS".
  Database(const std::string& path, const char* schema);
  ~Database();
  Database(const Database&) = delete;

  // A statement is a literal; whatever comes from outside is bound to its question marks. Rows are records by
  // column name.
  using Parameters = std::initializer_list<Value>;
  std::vector<Value> rows(const char* statement, Parameters parameters = {});
  Value row(const char* statement, Parameters parameters = {});   // the first; nothing when there is none
  int change(const char* statement, Parameters parameters = {});  // how many rows it changed
  void checkWhole();                                              // reads the whole file; throws DamagedFile
  // All that the work changes, or nothing.
  void transaction(const std::function<void()>& work);
  // The same without waiting for the disk: it outlives the program, but perhaps not a power cut.
  void lightTransaction(const std::function<void()>& work);

 private:
  void execute(const char* statements);
  sqlite3* file_ = nullptr;
};

}  // namespace vastel::local
