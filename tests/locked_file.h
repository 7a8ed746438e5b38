#pragma once

#include <gtest/gtest.h>
#include <sys/prctl.h>
#include <unistd.h>

#include <filesystem>
#include <string>

#include "engine/files.h"

// Closes a file of the documents folder to this program for as long as it lives. Root reads everything, so he
// is somebody else meanwhile, who owns the test's folders.
class LockedFile {
 public:
  explicit LockedFile(const std::string& name)
      : isRoot_(geteuid() == 0), path_(engine::pathOf(name, engine::Folder::documents)) {
    namespace fs = std::filesystem;
    constexpr uid_t kNobody = 65534;
    const fs::path home = fs::path(engine::pathOf("", engine::Folder::documents)).parent_path();
    if (isRoot_) {
      EXPECT_EQ(chown(home.c_str(), kNobody, -1), 0);
      for (const auto& entry : fs::recursive_directory_iterator(home))
        EXPECT_EQ(lchown(entry.path().c_str(), kNobody, -1), 0);
      EXPECT_EQ(setresuid(kNobody, kNobody, 0), 0);
    }
    fs::permissions(path_, fs::perms::none);
  }
  ~LockedFile() {
    if (isRoot_) {
      EXPECT_EQ(setresuid(0, 0, 0), 0);
      prctl(PR_SET_DUMPABLE, 1);  // or the search for leaks may not look
    }
    std::error_code isMoved;
    std::filesystem::permissions(path_, std::filesystem::perms::owner_all, isMoved);
  }
  LockedFile(const LockedFile&) = delete;

 private:
  bool isRoot_;
  std::string path_;
};
