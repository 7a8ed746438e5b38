#include "deployment.h"

#include <filesystem>

#include "base/json.h"
#include "engine/codec.h"
#include "engine/files.h"

namespace vastel::local {

std::string freshKey(size_t length) {
  return engine::toHex(engine::secureRandom(static_cast<int>(length))).substr(0, length);
}

Deployment deploy(const std::string& folder) {
  const std::string file = folder + "deployment.json";
  Value kept = fromJson(engine::readFile(file).value_or(""));
  if (!kept.isTable()) {
    setAside(file);
    engine::makeFolder(folder);
    std::error_code ignored;
    std::filesystem::permissions(engine::pathOf(folder, engine::Folder::documents),
                                 std::filesystem::perms::owner_all, ignored);
  }
  bool isChanged = false;
  const auto key = [&](Key name, size_t length) {
    if (kept[name].text().empty()) kept.set(name, freshKey(length)), isChanged = true;
    return kept[name].str();
  };
  Deployment deployment{key("masterKey", 32), key("mailToken", 16), key("gameKey", 32), key("paymentKey", 10),
                        key("receiptKey", 32)};
  deployment.isKept = !isChanged || engine::writeFile(file, toJson(kept));
  return deployment;
}

}  // namespace vastel::local
