/*
 * Keeps small texts, such as the keys of the saves, in two JSON files that back each other up.
 * installation() reads both, puts a damaged one aside if the other is whole, takes the text from
 * the first that has it or makes it, and then fills in whichever twin lacks it. Each file carries
 * a digest of its own content, by which damage is noticed.
 */
#include "services/storage/installation.h"

#include "base/constants.h"
#include "base/json.h"
#include "engine/codec.h"
#include "engine/files.h"

namespace vastel {

namespace {

constexpr std::string_view kFile = "installation.json", kTwin = "installation_backup.json";
constexpr std::string_view kDigest = "digest";

// The digest field is emptied before hashing, since a digest can't cover itself.
std::string digestOf(const Value& texts) { return engine::md5(toJson(texts.copy().set(kDigest, {}))); }

// A file without a digest does not count as damaged; keep() adds one later.
bool isDamaged(const Value& held) { return held[kDigest] && held[kDigest].text() != digestOf(held); }

Value readTwin(std::string_view file) {
  const std::optional<std::string> text = engine::readFile(file);
  if (!text) return {};
  if (const Value read = fromJson(*text); read.isTable()) return read;
  setAside(file);
  return {};
}

// Nothing was read although the file is there. It may hold the key, so no new one may be made and
// the file must not be written.
bool isHidden(std::string_view file, const Value& held) { return !held && engine::fileExists(file); }

// Gives a text to a twin that lacks it; whether the twin holds one now.
bool keep(std::string_view file, Value held, std::string_view name, const std::string& text) {
  const bool isKnown = held[name].isText();
  if (isKnown && held[kDigest]) return true;
  if (isHidden(file, held)) return false;
  if (!isKnown) held.set(name, text);
  // When only the digest was missing, a failed write still counts as kept: the text is on the disk
  // already.
  return engine::writeFile(file, toJson(held.set(kDigest, digestOf(held)))) || isKnown;
}

}  // namespace

std::optional<std::string> installation(std::string_view name, const std::function<std::string()>& make) {
  Value first = readTwin(kFile), twin = readTwin(kTwin);
  // If both are damaged, neither is put aside and their texts are used as they stand.
  if (isDamaged(first) && twin && !isDamaged(twin)) setAside(kFile), first = {};
  if (isDamaged(twin) && first && !isDamaged(first)) setAside(kTwin), twin = {};
  const Value known = first[name].isText() ? first[name] : twin[name];
  if (!known.isText() && (isHidden(kFile, first) || isHidden(kTwin, twin))) return {};
  const std::string text = known.isText() ? known.str() : make();
  const bool isInFirst = keep(kFile, first, name, text), isInTwin = keep(kTwin, twin, name, text);
  if (!isInFirst && !isInTwin) return {};
  return text;
}

bool isInstalled() { return engine::fileExists(kFile) || engine::fileExists(kTwin); }

std::string randomKey(int length) {
  constexpr int kDigits = 36;  // the first code digits are 0 to 9 and a to z
  std::string key;
  // 256 / 36 * 36 is 252, so bytes 252 to 255 are dropped. Taking them would make the first four
  // characters likelier than the rest. Dropped bytes leave the key short, hence the outer loop.
  while (static_cast<int>(key.size()) < length)
    for (const unsigned char byte : engine::secureRandom(length))
      if (byte < 256 / kDigits * kDigits && static_cast<int>(key.size()) < length)
        key += CHAR_LIST[byte % kDigits];
  return key;
}

}  // namespace vastel
