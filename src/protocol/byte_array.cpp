/*
 * Moves bytes and numbers in and out of the buffer at its one position. Numbers take the same way
 * as plain bytes, through readBuf and writeBuf, but have their bytes reversed when the buffer's
 * order isn't the machine's.
 */
#include "protocol/byte_array.h"

#include <algorithm>
#include <bit>
#include <cstring>

namespace vastel::protocol {

// Both ends are drawn in to the data, so a range wholly outside it gives an empty text.
std::string ByteArray::getBytes(int64_t first, int64_t last) const {
  first = std::max<int64_t>(first, 1);
  last = std::min(last, getLen());
  return first > last ? "" : data_.substr(first - 1, last - first + 1);
}

void ByteArray::writeBuf(std::string_view bytes) {
  // A position beyond the end leaves a gap, which is filled with zero bytes: with 3 bytes and
  // position 6, getAvailable() is -2 and the data grows to 5.
  if (getAvailable() < 0) data_.resize(position_ - 1);
  data_.replace(position_ - 1, bytes.size(), bytes);
  position_ += std::ssize(bytes);
}

std::optional<std::string> ByteArray::readBuf(int64_t count) {
  if (count < 0) return {};
  if (count == 0) return "";
  const bool isThere = count <= getAvailable();
  // Moved even when too little remains, so a later read can't take the leftover bytes for its own.
  // The substr below therefore has to step back by count.
  position_ += count;
  if (!isThere) return {};
  return data_.substr(position_ - count - 1, count);
}

bool ByteArray::readBytes(ByteArray& into, int64_t count) {
  const std::optional<std::string> bytes = readBuf(count);
  if (bytes) into.writeBuf(*bytes);
  return bytes.has_value();
}

void ByteArray::writeBytes(const ByteArray& from, int64_t first, int64_t last) {
  writeBuf(from.getBytes(first, last));
}

// From the machine's order to the buffer's, or back.
void ByteArray::order(std::string& bytes) const {
  if ((endian_ == ENDIAN_BIG) != (std::endian::native == std::endian::big))
    std::reverse(bytes.begin(), bytes.end());
}

bool ByteArray::readOrdered(void* number, size_t size) {
  std::optional<std::string> bytes = readBuf(static_cast<int64_t>(size));
  // On failure the caller's number is left untouched.
  if (!bytes) return false;
  order(*bytes);
  std::memcpy(number, bytes->data(), size);
  return true;
}

void ByteArray::writeOrdered(const void* number, size_t size) {
  std::string bytes(static_cast<const char*>(number), size);
  order(bytes);
  writeBuf(bytes);
}

}  // namespace vastel::protocol
