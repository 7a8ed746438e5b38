#include "services/storage/installation.h"

#include "base/constants.h"
#include "base/json.h"
#include "engine/codec.h"
#include "engine/files.h"

namespace vastel {

namespace {

constexpr std::string_view kFile = "installation.json", kTwin = "installation_backup.json";

Value readTwins() {
  for (const std::string_view name : {kFile, kTwin}) {
    const std::optional<std::string> text = engine::readFile(name);
    if (!text) continue;
    if (const Value read = fromJson(*text); read.isTable()) return read;
    setAside(name);
  }
  return Value::table();
}

}  // namespace

std::string installation(std::string_view name, const std::function<std::string()>& make) {
  Value all = readTwins();
  if (all[name].isText()) return std::string(all[name].text());
  all.set(name, make());
  const std::string text = toJson(all);
  engine::writeFile(kTwin, text);
  engine::writeFile(kFile, text);
  return std::string(all[name].text());
}

std::string randomKey(int length) {
  constexpr int kDigits = 36;  // the first code digits are 0 to 9 and a to z
  std::string key;
  while (static_cast<int>(key.size()) < length)
    for (const unsigned char byte : engine::secureRandom(length))
      if (byte < 256 / kDigits * kDigits && static_cast<int>(key.size()) < length)
        key += CHAR_LIST[byte % kDigits];
  return key;
}

}  // namespace vastel
