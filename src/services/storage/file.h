#pragma once

#include <functional>
#include <optional>
#include <set>
#include <string>
#include <string_view>

#include "base/json.h"
#include "base/slot.h"
#include "base/value.h"
#include "engine/alongside.h"
#include "engine/files.h"

namespace vastel {

// The game's files: whole texts, and the encrypted form that holds the profile and the saves. A write
// replaces the whole file or nothing and answers whether it worked; the player hears once when a save did
// not, and again when a file fails that has been written since. Nothing is encrypted before its keys are on
// the disk.
//
// A file that exists but was not taken (damaged, foreign, closed to us) is never written over: it keeps its
// place until the next save under its name, and is then moved aside first.
class File {
 public:
  File();

  bool check(std::string_view name, engine::Folder folder = engine::Folder::documents) const;
  std::optional<std::string> load(std::string_view name,
                                  engine::Folder folder = engine::Folder::documents) const;
  bool save(std::string_view name, std::string_view text, engine::Folder folder = engine::Folder::documents);
  bool remove(std::string_view name, engine::Folder folder = engine::Folder::documents);

  // The encrypted form: AES-256-CBC in one run of Base64.
  bool saveBase64(std::string_view name, std::string_view text,
                  engine::Folder folder = engine::Folder::documents);
  std::optional<std::string> loadBase64(std::string_view name,
                                        engine::Folder folder = engine::Folder::documents);
  // The same with a record, from and to the documents folder. What is damaged reads as nothing.
  bool saveRecord(std::string_view name, const Value& record);
  Value loadRecord(std::string_view name);
  // Whether a file of the documents folder is there and can't be opened, perhaps for a moment only: nobody
  // goes on without it unasked.
  bool isLocked(std::string_view name) const;
  // For a record that its owner does not take, such as one of another account.
  void refuse(std::string_view name);

  // The older form of slot saves: a signature, then the record. Reads it only for the slot that it belongs to
  // (0: any) and when checkSave accepts it.
  Value cryptoLoad(std::string_view name, int slot = 0);
  std::function<bool(const Value& record, int slot)> checkSave;

  // Tells the player which files have been moved aside since he heard of it last.
  void tellOfSetAside();
  // The message of a failed save was swept off the screen, perhaps unread: the next failure is told again.
  void forgetFailure() { isFailureTold_ = false; }

  // Makes the folders of the caches into which downloads go.
  void verifyFolders();

 private:
  struct Keys {
    std::string cipher, vector, signature;
  };
  // Gives away pieces of a text and answers what is left.
  using MakeText = std::function<std::string(const TakePiece& take)>;
  bool findKeys();
  bool write(std::string_view name, engine::Folder folder, const std::function<void(engine::NewFile&)>& fill);
  bool saveCiphered(std::string_view name, engine::Folder folder, const MakeText& make);
  bool makeRoom(std::string_view name);
  void tellFailure(std::string_view name);
  std::optional<Keys> keys_;
  std::set<std::string, std::less<>> refused_, writtenSinceTold_;
  bool isFailureTold_ = false;
  engine::Alongside writing_, ciphering_;
};

namespace main {
inline Slot<File> file;
}

}  // namespace vastel
