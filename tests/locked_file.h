#pragma once

#include <gtest/gtest.h>
#include <linux/capability.h>
#include <sys/syscall.h>
#include <unistd.h>

#include <filesystem>
#include <string>

#include "engine/files.h"

// Closes a file of the documents folder to this program for as long as it lives. Root, who reads everything,
// does without that right meanwhile.
class LockedFile {
 public:
  explicit LockedFile(const std::string& name) : path_(engine::pathOf(name, engine::Folder::documents)) {
    EXPECT_EQ(syscall(SYS_capget, &header_, rights_), 0);
    __user_cap_data_struct fewer[2] = {rights_[0], rights_[1]};
    fewer[0].effective &= ~(1u << CAP_DAC_OVERRIDE | 1u << CAP_DAC_READ_SEARCH);
    EXPECT_EQ(syscall(SYS_capset, &header_, fewer), 0);
    std::filesystem::permissions(path_, std::filesystem::perms::none);
  }
  ~LockedFile() {
    syscall(SYS_capset, &header_, rights_);
    std::error_code isMoved;
    std::filesystem::permissions(path_, std::filesystem::perms::owner_all, isMoved);
  }
  LockedFile(const LockedFile&) = delete;

 private:
  std::string path_;
  __user_cap_header_struct header_{_LINUX_CAPABILITY_VERSION_3, 0};
  __user_cap_data_struct rights_[2]{};
};

// Lets nothing take the place of that file, as a full disk would: a folder lies where it would be written
// first.
inline void blockWrites(const std::string& name) {
  engine::removeFile(name + ".part");
  engine::makeFolder(name + ".part");
}
inline void unblockWrites(const std::string& name) {
  std::filesystem::remove(engine::pathOf(name + ".part", engine::Folder::documents));
}
