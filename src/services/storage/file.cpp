/*
 * Reads and writes the game's files, plain or encrypted, so that a file which could not be read is
 * kept and not overwritten. Saves go through write(), which fills a new file and puts it in place
 * only at the end. An encrypted file of the documents folder that fails to load leaves its name in
 * refused_, and the next write under that name moves the old file aside first. The keys come from
 * installation() and must be there before anything is ciphered or deciphered.
 */
#include "services/storage/file.h"

#include "base/constants.h"
#include "base/json.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "engine/alongside.h"
#include "engine/codec.h"
#include "services/storage/installation.h"

namespace vastel {

using engine::Folder;

namespace {

constexpr int kKeyLength = 20;
// A key already in memory is handed back for storing. A fresh random one in its place would make
// the saves written so far unreadable.
std::optional<std::string> savedKey(std::string_view name, const std::string& known) {
  return installation(name, [&] { return known.empty() ? randomKey(kKeyLength) : known; });
}

std::string pathOf(std::string_view name) { return engine::pathOf(name, Folder::documents); }

// The first segments of the paths under which downloads are kept.
constexpr std::string_view kFolders[] = {"global_map", "location",     "location_lock", "location_camp",
                                         "miniloc",    "miniloc_road", "emba_road",     "emba_miniloc",
                                         "image",      "map",          "music",         "sound",
                                         "character",  "texture",      "image_base",    "loading_screen",
                                         "equip_bg",   "random_event", "story"};

}  // namespace

File::File() {
  takeSetAside();  // by another game in this program
  findKeys();
}

// A disk that had no room for the keys may have it later, so each use asks again until they are stored. Those
// that are deleted while the game runs are stored again: the saves lie under them.
bool File::findKeys() {
  if (keys_ && isInstalled()) return true;
  const Keys known = keys_.value_or(Keys());
  const auto cipher = savedKey("saveKey", known.cipher), vector = savedKey("saveVector", known.vector),
             signature = savedKey("saveSignature", known.signature);
  // All three or none: keys_ stays as it was when one can't be had. Those already stored are found
  // again at the next try.
  if (!cipher || !vector || !signature) return false;
  keys_ = {*cipher, *vector, *signature};
  return true;
}

bool File::check(std::string_view name, Folder folder) const { return engine::fileExists(name, folder); }

std::optional<std::string> File::load(std::string_view name, Folder folder) const {
  return engine::readFile(name, folder);
}

bool File::isLocked(std::string_view name) const { return check(name) && !load(name); }

// False only when the old file is there and can't be moved. Once the place is free the refusal is
// dropped, or the next save would move aside the good file just written.
bool File::makeRoom(std::string_view name) {
  if (check(name) && setAside(name).empty()) return false;
  refused_.erase(std::string(name));
  return true;
}

// What must not be written over stays until the new file is whole, unless it is closed to us.
bool File::write(std::string_view name, Folder folder, const std::function<void(engine::NewFile&)>& fill) {
  const bool isOurs = folder == Folder::documents;
  std::optional<engine::NewFile> file(std::in_place, name, folder);
  // The new file could not be begun. Only when the old one is there but unreadable is it moved
  // aside and the start tried once more; when lacksHandle() is the reason, the old file stays
  // where it is.
  if (!*file && isOurs && !file->lacksHandle() && isLocked(name) && makeRoom(name))
    file.emplace(name, folder);
  fill(*file);
  // The refused file is moved as late as possible, after filling: if the new file fails before
  // this, the old one still stands under its name.
  if (*file && isOurs && refused_.contains(name) && !makeRoom(name)) return false;
  return file->keep();
}

bool File::save(std::string_view name, std::string_view text, Folder folder) {
  return write(name, folder, [&](engine::NewFile& file) { file.add(text); });
}

bool File::remove(std::string_view name, Folder folder) {
  return engine::fileExists(name, folder) && engine::removeFile(name, folder);
}

// While one piece of the text is made, the last is ciphered and the one before written.
bool File::saveCiphered(std::string_view name, Folder folder, const MakeText& make) {
  const bool isWritten =
      findKeys() && write(name, folder, [&](engine::NewFile& file) {
        // CBC chains each block to the one before, so a single cipher object takes all pieces in
        // order. The jobs below hold it, the file and `write` by reference, so both queues must be
        // finished before this function ends.
        engine::Encryption cipher(keys_->cipher, keys_->vector);
        const auto write = [&](const std::string& bytes) { file.add(engine::toBase64(bytes)); };
        std::string last = make([&](std::string piece) {
          ciphering_.add([&, piece = std::move(piece)]() mutable {
            writing_.add([&, bytes = cipher.add(std::move(piece))] { write(bytes); });
          });
        });
        file.hurry();
        // The order matters: ciphering jobs add the writing jobs, so ciphering ends first. Then
        // the last piece closes the cipher, and its bytes are written only after the queued ones.
        ciphering_.finish();
        const std::string end = cipher.finish(std::move(last));
        writing_.finish();
        write(end);
      });
  // If A fails, the player is told; if B fails next, nothing is said. Once A has been saved again,
  // its next failure is told, for tellFailure() has emptied the set and only this success put A
  // back.
  if (isWritten)
    writtenSinceTold_.emplace(name);
  else if (!isFailureTold_ || writtenSinceTold_.contains(name))
    tellFailure(name);
  return isWritten;
}

bool File::saveBase64(std::string_view name, std::string_view text, Folder folder) {
  return saveCiphered(name, folder, [&](const auto&) { return std::string(text); });
}

std::optional<std::string> File::loadBase64(std::string_view name, Folder folder) {
  const std::optional<std::string> text = load(name, folder);
  // A file that does not exist is no damage, so it returns before anything is refused. One that is
  // there but can't be read goes on and is treated like a damaged one.
  if (!text && !check(name, folder)) return {};
  const std::optional<std::string> cipher = engine::fromBase64(text.value_or(""));
  std::optional<std::string> plain = cipher && (keys_ || findKeys())
                                         ? engine::decryptAes(*cipher, keys_->cipher, keys_->vector)
                                         : std::nullopt;
  // A good read lifts an earlier refusal, so the next save replaces the file in the usual way.
  // Failing to get the keys counts as a refusal too, since the file may be whole.
  if (plain)
    refused_.erase(std::string(name));
  else if (folder == Folder::documents)
    refuse(name);
  return plain;
}

bool File::saveRecord(std::string_view name, const Value& record) {
  return saveCiphered(name, Folder::documents, [&](const auto& take) { return toJson(record, take); });
}

Value File::loadRecord(std::string_view name) {
  const std::optional<std::string> text = loadBase64(name);
  if (!text) return {};
  Value record = fromJson(*text);
  // loadBase64() has just lifted the refusal because the text could be deciphered. Text that holds
  // no table must therefore be refused again here.
  if (record.isTable()) return record;
  refuse(name);
  return {};
}

void File::refuse(std::string_view name) { refused_.emplace(name); }

Value File::cryptoLoad(std::string_view name, int slot) {
  const std::optional<std::string> text = load(name);
  if (!text || !(keys_ || findKeys())) return {};
  const size_t first = text->find('\n');
  if (first == std::string::npos) return {};
  // The file is read as two lines, the signature and then the record as JSON. The signature covers
  // the second line without its line end; whatever follows is ignored.
  const std::string_view content = std::string_view(*text).substr(first + 1);
  const std::string_view line = content.substr(0, content.find('\n'));
  const std::string_view signature = std::string_view(*text).substr(0, first);
  if (!TEST_BUILD && !engine::isEqualSecret(signature, engine::hmacSha512(line, keys_->signature))) return {};
  Value record = fromJson(line);
  // A record without a slotId fits any slot, and slot 0 takes any record. With slot 2, a record of
  // slot 1 reads as nothing, but its name is not refused.
  const bool isOfSlot = !slot || !record["slotId"] || record["slotId"].whole() == slot;
  return record.isTable() && isOfSlot && (!checkSave || checkSave(record, slot)) ? record : Value();
}

void File::verifyFolders() {
  for (const std::string_view folder : kFolders) engine::makeFolder(folder, Folder::caches);
}

void File::tellFailure(std::string_view name) {
  isFailureTold_ = true;
  writtenSinceTold_.clear();
  if (main::interface) main::interface->tell(tr("error"), tr("saveFailed", {{"file", pathOf(name)}}));
}

void File::tellOfSetAside() {
  std::string paths;
  for (const std::string& name : takeSetAside()) paths += (paths.empty() ? "" : "\n") + pathOf(name);
  if (!paths.empty()) main::interface->tell(tr("warning"), tr("saves.setAside", {{"file", paths}}));
}

static const StartAction fileMade("1%", "file", [](StartPause) {
  // An existing File is kept at a further start, with its keys, its refused names and what the
  // player has been told.
  if (!main::file) main::file.make();
});
static const StartAction folders("3%", "file.verifyFolders", [](StartPause) { main::file->verifyFolders(); });

}  // namespace vastel
