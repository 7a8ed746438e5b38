/*
 * Reads a server's keys from deployment.json, fills in those that are missing or empty, and writes
 * the file back only when it had to make one. A file that can't be used stops the start, unless
 * the caller startsAnew: then it is set aside and all keys are new.
 */
#include "deployment.h"

#include <unistd.h>

#include <cerrno>
#include <cstring>
#include <stdexcept>

#include "base/json.h"
#include "engine/codec.h"
#include "engine/files.h"

namespace vastel::local {

std::string freshKey(size_t length) {
  // Two digits come from each byte, so half of them are cut off: a key of 16 digits holds 64
  // random bits.
  return engine::toHex(engine::secureRandom(static_cast<int>(length))).substr(0, length);
}

// Nothing when there is no such file.
static Value readKeys(const std::string& file) {
  if (const std::optional<std::string> text = engine::readFile(file)) {
    const Value keys = fromJson(*text);
    if (!keys.isTable()) throw std::runtime_error("is damaged");
    return keys;
  }
  // The failed read gives no reason, so access looks for one; only ENOENT counts as a first start.
  const int reason = access(engine::pathOf(file, engine::Folder::documents).c_str(), R_OK) == 0 ? EIO : errno;
  if (reason != ENOENT) throw std::runtime_error(std::string("can't be read: ") + std::strerror(reason));
  return {};
}

Deployment deploy(const std::string& folder, bool startsAnew) {
  const std::string file = folder + "deployment.json";
  Value kept;
  try {
    kept = readKeys(file);
  } catch (const std::exception& fault) {
    if (!startsAnew)
      throw std::runtime_error(
          engine::pathOf(file, engine::Folder::documents) + ' ' + fault.what() +
          ". It holds the keys that all games know. Put it right, or move it away to begin with new ones.");
    setAside(file);
  }
  if (!kept) engine::makeFolder(folder);
  bool isChanged = false;
  const auto key = [&](Key name, size_t length) {
    if (kept[name].text().empty()) kept.set(name, freshKey(length)), isChanged = true;
    return kept[name].str();
  };
  Deployment deployment{key("masterKey", 32), key("mailToken", 16), key("gameKey", 32), key("paymentKey", 10),
                        key("receiptKey", 32)};
  // isChanged is settled only once key has run for all five.
  deployment.isKept = !isChanged || engine::writeFile(file, toJson(kept));
  return deployment;
}

}  // namespace vastel::local
