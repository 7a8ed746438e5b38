#include "protocol/master.h"

#include "base/json.h"
#include "engine/codec.h"

namespace vastel::protocol {

namespace {

constexpr std::string_view kField = "data=";

Value recordOf(std::string_view json) {
  const Value record = fromJson(json);
  return record.isTable() ? record : Value();
}

Value decipher(std::string_view text, std::string_view key) {
  const auto cipher = engine::fromBase64(text);
  const auto json = cipher ? engine::decryptAes(*cipher, key, {}) : std::nullopt;
  return json ? recordOf(*json) : Value();
}

}  // namespace

std::string writeRequest(const Value& record, std::string_view key) {
  return cipherRequest(toJson(record), key);
}

std::string cipherRequest(std::string_view json, std::string_view key) {
  return std::string(kField) + engine::toBase64(engine::encryptAes(json, key, {}), true);
}

Value readRequest(std::string_view body, std::string_view key) {
  return body.starts_with(kField) ? decipher(body.substr(kField.size()), key) : Value();
}

std::string cipherReply(std::string_view json, std::string_view key) {
  return engine::toBase64(engine::encryptAes(json, key, {}));
}

Value readReply(std::string_view body, std::string_view key) {
  return body.starts_with('{') ? recordOf(body) : decipher(body, key);
}

}  // namespace vastel::protocol
