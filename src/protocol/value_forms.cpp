/*
 * Reads and writes single values in two forms: bytes in a buffer, and values that become JSON. A
 * read gives nothing when the input is short or of the wrong kind. In the binary form a string is
 * its length in bytes, as a 7-bit encoded number, and then the bytes.
 */
#include "protocol/value_forms.h"

#include <stdexcept>

#include "base/json.h"
#include "engine/foreign_text.h"
#include "engine/log.h"
#include "protocol/messages.h"

namespace vastel::protocol {

namespace {

// The mark of a moderator isn't seen, and stays.
std::string cleaned(std::string_view text) {
  const bool isMarked = text.ends_with(kModeratorMark);
  return engine::cleanText(text).append(isMarked ? kModeratorMark : "");
}

}  // namespace

std::optional<bool> QalReader::readBool() {
  const std::optional<uint8_t> byte = readByte();
  return byte ? std::optional(*byte != 0) : std::nullopt;
}

std::optional<int32_t> QalBinaryReader::read7BitEncodedInt() {
  uint32_t number = 0;
  // Each byte brings 7 bits, lowest first, and 128 or more means that another follows: 172, 2
  // gives 44 + 2 * 128 = 300. A fifth byte that still asks for more is refused.
  for (int shift = 0; shift < 35; shift += 7) {
    const std::optional<uint8_t> byte = readByte();
    if (!byte) {
      engine::log(">> not num3!!");
      break;
    }
    number |= (*byte & 127u) << shift;
    if (*byte < 128) return static_cast<int32_t>(number);
  }
  return noted<int32_t>({});
}

std::optional<std::string> QalBinaryReader::readString() {
  const int32_t count = read7BitEncodedInt().value_or(0);
  if (count < 0) engine::log("! ERROR, BinaryReader encountered an invalid string length");
  const std::optional<std::string> bytes = noted(buffer_.readBuf(count));
  return bytes ? std::optional(cleaned(*bytes)) : std::nullopt;
}

void QalBinaryWriter::writeByte(int byte) {
  // An int can hold 256 or -1, which the cast below would turn into 0 or 255 unnoticed.
  if (byte < 0 || byte > 255) {
    const std::string fault = "error byte is = " + std::to_string(byte);
    engine::log(fault);
    throw std::out_of_range(fault);
  }
  buffer_.write(static_cast<uint8_t>(byte));
}

void QalBinaryWriter::write7BitEncodedInt(uint32_t number) {
  // 300 goes out as 300 % 128 + 128 = 172, then 300 / 128 = 2, which is below 128 and ends the
  // number.
  for (; number >= 128; number >>= 7) writeByte(static_cast<int>(number % 128 + 128));
  writeByte(static_cast<int>(number));
}

void QalBinaryWriter::writeString(std::string_view text) {
  write7BitEncodedInt(static_cast<uint32_t>(text.size()));
  buffer_.writeBuf(text);
}

std::optional<std::string> QalDataReader::readString() {
  const Value& value = read();
  return noted(value.isText() ? std::optional(value.str()) : std::nullopt);
}

std::string QalDataWriter::getJson() const { return toJson(Value::record({{"data", data_}})); }

}  // namespace vastel::protocol
