#pragma once

#include <stdlib.h>

#include <filesystem>
#include <string>

#include "engine/files.h"

// Empty folders for documents and caches that a test has to itself; gone with it. They lie in memory where
// that is possible, because the game flushes what it writes.
class OwnFolders {
 public:
  OwnFolders() {
    const std::filesystem::path memory = "/dev/shm";
    const auto folder = std::filesystem::exists(memory) ? memory : std::filesystem::temp_directory_path();
    std::string path = (folder / "vastel-XXXXXX").string();
    root_ = mkdtemp(path.data());
    engine::setFolder(engine::Folder::documents, root_ + "/documents");
    engine::setFolder(engine::Folder::caches, root_ + "/caches");
    engine::makeFolder("");
    engine::makeFolder("", engine::Folder::caches);
  }
  ~OwnFolders() { std::filesystem::remove_all(root_); }
  OwnFolders(const OwnFolders&) = delete;
  const std::string& root() const { return root_; }

 private:
  std::string root_;
};
