/*
 * Turns arrived bytes or JSON into a frame whose header is read, and ciphers or deciphers whole
 * frames. Both forms get a reader of their own and then share readHeader, which hands that reader
 * on with the frame, standing at the params.
 */
#include "protocol/frame.h"

#include "base/json.h"
#include "engine/codec.h"
#include "engine/log.h"

namespace vastel::protocol {

namespace {

std::optional<QalFrame> readHeader(std::unique_ptr<QalReader> in) {
  QalFrame frame;
  // The order of these reads is the order of the header. A field that is missing becomes 0 for the
  // moment, and the one check of isDamaged() afterwards rejects the frame.
  frame.length = in->readShort().value_or(0);
  frame.type = in->readByte().value_or(0);
  frame.code = NetCodes{in->readByte().value_or(0)};
  frame.index = in->readShort().value_or(0);
  if (in->isDamaged()) return {};
  frame.reader = std::move(in);
  return frame;
}

}  // namespace

void setIndex(std::string& frame, int index) {
  // The length takes bytes 0 and 1, type and code one each, so the index lies at 4 and 5, low byte
  // first: 300 is written as 44 and 1. The frame must already hold its header.
  frame[4] = static_cast<char>(index);
  frame[5] = static_cast<char>(index >> 8);
}

std::optional<QalFrame> deserializeBinary(std::string bytes) {
  return readHeader(std::make_unique<QalBinaryReader>(std::move(bytes)));
}

std::optional<QalFrame> deserializeText(std::string_view json) {
  const Value record = fromForeignJson(json);
  if (record["data"].isTable()) return readHeader(std::make_unique<QalDataReader>(record["data"]));
  engine::log("Decode failed at 1: " + std::to_string(json.size()) + " bytes that hold no list of data");
  return {};
}

std::string cipherFrame(std::string_view frame, std::string_view key) {
  return key.empty() ? std::string(frame) : engine::encryptAes(frame, key, {});
}

std::optional<std::string> decipherFrame(std::string_view bytes, std::string_view key) {
  return key.empty() ? std::string(bytes) : engine::decryptAes(bytes, key, {});
}

}  // namespace vastel::protocol
