#include "services/storage/file.h"

#include "base/constants.h"
#include "base/json.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "engine/codec.h"
#include "services/storage/installation.h"

namespace vastel {

using engine::Folder;

namespace {

constexpr int kKeyLength = 20;
std::optional<std::string> savedKey(std::string_view name) {
  return installation(name, [] { return randomKey(kKeyLength); });
}

// The first segments of the paths under which downloads are kept.
constexpr std::string_view kFolders[] = {"global_map", "location",     "location_lock", "location_camp",
                                         "miniloc",    "miniloc_road", "emba_road",     "emba_miniloc",
                                         "image",      "map",          "music",         "sound",
                                         "character",  "texture",      "image_base",    "loading_screen",
                                         "equip_bg",   "random_event", "story"};

}  // namespace

File::File() { findKeys(); }

// A disk that had no room for the keys may have it later, so each use asks again until they are stored.
bool File::findKeys() {
  if (keys_) return true;
  const auto cipher = savedKey("saveKey"), vector = savedKey("saveVector"),
             signature = savedKey("saveSignature");
  if (cipher && vector && signature) keys_ = {*cipher, *vector, *signature};
  return keys_.has_value();
}

bool File::check(std::string_view name, Folder folder) const { return engine::fileExists(name, folder); }

std::optional<std::string> File::load(std::string_view name, Folder folder) const {
  return engine::readFile(name, folder);
}

bool File::save(std::string_view name, std::string_view text, Folder folder) {
  if (folder == Folder::documents)
    if (const auto refused = refused_.find(name); refused != refused_.end()) {
      if (check(name) && setAside(name).empty()) return false;
      refused_.erase(refused);
    }
  return engine::writeFile(name, text, folder);
}

bool File::remove(std::string_view name, Folder folder) {
  return engine::fileExists(name, folder) && engine::removeFile(name, folder);
}

bool File::saveBase64(std::string_view name, std::string_view text, Folder folder) {
  const bool isWritten =
      findKeys() &&
      save(name, engine::toBase64(engine::encryptAes(text, keys_->cipher, keys_->vector)), folder);
  if (isWritten)
    writtenSinceTold_.emplace(name);
  else if (!isFailureTold_ || writtenSinceTold_.contains(name))
    tellFailure();
  return isWritten;
}

std::optional<std::string> File::loadBase64(std::string_view name, Folder folder) {
  const std::optional<std::string> text = load(name, folder);
  if (!text) return {};
  const std::optional<std::string> cipher = engine::fromBase64(*text);
  std::optional<std::string> plain =
      cipher && findKeys() ? engine::decryptAes(*cipher, keys_->cipher, keys_->vector) : std::nullopt;
  if (!plain && folder == Folder::documents) refuse(name);
  return plain;
}

bool File::saveRecord(std::string_view name, const Value& record) { return saveBase64(name, toJson(record)); }

Value File::loadRecord(std::string_view name) {
  const std::optional<std::string> text = loadBase64(name);
  if (!text) return {};
  Value record = fromJson(*text);
  if (record.isTable()) return record;
  refuse(name);
  return {};
}

void File::refuse(std::string_view name) { refused_.emplace(name); }

Value File::cryptoLoad(std::string_view name, int slot) {
  const std::optional<std::string> text = load(name);
  if (!text || !findKeys()) return {};
  const size_t first = text->find('\n');
  if (first == std::string::npos) return {};
  const std::string_view content = std::string_view(*text).substr(first + 1);
  const std::string_view line = content.substr(0, content.find('\n'));
  const std::string_view signature = std::string_view(*text).substr(0, first);
  if (!TEST_BUILD && !engine::isEqualSecret(signature, engine::hmacSha512(line, keys_->signature))) return {};
  Value record = fromJson(line);
  const bool isOfSlot = !slot || !record["slotId"] || record["slotId"].whole() == slot;
  return record.isTable() && isOfSlot && (!checkSave || checkSave(record, slot)) ? record : Value();
}

void File::verifyFolders() {
  for (const std::string_view folder : kFolders) engine::makeFolder(folder, Folder::caches);
}

void File::tellFailure() {
  isFailureTold_ = true;
  writtenSinceTold_.clear();
  if (main::interface) main::interface->tell(tr("error"), tr("saveFailed"));
}

void LateSave::mark() {
  if (isMarked_) return;
  isMarked_ = true;
  waiting_ = engine::after(0, [this] { finish(); });
}

bool LateSave::now() {
  isMarked_ = false;
  waiting_.cancel();
  return write_();
}

void LateSave::finish() {
  if (isMarked_) now();
}

static const StartAction made("1%", "file", [](StartPause) {
  if (!main::file) main::file.make();
});
static const StartAction folders("3%", "file.verifyFolders", [](StartPause) { main::file->verifyFolders(); });

}  // namespace vastel
