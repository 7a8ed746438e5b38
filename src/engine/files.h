#pragma once

#include <functional>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/handle.h"

// The three folders that a program may use, and whole-file access to them. Names are relative, with forward
// slashes; one that would leave its folder is refused.
namespace engine {

enum class Folder : uint8_t {
  resources,  // what the game ships; only editors of the content write here
  documents,  // the player's own files
  caches,     // what can be fetched or made again
};

void setFolder(Folder folder, std::string path);
std::string pathOf(std::string_view name, Folder folder);
// Takes one folder for this program alone, until it is released or the program ends in whatever way. False
// when another has it.
bool claimFolder(Folder folder);
void releaseFolder();

bool fileExists(std::string_view name, Folder folder = Folder::documents);  // even if it can't be read
std::optional<std::string> readFile(std::string_view name, Folder folder = Folder::documents);
// Replaces the whole file or nothing, whenever the program is killed: written aside, flushed, renamed. Makes
// its folder when that is missing. Beside a player's file stays the one before it, over which the next is
// written.
class NewFile {
 public:
  explicit NewFile(std::string_view name, Folder folder = Folder::documents);
  NewFile(const NewFile&) = delete;
  ~NewFile();
  // Whether all has worked so far.
  explicit operator bool() const { return failure_ == 0; }
  bool lacksHandle() const;  // as many files are open as may be
  void add(std::string_view content);
  // Lets the disk begin with what there is, while the rest is made.
  void hurry();
  // Puts it into its place; without this the old file stays. False when any of it did not work.
  bool keep();

 private:
  bool takePlace();
  const std::string path_;
  const Folder folder_;
  Handle file_;
  size_t size_ = 0;
  bool isFirst_ = false;  // of its name
  int failure_ = 0;
};
// The same with all of its content at once.
bool writeFile(std::string_view name, std::string_view content, Folder folder = Folder::documents);
bool removeFile(std::string_view name, Folder folder = Folder::documents);
bool renameFile(std::string_view from, std::string_view to, Folder folder = Folder::documents);
bool makeFolder(std::string_view name, Folder folder = Folder::documents);
std::vector<std::string> listFiles(std::string_view name, Folder folder = Folder::documents);

// Takes the named entries of an archive in the resources folder out into the caches folder, then calls done
// with whether all of them are there.
void extractZip(std::string_view archive, std::vector<std::string> entries, std::function<void(bool)> done);

}  // namespace engine
