/*
 * Turns records into the bodies exchanged with the master server, and back. Writing goes from JSON
 * text through AES to base64, and reading undoes these steps in reverse. A failure at one of them
 * gives an empty Value. isBeginning judges a request by its first characters alone.
 */
#include "protocol/master.h"

#include "base/json.h"
#include "engine/codec.h"

namespace vastel::protocol {

namespace {

constexpr std::string_view kField = "data=";

constexpr size_t kBlock = 16;

using Read = Value (*)(std::string_view json);

Value recordOf(std::string_view json, Read read) {
  const Value record = read(json);
  return record.isTable() ? record : Value();
}

Value decipher(std::string_view text, std::string_view key, Read read) {
  const auto cipher = engine::fromBase64(text);
  const auto json = cipher ? engine::decryptAes(*cipher, key, {}) : std::nullopt;
  return json ? recordOf(*json, read) : Value();
}

}  // namespace

std::string writeRequest(const Value& record, std::string_view key) {
  return cipherRequest(toJson(record), key);
}

std::string cipherRequest(std::string_view json, std::string_view key) {
  return std::string(kField) + engine::toBase64(engine::encryptAes(json, key, {}), true);
}

Value readRequest(std::string_view body, std::string_view key) {
  return body.starts_with(kField) ? decipher(body.substr(kField.size()), key, fromForeignJson) : Value();
}

// A block deciphers by itself when another follows that ends the text: one that deciphers to nothing but
// padding.
bool isBeginning(std::string_view body, std::string_view key) {
  if (!body.starts_with(kField) || body.size() < kBeginning) return false;
  // The 24 characters after the field name make 18 bytes, of which the first 16 are one whole
  // cipher block.
  const auto cipher = engine::fromBase64(body.substr(kField.size(), kBeginning - kField.size()));
  if (!cipher) return false;
  const std::string block = cipher->substr(0, kBlock);
  std::string padding = block;
  // Deciphering XORs the first block into the second, which leaves bytes of 16, the padding of a
  // whole block.
  for (char& byte : padding) byte = static_cast<char>(byte ^ kBlock);
  const auto json =
      engine::decryptAes(block + engine::encryptAes(padding, key, {}).substr(0, kBlock), key, {});
  // The padding fits under a wrong key too, so the brace decides; a random first byte passes once
  // in 256.
  return json && json->starts_with('{');
}

std::string cipherReply(std::string_view json, std::string_view key) {
  return engine::toBase64(engine::encryptAes(json, key, {}));
}

Value readReply(std::string_view body, std::string_view key, bool keepsNames) {
  const Read read = keepsNames ? fromJson : fromForeignJson;
  // Base64 has no brace, so the first character tells a plain reply from a ciphered one.
  return body.starts_with('{') ? recordOf(body, read) : decipher(body, key, read);
}

}  // namespace vastel::protocol
