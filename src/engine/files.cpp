#include "engine/files.h"

#include <dirent.h>
#include <fcntl.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>
#include <zip.h>

#include <algorithm>
#include <array>
#include <cerrno>
#include <csignal>
#include <cstring>
#include <filesystem>
#include <memory>

#include "engine/log.h"
#include "engine/time.h"

namespace engine {
namespace {

// A file is written under its name with this ending first, and takes its place when it is whole.
constexpr std::string_view kAside = ".part";
std::string asideOf(std::string_view path) { return std::string(path) + std::string(kAside); }

std::array<std::string, 3> folders;

bool staysInside(std::string_view name) {
  if (name.starts_with('/') || name.find('\0') != name.npos) return false;
  for (size_t start = 0; start <= name.size();) {
    const size_t end = std::min(name.find('/', start), name.size());
    if (name.substr(start, end - start) == "..") return false;
    start = end + 1;
  }
  return true;
}

std::optional<Handle> claim;

bool makeParents(const std::string& path) {
  std::error_code error;
  std::filesystem::create_directories(std::filesystem::path(path).parent_path(), error);
  return !error;
}

bool isStillNamed(int file, const std::string& path) {
  struct stat open, named;
  return fstat(file, &open) == 0 && stat(path.c_str(), &named) == 0 && open.st_ino == named.st_ino &&
         open.st_dev == named.st_dev;
}

int openOrMake(const std::string& path) {
  constexpr int kFlags = O_WRONLY | O_CREAT | O_CLOEXEC;
  const int file = open(path.c_str(), kFlags, 0644);
  return file < 0 && errno == ENOENT && makeParents(path) ? open(path.c_str(), kFlags, 0644) : file;
}

// Whether nobody else has the file open: only then does the system lend it out.
bool isFree(int file) {
#ifdef F_SETLEASE
  fcntl(file, F_SETSIG, SIGURG);  // the usual signal to whoever holds a loan would end the program
  return fcntl(file, F_SETLEASE, F_WRLCK) == 0 && fcntl(file, F_SETLEASE, F_UNLCK) == 0;
#else
  return false;
#endif
}

// Opens the file beside the wanted one, locked, so that two programs with one folder don't mix their bytes.
// What lies there is written over, unless somebody still reads it, or a backup keeps it under another name.
Handle openAside(const std::string& path) {
  while (true) {
    Handle file(openOrMake(path));
    if (!file && errno == EACCES && unlink(path.c_str()) == 0) continue;
    if (!file) return file;
    flock(*file, LOCK_EX);  // not every file system has locks
    if (!isStillNamed(*file, path)) continue;
    struct stat facts;
    const bool isKnown = fstat(*file, &facts) == 0;
    if (isKnown && (facts.st_size == 0 || (facts.st_nlink == 1 && isFree(*file)))) return file;
    if (unlink(path.c_str()) != 0) return Handle();
  }
}

bool writeAll(int file, std::string_view content) {
  while (!content.empty()) {
    const ssize_t count = write(file, content.data(), content.size());
    if (count < 0 && errno == EINTR) continue;
    if (count <= 0) return false;
    content.remove_prefix(count);
  }
  return true;
}

// A new name lasts only when the folder itself is written out, which not every file system can do.
bool flushFolderOf(const std::string& path) {
  const Handle folder(
      open(std::filesystem::path(path).parent_path().c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC));
  return folder && fsync(*folder) == 0;
}

}  // namespace

void setFolder(Folder folder, std::string path) {
  while (path.size() > 1 && path.ends_with('/')) path.pop_back();
  folders[size_t(folder)] = std::move(path);
}

bool claimFolder(Folder folder) {
  Handle handle(open(pathOf("", folder).c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC));
  // A file system without locks is no reason not to play.
  if (handle && flock(*handle, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK) return false;
  claim.emplace(std::move(handle));
  return true;
}

void releaseFolder() { claim.reset(); }

std::string pathOf(std::string_view name, Folder folder) {
  const std::string& root = folders[size_t(folder)];
  if (root.empty() || !staysInside(name)) return {};
  return name.empty() ? root : root + '/' + std::string(name);
}

// What a folder or a disk only withholds at the moment is there: whoever took it for missing would make it
// anew.
bool fileExists(std::string_view name, Folder folder) {
  struct stat facts;
  if (stat(pathOf(name, folder).c_str(), &facts) == 0) return S_ISREG(facts.st_mode);
  return errno != ENOENT && errno != ENOTDIR && errno != ENAMETOOLONG && errno != ELOOP;
}

std::optional<std::string> readFile(std::string_view name, Folder folder) {
  const Handle file(open(pathOf(name, folder).c_str(), O_RDONLY | O_CLOEXEC));
  struct stat facts;
  if (!file || fstat(*file, &facts) != 0 || !S_ISREG(facts.st_mode)) return {};
  std::string content(facts.st_size, '\0');
  size_t length = 0;
  while (length < content.size()) {
    const ssize_t count = read(*file, content.data() + length, content.size() - length);
    if (count < 0 && errno == EINTR) continue;
    if (count < 0) return {};
    if (count == 0) break;
    length += count;
  }
  content.resize(length);
  return content;
}

// A player's file that can't be read may hold what nobody else knows, and stays.
NewFile::NewFile(std::string_view name, Folder folder)
    : path_(name.empty() ? "" : pathOf(name, folder)), folder_(folder) {
  if (path_.empty()) {
    log("Refused to write \"" + std::string(name) + "\": it lies outside its folder");
    failure_ = EINVAL;
    return;
  }
  const Handle present(open(path_.c_str(), O_RDONLY | O_CLOEXEC));
  if (present || folder != Folder::documents || errno == ENOENT) file_ = openAside(asideOf(path_));
  if (!file_) failure_ = errno;
}

NewFile::~NewFile() {
  if (file_) unlink(asideOf(path_).c_str());
}

bool NewFile::lacksHandle() const { return failure_ == EMFILE || failure_ == ENFILE; }

// What lies aside may be the file that was replaced last, and until the folder is written out, the disk still
// knows it under its old name: then the new one takes other room.
void NewFile::add(std::string_view content) {
  if (!*this) return;
  if (size_ == 0 && folder_ == Folder::documents && !flushFolderOf(path_)) {
    unlink(asideOf(path_).c_str());
    file_ = openAside(asideOf(path_));
  }
  if (!file_ || !writeAll(*file_, content)) failure_ = errno;
  size_ += content.size();
}

void NewFile::hurry() {
#ifdef SYNC_FILE_RANGE_WRITE
  sync_file_range(*file_, 0, 0, SYNC_FILE_RANGE_WRITE);
#endif
}

// Where a file is replaced, a power cut within seconds leaves the old one or the new one, and both are whole:
// only a new name must be made to last. In the caches even that may be lost: what it named is fetched again.
bool NewFile::keep() {
  if (*this && (ftruncate(*file_, static_cast<off_t>(size_)) != 0 || fdatasync(*file_) != 0 || !takePlace()))
    failure_ = errno;
  if (!*this) {
    if (!path_.empty()) logOnce("Cannot write " + path_ + ": " + std::strerror(failure_));
    return false;
  }
  file_.close();
  return !isFirst_ || folder_ == Folder::caches || flushFolderOf(path_) || errno != EIO;
}

// The player's files change places with their forerunners, whose room on the disk the next save takes: that
// is quicker than to give it back and to find another.
bool NewFile::takePlace() {
  const std::string aside = asideOf(path_);
  struct stat facts;
  isFirst_ = lstat(path_.c_str(), &facts) != 0;
#ifdef RENAME_EXCHANGE
  if (folder_ == Folder::documents && !isFirst_ && S_ISREG(facts.st_mode) &&
      renameat2(AT_FDCWD, aside.c_str(), AT_FDCWD, path_.c_str(), RENAME_EXCHANGE) == 0)
    return true;
#endif
  return rename(aside.c_str(), path_.c_str()) == 0;
}

bool writeFile(std::string_view name, std::string_view content, Folder folder) {
  NewFile file(name, folder);
  file.add(content);
  return file.keep();
}

bool removeFile(std::string_view name, Folder folder) {
  const std::string path = pathOf(name, folder);
  if (path.empty()) return false;
  const std::string aside = asideOf(path);
  const Handle old(open(aside.c_str(), O_RDONLY | O_CLOEXEC));
  const bool isBeingWritten = old && flock(*old, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK;
  if (!isBeingWritten) unlink(aside.c_str());
  return unlink(path.c_str()) == 0;
}

// It is renamed, even where the folder can't be written out.
bool renameFile(std::string_view from, std::string_view to, Folder folder) {
  const std::string target = pathOf(to, folder);
  const bool isRenamed = fileExists(from, folder) && !target.empty() &&
                         rename(pathOf(from, folder).c_str(), target.c_str()) == 0;
  if (isRenamed) flushFolderOf(target);
  return isRenamed;
}

bool makeFolder(std::string_view name, Folder folder) {
  const std::string path = pathOf(name, folder);
  std::error_code error;
  if (!path.empty()) std::filesystem::create_directories(path, error);
  return !path.empty() && std::filesystem::is_directory(path, error);
}

std::vector<std::string> listFiles(std::string_view name, Folder folder) {
  std::vector<std::string> names;
  std::error_code error;
  for (const auto& entry : std::filesystem::directory_iterator(pathOf(name, folder), error))
    if (entry.is_regular_file(error) && !entry.path().native().ends_with(kAside))
      names.push_back(entry.path().filename());
  std::sort(names.begin(), names.end());
  return names;
}

namespace {

// An archive that is being unpacked, a few entries in a frame, so that the screen keeps moving.
struct Unpacking {
  std::unique_ptr<zip_t, decltype(&zip_discard)> archive;
  std::vector<std::string> entries;
  std::function<void(bool)> done;
  size_t next = 0;
  bool isWhole = true;
};

// None when the entry is missing, cut or does not match its checksum.
std::optional<std::string> readEntry(zip_t* archive, const std::string& name) {
  zip_stat_t facts;
  if (!archive || zip_stat(archive, name.c_str(), 0, &facts) != 0 || !(facts.valid & ZIP_STAT_SIZE))
    return {};
  const std::unique_ptr<zip_file_t, decltype(&zip_fclose)> file(zip_fopen(archive, name.c_str(), 0),
                                                                &zip_fclose);
  if (!file) return {};
  std::string content(facts.size, '\0');
  char beyond;
  if (zip_fread(file.get(), content.data(), content.size()) != zip_int64_t(content.size()) ||
      zip_fread(file.get(), &beyond, 1) != 0)
    return {};
  return content;
}

constexpr size_t kEntriesInAFrame = 8;

void unpack(Unpacking& job, const std::string& name) {
  const auto content = readEntry(job.archive.get(), name);
  if (!content) log("Cannot unpack " + name);
  if (!content || !writeFile(name, *content, Folder::caches)) job.isWhole = false;
}

void unpackNext(const std::shared_ptr<Unpacking>& job) {
  const size_t end = std::min(job->next + kEntriesInAFrame, job->entries.size());
  while (job->next < end) unpack(*job, job->entries[job->next++]);
  if (end < job->entries.size())
    after(0, [job] { unpackNext(job); });
  else if (job->done)
    job->done(job->isWhole);
}

}  // namespace

void extractZip(std::string_view archive, std::vector<std::string> entries, std::function<void(bool)> done) {
  const std::string path = pathOf(archive, Folder::resources);
  zip_t* opened = zip_open(path.c_str(), ZIP_RDONLY, nullptr);
  if (!opened) log("Cannot open the archive " + std::string(archive));
  auto job = std::make_shared<Unpacking>(
      Unpacking{{opened, &zip_discard}, std::move(entries), std::move(done), 0, opened != nullptr});
  after(0, [job] { unpackNext(job); });
}

}  // namespace engine
